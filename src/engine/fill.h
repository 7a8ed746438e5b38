#pragma once

#include <array>
#include <string>
#include <string_view>
#include <vector>

#include "engine/live.h"
#include "engine/picture.h"

namespace engine {

struct Colour {
  double red = 1, green = 1, blue = 1, alpha = 1;
  bool operator==(const Colour&) const = default;
};

enum class Direction : uint8_t { up, down, left, right };

enum class Blend : uint8_t { normal, add, multiply, screen };

// One number that an effect takes: its slot, its name, its value until somebody sets it.
struct EffectSlot {
  int slot;
  std::string_view name;
  double value;
  int size = 1;         // a pair takes 2 numbers from its slot on, a 3×3 table takes 9
  double rest = value;  // of all numbers after the first
};

// What the program knows of an effect before it is drawn. The drawing itself is a kernel in GLSL, a function
// vec4 paint(vec2 at) that answers the premultiplied colour at a place of the picture, from 0, 0 at its top
// left to 1, 1. It reads its parameters by their names and the pictures with first(at) and second(at);
// firstTexel is the size of a pixel of the first one.
struct EffectInfo {
  std::string_view id;  // "filter.custom.city", "composite.custom.fire", "filter.iris"
  std::string_view kernel;
  std::vector<EffectSlot> slots;
  bool readsSecond = false;  // takes the fill's second picture
  bool isTinted = true;      // the fill's colour and alpha are applied to its result
};

// Makes an effect known under its id; a later one of the same id replaces it.
void defineEffect(EffectInfo info);
const EffectInfo* findEffect(std::string_view id);
std::vector<const EffectInfo*> allEffects();

// An effect attached to one fill, with its own parameters.
class Effect final : public Shared {
 public:
  static constexpr int kSlots = 12;

  explicit Effect(const EffectInfo& info);
  const EffectInfo& info() const { return info_; }
  // Parameters by name; an unknown name reads as 0 and is ignored when set. A pair or table takes an index.
  double get(std::string_view name, int index = 0) const;
  void set(std::string_view name, double value, int index = 0);
  const std::array<float, kSlots>& values() const { return values_; }

 private:
  int place(std::string_view name, int index) const;  // -1 when there is none
  const EffectInfo& info_;
  std::array<float, kSlots> values_{};
};

// What a shape is painted with: a colour, one or two pictures, or a gradient, each under an effect if one is
// set. The colour also tints a picture.
class Fill {
 public:
  Live<Colour> colour;
  Live<Ref<Picture>> picture;
  Live<Ref<Picture>> second;  // of a composite fill, or for an effect that reads one
  // How large the picture lies on the object, about its centre: 1 is the whole object, 0.25 repeats it four
  // times over.
  Live<double> scaleX = 1, scaleY = 1;
  Live<double> x = 0, y = 0;  // shift in shares of the picture

  // A gradient from the first to the second colour, in the direction named.
  void setGradient(Colour from, Colour to, Direction direction = Direction::down);
  bool hasGradient() const { return hasGradient_; }
  const std::array<Colour, 2>& gradient() const { return gradient_; }
  Direction gradientDirection() const { return direction_; }

  // Sets an effect by id with its parameters at their defaults; an empty or unknown id clears it.
  Effect* setEffect(std::string_view id);
  Effect* effect() const { return effect_.get(); }

 private:
  Ref<Effect> effect_;
  std::array<Colour, 2> gradient_{};
  Direction direction_ = Direction::down;
  bool hasGradient_ = false;
};

}  // namespace engine
