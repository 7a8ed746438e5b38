/*
 * Animates what happens to units and cells between attacks: moving, dying, starting and ending a
 * turn, captions, speech and changes of terrain. The step carries a view of the unit, from which
 * the functions fetch the live unit out of the fight and its token out of the scene. The rules
 * have already been applied by then, so the old state comes from the step or from what the token
 * last showed. A token may be missing, and the step is still completed then.
 */
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/cell.h"
#include "rules/battle/units/card.h"
#include "rules/battle/units/unit.h"
#include "screens/battle/action_buttons.h"
#include "screens/battle/animations/feedback.h"

// What befalls units and cells outside an attack.
namespace vastel::battle {

namespace {

// Dereferenced without a check, so the fight must still know the unit by its id, even when the
// step tells of its death.
const Unit& unitOf(const Step& step) { return *main::battle->fight().getUnit(step.unit1.id); }

// Whether it shows any.
bool updateEffectList(const Step& step) {
  const Token* token = scene().getToken(step.unit1.id);
  if (token) token->updateEffects(unitOf(step), cellWidth());
  // The answer comes from the unit and not from its token, so callers may pause for icons even if
  // there is no token to show them.
  return !getEffectIconGroupList(unitOf(step)).empty();
}

// Without a spot the marks are updated with no cell. Walking does this at the start and passes the
// final cell on arrival.
void updateUnitCell(const Step& step, std::optional<Spot> spot) {
  const Token* token = scene().getToken(step.unit1.id);
  const Cell* cell = spot ? main::battle->fight().getCell(*spot) : nullptr;
  if (token) token->updateMarks(unitOf(step), cell, 200 * step.animationMult);
}

// Each call moves the token by one cell and calls itself when the tween ends. The first entry of
// the path is where the unit stands, so walk begins with 1: a path of three cells takes two legs,
// and the third call finishes the step.
void unitMoveStep(const Step& step, size_t next) {
  const Widget token = tokenOf(step.unit1);
  const std::vector<Spot>& path = step.event.pathCell;
  if (next >= path.size() || !token) {
    // With an empty path the marks fall back on the spot in the step.
    updateUnitCell(step, path.empty() ? step.unit1.spot : path.back());
    return step.completeAfter(10);
  }
  // It swells while it passes over somebody.
  const Unit* there = main::battle->fight().getUnitForXY(path[next].x, path[next].y);
  // The last cell never counts as passing over, so the final leg brings the token back to scale 1.
  const bool isOver = there && there->id != step.unit1.id && next + 1 < path.size();
  token->toFront();
  tween(token, at(centreOf(path[next])) + scaled(isOver ? 1.25 : 1),
        {.time = 250 * step.animationMult, .onComplete = [=] { unitMoveStep(step, next + 1); }});
}

void walk(const Step& step) {
  updateEffectList(step);
  playSound("battle_move");
  if (Token* token = scene().getToken(step.unit1.id)) {
    // This has to come before the first leg is set, or it would cancel that too. Leftover tweens
    // would otherwise pull the token away from its path.
    engine::cancelTransitions(*token->group.display());
    token->group->alpha = 1;  // a newcomer may still have been fading in
    token->walk = step.number;
  }
  updateUnitCell(step, {});
  unitMoveStep(step, 1);
}

// The fade has its own length, so the time passed in only sets how long the step lasts.
void leave(const Step& step, double time) {
  fade(tokenOf(step.unit1), 0, {.time = 300 * step.animationMult});
  step.completeAfter(time * step.animationMult);
}

void die(const Step& step) {
  const DeathLayer stain = getDeathLayer(unitOf(step));
  // The id is built from the cell, so a cell gets one stain however many die there: a second death
  // on 3x2 finds stain_3x2 and adds nothing.
  const Key where = "stain_" + std::to_string(step.unit1.spot.x) + "x" + std::to_string(step.unit1.spot.y);
  if (!stain.image.empty() && !layerParent().find(where)) {
    const Widget made = addPicture({.id = where,
                                    .image = stain.image,
                                    .width = 0.9 * cellWidth(),
                                    .alpha = 0,
                                    .blendMode = stain.blendMode},
                                   centreOf(step.unit1.spot));
    // Sent to the back so that it lies under the tokens.
    made->toBack();
    fade(made, 1, {.time = 300 * step.animationMult, .delay = 200 * step.animationMult});
  }
  leave(step, 300);
}

void appear(const Widget& token, double time) {
  // The alpha is cleared before the token becomes visible, so it does not flash up at full
  // strength first.
  token->alpha = 0, token->isVisible = true;
  fade(token, 1, {.time = time});
}

void begin(const Step& step) {
  updateUnitCell(step, step.unit1.spot);
  Token* token = scene().getToken(step.unit1.id);
  if (token) appear(token->group["select"], 200 * step.animationMult);
  // One that was seen thrown towards a cell which another took first has stayed where it was.
  if (token && lengthOf(placeOf(token->group) - centreOf(step.unit1.spot)) > cellWidth() / 2) {
    // The pending throw is cancelled first, or it would compete with the tween that brings the
    // token to its cell.
    token->push.cancel();
    tween(token->group, at(centreOf(step.unit1.spot)), {.time = 200 * step.animationMult});
  }
  // Catches up when the token still shows old numbers. If it shows 30 hp and the step says 24,
  // setHp is given a loss of 6, and the step lasts 400 ms instead of 200.
  const bool isBehind = token && (token->hpOld != step.unit1.hp || token->armorOld != step.unit1.armor);
  if (isBehind)
    token->setHp(step.unit1, token->hpOld - step.unit1.hp, token->armorOld - step.unit1.armor,
                 300 * step.animationMult);
  step.completeAfter((isBehind ? 400 : 200) * step.animationMult);
}

void end(const Step& step) {
  // The frame is only faded out and not removed, so that begin can show it again next time.
  fade(tokenOf(step.unit1)["select"], 0, {.time = 200 * step.animationMult});
  updateEffectList(step);
  step.completeAfter(200 * step.animationMult);
}

// The old unit and the listed ones fade out while the new one fades in, all over 600 ms. The step
// ends halfway, so the two pictures are still blending.
void replace(const Step& step) {
  fade(tokenOf(step.unit1), 0, {.time = 600 * step.animationMult});
  for (const int id : step.event.unitHideList)
    fade(scene().getTokenGroup(id), 0, {.time = 600 * step.animationMult});
  appear(tokenOf(step.unit2), 600 * step.animationMult);
  step.completeAfter(300 * step.animationMult);
}

// The caption of a perk that has just acted.
void showEffectText(const Step& step) {
  const Widget token = tokenOf(step.unit1);
  const Value& level = step["level"];
  // A level that is missing differs from a level of 0: without one the caption is shown with no
  // number, while 0 or less ends the step at once.
  if (!token || (level && level.number() <= 0)) return step.complete();
  const double w = token["bg"].getWidth(), m = step.animationMult, delay = step["delay"].number(210) * m;
  const double show = step["showTime"].number(180) * m, hide = step["hideTime"].number(1000) * m;
  // An explicit text wins over the name of the perk. With a level of 2 the caption reads as the
  // name followed by x2.
  const Value name = step["textId"] ? strings[step["textId"]] : main::battle->perk.get(step["type"], "name");
  const Widget caption =
      addPicture({.id = "caption", .parent = token, .group = true, .alpha = 0}, {0, -0.375 * w});
  const Widget text = obj::create({.id = "text",
                                   .parent = caption,
                                   .emText = std::string(name.text()) + (level ? " x" + level.str() : ""),
                                   .color = given(step["fontColor"], "white"),
                                   .fontSize = step["fontSize"].number(0.3) * w});
  // The backgrounds come after the text because their size is taken from it. Each is sent to the
  // back, so the star, made last, ends up lowest.
  obj::create(
      {.parent = caption, .image = "title_bg", .width = text.getWidth() + 0.3 * w, .height = 0.42 * w})
      ->toBack();
  obj::create({.parent = caption,
               .image = "star1",
               .width = 1.5 * text.getWidth(),
               .height = 1.5 * text.getHeight(),
               .color = step["bgColor"],
               .blendMode = "add"})
      ->toBack();
  if (step["isShakeX"]) {
    // Starting at -0.05 w and swinging to 0.05 w keeps the shaking centred on the token.
    caption->x = -0.05 * w;
    effect::pulse(caption, Property::x, 0.05 * w, 120 * m);
  }
  fade(caption, 1, {.time = show, .onComplete = [=] { fadeAndRemove(caption, hide, delay); }});
  // With the default times this is 180 + 210 + 500 = 890 ms, when the caption is halfway through
  // fading.
  step.completeAfter(show + delay + hide / 2);
}

void showSummon(const Step& step) {
  // A repair is drawn over the second unit, any other effect over the first.
  const UnitView& anchor = Key(step["effectId"]) == Key("summon_repair") ? step.unit2 : step.unit1;
  const Widget sign = addPicture({.image = animationImage(step["imageId"]), .width = cellWidth(), .alpha = 0},
                                 centreOf(anchor.spot));
  fade(sign, 1, {.time = 1000 * step.animationMult, .easing = Easing::thereAndBack});
  lastTween(sign, grown(sign, step["imageScale"].number(1.25)) + turned(step["isRotation"] ? 180 : 0),
            {.time = 1000 * step.animationMult});
  // The numbers change at 200 ms, while the sign is still growing and brightening.
  if (step["isUpdateHp"]) after(sign, 200 * step.animationMult, [=] { showHit(step); });
  playSound(step["soundId"]);
  step.completeAfter(1000 * step.animationMult);
}

void talk(const Step& step) {
  const Widget token = tokenOf(step.unit1);
  const double w = token["bg"].getWidth(), m = step.animationMult;
  // Arranged before the token is checked, so the step also ends when there is nobody to speak. The
  // bubble rises until 700 ms and holds for 700 more, so it starts to fade just as the step ends.
  step.completeAfter(1400 * m);
  if (!token) return;
  // Over his head, but on the screen: it rises by 0.15 w and is half a token high.
  Point place = token->toScreen({0, -0.5 * w});
  // With w = 100 the bubble starts no higher than 42, rises by 15 to 27 and reaches 25 above its
  // middle, which leaves its top at 2.
  place.y = std::max(place.y, 0.42 * w);
  const Widget bubble = addPicture({.parent = scene().group, .group = true, .alpha = 0}, place);
  const Widget text = obj::create(
      {.parent = bubble, .emText = step["text"], .color = "beige", .fontSize = 0.3 * w, .widthMax = 3.5 * w});
  obj::create({.parent = bubble, .image = "title_bg", .width = text.getWidth() + 0.4 * w, .height = 0.5 * w})
      ->toBack();
  tween(bubble, opacity(1) + at(place - Point{0, 0.15 * w}),
        {.time = 500 * m, .delay = 200 * m, .onComplete = [=] { fadeAndRemove(bubble, 400 * m, 700 * m); }});
}

void replaceWeapon(const Step& step) {
  // Covers the two slides of 300 ms each, and is set before the early return so that the step ends
  // without a button as well.
  step.completeAfter(700);
  const Widget button = getWeaponButton(unitOf(step), step.event.weaponId);
  if (!button) return;
  // Taken before the button moves, as the way back needs it.
  const Point rest = placeOf(button);
  button.remember("notUpdate", true);
  button["infoGroup"]->isVisible = false;
  tween(button, at(rest - Point{1.5 * button.getWidth(), 0}), {.time = 300, .onComplete = [=] {
                                                                 // The flag is held during the slide out and lifted
                                                                 // before the button is updated. The unit is fetched
                                                                 // anew here, so the button gets its present state.
                                                                 button.remember("notUpdate", {});
                                                                 updateWeaponButton(button, unitOf(step));
                                                                 tween(button, at(rest), {.time = 300});
                                                               }});
}

void destroyCell(const Step& step) {
  Field& field = *scene().map;
  // The fight already holds the new cell, and the old terrain is known only from the step.
  const Cell& now = *main::battle->fight().getCell(*step.event.cell1);
  const Value& was = step["terrain"];
  const bool isSamePicture =
      was.get("layerList", 2, "imageFile") == now.record.get("layerList", 2, "imageFile");
  // The view is rebuilt when the picture is unchanged or the id is a new one. If only the picture
  // differs under the same id, just the sound is played.
  if (isSamePicture || Key(was["id"]) != now.objId) {
    const Widget old = field.getCell(now), fresh = field.createCellMap(now);
    fresh->alpha = 0;
    // For an equal picture the old view stays opaque while the new one fades in over it, so the
    // cell does not grow dim. Different pictures cross over, the new one 50 ms later.
    fade(fresh, 1, {.time = 200 * step.animationMult, .delay = isSamePicture ? 0 : 50 * step.animationMult});
    lastTween(old, opacity(isSamePicture ? 1 : 0), {.time = 200 * step.animationMult});
    field.updateAll(main::battle->fight());
  }
  playSound(was["soundDestroy"]);
  step.completeAfter(100 * step.animationMult);
}

void showOwnDamage(const Step& step, bool movesRings, double time) {
  // A copy, so the step keeps its own figures. With 20 hp left after a loss of 5, the hit is shown
  // as starting from 25.
  Hit hit = step.hit;
  hit.unit.hp += hit.damageHp;  // it is told after the fact
  showDamage(hit, step.animationMult);
  if (movesRings) setHp(hit);
  step.completeAfter(time * step.animationMult);
}

const BattleAnimation units[] = {
    {"unit_move", walk},
    {"unit_before_battle", [](const Step& step) { updateUnitCell(step, step.unit1.spot), step.complete(); }},
    {"unit_update_effects",
     [](const Step& step) {
       // The update stands on the left of the or, so it is carried out even when the option alone
       // would call for the pause.
       updateEffectList(step) || step["isUpdateEffect"] ? step.completeAfter(150 * step.animationMult)
                                                        : step.complete();
     }},
    {"after_unit_damage",
     [](const Step& step) {
       updateEffectList(step) ? step.completeAfter(200 * step.animationMult) : step.complete();
     }},
    {"unit_death", die},
    {"unit_escape", [](const Step& step) { leave(step, 300); }},
    {"unit_flee", [](const Step& step) { leave(step, 400), main::interface->update("battle_ui"); }},
    {"unit_show_damage",
     [](const Step& step) { showOwnDamage(step, static_cast<bool>(step["isUpdateHp"]), 1100); }},
    {"unit_update_hp", [](const Step& step) { showOwnDamage(step, true, 100); }},
    {"unit_begin", begin},
    {"unit_ending", end},
    {"unit_spawn",
     [](const Step& step) {
       // The step ends at 400 ms while the fade takes 600, which is why walk sets the alpha back
       // to 1.
       appear(tokenOf(step.unit1), 600 * step.animationMult), step.completeAfter(400 * step.animationMult);
     }},
    {"unit_replace", replace},
    {"show_effect_text", showEffectText},
    {"show_summon", showSummon},
    {"unit_talk", talk},
    {"unit_replace_weapon", replaceWeapon},
    {"cell_damage",
     [](const Step& step) {
       // Hp and armor losses are added into one number, and a sum of 0 shows nothing. The step
       // ends at once either way.
       if (const int damage = step.event.hp + step.event.armor; damage > 0)
         showPopupText("-" + std::to_string(damage), centreOf(*step.event.cell1), step.animationMult,
                       0.35 * cellWidth(), "battle_beige");
       step.complete();
     }},
    {"cell_destroy", destroyCell},
    {"cell_detect",
     [](const Step& step) {
       // Only a hidden picture is brought in, because appear would first blank one that can
       // already be seen.
       if (const Widget picture = scene().map->getCell(*step.event.cell1)["img"]; !picture->isVisible)
         appear(picture, 300 * step.animationMult);
       step.complete();
     }},
};

}  // namespace

}  // namespace vastel::battle
