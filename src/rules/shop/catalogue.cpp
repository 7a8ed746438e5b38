/*
 * Loads the shop's goods, prepares their records for display and decides whether a set of
 * conditions is met. Records come from two content lists combined with shared templates, and init
 * adds the card details and completes the conditions before the base registry receives them. A
 * condition names a value; getValue reads it from the profile, the server clock, the level or the
 * character, and checkNeed compares it. Purchase figures are worked out anew from the profile's
 * purchase list whenever they are asked for.
 */
#include <algorithm>

#include "base/content.h"
#include "base/helpers.h"
#include "base/json.h"
#include "base/start_action.h"
#include "engine/log.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/craft/deed.h"
#include "rules/level/level.h"
#include "rules/shop/description.h"
#include "rules/shop/offer.h"
#include "rules/shop/shop.h"
#include "rules/survivor/character.h"
#include "services/storage/file.h"

namespace vastel {

namespace {

// Making is placed at 40% and filling at 42%, because the later steps reach the shop through the
// main::shop slot.
const StartAction steps[] = {
    {"40%", "shop", [](StartPause) { main::shop.make(); }},
    {"42%", "shop.initAll", [](StartPause) { main::shop->initAll(); }},
    {"43%", "shop.lootbox.initAll", [](StartPause) { main::shop->lootbox.initAll(); }},
};

constexpr std::pair<Key, Key> kEquipmentLevels[] = {{"armorLevel", "armor"},
                                                    {"weaponLevel", "weapon"},
                                                    {"transportLevel", "transport"},
                                                    {"breathLevel", "breath"}};

// The mean and the largest of what the player has paid in the store, in cents.
struct Spending {
  double average = 0, most = 0;
};
// Prices are looked up by purchase id, in the offer's tiers first and then among the goods. A
// purchase found in neither is left out of the count as well as the sum. With prices of 100 and
// 300 cents, the average goes from 100 to 200 and the largest ends at 300.
Spending spending() {
  Spending spent;
  double sum = 0, count = 0;
  for (const Value& purchase : main::profile->get("inappList").items()) {
    const Value tier = main::offer->tier.getObjByInappId(purchase["id"]);
    const Value goods = main::shop->getObjByInappId(purchase["id"]);
    if (!tier && !goods) continue;
    sum += (tier ? tier : goods)["cents"].number();
    spent.average = sum / ++count;
    spent.most = std::max(spent.most, tier["cents"].number(goods["cents"].number()));
  }
  return spent;
}

// Lists count from 1, so the entry at length() is the last. Without server time or purchases the
// result is empty; an entry without timeServer falls back to now and gives 0.
Value timeSincePurchase() {
  const Value& history = main::profile->get("inappList");
  const std::optional<double> now = main::server->getTime();
  if (!now || history.length() == 0) return {};
  return *now - history[history.length()]["timeServer"].number(*now);
}

}  // namespace

Shop::Shop() : Registry("shop_master") {
  defaults = Value::record({{"imagePath", "image/items/default_image.png"}});
  config.table = content("shop/shop_config");
}

// Lootboxes come first because init calls describeGoods, which may take a picture from the lootbox
// table.
void Shop::initAll() {
  lootbox.initAll();
  const Value templates = content("shop/shop_template_list");
  for (const char* list : {"shop/shop_list", "shop/shop_off_list"})
    initList(fromTemplates(joinedContent(list), templates));
}

Value Shop::init(Value record) {
  describeGoods(record);
  if (record["itemList"]) record.set("isPack", true);
  // A condition written without a sign means "at least": {"heroLevel", 10} becomes {"heroLevel",
  // 10, ">="}. The loop variable shares its table with the record, so the change stays there.
  for (Value condition : record["need"].items())
    if (!condition[3]) condition.set(3, ">=");
  return Registry::init(record);
}

bool Shop::checkObjList(const Value& filter) const {
  return ShopGoods(filter["obj"] ? filter["obj"] : table[filter["id"]])
      .isAvailable(static_cast<bool>(filter["notLimit"]));
}

Value Shop::getObjByInappId(Key inappId) const {
  // Without this check an empty id could match goods that have no inappId.
  if (inappId.isNone()) return {};
  for (const auto& [goodsId, goods] : table)
    if (Key(goods["inappId"]) == inappId) return goods;
  return {};
}

Value Shop::getValue(const Value& key) const {
  // A key may be a pair such as {"groupAB", test}, so this form is handled before the key is read
  // as a plain name.
  if (key[1] == Value("groupAB")) return getGroupAB(key[2]);
  const Key name(key);
  if (name == Key("heroLevel")) return main::level->getHeroValue("levelMax");
  if (name == Key("inappAverage")) return spending().average;
  if (name == Key("inappMax")) return spending().most;
  if (name == Key("inappLastTime")) return timeSincePurchase();
  for (const auto& [level, kind] : kEquipmentLevels)
    if (name == level) return main::character->get("equipLevelTable", kind);
  return {};
}

// A missing value is compared as 0, and "=" is accepted as "==". With isOr one condition is
// enough; an isOr without conditions goes to eachHolds instead, since any_of over nothing is
// false.
bool Shop::checkNeed(const Value& need) const {
  const auto holds = [this](const Value& condition) {
    const Value actual = getValue(condition[1]);
    const std::string_view sign = condition[3].text("==");
    return math2::operateComparison(actual ? actual : Value(0), condition[2], sign == "=" ? "==" : sign);
  };
  return need["isOr"] && need[1] ? std::ranges::any_of(need.items(), holds) : action::eachHolds(need, holds);
}

Value Shop::getGroupAB(Key test) const { return main::profile->get("groupShopAB")[test]; }

// A group is drawn only for tests that have none yet, so a player keeps the same group from then
// on. A draw of 50 gives "B", 51 gives "A".
void Shop::updateGroupAB() {
  for (const Value& test : config.get("groupTestList").items())
    if (!getGroupAB(test))
      main::profile->edit({"groupShopAB", test}, chance::rules.draw(100) <= 50 ? "B" : "A");
}

void Shop::exportObjList() const {
  Value rows = Value::table();
  for (const auto& [goodsId, goods] : table)
    if (goods["needCaps"])
      rows.push(Value::record({{"id", goods["id"]},
                               {"analyticId", goods["analyticId"]},
                               {"name", goods["name"]},
                               {"needCaps", goods["needCaps"]}}));
  engine::log("> shop_obj_list " + std::to_string(rows.length()));
  main::file->save("_shop_list.jsn", toJson(rows));
}

}  // namespace vastel
