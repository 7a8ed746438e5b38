#pragma once

#include "base/slot.h"
#include "base/value.h"

namespace vastel {

// Everything about the survivor that is not stored but follows from the present state: limits, load, speed,
// light, the date. Adds up what perks, weather, diseases and equipment contribute. Each of the four keeps its
// totals {effect, findItemQuantity, craftItemQuantity, craftItemDurability, immunityDisease} in the cache
// under "perk", "weather", "disease" and "equipEffect", and ends every change of them with clearAll().
class Calculate {
 public:
  // A value by its name: "hpMax", "speed", "dayLight", "date" …; nothing for an unknown one. "terrain" takes
  // the worn transport and the biome.
  Value get(Key name, const Value& a = {}, const Value& b = {});

  // The total of an effect over the four sources. A number adds up; of anything else the first source that
  // has it answers.
  Value getValueAll(Key key, const Value& fallback = {}, Key group = "effect");
  // The same without the weather, as battles count.
  Value getUnitValue(Key key, const Value& fallback = {}, Key group = "effect") const;
  Value getWeatherValue(Key key, const Value& fallback = {}, Key group = "effect") const;
  bool checkImmunityDisease(Key id) const;
  // What the effects of a group add for an item: by its id and by each of its tags.
  double getItemValueAll(const Value& item, Key group);
  // Forgets what was added up; whoever changes a source calls it.
  void clearAll();
};

namespace main {
inline Slot<Calculate> calculate;
}

}  // namespace vastel
