/*
 * Shows the seasonal events on the map: a plate for each of two seasons, which can be folded away
 * to a small tab, and a ring for a third event. Each update reads the season's state into a
 * Standing and sets the glow, time, bar and text from it. What must last between updates, such as
 * whether a plate is folded, is remembered on the button itself. The placing is left to the
 * caller, who goes from widget to widget with the position that placeSeasonWidget returns.
 */
#include "screens/hud/season_widget.h"

#include "base/text.h"
#include "engine/transition.h"
#include "rules/season/season_event.h"
#include "screens/hud/navigator.h"

namespace vastel {

using namespace hud;

namespace {

double plateWidth() { return 0.175 * SWK; }
// The plate keeps a 512 to 160 shape and the tab a 96 to 160 one. For a plate of 0.175 SWK that
// makes a height of about 0.055 and a tab of about 0.033 SWK.
double plateHeight() { return plateWidth() * 160 / 512; }
double tabWidth() { return plateHeight() * 96 / 160; }

// What sets one season's plate apart. The texture, effect, ratio, glow, turnTime and tint all
// belong to the light behind it; turnTime is the length of one round in milliseconds.
struct Plate {
  Key id, button;
  const char *texture, *effect;
  double ratio, glow, turnTime;
  const char* tint;
  Key bar, barBg, icon;
};
// seasonOf relies on there being two entries in this order.
const Plate seasons[] = {
    {"halloween", "warning_v2_halloween", "image/texture/fire.jpg", "composite.custom.fire", 1, 1, 2000,
     "halloween_orange", "soul_load", "soul_load_bg", "icon_halloween_notification"},
    {"new_year", "warning_v2_new_year", "image/texture/snow_texture3.png", "composite.custom.snow", 0.5, 0.7,
     5000, "cyan", "ny_progress", "ny_progress_bg", "icon_new_year_notification"},
};

// Tests for the second season and takes the first for anything else, so another entry in the table
// would need a change here.
const Plate& seasonOf(const Widget& button) {
  return button("seasonId") == Value(seasons[1].id) ? seasons[1] : seasons[0];
}

// How far the survivor is in the season.
struct Standing {
  // A season without a description counts as new: the share stays 0 and the time is the one from
  // getTimeFromObj, or empty.
  explicit Standing(Key id) {
    const Season season = main::seasonEvent->getSeason(id);
    timeLeft = season.getTimeFromObj().value_or("");
    const std::optional<SeasonDescription> about = season.getDescription();
    if (!about) return;
    isNew = false;
    // Gifts to be taken and gifts to be chosen from both count as a reward.
    isReward = !about->giftDataList.empty() || !about->choiceGiftDataList.empty();
    isTop = about->isLevelMax;
    // A waiting reward or the highest level fills the bar whatever the progress within the level.
    share = isReward || isTop ? 1 : season.getLevelProgress();
    // The short end date replaces the earlier text; if it is missing, that text stays.
    timeLeft = about->dateEndShortText.value_or(timeLeft);
  }
  bool isReward = false, isNew = true, isTop = false;
  double share = 0;
  std::string timeLeft;
};

// The order of the tests matters: a new season shows its label before anything else, and a reward
// comes before the percentage. The halloween bar carries no number. Parts of a percent are cut
// off, so 0.998 still reads 99%.
std::string progressText(const Plate& season, const Standing& now) {
  const bool isBarOnly = season.id == Key("halloween");
  if (now.isNew) return tr("seasonalEvent");
  if (now.isReward) return tr("rewardAwailable");
  if (isBarOnly) return "";
  return std::to_string(static_cast<int>(now.share * 100)) + "%";
}

void showTime(const Widget& button, const Standing& now) {
  const std::string& left = now.timeLeft;
  const Widget text = button["timeText"], icon = button["timeIcon"], title = button["title"];
  text->isVisible = icon->isVisible = !left.empty();
  // With no time to show, the title moves down into part of the free room.
  title->y = (left.empty() ? -0.1 : -0.25) * plateHeight();
  text.setText(left);
  // The text has to be set before this, as its width is measured here. The icon and the text are
  // centred as a pair under the title: widths of 10 and 28 with a gap of 2 make 40, so the icon
  // begins 20 left of the middle and the text ends 20 right of it.
  const double gap = 0.004 * SWK, middle = title->x, whole = icon.getWidth() + gap + text.getWidth();
  icon.position({.left = middle - whole / 2});
  text.position({.right = middle + whole / 2});
}

void showGlow(const Widget& button, const Plate& season, bool isOn) {
  const Widget glow = button["bgLight"];
  const std::string tag = "notification_animation_" + season.id.text();
  // Leaves a glow that is already as wanted alone; updates come often and would otherwise set it
  // back to the start each time.
  if (glow->isVisible == isOn && button("isGlowing") == Value(isOn)) return;
  button.remember("isGlowing", isOn);
  glow->isVisible = isOn;
  // The tag contains the season's id, so the other plate's glow goes on. The old round has to end
  // before progress is reset, or it would overwrite the 0.
  engine::cancelTransitions(tag);
  glow.setFilterValue("progress", 0);
  if (isOn)
    engine::transit(*glow.display(), {{std::string("progress"), 1}},
                    {.time = season.turnTime, .iterations = 0, .tag = tag});
}

void turnTab(const Widget& button, bool isHidden, bool isReward) {
  const Widget tab = button["hide"], plain = tab["arrow1"], marked = tab["arrow2"];
  // Folded, the tab's left edge lies where the plate's left edge was; unfolded, the tab begins at
  // the plate's right edge.
  tab->x = isHidden ? (tabWidth() - plateWidth()) / 2 : (tabWidth() + plateWidth()) / 2;
  plain->rotation = marked->rotation = isHidden ? 0 : 180;
  // The yellow arrow stands in for the plate's own signs while it is folded, and exactly one of
  // the two arrows shows.
  marked->isVisible = isHidden && isReward;
  plain->isVisible = !marked->isVisible;
}

void updateWidget(const Widget& button) {
  const Plate& season = seasonOf(button);
  const Standing now(season.id);
  const bool isHidden = static_cast<bool>(button("isHidden")), isCalling = now.isReward || now.isNew;
  // Remembered before the return below, so it is up to date for a folded plate too.
  button.remember("isReward", now.isReward);
  button["mainGroup"]->isVisible = !isHidden;
  turnTab(button, isHidden, now.isReward);
  showGlow(button, season, isCalling && !isHidden);
  // The tab and the glow are already set. The rest lies in the hidden group and is brought up to
  // date when fold calls this again.
  if (isHidden) return;

  showTime(button, now);
  button["dot"]->isVisible = isCalling;
  // A new season has no progress yet, so its label stands without the bar.
  button["progress"]->isVisible = button["progressBg"]->isVisible = !now.isNew;
  button["progress"].setFilterValue("progress", now.share);
  const Widget text = button["progressText"];
  text.setText(progressText(season, now));
  // Black is for the percentage or reward text on the new year bar; without a bar, and on the
  // halloween one, the text is beige.
  text.setFillColor(now.isNew || season.id == Key("halloween") ? Paint("beige") : Paint("black"));
}

// The tapped button is the tab, and its parent is the plate that holds the state. A plate never
// folded before has no "isHidden" and so folds at the first tap. The navigator is updated because
// the widget's width has changed, which moves what is placed after it.
void fold(const Event& event) {
  const Widget button = event.button().parent();
  button.remember("isHidden", !button("isHidden"));
  updateWidget(button);
  main::interface->update("game_navigator");
}

void defineWidget(const Plate& season) {
  const double width = plateWidth(), height = plateHeight(), barWidth = 0.66 * width;
  const double x = 0.12 * width, barY = 0.27 * height;
  // Puts a widget into the group that updateWidget hides. The tab stays outside, or a folded plate
  // could not be opened again.
  const auto inside = [](WidgetDescriptor d) {
    d.parentId = "mainGroup";
    return d;
  };
  // The tab is a button of its own, built into the plate under the id "hide".
  const Key tab = season.button.text() + "_hide";
  main::button->init(
      {.id = tab,
       .obj =
           {{.image = "notification_bg2", .height = height, .tap = true},
            {.id = "arrow1", .image = "notification_arrow1", .width = 0.6 * tabWidth()},
            {.id = "arrow2", .image = "notification_arrow1", .width = 0.6 * tabWidth(), .color = "yellow"}},
       .action = fold,
       .soundId = "button_interface"});
  main::button->init(
      {.id = season.button,
       .obj = {{.id = "mainGroup", .group = true},
               inside({.id = "bgLight",
                       .width = 1.3 * width,
                       .height = 1.8 * height,
                       .color = Key(season.tint),
                       .alpha = season.glow,
                       .isVisible = Choice::no,
                       .blendMode = "add",
                       .composite = Value::list(
                           {"image/interface/notification/notification_bg_light.jpg", season.texture}),
                       .filter = season.effect,
                       .filterValues = Value::record({{"ratio", season.ratio}, {"distort", 0.05}})}),
               inside({.image = "notification_bg1",
                       .width = width,
                       .action =
                           [button = season.button] {
                             // The plate is looked up at the tap, since it doesn't exist yet when
                             // this is defined. A folded plate doesn't open the season.
                             const Widget plate = main::button->getObj(button);
                             if (!plate("isHidden"))
                               main::seasonEvent->getSeason(seasonOf(plate).id).openUI();
                           },
                       .soundId = "button_interface"}),
               inside({.image = season.icon, .width = 0.62 * height, .x = -0.36 * width}),
               inside({.id = "title",
                       .text = season.id == Key("halloween") ? tr("halloween_ui.name") : tr("new_year"),
                       .x = x,
                       .y = -0.25 * height,
                       .fontSize = 0.024 * SHK,
                       .widthMax = barWidth}),
               inside({.id = "timeIcon",
                       .image = "icon_clock",
                       .width = 0.2 * height,
                       .y = 0.01 * height,
                       .color = season.id == Key("halloween") ? Paint(0.6) : Paint("beige")}),
               inside({.id = "timeText", .text = "", .y = 0.01 * height, .fontSize = 0.021 * SHK}),
               inside({.id = "progressBg",
                       .image = season.barBg,
                       .width = barWidth,
                       .height = 0.26 * height,
                       .x = x,
                       .y = barY}),
               inside({.id = "progress",
                       .image = season.bar,
                       .width = barWidth,
                       .height = 0.26 * height,
                       .x = x,
                       .y = barY,
                       .filter = "filter.wipe",
                       .filterValues = Value::record({{"smoothness", 0.025}})}),
               inside({.id = "progressText",
                       .text = "",
                       .x = x,
                       .y = barY,
                       .fontSize = 0.022 * SHK,
                       .widthMax = barWidth}),
               inside({.id = "dot",
                       .image = "notice_number_3",
                       .width = 0.24 * height,
                       .x = -0.47 * width,
                       .y = -0.4 * height}),
               {.id = "hide", .button = tab}},
       .anchorChildren = Choice::no,
       .update = [](const Widget& button, const Value&) { updateWidget(button); },
       .data = Value::record({{"seasonId", season.id}})});
}

// --- The ring of the emba ---

void updateRing(const Widget& ring, const Value&) {
  // A waiting gift swaps the icon, while the ring shows the level's progress in either case.
  const Season emba = main::seasonEvent->getSeason("emba_event");
  const bool isReward = !emba.getGiftDataList().empty();
  ring["icon1"]->isVisible = !isReward;
  ring["icon2"]->isVisible = isReward;
  ring["progress"].setFilterValue("progress", emba.getLevelProgress());
}

const ScreenModule module("game/season_widget", [] {
  for (const Plate& season : seasons) defineWidget(season);
  const double size = circleSize();
  main::button->init({.id = "warning_emba_event",
                      .obj = {{.image = "procress_notice_bg", .width = size, .tap = true},
                              {.id = "icon1", .image = "warning_emba", .width = 0.7 * size},
                              {.id = "icon2", .image = "warning_disk", .width = 0.7 * size},
                              {.id = "progress",
                               .image = "procress_notice",
                               .width = size,
                               .color = {1, 0.2, 0.2},
                               .filter = "filter.custom.radialWipeCustom"}},
                      .action =
                          [] {
                            // The journey is stopped first, then the event's window opens.
                            stopTravel();
                            main::seasonEvent->getSeason("emba_event").openUI();
                          },
                      .soundId = "button_interface",
                      .update = updateRing});
});

}  // namespace

// Goes by the data that defineWidget gives to a plate; the ring has no "seasonId" and is not
// counted.
bool hud::isSeasonWidget(const Widget& button) { return static_cast<bool>(button("seasonId")); }

// Returns where the next widget may begin: about 0.208 SWK further right for an open plate and
// 0.033 SWK for a folded one. The button's middle is the same in both cases, because turnTab moves
// the tab to the plate's left edge when it is folded.
double hud::placeSeasonWidget(const Widget& button, double left, double y) {
  button->x = left + plateWidth() / 2, button->y = y;
  return left + tabWidth() + (button("isHidden") ? 0 : plateWidth());
}

}  // namespace vastel
