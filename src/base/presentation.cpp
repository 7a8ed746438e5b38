#include "base/presentation.h"

#include "base/start_action.h"

namespace vastel {

engine::Ref<engine::Picture> Images::getPicture(Key id) {
  const auto path = getImagePath(id);
  return path ? engine::loadPicture(path->file, path->folder) : nullptr;
}

void makePresentation() {
  main::images.make();
  main::interface.make();
  main::animation.make();
  main::map.make();
  main::screenEffect.make();
}

static const StartAction made("1%", "presentation", [](StartPause) { makePresentation(); });

}  // namespace vastel
