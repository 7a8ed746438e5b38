#pragma once

#include "screens/season/twin.h"

// What the two contract boards share: the ways to their sisters, the switch between contracts and helpers,
// the lock over helpers who haven't come yet. A board remembers `visualMode` (0 contracts, 1 helpers) and
// `isMinionUnlocked`.
namespace vastel {

struct ContractBoard : TwinScreen {
  Key plate, levelIcon;  // of the ways
  bool isLevelLeft = false;

  bool hasGift() const {
    return !season().getGiftDataList().empty() || !season().getChoiceGiftList().empty();
  }

  struct Words {
    std::string level, contracts = {}, minions = {};
  };
  void defineButtons(const Words& words, Handler switchMode) const;
  // The lock lies over `scene`; `front` and the controls stay within reach.
  ScreenDefinition define(WidgetList scene, const std::string& lockText, const WidgetList& front) const;

  void open(Screen& screen) const;
  void updateControls(const Screen& screen) const;

  // Opens the gifts of a level, or else lets him choose one; answers whether he is choosing.
  bool takeGift() const;
  void takeDailyReward(Key questId) const;
};

inline bool isMinionMode(const Screen& board) { return board("visualMode").whole() == 1; }
inline void toggleMode(Screen& board) { board.remember("visualMode", isMinionMode(board) ? 0 : 1); }

// Takes the job of a running season for its price, or tells why not.
bool takeContract(const Season& season, const Value& quest, Key baseId);

// The first thing that a contract brings, as "reward" on a slot; `dimReward` while it is out of reach.
void showReward(const Widget& slot, const Value& give, double width);
void dimReward(const Widget& slot, bool isDim);

}  // namespace vastel
