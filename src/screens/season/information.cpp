/*
 * Turns a table of seasons into pairs of linked pages. For each row the module function registers
 * the buttons and then both pages; `turn` moves between the two, and `finish` closes the second
 * and may start a story. Whether a page was opened just to be read is remembered on its own
 * screen, so `turn` has to hand it on, and both functions read it before they close anything. The
 * button actions and the clock keep references into the table, which lives as long as the program.
 */
#include "base/text.h"
#include "rules/craft/craft.h"
#include "screens/season/frame.h"

// Two pages that explain a season: "easter_info", "halloween_info" and "new_year_info", each with its "…_2".
// The last button of a feast begins its story, unless the pages were opened {isOnlyClose}.
namespace vastel {

namespace {

using namespace season_frame;

struct Tip {
  const char* text;
  const char* picture;
};
struct Page {
  Key id;
  const char* picture;
  std::vector<Tip> tips;
};
struct Leaflet {
  Key seasonId;
  Key prologue;  // without one he may turn back, and leave as he likes
  // Keys for tr. `subtitle` may be null, as for Easter; where it is given it becomes the large
  // line and `title` the small one above it.
  const char *title, *subtitle;
  const char* mask;
  Key plate, colour;
  Page first, second;

  // Named after the first page for both pages: the closing button on `halloween_info_2` is
  // `halloween_info_close`.
  Key button(const char* name) const { return Value(Value(first.id).str() + "_" + name); }
};

// Where a page has four tips, the last tip of the first page opens the second page again. The new
// year borrows three Halloween texts, so changing those changes both seasons.
const Leaflet kLeaflets[] = {
    {.seasonId = "easter",
     .title = "easterTitle",
     .mask = "easter_mask",
     .plate = "button4",
     .colour = "trader_red",
     .first = {"easter_info",
               "easter_bg_1",
               {{"easterTips.1", "easter_tip1"},
                {"easterTips.2", "easter_tip2"},
                {"easterTips.3", "easter_tip3"}}},
     .second = {"easter_info_2",
                "easter_bg_2",
                {{"easterTips.4", "easter_tip4"},
                 {"easterTips.5", "easter_tip5"},
                 {"easterTips.6", "easter_tip6"}}}},
    {.seasonId = "halloween",
     .prologue = "halloween_reaper",
     .title = "seasonalEvent",
     .subtitle = "halloween_ui.name",
     .mask = "halloween_info_mask",
     .plate = "halloween_button1",
     .colour = "halloween_orange2",
     .first = {"halloween_info",
               "halloween_info_bg_1",
               {{"halloweenTips.1", "season_calendar"},
                {"halloweenTips.2", "grim_reaper"},
                {"halloweenTips.3", "shield_contract"},
                {"halloweenTips.4", "image/items/halloween_coin.png"}}},
     .second = {"halloween_info_2",
                "halloween_info_bg_2",
                {{"halloweenTips.4", "image/items/halloween_coin.png"},
                 {"halloweenTips.5", "cauldron2"},
                 {"halloweenTips.6", "season_artefact"},
                 {"halloweenTips.7", "season_hourglass"}}}},
    {.seasonId = "new_year",
     .prologue = "new_year_prologue",
     .title = "seasonalEvent",
     .subtitle = "new_year",
     .mask = "image/interface/seasonal/new_year/new_year_info_mask.jpg",
     .plate = "button4",
     .colour = "new_year_gold",
     .first = {"new_year_info",
               "image/interface/seasonal/new_year/new_year_info1.jpg",
               {{"halloweenTips.1", "season_calendar"},
                {"newYearTips.1", "image/interface/seasonal/new_year/father_frost1.png"},
                {"newYearTips.2", "new_year_tree"},
                {"newYearTips.3", "ny_balls"}}},
     .second = {"new_year_info_2",
                "image/interface/seasonal/new_year/new_year_info2.jpg",
                {{"newYearTips.3", "ny_balls"},
                 {"newYearTips.4", "ny_cookie"},
                 {"halloweenTips.6", "season_artefact"},
                 {"halloweenTips.7", "season_hourglass"}}}}};

Value isOnlyClose(Key pageId) { return (*screens().screen(pageId))("isOnlyClose"); }

void turn(Key from, Key to) {
  const Value parameters = Value::record({{"isOnlyClose", isOnlyClose(from)}});
  main::interface->close(from);
  main::interface->open(to, parameters);
}

void finish(const Leaflet& leaflet) {
  // Read before closing, while the page's screen is still there to ask.
  const bool isRead = isOnlyClose(leaflet.second.id) || leaflet.prologue.isNone();
  main::interface->close(leaflet.second.id);
  // The page is closed before this test, so it goes away even when no story follows, as when the
  // season is no longer there.
  if (isRead || !seasonOf(leaflet.seasonId)) return;
  const Value story =
      Value::record({{"id", leaflet.prologue}, {"seasonEventId", leaflet.seasonId}, {"notArea", true}});
  main::craft->run({.event = Value::record({{"runRandomEvent", story}})});
}

// --- How it is built ---

void addTips(WidgetList& widgets, const std::vector<Tip>& tips) {
  // The tips share a width of 1.44 * SHK, and x starts half a step in from its left end. Four tips
  // give a step of 0.36 and middles at -0.54, -0.18, 0.18 and 0.54; three give 0.48 and middles at
  // -0.48, 0 and 0.48. An empty list draws nothing, as the loop is not entered.
  const double u = SHK, step = 1.44 * u / static_cast<double>(tips.size());
  double x = step / 2 - 0.72 * u;
  for (const Tip& tip : tips) {
    widgets.push_back({.width = step - 0.02 * u,
                       .height = 0.32 * u,
                       .rectRadius = 0.015 * u,
                       .x = x,
                       .y = 0.125 * u,
                       .color = "black",
                       .alpha = 0.62});
    widgets.push_back({.image = tip.picture, .height = 0.23 * u, .x = x, .y = -0.135 * u});
    // The text is 0.03 * SHK narrower than the plate, which leaves a margin of 0.015 on each side.
    widgets.push_back({.text = tr(tip.text),
                       .width = step - 0.05 * u,
                       .x = x,
                       .y = 0.13 * u,
                       .color = "beige",
                       .fontSize = 0.034 * u,
                       .heightMax = 0.285 * u});
    x += step;
  }
}

void definePage(const Leaflet& leaflet, const Page& page, const WidgetList& buttons) {
  const double u = SHK;
  WidgetList widgets = {
      {.id = "panel",
       .width = 1.6 * u,
       .height = 0.84 * u,
       .y = -0.06 * u,
       .color = "white",
       .composite = Value::list({page.picture, leaflet.mask}),
       .filter = "composite.custom.mask",
       .block = true},
      {.emText = tr(leaflet.subtitle ? leaflet.subtitle : leaflet.title),
       .y = (leaflet.subtitle ? -0.33 : -0.36) * u,
       .color = leaflet.colour,
       .fontSize = 0.085 * u,
       .widthMax = 1.3 * u},
      {.id = "timeBg", .width = 1.4 * SW, .height = 0.06 * u, .y = 0.47 * u, .color = "black", .alpha = 0.9},
      {.id = "timeLeft", .text = "", .y = 0.47 * u, .color = "white", .alpha = 0.6, .fontSize = 0.036 * u}};
  if (leaflet.subtitle)
    widgets.push_back({.emText = tr(leaflet.title), .y = -0.405 * u, .color = "beige", .fontSize = 0.04 * u});
  addTips(widgets, page.tips);
  append(widgets, buttons);

  // Keeps a reference to the leaflet and runs long after this function has returned, so `leaflet`
  // must be an element of the static table and not a passing copy.
  const auto showTime = [&leaflet](Screen& screen) {
    // A season with no end text gives an empty string, which also hides the dark band behind it.
    const std::string left = viewOf(seasonOf(leaflet.seasonId)).dateEndText.value_or("");
    screen["timeLeft"].setText(left);
    screen["timeBg"]->isVisible = !left.empty();
  };
  ScreenDefinition screen = window(page.id, leaflet.seasonId, "ui_top", std::move(widgets));
  // Without a prologue the page may be closed by its background or by going back; with one,
  // neither is allowed, and the player has to go through to the last button.
  screen.closeBg = leaflet.prologue.isNone();
  screen.notBackClose = !screen.closeBg;
  screen.create = [id = page.id](Screen& built) {
    if (built.definition.closeBg) built.closeAction = [id] { main::interface->close(id); };
  };
  screen.takes = {"isOnlyClose"};
  // The parameter is kept on the screen because `turn` and `finish` ask for it later. The time is
  // shown at once rather than at the next tick.
  screen.updateAfterOpen = [showTime](Screen& opened, const Parameters& parameters) {
    opened.remember("isOnlyClose", parameters["isOnlyClose"]);
    showTime(opened);
  };
  screen.updateTick100 = showTime;
  screens().init(std::move(screen));
}

void defineLeaflet(const Leaflet& leaflet) {
  const double u = SHK, y = 0.37 * u;
  main::button->init({.id = leaflet.button("next"),
                      .obj = labelled(leaflet.plate, tr("whatsNext"), 0.42 * u, 0.095 * u),
                      .action = [&leaflet] { turn(leaflet.first.id, leaflet.second.id); }});
  main::button->init({.id = leaflet.button("close"),
                      .obj = labelled(leaflet.plate, tr("understand"), 0.42 * u, 0.095 * u),
                      .action = [&leaflet] { finish(leaflet); }});
  WidgetList last = {{.button = leaflet.button("close"), .y = y}};
  if (leaflet.prologue.isNone()) {
    WidgetList back = labelled(leaflet.plate, "", 0.15 * u, 0.095 * u);
    back.push_back({.image = "icon_back", .width = 0.05 * u, .flipX = true});
    main::button->init({.id = leaflet.button("prev"),
                        .obj = back,
                        .action = [&leaflet] { turn(leaflet.second.id, leaflet.first.id); },
                        .soundId = "button_diary"});
    // The closing button reaches 0.21 * SHK to the left and this one is 0.15 wide, so a gap of
    // 0.025 stays between them.
    last.push_back({.button = leaflet.button("prev"), .x = -0.31 * u, .y = y});
  }
  definePage(leaflet, leaflet.first, {{.button = leaflet.button("next"), .y = y}});
  definePage(leaflet, leaflet.second, last);
}

const ScreenModule module("season/information", [] {
  for (const Leaflet& leaflet : kLeaflets) defineLeaflet(leaflet);
});

}  // namespace

}  // namespace vastel
