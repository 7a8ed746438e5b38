/*
 * Offers treatments priced by what the survivor suffers from at the moment, and carries them out
 * through the craft rules. Each entry of `craftList` becomes a row with a price, an access answer
 * and an event ready to run; the caller passes that event back for the check of the money and for
 * the run. The price is written into the event when the list is built, so the list has to be built
 * anew once health, radiation or diseases have changed.
 */
#include "rules/bases/nurse.h"

#include <algorithm>

#include "base/presentation.h"
#include "base/text.h"
#include "rules/craft/craft.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/game.h"

namespace vastel {

namespace {

constexpr double kPriceStep = 5, kMinutes = 5;
constexpr double kPlainDiseaseWorth = 10;

double missingHp() { return main::calculate->getMax("hp") - main::character->get("hp").number(1); }
double radiation() { return main::character->get("radiation").number(); }
std::vector<Value> curable() { return main::disease->getHaveInfoList({.tag = "debuff", .isRemove = true}); }

// A disease is worth less the further it has worn off: one without an `itemWorth` and with a
// depreciation of 25 adds 0.75 * 10 = 7.5.
double worthOfCures() {
  double worth = 0;
  for (const Value& info : curable())
    worth += (1 - info["depreciation"].number() / 100) *
             main::disease->get(info["objId"], "itemWorth").number(kPlainDiseaseWorth);
  return worth;
}

}  // namespace

Value Nurses::init(Value record) {
  const auto name = [](Value named) {
    if (named["name"]) return;
    named.set("name", named["nameId"] ? strings.get(named["nameId"].path()) : named["id"]);
  };
  name(record);
  for (const Value& heal : record["craftList"].items()) name(heal);
  return Registry::init(record);
}

// No saved table is given, so `baseId` is the one source for the base, its money and its prices.
Nurse::Nurse(Key nurseId, Key baseId) : Service(main::nurse->table[nurseId], {}, baseId) {}

// The flags don't add up: a later one that is set replaces the worth of an earlier one. A floor
// under the worth keeps tiny wounds from costing nothing. With money worth 1 apiece, a worth of 12
// makes 2.4 steps, rounded up to 3, so the price is 15.
double Nurse::getEventPrice(const Value& heal) const {
  double worth = 0;
  if (heal["isHealHp"]) worth = missingHp() * setting("healHpWorth").number();
  if (heal["isHealRadiation"]) worth = radiation() * setting("healRadiationWorth").number();
  if (heal["isHealDebuff"]) worth = worthOfCures();
  return priceOf(std::max(worth, setting("healMinWorth").number(1)), kPriceStep);
}

// The first reason to refuse is the answer. Half a point of missing health counts as healthy, and
// radiation below 1 is refused without a text.
Access Nurse::checkAccessEvent(const Value& heal) {
  if (heal["isHealHp"] && missingHp() <= 0.5) return {false, tr("iAmHealthy")};
  if (heal["isHealRadiation"] && radiation() < 1) return {.isAllowed = false};
  if (heal["isHealDebuff"] && curable().empty()) return {false, tr("fullhealth")};
  return {};
}

Value Nurse::getCraftEvent(const Value& heal) const {
  // Changes go into a copy, so the record that serves every base keeps its own id and name. The
  // `isHeal…` flags come along, and `runCraftEvent` needs them.
  Value event = heal.copy();
  event.set("id", {}).set("needCurrency", asNeed(getEventPrice(heal)));
  return event.set("spendTime", kMinutes).set("name", tr("diseases.healValuePlus"));
}

std::vector<HealRow> Nurse::getProductCraftList() const {
  std::vector<HealRow> rows;
  for (const Value& heal : record["craftList"].items())
    rows.push_back({.id = heal["id"],
                    .name = heal["name"].str(),
                    .image = heal["image"],
                    .price = getEventPrice(heal),
                    .access = checkAccessEvent(heal),
                    .eventObj = getCraftEvent(heal)});
  return rows;
}

Access Nurse::checkCraftEvent(const Value& eventObj) const {
  // Positions count from 1: the first need, and in it the amount after the currency, as `asNeed`
  // lays them out.
  return covers(getBalance(), eventObj["needCurrency"][1][2].number());
}

bool Nurse::runCraftEvent(const Value& eventObj) {
  // When the craft rules refuse, nothing is shown or saved.
  if (!main::craft->run({.event = eventObj, .eventName = "nurse_healing"})) return false;
  if (eventObj["isHealHp"]) main::animation->run(Value::record({{"id", "nurse_hp"}}));
  if (eventObj["isHealRadiation"]) main::animation->run(Value::record({{"id", "nurse_radiation"}}));
  if (eventObj["isHealDebuff"]) main::animation->run(Value::record({{"id", "nurse_disease"}}));
  main::game->save();
  return true;
}

}  // namespace vastel
