/*
 * Registers named animations that other code plays by name with a table of parameters: the steps
 * and end of a search, a lock opening, a door's states and a base refresh. Handlers return at once
 * and the sequence runs on through delays and onComplete callbacks, which hold their widgets by
 * value. Search steps mark the cells they reveal, and the closing animation uses the marks to
 * reveal what is left. The door animations work on the same two pictures, so one has to take over
 * from the state that another left.
 */
#include "base/converter.h"
#include "base/text.h"
#include "screens/animation/animation.h"
#include "screens/explore/wild/outdoors.h"
#include "services/sound/sound.h"

// What moves on the area panel: finds that come to light one by one, and locks and doors that give way.
namespace vastel {

using namespace effect;

namespace {

// A part that a view has made later and remembers, or else one that it was built with.
Widget partIn(const Widget& view, Key name) {
  const Widget remembered(view(name));
  return remembered ? remembered : view.find(name);
}

// Without a widget nothing starts, and so an onComplete in the options is not called either.
void move(const Widget& widget, const std::vector<engine::Move>& moves, engine::TransitionOptions options) {
  if (widget) engine::transit(*widget.display(), moves, std::move(options));
}
void scale(const Widget& widget, double to, engine::TransitionOptions options) {
  move(widget, {{Property::xScale, to}, {Property::yScale, to}}, std::move(options));
}
// The easing goes to the target and back within one iteration, so `time` covers both ways and the
// widget ends at the size it began with.
void swell(const Widget& widget, double to, double time, double delay, int times = 1) {
  scale(widget, to, {.time = time, .delay = delay, .easing = Easing::thereAndBack, .iterations = times});
}

// --- Finds ---

void turnGrey(const Widget& cell) {
  const Widget item = partIn(cell, "imageItem");
  for (const Widget& part : {cell["bg"], item.find("image"), item.find("icon")})
    part.setFilter("filter.greyscale");
}

// An unseen picture over a cell, so far above its centre.
Widget hover(Screen& area, const Widget& cell, const std::string& file, double width, double above) {
  // The cell and the picture have different parents, so the cell's origin goes through screen
  // coordinates into those of the area group.
  const engine::Point at = area.group->toLocal(cell->toScreen({}));
  return obj::create({.parent = area.group,
                      .image = file,
                      .width = width * SHK,
                      .x = at.x,
                      .y = at.y - above * SHK,
                      .alpha = 0});
}

// The open hand starts 0.015 SHK below the cell's centre and rises to 0.015 above it while it
// appears. The closed hand then takes its place and sinks back while it fades. The cell turns grey
// when both moves are over, 480 ms in.
void searchStepArm(Screen& area, const Widget& cell) {
  const Widget open = hover(area, cell, "image/interface/animation/hand1.png", 0.12, -0.015);
  const Widget closed = hover(area, cell, "image/interface/animation/hand2.png", 0.12, 0.015);
  const double low = open->y, high = closed->y;
  const auto take = [=] {
    open.remove();
    closed->alpha = 1;
    move(closed, {{Property::y, low}, {Property::alpha, 0}}, {.time = 240, .onComplete = [=] {
                                                                closed.remove();
                                                                turnGrey(cell);
                                                              }});
  };
  move(open, {{Property::y, high}, {Property::alpha, 1}}, {.time = 240, .onComplete = take});
}

void searchStepFlashLight(Screen& area, const Widget& cell, const Value& look) {
  const auto fileOf = [&](Key part) { return "image/interface/flashlight/" + look[part].str() + ".png"; };
  const Widget lamp = hover(area, cell, fileOf("image"), 0.05, 0.1);
  const Widget beam = hover(area, cell, fileOf("light"), 0.17, 0.013);
  // Additive blending makes the beam brighten the cell beneath it instead of covering it.
  beam->blend = engine::Blend::add;
  const auto shine = [=] {
    // The cell can be gone by the time the lamp has come up; both pictures are then removed, as no
    // later step would do it.
    if (!cell) return lamp.remove(), beam.remove();
    fade(beam, 1, {.time = 120});
    fadeAndRemove(beam, 360, 360);
    // The lamp goes out as the beam starts to fade, and the cell turns grey when the lamp is gone,
    // 540 ms after the beam was lit.
    fade(lamp, 0, {.time = 180, .delay = 360, .onComplete = [=] {
                     lamp.remove();
                     turnGrey(cell);
                   }});
  };
  fade(lamp, 1, {.time = 240, .onComplete = shine});
}

void searchStepFail(const Widget& cell) {
  turnGrey(cell);
  const Widget cross = partIn(cell, "cross");
  // The scale at rest is read before it is doubled: a cross at 0.5 jumps to 1 and shrinks back to
  // 0.5 in 300 ms.
  const double rest = cross->xScale;
  cross->isVisible = true;
  cross->xScale = 2 * rest, cross->yScale = 2 * rest;
  scale(cross, rest, {.time = 300});
}

void reveal(Screen& area, const Widget& cell, const Value& result) {
  // Marked before the animation has run, so that a search_complete arriving meanwhile does not
  // reveal the cell a second time.
  cell.remember("isComplete", true);
  cell["text"].setText(result["isSuccess"] ? converter::getQuantityK(result[2].number()) : "");
  // A failure gets the cross. For a success, a table under "animation" describes a flashlight by
  // its picture names; anything else gets the hand.
  if (!result["isSuccess"])
    searchStepFail(cell);
  else if (result["animation"].isTable())
    searchStepFlashLight(area, cell, result["animation"]);
  else
    searchStepArm(area, cell);
}

Widget cellAt(Screen& area, int position) { return Widget(area("minilocItemTable")[position]); }

const NamedAnimation step("search_step", {"searchInfo"}, [](const Parameters& parameters) {
  Screen* area = screens().screen("area");
  // A missing stepId stands for the first cell, as positions count from 1.
  const int at = parameters["searchInfo"]["stepId"].whole(1);
  const Value result = parameters["searchInfo"]["lootResult"][at];
  if (!area || !result || !cellAt(*area, at)) return;
  reveal(*area, cellAt(*area, at), result);
  // The block stays up between steps and is hidden again by search_complete.
  partIn(area->group, "bgBlock")->isVisible = true;
});

const NamedAnimation complete("search_complete", {"searchInfo"}, [](const Parameters& parameters) {
  Screen* area = screens().screen("area");
  const Value results = parameters["searchInfo"]["lootResult"];
  if (!area || !results) return;
  // Cells that no step has reached, for instance when a search is cut short, are revealed together
  // here. Positions without a cell are passed over.
  for (int at = 1; at <= results.length(); ++at)
    if (const Widget cell = cellAt(*area, at); cell && !cell("isComplete")) reveal(*area, cell, results[at]);
  partIn(area->group, "starImage").remove();
  partIn(area->group, "bgBlock")->isVisible = false;
  partIn(area->group, "textTop").setText(tr("nothingToFind"));
  for (const Key id : {Key("area"), Key("droplist"), Key("game_bottom")}) screens().update(id);
  main::map->update();
});

// --- Locks and doors ---

const NamedAnimation unlock("unlock_lock", {"lockObj", "methodObj"}, [](const Parameters& parameters) {
  Screen* area = screens().screen("area");
  if (!area || !parameters["lockObj"]) return;
  const Widget locked = partIn(area->group, "imageLock"), opened = partIn(area->group, "imageUnlock");
  const Widget band = partIn(area->group, "lockExtraImage");
  if (!locked) return;
  area->remember("lockId", {});
  // The resting scale is stored once, so a replay that starts while the lock is swollen still aims
  // at the same size: a stored 0.8 gives 1.0 each time.
  if (!locked("scaleOld")) locked.remember("scaleOld", locked->xScale());
  const double large = 1.25 * locked("scaleOld").number();
  if (const Value sound = parameters["methodObj"]["sound"])
    after(area->group, 300, [sound] {
      main::sound->run(Value::record({{"id", sound}, {"durationMax", 2000}}));
    });
  for (const auto& [key, button] : Value((*area)("methodTable"))) fade(Widget(button), 0, {.time = 300});

  // Two swells of 600 ms fill the first 1200 ms. Then the closed lock fades while the open one
  // swells until 1800, after which it grows again and stays large.
  swell(locked, large, 600, 0, 2);
  fade(locked, 0, {.time = 300, .delay = 1200});
  swell(opened, large, 600, 1200);
  scale(opened, large, {.time = 1200, .delay = 1800});
  const Widget curtain =
      obj::create({.parent = locked.parent(), .width = 0.5 * SW, .height = SH, .color = "black", .alpha = 0});
  // The curtain is fully black at 2400 ms. The lock's pictures are hidden and the panel is updated
  // at that moment, so the change is not seen; the curtain then clears in 600 ms.
  fade(curtain, 1, {.time = 600, .delay = 1800, .onComplete = [=] {
                      opened->alpha = 0, band->alpha = 0;
                      fadeAndRemove(curtain, 600);
                      screens().update(Value::record({{"id", "area"}, {"isLockVisible", true}}));
                    }});
});

// The two pictures of the view that a door's animation names as its `parent`.
struct Door {
  Widget locked, opened;
  explicit Door(const Parameters& parameters)
      : locked(partIn(Widget(parameters["parent"]), "imageLock")),
        opened(partIn(Widget(parameters["parent"]), "imageUnlock")) {}
};

const NamedAnimation discover("discover_door", {"parent"}, [](const Parameters& parameters) {
  const Door door(parameters);
  door.locked->isVisible = true;
  outdoors::fadeIn(door.locked, 500);
  // The blur goes on the same picture that is fading in, so the door comes up out of focus.
  outdoors::blur(door.locked);
});

const NamedAnimation rattle("open_door", {"parent"}, [](const Parameters& parameters) {
  const Door door(parameters);
  const double wide = 1.1 * door.locked->xScale;
  // The open picture is hidden by both visibility and alpha, and giveWay has to set both back.
  door.opened->isVisible = false, door.opened->alpha = 0;
  // The first move tilts the door to -5 degrees; from 240 ms on, the second swings it from there
  // to 5 and back while it swells by a tenth. giveWay stops the swinging.
  move(door.locked, {{Property::rotation, -5}}, {.time = 240});
  move(door.locked, {{Property::xScale, wide}, {Property::yScale, wide}, {Property::rotation, 5}},
       {.time = 720, .delay = 240, .easing = Easing::thereAndBack, .iterations = 0});
});

const NamedAnimation giveWay("unlock_door", {"parent"}, [](const Parameters& parameters) {
  const Door door(parameters);
  if (!door.locked || !door.opened) return;
  // The scale is taken from the open picture, because the locked one may be caught in mid-swing at
  // a larger size.
  const double rest = door.opened->xScale;
  door.opened->isVisible = true, door.opened->alpha = 1;
  // Cancelled before the new moves begin; otherwise the rattle would go on setting the same scale
  // and rotation.
  engine::cancelTransitions(*door.locked.display());
  move(door.locked, {{Property::xScale, rest}, {Property::yScale, rest}, {Property::rotation, 0}},
       {.time = 360});
  // Once the locked picture is straight, at 360 ms, both swell in step to 1.2 of the resting scale
  // while the locked one fades, so the door seems to change into its open state.
  for (const Widget& picture : {door.locked, door.opened}) swell(picture, 1.2 * rest, 500, 360);
  fade(door.locked, 0, {.time = 1000, .delay = 360});
});

// While a base fetches new goods.
const NamedAnimation refresh("base_refresh", {}, [](const Parameters&) {
  const Widget top = centred("ui_top");
  blocker(top, "black", 0.75)->blend = engine::Blend::multiply;
  const Widget arrow = obj::create(
      {.parent = top, .image = "image/interface/refresh.png", .width = 0.5 * SH, .color = "beige"});
  // One full turn in 2000 ms; the whole layer then fades over 500 ms and takes the arrow with it.
  move(arrow, {{Property::rotation, -360}}, {.time = 2000, .easing = Easing::inOutSine});
  fadeAndRemove(top, 500, 2000);
});

}  // namespace

}  // namespace vastel
