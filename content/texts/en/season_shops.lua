-- The artefacts, gifts, boxes and shops of the seasons.
return {
magicalArtifacts= "Magic artefacts",
magicalArtifactsHint= "Won by contracts. They grow stronger with every level of demonisation.",
magicalArtifactsHintNY= "Won by dressing the tree. They grow stronger with every level of Father Frost.",
hwItemsParamLevelLimit= "The armour can't outgrow its wearer: its next level waits for yours.",
levelup= "Level up",
contracts= "Contracts",
spruce3= {name= "The tree"},
chooseYourGift= "Choose your gift",
orStr= "or",
chancebox_desc1= "One of these is inside, at these odds.",
chancebox_desc2= "A framed prize won a second time is paid out in money.",
openForSoul= "Open for souls",
openForCoin= "Open for coins",
openForCookie= "Open for biscuits",
openForBall= "Open for baubles",
buyDropConfirmTitle= "Purchase",
}
