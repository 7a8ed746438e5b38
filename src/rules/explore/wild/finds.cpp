/*
 * Draws one record by weight and raises item counts by the survivor's find bonus, logging
 * candidates and weights where IS_PRINT is set.
 */
#include "rules/explore/wild/finds.h"

#include "base/constants.h"
#include "base/helpers.h"
#include "base/json.h"
#include "engine/log.h"
#include "rules/items/itemlist.h"
#include "rules/survivor/calculate.h"

namespace vastel::wild {

void logIds(const std::string& name, const std::vector<Value>& records) {
  if (!IS_PRINT) return;
  Value ids = Value::table();
  for (const Value& record : records) ids.push(record["id"]);
  engine::log("> " + name + " " + toJson(ids));
}

Value pickByMass(const std::vector<Value>& records) {
  Value masses = Value::table();
  for (const Value& record : records) masses.push(record["mass"].number(1));
  logIds("scene_list", records);
  if (IS_PRINT) engine::log("> mass_list " + toJson(masses));
  // The selection counts from 1, hence the step back to the vector's index; with no records there
  // is no draw and the result is empty.
  const int at = records.empty() ? 0 : math2::getSelectMassList(masses, static_cast<int64_t>(sum2(masses)));
  return at > 0 ? records[at - 1] : Value();
}

int withFindBonus(Key itemId, double count) {
  const double bonus = main::calculate->getItemValueAll(main::itemlist->get(itemId), "findItemQuantity");
  // A bonus of 0.25 makes 3.75 of 3, which rounds to 4.
  return static_cast<int>(math2::round(count * (1 + bonus)));
}

}  // namespace vastel::wild
