/*
 * Animates attacks in which something stretches or lunges from attacker to target, and traps that
 * spring on the spot. Chain and tongue share Reach, which times the way out, the impact and the
 * way back, while the callers only build the pictures and let it move them. A melee attack splits
 * into dodge on a miss and strike on a hit. It stands outside the unnamed namespace because other
 * animations fall back on it.
 */
#include "screens/battle/animations/feedback.h"

// What reaches from the attacker to his target: a blow, a chain, a tongue, a beam; and traps.
namespace vastel::battle {

namespace {

using Kind = engine::SpriteEvent::Kind;

// The target leaps aside and returns, and the miss is reported once it is back. Without a target
// unit there is only the sound.
void dodge(const Step& step, const ShotData& shot) {
  playSound("miss");
  if (!step.unit2) return;
  const double m = step.animationMult;
  // The random part turns the leap by up to 90 degrees to either side of the shot, so it never
  // goes towards the attacker: a draw of 90 is straight back.
  tween(shot.unitObj2, at(along(shot.target, shot.angle + 90 - draw(180), 0.5 * shot.unitObj1Width)),
        {.time = 300 * m, .delay = 60 * m});
  // Starts at 360 ms, when the leap of 300 after a wait of 60 is over, and goes to the centre of
  // the cell so that no drift is left.
  tween(shot.unitObj2, at(centreOf(step.unit2.spot)),
        {.time = 200 * m, .delay = 360 * m, .onComplete = [=] { showDamage(step.hit, m); }});
}

void strike(const Step& step, const ShotData& shot) {
  playSound(given(step["soundId"], "knife"));
  const Widget slash =
      createNewSprite(layerParent(), given(step["spriteId"], "cut"), step.animationMult, shot.unitObj1Width);
  put(slash, shot.target);
  // Hidden until the timer below starts it at 200 ms, while the attacker is still lunging.
  slash->isVisible = false;
  if (step["color"]) slash.setFillColor(step["color"]);
  const auto onEvent = [=](Kind kind, int frame) {
    // The second pass is mirrored, which turns one cut into a cross. Taking the absolute value
    // keeps later passes mirrored too, where a mere change of sign would flip them back.
    if (kind == Kind::loop) slash->xScale = -std::abs(slash->xScale);
    // A positive xScale marks the first pass, so the target blinks once and not again on the
    // mirrored pass.
    if (kind == Kind::frame && frame == 4 && slash->xScale > 0 && step.unit2)
      blinkIcon(shot.unitObj2, {.time = 250 * step.animationMult});
    // Everything below waits for the sprite to end: the push and the damage come after the cut,
    // not with it.
    if (kind != Kind::ended) return;
    fadeAndRemove(slash, 300 * step.animationMult);
    if (step.unit2 && (step.weapon.push > 0 || step.hit.cellPush))
      pushUnit(step, step.unit2, step.hit.cellPush, bearing(shot.home, centreOf(step.unit2.spot)),
               step.hit.isPushDestroyCell ? 0.4 : 0.2, 400);
    showHit(step);
  };
  after(slash, 200 * step.animationMult, [=] {
    slash->isVisible = true;
    slash->toFront();
    play(slash, onEvent);
  });
}

// A chain or a tongue is out for `there` and back for `back`, and strikes shortly before it arrives.
struct Reach {
  // With three token widths to cross, the way out takes 300 ms, the impact comes at 200 and, with
  // a backMult of 1.5, the step ends at 300 + 450 + 400 = 1150. A way of 100 ms or less strikes on
  // arrival, which keeps the delay from going negative.
  Reach(const Step& step, double backMult)
      : shot(step),
        there(shot.distance / shot.unitObj1Width * 100 * step.animationMult),
        back(backMult * there) {
    // The object is copied into the timer because it is a local of the attack function and is gone
    // when the timer fires.
    after(layerParent(), there > 100 ? there - 100 : there, [step, *this] { impact(step); });
    step.completeAfter(there + back + 400 * step.animationMult);
  }
  // The way home is delayed by exactly the way out, so parts given to the same Reach stay in step
  // with each other.
  void run(const Widget& part, const Moves& out, const Moves& home) const {
    tween(part, out, {.time = there, .easing = Easing::outQuad});
    lastTween(part, home, {.time = back, .delay = there, .easing = Easing::outQuad});
  }
  void impact(const Step& step) const {
    showHit(step, back);
    if (step.unit2) pushByWeapon(step, step.hit, shot.angle, 300);
    if (!step.hit.isMiss) blinkIcon(shot.unitObj2);
    bloodSpark(step, step.hit, shot.target, shot.angle, shot.unitObj1Width);
    const Widget star = addStar(shot.target, 0.5 * shot.unitObj2Width, 0);
    lastTween(star, opacity(0.5) + grown(star, 3),
              {.time = 180 * step.animationMult, .easing = Easing::thereAndBack});
  }

  // The order of these members matters: they are initialised as declared, there needs shot, and
  // back needs there.
  ShotData shot;
  double there, back;
};

void chainAttack(const Step& step) {
  const Reach reach(step, 1.5);
  const ShotData& shot = reach.shot;
  const double thick = 0.2 * shot.unitObj1Width * step["chainWidthMult"].number(1);
  // At distance 0 the thickness stands in for the length, as links is a divisor below. A length of
  // 320 gives 10 links.
  const double length = shot.distance > 0 ? shot.distance : thick, links = length / 32;
  // The strip slides out from behind the attacker, and what is still behind him is wiped away.
  const Point behind = along(shot.origin, shot.angle, -length / 2);
  const Widget body = addStrip(animationImage(step["bodyImageId"]), thick, length, behind);
  body->rotation = shot.angle;
  // The picture repeats every 32 units, so the links keep their size at any distance.
  body->paint()->scaleY = 1 / links;
  // The wipe is measured in links around the middle of the strip. With 10 links it runs from -4.5
  // to 5.5, one full strip.
  body.setFilter("filter.wipe", Value::record({{"smoothness", 0.001}, {"progress", 0.5 - links / 2}}));
  body.setFilterValue("direction", 0, 0);
  body.setFilterValue("direction", 1, 1);
  // Place and wipe change in one tween with one easing, so the edge of the wipe stays at the
  // attacker while the strip slides through it.
  reach.run(body, at(along(shot.origin, shot.angle, length / 2)) + changed("progress", 0.5 + links / 2),
            at(behind) + changed("progress", 0.5 - links / 2));
  const Widget tip = addPicture({.image = animationImage(step["tipImageId"]),
                                 .width = 2 * thick * step["tipWidthMult"].number(1),
                                 .height = 4 * thick * step["tipHeightMult"].number(1),
                                 .anchorY = 1,
                                 .rotation = shot.angle},
                                shot.origin);
  // The tip starts at the front end of the strip and travels the same distance in the same time,
  // so the two stay joined.
  reach.run(tip, at(shot.target), at(shot.origin));
  shot.unitObj1->toFront();
  playSound(step["soundId"]);
}

void tongueAttack(const Step& step) {
  const Reach reach(step, step["flyTimeMult"].number(1.5));
  const ShotData& shot = reach.shot;
  const double w = shot.unitObj1Width, squash = step["scaleMult"].number(1);
  const Widget body = addPicture(
      {.image = animationImage(step["bodyImageId"]), .width = 0.6 * w, .height = 0.1 * w, .anchorY = 1},
      shot.origin);
  body->rotation = shot.angle;
  // The tip borrows the width scale of the body, so that both are drawn to one measure.
  const double scale = body->xScale, rest = body->yScale;
  const auto addTip = [&](const Value& imageId) {
    const Widget tip = addPicture({.image = animationImage(imageId), .anchorY = squash}, shot.origin);
    tip->xScale = scale, tip->yScale = scale * squash, tip->rotation = shot.angle;
    tween(tip, changed(Property::yScale, scale), {.time = reach.there, .easing = Easing::thereAndBack});
    reach.run(tip, at(shot.target) + changed(Property::anchorY, step["anchorY"].number(0.3)),
              at(shot.origin) + changed(Property::anchorY, squash));
    return tip;
  };
  const Widget tip = addTip(step["tipImageId"]);
  // The body ends in the middle of the tip and never gets shorter than its resting 0.1 w. With w =
  // 100, a distance of 300 and a tip 40 high it stretches to 280, which is 28 times its rest.
  const double stretched = std::max(shot.distance - tip.getHeight() / 2, 0.1 * w);
  reach.run(body, changed(Property::yScale, rest * stretched / (0.1 * w)), changed(Property::yScale, rest));
  if (step["tipBackImageId"]) {
    // The second tip makes the whole journey unseen, so at the turning point only the alphas are
    // swapped and the picture changes without a jump.
    const Widget grip = addTip(step["tipBackImageId"]);
    grip->alpha = 0;
    after(grip, reach.there, [=] { tip->alpha = 0, grip->alpha = 1; });
  }
  shot.unitObj1->toFront();
}

void trapHit(const Step& step) {
  const Widget trap =
      addPicture({.image = given(step["imagePath"], "image/battle/terrain/" + step["imageId"].str() + ".png"),
                  .width = 0.7 * cellWidth(),
                  .alpha = 0,
                  .filter = "filter.custom.add",
                  .filterValues = Value::record({{"r", 1}, {"g", 0.2}, {"b", 0.1}})},
                 centreOf(step.event.cell2.value_or(step.unit2.spot)));
  lastTween(trap, opacity(1) + grown(trap, 1.25),
            {.time = 1000 * step.animationMult, .easing = Easing::thereAndBack});
  after(trap, 250 * step.animationMult, [=] {
    if (step.event.isMass) return showAOEDamage(step);
    blinkIcon(tokenOf(step.unit2), {.time = 200 * step.animationMult});
    showHit(step);
  });
  // The trap is at its brightest at 500 ms, so the step ends halfway through the picture, 250 ms
  // after the damage.
  step.completeAfter(500 * step.animationMult);
}

void makeBeam(const Step& step) {
  const ShotData shot(step);
  const double m = step.animationMult;
  const Widget beam =
      layAlong(shot, obj::create({.parent = layerParent(),
                                  .image = "bg_grad",
                                  .width = std::max(shot.distance, 1.0),
                                  .height = shot.unitObj1Width * step["beamWidthMult"].number(1),
                                  .color = given(step["beamColor"], "battle_hp"),
                                  .alpha = 0,
                                  .blendMode = "add"}));
  shot.raise();
  if (step["imageId"]) {
    const Widget sign = addPicture({.image = given(step["imagePath"], animationImage(step["imageId"])),
                                    .width = shot.unitObj1Width * step["imageWidthMult"].number(1),
                                    .color = step["imageColor"],
                                    .alpha = 0},
                                   shot.target);
    fade(sign, 1, {.time = 120 * m});
    // Waits 600 ms and fades for 120, so the sign is gone at 720 ms, together with the beam at a
    // multiplier of 1.
    fadeAndRemove(sign, 120 * m, 600 * m);
  }
  // The pulse starts only when the fade is done, as both change the alpha.
  fade(beam, 0.75,
       {.time = 120 * m, .onComplete = [=] { effect::pulse(beam, Property::alpha, 0.5, 240 * m); }});
  playSound(step["soundId"]);
  after(layerParent(), 360 * m, [=] { showHit(step); });
  after(layerParent(), 720, [=] { beam.remove(), step.complete(); });
}

// One id serves both chain and tongue, and an option of the step decides between them.
const BattleAnimation strikes[] = {
    {"melee_attack", meleeAttack},
    {"chain_attack",
     [](const Step& step) { step["isTongueAttack"] ? tongueAttack(step) : chainAttack(step); }},
    {"trap", trapHit},
    {"beam", makeBeam},
};

}  // namespace

void meleeAttack(const Step& step) {
  const ShotData shot(step);
  const double m = step.animationMult;
  shot.unitObj1->toFront();
  tween(shot.unitObj1, at(shot.home + 0.3 * (shot.target - shot.origin)), {.time = 300 * m});
  tween(shot.unitObj1, at(shot.home), {.time = 300 * m, .delay = 300 * m});
  step.hit.isMiss ? dodge(step, shot) : strike(step, shot);
  // A mass blow shows the other victims at 450 ms and throws them away from the attacker, on top
  // of what strike or dodge does for the main target.
  if (step.event.isMass)
    after(layerParent(), 450 * m, [=] { showAOEDamage(step), pushUnitList(step, shot.origin); });
  // Without an attacking token there is no lunge to wait for, so 200 ms will do.
  step.completeAfter((shot.unitObj1 ? 600 : 200) * m);
}

}  // namespace vastel::battle
