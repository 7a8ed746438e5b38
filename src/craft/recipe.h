#pragma once

#include <vector>

#include "base/registry.h"
#include "world/links.h"

namespace vastel {

// What the survivor can make. A recipe is an action record with a `category` and a way to learn it: free at
// its `level`, for `cost` recipe points from that level on, or, without a level, from a book or a person.
// The character's `recipeTable` has a number for each one that he knows.
class Recipes : public Registry {
 public:
  Recipes();
  void initAll();
  Value init(Value record) override;

  bool checkKnown(Key id) const;
  // Makes it known, and new until the player has looked at it.
  void learn(Key id);
  bool checkNewAll() const;
  // The ids of those that a level opens, the free ones first.
  std::vector<Key> getLevelList(int level) const;
  // What a new level gives without asking.
  void learnFree(int level);
  // The recipe that an item names, else the first that makes it; also among the dishes.
  const Value& getCraftRecipeObj(const Value& item) const;
};

// What can be cooked. A dish is an action record like a recipe, but nobody has to teach it: whoever has the
// ingredients may try, and knows it from then on. The character's `cookingTable` has those that he knows.
class Cooking : public Registry {
 public:
  Cooking();
  void initAll();
  Value init(Value record) override;

  bool checkKnown(Key id) const;
  // Tells the player when it is news.
  void learn(Key id);
};

namespace main {
inline Slot<Recipes> recipe;
inline Slot<Cooking> cooking;
}  // namespace main

}  // namespace vastel
