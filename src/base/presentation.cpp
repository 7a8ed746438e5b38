#include "base/presentation.h"

#include "base/start_action.h"

namespace vastel {

void makePresentation() {
  main::interface.make();
  main::animation.make();
  main::map.make();
  main::screenEffect.make();
}

static const StartAction made("1%", "presentation", [](StartPause) { makePresentation(); });

}  // namespace vastel
