return {
noAdverts= "Não há anúncios no jogo para computador. Nada na história depende deles.",
noAdvertsShort= "Sem anúncios",
inet_for_ad= "Os anúncios precisam de conexão com o servidor.",
wait_for_load_ad= "O anúncio ainda está carregando",
wait_for_ad= "Até o próximo anúncio",
adInfoTitle= "Veja um anúncio e ganhe um destes prêmios",
offer_common_1= {name= "Encomenda para você", text= "Alguém sabia que você passaria por aqui. Não há nada a pagar."},
offer_common_2= {name= "Separado para você", text= "Um comerciante guardou isto debaixo do balcão. Não vai guardar por muito tempo."},
}
