return {
-- Dishes
fried_meat= {
	name= "焼き肉",
	description= "外は黒、中は灰色。もう中で動くものはいない。",
},
fried_rat= {
	name= "ネズミの串焼き",
	description= "尻尾さえ取ればウズラで通る。",
},
fried_snake= {
	name= "蛇の炙り焼き",
	description= "鶏に似ている。首だけでできた鶏がいればの話だ。",
},
fried_fish= {
	name= "焼き魚",
	description= "ゆっくり食べること。骨を抜いてくれる医者はもう過去の人だ。",
},
baked_potato= {
	name= "焼きジャガイモ",
	description= "ピオネールキャンプのように、右手から左手へ放りながら。",
},
roast_corn= {
	name= "焼きトウモロコシ",
	description= "畑の女王、少々焦げ気味。",
},
fried_mushroom= {
	name= "キノコの串焼き",
	description= "枝に大きいのを二つ刺し、ひと口分が残った。",
},
baked_apple= {
	name= "焼きリンゴ",
	description= "皮がはじけ、酸っぱさは湯気と一緒に出ていった。",
},
baked_pumpkin= {
	name= "焼きカボチャ",
	description= "砂糖いらずの甘さ。器も自前だ。",
},
fried_larva= {
	name= "虫の焼き肉",
	description= "ザリガニの匂いがする。ザリガニのことだけ考えよう。",
},
fried_mutant= {
	name= "変異体ステーキ",
	description= "裏返したところで、ようやく動かなくなった。",
},
flatbread= {
	name= "平焼きパン",
	description= "粉と水と熱い石。最初のときも、こうして始まった。",
},
shashlik= {
	name= "シャシリク",
	description= "匂いが一キロ四方の者を呼び寄せる。一人残らず。",
},
boiled_egg= {
	name= "ゆで卵",
	description= "足りないのは汽車の窓と、マッチ箱に入れた塩だけ。",
},
boiled_meat= {
	name= "ゆで肉",
	description= "二時間煮れば、もう噛める。",
},
cleaned_meat= {
	name= "二度ゆで肉",
	description= "放射線の大半は最初の湯と一緒に捨てた。味も一緒に。",
},
buckwheat_porridge= {
	name= "そばの実の粥",
	description= "鍋を上着でくるんでおけば、ひとりで煮上がる。",
},
boiled_rice= {
	name= "炊いた米",
	description= "鍋の形をした塊がひとつ。",
},
boiled_pasta= {
	name= "ゆでたパスタ",
	description= "灰色で、太くて、口径は小銃弾と同じ。",
},
mashed_potato= {
	name= "マッシュポテト",
	description= "匙で波模様をつけて。工場の食堂のように。",
},
milk_porridge= {
	name= "ミルク粥",
	description= "保育園で、二度と食べないと誓ったはずだ。それが今は、匙までなめている。",
},
pumpkin_porridge= {
	name= "カボチャ粥",
	description= "この辺で光っていて害のない、唯一のもの。",
},
hominy= {
	name= "ママリガ",
	description= "糸で切り分けるほど固い、トウモロコシの粥。",
},
soldier_porridge= {
	name= "兵隊粥",
	description= "そばの実と肉の缶詰。食べたあとは、荷物を誰かが代わりに背負っているようだ。",
},
navy_pasta= {
	name= "海軍パスタ",
	description= "海軍はもうない。文句なしの勝利がひとつ残った。",
},
pelmeni= {
	name= "ペリメニ",
	description= "包むのに一時間、ゆでるのに五分、食べるのに一分。",
},
vareniki= {
	name= "ベリーのヴァレーニキ",
	description= "気をつけて噛むこと。汁が撃ってくる。",
},
aspic= {
	name= "煮こごり",
	description= "震えている。この辺で、それを隠さないのはこれだけだ。",
},
bone_broth= {
	name= "骨のスープ",
	description= "病人と、骨しか持っていない人のための一杯。",
},
nettle_soup= {
	name= "イラクサのスープ",
	description= "刺すのは摘む間だけ。",
},
mushroom_soup= {
	name= "キノコスープ",
	description= "九月の別荘の匂いがする。",
},
ukha= {
	name= "ウハー",
	description= "魚のスープに、燃えさしを突っ込んで消した。目がよくなるという。",
},
noodle_soup= {
	name= "ヌードルスープ",
	description= "熱を出すと母が作ってくれた。",
},
shchi= {
	name= "シチー",
	description= "キャベツのスープ。二日目のほうがうまい。二日目があれば。",
},
rassolnik= {
	name= "ラッソーリニク",
	description= "漬物のスープ。夕食と、昨夜への赦しが一椀に。",
},
borscht= {
	name= "ボルシチ",
	description= "中で匙が立つ。食べればあなたも立つ。",
},
kharcho= {
	name= "ハルチョー",
	description= "胡椒が効きすぎて、誰かを殴りたくなる。",
},
solyanka= {
	name= "ソリャンカ",
	description= "リュックにあった物が全部、しかもみな所を得ている。",
},
turtle_soup= {
	name= "カメのスープ",
	description= "風刺画の資本家が食べていた。連中はわかっていたのだ。",
},
fried_eggs= {
	name= "目玉焼き",
	description= "やっと誰かが優しい目で見てくれた。",
},
omelette= {
	name= "オムレツ",
	description= "分厚くてふわふわ。病院で出たのと同じだ。",
},
cracklings= {
	name= "脂かす",
	description= "噛むと、野営地がばれるほど派手な音がする。",
},
fried_potato= {
	name= "芋とキノコの炒め物",
	description= "鍋からじかに食べる。おこげはナイフを持つ者のもの。",
},
draniki= {
	name= "ドラニキ",
	description= "すりおろした芋に、指の皮を少々。",
},
cutlet= {
	name= "カツレツ",
	description= "パンより肉が多い。食堂の人は信じないだろう。",
},
fish_cutlet= {
	name= "魚のカツレツ",
	description= "魚の日。つまり今日は木曜だ。",
},
bliny= {
	name= "ブリヌイ",
	description= "一枚目は塊になった。それも食べた。",
},
syrniki= {
	name= "スィルニキ",
	description= "何曜日だろうと、日曜の朝食。",
},
cheburek= {
	name= "チェブレキ",
	description= "立てて持たないと、汁が袖に流れ込む。",
},
vegetable_stew= {
	name= "野菜の煮込み",
	description= "畑の畝一本が鍋ひとつに。",
},
salad= {
	name= "春のサラダ",
	description= "タンポポ、イラクサ、あとは畑がくれた物。追い出すのは空腹だけではない。",
},
sandwich= {
	name= "サンドイッチ",
	description= "ソーセージの側を舌に。そのほうがうまい。",
},
vinaigrette= {
	name= "ビーツのサラダ",
	description= "何もかも赤紫に染まった。指もだ。",
},
stuffed_cabbage= {
	name= "ロールキャベツ",
	description= "肉と米をおくるみで包み、糸で縛ってある。糸は外すこと。",
},
pilaf= {
	name= "プロフ",
	description= "米は一粒ずつ立っている。かき混ぜるな。口も出すな。",
},
shawarma= {
	name= "シャワルマ",
	description= "今回ばかりは、中身が誰か正確にわかっている。",
},
roast= {
	name= "壺焼き",
	description= "肉と芋とキノコが三時間、ひとつ蓋の下で過ごして和解した。",
},
stroganoff= {
	name= "ビーフストロガノフ",
	description= "伯爵の料理。「ビーフ」は言葉の綾だ。",
},
stuffed_fish= {
	name= "カワカマスの詰め物",
	description= "皮から出して、改良して、また戻した。",
},
hunter_feast= {
	name= "猟師の炙り肉",
	description= "ワインと蜂蜜とクランベリーに漬けたもも肉。昨日は、向こうがあなたを食べるつもりでいた。",
},
mutant_goulash= {
	name= "荒野のグヤーシュ",
	description= "毒は別の毒で打ち消せる。割合をつかむまでに料理人が三人減った。",
},
pirozhki= {
	name= "ジャガイモのピロシキ",
	description= "ひとつ五コペイカ。油は新聞紙三枚を抜ける。",
},
apple_pie= {
	name= "リンゴのケーキ",
	description= "ほかの何もかもが失敗しても、これだけは成功する。",
},
kulebyaka= {
	name= "クレビャーカ",
	description= "魚と米と卵を一枚の皮に。ポケットに入る夕食一式。",
},
pemmican= {
	name= "ペミカン",
	description= "干し肉と脂とベリーを、煉瓦のように固めた物。靴より長持ちする。",
},
cake_napoleon= {
	name= "ナポレオンケーキ",
	description= "十二層。一晩寝かせる必要があり、その間の見張りも必要だ。",
},
olivier= {
	name= "オリヴィエ・サラダ",
	description= "たらい一杯に作る。残っているうちは、まだ年は終わらない。",
},
kulich= {
	name= "クリーチ",
	description= "肉の缶詰の缶で焼いた復活祭のパン。まことに膨らみたまえり。",
},

-- What can be eaten
bread= {
	name= "パン",
	description= "昨日のだが、本物だ。パン屋のあった時代の匂いがする。",
},
crumbs= {
	name= "乾パン",
	description= "パンであることを諦め、おかげで生き延びたパン。",
},
cheese= {
	name= "チーズ",
	description= "靴底のように硬く、靴底のように長持ちする。",
},
egg= {
	name= "卵",
	description= "まず耳元で振ること。",
},
stewed_meat= {
	name= "肉の缶詰",
	description= "一級品の牛肉、四十年もの。その身に何も起きていない。",
},
beef_can= {
	name= "牛肉の缶詰",
	description= "ラベルの牛はまだ笑っている。",
},
porridge_can= {
	name= "粥の缶詰",
	description= "大麦と、肉の思い出。",
},
fish_can= {
	name= "燻製イワシ缶",
	description= "頭をそろえて並んでいる。消灯後の兵舎のように。",
},
condensed_milk= {
	name= "練乳",
	description= "蓋に穴を二つ。それであなたは七歳に戻る。",
},
jam= {
	name= "ジャム",
	description= "どこかのおばあさんが手書きのラベルを貼った。",
},
marinated_vegetable= {
	name= "漬物",
	description= "汁はキュウリに劣らず値打ちがある。",
},
pickled_mushroom= {
	name= "塩漬けキノコ",
	description= "板の下、石の下、スグリの葉の下で。",
},
honey= {
	name= "蜂蜜",
	description= "決して腐らない。難しいのは手に入れるほうだ。",
},
army_ration= {
	name= "軍用糧食",
	description= "堅パン、缶詰、角砂糖二つ。まさにこういう時のために詰められた。",
},
chocolate= {
	name= "チョコレート",
	description= "古くて白くなっているが、それでも金で買える最良の物。",
},
sweets= {
	name= "飴",
	description= "包み紙が戦前と同じ音を立てる。",
},
pryanik= {
	name= "糖蜜菓子",
	description= "食べてもいいし、釘を打ってもいい。",
},
candy_cane= {
	name= "杖の飴",
	description= "なめて尖らせれば武器の扱いになる。",
},
sausage= {
	name= "ソーセージ",
	description= "誰だったのかは訊くな。",
},
salo= {
	name= "豚の脂身",
	description= "一切れで一日歩ける。燻せば一日半歩ける。",
},
smoked_salo= {
	name= "燻製の脂身",
	description= "鞍のような茶色で、リュックごと匂う。",
},
salted_meat= {
	name= "塩漬け肉",
	description= "数か月もつ。数時間喉が渇く。",
},
salted_fish= {
	name= "塩漬け魚",
	description= "何か飲む物があるときに。",
},
smoked_meat= {
	name= "燻製肉",
	description= "ハンノキの煙で四時間。ハエは興味をなくした。",
},
smoked_fish= {
	name= "燻製魚",
	description= "金色で、脂がのり、新聞紙に載せてほしがっている。",
},
dryMeat= {
	name= "干し肉",
	description= "一枚で五キロ分噛める。",
},
dryFish= {
	name= "干し魚",
	description= "まず踵に打ちつけること。足りないのはビールだけだ。",
},
dried_fruit= {
	name= "干しリンゴ",
	description= "糸に通した夏。",
},
potato= {
	name= "ジャガイモ",
	description= "昔は第二のパンと呼ばれた。近ごろは第一だ。",
},
vegetable= {
	name= "野菜",
	description= "ニンジン、ビーツ、玉ねぎ。誰かの畑で野生に返った物。",
},
corn= {
	name= "トウモロコシ",
	description= "北極圏まで蒔かれ、ところどころで居着いた。",
},
apple= {
	name= "リンゴ",
	description= "虫がいるのは良いしるしだ。虫が生きている。",
},
mandarin= {
	name= "みかん",
	description= "皮を破れば、一瞬だけ十二月三十一日になる。",
},
pumpkin= {
	name= "カボチャ",
	description= "ほかのすべてが枯れていく間、堆肥の山で育った。",
},
easter_fruit= {
	name= "復活祭の実",
	description= "最初から色のついた実がなる。植物学者は死んだので、異議はない。",
},
tough_meat= {
	name= "硬い肉",
	description= "長く煮ること。それから、もう一度煮ること。",
},
fresh_meat= {
	name= "新鮮な肉",
	description= "まだ温かい。三日のうちに火か塩が要る。",
},
fat_meat= {
	name= "脂ののった肉",
	description= "いい物を食べていたらしい。何かは訊かないほうがいい。",
},
chopmeat= {
	name= "挽き肉",
	description= "ネズミも蛇もイノシシも、細かく刻めば皆平等。",
},
rat_meat= {
	name= "ネズミ肉",
	description= "小さく、筋っぽく、いくらでもある。",
},
snake_meat= {
	name= "蛇の肉",
	description= "白く、きれいで、ほとんどあばら。",
},
insect_meat= {
	name= "虫の肉",
	description= "腕ほどもある脚に詰まった、白っぽいゼリー。",
},
infected_meat= {
	name= "汚染肉",
	description= "少し光っている。察しよう。",
},
mutant_meat= {
	name= "変異体の肉",
	description= "筋が三方向に走り、どれも間違っている。",
},
fresh_fish= {
	name= "新鮮な魚",
	description= "えらは赤く、目は澄んでいる。しかも二つしかない。",
},
rotten_meat= {
	name= "腐った肉",
	description= "まさかの日のために取っておいた。ハエにはその日が先に来た。",
},
rotten_food= {
	name= "傷んだ食べ物",
	description= "緑の毛皮の下が何だったのか、もう見分けがつかない。",
},
buckwheat= {
	name= "そばの実",
	description= "どんな籠城でも、これが通貨だ。",
},
rice= {
	name= "米",
	description= "あれから過ごした一日につき一粒。",
},
pasta= {
	name= "パスタ",
	description= "熱湯なしでは折れてくれない。",
},
wheat= {
	name= "小麦",
	description= "自分で種を蒔いた。刈りに来なかった集団農場のために。",
},
flour= {
	name= "小麦粉",
	description= "虫はふるってもいいし、ふるわなくてもいい。",
},
sugar= {
	name= "砂糖",
	description= "茶に、ジャムに、密造酒に。",
},
salt= {
	name= "塩",
	description= "肉は三日、塩漬けなら一冬もつ。",
},
spice= {
	name= "香辛料",
	description= "胡椒と月桂樹の葉。これで何でも食べ物の味になる。",
},
fat= {
	name= "ラード",
	description= "鍋に、石鹸に、靴に、ひび割れた手に。",
},
tea= {
	name= "茶葉",
	description= "象の絵の箱から。見栄を張らなければ三度出る。",
},
coffee= {
	name= "コーヒー",
	description= "半分はチコリ。もう半分が効く。",
},

-- What can be drunk
polluted_water= {
	name= "汚れた水",
	description= "光にかざすと、向こうも見返してくる。沸かそう。",
},
bottled_water= {
	name= "きれいな水",
	description= "透き通り、味はなく、値はつけられない。",
},
ice= {
	name= "氷",
	description= "瓶の要らない水。火だけが要る。",
},
milk= {
	name= "牛乳",
	description= "一週間はもつ。",
},
kompot= {
	name= "コンポート",
	description= "底に干した果物、上澄みは子ども時代。",
},
mors= {
	name= "クランベリー水",
	description= "放射線も逃げ出す酸っぱさ。",
},
kvass= {
	name= "クワス",
	description= "小さいマグは三コペイカ、大きいのは六コペイカだった。",
},
pepsicola= {
	name= "コーラ",
	description= "気が抜けて、ぬるくて、それでもすばらしい。",
},
energy_drink= {
	name= "エナジードリンク",
	description= "電池の味がして、電池のように効く。",
},
energy_drink_ny= {
	name= "そりの燃料",
	description= "松葉とみかんの味。マロース爺さんは、これで一晩に全員の家を回る。",
},
herbal_tea= {
	name= "薬草茶",
	description= "干し草に熱湯。でも擦り傷の治りは早くなる。",
},
tea_cup= {
	name= "甘い紅茶",
	description= "まずお茶、それから厄介事。",
},
coffee_cup= {
	name= "熱いコーヒー",
	description= "空き缶で淹れ、小指を立てて飲む。",
},
chifir= {
	name= "チフィール",
	description= "マグ一杯に茶葉ひと箱。二口飲んだら次の人へ。",
},
cocoa= {
	name= "ココア",
	description= "膜つき。どこの保育園でも恐れられた。",
},
sbiten= {
	name= "スビテン",
	description= "熱湯に蜂蜜と胡椒。足布まで温まる。",
},
mulled_wine= {
	name= "ホットワイン",
	description= "まずいワインの身に起こりうる最良の出来事。",
},
vodka= {
	name= "ウォッカ",
	description= "傷に、付き合いに、取引に。",
},
moonshine= {
	name= "密造酒",
	description= "濁っていて、栓はトウモロコシの芯。青く燃える。あなたもだ。",
},
mixed_alcohol= {
	name= "水割りの酒精",
	description= "酒精を水に、逆は絶対にだめ。手の中で瓶が温まる。",
},
apple_brandy= {
	name= "リンゴのブランデー",
	description= "フランスには、これを呼ぶ名前がある。ここでは飲んで、ただ息を吐く。",
},
aquavit= {
	name= "アクアビット",
	description= "薬草を漬けた芋の酒。生きて出てきた菌はいない。",
},
champagne= {
	name= "シャンパン",
	description= "ソビエト製、やや甘口。誰かが新年に取っておいた。",
},
wine= {
	name= "ワイン",
	description= "いい年のだ。いい年というものもあった。",
},
apple_wine= {
	name= "リンゴ酒",
	description= "若く、濁り、とがっている。地下室に忘れておけば恩に着てくれる。",
},
whiskey= {
	name= "ウイスキー",
	description= "今はまだ、樫の木に会っただけの密造酒。あとは年月がやる。",
},

-- What heals, and what the treatments of illnesses ask for
bint= {
	name= "包帯",
	description= "清潔な布を、きつく巻く。医学の半分はこれだ。",
},
dirty_bint= {
	name= "ぼろ布の包帯",
	description= "血は止まる。何が始まるかは、一日二日でわかる。",
},
herb_bint= {
	name= "薬草の包帯",
	description= "包帯の下にオオバコと苔。膝小僧に効いたのだから、これにも効く。",
},
ointment= {
	name= "傷薬",
	description= "タールと魚の匂い。傷は逃げたい一心でふさがる。",
},
alcohol= {
	name= "アルコール",
	description= "何でも消毒する。人間も含めて。",
},
soap= {
	name= "石鹸",
	description= "手を洗おう。包帯よりも多くの命を救った。",
},
potion_heal= {
	name= "癒やしの煎じ薬",
	description= "緑で、苦く、かすだらけ。おばあさんなら合格をくれた。",
},
potion_stomach= {
	name= "胃の苦薬",
	description= "十分間は悪くなり、それで終わる。",
},
potion_energy= {
	name= "気付け薬",
	description= "イラクサとイヌホオズキ。目が開き、しばらく閉じない。",
},
potion_radiation= {
	name= "浄化の煎じ薬",
	description= "放射線を最短経路で運び出す。茂みから離れないこと。",
},
potion_rage= {
	name= "ベニテングタケの酒",
	description= "ラベルには「塗布用」。塗った者はまだいない。",
},
potion_eye= {
	name= "イヌホオズキの点眼薬",
	description= "瞳が硬貨ほどに広がり、世界が一歩近づく。",
},
activated_carbon= {
	name= "活性炭",
	description= "黒く、乾いていて、あなたの胃の味方。",
},
medicine1= {
	name= "ストレプトサイド",
	description= "飲んでもいいし、砕いて傷にかけてもいい。説明書はどちらも認めている。",
},
medicine6= {
	name= "鎮痛剤",
	description= "傷はそのままだ。話しかけてこなくなるだけ。",
},
medicine7= {
	name= "抗菌薬の滴",
	description= "苦い。効く証拠だ。",
},
penicillin= {
	name= "ペニシリン",
	description= "カビと死の一騎打ち。",
},
vitamins= {
	name= "ビタミン剤",
	description= "黄色くて、外は甘く、中は酸っぱい。一日一粒。一瓶ではない。",
},
medicine9= {
	name= "放射線防護薬",
	description= "民間防衛のオレンジ色の箱、四番の穴。飲むのは被曝する前。あとではない。",
},
medicine3= {
	name= "除染注射",
	description= "血の中の同位体を捕まえる注射。晩まで口が金属の味になる。",
},
antirad= {
	name= "抗放射線薬",
	description= "放射線は持ち去り、頭痛は置いていく。",
},
medicine4= {
	name= "メトコイン",
	description= "歩哨と操縦士に、署名と引き換えで渡された。",
},
medicine8= {
	name= "ラベルのないアンプル",
},
detox= {
	name= "解毒点滴",
	description= "瓶の下で一時間。もうどの悪癖にも借りはない。",
},
medicine_kit= {
	name= "救急箱",
	description= "今も約束を守る赤十字。",
},
surgeon_kit= {
	name= "外科道具",
	description= "外科医が持つ物は全部ある。外科医がいないだけだ。革紐を噛んでおこう。",
},
injector_green= {
	name= "緑の注射器",
	description= "ズボンの上から腿へ。かすかにぱちぱちと鳴りながら肉がくっつく。",
},
injector_blue= {
	name= "青い注射器",
	description= "二ccに詰めた一晩の眠り。夢は含まれない。",
},
injector_purple= {
	name= "紫の注射器",
	description= "製造番号が削り取ってある。効きすぎて、中身を知るのが怖い。",
},
medicine999= {
	name= "製剤999",
	description= "人間の悪いところをすべて直す。政治局の分だけ作られた。",
},
medicine1000= {
	name= "製剤1000",
	description= "ソビエト医学の到達点。効き目は同じで、心臓が宇宙飛行士のように打つ。",
},
steroids= {
	name= "ステロイド",
	description= "重量挙げ代表の備品。メダルは本物だった。",
},
fairy_dust= {
	name= "妖精の粉",
	description= "闇で光るキノコを挽いた粉。最初のひとつまみは必ずただだ。",
},
roll_up= {
	name= "手巻き煙草",
	description= "自家栽培の葉を、新聞の社説で巻いた物。",
},
belomor= {
	name= "ベロモル",
	description= "蚊も上官も寄りつかない強さ。",
},
sigaretes= {
	name= "煙草",
	description= "一本は自分に、一本は話の種に。",
},
cigar= {
	name= "葉巻",
	description= "何もかもうまくいった日のために。",
},

-- Herbs, berries and mushrooms
strawberry= {
	name= "イチゴ",
	description= "小さく、甘く、じゃりじゃりする。半分は籠まで届かない。",
},
cranberry= {
	name= "クランベリー",
	description= "死人も起きる酸っぱさ。放射能に効く。",
},
mushroom= {
	name= "キノコ",
	description= "たぶん食べられるほう。",
},
amanita= {
	name= "ベニテングタケ",
	description= "森の中で、正直に警告してくれる唯一の相手。",
},
mushroom6= {
	name= "光り茸",
	description= "本が読めるほど光る。計数管のうるさい所に生える。",
},
fleawort= {
	name= "オオバコ",
	description= "唾をつけて貼る。誰もが最初に覚える薬。",
},
nettle= {
	name= "イラクサ",
	description= "空き家に真っ先に越してくる。スープにも糸にもなる。",
},
dandelion= {
	name= "タンポポ",
	description= "あの春、何事もなかったかのようにアスファルトから出てきた。",
},
nightshade= {
	name= "イヌホオズキ",
	description= "五粒で目が覚める。十五粒ならその逆。",
},
moss= {
	name= "ミズゴケ",
	description= "綿より血を吸い、その下では何も膿まない。",
},
tobacco= {
	name= "タバコの葉",
	description= "誰かの納屋の裏で野生化し、いっそうきつくなった。",
},
teethgrass= {
	name= "歯草",
	description= "後ろから摘むこと。汁は、噛まれた所を痺れさせる。",
},
blood_mold= {
	name= "血カビ",
	description= "赤く、触ると温かく、ほかのどんな菌も生かしておかない。",
},
lymph= {
	name= "変異体のリンパ液",
	description= "これで、あの生き物の傷は見る間にふさがった。まだ泡立っている。",
},

-- Carcasses and the dead
rat_corpse= {
	name= "死んだネズミ",
	description= "猫ほどもある。猫のほうが先にいなくなった。",
},
rad_rat_corpse= {
	name= "被曝ネズミの死骸",
	description= "毛がなく、水ぶくれだらけで、妙に長く温かい。",
},
rat_mutant_corpse= {
	name= "変異ネズミの死骸",
	description= "尻尾が二本、二列目の歯も生えかけ。",
},
snake_corpse= {
	name= "死んだ蛇",
	description= "まず頭を落とすこと。死んでも、噛むことは覚えている。",
},
hedgehog_corpse= {
	name= "死んだハリネズミ",
	description= "背中にリンゴはなかった。絵本は嘘つきだ。",
},
toad_corpse= {
	name= "死んだガマ",
	description= "バケツほどもある。口づけしても何も変わらなかった。",
},
turtle_corpse= {
	name= "死んだカメ",
	description= "鍋つきで届く。",
},
eagle_corpse= {
	name= "死んだ鷲",
	description= "頭はひとつ。国章の鷲ではなかった。",
},
fish_corpse= {
	name= "巨大魚",
	description= "今度ばかりは、本当に両腕では足りない大きさだ。",
},
dog_corpse= {
	name= "死んだ犬",
	description= "首輪が首に食い込んでいる。札には「ともだち」とある。",
},
wolf_hungry_corpse= {
	name= "飢えた狼の死骸",
	description= "皮とあばら。あなたを襲うのが、最後の思いつきだった。",
},
wolf_corpse= {
	name= "狼の死骸",
	description= "足で稼いでいた。今日までは。",
},
rad_wolf_corpse= {
	name= "被曝狼の死骸",
	description= "毛がひとつかみずつ抜ける。風上でさばくこと。",
},
wolf_mutant_corpse= {
	name= "変異狼の死骸",
	description= "なんて大きな歯。それに、なんてたくさんの目。",
},
lynx_corpse= {
	name= "ヤマネコの死骸",
	description= "耳には房毛、爪にはあなたの袖。",
},
lynx_rabid_corpse= {
	name= "狂ったヤマネコの死骸",
	description= "あごの泡がまだ乾いていない。手を切らないように。",
},
rad_lynx_corpse= {
	name= "被曝ヤマネコの死骸",
	description= "目はまだ光っている。照り返す明かりもないのに。",
},
lynx_mutant_corpse= {
	name= "変異ヤマネコの死骸",
	description= "関節がどちらにも曲がる。あの跳び方のわけがわかった。",
},
boar_corpse= {
	name= "イノシシの死骸",
	description= "一週間分の夕食。性格は悪い。",
},
boar_fat_corpse= {
	name= "太ったイノシシの死骸",
	description= "集団農場の畑を独り占めしていた。",
},
rad_boar_corpse= {
	name= "被曝イノシシの死骸",
	description= "看板が警告している、まさにその場所を掘り返していた。",
},
boar_mutant_corpse= {
	name= "変異イノシシの死骸",
	description= "突く相手のいない所からも牙が生えている。",
},
bear_wounded_corpse= {
	name= "手負いの熊の死骸",
	description= "誰かが先に始めていた。散弾はここにある。撃った人はいない。",
},
bear_corpse= {
	name= "熊の死骸",
	description= "さあ、もう皮算用をしてもいい。",
},
rad_bear_corpse= {
	name= "被曝熊の死骸",
	description= "暖かい所で冬を越した。原子炉の排水口だ。",
},
bear_mutant_corpse= {
	name= "変異熊の死骸",
	description= "三度目で心臓が見つかった。二つ目の心臓だった。",
},
bear_mutant_strong_corpse= {
	name= "巨大熊の死骸",
	description= "遠目には干し草の山だった。そして山が立ち上がった。",
},
cockroach_corpse= {
	name= "死んだゴキブリ",
	description= "人類より長生きすると言われていた。こいつは違った。",
},
cockroach_m_corpse= {
	name= "死んだ変異ゴキブリ",
	description= "この大きさのスリッパは作られたことがない。",
},
centipede_corpse= {
	name= "死んだムカデ",
	description= "前のほうは死んでいる。知らせはまだ後ろへ向かう途中だ。",
},
scorpion_corpse= {
	name= "死んだサソリ",
	description= "尾から始めること。上にかがまないこと。",
},
spider_corpse= {
	name= "死んだクモ",
	description= "傘のように脚をたたんでいる。中には糸がひと巻き。",
},
ant_worker_corpse= {
	name= "死んだ働きアリ",
	description= "最後までノルマを果たした。",
},
ant_soldier_corpse= {
	name= "死んだ兵隊アリ",
	description= "顎はナイフでこじ開けるしかない。",
},
ant_hunter_corpse= {
	name= "死んだ狩りアリ",
	description= "汁の滴った草が煙を上げる。腺は取っておこう。",
},
ant_guard_corpse= {
	name= "死んだ門番アリ",
	description= "この頭がアリ塚の扉だった。",
},
ant_officer_corpse= {
	name= "死んだ将校アリ",
	description= "殻に線が入っている。三本。軍曹と同じだ。",
},
wasp_corpse= {
	name= "死んだアシナガバチ",
	description= "腰は踊り子、針は千枚通し。",
},
hornet_corpse= {
	name= "死んだスズメバチ",
	description= "音を聞いて、あなたはオートバイを探した。",
},
bee_worker_corpse= {
	name= "死んだ働きバチ",
	description= "脚に花粉をキロ単位でつけている。どう見ても、普通のハチではない。",
},
bee_soldier_corpse= {
	name= "死んだ兵隊バチ",
	description= "この種は二度刺せる。刺した。",
},
bee_guard_corpse= {
	name= "死んだ門番バチ",
	description= "持ち場を一度も離れなかった。今もだ。",
},
bee_mother_corpse= {
	name= "死んだ母バチ",
	description= "柔らかく、重く、目の上まで蜂蜜でべたついている。",
},
bee_queen_corpse= {
	name= "死んだ女王バチ",
	description= "君主制はまた倒された。首には値がつく。",
},
corpse_mad_man= {
	name= "狂人の死体",
	description= "やっと穏やかな顔になった。ポケットには、大切だと思っていた物。",
},
corpse_mad_man2= {
	name= "大男の死体",
	description= "誰かの、大きくて物静かな息子だった。本人は、それも覚えていなかった。",
},
corpse_bandit9= {
	name= "擲弾兵の死体",
	description= "肩の筒のおかげで親分だった。食べ物も煙草も、親分にふさわしい。",
},

-- The homestead
water_filter= {
	name= "浄水器",
	description= "陶器の芯が入った登山用ポンプ。五十リットルまで濾せて、居場所を明かす煙も出ない。",
},
water_filter2= {
	name= "軍用浄水器",
	description= "砲弾の穴の水を一小隊に飲ませるために作られた。",
},
handmade_filter= {
	name= "手製の浄水器",
	description= "空き缶に炭と砂と布。ぽたぽただが、きれいなぽたぽただ。",
},
still= {
	name= "蒸留器",
	description= "牛乳缶と銅の螺旋管。昔なら懲役二年、財産没収つき。",
},
bait_dough= {
	name= "練り餌",
	description= "小魚が喜ぶ。二日目には釣り人も喜ぶ。",
},
bait_worm= {
	name= "ミミズ",
	description= "今度のことを、気づきもせずに乗り切った。",
},
bait_maggot= {
	name= "ウジ",
	description= "冬、古株の釣り師は頬の内側で温めておく。",
},
bait_meat= {
	name= "肉の餌",
	description= "歯のある魚のために。",
},
bait_honey= {
	name= "蜂蜜の撒き餌",
	description= "トウモロコシと蜂蜜と秘密。川じゅうが見物に来る。",
},
drying_rack= {
	name= "干し棚",
	description= "棒と紐。あとは太陽と風がただでやる。",
},
barrel= {
	name= "樽",
	description= "樫でできていて、まだキャベツの匂いがする。甘い物を入れておくと陽気になる。",
},

-- What recipes ask for, when several things will do
any_water= "水（種類不問）",
berry_tag= "ベリー",
grain_tag= "穀物",
wine_tag= "ワイン（種類不問）",
water_filter_tag= "浄水器",

-- The same for every crop and every rack
homestead= {
	seed= "新聞紙のおひねりに、来月の夕食が入っている。要るのは温室と水だけ。",
	growing= "ガラスが曇り、緑のものが内側から寄りかかっている。",
	ripe= "何があろうと育った。袋を持ってこよう。",
	drying= "風に吹かれて回っている。カラスたちは席に着いた。",
	dried= "乾いて、硬くて、軽い。取り込みどきだ。",
},
events= {
	drinkUp= "飲む",
	smokeOne= "吸う",
	inject= "注射する",
	wash= "埃を洗い流す",
	filterWater= "濾す",
	butcher= "さばく",
	searchBody= "調べる",
	hangMeat= "肉を吊るす",
	hangFish= "魚を吊るす",
	takeRackDown= "取り込む",
	breakBarrel= "割って薪にする",
	pourOff= "瓶に詰める",
	distil= "蒸留する",
	spoiled= "傷んだ",
	ripened= "できあがり",
	harvest= "収穫する",
},
}
