/*
 * Fills two sheets about a unit. The one before the battle finds its unit by place in the list of
 * enemies, writes the text, adds a row for the first weapon and only then sizes and places the
 * sheet, as each step needs the measurements of the one before. The one in the battle finds its
 * unit by id and fills a scrolling list with a description, the weather and the unit's perks and
 * effects, each turned into a `Paragraph` and drawn by `addParagraph`.
 */
#include "base/text.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/units/card.h"
#include "rules/battle/units/unit.h"
#include "rules/land/weather.h"
#include "screens/battle/dialogs/board.h"
#include "screens/battle/dialogs/sheet.h"
#include "screens/menu/caption_button.h"

// What there is to know of one unit: "enemy_unit_info" {unit= its place among those met, target} before the
// battle, and "battle_effect" {unit1= its id} in it.
namespace vastel::battle {

namespace {

// ---- Before the battle

double noteWidth() { return 0.36 * SWK; }

// Its first weapon and what that does; answers how much room they take.
double addWeaponRow(const Widget& sheet, const Unit& unit, double top) {
  // Without a weapon nothing is drawn and no room is taken, so the caller can add the result in
  // either case.
  if (unit.weaponList.empty()) return 0;
  const WeaponDescription weapon = main::battle->weapon.getDescription(*unit.weaponList.front());
  // `left` is the left edge of the dark bar, which is 0.9 of the note wide and centred.
  const double height = 0.055 * SHK, left = -0.45 * noteWidth();
  const Widget row = obj::create({.id = "weaponIcon", .parent = sheet, .group = true, .y = top + height / 2});
  obj::create({.parent = row,
               .width = 0.9 * noteWidth(),
               .height = height,
               .rectRadius = 0.008 * SHK,
               .color = "black",
               .alpha = 0.7});
  // Only the height of the icon is given, so its right edge depends on the picture; the damage
  // text is placed by measuring it.
  const Widget icon = obj::create({.id = "icon",
                                   .parent = row,
                                   .image = weapon.icon,
                                   .imageDefault = "damage_icon",
                                   .height = 0.9 * height,
                                   .left = left + 0.01 * SHK,
                                   .color = weapon.isArmorPiercing ? Paint("battle_armor") : Paint("beige")});
  obj::create({.id = "damage",
               .parent = row,
               .text = spreadText(weapon.damage),
               .left = icon.getRight() + 0.015 * SHK,
               .color = "beige",
               .fontSize = 0.036 * SHK});
  return height;
}

void showEnemy(Screen& note, const Parameters& parameters) {
  const auto& met = main::battle->fight().enemyUnitList;
  const int place = parameters["unit"].whole();
  // Places count from 1. Anything outside the list leaves the note as it was.
  if (place < 1 || place > std::ssize(met)) return;
  const Unit& unit = *met[place - 1];
  Description words = getDescription(unit, true);
  while (words.text.ends_with('\n')) words.text.pop_back();
  note["title"].setText(words.name);
  note["text"].setText(words.text);

  const Widget sheet = note["group"];
  // This must follow the setting of the text, whose lower edge decides where the weapon row
  // starts.
  const double below = note["text"].getBottom() + 0.01 * SHK;
  // The call draws the weapon row and gives its height in one go. With a weapon the sheet ends
  // 0.085 SHK below `below`, without one 0.03 SHK.
  fitSheet(note, below + addWeaponRow(sheet, unit, below) + 0.03 * SHK);
  const engine::Point at = obj::getObjTargetXY(sheet, Widget(parameters["target"]));
  sheet.position({.x = at.x, .y = at.y});
}

// ---- In the battle

double listWidth() { return 0.5 * SWK; }

// A row of the list: what is given stands one below the other, and right of the icon.
struct Paragraph {
  std::string title = {}, text = {};
  Paint colour = "black";
  // Keeps the room for an icon even when `icon` is empty, so that the texts of all effects line
  // up.
  bool hasIcon = false;
  Value icon = {};
  bool isGrey = false, isHeading = false;
  bool isBright = false;  // its title, which then has black edges to stand out from the paper
};

void addParagraph(const ScrollWidget& list, const Paragraph& paragraph) {
  const double side = 0.075 * SHK, gap = 0.01 * SHK, width = listWidth();
  // With an icon the text starts 0.09 SHK further right: 0.075 for the picture and 0.015 for the
  // gap.
  const double left = -width / 2 + (paragraph.hasIcon ? side + 1.5 * gap : 0);
  const Widget row = obj::create({.group = true, .anchorChildren = Choice::yes});
  // The running lower edge: each text starts where the last one ended, and an empty one takes no
  // room.
  double bottom = gap;
  const auto write = [&](Key id, const std::string& words, const Paint& colour, double size) {
    if (words.empty()) return;
    const bool isEdged = paragraph.isBright && id == "title";
    // Words go into `emText` when they need edges and into `text` otherwise, never into both. The
    // width runs from `left` to the right edge of the row.
    bottom = obj::create({.id = id,
                          .parent = row,
                          .text = isEdged ? Value() : Value(words),
                          .emText = isEdged ? Value(words) : Value(),
                          .width = width / 2 - left,
                          .left = left,
                          .top = bottom,
                          .color = colour,
                          .fontSize = size,
                          .align = paragraph.isHeading ? Value("center") : Value("left")})
                 .getBottom();
  };
  write("title", paragraph.title, paragraph.colour, 0.038 * SHK);
  write("text", paragraph.text, "black", 0.032 * SHK);
  if (paragraph.icon)
    obj::create(
        {.id = "icon", .parent = row, .image = paragraph.icon, .width = side, .left = -width / 2, .top = gap})
        .setFilter(paragraph.isGrey ? Value("filter.greyscale") : Value());
  // A row with an icon is never lower than the icon and its gaps, 0.095 SHK, however short its
  // text is.
  bottom = std::max(bottom, paragraph.hasIcon ? gap + side : 0) + gap;
  // An invisible widget over the full width and height gives the row its whole size, including the
  // gap below the text.
  obj::create({.parent = row, .width = width, .height = bottom, .top = 0, .alpha = 0});
  WidgetDescriptor line = sheetLine(width, bottom);
  line.parent = row;
  obj::create(line);
  list.add(row);
}

Paragraph paragraphOf(const CardEntry& entry) {
  // An entry that isn't an effect has just a name and a text, without an icon or the room for one.
  if (!entry.isEffect) return {.title = entry.name, .text = entry.text};
  // The number of stacks is added from 2 upwards: a stack of 3 reads "Name (3)", a single one just
  // "Name". Being a buff comes first in the choice of colour, though a painkiller entry has its
  // icon greyed in any case.
  return {.title = entry.name + (entry.stack > 1 ? " (" + std::to_string(entry.stack) + ")" : ""),
          .text = entry.text,
          .colour = entry.isBuff               ? Paint("battle_hp")
                    : entry.isTraumaPainkiller ? Paint(0.2)
                                               : Paint("battle_blood"),
          .hasIcon = true,
          .icon = entry.icon.empty() ? Value() : Value(entry.icon),
          .isGrey = entry.isTraumaPainkiller,
          .isBright = entry.isBuff};
}

void showEffects(Screen& card, const Parameters& parameters) {
  const Unit* unit = main::battle->fight().getUnit(parameters["unit1"].whole());
  if (!unit) return;
  // A unit without a name is shown by its object id.
  card["title"].setText(unit->name.empty() ? unit->objId.text() : unit->name);
  const ScrollWidget list(card["cont"]);
  // Rows from an earlier filling are removed before the new ones are added.
  list.clear();
  addParagraph(list, {.text = getDescription(*unit).text});

  const std::vector<CardEntry> entries = getPerkAndEffectDataList(*unit);
  const Value& weather = main::weather->getCurrentObj();
  // Without weather `sky` is an empty value, and the lookups of "battleText" below then count as
  // no text.
  const Value sky = weather ? main::weather->getDescription({.obj = weather}) : Value();
  // The heading appears only if at least one row follows it, be it the weather or an entry.
  if (!entries.empty() || sky["battleText"])
    addParagraph(list, {.title = "- " + tr("perksAndEffects") + " -", .isHeading = true});
  if (sky["battleText"])
    addParagraph(list, {.title = sky["name"].str(),
                        .text = sky["battleText"].str(),
                        .hasIcon = true,
                        .icon = weather["icon"]});
  for (const CardEntry& entry : entries) addParagraph(list, paragraphOf(entry));
  // Comes after the last row has been added, so that the list takes them all into account.
  list.update();
}

const ScreenModule module("battle/unit_cards", [] {
  screens().init(looseSheet("enemy_unit_info", noteWidth(), {"unit", "target"}, showEnemy));

  // With the height of 0.84 SHK the line lies at -0.32; the list runs from there to 0.29, which
  // leaves room for the button at 0.35.
  const double height = 0.84 * SHK, lineY = 0.1 * SHK - height / 2;
  WidgetDescriptor list{.id = "cont", .scroll = true, .width = listWidth(), .height = 0.61 * SHK};
  // No space between the rows, because each already carries its own gaps and ends in a line.
  list.top = lineY, list.spaceY = 0, list.arrow = Value::record({{"width", 0.05 * SHK}});
  ScreenDefinition card =
      sheetScreen("battle_effect", 1.1 * listWidth(), height,
                  {sheetTitle("", listWidth(), lineY - 0.04 * SHK), sheetLine(listWidth(), lineY), list,
                   captionButton({.id = "be_close",
                                  .text = tr("buttons.ok"),
                                  .press = [] { main::interface->close("battle_effect"); },
                                  .isMain = false,
                                  .isClosing = true},
                                 {.y = height / 2 - 0.07 * SHK})});
  card.closeBg = true;
  card.takes = {"unit1"};
  // The card is filled before it opens.
  card.updateBeforeOpen = showEffects;
  screens().init(std::move(card));
});

}  // namespace

}  // namespace vastel::battle
