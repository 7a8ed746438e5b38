#pragma once

#include <vector>

#include "noise.h"
#include "raster.h"
#include "recipe.h"

// Somebody who sits for his portrait, and the brushes that paint him: flat colour, a warm and a cold side,
// and a pen whose line swells. Places count from between the eyes, x to the right and y down; the chin lies
// near 1.1, the ears at 0.7. He is written as seen from the front and painted turned a little to the right.
namespace pictures {

struct Spot {
  float x, y;
  float out = 0;  // how far it stands out of the face, as the nose does
};
// A smooth line through spots; one that is written twice is a corner.
using Line = std::vector<Spot>;
using Lines = std::vector<Line>;

Line mirrored(Line line);
Lines both(const Line& line);  // on either side
Line whole(const Line& half);  // an outline from its right half
Line oval(float x, float y, float wide, float high, float out = 0);

// Hair that flows between two lines of as many spots.
struct Lock {
  Line from, to;
};
using Locks = std::vector<Lock>;
inline Locks pairOf(const Lock& lock) { return {lock, {mirrored(lock.from), mirrored(lock.to)}}; }

// What makes one face another. Each lies between -1 and 1, by chance unless the recipe says.
struct Features {
  float plump, jaw, chin, nose, noseWidth, eyeSize, eyeGap, lids, brows, frown, lips, smile, smirk, tan, tilt;
};

class Sitter {
 public:
  explicit Sitter(const Recipe& recipe);

  const Recipe& recipe;
  Dice dice;
  const bool isWoman, isOld, isChild;
  const Features is;
  const Color skin;
  Picture picture;
  bool isHead = false;  // what is painted now turns and tilts with the head

  Mask area(const Lines& outlines) const;
  Mask strokes(const Lines& lines, float thick) const;  // pointed at both ends
  Mask wire(const Lines& loops, float thick) const;
  float pixels(float units) const { return units * unit_; }

  // A solid thing with its light, its shadow and its outline, which also shades what lies behind it.
  void solid(const Mask& shape, Color colour, float roundness = 0.16f);
  Mask solid(const Lines& outlines, Color colour, float roundness = 0.16f);
  // Glazes on what is there, inside a shape: one that darkens by its colour, and one that covers.
  void shadow(const Mask& inside, const Mask& shape, float strength, float soft);
  void glaze(const Mask& inside, const Mask& shape, Color colour, float soft);
  void ink(const Lines& lines, float thick, float strength = 0.9f);

  Mask locks(const Locks& locks, Color colour, float length = 0.55f);
  Mask fur(const Lines& outlines, Color colour);

  Color colourOf(Key key) const;  // of the material that the recipe names there

 private:
  Line placed(const Line& line, bool isClosed) const;  // in pixels, in small steps
  void lay(const Mask& shape, const Lines (&threads)[3], Color colour, float thick);

  const float unit_, level_;  // how large the head is, and how far down the eyes are
};

// From the back to the front.
void paintBackHair(Sitter& sitter);
void paintClothes(Sitter& sitter);
Mask paintFace(Sitter& sitter);  // answers its shape
void paintHair(Sitter& sitter, const Mask& face);
void paintHat(Sitter& sitter);
void paintBelongings(Sitter& sitter);

}  // namespace pictures
