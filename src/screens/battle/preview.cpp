/*
 * Shows what an attack would do before it is made: its area, the units it would strike, the
 * chances and the path of the shot. showPreview first calls hidePreview, so previews replace each
 * other and don't pile up. New widgets go into one group per layer through shelf, while target
 * marks and cell tints are changes to existing widgets and have to be undone one by one.
 */
#include "rules/battle/actions/actions.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/units/unit.h"
#include "screens/battle/scene.h"
#include "ui/screen.h"

namespace vastel::battle {

namespace {

// Must name each layer that is given to shelf; hidePreview clears only these, so marks in another
// layer would stay behind.
constexpr Key kLayers[] = {"obj", "effect", "top"};

Field& field() { return *scene().map; }

// All that the preview puts into a layer lies in one group there.
Widget shelf(Key layerName) {
  // The group is made on first use and found again afterwards, so removing it takes all the marks
  // of that layer with it.
  const Widget layer = field().getLayer(layerName);
  return layer.find("preview") ? layer["preview"]
                               : obj::create({.id = "preview", .parent = layer, .group = true});
}

// This takes the place of the picture's filter, snow cover included; clearTint puts the right one
// back.
void tintCell(const Cell& cell) {
  field().getCell(cell)["img"].setFilter("filter.custom.add",
                                         Value::record({{"r", 0.6}, {"g", 0.05}, {"b", 0}}));
}

void showMarker(const Weapon& weapon, Point from, Point to) {
  const double cell = field().cellWidth;
  const auto mark = [&](const Value& image, double cells, const Paint& colour, double alpha, Point place) {
    const Widget made = obj::create(
        {.parent = shelf("obj"), .image = image, .width = cells * cell, .color = colour, .alpha = alpha});
    put(made, place);
    return made;
  };
  // The cone is two cells wide, centred one cell ahead of the shooter and turned along the aim.
  // This test stands apart from those below, so the cone can appear together with one of their
  // marks.
  if (weapon.checkShotgun())
    mark("image/battle/cone.png", 2, "battle_radius", 1, along(from, bearing(from, to), cell))->rotation =
        bearing(from, to);
  // A force of 3 draws a circle 10 cells wide and a force of 2 one of 6; below 2 the small circle
  // of 2.5 is used.
  if (weapon.isTargetExplosion && weapon.explosionForce >= 2)
    mark("image/battle/radius_big.png", weapon.explosionForce == 3 ? 10 : 6, "battle_radius", 0.8, to);
  else if (weapon.isTargetExplosion)
    mark("image/battle/radius.png", 2.5, "battle_radius", 0.8, to);
  else if (weapon.isSummon)
    mark(weapon.record["targetIcon"] ? weapon.record["targetIcon"] : Value("terrain_pentagram"), 0.9, {}, 1,
         to);
}

// Above the cell, or on its first side that lies on the field.
Point getTitleXY(const Cell& cell) {
  // Tries above, below, right and left in that order. Above and below, the title is drawn a third
  // of a cell back towards the target, so it sits 0.67 of a cell from its centre; at the sides it
  // isn't shifted. With no neighbour at all it lies on the cell itself.
  for (const Spot step : {Spot{0, -1}, Spot{0, 1}, Spot{1, 0}, Spot{-1, 0}})
    if (const Cell* beside = cell.parent->getCell(cell.x + step.x, cell.y + step.y))
      return field().getPosOnXY(*beside) - Point{0, step.y * 0.33 * field().cellWidth};
  return field().getPosOnXY(cell);
}

// The chance is a fraction: 0.75 is shown as "75%".
void addLabel(Key templateId, const Value& icon, double chance, Point place) {
  const Widget label = main::button->create(
      {.templateId = templateId, .parent = shelf("top"), .obj = {{.id = "icon", .image = icon}}});
  label["text"].setText(std::to_string(rounded(100 * chance)) + "%");
  put(label, place);
}

void showChances(const ActionOptions& aim, const AttackData& struck) {
  const Weapon& weapon = *aim.weapon1;
  // A weapon with a target explosion gets no hit chance here. For the others the aim is made anew
  // for each enemy and cell, so that each label shows its own chance and not that of the unit
  // first aimed at.
  const auto addChance = [&](Unit* enemy, Cell& cell) {
    if (weapon.isTargetExplosion) return;
    const ActionOptions blow{
        .unit1 = aim.unit1, .weapon1 = aim.weapon1, .enemy1 = enemy, .cell1 = aim.cell1, .cell2 = &cell};
    addLabel("battle_panel_chance", {}, aim.unit1->getAttackChance(blow), getTitleXY(cell));
  };
  for (Unit* enemy : struck.enemyList) {
    Cell& cell = *enemy->getCell();
    addChance(enemy, cell);
    if (weapon.effectList.empty()) continue;
    Point place = getTitleXY(cell);
    // Makes room for the hit chance, where there is one, by moving a label's height away from the
    // target: down if the title lies below the cell, otherwise up.
    if (!weapon.isTargetExplosion) place.y += (field().getPosOnXY(cell).y < place.y ? 0.042 : -0.042) * SHK;
    const Effect& effect = weapon.effectList.front();
    addLabel("battle_panel_effect", effect.record["icon"], enemy->getAddEffectChance(effect), place);
  }
  // Cells that would be destroyed have no enemy, hence the null. Hidden ones are left out, so that
  // no label betrays them.
  for (Cell* cell : struck.cellDestroyList)
    if (!cell->isHidden) addChance(nullptr, *cell);
}

// Dashes from the shooter to his target, red where they cross something that may spoil the shot.
void createBulletTrajectory(Point from, Point to, const std::vector<Cell*>& barriers) {
  const double cell = field().cellWidth, dash = 0.34 * cell, gap = 0.03 * cell, direction = bearing(from, to);
  // Leaves 0.55 of a cell free at either end. With cells of 100 and a distance of 300, the way is
  // 190, a dash 34 and a gap 3, so 5 dashes fit. They fill 182, and half of the remaining 8 goes
  // before the first, whose centre is at 55 + 4 + 17 = 76. Between neighbouring cells the way is
  // too short and no dash is drawn.
  const double way = lengthOf(to - from) - 1.1 * cell;
  const int count = static_cast<int>(way / (dash + gap));
  const double first = 0.55 * cell + (way - count * dash - (count - 1) * gap) / 2 + dash / 2;
  for (int at = 0; at < count; ++at) {
    const Point place = along(from, direction, first + at * (dash + gap));
    // Measured from the centre of the dash to that of the barrier, so a path that only brushes the
    // barrier's cell can turn red too.
    const bool isRed = std::any_of(barriers.begin(), barriers.end(), [&](const Cell* barrier) {
      return lengthOf(field().getPosOnXY(*barrier) - place) <= 0.55 * cell;
    });
    put(obj::create({.parent = shelf("effect"),
                     .image = "bullet_icon2",
                     .height = dash,
                     .rotation = direction,
                     .color = isRed ? Paint(1, 0, 0) : Paint(0.1),
                     .alpha = 0.8}),
        place);
  }
}

// The names "icon" and "text" are what addLabel fills in, so they have to match there.
ButtonDefinition labelOf(Key id, const Value& icon, const Paint& colour) {
  return {
      .id = id,
      .notGlobal = true,
      .obj = {{.image = "image/battle/bg_chance.png", .width = 0.125 * SHK, .height = 0.042 * SHK},
              {.id = "icon", .image = icon, .width = 0.032 * SHK, .x = -0.04 * SHK, .color = colour},
              {.id = "text", .text = "100%", .x = 0.016 * SHK, .color = "beige", .fontSize = 0.03 * SHK}}};
}

// The templates are registered by the module, as addLabel refers to them only by id.
const ScreenModule previewModule("battle/preview", [] {
  main::button->initTemplate(labelOf("battle_panel_chance", "damage_icon", "beige"));
  main::button->initTemplate(labelOf("battle_panel_effect", {}, {}));
});

}  // namespace

void hidePreview() {
  const Fight& fight = main::battle->fight();
  for (const Key layer : kLayers) field().getLayer(layer).find("preview").remove();
  for (const auto& unit : fight.unitTable) scene().getTokenGroup(unit->id)["chooseEnemy"]->isVisible = false;
  // Goes over all cells, because no list is kept of those that were tinted.
  for (const Cell* cell : fight.grid->cellList) field().clearTint(*cell);
}

void showPreview(Unit& unit, Unit* target, Cell* cell) {
  hidePreview();
  const ActionOptions aim{
      .unit1 = &unit, .weapon1 = unit.getWeapon(), .enemy1 = target, .cell1 = unit.getCell(), .cell2 = cell};
  // The old preview is gone by now, so a call without a cell or weapon simply clears the field.
  if (!aim.weapon1 || !cell) return;
  const Weapon& weapon = *aim.weapon1;
  const Point from = field().getPosOnXY(unit.spot()), to = field().getPosOnXY(*cell);
  // Of a blow that can't reach him, only whom it is aimed at.
  const bool isInReach =
      !target || checkActionCommon(
                     {.unit1 = &unit, .weapon1 = aim.weapon1, .enemy1 = target, .notCheckUseWeapon = true});
  if (isInReach) showMarker(weapon, from, to);

  AttackData struck;
  // Only an area weapon in reach asks the rules whom it would strike; in other cases the target
  // alone is marked, even if the blow can't reach him.
  if (isInReach && (weapon.checkExplosion() || weapon.checkShotgun()))
    struck = weapon.getAttackData(aim);
  else if (target)
    struck.enemyList = {target};
  for (const Unit* enemy : struck.enemyList)
    scene().getTokenGroup(enemy->id)["chooseEnemy"]->isVisible = true;
  if (weapon.checkDestroyCell(cell)) tintCell(*cell);
  // Marks and tints stay, but chances aren't shown for a target the weapon can't be used on, nor
  // for a summons.
  if ((target && !checkUseWeaponUnit(&unit, aim.weapon1, target)) || weapon.isSummon) return;
  showChances(aim, struck);

  if (weapon.isMelee || weapon.isTargetExplosion || weapon.isHeal || weapon.isEffect) return;
  std::vector<Cell*> barriers;
  // A weapon that ignores barriers from this cell leaves the list empty, so its path has no red
  // dashes and no barrier is tinted.
  if (!weapon.checkIgnoreBarrier(aim.cell1))
    barriers = cell->parent->getTrajectoryWallList(unit.spot(), *cell, Obstacle::barrier);
  // A shotgun already has its cone and gets no dashes, but the barriers in its way are tinted all
  // the same.
  if (!weapon.checkShotgun()) createBulletTrajectory(from, to, barriers);
  for (const Cell* barrier : barriers) tintCell(*barrier);
}

}  // namespace vastel::battle
