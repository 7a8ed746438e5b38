#pragma once

#include <map>
#include <set>
#include <string>
#include <vector>

#include "goods.h"

namespace vastel {

// What in all the content has a bearing on one story quest: the events and the uses of things that may move
// it, and what they remember and hand out on the way.
class QuestPlot {
 public:
  explicit QuestPlot(const Value& quest);

  const Value quest;
  std::map<Key, Value> events;
  std::vector<goods::Doing> doings;
  std::set<int> givenSteps;  // to which something else sets it: the first kit, an advice, another quest
  goods::Keys tokens;        // things that only its own play can bring

  // Whether the survivor can meet an event without the quest's having put it on the map; and the place whose
  // own one it is, if it is any's.
  bool isAbroad(const Value& event) const;
  static Value getHome(const Value& event);
  // A record without the conditions that life outside the quest may meet: a level, a price, a weather, how
  // far other stories have come. `event` is that to which it belongs.
  Value withoutCircumstances(const Value& record, const Value& event = {}) const;
  // The paths in the survivor's record on which the next steps, or an event, depend.
  std::vector<Value> getWatched(const Value& records, const Value& event = {}) const;

 private:
  // What a record does, with all that it holds.
  struct Effects {
    std::set<std::string> written;
    goods::Keys given, begun;
    std::map<Key, std::set<int>> steps;
    void add(const Value& record);
  };
  static const Effects& outsideQuestsAndEvents();
  bool bears(const Effects& effects) const;
  void wantNeedsOf(const Value& record);
  void want(Key idOrTag);
  bool isOwn(const Value& path, const Value& event) const;

  Effects own_, outside_ = outsideQuestsAndEvents();
  std::map<Key, Effects> ofEvent_;
  std::set<std::string> awaited_, writtenInPlay_;  // what its steps ask; what events and things write
};

}  // namespace vastel
