/*
 * Builds a row of icon buttons from one shared template: each change goes to the right of the one
 * before, then the finished row is placed as a whole.
 */
#include "world/screens/state_icons.h"

#include "base/converter.h"
#include "ui/screen.h"

namespace vastel {

Widget createStateIcons(const Widget& parent, const Value& changes, const Widget::Place& place) {
  const Widget row = obj::create({.parent = parent, .group = true, .anchorChildren = Choice::yes});
  double left = 0;
  for (const Value& change : changes.items()) {
    const Widget icon = main::button->create({.templateId = "disease_state_icon",
                                              .parent = row,
                                              .obj = {{.image = change[1].str() + "_icon3"},
                                                      {.text = converter::numberToSign(change[2].number())}},
                                              .left = left});
    left = icon.getRight() + 0.02 * SWK;
  }
  // Placed last, when the row holds all its icons and so has its full width to measure an edge
  // from.
  row.position(place);
  return row;
}

static const ScreenModule module("disease/state_icons", [] {
  const double size = 0.05 * SHK;
  // With a size of 100 the picture has its centre at -60 and ends at -10, ten units before the
  // text.
  main::button->initTemplate({.id = "disease_state_icon",
                              .notGlobal = true,
                              .obj = {{.id = "icon", .width = size, .x = -0.6 * size},
                                      {.id = "text", .left = 0, .color = "black", .fontSize = 0.036 * SHK}}});
});

}  // namespace vastel
