/*
 * Gathers effect records into one set of totals. A caller begins with newEffectTotals, passes its
 * records to addToEffectTotals one after another, and hands the result to storeEffectTotals, which
 * puts it in the cache.
 */
#include "rules/survivor/effect_totals.h"

#include "rules/survivor/calculate.h"
#include "services/storage/cache.h"

namespace vastel {

static void addGroup(Value group, const Value& effects) {
  for (const auto& [key, value] : effects)
    if (value) group.set(key, value.isNumber() ? Value(group[key].number() + value.number()) : value);
}

Value newEffectTotals() {
  Value totals = Value::record({{"effect", Value::table()}, {"immunityDisease", Value::table()}});
  for (const Key group : kItemEffects) totals.sub(group);
  return totals;
}

void addToEffectTotals(const Value& totals, const Value& record, const Value& effect) {
  addGroup(totals["effect"], effect);
  for (const Key group : kItemEffects) addGroup(totals[group], record[group]);
  Value immunity = totals["immunityDisease"];
  for (const Value& id : record["immunityDiseaseList"].items()) immunity.set(id, true);
}

void storeEffectTotals(Key source, const Value& totals) {
  main::calculate->clearAll();
  main::cache->edit(source, totals);
}

}  // namespace vastel
