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
  struct Box {
    int left, top, right, bottom;
    int width() const { return right - left; }
    int height() const { return bottom - top; }
    bool isEmpty() const { return left >= right || top >= bottom; }
  };
  // The part of the picture that a form covers: how far each pixel is inside its outline, and how near the
  // eye.
  struct Patch {
    Box box;
    Mask inside, front;
  };

  Box boxOf(const Form::Limb& limb, float loose) const;
  Box boxOf(const Form& form, float loose) const;
  float xOf(int column) const { return (float(column) + 0.5f - footX_) / tall_; }
  float yOf(int row) const { return (footY_ - float(row) - 0.5f) / tall_; }
  void model(Patch& patch, const Form::Limb& limb, const Cover& cover) const;
  // Folds the cover and cuts it at its hem.
  void drape(Patch& patch, const Cover& cover) const;
  // How much of it is seen beside what was laid before, for each pixel of the picture.
  Mask reveal(const Patch& patch, bool isOver);
  void paint(const Patch& patch, const Mask& shown, const Cover& cover);

  Picture picture_;
  Mask front_;  // z of what is seen
  float tall_, footX_, footY_;
  uint32_t seed_;
};

}  // namespace pictures
