#pragma once

#include <optional>
#include <string>

#include "base/presentation.h"
#include "base/registry.h"
#include "engine/display.h"

// The pictures that screens name by id. Most ship with the game; the large ones are fetched when first asked
// for, and a smaller one stands in until they have arrived.
namespace vastel {

class ImageCatalogue final : public Images {
 public:
  void initAll() override;
  Value init(Value record) override;
  std::optional<PicturePath> getImagePath(Key id) override;
};

// Pictures cut into frames; each is made once, on first use.
class SheetCatalogue final : public Registry {
 public:
  SheetCatalogue();
  void initAll();
  Value init(Value record) override;
  // False while the sheet's file is still to be fetched.
  bool checkFileObj(Key id) const;
  engine::Ref<engine::Sheet> getPreloadResource(Key id);
  // A sprite of the sheet with its named sequences, standing on the first frame; none while there is no
  // sheet.
  engine::Ref<engine::Sprite> newSprite(Key id);
  void preloadBattle();

 private:
  std::map<Key, engine::Ref<engine::Sheet>> made_;
};

// Pictures that surfaces are filled with. On low graphics a row gives way to its smaller twin, drawn at the
// same size.
class TextureCatalogue final : public Registry {
 public:
  TextureCatalogue();
  void initAll();
  Value init(Value record) override;
  bool checkFileObj(Key id) const;

  struct Resource {
    engine::Ref<engine::Picture> picture;
    Value record;  // of the row that is really used
    explicit operator bool() const { return static_cast<bool>(picture); }
  };
  Resource getPreloadResource(Key id);
  // A texture that the caller keeps and lets go.
  static engine::Ref<engine::Picture> newResourceObj(const PicturePath& path, bool isNearest = false);

 private:
  std::map<Key, engine::Ref<engine::Picture>> loaded_;
};

namespace main {
inline Slot<SheetCatalogue> imageSheet;
inline Slot<TextureCatalogue> texture;
}  // namespace main

}  // namespace vastel
