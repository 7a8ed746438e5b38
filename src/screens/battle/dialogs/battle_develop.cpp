#include "base/text.h"
#include "rules/battle/actions/actions.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/meeting/ending.h"
#include "rules/battle/minds/mind.h"
#include "screens/battle/dialogs/board.h"
#include "screens/battle/dialogs/sheet.h"

// "battle_develop", for developers: how the present group was drawn, and short ways to the battle's end.
namespace vastel::battle {

namespace {

constexpr Key kScreen = "battle_develop";

void runAway() {
  if (Unit* unit = main::battle->fight().unitCurrent) escape(*unit);
  main::battle->advance();
}

void switchMinds() {
  Fight& fight = main::battle->fight();
  fight.isHeroAI = !fight.isHeroAI;
  ai::runAI(fight);
  main::battle->advance();
}

void show(Screen& panel) {
  if (const std::shared_ptr<EnemyGroup> group = main::battle->fight().enemy) {
    panel["title"].setText(group->id);
    panel["text"].setText(group->getGenerateText());
  }
}

WidgetDescriptor shortcut(Key id, const std::string& text, void (*act)(), int column, int row) {
  main::button->init({.id = id, .obj = boardButton(text, true, 0.25 * SWK), .action = [act] {
                        main::interface->close(kScreen);
                        act();
                      }});
  return {
      .parentId = "group", .button = id, .x = (column - 0.5) * 0.27 * SWK, .y = (0.44 + 0.115 * row) * SHK};
}

const ScreenModule module("battle/develop", [] {
  ScreenDefinition panel = looseSheet(kScreen, 0.6 * SWK, {}, show);
  panel.alpha = 0.1;
  panel.obj.push_back(shortcut("bdv_win", tr("fight.win"), autoWin, 0, 0));
  panel.obj.push_back(shortcut("bdv_lose", tr("fight.lose"), autoLose, 1, 0));
  panel.obj.push_back(shortcut("bdv_escape", tr("battleEscape"), runAway, 0, 1));
  panel.obj.push_back(shortcut("bdv_autobattle", tr("autobattle"), switchMinds, 1, 1));
  panel.create = [loosen = panel.create](Screen& made) {
    loosen(made);
    fitSheet(made, 0.36 * SWK);
  };
  screens().init(std::move(panel));
});

}  // namespace

}  // namespace vastel::battle
