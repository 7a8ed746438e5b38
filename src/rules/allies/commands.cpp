/*
 * Sends companions on errands and lets the results happen. run notes the start in the companion's
 * own record, Allies::tick turns an overdue errand into one that waits, and complete draws a
 * result by weight and sets him free. A plain result is paid out at once by runCommandResult. One
 * that needs joint work or a choice of prey ends in workTogether, whose callback pays it out
 * later.
 */
#include "rules/allies/commands.h"

#include "base/content.h"
#include "base/converter.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/allies/ally.h"
#include "rules/bases/base_npc.h"
#include "rules/battle/meeting/meeting.h"
#include "rules/craft/craft_master.h"
#include "rules/items/amount.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/quests/bar_quest.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

namespace vastel {

namespace {

double now() { return main::character->get("seconds").number(); }

double getExp(const Value& result) { return main::level->getExp({.event = result, .notBonus = true}); }

// So many different things of those that a companion of that level can find.
Value drawItems(const Value& result, int level) {
  std::vector<Value> left = result["itemList"].items();
  std::erase_if(left, [&](const Value& entry) { return entry["level"].whole() > level; });
  Value found = Value::table();
  // A drawn entry leaves the vector, so a limit of 2 gives two different entries, or one if no
  // more fit his level.
  while (!left.empty() && found.length() < result["itemLimit"].whole(1)) {
    const auto entry = left.begin() + (chance::rules.draw(std::ssize(left)) - 1);
    // This refers into the entry, so the entry may be erased only after the count has been used. A
    // pair such as {2, 5} is drawn from; a plain number is taken as it is.
    const Value& count = (*entry)[2];
    found.push(Value::list({(*entry)[1], count.isTable()
                                             ? Value(chance::rules.draw(count[1].whole(), count[2].whole()))
                                             : count}));
    left.erase(entry);
  }
  return found;
}

std::string describe(const Value& result, const Value& found) {
  std::string text(result["text"].text()), items;
  for (const Value& entry : found.items())
    items += (items.empty() ? "" : ", ") + getCountedName(entry[1], entry[2].number());
  if (!items.empty()) text += "\n" + tr("geted") + " " + items;
  if (result["exp"]) text += "\n" + caption(tr("received_exp"), converter::numberToSign(getExp(result)));
  return text;
}

void handOutJob(const Value& job) {
  main::barQuest->addQuest(
      {.id = job[1], .baseId = main::baseNpc->getNearest().id(), .stepId = job[2].whole()});
}

void showJob(Key questId) {
  // complete hands the quest out before the message opens, so it can be found here; if it isn't
  // held, nothing opens.
  if (const Value held = main::barQuest->getFirstInfo(questId))
    main::interface->openCategory(Value::record({{"id", "quest_list"}, {"questInfo", held}}), "quest");
}

// What he has brought home beside things: pursuers, or the way to a place.
void afterMessage(const Value& result) {
  // Pursuers come first: a result with both still gives the quest, but doesn't open it.
  if (const Value& group = result["enemyGroup"])
    battle::meetEnemyGroup(battle::Meeting::of(group));
  else if (result["addBarQuest"])
    showJob(result["addBarQuest"][1]);
}

void show(Key allyId, const Value& result, const Value& found) {
  const Value& ally = main::ally->get(allyId);
  if (result["isChoiceEnemy"]) {
    Value prey = Value::table();
    for (const battle::EnemyGroup& group : battle::getEnemyObjList(true)) prey.push(group.record);
    main::interface->open("ally_enemy",
                          Value::record({{"allyObj", ally}, {"resultObj", result}, {"enemyObjList", prey}}));
  } else {
    main::interface->tell({.title = ally["name"],
                           .text = describe(result, found),
                           .onConfirm = [result] { afterMessage(result); },
                           .notBackClose = true});
  }
}

}  // namespace

void AllyCommands::initAll() {
  const Value list = content("allies/command_list");
  for (const Value& record : list.items()) {
    // Results with the same poolId are given the same list, so drawItems must take its finds from
    // a vector of its own.
    for (Value result : record["resultList"].items())
      if (result["poolId"]) result.set("itemList", list["pools"][result["poolId"]]);
    init(record);
  }
}

Value AllyCommands::init(Value record) {
  const std::pair<Key, Key> texts[] = {
      {"textStart", "start"}, {"textProcess", "process"}, {"textComplete", "complete"}};
  for (const auto& [field, word] : texts)
    if (record["words"][word]) record.set(field, strings.get("ally_command", record["words"][word]));
  for (Value result : record["resultList"].items()) {
    // runCommandResult is given a result without its command, and finds the state to mark by this
    // id.
    result.set("commandId", record["id"]);
    if (!result["text"] && result["textId"]) result.set("text", strings.get(result["textId"].path()));
    if (Value work = result["eventCraft"]; work["nameId"])
      work.set("name", strings.get(work["nameId"].path()));
  }
  return Registry::init(std::move(record));
}

double AllyCommands::getTimeLeft(const Value& state) const {
  // Begun at 1000 with a duration of 600, it has 100 left at 1500 and -1 at 1601, which
  // Allies::tick takes as the end.
  return state["timeRun"].number() + table[state["id"]]["duration"].number() - now();
}

bool AllyCommands::checkAccessCommand(const Value& info, Key commandId) const {
  const Value &command = table[commandId], &state = info["commandTable"][commandId];
  if (!command || state["isRun"] || state["isComplete"]) return false;
  // Without a state he has never been sent on it and can go at once. Done at 5000 with a cooldown
  // of 3600, it opens again at 8600.
  return !state || now() >= state["timeComplete"].number() + command["cooldown"].number();
}

std::vector<Key> AllyCommands::getCommandList(const Value& info) const {
  std::vector<Key> known;
  for (const Value& commandId : main::ally->get(info["id"], "commandList").items())
    known.push_back(commandId);
  for (const Value& perk : main::ally->getPerkObjList(info))
    if (perk["commandId"]) known.push_back(perk["commandId"]);
  std::erase_if(known, [&](Key commandId) { return !checkAccessCommand(info, commandId); });
  return known;
}

std::vector<Value> AllyCommands::getCommandResultList(const Value& info, const Value& command) const {
  std::vector<Value> results = command["resultList"].items();
  std::erase_if(results, [&](const Value& result) {
    return result["level"] && !math2::operateComparison(info["level"], result["level"], "range");
  });
  return results;
}

Value AllyCommands::getCommandResult(const Value& info, const Value& command) const {
  const std::vector<Value> results = getCommandResultList(info, command);
  Value weights = Value::table();
  // Chances become whole weights: 0.5 and 0.25 give 5000 and 2500, so the first comes two times in
  // three, and the sum needn't be 1. Without a fitting result the total is 0 and nothing is drawn.
  for (const Value& result : results) weights.push(math2::round(result["chance"].number() * 10000));
  const auto total = static_cast<int64_t>(sum2(weights));
  const int drawn = total > 0 ? math2::getSelectMassList(weights, total) : 0;
  return drawn ? results[static_cast<size_t>(drawn - 1)] : Value();
}

Value AllyCommands::runCommandResult(const Value& info, const Value& result) {
  // The cooldown begins when the result takes effect; for joint work that is when the work is
  // done, not when the errand ended.
  Value(info).sub("commandTable").sub(result["commandId"]).set("timeComplete", now());
  // Drawn before change adds the experience, so a level gained by this errand opens no further
  // finds in it.
  const Value found = drawItems(result, info["level"].whole());
  for (const Value& entry : found.items())
    main::inventory->add({.id = entry[1], .quantity = entry[2].number()});
  main::ally->change(Value::record(
      {{"id", info["id"]}, {"hp", result["hp"]}, {"food", result["food"]}, {"exp", getExp(result)}}));
  return found;
}

void AllyCommands::run(Key allyId, Key commandId) {
  Value info = main::ally->getObjInfo(allyId);
  if (!info || !table.has(commandId)) return;
  info.set("commandId", commandId);
  // Replaces the old state along with its timeComplete. Whether he is free and the cooldown is
  // over isn't asked here; checkAccess and getCommandList tell that beforehand.
  info.sub("commandTable")
      .set(commandId, Value::record({{"id", commandId}, {"isRun", true}, {"timeRun", now()}}));
  if (table[commandId]["duration"].number() == 0) complete(allyId);
}

void AllyCommands::complete(Key allyId) {
  Value info = main::ally->getObjInfo(allyId);
  // A copy, since the field is cleared below. A stranger or an idle companion has none, so a
  // second call does nothing.
  const Value commandId = info["commandId"];
  if (!commandId) return;
  const Value result = getCommandResult(info, table[commandId]);
  // The state is emptied before the payout because runCommandResult writes timeComplete into it;
  // the other way round, the cooldown would be lost.
  info.set("commandId", {}).sub("commandTable").set(commandId, Value::record({{"id", commandId}}));
  const bool isDone = result && !result["isChoiceEnemy"] && !result["eventCraft"];
  const Value found = isDone ? runCommandResult(info, result) : Value();
  if (result["addBarQuest"]) handOutJob(result["addBarQuest"]);
  // Comes before any window opens, so the save already has the end of the errand and a plain
  // payout when the player sees the result.
  main::game->save();
  // A result with isChoiceEnemy opens the choice first, and its work starts in huntingEnemy. The
  // copy keeps the action that workTogether sets out of the table.
  if (result["eventCraft"] && !result["isChoiceEnemy"])
    workTogether(allyId, result, result["eventCraft"].copy());
  else if (result)
    show(allyId, result, found);
  main::interface->update("ally");
}

// What both do costs the companion nothing until it is done: it may be broken off.
void AllyCommands::workTogether(Key allyId, const Value& result, Value work) {
  // The companion is looked up again when the work is done, since he may have left by then; in
  // that case nothing is paid out.
  work.set("action", callback([this, allyId, result](const Value&) {
             if (const Value info = main::ally->getObjInfo(allyId)) runCommandResult(info, result);
           }));
  main::craftMaster->start({.event = work});
}

void AllyCommands::huntingEnemy(Key allyId, const Value& result, const Value& enemy) {
  if (!main::ally->getObjInfo(allyId)) return;
  const Value group = Value::record({{"id", enemy["id"]}, {"isHunting", true}});
  workTogether(allyId, result, result["eventCraft"].copy().set("enemyGroup", group));
}

}  // namespace vastel
