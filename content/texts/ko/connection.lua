return {
loadSetting= "서버 찾는 중…",
connection= "연결 중…",
authorization= "로그인 중…",
change= "변경",
verify= "확인",
priceChangeName= "가격",
freeFirstTime= "처음은 무료",
nameCheckAvailable= "이름을 입력하고 중복을 확인하세요.",
nameAvailable= "아직 아무도 쓰지 않는 이름입니다.",
nameNotAvailable= "쓸 수 없는 이름입니다.",
}
