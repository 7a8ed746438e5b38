-- What this season adds to the bands of enemy_config.lua, by the position of the band.
return {
  enemyEventList= {
    [1]= {groupTable= {
      halloween_standart= {template= "halloween_monster", unitList= {{"gen_zombie", 3, 3}, {"gen_halloween", 2, 1}}},
      halloween_gang= {template= "halloween_monster", unitList= {{"gen_halloween", 5}}},
      hw23_masquerade= {template= "halloween_masquerade", unitList= {{"gen_hw_cmd", 4, 2}, {"gen_hw_cmd_hard", 1, 1}}},
    }},
    [2]= {groupTable= {
      halloween_standart= {template= "halloween_monster", unitList= {{"gen_zombie", 5, 3}, {"gen_halloween", 2, 1}}},
      halloween_gang= {template= "halloween_monster", unitList= {{"gen_halloween", 5}}},
      hw23_masquerade= {template= "halloween_masquerade", unitList= {{"gen_hw_cmd", 4, 2}, {"gen_hw_cmd_hard", 1, 1}}},
    }},
    [3]= {groupTable= {
      halloween_standart= {template= "halloween_monster", unitList= {{"gen_zombie", 6, 3}, {"gen_halloween", 2, 1}}},
      halloween_gang= {template= "halloween_monster", unitList= {{"gen_halloween", 5}}},
      hw23_masquerade= {template= "halloween_masquerade", unitList= {{"gen_hw_cmd", 4, 2}, {"gen_hw_cmd_hard", 1, 1}}},
    }},
    [4]= {groupTable= {
      halloween_standart= {template= "halloween_monster", unitList= {{"gen_zombie", 7, 3}, {"gen_halloween", 2, 1}}},
      halloween_gang= {template= "halloween_monster", unitList= {{"gen_halloween", 5}}},
      hw23_masquerade= {template= "halloween_masquerade", unitList= {{"gen_hw_cmd", 4, 2}, {"gen_hw_cmd_hard", 1, 1}}},
    }},
    [5]= {groupTable= {
      halloween_standart= {template= "halloween_monster", unitList= {{"gen_zombie", 5, 3}, {"gen_halloween", 2, 1}}},
      halloween_gang= {template= "halloween_monster", unitList= {{"gen_halloween", 5}}},
      hw23_masquerade= {template= "halloween_masquerade", unitList= {{"gen_hw_cmd", 3}}},
      hw23_cmd_hard_p= {template= "halloween_monster", unitLimit= 8, levelDanger= {5, 5}, notHeroInBattle= true,
        addAllies= {"hw_cannon", "hw_cannon"}, allyHp= 600, allyDamage= 150, unitList= {{"gen_hw_cmd", 7, 3}, {"gen_hw_cmd_hard", 2, 1}}},
    }},
    [6]= {groupTable= {
      halloween_standart= {template= "halloween_monster", unitList= {{"gen_zombie", 6, 3}, {"gen_halloween", 2, 1}}},
      halloween_gang= {template= "halloween_monster", unitList= {{"gen_halloween", 5}}},
      hw23_masquerade= {template= "halloween_masquerade", unitList= {{"gen_hw_cmd", 4, 2}, {"gen_hw_cmd_hard", 1, 1}}},
    }},
    [7]= {groupTable= {
      halloween_standart= {template= "halloween_monster", unitList= {{"gen_zombie", 5, 3}, {"gen_halloween", 2, 1}}},
      halloween_gang= {template= "halloween_monster", unitList= {{"gen_halloween", 5}}},
      hw23_masquerade= {template= "halloween_masquerade", unitList= {{"gen_hw_cmd", 3}}},
    }},
    [8]= {groupTable= {
      halloween_standart= {template= "halloween_monster", unitList= {{"gen_zombie", 6, 3}, {"gen_halloween", 2, 1}}},
      halloween_gang= {template= "halloween_monster", unitList= {{"gen_halloween", 5}}},
      hw23_masquerade= {template= "halloween_masquerade", unitList= {{"gen_hw_cmd", 3}}},
    }},
    [9]= {groupTable= {
      halloween_standart= {template= "halloween_monster", unitList= {{"gen_zombie", 5, 3}, {"gen_halloween", 2, 1}}},
      halloween_gang= {template= "halloween_monster", unitList= {{"gen_halloween", 5}}},
      hw23_masquerade= {template= "halloween_masquerade", unitList= {{"gen_hw_cmd", 4, 2}, {"gen_hw_cmd_hard", 1, 1}}},
    }},
    [10]= {groupTable= {
      halloween_standart= {template= "halloween_monster", unitList= {{"gen_zombie", 6, 3}, {"gen_halloween", 2, 1}}},
      halloween_gang= {template= "halloween_monster", unitList= {{"gen_halloween", 5}}},
      hw23_masquerade= {template= "halloween_masquerade", unitList= {{"gen_hw_cmd", 4, 2}, {"gen_hw_cmd_hard", 1, 1}}},
    }},
  },
}
