#include <algorithm>

#include "base/text.h"
#include "engine/text_layout.h"
#include "rules/allies/ally.h"
#include "rules/bases/base_npc.h"
#include "rules/bases/workshop.h"
#include "rules/battle/battle.h"
#include "rules/events/random_event.h"
#include "rules/explore/loot/chest.h"
#include "rules/explore/wild/minigame_code.h"
#include "rules/items/itemlist.h"
#include "rules/land/biome.h"
#include "rules/level/perk.h"
#include "rules/places/location.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "rules/survivor/disease.h"
#include "screens/animation/animation.h"
#include "screens/editor/entry_forms.h"
#include "screens/editor/event_parts.h"

// The table of all forms, and what their drop-downs offer.
namespace vastel::editor {

namespace {

using Control = FormField::Control;
using Fields = std::vector<FormField>;
constexpr int kNumber = FormField::kNumber, kUnsigned = kNumber | FormField::kDigits,
              kList = FormField::kList, kBoolean = FormField::kBoolean,
              kValues = kList | FormField::kMaybeNumber;

// --- What is offered ---

Rows sorted(Rows rows) {
  std::ranges::stable_sort(rows, [](const Value& a, const Value& b) {
    return a.isTable() ? isBefore(a[1], b[1]) : isBefore(a, b);
  });
  return rows;
}

template <class Text>
Rows rowsOf(const Registry& registry, const Text& text) {
  Rows rows;
  for (const auto& [id, record] : registry.getAll()) rows.push_back(Value::list({text(record), id}));
  return rows;
}

std::string nameOf(const Value& record) { return (record["name"] ? record["name"] : record["id"]).str(); }
std::string nameAndId(const Value& record) {
  return record["name"] ? nameOf(record) + " (" + record["id"].str() + ")" : record["id"].str();
}
Rows idsOf(const Registry& registry) {
  Rows ids;
  for (const auto& [id, record] : registry.getAll()) ids.push_back(id);
  return ids;
}
Rows valuesOf(const std::vector<Key>& keys) { return {keys.begin(), keys.end()}; }

Rows items() { return sorted(rowsOf(*main::itemlist, nameOf)); }
Rows itemTags() { return sorted(main::itemlist->tag.getList()); }
Rows perks() { return sorted(rowsOf(*main::perk, nameOf)); }
Rows allies() { return sorted(rowsOf(*main::ally, nameOf)); }
Rows diseases() { return sorted(rowsOf(*main::disease, nameOf)); }
Rows questIds() { return idsOf(*main::quest); }
Rows jobIds() { return sortedIds(*main::barQuest); }
Rows questNames() { return rowsOf(*main::quest, nameAndId); }
Rows jobNames() { return rowsOf(*main::barQuest, nameAndId); }
Rows workshops() { return idsOf(*main::workshop); }
Rows enemies() { return sorted(rowsOf(main::battle->enemy, nameAndId)); }
Rows roamingGroups() { return valuesOf(main::battle->enemy.getGroupAll()); }
Rows eventGroups() { return valuesOf(main::battle->enemy.getGroupAll("enemyEventList")); }
Rows battleMaps() { return sortedIds(main::battle->map); }
Rows chests() { return sortedIds(*main::chest); }
Rows codes() { return idsOf(*main::minigameCode); }
Rows curtains() { return sorted(valuesOf(animations().getList("event_"))); }
Rows comparisons() { return {"==", ">", "<", ">=", "<=", "eq"}; }
Rows operations() { return {"=", "+", "-"}; }
Rows levels() { return orNone(numbersFrom(1, 100)); }
Rows hours() { return orNone(numbersFrom(0, 23)); }
Rows minutes() { return orNone(numbersFrom(0, 60)); }
Rows counts() { return numbersFrom(1, 10); }
Rows nothing() { return {}; }
Rows areaTests() { return {Value::list({tr("value"), 1}), Value::list({tr("tag_location"), 2})}; }

Rows stats() {
  Rows rows;
  for (const char* stat : {"hp", "food", "water", "energy", "radiation"})
    rows.push_back(Value::list({tr(stat), stat}));
  return rows;
}

Rows currencies() {
  Rows rows;
  for (const Value& id : main::baseNpc->config.get("currencyList").items())
    rows.push_back(Value::list({main::itemlist->get(id) ? nameOf(main::itemlist->get(id)) : id.str(), id}));
  return rows;
}

// --- Fields ---

FormField searched(Key name, const std::string& caption, Key place, Rows (*rows)()) {
  return {.name = name, .caption = caption, .place = place, .control = Control::search, .rows = rows};
}
FormField chosen(Key name, const std::string& caption, Key place, Rows (*rows)()) {
  return {.name = name, .caption = caption, .place = place, .control = Control::dropDown, .rows = rows};
}
FormField typed(Key name, const std::string& caption, Key place, int types = 0, int most = 0) {
  return {.name = name, .caption = caption, .place = place, .types = types, .most = most};
}
FormField required(Key name, const std::string& caption, Key place, int types = 0) {
  return {.name = name, .caption = caption, .place = place, .types = types, .isRequired = true};
}
FormField ticked(Key name, const std::string& caption, Key place) {
  return {.name = name, .caption = caption, .place = place, .control = Control::checkBox};
}
FormField only(int subType, FormField field) {
  field.subType = subType;
  return field;
}

FormField which(Rows (*rows)()) { return searched("name", tr("title"), 1, rows); }
FormField negation() { return ticked("invert", tr("negation"), "isInvert"); }
FormField amount(Key place, int types = kNumber) { return required("value", tr("value"), place, types); }
FormField level() { return typed("level", tr("level"), 2, kUnsigned, 100); }
FormField comparison(Key place) { return chosen("sign", tr("sign"), place, comparisons); }
FormField quantity() {
  FormField field = required("quantity", tr("quantityAll"), 2, kUnsigned);
  field.ifLacking = 1;
  return field;
}
FormField firstStep() {
  FormField field = required("value", tr("editor.entry.questStep"), 2, kNumber);
  field.ifNew = 1;
  return field;
}

Fields neededItem(Rows (*rows)()) {
  return {which(rows), quantity(), ticked("spend", tr("spending"), 3), negation(),
          ticked("spendpart", tr("spendPart"), "spendPart")};
}
// A key, a value and a sign, from a position on.
Fields keyed(Rows (*signs)(), int keyTypes = kList, int valueTypes = kNumber | kBoolean, int first = 1) {
  return {required("name", tr("title"), first, keyTypes), amount(first + 1, valueTypes),
          chosen("sign", tr("sign"), first + 2, signs), negation()};
}
Fields cityKeyed(Rows (*signs)()) {
  Fields fields = keyed(signs, kList, kNumber | kBoolean, 2);
  fields.insert(fields.begin(), searched("eventId", "Event ID", 1, eventIds));
  return fields;
}
Fields money() {
  return {required("value1", tr("iron_nut.name"), 1, kUnsigned),
          required("value2", tr("black_ruble.name"), 2, kUnsigned),
          required("value3", tr("ration_card.name"), 3, kUnsigned)};
}
Fields step(Rows (*rows)()) {
  return {searched("name", tr("menu.quest.title"), 1, rows), typed("value", tr("value"), 2, kUnsigned)};
}
Fields enemy(bool hasLevel) {
  const auto page = [](const std::string& outcome) { return tr("episode_name") + "(" + outcome + ")"; };
  Fields fields = {which(enemies), typed("win_episode", page(tr("fight.win")), "afterWin"),
                   typed("lost_episode", page(tr("fight.lose")), "afterLose")};
  if (hasLevel) fields.push_back(level());
  return fields;
}
Fields group(Rows (*rows)()) {
  return {searched("name", tr("title"), "id", rows),
          searched("mapId", tr("editor.entry.map"), "mapId", battleMaps)};
}
Fields nextPage() { return {typed("name", "goToEpisode", "goToEpisode", kUnsigned)}; }

// --- Entries with a shape of their own ---

Value bare(const Value& id) { return Value::list({id}); }
Value first(const Value& entry) { return entry[1]; }
Value unfoldNextPage(const Value& entry) { return Value::record({{"goToEpisode", entry[1]}}); }

// A test of a field of the place, or {{"tagTable", tag}, whether the place has it}.
Value unfoldArea(const Value& entry) {
  if (entry[1][1].text() != "tagTable") return entry.copy().set("switch", 1);
  const bool isNegated = static_cast<bool>(entry[2]) == static_cast<bool>(entry["isInvert"]);
  return Value::record({{"switch", 2}, {"tag", entry[1][2]}, {"isInvert", isNegated}});
}
Value foldArea(Value places) {
  if (places["switch"].whole() == 1) return places.set("switch", {});
  return Value::list({Value::list({"tagTable", places["tag"]}), !places["isInvert"]});
}

Value unfoldStart(const Value& entry) {
  const Value& test = entry["needState"][1];
  return Value::list({entry["episodeId"], test[1][2], test[2], test[3]}).set("isInvert", test["isInvert"]);
}

// {{"hour", 6}, {"min", 30}}
Value unfoldTime(const Value& entry) {
  Value places = Value::table();
  for (const Value& part : entry.items()) places.set(part[1], part[2]);
  return places;
}
Value foldTime(Value places) {
  Value entry = Value::table();
  for (const auto& [unit, value] : places) entry.push(Value::list({unit, value}));
  return entry;
}

Value foldEventArea(Value places) {
  const Key rule(places["type"]);
  return places.set("type", {}).set(rule, true);
}

std::string capitalised(const std::string& text) {
  return engine::upperCase(engine::textPart(text, 1, 1)) + engine::textPart(text, 2);
}

}  // namespace

Rows numbersFrom(int first, int last) {
  Rows rows;
  for (int number = first; number <= last; ++number) rows.push_back(number);
  return rows;
}
Rows eventIds() { return idsOf(*main::randomEvent); }
Rows placeNames() {
  return sorted(rowsOf(*main::location, [](const Value& place) { return main::location->getName(place); }));
}
Rows placeTags() { return valuesOf(main::location->getTagList()); }
Rows biomeNames() {
  return rowsOf(*main::biome, [](const Value& biome) {
    return main::biome->getName(biome) + "(" + biome["id"].str() + ")";
  });
}
Rows placeRules() {
  return {"isMiniloc", "isNearCityMiniloc", "isLocation", "isCreateLocation", "isBaseNpc", "isParentBaseNpc"};
}

std::vector<EntryForm> needKindList() {
  return {
      {"need", capitalised(tr("events.item")), neededItem(items)},
      {"needItemTag", tr("item_tag"), neededItem(itemTags)},
      {"needPerk", tr("perks"), {which(perks), negation()}},
      {"needState", tr("attribute"), keyed(comparisons, kList, kValues | kBoolean)},
      {"needQuestKey", "needQuestKey", keyed(comparisons)},
      {"needEventKey", "needEventKey", keyed(comparisons)},
      {"needCityEventKey", "needCityEventKey", cityKeyed(comparisons)},
      {"needLevel",
       tr("level"),
       {chosen("levelMin", tr("editor.entry.lowest"), 1, levels),
        chosen("levelMax", tr("editor.entry.highest"), 2, levels)}},
      {"needArea",
       "needArea",
       {chosen("switch", tr("type"), "switch", areaTests),
        only(1, required("areaName", tr("title"), 1, kList)),
        only(1, typed("areaValue", tr("value"), 2, kValues | kBoolean)),
        only(1, chosen("areaSign", tr("sign"), 3, comparisons)),
        only(2, chosen("areaTagName", tr("tag_location"), "tag", placeTags)), negation()},
       unfoldArea,
       foldArea},
      {"needBiome", tr("biome"), {chosen("name", tr("biome"), 1, biomeNames)}, bare},
      {"needAlly", tr("pets"), {chosen("name", tr("title"), 1, allies), level(), negation()}},
      {"needKey", tr("key"), keyed(comparisons, 0, kValues)},
      {"needEpisode",
       tr("episode_list"),
       {required("list", tr("episode_list"), 1, kValues), ticked("all", tr("category.all"), "isAll"),
        negation()}},
      {"useWeapon", tr("weapon"), {searched("name", tr("item_tag"), 1, itemTags)}},
      {"needQuestState", "needQuestState", {which(questIds), amount(2, kValues), comparison(3), negation()}},
      {"needQuestStep", "needQuestStep", {which(questIds), amount(2), negation()}},
      {"needBarQuestStep", "needBarQuestStep", {which(jobIds), amount(2), negation()}},
      {"episodeStart",
       tr("episode_name"),
       {searched("name", "Episode ID", 1, nothing), typed("value1", tr("title"), 2),
        typed("value2", tr("value"), 3, kNumber | kBoolean), comparison(4), negation()},
       unfoldStart},
      {"needCurrency", tr("editor.entry.currency"), money()},
      {"needReputation", tr("reputation"), {amount(1)}},
      {"needQuestDay", "needQuestDay", {amount(1)}},
      {"needWorkshopLevel",
       tr("editor.entry.workshopLevel"),
       {which(workshops), amount(2), comparison(3), negation()}},
  };
}

std::vector<EntryForm> giveKindList() {
  return {
      {"give",
       capitalised(tr("events.item")),
       {which(items), quantity(), typed("durability", tr("durability"), 3, kNumber)}},
      {"diseaseList",
       tr("world_event.disease.title"),
       {which(diseases), typed("probability", tr("probability"), 2, kNumber, 1)}},
      {"addAlly",
       tr("pets"),
       {which(allies), level(), typed("hp", tr("hp"), "hp", kUnsigned, 100),
        typed("food", tr("food"), "food", kUnsigned, 100)}},
      {"exp", tr("events.exp"), {required("quantity", tr("quantityAll"), 1, kUnsigned)}},
      {"reputation", tr("reputation"), {required("quantity", tr("quantityAll"), 1, kNumber)}},
      {"skipTime", tr("skipTime"), {required("quantity", tr("value"), 1, kUnsigned)}},
      {"character", tr("stat"), {chosen("name", tr("title"), 1, stats), amount(2)}},
      {"setKey", tr("key"), keyed(operations, 0, kNumber)},
      {"addCurrency", tr("editor.entry.currency"), money()},
      {"addEventCurrency",
       tr("editor.entry.eventCurrency"),
       {searched("name", tr("editor.entry.currency"), 1, currencies),
        typed("value", tr("value"), 2, kUnsigned)}},
      {"enemyList", tr("enemy_list"), enemy(true)},
      {"enemyId", tr("enemy_name"), enemy(false)},
      {"enemyGroup", "enemyGroup", group(roamingGroups), first},
      {"enemyEventGroup", "enemyEventGroup", group(eventGroups), first},
      {"setPeriodDay",
       tr("setTime"),
       {chosen("hour", tr("hour.1"), "hour", hours), chosen("min", tr("minute.1"), "min", minutes)},
       unfoldTime,
       foldTime},
      {"setQuestStep", tr("editor.entry.questStep"), step(questNames)},
      {"setBarQuestStep", tr("editor.entry.jobStep"), step(jobNames)},
      {"setQuestKey", "setQuestKey", keyed(operations)},
      {"setEventKey", "setEventKey", keyed(operations)},
      {"setCityEventKey", "setCityEventKey", cityKeyed(operations)},
      {"setCityEventEpisode",
       "setCityEventEpisode",
       {searched("name", "Event ID", 1, eventIds), required("value", tr("episode_name"), 2, kNumber)}},
      {"setState", tr("attribute"), keyed(operations)},
      {"chestId", "ChestId", {which(chests)}},
      {"onAfterWin", "onAfterWin", nextPage(), unfoldNextPage},
      {"onAfterLose", "onAfterLose", nextPage(), unfoldNextPage},
      {"addEventArea",
       "addEventArea",
       {searched("eventName", tr("seasonalEvent"), 1, eventIds),
        chosen("type", tr("type"), "type", placeRules),
        chosen("count", replaceAll(tr("quantityAll"), ":", ""), "countEvent", counts)},
       nullptr,
       foldEventArea},
      {"teleportToXY",
       tr("teleport") + "(X,Y)",
       {typed("value1", "X", "x", kNumber), typed("value2", "Y", "y", kNumber)}},
      {"teleportTo", tr("teleport"), {searched("value", tr("buttons.droplist"), 1, placeNames)}},
      {"animation",
       tr("editor.entry.animation"),
       {searched("name", tr("editor.entry.animationId"), 1, curtains),
        required("time", tr("editor.entry.animationTime"), 2, kNumber)}},
      {"addBarQuest", "addBarQuest", {searched("name", tr("editor.entry.questId"), 1, jobIds), firstStep()}},
      {"minigameCodeList", "Mini game", {which(codes)}, bare},
  };
}

}  // namespace vastel::editor
