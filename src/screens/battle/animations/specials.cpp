/*
 * Plays special attacks on the battle screen and shows their results. A function here turns its
 * step into ShotData, which gives the start, the goal, the angle and the tokens, then starts
 * pictures, tweens and timers and returns at once. Damage is shown later from a callback, timed to
 * the moment the effect lands. The callbacks capture the step by value because they outlive the
 * call. Some functions finish the step themselves, while others hand it on to projectileAttack,
 * meleeAttack or explode. The table at the end ties ids to the functions.
 */
#include "base/helpers.h"
#include "screens/battle/animations/feedback.h"

// The tricks of companions and the spells of monsters.
namespace vastel::battle {

namespace {

// The ring time matters for a single hit only, since the mass branch has no use for it.
void showAll(const Step& step, double ringTime = 800) {
  step.event.isMass ? showAOEDamage(step) : showHit(step, ringTime);
}

// The token darts around its victim and flies home. The signs of x and y follow the direction of
// the shot, so the first corner lies on the far side of the target: with the target to the right
// and below, that is its lower right corner.
void distract(const Step& step) {
  const ShotData shot(step);
  const double time = 300 * step.animationMult, half = 0.5 * shot.unitObj1Width;
  const double x = shot.target.x < shot.origin.x ? -half : half,
               y = shot.target.y < shot.origin.y ? -half : half;
  shot.unitObj1->toFront();
  int leg = 0;
  // Five legs run one after another, each delayed by the ones before it: 0, 300, 600, 900 and 1200
  // ms at a multiplier of 1. The damage comes at 5 * time = 1500 ms, just as the last leg ends.
  for (const Point place : {shot.target + Point{x, y}, shot.target - Point{x, y}, shot.target + Point{x, -y},
                            shot.target + Point{-x, y}, shot.home})
    tween(shot.unitObj1, at(place), {.time = time, .delay = time * leg++, .easing = Easing::inQuad});
  after(layerParent(), 5 * time, [=] { showHit(step, time), step.complete(); });
}

void blow(const Step& step, const char* soundId, int shotNum) {
  glue2(step.options, copy2(scene().animation.config.get("projectile_attack", "windBlow")));
  // Set after the merge, so these two win over whatever the config record holds, and before
  // projectileAttack, which is given the same step.
  Value(step.options).set("soundId", soundId).set("shotNum", shotNum);
  projectileAttack(step);
}

// Three marks flash in an arc above the attacker while the howl is already on its way, as nothing
// here waits for them.
void provoke(const Step& step) {
  const ShotData shot(step);
  int count = 0;
  for (const Point offset : {Point{-0.4, -0.25}, Point{0, -0.4}, Point{0.4, -0.25}}) {
    const Widget mark =
        addPicture({.image = "icon_quest", .width = 0.375 * shot.unitObj1Width, .anchorY = 1, .alpha = 0},
                   shot.origin + shot.unitObj1Width * offset);
    // The counter is raised before use, so the marks start at 100, 200 and 300 ms and the last is
    // over at 600 ms, at a multiplier of 1.
    lastTween(mark, opacity(1),
              {.time = 300 * step.animationMult,
               .delay = 100 * step.animationMult * ++count,
               .easing = Easing::thereAndBack});
  }
  // The colour has to be in the options before blow, because blow launches the projectiles before
  // it returns.
  Value(step.options).set("projectileColor", Value::list({1, 0.1, 0.05}));
  blow(step, "wolf_howl", 3);
}

// Two vines start at right angles to the upright, one on either side, and close over the target as
// both turn to 0.
void entangle(const Step& step) {
  const ShotData shot(step);
  for (const int turn : {90, -90}) {
    const Widget vine = addPicture(
        {.image = animationImage("vine1"), .width = 1.1 * shot.unitObj1Width, .rotation = turn, .alpha = 0},
        shot.target);
    fade(vine, 1, {.time = 1000 * step.animationMult, .easing = Easing::thereAndBack});
    lastTween(vine, turned(0), {.time = 1000 * step.animationMult});
  }
  // The vines are brightest at 500 ms and gone at 1000 ms, so the damage falls while they fade and
  // the step ends before they do.
  after(layerParent(), 800 * step.animationMult,
        [=] { showAll(step, 300 * step.animationMult), step.complete(); });
}

void stamp(const Step& step) {
  const ShotData shot(step);
  shot.unitObj1->toFront();
  // The way is measured from origin to target but added to home, so the token leaves from its own
  // place and returns there. With the target 200 away it lunges 60.
  tween(shot.unitObj1, at(shot.home + 0.3 * (shot.target - shot.origin)), {.time = 300 * step.animationMult});
  tween(shot.unitObj1, at(shot.home), {.time = 300 * step.animationMult, .delay = 300 * step.animationMult});
  flare(step, shot.target, shot.unitObj1Width, [=] { showAOEDamage(step); });
  playSound(given(step["soundId"], "explosion"));
}

// The wave opens for 300 ms, strikes, then fades for another 300 ms and finishes the step. These
// times are not scaled by animationMult.
void roar(const Step& step) {
  const ShotData shot(step);
  const Widget wave = addPicture({.image = animationImage("roar"),
                                  .width = 1.3 * cellWidth(),
                                  .rotation = shot.angle,
                                  .filter = "filter.wipe",
                                  .filterValues = Value::record({{"smoothness", 0.05}})},
                                 along(shot.origin, shot.angle, cellWidth()));
  // The direction is set one component at a time, the value first and its index second, which
  // makes (0, -1) here.
  wave.setFilterValue("direction", 0, 0);
  wave.setFilterValue("direction", -1, 1);
  // The delay equals the length of the opening tween below, so the fading starts where the opening
  // ends.
  lastTween(wave, opacity(0) + grown(wave, 0.7),
            {.time = 300, .delay = 300, .onComplete = [=] { step.complete(); }});
  tween(wave, changed("progress", 1) + grown(wave, 1.15),
        {.time = 300, .onComplete = [=] {
           showAOEDamage(step);
           // The bearing is taken anew for each unit from the roaring one, so the victims fan out
           // instead of all sliding along the shot.
           for (const Hit& hit : step.event.hits)
             pushUnit(step, hit.unit, hit.cellPush, bearing(shot.origin, placeOf(tokenOf(hit.unit))), 0.1,
                      100);
         }});
  playSound(given(step["soundId"], "bear_roar"));
}

void swarm(const Step& step) {
  const ShotData shot(step);
  // The flight takes 250 ms per cell: three cells give 750 ms, with the blink at 700, the damage
  // at 750 and the end of the step at 950.
  const double m = step.animationMult, time = lengthOf(shot.target - shot.home) / cellWidth() * 250 * m;
  // Glow and insects share one group, so a single tween carries both.
  const Widget bees = addPicture({.parent = scene().map->getLayer("map"), .group = true}, shot.home);
  const Widget glow = obj::create({.parent = bees,
                                   .image = "star1",
                                   .width = cellWidth(),
                                   .color = {1, 0.8, 0.1},
                                   .alpha = 0.75,
                                   .blendMode = "add"});
  effect::pulse(glow, Property::alpha, 0.25, 250 * m);
  obj::create({.parent = bees, .image = animationImage("swarm"), .width = cellWidth()});
  // A flight shorter than 50 ms, as when home and target coincide, would give a negative delay
  // without the lower bound.
  after(layerParent(), std::max(time - 50 * m, 0.0), [=] { blinkIcon(shot.unitObj2, {.time = 200 * m}); });
  lastTween(bees, at(shot.target), {.time = time, .onComplete = [=] { showAll(step); }});
  step.completeAfter(time + 200 * m);
}

// A band along the shot on which a picture repeats itself.
Widget addRay(const ShotData& shot, const Value& file, double thickness) {
  // At least 1, because the length is a divisor below and attacker and target may share a place.
  const double length = std::max(shot.distance, 1.0);
  const Widget ray = layAlong(shot, addStrip(file, length, thickness));
  // The scale is relative to the length of the band, so a picture keeps the same size on a short
  // and a long shot: a length of 384 gives 0.5, which is two repeats.
  ray->paint()->scaleX = 1.5 * 128 / length;
  return ray;
}

// The bolt flickers six times, 120 ms apart, and the damage falls at the third flicker, at 360 ms.
// A plain bolt is cleared at 720 ms, and an explosive one stays until 1200.
void lightning(const Step& step) {
  const ShotData shot(step);
  const double m = step.animationMult, w = shot.unitObj1Width;
  const bool isExplosive = step.weapon.isTargetExplosion || step["isExplosion"];
  const Widget bolt = addRay(shot, animationImage("lightning_shot"), 0.75 * w);
  const Widget glow = layAlong(shot, obj::create({.parent = layerParent(),
                                                  .image = "bg_grad",
                                                  .width = std::max(shot.distance, 1.0),
                                                  .height = 1.2 * w,
                                                  .color = "battle_hp",
                                                  .alpha = 0.2,
                                                  .blendMode = "add"}));
  effect::pulse(glow, Property::alpha, 0.1, 240 * m);
  shot.raise();
  const Widget star = addStar(shot.target, 1.5 * w);
  const Widget sparks = addPicture({.image = animationImage("lightning"), .width = 1.1 * w}, shot.target);
  playSound("lightning");
  for (int flicker = 1; flicker <= 6; ++flicker)
    after(bolt, flicker * 120 * m, [=] {
      engine::Fill& fill = *bolt->paint();
      // The picture jumps along the bolt by up to about one length either way and is mirrored
      // across it, which makes one texture look like a new bolt.
      fill.x = fill.x + (draw(100) - 50) * 0.02, fill.scaleY = -fill.scaleY;
      sparks->rotation = draw(360);
    });
  after(bolt, 360 * m, [=] {
    blinkIcon(shot.unitObj2, {.delay = 500 * m});
    if (!isExplosive) return showAll(step);
    // These options must be written before explode, which receives the same step.
    Value(step.options).set("gasSpriteId", "lightning2").set("color", "white").set("speedMult", 0.5);
    Value(step.options).set("explosionSoundId", "lightning");
    explode(Blast::poison, step, shot.target, 0.7 * w);
  });
  after(layerParent(), (isExplosive ? 1200 : 720) * m, [=] {
    for (const Widget& part : {bolt, glow, star, sparks}) part.remove();
    // An explosive bolt does not end the step here, as explode has been given the step.
    if (!isExplosive) step.complete();
  });
}

void drain(const Step& step) {
  const ShotData shot(step);
  const double m = step.animationMult, w = shot.unitObj1Width;
  std::vector<Widget> parts;
  // Two dark bands of half a token each meet on the line of the shot and thin out towards their
  // outer edges, which gives the red beam a ground to glow on.
  for (const engine::Direction out : {engine::Direction::down, engine::Direction::up})
    parts.push_back(layAlong(shot, obj::create({.parent = layerParent(),
                                                .width = std::max(shot.distance, 1.0),
                                                .height = 0.5 * w,
                                                .anchorY = out == engine::Direction::down ? 0 : 1,
                                                .blendMode = "multiply",
                                                .gradient = {{0, 1}, {0, 0}, out}})));
  // A copy and not a reference, since the star pushed later may make the vector reallocate.
  const Widget beam = parts.emplace_back(addRay(shot, "image/texture/progress2.png", 0.25 * w));
  beam.setFillColor({1, 0, 0});
  beam->blend = engine::Blend::add, beam->paint()->x = 1;
  // Moving the fill from 1 to 0 makes the picture flow along the beam while the beam itself stays
  // put.
  effect::pulse(beam, Property::fillX, 0, 1000 * m);
  for (const Widget& part : parts) part->alpha = 0, fade(part, 1, {.time = 120 * m});
  shot.raise();
  // Added after the loop that hides and fades the parts, so the star shows at once, yet it is
  // removed with the others.
  if (step.event.cellTarget) parts.push_back(addStar(shot.target, 1.5 * w, 1, "battle_blood"));
  playSound("spell_heal");
  after(layerParent(), 360 * m, [=] { showAll(step); });
  after(layerParent(), 1000, [=] {
    for (const Widget& part : parts) part.remove();
    step.complete();
  });
}

// A blade that is thrown and comes back; at close quarters it is swung.
void hurl(const Step& step, const Value& usualImage, double knock) {
  const ShotData shot(step);
  // The flight takes 200 ms per token width and the return 0.4 of that: three widths give 600 and
  // 240 ms.
  const double m = step.animationMult, w = shot.unitObj1Width, there = shot.distance / w * 200 * m,
               back = 0.4 * there;
  // Nothing has been drawn yet, so meleeAttack can take over the whole step, its completion
  // included.
  if (shot.distance < 1.5 * w) return meleeAttack(step);
  // An explicit image path wins over the image id, and the id wins over the usual picture.
  const Value image = step["projectileImageId"] ? animationImage(step["projectileImageId"]) : usualImage;
  const Widget blade = addPicture(
      {.image = given(step["projectileImagePath"], image), .width = 0.7 * w, .alpha = 0}, shot.origin);
  tween(shot.unitObj1, at(along(shot.home, shot.angle, -0.2 * w)),
        {.time = 360 * m, .delay = 250, .easing = Easing::outQuad});
  tween(shot.unitObj1, at(shot.home), {.time = 360 * m, .delay = 250 + 360 * m, .easing = Easing::outQuad});
  tween(blade, opacity(1) + at(shot.origin + w * Point{0.4, 0.1}) + turned(20), {.time = 350 * m});
  after(blade, 550 * m, [] { playSound("axe_fly"); });
  const auto arrive = [=] {
    if (step.unit2) pushByWeapon(step, step.hit, shot.angle, 300, knock);
    showAll(step, back);
    if (!step.hit.isMiss) blinkIcon(shot.unitObj2);
    bloodSpark(step, step.hit, shot.target, shot.angle, w);
    tween(blade, turned(shot.angle + 675), {.time = 0.3 * back});
    // The thrower is looked up again at this moment, so the blade returns to where he now stands,
    // or to his old place if he has no token.
    lastTween(blade, at(shot.unitObj1 ? placeOf(shot.unitObj1) : shot.home), {.time = back});
    step.completeAfter(back + 400 * m);
  };
  // The throw waits until 600 ms, after the blade has been raised in the first 350. With a flight
  // of 600 it lands at 1200.
  tween(blade, at(shot.target) + turned(540), {.time = there, .delay = 600 * m, .onComplete = arrive});
}

void throwBall(const Step& step) {
  const ShotData shot(step);
  const Widget ball = addPicture({.image = given(step["image"], "image/items/snowman_ball.png"),
                                  .width = step["widthMult"].number(0.5) * shot.unitObj1Width},
                                 {});
  // The ball goes to the centre of the second unit's cell, not to shot.target, so the step must
  // carry that unit.
  lob(step, ball, shot, centreOf(step.unit2.spot), 1, [=] { playSound("spell"), step.completeAfter(200); });
}

// The lambdas fix what the shared functions need beyond the step, such as the knock, which is 0
// for the scythe.
const BattleAnimation specials[] = {
    {"raven_distract", distract},
    {"wolf_provoke", provoke},
    {"pumpkin_vines", entangle},
    {"polar_bear_aoe", stamp},
    {"polar_bear_roar", roar},
    {"hive_attack", swarm},
    {"wind", [](const Step& step) { blow(step, "spell", 1); }},
    {"lightning", lightning},
    {"dracula_beam", drain},
    {"polar_axe", [](const Step& step) { hurl(step, "image/items/polar_axe.png", 0.125); }},
    {"reaper_scythe", [](const Step& step) { hurl(step, "image/items/reaper_scythe.png", 0); }},
    {"ball_summon", throwBall},
};

}  // namespace

}  // namespace vastel::battle
