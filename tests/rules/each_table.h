#pragma once

#include <functional>

#include "base/value.h"

namespace vastel {

// Every table that a record holds, itself included.
inline void eachTable(const Value& value, const std::function<void(const Value&)>& visit) {
  if (!value.isTable()) return;
  visit(value);
  for (const auto& [key, field] : value) eachTable(field, visit);
}

}  // namespace vastel
