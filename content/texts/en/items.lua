return {
-- Materials and parts
wood= {
	name= "Wood",
	description= "Warmth, walls and half of all tools.",
},
string= {
	name= "Thread",
	description= "For buttons, sails and skin.",
},
rope= {
	name= "Rope",
	description= "You never have too much of it.",
},
rags2= {
	name= "Rags",
	description= "A shirt once. A bandage soon.",
},
nail= {
	name= "Nails",
	description= "Straighten them and they are new.",
},
screw= {
	name= "Screws",
	description= "They come in handy one at a time.",
},
provoloka= {
	name= "Wire",
	description= "Holds together what is left.",
},
iron= {
	name= "Iron",
	description= "Heavy, honest, hot-tempered in the forge.",
},
steel= {
	name= "Steel",
	description= "Iron that went to school.",
},
copper= {
	name= "Copper",
	description= "Pulled out of walls by the metre.",
},
lead= {
	name= "Lead",
	description= "Soft metal for hard times.",
},
coal= {
	name= "Coal",
	description= "A forest that waited a long time to burn.",
},
sulfur= {
	name= "Sulphur",
	description= "Yellow, smelly, promising.",
},
saltpeter= {
	name= "Saltpetre",
	description= "Gardeners used to want it too.",
},
gunpowder= {
	name= "Gunpowder",
	description= "Keep it dry. Keep it away from the fire. Keep it.",
},
glass= {
	name= "Glass",
	description= "Mind your fingers.",
},
cable= {
	name= "Cable",
	description= "Nothing flows in it any more.",
},
tape= {
	name= "Insulating tape",
	description= "It is blue. It fixes everything.",
},
rubber= {
	name= "Rubber",
	description= "Cut from tyres that have nowhere to go.",
},
electronic_part= {
	name= "Circuit board",
	description= "Green, clever, dead.",
},
batteryaaa= {
	name= "Batteries",
	description= "Lick one: still there.",
},
accumulator= {
	name= "Car battery",
	description= "Twelve volts and twelve kilos.",
},
animal_skin= {
	name= "Raw hide",
	description= "It needs tanning, soon.",
},
prepared_skin= {
	name= "Leather",
	description= "Boots, belts, armour.",
},
bone= {
	name= "Bone",
	description= "Needles, glue, broth.",
},
gasmask_filter= {
	name= "Gas mask filter",
	description= "Breathe in. Good. That was the filter.",
},

-- Tools, the better one of a kind with the higher priority
knife= {
	name= "Knife",
	description= "Cuts bread, rope and arguments.",
},
kitchen_knife= {
	name= "Kitchen knife",
	description= "It misses onions.",
},
flint_knife= {
	name= "Flint knife",
	description= "The oldest model on the market.",
},
flint_axe= {
	name= "Flint axe",
	description= "Stone, stick and patience.",
},
axe= {
	name= "Axe",
	description= "For firewood, doors and first impressions.",
},
steel_axe= {
	name= "Steel axe",
	description= "Goes through a birch as if asking the way.",
},
shovel= {
	name= "Shovel",
	description= "Digs gardens and graves alike.",
},
hammer= {
	name= "Hammer",
	description= "Everything is a nail if you try.",
},
tools_kit= {
	name= "Tool kit",
	description= "Every spanner but the one you need.",
},
sewing= {
	name= "Needle and thimble",
	description= "Mends trousers and people.",
},
tinder_box= {
	name= "Tinderbox",
	description= "Ten sparks, one fire, five curses.",
},
fire_matches= {
	name= "Matches",
	description= "Count them.",
},
lighter= {
	name= "Lighter",
	description= "One thumb, one flame.",
},
fishing_rod2= {
	name= "Fishing rod",
	description= "Mostly for sitting by the water.",
},

-- What is worn
torch= {
	name= "Torch",
	description= "Burns for a night. Smokes for a week.",
},

-- Vehicles
raft= {
	name= "Raft",
	description= "Logs, rope and hope. The river does the rest.",
},

-- What stands on the ground and is never carried
fireplace= {
	name= "Campfire",
	description= "Light, warmth and everything cooked.",
},
}
