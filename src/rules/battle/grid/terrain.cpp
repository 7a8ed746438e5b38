/*
 * Turns rows of the terrain lists into typed Terrain objects and answers lookups by id, with open
 * ground standing in for an id that no list holds. Terrains::init keeps a Terrain for each record
 * it is handed, and find() goes from id to record to `objNum` to that object, so the lists must be
 * loaded before lookups are made. The editor's palette is read from `config`, which both
 * catalogues set in their own initAll.
 */
#include "rules/battle/grid/terrain.h"

#include <algorithm>

#include "base/constants.h"
#include "base/content.h"
#include "engine/log.h"
#include "rules/battle/field_table.h"

namespace vastel::battle {

namespace {

// Binds names to members, for the constructor that fills them and for get(). `attackId`,
// `isAttackNearest` and `partId` are not among them, because the constructor reads those from the
// row itself.
const FieldTable<Terrain> kFields = {
    {"isImpassable", &Terrain::isImpassable},
    {"isWall", &Terrain::isWall},
    {"isBarrier", &Terrain::isBarrier},
    {"isCover", &Terrain::isCover},
    {"isPart", &Terrain::isPart},
    {"isSpawn", &Terrain::isSpawn},
    {"isEscape", &Terrain::isEscape},
    {"isTrap", &Terrain::isTrap},
    {"isHidden", &Terrain::isHidden},
    {"isMushroom", &Terrain::isMushroom},
    {"isRangeBonus", &Terrain::isRangeBonus},
    {"isIgnoreWall", &Terrain::isIgnoreWall},
    {"isIgnoreBarrier", &Terrain::isIgnoreBarrier},
    {"isIgnoreCover", &Terrain::isIgnoreCover},
    {"notSummon", &Terrain::notSummon},
    {"isDefaultWall", &Terrain::isDefaultWall},
    {"isMergeWall", &Terrain::isMergeWall},
    {"durability", &Terrain::durability},
    {"missChance", &Terrain::missChance},
    {"chanceCrit", &Terrain::chanceCrit},
    {"width", &Terrain::width},
    {"height", &Terrain::height},
    {"terrainHp", &Terrain::terrainHp},
    {"terrainArmor", &Terrain::terrainArmor},
    {"destroyToTimer", &Terrain::destroyToTimer},
    {"destroyToTerrain", &Terrain::destroyToTerrain},
    {"selfDestroyToTerrain", &Terrain::selfDestroyToTerrain},
};

constexpr std::pair<Key, Side> kSides[] = {
    {"top", Side::top}, {"right", Side::right}, {"down", Side::down}, {"left", Side::left}};

// Hatches look like floor; those who build maps need to see them.
constexpr Key kTintedForTests[] = {"hl2", "hl3"};

}  // namespace

Terrain::Terrain(const Value& row)
    : objId(row["id"]),
      record(row),
      attackId(row.get("attack", "id")),
      isAttackNearest(row.get("attack", "isNearestUnit")) {
  kFields.fill(*this, row);
  // The sides keep the order of the row, and a name that is none of the four adds nothing.
  for (const Key given : row["partId"].path())
    for (const auto& [name, side] : kSides)
      if (name == given) partId.push_back(side);
}

bool Terrain::checkTag(Key tag) const { return vastel::checkTag(record, tag); }

Value Terrain::get(Key field) const {
  return field == "objId" ? Value(objId) : kFields.get(*this, field, record);
}

Terrains::Terrains() : Pieces("battle_terrain") {
  const Value select = Value::record({{"id", "select"},
                                      {"image", "image/battle/cell_bg.png"},
                                      {"color", "battle_cell"},
                                      {"width", 0.95},
                                      {"isVisible", false},
                                      {"isHitTestable", true}});
  // Durability, miss chance, width and height repeat the initialisers of Terrain, which find()
  // falls back on when even open ground is missing, so change both together.
  defaults = Value::record({{"tagList", Value::table()},
                            {"durability", 99},
                            {"missChance", 0.25},
                            {"width", 1},
                            {"height", 1},
                            {"layerList", Value::list({select})}});
}

void Terrains::initAll() {
  // The empty suffix gives `battle/terrains/terrain_list`, and `_emba` gives
  // `battle/terrains/terrain_emba_list`.
  for (const std::string family : {"", "_halloween", "_new_year", "_emba", "_special"})
    initList(content("battle/terrains/terrain" + family + "_list"));
  config = content("battle/battle_map_terrain_config");
  if (!TEST_BUILD) return;
  for (const Key hatch : kTintedForTests)
    if (Value image = get(hatch, "layerList", 2)) image.set("color", Value::list({1, 0, 0}));
}

Value Terrains::init(Value record) {
  // The new Terrain must land at index `objNum` - 1, where find() looks for it, so each call adds
  // exactly one. A deque grows at its end without moving its elements, so references that find()
  // has handed out stay valid.
  kinds_.emplace_back(Registry::init(record));
  return record;
}

const Terrain& Terrains::find(Key terrainId) const {
  if (const Value& record = table[terrainId]) return kinds_[record["objNum"].whole() - 1];
  engine::logOnce("ERROR: there is no terrain " + terrainId.text());
  static const Terrain nothingAtAll;
  // Ends the recursion: if open ground itself has no record, a Terrain with default members is
  // returned instead of another call.
  return terrainId == kOpenGround ? nothingAtAll : find(kOpenGround);
}

TerrainDecors::TerrainDecors() : Pieces("battle_cell_decor") {
  defaults = Value::record({{"tagList", Value::table()}});
}

void TerrainDecors::initAll() {
  initList(content("battle/terrain_decor_list"));
  config = content("battle/terrain_decor_config");
}

std::vector<Key> Pieces::getCategoryList() const {
  std::vector<Key> categories;
  for (const auto& [category, groups] : config["editorCategoryTable"]) categories.push_back(category);
  std::sort(categories.begin(), categories.end());
  return categories;
}

std::vector<Pieces::PaletteGroup> Pieces::getCategoryGroupList(Key category) const {
  std::vector<PaletteGroup> groups;
  for (const Value& row : config["editorCategoryTable"][category].items()) {
    PaletteGroup group{category.text(), row["groupId"].str(), row["groupName"].str(), {}};
    // An id without a record is left out of the palette, but its group stays, even with an empty
    // list.
    for (const Value& terrainId : row["terrainList"].items())
      if (const Value& record = table[terrainId]) group.terrainObjList.push_back(record);
    groups.push_back(std::move(group));
  }
  return groups;
}

}  // namespace vastel::battle
