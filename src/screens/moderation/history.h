#pragma once

#include "screens/moderation/desk.h"

// What the pages with a player's gifts and with his messages have in common.
namespace vastel::desk {

// A page that takes the place of the one which the `curInt` of the cache names, and is then shown by its
// `update`.
ScreenDefinition historyPage(Key id, const std::string& whenEmpty, const Pager& controls,
                             const WidgetList& more = {});
Value getShownPlayer(const Screen& page);  // his record; nothing when none was loaded
// Back to the hub, with the chosen player's screen over it.
void leaveHistory(Key id);

}  // namespace vastel::desk
