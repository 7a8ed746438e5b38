/*
 * Plays through the rules of the bases: reputation, place, stock, services, talks and the train.
 * Googletest builds a new fixture object for each test, and its constructor begins a game at once,
 * so a test adds only what it is about. The steps go through the global objects under main::, and
 * the results are read back from the base, the character's record and the cache. Where time
 * matters, the clock is set first and visit() comes after it, because the visit brings the stock
 * up to the hour. A second fixture, begun with hasCountry set, goes through the lists of bases and
 * people instead.
 */
#include <gtest/gtest.h>

#include <set>

#include "base/helpers.h"
#include "base/text.h"
#include "job_seeker.h"
#include "rules/account/multiplayer.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/bases/npc.h"
#include "rules/bases/trade.h"
#include "rules/bases/train.h"
#include "rules/craft/craft_master.h"
#include "rules/events/random_event.h"
#include "rules/items/equipment.h"
#include "rules/items/itemlist.h"
#include "rules/land/biome.h"
#include "services/storage/cache.h"

namespace vastel {

using namespace seeker;

class Bases : public testing::Test, protected HeadlessGame {
 protected:
  // The number divides by 86400 without a remainder (19676 days), so it is a midnight in UTC and
  // the quarters of the day begin at kMidnight plus 0, 6, 12 and 18 hours.
  static constexpr double kMidnight = 1'700'006'400, kHour = 3600;

  explicit Bases(bool hasCountry = false) : HeadlessGame(hasCountry) { beginGame(1); }
  // Goes to the base's area first and updates its record after that, as on a real arrival. Set the
  // clock before calling it: the restock tests read what the update made of the current time.
  static Base visit(Key id = "base_olonec") {
    goTo(base(id)["areaId"]);
    main::baseNpc->updateObj(base(id));
    return base(id);
  }
  // Sets both clocks to one moment. The engine's clock takes seconds and the game server's takes
  // milliseconds, hence the factor of 1000.
  static void setClock(double time) {
    engine::setEpochSeconds(time);
    main::multiplayer->timeController.setGameServerTime(1000 * time);
  }
  // Runs one action through the craft rules, written as the inside of a Lua table. The result
  // serves as a yes or no and also carries the reason of a refusal.
  static CraftResult act(const std::string& fields) {
    return main::craft->run({.event = readList("return {" + fields + "}").value});
  }
  // Joins the chosen field of all entries in their order, with a space after each one. The
  // expected strings therefore end with a space, and an empty list gives an empty string.
  template <class Entry>
  static std::string idsOf(const std::vector<Entry>& entries, Key Entry::*field) {
    std::string ids;
    for (const Entry& entry : entries) ids += Value(entry.*field).str() + " ";
    return ids;
  }
  // Buys the trader's whole stock of something, and tells whether there was any.
  static bool buyOut() {
    // The money is set anew at each purchase, so an earlier one can't leave too little for this
    // one. After a purchase the next call returns false until new goods have come, which is how
    // the tests notice a delivery.
    Trader trader("trader_olonec");
    const Product goods(main::traderProduct->get("shovel"));
    if (trader.getQuantity(goods) == 0) return false;
    main::level->setCurrency("black_ruble", 100'000);
    trader.addProductCart(goods, trader.getQuantity(goods));
    trader.buyCartAll();
    return true;
  }
};

// Reputation moves between two bounds. In Omsk 120 + 190 = 310 passes the bound of 300, so the
// loss of 500 stops at 300 and doesn't go down to -190. At the top, 6000 is shown as 5000/5000.
TEST_F(Bases, ANameNeverFallsBelowItsLevelNorRisesAboveTheLast) {
  const Base omsk = base("base_omsk");
  omsk.setReputation(120);
  EXPECT_EQ(omsk.getDescription().repProgress, "120/300");
  omsk.addReputation(190);
  omsk.addReputation(-500);
  EXPECT_EQ(omsk.getReputation(), 300);
  omsk.setReputation(6000);
  EXPECT_EQ(omsk.getDescription().repProgress, "5000/5000");
  EXPECT_EQ(omsk.getReputationText(), tr("legend"));

  goTo("base_olonec");  // an action that names no base means the nearest
  // At the start the need for 50 is refused. The gain of 70 then meets it, but the progress stands
  // at 50/50 and the name is still the newbie's, since this base's names end there.
  EXPECT_FALSE(act("needReputation= 50"));
  ASSERT_TRUE(act("reputation= 70"));
  EXPECT_TRUE(act("needReputation= 50"));
  EXPECT_EQ(base().getDescription().repProgress, "50/50");
  EXPECT_EQ(base().getReputationText(), tr("newbie"));

  // A person's reputation has bounds of its own, here 3 and 10. A gain of 2.6 is already enough
  // for the first level, and a loss of 5 stops at 0, so unlike the base's name a person's level
  // can be lost again.
  base().record.set("npcRepTable", readList("return {barman= {3, 10}}").value);
  base().addNpcRep("barman", 2.6);
  EXPECT_EQ(base().getNpcRepLevel("barman"), 1);
  base().addNpcRep("barman", -5);
  EXPECT_EQ(base().getNpcRep("barman"), 0);
  EXPECT_EQ(base().getNpcRepLevel("barman"), 0);

  // An unknown id must leave no trace: the character's table still has two entries, for the two
  // bases used above.
  base("nowhere").addReputation(5);
  main::baseNpc->open("nowhere");
  EXPECT_EQ(main::character->get("baseNpcTable").count(), 2);
}

// The nearest base and the target of a teleport are separate answers: standing in Stepnoj, the
// first is Stepnoj itself and the second is Omsk. Sorted by distance, a base without an area comes
// last, so it can't pass for a near one. The neighbours depend on the survivor's level: none at
// the start, Leningrad at level 20.
TEST_F(Bases, TheNearestIsOneWithAPlaceAndNeighboursOpenWithTheLevel) {
  goTo("stepnoj_base");
  EXPECT_EQ(main::baseNpc->getNearest().id(), Key("base_stepnoj"));
  EXPECT_EQ(main::baseNpc->getTeleportTarget().id(), Key("base_omsk"));
  EXPECT_FALSE(main::baseNpc->getBaseList({.sortId = "distance"}).back()["areaId"]);
  EXPECT_EQ(base().getDistanceBetweenBase(base("bar_emba")), 0);
  EXPECT_TRUE(base().getNearBaseList().empty());
  become(20);
  EXPECT_EQ(base().getNearBaseList(), std::vector<Key>{"base_leningrad"});
}

TEST_F(Bases, ATicketSaysWhereItLeads) {
  goTo("stepnoj_base");
  main::inventory->add({.id = "base_ticket", .quantity = 1});
  main::craftMaster->start({.id = "base_ticket", .eventName = "use"});
  // Using the ticket only opens a question. Its confirming action is taken from the parameters of
  // the screen opened last and called by hand, as the button would do, and only then is the
  // survivor expected in Omsk.
  const Value question = screens().opened.back().parameters;
  EXPECT_EQ(question["text"].str(), tr("curio.rideConfirm", {{"base", base("base_omsk")["name"]}}));
  call(question["actionConfirm"]);
  EXPECT_EQ(main::cache->get("area", "baseId"), Value("base_omsk"));
}

// Three pieces of wood lie in the base beforehand and four more in the camp, so the move has to
// merge the heaps into 7 and not replace one with the other. The worn axe shows that the wear of a
// thing, here 40, is carried over too.
TEST_F(Bases, ACampMovesToTheBaseWithAllThatLayThere) {
  main::inventory->putItemTo({.id = "wood", .quantity = 3, .areaId = "base_olonec"});
  main::character->teleportToArea({.x = 3.1, .y = 2.8});
  main::inventory->putItemTo({.id = "wood", .quantity = 4});
  main::inventory->putItemTo({.id = "axe", .depreciation = 40});
  // The cached area is brought up to date only here, after things were put down, and the camp's id
  // is then taken from it.
  main::character->whereIAm();
  const Value camp = main::cache->get("area");
  ASSERT_EQ(kindOf(camp), CAMP);
  // Adds an item the game has no record of. The push reaches the character's own table through the
  // temporary Value, and the entry must survive the move: wood, axe and this one make the three
  // counted below.
  Value(main::character->get("droplist", camp["id"])).push(Inventory::newInfo("of_a_newer_version", 2));

  // The first pass moves the camp and has no reason to refuse; the second is refused because the
  // survivor is already there. The same checks follow both, so the refused attempt may neither
  // double nor lose anything.
  for (const char* refusal : {"", "You are there already."}) {
    EXPECT_EQ(act("isTeleportNearBase= true").reason, refusal);
    EXPECT_EQ(main::cache->get("area", "id"), Value("base_olonec"));
    EXPECT_EQ(main::inventory->getDropCount("wood"), 7);
    EXPECT_EQ(main::inventory->getDropDepreciation("axe"), Value(40));
    EXPECT_EQ(main::character->get("droplist", "base_olonec").length(), 3);
  }
  // Neither the camp's location nor its list of dropped things may stay behind, or the goods would
  // exist twice.
  EXPECT_FALSE(main::location->get(camp["id"]) || main::character->get("droplist", camp["id"]));
}

// The place is worked out again after the drop. It must still be the base: if the heap made a
// place of its own there, the base would no longer be found under the survivor's feet.
TEST_F(Bases, WhatIsPutDownInABaseLiesThereAndHidesNothing) {
  visit();
  main::inventory->add({.id = "wood", .quantity = 2});
  main::inventory->dropItem({.id = "wood", .quantity = 2});
  main::character->whereIAm();
  EXPECT_EQ(main::cache->get("area", "id"), Value("base_olonec"));
  EXPECT_EQ(main::inventory->getDropCount("wood"), 2);
}

TEST_F(Bases, GoodsComeOnceInEachQuarterOfTheServersDay) {
  // The goods are bought out in the first quarter, so whatever is on sale later must have come
  // with a delivery.
  setClock(kMidnight + kHour);
  visit();
  ASSERT_TRUE(buyOut());
  // Each row gives the hour of the visit, the beginning of the quarter that the base must note,
  // and whether goods have come. At 61.4 hours ten full quarters have passed, so the note says 60.
  // Going back to 7 hours changes the note to 6 and counts as a new quarter; 62 hours lies in the
  // same quarter as 61.4 and brings nothing. The rows build on each other, so their order matters.
  const struct {
    double time, begun;
    bool hasCome;
  } visits[] = {
      {6 * kHour - 1, 0, false},        {6 * kHour, 6 * kHour, true},
      {61.4 * kHour, 60 * kHour, true}, {7 * kHour, 6 * kHour, true},  // the clock was ahead and is set right
      {61.4 * kHour, 60 * kHour, true}, {62 * kHour, 60 * kHour, false}};
  for (const auto& [time, begun, hasCome] : visits) {
    setClock(kMidnight + time);
    EXPECT_EQ(visit().getObjInfo()["timeBuyer"].number(), kMidnight + begun);
    EXPECT_EQ(buyOut(), hasCome) << time;
  }
  // The last visit was at 62 hours and the next quarter begins at 66, which leaves 4 hours; 2 of 6
  // hours have passed, which is one third.
  EXPECT_EQ(base().getRestockTimeLeft(), 4 * kHour);
  EXPECT_DOUBLE_EQ(base().getRestockProgress(), 1.0 / 3);
}

TEST_F(Bases, WithoutTheServerTheFirstStockIsThereAndNoOther) {
  // The broken file must be there before the launch. The game begun by the constructor is replaced
  // by a second one, since the first had started with the server's data in order.
  engine::writeFile("server.json", "{broken");
  launch();
  beginGame(1);
  // Enough for the first price of 100, so the refusal at the end can't be for lack of caps.
  main::profile->setCaps(500);
  EXPECT_FALSE(visit().getObjInfo()["timeTrader"]);
  EXPECT_TRUE(buyOut());
  engine::setEpochSeconds(kMidnight + 48 * kHour);
  EXPECT_EQ(visit().getDescription().questCount, 0);
  EXPECT_FALSE(buyOut());
  EXPECT_EQ(base().checkReset().code, RenewalAccess::noServer);
}

// With 40 caps and a price of 100 the refusal names the missing 60. After that the goods are
// bought out before every delivery, so each pass also proves that the last reset() brought new
// ones.
TEST_F(Bases, DeliveriesOutOfTurnGrowDearerUntilTheNextOneInTurn) {
  setClock(kMidnight);
  main::profile->setCaps(40);
  const RenewalAccess refusal = visit().checkReset();
  EXPECT_EQ(refusal.code, RenewalAccess::noCaps);
  EXPECT_TRUE(refusal.reason.ends_with(" x60"));

  main::profile->setCaps(20'000);
  for (int count = 0; count < 20; ++count) {
    ASSERT_TRUE(buyOut());
    // The price grows by 50 with each delivery and stops at 1000, which is reached at count 18.
    EXPECT_EQ(base().getResetPrice(), std::min(100 + 50 * count, 1000));
    ASSERT_TRUE(base().checkReset());
    base().reset();
  }
  // The first eighteen deliveries cost 100 to 950, together 9450, and the last two 1000 each,
  // which makes 11'450. The count of 20 must also be in the player's file, or loading a game would
  // make the deliveries cheap again.
  EXPECT_EQ(main::profile->getCaps(), 20'000 - 11'450);
  EXPECT_EQ(main::game->loadPlayerFile()["baseResetTable"]["base_olonec"], Value(20));
  setClock(kMidnight + 6 * kHour);
  EXPECT_EQ(visit().getResetPrice(), 100);
}

// The order of the doors is part of the rule, so whole strings are compared. In Omsk the only
// workshop is made to need level 50, and its door disappears for a beginner while the others keep
// their order.
TEST_F(Bases, ServicesStandInTheirOrder) {
  const auto doors = [](Key id) { return idsOf(visit(id).getServiceList(), &BaseService::buttonId); };
  EXPECT_EQ(doors("base_leningrad"), "bar_quest people workshop nurse trader buyer wheel_of_fortune ");
  EXPECT_EQ(doors("base_stepnoj"), "people ");
  base("base_omsk")
      .record.set("workshopList",
                  readList(R"(return {{id= "workshop_omsk", eventForAccess= {needLevel= {50}}}})").value);
  EXPECT_EQ(doors("base_omsk"), "bar_quest people nurse trader buyer train wheel_of_fortune ");
}

TEST_F(Bases, WhoWaitsForTheSurvivorIsListedAndMarked) {
  EXPECT_EQ(idsOf(base("base_stepnoj").getNpcInfoList(), &BasePerson::id), "boris ");  // Sasha has fled
  base().record.set("npcEventList", Value::list({"boatman_camp_chat"}));
  EXPECT_TRUE(base().getNpcQuestList().empty());

  const Value errand = main::randomEvent->init(
      readList(R"(return {id= "a_word", name= "A word", npcId= "barman", episodeTable= {{}}})").value);
  // The event names the role "barman", and the base lists it under its own person barman_olonec.
  // The talk in npcEventList alone had marked nobody; an event with an info does.
  main::randomEvent->addInfo(main::randomEvent->newInfoObj("a_word", {}, "base_olonec"));
  EXPECT_EQ(idsOf(base().getNpcInfoList({.sortId = "id", .isDesc = true}), &BasePerson::id),
            "boatman barman_olonec ");
  EXPECT_EQ(base().getNpcQuestList(), std::vector<Key>{"barman_olonec"});
  EXPECT_EQ(base().getEventInfoList("barman_olonec").at(0).questName, "A word");

  // A talk of the base's own that was left half-way is offered once, and goes on.
  main::randomEvent->addInfo(main::randomEvent->newInfoObj("boatman_camp_chat", {}, "base_olonec"));
  // The talk is known from two sides, the base's list and the started event. It must appear once,
  // and with its info, so that it is continued and not begun anew.
  ASSERT_EQ(base().getEventInfoList("boatman").size(), 1u);
  EXPECT_TRUE(base().getEventInfoList("boatman")[0].info);
}

TEST_F(Bases, AGreetingLastsADayAndUsesUpNoLuck) {
  const Value boatman = main::npc->get("boatman");
  // A copy of the generator as it stands now. If a greeting drew from it, the two would give
  // different numbers at the end.
  Random before = chance::rules;
  std::set<std::string> heard;
  // A day runs from its first second to 86400 inclusive, so both ends are tried. Over 30 days at
  // least four greetings must be heard, which rules out a text that never changes.
  for (int day = 0; day < 30; ++day) {
    main::character->edit("seconds", day * 86400 + 1);
    const std::string morning = *heard.insert(main::npc->getText(boatman)).first;
    main::character->edit("seconds", (day + 1) * 86400);
    EXPECT_EQ(main::npc->getText(boatman), morning);
  }
  EXPECT_GE(heard.size(), 4u);
  EXPECT_EQ(chance::rules.next(), before.next());
  EXPECT_EQ(main::npc->getText(Value::table()), tr("npc.default.episode.1006"));
}

// The path must name every station between the two ends. Surgut can't be reached in either
// direction, and a ride to the station where one stands is refused.
TEST_F(Bases, TheTrainGoesByTheRailsAndIsPaidByDistanceAndLuggage) {
  const Train& train = *main::train;
  const Base from = visit("base_chelyabinsk"), to = base("base_irkutsk");
  EXPECT_EQ(train.getPathBaseList(from, to),
            (std::vector<Key>{"base_chelyabinsk", "base_kurgan", "base_omsk", "base_novosibirsk",
                              "base_krasnoyarsk", "base_irkutsk"}));
  EXPECT_FALSE(train.getPathData(from, base("base_surgut")) || train.getPathData(base("base_surgut"), to));
  EXPECT_FALSE(train.checkRun(from, from));

  const Base next = base("base_kurgan");
  // Puts the next station 1499.5 / 512 to the side in the area's own record, just short of 1500
  // after the scaling. The expected time of 180'000 is 120 times 1500.
  Value(next.getAreaObj())
      .set("x", from.getAreaObj()["x"].number() + 1499.5 / 512)
      .set("y", from.getAreaObj()["y"]);
  // The weight is written straight into the cache, with nothing carried: 29'001 counts as 30, so a
  // begun thousand is charged in full. At 60 for each 100 that is 18 of the price of 2418.
  main::cache->edit("weightAll", 29'001);
  const TrainPath path = train.getPathData(from, next).value();
  EXPECT_EQ(path.weight, 30);
  EXPECT_EQ(path.price, 2418);
  EXPECT_EQ(path.time, 180'000);
  EXPECT_EQ(train.getPath100KgPrice(from, next), 60);
}

TEST_F(Bases, TheCarThatCarriesHimIsNoLuggage) {
  const Base from = visit("base_chelyabinsk"), to = base("base_kurgan");
  main::inventory->add({.id = "uaz", .quantity = 1});
  main::equipment->wear("uaz");
  std::vector<double> weights;
  // The same car is weighed without petrol and with it. The workload has to be worked out again
  // after each change, because the path takes its weight from there.
  for (const double petrol : {0, 5000}) {
    main::inventory->add({.id = "gas", .quantity = petrol});
    main::character->updateWorkload();
    weights.push_back(main::train->getPathData(from, to)->weight);
  }
  EXPECT_GT(weights[0], 1000) << "without petrol he pushes it";
  EXPECT_LT(weights[1], 50);
}

TEST_F(Bases, NobodyRidesUnknownUnpaidOrGlowing) {
  const Train& train = *main::train;
  const Base from = visit("base_kurgan"), to = base("base_omsk");
  const TrainPath path = train.getPathData(from, to).value();
  const double start = main::character->get("seconds").number();
  // Exactly the fare is given, so the first refusal is due to the unknown station and not to
  // money. makeObjInfo() then makes it known, and the radiation is tried at its bound: 50 is
  // refused, 49.9 is not.
  main::level->setCurrency("ration_card", path.price);
  EXPECT_FALSE(train.checkRun(from, to));
  to.makeObjInfo();
  main::character->edit("radiation", 50);
  EXPECT_EQ(train.checkRun(from, to).reason, tr("hightRadiationLevel"));
  main::character->edit("radiation", 49.9);
  EXPECT_TRUE(train.checkRun(from, to));

  main::level->spendCurrency("ration_card", 1);
  EXPECT_TRUE(train.checkRun(from, to).reason.ends_with(" x1"));
  // run() must refuse on its own as well: with one card missing, neither the place nor the time
  // may change.
  train.run(from, to);
  EXPECT_EQ(main::cache->get("area", "id"), Value("base_kurgan"));
  EXPECT_EQ(main::character->get("seconds").number(), start);

  main::level->addCurrency("ration_card", 1);
  // Low values are set so that the ride's effect on them shows: on arrival food is 100 and energy
  // 60. The ride also takes the whole fare and moves the time on by the path's length.
  main::character->table.set("food", 5).set("energy", 10);
  train.run(from, to);
  EXPECT_EQ(main::cache->get("area", "id"), Value("base_omsk"));
  EXPECT_EQ(main::character->get("seconds").number(), start + path.time);
  EXPECT_EQ(main::level->getCurrency("ration_card"), 0);
  EXPECT_EQ(main::character->get("food").number(), 100);
  EXPECT_EQ(main::character->get("energy").number(), 60);
}

class BaseContent : public Bases {
 protected:
  BaseContent() : Bases(true) {}
  static void expectFile(const Value& path) {
    EXPECT_TRUE(engine::fileExists(path.text(), engine::Folder::resources)) << path.str();
  }
};

// A base without an area can't be entered, so only its name, pictures and people are checked. One
// marked notBarQuest must be enterable but is spared the checks of trade, workshops and train.
TEST_F(BaseContent, EveryBaseCanBeWalkedIntoAndHasAllThatItNames) {
  int markets = 0;
  for (const Base& one : main::baseNpc->getBaseList()) {
    SCOPED_TRACE(one["id"].str());
    EXPECT_NE(one["name"], one["id"]);
    expectFile(one["image"]), expectFile(one["bannerImage"]);
    for (const Key field : {Key("barNpcId"), Key("traderNpcId"), Key("buyerNpcId"), Key("workshopNpcId"),
                            Key("nurseNpcId"), Key("trainmanNpcId")})
      EXPECT_TRUE(one.getServiceNpcObj(field)) << field.name();
    if (!one["areaId"]) continue;
    visit(one.id());
    EXPECT_EQ(main::cache->get("area", "baseId"), one["id"]);
    EXPECT_FALSE(main::cache->get("biome", "isWater"));
    EXPECT_FALSE(one.getNpcInfoList().empty());
    for (const Value& id : one["npcEventList"].items())
      EXPECT_TRUE(main::npc->table[main::randomEvent->table[id]["npcId"]]) << id.str();
    if (one["notBarQuest"]) continue;
    ++markets;
    EXPECT_TRUE(main::itemlist->get(one["repItemId"]));
    // One trader and one buyer are expected between the two lists. Workshops of guests stand in
    // the workshop list too and are subtracted, and a train is expected exactly where the train's
    // own table has the base.
    EXPECT_EQ(one.getTraderObjList().size() + one.getBuyerObjList().size(), 2u);
    EXPECT_EQ(one.getWorkshopObjList().size(),
              size_t(one["workshopList"].length() - one["guestWorkshopList"].length()));
    EXPECT_EQ(one.getTrainObjList().empty(), !main::train->getBaseTable()[one.id()]);
    // Neighbours must name each other, or a way would lead out but not back.
    for (const Value& id : one["nearBaseList"].items())
      EXPECT_NE(indexOf2(base(id)["nearBaseList"], one["id"]), 0) << id.str();
  }
  // The exact number keeps the checks above from being skipped unnoticed; a new market base has to
  // be counted here.
  EXPECT_EQ(markets, 21);
  for (const auto& [id, person] : main::npc->getAll()) {
    EXPECT_TRUE(person["name"].isText() && person["textList"].length() >= 5) << id.name();
    expectFile(person["image"]);
  }
}

// An event with a speaker is listed at its job's base, and one that is put off shows the survivor the gate
// unless it says otherwise.
TEST_F(Bases, TalksAreHeldInsideAndNothingElseIs) {
  for (const Base& one : main::baseNpc->getBaseList())
    for (const Value& id : one["npcEventList"].items())
      EXPECT_TRUE(main::randomEvent->get(id, "notOpenEnterLocation")) << id.str();
  int talks = 0;
  for (const auto& [id, job] : main::barQuest->getAll())
    for (const auto& [position, step] : job["stepList"]) {
      // The first entry of addEventArea is the id of the event. Any one of the three flags makes
      // it a talk, and the flag and the event's npcId must go together in both directions.
      const Value &entry = step["addEventArea"], &event = main::randomEvent->table[entry[1]];
      const bool isTalk = entry["isBaseNpc"] || entry["isParentBaseNpc"] || entry["isNearBaseNpc"];
      talks += isTalk;
      EXPECT_EQ(event.has("npcId"), isTalk) << id.text();
      EXPECT_TRUE(!isTalk || event["notOpenEnterLocation"]) << id.text();
    }
  // Without this the test would also pass if no step were recognised as a talk.
  EXPECT_GT(talks, 0);
}

}  // namespace vastel
