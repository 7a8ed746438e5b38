/*
 * Checks when offers start, wait, run and end, how bundles are generated, and whether the shipped
 * offer data agrees with itself. Tests define small offers through define() or use those in the
 * data, then move time with skipAll(), tick10() or the epoch clock and read the result through
 * held() and last(). Offers under way live in the character's offerList, which dropAll() empties;
 * levels, cooldowns and seasons are kept elsewhere and carry over within a test.
 */
#include "rules/shop/offer.h"

#include <gmock/gmock.h>

#include "base/helpers.h"
#include "fixture.h"
#include "rules/battle/meeting/enemy.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/season/season_event.h"
#include "rules/shop/inapp.h"
#include "rules/shop/shop.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "test_items.h"

namespace vastel {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

class OfferTest : public testing::Test, protected HeadlessGame {
 protected:
  OfferTest() { main::game->start({.isNew = true, .hardId = "easy"}); }

  static Offers& offers() { return *main::offer; }
  static Value define(const std::string& fields) {
    return offers().init(listOf("{tierId= 't2', " + fields + "}"));
  }
  static void reach(int level) { main::level->editHeroValue("levelMax", level); }
  static std::vector<std::string> held(const OfferSearch& search = {}) {
    std::vector<std::string> ids;
    for (const Value& info : offers().getHaveInfoList(search)) ids.push_back(info["objId"].str());
    return ids;
  }
  static Value last() { return offers().getHaveInfoList().back(); }
  static void dropAll() { main::character->edit("offerList", {}); }
};

TEST_F(OfferTest, TwoRunAndAnImportantOneBesideThemWhileOthersWait) {
  for (const char* fields :
       {"id= 'a', duration= 10", "id= 'b', duration= 30", "id= 'c'", "id= 'd', isImportant= true"})
    offers().add(define(fields));
  EXPECT_THAT(held({.isRun = true}), ElementsAre("a", "b", "d"));
  // Two ordinary offers run at once, so c waits for a to end at 10 and a newcomer has to wait for
  // b, which ends at 30. The important d takes no place from them.
  EXPECT_EQ(offers().getWaitingTime(define("id= 'e'")), 30);
  offers().add(define("id= 'patient', waitingTime= 31"));
  // Together 31 seconds: a is over after 10 and b after 30, and by the end the patient one is not
  // held either.
  for (const double seconds : {10, 20, 1}) offers().skipAll(seconds);
  EXPECT_THAT(held({.isRun = true}), ElementsAre("c", "d"));
  EXPECT_EQ(held().size(), 2u);
}

TEST_F(OfferTest, ADelayHidesItAndTheClockCountsAtLeastASecond) {
  const Value offer = define("id= 'a', delay= 5, duration= 100");
  offers().add(offer);
  offers().skipAll(3);
  EXPECT_EQ(offers().getHaveOfferDataList().length(), 0);
  EXPECT_EQ(offers().getDuration(offer), 100);
  // Six seconds in all, which is past the delay of 5, so the offer now shows.
  offers().skipAll(3);
  EXPECT_EQ(offers().getHaveOfferDataList().length(), 1);
  offers().tick10();
  offers().tick10();
  EXPECT_EQ(offers().getDuration(offer), 95);
  // Moves the clock by exactly the 95 seconds left, so that a single tick ends the offer.
  engine::setEpochSeconds(engine::epochSeconds() + 95);
  offers().tick10();
  EXPECT_THAT(held(), IsEmpty());
}

TEST_F(OfferTest, ItsEndMovesTheTierAndStartsCooldownAndFollowUp) {
  const Value offer = define("id= 'a', cooldown= 50, limit= 1, isBuyLimit= true");
  // The round without a purchase has to come first. After it the cooldown of 50 blocks the offer
  // and then frees it again, because isBuyLimit makes the limit of 1 count purchases; after the
  // bought round it stays blocked.
  for (const bool isBought : {false, true}) {
    offers().add(offer);
    offers().complete(last(), isBought);
    // The move starts from the offer's own tier t2: the second round begins with t1 stored and
    // still ends at t3.
    EXPECT_EQ(main::character->get("offerTierId").text(), isBought ? "t3" : "t1");
    EXPECT_FALSE(offers().checkAvailable(offer));
    offers().skipAll(50);
    EXPECT_EQ(offers().checkAvailable(offer), !isBought);
  }
  offers().add(offers().get("chopper_10"));
  offers().complete(last());
  EXPECT_THAT(held(), ElementsAre("chopper_5"));
  // With the three offers completed above this makes 53, but the list of completed ones holds no
  // more than 50.
  for (int count = 0; count < 50; ++count) offers().add(offer), offers().complete(last());
  EXPECT_EQ(main::character->get("offerCompleteList").length(), 50);
  // An offer whose definition is gone must be dropped from those held.
  offers().table.set("chopper_5", {});
  offers().verifyAll();
  EXPECT_THAT(held(), IsEmpty());
}

TEST_F(OfferTest, ConditionsDecideWhetherItMayStart) {
  reach(20);
  // In need, isOr joins an entry to the next: level 30 is not reached, but armour below 50 is
  // enough. The dates are a start and an end, and the test's clock lies between 1 November and 1
  // December 2023, so an end on 1 November alone has already passed.
  const std::pair<const char*, bool> cases[] = {
      {"level= 20", true},
      {"level= {10, 19}", false},
      {"needSeason= {'new_year'}", false},
      {"need= {{'heroLevel', 30, '>=', isOr= true}, {'armorLevel', 50, '<'}}", true},
      {"needAnywhere= {{'kamaz', 1}}", false},
      {"needDateStart= {{year= 2023, month= 11, day= 1}, {year= 2023, month= 12, day= 1}}", true},
      {"needDateStart= {[2]= {year= 2023, month= 11, day= 1}}", false}};
  for (const auto& [fields, isAvailable] : cases)
    EXPECT_EQ(offers().checkAvailable(define(std::string("id= 'a', ") + fields)), isAvailable) << fields;
}

TEST_F(OfferTest, WhatHappensInTheGameStartsThem) {
  // The comma operator works from left to right: the list is emptied, the event happens, and what
  // is held then is returned. Each event is thus judged without the offers of the one before.
  const auto started = [](auto happen) { return dropAll(), happen(), held(); };
  EXPECT_THAT(started([] { offers().afterQuestStep(listOf("{questId= 'searchOfTruth', stepId= 2}")); }),
              ElementsAre("start_racer2"));
  EXPECT_THAT(started([] { offers().afterRandomEvent(listOf("{eventId= 'truth_gallery', episodeId= 5}")); }),
              ElementsAre("chopper_10"));
  reach(45);
  // Two deaths in a row must not start the same offer twice.
  EXPECT_THAT(started([] { offers().afterDeathInBattle(), offers().afterDeathInBattle(); }),
              ElementsAre("battle_40_1"));
  EXPECT_THAT(started([] { offers().afterLevelUp(41); }), ElementsAre("battle_40_1"));
  EXPECT_THAT(started([] { offers().afterNewSession(); }), IsEmpty());
  main::seasonEvent->getSeason("halloween").start();
  EXPECT_THAT(started([] { offers().afterNewSession(); }), ElementsAre("hw_start"));
  EXPECT_THAT(started([] { offers().afterQuestStep(listOf("{questId= 'halloween2022', stepId= 4}")); }),
              ElementsAre("hw_quest_2"));
  main::seasonEvent->getSeason("new_year").start();
  EXPECT_THAT(started([] { offers().afterNewSession(), offers().afterNewSession(); }),
              ElementsAre("ny_timetopay_4", "ny_start"));

  // Copied before the edit, so that the change falls on a table that belongs to this test.
  offers().config = offers().config.copy();
  offers().config.edit({"sourceTable", "battle"},
                       listOf("{{enemyList= {'wolf'}, needLose= 2, offerList= {'loot_1'}}}"));
  const battle::EnemyGroup pack(listOf("{id= 'pack', tagTable= {wolf= true}}"));
  // Two losses are needed, and integer division gives the expected number of offers: 1 / 3 is 0
  // and 3 / 3 is 1.
  for (const int losses : {1, 3}) {
    main::character->edit({"escapeInRowEnemy", "pack"}, losses);
    EXPECT_EQ(started([&] { offers().afterBattle(pack); }).size(), losses / 3u);
  }
}

TEST_F(OfferTest, TheGeneratorBeginsOnceThenBundlesWhatIsBetterThenFallsBack) {
  offers().afterInapp();
  EXPECT_THAT(held(), IsEmpty());
  reach(15);
  offers().afterLevelUp(15);
  offers().afterInapp();
  EXPECT_THAT(held({.category = "generate"}), ElementsAre("start_free"));

  offers().complete(last());
  main::character->edit("timeInGame", 3601, "+");
  offers().tick10();
  // A generated offer has to outlast this check, which drops held offers that lack a definition.
  offers().verifyAll();
  EXPECT_EQ(last()["trigger"].text(), "time");
  const Value made = offers().getHaveOfferDataList().get(1, "obj");
  EXPECT_EQ(made["name"], strings.get("offer_stash", "name"));
  EXPECT_GT(made["itemList"].length(), 1);
  // Asking again must give the same bundle and not a newly made one.
  EXPECT_EQ(offers().getHaveOfferDataList().get(1, "obj"), made);

  dropAll();
  // With each kind of equipment at 100 nothing better is left to bundle, so a ready-made offer
  // takes its place.
  main::character->edit("equipLevelTable", listOf("{weapon= 100, armor= 100, breath= 100, transport= 100}"));
  offers().afterInapp();
  EXPECT_THAT(held(), ElementsAre("loot_1"));
}

TEST_F(OfferTest, ABundleIsFilledInRoundNumbers) {
  for (const auto& [budget, caps] : {std::pair(50, 100), {130, 150}, {870, 1000}, {1001, 1500}})
    EXPECT_EQ(offers().item.getOfferCaps(budget)[2].number(), caps);
  offers().item.init(listOf("{id= 'energy_drink', cents= 30}"));
  const Value drinks = listOf("{itemList= {{'energy_drink', {1, 20}, 5}}}");
  // A drink costs 30 cents, may come 1 to 20 times and is rounded in steps of 5. A budget of 200
  // pays for 6, which becomes 5; 20 pays for none, yet 1 is given; 2000 would pay for 66 and stops
  // at 20.
  for (const auto& [budget, quantity] : {std::pair(200, 5), {20, 1}, {2000, 20}})
    EXPECT_EQ(offers().item.getOfferItemList({}, drinks, budget).entries.get(1, 2).number(), quantity);

  reach(100);
  for (const Value& tier : offers().tier.getObjList()) {
    const Value offer = offers().item.newGenerateObj(tier);
    EXPECT_LE(offer["itemList"].length(), 8) << "the card shows no more";
    EXPECT_GE(offer["discount"].number(), tier["discount"].number());
  }
}

TEST_F(OfferTest, AllThatIsNamedExistsAndNoDiscountPromisesTooMuch) {
  for (const Value& offer : offers().getObjList()) {
    SCOPED_TRACE(offer["id"].str());
    const Value tier = offers().tier.table[offer["tierId"]], product = offers().getProduct(offer);
    EXPECT_TRUE(product["isOffer"] && product["cents"] == tier["cents"] && offer["name"] && offer["text"]);
    for (const Key picture : {"image", "mask", "bgImage", "icon"})
      EXPECT_TRUE(std::filesystem::exists(resourcesFolder() + "/" + offer[picture].str()))
          << offer[picture].str();
    double cents = 0;
    for (const Value& entry : offer["itemList"].items()) {
      const Value item = main::itemlist->get(entry[1]);
      EXPECT_TRUE(item) << entry[1].str();
      // The worth of caps is taken as cents directly; other goods are converted by centsPerWorth.
      const double rate = entry[1] == Value("caps") ? 1 : offers().config["centsPerWorth"].number();
      cents += main::itemlist->getWorth(item).number() * entry[2].number() * rate;
    }
    // The real discount may exceed the stated one by up to 10 points but not fall below it. Goods
    // for 1000 cents sold at 400 save 60 percent, so a stated discount from 50 to 60 passes.
    EXPECT_NEAR(100 - 100 * tier["cents"].number() / cents, offer["discount"].number() + 5, 5);
  }
  for (const auto& [first, rule] : offers().config["offerTable"])
    for (const Value& id : {Value(first), rule["buy"], rule["complete"]})
      EXPECT_TRUE(!id || offers().get(id)) << id.str();
  for (const auto& [trigger, rules] : offers().config["sourceTable"])
    for (const Value& rule : rules.items())
      for (const Value& id : rule["offerList"].items()) EXPECT_TRUE(offers().get(id)) << id.str();
  for (const Value& piece : offers().item.getObjList())
    EXPECT_GT(piece["cents"].number(), 0) << piece["id"].str();
  // Goods without an inappId are passed over; for the others both price lists must name the same
  // cents.
  for (const Value& goods : main::shop->getObjList())
    EXPECT_TRUE(!goods["inappId"] || main::inapp->get(goods["inappId"], "cents") == goods["cents"])
        << goods["id"].str();
}

}  // namespace
}  // namespace vastel
