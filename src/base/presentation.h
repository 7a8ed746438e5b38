#pragma once

#include "base/graphic.h"
#include "base/slot.h"
#include "base/value.h"

// What rules may ask of the screen side, by id and with plain values. The classes here do nothing, so all
// rules run and are tested without a screen; the rooms that draw put their own into the slots.
namespace vastel {

// The screens of the game and the bottom bar that switches between its categories.
class Interface : public GraphicRegistry {
 public:
  // Builds the screens that stay over the map for the whole run.
  virtual void createAll() {}
  // Closes everything that covers the map; {disabledList} names screens that stay.
  virtual void closeAll(const Value& /*options*/ = {}) {}
  virtual void afterChangeProfile() {}
  // Forgets a built screen; its next opening builds it anew.
  virtual void remove(const Value& /*idOrRecord*/) {}
  // What the back key does; false when nothing was open to close. {isBackAction, ignoreInterfaceList}
  virtual bool closeCurrentInterface(const Value& /*options*/ = {}) { return false; }

  virtual void openCategory(const Value& /*idOrRecord*/, Key /*category*/) {}
  virtual bool checkOpenCategory(Key /*screen*/, Key /*category*/) { return false; }
  virtual void closeAllCategories() {}

 protected:
  engine::Ref<Graphic> create(Key) override { return {}; }
};

// Named animations: toasts, transitions between scenes, item gains.
class Animation {
 public:
  virtual ~Animation() = default;
  virtual void initAll() {}
  // {id, …}: plays the animation of that id with the whole record as its parameters.
  virtual void run(const Value& /*parameters*/) {}
  virtual void stop(const Value& /*parameters*/) {}
  virtual void stopAll() {}
  virtual void update(const Value& /*parameters*/) {}
  virtual void addItem(const Value& /*entry*/) {}              // an item gain, shown after those that wait
  virtual void addMapNotification(const Value& /*record*/) {}  // {type, info}: a banner over the map
};

namespace main {
inline Slot<Interface> interface;
inline Slot<Animation> animation;
}  // namespace main

}  // namespace vastel
