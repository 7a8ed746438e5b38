-- Adverts, the television and gifts by link.
return {
noAdverts= "There are no adverts in the desktop game. Nothing in the story needs them.",
noAdvertsShort= "No adverts here",
inet_for_ad= "Adverts need a connection to the server.",
wait_for_load_ad= "The advert is still loading",
wait_for_ad= "Until the next advert",
adInfoTitle= "Watch an advert and get one of these prizes",
offer_common_1= {name= "A parcel for you", text= "Somebody knew that you would come this way. There is nothing to pay."},
offer_common_2= {name= "Put aside for you", text= "A trader has kept this under the counter. He won't keep it for long."},
}
