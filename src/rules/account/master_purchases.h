#pragma once

#include <string_view>

#include "rules/account/master_saves.h"

namespace vastel {

// Shows the master server what was paid, before anything is given for it. The reply is {order_id}, for a card
// also {succesfull}; no request is repeated.
class MasterPurchaseController {
 public:
  void validate(std::string_view productId, std::string_view transactionId, std::string_view receipt,
                MasterReply done) const;
  void validateHuawei(std::string_view purchaseData, MasterReply done) const;
  // What was sold, {inappId, shopId, email, shopName, shopDesc}, and the provider's record of the payment.
  void validateYookassa(const Value& sale, const Value& payment, MasterReply done) const;

  static bool isOrder(const Value& reply);
  static bool isCardOrder(const Value& reply);
};

}  // namespace vastel
