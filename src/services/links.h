#pragma once

#include <functional>
#include <string>
#include <utility>
#include <vector>

#include "base/access.h"
#include "base/slot.h"
#include "base/value.h"

namespace vastel {

// One question or request to a room that doesn't exist yet: nothing happens and the answer is empty, unless a
// test stands in for the room.
template <class Signature>
class Link;
template <class Answer, class... Arguments>
class Link<Answer(Arguments...)> {
 public:
  template <class Call>
  Link& operator=(Call call) {
    call_ = std::move(call);
    return *this;
  }
  Answer operator()(Arguments... arguments) const { return call_ ? call_(arguments...) : Answer(); }
  explicit operator bool() const { return static_cast<bool>(call_); }

 private:
  std::function<Answer(Arguments...)> call_;
};

// Scaffolding: all that is asked of rooms that are not built yet, by their slots. Who builds a room deletes
// what stands under its heading and calls the slot plainly wherever the compiler then points. The heading
// stays, so that rooms built side by side merge; the last room takes this file with it. No header includes
// it. Times are game seconds; places and events are records, and an instance is one run of an event.
struct Links {
  // ---- explore

  // ---- battle

  // ---- account

  // ---- events

  // ---- quests

  // ---- bases

  // ---- online

  // ---- shop

  // ---- season

  struct {
    Link<void()> verifySeasons;  // ends and begins what the date asks for
    Link<void()> tick50, verifyAll;
    Link<Value()> nextWeatherObj;       // the weather that the running event brings next, if it has its own
    Link<Value(Key id)> getSeasonInfo;  // how far the survivor is in one; nothing when he isn't
    // What an item is in the running season, for the survivor or a player with other levels.
    Link<Value(Key itemId, const Value& playerInfo)> getItemObj;
    Link<Value(Key id)> get;
    Link<void(Key id, double exp)> addSeasonExp;
    Link<bool(Key id)> checkAccess;  // whether it is open to the survivor
    Link<bool(Key id)> checkDate;
    Link<int(Key id)> getItemLevel, getContractLevel;
    Link<bool(Key id)> checkWarningUI;
    Link<Value(Key id)> getDescription;  // {dateEndShortText, giftDataList, choiceGiftDataList, isLevelMax}
    Link<std::string(Key id)> getTimeFromObj;
    Link<double(Key id)> getLevelProgress;
    Link<void(Key id)> openUI;
  } seasonEvent;
  struct {
    Link<void(double change)> addBalls, addSnowSign;  // below 0 they are spent
    Link<double(Key key)> getSpruceValue;             // of the tree: "level"
  } newYear;

  // ---- migration

  struct {
    Link<void()> run;       // brings the loaded record up to this version
    Link<void()> showNews;  // what is new in this version
    Link<void()> convertPointRecipes;
  } migration;

  // ----
};

namespace main {
inline Slot<Links> links;
}

}  // namespace vastel
