/*
 * Picks the answers a page shows and carries a chosen one through to its consequences. A pick
 * enters Choices::run, which may first open a window or play an animation; the windows call run
 * again with what they learned, so the stages follow one another. Choices::complete then pays
 * through main::craft, applies the rules keyed on the answer and hands over to goOn, which decides
 * between death, battle, another page and the end of the event. The info of the current event and
 * the kPrelude flag in the cache are shared state that tells whether an answer still counts.
 */
#include <algorithm>

#include "base/random.h"
#include "base/text.h"
#include "rules/bases/base_npc.h"
#include "rules/battle/battle.h"
#include "rules/battle/meeting/meeting.h"
#include "rules/craft/deed.h"
#include "rules/events/random_event.h"
#include "rules/explore/wild/minigame_code.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/places/location.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "services/storage/cache.h"

// Which answers a page offers, and all that follows when the player gives one.
namespace vastel {

namespace {

// Added to the character's seconds once an answer has gone through: 600 is ten minutes.
constexpr double kSecondsAChoice = 600;
constexpr int kLeastCoal = 150, kMostCoal = 500;
// In the cache while an answer's animation plays.
constexpr Key kPrelude = "randomEventPrelude";

RandomEvent& events() { return *main::randomEvent; }

// Whether the page that offered an answer is still the one that waits for it.
bool isAwaited(const Value& answer, const ChoiceRun& how) {
  // While the flag stands a further pick is refused, so an answer can't be completed twice during
  // its animation.
  if (main::cache->get(kPrelude)) return false;
  // Without a page to compare with, the answer can't be out of date.
  if (!how.episodeObj) return true;
  const Value info = how.info ? how.info : events().getCurrentInfo();
  // startBattle writes battleChoiceId into the info, so the page takes no second answer while that
  // id is there.
  return info["eventId"] == answer["parentId"] && info["episodeId"] == how.episodeObj["id"] &&
         !info["battleChoiceId"];
}

// Ends in complete and not in run, because run would meet the same animation again and start over.
void playPrelude(const Value& answer, const ChoiceRun& how) {
  const Value& animation = answer["animation"];
  // An animation that doesn't start leaves nothing to wait for, so the answer is completed at once
  // and the flag is not raised.
  if (!main::animation->run(Value::record({{"id", animation[1]}, {"time", animation[2]}})))
    return events().choice.complete(answer, how);
  main::cache->edit(kPrelude, true);
  // The captures are copies, since the references are no longer valid when the timer fires.
  engine::after(animation[2].number(), [answer, how] {
    if (!main::cache->get(kPrelude)) return;  // another game has begun
    // The flag has to fall before isAwaited is asked, which says no as long as it stands.
    main::cache->edit(kPrelude, {});
    if (isAwaited(answer, how)) events().choice.complete(answer, how);
  });
}

// Quests may count what is spent in events.
void tellSpent(const Value& answer, const Value& response) {
  Value spent = Value::table();
  // A row that starts with rope and 3, spent in event 12, is told as 12, rope, 3.
  for (const Value& row : response["need"].items())
    spent.push(Value::list({answer["parentId"], row[1], row[2]}));
  if (spent.length() == 0) return;
  main::quest->updateStepList({.eventSpendList = spent});
  main::barQuest->updateStepList({.eventSpendList = spent});
}

// What the quest step needs is paid in a craft run of its own, apart from the needs of the answer.
void spendStepNeeds(const story::Outcome& outcome) {
  const Value needs = story::getStepNeeds(outcome.choice, outcome.questInfo);
  // The third place of a need marks it as taken and not merely required. hasTake in editing.cpp
  // reads the same place.
  for (Value need : needs.items()) need.set(3, true);
  if (needs.length() > 0) main::craft->run({.event = Value::record({{"need", needs}})});
}

// The order of the tests is their priority: death, then battle, then the next page, then the end
// of the event. An answer with both an enemy and a goToEpisode starts the battle and doesn't open
// the page here.
void goOn(const Value& answer, const Value& info, const Value& response) {
  const Value event = story::getParent(answer);
  // Craft was told to leave death alone, so hp is read here, after the costs, the rules and the
  // passed time have had their effect.
  if (main::character->get("hp").number() <= 0) return main::character->die();
  if (story::hasEnemy(answer)) return story::startBattle(answer, info);
  if (const Value& next = answer["goToEpisode"]) {
    const bool isFromBarter = static_cast<bool>(answer["isGenerated"]);
    const bool isFromEnd = static_cast<bool>(answer["isEpisodeOrderFromEnd"]);
    if (const Value page = story::getEpisode(event, story::getChooseEpisodeId(event, info, next, isFromEnd)))
      events().episode.run(page, {.info = info, .response = response, .isResumed = isFromBarter});
    return;
  }
  // The speaker is looked up among the events, so it is itself an event, and the run at the end
  // opens it.
  const Value speaker = events().getAll()[answer["npcId"]];
  const bool isPause = static_cast<bool>(answer["isEventPause"]);
  // A pause in an event with isRemoveOnPause falls through to the branches below, where complete
  // is still told that it was a pause.
  if (isPause && !event["isRemoveOnPause"])
    events().setPause({.info = info});
  else if (answer["isEventRemove"] && !speaker)
    events().currentEventRemove(info);
  else
    events().complete({.info = info, .isEventPause = isPause, .notUpdate = static_cast<bool>(speaker)});
  events().run({.id = speaker["id"]});
}

}  // namespace

// With notCheck the page's whole offer comes back, without conditions and without the rule of one
// answer a slot. Ids that lead to no answer are dropped either way.
std::vector<Value> Episodes::getChoiceList(const Value& page, bool notCheck) const {
  const Value event = story::getParent(page);
  std::vector<Value> rows;
  for (const Value& id : page["choiceList"].items()) {
    const Value answer = story::getChoice(event, id);
    if (!answer) continue;
    // This comes before the slot rule, so an answer that may not be shown can't keep another out
    // of its slot.
    if (!notCheck &&
        !events().choice.check(answer, {}, answer["isAlwaysVisible"] ? Asked::onlyStory : Asked::all))
      continue;
    const auto holder =
        std::ranges::find_if(rows, [&](const Value& row) { return row["slot"] == answer["slot"]; });
    // A slot shows one answer. A group beats a plain answer, and between plain ones the higher id
    // wins: with 4, 7 and 5 in one slot, 7 pushes out 4, then 5 is skipped because 7 is not less
    // than 5. The winner goes to the end of the rows, not to the place of the one it replaced.
    if (!notCheck && answer["slot"] && holder != rows.end()) {
      const bool staysHeld = (*holder)["isSlotGroup"] || (*holder)["id"].number() >= id.number();
      if (staysHeld && !answer["isSlotGroup"]) continue;
      rows.erase(holder);
    }
    rows.push_back(answer);
  }
  return rows;
}

// Takes the unchecked list, because the slot rule of the checked one would leave just the group
// itself. Answers that can be chosen come first, then the locked ones that are still to be seen.
std::vector<Value> Episodes::getGroupSlotChoiceList(const Value& page, const Value& group) const {
  if (!group["isSlotGroup"]) return {};
  const Choices& choices = events().choice;
  std::vector<Value> possible, locked;
  for (const Value& answer : getChoiceList(page, true)) {
    if (answer == group || answer["slot"] != group["slot"]) continue;
    if (choices.check(answer))
      possible.push_back(answer);
    else if ((answer["isAlwaysVisible"] && choices.check(answer, {}, Asked::onlyStory)) ||
             (answer["isAlwaysItemVisible"] && choices.check(answer, {}, Asked::allButItems)))
      locked.push_back(answer);
  }
  possible.insert(possible.end(), locked.begin(), locked.end());
  return possible;
}

// Asked::all tests everything, allButItems leaves out the needs, and onlyStory leaves out level,
// currency, reputation, param and quest step as well.
Access Choices::check(const Value& answer, const Value& info, Asked asked) const {
  const Value instance = info ? info : events().getCurrentInfo();
  const bool isRelaxed = asked == Asked::onlyStory;
  Access access = main::craft->check({.event = answer,
                                      .questInfo = story::getQuestInfo(instance),
                                      .eventInfo = instance ? instance : Value::table(),
                                      .notCheckNeed = asked != Asked::all,
                                      .notCheckLevel = isRelaxed,
                                      .notCheckCurrency = isRelaxed,
                                      .notCheckReputation = isRelaxed,
                                      .notCheckParam = isRelaxed,
                                      .notCheckQuestStep = isRelaxed});
  // A refusal that came without words gets a general reason, so callers have something to show.
  if (!access && access.reason.empty()) access.reason = tr("dialog.closed_buy.title");
  return access;
}

// Each call settles one stage. An answer with both a weapon and a code opens the weapon window on
// the first call, the code window on the second, and goes on from there on the third. Every call
// passes isAwaited anew, so a window answered after the page has changed does nothing.
void Choices::run(const Value& answer, const ChoiceRun& how) const {
  if (!isAwaited(answer, how)) return;
  if (answer["useWeapon"] && how.useWeapon.isNone()) {
    // The callback owns a copy of how and fills it in, which keeps what earlier stages learned.
    const Value picked = callback([answer, next = how](const Value& weapon) mutable {
      next.useWeapon = weapon["id"];
      events().choice.run(answer, next);
    });
    main::interface->open("random_event_weapon",
                          Value::record({{"tag", answer["useWeapon"][1]}, {"action", picked}}));
  } else if (answer["minigameCodeList"] && !how.isCodeComplete) {
    const Value solved = callback([answer, next = how](const Value&) mutable {
      next.isCodeComplete = true;
      events().choice.run(answer, next);
    });
    const Value code = main::minigameCode->chooseObj(answer["minigameCodeList"]);
    main::interface->open("minigame_code", Value::record({{"codeObj", code}, {"action", solved}}));
  } else if (answer["animation"]) {
    playPrelude(answer, how);
  } else if (answer["isSlotGroup"]) {
    main::interface->open("random_event_group", Value::record({{"eventObj", story::getParent(answer)},
                                                               {"episodeObj", how.episodeObj},
                                                               {"choiceObj", answer}}));
  } else {
    complete(answer, how);
  }
}

void Choices::complete(const Value& answer, const ChoiceRun& how) const {
  const Value info = how.info ? how.info : events().getCurrentInfo();
  story::Outcome outcome{answer, info, story::getQuestInfo(info), main::location->getAll()[info["areaId"]]};
  // An event without a known area of its own happens where the cache says the player is.
  if (!outcome.place) outcome.place = main::cache->get("area");
  CraftResult result;
  // A barter answer isn't paid here, so its result keeps the default response.
  if (!answer["isBarter"]) {
    // Death and battle are switched off because goOn handles them later. An answer without toDrop
    // counts as true; one that holds a false value turns it off.
    result = main::craft->run({.event = answer,
                               .questInfo = outcome.questInfo,
                               .useWeapon = how.useWeapon,
                               .showGive = answer["itemExplosion"] ? Key("card") : Key(),
                               .toDrop = answer["toDrop"] || !answer.has("toDrop"),
                               .notCharacterDeath = true,
                               .notBattle = true,
                               .notRandomEventAll = true});
    if (!result) return main::animation->warn(result.reason);  // what isn't paid for doesn't happen
  }
  spendStepNeeds(outcome);
  tellSpent(answer, result.response);
  // A rule is followed when the answer holds its key and the rule has something to do for it.
  for (const action::Rule& rule : action::rules())
    if (const Value value = answer[rule.key]; value && rule.follow) rule.follow(outcome, value);
  main::character->edit("seconds", kSecondsAChoice, "+");
  goOn(answer, info, result.response);
}

namespace story {

// The entry holds the quest, then the step it starts at. A quest marked isOnlyOne is not added
// while an info of it exists.
void addBarQuest(const Outcome&, const Value& entry) {
  if (main::barQuest->get(entry[1], "isOnlyOne") && main::barQuest->getFirstInfo(entry[1])) return;
  main::barQuest->addQuest(
      {.id = entry[1], .baseId = main::baseNpc->getNearest().id(), .stepId = entry[2].whole()});
}

void lootPlace(const Outcome& outcome, const Value&) {
  if (outcome.place) main::location->setLooted(outcome.place);
}

void lootPlaces(const Outcome&, const Value& ids) {
  for (const Value& id : ids.items())
    if (const Value place = main::location->getAll()[id]) main::location->setLooted(place);
}

void burnPlace(const Outcome& outcome, const Value&) {
  if (!outcome.place) return;
  lootPlace(outcome, {});
  const Value ground = main::character->get("droplist")[outcome.place["id"]];
  // Runs from the end, since removing an entry shifts those behind it. Items that the itemlist
  // doesn't know go as well.
  for (int at = ground.length(); at > 0; --at)
    if (const Value& item = main::itemlist->get(ground[at][1]); !item || main::itemlist->checkBurning(item))
      ground.tableOrNull()->removeAt(at);
  main::inventory->updateMatrixDrop();
  main::inventory->putItemTo(
      {.id = "coal", .quantity = static_cast<double>(chance::rules.draw(kLeastCoal, kMostCoal))});
}

// The target is a plain area id or a record with x and y, the two forms that writeFirst and
// writePoint in editing.cpp store.
void teleport(const Outcome&, const Value& target) {
  main::character->teleportToArea({.areaId = target, .x = target["x"], .y = target["y"]});
}

void startBattle(const Value& choice, Value info) {
  const Value& group = choice[choice["enemyEventGroup"] ? Key("enemyEventGroup") : Key("enemyGroup")];
  battle::Meeting meeting = battle::Meeting::of(group);
  // Whom chance had picked comes back when the program was closed in the fight.
  const bool isAgain = info && info["battleChoiceId"] == choice["id"];
  // The saved enemy counts only if this same answer had started the fight and its group still
  // exists; otherwise one is picked anew.
  const Key left = isAgain ? Key(main::character->get("openFight", "enemyId")) : Key();
  meeting.enemyId = main::battle->enemy.getGroup(left) ? left : main::craft->getEventEnemyId(choice);
  if (choice["enemyEventGroup"]) meeting.configId = "enemyEventList";
  meeting.isInstantBattle = static_cast<bool>(choice["isInstantBattle"]);
  std::tie(meeting.onAfterWin, meeting.onAfterLose) = getAfterBattleEvents(choice);
  // Written before the meeting starts, so that a fight cut short can be recognised by isAgain.
  if (info) info.set("battleChoiceId", choice["id"]);

  // Read before the meeting, so a changed count shows that one took place. If it is the same there
  // was nobody to fight, and the event goes on below as after a win.
  const Value meetings = main::character->get("meetEnemyCount");
  if (meeting.enemyId.isNone())
    battle::meetEnemyGroup(meeting);
  else
    battle::meetEnemy(meeting);
  if (main::character->get("meetEnemyCount") != meetings) return;
  events().afterBattle(meeting.onAfterWin);
  if (events().checkResumeCurrent())
    events().afterBattleClose();
  else
    events().updateAfterComplete(info);
}

}  // namespace story

}  // namespace vastel
