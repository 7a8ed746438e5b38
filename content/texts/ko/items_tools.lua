return {
-- What is done with tools, fires and machines, and what becomes of them
handiwork= {
	takeApart= "분해",
	confirmApart= "분해할까? 다시 맞출 수는 없다.",
	unravel= "풀기",
	tear= "찢기",
	clean= "녹 벗기기",
	wash= "옷 빨기",
	sharpen= "갈기",
	charge= "충전",
	pedal= "페달로 충전",
	squeeze= "손으로 충전",
	newBatteries= "전지 교체",
	swapBattery= "배터리 교체",
	refuel= "연료 넣기",
	drain= "연료 빼기",
	blast= "바위 폭파",
	stunFish= "물고기 기절시키기",
	rubFire= "비벼서 불 내기",
	kindle= "불붙이기",
	feed= "장작 넣기",
	feedCoal= "석탄 넣기",
	feedFlame= "불길 먹이기",
	smelt= "채우고 불붙이기",
	tap= "쇠 꺼내기",
	filter= "물 정화",
	newCharcoal= "속 갈아 넣기",
	build= "짓기",
	built= "완공",
	smelted= "제련 끝",
	wentOut= "꺼졌음",
	ranDry= "연료 떨어짐",
	ranFlat= "방전됨",
	clogged= "막혔음",
	damagedVehicle= "갈 만큼 갔다. 부품과 끈기가 있으면 더 간다.",
	brokenTool= "버리기엔 아깝다. 아직 고칠 수 있다.",
	flatLight= "깜빡이지도 않는다. 등은 멀쩡하고 충전만 하면 된다.",
	flatWelder= "용접봉이 들러붙기만 한다. 새 배터리나 발전기가 필요하다.",
},

-- Any tool of a kind
knife_tag= "칼",
axe_tag= "도끼",
blade_tag= "칼이나 도끼",
firearm_tag= "총",
shovel_tag= "삽",
needle_tag= "바늘",
pan_tag= "냄비",
anvil_tag= "모루",
fire_source= "불 피울 도구",
power_tag= "전원",
fishing_rod_tag= "낚싯대",
spirits_tag= "술",
smoke_tag= "담배",
seed_tag= "씨앗",
meat_can_tag= "고기 통조림",
hw_mask_tag= "가면",

-- Materials and parts
wood= {
	name= "장작",
	description= "온기, 벽, 그리고 온갖 연장의 절반.",
},
flint= {
	name= "부싯돌",
	description= "깨면 날이 서고 불꽃이 튄다. 인류는 꽤 오래 그걸로 살았다.",
},
stone= {
	name= "돌",
	description= "전쟁이 늘려 준 몇 안 되는 것.",
},
clay= {
	name= "점토",
	description= "장화에 붙고 삽에 붙고, 운이 좋으면 점토끼리도 붙는다.",
},
sand= {
	name= "모래",
	description= "회반죽에, 유리에, 여과기에. 나머지는 음식에 들어간다.",
},
coal= {
	name= "석탄",
	description= "타기를 오래 기다린 숲.",
},
ash= {
	name= "재",
	description= "잿물도 유리도 초석도 어제의 불에서 시작한다.",
},
resin= {
	name= "송진",
	description= "소나무는 이걸로 상처를 막는다. 물 새는 나룻배에도 듣는다.",
},
string= {
	name= "실",
	description= "단추에, 돛에, 살갗에.",
},
rope= {
	name= "밧줄",
	description= "아무리 있어도 모자란다.",
},
trapie= {
	name= "헝겊",
	description= "한때 셔츠, 곧 붕대.",
},
rags2= {
	name= "옷감",
	description= "구멍 하나 없는 통짜. 자르기가 아깝다.",
},
bresent= {
	name= "방수포",
	description= "혼자서도 서 있고 비를 안 들인다.",
},
animal_skin= {
	name= "생가죽",
	description= "무두질해야 한다. 빨리.",
},
boiled_skin= {
	name= "삶은 가죽",
	description= "합판처럼 뻣뻣하지만 냄새는 멎었다.",
},
prepared_skin= {
	name= "가죽",
	description= "장화, 허리띠, 갑옷.",
},
bone= {
	name= "뼈",
	description= "바늘, 아교, 국물.",
},
chitin= {
	name= "키틴",
	description= "송아지만 한 벌레에서 나온 판. 쇠보다 가볍고 별로 무르지 않다.",
},
wax= {
	name= "밀랍",
	description= "꿀과 교회 냄새가 난다. 벌들은 반대했다.",
},
bee_queen_head= {
	name= "여왕벌 머리",
	description= "눈이 다섯, 모두 당신을 기억한다. 매입상이 후하게 쳐준다.",
},
scrap_metal= {
	name= "고철",
},
x_can= {
	name= "빈 깡통",
	description= "핥은 듯 깨끗하다. 잔도 등잔도 냄비도 된다.",
},
lead= {
	name= "납",
	description= "모진 시절의 무른 금속.",
},
copper= {
	name= "구리",
	description= "벽에서 미터 단위로 뽑았다.",
},
iron= {
	name= "철",
	description= "무겁고 정직하고, 불 속에서는 욱한다.",
},
aluminium= {
	name= "알루미늄",
	description= "비행기와 식당 숟가락의 금속.",
},
steel= {
	name= "강철",
	description= "학교 나온 철.",
},
titan_ore= {
	name= "티타늄 광석",
	description= "무겁고 검은 돌. 웬만한 불에는 눈도 깜짝 않는다.",
},
titan= {
	name= "티타늄",
	description= "잠수함이 됐고, 공장 정문을 몰래 빠져나와 텃밭 삽도 됐다.",
},
gold= {
	name= "금",
	description= "먹을 수도 날을 세울 수도 없는데, 여전히 이것 때문에 사람을 죽인다.",
},
metal_plate= {
	name= "철판",
	description= "지붕이든 문이든 갑옷이든, 어쨌든 천둥소리가 난다.",
},
armortile= {
	name= "장갑판",
	description= "움푹한 자국이 하나 있다. 누군가는 몹시 고마웠을 것이다.",
},
nail= {
	name= "못",
	description= "펴면 새것이다.",
},
screw= {
	name= "나사",
	description= "하나씩 쓸모가 생긴다.",
},
provoloka= {
	name= "철사",
	description= "남은 것들을 붙들어 맨다.",
},
water_pipe= {
	name= "수도관",
	description= "겉은 녹슬고 속은 멀쩡하다. 여기 사람들처럼.",
},
tape= {
	name= "절연 테이프",
	description= "파랗다. 뭐든 고친다.",
},
sandpaper= {
	name= "사포",
	description= "녹과 거스러미와 지문을 벗긴다.",
},
bone_glue= {
	name= "아교",
	description= "죽음처럼 놓지 않고 냄새도 비슷하다.",
},
glue_tube= {
	name= "튜브 접착제",
	description= "바르고 15분 기다렸다 꽉 누를 것. 환기할 것.",
},
rubber= {
	name= "고무",
	description= "갈 데 없는 타이어에서 잘라 냈다.",
},
rubber_part= {
	name= "패킹",
	description= "당신과 기름 웅덩이 사이의 1코페이카짜리 고무.",
},
electrodes= {
	name= "용접봉",
	description= "마른 데 두고, 불꽃은 쳐다보지 말 것.",
},
glass= {
	name= "유리",
	description= "손가락 조심.",
},
brick= {
	name= "벽돌",
	description= "집은 사라졌는데 벽돌은 새것 같다.",
},
firebrick= {
	name= "내화 벽돌",
	description= "희끄무레하고 무겁고, 1500도에도 태연하다.",
},
cement= {
	name= "시멘트",
	description= "어쩐 일로 젖지도 도둑맞지도 않은 한 포대.",
},
sulfur= {
	name= "유황",
	description= "노랗고, 구리고, 앞날이 밝다.",
},
saltpeter= {
	name= "초석",
	description= "예전에는 텃밭 농부들도 찾았다.",
},
gunpowder= {
	name= "화약",
	description= "물은 멀리. 불도 멀리. 남의 손도 멀리.",
},
plastic_explosives= {
	name= "플라스틱 폭약",
	description= "퍼티처럼 주무르면 된다. 창틀에는 쓰지 말 것.",
},
oil= {
	name= "기계유",
	description= "삐걱대는 것은 다 이걸 달라는 소리다.",
},
sulfuric_acid= {
	name= "황산",
	description= "물에 산을 부을 것. 거꾸로는 안 된다. 학교에서 배워 남은 건 그것 하나다.",
},
washing_powder= {
	name= "가루비누",
	description= "기름때와 피와 낙진 일부를 뺀다.",
},
tanning_solution= {
	name= "무두질액",
	description= "나무껍질과 잿물. 봄까지 손이 갈색이겠다.",
},
poison= {
	name= "독",
	description= "병에 딱지를 붙이자. 그리고 하나 더 붙이자.",
},
cartridge_d4= {
	name= "탄피",
	description= "한 번 할 말을 했지만 달래면 또 한다.",
},
capsule= {
	name= "뇌관",
	description= "탄약에서 제일 작고 제일 구하기 힘든 부분.",
},
weapons_parts= {
	name= "총기 부품",
},
gasmask_filter= {
	name= "방독면 필터",
	description= "숨을 들이쉬자. 좋다. 방금 그게 필터였다.",
},
cable= {
	name= "전선",
	description= "이제 아무것도 흐르지 않는다.",
},
coil= {
	name= "코일",
	description= "작은 것 하나가 없어서 큰 기계가 논다.",
},
electronic_part= {
	name= "회로 기판",
	description= "푸르고, 똑똑하고, 죽었다.",
},
capacitor= {
	name= "축전기",
	description= "오이지 병만 하고 앙심을 몇 주씩 품는다. 양쪽 끝을 같이 잡지 말 것.",
},
batteryaaa= {
	name= "전지",
	description= "핥아 보자. 아직 살아 있다.",
},
accumulator= {
	name= "자동차 배터리",
	description= "12볼트, 12킬로그램.",
},
accumulator_discharged= {
	name= "자동차 배터리(방전됨)",
	description= "멀쩡하지만 비었다. 발전기, 아니면 페달 네 시간.",
},
accumulator_broken= {
	name= "죽은 자동차 배터리",
	description= "극판이 말랐다. 새 황산을 넣으면 깨어날지도 모른다. 아니면 그냥 납 상자다.",
},
nuclear_battery= {
	name= "원자력 전지",
	description= "북극 등대에서 나왔다. 늘 따뜻하다. 걱정해야 맞다.",
},
electro_motor= {
	name= "전동기",
	description= "세탁기에서 나왔다. 손으로 돌리면 전기를 돌려준다.",
},
electro_motor_big= {
	name= "대형 전동기",
	description= "승강기를 9층까지 끌던 것. 이제는 당신이 끈다.",
},
electro_engine= {
	name= "견인 전동기",
	description= "전선에 안 매인 트롤리버스의 힘.",
},
bicycle_part= {
	name= "자전거 부품",
	description= "체인, 톱니, 구슬 하나 모자란 베어링.",
},
moto_part= {
	name= "오토바이 부품",
	description= "줄칼만 있으면 어느 차종에나 맞는다.",
},
auto_part= {
	name= "자동차 부품",
	description= "3년씩 줄 서서 사던 것들이 이제 길가에 널렸다.",
},
spark_plug= {
	name= "점화 플러그",
	description= "달구고, 긁고, 욕할 것. 그 순서대로.",
},
tire= {
	name= "타이어",
	description= "거의 대머리지만 바람은 안 샌다.",
},
small_engine= {
	name= "소형 엔진",
	description= "2행정 5마력, 열한 번째 당기면 걸린다.",
},
car_engine= {
	name= "자동차 엔진",
	description= "4기통. 좋은 날에는 네 개가 다 돈다.",
},
diesel_engine= {
	name= "디젤 엔진",
	description= "반 톤이 넘는 무쇠 덩이. 등유를 줘도 돌아간다.",
},
gas= {
	name= "휘발유",
	description= "이제 아무도 만들지 않는다. 밀리리터로 센다.",
},
diesel= {
	name= "경유",
	description= "큰 트럭들이 마시는 것. 소매에서 냄새가 안 빠진다.",
},

-- Tools
can_opener= {
	name= "통조림 따개",
	description= "문명이 남긴 최고의 것을 여는 열쇠.",
},
flint_knife= {
	name= "부싯돌 칼",
	description= "시장에서 제일 오래된 모델.",
},
kitchen_knife= {
	name= "부엌칼",
	description= "양파를 그리워한다.",
},
knife= {
	name= "칼",
	description= "빵과 밧줄과 말다툼을 자른다.",
},
knife2= {
	name= "사냥칼",
	description= "번호가 새겨져 있고 한때는 허가증이 필요했다. 날을 갈지 않고도 엘크 가죽을 벗긴다.",
},
steel_knife= {
	name= "강철 칼",
	description= "트럭 스프링으로 벼렸다. 팔뚝 털이 밀린다.",
},
titan_knife= {
	name= "티타늄 칼",
	description= "무게도 없고 녹도 안 슬고 대물림된다.",
},
flint_axe= {
	name= "부싯돌 도끼",
	description= "돌, 막대, 인내심.",
},
axe_rust= {
	name= "녹슨 도끼",
	description= "찍기보다 씹는다. 녹 밑의 쇠는 쓸 만하다.",
},
axe= {
	name= "도끼",
	description= "장작에, 문에, 첫인상에.",
},
steel_axe= {
	name= "강철 도끼",
	description= "걸음도 늦추지 않고 자작나무를 지나간다.",
},
titan_axe= {
	name= "티타늄 도끼",
	description= "날이 무뎌지기 전에 숲이 바닥난다.",
},
chainsaw= {
	name= "엔진톱",
	description= "아침나절에 겨울 땔감 끝. 온 동네가 당신 위치를 안다.",
},
hacksaw= {
	name= "쇠톱",
	description= "어떤 자물쇠든 시간문제다.",
},
steel_hacksaw= {
	name= "담금질한 쇠톱",
	description= "창살을 끽소리도 거의 없이 지나간다.",
},
wood_shovel= {
	name= "나무 삽",
	description= "맨손보다는 낫다. 오래는 아니고.",
},
shovel= {
	name= "삽",
	description= "텃밭도 무덤도 똑같이 판다.",
},
steel_shovel= {
	name= "강철 삽",
	description= "뿌리도 언 땅도 휘지 않고 자른다.",
},
pickaxe= {
	name= "곡괭이",
	description= "산에는 허리 튼튼한 사람 몫의 석탄이 있다.",
},
breakage= {
	name= "쇠지레",
	description= "연방의 모든 문에 맞는 열쇠 하나.",
},
titan_breakage= {
	name= "티타늄 쇠지레",
	description= "무게는 절반, 휘는 건 늘 문 쪽이다.",
},
explosive_pack= {
	name= "발파용 화약",
	description= "마분지, 화약, 짧은 심지. 채석공과 성질 급한 낚시꾼용.",
},
stone_hammer= {
	name= "돌망치",
	description= "못을 때리는 횟수가 엄지 때리는 횟수와 비슷하다.",
},
hammer= {
	name= "망치",
	description= "노력하면 세상 모든 게 못이다.",
},
instruments_kit= {
	name= "공구함",
	description= "렌치가 다 있다. 필요한 것만 빼고.",
},
tools_kit= {
	name= "만능 공구함",
	description= "칼, 톱, 지렛대, 송곳, 렌치가 저마다 고리에 꽂혀 있다.",
},
titan_tools_kit= {
	name= "티타늄 공구함",
	description= "우주 정거장용이다. 불시착에 대비해 도끼와 삽까지 있다.",
},
rail_anvil= {
	name= "간이 모루",
	description= "그루터기 위의 고철 덩이. 소리는 엉터리지만 견딘다.",
},
anvil= {
	name= "모루",
	description= "30킬로그램짜리 평정심.",
},
bone_needle= {
	name= "뼈바늘",
	description= "굵고 뭉툭하고 4만 년째 현역.",
},
sewing= {
	name= "바늘과 골무",
	description= "바지도 꿰매고 사람도 꿰맨다.",
},
instruments_kit2= {
	name= "반짇고리",
	description= "과자 깡통이다. 늘 그렇듯 과자는 없다.",
},
tin_pot= {
	name= "깡통 냄비",
	description= "1인분이 들어가고 스무 번이면 구멍 난다.",
},
clay_pot= {
	name= "질그릇",
	description= "삐딱하지만 죽 끓이는 데는 상관없다.",
},
pan= {
	name= "냄비",
	description= "법랑에 양귀비꽃 무늬. 누군가의 결혼 선물이었다.",
},
cauldron= {
	name= "가마솥",
	description= "무쇠다. 손주들도 여기다 밥을 지을 것이다. 손주가 있다면.",
},
chem_set= {
	name= "간이 화학 도구",
	description= "병, 호스, 버너 대신 깡통. 바람을 등지고 설 것.",
},
instruments_kit3= {
	name= "화학 도구함",
	description= "진짜 눈금이 있는 플라스크. 이제 얼마만큼 터졌는지 알 수 있다.",
},
ember= {
	name= "불씨",
	description= "물집 두 개 값이다. 서두르면 불 하나를 피운다.",
},
tinder_box= {
	name= "부시통",
	description= "불꽃 열 번, 불 한 번, 욕 다섯 번.",
},
fire_matches= {
	name= "성냥",
	description= "세어 두자.",
},
lighter= {
	name= "라이터",
	description= "엄지 한 번에 불꽃 하나.",
},
lighter2_fuel= {
	name= "휘발유 라이터",
	description= "찰칵, 불이다. 휘발유로 도는 작은 기적.",
},
primus= {
	name= "버너",
	description= "배낭에 들어가는 부엌. 펌프질하고, 구멍 뚫고, 눈썹은 멀리.",
},
primus_off= {
	name= "버너(연료 없음)",
	description= "휘발유 1리터면 다시 쉭쉭댄다.",
},
blowtorch= {
	name= "토치램프",
	description= "으르렁대며 파란 불을 뿜고 웬만한 건 다 녹인다.",
},
welder= {
	name= "용접기",
	description= "붙을 생각 없던 것들을 붙인다. 자동차 배터리 하나로 이음매 스물다섯 개.",
},
pedal_generator= {
	name= "페달 발전기",
	description= "먹은 죽을 전기로 바꾼다. 환율은 나쁘다.",
},
generator_fuel= {
	name= "발전기",
	description= "덜덜대고 구리고, 옛 삶을 220볼트로 내준다.",
},
generator= {
	name= "발전기(연료 없음)",
	description= "휘발유 5리터와 기름 조금을 바란다.",
},
motor_pump= {
	name= "동력 펌프",
	description= "한쪽으로 늪을 빨아들여 다른 쪽으로 마실 물을 내준다.",
},
fishing_rod1= {
	name= "개암나무 낚싯대",
	description= "회초리, 실, 가시. 물고기도 예전만 못하다.",
},
fishing_rod2= {
	name= "낚싯대",
	description= "주로 물가에 앉아 있으려고 쓴다.",
},
fishing_rod3= {
	name= "루어 낚싯대",
	description= "이빨 있는 놈들이 사는 강 한복판까지 날아간다.",
},
whetstone= {
	name= "숫돌",
	description= "침을 뱉고 천천히. 칼이나 도끼에 목숨을 조금 돌려준다.",
},
repair_kit_weapon= {
	name= "총기 수리 도구",
	description= "스프링, 핀, 기름통. 무기 하나 몫이다.",
},
repair_kit_transport= {
	name= "차량 수리 도구",
	description= "보통 고장 나는 건 한 상자에 다 있다. 차 한 대 몫이다.",
},
sleeping_bag= {
	name= "침낭",
	description= "솜이 들었고 아직 기타 반주에 부르던 노래 냄새가 난다.",
},
tent= {
	name= "천막",
	description= "들고 다니는 지붕. 비 올 때 천을 만지지 말 것.",
},

-- Lights
torch= {
	name= "횃불",
	description= "하룻밤 타고 일주일 연기를 낸다.",
},
candle= {
	name= "양초",
	description= "식탁 하나만큼의 세상을 비춘다.",
},
oil_lamp= {
	name= "남포등",
	description= "기름 냄새 나는 건 뭐든 태우고 바람도 개의치 않는다.",
},
oil_lamp_off= {
	name= "남포등(연료 없음)",
	description= "기름 한 잔과 새 심지가 필요하다.",
},
flashlight= {
	name= "일회용 손전등",
	description= "전지를 아예 봉했다. 전지가 죽으면 나머지도 죽는다.",
},
flashlight1= {
	name= "악력 손전등",
	description= "전지 말고 손목만 있으면 된다. 딱정벌레처럼 윙윙댄다.",
},
flashlight2= {
	name= "휴대용 손전등",
	description= "이불 속에서 책 읽으라고 만든 것.",
},
flashlight3= {
	name= "자랴 손전등",
	description= "꺼지면 무릎에 대고 두드릴 것.",
},
flashlight4= {
	name= "광부의 등",
	description= "보는 쪽을 비추고 두 손은 전리품 들라고 남겨 준다.",
},
flashlight5= {
	name= "군용 손전등",
	description= "물과 서리와 주임원사를 견딘다.",
},
flashlight6= {
	name= "탐조등",
	description= "자동차 배터리로 켠다. 이 앞에서는 지하실도 비밀이 없다.",
},
flashlight7= {
	name= "실험실 등",
	description= "차갑고 고른 빛. 안 봤으면 했던 것까지 보여 준다.",
},
flashlight_gold= {
	name= "황금 손전등",
	description= "50년 근속 기념이라고 새겼다. 값진 것들이 빛 속으로 기어드는 것 같다.",
},
haunted_lantern= {
	name= "유령 든 등불",
	description= "속에 누가 산다. 뼈를 좋아하고 뭐가 어디 숨었는지 안다.",
},
ny_lamp= {
	name= "새해 등불",
	description= "이 불빛에서는 어떤 폐허도 손님을 기다리는 집 같다.",
},

-- Vehicles
cart= {
	name= "외바퀴 수레",
	description= "바퀴 하나, 손잡이 둘, 그리고 허리의 휴가.",
},
telega= {
	name= "수레",
	description= "살림 하나가 다 실린다. 말은 누굴까.",
},
bicycle= {
	name= "자전거",
	description= "조용하고 기름도 안 찾고 종은 아직 울린다.",
},
bicycle_cart= {
	name= "수레 자전거",
	description= "내리막에서는 뒤의 수레가 추월하려 든다.",
},
raft= {
	name= "뗏목",
	description= "통나무, 밧줄, 희망. 나머지는 강이 한다.",
},
rowboat= {
	name= "노 젓는 배",
	description= "타르를 발라 물이 거의 안 샌다. 물 퍼낼 깡통을 챙기자.",
},
motorboat= {
	name= "모터보트",
	description= "강에는 구덩이도 검문소도 없다.",
},
motocart= {
	name= "동력 수레",
	description= "엔진은 얻고 브레이크는 못 얻은 수레.",
},
moto= {
	name= "오토바이",
	description= "마을의 자랑. 소가 지나간 데는 다 지나간다.",
},
chopper= {
	name= "초퍼",
	description= "다리 사이에 자동차 엔진. 두 도시 앞에서도 들린다.",
},
classic_mobile= {
	name= "차고표 자동차",
	description= "부품끼리 다 초면이다. 그래도 달린다.",
},
vaz2101= {
	name= "VAZ-2101",
	description= "누군가 9년 동안 돈을 모아 샀다. 도로로만 다니자.",
},
uaz= {
	name= "UAZ",
	description= "다른 차는 가 보지도 못할 진창까지 가서 빠진다.",
},
gaz24= {
	name= "GAZ-24",
	description= "바퀴 달린 소파. 트렁크에서 살아도 된다.",
},
uaz452= {
	name= "UAZ 승합차",
	description= "식빵 모양이고 공기 저항도 식빵만 하다. 1톤 가까이를 어디로든 싣고 간다.",
},
gaz24_black= {
	name= "검은 볼가",
	description= "커튼, 전화, 8기통. 늑대도 길을 비킨다.",
},
electro_mobile= {
	name= "전기차",
	description= "조용하고 주유할 일도 없다. 좌석 밑에 뭐가 있는지는 생각 말자.",
},
gaz66= {
	name= "GAZ-66",
	description= "도로를 참고 의견쯤으로 여기는 군용 트럭.",
},
zil130= {
	name= "ZIL-130",
	description= "파란 운전석, 흰 코. 온 나라의 짐을 날랐고 당신 짐 실을 자리도 있다.",
},
kamaz= {
	name= "카마즈",
	description= "한 번에 8톤. 이사가 한 번에 끝난다.",
},
kraz255= {
	name= "KrAZ-255",
	description= "가슴까지 오는 바퀴 여섯에 나무 운전석. 늪이 길을 내준다.",
},
bav485= {
	name= "BAV 수륙 양용차",
	description= "물가에서 멈추지 않는 트럭.",
},
belaz= {
	name= "벨라즈",
	description= "운전대까지 사다리로 오른다. 1킬로미터에 1리터, 등 뒤에 40톤.",
},
bardak= {
	name= "BRDM 정찰차",
	description= "철갑을 둘렀고, 빠르고, 헤엄도 친다. 세상은 틈새로 본다.",
},
t72= {
	name= "T-72",
	description= "포는 막혔지만 숲은 이제 장애물이 아니다.",
},
mi8= {
	name= "Mi-8",
	description= "위에서 보면 나라가 멀쩡해 보인다.",
},
mi24= {
	name= "Mi-24",
	description= "경유를 태우는 가장 빠른 방법.",
},
bardak_parts= {
	name= "정찰차 부품",
	description= "초록색에 기름칠, 군용 종이에 싸여 있다.",
},
t72_parts= {
	name= "전차 부품",
	description= "제일 작은 것도 둘이 들어야 한다.",
},
mi24_parts= {
	name= "헬기 부품",
	description= "하나하나 이력부가 딸려 있다. 조립하고 남으면 안 된다.",
},
rover= {
	name= "월면차",
	description= "한 번도 날지 못한 예비기. 느리고, 햇빛을 먹고, 구덩이가 제집 같다.",
},
polar_atv= {
	name= "극지 설상차",
	description= "크고 말랑한 타이어로 구르고, 눈이 와야 제대로 깨어난다.",
},
daredevil= {
	name= "무법자",
	description= "해골을 전조등으로 단 오토바이. 해골이 속도를 즐긴다.",
},
vintage_car= {
	name= "골동품 자동차",
	description= "크롬, 가죽, 발판. 전쟁 두 번과 모든 주인보다 오래 살았다.",
},
ny_oven_vehicle= {
	name= "달리는 난로",
	description= "마법으로 간다. 1킬로미터에 장작 하나. 요리도 되고 잠도 잔다.",
},
hw_wings= {
	name= "박쥐 날개",
	description= "어깨에 메면 나머지는 알아서 한다. 짐은 가볍게.",
},
magic_carpet= {
	name= "하늘을 나는 양탄자",
	description= "30년 동안 벽에 걸려 있으면서 아무한테도 티를 안 냈다.",
},
hw_ship= {
	name= "하늘을 나는 배",
	description= "선원들은 죽은 지 오래인데 아직 당직을 선다.",
},

-- Wrecks
broken_moto= {
	name= "버려진 오토바이",
	description= "열쇠가 꽂힌 채 도랑에 누워 있다. 타던 사람은 걸어서 멀리 못 갔다.",
},
broken_vaz2101= {
	name= "버려진 지굴리",
	description= "지붕 위에 별장까지 못 간 모종이 실려 있다.",
},
broken_uaz= {
	name= "버려진 UAZ",
	description= "자작나무가 보닛을 뚫고 자랐다. 뼈대는 멀쩡하다.",
},
broken_gaz24= {
	name= "버려진 볼가",
	description= "요금기가 아직 3루블 40코페이카다.",
},
broken_uaz452= {
	name= "버려진 승합차",
	description= "옆구리에 붉은 십자가, 들것은 없다.",
},
broken_gaz24_black= {
	name= "버려진 검은 볼가",
	description= "타고 있던 이는 대피소가 어디인지 알았다. 다만 늦었다.",
},
broken_gaz66= {
	name= "버려진 GAZ-66",
	description= "행렬에서 뒤처졌고, 그래서 남은 게 있다.",
},
broken_zil130= {
	name= "버려진 ZIL",
	description= [[옆면에 "빵"이라고 적혀 있다. 먼저 확인한 사람들이 있다.]],
},
broken_kamaz= {
	name= "버려진 카마즈",
	description= "운전석이 앞으로 젖혀져 있다. 운전사는 금방 끝낼 셈이었다.",
},
broken_kraz255= {
	name= "버려진 KrAZ",
	description= "차축까지 가라앉아 서두르지 않는다.",
},
broken_bardak= {
	name= "버려진 정찰차",
	description= "방사능을 재러 갔다가, 쟀다.",
},
broken_t72= {
	name= "버려진 전차",
	description= "해치가 안에서 잠겨 있다. 토치램프가 필요하다.",
},
broken_mi24= {
	name= "추락한 헬기",
	description= "회전 날개가 버들가지처럼 땅까지 늘어졌다.",
},

-- Fires and buildings
fireplace= {
	name= "모닥불",
	description= "빛과 온기, 그리고 따뜻한 한 끼.",
},
a_oven= {
	name= "난로",
	description= "덥히고, 익히고, 말리고, 말이 없다.",
},
a_oven_on= {
	name= "불 땐 난로",
	description= "장작 셋이면 하루 낮밤이 따뜻하다.",
},
forge= {
	name= "대장간",
	description= "망치, 모루, 인내심.",
},
forge_on= {
	name= "불 땐 대장간",
	description= "숯이 하얗게 달았다. 식기 전에 두드리자.",
},
forge_of_ignat= {
	name= "이그나트의 대장간",
},
blast_furnace= {
	name= "용광로",
	description= "고철과 석탄을 넣으면 하루 뒤 강철을 돌려준다.",
},
blast_furnace_work= {
	name= "용광로: 제련 중",
},
blast_furnace_done= {
	name= "용광로: 제련 완료",
},
arc_furnace= {
	name= "아크로",
	description= "벽돌 항아리 속에 길들인 번개. 티타늄을 녹이는 건 이것뿐이다.",
},
hovel= {
	name= "움막",
	description= "장대와 가문비 가지. 이슬과 웬만한 별은 막아 준다.",
},
pithouse= {
	name= "움집",
	description= "지붕 있는 구덩이. 안 습하고, 비좁고, 길에서는 안 보인다.",
},
abandoned_house= {
	name= "버려진 집",
	description= "달력은 8월에서 멈췄다. 지붕 절반은 아직 제구실을 한다.",
},
home_lvl1= {
	name= "오두막",
	description= "지붕, 문, 그리고 사람 오는 쪽으로 난 창.",
},
wood_house= {
	name= "통나무집",
	description= "벽 넷에 난로 하나. 떠나기가 싫어진다.",
},
brick_house= {
	name= "벽돌집",
	description= "이렇게 짓는 사람은 늙을 작정이다.",
},
fallout_shelter= {
	name= "방공호",
	description= "콘크리트, 납, 필터. 여기서는 계수기가 조용하다. 좀 늦었지만 내 것이다.",
},
plank_bed= {
	name= "널침상",
	description= "딱딱하지만 기어다니는 것들보다 반 미터 위다.",
},
spring_bed= {
	name= "스프링 침대",
	description= "그물 침대처럼 꺼지고 집처럼 삐걱댄다.",
},
basement= {
	name= "지하 저장고",
	description= "어떤 자물쇠보다 추위가 물건을 잘 지킨다.",
},
ice_house= {
	name= "얼음 창고",
	description= "이 밑은 일 년 내내 2월이다. 고기가 다섯 배 오래간다.",
},
well= {
	name= "우물",
	description= "집 가까이에 내 물이 있다. 끓여 마시자. 이보다 못하게 시작한 마을도 많다.",
},
water_purifier= {
	name= "물 정화기",
	description= "모래, 숯, 천. 위로는 늪이 들어가 아래로 이슬이 나온다.",
},
water_purifier_off= {
	name= "물 정화기(막힘)",
	description= "이제 똑똑 떨어지기만 한다. 숯과 모래를 갈 때다.",
},
greenhouse= {
	name= "온실",
	description= "흐린 유리 너머는 늘 5월이다.",
},
a_workbench= {
	name= "작업대",
	description= "바이스, 톱, 그리고 연장마다 못 하나. 이제 풀숲에서 잃어버릴 일이 없다.",
},
chem_reactor= {
	name= "화학 반응기",
	description= "석탄으로 휘발유를, 주정으로 고무를 만든다. 압력계를 보자.",
},
wind_generator= {
	name= "풍력 발전기",
	description= "아직도 물건을 대 주는 거래처는 바람뿐이다.",
},
isotope_generator= {
	name= "동위 원소 발전기",
	description= "소음도 연료도 없이 30년 치 전기. 둘레에 쌓인 눈이 녹는다.",
},
a_chemistry_station= {
	name= "화학 실험대",
	description= "환기 장치, 전기 증류기, 그리고 세계 지도 모양으로 삭은 상판.",
},
}
