// What a base offers, and what is renewed when the survivor comes or pays.
#include <algorithm>
#include <cmath>

#include "base/helpers.h"
#include "base/text.h"
#include "rules/account/analytics.h"
#include "rules/account/multiplayer.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/account/trackers.h"
#include "rules/bases/base_npc.h"
#include "rules/bases/job_board.h"
#include "rules/bases/nurse.h"
#include "rules/bases/trade.h"
#include "rules/bases/train.h"
#include "rules/bases/wheel_of_fortune.h"
#include "rules/bases/workshop.h"
#include "rules/craft/deed.h"
#include "rules/items/amount.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

namespace vastel {

namespace {

constexpr double kDay = 86400, kLeastResetPrice = 5;

const Value& visitSetting(Key key) { return main::baseNpc->config.get(key); }

// Those of the entries, ids or records with one, that a catalogue knows.
std::vector<Value> recordsOf(const Value& entries, const Registry& catalogue) {
  // Keeps the order of the entries, which matters because several callers use only the first
  // record. Unknown ids drop out silently.
  std::vector<Value> records;
  for (const Value& entry : entries.items())
    if (const Value& record = catalogue.table[idOf(entry)]) records.push_back(record);
  return records;
}

// The survivor gets to know those whom he hasn't met.
void meet(const Base& base, const std::vector<Value>& services, const ServiceCatalogue& catalogue,
          Key savedIn) {
  // Only those without a saved record get one; writing it again would wipe what is stored there,
  // such as a trader's purchases.
  for (const Value& service : services)
    if (!main::character->get(savedIn, service["id"]))
      main::character->edit({savedIn, service["id"]}, catalogue.newInfoObj(service, base.record));
}

// Once in each period of the server's day, at the first visit in it.
template <class Dealer>
void restock(Value info, const std::vector<Value>& dealers, Key stamp, Key periodKey) {
  // Has to come before the next line, which dereferences the server's time.
  if (!BaseNpc::checkUpdateBase()) return;
  const double now = *main::multiplayer->getTime(), period = visitSetting(periodKey).number(1);
  if (isLasting(info[stamp], period, now)) return;
  // The stamp is the start of the current period and not the moment of the visit. With a period of
  // 21600 s, a visit 30000 s into the day is stamped at 21600, so the next restock is due at 43200
  // however late he came.
  info.set(stamp, now - std::fmod(std::fmod(now, kDay), period));
  for (const Value& dealer : dealers) {
    // Forgets the paid resets, which brings getResetPrice back to the first price in its list.
    info.set("resetCount", {});
    // Dealer is the template's parameter here, Trader or Buyer, and hides the class of that name.
    Dealer(dealer["id"]).reset();
  }
}

}  // namespace

std::vector<Value> Base::getTraderObjList() const { return recordsOf(record["traderList"], *main::trader); }
std::vector<Value> Base::getBuyerObjList() const { return recordsOf(record["buyerList"], *main::buyer); }
std::vector<Value> Base::getNurseObjList() const { return recordsOf(record["nurseList"], *main::nurse); }
std::vector<Value> Base::getTrainObjList() const { return recordsOf(record["trainList"], *main::train); }
std::vector<Value> Base::getWheelOfFortuneList() const {
  return recordsOf(record["wheelOfFortuneList"], *main::wheelOfFortune);
}

// Closed workshops are left out here, so they get no button and updateWorkshopList doesn't make
// them known until they open.
std::vector<Value> Base::getWorkshopObjList() const {
  std::vector<Value> workshops = recordsOf(record["workshopList"], *main::workshop);
  std::erase_if(workshops,
                [&](const Value& workshop) { return !Workshop(workshop["id"]).checkAccess(record); });
  return workshops;
}

// The order of the pushes is the order of the list. Each workshop gets an entry of its own with
// its image and text, while the other kinds of service are shown by their first record only.
std::vector<BaseService> Base::getServiceList() const {
  std::vector<BaseService> services;
  if (!record["notBarQuest"]) services.push_back({"bar_quest"});
  services.push_back({"people"});
  for (const Value& workshop : getWorkshopObjList())
    services.push_back({.buttonId = "workshop",
                        .obj = workshop,
                        .image = workshop["buttonImage"].text("base_master"),
                        .text = std::string(workshop["buttonText"].text(tr("npc.default.name.2")))});
  const auto add = [&](Key buttonId, const std::vector<Value>& records) {
    if (!records.empty()) services.push_back({buttonId, records.front()});
  };
  add("nurse", getNurseObjList());
  add("trader", getTraderObjList());
  add("buyer", getBuyerObjList());
  add("train", getTrainObjList());
  add("wheel_of_fortune", getWheelOfFortuneList());
  return services;
}

void Base::updateTraderList() const {
  if (!getObjInfo()) return;
  // Must precede the restock: a trader's reset changes nothing as long as he has no saved record.
  meet(*this, getTraderObjList(), *main::trader, "traderTable");
  restock<Trader>(getObjInfo(), getTraderObjList(), "timeTrader", "timeTraderUpdate");
}

// Runs like the traders' update but on a stamp and a period of its own, so the two can fall due at
// different times.
void Base::updateBuyerList() const {
  if (!getObjInfo()) return;
  meet(*this, getBuyerObjList(), *main::buyer, "buyerTable");
  restock<Buyer>(getObjInfo(), getBuyerObjList(), "timeBuyer", "timeBuyerUpdate");
}

void Base::updateWorkshopList() const {
  if (getObjInfo()) meet(*this, getWorkshopObjList(), *main::workshop, "workshopTable");
}

// The longer wait of the first trader and the first buyer. A kind that the base lacks counts as 0,
// so a base with neither has nothing to wait for.
double Base::getRestockTimeLeft() const {
  const std::vector<Value> traders = getTraderObjList(), buyers = getBuyerObjList();
  return std::max({traders.empty() ? 0 : Trader(traders[0]["id"]).getRestockTimeLeft(),
                   buyers.empty() ? 0 : Buyer(buyers[0]["id"]).getRestockTimeLeft(), 0.0});
}

double Base::getRestockProgress() const {
  const double period =
      std::max({visitSetting("timeTraderUpdate").number(), visitSetting("timeBuyerUpdate").number(), 1.0});
  return std::clamp(1 - getRestockTimeLeft() / period, 0.0, 1.0);
}

double Base::getResetPrice() const {
  const Value& prices = visitSetting("baseResetPrice");
  // Lists count from 1, so no resets yet gives the first price. Past the end the last price stays:
  // with 3 prices, 5 resets still give the third.
  return prices[std::min(getObjInfo()["resetCount"].whole() + 1, prices.length())].number();
}

// Caps are checked before the server, so someone who lacks both is told of the caps. With a price
// of 8 and 6 caps in hand, 2 are reported missing.
RenewalAccess Base::checkReset() const {
  const double missing = std::max(getResetPrice(), kLeastResetPrice) - main::profile->getCaps();
  if (missing > 0) return {{false, action::needed(getCountedName("caps", missing))}, RenewalAccess::noCaps};
  if (!BaseNpc::checkUpdateBase()) return {{false, tr("baseUpdateNeedInternet")}, RenewalAccess::noServer};
  return {};
}

// Doesn't ask checkReset itself; the caller has to do so before the caps are spent.
void Base::reset() const {
  Value info = getObjInfo();
  if (!info) return;
  // Report and price are taken before anything changes. Afterwards the sold-out goods and the
  // buyer's remaining money would be gone from the report, and the raised count would give the
  // next price.
  const Value report = getResetAnalyticsData();
  const double price = getResetPrice();
  main::profile->spendCaps(price);
  main::profile->edit("resetCapsAll", price, "+");
  info.edit({"resetCount"}, 1, "+");
  // A separate count for each base, which a restock leaves alone while it clears resetCount.
  main::character->edit({"baseResetTable", id()}, 1, "+");
  for (const Value& buyer : getBuyerObjList()) Buyer(buyer["id"]).reset();
  for (const Value& trader : getTraderObjList()) Trader(trader["id"]).reset();
  JobBoard(*this).resetQuestAll();
  // The caps are in the profile and the renewed goods in the game, so both are saved before the
  // reset is reported.
  main::game->saveNow();
  main::profile->saveNow();
  main::analytics->resetBaseNpc(report);
  for (const EventTracker* tracker : trackers()) tracker->logGamePurchase("base_npc_refresh");
}

// Describes the base as it stands, so it has to be called before a reset. Only the first trader
// and the first buyer are looked at.
Value Base::getResetAnalyticsData() const {
  const std::vector<Value> traders = getTraderObjList(), buyers = getBuyerObjList();
  Value data =
      Value::record({{"base_id", id()},
                     {"refresh_price", getResetPrice()},
                     {"quests_left", getObjInfo()["questList"].length()},
                     {"vendor_currency_left", buyers.empty() ? 0 : Buyer(buyers[0]["id"]).getCurrency()}});
  if (traders.empty()) return data;
  // Numbers the sold-out items from 1, as trader_item_id1, trader_item_id2 and so on.
  int number = 0;
  for (const Key itemId : Trader(traders[0]["id"]).getSoldItemList())
    data.set("trader_item_id" + std::to_string(++number), itemId);
  return data;
}

bool BaseNpc::checkUpdateBase() { return main::multiplayer->getTime() && main::server->get("access"); }

void BaseNpc::updateObj(const Base& base) const {
  if (!base) return;
  // Makes the saved record first, since the updates of traders, buyers and workshops return at
  // once without one.
  Value info = base.makeObjInfo();
  if (info["questList"][1].isText()) info.set("questList", Value::table());  // old saves kept bare ids
  JobBoard(base).updateQuestList();
  base.updateTraderList();
  base.updateBuyerList();
  base.updateWorkshopList();
}

void BaseNpc::open(Key baseId) const {
  const Base base = getBase(baseId);
  if (!base) return;
  main::quest->verifyQuestAll();  // who comes by train or is carried here is paid too
  // Comes before the screen is opened, so that it shows the renewed quests and goods.
  updateObj(base);
  main::interface->openCategory(Value::record({{"id", "base_npc"}, {"baseObj", base.record}}), "droplist");
}

}  // namespace vastel
