#pragma once

#include "base/registry.h"
#include "services/config/config.h"

namespace vastel {

// Which weather, by its id or its record, and how much of it: with `info`, the current one, also how long it
// still lasts.
struct DescribedWeather {
  Key id = {};
  Value obj = {};
  Value info = {};
  bool onlyEffectText = false;
};

// What the sky does. At most one weather is current: it lasts its time, and the next one comes from the
// calendar of the season or from a seasonal event. The character keeps it as `weather` {id, duration}.
class Weather : public Registry {
 public:
  Weather();
  ~Weather() override;

  // The calendar: `yearWeatherList`, `newYearWeatherList`.
  ConfigPart config;

  Value init(Value record) override;
  void initAll();

  // {name, text, battleText}
  Value getDescription(const DescribedWeather& which) const;
  // The record of the current weather, or nothing.
  const Value& getCurrentObj() const;
  bool checkWinter() const;
  bool checkAccess(const Value& record, Key tag) const;
  // What the calendar has for a date {year, month, day, season}.
  const Value& getNextObj(const Value& date);

  void run(const Value& idOrRecord);
  void stop();
  void stopAll();
  void tick(double seconds);
  void skipAll(double seconds);  // while the survivor sleeps or lies dead
  // Starts the next weather when none lasts.
  void verifyAll();
  // Adds up what the current weather changes.
  void update();
  // Changes a unit that enters a battle.
  void updateUnit(Value unit) const;

  // The rule {selector, value, operation} by which a weather changes the radiation of a place or a biome;
  // nothing when it leaves it alone.
  Value getAreaSetRadiation(const Value& record, const Value& place) const;
  Value getBiomeSetRadiation(const Value& record, const Value& biome) const;

 private:
  using Registry::tick;
};

namespace main {
inline Slot<Weather> weather;
}

}  // namespace vastel
