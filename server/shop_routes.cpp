/*
 * Answers the game's requests for goods: promo codes, letters and proofs of payment. Each handler
 * reads the call's record, checks who asks or what was signed, and leaves the keeping of state to
 * the accounts. The payment handlers differ only in how they check the proof; all end in
 * orderOf(), which turns a good one into an order number and a bad one into 0. addShopRoutes()
 * ties the handlers to their paths.
 */
#include "base/content.h"
#include "base/helpers.h"
#include "base/json.h"
#include "engine/codec.h"
#include "engine/files.h"
#include "local_server.h"
#include "protocol/master.h"

// What brings a player goods: promo codes, letters, and payments at the test stores.
namespace vastel::local {

namespace {

// What a game sends as the status of a letter, in this order.
constexpr int kTaken = 1, kConfirmed = 2;
// In bytes, of the number that comes along with a promo code.
constexpr size_t kLongestNumber = 64;

// The wait is asked for first, so wrong codes count as tries too. By the paces in Senders ten go
// through at once, and an eleventh right after them gets 429 until a minute has passed.
Reply useCode(const Call& call) {
  const Value& code = call.record["code"];
  // A game forgets a code that is no good, and asks again later for one that only was too early.
  if (call.server.senders.getWait(call.sender, Senders::Deed::code) > 0) return refused(429);
  const std::string_view number = call.record["number"].text();
  if (number.size() > kLongestNumber) return refused();
  const Value present = code.isText() ? call.server.accounts().useCode(code.text(), number) : Value();
  return present ? accepted(Value::record({{"present", present}})) : refused();
}

// The token in the path is the same for all games that got server.json, so it doesn't tell who
// asks; getSender() finds that from the record. An empty result makes the callers refuse.
Value addresseeOf(const Call& call) {
  const bool hasToken = engine::isEqualSecret(call.segments[0], call.server.deployment.mailToken);
  return hasToken ? Value(call.server.getSender(call.record)["id"]) : Value();
}

Reply listLetters(const Call& call) {
  const Value userId = addresseeOf(call);
  if (!userId) return refused();
  Value list = Value::table();
  for (const Value& letter : call.server.accounts().getLetters(userId)) list.push(letter);
  return accepted(list);
}

// A letter stays until the game confirms that it has it.
Reply takeLetter(const Call& call) {
  // The letter must be this player's own, whatever the status. Status 1 changes nothing and may be
  // repeated, 2 removes the letter, and others are refused.
  const Value userId = addresseeOf(call), id = call.record["mail_id"], status = call.record["status"];
  Accounts& accounts = call.server.accounts();
  if (!userId || !accounts.hasLetter(userId, id)) return refused();
  if (status == Value(kConfirmed))
    accounts.removeLetter(userId, id);
  else if (status != Value(kTaken))
    return refused();
  return accepted(Value::record({{"status", status}}));
}

// The text must match what was signed byte for byte, so callers put it together in a fixed order
// with single blanks.
bool isSigned(const Call& call, std::string_view text, std::string_view signature) {
  return engine::isEqualSecret(signature, engine::hmacSha512(text, call.server.deployment.receiptKey));
}

// The test store's receipt: the facts as JSON, a line end, and their signature.
bool isSignedReceipt(const Call& call) {
  const std::string_view receipt = call.record["payload"].text();
  // The last line end divides them, so the JSON may itself have several lines.
  const size_t end = receipt.rfind('\n');
  if (end == receipt.npos) return false;
  const std::string_view text = receipt.substr(0, end);
  const Value facts = fromForeignJson(text);
  // The signed facts must also name the product and transaction of this request, or a receipt for
  // one purchase would serve for another.
  return isSigned(call, text, receipt.substr(end + 1)) && facts["productId"] == call.record["sku"] &&
         facts["orderId"] == call.record["transaction_id"];
}

// What a product costs by card: what the server's own products.json says, {"caps1": {"price": 99, "currency":
// "RUB"}}, or else the game's list, where the server has that.
Value priceOf(const Call& call, const Value& productId) {
  // Read anew for each payment, so a changed price holds without a restart.
  const Value own = fromJson(engine::readFile(call.server.options.folder + "products.json").value_or(""));
  if (own[productId]) return own[productId];
  const Value shipped = content("shop/inapp_list");
  return Value::record(
      {{"price", shipped[getPosFromObjList(shipped, productId)]["roubles"]}, {"currency", "RUB"}});
}

// The amount is signed as text but compared as a number: "99.00" is signed in that form and equals
// a price of 99. A product without a numeric price is refused, whatever was paid.
bool isFullPayment(const Call& call) {
  const Value price = priceOf(call, call.record["product_id"]);
  const Value payment = fromForeignJson(call.record["purchase_data"].text());
  const std::string amount = payment.get("amount", "value").str(),
                    currency = payment.get("amount", "currency").str();
  return isSigned(call, payment["id"].str() + ' ' + amount + ' ' + currency, payment["token"].text()) &&
         payment["id"] == call.record["transaction_id"] && price["price"].isNumber() &&
         toNumber(amount) == price["price"] && currency == price["currency"].text();
}

// The accounts are asked for an order only when the proof held and both store and transaction are
// named. Otherwise order_id is 0, which tells the game that nothing was bought.
Value orderOf(const Call& call, bool isPaid) {
  const std::string_view store = call.record["store"].text(), id = call.record["transaction_id"].text();
  const bool isOrder = isPaid && !store.empty() && !id.empty();
  return Value::record({{"order_id", isOrder ? call.server.accounts().getOrder(store, id) : 0}});
}

// A failed check is still an accepted reply, with order_id 0. For yookassa the price is checked
// too, and the reply says in a flag of its own whether there is an order.
Reply validate(const Call& call) {
  if (call.record["store"] != Value("yookassa")) return accepted(orderOf(call, isSignedReceipt(call)));
  Value order = orderOf(call, isFullPayment(call));
  return accepted(order.set("succesfull", order["order_id"].number() > 0));
}

Reply validateHuawei(const Call& call) {
  const Value facts = fromForeignJson(call.record["payload"].text());
  // The signed text here is the order and the product with a blank between, not the JSON as it
  // came.
  const std::string order = facts["payOrderId"].str() + ' ' + facts["productId"].str();
  return accepted(orderOf(call, isSigned(call, order, facts["token"].text()) &&
                                    facts["productId"] == call.record["sku"] &&
                                    facts["payOrderId"] == call.record["transaction_id"]));
}

}  // namespace

void addShopRoutes(LocalServer& server) {
  using namespace protocol;
  server.add({"POST", kPromocode, useCode});
  server.add({"POST", kMailList, listLetters});
  server.add({"POST", kMailTake, takeLetter});
  // The test paths run the same handler, with the same checks, as the others.
  for (const std::string_view path : {kValidate, kValidateTest}) server.add({"POST", path, validate});
  for (const std::string_view path : {kValidateHuawei, kValidateHuaweiTest})
    server.add({"POST", path, validateHuawei});
}

}  // namespace vastel::local
