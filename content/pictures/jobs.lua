-- The signs of the kinds of jobs: pale, for screens to tint.
return {
  {folder= "image/interface/job/", draw= "object", paint= "pale", relief= 0.55, fill= 0.86, files= {
    job_order= {"basket"}, job_trip= {"boot-prints"}, job_carriage= {"wooden-crate"}, job_hunt= {"crosshair"},
    job_fight= {"crossed-swords"}, job_chore= {"claw-hammer"}, job_recovery= {"heart-plus"}, job_star= {"round-star"},
    job_night= {"pumpkin-lantern"},
  }},
}
