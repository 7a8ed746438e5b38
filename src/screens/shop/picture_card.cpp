/*
 * Supplies the common parts of cards that have a picture behind and a shaded column on the right.
 * Most functions return a descriptor for a screen to list among its parts, with measures
 * multiplied by SHK and the column's middle at kColumn. The picture and the icons depend on the
 * goods and are made later: setBackdrop fills the group that backdrop reserved, and showBundle
 * works out a grid and places each icon through showIcon.
 */
#include "screens/shop/picture_card.h"

#include <algorithm>

#include "base/converter.h"
#include "base/text.h"
#include "rules/items/amount.h"
#include "screens/common/icons.h"
#include "screens/shop/looks.h"

namespace vastel::pictureCard {

// The card is 0.821 high, so the shade is 0.721 high and 0.86 wide. Around its middle at 0.21 it
// spans -0.22 to 0.64, which leaves 0.08 to the card's right edge at 0.72.
WidgetDescriptor shade() {
  return {.width = (kColumnWidth + 0.06) * SHK,
          .height = (kHeight - 0.1) * SHK,
          .rectRadius = 0.015 * SHK,
          .x = kColumn * SHK,
          .color = Paint(0),
          .alpha = 0.62};
}

WidgetDescriptor titleLine() {
  return {.id = "title",
          .text = "",
          .x = kColumn * SHK,
          .y = -0.305 * SHK,
          .color = "gold",
          .font = "russo_one",
          .fontSize = 0.056 * SHK,
          .widthMax = (kColumnWidth - 0.06) * SHK};
}

// At full height the text reaches down to about -0.153. Two rows of icons from showBundle begin at
// about -0.136, so a taller text would run into them.
WidgetDescriptor textLines() {
  return {.id = "text",
          .text = "",
          .width = kColumnWidth * SHK,
          .x = kColumn * SHK,
          .y = -0.21 * SHK,
          .color = "beige",
          .fontSize = 0.033 * SHK,
          .align = "center",
          .heightMax = 0.115 * SHK};
}

// An empty group that holds the picture's place in the order of parts, so that a picture made
// later still belongs beneath what is listed after it.
WidgetDescriptor backdrop() { return {.id = "backdrop", .group = true}; }
// Needs the part from backdrop() on the card. A call adds a picture and doesn't remove an earlier
// one.
Widget setBackdrop(Screen& card, const Value& image, const Value& mask) {
  return obj::create({.parent = card["backdrop"],
                      .width = kWidth * SHK,
                      .height = kHeight * SHK,
                      .composite = Value::list({image, mask}),
                      .filter = "composite.custom.mask",
                      .block = true});
}

WidgetDescriptor closeButton(const char* button, Key card) {
  // The prefix is needed: inside this namespace the plain name finds the two-argument function
  // above. The button's middle lies 0.03 in from the top right corner, at 0.69 and -0.381.
  return shop_looks::closeButton(button, (kWidth / 2 - 0.03) * SHK, (0.03 - kHeight / 2) * SHK,
                                 [card] { main::interface->close(card); });
}

// The button has pictures only; a caption has to be added to its `buttonObj`, for which
// buttonLabel is meant.
WidgetDescriptor mainButton(const char* button, Handler action) {
  return {.id = button,
          .button = button,
          .buttonObj = {{.defaultFile = "caption_green",
                         .overFile = "caption_yellow",
                         .width = 0.5 * SHK,
                         .height = 0.095 * SHK}},
          .x = kColumn * SHK,
          .y = 0.29 * SHK,
          .action = std::move(action),
          .soundId = "button_menu"};
}

void showIcon(const Widget& parent, const Value& itemId, const std::string& label, double size, double x,
              double y) {
  createItemIcon({.parent = parent,
                  .id = itemId,
                  .width = size * SHK,
                  .text = label,
                  .rightText = 0.42 * size * SHK,
                  .bottomText = 0.44 * size * SHK,
                  .x = (kColumn + x) * SHK,
                  .y = y * SHK});
}

Widget showBundle(Screen& card, const Value& goods, int perRow) {
  // The icons share a group of their own, which the caller gets back and can remove or move as
  // one. With no goods the group is empty.
  const Widget icons = obj::create({.parent = card.group, .group = true});
  constexpr int kMost = 8;
  // Up to four items always make one row, and `perRow` counts only beyond that. The heights below
  // are reckoned for two rows, so `perRow` must be at least half the number shown.
  const int count = std::min(goods.length(), kMost), columns = count <= 4   ? count
                                                               : perRow     ? perRow
                                                               : count <= 6 ? 3
                                                                            : 4;
  const double size = count <= 3 ? 0.2 : count == 4 ? 0.175 : 0.145, step = size + 0.012;
  for (int at = 0; at < count; ++at) {
    // The last row is centred by the number it really holds, not by the number of columns.
    const int row = at / columns, inRow = std::min(columns, count - row * columns);
    const double quantity = goods.get(at + 1, 2).number(1);
    const std::string label = quantity > 1 ? getAmountText(Key(goods.get(at + 1, 1)), quantity, 10'000) : "";
    // Five items have size 0.145 and step 0.157. The first row lies at x -0.157, 0 and 0.157, the
    // second at -0.0785 and 0.0785, and the rows at y -0.0635 and 0.0935.
    showIcon(icons, goods.get(at + 1, 1), label, size, (at % columns - (inRow - 1) / 2.0) * step,
             0.015 + (row - (count > columns ? 0.5 : 0)) * step);
  }
  return icons;
}

WidgetDescriptor hintLine() {
  return {.text = tr("adviceTapItem"),
          .x = kColumn * SHK,
          .y = 0.205 * SHK,
          .color = "beige",
          .fontSize = 0.027 * SHK,
          .widthMax = kColumnWidth * SHK};
}

WidgetDescriptor buttonLabel(const std::string& text) {
  return {.id = "label",
          .text = text,
          .color = "black",
          .font = "russo_one",
          .fontSize = 0.046 * SHK,
          .widthMax = 0.44 * SHK};
}

}  // namespace vastel::pictureCard
