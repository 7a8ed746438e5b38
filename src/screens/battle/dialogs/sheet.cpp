/*
 * Describes two kinds of paper sheet. `sheetScreen` has a fixed height and gets its leather border
 * when it is created, while `looseSheet` starts with a background of height 1 that the `show` hook
 * must bring to size with `fitSheet` once the text is known. Both name their paper "background",
 * and the border code finds it by that name.
 */
#include "screens/battle/dialogs/sheet.h"

#include "ui/note.h"

namespace vastel::battle {

WidgetDescriptor sheetTitle(const std::string& text, double widthMax, double y) {
  return {
      .id = "title", .text = text, .y = y, .color = "black", .fontSize = 0.046 * SHK, .widthMax = widthMax};
}

WidgetDescriptor sheetLine(double width, double y) {
  return {.image = "divider_horizontal", .width = width, .height = 0.0035 * SHK, .y = y, .color = "black"};
}

ScreenDefinition sheetScreen(Key id, double width, double height, const WidgetList& content) {
  // The background comes first so that the content lies on top of it.
  WidgetList all{{.id = "background", .width = width, .height = height, .block = true}};
  append(all, content);
  return {.id = id,
          .layer = "top",
          .alpha = 0.5,
          .block = true,
          .obj = std::move(all),
          .create =
              [id](Screen& sheet) {
                obj::addLeatherBorder(sheet["background"]);
                // The lambdas copy `id`, since they run after this function has returned.
                sheet.closeAction = [id] { main::interface->close(id); };
              },
          .close = forgetScreen};
}

ScreenDefinition looseSheet(Key id, double width, std::vector<Key> takes, ScreenHook show) {
  ScreenDefinition sheet = noteScreen(id, width, {}, std::move(takes), std::move(show));
  // Replaces the whole content that `noteScreen` was given, while the rest of its definition, such
  // as `takes` and the hook, is kept.
  sheet.obj = {{.id = "group", .group = true, .anchorChildren = Choice::yes}};
  for (WidgetDescriptor widget : WidgetList{{.id = "background", .width = width, .height = 1, .block = true},
                                            sheetTitle("", 0.9 * width, 0.05 * SHK),
                                            sheetLine(0.9 * width, 0.085 * SHK),
                                            {.id = "text",
                                            .text = "",
                                            .width = 0.9 * width,
                                            .top = 0.095 * SHK,
                                            .color = "black",
                                            .fontSize = 0.03 * SHK,
                                            .align = "left",
                                            .heightMax = 0.75 * SHK}}) {
    // Each widget is hung in the group, so moving the group moves the whole sheet.
    widget.parentId = "group";
    sheet.obj.push_back(std::move(widget));
  }
  return sheet;
}

// The paper is scaled about its middle, so moving it to half its height puts the upper edge back
// at 0, where the title and text are measured from. The border comes last because it has to fit
// the final size.
void fitSheet(Screen& sheet, double height) {
  const Widget paper = sheet["background"];
  paper.scaling(paper.getWidth(), height);
  paper->y = height / 2;
  obj::addLeatherBorder(paper);
}

}  // namespace vastel::battle
