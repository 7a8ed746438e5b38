/*
 * Runs the game against a server that is a process of its own. The fixture starts that process
 * once to learn its port, writes address and key into server.json and launches the game. The tests
 * start it again on the same port, at once or late, and let time pass with engine::advance so that
 * sign-in and saves can go through. What arrived is then read from the accounts, from a loaded
 * slot or from the screen that asks which save to keep.
 */
#include <gtest/gtest.h>

#include <filesystem>

#include "../server/accounts.h"
#include "base/json.h"
#include "fixture.h"
#include "rules/account/multiplayer.h"
#include "rules/account/server.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "server_process.h"
#include "services/storage/file.h"

// A player with a server of his own, which runs beside the game, or not yet.
namespace vastel {
namespace {

class OwnServer : public testing::Test, protected HeadlessGame {
 protected:
  OwnServer() {
    const ServerProcess first;  // which makes its keys, and finds a port that is free
    port_ = first.port;
    // The first process lasts until the constructor ends. After that nobody answers at port_ until
    // a test makes a server there.
    nameServer(true);
  }
  // The game starts anew, with the server that runs beside it or with the one inside it.
  void nameServer(bool isOwn) {
    const Value place = Value::record({{"address", "http://127.0.0.1:" + std::to_string(port_)},
                                       {"masterKey", local::deploy("host/").masterKey}});
    isOwn ? engine::writeFile("server.json", toJson(place)) : engine::removeFile("server.json");
    launch();
  }
  static void begin(Key difficulty) {
    main::game->start({.isNew = true, .hardId = difficulty});
    main::game->saveNow();
  }

  int port_ = 0;
};

TEST_F(OwnServer, WhoeverStartsBeforeItIsSignedInOnceItIsThere) {
  begin("online");
  engine::advance(100'000);
  EXPECT_FALSE(main::multiplayer->hero.IsAuthorized());
  main::character->edit("deed", "alone");
  // The server comes up on the port that server.json already names, so the running game finds it
  // without a new launch.
  const ServerProcess server(port_);
  engine::advance(60'000);
  EXPECT_TRUE(main::multiplayer->hero.IsAuthorized());
  local::Accounts accounts(engine::pathOf("host/accounts.db", engine::Folder::documents));
  EXPECT_EQ(accounts.getSave(1, 1)["deed"].text(), "alone");
  main::interface->closeAll();
  screens().opened.clear();
  main::game->resumeGame();
  engine::advance(1000);
  EXPECT_FALSE(screens().wasOpened("message") || main::game->checkPause());
}

TEST_F(OwnServer, ALongGameComesBackWhole) {
  const ServerProcess server(port_);
  engine::advance(31'000);
  begin("easy");
  const std::string ballast(1'200'000, 'x');
  main::character->edit("ballast", ballast);
  main::server->saveSlot({.isIgnore = true});
  engine::advance(5000);
  Value cloud;
  main::masterServer->saves.loadSlot({.slot = 1}, [&](const Value& copy) { cloud = copy; });
  engine::advance(5000);
  // The texts are compared inside EXPECT_TRUE because EXPECT_EQ would print both, 1,200,000
  // characters each, when they differ.
  EXPECT_TRUE(cloud.get("data", "ballast").text() == ballast);
}

TEST_F(OwnServer, ASurvivorWhoIsPutBackFromACopyIsAskedAboutAsWithoutIt) {
  const ServerProcess server(port_);
  for (const bool isOwn : {true, false}) {
    nameServer(isOwn);
    engine::advance(1000);
    begin("easy");
    main::character->edit("deed", "early");
    main::game->saveNow();
    // Taken between the two saves, the copy holds "early", and its date is set back behind
    // whatever the server gets later.
    Value copy = main::file->loadRecord("data_1.txt");
    copy.sub("lineage").set("savedAt", 1);  // long ago
    main::file->saveRecord("copy", copy);
    engine::advance(5000);
    main::character->edit("deed", "late");
    main::game->saveNow();
    main::server->saveSlot();
    engine::advance(1000);
    quit();
    // The copy replaces the record between quit() and launch(), so the new start reads "early"
    // while the server holds "late". The rename also uses the copy up, and the second round makes
    // its own.
    engine::renameFile("copy", "data_1.txt");
    launch();
    engine::advance(1000);
    isOwn ? main::game->resumeGame() : main::game->openFirstScreen();
    engine::advance(1000);
    const auto [id, sides] = screens().opened.back();
    ASSERT_EQ(id, Key("cloud_sync"));
    EXPECT_EQ(sides.get("dataClient", "deed").text(), "early");
    EXPECT_EQ(sides.get("dataServer", "deed").text(), "late");
  }
}

}  // namespace
}  // namespace vastel
