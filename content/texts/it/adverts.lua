return {
noAdverts= "Su computer non c'è pubblicità. La storia non ne ha bisogno.",
noAdvertsShort= "Niente pubblicità",
inet_for_ad= "Per la pubblicità serve la connessione al server.",
wait_for_load_ad= "Lo spot si sta ancora caricando",
wait_for_ad= "Al prossimo spot",
adInfoTitle= "Guarda uno spot e ricevi uno di questi premi",
offer_common_1= {name= "Un pacco per te", text= "Qualcuno sapeva che saresti passato di qui. Non c'è niente da pagare."},
offer_common_2= {name= "Messo da parte per te", text= "Un mercante lo ha tenuto sotto il banco. Non lo terrà a lungo."},
}
