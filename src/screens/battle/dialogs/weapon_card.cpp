/*
 * Builds the button by which a weapon is chosen and fills it with what its user needs to know.
 * createWeaponCard makes the button first, since each helper hangs its widgets on that card as a
 * parent. The weapon gives the figures, the item list the picture and rank, and the inventory the
 * stock and wear. All of it is read once while the card is built, and nothing here refreshes it
 * later.
 */
#include "screens/battle/dialogs/weapon_card.h"

#include "base/converter.h"
#include "rules/battle/battle.h"
#include "rules/battle/units/effect.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "screens/battle/dialogs/board.h"
#include "screens/common/icons.h"

namespace vastel::battle {

// The unit for most horizontal offsets on the card. The marks and the type are sized by SHK
// instead, so a change here moves the columns without scaling what stands in them.
double weaponCardWidth() { return 0.265 * SWK; }

namespace {

double cardHeight() { return 0.19 * SHK; }
double markSide() { return 0.045 * SHK; }
// Where the column of numbers begins, and the middle of each of its three lines.
double columnX() { return -0.01 * weaponCardWidth(); }
double lineY(int line) { return (line - 1) * 0.055 * SHK; }

// Draws nothing for rank 1 or below; rank 3 takes the image "battle_rar3". Both callers add it
// before the picture that shares its centre, so that the picture comes on top.
void addRank(const Widget& card, const Value& item, double side, double x, double y) {
  if (const int rank = main::itemlist->getRank(item); rank > 1)
    obj::create(
        {.parent = card, .image = "battle_rar" + std::to_string(rank), .width = side, .x = x, .y = y});
}

void addPicture(const Widget& card, const Weapon& weapon, const Value& item) {
  const double side = 0.155 * SHK, x = -0.245 * weaponCardWidth();
  addRank(card, item, side, x, 0);
  // The weapon's own image, where it has one, replaces that of the item. It is set on a copy so
  // that the override doesn't reach the item list's record.
  Value look = item.copy();
  if (weapon.record["image"]) look.set("image", weapon.record["image"]);
  createItemIcon({.parent = card,
                  .obj = look,
                  .width = side,
                  .iconWidth = side,
                  .notBg = true,
                  .notAction = true,
                  .x = x});
}

// In the corner: that it pierces armour, else what it leaves on whom it hits.
void addSpeciality(const Widget& card, const Weapon& weapon) {
  WidgetDescriptor mark{.id = "speciality",
                        .parent = card,
                        .width = markSide(),
                        .y = lineY(1),
                        .right = 0.46 * weaponCardWidth()};
  // Piercing comes first: a weapon that also has effects shows only the armour mark. Otherwise the
  // first effect alone is shown, and if its record has no "weaponIcon" the image stays empty and
  // no mark is made.
  if (weapon.isArmorPiercing) {
    mark.image = "armor_piercing_icon";
    mark.color = "battle_armor";
  } else if (!weapon.effectList.empty()) {
    mark.image = weapon.effectList.front().record["weaponIcon"];
  }
  if (mark.image) obj::create(mark);
}

// A sign with its number.
Widget addFigure(const Widget& card, Key id, int line, const Value& sign, const Paint& tint,
                 const std::string& text) {
  obj::create({.parent = card,
               .image = sign,
               .width = markSide(),
               .y = lineY(line),
               .left = columnX(),
               .color = tint});
  // Returns the number and not its sign, so that a caller can recolour it, as addAmmo does. The
  // text begins 1.2 marks from the column's start, which leaves a fifth of a mark between the two.
  return obj::create({.id = id,
                      .parent = card,
                      .text = text,
                      .y = lineY(line),
                      .left = columnX() + 1.2 * markSide(),
                      .color = "beige",
                      .fontSize = 0.036 * SHK,
                      .widthMax = 0.34 * weaponCardWidth()});
}

// A summoning weapon shows the name of the first unit it spawns instead of a number. With no unit
// listed, or no damage in the record, the text is empty and the sign stands alone.
std::string getDamageText(const Weapon& weapon) {
  if (!weapon.isSummon) return weapon.record["damage"] ? spreadText(weapon.getDamage()) : "";
  const Keys& summoned = weapon.spawning.spawnUnits;
  return summoned.empty() ? "" : std::string(main::battle->unit.get(summoned.front(), "name").text());
}

void addAmmo(const Widget& card, const Ammo& ammo) {
  const Value& item = main::itemlist->get(ammo.id);
  const double held = main::inventory->getItemCount(ammo.id);
  // The rank is placed by its centre but the sign by its left edge, hence the half mark that
  // brings the two together.
  addRank(card, item, markSide(), columnX() + markSide() / 2, lineY(2));
  // Red only when less is held than the count asks for: with a count of 3, holding 2 is red and
  // holding 3 is beige. The raw amount is compared, not the formatted text.
  addFigure(card, "ammo", 2, item["image"], {}, Value(ammo.count).str() + "/" + converter::getQuantityK(held))
      .setFillColor(held < ammo.count ? Paint(1, 0, 0) : Paint("beige"));
}

void addCost(const Widget& card, int points) {
  const double side = 0.03 * SHK;
  // One icon for each point, laid edge to edge from the left; with zero points none is drawn.
  for (int point = 0; point < points; ++point)
    obj::create({.parent = card,
                 .image = "action_point_icon",
                 .width = side,
                 .y = 0.37 * cardHeight(),
                 .left = -0.43 * weaponCardWidth() + point * side});
}

void addDurability(const Widget& card, Key itemId) {
  // Rounded up, so that an item with a little life left doesn't look spent: a depreciation of 99.6
  // leaves 0.4 and shows as 1.
  obj::create({.id = "durability",
               .parent = card,
               .durabilityBar = true,
               .image = "item_durability2",
               .width = 0.012 * SHK,
               .height = 0.82 * cardHeight(),
               .x = -0.455 * weaponCardWidth(),
               .value = std::ceil(100 - main::inventory->getItemDepreciation(itemId).number()),
               .imageBg = "item_durability2",
               .colorBg = "dark_green",
               .customMainColor = Value::table().set(4, "battle_hp")});
}

}  // namespace

Widget createWeaponCard(const Weapon& weapon, Handler action) {
  const Value& item = main::itemlist->get(weapon.itemId);
  const Widget card =
      main::button->create({.id = Key(std::string_view("weapon_icon_" + weapon.itemId.text())),
                            .notGlobal = true,
                            .obj = {{.id = "bg",
                                     .image = weapon.ammo ? Value("bg_weapon2") : Value("bg_weapon2_1"),
                                     .width = weaponCardWidth(),
                                     .height = cardHeight(),
                                     .tap = true}},
                            .action = std::move(action)});
  addPicture(card, weapon, item);
  addSpeciality(card, weapon);
  addFigure(card, "damage", 0, weapon.isSummon ? Value("leader_icon") : Value("damage_icon"), "beige",
            getDamageText(weapon));
  addFigure(card, "range", 1, weapon.isMelee ? Value("melee_icon") : Value("range_icon"), "beige",
            weapon.isMelee ? "" : std::to_string(weapon.range));
  // Without ammunition the third line stays empty, and the card has the other background.
  if (weapon.ammo) addAmmo(card, *weapon.ammo);
  addCost(card, weapon.getAp());
  if (main::itemlist->checkVisibleDurability(item)) addDurability(card, weapon.itemId);
  // Only the look changes. The button already has its handler, so what a tap on a grey card does
  // is left to that handler.
  if (!weapon.checkUse({.notAp = true})) {
    card["bg"].setFilter("filter.greyscale");
    card->alpha = 0.55;
  }
  return card;
}

}  // namespace vastel::battle
