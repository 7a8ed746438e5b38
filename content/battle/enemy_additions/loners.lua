-- Beasts that are met by themselves: a tale of one bear ends in a fight with one bear. By the position of the band.
return {
  enemyEventList= {
    [1]= {groupTable= {
      lone_lynx= {template= "lone_lynx", unitList= {{"gen_lynx", 1}}},
      lone_boar= {template= "lone_boar", unitList= {{"gen_boar", 1}}},
      lone_bear= {template= "lone_bear", unitList= {{"gen_bear", 1}}},
    }},
    [2]= {groupTable= {
      lone_lynx= {template= "lone_lynx", unitList= {{"gen_lynx", 1}}},
      lone_boar= {template= "lone_boar", unitList= {{"gen_boar", 1}}},
      lone_bear= {template= "lone_bear", unitList= {{"gen_bear", 1}}},
    }},
    [3]= {groupTable= {
      lone_lynx= {template= "lone_lynx", unitList= {{"gen_lynx", 1}}},
      lone_boar= {template= "lone_boar", unitList= {{"gen_boar", 1}}},
      lone_bear= {template= "lone_bear", unitList= {{"gen_bear", 1}}},
    }},
    [4]= {groupTable= {
      lone_lynx= {template= "lone_lynx", unitList= {{"gen_lynx", 1}}},
      lone_boar= {template= "lone_boar", unitList= {{"gen_boar", 1}}},
      lone_bear= {template= "lone_bear", unitList= {{"gen_bear", 1}}},
    }},
    [5]= {groupTable= {
      lone_lynx= {template= "lone_lynx", unitList= {{"gen_lynx", 1}}},
      lone_boar= {template= "lone_boar", unitList= {{"gen_boar", 1}}},
      lone_bear= {template= "lone_bear", unitList= {{"gen_bear", 1}}},
    }},
    [6]= {groupTable= {
      lone_lynx= {template= "lone_lynx", unitList= {{"gen_lynx", 1}}},
      lone_boar= {template= "lone_boar", unitList= {{"gen_boar", 1}}},
      lone_bear= {template= "lone_bear", unitList= {{"gen_bear", 1}}},
    }},
    [7]= {groupTable= {
      lone_lynx= {template= "lone_lynx", unitList= {{"gen_lynx", 1}}},
      lone_boar= {template= "lone_boar", unitList= {{"gen_boar", 1}}},
      lone_bear= {template= "lone_bear", unitList= {{"gen_bear", 1}}},
    }},
    [8]= {groupTable= {
      lone_lynx= {template= "lone_lynx", unitList= {{"gen_lynx", 1}}},
      lone_boar= {template= "lone_boar", unitList= {{"gen_boar", 1}}},
      lone_bear= {template= "lone_bear", unitList= {{"gen_bear", 1}}},
    }},
    [9]= {groupTable= {
      lone_lynx= {template= "lone_lynx", unitList= {{"gen_lynx", 1}}},
      lone_boar= {template= "lone_boar", unitList= {{"gen_boar", 1}}},
      lone_bear= {template= "lone_bear", unitList= {{"gen_bear", 1}}},
    }},
    [10]= {groupTable= {
      lone_lynx= {template= "lone_lynx", unitList= {{"gen_lynx", 1}}},
      lone_boar= {template= "lone_boar", unitList= {{"gen_boar", 1}}},
      lone_bear= {template= "lone_bear", unitList= {{"gen_bear", 1}}},
    }},
  },
}
