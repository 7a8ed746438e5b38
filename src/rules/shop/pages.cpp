/*
 * Fills the shop's daily pages, lets their time run and hands them to the screens as panels. The
 * entries lie in the character's `shopCategoryTable`, and `shopTime` is the moment up to which
 * time has been counted. updateAll first takes off the time away through skipAll and only then
 * refills, because getConfigCategory keeps an entry by the time it has left. Afterwards tick10
 * counts the time, and it repeats updateAll until the server's clock is known.
 */
#include <algorithm>
#include <ctime>

#include "base/helpers.h"
#include "rules/account/server.h"
#include "rules/craft/craft.h"
#include "rules/season/season_event.h"
#include "rules/shop/deeplink.h"
#include "rules/shop/inapp.h"
#include "rules/shop/offer.h"
#include "rules/shop/shop.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

namespace vastel {

namespace {

constexpr Key kPages = "shopCategoryTable";

// What only a store sells stands on no page where there is none.
bool isForSale(const Value& goods) { return !goods["inappId"] || main::inapp->hasStore(); }

std::vector<Value> runningOffers() {
  return main::inapp->hasStore() ? main::offer->getHaveOfferDataList().items() : std::vector<Value>();
}

// From 1, in the device's own zone.
int dayOfYear(double time) {
  const auto seconds = static_cast<time_t>(time);
  std::tm date{};
  localtime_r(&seconds, &date);
  return date.tm_yday + 1;
}

// The promo page consists of the running offers, not of stored entries. A blocked panel does not
// count.
bool isAnyPanel(Key category, bool (*isMarked)(const Value& panel)) {
  return std::ranges::any_of(main::shop->getShopCategoryList(category, category == Key("promo")),
                             [&](const Value& panel) { return !panel["isBlock"] && isMarked(panel); });
}

void skipCooldowns(double seconds) {
  Value cooldowns = main::character->get("shopCooldownTable");
  // Loops over a copy because entries are changed and cleared in the table itself.
  for (const auto& [goodsId, before] : cooldowns.copy()) {
    const double left = before.number() - seconds;
    cooldowns.set(goodsId, left > 0 ? Value(left) : Value());
    // The count of purchases goes together with the cooldown, so the limit starts from zero again.
    if (left <= 0) main::character->table.sub("shopCountTable").set(goodsId, {});
  }
}

}  // namespace

// --- What is shown ---

bool Shop::checkCategoryData(const Value& page) const {
  const auto passes = [](const Value& event) { return main::craft->check({.event = event}).isAllowed; };
  if (const Value& money = page["needEventCurrency"];
      money && !passes(Value::record({{"needEventCurrency", money}})))
    return false;
  // The page is hidden when both sides agree: a season listed plainly must be running, and one
  // with `isStop` must not be.
  for (const Value& season : page["needSeasonEvent"].items())
    if (static_cast<bool>(main::seasonEvent->getSeasonInfo(season[1])) == static_cast<bool>(season["isStop"]))
      return false;
  if (page["isNeedOffer"] && runningOffers().empty()) return false;
  return !page["needCraftCheck"] || passes(page["needCraftCheck"]);
}

std::vector<Value> Shop::getCategoryDataList() const {
  std::vector<Value> pages;
  // The text is set on a copy, which leaves the config's own record as it was.
  for (const Value& page : config.get("shopCategoryList").items())
    if (checkCategoryData(page))
      pages.push_back(page.copy().set("text", strings.get(page["textId"].path()).text()));
  return pages;
}

// With `isOffer` the category is not looked at. An entry whose goods are missing from the
// catalogue, or need a store that is not there, is only left out of the result and stays on the
// saved page.
std::vector<Value> Shop::getShopCategoryList(Key category, bool isOffer) const {
  if (isOffer) return runningOffers();
  std::vector<Value> panels;
  for (const Value& entry : main::character->get(kPages)[category].items())
    if (const Value& goods = table[entry["id"]]; goods && isForSale(goods))
      panels.push_back(entry.copy().set("obj", goods));
  return panels;
}

std::vector<Value> Shop::getConfigCategoryList(Key category) const {
  std::vector<Value> panels;
  for (int slot = 1; slot <= config.get("categoryTable")[category].length(); ++slot)
    if (const Value goods = getCategorySlotObj(category, slot))
      panels.push_back(Value::record({{"id", goods["id"]}, {"objId", goods["id"]}, {"obj", goods}}));
  return panels;
}

bool Shop::checkCategorySale(Key category) const {
  return isAnyPanel(category,
                    [](const Value& panel) { return panel["isOffer"] || panel["obj"]["discount"]; });
}

// Running offers carry no `isNew`, so the promo page does not count as new, while
// checkCategorySale accepts any of them by `isOffer`.
bool Shop::checkCategoryNew(Key category) const {
  return isAnyPanel(category, [](const Value& panel) { return static_cast<bool>(panel["isNew"]); });
}

// --- Slots ---

Value Shop::getCategorySlotObj(Key category, int slotId) const {
  const Value& ids = config.get("categoryTable")[category][slotId];
  // Searched from the end, since later goods take precedence: of a, b and c with c unavailable, b
  // is returned.
  for (int at = ids.length(); at >= 1; --at)
    if (ShopGoods(table[ids[at]]).isAvailable()) return table[ids[at]];
  return {};
}

Registry::Found Shop::getShopInfo(Key goodsId) const {
  for (const auto& [category, entries] : main::character->get(kPages))
    for (int at = 1; at <= entries.length(); ++at)
      if (Key(entries[at]["id"]) == goodsId) return {entries[at], at};
  return {};
}

Value Shop::newInfoObj(const Value& goods, Key category, int slotId, bool isBlock) const {
  return Value::record({{"id", goods["id"]},
                        {"objId", goods["id"]},
                        {"category", category},
                        {"slotId", slotId},
                        {"duration", goods["duration"]},
                        {"isBlock", isBlock ? Value(true) : Value()}});
}

Value Shop::getConfigCategory(Key category, const Value& entries) const {
  const std::vector<Value> present = entries.items();
  Value page = Value::table();
  // A slot with nothing available adds no entry, so a position on the page can differ from the
  // `slotId`.
  for (int slot = 1; slot <= config.get("categoryTable")[category].length(); ++slot) {
    // Only an entry with time left keeps its slot. Goods without a duration read as 0 here and are
    // chosen afresh at each filling.
    const auto running = std::ranges::find_if(present, [&](const Value& entry) {
      return entry["slotId"] == Value(slot) && entry["duration"].number() > 0 && table.has(entry["id"]);
    });
    if (running != present.end())
      page.push(running->copy().set("isNew", {}));
    else if (const Value goods = getCategorySlotObj(category, slot))
      page.push(newInfoObj(goods, category, slot));
  }
  return page;
}

void Shop::updateCategoryAll() {
  // The first filling marks nothing as new, as everything would be. The flag is cleared below, so
  // later fillings do mark.
  const bool isFirst = static_cast<bool>(main::character->get("isFirstShop"));
  Value pages = Value::table();
  for (const Value& category : config.get("categoryList").items()) {
    pages.set(category, getConfigCategory(category, main::character->get(kPages, category)));
    for (Value entry : pages[category].items())
      if (!isFirst && ShopGoods(table[entry["id"]]).checkNewShop()) entry.set("isNew", true);
  }
  main::character->edit("isFirstShop", {});
  main::character->edit(kPages, pages);
}

// Goods that are sold out begin their cooldown. The entry leaves its page, or makes way for what its slot has
// to show next.
void Shop::vacateSlot(const Value& entry, bool isRefilled) {
  const ShopGoods goods(table[entry["id"]]);
  // Done before the search for a successor, so the cooldown is already set when getCategorySlotObj
  // looks. It also starts when the entry turns out to be on no page.
  if (goods.record["cooldown"] && !goods.checkBuyLimit()) goods.setCooldown();
  Value page = main::character->get(kPages)[entry["category"]];
  const int at = indexOf2(page, entry), slot = entry["slotId"].whole(1);
  if (at == 0) return;
  if (const Value next = isRefilled ? getCategorySlotObj(entry["category"], slot) : Value())
    page.set(at, newInfoObj(next, entry["category"], slot));
  else
    page.tableOrNull()->removeAt(at);
}

// --- The clock ---

void Shop::updateAll() {
  const std::optional<double> now = main::server->getTime();
  // Without the server's time nothing else is touched, and tick10 tries again.
  isCheckDue_ = !now;
  if (!now) return;
  Character& record = *main::character;
  // Without a `shopTime` the gap is 0. A server clock that is behind it takes off no time either,
  // but `shopTime` still follows it.
  if (const double gap = *now - record.get("shopTime").number(*now); gap > 0) skipAll(gap);
  record.edit("shopTime", *now);
  updateGroupAB();

  // If all pages are empty they are filled even when the day has not changed.
  const bool isBare = std::ranges::all_of(config.get("categoryList").items(), [&](const Value& category) {
    return record.get(kPages, category).length() == 0;
  });
  const int day = dayOfYear(*now);
  if (day == record.get("shopDay").whole() && !record.get("isShopForceUpdate") && !isBare) return;
  record.edit("isShopForceUpdate", {});
  record.edit("shopDay", day);
  updateCategoryAll();
}

// Goods whose time runs out count as bought.
void Shop::skipAll(double seconds) {
  for (const auto& [category, entries] : Value(main::character->get(kPages)))
    for (Value entry : entries.items()) {
      // Without a duration there is no time to run out, so the entry stays until a refill or a
      // purchase.
      if (!entry["duration"]) continue;
      entry.set("duration", std::max(entry["duration"].number() - seconds, 0.0));
      if (entry["duration"].number() > 0) continue;
      // The count is raised before vacateSlot, which reads the buying limit to decide whether a
      // cooldown begins.
      if (const ShopGoods goods(table[entry["id"]]); goods.getLimit()) goods.addBuyCount();
      vacateSlot(entry, true);
    }
  skipCooldowns(seconds);
}

void Shop::tick10() {
  if (isCheckDue_) updateAll();
  const double now = main::server->getOfflineTime();
  // At least one second passes for each call, even if the clock stands still or was set back.
  skipAll(std::max(now - main::character->get("shopTime").number(now), 1.0));
  main::character->edit("shopTime", now);

  // Each of them may open a screen that pauses the game.
  if (!main::game->checkPause()) main::deeplink->verifyDeeplinkAll();
  if (!main::game->checkPause()) main::offer->verifyOpenUI();
  if (!main::game->checkPause()) main::deeplink->verifyOpenUI();
}

}  // namespace vastel
