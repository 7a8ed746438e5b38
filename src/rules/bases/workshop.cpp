/*
 * Turns a workshop's crafting, repair and upgrade offers into action records, which the craft code
 * then checks and carries out. Fixed data comes from the service record, while the current level
 * and base live in the info object. List methods return rows that hold a price, an access verdict
 * and an event together, so a screen can show an offer before anything is paid. An upgrade runs
 * its own event here and raises the stored level only after that succeeds.
 */
#include "rules/bases/workshop.h"

#include <algorithm>

#include "base/helpers.h"
#include "base/text.h"
#include "rules/bases/npc.h"
#include "rules/craft/craft_master.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/survivor/game.h"
#include "services/sound/sound.h"

namespace vastel {

namespace {

constexpr double kUnpriced = 999999, kUnpricedItem = 999;  // the worth of what nobody gave one
constexpr double kUpgradeSeconds = 14400, kRepairMinutes = 60;
constexpr double kLeastWear = 2;  // below it there is nothing to mend

// Each material is copied before its third field is set, because the lists belong to catalogue
// records that later calls read again.
Value usedUp(const Value& materials) {
  Value need = Value::table();
  for (const Value& material : materials.items()) need.push(material.copy().set(3, true));
  return need;
}

}  // namespace

Value Workshops::init(Value record) {
  int position = 0;
  // Steps are numbered from 1 in list order, so step n leads from level n to level n + 1.
  for (Value step : record["levelList"].items())
    inheritance3(step.set("id", ++position), templates.table[step["template"]]);
  if (record["buttonTextId"]) record.set("buttonText", strings.get(record["buttonTextId"].path()));
  return Registry::init(record);
}

// Level 1 is also what getLevel falls back on when no level is stored.
Value Workshops::newInfoObj(const Value& service, const Value& base) const {
  return ServiceCatalogue::newInfoObj(service, base).set("level", 1);
}

Workshop::Workshop(Key workshopId) : Service(main::workshop->table[workshopId], "workshopTable") {}

bool Workshop::checkAccess(const Value& baseObj) const {
  const Value base = baseObj ? baseObj : getBaseNpc().record;
  // One that several bases list stands in one of them at a time.
  if (const Value home = getObjInfo()["baseId"]; home && home != base["id"]) return false;
  // Only an entry that has both this id and an eventForAccess decides. A workshop the base doesn't
  // list, or lists without such an event, is let through.
  for (const Value& entry : base["workshopList"].items())
    if (entry["eventForAccess"] && Key(entry["id"]) == id())
      return main::craft->check({.event = entry["eventForAccess"]}).isAllowed;
  return true;
}

void Workshop::setBaseNpc(Key baseId) {
  // An id that getBase doesn't find is not stored, since checkAccess would then refuse every other
  // base.
  if (Value info = getObjInfo(); info && main::baseNpc->getBase(baseId)) info.set("baseId", baseId);
}

Value Workshop::getNpcObj() const {
  return record["npcId"] ? main::npc->get(record["npcId"]) : getBaseNpc().getServiceNpcObj("workshopNpcId");
}

Value Workshop::getBaseNpcAreaObj() const { return getBaseNpc().getAreaObj(); }

// The stored level is capped: with three steps, a stored 5 reads as 4.
int Workshop::getLevel() const { return std::min(getObjInfo()["level"].whole(1), getLevelMax()); }
// Steps lie between levels, so three steps make four levels.
int Workshop::getLevelMax() const { return record["levelList"].length() + 1; }
const Value& Workshop::getLevelObj(int level) const { return record["levelList"][level]; }

// A step without a worth is priced as if worth 999999, not given away, and no step costs less than
// 1.
double Workshop::getLevelPrice(int level) const {
  return std::max(priceOf(getLevelObj(level)["itemWorth"].number(kUnpriced)), 1.0);
}

// Empty when no step leads on from this level. Besides taking the fee and materials, the event
// adds 14400 to `seconds`, which is four hours.
Value Workshop::getUpgradeEvent(int level) const {
  const Value& step = getLevelObj(level);
  if (!step) return {};
  return Value::record({{"needCurrency", asNeed(getLevelPrice(level))},
                        {"need", usedUp(step["need"])},
                        {"setState", Value::list({Value::list({"seconds", kUpgradeSeconds, "+"})})}});
}

// At the top level there is no step, and the refusal carries no reason text.
Access Workshop::checkAccessUpgrade() const {
  const Value& step = getLevelObj(getLevel());
  return step ? checkReputation(step["reputationLevel"].whole(1)) : Access{.isAllowed = false};
}

Access Workshop::checkUpgrade() const { return main::craft->check({.event = getUpgradeEvent(getLevel())}); }

// Reputation is not tested here; ask checkAccessUpgrade first. The level is raised only once the
// event has run, and the save comes last so that payment and new level are stored together.
bool Workshop::ubgrade() {
  Value info = getObjInfo();
  const int level = getLevel();
  if (!info || !main::craft->run({.event = getUpgradeEvent(level), .notInventoryCheck = true})) return false;
  info.set("level", level + 1);
  main::inventory->afterAction();
  if (main::sound) main::sound->run(Value::record({{"id", "base_upgrade"}}));
  main::game->save();
  return true;
}

Access Workshop::checkLevel(int level) const {
  return getLevel() >= level ? Access() : Access{false, tr("needWorkshopLevel", {{"num", level}})};
}

// What the workshop's own entry says of a product holds over what the product says.
WorkshopRow Workshop::craftRow(const Value& product, const Value& entry) const {
  const auto field = [&](Key key) -> const Value& { return entry[key] ? entry[key] : product[key]; };
  // Taken whole from one side: an entry with its own item replaces both the id and the quantity.
  const Value& item = field("item");
  WorkshopRow row{.id = product["id"],
                  .itemId = item[1],
                  .price = priceOf(std::max(field("itemWorth").number(kUnpriced), 1.0)),
                  .workshopLevel = field("workshopLevel").whole(1),
                  .access = checkReputation(field("reputationLevel").whole(1)),
                  .quantityAll = item[2].number(1)};
  // Level is asked only when reputation suffices, so a refusal over reputation is the one shown.
  // repairRow asks in the opposite order.
  if (row.access) row.access = checkLevel(row.workshopLevel);
  row.eventObj = Value::record({{"needCurrency", asNeed(row.price)},
                                {"need", usedUp(field("need"))},
                                {"give", Value::list({item.copy().set(3, 0)})},
                                {"isWorkshopCraft", true},
                                {"isCraftMult", true},
                                {"spendTime", field("spendTime")},
                                {"sound", field("sound")}});
  return row;
}

// An entry with an unknown product or a failed check is left out, while one short of reputation or
// level is still listed, with the refusal in its access.
std::vector<WorkshopRow> Workshop::getProductCraftList() const {
  std::vector<WorkshopRow> rows;
  for (const Value& entry : record["craftList"].items())
    // An entry's `need` are its materials, and no condition for showing it.
    if (const Value& product = main::productCraft->table[entry["id"]];
        product && main::craft->check({.event = entry, .notCheckNeed = true}))
      rows.push_back(craftRow(product, entry));
  return rows;
}

std::vector<Value> Workshop::getProductObjList() const {
  std::vector<Value> products;
  for (const auto& [productId, product] : main::productRepair->getAll())
    if (main::itemlist->get(product["item"][1])) products.push_back(product);
  return products;
}

// The product's own worth goes before the item's. With a worth of 200, a multiplier of 0.5 and
// wear of 30, the work is worth 200 * 0.5 * 30 / 100 = 30, which repairMinWorth may raise before
// it becomes a price.
double Workshop::getRepairPrice(const Value& product, double wear) const {
  const Value itemWorth = main::itemlist->getWorth(main::itemlist->get(product["item"][1]));
  const double worth = product["itemWorth"].number(itemWorth.number(kUnpricedItem));
  const double work = worth * setting("workshopRepairMult").number(1) * wear / 100;
  return std::max(priceOf(std::max(work, setting("repairMinWorth").number())), 1.0);
}

WorkshopRow Workshop::repairRow(const Value& product, const Value& stack) const {
  const double wear = Inventory::getInfoDepreciation(stack).number();
  WorkshopRow row{.id = product["id"],
                  .itemId = product["item"][1],
                  .price = getRepairPrice(product, wear),
                  .workshopLevel = product["workshopLevel"].whole(1),
                  .itemInfo = stack,
                  .depreciation = wear};
  row.access = checkLevel(row.workshopLevel);
  if (row.access) row.access = checkReputation(product["reputationLevel"].whole(1));
  // The event takes off 100 whatever the wear is; only the price follows the real wear.
  row.eventObj = Value::record({{"depreciation", -100},
                                {"needCurrency", asNeed(row.price)},
                                {"spendTime", kRepairMinutes},
                                {"name", tr("repairItem")}});
  return row;
}

std::vector<WorkshopRow> Workshop::getProductRepairList() const {
  std::vector<WorkshopRow> rows;
  for (const Value& product : getProductObjList())
    if (const Value stack = main::inventory->getItem(product["item"][1]).info;
        Inventory::getInfoQuantity(stack) >= 1)
      rows.push_back(repairRow(product, stack));
  return rows;
}

// Wear of 1.9 is refused, while 2 goes on to the balance. Level and reputation are in the row's
// access and are not looked at here.
Access Workshop::checkRepair(const WorkshopRow& row) const {
  if (row.depreciation < kLeastWear) return {false, tr("console.notRepair")};
  return covers(getBalance(), row.price);
}

void Workshop::repair(const WorkshopRow& row) {
  main::craftMaster->start(
      {.event = row.eventObj, .id = row.itemId, .eventName = "repair", .itemInfo = row.itemInfo});
}

}  // namespace vastel
