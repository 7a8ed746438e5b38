return {
buttons= {
	ok= "확인",
	cancel= "취소",
	close= "닫기",
	yes= "예",
	no= "아니요",
	back= "뒤로",
	exit= "종료",
	take= "가져가기",
	inventory= "배낭",
	menu= "메뉴",
},
menu= {
	main= {
		start= "계속하기",
		newGame= "새 게임",
		profile= "프로필",
	},
	pause= {
		main= "메인 메뉴",
	},
	option= {
		description= {
			language= "언어",
		},
		login= "로그인",
		music= "음악",
		sound= "소리",
	},
},
warning= "주의",
error= "오류",
hp= "체력",
food= "음식",
water= "물",
energy= "기력",
}
