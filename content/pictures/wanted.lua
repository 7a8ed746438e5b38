-- Where other lists name pictures: in all lists whose path holds that word, each text of that field stands for a file in the
-- folder. `within` is the list inside a record that the field belongs to; without it the record's own field is meant.
-- A record that has the field named by `unless` is left out.
-- Full paths ("image/…") need no line: every list is searched for them.
return {
  {lists= "world/location_template", field= "imageFile", folder= "image/location/"},
  {lists= "world/location_list", field= "imageFile", folder= "image/location/"},
  {lists= "world/base_npc", field= "imageFile", folder= "image/location/"},
  {lists= "world/location_season", field= "imageFile", folder= "image/location/"},
  {lists= "world/base", field= "globalMapBaseIcon", folder= "image/map_marker/base_npc/"},
  {lists= "world/location_template", field= "globalMapBaseIcon", folder= "image/map_marker/base_npc/"},
  {lists= "world/", field= "bannerFile", folder= "image/banner/"},
  {lists= "world/location_lock", field= "imageFile", folder= "location_lock/", ending= "jpg", twin= "_open"},
  {lists= "world/location_lock", field= "imageFile", folder= "image/location_lock_low/", ending= "jpg", twin= "_open"},
  {lists= "world/location_lock", field= "imageFile", within= "methodList", folder= "image/location_lock_tools/"},
  {lists= "miniloc", field= "imageFile", folder= "image/miniloc/"},
  {lists= "miniloc", field= "maskFile", folder= "image/miniloc/location_mask/", ending= "jpg"},
  {lists= "miniloc", field= "imageFile", folder= "image/miniloc_128/"},
  {lists= "items/kinds", field= "id", folder= "image/items/"},
  {lists= "items/kinds", field= "imageFile", folder= "image/items/"},
  {lists= "items/kinds", field= "currencyIconFile", folder= "image/interface/currency/"},
  {lists= "items/kinds", field= "armorImageFile", folder= "image/armor/"},
  {lists= "items/kinds", field= "armorImageFile", folder= "image/battle/unit_icon/player/"},
  {lists= "items/kinds", field= "armorIconFile", folder= "image/battle/unit_icon/player/"},
  {lists= "disease", field= "iconFile", folder= "image/battle/effect/"},
  {lists= "disease", field= "imageFile", folder= "image/diseases/", ending= "jpg"},
  {lists= "weather", field= "iconFile", folder= "image/interface/icon_weather/"},
  {lists= "weather", field= "imageFile", folder= "image/interface/weather/"},
  {lists= "battle/weapons", field= "id", unless= "iconFile", folder= "image/battle/weapon_icon/"},
  {lists= "battle/weapons", field= "iconFile", folder= "image/battle/weapon_icon/"},
  {lists= "npc_list", field= "imageFile", folder= "image/npc/", ending= "jpg"},
}
