#pragma once

#include <optional>
#include <string>
#include <vector>

#include "base/access.h"
#include "base/registry.h"
#include "engine/files.h"
#include "rules/events/story.h"

namespace vastel {

// Which event begins or goes on, and for whom.
struct EventRun {
  Key id = {};
  Value area = {};  // else the present place
  Value info = {};  // the instance that goes on
  Value baseId = {}, episodeId = {}, questId = {}, seasonEventId = {};
  bool notArea = false;  // it is bound to no place
  bool notInterfaceClose = false;

  static EventRun of(const Value& record);  // as `runRandomEvent` writes it
};
// How a run ends.
struct EventEnding {
  Value info = {};     // else the running instance
  Value effects = {};  // an action record
  bool isDeath = false, isEventPause = false;
  bool notUpdate = false;  // the caller brings the world back himself
};
// Each field that is given leaves out the instances that differ in it.
struct InstanceFilter {
  Value areaId = {}, areaParentId = {}, baseId = {}, eventId = {}, questObjId = {}, questStepId = {};
  bool isMapIcon = false;
};
struct EpisodeRun {
  Value info = {};      // else the running instance
  Value response = {};  // of the choice that led here
  bool notOpen = false;
  bool isResumed = false;  // the page has given and taken its share before
};
// A choice on its way, with what the player has settled for it so far.
struct ChoiceRun {
  Value episodeObj = {};  // the page on which it was tapped
  Value info = {};
  Key useWeapon = {};
  bool isCodeComplete = false;
};
// Which conditions of a choice are asked.
enum class Asked { all, allButItems, onlyStory };
// Where something is put up: at a point, else on one of the grounds within a ring of kilometres.
struct EventSpot {
  Value range = {}, needBiome = {}, x = {}, y = {};
};

// The pages of all events.
class Episodes : public Registry {
 public:
  Episodes() : Registry("randomEvent_episode") {}
  using Registry::init;
  // Completes a page and puts it into its event.
  Value init(const Value& event, Value page) const;
  Access check(const Value& page, const Value& info = {}, bool notCheckNeed = false) const;
  void run(const Value& page, const EpisodeRun& how = {}) const;
  // The rows that a page shows; and those behind a row that stands for its slot, the possible ones first.
  std::vector<Value> getChoiceList(const Value& page, bool notCheck = false) const;
  std::vector<Value> getGroupSlotChoiceList(const Value& page, const Value& group) const;
};

// The answers on those pages.
class Choices : public Registry {
 public:
  Choices() : Registry("randomEvent_choice") {}
  using Registry::init;
  Value init(const Value& event, Value answer) const;
  Access check(const Value& answer, const Value& info = {}, Asked asked = Asked::all) const;
  // Lets the player pick a weapon, solve a code or pick from a slot where that is asked, then completes it.
  // Does nothing once its page has been left.
  void run(const Value& answer, const ChoiceRun& how = {}) const;
  void complete(const Value& answer, const ChoiceRun& how = {}) const;
};

// Things that happen on the road: short stories of pages (episodes) and answers (choices). The table holds
// the events. One play of an event is an instance {id, eventId, areaId, baseId, episodeId, episodeVisited,
// keyTable, questObjId, questId, questStepId, seasonEventId, time, battleChoiceId, isPassing} in the
// character's `randomEventList`; `randomEventArea` says which one a place leads to, `randomEventId` which one
// runs. While one runs, game time stands still.
class RandomEvent : public Registry {
 public:
  RandomEvent();
  Episodes episode;
  Choices choice;
  Registry speakers{"randomEvent_speaker"};  // who talks in events but lives in no base
  engine::Signal<Value> pageEntered;         // with the instance, for tools that watch a life

  // The catalogue.
  void initAll();
  Value init(Value event) override;
  // {trigger, area, notCheck, onlyNpc, onlyEvent, addBarQuestId, searchText}
  bool checkObjList(const Value& filter) const override;
  // Whether an event may begin; be offered by the panel of its place; begin as the own one of a place.
  Access checkRun(const Value& event) const;
  Access checkAccess(const Value& event) const;
  bool checkAreaEvent(const Value& event, const Value& place) const;

  // Instances.
  Value newInfoObj(Key eventId, const Value& areaId = {}, const Value& baseId = {}) const;  // not yet stored
  void addInfo(const Value& info) const;  // stores it and binds its place to it
  bool checkHaveObj(const Value& info, const InstanceFilter& filter) const;
  std::vector<Value> getHaveInfoList(const InstanceFilter& filter = {}) const;
  Value getInfoObj(const Value& instanceId) const;
  Value getEventForQuest(const Value& progressOrQuestId) const;
  Value getCurrentInfo() const;
  Value getCurrentObj() const;
  Value getEventIdToArea(Key placeId) const;
  bool checkResumeCurrent() const;
  // Those that wait on the map, the nearest first: {id, name, eventId, areaId, distance}.
  std::vector<Value> getEventMapList() const;

  // The course of one.
  void run(const EventRun& which);
  void complete(const EventEnding& ending = {});
  void setPause(const EventEnding& ending = {});
  void remove(const Value& info);  // without any effect
  void removeInfo(const Value& instanceId);
  void currentEventRemove(const Value& info);
  void updateAfterComplete(const Value& info);  // brings the world back when an instance has ended
  void verifyCurrentEvent();
  void verifyAll(bool isDeath = false);
  // The `onAfterWin` or `onAfterLose` of a battle that has ended; and the return to the page afterwards.
  void afterBattle(const Value& block);
  void afterBattleClose();

  // What begins events by chance, and what else the survivor's days set off.
  void randomEventPerHour(int oldHour, int newHour);
  void enterToArea(const Value& place);
  void randomEventAfterSleep(const Value& place);
  void debtCollection(const Value& place, double secondsAway);
  void afterDeath(const Value& options);
  // The event of a trigger whose luck it is, or nothing.
  Value rollEvent(std::string_view trigger, const Value& place) const;

  // What an instance remembers, and what it tells the other events of its town.
  void setEventKey(Value info, const Value& entries) const;
  void setCityEventKey(const Value& info, const Value& entries) const;
  bool setCityEventEpisode(const Value& info, const Value& entries) const;
  bool checkEventKey(const Value& info, const Value& entries) const;
  bool checkCityEventKey(const Value& info, const Value& entries) const;
  bool checkNeedEpisode(const Value& info, const Value& entries) const;

  // Events that are put on the map: the entry is an `addEventArea`.
  void createEventArea(const Value& entry, const Value& questInfo = {}, const Value& questStepId = {});
  Value getEventMinilocId(Key cityId = {}) const;
  Value getEventNearMinilocId() const;
  Value createEventLocation(const Value& entry, EventSpot spot = {});
  Value createEventCamp(const EventSpot& spot);

  // For the editor (see also editing.h). The writers answer whether it worked.
  Value newEventObj();
  Value copyEventObj(const Value& event);
  bool checkUseLanguage(std::string_view text) const;
  bool saveObjList(engine::Folder folder = engine::Folder::documents) const;
  bool saveLanguageList() const;
  std::string getObjListSource() const;
  std::string getObjSource(const Value& event) const;
  std::string getLanguageListSource() const;
  std::string getLanguageSource(const Value& texts) const;  // empty when there are none

 private:
  void addBarter(const Value& event, Value barter) const;
  bool checkEligible(const Value& event, const Value& place) const;
  void randomEventToArea(const Value& place);
  Value chooseFresh(const Value& event, const Value& place) const;
  Value getStoredObj(const Value& event) const;
};

namespace main {
inline Slot<RandomEvent> randomEvent;
}

}  // namespace vastel
