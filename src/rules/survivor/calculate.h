#pragma once

#include "base/slot.h"
#include "base/value.h"

namespace vastel {

// What a body has: kNeeds are refilled, radiation is what it has taken.
inline constexpr Key kNeeds[] = {"hp", "food", "water", "energy"};
inline constexpr Key kStats[] = {"hp", "food", "water", "energy", "radiation"};

// Everything about the survivor that is not stored but follows from the present state: limits, load, speed,
// light, the date. Adds up what perks, weather, diseases and equipment contribute. Each of the four keeps its
// totals {effect, findItemQuantity, craftItemQuantity, craftItemDurability, immunityDisease} in the cache
// under "perk", "weather", "disease" and "equipEffect", and ends every change of them with clearAll().
class Calculate {
 public:
  // A value by its name: "hpMax", "speed", "dayLight", "date" …; nothing for an unknown one. "terrain" takes
  // the worn transport and the biome.
  Value get(Key name, const Value& a = {}, const Value& b = {});

  // How high a stat can be filled: "hp" gives "hpMax".
  double getMax(Key stat);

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

  // The game's calendar {year, month, day, hour, min, sec, dayPeriod, namePeriod, season}; with dateText also
  // as two digits under day2 … and the clock of the top bar as clockText.
  Value date() const;
  Value dateText() const;
  double timeLight() const;  // of the hour, 0.01 to 1
};

namespace main {
inline Slot<Calculate> calculate;
}

}  // namespace vastel
