/*
 * Draws a unit and what befalls it: the round picture with its rings, the small marks, and the
 * piles of effect icons. newToken() and showEffectPiles() need no Token; Token uses both for a
 * unit on the field. It remembers the health and armour last shown and counts each loss from
 * there, so the rings follow the animations and can lag behind the rules.
 */
#include "screens/battle/token.h"

#include "rules/battle/grid/cell.h"
#include "rules/battle/units/card.h"
#include "rules/battle/units/unit.h"
#include "screens/items/panels.h"

namespace vastel::battle {

namespace {

// kGaps in updateEffects() holds one gap for each count up to kMostPiles, so the two must change
// together.
constexpr int kMostPiles = 4, kMostInPile = 5;

// Where the maximum is 0, as for a unit with no armour, the ring is empty and nothing is divided
// by zero.
double shareOf(int value, int most) { return most > 0 ? static_cast<double>(value) / most : 0; }

void fillPile(const Widget& pile, const EffectGroup& effects, const EffectPiles& layout) {
  panels::KeptWidgets icons(pile, "iconList");
  for (int at = 0; at < std::min(effects.stack, kMostInPile); ++at) {
    // Icons are kept by their place in the pile, so only a new one fades in. Of a stack of 7 the
    // first 5 are shown.
    const Widget icon = icons.take(at + 1, [&] {
      const Widget made = obj::create(
          {.parent = pile, .image = effects.obj->record["icon"], .width = layout.iconWidth, .alpha = 0});
      put(made, at * layout.step);
      made->toBack();
      fade(made, 1, {.time = 300});
      return made;
    });
    icon.setFilter(layout.showsPainkiller && effects.isTraumaPainkiller ? Value("filter.greyscale")
                                                                        : Value());
  }
  icons.removeRest();
}

}  // namespace

Widget newToken(const Unit& unit, double size) {
  const Widget token = obj::create({.group = true});
  for (const Value& layer : getLayerList(unit).items()) {
    makeLayer(token, layer, size);
    if (const Value& animation = layer["armorAnimationData"])
      main::animation->run(Value::record({{"id", animation["id"]},
                                          {"isIcon", true},
                                          {"iconGroup", token.asValue()},
                                          {"animationInfo", animation}}));
  }
  token["hp"].setFilterValue("progress", shareOf(unit.hp, unit.hpMax));
  token["armor"].setFilterValue("progress", shareOf(unit.armor, unit.armorMax));
  return token;
}

void showEffectPiles(const Widget& owner, const Unit& unit, const EffectPiles& layout) {
  const std::vector<EffectGroup> groups = getEffectIconGroupList(unit);
  const int count = std::min(static_cast<int>(groups.size()), kMostPiles);
  panels::KeptWidgets piles(owner, "effectTable");
  for (int at = 0; at < count; ++at) {
    // Kept by the effect's objId, a pile can change its place without being made again.
    const Widget pile =
        piles.take(groups[at].obj->objId, [&] { return obj::create({.parent = owner, .group = true}); });
    put(pile, layout.place(at, count));
    fillPile(pile, groups[at], layout);
  }
  piles.removeRest();
}

Token::Token(const Unit& unit, double size)
    : group(newToken(unit, size)), hpOld(unit.hp), armorOld(unit.armor) {
  setHp(unit, 0, 0, 0);
}

// Armour 10 and health 30 that lose 10 and 5 within a time of 800 get 400 each: armour runs at
// once, health after a delay of 400. If either of them rises, health runs first.
void Token::setHp(const Health& unit, int damageHp, int damageArmor, double time) {
  const int hp = std::max(hpOld - damageHp, 0), armor = std::max(armorOld - damageArmor, 0);
  // Armour drains first, and health fills first.
  const bool isBoth = hp != hpOld && armor != armorOld, isRising = hp > hpOld || armor > armorOld;
  if (isBoth) time /= 2;
  const auto dimUnder = [ring = group["hp"]](int cover) { ring->alpha = cover > 0 ? 0.5 : 1; };
  const auto run = [&](engine::Timer& running, Key ring, double share, bool isSecond) {
    running.cancel();
    running =
        tween(group[ring], changed("progress", share),
              {.time = time, .delay = isBoth && isSecond ? time : 0, .onComplete = [=] { dimUnder(armor); }});
  };
  group["armor"]->isVisible = unit.armorMax > 0;
  // The health ring starts as dim as the old armour asks, and a tween that ends sets it by the new
  // armour.
  dimUnder(armorOld);
  if (hp != hpOld) run(animHp_, "hp", shareOf(hp, unit.hpMax), !isRising);
  if (armor != armorOld) run(animArmor_, "armor", shareOf(armor, unit.armorMax), isRising);
  // Set before the tweens end, so a second blow counts from the new values.
  hpOld = hp, armorOld = armor;
}

void Token::updateMarks(const Unit& unit, const Cell* cell, double time) const {
  const auto show = [&](Key mark, bool isOn) { fade(group[mark], isOn ? 1 : 0, {.time = time}); };
  show("cover", cell && cell->isCover);
  show("range", cell && cell->isRangeBonus);
  show("flee", unit.is("isFlee"));
}

void Token::updateEffects(const Unit& unit, double cellWidth) const {
  const auto place = [=](int index, int count) {
    constexpr double kGaps[] = {0, 0.4, 0.32, 0.25};
    // Centres the row: three piles lie at -0.32, 0 and 0.32 cell widths, two at -0.2 and 0.2.
    return cellWidth * Point{(index - (count - 1) / 2.0) * kGaps[count - 1], -0.5};
  };
  showEffectPiles(group, unit,
                  {.iconWidth = 0.35 * cellWidth, .step = {0, -0.06 * cellWidth}, .place = place});
}

}  // namespace vastel::battle
