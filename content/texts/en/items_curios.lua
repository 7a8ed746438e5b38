return {
-- What is done with curios, papers and presents
curio= {
	takeApart= "Take apart",
	melt= "Melt down",
	burn= "Burn",
	play= "Play",
	patience= "Play patience",
	listen= "Listen",
	tune= "Tune in",
	teaParty= "Put the samovar on",
	bathe= "Take a bath",
	search= "Search",
	bury= "Bury",
	cover= "Cover with earth",
	loadFilm= "Load the film",
	develop= "Develop",
	fix= "Fix",
	rinse= "Rinse",
	light= "Light",
	smoke= "Smoke",
	watch= "Watch",
	pull= "Pull the string",
	ride= "Set off",
	tear= "Tear open",
	exchange= "Exchange",
	release= "Let out",
	befriend= "Take along",
	wrap= "Wrap a present",
	stitch= "Stitch a mask",
	summon= "Summon",
	unroll= "Break the seal",
	dye= "Dye",
	extract= "Grind",
	distil= "Distil",
	brewPoison= "Make herbicide",
	dilute= "Pour into cans",
	sendWood= "Send for wood",
	sendHerbs= "Send for herbs",
	sendTrash= "Send for scrap",
	sendParts= "Send for parts",
	sendPowder= "Send for powder",
	sendSamples= "Send for samples",
	takeHaul= "Take the haul",
	charge= "Change the batteries",
	rideConfirm= "The nearest settlement is <base>. Set out for it?",
	mayBeNeeded= "This may still be needed. Take it apart all the same?",
	away= "The tracks lead away from the camp. Back in two days, at this very spot.",
	back= "Back, filthy and pleased. The haul lies in a heap alongside.",
	reputation= "The better they know you, the more comes out from under the counter.",
	berserk= "No engine, no brakes and no explanation.",
	coldStill= "The still is cold. It needs a generator.",
	herbBoxEmpty= "Only the smell is left, and even that is good for a cold.",
},
diary_sasha_text_parts= {
	"They have given us notebooks for the ration accounts. This one is going to be mine.",
	"There are sixty-three of us in Stepnoy, and one well.",
	"Boris says that with discipline we shall last until spring.",
	"He said the same last year, and he was right.",
	"At night there is a light in the steppe, low down, to the east.",
	"The sentries have orders not to see it.",
	"I see it.",
	"Fifty-eight. Nobody has died: the five are simply not here, and their bunks are made.",
	"There is more flour in the store than there was. I keep the accounts, I would know.",
	"By the east gate are the tracks of a lorry. We have no lorry.",
	"I ask Boris. He looks at me for a long time and tells me to check my sums.",
	"I check them. Four sacks a head.",
	"Fifty-four.",
	"Everybody eats the bread. So do I.",
	"I think that they all know, and each believes he is the only one.",
	"Today I am taken off the accounts and given a double ration.",
	"I am tearing out the pages and hiding them in different places.",
	"The light is closer tonight. I can hear the engine.",
	"I am not going to make my bunk.",
	"If you find it made, you will know what to think.",
},

-- Curios and furniture
children_toys= {
	name= "Toys",
	description= "A tin hen, a doll and five nesting dolls out of seven. The settlements have children again.",
},
jewelry= {
	name= "Jewellery",
	description= "Rings and earrings knotted in a handkerchief. They were being saved for a rainy day, and it came too fast.",
},
copper_coin= {
	name= "Copper coins",
	description= "Five kopecks: one ride on the metro, or five grams of metal.",
},
dice= {
	name= "Dice",
	description= "Left hand against right. The left one cheats.",
},
dice_rare= {
	name= "Amber dice",
	description= "Baltic amber, with a gnat inside the six. The six comes up suspiciously often.",
},
cards= {
	name= "Playing cards",
	description= "Thirty-five cards and a tram ticket for the seven of clubs.",
},
cards_rare= {
	name= "Lacquer cards",
	description= "A gift edition with gilt edges, painted like a Palekh box. Nobody ever dared to deal it.",
},
watch= {
	name= "Wristwatch",
	description= "Wind it, and it carries on as if nothing had happened.",
},
watch_rare= {
	name= "Commander's watch",
	description= "Shockproof, waterproof and luminous. The dosimeter ticks along with it.",
},
watch_silver= {
	name= "Silver watch",
	description= "On the lid: \"For excellent shooting, 1936\". It doesn't say at whom.",
},
watch_gold= {
	name= "Gold watch",
	description= "A retirement present from the whole ministry. It loses four minutes a day and nobody minds.",
},
music_record= {
	name= "Gramophone record",
	description= "Dance tunes of the fraternal republics. It skips on the second chorus.",
},
mirror= {
	name= "Mirror",
	description= "The only human face for two hundred kilometres, and it needs a wash.",
},
scales= {
	name= "Shop scales",
	description= "They show a kilo at nine hundred grams. Every trader wants a pair.",
},
typewriter= {
	name= "Typewriter",
	description= "Four copies at a go. The sheet in it breaks off at \"There are no grounds for\".",
},
reactor_part= {
	name= "Reactor assembly",
	description= "Good steel in a lead jacket. Work fast and don't lean on it.",
},
waste_paper= {
	name= "Waste paper",
	description= "Twenty kilos of it used to buy you a novel about musketeers.",
},
guitar= {
	name= "Guitar",
	description= "A bow on the neck and a transfer of a blonde on the body. Three chords are enough for the evening.",
},
bayan= {
	name= "Button accordion",
	description= "It has played at forty weddings and been torn at two.",
},
piano= {
	name= "Piano",
	description= "Four men carried it up to the fourth floor so that a child could hate it.",
},
turntable= {
	name= "Record player",
	description= "It will run off batteries if you bend the right wire. The singers just come out a little lower.",
},
radio= {
	name= "Transistor radio",
	description= "Turn it until the voices are loudest, and the aerial points to the nearest settlement.",
},
tv= {
	name= "Television",
	description= "Both channels show your reflection. The pliers for switching them are still on top.",
},
vacuum= {
	name= "Vacuum cleaner",
	description= "Shaped like a rocket and about as loud. There is too much dust for it now.",
},
washer= {
	name= "Washing machine",
	description= "It used to walk about the bathroom on its own. The motor has legs left in it.",
},
stove= {
	name= "Gas cooker",
	description= "Somebody did remember to turn it off.",
},
freezer= {
	name= "Refrigerator",
	description= "Even without current it keeps out heat and rats. Food stored beside it lasts longer.",
},
samovar= {
	name= "Samovar",
	description= "Nine medals on its belly. With clean water and some wood it turns any ruin into a dacha.",
},
bathtub= {
	name= "Bathtub",
	description= "Cast iron. Hot water and soap take off the dust that makes the dosimeter click.",
},
furniture= {
	name= "Furniture",
	description= "Three years on the waiting list, one evening in the stove.",
},
carpet= {
	name= "Carpet",
	description= "It hung on a wall all its life. Nobody has ever been allowed to lie on it.",
},
mattress= {
	name= "Mattress",
	description= "Striped, lumpy, stamped by a pioneer camp. Far better than the ground.",
},
armchair= {
	name= "Armchair",
	description= "It has kept the shape of its owner. You will get used to him.",
},
sofa= {
	name= "Sofa",
	description= "One spring is out to get you. Learn where it lives and sleep like a minister.",
},
singer= {
	name= "Sewing machine",
	description= "It has been through two wars and takes tarpaulin in four layers. Better than any needle.",
},
drill_mill= {
	name= "Drill press",
	description= "Somebody has fitted it with a bicycle crank. Slow, true, and as good as a whole tool kit.",
},
metal_lathe= {
	name= "Lathe",
	description= "With one of these you can make any other machine. You only have to get it home.",
},

-- The dead and their traces
skeleton1= {
	name= "Skeleton in a coat",
	description= "The string bag is still wound round the wrist.",
},
skeleton2= {
	name= "Skeleton in overalls",
	description= "He stayed to the end of his shift. Something clinks in the bib pocket.",
},
skeleton3= {
	name= "Soldier's skeleton",
	description= "Nobody came to relieve him. The pouches are buttoned.",
},
skeleton4= {
	name= "Skeleton in a white coat",
	description= "There was medicine in the bag to the last. It was the wrong kind.",
},
skeleton5= {
	name= "Looter's skeleton",
	description= "Three watches on one arm, and a hole in the back of the head.",
},
human_skeleton= {
	name= "Human skeleton",
	description= "Nothing more to take. There is something that could be done, though, if you have a shovel.",
},
bloody_traces= {
	name= "Bloodstains",
	description= "Somebody lay here. It was you.",
},

-- Books
magazine= {
	name= "Magazine",
	description= "How to knit a beret, how to mend an iron, how we shall live in the year 2000.",
},
schoolbook= {
	name= "Schoolbook",
	description= "All the great men have moustaches drawn on. So this is what school was good for.",
},
dusty_book= {
	name= "Dusty book",
	description= "No cover, no title, and somebody's sums in every margin. Work through them and you earn a recipe point.",
},
book_fireworks= {
	name= "Amusing Pyrotechnics",
	description= "For school clubs, under the supervision of an adult. You will have to do.",
},
book_survival= {
	name= "The Young Hiker's Companion",
	description= "It assumes that you will be home by Sunday. The rest is all true.",
},
book_cookery= {
	name= "The Book of Wholesome Food",
	description= "The colour plates are best skipped on an empty stomach.",
},
book_sewing= {
	name= "Cutting and Sewing",
	description= "The patterns are printed one over another, like a map of a railway junction.",
},
book_steelArms= {
	name= "Bayonet Drill",
	description= "Two little men demonstrate on each other for ninety pages without changing expression.",
},
book_thrownArms= {
	name= "Throwing and Archery",
	description= "A coach's manual. It never mentions that the target may run at you.",
},
book_fireArms= {
	name= "Small Arms Manual",
	description= "Assembly is in reverse order. There should be no parts left over.",
},
book_explosive= {
	name= "Demolition Work",
	description= "The corners are scorched. The last chapter has not been read.",
},
book_blacksmith= {
	name= "The Village Smith",
	description= "All the colours of hot iron, from cherry to straw, in black-and-white photographs.",
},
book_mechanics= {
	name= "The Motor Car and Its Repair",
	description= "The most useful pages are easy to find by the thumbprints.",
},
book_chemistry= {
	name= "The Laboratory Assistant's Handbook",
	description= "Acid into water, never water into acid. The hole in the cover shows why.",
},

-- Papers and the things of stories
premium_letter= {
	name= "A stranger's letter",
	description= "Folded into a triangle, the way they did it at the front. Addressed \"To whoever is still walking\".",
	text= "You were asleep, or nearly dead; I didn't like to wake you either way.\n\nI am leaving a bundle and the bird. The bird is cleverer than both of us, let him out.\n\nWe went south and then east, and at every checkpoint we buried what we could spare. Look by the barriers. Take it all, there is nobody coming after you.\n\nBoil your water.",
},
listOfPatiences= {
	name= "List of patients",
	description= "A carbon copy from an admissions desk. Most of the lines are struck out with a ruler.",
	text= "Isolation ward. Admitted: 214.\n\nAntonov, P. Struck out.\nBelykh, N. Struck out.\nVeresova, A., aged 6. Struck out.\n\nAnd so on for five sheets. Three lines near the end have been left standing, with a bracket in red pencil:\n\n\"No fever on the ninth day. Do not discharge. Hand over to the commission with all their papers.\"",
},
doctor_diary= {
	name= "Doctor's recorder",
	description= "The tape has stopped a finger's width from the end. There is just enough left in the batteries.",
	text= "\"…is it running? Day twelve. It isn't radiation sickness, whatever they tell us to write. Radiation sickness doesn't pass from a patient to a nurse.\n\nDay fifteen. The commission came in suits that we had only ever seen on posters. They knew which wards to go to. They didn't ask a single question.\n\nDay sixteen. Thirty-nine point four. If anybody hears this: they had the forms printed beforehand.\"",
},
shashkovs_letter= {
	name= "The Shashkovs' letter",
	description= "It was never posted. It was left under the sugar bowl, where the family always looked first.",
	text= "We waited as long as we could. They are putting our whole street on the train tonight, one suitcase each. Nobody says where to, but we were told to take felt boots.\n\nYour people are in the same carriage as us, alive and well. We will stay together and leave word wherever we stop.\n\nWe'll lock up and leave the key in the usual place. There is jam in the cellar; eat the open jar first.\n\nThe Shashkovs",
},
diary_sasha1= {
	name= "Sasha's diary: first pages",
	description= "Squared paper, torn out along the staples. The handwriting is neat.",
},
diary_sasha2= {
	name= "Sasha's diary: middle pages",
	description= "Here the ink runs out and pencil takes over.",
},
diary_sasha= {
	name= "Sasha's diary",
	description= "An oilcloth notebook with half its pages gone. The last entries were written on a knee.",
},
achievement_ledokol= {
	name= "Icebreaker badge",
	description= "Brass and blue enamel. Something is scratched on the back with a needle.",
	text= "On the front: \"For a voyage through the ice\".\n\nOn the back: \"Forty-one of us wintered here. Whoever wears this, count yourself the forty-second.\"",
},
video1_pre= {
	name= "Undeveloped film",
	description= "A tin sealed with tape and marked \"Open in darkness only\". It needs a tank, developer and fixer.",
},
photo_melt1= {
	name= "Developer",
	description= "Two sachets, a large one and a small one. Developer goes in first.",
},
photo_melt2= {
	name= "Fixer",
	description= "It smells of vinegar and of the bathroom your father wouldn't let anybody into.",
},
bachok= {
	name= "Developing tank",
	description= "Black plastic with a spiral inside. The film goes in by touch, under a coat.",
},
bachok2= {
	name= "Tank with film",
	description= "The film is in. Now developer and clean water.",
},
bachok3= {
	name= "Tank with developed film",
	description= "Don't look yet. Without fixer the first light will wipe it all.",
},
bachok4= {
	name= "Tank with fixed film",
	description= "All that remains is to rinse it and let it dry.",
},
video1= {
	name= "Developed film",
	description= "No projector, but the frames can be made out against the sky, one by one.",
	text= "A station square, filmed from a window. People with bundles are getting into lorries. Nobody is running.\n\nFurther on, men in protective suits sort the queue into two. One holds a list. The same gesture, frame after frame: left, left, left, right.\n\nIn the last frames he looks up, straight into the lens. Behind him is a door with half a word on it: \"…GRESS\".",
},
npc_varya= {
	name= "Varya",
	description= "She walks two steps behind, carries her own things and asks for nothing.",
},
passenger= {
	name= "Passenger",
	description= "Seventy kilos of advice about the road. He has a note from the barman pinned to his coat.",
	text= "Deliver in one piece. Feed twice a day. Do not lend him money and do not let him drive.",
},
supply_crate= {
	name= "Crate of supplies",
	description= "A settlement is counting the days until this arrives. The waybill is nailed to the lid.",
	text= "Groats, 12 kg. Salt, 3 kg. Soap, 10 bars. Matches, 40 boxes.\n\nWeighed on dispatch. Will be weighed on receipt.",
},
delivery_crate= {
	name= "Sealed consignment",
	description= "String, wax and a label. It neither ticks nor leaks, and the rest is not your business.",
	text= "This side up. Into the addressee's own hands. If the addressee is dead, into the hands of whoever is most upset.",
},
take_stash_crate= {
	name= "Crate from a cache",
	description= "Earth in every crack. The owner has chalked a word to the finder on it.",
	text= "If I sent you, carry it carefully. If I didn't, I know your boots.",
},
place_stash_crate= {
	name= "Crate for a cache",
	description= "Tarred all over, with the directions tucked under the handle.",
	text= "Three spades deep. Put the turf back green side up. Don't mark the spot, last time somebody put up a sign.",
},
comrade_stuff= {
	name= "A comrade's things",
	description= "A mug, a razor, a spare pair of footcloths and a note. That is the whole man.",
	text= "If you are reading this, take the razor for yourself, it is a good one. Bring the rest to the bar and tell them that I don't owe anybody anything.",
},
hazmat= {
	name= "Institute suit",
	description= "An inventory number on the back, a perished seam under the arm. Good for one corridor.",
},
smoke_bomb= {
	name= "Smoke pot",
	description= "From the civil defence cupboard. Its date ran out before everybody else's did.",
},
cigarette= {
	name= "The last cigarette",
	description= "Slightly bent. It has been kept behind an ear for a long time.",
},
cigarette_fire= {
	name= "Lit cigarette",
	description= "Five minutes of light, visible from a kilometre away.",
},
coffin= {
	name= "Coffin",
	description= "The customer never turned up. Dry, lined and out of the wind, if you aren't superstitious.",
},
shotgun_parts= {
	name= "Shotgun parts",
	description= "A stock from one gun, a lock from another and no barrel from either.",
},

-- Chests and presents
premium_starter_set= {
	name= "A stranger's bundle",
	description= "Packed by somebody who knew exactly what the first day is like. The letter that came with it is under Tasks.",
},
daily_crate1= {
	name= "Daily ration",
	description= "Water, a tin, and something from the storeman's own drawer.",
},
weapon_crate= {
	name= "Weapon crate",
	description= "Green, with rope handles and the lead seals intact. It smells of grease.",
},
premium_chest1= {
	name= "Survivors' cache no. 1",
	description= "A milk churn sunk into the moss. On the lid: \"Take it, you need it more\".",
},
premium_chest2= {
	name= "Survivors' cache no. 2",
	description= "A toolbox under the barrier, wrapped in a raincoat.",
},
premium_chest3= {
	name= "Survivors' cache no. 3",
	description= "Somebody has chalked on it: \"From here on, cover your face\".",
},
premium_chest4= {
	name= "Survivors' cache no. 4",
	description= "A forester's trunk, with a bicycle chain for a lock.",
},
premium_chest5= {
	name= "Survivors' cache no. 5",
	description= "It belongs to a checkpoint that is no longer on any map.",
},
premium_chest6= {
	name= "Survivors' cache no. 6",
	description= "A fisherman's box. It has been sat on for many winters.",
},
premium_chest7= {
	name= "Survivors' cache no. 7",
	description= "A conductor's locker, with a tea-glass holder still tied to it.",
},
premium_chest8= {
	name= "Survivors' cache no. 8",
	description= "A civil defence box. For once the contents match the inventory.",
},
premium_chest9= {
	name= "Survivors' cache no. 9",
	description= "A sidecar without the motorcycle, buried up to the windscreen.",
},
premium_chest10= {
	name= "Survivors' cache no. 10",
	description= "A village nurse's steriliser, the big one.",
},
premium_chest11= {
	name= "Survivors' cache no. 11",
	description= "A hunter's cache, hung where a bear can't reach.",
},
premium_chest12= {
	name= "Survivors' cache no. 12",
	description= "A cash collector's bag. The money was thrown out to make room.",
},
premium_chest13= {
	name= "Survivors' cache no. 13",
	description= "A long-distance driver's locker. The actress on the lid has faded to blue.",
},
premium_chest14= {
	name= "Survivors' cache no. 14",
	description= "Partisans dug this hole. It has only been restocked.",
},
premium_chest15= {
	name= "Survivors' cache no. 15",
	description= "Carried out through the factory gate a piece at a time.",
},
premium_chest16= {
	name= "Survivors' cache no. 16",
	description= "A zinc-lined army box, soldered shut.",
},
premium_chest17= {
	name= "Survivors' cache no. 17",
	description= "An oilmen's drum with a false bottom.",
},
premium_chest18= {
	name= "Survivors' cache no. 18",
	description= "Welded from tank plate by somebody who had no other kind.",
},
premium_chest19= {
	name= "Survivors' cache no. 19",
	description= "A geologists' pack box. The samples have made way for better things.",
},
premium_chest20= {
	name= "Survivors' cache no. 20",
	description= "The capsule of a weather rocket. It kept everything dry.",
},
premium_chest21= {
	name= "Survivors' cache no. 21",
	description= "The last one. On the lid: \"I got no further. You will\".",
},
miniboss_chest_1= {
	name= "Tramp's sack",
	description= "Everything that a man could pick up without bending down much.",
},
miniboss_chest_2= {
	name= "Looter's suitcase",
	description= "Tied shut with a belt. Not one thing in it is the owner's.",
},
miniboss_chest_3= {
	name= "Ringleader's trunk",
	description= "His share, and part of everybody else's.",
},
miniboss_chest_4= {
	name= "Quartermaster's chest",
	description= "According to the papers, all this was eaten by mice.",
},
miniboss_chest_5= {
	name= "Gang's strongbox",
	description= "Three locks for three friends. All the keys were found on one.",
},
miniboss_chest_6= {
	name= "Warlord's safe",
	description= "Whatever was worth having in a whole province ended up in here.",
},
ny_chest_1= {
	name= "Sack of treats",
	description= "The kind they give out after the children's party, if you recite a poem.",
},
ny_chest_2= {
	name= "Frosted casket",
	description= "The lid has frozen on. Breathe on the hinges.",
},
ny_chest_3= {
	name= "Ice chest",
	description= "Something dark shows through the walls. Fortunately it isn't moving.",
},
gift_trade_ny2021= {
	name= "Stolen present",
	description= "The brigands got as far as the ribbon. The name on the tag has run.",
},
christmas_gift= {
	name= "New Year present",
	description= "It has waited under some tree for years, and still smells of mandarins.",
},
christmas_gift2= {
	name= "Large New Year present",
	description= "The kind the trade union kept for the management.",
},
gift2019= {
	name= "Cardboard Kremlin",
	description= "A tower with a string handle. The chocolates are at the bottom, under the caramels.",
},
gift2019_2= {
	name= "Holiday hamper",
	description= "One for each employee. Sign here.",
},
emba_chest1= {
	name= "Sample container",
	description= "The label says \"Do not shake\", and below, in pencil, \"seriously\".",
},
emba_chest2= {
	name= "Expedition case",
	description= "Roots have grown round it three times without finding a way in.",
},
emba_ad_box= {
	name= "Progress airdrop",
	description= "The lock opens once you have sat through a word from the organisation.",
},
herb_box= {
	name= "Herbalist's box",
	description= "Twelve compartments, each labelled with an ailment instead of a plant.",
},

-- Tickets, coupons and companions
base_ticket= {
	name= "Caravan ticket",
	description= "Good for one passenger with luggage, from anywhere to the nearest settlement. They will find you.",
},
ad_tv= {
	name= "Working television",
	description= "It isn't plugged into anything, and it is showing a prize draw. Best not to think about it.",
},
closed_coupon= {
	name= "Sealed coupon",
	description= "An instant lottery: tear along the line. Every ticket wins, which is suspicious.",
},
coupon_10= {
	name= "Green coupon",
	description= "The sale is long over, but the shop still buys these back for ten caps.",
},
coupon_25= {
	name= "Blue coupon",
	description= "Void without a stamp. It has two, and is worth twenty-five caps.",
},
coupon_50= {
	name= "Red coupon",
	description= "Half off anything, it says. The shop would rather give you fifty caps.",
},
coupon_90= {
	name= "Golden coupon",
	description= "Printed by mistake, and the printer was sacked. Ninety caps.",
},
raven_cage= {
	name= "Raven in a cage",
	description= "It worked out the latch long ago and is waiting to see whether you will.",
},
pumpkin_pet= {
	name= "Living pumpkin",
	description= "Nobody carved those teeth. It rolls after whoever feeds it.",
},
polar_fox= {
	name= "Arctic fox",
	description= "You never see her coming. Count your spoons.",
},
polar_bear= {
	name= "Polar bear cub",
	description= "For now he can be carried. Make friends while that lasts.",
},
wolf_lvl1= {
	name= "Wolf cub",
	description= "All paws and appetite.",
},
wolf_lvl2= {
	name= "Yearling wolf",
	description= "He has stopped chewing boots and started on their owners.",
},
wolf_lvl3= {
	name= "Young wolf",
	description= "He comes when called, if he was going that way.",
},
wolf_lvl4= {
	name= "Grown wolf",
	description= "However much you feed him, he keeps looking at the forest.",
},
wolf_lvl5= {
	name= "Seasoned wolf",
	description= "A torn ear, and no unnecessary movements.",
},
wolf_lvl6= {
	name= "Pack leader",
	description= "He considers you his pack. It is an honour.",
},

-- Things of the seasons
fireworks= {
	name= "Firework",
	description= "Everybody for miles around will know that you are alive and in a good mood.",
},
confetti= {
	name= "Party popper",
	description= "You will be finding confetti in your boots until May.",
},
bengal= {
	name= "Sparkler",
	description= "Forty seconds of childhood. It will light a fire in any wind, too.",
},
ny_gift_part= {
	name= "Tinsel and ribbons",
	description= "Snowmen are stuffed with it. Ten handfuls make a present.",
},
ny_gift= {
	name= "Home-made present",
	description= "Mostly wrapping. In the settlements they are glad of it all the same.",
},
ball_summon1= {
	name= "Snowman bauble",
	description= "There is a snowman inside. When a fight begins, he is outside.",
},
ball_terem= {
	name= "Snow globe with a cottage",
	description= "Look into the little window before you sleep, and you wake as if from a night on a warm stove.",
},
bear_ball= {
	name= "Bear bauble",
	description= "The giant wore it for a heart. With it, every icehead teaches you more.",
},
ice_key= {
	name= "Ice key",
	description= "It opens the treasury of an ice fortress. Until then it keeps the sausage cold.",
},
hw_mask_part= {
	name= "Scrap of a mask",
	description= "An ear, or perhaps a nose. Ten of these make a face to frighten the neighbours with.",
},
dark_crystal= {
	name= "Dark crystal",
	description= "It remembers every monster that you kill and tells you about them at night.",
},
daredevil_skull= {
	name= "Daredevil's skull",
	description= "Pour petrol into it and strike a match. The rest of the motorcycle will come by itself.",
},
scroll_random= {
	name= "Sealed scroll",
	description= "The text hasn't made up its mind yet. It will when the seal is broken.",
},
scroll_wind= {
	name= "Scroll of fair wind",
	description= "Read it aloud, and whichever way you turn, the wind is at your back.",
},
scroll_harvest= {
	name= "Scroll of plenty",
	description= "It reads like a report to a party congress, with the difference that it comes true.",
},
scroll_return= {
	name= "Scroll of return",
	description= "One line, and you are at the gate of the nearest settlement with your ears ringing.",
},
coins= {
	name= "Old witch's coins",
	description= "The Reaper has withdrawn these from circulation. He changes them one for one.",
},
hunter_sign= {
	name= "Hunter's token",
	description= "One was given for every monster. Each still has a soul stuck to it.",
},
egg_def1= {
	name= "White egg",
	description= "Hard-boiled and asking to be dyed. Every trader has some.",
},
easter_egg_1= {
	name= "Red egg",
	description= "The champion of the table: it has cracked six others.",
},
easter_egg_2= {
	name= "Green egg",
	description= "Dyed with the same stuff that goes on grazed knees.",
},
easter_egg_3= {
	name= "Blue egg",
	description= "The roosters guard these as if they had laid them.",
},
easter_egg_4= {
	name= "Painted egg",
	description= "A week's work with wax and a pin. It would be a sin to eat, but you can.",
},
easter_egg_5= {
	name= "Golden egg",
	description= "Grandfather couldn't break it, nor could grandmother. Keep it away from mice.",
},
emba_mushroom= {
	name= "Emba fungus",
	description= "Yesterday it was walking. Keep it in a separate pocket.",
},
emba_biomass= {
	name= "Biomass",
	description= "Warm, green and a little larger every morning. The laboratory takes any amount.",
},
emba_fuel= {
	name= "Biofuel",
	description= "Any diesel will run on it. The exhaust smells of mushroom soup.",
},
emba_herbicide= {
	name= "Herbicide",
	description= "The one thing that the thickets of the Emba make way for. Stand upwind.",
},
emba_extractor= {
	name= "Extractor",
	description= "A mincer, classified top secret. Fungus goes in, biomass comes out.",
},
pump_dumb= {
	name= "Pumpkinhead",
	description= "Nothing in his head but seeds. For three sweets he will spend two days fetching whatever you point at.",
},
monopolist_elf= {
	name= "Monopolist elf",
	description= "He can get hold of anything in two days, and takes his cut in chocolate. Don't ask for a receipt.",
},
emba_robot= {
	name= "Emba robot",
	description= "Built to collect samples on Venus. It regards the present posting as a rest cure.",
},

-- Money
caps= {
	name= "Caps",
	description= "Nobody makes them any more, so everybody takes them.",
},
black_ruble= {
	name= "Black roubles",
	description= "Old notes with a settlement's stamp in soot. Good west of the Urals.",
},
iron_nut= {
	name= "Iron nuts",
	description= "The money of the Ural works. You spot a forgery by trying it on a bolt.",
},
ration_card= {
	name= "Ration cards",
	description= "In Siberia they trust only what can be turned into bread.",
},
halloween_coin= {
	name= "Reaper's coins",
	description= "They come in pairs and are always cold.",
},
halloween_soul= {
	name= "Souls",
	description= "They weigh nothing and complain a little. The Reaper pays well for them.",
},
ny_balls= {
	name= "Baubles",
	description= "Each in its own nest of cotton wool. The tree is always short of a few.",
},
ny_cookie= {
	name= "Ginger biscuits",
	description= "Too valuable to eat. Winter's wonders are paid for in these.",
},
emba_disk= {
	name= "Floppy disks",
	description= "Somebody's life's work, 360 kilobytes at a time. Progress gives goods for them.",
},
balls= {
	name= "Old baubles",
	description= "From a tree that was taken down long ago.",
},
snow_sign= {
	name= "Snow tokens",
	description= "Awarded for winter deeds. They don't melt, even in July.",
},

-- Symbols
exp= {
	name= "Experience",
	description= "What is left when the bruises have gone.",
},
random_item= {
	name= "Something",
	description= "You won't know until you look.",
},
fear= {
	name= "Fear",
	description= "The Reaper's cauldron boils on it.",
},
joy= {
	name= "Joy",
	description= "The scarcest goods of all. It lights up the tree.",
},
exp_halloween= {
	name= "Hunter's fame",
	description= "The monsters have begun to frighten their young with you.",
},
exp_new_year= {
	name= "Good deeds",
	description= "Somebody up north is keeping a list.",
},
exp_emba_event= {
	name= "Research",
	description= "One more page in the expedition's report.",
},
exp_easter= {
	name= "Spring errands",
	description= "The rabbit remembers who helped.",
},
exp_ally_raven= {
	name= "Raven's experience",
	description= "He knew it all before, of course.",
},
exp_ally_wolf= {
	name= "Wolf's experience",
	description= "One more scar under the fur.",
},
exp_ally_pumpkin= {
	name= "Pumpkin's experience",
	description= "It is ripening.",
},
exp_ally_polar_fox= {
	name= "Arctic fox's experience",
	description= "She creeps up more quietly every time.",
},
exp_ally_polar_bear= {
	name= "Polar bear's experience",
	description= "Most of it goes into the shoulders.",
},
rep_olonec= {name= "Reputation in Olonets"},
rep_leningrad= {name= "Reputation in Leningrad"},
rep_tver= {name= "Reputation in Tver"},
rep_ryazan= {name= "Reputation in Ryazan"},
rep_tula= {name= "Reputation in Tula"},
rep_briansk= {name= "Reputation in Bryansk"},
rep_kiev= {name= "Reputation in Kiev"},
rep_voronej= {name= "Reputation in Voronezh"},
rep_rostov= {name= "Reputation in Rostov"},
rep_arzamas= {name= "Reputation in Arzamas"},
rep_izhevsk= {name= "Reputation in Izhevsk"},
rep_chelyabinsk= {name= "Reputation in Chelyabinsk"},
rep_sverdlovsk= {name= "Reputation in Sverdlovsk"},
rep_magnitogorsk= {name= "Reputation in Magnitogorsk"},
rep_tymen= {name= "Reputation in Tyumen"},
rep_surgut= {name= "Reputation in Surgut"},
rep_kurgan= {name= "Reputation in Kurgan"},
rep_omsk= {name= "Reputation in Omsk"},
rep_novosibirsk= {name= "Reputation in Novosibirsk"},
rep_krasnoyarsk= {name= "Reputation in Krasnoyarsk"},
rep_irkutsk= {name= "Reputation in Irkutsk"},
}
