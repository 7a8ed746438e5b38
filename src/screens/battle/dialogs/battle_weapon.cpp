/*
 * Lets the player move weapons between a list of available ones and a list of worn ones, and pick
 * allies at the side. Opening the screen or touching a category button goes through
 * `showCategory`, which ends in `update`; a tap on a weapon or ally changes the equipment or the
 * fight and then asks the interface for an update of this screen. What is worn or taken is
 * therefore read afresh each time from the character, the equipment and the fight. The screen's
 * own state, `Choosing`, only keeps the category, the cards dealt so far and the order of the worn
 * cards.
 */
#include "base/text.h"
#include "rules/allies/ally.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/items/equipment.h"
#include "rules/survivor/character.h"
#include "screens/animation/animation.h"
#include "screens/battle/dialogs/board.h"
#include "screens/battle/dialogs/weapon_card.h"

// "battle_weapon": which weapons and which companion the survivor takes into the battle.
namespace vastel::battle {

namespace {

constexpr Key kScreen = "battle_weapon";
constexpr double kCardTime = 30;  // milliseconds between one card and the next

struct Category {
  Key id, buttonId, label;
};
constexpr Category kCategories[] = {{"steel_arms", "battle_weapon_steel_arms", "steelArmsButton"},
                                    {"light_weapon", "battle_weapon_light", "lightWeaponButton"},
                                    {"heavy_weapon", "battle_weapon_heavy", "heavyWeaponButton"}};

struct Choosing {
  Key categoryId;
  Keys dealt;              // the weapons of that category that have been given a card
  bool isDealing = false;  // the next card is on its way
  Keys worn;               // in the order of their cards
};

Keys getWeaponsOf(Key categoryId) {
  const auto& lists = main::battle->fight().weaponCategoryList;
  return lists.contains(categoryId) ? lists.at(categoryId) : Keys();
}

// Gives null for an id that isn't in the fight's table. The pointer belongs to the table, so
// callers look the weapon up again by id instead of keeping it.
const Weapon* findWeapon(Key itemId) {
  const auto& weapons = main::battle->fight().weaponTable;
  return weapons.contains(itemId) ? weapons.at(itemId).get() : nullptr;
}

void tapWeapon(Key itemId) {
  const Weapon* weapon = findWeapon(itemId);
  if (!weapon) return;
  // Only a weapon that can be used and isn't worn yet is put on. Every other tap goes to
  // `takeOffWeapon`, so a worn weapon that has become unusable can still be taken off, and the
  // player is warned as well.
  const Access use = weapon->checkUse({.notAp = true});
  if (use && !main::equipment->checkWearWeapon(itemId))
    main::equipment->wearWeapon(itemId);
  else
    main::equipment->takeOffWeapon(itemId);
  if (!use) main::animation->warn(use.reason.empty() ? tr("impossibleAttack") : use.reason);
  main::interface->update(kScreen);
}

void showCards(const Widget& list, const Keys& itemIds) {
  std::vector<Value> entries;
  // Ids without a weapon are dropped here, which is what allows the lambda below to dereference
  // `findWeapon` without a check.
  for (const Key itemId : itemIds)
    if (findWeapon(itemId)) entries.push_back(Value::record({{"id", itemId}}));
  ScrollWidget(list).show(entries, [](const Value& entry) {
    const Key itemId = entry["id"];
    return createWeaponCard(*findWeapon(itemId), [itemId] { tapWeapon(itemId); });
  });
}

// The cards are dealt one after the other, so that a long list doesn't hold up the screen.
void showAvailable(Screen& screen) {
  Choosing& choosing = screen.state<Choosing>();
  Keys shown;
  // With weapons A, B and C, the first pass shows nothing and orders A; 30 ms later the second
  // shows A and orders B; the fourth shows all three and orders nothing more. A worn weapon is
  // passed over, even if it was put on while its card was on its way.
  for (const Key itemId : getWeaponsOf(choosing.categoryId)) {
    if (main::equipment->checkWearWeapon(itemId)) continue;
    // `isDealing` lets one pass order no more than one card, and keeps updates that come in
    // between from starting a second chain of timers. The timer holds references to the screen and
    // its state, so both must still exist when it runs.
    if (holds(choosing.dealt, itemId))
      shown.push_back(itemId);
    else if (!std::exchange(choosing.isDealing, true))
      effect::after(screen.group, kCardTime, [&screen, &choosing, itemId] {
        // This has to be cleared before the call below, or that pass couldn't order the next card.
        // If the category has changed meanwhile, the id is not found in the new list and drops out
        // of `dealt` again, while the dealing goes on with the new category.
        choosing.isDealing = false;
        choosing.dealt.push_back(itemId);
        showAvailable(screen);
      });
  }
  // Ids that are worn now or belong to another category are forgotten, so such a weapon is dealt
  // anew when it comes back. The cards follow the order of the category, not that in which they
  // were dealt.
  choosing.dealt = shown;
  showCards(screen["available"], shown);
}

void showWorn(Screen& screen) {
  // Cards already shown keep their order, and new ones go to the end wherever they stand in the
  // character's list. If that list is A, B, C on opening, the cards are C, B, A; putting on D
  // gives C, B, A, D, and taking off B then gives C, A, D.
  Keys& shown = screen.state<Choosing>().worn;
  const Keys worn = keysOf(main::character->get("wearWeaponList"));
  std::erase_if(shown, [&](Key itemId) { return !holds(worn, itemId); });
  for (auto itemId = worn.rbegin(); itemId != worn.rend(); ++itemId)
    if (!holds(shown, *itemId)) shown.push_back(*itemId);
  showCards(screen["worn"], shown);
}

void tapAlly(Key allyId) {
  Fight& fight = main::battle->fight();
  // Access is checked before anything else, so an ally who is refused can be neither taken nor
  // taken off by a tap. A refusal without a reason passes silently.
  if (const Access access = main::ally->checkAccess(allyId); !access) {
    if (!access.reason.empty()) main::animation->warn(access.reason);
  } else if (fight.checkTakeAlly(allyId)) {
    fight.takeOffAlly(allyId);
  } else {
    fight.takeAlly(allyId);
  }
  main::interface->update(kScreen);
}

void showAllies(const Widget& column) {
  const Fight& fight = main::battle->fight();
  const auto count = static_cast<double>(fight.allyList.size());
  // The buttons move closer together once the column would be higher than 0.95 of the screen. The
  // lower bound of 1 avoids a division by zero when there are no allies.
  const double step = std::min(0.15 * SHK, 0.95 * SH / std::max(count, 1.0)), side = 0.93 * step;
  // One step above the first button, since the loop adds a step before it places each. Three
  // allies start at -2 steps and land on -1, 0 and 1.
  double y = -step * (count + 1) / 2;
  for (const Value& ally : fight.allyList) {
    const Key allyId = ally["id"], id(std::string_view("battle_ally_" + allyId.text()));
    y += step;
    Widget button = main::button->getObj(id);
    // A button is made on the first update and keeps its size and place from then on; later
    // updates only change its look.
    if (!button)
      button = main::button->create(
          {.id = id,
           .parent = column,
           .obj = {{.defaultFile = "circle_button_over", .overFile = "circle_button", .width = side},
                   {.id = "icon", .image = ally["iconLayer"]["image"], .width = 0.75 * side}},
           .y = y,
           .action = [allyId] { tapAlly(allyId); }});
    const bool isTaken = fight.checkTakeAlly(allyId);
    button.setPress(isTaken);
    button["icon"].setFillColor(isTaken ? Paint("player_party") : Paint("beige"));
    button["icon"]->alpha = isTaken ? 1 : 0.5;
  }
}

void update(Screen& screen) {
  for (const Category& category : kCategories) {
    const Widget button = screen[category.buttonId];
    const bool isShown = category.id == screen.state<Choosing>().categoryId;
    button.setPress(isShown);
    button[1].setFillColor(isShown ? 1.0 : 0.65);
    // The number counts the whole category, worn weapons included, so it can be higher than the
    // number of cards in the list.
    button["count"].setText(std::to_string(getWeaponsOf(category.id).size()));
  }
  showAvailable(screen);
  showWorn(screen);
  showAllies(screen["allies"]);
}

void showCategory(Key categoryId) {
  // The screen must exist already; the callers are its own opening hook and the buttons that lie
  // on it.
  Screen& screen = *screens().screen(kScreen);
  // The list goes back to its top only when the category really changes; touching the current one
  // again keeps the scroll position.
  if (std::exchange(screen.state<Choosing>().categoryId, categoryId) != categoryId)
    ScrollWidget(screen["available"]).scrollTop();
  update(screen);
}

// ---- How it is laid out

double panelWidth(int columns) { return columns * 1.03 * weaponCardWidth() + 0.01 * SWK; }
double buttonY() { return 0.42 * SHK; }

void addPanel(WidgetList& all, Key listId, const std::string& title, int columns, double x) {
  // `width` already includes 0.01 SWK of margin, which the list below gives up again, so that its
  // columns fit the cards exactly.
  const double width = panelWidth(columns), top = -0.38 * SHK, bottom = 0.33 * SHK, y = (top + bottom) / 2;
  all.push_back({.width = width,
                 .height = bottom - top,
                 .x = x,
                 .y = y,
                 .color = 0.6,
                 .texture = "bg_net",
                 .simpleTexture = true});
  all.push_back({.id = listId,
                 .scroll = true,
                 .width = width - 0.01 * SWK,
                 .height = bottom - top - 0.04 * SHK,
                 .x = x,
                 .y = y,
                 .row = columns,
                 .spaceY = 0.01 * SHK});
  // `edge` is a plain copy of `top` or `bottom`, so the exact comparison below is reliable and
  // flips the upper beam alone.
  for (const double edge : {top, bottom})
    all.push_back({.metalBorderType = 1,
                   .width = width + 0.015 * SWK,
                   .height = 0.05 * SHK,
                   .x = x,
                   .y = edge,
                   .flipY = edge == top});
  all.push_back({.text = title,
                 .x = x,
                 .y = top - 0.06 * SHK,
                 .color = "beige",
                 .fontSize = 0.05 * SHK,
                 .widthMax = width});
}

void addCategoryButtons(WidgetList& all, double middle) {
  const double step = panelWidth(2) / std::ssize(kCategories), width = 0.94 * step;
  const double badgeX = 0.44 * width, badgeY = -0.04 * SHK;
  // Starts one step too far left because `x` grows before it is used; the three buttons land on
  // `middle` - `step`, `middle` and `middle` + `step`.
  double x = middle - 2 * step;
  for (const Category& category : kCategories) {
    WidgetList look = boardButton(strings[category.label], false, width);
    look.push_back({.image = "notice_number2", .width = 0.05 * SHK, .x = badgeX, .y = badgeY});
    look.push_back(
        {.id = "count", .text = "", .x = badgeX, .y = badgeY, .color = "white", .fontSize = 0.03 * SHK});
    main::button->init({.id = category.buttonId, .obj = std::move(look), .action = [id = category.id] {
                          showCategory(id);
                        }});
    // The widget bears the id of its button, and `update` finds it on the screen by that.
    all.push_back({.id = category.buttonId, .button = category.buttonId, .x = x += step, .y = buttonY()});
  }
}

const ScreenModule module("battle/weapon", [] {
  const double availableX = -0.125 * SWK, wornX = 0.325 * SWK;
  main::button->init({.id = "battle_weapon_close",
                      .obj = boardButton(tr("cutscene1.button6"), true, 0.85 * panelWidth(1)),
                      .action = [] { main::battle->closeChooseWeapon(); }});
  // The column of allies is measured from the left edge of the screen, past the notch, while the
  // panels are placed from the middle.
  WidgetList all{{.id = "allies", .group = true, .x = NOTCH_WIDTH + 0.045 * SWK - SW / 2},
                 {.button = "battle_weapon_close", .x = wornX, .y = buttonY()}};
  addPanel(all, "available", tr("availableWeapon"), 2, availableX);
  addPanel(all, "worn", tr("selectedWeapon"), 1, wornX);
  addCategoryButtons(all, availableX);
  screens().init({.id = kScreen,
                  .layer = "ui_top",
                  .alpha = 0.75,
                  .block = true,
                  .notBackClose = true,
                  .stays = true,
                  .obj = std::move(all),
                  .close = forgetScreen,
                  .update = update,
                  .updateAfterOpen = [] { showCategory(kCategories[0].id); }});
});

}  // namespace

}  // namespace vastel::battle
