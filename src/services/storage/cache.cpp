/*
 * Registers the start action that makes the cache of the run.
 */
#include "services/storage/cache.h"

#include "base/start_action.h"

namespace vastel {

static const StartAction cacheMade("1%", "cache", [](StartPause) { main::cache.make(); });

}  // namespace vastel
