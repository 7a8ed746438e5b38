return {
-- Settlements and their people
npc= {
	default= {
		name= {"商人", "職人"},
		episode= {
			[1001]= "門がきしみ、中へ通された。煙、犬、よそ者を見る目。ここには人が住んでいる。",
			[1002]= "「見て、選んで、交換だ。品物にべたべた触るな。」",
			[1003]= "「材料はそっち、腕はこっち。何を作る？」",
			[1004]= "買い取る物：",
			[1005]= "作れる物：",
			[1006]= "「何の用だ？」",
		},
		choice= {
			[1001]= "見て回り、地元の者と話す",
			[1002]= "長のところへ行く",
			[1003]= "商人のところへ行く",
			[1004]= "寝床を頼む",
			[1005]= "立ち去る",
			[1006]= "「じゃあな。」",
		},
	},
	ignat= {
		name= "イグナート",
		choice= {
			[5]= "「何の用だ？」",
		},
	},
},
findPerson= "誰に会う？",
nurse= "医務室",
conductor= "車掌",
buyer= "買い取り屋",
workshop= "工房",
baseQuests= "仕事",
wheelOfFortune= "運命の輪",
renewalBase= "新しい品物まで",
renewalBaseConfirm= "荷馬車を急がせるか？　品物と注文がすぐに入れ替わる。",
baseUpdateNeedInternet= "接続がない間は、荷が届かない。",
not_enough_reputation= "ここではほとんど顔を知られていない。",
outsider= "よそ者",
newbie= "新入り",
friend= "身内",
respected= "顔役",
authority= "大物",
legend= "伝説",

-- The bar
barman_text= "「放っておいても片づかない仕事がある。好きなのを選べ。」",
renewalQuest= "掲示板満杯まで",
allQuestAvailable= "掲示板は満杯だ",
haveToMuchQuests= "先に、引き受けた分を終わらせよう。",
needDecorateSpruce= "先にツリーを飾ろう。",
needLevel= "必要レベル",

-- Trade, workshop, medic and train
production= "作る",
ubgrade= "強化",
research= "研究",
researchProgress= "研究",
needWorkshopLevel= "レベル<num>の工房が必要",
restoreHealth= "手当てを頼む",
removeRadiation= "放射線を抜く",
healAllDiseas= "全部治す",
route= "行き先",
cargo= "荷物",
letsGo= "出発進行",
baseBid= "賭け金",
baseWin= "賞品",
wheelGirl= {
	idle= {
		"回してごらんよ、色男。輪は相手を選ばないからさ。",
		"運命の女神は今日はしらふだよ。めったにないことさ。",
		"キャップはポケットの中じゃ増えないよ。",
		"突っ立って考えなよ。考えないほうが楽しいけどね。",
	},
	spin= {"さあ、回った！", "息を止めて。", "まだまだ……。"},
	win1= {
		"元手どおり。勝ちってことにしときな。",
		"悪銭が身についたじゃないか。",
		"輪があんたを覚えてるよ。",
		"勝ちもなし、涙もなし。",
	},
	win2= {
		"倍だよ！　夕飯代だね。",
		"出だしにしちゃ悪くない。",
		"ほらね？　言ったろ。",
		"温かいうちに取りな。",
	},
	win3= {"三倍。今夜は寝台で眠れる人がいるね。", "おや。気に入ったよ、あんた。", "もう一回？"},
	win5= {
		"五倍！　外でじゃらじゃらさせるんじゃないよ。",
		"昨日はどこにいたのさ、果報者。",
		"輪がうらやましがってきしんでる。",
	},
	win10= {"十倍！　前がいつだったか思い出せないよ。"},
	win20= {"二十倍。壊れてないか見てくる。", "あんた、この輪とできてるのかい？"},
	win30= {"三十倍！　親方に首にされちまう。"},
	win50= {"五十倍。店じまいだよ。", "結婚しておくれ。"},
},

-- Shared by all tasks
quests= {
	common_complite= "要る物は全部そろった。報酬をもらいに戻ろう。",
},
embaLabLevelHint= "「この設備ではもう先へ進めません。研究をレベル<num>まで上げてください。」",

-- Guests of the New Year
monopolistSanta= "独占商サンタ",
caveSanta= "洞窟のサンタ",
bearSanta= "熊のサンタ",
cyberSanta= "サイバーサンタ",
}
