-- The gift of the day: the seconds between two, and those of which the last that fits the survivor's level is sent.
return {timeDailyUpdate= 86400, dailyList= {"daily_crate"}}
