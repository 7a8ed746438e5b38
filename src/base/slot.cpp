/*
 * Links filled slots into a list from the youngest to the oldest; a cleared slot is unlinked and
 * already reads empty while its object is destroyed.
 */
#include "base/slot.h"

namespace vastel {

namespace {
SlotBase* youngest = nullptr;
}

void SlotBase::clearAll() {
  while (youngest) youngest->clear();
}

void SlotBase::fill(void* object, void (*destroy)(void*)) {
  object_ = object;
  destroy_ = destroy;
  older_ = youngest;
  youngest = this;
}

void SlotBase::clear() {
  if (!object_) return;
  SlotBase** at = &youngest;
  while (*at != this) at = &(*at)->older_;
  *at = older_;
  destroy_(std::exchange(object_, nullptr));
}

}  // namespace vastel
