-- What stands for a tag of items where one is asked for: its name, its picture. Then the names of the kinds of weapons.
return {
  tagTextTable= {grenade_tag= {textId= "grenade"}},
  tagItemTable= {grenade_tag= {itemId= "gunpowder_grenade"}},
  weaponTypeTextTable= {
    melee_tag= {textId= "steelArmsButton"}, crossbow_tag= {textId= "crossbow_tag"}, pistol_tag= {textId= "pistol_tag"},
    rifle_tag= {textId= "rifle"}, shotgun_tag= {textId= "shotgun_tag"}, assault_rifle_tag= {textId= "assault_rifle_tag"},
    machine_gun_tag= {textId= "machine_gun_tag"}, explosive_tag= {textId= "explosive"}, grenade_tag= {textId= "grenade"},
    launcher_tag= {textId= "launcher"},
  },
}
