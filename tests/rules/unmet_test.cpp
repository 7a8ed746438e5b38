/*
 * Compares what the content lists hold with what play leads to, and reports the difference unless
 * unmet.h names it. For battles, Battlefield starts from the survivor, his companions and the
 * enemies whom the played lists call, follows the links from record to record, and repeats the
 * step over the terrain until nothing new turns up. Pictures and words of the story engine need no
 * such walk: there it is enough that a list names them. Each comparison ends in expectMet, which
 * also catches rows of unmet.h that have gone stale.
 */
#include "unmet.h"

#include <gtest/gtest.h>

#include <map>
#include <set>
#include <sstream>

#include "base/content.h"
#include "base/helpers.h"
#include "battle_links.h"
#include "each_table.h"
#include "fixture.h"
#include "rules/allies/ally.h"
#include "rules/checker/checker.h"
#include "rules/level/perk.h"
#include "rules/survivor/disease.h"

// Nothing is built in vain: a player can come upon all that the lists hold, but for what unmet.h names.
namespace vastel {
namespace {

using Met = std::map<std::string, std::set<Key>>;

// The lists that make play; what is below battle/ has to be led to by them.
std::vector<Value> getPlayed() {
  std::vector<Value> lists;
  for (const char* folder : {"events", "quests", "tutorial", "season", "bases", "items", "craft", "allies",
                             "shop", "explore", "level", "world"})
    for (const std::string& file : contentFiles(folder)) lists.push_back(content(file));
  return lists;
}

// All that a battle can bring: begun with those who are met, and followed to what each of them brings along.
class Battlefield {
 public:
  // From the id of a list to the ids met in it. Enemy groups stand apart, under the name of their
  // level or event list.
  Met met;

  Battlefield() {
    // Made by the rules themselves
    for (const Key unit : {Key("hero"), Key("ally_online")}) meet(room.unit, unit);
    for (const Key weapon : {Key("fist"), Key("ally_online")}) meet(room.weapon, weapon);
    meet(room.effect, "inaction");
    // What the survivor and his companions have of their own
    for (const Value& owned : {main::itemlist->getAll(), main::perk->getAll(), main::disease->getAll()})
      eachTable(owned, [&](const Value& part) { followLinks(part); });
    // An item that names no weaponId stands for the weapon of its own id.
    for (const auto& [id, item] : main::itemlist->getAll())
      if (checkTag(item, "weapon")) meet(room.weapon, item["weaponId"] ? Key(item["weaponId"]) : id);
    for (const auto& [id, ally] : main::ally->getAll()) meet(room.unit, ally["unitId"]);
    eachTable(main::ally->getAll(), [&](const Value& perk) {
      for (const Key weapon : battle::getIds(perk["weapon"])) meet(room.weapon, weapon);
    });
    // Who is called by name, and who roams the country
    for (const Value& list : getPlayed()) eachTable(list, [&](const Value& part) { followCall(part); });
    for (const Key group : room.enemy.getGroupAll("enemyLevelList")) meetBand(group, "enemyLevelList");
    for (const auto& [id, map] : room.map.getAll())
      if (map["needBiome"]) meet(room.map, id);
    // Another round is needed as long as one brings something new, for a new weapon may break or
    // work a cell that held out before. It ends because met only grows and the lists are finite.
    while (changeGround()) {
    }
  }

 private:
  const Battle& room = *main::battle;
  const std::vector<std::pair<const Registry*, battle::Keys>> links = battle::getLinks();
  // The highest destroyDurability among the records met so far; changeGround measures the cells
  // against it.
  double strongest = 0;

  void meet(const Registry& list, Key id) {
    const Value& record = list.table[id];
    // Unknown ids are dropped before they are entered in met. The insert comes last and stops the
    // recursion at what is already known, so two units that call each other don't go round for
    // ever. Items are left out, as the constructor has followed them all.
    if (!record || &list == &*main::itemlist || !met[list.id].insert(id).second) return;
    strongest = std::max(strongest, record["destroyDurability"].number());
    if (&list == &room.map)
      for (const Value& column : record["cell"].items())
        for (const Value& cell : column.items()) meet(room.terrain, cell);
    // Terrain alone is not followed at once: what lies in a cell comes out when somebody breaks,
    // trips or uses it, which changeGround decides. Its addEffect counts without that.
    if (&list != &room.terrain) return eachTable(record, [&](const Value& part) { followLinks(part); });
    if (const Value& effect = record["addEffect"]) meet(room.effect, effect["id"]);
  }

  void followLinks(const Value& part) {
    // Looks at the fields of this one table; eachTable brings the nested ones where they are
    // wanted.
    for (const auto& [list, fields] : links)
      for (const Key field : fields)
        for (const Key id : battle::getIds(part[field])) meet(*list, id);
  }

  void followCall(const Value& part) {
    for (const Key call : {Key("enemyGroup"), Key("enemyEventGroup")})
      followLinks(part[call]);  // their own map
    meet(room.enemy, part["enemyId"]);
    for (const Value& row : part["enemyList"].items()) meet(room.enemy, row[1]);
    if (const Value& band = part["enemyEventGroup"]) meetBand(band["id"], "enemyEventList");
    if (const Value& band = part["enemyGroup"])
      meetBand(band["id"], band["configId"] ? band["configId"] : Value("enemyLevelList"));
  }

  void meetBand(Key groupId, Key list) {
    // A group is followed once for each list, but through all positions of that list, since each
    // has a groupTable of its own.
    if (!met[list.text()].insert(groupId).second) return;
    for (const auto& [position, band] : room.enemy.config.get(list)) {
      const Value& group = band["groupTable"][groupId];
      followLinks(group);
      // Whom a family names itself fights only where nobody is drawn.
      const Value family = room.enemy.templates.table[group["template"]].copy().set("list", {});
      eachTable(family, [&](const Value& part) { followLinks(part); });
      // A role names a tag in its second place, not a unit, so whoever bears the tag and has both
      // hpGen and damageGen can be drawn for it.
      for (const Value& role : group["unitList"].items())
        for (const auto& [unitId, unit] : room.unit.getAll())
          if (unit["hpGen"] && unit["damageGen"] && checkTag(unit, role[1])) meet(room.unit, unitId);
    }
  }

  bool isWorked(const Value& cell) const {
    // With no needWeapon, any met weapon with isUseTerrain will do; otherwise its id or one of its
    // tags must be named. Weapons must have been met before, as at() throws for a missing key.
    const battle::Keys admitted = battle::keysOf(cell["useCell"]["needWeapon"]);
    return std::ranges::any_of(met.at(room.weapon.id), [&](Key id) {
      const Value& weapon = room.weapon.get(id);
      return cell["useCell"] && weapon["isUseTerrain"] &&
             (admitted.empty() ||
              std::ranges::any_of(admitted, [&](Key name) { return name == id || checkTag(weapon, name); }));
    });
  }

  // Follows the cells that somebody can break, trip or set off, to what comes out of them. Whether that was
  // new.
  bool changeGround() {
    const size_t before = count();
    // Goes over a copy, because followLinks adds to this very set; terrain found on the way waits
    // for the next round.
    for (const Key id : std::set(met[room.terrain.id])) {
      const Value& cell = room.terrain.get(id);
      const bool isUsed = isWorked(cell);
      // With a strongest of 4, a durability of 4 gives way and one of 5 holds. A cell that can be
      // broken but not worked is followed without its useCell, so that what working it would bring
      // is not taken for met.
      if (isUsed || cell["isTrap"] || cell["isMushroom"] || cell["destroyToTimer"] ||
          cell["durability"].number() <= strongest)
        eachTable(cell.copy().set("useCell", isUsed ? cell["useCell"] : Value()),
                  [&](const Value& part) { followLinks(part); });
    }
    return count() > before;
  }
  size_t count() const {
    size_t sum = 0;
    for (const auto& [kind, ids] : met) sum += ids.size();
    return sum;
  }
};

// Each of a kind is met or listed, and none is listed that is met.
void expectMet(Key kind, const std::set<Key>& all, const std::set<Key>& met) {
  std::set<Key> listed;
  for (const unmet::Row& row : unmet::kRows) {
    std::istringstream ids{std::string(row.ids)};
    // The kind is tested before a word is read, so rows of other kinds add nothing.
    for (std::string id; row.kind == kind.name() && ids >> id;) listed.insert(id);
  }
  for (const Key id : all)
    if (!met.contains(id) && !listed.contains(id))
      ADD_FAILURE() << "no play brings the " << kind.text() << " " << id.text();
  for (const Key id : listed) {
    EXPECT_TRUE(all.contains(id)) << "there is no " << kind.text() << " " << id.text();
    EXPECT_FALSE(met.contains(id)) << "play brings the " << kind.text() << " " << id.text()
                                   << ", which is listed as unmet";
  }
}

std::set<Key> idsOf(const Value& records) {
  std::set<Key> ids;
  for (const auto& [id, record] : records) ids.insert(id);
  return ids;
}

class Unmet : public testing::Test, protected HeadlessGame {};

TEST_F(Unmet, NobodyAndNothingOfABattle) {
  const Battle& room = *main::battle;
  Battlefield field;
  const std::pair<Key, const Registry*> kinds[] = {
      {"unit", &room.unit},       {"weapon", &room.weapon}, {"effect", &room.effect}, {"perk", &room.perk},
      {"terrain", &room.terrain}, {"map", &room.map},       {"group", &room.enemy}};
  for (const auto& [kind, list] : kinds) expectMet(kind, idsOf(list->getAll()), field.met[list->id]);
  // Level groups need no such check: the constructor enters every one of them.
  const std::vector<Key> bands = room.enemy.getGroupAll("enemyEventList");
  expectMet("band", {bands.begin(), bands.end()}, field.met["enemyEventList"]);
}

TEST_F(Unmet, NoPictureOfATaleOrATown) {
  std::set<Key> named, drawn;
  for (const char* folder :
       {"events", "quests", "tutorial", "season", "config", "bases", "ui", "explore", "world"})
    for (const std::string& file : contentFiles(folder))
      eachTable(content(file), [&](const Value& part) {
        // The ending takes in imageId as well as longer names such as minilocImageId.
        for (const auto& [key, field] : part)
          if (field.isText() && key.text().ends_with("mageId")) named.insert(field);
      });
  for (const Value& image : joinedContent("images/image_list").items()) {
    const std::string file = (image["serverFile"] ? image["serverFile"] : image["pathFile"]).str();
    for (const char* folder : {"story/", "random_event/", "image/events/", "miniloc/", "emba_road/"})
      if (file.starts_with(folder)) drawn.insert(image["id"]);
  }
  // Named pictures from other folders are not this test's concern.
  std::erase_if(named, [&](Key id) { return !drawn.contains(id); });
  expectMet("picture", drawn, named);
}

// The keys that the grammar gives to events, their pages and answers, and to all deeds.
TEST_F(Unmet, NoWordOfTheStoryEngine) {
  std::set<Key> said, known;
  for (const Value& list : getPlayed())
    eachTable(list, [&](const Value& part) {
      for (const auto& [key, field] : part)
        if (key.isName()) said.insert(key);
    });
  // Of the grammar's keys only those count that are names and begin with a letter.
  for (const Key form : {Key("Event"), Key("StoryPart"), Key("Page"), Key("Answer"), Key("AfterBattle"),
                         Key("Spot"), Key("keys")})
    for (const auto& [key, kind] : checker::grammar()[form])
      if (key.isName() && kind && std::isalpha(key.name()[0])) known.insert(key);
  std::erase_if(said, [&](Key word) { return !known.contains(word); });
  expectMet("word", known, said);
}

}  // namespace
}  // namespace vastel
