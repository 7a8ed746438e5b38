#pragma once

#include "services/links.h"

namespace vastel {

// What the map asks of rooms above it and of those that may not exist yet. A room that is made sets what it
// answers. Places and events are records; an instance is one run of an event.
struct MapLinks {
  struct {
    // Places that quests and the tutorial mark: {areaId, flagIcon, isExtraQuest}, and those that arrows at
    // the edge of the screen point to: {areaId, arrowIcon, arrowIconColor}.
    Link<Value()> getTargetDataList, getArrowDataList;
    Link<Value(const Value& instance)> getQuestObjByEvent;
  } quest;
  struct {
    Link<Access(double x, double y)> checkBlockXY;  // whether the survivor may be sent there
  } tutorial;
  struct {
    Link<Value(Key id)> get;
    Link<Value(const Value& place)> getHaveInfoList;  // the instances that run at a place
    Link<Value(const Value& place)> getInfoObj;       // the instance that is bound to a place
    Link<Value(const Value& instance)> getMinilocImage;
    Link<std::string(const Value& instance)> getEventLocationHint;
  } randomEvent;
};

namespace main {
inline Slot<MapLinks> mapLinks;
}

}  // namespace vastel
