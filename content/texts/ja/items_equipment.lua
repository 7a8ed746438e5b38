return {
-- Melee weapons and crossbows
stake= {
	name= "杭",
	description= "先の尖った棒。棒の長さだけ、牙を遠ざけておける。",
},
nail_club= {
	name= "釘棍棒",
	description= "机の脚と釘ひと握り。細工は雑だが、言いたいことは伝わる。",
},
custom_spear= {
	name= "手製の槍",
	description= "モップの柄にブリキの刃。モップがこれほど敬われたことはない。",
},
racer_bat= {
	name= "走り屋のバット",
	description= "これで何の試合をするのか、誰も知らない。街道の連中は困っていない。",
},
mlp= {
	name= "携帯シャベル",
	description= "三方が研いである。教本には掘ることしか書いていない。",
},
iron_spear= {
	name= "猪槍",
	description= "横木は、イノシシが柄を伝って来ないためにある。",
},
shashka= {
	name= "コサック刀",
	description= "ソファの上の壁で七十年。まだ髭が剃れる。",
},
chitin_spear= {
	name= "キチンの槍",
	description= "トネリコの柄に兵隊アリの顎。刺すのは抜くより楽だ。",
},
berdish= {
	name= "三日月斧",
	description= "教科書の挿絵を手本に、板ばねから鍛えた。振るには広い場所が要る。",
},
steel_spear= {
	name= "鋼の槍",
	description= "焼き入れした二メートルの説得力。車のドアも、その陰にいる者も貫く。",
},
shock_mace= {
	name= "電撃メイス",
	description= "チタンの柄に路面電車の蓄電器。青いテープの所を持つこと。",
},
crossbow= {
	name= "クロスボウ",
	description= "板とブリキと物干し紐。静かなのは大きな取り柄だ。",
},
crossbow2= {
	name= "狩猟用クロスボウ",
	description= "弓は車の板ばね。森を起こさずヘラジカを倒す。",
},
crossbow3= {
	name= "戦闘用クロスボウ",
	description= "滑車と鋼索と巻き上げ機。兜は矢を少し遅らせるだけだ。",
},

-- Firearms
pm= {
	name= "マカロフ",
	description= "八発入りで、ビールの栓も抜ける。どの駐在も持っていた。",
},
nagant= {
	name= "ナガン・リボルバー",
	description= "皇帝よりも革命よりも長生きし、とうとうほかの全員よりも長生きした。",
},
tt= {
	name= "トカレフ",
	description= "安全装置も、綿入れへの遠慮もない。",
},
mauser= {
	name= "モーゼル",
	description= "銀の銘板つきの政治委員の拳銃。名前は二度削られている。",
},
aps= {
	name= "スチェッキン",
	description= "自分を機関銃だと思っている拳銃。二十発がひと息で消える。",
},
armorpiercer= {
	name= "徹甲拳銃",
	description= "拳銃にライフル弾。手首は慣れるが、防具は慣れない。",
},
homemade_rifle= {
	name= "パイプ散弾銃",
	description= "管二本と釘一本。撃つときは顔を背けること。",
},
izh= {
	name= "IZh散弾銃",
	description= "銃身ひとつ、機会も一度。田舎では二軒に一軒、戸の陰に立ててあった。",
},
izh_short= {
	name= "短銃身IZh",
	description= "もうカモには向かない。階段にはとても向く。",
},
toz= {
	name= "TOZ散弾銃",
	description= "銃身二本とヤマシギの彫刻。誰かの退職祝いだ。",
},
toz_short= {
	name= "短銃身TOZ",
	description= "外套の下に収まり、一部屋をひと息に片づける。",
},
saiga= {
	name= "サイガ",
	description= "散弾で育った突撃銃。せっかちな猟師向け。",
},
pepperbox= {
	name= "ペッパーボックス",
	description= "引き金ひとつに銃身四本。まず何かにもたれること。",
},
homemade_gun= {
	name= "手製銃",
	description= "板切れに潰した管。どちらの端も危ないが、前のほうがいくらか余計に危ない。",
},
musket= {
	name= "マスケット銃",
	description= "三百年前と同じ先込め式。進歩は一周した。",
},
custom_rifle= {
	name= "手製ライフル",
	description= "遊底は納屋の閂。弾は手のひらひとつ分、左へそれる。ただし、必ず。",
},
mosin= {
	name= "モシン小銃",
	description= "勤続九十九年。壊れるような部品がない。",
},
mosin_short= {
	name= "短銃身モシン",
	description= "一メートルの炎と、そのどこかに弾。",
},
mosin_sniper= {
	name= "モシン狙撃銃",
	description= "選び抜いた銃身と、厄介事を四倍近づける照準器。",
},
revolver_rifle= {
	name= "回転式ライフル",
	description= "六連発に長い銃身。左手は弾倉より後ろに。",
},
svt= {
	name= "SVT小銃",
	description= "自分で装填し、掃除を怠るとすねる。",
},
svd= {
	name= "SVD",
	description= "八百メートル先から、始まる前の喧嘩を片づける。",
},
svu= {
	name= "SVU",
	description= "短く、静かで、未配備。図面は間に合ったが、国がもたなかった。",
},
pps= {
	name= "PPS",
	description= "包囲された街で鉄板から打ち抜かれた。こういう時代には詳しい。",
},
ppsh= {
	name= "PPSh",
	description= "弾倉は詰めるのに一晩、撃ち尽くすのに五秒。",
},
custom_ar= {
	name= "手製突撃銃",
	description= "装填はベッドのばねが担当。指を離せばたいてい止まる。",
},
aks74u= {
	name= "AKS-74U",
	description= "戦車兵のために作られ、交通警察に愛された。小柄な割にうるさい。",
},
ak74_single= {
	name= "AK-74",
	description= "学校で、時間を計って分解させられた。ようやく役に立った授業だ。",
},
abakan= {
	name= "アバカン",
	description= "試作銃。肩が一発目を知る前に二発目が出ている。",
},
custom_mg= {
	name= "手製機関銃",
	description= "半分はもと自転車。音もそれらしい。",
},
rpk74= {
	name= "RPK-74",
	description= "小銃の兄貴分。長い銃身と二本の脚と食欲がある。",
},
dp= {
	name= "DP機関銃",
	description= "上の皿がレコードのように回る。曲はひとつだけ。",
},
pk= {
	name= "PK機関銃",
	description= "百発の弾帯。煉瓦の壁は目隠しにしかならない。",
},
gshg= {
	name= "GShG回転機銃",
	description= "ヘリから外した物。後ろに人が立つ想定はない。",
},
flamethrower= {
	name= "火炎放射器",
	description= "ガソリン入りの園芸用噴霧器。風向きに注意。",
},
rocket_launcher= {
	name= "手製発射器",
	description= "雨樋に呼び鈴のボタン。鳴らす前に後ろを見ること。",
},
rpg7= {
	name= "RPG-7",
	description= "戦車用。戦車は品切れだが、いい線をいく熊がいる。",
},

-- What is fired, thrown and set
crossbow_ammo= {
	name= "矢",
	description= "棒と釘とブリキの羽根。運がよければ抜いてまた使える。",
},
homemade_gun_ammo= {
	name= "紙薬包",
	description= "鉛玉と火薬ひとつまみを社説で巻いた物。",
},
tt_ammo= {
	name= "拳銃弾",
	description= "数えるのは撃つ前に。あとではなく。",
},
ak74_ammo= {
	name= "突撃銃弾",
	description= "小さく、緑で、せっかち。三発ずつ出ていく。",
},
mosin_ammo= {
	name= "ライフル弾",
	description= "一キロ先まで届く。目は届かない。",
},
shotgun_ammo= {
	name= "散弾",
	description= "多くの問いに、ひとつの答え。",
},
rpg7_ammo= {
	name= "ロケット弾",
	description= "先を上にして運び、リュックを落とさないこと。",
},
shotgun_shell= {
	name= "散弾の空薬莢",
	description= "紙はふやけた。真鍮の底はまだ使える。",
},
mi24_ammo= {
	name= "ヘリ用ロケット弾",
	description= "吊るす機体はもうない。火薬はたっぷりある。",
},
t72_ammo= {
	name= "戦車砲弾",
	description= "ねじはゆっくり、野営地から離れて外すこと。",
},
cocktail_molotov= {
	name= "火炎瓶",
	description= "ぼろ布を挿した半リットル。瓶代は戻らない。",
},
gunpowder_grenade= {
	name= "火薬手榴弾",
	description= "点けて、投げて、よそにいること。",
},
smoke_grenade= {
	name= "発煙弾",
	description= "悪童なら誰でも知っている工作。見えない物には当たらない。",
},
flash_grenade= {
	name= "閃光弾",
	description= "目を閉じ、口を開ける。相手にその暇はない。",
},
f_1= {
	name= "F-1手榴弾",
	description= "破片は投げられる距離より遠くへ飛ぶ。まず壁を探そう。",
},
pumpkin_bomb= {
	name= "カボチャ爆弾",
	description= "中身を知っているから笑っている。",
},
snowball= {
	name= "雪玉",
	description= "素手で固く握った。近所の掟では反則だ。",
},
icicle= {
	name= "つらら",
	description= "軒から取った、まっすぐで鋭い一本。なぜか溶けない。",
},
snare= {
	name= "くくり罠",
	description= "針金の輪と杭。あとはパン屑がやる。",
},
snare_work= {
	name= "くくり罠（設置中）",
	description= "二日待つこと。そばで見張らずに。",
},
snare_done= {
	name= "くくり罠（作動済み）",
	description= "杭が曲がり、草が踏まれている。一応、夕食だ。",
},
steel_trap= {
	name= "トラバサミ",
	description= "獣道に置き、肉をひと切れ添える。置いた場所を忘れずに。",
},
steel_trap_work= {
	name= "トラバサミ（設置中）",
	description= "落ち葉の下で肉の匂いをさせている。四日後に来よう。",
},
steel_trap_done= {
	name= "トラバサミ（作動済み）",
	description= "鎖が木に巻きついている。何がかかったにせよ、もう引っぱっていない。",
},

-- The arms of the seasons
hunter_chain= {
	name= "狩人の鎖",
	description= "銀の輪と鉤。距離を置く相手を引き寄せる。",
},
helsing= {
	name= "ヘルシングのクロスボウ",
	description= "一度に三本。銃床は白木で、ニンニクの匂いがする。",
},
execution_sword= {
	name= "処刑人の剣",
	description= "切っ先はない。客はあまり動かなかった。",
},
reaper_scythe= {
	name= "死神の大鎌",
	description= "投げると戻ってくる。持ち主もそうらしい。",
},
deadman_hand= {
	name= "死人の手",
	description= "妙に遠くまで届き、離すのを嫌がる。",
},
forest_staff= {
	name= "森の杖",
	description= "長くもたれると根づく。根はこの杖に従う。",
},
hell_shotgun= {
	name= "地獄の散弾銃",
	description= "入れるのは普通の弾。出る物は硫黄の匂いがする。",
},
electrogun= {
	name= "電撃銃",
	description= "博士が死者を起こすために作った。逆にも使える。",
},
polar_axe= {
	name= "極地の斧",
	description= "飛んでいき、仕事をして、ミトンに戻る。",
},
icicle_thrower= {
	name= "つらら銃",
	description= "管理人が屋根から落とさずじまいだった物を、秒速三百メートルで。",
},
frost_fist= {
	name= "氷の拳",
	description= "青い氷のミトン。握手ひとつで交渉は凍結。",
},
frosthorn= {
	name= "氷の角笛",
	description= "吹けば吹雪が出る。吹き口はなめないこと。",
},
frost_staff= {
	name= "氷の杖",
	description= "「娘さん、暖かいかね」と尋ね、返事は待たない。",
},
frost_thrower= {
	name= "冷気放射器",
	description= "冷蔵庫のはらわたに肩紐をつけた。町内の雪合戦では無敵。",
},
frost_launcher= {
	name= "氷結砲",
	description= "着弾点にスケート場ができる。氷像つきで。",
},
emba_machete= {
	name= "エンバの山刀",
	description= "藪払い用の支給品。あそこの藪は反撃してくる。",
},
emba_pp= {
	name= "エンバの短機関銃",
	description= "胞子を通さず、丸ごと煮沸できる。",
},
emba_scalpel= {
	name= "エンバのメス",
	description= "同意していない相手から標本を採るための物。",
},
emba_crossbow= {
	name= "エンバのクロスボウ",
	description= "矢は出がけに除草剤をくぐる。",
},
emba_minigun= {
	name= "エンバのミニガン",
	description= "備品台帳では草刈り機。",
},
biothrower= {
	name= "バイオ放射器",
	description= "撒いた所には何も生えない。歩くものもいない。",
},
cyberglove= {
	name= "サイバーグローブ",
	description= "煉瓦も、握手に差し出された手も砕く。電池を食う。",
},

-- Clothes and armour
tattered_clothes= {
	name= "ぼろ服",
	description= "布より穴が多いが、自分の穴だ。",
},
handmade_clothes= {
	name= "手縫いの服",
	description= "縫い目はどれも曲がり、どれもほつれない。",
},
ordinary_clothes= {
	name= "普段着",
	description= "百貨店のシャツとズボン。このまま出勤できる。",
},
military_vest= {
	name= "弾帯ベスト",
	description= "ポーチが八つ。それぞれの裏にブリキ板。",
},
military_clothes= {
	name= "軍服",
	description= "軍は消えた。ポケットは残った。",
},
military_clothes2= {
	name= "山岳戦闘服",
	description= "膝と肘は帆布。撃たれながら坂を登る人向けの仕立て。",
},
motorway_armor= {
	name= "道路工夫の鎧",
	description= "橙のベストにタイヤ。あと四万キロは走れる。",
},
racer_armor= {
	name= "走り屋の革つなぎ",
	description= "時速百キロで路面に出会うための服。それに比べれば狼など何でもない。",
},
military_armor= {
	name= "防弾ベスト",
	description= "最初の一発までは重い。そのあとは重さを感じない。",
},
military_armor2= {
	name= "突撃装甲",
	description= "前後の板に襟と兜。真っ先に扉をくぐる人に。",
},
leather_armor= {
	name= "革の鎧",
	description= "蝋で煮た五枚重ね。きしむが、牙は止める。",
},
chitin_armor= {
	name= "キチンの鎧",
	description= "アリの体で育ったが、人にもまあ合う。軽く、歩くと鳴る。",
},
iron_armor= {
	name= "鉄の鎧",
	description= "材料は浴槽と意地。",
},
steel_armor= {
	name= "鋼の鎧",
	description= "集団農場の鍛冶場生まれの騎士。弾は灰色の染みを残すだけ。",
},
combined_armor= {
	name= "複合装甲",
	description= "革にキチン、その上にセラミック。どの層も前の層の失敗から生まれた。",
},
miner_armor= {
	name= "鉱山救助隊の装甲",
	description= "落盤の下を這うための動力骨格。自重と荷の一部を支える。",
},
tank_armor= {
	name= "戦車兵の装甲",
	description= "戦車のうち、一人で持てる分すべて。",
},
ozk= {
	name= "軍用防護服",
	description= "ゴムの合羽と長靴下。夕方には左右に汗が一リットルずつ。",
},
hazmat_suit= {
	name= "防護服",
	description= "暑く、うるさく、黄色く、それだけの価値がある。",
},
science_armor= {
	name= "研究者の防護服",
	description= "白布の下に鉛の糸。持ち主たちは手帳を手に原子炉へ歩いていった。",
},
leshyi= {
	name= "ギリースーツ",
	description= "じっとしていれば茂みだ。犬がだまされた例もある。",
},
hunter_armor= {
	name= "狩人の鎧",
	description= "鋼の襟の長外套。襟には歯形がふたつずつ。",
},
invisibility_cloak= {
	name= "透明マント",
	description= "難しいのは朝、見つけることだ。",
},
demon_armor= {
	name= "悪魔の鎧",
	description= "中はいつも暖かい。誰が焚いているかは考えないこと。",
},
polar_armor= {
	name= "極地の鎧",
	description= "羽毛と毛皮、裏にそりの刃。漂流基地で試験済み。",
},
arctic_armor= {
	name= "北極の鎧",
	description= "装甲の上に白熊の皮。雪の中で眠って春に遅刻できる。",
},
frost_armor= {
	name= "氷の鎧",
	description= "溶け方を忘れた氷。打たれると澄んだ音がする。",
},
tactical_armor= {
	name= "戦術装甲",
	description= "エンバの警備兵の装備。記章も名前も、胞子の入る継ぎ目もない。",
},
chitin_head= {
	name= "キチンの兜",
	description= "叩けば鳴り、誰にも合わない。キチンはまだ使える。",
},
chitin_hands= {
	name= "キチンの籠手",
	description= "両方とも左手用。キチンはまだ使える。",
},
chitin_legs= {
	name= "キチンの脛当て",
	description= "紐は朽ちた。キチンはまだ使える。",
},
chitin_boots= {
	name= "キチンの靴",
	description= "三サイズ小さい。キチンはまだ使える。",
},
steel_head= {
	name= "鋼の兜",
	description= "叩けば鳴り、誰にも合わない。鋼はまだ使える。",
},
steel_hands= {
	name= "鋼の籠手",
	description= "両方とも左手用。鋼はまだ使える。",
},
steel_legs= {
	name= "鋼の脛当て",
	description= "紐は朽ちた。鋼はまだ使える。",
},
steel_boots= {
	name= "鋼の靴",
	description= "三サイズ小さい。鋼はまだ使える。",
},

-- Masks
winding_bandage= {
	name= "覆面布",
	description= "鼻と口にぼろ布。埃のうち大きいほうの半分は止める。",
},
handmade_respirator= {
	name= "手製防塵マスク",
	description= "布二枚の間に砕いた炭。袖よりはましだ。",
},
respirator= {
	name= "防塵マスク",
	description= "塗装工と坑夫用。今ではその他全員用。",
},
gas_mask= {
	name= "ガスマスク",
	description= "タイヤのチューブ製で、鼻先は空き缶。フィルターは糊づけで外れない。",
},
gasmask1= {
	name= "GP-5ガスマスク",
	description= "国民全員分あった。大半はまだ木箱の中だ。",
},
gasmask_mm= {
	name= "MM-1ガスマスク",
	description= "伝声膜つき。より明瞭に誤解してもらえる。",
},
gasmask2= {
	name= "GP-7ガスマスク",
	description= "ゴム頭巾ではなく紐で留める。髪が無事で済む。",
},
gasmask3= {
	name= "PMGガスマスク",
	description= "照準を覗くための平らなレンズ。",
},
gasmask4= {
	name= "PMKガスマスク",
	description= "給水管つき。設計者は長居を見込んでいた。",
},
gasmask_iron= {
	name= "鉄のガスマスク",
	description= "フィルターふたつと鋲打ちの顔。首は痛むが、肺は痛まない。",
},
gasmask_oil= {
	name= "油田のガスマスク",
	description= "燃える油井用。何を嗅いでも灯油の匂いしかしない。",
},
gasmask_sova= {
	name= "フクロウ型ガスマスク",
	description= "大きなレンズ、製造印なし。最後に入る者に支給された。",
},
gasmask_electric= {
	name= "電動マスク",
	description= "帯電した網が埃を捕らえ、呼吸は送風機任せ。フィルターは要らないが、電池が要る。",
},
nvd= {
	name= "暗視ゴーグル",
	description= "夜は緑でざらつき、思ったより目が多い。",
},
plague_mask= {
	name= "ペスト医師の仮面",
	description= "くちばしは薬草用。フィルターがあつらえたように収まる。",
},
demon_mask= {
	name= "悪魔の仮面",
	description= "張り子のはずだ。温かく、こちらが笑わないときに笑う。",
},
hw_mask_werewolf= {
	name= "人狼の仮面",
	description= "毛も歯も本物。誰もがすぐ菓子を差し出す。",
},
beard= {
	name= "マロース爺さんの髭",
	description= "ゴム紐に脱脂綿が半キロ。意外によく濾す。",
},

-- Bags
knapsack= {
	name= "ずだ袋",
	description= "袋と縄、それに縄を留めるための芋が両隅にひとつずつ。",
},
bag1= {
	name= "通学かばん",
	description= "もとは小学生の物。宿題がまだ入っている。",
},
bag2= {
	name= "軍用背嚢",
	description= "帝政時代から変わらない。要る物は必ず底にある。",
},
bag3= {
	name= "登山リュック",
	description= "うまくたためば人生がひとつ入る。",
},
bag4= {
	name= "背負子リュック",
	description= "枠はもと簡易ベッド。運ぶのは腰で、肩は付き添いだ。",
},
bag5= {
	name= "遠征リュック",
	description= "チタンの管と百二十リットル。後ろ姿は箪笥だ。",
},
monstrous_bag= {
	name= "怪物袋",
	description= "妙にたくさん入り、毎日肉を欲しがる。探ったあとは指を数えること。",
},

-- What is said of equipment that broke, ran out or was doubled
equipmentState= {
	wreck= "このままでは戦えない。部品と道具と一晩があれば直る。",
	artefact= "力は失われていない。宿る所がないだけだ。修復できる。",
	armor= "守る所より隙間が多い。組み直す価値はある。",
	torn= "ゴムは裂け、ガラスは抜けている。直してからフィルターを探そう。",
	filter= "フィルターが詰まった。替えがなければただのゴムの顔だ。",
	tank= "タンクが空っぽの音を立てる。満たせば元どおり物騒になる。",
	flat= "ランプが消えた。新しい電池が要る。",
	pair= "両手に一丁ずつ。音も弾も二倍で、頭を掻く手はない。",
	poisonBow= "毒矢を装填済み。指をなめないこと。",
	poisonBolt= "かすり傷で足りる。持ち歩く本人も同じだ。",
	starved= "ぺしゃんこで唸っている。生肉ひと山で仲直りできる。",
	tester= "世界中のナットに合う。見つかるはずのない物だった。",
},

-- What is done with it
events= {
	disassemble= "分解する",
	joinPair= "両手に持つ",
	partPair= "一丁ずつに戻す",
	sawOff= "銃身を切る",
	loadPoisoned= "毒矢を装填",
	loadPlain= "普通の矢を装填",
	changeFilter= "フィルター交換",
	changeBatteries= "電池交換",
	fillTank= "タンクを満たす",
	setTrap= "仕掛ける",
	liftTrap= "回収する",
	emptyTrap= "獲物を取る",
},
racer_bag= {
	name= "走り屋のバッグ",
	description= "背に沿う赤い革。リュックほど入らないが、足は鈍らない。",
},
}
