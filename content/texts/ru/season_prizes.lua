-- The perks and goods of the seasons.
return {
perkTable= {
	grave_calm= {name= "Могильное спокойствие", text= "На мёртвых ты насмотрелся. Живые страшнее."},
	owl_sight= {name= "Совиный глаз", text= "Темнота — всего лишь цвет."},
	aspen_stake= {name= "Осиновый кол", text= "Ненаучно, зато действует."},
	sweet_tooth= {name= "Сладкоежка", text= "За подкладкой всегда найдётся ещё одна ириска."},
	witch_brew= {name= "Ведьмино варево", text= "Мешай против солнца — дольше действует."},
	soul_ledger= {name= "Учёт душ", text= "Каждая записана: дата, причина, подпись."},
	bat_wing= {name= "Крыло нетопыря", text= "Удар слышно раньше, чем замах."},
	reapers_respite= {name= "Отсрочка Жнеца", text= "Твоё дело переложили в самый низ стопки."},
	felt_boots= {name= "Валенки", text= "Подшиты, и никакой мороз не берёт."},
	first_of_january= {name= "Первое января", text= "Спишь так, будто у всей страны выходной."},
	icebreaker= {name= "Ледоруб", text= "Любой дворник знает, куда бить ломом."},
	sleigh_track= {name= "Санный путь", text= "Зима — лучшая из здешних дорог."},
	string_bag= {name= "Авоська за окном", text= "Ты знаешь, где ещё висит."},
	snow_fort= {name= "Снежная крепость", text= "Первую ты взял в семь лет."},
	frosts_sack= {name= "Мешок Деда Мороза", text= "Ещё один подарок всегда поместится."},
	midnight_wish= {name= "Желание под куранты", text= "Ты успел до двенадцатого удара."},
},
shopGoods= {
	season_pack= "Что не потратишь, останется у тебя и после праздника.",
	halloween_pack= {name= "Монеты и души"},
	new_year_pack= {name= "Шары и печенье"},
	halloween_relic_box= {name= "Реликварий"},
	new_year_relic_box= {name= "Ледяной ларец"},
},
-- The backpack that eats
eaten= "Съедено",
}
