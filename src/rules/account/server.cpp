/*
 * Answers the game's questions about its online state and decides which online actions may start.
 * The server's time, taken from the multiplayer connection, underlies the date, the stamps and the
 * test whether a server is there at all. When a game starts or goes on without time or sign-in,
 * updateOnlineAll raises a flag, and tick10 keeps trying until the postponed requests can go out.
 * Chat, gifts and nearby players are read from the registry table. The download queue chains
 * itself, an answer starting the next file, and outside pages are looked up by store and language.
 */
#include "rules/account/server.h"

#include <algorithm>
#include <cmath>

#include "base/constants.h"
#include "base/presentation.h"
#include "base/text.h"
#include "engine/device.h"
#include "rules/account/master_server.h"
#include "rules/account/multiplayer.h"
#include "rules/account/profile.h"
#include "rules/account/trackers.h"
#include "rules/level/level.h"
#include "rules/shop/free_reward.h"
#include "rules/shop/inapp.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "rules/tutorial/tutorial.h"
#include "services/config/config.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"

namespace vastel {

namespace {

// The memory is in seconds, the range in the units of the survivor's position.
constexpr double kCommandMemory = 3600, kPartyRange = 0.015;
constexpr int kPreviewLines = 11;

Access refusal(const std::string& reason) { return {false, reason}; }

Access checkLevel() {
  if (Tutorial::checkAccessOnline()) return {};
  return refusal(tr("onlineBlockedByLevel", {{"num", main::config->online.get("levelNeedOnline")}}));
}

Access checkProducts() {
  if (main::inapp->checkLoad()) return {};
  if (!strings["errorLoadInapp"]) return refusal(tr("loadInAppError"));
  return refusal(tr("errorLoadInapp", {{"name", strings["platformName"]}}));
}

// What each flag of an access rule asks, in the order in which they are asked.
const std::pair<Key, Access (*)()> accessTests[] = {
    {"isServer", [] { return main::server->getTime() ? Access{} : refusal(tr("notAccessToServer")); }},
    {"isAuth",
     [] { return main::multiplayer->hero.IsAuthorized() ? Access{} : refusal(tr("notAccessAccount")); }},
    {"isShopAuth",
     [] { return !RUSTORE || main::inapp->checkAvilability() ? Access{} : refusal(tr("noRustoreAuth")); }},
    {"isLoadInapp", checkProducts},
    {"isTutorialComlete", checkLevel},
    {"isVersion",
     [] {
       // Either sign is enough: the server's word or the game's own check.
       const bool isOld = main::server->get("isVersionOld") || !main::game->checkVersion();
       return isOld ? refusal(tr("oldVersion")) : Access{};
     }},
    {"isOnlyOneOnlineSave", [] { return main::game->checkOnlyOneOnline(); }},
};

}  // namespace

// Matching either field lets add refuse an entry that shares its address or its target file with a
// queued one. The pointer lasts only until that entry is popped, which happens when its request is
// answered.
const DownloadQueue::Entry* DownloadQueue::get(std::string_view name) const {
  for (const Entry& entry : entries_)
    if (entry.addressBar == name || entry.pathFile == name) return &entry;
  return nullptr;
}

// A duplicate is not queued again, yet load still runs, so a queue that stopped for want of access
// gets another chance.
void DownloadQueue::add(Entry entry) {
  if (!get(entry.addressBar) && !get(entry.pathFile)) entries_.push_back(std::move(entry));
  load();
}

// The front entry stays queued while its request runs, so get still finds it and add does not
// fetch it twice. Without access nothing is sent, but isLoadTexture is raised as after a failed
// file.
bool DownloadQueue::load() {
  if (running_.isActive() || entries_.empty()) return false;
  if (!main::server->get("access")) return main::cache->edit("isLoadTexture", true), false;
  const std::string url = main::server->config.getLink("REMOTE_RESOURCES_PATH") + entries_.front().addressBar;
  running_ = engine::sendRequest({.url = url, .file = entries_.front().pathFile},
                                 [this](const engine::HttpAnswer& answer) {
                                   // Popped before load runs again, or the same file would be
                                   // fetched once more. A failed file goes too and is not retried
                                   // until it is added anew; the next answer then overwrites
                                   // isLoadTexture.
                                   entries_.pop_front();
                                   main::cache->edit("isLoadTexture", answer.isError);
                                   if (!answer.isError) main::map->update();
                                   load();
                                 });
  return true;
}

std::optional<double> Server::getTime() const {
  return main::multiplayer ? main::multiplayer->getTime() : std::nullopt;
}

Value Server::getDate() const {
  const std::optional<double> time = getTime();
  if (!time) return {};
  const auto seconds = static_cast<time_t>(*time);
  std::tm date{};
  gmtime_r(&seconds, &date);
  // The C library counts years from 1900, and months, weekdays and days of the year from 0; here
  // they start at 1. Time 0 gives 1970, month 1, day 1, wday 5 (a Thursday) and yday 1.
  return Value::record({{"year", date.tm_year + 1900},
                        {"month", date.tm_mon + 1},
                        {"day", date.tm_mday},
                        {"hour", date.tm_hour},
                        {"min", date.tm_min},
                        {"sec", date.tm_sec},
                        {"wday", date.tm_wday + 1},
                        {"yday", date.tm_yday + 1}});
}

std::optional<int> Server::getYearDay() const {
  const Value date = getDate();
  return date ? std::optional(date["yday"].whole()) : std::nullopt;
}

double Server::getOfflineTime() const {
  return getTime().value_or(static_cast<double>(engine::epochSeconds()));
}

// The first number above zero wins, so an id of 0 counts as none.
Value Server::getOfflineUserId() const {
  for (const double id : {main::multiplayer->hero.getUserId(), main::profile->get("userId").number()})
    if (id > 0) return id;
  return {};
}

// An action without a rule is refused, not let through. Only the flags that its rule sets are
// tested, and the first refusal is the one the player reads.
Access Server::checkAccessAction(Key action) const {
  const Value& rule = config.get("accessServerTable")[action];
  if (!rule) return refusal(tr("loadShopConfigError"));
  for (const auto& [flag, test] : accessTests)
    if (const Access access = rule[flag] ? test() : Access{}; !access) return access;
  return {};
}

void Server::updateOnlineAll() {
  // Signed in or not, a player may start before the server has answered; askWhatIsDue then makes
  // up for it.
  isAskDue_ = !getTime() || !main::multiplayer->hero.IsAuthorized();
  main::masterServer->promocodes.askAgain();
  table.set("playerList", {}).set("myAllyOnline", {});
  Value stamps = main::character->get("onlineCommandTable");
  // The loop removes entries from stamps, so it walks a copy. A stamp of 1000 is still kept at
  // 4599 and dropped at 4600.
  const Value before = stamps.copy();
  for (const auto& [itemId, time] : before)
    if (getOfflineTime() - time.number() >= kCommandMemory) stamps.set(itemId, {});
  if (!main::character->get("online")) {
    // Who has lost his only life comes here past the main menu, which ends the connection.
    if (main::multiplayer->status != NetController::STATUS_DISCONECTED) main::multiplayer->stopConnection();
    return;
  }
  // The first channel of the configured list is chosen anew at every online start, before the
  // connection begins.
  edit("curChannel", main::config->online.get("channelList", 1));
  main::multiplayer->startConnection();
}

void Server::tick10() {
  invite.tick10();
  if (isAskDue_) askWhatIsDue();
}

// What the start of the game would have asked of a server that was there.
void Server::askWhatIsDue() {
  const Hero& hero = main::multiplayer->hero;
  // Waits for the time, and for authorization only if the player has a login; one without a login
  // is not held up.
  if (!getTime() || (hero.getUserLogin() && !hero.IsAuthorized())) return;
  // Lowered before the requests, so that they go out once and not at every tick.
  isAskDue_ = false;
  main::freeReward->verifyDailyAll();
  main::masterServer->promocodes.askAgain();
  saveSlot();
}

std::optional<std::string> Server::getTextChat() const {
  const Value& messages = get("channel", get("curChannel").text("common"));
  if (!messages) return {};
  std::string text;
  // Messages count from 1. Of 25 the loop shows 15 to 25, eleven lines; with 5 the start would be
  // -5 and is raised to 1.
  for (int at = std::max(1, messages.length() - kPreviewLines + 1); at <= messages.length(); ++at) {
    const Value& message = messages[at];
    text += (text.empty() ? "" : "\n") + message["name"].str();
    // A message with a second name reads "A -> B: text".
    if (message["name2"]) text += " -> " + message["name2"].str();
    text += ": " + message["text"].str();
  }
  return text;
}

// A channel without messages gives an empty table, so the caller can walk the result without a
// test.
Value Server::getMessageList(Key channel) const {
  const Value& messages = get("channel")[channel];
  return messages ? messages : Value::table();
}

std::vector<Value> Server::getGiftList(Key sortId, bool isDesc) const {
  std::vector<Value> gifts = get("giftList").items();
  std::stable_sort(gifts.begin(), gifts.end(), [&](const Value& a, const Value& b) {
    // Descending order swaps the arguments instead of reversing the result, so equal gifts keep
    // their order in both directions.
    return isDesc ? isBefore(b[sortId], a[sortId]) : isBefore(a[sortId], b[sortId]);
  });
  return gifts;
}

std::vector<Value> Server::getPartyPlayerList() const {
  constexpr double kRounding = 1e-12;
  const Value& here = main::character->get("position");
  std::vector<Value> players = get("playerList").items();
  // Straight-line distance. The rounding margin keeps a player who stands exactly on the edge:
  // 0.009 by 0.012 is 0.015, but may be computed a hair above it.
  std::erase_if(players, [&](const Value& player) {
    return std::hypot(player["x"].number() - here["x"].number(), player["y"].number() - here["y"].number()) >
           kPartyRange + kRounding;
  });
  return players;
}

Value Server::getAdvertisingData() const {
  const engine::Device& device = engine::device();
  // The slot stays empty on platforms without such an id, and until its start step has run; `aie`
  // tells whether an id was found.
  const Value advertisingId = main::advertisingId ? main::advertisingId->getId() : Value();
  return Value::record({{"appsflyer_id", main::appsflyer->getAppsFlyerUID()},
                        {"advertising_id", advertisingId},
                        {"user_id", getOfflineUserId()},
                        {"os_version", device.platformVersion},
                        {"app_version", device.appVersion},
                        {"bundleIdentifier", device.appId},
                        {"aie", static_cast<bool>(advertisingId)},
                        {"att", main::att ? main::att->getStatusId() : Value()}});
}

void Server::goMyStore() {
  // Saved before the page opens, because the system may end the game while the store is in front.
  main::profile->edit("isGoStore", true);
  main::profile->save();
  if (TEST_BUILD) return engine::showAlert("Симулятор", "На устройстве здесь перекинет в Магазин", {"Ok"});
  openPage("store");
}

std::string Server::addressOf(Key id) const {
  const Value& own = config.get("pageTable", id);
  // The store flags are asked before ANDROID, as a build for such a store can be an Android one as
  // well.
  const Value& variant = own[RUSTORE   ? "rustore"
                             : HUAWEI  ? "huawei"
                             : IOS     ? "ios"
                             : ANDROID ? "google"
                                       : "desktop"];
  const Value& page = variant ? variant : own;
  // A page is either one address for everybody or a table by language. A language it lacks falls
  // back to "en", and without that the address is empty.
  return std::string(page.text(page[main::setting->get("language")].text(page["en"].text())));
}

void Server::openPage(Key id, const std::string& query) const {
  const std::string address = addressOf(id);
  const auto tell = [](const std::string& text) { main::interface->tell(tr("warning"), text); };
  if (!address.empty()) {
    // If no browser opens, the player is shown the full address to enter by hand.
    if (!engine::openUrl(address + query)) tell(tr("noBrowser") + "\n" + address + query);
  } else if (const Value& document = strings["documents"][id]) {
    main::interface->open("document", Value::record({{"document", document}}));
  } else {
    tell(tr("noData"));
  }
}

// The server has to be made before the next step, which fills its config.
static const StartAction made("3%", "server", [](StartPause) { main::server.make(); });
static const StartAction filled("3%", "server.config", [](StartPause) { main::server->config.init(); });

}  // namespace vastel
