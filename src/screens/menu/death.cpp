/*
 * Shows a scrolling list under a red banner and fills it from the cache. Whoever opens the screen
 * must have stored isLevelDown and lossItemList beforehand; fill() turns them into rows, and
 * closing wipes both. The ok button closes the screen and then has the quests verified.
 */
#include "base/converter.h"
#include "base/helpers.h"
#include "base/registry.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/items/amount.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "screens/common/icons.h"
#include "screens/menu/caption_button.h"
#include "services/storage/cache.h"
#include "ui/screen.h"

// After a death that was not the last one: what it cost.
namespace vastel {

namespace {

constexpr int kIconsPerRow = 5;

void addRow(const ScrollWidget& list, const WidgetDescriptor& row) { list.add(obj::create(row)); }

// Adds rows without clearing the list first, so it counts on a freshly made screen each time; the
// close handler below removes the old one.
void fill(Screen& screen) {
  const ScrollWidget list(screen["list"]);
  const double width = SWK * 0.5;
  const WidgetDescriptor divider{
      .image = "divider_horizontal", .width = width, .height = SHK * 0.0035, .color = "beige"};
  const auto text = [&](const std::string& content, double size) {
    return WidgetDescriptor{.text = content, .width = width, .fontSize = SHK * size};
  };
  addRow(list, {.image = "image/interface/death.jpg", .width = 0.68 * width});
  // The level is read from the character as it stands now, and the row is left out when no level
  // was lost.
  if (main::cache->get("isLevelDown")) {
    const double level = math2::codeToNum(main::character->get("level", "level"));
    addRow(list, text(tr("level_loss", {{"num", level}}), 0.04));
  }
  addRow(list, divider);
  addRow(list, text(caption(tr("newQuest"), tr("quoted", {{"name", tr("barQuest.exp_recovery.name")}})) +
                        "\n" + tr("youGotNewChance"),
                    0.036));

  const std::vector<Value> lost = main::cache->get("lossItemList").items();
  // Without lost items the list ends here, with neither divider nor heading.
  if (lost.empty()) return;
  addRow(list, divider);
  addRow(list, text(tr("item_loss"), 0.04));
  Widget row;
  for (size_t i = 0; i < lost.size(); ++i) {
    const int column = static_cast<int>(i) % kIconsPerRow;
    if (column == 0) {
      row = obj::create({.group = true});
      // A nearly invisible plate gives each row the full width and height, even a last row with a
      // single icon.
      obj::create({.parent = row, .width = width, .height = SHK * 0.15, .alpha = 0.01});
    }
    // Entries count from 1: the item's id, then its amount. Columns 0 to 4 are placed around the
    // middle, from -0.4 to 0.4 of the width, with column 2 at 0.
    createItemIcon({.parent = row,
                    .id = lost[i][1],
                    .width = SHK * 0.13,
                    .text = getAmountText(Key(lost[i][1]), lost[i][2].number()),
                    .x = (column - 2) * width / kIconsPerRow});
    // A row joins the list once its icons are in it, when it is full or the items run out: seven
    // items give a row of five at i = 4 and a row of two at i = 6.
    if (column == kIconsPerRow - 1 || i + 1 == lost.size()) list.add(row);
  }
}

void defineScreen() {
  // A side of -1 or 1 mirrors the icon about the middle of the screen.
  const auto banner = [](int side) {
    return WidgetDescriptor{.image = "image/interface/icon/icon_death.png",
                            .width = SHK * 0.09,
                            .x = side * SWK * 0.28,
                            .y = -SHK * 0.42,
                            .color = "red"};
  };
  screens().init(
      {.id = "death",
       .alpha = 0.75,
       .block = true,
       .stays = true,
       .obj =
           {{.width = SW, .height = SHK * 0.12, .y = -SHK * 0.42, .color = {0.35, 0.02, 0.01}, .alpha = 0.8},
            {.text = tr("death_title"),
             .y = -SHK * 0.42,
             .font = "russo_one",
             .fontSize = SHK * 0.06,
             .widthMax = SWK * 0.5},
            banner(-1),
            banner(1),
            {.id = "list",
             .scroll = true,
             .width = SWK * 0.52,
             .height = SHK * 0.7,
             .y = SHK * 0.005,
             .spaceY = SHK * 0.015,
             .arrow = Value::record(
                 {{"image", "event_arrow_down"}, {"rotation", 0}, {"color", "beige"}, {"alpha", 0.7}})},
            captionButton({.id = "death_close",
                           .text = tr("buttons.ok"),
                           .press =
                               [](const Event&) {
                                 main::interface->close("death");
                                 main::quest->verifyQuestAll();
                               },
                           .isClosing = true},
                          {.y = SHK * 0.43})},
       .close =
           [] {
             // Left in the cache, these would show up again after a later death that cost nothing.
             main::cache->edit("lossItemList", {});
             main::cache->edit("isLevelDown", {});
             main::interface->remove("death");
           },
       .updateAfterOpen = fill});
}

const ScreenModule module("main_menu/death", defineScreen);

}  // namespace
}  // namespace vastel
