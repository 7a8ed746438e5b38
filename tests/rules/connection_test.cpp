/*
 * Follows an online game from signing in to fighting beside another player, over a local server
 * and a connection that can be made to fail. Neighbour and SecondPlayer act as other clients, line
 * cuts, holds or swallows the traffic, and push forges events that an honest server wouldn't send.
 * Results are read from the game's state and from the windows opened so far. Most steps need
 * engine::advance or lookAround in between, because nothing arrives until time has moved.
 */
#include <gmock/gmock.h>

#include <set>

#include "bad_line.h"
#include "base/helpers.h"
#include "base/text.h"
#include "errors.h"
#include "fixture.h"
#include "online_game.h"
#include "rules/account/profile.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/units/unit.h"
#include "rules/items/equipment.h"
#include "rules/online/online_ally.h"
#include "services/storage/cache.h"
#include "test_items.h"

namespace vastel {
namespace {

using namespace protocol;
using testing::ElementsAre;

class Online : public testing::Test, protected HeadlessGame {
 protected:
  static Multiplayer& net() { return *main::multiplayer; }
  // At least one window must have been opened, since back() of an empty list is undefined.
  static std::string lastText() { return screens().opened.back().parameters["text"].str(); }
  static std::vector<std::string> each(const Value& list, Key field) {
    std::vector<std::string> values;
    for (const Value& entry : list.items()) values.push_back(entry[field].str());
    return values;
  }
  static std::vector<std::string> nearby(Key field = "name") {
    return each(main::server->get("playerList"), field);
  }
  // As if a server had sent it that checks nothing.
  template <class Event>
  void push(const Event& event) {
    // The frame is encrypted with the game key like real traffic, and gets a higher index than the
    // one before.
    net().Engine.handleRequestBinary(
        cipherFrame(serializeBinary(event, ++index_), ownServer().deployment.gameKey));
  }
  // Servers are written as what sets them apart from a sound one.
  static void offer(std::string_view servers) {
    const Value list = listOf(servers),
                sound = listOf(R"({port_tcp= 1, visible_name= "S", network_protocol= 1})");
    // The entries are filled in place, so list itself holds the result. A field that the case
    // gives stays, even an empty one such as port_tcp= "", otherwise the unsound servers would
    // become sound.
    for (const Value& entry : list.items())
      glue2(glue2(entry, sound), Value::record({{"encryption_key", "k"}}));
    net().onConfigListener(Value::record({{"servers", list}}));
  }

  // Base classes are built before members, so HeadlessGame has already set up main::multiplayer
  // when this takes its engine.
  BadLine line{net().Engine};

 private:
  int index_ = 20000;
};

TEST_F(Online, OnlyAnOnlineGameSignsIn) {
  main::game->start({.isNew = true, .hardId = "easy"});
  engine::advance(6000);
  EXPECT_FALSE(screens().wasOpened("server_connection"));

  startOnlineGame();
  ASSERT_TRUE(net().isConnected());
  EXPECT_EQ(net().userId, net().hero.getUserId());
  std::vector<std::string> told;
  for (const auto& opening : screens().opened)
    if (opening.id == "server_connection") told.push_back(opening.parameters["text"].str());
  const std::string server = "[" + main::setting->getOnlineSetting()["visible_name"].str() + "] ";
  // The first text has no server name, because the server is chosen only from the list being
  // loaded.
  EXPECT_THAT(told, ElementsAre(tr("loadSetting"), server + tr("connection"), server + tr("authorization")));
  // The window has closed again, and the server's key must not remain in the saved setting.
  EXPECT_FALSE(isOpen("server_connection") || main::setting->getOnlineSetting()["encryption_key"]);
  Neighbour bob("Bob");
  lookAround();
  // He himself and Bob.
  EXPECT_EQ(main::server->get("countOnline").whole(), 2);

  // After the last life of one who had only one.
  main::game->start({.isNew = true, .hardId = "easy"});
  engine::advance(6000);
  EXPECT_FALSE(net().isConnected() || main::server->get("playerList").length());
}

TEST_F(Online, TheServerOfHisLanguageThatHeChoseComesFirst) {
  // With each handshake refused no sign-in succeeds, and the order of candidates can be looked at
  // alone.
  line.refuseHandshakes();
  // The game runs in English. Servers in "en" are taken first, with the saved one in front: saved
  // "b" gives b, a. Without any, one with an empty locale is taken, even if another was saved.
  // Failing that, the saved one is used, and if it is gone, the first. In the fifth case b's
  // primary_tcp_port of 2 differs from the saved port 1, so b isn't recognised and the list order
  // stays. In the last, an empty key or an empty port_tcp rules a server out.
  const struct {
    const char *servers, *saved;
    std::vector<std::string> candidates;
  } cases[] = {
      {R"({{host= "a", locale= "en"}, {host= "b", locale= "en"}, {host= "c", locale= ""}})", "b", {"b", "a"}},
      {R"({{host= "a", locale= "ru"}, {host= "b", locale= ""}})", "a", {"b"}},
      {R"({{host= "a", locale= "ru"}, {host= "b", locale= "de"}})", "b", {"b"}},
      {R"({{host= "a", locale= "ru"}, {host= "b", locale= "de"}})", "gone", {"a"}},
      {R"({{host= "a", locale= "en"}, {host= "b", locale= "en", primary_tcp_port= 2}})", "b", {"a", "b"}},
      {R"({{host= "a", locale= "en", encryption_key= ""}, {host= "b", locale= "en", port_tcp= "",
           primary_tcp_port= 1}, {host= "c"}})",
       "a",
       {"c"}},
  };
  for (const auto& one : cases) {
    main::setting->setOnlineSetting(Value::record({{"host", one.saved}, {"port_tcp", 1}}));
    offer(one.servers);
    EXPECT_EQ(each(net().getServerOnlineList(), "host"), one.candidates) << one.servers;
    EXPECT_EQ(main::setting->getOnlineSetting()["host"].str(), one.candidates.front());
    engine::advance(200);
  }
  std::set<std::string> drawn;
  // Without a saved server one of the two English ones is drawn. If the draw is even, twelve
  // rounds give the same one throughout in 2 of 4096 runs.
  for (int round = 0; round < 12; ++round) {
    main::setting->setOnlineSetting({});
    offer(cases[0].servers);
    drawn.insert(main::setting->getOnlineSetting()["host"].str());
  }
  EXPECT_THAT(drawn, ElementsAre("a", "b"));
}

TEST_F(Online, AServerThatWantsANewerGameIsNotKept) {
  // The minimum for iOS is enough to refuse the server, although Android asks only for 1.
  offer(R"({{host= "a", minimum_version_ios= 99999, minimum_version_android= 1}})");
  EXPECT_TRUE(main::server->get("isVersionOld") && !main::setting->getOnlineSetting());
  EXPECT_EQ(net().status, NetController::STATUS_DISCONECTED);
  EXPECT_EQ(main::server->checkAccessAction("online_resume").reason, tr("oldVersion"));
}

TEST_F(Online, WithoutAListOfServersItTriesOnceMore) {
  ownServer().switches.faults[""] = local::LocalServer::Fault::brokenJson;
  startOnlineGame();
  engine::advance(6000);
  // Each try opens the window for loading the settings and gets no further, so two openings mean
  // two tries.
  EXPECT_EQ(std::count_if(screens().opened.begin(), screens().opened.end(),
                          [](const auto& opening) { return opening.id == "server_connection"; }),
            2);
  EXPECT_FALSE(isOpen("server_connection"));
}

TEST_F(Online, ALostConnectionComesBackWhileTheGameRuns) {
  startOnlineGame();
  Neighbour bob("Bob");
  lookAround();
  // While the game is paused a lost connection isn't restored. The pause has to come before the
  // cut, or it could be back within the 3000.
  main::game->timePause();
  line.cut(kShutOut);
  engine::advance(3000);
  EXPECT_FALSE(net().isConnected());
  EXPECT_TRUE(nearby().empty() && main::cache->get("disable_reconnect"));
  main::game->timeResume();
  lookAround();
  lookAround();
  EXPECT_THAT(nearby(), ElementsAre("Bob"));

  net().stopConnection();
  net().startConnection();  // while the socket is still closing
  engine::advance(2000);
  EXPECT_TRUE(net().isConnected());
  // Unlike stopConnection, which needs a startConnection to come back, this one returns by itself.
  net().stopConnectionServer();
  EXPECT_TRUE(nearby().empty());
  engine::advance(2000);
  EXPECT_TRUE(net().isConnected());
}

TEST_F(Online, AStoppedConnectionStaysStoppedAtWhateverStep) {
  // Each round starts afresh and stops one frame later than the last, from before the first frame
  // to after the fifth, so that the stop meets different steps of signing in.
  for (int frames = 0; frames < 6; ++frames) {
    launch();
    main::game->start({.isNew = true, .hardId = "online"});
    if (frames > 0) SecondPlayer::wait(frames);
    net().stopConnection();
    // Long enough for a new try to show itself, if one were still planned.
    engine::advance(3000);
    EXPECT_EQ(net().status, NetController::STATUS_DISCONECTED) << frames;
    EXPECT_FALSE(isOpen("server_connection") || isOpen("message")) << frames;
  }
}

TEST_F(Online, AnUnansweredSignInIsTriedAgain) {
  line.swallowRequests();
  startOnlineGame();
  engine::advance(9000);
  // Even after 9000 it is still signing in and hasn't given up. Once requests pass again, the next
  // try succeeds within 3500.
  EXPECT_EQ(net().status, NetController::STATUS_AUTHENTICATING);
  line.swallowRequests(false);
  engine::advance(3500);
  EXPECT_TRUE(net().isConnected());
}

TEST_F(Online, ACloseThatNobodyAnswersLeadsToTheMenuWhenHeIsWaiting) {
  expectError("Close response not received");
  startOnlineGame();
  line.leaveClosesUnanswered();
  // The delay is longer than the 4050 waited below, so no new connection can be ready before the
  // message appears.
  ownServer().switches.delays[""] = 8000;
  net().stopConnectionServer();
  engine::advance(4050);
  ASSERT_EQ(lastText(), tr("serverAccessSorry"));
  call(screens().opened.back().parameters["actionConfirm"]);
  EXPECT_TRUE(isOpen("main_menu"));
}

TEST_F(Online, NeighboursComeAndGo) {
  startOnlineGame();
  // The numbers are distances from the hero. 0.5 is still near enough for the list, 1.5 isn't, and
  // the nearest comes first.
  Neighbour far("Константин Великий", 0.5), close("Bob", 0.01), beyond("Eve", 1.5);
  close.stand(0.01, "ordinary_clothes");
  lookAround();
  // The short name is cut to twelve letters, counted as letters and not as bytes, of which each
  // Cyrillic one takes two.
  EXPECT_THAT(nearby("nameShort"), ElementsAre("Bob", "Константин В"));
  EXPECT_THAT(nearby("armorIcon"),
              ElementsAre(testing::EndsWith("ordinary_clothes.png"), testing::EndsWith("naked.png")));
  // Only Bob, at 0.01, is close enough for the party. The one at 0.5 is merely nearby.
  EXPECT_EQ(main::server->getPartyPlayerList().size(), 1u);
  close.stand(0.01);
  EXPECT_NEAR(close.places[net().userId].positionX, heroAt("x"), 1e-4);

  // One of the three is played: the repetition at once and the one to Eve, who isn't in the list,
  // show nothing.
  main::server->commandSalute(close.id, 2);
  main::server->commandSalute(close.id, 2);
  main::server->commandSalute(beyond.id, 2);
  EXPECT_EQ(animations().texts("command_confetti").size(), 1u);

  close.leave();
  lookAround();
  EXPECT_EQ(nearby().size(), 1u);
}

TEST_F(Online, PlacesAreTakenOnlyInTheirOwnForm) {
  startOnlineGame();
  main::character->edit("position", Value::record({{"x", 10}, {"y", 10}}));
  NetPlayersLocationEvent event;
  // The first four are dropped: himself, id 0, a place that is no number and one a whole unit
  // away. The last two stay, but their unfit armor, missing name and broken info are replaced by
  // the naked icon, "survivor" and an empty table.
  event.players = {{.userId = net().userId, .positionX = 10, .positionY = 10},
                   {.userId = 0, .positionX = 10, .positionY = 10},
                   {.userId = 90, .positionX = NAN, .positionY = 10},
                   {.userId = 91, .positionX = 11, .positionY = 10},
                   {.userId = 92, .positionX = 10, .positionY = 10, .armorId = "wood", .info = "[1]"},
                   {.userId = 93, .positionX = 10, .positionY = 10.01f, .armorId = "../x", .info = "{"}};
  push(event);
  EXPECT_THAT(nearby("id"), ElementsAre("92", "93"));
  for (const Value& player : main::server->get("playerList").items()) {
    EXPECT_EQ(player["name"].str(), tr("survivor"));
    EXPECT_EQ(player["armorIcon"].str(), NetLocationController::kNakedIcon);
    EXPECT_TRUE(player["info"].sameAs(Value::table()));
  }
  // Added from the farthest to the nearest, so the list has to sort them. Of 27 fit players 20 are
  // kept: 92, 93 and then 101 to 118, which makes 118 the last.
  for (int more = 25; more > 0; --more)
    event.players.push_back({.userId = 100 + more, .positionX = 10 + 0.02f * more, .positionY = 10});
  push(event);
  ASSERT_EQ(nearby().size(), 20u);
  EXPECT_EQ(nearby("id").back(), "118");
}

TEST_F(Online, AModeratorsTwoQuestionsAreAnsweredTogether) {
  int answered = 0;
  const auto ask = [&] {
    // The callback must come once, with both answers in hand. It counts only if the punishments
    // hold a table under "data".
    return net().serviceController.getUserInfo(net().userId,
                                               [&](const Value&, const std::string& punishments) {
                                                 answered += fromJson(punishments)["data"].isTable();
                                               });
  };
  EXPECT_FALSE(ask());
  // The rank is set before he signs in, since it is with the sign-in that the game learns it.
  ownServer().accounts().setModerator(static_cast<int>(net().hero.getUserId()), 1, "1234");
  startOnlineGame();
  EXPECT_EQ(net().hero.getAccessLevel(), 1);
  // While the line is held nothing may be reported. Releasing it delivers both answers, and the
  // count must be 1, not 2.
  line.hold();
  ask();
  engine::advance(500);
  EXPECT_EQ(answered, 0);
  line.release();
  EXPECT_EQ(answered, 1);
}

TEST_F(Online, HisGameAnswersCallsByItself) {
  startOnlineGame();
  give("ordinary_clothes", 1, 40), give("knife", 1);
  main::equipment->wear("ordinary_clothes");
  main::equipment->wearWeapon("knife");
  Neighbour bob("Bob"), eve("Eve");
  for (Neighbour* caller : {&bob, &eve})
    caller->ask(NetSendHelpRequest{.receiverId = net().userId, .senderData = "{}"});
  engine::advance(2000);
  ASSERT_EQ(bob.answers.size() + eve.answers.size(), 2u);
  const Value sent = fromJson(bob.answers[0].receiverData);
  // The 40 given with the clothes comes back as armorDep, and weapons are counted from 1.
  EXPECT_EQ(std::tuple(sent["armorId"].str(), sent["armorDep"].whole(), sent["wearWeaponList"][1].str()),
            std::tuple("ordinary_clothes", 40, "knife"));
  EXPECT_EQ(sent["apMax"], main::battle->unit.get("hero", "apMax"));
}

TEST_F(Online, WhoWasCalledFightsInOneBattleEvenWhenHeIsLate) {
  startOnlineGame();
  Neighbour bob("Bob");
  main::server->invite.send(bob.id);
  // After 8000 he is still waiting, after 12000 the wait is over. The answer is sent only then and
  // must still bring the ally.
  engine::advance(8000);
  EXPECT_TRUE(isOpen("loading"));
  engine::advance(4000);
  EXPECT_FALSE(isOpen("loading"));
  bob.answerCall(
      R"({"hp":80,"armorId":"ordinary_clothes","armorDep":100,"apMax":7,"wearWeaponList":["tt"]})");
  engine::advance(1000);
  ASSERT_TRUE(main::server->get("myAllyOnline"));

  // Returns the first online ally or null. The pointer belongs to the fight, so the battle whose
  // helper is looked at more closely is kept in a variable, while the others are only tested for
  // null.
  const auto helperOf = [](const battle::Fight& fight) -> const battle::Unit* {
    for (const battle::Unit* unit : fight.unitQueue)
      if (unit->isAllyOnline) return unit;
    return nullptr;
  };
  // A battle outside the online game must neither show the ally nor use him up, for the boss
  // battle below still needs him.
  main::character->edit("online", false);
  EXPECT_FALSE(helperOf(*battle::runBattle({.enemyId = "tutorial_rat"}, 1, 0)));
  main::character->edit("online", true);
  const auto fight = battle::runBattle({.enemyId = "boss_rat"}, 1, 0);
  const battle::Unit* helper = helperOf(*fight);
  ASSERT_TRUE(helper);
  EXPECT_EQ(std::tuple(helper->hpStart, helper->armorMax, helper->apMax, helper->isAI),
            std::tuple(80, 20, 7, true));
  // He helped in one battle and is gone in the next.
  EXPECT_FALSE(helperOf(*battle::runBattle({.enemyId = "tutorial_rat"}, 1, 0)));
}

TEST_F(Online, NobodyElseBecomesHisAlly) {
  startOnlineGame();
  Neighbour bob("Bob");
  const auto isTaken = [&](int queryId, int receiverId, int code) {
    // Cleared first, so that an ally from an earlier answer can't be mistaken for a new one.
    main::server->edit("myAllyOnline", {});
    push(NetHelpAnswerEvent{
        .queryId = queryId, .receiverId = receiverId, .answerCode = code, .receiverData = "{}"});
    engine::advance(1000);
    return static_cast<bool>(main::server->get("myAllyOnline"));
  };
  // Nobody has been called yet, so even an answer whose numbers are all 0 must not match.
  EXPECT_FALSE(isTaken(0, 0, 1) || isTaken(1, bob.id, 1));
  main::server->invite.send(bob.id);
  SecondPlayer::wait();
  const int query = bob.calls.at(0).queryId;
  // A wrong query, a wrong player and a refusal come before the right answer, and must not use up
  // the call. The right answer does, so sending it again below fails.
  EXPECT_FALSE(isTaken(query + 1, bob.id, 1) || isTaken(query, bob.id + 1, 1) || isTaken(query, bob.id, 0));
  EXPECT_TRUE(isTaken(query, bob.id, 1));
  EXPECT_FALSE(isTaken(query, bob.id, 1));
}

TEST_F(Online, AnAllyBringsNothingButNumbersAndThingsThatWeKnow) {
  // Fixes the armor at 50 without armorLoss, so the numbers below don't depend on the content. An
  // armorDep of 40 gives 40, and -900 gives the full 50.
  main::itemlist->edit({"ordinary_clothes", "armor"}, 50);
  main::itemlist->edit({"ordinary_clothes", "armorLoss"}, {});
  // Each case has the JSON sent, the field looked at and the value expected. Numbers are rounded
  // up and limited: 37.2 becomes 38, 1e300 becomes 10000, and -5 is replaced by 100. An hp of 120
  // lifts hpMax to 120, while a number sent as text is ignored. Id, name and icon are set by this
  // side. Effects and weapons are kept once each and only if known, so "wood" and the table
  // vanish, and the fist is added at the end.
  const struct {
    const char *sent, *field, *taken;
  } cases[] = {
      {R"({"hp":37.2})", "hp", "38"},
      {R"({"hp":37.2})", "hpMax", "100"},
      {R"({"hp":120})", "hpMax", "120"},
      {R"({"hp":-5})", "hp", "100"},
      {R"({"hp":1e300})", "hp", "10000"},
      {R"({"speed":"9"})", "speed", "null"},
      {R"({"armorId":"ordinary_clothes","armorDep":40})", "armor", "40"},
      {R"({"armorId":"ordinary_clothes","armorDep":-900})", "armor", "50"},
      {R"({"armorId":"nonsense"})", "armorMax", "null"},
      {R"({"isHero":true})", "isHero", "null"},
      {R"({"afterDeath":{"setEventKey":[["won",1]]}})", "afterDeath", "null"},
      {R"({"id":"hero"})", "id", R"("ally_online")"},
      {R"({"name":"Admin"})", "name", R"("Bob")"},
      {R"({"iconLayer":{"image":"../x"}})", "iconLayer",
       R"({"image":"image/battle/unit_icon/player/naked.png","color":"player_party"})"},
      {R"({"battleEffectList":["stuned","stuned","nonsense",{}]})", "effectList", R"([{"id":"stuned"}])"},
      {R"({"wearWeaponList":["wood","houndmaster_summon",{"id":"tt"},"f_1","f_1","smoke_grenade"]})",
       "weaponList",
       R"([{"id":"f_1","cooldown":1},{"id":"smoke_grenade","maxUse":3,"cooldown":3},{"id":"fist"}])"},
  };
  for (const auto& one : cases) {
    const Value taken = makeOnlineAlly(fromJson(one.sent), "Bob")[std::string_view(one.field)];
    EXPECT_TRUE(taken.sameAs(fromJson(one.taken))) << one.sent << " gave " << toJson(taken);
  }
}

TEST_F(Online, ANameHasThreeToTwentyLettersAndIsNoNumber) {
  // "Ёж1" has three letters but five bytes, so the length must be counted in letters. Twenty pass,
  // while the 21 in the next list don't.
  for (const std::string& name : {std::string("Old Ivan"), std::string("Ёж1"), std::string(20, 'a')})
    EXPECT_TRUE(main::server->checkChangeName(name)) << name;
  // The first has only two letters, however many blanks and invisible signs pad it. The numbers
  // include exponents and hexadecimal.
  for (const char* name : {"a\u00A0b \u200B", "123", "-4.5", "1e3", "0x1A", "aaaaaaaaaaaaaaaaaaaaa"})
    EXPECT_EQ(main::server->checkChangeName(name).reason, tr("notChangeName")) << name;
  // The name he already has is refused as well.
  EXPECT_FALSE(main::server->checkChangeName(net().hero.getUserName().str()));
}

TEST_F(Online, ARefusedChangeOfNameGivesTheFreeOneBack) {
  const SecondPlayer bob(ownServer(), "Bob");
  main::server->setOnlineName("Vera");
  hearServer();
  EXPECT_EQ(std::pair(net().hero.getUserName().str(), main::server->checkFreeChangeName()),
            std::pair(std::string("Vera"), false));
  main::server->setOnlineName("Bob");
  hearServer();
  EXPECT_EQ(lastText(), tr("notChangeName"));
  // The change to Vera had used up the free one, and the server's refusal of Bob, which is taken,
  // makes it available again.
  EXPECT_TRUE(main::server->checkFreeChangeName());
}

}  // namespace
}  // namespace vastel
