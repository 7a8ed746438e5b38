/*
 * Registers three windows that share one layout: a text column on a dark shade at the left, a
 * figure at the right and one button on the lower edge. The Halloween pages are separate screens,
 * and `leaveFor` closes one before opening the next, ending at "halloween_info". The New Year has
 * a single screen whose button calls `nextView`, which swaps groups in place and then leaves for
 * "new_year_info". The helpers at the top only build descriptors; `page` registers the button and
 * wraps the list into a window.
 */
#include "base/text.h"
#include "screens/season/frame.h"

// For those who kept a feast in an earlier year: what has changed since. "halloween_old_info" with its second
// page, and "new_year_old_info" with two views; both lead on to the feast's own pages.
namespace vastel {

namespace {

using namespace season_frame;

constexpr Key kNewYear = "new_year_old_info";

// The other measures derive from this one, so changing it scales the whole panel with its text.
double height() { return 0.7 * SHK; }
double width() { return 1.83 * height(); }
// The column reaches from -0.43 to 0.25 of the panel's width, which leaves the right side to the
// large figure.
double columnX() { return -0.09 * width(); }
double columnWidth() { return 0.68 * width(); }

// Places and sizes on the panel are shares of its width and height.
WidgetDescriptor picture(const Value& image, double x, double y, double tall) {
  // Shares are counted from the panel's centre, so 0.5 is an edge: an x of -0.51 puts the middle
  // of a picture just past the left one.
  return {.image = image, .height = tall * height(), .x = x * width(), .y = y * height()};
}

WidgetDescriptor line(Key id, const std::string& text, double y, double size, Paint colour = "beige") {
  return {.id = id,
          .emText = text,
          .x = columnX(),
          .y = y * height(),
          .color = colour,
          .fontSize = size * height(),
          .widthMax = columnWidth()};
}

// The text begins 0.09 of the height inside the column's left edge. That leaves room for the
// number `addNews` centres at 0.035.
WidgetDescriptor paragraph(Key parentId, const std::string& text, double y, double tall) {
  return {.parentId = parentId,
          .text = text,
          .width = columnWidth() - 0.1 * height(),
          .x = columnX() + 0.04 * height(),
          .y = y * height(),
          .color = "beige",
          .fontSize = 0.05 * height(),
          .align = "left",
          .heightMax = tall * height()};
}

// A title, a subtitle and three numbered points, in the group "points".
void addNews(WidgetList& widgets, const std::string& tips, Paint colour) {
  // The texts are numbered from 1: the title, the subtitle, then points 1 to 3 as tips 3 to 5.
  const auto tip = [&](int number) { return tr(tips + "." + std::to_string(number)); };
  widgets.push_back(line("title", tip(1), -0.38, 0.095, colour));
  widgets.push_back(line("subtitle", tip(2), -0.265, 0.058));
  // One group holds the points so that `nextView` can hide them together.
  widgets.push_back({.id = "points", .group = true});
  for (int point = 1; point <= 3; ++point) {
    // The points stand at -0.1, 0.08 and 0.26. Their step of 0.18 is a little more than the 0.17
    // allowed to a text, which keeps neighbours apart.
    const double y = 0.18 * point - 0.28;
    widgets.push_back({.parentId = "points",
                       .emText = std::to_string(point) + ".",
                       .x = columnX() - columnWidth() / 2 + 0.035 * height(),
                       .y = y * height(),
                       .color = colour,
                       .fontSize = 0.08 * height()});
    widgets.push_back(paragraph("points", tip(point + 2), y, 0.17));
  }
}

// Covers the panel from -0.46 to 0.4 of its height. It must come after the background and before
// the texts in a list, or it would dim the wrong things.
WidgetDescriptor shade() {
  return {.width = columnWidth() + 0.04 * height(),
          .height = 0.86 * height(),
          .rectRadius = 0.02 * height(),
          .x = columnX(),
          .y = -0.03 * height(),
          .color = "black",
          .alpha = 0.5};
}

struct Onward {
  Key id, plate;
  std::string text;
  Handler action;
};
ScreenDefinition page(Key id, Key seasonId, WidgetList widgets, const Onward& onward) {
  // The button is registered under its id first; the list then refers to it by that id alone.
  main::button->init({.id = onward.id,
                      .obj = labelled(onward.plate, onward.text, 0.42 * SHK, 0.095 * SHK),
                      .action = onward.action});
  widgets.push_back({.button = onward.id, .y = height() / 2});
  ScreenDefinition screen = window(id, seasonId, "ui_top", std::move(widgets));
  screen.notBackClose = true;
  return screen;
}

void leaveFor(Key to, Key from) {
  main::interface->close(from);
  main::interface->open(to);
}

// --- Halloween ---

WidgetList graveyard() {
  return {{.width = width(),
           .height = height(),
           .color = "white",
           .composite = Value::list({"background2", "shop_link_bg_mask"}),
           .filter = "composite.custom.mask"},
          shade(),
          picture("grim_reaper", 0.42, 0, 0.92)};
}

// Runs after the second page has opened, because the helpers are read from the season and hung on
// the screen's own group.
void showMinions(Screen& screen) {
  const std::vector<SeasonDailyData> minions = seasonOf("halloween").getDailyDataList();
  const double step = 0.27 * height();
  // Centres the row on the column: with four helpers the first stands one and a half steps to the
  // left of its middle.
  double x = columnX() - (static_cast<double>(minions.size()) - 1) / 2 * step;
  for (const SeasonDailyData& minion : minions) {
    const Key id = Value("halloween_old_info_" + Value(minion.id).str());
    // A repeated update finds the buttons by id and leaves them alone. The step below is taken
    // either way, so a newly made one still gets its own place.
    if (!main::button->getObj(id))
      main::button->create({.id = id,
                            .templateId = "halloween_old_info_minion",
                            .parent = screen.group,
                            .obj = {{.id = "shadow", .image = minion.entry["shadowImage"]}},
                            .x = x,
                            .y = -0.11 * height()});
    x += step;
  }
}

void defineHalloween() {
  WidgetList first = graveyard();
  addNews(first, "halloweenOldTips", "halloween_orange2");
  first.insert(first.end(),
               {picture("image/interface/seasonal/halloween/shield_contract.png", 0.33, 0.38, 0.26),
                picture("image/interface/notification/icon_halloween.png", -0.51, -0.44, 0.24),
                picture("image/items/halloween_soul.png", -0.48, 0.3, 0.16),
                picture("image/items/halloween_soul.png", -0.43, 0.45, 0.2),
                picture("image/items/halloween_coin.png", 0.44, 0.44, 0.18)});
  screens().init(page("halloween_old_info", "halloween", first,
                      {"halloween_old_info_next", "halloween_button1", tr("whatsNext"),
                       [] { leaveFor("halloween_old_info_2", "halloween_old_info"); }}));

  // A black shape before a blue glow. The picture of "shadow" is missing here, since `showMinions`
  // supplies it for each helper through the same id.
  main::button->initTemplate(
      {.id = "halloween_old_info_minion",
       .obj = {{.image = "star1", .width = 0.95 * height(), .color = "halloween_blue", .blendMode = "add"},
               {.id = "shadow", .height = 0.22 * height(), .color = "black"}}});
  WidgetList second = graveyard();
  // Goes on with tips 6 to 8. The paragraph sits low, at 0.21, to leave the middle to the row of
  // helpers at -0.11.
  second.insert(second.end(), {line("title", tr("halloweenOldTips.6"), -0.385, 0.095, "halloween_orange2"),
                               line("subtitle", tr("halloweenOldTips.7"), -0.29, 0.058),
                               paragraph({}, tr("halloweenOldTips.8"), 0.21, 0.3),
                               picture("image/items/fear.png", -0.47, 0.4, 0.24),
                               picture("image/items/fear.png", 0.33, 0.4, 0.2)});
  ScreenDefinition minions = page("halloween_old_info_2", "halloween", second,
                                  {"halloween_old_info_close", "halloween_button1", tr("understand"),
                                   [] { leaveFor("halloween_info", "halloween_old_info_2"); }});
  minions.updateAfterOpen = showMinions;
  screens().init(std::move(minions));
}

// --- The New Year ---

void nextView() {
  // With nothing remembered the view counts as 1. The first press makes it 2 and swaps the points
  // for the paragraphs; the second makes it 3 and leaves. The subtitle is shared by both views, so
  // its text is replaced, not hidden.
  Screen& screen = *screens().screen(kNewYear);
  const int view = screen("viewNum").whole(1) + 1;
  screen.remember("viewNum", view);
  if (view > 2) return leaveFor("new_year_info", kNewYear);
  screen["title"]->isVisible = screen["points"]->isVisible = false;
  screen["paragraphs"]->isVisible = true;
  screen["subtitle"].setText(tr("newYearOldTips.6"));
}

void defineNewYear() {
  WidgetList widgets = {
      {.image = "ny_background1", .width = width(), .height = height(), .rectRadius = 0.05 * height()},
      shade(),
      picture("image/interface/seasonal/new_year/father_frost1.png", 0.39, 0, 0.95)};
  addNews(widgets, "newYearOldTips", "new_year_gold");
  // The second view is built along with the first but starts hidden, until `nextView` shows the
  // group.
  widgets.insert(widgets.end(), {{.id = "paragraphs", .group = true, .isVisible = Choice::no},
                                 paragraph("paragraphs", tr("newYearOldTips.7"), -0.06, 0.26),
                                 paragraph("paragraphs", tr("newYearOldTips.8"), 0.21, 0.26),
                                 picture("icon_new_year_notification", -0.51, -0.44, 0.24),
                                 picture("image/items/joy.png", -0.47, 0.42, 0.22),
                                 picture("image/items/ny_cookie.png", 0.27, 0.44, 0.2),
                                 picture("image/shop/new_year/cookies2.png", 0.48, 0.44, 0.22)});
  screens().init(page(kNewYear, "new_year", widgets,
                      {"new_year_old_info_next", "shop_button1", tr("whatsNext"), nextView}));
}

const ScreenModule module("season/old_information", [] {
  defineHalloween();
  defineNewYear();
});

}  // namespace

}  // namespace vastel
