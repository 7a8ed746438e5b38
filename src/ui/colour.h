#pragma once

#include "base/registry.h"
#include "engine/fill.h"

namespace vastel {

// The palette: every colour that screens, markers and battles name.
class ColourList final : public Registry {
 public:
  ColourList();
  // The colour of a name or number; beige, with a line in the log, for an unknown one.
  const Value& getValue(Key id) const;
  engine::Colour colour(Key id) const;
};

// A colour from a list of one to four numbers: grey, grey and alpha, red green blue, or all four.
engine::Colour colourOf(const Value& list);

namespace main {
inline Slot<ColourList> color;
}

}  // namespace vastel
