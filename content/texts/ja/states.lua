return {
nameWithin= "capital",
withState= "<name>（<state>）",
withPart= "<state>の<name>",
broken= "破損",
damaged= "損傷",
empty= "残量なし",
emptied= "空",
discharged= "電池切れ",
notFuel= "燃料切れ",
starving= "空腹",
working= "稼働中",
searching= "探索中",
dual_pistols= "二丁",
seedbag= "<name>の種",
grow= "生育中",
growDone= "収穫可能",
fermentation= "発酵中",
fermentation_done= "完成",
fermentation_description_work= "ごぼごぼと鳴り、期待の匂いがする。時が来るまで開けないこと。",
fermentation_description_done= "発酵を終え、澱も沈み、マグを待っている。",
brewAge= "熟成：",
build= {
	name= "建設予定地",
	description= "思い描いた物がここに建つ。今は杭と紐だけだ。",
},
crop= "作物",
cropOf= "植える：<name>",
xp_instant_text= "すぐに経験値を<num>得る。",
newYear= "あけましておめでとう！",
happyNewYear= "メリークリスマス！",
fire= "焚き火",
fuel= {
	name= "燃料",
},
car= {
	name= "自動車",
},
crowbar= {
	name= "バール",
},
glue= {
	name= "接着剤",
},
shell= {
	name= "薬莢",
},
skeleton= {
	name= "骸骨",
},
raw_meat= {
	name= "生肉",
},
firearm= {
	name= "銃器",
},
}
