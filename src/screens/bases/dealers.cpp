/*
 * Registers two trading screens that share one counter and differ in whose purse the cart draws
 * on. When a dealer is met, `meet` wraps its id in a Buying or a Selling, and the shared counter
 * asks that object for the strip, the money, the steps and the deal. Both pass these questions on
 * to the Trader or Buyer they hold, so prices and limits come from there and not from the screen.
 */
#include "base/text.h"
#include "screens/bases/counter.h"
#include "screens/bases/frame.h"

// "npc_trader" {traderObj} and "npc_buyer" {buyerObj}: the same counter, dealt over in either direction.
namespace vastel {

using namespace base_frame;

namespace {

// What the cart would leave of a purse.
void showPurse(const Widget& badge, double left, bool isShort, double total) {
  // The caller decides what counts as short; otherwise a priced cart is yellow and an empty one
  // green. With 500 in the purse, a cart of 120 gives 380 in yellow and one of 600 gives -100 in
  // red.
  showBadge(badge, getAmountText(left),
            isShort     ? Key("trader_red")
            : total > 0 ? Key("trader_yellow")
                        : Key("trader_light_green"));
}

class Buying final : public Counter {
 public:
  explicit Buying(Key id) : trader_(id) {}
  Dealer& dealer() override { return trader_; }

  Widget createDealerStrip(const Widget& side, double wide) const override {
    const Base base = trader_.getBaseNpc();
    return createHostStrip(
        side, {base, base.getServiceNpcObj("traderNpcId"), trader_.record["image"], tr("npc.default.name.1")},
        wide);
  }
  double showMoney(const Widget&, const Widget& playerStrip) const override {
    const double balance = trader_.getBalance(), total = trader_.getCartPriceAll();
    // Strictly less, so a cart that costs exactly the balance, 300 against 300, shows 0 in yellow
    // and not in red.
    showPurse(playerStrip["balance"], balance - total, balance < total, total);
    return balance;
  }
  double getCartWeight() const override { return trader_.getCartWeightAll(); }
  std::string getFundsText(double funds) const override { return getAmountText(funds); }

  std::vector<int> getStepList(const Product& product) const override {
    return trader_.getBuyStepList(product);
  }
  Access checkDeal() const override { return trader_.checkBuyCartAll(); }
  void deal() override { trader_.buyCartAll(); }

 private:
  Trader trader_;
};

class Selling final : public Counter {
 public:
  explicit Selling(Key id) : buyer_(id) {}
  Dealer& dealer() override { return buyer_; }

  Widget createDealerStrip(const Widget& side, double wide) const override {
    const Base base = buyer_.getBaseNpc();
    const Widget strip = createHostStrip(
        side, {base, base.getServiceNpcObj("buyerNpcId"), buyer_.record["image"], tr("buyer"), true}, wide);
    const double high = stripHeight();
    // The strip was made without its currency line, which puts the name at mid-height; it goes up
    // again to make room for the funds.
    strip["name"]->y = -0.21 * high;
    // A badge 1.5 high wide, centred 1.85 high from the strip's left edge, begins at 1.1 high,
    // flush with the name above it.
    createBadge(strip, {"funds", getCurrencyIcon(base.getCurrencyId()), 1.5 * high, 1.85 * high - wide / 2,
                        0.19 * high});
    return strip;
  }
  double showMoney(const Widget& dealerStrip, const Widget& playerStrip) const override {
    const double funds = buyer_.getCurrency(), total = buyer_.getCartPriceAll();
    // The cart is charged to the dealer here, so the player's strip shows the real purse and is
    // merely brought up to date.
    updatePlayerStrip(playerStrip, buyer_.getBaseNpc());
    // Unlike in a purchase, a cart that uses up the funds exactly is red too: 300 against 300
    // shows 0 in red.
    showPurse(dealerStrip["funds"], funds - total, funds <= total, total);
    return funds;
  }
  std::string getFundsText(double funds) const override { return Value(funds).str(); }

  std::vector<int> getStepList(const Product& product) const override {
    return buyer_.getSellStepList(product);
  }
  Access checkDeal() const override { return buyer_.checkSellCartAll(); }
  void deal() override { buyer_.sellCartAll(); }

 private:
  Buyer buyer_;
};

const ScreenModule module("bases/dealers", [] {
  defineCounter({.id = "npc_trader",
                 .prefix = "btr",
                 .shelfCell = "btr_trader_item",
                 .cartCell = "btr_cart_item",
                 .dealButton = "btr_buy",
                 .dealText = tr("events.buy"),
                 .dealSound = "trader_approve",
                 .firstSort = "type",
                 .dealer = "traderObj",
                 .meet = [](const Value& dealer) -> std::shared_ptr<Counter> {
                   return std::make_shared<Buying>(dealer["id"]);
                 }});
  defineCounter({.id = "npc_buyer",
                 .prefix = "bb",
                 .shelfCell = "bb_player_item",
                 .cartCell = "bb_buyer_item",
                 .dealButton = "bb_sell",
                 .dealText = tr("sell"),
                 .dealSound = "buyer_approve",
                 .firstSort = "price",
                 .isSelling = true,
                 .dealer = "buyerObj",
                 .meet = [](const Value& dealer) -> std::shared_ptr<Counter> {
                   return std::make_shared<Selling>(dealer["id"]);
                 }});
});

}  // namespace

}  // namespace vastel
