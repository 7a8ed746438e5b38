#pragma once

#include <vector>

#include "screens/season/frame.h"

// The rings of ice around the tree of the New Year. Over one floats the ball that takes a job; in it stands
// whom the job has brought.
namespace vastel::new_year_portal {

// A contract or a helper, as a portal shows it.
struct Entry {
  Key id, baseId;
  Value layout;  // its row in the season: portalTemplateId, portalPos, dialogPos, width, posBottomMod, posX
  Value obj, give;
  Value image, shadowImage, imageAnimData, runRandomEvent;
  bool isComplete = false, isCurrent = false, isTake = false, isTakeReward = false;
  bool isMinion = false, isUnlocked = false;  // the board shows the helpers; they have come
  bool isPlayer = false;                      // the last of the list
};
// Where there are fewer than six helpers, the last contract stands with them.
std::vector<Entry> entriesOf(const Season& season, bool isMinion, bool isUnlocked);

// The templates; the actions are told the portal.
void define(HandlerOf<const Widget&> take, HandlerOf<const Widget&> takeReward);
Widget create(const Widget& parent, Key id, const Entry& entry);
void update(const Widget& portal, const Entry& entry);

}  // namespace vastel::new_year_portal
