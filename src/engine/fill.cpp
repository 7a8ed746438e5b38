/*
 * Keeps the definitions of effects by id and gives each attached effect its own flat row of
 * numbers. Names are looked up in the definition to find a place in that row. Changes to a fill's
 * gradient or effect, or to a parameter, raise a revision.
 */
#include "engine/fill.h"

#include <deque>
#include <map>

#include "engine/effects.h"

namespace engine {
namespace {

// Effects hold on to what defined them, so a replaced definition stays where it is.
struct EffectTable {
  // A deque does not move its elements when it grows at the end, so the pointers in byId and the
  // references in effects hold.
  std::deque<EffectInfo> all;
  std::map<std::string, const EffectInfo*, std::less<>> byId;

  EffectTable() {
    // Goes straight to add: defineEffect would ask for the table while it is still being made.
    for (EffectInfo& info : builtInEffects()) add(std::move(info));
  }
  void add(EffectInfo info) {
    all.push_back(std::move(info));
    byId[std::string(all.back().id)] = &all.back();
  }
};
EffectTable& table() {
  static EffectTable table;
  return table;
}

}  // namespace

void defineEffect(EffectInfo info) { table().add(std::move(info)); }

const EffectInfo* findEffect(std::string_view id) {
  const auto found = table().byId.find(id);
  return found == table().byId.end() ? nullptr : found->second;
}

std::vector<const EffectInfo*> allEffects() {
  std::vector<const EffectInfo*> effects;
  for (const auto& [id, info] : table().byId) effects.push_back(info);
  return effects;
}

Effect::Effect(const EffectInfo& info) : info_(info) {
  for (const EffectSlot& slot : info.slots)
    for (int i = 0; i < slot.size; ++i)
      values_[slot.slot + i] = static_cast<float>(i ? slot.rest : slot.value);
}

int Effect::place(std::string_view name, int index) const {
  for (const EffectSlot& slot : info_.slots)
    if (slot.name == name) return index >= 0 && index < slot.size ? slot.slot + index : -1;
  return -1;
}

double Effect::get(std::string_view name, int index) const {
  const int at = place(name, index);
  return at < 0 ? 0 : values_[at];
}

void Effect::set(std::string_view name, double value, int index) {
  const int at = place(name, index);
  // Compared as floats, as they are stored: 0.1 set twice is no change.
  if (at < 0 || values_[at] == static_cast<float>(value)) return;
  values_[at] = static_cast<float>(value);
  ++revision;
}

void Fill::setGradient(Colour from, Colour to, Direction direction) {
  gradient_ = {from, to};
  direction_ = direction;
  hasGradient_ = true;
  ++revision;
}

Effect* Fill::setEffect(std::string_view id) {
  const EffectInfo* info = findEffect(id);
  effect_ = info ? make<Effect>(*info) : nullptr;
  ++revision;
  return effect_.get();
}

}  // namespace engine
