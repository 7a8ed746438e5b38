-- The quests that come with advice.
return {
quests= {
	advice_radiation= {
		name= "A taste of iron",
		"Your mouth tastes of coins and you aren't hungry. The poster in the mess room advised informing your superior. Get off the dirty ground and bring your radiation below 30.",
		"That's better. The rest is in your clothes and hair: wash with soap, drink some cranberry juice. It must come below 10.",
		"Food has a taste again. Next time put the mask on before, not after.",
		hint= {[1]= "A cleansing decoction, decorporant or anti-radiation pills will help. So will vodka, but it has plans of its own."},
	},
	advice_trauma= {
		name= "It won't mend by itself",
		[[At such times Nina used to say, "Show me." You used to say, "It'll mend." There is nobody to show now, so find two bandages.]],
		"You have the bandages. Open your ailments, choose the injury and treat it until it heals. Sleep is treatment too.",
		"It has healed. It will ache before bad weather, but you know the weather anyway.",
		hint= {[1]= "Pharmacies and hospitals have bandages. The medic of a settlement treats you for a fee."},
	},
},
}
