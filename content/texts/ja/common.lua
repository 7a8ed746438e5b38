return {
buttons= {
	ok= "OK",
	cancel= "キャンセル",
	close= "閉じる",
	yes= "はい",
	no= "いいえ",
	back= "戻る",
	exit= "終了",
	take= "取る",
	inventory= "バックパック",
	menu= "メニュー",
},
menu= {
	main= {
		start= "つづける",
		newGame= "はじめから",
		profile= "プロフィール",
	},
	pause= {
		main= "メインメニュー",
	},
	option= {
		description= {
			language= "言語",
		},
		login= "サインイン",
		music= "音楽",
		sound= "効果音",
	},
},
warning= "注意",
error= "エラー",
hp= "体力",
food= "食料",
water= "水",
energy= "気力",
}
