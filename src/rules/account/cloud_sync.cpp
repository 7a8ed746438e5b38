#include <functional>
#include <numeric>

#include "base/constants.h"
#include "base/json.h"
#include "base/presentation.h"
#include "protocol/master.h"
#include "rules/account/cloud_choice.h"
#include "rules/account/lineage.h"
#include "rules/account/master_server.h"
#include "rules/account/multiplayer.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "rules/survivor/record_limits.h"
#include "services/storage/file.h"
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

Value survivorOf(int slot) {
  const bool isInMemory = main::character->get("slotId").number() == slot;
  return isInMemory ? main::character->getAll() : main::game->loadAnyFile(slot);
}

// The cloud's copy goes where one follows from the other. Where both went on by themselves, or the other
// computer has begun another game, only the player can say.
enum class Staying { own, cloud, undecided };
Staying judge(const Value& own, const Value& cloud) {
  lineage::countPlay(cloud, lineage::kOlder);
  const std::string game = lineage::gameOf(own);
  if (!game.empty() && lineage::follows(own, cloud)) return Staying::own;
  const bool isSameGame = !game.empty() && game == lineage::gameOf(cloud);
  return isSameGame && lineage::follows(cloud, own) ? Staying::cloud : Staying::undecided;
}

void upload(int slot, const Value& record, const Upload& how) {
  if (TEST_BUILD && !IS_SERVER_SEND_SAVE) return;
  main::masterServer->saves.saveSlot(
      how, slot, Value::record({{"data", record}, {"profile", main::profile->getCopy()}}));
}

// Whose the cloud's copy of a slot is, as far as this run has seen it: of the game here, which an upload then
// simply takes further; or another one, which stays there until the player has chosen.
Value getSeenGame(int slot) { return main::server->get("cloudGames", slot); }
void noteSeenGame(int slot, const Value& game) { main::server->edit({"cloudGames", slot}, game); }
constexpr std::string_view kForeign = "foreign";

// The server takes a longer copy of the same game by itself. Any other has to replace the one there.
void replaceInCloud(int slot, const Value& record, const Upload& how = {}) {
  noteSeenGame(slot, lineage::gameOf(record));
  upload(slot, record, {.isIgnore = true, .isMessage = how.isMessage});
}

SyncResult compare(const Value& reply, int slot) {
  constexpr double kUnknownTime = 90;
  if (!reply.isTable()) return {};
  Value own = main::game->loadAnyFile(slot);
  const Value cloud = main::game->checkPlayerSave(reply["data"], slot) ? reply["data"] : Value();
  main::profile->toMerge(reply["profile"]);
  main::profile->save();
  noteSeenGame(slot, {});
  if (!cloud) return {own, own, {}};
  bringWithinLimits(cloud);
  if (own) {
    if (!own["timeInGame"]) own.set("timeInGame", kUnknownTime);
    lineage::countPlay(own, lineage::kOlder);
  }
  const Staying staying = own ? judge(own, cloud) : isEmpty(slot) ? Staying::cloud : Staying::undecided;
  if (staying == Staying::undecided) return {own, own, cloud, true};
  if (staying == Staying::own) {
    if (!lineage::follows(cloud, own)) replaceInCloud(slot, own);
    return {own, own, cloud};
  }
  main::game->takeCloudCopy(cloud, slot);
  noteSeenGame(slot, lineage::gameOf(cloud));
  return {cloud, own, cloud};
}

// A copy that the one here follows from is replaced, whichever was played longer; any other waits for the
// player's next "Continue".
void uploadAfterLook(int slot, const Upload& how) {
  main::masterServer->saves.loadSlot({.slot = slot}, [slot, how](const Value& reply) {
    const Value record = survivorOf(slot), cloud = reply["data"];
    if (!reply.isTable() || !record["timeInGame"]) return;
    main::profile->toMerge(reply["profile"]);
    lineage::countPlay(record);
    const bool isOurs = !cloud["inventory"] || judge(record, cloud) == Staying::own;
    isOurs ? replaceInCloud(slot, record, how) : noteSeenGame(slot, kForeign);
  });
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
  if (!isSignedIn()) return;
  const int slot = currentSlot();
  const Value record = survivorOf(slot), seen = getSeenGame(slot);
  if (!record["timeInGame"]) return;
  lineage::countPlay(record);
  // On the server inside the game nobody else can have played.
  const bool isKnown = seen ? seen == Value(lineage::gameOf(record)) : config.isEmbedded();
  if (isKnown && !how.isIgnore) return upload(slot, record, how);
  if (how.isIgnore || seen != Value(kForeign)) uploadAfterLook(slot, how);
}

// What he keeps follows from both: the other computer can take it over without a question.
bool keepOwnSave(const Value& own, const Value& cloud) {
  if (cloud && !keepReplaced(cloud, currentSlot())) return false;
  lineage::join(own, cloud);
  if (!main::game->savePlayerFile(own, currentSlot())) return false;
  replaceInCloud(currentSlot(), own);
  return true;
}

bool keepCloudSave(const Value& own, const Value& cloud) {
  lineage::join(cloud, own);
  if (!main::game->takeCloudCopy(cloud, currentSlot())) return false;
  replaceInCloud(currentSlot(), cloud);
  return true;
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
    main::profile->toMerge(cloud["profile"]);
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
  main::profile->changeOwner(account["login"]);
}

static const StartAction signedIn("60%", "server.loginTest", [](StartPause) {
  const bool hasStore = ANDROID || IOS || HUAWEI || RUSTORE;
  if (!WINDOWS && (TEST_BUILD || !hasStore)) main::server->loginTest();
});
static const StartAction filled("75%", "server.synsDataAll", [](StartPause pause) {
  if (!main::game->check()) main::server->synsDataAll({.pause = pause});
});
// On the server inside the game nobody else can have gone on. But of a save that is damaged, or was put back
// from a copy, it has the newest one.
bool isNewestHere() {
  const int slot = currentSlot();
  const std::string file = "data_" + std::to_string(slot) + ".txt";
  const Value record = main::file->loadRecord(file);
  return main::server->config.isEmbedded() && main::game->checkPlayerSave(record, slot) &&
         !lineage::isPutBack(record, file);
}
// Another computer may have gone on since.
static const StartAction compared("80%", "server.syncData", [](StartPause pause) {
  if (!TEST_BUILD && (isNewestHere() || !isSignedIn() || !main::game->check())) return;
  pause.hold(kSyncWait);
  main::server->syncData([pause](const SyncResult& result) {
    main::server->edit("isDissonance", result.isDissonance);
    pause.lift();
  });
});

}  // namespace vastel
