-- What medics do. Each treatment is an action record; its `isHeal…` says how it is priced.
return {
  {id= "nurse_default", craftList= {
    {id= 1, isHealHp= true, character= {hp= 1000}, isStateLimit= true, image= "nurse_hp", nameId= {"restoreHealth"}},
    {id= 2, isHealRadiation= true, character= {radiation= -1000}, image= "nurse_radiation", nameId= {"removeRadiation"}},
    {id= 3, isHealDebuff= true, removeDisease= {{"debuff"}}, image= "nurse_disease", nameId= {"healAllDiseas"}}}},
}
