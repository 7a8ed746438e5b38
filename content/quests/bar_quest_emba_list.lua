-- The jobs of the Emba expedition. The biologist himself hands out the first, as often as he is asked.
return {
  {id= "emba_samples", template= "lead", isOnlyOne= true, iconFile= "job_hunt", rewardList= {{expGen= 0.2, give= {{"emba_mushroom", 6}}}},
    stepList= {[2]= {addEventArea= {range= {6, 12}, imageFile= "den"}}}},
  {id= "emba_patrol", template= "emba_errand", difficulty= 2, iconFile= "job_fight"},
  {id= "emba_barn", template= "emba_errand", stepList= {[2]= {addEventArea= {imageFile= "hamlet"}}}},
  {id= "emba_double", template= "emba_errand", difficulty= 2, iconFile= "job_fight"},
  {id= "emba_disks", template= "emba_errand", rewardList= {{addEventCurrency= {{"emba_disk", 15}}}}},
}
