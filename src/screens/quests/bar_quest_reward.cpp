/*
 * Shows the card that ends a job: a heading in the colours of success or failure, the quest's name
 * and a grid of icons for what was given. The setup function lays out the fixed parts with the
 * helpers ribbon, star and line, leaving texts and colours open. After opening, showResult gets a
 * description from main::barQuest, fills those in and hands the list of items to showIcons, which
 * builds and places the icons.
 */
#include <algorithm>

#include "base/converter.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/items/amount.h"
#include "rules/items/itemlist.h"
#include "rules/quests/bar_quest.h"
#include "screens/common/icons.h"
#include "screens/items/panels.h"

// "bar_quest_reward" {rewardInfo}: how a job has ended, and what has been paid for it.
namespace vastel {

namespace {

constexpr Key kScreen = "bar_quest_reward";
// Ten icons at five in a row make two rows at most; entries beyond the tenth aren't shown.
constexpr int kInARow = 5, kMostIcons = 10;

double iconSide() { return 0.15 * SHK; }
double titleY() { return -0.31 * SHK; }

void showIcons(Screen& card, const Value& all) {
  panels::KeptWidgets icons(card.group, "itemTable");
  // The division rounds up: 7 entries give (7 + 4) / 5 = 2 rows and 5 give 1. An empty list gives
  // 0, and the loop doesn't run.
  const int count = std::min(all.length(), kMostIcons), rows = (count + kInARow - 1) / kInARow;
  const double step = 1.12 * iconSide();
  for (int at = 0; at < count; ++at) {
    // The entries count from 1, while at counts from 0. In an entry, 1 is the item's id and 2 its
    // amount, taken as 1 if missing. An id without an item gets the background of rank 1.
    const Value &entry = all[at + 1], &item = main::itemlist->getAll()[entry[1]];
    const std::string amount = getAmountText(Key(entry[1]), entry[2].number(1));
    // The key joins place, item and amount, so a change in one of them asks for another icon, and
    // two equal entries at different places stay apart.
    const Widget icon = icons.take(std::to_string(at) + entry[1].str() + amount, [&] {
      return createItemIcon(
          {.parent = card["icons"],
           .id = entry[1],
           .width = iconSide(),
           .imageBg = "slot_bg_ragged_r" + std::to_string(item ? main::itemlist->getRank(item) : 1),
           .notRare = true,
           .text = amount});
    });
    // A last row that isn't full is centred by its own count. With 7 entries, the second row has
    // min(7 - 5, 5) = 2 icons.
    const int row = at / kInARow, inRow = std::min(count - row * kInARow, kInARow);
    // Measured from the middle of the icons group. Those 2 icons stand at -0.5 and 0.5 steps
    // across, and the two rows at -0.5 and 0.5 steps in height; a single row lies at 0.
    icon.position({.x = (at % kInARow - (inRow - 1) / 2.0) * step, .y = (row - (rows - 1) / 2.0) * step});
  }
  // Comes after the loop, when the icons still needed have been taken, so that what is left over
  // from an earlier list can go.
  icons.removeRest();
}

void showResult(Screen& card, const Parameters& parameters) {
  const Value& result = parameters["rewardInfo"];
  // Without a result the card keeps the texts, colours and icons it has.
  if (!result) return;
  const RewardDescription description = main::barQuest->getRewardInfoDesc(result);
  const bool isFailed = static_cast<bool>(result["isFailed"]);
  card["title"].setText(isFailed ? tr("missionFailed") : tr("missionComplite"));
  card["subtitle"].setText(caption(isFailed ? tr("result") : tr("reward")));
  card["name"].setText(description.questName);
  // Ribbons and stars share one colour, and it is set for both outcomes, since the layout gives
  // them none.
  for (const Key id : {Key("ribbonLeft"), Key("ribbonRight"), Key("iconLeft"), Key("iconRight")})
    card[id].setFillColor(isFailed ? Paint{0.8, 0.025, 0} : Paint{0, 0.7, 0});
  card["glow"].setFillColor(isFailed ? Paint{0.6, 0.1, 0} : Paint{0, 0.5, 0});
  showIcons(card, description.giveAll);
}

// side is -1 for the left and 1 for the right: it gives x its sign, and the left ribbon is
// mirrored.
WidgetDescriptor ribbon(Key id, int side) {
  return {.id = id,
          .image = "shop_tape4",
          .width = 0.26 * SHK,
          .height = 0.035 * SHK,
          .x = side * 0.62 * SHK,
          .y = titleY(),
          .flipX = side < 0};
}

WidgetDescriptor star(Key id, int side) {
  return {.id = id, .image = "job_star", .width = 0.07 * SHK, .x = side * 0.44 * SHK, .y = titleY()};
}

// Here y is already a length, while size is a share of SHK, so callers multiply the first and not
// the second.
WidgetDescriptor line(Key id, double y, double size) {
  return {.id = id, .text = "", .y = y, .color = "beige", .fontSize = size * SHK, .widthMax = 0.76 * SHK};
}

const ScreenModule barQuestRewardModule("npc/bar_quest_reward", [] {
  main::button->init({.id = "bqr_close",
                      .templateId = "dialog_button",
                      .obj = {{.id = "text", .text = tr("finished")}},
                      .action = [] { main::interface->close(kScreen); },
                      .soundId = "button_menu"});
  screens().init({.id = kScreen,
                  .layer = "ui_top",
                  .color = "black",
                  .alpha = 0.75,
                  .block = true,
                  .stays = true,
                  .obj = {{.width = SW, .height = 0.82 * SHK, .color = {0.24, 0.185, 0.13}, .alpha = 0.96},
                          {.id = "glow",
                           .image = "quest_light",
                           .width = 1.5 * SHK,
                           .height = 0.3 * SHK,
                           .y = titleY(),
                           .alpha = 0.375,
                           .blendMode = "add"},
                          ribbon("ribbonLeft", -1),
                          ribbon("ribbonRight", 1),
                          star("iconLeft", -1),
                          star("iconRight", 1),
                          line("title", titleY(), 0.07),
                          line("name", titleY() + 0.09 * SHK, 0.048),
                          line("subtitle", -0.125 * SHK, 0.038),
                          {.id = "icons", .group = true, .y = 0.08 * SHK, .anchorChildren = Choice::no},
                          {.id = "buttonClose", .button = "bqr_close", .y = 0.33 * SHK}},
                  .takes = {"rewardInfo"},
                  .close = forgetScreen,
                  .updateAfterOpen = showResult});
});

}  // namespace

}  // namespace vastel
