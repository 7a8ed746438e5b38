-- What this season adds to the bands of enemy_config.lua, by the position of the band.
return {
  enemyEventList= {
    [2]= {groupTable= {
      emba_def_easy= {template= "biomutant_group", unitLimit= 9, levelDanger= {2, 3}, addAllies= {"emba_solder_tank_2", "emba_solder_dd_2", "emba_solder_sniper_2"},
        allyHp= 65, allyDamage= 11, unitList= {{"gen_emba_easy", 9, 2}, {"gen_emba_normal", 7, 5}}},
    }},
    [4]= {groupTable= {
      emba_def_easy= {template= "biomutant_group", unitLimit= 9, levelDanger= {4, 3}, addAllies= {"emba_solder_tank_4", "emba_solder_dd_4", "emba_solder_sniper_4"},
        allyHp= 145, allyDamage= 28, unitList= {{"gen_emba_easy", 9, 2}, {"gen_emba_normal", 7, 5}}},
    }},
    [6]= {groupTable= {
      emba_def_easy= {template= "biomutant_group", unitLimit= 9, levelDanger= {6, 3}, addAllies= {"emba_solder_tank_6", "emba_solder_dd_6", "emba_solder_sniper_6"},
        allyHp= 440, allyDamage= 85, unitList= {{"gen_emba_easy", 9, 2}, {"gen_emba_normal", 7, 5}}},
    }},
    [8]= {groupTable= {
      emba_def_easy= {template= "biomutant_group", unitLimit= 9, levelDanger= {8, 3}, addAllies= {"emba_solder_tank_8", "emba_solder_dd_8", "emba_solder_sniper_8"},
        allyHp= 880, allyDamage= 190, unitList= {{"gen_emba_easy", 9, 2}, {"gen_emba_normal", 7, 5}}},
    }},
  },
  enemyLevelList= {
    [3]= {groupTable= {biomutant= {template= "biomutant_group_world", unitList= {{"gen_emba_easy", 4, 1}, {"gen_emba_normal", 4, 2}}}}},
    [4]= {groupTable= {biomutant= {template= "biomutant_group_world", unitList= {{"gen_emba_easy", 5, 1}, {"gen_emba_normal", 5, 2}}}}},
    [5]= {groupTable= {biomutant= {template= "biomutant_group_world", unitList= {{"gen_emba_easy", 5, 1}, {"gen_emba_normal", 5, 2}}}}},
    [6]= {groupTable= {biomutant= {template= "biomutant_group_world", unitList= {{"gen_emba_easy", 6, 1}, {"gen_emba_normal", 6, 2}}}}},
    [7]= {groupTable= {biomutant= {template= "biomutant_group_world", unitList= {{"gen_emba_easy", 6, 1}, {"gen_emba_normal", 6, 2}}}}},
    [8]= {groupTable= {biomutant= {template= "biomutant_group_world", unitList= {{"gen_emba_easy", 7, 1}, {"gen_emba_normal", 7, 2}}}}},
    [9]= {groupTable= {biomutant= {template= "biomutant_group_world", unitList= {{"gen_emba_easy", 5, 1}, {"gen_emba_normal", 5, 2}}}}},
    [10]= {groupTable= {biomutant= {template= "biomutant_group_world", unitList= {{"gen_emba_easy", 5, 1}, {"gen_emba_normal", 5, 2}}}}},
    [11]= {groupTable= {biomutant= {template= "biomutant_group_world", unitList= {{"gen_emba_easy", 6, 1}, {"gen_emba_normal", 6, 2}}}}},
    [12]= {groupTable= {biomutant= {template= "biomutant_group_world", unitList= {{"gen_emba_easy", 6, 1}, {"gen_emba_normal", 6, 2}}}}},
    [13]= {groupTable= {biomutant= {template= "biomutant_group_world", unitList= {{"gen_emba_easy", 5, 1}, {"gen_emba_normal", 5, 2}}}}},
    [14]= {groupTable= {biomutant= {template= "biomutant_group_world", unitList= {{"gen_emba_easy", 5, 1}, {"gen_emba_normal", 5, 2}}}}},
    [15]= {groupTable= {biomutant= {template= "biomutant_group_world", unitList= {{"gen_emba_easy", 6, 1}, {"gen_emba_normal", 6, 2}}}}},
    [16]= {groupTable= {biomutant= {template= "biomutant_group_world", unitList= {{"gen_emba_easy", 6, 1}, {"gen_emba_normal", 6, 2}}}}},
    [17]= {groupTable= {biomutant= {template= "biomutant_group_world", unitList= {{"gen_emba_easy", 5, 1}, {"gen_emba_normal", 5, 2}}}}},
    [18]= {groupTable= {biomutant= {template= "biomutant_group_world", unitList= {{"gen_emba_easy", 5, 1}, {"gen_emba_normal", 5, 2}}}}},
    [19]= {groupTable= {biomutant= {template= "biomutant_group_world", unitList= {{"gen_emba_easy", 6, 1}, {"gen_emba_normal", 6, 2}}}}},
    [20]= {groupTable= {biomutant= {template= "biomutant_group_world", unitList= {{"gen_emba_easy", 6, 1}, {"gen_emba_normal", 6, 2}}}}},
  },
}
