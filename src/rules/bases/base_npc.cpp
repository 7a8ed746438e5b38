/*
 * Loads the bases at the start of the game and answers which of them are near, tagged or open to
 * travel. The constructor reads the settings that bases share. initAll then completes each row
 * from its templates, its town and its extra lists before it registers the row, and sets up
 * services and trains at the end. Lookups hand out Base handles over these records, and the
 * nearest base is simply the front of a list sorted by distance.
 */
#include "rules/bases/base_npc.h"

#include <algorithm>

#include "base/content.h"
#include "base/helpers.h"
#include "base/start_action.h"
#include "rules/bases/services.h"
#include "rules/bases/train.h"
#include "rules/items/inventory.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

constexpr double kNowhere = 9999;  // tiles to a base that has no place
constexpr double kTeleportTime = 2000;

double distanceTo(const Base& base) {
  const Value& place = base.getAreaObj();
  // Without this a base that has no place would have no sensible distance. This way it sorts
  // behind those nearer than kNowhere.
  if (!place) return kNowhere;
  return main::location->getDistance(place, geometry2::pointOf(main::character->get("position")));
}

// A list of test builds has its own waiting times under `test`.
Value forThisBuild(Value record) {
  // In a test build these values replace the usual ones. In both builds the key is then emptied,
  // so later code meets a single set of times.
  const Value times = record["test"];
  if (TEST_BUILD)
    for (const auto& [key, value] : times) record.set(key, value);
  return record.set("test", {});
}

// A trading base takes its name, and what it has, from the word for its town.
void nameAfterTown(Value row) {
  const std::string town = row["town"].str();
  // For a town called "harbor" the derived ids are barman_harbor and trader_harbor, and below
  // base_harbor for the area.
  const Value staff = Value::record({{"barman", "barman_" + town}, {"trader", "trader_" + town}});
  row.set("npcRedirectTable", inheritance(Value::table(), {row["npcRedirectTable"], staff}));
  // This fills what is still missing, so a value from the row or its templates beats the derived
  // one.
  inheritance3(row, Value::record({{"nameId", Value::list({"baseName", town})},
                                   {"areaId", "base_" + town},
                                   {"imageFile", town},
                                   {"bannerImageFile", town},
                                   {"repItemId", "rep_" + town},
                                   {"traderList", Value::list({"trader_" + town})},
                                   {"buyerList", Value::list({"buyer_" + town})},
                                   {"workshopList", Value::list({"workshop_" + town})}}));
}

}  // namespace

BaseNpc::BaseNpc() : Registry("base_npc") {
  defaults = Value::record({{"barNpcId", "barman"},
                            {"traderNpcId", "trader"},
                            {"buyerNpcId", "buyer"},
                            {"workshopNpcId", "workshop"},
                            {"nurseNpcId", "nurse"},
                            {"trainmanNpcId", "trainman"},
                            {"imagePath", "image/base/default_image.jpg"},
                            {"bannerImagePath", "image/banner/default_image.png"}});
  config.table = forThisBuild(content("bases/base_npc_config"));
  config.table.set("wheelGirlPhrases", strings["wheelGirl"]);
}

// A row takes what it doesn't say from its template.
void BaseNpc::initAll() {
  const Value templates = content("bases/base_template_list");
  for (Value row : joinedContent("bases/base_list").items()) {
    // The closest template comes first and the later ones fill the gaps that remain, so a child's
    // value beats its parent's. The chain has to end in a template without a parent, or this loop
    // doesn't end.
    for (Value parent = templates[row["template"]]; parent; parent = templates[parent["template"]])
      inheritance3(row, parent);
    // Comes after the templates because the town itself may be inherited.
    if (row["town"]) nameAfterTown(row);
    for (const Value& talk : row["feastTalkList"].items()) row.sub("npcEventList").push(talk);
    for (const Value& guest : row["guestWorkshopList"].items()) row.sub("workshopList").push(guest);
    init(forThisBuild(row));
  }
  initServices();
  main::train.make().initList(content("bases/train_list"));
}

Value BaseNpc::init(Value record) {
  Registry::init(record);
  // Looked at after Registry::init, so a name that is there by then stands. Otherwise the id
  // serves as the name.
  if (!record["name"]) record.set("name", Value(record["id"]));
  if (record["factionNameId"]) record.set("factionName", strings.get(record["factionNameId"].path()));
  return record;
}

std::vector<Base> BaseNpc::getBaseList(const BaseFilter& filter) const {
  std::vector<Base> bases;
  for (const Value& record : getObjList(Value::record({{"tagList", filter.tagList}})))
    if (!filter.notTeleportTarget || !record["notTeleportTarget"]) bases.emplace_back(record);
  if (filter.sortId.isNone()) return bases;
  const auto keyOf = [&](const Base& base) {
    return filter.sortId == Key("distance") ? Value(distanceTo(base)) : base[filter.sortId];
  };
  // Distances are worked out again for each comparison. Descending order swaps the two sides
  // instead of reversing the result, so equal bases keep their order either way.
  std::stable_sort(bases.begin(), bases.end(), [&](const Base& a, const Base& b) {
    return filter.isDesc ? isBefore(keyOf(b), keyOf(a)) : isBefore(keyOf(a), keyOf(b));
  });
  return bases;
}

// Without bases the handle is empty and tests as false. A base without a place can be returned if
// no other is nearer than kNowhere.
Base BaseNpc::getNearest() const {
  const std::vector<Base> bases = getBaseList({.sortId = "distance"});
  return bases.empty() ? Base() : bases.front();
}

Base BaseNpc::getTeleportTarget() const {
  const std::vector<Base> bases = getBaseList({.notTeleportTarget = true, .sortId = "distance"});
  return bases.empty() ? Base() : bases.front();
}

std::vector<Key> BaseNpc::getTagList() const {
  Value tags = Value::table();
  for (const auto& [key, record] : table) mergeObjList(tags, record["tagList"]);
  return tags.path();
}

bool BaseNpc::checkAccessArea(const Value& place) const { return static_cast<bool>(table[place["baseId"]]); }

// Positions count from 1, so 0 means that it isn't in the list.
bool BaseNpc::checkCurrency(Key itemId) const { return indexOf2(config.get("currencyList"), itemId) != 0; }

void BaseNpc::teleportCampToBase(Key areaId) const {
  // An unknown area ends the call before anything has been moved.
  if (areaId.isNone() || !main::location->get(areaId)) return;
  const Value here = main::cache->get("area");
  if (here && Key(here["id"]) != areaId) {
    // The things on the ground go first, while the camp they lie in still exists. If he is already
    // in the target area both steps are skipped, but he is still teleported.
    main::inventory->moveGround(here["id"], areaId);
    if (kindOf(here) == CAMP) main::location->removeObjCamp(here);
  }
  main::character->teleportToArea({.areaId = areaId, .time = kTeleportTime});
}

// The next action works through the slot that this one fills, so this one has to run first.
static const StartAction baseNpcMade("25%", "baseNpc", [](StartPause) { main::baseNpc.make(); });
static const StartAction baseNpcFilled("25%", "baseNpc.initAll",
                                       [](StartPause) { main::baseNpc->initAll(); });

}  // namespace vastel
