#pragma once

#include <functional>
#include <string_view>
#include <vector>

#include "raster.h"

// A relief that is modelled from round limbs and then lit as one thing, so that its parts flow into each
// other and shade each other. Places are shares of its height: x from the middle, y up from the ground, z
// towards the eye.
namespace pictures {

struct Ball {
  float x, y, z, radius;
};

// Limbs that melt into one another where they meet.
struct Form {
  struct Limb {
    Ball from, to;
  };
  std::vector<Limb> limbs;

  Form() = default;
  Form(std::initializer_list<Ball> chain);  // a limb from each ball to the next
  Form operator+(const Form& other) const;
};

// A number for each place of the front.
using Field = std::function<float(float x, float y)>;

// What a form is covered with.
struct Cover {
  std::string_view made;
  float loose = 0;      // how far it stands off
  float round = 1;      // below 1 it is flatter than the limbs
  Field within = {};    // where it is: the distance to its hem, below 0 outside
  Field folds = {};     // added to its thickness, and so to its outline
  Field stain = {};     // 0 to 1: darker
  bool isOver = false;  // lies on all that came before, however deep it is
};

class Clay {
 public:
  Clay(int width, int height, float tall, float footX, float footY, uint32_t seed);

  void lay(const Form& form, const Cover& cover);
  // With the shadows that the parts cast on each other, and a rim of light from behind.
  Picture lit() const;

 private:
  Picture picture_;
  Mask front_;  // z of what is seen
  float tall_, footX_, footY_;
  uint32_t seed_;
};

}  // namespace pictures
