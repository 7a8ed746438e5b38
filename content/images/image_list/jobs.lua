-- The signs of the kinds of jobs.
return {
  {id= "job_order", pathFile= "image/interface/job/job_order.png", width= 128, height= 128},
  {id= "job_trip", pathFile= "image/interface/job/job_trip.png", width= 128, height= 128},
  {id= "job_carriage", pathFile= "image/interface/job/job_carriage.png", width= 128, height= 128},
  {id= "job_hunt", pathFile= "image/interface/job/job_hunt.png", width= 128, height= 128},
  {id= "job_fight", pathFile= "image/interface/job/job_fight.png", width= 128, height= 128},
  {id= "job_chore", pathFile= "image/interface/job/job_chore.png", width= 128, height= 128},
  {id= "job_recovery", pathFile= "image/interface/job/job_recovery.png", width= 128, height= 128},
  {id= "job_star", pathFile= "image/interface/job/job_star.png", width= 128, height= 128},
  {id= "job_night", pathFile= "image/interface/job/job_night.png", width= 128, height= 128},
}
