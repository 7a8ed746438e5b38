-- Which weather each week of a season brings, and what the sky does at the turn of the year.
return {
  yearWeatherList= {
    {
      winter= {"frost", "clear_winter", "lull", "clear_winter", "snowfall", "clear_winter",
        "aurora", "clear_winter", "frost", "clear_winter", "barren_season", "clear_winter"},
      spring= {"slush", "clear", "tail_wind", "clear", "fog", "clear",
        "rain", "clear", "slush", "clear", "fresh_breeze", "clear"},
      summer= {"dust_storm", "clear", "heat", "clear", "black_sky", "clear",
        "rain", "clear", "heat", "clear", "harvest_season", "dust_storm"},
      autumn= {"clear", "tail_wind", "clear", "rain", "clear", "slush",
        "clear", "fog", "clear", "radioactive_fallout", "clear", "fresh_breeze"},
    },
  },
  newYearWeatherList= {"clear_winter", "frost", "snowfall", "aurora", "winter_fishing", "hunt_season", "frost_myst",
    "polar_night", "polar_day", "rad_snow", "strong_frost", "dry_air", "deep_snow", "mandarin_madness", "winter_breath1"},
}
