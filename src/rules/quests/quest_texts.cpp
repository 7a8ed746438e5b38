/*
 * Puts together the texts of a quest from its own strings, the step's conditions and the counters
 * in the progress record. `getText` describes the quest as a whole, `getStepText` and
 * `getStepHint` a single step; `describeStep` gathers the latter with the target and the tallies
 * into a `QuestDescription`, to which `describeNeeds` and `describeExp` add what is asked and
 * paid. Written texts come first, and generic ones made from the conditions fill in where they are
 * missing. The free `getDescription` passes a quest to the catalogue named by its `classId`.
 */
#include <algorithm>

#include "base/converter.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/battle/battle.h"
#include "rules/battle/units/catalogue.h"
#include "rules/craft/craft.h"
#include "rules/craft/recipe.h"
#include "rules/items/amount.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "rules/quests/class_quest.h"
#include "rules/survivor/character.h"

// What the player reads about a quest: at the bar, in the log and on the map.
namespace vastel::quests {

namespace {

// The separator goes in only between two texts, so callers can pass parts that may be empty: "a",
// "" and "b" joined with ", " give "a, b".
void append(std::string& text, std::string_view separator, const std::string& part) {
  if (!part.empty()) text.append(text.empty() ? "" : separator).append(part);
}

std::string amountText(const Value& entry) { return getCountedName(entry[1], entry[2].number()); }

std::string killText(const Value& kills) {
  return caption(tr("killEnemy"), main::battle->unit.getUnitTagName(kills[1]));
}

// "2/5" of a condition that is counted, else "x5". What is done follows the count in the counter.
std::string progressText(const Value& step, const Value& counter, Key condition, int countAt) {
  // The counter has the same layout as the condition, with what is done one slot after the count:
  // for `needKillUnit` slots 2 and 3, for `needCraft` 3 and 4.
  const std::string count = step[condition][countAt].str();
  return counter[condition] ? Value(counter[condition][countAt + 1].number()).str() + "/" + count
                            : "x" + count;
}

std::string beforeText(const Value& quest, const Value& step) {
  if (step["beforeText"]) return step["beforeText"].str();
  const Value& id = step["beforeTextId"];
  if (!id) return {};
  // An id that is a table is a whole path through `strings`. A plain one is looked up among the
  // quest's own `barQuest` texts, then in their `step` table.
  if (id.isTable()) return std::string(strings.get(id.path()).text());
  const Value& texts = strings.get("barQuest", quest["id"]);
  return std::string(texts[id].text(texts["step"][id].text()));
}

// What stands for the text of a step that has none.
std::string plainText(const StepQuery& at) {
  const Value& next = at.stepObjNext;
  if (!next) return isFinal(at.stepObj) ? tr("buttons.completeQuest") : "";
  if (next["needKillUnit"]) return tr("dailyQuestBattle");
  if (next["needSearched"]) return tr("dailyQuestSearch");
  const std::string_view kind = next["needCraft"][1].text();
  if (kind == "recipe") return tr("dailyQuestCraft");
  if (kind == "search") return tr("dailyQuestBiome");
  if (kind == "cooking") return tr("dailyQuestCook");
  // With nothing else to say, the step's number stands in: step 3 reads "3_text", or
  // "3_text_extra" for a side task.
  return std::to_string(at.stepId) + (at.isExtraQuest ? "_text_extra" : "_text");
}

std::string recipeText(const Value& needCraft) {
  // Slot 2 is a key of the cooking table for this kind alone; `craftHint` reads it as an item tag.
  if (needCraft[1].text() != "cooking") return {};
  const Value& dish = main::cooking->table[needCraft[2]];
  if (!dish) return {};
  std::string text = caption(tr("recipe"), main::craft->getData({.event = dish}).name);
  for (const Value& need : dish["need"].items()) text += "\n- " + amountText(need);
  return text;
}

std::string timeText(const Value& quest, const StepQuery& at) {
  // There is no countdown without a limit, after a step that stops it, or when the record lacks
  // the time at which the quest was added.
  if (!quest["timeFail"] || at.stepObj["isStopTimeFail"] || !at.info["timeAddQuest"]) return {};
  // Both times are on the character's own clock: a limit of 600 for a quest added at 1000 leaves
  // 450 when the clock shows 1150.
  const double spent = main::character->get("seconds").number() - at.info["timeAddQuest"].number();
  return tr("timeToComplete", {{"time", converter::getTextTimeAhead(quest["timeFail"].number() - spent)}});
}

std::string craftHint(const Value& next, const Value& counter) {
  const Value& craft = next["needCraft"];
  const Value what = main::itemlist->getTagName(craft[2]) + " " + progressText(next, counter, "needCraft", 3);
  if (craft[1].text() == "cooking") return tr("cookedDishes", {{"num", what}});
  if (craft[1].text() == "search") return tr("foundItems", {{"num", what}});
  // Kinds other than cooking and search are all worded as created items.
  return tr("createdItems", {{"num", what}});
}

// The entries of a counted list, each with what is done of it.
Value tallyOf(const StepQuery& at, Key condition) {
  const Value counter = getStepInfo(at.info, at.stepObjNext);
  Value entries;
  for (const auto& [position, entry] : at.stepObjNext[condition]) {
    // `position` ties an entry to its counter, so the order in both must stay the same. What is
    // done stands in slot 4 there, after the three slots that are copied from the condition.
    const double done = counter[condition][position][4].number();
    entries.push(Value::list({entry[1], entry[2], entry[3], done}).set("countAll", done));
  }
  return entries;
}

}  // namespace

std::string getText(const Value& quest, const Value& info) {
  Value kills;
  std::string needs;
  for (const Value& step : quest["stepList"].items()) {
    // Kills are taken from the first step that has some, while needs are gathered from all steps
    // marked `isShowBarNeed`.
    if (!kills) kills = step["needKillUnit"];
    if (!step["isShowBarNeed"]) continue;
    for (const Value& need : getStepNeed(quest, step, info).items()) append(needs, ", ", amountText(need));
  }
  std::string text(quest["text"].text());
  // The kills are set off by a blank line only if no line of needs follows them.
  if (kills) text += (needs.empty() ? "\n\n" : "\n") + killText(kills) + " x" + kills[2].str();
  if (!needs.empty()) text += "\n" + caption(tr("need_quest"), needs);
  if (const Value base = getBaseNpc(info["nearBaseId"]))
    text += "\n" + caption(tr("targetPlace"), base["name"].str());
  return text;
}

std::string getHint(const Value& quest) {
  if (quest["hint"]) return quest["hint"].str();
  std::string names;
  for (const Value& entry : quest["needItemHint"].items())
    append(names, ", ", main::itemlist->getTagName(entry[1]));
  // Returns the empty string as it is, so that the heading never stands alone.
  return names.empty() ? names : tr("recomendedEquipment") + " " + names;
}

std::string getStepLocationHint(const Value& quest, const Value& step, const Value& info) {
  // Without a progress record even the quest's own `locationHint` is held back.
  if (!info) return {};
  if (const Value need = getStepNeed(quest, step, info)[1])
    return caption(tr("events.need"), amountText(need));
  return std::string(quest["locationHint"].text());
}

std::string getStepText(const Value& quest, const StepQuery& query) {
  const StepQuery at = resolve(quest, query);
  // `stepTextId` can keep the text of another step on show; if it finds none, the current step's
  // text is used. Side tasks pass it by and read `textExtra`.
  const Value& earlier = getStepObj(quest, at.stepTextId);
  const Value& told = at.isExtraQuest ? at.stepObj["textExtra"] : (earlier ? earlier : at.stepObj)["text"];
  std::string text = beforeText(quest, at.stepObj);
  // This line break and the separator of `append` together leave a blank line between the opening
  // and the text.
  if (!text.empty()) text += "\n";
  append(text, "\n", std::string(told.text()));
  // Stands in only if there was no opening either; the recipe and the countdown are added in both
  // cases.
  if (text.empty()) text = plainText(at);
  append(text, "\n", recipeText(at.stepObjNext["needCraft"]));
  append(text, "\n", timeText(quest, at));
  return text;
}

std::string getStepHint(const Value& quest, const StepQuery& query) {
  const StepQuery at = resolve(quest, query);
  if (!at.stepObj || isFinal(at.stepObj)) return {};
  // A written hint wins. Otherwise the first condition found below gives the hint, and further
  // conditions of the same step aren't mentioned.
  if (const Value& own = at.stepObj[at.isExtraQuest ? Key("hintExtra") : Key("hint")]) return own.str();
  const Value& next = at.stepObjNext;
  const Value counter = getStepInfo(at.info, next);
  if (next["needKillUnit"])
    return killText(next["needKillUnit"]) + " " + progressText(next, counter, "needKillUnit", 2);
  if (next["needSearched"])
    return tr("searchedLocations", {{"num", progressText(next, counter, "needSearched", 2)}});
  // Counts the whole list, places already looted included.
  if (next["needLooted"]) return tr("searchLocations", {{"num", next["needLooted"].length()}});
  if (next["needCraft"]) return craftHint(next, counter);
  if (next["hintItemId"]) return caption(tr("useItem"), main::itemlist->getTagName(next["hintItemId"]));
  return {};
}

QuestDescription getDescription(const Value& quest, const StepQuery& at) {
  // The cast gives null for an entry that isn't a quest catalogue, and the description then stays
  // empty. Otherwise the virtual call picks the version of the quest's own class.
  const auto* catalogue = dynamic_cast<const ClassQuest*>(Registry::named(quest["classId"].text()));
  return catalogue ? catalogue->getDescription(quest, at) : QuestDescription();
}

}  // namespace vastel::quests

namespace vastel {

QuestDescription ClassQuest::describeStep(const Value& quest, const StepQuery& query) {
  const StepQuery at = quests::resolve(quest, query);
  QuestDescription description;
  // Only the title gets the note on completion below; the name stays bare.
  description.name = description.title = quests::getName(quest);
  if (quests::checkComplete(quest, at.info)) description.title += " (" + tr("buttons.completeQuest") + ")";
  description.text = quests::getStepText(quest, at);
  description.hint = quests::getStepHint(quest, at);
  description.areaId = quests::getTargetAreaId(quest, {.info = at.info, .stepObjNext = at.stepObjNext});
  description.target = description.areaId ? main::location->getNameForId(description.areaId) : tr("noTarget");
  description.needBuyerSell = quests::tallyOf(at, "needBuyerSell");
  description.needEventItemSpend = quests::tallyOf(at, "needEventItemSpend");
  return description;
}

void ClassQuest::describeNeeds(QuestDescription& description, const Value& needs) {
  for (const Value& need : needs.items()) {
    // A need without an amount counts as 1. Entries are appended, so a second call with the same
    // needs would list them twice.
    const double held = main::inventory->getItemTagCount({.id = need[1], .isAll = true});
    description.needAll.push(Value::list({need[1], need[2].number(1)}).set("countAll", held));
  }
}

void ClassQuest::describeExp(QuestDescription& description, double exp) {
  // The boost changes nothing but the label: 50 stays 50 here and reads "+50 (200%)".
  description.exp = exp;
  description.expText =
      caption(tr("events.exp"), "+" + Value(exp).str()) + (main::level->boost.check() ? " (200%)" : "");
}

}  // namespace vastel
