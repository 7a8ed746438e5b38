#pragma once

#include <string_view>
#include <vector>

#include "base/access.h"
#include "base/registry.h"

namespace vastel {

// A catalogue of action records that make something. What a record leaves out it has from its first gift: id,
// name and picture.
class CraftBook : public Registry {
 public:
  Value init(Value record) override;
  // The first that gives the item, and among those first the one that is named for it.
  const Value& getMaker(Key itemId) const { return makers_[itemId]; }
  // Whether the survivor has ever been as far as the record's `level`.
  static bool checkLevel(const Value& record);

 protected:
  explicit CraftBook(std::string id);
  void initFolder(std::string_view folder);

 private:
  Value makers_ = Value::table();
};

// What the survivor can make. A recipe is an action record with a `category` and a way to learn it: free at
// its `level`, for `cost` recipe points from that level on, or, without a level, from a book or a person.
// The character's `recipeTable` has a number for each one that he was taught: 1, or 2 while it is new.
class Recipes : public CraftBook {
 public:
  Recipes() : CraftBook("recipe") {}
  void initAll();

  // A free one of a level that he has reached is known even to a save that is older than the recipe.
  bool checkKnown(Key id) const;
  // Makes it known, and new until the player has looked at it.
  void learn(Key id);
  // Learning for recipe points.
  Access checkBuy(Key id) const;
  Access buy(Key id);

  bool checkNew(Key id) const;
  bool checkNewAll() const;
  void setSeen(Key id);

  // The ids of those that a level opens, the free ones first.
  std::vector<Key> getLevelList(int level) const;
  // What a new level gives without asking. What everybody begins with is no news.
  void learnFree(int level);
  // The recipe that an item names, else the first that makes it; also among the dishes.
  const Value& getCraftRecipeObj(const Value& item) const;
};

// What can be cooked. A dish is an action record like a recipe, but nobody has to teach it: whoever has the
// ingredients may try, and knows it from then on. The character's `cookingTable` has those that he knows.
class Cooking : public CraftBook {
 public:
  Cooking() : CraftBook("cooking") {}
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
