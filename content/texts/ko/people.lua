return {
-- Settlements and their people
npc= {
	default= {
		name= {"상인", "기술자"},
		episode= {
			[1001]= "문이 삐걱 열리며 들여보내 준다. 연기, 개들, 낯선 눈길. 사람이 사는 곳이다.",
			[1002]= [["보고, 고르고, 바꿔. 물건에 손대지는 말고."]],
			[1003]= [["재료는 네 거, 손은 내 거. 뭘 만들까?"]],
			[1004]= "사들이는 것:",
			[1005]= "만드는 것:",
			[1006]= [["무슨 일인데?"]],
		},
		choice= {
			[1001]= "둘러보고 사람들과 이야기한다",
			[1002]= "촌장에게 간다",
			[1003]= "상인에게 간다",
			[1004]= "잠자리를 부탁한다",
			[1005]= "떠난다",
			[1006]= "- 잘 있어.",
		},
	},
	ignat= {
		name= "이그나트",
		choice= {
			[5]= [["무슨 일인데?"]],
		},
	},
},
findPerson= "누구를 만날까?",
nurse= "의사",
conductor= "차장",
buyer= "매입상",
workshop= "작업장",
baseQuests= "일거리",
wheelOfFortune= "행운의 바퀴",
renewalBase= "새 물건",
renewalBaseConfirm= "짐마차를 재촉할까? 물건과 주문이 바로 새로 들어온다.",
baseUpdateNeedInternet= "연결이 끊긴 동안은 물건이 안 온다.",
not_enough_reputation= "여기서는 당신을 잘 모른다.",
outsider= "외지인",
newbie= "신참",
friend= "우리 사람",
respected= "인정받는 이",
authority= "실력자",
legend= "전설",

-- The bar
barman_text= [["저절로 되지 않는 일들이 좀 있어. 골라 봐."]],
renewalQuest= "게시판이 차기까지",
allQuestAvailable= "게시판이 꽉 찼다",
haveToMuchQuests= "맡은 일부터 끝내자.",
needDecorateSpruce= "먼저 트리를 꾸미자.",
needLevel= "필요 레벨",

-- Trade, workshop, medic and train
production= "제작",
ubgrade= "강화",
research= "연구",
researchProgress= "연구",
needWorkshopLevel= "<num>레벨 작업장이 필요하다",
restoreHealth= "상처 치료",
removeRadiation= "방사능 빼기",
healAllDiseas= "모두 치료",
route= "노선",
cargo= "화물",
letsGo= "출발",
baseBid= "판돈",
baseWin= "상금",
wheelGirl= {
	idle= {
		"돌려 봐, 자기. 바퀴는 네가 누군지 신경 안 써.",
		"오늘은 행운의 여신이 맨정신이야. 흔한 일이 아니지.",
		"병뚜껑은 주머니에서 새끼를 안 쳐.",
		"서서 고민해 봐. 아니면 그냥 돌리든지. 그쪽이 더 재밌어.",
	},
	spin= {"자, 돈다!", "숨 쉬지 마.", "기다려, 기다려…"},
	win1= {
		"본전. 이긴 걸로 쳐.",
		"쉽게 와서 그대로 있네.",
		"바퀴가 널 기억하나 봐.",
		"따는 사람도 없고 우는 사람도 없고.",
	},
	win2= {
		"두 배! 저녁값 나왔네.",
		"시작치고 괜찮아.",
		"봐, 내가 뭐랬어.",
		"따끈할 때 가져가.",
	},
	win3= {"세 배. 오늘 밤 침대에서 자는 사람 생겼네.", "어머. 너 마음에 든다.", "한 번 더?"},
	win5= {
		"다섯 배! 밖에서 짤랑대지 마.",
		"어제는 어디 있었어, 행운아?",
		"바퀴가 샘나서 삐걱대잖아.",
	},
	win10= {"열 배! 마지막이 언제였는지 기억도 안 나."},
	win20= {"스무 배. 고장 났나 보고 올게.", "너랑 이 바퀴랑 사귀니?"},
	win30= {"서른 배! 사장이 날 자르겠네."},
	win50= {"쉰 배. 오늘 장사 끝.", "나랑 결혼해."},
},

-- Shared by all tasks
quests= {
	common_complite= "필요한 건 다 구했다. 보상을 받으러 돌아가자.",
},
embaLabLevelHint= [["이 장비로는 더 나아갈 수 없습니다. 연구를 <num>레벨까지 올려 주시오."]],

-- Guests of the New Year
monopolistSanta= "독점상 산타",
caveSanta= "동굴 산타",
bearSanta= "곰 산타",
cyberSanta= "사이버 산타",
}
