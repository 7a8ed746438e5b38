/*
 * Turns a field that holds nothing, one key or a list counted from 1 into Keys.
 */
#include "rules/battle/terms.h"

namespace vastel::battle {

Keys keysOf(const Value& listOrOne) {
  if (!listOrOne) return {};
  if (!listOrOne.isTable()) return {Key(listOrOne)};
  Keys keys;
  for (int at = 1, length = listOrOne.length(); at <= length; ++at) keys.emplace_back(listOrOne[at]);
  return keys;
}

}  // namespace vastel::battle
