#include "base/helpers.h"
#include "base/presentation.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/config/config.h"
#include "services/storage/cache.h"

// The places that belong to one game: camps, markers and stashes, and what lies around in all places.
namespace vastel {

using geometry2::Point;

namespace {

constexpr double kDay = 86400;

// The lists of the record that hold such places, and the templates that they are built from.
struct OwnList {
  Key list;
  Key templateId;
};
constexpr OwnList kCamps = {"my_places", "camp"}, kMarkers = {"my_markers", "marker"},
                  kStashes = {"outerStashList", "outer_stash"};

const Value& record(Key key) { return main::character->get(key); }

// An id that neither a place nor something on the ground bears.
std::string newId(const char* kind, int length) {
  std::string id;
  do id = kind + math2::getRandomChar(length);
  while (main::location->get(id) || record("droplist").has(id));
  return id;
}

void redraw() {
  if (main::map) main::map->update();
}

// Runs through a list from its end, so that what `isGone` names can leave it.
template <class IsGone>
void removeIf(const Value& list, const IsGone& isGone) {
  for (int at = list.length(); at > 0; --at)
    if (isGone(list[at])) list.tableOrNull()->removeAt(at);
}

}  // namespace

Value Location::newInfoCamp(double x, double y, Key parentId) const {
  return Value::record({{"id", newId("pl_", 8)}, {"x", x}, {"y", y}, {"parentId", parentId}});
}

Value Location::newInfoMarker(double x, double y, int icon, int hue) const {
  return Value::record({{"id", newId("mr_", 4)}, {"x", x}, {"y", y}, {"ic", icon}, {"hue", hue}});
}

Value Location::addSaved(const Value& info, Key list, Key templateId) {
  const Value place = init(newObj(info, templateId));
  main::character->edit(list, info, "insert");
  main::character->whereIAm();
  redraw();
  return place;
}

Value Location::newObjCamp(const NewCamp& camp) {
  return addSaved(newInfoCamp(camp.x, camp.y, camp.area["id"]), kCamps.list, kCamps.templateId);
}

void Location::newObjMarker(int icon, int hue) {
  const Value& target = main::cache->get("targetPos");
  const Point point = geometry2::pointOf(target ? target : record("position"));
  addSaved(newInfoMarker(point.x, point.y, icon, hue), kMarkers.list, kMarkers.templateId);
}

void Location::removeSaved(Key list, const Value& place) {
  if (!place || !record(list)) return;
  const Value id = place["id"];
  removeIf(record(list), [&](const Value& info) { return info["id"] == id; });
  removeObj(place);
}
void Location::removeObjCamp(const Value& place) { removeSaved(kCamps.list, place); }
void Location::removeObjMarker(const Value& place) { removeSaved(kMarkers.list, place); }

// What lies there, such as the spoils of its fight, stays where it is, as a camp.
void Location::removeObjOuterStash(const Value& place) {
  const Value gone = place, ground = record("droplist")[gone["id"]];
  removeSaved(kStashes.list, gone);
  if (ground.length() == 0) {
    // After an event he looks around anyway. What he put down here before would be lost.
    if (main::cache->get("area", "id") == gone["id"] && !main::game->checkPause())
      main::character->whereIAm();
    return;
  }
  const Value camp = newInfoCamp(gone["x"].number(), gone["y"].number(), {});
  main::character->edit({"droplist", gone["id"]}, {});
  main::character->edit({"droplist", camp["id"]}, ground);
  addSaved(camp, kCamps.list, kCamps.templateId);
}

void Location::loadAll() {
  removeObjAll(CAMP);
  removeObjAll(MARKER);
  removeObjAll(0, "outer_stash");
  for (const OwnList& own : {kCamps, kMarkers, kStashes})
    for (const Value& info : record(own.list).items()) {
      const Key named =
          own.list == kStashes.list && info["template"] ? Key(info["template"]) : own.templateId;
      init(newObj(info, templates.get(named) ? named : Key("location_default")));
    }
}

void Location::verifyCampAll() {
  bool isChanged = false;
  removeIf(record(kCamps.list), [&](const Value& info) {
    if (record("droplist").has(info["id"])) return false;
    removeObj(get(info["id"]));
    return isChanged = true;
  });
  if (isChanged) redraw();
}

namespace {

// A visit is forgotten after a year when nothing lies there.
void forgetVisits(double now) {
  Value times = record("locationTime");
  for (const auto& [id, time] : times.copy())
    if (!record("droplist")[id] && now - time.number() >= 365 * kDay) times.set(id, {});
}

void shorten(const Value& list, int length) {
  while (list.length() > length) list.tableOrNull()->removeAt(list.length());
}

// No stack has more worn pieces than pieces; what isn't listed is new.
void trimBackpack() {
  for (const Value& entry : record("inventory").items()) {
    Value wear = entry[4];
    const int quantity = std::max(static_cast<int>(main::inventory->getInfoQuantity(entry)), 0);
    if (wear.length() <= quantity) continue;
    shorten(wear, quantity);
    if (!wear[1]) wear.set(1, 0);
    const bool isByPiece = static_cast<bool>(main::itemlist->get(entry[1])["singleDepreciation"]);
    if (isByPiece && wear.length() > 1 && wear[1].number() == 0) wear.tableOrNull()->removeAt(1);
  }
}

// Great piles shrink little by little, a few pieces each time.
void trimGround(const Value& list) {
  constexpr int kMost = 50, kAtOnce = 10;
  for (const Value& entry : list.items()) shorten(entry[4], std::max(kMost, entry[4].length() - kAtOnce));
}

// What nobody has seen for long rots or is carried off: in buildings what can decay, after a month; elsewhere
// only a few things, after two weeks.
void decay(const Value& list, bool isBuilding, double age) {
  if (age <= (isBuilding ? 30 : 14) * kDay) return;
  const Value& perishable = main::config->game.get("campDecayItemList");
  removeIf(list, [&](const Value& entry) {
    if (!isBuilding) return indexOf2(perishable, entry[1]) != 0;
    const Value& item = main::itemlist->get(entry[1]);
    const double time = main::itemlist->getDropDecayTime(item);
    return main::itemlist->checkImportant(item) && main::itemlist->checkDropDecay(item) && time && time < age;
  });
}

}  // namespace

void Location::verifyDroplistAll() {
  const double now = record("seconds").number();
  forgetVisits(now);
  trimBackpack();
  Value ground = record("droplist");
  for (const auto& [id, list] : clone2(ground, 0)) {
    trimGround(list);
    decay(list, id.name().starts_with("m_"), std::abs(now - record("locationTime")[id].number(now)));
    if (list.length() == 0) ground.set(id, {});
  }
  removeIf(record(kCamps.list), [&](const Value& info) { return !ground.has(info["id"]); });
}

std::vector<Key> Location::getPremiumChestList(bool isNearestFirst) const {
  struct Stash {
    Key id;
    double distance;
  };
  const Point survivor = geometry2::pointOf(record("position"));
  std::vector<Stash> stashes;
  for (const auto& [id, list] : record("droplist"))
    for (const Value& entry : list.items()) {
      if (!checkTag(main::itemlist->get(entry[1]), "premium_chest")) continue;
      if (const auto point = getXY(id))
        stashes.push_back({id, geometry2::getDistance(survivor.x, survivor.y, point->x, point->y)});
    }
  if (isNearestFirst) std::ranges::stable_sort(stashes, {}, &Stash::distance);
  std::vector<Key> ids;
  for (const Stash& stash : stashes) ids.push_back(stash.id);
  return ids;
}

std::optional<Point> Location::getNearPremiumStashXY() const {
  const std::vector<Key> ids = getPremiumChestList(true);
  return ids.empty() ? std::nullopt : getXY(ids.front());
}

}  // namespace vastel
