/*
 * Settles in one place which picture, name and duration text the craft screens show, and sets up
 * the cross button they can share.
 */
#include "screens/craft/looks.h"

#include "base/converter.h"
#include "base/text.h"
#include "engine/text_layout.h"
#include "rules/items/itemlist.h"
#include "ui/screen.h"

namespace vastel::looks {

Value getPictureId(const Value& event, Key itemId) {
  // The first id that is set wins: a picture named outright, the first thing given, the caller's
  // item, the first need.
  for (const Value& id : {event["imageItemId"], event["give"][1][1], Value(itemId), event["need"][1][1]})
    if (id) return id;
  return {};
}

std::string getNeedName(Key idOrTag) {
  const std::string name = main::itemlist->getTagName(idOrTag);
  return engine::upperCase(engine::textPart(name, 1, 1)) + engine::textPart(name, 2);
}

// 59 seconds give the fixed text, 60 the first written time.
std::string getDuration(double seconds) {
  return seconds < 60 ? tr("crafting.noTime") : converter::getTextTime(seconds);
}

WidgetDescriptor divider(double width, double x, double y) {
  return {.image = "divider_horizontal",
          .width = width,
          .height = 0.0035 * SHK,
          .x = x,
          .y = y,
          .color = "black"};
}

static const ScreenModule module("craft/looks", [] {
  main::button->initTemplate(
      {.id = "craft_cross",
       .obj = {{.defaultFile = "icon_close", .width = 0.055 * SHK, .defaultColor = "black"}},
       .soundId = "button_menu"});
});

}  // namespace vastel::looks
