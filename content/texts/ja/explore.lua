return {
-- The map, places and what one does there
markers= "目印",
marker_selection= "目印を置く",
remove_marker= "ひとつ消す",
marker_del_30sec= "消したい目印をタップ。猶予は30秒。",
remove_all_markers= "目印をすべて消す",
remove_all_markers_sure= "地図の目印をすべて消すか？",
think_for_two= "何かある",
interestingPlaces= "気になる場所",
comeIn= "入る",
startQuest= "開始",
forFree= "無料",

-- Searching
search= "探索",
canfind2= "見つかりそうな物",
canmeet= "出会いそうな相手",
nothingToFind= "何も残っていない",
lockedGate= "施錠中",
flashlight_selection= "明かりを選ぶ",
enemies= {
	noFind= "獲物の姿はない",
	choise_attack= "仕掛けるか、遠回りするか？\n前方：",
},

-- Gathering and fishing
gatherIce= "氷を切る",
fishing= "釣る",
fishing_fail= "当たりなし",
fishingText= "浮きは動かない。古い曳き船の錆びる音が聞こえるほど静かだ。",
fishingBaitAdvice= "餌を選ぶ",
fishingRodAdvice= "何で釣る？",
upTo= "最大",
fishes= "匹",
opener= "道具",
havenot= "なし",
notLoc= {
	fire= "ここでは火をおこせない。",
	build= "ここには建てられない。",
	fish= "ここに魚はいない。",
},

-- The code on the door
code= "暗証コード",
guess= "試す",
availableSymbols= "キー",
correctSymbol= "位置も正しい",
wrongPositionSymbol= "含まれるが位置が違う",
needFullCode= "コードがまだ途中だ。",

-- Chance meetings and barter
recomendedLevel= "推奨レベル",
selectOneOption= "ひとつ選ぶ",
warning_not_suitable_item= "使えそうな物がない",
chooseWeapon= "どの武器にする？",
barterText= "<item1>を渡し、<item2>を受け取る。",
inInventory= "リュックの中",
cutscene1= {
	button6= "武器を取れ！",
},

-- Words for actions
events= {
	need= "必要",
	give= "入手",
	buff= "効果",
	pcs= "個",
	chop= "木を切る",
	getWater= "水を汲む",
	collect= "採集",
	hunt= "狩り",
	fishing= "釣り",
	talk= "話す",
	read= "読む",
	look= "見る",
	open= "開ける",
	loot= "漁る",
	eat= "食べる",
	cook= "料理",
	repair= "修理",
	create= "製作",
	buy= "買う",
	feed= "餌をやる",
	event= "イベント",
	item= "アイテム",
	crop= "植える",
},
}
