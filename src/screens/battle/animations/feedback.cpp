/*
 * Draws the shared parts of an attack: pictures and sprites among the units, the line from
 * attacker to target, and the signs of a hit. ShotData turns a step into points, a bearing and a
 * distance, taken once when it is built. showDamage, setHp and the pushes look a token up by its
 * unit's id, while bloodSpark works from a bare point. A blink changes the icon inside a token and
 * a push moves the token's whole group, so both can run together. None of these functions
 * completes the step; that is left to the caller.
 */
#include "screens/battle/animations/feedback.h"

#include "base/text.h"
#include "ui/catalogue.h"

namespace vastel::battle {

Widget addPicture(WidgetDescriptor picture, Point place) {
  if (!picture.parent) picture.parent = layerParent();
  const Widget made = obj::create(picture);
  put(made, place);
  return made;
}

Widget addStrip(const Value& file, double width, double height, Point place) {
  const Widget strip = addPicture({.width = width, .height = height, .color = "white"}, place);
  strip->paint()->picture = engine::loadPicture(file.text(), engine::Folder::resources,
                                                {.x = engine::Wrap::repeat, .y = engine::Wrap::repeat});
  return strip;
}

Widget addStar(Point place, double width, double alpha, const Paint& colour) {
  return addPicture({.image = "star1", .width = width, .color = colour, .alpha = alpha, .blendMode = "add"},
                    place);
}

Widget createNewSprite(const Widget& parent, const Value& sheetId, double m, double width, int shotNum) {
  const engine::Ref<engine::Sprite> sprite = main::imageSheet->newSprite(sheetId);
  if (!sprite) return {};
  std::vector<engine::Sequence>& sequences = sprite->sequences();
  // With 4 shots the second sequence runs 3 times, and the caller plays the last shot from another
  // one, as fire() does with "single" after "burst".
  if (shotNum > 1 && sequences.size() > 1) sequences[1].loopCount = shotNum - 1;
  for (engine::Sequence& sequence : sequences) sequence.time *= m;
  parent.as<engine::Group>()->insert(sprite);
  // The scale is derived from the sprite's own width, so later changes must multiply it and not
  // overwrite it: 200 wide, asked for at 50, gives 0.25.
  setScale(sprite, width / sprite->width());
  return sprite;
}

void play(const Widget& sprite, SpriteHandler handler, std::string_view sequence) {
  engine::Sprite* frames = sprite.as<engine::Sprite>();
  // A plain picture passes through untouched, so callers may hand over either kind of widget.
  if (!frames) return;
  // An empty handler leaves the earlier one in place; fire() relies on this to go on counting
  // shots in its second sequence.
  if (handler)
    frames->onEvent = [handler](const engine::SpriteEvent& event) { handler(event.kind, event.frame); };
  frames->play(sequence);
}

ShotData::ShotData(const Step& step) : unitObj1(tokenOf(step.unit1)), unitObj2(tokenOf(step.unit2)) {
  const Event& event = step.event;
  if (!step.unit2 && event.cellTarget) unitObj2 = scene().map->getCell(*event.cellTarget);
  unitObj1Width = unitObj1 ? unitObj1["bg"].getWidth() : cellWidth();
  const Widget targetBg = unitObj2.find("bg");  // a cell has none
  unitObj2Width = targetBg ? targetBg.getWidth() : unitObj1Width;
  // Falls back from the unit's spot to the event's first cell. `origin` differs from it while the
  // token is being moved, which is why a recoil returns to `home`.
  home = step.unit1 ? centreOf(step.unit1.spot) : event.cell1 ? centreOf(*event.cell1) : Point();
  origin = unitObj1 ? placeOf(unitObj1) : home;
  target = unitObj2 ? placeOf(unitObj2) : event.cell2 ? centreOf(*event.cell2) : Point();
  angle = bearing(origin, target);
  distance = lengthOf(target - origin);
}

void ShotData::raise() const {
  unitObj1->toFront();
  if (unitObj2.find("icon")) unitObj2->toFront();
}

Widget layAlong(const ShotData& shot, const Widget& thing) {
  // Anchored at its left end, the thing reaches out from the origin. A bearing of 90 points right,
  // where an unturned thing already lies, hence the 90 taken off.
  thing->anchorX = 0, thing->rotation = shot.angle - 90;
  put(thing, shot.origin);
  return thing;
}

void blinkIcon(const Widget& token, const Blink& how) {
  const Widget icon = token.find("icon");  // a cell has none
  if (!icon) return;
  // Blinks may overlap, so each begins from the size at rest.
  if (!icon("scaleOld")) icon.remember("scaleOld", icon->yScale());
  engine::cancelTransitions(*icon.display());
  setScale(icon, icon("scaleOld").number());
  icon.setFillColor("battle_blood");
  const auto restore = [=] {
    after(icon, how.delay, [icon] { icon.setFillColor(given(icon("defaultColor"), "battle_beige")); });
  };
  // A factor of 1 changes nothing to be seen, but the tween must still run, because its end starts
  // the return of the colour.
  tween(icon, grown(icon, how.isNotScale ? 1 : 0.9),
        {.time = how.time, .easing = Easing::thereAndBack, .onComplete = restore});
}

void showPopupText(const Value& text, Point place, double m, double fontSize, const Paint& colour) {
  const Widget popup = addPicture({.group = true, .alpha = 0}, place - Point{0, 0.2 * cellWidth()});
  // Copies set in a ring make the strokes thick, and a wider black ring parts them from any ground.
  const auto addRing = [&](double radius, const Paint& ink) {
    // Eight copies make a ring. The black ring has to be added first, or it would cover the
    // coloured one; at fontSize 50 they lie 4 and 1.25 from the middle.
    for (int angle = 0; angle < 360; angle += 45)
      put(obj::create({.parent = popup, .text = text, .color = ink, .fontSize = fontSize}),
          along({}, angle, radius * fontSize));
  };
  addRing(0.08, "black");
  addRing(0.025, colour);
  // Over the first row it rises only as far as the screen reaches.
  Point end = place - Point{0, 0.6 * cellWidth()};
  // y grows downwards, so the larger value is the lower place. With mapHeight 1000, SH 800 and
  // fontSize 40 the text stops at 120 at the highest.
  end.y = std::max(end.y, (scene().map->mapHeight - SH + fontSize) / 2);
  tween(popup, opacity(1), {.time = 120 * m});
  tween(popup, at(end), {.time = 1000 * m, .easing = Easing::outSine, .onComplete = [=] {
                           fadeAndRemove(popup, 1000 * m, 100 * m);
                         }});
}

void showDamage(const Hit& hit, double m) {
  const Widget token = tokenOf(hit.unit);
  if (!token) return;
  const int damage = hit.damageHp + hit.damageArmor;
  const std::string amount = std::to_string(std::abs(damage));
  const auto show = [&](const std::string& text, const Paint& colour, double size) {
    showPopupText(text, placeOf(token), m, size * token["bg"].getWidth(), colour);
  };
  // The order of the tests decides: a critical hit that also kills looks critical, and a total of
  // zero or less is shown as a gain, so -5 reads "+5".
  if (hit.isMiss) return show(tr("miss"), {1, 1, 1}, 0.35);
  if (damage <= 0) return show("+" + amount, {0, 1, 0}, 0.42);
  if (hit.isCrit) return show("-" + amount, {1, 1, 0.1}, 0.55);
  if (hit.isDeadly()) return show("-" + amount, {1, 0.5, 0}, 0.48);
  show("-" + amount, {1, 0.3, 0.25}, 0.42);
}

void setHp(const Hit& hit, double time) {
  if (Token* token = scene().getToken(hit.unit.id))
    token->setHp(hit.unit, hit.damageHp, hit.damageArmor, time);
}

void showHit(const Step& step, double ringTime) {
  if (!step.unit2) return;
  showDamage(step.hit, step.animationMult);
  setHp(step.hit, ringTime);
}

void showAOEDamage(const Step& step) {
  for (const Hit& hit : step.event.hits) {
    blinkIcon(tokenOf(hit.unit), {.time = 200 * step.animationMult, .delay = 300 * step.animationMult});
    if (hit.damageHp + hit.damageArmor == 0) continue;
    showDamage(hit, step.animationMult);
    setHp(hit);
  }
}

void pushUnit(const Step& step, const UnitView& unit, std::optional<Spot> cellPush, double bearing,
              double factor, double time) {
  Token* token = scene().getToken(unit.id);
  // After a later walk the token belongs elsewhere, and settling would drag it back to the spot
  // that this step knows.
  if (!token || token->walk > step.number) return;
  const double m = step.animationMult;
  const Point home = centreOf(cellPush.value_or(unit.spot));
  const auto settle = [=] {
    token->push =
        tween(token->group, at(home), {.time = 360 * m, .delay = 280 * m, .easing = Easing::outSine});
  };
  // token->push holds whichever phase is under way, the knock or the return, since settle()
  // replaces it; one cancel therefore serves for both. The knock is measured from `home` and not
  // from the present place, so quick pushes do not add up.
  token->push.cancel();
  token->push = tween(token->group, at(along(home, bearing, token->width() * factor)),
                      {.time = time * m, .easing = Easing::outBack, .onComplete = settle});
}

void pushByWeapon(const Step& step, const Hit& hit, double bearing, double timeToCell, double knock) {
  // A push of 2 moves a token by half its width, or by 0.8 of it with isPushDestroyCell; a
  // negative one pulls. Times are passed plain, as pushUnit applies the multiplier.
  if (step.weapon.push)
    pushUnit(step, hit.unit, hit.cellPush, bearing, step.weapon.push * (hit.isPushDestroyCell ? 0.4 : 0.25),
             hit.cellPush ? timeToCell : 150);
  else if (knock != 0)
    pushUnit(step, hit.unit, {}, bearing, knock, 100);
}

void pushUnitList(const Step& step, Point centre) {
  for (const Hit& hit : step.event.hits)
    pushByWeapon(step, hit, bearing(centre, placeOf(tokenOf(hit.unit))), 400);
}

void bloodSpark(const Step& step, const Hit& hit, Point place, double rotation, double width) {
  // Damage to armour alone gives sparks. A bloodType other than "acid" or "snow" leaves the
  // pictures untinted but still enlarges the splash.
  const bool isBlood = hit.damageHp > 0 || step["acid"], isOdd = static_cast<bool>(step["bloodType"]);
  const Key type = step["bloodType"];
  const Paint tint = type == Key("acid")   ? Paint("battle_acid")
                     : type == Key("snow") ? Paint("frost")
                     : isBlood && !isOdd   ? Paint("battle_blood")
                                           : Paint();
  const Widget star = addPicture({.image = "star1",
                                  .width = 0.375 * width * (isOdd && !hit.isMiss ? 1.5 : 1),
                                  .color = hit.isMiss ? Paint("battle_beige") : tint},
                                 place);
  lastTween(star, opacity(0) + grown(star, 2), {.time = 200 * step.animationMult});
  if (hit.isMiss) return;

  const Widget splash = createNewSprite(layerParent(), isBlood ? "blood" : "sparks", step.animationMult,
                                        0.5 * width * (isOdd ? 1.25 : 1));
  if (draw(2) == 1) splash->xScale = -splash->xScale;
  splash->anchorY = isBlood || isOdd ? 0.9 : 0.75;
  splash->rotation = rotation;
  put(splash, place);
  if (tint.isGiven()) splash.setFillColor(tint);
  play(splash, [splash, m = step.animationMult](auto kind, int) {
    if (kind == engine::SpriteEvent::Kind::ended) fadeAndRemove(splash, 200 * m);
  });
  if (isBlood) playSound("impact_body_" + std::to_string(static_cast<int>(draw(3))));
}

}  // namespace vastel::battle
