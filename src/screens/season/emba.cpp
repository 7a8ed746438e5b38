/*
 * Wraps the widgets of an Emba screen in its common parts and registers the buttons for them. Both
 * terminal and updateDisks get button names through buttonOf, so the disks of a screen are found
 * again from its id alone.
 */
#include "screens/season/emba.h"

#include "base/text.h"

namespace vastel::emba_frame {

using namespace season_frame;

namespace {

Key buttonOf(Key screenId, const char* name) { return Value(Value(screenId).str() + name); }

}  // namespace

// The shade goes in front of the caller's widgets in the list and so lies beneath them; the tip,
// the purse and the close button go to the end.
ScreenDefinition terminal(Key id, Key layer, Key picture, WidgetList widgets, bool isShopNear) {
  const Key disks = buttonOf(id, "_disk"), close = buttonOf(id, "_close");
  // The shop's visibility is checked at the press, not while the screen is being defined.
  const Handler toShop = [id] { visitShop(seasonOf(kSeason).checkVisibleShop(), "emba_shop", id); };
  definePurse(disks, "emba_disk", isShopNear ? toShop : Handler());
  defineClose(close, id);
  widgets.insert(widgets.begin(),
                 WidgetDescriptor{
                     .id = "shade", .width = SW * 1.4, .height = SH, .color = "emba_bg_hover", .alpha = 0.6});
  widgets.insert(widgets.end(), {{.id = "textCurrencyInfo",
                                  .text = tr("embaDiskTip"),
                                  .width = 0.55 * SHK,
                                  .y = headY(),
                                  .left = 0.295 * SHK - SWK / 2,
                                  .color = "beige",
                                  .fontSize = 0.03 * SHK,
                                  .align = "left",
                                  .heightMax = 0.08 * SHK},
                                 purseCorner(disks),
                                 closeCorner(close)});
  return fullScreen(id, kSeason, layer, picture, std::move(widgets));
}

void updateDisks(const Screen& screen) { main::button->update(buttonOf(screen.definition.id, "_disk")); }

}  // namespace vastel::emba_frame
