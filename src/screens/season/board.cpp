/*
 * Supplies what the contract boards of the seasons share: the buttons, the layers of the screen,
 * the lock over the minion side, and the taking of gifts, rewards and contracts. open() remembers
 * on the screen whether minions are unlocked and which side is shown; updateControls() and the
 * mode button read these values back to decide what is visible. The free functions at the end take
 * one contract through the base's job board and manage the reward icon of a slot.
 */
#include "screens/season/board.h"

#include "base/converter.h"
#include "base/text.h"
#include "rules/bases/job_board.h"
#include "screens/bases/frame.h"
#include "screens/common/icons.h"

namespace vastel {

using namespace season_frame;

namespace {

// Everything hangs on the group "lock", so switching that one widget shows or hides it all. The
// dark sheet is wider than the screen and stops touches from reaching the scene below.
WidgetList lockLayer(const std::string& text) {
  return {
      {.id = "lock", .group = true, .isVisible = Choice::no},
      {.parentId = "lock", .width = SW * 1.4, .height = SH, .color = "black", .alpha = 0.5, .block = true},
      {.parentId = "lock", .width = SW * 1.4, .height = 0.12 * SHK, .color = "black", .alpha = 0.6},
      {.id = "lockIcon", .parentId = "lock", .image = "icon_lock", .width = 0.08 * SHK},
      {.id = "lockText",
       .parentId = "lock",
       .emText = text,
       .color = "beige",
       .fontSize = 0.048 * SHK,
       .widthMax = 1.0 * SHK}};
}

// Centres icon and text as a pair, which needs their real widths and so runs once the screen is
// built. With icon 20, gap 4 and text 100 they are placed at -52 and 12, and together reach from
// -62 to 62.
void centreLock(Screen& screen) {
  const double gap = 0.02 * SHK, icon = screen["lockIcon"].getWidth(), words = screen["lockText"].getWidth();
  screen["lockIcon"].position({.x = -(words + gap) / 2});
  screen["lockText"].position({.x = (icon + gap) / 2});
}

}  // namespace

void ContractBoard::defineButtons(const Words& words, Handler switchMode) const {
  const double side = 0.095 * SHK;
  defineClose(button("close"), id);
  // The ways to the level screen and to the shop take opposite sides, so isLevelLeft decides both.
  defineWay({button("level"), id, sister("level"), plate, levelIcon, words.level, isLevelLeft});
  defineWay({button("shop"), id, sister("shop"), plate, "icon_shop", tr("shop"), !isLevelLeft});
  main::button->init(
      {.id = button("info"), .obj = {{.defaultFile = "season_help", .width = side}}, .action = [this] {
         main::interface->open(sister("info"), Value::record({{"isOnlyClose", true}}));
       }});
  // `words` is captured as a copy because the update runs long after this call has ended. It is
  // triggered by updateControls().
  main::button->init(
      {.id = button("swith_mode"),
       .obj = {{.id = "toMinions", .defaultFile = "minion_button", .width = side},
               {.id = "toContracts", .defaultFile = "trophy_button", .width = side},
               {.id = "textGround",
                .width = side,
                .height = 0.055 * SHK,
                .rectRadius = 0.012 * SHK,
                .color = "black",
                .alpha = 0.6},
               {.id = "text", .emText = "", .color = "beige", .fontSize = 0.04 * SHK, .tap = true}},
       .anchorChildren = Choice::no,
       .action = switchMode,
       .update = [this, words, side](Widget toggle) {
         const bool isMinions = isMinionMode(*screen());
         // Picture and text name the side that a press leads to, not the one that is shown.
         toggle["toMinions"]->isVisible = !isMinions;
         toggle["toContracts"]->isVisible = isMinions;
         toggle["text"].setText(isMinions ? words.contracts : words.minions);
         // The right end is fixed and the text grows to the left, so it has to be set before it is
         // placed and measured. The ground is then centred on the same stretch, with 0.01 SHK to
         // spare at each end.
         toggle["text"].position({.right = -0.66 * side});
         const double width = toggle["text"].getWidth();
         toggle["textGround"]->isVisible = width > 0;
         toggle["textGround"].setWidth(width + 0.02 * SHK);
         toggle["textGround"].position({.x = -0.66 * side - width / 2});
       }});
}

ScreenDefinition ContractBoard::define(WidgetList scene, const std::string& lockText,
                                       const WidgetList& front) const {
  const WidgetList controls = {wayCorner(button("level"), isLevelLeft),
                               wayCorner(button("shop"), !isLevelLeft),
                               {.button = button("swith_mode"), .x = SWK / 2 - 0.3 * SHK, .y = headY()},
                               {.button = button("info"), .x = SWK / 2 - 0.185 * SHK, .y = headY()},
                               closeCorner(button("close"))};
  // Later layers lie over earlier ones: the lock covers the scene, while `front`, the purses and
  // the controls stay above it and can be used on a locked board.
  for (const WidgetList& layer : {lockLayer(lockText), front, purseCorners(toShop()), controls})
    append(scene, layer);
  ScreenDefinition board = fullScreen(id, seasonId, "ui_craft", picture, std::move(scene));
  board.create = centreLock;
  return board;
}

void ContractBoard::open(Screen& board) const {
  // That would cover it, when the way here led through the shop.
  main::interface->close(sister("level"));
  const bool isUnlocked = season().checkNeedUI("ui_minion");
  // Both values must be set before the update, which depends on them. The unlocking is read once
  // for each opening, so a change in the meantime shows after the board is opened again.
  board.remember("isMinionUnlocked", isUnlocked);
  board.remember("visualMode", isUnlocked ? 1 : 0);
  board.update({});
}

void ContractBoard::updateControls(const Screen& board) const {
  // The lock belongs to the minion side alone; the contracts stay open even while minions are
  // locked.
  board["lock"]->isVisible = isMinionMode(board) && !board("isMinionUnlocked");
  board[button("shop")]->isVisible = season().checkNeedUI("ui_shop");
  board[button("level")]->isVisible = hasLevel();
  updatePurses();
  main::button->update(button("swith_mode"));
}

// Answers true only if a window for a choice was opened. Gifts without a choice go first and end
// the call with false, so an offer waiting beside them is left for a later call.
bool ContractBoard::takeGift() const {
  const std::vector<Value> offers = season().getChoiceGiftList();
  if (!season().getGiftDataList().empty()) {
    season().takeGift();
    return false;
  }
  if (offers.empty()) return false;
  main::interface->open(sister("get_gift"), Value::record({{"choiceInfo", offers.front()}}));
  return true;
}

void ContractBoard::takeDailyReward(Key questId) const {
  // Asked again at the moment of taking, so a press on an outdated board does nothing.
  if (!season().checkTakeDailyReward(questId)) return;
  season().takeDailyReward(questId);
  main::interface->update(id);
}

// True only if the quest was really taken. An empty quest or a season without its object is
// refused before the job board is built.
bool takeContract(const Season& season, const Value& quest, Key baseId) {
  if (!quest || !season.getObjInfo()) return false;
  const JobBoard bar(main::baseNpc->getBase(baseId));
  // The order matters: the quest is taken only after the check has been granted.
  return base_frame::isGranted(bar.checkTakeQuest(quest)) && bar.takeQuest(quest);
}

void showReward(const Widget& slot, const Value& give, double width) {
  // A slot that already has its icon is left as it is, so repeated updates add no second one; a
  // different reward needs a slot without the remembered icon.
  if (!give || Widget(slot("reward"))) return;
  // A missing amount counts as 1, and the number is written only above 1.
  const double count = give[2].number(1);
  const Widget icon = createItemIcon({.parent = slot,
                                      .id = give[1],
                                      .width = width,
                                      .notBg = true,
                                      .emText = count > 1 ? Value(converter::getQuantityK(count)) : Value(),
                                      .fontSize = 0.34 * width,
                                      .colorText = "gold"});
  // dimReward() finds the icon through this entry.
  slot.remember("reward", icon.asValue());
}

// Sets both the discolouring and the fill for either state, so a call with false fully undoes one
// with true. A slot without a reward is passed over.
void dimReward(const Widget& slot, bool isDim) {
  const ItemIconWidget icon{Widget(slot("reward"))};
  if (!icon) return;
  icon.setDiscolor(isDim);
  icon.setImageFillColor(isDim ? Paint(0, 100 / 255.0, 80 / 255.0) : Paint("white"));
}

}  // namespace vastel
