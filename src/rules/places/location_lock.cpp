/*
 * Decides which locks bar a place and what passing one costs. Lock records are completed when they
 * are registered; a place then gets its stages rolled into `lockDataList`, from fixed ids or from
 * the locks that its zone or the hero's level admits. Opening a stage takes two calls:
 * checkMethodObj tests tool, advert and energy, and runMethodObj charges the price and marks the
 * stage open without repeating those tests. Pictures are answered at once, even when the full one
 * still has to be loaded.
 */
#include "rules/places/location_lock.h"

#include <cmath>

#include "base/content.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/craft/craft.h"
#include "rules/explore/loot/loot.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "rules/shop/ad.h"
#include "rules/survivor/character.h"

namespace vastel {

namespace {

// Only the first 16 ids of a slot's list are looked at, so an id further down can't be drawn.
constexpr int kMostCandidates = 16;
constexpr char kImagePlace[] = "default_image";

// Where the area screen puts the button of each method, by its position in the list.
struct Place {
  double x, y;
} constexpr kButtons[] = {{0, -0.1}, {-0.35, 0.35}, {0.35, 0.35}};

// Positions count from 1, and 0 would read before the array. A fourth method and those after it
// share the third button's spot. Position 2 gives x -0.35 and y 0.35, but a coordinate that the
// record already holds wins, x and y separately.
void completeMethod(Value method, int position) {
  const Place& button = kButtons[std::min(position, 3) - 1];
  method.set("id", position);
  if (!method["x"]) method.set("x", button.x);
  if (!method["y"]) method.set("y", button.y);
  const std::string_view tool = method["imageFile"].text("fist");
  if (!method["image"]) method.set("image", "image/location_lock_tools/" + std::string(tool) + ".png");
}

}  // namespace

LocationLock::LocationLock() : Registry("lock_master") {
  defaults = Value::record({{"imagePath", "image/location_lock/default_image.jpg"},
                            {"imageLowPath", "image/location_lock_low/default_image.jpg"},
                            {"imageServerPath", "location_lock/default_image.jpg"}});
}

void LocationLock::initAll() { initList(content("world/location_lock_list")); }

Value LocationLock::init(Value lock) {
  if (!lock["imageServerFile"]) lock.set("imageServerFile", lock["imageFile"]);
  // Built from the server file, so the fallback above has to come first: with "door" as
  // `imageFile` alone, the open picture becomes "door_open".
  if (lock["imageServerFile"]) lock.set("imageUnlockServerFile", lock["imageServerFile"].str() + "_open");
  int position = 0;
  for (const Value& method : lock["methodList"].items()) completeMethod(method, ++position);
  Registry::init(lock);
  if (!lock["name"]) lock.set("name", lock["nameId"] ? Value(tr(lock["nameId"].str())) : lock["id"]);
  return lock;
}

void LocationLock::addToArea(Value place, const Value& parent, Random& random) const {
  // A quest place gets no rolled locks; just the slots with a fixed id bar it.
  const bool isQuest = static_cast<bool>(parent["tagTable"]["quest_tag"]);
  Value stages = Value::table();
  for (const Value& slot : place["lockList"].items()) {
    const std::vector<Value> candidates = getAreaLockObjList(slot["list"], place);
    // Drawn before the id is looked at, so a slot with a fixed id takes this number from the
    // stream too.
    const double drawn = static_cast<double>(random.draw(1000)) / 1000;
    Value id = slot["id"];
    if (!id && !isQuest && drawn <= slot["chance"].number(1) && !candidates.empty())
      id = random.pick(candidates)["id"];
    // An empty slot ends the list once there is a stage, and the slots after it are dropped. An
    // empty first slot still leaves an empty stage: empty, lock, empty, lock gives two stages, the
    // empty one and the first lock.
    if (!id && stages.length() > 0) break;
    Value stage = Value::table();
    if (id)
      stage =
          Value::record({{"id", id}, {"lootId", slot["lootId"]}, {"minilocLootId", slot["minilocLootId"]}});
    stages.push(stage);
  }
  place.set("lockDataList", stages);
}

std::vector<Value> LocationLock::getAreaLockObjList(const Value& ids, const Value& place) const {
  std::vector<Value> locks;
  for (int at = 1; at <= std::min(ids.length(), kMostCandidates); ++at)
    if (const Value& lock = get(ids[at]); lock && checkAccessArea(lock, place)) locks.push_back(lock);
  return locks;
}

// A lock's own `zoneLevel` decides alone, and its `level` is then ignored. A lock with neither is
// admitted everywhere.
bool LocationLock::checkAccessArea(const Value& lock, const Value& place) const {
  if (lock["zoneLevel"]) return lock["zoneLevel"].number() <= place["zoneLevel"].number();
  return !lock["level"] || lock["level"].number() <= main::level->getHeroValue("levelMax");
}

// Only the advert is asked about here. A method whose tool or energy is lacking stays in the list
// and is refused later by checkMethodObj.
std::vector<Value> LocationLock::getMethodObjList(const Value& lock) const {
  std::vector<Value> methods;
  for (const Value& method : lock["methodList"].items())
    if (!method["adId"] || checkAdvert(method).isAllowed) methods.push_back(method);
  return methods;
}

const Value& LocationLock::getMethodObj(const Value& lock, int position) const {
  return lock["methodList"][position];
}

const Value& LocationLock::getMethodObjTv(const Value& lock) const {
  for (int at = 1; at <= lock["methodList"].length(); ++at)
    if (const Value& method = lock["methodList"][at]; method["adId"]) return method;
  return Value::nothing;
}

Access LocationLock::checkAdvert(const Value& method) const {
  return method["adId"] ? main::ad->checkShow(method["adId"]) : Access();
}

Access LocationLock::checkItemMethodObj(const Value& method) const {
  const Value& tool = method[1];
  if (!tool) return {};
  // A tool that is used up is needed `mult` times, one that is kept just once: with `mult` 3, the
  // check asks for 3 or for 1.
  const Value need = Value::list({tool, method[2] ? method["mult"].number(1) : 1});
  const Value event = Value::record({{"need", Value::list({need})}});
  if (main::craft->check({.event = event})) return {};
  return {false, caption(tr("haveNotItem"), main::itemlist->getTagName(tool))};
}

Access LocationLock::checkEnergyMethodObj(const Value& method) const {
  // Energy is rounded up before it is compared, so 4.2 is enough for a price of 5.
  const bool isTired = std::ceil(main::character->get("energy").number()) < method["energy"].number();
  return isTired ? Access{false, tr("notEnoughEnergy")} : Access();
}

// The first refusal is the answer, so a missing tool is reported before an advert or a lack of
// energy.
Access LocationLock::checkMethodObj(const Value& method) const {
  for (const auto& check :
       {&LocationLock::checkItemMethodObj, &LocationLock::checkAdvert, &LocationLock::checkEnergyMethodObj})
    if (Access access = (this->*check)(method); !access.isAllowed) return access;
  return {};
}

void LocationLock::runMethodObj(const Value& lock, const Value& method, const Value& place) {
  // An open or looted place is left alone, so calling this twice for one stage doesn't charge
  // twice.
  if (!place || main::location->checkUnlockArea(place)) return;
  if (method[1]) {
    // The quantity stays 1 here because `mult` is handed to the run separately; putting it in both
    // would count it twice.
    const Value need = Value::list({method[1], 1, method[2]});
    main::craft->run({.event = Value::record({{"need", Value::list({need})}}),
                      .mult = method["mult"].number(1),
                      .notInventoryCheck = true});
  }
  if (method["energy"])
    main::character->changeStat(
        {.state = Value::record({{"energy", -method["energy"].number()}}), .notStateUpdate = true});
  if (lock["exp"]) main::level->addExp(main::level->getExp({.event = lock}));
  main::location->unlockArea(place, main::location->getLockNum(place));
  main::loot->updateLootList();
  main::character->tickStats(method["spendTime"].number(1));
  main::animation->run(Value::record({{"id", "unlock_lock"}, {"lockObj", lock}, {"methodObj", method}}));
}

PicturePath LocationLock::getImagePath(const Value& lock) {
  return pictureOf(lock, "image", lock["id"].str(), lock["imageServerFile"]);
}
PicturePath LocationLock::getImageUnlockPath(const Value& lock) {
  return pictureOf(lock, "imageUnlock", lock["id"].str() + "_open", lock["imageUnlockServerFile"]);
}

// Without a server file or path, the lock's own picture field is the answer. Otherwise the stem
// replaces `default_image` in the path: "door" turns "location_lock/default_image.jpg" into
// "location_lock/door.jpg". Until that file is fetched, each call asks for it again and returns
// the low path filled with the same stem.
PicturePath LocationLock::pictureOf(const Value& lock, Key own, const std::string& id, const Value& stem) {
  if (!stem || !lock["imageServerPath"]) return {lock[own].str()};
  const auto fill = [&](Key path) { return replaceAll(lock[path].str(), kImagePlace, stem.str()); };
  const std::string served = fill("imageServerPath");
  const Value file = Value::record({{"id", id}, {"serverFile", served}, {"pathFile", served}});
  if (isFetched(file)) return {served, engine::Folder::caches};
  main::location->addLoadFile(file);
  return {fill("imageLowPath")};
}

}  // namespace vastel
