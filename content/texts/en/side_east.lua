-- The side quests of Siberia and the far east.
return {
quests= {
	klops= {
		name= "Who slept well",
		"Faina urgently needs rid of the bedbugs she has lived with in peace for seven years. The civil defence store in Tyumen has smoke pots.",
		"Take the smoke pot to Faina.",
		"Bedbugs don't touch those who got up on the tenth day. At Faina's it no longer shows.",
	},
	chickens= {
		name= "The broody",
		"Auntie Pasha's last hen has died. The ones at the poultry plant have gone wild and grown, but they must lay.",
		"Carry the eggs inside your shirt and take your time. They have about a day to go.",
		"Your shirt is cheeping. The first thing they saw was you. Go to Auntie Pasha in Kurgan.",
		"Kurgan has seven chicks. They believe their mother has gone out on business.",
	},
	gas_generator= {
		name= "The lower damper",
		"Stepan Ilyich undertakes to run the lorries on firewood. He says he built the model himself in 'fifty-two, in a camp near Surgut.",
		"The gas producer is off. There is writing on the lid. Take it to Stepan Ilyich.",
		"Surgut's lorry runs on wood blocks, on the Kalnins system.",
	},
	karantin= {
		name= "Forty days",
		"A quarantine bus stands on a siding outside Omsk. The orderly is ill and there is nobody to take the rations. You are not to enter into conversation.",
		"Everybody on the bus is well, and has been for a long time. Talk to Inna Sergeyevna.",
		"The quarantine was lifted on the hundred and sixty-third day.",
	},
	photo_album= {
		name= "The album",
		"Semyon Markovich is going blind and wants to see the family album while he can. It was left at his flat in Novosibirsk.",
		"The album is sodden and the pictures are gone. Semyon Markovich is waiting.",
		"The album has been looked through to the end.",
	},
	bear= {
		name= "The act",
		"A bear has killed two carters on the high road. It comes out to the wagons at the same post and rears up. Darya will pay for the hide.",
		"Go back to Darya in Krasnoyarsk.",
		"The bear at the post was from a circus. It was another that killed the carters.",
	},
	hes= {
		name= "Below the dam",
		"Every evening the dead line from Bratsk twitches three times. Somebody is at the dam, and is calling.",
		"The reservoir has reached the crest and the gates must be opened. But a village stands in the dry riverbed. Persuade it to leave.",
		"The riverbed is empty. Go back to Tamara Ivanovna at the dam.",
		"The gates are open. The water has dropped eleven metres and given something back.",
	},
	radio= {
		name= "Message received",
		"A notice on a pole asks for news of a polar weather station. The station's number is yours.",
		"For seven years Margarita has taken down reports and been unable to answer. There should be a transmitting valve at the airfield beacon.",
		"Take the valve to Margarita. The next schedule is at midnight.",
		"Four weather stations have learnt that somebody hears them.",
	},
},
npc= {
	faina= {name= "Faina of the lodging house", textList= {[["No beds. Well, one."]]}},
	pasha= {name= "Auntie Pasha", textList= {[["Watch your feet. Habit. There's nobody to tread on."]]}},
	stepan= {name= "Stepan Ilyich", textList= {[["Sitting on oil and nothing to drive on. What a country."]]}},
	inna= {name= "Inna Sergeyevna, health officer", textList= {[["Tongue. Thank you. Now you may speak."]]}},
	semyon= {name= "Semyon Markovich", textList= {[["Stand by the window. Then I can see there's somebody."]]}},
	darya= {name= "Darya the wagon boss", textList= {[["If you're after work, bring your own horse."]]}},
	oleg= {name= "Oleg the dispatcher", textList= {[["Load zero, frequency zero. Nothing to report."]]}},
	tamara= {name= "Tamara Ivanovna"},
	prokop= {name= "Prokopy"},
	margarita= {name= "Margarita the operator"},
},
}
