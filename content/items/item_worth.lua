-- What one piece is worth, in the unit in which time, health and searches count too.
return {
  -- What can be eaten
  bread= 6, crumbs= 1, cheese= 7, egg= 2, corn= 3, apple= 2, mandarin= 3, potato= 2, vegetable= 2, strawberry= 2,
  cranberry= 2, pumpkin= 9, mushroom= 2, stewed_meat= 12, porridge_can= 9, beef_can= 11, condensed_milk= 12, jam= 8,
  marinated_vegetable= 7, honey= 14, chocolate= 8, sweets= 3, pryanik= 4, sausage= 10, salo= 9, salted_meat= 9,
  salted_fish= 7, dryMeat= 9, dryFish= 7, shashlik= 13, fresh_meat= 6, fresh_fish= 5, rat_meat= 2, tough_meat= 4,
  infected_meat= 1, buckwheat= 5, rice= 5, pasta= 5, flour= 4, sugar= 6, salt= 4,
  -- What can be drunk
  bottled_water= 4, polluted_water= 1, milk= 7, kompot= 6, pepsicola= 6, tea= 5, coffee= 8, energy_drink= 11,
  vodka= 9, moonshine= 7, wine= 9, whiskey= 12,
  -- What heals, and what the treatments of illnesses ask for
  bint= 5, alcohol= 7, soap= 3, medicine6= 10, penicillin= 20, activated_carbon= 6, medicine7= 12, antirad= 18,
  medicine_kit= 35, super_medicine= 80, sigaretes= 4, belomor= 4, cigar= 9,
  -- Materials and parts
  wood= 2, flint= 1, stone= 0.5, clay= 1, sand= 0.5, coal= 3, ash= 0.3, resin= 2,
  string= 0.5, rope= 5, trapie= 0.6, rags2= 3, bresent= 22, animal_skin= 8, boiled_skin= 12, prepared_skin= 18, bone= 1,
  chitin= 10, wax= 5, bee_queen_head= 150,
  scrap_metal= 0.3, x_can= 0.4, lead= 0.04, copper= 9, iron= 7, aluminium= 12, steel= 14, titan_ore= 20, titan= 90, gold= 40,
  metal_plate= 14, armortile= 60,
  nail= 0.5, screw= 1, provoloka= 2, water_pipe= 6, tape= 5, sandpaper= 2, bone_glue= 4, glue_tube= 4, rubber= 5, rubber_part= 4,
  electrodes= 4, glass= 2, brick= 2, firebrick= 6, cement= 20,
  sulfur= 0.15, saltpeter= 0.1, gunpowder= 0.25, plastic_explosives= 40, oil= 0.1, sulfuric_acid= 15, washing_powder= 5,
  tanning_solution= 4, poison= 8, cartridge_d4= 0.4, capsule= 0.4, weapons_parts= 20, gasmask_filter= 12,
  cable= 5, coil= 9, electronic_part= 12, capacitor= 60, batteryaaa= 6, accumulator= 60, accumulator_broken= 25,
  nuclear_battery= 1500, electro_motor= 50, electro_motor_big= 300,
  bicycle_part= 10, moto_part= 25, auto_part= 40, spark_plug= 6, tire= 20, small_engine= 140, gas= 0.006, diesel= 0.006,
  -- Tools
  knife= 12, knife2= 26, kitchen_knife= 7, flint_knife= 3, flint_axe= 5, axe_rust= 9, axe= 20, steel_axe= 45, shovel= 16,
  breakage= 22, hacksaw= 18, hammer= 14, instruments_kit= 48, instruments_kit2= 16, instruments_kit3= 90, sewing= 8, pan= 12,
  anvil= 110, welder= 220, blowtorch= 40, tinder_box= 6, fire_matches= 4, lighter= 12, fishing_rod2= 15, explosive_pack= 14,
  -- What is worn
  tattered_clothes= 4, handmade_clothes= 14, ordinary_clothes= 12, leather_armor= 60, military_clothes= 45,
  iron_armor= 130, hunter_armor= 85, tank_armor= 110, tactical_armor= 190, polar_armor= 150, hazmat_suit= 90,
  handmade_respirator= 6, respirator= 16, gas_mask= 34, gasmask1= 42, gasmask_mm= 32, gasmask2= 55, gasmask3= 68,
  gasmask4= 85, gasmask_iron= 75, plague_mask= 40, bag1= 18, bag3= 55, torch= 3, flashlight1= 20, flashlight3= 28,
  flashlight4= 38, flashlight5= 46, flashlight6= 70,
  -- Vehicles
  bicycle= 90, raft= 50, motocart= 450, moto= 400, vaz2101= 900, gaz24= 1300, uaz= 1200, uaz452= 1500, zil130= 2600,
  kamaz= 4000,
  -- Weapons and what they fire
  pm_broken= 15, pm= 70, tt= 85, nagant= 80, aps= 110, mauser= 120, toz= 120, izh= 140, mosin= 150, svt= 190,
  svd= 320, tt_ammo= 2, shotgun_ammo= 3, mosin_ammo= 4, gunpowder_grenade= 14,
  -- What stands on the ground and is never carried
  fireplace= 6, bloody_traces= 0, water_purifier= 60, well= 120,
}
