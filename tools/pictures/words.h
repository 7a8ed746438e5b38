#pragma once

#include <string>

#include "recipe.h"

// Finds what a picture shows from the name of its file, so that a new item needs a recipe only to look
// special.
namespace pictures {

class Words {
 public:
  // The dictionary: {icon, materials} for things, paint= for what they are made of.
  explicit Words(Value dictionary) : dictionary_(std::move(dictionary)) {}

  // The recipe for a name out of a group's own ones: its own; that of the thing it once was, with its `state`
  // (broken, discharged, dual, corpse, open); else one put together word by word; nothing when no word is
  // known.
  Value find(const std::string& name, const Value& files) const;

 private:
  Value byWords(const std::string& name) const;
  Value dictionary_;
};

}  // namespace pictures
