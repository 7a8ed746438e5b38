/*
 * Covers the screen with a scene, closes an iris over the map, acts while nothing can be seen, and
 * opens again; meetEnemy differs, with a pulsing caption and no iris. An iris position of 1 is
 * open and 0 closed, and the steps are chained through onComplete. die and sleep register under a
 * name and ignore a second call while it runs. The two plain curtains share movingCurtain and
 * actInTheDark, which hold time still except while the given action runs.
 */
#include "base/registry.h"
#include "base/text.h"
#include "rules/land/weather.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/animation/animation.h"
#include "screens/map/world_map.h"
#include "services/config/config.h"

// What covers the whole screen between two scenes: death, sleep, a battle's beginning, a journey.
namespace vastel {

using namespace effect;

namespace {

// The share of a hole's height to its width that looks round on this screen.
double round(double part) { return part * SW / SH; }

Widget cover(std::string_view layerName = {}) {
  const Widget scene = centred(layerName);
  animations().addCover(scene);
  return scene;
}

engine::Ref<engine::Text> asText(const Widget& widget) { return widget.as<engine::Text>(); }

// The view finds the survivor and slowly draws away from him.
void leaveSurvivor() {
  main::map->move();
  // A map of another kind skips the zoom. With six entries in zoomList the view goes to position 4
  // over five seconds.
  if (auto* map = dynamic_cast<WorldMap*>(&*main::map))
    map->zoom({.pos = main::config->map.get("zoomList").length() - 2, .time = 5000});
}

void die(const Parameters& p) {
  if (animations().running("death")) return;
  const Widget scene = cover("ui_top");
  animations().keep("death", scene, [after = p["afterDeath"]] { call(after); });
  leaveSurvivor();

  const Widget dark = iris(scene, 0.55, round(0.5), 1);
  dark->blend = engine::Blend::multiply;
  const Widget title = obj::create({.parent = scene,
                                    .text = p["title"] ? p["title"] : Value(tr("defaultDeath")),
                                    .width = SW * 0.8,
                                    .color = "white",
                                    .alpha = 0,
                                    .font = "russo_one",
                                    .fontSize = SHK * 0.1});
  asText(title)->fill.setGradient({1, 0, 0, 1}, {0.25, 0, 0, 1});
  const Widget line = obj::create({.parent = scene,
                                   .text = p["text"] ? p["text"] : Value(tr("menu.main.start")),
                                   .y = SH * 0.5 - SHK * 0.1,
                                   .color = "white",
                                   .alpha = 0,
                                   .fontSize = SHK * 0.05});

  const auto wake = [=] {
    // Taps are swallowed from here on, so a second tap cannot run wake again and call afterDeath
    // twice.
    dark->onTap = [](const engine::TapEvent&) { return true; };
    for (const Widget& text : {title, line}) fade(text, 0, {.time = 1500, .easing = Easing::inOutQuad});
    moveIris(dark, 1, {.time = 3000});
    // What follows is followed now. Should he die again while the view opens, another curtain falls.
    animations().forget("death");
    // The scene is kept under a second name while it opens, so it no longer counts as a running
    // death.
    animations().keep("waking", scene);
    call(p["afterDeath"]);
    after(scene, 3000, [scene] { scene.remove(); });
  };
  // Tapping works after 8000 ms: 4000 to close and 4000 for the title. The line waits 3500 and
  // takes 500, so it is complete just as the tap is accepted.
  moveIris(dark, 0, {.time = 4000, .onComplete = [=] {
                       fade(title, 1, {.time = 4000, .easing = Easing::inOutQuad});
                       fade(line, 0.6, {.time = 500, .delay = 3500});
                       after(scene, 4000,
                             [=] { dark->onTap = [wake](const engine::TapEvent&) { return wake(), true; }; });
                     }});
}

// Hours may pass behind a curtain while time stands for the bars: the view opens on the new hour.
void showNewHour() {
  main::weather->verifyAll();  // also in the new weather, on which it depends whether snow lies
  main::interface->update(Value::record({{"id", "game_top"}, {"isUnseen", true}}));
  main::screenEffect->updateLight(0);
  main::map->update();
}

void sleep(const Parameters& p) {
  if (animations().running("sleep")) return;
  const Widget scene = cover("ui_top");
  // afterSleep hangs on this record, which is why the last iris move ends the record by name
  // instead of removing the scene.
  animations().keep("sleep", scene, [] { main::character->afterSleep(); });
  const Widget dark = iris(scene, 0.5, round(0.6), 1);
  dark->blend = engine::Blend::multiply;
  const Widget text = obj::create({.parent = scene,
                                   .text = p["isFall"] ? tr("fallSleepPopUp") : tr("restPopUp"),
                                   .width = SW * 0.8,
                                   .color = "white",
                                   .alpha = 0,
                                   .fontSize = SHK * 0.07});
  // The hour changes once the iris is shut. From there the text rises for 2000 ms, and at 2500 it
  // starts to fade as the view opens, so the whole takes 6500 ms.
  moveIris(dark, 0, {.time = 1500, .onComplete = [=] {
                       showNewHour();
                       fade(text, 0.8, {.time = 2000, .easing = Easing::inOutQuad});
                       fade(text, 0, {.time = 1000, .delay = 2500, .easing = Easing::outInQuad});
                       moveIris(dark, 1, {.time = 2500, .delay = 2500, .onComplete = [] {
                                            animations().stop("sleep");
                                          }});
                     }});
}

void meetEnemy(const Parameters& p) {
  const Widget scene = cover("ui_top");  // above the bars, whose buttons must not work now
  blocker(scene, "black", 0.01);
  const Paint dark("black"), clear(0, 0, 0, 0);
  // Two strips of a quarter screen meet in the middle, dark edge to dark edge, so the band behind
  // the text fades out to both sides.
  obj::create({.parent = scene,
               .width = SW * 0.25,
               .height = SH * 0.1,
               .x = -SW * 0.125,
               .gradient = {clear, dark, engine::Direction::right}});
  obj::create({.parent = scene,
               .width = SW * 0.25,
               .height = SH * 0.1,
               .x = SW * 0.125,
               .gradient = {dark, clear, engine::Direction::right}});
  const Widget text = obj::create({.parent = scene,
                                   .text = tr("start_fight"),
                                   .font = "russo_one",
                                   .fontSize = SH * 0.07,
                                   .widthMax = SW * 0.5});

  const int times = p["quantity"].whole(2);
  // The defaults give two beats of 1000 ms. quantity must be at least 1 because it divides the
  // time. The edge lies a little beyond half the text, which leaves a narrow gap before the
  // markers.
  const double period = p["time"].number(2000) / times, edge = text.getWidth() * 0.52;
  for (int side : {-1, 1}) {
    const Widget marker = obj::create(
        {.parent = scene, .image = "marker_5", .width = SH * 0.11, .color = {0.8, 0, 0}, .alpha = 0.2});
    marker->x = side * (edge + marker.getWidth() / 2);
    pulse(marker, Property::alpha, 1, period, times);
  }
  scene->alpha = 0.75;
  // The scene brightens from 0.75 to 1 and back in step with the markers, which share its period
  // and count. It is removed before the action is called, so what the action opens does not lie
  // under it.
  engine::transit(*scene.display(), {{Property::alpha, 1}},
                  {.time = period, .easing = Easing::thereAndBack, .iterations = times, .onComplete = [=] {
                     scene.remove();
                     call(p["action"]);
                   }});
}

Widget movingCurtain() {
  const Widget scene = cover();
  AnimationList::stopTime(scene, true);
  return scene;
}

// False when what has happened behind the curtain has removed it.
bool actInTheDark(const Widget& scene, const Value& action) {
  // Time is released while the action runs, then held again for the opening.
  AnimationList::stopTime(scene, false);
  call(action);
  // The action may have removed the scene; it must not be touched after that, so the callers stop
  // on false too.
  if (!scene) return false;
  AnimationList::stopTime(scene, true);
  showNewHour();
  scene->toFront();
  return true;
}

void curtain(const Parameters& p) {
  const Widget scene = movingCurtain();
  const Widget dark = iris(scene, 0.5, round(0.75), 1);
  dark->blend = engine::Blend::multiply;
  // The way may be a list with the time second or a record with a time; otherwise it takes 5000
  // ms.
  const auto timeOf = [&](Key way) { return p[way][2].number(p[way]["time"].number(5000)); };
  // The opening time is worked out now, in the capture list, because timeOf holds p by reference
  // and this function has returned when the callback runs. The callback uses its own copy of p.
  moveIris(dark, 0,
           {.time = timeOf("up"), .easing = Easing::outSine, .onComplete = [=, opening = timeOf("down")] {
              if (!actInTheDark(scene, p["action"])) return;
              // Without "down" the curtain vanishes at once instead of opening.
              if (!p["down"]) return scene.remove();
              moveIris(dark, 1,
                       {.time = opening, .easing = Easing::outSine, .onComplete = [=] { scene.remove(); }});
            }});
}

// Closes, lets something happen in the dark, and opens again.
void eventCurtain(const Parameters& p) {
  const Widget scene = movingCurtain();
  blocker(scene)->isVisible = false;
  const Widget dark = iris(scene, 0.5, round(0.75), 1);
  dark->blend = engine::Blend::multiply;
  // The default of 1000 ms is 500 to close and 500 to open.
  const double half = p["time"].number(1000) / 2;
  moveIris(dark, 0, {.time = half, .easing = Easing::outSine, .onComplete = [=] {
                       if (!actInTheDark(scene, p["action"])) return;
                       moveIris(dark, 1, {.time = half, .easing = Easing::outSine, .onComplete = [=] {
                                            scene.remove();
                                          }});
                     }});
}

const NamedAnimation curtains[] = {
    {"death", {"title", "text", "afterDeath"}, die},           {"sleep", {"isFall"}, sleep},
    {"meet_enemy", {"quantity", "time", "action"}, meetEnemy}, {"curtain", {"up", "down", "action"}, curtain},
    {"event_curtain", {"time", "action"}, eventCurtain},
};

}  // namespace
}  // namespace vastel
