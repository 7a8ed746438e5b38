/*
 * Judges one value of the game's content against a named kind and answers yes or no. isKnown() is
 * the entry: a kind with a star is turned into a file name and looked for among the resources, one
 * that `kinds` lists goes to its predicate, and the rest are compared with the terms of the
 * grammar. Many of the predicates look the id up in the live registries under `main`, so those
 * must be filled before the question is asked.
 */
#include <algorithm>
#include <map>
#include <set>

#include "base/content.h"
#include "base/helpers.h"
#include "base/text.h"
#include "engine/files.h"
#include "rules/allies/ally.h"
#include "rules/bases/base_npc.h"
#include "rules/bases/npc.h"
#include "rules/bases/workshop.h"
#include "rules/battle/battle.h"
#include "rules/checker/checker.h"
#include "rules/craft/recipe.h"
#include "rules/events/random_event.h"
#include "rules/explore/loot/chest.h"
#include "rules/explore/wild/minigame_code.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/land/biome.h"
#include "rules/land/weather.h"
#include "rules/level/perk.h"
#include "rules/places/location.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "rules/season/season_event.h"
#include "rules/shop/lootbox2.h"
#include "rules/shop/shop.h"
#include "rules/survivor/disease.h"
#include "rules/tutorial/cutscene.h"
#include "services/config/config.h"
#include "services/sound/sound.h"

// What the words of the grammar for single values mean.
namespace vastel::checker {

namespace {

using V = const Value&;

// An id counts as present when its entry converts to true.
bool isIn(const Registry& catalogue, V id) { return static_cast<bool>(catalogue.getAll()[id]); }
bool isInOrTag(const Registry& catalogue, V id) {
  if (isIn(catalogue, id)) return true;
  // Reached when no record has this id itself; a tag, or an unknown word, costs a walk over the
  // records.
  for (const auto& [key, record] : catalogue.getAll())
    if (checkTag(record, id)) return true;
  return false;
}
// Whether the grammar has the term, or the first step of the path, among its own.
bool isTerm(Key kind, V path) {
  // Just the first step is compared, so what follows it in the path isn't judged. An empty path is
  // refused before front(), which needs an element.
  const std::vector<Key> steps = path.path();
  return !steps.empty() && indexOf2(grammar()["terms"][kind], Value(steps.front())) != 0;
}

// An item or a tag; the player reads its name when it is missing.
bool isThing(V id) {
  // A tag must have items behind it and also a name that differs from its own id. Money passes
  // without either.
  return (!main::itemlist->tag.getItemList(id).empty() && main::itemlist->getTagName(id) != id.str()) ||
         Inventory::isMoney(id);
}
bool isPicture(V id) {
  // Built at the first call and kept, so a picture that joins the list later isn't noticed.
  static const std::set<Key> ids = [] {
    std::set<Key> all;
    for (const Value& row : joinedContent("images/image_list").items()) all.insert(row["id"]);
    return all;
  }();
  return ids.contains(id);
}
bool isBand(V id, Key list) {
  return static_cast<bool>(main::battle->enemy.getEnemyLevelConfig({.id = id, .configId = list}));
}

// 0 stands for a quest that hasn't begun.
bool hasStep(const Registry& quests, V entry) {
  // entry[1] is the id and entry[2] the number of the step. With three steps, 0 to 3 pass and 4
  // fails. A record without a `stepList` passes with whatever number, so this judges the step and
  // not whether the quest exists.
  const Value& steps = quests.getAll()[entry[1]]["stepList"];
  return !steps || entry[2].number() <= steps.length();
}
bool isPlace(V id) { return isIn(*main::location, id) || getPosOnNameCity(id); }

// The predicates are plain function pointers, so their lambdas cannot capture. They reach for
// `main` when they are called, which lets the table be built before the registries are. Of two
// rows with the same kind just one would be kept, without a warning.
const std::map<Key, bool (*)(V)> kinds = {
    {"number", [](V value) { return value.isNumber(); }},
    {"flag", [](V value) { return value.isFlag(); }},
    {"text", [](V value) { return value.isText() || value.isNumber(); }},
    {"path", [](V value) { return !value.path().empty(); }},
    {"words", [](V path) { return !path.isTable() || strings.get(path.path()).isText(); }},

    {"item", [](V id) { return isIn(*main::itemlist, id) || Inventory::isMoney(id); }},
    {"thing", isThing},
    {"money", [](V id) { return Inventory::isMoney(id); }},
    {"recipe", [](V id) { return isIn(*main::recipe, id); }},
    {"dish", [](V id) { return isIn(*main::cooking, id); }},
    {"chest", [](V id) { return isIn(*main::chest, id); }},
    {"code", [](V id) { return isIn(*main::minigameCode, id); }},
    {"goods", [](V id) { return isIn(*main::shop, id); }},
    {"lootbox", [](V id) { return isIn(*main::lootbox2, id); }},
    {"gift", [](V id) { return isIn(main::seasonEvent->gift, id); }},

    {"perk", [](V id) { return isIn(*main::perk, id); }},
    {"disease", [](V id) { return isIn(*main::disease, id); }},
    {"illness", [](V id) { return isInOrTag(*main::disease, id); }},
    {"habit", [](V id) { return main::disease->getAddictionObj(id).isTable(); }},
    {"weather", [](V id) { return isInOrTag(*main::weather, id); }},
    {"ground", [](V id) { return isInOrTag(*main::biome, id); }},
    {"place", isPlace},
    {"base", [](V id) { return isIn(*main::baseNpc, id); }},
    {"workshop", [](V id) { return isIn(*main::workshop, id); }},

    {"event", [](V id) { return isIn(*main::randomEvent, id); }},
    {"speaker", [](V id) { return isIn(*main::npc, id) || isIn(main::randomEvent->speakers, id); }},
    {"quest", [](V id) { return isIn(*main::quest, id); }},
    {"job", [](V id) { return isIn(*main::barQuest, id); }},
    {"task", [](V id) { return isIn(*main::quest, id) || isIn(*main::barQuest, id); }},
    {"questStep", [](V entry) { return hasStep(*main::quest, entry); }},
    {"jobStep", [](V entry) { return hasStep(*main::barQuest, entry); }},
    {"season", [](V id) { return isIn(*main::seasonEvent, id); }},
    {"cutscene", [](V id) { return isIn(*main::cutscene, id); }},
    {"ally", [](V id) { return isIn(*main::ally, id); }},
    {"enemy", [](V id) { return isIn(main::battle->enemy, id); }},
    {"group", [](V id) { return isBand(id, "enemyLevelList"); }},
    {"eventGroup", [](V id) { return isBand(id, "enemyEventList"); }},
    {"unit", [](V id) { return isInOrTag(main::battle->unit, id); }},
    {"trauma", [](V id) { return main::config->game.get("battleTraumaTable", id).isTable(); }},

    {"picture", isPicture},
    {"sound", [](V id) { return isIn(*main::sound, id); }},
};

}  // namespace

bool isKnown(Key kind, V value) {
  if (const std::string name = kind.text(); name.find('*') != std::string::npos)
    return engine::fileExists(replaceAll(name, "*", value.str()), engine::Folder::resources);
  // A kind in the table wins over a term list of the same name in the grammar.
  const auto found = kinds.find(kind);
  return found == kinds.end() ? isTerm(kind, value) : found->second(value);
}

}  // namespace vastel::checker
