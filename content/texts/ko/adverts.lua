return {
noAdverts= "PC판에는 광고가 없습니다. 이야기 진행에도 필요 없습니다.",
noAdvertsShort= "광고 없음",
inet_for_ad= "광고를 보려면 서버에 연결해야 합니다.",
wait_for_load_ad= "광고를 불러오는 중",
wait_for_ad= "다음 광고까지",
adInfoTitle= "광고를 보고 다음 중 하나를 받으세요",
offer_common_1= {name= "소포가 왔다", text= "당신이 이 길로 올 줄 누군가 알고 있었다. 값은 치르지 않아도 된다."},
offer_common_2= {name= "따로 빼 둔 물건", text= "상인이 계산대 밑에 챙겨 두었다. 오래 두지는 않을 것이다."},
}
