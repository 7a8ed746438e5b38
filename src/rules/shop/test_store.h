#pragma once

#include "engine/services.h"

namespace vastel {

// Puts stand-ins in the place of the store and the card payment, in the dialect that the flags name. They
// sell the game's products at their list prices, sign for the game's own server unless they are given a key,
// and keep their purchases among the documents. A run as one of the phones does so by itself.
struct TestStore {
  engine::FakeOptions::Answer answer = engine::FakeOptions::Answer::yes;
  bool isRoubles = false;
  std::string receiptKey = {};
};
void useTestStore(const TestStore& how);

}  // namespace vastel
