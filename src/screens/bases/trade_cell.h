#pragma once

#include "rules/bases/trade.h"
#include "ui/button.h"

// One product on a shelf or in a cart: its picture, the price of a lot and how many pieces there are.
namespace vastel::trade_cell {

double width();
double height();

void define(Key templateId, Handler tapped, Handler held);
// The cell remembers its product as `productId`, and the item's record as `itemObj`.
Widget create(const Widget& parent, Key templateId, const Product& product, Key currencyId);
void update(const Widget& cell, const TradeRow& row, bool isInCart, bool isSelected);

}  // namespace vastel::trade_cell
