#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "base/value.h"
#include "wave.h"

namespace sounds {

class Orchestra;

// A value that may move: one number, or seconds and values in turn that are joined by even steps.
class Curve {
 public:
  Curve() = default;
  Curve(const vastel::Value& value, double fallback);
  double at(double seconds) const;
  bool isGiven() const { return !points_.empty(); }

 private:
  struct Point {
    double seconds, value;
  };
  std::vector<Point> points_;
};

// One thing that sounds within an effect. In a recipe it is a table that opens with its source and names what
// differs from the defaults: {"wood", pitch= 300, at= 0.02, gain= -6}.
//
// Sources: the noises "white", "pink" and "brown"; the waves "sine", "triangle", "saw", "square" and "voice"
// (which says its vowels); struck bodies such as "wood", "metal", "glass", "stone", "skin"; a "bubble" in
// water; any instrument of the orchestra.
struct Layer {
  explicit Layer(const vastel::Value& recipe);

  std::string source;
  Curve pitch;                   // Hz
  int key = 60;                  // of an instrument
  double wander = 0;             // how far the pitch strays, as a share of it
  std::string vowels = "a";      // of a voice, from first to last
  double size = 1;               // of the throat: above 1 a bigger creature
  double rough = 0, breath = 0;  // growl and air in a voice, 0 to 1
  double ring = 1, hard = 0.5;   // of a struck body: how long it rings, how sharp the blow

  double at = 0;             // seconds from the start
  double length = 0;         // seconds; without one as long as it rings, or all along a loop
  double attack = 0.002;     // seconds until it is full
  double decay = 0;          // seconds until it has died away; 0 lasts
  Curve shape;               // its strength over time
  Curve low, high, band;     // what passes: below, above, around that many Hz
  double sharp = 0.7;        // resonance of these filters
  double drive = 0;          // distortion
  double gusts = 0;          // random swells a second
  double depth = 0.7;        // of all swells; above 1 it is silent between them
  double sweep = 0.5;        // octaves by which the filters follow them
  double tremble = 0;        // regular swells a second
  double gain = 0, pan = 0;  // decibels; -1 left to 1 right

  int times = 1;       // again and again
  double every = 0.5;  // seconds between
  double vary = 0.1;   // how much one differs from another
  double rate = 0;     // at random, so many a second
  double wide = 0;     // how far to the sides these lie
};

// A sound made of layers: a short effect, or a loop that meets its own beginning without a seam.
struct Effect {
  explicit Effect(const vastel::Value& recipe);

  double length;
  bool isLoop;
  double room;   // how much of a small room answers
  double level;  // decibels above or below all others
  std::vector<Layer> layers;
};

// How strong a voice's first overtone is against its tone, in decibels.
double overtone(const Layer& layer);

Wave play(const Effect& effect, uint64_t seed, Orchestra& orchestra);

}  // namespace sounds
