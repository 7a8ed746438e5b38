#pragma once

#include <string>

#include "base/registry.h"

namespace vastel {

// One effect that is to be put into words.
struct EffectText {
  Key id = {}, tag = {};
  Value need = {}, value = {};
  bool notPlus = false;
};

// What the survivor has become good at.
class Perks : public Registry {
 public:
  Perks();
  void initAll();

  // The survivor's rank in a perk; 0 when he hasn't it.
  int getLevel(Key id) const;
  // Adds up the effects of the held perks and of those of worn items.
  void updateAll();

  std::string getEffectText(const EffectText& text) const;
  std::string getItemEffectText(const EffectText& text) const;
  std::string getWeaponEffectText(const EffectText& text) const;
  std::string getDamageResistText(const EffectText& text) const;
};

namespace main {
inline Slot<Perks> perk;
}

}  // namespace vastel
