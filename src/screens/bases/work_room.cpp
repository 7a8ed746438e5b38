/*
 * Works out the places and builds the parts that two rooms share. Positions are counted from the
 * middle of the screen, and the column, the offer and the top all follow from the same edge, so
 * one change moves them together. The strips and the chosen category are kept on the screen as
 * remembered values: createStrips must have run before updateStrips, and a category's tap stores
 * its id before it asks for the update.
 */
#include "screens/bases/work_room.h"

#include "base/text.h"
#include "base/wording.h"

namespace vastel::work_room {

using namespace base_frame;

namespace {

constexpr Paint kBrown{0.349, 0.231, 0.129};
double edge() { return 0.035 * SHK; }

}  // namespace

double columnWidth() { return 0.36 * SHK; }
double columnX() { return edge() + (columnWidth() - width()) / 2; }
// Three edges are left over: outside the column, between it and the offer, and outside the offer.
// With SHK 1000 and a width of 1500 the column spans -715 to -355 and the offer -320 to 715, each
// gap being 35.
double offerWidth() { return width() - columnWidth() - 3 * edge(); }
double offerX() { return (width() - offerWidth()) / 2 - edge(); }
double top() { return edge() + stripHeight() - height() / 2; }
double bottom() { return height() / 2 - edge(); }

void createStrips(Screen& screen, const Host& host) {
  const double wide = 0.72 * SHK, y = 0.02 * SHK + (stripHeight() - height()) / 2;
  const double x = (width() - wide) / 2 - edge();
  screen.remember("baseObj", host.base.record);
  createHostStrip(screen.group, host, wide).position({.x = -x, .y = y});
  const Widget player = createPlayerStrip(screen.group, host.base, wide);
  player.position({.x = x - 0.06 * SHK, .y = y});
  screen.remember("playerStrip", player.asValue());
}

void updateStrips(const Screen& screen) { updatePlayerStrip(Widget(screen("playerStrip")), baseOf(screen)); }

WidgetDescriptor defineCategory(Key screenId, Key templateId, const Category& category, int place) {
  const double wide = columnWidth(), high = 0.095 * SHK;
  // The frame has a clear fill, so it is made hit-testable to take taps over its whole face. The
  // picture comes last in the list and is sent to the back, or it would cover the text and the
  // icon.
  main::button->initTemplate(
      {.id = templateId,
       .obj = {{.id = "text",
                .y = 0,
                .left = 0.11 * SHK - wide / 2,
                .fontSize = 0.036 * SHK,
                .widthMax = wide - 0.13 * SHK},
               {.id = "icon", .width = 0.06 * SHK, .x = 0.058 * SHK - wide / 2},
               {.width = wide,
                .height = high,
                .rectRadius = 0.01 * SHK,
                .color = {0, 0},
                .strokeWidth = 0.002 * SHK,
                .strokeColor = kBrown,
                .tap = true,
                .isHitTestable = true},
               {.id = "bg", .image = "trader_locked", .width = 1.05 * wide, .height = 1.05 * high}},
       .soundId = "button_diary",
       .create = [](const Widget& button) { button["bg"]->toBack(); }});
  main::button->init({.id = category.buttonId,
                      .templateId = templateId,
                      .obj = {{.id = "text", .text = category.text}, {.id = "icon", .image = category.icon}},
                      .action = [screenId, id = category.id] {
                        // The screen is looked up at the tap, as the button is defined before
                        // there is one.
                        Screen& screen = *screens().screen(screenId);
                        screen.remember("categoryId", id);
                        screen.update(Value::record({{"isScrollTop", true}}));
                      }});
  return {.id = category.id,
          .button = category.buttonId,
          .x = columnX(),
          .y = top() + high / 2 + place * 1.12 * high};
}

void showCategory(const Screen& screen, Key id) {
  const bool isShown = Key(screen("categoryId")) == id;
  screen[id]["bg"]->isVisible = isShown;
  for (const Key part : {Key("text"), Key("icon")})
    screen[id][part].setFillColor(isShown ? Paint("beige") : kBrown);
}

Widget createLevelRow(const Widget& parent, const Workshop& workshop, double wide) {
  const Widget row =
      obj::create({.id = "levels", .parent = parent, .group = true, .anchorChildren = Choice::no});
  // For a width of 360 and three levels each share is 120, with the segments' middles at -120, 0
  // and 120. The names from segmentOf let a caller colour single segments later.
  const double each = wide / workshop.getLevelMax();
  for (int level = 1; level <= workshop.getLevelMax(); ++level)
    obj::create({.id = segmentOf(level),
                 .parent = row,
                 .width = each - 0.008 * SHK,
                 .height = 0.022 * SHK,
                 .x = (level - 0.5) * each - wide / 2,
                 .color = kBrown,
                 .strokeWidth = 0.003 * SHK,
                 .strokeColor = "beige_black"});
  return row;
}

std::string getLevelText(int level) {
  return caption(tr("workshop"), tr("level")) + " " + std::to_string(level);
}

std::string getResearchText(const Workshop& laboratory) {
  return std::to_string(laboratory.getLevel()) + "/" + std::to_string(laboratory.getLevelMax());
}

}  // namespace vastel::work_room
