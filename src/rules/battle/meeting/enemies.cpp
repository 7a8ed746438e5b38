/*
 * Loads the enemy groups, their templates and the bands of levels, and decides which groups the
 * survivor can meet. loadConfig() numbers the bands and fills each `groupTable` from the packs and
 * then from the additions; getLevelConfig() and getEnemyLevelConfig() search the result.
 * getAlarmObjList() takes the band for a level, filters its groups through checkAlarmObjList() and
 * draws the rest with generateObj(). Groups beaten often enough drop out through the survivor's
 * `deadEnemy` counts, which respawn() clears after a time, except for groups marked `notRespawn`.
 */
#include <algorithm>
#include <set>

#include "base/constants.h"
#include "base/content.h"
#include "base/helpers.h"
#include "rules/battle/meeting/enemy.h"
#include "rules/level/level.h"
#include "rules/season/new_year.h"
#include "rules/season/old_events.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"

// The catalogue of enemy groups, the bands of levels, and who roams where.
namespace vastel::battle {

namespace {

// What the seasons add to the bands.
constexpr const char* kAdditions = "battle/enemy_additions";

// A pack as a band has it: as large as the band allows, and with what people carry there.
Value fitToBand(const Value& pack, const Value& band) {
  Value group = pack.copy().set("id", {}).set("level", {}).set("more", {});
  // The pack's own `unitLimit` wins; without one, a band limit of 5 and a `more` of 2 give 7. A
  // role without a third entry gets this number.
  const int limit = group["unitLimit"].whole(band["unitLimit"].whole() + pack["more"].whole());
  if (pack["more"]) group.set("unitLimit", limit);
  for (Value role : group["unitList"].items())
    if (!role[2]) role.set(2, limit);
  // Looked up by the id of the pack, since the copy has had its own removed.
  if (const Value& loot = band["lootTable"][pack["id"]]) group.set("loot", loot);
  return group;
}

// Fills the `groupTable` of a band with the packs that are about at its level.
void gatherPacks(Value band, const Value& packs) {
  // Only the first level of the band is compared: a band from 5 to 9 takes a pack for levels 3 to
  // 8, but not one for 7 to 12.
  for (const Value& pack : packs.items())
    if (math2::operateComparison(band["level"][1], pack["level"], "range"))
      band.sub("groupTable").set(pack["id"], fitToBand(pack, band));
}

}  // namespace

Enemies::Enemies() : Registry("enemy") {
  defaults = Value::record({{"iconFile", "wolf"},
                            {"iconPath", "image/battle/unit_icon/default_image.png"},
                            {"list", Value::table()},
                            {"loot", Value::table()},
                            {"tagList", Value::table()},
                            {"exp", 0},
                            {"quantity", 1}});
}

void Enemies::initAll() {
  // Templates stay as they are written: name, icon and tags are derived for each group, which may have its
  // own.
  for (const Value& family : joinedContent("battle/enemy_template_list").items())
    templates.table.set(family["id"], family);
  // init() looks up the template of each group, so the templates have to be in place by now.
  for (const std::string& file : contentFiles("battle/enemies")) initList(content(file));
  loadConfig();
}

Value Enemies::init(Value record) {
  inheritance3(record, templates.table[record["template"]]);
  if (!record["groupId"]) record.set("groupId", Value(record["id"]));
  // Done after the template is inherited, so that an empty list which came from there is removed
  // as well.
  for (const Key places : {Key("tileList"), Key("zoneList"), Key("areaList"), Key("biomeList")})
    if (record[places].length() == 0) record.set(places, {});
  return Registry::init(record);
}

void Enemies::loadConfig() {
  config.table = content("battle/enemy_config");
  for (const Key list : kBandLists)
    for (const auto& [position, band] : config.get(list)) {
      // getEnemyLevelConfig() reads this id back as an index into the list. Positions start at 1,
      // which leaves 0 free to mean that no band fits.
      Value(band).set("id", position);
      gatherPacks(band, config.get("packTable", list));
    }
  for (const std::string& file : contentFiles(kAdditions)) {
    const Value addition = content(file);
    // The additions come after the packs, so an added group replaces a pack of the same id in that
    // band. An addition for a position without a band is passed over.
    for (const Key list : kBandLists)
      for (const auto& [position, added] : addition[list])
        if (Value band = config.get(list, position))
          for (const auto& [groupId, group] : added["groupTable"]) band.sub("groupTable").set(groupId, group);
  }
}

EnemyGroup Enemies::getGroup(Key groupId) const { return EnemyGroup(table[groupId]); }

// The higher of the two levels counts: level 3 in a zone configured as 7 gives 7. A zone without
// an entry counts as 1, and the result is never below 1.
int Enemies::getEnemyLevel(int level, int zoneLevel) const {
  return std::max({level, config.get("enemyZoneLevel", zoneLevel).whole(1), 1});
}

Value Enemies::getLevelConfig(int level, Key configId) const {
  const Value& bands = config.get(configId);
  // Searched from the top, so where bands overlap the higher one wins. The last band has no upper
  // end: with bands 1 to 5 and 6 to 10, level 14 gets the second. A level below the first band, or
  // in a gap between two, gets an empty value.
  for (int at = bands.length(); at > 0; --at) {
    const Value& levels = bands[at]["level"];
    if (levels && level >= levels[1].number() && (level <= levels[2].number() || at == bands.length()))
      return bands[at];
  }
  return {};
}

GroupConfig Enemies::getEnemyLevelConfig(const GroupRequest& request) const {
  const int own =
      getLevelConfig(getEnemyLevel(request.level, request.zoneLevel), request.configId)["id"].whole();
  if (own == 0) return {};
  const Value& bands = config.get(request.configId);
  const auto in = [&](int at) { return GroupConfig{bands[at]["groupTable"][request.id], bands[at]}; };
  // Higher bands are tried before lower ones: from band 3 of 5 the search goes 3, 4, 5, 2, 1.
  for (int at = own; at <= bands.length(); ++at)
    if (in(at)) return in(at);
  for (int at = own - 1; at > 0; --at)
    if (in(at)) return in(at);
  return {};
}

bool Enemies::checkAlarmObjList(Key groupId, const Value& group, const AlarmRequest& request) const {
  const Value& family = templates.table[group["template"]];
  // The group's own field goes before that of its template. `isHunt` does not pass through here
  // and counts only when the group itself has it.
  const auto field = [&](Key key) -> const Value& { return group[key] ? group[key] : family[key]; };

  if (field("biomeList") && !(request.biome && indexOf2(field("biomeList"), request.biome["id"])))
    return false;
  if (group["isHunt"] && !request.isHunt) return false;
  if (field("isNeedNewYear") && !main::newYear->checkAccess()) return false;
  if (field("isNeedEmba") && !main::emba->checkAccess()) return false;
  // With a `quantity` of 2 the group is met after 0 or 1 wins and no longer after 2. Without a
  // `quantity` there is no limit.
  return !field("quantity") ||
         main::character->get("deadEnemy", groupId).number() < field("quantity").number();
}

std::vector<EnemyGroup> Enemies::getAlarmObjList(const AlarmRequest& request, Random& random) const {
  const int level = getEnemyLevel(request.level, request.zoneLevel);
  const Value band = getLevelConfig(level);
  std::vector<EnemyGroup> groups;
  for (const auto& [groupId, group] : band["groupTable"]) {
    if (!checkAlarmObjList(groupId, group, request)) continue;
    // The level already takes the zone into account, so no zone level is passed on.
    const GroupRequest wanted{
        .id = groupId, .level = level, .mass = group["mass"].number(1), .mapId = group["mapId"]};
    if (EnemyGroup drawn = generateObj(wanted, random)) groups.push_back(std::move(drawn));
  }
  if (!request.sortId.isNone())
    std::ranges::stable_sort(groups, [&](const EnemyGroup& a, const EnemyGroup& b) {
      // Swapping the operands, instead of reversing the list, keeps equal groups in the order of
      // the band in both directions.
      const Value &first = a.record[request.sortId], &second = b.record[request.sortId];
      return request.isDesc ? isBefore(second, first) : isBefore(first, second);
    });
  return groups;
}

std::vector<Key> Enemies::getGroupAll(Key configId, bool isDesc) const {
  std::set<Key> ids;
  for (const auto& [position, band] : config.get(configId))
    for (const auto& [groupId, group] : band["groupTable"]) ids.insert(groupId);
  return isDesc ? std::vector<Key>(ids.rbegin(), ids.rend()) : std::vector<Key>(ids.begin(), ids.end());
}

Value Enemies::getDescription(const EnemyGroup& group) const {
  std::string text;
  if (TEST_BUILD) {
    text = ">> id= " + group.id.text();
    for (const Value& entry : group.record["enemyList"].items()) text += "\n" + entry.str();
  }
  return Value::record({{"name", group.record["name"]}, {"text", text}});
}

void Enemies::tick100() {
  const Character& survivor = *main::character;
  if (main::game->checkPause() || !survivor.get("deadEnemy")) return;
  // The time is counted from the last respawn, not from the single wins, so all groups that can
  // return do so together.
  const double passed = math2::round(survivor.get("seconds").number() - survivor.get("respawnTime").number());
  if (passed > config.get("enemyRespawnTime").number()) respawn();
}

void Enemies::respawn() {
  main::character->edit("respawnTime", main::character->get("seconds"));
  const auto isGoneForGood = [this](Key groupId) {
    // A group may be in the catalogue or only in a band; in the second case the band lists are
    // searched in turn, starting from the survivor's present level and zone. The mark may be on
    // the group or on its template.
    Value group = table[groupId];
    for (const Key list : kBandLists)
      if (!group) group = getEnemyLevelConfig(GroupRequest::here(groupId, list)).group;
    return group["notRespawn"] || templates.table[group["template"]]["notRespawn"];
  };
  // Only the wins over groups that are gone for good are carried over. The others lose their
  // count, so checkAlarmObjList() starts again from none for them.
  Value stillDead = Value::table();
  for (const auto& [groupId, wins] : main::character->get("deadEnemy"))
    if (isGoneForGood(groupId)) stillDead.set(groupId, wins);
  main::character->edit("deadEnemy", stillDead);
}

GroupRequest GroupRequest::here(Key id, Key configId) {
  return {.id = id,
          .configId = configId,
          .level = static_cast<int>(main::level->getHeroValue("level")),
          .zoneLevel = main::cache->get("zoneLevel").whole(1)};
}

AlarmRequest AlarmRequest::here() {
  // Only the level and the zone level are taken from this request, so its id can stay empty.
  const GroupRequest place = GroupRequest::here({});
  return {.biome = main::cache->get("biome"), .level = place.level, .zoneLevel = place.zoneLevel};
}

}  // namespace vastel::battle
