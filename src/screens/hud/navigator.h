#pragma once

#include <map>

#include "ui/screen.h"

// "game_navigator": what lies right on the map. One refresh a second builds what is due there and removes the
// rest; each file keeps its own kind.
namespace vastel::hud {

struct NavigatorState {
  std::map<Key, Widget> warnings, notices, diseases, offers;
  int shownItemNum = 1;  // which of the waiting banners comes next
};

inline double edge() { return NOTCH_WIDTH + 0.015 * SHK; }  // to the sides of the screen
inline double topEdge() { return 0.075 * SHK + 0.01 * SHK; }
inline double circleSize() { return 0.06 * SWK; }
inline double cornerSize() { return 0.1 * SWK; }

void stopTravel();
// Whether nothing covers the map.
bool checkOpenMap();

void showGatheredExp(Screen& navigator);
void showNotification(Screen& navigator);
void updateWarningOfferAll(Screen& navigator);
void updateWarningAll(Screen& navigator);
void updateNoticeAll(Screen& navigator);
void updateNoticeTexts(Screen& navigator);
void updateDiseaseAll(Screen& navigator);
void updateHotbarAll(Screen& navigator);

// Makes the buttons of the ids that lack one and removes those that are no longer due.
void keepButtons(std::map<Key, Widget>& kept, const std::vector<Key>& ids, const Widget& parent);

}  // namespace vastel::hud
