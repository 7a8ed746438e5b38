return {
noAdverts= "Am Computer gibt es keine Werbung. Die Geschichte kommt ohne sie aus.",
noAdvertsShort= "Keine Werbung",
inet_for_ad= "Werbung braucht eine Verbindung zum Server.",
wait_for_load_ad= "Die Werbung lädt noch",
wait_for_ad= "Bis zur nächsten Werbung",
adInfoTitle= "Sieh dir Werbung an und hol dir einen dieser Preise",
offer_common_1= {name= "Ein Paket für dich", text= "Jemand wusste, dass du hier vorbeikommst. Es kostet nichts."},
offer_common_2= {name= "Für dich zurückgelegt", text= "Ein Händler hat das unterm Ladentisch. Lange bleibt es dort nicht."},
}
