return {
-- The map, places and what one does there
markers= "Marcadores",
marker_selection= "Pôr marcador",
remove_marker= "Remover um",
marker_del_30sec= "Toque num marcador para removê-lo. Você tem meio minuto.",
remove_all_markers= "Remover todos",
remove_all_markers_sure= "Apagar todos os seus marcadores do mapa?",
think_for_two= "Tem algo aqui",
interestingPlaces= "Pontos de interesse",
comeIn= "Entrar",
startQuest= "Começar",
forFree= "Grátis",

-- Searching
search= "Vasculhar",
canfind2= "Você pode achar aqui",
canmeet= "Você pode topar com",
nothingToFind= "Não sobrou nada",
lockedGate= "Trancado",
flashlight_selection= "Escolha uma luz",
enemies= {
	noFind= "Nenhuma caça à vista",
	choise_attack= "Atacar ou passar bem longe?\nAdiante:",
},

-- Gathering and fishing
gatherIce= "Cortar gelo",
fishing= "Pescar",
fishing_fail= "Nem beliscou",
fishingText= "A boia não se mexe. O silêncio é tanto que dá para ouvir um velho rebocador enferrujando.",
fishingBaitAdvice= "Escolha a isca",
fishingRodAdvice= "Vai pescar com o quê?",
upTo= "até",
fishes= "peixes",
opener= "Ferramenta",
havenot= "não tem",
notLoc= {
	fire= "Não dá para acender fogueira aqui.",
	build= "Não dá para construir aqui.",
	fish= "Aqui não tem peixe.",
},

-- The code on the door
code= "Código",
guess= "Tentar",
availableSymbols= "Teclas",
correctSymbol= "no lugar certo",
wrongPositionSymbol= "no código, mas não aqui",
needFullCode= "O código está incompleto.",

-- Chance meetings and barter
recomendedLevel= "Nível recomendado",
selectOneOption= "Escolha uma opção",
warning_not_suitable_item= "Você não tem nada que sirva",
chooseWeapon= "Qual arma?",
barterText= "Dê <item1>. Receba <item2>.",
inInventory= "Na mochila",
cutscene1= {
	button6= "Às armas!",
},

-- Words for actions
events= {
	need= "Requer",
	give= "Dá",
	buff= "Efeitos",
	pcs= "un.",
	chop= "Cortar lenha",
	getWater= "Pegar água",
	collect= "Coletar",
	hunt= "Caçar",
	fishing= "Pesca",
	talk= "Falar",
	read= "Ler",
	look= "Assistir",
	open= "Abrir",
	loot= "Saquear",
	eat= "Comer",
	cook= "Cozinhar",
	repair= "Consertar",
	create= "Criar",
	buy= "Comprar",
	feed= "Alimentar",
	event= "Evento",
	item= "item",
	crop= "Plantar",
},
}
