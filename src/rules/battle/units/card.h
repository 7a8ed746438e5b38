#pragma once

#include <string>

#include "base/random.h"
#include "rules/battle/units/description.h"

// What the screens show of a unit: its token, its icons and its card.
namespace vastel::battle {

struct Modifier;

// Several of one effect or perk, shown as one. It points into the unit, and lasts until that changes.
struct EffectGroup {
  const Modifier* obj = nullptr;  // the first of them
  int stack = 1;
  bool isTraumaPainkiller = false;  // an injury that isn't felt
};

// One paragraph of a unit's card.
struct CardEntry {
  Key id;
  std::string name, text;
  bool isWeapon = false, isEffect = false, isBuff = false;
  std::string icon = {};
  int stack = 1;
  bool isTraumaPainkiller = false;
};

struct DeathLayer {
  std::string image, blendMode;  // no image: it leaves no stain
};

// The perks that have an icon and act, its effects, and the survivor's diseases: one group of each kind.
std::vector<EffectGroup> getEffectIconGroupList(const Unit& unit);
// Its effects and diseases; only those go together that hurt as much and last as long.
std::vector<EffectGroup> getEffectGroupList(const Unit& unit, Key tag = {});
std::vector<CardEntry> getPerkAndEffectDataList(const Unit& unit);
Description getDescription(const Unit& unit, bool isPerkText = false);

// The layers of its token, from the bottom up.
Value getLayerList(const Unit& unit);
DeathLayer getDeathLayer(const Unit& unit, Random& random = chance::looks);

}  // namespace vastel::battle
