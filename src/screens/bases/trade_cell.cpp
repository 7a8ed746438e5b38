/*
 * Builds and refreshes one cell of a trading grid. The work is split in two: create() lays down
 * the picture and leaves the texts for price and count empty, and update() fills them from a
 * TradeRow, so a new cell needs an update before it is complete. The template named to create()
 * has to be registered first, which define() does. Widgets for a blocked product are added at the
 * first update that needs them and are shown or hidden after that.
 */
#include "screens/bases/trade_cell.h"

#include "base/converter.h"
#include "rules/items/amount.h"
#include "rules/items/itemlist.h"
#include "screens/bases/frame.h"
#include "screens/common/icons.h"

namespace vastel::trade_cell {

namespace {

double plateHeight() { return 0.033 * SHK; }
// The plate's lower edge lies at 0.47 of the height below the middle, just inside the cell's own
// edge at 0.5.
double plateY() { return 0.47 * height() - plateHeight() / 2; }
double pictureY() { return -0.45 * plateHeight(); }

// The short text decides the form: if it ends in "k" it is used as it is, otherwise the number is
// formatted afresh with spaces.
std::string priceText(double price) {
  const std::string plain = base_frame::getAmountText(price);
  return plain.ends_with('k') ? plain : converter::numToDigit(price, " ");
}

// The text hangs by its right and bottom edges, so a longer count grows to the left and stays on
// top of the price plate. A positive shift moves it right and down, which is how the shadow is
// made.
void addCount(const Widget& cell, Key id, double shift, const Paint& colour) {
  obj::create({.id = id,
               .parent = cell,
               .text = "",
               .right = 0.44 * width() + shift,
               .bottom = plateY() - plateHeight() / 2 + shift,
               .color = colour,
               .fontSize = 0.03 * SHK,
               .widthMax = 0.8 * width()});
}

void addPrice(const Widget& cell, Key currencyId) {
  obj::create({.id = "plate",
               .parent = cell,
               .image = "price_plate",
               .width = 0.92 * width(),
               .height = plateHeight(),
               .y = plateY()});
  obj::create({.id = "money",
               .parent = cell,
               .image = base_frame::getCurrencyIcon(currencyId),
               .width = plateHeight(),
               .x = -0.33 * width(),
               .y = plateY()});
  // With its right edge at 0.38 and at most 0.58 of the width, the price reaches left to -0.2 at
  // the furthest, and the coin ends at about -0.23.
  obj::create({.id = "price",
               .parent = cell,
               .text = "",
               .y = plateY(),
               .right = 0.38 * width(),
               .color = "black",
               .fontSize = 0.028 * SHK,
               .widthMax = 0.58 * width()});
}

// The veil is a child of the cell and not of the lock group, because it has to go beneath the
// picture while the lock stays above. That is why update() switches the two separately.
void addLock(const Widget& cell, int level) {
  const Widget lock =
      obj::create({.id = "lock", .parent = cell, .group = true, .anchorChildren = Choice::no});
  // The veil lies under the picture, so that one still sees what there is to be earned.
  obj::create({.id = "veil",
               .parent = cell,
               .image = "trader_locked",
               .width = width(),
               .height = height(),
               .alpha = 0.8})
      ->toBack();
  // This must follow the veil's own toBack(): the last one sent back lies lowest, so the rank
  // picture ends up under the veil.
  cell.find("rank")->toBack();
  obj::create({.parent = lock,
               .image = "icon_lock2",
               .width = 0.045 * SHK,
               .x = -0.3 * width(),
               .y = -0.28 * height(),
               .color = "beige"});
  obj::create({.id = "level",
               .parent = lock,
               .text = converter::arabicToRoman(level),
               .y = -0.27 * height(),
               .left = -0.15 * width(),
               .color = "beige",
               .fontSize = 0.036 * SHK});
}

}  // namespace

double width() { return 0.158 * SHK; }
double height() { return 0.15 * SHK; }

void define(Key templateId, Handler tapped, Handler held) {
  main::button->initTemplate({.id = templateId,
                              .notGlobal = true,
                              .obj = {{.width = width(),
                                       .height = height(),
                                       .color = {0, 0},
                                       .tap = true,
                                       .holdTouch = true,
                                       .isHitTestable = true}},
                              .anchorChildren = Choice::no,
                              .action = std::move(tapped),
                              .holdAction = std::move(held)});
}

// A page makes fifteen at once, so their parts are made plainly instead of being merged with a template.
Widget create(const Widget& parent, Key templateId, const Product& product, Key currencyId) {
  const Value& item = main::itemlist->get(product.itemId);
  const Widget cell = main::button->create({.templateId = templateId, .parent = parent});
  cell->name = templateId.text() + ":" + product.id.text();
  cell.remember("productId", product.id);
  cell.remember("itemObj", item);
  // Rank 1 and below get no picture; rank 3, for example, takes "item_rar3".
  if (const int rank = main::itemlist->getRank(item); rank > 1)
    obj::create({.id = "rank",
                 .parent = cell,
                 .image = "item_rar" + std::to_string(rank),
                 .width = 0.96 * width(),
                 .height = 0.96 * height(),
                 .alpha = 0.8});
  obj::create({.id = "selection",
               .parent = cell,
               .image = "item_bg_selected",
               .width = 0.97 * width(),
               .height = 0.97 * height(),
               .color = "beige"});
  // The picture sits in a group of its own, so update() can fade it as a whole through one alpha.
  const Widget icon = obj::create({.id = "icon", .parent = cell, .group = true, .y = pictureY()});
  createItemIcon({.parent = icon, .obj = item, .width = 0.84 * height(), .notBg = true, .notAction = true});
  addPrice(cell, currencyId);
  // The shadow is made before the count so that it lies beneath it.
  addCount(cell, "shadow", 0.002 * SHK, "black");
  addCount(cell, "count", 0, "beige2");
  return cell;
}

void update(const Widget& cell, const TradeRow& row, bool isInCart, bool isSelected) {
  // Whether the row is sold out depends on `quantity`, while the number shown further down is
  // `quantityAll`.
  const bool isGone = row.quantity < 1;
  cell["price"].setText(priceText(row.price));
  cell["plate"].setFillColor(isInCart || isGone ? Paint("beige") : Paint("trader_green"));
  for (const Key part : {Key("icon"), Key("money"), Key("price")}) cell[part]->alpha = isGone ? 0.5 : 1;
  for (const Key part : {Key("shadow"), Key("count")})
    cell[part].setText(row.isBlock ? "" : getAmountText(row.product.itemId, row.quantityAll, 100'000));
  cell["selection"]->isVisible = isSelected && !row.isBlock;
  // The level is written when the lock is made and not again, so a cell should stay with the
  // product it was created for.
  if (row.isBlock && !cell.find("lock")) addLock(cell, row.product.reputationLevel);
  for (const Key part : {Key("veil"), Key("lock")}) cell.find(part)->isVisible = row.isBlock;
}

}  // namespace vastel::trade_cell
