/*
 * Defines two screens: a box with the table of its prizes, and a choice among the packs in which
 * it is sold. The first remembers its goods under "obj" and finds the box through them; its main
 * button opens a box that is held or, with none held, passes the box on to the choice. The choice
 * makes a panel for each pack found in the shop's table, and a panel's button buys the goods
 * stored on that panel. Both are filled after opening, and the first is also refreshed on update,
 * which keeps the count and the button in step.
 */
#include <set>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"
#include "rules/shop/inapp.h"
#include "rules/shop/shop.h"
#include "screens/common/icons.h"
#include "screens/shop/looks.h"
#include "ui/dialogs/dialogs.h"

// A box of the shop with the table of its prizes, and the choice of how many to buy. Measures are in shares
// of the screen's height.
namespace vastel {

using namespace shop_looks;

namespace {

// ---- The box

constexpr int kMostPrizes = 5;
// The table's upper edge lies half a row above kTableTop, which is the middle of the first row.
// The three rows are thus centred on -0.13, 0.05 and 0.23, and the first tile is centred on 0.08.
constexpr double kTile = 0.16, kTableLeft = 0, kTableTop = -0.13, kRow = 0.18;

// The goods name their box in lootbox[1]; the number of boxes in a pack is in lootbox[2]. Callers
// test the result before they use it.
Value boxOf(const Screen& screen) { return main::shop->lootbox.table[screen("obj")["lootbox"][1]]; }
double rowY(int row) { return (kTableTop + (row - 1) * kRow) * SHK; }

// The strip is held by its right edge, a little left of the table, so that its width can change
// without reaching the icons.
WidgetDescriptor tape(int row) {
  return {.image = "shop_flag",
          .width = 0.19 * SHK,
          .height = 0.085 * SHK,
          .y = rowY(row),
          .right = (kTableLeft - 0.015) * SHK,
          .color = prizeColour(row)};
}

// The set is shared by the rows of one table: an item drawn in an earlier row is left out of the
// later ones.
void createPrizeRow(const Widget& table, const Value& box, int row, std::set<Key>& shown) {
  const Value& group = box["itemList"][row];
  // The chance is a share of 1. A group that has a "chance" gets it from the lootbox rules;
  // without one the last row counts as 0.5, shown as 50%, and the others as 1, shown as 100%.
  const double chance = group["chance"]     ? main::shop->lootbox.getChance(box, row)
                        : row == kPrizeRows ? 0.5
                                            : 1;
  obj::create({.parent = table,
               .text = Value(math2::round(100 * chance)).str() + "%",
               .x = (kTableLeft - 0.117) * SHK,
               .y = rowY(row),
               .color = "black",
               .font = "russo_one",
               .fontSize = 0.045 * SHK});
  for (int at = 1; at <= std::min(group.length(), kMostPrizes); ++at) {
    // insert answers false for an item already in the set. The place is still used up, since the
    // column comes from at: if the second prize is skipped, the third stays in the third column
    // and the second is left blank.
    if (!shown.insert(group[at][1]).second) continue;
    const double quantity = group[at][2].number(1);
    createItemIcon({.parent = table,
                    .id = group[at][1],
                    .width = 0.92 * kTile * SHK,
                    .text = quantity > 1 ? Value("x" + converter::getQuantityK(quantity)) : Value(),
                    .fontSize = 0.034 * SHK,
                    .x = (kTableLeft + (at - 0.5) * kTile) * SHK,
                    .y = rowY(row)});
  }
}

// Draws what does not change while the box is shown. Its "count" child, empty at first, is also
// the sign by which updateBox knows that this has been done.
void createInfo(const Widget& info, const Value& goods, const Value& box) {
  obj::create({.parent = info, .image = "shop_glow", .width = 0.7 * SHK, .x = -0.52 * SHK, .y = 0.04 * SHK});
  createPicture(info, goods["image"], 0.48 * SHK, -0.52 * SHK, 0.01 * SHK);
  obj::create({.id = "count",
               .parent = info,
               .text = "",
               .right = -0.27 * SHK,
               .top = 0.255 * SHK,
               .color = "black",
               .font = "russo_one",
               .fontSize = 0.08 * SHK});
  obj::create({.parent = info,
               .text = box["onlyOne"] ? tr("lootbox_text_one") : tr("lootbox_text"),
               .width = 1.5 * SHK,
               .y = -0.29 * SHK,
               .color = "black",
               .fontSize = 0.034 * SHK,
               .heightMax = 0.1 * SHK});
  // Five tiles need four lines between them, at 0.16, 0.32, 0.48 and 0.64. Each is as long as
  // three rows, 0.54, and is turned upright around the middle of row 2, so it runs from -0.22 to
  // 0.32, the edges of the table.
  for (int column = 1; column < kMostPrizes; ++column) {
    WidgetDescriptor line =
        dottedLine(kPrizeRows * kRow * SHK, (kTableLeft + column * kTile) * SHK, rowY(2), 90);
    line.parent = info;
    obj::create(line);
  }
  std::set<Key> shown;
  for (int row = 1; row <= kPrizeRows; ++row) {
    WidgetDescriptor strip = tape(row);
    strip.parent = info;
    obj::create(strip);
    // A box without a group for this row still gets the coloured strip, but no chance and no
    // icons.
    if (box["itemList"][row]) createPrizeRow(info, box, row, shown);
  }
}

void updateBox(Screen& screen) {
  const Value goods = screen("obj"), box = boxOf(screen);
  if (!box) return;
  const Widget info = screen["infoGroup"];
  // The table is built on the first call; later ones change the title, the count and the button.
  // Without this test each update would draw the table again over itself.
  if (!info.find("count")) createInfo(info, goods, box);
  screen["title"].setText(goods["name"]);
  const int held = main::shop->lootbox.getQuantity(box["id"]);
  info["count"].setText(held > 0 ? "x" + std::to_string(held) : "");
  // With a box in hand the button bears the word for opening instead of a price. As the text
  // differs, showPrice redraws the button as soon as the last box is gone or the first one
  // arrives.
  Price price = held > 0 ? Price{tr("events.open")} : priceOf(ShopGoods(goods));
  // With no discount showPrice adds neither the old price nor the flag, and centres the price on
  // the button.
  price.discount = 0;
  showPrice(screen["shop_lootbox_open"], price);
}

void openOrBuy() {
  const Value box = boxOf(*screens().screen("shop_lootbox"));
  if (!box) return;
  // The quantity is asked again at the press, by the same test with which updateBox chose the word
  // on the button.
  if (main::shop->lootbox.getQuantity(box["id"]) > 0)
    main::shop->lootbox.open(box["id"]);
  else
    main::interface->open("shop_lootbox_buy", Value::record({{"obj", box}}));
}

void defineBox() {
  // The button's name stays its own, while its id becomes "buttonClose", which the create handler
  // looks up. That handler sets the word again, since the one given here was translated when the
  // screen was defined. Indices 0 and 1 are the ground and the label from priceButton.
  WidgetDescriptor close =
      wordButton("shop_lootbox_close", tr("buttons.close"), 0.4 * SHK, {.x = -0.52 * SHK, .y = 0.4 * SHK},
                 [] { main::interface->close("shop_lootbox"); });
  close.id = "buttonClose";
  close.buttonObj[0].defaultFile = "button_gray", close.buttonObj[0].overFile = "button_gray_over";
  close.buttonObj[1].color = "beige";
  screens().init(
      {.id = "shop_lootbox",
       .layer = "ui_top",
       .texture = "bg_net",
       .block = true,
       .obj = {{.image = "bg_shop_sheet", .width = 1.74 * SHK, .height = 0.98 * SHK},
               {.id = "title",
                .text = "",
                .y = -0.405 * SHK,
                .color = "black",
                .font = "russo_one",
                .fontSize = 0.06 * SHK,
                .widthMax = 1.5 * SHK},
               dottedLine(1.55 * SHK, 0, -0.355 * SHK),
               {.id = "infoGroup", .group = true},
               close,
               namedPriceButton("shop_lootbox_open", 0.4 * SHK, {.x = 0.4 * SHK, .y = 0.4 * SHK}, openOrBuy)},
       .takes = {"obj"},
       .create = [](Screen& screen) { screen["buttonClose"].setText(tr("buttons.close")); },
       .close =
           [](Screen& screen) {
             // The opening of a box runs under this id and is stopped before the dialog closes, so
             // that it does not go on without its screen.
             main::animation->stop(Value::record({{"id", kPrizeShow}}));
             dialogs::closeDialog(screen);
           },
       .update = updateBox,
       .updateAfterOpen =
           [](Screen& screen, const Parameters& parameters) {
             // updateBox reads the goods from the screen, so they have to be remembered first.
             screen.remember("obj", parameters["obj"]);
             updateBox(screen);
           }});
}

// ---- How many

constexpr double kPanel = 0.2, kHead = 0.13;

// The goods come from the panel around the pressed button, where addPanel put them as data. Those
// with an inappId go to the in-app purchase; for the others the shop's access decides between
// buying and telling the reason.
void buyPack(const Event& event) {
  const Value goods = event.button().parent()("obj");
  const Access access = main::shop->checkBuy(goods);
  if (goods["inappId"]) return main::inapp->buyPurchase(goods);
  if (access)
    main::shop->buy(goods);
  else
    tellRefusal(access.reason, [] {
      // On the way to the caps page the choice closes first and then the box beneath it.
      main::interface->close("shop_lootbox_buy");
      main::interface->close("shop_lootbox");
    });
}

// One template serves all panels, so the texts are empty and addPanel fills "name", "count" and
// "button". The texts start at -0.33, just right of the picture, which reaches from -0.52 to
// -0.35.
WidgetList panelParts() {
  return {{.image = "bg_shop_caps", .width = 1.1 * SHK, .height = 0.97 * kPanel * SHK},
          {.id = "name",
           .text = "",
           .y = -0.045 * SHK,
           .left = -0.33 * SHK,
           .fontSize = 0.036 * SHK,
           .widthMax = 0.43 * SHK},
          {.id = "count",
           .text = "",
           .y = 0.025 * SHK,
           .left = -0.33 * SHK,
           .font = "russo_one",
           .fontSize = 0.07 * SHK},
          priceButton("button", 0.34 * SHK, {.x = 0.3 * SHK}, buyPack)};
}

void addPanel(Screen& choice, const Value& goods, int position, double y) {
  const Widget panel = main::button->create({.templateId = "panel_lootbox",
                                             .parent = choice.group,
                                             .y = y,
                                             .anchorChildren = Choice::no,
                                             .data = Value::record({{"obj", goods}})});
  createPicture(panel, goods["image"], 0.17 * SHK, -0.435 * SHK, 0);
  panel["name"].setText(goods["name"]);
  panel["count"].setText("x" + Value(goods["lootbox"][2].number(1)).str());
  // Position counts from 1. There are as many colours as prize rows, so a fourth pack and those
  // after it keep the text's default colour.
  if (position <= kPrizeRows) panel["count"].setFillColor(prizeColour(position));
  showPrice(panel["button"], priceOf(ShopGoods(goods)));
  // The buttons of all panels come from the same template; the goods' id gives each a name of its
  // own.
  nameButton(panel["button"], "shop_pack_", goods["id"]);
}

void openChoice(Screen& choice, const Parameters& parameters) {
  // A remembered box means that the panels are there already, and a second call must not add them
  // again.
  if (choice("lootbox")) return;
  choice.remember("lootbox", parameters["obj"]);
  std::vector<Value> packs;
  for (const Value& id : parameters["obj"]["purchaseList"].items())
    if (const Value& goods = main::shop->table[id]) packs.push_back(goods);
  // Ids that the shop's table lacks were left out, so the height fits the panels really made.
  // Three packs give 0.13 + 0.6 + 0.05 = 0.78, with the top at -0.39 and the panels centred on
  // -0.16, 0.04 and 0.24.
  const double height = (kHead + kPanel * static_cast<double>(packs.size()) + 0.05) * SHK, top = -height / 2;
  choice["card"].scaling(1.2 * SHK, height);
  choice["title"].setText(tr("choiceCount"));
  choice["title"]->y = top + 0.075 * SHK;
  choice["buttonClose"]->y = top + 0.025 * SHK;
  int position = 0;
  for (const Value& goods : packs) {
    ++position;
    addPanel(choice, goods, position, top + (kHead + (position - 0.5) * kPanel) * SHK);
  }
}

// The card has no height here and the title and close button no real place, as these depend on the
// number of packs; openChoice sets them. The template has to exist before a panel is made from it.
void defineChoice() {
  main::button->initTemplate({.id = "panel_lootbox", .obj = panelParts()});
  screens().init({.id = "shop_lootbox_buy",
                  .layer = "ui_top",
                  .alpha = 0.5,
                  .block = true,
                  .obj = {{.id = "card", .image = "bg_shop_sheet", .width = 1.2 * SHK},
                          {.id = "title",
                           .text = "",
                           .color = "black",
                           .font = "russo_one",
                           .fontSize = 0.05 * SHK,
                           .widthMax = SHK},
                          closeButton("lootbox_buy_close", 0.575 * SHK, 0,
                                      [] { main::interface->close("shop_lootbox_buy"); })},
                  .takes = {"obj"},
                  .close = dialogs::closeDialog,
                  .updateAfterOpen = openChoice});
}

const ScreenModule module("shop/lootbox", [] {
  defineBox();
  defineChoice();
});

}  // namespace

}  // namespace vastel
