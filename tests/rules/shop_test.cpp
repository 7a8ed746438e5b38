/*
 * Tests the shop together with what it leans on: the catalogue, the daily pages, purchases with
 * caps and with real money, the mail that delivers them and the boxes with drawn rewards. A test
 * buys or takes something and compares the character, the profile and the mail afterwards. Many of
 * them kill the game in between and load it again, so that only what had reached the disk counts.
 * An embedded server answers the requests, and its replies take effect once hearServer() has been
 * called.
 */
#include "rules/shop/shop.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <cmath>
#include <map>
#include <set>

#include "../server/local_server.h"
#include "base/content.h"
#include "base/helpers.h"
#include "base/json.h"
#include "base/text.h"
#include "engine/files.h"
#include "fixture.h"
#include "locked_file.h"
#include "rules/account/multiplayer.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/allies/ally.h"
#include "rules/craft/craft.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/quests/quest.h"
#include "rules/season/season_event.h"
#include "rules/shop/free_reward.h"
#include "rules/shop/lootbox2.h"
#include "rules/shop/mail.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "test_items.h"

namespace vastel {
namespace {

using testing::Contains;
using testing::ElementsAre;
using testing::Not;

// The number is a whole multiple of kDay (19676 days), so adding days to it gives midnights in UTC
// again.
constexpr int64_t kDay = 86400, kMidnight = 1'700'006'400;  // the first after the fixture's start

// Each test begins with a new game. The shop, the mail and the profile are reached through main,
// so after killAndGoOn() the helpers read the freshly loaded objects.
class ShopTest : public testing::Test, protected HeadlessGame {
 protected:
  ShopTest() { begin({.isNew = true, .hardId = "normal"}); }
  // hearServer() comes last, so a test begins with the answers to the requests of the start
  // already in.
  static void begin(const GameStart& how = {}) {
    main::game->start(how);
    main::game->timePause();
    hearServer();
  }
  // The program is killed and started again, at that time.
  void killAndGoOn(int64_t time = 1'700'000'100) {
    // The time is set after the launch and before the game begins, since the start is what fills
    // the pages and sends the gifts of the day. Nothing is saved here: a test that wants its state
    // kept saves it first, or checks that the game has done so by itself. The default time is
    // still on the day before kMidnight.
    kill();
    launch();
    engine::setEpochSeconds(time);
    begin();
  }
  // The server's own side of the line, for placing, removing and counting letters without going
  // through the game.
  static local::LocalServer& host() { return *main::masterServer->line.embedded(); }
  // Returns the record itself and not a copy, so a change to it changes the goods. An unknown id
  // gives an empty value, which the shop must be able to refuse.
  static Value goods(Key id) { return main::shop->table[id]; }
  static double caps() { return main::profile->getCaps(); }
  static double held(Key id) { return main::inventory->getItemCountAll(id); }
  static std::vector<Value> letters(Key category) {
    return main::mail->getHaveInfoList({.category = category});
  }
  static void setLevel(int level) { main::level->editHeroValue("levelMax", level); }
  // At 200 letters the shop refuses goods that would arrive by mail. The count includes letters
  // that are already there.
  static void fillMail() {
    while (main::mail->getHaveInfoList().size() < 200)
      main::mail->addItemInfo({.item = Value::list({"wood", 1})});
  }

  // The page "popular" with other goods in its slots.
  static void stock(const char* list, const char* slots) {
    // The goods are registered before the page is refilled, since the refill looks them up. Each
    // inner list is one slot with its alternatives; "{}" leaves the page without slots for tests
    // that only buy.
    main::shop->initList(listOf(list));
    main::shop->config.table.sub("categoryTable").set("popular", listOf(slots));
    main::shop->updateCategoryAll();
  }
  static std::vector<std::string> page(Key category = "popular") {
    std::vector<std::string> ids;
    for (const Value& panel : main::shop->getShopCategoryList(category)) ids.push_back(panel["id"].str());
    return ids;
  }
};

// --- The catalogue ---

TEST_F(ShopTest, AllGoodsExistSellSomethingAndAreDescribed) {
  // Checks the content and not the code: an id with no record behind it would leave a hole in a
  // page. A navigator's offer must also sell the very fuel it is listed under.
  for (const auto& [category, slots] : main::shop->config.get("categoryTable"))
    for (const Value& slot : slots.items())
      for (const Value& id : slot.items()) EXPECT_TRUE(goods(id)) << id.str();
  for (const auto& [fuel, id] : main::shop->config.get("fuelNavigatorOffer"))
    EXPECT_EQ(Key(goods(id)["item"][1]), fuel);
  const Value pictures = joinedContent("images/image_list");
  for (const auto& [id, record] : main::shop->getAll()) {
    SCOPED_TRACE(id.text());
    const Value gifts = ShopGoods(record).getGive();
    // Goods may give items, exp or a box that exists, but something they must give. Those for caps
    // cost at least 5, which is also the lowest price the shop accepts.
    EXPECT_TRUE(gifts[1] || record["exp"] || main::shop->lootbox.table.has(record["lootbox"][1]));
    for (const Value& gift : gifts.items()) EXPECT_TRUE(main::itemlist->table.has(gift[1]));
    EXPECT_TRUE(record["inappId"] || record["needEventCurrency"] || record["needCaps"].number() >= 5);
    EXPECT_NE(record["name"].str(), id.text());
    EXPECT_TRUE(record["text"] || record["addCaps"]);
    // An image is either the name of an entry in the list, which then holds the path, or a path
    // itself. A name that is not listed gives position 0 and so an empty value.
    const Value& listed = pictures[getPosFromObjList(pictures, record["image"])];
    const std::string file = (listed ? listed["pathFile"] : record["image"]).str();
    EXPECT_TRUE(engine::fileExists(file, engine::Folder::resources)) << file;
  }
  for (const auto& [id, box] : main::shop->lootbox.getAll()) {
    for (const Value& sold : box["purchaseList"].items()) EXPECT_EQ(Key(goods(sold)["lootbox"][1]), id);
    for (const Value& group : box["itemList"].items())
      for (const Value& prize : group.items())
        EXPECT_TRUE(main::itemlist->table.has(prize[1])) << prize[1].str();
  }
  for (const auto& [id, box] : main::lootbox2->getAll())
    for (const Value& reward : box["itemList"].items())
      EXPECT_TRUE(main::itemlist->table.has(reward["id"])) << reward["id"].str();

  EXPECT_THAT(goods("w_tt")["text"].str(), testing::ContainsRegex(tr("damage") + ": [1-9][0-9]*-[1-9]"));
  EXPECT_EQ(toJson(goods("flashlight_gold")["stateList"][1][3]), R"("+50%")");
  EXPECT_EQ(goods("flashlight_gold")["stateList"][2][3].str(), "50");
  EXPECT_EQ(goods("uaz")["stateList"].length(), 2);
}

// The full price is originalCaps, or the price itself where there is no discount. With 200 and a
// discount of 25 the goods must cost 150, give or take 1 for rounding. Goods for real money are
// left out.
TEST_F(ShopTest, PricesFollowTheWorthAndDiscountsAreTrue) {
  for (const auto& [id, record] : main::shop->getAll()) {
    SCOPED_TRACE(id.text());
    const ShopGoods sold(record);
    double worth = 0;
    for (const Value& gift : sold.getGive().items())
      worth += main::itemWorth->getWorth(gift[1]).number() * gift[2].number();
    const double price = sold.getNeed().get(1, 2).number(), full = record["originalCaps"].number(price);
    if (record["inappId"]) continue;
    EXPECT_NEAR(price, full * (1 - record["discount"].number() / 100), 1);
    if (worth == 0) continue;
    // A cap buys more than the money of a feast, which each feast hands out by the hundred.
    const double fair = worth * (record["needCaps"] ? 0.4 : 1.6);
    EXPECT_NEAR(full, fair, 0.15 * fair + 3);
  }
}

// Tries survivors of all levels from 1 to 100, on foot without armour and with two grades of
// transport. An id that none of them ever sees is dead content, hidden behind others in its slot.
TEST_F(ShopTest, AllDailyGoodsAreShownToSomeSurvivor) {
  const Value& pages = main::shop->config.get("categoryTable");
  std::set<Key> shown;
  for (const bool isLater : {false, true}) {
    for (int level = 1; level <= 100; ++level)
      for (const int transport : {0, 8, 12}) {
        setLevel(level);
        main::character->edit({"equipLevelTable", "transport"}, transport);
        main::character->edit({"equipLevelTable", "armor"}, transport == 0 ? 0 : level);
        for (const Value& category : main::shop->config.get("categoryList").items())
          for (const Value& panel : main::shop->getConfigCategoryList(category)) shown.insert(panel["id"]);
      }
    if (isLater) break;
    // Goods on a timer can keep others from showing. Counting each as bought lets the second round
    // find what comes after them.
    for (const auto& [id, record] : main::shop->getAll())
      if (record["duration"]) ShopGoods(record).addBuyCount();  // the sales are over
  }
  for (const Value& category : main::shop->config.get("categoryList").items())
    for (const Value& slot : pages[category].items())
      for (const Value& id : slot.items()) EXPECT_TRUE(shown.contains(id)) << id.str();
}

// Caps come from the purse of the day and from the letters for new levels. Reaching level 5 must
// earn enough for a first purchase without any money spent.
TEST_F(ShopTest, PlayEarnsCaps) {
  main::mail->takeItemInfo(letters("purse").at(0));
  const double daily = caps();
  EXPECT_GT(daily, 0);
  main::level->addExp(main::level->getLevelExp(5));
  for (const Value& letter : letters("levelUp")) main::mail->takeItemInfo(letter);
  EXPECT_GT(caps(), daily);
  EXPECT_TRUE(main::shop->buy(goods("energy_drink")));
}

TEST_F(ShopTest, ATestGroupIsDrawnOnceAndEitherWay) {
  // The table is copied first, so the test group is added to this shop's own version and not to
  // the loaded content.
  main::shop->config.table = main::shop->config.table.copy().set("groupTestList", Value::list({"price"}));
  std::set<std::string> groups;
  // Clearing groupShopAB makes a new player of the same profile. A second update must keep the
  // group that was drawn, and over 40 players both groups have to appear.
  for (int player = 0; player < 40; ++player) {
    main::profile->edit("groupShopAB", {});
    main::shop->updateAll();
    const Value drawn = main::shop->getGroupAB("price");
    main::shop->updateAll();
    EXPECT_EQ(main::shop->getGroupAB("price"), drawn);
    groups.insert(drawn.str());
  }
  EXPECT_THAT(groups, ElementsAre("A", "B"));
}

// Goods 110 are sold for real money and have no price in caps, so they are missing from the
// export: position 0 means not found.
TEST_F(ShopTest, TheExportListsThePricesInCaps) {
  main::shop->exportObjList();
  const Value rows = fromJson(engine::readFile("_shop_list.jsn").value_or(""));
  EXPECT_EQ(rows[getPosFromObjList(rows, "mi8")]["needCaps"], goods("mi8")["needCaps"]);
  EXPECT_EQ(getPosFromObjList(rows, 110), 0);
}

// The survivor has level 10 and armour 5. In a plain list all conditions must hold, so the failed
// armour condition spoils the first case. isOr on one condition lets that one suffice, and isOr on
// the list lets any of them suffice. A kind of condition that is unknown counts as met.
TEST_F(ShopTest, ConditionsHoldTogetherOrAlone) {
  setLevel(10);
  main::character->edit({"equipLevelTable", "armor"}, 5);
  main::profile->edit({"groupShopAB", "test"}, "B");
  // "gone" stands for a purchase whose goods the shop no longer has. The average and the maximum
  // must still be worked out from the other two.
  main::profile->edit("inappList", listOf(R"({{id= "caps1"}, {id= "caps2"}, {id= "gone"}})"));
  const std::pair<const char*, bool> cases[] = {
      {R"({{"heroLevel", 10, ">="}, {"armorLevel", 3, "<"}})", false},
      {R"({{"heroLevel", 10, ">=", isOr= true}, {"armorLevel", 3, "<"}})", true},
      {R"({isOr= true, {"heroLevel", 11, ">="}, {"armorLevel", 3, "<"}})", false},
      {R"({isOr= true, {"heroLevel", 11, ">="}, {"armorLevel", 5, "="}})", true},
      {R"({{{"groupAB", "test"}, "B"}, {"heroLevel", {1, 10}, "range"}, {"unknown", 0}})", true},
      {R"({{"inappAverage", 199}, {"inappMax", 299}, {"inappLastTime", 0}})", true}};
  for (const auto& [need, holds] : cases) EXPECT_EQ(main::shop->checkNeed(listOf(need)), holds) << need;
}

// --- Pages ---

TEST_F(ShopTest, ThePagesAreFilledOnceADay) {
  // At level 10 the start_kit is no longer meant for the survivor, but an update on the same day
  // leaves the page as it was. Only the load after midnight fills it anew.
  EXPECT_THAT(page(), Contains("start_kit"));
  EXPECT_FALSE(main::shop->checkCategoryNew("popular"));
  EXPECT_TRUE(main::shop->checkCategorySale("popular"));
  setLevel(10);
  main::shop->updateAll();
  EXPECT_THAT(page(), Contains("start_kit"));

  main::game->saveNow();
  killAndGoOn(kMidnight + 60);
  EXPECT_THAT(page(), Not(Contains("start_kit")));
  EXPECT_TRUE(main::shop->getShopInfo("lootbox_component1").value["isNew"]);
  EXPECT_FALSE(main::shop->getShopInfo("help_kit").value["isNew"]);
  EXPECT_TRUE(main::shop->getShopInfo("121").value);
}

TEST_F(ShopTest, ThePagesAreFilledWhenTheServersTimeComesLate) {
  // Without a page of its own and without the server's time the shop must wait rather than fill
  // the page by a doubtful date. tick10() keeps asking, so the page appears on the first tick
  // after the time is known.
  main::character->edit("shopCategoryTable", {});
  main::multiplayer.make();
  main::shop->updateAll();
  main::shop->tick10();
  EXPECT_TRUE(page().empty());
  main::multiplayer->timeController.setGameServerTime(kMidnight * 1000.0);
  main::shop->tick10();
  EXPECT_FALSE(page().empty());
}

// A refill must not restart the timer: after 60 of 100 seconds, 40 are left. When they run out it
// counts as one purchase of the two that the limit allows, so "b" stays for another 100 seconds.
// The second expiry uses up the limit, "a" takes the slot, and after the cooldown of 600 seconds
// both purchases are free again.
TEST_F(ShopTest, TimedGoodsOutlastARefillExpireAsBoughtAndComeBack) {
  stock(R"({{id= "a", needCaps= 5}, {id= "b", needCaps= 5, duration= 100, limit= 2, cooldown= 600}})",
        R"({{"a", "b"}})");
  main::shop->skipAll(60);
  main::shop->updateCategoryAll();
  EXPECT_EQ(ShopGoods(goods("b")).getDuration(), 40);
  EXPECT_FALSE(main::shop->checkCategoryNew("popular"));
  main::shop->skipAll(40);
  EXPECT_THAT(page(), ElementsAre("b"));
  main::shop->skipAll(100);
  EXPECT_THAT(page(), ElementsAre("a"));
  EXPECT_FALSE(ShopGoods(goods("b")).isAvailable());
  main::shop->skipAll(600);
  EXPECT_EQ(ShopGoods(goods("b")).getLimit(), 2);
  main::shop->updateCategoryAll();
  // The saved page may still name goods that have no record any more. The refill must pass over
  // them to the next in the slot.
  main::shop->table.set("b", {});  // a later version has dropped it
  main::shop->updateCategoryAll();
  EXPECT_THAT(page(), ElementsAre("a"));
}

// One coin left over is enough to open the page, and a running Halloween closes it again. The page
// "emba" depends on a quest instead and is there on both of its first steps.
TEST_F(ShopTest, AFeastsPageOpensAfterItForWhatIsLeftOfItsMoney) {
  const auto pages = [] {
    std::vector<std::string> ids;
    for (const Value& shown : main::shop->getCategoryDataList()) ids.push_back(shown["id"].str());
    return ids;
  };
  EXPECT_THAT(pages(), ElementsAre("popular", "consumables", "equipment", "weapon", "caps", "mail"));
  main::level->setCurrency("halloween_coin", 1);
  EXPECT_THAT(pages(), Contains("halloween"));
  EXPECT_EQ(main::shop->getConfigCategoryList("halloween").size(), 8u);
  main::seasonEvent->getSeason("halloween").start();
  EXPECT_THAT(pages(), Not(Contains("halloween")));

  for (const int step : {1, 2}) {
    main::quest->addQuest({.id = "emba_intro", .stepId = step, .notOpen = true});
    EXPECT_THAT(pages(), Contains("emba")) << step;
  }
}

TEST_F(ShopTest, TheStashesAndTheFirstParcelComeOnce) {
  // The start of the game has already handed these out. A second call must find them wherever they
  // are, in the inventory or in a stash elsewhere, and add nothing.
  main::shop->verifyPremiumChests();
  EXPECT_THAT(main::inventory->getDropAreaList("premium_chest21"), ElementsAre(Key("checkpoint_21")));
  for (const Key id : {Key("raven_cage"), Key("premium_starter_set"), Key("premium_chest1")})
    EXPECT_EQ(main::inventory->getEveryWhereItemCount(id), 1) << id.text();
  EXPECT_EQ(main::inventory->getItemCount("raven_cage"), 1);
}

// --- Buying ---

TEST_F(ShopTest, ARefusedPurchaseChangesNothing) {
  stock(R"({{id= "cheap", needCaps= 4}, {id= "dear", needCaps= 101}, {id= "sweet", needSweets= 1},
            {id= "feast", needEventCurrency= {{"ny_balls", 1}}}, {id= "unpaid", inappId= "x", addCaps= 5}})",
        "{}");
  main::profile->setCaps(100);
  // getAll() is the live record, so the comparison at the end needs a copy taken beforehand.
  const Value before = main::character->getAll().copy();
  for (const char* id : {"cheap", "dear", "sweet", "feast", "unpaid", "unknown"}) {
    EXPECT_FALSE(main::shop->buy(goods(id))) << id;
    EXPECT_EQ(main::shop->checkBuy(goods(id)).reason.empty(), Key(id) != Key("feast")) << id;
  }
  EXPECT_TRUE(main::character->getAll().sameAs(before));
  // With a full mailbox the energy drink has nowhere to arrive and is refused before anything is
  // paid. The grenades can still be bought.
  fillMail();
  EXPECT_EQ(main::shop->checkBuy(goods("energy_drink")).reason, tr("warning_mail_limit"));
  EXPECT_TRUE(main::shop->checkBuy(goods("grenade_popup")));
  EXPECT_EQ(caps(), 100);
}

// There is no saveNow() before either kill, so the purchase and the taking of the letter must each
// save by themselves. Otherwise the caps would come back, or the goods would be paid out again.
TEST_F(ShopTest, APurchaseIsOnTheDiskAtOnce) {
  main::profile->setCaps(1000);
  ASSERT_TRUE(main::shop->buy(goods("w_pm")));
  killAndGoOn();
  EXPECT_EQ(caps(), 1000 - goods("w_pm")["needCaps"].number());
  EXPECT_EQ(main::shop->getValue("weaponLevel"), main::itemlist->get("pm", "level", 2));
  // The stale copy was made before the letter was taken and carries no trace of it, like a screen
  // that has not been redrawn. Three taps must still give one pistol.
  const Value letter = letters("shop").at(0), stale = letter.copy();
  for (const Value& tapped : {letter, letter, stale}) main::mail->takeItemInfo(tapped);
  killAndGoOn();
  EXPECT_EQ(held("pm"), 1);
  EXPECT_TRUE(letters("shop").empty());
}

// Of the four attempts only the first two succeed, which costs 10 of the 100 caps. "a" keeps
// slotId 2 although the slot before it is empty. After the cooldown "c" returns to the first slot,
// while "b" was to be had only once.
TEST_F(ShopTest, WhatIsSoldOutLeavesItsSlot) {
  stock(R"({{id= "a", needCaps= 5}, {id= "b", needCaps= 5, onlyOne= true, notSlotBlock= true},
            {id= "c", needCaps= 5, limit= 1, cooldown= 600}})",
        R"({{"c"}, {"a", "b"}})");
  main::profile->setCaps(100);
  for (const char* id : {"b", "c", "b", "c"}) main::shop->buy(goods(id));
  EXPECT_EQ(caps(), 90);
  EXPECT_THAT(page(), ElementsAre("a"));
  EXPECT_EQ(main::shop->checkBuy(goods("b")).reason, tr("justSoldOut"));
  EXPECT_EQ(main::shop->getShopInfo("a").value["slotId"].whole(), 2);
  main::shop->skipAll(600);
  main::shop->updateCategoryAll();
  EXPECT_THAT(page(), ElementsAre("c", "a"));
}

// The first purchase is free although caps and balls are both missing; the next is refused until
// both prices can be paid. Quantities add up over the two purchases, such as 2 gold twice and 60
// seconds of boost twice, but the wolf stays at level 5. The list of purchases records what was
// really paid, 0 and then 10.
TEST_F(ShopTest, EveryKindOfGoodsArrivesAndOnlyTheFirstIsFree) {
  stock(R"({{id= "all", needCaps= 10, needEventCurrency= {{"ny_balls", 3}}, freeBuyLimit= 1, notAddMail= true,
             itemList= {{"gold", 2}, {"iron_nut", 7}}, ally= {"wolf", 5}, exp= 4, expBoostTime= 60,
             lootbox= {"component", 2}}})",
        "{}");
  EXPECT_TRUE(main::shop->buy(goods("all")));
  EXPECT_EQ(main::level->getHeroValue("exp"), 4);
  EXPECT_FALSE(main::shop->buy(goods("all")));
  main::profile->setCaps(10);
  main::level->setCurrency("ny_balls", 3);
  EXPECT_TRUE(main::shop->buy(goods("all")));
  EXPECT_EQ(caps() + main::level->getCurrency("ny_balls"), 0);
  EXPECT_EQ(held("gold"), 4);
  EXPECT_EQ(main::level->getCurrency("iron_nut"), 14);
  EXPECT_EQ(main::ally->getLevel("wolf"), 5);
  EXPECT_EQ(main::level->boost.getTime(), 120);
  EXPECT_EQ(main::shop->lootbox.getQuantity("component"), 4);
  EXPECT_EQ(toJson(main::profile->get("shoppingList")), R"([["all",0],["all",10]])");
}

// Money has already changed hands here, so neither a full mailbox nor a lost write of the profile
// may cost the player the goods. The older profile is put back on the disk before the kill, and
// the caps must still be there after it.
TEST_F(ShopTest, WhatTheStoreWasPaidForComesOnceEvenIfTheProfileWasNotWritten) {
  const Value product = listOf(R"({id= "caps1"})"), transaction = listOf(R"({identifier= "t1"})");
  fillMail();
  goods(110).set("notAddMail", {});
  const Value older = main::profile->getAll().copy();
  EXPECT_TRUE(main::shop->afterPurchase(product, transaction));
  main::profile->saveProfileFile(older);
  killAndGoOn();
  EXPECT_EQ(caps(), 100);
  // The store may report the same transaction again. The answer must be yes, so that the store can
  // close it, but without a second payment. Goods for real money cannot be had through buy(), and
  // an unknown product is not confirmed.
  EXPECT_TRUE(main::shop->afterPurchase(product, transaction));
  EXPECT_EQ(caps(), 100);
  EXPECT_EQ(main::profile->get("inappList").length(), 1);
  EXPECT_FALSE(main::shop->buy(goods(110)));
  EXPECT_FALSE(main::shop->afterPurchase(listOf(R"({id= "unknown"})"), listOf(R"({identifier= "t2"})")));
}

// Until the server has answered, the free change must still count as unused, or a crash at that
// moment would lose what was paid for. The second call brings the same transaction and must
// neither rename again nor leave a change over.
TEST_F(ShopTest, APaidChangeOfNameIsUsedOnceAndNotLost) {
  const Value product = listOf(R"({id= "nick_change"})"), transaction = listOf(R"({identifier= "t1"})");
  main::profile->edit("countFreeChangeName", 1);
  main::profile->edit("nameNew", "Ann");
  main::shop->afterPurchaseChangeName(product, transaction);
  EXPECT_TRUE(main::server->checkFreeChangeName());  // should the game die now
  hearServer();
  main::shop->afterPurchaseChangeName(product, transaction);
  hearServer();
  EXPECT_EQ(toJson(main::profile->get("nameOldList")), R"(["Ann"])");
  EXPECT_FALSE(main::server->checkFreeChangeName());
}

// --- The mail ---

TEST_F(ShopTest, TheGiftOfTheDayComesOnceADayAndDoesNotPileUp) {
  main::mail->takeItemInfo(letters("daily").at(0));
  main::mail->takeItemInfo(letters("purse").at(0));
  fillMail();
  main::game->saveNow();
  killAndGoOn(kMidnight - 60);
  EXPECT_TRUE(letters("daily").empty());
  killAndGoOn(kMidnight + 60);
  killAndGoOn(kMidnight + 120);
  EXPECT_EQ(letters("daily").size(), 1u);
  // Three days later the unread gift is not joined by further ones: the 200 letters, one gift and
  // one purse make 202. The time noted is the midnight of the day and not the moment of the check,
  // so the next gift is due at the next midnight.
  engine::setEpochSeconds(kMidnight + 3 * kDay + 5);
  main::freeReward->verifyDailyAll();
  EXPECT_EQ(main::character->get("dailyRewardTime").number(), kMidnight + 3 * kDay);
  EXPECT_EQ(main::mail->getHaveInfoList().size(), 202u);
  EXPECT_EQ(held("daily_crate1"), 1);
  engine::setEpochSeconds(kMidnight + 5);
  main::freeReward->verifyDailyAll();
  EXPECT_EQ(main::character->get("dailyRewardTime").number(), kMidnight) << "the clock had been ahead";
}

// A new game brings a gift of the day for its own survivor, but the caps belong to the profile
// that all games share. Taken at 90 seconds before midnight, the purse must be missing from the
// game begun 30 seconds later and come again after midnight.
TEST_F(ShopTest, HoweverManyGamesAreBegunOnADayItsCapsComeOnce) {
  for (const auto& [time, purses] :
       {std::pair(kMidnight - 90, 1u), {kMidnight - 60, 0u}, {kMidnight + 60, 1u}}) {
    engine::setEpochSeconds(time);
    main::game->start({.isNew = true, .hardId = "normal"});
    EXPECT_EQ(letters("daily").size(), 1u);
    EXPECT_EQ(letters("purse").size(), purses);
    if (purses) main::mail->takeItemInfo(letters("purse").at(0));
  }
}

// Taking the letter notes it in the save before the server knows. After the restart the server
// still has it, and the game must recognise it, pay nothing more and only send the confirmation.
TEST_F(ShopTest, AServersLetterPaysOnceThoughTheServerNeverHeardOfIt) {
  host().accounts().addLetter(1, "gold", 3, 77);
  main::mail->verifyLoadServer();
  hearServer();
  main::mail->takeItemInfo(letters("server").at(0));  // and the kill comes before the confirmation
  killAndGoOn();
  EXPECT_EQ(held("gold"), 3);
  EXPECT_TRUE(letters("server").empty());
  EXPECT_TRUE(host().accounts().getLetters(1).empty());

  host().accounts().addLetter(1, "gold", 2, 78);
  main::mail->verifyLoadServer();
  hearServer();
  const Value letter = letters("server").at(0);
  // Two taps before the server has answered send the same letter twice. It pays once, and the
  // second tap must not show an error.
  main::mail->takeItemServer(letter);
  main::mail->takeItemServer(letter);
  hearServer();
  EXPECT_EQ(held("gold"), 5);
  EXPECT_EQ(main::mail->getHaveInfoList().size(),
            2u);  // the gift of the day, whose id is 1 too, and its caps
  EXPECT_FALSE(screens().wasOpened("message"));

  // The server has no letter 9, so nothing is paid. The player gets a message, and the loading
  // screen must not stay in the way.
  main::mail->takeItemServer(listOf(R"({id= 9, isServer= true, item= {"gold", 1}})"));
  hearServer();
  EXPECT_EQ(held("gold"), 5);
  EXPECT_TRUE(screens().wasOpened("message"));
  EXPECT_FALSE(screens().isOpen("loading"));
}

// The server's list decides: a letter that is no longer on it is removed here too at the next
// load, though this game never took it.
TEST_F(ShopTest, ALetterThatWasTakenOnAnotherComputerLeavesThisOne) {
  host().accounts().addLetter(1, "gold", 3, 77);
  main::mail->verifyLoadServer();
  hearServer();
  ASSERT_EQ(letters("server").size(), 1u);
  host().accounts().removeLetter(1, letters("server").at(0)["id"]);
  main::mail->verifyLoadServer();
  hearServer();
  EXPECT_TRUE(letters("server").empty());
}

// The save of another slot knows nothing of the letter, which emptying mailTakeList imitates. The
// same id and time must be recognised from what is kept outside the character.
TEST_F(ShopTest, AServersLetterPaysInOneSlotOnly) {
  host().accounts().addLetter(1, "gold", 3, 77);
  main::mail->verifyLoadServer();
  hearServer();
  main::mail->takeItemInfo(letters("server").at(0));
  main::character->edit("mailTakeList", {});  // as in another slot
  main::mail->takeItemInfo(listOf(R"({id= 1, isServer= true, timeAdd= 77, item= {"gold", 3}})"));
  EXPECT_EQ(held("gold"), 3);
}

// Saving comes before confirming. With the file blocked the gold is in the game only, so the
// server has to keep the letter: a kill now would otherwise lose it on both sides. Once the file
// can be written, the next load confirms it.
TEST_F(ShopTest, AServersLetterIsConfirmedOnlyOnceTheGameIsSaved) {
  host().accounts().addLetter(1, "gold", 3, 77);
  main::mail->verifyLoadServer();
  hearServer();
  blockWrites("data_1.txt");
  main::mail->takeItemServer(letters("server").at(0));
  hearServer();
  EXPECT_EQ(held("gold"), 3);
  EXPECT_FALSE(host().accounts().getLetters(1).empty());
  unblockWrites("data_1.txt");
  main::mail->verifyLoadServer();
  hearServer();
  EXPECT_TRUE(host().accounts().getLetters(1).empty());
}

// --- Boxes ---

TEST_F(ShopTest, ABoxOpensOnlyWhenItIsHeld) {
  Lootboxes& boxes = main::shop->lootbox;
  boxes.add("component", 1);
  const Value prize = boxes.open("component")[1];
  EXPECT_EQ(animations().played.back()["id"].text(), "lootbox_open");
  EXPECT_FALSE(boxes.open("component"));
  EXPECT_FALSE(boxes.instantOpen("component", 1));
  killAndGoOn();
  EXPECT_EQ(held(prize["id"]), prize["quantity"].number());
  EXPECT_EQ(main::character->get("lootboxTable").count(), 0);
}

TEST_F(ShopTest, BoxesKeepTheirChancesAndGuarantees) {
  constexpr int kBoxes = 3000;
  Lootboxes& boxes = main::shop->lootbox;
  for (const auto& [id, box] : boxes.getAll()) {
    boxes.add(id, kBoxes);
    // Asks for five more than there are; only the 3000 that are held may be opened, and the shares
    // below are counted on that number.
    const Value prizes = boxes.instantOpen(id, kBoxes + 5);
    for (int group = 1; group <= box["itemList"].length(); ++group) {
      // The drought is the number of boxes since the last prize of this group, and 0 marks a hit.
      // With a guaranteed limit of 10 the longest drought must be exactly 9, as the tenth box is
      // forced. The forced prizes also lift the real share above the chance that is shown.
      int count = 0, drought = 0, longest = 0;
      for (const Value& prize : prizes.items()) {
        drought = prize["rank"].whole() == group ? 0 : drought + 1;
        count += drought == 0;
        longest = std::max(longest, drought);
      }
      const double share = 1.0 * count / kBoxes, shown = boxes.getChance(box, group);
      EXPECT_NEAR(share, shown, 0.05) << id.text() << group;
      if (const Value& limit = box["itemList"][group]["guaranteedLimit"]) {
        EXPECT_EQ(longest + 1, limit.whole());
        EXPECT_GT(share, shown);
      }
    }
  }
}

TEST_F(ShopTest, AWeightedBoxKeepsItsShownChances) {
  constexpr int kDraws = 4000;
  const Value box = main::lootbox2->table["halloween_coin_box"], info = main::lootbox2->newInfoObj(box);
  std::map<Key, double> shares;
  // The fixed seed makes the draws the same in each run, so the test cannot fail by bad luck now
  // and then.
  Random random(5);
  for (int draw = 0; draw < kDraws; ++draw)
    shares[main::lootbox2->getRewardItemData(box, info, random)["id"]] += 1.0 / kDraws;
  for (const Value& reward : box["itemList"].items()) {
    // The margin is about four standard deviations of a share over 4000 draws. For a shown chance
    // of 0.04 it is 4 * sqrt(0.04 / 4000), about 0.013.
    const double shown = reward["chanceText"].number();
    EXPECT_NEAR(shares[reward["id"]], shown, 4 * std::sqrt(shown / kDraws)) << reward["id"].str();
  }
}

TEST_F(ShopTest, AWeightedBoxForcesWhatIsDueAndNotOwned) {
  // The huge mass of the wood makes it the practically certain result whenever nothing is forced.
  // What remains in the sequence comes from the guarantees: a "rare" at the latest with the second
  // box and a "prize" with the fourth.
  const Value box =
      main::lootbox2->init(listOf(R"({id= "box", buyEventList= {{needEventCurrency= {{"ny_balls", 2}}}},
      groupGuarantTable= {rare= 2, prize= 4}, groupPriorityTable= {rare= 2, prize= 3}, itemList= {
        {id= "wood", quantity= 1, mass= 1000000}, {id= "gold", quantity= 1, groupId= "rare"},
        {id= "nvd", quantity= 1, groupId= "prize", isOnlyOne= true, ignoreItemList= {"nvd"},
         replaceItemInfo= {"titan", 2}}}})"));
  // 19 balls pay for nine boxes at 2 each and leave one over, which ends the loop. On the fourth
  // box both groups are due and the prize wins by its priority; the gold follows on the fifth. On
  // the eighth the prize is due again, but it is owned and listed in ignoreItemList, so wood comes
  // instead.
  main::level->setCurrency("ny_balls", 19);
  std::string won;
  while (const Value reward = main::lootbox2->buy(box)) won += reward["id"].str() + " ";
  EXPECT_EQ(won, "wood gold wood nvd gold wood gold wood gold ");
  EXPECT_EQ(main::lootbox2->getLootboxInfo(box)["countBuy"].whole(), 9);
  EXPECT_FALSE(main::lootbox2->checkBuy(box).reason.empty());

  // The copy of a Value refers to the same record, so this changes the box itself. The mass now
  // makes the owned prize come up by chance, which ignoreItemList does not prevent; isOnlyOne
  // turns it into two titan. The empty table stands in for the price, as one ball would not pay.
  Value(box["itemList"][3]).set("mass", 1e12);
  EXPECT_TRUE(main::lootbox2->buy(box, Value::table())["isReplaceItem"]);
  EXPECT_EQ(std::make_pair(held("nvd"), held("titan")), std::make_pair(1.0, 2.0));
  EXPECT_EQ(main::lootbox2->tryBuyObjFull(box)["count"].whole(), 1);
}

TEST_F(ShopTest, AnOlderSaveDrawsTheSameRewards) {
  const Value box = main::lootbox2->table["emba_disk_box"];
  // Both the info of the box and the things won are removed, since either would influence the next
  // draws. Each run thus starts from the same state.
  const auto tenRewards = [&] {
    std::string won;
    for (int bought = 0; bought < 10; ++bought) won += main::lootbox2->buy(box, Value::table())["id"].str();
    main::lootbox2->removeObjInfo(box);
    main::lootbox2->removeItemAll(box);
    return won;
  };
  const std::string first = tenRewards();
  // Equal state gives equal rewards, so loading an older save to try again changes nothing. Only
  // the number kept under "lootbox2" in the character leads to another sequence.
  EXPECT_EQ(tenRewards(), first);
  main::character->edit({"defaultValue", "lootbox2"}, 1, "+");
  EXPECT_NE(tenRewards(), first);
}

}  // namespace
}  // namespace vastel
