/*
 * Turns what an action record holds under a key into cells with a kind, a position, a value and a
 * text. cellsOf looks the key up in kLooks, which gives its shape and its text function. entriesOf
 * uses the shape to bring the held value into entries, and the function then words them one at a
 * time. The shape therefore decides what a text function finds at entry[1], and the two must be
 * changed together.
 */
#include "screens/editor/entry_cells.h"

#include <algorithm>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"
#include "engine/text_layout.h"
#include "rules/allies/ally.h"
#include "rules/battle/battle.h"
#include "rules/events/random_event.h"
#include "rules/items/itemlist.h"
#include "rules/land/biome.h"
#include "rules/level/level.h"
#include "rules/level/perk.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "rules/survivor/disease.h"
#include "screens/editor/event_parts.h"

namespace vastel::editor {

namespace {

// The order is shared: amountsOf fills the amounts in it and money reads them back by the same
// index. A fourth kind would also need the bound of the loop in money raised.
constexpr const char* kMoney[] = {"iron_nut", "black_ruble", "ration_card"};

// An entry as its text is made: `entry[1]` is its first position.
struct Entry {
  const Value& operator[](Key key) const { return value[key]; }
  // A record falls into one of three cases: the class of a page, no class at all, which is an
  // event, or some other class, for which both tests are false. A few texts differ between them.
  bool isOfPage() const { return record["classId"].text() == main::randomEvent->episode.id; }
  bool isOfEvent() const { return !record["classId"]; }

  Key kind;
  // These are references, so an Entry must not outlive the call for which it is made.
  const Value& value;
  const Value& record;
};

// The comparison is the third position; an entry without one is read as "=".
std::string signOf(const Entry& entry) { return std::string(entry[3].text("=")); }
std::string levelOf(const Entry& entry) { return entry[2] ? " L=" + entry[2].str() : ""; }
// What is not a number, such as a table, is written as JSON, since it has no single sign.
std::string withSign(const Value& number) {
  return number.isNumber() ? converter::numberToSign(number.number()) : jsonOf(number);
}
// The entry {7, 5} reads "7 = 5", and {7, 5, ">"} reads "7 > 5".
std::string testOf(const Entry& entry) {
  return jsonOf(entry[1]) + " " + signOf(entry) + " " + jsonOf(entry[2]);
}

// The quantity is the second position: {2, 5} there gives "2-5", a plain 4 gives "4", and none
// gives "1".
std::string count(const Entry& entry) {
  if (entry[2].isTable()) return entry[2][1].str() + "-" + entry[2][2].str();
  return entry[2] ? entry[2].str() : "1";
}
std::string state(const Entry& entry) { return tr("attribute") + ": " + testOf(entry); }
std::string questKey(const Entry& entry) { return "QuestKey: " + testOf(entry); }
std::string eventKey(const Entry& entry) { return "EventKey: " + testOf(entry); }
std::string cityKey(const Entry& entry) { return "CityEventKey: " + jsonOf(entry.value); }
std::string step(const Entry& entry) { return entry[1].str() + " = " + entry[2].str(); }
std::string pet(const Entry& entry) { return tr("editor.entry.pet") + " " + nameIn(*main::ally, entry[1]); }

std::string money(const Entry& entry) {
  std::string text = tr("editor.entry.currency") + ": ";
  for (int at = 0; at < 3; ++at)
    text += "\n-" + strings.get(kMoney[at], "name").str() + ": " + entry[at + 1].str();
  return text;
}

// The first position may itself be a list that begins with "tagTable" and has the tag second. The
// entry's own second position then says whether the tag is wanted; without it the text starts with
// the word for no in capitals.
std::string area(const Entry& entry) {
  if (entry[1][1].text() != "tagTable") return "Area " + testOf(entry);
  return (entry[2] ? "" : engine::upperCase(tr("no")) + " ") + "Area tag: " + entry[1][2].str();
}

// Biomes have the shape ids, so the entry is the plain id and there is no entry[1]. An id that the
// registry lacks shows as "nil", still followed by the id.
std::string biome(const Entry& entry) {
  const Value& ground = main::biome->getAll()[entry.value];
  return tr("biome") + " == " + (ground ? main::biome->getName(ground) : "nil") +
         jsonOf(Value::list({entry.value}));
}

// The chance is stored as a fraction: 0.25 is shown as 25%. It is left out when the entry has
// none.
std::string disease(const Entry& entry) {
  const std::string chance = " " + Value(math2::round(entry[2].number() * 100)).str() + "%";
  return nameIn(*main::disease, entry[1]) + (entry[2] ? chance : "");
}

// nameIn would give the id back for an unknown enemy, so without this test the id would be shown
// twice.
std::string enemy(const Entry& entry) {
  const bool isKnown = main::battle->enemy.getAll().has(entry[1]);
  return entry[1].str() + (isKnown ? " - " + nameIn(main::battle->enemy, entry[1]) : "");
}

// The group is a record, but the shape value wraps it in a list, hence entry[1]. Several maps are
// shown as their number, a single one as its id, and none leaves the place blank.
std::string group(const Entry& entry) {
  const Value &id = entry[1]["id"], &maps = entry[1]["mapId"];
  return (id ? id.str() : "") + " | map= " +
         (maps.isTable() ? tr("editor.entry.severalMaps", {{"num", maps.length()}})
          : maps         ? maps.str()
                         : "");
}

// The page is a table and stays unwrapped under the shape record, so its fields are read by name.
// A flag is listed because it is present, whatever it holds.
std::string afterBattle(const Entry& entry) {
  std::string text =
      ">- " + entry.kind.text() + "\n- " + tr("episode_name") + " -> " + jsonOf(entry["goToEpisode"]);
  if (entry["npcId"]) text += "\n- Npc id= " + entry["npcId"].str();
  for (const Key flag : kChoiceFlags)
    if (entry.value.has(flag)) text += "\n- " + flag.text();
  return text;
}

// The parts are {unit, number} pairs joined by ";". A unit other than "min" is shown as hours.
std::string timeOfDay(const Entry& entry) {
  std::string parts;
  for (const Value& part : entry.value.items())
    parts += (parts.empty() ? "" : ";") + (part[1].text() == "min" ? tr("minute.1") : tr("hour.1")) + ": " +
             part[2].str();
  return tr("setTime") + ": " + parts;
}

// A place id comes first; x and y are used when there is none. A plain id fits too, as the shape
// record puts it at entry[1].
std::string teleport(const Entry& entry) {
  return tr("teleport") + ": " +
         (entry[1] ? entry[1].str() : "x= " + entry["x"].str() + ",y= " + entry["y"].str());
}

// How a key holds its entries.
enum class Shape : uint8_t {
  list,     // of entries
  ids,      // a list of plain ids
  stats,    // changes by the names of the stats
  value,    // one, which its editor takes in a list
  record,   // one; a plain value is put into a list
  amounts,  // of the three kinds of money
};

// Pairs a key with the way it is held and the way it is worded. A function for ids reads
// entry.value, while one for the other shapes can count on a table.
struct Look {
  Key key;
  Shape shape;
  std::string (*text)(const Entry&);
};

using E = const Entry&;
// The search takes the first row with the key, so a second row for the same key would have no
// effect. The order of the rows does not matter otherwise.
const Look kLooks[] = {
    {"need", Shape::list, count},
    {"needPerk", Shape::list, [](E e) { return tr("perk") + " " + nameIn(*main::perk, e[1]); }},
    {"needAlly", Shape::list, [](E e) { return pet(e) + (e.isOfEvent() && !e[2] ? " L=0" : levelOf(e)); }},
    {"needState", Shape::list,
     [](E e) { return e.isOfEvent() ? jsonOf(e[1]) + " " + signOf(e) + jsonOf(e[2]) : state(e); }},
    {"needArea", Shape::list, area},
    {"useWeapon", Shape::record,
     [](E e) { return "useWeapon\n" + main::itemlist->getTagName(e[1]) + " - " + e[1].str(); }},
    {"needQuestState", Shape::list,
     [](E e) { return nameIn(*main::quest, e[1]) + " " + signOf(e) + jsonOf(e[2]); }},
    {"needQuestStep", Shape::list, [](E e) { return nameIn(*main::quest, e[1]) + " step " + e[2].str(); }},
    {"needQuestKey", Shape::list, questKey},
    {"needEventKey", Shape::list, eventKey},
    {"needCityEventKey", Shape::list, cityKey},
    {"needWorkshopLevel", Shape::list,
     [](E e) { return tr("editor.entry.workshop") + " " + e[1].str() + " " + signOf(e) + " " + e[2].str(); }},
    {"needCurrency", Shape::amounts, money},
    {"needReputation", Shape::value, [](E e) { return tr("reputation") + ": " + jsonOf(e[1]); }},
    {"needQuestDay", Shape::value, [](E e) { return tr("editor.entry.daysToPass") + ": " + jsonOf(e[1]); }},
    {"needLevel", Shape::record,
     [](E e) { return tr("level") + "=[" + e[1].str() + "-" + e[2].str() + "]"; }},
    {"needBarQuestStep", Shape::list,
     [](E e) { return nameIn(*main::barQuest, e[1]) + " step items " + e[2].str(); }},
    {"needBiome", Shape::ids, biome},

    {"give", Shape::list, count},
    {"character", Shape::stats,
     [](E e) { return std::string(strings[e[1]].text(e[1].text())) + " " + withSign(e[2]); }},
    {"skipTime", Shape::value, [](E e) { return tr("skipTime") + ": " + withSign(e[1]); }},
    {"diseaseList", Shape::list, disease},
    {"animation", Shape::record,
     [](E e) {
       return tr("editor.entry.plays", {{"id", e[1]}, {"num", e[2]}});
     }},
    {"addBarQuest", Shape::record,
     [](E e) {
       return tr("editor.entry.addsJob", {{"id", e[1]}, {"num", e[2]}});
     }},
    {"addAlly", Shape::list,
     [](E e) { return (e.isOfPage() ? nameIn(*main::ally, e[1]) : pet(e)) + levelOf(e); }},
    {"exp", Shape::value, [](E e) { return tr("events.exp") + ": " + withSign(e[1]); }},
    {"reputation", Shape::value, [](E e) { return tr("reputation") + ": " + withSign(e[1]); }},
    {"chestId", Shape::value, [](E e) { return (e.isOfPage() ? "Chest Id= " : "Chest Id=") + e[1].str(); }},
    {"enemyId", Shape::value, enemy},
    {"enemyList", Shape::list,
     [](E e) { return tr("enemy_name") + ": " + nameIn(main::battle->enemy, e[1]) + levelOf(e); }},
    {"onAfterWin", Shape::record, afterBattle},
    {"onAfterLose", Shape::record, afterBattle},
    {"setState", Shape::list, state},
    {"setQuestKey", Shape::list, questKey},
    {"setEventKey", Shape::list, eventKey},
    {"setQuestStep", Shape::list, step},
    {"setPeriodDay", Shape::record, timeOfDay},
    {"teleportTo", Shape::record, teleport},
    {"addEventArea", Shape::record, [](E e) { return tr("seasonalEvent") + ": " + e[1].str(); }},
    {"minigameCodeList", Shape::ids, [](E e) { return "Code Id= " + jsonOf(e.value); }},
    {"addCurrency", Shape::amounts, money},
    {"enemyGroup", Shape::value, group},
    {"enemyEventGroup", Shape::value, group},
    {"setCityEventEpisode", Shape::list, cityKey},
    {"setCityEventKey", Shape::list, cityKey},
    {"setBarQuestStep", Shape::list, step},
    {"addEventCurrency", Shape::list, [](E e) { return nameIn(*main::itemlist, e[1]) + ": " + e[2].str(); }},
};

// Picks the entries out by the id in their first position, so the order in which the record holds
// them does not matter. The result is one list of amounts in the order of kMoney.
Value amountsOf(const Value& entries) {
  Value amounts = Value::table();
  for (const char* id : kMoney)
    amounts.push(main::level->getCurrencyValue(entries[indexOfList(entries, 1, id)]));
  return amounts;
}

// Positions and values.
std::vector<Field> entriesOf(const Value& held, Shape shape) {
  // A table stays as it is and a plain 7 becomes {7}, so that what follows can read position 1 in
  // both cases.
  const auto listed = [](const Value& value) { return value.isTable() ? value : Value::list({value}); };
  // Wraps even a table, unlike the shape record below, which would leave a group or a range as the
  // entry itself.
  if (shape == Shape::value) return {{Key(), Value::list({held})}};
  if (shape == Shape::record) return {{Key(), listed(held)}};
  if (shape == Shape::amounts) return {{Key(), amountsOf(held)}};
  std::vector<Field> entries;
  // A lone plain value under a list key counts as a list of one: 7 becomes {7} and then the entry
  // {7} at position 1.
  for (const auto& [position, value] : listed(held)) {
    // A stat is its own key, so a change of 5 becomes the entry {name, 5} with the name as its
    // position. In the other shapes, named keys that stand beside the numbered entries are passed
    // over.
    if (shape == Shape::stats)
      entries.push_back({position, Value::list({position, value})});
    else if (position.isNumber())
      entries.push_back({position, shape == Shape::ids ? value : listed(value)});
  }
  return entries;
}

}  // namespace

// A record without a name and an id without a record end the same way, so callers can pass ids on
// unchecked.
std::string nameIn(const Registry& registry, const Value& id) {
  const Value& name = registry.getAll()[id]["name"];
  return (name ? name : id).str();
}

std::vector<EntryCell> cellsOf(const Value& record, Key key) {
  if (!record[key]) return {};
  const Look* look = std::ranges::find(kLooks, key, &Look::key);
  // A key without a look still gets one cell, with the bare key as its text and the held value
  // untouched.
  if (look == std::end(kLooks)) return {{key, {}, record[key], key.text()}};
  std::vector<EntryCell> cells;
  for (const auto& [position, value] : entriesOf(record[key], look->shape)) {
    // This changes the kind of the cell, and with it the form that will be opened; the text still
    // comes from the look of "need".
    const bool isTag = key == Key("need") && !main::itemlist->getAll().has(value[1]);
    // Set before the finished text, so the text functions need not deal with inverted entries.
    const std::string negation = value["isInvert"] ? engine::upperCase(tr("no")) + " " : "";
    cells.push_back(
        {isTag ? Key("needItemTag") : key, position, value, negation + look->text({key, value, record})});
  }
  return cells;
}

}  // namespace vastel::editor
