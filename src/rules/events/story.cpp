/*
 * Looks up and words the records of a story, and keeps no state of its own: events come from the
 * registry, and what pages took and gave lies in the shared cache. Pages and answers find their
 * event by `parentId`, so a record without a valid one resolves to nothing here. The start page
 * and the lists of possible pages go through one weighted choice, while the rows of answers are
 * built from the pages to which the answers lead. `setResponse` has to run before `getEpisodeText`
 * if the text is to end with a summary of gains and losses.
 */
#include "rules/events/story.h"

#include <algorithm>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "engine/log.h"
#include "engine/text_layout.h"
#include "rules/bases/base_npc.h"
#include "rules/bases/npc.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/items/amount.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "services/storage/cache.h"

namespace vastel::story {

namespace {

// The lists that `setResponse` joins entry by entry; `exp`, `reputation` and `character` are
// numbers and are added up there instead.
constexpr Key kResponseLists[] = {"need", "give", "diseaseList"};

// The lowest number not in use, from 1 up: with 1, 2 and 4 taken it gives 3, so the id of a
// removed record is handed out again.
int freeId(const Value& table) {
  int id = 1;
  while (table.has(id)) ++id;
  return id;
}
// Chance in whole hundredths, 1 when the page names none: 0.25 weighs 25, no chance weighs 100,
// and anything below 0.005 rounds to 0.
int weightOf(const Value& episode) {
  return static_cast<int>(math2::round(episode["chance"].number(1) * 100));
}
// An entry of a page list is either a bare id or a record that carries `episodeId` beside its own
// conditions.
Value idOfEntry(const Value& entry) { return entry.isTable() ? entry["episodeId"] : entry; }
Value firstOf(const Value& own, const Value& other) { return own ? own : other; }

// Wraps the changes as if they were an event's, so that the craft rules work out the list of
// states.
Value stateListOf(const Value& changes) {
  return main::craft->getData({.event = Value::record({{"character", changes}})}).stateList;
}
// The page that surely follows an answer, if there is only one.
Value onlyNext(const Value& choice) {
  // A list gives nothing, even when it came about only through the blocks for after a battle: the
  // page cannot be told in advance, so its needs and changes stay out of the row.
  const Value next = getNextEpisode(choice);
  return next && !next.isTable() ? getEpisode(getParent(choice), next) : Value();
}
// The page of an answer's list whose share the row shows.
Value shownByChance(const Value& choice) {
  const Value event = getParent(choice), &next = choice["goToEpisode"];
  // A single id or a list of one leaves nothing to chance, so no percentage is shown.
  if (!next.isTable() || next.length() == 1) return {};
  for (const Value& entry : next.items()) {
    const Value episode = getEpisode(event, idOfEntry(entry));
    if (!episode) engine::log(":ERROR not create " + event["id"].str() + "-> " + idOfEntry(entry).str());
    // The first flagged page in list order wins; further flagged ones are ignored.
    if (episode["isShowChance"]) return episode;
  }
  return {};
}

// "> Wood x3" for everything that changes hands in a barter.
std::string stockLines(const Value& step) {
  std::string lines;
  for (const Value& entry : combine2(Value::table(), {step["need"], step["give"]}).items()) {
    const Key id = entry[1];
    // The number printed is what the survivor holds, not the amount that the entry asks for or
    // gives. Money is counted apart from the other items.
    const double held = Inventory::isMoney(id) ? Inventory::getMoney(id)
                                               : main::inventory->getItemTagCount({.id = id, .isAll = true});
    lines += "\n> " + getCountedName(id, held);
  }
  return lines;
}

// The answer of a page that tells what a quest wants there: none, where another leads on for nothing.
Value hintChoice(const Value& event, const Value& episode) {
  Value found;
  bool isFree = false;
  for (const Value& id : episode["choiceList"].items()) {
    const Value choice = getChoice(event, id);
    // An answer tied to a quest step wins at once, even after a free one was seen. Otherwise the
    // last answer with a need is kept.
    if (choice["needBarQuestStep"]) return choice;
    if (choice["need"])
      found = choice;
    else
      isFree |= static_cast<bool>(choice["goToEpisode"]);
  }
  // An answer without a need counts as free only if it has a `goToEpisode`; one that just leaves
  // does not cancel the hint.
  return isFree ? Value() : found;
}

}  // namespace

// Keys are collected and sorted first, so the result does not hang on the order in which the table
// is walked.
std::vector<Value> inOrder(const Value& table) {
  std::vector<Key> keys;
  for (const auto& [key, record] : table) keys.push_back(key);
  std::sort(keys.begin(), keys.end());
  std::vector<Value> records;
  for (const Key key : keys) records.push_back(table[key]);
  return records;
}

std::vector<Value> oneOrMany(const Value& value) {
  // Nothing goes the way of the tables, so that it does not become a list with one empty element.
  if (value.isTable() || !value) return value.items();
  return {value};
}

Value getQuestInfo(const Value& info) {
  return info["questObjId"] ? main::character->getObjFromList("barQuestList", info["questObjId"]).value
                            : Value();
}

// --- An event ---

int getEpisodeIdNew(const Value& event) { return freeId(event["episodeTable"]); }
// Pages and answers are numbered apart, so both tables may hold the same id.
int getChoiceIdNew(const Value& event) { return freeId(event["choiceTable"]); }

// Only pages name their answers, so the way back is a search through all pages. One answer may
// stand on several of them.
std::vector<Value> getEpisodeListForChoice(const Value& event, const Value& choice) {
  std::vector<Value> episodes = inOrder(event["episodeTable"]);
  std::erase_if(episodes,
                [&](const Value& episode) { return !indexOf2(episode["choiceList"], choice["id"]); });
  return episodes;
}

// Matches a part of the text in any case, or the whole id: "12" finds page 12 but not page 120,
// unless its text contains 12. An empty search keeps every page.
std::vector<Value> getEpisodeObjList(const Value& event, std::string_view findText) {
  const std::string wanted = engine::lowerCase(findText);
  std::vector<Value> episodes = inOrder(event["episodeTable"]);
  std::erase_if(episodes, [&](const Value& episode) {
    return engine::lowerCase(episode["text"].str()).find(wanted) == std::string::npos &&
           episode["id"].str() != wanted;
  });
  return episodes;
}

std::vector<Value> getChoiceObjList(const Value& event, const ChoiceListing& listing) {
  std::vector<Value> choices = inOrder(event["choiceTable"]);
  if (listing.notGenerated)
    std::erase_if(choices, [](const Value& choice) { return static_cast<bool>(choice["isGenerated"]); });
  // Without a field the order of the keys stays. The sort is stable and descending order swaps the
  // arguments, so equal records keep ascending keys both ways.
  if (const Key field = listing.sortId; !field.isNone())
    std::stable_sort(choices.begin(), choices.end(), [&](const Value& a, const Value& b) {
      return listing.isDesc ? isBefore(b[field], a[field]) : isBefore(a[field], b[field]);
    });
  return choices;
}

// The first name found wins: the event's own, the quest's, the place's, and at last the id. A
// quest without a name falls through to the place.
std::string getName(const Value& event, const Value& info) {
  if (event["name"]) return event["name"].str();
  if (info["questObjId"])
    if (const Value name = main::quest->table[info["questObjId"]]["name"]) return name.str();
  return info["areaId"] ? main::location->getNameForId(info["areaId"]) : event["id"].str();
}

Value getChooseEpisodeId(const Value& event, const Value& info, const Value& episodeList,
                         bool isEpisodeOrderFromEnd) {
  // A single id is returned without asking its conditions; only lists are filtered.
  if (!episodeList.isTable()) return episodeList;
  Value ids = Value::table(), weights = Value::table();
  for (const Value& entry : episodeList.items()) {
    const Value episode = getEpisode(event, idOfEntry(entry));
    // The conditions of a record entry replace those of its page; a bare id is judged by the page
    // itself.
    if (!episode || !main::randomEvent->episode.check(entry.isTable() ? entry : episode, info)) continue;
    // Both lists grow together, since the index drawn from the weights picks the id. Chances of 1
    // and 0.25 give 100 and 25 of 125, that is 80% and 20%.
    ids.push(episode["id"]);
    weights.push(weightOf(episode));
  }
  if (isEpisodeOrderFromEnd && ids.length() > 0) return ids[ids.length()];
  const auto total = static_cast<int64_t>(sum2(weights));
  // When no page is possible, or all weights are 0, the first entry is taken whatever its
  // conditions, so a filled list still leads somewhere.
  return total > 0 ? ids[math2::getSelectMassList(weights, total)] : idOfEntry(episodeList[1]);
}

// An event without `episodeStart` begins at page 1. A list is evaluated anew at each call, so the
// answer can change with the conditions.
Value getEpisodeStartId(const Value& event, const Value& info) {
  return getChooseEpisodeId(event, info, firstOf(event["episodeStart"], 1),
                            static_cast<bool>(event["isEpisodeOrderFromEnd"]));
}

std::string getEventLocationHint(const Value& event, const Value& info) {
  const Value quest = info ? main::quest->getQuestObjByEvent(info) : Value();
  if (!quest) return {};
  // An event ordered from its end ignores the page saved in the instance, because progress may
  // have made a later one possible.
  const bool isSaved = info["episodeId"] && !event["isEpisodeOrderFromEnd"];
  const Value episode = getEpisode(event, isSaved ? info["episodeId"] : getEpisodeStartId(event, info));
  const Value choice = hintChoice(event, firstOf(episode, getEpisode(event, 1)));
  // The second element of an entry is the number of the step. The first step with a hint of its
  // own decides.
  for (const Value& step : choice["needBarQuestStep"].items())
    if (std::string hint = quests::getStepLocationHint(quest, quests::getStepObj(quest, step[2].whole()),
                                                       getQuestInfo(info));
        !hint.empty())
      return hint;
  // The quest's `locationHint` is also the switch for the need text below. Named steps that gave
  // no hint leave the place without one.
  if (!quest["locationHint"] || choice["needBarQuestStep"]) return {};
  if (!choice) return quest["locationHint"].str();
  // `hintChoice` returned this answer for its need, so there is a first entry; further needs are
  // not written.
  const Value& need = choice["need"][1];
  return caption(tr("events.need"), getCountedName(need[1], need[2].number()));
}

std::optional<PicturePath> getMinilocImage(const Value& event, const Value& info) {
  const bool isSaved = event["isUpdateMinilocImageByEpisode"] && info["episodeId"];
  const Value episode = getEpisode(event, isSaved ? info["episodeId"] : getEpisodeStartId(event, info));
  // Ids go before files and, within each, the page before the event: an event's image id therefore
  // beats a page's image file.
  if (const Value id = firstOf(episode["minilocImageId"], event["minilocImageId"]))
    return main::images->getImagePath(id);
  const Value file = firstOf(episode["minilocImageFile"], event["minilocImageFile"]);
  if (!file) return {};
  const bool isLow = static_cast<bool>(main::location->getAll()[info["areaId"]]["imageLow"]);
  return PicturePath{(isLow ? "image/miniloc_128/" : "image/miniloc/") + file.str() + ".png"};
}

Value getResponseAll(const Value& event) {
  Value all = Value::table();
  // The lists are created up front, so a caller finds all three even when no page has a response.
  for (const Key list : kResponseLists) all.sub(list);
  for (const Value& episode : inOrder(event["episodeTable"])) {
    // Works on a copy, so that adding up does not alter the cached responses.
    const Value response = getResponse(episode).copy();
    combine2(all["diseaseList"], {response["diseaseList"]});
    for (const Key list : {Key("need"), Key("give")})
      for (const Value& entry : response[list].items()) addItemToNeed(all[list], entry);
  }
  return all;
}

void removeResponseAll(const Value& event) {
  // Clears the whole branch of the event. The path must match the one `setResponse` writes, which
  // relies on the pages' `classId` being the id of this registry.
  if (event) main::cache->edit({main::randomEvent->episode.id, event["id"]}, {});
}

std::optional<PicturePath> getImagePath(const Value& record) {
  if (record["image"]) return PicturePath{record["image"].str()};
  if (record["imageId"]) return main::images->getImagePath(record["imageId"]);
  // An event without a picture borrows that of its first listed start page, conditions unasked.
  // The default of page 1 does not apply here.
  const Value& start = record["episodeStart"];
  const Value first = getEpisode(record, idOfEntry(start.isTable() ? start[1] : start));
  return first ? getImagePath(first) : std::nullopt;
}

Value getParent(const Value& record) { return main::randomEvent->getAll()[record["parentId"]]; }

// --- A page ---

std::string getEpisodeText(const Value& episode, ResponseFilter filter) {
  std::string text(episode["text"].text());
  // A barter page shows the stock of the goods in its first answer only.
  if (episode["isEpisodeBarter"])
    if (const std::string lines = stockLines(getChoice(getParent(episode), episode["choiceList"][1]));
        !lines.empty())
      text += "\n" + lines;
  filter.response = getResponse(episode);
  const std::string summary = filter.response ? main::craft->getDataResponse(filter) : "";
  return summary.empty() ? text : text + "\n" + summary;
}

Value getNpcObj(const Value& episode, const Value& baseId) {
  // The page's speaker goes before the event's. A given base may then put somebody else in that
  // role, so the redirect has to come before the lookup.
  Value id = firstOf(episode["npcId"], getParent(episode)["npcId"]);
  if (!id) return {};
  if (baseId) id = main::baseNpc->getBase(baseId).getRedirectNpcId(id);
  return firstOf(main::npc->get(id), main::randomEvent->speakers.get(id));
}

Value getBgData(const Value& episode) {
  const Value event = getParent(episode);
  // `isBg` shows the background even where `notBg` is set. The result is an empty table when it is
  // shown without data, and nothing when it is not shown.
  const bool isShown = (event["isAlwaysBg"] && !episode["notBg"]) || episode["isBg"];
  return isShown ? firstOf(event["bgData"], Value::table()) : Value();
}

Value getResponse(const Value& episode) {
  return main::cache->getAll()[episode["classId"]][episode["parentId"]][episode["id"]];
}

void setResponse(const Value& episode, Value own, const Value& ofChoice) {
  // Adds the share of the answer to that of the page: 10 `exp` from the answer and 5 from the page
  // are stored as 15.
  if (ofChoice) {
    for (const Key list : kResponseLists)
      if (ofChoice[list]) combine2(own.sub(list), {ofChoice[list]});
    for (const Key gain : {Key("exp"), Key("reputation")})
      if (ofChoice[gain]) own.edit({gain}, ofChoice[gain], "+");
    if (ofChoice["character"]) fieldSum2(own.sub("character"), ofChoice["character"]);
  }
  if (own) {
    // The cells list what was taken, then what was given. Both are copied, so that the `isGive`
    // mark stays out of `give` itself.
    Value cells = combine2(Value::table(), {own["need"].copy()});
    for (Value gift : own["give"].copy().items()) cells.push(gift.set("isGive", true));
    own.set("itemCellList", cells);
    own.set("stateList", stateListOf(own["character"]));
  }
  main::cache->edit({episode["classId"], episode["parentId"], episode["id"]}, own);
}

// An empty response without an answer skips all merging and overwrites the stored one with
// nothing.
void removeResponse(const Value& episode) { setResponse(episode, {}); }

// --- An answer ---

Value getNextEpisode(const Value& choice) {
  // Gathers every page the answer can lead to, battles included. With 2 as `goToEpisode`, 3 after
  // a win and 4 after a loss it becomes {2, 3} and then {2, 3, 4}. Repeats are kept.
  Value next = choice["goToEpisode"];
  for (const Key block : {Key("onAfterWin"), Key("onAfterLose")}) {
    const Value& further = choice[block]["goToEpisode"];
    if (!further) continue;
    Value both = Value::table();
    for (const Value& part : {next, further})
      for (const Value& id : oneOrMany(part)) both.push(id);
    // With nothing before it, a lone target stays a plain id, which `onlyNext` needs to recognise
    // it as certain.
    next = next ? both : further;
  }
  return next;
}

std::pair<Value, Value> getAfterBattleEvents(const Value& choice) {
  const auto blockOf = [&](Key key) {
    Value block = choice[key] ? choice[key].copy() : Value::table();
    // A block without a target of its own goes on where the answer does. The block was copied, so
    // this default is not written into the answer.
    if (!block["goToEpisode"]) block.set("goToEpisode", choice["goToEpisode"].copy());
    return block;
  };
  return {blockOf("onAfterWin"), blockOf("onAfterLose")};
}

std::vector<Value> getEpisodeList(const Value& choice) {
  std::vector<Value> ids = getEpisodeListForChoice(getParent(choice), choice);
  for (Value& episode : ids) episode = Value(episode["id"]);
  return ids;
}

bool hasEnemy(const Value& choice) {
  return choice["enemyId"] || choice["enemyList"] || choice["enemyGroup"] || choice["enemyEventGroup"];
}
// Targets after a battle count too, so an answer that goes on only after a win is no ending.
bool hasEnding(const Value& choice) { return !getNextEpisode(choice); }

bool checkShowChance(const Value& choice) { return static_cast<bool>(shownByChance(choice)); }
int getShowChance(const Value& choice) {
  const Value shown = shownByChance(choice);
  // Counts all listed pages that exist, without asking their conditions, unlike the actual choice.
  // Chances of 1, 1 and a shown 0.5 give 50 of 250, that is 20.
  double total = 0;
  for (const Value& entry : choice["goToEpisode"].items())
    if (const Value episode = getEpisode(getParent(choice), idOfEntry(entry))) total += weightOf(episode);
  return shown && total > 0 ? static_cast<int>(math2::round(weightOf(shown) / total * 100)) : 0;
}

bool checkShowTime(const Value& choice) { return choice["skipTime"] && choice["isShowTime"]; }
std::string getShowTime(const Value& choice) {
  return choice["skipTime"] ? converter::getHourMinutes(choice["skipTime"].number(), true, true) : "0";
}
std::string getTime(const Value& choice) { return checkShowTime(choice) ? getShowTime(choice) : ""; }

std::string getChoiceText(const Value& choice) {
  const std::string text(choice["text"].text());
  // A percentage takes the place of the recommended level; a row never shows both.
  if (checkShowChance(choice)) return text + " [" + std::to_string(getShowChance(choice)) + "%]";
  const Value& level = choice["recommendLevel"];
  // The level appears only when it lies above the hero's, which counts as at least 1: a
  // recommended 1 is never written.
  if (level.number() <= std::max(main::level->getHeroValue("levelMax"), 1.0)) return text;
  return text + " [" + tr("recomendedLevel") + " " + level.str() + "]";
}

std::string getIcon(const Value& choice) {
  // The order matters: a battle or a pause may also lead to no page, and would show the exit icon
  // if that were asked first.
  if (choice["icon"]) return choice["icon"].str();
  if (choice["isSlotGroup"]) return "event_icon_item";
  if (hasEnemy(choice)) return "event_icon_battle";
  if (choice["isEventPause"]) return "event_icon_pause";
  return hasEnding(choice) ? "event_icon_exit" : "event_icon_default";
}

Value getCharacterState(const Value& choice) {
  // Sums into a new table, so the records stay as they are: -5 from the answer and -3 from its
  // certain next page show as -8.
  return stateListOf(
      fieldSum2(fieldSum2(Value::table(), choice["character"]), onlyNext(choice)["character"]));
}

Value getStepNeeds(const Value& choice, const Value& questInfo) {
  Value needs = Value::table();
  // Steps add their items only when the instance serves a quest and the answer is marked to spend
  // them.
  if (!questInfo || !choice["isConsumeBarQuestStepItem"]) return needs;
  const Value quest = main::quest->getQuestObj(questInfo);
  for (const Value& step : choice["needBarQuestStep"].items())
    combine2(needs, {quests::getStepNeed(quest, quests::getStepObj(quest, step[2].whole()), questInfo)});
  return needs;
}

Value getNeed(const Value& choice, const Value& info) {
  // Hides the needs from the row, those of the next page and of the quest steps included.
  if (choice["isHideNeed"]) return Value::table();
  return combine2(Value::table(),
                  {choice["need"], onlyNext(choice)["need"], getStepNeeds(choice, getQuestInfo(info))});
}

}  // namespace vastel::story
