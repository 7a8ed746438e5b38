return {
-- The map, places and what one does there
markers= "표식",
marker_selection= "표식 놓기",
remove_marker= "하나 지우기",
marker_del_30sec= "지울 표식을 30초 안에 누르자.",
remove_all_markers= "표식 모두 지우기",
remove_all_markers_sure= "지도의 표식을 모두 지울까?",
think_for_two= "여기 뭔가 있다",
interestingPlaces= "눈에 띄는 곳",
comeIn= "들어가기",
startQuest= "시작",
forFree= "무료",

-- Searching
search= "수색",
canfind2= "나올 만한 것",
canmeet= "마주칠 만한 것",
nothingToFind= "남은 게 없다",
lockedGate= "잠김",
flashlight_selection= "조명 선택",
enemies= {
	noFind= "사냥감이 없다",
	choise_attack= "공격할까, 멀리 돌아갈까?\n전방:",
},

-- Gathering and fishing
gatherIce= "얼음 캐기",
fishing= "낚시",
fishing_fail= "입질이 없다",
fishingText= "찌는 꼼짝도 않는다. 낡은 예인선이 녹스는 소리까지 들릴 만큼 조용하다.",
fishingBaitAdvice= "미끼 선택",
fishingRodAdvice= "무엇으로 낚을까?",
upTo= "최대",
fishes= "마리",
opener= "도구",
havenot= "없음",
notLoc= {
	fire= "여기서는 불을 피울 수 없다.",
	build= "여기에는 지을 수 없다.",
	fish= "여기에는 물고기가 없다.",
},

-- The code on the door
code= "암호",
guess= "시도",
availableSymbols= "문자",
correctSymbol= "자리가 맞음",
wrongPositionSymbol= "있지만 자리가 다름",
needFullCode= "암호를 다 채우지 않았다.",

-- Chance meetings and barter
recomendedLevel= "권장 레벨",
selectOneOption= "하나 선택",
warning_not_suitable_item= "쓸 만한 물건이 없다",
chooseWeapon= "어느 무기로?",
barterText= "줄 것: <item1>. 받을 것: <item2>.",
inInventory= "배낭에 있음",
cutscene1= {
	button6= "전투 준비!",
},

-- Words for actions
events= {
	need= "필요",
	give= "획득",
	buff= "효과",
	pcs= "개",
	chop= "나무하기",
	getWater= "물 긷기",
	collect= "채집",
	hunt= "사냥",
	fishing= "낚시",
	talk= "대화",
	read= "읽기",
	look= "보기",
	open= "열기",
	loot= "뒤지기",
	eat= "먹기",
	cook= "요리",
	repair= "수리",
	create= "제작",
	buy= "구매",
	feed= "먹이기",
	event= "사건",
	item= "물건",
	crop= "심기",
},
}
