/*
 * Draws the stat fields, the health bar and the sky panel, and keeps them current from one
 * function, updateBar, which runs on an explicit update and on ticks while the game is not paused.
 * Because it runs so often, the last shown values are remembered on the widgets and compared
 * first, so that a fade or wipe starts on a change and not on every pass. Running stat transitions
 * live in the screen's TopBar state. The screen's create step must give the buttons their stateId
 * before the first update reads it.
 */
#include <cmath>
#include <map>

#include "base/registry.h"
#include "base/text.h"
#include "rules/land/weather.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/animation/animation.h"
#include "ui/screen.h"

// "game_top": how the survivor is, what time it is and what the sky does, along the upper edge.
namespace vastel {

namespace {

using engine::Property;

constexpr Key kGlowing[] = {"food", "water", "energy"};
// The scenes of the day change three times more slowly than weather and icons do, 3600 against
// 1200.
constexpr double kWipeTime = 200, kPulseTime = 1000, kWeatherTime = 1200, kPeriodTime = 3600;
constexpr double kWorthTelling = 5;  // smaller changes of a stat rise to no toast

double barHeight() { return 0.07 * SHK; }
double fieldWidth() { return 0.125 * SWK; }
double hpWidth() { return 0.22 * SWK; }
double skyWidth() { return 0.307 * SWK; }
double skyHeight() { return 0.062 * SHK; }

struct TopBar {
  // The glowing stats keep their pulse here and "hp" keeps its wipe. The handle must outlive one
  // update, since the next one cancels it or asks whether it is still active. Access by [] makes
  // an empty entry the first time.
  std::map<Key, engine::Transition> running;  // by stat
};

// --- Health, food, water and energy ---

double shownValue(Key stat) { return std::max(std::ceil(main::character->get(stat).number()), 0.0); }
// A value equal to the maximum is still normal: 100 of 100 stays beige_light, 101 turns to
// state_over.
Paint valueColour(double value, double most) {
  return value > most ? Paint("state_over") : Paint("beige_light");
}

// The fewer are left, the brighter the field glows; energy becomes dangerous earlier.
double glowOf(Key stat, double value) {
  // Food at 10 lacks 0.5 and glows at 0.375. Energy at 10 already lacks 1 and glows at 0.75, and
  // at 5 it lacks 1.5, which gives 1.125 and is cut to 1. Both formulas reach 0 at exactly 20, so
  // the glow begins without a jump.
  constexpr double kDanger = 20, kMost = 0.75;
  if (value > kDanger) return 0;
  const double lack = stat == Key("energy") ? 1 - (value - 10) / 10 : 1 - value / kDanger;
  return std::min(lack * kMost, 1.0);
}

// Handles one of the kGlowing stats. Above zero the glow is set directly from the value; at zero a
// pulse takes over the alpha of the light.
void updateField(const Widget& field, engine::Transition& pulse) {
  const Key stat = field("stateId");
  const Value most = main::calculate->get(stat.text() + "Max");
  // Without a value or a maximum the field keeps its last look.
  if (!main::character->get(stat) || !most) return;
  const double value = shownValue(stat);
  const Widget text = field["text"], light = field["light"];
  text.setText(value);
  text.setFillColor(valueColour(value, most.number()));
  if (value > 0) {
    // The pulse must end before the alpha is set, or it would go on overwriting the steady glow.
    pulse.cancel();
    light->alpha = glowOf(stat, value);
  } else if (!pulse.isActive()) {
    // Reached only when no pulse is active. Starting it anew on every update would throw it back
    // to full alpha each time, and the light would hardly move.
    light->alpha = 1;
    pulse = engine::transit(*light.display(), {{Property::alpha, 0}},
                            {.time = kPulseTime, .easing = engine::Easing::thereAndBack, .iterations = 0});
  }
}

// Text and colour are set on every call, while the bar moves only when the filled share changes:
// 45 of 60 gives a progress of 0.75.
void updateHealth(const Widget& button, engine::Transition& wipe) {
  const Value most = main::calculate->get("hpMax");
  if (!main::character->get("hp") || !most) return;
  const double value = shownValue("hp"), progress = value / most.number();
  const Widget text = button["text"];
  text.setText(value);
  text.setFillColor(valueColour(value, most.number()));
  // The share is compared, not the health itself, so a new maximum alone also moves the bar.
  // Without this return each update would cancel the wipe and begin it again.
  if (button("progressOld") == Value(progress)) return;
  button.remember("progressOld", progress);
  wipe.cancel();
  // Runs from wherever the cancelled wipe left the bar, so quick successive changes do not make it
  // jump.
  wipe =
      engine::transit(*button["bar"].display(), {{std::string("progress"), progress}}, {.time = kWipeTime});
}

void tellChange(const Widget& button, bool isSilent) {
  const Key stat = button("stateId");
  // Rounded up like the number in the field, but not held at zero.
  const double value = std::ceil(main::character->get(stat).number());
  // On the first call there is no valueOld, the value itself stands in for it, and the change is
  // 0.
  const double change = value - button("valueOld").number(value);
  // Stored before the return below, so a silent or small change counts as known and is not told
  // later. Small steps therefore do not add up: 50 to 46 to 42 raises no toast, while 50 to 45 in
  // one step does.
  button.remember("valueOld", value);
  if (isSilent || std::abs(change) < kWorthTelling) return;
  main::animation->run(
      Value::record({{"id", "state_change"}, {"parent", button.asValue()}, {"value", change}}));
}

void explainStat(const Event& event) {
  const Widget button = event.button();
  const Value about = main::character->getStateEffectData(button("stateId"));
  main::interface->explain(button.asValue(), about["title"], about["text"]);
}

// --- The clock and the sky ---

void fadeTo(const Widget& widget, double alpha, double time, std::function<void()> then = {}) {
  // For an empty widget nothing runs, and that includes the follow-up in then.
  if (widget)
    engine::transit(*widget.display(), {{Property::alpha, alpha}},
                    {.time = time, .onComplete = std::move(then)});
}

// Removes both pictures and forgets them. The forgetting matters as much as the removal, because
// updateWeather takes a remembered part as a sign that weather is still on the panel.
void dropWeather(const Widget& panel) {
  for (const Key part : {Key("weatherBg"), Key("weatherIcon")}) {
    Widget(panel(part)).remove();
    panel.remember(part, {});
  }
}

WidgetDescriptor skyPicture(const Value& file) {
  return {.image = file, .width = skyWidth(), .y = -0.01 * SWK};
}
WidgetDescriptor skyIcon(const Value& file) {
  return {.image = file, .width = 0.05 * SHK, .left = 0.012 * SWK - skyWidth() / 2, .blendMode = "add"};
}

void showWeather(const Widget& panel, const Value& weather) {
  const auto add = [&](Key part, WidgetDescriptor d) {
    // Weather without this image leaves the part unset on the panel.
    if (!d.image) return;
    d.parent = panel["weatherGroup"];
    panel.remember(part, obj::create(d).asValue());
  };
  // Has to come first: remembering the new pictures would overwrite the handles by which the old
  // ones are removed.
  dropWeather(panel);
  add("weatherBg", skyPicture(weather["image"]));
  add("weatherIcon", skyIcon(weather["icon"]));
  // Only a background together with an icon may replace the sky of the hour. If either is absent,
  // timeGroup is brought back to full alpha and the alpha of weatherGroup is left as it was.
  const bool isWhole = weather["image"] && weather["icon"];
  fadeTo(panel["timeGroup"], isWhole ? 0 : 1, kWeatherTime);
  if (isWhole) fadeTo(panel["weatherGroup"], 1, kWeatherTime);
}

// Two marks on the panel carry the state. weatherOld names the weather now wanted and is emptied
// as soon as a fade-out begins, while weatherBg and weatherIcon stay until that fade has ended.
// Pictures without a weatherOld therefore mean a fade in progress.
void updateWeather(const Widget& panel) {
  // A clear sky hides nothing: the hour shows.
  const Value now = main::character->get("weather", "id");
  const Value id = now && main::weather->get(now, "isClearSky") ? Value() : now;
  if (!id && (panel("weatherBg") || panel("weatherIcon"))) {
    if (!panel("weatherOld")) return;  // it fades already
    panel.remember("weatherOld", {});
    fadeTo(panel["weatherGroup"], 0, kWeatherTime, [panel] {
      // Weather may return during the fade. Then weatherOld is set again and the pictures on the
      // panel are the new ones, which must stay.
      if (!panel("weatherOld")) dropWeather(panel);
    });
    fadeTo(panel["timeGroup"], 1, kWeatherTime);
  } else if (id && panel("weatherOld") != id) {
    // Noted before showing, so the next tick finds the same id and does not rebuild the pictures.
    panel.remember("weatherOld", id);
    showWeather(panel, main::weather->get(id));
  }
}

void updatePeriod(const Widget& panel, const Value& period) {
  // The fades below last far longer than the gap between updates, so they may start only when the
  // period changes.
  if (panel("dayPeriodOld") == period) return;
  panel.remember("dayPeriodOld", period);
  const Widget sky = panel["timeGroup"];
  // The day scene is not in the list, for it lies beneath at full alpha. Any period other than
  // these three fades them all to 0 and lets it show through.
  for (const Key other : {Key("sunrise"), Key("night"), Key("sunset")})
    fadeTo(sky[other], period == Value(other) ? 1 : 0, kPeriodTime);
  const bool isNight = period == Value("night");
  // Sunrise and sunset keep the day icon; only night swaps it.
  fadeTo(sky["dayIcon"], isNight ? 0 : 1, kWeatherTime);
  fadeTo(sky["nightIcon"], isNight ? 1 : 0, kWeatherTime);
}

void updateSky(const Widget& panel) {
  const Value date = main::calculate->get("dateText");
  panel["text"].setText(date["clockText"]);
  updateWeather(panel);
  // Clock and period come from the same date record, so the two agree within one update.
  updatePeriod(panel, date["dayPeriod"]);
}

void explainSky(const Event& event) {
  const Value date = main::calculate->get("dateText");
  const Value& month = strings.get("monthList", date["month"]);
  const std::string today = tr("fullDate", {{"day", date["day2"]}, {"month", month}, {"year", date["year"]}});
  main::interface->explain(event.button().asValue(), today, main::character->getWeatherData()["text"]);
}

void fillSky(const Widget& panel) {
  const auto add = [](const Widget& group, Key id, WidgetDescriptor d, double alpha) {
    d.id = id, d.parent = group, d.alpha = alpha;
    obj::create(d);
  };
  const Widget sky = panel["timeGroup"];
  const std::string scenes = "image/interface/weather/", icons = "image/interface/icon_weather/";
  // Added first so that the other scenes cover it. The ids given here are the ones updatePeriod
  // looks up, so both must change together.
  add(sky, "dayTime", skyPicture(scenes + "day.png"), 1);
  for (const Key period : {Key("sunrise"), Key("night"), Key("sunset")})
    add(sky, period, skyPicture(scenes + period.text() + ".png"), 0);
  add(sky, "dayIcon", skyIcon(icons + "day.png"), 1);
  add(sky, "nightIcon", skyIcon(icons + "night.png"), 0);
}

// --- The bar ---

void defineButtons() {
  const double width = fieldWidth(), height = 0.052 * SHK, icon = 0.055 * SHK;
  // The shared build of the three glowing fields. Its icon has no image, which each button below
  // supplies under the same id.
  main::button->initTemplate(
      {.id = "character_state",
       .obj = {{.id = "field", .image = "game_stat_field", .width = width, .height = height, .tap = true},
               {.id = "light",
                .image = "game_ability_light",
                .width = width,
                .height = height,
                .color = "battle_blood",
                .alpha = 0.6,
                .blendMode = "add"},
               {.id = "text",
                .text = "",
                .right = 0.42 * width,
                .color = "beige_light",
                .fontSize = 0.042 * SHK,
                .widthMax = 0.6 * width},
               {.id = "icon", .width = icon, .left = 0.04 * width - width / 2}},
       .action = explainStat,
       .soundId = "button_interface"});
  for (const Key stat : kGlowing)
    main::button->init({.id = "state_" + stat.text(),
                        .templateId = "character_state",
                        .obj = {{.id = "icon", .image = stat.text() + "_icon2"}}});

  // The bar gives up 0.8 of an icon on the left and moves right by half of that. Its right end
  // thus stays flush with the button, and the icon overlaps its left end by a fifth of an icon.
  const double bar = hpWidth() - 0.8 * icon, barX = 0.4 * icon;
  main::button->init({.id = "state_hp",
                      .obj = {{.image = "hp0", .width = bar, .height = height, .x = barX, .tap = true},
                              {.id = "bar",
                               .image = "hp1",
                               .width = bar,
                               .height = height,
                               .x = barX,
                               .filter = "filter.wipe",
                               .filterValues = Value::record({{"smoothness", 0.025}, {"progress", 1}})},
                              {.id = "text",
                               .text = "",
                               .right = barX + 0.44 * bar,
                               .color = "beige_light",
                               .fontSize = 0.042 * SHK},
                              {.id = "icon", .image = "hp_icon2", .width = icon, .left = -hpWidth() / 2}},
                      .action = explainStat,
                      .soundId = "button_interface"});
  // Within the window weatherGroup follows timeGroup and so lies above it. Both start empty:
  // fillSky fills the first on creation, showWeather the second when weather comes. The nearly
  // transparent plate spans the panel and takes the tap.
  main::button->init(
      {.id = "weather_panel",
       .obj = {{.id = "window", .container = true, .width = 0.985 * skyWidth(), .height = 0.93 * skyHeight()},
               {.id = "timeGroup", .parentId = "window", .group = true},
               {.id = "weatherGroup", .parentId = "window", .group = true},
               {.width = 0.42 * skyWidth(),
                .height = skyHeight(),
                .right = skyWidth() / 2,
                .color = "black",
                .alpha = 0.35},
               {.width = 0.6 * skyWidth(),
                .height = skyHeight(),
                .right = skyWidth() / 2,
                .gradient = {{0, 0, 0, 0}, {0, 0, 0, 0.8}, engine::Direction::right}},
               {.image = "rest_frame", .width = skyWidth(), .height = skyHeight(), .color = 0.8},
               {.width = skyWidth(), .height = skyHeight(), .alpha = 0.01, .tap = true},
               {.id = "text",
                .text = "00:00",
                .left = 0.055 * SWK,
                .color = "beige_light",
                .alpha = 0.8,
                .fontSize = 0.045 * SHK},
               {.image = "icon_clock",
                .width = 0.045 * SHK,
                .right = 0.05 * SWK,
                .color = "beige_light",
                .alpha = 0.8}},
       .action = explainSky,
       .soundId = "button_interface",
       .create = fillSky});
}

void updateBar(Screen& bar, const Parameters& parameters) {
  auto& running = bar.state<TopBar>().running;
  for (const Key stat : kGlowing) updateField(bar[stat], running[stat]);
  updateHealth(bar["hp"], running["hp"]);
  updateSky(bar["weather"]);
  // Returning before tellChange leaves valueOld untouched, so unseen changes gather: 60 falling to
  // 52 unseen is told as -8 at the next seen update.
  if (parameters["isUnseen"]) return;  // what has changed is told when he can see it
  for (const Key stat : kNeeds) tellChange(bar[stat], static_cast<bool>(parameters["notAnimation"]));
}

WidgetDescriptor divider(double x, double y) {
  return {.image = "divider_vertical", .height = 0.85 * barHeight(), .x = x, .y = y, .color = "black"};
}

const ScreenModule module("game/top", [] {
  defineButtons();
  const double y = (barHeight() - SH) / 2, gap = 0.014 * SWK, left = gap - SWK / 2;
  // With SW and SWK at 1000 the gap is 14 and health ends at -266. The divider stands at -252,
  // food begins at -238, and the step is 132. Energy ends at 151, the second divider is at 165,
  // and the sky begins at 179, so each divider has one gap on both sides.
  const double first = left + hpWidth() + 2 * gap, step = fieldWidth() + gap / 2;
  const double second = first + 3 * step - gap / 2 + gap;
  screens().init(
      {.id = "game_top",
       .layer = "ui_panel",
       .isOpen = true,
       .alpha = 0,
       .stays = true,
       .obj =
           {{.width = SW, .height = barHeight(), .y = y, .color = 0.75, .texture = "top_bg", .block = true},
            {.id = "hp", .button = "state_hp", .y = y, .left = left},
            {.id = "food", .button = "state_food", .y = y, .left = first},
            {.id = "water", .button = "state_water", .y = y, .left = first + step},
            {.id = "energy", .button = "state_energy", .y = y, .left = first + 2 * step},
            {.id = "weather", .button = "weather_panel", .y = y, .right = SWK / 2 - gap},
            divider(first - gap, y),
            divider(second, y)},
       .takes = {"notAnimation", "isUnseen"},
       .create =
           [](Screen& bar) {
             // updateField, tellChange and explainStat serve several buttons and learn their stat
             // from this mark alone.
             for (const Key stat : kNeeds) bar[stat].remember("stateId", stat);
           },
       .update = updateBar,
       .updateTick =
           [](Screen& bar) {
             // A pause stops only the ticks; an explicit update still goes through. Ticks pass no
             // parameters, so they do tell changes.
             if (!main::game->checkPause()) updateBar(bar, {});
           }});
});

}  // namespace

}  // namespace vastel
