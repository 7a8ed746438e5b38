return {
-- What is done with curios, papers and presents
curio= {
	takeApart= "분해",
	melt= "녹이기",
	burn= "태우기",
	play= "연주",
	patience= "혼자 카드놀이",
	listen= "듣기",
	tune= "주파수 맞추기",
	teaParty= "차 끓이기",
	bathe= "목욕하기",
	search= "뒤지기",
	bury= "묻어 주기",
	cover= "흙으로 덮기",
	loadFilm= "필름 넣기",
	develop= "현상",
	fix= "정착",
	rinse= "헹구기",
	light= "불붙이기",
	smoke= "피우기",
	watch= "보기",
	pull= "끈 당기기",
	ride= "출발",
	tear= "뜯기",
	exchange= "교환",
	release= "풀어 주기",
	befriend= "데려가기",
	wrap= "선물 싸기",
	stitch= "가면 꿰매기",
	summon= "소환",
	unroll= "봉인 뜯기",
	dye= "물들이기",
	extract= "갈기",
	distil= "증류",
	brewPoison= "제초제 만들기",
	dilute= "통에 나눠 담기",
	sendWood= "장작 심부름",
	sendHerbs= "약초 심부름",
	sendTrash= "고물 심부름",
	sendParts= "부품 심부름",
	sendPowder= "화약 심부름",
	sendSamples= "표본 심부름",
	takeHaul= "가져온 것 받기",
	charge= "전지 교체",
	rideConfirm= "가장 가까운 정착지는 <base>. 그리로 떠날까?",
	mayBeNeeded= "아직 쓸 일이 있을지도 모른다. 그래도 분해할까?",
	away= "심부름꾼의 발자국이 야영지 밖으로 이어진다. 이틀 뒤 바로 이 자리로 돌아온다.",
	back= "심부름꾼이 흙투성이가 되어 흐뭇하게 돌아왔다. 곁에 가져온 것이 쌓여 있다.",
	reputation= "얼굴이 알려질수록 계산대 밑에서 나오는 게 많아진다.",
	berserk= "엔진도, 브레이크도, 해명도 없다.",
	coldStill= "증류기가 식었다. 발전기가 필요하다.",
	herbBoxEmpty= "냄새만 남았다. 그 냄새도 감기에는 듣는다.",
},
diary_sasha_text_parts= {
	"배급 장부로 쓰라고 공책을 나눠 주었다. 이 한 권은 내 것으로 한다.",
	"스텝노이에는 예순세 명, 우물은 하나다.",
	"보리스는 규율만 있으면 봄까지 버틴다고 한다.",
	"작년에도 같은 말을 했고, 그 말이 맞았다.",
	"밤이면 초원 동쪽에 불빛이 하나 나지막이 보인다.",
	"보초들은 그걸 보지 말라는 명령을 받았다.",
	"나는 본다.",
	"쉰여덟. 죽은 사람은 없다. 다섯이 그냥 없고, 침상은 정돈돼 있다.",
	"창고에 밀가루가 늘었다. 장부를 쓰는 게 나니 모를 리 없다.",
	"동문 옆에 트럭 바퀴 자국이 있다. 우리에게는 트럭이 없다.",
	"보리스에게 묻는다. 한참 나를 보더니 계산을 다시 해 보란다.",
	"다시 해 본다. 한 사람에 네 자루.",
	"쉰넷.",
	"다들 빵을 먹는다. 나도 먹는다.",
	"모두 아는 것 같다. 그리고 저마다 저 혼자만 안다고 여긴다.",
	"오늘 장부에서 빠지고 배급을 곱으로 받았다.",
	"쪽을 찢어 여기저기 숨긴다.",
	"오늘 밤은 불빛이 가깝다. 엔진 소리가 들린다.",
	"내 침상은 정돈하지 않겠다.",
	"정돈돼 있거든, 어떻게 된 일인지 알 것이다.",
},

-- Curios and furniture
children_toys= {
	name= "장난감",
	description= "양철 암탉, 인형, 일곱 자매 중 다섯 남은 마트료시카. 정착지에 다시 아이들이 있다.",
},
jewelry= {
	name= "장신구",
	description= "손수건에 싼 반지와 귀걸이. 궂은 날 쓰려고 아꼈는데 그날이 너무 빨리 왔다.",
},
copper_coin= {
	name= "동전",
	description= "5코페이카. 지하철 한 번, 아니면 금속 5그램.",
},
dice= {
	name= "주사위",
	description= "오른손 대 왼손. 왼손이 속임수를 쓴다.",
},
dice_rare= {
	name= "호박 주사위",
	description= "발트해 호박. 6번 면 속에 모기가 들어 있다. 그 면이 수상할 만큼 자주 나온다.",
},
cards= {
	name= "트럼프",
	description= "카드 서른다섯 장, 클로버 7 대신 노면전차표 한 장.",
},
cards_rare= {
	name= "옻칠 트럼프",
	description= "금테 두른 선물용. 팔레흐 옻칠 상자처럼 그림을 그렸다. 감히 패를 돌려 본 사람이 없다.",
},
watch= {
	name= "손목시계",
	description= "태엽을 감으면 아무 일 없었다는 듯 간다.",
},
watch_rare= {
	name= "지휘관 시계",
	description= "충격에도 물에도 끄떡없고 밤에 빛난다. 선량계가 박자를 맞춘다.",
},
watch_silver= {
	name= "은시계",
	description= [[뚜껑에 "우수한 사격을 기려, 1936". 누구를 쐈는지는 없다.]],
},
watch_gold= {
	name= "금시계",
	description= "온 관청이 준 퇴직 선물. 하루 4분씩 늦지만 아무도 개의치 않는다.",
},
music_record= {
	name= "음반",
	description= "형제 공화국들의 춤곡. 2절 후렴에서 튄다.",
},
mirror= {
	name= "거울",
	description= "2백 킬로미터 안에 하나뿐인 사람 얼굴. 그나마 안 씻었다.",
},
scales= {
	name= "가게 저울",
	description= "9백 그램을 1킬로로 잰다. 장사꾼마다 탐낸다.",
},
typewriter= {
	name= "타자기",
	description= [[한 번에 네 부씩 찍는다. 끼워진 종이는 "근거가 없으므로"에서 끊긴다.]],
},
reactor_part= {
	name= "원자로 부품",
	description= "납을 두른 좋은 강철. 빨리 해치우고, 몸을 기대지는 말자.",
},
waste_paper= {
	name= "폐지",
	description= "예전에는 20킬로를 내면 삼총사가 나오는 소설책을 살 수 있었다.",
},
guitar= {
	name= "기타",
	description= "목에는 리본, 몸통에는 금발 미녀 스티커. 코드 셋이면 저녁이 간다.",
},
bayan= {
	name= "바얀",
	description= "결혼식 마흔 번을 뛰었고 두 번은 찢어졌다.",
},
piano= {
	name= "피아노",
	description= "장정 넷이 5층까지 메고 올라갔다. 아이 하나가 미워할 게 생기도록.",
},
turntable= {
	name= "전축",
	description= "전선 하나만 잘 구부리면 전지로도 돈다. 가수마다 조금 낮게 부른다.",
},
radio= {
	name= "라디오",
	description= "목소리가 제일 클 때까지 돌리면 안테나가 가까운 정착지를 가리킨다.",
},
tv= {
	name= "텔레비전",
	description= "두 채널 모두 당신 얼굴이 나온다. 채널 돌리는 펜치는 위에 그대로 있다.",
},
vacuum= {
	name= "진공청소기",
	description= "로켓처럼 생겼고 소리도 그만하다. 이제는 먼지가 너무 많다.",
},
washer= {
	name= "세탁기",
	description= "예전에는 혼자 욕실을 돌아다녔다. 모터는 아직 다리가 성하다.",
},
stove= {
	name= "가스레인지",
	description= "누군가 끄고 가기는 했다.",
},
freezer= {
	name= "냉장고",
	description= "전기가 없어도 더위와 쥐는 막는다. 곁에 둔 음식이 오래간다.",
},
samovar= {
	name= "사모바르",
	description= "배에 메달이 아홉. 깨끗한 물과 장작 하나면 어떤 폐허도 별장이 된다.",
},
bathtub= {
	name= "욕조",
	description= "무쇠다. 더운물과 비누가 선량계 울리는 먼지를 씻어 낸다.",
},
furniture= {
	name= "가구",
	description= "대기 명단에서 3년, 난로에서 하룻저녁.",
},
carpet= {
	name= "양탄자",
	description= "평생 벽에 걸려 있었다. 위에 누워도 된다고 허락받은 사람은 없다.",
},
mattress= {
	name= "매트리스",
	description= "줄무늬에 울퉁불퉁, 소년단 야영장 도장이 찍혀 있다. 맨땅보다 훨씬 낫다.",
},
armchair= {
	name= "안락의자",
	description= "옛 주인의 몸 모양이 남아 있다. 곧 그와 친해진다.",
},
sofa= {
	name= "소파",
	description= "용수철 하나가 앙심을 품었다. 어디 있는지만 알아 두면 장관처럼 잔다.",
},
singer= {
	name= "재봉틀",
	description= "전쟁을 두 번 겪었고 방수포 네 겹을 박는다. 어떤 바늘보다 낫다.",
},
drill_mill= {
	name= "탁상 드릴",
	description= "누가 자전거 크랭크를 달아 놓았다. 느리고 정확하고 공구 한 벌 몫을 한다.",
},
metal_lathe= {
	name= "선반 기계",
	description= "이거 하나면 다른 기계는 다 깎아 만든다. 집까지 옮기기만 하면.",
},

-- The dead and their traces
skeleton1= {
	name= "외투 입은 해골",
	description= "손목에 그물 장바구니가 감긴 채다.",
},
skeleton2= {
	name= "작업복 입은 해골",
	description= "근무 시간을 끝까지 채웠다. 가슴 주머니에서 뭔가 쩔렁인다.",
},
skeleton3= {
	name= "병사의 해골",
	description= "교대하러 온 이가 없었다. 탄입대는 단추가 채워져 있다.",
},
skeleton4= {
	name= "가운 입은 해골",
	description= "가방에는 끝까지 약이 있었다. 다른 병에 듣는 약이.",
},
skeleton5= {
	name= "약탈자의 해골",
	description= "한 팔에 시계가 셋, 뒤통수에 구멍 하나.",
},
human_skeleton= {
	name= "사람 해골",
	description= "더 가져갈 건 없다. 삽이 있다면 해 줄 일은 있다.",
},
bloody_traces= {
	name= "핏자국",
	description= "누군가 여기 쓰러져 있었다. 당신이다.",
},

-- Books
magazine= {
	name= "잡지",
	description= "베레모 뜨는 법, 다리미 고치는 법, 2000년에 우리가 살 모습.",
},
schoolbook= {
	name= "교과서",
	description= "위인마다 콧수염이 그려져 있다. 이게 쓸모 있는 날이 다 온다.",
},
dusty_book= {
	name= "먼지 쌓인 책",
	description= "표지도 제목도 없고 여백마다 누군가의 계산이 있다. 풀어 보면 제작법 점수를 얻는다.",
},
book_fireworks= {
	name= "재미있는 불꽃놀이",
	description= "학교 동아리용, 어른의 지도 아래. 당신이 어른 노릇을 해야겠다.",
},
book_survival= {
	name= "소년 등산가의 벗",
	description= "일요일에는 집에 온다는 전제로 쓰였다. 나머지는 다 맞는 말이다.",
},
book_cookery= {
	name= "건강한 음식의 책",
	description= "빈속이면 컬러 화보는 건너뛰는 게 좋다.",
},
book_sewing= {
	name= "재단과 재봉",
	description= "옷본이 겹겹이 찍혀 철도 분기역 약도 같다.",
},
book_steelArms= {
	name= "총검술",
	description= "조그만 사람 둘이 아흔 쪽 동안 표정 하나 안 바꾸고 서로 찌른다.",
},
book_thrownArms= {
	name= "투척과 궁술",
	description= "코치용 교본. 과녁이 달려들 수 있다는 말은 한 줄도 없다.",
},
book_fireArms= {
	name= "총기 교범",
	description= "결합은 분해의 역순. 부품이 남으면 안 된다.",
},
book_explosive= {
	name= "폭파 작업",
	description= "귀퉁이가 그을렸다. 마지막 장은 읽은 흔적이 없다.",
},
book_blacksmith= {
	name= "시골 대장장이",
	description= "앵두색부터 밀짚색까지 달군 쇠의 온갖 빛깔을 흑백 사진으로.",
},
book_mechanics= {
	name= "자동차와 수리",
	description= "제일 쓸모 있는 쪽은 손때로 찾으면 된다.",
},
book_chemistry= {
	name= "실험 조수 편람",
	description= "산을 물에 부을 것, 물을 산에 붓지 말 것. 이유는 표지의 구멍이 말해 준다.",
},

-- Papers and the things of stories
premium_letter= {
	name= "낯선 이의 편지",
	description= [[전쟁 때처럼 세모로 접었다. 받는 이는 "아직 걷고 있는 사람".]],
	text= "잠든 건지 거의 죽은 건지, 어느 쪽이든 깨우기가 미안했습니다.\n\n보따리와 새를 두고 갑니다. 새는 우리 둘보다 똑똑하니 풀어 주세요.\n\n우리는 남쪽으로, 다음엔 동쪽으로 갔고 검문소마다 덜 아쉬운 것을 묻었습니다. 차단기 옆을 찾아보세요. 다 가져가요. 뒤에 오는 사람은 없으니까.\n\n물은 끓여 마셔요.",
},
listOfPatiences= {
	name= "환자 명단",
	description= "접수처의 먹지 사본. 거의 모든 줄이 자를 대고 그어져 있다.",
	text= [[격리 병동. 입원 214명.

안토노프 P. 줄 그음.
벨리흐 N. 줄 그음.
베레소바 A., 6세. 줄 그음.

그렇게 다섯 장. 끝부분의 세 줄만 남았고 붉은 연필로 괄호가 쳐져 있다.

"아흐레째 열 없음. 퇴원시키지 말 것. 서류 일체와 함께 위원회에 넘길 것."]],
},
doctor_diary= {
	name= "의사의 녹음기",
	description= "테이프가 끝에서 손가락 하나 남기고 멈췄다. 전지도 딱 그만큼 남았다.",
	text= [["…돌아가나? 열이틀째. 뭐라고 적으라 하든 이건 방사선병이 아니다. 방사선병은 환자에게서 간호사로 옮지 않는다.

열닷새째. 위원회가 포스터에서나 보던 옷을 입고 왔다. 어느 병실로 갈지 알고 있었다. 질문은 하나도 없었다.

열엿새째. 39도 4부. 누가 이걸 듣는다면 알아 두라. 위원회가 쓴 서식은 미리 인쇄돼 있었다."]],
},
shashkovs_letter= {
	name= "샤시코프네 편지",
	description= "부친 적은 없다. 식구들이 늘 제일 먼저 보는 설탕 단지 밑에 두고 갔다.",
	text= "기다릴 만큼 기다렸네. 오늘 밤 우리 골목 사람을 모두 기차에 태운대. 한 사람에 가방 하나씩. 어디로 가는지는 말 안 하고 펠트 장화를 챙기라더군.\n\n자네 식구는 우리와 같은 칸에 무사히 있네. 함께 붙어 있다가 서는 곳마다 소식을 남기겠네.\n\n문은 잠그고 열쇠는 늘 두던 데 두고 가네. 지하실에 잼이 있으니 뚜껑 딴 것부터 먹게.\n\n샤시코프네",
},
diary_sasha1= {
	name= "사샤의 일기: 앞부분",
	description= "제본 침을 따라 찢어 낸 모눈종이. 글씨가 단정하다.",
},
diary_sasha2= {
	name= "사샤의 일기: 중간",
	description= "여기서 잉크가 떨어지고 연필로 바뀐다.",
},
diary_sasha= {
	name= "사샤의 일기",
	description= "절반이 뜯겨 나간 방수 표지 공책. 마지막 부분은 무릎에 대고 썼다.",
},
achievement_ledokol= {
	name= "쇄빙선 배지",
	description= "황동과 푸른 에나멜. 뒷면에 바늘로 뭔가 긁어 놓았다.",
	text= [[앞면: "얼음 바다 항해를 기념하여".

뒷면: "우리 마흔하나가 여기서 겨울을 났다. 이걸 다는 사람은 마흔두 번째로 치시오."]],
},
video1_pre= {
	name= "현상 안 한 필름",
	description= [["어두운 데서만 열 것"이라 적힌, 테이프로 봉한 깡통. 현상통, 현상액, 정착액이 필요하다.]],
},
photo_melt1= {
	name= "현상액",
	description= "큰 봉지 하나, 작은 봉지 하나. 정착액보다 먼저 넣는다.",
},
photo_melt2= {
	name= "정착액",
	description= "식초 냄새, 그리고 아버지가 아무도 못 들어오게 하던 욕실 냄새.",
},
bachok= {
	name= "현상통",
	description= "검은 플라스틱 통 속에 나선형 틀. 필름은 외투 속에서 더듬어 넣는다.",
},
bachok2= {
	name= "필름 든 현상통",
	description= "필름은 들어갔다. 이제 현상액과 깨끗한 물을 붓자.",
},
bachok3= {
	name= "현상한 필름 든 통",
	description= "아직 보지 말 것. 정착액 없이는 첫 빛이 다 지운다.",
},
bachok4= {
	name= "정착한 필름 든 통",
	description= "헹궈서 말리기만 하면 된다.",
},
video1= {
	name= "현상한 필름",
	description= "영사기는 없지만 하늘에 비추면 한 장씩 알아볼 수 있다.",
	text= [[역 광장, 창문에서 찍었다. 보따리 든 사람들이 트럭에 오른다. 뛰는 사람은 없다.

다음에는 방호복 차림의 사내들이 줄을 둘로 나눈다. 하나는 명단을 들고 있다. 장면마다 같은 손짓. 왼쪽, 왼쪽, 왼쪽, 오른쪽.

마지막 몇 장에서 그가 고개를 들어 렌즈를 똑바로 본다. 뒤쪽 문에 반쯤 가린 글자가 있다. "…그레스".]],
},
npc_varya= {
	name= "바랴",
	description= "두 걸음 뒤에서 걷고, 제 짐은 제가 들고, 아무것도 바라지 않는다.",
},
passenger= {
	name= "승객",
	description= "70킬로그램짜리 운전 훈수. 외투에 술집 주인의 쪽지가 꽂혀 있다.",
	text= "온전하게 배달할 것. 하루 두 번 먹일 것. 돈 꿔 주지 말고 운전대도 맡기지 말 것.",
},
supply_crate= {
	name= "보급품 상자",
	description= "어느 정착지가 이걸 손꼽아 기다린다. 화물 명세서가 뚜껑에 못으로 박혀 있다.",
	text= "곡물 12kg. 소금 3kg. 비누 10개. 성냥 40갑.\n\n보낼 때 무게를 달았음. 받을 때도 달 것임.",
},
delivery_crate= {
	name= "봉인된 화물",
	description= "노끈, 밀랍, 딱지. 째깍대지도 새지도 않는다. 나머지는 알 바 아니다.",
	text= "이쪽이 위. 받는 이에게 직접 건넬 것. 죽었으면 제일 슬퍼하는 사람에게 건넬 것.",
},
take_stash_crate= {
	name= "은닉처에서 꺼낸 상자",
	description= "틈마다 흙이다. 찾은 사람 보라고 주인이 분필로 한마디 적어 놓았다.",
	text= "내가 보낸 사람이면 조심해서 나르시오. 아니라면, 당신 장화를 기억해 두었소.",
},
place_stash_crate= {
	name= "은닉처에 묻을 상자",
	description= "온통 타르를 칠했고 손잡이 밑에 약도가 끼어 있다.",
	text= "삽날 세 개 깊이로. 잔디는 푸른 쪽이 위로 오게. 표시하지 말 것. 지난번엔 누가 팻말을 세웠더군.",
},
comrade_stuff= {
	name= "전우의 유품",
	description= "잔, 면도칼, 여벌 발싸개, 쪽지. 그게 한 사람의 전부다.",
	text= "이걸 읽고 있다면 면도칼은 가지게. 좋은 물건이야. 나머지는 술집에 가져가서 내가 누구한테도 빚진 게 없다고 전해 주게.",
},
hazmat= {
	name= "연구소 작업복",
	description= "등에는 재고 번호, 겨드랑이에는 삭은 솔기. 복도 하나는 버틴다.",
},
smoke_bomb= {
	name= "연막 단지",
	description= "민방위 캐비닛에서 나왔다. 세상 사람들보다 먼저 기한이 다 됐다.",
},
cigarette= {
	name= "마지막 담배",
	description= "조금 휘었다. 오래 귀 뒤에 꽂혀 있었다.",
},
cigarette_fire= {
	name= "불붙은 담배",
	description= "5분짜리 불빛. 1킬로미터 밖에서도 보인다.",
},
coffin= {
	name= "관",
	description= "주문한 손님이 안 왔다. 보송하고 푹신하고 바람도 안 든다. 미신만 안 믿으면 잘 만하다.",
},
shotgun_parts= {
	name= "산탄총 부품",
	description= "개머리판은 이 총에서, 격발기는 저 총에서 떼어 왔다. 총열은 아무 데서도 못 구했다.",
},

-- Chests and presents
premium_starter_set= {
	name= "낯선 이의 보따리",
	description= "첫날이 어떤지 정확히 아는 사람이 꾸렸다. 편지는 임무 칸에 있다.",
},
daily_crate1= {
	name= "하루치 배급",
	description= "물, 통조림, 그리고 창고지기 서랍에서 나온 무언가.",
},
weapon_crate= {
	name= "무기 상자",
	description= "초록색에 밧줄 손잡이, 납봉인도 그대로다. 기름 냄새가 난다.",
},
premium_chest1= {
	name= "생존자 은닉처 1호",
	description= [[이끼에 묻은 우유통. 뚜껑에 "가져가요, 당신이 더 급하니".]],
},
premium_chest2= {
	name= "생존자 은닉처 2호",
	description= "차단기 밑의 공구함. 비옷에 싸여 있다.",
},
premium_chest3= {
	name= "생존자 은닉처 3호",
	description= [[누가 분필로 적었다. "여기부터는 얼굴을 가릴 것".]],
},
premium_chest4= {
	name= "생존자 은닉처 4호",
	description= "산지기의 궤짝. 자물쇠 대신 자전거 사슬.",
},
premium_chest5= {
	name= "생존자 은닉처 5호",
	description= "이제 어느 지도에도 없는 검문소의 것.",
},
premium_chest6= {
	name= "생존자 은닉처 6호",
	description= "낚시꾼의 상자. 주인이 겨울마다 깔고 앉았다.",
},
premium_chest7= {
	name= "생존자 은닉처 7호",
	description= "열차 승무원의 사물함. 찻잔 받침이 아직 묶여 있다.",
},
premium_chest8= {
	name= "생존자 은닉처 8호",
	description= "민방위 상자. 모처럼 내용물이 목록과 맞는다.",
},
premium_chest9= {
	name= "생존자 은닉처 9호",
	description= "오토바이 없는 사이드카. 앞유리까지 묻혔다.",
},
premium_chest10= {
	name= "생존자 은닉처 10호",
	description= "마을 간호사의 소독통. 큰 것으로.",
},
premium_chest11= {
	name= "생존자 은닉처 11호",
	description= "곰이 안 닿는 높이에 매달아 둔 사냥꾼의 식량 상자.",
},
premium_chest12= {
	name= "생존자 은닉처 12호",
	description= "현금 수송 가방. 자리를 만드느라 돈은 버렸다.",
},
premium_chest13= {
	name= "생존자 은닉처 13호",
	description= "장거리 운전사의 사물함. 뚜껑의 여배우는 파랗게 바랬다.",
},
premium_chest14= {
	name= "생존자 은닉처 14호",
	description= "구덩이는 파르티잔이 팠다. 내용물만 새로 채웠다.",
},
premium_chest15= {
	name= "생존자 은닉처 15호",
	description= "공장 정문으로 한 조각씩 들고 나왔다.",
},
premium_chest16= {
	name= "생존자 은닉처 16호",
	description= "아연을 댄 군용 상자. 땜질로 봉했다.",
},
premium_chest17= {
	name= "생존자 은닉처 17호",
	description= "바닥이 이중인 유전 드럼통.",
},
premium_chest18= {
	name= "생존자 은닉처 18호",
	description= "전차 철판으로 용접했다. 다른 철판이 없어서.",
},
premium_chest19= {
	name= "생존자 은닉처 19호",
	description= "지질학자의 짐상자. 표본이 더 좋은 것에 자리를 내주었다.",
},
premium_chest20= {
	name= "생존자 은닉처 20호",
	description= "기상 로켓의 캡슐. 속은 보송보송하다.",
},
premium_chest21= {
	name= "생존자 은닉처 21호",
	description= [[마지막이다. 뚜껑에 "나는 여기까지였다. 당신은 더 갈 것이다".]],
},
miniboss_chest_1= {
	name= "떠돌이의 자루",
	description= "허리를 많이 안 굽히고도 주울 수 있는 건 다 들어 있다.",
},
miniboss_chest_2= {
	name= "약탈자의 가방",
	description= "허리띠로 동여맸다. 주인 물건은 하나도 없다.",
},
miniboss_chest_3= {
	name= "우두머리의 궤짝",
	description= "제 몫, 그리고 남들 몫의 일부.",
},
miniboss_chest_4= {
	name= "병참계의 궤짝",
	description= "서류에 따르면 이건 전부 쥐가 먹었다.",
},
miniboss_chest_5= {
	name= "도적단 금고",
	description= "세 친구에 자물쇠 셋. 열쇠는 모두 한 사람에게서 나왔다.",
},
miniboss_chest_6= {
	name= "두목의 금고",
	description= "한 지방을 통틀어 값나가는 건 다 이리로 흘러왔다.",
},
ny_chest_1= {
	name= "간식 주머니",
	description= "어린이 잔치가 끝나고 시를 외우면 준다.",
},
ny_chest_2= {
	name= "서리 낀 함",
	description= "뚜껑이 얼어붙었다. 경첩에 입김을 불자.",
},
ny_chest_3= {
	name= "얼음 궤짝",
	description= "벽 너머로 시커먼 것이 비친다. 다행히 움직이지는 않는다.",
},
gift_trade_ny2021= {
	name= "도둑맞은 선물",
	description= "산적들이 리본까지는 풀었다. 꼬리표의 이름은 번졌다.",
},
christmas_gift= {
	name= "새해 선물",
	description= "어느 트리 밑에서 몇 해를 기다리고도 아직 귤 냄새가 난다.",
},
christmas_gift2= {
	name= "큰 새해 선물",
	description= "노조가 간부 몫으로 빼 두던 것.",
},
gift2019= {
	name= "종이 크렘린",
	description= "끈 달린 탑. 초콜릿은 맨 밑, 캐러멜 아래에 있다.",
},
gift2019_2= {
	name= "명절 꾸러미",
	description= "직원 한 사람에 하나씩, 서명하고 받을 것.",
},
emba_chest1= {
	name= "표본 용기",
	description= [[딱지에 "흔들지 말 것", 그 밑에 연필로 "진심임".]],
},
emba_chest2= {
	name= "탐사대 상자",
	description= "뿌리가 세 겹으로 감았지만 끝내 못 들어갔다.",
},
emba_ad_box= {
	name= "프로그레스 보급품",
	description= "조직의 말씀을 끝까지 들으면 자물쇠가 열린다.",
},
herb_box= {
	name= "약초꾼의 함",
	description= "열두 칸. 풀 이름 대신 병 이름이 적혀 있다.",
},

-- Tickets, coupons and companions
base_ticket= {
	name= "대상 행렬 승차권",
	description= "짐 있는 승객 1인, 어디서든 가장 가까운 정착지까지. 행렬이 당신을 찾아온다.",
},
ad_tv= {
	name= "켜지는 텔레비전",
	description= "전원도 안 꽂혀 있는데 경품 추첨이 나온다. 깊이 생각하지 말자.",
},
closed_coupon= {
	name= "봉한 쿠폰",
	description= "즉석 복권. 선을 따라 뜯을 것. 꽝이 없다는 게 수상하다.",
},
coupon_10= {
	name= "초록 쿠폰",
	description= "할인은 오래전에 끝났지만 상점이 병뚜껑 열 개에 되사 준다.",
},
coupon_25= {
	name= "파란 쿠폰",
	description= "도장 없으면 무효. 도장이 두 개라 병뚜껑 스물다섯 개 값이다.",
},
coupon_50= {
	name= "빨간 쿠폰",
	description= "뭐든 반값이란다. 상점은 차라리 병뚜껑 쉰 개를 준다.",
},
coupon_90= {
	name= "황금 쿠폰",
	description= "실수로 찍혔고 인쇄공은 잘렸다. 병뚜껑 아흔 개.",
},
raven_cage= {
	name= "새장 속 까마귀",
	description= "빗장 여는 법은 진작 알았다. 당신도 아는지 기다리는 중이다.",
},
pumpkin_pet= {
	name= "살아 있는 호박",
	description= "저 이빨은 누가 새긴 게 아니다. 먹여 주는 이를 굴러서 따라간다.",
},
polar_fox= {
	name= "북극여우",
	description= "소리 없이 다가온다. 숟가락을 세어 보자.",
},
polar_bear= {
	name= "새끼 북극곰",
	description= "아직은 안고 다닐 만하다. 그동안 친해지자.",
},
wolf_lvl1= {
	name= "새끼 늑대",
	description= "온통 발과 식욕이다.",
},
wolf_lvl2= {
	name= "한 살배기 늑대",
	description= "장화 씹기를 그만두고 장화 주인으로 넘어갔다.",
},
wolf_lvl3= {
	name= "젊은 늑대",
	description= "부르면 온다. 마침 그쪽으로 가던 길이면.",
},
wolf_lvl4= {
	name= "다 큰 늑대",
	description= "아무리 먹여도 숲만 바라본다.",
},
wolf_lvl5= {
	name= "노련한 늑대",
	description= "찢어진 귀, 군더더기 없는 몸짓.",
},
wolf_lvl6= {
	name= "무리의 우두머리",
	description= "당신을 제 무리로 여긴다. 영광이다.",
},

-- Things of the seasons
fireworks= {
	name= "폭죽",
	description= "당신이 살아 있고 기분도 좋다는 걸 사방 몇십 리가 알게 된다.",
},
confetti= {
	name= "파티 폭죽",
	description= "5월까지 장화에서 색종이가 나온다.",
},
bengal= {
	name= "스파클러",
	description= "40초짜리 어린 시절. 아무리 바람이 불어도 불을 붙여 준다.",
},
ny_gift_part= {
	name= "반짝이와 리본",
	description= "눈사람 속에 꽉 차 있다. 열 줌이면 선물 하나가 된다.",
},
ny_gift= {
	name= "손수 만든 선물",
	description= "포장이 태반이다. 그래도 정착지에서는 반긴다.",
},
ball_summon1= {
	name= "눈사람 방울",
	description= "안에 눈사람이 있다. 싸움이 나면 밖에 있다.",
},
ball_terem= {
	name= "오두막 스노볼",
	description= "자기 전에 작은 창을 들여다보면 따뜻한 난로 위에서 잔 듯 깨어난다.",
},
bear_ball= {
	name= "곰 방울",
	description= "거인이 심장 대신 품고 있었다. 지니면 얼음머리에게서 더 많이 배운다.",
},
ice_key= {
	name= "얼음 열쇠",
	description= "얼음 요새의 보물 창고를 연다. 그때까지는 소시지를 식혀 준다.",
},
hw_mask_part= {
	name= "가면 조각",
	description= "귀 아니면 코다. 열 개면 이웃을 놀래 줄 얼굴이 된다.",
},
dark_crystal= {
	name= "검은 수정",
	description= "당신이 죽인 괴물을 모두 기억했다가 밤마다 이야기해 준다.",
},
daredevil_skull= {
	name= "무법자의 해골",
	description= "휘발유를 붓고 성냥을 긋자. 오토바이의 나머지는 알아서 온다.",
},
scroll_random= {
	name= "봉인된 두루마리",
	description= "무슨 글이 될지 아직 마음을 안 정했다. 봉인을 뜯으면 정한다.",
},
scroll_wind= {
	name= "순풍의 두루마리",
	description= "소리 내어 읽으면 어느 쪽으로 돌아서든 바람이 등을 민다.",
},
scroll_harvest= {
	name= "풍요의 두루마리",
	description= "당 대회 보고서 같은데, 이건 실현된다.",
},
scroll_return= {
	name= "귀환의 두루마리",
	description= "한 줄이면 가장 가까운 정착지 문 앞이다. 귀는 좀 울린다.",
},
coins= {
	name= "옛 마녀의 동전",
	description= "사신이 거둬들인 옛날 돈. 일대일로 바꿔 준다.",
},
hunter_sign= {
	name= "사냥꾼의 표식",
	description= "괴물 하나에 하나씩 받았다. 저마다 아직 영혼이 붙어 있다.",
},
egg_def1= {
	name= "흰 달걀",
	description= "푹 삶았으니 이제 물들일 차례다. 상인마다 있다.",
},
easter_egg_1= {
	name= "빨간 달걀",
	description= "식탁의 챔피언. 다른 달걀 여섯을 깼다.",
},
easter_egg_2= {
	name= "초록 달걀",
	description= "까진 무릎에 바르는 약으로 물들였다.",
},
easter_egg_3= {
	name= "파란 달걀",
	description= "수탉들이 제가 낳은 것처럼 지킨다.",
},
easter_egg_4= {
	name= "그림 달걀",
	description= "밀랍과 핀으로 일주일. 먹으면 죄받겠지만 먹을 수는 있다.",
},
easter_egg_5= {
	name= "황금 달걀",
	description= "할아버지도 할머니도 못 깼다. 쥐를 조심하자.",
},
emba_mushroom= {
	name= "엠바 버섯",
	description= "어제까지 걸어 다녔다. 주머니를 따로 쓰자.",
},
emba_biomass= {
	name= "생체 물질",
	description= "따뜻하고, 푸르고, 아침마다 조금씩 커진다. 실험실은 얼마든지 받는다.",
},
emba_fuel= {
	name= "바이오 연료",
	description= "어떤 디젤 엔진도 돌아간다. 배기가스에서 버섯국 냄새가 난다.",
},
emba_herbicide= {
	name= "제초제",
	description= "엠바의 수풀이 길을 비켜 주는 유일한 것. 바람을 등지고 설 것.",
},
emba_extractor= {
	name= "추출기",
	description= "기밀 등급이 붙은 고기 분쇄기. 버섯을 넣으면 생체 물질이 나온다.",
},
pump_dumb= {
	name= "호박머리",
	description= "머리에 씨밖에 없다. 사탕 세 개면 이틀 동안 시키는 걸 나른다.",
},
monopolist_elf= {
	name= "독점상 요정",
	description= "이틀이면 뭐든 구해 오고 제 몫은 초콜릿으로 뗀다. 영수증은 바라지 말자.",
},
emba_robot= {
	name= "엠바 로봇",
	description= "금성에서 표본을 모으려고 만들었다. 지금 근무지는 요양지로 여긴다.",
},

-- Money
caps= {
	name= "병뚜껑",
	description= "이제 아무도 안 만드니까 모두가 받는다.",
},
black_ruble= {
	name= "검은 루블",
	description= "정착지 도장을 검댕으로 찍은 옛 지폐. 우랄 서쪽에서 통한다.",
},
iron_nut= {
	name= "쇠너트",
	description= "우랄 공장들의 돈. 위조인지는 볼트에 끼워 보면 안다.",
},
ration_card= {
	name= "배급표",
	description= "시베리아에서는 빵이 되는 것만 믿는다.",
},
halloween_coin= {
	name= "사신의 동전",
	description= "둘씩 짝지어 나오고 늘 차갑다.",
},
halloween_soul= {
	name= "영혼",
	description= "무게는 없고 조금 투덜댄다. 사신이 후하게 쳐준다.",
},
ny_balls= {
	name= "트리 방울",
	description= "하나하나 솜 둥지에 들어 있다. 트리에는 늘 몇 개가 모자란다.",
},
ny_cookie= {
	name= "생강 쿠키",
	description= "먹기엔 너무 귀하다. 겨울의 기적은 이걸로 값을 치른다.",
},
emba_disk= {
	name= "플로피 디스크",
	description= "누군가의 평생을 360킬로바이트씩. 프로그레스가 물건으로 바꿔 준다.",
},
balls= {
	name= "헌 트리 방울",
	description= "오래전에 치운 트리의 것.",
},
snow_sign= {
	name= "눈 표식",
	description= "겨울의 공적에 준다. 7월에도 안 녹는다.",
},

-- Symbols
exp= {
	name= "경험치",
	description= "멍이 빠지고 나면 남는 것.",
},
random_item= {
	name= "무언가",
	description= "보기 전에는 모른다.",
},
fear= {
	name= "공포",
	description= "사신의 가마솥은 이걸로 끓는다.",
},
joy= {
	name= "기쁨",
	description= "제일 귀한 품목. 트리에 불을 켠다.",
},
exp_halloween= {
	name= "사냥꾼의 명성",
	description= "괴물들이 당신 이름으로 새끼를 겁주기 시작했다.",
},
exp_new_year= {
	name= "선행",
	description= "북쪽의 누군가가 장부에 적고 있다.",
},
exp_emba_event= {
	name= "연구",
	description= "탐사대 보고서에 한 장 더.",
},
exp_easter= {
	name= "봄맞이 심부름",
	description= "토끼는 도와준 이를 기억한다.",
},
exp_ally_raven= {
	name= "까마귀의 경험치",
	description= "물론 전부터 다 알던 것이란다.",
},
exp_ally_wolf= {
	name= "늑대의 경험치",
	description= "털 밑에 흉터가 하나 더.",
},
exp_ally_pumpkin= {
	name= "호박의 경험치",
	description= "익어 간다.",
},
exp_ally_polar_fox= {
	name= "북극여우의 경험치",
	description= "갈수록 더 조용히 다가온다.",
},
exp_ally_polar_bear= {
	name= "북극곰의 경험치",
	description= "대부분 어깨로 간다.",
},
rep_olonec= {name= "올로네츠 평판"},
rep_leningrad= {name= "레닌그라드 평판"},
rep_tver= {name= "트베리 평판"},
rep_ryazan= {name= "랴잔 평판"},
rep_tula= {name= "툴라 평판"},
rep_briansk= {name= "브랸스크 평판"},
rep_kiev= {name= "키예프 평판"},
rep_voronej= {name= "보로네시 평판"},
rep_rostov= {name= "로스토프 평판"},
rep_arzamas= {name= "아르자마스 평판"},
rep_izhevsk= {name= "이젭스크 평판"},
rep_chelyabinsk= {name= "첼랴빈스크 평판"},
rep_sverdlovsk= {name= "스베르들롭스크 평판"},
rep_magnitogorsk= {name= "마그니토고르스크 평판"},
rep_tymen= {name= "튜멘 평판"},
rep_surgut= {name= "수르구트 평판"},
rep_kurgan= {name= "쿠르간 평판"},
rep_omsk= {name= "옴스크 평판"},
rep_novosibirsk= {name= "노보시비르스크 평판"},
rep_krasnoyarsk= {name= "크라스노야르스크 평판"},
rep_irkutsk= {name= "이르쿠츠크 평판"},
}
