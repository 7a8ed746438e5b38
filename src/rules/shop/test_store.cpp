/*
 * Replaces the engine's store and card services with imitations, so that purchases can be tried
 * without real ones. The listings are made from the catalogue at the moment useTestStore is
 * called, so the catalogue must be filled by then.
 */
#include "rules/shop/test_store.h"

#include <cstdio>

#include "base/constants.h"
#include "base/json.h"
#include "rules/account/server.h"
#include "rules/shop/inapp.h"

namespace vastel {

namespace {

engine::Product listingOf(const Value& product, bool isRoubles) {
  // 499 cents become 4.99 and are shown as $4.99. Roubles are taken as whole numbers: 349 is shown
  // with a fixed ,00 after it.
  const double amount = isRoubles ? product["roubles"].number() : product["cents"].number() / 100;
  char price[40];
  std::snprintf(price, sizeof price, isRoubles ? "%.0f,00 руб." : "$%.2f", amount);
  return {.id = product["productId"].str(),
          .title = product["id"].str(),
          .price = price,
          .amount = amount,
          .currency = isRoubles ? "RUB" : "USD",
          .details = toJson(Value::record({{"productId", product["productId"]}, {"price", price}})),
          .isConsumable = !product["isNotConsumable"]};
}

}  // namespace

void useTestStore(const TestStore& how) {
  using Dialect = engine::FakeOptions::Dialect;
  engine::FakeOptions options;
  options.answer = how.answer;
  // The order decides: a build with both HUAWEI and RUSTORE set gets the google dialect, as does a
  // desktop build.
  options.dialect = IOS ? Dialect::apple : HUAWEI && !RUSTORE ? Dialect::huawei : Dialect::google;
  options.purchases = "test_store.txt";
  options.receiptKey = how.receiptKey.empty() ? main::server->config.getSecret("receiptKey") : how.receiptKey;
  for (const auto& [key, product] : main::inapp->getAll())
    options.products.push_back(listingOf(product, how.isRoubles));
  engine::services().store = engine::fakeStore(options);
  engine::services().cards = engine::fakeCards(options);
}

static const StartAction chosen("56%", "inapp.testStore", [](StartPause) {
  const bool isPhone = ANDROID || IOS || HUAWEI || RUSTORE;
  if (isPhone && !engine::services().store->isAvailable())
    useTestStore({.isRoubles = RUSTORE || IS_YOOKASSA_TEST});
});

}  // namespace vastel
