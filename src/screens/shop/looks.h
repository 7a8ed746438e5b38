#pragma once

#include <algorithm>
#include <functional>
#include <string>

#include "rules/shop/goods.h"
#include "ui/button.h"

// What the shop's pages and the screens above them share: their measures, the button with a price on it,
// rows of contents, and the words with which a purchase is refused.
namespace vastel::shop_looks {

inline double tabWidth() { return 0.21 * SWK; }
inline double pageWidth() {
  return std::min(SW - 2 * NOTCH_WIDTH - tabWidth() - 0.1 * SHK, 1.65 * (SH - 0.1 * SHK));
}
inline double cardWidth() { return 0.493 * pageWidth(); }
inline double cardHeight() { return 0.57 * cardWidth(); }
inline double bannerHeight() { return 0.6 * 0.44 * 0.99 * cardWidth(); }

bool isNewYear();

// ---- Money

Value iconOfMoney(const Value& money);
double balanceOf(const Value& money);
std::string amountText(double amount);  // 9999, 10 000

struct Price {
  std::string text;
  Value icon = {};
  double discount = 0;       // per cent
  std::string oldText = {};  // struck out beside it while there is a discount
};
Price priceOf(const ShopGoods& goods);
Price priceOfOffer(const Value& entry);  // empty until the store has named one

// An orange button with a "priceText". What a discount adds to it lies in its "discountStaff".
WidgetDescriptor priceButton(Key id, double width, const Widget::Place& place, Handler action);
// The same as a button of its own name, and a plain one with a word on it.
WidgetDescriptor namedPriceButton(const char* id, double width, const Widget::Place& place, Handler action);
WidgetDescriptor wordButton(const char* id, const std::string& word, double width, const Widget::Place& place,
                            Handler action);
void showPrice(const Widget& button, const Price& price);
WidgetDescriptor closeButton(const char* id, double x, double y, Handler action);

// Gives one of many buttons a name by which it is found, such as "shop_buy_antirad".
void nameButton(const Widget& button, const char* prefix, const Value& id);

// ---- Contents

// A box has three groups of prizes, each with its colour; from 1.
constexpr int kPrizeRows = 3;
Paint prizeColour(int row);
constexpr const char* kPrizeShow = "lootbox_anim";  // under which the opening of a box runs

WidgetDescriptor dottedLine(double width, double x, double y, double rotation = 0);
// Within a square.
Widget createPicture(const Widget& parent, const Value& image, double side, double x, double y);
bool isTransport(const Value& itemId);

// The first entries of a list, each an item or {item, quantity}, in rows from the upper left.
struct IconRows {
  int count = 0, columns = 4;
  double size = 0, left = 0, top = 0;
};
Widget createItemIcons(const Widget& parent, const Value& entries, const IconRows& rows);
// An entry {kind, icon, text, iconWidth=} of a `stateList`, placed by its left edge; answers its right one.
struct StateRow {
  double left = 0, y = 0, iconWidth = 0, widthMax = 0;
};
double createStateRow(const Widget& parent, const Value& entry, const StateRow& row);

// ---- Buying

void openCapsPage();
// Gives the shop's reason; without one, offers the way to more caps, on which `leave` closes what is in the
// way.
void tellRefusal(const std::string& reason, std::function<void()> leave = {});

}  // namespace vastel::shop_looks
