-- The artefacts, gifts, boxes and shops of the seasons.
return {
magicalArtifacts= "Волшебные артефакты",
magicalArtifactsHint= "Достаются за контракты. Крепнут с каждым уровнем демонизации.",
magicalArtifactsHintNY= "Достаются тому, кто наряжает ёлку. Крепнут с каждым уровнем Деда Мороза.",
hwItemsParamLevelLimit= "Броня не перерастёт хозяина: её новый уровень ждёт твоего.",
levelup= "Повысить",
contracts= "Контракты",
spruce3= {name= "Ёлка"},
chooseYourGift= "Выбери подарок",
orStr= "или",
chancebox_desc1= "Внутри что-то одно; шанс указан под предметом.",
chancebox_desc2= "Если приз в рамке у тебя уже есть, дадут деньги.",
openForSoul= "Открыть за души",
openForCoin= "Открыть за монеты",
openForCookie= "Открыть за печенье",
openForBall= "Открыть за шары",
buyDropConfirmTitle= "Покупка",
}
