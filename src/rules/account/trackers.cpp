/*
 * Turns game events into named records and hands them to two tracking services, attribution and
 * tracker, through one engine interface. The EventTracker methods only build the fields; the
 * logEvent of each service then checks the platform and the permission to report, adds the common
 * payload and sends. The start steps at the end make the trackers early but start them only after
 * the server config, which holds their keys, and after the tracking permission has been asked for
 * on iOS. Install and launch links travel the other way, from the service to the game.
 */
#include "rules/account/trackers.h"

#include <cmath>

#include "base/constants.h"
#include "base/helpers.h"
#include "engine/device.h"
#include "engine/services.h"
#include "rules/account/analytics.h"
#include "rules/account/server.h"
#include "rules/items/itemlist.h"
#include "rules/shop/inapp.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

namespace vastel {

namespace {

constexpr const char *kAttribution = "attribution", *kTracker = "tracker";

engine::Tracker& service() { return *engine::services().tracker; }
// Each call into a service is preceded by one of these tests, so a build without the service does
// nothing. The tracker's is the narrower: Android only, and no test builds.
bool hasAttribution() { return !HUAWEI && !WINDOWS && !GOOGLE_PC; }
bool hasTracker() { return ANDROID && !HUAWEI && !GOOGLE_PC && !TEST_BUILD; }

// The service gives an empty string when it has no id; that becomes an empty value, which callers
// can test.
Value instanceOf(const char* name) {
  const std::string id = service().instanceId(name);
  return id.empty() ? Value() : Value(id);
}

// An entry is {item id, amount}. With {a, 2}, {b, 5}, {c, 1} and the tag on a and c, the sum is 3.
double countTagged(const Value& entries, Key tag) {
  double sum = 0;
  for (const Value& entry : entries.items())
    if (checkTag(main::itemlist->get(entry[1]), tag)) sum += entry[2].number();
  return sum;
}

}  // namespace

void EventTracker::sessionStart(double start, double end, double duration) const {
  logEvent("session", Analytics::sessionFields(start, end, duration));
}

void EventTracker::enterToArea(const Value& areaId) const {
  logEvent("enter_location", Value::record({{"area_id", areaId}}));
}

// A free purchase gets an id of its own: "box" is reported as "box_free".
void EventTracker::logGamePurchase(const Value& purchaseId, bool isFree) const {
  logEvent("purchase_game", Value::record({{"purchase_id", purchaseId.str() + (isFree ? "_free" : "")}}));
}

void EventTracker::levelUp(int level) const {
  logEvent("level_up", Value::record({{"player_level", level}}));
}

void EventTracker::rewardAd(Key source) const {
  logEvent("ad_rewarded", Value::record({{"source", source}}));
}

// Steps count only in a player's first game, so a later replay does not blur the figures; test
// builds report them regardless.
void EventTracker::eventTutorial(const Value& stepId) const {
  if (TEST_BUILD || main::character->get("isFirstGame"))
    logEvent("tutorial", Value::record({{"step_id", stepId}}));
}

// The quest is part of the event's name and only the step is a field, so every quest is an event
// of its own.
void EventTracker::questStep(Key questId, int step) const {
  logEvent("quest_" + questId.text(), Value::record({{"step_num", step}}));
}

// `money` is a pair {currency id, amount}, counted from 1.
void EventTracker::logSeasonGiftCurrency(const Value& money) const {
  logEvent("season_currency_get", Value::record({{"currency_id", money[1]}, {"currency_value", money[2]}}));
}

void EventTracker::logSeasonItemLevelUp(const Value& season, int level) const {
  logEvent("season_level_up", Value::record({{"season_id", season["id"]}, {"season_level", level}}));
}

void EventTracker::logSeasonPerk(const Value& season, const Value& perk) const {
  logEvent("season_perk_get", Value::record({{"season_id", season["id"]}, {"season_perk_id", perk["id"]}}));
}

void Appsflyer::init() const {
  if (!hasAttribution()) return;
  const ServerConfig& config = main::server->config;
  // The service takes settings as text, hence str() on the flags. iOS is identified by its store
  // id, other platforms by the application id.
  service().start(kAttribution, {{"appID", IOS ? config.getSecret("appStoreId") : engine::device().appId},
                                 {"devKey", config.getSecret("attributionKey")},
                                 {"hasUserConsent", Value(main::analytics->checkGDPR()).str()},
                                 {"enableDebugLogging", Value(TEST_BUILD).str()}});
}

// A test build starts the service but reports no id.
Value Appsflyer::getAppsFlyerUID() const {
  return hasAttribution() && !TEST_BUILD ? instanceOf(kAttribution) : Value();
}

void Appsflyer::logEvent(std::string_view name, Value parameters) const {
  if (hasAttribution() && !name.empty() && parameters && Analytics::mayReport())
    Analytics::send(kAttribution, name, Analytics::addPayload(parameters));
}

// Without receipt and signature: they prove a payment, and the log is no place for them.
void Appsflyer::logPurchase(const Value& product, const Value& transaction) const {
  // A purchase is reported only when both the product and the transaction are known.
  if (!product || !transaction) return;
  Value fields = Value::record({{"currency", product["currencyCode"]}, {"price", product["currencyPrice"]}});
  if (IOS)
    fields.set("productId", product["productIdentifier"]).set("transactionId", transaction["identifier"]);
  logEvent("purchase", fields);
}

void MyTracker::init() const {
  if (!hasTracker()) return;
  // Automatic purchase tracking stays off, as logPurchase reports purchases itself.
  engine::Fields settings = {{"trackingLaunch", "true"}, {"autotrackingPurchase", "false"},
                             {"launchTimeout", "900"},   {"bufferingPeriod", "600"},
                             {"forcingPeriod", "900"},   {"trackingLocation", "true"}};
  // Added only when a number is known; a new player who is not signed in starts without one.
  if (const Value id = main::server->getOfflineUserId()) settings.emplace_back("customUserId", id.str());
  settings.emplace_back("key", main::server->config.getSecret("trackerKey"));
  service().start(kTracker, settings);
  setAttributionListener();
}

void MyTracker::forceSendAllEvents() const {
  if (hasTracker()) service().flush(kTracker);
}

void MyTracker::setAttributionListener() const {
  if (!hasTracker()) return;
  service().listenForInstall([](const std::string& link) {
    // The link can arrive at any moment, even with no game there; then it is dropped.
    if (main::game) main::game->addDeplink(link);
  });
}

Value MyTracker::getInstanceId() const { return hasTracker() ? instanceOf(kTracker) : Value(); }

void MyTracker::logEvent(std::string_view name, Value parameters) const {
  if (!hasTracker() || name.empty() || !parameters || !Analytics::mayReport()) return;
  // Works on a copy, because the fields are renamed below and the caller's record must stay as it
  // was.
  Value fields = Analytics::addPayload(parameters.copy());
  // This service expects the player's number as user_id. It is read before player_id is cleared;
  // the other order would lose it.
  fields.set("user_id", fields["player_id"]).set("player_id", {});
  // Levels are grouped by tens: 37 becomes 30, and 9 becomes 0.
  fields.set("player_level10", std::floor(fields["player_level"].number() / 10) * 10);
  Analytics::send(kTracker, name, fields);
}

void MyTracker::logPurchase(const Value& id, const Value& product, const Value& transaction,
                            const Value& type) const {
  // Goes out for every purchase, whatever its proof; a missing type is named "unknown".
  logEvent("purchase_real",
           Value::record({{"purchase_id", id}, {"purchase_type", type ? type : Value("unknown")}}));
  // The second event needs the shop's details and a complete proof of payment. Receipt and
  // signature are only tested here and not sent along.
  if (!main::inapp->checkInappRF() && product["skuDetails"] && transaction["receipt"] &&
      transaction["signature"])
    logEvent("purchase", Value::record({{"skuDetails", product["skuDetails"]}}));
}

// Sends directly instead of through logEvent, so the common payload is not added and the checks
// have to be repeated here. Each pair is {name in the report, counter in the statistics}.
void MyTracker::levelUp10Stats() const {
  if (!hasTracker() || !Analytics::mayReport()) return;
  const std::pair<Key, Key> names[] = {{"death_stat", "death_count"},
                                       {"quest_stat", "bar_quest_count"},
                                       {"miniloc_stat", "miniloc_count"},
                                       {"battle_win_stat", "win_enemy_count"},
                                       {"battle_lose_stat", "lose_enemy_count"},
                                       {"battle_escape_stat", "escape_enemy_count"},
                                       {"session_stat", "session_count"},
                                       {"real_time_stat", "real_time"}};
  const Value statistics = main::character->getStatisticsData();
  Value fields = Value::table();
  for (const auto& [field, counter] : names) fields.set(field, statistics[counter]);
  Analytics::send(kTracker, "levelup10_stats", fields);
}

void MyTracker::death(Key source) const {
  // A death without a named source is put down to survival.
  logEvent("death", Value::record({{"source", source.isNone() ? Key("survival") : source}}));
}

void MyTracker::offerStart(const Value& offerId) const {
  logEvent("start_offer", Value::record({{"offer_id", offerId}}));
}

void MyTracker::afterBattle(const Value& enemyObj, bool isWin) const {
  const Key table = isWin ? Key("analyticsEnemyWinTable") : Key("analyticsEnemyLoseTable");
  // The table maps a tag to a report. An enemy with several of the tags sends several events for
  // one battle.
  for (const auto& [tag, report] : main::analytics->config[table])
    if (checkTag(enemyObj, tag)) logEvent(report["id"].text(), Value::table());
}

void MyTracker::afterEventComplete(const Value& eventObj, const Value& responses) const {
  for (const auto& [tag, report] : main::analytics->config["analyticsEventComplete"]) {
    if (!checkTag(eventObj, tag)) continue;
    Value fields = Value::table();
    // A row is {field, key in responses, tag}: the field gets the total amount of the items with
    // that tag in that list of responses.
    for (const Value& row : report["paramItemList"].items())
      fields.set(row[1], countTagged(responses[row[2]], row[3]));
    logEvent(report["id"].text(), fields);
  }
}

// Empty where there is no tracker; startAppDeeplink passes even that on to the game.
std::string MyTracker::getIntent() const { return hasTracker() ? service().launchLink() : ""; }

void MyTracker::startAppDeeplink() const { handleDeeplink(getIntent()); }

void MyTracker::handleDeeplink(std::string_view link) const { main::game->addDeplink(link); }

// Asks the player only while nothing is decided; a decision already made is just read. The answer
// may come much later, so the callback finds the object through its slot and does nothing if that
// is empty.
void Att::init() {
  status_ = service().permission();
  if (status_ != "notDetermined") return;
  service().askPermission([](const std::string& status) {
    if (main::att) main::att->status_ = status;
  });
}

Value Att::getStatusId() const {
  // The place counts from 1 and is 0 for an unknown status, so "notDetermined" gives 0,
  // "authorized" gives 3 and anything else an empty value.
  const int place = indexOf2(Value::list({"notDetermined", "restricted", "denied", "authorized"}), status_);
  return place ? Value(place - 1) : Value();
}

Value AdvertisingId::getId() const {
  // Without consent the service is not even asked for the id.
  const std::string id = main::analytics->checkGDPR() ? service().advertisingId() : "";
  return id.empty() ? Value() : Value(id);
}

static const StartAction attribution("1%", "appsflyer", [](StartPause) { main::appsflyer.make(); });
static const StartAction tracker("1%", "myTracker", [](StartPause) { main::myTracker.make(); });
// Before the trackers start at 58%. The object is made on every platform, but only iOS has a
// permission to ask for.
static const StartAction asked("57%", "att.init", [](StartPause) {
  main::att.make();
  if (IOS) main::att->init();
});
static const StartAction attributing("58%", "appsflyer.init", [](StartPause) { main::appsflyer->init(); });
static const StartAction tracking("58%", "myTracker.init", [](StartPause) { main::myTracker->init(); });
// Elsewhere the slot stays empty, so whoever reads the id has to test the slot first.
static const StartAction identified("88%", "advertisingId", [](StartPause) {
  if (!HUAWEI && !WINDOWS && !GOOGLE_PC) main::advertisingId.make();
});
// Late, because handleDeeplink uses the game without a test and it must exist by then.
static const StartAction linked("95%", "myTracker.startAppDeeplink",
                                [](StartPause) { main::myTracker->startAppDeeplink(); });

}  // namespace vastel
