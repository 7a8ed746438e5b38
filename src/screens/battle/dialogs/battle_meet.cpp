#include "base/constants.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/account/server.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/meeting/ending.h"
#include "rules/battle/meeting/meeting.h"
#include "rules/battle/units/unit.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/battle/dialogs/board.h"
#include "screens/battle/token.h"

// "battle_meet": whom the survivor faces, how dangerous they are, and what he does about it.
namespace vastel::battle {

namespace {

constexpr Key kScreen = "battle_meet";
constexpr int kMostFaces = 5;

double faceSide() { return 0.16 * SHK; }

Paint threatColour(int level) {
  static constexpr Paint kColours[] = {{0, 1, 0}, {0.5, 1, 0}, {1, 1, 0}, {1, 0.5, 0}, {1, 0, 0}};
  return level >= 1 && level <= std::ssize(kColours) ? kColours[level - 1] : Paint("beige");
}

void showThreat(Screen& meeting, const AutobattleData& forecast) {
  const Widget caption = meeting["threatCaption"], threat = meeting["threat"];
  threat.setText(forecast.danderText);
  threat.setFillColor(threatColour(forecast.danderLevel));
  const double half = (caption.getWidth() + 0.01 * SHK + threat.getWidth()) / 2;
  caption.position({.left = -half});
  threat.position({.right = half});
}

void showFaces(const Widget& row, const Fight& fight) {
  const int count = std::min(static_cast<int>(fight.enemyUnitList.size()), kMostFaces);
  for (int slot = 1; slot <= count; ++slot) {
    const Key id(std::string_view("bm_unit_" + std::to_string(slot)));
    if (main::button->getObj(id)) continue;
    const Widget face = main::button->create(
        {.id = id,
         .templateId = "bm_unit_icon",
         .parent = row,
         .x = (slot - (count + 1) / 2.0) * faceSide(),
         .action = [slot](const vastel::Event& event) {
           main::interface->open("enemy_unit_info",
                                 Value::record({{"unit", slot}, {"target", event.button().asValue()}}));
         }});
    face.as<engine::Group>()->insert(newToken(*fight.enemyUnitList[slot - 1], 0.95 * faceSide()).display());
  }
}

// Another player who has answered the call takes the place of the plus.
void showHelper(Screen& meeting) {
  const Value helper = main::server->get("myAllyOnline");
  if (!helper || helper["name"] == meeting("lastAllyName")) return;
  meeting.remember("lastAllyName", helper["name"]);
  const Widget slot = meeting["battle_meet_invite"], plus = slot["plus"];
  plus->isVisible = false;
  slot.find("ally").remove();
  obj::create({.id = "ally",
               .parent = slot,
               .image = helper["iconLayer"]["image"],
               .width = plus.getWidth(),
               .color = helper["iconLayer"]["color"]});
}

void update(Screen& meeting) {
  const Fight& fight = main::battle->fight();
  if (!fight.enemy) return;
  const bool isOnline = static_cast<bool>(main::character->get("online"));
  const Value& name = fight.enemy->record["name"];
  meeting["battle_meet_invite"]->isVisible = isOnline;
  meeting["name"]->isVisible = !isOnline;
  meeting["name"].setText(name);
  meeting["title"].setText(isOnline ? name : Value(tr("fight.fight")));

  const AutobattleData forecast = getForecast();
  const Widget unplayed = meeting["battle_meet_autobattle"];
  unplayed.setPress(!forecast.checkCanAutobattle());
  unplayed->alpha = forecast.checkCanAutobattle() ? 1 : 0.5;
  showThreat(meeting, forecast);
  showFaces(meeting["faces"], fight);
  showHelper(meeting);
}

void attack() {
  main::interface->close(kScreen);
  if (main::battle->fight().enemy)
    attackThoseMet();
  else
    main::game->timeResume();
}

void offerAutobattle() {
  if (!getForecast().checkCanAutobattle()) {
    main::interface->update(kScreen);
    return main::interface->tell(tr("autobattle"), tr("enemyIsTooStrong"));
  }
  main::interface->close(kScreen);
  main::interface->open("battle_autobattle");
}

void inviteChosen(const Value&) {
  const Screen* chooser = screens().screen("player_choose");
  const Value player = chooser ? (*chooser)("playerId") : Value();
  if (!player) return;
  main::interface->close("player_choose");
  main::server->invite.send(player.whole());
}

void callForHelp() {
  if (const Access access = main::server->checkAccessAction("online_help"); !access)
    return main::interface->tell(tr("players"), access.reason);
  if (main::server->getPartyPlayerList().empty())
    return main::interface->tell(tr("players"), tr("iAmNotParty"));
  main::interface->open("player_choose", Value::record({{"title", tr("callForHelp")},
                                                        {"actionConfirm", callback(inviteChosen)}}));
}

// For developers: the meeting ends as if it had not been.
void walkAway() {
  main::character->edit("alarmLevel", 0);
  main::character->edit("openFight", {});
  returnToWorld();
}

void defineButtons() {
  const double width = 0.3 * SHK, slot = 0.15 * SHK;
  main::button->initTemplate(
      {.id = "bm_unit_icon",
       .obj = {{.width = faceSide(), .height = faceSide(), .alpha = 0, .tap = true, .isHitTestable = true}}});
  main::button->init(
      {.id = "battle_meet_attack", .obj = boardButton(tr("enemies.attack"), true, width), .action = attack});
  main::button->init({.id = "battle_meet_autobattle",
                      .obj = boardButton(tr("autobattle"), false, width),
                      .action = offerAutobattle});
  main::button->init({.id = "battle_meet_invite",
                      .obj = {{.image = "online_bg", .width = slot, .tap = true},
                              {.id = "plus", .image = "icon_plus2", .width = 0.7 * slot},
                              {.image = "online_glass", .width = slot}},
                      .action = callForHelp});
  main::button->init({.id = "battle_meet_close",
                      .obj = {{.image = "icon_close2", .width = 0.07 * SHK, .tap = true}},
                      .action = walkAway});
}

const ScreenModule module("battle/meet", [] {
  defineButtons();
  const double height = 0.72 * SHK, threatY = -0.19 * SHK, middleY = 0.12 * SHK, buttonY = 0.26 * SHK;
  screens().init({.id = kScreen,
                  .layer = "ui_main",
                  .y = 0.45 * SH,
                  .height = 1.2 * SH,
                  .alpha = 0.5,
                  .block = true,
                  .notBackClose = true,
                  .stays = true,
                  .obj = board("", Mood::bad, height,
                               {{.id = "threatCaption",
                                 .text = caption(tr("threatLevel")),
                                 .y = threatY,
                                 .color = "beige",
                                 .fontSize = 0.042 * SHK},
                                {.id = "threat", .text = "", .y = threatY, .fontSize = 0.042 * SHK},
                                boardLine("line", -0.15 * SHK),
                                {.id = "faces", .group = true, .y = -0.045 * SHK},
                                {.id = "name",
                                 .text = "",
                                 .y = middleY,
                                 .color = "beige",
                                 .fontSize = 0.06 * SHK,
                                 .widthMax = 0.9 * boardWidth()},
                                {.id = "battle_meet_invite", .button = "battle_meet_invite", .y = middleY},
                                {.id = "battle_meet_autobattle",
                                 .button = "battle_meet_autobattle",
                                 .x = -0.24 * SHK,
                                 .y = buttonY},
                                {.button = "battle_meet_attack", .x = 0.24 * SHK, .y = buttonY},
                                {.button = "battle_meet_close",
                                 .x = boardWidth() / 2 + 0.07 * SHK,
                                 .y = -height / 2,
                                 .notDraw = !TEST_BUILD}}),
                  .close = forgetScreen,
                  .update = update,
                  .updateAfterOpen = update});
});

}  // namespace

}  // namespace vastel::battle
