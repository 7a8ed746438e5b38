/*
 * Runs the migrations on a record that has just been read, and shows the player the list of
 * changes. At startup initAll merges the tables of migrations into one map and prepares the news
 * texts. After that bringUpToDate is the way in: it turns old item lists into stacks, lets start
 * run the migrations above the record's version, and then repairs what depends on their result.
 * The news methods and checkSize stand apart and do not change the record.
 */
#include "rules/migration/version_switch.h"

#include <algorithm>

#include "base/constants.h"
#include "base/content.h"
#include "base/helpers.h"
#include "base/json.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "base/text.h"
#include "engine/log.h"
#include "rules/craft/recipe.h"
#include "rules/events/random_event.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/migration/old_record.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "services/storage/file.h"
#include "services/storage/setting.h"

namespace vastel {

using namespace migration;

namespace {

// {quantity, depreciation, depList} as a stack.
Value stackOf(Key id, const Value& old) {
  // Keeps three decimals of wear, so 0.12345 becomes 0.123. The item's own wear comes first in the
  // list, followed by the entries of depList.
  const auto rounded = [](const Value& wear) { return math2::round(wear.number() * 1000) / 1000; };
  Value wear = Value::list({rounded(old["depreciation"])});
  for (const Value& further : old["depList"].items()) wear.push(rounded(further));
  return Inventory::newInfo(id, old["quantity"].number(), wear);
}

// Only now, when the migrations have converted what they know.
void dropUnknownFromGround() {
  // Walks over a copy because grounds left empty are removed from droplist on the way.
  for (const auto& [place, list] : record()["droplist"].copy()) {
    const Value own = record()["droplist"][place];
    removeIf(own, [](const Value& stack) { return !main::itemlist->get(stack[1]); });
    if (!own.length()) record().sub("droplist").set(place, {});
  }
}

// Whether what follows has been made ready: its counters, and its places on the map.
bool canGoOn(const Value& quest, const Value& info, int stepId) {
  // An event already made for the quest is enough. Otherwise its counters must exist and no next
  // step may ask for addEventArea, since such a step needs a place that has not been made yet.
  return main::randomEvent->getEventForQuest(info["id"]) ||
         (info["stepInfoList"] &&
          std::ranges::none_of(quests::getStepObjNextList(quest, stepId),
                               [](const Value& next) { return static_cast<bool>(next["addEventArea"]); }));
}

// A story that stands at a step of an older edition has nothing to go on with.
void resumeStories() {
  for (Value info : record()["questList"].items()) {
    const Value quest = main::quest->get(info["id"]);
    if (!info["id"] || !quest || info["isComplete"]) continue;
    // A saved step beyond the end is taken as the last one: step 9 of a quest that now has 6 steps
    // resumes at 6.
    const int stepId = std::min(info["stepId"].whole(1), quest["stepList"].length());
    info.set("questId", info["id"]);
    // Stories that can go on are left alone, since setting the step again would prepare them anew.
    if (!quests::getStepObj(quest, stepId) || canGoOn(quest, info, stepId)) continue;
    quests::setStepObj(quest, info, stepId);
    quests::prepareNextSteps(quest, info);
  }
}

// The job of the giant hive has moved to an earlier level, which some had passed by then.
void handOutHive() {
  // Called for current records too, so an existing gigahive entry must end it early. Only levels
  // up to levelMax are searched; a job at a higher level is still to come.
  if (record().get("npcKeyTable", "gigahive")) return;
  for (int level = static_cast<int>(main::level->getHeroValue("levelMax")); level > 0; --level)
    if (const Value& job = main::level->get(level, "addBarQuest"); job[1] == Value("gigahive_ufa"))
      main::barQuest->addQuest({.id = job[1], .baseId = job[3], .stepId = job[2].whole()});
}

// Sorts the keys as numbers, because as text 1000 would come before 999.
std::vector<int> versionsOf(const Value& table, bool isNewestFirst) {
  std::vector<int> versions;
  for (const auto& [version, entry] : table) versions.push_back(Value(version).whole());
  std::sort(versions.begin(), versions.end());
  if (isNewestFirst) std::reverse(versions.begin(), versions.end());
  return versions;
}

}  // namespace

void VersionSwitch::initAll() {
  config = content("migration/version_switch_config");
  for (const auto& [version, known] : config["versionInfoList"]) {
    Value entry = known, lines = entry.sub("textList");
    // Lines whose number is listed in the entry's without are skipped; indexOf2 answers 0 for
    // those not listed.
    for (const auto& [number, line] : strings[entry["textId"]])
      if (!indexOf2(entry["without"], number)) lines.push(line);
  }
  // insert on a std::map keeps the entry already there, so if two parts used the same version, the
  // later migration would be dropped silently. Each version may therefore appear in one part only.
  for (const Table& part : {upTo694(), upTo712(), upTo796()}) table.insert(part.begin(), part.end());
}

// isOld is read first because start stamps the new version. The old lists become stacks before
// start, since the migrations read an item's id at position 1. The backpack is checked again
// afterwards, as dataReforming returns early for a record already reformed. Only a record that was
// old has its stories resumed.
void VersionSwitch::bringUpToDate() const {
  const bool isOld = record()["version"].number(CURRENT_VERSION) < CURRENT_VERSION;
  const bool hadOldGround = dataReforming();
  start();
  checkDataReform();
  if (hadOldGround) dropUnknownFromGround();
  handOutHive();
  if (!isOld) return;
  resumeStories();
  if (main::animation) main::animation->stopAll();  // levels and jobs that came meanwhile are no news
}

// The slot is read before the migrations and written back after them, so nothing they do to the
// record can lose it.
void VersionSwitch::start() const {
  const Value version = record()["version"];
  const int slot = record()["slotId"].whole(main::setting->get("slot").whole(1));
  // upper_bound skips the record's own version: 702 starts at 705 and 796 runs nothing from
  // upTo796. A record without a numeric version runs no migration and gets no stamp.
  if (version.isNumber())
    for (auto next = table.upper_bound(version.whole()); next != table.end(); ++next) next->second();
  record().set("slotId", slot);
  // The stamp comes last, so a migration that throws leaves the old version in place.
  if (version.isNumber() && version.number() < CURRENT_VERSION) record().set("version", CURRENT_VERSION);
}

// The reformInventory flag makes this a one-time step. The answer tells bringUpToDate whether the
// grounds need clearing of unknown items after the migrations.
bool VersionSwitch::dataReforming() {
  if (record()["reformInventory"]) return false;
  checkDataReform();
  bool hadOldGround = false;
  for (const auto& [place, list] : record()["droplist"].copy()) {
    // An old list is keyed by item names, which count includes and length does not; equal numbers
    // mean it holds only stacks. In a mixed list the named entries are converted and the others
    // kept.
    if (list.count() == list.length()) continue;
    Value stacks = Value::table();
    for (const auto& [id, old] : list) stacks.push(id.isName() ? stackOf(id, old) : old);
    record().sub("droplist").set(place, stacks);
    hadOldGround = true;
  }
  record().set("reformInventory", true);
  return hadOldGround;
}

// Old backpack entries are recognised by their name field. Each is replaced at its own position,
// so the order of the backpack stays.
void VersionSwitch::checkDataReform() {
  Value backpack = record()["inventory"];
  for (int at = 1; at <= backpack.length(); ++at)
    if (const Value old = backpack[at]; old["name"].isText()) backpack.set(at, stackOf(old["name"], old));
}

// The recipe tables are emptied before the basic recipes and the free ones of each level are
// entered. The points are set, not added: levels giving 2, 3 and 3 make 8, whatever was left
// unspent before.
void VersionSwitch::convertPointRecipes() {
  record().set("recipeTable", Value::table()).set("receiptTable", Value::table());
  for (const Key id :
       {"cookery", "hovel", "light_fire", "fireplace", "torch", "tinder_box", "winding_bandage", "bint"})
    record().sub("recipeTable").set(id, 1);
  double points = 0;
  for (int level = 1; level <= main::level->getHeroValue("levelMax"); ++level) {
    points += main::level->getPointRecipe(level);
    main::recipe->learnFree(level);
  }
  main::level->editHeroValue("pointRecipe", points);
}

// Without showAll only the newest edition above the given version is listed: with 700, 712 and 721
// known, 705 shows just 721. With showAll the whole list comes, newest first. An empty list opens
// no window.
void VersionSwitch::whatNews(int version, bool showAll) const {
  Value list = Value::table();
  for (const int number : versionsOf(config["versionInfoList"], true))
    if (showAll || (number > version && !list.length()))
      list.push(Value::record({{"versionNum", number}, {"versionInfo", config["versionInfoList"][number]}}));
  if (list.length()) main::interface->open("version_info", Value::record({{"versionList", list}}));
}

// showAll also turns the order round: everything from the newest down, or just the later versions
// from the oldest up.
void VersionSwitch::whatNewsOld(int version, bool showAll) {
  const Value& changes = strings["list_changes"];
  std::string text;
  for (const int number : versionsOf(changes, showAll)) {
    if (!showAll && number <= version) continue;
    text += (text.empty() ? "v. " : "\nv. ") + std::to_string(number) + "\n";
    for (const Value& line : changes[number].items()) text += " ‣ " + line.str() + "\n";
  }
  if (!text.empty()) main::interface->tell(tr("changes_version") + "?", text);
}

void VersionSwitch::checkSize() {
  if (!TEST_BUILD) return;
  for (const Key key : {"inventory", "droplist", "lootLimit", "locationTime", "my_places", "my_markers",
                        "killed_enemies", "lootArea", "lootMiniloc", "lootedMiniloc"})
    main::file->save("_" + key.text(), toJson(record()[key]));
  constexpr std::pair<const char*, const char*> kKinds[] = {{"food_count", "fridge_related"},
                                                            {"wear_count", "wear"},
                                                            {"survival_count", "category_tools"},
                                                            {"component_count", "category_component"}};
  std::map<std::string, int> stacks, inHouses = {{"all_count", 0}};
  for (const auto& [place, list] : record()["droplist"])
    for (const Value& stack : list.items()) {
      // Counts stacks, not quantities.
      ++stacks[stack[1].str()];
      const Value& item = main::itemlist->get(stack[1]);
      if (!place.text().starts_with("m_") || !item) continue;
      ++inHouses["all_count"];
      // The kinds may overlap, so an item with two of the tags counts under both and the sums can
      // exceed all_count.
      for (const auto& [label, tag] : kKinds) inHouses[label] += checkTag(item, std::string(tag));
    }
  std::vector<std::pair<std::string, int>> lines(stacks.begin(), stacks.end());
  // Equal counts keep the alphabetical order they had in the map.
  std::stable_sort(lines.begin(), lines.end(),
                   [](const auto& a, const auto& b) { return a.second > b.second; });
  // Cut to the 50 most frequent before the house totals are appended, so those are always logged.
  // The min keeps a short list from being filled up with empty lines.
  lines.resize(std::min<size_t>(lines.size(), 50));
  lines.insert(lines.end(), inHouses.begin(), inHouses.end());
  for (const auto& [what, count] : lines) engine::log(what + " " + std::to_string(count));
}

// The object has to be made before initAll can fill it.
static const StartAction steps[] = {
    {"27%", "versionSwitch", [](StartPause) { main::versionSwitch.make(); }},
    {"33%", "versionSwitch.initAll", [](StartPause) { main::versionSwitch->initAll(); }},
};

}  // namespace vastel
