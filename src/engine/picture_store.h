#pragma once

#include <memory>

#include "engine/atlas.h"
#include "engine/display.h"

namespace engine {

// Where a picture, or a part of it, lies on the graphics card: in shares of the texture.
struct Spot {
  const Texture* texture = nullptr;
  Rect area{0, 0, 1, 1};
};

// The pictures' copies on the graphics card. A small picture shares a page with others until somebody needs
// it repeated; a copy goes with its picture.
class PictureStore {
 public:
  // Isolated: on a texture of its own, so that it can repeat and be read beyond its edges.
  Spot spot(Picture& picture, bool isIsolated = false);
  // A place for pixels that the renderer makes itself, such as glyphs.
  std::shared_ptr<Atlas> atlas() { return atlas_; }
  int uploads() const { return uploads_; }  // since the beginning

 private:
  struct Copy;
  void write(Picture& picture, Copy& copy);
  std::shared_ptr<Atlas> atlas_ = std::make_shared<Atlas>();
  int uploads_ = 0;
};

}  // namespace engine
