/*
 * Lists items in a scrolling sheet and hands the id of the tapped one to a callback. The set-up at
 * the end registers the row template, the cross and the screen once; each opening then runs open,
 * which keeps the action in the screen and fills the list through makeRow. A tap leads to choose,
 * which takes the action out again, closes the screen and then calls it. That remembered action is
 * what links an opening with its tap.
 */
#include "base/converter.h"
#include "base/text.h"
#include "rules/items/amount.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "screens/common/icons.h"
#include "screens/craft/looks.h"
#include "ui/screen.h"

// "choose_item_craft" {itemList, title, action}: several things would do for a piece of work. The action gets
// the id of the one that is tapped; closing the screen chooses none.
namespace vastel {

namespace {

// The sizes are worked out at each call, so SWK and SHK must be set by then. The width follows SWK
// and the height SHK, so the sheet's proportions change with the display.
double sheetWidth() { return 0.56 * SWK; }
double sheetHeight() { return 0.58 * SHK; }
double listWidth() { return sheetWidth() - 0.07 * SHK; }
double rowHeight() { return 0.105 * SHK; }

void choose(const Event& event) {
  // Both values are read before the screen closes, since closing runs forgetScreen. The action is
  // called last, so it can open another screen without this one in the way.
  const Value id = event.button()("entryId"), action = (*screens().screen("choose_item_craft"))("action");
  screens().close("choose_item_craft");
  call(action, id);
}

// How many there are, and of what wears how much is left of it.
std::string getStock(const Value& item) {
  const Key id = item["id"];
  const std::string count = getTimesSign(id) + getAmountText(id, main::inventory->getItemCountAll(id));
  const Value carried = main::inventory->getItemDepreciation(id);
  // Wear of a carried item goes first; what lies dropped is asked about only if nothing comes back
  // for the carried one.
  const double wear = (carried ? carried : main::inventory->getDropDepreciation(id)).number();
  // Wear of 27.4 leaves 72.6 and shows as "73%". Below 1 the item counts as whole and the count
  // stands alone.
  return wear >= 1 ? count + "  " + Value(std::ceil(100 - wear)).str() + "%" : count;
}

Widget makeRow(const Value& id) {
  const Value& item = main::itemlist->get(id);
  const Widget row = main::button->create(
      {.id = "choice:" + id.str(),
       .templateId = "craft_choice",
       .notGlobal = true,
       .obj = {{.id = "name", .text = item["name"]}, {.id = "stock", .text = getStock(item)}}});
  // The icon ends 0.94 of a row's height from the left edge (0.06 + 0.88), and the template's
  // texts begin at 1.08, which keeps them apart.
  createItemIcon({.parent = row,
                  .id = id,
                  .width = 0.88 * rowHeight(),
                  .notAction = true,
                  .left = row["bg"].getLeft() + 0.06 * rowHeight()});
  return row;
}

void open(Screen& screen, const Parameters& parameters) {
  // Kept in the screen because the tap comes long after this call has returned.
  screen.remember("action", parameters["action"]);
  screen["title"].setText(parameters["title"] ? parameters["title"] : Value(tr("crafting.choose")));
  const ScrollWidget list(screen["list"]);
  list.show(parameters["itemList"], makeRow);
  list.update();
}

const ScreenModule module("craft/choose_item_craft", [] {
  // Two rows' widths and one gap of 0.008 * SHK fill the list exactly, so this has to agree with
  // .row = 2 below.
  const double width = (listWidth() - 0.008 * SHK) / 2, left = 1.08 * rowHeight() - width / 2;
  // Heights count from the middle of the sheet: its top is at -0.29 * SHK, the title at -0.232 and
  // the list from -0.177 to 0.258, which leaves 0.032 * SHK free at the bottom.
  const double room = width / 2 - left - 0.008 * SHK, titleY = 0.058 * SHK - sheetHeight() / 2;
  // makeRow builds on this template, so it has to exist before the screen first opens. Its sizes
  // are fixed here, when the module is set up.
  main::button->initTemplate({.id = "craft_choice",
                              .obj = {{.id = "bg",
                                       .width = width,
                                       .height = rowHeight(),
                                       .rectRadius = 0.008 * SHK,
                                       .color = {0, 0, 0, 0.1},
                                       .tap = true},
                                      {.id = "name",
                                       .y = -0.02 * SHK,
                                       .left = left,
                                       .color = "black",
                                       .fontSize = 0.03 * SHK,
                                       .widthMax = room},
                                      {.id = "stock",
                                       .y = 0.022 * SHK,
                                       .left = left,
                                       .color = looks::kFaint,
                                       .fontSize = 0.03 * SHK,
                                       .widthMax = room}},
                              .action = choose,
                              .soundId = "button_click"});
  // Closes without calling the action, so whoever opened the screen hears nothing when no item is
  // chosen.
  main::button->init({.id = "choose_item_craft_cross", .templateId = "craft_cross", .action = [] {
                        screens().close("choose_item_craft");
                      }});
  // The names in .takes are the ones that open reads from its parameters; a new parameter belongs
  // in both places.
  screens().init({.id = "choose_item_craft",
                  .layer = "ui_craft",
                  .alpha = 0.6,
                  .block = true,
                  .closeBg = true,
                  .obj = {{.id = "sheet", .width = sheetWidth(), .height = sheetHeight(), .blockTap = true},
                          {.id = "title",
                           .text = "",
                           .y = titleY,
                           .color = "black",
                           .fontSize = 0.046 * SHK,
                           .widthMax = listWidth() - 0.18 * SHK},
                          looks::divider(listWidth(), 0, titleY + 0.04 * SHK),
                          {.id = "list",
                           .scroll = true,
                           .width = listWidth(),
                           .height = sheetHeight() - 0.145 * SHK,
                           .top = titleY + 0.055 * SHK,
                           .row = 2,
                           .spaceY = 0.008 * SHK},
                          {.id = "buttonClose",
                           .button = "choose_item_craft_cross",
                           .x = listWidth() / 2 - 0.035 * SHK,
                           .y = titleY}},
                  .takes = {"itemList", "title", "action"},
                  .create = [](Screen& screen) { obj::addLeatherBorder(screen["sheet"]); },
                  .close = forgetScreen,
                  .updateAfterOpen = open});
});

}  // namespace

}  // namespace vastel
