/*
 * Holds a record and checks names against a borrowed list; an unlisted one is logged, yet still
 * looked up.
 */
#include "base/parameters.h"

#include <algorithm>

#include "engine/log.h"

namespace vastel {

Parameters::Parameters(const Value& given, Key owner, const std::vector<Key>& takes)
    : given_(given), owner_(owner), takes_(&takes) {
  for (const auto& [name, value] : given) expect(name);
}

const Value& Parameters::operator[](Key name) const {
  expect(name);
  return given_[name];
}

void Parameters::expect(Key name) const {
  // A default-made object has no list and checks nothing; "id" needs no listing.
  if (!takes_ || name == Key("id") || std::ranges::count(*takes_, name)) return;
  engine::logOnce("ERROR: \"" + owner_.text() + "\" takes no \"" + name.text() + "\"");
}

}  // namespace vastel
