-- How often adverts may be watched. Times are seconds on the wall.
return {
  initStopTime= 5000,  -- milliseconds that the start waits for the service
  -- The wait between any two adverts: {from this reward of the day on, seconds}.
  cooldownCommonList= {{1, 60}, {5, 180}, {10, 600}, {15, 1200}},
  cooldownTable= {ad_tv= 600, shop= 600, lock= 60, season= 30},
  -- The format of the day's first loads; later ones are like the first.
  typeOrderList= {"rewardedVideo", "interstitial", "rewardedVideo", "rewardedVideo", "rewardedVideo", "rewardedVideo"},
  -- Finding a television set in a house.
  searchAdTvLevel= 10, searchAdTvChance= 0.5, searchAdTvCooldown= 600,
}
