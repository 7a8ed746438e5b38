/*
 * Builds the forms that prove a purchase to the master server and judges its replies. Each form
 * starts with the product, the transaction and the proof of payment, then gets the buyer and the
 * device. The stores of the builds share one form, while card payments add shop and price. The
 * reply goes to the caller as it is, who tests it with isOrder or isCardOrder.
 */
#include "rules/account/master_purchases.h"

#include "base/constants.h"
#include "base/helpers.h"
#include "base/json.h"
#include "engine/device.h"
#include "rules/account/master_server.h"
#include "rules/account/multiplayer.h"
#include "rules/account/trackers.h"

namespace vastel {

namespace {

Value withBuyer(Value form, const char* store) {
  return form.set("player_id", main::multiplayer->hero.getUserId())
      .set("platform", PLATFORM)
      .set("store", store);
}

Value withDevice(Value form) {
  return form.set("instance_id", main::myTracker->getInstanceId()).set("device_id", engine::device().id);
}

Value storeForm(const Value& productId, const Value& transactionId, std::string_view receipt) {
  // The first flag that is set decides, and a build with none of them counts as Google's.
  const char* store = RUSTORE ? "rustore" : IOS ? "apple" : HUAWEI ? "huawei" : "google";
  return withDevice(withBuyer(
      Value::record({{"sku", productId}, {"transaction_id", transactionId}, {"payload", receipt}}), store));
}

}  // namespace

void MasterPurchaseController::validate(std::string_view productId, std::string_view transactionId,
                                        std::string_view receipt, MasterReply done) const {
  main::masterServer->validatePurchase(storeForm(productId, transactionId, receipt), std::move(done));
}

void MasterPurchaseController::validateHuawei(std::string_view purchaseData, MasterReply done) const {
  // Product and order are read out of the purchase data, but the data itself is sent on as the
  // text that came in, not written anew.
  const Value facts = fromJson(purchaseData);
  main::masterServer->validatePurchaseHuawei(storeForm(facts["productId"], facts["payOrderId"], purchaseData),
                                             std::move(done));
}

void MasterPurchaseController::validateYookassa(const Value& sale, const Value& payment,
                                                MasterReply done) const {
  // A sale without a shop of its own uses the product's id as the shop's, and that in turn stands
  // in for a missing shop name.
  const std::string shopId = (sale["shopId"] ? sale["shopId"] : sale["inappId"]).str();
  Value form = withBuyer(Value::record({{"product_id", sale["inappId"]},
                                        {"transaction_id", payment["id"]},
                                        {"purchase_data", toJson(payment)}}),
                         "yookassa");
  form.set("email", sale["email"])
      .set("shop_id", shopId)
      .set("shop_name", sale["shopName"].text(shopId))
      .set("shop_desc", sale["shopDesc"].text("shop_desc"))
      .set("price", toNumber(payment.get("amount", "value").str()).number())
      .set("currency_code", payment.get("amount", "currency"));
  main::masterServer->validatePurchase(withDevice(form), std::move(done));
}

bool MasterPurchaseController::isOrder(const Value& reply) {
  // An order number of 0 means that no order was made. After a failed request the reply is
  // nothing, which is no order either.
  return reply["order_id"] && reply["order_id"] != Value(0);
}

bool MasterPurchaseController::isCardOrder(const Value& reply) {
  // Stricter than isOrder: the reply must also say true under this very spelling, and the number
  // is compared after conversion, so it may come as text.
  return reply["succesfull"] == Value(true) && toNumber(reply["order_id"].str()).number() > 0;
}

}  // namespace vastel
