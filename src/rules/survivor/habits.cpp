/*
 * Lets habits and radiation turn into illnesses. addictionIncrease raises the counter of a habit
 * and may draw for its illness, while oneHourAddiction wears the counters down and may leave a
 * hangover. tickRadiation keeps the sickness in step with the band that the radiation falls into.
 * Counters and their peaks are kept in the character's record, so they go wherever it goes.
 */
#include <algorithm>

#include "base/helpers.h"
#include "base/presentation.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/game.h"
#include "services/config/config.h"
#include "services/config/hard.h"
#include "services/storage/cache.h"

// Illnesses that come and go by rules of their own: what habits turn into, and what radiation does.
namespace vastel {

const Value& Disease::getAddictionObj(Key id) const {
  const Value& habits = main::hard->getValue("addictionList");
  // Lists count from 1. In a habit, 1 is its id, 2 the illness it leads to and 3 what the counter
  // loses in an hour.
  for (int at = 1; at <= habits.length(); ++at)
    if (Key(habits[at][1]) == id) return habits[at];
  return Value::nothing;
}

Value Disease::getAddictionValue(Key id) const { return main::character->get("addictionCounter", id); }

void Disease::addictionIncrease(Key id, double amount) {
  const Value& habit = getAddictionObj(id);
  if (!habit) return;
  const double counter = std::max(getAddictionValue(id).number() + amount, 0.0);
  const double peak = main::character->get("addictionCounterMax", id).number();
  main::character->edit({"addictionCounter", id}, counter);
  main::character->edit({"addictionCounterMax", id}, std::max(counter, peak));

  const Key illness = habit[2];
  if (const auto held = getHaveInfoList({.diseaseId = illness}); !held.empty()) {
    // Whoever has the illness already gets its full duration again, with no draw and no second
    // illness.
    Value(held[0]).set("duration", get(illness, "duration"));
    return;
  }
  const double from = habit["limit"][1].number(), to = habit["limit"][2].number();
  if (counter < from) return;
  // Grows evenly with the counter. With limits of 10 and 20 and a chance of 0.1, a counter of 15
  // gives 0.1 + 0.5 = 0.6, and a draw of 600 or less out of 1000 brings the illness.
  const double risk = habit["chance"].number() + (counter - from) / (to - from);
  if (static_cast<double>(chance::rules.draw(1000)) / 1000 > risk || !checkAdd(illness)) return;
  // While time stands, the illness comes without closing screens or opening its own.
  const bool isTold = !main::game->checkPause();
  if (isTold) main::interface->closeAll();
  add({.id = illness, .progressHealing = 1, .isBeginUI = isTold});
}

void Disease::oneHourAddiction(double hours) {
  Character& survivor = *main::character;
  bool isHangover = false;
  for (const Value& habit : main::hard->getValue("addictionList").items()) {
    const Key id = habit[1];
    const double peak = survivor.get("addictionCounterMax", id).number();
    const double counter = std::max(getAddictionValue(id).number() - hours * habit[3].number(), 0.0);
    survivor.edit({"addictionCounter", id}, counter);
    // The peak is kept until the counter reaches 0, since it decides whether a hangover follows. A
    // counter of 5 that loses 2 an hour is at 0 after 3 hours.
    if (counter > 0) continue;
    survivor.edit({"addictionCounterMax", id}, 0);
    isHangover |= habit["hangoverLimit"] && peak >= habit["hangoverLimit"].number();
  }
  const Key hangover = "hangover";
  // Several habits may run out in the same call, but they bring one hangover between them.
  if (!isHangover || !checkAdd(hangover)) return;
  add({.id = hangover});
  if (!main::game->checkPause()) main::interface->tell(get(hangover, "name"), get(hangover, "text"));
}

const Value& Disease::getRadiationInfo() const {
  const Value& bands = main::config->game.get("radiationList");
  const double radiation = main::character->get("radiation").number();
  // Searches from the top, so the bands must be listed by rising radiation. Below the lowest one
  // the answer is nothing.
  for (int at = bands.length(); at > 0; --at)
    if (radiation >= bands[at]["radiation"][1].number()) return bands[at];
  return Value::nothing;
}

void Disease::tickRadiation() {
  if (main::cache->get("search", "isRun") || main::cache->get("craftData", "isRun")) return;
  const Value present = getRadiationInfo();
  for (const Value& band : main::config->game.get("radiationList").items()) {
    const Key sickness = band["diseaseId"];
    if (!table[sickness]) continue;
    // With no present band every listed sickness is removed; otherwise the present one is added
    // unless the survivor has it.
    if (band != present)
      removeDiseaseAll(sickness);
    else if (getHaveInfoList({.diseaseId = sickness}).empty())
      add({.id = sickness, .isBeginUI = true});
  }
}

}  // namespace vastel
