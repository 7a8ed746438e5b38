/*
 * Reads the random events, completes them and decides which of them may begin. initAll passes the
 * content files on to init, which registers an event and then gives its answers and pages their
 * ids, texts and defaults. Barters are expanded last into pages of their own. The checks work on
 * events completed in this way: checkEligible joins zone, surroundings and run conditions, and
 * checkObjList adds the filters of a list to it.
 */
#include <algorithm>

#include "base/constants.h"
#include "base/content.h"
#include "base/helpers.h"
#include "base/start_action.h"
#include "base/text.h"
#include "engine/text_layout.h"
#include "rules/craft/deed.h"
#include "rules/events/random_event.h"
#include "rules/items/amount.h"
#include "rules/items/itemlist.h"
#include "rules/places/location.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"

// Reading the events, and which of them may begin.
namespace vastel {

namespace {

const StartAction made("27%", "randomEvent", [](StartPause) { main::randomEvent.make(); });
// Calls through the slot that the step before it fills, so it has to run after that one.
const StartAction filled("35%", "randomEvent.initAll", [](StartPause) { main::randomEvent->initAll(); });

// The text that a page or an answer names: by a key path, or by its number among those of its event.
Value textOf(const Value& event, Key family, const Value& textId) {
  if (!textId) return {};
  if (textId.isTable()) return strings.get(textId.path());
  // The event's own text goes before a common one of the same key. If neither exists, the id
  // itself is shown as the text.
  if (const Value& own = strings[event["languageId"]][event["id"]][family][textId]) return own;
  return strings[textId].isText() ? strings[textId] : Value(textId.str());
}

std::string barterText(const Value& trade) {
  // Just the first entry of either side is named, however many the trade has.
  const Value &need = trade["need"][1], &give = trade["give"][1];
  return tr("barterText", {{"item1", getCountedName(need[1], need[2].number(1))},
                           {"item2", getCountedName(give[1], give[2].number(1))}});
}

Value multiplied(const Value& entries, int times, bool isConsumed) {
  // Works on a copy, so that the barter keeps its own counts for the next size. At 10 times, a
  // count of 3 becomes 30 and a missing one 10.
  const Value result = entries.copy();
  for (Value entry : result.items()) {
    entry.set(2, entry[2].number(1) * times);
    // The third field marks an entry as used up; without it the price would be treated as a tool.
    if (isConsumed) entry.set(3, true);
  }
  return result;
}

// Gives each record of a table its key as id.
std::vector<Value> numbered(const Value& table) {
  for (const auto& [key, record] : table) Value(record).set("id", key);
  return story::inOrder(table);
}

// What comes by chance keeps out of settlements and camps and off the water, unless its conditions speak of
// them. Only what is due comes wherever he is.
bool belongsTo(const Value& event, const Value& place) {
  if (event["trigger"].text() == "default" || event["chance"].number() >= 1) return true;
  const Value& asks = event["eventForRun"];
  const auto speaksOf = [&](Key field) { return indexOfList(asks["needArea"], 1, field) != 0; };
  const bool isDoor = event["trigger"].text() == "enterToArea";
  // All three must hold. The kind of place matters just for events that start on entering, and the
  // biome is the cached current one, not one read from the place.
  return (!place["isBaseNpc"] || speaksOf("isBaseNpc")) &&
         (!isDoor || kindOf(place) <= LOCATION || speaksOf("areaType")) &&
         (main::cache->get("biome", "id") != Value(WATER) || asks["needBiome"]);
}

}  // namespace

RandomEvent::RandomEvent() : Registry("randomEvent") {
  defaults = Value::record({{"chance", 0},
                            {"episodeStart", 1},
                            {"cooldown", 0},
                            {"trigger", "default"},
                            {"eventForRun", Value::table()},
                            {"pathFile", "lib/file_name.lua"},
                            {"languageId", "randomEvent"}});
}

void RandomEvent::initAll() {
  // Starting from an empty table and counter lets the events be read again without leftovers.
  table = Value::table();
  objNum_ = 0;
  for (const std::string& file : contentFiles("events/speakers")) speakers.initList(content(file));
  // In a test build outside Windows, a working list that yields a value replaces the events of the
  // content files entirely.
  if (const char* working = "random_event_list.lua"; TEST_BUILD && !WINDOWS && engine::fileExists(working))
    if (const Value edited = runScript(working)) return initList(edited);
  const Value templates = content("events/event_template_list");
  for (const std::string& file : contentFiles("events/random_event_list"))
    initList(fromTemplates(content(file), templates));
}

Value RandomEvent::init(Value event) {
  if (!event["name"] && !event["nameId"] && strings[id][event["id"]]["name"])
    event.set("nameId", Value::list({id, event["id"], "name"}));
  if (!event["eventForRun"]) event.set("eventForRun", Value::table());
  Registry::init(event);
  // Answer 0 is the generated exit, to which a page without answers of its own is pointed later.
  // It is set before the answers are gathered, so it is completed along with them.
  event.sub("choiceTable").set(0, Value::record({{"text", tr("buttons.exit")}, {"isGenerated", true}}));
  const std::vector<Value> answers = numbered(event["choiceTable"]);
  for (const Value& answer : answers) choice.init(event, answer);
  for (const Value& page : numbered(event.sub("episodeTable"))) episode.init(event, page);
  // Barters wait until the written pages are complete, because the way back is looked up among
  // them. The answers were gathered earlier, so the rows added here are not walked again.
  for (const Value& answer : answers)
    if (answer["isBarter"]) addBarter(event, answer);
  return event;
}

Value Choices::init(const Value& event, Value answer) const {
  if (!answer["id"]) answer.set("id", story::getChoiceIdNew(event));
  answer.set("parentId", event["id"]);
  // An answer that hands something out and leads to no page gets the effect, unless the record has
  // the field, even as false.
  if ((answer["give"] || answer["chestId"]) && !answer["goToEpisode"] && !answer.has("itemExplosion"))
    answer.set("itemExplosion", true);
  // A barter's text is made from its trade and replaces a written one. Clearing textId leaves the
  // made text as the sole source.
  if (answer["isBarter"]) answer.set("textId", {}).set("text", barterText(answer));
  if (!answer["text"] && !answer["textId"]) {
    if (story::hasEnemy(answer))
      answer.set("textId", Value::list({"cutscene1", "button6"}));
    else if (answer["isEscapeFromArea"])
      answer.set("textId", Value::list({"buttons", "quit"}));
  }
  if (!answer["text"]) answer.set("text", textOf(event, "choice", answer["textId"]));
  addAttributes(answer);
  // Value works as a handle here, so this writes into the event's own table, which has to exist by
  // now.
  Value(event["choiceTable"]).set(answer["id"], answer);
  return answer;
}

Value Episodes::init(const Value& event, Value page) const {
  if (!page["id"]) page.set("id", story::getEpisodeIdNew(event));
  page.set("parentId", event["id"]);
  if (!page["text"]) page.set("text", textOf(event, "episode", page["textId"]).text());
  // Without answers the page gets the exit, so that the player can leave it.
  if (page["choiceList"].length() == 0) page.set("choiceList", Value::list({0}));
  addAttributes(page);
  Value(event["episodeTable"]).set(page["id"], page);
  return page;
}

// A barter leads to a page of its own, on which the same trade can be made in five sizes.
void RandomEvent::addBarter(const Value& event, Value barter) const {
  Value page = episode.init(
      event, Value::record({{"text", tr("inInventory")}, {"isGenerated", true}, {"isEpisodeBarter", true}}));
  // From here on the answer opens the page of sizes instead of trading at once.
  barter.set("goToEpisode", page["id"]);
  Value rows = Value::table();
  const auto addRow = [&](Value row) { rows.push(choice.init(event, row.set("isGenerated", true))["id"]); };
  for (const int times : {1, 5, 10, 100, 1000}) {
    // Each size leads back to this same page, so that the player can trade again. A price of 2 for
    // 1 becomes 20 for 10 at the third size.
    Value step = Value::record({{"need", multiplied(barter["need"], times, true)},
                                {"give", multiplied(barter["give"], times, false)},
                                {"goToEpisode", page["id"]},
                                {"itemExplosion", true}});
    addRow(step.set("text", barterText(step)));
  }
  // The way back goes to the first page that offers the barter; if there is none, the row is left
  // out.
  if (const std::vector<Value> offering = story::getEpisodeList(barter); !offering.empty())
    addRow(Value::record({{"text", tr("buttons.back")}, {"goToEpisode", offering.front()}}));
  page.set("choiceList", rows);
}

bool RandomEvent::checkEligible(const Value& event, const Value& place) const {
  // A place without a zone level takes the cached one. An event of zone 3 stays out of zone 2 but
  // may come in zone 4.
  const double zone = place["zoneLevel"].number(main::cache->get("zoneLevel").number());
  return zone >= event["zoneLevel"].number() && belongsTo(event, place) && checkRun(event);
}

bool RandomEvent::checkObjList(const Value& filter) const {
  const Value& event = filter["obj"];
  if (filter["trigger"] && filter["trigger"] != event["trigger"]) return false;
  if (!filter["notCheck"] && !checkEligible(event, filter["area"])) return false;
  // Events with an npcId are dropped by onlyEvent, the others by onlyNpc.
  if (filter[event["npcId"] ? Key("onlyEvent") : Key("onlyNpc")]) return false;
  if (const Value& task = filter["addBarQuestId"]) {
    const std::vector<Value> answers = story::getChoiceObjList(event, {.notGenerated = true});
    // One written answer that gives the task is enough; generated ones are not looked at.
    if (std::ranges::none_of(answers, [&](const Value& answer) { return answer["addBarQuest"][1] == task; }))
      return false;
  }
  // A filter without a search text lets each id pass, since an empty text is found at the start.
  return event["id"].str().find(engine::lowerCase(filter["searchText"].text())) != std::string::npos;
}

Access RandomEvent::checkRun(const Value& event) const {
  if (!event) return {.isAllowed = false};
  if (event["eventForRun"].count() > 0)
    if (Access access = main::craft->check({.event = event["eventForRun"]}); !access) return access;
  return {.isAllowed = !event["needLanguage"] || eq2(event["needLanguage"], main::setting->get("language"))};
}

Access RandomEvent::checkAccess(const Value& event) const {
  if (event["eventForAccess"]) return main::craft->check({.event = event["eventForAccess"]});
  // Without conditions of its own, access depends just on there being an event.
  return {.isAllowed = static_cast<bool>(event)};
}

bool RandomEvent::checkAreaEvent(const Value& event, const Value& place) const {
  // Zone and surroundings are not asked here, unlike in checkEligible. A place with its own event
  // must also be allowed to run it.
  return place && checkRun(event) && (!place["randomEventId"] || main::location->checkRunRandomEvent(place));
}

}  // namespace vastel
