#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/battle/meeting/ending.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "screens/battle/dialogs/board.h"

// "battle_autobattle": what it costs to have a battle settled unplayed.
namespace vastel::battle {

namespace {

constexpr Key kScreen = "battle_autobattle";
constexpr int kSlots = 5;

double slotWidth() { return 0.16 * SHK; }

// A weapon beside what is left of it, or ammunition with how much is spent.
void addCost(const Widget& row, const AutobattleData::Count& cost, int slot) {
  const Value& item = main::itemlist->get(cost.itemId);
  if (!item) return;
  const double side = 0.135 * SHK;
  const Widget cell = obj::create(
      {.id = cost.itemId, .parent = row, .group = true, .x = (slot - (kSlots - 1) / 2.0) * slotWidth()});
  createRankedIcon({.parent = cell,
                    .id = cost.itemId,
                    .width = side,
                    .emText = cost.isSpent ? Value(std::to_string(cost.count)) : Value()});
  if (!checkTag(item, "slot_durability")) return;
  obj::create({.id = "durability",
               .parent = cell,
               .durabilityBar = true,
               .width = 0.012 * SHK,
               .height = 0.9 * side,
               .x = -0.54 * side,
               .value = std::round(101 - main::inventory->getItemDepreciation(cost.itemId).number())});
}

void update(Screen& offer) {
  offer.find("costs").remove();
  const Widget row = obj::create({.id = "costs", .parent = offer.group, .group = true, .y = 0.02 * SHK});
  const std::vector<AutobattleData::Count> costs = getForecast().itemList;
  for (int slot = 0; slot < kSlots && slot < std::ssize(costs); ++slot) addCost(row, costs[slot], slot);
}

void cancel() {
  main::interface->close(kScreen);
  main::interface->open("battle_meet");
}

void confirm() {
  main::interface->close(kScreen);
  autobattle();
}

const ScreenModule module("battle/autobattle", [] {
  const double width = 0.3 * SHK, buttonY = 0.19 * SHK;
  main::button->init({.id = "battle_autobattle_no",
                      .obj = boardButton(tr("buttons.cancel"), false, width),
                      .action = cancel});
  main::button->init(
      {.id = "battle_autobattle_yes", .obj = boardButton(tr("confirm"), false, width), .action = confirm});
  screens().init(
      {.id = kScreen,
       .layer = "ui_top",
       .height = 1.2 * SH,
       .alpha = 0.5,
       .block = true,
       .stays = true,
       .obj = board(
           tr("autobattle"), Mood::good, 0.58 * SHK,
           {{.text = caption(tr("need_quest")), .y = -0.12 * SHK, .color = "beige", .fontSize = 0.042 * SHK},
            boardLine("line", -0.08 * SHK),
            {.id = "buttonClose", .button = "battle_autobattle_no", .x = -0.24 * SHK, .y = buttonY},
            {.button = "battle_autobattle_yes", .x = 0.24 * SHK, .y = buttonY}}),
       .close = forgetScreen,
       .update = update,
       .updateAfterOpen = update});
});

}  // namespace

}  // namespace vastel::battle
