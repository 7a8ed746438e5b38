return {
-- Melee weapons and crossbows
stake= {
	name= "말뚝",
	description= "끝을 뾰족하게 깎은 장대. 이빨을 저쪽 끝에 잡아 둔다.",
},
nail_club= {
	name= "못 몽둥이",
	description= "식탁 다리에 못 한 줌. 솜씨는 서툴러도 할 말은 전해진다.",
},
custom_spear= {
	name= "수제 창",
	description= "대걸레 자루에 철사로 동여맨 양철 날. 대걸레가 이렇게 대접받은 적이 없다.",
},
racer_bat= {
	name= "폭주족 배트",
	description= "경기 규칙을 아는 이는 여기 없다. 길 위의 패거리들은 몰라도 잘만 휘두른다.",
},
mlp= {
	name= "야전삽",
	description= "세 변을 갈아 놓았다. 교범에는 땅 파는 얘기뿐이다.",
},
iron_spear= {
	name= "멧돼지창",
	description= "가로대는 멧돼지가 자루를 타고 당신에게 오지 말라고 있다.",
},
shashka= {
	name= "카자크 군도",
	description= "소파 위 양탄자에 70년을 걸려 있었는데 아직도 면도가 된다.",
},
chitin_spear= {
	name= "키틴 창",
	description= "물푸레나무 자루에 병정개미 턱을 달았다. 들어가기는 쉽고 나오기는 어렵다.",
},
berdish= {
	name= "바르디슈",
	description= "교과서 그림을 베껴 트럭 판스프링으로 벼렸다. 넓은 자리를 좋아한다.",
},
steel_spear= {
	name= "강철 창",
	description= "2미터짜리 담금질한 논리. 차 문과 그 뒤에 숨은 사람을 함께 꿰뚫는다.",
},
shock_mace= {
	name= "전기 철퇴",
	description= "티타늄 자루에 노면전차 축전기를 달았다. 파란 테이프 감은 데를 쥘 것.",
},
crossbow= {
	name= "석궁",
	description= "널빤지, 양철 조각, 빨랫줄. 조용하다. 그게 어딘가.",
},
crossbow2= {
	name= "사냥 석궁",
	description= "자동차 스프링으로 만든 활대. 숲을 깨우지 않고 엘크를 눕힌다.",
},
crossbow3= {
	name= "전투 석궁",
	description= "도르래, 강철 줄, 권양기. 철모는 화살을 조금 늦출 뿐이다.",
},

-- Firearms
pm= {
	name= "마카로프",
	description= "여덟 발이 들고 병도 딴다. 동네 순경마다 차고 있었다.",
},
nagant= {
	name= "나강 리볼버",
	description= "차르보다, 혁명보다, 이제는 세상 모두보다 오래 살았다.",
},
tt= {
	name= "TT 권총",
	description= "안전장치도 없고, 솜옷이라고 봐주지도 않는다.",
},
mauser= {
	name= "마우저",
	description= "은패가 붙은 정치위원의 권총. 새겨진 이름은 두 번이나 줄로 밀어 없앴다.",
},
aps= {
	name= "스테치킨",
	description= "자기가 기관총인 줄 아는 권총. 숨 한 번에 스무 발이 나간다.",
},
armorpiercer= {
	name= "관통 권총",
	description= "권총에 소총탄을 넣었다. 손목은 익숙해져도 갑옷은 못 버틴다.",
},
homemade_rifle= {
	name= "파이프 산탄총",
	description= "파이프 둘에 못 하나. 쏠 때는 얼굴을 돌리자.",
},
izh= {
	name= "IZh 산탄총",
	description= "총열 하나, 기회 한 번. 시골집 둘 중 하나는 문 뒤에 세워 두었다.",
},
izh_short= {
	name= "IZh 단축형",
	description= "오리 잡기는 글렀다. 계단에서는 최고다.",
},
toz= {
	name= "TOZ 산탄총",
	description= "총열 둘에 새겨 넣은 멧도요. 누군가 정년퇴직 선물로 받았다.",
},
toz_short= {
	name= "TOZ 단축형",
	description= "외투 밑에 들어가고 방 하나를 비운다.",
},
saiga= {
	name= "사이가",
	description= "산탄을 먹고 자란 돌격소총. 성질 급한 사냥꾼용이다.",
},
pepperbox= {
	name= "후추통",
	description= "방아쇠 하나에 총열 넷. 먼저 어디든 기대자.",
},
homemade_gun= {
	name= "사제 권총",
	description= "널조각에 납작한 파이프. 양쪽 다 위험하지만 앞쪽이 좀 더하다.",
},
musket= {
	name= "머스킷",
	description= "3백 년 전처럼 총구로 장전한다. 진보가 한 바퀴 돌아 제자리로 왔다.",
},
custom_rifle= {
	name= "수제 소총",
	description= "노리쇠는 헛간 빗장이었다. 왼쪽으로 한 뼘 빗나가지만, 늘 딱 그만큼이다.",
},
mosin= {
	name= "모신 소총",
	description= "99년째 현역. 고장 날 만한 게 들어 있지 않다.",
},
mosin_short= {
	name= "모신 단축형",
	description= "1미터짜리 불꽃, 그 속 어딘가에 총알.",
},
mosin_sniper= {
	name= "저격용 모신",
	description= "고르고 고른 총열에, 골칫거리를 네 배로 당겨 주는 조준경.",
},
revolver_rifle= {
	name= "리볼버 소총",
	description= "약실 여섯에 긴 총열. 왼손은 실린더 뒤에 둘 것.",
},
svt= {
	name= "SVT 소총",
	description= "알아서 재장전하고, 안 닦아 주면 토라진다.",
},
svd= {
	name= "SVD",
	description= "8백 미터 밖에서, 시작도 안 한 다툼을 끝낸다.",
},
svu= {
	name= "SVU",
	description= "짧고 조용하고 한 번도 지급되지 않았다. 도면은 준비됐지만 나라가 준비되지 않았다.",
},
pps= {
	name= "PPS",
	description= "포위된 도시에서 철판을 찍어 만들었다. 이런 시절을 잘 안다.",
},
ppsh= {
	name= "PPSh",
	description= "탄창 채우는 데 저녁 내내, 비우는 데 5초.",
},
custom_ar= {
	name= "수제 돌격소총",
	description= "재장전은 침대 스프링이 맡는다. 손을 떼면 대체로 멈춘다.",
},
aks74u= {
	name= "AKS-74U",
	description= "전차병용으로 만들었고 교통경찰이 사랑했다. 덩치에 안 맞게 시끄럽다.",
},
ak74_single= {
	name= "AK-74",
	description= "학교에서 시간을 재며 분해하던 그 총. 드디어 쓸모 있는 수업이 나왔다.",
},
abakan= {
	name= "아바칸",
	description= "시험용 소총. 어깨가 첫 발 소식을 듣기도 전에 둘째 발이 나간다.",
},
custom_mg= {
	name= "수제 기관총",
	description= "절반은 자전거였다. 덜컹대는 소리도 자전거다.",
},
rpk74= {
	name= "RPK-74",
	description= "돌격소총의 형님. 총열이 길고, 다리가 둘이고, 많이 먹는다.",
},
dp= {
	name= "DP 기관총",
	description= "위의 원반이 음반처럼 돈다. 아는 노래는 하나뿐이다.",
},
pk= {
	name= "PK 기관총",
	description= "백 발짜리 탄띠. 벽돌담은 모습을 가려 줄 뿐이다.",
},
gshg= {
	name= "GShG 회전 기관총",
	description= "헬리콥터에서 떼어 냈다. 뒤에 사람이 설 줄은 아무도 몰랐다.",
},
flamethrower= {
	name= "화염방사기",
	description= "휘발유를 넣은 정원용 분무기. 바람 방향을 잘 볼 것.",
},
rocket_launcher= {
	name= "수제 발사기",
	description= "홈통에 초인종 단추. 누르기 전에 뒤를 돌아보자.",
},
rpg7= {
	name= "RPG-7",
	description= "전차를 잡으려고 만들었다. 이제 전차는 없지만 그에 버금가는 곰은 더러 있다.",
},

-- What is fired, thrown and set
crossbow_ammo= {
	name= "석궁 화살",
	description= "막대기, 못, 양철 깃. 운이 좋으면 뽑아서 또 쓴다.",
},
homemade_gun_ammo= {
	name= "종이 탄약",
	description= "신문 사설에 납탄과 화약 한 꼬집을 말았다.",
},
tt_ammo= {
	name= "권총탄",
	description= "끝난 뒤 말고 시작하기 전에 세자.",
},
ak74_ammo= {
	name= "돌격소총탄",
	description= "작고, 푸르고, 급하다. 늘 셋씩 떠난다.",
},
mosin_ammo= {
	name= "소총탄",
	description= "1킬로미터를 날아간다. 당신 눈은 거기까지 못 미친다.",
},
shotgun_ammo= {
	name= "산탄",
	description= "질문이 몇 개든 대답은 하나.",
},
rpg7_ammo= {
	name= "로켓탄",
	description= "탄두를 위로 해서 나를 것. 배낭을 떨어뜨리지 말 것.",
},
shotgun_shell= {
	name= "산탄 탄피",
	description= "종이는 불었지만 황동 밑동은 또 쓸 만하다.",
},
mi24_ammo= {
	name= "헬기 로켓탄",
	description= "매달 데는 남지 않았다. 화약은 넉넉히 남았다.",
},
t72_ammo= {
	name= "전차 포탄",
	description= "천천히 돌려 풀 것. 야영지에서 먼 데서.",
},
cocktail_molotov= {
	name= "화염병",
	description= "반 리터에 헝겊 하나. 빈 병 값은 못 돌려받는다.",
},
gunpowder_grenade= {
	name= "화약 수류탄",
	description= "불붙이고, 던지고, 다른 데 가 있을 것.",
},
smoke_grenade= {
	name= "연막탄",
	description= "초석과 신문지. 동네 애들은 다 아는 비법이다. 안 보이는 놈은 못 맞힌다.",
},
flash_grenade= {
	name= "섬광탄",
	description= "눈은 감고 입은 벌리자. 남들은 그럴 틈이 없다.",
},
f_1= {
	name= "F-1 수류탄",
	description= "던질 수 있는 거리보다 파편이 더 멀리 날아간다. 벽부터 찾자.",
},
pumpkin_bomb= {
	name= "호박 폭탄",
	description= "속에 뭐가 들었는지 알아서 히죽거린다.",
},
snowball= {
	name= "눈덩이",
	description= "맨손으로 돌처럼 뭉쳤다. 동네에서는 반칙이었다.",
},
icicle= {
	name= "고드름",
	description= "지붕에서 갓 딴, 곧고 날카로운 것. 왠지 녹지 않는다.",
},
snare= {
	name= "올가미",
	description= "철사 고리에 말뚝. 나머지는 빵 부스러기가 한다.",
},
snare_work= {
	name= "올가미(설치됨)",
	description= "이틀쯤 두자. 옆에서 지켜보지는 말고.",
},
snare_done= {
	name= "올가미(걸림)",
	description= "말뚝은 휘고 풀은 밟혔다. 저녁거리다. 그럭저럭.",
},
steel_trap= {
	name= "덫",
	description= "숲길과 고기 한 점이 필요하다. 놓은 자리를 기억해 두자.",
},
steel_trap_work= {
	name= "덫(설치됨)",
	description= "낙엽 밑에서 고기 냄새를 풍긴다. 나흘 뒤에 오자.",
},
steel_trap_done= {
	name= "덫(걸림)",
	description= "사슬이 나무에 칭칭 감겼다. 뭐였든 이제 당기지 않는다.",
},

-- The arms of the seasons
hunter_chain= {
	name= "사냥꾼의 사슬",
	description= "은을 입힌 고리와 갈고리. 거리를 두는 놈을 끌어온다.",
},
helsing= {
	name= "헬싱의 석궁",
	description= "한 번 당기면 화살 셋. 개머리판은 사시나무로 깎았고 마늘 냄새가 난다.",
},
execution_sword= {
	name= "사형집행인의 검",
	description= "끝이 뭉툭하다. 손님들이 별로 움직이지 않았으니까.",
},
reaper_scythe= {
	name= "사신의 낫",
	description= "던지면 돌아온다. 주인도 돌아온다고들 한다.",
},
deadman_hand= {
	name= "죽은 자의 손",
	description= "닿아야 할 데보다 멀리 닿고, 놓는 걸 싫어한다.",
},
forest_staff= {
	name= "숲의 지팡이",
	description= "오래 짚고 있으면 뿌리를 내린다. 뿌리들이 말을 듣는다.",
},
hell_shotgun= {
	name= "지옥 산탄총",
	description= "평범한 산탄이 들어간다. 나올 때는 유황 냄새가 난다.",
},
electrogun= {
	name= "전기총",
	description= "어느 의사가 죽은 자를 일으키려고 만들었다. 반대로도 작동한다.",
},
polar_axe= {
	name= "극지 도끼",
	description= "날아가서 일을 보고 장갑 안으로 돌아온다.",
},
icicle_thrower= {
	name= "고드름 발사기",
	description= "관리사무소가 끝내 안 털어 낸 지붕 고드름을 초속 3백 미터로.",
},
frost_fist= {
	name= "서리 주먹",
	description= "푸른 얼음 장갑. 악수 한 번이면 회담이 얼어붙는다.",
},
frosthorn= {
	name= "서리 뿔피리",
	description= "불면 눈보라가 나온다. 입 대는 데를 핥지 말 것.",
},
frost_staff= {
	name= "서리 지팡이",
	description= [["얘야, 춥지 않니?" 묻고는 대답을 기다리지 않는다.]],
},
frost_thrower= {
	name= "냉기 방사기",
	description= "어깨끈에 멘 냉장고 내장. 동네 눈싸움은 다 이긴다.",
},
frost_launcher= {
	name= "서리 발사기",
	description= "떨어진 자리에 스케이트장이 생긴다. 조각상까지 딸려서.",
},
emba_machete= {
	name= "엠바 마체테",
	description= "덤불 치우라고 지급됐다. 거기 덤불은 맞받아친다.",
},
emba_pp= {
	name= "엠바 기관단총",
	description= "포자가 못 들어가게 밀봉했다. 통째로 삶아도 된다.",
},
emba_scalpel= {
	name= "엠바 메스",
	description= "동의한 적 없는 것들에게서 표본을 뜨는 데 쓴다.",
},
emba_crossbow= {
	name= "엠바 석궁",
	description= "나가는 화살마다 제초제를 묻혀 준다.",
},
emba_minigun= {
	name= "엠바 미니건",
	description= "재고 목록에는 예초기로 올라 있다.",
},
biothrower= {
	name= "생물 방사기",
	description= "뿌린 자리에는 아무것도 자라지 않는다. 걸어 다니지도 않는다.",
},
cyberglove= {
	name= "사이버 장갑",
	description= "벽돌을 으깬다. 악수하자고 내민 손도. 전지를 먹는다.",
},

-- Clothes and armour
tattered_clothes= {
	name= "누더기",
	description= "천보다 구멍이 많지만 그 구멍은 당신 것이다.",
},
handmade_clothes= {
	name= "손수 지은 옷",
	description= "솔기마다 비뚤고, 솔기마다 튼튼하다.",
},
ordinary_clothes= {
	name= "평상복",
	description= "백화점에서 산 셔츠와 바지. 당장 출근해도 되겠다.",
},
military_vest= {
	name= "탄띠 조끼",
	description= "주머니 여덟, 그 뒤마다 양철 한 장.",
},
military_clothes= {
	name= "군복",
	description= "군대는 없다. 주머니는 남았다.",
},
military_clothes2= {
	name= "산악 군복",
	description= "무릎과 팔꿈치에 범포. 총알이 날아드는 산을 오르는 이들에게 맞춰 지었다.",
},
motorway_armor= {
	name= "도로공 갑옷",
	description= "주황 조끼에 타이어 조각. 4만 킬로는 더 뛴다.",
},
racer_armor= {
	name= "폭주족 가죽옷",
	description= "시속 백으로 아스팔트를 만날 때 입는 옷. 그다음에 늑대쯤이야.",
},
military_armor= {
	name= "방탄조끼",
	description= "첫 총알을 맞기 전까지는 무겁다. 그 뒤로는 무거운 줄 모른다.",
},
military_armor2= {
	name= "돌격 방어구",
	description= "앞뒤로 철판, 목 보호대, 철모. 문으로 맨 먼저 들어가는 사람용.",
},
leather_armor= {
	name= "가죽 갑옷",
	description= "다섯 겹을 밀랍에 삶았다. 삐걱대지만 이빨은 막는다.",
},
chitin_armor= {
	name= "키틴 갑옷",
	description= "개미 몸에서 자랐고 당신에게도 얼추 맞는다. 가볍고, 걸으면 딸각거린다.",
},
iron_armor= {
	name= "무쇠 갑옷",
	description= "욕조와 고집으로 만들었다.",
},
steel_armor= {
	name= "강철 갑옷",
	description= "집단 농장 대장간에서 태어난 중세 기사. 총알이 잿빛 얼룩만 남긴다.",
},
combined_armor= {
	name= "복합 갑옷",
	description= "가죽 위에 키틴, 그 위에 세라믹. 앞의 것이 뚫릴 때마다 한 겹씩 늘었다.",
},
miner_armor= {
	name= "광산 구조대 갑옷",
	description= "무너진 갱도를 기어가는 동력 골조. 제 무게와 당신 짐 일부를 진다.",
},
tank_armor= {
	name= "전차병 갑옷",
	description= "전차에서 한 사람이 들 수 있는 만큼 떼어 왔다.",
},
ozk= {
	name= "군용 보호의",
	description= "고무 망토와 긴 양말. 저녁이면 양말 한 짝에 당신이 1리터씩 들어 있다.",
},
hazmat_suit= {
	name= "화학 방호복",
	description= "덥고 시끄럽고 노랗고, 그만한 값을 한다.",
},
science_armor= {
	name= "연구원 방호복",
	description= "흰 천 속에 납실. 이걸 입은 이들은 수첩을 들고 원자로까지 걸어갔다.",
},
leshyi= {
	name= "위장복",
	description= "가만히 서면 덤불이다. 개들도 속았다.",
},
hunter_armor= {
	name= "사냥꾼 갑옷",
	description= "강철 깃을 단 긴 외투. 깃에 잇자국이 있다. 둘씩 짝지어.",
},
invisibility_cloak= {
	name= "투명 망토",
	description= "어려운 건 아침에 찾는 일이다.",
},
demon_armor= {
	name= "악마 갑옷",
	description= "속이 늘 따뜻하다. 누가 불을 때는지는 묻지 말자.",
},
polar_armor= {
	name= "극지 갑옷",
	description= "솜털, 모피, 썰매 날로 댄 안감. 유빙 기지에서 시험했다.",
},
arctic_armor= {
	name= "북극 갑옷",
	description= "철판 위에 흰곰 가죽. 눈더미에서 자다가 봄을 놓칠 수도 있다.",
},
frost_armor= {
	name= "서리 갑옷",
	description= "녹는 법을 잊은 얼음. 맞으면 맑은 소리가 난다.",
},
tactical_armor= {
	name= "전술 방어구",
	description= "엠바 경비대가 입었다. 견장도, 이름도, 포자가 들 틈도 없다.",
},
chitin_head= {
	name= "키틴 투구",
	description= "두드리면 울리고 아무에게도 안 맞는다. 키틴은 아직 쓸 만하다.",
},
chitin_hands= {
	name= "키틴 장갑",
	description= "둘 다 왼손용이다. 키틴은 아직 쓸 만하다.",
},
chitin_legs= {
	name= "키틴 각반",
	description= "끈은 썩어 없어졌다. 키틴은 아직 쓸 만하다.",
},
chitin_boots= {
	name= "키틴 장화",
	description= "세 치수나 작다. 키틴은 아직 쓸 만하다.",
},
steel_head= {
	name= "강철 투구",
	description= "두드리면 울리고 아무에게도 안 맞는다. 강철은 아직 쓸 만하다.",
},
steel_hands= {
	name= "강철 장갑",
	description= "둘 다 왼손용이다. 강철은 아직 쓸 만하다.",
},
steel_legs= {
	name= "강철 각반",
	description= "끈은 썩어 없어졌다. 강철은 아직 쓸 만하다.",
},
steel_boots= {
	name= "강철 장화",
	description= "세 치수나 작다. 강철은 아직 쓸 만하다.",
},

-- Masks
winding_bandage= {
	name= "얼굴 가리개",
	description= "코와 입에 두른 헝겊. 먼지 가운데 굵은 절반은 막아 준다.",
},
handmade_respirator= {
	name= "수제 방진 마스크",
	description= "천 두 겹 사이에 숯가루. 소매보다는 낫다.",
},
respirator= {
	name= "방진 마스크",
	description= "칠장이와 광부가 쓰던 것. 이제는 모두가 쓴다.",
},
gas_mask= {
	name= "수제 방독면",
	description= "튜브를 오려 만들고 주둥이는 깡통이다. 필터는 아예 붙여 버렸다.",
},
gasmask1= {
	name= "GP-5 방독면",
	description= "국민 한 사람에 하나씩 있었다. 대부분 아직 상자 속이다.",
},
gasmask_mm= {
	name= "MM-1 방독면",
	description= "통화막이 있어서 못 알아들을 말을 더 또렷이 할 수 있다.",
},
gasmask2= {
	name= "GP-7 방독면",
	description= "고무 두피 대신 끈이다. 머리카락은 지킨다.",
},
gasmask3= {
	name= "PMG 방독면",
	description= "유리가 납작하다. 가늠자를 들여다보라고 만들었다.",
},
gasmask4= {
	name= "PMK 방독면",
	description= "물 마시는 대롱이 달렸다. 설계자들은 오래 쓸 줄 알고 있었다.",
},
gasmask_iron= {
	name= "무쇠 방독면",
	description= "필터 둘에 대갈못 박은 얼굴. 목은 아파도 폐는 안 아프다.",
},
gasmask_oil= {
	name= "유전 방독면",
	description= "불타는 유정에서 쓰던 것. 무엇이든 등유 냄새가 난다. 등유 냄새만 난다.",
},
gasmask_sova= {
	name= "올빼미 방독면",
	description= "커다란 눈에 제조사 표시는 없다. 맨 나중에 들어가는 이들에게 지급됐다.",
},
gasmask_electric= {
	name= "전기 마스크",
	description= "전기 그물이 먼지를 잡고 선풍기가 대신 숨을 쉰다. 필터 대신 전지가 든다.",
},
nvd= {
	name= "야간 투시경",
	description= "밤이 초록빛으로 자글거린다. 지켜보는 눈이 생각보다 많다.",
},
plague_mask= {
	name= "역병 의사 가면",
	description= "부리는 약초를 넣던 자리다. 필터가 맞춘 듯 들어간다.",
},
demon_mask= {
	name= "악마 가면",
	description= "종이 반죽이라고들 한다. 따뜻하고, 당신이 안 웃을 때 웃는다.",
},
hw_mask_werewolf= {
	name= "늑대인간 가면",
	description= "진짜 털에 진짜 이빨. 다들 사탕을 바로 내놓는다.",
},
beard= {
	name= "서리 할아버지 수염",
	description= "고무줄에 솜 반 킬로. 의외로 잘 걸러 준다.",
},

-- Bags
knapsack= {
	name= "봇짐",
	description= "자루 하나, 밧줄 하나, 귀퉁이마다 끈을 묶을 감자 하나씩.",
},
bag1= {
	name= "책가방",
	description= "한때 초등학생 것. 숙제가 아직 들어 있다.",
},
bag2= {
	name= "군용 자루",
	description= "차르 때부터 그대로다. 필요한 건 늘 맨 밑에 있다.",
},
bag3= {
	name= "등산 배낭",
	description= "잘 개면 인생 하나가 들어간다.",
},
bag4= {
	name= "지게 배낭",
	description= "틀은 야전침대였다. 짐은 허리가 지고 어깨는 따라만 간다.",
},
bag5= {
	name= "탐험 배낭",
	description= "티타늄 파이프에 120리터. 뒤에서 보면 장롱이다.",
},
monstrous_bag= {
	name= "괴물 자루",
	description= "들어갈 수 있는 것보다 많이 들어가고 날마다 고기를 달란다. 뒤진 뒤에는 손가락을 세자.",
},

-- What is said of equipment that broke, ran out or was doubled
equipmentState= {
	wreck= "이대로는 못 싸운다. 부품과 공구와 하룻저녁이면 살아난다.",
	artefact= "힘은 떠나지 않았다. 붙들 데가 없을 뿐이다. 되살릴 수 있다.",
	armor= "막는 데보다 뚫린 데가 많다. 그래도 다시 맞출 값어치는 있다.",
	torn= "고무는 찢어지고 유리는 빠졌다. 고친 다음 필터를 찾자.",
	filter= "필터가 막혔다. 새것이 없으면 그냥 고무 얼굴이다.",
	tank= "통이 텅텅 울린다. 채우면 예전처럼 고약해진다.",
	flat= "불이 나갔다. 새 전지를 달란다.",
	pair= "양손에 하나씩. 소리도 두 배, 탄약도 두 배, 긁을 손은 없다.",
	poisonBow= "독화살이 걸려 있다. 손가락을 빨지 말 것.",
	poisonBolt= "긁히기만 해도 끝이다. 들고 다니는 사람도 마찬가지다.",
	starved= "납작 엎드려 으르렁댄다. 날고기 한 무더기면 화해한다.",
	tester= "세상 모든 너트에 맞는다. 당신이 찾을 물건이 아니었다.",
},

-- What is done with it
events= {
	disassemble= "분해",
	joinPair= "양손에 들기",
	partPair= "하나씩 나누기",
	sawOff= "총열 자르기",
	loadPoisoned= "독화살 걸기",
	loadPlain= "보통 화살 걸기",
	changeFilter= "필터 교체",
	changeBatteries= "전지 교체",
	fillTank= "통 채우기",
	setTrap= "놓기",
	liftTrap= "거두기",
	emptyTrap= "사냥감 꺼내기",
},
racer_bag= {
	name= "폭주족 가방",
	description= "등에 착 붙는 빨간 가죽. 배낭보다 적게 들어가지만 걸음을 늦추지 않는다.",
},
}
