return {
-- What is done with tools, fires and machines, and what becomes of them
handiwork= {
	takeApart= "分解する",
	confirmApart= "分解するか？　もう元には戻せない。",
	unravel= "ほどく",
	tear= "裂く",
	clean= "錆を落とす",
	wash= "服を洗う",
	sharpen= "研ぐ",
	charge= "充電する",
	pedal= "漕いで充電する",
	squeeze= "握って発電する",
	newBatteries= "電池を替える",
	swapBattery= "バッテリーを替える",
	refuel= "給油する",
	drain= "燃料を抜く",
	blast= "岩を発破する",
	stunFish= "魚を気絶させる",
	rubFire= "摩擦で火をおこす",
	kindle= "火をつける",
	feed= "薪をくべる",
	feedCoal= "石炭をくべる",
	feedFlame= "炎に餌をやる",
	smelt= "詰めて点火する",
	tap= "金属を取り出す",
	filter= "水を浄化する",
	newCharcoal= "濾材を替える",
	build= "建てる",
	built= "完成",
	smelted= "製錬終了",
	wentOut= "火が消えた",
	ranDry= "燃料切れ",
	ranFlat= "充電切れ",
	clogged= "目詰まり",
	damagedVehicle= "行ける所まで行った。部品と根気があれば、もっと行く。",
	brokenTool= "捨てるには惜しい。まだ直せる。",
	flatLight= "かすかな光もない。電球は無事で、充電を返してほしいだけだ。",
	flatWelder= "溶接棒がくっつくだけだ。新しいバッテリーか発電機が要る。",
},

-- Any tool of a kind
knife_tag= "ナイフ",
axe_tag= "斧",
blade_tag= "ナイフか斧",
firearm_tag= "銃",
shovel_tag= "シャベル",
needle_tag= "針",
pan_tag= "鍋",
anvil_tag= "金床",
fire_source= "火をつける物",
power_tag= "電源",
fishing_rod_tag= "釣り竿",
spirits_tag= "酒",
smoke_tag= "煙草",
seed_tag= "種",
meat_can_tag= "肉の缶詰",
hw_mask_tag= "仮面",

-- Materials and parts
wood= {
	name= "木材",
	description= "暖かさ、壁、それに道具の半分。",
},
flint= {
	name= "火打石",
	description= "割れば刃になり、打てば火花が出る。人類はそれで長いことやってきた。",
},
stone= {
	name= "石",
	description= "戦争のおかげで増えた、数少ない物のひとつ。",
},
clay= {
	name= "粘土",
	description= "靴にくっつき、シャベルにくっつき、運がよければ粘土同士でもくっつく。",
},
sand= {
	name= "砂",
	description= "漆喰、ガラス、フィルター用。残りは食事に入る。",
},
coal= {
	name= "石炭",
	description= "燃える日を長く待った森。",
},
ash= {
	name= "灰",
	description= "灰汁もガラスも硝石も、昨日の火から始まる。",
},
resin= {
	name= "樹脂",
	description= "松はこれで傷をふさぐ。舟にも効く。",
},
string= {
	name= "糸",
	description= "ボタンに、帆に、皮膚に。",
},
rope= {
	name= "縄",
	description= "いくらあっても困らない。",
},
trapie= {
	name= "ぼろ布",
	description= "昨日はシャツ、明日は包帯。",
},
rags2= {
	name= "布地",
	description= "穴ひとつない一枚布。切るのが惜しい。",
},
bresent= {
	name= "帆布",
	description= "ひとりで立つほど硬く、雨を通さない。",
},
animal_skin= {
	name= "生皮",
	description= "なめすなら早いうちに。",
},
boiled_skin= {
	name= "煮た皮",
	description= "ベニヤのように硬いが、もう臭わない。",
},
prepared_skin= {
	name= "革",
	description= "靴、ベルト、防具。",
},
bone= {
	name= "骨",
	description= "針、にかわ、だし。",
},
chitin= {
	name= "キチン",
	description= "子牛ほどもある虫の殻。鉄より軽く、硬さもたいして負けない。",
},
wax= {
	name= "蜜蝋",
	description= "蜂蜜と教会の匂い。ハチは反対だった。",
},
bee_queen_head= {
	name= "女王バチの頭",
	description= "目が五つあり、そのすべてがあなたを覚えている。高く売れる。",
},
scrap_metal= {
	name= "鉄くず",
},
x_can= {
	name= "空き缶",
	description= "きれいになめてある。マグにも、灯にも、鍋にもなる。",
},
lead= {
	name= "鉛",
	description= "厳しい時代の柔らかい金属。",
},
copper= {
	name= "銅",
	description= "壁からメートル単位で引き抜いた。",
},
iron= {
	name= "鉄",
	description= "重く、正直で、炉の中では気が短い。",
},
aluminium= {
	name= "アルミニウム",
	description= "飛行機と食堂の匙の金属。",
},
steel= {
	name= "鋼",
	description= "学校を出た鉄。",
},
titan_ore= {
	name= "チタン鉱石",
	description= "重い黒い石。並の火では動じない。",
},
titan= {
	name= "チタン",
	description= "潜水艦の材料だが、一部は守衛所をすり抜けて庭のシャベルになった。",
},
gold= {
	name= "金",
	description= "食べられず、研げもしない。それでも人は、これのために殺し合う。",
},
metal_plate= {
	name= "鉄板",
	description= "屋根にも戸にも胸当てにもなる。どれにしても、雷のような音がする。",
},
armortile= {
	name= "装甲板",
	description= "へこみがひとつ。それをとても喜んだ人がいる。",
},
nail= {
	name= "釘",
	description= "伸ばせば新品だ。",
},
screw= {
	name= "ボルト",
	description= "役に立つのは一本ずつ。",
},
provoloka= {
	name= "針金",
	description= "残ったものをつなぎ止めている。",
},
water_pipe= {
	name= "水道管",
	description= "外は錆び、中は丈夫。この辺の多くの人と同じだ。",
},
tape= {
	name= "絶縁テープ",
	description= "青い。何でも直る。",
},
sandpaper= {
	name= "紙やすり",
	description= "錆も、ばりも、指紋も落とす。",
},
bone_glue= {
	name= "にかわ",
	description= "死んでも離さず、匂いも死に近い。",
},
glue_tube= {
	name= "接着剤",
	description= "塗って、十五分待ち、強く押さえる。換気をすること。",
},
rubber= {
	name= "ゴム",
	description= "もう行くあてのないタイヤから切り取った。",
},
rubber_part= {
	name= "パッキン",
	description= "あなたと油だまりの間を隔てる、一コペイカのゴム。",
},
electrodes= {
	name= "溶接棒",
	description= "湿気を避け、火花は見ないこと。",
},
glass= {
	name= "ガラス",
	description= "指に注意。",
},
brick= {
	name= "煉瓦",
	description= "家はもうないが、煉瓦は新品同様だ。",
},
firebrick= {
	name= "耐火煉瓦",
	description= "白っぽく、重く、千五百度にも動じない。",
},
cement= {
	name= "セメント",
	description= "なぜか湿りも盗まれもしなかった一袋。",
},
sulfur= {
	name= "硫黄",
	description= "黄色く、臭く、将来有望。",
},
saltpeter= {
	name= "硝石",
	description= "昔は庭いじりの人も欲しがった。",
},
gunpowder= {
	name= "火薬",
	description= "湿気から守れ。火から守れ。隣人からも。",
},
plastic_explosives= {
	name= "プラスチック爆薬",
	description= "パテのようにこねられる。窓には使わないこと。",
},
oil= {
	name= "機械油",
	description= "きしむ物はみな、これをねだっている。",
},
sulfuric_acid= {
	name= "硫酸",
	description= "酸を水に、逆は絶対にだめ。学校で覚えた唯一のこと。",
},
washing_powder= {
	name= "洗剤",
	description= "油も血も、死の灰の一部も落ちる。",
},
tanning_solution= {
	name= "なめし液",
	description= "樹皮と灰汁。手は春まで茶色い。",
},
poison= {
	name= "毒",
	description= "瓶にラベルを貼ること。それからもう一枚貼ること。",
},
cartridge_d4= {
	name= "薬莢",
	description= "一度は言いたいことを言った。口説けばもう一度言ってくれる。",
},
capsule= {
	name= "雷管",
	description= "一発の中でいちばん小さく、いちばん手に入らない部品。",
},
weapons_parts= {
	name= "銃の部品",
},
gasmask_filter= {
	name= "ガスマスク用フィルター",
	description= "吸って。よろしい。今のがフィルターだ。",
},
cable= {
	name= "ケーブル",
	description= "もう何も流れていない。",
},
coil= {
	name= "コイル",
	description= "小さな物だが、これがないと大きな物が動かない。",
},
electronic_part= {
	name= "基板",
	description= "緑色で、賢く、死んでいる。",
},
capacitor= {
	name= "コンデンサー",
	description= "漬物の瓶ほどもあり、何週間も根に持つ。両端に触らないこと。",
},
batteryaaa= {
	name= "電池",
	description= "なめてみよう。まだ生きている。",
},
accumulator= {
	name= "バッテリー",
	description= "十二ボルトで十二キロ。",
},
accumulator_discharged= {
	name= "バッテリー（充電切れ）",
	description= "壊れてはいない。空っぽなだけだ。発電機か、四時間のペダル漕ぎが要る。",
},
accumulator_broken= {
	name= "死んだバッテリー",
	description= "極板が干上がっている。新しい酸で目を覚ますかもしれない。だめなら鉛の箱だ。",
},
nuclear_battery= {
	name= "原子力電池",
	description= "北極の灯台から来た。いつも温かい。そこは心配したほうがいい。",
},
electro_motor= {
	name= "電動機",
	description= "洗濯機から取った。自分で回せば電気を返してくれる。",
},
electro_motor_big= {
	name= "大型電動機",
	description= "昔はエレベーターを九階まで引き上げた。今はあなたが引き上げる。",
},
electro_engine= {
	name= "駆動モーター",
	description= "架線の要らないトロリーバスの力。",
},
bicycle_part= {
	name= "自転車の部品",
	description= "チェーンと歯車と、玉がひとつ足りない軸受け。",
},
moto_part= {
	name= "オートバイの部品",
	description= "やすりさえあれば、どの車種にも合う。",
},
auto_part= {
	name= "自動車の部品",
	description= "昔は三年並んだ。今は道端に落ちている。",
},
spark_plug= {
	name= "点火プラグ",
	description= "炙り、こすり、罵る。必ずこの順番で。",
},
tire= {
	name= "タイヤ",
	description= "ほとんど丸坊主だが、空気は入る。",
},
small_engine= {
	name= "小型エンジン",
	description= "二サイクル、五馬力、十一回目でかかる。",
},
car_engine= {
	name= "自動車のエンジン",
	description= "四気筒。機嫌がよければ全部回る。",
},
diesel_engine= {
	name= "ディーゼルエンジン",
	description= "半トンを超える鋳鉄。灯油でも回る。",
},
gas= {
	name= "ガソリン",
	description= "もう誰も精製しない。ミリリットルで数える。",
},
diesel= {
	name= "軽油",
	description= "重いトラックの飲み物。袖の匂いは二度と取れない。",
},

-- Tools
can_opener= {
	name= "缶切り",
	description= "文明が残した最良のものを開ける鍵。",
},
flint_knife= {
	name= "石のナイフ",
	description= "市場でいちばん古い型。",
},
kitchen_knife= {
	name= "包丁",
	description= "玉ねぎを恋しがっている。",
},
knife= {
	name= "ナイフ",
	description= "パンも縄も議論も切れる。",
},
knife2= {
	name= "狩猟ナイフ",
	description= "登録番号つきで、昔は許可証が要った。研がずにヘラジカ一頭をさばく。",
},
steel_knife= {
	name= "鋼のナイフ",
	description= "トラックの板ばねから鍛えた。腕の毛が剃れる。",
},
titan_knife= {
	name= "チタンのナイフ",
	description= "重さはなく、錆びもせず、いずれ形見になる。",
},
flint_axe= {
	name= "石斧",
	description= "石と棒と根気。",
},
axe_rust= {
	name= "錆びた斧",
	description= "切るというより噛む。錆の下の鉄は悪くない。",
},
axe= {
	name= "斧",
	description= "薪に、戸に、第一印象に。",
},
steel_axe= {
	name= "鋼の斧",
	description= "道でも尋ねるように白樺を通り抜ける。",
},
titan_axe= {
	name= "チタンの斧",
	description= "刃より先に森が尽きる。",
},
chainsaw= {
	name= "チェーンソー",
	description= "一冬分の薪が午前中で片づき、あなたの居場所が地区中に知れる。",
},
hacksaw= {
	name= "金鋸",
	description= "どんな南京錠も、あとは時間の問題だ。",
},
steel_hacksaw= {
	name= "焼き入れ金鋸",
	description= "窓の格子をほとんど音も立てずに切る。",
},
wood_shovel= {
	name= "木のシャベル",
	description= "素手よりはいい。長くはもたないが。",
},
shovel= {
	name= "シャベル",
	description= "畑も墓も分け隔てなく掘る。",
},
steel_shovel= {
	name= "鋼のシャベル",
	description= "根も凍土も切り、曲がらない。",
},
pickaxe= {
	name= "つるはし",
	description= "山には石炭がある。腰の丈夫な者なら誰でも取れる。",
},
breakage= {
	name= "バール",
	description= "連邦じゅうの扉を開ける一本の鍵。",
},
titan_breakage= {
	name= "チタンのバール",
	description= "重さは半分。曲がるのはいつも扉のほうだ。",
},
explosive_pack= {
	name= "発破薬",
	description= "厚紙と火薬と短い導火線。石切り工と、せっかちな釣り人のために。",
},
stone_hammer= {
	name= "石槌",
	description= "釘に当たるのは、親指に当たるのと同じくらい。",
},
hammer= {
	name= "金槌",
	description= "その気になれば何でも釘だ。",
},
instruments_kit= {
	name= "工具一式",
	description= "スパナは全部ある。必要な一本を除いて。",
},
tools_kit= {
	name= "万能工具一式",
	description= "ナイフ、鋸、小バール、錐、スパナ。それぞれの輪に収まっている。",
},
titan_tools_kit= {
	name= "チタン工具一式",
	description= "宇宙ステーション用。着陸に失敗したときのため、斧とシャベルまである。",
},
rail_anvil= {
	name= "間に合わせの金床",
	description= "切り株に載せた鉄の塊。音は外れるが、こらえてくれる。",
},
anvil= {
	name= "金床",
	description= "三十キロの落ち着き。",
},
bone_needle= {
	name= "骨の針",
	description= "太く、鈍く、勤続四万年。",
},
sewing= {
	name= "針と指ぬき",
	description= "ズボンも人も繕える。",
},
instruments_kit2= {
	name= "裁縫道具",
	description= "クッキーの缶。例によってクッキーは入っていない。",
},
tin_pot= {
	name= "空き缶の鍋",
	description= "一人前が入り、二十回で底が抜ける。",
},
clay_pot= {
	name= "土鍋",
	description= "ゆがんでいるが、粥は気にしない。",
},
pan= {
	name= "鍋",
	description= "ホーロー引きで、脇にケシの花。誰かの結婚祝い。",
},
cauldron= {
	name= "大鍋",
	description= "鋳鉄製。孫の代まで使える。孫がいればの話だが。",
},
chem_set= {
	name= "間に合わせの化学器具",
	description= "瓶とホース、それに空き缶のバーナー。風上に立つこと。",
},
instruments_kit3= {
	name= "化学器具一式",
	description= "本物の目盛り入りフラスコ。何ミリリットル爆発したかがわかる。",
},
ember= {
	name= "火種",
	description= "まめ二つと引き換えに手に入れた。急げば焚き火がひとつつく。",
},
tinder_box= {
	name= "火打ち箱",
	description= "火花十回、焚き火ひとつ、悪態五つ。",
},
fire_matches= {
	name= "マッチ",
	description= "数えておくこと。",
},
lighter= {
	name= "ライター",
	description= "親指ひとつ、炎ひとつ。",
},
lighter2_fuel= {
	name= "オイルライター",
	description= "カチリと鳴れば火がある。ガソリンで動く小さな奇跡。",
},
primus= {
	name= "携帯コンロ",
	description= "リュックに入る台所。空気を送り、針で突き、眉毛を離しておく。",
},
primus_off= {
	name= "携帯コンロ（燃料切れ）",
	description= "ガソリン一リットルで、またしゅうしゅう言いだす。",
},
blowtorch= {
	name= "トーチランプ",
	description= "吠え、青い火を吐き、たいていの物を溶かす。",
},
welder= {
	name= "溶接機",
	description= "つながるはずのなかった物をつなぐ。バッテリー一個で継ぎ目二十五か所。",
},
pedal_generator= {
	name= "ペダル発電機",
	description= "粥を電気に替える。効率は悪い。",
},
generator_fuel= {
	name= "発電機",
	description= "がたがた鳴って臭いが、昔の暮らしを二百二十ボルト分くれる。",
},
generator= {
	name= "発電機（燃料切れ）",
	description= "ガソリン五リットルと、油を少し欲しがっている。",
},
motor_pump= {
	name= "エンジンポンプ",
	description= "片側から沼を吸い、反対側から飲み水を出す。",
},
fishing_rod1= {
	name= "ハシバミの竿",
	description= "枝と糸と棘。魚のほうも昔ほどではない。",
},
fishing_rod2= {
	name= "釣り竿",
	description= "主に水辺に座るための道具。",
},
fishing_rod3= {
	name= "リール竿",
	description= "川の真ん中まで届く。歯のあるやつらが住む所だ。",
},
whetstone= {
	name= "砥石",
	description= "唾をつけて、急がずに。ナイフや斧の寿命がいくらか戻る。",
},
repair_kit_weapon= {
	name= "銃の修理キット",
	description= "ばね、ピン、油差し。武器一丁分。",
},
repair_kit_transport= {
	name= "車両修理キット",
	description= "いつも壊れる物がひと箱に。車両一台分。",
},
sleeping_bag= {
	name= "寝袋",
	description= "綿入りで、まだギターと歌の匂いがする。",
},
tent= {
	name= "テント",
	description= "持ち運べる屋根。雨の日は布に触らないこと。",
},

-- Lights
torch= {
	name= "たいまつ",
	description= "一晩燃え、一週間煙い。",
},
candle= {
	name= "ろうそく",
	description= "世界をテーブルひとつ分だけ照らす。",
},
oil_lamp= {
	name= "ランタン",
	description= "燃料の匂いがすれば何でも燃やし、風にも平気だ。",
},
oil_lamp_off= {
	name= "ランタン（燃料切れ）",
	description= "燃料コップ一杯と、新しい芯が要る。",
},
flashlight= {
	name= "使い捨て懐中電灯",
	description= "電池は密封されている。それが死ねば、残りも死ぬ。",
},
flashlight1= {
	name= "握り式懐中電灯",
	description= "電池は要らない。要るのは握力だけ。カブトムシのように唸る。",
},
flashlight2= {
	name= "小型懐中電灯",
	description= "布団の中で本を読むために作られた。",
},
flashlight3= {
	name= "懐中電灯「ザリャー」",
	description= "消えたら膝にぶつけること。",
},
flashlight4= {
	name= "鉱夫のランプ",
	description= "見るほうを照らし、両手は獲物のために空けておく。",
},
flashlight5= {
	name= "軍用懐中電灯",
	description= "水にも、霜にも、曹長にも耐える。",
},
flashlight6= {
	name= "投光器",
	description= "バッテリーで動く。地下室はこれに隠しごとができない。",
},
flashlight7= {
	name= "研究所のランプ",
	description= "冷たく均一な光。見逃したかったものまで見せてくれる。",
},
flashlight_gold= {
	name= "金の懐中電灯",
	description= "勤続五十年の刻印入り。値打ち物が自分から光の中へ這ってくるようだ。",
},
haunted_lantern= {
	name= "幽霊ランタン",
	description= "誰かが住んでいる。骨が好きで、隠し物のありかを知っている。",
},
ny_lamp= {
	name= "新年のランタン",
	description= "この光の中では、どんな廃墟も客を待っているように見える。",
},

-- Vehicles
cart= {
	name= "手押し車",
	description= "車輪ひとつに取っ手ふたつ。腰は無罪放免だ。",
},
telega= {
	name= "荷車",
	description= "家財一式が載る。馬は誰か、当ててみよう。",
},
bicycle= {
	name= "自転車",
	description= "静かで、ガソリンをねだらず、ベルもまだ鳴る。",
},
bicycle_cart= {
	name= "荷台つき自転車",
	description= "下り坂では荷台が追い越そうとする。",
},
raft= {
	name= "筏",
	description= "丸太と縄と希望。あとは川がやる。",
},
rowboat= {
	name= "手漕ぎ舟",
	description= "タールを塗ってあり、中はほぼ乾いている。水をかき出す缶を忘れずに。",
},
motorboat= {
	name= "モーターボート",
	description= "川には穴ぼこも検問所もない。",
},
motocart= {
	name= "エンジン荷車",
	description= "エンジンはもらったが、ブレーキはもらえなかった荷車。",
},
moto= {
	name= "オートバイ",
	description= "村の誇り。牛が通った所ならどこでも通る。",
},
chopper= {
	name= "チョッパー",
	description= "自動車のエンジンを股に挟む。町二つ先まで聞こえる。",
},
classic_mobile= {
	name= "手作り自動車",
	description= "部品はどれも初対面。それでも走る。",
},
vaz2101= {
	name= "VAZ-2101",
	description= "誰かが九年貯めて買った。道路から外れないこと。",
},
uaz= {
	name= "UAZ",
	description= "ほかの車がたどり着けない所で動けなくなる。",
},
gaz24= {
	name= "GAZ-24",
	description= "車輪つきのソファ。トランクには住める。",
},
uaz452= {
	name= "UAZバン",
	description= "形は食パン、空気抵抗も食パン並み。一トン近くをどこへでも運ぶ。",
},
gaz24_black= {
	name= "黒いヴォルガ",
	description= "カーテン、電話、八気筒。狼でさえ道を空ける。",
},
electro_mobile= {
	name= "電気自動車",
	description= "音がせず、給油も要らない。座席の下の物については考えないに限る。",
},
gaz66= {
	name= "GAZ-66",
	description= "道路を参考意見としか思っていない軍用トラック。",
},
zil130= {
	name= "ZIL-130",
	description= "青い運転台に白い鼻。国じゅうを運んだ車だ。あなたの荷も載る。",
},
kamaz= {
	name= "KamAZ",
	description= "一度に八トン。引っ越しは一往復で済む。",
},
kraz255= {
	name= "KrAZ-255",
	description= "胸まである車輪が六つと、木の運転台。沼のほうが折れる。",
},
bav485= {
	name= "水陸両用車BAV",
	description= "岸で止まらないトラック。",
},
belaz= {
	name= "BelAZ",
	description= "ハンドルまで梯子で登る。一キロで一リットル、後ろに四十トン。",
},
bardak= {
	name= "BRDM偵察車",
	description= "装甲があり、速く、泳ぐ。世界は細い隙間から見る。",
},
t72= {
	name= "T-72",
	description= "砲は塞がれているが、森はもう障害物ではない。",
},
mi8= {
	name= "Mi-8",
	description= "上から見れば、国はほとんど無傷に見える。",
},
mi24= {
	name= "Mi-24",
	description= "軽油をいちばん速く燃やす方法。",
},
bardak_parts= {
	name= "偵察車の部品",
	description= "緑色で、グリスを塗り、軍の紙に包んである。",
},
t72_parts= {
	name= "戦車の部品",
	description= "いちばん小さいのでも二人がかりだ。",
},
mi24_parts= {
	name= "ヘリコプターの部品",
	description= "一個ごとに履歴簿がある。組んだあとに余ってはならない。",
},
rover= {
	name= "月面車",
	description= "飛ばなかった予備機。のろく、日の光で動き、クレーターならお手の物。",
},
polar_atv= {
	name= "極地用全地形車",
	description= "柔らかい大タイヤで転がり、雪の中でようやく本気になる。",
},
daredevil= {
	name= "命知らず",
	description= "前照灯が頭蓋骨のオートバイ。頭蓋骨は速いのが好きだ。",
},
vintage_car= {
	name= "クラシックカー",
	description= "クロームと革と踏み板。二度の戦争と、すべての持ち主より長生きした。",
},
ny_oven_vehicle= {
	name= "走るペチカ",
	description= "カワカマスの命令で動き、一キロに薪一本。上で煮炊きも昼寝もできる。",
},
hw_wings= {
	name= "コウモリの翼",
	description= "肩に留めれば、あとは翼がやる。荷は軽く。",
},
magic_carpet= {
	name= "空飛ぶ絨毯",
	description= "三十年壁に掛かったまま、誰にも黙っていた。",
},
hw_ship= {
	name= "空飛ぶ船",
	description= "乗組員はとうに死んだが、今も当直を守っている。",
},

-- Wrecks
broken_moto= {
	name= "捨てられたオートバイ",
	description= "鍵をつけたまま溝に倒れている。乗り手は歩いてそう遠くへは行けなかった。",
},
broken_vaz2101= {
	name= "捨てられたジグリ",
	description= "屋根の荷台に、別荘へ着けなかった苗がある。",
},
broken_uaz= {
	name= "捨てられたUAZ",
	description= "ボンネットを白樺が突き抜けている。車台は無事だ。",
},
broken_gaz24= {
	name= "捨てられたヴォルガ",
	description= "料金メーターは三ルーブル四十コペイカのままだ。",
},
broken_uaz452= {
	name= "捨てられたバン",
	description= "横腹に赤十字。担架はない。",
},
broken_gaz24_black= {
	name= "捨てられた黒いヴォルガ",
	description= "乗っていた人は避難所の場所を知っていた。だが、間に合わなかった。",
},
broken_gaz66= {
	name= "捨てられたGAZ-66",
	description= "車列から遅れた。だからまだ何か残っている。",
},
broken_zil130= {
	name= "捨てられたZIL",
	description= "横腹に「パン」とある。もう誰かが確かめたあとだ。",
},
broken_kamaz= {
	name= "捨てられたKamAZ",
	description= "運転台が前に倒してある。運転手は一分で済むつもりだった。",
},
broken_kraz255= {
	name= "捨てられたKrAZ",
	description= "車軸まで沈み、少しも急いでいない。",
},
broken_bardak= {
	name= "捨てられた偵察車",
	description= "放射線を測りに行き、測った。",
},
broken_t72= {
	name= "捨てられた戦車",
	description= "ハッチは内側から閉まっている。トーチランプが要る。",
},
broken_mi24= {
	name= "墜ちたヘリコプター",
	description= "回転翼が柳の枝のように地面まで垂れている。",
},

-- Fires and buildings
fireplace= {
	name= "焚き火",
	description= "明かりと、ぬくもりと、温かい飯。",
},
a_oven= {
	name= "かまど",
	description= "温め、煮て、乾かし、黙っている。",
},
a_oven_on= {
	name= "火の入ったかまど",
	description= "薪三本で一昼夜もつ。",
},
forge= {
	name= "鍛冶場",
	description= "槌と金床と根気。",
},
forge_on= {
	name= "火の入った鍛冶炉",
	description= "炭が白くなった。冷めないうちに打て。",
},
forge_of_ignat= {
	name= "イグナートの鍛冶場",
},
blast_furnace= {
	name= "溶鉱炉",
	description= "鉄くずと石炭を詰めれば、一日で鋼を返す。",
},
blast_furnace_work= {
	name= "溶鉱炉（製錬中）",
},
blast_furnace_done= {
	name= "溶鉱炉（製錬完了）",
},
arc_furnace= {
	name= "アーク炉",
	description= "煉瓦の壺に飼いならした稲妻。チタンを溶かすのはこれだけだ。",
},
hovel= {
	name= "差し掛け小屋",
	description= "棒とトウヒの枝。露と、星の大半をさえぎる。",
},
pithouse= {
	name= "土小屋",
	description= "屋根つきの穴。乾いていて、狭くて、道からはまったく見えない。",
},
abandoned_house= {
	name= "廃屋",
	description= "暦は八月で止まっている。屋根の半分はまだ現役だ。",
},
home_lvl1= {
	name= "小屋",
	description= "屋根と戸と、人の来るほうを向いた窓。",
},
wood_house= {
	name= "丸太の家",
	description= "四つの壁とかまど。出ていくのが億劫になる。",
},
brick_house= {
	name= "煉瓦の家",
	description= "こういう家を建てる人は、年を取るつもりでいる。",
},
fallout_shelter= {
	name= "核シェルター",
	description= "コンクリートと鉛とフィルター。ここでは計数管が黙る。少し遅かったが、自分のものだ。",
},
plank_bed= {
	name= "板の寝台",
	description= "硬いが、這うものより五十センチ高い。",
},
spring_bed= {
	name= "ばね入り寝台",
	description= "ハンモックのように沈み、わが家のようにきしむ。",
},
basement= {
	name= "地下室",
	description= "寒さはどんな錠よりも食料を守る。",
},
ice_house= {
	name= "氷室",
	description= "この下は一年じゅう二月だ。肉が五倍もつ。",
},
well= {
	name= "井戸",
	description= "すぐそばの自分の水。沸かして飲もう。昔は、これすらなしに村が始まった。",
},
water_purifier= {
	name= "浄水装置",
	description= "砂と炭と布。上は沼、下は朝露。",
},
water_purifier_off= {
	name= "浄水装置（目詰まり）",
	description= "もう垂れるだけだ。炭と砂の替えどきだ。",
},
greenhouse= {
	name= "温室",
	description= "曇りガラスの向こうはいつも五月。",
},
a_workbench= {
	name= "作業台",
	description= "万力、鋸、道具ごとに釘一本。もう草むらで物をなくさない。",
},
chem_reactor= {
	name= "化学反応槽",
	description= "石炭からガソリン、酒精からゴムを作る。計器から目を離さないこと。",
},
wind_generator= {
	name= "風力発電機",
	description= "納期を守る業者は、もう風だけだ。",
},
isotope_generator= {
	name= "同位体発電機",
	description= "三十年分の電気。音も燃料もなし。周りの雪は溶ける。",
},
a_chemistry_station= {
	name= "化学作業台",
	description= "排気フードに電気蒸留器、それに世界地図の形に溶けた天板。",
},
}
