/*
 * Picks the line a unit says at a phase of an event. The phrases of the battle are filtered by
 * phase, speaker and conditions, then split into necessary and ordinary ones. A necessary line is
 * said without a roll and shuts out the ordinary ones.
 */
#include "rules/battle/units/speech.h"

#include "rules/battle/battle.h"
#include "rules/battle/conditions.h"
#include "rules/battle/units/unit.h"

namespace vastel::battle {

bool checkPhrase(const Value& line, Key phase, const Unit& speaker, const Unit* other) {
  if (Key(line["eventId"]) != phase || line["text"].text().empty() || !speaker.checkLife()) return false;
  // Where a line has both fields, the speaker's faction must be in both; an absent field sets no
  // limit.
  for (const Key field : {Key("factionId"), Key("factionList")})
    if (line[field] && !holds(keysOf(line[field]), speaker.factionId)) return false;
  if (line["tagList"] && !holdsAny(speaker.tagList, keysOf(line["tagList"]))) return false;
  return checkNeed(line["need"], {.unit1 = &speaker, .enemy1 = other});
}

Value choosePhrase(Key phase, const Unit& speaker, const Unit* other, Random& random) {
  std::vector<Value> necessary, ordinary;
  for (const auto& [id, line] : main::battle->phrase.getAll())
    if (checkPhrase(line, phase, speaker, other))
      (line["isNecessarily"] ? necessary : ordinary).push_back(line);
  const Value& chances = main::battle->config.get("unitPhaseChance");
  // The phase's own chance comes before the default one. The roll is made even when no ordinary
  // line fits, so it still draws from the stream.
  if (necessary.empty() && !random.chance(chances[phase].number(chances["default"].number()))) return {};
  const std::vector<Value>& lines = necessary.empty() ? ordinary : necessary;
  return lines.empty() ? Value() : random.pick(lines);
}

}  // namespace vastel::battle
