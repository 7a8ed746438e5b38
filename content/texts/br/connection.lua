return {
loadSetting= "Procurando servidor…",
connection= "Conectando…",
authorization= "Entrando…",
change= "Mudar",
verify= "Verificar",
priceChangeName= "Preço",
freeFirstTime= "grátis na primeira vez",
nameCheckAvailable= "Digite um nome e veja se está livre.",
nameAvailable= "Ninguém tem esse nome ainda.",
nameNotAvailable= "Esse nome não está disponível.",
}
