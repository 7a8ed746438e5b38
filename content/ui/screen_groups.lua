-- Screens that are built, closed and switched together.
return {
  -- Stay over the map for the whole run, in the order in which they are built.
  hud= {
    "game_top", "game_bottom", "game_navigator", "system_info",
  },
  -- Closed by every change of context.
  closeAll= {
    "bg_inventory", "inventory", "droplist", "quest_list", "disease_list", "gift", "item",
    "online_set_name", "chat", "moder_chat", "search_biome", "recipe_list", "recipe_craft", "area", "relax",
    "disease_begin", "random_event", "message_weather", "daily_quest", "icon_info", "item_obj_info",
    "disease_info", "random_event_map_list", "base_npc", "select_npc", "start_npc", "bar_npc", "npc_trader",
    "npc_buyer", "npc_workshop", "npc_workshop_lab", "npc_workshop_upgrade", "npc_medic", "npc_train",
    "npc_wheel_of_fortune", "player_choose",
    "halloween_contract", "halloween_contract_info", "halloween_level", "halloween_shop",
    "halloween_lootbox", "new_year_contract", "new_year_level", "new_year_shop", "new_year_get_gift",
    "new_year_perk", "new_year_old_info", "emba_main", "emba_goods", "emba_lootbox", "emba_shop",
    "fishing", "gather_wood", "gather_ice", "gather_water", "gather_water2", "minigame_code",
    "ally_command", "ally_enemy", "ally_feed", "item_drop", "item_favorite", "hotbar_item",
    "choose_item_craft", "flashlight_selection", "dialog_marker", "dialog_marker_color",
    "easter_info", "easter_info_2", "halloween_info", "halloween_info_2", "halloween_old_info",
    "halloween_old_info_2", "new_year_info", "new_year_info_2",
    "hint_list_desc", "hint_list", "hint_location", "hint_radiation",
  },
  -- What the bottom bar switches between.
  category= {
    "bg_inventory", "disease_list", "quest_list", "inventory", "equipment", "craft_master", "droplist",
    "recipe_list", "area", "panel_list", "perk_list", "item", "gift", "cooking", "shop", "perk_selection",
    "ally", "bar_npc", "npc_trader", "npc_buyer", "npc_workshop", "npc_workshop_lab", "npc_medic",
    "npc_train", "npc_wheel_of_fortune", "base_npc",
  },
}
