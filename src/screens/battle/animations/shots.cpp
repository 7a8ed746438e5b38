/*
 * Animates firing and throwing, from the flash to the strike. projectileAttack and shotgunAttack
 * give fire() a callback, which it calls for each shot that the flash sprite reports; the callback
 * sends off a bullet or rocket, or strikes a whole spread. The first shot carries the damage and
 * later ones are for show. The end of a step comes from one place: fire() for bullets and spreads,
 * explode() for rockets and grenades. lob() moves a thrown thing and runs its callback on landing.
 */
#include "screens/battle/animations/feedback.h"

// What is thrown or fired.
namespace vastel::battle {

namespace {

using Kind = engine::SpriteEvent::Kind;

// The fire at the muzzle, and the light and shadow that it throws.
struct ShotFlash {
  // The group is turned to the bearing, so its negative y points at the target and the flash, at
  // -0.5 of a width, sits ahead of the shooter's middle.
  ShotFlash(const Step& step, const ShotData& shot) {
    const double w = shot.unitObj1Width;
    flashGroup = addPicture({.group = true, .rotation = shot.angle}, shot.origin);
    const auto addLight = [](const Widget& parent, const char* id, double wide, const char* blend) {
      return obj::create(
          {.parent = parent, .image = animationImage(id), .width = wide, .alpha = 0, .blendMode = blend});
    };
    if (step["flashLight"]) {
      unitShadow = addLight(flashGroup, "unit_shadow", 2 * w, "multiply");
      unitShadow->y = 0.25 * w;
      const double wide = 0.25 * w * step["frontLigthSize"].number(1.5);
      frontLight = addLight(flashGroup, "shot_light", wide, "add");
      frontLight.scaling(wide, 2 * wide);
      frontLight->anchorY = 1;
    }
    flashSprite = createNewSprite(flashGroup, given(step["flashSpriteId"], "shotgun"), step.animationMult,
                                  w * step["flashSize"].number(2), step["shotNum"].whole(1));
    flashSprite.setFilter(step["flashFilter"]);
    flashSprite->alpha = step["flashAlpha"].number(1),
    flashSprite->anchorY = step["flashAnchorY"].number(0.95);
    flashSprite->y = -0.5 * w;
    // The token is raised above the flash group; the unit's light, made afterwards in the same
    // layer, then lies on top of the token.
    shot.unitObj1->toFront();
    if (!step["flashLight"] || !shot.unitObj1) return;
    unitLight = addLight(layerParent(), "unit_light", w, "add");
    unitLight->rotation = shot.angle;
    put(unitLight, shot.origin);
  }

  void shine(const Value& levels, int frame) const {
    // `levels` holds one list for each light, indexed by the frame of the flash.
    unitShadow->alpha = levels["unitShadow"][frame].number();
    unitLight->alpha = levels["unitLight"][frame].number();
    frontLight->alpha = levels["frontLigth"][frame].number();
  }

  Widget flashGroup, flashSprite, unitShadow, frontLight, unitLight;
};

// Fires all shots of a step, with flash, recoil and sound. `onShot` hears of each with its number from 1.
void fire(const Step& step, const ShotData& shot, const Value& soundId, bool endsStep,
          std::function<void(int)> onShot) {
  const ShotFlash flash(step, shot);
  const double m = step.animationMult, recoil = shot.unitObj1 ? step["recoil"].number() : 0;
  // Flash, token and light move back together, so that the flash stays at the muzzle. A recoil of
  // 0.1 at a width of 100 puts them 10 behind `home`.
  if (recoil != 0)
    for (const Widget& part : {flash.flashGroup, shot.unitObj1, flash.unitLight})
      tween(part, at(along(shot.home, shot.angle, -recoil * shot.unitObj1Width)),
            {.time = 360 * m, .easing = Easing::outQuad});
  const auto finish = [=] {
    for (const Widget& light : {flash.unitShadow, flash.frontLight, flash.unitLight})
      fadeAndRemove(light, 200 * m);
    fadeAndRemove(flash.flashGroup, 300 * m);
    if (recoil != 0) tween(shot.unitObj1, at(shot.home), {.time = 360 * m, .easing = Easing::outQuad});
    // After a recoil the step waits for the 360 that the token needs to get home.
    if (endsStep) step.completeAfter(recoil != 0 ? 360 * m : 0);
  };
  // Without a sprite no events would come, so one shot and the end are reported by hand.
  if (!flash.flashSprite) return onShot(1), finish();

  const auto onEvent = [=](Kind kind, int frame) {
    const Widget& sprite = flash.flashSprite;
    flash.shine(step["flashLight"], frame);
    // With 4 shots, the beginning and two loops of "burst" count 1 to 3, and the beginning of
    // "single" counts 4. The number is kept on the sprite because it must outlast each call.
    if (kind == Kind::began || kind == Kind::loop) {
      sprite.remember("countShot", sprite("countShot").whole() + 1);
      playSound(soundId);
      onShot(sprite("countShot").whole());
    }
    if (kind != Kind::ended) return;
    // "single" is given no handler, so this one stays and reaches finish() when that sequence
    // ends.
    if (sprite.as<engine::Sprite>()->sequence().name == "burst")
      after(sprite, 0, [sprite] { play(sprite, {}, "single"); });
    else
      finish();
  };
  play(flash.flashSprite, onEvent, step["shotNum"].whole(1) > 1 ? "burst" : "single");
}

// Everybody within a spread is struck at once.
void strikeAll(const Step& step, const ShotData& shot) {
  showAOEDamage(step);
  for (const Hit& hit : step.event.hits) {
    const Widget token = tokenOf(hit.unit);
    // Each bearing is taken from the shooter to that victim, so splashes and pushes fan out. A
    // miss gets its star but no push.
    const double direction = bearing(shot.origin, placeOf(token));
    bloodSpark(step, hit, placeOf(token), direction, token["bg"].getWidth());
    if (!hit.isMiss) pushByWeapon(step, hit, direction, 400, step["shotRecoil"].number());
  }
}

void shotgunAttack(const Step& step) {
  const ShotData shot(step);
  fire(step, shot, given(step["soundId"], "shotgun"), true, [=](int number) {
    // The flash may report several shots, but the hits belong to the step as a whole and must be
    // shown once.
    if (number == 1) after(layerParent(), 90 * step.animationMult, [=] { strikeAll(step, shot); });
  });
}

Widget addProjectile(const Step& step, const Widget& flight, double width, double time) {
  const Widget thing =
      step["projectileSpriteId"]
          ? createNewSprite(flight, step["projectileSpriteId"], step.animationMult, width)
          : obj::create(
                {.parent = flight, .image = animationImage(step["projectileImageId"]), .width = width});
  play(thing);
  thing->anchorY = step["projectileAnchorY"].number(0.5);
  if (step["projectileColor"]) thing.setFillColor(step["projectileColor"]);
  if (!step["isAirflow"]) return thing;

  const auto addTrail = [&](const Value& id, double anchor, double alpha) {
    const Widget trail =
        obj::create({.parent = flight, .image = animationImage(id), .anchorY = anchor, .alpha = alpha});
    setScale(trail, thing->xScale * step["projectileLightSize"].number(0.75));
    return trail;
  };
  const Value& glow = step["projectileLightId"];
  // In a flight of 400 the glow fades from 100 to 300 while the airflow comes up over the same
  // span; without a glow the airflow takes the first 100. max() keeps the time from falling below
  // zero in flights shorter than about 133.
  if (glow) fade(addTrail(glow, 0.2, 0.75), 0, {.time = std::max(0.75 * time - 100, 0.0), .delay = 100});
  fade(addTrail("airflow", 0.25, 0), 0.75,
       {.time = (glow ? 0.5 : 0.25) * time, .delay = glow ? 0.25 * time : 0});
  return thing;
}

Point getAim(const Step& step, const ShotData& shot) {
  const std::optional<Spot>& struck = step.event.cellTarget;
  const double w = shot.unitObj2Width, spread = struck ? 1 : step["spread"].number(1);
  // With w 100 and spread 1, a draw of 30 shifts the point by -10, so shots scatter about the
  // middle of the target.
  const double aside = 0.2 * w - spread * draw(0.4 * w), down = 0.2 * w - spread * draw(0.4 * w);
  const Point aim = (struck ? centreOf(*struck) : shot.target) + Point{aside, down};
  if (!step.hit.isMiss || struck) return aim;
  // A miss is turned aside a little and flies on past the target: at distance 300 and w 100, a
  // draw of 60 gives 300 + 60 + 20 = 380.
  const double stray = bearing(shot.origin, aim) + 5 - draw(10);
  return along(shot.origin, stray, shot.distance + draw(0.5 * shot.distance) + 0.2 * w);
}

void shotBullet(const Step& step, const ShotData& shot, bool isFirstShot, bool isFullAnimation) {
  const Point aim = getAim(step, shot);
  const double m = step.animationMult, direction = bearing(shot.origin, aim),
               speed = step["projectileSpeed"].number(80);
  const auto land = [=](bool isNear) {
    if (!step.hit.isMiss) blinkIcon(shot.unitObj2, {.isNotScale = isNear});
    bloodSpark(step, step.hit, aim, direction, shot.unitObj1Width);
    if (!isFirstShot) return;
    if (step.event.isMass) return strikeAll(step, shot);
    if (step.unit2 && !step.hit.isMiss)
      pushByWeapon(step, step.hit, direction, 400, step["shotRecoil"].number());
    // The rings run for as long as the burst adds to them: 3 shots at speed 80 make 800 + 240 =
    // 1040.
    showHit(step, (800 + step["shotNum"].number(1) * speed) * m);
  };
  // At close range a hit lands without a flight. A miss still flies, since the flight is what
  // shows the bullet going past.
  if (!isFullAnimation && !step.hit.isMiss) return land(true);

  // `speed` is the time for one token width, so a larger value is slower: 400 away at width 100
  // and speed 80 takes 320.
  const double time = lengthOf(aim - shot.origin) / shot.unitObj1Width * speed * m;
  const Widget flight = addPicture({.group = true, .rotation = direction, .alpha = 0}, shot.origin);
  addProjectile(step, flight, step["projectileSize"].number(0.2) * shot.unitObj1Width, time);
  // The bullet starts beneath the tokens and comes to the front once it has faded in, so it seems
  // to emerge from under the shooter.
  flight->toBack();
  fade(flight, 1, {.time = speed * m, .onComplete = [flight] { flight->toFront(); }});
  lastTween(flight, at(aim), {.time = time, .easing = Easing::outSine, .onComplete = [=] { land(false); }});
}

// Of several, only the first does the damage and ends the step.
void shotRocket(const Step& step, const ShotData& shot, bool isFirstShot, bool isFullAnimation) {
  const Value& rocket = step.rocketOptions;
  const double m = step.animationMult, speed = rocket["speed"].number(100);
  const auto land = [=] {
    // explode() ends the step, so a call for each rocket would end it several times.
    if (!isFirstShot) return;
    Value(step.options).set("explosionSoundId", step.rocketOptions["soundId"]);
    const Key id = step["rocketId"];
    explode(id == Key("firework") ? Blast::firework
            : id == Key("acid")   ? Blast::poison
                                  : getBlast(step),
            step, shot.target, shot.unitObj1Width);
  };
  if (!isFullAnimation) return after(layerParent(), 100 * m, land);

  const Widget flight = addPicture({.group = true, .rotation = shot.angle, .alpha = 0}, shot.origin);
  const Widget body = obj::create({.parent = flight,
                                   .image = animationImage(rocket["imageId"]),
                                   .width = rocket["imageSize"].number(0.3) * shot.unitObj1Width,
                                   .alpha = rocket["imageAlpha"]});
  Widget exhaust;
  if (rocket["engineSpriteId"])
    exhaust = createNewSprite(flight, rocket["engineSpriteId"], m,
                              rocket["engineSpriteSize"].number(1) * body.getWidth());
  exhaust->y = rocket["engineSpriteY"].number() * body.getHeight(), exhaust->isVisible = false;
  setScale(flight, 0.5);
  // At speed 100 the rocket reaches full size after 150, and only then does the exhaust show; the
  // flight takes 100 for each token width.
  tween(flight, opacity(1) + scaled(1), {.time = 1.5 * speed * m, .onComplete = [=] {
                                           exhaust->isVisible = true;
                                           play(exhaust);
                                         }});
  lastTween(
      flight, at(shot.target),
      {.time = shot.distance / shot.unitObj1Width * speed * m, .easing = Easing::inSine, .onComplete = land});
}

void throwGrenade(const Step& step) {
  const ShotData shot(step);
  const double width = step["grenadeSize"].number(0.5) * shot.unitObj1Width;
  const Point to = step.event.cell2 ? centreOf(*step.event.cell2) : shot.target;
  const Widget thing = step["spriteId"]
                           ? createNewSprite(layerParent(), step["spriteId"], step.animationMult, width)
                           : addPicture({.image = animationImage(step["imageId"]), .width = width}, {});
  play(thing);
  // The wind-up is a share of 650: all of it for a spin, otherwise 0.6, which is 390.
  lob(step, thing, shot, to, step["isSpinBeforeThrow"] ? 1 : 0.6,
      [=] { explode(getBlast(step), step, to, shot.unitObj1Width); });
}

const BattleAnimation shots[] = {{"grenade_attack", throwGrenade},
                                 {"shotgun_attack", shotgunAttack},
                                 {"projectile_attack", projectileAttack}};

}  // namespace

void projectileAttack(const Step& step) {
  const bool hasProjectile = step["projectileImageId"] || step["projectileSpriteId"];
  if (!hasProjectile && !step.rocketOptions) return step.complete();
  const ShotData shot(step);
  // When a step offers both, the projectile is used if a token or cell is struck, and the rocket
  // if there is neither.
  const bool isRocket = step.rocketOptions && !(hasProjectile && shot.unitObj2);
  const bool isFullAnimation = shot.distance >= 1.75 * shot.unitObj1Width;
  fire(step, shot, given(step["soundId"], "pistol"), !isRocket,
       [=](int number) { (isRocket ? shotRocket : shotBullet)(step, shot, number == 1, isFullAnimation); });
}

void lob(const Step& step, const Widget& thing, const ShotData& shot, Point to, double windUp,
         std::function<void()> landing) {
  // The landing must run even with nothing to throw, because throwGrenade's explosion, and so the
  // end of its step, hangs on it.
  if (!thing) return landing();
  const bool isSpin = static_cast<bool>(step["isSpinBeforeThrow"]);
  const double time = 650 * step.animationMult, wait = isSpin ? 0 : 0.5 * time, scale = thing->xScale;
  put(thing, shot.origin);
  setScale(thing, 0.6 * scale);
  thing->alpha = 0;
  const auto release = [=] {
    // The spin stops at -700, which is 20 less two full turns, so this jump cannot be seen. The
    // flight then makes one full turn, from 20 to -340.
    thing->rotation = 20;
    // Growing to 1.25 by mid-flight and shrinking again gives the look of height. Without a spin
    // all three tweens wait for half of `time`, 325 at multiplier 1.
    tween(thing, scaled(1.25 * scale), {.time = time / 2, .delay = wait, .easing = Easing::inSine});
    tween(thing, scaled(scale), {.time = time / 2, .delay = wait + time / 2, .easing = Easing::outSine});
    lastTween(thing, at(to) + turned(-340), {.time = time, .delay = wait, .onComplete = landing});
  };
  tween(thing,
        opacity(1) + scaled(scale) + at(shot.origin + shot.unitObj1Width * Point{0.5, 0.1}) +
            turned(isSpin ? -700 : 20),
        {.time = windUp * time, .onComplete = release});
  playSound(given(step["soundId"], "grenade_throw"));
}

}  // namespace vastel::battle
