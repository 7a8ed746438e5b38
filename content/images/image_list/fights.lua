-- Scenes that end in a fight, or in work.
return {
  {id= "bear_pit", pathFile= "image/events/bear_pit.jpg", width= 308, height= 256},
  {id= "hw_sleeper", pathFile= "image/events/hw_sleeper.jpg", width= 308, height= 256},
  {id= "hw_battery", pathFile= "image/events/hw_battery.jpg", width= 308, height= 256},
  {id= "ny_machine", pathFile= "image/events/ny_machine.jpg", width= 308, height= 256},
  {id= "ny_hunter", pathFile= "image/events/ny_hunter.jpg", width= 308, height= 256},
  {id= "emba_double", pathFile= "image/events/emba_double.jpg", width= 308, height= 256},
  {id= "ny_brigands", pathFile= "image/events/ny_brigands.jpg", width= 308, height= 256},
  {id= "ny_attic", pathFile= "image/events/ny_attic.jpg", width= 308, height= 256},
  {id= "ny_hut", pathFile= "image/events/ny_hut.jpg", width= 308, height= 256},
  {id= "ny_bear_cub", pathFile= "image/events/ny_bear_cub.jpg", width= 308, height= 256},
  {id= "ny_stove", pathFile= "image/events/ny_stove.jpg", width= 308, height= 256},
}
