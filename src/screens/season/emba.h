#pragma once

#include "screens/season/frame.h"

// What the screens of the Emba expedition have in common.
namespace vastel::emba_frame {

inline constexpr Key kSeason = "emba_event";

// A screen over a picture behind green glass, with his disks and the word on where to get them. Its buttons
// are `id` + "_disk" and "_close"; the disks lead to the shop when `isShopNear`.
ScreenDefinition terminal(Key id, Key layer, Key picture, WidgetList widgets, bool isShopNear = true);
void updateDisks(const Screen& screen);

}  // namespace vastel::emba_frame
