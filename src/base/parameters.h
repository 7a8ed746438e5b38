#pragma once

#include <vector>

#include "base/value.h"

namespace vastel {

// What a screen or an effect is handed, under names that its definition lists. Any other name, whether it is
// given or asked for, logs an ERROR line: misspelt, it would read as nothing for ever.
class Parameters {
 public:
  Parameters() = default;
  Parameters(const Value& given, Key owner, const std::vector<Key>& takes);

  const Value& operator[](Key name) const;
  bool has(Key name) const { return !(*this)[name].isNothing(); }
  // The whole record or id, for those who pass it on.
  const Value& whole() const { return given_; }

 private:
  void expect(Key name) const;

  Value given_;
  Key owner_;
  const std::vector<Key>* takes_ = nullptr;  // the definition's own, which outlives what it defines
};

}  // namespace vastel
