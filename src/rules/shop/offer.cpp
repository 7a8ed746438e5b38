/*
 * Runs the life of a personal offer on the current character's table. initAll fills the registries
 * from content; checkAvailable decides whether an offer may start, and add turns it into an `info`
 * that runs at once or waits for a place. tick10 measures the time passed and skipAll takes it
 * from the running offers and the cooldowns. An offer that runs out or is bought ends in complete,
 * which writes its cooldown, count and next price tier and may add a follow-up, closing the
 * circle.
 */
#include "rules/shop/offer.h"

#include <algorithm>
#include <ctime>

#include "base/constants.h"
#include "base/content.h"
#include "base/helpers.h"
#include "base/start_action.h"
#include "rules/account/analytics.h"
#include "rules/account/server.h"
#include "rules/account/trackers.h"
#include "rules/craft/craft.h"
#include "rules/items/itemlist.h"
#include "rules/season/season_event.h"
#include "rules/shop/shop.h"
#include "rules/survivor/character.h"

namespace vastel {

namespace {

constexpr double kDuration = 86400, kTestDuration = 600;
constexpr int kHistory = 50;

// Looked up at each call instead of being kept, so it follows a change of character.
Value& record() { return main::character->table; }

// Of {year, month, day, hour, min, sec} in the device's zone; a day alone means its noon.
double momentOf(const Value& date) {
  // std::tm counts years from 1900 and months from 0: {2024, 3, 1} becomes 124, 2 and 1, at 12:00.
  // With `tm_isdst` at -1, mktime itself finds out whether summer time applies.
  std::tm time{};
  time.tm_year = date["year"].whole() - 1900, time.tm_mon = date["month"].whole() - 1;
  time.tm_mday = date["day"].whole(), time.tm_hour = date["hour"].whole(12);
  time.tm_min = date["min"].whole(), time.tm_sec = date["sec"].whole(), time.tm_isdst = -1;
  return static_cast<double>(std::mktime(&time));
}

bool isWithinDates(const Value& dates) {
  const double now = main::server->getOfflineTime();
  // Either end may be missing and is then open. A last day written without an hour closes at its
  // noon.
  return (!dates[1] || now >= momentOf(dates[1])) && (!dates[2] || now <= momentOf(dates[2]));
}

bool isRested(const Value& offer) {
  const Value& limit = offer["limit"];
  // With a limit of 3, counts of 0 to 2 pass. No entry in the cooldown table means that the offer
  // is rested, as skipAll drops those that have run out.
  return record().get("offerCooldownTable", offer["id"]).number() <= 0 &&
         (!limit || record().get("offerCountTable", offer["id"]).number() < limit.number());
}

// Gives back a reference to one of its arguments. When that is a temporary, the result has to be
// copied or read within the same expression, as newInfoObj does.
const Value& firstOf(const Value& own, const Value& other) { return own ? own : other; }

void remove(const Value& info) {
  const Value held = record().sub("offerList");
  while (const int position = getPosFromObjList(held, info["id"])) held.tableOrNull()->removeAt(position);
}

void addHistoryOffer(Value info) {
  Value history = record().sub("offerCompleteList");
  // The two texts are taken out of the info itself, not out of a copy, so whoever uses it after
  // this call no longer finds them.
  history.push(info.set("nameId", {}).set("textId", {}));
  while (history.length() > kHistory) history.tableOrNull()->removeAt(1);
}

}  // namespace

Offers::Offers() : Registry("offer"), item(config) {
  defaults = Value::record({{"duration", TEST_BUILD ? kTestDuration : kDuration},
                            {"imageFile", "offer_stash"},
                            {"imagePath", "image/shop/offer/default_image.jpg"},
                            {"maskFile", "offer_stash_mask"},
                            {"maskPath", "image/shop/offer/default_image.jpg"},
                            {"bgImageFile", "offer_stash"},
                            {"bgImagePath", "image/shop/offer_small/default_image.jpg"},
                            {"iconFile", "offer_icon7"},
                            {"iconPath", "image/shop/warning/default_image.png"}});
}

void Offers::initAll() {
  config = content("shop/offer_config");
  for (Value piece : content("shop/offer_item_list").copy().items()) {
    // A price in the content wins. Otherwise it follows from the worth: 40 at 0.5 cents each gives
    // 20. `config` must be loaded by now.
    if (!piece["cents"])
      piece.set("cents", main::itemlist->getWorth(main::itemlist->get(piece["id"])).number() *
                             config["centsPerWorth"].number());
    item.init(piece);
  }
  const Value offers = content("shop/offer_list").copy();
  // The offers join the templates, so an offer or a tier can be built on another offer as well as
  // on a pure template.
  const Value templates = combine2(content("shop/offer_template_list").copy(), {offers});
  tier.initList(fromTemplates(content("shop/offer_tier_list").copy(), templates));
  for (Value offer : fromTemplates(offers, templates).items()) {
    // Settled before init, while a missing field still shows, because `defaults` has a background
    // of its own.
    if (!offer["bgImageFile"]) offer.set("bgImageFile", offer["imageFile"]);
    // A condition without an operator in its third place asks for at least the given amount.
    for (Value condition : offer["need"].items())
      if (!condition[3]) condition.set(3, ">=");
    init(offer);
  }
}

// ---- Starting

bool Offers::checkAvailable(const Value& offer, bool notHaveObj) const {
  if (!offer || !checkOfferLevel(offer["level"]) || !isRested(offer)) return false;
  if (offer["needSeason"] && !main::seasonEvent->getSeasonInfo(offer.get("needSeason", 1))) return false;
  if (!main::shop->checkNeed(offer["need"])) return false;
  if (const Value& items = offer["needAnywhere"];
      items && !main::craft->check({.event = Value::record({{"needAnywhere", items}})}))
    return false;
  return isWithinDates(offer["needDateStart"]) &&
         (!notHaveObj || getHaveInfoList({.offerId = offer["id"]}).empty());
}

Value Offers::firstAvailable(const Value& offerIds) const {
  for (const Value& offerId : offerIds.items())
    if (checkAvailable(table[offerId], true)) return table[offerId];
  return {};
}

// Empty fields of the search let everything through, and the rest must all match. The last test
// drops important offers under `notImportant` and ordinary ones under `isImportant`; with neither
// flag both kinds stay. The vector is the caller's own, but its infos are those of the game: a
// change to one is a change to the save.
std::vector<Value> Offers::getHaveInfoList(const OfferSearch& search) const {
  std::vector<Value> held = record()["offerList"].items();
  std::erase_if(held, [&](const Value& info) {
    return (!search.category.isNone() && Key(info["category"]) != search.category) ||
           (!search.offerId.isNone() && Key(info["objId"]) != search.offerId) ||
           (search.isRun && !info["isRun"]) ||
           (info["isImportant"] ? search.notImportant : search.isImportant);
  });
  return held;
}

bool Offers::checkOfferInfo(const Value& info) const {
  return info["id"] && getPosFromObjList(record()["offerList"], info["id"]);
}

double Offers::getWaitingTime(const Value& offer) const {
  const bool isImportant = static_cast<bool>(offer["isImportant"]);
  // Each place starts at 0 and each held offer is queued on the one that frees first. With two
  // places and offers of 100, 50 and 30 seconds, they end at 100 and 80, so the answer is 80. At
  // least one place is needed, or min_element would have nothing to point to.
  std::vector<double> places(isImportant ? 1 : std::max(config["offerLimit"].whole(), 1));
  for (const Value& info :
       getHaveInfoList({.category = "main", .isImportant = isImportant, .notImportant = !isImportant}))
    *std::min_element(places.begin(), places.end()) += info["delay"].number() + info["duration"].number();
  return *std::min_element(places.begin(), places.end());
}

void Offers::add(const Value& offer) {
  if (getWaitingTime(offer) < offer["waitingTime"].number()) return;
  // An important offer may use extra places: with limits of 2 and 1, a third offer runs at once
  // only if it is important. Otherwise it is stored as waiting.
  const double places =
      config["offerLimit"].number() + (offer["isImportant"] ? config["offerImportantLimit"].number() : 0);
  const bool isRun =
      static_cast<double>(getHaveInfoList({.category = "main", .isRun = true}).size()) < places;
  run(newInfoObj(offer, tier.table[offer["tierId"]], "main"), isRun);
  main::myTracker->offerStart(offer["id"]);
}

Value Offers::newInfoObj(const Value& offer, const Value& tierObj, Key category) const {
  // The counter is raised first, so at 7 the new id is "o_8". What the offer says itself wins over
  // its tier, and the fields below are copied because the info's duration and delay are counted
  // down later.
  record().edit({"offerObjId"}, 1, "+");
  Value info = Value::record({{"id", "o_" + record()["offerObjId"].str()},
                              {"objId", offer["id"]},
                              {"tierId", firstOf(tierObj["id"], offer["tierId"])},
                              {"category", category},
                              {"discount", firstOf(offer["discount"], tierObj["discount"]).number()},
                              {"inappId", firstOf(offer["inappId"], tierObj["inappId"])},
                              {"timeAdd", main::server->getOfflineTime()}});
  for (const Key field :
       {"isGenerate", "duration", "delay", "itemList", "isImportant", "isOpenUI", "notAddMail"})
    info.set(field, offer[field].copy());
  for (const auto& [field, text] : {std::pair<Key, Key>("nameId", "name"), {"textId", "text"}})
    info.set(field,
             firstOf(firstOf(offer[field], tierObj[field]), Value::list({"offer_stash", text})).copy());
  return info;
}

void Offers::run(Value info, bool isRun) const {
  if (isRun) info.set("isRun", true).set("timeRun", main::server->getOfflineTime());
  // Remembered even when the offer has to wait. OfferTiers::getCurrent starts from this tier.
  if (info["tierId"]) record().set("offerTierId", info["tierId"]);
  record().sub("offerList").push(info);
}

// ---- The clock

void Offers::tick10() {
  const auto now = static_cast<double>(engine::epochSeconds());
  // Time away counts in one step: from 1000 to 1600 is 600 seconds. The first tick, or a clock
  // that was set back, counts as 1.
  const double elapsed = std::max(now - record()["offerTime"].number(now), 1.0);
  record().set("offerTime", now);
  skipAll(elapsed);
  afterTick();
}

void Offers::startWaiting() const {
  auto running = static_cast<int>(getHaveInfoList({.category = "main", .isRun = true}).size());
  auto important =
      static_cast<int>(getHaveInfoList({.category = "main", .isRun = true, .isImportant = true}).size());
  for (Value info : getHaveInfoList()) {
    // Important offers look only at their own limit, but they also raise `running` and so use up
    // room for ordinary ones. Earlier entries of the list are served first.
    const bool isFree = info["isImportant"] ? important < config["offerImportantLimit"].whole()
                                            : running < config["offerLimit"].whole();
    if (info["isRun"] || !isFree) continue;
    info.set("isRun", true);
    ++running;
    if (info["isImportant"]) ++important;
  }
}

void Offers::skipAll(double seconds) {
  startWaiting();
  // A list of its own, because complete removes from the held offers and may add a follow-up,
  // which is then not counted down in this pass.
  const std::vector<Value> running = getHaveInfoList({.isRun = true});
  for (size_t at = running.size(); at-- > 0;) {
    Value info = running[at];
    if (info["delay"]) info.set("delay", std::max(info["delay"].number() - seconds, 0.0));
    // The duration stands still while a delay is left. The step that ends the delay is taken in
    // full: delay 5, duration 100 and 10 seconds leave 0 and 90.
    if (info["delay"].number() == 0) info.edit({"duration"}, seconds, "-");
    if (info["duration"].number() <= 0) complete(info);
  }
  if (record()["offerCooldownTable"].count() == 0) return;
  // Built anew rather than erased from while it is walked. After 60 seconds a cooldown of 100
  // becomes 40, and one of 60 disappears.
  Value cooldowns = Value::table();
  for (const auto& [offerId, left] : record()["offerCooldownTable"])
    if (left.number() > seconds) cooldowns.set(offerId, left.number() - seconds);
  record().set("offerCooldownTable", cooldowns);
}

// ---- Ending

void Offers::complete(Value info, bool isBuyed, const Value& transaction) {
  // An offer ends once, whether by sale or by time; the mark set below stops a second call from
  // counting it again.
  if (!info || info["isComplete"]) return;
  const Value played = record()["timeInGame"].number(), offer = table[info["objId"]];
  info.set("isBuyed", isBuyed)
      .set("isComplete", true)
      .set("timeComplete", engine::epochSeconds())
      .set("timeGameComplete", played);
  record().set("timeGameOfferComplete", played);
  if (offer["cooldown"]) record().edit({"offerCooldownTable", offer["id"]}, offer["cooldown"]);
  // Under `isBuyLimit` only sales use up the limit; without it, running out counts too.
  if (offer["limit"] && (isBuyed || !offer["isBuyLimit"]))
    record().edit({"offerCountTable", offer["id"]}, 1, "+");
  // Cooldown and count are written and the place is freed before the follow-up is tried, as
  // checkAvailable and add read all of these.
  remove(info);
  generated_.erase(info["id"]);
  // A sale moves the player to `tierUp`, running out to `tierDown`. Where the tier names none, the
  // remembered one stays.
  if (const Value& next = tier.table[info["tierId"]][isBuyed ? Key("tierUp") : Key("tierDown")])
    record().set("offerTierId", next);
  const Value followUp = table[config["offerTable"][offer["id"]][isBuyed ? Key("buy") : Key("complete")]];
  if (checkAvailable(followUp)) add(followUp);
  addHistoryOffer(info);
  main::analytics->offerComplete(offer, info, transaction);
}

void Offers::verifyAll() {
  generated_.clear();
  // Offers that were put together have no record in the table by nature, so a missing one condemns
  // only those that are written down.
  for (const Value& info : getHaveInfoList())
    if (!info["isGenerate"] && !table[info["objId"]]) remove(info);
}

static const StartAction offerMade("40%", "offer", [](StartPause) { main::offer.make(); });
// Has to follow the action above, since it calls into the object that make() puts in the slot.
static const StartAction offerFilled("45%", "offer.initAll", [](StartPause) { main::offer->initAll(); });

}  // namespace vastel
