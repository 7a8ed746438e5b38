-- What the stores sell. A store knows a product by its `id`, unless it has a `huaweiId` or an `iosFreeId`. The prices are
-- those to enter in the stores' consoles: the test store shows them, and the server holds card payments to them.
-- isOffer: sold by offers only · isChangeName: pays for a new name · isNotConsumable: stays owned in the store
return {
  {id= "caps1", cents= 99, roubles= 99},
  {id= "caps2", cents= 299, roubles= 279}, {id= "caps3", cents= 299, roubles= 279},
  {id= "caps4", cents= 499, roubles= 449}, {id= "caps5", cents= 499, roubles= 449},
  {id= "caps6", cents= 999, roubles= 899}, {id= "caps7", cents= 999, roubles= 899},
  {id= "caps8", cents= 1999, roubles= 1790}, {id= "caps9", cents= 1999, roubles= 1790},
  {id= "caps10", cents= 4999, roubles= 4490}, {id= "caps11", cents= 4999, roubles= 4490},

  {id= "halloween_pack1", cents= 199, roubles= 179}, {id= "halloween_pack2", cents= 499, roubles= 449},
  {id= "halloween_pack3", cents= 999, roubles= 899}, {id= "halloween_pack4", cents= 1999, roubles= 1790},
  {id= "new_year_pack1", cents= 199, roubles= 179}, {id= "new_year_pack2", cents= 499, roubles= 449},
  {id= "new_year_pack3", cents= 999, roubles= 899}, {id= "new_year_pack4", cents= 1999, roubles= 1790},
  {id= "emba_pack1", cents= 199, roubles= 179}, {id= "emba_pack2", cents= 499, roubles= 449},
  {id= "emba_pack3", cents= 999, roubles= 899}, {id= "emba_pack4", cents= 1999, roubles= 1790},

  {id= "nick_change", cents= 99, roubles= 99, isChangeName= true},

  {id= "offer1", cents= 99, roubles= 99, isOffer= true},
  {id= "offer2", cents= 199, roubles= 179, isOffer= true},
  {id= "offer3", cents= 299, roubles= 279, isOffer= true},
  {id= "offer5", cents= 499, roubles= 449, isOffer= true},
  {id= "offer10", cents= 999, roubles= 899, isOffer= true},
  {id= "offer20", cents= 1999, roubles= 1790, isOffer= true},
  {id= "offer30", cents= 2999, roubles= 2690, isOffer= true},
}
