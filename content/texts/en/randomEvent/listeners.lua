-- The people of the north who got up by your weather reports, and their parcel.
return {
listener_washing= {
	name= "Washing day",
	episode= {
		[1]= [[A woman is taking in washing. You say good day, and the sheet stops halfway to the basket. "The fourth of March, eighty-six," she says. "You promised dry."]],
		[2]= [[She thinks it over for as long as it takes to fold a sheet. "Well. It dried in the end." She gives it to you; it was never white again.]],
		[3]= [["That's what my husband used to do," she says, and lays a second place.]],
		[4]= [[Over tea she asks about tomorrow. "Dry," you say. She nods, and leaves the washing line empty.]],
	},
	choice= {
		[1]= "Apologise",
		[2]= "Blame the barometer",
		[3]= "Carry the basket in for her",
	},
},
listener_pupil= {
	name= "Dictation",
	episode= {
		[1]= [[A boy of eight sits on a kilometre post with an exercise book. He had his letters from his gran and his dictation from the radio. He shows you a page: "Wind light. Visibility good." The other pages say the same.]],
		[2]= [[You give him his own name, then his gran's, then "porridge". He likes "porridge". "How many metres a second is it?" he asks.]],
		[3]= [[There is one mistake, in "precipitation", on every page. He wrote down what he heard.]],
	},
	choice= {
		[1]= "Dictate something else",
		[2]= "Look for mistakes",
	},
},
listener_bet= {
	name= "The bet",
	episode= {
		[1]= [[Two old men are playing draughts on a cable drum. For seven years they bet on the next day's weather, and every morning you settled it. Since August nobody has won. "Well?" they say together.]],
		[2]= [["Forty matches," says one, and the other counts them out. There is a box left over for the referee.]],
		[3]= [["Rain," they repeat, and carry the board indoors. You are out of sight before supper.]],
		[4]= [[They say nothing for a long time. "Then it'll have to be draughts," says one, and looks at the board as if he had only now noticed it.]],
	},
	choice= {
		[1]= [[Say "Fine"]],
		[2]= [[Say "Rain"]],
		[3]= "Say you don't know any more",
	},
},
listener_grave= {
	name= "The morning report",
	episode= {
		[1]= [[A fresh mound by the road, and on it a radio under a glass jar. It is switched on and hissing. On the board, below the dates: "He was waiting for the morning report. Leave it on."]],
		[2]= [[You give the report aloud and in full, with the pressure. Then you say "out", and wait a little, as you always did.]],
		[3]= "The radio hisses louder. In the nearest house somebody who has been watching you draws the curtain.",
		[4]= "The batteries are nearly flat; the set would have gone quiet before the week was out. You explain this to yourself as far as the next bend.",
	},
	choice= {
		[1]= "Give him the weather",
		[2]= "Put in fresh batteries",
		[3]= "Take the batteries",
	},
},
listener_bridge= {
	name= "The third one",
	episode= {
		[1]= [[A man with a shotgun guards a footbridge. You say good day, and he sighs. "The third this year with that voice. The weather crosses free, liars wade. How did the report begin?"]],
		[2]= "By the time you get to the visibility he has taken his cap off. He has no money. He breaks the gun and gives you what was in it.",
		[3]= [["That's what the last one said." He moves the gun a little, towards the water.]],
		[4]= "The water comes up to your belt. He walks along the bridge above you, for company.",
	},
	choice= {
		[1]= [[Say "Good morning, comrades"]],
		[2]= [[Say "Wind north-east"]],
		[3]= [[Say "Attention, all stations"]],
		[4]= "Wade",
		[5]= "Go round by the shallows",
	},
},
listener_parcel= {
	name= "The collection",
	episode= {
		[1]= [[A boy on a grown man's bicycle catches you up. "You're quick, for the weather," he says when he can. They have had a collection, from here to the coast. On the carrier is a satchel tied up with washing line.]],
		[2]= [[Each has given one thing. On top lies a list of names, with a column "To be returned". It has been crossed out with a ruler.]],
		[3]= [["They don't want thanks," says the boy. "They want to know about Thursday."]],
		[4]= "You look at the sky for longer than you need to. He writes it on his palm and rides off before it can change.",
		[5]= [["That's what I told them," he says, and writes on his palm: "Variable."]],
	},
	choice= {
		[1]= "Undo the knots",
		[2]= "Send them your thanks",
		[3]= "Tell him about Thursday",
		[4]= "Say you can't know that",
	},
},
}
