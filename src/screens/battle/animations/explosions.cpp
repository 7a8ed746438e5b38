/*
 * Plays explosions as steps of a battle. getBlast picks the kind from the step's settings and the
 * weapon's force, and explode plays the sound and hands over to the function for that kind. Each
 * kind leads up to impact, where damage is shown and units are pushed, and then to
 * step.complete(), which ends the step. Smoke and scorch marks run on their own tweens and may
 * outlast it. The callbacks hold copies of the step, centre and widgets, as they run after these
 * functions have returned.
 */
#include "screens/battle/animations/feedback.h"

// The six ways in which something goes off.
namespace vastel::battle {

namespace {

using Kind = engine::SpriteEvent::Kind;

// The moment the blast is felt. A kind has to call it once, or damage would be shown twice or not
// at all.
void impact(const Step& step, Point centre) {
  step.event.isMass ? showAOEDamage(step) : showHit(step);
  pushUnitList(step, centre);
}

// Soot darkens what lies under it; of a blast of cold it lightens.
Widget addSoot(const Step& step, const char* imageId, Point centre, double width) {
  return addPicture({.image = animationImage(imageId),
                     .width = width,
                     .blendMode = step["isInvert"] ? "add" : "multiply",
                     .filter = step["isInvert"] ? Value("filter.invert") : Value()},
                    centre);
}

// Times are given unscaled, as animationMult is applied here. At a multiplier of 1 the mark lies
// for 6 seconds and fades over 3.6; it goes to the back so that it doesn't cover the units.
void scorch(const Step& step, Point centre, double width, double stays = 6000, double fades = 3600) {
  const Widget mark = addSoot(step, "explosion_spot", centre, width);
  mark->toBack();
  fadeAndRemove(mark, fades * step.animationMult, stays * step.animationMult);
}

void puff(const Step& step, Point centre, double width) {
  // Two copies, one flipped upside down, turn in opposite directions, so that one picture doesn't
  // look like a plain spinning image.
  for (const int side : {1, -1}) {
    const Widget smoke = addSoot(step, "smoke", centre, width);
    smoke->yScale = side * smoke->yScale;
    lastTween(smoke, opacity(0) + grown(smoke, 1.5) + turned(30 * side), {.time = 3000 * step.animationMult});
  }
}

// Takes the time as it is, so callers multiply it by animationMult first.
void flashStar(Point centre, double width, double growth, double time) {
  const Widget star = addStar(centre, width);
  lastTween(star, opacity(0) + grown(star, growth), {.time = time});
}

// A sheet of twelve frames: it strikes at the fourth, burns out from the eighth and ends the step when it has
// faded.
void burst(const Step& step, const Widget& fire, Point centre, double fadeTime, std::function<void()> strike,
           std::function<void()> burnOut = {}) {
  // Without the sprite there are no frames to wait for: damage is shown and the step ends at once,
  // and strike and burnOut are not called.
  if (!fire) return impact(step, centre), step.complete();
  put(fire, centre);
  play(fire, [=](Kind kind, int frame) {
    // Asks for frame 4 or later, not exactly 4, so a skipped frame can't lose the blow; the
    // remembered mark keeps it from being struck again on later frames.
    if (frame >= 4 && !fire("hasStruck")) {
      fire.remember("hasStruck", true);
      strike();
      // strike has just added smoke and other pictures, so the fire is lifted above them before
      // the damage is shown.
      fire->toFront();
      impact(step, centre);
    }
    // The blend mode serves as the mark here: once it is no longer normal, this part doesn't run
    // again.
    if (frame >= 8 && fire->blend == engine::Blend::normal) {
      fire->blend = step["isInvert"] ? engine::Blend::add : engine::Blend::multiply;
      if (burnOut) burnOut();
    }
    if (kind == Kind::ended)
      lastTween(fire, opacity(0), {.time = fadeTime, .onComplete = [=] { step.complete(); }});
  });
}

void explosion(const Step& step, Point centre, double width) {
  const Widget fire = createNewSprite(layerParent(), "explosion", step.animationMult, width);
  if (step["isInvert"]) fire.setFilter("filter.invert");
  flashStar(centre, 0.2 * width, 10, 840 * step.animationMult);
  burst(step, fire, centre, 240 * step.animationMult,
        [=] { scorch(step, centre, 0.8 * width), puff(step, centre, 0.9 * width); });
  // The step is completed as soon as the fire has started, so the battle need not wait for the
  // sheet to fade.
  if (step["isFastComplete"]) step.complete();
}

// flare ends the step itself; what is passed here is its peak, halfway through.
void flashExplosion(const Step& step, Point centre, double width) {
  flare(step, centre, width, [=] { puff(step, centre, 2.7 * width), impact(step, centre); });
}

void poisonExplosion(const Step& step, Point centre, double width) {
  // With both multipliers at 1 the damage comes at 1000 ms, the step ends at 1500 and the gas is
  // gone at 2000, so the next step starts while the last of it fades.
  const double time = 1000 * step.animationMult * step["speedMult"].number(1);
  flashStar(centre, width, 2.5, 500 * step.animationMult);
  const auto addGas = [&](double wide, double alpha) {
    return addPicture({.image = animationImage(given(step["gasSpriteId"], "spores")),
                       .width = wide,
                       .color = step["color"] ? Paint(step["color"]) : Paint(250 / 255.0, 1, 60 / 255.0),
                       .alpha = alpha},
                      centre);
  };
  const Widget haze = addGas(2.5 * width, 0);
  fade(haze, 1, {.time = 2 * time, .easing = Easing::thereAndBack});
  // The haze starts at 2.5 widths, so this factor of 1.4 brings it to 3.5 widths.
  lastTween(haze, grown(haze, 3.5 / 2.5), {.time = 2 * time});
  for (const int side : {1, -1}) {
    const Widget swirl = addGas(width, 0.5);
    setScale(swirl, side * swirl->xScale);
    tween(swirl, opacity(1) + grown(swirl, 2.5) + turned(45 * side), {.time = time});
    // Waits for the first tween to end: the swirl grows and thickens for one span of time, then
    // fades over the next while it turns on.
    lastTween(swirl, opacity(0) + turned(90 * side), {.time = time, .delay = time});
  }
  after(haze, time, [=] { impact(step, centre); });
  step.completeAfter(1.5 * time);
}

void fireworkExplosion(const Step& step, Point centre, double width) {
  const double m = step.animationMult;
  const Widget fire = createNewSprite(layerParent(), "firework1", m, width);
  std::vector<Widget> sparks;
  // At least three sparks, and never fewer than the hits, so that strike can use a hit's index for
  // its spark. With one hit, the other two stay at their random places.
  for (size_t at = 1; at <= std::max<size_t>(3, step.event.hits.size()); ++at) {
    const Widget spark =
        createNewSprite(layerParent(), draw(2) == 1 ? "firework2" : "firework3", m, 0.5 * width);
    // Odd sparks go to the left and even ones to the right, so that both sides get some.
    const double aside = (at % 2 ? -1 : 1) * (0.3 * width - draw(0.3 * width));
    put(spark, centre + Point{aside, draw(0.8 * width) - 0.3 * width});
    spark->alpha = 0;
    sparks.push_back(spark);
  }
  flashStar(centre, 0.2 * width, 8, 420 * m);
  const auto strike = [=] {
    const Widget smoke = addSoot(step, "smoke", centre, 0.8 * width);
    smoke->alpha = 0.6;
    lastTween(smoke, opacity(0) + grown(smoke, 0.96) + turned(30), {.time = 2500 * m});
    // Moves a spark to the upper edge of each unit hit; when a unit has no token, its spark stays
    // where it was.
    for (size_t at = 0; at < step.event.hits.size(); ++at)
      if (const Widget token = tokenOf(step.event.hits[at].unit))
        put(sparks[at], placeOf(token) - Point{0, token["bg"].getWidth() / 2});
  };
  // The sparks are moved by strike and lit by burnOut. burst calls them in that order even if both
  // fall on the same frame, so a spark is not seen jumping to its unit.
  burst(step, fire, centre, 250 * m, strike, [=] {
    for (const Widget& spark : sparks)
      fade(spark, 1, {.time = 100 * m, .onComplete = [=] {
                        play(spark, [=](Kind kind, int) {
                          if (kind == Kind::ended) fadeAndRemove(spark, 150 * m);
                        });
                      }});
  });
}

// Both kinds of layer start invisible, and layeredExplosion fades them in after setting their
// first size.
Widget addBlastLayer(const Value& layer, Point centre, double width, double smokeTime) {
  if (!layer["isSmoke"])
    return addPicture({.image = given(layer["image"], animationImage("flash")),
                       .width = width,
                       .color = layer["color"],
                       .alpha = 0,
                       .blendMode = layer["blendMode"]},
                      centre);
  const Widget smoke = addPicture({.width = width,
                                   .height = width,
                                   .color = "white",
                                   .alpha = 0,
                                   .blendMode = layer["blendMode"],
                                   .composite = Value::list({"image/battle/animation/smoke_mask.jpg",
                                                             "image/battle/animation/smoke_texture.jpg"}),
                                   .filter = "composite.custom.smoke",
                                   .filterValues = Value::record({{"ratio", 1}})},
                                  centre);
  tween(smoke, changed("progress", 1), {.time = smokeTime, .iterations = 0});
  return smoke;
}

// Layers that swell or shrink to a middle and fade from there, as the configuration describes them.
void layeredExplosion(Key kind, const Step& step, Point centre, double width) {
  const Value blast = scene().animation.config["blast"][kind];
  const double m = step.animationMult;
  // Layers given in the step's specialSettings replace the configured list as a whole.
  for (const Value& layer : given(step["specialSettings"], blast["layerList"]).items()) {
    const Widget sheet = addBlastLayer(layer, centre, width, blast["smokeTime"].number());
    // Kept before the scale is changed, because the three sizes are multiples of the original. By
    // default a layer goes from 1 to 2 to 3 times its width, one second for each half.
    const double scale = sheet->xScale;
    setScale(sheet, scale * layer["startSize"].number(1));
    const auto subside = [=] {
      // The layer marked isComplete carries the blow at its middle and ends the step when it has
      // faded. One layer in the list should bear the mark: with none the damage is never shown,
      // with two it is shown twice.
      if (layer["isComplete"]) {
        impact(step, centre);
        scorch(step, centre, 0.6 * width, blast["spotDelay"].number(), blast["spotTime"].number());
      }
      lastTween(sheet, opacity(0) + scaled(scale * layer["endSize"].number(3)),
                {.time = layer["timeToEnd"].number(1000) * m,
                 .delay = layer["delayToEnd"].number() * m,
                 .onComplete = [=] {
                   if (layer["isComplete"]) step.complete();
                 }});
    };
    tween(sheet, opacity(layer["alpha"].number(1)) + scaled(scale * layer["middleSize"].number(2)),
          {.time = layer["timeToMiddle"].number(1000) * m,
           .delay = layer["delayToMiddle"].number() * m,
           .onComplete = subside});
  }
  if (step["isFastComplete"]) step.complete();
}

const BattleAnimation onCell("explosion", [](const Step& step) {
  const ShotData shot(step);
  // A second cell in the event is the centre if there is one; otherwise the blast goes off at the
  // shot's target.
  explode(getBlast(step), step, step.event.cell2 ? centreOf(*step.event.cell2) : shot.target,
          shot.unitObj1Width);
});

}  // namespace

// The order decides when several settings are present: flash, firework and gas go before the
// weapon's force. isVacuum counts just above force 1, so a force of 1 with isVacuum is still
// plain.
Blast getBlast(const Step& step) {
  if (step["isFlash"]) return Blast::flash;
  if (step["isFirework"]) return Blast::firework;
  if (step["isGasCloud"]) return Blast::poison;
  if (step.weapon.explosionForce <= 1) return Blast::plain;
  return step["isVacuum"] ? Blast::vacuum : Blast::big;
}

// The width is that of a unit and is multiplied here to suit the kind: plain and firework span 3
// units, big and vacuum 5.
void explode(Blast kind, const Step& step, Point centre, double width) {
  playSound(given(step["explosionSoundId"], "explosion"));
  switch (kind) {
    case Blast::plain:
      return explosion(step, centre, 3 * width);
    case Blast::flash:
      return flashExplosion(step, centre, width);
    case Blast::poison:
      return poisonExplosion(step, centre, width);
    case Blast::firework:
      return fireworkExplosion(step, centre, 3 * width);
    case Blast::big:
      return layeredExplosion("big", step, centre, 5 * width);
    case Blast::vacuum:
      return layeredExplosion("vacuum", step, centre, 5 * width);
  }
}

// Runs peak halfway and completes the step at the end: 300 and 600 ms at a multiplier of 1. peak
// is called without a test, so it must not be empty.
void flare(const Step& step, Point centre, double width, std::function<void()> peak) {
  const double time = 600 * step.animationMult;
  const Widget core = addStar(centre, width), glow = addStar(centre, width, 0),
               rays = addStar(centre, width, 0);
  lastTween(core, opacity(0) + grown(core, 3), {.time = time, .onComplete = [=] { step.complete(); }});
  tween(glow, grown(glow, 7), {.time = time});
  // There and back over the full time, so the glow is brightest just when peak runs.
  lastTween(glow, opacity(1), {.time = time, .easing = Easing::thereAndBack});
  tween(rays, grown(rays, 14), {.time = time / 2});
  lastTween(rays, opacity(0.5), {.time = 0.75 * time, .easing = Easing::thereAndBack});
  // Whatever peak adds would cover the light, so glow and then core are lifted above it, with the
  // core on top.
  after(core, time / 2, [=] { peak(), glow->toFront(), core->toFront(); });
}

}  // namespace vastel::battle
