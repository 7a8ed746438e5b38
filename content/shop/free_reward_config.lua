-- The gift of the day: the seconds between two, those of which the last that fits the survivor's level is sent, and what
-- the first game of the day finds for the purse of all.
return {timeDailyUpdate= 86400, dailyList= {"daily_crate"}, purse= {"caps", 20}}
