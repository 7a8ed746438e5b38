/*
 * Keeps one live object per id in live_: opening builds what is not there yet, while closing and
 * updating only look it up, so they leave an unknown id alone. A closed object stays in the map
 * for its next opening, until forget drops it.
 */
#include "base/graphic.h"

namespace vastel {

void GraphicRegistry::open(const Value& idOrRecord, const Value& parameters) {
  if (const engine::Ref<Graphic> object = build(idOf(idOrRecord)))
    object->open(parameters.isNothing() ? idOrRecord : parameters);
}

engine::Ref<Graphic> GraphicRegistry::build(Key id) {
  if (id.isNone()) return {};
  if (Graphic* living = getObj(id)) return living;
  engine::Ref<Graphic> made = create(id);
  if (made) live_[id] = made;
  return made;
}

void GraphicRegistry::close(const Value& idOrRecord) {
  if (const engine::Ref<Graphic> object = getObj(idOf(idOrRecord))) object->close(idOrRecord);
}

void GraphicRegistry::update(const Value& idOrRecord) {
  if (const engine::Ref<Graphic> object = getObj(idOf(idOrRecord))) object->update(idOrRecord);
}

Graphic* GraphicRegistry::getObj(Key id) const {
  const auto found = live_.find(id);
  return found == live_.end() ? nullptr : found->second.get();
}

std::vector<Key> GraphicRegistry::getOpenIds() const {
  std::vector<Key> ids;
  for (const auto& [id, object] : live_)
    if (object->isOpen) ids.push_back(id);
  return ids;
}

bool GraphicRegistry::isOpen(Key id) const {
  const Graphic* object = getObj(id);
  return object && object->isOpen;
}

void GraphicRegistry::timerTick() {
  // The copy holds a reference to each object, so a tick may build or forget some without
  // upsetting this loop; isOpen is read at each one's turn.
  const std::map<Key, engine::Ref<Graphic>> objects = live_;
  for (const auto& [id, object] : objects)
    if (object->isOpen) object->tick(tickNum_ + 1);
  Ticked::timerTick();
}

void GraphicRegistry::forget(Key id) { live_.erase(id); }

}  // namespace vastel
