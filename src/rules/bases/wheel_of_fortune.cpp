/*
 * Takes caps for a stake, draws a multiplier and pays out in the money of the base. In spinWheel
 * the spin is charged, counted, drawn, paid, remembered and saved, in that order. Two records on
 * the character steer later spins: the length of the history opens further stakes, and the
 * counters decide when a multiplier is due. The counters must have been begun by verifyAll,
 * because countSpin raises only those that exist. Between beginAnalytics and sendAnalytics each
 * spin adds to the summary of the visit.
 */
#include "rules/bases/wheel_of_fortune.h"

#include <algorithm>
#include <cmath>

#include "base/content.h"
#include "base/helpers.h"
#include "base/start_action.h"
#include "rules/account/analytics.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/account/trackers.h"
#include "rules/craft/deed.h"
#include "rules/items/amount.h"
#include "rules/level/level.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

namespace vastel {

namespace {

constexpr Key kHistory = "wheelSpinHistory", kCounters = "wheelMultHistory", kVisit = "casinoAnalytics";

// The wheel is made before initAll, which fills the table of the made object.
const StartAction wheelOfFortuneMade("25%", "wheelOfFortune", [](StartPause) {
  main::wheelOfFortune.make();
  main::wheelOfFortune->initAll();
});

const Value& config(Key key) { return main::baseNpc->config.get(key); }

void countSpin(int stake) {
  Value counters = main::character->get(kCounters, stake);
  // Loops over a copy because the table itself is written to on the way.
  for (const auto& [mult, count] : counters.copy()) counters.set(mult, count.number() + 1);
}

void report(const Base& base, int stake, double price) {
  main::analytics->casinoBuy(Value::record({{"base_id", base.id()}, {"currency_quantity", price}}));
  for (const EventTracker* tracker : trackers()) tracker->logGamePurchase("casino" + std::to_string(stake));
}

}  // namespace

void WheelOfFortune::initAll() { initList(content("bases/wheel_of_fortune_list")); }

void WheelOfFortune::verifyAll() const {
  // The settings are copied so that counting a character's spins can't change the starting values.
  glue3(main::character->table.sub(kCounters), config("wheelGuaranteedSpinBegins").copy());
}

void WheelOfFortune::resetWheelData() const {
  resetWheelHistory();
  // The old counters must go first, since verifyAll fills in only what is lacking.
  main::character->edit(kCounters, {});
  verifyAll();
}

// --- Stakes ---

std::vector<int> WheelOfFortune::getButtonMultList() const {
  std::vector<int> stakes;
  // A row holds the stake first and its price second. A stake with a limit of 10 opens once 10
  // spins are in the history; one without a limit is open from the start. Clearing the history
  // closes them again.
  for (const Value& row : config("wheelSpinPrices").items())
    if (config("wheelSpinLimit")[row[1]].whole() <= main::character->get(kHistory).length())
      stakes.push_back(row[1].whole());
  return stakes;
}

// Turns a fixed worth into the base's money, rounded up: 1000 at a worth of 3 gives 334. Very dear
// money still pays 1.
double WheelOfFortune::getBaseReward(const Base& base) const {
  return std::max(std::ceil(config("baseSpinworth").number() / base.getCurrencyWorth()), 1.0);
}

double WheelOfFortune::getSpinPrice(int stake) const {
  const Value& prices = config("wheelSpinPrices");
  return prices[indexOfList(prices, 1, stake)][2].number();
}

SpinInfo WheelOfFortune::getSpinInfo(const Base& base, int stake) const {
  return {getSpinPrice(stake), getBaseReward(base) * stake};
}

// --- A spin ---

Access WheelOfFortune::checkSpinWheel(int stake, bool notCheck) const {
  const double price = getSpinPrice(stake), lacking = price - main::profile->getCaps();
  // Comes before notCheck is looked at, so that flag excuses missing caps but never an unknown
  // stake.
  if (price <= 0) return {false, ""};
  if (lacking <= 0 || notCheck) return {};
  return {false, action::needed(getCountedName("caps", lacking))};
}

int WheelOfFortune::getRewardMult() const {
  const Value& odds = config("wheelMultProbability");
  Value weights = Value::table();
  // Weights become whole numbers, 0.25 turning into 2500. They are pushed in the order of the
  // odds, so the position that is drawn also finds the row.
  for (const Value& row : odds.items()) weights.push(math2::round(row[2].number() * 10000));
  return odds[math2::getSelectMassList(weights, static_cast<int64_t>(sum2(weights)))][1].whole(1);
}

// Changes the counters as it reads them, so it may be called only once for each spin. If 5 is due
// after 20 spins and 10 after 50, and both are reached, both counters return to 0 and 10 is
// granted.
int WheelOfFortune::getGuaranteedRewardMult(int stake) const {
  Value counters = main::character->get(kCounters, stake);
  int granted = 0;
  for (const auto& [mult, spins] : config("wheelGuaranteedSpin")[stake]) {
    // A limit of 0 or less means that the multiplier is never guaranteed.
    if (spins.number() <= 0 || counters[mult].number() < spins.number()) continue;
    counters.set(mult, 0);
    granted = std::max(granted, Value(mult).whole());
  }
  return granted;
}

std::optional<Spin> WheelOfFortune::spinWheel(const Base& base, int stake) const {
  if (!base || !checkSpinWheel(stake)) return {};
  const auto [price, baseWin] = getSpinInfo(base, stake);
  main::profile->spendCaps(price);
  // Counts this spin before the guarantee is looked up: a counter at 19 with a limit of 20 pays
  // now and not on the next spin.
  countSpin(stake);
  // A due multiplier replaces a smaller draw but never lowers a better one: 2 drawn and 10 due
  // gives 10.
  const int mult = std::max(getRewardMult(), getGuaranteedRewardMult(stake));
  const Spin spin{base.getCurrencyId(), mult, baseWin * mult};
  main::level->addCurrency(spin.currencyId, spin.reward);
  main::character->edit(kHistory, Value::list({stake, mult}), "insert");

  main::character->edit({kVisit, "caps_spend"}, price, "+");
  // Winnings are summed by worth, so that visits to bases with different money can be compared.
  main::character->edit({kVisit, "worth_get"}, spin.reward * base.getCurrencyWorth(), "+");
  main::character->edit({kVisit, Value("roll_count" + std::to_string(stake))}, 1, "+");
  main::game->saveNow();
  main::profile->saveNow();
  main::server->saveSlot();
  report(base, stake, price);
  return spin;
}

// --- What is remembered ---

std::vector<Value> WheelOfFortune::getSpinHistory(int recordLimit) const {
  std::vector<Value> latest;
  if (!checkSpinHistory()) return latest;
  const Value& all = main::character->get(kHistory);
  // Lists count from 1 and the newest spin is last: of 50 spins with a limit of 20, those from 50
  // down to 31 are returned.
  for (int at = all.length(); at > 0 && std::ssize(latest) < recordLimit; --at) latest.push_back(all[at]);
  return latest;
}

// Looks at the first record only, which must be a pair of stake and multiplier. An empty history
// gives false too.
bool WheelOfFortune::checkSpinHistory() const { return main::character->get(kHistory, 1).length() == 2; }

void WheelOfFortune::resetWheelHistory() const { main::character->edit(kHistory, {}); }

std::string WheelOfFortune::getWheelGirlPhrase(Key state) const {
  const Value& lines = config("wheelGirlPhrases")[state];
  return std::string(lines[chance::looks.draw(lines.length())].text());
}

void WheelOfFortune::beginAnalytics(const Base& base) const {
  const Key money = base.getCurrencyId();
  // The position in this list is what gets reported, 2 for iron_nut; other money leaves the field
  // empty.
  const int number = indexOf2(Value::list({"black_ruble", "iron_nut", "ration_card"}), money);
  main::character->edit(
      kVisit, Value::record({{"caps_on_open", main::profile->getCaps()},
                             {"go_to_shop", 0},
                             {"base_id", base.id()},
                             {"currency_id", number ? Value(number) : Value()},
                             {"worth_on_open", main::level->getCurrency(money) * base.getCurrencyWorth()}}));
}

void WheelOfFortune::sendAnalytics() const {
  if (const Value visit = main::character->get(kVisit)) main::myTracker->logEvent("casino_visit", visit);
  // Forgetting the visit keeps a second call from sending it again.
  main::character->edit(kVisit, {});
}

}  // namespace vastel
