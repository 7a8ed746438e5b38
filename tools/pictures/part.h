#pragma once

#include "model.h"
#include "noise.h"

namespace pictures {

// A part of a model as recipes write it.
struct Part {
  const Value& value;
  uint32_t seed;
  Vec at = vec("at"), size = vec("size", {1, 1, 1});
  float turn = number("turn");

  float number(Key key, float fallback = 0) const { return float(value[key].number(fallback)); }
  Vec vec(Key key, Vec fallback = {}) const {
    const Value& from = value[key];
    return from.isNothing() ? fallback
                            : Vec{float(from[1].number()), float(from[2].number()), float(from[3].number())};
  }
  // Somewhere on the part's ground.
  Vec scattered(Dice& dice) const {
    return at + Vec{dice.between(-1, 1) * size.x / 2, dice.between(-1, 1) * size.y / 2, 0};
  }
  // Chance of its own, so that two like parts of a model differ.
  Dice dice() const { return Dice(seed + uint32_t(int(at.x * 31 + at.y * 173))); }
  // Adds what was built around the origin where the part stands.
  void put(Model& model, Model built) const {
    built.turn(turn);
    built.move(at);
    model.add(built);
  }
};

// What towns are built of; content/pictures/sites.lua says what each takes.
void addHouse(Model& model, const Part& part);
void addSign(Model& model, const Part& part);
void addFence(Model& model, const Part& part);
void addMast(Model& model, const Part& part);
void addChimney(Model& model, const Part& part);
void addCar(Model& model, const Part& part);
void addCrater(Model& model, const Part& part);

}  // namespace pictures
