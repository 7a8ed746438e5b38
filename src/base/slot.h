#pragma once

#include <cassert>
#include <utility>

namespace vastel {

// A place of the global registry `main` in which one subsystem stands. It is empty until the loading sequence
// makes the subsystem; each room's header declares its own:
//   namespace main { inline Slot<Weather> weather; }
// Rooms that may be called before another exists ask `if (main::weather)` first.
class SlotBase {
 public:
  // Empties every slot, the youngest first.
  static void clearAll();
  void clear();
  explicit operator bool() const { return object_ != nullptr; }

 protected:
  void fill(void* object, void (*destroy)(void*));
  void* object_ = nullptr;

 private:
  void (*destroy_)(void*) = nullptr;
  SlotBase* older_ = nullptr;
};

// Sees a subsystem by its name alone: what it takes to make and destroy one is compiled where that happens,
// not in each source that sees the slot.
template <class T>
class Slot final : public SlotBase {
 public:
  template <class Made = T, class... Arguments>
  Made& make(Arguments&&... arguments) {
    clear();
    auto* made = new Made(std::forward<Arguments>(arguments)...);
    fill(static_cast<T*>(made), [](void* object) { delete static_cast<T*>(object); });
    return *made;
  }
  T* get() const { return static_cast<T*>(object_); }
  T* operator->() const {
    assert(object_ && "this subsystem has not been made yet");
    return get();
  }
  T& operator*() const { return *operator->(); }
};

}  // namespace vastel
