#pragma once

#include <map>
#include <vector>

#include "base/slot.h"
#include "base/ticked.h"
#include "base/value.h"
#include "engine/ref.h"

namespace vastel {

// A live object of a graphic registry: an open or hidden screen, a button, an object on the map.
class Graphic : public engine::Shared {
 public:
  bool isOpen = false;
  virtual void open(const Value& parameters) = 0;
  virtual void close(const Value& parameters) = 0;
  virtual void update(const Value& parameters) = 0;
  // Every firing of the screens' timer while open, with its number: hooks for every 5th, 10th, 50th and
  // 100th.
  virtual void tick(int /*number*/) {}
};

// The id that an id or a record with one names.
inline Key idOf(const Value& idOrRecord) {
  return idOrRecord.isTable() ? Key(idOrRecord["id"]) : Key(idOrRecord);
}

// Keeps definitions apart from the live objects made of them. Rules open, close and update by id and know no
// screen: updating or closing what was never built does nothing, so all rules run without one.
class GraphicRegistry : public Ticked {
 public:
  // Builds the object on its first opening. Given a record, its `id` says what, and the record is the
  // parameters.
  void open(const Value& idOrRecord, const Value& parameters = {});
  void close(const Value& idOrRecord);
  void update(const Value& idOrRecord);
  // The live object, or null when it was never built (or was removed).
  Graphic* getObj(Key id) const;
  bool isOpen(Key id) const;
  std::vector<Key> getOpenIds() const;
  // Ticks the open objects, then the registry itself.
  void timerTick() override;

 protected:
  // Makes the live object of a definition; null when there is none of that id.
  virtual engine::Ref<Graphic> create(Key id) = 0;
  // The live object, built but not opened when there was none.
  engine::Ref<Graphic> build(Key id);
  void forget(Key id);

  std::map<Key, engine::Ref<Graphic>> live_;
};

}  // namespace vastel
