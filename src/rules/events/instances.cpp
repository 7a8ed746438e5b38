/*
 * Carries an instance of an event from its making to its end, all of it on the survivor's record.
 * randomEventList holds the instances, randomEventArea maps a place to the instance it leads to,
 * and three further fields mark the one being played. RandomEvent::run finds or makes an instance,
 * marks it and enters a page through Episodes::run; complete removes it, setPause keeps it for
 * later, and afterBattle picks it up after a fight. Both endings clear the marks before they apply
 * effects, so that an effect can begin the next event.
 */
#include <algorithm>

#include "base/helpers.h"
#include "rules/account/trackers.h"
#include "rules/bases/base_npc.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/explore/loot/loot.h"
#include "rules/land/biome.h"
#include "rules/places/location.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "rules/season/season_event.h"
#include "rules/shop/offer.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"

// The plays of events: how one begins, turns its pages, waits and ends.
namespace vastel {

namespace {

Character& record() { return *main::character; }
Value placeOf(const Value& info) { return main::location->getAll()[info["areaId"]]; }
Value eventOf(const Value& info) { return main::randomEvent->getAll()[info["eventId"]]; }
// The result is empty when no instance is given and none is running, so callers test it or the
// event they get from it.
Value givenOrRunning(const Value& info) { return info ? info : main::randomEvent->getCurrentInfo(); }

// The three marks change together. An empty instance clears them all.
void setRunning(const Value& info, const Value& areaId = {}) {
  record().edit("randomEventId", info["id"]);
  record().edit("randomEventObjId", info["eventId"]);
  record().edit("randomEventAreaId", areaId);
}

void openPage(const Value& page) {
  main::interface->open("random_event",
                        Value::record({{"eventObj", story::getParent(page)}, {"episodeObj", page}}));
}

void applyEffects(const Value& effects, const Value& info) {
  if (!effects) return;
  main::craft->run({.event = effects, .questInfo = story::getQuestInfo(info), .notInventoryCheck = true});
}

// Whoever has played out what waited for him in a house has got in. What comes by chance is met at the door,
// and what only began where he stood has nothing to do with the house.
bool isPlayedInside(const Value& event, const Value& info, const Value& place) {
  // A place with an event of its own is opened by that event alone; another one played there
  // leaves it shut.
  if (place["randomEventId"]) return place["randomEventId"] == event["id"];
  return kindOf(place) == MINILOC && !info["isPassing"] && event["chance"].number() <= 0 &&
         main::location->checkRunRandomEvent(place);
}

// The place of an instance that is gone leads to another that waits there; a stash without one is gone too.
void releasePlace(const Value& info) {
  const Value areaId = info["areaId"];
  if (!areaId) return;
  // The instance must already be out of randomEventList, or it would find itself among the others
  // here and the stash would stay. The binding moves only if it pointed at this instance: when 9
  // goes and 4 and 7 still wait, in that order, the place leads to 7.
  const std::vector<Value> others = main::randomEvent->getHaveInfoList({.areaId = areaId});
  if (main::randomEvent->getEventIdToArea(areaId) == info["id"])
    record().edit({"randomEventArea", areaId}, others.empty() ? Value() : others.back()["id"]);
  if (const Value place = placeOf(info); others.empty() && checkTag(place, "outer_stash"))
    main::location->removeObjOuterStash(place);
}

}  // namespace

EventRun EventRun::of(const Value& record) {
  return {.id = record["id"],
          .area = record["area"],
          .info = record["info"],
          .baseId = record["baseId"],
          .episodeId = record["episodeId"],
          .questId = record["questId"],
          .seasonEventId = record["seasonEventId"],
          .notArea = static_cast<bool>(record["notArea"]),
          .notInterfaceClose = static_cast<bool>(record["notInterfaceClose"])};
}

// --- Finding them ---

Value RandomEvent::newInfoObj(Key eventId, const Value& areaId, const Value& baseId) const {
  // The counter is raised before it is read: at 12, the new instance gets 13. It isn't lowered on
  // removal, so an old id can't come to mean a new instance. Nothing is stored until addInfo is
  // called.
  record().edit("eventNum", 1, "+");
  return Value::record(
      {{"id", record().get("eventNum")}, {"eventId", eventId}, {"areaId", areaId}, {"baseId", baseId}});
}

void RandomEvent::addInfo(const Value& info) const {
  record().edit("randomEventList", info, "insert");
  // The newest instance takes over the place, while earlier ones stay in the list and can get it
  // back through releasePlace.
  if (info["areaId"]) record().edit({"randomEventArea", info["areaId"]}, info["id"]);
}

bool RandomEvent::checkHaveObj(const Value& info, const InstanceFilter& filter) const {
  // A field left empty in the filter accepts anything. An instance whose event is no longer in the
  // table fits no filter.
  const auto fits = [&](Key field, const Value& wanted) { return !wanted || info[field] == wanted; };
  const Value event = eventOf(info);
  return event && fits("areaId", filter.areaId) && fits("baseId", filter.baseId) &&
         fits("eventId", filter.eventId) && fits("questObjId", filter.questObjId) &&
         fits("questStepId", filter.questStepId) && (!filter.isMapIcon || event["isMapIcon"]) &&
         (!filter.areaParentId || placeOf(info)["parentId"] == filter.areaParentId);
}

std::vector<Value> RandomEvent::getHaveInfoList(const InstanceFilter& filter) const {
  // Filtering works on a list of its own, so the saved one keeps its entries.
  std::vector<Value> list = record().get("randomEventList").items();
  std::erase_if(list, [&](const Value& info) { return !checkHaveObj(info, filter); });
  return list;
}

Value RandomEvent::getInfoObj(const Value& instanceId) const {
  return instanceId ? record().getObjFromList("randomEventList", instanceId).value : Value();
}

Value RandomEvent::getEventForQuest(const Value& wanted) const {
  for (const Value& info : record().get("randomEventList").items())
    if (wanted && (info["questObjId"] == wanted || info["questId"] == wanted)) return info;
  return {};
}

Value RandomEvent::getCurrentInfo() const { return getInfoObj(record().get("randomEventId")); }
Value RandomEvent::getCurrentObj() const { return table[record().get("randomEventObjId")]; }
Value RandomEvent::getEventIdToArea(Key placeId) const { return record().get("randomEventArea")[placeId]; }
// True only if the marked instance is still in the list and its event is still in the table.
bool RandomEvent::checkResumeCurrent() const { return static_cast<bool>(eventOf(getCurrentInfo())); }

std::vector<Value> RandomEvent::getEventMapList() const {
  const geometry2::Point here = geometry2::pointOf(record().get("position"));
  std::vector<Value> entries;
  for (const Value& info : getHaveInfoList({.isMapIcon = true})) {
    if (!info["areaId"]) continue;
    // A place without a position counts as being here, which gives a distance of 0 and puts it at
    // the front.
    const geometry2::Point there = main::location->getXY(info["areaId"]).value_or(here);
    const double distance = geometry2::getDistance(here.x, here.y, there.x, there.y) * Biome::kSide;
    entries.push_back(Value::record({{"id", info["id"]},
                                     {"name", story::getName(eventOf(info), info)},
                                     {"eventId", info["eventId"]},
                                     {"areaId", info["areaId"]},
                                     {"distance", math2::round(distance)}}));
  }
  // Distances are already rounded, so ties are common; the lower id, that of the earlier instance,
  // then comes first and the list doesn't jump about.
  const auto rank = [](const Value& entry) {
    return std::pair(entry["distance"].number(), entry["id"].number());
  };
  std::ranges::sort(entries, [&](const Value& a, const Value& b) { return rank(a) < rank(b); });
  return entries;
}

// --- Beginning, and turning pages ---

void RandomEvent::run(const EventRun& which) {
  const Value event = table[which.id];
  if (!event) return;
  // Without a given area, the event plays where the survivor is now.
  const Value area = which.area ? which.area : main::cache->get("area");
  const Value areaId = which.notArea ? Value() : area["id"];
  main::loot->updateLootList();

  Value info = which.info;
  // An instance of this event that already waits here is taken up again, with its page and keys,
  // before a new one is made.
  if (!info && area)
    if (const auto held = getHaveInfoList({.areaId = area["id"], .eventId = event["id"]}); !held.empty())
      info = held.front();
  if (!info) {
    addInfo(info = newInfoObj(which.id, areaId, which.baseId));
    // isPlayedInside reads this mark: an event that merely began where the survivor stood doesn't
    // open the house.
    if (!which.area) info.set("isPassing", true);
  }
  if (which.seasonEventId) info.set("seasonEventId", which.seasonEventId);
  // Forgetting the page makes the start be chosen anew below, even for an instance that was left
  // halfway.
  if (event["isAlwaysFirstEpisode"] || event["isEpisodeOrderFromEnd"]) info.set("episodeId", {});
  if (const Value task = main::barQuest->getFirstInfo(which.questId))
    info.set("questObjId", task["id"]).set("questId", task["questId"]);
  // Bound again because an instance that was found or handed in may have lost the place to a later
  // one.
  if (areaId) record().edit({"randomEventArea", areaId}, info["id"]);
  setRunning(info, areaId);

  Value page = story::getEpisode(event, which.episodeId ? which.episodeId : info["episodeId"]);
  // A page counts as resumed if it is the one where the instance stopped and was entered before,
  // and Episodes::run then doesn't apply its effects a second time. A page that the caller asks
  // for is not resumed, even if it was seen. This has to be worked out before Episodes::run adds
  // the page to the visited ones.
  const bool isResumed = page && !which.episodeId && indexOf2(info["episodeVisited"], page["id"]);
  if (!page) page = story::getEpisode(event, story::getEpisodeStartId(event, info));
  // With no page to show, the instance is dropped before screens are closed or time is stopped.
  if (!page) return currentEventRemove(info);
  if (!which.notInterfaceClose) main::interface->closeAll();
  record().stopAllWork();
  main::game->timePause();
  episode.run(page, {.info = info, .isResumed = isResumed});
}

Access Episodes::check(const Value& page, const Value& info, bool notCheckNeed) const {
  const Value instance = givenOrRunning(info);
  return main::craft->check({.event = page,
                             .questInfo = story::getQuestInfo(instance),
                             .eventInfo = instance ? instance : Value::table(),
                             .notCheckNeed = notCheckNeed});
}

void Episodes::run(const Value& page, const EpisodeRun& how) const {
  Value info = givenOrRunning(how.info);
  // The running id is noted before the effects are applied, so that the end of this method can
  // tell whether they moved on to another event.
  const Value questInfo = story::getQuestInfo(info), running = record().get("randomEventId");
  if (info) {
    // Entering a page settles the battle that led to it; if the answer stayed, afterBattleClose
    // would start the fight again.
    info.set("episodeId", page["id"]).set("battleChoiceId", {});
    // checkNeedEpisode looks up this list, and merging keeps the earlier pages in it.
    mergeObjList(info.sub("episodeVisited"), Value::list({page["id"]}));
  }
  main::randomEvent->setEventKey(info, page["setEventKey"]);
  CraftResult result;
  if (!how.isResumed) {
    result = main::craft->run({.event = page, .questInfo = questInfo, .notCharacterDeath = true});
    // When the page's effects can't be applied, its quest keys are still set, so the quest doesn't
    // hang on them.
    if (!result && page["setQuestKey"])
      applyEffects(Value::record({{"setQuestKey", page["setQuestKey"]}}), info);
  }
  story::setResponse(page, result.response, how.response);
  if (page["teleportTo"]) story::teleport({}, page["teleportTo"]);
  if (page["analyticsTutorial"])
    for (const EventTracker* tracker : trackers()) tracker->eventTutorial(page["analyticsTutorial"]);
  // Saved after the effects, so a reload continues from the page with its results in place.
  if (page["isEpisodeSave"] || story::getParent(page)["isEpisodeSave"]) main::game->save();
  main::offer->afterRandomEvent(info);
  main::randomEvent->pageEntered.send(info);
  // The page itself may have begun a battle or another event.
  const bool isLeft = record().get("randomEventId") != running || main::cache->get("isAnimBattle");
  if (!how.notOpen && !isLeft) openPage(page);
}

// --- Ending ---

void RandomEvent::complete(const EventEnding& ending) {
  // `info` is kept here because the steps below still need its place, event and quest after it has
  // left the list.
  const Value info = givenOrRunning(ending.info), event = eventOf(info);
  setRunning({});
  // Has to come before releasePlace, which looks for the instances that remain at the place.
  removeInfo(info["id"]);
  applyEffects(ending.effects, info);
  // Looked up and opened before releasePlace, which may remove the stash. An ending by death or by
  // a pause opens nothing.
  const Value place = placeOf(info);
  if (event && !ending.isDeath && !ending.isEventPause && isPlayedInside(event, info, place))
    main::location->unlockArea(place);
  releasePlace(info);
  // The responses are handed to the tracker before the next step removes them.
  if (event) main::myTracker->afterEventComplete(event, story::getResponseAll(event));
  story::removeResponseAll(event);
  if (!ending.notUpdate) updateAfterComplete(info);
}

void RandomEvent::setPause(const EventEnding& ending) {
  Value info = givenOrRunning(ending.info);
  const Value event = eventOf(info);
  if (info) {
    // verifyAll counts the age of a waiting instance from this moment.
    info.set("time", record().get("seconds")).set("battleChoiceId", {});
    // A house stays where it is while its town isn't laid out.
    if (!main::location->getXY(info["areaId"])) info.set("areaId", {});
  }
  setRunning({});
  applyEffects(ending.effects, info);
  // The survivor is led away from the place unless the event forbids it, the effects already carry
  // an escape, or he died.
  if (event && !event["notOpenEnterLocation"] && !ending.effects["isEscapeFromArea"] && !ending.isDeath)
    record().escapeFromArea();
  if (!ending.notUpdate) updateAfterComplete(info);
}

void RandomEvent::remove(const Value& info) {
  if (!info) return;
  // The copy keeps the instance usable after removeInfo, even if the caller's reference came from
  // the list.
  const Value gone = info;
  removeInfo(gone["id"]);
  releasePlace(gone);
}

void RandomEvent::removeInfo(const Value& instanceId) {
  if (instanceId) record().removeObjFromList("randomEventList", instanceId);
}

// Ends an instance without effects, without opening its place and without telling the tracker.
void RandomEvent::currentEventRemove(const Value& info) {
  setRunning({});
  remove(info);
  updateAfterComplete(info);
}

void RandomEvent::updateAfterComplete(const Value& info) {
  // The save is made even if the next event has already begun. In that case the method stops
  // there, and time stays paused and the screens stay as that event left them.
  main::game->save();
  if (checkResumeCurrent()) return;  // its ending has begun the next one
  main::game->timeResume();
  main::interface->closeAll();
  record().whereIAm();
  main::quest->verifyQuestAll();
  main::map->update();
  main::map->updatePlayer();
  const Value &season = info["seasonEventId"], event = eventOf(info);
  const Value baseId = main::cache->get("area", "baseId");
  // The screen of a season event goes before that of the base, so at most one of them opens.
  if (const Value screen = season ? main::seasonEvent->get(season)["uiId"] : Value())
    main::interface->open(screen);
  else if (baseId && event && !event["notOpenBaseNpc"])
    main::baseNpc->open(baseId);
}

// Clears marks that point at an instance or an event that is gone, so play doesn't resume into
// nothing.
void RandomEvent::verifyCurrentEvent() {
  if (!checkResumeCurrent()) setRunning({});
}

void RandomEvent::verifyAll(bool isDeath) {
  const double now = record().get("seconds").number();
  for (const Value& info : record().get("randomEventList").items()) {
    const Value event = eventOf(info);
    const bool isRunning = info["id"] == record().get("randomEventId");
    // With a timeRemove of 600 and a pause at 1000, the instance stays at 1599 and goes at 1600.
    // One without a time counts as paused just now and has an age of 0. The running instance
    // doesn't go stale, but a missing event or a death can still remove it.
    const bool isStale =
        !isRunning && event["timeRemove"] && event["timeRemove"].number() <= now - info["time"].number(now);
    if (!event || isStale || (isDeath && event["isRemoveAfterDeath"])) remove(info);
  }
  // Walks a copy, since the edits below change the table itself. A place whose instance no longer
  // exists is set free.
  const Value bindings = record().get("randomEventArea").copy();
  for (const auto& [placeId, instanceId] : bindings)
    if (!getInfoObj(instanceId)) record().edit({"randomEventArea", placeId}, {});
}

// --- Battles ---

void RandomEvent::afterBattle(const Value& block) {
  const Value info = givenOrRunning(block["info"]), event = eventOf(info);
  if (!event) return;
  // The page is chosen before the keys and effects of the battle are applied, so they can't change
  // the choice.
  const Value page =
      story::getEpisode(event, story::getChooseEpisodeId(event, info, block["goToEpisode"],
                                                         static_cast<bool>(block["isEpisodeOrderFromEnd"])));
  if (block["isAreaLooted"] || block["isAreaBurned"]) story::lootPlace({{}, info, {}, placeOf(info)}, {});
  story::lootPlaces({}, block["lootAreaList"]);
  setEventKey(info, block["setEventKey"]);
  const EventEnding ending{.info = info, .effects = block, .notUpdate = true};
  // The block is applied once on either path: by the ending when there is no page to go to, or by
  // the line below when there is. The ending leaves out updateAfterComplete, so saving and the
  // screens are not touched here.
  if (!page) return block["isEventPause"] ? setPause(ending) : complete(ending);
  applyEffects(block, info);
  // The page is entered but not shown; afterBattleClose opens it.
  episode.run(page, {.info = info, .notOpen = true});
}

void RandomEvent::afterBattleClose() {
  Value info = getCurrentInfo();
  const Value event = eventOf(info);
  // Nothing is left to show if the battle ended the event and no other has begun.
  if (!event) return;
  // A stored page that can't be found any more is replaced by a start page, so there is one to
  // open at the end.
  if (!story::getEpisode(event, info["episodeId"]))
    info.set("episodeId", story::getEpisodeStartId(event, info));
  main::game->timePause();
  record().whereIAm();
  main::map->update();
  main::map->updatePlayer();
  // Who left the game in a battle has paid for his answer, and meets the enemy again.
  if (const Value answer = story::getChoice(event, info["battleChoiceId"]))
    return story::startBattle(answer, info);
  // After a battle that was played out, Episodes::run has cleared the stored answer, so control
  // gets here and shows the page that afterBattle entered.
  openPage(story::getEpisode(event, info["episodeId"]));
}

}  // namespace vastel
