/*
 * Decides how long an advert must wait and what it gives once watched. Waits are kept in the
 * profile as the moment they began, one per `cooldownId` and one under "common", and their lengths
 * are worked out anew at each question. reward takes the price, counts, restarts both waits and
 * then takes one of three ways: the television draw, unlocking a place, or a pack of gifts.
 */
#include <algorithm>

#include "base/converter.h"
#include "base/presentation.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/account/trackers.h"
#include "rules/craft/craft.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/places/location.h"
#include "rules/shop/ad.h"
#include "rules/shop/ad_tv.h"
#include "rules/shop/ledger.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

// A floor for the common wait, should the ladder give less or nothing.
constexpr double kLeastCommonWait = 30;

// A clock that was set back never makes a wait longer than it is.
double timeLeft(Key cooldownId, double length) {
  // With a length of 60 begun 45 ago, 15 remain. If the clock went back by 100, the sum would be
  // 160 and is held at 60.
  const double elapsed =
      main::server->getOfflineTime() - main::profile->get("adRewardTable", cooldownId).number();
  return std::clamp(length - elapsed, 0.0, length);
}

void beginWait(Key cooldownId) {
  main::profile->edit({"adRewardTable", cooldownId}, main::server->getOfflineTime());
}

void unlockPlace() {
  LocationLock& locks = main::location->lock;
  const Value place = main::cache->get("area"), lock = place ? main::location->getLockObj(place) : Value();
  const Value method = locks.getMethodObjTv(lock);
  // Nothing to unlock here: no report is made either.
  if (!method) return;
  locks.runMethodObj(lock, method, place);
  Advert::report("door");
}

void givePack(const Value& gifts) {
  for (const Value& gift : gifts.items()) {
    // A gift is {item, quantity}; unknown items and quantities of 0 or less are passed over.
    if (!main::itemlist->table[gift[1]] || gift[2].number() <= 0) continue;
    main::inventory->addItemInfo(gift);
    main::animation->addItem(gift);
    Advert::report("season");
  }
  Advert::closeCards();
}

}  // namespace

double Advert::getCooldownMax() const {
  return main::ad->config.get("cooldownTable", record["cooldownId"]).number();
}
double Advert::getCooldown() const { return timeLeft(record["cooldownId"], getCooldownMax()); }
void Advert::setCooldown() const { beginWait(record["cooldownId"]); }

// Rungs are {number of the reward, wait} in rising order. With {1, 60}, {5, 120}, {10, 300} and
// four rewards today, the next is the fifth and waits 120. The first rung holds even if its number
// is not reached.
double Advert::getCooldownCommonMax() {
  const Value& ladder = main::ad->config.get("cooldownCommonList");
  const double next = main::profile->get("adRewardDailyCount").number() + 1;
  int rung = ladder.length();
  while (rung > 1 && ladder.get(rung, 1).number() > next) --rung;
  return std::max(ladder.get(rung, 2).number(), kLeastCommonWait);
}
double Advert::getCooldownCommon() { return timeLeft("common", getCooldownCommonMax()); }
void Advert::setCooldownCommon() { beginWait("common"); }

double Advert::getCooldownAll() const { return std::max(getCooldown(), getCooldownCommon()); }

std::string Advert::getLoadAdType() {
  const Value& formats = main::ad->config.get("typeOrderList");
  const int next = static_cast<int>(main::profile->get("adLoadDailyCount").number()) + 1;
  // Past the end of the list the first format serves: with three formats and three loads counted,
  // the fourth is the first again.
  return (formats[next] ? formats[next] : formats[1]).str();
}

Value Advert::getGive() const { return record["give"].length() > 0 ? record["give"].copy() : Value(); }

Access Advert::checkAccess() const {
  if (!main::server->getTime()) return {false, tr("inet_for_ad")};
  const double left = getCooldownAll();
  return left > 0 ? Access{false, caption(tr("wait_for_ad"), converter::getTime(left))} : Access();
}

void Advert::reward() const {
  if (record["need"]) main::craft->run({.event = Value::record({{"need", record["need"].copy()}})});
  // Both counts rise before the common wait is next asked for, so the wait that starts here
  // already has the longer rung.
  for (const Key count : {"adRewardDailyCount", "adLoadDailyCount"}) main::profile->edit(count, 1, "+");
  setCooldown();
  setCooldownCommon();
  if (record["isAdTv"]) {
    // Only a set that was found keeps this time, not the draw in the shop.
    if (!record["isShop"]) main::profile->edit("findTvLastTime", main::server->getOfflineTime());
    // AdTv::start saves by itself, so the save below is not needed on this way.
    return main::adTv->start(record);
  }
  if (record["isUnlock"])
    unlockPlace();
  else
    givePack(getGive());
  ledger::save();
}

void Advert::report(Key source) {
  for (const EventTracker* tracker : trackers()) tracker->rewardAd(source);
}

void Advert::closeCards() {
  for (const char* card : {"item", "ad_pack", "ad_info"}) main::interface->close(card);
  for (const char* list : {"droplist", "inventory"}) main::interface->update(list);
}

}  // namespace vastel
