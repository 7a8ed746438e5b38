/*
 * Takes a card payment from the price in roubles to the delivered goods. purshaceRF describes the
 * sale in a record and hands the payment to the provider; hear adds the provider's answer to that
 * record, stores it in the profile and passes it to validate, which asks the master server. A
 * stored payment leaves the list only through forget, after a delivery or after a reply that is no
 * card order. restorePayments sends whatever is still stored through validate again.
 */
#include "rules/shop/yookassa.h"

#include "base/constants.h"
#include "base/helpers.h"
#include "base/json.h"
#include "base/presentation.h"
#include "engine/services.h"
#include "rules/account/master_server.h"
#include "rules/account/multiplayer.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/items/itemlist.h"
#include "rules/shop/goods.h"
#include "rules/shop/offer.h"

namespace vastel {

namespace {

constexpr int kLongestDescription = 127;

engine::Cards& provider() { return *engine::services().cards; }
bool hasProvider() {
  return ANDROID && !TEST_BUILD && !HUAWEI && !RUSTORE && !GOOGLE_PC && provider().isAvailable();
}

std::string listGoods(const Value& goods) {
  std::string text;
  for (const Value& entry : goods.items()) {
    const Value& item = main::itemlist->get(entry[1]);
    if (!item) continue;
    text += (text.empty() ? "" : ", ") + item["name"].str();
    if (entry[2].number(1) != 1) text += " " + entry[2].str();
  }
  return text;
}

// Cuts by UTF-8 characters and not by bytes, so no letter is split. Only a first byte uses up the
// count, and the bytes that continue it pass free: with a count of 2, "éab" keeps "éa", which is
// three bytes.
std::string firstCharacters(const std::string& text, int count) {
  const auto isFirstByte = [](char byte) { return (byte & 0xC0) != 0x80; };
  size_t end = 0;
  while (end < text.size() && (!isFirstByte(text[end]) || count-- > 0)) ++end;
  return text.substr(0, end);
}

// ---- A payment on its way: {inappId, shopId, email, shopName, shopDesc, json}

void forget(const Value& paid) {
  const Value list = main::profile->table.sub("cardPaymentList");
  // The text of the provider's answer tells one payment from another. Position 0 means that the
  // entry is gone already, and then nothing is removed.
  if (const int position = indexOfList(list, "json", paid["json"])) list.tableOrNull()->removeAt(position);
  main::profile->save();
}

Value transactionOf(const Value& paid) {
  const Value payment = fromJson(paid["json"].text());
  return Value::record({{"identifier", payment["id"]},
                        {"state", "purchased"},
                        {"productIdentifier", paid["inappId"]},
                        {"purchaseData", payment},
                        {"signature", paid["json"]}});
}

void validate(const Value& paid) {
  const Value transaction = transactionOf(paid);
  main::masterServer->purchases.validateYookassa(
      paid, transaction["purchaseData"], [paid, transaction](const Value& reply) {
        main::interface->close("loading");
        // Forgetting waits for the callback of the delivery, so a payment that is not handed over
        // yet stays in the profile. On an empty reply neither branch runs, and the entry remains
        // for the next restorePayments.
        if (MasterPurchaseController::isCardOrder(reply))
          main::inapp->deliver(Value(main::inapp->get(paid["inappId"])), transaction,
                               [paid] { forget(paid); });
        else if (reply)
          forget(paid);
      });
}

void hear(const Value& begun, const std::string& json) {
  // An answer without an id is no payment: the loading window closes and nothing is stored.
  if (!fromJson(json)["id"]) return main::interface->close("loading");
  const Value paid = begun.copy().set("json", json), product = main::inapp->get(paid["inappId"]);
  main::profile->edit("cardPaymentList", paid, "insert");
  if (product["isOffer"]) main::offer->notePaid(product, transactionOf(paid));
  // Written before the server is asked, so a game that ends in between still finds the payment in
  // its list.
  main::profile->saveNow();
  validate(paid);
}

}  // namespace

void Yookassa::initModule() {
  const ServerConfig& config = main::server->config;
  provider().start({.apiKey = config.getSecret("cardApiKey"),
                    .shopId = config.getSecret("cardShopId"),
                    .sdkKey = config.getSecret("cardSdkKey"),
                    .clientId = config.getSecret("cardClientId"),
                    .customerId = std::string(main::multiplayer->hero.getYookassaId().text())});
  isInited_ = true;
}

void Yookassa::purshaceRF(const Sale& sale, std::string_view email) {
  const Value product = sale.inappObj;
  if (product["priceRF"].text().empty() || email.empty() || !hasProvider()) return;
  if (!isInited_) initModule();
  const engine::CardPayment payment{product["currencyCode"].str(), product["priceRF"].str(), getName(sale),
                                    getDesc(sale), std::string(email)};
  const Value begun = Value::record({{"inappId", product["id"]},
                                     {"shopId", sale.offerInfo ? sale.offerInfo["objId"] : sale.obj["id"]},
                                     {"email", email},
                                     {"shopName", payment.title},
                                     {"shopDesc", payment.description}});
  main::interface->open("loading");
  main::interface->close("shop_email");
  provider().pay(payment, [begun](const std::string& json) {
    if (main::yookassa) hear(begun, json);
  });
}

void Yookassa::restorePayments() {
  for (const Value& paid : main::profile->get("cardPaymentList").items()) validate(paid);
}

bool Yookassa::checkEmail(std::string_view address) {
  const auto isPlain = [](std::string_view part) {
    constexpr std::string_view kAllowed = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789_.-";
    return !part.empty() && part.find_first_not_of(kAllowed) == part.npos;
  };
  const size_t at = address.find('@');
  if (at == address.npos) return false;
  const std::string_view host = address.substr(at + 1);
  // The order matters: isPlain refuses an empty host before size() - 1 could wrap around. The dot
  // has to stand after the first character and before the last: in "a.ru" it is at 1, below 3,
  // while "a." has it at 1, not below 1. Without a dot find gives npos, which fails too.
  return isPlain(address.substr(0, at)) && isPlain(host) && host.find('.', 1) < host.size() - 1;
}

std::string Yookassa::getName(const Sale& sale) {
  const Value& nameId = sale.offerInfo["nameId"];
  const Value& name = nameId ? strings.get(nameId.path()) : sale.obj["name"];
  return std::string(name.text(sale.inappObj["id"].text("Inapp_id")));
}

std::string Yookassa::getDesc(const Sale& sale) {
  std::string text = sale.offerInfo["itemList"] ? listGoods(sale.offerInfo["itemList"])
                     : sale.obj                 ? listGoods(ShopGoods(sale.obj).getGive())
                                                : std::string(sale.inappObj["id"].text());
  // The id goes in front before the cut, so a long list of goods loses its end and not the id.
  if (const Value userId = main::multiplayer->hero.getUserId(); userId.number() > 0)
    text = "u" + userId.str() + " " + text;
  return firstCharacters(text, kLongestDescription);
}

static const StartAction yookassaMade("40%", "yookassa", [](StartPause) { main::yookassa.make(); });

}  // namespace vastel
