return {
-- What is done with curios, papers and presents
curio= {
	takeApart= "分解する",
	melt= "溶かす",
	burn= "燃やす",
	play= "遊ぶ",
	patience= "一人トランプをする",
	listen= "聴く",
	tune= "選局する",
	teaParty= "湯を沸かす",
	bathe= "風呂に入る",
	search= "調べる",
	bury= "埋葬する",
	cover= "土をかける",
	loadFilm= "フィルムを入れる",
	develop= "現像する",
	fix= "定着する",
	rinse= "水洗いする",
	light= "火をつける",
	smoke= "吸う",
	watch= "見る",
	pull= "紐を引く",
	ride= "出発する",
	tear= "破って開ける",
	exchange= "交換する",
	release= "放す",
	befriend= "連れていく",
	wrap= "贈り物を包む",
	stitch= "仮面を縫う",
	summon= "召喚する",
	unroll= "封を切る",
	dye= "染める",
	extract= "すり潰す",
	distil= "蒸留する",
	brewPoison= "除草剤を作る",
	dilute= "燃料缶に分ける",
	sendWood= "薪を取りに行かせる",
	sendHerbs= "薬草を取りに行かせる",
	sendTrash= "がらくたを取りに行かせる",
	sendParts= "部品を取りに行かせる",
	sendPowder= "火薬を取りに行かせる",
	sendSamples= "試料を取りに行かせる",
	takeHaul= "収穫を受け取る",
	charge= "電池を替える",
	rideConfirm= "最寄りの集落は<base>。そこへ発つか？",
	mayBeNeeded= "まだ要るかもしれない。それでも分解するか？",
	away= "足跡が野営地から遠ざかっていく。二日後、まさにこの場所へ戻る。",
	back= "泥まみれで、得意満面で戻ってきた。収穫は横に積んである。",
	reputation= "顔を覚えられるほど、売り台の下から出てくる物が増える。",
	berserk= "エンジンなし、ブレーキなし、説明なし。",
	coldStill= "蒸留器は冷えている。発電機が要る。",
	herbBoxEmpty= "残っているのは匂いだけだ。それでも鼻風邪には効く。",
},
diary_sasha_text_parts= {
	"配給の記録用にノートが配られた。この一冊は自分のにする。",
	"ステプノイには六十三人いて、井戸はひとつだ。",
	"規律さえ守れば春までもつ、とボリスは言う。",
	"去年も同じことを言って、そのとおりになった。",
	"夜、草原の東の低いところに明かりが見える。",
	"見張りは、あれを見るなと命じられている。",
	"私には見える。",
	"五十八人。誰も死んでいない。五人はただいないだけで、寝床は整えてある。",
	"倉庫の小麦粉が増えている。帳簿は私がつけている。間違えるはずがない。",
	"東門のそばにトラックの轍がある。うちにトラックはない。",
	"ボリスに訊く。長いこと私を見てから、計算し直せと言う。",
	"計算し直す。一人あたり四袋だ。",
	"五十四人。",
	"パンは皆が食べている。私もだ。",
	"たぶん皆が知っていて、知っているのは自分だけだと思っている。",
	"今日、帳簿係を外され、二倍の配給をもらった。",
	"ページを破り取って、別々の場所に隠している。",
	"今夜は明かりが近い。エンジンの音が聞こえる。",
	"寝床は整えない。",
	"整っていたら、どういうことかわかるはずだ。",
},

-- Curios and furniture
children_toys= {
	name= "おもちゃ",
	description= "ブリキのめんどり、人形、七つのうち五つだけ残ったマトリョーシカ。集落にはまた子どもがいる。",
},
jewelry= {
	name= "装身具",
	description= "ハンカチに包んだ指輪と耳飾り。まさかの日のためだったが、その日は早く来すぎた。",
},
copper_coin= {
	name= "銅貨",
	description= "五コペイカ。地下鉄なら一回、金属なら五グラム。",
},
dice= {
	name= "さいころ",
	description= "右手と左手の勝負。左手はいかさまをする。",
},
dice_rare= {
	name= "琥珀のさいころ",
	description= "バルト海の琥珀で、六の目の中に羽虫がいる。六が怪しいほどよく出る。",
},
cards= {
	name= "トランプ",
	description= "三十五枚と、クラブの七の代わりの市電の切符。",
},
cards_rare= {
	name= "漆絵のトランプ",
	description= "小口に金を引いた贈答品。漆箱のような絵つきで、配る度胸のある者はいなかった。",
},
watch= {
	name= "腕時計",
	description= "ねじを巻けば、何事もなかったように動きだす。",
},
watch_rare= {
	name= "司令官の腕時計",
	description= "耐衝撃、防水、夜光針。線量計と拍子をそろえて時を刻む。",
},
watch_silver= {
	name= "銀時計",
	description= "蓋には「優秀な射撃を讃えて、1936年」。誰を撃ったかは書いていない。",
},
watch_gold= {
	name= "金時計",
	description= "省の職員一同からの退職祝い。一日四分遅れるが、誰も困らない。",
},
music_record= {
	name= "レコード",
	description= "兄弟共和国の踊りの曲。二番のサビで針が飛ぶ。",
},
mirror= {
	name= "鏡",
	description= "二百キロ四方で唯一の人間の顔。洗ったほうがいい。",
},
scales= {
	name= "店の秤",
	description= "九百グラムで一キロを指す。商人なら誰でも欲しがる。",
},
typewriter= {
	name= "タイプライター",
	description= "一度に四枚打てる。挟まった紙は「その根拠は認められ」で切れている。",
},
reactor_part= {
	name= "原子炉の部品",
	description= "鉛の外套を着た上等な鋼。仕事は手早く。寄りかからないこと。",
},
waste_paper= {
	name= "古紙",
	description= "昔は二十キロで銃士の小説が一冊買えた。",
},
guitar= {
	name= "ギター",
	description= "棹にはリボン、胴には金髪美女の写し絵。一晩は和音三つで足りる。",
},
bayan= {
	name= "ボタンアコーディオン",
	description= "婚礼で四十回弾かれ、二回破られた。",
},
piano= {
	name= "ピアノ",
	description= "子どもに憎まれるために、男四人の手で五階まで運び上げられた。",
},
turntable= {
	name= "レコードプレーヤー",
	description= "電線を一本曲げてやれば電池でも回る。どの歌手も少し低い声になる。",
},
radio= {
	name= "トランジスタラジオ",
	description= "声がいちばん大きくなる向きに回せば、アンテナが最寄りの集落を指す。",
},
tv= {
	name= "テレビ",
	description= "どちらの局も映すのはあなたの顔だ。選局用のペンチは上に載ったまま。",
},
vacuum= {
	name= "掃除機",
	description= "形はロケット、音もロケット。今の埃には歯が立たない。",
},
washer= {
	name= "洗濯機",
	description= "昔は風呂場をひとりで歩き回っていた。モーターの足腰はまだ丈夫だ。",
},
stove= {
	name= "ガスコンロ",
	description= "元栓は、ちゃんと閉めてあった。",
},
freezer= {
	name= "冷蔵庫",
	description= "電気がなくても暑さとネズミは防ぐ。そばに置いた食料は長持ちする。",
},
samovar= {
	name= "サモワール",
	description= "腹にメダルが九つ。きれいな水と薪一本で、どんな廃墟も別荘になる。",
},
bathtub= {
	name= "浴槽",
	description= "鋳鉄製。湯と石鹸が、線量計を鳴らす埃を落としてくれる。",
},
furniture= {
	name= "家具",
	description= "買うのに三年待ち、燃やすのは一晩。",
},
carpet= {
	name= "絨毯",
	description= "一生を壁の上で過ごした。寝転ぶことを許された者はまだいない。",
},
mattress= {
	name= "マットレス",
	description= "縞模様、でこぼこ、ピオネールキャンプの判つき。地べたよりはるかにいい。",
},
armchair= {
	name= "肘掛け椅子",
	description= "前の主の形が残っている。じきになじむ。",
},
sofa= {
	name= "ソファ",
	description= "ばねが一本、あなたを狙っている。居場所を覚えれば大臣のように眠れる。",
},
singer= {
	name= "ミシン",
	description= "戦争を二度くぐり、帆布を四枚重ねで縫う。手縫いの比ではない。",
},
drill_mill= {
	name= "ボール盤",
	description= "誰かが自転車のクランクを付けた。遅いが正確で、工具箱ひとつ分の働きをする。",
},
metal_lathe= {
	name= "旋盤",
	description= "これがあれば、ほかのどんな機械も作れる。あとは家まで運ぶだけだ。",
},

-- The dead and their traces
skeleton1= {
	name= "外套の骸骨",
	description= "網袋が手首に巻きついたままだ。",
},
skeleton2= {
	name= "作業着の骸骨",
	description= "終業まで持ち場にいた。胸のポケットで何かが鳴る。",
},
skeleton3= {
	name= "兵士の骸骨",
	description= "交代は来なかった。弾入れのボタンは留まっている。",
},
skeleton4= {
	name= "白衣の骸骨",
	description= "鞄には最後まで薬があった。効かない薬だっただけだ。",
},
skeleton5= {
	name= "略奪者の骸骨",
	description= "片腕に時計が三つ、後頭部に穴がひとつ。",
},
human_skeleton= {
	name= "人の骸骨",
	description= "もう取る物はない。だがシャベルがあれば、してやれることはある。",
},
bloody_traces= {
	name= "血の跡",
	description= "誰かがここに倒れていた。あなただ。",
},

-- Books
magazine= {
	name= "雑誌",
	description= "ベレー帽の編み方、アイロンの直し方、西暦2000年の暮らし方。",
},
schoolbook= {
	name= "教科書",
	description= "偉人は全員ひげを描き足されている。なるほど、学校の勉強はここで役に立つのか。",
},
dusty_book= {
	name= "埃だらけの本",
	description= "表紙も題名もなく、どの余白にも誰かの計算がある。読み解けばレシピポイントがもらえる。",
},
book_fireworks= {
	name= "『たのしい花火工作』",
	description= "学校のクラブ向け。必ず大人と一緒に。大人の役はあなたで我慢しよう。",
},
book_survival= {
	name= "『少年ハイカーの友』",
	description= "日曜には家に帰れるという前提で書かれている。あとは全部本当だ。",
},
book_cookery= {
	name= "『健康な食卓の本』",
	description= "色刷りのページは、空腹なら飛ばすに限る。",
},
book_sewing= {
	name= "『裁断と縫製』",
	description= "型紙が重ねて刷ってあり、操車場の配線図のようだ。",
},
book_steelArms= {
	name= "『銃剣術教範』",
	description= "小さな男がふたり、九十ページにわたり、顔色ひとつ変えずに技をかけ合う。",
},
book_thrownArms= {
	name= "『投擲と弓術』",
	description= "指導員の手引き。的が走ってくる場合については一言もない。",
},
book_fireArms= {
	name= "『小火器教範』",
	description= "組み立ては分解と逆の順に行う。部品が余ってはならない。",
},
book_explosive= {
	name= "『発破作業』",
	description= "角が焦げている。最終章まで読んだ者はいない。",
},
book_blacksmith= {
	name= "『村の鍛冶屋』",
	description= "さくらんぼ色から麦わら色まで、焼けた鉄の色をすべて白黒写真で紹介。",
},
book_mechanics= {
	name= "『自動車の構造と修理』",
	description= "いちばん役に立つページは、親指の跡ですぐわかる。",
},
book_chemistry= {
	name= "『実験助手便覧』",
	description= "酸を水に。決して水を酸に注ぐな。理由は表紙の穴が教えている。",
},

-- Papers and the things of stories
premium_letter= {
	name= "見知らぬ人の手紙",
	description= "戦地の便りのように三角に折ってある。宛名は「まだ歩いている人へ」。",
	text= "あなたは眠っていたか、死にかけていた。どちらにせよ、起こすのは気が引けた。\n\n包みと鳥を置いていく。鳥は私よりもあなたよりも賢い。放してやってくれ。\n\n私たちは南へ、それから東へ向かい、検問所ごとに、割ける物を埋めていった。遮断機のそばを探すといい。全部持っていけ。あとから来る者はもういない。\n\n水は沸かすこと。",
},
listOfPatiences= {
	name= "患者名簿",
	description= "受付のカーボン写し。ほとんどの行が定規で消してある。",
	text= "隔離病棟。収容214名。\n\nアントノフ・P　抹消。\nベールイフ・N　抹消。\nヴェレーソワ・A、6歳　抹消。\n\nそれが五枚続く。終わり近くの三行だけが消されず、赤鉛筆の括弧でくくられている。\n\n「九日目に発熱なし。退院させないこと。書類一式とともに委員会へ引き渡すこと。」",
},
doctor_diary= {
	name= "医師の録音機",
	description= "テープは終わりまで指一本分を残して止まっている。電池はぎりぎり足りる。",
	text= "「……回ってる？　十二日目。何と書けと言われようと、これは放射線病じゃない。放射線病は患者から看護婦にうつらない。\n\n十五日目。委員会が来た。ポスターでしか見たことのない防護服を着て。どの病室へ行くべきか知っていた。質問はひとつもしなかった。\n\n十六日目。三十九度四分。誰か聞いているなら、覚えておいて。用紙は前もって刷ってあった。」",
},
shashkovs_letter= {
	name= "シャシコフ家の手紙",
	description= "投函はされなかった。家族がまず覗く場所、砂糖壺の下に置いてあった。",
	text= "待てるだけ待ちました。今夜、この通りの者は全員列車に乗せられます。荷物は一人に鞄ひとつ。行き先は誰も言いませんが、フェルト靴を持てとのことです。\n\nあなたのご家族は同じ車両で、元気です。離れずにいて、停まるたびに言伝を残していきます。\n\n戸締まりをして、鍵はいつもの場所に戻しておきます。地下室にジャムがあります。開けてあるほうから食べてください。\n\nシャシコフ一同",
},
diary_sasha1= {
	name= "サーシャの日記：冒頭",
	description= "方眼の紙が、綴じ目から破り取ってある。字は几帳面だ。",
},
diary_sasha2= {
	name= "サーシャの日記：中ほど",
	description= "ここでインクが尽き、鉛筆に変わる。",
},
diary_sasha= {
	name= "サーシャの日記",
	description= "油布張りのノート。ページの半分がない。最後の記述は膝の上で書かれている。",
},
achievement_ledokol= {
	name= "砕氷船のバッジ",
	description= "真鍮に青い七宝。裏に針で何か彫ってある。",
	text= "表：「氷海航行章」\n\n裏：「ここで四十一人が冬を越した。これを着ける者は、自分を四十二人目と思え。」",
},
video1_pre= {
	name= "未現像フィルム",
	description= "テープで封をした缶に「暗所で開けること」。現像タンク、現像液、定着液が要る。",
},
photo_melt1= {
	name= "現像液",
	description= "大小ふたつの小袋。こちらが先だ。",
},
photo_melt2= {
	name= "定着液",
	description= "酢の匂い。父が誰にも入らせなかった風呂場の匂い。",
},
bachok= {
	name= "現像タンク",
	description= "黒い樹脂の中に螺旋。フィルムは上着の下で、手探りで入れる。",
},
bachok2= {
	name= "フィルム入りタンク",
	description= "フィルムは入った。次は現像液ときれいな水。",
},
bachok3= {
	name= "現像済みタンク",
	description= "まだ覗くな。定着しないうちは、最初の光ですべて消える。",
},
bachok4= {
	name= "定着済みタンク",
	description= "あとは洗って乾かすだけ。",
},
video1= {
	name= "現像したフィルム",
	description= "映写機はないが、空にかざせば一コマずつ見える。",
	text= "窓から撮った駅前広場。包みを抱えた人々がトラックに乗り込む。走る者はいない。\n\nその先で、防護服の男たちが列をふたつに分けている。一人が名簿を持っている。コマごとに同じ手振りだ。左、左、左、右。\n\n最後の数コマで男は顔を上げ、まっすぐレンズを見る。背後の扉に、途切れた文字がある。「……グレス」。",
},
npc_varya= {
	name= "ワーリャ",
	description= "二歩後ろを歩き、自分の荷物は自分で持ち、何もねだらない。",
},
passenger= {
	name= "乗客",
	description= "七十キロ分の運転指南。外套に酒場の主人の書き付けが留めてある。",
	text= "壊さず届けること。餌は一日二回。金は貸すな。ハンドルは握らせるな。",
},
supply_crate= {
	name= "物資の木箱",
	description= "ある集落が、この箱の着く日を指折り数えている。送り状は蓋に打ちつけてある。",
	text= "穀物12kg。塩3kg。石鹸10個。マッチ40箱。\n\n発送時に計量済み。受領時にも計量する。",
},
delivery_crate= {
	name= "封印された荷",
	description= "麻紐と封蝋と荷札。カチカチ鳴りも、漏れもしない。それ以外は知ったことではない。",
	text= "天地無用。必ず本人に手渡すこと。本人死亡の場合は、いちばん悲しんでいる者に。",
},
take_stash_crate= {
	name= "隠し場所の木箱",
	description= "隙間という隙間に土。見つけた者へ、持ち主がチョークで一言残している。",
	text= "俺に頼まれたなら、丁寧に運べ。頼まれていないなら、靴の跡は覚えたぞ。",
},
place_stash_crate= {
	name= "隠すための木箱",
	description= "全面タール塗り。取っ手の下に指示書が挟んである。",
	text= "深さはシャベル三つ分。芝は緑を上にして戻すこと。目印はつけるな。前回は誰かが看板を立てた。",
},
comrade_stuff= {
	name= "同志の遺品",
	description= "マグ、剃刀、替えの足布、書き付け。ひとりの男の、それで全部だ。",
	text= "これを読んでいるなら、剃刀はもらっておけ。いい品だ。残りは酒場へ持っていって、俺は誰にも借りがないと伝えてくれ。",
},
hazmat= {
	name= "研究所の防護服",
	description= "背中に備品番号、脇の下に朽ちた縫い目。廊下一本分ならもつ。",
},
smoke_bomb= {
	name= "発煙筒",
	description= "民間防衛の戸棚から。使用期限は、世の人々の期限よりひと足早く切れた。",
},
cigarette= {
	name= "最後の煙草",
	description= "少し曲がっている。長いこと耳に挟んであった。",
},
cigarette_fire= {
	name= "火のついた煙草",
	description= "五分間の灯り。一キロ先からでも見える。",
},
coffin= {
	name= "棺",
	description= "注文主は現れなかった。乾いていて、内張りつきで、風も当たらない。縁起さえ担がなければ。",
},
shotgun_parts= {
	name= "散弾銃の部品",
	description= "銃床はある銃から、機関部は別の銃から、銃身はどちらからも来なかった。",
},

-- Chests and presents
premium_starter_set= {
	name= "見知らぬ人の包み",
	description= "最初の一日がどんなものか、よく知っている人が詰めた。手紙は「任務」にある。",
},
daily_crate1= {
	name= "一日分の配給",
	description= "水、缶詰、それに倉庫番の私物入れから何かひとつ。",
},
weapon_crate= {
	name= "武器の木箱",
	description= "緑色、縄の取っ手、封鉛は無傷。グリスの匂いがする。",
},
premium_chest1= {
	name= "生存者の隠し物・第1号",
	description= "苔に沈めた牛乳缶。蓋に「持っていけ。必要なのは君のほうだ」。",
},
premium_chest2= {
	name= "生存者の隠し物・第2号",
	description= "遮断機の下の工具箱。雨合羽にくるんである。",
},
premium_chest3= {
	name= "生存者の隠し物・第3号",
	description= "チョークの文字。「この先、顔を覆え」。",
},
premium_chest4= {
	name= "生存者の隠し物・第4号",
	description= "森番の長持。錠の代わりに自転車の鎖。",
},
premium_chest5= {
	name= "生存者の隠し物・第5号",
	description= "もうどの地図にもない検問所の物だ。",
},
premium_chest6= {
	name= "生存者の隠し物・第6号",
	description= "釣り人の箱。幾冬も椅子の代わりをしてきた。",
},
premium_chest7= {
	name= "生存者の隠し物・第7号",
	description= "車掌の物入れ。金属のグラス入れが結わえたままだ。",
},
premium_chest8= {
	name= "生存者の隠し物・第8号",
	description= "民間防衛の箱。珍しく中身が目録と合っている。",
},
premium_chest9= {
	name= "生存者の隠し物・第9号",
	description= "オートバイのない側車。風防まで埋まっている。",
},
premium_chest10= {
	name= "生存者の隠し物・第10号",
	description= "村の看護婦の消毒缶。大きいほうだ。",
},
premium_chest11= {
	name= "生存者の隠し物・第11号",
	description= "猟師の倉。熊の届かない高さに吊ってある。",
},
premium_chest12= {
	name= "生存者の隠し物・第12号",
	description= "現金輸送の鞄。場所を空けるため、金は捨ててある。",
},
premium_chest13= {
	name= "生存者の隠し物・第13号",
	description= "長距離運転手の物入れ。蓋の女優は青く褪せた。",
},
premium_chest14= {
	name= "生存者の隠し物・第14号",
	description= "穴を掘ったのはパルチザンだ。中身だけが新しい。",
},
premium_chest15= {
	name= "生存者の隠し物・第15号",
	description= "工場の門から、一個ずつ持ち出された品。",
},
premium_chest16= {
	name= "生存者の隠し物・第16号",
	description= "亜鉛張りの軍用箱。半田で密封してある。",
},
premium_chest17= {
	name= "生存者の隠し物・第17号",
	description= "油田の男たちが使っていた、二重底のドラム缶。",
},
premium_chest18= {
	name= "生存者の隠し物・第18号",
	description= "戦車の装甲板で溶接してある。ほかの鉄がなかったらしい。",
},
premium_chest19= {
	name= "生存者の隠し物・第19号",
	description= "地質学者の荷駄箱。標本はもっといい物に席を譲った。",
},
premium_chest20= {
	name= "生存者の隠し物・第20号",
	description= "気象ロケットのカプセル。中はすっかり乾いている。",
},
premium_chest21= {
	name= "生存者の隠し物・第21号",
	description= "最後のひとつ。蓋に「私はここまでだった。君は行け」。",
},
miniboss_chest_1= {
	name= "流れ者の袋",
	description= "大して腰をかがめずに拾えた物が、全部入っている。",
},
miniboss_chest_2= {
	name= "略奪者の鞄",
	description= "ベルトで縛ってある。中身に本人の物はひとつもない。",
},
miniboss_chest_3= {
	name= "首領の長持",
	description= "自分の取り分と、皆の取り分の一部。",
},
miniboss_chest_4= {
	name= "補給係の長持",
	description= "書類によれば、これは全部ネズミが食べた。",
},
miniboss_chest_5= {
	name= "一味の金庫",
	description= "三人の友に三つの錠。鍵は全部、一人の懐から出た。",
},
miniboss_chest_6= {
	name= "頭目の大金庫",
	description= "州ひとつ分の値打ち物が、みなここに流れ着いた。",
},
ny_chest_1= {
	name= "お菓子の袋",
	description= "子ども会のあと、詩を暗唱するともらえる物。",
},
ny_chest_2= {
	name= "霜の小箱",
	description= "蓋が凍りついている。蝶番に息を吹きかけよう。",
},
ny_chest_3= {
	name= "氷の長持",
	description= "壁の中に黒い物が透けて見える。幸い、動いてはいない。",
},
gift_trade_ny2021= {
	name= "盗まれた贈り物",
	description= "山賊どもはリボンまでは解いた。札の名前は滲んでいる。",
},
christmas_gift= {
	name= "新年の贈り物",
	description= "どこかのツリーの下で何年も待ち、まだみかんの匂いがする。",
},
christmas_gift2= {
	name= "大きな新年の贈り物",
	description= "組合が上役のために取っておいた類いの品だ。",
},
gift2019= {
	name= "厚紙のクレムリン",
	description= "紐の取っ手がついた塔。チョコレートはキャラメルの下、底にある。",
},
gift2019_2= {
	name= "祝日の詰め合わせ",
	description= "従業員一人につきひとつ。要署名。",
},
emba_chest1= {
	name= "試料容器",
	description= "ラベルに「振るな」、その下に鉛筆で「本当に」。",
},
emba_chest2= {
	name= "調査隊のケース",
	description= "根が三重に巻きついたが、中には入れなかった。",
},
emba_ad_box= {
	name= "プログレスの投下物資",
	description= "組織からのお知らせを最後まで聞けば、錠が開く。",
},
herb_box= {
	name= "薬草師の箱",
	description= "十二の仕切りに、植物ではなく病名が書いてある。",
},

-- Tickets, coupons and companions
base_ticket= {
	name= "隊商の切符",
	description= "荷物つき一名様、どこからでも最寄りの集落まで。向こうが見つけてくれる。",
},
ad_tv= {
	name= "映るテレビ",
	description= "どこにもつながっていないのに、抽選会を流している。考えないほうがいい。",
},
closed_coupon= {
	name= "封をしたくじ券",
	description= "その場でわかるくじ。線に沿って破る。はずれなし。そこが怪しい。",
},
coupon_10= {
	name= "緑のクーポン",
	description= "売り出しはとうに終わったが、ショップが今も十キャップで買い戻す。",
},
coupon_25= {
	name= "青いクーポン",
	description= "判のないものは無効。これには判が二つあり、二十五キャップの値打ちがある。",
},
coupon_50= {
	name= "赤いクーポン",
	description= "何でも半額、と書いてある。ショップは五十キャップで勘弁してほしいそうだ。",
},
coupon_90= {
	name= "金のクーポン",
	description= "刷り間違いで、印刷工は首になった。九十キャップ。",
},
raven_cage= {
	name= "籠のカラス",
	description= "掛け金の外し方はとうに心得ていて、あなたが気づくのを待っている。",
},
pumpkin_pet= {
	name= "生きたカボチャ",
	description= "その歯は誰が彫ったものでもない。餌をくれる人のあとを転がってくる。",
},
polar_fox= {
	name= "ホッキョクギツネ",
	description= "いつの間にかそばにいる。匙の数を確かめよう。",
},
polar_bear= {
	name= "シロクマの子",
	description= "まだ抱いて歩ける。今のうちに仲良くなろう。",
},
wolf_lvl1= {
	name= "狼の子",
	description= "足と食欲だけでできている。",
},
wolf_lvl2= {
	name= "一歳の狼",
	description= "靴を噛むのをやめ、履いている側に取りかかった。",
},
wolf_lvl3= {
	name= "若い狼",
	description= "呼べば来る。ちょうどそちらへ行くところなら。",
},
wolf_lvl4= {
	name= "大人の狼",
	description= "いくら食わせても、目は森を向いている。",
},
wolf_lvl5= {
	name= "老練な狼",
	description= "裂けた耳。無駄な動きはひとつもない。",
},
wolf_lvl6= {
	name= "群れの長",
	description= "あなたを自分の群れと見なしている。名誉なことだ。",
},

-- Things of the seasons
fireworks= {
	name= "花火",
	description= "あなたが生きていて上機嫌だと、何キロも先まで知れ渡る。",
},
confetti= {
	name= "クラッカー",
	description= "紙吹雪は、五月まで靴の中から出てくる。",
},
bengal= {
	name= "手持ち花火",
	description= "四十秒間の子ども時代。どんな風の中でも焚き火がつく。",
},
ny_gift_part= {
	name= "モールとリボン",
	description= "雪だるまにはこれが詰まっている。十つかみで贈り物がひとつできる。",
},
ny_gift= {
	name= "手作りの贈り物",
	description= "ほとんどが包み紙だ。それでも集落では喜ばれる。",
},
ball_summon1= {
	name= "雪だるまの飾り玉",
	description= "中に雪だるまがいる。戦いが始まると、外にいる。",
},
ball_terem= {
	name= "小屋のスノードーム",
	description= "寝る前に小さな窓を覗けば、ペチカの上でひと晩眠った心地で目が覚める。",
},
bear_ball= {
	name= "熊の飾り玉",
	description= "巨人の心臓だった。持っていれば、氷頭族から学べることが増える。",
},
ice_key= {
	name= "氷の鍵",
	description= "氷の砦の宝物庫を開ける。それまではソーセージを冷やしておける。",
},
hw_mask_part= {
	name= "仮面の切れ端",
	description= "耳か、あるいは鼻。十枚で、隣人を脅かす顔ができる。",
},
dark_crystal= {
	name= "闇の水晶",
	description= "倒した怪物をすべて覚えていて、夜に話して聞かせる。",
},
daredevil_skull= {
	name= "命知らずの頭蓋骨",
	description= "ガソリンを注いでマッチを擦れ。バイクの車体は勝手にやって来る。",
},
scroll_random= {
	name= "封じられた巻物",
	description= "文面はまだ決まっていない。封を切れば決まる。",
},
scroll_wind= {
	name= "追い風の巻物",
	description= "声に出して読めば、どちらを向いても風は背中から吹く。",
},
scroll_harvest= {
	name= "豊穣の巻物",
	description= "党大会の報告のような文だが、こちらは実現する。",
},
scroll_return= {
	name= "帰還の巻物",
	description= "一行読めば最寄りの集落の門の前だ。耳鳴りつきで。",
},
coins= {
	name= "魔女の古い硬貨",
	description= "死神が回収した古い型。一枚につき新しいのを一枚くれる。",
},
hunter_sign= {
	name= "狩人の証",
	description= "怪物一匹につき一枚。どれにも魂がまだ貼りついている。",
},
egg_def1= {
	name= "白い卵",
	description= "固ゆでで、染めてほしそうにしている。どの商人も持っている。",
},
easter_egg_1= {
	name= "赤い卵",
	description= "食卓の王者。ほかの卵を六つ割った。",
},
easter_egg_2= {
	name= "緑の卵",
	description= "擦りむいた膝に塗るのと同じ緑の薬で染めた。",
},
easter_egg_3= {
	name= "青い卵",
	description= "雄鶏たちが、自分で産んだかのように守っている。",
},
easter_egg_4= {
	name= "絵付けの卵",
	description= "蝋と針で一週間の仕事。食べるのは罪だが、食べられる。",
},
easter_egg_5= {
	name= "金の卵",
	description= "爺さんも婆さんも割れなかった。ネズミに近づけないこと。",
},
emba_mushroom= {
	name= "エンバ茸",
	description= "昨日は歩いていた。別のポケットに入れよう。",
},
emba_biomass= {
	name= "バイオマス",
	description= "温かく、緑で、毎朝少し大きい。研究室がいくらでも引き取る。",
},
emba_fuel= {
	name= "バイオ燃料",
	description= "どんなディーゼルもこれで走る。排気はキノコスープの匂い。",
},
emba_herbicide= {
	name= "除草剤",
	description= "エンバの茂みが道を譲る唯一の物。風上に立つこと。",
},
emba_extractor= {
	name= "抽出機",
	description= "機密扱いの挽き肉器。キノコを入れるとバイオマスが出る。",
},
pump_dumb= {
	name= "カボチャ頭",
	description= "頭の中は種だけ。飴三つで、指さした物を二日間運び続ける。",
},
monopolist_elf= {
	name= "独占商エルフ",
	description= "二日で何でも手に入れ、手数料はチョコレートで取る。領収書は頼むな。",
},
emba_robot= {
	name= "エンバ・ロボット",
	description= "金星で試料を採るために作られた。今の任務は湯治だと思っている。",
},

-- Money
caps= {
	name= "キャップ",
	description= "もう誰も作らない。だから誰もが受け取る。",
},
black_ruble= {
	name= "黒ルーブル",
	description= "煤で集落の判を押した旧紙幣。ウラルの西で通用する。",
},
iron_nut= {
	name= "鉄ナット",
	description= "ウラルの工場で通る貨幣。贋物かどうかはボルトにはめればわかる。",
},
ration_card= {
	name= "配給切符",
	description= "シベリアで信用されるのは、パンに換えられる物だけだ。",
},
halloween_coin= {
	name= "死神の硬貨",
	description= "二枚組で見つかり、いつも冷たい。",
},
halloween_soul= {
	name= "魂",
	description= "重さはなく、少し愚痴を言う。死神が高く買う。",
},
ny_balls= {
	name= "飾り玉",
	description= "ひとつずつ綿の巣に収まっている。ツリーにはいつもあと二、三個足りない。",
},
ny_cookie= {
	name= "ジンジャークッキー",
	description= "食べるには惜しすぎる。冬の奇跡の支払いはこれでする。",
},
emba_disk= {
	name= "フロッピーディスク",
	description= "誰かの一生の仕事が、360キロバイトずつ入っている。プログレスが品物と換える。",
},
balls= {
	name= "古い飾り玉",
	description= "とうの昔に片づけられたツリーの物。",
},
snow_sign= {
	name= "雪の証",
	description= "冬の手柄への褒美。七月でも溶けない。",
},

-- Symbols
exp= {
	name= "経験値",
	description= "あざが消えたあとに残るもの。",
},
random_item= {
	name= "何か",
	description= "見るまではわからない。",
},
fear= {
	name= "恐怖",
	description= "死神の大釜はこれで煮える。",
},
joy= {
	name= "喜び",
	description= "いちばんの品薄。ツリーに灯をともす。",
},
exp_halloween= {
	name= "狩人の名声",
	description= "怪物たちが、あなたの名で子どもを脅しはじめた。",
},
exp_new_year= {
	name= "善行",
	description= "北の方で誰かが帳面をつけている。",
},
exp_emba_event= {
	name= "研究",
	description= "調査隊の報告書がまた一ページ増えた。",
},
exp_easter= {
	name= "春のお使い",
	description= "ウサギは手伝ってくれた人を忘れない。",
},
exp_ally_raven= {
	name= "カラスの経験値",
	description= "もちろん、前から全部知っていた。",
},
exp_ally_wolf= {
	name= "狼の経験値",
	description= "毛皮の下に傷がまたひとつ。",
},
exp_ally_pumpkin= {
	name= "カボチャの経験値",
	description= "熟しつつある。",
},
exp_ally_polar_fox= {
	name= "ホッキョクギツネの経験値",
	description= "忍び寄るたびに静かになる。",
},
exp_ally_polar_bear= {
	name= "シロクマの経験値",
	description= "大半は肩につく。",
},
rep_olonec= {name= "オロネツの評判"},
rep_leningrad= {name= "レニングラードの評判"},
rep_tver= {name= "トヴェリの評判"},
rep_ryazan= {name= "リャザンの評判"},
rep_tula= {name= "トゥーラの評判"},
rep_briansk= {name= "ブリャンスクの評判"},
rep_kiev= {name= "キエフの評判"},
rep_voronej= {name= "ヴォロネジの評判"},
rep_rostov= {name= "ロストフの評判"},
rep_arzamas= {name= "アルザマスの評判"},
rep_izhevsk= {name= "イジェフスクの評判"},
rep_chelyabinsk= {name= "チェリャビンスクの評判"},
rep_sverdlovsk= {name= "スヴェルドロフスクの評判"},
rep_magnitogorsk= {name= "マグニトゴルスクの評判"},
rep_tymen= {name= "チュメニの評判"},
rep_surgut= {name= "スルグトの評判"},
rep_kurgan= {name= "クルガンの評判"},
rep_omsk= {name= "オムスクの評判"},
rep_novosibirsk= {name= "ノヴォシビルスクの評判"},
rep_krasnoyarsk= {name= "クラスノヤルスクの評判"},
rep_irkutsk= {name= "イルクーツクの評判"},
}
