/*
 * Draws two views on the area panel: a place whose event can be started, and a base that can be
 * entered. showEvent and showBase first choose which widgets stay visible, then place the button
 * rows, then fit a picture into the height left over. What they build is remembered on the panel,
 * so a redraw reuses it until the id or the picture path changes. defineStoryViews has to run
 * before either view, because the buttons and need cells are created from what it registers.
 */
#include "base/converter.h"
#include "base/text.h"
#include "rules/bases/base_npc.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/items/itemlist.h"
#include "screens/animation/animation.h"
#include "screens/common/event_cells.h"
#include "screens/common/icons.h"
#include "screens/events/looks.h"
#include "screens/explore/area/area.h"

// The views of a place where a story begins, and of one where people live.
namespace vastel::area {

namespace {

// Height over width of a base's picture: an inside width of 1024 gives a height of 350.
constexpr double kBaseRatio = 350.0 / 1024;

double needSide() { return 0.1 * SHK; }

// The id is read from the place when the button is pressed, so one registered button serves
// whichever place is current. A refusal without a reason passes silently.
void startEvent() {
  const Value id = place()["randomEventId"];
  if (!id) return;
  if (const Access access = main::randomEvent->checkRun(main::randomEvent->get(id)))
    main::randomEvent->run({.id = id});
  else if (!access.reason.empty())
    main::animation->warn(access.reason);
}

void enterBase() {
  if (const Value id = place()["baseId"]) main::baseNpc->open(id);
}

// The parent counts only when the button is first made, but the position is set again on each
// call, since the row can differ from place to place.
void showButton(Key id, Key view, int row) {
  Widget button = main::button->getObj(id);
  if (!button) button = main::button->create({.id = id, .parent = panel()[view]});
  button.position({.y = rowY(row)});
}

// A rotation of 90 turns the line upright, so that `length` then runs down the page.
void addLine(const Widget& parent, double length, double x, double y, double rotation = 0) {
  WidgetDescriptor line = dottedLine({}, length, y);
  line.parent = parent, line.x = x, line.rotation = rotation;
  obj::create(line);
}

// A picture {image, baseDir} that covers a window, as if it were printed on the paper.
Widget addPicture(const Widget& parent, const Value& path, double wide, double high) {
  const Widget window = obj::create({.parent = parent, .container = true, .width = wide, .height = high});
  const Widget picture = obj::create({.parent = window,
                                      .image = path["image"],
                                      .baseDir = path["baseDir"],
                                      .width = wide,
                                      .blendMode = "multiply"});
  // The picture is first sized by width alone. If that leaves it too low, both sides grow by the
  // same factor: in a window of 400 by 300, a picture 200 high becomes 600 by 300. One that is
  // already high enough is left alone.
  if (picture.getHeight() < high) picture.scaling(wide * high / picture.getHeight(), high);
  // showBasePicture adds its picture after the frame lines, so without this the picture would lie
  // over them.
  window->toBack();
  return picture;
}

void showStoryPicture(Screen& screen, const Value& event) {
  const Value path = pictureFields(story::getImagePath(event));
  // The comparison must come before the two remember calls below, which overwrite the old values.
  // A new path for the same event also discards the frame.
  if (event["id"] != screen("storyId") || !path.sameAs(screen("storyImagePath"))) removeKept({"imageStory"});
  screen.remember("storyId", event["id"]);
  screen.remember("storyImagePath", path);
  if (screen("imageStory")) return;
  // The 1.55 cell sides taken off the height leave a strip above the first row for the cells of
  // showNeeds. The frame is placed by its centre, hence top + high / 2.
  const double top = underTitle() + 0.058 * SHK, high = aboveRows(1) - 1.55 * needSide() - top;
  const Widget frame = obj::create({.parent = screen["groupStory"], .group = true, .y = top + high / 2});
  if (path) addPicture(frame, path, inside(), high);
  for (const double side : {-0.5, 0.5}) {
    addLine(frame, inside(), 0, side * high);
    addLine(frame, high, side * inside(), 0, 90);
  }
  screen.remember("imageStory", frame.asValue());
}

void showNeeds(Screen& screen, const Value& needs) {
  // Cells move closer together once they would overrun the inside width. The max with 1 avoids
  // dividing by zero when nothing is needed.
  const double step = std::min(1.15 * needSide(), inside() / std::max(needs.length(), 1));
  // Starts one step left of the first cell, because x is advanced before it is used: three cells
  // with a step of 10 start from -20 and land on -10, 0 and 10.
  double x = -step * (needs.length() + 1) / 2;
  panels::KeptWidgets cells(screen.group, "needTable");
  for (const Value& need : needs.items()) {
    const Widget cell = cells.take(need[1], [&] {
      const Widget made =
          main::button->create({.templateId = "area_event_need", .parent = screen["groupStory"]});
      createItemIcon({.parent = made, .obj = main::itemlist->getTagItemObj(need[1]), .width = needSide()});
      return made;
    });
    cell.remember("cell", need);
    // Shows what is held over what is needed, such as 3/5; a need without a quantity counts as 1.
    // Text, colour and place are set outside the maker above, so a kept cell is brought up to date
    // too.
    cell["text"].setText(converter::getQuantityK(need["countAll"].number()) + "/" +
                         converter::getQuantityK(need[2].number(1)));
    cell["text"].setFillColor(checkEventCellMet(need) ? Paint("black") : Paint("dark_red"));
    cell->x = x += step, cell->y = aboveRows(1) - 0.92 * needSide();
  }
  // With an empty list the loop does nothing and this clears the cells left by the event before.
  cells.removeRest();
}

void showBasePicture(Screen& screen, Key baseId, double y) {
  const auto path = main::baseNpc->getBase(baseId).getImagePath();
  const double high = kBaseRatio * inside();
  if (Key(screen("baseId")) != baseId) removeKept({"imageBase"});
  screen.remember("baseId", baseId);
  Widget frame(screen("imageBase"));
  if (!frame) {
    frame = obj::create({.parent = screen["groupBase"], .group = true});
    obj::create({.parent = frame, .width = inside(), .height = high, .color = {0, 0.08}});
    for (const double side : {-0.5, 0.5}) addLine(frame, 1.04 * inside(), 0, side * high);
    // Records whether the path was still unknown when the frame was built. If so, the picture
    // fades in once a later call brings the path; otherwise it appears at once.
    frame.remember("notLoadImage", !path);
    screen.remember("imageBase", frame.asValue());
  }
  frame->y = y;
  // A frame that already has its picture needs no more than the new y, so repeated calls do not
  // stack pictures.
  if (!path || frame("image")) return;
  const Widget picture = addPicture(frame, pictureFields(path), inside(), high);
  frame.remember("image", picture.asValue());
  if (!frame("notLoadImage")) return;
  picture->alpha = 0;
  effect::fade(picture, 1, {.time = 300});
}

}  // namespace

void defineStoryViews() {
  const auto define = [](Key id, const std::string& text, Handler action) {
    main::button->init(
        {.id = id, .templateId = "area_button", .obj = caption(text, 0.7 * inside()), .action = action});
  };
  define("area_story_start", tr("startQuest"), startEvent);
  define("area_base_open", tr("comeIn"), enterBase);
  // The first part is unseen, with alpha 0, and gives the cell its square extent; the count sits
  // below it, at 0.68 of a side from the centre.
  main::button->initTemplate({.id = "area_event_need",
                              .notGlobal = true,
                              .obj = {{.width = needSide(), .height = needSide(), .alpha = 0},
                                      {.id = "text",
                                       .text = "",
                                       .y = 0.68 * needSide(),
                                       .fontSize = 0.028 * SHK,
                                       .widthMax = needSide()}}});
}

void showEvent(const Value& event) {
  Screen& screen = panel();
  showOnly({"title", "titleUnderline", "textTop", "lineBottom", "groupStory"});
  showActions(false);
  screen["textTop"].setText(event["name"]);
  screen["lineBottom"].position({.y = aboveRows(1)});
  showStoryPicture(screen, event);
  showButton("area_story_start", "groupStory", 1);
  const Value& condition = event["eventForRun"];
  // An event without a condition passes an empty value, which still has to reach showNeeds so that
  // old cells go.
  showNeeds(screen, condition ? main::craft->getData({.event = condition}).needAll : Value());
}

void showBase(Key baseId) {
  Screen& screen = panel();
  showOnly({"title", "lineBottom", "groupBase"});
  // The enter button takes the row after the actions: with two rows of actions it stands in row 3,
  // and the bottom line and the picture's centre follow from that.
  const int rows = showActions(true) + 1;
  showButton("area_base_open", "groupBase", rows);
  screen["lineBottom"].position({.y = aboveRows(rows)});
  showBasePicture(screen, baseId, (underTitle() + aboveRows(rows)) / 2);
}

}  // namespace vastel::area
