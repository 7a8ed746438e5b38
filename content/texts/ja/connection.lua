return {
-- Finding the others, and the name that they know you by
loadSetting= "サーバーを探している……",
connection= "接続中……",
authorization= "サインイン中……",
change= "変更",
verify= "確認",
priceChangeName= "価格",
freeFirstTime= "初回無料",
nameCheckAvailable= "名前を入力して、空いているか確かめよう。",
nameAvailable= "その名前はまだ誰も使っていない。",
nameNotAvailable= "その名前は使えない。",
}
