/*
 * Draws the prize that follows an advert and shows it at the end of a running reel. start picks a
 * rank from the counters in the profile, picks a prize of that rank, grants it and saves, and only
 * then plays the animation. The reel before the prize is decoration: it is filled from copies of
 * the catalogue and changes nothing that is won.
 */
#include "rules/shop/ad_tv.h"

#include <algorithm>
#include <array>

#include "base/content.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "rules/account/profile.h"
#include "rules/items/inventory.h"
#include "rules/shop/ad.h"
#include "rules/shop/ledger.h"

namespace vastel {

namespace {

constexpr int kRareChance = 5, kUncommonChance = 20;  // in a hundred
constexpr int kCapsEvery = 20, kReelLength = 30;

// A rank never comes twice running, and is sure once it has stayed away as long as its chance lets expect.
bool isDue(int percent, double drawsWithout) {
  const bool isLucky = chance::rules.draw(100000) <= percent * 1000;
  return (isLucky && drawsWithout > 0) || drawsWithout * percent >= 100;
}

// Moves one of the prizes onto the reel, but none that looks like its last.
void moveToReel(std::vector<Value>& prizes, Value& reel) {
  // Tries the prizes in random order, by positions that count from 1. Erasing inside the loop is
  // sound because it returns at once. If each one looks like the last on the reel, nothing moves.
  for (const int at : random2(static_cast<int>(prizes.size()), chance::looks)) {
    const auto prize = prizes.begin() + (at - 1);
    if ((*prize)[1] == reel.get(reel.length(), 1)) continue;
    reel.push((*prize)["item"].copy());
    prizes.erase(prize);
    return;
  }
}

void grant(const Value& prize) {
  if (prize[1] != Value("caps")) return main::inventory->add({.id = prize[1], .quantity = prize[2].number()});
  main::profile->addCaps(prize[2].number());
  main::profile->edit("adTvCaps", prize[2], "insert");
}

}  // namespace

static const StartAction adTvMade("27%", "adTv", [](StartPause) { main::adTv.make(); });
static const StartAction adTvFilled("35%", "adTv.initAll", [](StartPause) { main::adTv->initAll(); });

void AdTv::initAll() {
  const Value ranks = content("shop/ad_tv_list");
  int number = 0;
  // Ids run on across the ranks: after ten prizes of rank 1, rank 2 begins at 11. `lastId` in the
  // profile refers to these, so it follows the order of the content.
  for (int rank = 1; rank <= kRanks; ++rank)
    for (const Value& prize : ranks[rank].items()) init(prize.copy().set("id", ++number).set("rank", rank));
}

Value AdTv::init(Value prize) {
  prize.set("item", Value::list({prize[1], prize[2]}));
  return Registry::init(prize);
}

bool AdTv::checkObjList(const Value& filter) const {
  const Value& prize = filter["obj"];
  return (!filter["rank"] || filter["rank"] == prize["rank"]) &&
         (!filter["itemId"] || filter["itemId"] == prize[1]);
}

double AdTv::getValue(Key key) const { return main::profile->get("adTvInfo", key).number(); }
void AdTv::setValue(Key key, double value) const { main::profile->edit({"adTvInfo", key}, value); }

// Caps are no rank of their own but the rank 2 prizes whose item is "caps".
Value AdTv::getRewardObj(const Value& rank) const {
  std::vector<Value> prizes =
      getObjList(rank == Value("caps") ? Value::record({{"rank", 2}, {"itemId", rank}})
                                       : Value::record({{"rank", rank}}));
  // The last prize is left out, unless it is the only one to choose from.
  if (prizes.size() > 1)
    std::erase_if(prizes, [&](const Value& prize) { return prize["id"].number() == getValue("lastId"); });
  return chance::rules.pick(prizes);
}

// Takes from ranks 1, 2 and 3 in turn. An empty rank gives way to the next one if that has more
// than one prize left, else to rank 1. `count` limits the tries, so the reel may come out shorter.
Value AdTv::getRewardList(int count) const {
  std::array<std::vector<Value>, kRanks> left;
  for (size_t at = 0; at < left.size(); ++at) left[at] = getObjList(Value::record({{"rank", at + 1}}));
  Value reel = Value::table();
  for (size_t at = 0; count-- > 0; at = (at + 1) % left.size()) {
    if (left[at].empty() && at + 1 < left.size() && left[at + 1].size() > 1) ++at;
    std::vector<Value>& prizes = left[at].empty() ? left[0] : left[at];
    if (prizes.empty()) break;
    moveToReel(prizes, reel);
  }
  return reel;
}

Value AdTv::drawRank() const {
  const double count = getValue("count"), notRare = getValue("notRareCount"),
               notUncommon = getValue("notUncommonCount");
  const bool isRare = isDue(kRareChance, notRare);
  const bool isUncommon = isDue(kUncommonChance, notUncommon);
  // Caps come on the very first draw and then on the 20th, 40th and so on.
  const bool isCaps = count == 0 || static_cast<int>(count + 1) % kCapsEvery == 0;
  // An uncommon prize that is overdue goes before a rare one: after 20 draws without rare and 5
  // without uncommon the rank is 2, and rare stays due for the next.
  const bool isUncommonOwed = notUncommon * kUncommonChance >= 100;
  const Value rank = isCaps ? Value("caps") : Value(isRare && !isUncommonOwed ? 3 : isUncommon ? 2 : 1);
  setValue("count", count + 1);
  // A draw of caps raises both counters, although its prize is of rank 2.
  setValue("notRareCount", rank == Value(3) ? 0 : notRare + 1);
  setValue("notUncommonCount", rank == Value(2) ? 0 : notUncommon + 1);
  return rank;
}

void AdTv::start(const Value& adObj) const {
  const Value prize = getRewardObj(drawRank());
  grant(prize);
  Value reel = getRewardList(kReelLength);
  // The prize goes last, where the reel stops.
  reel.push(prize["item"].copy());
  setValue("lastId", prize["id"].number());
  // Saved before the animation, so that closing the game during it does not lose the prize.
  ledger::save();
  Advert::report(adObj["isShop"] ? "shop" : "loot");
  main::animation->run(Value::record({{"id", "ad_tv"}, {"itemList", reel}}));
  Advert::closeCards();
  main::interface->update("shop");
}

}  // namespace vastel
