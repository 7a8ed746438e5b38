/*
 * Finds which room is due to bring a thing, so that asking for an undefined one is logged only
 * when no room will bring it.
 */
#include "base/awaited.h"

#include "base/content.h"
#include "base/helpers.h"
#include "engine/log.h"

namespace vastel {

Key awaitedFrom(Key kind, Key id) {
  const Value rooms = content("awaited");
  for (const auto& [room, things] : rooms)
    if (indexOf2(things[kind], id)) return room;
  return {};
}

void tellUnknown(Key kind, Key id) {
  if (awaitedFrom(kind, id).isNone())
    engine::logOnce("ERROR: there is no \"" + id.text() + "\" among the " + kind.text());
}

}  // namespace vastel
