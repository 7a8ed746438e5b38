/*
 * Takes a fishing attempt from the choice of tackle to the catch. open fills in missing tackle and
 * stores a waiting attempt, start checks it and marks it as running, tick counts its time down,
 * and complete draws a scene and then the catch, and settles both through the craft rules. The
 * steps share one cache entry, "fishing", whose isRun flag decides whether time passes. Once an
 * attempt is over, a fresh waiting one with the same tackle takes its place there.
 */
#include "rules/explore/wild/fishing.h"

#include <algorithm>
#include <cmath>

#include "base/content.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "base/text.h"
#include "rules/craft/craft.h"
#include "rules/explore/wild/finds.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

// Energy of exactly 10 is still too little, since checkStart refuses at this value and below.
constexpr double kLeastEnergy = 10;

// Rods and baits are counted by different inventory methods, so the caller passes the one to use.
// An item that has run out becomes false, which checkStart treats like tackle that was never
// chosen.
Value heldOrFalse(const Value& item, double (Inventory::*count)(Key)) {
  return item && ((*main::inventory).*count)(item["id"]) > 0 ? item : Value(false);
}

void show(const Value& attempt) {
  main::animation->run(Value::record({{"id", "fishing_start"}, {"fishingInfo", attempt}}));
}

// Of fish the bait says how many there can be.
Value drawCatch(const Value& scene, const Value& bait) {
  // An entry holds the item id at 1 and the least and greatest count at 2. For fish, the bait's
  // fishCounter replaces the greatest count. With a least of 4, a fishCounter of 3 and no bonus,
  // the lower bound drops to 3 as well, so the range never runs backwards. Entries that draw 0 are
  // left out, which lets complete recognise a failure by an empty list.
  Value caught = Value::table();
  for (const Value& entry : scene["loot"].items()) {
    const bool isCapped = bait["fishCounter"] && checkTag(main::itemlist->get(entry[1]), "fish_tag");
    const int most = wild::withFindBonus(entry[1], (isCapped ? bait["fishCounter"] : entry[2][2]).number());
    const int64_t count = chance::rules.draw(std::min(entry[2][1].whole(), most), most);
    if (count > 0) caught.push(Value::list({entry[1], count, 0}));
  }
  return caught;
}

}  // namespace

void Fishing::initAll() {
  config.table = content("explore/fishing_config");
  initList(content("explore/fishing_scene_list"));
}

bool Fishing::checkObjList(const Value& filter) const {
  const Value &scene = filter["obj"], &rod = filter["fishingObj"], &bait = filter["baitObj"];
  // A rank or isNothing that the filter doesn't set excludes no scene.
  if (filter["rank"] && filter["rank"] != scene["rank"]) return false;
  if (filter["isNothing"] && !scene["isNothing"]) return false;
  if (!scene["need"]) return true;
  const std::vector<Value> needs = scene["need"].items();
  // Each needed tag may come from either the rod or the bait, but a scene with needs fits only
  // when both are given.
  return rod && bait && std::all_of(needs.begin(), needs.end(), [&](const Value& need) {
           return checkTag(rod, need[1]) || checkTag(bait, need[1]);
         });
}

bool Fishing::checkAccess() const {
  const Value& ground = main::cache->get("biome", "id");
  return ground && indexOf2(config.get("biomeList"), ground) > 0;
}

std::vector<Value> Fishing::getRodList() const {
  std::vector<Value> rods;
  for (const Key id : main::itemlist->tag.getItemList("fishing_rod_tag"))
    if (main::inventory->getItemCount(id) > 0) rods.push_back(main::itemlist->get(id));
  return rods;
}
std::vector<Value> Fishing::getBaitList() const {
  std::vector<Value> baits;
  for (const ItemCount& held : main::inventory->getListAll("bait"))
    baits.push_back(main::itemlist->get(held.id));
  return baits;
}

// Whoever has nothing to choose from reads how to come by it.
std::string Fishing::getAdvice(bool isRod) const {
  if (isRod) return tr(getRodList().empty() ? "fishingNoRod" : "fishingRodAdvice");
  return tr(getBaitList().empty() ? "fishingNoBait" : "fishingBaitAdvice");
}

// The record carries no isRun, so tick leaves it alone until start sets the flag.
Value Fishing::getData(const Tackle& tackle) const {
  return Value::record({{"timeAll", config.get("timeFishing")},
                        {"timeLeft", config.get("timeFishing")},
                        {"obj", heldOrFalse(tackle.obj, &Inventory::getItemCount)},
                        {"baitObj", heldOrFalse(tackle.baitObj, &Inventory::getItemCountAll)},
                        {"name", tr("events.fishing")},
                        {"text", getAdvice(false)}});
}

void Fishing::open(Tackle tackle) {
  wild::logIds("bait_list", getBaitList());
  if (const std::vector<Value> rods = getRodList(); !tackle.obj && !rods.empty()) tackle.obj = rods.front();
  if (const std::vector<Value> baits = getBaitList(); !tackle.baitObj && !baits.empty())
    tackle.baitObj = baits.front();
  // Casting again goes through all the checks of start. If they refuse, the running attempt stays
  // as it was; otherwise a new one with the full time replaces it.
  if (main::cache->get("fishing", "isRun")) return start(tackle);  // with other tackle he casts again
  const Value attempt = getData(tackle);
  main::cache->edit("fishing", attempt);
  main::interface->open("fishing");
  show(attempt);
}

// Only the first obstacle is reported, in the order bait, rod, place, energy.
Access Fishing::checkStart(const Tackle& tackle) const {
  if (!tackle.baitObj) return {false, getAdvice(false)};
  if (!tackle.obj) return {false, getAdvice(true)};
  if (!checkAccess()) return {false, tr("notLoc.fish")};
  if (main::character->get("energy").number() <= kLeastEnergy) return {false, tr("warningList.exhaustion")};
  return {};
}

void Fishing::start(const Tackle& tackle) {
  // getData comes before the check because it turns tackle that is no longer at hand into false,
  // so the check sees what is held now and not what was once chosen.
  Value attempt = getData(tackle);
  if (const Access access = checkStart({attempt["obj"], attempt["baitObj"]}); !access)
    return main::animation->warn(access.reason);
  main::cache->edit("fishing", attempt.set("isRun", true).set("text", tr("fishingText")));
  show(attempt);
}

void Fishing::tick(double seconds) {
  Value attempt = main::cache->get("fishing");
  if (!attempt["isRun"]) return;
  // Nothing is written back to the cache here: the countdown relies on the attempt sharing its
  // table with the cached entry.
  attempt.set("timeLeft", attempt["timeLeft"].number() - seconds);
  if (attempt["timeLeft"].number() <= 0) complete(attempt);
}

void Fishing::stop() {
  if (!main::cache->get("fishing")) return;
  // Rod and bait are charged only in complete, so dropping the entry is enough to call the attempt
  // off.
  main::cache->edit("fishing", {});
  main::interface->close("fishing");
}

Value Fishing::getRandomObj(const Tackle& tackle) const {
  const auto scenesWith = [&](Key key, const Value& value) {
    return getObjList(Value::record({{"fishingObj", tackle.obj}, {"baitObj", tackle.baitObj}, {key, value}}));
  };
  // A fishCounter of 3 gives 1 / 4, so each rank with a fitting scene weighs 750 and the miss 250.
  // Without a counter 1 is assumed, and both weigh 500. Every further rank that fits adds its full
  // weight, which makes a miss rarer still. Rounding up keeps the weights whole, as pickByMass
  // cuts their sum to a whole number.
  const double missed = 1 / (tackle.baitObj["fishCounter"].number(1) + 1);
  std::vector<Value> outcomes;
  for (int rank = 1; rank <= config.get("rankSceneChance").length(); ++rank)
    if (!scenesWith("rank", rank).empty())
      outcomes.push_back(
          Value::record({{"id", rank}, {"rank", rank}, {"mass", std::ceil(1000 * (1 - missed))}}));
  outcomes.push_back(Value::record({{"id", "nothing"}, {"mass", std::ceil(1000 * missed)}}));

  // The "nothing" outcome has no rank, so it falls through to the scenes marked isNothing, which
  // are drawn with equal chances.
  if (const Value rank = wild::pickByMass(outcomes)["rank"])
    return wild::pickByMass(scenesWith("rank", rank));
  const std::vector<Value> empty = scenesWith("isNothing", true);
  return empty.empty() ? Value() : chance::rules.pick(empty);
}

void Fishing::complete(Value attempt) {
  attempt.set("isRun", false).set("isComplete", true);
  const Tackle tackle{attempt["obj"], attempt["baitObj"]};
  Value caught = drawCatch(getRandomObj(tackle), tackle.baitObj);
  // The true marks the bait as used up; the rod is needed without it and only wears.
  const Value need =
      Value::list({Value::list({tackle.obj["id"], 1}), Value::list({tackle.baitObj["id"], 1, true})});
  // Payment and catch are one event. If it can't be run, the catch is emptied, so the player isn't
  // shown fish that he never got.
  if (!main::craft->run({.event = Value::record({{"need", need}, {"give", caught}}), .toDrop = true}))
    caught = Value::table();
  const bool isFail = caught.length() == 0;
  attempt.set("isFail", isFail)
      .set("lootList", caught)
      .set("text", isFail ? tr("fishing_fail") : tr("geted"));
  // Built after the craft event, so that a last bait just used up is already false in the next
  // attempt. The finished record goes only to the animation below.
  main::cache->edit("fishing", getData(tackle));
  main::game->save();
  main::interface->update("droplist");
  main::animation->run(Value::record({{"id", "fishing_complete"}, {"fishingInfo", attempt}}));
}

// The object is made at an earlier step than the one that fills it, since initAll needs it to
// exist.
static const StartAction fishingMade("27%", "fishing", [](StartPause) { main::fishing.make(); });
static const StartAction fishingFilled("35%", "fishing.initAll",
                                       [](StartPause) { main::fishing->initAll(); });

}  // namespace vastel
