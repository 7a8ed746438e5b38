/*
 * Splits a gain of experience into one stretch per level, schedules them one after another on a
 * freshly built bar, and clears the bar away at the end. Course works out the stretches and their
 * times, addExperience sets the timers, and play moves two wipes and the gained number within a
 * stretch. The timers belong to the bar and carry copies of what they need. The bar is registered
 * as exp_add, and a running one is stopped before the new one takes that name.
 */
#include <algorithm>
#include <cmath>

#include "base/converter.h"
#include "base/text.h"
#include "base/wording.h"
#include "engine/text_layout.h"
#include "rules/level/level.h"
#include "screens/animation/animation.h"
#include "services/sound/sound.h"
#include "services/storage/cache.h"
#include "ui/screen.h"

// "exp_add": the bar at the foot of the map that fills with what the survivor has learnt, over as many levels
// as it takes.
namespace vastel {

using namespace effect;

namespace {

constexpr double kFade = 500, kRead = 1500;

double barWidth() { return SWK * 0.35; }
double barHeight() { return barWidth() / 10; }

struct Segment {
  double from, to, time;
  int level;
};

// From level 3 at 0.6 to level 5 at 0.2 there are three segments: 0.6 to 1 in 600 ms, 0 to 1 in
// 1500 and 0 to 0.2 in 300, with pauses of 250 and a catch-up of 75.
struct Course {
  explicit Course(const Parameters& p) {
    const int before = p["levelOld"].whole(1), now = p["levelNum"].whole(1);
    const double from = p["progressOld"].number(), to = p["progressNew"].number();
    const int gained = std::max(now - before, 0);
    const double whole = gained == 0 ? 5000 : gained == 1 ? 4000 : 1500;
    pause = gained < 2 ? 500 : 250;
    for (int level = before; level < now; ++level) {
      const double start = level == before ? from : 0;
      segments.push_back({start, 1, (1 - start) * whole, level});
    }
    const double start = gained ? 0 : from;
    // Added in every case, so segments is never empty and front and back are valid. A falling
    // share gives a time of 0 instead of a negative one.
    segments.push_back({start, to, std::max(to - start, 0.0) * whole, now});
    catchUp = segments.back().time / 4;
  }
  std::vector<Segment> segments;
  double pause, catchUp;
};

double startOf(int level) { return main::level->getLevelExp(level); }
double spanOf(int level) { return startOf(level + 1) - startOf(level); }

// --- What it shows ---

void setLabel(const Widget& bar, double within, int level) {
  const Widget name = bar["name"], value = bar["value"], span = bar["span"];
  name.setText(caption(tr("events.exp")));
  value.setText(std::round(within));
  span.setText("/" + Value(std::round(spanOf(level))).str());
  const double blank = tr("colon").ends_with(' ') ? SHK * 0.015 : 0;
  // The three texts are centred as one line, so they need their new wording before they are
  // measured. Widths of 60, 40 and 50 with a gap of 10 start at -80, -10 and 30.
  const double whole = name.getWidth() + blank + value.getWidth() + span.getWidth();
  name.position({.left = -whole / 2});
  value.position({.left = name.getRight() + blank});
  span.position({.left = value.getRight()});
}

void setLevel(const Widget& bar, int level) {
  const Paint colour(main::level->getLevelColor(level));
  bar["badge"].setFillColor(colour);
  bar["level"].setText(level);
  bar["level"].setFillColor(colour);
  bar["next"].setText(engine::lowerCase(tr("lvl")) + " " + std::to_string(level + 1));
}

WidgetDescriptor fill(Key id, const Paint& colour, double share) {
  return {.id = id,
          .width = barWidth() * 0.975,
          .height = barHeight() * 0.62,
          .rectRadius = barHeight() * 0.3,
          .color = colour,
          .filter = "filter.wipe",
          .filterValues = Value::record({{"smoothness", 0.001}, {"progress", share}})};
}

Widget build(const Parameters& p) {
  const double width = barWidth(), height = barHeight(), badge = SHK * 0.075;
  const double share = p["progressOld"].number(), gained = p["expValue"].number(1);
  const Widget bar = obj::create(
      {.parent = layer("ui_navigator"), .group = true, .x = SW / 2, .y = SH - SHK * 0.19, .alpha = 0});
  const auto add = [&](WidgetDescriptor d) {
    d.parent = bar;
    obj::create(d);
  };
  // The order is the stacking: settled covers the gain up to the old share, the gain shows beyond
  // it, and the mask lies over both.
  add({.image = "pb_lvl_bg", .width = width, .height = height});
  add(fill("gain", "exp2", share));
  add(fill("settled", "beige", share));
  add({.image = "pb_lvl_mask", .width = width, .height = height});
  const double badgeX = -(width + badge) / 2 - SHK * 0.008;
  add({.image = "lvl_bg", .height = badge, .x = badgeX});
  add({.id = "badge", .image = "lvl_bg_mask", .height = badge, .x = badgeX});
  add({.id = "level",
       .text = "",
       .x = badgeX,
       .font = "russo_one",
       .fontSize = SHK * 0.03,
       .widthMax = badge * 0.6});
  add({.id = "next",
       .text = "",
       .left = width / 2 + SHK * 0.012,
       .font = "russo_one",
       .fontSize = SHK * 0.03});
  for (const Key piece : {Key("name"), Key("value"), Key("span")})
    add({.id = piece,
         .text = "",
         .y = -height * 0.9,
         .color = piece == Key("value") ? Paint("exp2") : Paint("beige"),
         .fontSize = SHK * 0.03});
  add({.id = "gained",
       .emText = "+" + (gained > 10000 ? converter::getQuantityK(gained) : Value(gained).str()),
       .color = "beige_light",
       .fontSize = SHK * 0.03});
  return bar;
}

// --- How it moves ---

// Where the gained number stands when the bar is filled up to a share: at the front, but within the bar.
double besideFront(const Widget& text, double share) {
  const double half = text.getWidth() / 2, width = barWidth();
  // The result is a centre, so half the text is added to stand it right of the front. Leaving out
  // the small margins, a bar of 400 and a text of 40 give 20 at a share of 0.5, while at 1 the cap
  // holds it at 180.
  return std::min((share - 0.5) * width + half + SHK * 0.005, width / 2 - half - SHK * 0.012);
}

void moveWipe(const Widget& fill, double to, double time, double delay = 0) {
  engine::transit(*fill.display(), {{std::string("progress"), to}}, {.time = time, .delay = delay});
}

void play(const Widget& bar, const Segment& segment, bool isLast, const Course& course) {
  const Widget gain = bar["gain"], settled = bar["settled"], text = bar["gained"];
  for (const Widget& fill : {gain, settled}) fill.setFilterValue("progress", segment.from);
  moveWipe(gain, segment.to, segment.time);
  // Before the last segment the settled wipe stays at its start, as the bar is about to be
  // refilled; in the last it catches up after a pause.
  if (isLast) moveWipe(settled, segment.to, course.catchUp, segment.time + course.pause);

  const double start = besideFront(text, segment.from), end = besideFront(text, segment.to);
  const double way = (segment.to - segment.from) * barWidth();
  text->x = start;
  text.setFillColor("beige_light");
  // A front that has caught up with it leaves it half on light, half on dark: it steps back onto the light.
  const double behind = (segment.to - 0.5) * barWidth() - text.getWidth() / 2 - SHK * 0.012;
  // True when the text's final spot reaches back over the front, as when the cap has held it: a
  // share of 1 in the bar of 400 gives 180 < 180 + 40. The change waits until the front arrives.
  if (end < behind + text.getWidth())
    after(bar, segment.time, [=] {
      text.setFillColor("black");
      text->x = behind;
    });
  // The text keeps the pace of the front: from 0.5 to 1 in 1000 ms the front goes 200 and the text
  // 160, so it stops after 800. Testing way first avoids a division by zero.
  if (way > 0 && end > start)
    engine::transit(*text.display(), {{Property::x, end}}, {.time = segment.time * (end - start) / way});
}

void finish(const Widget& bar) {
  main::sound->run(Value::record({{"id", "get_xp"}}));
  engine::transit(*bar["gained"].display(), {{Property::y, -SHK * 0.05}, {Property::alpha, 0}},
                  {.time = kFade});
  // The bar stays readable for kRead before it fades; its name and the cache flag are released
  // just before it is removed.
  fade(bar, 0, {.time = kFade, .delay = kRead, .onComplete = [bar] {
                  animations().forget("exp_add");
                  main::cache->edit("isExpAnimation", {});
                  bar.remove();
                }});
}

void addExperience(const Parameters& p) {
  if (!screens().screen("game_navigator")) return;
  const Course course(p);
  const int before = p["levelOld"].whole(1), now = p["levelNum"].whole(1);
  const double total = p["expNew"].number(1) - startOf(now);
  const Widget bar = build(p);
  animations().stop("exp_add");
  animations().keep("exp_add", bar);
  setLevel(bar, before);
  // Labels count within the level: 340 points in a level that starts at 300 show 40.
  setLabel(bar, p["expOld"].number(1) - startOf(before), before);
  bar["gained"]->x = besideFront(bar["gained"], p["progressOld"].number());
  fade(bar, 1, {.time = kFade});

  double time = kFade;
  for (const Segment& segment : course.segments) {
    const bool isFirst = &segment == &course.segments.front(), isLast = &segment == &course.segments.back();
    // The segment and the course are captured as copies, because the originals are gone when the
    // timer fires.
    after(bar, time, [=] {
      // The first segment keeps the old numbers set above; if it is also the last, the closing
      // timer brings the label to total.
      if (!isFirst) {
        setLevel(bar, segment.level);
        setLabel(bar, isLast ? total : spanOf(segment.level), segment.level);
      }
      play(bar, segment, isLast, course);
    });
    time += segment.time + course.pause;
  }
  after(bar, time + course.catchUp + course.pause, [=] {
    setLabel(bar, total, now);
    finish(bar);
  });
}

const NamedAnimation experience("exp_add",
                                {"expOld", "expNew", "expValue", "levelOld", "levelNum", "progressOld",
                                 "progressNew"},
                                addExperience);

}  // namespace
}  // namespace vastel
