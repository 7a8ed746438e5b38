-- Screens that are built and switched together.
return {
  -- Stay over the map for the whole run, in the order in which they are built.
  hud= {
    "game_top", "game_bottom", "game_navigator", "system_info",
  },
  -- What the bottom bar switches between.
  category= {
    "bg_inventory", "disease_list", "quest_list", "inventory", "equipment", "craft_master", "droplist",
    "recipe_list", "area", "panel_list", "perk_list", "item", "gift", "cooking", "shop", "perk_selection",
    "ally", "bar_npc", "npc_trader", "npc_buyer", "npc_workshop", "npc_workshop_lab", "npc_medic",
    "npc_train", "npc_wheel_of_fortune", "base_npc",
  },
}
