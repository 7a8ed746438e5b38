return {
quests= {
	advice_radiation= {
		name= "Sabor a hierro",
		"La boca te sabe a monedas y no tienes hambre. El cartel del comedor aconsejaba informar al superior. Sal del terreno contaminado y baja la radiación a menos de 30.",
		"Mejor. La radiación que queda está en la ropa y el pelo: lávate con jabón, bebe zumo de arándanos. Tiene que bajar de 10.",
		"La comida vuelve a saber a algo. La próxima vez, la máscara se pone antes, no después.",
		hint= {[1]= "Ayudan la cocción depurativa, el quelante y las pastillas antirrad. El vodka también, pero tiene sus propios planes."},
	},
	advice_trauma= {
		name= "No se cura solo",
		"En estos casos Nina decía: «Enséñamelo». Y tú: «Ya se curará». Ahora no hay a quién enseñárselo, así que busca dos vendas.",
		"Ya tienes las vendas. Abre tus enfermedades, elige la lesión y trátala hasta que se cure. Dormir también es tratamiento.",
		"Ya está. Te dolerá antes del mal tiempo, pero tú el tiempo ya te lo sabes.",
		hint= {[1]= "Hay vendas en farmacias y hospitales. El médico de un asentamiento te cura si pagas."},
	},
},
}
