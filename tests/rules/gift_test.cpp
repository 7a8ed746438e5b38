/*
 * Tests the trade in gifts between a running game and a second player, Bob, through a server held
 * in the same process. The fixture starts the server, points the game's dialling at it, and only
 * then starts the game and adds Bob. Tests lay goods on the ground, send or take parcels, and move
 * time on with engine::advance so that answers can arrive. Later ones hold, swallow or cut the
 * traffic, or end the game or the server midway, then compare the goods owned with the parcels
 * still waiting in the server's table.
 */
#include <gmock/gmock.h>

#include "bad_line.h"
#include "base/constants.h"
#include "base/text.h"
#include "fixture.h"
#include "online_game.h"
#include "rules/account/profile.h"
#include "rules/level/level.h"
#include "services/config/config.h"
#include "services/storage/cache.h"
#include "test_items.h"

namespace vastel {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;

// The game server is a program of its own here, over the same accounts, so that it can be killed.
class GiftTest : public testing::Test, protected HeadlessGame {
 protected:
  GiftTest() {
    restartServer();
    plugIn();
    startOnlineGame();
    // Sending is open from level 20: with 19 the client check answers onlineBlockedByLevel.
    main::level->editHeroValue("levelMax", 20);
    goOutside();
    bob.emplace(*server, "Bob");
  }
  // Bob is built on a reference to the server, so he goes first.
  ~GiftTest() override { bob.reset(), server.reset(); }

  void restartServer() {
    // Assigning straight away would build the new server while the old one still held the same
    // folder.
    server.reset();
    server = std::make_unique<local::LocalServer>(
        local::LocalServer::Options{.folder = std::string(ServerConfig::kEmbeddedFolder)});
  }
  void plugIn() {
    // The server is looked up at dial time, so a redial after restartServer reaches the new one.
    // It must not be null by then.
    main::multiplayer->Engine.dial = [this](const std::string&, int, protocol::Socket::Events events) {
      return local::dialEmbedded(*server, std::move(events));
    };
    line.emplace(main::multiplayer->Engine);
  }
  static void goOutside() { main::character->teleportToArea({.x = heroAt("x") + 0.05, .y = heroAt("y")}); }
  static NetGiftController& gifts() { return main::multiplayer->giftController; }
  static double owned(Key id) { return main::inventory->getEveryWhereItemCount(id); }
  // Searches from the newest screen back, so an older message is returned if nothing new was told,
  // and an empty string if there was none.
  static std::string told() {
    for (auto at = screens().opened.rbegin(); at != screens().opened.rend(); ++at)
      if (at->id == Key("message")) return at->parameters["text"].str();
    return "";
  }
  int receive(const std::string& json) {
    EXPECT_TRUE(bob->give(main::multiplayer->userId, json));
    // Relies on the new parcel having reached the list when give returns, and on its being the
    // last entry.
    return main::server->getGiftList().back()["id"].whole();
  }
  // As the screens do it.
  void checkAndTake(int id) {
    gifts().checkTake(id, [id](const auto& verdict) { verdict.isError ? void() : gifts().take(id); });
  }
  void checkAndSend() {
    // The recipient is read again when the verdict arrives, so Bob must still exist then.
    gifts().checkSend(bob->id,
                      [this](const auto& verdict) { verdict.isError ? void() : gifts().send(bob->id); });
  }
  // Counts untaken parcels in both directions, those sent to Bob as well as those sent by him.
  int waitingOnServer() {
    return server->accounts().database.row("SELECT count(*) AS n FROM gifts WHERE status = 0")["n"].whole();
  }

  std::unique_ptr<local::LocalServer> server;
  std::optional<BadLine> line;
  std::optional<SecondPlayer> bob;
};

TEST_F(GiftTest, TheGroundGoesToTheOtherAndComesBackWithItsWear) {
  // Goods on the ground count as owned, so the 7 soap laid next must have left for the total to
  // equal this again.
  const double before = owned("soap");
  lay("soap", 7), lay("hacksaw", 1, 80);
  checkAndSend();
  engine::advance(200);
  EXPECT_EQ(told(), tr("gift_done"));
  ASSERT_EQ(bob->gifts.size(), 1u);
  EXPECT_EQ(bob->gifts[0].giftData, R"([["soap",7,[0]],["hacksaw",1,[80]]])");
  EXPECT_EQ(owned("soap"), before);
  EXPECT_FALSE(main::cache->get("area")) << "the emptied camp is gone";

  const int id = receive(bob->gifts[0].giftData);
  EXPECT_EQ(main::cache->get("countGift").number(), 1);
  EXPECT_THAT(gifts().getGiftText(id), testing::StartsWith(tr("removeGiftTime")));
  checkAndTake(id);
  engine::advance(200);
  EXPECT_THAT(told(), HasSubstr(" x7\n2. "));
  EXPECT_EQ(main::inventory->getDropCount("soap"), 7);
  EXPECT_THAT(lying("hacksaw"), ElementsAre(80));
  EXPECT_EQ(main::cache->get("countGift").number(), 0);
  // The parcel from Bob has been taken; the one left is the parcel he was sent.
  EXPECT_EQ(waitingOnServer(), 1);
}

// Obstacles pile up without the earlier ones being removed, so each new reason also proves that it
// is checked before the previous ones.
TEST_F(GiftTest, TheFirstReasonNotToSendIsTheOneTold) {
  const auto reason = [&](int to) { return gifts().checkClientSend(to).reason; };
  EXPECT_EQ(reason(bob->id), tr("gifts.sendedNo"));
  lay("nagant", 1), lay("soap", 10001);
  EXPECT_THAT(reason(bob->id),
              testing::EndsWith(":\n -" + main::itemlist->get("nagant", "name").str() + " x1\n -" +
                                main::itemlist->get("soap", "name").str() + " x10001"));
  // Stops at 26 kinds on the ground, one over the limit of 25.
  for (const auto& [id, item] : main::itemlist->getAll())
    if (main::inventory->getDropAll().rows.size() < 26 && item["tagTable"]["category_component"]) lay(id, 1);
  EXPECT_EQ(reason(bob->id), tr("gifts.namesLimit", {{"num", 25}}));
  main::level->editHeroValue("levelMax", 19);
  EXPECT_EQ(reason(bob->id), tr("onlineBlockedByLevel", {{"num", 20}}));
  main::server->edit("access", {});
  EXPECT_EQ(reason(bob->id), tr("serverAccessSorry"));
  main::multiplayer->hero.setUserId(0);
  EXPECT_EQ(reason(bob->id), tr("notAccessToServer"));
  // A gift sent 60 seconds ago no longer blocks, nor does a time far in the future, which a
  // changed clock could leave behind; the check goes on to the missing recipient.
  for (const double ago : {60.0, -1e7}) {
    main::profile->edit("timeGift", *main::server->getTime() - ago);
    EXPECT_EQ(reason(0), tr("gifts.sendedNobody"));
  }
  main::profile->edit("timeGift", *main::server->getTime() - 60);
  // Now the last gift is 59 seconds old, so one second of the 60 remains.
  main::profile->edit("timeGift", 1, "+");
  EXPECT_THAT(reason(0), testing::EndsWith(": 00:00:01"));
}

TEST_F(GiftTest, NothingIsTakenInATown) {
  const int id = receive(R"([["soap",1,[0]]])");
  for (const int type : {CITY, MINILOC}) {
    main::cache->edit("area", Value::record({{"areaType", type}}));
    EXPECT_EQ(gifts().checkClientTake(id).reason, tr("notLoadGift"));
  }
}

TEST_F(GiftTest, OfAPeersGiftOnlyWhatAnHonestGameCouldSendArrives) {
  // Amounts are added up per item before the limit applies: 6000 and 5000 wood make 11000, which
  // is refused although they came in two rows.
  const int id =
      receive(R"([["wood",6000,[0]],["wood",5000,[0]],["nagant",1,[0]],["caps",5,[0]],["black_ruble",5,[0]],
      ["exp",5,[0]],["no_such",1,[0]],["hacksaw",1,[10,20,30]],["soap",2,[]]])");
  EXPECT_EQ(toJson(gifts().getItemList(gifts().getGift(id))), R"([["soap",2],["hacksaw",1]])");
  EXPECT_EQ(gifts().getOriginalItemList(gifts().getGift(id)).length(), 9);
  checkAndTake(id);
  engine::advance(200);
  EXPECT_EQ(main::character->get("droplist", main::cache->get("area", "id")).length(), 2);
  // Three wears were listed for a count of 1, and the count decides.
  EXPECT_EQ(lying("hacksaw").size(), 1u);
  // An empty wear list is read as wear 0.
  EXPECT_THAT(lying("soap"), ElementsAre(0));
}

TEST_F(GiftTest, AParcelOfWhichNothingWouldArriveIsNotTaken) {
  checkAndTake(receive(R"([["wood",11000,[0]]])"));
  engine::advance(200);
  EXPECT_EQ(told(), tr("dialog.banitems.text"));
  // A refused parcel stays on the server.
  EXPECT_EQ(waitingOnServer(), 1);
}

TEST_F(GiftTest, AServersMalformedGiftsArePassedOver) {
  // The first content is broken JSON and the second is no list, so both parcels drop out. In the
  // third, the rows with a negative count, a fractional count, a wear of 101 and a bare 7 go,
  // leaving soap 3. The store time is not a number, so no time left is set.
  const protocol::NetGiftInfoEvent event{
      .gifts = {{1, "Eve", "{"},
                {2, "Eve", R"({"a":1})"},
                {3, "Eve", R"([["soap",-1,[0]],["soap",1.5,[0]],["soap",1,[101]],7,["soap",3,[5]]])"}},
      .store = {{3, "soon", ""}}};
  protocol::QalEngine plain;
  NetGiftController listener(plain);
  plain.handleRequestBinary(protocol::serializeBinary(event, 1));
  const std::vector<Value> listed = main::server->getGiftList();
  ASSERT_EQ(listed.size(), 1u);
  EXPECT_EQ(toJson(listed[0]["content"]), R"([["soap",3,[5]]])");
  EXPECT_FALSE(listed[0]["timeLeft"]);
}

TEST_F(GiftTest, RetiredItemsAreListedAsWhatReplacesThem) {
  Value(main::config->game.get("itemConvertTable")).set("old_log", listOf(R"({{"wood", 3}})"));
  // 2 old_log become 2 * 3 = 6 wood, which merge with the 1 already there into 7.
  EXPECT_EQ(toJson(gifts().getItemList(listOf(R"({content= {{"old_log", 2}, {"wood", 1}}})"))),
            R"([["wood",7]])");
}

TEST_F(GiftTest, GoodsThatFitNoFrameStayOnTheGround) {
  lay("hacksaw", 1);
  Value wear = main::inventory->getDrop("hacksaw").info[4];
  while (wear.length() < 6000) wear.push(12.345);
  gifts().send(bob->id);
  // No time has passed, so the refusal comes from within send, before the goods are lifted or
  // timeGift is set.
  EXPECT_EQ(told(), tr("notAccessToServer"));
  EXPECT_EQ(main::inventory->getDropCount("hacksaw"), 1);
  EXPECT_FALSE(main::profile->get("timeGift").number());
}

TEST_F(GiftTest, ARefusedGiftComesBackAndACheckMeanwhileDoesNotLoseIt) {
  lay("hacksaw", 1, 80);
  line->hold();
  gifts().send(12345);
  // The goods leave the ground on sending, before any answer, so a refusal has to restore them
  // with their wear of 80.
  EXPECT_EQ(main::inventory->getDropCount("hacksaw"), 0);
  gifts().checkSend(bob->id, {});
  engine::advance(200);
  line->release(true);
  EXPECT_THAT(lying("hacksaw"), ElementsAre(80));
  EXPECT_EQ(told(), tr("notAccessToServer"));
}

// Both requests are open at once. If answers were paired by order of arrival, the discarded
// hacksaw could land on the ground or the soap be lost.
TEST_F(GiftTest, SwappedAnswersToADiscardAndATakeEachFindTheirOwn) {
  const int junk = receive(R"([["hacksaw",1,[0]]])"), soap = receive(R"([["soap",5,[0]]])");
  line->hold();
  gifts().take(soap);
  gifts().discard(junk);
  engine::advance(200);
  line->release(true);
  EXPECT_EQ(main::inventory->getDropCount("soap"), 5);
  EXPECT_EQ(main::inventory->getDropCount("hacksaw"), 0);
  EXPECT_EQ(waitingOnServer(), 0);
}

TEST_F(GiftTest, ATakeOutlivesTheGameThatAskedForIt) {
  const double before = owned("soap");
  const int id = receive(R"([["soap",5,[0]]])");
  line->hold();
  gifts().take(id);
  bob.reset();
  // The first run must finish the take left open; the second shows that a further start does not
  // add the 5 soap again.
  for (int run = 0; run < 2; ++run) {
    server.reset();
    kill();
    launch();
    main::game->start();
    engine::advance(1000);
    EXPECT_EQ(owned("soap"), before + 5);
  }
}

// The server has heard of them or not; a save from before the request was noted puts them down again.
enum class Sending { heard, unheard, unknown };
class EndedGameGiftTest : public GiftTest, public testing::WithParamInterface<Sending> {};

TEST_P(EndedGameGiftTest, GoodsUnderWayAreInOnePlaceOnly) {
  lay("soap", 5);
  const double before = owned("soap");
  GetParam() == Sending::heard ? line->hold() : line->swallowRequests();
  checkAndSend();
  // The check above gets no verdict while the line is held or swallowing, so this direct call is
  // what lifts the goods.
  gifts().send(bob->id);
  engine::advance(200);
  EXPECT_EQ(owned("soap"), before - 5);
  // Clearing the noted request and saving leaves the next start with nothing to repeat. In the
  // unheard case the note survives, and the parcel still reaches the server.
  if (GetParam() == Sending::unknown) main::character->edit("giftRequest", {}), main::game->saveNow();
  bob.reset();
  const bool isBack = GetParam() == Sending::unknown;
  for (int run = 0; run < 2; ++run) {
    server.reset();
    kill();
    launch();
    main::game->start();
    engine::advance(1000);
    EXPECT_EQ(owned("soap"), before - (isBack ? 0 : 5));
    EXPECT_FALSE(main::character->get("giftUnderWay"));
  }
  // The loop left no server, and the count needs one open on the same accounts.
  restartServer();
  EXPECT_EQ(waitingOnServer(), isBack ? 0 : 1);
}

INSTANTIATE_TEST_SUITE_P(ForEach, EndedGameGiftTest,
                         testing::Values(Sending::heard, Sending::unheard, Sending::unknown));

enum class Step { check, deed };
enum class Trouble { lateAnswer, lostRequest, lostAnswer, killedBefore, killedAfter };

class TroubledGiftTest : public GiftTest, public testing::WithParamInterface<std::tuple<Step, Trouble>> {
 protected:
  static Step step() { return std::get<0>(GetParam()); }
  static Trouble trouble() { return std::get<1>(GetParam()); }
  static bool isHeard() { return trouble() != Trouble::lostRequest && trouble() != Trouble::killedBefore; }

  // Runs a request under the current trouble and leaves the game reconnected. A late answer is
  // released after 10.5 seconds, when the loading screen must already have closed by itself.
  // Otherwise the line is cut, after a restart in the killed cases so that the redial finds the
  // new server.
  void suffer(const std::function<void()>& request) {
    isHeard() ? line->hold() : line->swallowRequests();
    request();
    engine::advance(trouble() == Trouble::lateAnswer ? 10500 : 200);
    if (trouble() == Trouble::lateAnswer) {
      EXPECT_FALSE(main::interface->isOpen("loading"));
      line->release();
    } else {
      if (trouble() == Trouble::killedBefore || trouble() == Trouble::killedAfter) restartServer();
      line->cut();
    }
    engine::advance(12000);
    EXPECT_TRUE(main::multiplayer->isConnected());
    EXPECT_FALSE(main::interface->isOpen("loading"));
  }
};

TEST_P(TroubledGiftTest, WhatIsTakenArrivesOnce) {
  const double before = owned("soap");
  const int id = receive(R"([["soap",5,[0]]])");
  suffer([&] { step() == Step::check ? checkAndTake(id) : gifts().take(id); });
  // Trouble during the check must leave the parcel untaken, even if the verdict arrives late;
  // trouble during the take must still end with the 5 soap.
  EXPECT_EQ(owned("soap"), before + (step() == Step::deed ? 5 : 0));
  EXPECT_EQ(static_cast<bool>(gifts().getGift(id)), step() == Step::check);
  // After a troubled check the first round takes the parcel and the second changes nothing; after
  // a troubled take neither round may add anything.
  for (int again = 0; again < 2; ++again) {
    checkAndTake(id);
    engine::advance(200);
    line->cut();
    engine::advance(3000);
    EXPECT_EQ(owned("soap"), before + 5);
  }
  EXPECT_EQ(waitingOnServer(), 0);
}

TEST_P(TroubledGiftTest, WhatIsSentIsNeitherLostNorDoubled) {
  lay("soap", 5);
  const double before = owned("soap");
  const bool isSent = step() == Step::deed;
  suffer([&] {
    if (!isSent) return checkAndSend();
    // Leaves a check open beside the send, so the two must not disturb each other's outcome.
    gifts().checkSend(bob->id, {});
    gifts().send(bob->id);
  });
  EXPECT_EQ(owned("soap"), before - (isSent ? 5 : 0));
  EXPECT_EQ(waitingOnServer(), isSent ? 1 : 0);
}

// Two steps by five troubles give ten runs of each test above.
INSTANTIATE_TEST_SUITE_P(AtEachStep, TroubledGiftTest,
                         testing::Combine(testing::Values(Step::check, Step::deed),
                                          testing::Values(Trouble::lateAnswer, Trouble::lostRequest,
                                                          Trouble::lostAnswer, Trouble::killedBefore,
                                                          Trouble::killedAfter)));

}  // namespace
}  // namespace vastel
