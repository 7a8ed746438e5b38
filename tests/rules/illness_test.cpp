/*
 * Plays illness and weather on a headless game whose clock stands still until a test moves it. A
 * typical test catches a disease, lets seconds pass, then reads the list of what is held, the
 * summed effects and the survivor's stats. The catalogue, the cache, the difficulty and the perks
 * are shared through `main::`, so loops over cases take back what they changed before the next
 * case. The weather tests build on the same fixture and drive the weather directly by id or by the
 * calendar. Much is worked out only when time ticks, which is why a `pass(1)` often stands between
 * a change and its check.
 */
#include <gtest/gtest.h>

#include <cmath>
#include <set>

#include "base/registry.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/land/weather.h"
#include "rules/patient.h"
#include "rules/season/season_event.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/game.h"
#include "services/config/config.h"
#include "services/config/hard.h"
#include "services/sound/surroundings.h"
#include "services/storage/cache.h"

namespace vastel {
namespace {

// Game time is counted in seconds here, as in a record's duration. A treatment's `spendTime` is in
// minutes instead and has to be multiplied by 60.
constexpr double kHour = 3600, kDay = 86400, kWeek = 7 * kDay;

// Keeps the order of the list, so a comparison checks the order as well as the contents. By
// default it reads which disease an entry is; with "id" it reads the entry's own number, which
// tells two of the same kind apart.
std::vector<std::string> ids(const std::vector<Value>& held, Key field = "objId") {
  std::vector<std::string> result;
  for (const Value& one : held) result.push_back(one[field].str());
  return result;
}

class IllnessTest : public Patient<HeadlessGame> {
 protected:
  // Empties the list once the base has set up its game, since tests compare the exact number of
  // opened screens.
  IllnessTest() { screens().opened.clear(); }
};

// The catalogues.

TEST_F(IllnessTest, KindsTakeFromTheirFamilyWhatTheyLack) {
  const Value leg = main::disease->get("broken_leg"), ribs = main::disease->get("broken_ribs");
  EXPECT_EQ(leg["duration"].number(), 14 * kDay);
  EXPECT_EQ(leg["itemWorth"].number(), 30);
  for (const Key tag : {Key("debuff"), Key("bandit"), Key("trauma"), Key("broken")})
    EXPECT_TRUE(leg["tagTable"][tag]) << tag.text();
  EXPECT_EQ(leg["healTable"].count(), 2);
  EXPECT_EQ(leg["icon"].text(), "image/battle/effect/leg.png");

  // The ribs set their own worth, 40 against the leg's 30, so a family's value must give way to
  // that of the kind.
  EXPECT_EQ(ribs["itemWorth"].number(), 40);
  EXPECT_TRUE(ribs["healTable"]["heal"]["need"].sameAs(Value::list({Value::list({"bint", 4, true})})));
  EXPECT_TRUE(ribs["healTable"]["heal3"]["notProgress"]);
  EXPECT_EQ(main::disease->get("smoke_addiction", "periodHeal").number(), kDay);
  EXPECT_FALSE(main::disease->get("smoke_addiction", "isStack"));
}

TEST_F(IllnessTest, EveryDiseaseAndWeatherThatTheGameNamesIsKnownAndHasItsWords) {
  // Sets, as the same id is named in many places and needs to be checked once.
  std::set<std::string> diseases, weathers;
  // A band of radiation may bring no disease, and then there is no id to look up.
  for (const Value& band : main::config->game.get("radiationList").items())
    if (band["diseaseId"]) diseases.insert(band["diseaseId"].str());
  for (const auto& [id, group] : main::config->game.get("battleTraumaTable"))
    for (const Value& disease : group["list"].items()) diseases.insert(disease.str());
  // The second entry of a habit is the disease that it leads to, as in the list that
  // AHabitBecomesAnAddictionSoonerOrLater sets.
  for (const Value& habit : main::hard->getValue("addictionList").items()) diseases.insert(habit[2].str());
  for (const auto& [id, record] : main::disease->getAll()) {
    // The catalogue's own ids join those named elsewhere, and so do the side effects that
    // treatments can bring, which might name a disease that has no record.
    diseases.insert(id.text());
    for (const auto& [key, treatment] : record["healTable"])
      for (const Value& side : treatment["diseaseList"].items()) diseases.insert(side[1].str());
  }
  for (const auto& [season, weeks] : main::weather->config.get("yearWeatherList", 1)) {
    EXPECT_EQ(weeks.length(), 12) << season.text();
    for (const Value& id : weeks.items()) weathers.insert(id.str());
  }
  for (const Value& id : main::weather->config.get("newYearWeatherList").items()) weathers.insert(id.str());
  // Lower bounds for the gathering above: if a field were renamed, its loop would run over nothing
  // and the checks below would pass without looking at much.
  EXPECT_GE(diseases.size(), 41u);
  EXPECT_GE(weathers.size(), 28u);

  // The ASSERT leaves only this lambda, so one id without a record is reported and the remaining
  // ids are still checked.
  const auto check = [](const Registry& registry, const std::string& id, Key textKey) {
    const Value& record = registry.getAll()[id];
    ASSERT_TRUE(record) << id;
    EXPECT_NE(record["name"].text(), id);
    EXPECT_FALSE(record["text"].text().empty()) << id;
    EXPECT_FALSE(record["image"].text().empty() || record["icon"].text().empty()) << id;
    for (const auto& [key, treatment] : record["healTable"])
      EXPECT_FALSE(treatment["name"].text().empty()) << id << " " << key.text();
    // The registry's words must be those of the string table. Diseases keep theirs under
    // "description" and weathers under "text", so both the group and the key depend on the
    // registry.
    EXPECT_EQ(strings.get(registry.id == "disease" ? Key("diseases") : Key("weather"), id, textKey).text(),
              record["text"].text());
  };
  for (const std::string& id : diseases) check(*main::disease, id, "description");
  for (const std::string& id : weathers) check(*main::weather, id, "text");
}

// Falling ill.

TEST_F(IllnessTest, ASecondCatchRefreshesUnlessTheKindStacks) {
  // This handle goes on naming the first entry, so the checks below show that a second catch
  // renews that entry and doesn't replace it with another.
  const Value arm = catchIt("broken_arm");
  pass(3 * kDay);
  // `arm` is const, so `set` is called on a copy, which names the same record.
  Value(arm).set("progressHealing", 1);
  catchIt("broken_arm");
  EXPECT_EQ(held().size(), 1u);
  // Three of the fourteen days had passed; the second catch gives them back and undoes the
  // treatment. The effect stays at -0.1, as for a single broken arm.
  EXPECT_EQ(left(arm), 14 * kDay);
  EXPECT_EQ(arm["progressHealing"].number(), 0);
  EXPECT_DOUBLE_EQ(effect("searchSpeed"), -0.1);

  catchIt("luxation_arm");
  catchIt("luxation_arm");
  EXPECT_EQ(ids(held()), (Ids{"broken_arm", "luxation_arm", "luxation_arm"}));
  // The broken arm keeps number 1 after its second catch, so a refresh uses up no number, while
  // each luxation gets one of its own.
  EXPECT_EQ(ids(held(), "id"), (Ids{"1", "2", "3"}));
  // The broken arm takes 0.1 and the two luxations together take another 0.1, so each entry of a
  // stack counts.
  EXPECT_DOUBLE_EQ(effect("searchSpeed"), -0.2);
  EXPECT_EQ(effect("weapon", "craftItemDurability"), -3);
  // The statistic counts catches, not entries: two for the arm, though one is held.
  EXPECT_EQ(main::character->get("receive_disease", "broken_arm").number(), 2);
}

TEST_F(IllnessTest, SomeDiseasesEndOthersAndTellTheActionThatBroughtThem) {
  // A made-up disease that lasts a minute and ends luxations. Both entries of the stack have to
  // go, not just the first.
  main::disease->init(
      Value::record({{"id", "cure"}, {"duration", 60}, {"deleteList", Value::list({"luxation_arm"})}}));
  catchIt("luxation_arm");
  catchIt("luxation_arm");
  // `add` writes what it brought into the table that the caller passes, so an action can report
  // it. Lists in a Value count from 1.
  const Value response = Value::table();
  main::disease->add({.id = "cure", .progressHealing = 0.5, .response = response});
  EXPECT_EQ(ids(held()), Ids{"cure"});
  EXPECT_EQ(held()[0]["progressHealing"].number(), 0.5);
  EXPECT_EQ(response["diseaseList"][1].text(), "cure");
  EXPECT_EQ(effect("searchSpeed"), 0);

  // An unknown id is ignored: nothing is added and no screen opens.
  main::disease->add({.id = "nothing_known"});
  EXPECT_EQ(held().size(), 1u);
  EXPECT_TRUE(screens().opened.empty());
}

TEST_F(IllnessTest, ImmunityIsForThoseWhoAsk) {
  EXPECT_TRUE(main::disease->checkAdd("food_poison"));
  // An unknown disease can't be caught, so the answer is the same as for an immune survivor.
  EXPECT_FALSE(main::disease->checkAdd("nothing_known"));
  catchIt("aquavit");
  EXPECT_FALSE(main::disease->checkAdd("food_poison"));
  // `add` doesn't ask about immunity. Whoever wants it respected has to call `checkAdd` first, or
  // the poison is caught in spite of the aquavit.
  catchIt("food_poison");
  EXPECT_EQ(held().size(), 2u);
}

// Time.

TEST_F(IllnessTest, TheDifficultyAndPerksStretchTheCourse) {
  // The difficulty is a factor and the perk is added to one before they are multiplied: 1.5 * (1 +
  // 0.5) = 2.25 for the last case. Harmful and helpful diseases have a multiplier each.
  const struct {
    Key id;
    Key multiplier;
    double hard, perk, expected;
  } cases[] = {{"bullet_wound_arm", "durationDebuffMult", 2, 0, 2},
               {"bullet_wound_arm", "durationDebuffMult", 1, -0.25, 0.75},
               {"speed_walk", "durationBuffMult", 1.5, 0.5, 2.25}};
  for (const auto& [id, multiplier, hard, perk, expected] : cases) {
    setHard(multiplier, hard);
    setPerk({"effect", multiplier}, perk);
    const Value info = catchIt(id), record = main::disease->get(id);
    const double whole = record["duration"].number();
    EXPECT_DOUBLE_EQ(main::disease->getDuration(record, info), whole * expected);
    pass(whole / 2);
    // What is left is kept in the record's own seconds, and a longer course only makes them run
    // slower. With a factor of 2, half of `whole` uses up a quarter of it and three quarters are
    // left.
    EXPECT_NEAR(left(info), whole - whole / 2 / expected, 1e-6) << id.text();
    // The full stretched course on top of what has already passed, so the disease is over with any
    // of the factors.
    pass(whole * expected);
    EXPECT_TRUE(held().empty()) << id.text();
    // The next case may use the same multiplier and would otherwise start with this one's.
    setHard(multiplier, 1);
    setPerk({"effect", multiplier}, {});
  }
}

TEST_F(IllnessTest, WhatEndsTakesItsEffectsAlongAndOnlyGoodThingsAreMissed) {
  catchIt("food_poison");
  catchIt("energy_max_1");
  EXPECT_EQ(main::calculate->get("energyMax").number(), 110);
  // Both last exactly a day: one second before the end they are still held, and the next second
  // ends them together.
  pass(kDay - 1);
  EXPECT_EQ(held().size(), 2u);
  pass(1);
  EXPECT_TRUE(held().empty());
  EXPECT_EQ(main::calculate->get("energyMax").number(), 100);
  // The whole list of messages is compared, so it also shows that the end of the food poisoning is
  // passed over in silence.
  EXPECT_EQ(animations().texts("item_warning"),
            Ids{strings["effectEnded"].str() + " " + main::disease->get("energy_max_1", "name").str()});
}

TEST_F(IllnessTest, UntreatedDiseasesDrainTheBodyByTheHour) {
  for (const Key id : {Key("acid_burn_arm"), Key("bullet_wound_leg")}) catchIt(id);
  set("hp", 50);
  pass(2 * kHour);
  // The burn takes 2 an hour and the wound 1, so two hours cost 6 and leave 44.
  EXPECT_DOUBLE_EQ(stat("hp"), 50 - 2 * (2 + 1));
  // The first entry is the burn. Once it is treated only the wound drains, and two more hours
  // bring 44 down to 42.
  Value(held()[0]).set("progressHealing", 1);
  pass(2 * kHour);
  EXPECT_DOUBLE_EQ(stat("hp"), 44 - 2);
  // The warning names a disease that still does harm, so it moves on to the wound and goes when
  // that is treated too.
  EXPECT_EQ(main::cache->get("warningDiseaseId").text(), "bullet_wound_leg");
  Value(held()[1]).set("progressHealing", 1);
  pass(1);
  EXPECT_FALSE(main::cache->get("warningDiseaseId"));
}

TEST_F(IllnessTest, APainkillerHidesInjuriesButNotTheirHarm) {
  // Read afresh at each call, because the cached capacity changes when a disease comes or is
  // hidden.
  const auto capacity = [] { return main::cache->get("workloadAll").number(); };
  const double whole = capacity();
  catchIt("bullet_wound_leg");
  EXPECT_EQ(effect("unitSpeed"), -1);
  EXPECT_DOUBLE_EQ(capacity(), 0.8 * whole);
  const Value pill = catchIt("painkiller"), record = main::disease->get("bullet_wound_leg");
  // The pill hides the injury once time has ticked. Both the speed and the fifth of the capacity
  // that the wound took come back.
  pass(1);
  EXPECT_EQ(effect("unitSpeed"), 0);
  EXPECT_EQ(capacity(), whole);
  EXPECT_TRUE(main::disease->checkTraumaPainkiller(record));
  set("hp", 50);
  pass(kHour);
  // An hour still costs the wound's 1 health: the pill lifts the effects and leaves the drain.
  EXPECT_DOUBLE_EQ(stat("hp"), 49);
  // It hurts again as soon as the pill has worn off, whatever else happens.
  pass(left(pill));
  pass(1);
  EXPECT_EQ(effect("unitSpeed"), -1);
  EXPECT_FALSE(main::disease->checkTraumaPainkiller(record));
}

TEST_F(IllnessTest, SomeThingsNeverPass) {
  set("radiation", 150);
  // The dose of 150 lies in the first band, and the sickness comes with this tick.
  pass(1);
  catchIt("broken_leg");
  catchIt("smoke_addiction");
  setPerk({"effect", "isEternalSmoker"}, true);
  // A year is longer than the course of the leg or of the addiction, 14 days each, so the
  // addiction is there only because of the perk. Radiation sickness depends on the dose and not on
  // time.
  main::disease->skipAll({.day = 365});
  EXPECT_EQ(ids(held()), (Ids{"rad_disease1", "smoke_addiction"}));
  // `isRemove` lists only what can be healed away. With the perk nothing is left to list; without
  // it the addiction appears, and `healDiseaseAll` then takes just that.
  EXPECT_EQ(ids(held({.isRemove = true})), Ids{});
  setPerk({"effect", "isEternalSmoker"}, {});
  EXPECT_EQ(ids(held({.isRemove = true})), Ids{"smoke_addiction"});
  main::disease->healDiseaseAll();
  EXPECT_EQ(ids(held()), Ids{"rad_disease1"});
}

TEST_F(IllnessTest, SkippedTimeRunsOnlyWhatIsMeant) {
  for (const Key id : {Key("broken_leg"), Key("dysentery"), Key("speed_walk")}) catchIt(id);
  // With a tag, time runs only for the diseases that bear it. The leg ends within the year, while
  // the other two don't even begin to age.
  main::disease->skipAll({.day = 365, .tag = "trauma"});
  EXPECT_EQ(ids(held()), (Ids{"dysentery", "speed_walk"}));
  const double before = left(held()[0]);
  // `isHealing` also marks the disease as treated. The ten hours are taken off as usual, and the
  // course isn't shortened beyond them.
  main::disease->skipAll({.hour = 10, .isHealing = true});
  EXPECT_NEAR(left(held()[0]), before - 10 * kHour, 1.01);
  EXPECT_EQ(held()[0]["progressHealing"].number(), 1);
}

TEST_F(IllnessTest, TheForecastKnowsWhatTheNightWillCost) {
  // The burn takes 2 an hour, so ten hours cost 20, and a hundred cost only 72 * 2 = 144. For the
  // blood poisoning six of the ten hours are covered by the bandage, and the other four cost 8.
  // Five hours lie wholly under the bandage and cost nothing.
  const struct {
    Key id;
    double hours, treated;
    Key stat;
    double change;
  } cases[] = {
      {"acid_burn_arm", 10, 0, "hp", -20},     {"acid_burn_arm", 10, 1, "hp", 0},
      {"acid_burn_arm", 100, 0, "hp", -144},    // it ends after three days
      {"blood_poisoning", 10, 0.25, "hp", -8},  // bandaged for another six hours
      {"blood_poisoning", 5, 0.25, "hp", 0},   {"blood_poisoning", 10, 0, "energy", 0},  // sleepers lose none
  };
  for (const auto& [id, hours, treated, stat, change] : cases) {
    main::disease->add({.id = id, .progressHealing = treated});
    const Value forecast = main::disease->getStateForTime({.time = hours * kHour, .isSleep = true});
    EXPECT_DOUBLE_EQ(forecast[stat].number(), change) << id.text() << " " << hours;
    // A stat that doesn't change is there as well, so a caller finds the same five entries
    // whatever is held.
    EXPECT_EQ(forecast.count(), 5);
    // Cases share one survivor; without this a disease of the former case would add its harm to
    // the next forecast.
    main::disease->removeDiseaseAll(id);
  }
}

// Treatment.

TEST_F(IllnessTest, TreatmentStopsTheHarmAndShortensTheCourse) {
  const Value wound = catchIt("bullet_wound_arm");
  const double course = left(wound);
  EXPECT_TRUE(main::disease->checkNeedHealing(wound));
  const Value& treatment = main::disease->get("bullet_wound_arm", "healTable", "heal");
  // Nothing that the treatment needs is held yet, so this call only warns and leaves the wound as
  // it was.
  main::disease->heal({.info = wound, .eventId = "heal"});
  EXPECT_EQ(animations().texts("warning").size(), 1u) << "not with empty hands";
  provide(treatment);
  main::disease->heal({.info = wound, .eventId = "heal"});
  // `spendTime` is in minutes and `left` in seconds. `tickStats` takes minutes, hence the division
  // on the next line.
  const double time = treatment["spendTime"].number() * 60;
  main::character->tickStats(time / 60);
  EXPECT_EQ(main::inventory->getItemCount("bint"), 0);
  // A treatment takes off half of the full course, and the time spent on it runs as well. For a
  // course of 100 hours and a treatment of one hour about 49 are left; an hour either way is
  // allowed.
  EXPECT_NEAR(left(wound), course / 2 - time, time);
  EXPECT_EQ(wound["progressHealing"].number(), 1);
  EXPECT_FALSE(main::disease->checkNeedHealing(wound));
  // Treated, the wound still hinders, but with 0.8 of its effect: -0.16 in place of -0.2. The loss
  // of health stops altogether.
  EXPECT_DOUBLE_EQ(effect("searchSpeed"), -0.2 * 0.8);
  set("hp", 50);
  pass(kHour);
  EXPECT_EQ(stat("hp"), 50);

  // A second one would use up what is left.
  provide(treatment);
  // Each treatment takes half of the full course and not half of the rest, so the second leaves
  // nothing.
  main::disease->heal({.info = wound, .eventId = "heal"});
  main::character->tickStats(time / 60);
  EXPECT_TRUE(held().empty());
  // The wound is gone and the treatment is unknown. The call must bear both.
  main::disease->heal({.info = wound, .eventId = "no_such_treatment"});
}

TEST_F(IllnessTest, APillIsNoTreatment) {
  const Value leg = catchIt("broken_leg");
  main::disease->heal({.info = leg, .eventId = "heal3"});
  EXPECT_EQ(leg["progressHealing"].number(), 0);
  // Two seconds of tolerance allow for a tick, but not for the half course that a treatment would
  // take off.
  EXPECT_NEAR(left(leg), 14 * kDay, 2);
}

// Habits.

TEST_F(IllnessTest, AHabitBecomesAnAddictionSoonerOrLater) {
  // Set here so that the odds below don't hang on the shipped numbers. They fit 0.25 + (counter -
  // 50) / 50: 0.25 at 50, 0.75 at 75, and certainty from 87.5 on, before the upper limit of 100.
  setHard("addictionList", Value::list({Value::record({{1, "smoke"},
                                                       {2, "smoke_addiction"},
                                                       {3, 2},
                                                       {"chance", 0.25},
                                                       {"limit", Value::list({50, 100})}})}));
  const struct {
    double counter;
    // The bounds lie 40 to either side of the expected 250 and 750, about three times the spread
    // of 13.7 that a thousand draws have at these odds.
    int low, high;  // of a thousand smokers
  } cases[] = {{49, 0, 0}, {50, 210, 290}, {75, 710, 790}, {87.5, 1000, 1000}, {200, 1000, 1000}};
  for (const auto& [counter, low, high] : cases) {
    int addicted = 0;
    for (int i = 0; i < 1000; ++i) {
      set("addictionCounter", Value::record({{"smoke", counter - 1}}));
      // The counter was set one too low, so that this step lands exactly on the number under test.
      main::disease->addictionIncrease("smoke", 1);
      addicted += !held().empty();
      // An addiction that stayed would make every later smoker of the loop count as addicted.
      main::disease->removeDiseaseAll("smoke_addiction");
    }
    EXPECT_GE(addicted, low) << counter;
    EXPECT_LE(addicted, high) << counter;
  }
  // A habit that the list doesn't have is ignored, however high the amount.
  main::disease->addictionIncrease("gambling", 1000);
  EXPECT_TRUE(held().empty());
}

TEST_F(IllnessTest, AnAddictionBeginsSatisfiedAndIsToldOnce) {
  main::game->timeResume();
  // Far beyond the upper limit, so that the addiction comes for certain and not by chance.
  main::disease->addictionIncrease("smoke", 1000);
  main::game->timePause();
  ASSERT_EQ(ids(held()), Ids{"smoke_addiction"});
  ASSERT_EQ(screens().opened.size(), 1u);
  EXPECT_EQ(screens().opened[0].id, Key("disease_begin"));
  EXPECT_EQ(screens().opened[0].parameters["diseaseObj"]["id"].text(), "smoke_addiction");
  EXPECT_EQ(effect("energyMax"), 0);

  pass(kDay / 2);
  // The satisfaction falls from 1 to 0 within one day, the `periodHeal` of smoking. Half of it is
  // left after half a day, and the effect comes only when none is.
  EXPECT_DOUBLE_EQ(held()[0]["progressHealing"].number(), 0.5);
  EXPECT_EQ(effect("energyMax"), 0);
  pass(kDay / 2);
  EXPECT_EQ(effect("energyMax"), -10) << "the craving is back";

  // Smoking again while addicted starts the fourteen days anew and opens no second screen.
  main::disease->addictionIncrease("smoke", 1);
  EXPECT_EQ(left(held()[0]), 14 * kDay);
  EXPECT_EQ(screens().opened.size(), 1u);
}

TEST_F(IllnessTest, AHangoverFollowsOneBoutOfDrinking) {
  const double limit = main::disease->getAddictionObj("alcohol")["hangoverLimit"].number();
  EXPECT_EQ(limit, 40);
  const struct {
    double peak;
    bool isHangover;
  } cases[] = {{limit - 1, false}, {limit, true}};
  // The drink leaves the body at two an hour. From 39, nineteen hours leave 1, and from 40 they
  // leave 2; one more hour empties either. The hangover is decided at that moment by the peak of
  // the bout, and a peak of exactly the limit is enough.
  for (const auto& [peak, isHangover] : cases) {
    main::disease->addictionIncrease("alcohol", peak);
    main::disease->oneHourAddiction(std::ceil(peak / 2) - 1);
    EXPECT_TRUE(held().empty()) << "not while something is left";
    EXPECT_GT(main::disease->getAddictionValue("alcohol").number(), 0);
    main::disease->oneHourAddiction();
    EXPECT_EQ(!held().empty(), isHangover) << peak;
    main::disease->removeDiseaseAll("hangover");
    // The counter is at nothing already. An hour without drink must not bring the hangover back.
    main::disease->oneHourAddiction();
    EXPECT_TRUE(held().empty()) << "once for each bout";
  }
}

// Radiation.

TEST_F(IllnessTest, RadiationSicknessFollowsTheDose) {
  // The doses follow each other on one survivor, so the order matters. Each step replaces the
  // sickness of the step before, a band begins at its lower bound, the last has no upper one, and
  // a dose that falls to 50 ends the sickness.
  const struct {
    double radiation;
    const char* sickness;
  } course[] = {{99, ""},
                {100, "rad_disease1"},
                {199, "rad_disease1"},
                {200, "rad_disease2"},
                {300, "rad_disease3"},
                {5000, "rad_disease3"},
                {50, ""},
                {-1, ""}};
  for (const auto& [radiation, sickness] : course) {
    set("radiation", radiation);
    pass(1);
    EXPECT_EQ(ids(held()), *sickness ? Ids{sickness} : Ids{}) << radiation;
  }
  // One screen for each of the three sicknesses. The steps from 100 to 199 and from 300 to 5000
  // stay in their band and open none.
  EXPECT_EQ(screens().opened.size(), 3u) << "each is told when it comes";

  set("radiation", 150);
  // A sickness that is due waits while a craft or a search is running, and comes with the first
  // tick after the work.
  for (const Key work : {Key("craftData"), Key("search")}) {
    main::cache->edit({work, "isRun"}, true);
    pass(1);
    EXPECT_TRUE(held().empty()) << "not during the work";
    // Ends the work, or the second round and the final check would still be under the first.
    main::cache->edit(work, {});
  }
  pass(1);
  EXPECT_EQ(ids(held()), Ids{"rad_disease1"});
}

// What the player reads.

TEST_F(IllnessTest, HeldDiseasesAreListedAndGrouped) {
  for (const Key id : {Key("speed_walk"), Key("luxation_arm"), Key("dysentery"), Key("luxation_arm")})
    catchIt(id);
  EXPECT_EQ(ids(held({.sortId = "type", .isDesc = true})).back(), "speed_walk");
  EXPECT_EQ(ids(held({.sortId = "type"})).front(), "speed_walk");
  // The shortest comes first, whatever the order in which they were caught.
  EXPECT_EQ(ids(held({.sortId = "duration"})),
            (Ids{"speed_walk", "dysentery", "luxation_arm", "luxation_arm"}));
  EXPECT_EQ(ids(held({.tag = "trauma"})).size(), 2u);
  const auto groups = main::disease->getHaveIconGroupList();
  EXPECT_EQ(ids(groups, "id"), (Ids{"speed_walk", "dysentery", "luxation_arm"}));
  // The two luxations share one icon with a stack of 2. The vector counts from 0, unlike the lists
  // in a Value.
  EXPECT_EQ(groups[2]["stack"].number(), 2);
  EXPECT_TRUE(main::disease->checkDiseaseInfo(groups[2]["info"]));
  main::disease->removeDiseaseAll("luxation_arm");
  // The group still holds its info after the disease is gone. A screen that keeps one has to ask
  // whether it is still valid.
  EXPECT_FALSE(main::disease->checkDiseaseInfo(groups[2]["info"]));
}

TEST_F(IllnessTest, ADescriptionTellsWhatIsLeftAndWhatItDoes) {
  const Value wound = catchIt("acid_burn_arm");
  pass(1.5 * kDay);
  Value told = description("acid_burn_arm");
  // Half of the burn's three days have passed, so 50 of 100 are left.
  EXPECT_EQ(told["depreciation"].number(), 50);
  EXPECT_TRUE(told["stateList"].sameAs(Value::list({Value::list({"hp", -2})})));
  EXPECT_EQ(told["healList"].length(), 2);
  EXPECT_NE(told["effectText"].text().find("\n• "), std::string::npos);
  // A treated burn drains nothing and needs nothing more, so both its losses and its treatments
  // vanish from the card.
  Value(wound).set("progressHealing", 1);
  EXPECT_EQ(description("acid_burn_arm")["stateList"].count(), 0);
  EXPECT_TRUE(main::disease->getHealList(main::disease->get("acid_burn_arm"), wound).empty());

  main::disease->add({.id = "smoke_addiction", .progressHealing = 0.5});
  told = description("smoke_addiction");
  // Half of a period of one day is left, so the text has to speak of 12 hours. While the craving
  // is satisfied no effect is told.
  EXPECT_NE(told["periodHeal"].text().find("12"), std::string::npos) << told["periodHeal"].text();
  EXPECT_FALSE(told["effectText"]);

  EXPECT_EQ(description("rad_disease1")["timeLeft"].text(), strings["incurableDisease"].text());
  // `isGetInfo` describes the kind as if newly caught: 100, although the burn that is held stands
  // at 50.
  EXPECT_EQ(
      main::disease->getDescription({.id = "acid_burn_arm", .isGetInfo = true})["depreciation"].number(),
      100);
}

// The weather.

class WeatherTest : public IllnessTest {
 protected:
  static std::string current() { return main::weather->getCurrentObj()["id"].str(); }
  static void run(Key id) { main::weather->run(id); }
};

TEST_F(WeatherTest, TheCalendarKnowsEveryDay) {
  // The weather changes on the eighth of a month, not on the seventh. The last days of a month are
  // tested because they lie beyond its fourth full week and must still find an entry.
  const struct {
    int month, day;
    const char *season, *weather;
  } cases[] = {{9, 1, "autumn", "clear"},   {9, 7, "autumn", "clear"},        {9, 8, "autumn", "tail_wind"},
               {11, 30, "autumn", "clear"}, {12, 1, "winter", "frost"},       {12, 31, "winter", "frost"},
               {1, 1, "winter", "frost"},   {1, 8, "winter", "clear_winter"}, {2, 28, "winter", "frost"},
               {3, 1, "spring", "slush"},   {8, 23, "summer", "dust_storm"}};
  for (const auto& [month, day, season, weather] : cases) {
    const Value date = Value::record({{"year", 1991}, {"month", month}, {"day", day}, {"season", season}});
    EXPECT_EQ(main::weather->getNextObj(date)["id"].text(), weather) << month << "/" << day;
  }
  // Asking for the weather also stores which year was looked up. Dates from all over one year
  // leave one pair.
  EXPECT_TRUE(main::character->get("weatherYear").sameAs(Value::list({1991, 1})));
}

TEST_F(WeatherTest, WeeksFollowOneAnotherWithoutAGap) {
  std::vector<std::string> seen;
  // Hides the fixture's `pass`: only the clock and the weather move here. `tick` may end a
  // weather, and `verifyAll` then fetches the next.
  const auto pass = [&](double seconds) {
    main::character->edit("seconds", seconds, "+");
    main::weather->tick(seconds);
    main::weather->verifyAll();
  };
  for (int week = 0; week < 5; ++week, pass(kWeek)) {
    seen.push_back(current());
    // With no time gone by, the weather has to stay, so repeated checks don't use up weeks.
    pass(0);
    EXPECT_EQ(current(), seen.back());
  }
  EXPECT_EQ(seen, (Ids{"clear", "tail_wind", "clear", "rain", "clear"}));
  // The first message is about the second week: the weather that the game began with isn't
  // announced.
  EXPECT_EQ(animations().texts("item_warning")[0],
            strings["weatherName"].str() + ": " + main::weather->get("tail_wind", "name").str());
}

TEST_F(WeatherTest, WinterChangesTheCountryAndGoesWithTheWeather) {
  run("frost");
  EXPECT_TRUE(main::weather->checkWinter());
  EXPECT_GT(main::calculate->get("fridgeBonus").number(), 0);
  // A stretch of water that costs 96 to cross. Frost has to bring it below 80, and the end of the
  // weather has to bring back 96.
  const Value water =
      Value::record({{"id", 4}, {"terrain", 96}, {"tagTable", Value::record({{"water_tag", true}})}});
  EXPECT_LT(main::calculate->get("terrain", {}, water).number(), 80) << "the ice carries";
  const auto speed = [] { return main::cache->get("speed").number(); };
  // Measured during the frost, so the later check with rain says that neither of them slows the
  // walk, while deep snow does.
  const double usual = speed();
  run("deep_snow");
  EXPECT_LT(speed(), usual) << "also of whoever is under way";
  run("rain");
  EXPECT_EQ(speed(), usual);
  EXPECT_FALSE(main::weather->checkWinter());
  EXPECT_EQ(surroundings.weather()["sound"].text(), "rain");
  main::weather->stopAll();
  EXPECT_EQ(effect("waterDecayMult"), 0);
  EXPECT_EQ(main::calculate->get("terrain", {}, water).number(), 96);
}

TEST_F(WeatherTest, FalloutReachesWhoStandsStillAndPassesOver) {
  // Read from the cache, so the weather itself has to renew the number: the survivor doesn't move
  // after `whereIAm`.
  const auto around = [] { return main::cache->get("radiation").number(); };
  set("position", Value::record({{"x", 5.875}, {"y", 4.5}}));
  main::character->whereIAm();
  const double before = around();
  run("radioactive_fallout");
  // Doubling shows nothing where there is no radiation, so the place must have some of its own.
  EXPECT_GT(before, 0);
  EXPECT_EQ(around(), 2 * before);
  main::weather->stopAll();
  EXPECT_EQ(around(), before);
  main::inventory->putItemTo({.id = "fallout_shelter", .quantity = 1});
  EXPECT_EQ(around(), 0);
}

TEST_F(WeatherTest, ItEndsInSleepAsWell) {
  run("rain");
  // The rain lasts a week, and one second of it is left here.
  main::weather->skipAll(kWeek - 1);
  EXPECT_EQ(current(), "rain");
  main::weather->skipAll(2);
  // `skipAll` only ends the weather. Until `verifyAll` runs there is none at all.
  EXPECT_FALSE(main::weather->getCurrentObj());
  main::weather->verifyAll();
  EXPECT_EQ(current(), "clear");

  // An unknown id leaves the present weather running. A saved weather that the catalogue doesn't
  // know, as below, is replaced by `verifyAll`.
  run("no_such_weather");
  EXPECT_EQ(current(), "clear");
  set("weather", Value::record({{"id", "gone"}, {"duration", 5}}));
  main::weather->verifyAll();
  EXPECT_EQ(current(), "clear");
}

TEST_F(WeatherTest, ASeasonBringsItsOwn) {
  main::seasonEvent->getSeason("emba_event").start();
  main::seasonEvent->getSeason("new_year").start();
  const Value cycle = main::seasonEvent->get("new_year", "weatherList");
  // One turn more than the list is long, to see it begin again: with three entries, turn 3 gives 3
  // % 3 + 1 = 1. Each `stopAll` followed by `verifyAll` moves on by one entry.
  for (int turn = 0; turn <= cycle.length(); ++turn) {
    main::weather->stopAll();
    main::weather->verifyAll();
    EXPECT_EQ(current(), cycle[turn % cycle.length() + 1][1].text());
  }
}

TEST_F(WeatherTest, RulesFindTheirUnitsAndPlaces) {
  // A rule names its target by id, by number or by tag, and several may fit one unit. The bear's
  // rule is there to show that it leaves the wolf alone.
  main::weather->init(Value::record(
      {{"id", "test"},
       {"setUnit",
        Value::list({Value::list({"wolf", "hpMult", 0.5}), Value::list({"animal_tag", "hpMult", 0.5}),
                     Value::list({"animal_tag", "armorMult", -0.25}), Value::list({"bear", "hpMult", 9})})},
       {"setAreaRadiation", Value::list({Value::list({2, 3, "+"}), Value::list({"mine_tag", 2, "mult"})})},
       {"setBiomeRadiation",
        Value::list({Value::list({"forest_tag", 0.5, "mult"}), Value::list({7, 2, "+"})})}}));
  run("test");
  const Value wolf = Value::record({{"id", "wolf"},
                                    {"hp", 50},
                                    {"hpMax", 100},
                                    {"armor", 10},
                                    {"armorMax", 40},
                                    {"tagTable", Value::record({{"animal_tag", true}})}});
  main::weather->updateUnit(wolf);
  // The wolf's own rule and that of its tag multiply: 100 * 1.5 * 1.5 = 225. They start from the
  // maximum, not from the 50 that is left, and the wolf is filled up.
  EXPECT_EQ(wolf["hp"].number(), 225);
  EXPECT_EQ(wolf["hpMax"].number(), 225);
  // Armour starts from the present 10 and not from the maximum of 40: 10 * 0.75 = 7.5, rounded to
  // 8, and the maximum follows it.
  EXPECT_EQ(wolf["armor"].number(), 8);
  EXPECT_EQ(wolf["armorMax"].number(), 8);

  const Value record = main::weather->get("test");
  const auto ofPlace = [&](int kind, Key tag) {
    // Answers the whole rule that fits, whose second entry is the amount. An area is met by its
    // type or by one of its tags; otherwise the answer is nothing.
    return main::weather->getAreaSetRadiation(
        record, Value::record({{"areaType", kind}, {"tagTable", Value::record({{tag, true}})}}))[2];
  };
  EXPECT_EQ(ofPlace(2, "house_tag").number(), 3);
  EXPECT_EQ(ofPlace(3, "mine_tag").number(), 2);
  EXPECT_TRUE(ofPlace(3, "house_tag").isNothing());
  const Value waste = Value::record({{"id", 7}, {"tagTable", Value::table()}});
  EXPECT_EQ(main::weather->getBiomeSetRadiation(record, waste)[2].number(), 2);
  EXPECT_TRUE(main::weather->getBiomeSetRadiation(record, {}).isNothing());

  const std::string text = main::weather->getDescription({.id = "test"})["text"].str();
  // For radiation "mult" is a plain factor, so 0.5 reads as -50%, whereas the same 0.5 in a unit's
  // rule means half as much again. The rule with "+" is told as a bare amount.
  EXPECT_NE(text.find(": -50%\n"), std::string::npos) << text;
  EXPECT_TRUE(text.ends_with(": +2")) << text;
}

TEST_F(WeatherTest, ItsDescriptionHasTheShortLinesFirst) {
  run("fog");
  const Value told = main::weather->getDescription({.id = "fog", .info = main::character->get("weather")});
  EXPECT_EQ(told["name"].text(), main::weather->get("fog", "name").text());
  EXPECT_TRUE(told["text"].text().starts_with(main::weather->get("fog", "text").text()));
  EXPECT_NE(told["battleText"].text().find("\n ►"), std::string::npos);
  // The spaces around the 6 keep a longer number such as 16 from matching.
  const std::string remaining = "\n" + strings.get("remain", "brokeEnd").str() + " 6 ";
  EXPECT_NE(told["text"].text().find(remaining), std::string::npos) << told["text"].text();
  EXPECT_FALSE(main::weather->getDescription({.id = "clear", .onlyEffectText = true})["battleText"]);
}

}  // namespace
}  // namespace vastel
