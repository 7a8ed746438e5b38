#pragma once

#include <unordered_map>
#include <vector>

#include "base/value.h"

// What is of use to him, and how much of it: the first meals, the tools of each kind, what his next piece of
// equipment is to be made of. He packs by it, sells what lies beyond it and buys what he lacks.
namespace vastel::player {

// How good a piece of equipment is among those of its kind; and what it would take the place of: a slot, or
// a kind of weapon. None for other things.
double gradeOf(const Value& gear);
Key kindOfGear(const Value& gear);
bool canWear(const Value& gear);  // a vehicle wants fuel and a boat water
Key fuelOf(const Value& vehicle);
double bestGradeHeld(Key kind);

// Whether taking a thing apart gives something of a kind.
bool holdsPart(const Value& thing, Key tag);

// Whether it mends something that he wears, rides or fights with.
bool isForRepairs(const Value& thing);

// Recipes that he knows and that would make something better than he has, the best first.
const std::vector<Key>& recipesInMind();
void changeMind();  // his equipment has changed

class Wants {
 public:
  // Among some things, {id, how many}.
  explicit Wants(std::vector<std::pair<Key, double>> things);
  // Among what he carries.
  static Wants ofBackpack();

  struct Lot {
    Key id;
    double count = 0;
    double use = 0;  // of a kilogram
  };
  std::vector<Lot> lots;  // the most useful first, down to what only sells

  double keeps(Key id) const;  // so many he wouldn't sell
  // So many more he would like to have; 0 of what he has no use for.
  double lacks(Key id) const;

 private:
  void take(Key id, double count, double use);
  double left(Key id) const;
  void takeTools();
  void takeGear();
  void takeMeals(Key need, Key eventName, const std::vector<std::pair<double, double>>& stages);
  void takeRepairs();
  void takeMaterials();
  void takeAny(Key tag, double wanted, double use, int depth = 1);
  void takeGoods();

  std::vector<std::pair<Key, double>> things_;
  std::unordered_map<uint64_t, double> taken_, kept_;
  std::unordered_map<uint64_t, double> points_;  // of food, water, health … that all things together hold
};

}  // namespace vastel::player
