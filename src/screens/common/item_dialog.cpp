/*
 * Lays out items in a dialog sized to its rows and lets their icons appear one after another.
 * Opening sets the labels, measures and places the parts, then starts a timer for each new item,
 * which later builds the icon. Icons and timers are kept in the dialog's state by item id, so
 * showing another list reuses what is there and removes what is no longer wanted. Short lists
 * stand directly on the dialog, longer ones in a scrolled container.
 */
#include <algorithm>
#include <map>
#include <set>

#include "base/converter.h"
#include "rules/items/amount.h"
#include "screens/common/icons.h"
#include "ui/dialogs/dialogs.h"

// A list of items in a leather dialog: "dialog_item_icon_list" {title, itemList, actionConfirm, …}.
namespace vastel::dialogs {

namespace {

// Eight cells of 0.11 take 0.88 of the dialog's width, which fits into the container's 0.9.
constexpr int kIconsInRow = 8, kRowsShown = 4;
double cellSide() { return 0.11 * dialogWidth(); }

// The icons of the list by item id, and those still to come.
struct ItemDialog {
  std::map<Key, Widget> shown;
  std::map<Key, engine::Timer> coming;
};

Value quantityLabel(Key id, double quantity) {
  // A single item gets an empty label rather than a "1".
  return quantity > 1 ? getAmountText(id, quantity, 10001) : "";
}

void addIcon(Screen& dialog, const Value& entry, int place, bool isScrolled) {
  ItemDialog& items = dialog.state<ItemDialog>();
  const Key id(entry[1]);
  items.coming.erase(id);
  ItemIcon icon{.id = entry[1], .width = cellSide(), .emText = quantityLabel(id, entry[2].number())};
  if (isScrolled) {
    const ScrollWidget list(dialog["cont"]);
    const Widget made = items.shown[id] = createItemIcon(icon);
    // The icon has no parent yet; the list takes it and arranges it by its number.
    list.add(made, place);
    return;
  }
  icon.parent = dialog.group;
  // Places count from 1. Place 10 is the second column of the second row: x is -0.275 of the
  // dialog's width and y is 1.55 cells below the line. Starting at -0.385, three and a half cells
  // left, centres the eight columns.
  icon.x = -0.385 * dialogWidth() + cellSide() * ((place - 1) % kIconsInRow);
  icon.y = dialog["lineTop"]->y + cellSide() * (0.55 + (place - 1) / kIconsInRow);
  items.shown[id] = createItemIcon(icon);
}

void showItems(Screen& dialog, const std::vector<Value>& entries, bool isScrolled) {
  ItemDialog& items = dialog.state<ItemDialog>();
  std::set<Key> wanted;
  int place = 0;
  for (const Value& entry : entries) {
    const Key id(entry[1]);
    ++place;
    // Looking up an unknown id leaves an empty widget in `shown`, which counts as false until the
    // icon is built. Of two entries with the same id only the first is shown.
    if (!wanted.insert(id).second || items.shown[id] || items.coming.contains(id)) continue;
    // The delay grows with the place, 30 for the first and 300 for the tenth. The group owns the
    // timer because its function refers to the dialog.
    items.coming[id] = dialog.group->own(engine::after(
        30 * place, [&dialog, entry, place, isScrolled] { addIcon(dialog, entry, place, isScrolled); }));
  }
  std::erase_if(items.shown, [&](const auto& icon) {
    if (wanted.contains(icon.first)) return false;
    icon.second.remove();
    return true;
  });
  ScrollWidget(dialog["cont"]).update();
}

void openItemList(Screen& dialog, const Parameters& parameters) {
  setParameters(dialog, parameters);
  setLabels(dialog, parameters);
  const std::vector<Value> entries = parameters["itemList"].items();
  // Rounds up: 8 entries make one row, 9 make two. An empty list still keeps the height of one
  // row.
  const int rows = std::max(1, (static_cast<int>(entries.size()) + kIconsInRow - 1) / kIconsInRow);
  const bool isScrolled = rows > kRowsShown;
  const Widget list = dialog["cont"];
  const double body = isScrolled ? list.getHeight() : rows * cellSide();
  const double height = dialog["title"].getHeight() + 0.175 * SHK + body;
  placeHead(dialog, height);
  list->isVisible = isScrolled;
  list.position({.top = dialog["lineTop"].getBottom()});
  dialog["lineBottom"].position({.y = height / 2 - 0.12 * SHK});
  placeButtons(dialog, height / 2 - 0.075 * SHK);
  // Comes last, since the icons take their height from "lineTop".
  showItems(dialog, entries, isScrolled);
}

void defineItemList() {
  // A copy, so that the names shared by the other dialogs stay as they are.
  std::vector<Key> names = parameterNames;
  names.emplace_back("itemList");
  screens().init({.id = "dialog_item_icon_list",
                  .layer = "ui_dialog",
                  .alpha = 0.75,
                  .block = true,
                  .stays = true,
                  .obj = {panel(),
                          titleLine(0.055 * SHK),
                          {.id = "cont",
                           .scroll = true,
                           .width = 0.9 * dialogWidth(),
                           .height = 4 * cellSide() + 0.015 * SHK,
                           .row = kIconsInRow},
                          divider("lineTop"),
                          divider("lineBottom"),
                          {.id = "confirm", .button = "dialog_confirm"}},
                  .takes = names,
                  .create = closeOnBack,
                  .close = closeDialog,
                  .updateAfterOpen = openItemList});
}

const ScreenModule itemDialogModule("list/item_dialog", defineItemList);

}  // namespace

}  // namespace vastel::dialogs
