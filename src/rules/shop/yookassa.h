#pragma once

#include <string>
#include <string_view>

#include "rules/shop/inapp.h"

namespace vastel {

// Payment by bank card, where Google's store shows roubles and takes none. The provider cannot be asked for a
// payment again, so the profile keeps it in `cardPaymentList` until it is delivered or refused.
class Yookassa {
 public:
  // The receipt goes to the address. Nothing happens without a price in roubles, or without the provider.
  void purshaceRF(const Sale& sale, std::string_view email);
  void restorePayments();

  static bool checkEmail(std::string_view address);
  static std::string getName(const Sale& sale);
  static std::string getDesc(const Sale& sale);

 private:
  void initModule();
  bool isInited_ = false;
};

namespace main {
inline Slot<Yookassa> yookassa;
}

}  // namespace vastel
