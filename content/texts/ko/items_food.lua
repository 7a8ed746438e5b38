return {
-- Dishes
fried_meat= {
	name= "구운 고기",
	description= "겉은 까맣고 속은 잿빛이고, 이제 안에서 꿈틀대는 건 없다.",
},
fried_rat= {
	name= "쥐 꼬치",
	description= "꼬리만 떼면 메추라기라고 우길 만하다.",
},
fried_snake= {
	name= "구운 뱀",
	description= "닭고기 맛이다. 온몸이 목뿐인 닭이라면.",
},
fried_fish= {
	name= "구운 생선",
	description= "천천히 먹자. 가시 빼 줄 의사는 이제 없다.",
},
baked_potato= {
	name= "군감자",
	description= "소년단 야영 때처럼 이 손 저 손으로 던져 가며 식히자.",
},
roast_corn= {
	name= "구운 옥수수",
	description= "들판의 여왕이 조금 그을렸다.",
},
fried_mushroom= {
	name= "구운 버섯",
	description= "꼬치에 둘을 꿰었는데 내려온 건 한입거리다.",
},
baked_apple= {
	name= "구운 사과",
	description= "껍질은 터지고 신맛은 김과 함께 날아갔다.",
},
baked_pumpkin= {
	name= "구운 호박",
	description= "설탕 없이도 달다. 그릇까지 딸려 온다.",
},
fried_larva= {
	name= "구운 벌레 고기",
	description= "가재 냄새가 난다. 계속 가재를 생각하자.",
},
fried_mutant= {
	name= "돌연변이 스테이크",
	description= "뒤집고 나서야 꿈틀대기를 멈췄다.",
},
flatbread= {
	name= "납작빵",
	description= "밀가루, 물, 달군 돌. 인류도 처음엔 이렇게 시작했다.",
},
shashlik= {
	name= "샤슬리크",
	description= "이 냄새면 1킬로미터 안의 모두가 온다. 정말로 모두가.",
},
boiled_egg= {
	name= "삶은 달걀",
	description= "기차와 성냥갑에 담은 소금만 있으면 완벽하다.",
},
boiled_meat= {
	name= "삶은 고기",
	description= "냄비에서 두 시간이면 씹을 수는 있다.",
},
cleaned_meat= {
	name= "두 번 삶은 고기",
	description= "첫 물에 뢴트겐이 거의 다 빠졌다. 맛도 같이 빠졌다.",
},
buckwheat_porridge= {
	name= "메밀죽",
	description= "냄비를 외투로 싸 두면 알아서 마저 익는다.",
},
boiled_rice= {
	name= "쌀밥",
	description= "냄비 모양 그대로 한 덩어리.",
},
boiled_pasta= {
	name= "삶은 마카로니",
	description= "잿빛에 굵직하고, 구경은 소총탄과 같다.",
},
mashed_potato= {
	name= "으깬 감자",
	description= "공장 식당처럼 숟가락으로 물결을 낸다.",
},
milk_porridge= {
	name= "우유죽",
	description= "유치원에서 다시는 안 먹겠다고 맹세했었다. 숟가락까지 핥자.",
},
pumpkin_porridge= {
	name= "호박죽",
	description= "이 동네에서 빛나면서 해롭지 않은 유일한 것.",
},
hominy= {
	name= "마말리가",
	description= "실로 잘라야 할 만큼 되직한 옥수수죽.",
},
soldier_porridge= {
	name= "병사의 죽",
	description= "메밀과 통조림 고기. 먹고 나면 배낭을 남이 지고 가는 것 같다.",
},
navy_pasta= {
	name= "해군 마카로니",
	description= "해군은 사라졌다. 이론의 여지 없는 승리 하나만 남았다.",
},
pelmeni= {
	name= "펠메니",
	description= "빚는 데 한 시간, 삶는 데 5분, 먹는 데 1분.",
},
vareniki= {
	name= "열매 바레니키",
	description= "조심해서 깨물자. 즙을 쏜다.",
},
aspic= {
	name= "고기 묵",
	description= "떨고 있다. 여기서 그걸 숨기지 않는 유일한 존재.",
},
bone_broth= {
	name= "뼈 국물",
	description= "아픈 사람에게, 그리고 뼈밖에 안 남은 사람에게 준다.",
},
nettle_soup= {
	name= "쐐기풀국",
	description= "딸 때만 따갑다.",
},
mushroom_soup= {
	name= "버섯국",
	description= "9월의 별장 냄새가 난다.",
},
ukha= {
	name= "우하",
	description= "불타는 나뭇가지를 담가 끈 생선국. 눈이 밝아진다고들 한다.",
},
noodle_soup= {
	name= "국수",
	description= "열이 나면 어머니가 끓여 주던 것.",
},
shchi= {
	name= "양배추국",
	description= "이튿날이 더 맛있다. 이튿날이 온다면.",
},
rassolnik= {
	name= "오이지국",
	description= "저녁밥과 어젯밤 술에 대한 용서가 한 그릇에.",
},
borscht= {
	name= "보르시",
	description= "숟가락을 꽂으면 서 있다. 먹고 나면 당신도 일어선다.",
},
kharcho= {
	name= "하르초",
	description= "고추가 하도 많아 누굴 한 대 치고 싶어진다.",
},
solyanka= {
	name= "솔랸카",
	description= "배낭에 있던 게 다 들어갔고, 하나하나 제자리다.",
},
turtle_soup= {
	name= "거북 수프",
	description= "풍자만화 속 자본가들이 먹던 것. 먹을 줄 알았던 모양이다.",
},
fried_eggs= {
	name= "달걀 프라이",
	description= "드디어 누군가 다정한 눈으로 봐 준다.",
},
omelette= {
	name= "오믈렛",
	description= "병원에서 나오던 것처럼 도톰하고 폭신하다.",
},
cracklings= {
	name= "돼지비계 튀김",
	description= "바삭대는 소리에 야영지가 들키겠다.",
},
fried_potato= {
	name= "버섯 감자볶음",
	description= "프라이팬째 먹는다. 누룽지는 칼 쥔 사람 차지다.",
},
draniki= {
	name= "감자전",
	description= "감자를 갈았다. 손마디도 조금.",
},
cutlet= {
	name= "커틀릿",
	description= "빵보다 고기가 많다. 어느 구내식당도 안 믿을 것이다.",
},
fish_cutlet= {
	name= "생선 커틀릿",
	description= "생선 먹는 날이다. 그럼 오늘은 목요일이겠군.",
},
bliny= {
	name= "블리니",
	description= "첫 장은 뭉쳤다. 그것도 먹었다.",
},
syrniki= {
	name= "시르니키",
	description= "무슨 요일이든 일요일 아침밥이다.",
},
cheburek= {
	name= "체부레크",
	description= "똑바로 들 것. 안 그러면 육즙이 소매로 흐른다.",
},
vegetable_stew= {
	name= "채소 스튜",
	description= "밭 한 고랑이 통째로 냄비 속에.",
},
salad= {
	name= "봄 샐러드",
	description= "민들레, 쐐기풀, 그리고 밭이 내준 것. 허기 말고 다른 것도 씻어 낸다.",
},
sandwich= {
	name= "샌드위치",
	description= "소시지 쪽이 혀에 닿게. 그래야 더 맛있다.",
},
vinaigrette= {
	name= "비트 샐러드",
	description= "모든 게 비트 색이 됐다. 손가락까지.",
},
stuffed_cabbage= {
	name= "양배추말이",
	description= "고기와 밥을 포대기에 싸서 실로 묶었다. 실은 풀 것.",
},
pilaf= {
	name= "필라프",
	description= "밥알이 한 알 한 알 살아 있다. 젓지도 말고 훈수도 두지 말 것.",
},
shawarma= {
	name= "샤와르마",
	description= "모처럼 누가 들어갔는지 정확히 안다.",
},
roast= {
	name= "항아리 고기찜",
	description= "고기와 감자와 버섯이 한 뚜껑 밑에서 세 시간을 보내고 화해했다.",
},
stroganoff= {
	name= "비프 스트로가노프",
	description= [[백작의 요리. "비프"는 말이 그렇다는 것이다.]],
},
stuffed_fish= {
	name= "속 채운 강꼬치고기",
	description= "껍질에서 살을 발라내 손본 뒤 도로 채웠다.",
},
hunter_feast= {
	name= "사냥꾼의 통구이",
	description= "포도주와 꿀과 크랜베리에 재운 뒷다리. 어제는 이놈이 당신을 놓고 같은 계획을 세웠다.",
},
mutant_goulash= {
	name= "황무지 굴라시",
	description= "독이 독을 지운다. 비율을 찾는 데 요리사 셋이 들었다.",
},
pirozhki= {
	name= "감자 피로시키",
	description= "한 개 5코페이카, 기름은 신문지 세 겹을 뚫는다.",
},
apple_pie= {
	name= "사과 샤를로트",
	description= "되는 일이 하나도 없는 날에도 이건 잘된다.",
},
kulebyaka= {
	name= "쿨레뱌카",
	description= "생선, 밥, 달걀이 한 껍질 속에. 주머니에 들어가는 한 끼 정식이다.",
},
pemmican= {
	name= "페미컨",
	description= "말린 고기와 기름과 열매를 벽돌처럼 눌러 굳혔다. 장화보다 오래간다.",
},
cake_napoleon= {
	name= "나폴레옹 케이크",
	description= "열두 겹. 케이크는 하룻밤 묵혀야 하고 누군가는 보초를 서야 한다.",
},
olivier= {
	name= "올리비에 샐러드",
	description= "대야로 만든다. 남아 있는 한 명절은 안 끝났다.",
},
kulich= {
	name= "쿨리치",
	description= "통조림통에 구운 부활절 빵. 부풀었네, 참으로 부풀었네.",
},

-- What can be eaten
bread= {
	name= "빵",
	description= "어제 것이지만 진짜다. 빵집이 있던 시절 냄새가 난다.",
},
crumbs= {
	name= "건빵",
	description= "빵이기를 포기해서 살아남은 빵.",
},
cheese= {
	name= "치즈",
	description= "구두창처럼 단단하고 그만큼 오래간다.",
},
egg= {
	name= "달걀",
	description= "먼저 귀에 대고 흔들어 보자.",
},
stewed_meat= {
	name= "고기 스튜 통조림",
	description= "1등급 소고기, 40년산. 그동안 별일 없었다.",
},
beef_can= {
	name= "소고기 통조림",
	description= "딱지의 소는 아직 웃고 있다.",
},
porridge_can= {
	name= "죽 통조림",
	description= "고기를 추억하는 보리죽.",
},
fish_can= {
	name= "청어 통조림",
	description= "밤의 막사처럼 머리를 한쪽으로 두고 나란히 누워 있다.",
},
condensed_milk= {
	name= "연유",
	description= "뚜껑에 구멍 둘, 그러면 다시 일곱 살이다.",
},
jam= {
	name= "잼",
	description= "누군가의 할머니가 손으로 딱지를 썼다.",
},
marinated_vegetable= {
	name= "오이지",
	description= "국물이 오이만큼 값지다.",
},
pickled_mushroom= {
	name= "소금절이 버섯",
	description= "까치밥나무 잎을 덮고 널빤지와 돌로 눌러 두었다.",
},
honey= {
	name= "꿀",
	description= "절대 상하지 않는다. 구하는 게 문제지.",
},
army_ration= {
	name= "전투 식량",
	description= "비스킷, 통조림, 각설탕 둘. 바로 이런 날을 위해 꾸려 둔 것.",
},
chocolate= {
	name= "초콜릿",
	description= "늙어서 하얘졌지만 여전히 돈으로 살 수 있는 최고다.",
},
sweets= {
	name= "사탕",
	description= "포장지 바스락대는 소리가 전쟁 전 그대로다.",
},
pryanik= {
	name= "프랴니크",
	description= "먹어도 되고 이걸로 못을 박아도 된다.",
},
candy_cane= {
	name= "지팡이 사탕",
	description= "뾰족해질 때까지 빨면 무기로 친다.",
},
sausage= {
	name= "소시지",
	description= "누구였는지는 묻지 말 것.",
},
salo= {
	name= "살로",
	description= "한 조각이면 하루를 걷는다. 훈제하면 하루 반.",
},
smoked_salo= {
	name= "훈제 살로",
	description= "안장처럼 누렇고 배낭 전체에서 냄새가 난다.",
},
salted_meat= {
	name= "절인 고기",
	description= "몇 달을 가고, 몇 시간을 목마르게 한다.",
},
salted_fish= {
	name= "절인 생선",
	description= "마실 게 있을 때 제일 맛있다.",
},
smoked_meat= {
	name= "훈제 고기",
	description= "오리나무 연기에 네 시간. 파리도 흥미를 잃었다.",
},
smoked_fish= {
	name= "훈제 생선",
	description= "노릇노릇 기름지고, 신문지 위에 눕고 싶어 한다.",
},
dryMeat= {
	name= "육포",
	description= "한 줄이면 5킬로미터를 씹는다.",
},
dryFish= {
	name= "말린 생선",
	description= "먼저 신발 뒤축에 두드릴 것. 맥주만 있으면 되는데.",
},
dried_fruit= {
	name= "말린 사과",
	description= "실에 꿴 여름.",
},
potato= {
	name= "감자",
	description= "예전에는 두 번째 빵이라 했다. 요즘은 첫 번째다.",
},
vegetable= {
	name= "채소",
	description= "당근, 비트, 양파. 누군가의 텃밭에서 야생으로 돌아간 것들.",
},
corn= {
	name= "옥수수",
	description= "북극권까지 심었더니 군데군데 눌러앉았다.",
},
apple= {
	name= "사과",
	description= "벌레가 있으면 좋은 징조다. 벌레가 살아 있으니까.",
},
mandarin= {
	name= "귤",
	description= "껍질을 까는 순간 잠깐 12월 31일이 된다.",
},
pumpkin= {
	name= "호박",
	description= "다른 게 다 죽어 갈 때 두엄 더미에서 자랐다.",
},
easter_fruit= {
	name= "부활절 열매",
	description= "처음부터 색칠된 채 자란다. 식물학자가 없어 따질 사람도 없다.",
},
tough_meat= {
	name= "질긴 고기",
	description= "오래 삶을 것. 그리고 한 번 더 삶을 것.",
},
fresh_meat= {
	name= "신선한 고기",
	description= "아직 따뜻하다. 사흘 안에 불이나 소금이 필요하다.",
},
fat_meat= {
	name= "기름진 고기",
	description= "누군가 잘 먹고 살았다. 뭘 먹었는지는 묻지 말자.",
},
chopmeat= {
	name= "다진 고기",
	description= "쥐든 뱀이든 멧돼지든, 곱게 다지면 만인은 평등하다.",
},
rat_meat= {
	name= "쥐고기",
	description= "작고, 질기고, 많다.",
},
snake_meat= {
	name= "뱀고기",
	description= "희고 깨끗하고 거의 다 갈비다.",
},
insect_meat= {
	name= "벌레 고기",
	description= "팔뚝만 한 다리에서 나온 희멀건 묵.",
},
infected_meat= {
	name= "오염된 고기",
	description= "조금 빛난다. 눈치를 채자.",
},
mutant_meat= {
	name= "돌연변이 고기",
	description= "결이 세 방향인데 맞는 방향이 없다.",
},
fresh_fish= {
	name= "신선한 생선",
	description= "붉은 아가미, 맑은 눈. 그것도 딱 두 개.",
},
rotten_meat= {
	name= "썩은 고기",
	description= "궂은날 먹으려고 아꼈다. 파리들의 궂은날이 먼저 왔다.",
},
rotten_food= {
	name= "상한 음식",
	description= "초록 털 밑에 뭐가 있었는지 알아보기 어렵다.",
},
buckwheat= {
	name= "메밀",
	description= "모든 포위전의 기축 통화.",
},
rice= {
	name= "쌀",
	description= "그날 이후 살아남은 하루마다 한 알씩.",
},
pasta= {
	name= "마카로니",
	description= "끓는 물 없이는 물러지지 않는다.",
},
wheat= {
	name= "밀",
	description= "저 혼자 씨를 뿌렸다. 끝내 거두러 오지 않은 집단 농장을 위해.",
},
flour= {
	name= "밀가루",
	description= "바구미는 체로 쳐내든지, 말든지.",
},
sugar= {
	name= "설탕",
	description= "홍차에, 잼에, 밀주에.",
},
salt= {
	name= "소금",
	description= "고기는 사흘 가고, 절이면 겨우내 간다.",
},
spice= {
	name= "향신료",
	description= "후추와 월계수 잎. 이거면 뭐든 음식 맛이 난다.",
},
fat= {
	name= "굳기름",
	description= "프라이팬에, 비누에, 장화에, 튼 손에.",
},
tea= {
	name= "찻잎",
	description= "코끼리 그려진 봉지. 체면만 버리면 세 번 우린다.",
},
coffee= {
	name= "커피",
	description= "반은 치커리다. 나머지 반은 효과가 있다.",
},

-- What can be drunk
polluted_water= {
	name= "더러운 물",
	description= "빛에 비춰 들여다보면 저쪽도 이쪽을 들여다본다. 끓이자.",
},
bottled_water= {
	name= "깨끗한 물",
	description= "맑고, 맛없고, 값을 매길 수 없다.",
},
ice= {
	name= "얼음",
	description= "병이 필요 없는 물. 불만 있으면 된다.",
},
milk= {
	name= "우유",
	description= "일주일은 간다.",
},
kompot= {
	name= "콤포트",
	description= "밑에는 말린 과일, 위에는 어린 시절.",
},
mors= {
	name= "크랜베리 음료",
	description= "어찌나 신지 뢴트겐도 도망간다.",
},
kvass= {
	name= "크바스",
	description= "작은 잔이 3코페이카, 큰 잔이 6코페이카였다.",
},
pepsicola= {
	name= "콜라",
	description= "김빠지고 미지근하고 여전히 훌륭하다.",
},
energy_drink= {
	name= "에너지 음료",
	description= "전지 맛이 나고 전지 노릇을 한다.",
},
energy_drink_ny= {
	name= "썰매 연료",
	description= "솔잎과 귤 맛. 서리 할아버지가 하룻밤에 집집마다 도는 비결이 이거였다.",
},
herbal_tea= {
	name= "약초차",
	description= "끓는 물에 건초. 그래도 긁힌 데가 빨리 아문다.",
},
tea_cup= {
	name= "달콤한 차",
	description= "차부터 마시고, 골칫거리는 나중에.",
},
coffee_cup= {
	name= "뜨거운 커피",
	description= "깡통에 끓이고, 새끼손가락 세우고 마신다.",
},
chifir= {
	name= "치피르",
	description= "한 잔에 차 한 봉지. 두 모금 마시고 옆으로 돌릴 것.",
},
cocoa= {
	name= "코코아",
	description= "위에 막이 생겼다. 유치원의 공포.",
},
sbiten= {
	name= "스비텐",
	description= "끓는 물에 꿀과 후추. 발싸개까지 따뜻해진다.",
},
mulled_wine= {
	name= "뱅쇼",
	description= "나쁜 포도주에게 일어날 수 있는 가장 좋은 일.",
},
vodka= {
	name= "보드카",
	description= "상처에, 술자리에, 물물 교환에.",
},
moonshine= {
	name= "밀주",
	description= "뿌옇고, 옥수수 속대로 막았다. 파랗게 탄다. 당신도 같이.",
},
mixed_alcohol= {
	name= "물 탄 주정",
	description= "물에 주정을 부을 것. 거꾸로는 안 된다. 손안에서 병이 따뜻해진다.",
},
apple_brandy= {
	name= "사과 브랜디",
	description= "프랑스 사람들은 이걸 부르는 말이 따로 있다. 여기서는 그냥 숨을 내쉰다.",
},
aquavit= {
	name= "아쿠아비트",
	description= "약초에 담근 감자술. 살아서 나온 세균이 없다.",
},
champagne= {
	name= "샴페인",
	description= "소비에트산, 약간 단맛. 누군가 새해에 따려고 아껴 두었다.",
},
wine= {
	name= "포도주",
	description= "좋은 해에 담갔다. 좋은 해도 있었다.",
},
apple_wine= {
	name= "사과주",
	description= "갓 담가 뿌옇고 톡 쏜다. 지하실에 두고 잊으면 은혜를 갚는다.",
},
whiskey= {
	name= "위스키",
	description= "아직은 참나무 구경을 한 밀주다. 나머지는 세월이 한다.",
},

-- What heals, and what the treatments of illnesses ask for
bint= {
	name= "붕대",
	description= "깨끗한 천을 단단히. 의학의 절반이다.",
},
dirty_bint= {
	name= "헝겊 붕대",
	description= "피는 멎는다. 대신 뭐가 시작되는지는 하루 이틀 뒤에 안다.",
},
herb_bint= {
	name= "약초 붕대",
	description= "붕대 밑에 질경이와 이끼. 까진 무릎에 들었으니 이것도 듣는다.",
},
ointment= {
	name= "상처 연고",
	description= "타르와 생선 냄새가 지독하다. 상처가 안 맡으려고 얼른 닫힌다.",
},
alcohol= {
	name= "알코올",
	description= "무엇이든 소독한다. 사람도.",
},
soap= {
	name= "비누",
	description= "손을 씻자. 비누는 붕대보다 많은 목숨을 구했다.",
},
potion_heal= {
	name= "치유 탕약",
	description= "푸르고 쓰고 건더기가 있다. 할머니가 보면 흡족해하셨겠다.",
},
potion_stomach= {
	name= "위장 탕약",
	description= "10분은 더 아프고, 그다음엔 끝난다.",
},
potion_energy= {
	name= "기운 탕약",
	description= "쐐기풀과 까마중. 눈이 번쩍 뜨이고 한동안 안 감긴다.",
},
potion_radiation= {
	name= "정화 탕약",
	description= "방사능을 제일 빠른 길로 내보낸다. 덤불 근처에 있을 것.",
},
potion_rage= {
	name= "광대버섯 술",
	description= [[딱지에는 "바르는 약". 발라 본 사람은 아직 없다.]],
},
potion_eye= {
	name= "까마중 안약",
	description= "눈동자가 동전만 해지고 세상이 한 걸음 다가온다.",
},
activated_carbon= {
	name= "활성탄",
	description= "검고 마르고, 당신 위장 편이다.",
},
medicine1= {
	name= "설파제",
	description= "삼켜도 되고 빻아서 상처에 뿌려도 된다. 설명서는 둘 다 허락한다.",
},
medicine6= {
	name= "진통제",
	description= "상처는 그대로다. 말을 안 걸 뿐.",
},
medicine7= {
	name= "항균 물약",
	description= "쓰다. 그러니까 듣는 것이다.",
},
penicillin= {
	name= "페니실린",
	description= "죽음에 맞선 곰팡이.",
},
vitamins= {
	name= "비타민",
	description= "노랗고, 겉은 달고 속은 시다. 하루 한 알, 한 병 말고.",
},
medicine9= {
	name= "방사능 보호제",
	description= "주황색 민방위 상자 네 번째 칸. 쬐기 전에 먹는 약이다. 쬔 다음 말고.",
},
medicine3= {
	name= "체내 제염제",
	description= "핏속의 동위 원소를 붙드는 주사. 저녁까지 입에서 쇠 맛이 난다.",
},
antirad= {
	name= "항방사능 알약",
	description= "뢴트겐은 가져가고 두통은 두고 간다.",
},
medicine4= {
	name= "메토코인",
	description= "보초와 조종사에게 서명을 받고 내주던 것.",
},
medicine8= {
	name= "딱지 없는 앰풀",
},
detox= {
	name= "해독 수액",
	description= "수액 병 밑에 한 시간 누워 있으면 어떤 버릇에도 더는 빚이 없다.",
},
medicine_kit= {
	name= "구급상자",
	description= "아직도 약속을 지키는 붉은 십자가.",
},
surgeon_kit= {
	name= "외과 도구함",
	description= "외과의가 챙길 건 다 있다. 외과의만 없다. 가죽끈을 물자.",
},
injector_green= {
	name= "초록 주사기",
	description= "바지 위로 허벅지에. 살이 바스락대며 붙는다.",
},
injector_blue= {
	name= "파란 주사기",
	description= "2시시에 담긴 하룻밤 잠. 꿈은 없다.",
},
injector_purple= {
	name= "보라 주사기",
	description= "제조 번호를 긁어 냈다. 너무 잘 들어서 모르는 게 낫다.",
},
medicine999= {
	name= "제제 999",
	description= "사람 몸의 탈은 다 고친다. 딱 정치국 몫만큼 있었다.",
},
medicine1000= {
	name= "제제 1000",
	description= "소비에트 의학의 최신작이자 유작. 999와 같은데 심장이 우주인처럼 뛴다.",
},
steroids= {
	name= "스테로이드",
	description= "역도 대표팀 창고에서 나왔다. 메달은 진짜였다.",
},
fairy_dust= {
	name= "요정 가루",
	description= "어둠 속에서 빛나는 버섯 가루. 첫 꼬집은 늘 공짜다.",
},
roll_up= {
	name= "말이담배",
	description= "집에서 기른 담배를 신문 사설에 말았다.",
},
belomor= {
	name= "벨로모르",
	description= "모기와 장교를 함께 쫓을 만큼 독하다.",
},
sigaretes= {
	name= "담배",
	description= "한 대는 내가, 한 대는 말을 트려고.",
},
cigar= {
	name= "시가",
	description= "일이 풀리는 날을 위해.",
},

-- Herbs, berries and mushrooms
strawberry= {
	name= "딸기",
	description= "작고 달고 서걱댄다. 절반은 바구니까지 못 간다.",
},
cranberry= {
	name= "크랜베리",
	description= "죽은 사람도 깨울 만큼 시다. 방사능도 조금 뺀다.",
},
mushroom= {
	name= "버섯",
	description= "아마 먹는 버섯일 것이다.",
},
amanita= {
	name= "광대버섯",
	description= "숲에서 솔직하게 경고해 주는 유일한 존재.",
},
mushroom6= {
	name= "야광버섯",
	description= "이걸로 책도 읽는다. 계수기가 수다스러운 곳에서 자란다.",
},
fleawort= {
	name= "질경이",
	description= "침 뱉어 붙이면 된다. 누구나 처음 배우는 약이다.",
},
nettle= {
	name= "쐐기풀",
	description= "빈집에 제일 먼저 이사 온다. 국도 되고 실도 된다.",
},
dandelion= {
	name= "민들레",
	description= "그해 봄 아무 일 없었다는 듯 아스팔트를 뚫고 나왔다.",
},
nightshade= {
	name= "까마중",
	description= "다섯 알이면 잠이 깬다. 열다섯 알이면 반대다.",
},
moss= {
	name= "늪이끼",
	description= "솜보다 피를 잘 빨아들이고, 그 밑에서는 곪지 않는다.",
},
tobacco= {
	name= "담뱃잎",
	description= "누군가의 헛간 뒤에서 야생으로 돌아갔고 그만큼 독해졌다.",
},
teethgrass= {
	name= "이빨풀",
	description= "뒤에서 따야 한다. 물린 자리는 이 풀의 즙이 마비시켜 준다.",
},
blood_mold= {
	name= "핏빛 곰팡이",
	description= "붉고, 만지면 따뜻하고, 다른 세균은 다 죽인다.",
},
lymph= {
	name= "돌연변이 림프액",
	description= "이것 때문에 놈의 상처가 눈앞에서 아물었다. 아직도 부글댄다.",
},

-- Carcasses and the dead
rat_corpse= {
	name= "죽은 쥐",
	description= "고양이만 하다. 고양이가 먼저 사라졌다.",
},
rad_rat_corpse= {
	name= "피폭된 쥐 사체",
	description= "털이 없고 물집투성이에, 식을 때가 지났는데도 따뜻하다.",
},
rat_mutant_corpse= {
	name= "돌연변이 쥐 사체",
	description= "꼬리가 둘이고 둘째 줄 이빨이 나는 중이다.",
},
snake_corpse= {
	name= "죽은 뱀",
	description= "머리부터 떼자. 죽어서도 버릇처럼 문다.",
},
hedgehog_corpse= {
	name= "죽은 고슴도치",
	description= "등에 사과는 없었다. 그림책이 거짓말을 했다.",
},
toad_corpse= {
	name= "죽은 두꺼비",
	description= "양동이만 하다. 입을 맞춰도 달라지는 건 없었다.",
},
turtle_corpse= {
	name= "죽은 거북",
	description= "냄비까지 딸려 온다.",
},
eagle_corpse= {
	name= "죽은 독수리",
	description= "머리가 하나뿐이니 국장에서 나온 건 아니다.",
},
fish_corpse= {
	name= "거대한 물고기",
	description= "두 팔을 다 벌려도 모자란다. 이번만은 허풍이 아니다.",
},
dog_corpse= {
	name= "죽은 개",
	description= "목줄이 목에 파고들었다. 이름표에는 드루조크, 친구라는 뜻이다.",
},
wolf_hungry_corpse= {
	name= "굶주린 늑대 사체",
	description= "가죽과 갈비뼈. 놈이 마지막으로 떠올린 끼니가 당신이었다.",
},
wolf_corpse= {
	name= "늑대 사체",
	description= "다리가 놈을 먹여 살렸다. 오늘까지는.",
},
rad_wolf_corpse= {
	name= "피폭된 늑대 사체",
	description= "털이 한 움큼씩 빠진다. 바람을 등지고 일하자.",
},
wolf_mutant_corpse= {
	name= "돌연변이 늑대 사체",
	description= "이빨이 참 크구나. 눈은 또 왜 이리 많을까.",
},
lynx_corpse= {
	name= "스라소니 사체",
	description= "귀에는 술이, 발톱에는 당신 소매가 달렸다.",
},
lynx_rabid_corpse= {
	name= "미친 스라소니 사체",
	description= "주둥이의 거품이 아직 안 말랐다. 베이지 않게 조심.",
},
rad_lynx_corpse= {
	name= "피폭된 스라소니 사체",
	description= "눈이 아직 빛난다. 비칠 빛도 없는데.",
},
lynx_mutant_corpse= {
	name= "돌연변이 스라소니 사체",
	description= "관절이 양쪽으로 꺾인다. 어떻게 그리 뛰었는지 알겠다.",
},
boar_corpse= {
	name= "멧돼지 사체",
	description= "성질 더러운 일주일치 저녁밥.",
},
boar_fat_corpse= {
	name= "살찐 멧돼지 사체",
	description= "집단 농장 밭을 통째로 혼자 썼다.",
},
rad_boar_corpse= {
	name= "피폭된 멧돼지 사체",
	description= "표지판이 말리는 바로 그 자리만 골라 팠다.",
},
boar_mutant_corpse= {
	name= "돌연변이 멧돼지 사체",
	description= "들이받을 게 없는 데까지 엄니가 났다.",
},
bear_wounded_corpse= {
	name= "다친 곰 사체",
	description= "누군가 먼저 손을 댔다. 그의 산탄은 여기 있고 그는 없다.",
},
bear_corpse= {
	name= "곰 사체",
	description= "이제 가죽 값을 흥정해도 된다.",
},
rad_bear_corpse= {
	name= "피폭된 곰 사체",
	description= "따뜻한 곳에서 겨울을 났다. 원자로 배수로였다.",
},
bear_mutant_corpse= {
	name= "돌연변이 곰 사체",
	description= "세 번 만에 심장을 찾았다. 두 번째 심장이었다.",
},
bear_mutant_strong_corpse= {
	name= "거대 곰 사체",
	description= "멀리서는 건초 더미인 줄 알았다. 그러다 건초 더미가 일어섰다.",
},
cockroach_corpse= {
	name= "죽은 바퀴벌레",
	description= "우리 모두보다 오래 산다더니. 이놈은 아니다.",
},
cockroach_m_corpse= {
	name= "죽은 돌연변이 바퀴벌레",
	description= "이 치수의 슬리퍼는 나온 적이 없다.",
},
centipede_corpse= {
	name= "죽은 지네",
	description= "앞쪽은 죽었다. 소식이 뒤쪽으로 가는 중이다.",
},
scorpion_corpse= {
	name= "죽은 전갈",
	description= "꼬리부터 시작하고, 위로 몸을 숙이지 말 것.",
},
spider_corpse= {
	name= "죽은 거미",
	description= "우산처럼 다리를 접었다. 속에 실이 한 타래 들었다.",
},
ant_worker_corpse= {
	name= "죽은 일개미",
	description= "끝까지 할당량을 채웠다.",
},
ant_soldier_corpse= {
	name= "죽은 병정개미",
	description= "턱은 칼로 벌려야 한다.",
},
ant_hunter_corpse= {
	name= "죽은 사냥개미",
	description= "피가 떨어진 자리마다 풀에서 연기가 난다. 분비샘은 챙기자.",
},
ant_guard_corpse= {
	name= "죽은 경비개미",
	description= "머리가 개미집의 문이었다.",
},
ant_officer_corpse= {
	name= "죽은 장교개미",
	description= "껍데기에 줄이 있다. 셋, 중사처럼.",
},
wasp_corpse= {
	name= "죽은 땅벌",
	description= "발레리나 허리에 송곳 같은 침.",
},
hornet_corpse= {
	name= "죽은 말벌",
	description= "오는 소리에 오토바이가 어디 있나 두리번거렸다.",
},
bee_worker_corpse= {
	name= "죽은 일벌",
	description= "다리에 꽃가루를 몇 킬로나 묻혔다. 어딘가 잘못된 벌이다.",
},
bee_soldier_corpse= {
	name= "죽은 병정벌",
	description= "이런 놈은 두 번 쏠 수 있다. 두 번 쐈다.",
},
bee_guard_corpse= {
	name= "죽은 경비벌",
	description= "한 번도 자리를 뜬 적이 없다. 지금도 그렇다.",
},
bee_mother_corpse= {
	name= "죽은 어미 벌",
	description= "말랑하고 무겁고, 눈까지 꿀로 끈적인다.",
},
bee_queen_corpse= {
	name= "죽은 여왕벌",
	description= "군주제가 또 무너졌다. 머리는 값을 쳐줄 것이다.",
},
corpse_mad_man= {
	name= "죽은 광인",
	description= "이제야 얼굴이 편안하다. 주머니에는 그가 보물로 여기던 것들.",
},
corpse_mad_man2= {
	name= "죽은 덩치",
	description= "누군가의 크고 조용한 아들이었다. 그것도 기억하지 못했다.",
},
corpse_bandit9= {
	name= "죽은 척탄병",
	description= "어깨의 통 하나로 대장 노릇을 했다. 먹고 피우는 것도 대장답게 했다.",
},

-- The homestead
water_filter= {
	name= "정수기",
	description= "도자기 심이 든 등산용 펌프. 50리터까지, 연기로 들킬 일도 없다.",
},
water_filter2= {
	name= "군용 정수기",
	description= "포탄 구덩이에 고인 물로 소대를 먹이려고 만들었다.",
},
handmade_filter= {
	name= "수제 정수기",
	description= "깡통에 숯과 모래와 헝겊. 똑똑 떨어지지만 깨끗하게 떨어진다.",
},
still= {
	name= "증류기",
	description= "우유통에 구리 대롱. 예전에는 2년형에 재산 몰수감이었다.",
},
bait_dough= {
	name= "떡밥",
	description= "잔고기가 좋아한다. 이틀째부터는 낚시꾼도.",
},
bait_worm= {
	name= "지렁이",
	description= "이 모든 일을 눈치채지 못하고 지나왔다.",
},
bait_maggot= {
	name= "구더기",
	description= "겨울이면 고수들은 볼 안쪽에 넣어 덥힌다.",
},
bait_meat= {
	name= "고기 미끼",
	description= "이빨 있는 물고기용.",
},
bait_honey= {
	name= "꿀 떡밥",
	description= "옥수수, 꿀, 그리고 비법. 강 전체가 구경 온다.",
},
drying_rack= {
	name= "건조대",
	description= "장대와 노끈. 나머지는 해와 바람이 공짜로 한다.",
},
barrel= {
	name= "나무통",
	description= "참나무, 아직 양배추 냄새가 난다. 단것을 넣어 두면 알딸딸해져서 나온다.",
},

-- What recipes ask for, when several things will do
any_water= "아무 물",
berry_tag= "열매",
grain_tag= "곡물",
wine_tag= "아무 포도주",
water_filter_tag= "정수기",

-- The same for every crop and every rack
homestead= {
	seed= "신문지에 싼 다음 달 저녁밥. 온실과 물만 있으면 된다.",
	growing= "유리에 김이 서렸고, 안에서 푸른 것이 기대고 있다.",
	ripe= "그 난리 통에도 자랐다. 자루를 가져오자.",
	drying= "널어 둔 것이 바람에 빙글빙글 돈다. 까마귀들이 벌써 자리를 잡았다.",
	dried= "마르고 단단하고 가볍다. 걷을 때다.",
},
events= {
	drinkUp= "마시기",
	smokeOne= "피우기",
	inject= "주사하기",
	wash= "먼지 씻기",
	filterWater= "물 거르기",
	butcher= "손질하기",
	searchBody= "뒤지기",
	hangMeat= "고기 널기",
	hangFish= "생선 널기",
	takeRackDown= "거두기",
	breakBarrel= "장작으로 패기",
	pourOff= "병에 담기",
	distil= "증류",
	spoiled= "상했음",
	ripened= "다 됐음",
	harvest= "거두기",
},
}
