#include "base/slot.h"

namespace vastel {

namespace {
SlotBase* youngest = nullptr;
}

void SlotBase::clearAll() {
  while (youngest) youngest->clear();
}

void SlotBase::noteMade() {
  older_ = youngest;
  youngest = this;
}

void SlotBase::noteCleared() {
  SlotBase** at = &youngest;
  while (*at && *at != this) at = &(*at)->older_;
  if (*at) *at = older_;
  older_ = nullptr;
}

}  // namespace vastel
