#pragma once

#include "screens/season/frame.h"

// What the two contract boards share: purses, ways, the switch between contracts and helpers, the lock over
// helpers who haven't come yet. A board remembers `visualMode` (0 contracts, 1 helpers) and
// `isMinionUnlocked`.
namespace vastel {

struct ContractBoard {
  Key id, seasonId;
  std::string_view prefix;  // of its buttons' ids
  Key picture, plate;
  Key levelScreen, shopScreen, infoScreen, giftScreen;
  struct Purse {
    std::string_view name;
    Key currencyId;
  } purses[2];
  Key levelIcon;
  bool isLevelLeft = false;

  Season season() const { return season_frame::seasonOf(seasonId); }
  Screen* screen() const { return screens().screen(id); }
  Key button(std::string_view name) const { return Value(std::string(prefix) + std::string(name)); }
  bool hasLevel() const {
    return season().checkNeedUI("ui_levelup") || season().checkNeedUI("ui_item_level");
  }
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
