#pragma once

#include <string>

#include "base/value.h"

// What one picture is made of, as content/pictures says it.
namespace pictures {

using vastel::Key;
using vastel::Value;

class Recipe {
 public:
  std::string file;  // below the folder of shipped pictures, or of fetched ones
  bool isFetched = false;
  bool isPressed = false;  // the twin of a button's picture while a finger lies on it
  int width = 0, height = 0;
  uint32_t seed = 0;  // from the file's name, so that each picture has its own stains
  Value own, shared;  // the picture's own record, and what its group has in common
  Value row;          // its row in the catalogue, if it has one
  Value place;        // the landscape or room that it names as its place, if any

  const Value& get(Key key) const {
    for (const Value* from : {&own, &shared})
      if (const Value& value = (*from)[key]; !value.isNothing()) return value;
    return place[key];
  }
  float number(Key key, float fallback = 0) const { return static_cast<float>(get(key).number(fallback)); }
  std::string text(Key key, std::string_view fallback = {}) const {
    return std::string(get(key).text(fallback));
  }
  bool flag(Key key) const { return static_cast<bool>(get(key)); }
  std::string name() const;  // the file's name without folder and ending
};

}  // namespace pictures
