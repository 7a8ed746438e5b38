/*
 * Fills the catalogues of services and products, and gives every service its common arithmetic:
 * which base it belongs to, what a worth costs in that base's money, and whether balance and
 * reputation suffice. A service keeps only its record and two keys; balance, reputation and saved
 * data are read afresh at each call, so a handle doesn't go stale when they change.
 */
#include "rules/bases/services.h"

#include "base/content.h"
#include "base/helpers.h"
#include "base/text.h"
#include "rules/bases/nurse.h"
#include "rules/bases/trade.h"
#include "rules/bases/workshop.h"
#include "rules/craft/deed.h"
#include "rules/items/amount.h"
#include "rules/level/level.h"
#include "rules/survivor/character.h"

namespace vastel {

// The order matters: products named by traders, by buyers and by the configuration of the bases
// are added from those records, so these must be loaded before. Detailed product rows come before
// the plain ones, because `initPlain` skips ids that already have a record.
void initServices() {
  main::buyer.make("buyer", "buyer").initList(joinedContent("bases/buyer_list"));
  main::trader.make().initList(joinedContent("bases/trader_list"));
  main::workshop.make().templates.initList(joinedContent("bases/workshop_template_list"));
  main::workshop->initList(joinedContent("bases/workshop_list"));
  main::nurse.make().initList(joinedContent("bases/nurse_list"));

  main::traderProduct.make("trader_product").initList(joinedContent("bases/product_list"));
  for (const auto& [id, trader] : main::trader->getAll())
    main::traderProduct->initPlain(trader["productList"]);
  main::productSell.make("product_sell").initList(joinedContent("bases/product_sell_list"));
  main::productSell->initPlain(main::baseNpc->config.get("buyerItemList"));
  for (const auto& [id, buyer] : main::buyer->getAll()) main::productSell->initPlain(buyer["addProducts"]);
  main::productCraft.make("product_craft").defaults = Value::record({{"sound", "craft"}});
  main::productCraft->initList(joinedContent("bases/product_craft_list"));
  main::productRepair.make("product_repair").initList(joinedContent("bases/product_repair_list"));
}

ServiceCatalogue::ServiceCatalogue(std::string name, const char* portrait) : Registry(std::move(name)) {
  defaults = Value::record({{"imagePath", "image/npc/default_image.jpg"}, {"imageFile", portrait}});
}

Value ServiceCatalogue::newInfoObj(const Value& service, const Value& base) const {
  return Value::record({{"id", service["id"]}, {"baseId", base["id"]}});
}

Value ProductCatalogue::init(Value record) {
  // One row stands for all products that are alike but for their ids.
  if (const Value ids = record["idList"]) {
    // Must be cleared before copying, or each copy would be split again without end. The row
    // itself is not registered, hence the empty answer.
    record.set("idList", {});
    for (const Value& productId : ids.items()) init(record.copy().set("id", productId));
    return {};
  }
  // A row with id "nails" and count 20 gets the item {"nails", 20}.
  if (!record["item"]) record.set("item", Value::list({record["id"], record["count"].number(1)}));
  return Registry::init(record);
}

void ProductCatalogue::initPlain(const Value& ids) {
  for (const Value& productId : ids.items())
    if (!get(productId)) init(Value::record({{"id", productId}}));
}

Service::Service(Value own, Key savedIn, Key baseId)
    : record(std::move(own)), savedIn_(savedIn), baseId_(baseId) {}

const Value& Service::setting(Key key) { return main::baseNpc->config.get(key); }

Value Service::getObjInfo() const { return main::character->table[savedIn_][id()]; }

Base Service::getBaseNpc() const {
  // A base named by the caller wins; otherwise the saved record tells it, which exists only from
  // the first visit on.
  return main::baseNpc->getBase(baseId_.isNone() ? Key(getObjInfo()["baseId"]) : baseId_);
}

double Service::getBalance() const { return main::level->getCurrency(getCurrencyId()); }

// With money worth 2 apiece and steps of 5, a worth of 23 is 11.5, or 2.3 steps, and costs 15. A
// negative worth costs 0.
double Service::priceOf(double worth, double step) const {
  const double amount = worth / getBaseNpc().getCurrencyWorth();
  return std::max(math2::roundUp(amount / step), 0.0) * step;
}

// The exact amount is enough. The refusal names the difference: with 30 against a price of 45 it
// asks for 15.
Access Service::covers(double money, double price) const {
  return money >= price ? Access()
                        : Access{false, action::needed(getCountedName(getCurrencyId(), price - money))};
}

Access Service::checkReputation(int level) const {
  return getBaseNpc().getReputationLevel() >= level ? Access() : Access{false, tr("not_enough_reputation")};
}

// A list of needs with a single pair in it, so readers find the price at [1][2].
Value Service::asNeed(double price) const { return Value::list({Value::list({getCurrencyId(), price})}); }

}  // namespace vastel
