return {
-- Treatment and what the disease screens say
disesas_and_traumas= "Illnesses and injuries",
buff= "Boosts",
fullhealth= "You are well. That is rare.",
duration= "Left",
incurableDisease= "Won't go away by itself",
healNeedThrough= "Next dressing in <num>",
addictionSatisfied= "The craving returns in <num>",
effectEnded= "Worn off:",
takePainkiller= "Take a painkiller",
diseases= {
	healAction= "Treat",
	heal= "Treatment",
	healValuePlus= "Healing",
	iCantWear= "Your injury won't let you put this on.",
	cureLuxation= "Set it and bind it",
	fixBroken= "Splint it",
	healBullet= "Dig out the bullet and stitch",
	healCauterize= "Sear, don't stitch",
	sewWound= "Stitch the wound",
	cauterize= "Sear, don't stitch",
	rinse= "Rinse and bandage",
	-- Kinds of injury and parts of the body: their names are joined, kind first
	broken= "Fractured",
	luxation= "Dislocated",
	bullet_wound= "Gunshot wound to the",
	laceration= "Deep gash in the",
	acid_burn= "Acid burn on the",
	burn= "Burn on the",
	ArmLeft= "left arm",
	ArmRight= "right arm",
	LegLeft= "left leg",
	LegRight= "right leg",
	ribs= "ribs",
	body= "body",
	head= "head",
	luxation_arm= {
		-- Injuries
		name= "Dislocated arm",
		description= "The shoulder is not where it should be. You still have the arm, for what it's worth.",
	},
	luxation_leg= {
		name= "Dislocated leg",
		description= "The foot points its own way. You can walk, if not far and not quietly.",
	},
	broken_arm= {
		name= "Broken arm",
		description= "It cracked softly, almost politely. Now everything is one-handed work.",
	},
	broken_leg= {
		name= "Broken leg",
		description= "Out here a broken leg used to go by another name: the end. You need a board, bandages and patience. You won't stay up on two wheels with it.",
	},
	broken_ribs= {
		name= "Broken ribs",
		description= "You can manage every other breath, and laughing is out of the question. Pack straps press just where it hurts.",
	},
	broken_head= {
		name= "Head injury",
		description= "Your head hums like a transformer. Things come in twos, gunsights included.",
	},
	bullet_wound_arm= {
		name= "Gunshot wound, arm",
		description= "They let you keep the bullet. Your fingers go numb and your sleeve grows heavy.",
	},
	bullet_wound_leg= {
		name= "Gunshot wound, leg",
		description= "Your boot squelches, and there isn't a puddle in sight.",
	},
	bullet_wound_body= {
		name= "Gunshot wound, body",
		description= "A small hole in front. Best not to think about the back. Get the bullet out, stitch up, lie down.",
	},
	bullet_wound_head= {
		name= "Gunshot wound, head",
		description= "It only grazed you, or there would be nobody to read this. No mask will fit over the bandage.",
	},
	laceration_arm= {
		name= "Gashed arm",
		description= "The beast pulled one way, you pulled the other. Both sides took losses.",
	},
	laceration_leg= {
		name= "Gashed leg",
		description= "The teeth went into your calf and took their time leaving. You trail blood, and you are not the only one who can read it.",
	},
	laceration_body= {
		name= "Gashed body",
		description= "Four neat lines from shoulder to belt. The jacket is past saving. You are not, yet.",
	},
	acid_burn_arm= {
		name= "Acid burn, arm",
		description= "The venom hisses and creeps under your nails. Soap and water, plenty of water.",
	},
	acid_burn_leg= {
		name= "Acid burn, leg",
		description= "It has finished with the trouser leg and is starting on you. Wash it off while there is something left to wash.",
	},
	acid_burn_body= {
		name= "Acid burn, body",
		description= "Acid is in no hurry, it has nowhere else to be. Rinse the wounds before it reaches the ribs.",
	},
	acid_burn_head= {
		name= "Acid burn, head",
		description= "You still have your eyes. That is all the good news.",
	},
	rad_disease1= {
		-- Illnesses
		name= "Radiation sickness I",
		description= "There is a taste of iron in your mouth, and breakfast wants out. Time to leave any place where the Geiger counter crackles.",
	},
	rad_disease2= {
		name= "Radiation sickness II",
		description= "Your hair stays in your cap, your gums bleed, your legs are jelly. Without medicine it gets worse.",
	},
	rad_disease3= {
		name= "Radiation sickness III",
		description= "Your body gives out piece by piece. A doctor, medicine, clean ground. In that order, and today.",
	},
	food_poison= {
		name= "Food poisoning",
		description= "It smelled wrong. You noticed that it smelled wrong.",
	},
	dysentery= {
		name= "Dysentery",
		description= "The water looked clear. Now it leaves you faster than you can drink.",
	},
	blood_poisoning= {
		name= "Blood poisoning",
		description= "A red line is crawling up from the wound. It is about three days from the heart.",
	},
	hangover= {
		name= "Hangover",
		description= "Last night you knew how to put everything right. This morning the dawn is too loud.",
	},
	smoke_addiction= {
		name= "Tobacco habit",
		description= "Your hands keep patting empty pockets. One packet would settle everything, until tomorrow.",
	},
	alcohol_addiction= {
		name= "Drinking habit",
		description= "First you drank to keep warm. Then you kept warm to drink.",
	},
	fairy_dust_addiction= {
		name= "Fairy dust habit",
		description= "Without it the world is grey and real. The second part is worse.",
	},
	body_builder= {
		name= "Steroid habit",
		description= "Your muscles remember the needle fondly. The rest of you does not.",
	},
	painkiller= {
		-- Good spells
		name= "Painkiller",
		description= "The wounds are still there. They have just stopped reporting to you.",
	},
	ap_start_1= {
		name= "Wide awake",
		description= "Your heart ticks over like a good diesel. In a fight you will start with more action points.",
	},
	speed_walk= {
		name= "Light step",
		description= "Your legs walk by themselves. All you have to do is steer.",
	},
	energy_max_1= {
		name= "Reserves",
		description= "Hot, filling and with sugar in it. Enough for the kind of day people used to have.",
	},
	weapon_range= {
		name= "Keen eye",
		description= "You can make out every branch far off. And whatever stands behind it.",
	},
	dodge_chance_1= {
		name= "Nimble",
		description= "Your body is out of the way before you have had time to be afraid.",
	},
	max_hp_1= {
		name= "Sound health",
		description= "Good colour, good appetite, sound sleep. People around here find it suspicious.",
	},
	melee_counter_attack= {
		name= "Bad temper",
		description= "You answer a blow sooner than a question.",
	},
	workload_walk_1= {
		name= "Broad shoulders",
		description= "The pack feels lighter. Check it for holes.",
	},
	metokoin= {
		name= "Metocoin",
		description= "An army pill: for a day you hardly tire, but you eat more.",
	},
	radiation_resist= {
		name= "Radiation guard",
		description= "Iodine and anti-rad. The Geiger counter still crackles, just not about you.",
	},
	aquavit= {
		name= "Aquavit",
		description= "The water of life, forty per cent. Warm inside. Outside can do as it likes.",
	},
	christmas_mood= {
		name= "New Year spirit",
		description= "It smells of pine and mandarins. For a moment it seems that midnight hasn't struck yet and everything is still to come.",
	},
},
}
