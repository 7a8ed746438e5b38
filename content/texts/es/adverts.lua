return {
noAdverts= "En la versión de escritorio no hay anuncios. La historia no los necesita.",
noAdvertsShort= "Sin anuncios",
inet_for_ad= "Los anuncios requieren conexión con el servidor.",
wait_for_load_ad= "El anuncio aún se está cargando",
wait_for_ad= "Próximo anuncio en",
adInfoTitle= "Mira un anuncio y llévate uno de estos premios",
offer_common_1= {name= "Un paquete para ti", text= "Alguien sabía que pasarías por aquí. No hay nada que pagar."},
offer_common_2= {name= "Apartado para ti", text= "Un comerciante lo guarda bajo el mostrador. No por mucho tiempo."},
}
