#pragma once

#include <memory>

#include "rules/bases/trade.h"
#include "ui/screen.h"

// The screen of a trader and of a buyer: a shelf on the left, the cart on the right, and between them the
// buttons that move many lots at once.
namespace vastel {

// What differs between buying and selling, once the dealer is known.
class Counter {
 public:
  virtual ~Counter() = default;
  virtual Dealer& dealer() = 0;

  virtual Widget createDealerStrip(const Widget& side, double width) const = 0;
  // Shows who has how much, and answers the funds that the cart would be paid from.
  virtual double showMoney(const Widget& dealerStrip, const Widget& playerStrip) const = 0;
  virtual std::string getFundsText(double funds) const = 0;  // when they fall short
  virtual double getCartWeight() const { return 0; }         // that the survivor would take on

  virtual std::vector<int> getStepList(const Product& product) const = 0;
  virtual Access checkDeal() const = 0;
  virtual void deal() = 0;
};

struct CounterScreen {
  Key id;
  std::string prefix;  // of its buttons
  Key shelfCell, cartCell, dealButton;
  std::string dealText;
  Key dealSound, firstSort;
  bool isSelling = false;  // the shelf is the survivor's, and the cart the dealer's
  Key dealer;              // the name under which it is handed over, with its `baseId`
  std::shared_ptr<Counter> (*meet)(const Value& dealer) = nullptr;
};
void defineCounter(const CounterScreen& kind);

}  // namespace vastel
