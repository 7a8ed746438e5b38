#include <functional>
#include <numeric>

#include "base/constants.h"
#include "base/json.h"
#include "base/presentation.h"
#include "protocol/master.h"
#include "rules/account/master_server.h"
#include "rules/account/multiplayer.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "rules/survivor/record_limits.h"
#include "services/storage/installation.h"
#include "services/storage/setting.h"

// When the slots and their cloud copies meet, and which of the two stays.
namespace vastel {

namespace {

constexpr double kSyncWait = 11000, kFillWait = 10000;
constexpr std::string_view kAccountFile = "account.json";

int currentSlot() { return main::setting->get("slot").whole(1); }
bool isSignedIn() { return main::multiplayer->hero.IsAuthorized(); }

// A save that cannot be read still takes up its slot: it may be newer than the cloud's, and may be mended.
bool isEmpty(int slot) { return !main::game->check(slot) && main::game->getUnreadableFile(slot).empty(); }

// Records from before games had an id are told apart by the seed of their towns.
bool isSameGame(const Value& own, const Value& cloud) {
  if (own["gameId"] && cloud["gameId"]) return own["gameId"] == cloud["gameId"];
  return own.get("defaultValue", "city").number(0) == cloud.get("defaultValue", "city").number(1);
}

void takeLongerProfile(const Value& cloud) {
  if (cloud["timeInGame"].number() > main::profile->get("timeInGame").number() ||
      !main::profile->loadProfileFile())
    main::profile->takeCloudCopy(cloud);
}

SyncResult compare(const Value& reply, int slot) {
  constexpr double kUnknownTime = 90;
  if (!reply.isTable()) return {};
  const Value own = main::game->loadAnyFile(slot);
  const Value cloud = main::game->checkPlayerSave(reply["data"], slot) ? reply["data"] : Value();
  takeLongerProfile(reply["profile"]);
  if (!cloud) return {own, own, {}};
  bringWithinLimits(cloud);
  if (own ? !isSameGame(own, cloud) : !isEmpty(slot)) return {own, own, cloud, true};
  if (own && own["timeInGame"].number(kUnknownTime) >= cloud["timeInGame"].number()) return {own, own, cloud};
  main::game->takeCloudCopy(cloud, slot);
  return {cloud, own, cloud};
}

// The login is all that proves who a player is, so only a developer's is short and shown as his name. The
// installation and the purse remember it too: saves open only for the account that wrote them.
Value newAccount() {
  const auto draw = [] {
    if (const Value& known = main::profile->get("loginOnline")) return known.str();
    return "u" + (TEST_BUILD ? std::to_string(1 + std::stoll(randomKey(8), nullptr, 36) % 10'000'000)
                             : randomKey(24));
  };
  const std::optional<std::string> login = installation("login", draw);
  if (!login) return {};
  const Value account =
      Value::record({{"login", *login}, {"name", TEST_BUILD ? Value(*login) : strings["survivor"]}});
  setAside(kAccountFile);
  engine::writeFile(kAccountFile, toJson(account));
  return account;
}

// Whether all but one letter of the login are those of the account that the purse belongs to: the disk has
// changed it, and no save would open.
bool isMisread(const Value& login) {
  const std::string_view read = login.text(), known = main::profile->get("loginOnline").text();
  return !TEST_BUILD && read.size() == known.size() &&
         std::inner_product(read.begin(), read.end(), known.begin(), 0, std::plus(), std::not_equal_to()) ==
             1;
}

}  // namespace

void Server::saveSlot(const Upload& how) {
  if (!isSignedIn() || (TEST_BUILD && !IS_SERVER_SEND_SAVE)) return;
  const int slot = currentSlot();
  const bool isInMemory = main::character->get("slotId").number() == slot;
  const Value record = isInMemory ? main::character->getAll() : main::game->loadAnyFile(slot);
  if (!record["timeInGame"]) return;
  main::masterServer->saves.saveSlot(
      how, slot, Value::record({{"data", record}, {"profile", main::profile->getCopy()}}));
}

void Server::save(const Upload& how) {
  if (isSignedIn()) main::masterServer->saves.save(how);
}

void Server::load(WholeDownload how) {
  if (isSignedIn())
    main::masterServer->saves.load(std::move(how));
  else if (how.callback)
    how.callback({});
}

void Server::syncData(std::function<void(const SyncResult&)> done) {
  if (!isSignedIn()) return done({});
  main::interface->open("loading_game");
  const int slot = currentSlot();
  main::masterServer->saves.loadSlot({.slot = slot, .limit = kSyncWait}, [slot, done](const Value& reply) {
    main::interface->close("loading");
    main::interface->close("loading_game");
    done(compare(reply, slot));
  });
}

void Server::synsDataAll(const Filling& how) {
  if (!main::multiplayer->hero.getUserLogin()) return;
  how.pause.hold(kFillWait);
  const auto fill = [how](const Value& cloud) {
    for (const int slot : how.dataList)
      if (const Value copy = cloud[protocol::slotField(slot)];
          main::game->checkPlayerSave(copy, slot) && isEmpty(slot))
        main::game->savePlayerFile(bringWithinLimits(copy), slot);
    main::interface->update("profile_menu");
    how.pause.lift();
  };
  main::masterServer->saves.load({.loading = how.isLoading, .limit = kFillWait, .callback = fill});
}

void Server::loginTest() {
  Value account = fromJson(engine::readFile(kAccountFile).value_or(""));
  if (account["login"].text().empty() || isMisread(account["login"])) account = newAccount();
  if (!account) return;
  table.set("login", account["login"]).set("name", account["name"]);
  main::multiplayer->hero.setUserLogin(account["login"]);
  main::multiplayer->hero.setYookassaId(account["login"].text());
}

static const StartAction signedIn("60%", "server.loginTest", [](StartPause) {
  const bool hasStore = ANDROID || IOS || HUAWEI || RUSTORE;
  if (!WINDOWS && (TEST_BUILD || !hasStore)) main::server->loginTest();
});
static const StartAction filled("75%", "server.synsDataAll", [](StartPause pause) {
  if (!main::game->check()) main::server->synsDataAll({.pause = pause});
});
static const StartAction compared("80%", "server.syncData", [](StartPause pause) {
  if (!TEST_BUILD) return;
  pause.hold(kSyncWait);
  main::server->syncData([pause](const SyncResult& result) {
    main::server->edit("isDissonance", result.isDissonance);
    pause.lift();
  });
});

}  // namespace vastel
