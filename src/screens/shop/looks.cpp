/*
 * Turns goods and offers into prices, builds the buttons that carry them, lays out pictures, icons
 * and rows of contents, and answers a refused purchase. A Price comes from priceOf or priceOfOffer
 * and goes to showPrice, which fills a button built by priceButton or namedPriceButton and
 * remembers on it what it last drew. The two sides are tied by the child names button_bg and
 * priceText, which must stay the same in both. Nothing is kept here between calls: balances, store
 * prices and item pictures are read afresh from the game's managers.
 */
#include "screens/shop/looks.h"

#include "base/converter.h"
#include "base/presentation.h"
#include "base/text.h"
#include "rules/account/profile.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/season/season_event.h"
#include "rules/shop/inapp.h"
#include "rules/shop/offer.h"
#include "screens/common/icons.h"

namespace vastel::shop_looks {

namespace {

constexpr double kButtonHeight = 0.22;  // of its width

WidgetDescriptor buttonGround(double width) {
  return {.id = "button_bg",
          .defaultFile = "shop_button1",
          .overFile = "shop_button1_over",
          .width = width,
          .height = kButtonHeight * width};
}

WidgetDescriptor buttonLabel(Key id, const std::string& text, double width) {
  return {.id = id,
          .text = text,
          .color = "black",
          .font = "russo_one",
          .fontSize = 0.115 * width,
          .widthMax = 0.86 * width};
}

// The parts hang in one group, so that showPrice can take them away with a single remove. The old
// price grows leftwards from a fixed right edge: at width 100 it ends at 39 and is at most 30
// wide, or 20 beside an icon that takes another 9. It thus starts no further left than 9, clear of
// the current price, which showPrice ends at 6 or before.
void createDiscount(const Widget& button, const Price& price, double width) {
  const Widget staff = obj::create({.id = "discountStaff", .parent = button, .group = true});
  const Widget old = obj::create({.id = "priceTextOld",
                                  .parent = staff,
                                  .text = price.oldText,
                                  .right = 0.39 * width,
                                  .color = "black",
                                  .alpha = 0.7,
                                  .font = "russo_one",
                                  .fontSize = 0.08 * width,
                                  .widthMax = (price.icon ? 0.2 : 0.3) * width});
  double left = old.getLeft();
  if (price.icon)
    left = obj::create({.id = "priceIconOld",
                        .parent = staff,
                        .image = price.icon,
                        .width = 0.09 * width,
                        .right = left,
                        .alpha = 0.6})
               .getLeft();
  if (!price.oldText.empty())
    obj::create({.id = "discountLine",
                 .parent = staff,
                 .width = old.getRight() - left + 0.02 * width,
                 .height = 0.006 * width,
                 .x = (left + old.getRight()) / 2,
                 .rotation = -12,
                 .color = "shop_flag_red"});
  WidgetDescriptor badge{.id = "discountFlag",
                         .parent = staff,
                         .image = "offer_sale",
                         .width = 0.21 * width,
                         .x = 0.5 * width,
                         .y = -0.085 * width,
                         .rotation = 12};
  obj::create(badge);
  obj::create({.id = "discountText",
               .parent = staff,
               .text = "-" + Value(price.discount).str() + "%",
               .x = badge.x,
               .y = badge.y,
               .rotation = badge.rotation,
               .color = "white",
               .font = "russo_one",
               .fontSize = 0.07 * width,
               .widthMax = 0.16 * width});
}

}  // namespace

bool isNewYear() { return main::seasonEvent->checkDate("new_year"); }

// --- Money ---

Value iconOfMoney(const Value& money) {
  // Caps have a picture name of their own; other money is looked up in the item list under its id.
  return money == Value("caps") ? Value("caps_2") : main::itemlist->table[money]["image"];
}

double balanceOf(const Value& money) {
  // An empty id counts as a balance of zero and is not looked up as a currency.
  if (!money) return 0;
  return money == Value("caps") ? main::profile->getCaps() : main::level->getCurrency(money);
}

std::string amountText(double amount) {
  return amount > 9999 ? converter::numToDigit(amount, " ") : Value(amount).str();
}

Price priceOf(const ShopGoods& goods) {
  const Value& record = goods.record;
  const double discount = record["discount"].number();
  // Goods without an inappId cost game money, and the icon is that of the first thing in getNeed.
  // The old price goes along whatever the discount is, since showPrice draws it only for a
  // discount above zero.
  if (!record["inappId"])
    return {goods.getPriceText(), iconOfMoney(goods.getNeed().get(1, 1)), discount,
            record["originalCaps"] ? record["originalCaps"].str() : "0000"};
  if (!main::inapp->hasStore()) return {tr("notSoldHere")};
  // Here the old price is not calculated: it is the store's localized price of another product,
  // the one named by origInappId. The icon stays empty, so showPrice leaves no room for it.
  return {goods.getPriceText(),
          {},
          discount,
          std::string(main::inapp->table[record["origInappId"]]["localizedPrice"].text())};
}

Price priceOfOffer(const Value& entry) {
  if (!main::inapp->hasStore()) return {tr("notSoldHere")};
  const Value price = main::offer->getProduct(entry["info"])["localizedPrice"],
              discount = entry["obj"]["discount"];
  // While the store has no price the text is empty, and without a discount the price stands alone.
  // Both cases leave before the old price is worked out from the price and the percentage.
  if (!price || discount.number() <= 0) return {std::string(price.text())};
  return {price.str(),
          {},
          discount.number(),
          converter::getPriceBeforeDiscount(Value::record({{"price", price}, {"discount", discount}}))};
}

// The order in buttonObj matters: the ground is 0 and the label 1, and wordButton and the close
// button of the box screen change them by these indices. The label is empty until showPrice fills
// it.
WidgetDescriptor priceButton(Key id, double width, const Widget::Place& place, Handler action) {
  return {.id = id,
          .button = "shop_price",
          .buttonObj = {buttonGround(width), buttonLabel("priceText", "", width)},
          .x = place.x,
          .y = place.y,
          .anchorChildren = Choice::no,
          .action = std::move(action),
          .soundId = "button_menu"};
}

WidgetDescriptor namedPriceButton(const char* id, double width, const Widget::Place& place, Handler action) {
  WidgetDescriptor button = priceButton(id, width, place, std::move(action));
  button.button = id;
  return button;
}

WidgetDescriptor wordButton(const char* id, const std::string& word, double width, const Widget::Place& place,
                            Handler action) {
  WidgetDescriptor button = namedPriceButton(id, width, place, std::move(action));
  // The label's id becomes "text" in place of "priceText", so a button made here is not one for
  // showPrice.
  button.buttonObj[1] = buttonLabel("text", word, width);
  return button;
}

// It is asked every second, and does nothing while the price is the one that it shows.
void showPrice(const Widget& button, const Price& price) {
  // What the drawing depends on is joined into one string: "80" in caps, reduced by 20 from "100",
  // gives "80|caps_2|100|20". A further field of Price that is drawn has to be added here, or a
  // change in it would go unnoticed.
  const Value shown =
      price.text + "|" + price.icon.str() + "|" + price.oldText + "|" + Value(price.discount).str();
  if (button("price") == shown) return;
  button.remember("price", shown);
  // The earlier icon and discount go first, or each new price would lay another set over them. The
  // label stays and is filled again.
  button.find("priceIcon").remove();
  button.find("discountStaff").remove();

  const double width = button["button_bg"].getWidth(), iconWidth = price.icon ? 0.15 * width : 0;
  const bool isReduced = price.discount > 0;
  const Widget text = button["priceText"];
  text.setText(price.text);
  // The limits are set before the width is measured, because left below depends on the width that
  // the text really takes.
  text.setTextLimits((isReduced ? 0.5 : 0.86) * width - iconWidth);
  // Icon and text are centred as one block, on the middle of the button or, with a discount, 0.19
  // of the width to its left. At width 100, with an icon, a discount and a text 20 wide, left is
  // -19 - 17.5 = -36.5; the text starts at -21.5 and the icon, 14 wide, ends at -22.5.
  const double left = (isReduced ? -0.19 * width : 0) - (iconWidth + text.getWidth()) / 2;
  text.position({.left = left + iconWidth});
  if (price.icon)
    obj::create(
        {.id = "priceIcon", .parent = button, .image = price.icon, .width = 0.14 * width, .left = left});
  if (isReduced) createDiscount(button, price, width);
}

// The widget's id is fixed, so that a screen can reach it as "buttonClose"; the id passed in names
// the button.
WidgetDescriptor closeButton(const char* id, double x, double y, Handler action) {
  return {
      .id = "buttonClose",
      .button = id,
      .buttonObj = {{.defaultFile = "shop_button2", .overFile = "shop_button2_over", .width = 0.085 * SHK}},
      .x = x,
      .y = y,
      .action = std::move(action),
      .soundId = "button_menu"};
}

void nameButton(const Widget& button, const char* prefix, const Value& id) {
  button->name = prefix + id.str();
}

// --- Contents ---

Paint prizeColour(int row) {
  // Rows count from 1 and must not pass kPrizeRows, as the index is not checked; addPanel compares
  // its position before asking. The 255.0 keeps the division from being one of whole numbers,
  // which would give 0.
  constexpr Paint colours[kPrizeRows] = {
      {1, 72 / 255.0, 0}, {107 / 255.0, 198 / 255.0, 1}, {1, 168 / 255.0, 0}};
  return colours[row - 1];
}

WidgetDescriptor dottedLine(double width, double x, double y, double rotation) {
  return {.width = width,
          .height = 0.005 * SHK,
          .x = x,
          .y = y,
          .rotation = rotation,
          .color = "black",
          .alpha = 0.45,
          .texture = "dotted_line"};
}

Widget createPicture(const Widget& parent, const Value& image, double side, double x, double y) {
  const Widget picture =
      obj::create({.id = "image", .parent = parent, .image = image, .width = side, .x = x, .y = y});
  // The width is already the side of the square, so only a picture that comes out taller than that
  // has to be fitted by its height.
  if (picture.getHeight() > side) picture.scaling({}, side);
  return picture;
}

bool isTransport(const Value& itemId) { return checkTag(main::itemlist->table[itemId], "transport_tag"); }

Widget createItemIcons(const Widget& parent, const Value& entries, const IconRows& rows) {
  const Widget icons = obj::create({.id = "itemIconList", .parent = parent, .group = true});
  // With four columns the entry at 5 falls in column 5 % 4 = 1 and row 5 / 4 = 1, one step right
  // of and one below the first. The row needs the whole-number division, done before the step is
  // multiplied in. Columns must not be 0.
  const double step = 1.03 * rows.size;
  for (int at = 0; at < rows.count; ++at) {
    // The list counts from 1 and the loop from 0. An entry without a quantity counts as one, and
    // one is shown without a number.
    const Value& entry = entries[at + 1];
    const double quantity = entry[2].number(1);
    createItemIcon({.parent = icons,
                    .id = entry.isTable() ? entry[1] : entry,
                    .width = rows.size,
                    .text = quantity > 1 ? Value(converter::getQuantityK(quantity)) : Value(),
                    .fontSize = std::min(0.25 * rows.size, 0.04 * SHK),
                    .rightText = 0.41 * rows.size,
                    .bottomText = 0.43 * rows.size,
                    .x = rows.left + rows.size / 2 + at % rows.columns * step,
                    .y = rows.top + rows.size / 2 + at / rows.columns * step});
  }
  return icons;
}

double createStateRow(const Widget& parent, const Value& entry, const StateRow& row) {
  // An entry's own iconWidth goes before that of the row. The text starts from the icon's real
  // right edge, so a wider icon pushes the text and the answered edge to the right.
  const Widget icon = obj::create({.parent = parent,
                                   .image = entry[2],
                                   .width = entry["iconWidth"].number(row.iconWidth),
                                   .y = row.y,
                                   .left = row.left});
  return obj::create({.parent = parent,
                      .text = entry[3].str(),
                      .y = row.y,
                      .left = icon.getRight() + 0.006 * SHK,
                      .color = "black",
                      .fontSize = 0.034 * SHK,
                      .widthMax = row.widthMax})
      .getRight();
}

// --- Buying ---

void openCapsPage() { main::interface->open("shop", Value::record({{"categoryId", "caps"}})); }

void tellRefusal(const std::string& reason, std::function<void()> leave) {
  if (!reason.empty()) return main::interface->tell(tr("warning"), reason);
  // The order matters: leave may close every open screen, as the one-item card's does, and would
  // take the caps page with it if it ran second. It is moved into the closure because the answer
  // may come after this function has returned.
  const auto toCaps = [leave = std::move(leave)] {
    if (leave) leave();
    openCapsPage();
  };
  main::interface->ask({.title = tr("shop"), .text = tr("iNotHaveCaps"), .onConfirm = toCaps});
}

}  // namespace vastel::shop_looks
