/*
 * Defines paper notes and fits the paper to what it holds. noteScreen hangs shadow, paper and
 * content into one group, which can then be moved as a whole. The `show` hook fills in the texts
 * after opening and calls placeNote with the content's lower end, which is not known before.
 * Closing removes the screen, so the next opening starts from the bare definition.
 */
#include "ui/note.h"

namespace vastel {

ScreenDefinition noteScreen(Key id, double width, WidgetList content, std::vector<Key> takes,
                            ScreenHook show) {
  WidgetList all{{.id = "group", .group = true, .anchorChildren = Choice::yes},
                 {.id = "shadow",
                  .parentId = "group",
                  .image = "image/interface/masks/mask_item_shadow.jpg",
                  .width = width,
                  .blendMode = "multiply"},
                 {.id = "background",
                  .parentId = "group",
                  .width = width,
                  .composite = Value::list({"bg_paper", "ragged_edge"}),
                  .filter = "paperBorder"}};
  // Appended after shadow and paper, the content is drawn over them.
  for (WidgetDescriptor& widget : content) {
    widget.parentId = "group";
    all.push_back(std::move(widget));
  }
  const auto closeIt = [id] { main::interface->close(id); };
  return {.id = id,
          .layer = "top",
          .width = 2 * SW,
          .height = 2 * SH,
          .alpha = 0.01,
          .obj = std::move(all),
          .takes = std::move(takes),
          .create =
              [closeIt](Screen& note) {
                note.closeAction = closeIt;
                note.bg->onTouch = [closeIt](const engine::TouchEvent&) {
                  closeIt();
                  return false;
                };
              },
          .close = forgetScreen,
          .updateAfterOpen = std::move(show)};
}

void placeNote(Screen& note, double bottom, const Widget& target) {
  const Widget paper = note["background"], shadow = note["shadow"];
  // The paper starts 0.02 SHK above zero and ends 0.035 SHK below the content: a bottom of 0.3 SHK
  // gives a height of 0.355 SHK and a middle at 0.1575 SHK.
  const double top = -0.02 * SHK, width = paper.getWidth(), height = bottom + 0.035 * SHK - top;
  paper.scaling(width, height);
  shadow.scaling(width + 0.04 * SHK, height + 0.04 * SHK);
  paper->y = shadow->y = top + height / 2;
  const double ratio = width / height;
  paper.setFilterValue("ratio", ratio);
  paper.setFilterValue("borderX", 0.05 * ratio);
  paper.setFilterValue("borderY", 0.05);
  // The height cancels out: this is 512 / width.
  paper.setFilterValue("duplicate", 512 / height / ratio);

  const engine::Point place = obj::getObjTargetXY(note["group"], target);
  note["group"].position({.x = place.x, .y = place.y});
}

}  // namespace vastel
