/*
 * Loads the jobs at start, fills in what their records leave out, and decides which may be offered
 * and which held ones fit a filter. init settles names, texts and the links between steps, on
 * which the course of a job later depends. checkOffer weighs a job against category, language and
 * bases, then against the survivor and the base, and getOfferList applies it to the whole table.
 * newInfoObj makes the progress record with which an offer or a taken job begins.
 */
#include <algorithm>

#include "base/content.h"
#include "base/helpers.h"
#include "base/start_action.h"
#include "rules/bases/job_board.h"
#include "rules/craft/craft.h"
#include "rules/level/level.h"
#include "rules/quests/bar_quest.h"
#include "rules/survivor/character.h"
#include "services/storage/setting.h"

// Reading the jobs, and which of them a bar may offer.
namespace vastel {

namespace {

// The second action uses the object that the first one makes. Objects like these are constructed
// from the top of a file down, so they are registered in this order.
const StartAction barQuestMade("25%", "barQuest", [](StartPause) { main::barQuest.make(); });
const StartAction barQuestFilled("25%", "barQuest.initAll", [](StartPause) { main::barQuest->initAll(); });

// A text by its key path; else the job's own one of that number or name.
Value textOf(const Value& texts, const Value& textId) {
  // A table is a path into the whole tree. Anything else is looked up among the job's steps first
  // and then among its own fields, so 3 finds the text of step 3.
  if (textId.isTable()) return strings.get(textId.path());
  return texts["step"][textId] ? texts["step"][textId] : texts[textId];
}

// A text is sought in three places: the step itself, then its textId, and last the job's text
// under the step's own number.
void initStep(const Value& quest, const Value& texts, Value step, int id) {
  step.set("id", id);
  // Unless it ends the job or names another, a step leads to the one after it: step 2 gets 3.
  if (!step["nextId"] && !quests::isFinal(step)) step.set("nextId", id + 1);
  if (!step["text"] && step["textId"]) step.set("text", textOf(texts, step["textId"]));
  if (!step["text"]) step.set("text", texts["step"][id]);
  if (!step["textExtra"] && step["textExtraId"]) step.set("textExtra", textOf(texts, step["textExtraId"]));
  // A place without a first entry is named after the job, so "hunt" gives "job_hunt".
  if (Value place = step["addEventArea"]; place && !place[1]) place.set(1, "job_" + quest["id"].str());
}

// Whether a level is within what a record asks: a least one, or {least, most}.
bool isOfLevel(const Value& wanted, double level) {
  // Both ends count: {5, 10} holds from 5 to 10 inclusive, while a plain 5 holds from 5 upwards.
  if (wanted.isTable()) return level >= wanted[1].number() && level <= wanted[2].number();
  return wanted.number() <= level;
}

template <class Standing>
bool standingsHold(const Value& entries, const Standing& standingWith) {
  // An entry is {who, wanted, comparison}, with equality when no comparison is given, and isInvert
  // turns its answer round. A standing of 3 meets {npc, 2, ">="}, but not with isInvert set. An
  // empty list holds.
  return std::ranges::all_of(entries.items(), [&](const Value& entry) {
    return math2::operateComparison(standingWith(entry[1]), entry[2], entry[3].text("==")) !=
           static_cast<bool>(entry["isInvert"]);
  });
}

// Each need is checked as a small event of its own that holds nothing else, so other conditions of
// the job play no part in the answer.
bool suitsSurvivor(const Value& quest) {
  if (!isOfLevel(quest["level"], std::max(main::level->getHeroValue("levelMax"), 1.0))) return false;
  for (const Key key : {Key("needQuestState"), Key("needWeather")})
    if (quest[key] && !main::craft->check({.event = Value::record({{key, quest[key]}})})) return false;
  return !quests::checkDisposable(quest) &&
         !(quest["isOnlyOne"] && main::barQuest->getFirstInfo(quest["id"]));
}

bool suitsBase(const Value& quest, const Base& base) {
  const JobBoard board(base);
  if (quest["isBaseDisposable"] && main::character->get("barQuestBaseDisposable", base.id(), quest["id"]))
    return false;
  // Besides the standings, the job must not be on the board already, must keep within the limit
  // for its tags and, if it needs a neighbouring base, must have one to go to.
  return standingsHold(quest["needNpcRep"], [&](Key npc) { return base.getNpcRep(npc); }) &&
         standingsHold(quest["needNpcRepLevel"], [&](Key npc) { return base.getNpcRepLevel(npc); }) &&
         !indexOfList(board.getQuestList(), "questId", quest["id"]) && board.checkQuestTagLimit(quest) &&
         !(quests::checkNeedNearBase(quest, base.id(), 1) && base.getNearBaseList().empty());
}

// An empty filter lets everything through, and when both are given both must hold. A job without a
// category never passes a category list.
bool isOfCategory(const Value& quest, const Value& category, const Value& categoryList) {
  return (!category || category == quest["category"]) &&
         (!categoryList || (quest["category"] && indexOf2(categoryList, quest["category"])));
}

// One of the options for each item that a job leaves open.
Value drawItems(const Value& optionTable, int level) {
  Value drawn = Value::table();
  for (const auto& [itemId, options] : optionTable) {
    std::vector<Value> fitting = options.items();
    std::erase_if(fitting, [&](const Value& option) { return !isOfLevel(option["level"], level); });
    // An item with no option for this level is left out of the draw altogether.
    if (fitting.empty()) continue;
    const Value& option = chance::rules.pick(fitting);
    // Only the first two fields are kept; the level has done its work.
    drawn.set(itemId, Value::list({option[1], option[2]}));
  }
  return drawn;
}

}  // namespace

BarQuest::BarQuest() : ClassQuest("bar_quest") {
  defaults = Value::record({{"difficulty", 3}, {"arrowIcon", "player_global"}});
}

void BarQuest::initAll() {
  // The templates are read first, as each list is completed from them. A prefix goes into the
  // middle of the name: "halloween_" reads quests/bar_quest_halloween_list.
  const Value templates = content("quests/bar_quest_template_list");
  for (const std::string list : {"", "custom_", "halloween_", "newyear_", "emba_", "post_emba_"})
    initList(fromTemplates(content("quests/bar_quest_" + list + "list"), templates));
  config = content("quests/bar_quest_config");
}

Value BarQuest::init(Value quest) {
  const std::string questId = quest["id"].str();
  const Value texts = strings["barQuest"][quest["id"]];
  // Ends with a text made from the id, so neither field stays empty: job "hunt" with no texts at
  // all gets "hunt" and "hunt_text".
  const auto settle = [&](Key field, Key pathField, const std::string& otherwise) {
    if (!quest[field] && texts[field])
      quest.set(field, texts[field]);
    else if (quest[pathField].isTable())
      quest.set(field, strings.get(quest[pathField].path()));
    if (!quest[field]) quest.set(field, otherwise);
  };
  settle("name", "nameId", questId);
  settle("text", "textId", questId + "_text");
  if (!quest["locationHint"]) quest.set("locationHint", quest["name"]);  // the label of its place on the map
  // Steps are numbered by their position in the list, whatever id they brought along, and the
  // default nextId counts on that.
  for (const auto& [position, step] : quest["stepList"])
    initStep(quest, texts, step, static_cast<int>(position.number()));
  return Registry::init(quest);
}

bool BarQuest::checkOffer(const Value& quest, const OfferFilter& filter) const {
  if (!quest || !isOfCategory(quest, filter.category, filter.categoryList)) return false;
  const Base base = main::baseNpc->getBase(filter.baseId);
  const Value &languages = quest["needLanguage"], &barred = quest["needBases"];
  if (languages.length() > 0 && !indexOf2(languages, main::setting->get("language"))) return false;
  // The bases listed here are the ones that don't give the job. When there is such a list and no
  // base is known, the job is refused as well, even with notCheck.
  if (barred.length() > 0 && (!base || indexOf2(barred, base["id"]))) return false;
  return filter.notCheck || (suitsSurvivor(quest) && (!base || suitsBase(quest, base)));
}

std::vector<Value> BarQuest::getOfferList(const OfferFilter& filter) const {
  std::vector<Value> offers;
  for (const auto& [questId, quest] : table)
    if (checkOffer(quest, filter)) offers.push_back(quest);
  return offers;
}

// Takes the job itself or looks it up by id; an id that isn't in the table fails the first test of
// checkOffer.
bool BarQuest::checkObjList(const Value& filter) const {
  return checkOffer(filter["obj"] ? filter["obj"] : table[filter["id"]],
                    {.baseId = filter["baseObj"]["id"],
                     .category = filter["category"],
                     .categoryList = filter["categoryList"],
                     .notCheck = static_cast<bool>(filter["notCheck"])});
}

Value BarQuest::newInfoObj(const Value& quest, const JobTerms& terms) const {
  if (!quest) return {};
  // The counter goes up before it is read: at 7, the next job gets 8. An offer on a board uses up
  // no number.
  if (!terms.notUniqueId) main::character->edit("barQuestId", 1, "+");
  Value info = Value::record({{"id", terms.notUniqueId ? quest["id"] : main::character->get("barQuestId")},
                              {"questId", quest["id"]},
                              {"stepId", 1},
                              {"class", id},
                              {"baseId", terms.baseId},
                              {"rewardLevel", terms.level},
                              {"timeAdd", terms.timeAdd},
                              {"generateItemTable", terms.generateItemTable}});
  // Items that come with the terms are kept; a draw is made only when there are none, or a job
  // could change its items between offer and start.
  if (!terms.generateItemTable && quest["generateItemTable"])
    info.set("generateItemTable", drawItems(quest["generateItemTable"], terms.level));
  return info;
}

// A record whose job has left the table fits no filter, not even an empty one. When tags are asked
// for, a job without tags doesn't fit.
bool BarQuest::checkHaveObj(const Value& info, const HeldFilter& filter) const {
  const Value& quest = table[info["questId"]];
  return quest && isOfCategory(quest, filter.category, filter.categoryList) &&
         (!filter.questId || filter.questId == info["questId"]) &&
         (!filter.baseId || filter.baseId == info["baseId"]) &&
         (!filter.isFailAfterDeath || quest["isFailAfterDeath"]) &&
         (!filter.isArrowMap || quest["isArrowMap"]) &&
         (filter.tagList.length() == 0 || (quest["tagList"] && eq2(filter.tagList, quest["tagList"])));
}

}  // namespace vastel
