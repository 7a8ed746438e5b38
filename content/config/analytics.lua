-- Battles and events that the tracker hears of, by their tags. A parameter is {name, "give" or "need", item tag}.
return {
  analyticsEnemyWinTable= {hw23_masquerade= {id= "re_halloween_masquerade"}},
  analyticsEnemyLoseTable= {},
  analyticsEventComplete= {
    halloween_frightening= {id= "re_halloween_fear",
      paramItemList= {{"fear_value", "give", "fear"}, {"npc_value", "need", "hw_mask_tag"}}},
    ny_gifting= {id= "re_ny_joy", paramItemList= {{"joy_value", "give", "joy"}, {"npc_value", "need", "ny_gift_tag"}}},
    newyearEvent_fight_easy= {id= "re_ny_fortress1"},
    newyearEvent_fight_medium= {id= "re_ny_fortress2", paramItemList= {{"bonus_reward", "need", "ice_key"}}},
    newyearEvent_fight_hard= {id= "re_ny_fortress3", paramItemList= {{"bonus_reward", "need", "ice_key"}}},
  },
}
