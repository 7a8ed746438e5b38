#pragma once

#include <cassert>
#include <memory>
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

 protected:
  virtual ~SlotBase() = default;
  virtual void clear() = 0;
  void noteMade();
  void noteCleared();

 private:
  SlotBase* older_ = nullptr;
};

template <class T>
class Slot final : public SlotBase {
 public:
  ~Slot() override = default;
  template <class Made = T, class... Arguments>
  Made& make(Arguments&&... arguments) {
    clear();
    auto made = std::make_unique<Made>(std::forward<Arguments>(arguments)...);
    Made& result = *made;
    object_ = std::move(made);
    noteMade();
    return result;
  }
  void clear() override {
    if (!object_) return;
    noteCleared();
    object_.reset();
  }
  explicit operator bool() const { return object_ != nullptr; }
  T* get() const { return object_.get(); }
  T* operator->() const {
    assert(object_ && "this subsystem has not been made yet");
    return object_.get();
  }
  T& operator*() const { return *operator->(); }

 private:
  std::unique_ptr<T> object_;
};

}  // namespace vastel
