-- The fund that lends, and calls.
return {
mutual_fund= {
	name= "The mutual aid fund",
	episode= {
		[1]= [[A handcar stands at the crossing with a green chest on it. A woman in a clerk's oversleeves asks where you used to work and finds your card. "Polar allowance, one per cent withheld. You are entitled to a loan. Sign here."]],
		[2]= [[Tinned meat, cartridges, bandages. You sign in three places. "We'll call round," she says, and blots it. It isn't a threat.]],
		[3]= [["Nothing happens to them. We call round. You needn't say where you keep your things. Nobody ever does."]],
		[4]= "You take turns at the handle all night. She calls out the stations, including those that are gone. In the morning Tver lies ahead and your fingers won't straighten.",
		[5]= [[The settlement answers by wire, in one word. "They don't spend words on just anybody," she says, and lends you twice as much.]],
	},
	choice= {
		[1]= "Take the loan",
		[2]= "Ask what happens to those who don't repay",
		[3]= "Pack up and ride with her to Tver",
		[4]= "Manage on your own",
		[5]= "Name the nearest settlement as guarantor",
	},
},
fund_receipt= {
	name= "The receipt",
	episode= {
		[1]= [[The handcar is waiting where the path meets the rails. The chest is fuller than it was, and some of the tins you know by sight. "You were out," says the woman in oversleeves. "I shut everything behind me."]],
		[2]= "It all tallies but for one line, which was deducted twice. She goes red, digs the surplus out from the bottom and blows the dust off.",
		[3]= [[The card is crossed out and your things are yours again. One tin has a dent that you made yourself. "What does the fund do with them?" "Lends them. To you, for instance."]],
		[4]= [[In the end the books balance. In seven years everybody has been lent to and everybody has been called on, and what is left is nothing. "Then what is the fund for?" "So that somebody calls," she says.]],
		[5]= [["Tomorrow, in the nearest train. It's dry in there, and it isn't going anywhere."]],
	},
	choice= {
		[1]= "Demand a recount",
		[2]= "Pay off the rest",
		[3]= "Offer to audit the books",
		[4]= "Part on good terms",
		[5]= "Ask when the members meet",
	},
},
fund_meeting= {
	name= "The general meeting",
	episode= {
		[1]= "The second carriage, with every compartment door open. Eleven people, and all of them owe. There is one item on the agenda: who will do the calling this winter.",
		[2]= "Carried unanimously. Your card is torn up and your things are returned: there is no sense in calling on a man who is always out. The oversleeves are too big for you.",
		[3]= [[Silence. "And who would call then?" asks an old man by the boiler. Eleven against. Afterwards each of them shakes your hand and asks you to supper.]],
	},
	choice= {
		[1]= "Put your name forward",
		[2]= "Move that all debts be forgiven",
		[3]= "Wait for the latecomers",
	},
},
}
