return {
stake= {
	name= "Estaca",
	description= "Um pau com ponta. Mantém os dentes na outra extremidade.",
},
nail_club= {
	name= "Porrete com pregos",
	description= "Uma perna de mesa e um punhado de pregos. A marcenaria é ruim, o recado é claro.",
},
custom_spear= {
	name= "Lança caseira",
	description= "Lâmina de lata amarrada a um cabo de rodo. Ele nunca foi tão respeitado.",
},
racer_bat= {
	name= "Taco de motoqueiro",
	description= "Ninguém aqui conhece as regras do jogo. As gangues se viram sem elas.",
},
mlp= {
	name= "Pá de trincheira",
	description= "Afiada em três lados. O manual só fala em cavar.",
},
iron_spear= {
	name= "Lança de javali",
	description= "A travessa é para o javali não subir pela haste até você.",
},
shashka= {
	name= "Sabre cossaco",
	description= "Setenta anos pendurado acima de um sofá, e ainda faz a barba.",
},
chitin_spear= {
	name= "Lança de quitina",
	description= "Mandíbula de formiga-soldado em haste de freixo. Entra mais fácil do que sai.",
},
berdish= {
	name= "Bardiche",
	description= "Copiado de um livro escolar e forjado de mola de caminhão. Pede espaço.",
},
steel_spear= {
	name= "Lança de aço",
	description= "Dois metros de argumento temperado. Atravessa a porta de um carro e quem a segurava.",
},
shock_mace= {
	name= "Maça elétrica",
	description= "Capacitor de bonde em cabo de titânio. Segure pela fita azul.",
},
crossbow= {
	name= "Besta",
	description= "Uma tábua, uma tira de lata e um varal. É silenciosa, o que conta muito.",
},
crossbow2= {
	name= "Besta de caça",
	description= "Arco cortado de mola de carro. Derruba um alce sem acordar a floresta.",
},
crossbow3= {
	name= "Besta de guerra",
	description= "Roldanas, cabo de aço e manivela. Um capacete só atrasa o virote.",
},
pm= {
	name= "Makarov",
	description= "Oito tiros, e abre garrafas. Todo guarda de bairro tinha uma.",
},
nagant= {
	name= "Revólver Nagant",
	description= "Sobreviveu ao czar, à revolução e agora a todo mundo.",
},
tt= {
	name= "Pistola TT",
	description= "Sem trava e sem respeito por casaco acolchoado.",
},
mauser= {
	name= "Mauser",
	description= "Pistola de comissário com plaqueta de prata. O nome já foi raspado duas vezes.",
},
aps= {
	name= "Stetchkin",
	description= "Uma pistola que se acha metralhadora. Vinte tiros vão num fôlego.",
},
armorpiercer= {
	name= "Fura-blindagem",
	description= "Cartucho de rifle numa pistola. O pulso se acostuma; a armadura, não.",
},
homemade_rifle= {
	name= "Espingarda de cano d'água",
	description= "Dois canos e um prego. Vire o rosto ao atirar.",
},
izh= {
	name= "Espingarda IZh",
	description= "Um cano, uma chance. Ficava atrás da porta, casa sim, casa não.",
},
izh_short= {
	name= "IZh serrada",
	description= "Para patos não serve mais. Para escadas, é ótima.",
},
toz= {
	name= "Espingarda TOZ",
	description= "Dois canos e uma galinhola gravada. Alguém a ganhou ao se aposentar.",
},
toz_short= {
	name= "TOZ serrada",
	description= "Cabe sob o casaco e esvazia uma sala.",
},
saiga= {
	name= "Saiga",
	description= "Um fuzil criado a chumbo grosso. Para caçadores com pressa.",
},
pepperbox= {
	name= "Pimenteira",
	description= "Quatro canos num gatilho só. Apoie as costas antes.",
},
homemade_gun= {
	name= "Garrucha",
	description= "Um cano achatado, preso a um toco de tábua. Perigosa nas duas pontas, mais na da frente.",
},
musket= {
	name= "Mosquete",
	description= "Carrega pela boca, como há trezentos anos. O progresso deu a volta completa.",
},
custom_rifle= {
	name= "Rifle caseiro",
	description= "O ferrolho veio da porta de um galpão. Puxa um palmo para a esquerda, mas sempre.",
},
mosin= {
	name= "Rifle Mosin",
	description= "Noventa e nove anos de serviço. Não há nele nada que possa enguiçar.",
},
mosin_short= {
	name= "Mosin serrado",
	description= "Um metro de chama e uma bala em algum lugar ali dentro.",
},
mosin_sniper= {
	name= "Mosin de precisão",
	description= "Cano escolhido a dedo e luneta que traz o problema quatro vezes mais perto.",
},
revolver_rifle= {
	name= "Rifle de tambor",
	description= "Seis câmaras e cano longo. Deixe a mão esquerda atrás do tambor.",
},
svt= {
	name= "Rifle SVT",
	description= "Recarrega sozinho, e emburra se não for limpo.",
},
svd= {
	name= "SVD",
	description= "Resolve uma briga a oitocentos metros, antes que ela comece.",
},
svu= {
	name= "SVU",
	description= "Curto, silencioso e nunca distribuído. O projeto estava pronto; o país, não.",
},
pps= {
	name= "PPS",
	description= "Estampada em chapa numa cidade sitiada. Entende de tempos como estes.",
},
ppsh= {
	name= "PPSh",
	description= "O tambor leva uma noite para encher e cinco segundos para esvaziar.",
},
custom_ar= {
	name= "Fuzil caseiro",
	description= "Quem recarrega é uma mola de cama. Em geral ela para quando você solta.",
},
aks74u= {
	name= "AKS-74U",
	description= "Feito para tanquistas, amado por guardas de trânsito. Barulhento para o tamanho.",
},
ak74_single= {
	name= "AK-74",
	description= "Você o desmontava na escola contra o relógio. Enfim uma aula que serviu.",
},
abakan= {
	name= "Abakan",
	description= "Fuzil de testes. A segunda bala sai antes de o ombro saber da primeira.",
},
custom_mg= {
	name= "Metralhadora caseira",
	description= "Metade dela já foi bicicleta. E chacoalha igual.",
},
rpk74= {
	name= "RPK-74",
	description= "A irmã mais velha do fuzil: cano maior, duas pernas e apetite.",
},
dp= {
	name= "Metralhadora DP",
	description= "O prato de cima gira como um disco. Só sabe uma música.",
},
pk= {
	name= "Metralhadora PK",
	description= "Fita de cem tiros. Parede de tijolo só serve de cortina.",
},
gshg= {
	name= "Rotativa GShG",
	description= "Tirada de um helicóptero. Nunca foi feita para ter gente atrás.",
},
flamethrower= {
	name= "Lança-chamas",
	description= "Um pulverizador de jardim com gasolina. Veja para onde sopra o vento.",
},
rocket_launcher= {
	name= "Lançador caseiro",
	description= "Um cano de calha com botão de campainha. Olhe para trás antes de tocar.",
},
rpg7= {
	name= "RPG-7",
	description= "Feito para tanques. Os tanques acabaram, mas certos ursos chegam perto.",
},
crossbow_ammo= {
	name= "Virote",
	description= "Vareta, prego e pena de lata. Com sorte, dá para arrancar e usar de novo.",
},
homemade_gun_ammo= {
	name= "Cartuchos de papel",
	description= "Uma bola de chumbo e uma pitada de pólvora enroladas num editorial.",
},
tt_ammo= {
	name= "Cartuchos de pistola",
	description= "Conte antes, não depois.",
},
ak74_ammo= {
	name= "Cartuchos de fuzil",
	description= "Pequenos, verdes e apressados. Saem de três em três.",
},
mosin_ammo= {
	name= "Cartuchos de rifle",
	description= "Alcançam um quilômetro. Seus olhos, não.",
},
shotgun_ammo= {
	name= "Cartuchos de espingarda",
	description= "Chumbo grosso: uma resposta para muitas perguntas.",
},
rpg7_ammo= {
	name= "Granada-foguete",
	description= "Leve de ponta para cima e não derrube a mochila.",
},
shotgun_shell= {
	name= "Cartucho deflagrado",
	description= "O papelão inchou. A base de latão ainda serve.",
},
mi24_ammo= {
	name= "Foguete de helicóptero",
	description= "Não sobrou onde pendurá-lo. Mas tem pólvora de sobra.",
},
t72_ammo= {
	name= "Projétil de tanque",
	description= "Desenrosque devagar, e longe do acampamento.",
},
cocktail_molotov= {
	name= "Coquetel molotov",
	description= "Meio litro com um trapo. Garrafa não retornável.",
},
gunpowder_grenade= {
	name= "Granada de pólvora",
	description= "Acenda, jogue, esteja em outro lugar.",
},
smoke_grenade= {
	name= "Granada de fumaça",
	description= "Salitre e jornal, como todo moleque sabe. Ninguém acerta o que não vê.",
},
flash_grenade= {
	name= "Granada atordoante",
	description= "Feche os olhos e abra a boca. Os outros não terão tempo.",
},
f_1= {
	name= "Granada F-1",
	description= "Os estilhaços vão mais longe que o seu arremesso. Ache um muro antes.",
},
pumpkin_bomb= {
	name= "Abóbora-bomba",
	description= "Sorri porque sabe o que tem dentro.",
},
snowball= {
	name= "Bola de neve",
	description= "Bem socada, sem luvas. Contra as regras da rua.",
},
icicle= {
	name= "Pingente de gelo",
	description= "Colhido num telhado, reto e afiado. Por algum motivo não derrete.",
},
snare= {
	name= "Laço",
	description= "Um nó de arame e uma estaca. As migalhas fazem o resto.",
},
snare_work= {
	name= "Laço (armado)",
	description= "Dê dois dias, e não fique em cima.",
},
snare_done= {
	name= "Laço (disparado)",
	description= "A estaca entortou e o capim está pisado. Um jantar, por assim dizer.",
},
steel_trap= {
	name= "Armadilha de ferro",
	description= "Pede uma trilha na mata e um pedaço de carne. Lembre onde pôs.",
},
steel_trap_work= {
	name= "Armadilha (armada)",
	description= "Sob as folhas, cheirando a carne. Volte em quatro dias.",
},
steel_trap_done= {
	name= "Armadilha (disparada)",
	description= "A corrente se enrolou na árvore. Seja o que for, parou de puxar.",
},
hunter_chain= {
	name= "Corrente do caçador",
	description= "Elos prateados e um gancho. Quem mantém distância é trazido para perto.",
},
helsing= {
	name= "Besta de Helsing",
	description= "Três virotes por disparo. A coronha é de álamo e cheira a alho.",
},
execution_sword= {
	name= "Espada do carrasco",
	description= "Não tem ponta. A freguesia nunca se mexia muito.",
},
reaper_scythe= {
	name= "Foice do Ceifador",
	description= "Arremessada, ela volta. O dono, dizem, também vai voltar.",
},
deadman_hand= {
	name= "Mão do morto",
	description= "Alcança mais do que devia e não gosta de soltar.",
},
forest_staff= {
	name= "Cajado da floresta",
	description= "Apoie-se demais e ele cria raiz. As raízes lhe obedecem.",
},
hell_shotgun= {
	name= "Espingarda infernal",
	description= "Entram cartuchos comuns. O que sai cheira a enxofre.",
},
electrogun= {
	name= "Arma elétrica",
	description= "Um doutor a fez para levantar os mortos. Também funciona ao contrário.",
},
polar_axe= {
	name= "Machado polar",
	description= "Voa, faz o serviço e volta para a luva.",
},
icicle_thrower= {
	name= "Lança-pingentes",
	description= "O que o síndico nunca tirou dos telhados, a trezentos metros por segundo.",
},
frost_fist= {
	name= "Punho gélido",
	description= "Uma luva de gelo azul. Um aperto de mão, e as negociações congelam.",
},
frosthorn= {
	name= "Trompa gélida",
	description= "Sopre, e sai uma nevasca. Não lamba o bocal.",
},
frost_staff= {
	name= "Cajado gélido",
	description= "\"Está quentinha, menina?\", ele pergunta, e não espera a resposta.",
},
frost_thrower= {
	name= "Lança-geada",
	description= "As tripas de uma geladeira a tiracolo. Vence qualquer guerra de neve do bairro.",
},
frost_launcher= {
	name= "Canhão gélido",
	description= "Onde acerta surge uma pista de patinação, com estátuas.",
},
emba_machete= {
	name= "Facão de Emba",
	description= "Fornecido para limpar o mato. O mato de lá revida.",
},
emba_pp= {
	name= "Submetralhadora de Emba",
	description= "Vedada contra esporos, e pode ser fervida inteira.",
},
emba_scalpel= {
	name= "Bisturi de Emba",
	description= "Para colher amostras de coisas que não consentiram.",
},
emba_crossbow= {
	name= "Besta de Emba",
	description= "Molha cada virote em herbicida na saída.",
},
emba_minigun= {
	name= "Minigun de Emba",
	description= "Consta no inventário como roçadeira.",
},
biothrower= {
	name= "Biolançador",
	description= "Nada cresce onde ele borrifou. Nada anda por lá também.",
},
cyberglove= {
	name= "Ciberluva",
	description= "Esmaga um tijolo, ou uma mão estendida. Devora pilhas.",
},
tattered_clothes= {
	name= "Farrapos",
	description= "Mais buraco que pano, mas os buracos são seus.",
},
handmade_clothes= {
	name= "Roupa feita à mão",
	description= "Toda costura é torta, toda costura segura.",
},
ordinary_clothes= {
	name= "Roupa comum",
	description= "Camisa e calça de loja. Dava para ir trabalhar assim.",
},
military_vest= {
	name= "Colete tático",
	description= "Oito bolsos, e uma chapa de lata atrás de cada um.",
},
military_clothes= {
	name= "Farda",
	description= "O exército se foi. Os bolsos ficaram.",
},
military_clothes2= {
	name= "Farda de montanha",
	description= "Lona nos joelhos e cotovelos. Para quem sobe morro debaixo de tiro.",
},
motorway_armor= {
	name= "Armadura rodoviária",
	description= "Tiras de pneu num colete laranja. Aguenta mais quarenta mil quilômetros.",
},
racer_armor= {
	name= "Macacão de motoqueiro",
	description= "Feito para encontrar o asfalto a cem. Perto disso, lobo não é nada.",
},
military_armor= {
	name= "Colete balístico",
	description= "Pesado até o primeiro tiro. Depois não pesa nada.",
},
military_armor2= {
	name= "Armadura de assalto",
	description= "Placas na frente e atrás, gola e capacete. Para quem entra primeiro.",
},
leather_armor= {
	name= "Armadura de couro",
	description= "Cinco camadas fervidas em cera. Range, e segura dentes.",
},
chitin_armor= {
	name= "Armadura de quitina",
	description= "Cresceu em formigas e cai quase tão bem em você. Leve, e estala ao andar.",
},
iron_armor= {
	name= "Armadura de ferro",
	description= "Feita de banheira e teimosia.",
},
steel_armor= {
	name= "Armadura de aço",
	description= "Um cavaleiro saído da forja do colcoz. As balas deixam manchas cinza.",
},
combined_armor= {
	name= "Armadura composta",
	description= "Cerâmica sobre quitina sobre couro. Cada camada está ali porque a anterior já falhou.",
},
miner_armor= {
	name= "Armadura de resgate",
	description= "Estrutura motorizada para entrar em mina desabada. Carrega a si mesma e parte da sua carga.",
},
tank_armor= {
	name= "Armadura de tanquista",
	description= "Tudo o que um homem consegue levantar de um tanque.",
},
ozk= {
	name= "Traje químico militar",
	description= "Capa e meiões de borracha. À noite há um litro de você em cada um.",
},
hazmat_suit= {
	name= "Traje de proteção",
	description= "Quente, barulhento, amarelo, e vale a pena.",
},
science_armor= {
	name= "Traje de pesquisador",
	description= "Fio de chumbo sob pano branco. Os donos iam até o reator de caderninho na mão.",
},
leshyi= {
	name= "Traje de camuflagem",
	description= "Fique imóvel e você é uma moita. Já houve cachorro que acreditou.",
},
hunter_armor= {
	name= "Armadura do caçador",
	description= "Casaco longo com gola de aço. A gola tem marcas de dentes, aos pares.",
},
invisibility_cloak= {
	name= "Capa da invisibilidade",
	description= "O difícil é achá-la de manhã.",
},
demon_armor= {
	name= "Armadura demoníaca",
	description= "Sempre quente por dentro. Melhor não pensar em quem a aquece.",
},
polar_armor= {
	name= "Armadura polar",
	description= "Plumas, pele e forro de patins de trenó. Testada numa estação à deriva.",
},
arctic_armor= {
	name= "Armadura ártica",
	description= "Pele de urso branco sobre placas. Dá para dormir na neve e perder a primavera.",
},
frost_armor= {
	name= "Armadura gélida",
	description= "Gelo que esqueceu como derreter. Sob os golpes, ele tine.",
},
tactical_armor= {
	name= "Armadura tática",
	description= "Usada pelos guardas de Emba. Sem insígnia, sem nome, sem costura por onde entre um esporo.",
},
chitin_head= {
	name= "Elmo de quitina",
	description= "Ressoa quando se bate e não serve em ninguém. A quitina ainda presta.",
},
chitin_hands= {
	name= "Manoplas de quitina",
	description= "As duas para a mão esquerda. A quitina ainda presta.",
},
chitin_legs= {
	name= "Grevas de quitina",
	description= "As correias apodreceram. A quitina ainda presta.",
},
chitin_boots= {
	name= "Botas de quitina",
	description= "Três números a menos. A quitina ainda presta.",
},
steel_head= {
	name= "Elmo de aço",
	description= "Ressoa quando se bate e não serve em ninguém. O aço ainda presta.",
},
steel_hands= {
	name= "Manoplas de aço",
	description= "As duas para a mão esquerda. O aço ainda presta.",
},
steel_legs= {
	name= "Grevas de aço",
	description= "As correias apodreceram. O aço ainda presta.",
},
steel_boots= {
	name= "Botas de aço",
	description= "Três números a menos. O aço ainda presta.",
},
winding_bandage= {
	name= "Lenço de rosto",
	description= "Um trapo sobre o nariz e a boca. Segura a maior metade da poeira.",
},
handmade_respirator= {
	name= "Respirador caseiro",
	description= "Carvão moído entre dois panos. Melhor que a manga.",
},
respirator= {
	name= "Respirador",
	description= "Para pintores, mineiros e, agora, todo mundo.",
},
gas_mask= {
	name= "Máscara de gás",
	description= "Cortada de câmara de ar, com uma lata de focinho. O filtro está colado para sempre.",
},
gasmask1= {
	name= "Máscara GP-5",
	description= "Havia uma para cada cidadão. A maioria continua nos caixotes.",
},
gasmask_mm= {
	name= "Máscara MM-1",
	description= "Tem membrana de voz, para você ser mal entendido com mais clareza.",
},
gasmask2= {
	name= "Máscara GP-7",
	description= "Correias em vez de touca de borracha. O cabelo fica com você.",
},
gasmask3= {
	name= "Máscara PMG",
	description= "Lentes planas, feitas para olhar pela mira.",
},
gasmask4= {
	name= "Máscara PMK",
	description= "Vem com canudo. Os projetistas esperavam que você ficasse um tempo nela.",
},
gasmask_iron= {
	name= "Máscara de ferro",
	description= "Dois filtros e rosto rebitado. Dói o pescoço, não os pulmões.",
},
gasmask_oil= {
	name= "Máscara de petroleiro",
	description= "Feita para poços em chamas. Tudo cheira a querosene, e só a querosene.",
},
gasmask_sova= {
	name= "Máscara Coruja",
	description= "Lentes enormes, sem marca de fábrica. Entregue aos que entravam por último.",
},
gasmask_electric= {
	name= "Máscara elétrica",
	description= "Uma grade carregada pega a poeira e uma ventoinha respira. Usa pilhas em vez de filtros.",
},
nvd= {
	name= "Óculos de visão noturna",
	description= "A noite fica verde e granulada, e tem mais olhos do que você pensava.",
},
plague_mask= {
	name= "Máscara da peste",
	description= "O bico era para ervas. Um filtro encaixa como se fosse sob medida.",
},
demon_mask= {
	name= "Máscara de demônio",
	description= "Papel machê, supostamente. É morna, e sorri quando você não sorri.",
},
hw_mask_werewolf= {
	name= "Máscara de lobisomem",
	description= "Pelo e dentes de verdade. As pessoas entregam os doces na hora.",
},
beard= {
	name= "Barba do Vovô Gelo",
	description= "Meio quilo de algodão com elástico. Filtra surpreendentemente bem.",
},
knapsack= {
	name= "Trouxa",
	description= "Um saco, uma corda e uma batata em cada canto para amarrar.",
},
bag1= {
	name= "Pasta escolar",
	description= "Já foi de um aluno. O dever de casa ainda está dentro.",
},
bag2= {
	name= "Bornal militar",
	description= "Igual desde o czar. O que você precisa está no fundo.",
},
bag3= {
	name= "Mochila de trilha",
	description= "Cabe uma vida, se bem dobrada.",
},
bag4= {
	name= "Mochila com armação",
	description= "A armação era uma cama de campanha. Agora o quadril carrega e os ombros só acompanham.",
},
bag5= {
	name= "Mochila de expedição",
	description= "Tubos de titânio e cento e vinte litros. De costas, você parece um guarda-roupa.",
},
monstrous_bag= {
	name= "Bolsa monstruosa",
	description= "Leva mais do que devia e quer carne todo dia. Conte os dedos depois de remexer.",
},
equipmentState= {
	wreck= "Assim não serve para lutar. Peças, ferramentas e uma noite dariam jeito.",
	artefact= "O poder não foi embora, só não tem onde se segurar. Dá para restaurar.",
	armor= "Mais fresta que proteção. Vale o trabalho de remontar.",
	torn= "A borracha rachou e o vidro caiu. Conserte, depois ache um filtro.",
	filter= "O filtro entupiu. Sem um novo, é só uma cara de borracha.",
	tank= "O tanque soa oco. Encha, e volta a ser desagradável como sempre.",
	flat= "A luzinha apagou. Pede pilhas novas.",
	pair= "Uma em cada mão: o dobro de barulho, o dobro de cartuchos, e nada com que se coçar.",
	poisonBow= "Carregada com virotes envenenados. Não lamba os dedos.",
	poisonBolt= "Um arranhão basta. Vale também para quem os carrega.",
	starved= "Está murcha e rosna. Um monte de carne crua faria as pazes.",
	tester= "Serve em todas as porcas do mundo. Não era para você achar.",
},
events= {
	disassemble= "Desmontar",
	joinPair= "Uma em cada mão",
	partPair= "Separar o par",
	sawOff= "Serrar",
	loadPoisoned= "Pôr virotes com veneno",
	loadPlain= "Pôr virotes comuns",
	changeFilter= "Trocar o filtro",
	changeBatteries= "Trocar as pilhas",
	fillTank= "Encher o tanque",
	setTrap= "Armar",
	liftTrap= "Recolher",
	emptyTrap= "Pegar a presa",
},
racer_bag= {
	name= "Bolsa de motoqueiro",
	description= "Couro vermelho, justa nas costas. Leva menos que uma mochila e nunca atrasa você.",
},
}
