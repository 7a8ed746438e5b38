/*
 * Builds the buttons for what a unit can do in battle and keeps them in line with the rules.
 * updateActionList walks the actions the fight allows, takes the kept button for each or makes a
 * new one, refreshes it, puts it in its place and drops the buttons no longer asked for. The make
 * functions set up what stays fixed for a button and the update functions what changes from turn
 * to turn. The tap handlers find their weapon or action through values remembered in the button,
 * change the fight, and then call scene().update() instead of touching the widgets themselves.
 */
#include "screens/battle/action_buttons.h"

#include "base/text.h"
#include "rules/battle/actions/actions.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/units/unit.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "screens/battle/scene.h"
#include "screens/items/panels.h"

namespace vastel::battle {

namespace {

double buttonWidth() { return 0.9 * columnWidth(); }
double weaponHeight() { return 0.135 * SHK; }
double starSide() { return 0.032 * SHK; }
double pictureX() { return -0.29 * buttonWidth(); }
double infoLeft() { return -0.06 * buttonWidth(); }
double lineY(int line) { return (line - 2.05) * 0.275 * weaponHeight(); }

// The unit's id comes first so that two units with the same weapon id, or with a move button,
// don't share a button when the shown unit changes.
std::string keyOf(const Unit& unit, Key action) { return std::to_string(unit.id) + "_" + action.text(); }
// The empty Value takes the filter away again, so one call both greys a widget and restores it.
Value greyIf(bool isGrey) { return isGrey ? Value("filter.greyscale") : Value(); }

// The price in action points; where the row ends.
double showStars(const Widget& owner, int count, Point first, bool isGrey) {
  panels::KeptWidgets stars(owner, "starList");
  for (int at = 0; at < count; ++at) {
    // The lambda runs when this place in the row has no star yet. Place and filter are set after
    // it, outside the lambda, because a kept star may need new ones.
    const Widget star = stars.take(at + 1, [&] {
      return obj::create({.parent = owner, .image = "action_point_icon", .width = starSide()});
    });
    put(star, first + Point{at * 0.85 * starSide(), 0});
    star.setFilter(greyIf(isGrey));
  }
  // If the price falls from 4 to 2, stars 3 and 4 were not taken in this pass and go here.
  stars.removeRest();
  // With three stars the row ends 2.55 star sides after first.x; with none it ends at first.x
  // itself.
  return first.x + count * 0.85 * starSide();
}

// --- Moving and escaping ---

void updateMoveButton(const Widget& button, const Unit& unit) {
  // An escape button is never greyed here; whether the unit may escape is checked at the tap.
  const bool isEscape = static_cast<bool>(button("isEscape")), isGrey = !isEscape && !unit.checkAccessMove();
  showStars(button, isEscape ? unit.getApEscape() : unit.getApMove(), {0.38 * buttonWidth(), 0}, isGrey);
  button["countUse"].setText(unit.getCountMove() > 1 ? "x" + std::to_string(unit.getCountMove()) : "");
  // The rim is lit on escape at all times, where it pulses, but on move just while the unit is in
  // its moving mode.
  button["select"]->isVisible = isEscape || unit.isMove;
  for (const Key part : {"bg", "select"}) button[part].setFilter(greyIf(isGrey));
}

Widget makeMoveButton(bool isEscape) {
  const Widget button =
      main::button->create({.templateId = "unit_action",
                            .obj = {{.id = "text", .text = isEscape ? tr("escape") : tr("move")},
                                    {.id = "image", .image = isEscape ? "escape" : "move"}}});
  // tapAction and updateMoveButton tell the two kinds apart by this mark, since both come from the
  // same template.
  button.remember(isEscape ? Key("isEscape") : Key("isMove"), true);
  if (!isEscape) return button;
  button["select"]->alpha = 0.9, button["select"]->blend = engine::Blend::add;
  effect::pulse(button["select"], Property::alpha, 0, 2000);
  return button;
}

void askToEscape() {
  scene().attackDeselect();
  const auto leave = [] {
    // Runs when the player has answered, so the current unit is fetched and checked again instead
    // of being captured when the question was asked.
    if (Unit* unit = main::battle->fight().unitCurrent; unit && unit->checkEscape()) escape(*unit);
    main::battle->advance();
  };
  main::interface->ask({.title = tr("escape"), .text = tr("sureEscapeBattle"), .onConfirm = leave});
}

void tapAction(const vastel::Event& event) {
  Unit* unit = main::battle->fight().unitCurrent;
  if (!unit) return;
  if (event.button()("isEscape")) return unit->checkEscape() ? askToEscape() : void();
  chooseMove(*unit);
  scene().attackDeselect();
  scene().update();
}

// --- Weapons ---

Widget makeWeaponButton(const Weapon& weapon) {
  const Value item = weapon.getItemObj();
  const Widget button = main::button->create({.templateId = "unit_weapon"});
  button.remember("weaponId", weapon.id);
  const double side = 0.88 * weaponHeight(), mark = 0.3 * side;
  // Offsets are fractions of the picture's side from its centre, so 0.45 and -0.33 mean the upper
  // right corner.
  const auto add = [&](WidgetDescriptor picture, double x = 0, double y = 0) {
    picture.parent = button["itemGroup"], picture.x = pictureX() + x * side, picture.y = y * side;
    obj::create(picture);
  };
  // A weapon without an item counts as rank 1, and rank 1 has no frame.
  if (const int rank = item ? main::itemlist->getRank(item) : 1; rank > 1)
    add({.id = "imageRank", .image = "battle_rar" + std::to_string(rank), .width = side});
  // The weapon's own image goes before that of its item; the weapon's icon is used when both are
  // missing.
  const Value& image = weapon.record["image"] ? weapon.record["image"] : item["image"];
  add({.id = "image", .image = image ? image : weapon.record["icon"], .width = side});
  if (item["comboImage"])
    add({.id = "comboImage",
         .image = item["comboImage"],
         .width = side * item["comboImageSize"].number(1),
         .color = item["comboImageColor"],
         .alpha = item["comboImageAlpha"]},
        item["comboImageX"].number(), item["comboImageY"].number());
  // Both marks use the same corner, so a weapon gets one of them, and piercing armour goes before
  // an effect.
  if (weapon.isArmorPiercing)
    add({.image = "armor_piercing_icon", .width = mark, .color = "black", .blendMode = "multiply"}, 0.45,
        -0.33);
  else if (!weapon.effectList.empty())
    add({.id = "weaponEffectIcon",
         .image = weapon.effectList.front().record["weaponIcon"],
         .width = 1.1 * mark},
        0.45, -0.33);
  add({.id = "broken", .image = "broken_weapon_icon", .width = 0.8 * side, .color = "battle_blood"});
  return button;
}

// One line of text beside the weapon. Without an icon there is nothing to show, so an empty
// InfoLine stands for "no line"; isShort turns the text red.
struct InfoLine {
  const char* icon = nullptr;
  std::string text = {};
  bool isShort = false;
};

// The first case that fits wins: the effect's name for a unit that needs items, then what is
// summoned, then the damage. A weapon with an empty damage spread gets no line.
InfoLine getMainLine(const Weapon& weapon, const Unit& unit) {
  if (weapon.isEffect && unit.isNeedItem && !weapon.effectList.empty())
    return {"icon_star", weapon.effectList.front().getName()};
  if (weapon.isSummon) {
    const Keys& kinds = weapon.spawning.spawnUnits;
    const Value& name = weapon.record["spawnUnitName"];
    // The record's own name goes first, then the name of the first kind spawned. With no kinds the
    // empty name is used, so that kinds[0] is not read from an empty list.
    return {"summon_icon",
            std::string((name || kinds.empty() ? name : main::battle->unit.get(kinds[0], "name")).text())};
  }
  if (weapon.damage == Spread()) return {};
  // The damage is worked out against the chosen unit, so the text can change when another target
  // is chosen.
  return {"damage_icon", getDamageText(weapon, unit.fight->unitChoose)};
}

// Tells what limits the weapon. For an item it is ammunition, needed against held: 3 needed with 2
// held gives "3/2" in red. An item without ammunition ends with an empty line and does not go on
// to the cases below.
InfoLine getSecondLine(const Weapon& weapon, const Unit& unit) {
  if (unit.isNeedItem && weapon.getItemObj()) {
    if (!weapon.ammo) return {};
    const double held = main::inventory->getItemCount(weapon.ammo->id);
    return {"bullet_icon", Value(weapon.ammo->count).str() + "/" + Value(held).str(),
            held < weapon.ammo->count};
  }
  // No limit and a limit of 0 are treated alike. With a limit of 3 and one use spent the text is
  // "1/2"; max keeps the rest from going below 0.
  if (weapon.maxUse.value_or(0) > 0)
    return {"bullet_icon", "1/" + std::to_string(std::max(*weapon.maxUse - weapon.countUse, 0))};
  if (!weapon.effectList.empty()) return {"icon_star", weapon.effectList.front().getName()};
  return {};
}

void showLine(const Widget& info, int number, const InfoLine& line) {
  const Key iconId = "icon" + std::to_string(number), textId = "text" + std::to_string(number);
  // Icon and text are made together, the first time the line has something to show, so looking for
  // the icon alone is enough. Later calls change the text and its colour.
  if (line.icon && !info.find(iconId)) {
    obj::create({.id = iconId,
                 .parent = info,
                 .image = line.icon,
                 .width = starSide(),
                 .x = infoLeft() + starSide() / 2,
                 .y = lineY(number),
                 .color = "beige"});
    WidgetDescriptor text =
        leftText(textId, infoLeft() + 1.25 * starSide(), lineY(number), 0.032 * SHK, 0.4 * buttonWidth());
    text.parent = info;
    obj::create(text);
  }
  info.find(textId).setText(line.text);
  info.find(textId).setFillColor(line.isShort ? Paint(1, 0, 0) : Paint("beige"));
}

// Units that use action points get stars; the others get "x" and the uses left, and no stars. The
// clock stands after whichever is shown, so the row's end has to be known first.
void showCost(const Widget& button, const Weapon& weapon, const Unit& unit) {
  const int cost = unit.isUseAp ? weapon.getAp() : 0;
  double end = showStars(button["infoGroup"], cost, {infoLeft() + starSide() / 2, lineY(1)}, unit.ap < cost);
  // While the weapon cools down the count is left out and the red number by the clock takes over.
  const bool isCounted = !unit.isUseAp && weapon.cooldownLeft == 0;
  button["countUse"].setText(isCounted ? "x" + std::to_string(weapon.getCountUse()) : "");
  // Leaves room for the count, as no stars have moved the end. The clock then stands 2.9 star
  // sides from infoLeft, against 2.6 after two stars.
  if (!unit.isUseAp) end += 2 * starSide();
  const Widget clock = button["cooldownIcon"], rounds = button["cooldown"];
  clock->isVisible = rounds->isVisible = weapon.cooldown > 0;
  // Shows the rounds still to wait in red, or the full cooldown in beige when the weapon is ready.
  rounds.setText(weapon.cooldownLeft > 0 ? weapon.cooldownLeft : weapon.cooldown);
  rounds.setFillColor(weapon.cooldownLeft > 0 ? Paint(1, 0, 0) : Paint("beige"));
  clock->x = end + 0.4 * starSide(), rounds->x = end + 1.4 * starSide();
}

void tapWeapon(const vastel::Event& event) {
  Fight& fight = main::battle->fight();
  Unit* unit = fight.unitCurrent;
  Weapon* weapon = unit ? unit->getWeapon(event.button()("weaponId")) : nullptr;
  if (!weapon) return;
  const Unit* target = fight.unitChoose;
  const Cell* cell = fight.cellChoose;
  // A tap on a broken weapon that can be replaced does just that; choosing the new one takes
  // another tap.
  if (weapon->checkReplaceBroken()) {
    weapon->replaceBroken();
  } else {
    chooseWeapon(*unit, weapon);
    // A target or cell chosen earlier is kept and aimed at with the new weapon; with neither, the
    // old aim is cleared.
    target || cell ? scene().attackSelect(*unit, target, cell, false) : scene().attackDeselect();
  }
  scene().update();
}

// The two lowest layers of both templates: the background, which takes the taps, and a rim of the
// same size that the update functions show when the action is chosen.
WidgetList plate(const char* image, const char* rim, double height) {
  return {{.id = "bg", .image = image, .width = buttonWidth(), .height = height, .tap = true},
          {.id = "select", .image = rim, .width = buttonWidth(), .height = height, .color = kChosen}};
}

const ScreenModule actionButtonsModule("battle/action_buttons", [] {
  const double wide = buttonWidth();
  WidgetList move = plate("bg_move", "bg_move_over", 0.075 * SHK),
             weapon = plate("bg_weapon", "bg_weapon_over", weaponHeight());
  move.insert(move.end(),
              {{.id = "text", .text = "", .color = "black", .fontSize = 0.036 * SHK, .widthMax = 0.46 * wide},
               {.id = "image", .width = 0.055 * SHK, .x = -0.37 * wide, .color = "black"},
               {.id = "countUse", .text = "", .x = 0.28 * wide, .color = "black", .fontSize = 0.03 * SHK}});
  main::button->initTemplate(
      {.id = "unit_action", .notGlobal = true, .obj = move, .action = tapAction, .soundId = "button_click"});

  WidgetDescriptor count = leftText("countUse", infoLeft(), lineY(1), 0.032 * SHK, 0.2 * wide);
  // What belongs to infoGroup disappears with it when the weapon breaks; brokenText stays outside
  // so that it can be shown in its place.
  count.parentId = "infoGroup";
  weapon.insert(
      weapon.end(),
      {{.id = "itemGroup", .group = true},
       {.id = "infoGroup", .group = true},
       count,
       {.id = "cooldownIcon",
        .parentId = "infoGroup",
        .image = "icon_clock",
        .width = starSide(),
        .y = lineY(1),
        .color = "beige"},
       {.id = "cooldown", .parentId = "infoGroup", .text = "", .y = lineY(1), .fontSize = 0.032 * SHK},
       {.id = "brokenText",
        .text = tr("replace"),
        .x = 0.2 * wide,
        .color = "beige",
        .fontSize = 0.036 * SHK,
        .widthMax = 0.5 * wide}});
  WidgetDescriptor bar = panels::durabilityBar(0.9 * weaponHeight());
  // The left edge is emptied first, so that x alone decides where the bar stands.
  bar.left = {}, bar.x = -0.46 * wide;
  weapon.push_back(bar);
  main::button->initTemplate({.id = "unit_weapon",
                              .notGlobal = true,
                              .obj = weapon,
                              .action = tapWeapon,
                              .soundId = "button_click"});
});

}  // namespace

WidgetDescriptor leftText(Key id, double left, double y, double size, double widthMax, const Paint& colour) {
  return {
      .id = id, .text = "", .y = y, .left = left, .color = colour, .fontSize = size, .widthMax = widthMax};
}

std::string getDamageText(const Weapon& weapon, const Unit* target) {
  // The sign comes from the smallest value before rounding, and abs then strips it from both ends,
  // so that the minus signs of healing don't mix with the dash between them.
  const Spread damage = weapon.getDamage(target);
  return (damage.min < 0 ? "+" : "") + std::to_string(std::abs(rounded(damage.min))) + "-" +
         std::to_string(std::abs(rounded(damage.max)));
}

// Gives an empty Widget when the battle screen is not there, so the caller has to test the result.
// The key has to be built just as in updateActionList.
Widget getWeaponButton(const Unit& unit, Key weaponId) {
  const Screen* columns = screens().screen("battle_ui");
  return columns ? Widget((*columns)("actionTable")[Key(keyOf(unit, weaponId))]) : Widget();
}

void updateWeaponButton(const Widget& button, const Unit& unit) {
  const Weapon* weapon = unit.getWeapon(button("weaponId"));
  // Leaves the button untouched when the unit no longer has the weapon, or while the button
  // remembers "notUpdate".
  if (!weapon || button("notUpdate")) return;
  showCost(button, *weapon, unit);
  showLine(button["infoGroup"], 2, getMainLine(*weapon, unit));
  showLine(button["infoGroup"], 3, getSecondLine(*weapon, unit));
  button["infoGroup"]->isVisible = !weapon->isBroken;
  button["itemGroup"]["broken"]->isVisible = weapon->isBroken;
  button["brokenText"]->isVisible = weapon->isBroken && weapon->checkReplaceBroken();

  const Value item = unit.isNeedItem ? weapon->getItemObj() : Value();
  // Wear is a percentage used up, and the bar shows what is left, rounded up: wear of 12.3 gives
  // 88, and a weapon with a trace of life left still shows 1. A broken weapon counts as fully worn
  // and shows 0.
  const double wear = weapon->isBroken ? 100 : main::inventory->getItemDepreciation(weapon->itemId).number();
  button["durability"]->isVisible = item && main::itemlist->checkVisibleDurability(item);
  button["durability"].setValue(std::ceil(100 - wear));

  const bool isUsable = weapon->checkUse().isAllowed;
  for (const Key part : {"bg", "select"}) button[part].setFilter(greyIf(!isUsable));
  button["itemGroup"].find("imageRank")->isVisible = isUsable;
  button["itemGroup"]->alpha = button["infoGroup"]->alpha = isUsable ? 1 : 0.6;
  // Compares pointers, so weaponCurrent has to point to the unit's own weapon and not to a copy.
  button["select"]->isVisible = unit.isAttack && unit.weaponCurrent == weapon;
}

void updateActionList(Screen& columns, const Unit& unit) {
  const ScrollWidget list(columns["contLeft"]);
  panels::KeptWidgets buttons(columns.group, "actionTable");
  int position = 0;
  for (const UnitAction& action : Fight::getUnitActionList(unit)) {
    const bool isWeapon = action.kind == UnitAction::weapon, isEscape = action.kind == UnitAction::escape;
    const std::string key = keyOf(unit, isWeapon ? action.weaponId : isEscape ? Key("escape") : Key("move"));
    // A button is made and added to the list when its key is new; a known one keeps its widget,
    // and both are then refreshed below.
    const Widget button = buttons.take(key, [&] {
      const Widget made =
          isWeapon ? makeWeaponButton(*unit.getWeapon(action.weaponId)) : makeMoveButton(isEscape);
      made->name = "action_" + key;
      list.add(made);
      return made;
    });
    isWeapon ? updateWeaponButton(button, unit) : updateMoveButton(button, unit);
    // New buttons enter at the end and are moved to where the fight lists them. The counter goes
    // up in the condition, so it advances even when nothing has to move.
    if (list.getPos(button) != ++position) list.setPos(list.getPos(button), position);
  }
  // Removes the buttons not taken in this pass, such as those of the unit shown before, and does
  // so before the list is updated, so that it is laid out with what remains.
  buttons.removeRest();
  list.update();
}

}  // namespace vastel::battle
