/*
 * Turns the short description of a menu button into a full widget description, with colours, sizes
 * and sound filled in.
 */
#include "screens/menu/caption_button.h"

namespace vastel {

WidgetDescriptor captionButton(const CaptionButton& button, const Widget::Place& place) {
  const double width = SWK * button.width;
  // A closing strip gets the shared id buttonClose, while its own id lives on as the button's
  // name. At the default width of 0.22 the word may take up 0.2 of the screen's width.
  return {.id = button.isClosing ? Key("buttonClose") : Key(std::string_view(button.id)),
          .button = button.id,
          .buttonObj = {{.defaultFile = button.isMain ? Value("caption_green") : Value("caption_brown"),
                         .overFile = "caption_yellow",
                         .width = width,
                         .height = SHK * 0.085},
                        {.text = button.text,
                         .color = button.isMain ? Paint("black") : Paint("beige"),
                         .fontSize = SHK * 0.042,
                         .widthMax = width * 0.91}},
          .x = place.x,
          .y = place.y,
          .left = place.left,
          .right = place.right,
          .top = place.top,
          .bottom = place.bottom,
          .action = button.press,
          .soundId = "button_menu"};
}

}  // namespace vastel
