/*
 * Plays short scenes on a headless game to pin down the rules of experience, perks, boosts and
 * money, then walks the real tables of levels, perks and items for entries that break them. The
 * scenes act through the shared main:: objects and read the outcome from the hero's fields, the
 * cache, letters and diseases. Order matters inside a scene, since experience, points and caps
 * carry over from one step to the next. Some scenes also change rows of the game's tables in
 * place, so later calls in them see the changed row.
 */
#include "rules/level/level.h"
#include "test_items.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <set>

#include "base/helpers.h"
#include "base/text.h"
#include "rules/account/profile.h"
#include "rules/battle/weapons/weapon.h"
#include "rules/craft/recipe.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/level/perk.h"
#include "rules/novice.h"
#include "rules/quests/bar_quest.h"
#include "rules/shop/mail.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/effect_totals.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"

namespace vastel {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;

using LevelTest = Novice<HeadlessGame>;

// Levels.

TEST_F(LevelTest, ANewSurvivorIsOfTheFirstLevelAndKnowsItsRecipes) {
  EXPECT_EQ(hero("level"), 1);
  EXPECT_EQ(hero("levelMax"), 1);
  EXPECT_EQ(hero("exp") + hero("pointPerk") + hero("pointRecipe"), 0);
  EXPECT_TRUE(main::recipe->checkKnown("cookery"));
}

TEST_F(LevelTest, OneGainCrossesSeveralLevelsAndTellsOfTheLast) {
  // One point short of the second level must leave the level and the isLevelup flag alone, which
  // pins the threshold to the exact point.
  main::level->addExp(main::level->getLevelExp(2) - 1);
  EXPECT_EQ(hero("level"), 1);
  EXPECT_EQ(main::level->getHeroLevelProgress(), 0.95);
  EXPECT_FALSE(main::cache->get("isLevelup"));

  riseTo(6);
  EXPECT_EQ(hero("level"), 6);
  // One perk point comes with each level after the first, so five for the rise from 1 to 6. Recipe
  // points follow another count: 4 here and 60 at the last level.
  EXPECT_EQ(hero("pointPerk"), 5);
  EXPECT_EQ(hero("pointRecipe"), 4);
  Value parcels = Value::table();
  // Gathers the items of the levelUp letters and compares them with the fifth level's list alone.
  // A rise that skipped the levels between would miss this parcel, and one that sent it twice
  // would not match either.
  for (const Value& letter : main::mail->getHaveInfoList({.category = "levelUp"}))
    parcels.push(letter["item"]);
  EXPECT_TRUE(parcels.sameAs(main::level->get(5, "itemMailList")));
  EXPECT_TRUE(main::cache->get("isLevelup"));
  // Five levels were gained in one step, yet a single banner is shown, with the level reached at
  // the end.
  EXPECT_THAT(static_cast<NotedBanners&>(*main::animation).levels, ElementsAre(6));
}

TEST_F(LevelTest, ExperienceStopsAtTheLastLevel) {
  // A gain far beyond the table is cut to the threshold of level 100, so the stored experience
  // never runs past what the last level needs.
  main::level->addExp(1e30);
  EXPECT_EQ(hero("level"), 100);
  EXPECT_EQ(hero("exp"), main::level->getLevelExp(100));
  EXPECT_TRUE(main::level->checkLevelMax());
  EXPECT_EQ(hero("pointRecipe"), 60);
  EXPECT_EQ(main::level->getHeroValue("levelMax"), 100);
}

TEST_F(LevelTest, DeathTakesALevelWhoseGiftsDoNotComeTwice) {
  // Hangs a quest on the tenth level before it is reached, so that the second climb to 10 would
  // hand out a second one if gifts were tied to the climb and not to the highest level reached.
  main::level->table.sub(10).set("addBarQuest", Value::list({"hunt", 1, "base_olonec"}));
  riseTo(10);
  const double span = main::level->getLevelExp(10) - main::level->getLevelExp(9);
  main::level->levelLoss();
  EXPECT_EQ(hero("level"), 9);
  // Death takes 80% of the span between the two levels, rounded up, and 80% of that loss, rounded
  // up again, can be won back. With a span of 100 that is 80 lost and 64 to recover. As the
  // survivor stood just at the threshold of 10, any loss drops him to 9.
  EXPECT_EQ(hero("exp"), main::level->getLevelExp(10) - std::ceil(span * 8 / 10));
  EXPECT_EQ(hero("expRecovery"), std::ceil(std::ceil(span * 8 / 10) * 8 / 10));
  EXPECT_TRUE(main::cache->get("levelLossData", "isLevelLoss"));
  riseTo(10);
  // Nine points is what level 10 gives in one climb. Counting the regained level again would make
  // ten.
  EXPECT_EQ(hero("pointPerk"), 9);
  EXPECT_EQ(main::barQuest->getHaveInfoList({.questId = "hunt"}).size(), 1u);
}

TEST_F(LevelTest, NobodyFallsMoreThanFiveLevelsAndThenHasNothingToWinBack) {
  riseTo(30);
  // Twenty deaths are far more than the floor allows, so the last ones find the survivor already
  // at 25, five below his highest level of 30. They take no level, leave isLevelDown unset and
  // offer nothing to recover.
  for (int death = 0; death < 20; ++death) main::level->levelLoss();
  EXPECT_EQ(hero("level"), 25);
  EXPECT_EQ(hero("expRecovery"), 0);
  EXPECT_FALSE(main::cache->get("isLevelDown"));
}

TEST_F(LevelTest, TheBoostAndTheBestEnemyBonusAddUp) {
  main::perk->addLevel("hunter", 2);
  main::perk->addLevel("mutant_hunter");
  const Value tags = Value::list({"animal_tag", "mutant_tag"});
  // The base is the event's 60 plus the unit's 40, so 100. The enemy carries both tags and both
  // hunter perks apply to it, but only the larger bonus counts, which gives 120.
  ExpSource source{.event = Value::record({{"exp", 60}}),
                   .enemyObj = main::level->init(Value::record({{"id", "pack"}, {"tagList", tags}})),
                   .unitObjList = Value::list({Value::record({{"exp", 40}})})};
  EXPECT_EQ(main::level->getExp(source), 120);
  // The 100 bought here is time, not a percentage. A running boost adds the base once more, and
  // the parts are summed: 100 + 20 + 100 = 220, where multiplying them would give 240. With
  // notBonus set, both extras drop out and the base is left.
  main::level->boost.buy(100);
  EXPECT_EQ(main::level->getExp(source), 220);
  source.notBonus = true;
  EXPECT_EQ(main::level->getExp(source), 100);
}

TEST_F(LevelTest, TheProfilesBoostRunsOutBeforeThatOfTheSave) {
  main::level->boost.buy(100);
  // The bought 100 lies in the profile, and the save gets 50 of its own. Skipping 120 uses up the
  // profile's 100 first and then 20 of the save's, so 30 remain. The next 30 end the boost.
  main::character->edit({"boostData", "time"}, 50);
  main::level->boost.skipAll(120);
  EXPECT_FALSE(main::profile->get("boostData"));
  EXPECT_EQ(main::level->boost.getTime(), 30);
  main::level->boost.skipAll(30);
  EXPECT_FALSE(main::level->boost.check());
}

TEST_F(LevelTest, MoneyNeverFallsBelowNothingAndIsAskedInThatOfTheBase) {
  EXPECT_EQ(main::level->addCurrency("iron_nut", 70), 70);
  // A negative amount changes nothing in either direction: it can't take money through
  // addCurrency, nor give any through spendCurrency. Both return the balance after the call, and
  // overspending stops at 0.
  EXPECT_EQ(main::level->addCurrency("iron_nut", -5), 70);
  EXPECT_EQ(main::level->spendCurrency("iron_nut", -5), 70);
  EXPECT_EQ(main::level->spendCurrency("iron_nut", 71), 0);
  const Value event = Value::record(
      {{"needCurrency", Value::list({Value::list({"black_ruble", 5}), Value::list({"iron_nut", 9})})}});
  const auto priceAt = [&](const char* money) {
    return main::level->getCurrencyValue(
        main::level->getEventCurrency(event, "needCurrency", Value::record({{"currencyId", money}})));
  };
  // The base's currency picks its own entry from the event's list. One that the list lacks, such
  // as ration_card, falls back to the first entry, here 5. An event without the asked field yields
  // an empty value.
  EXPECT_EQ(priceAt("iron_nut"), 9);
  EXPECT_EQ(priceAt("ration_card"), 5);
  EXPECT_FALSE(main::level->getEventCurrency(event, "addCurrency"));
}

// Perks.

TEST_F(LevelTest, APerkIsBoughtLevelByLevelAndNotBeyondItsLast) {
  EXPECT_FALSE(main::perk->buy(perk("training")));
  // Five points for three levels leave two over, so the fourth purchase can fail only because the
  // perk has no further level, not for want of points.
  main::level->addPointPerk(5);
  const double load = main::cache->get("workloadAll").number();
  for (const bool isBought : {true, true, true, false})
    EXPECT_EQ(main::perk->buy(perk("training")), isBought);
  EXPECT_EQ(hero("pointPerk"), 2);
  EXPECT_EQ(main::cache->get("workloadAll").number(), load + 16000);
}

TEST_F(LevelTest, GivingBackCostsCapsAndTakesTheHealthThatWasLent) {
  main::perk->addLevel("healthy");
  main::perk->addLevel("smoker");
  // The healthy perk adds 10 to the most health one can have, so 110 is full health with it and
  // must fall back to 100 once the perk is gone.
  main::character->edit("hp", 110);
  main::profile->setCaps(29);
  EXPECT_FALSE(main::perk->runActionEvent("cancel", perk("healthy")));
  main::profile->setCaps(100);
  // There are caps enough now, so this refusal comes from the perk itself. Refused attempts cost
  // nothing: one cancel at 30 takes 100 to 70, and the second try on healthy leaves that as it is.
  EXPECT_FALSE(main::perk->runActionEvent("cancel", perk("smoker")));
  EXPECT_TRUE(main::perk->runActionEvent("cancel", perk("healthy")));
  EXPECT_FALSE(main::perk->runActionEvent("cancel", perk("healthy")));
  EXPECT_EQ(main::profile->getCaps(), 70);
  EXPECT_EQ(hero("pointPerk"), 1);
  EXPECT_EQ(main::character->get("hp").number(), 100);
  EXPECT_THAT(main::level->getPurchasedPerkList(), ElementsAre(Key("smoker")));
  EXPECT_EQ(main::disease->getHaveInfoList({.diseaseId = "smoke_addiction"}).size(), 1u);
}

TEST_F(LevelTest, PerksAndOfferOutliveTheProgram) {
  riseTo(12);
  main::perk->buy(perk("healthy"));
  const auto offered = offer();
  quit();
  launch();
  main::game->start({});
  EXPECT_EQ(hero("level"), 12);
  EXPECT_EQ(effect("hpMax"), 10);
  EXPECT_EQ(offer(), offered);
  // Thirty caps pay for one refresh, so the second is refused. Before that the offer must come
  // back from the save just as it was, or restarting would be a free refresh.
  main::profile->setCaps(30);
  EXPECT_TRUE(main::perk->runActionEvent("refresh"));
  EXPECT_NE(offer(), offered);
  EXPECT_FALSE(main::perk->runActionEvent("refresh"));
}

TEST_F(LevelTest, EveryLevelOfALifeHasAFullOfferWithinReach) {
  for (int level = 2; level <= 100; ++level) {
    riseTo(level);
    const auto offered = offer();
    std::set<Key> ids;
    for (const auto& [id, next] : offered) {
      ids.insert(id);
      // The offer names the next level of a perk, not the one already held. A level missing from
      // levelList reads as 999 and fails the bound below, which lets perks asking for up to level
      // 10 appear early.
      EXPECT_EQ(next, main::perk->getLevel(id) + 1);
      EXPECT_LE(perk(id)["levelList"][next].number(999), std::max(level, 10));
    }
    // A set is counted, so a perk offered twice fails too. This must be an ASSERT, since an empty
    // offer would make offered[0] below read past its end.
    ASSERT_EQ(ids.size(), 5u) << level;
    EXPECT_EQ(ids.contains("dual_wield"), level >= 15 && !main::perk->getLevel("dual_wield")) << level;
    ASSERT_TRUE(main::perk->buy(perk(offered[0].id)));
  }
}

TEST_F(LevelTest, WhenOneKindOfPerkRunsOutTheOtherFillsTheOffer) {
  const auto ofPeace = [] {
    return std::ranges::count_if(offer(),
                                 [](const PerkOffer& one) { return perk(one.id)["type"] == Value("peace"); });
  };
  EXPECT_THAT(ofPeace(), testing::AnyOf(2, 3));
  // Raises the battle perks to their end so that none of them can be offered, which leaves all
  // five places to the peaceful ones.
  for (const auto& [id, one] : main::perk->getAll())
    if (one["type"] == Value("battle")) main::perk->addLevel(id, 9);
  EXPECT_EQ(ofPeace(), 5);
}

TEST_F(LevelTest, AWornThingLendsItsPerk) {
  main::itemlist->init(
      Value::record({{"id", "charm"}, {"perkId", "camel"}, {"tagList", Value::list({"wear", "backpack"})}}));
  main::inventory->add({.id = "charm", .quantity = 1});
  main::equipment->wear("charm");
  EXPECT_EQ(effect("waterDecayMult"), -0.12);
  main::equipment->takeOff("charm");
  EXPECT_EQ(effect("waterDecayMult"), 0);
}

TEST_F(LevelTest, PerksAndDiseasesChangeOnlyTheWeaponsTheyName) {
  Perks& perks = *main::perk;
  battle::Weapon club, bow;
  club.read(listOf(R"({id= "club", tagList= {"melee_tag"}})"));
  bow.read(listOf(R"({id= "bow", tagList= {"range_tag"}})"));
  perks.addLevel("brawler", 2);
  perks.addLevel("armor_breaker");
  perks.addLevel("serrated", 3);
  perks.addLevel("charger");
  main::disease->add({.id = "weapon_range"});
  // The starting value passed is 0, so the result is the bonus alone: two levels of brawler at
  // 0.12 make 0.24 for the melee club and nothing for the bow.
  EXPECT_EQ(perks.getWeaponValue(club, "damageMult", 0), Value(0.24));
  EXPECT_EQ(perks.getWeaponValue(bow, "damageMult", 0), Value(0));
  EXPECT_EQ(perks.getWeaponValue(bow, "damageArmorMult", 0), Value(0.15));
  EXPECT_EQ(perks.getWeaponValue(bow, "range", 0), Value(1));
  EXPECT_TRUE(perks.getWeaponEffectList(club).sameAs(
      Value::list({Value::record({{"id", "bleeding"}, {"chance", 0.45}})})));
  EXPECT_FALSE(perks.getWeaponEffectList(bow));
  EXPECT_TRUE(perks.getBattlePerkObjList().sameAs(Value::list({Value::record({{"id", "charge"}})})));

  perk("brawler").set("useCell", "of the perk");
  EXPECT_EQ(perks.getWeaponEventInfo(club, "useCell"), Value("of the perk"));
  // The copied Value still refers to the disease's own table, so the change reaches the lookup
  // below. When a perk and a disease both name the same event, the disease's entry wins.
  Value(main::disease->get("melee_counter_attack")).set("useCell", "of the disease");
  main::disease->add({.id = "melee_counter_attack"});
  EXPECT_EQ(perks.getWeaponEventInfo(club, "useCell"), Value("of the disease"));
}

TEST_F(LevelTest, EffectsReadAsTheirKindAsks) {
  const Perks& perks = *main::perk;
  const std::pair<std::string, const char*> cases[] = {
      {perks.getEffectText({.id = "hp", .value = -5}), "Health: -5"},
      {perks.getEffectText({.id = "speedWalk", .value = 0.5}), "Walking speed: +0.5 km/h"},
      {perks.getEffectText({.id = "missChance", .value = 0.125, .notPlus = true}), "Miss chance: 12.5%"},
      {perks.getEffectText({.id = "chanceCrit", .value = Value::list({0.1, 0.2})}),
       "Critical chance: 10%–20%"},
      {perks.getEffectText({.value = 2, .text = "Heals <num> a turn", .valueAll = 6}), "Heals +2 a turn (6)"},
      {perks.getEffectText({.id = "isFly", .value = true}), "Flight"},
      {perks.getItemEffectText({.id = "craftItemDurability", .tag = "weapon", .value = -1}),
       "Durability (weapons): -100%"},
      {perks.getDamageResistText({.id = "fire_tag", .value = 0.5, .notPlus = true}),
       "Resistance to fire: 50%"},
      {perks.getDescription({.id = "brawler", .level = 2, .isValuePrevious = true}).text,
       "Damage (close combat): +24% (was +12%)"},
      {perks.getDescription({.id = "healthy"}).nameLevel, "Hale 1"},
      {perks.getDescription({.id = "lucky"}).nameLevel, "Lucky"}};
  // The left side is a std::string, so EXPECT_EQ compares the characters and not two pointers.
  for (const auto& [text, expected] : cases) EXPECT_EQ(text, expected);
}

// The lists.

TEST_F(LevelTest, EveryPerkSaysWhatEachOfItsLevelsAdds) {
  for (const auto& [id, one] : main::perk->getAll()) {
    SCOPED_TRACE(id.text());
    EXPECT_TRUE(one["name"].isText() && one["text"].isText());
    // Starting with an empty text makes an empty description count as a repeat, so one insert
    // checks both that a level says something and that it differs from the others.
    std::set<std::string> texts = {""};
    for (const auto& [level, needed] : one["levelList"])
      EXPECT_TRUE(
          texts.insert(main::perk->getDescription({.id = id, .level = int(level.number())}).text).second);
    for (const auto& [key, value] : one["effect"]) EXPECT_TRUE(strings["perkEffect"][key]) << key.text();
    for (const auto& [key, value] : one["effectWeapon"])
      EXPECT_NE(indexOfList(main::perk->config.get("weaponEffectList"), 1, key), 0) << key.text();
    // A tag may name a single item or a group. One that matches neither would give a perk that
    // does nothing.
    for (const Key group : kItemEffects)
      for (const auto& [tag, value] : one[group])
        EXPECT_TRUE(main::itemlist->get(tag) ||
                    !main::itemlist->getList(Value::record({{"tag", tag}})).empty())
            << tag.text();
  }
}

// More would make it pay to buy, make and sell.
TEST_F(LevelTest, AllPerksTogetherAddAtMostThreeTenthsToWhatIsMade) {
  for (const auto& [id, one] : main::perk->getAll()) main::perk->addLevel(id, 9);
  // The small extra allows for rounding when the shares of several perks are added up.
  for (const auto& [id, item] : main::itemlist->getAll())
    EXPECT_LE(main::calculate->getItemValueAll(item, "craftItemQuantity"), 0.3 + 1e-9) << id.text();
}

TEST_F(LevelTest, EachLevelIsLongerThanTheLastAndSendsRealThings) {
  ASSERT_EQ(main::level->getAll().length(), 100);
  const auto span = [](int level) {
    return main::level->getLevelExp(level + 1) - main::level->getLevelExp(level);
  };
  // Spans start at level 1 and the last one ends at level 100, so the loop stops before 100, where
  // no next threshold exists.
  for (int level = 2; level < 100; ++level) EXPECT_GT(span(level), span(level - 1)) << level;
  for (const auto& [number, level] : main::level->getAll())
    for (const Value& gift : level["itemMailList"].items())
      EXPECT_TRUE(main::itemlist->get(gift[1])) << gift[1].str();
}

}  // namespace
}  // namespace vastel
