return {
-- Menus and settings
menu= {
	main= {
		start= "つづける",
		newGame= "はじめから",
		profile= "プロフィール",
	},
	pause= {
		main= "メインメニュー",
	},
	message= {
		notFont= "言語はゲームの再起動後に切り替わる。",
	},
	option= {
		description= {
			language= "言語",
		},
		login= "サインイン",
		tutorial= "チュートリアル",
		music= "音楽",
		sound= "効果音",
	},
	profile= {
		km= "km",
		loadGame= "選ぶ",
		survivalTime= "生存期間",
		distancePassed= "移動距離",
		notFind= "ここに獲物はいない。",
	},
	quest= {
		title= "任務",
	},
},
whatsnew= "新着情報",
changes_version= "変更点",
statistics= "統計",
graphic= "画質",
low= "低",
middle= "中",
high= "高",
ultra= "最高",
mapMovement= "地図での移動",
oneTap= "1回押す",
twoTaps= "2回押す",
currentServer= "サーバー",
ourSocial= "コミュニティ",
ourDiscord= "Discord",
quit= "終了",

-- A new game, the profiles and the copy in the cloud
startGame= "開始",
singleplayer= "ひとりで",
online= "オンライン",
oneLife= "命ひとつ",
oneLifeMessage= "最初の死が最後の死になる。野営地も二度目もない。\nそれでも有効にするか？",
dialog= {
	confirm= {
		title= "はじめから",
		text= "このプロフィールでは、もう誰かが生きている。新しく始めれば、その人も集めた物も消える。\nやり直すか？",
	},
	choiceLevel= {
		title= "難易度",
	},
	promocode= {
		title= "プロモコード",
		text= "コードを入力（英数字、空白なし）。",
	},
	saveGame= {
		title= "セーブ",
	},
},
login= "サインイン済み",
no_profile2= "空き。まだ誰も生き延びていない。",
selectSave= "どちらのセーブを残す？",
onDevice= "この端末",
onCloud= "クラウド上",
cloud= "クラウド",
confirmLoadCloud= "この端末のセーブをクラウドのもので上書きする。",
confirmSaveCloud= "クラウドのセーブをこの端末のもので上書きする。元には戻せない。",
lastEntrance= "最終プレイ",
timePassed= "不在時間",

-- Difficulty
easy= "長い散歩",
normal= "ありのまま",
hard= "情け無用",
sandbox_desc= "国は空っぽだが、残酷ではない。獣はたいてい素通りし、死んでもほとんどは取り戻せる。見て回りたい人に。",
real_life_desc= "食料は尽き、靴はすり減り、傷には包帯がいる。人生と同じだ。少し静かなだけで。",
superhard_desc= "敵はあなたを早く見つけ、強く殴ってくる。死は高くつく。苦情の窓口はない。",
online_desc= "同じ国だが、電波に乗って人の声がする。チャット、贈り物、地図に現れる見知らぬ人。接続とアカウントが必要。",

-- Rating the game
voteTitle1= "このゲームは気に入ったか？",
vote= "評価する",
thanksGoodHuman= "優しい言葉はこんな所でも温かい。ストアでも聞かせてもらえないか？",
thanksForPraise= "優しい言葉はこんな所でも温かい。",
thanksShitHuman= "承知した。手を入れよう。",

-- The terms, on the first start
phrase_castle1= "入る前に",
privacyPolicy= {
	"同意する",
	"昔の決まりはほとんど残っていないが、書類が二通だけ生き延びた。一通目は遊ぶうえでの条件：",
	"利用規約",
	"二通目は、ゲームが何を保存し、何を誰に送り、どうすれば消せるか：",
	"プライバシーポリシー",
	"「同意する」を押すと、両方を読んで同意したことになる。二度は聞かない。",
},

-- The way to the servers
notAccessAccount= "アカウントが応答しない。接続とサインインを確認しよう。サービス：",
notAccessToServer= "サーバーが応答しない。",
serverAccessSorry= "サーバーとの接続が切れた。あとで試そう。",
oldVersion= "新しいバージョンが必要だ。更新してから戻ってこよう。",
oneProfileOnline= "別のプロフィールでオンラインゲームが進行中だ。電波の上でも命はひとつ。",
onlineBlockedByLevel= "レベル<num>で解放。",
texturesNeedInternet= "未取得の画像がある。インターネットにつなげば自動で届く。",
loadShopConfigError= "ショップは休業中。サーバーから便りがない。",
errorLoadInapp= "<name>の購入サービスが応答しない。サインインを確認しよう。",
loadInAppError= "購入サービスが応答しない。",
noRustoreAuth= "RuStoreにサインインしよう。",
notExistPromocode= "そのコードはない。あるいは、もうない。",
notTimePromocode= "慌てずに。次のコードは前回の12時間後から入力できる。",
messageNotAdvert= "サーバーから応答がない。あとで試そう。",

-- Trouble with files
saveFailed= "ファイルに書き込めず、セーブできない。ディスクの空きを確認し、空くまで終了しないこと。\n\n<file>",
}
