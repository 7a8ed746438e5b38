/*
 * Plays three steps that concern the whole battle, each paired with its name in the table at the
 * end. nextRound closes two shutters, changes the shade and updates the scene behind them, and
 * opens them again; the shutters are built once and reused. warn shows a text that fades by itself
 * and replaces an earlier one. finish darkens the screen before it completes its step.
 */
#include "base/text.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/units/unit.h"
#include "screens/battle/action_buttons.h"
#include "screens/battle/animations/feedback.h"
#include "ui/screen.h"

// What concerns the whole battle: the shutters between two turns, a refusal, and the end.
namespace vastel::battle {

namespace {

double halfHeight() { return 0.5 * SH; }

// `side` is -1 for the upper half and 1 for the lower.
void createShutter(const Widget& gate, Key id, int side) {
  // `edge` is the inner edge in the half's own coordinates. With SH 800 each half is 400 high; the
  // upper one has its edge at 200 and begins at -600, just above a screen whose middle is 0.
  const double wide = columnWidth(), high = halfHeight(), edge = -side * high / 2, rim = wide * 3 / 23;
  const Widget half = addPicture({.id = id, .parent = gate, .group = true}, {0, side * (SH + high) / 2});
  obj::create({.parent = half,
               .width = wide,
               .height = high,
               .color = "white",
               .texture = "bg_metal2",
               .simpleTexture = true});
  for (const engine::Direction out : {engine::Direction::left, engine::Direction::right})
    obj::create({.parent = half,
                 .width = 0.2 * wide,
                 .height = high,
                 .x = (out == engine::Direction::left ? -0.4 : 0.4) * wide,
                 .color = "white",
                 .alpha = 0.8,
                 .blendMode = "multiply",
                 .gradient = {"white", "black", out}});
  obj::create({.parent = half,
               .image = "image/interface/battle_gate_border.png",
               .width = wide,
               .height = rim,
               .y = edge + side * rim / 2,
               .rotation = side < 0 ? 180 : 0});
  obj::create({.id = "txt",
               .parent = half,
               .text = "",
               .y = edge + side * (rim + 0.05 * SHK),
               .color = "white",
               .alpha = 0.7,
               .blendMode = "add",
               .fontSize = 0.07 * SHK,
               .widthMax = 0.9 * wide});
}

void openGate(Screen& columns, const Unit& next, double m) {
  if (!columns.find("groupGate")) {
    const Widget made = obj::create({.id = "groupGate", .parent = columns.group, .group = true});
    createShutter(made, "top", -1);
    createShutter(made, "bottom", 1);
  }
  const Widget gate = columns["groupGate"];
  gate->x = columns["groupLeft"]->x();
  const Unit* hero = next.fight->hero;
  gate["top"]["txt"].setText(tr("round"));
  // The hero is tested first. In a fight without a hero the remaining units all count as allies.
  gate["bottom"]["txt"].setText(next.isHero                      ? tr("player2")
                                : hero && hero->checkEnemy(next) ? tr("enemy2")
                                                                 : tr("ally2"));
  for (const int side : {-1, 1}) {
    const Widget half = gate[side < 0 ? Key("top") : Key("bottom")];
    engine::cancelTransitions(*half.display());
    // The halves are closed at 250, stay shut until 600 and are gone at 850, all times `m`. Tweens
    // of an earlier gate are cancelled first, or two sets would pull at the same halves.
    tween(half, at({0, side * halfHeight() / 2}), {.time = 250 * m});
    tween(half, at({0, side * (SH + halfHeight()) / 2}), {.time = 250 * m, .delay = 600 * m});
  }
  // At 350 the shutters are closed and hide the change. isOwn is copied now, so the timer needs
  // nothing from `next` later on.
  after(gate, 350 * m, [shade = columns["shadowLeft"], isOwn = next.isControlPlayer] {
    shade->isVisible = !isOwn;
    scene().update();
  });
}

void nextRound(const Step& step) {
  const Fight& fight = main::battle->fight();
  const Unit *last = fight.getUnit(step.unit1.id), *next = fight.getUnit(step.unit2.id);
  Screen* columns = screens().screen("battle_ui");
  // The gate marks a turn passing to or from a unit the player controls. In other cases, or with a
  // unit or the screen missing, the step completes at once so that the queue can go on.
  if (!last || !next || !columns || (!last->isControlPlayer && !next->isControlPlayer))
    return step.complete();
  openGate(*columns, *next, step.animationMult);
  // At 500 the gate is still shut, so the next step begins behind it.
  step.completeAfter(500 * step.animationMult);
}

void warn(const Step& step) {
  if (!step["text"]) return;
  scene().warning.remove();
  const Widget band = scene().warning =
      addPicture({.parent = scene().group, .group = true, .alpha = 0}, {0.5 * SW, 0.45 * SH});
  constexpr double kBetweenColumns = 0.52;  // of the screen's width
  const Widget text = obj::create({.parent = band,
                                   .emText = step["text"],
                                   .color = "beige",
                                   .fontSize = 0.05 * SHK,
                                   .widthMax = kBetweenColumns * SW});
  // The text is made first because its width sets that of the band, and toBack() then puts the
  // band behind it. A text 400 wide with SHK 1000 gives two halves of 275 that meet in the middle.
  const double half = (text.getWidth() + 0.15 * SHK) / 2;
  for (const engine::Direction out : {engine::Direction::left, engine::Direction::right})
    obj::create({.parent = band,
                 .width = half,
                 .height = 0.06 * SHK,
                 .x = (out == engine::Direction::left ? -0.5 : 0.5) * half,
                 .y = 0.005 * SHK,
                 .gradient = {{0, 0.9}, {0, 0}, out}})
        ->toBack();
  setScale(band, 0.85);
  tween(band, opacity(1) + scaled(1), {.time = 300 * step.animationMult, .easing = Easing::outQuad});
  lastTween(band, opacity(0) + scaled(0.9),
            {.time = 500 * step.animationMult, .delay = 1300 * step.animationMult});
}

// The outcome is handed to the world when the queue has run out.
void finish(const Step& step) {
  const Widget dusk = addPicture(
      {.parent = scene().group, .width = SW, .height = SH, .color = "black", .alpha = 0}, {SW / 2, SH / 2});
  // This time is not scaled by the step's multiplier, and the step completes only once the screen
  // is dark.
  lastTween(dusk, opacity(0.5), {.time = 1000, .onComplete = [=] { step.complete(); }});
}

const BattleAnimation rounds[] = {{"next_round", nextRound}, {"warning", warn}, {"battle_finish", finish}};

}  // namespace

}  // namespace vastel::battle
