/*
 * Makes the slot through which unbuilt rooms are asked.
 */
#include "services/links.h"

#include "base/start_action.h"

namespace vastel {

static const StartAction made("1%", "links", [](StartPause) { main::links.make(); });

}  // namespace vastel
