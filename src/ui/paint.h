#pragma once

#include "base/key.h"
#include "engine/fill.h"

namespace vastel {

// A colour as screens write it: a name of the colour catalogue ("beige"), or grey, grey and alpha, red green
// blue, or all four, each from 0 to 1. A default one is none.
class Paint {
 public:
  constexpr Paint() = default;
  template <size_t N>
  consteval Paint(const char (&name)[N]) : kind_(Kind::named), name_(name) {}
  Paint(Key name) : kind_(name.isNone() ? Kind::none : Kind::named), name_(name) {}
  // A name, a number of the catalogue, or a list of 1 to 4 numbers.
  Paint(const Value& value);
  constexpr Paint(double grey, double alpha = 1) : kind_(Kind::mixed), colour_{grey, grey, grey, alpha} {}
  constexpr Paint(double red, double green, double blue, double alpha = 1)
      : kind_(Kind::mixed), colour_{red, green, blue, alpha} {}
  constexpr Paint(engine::Colour colour) : kind_(Kind::mixed), colour_(colour) {}

  constexpr bool isGiven() const { return kind_ != Kind::none; }
  constexpr Key name() const { return name_; }
  // False, with a line in the log, for a name that the catalogue lacks.
  bool isKnown() const;
  // The colour itself; an unknown name gives the catalogue's fallback and one line in the log.
  engine::Colour colour() const;

 private:
  enum class Kind : uint8_t { none, named, mixed } kind_ = Kind::none;
  Key name_;
  engine::Colour colour_;
};

}  // namespace vastel
