/*
 * Lists the party players that the server reports, lets one be chosen and calls one of two actions
 * handed in by the opener. The choice is the screen's remembered playerId: opening clears it, a
 * tap on a row sets it, and after both the list is shown again so that the light follows. Both
 * buttons go through answer, which differs only in the name of the action it calls.
 */
#include "base/text.h"
#include "rules/account/server.h"
#include "screens/menu/caption_button.h"
#include "ui/dialogs/dialogs.h"

// The players who stand beside the survivor, one of whom is to help him or to get a parcel:
// {title, actionConfirm, actionCancel}. The actions find the choice as `playerId` of the open screen.
namespace vastel {

namespace {

Screen& chooser() { return *screens().screen("player_choose"); }
double listWidth() { return 0.9 * dialogs::dialogWidth(); }
double rowHeight() { return 0.11 * SHK; }

// Declared ahead because the tap of a row calls it, while it needs newRow to build the rows.
void showPlayers();

Widget newRow(const Value& player) {
  const Widget row = obj::create({.group = true});
  obj::create({.id = "bg",
               .parent = row,
               .width = listWidth(),
               .height = rowHeight(),
               .color = "black",
               .alpha = 0.8,
               .action = [id = player["id"]] {
                 chooser().remember("playerId", id);
                 // The screen registers no tick, so the tap itself has to show the list again, or
                 // the light would stay where it was.
                 showPlayers();
               }});
  // Made with the row and as large as it; showPlayers only switches its visibility.
  obj::create({.id = "light",
               .parent = row,
               .width = listWidth(),
               .height = rowHeight(),
               .color = "player_party",
               .alpha = 0.5});
  obj::create({.parent = row,
               .image = player["armorIcon"],
               .height = 0.85 * rowHeight(),
               .x = -listWidth() / 2 + 0.65 * rowHeight(),
               .color = "beige"});
  // The icon is centred 0.65 row heights from the left edge and the name begins at 1.3. The
  // greatest width leaves 0.2 row heights, 0.022 SHK, free on the right.
  obj::create({.id = "name",
               .parent = row,
               .text = player["name"],
               .left = -listWidth() / 2 + 1.3 * rowHeight(),
               .color = "beige",
               .fontSize = 0.045 * SHK,
               .widthMax = listWidth() - 1.5 * rowHeight()});
  return row;
}

void showPlayers() {
  ScrollWidget(chooser()["list"])
      .show(main::server->getPartyPlayerList(), newRow, [](const Widget& row, const Value& player) {
        row["light"]->isVisible = player["id"] == chooser()("playerId");
      });
}

void open(Screen& screen, const Parameters& parameters) {
  dialogs::setParameters(screen, parameters);
  dialogs::placeHead(screen, 0.8 * SHK);
  screen["list"].position({.top = screen["lineTop"].getBottom() + 0.015 * SHK});
  // Must come before the list is shown, or the choice of an earlier opening could still be lit and
  // be passed on.
  screen.remember("playerId", {});
  showPlayers();
}

void answer(Key action) {
  // Runs before the close, because the action reads playerId from the open screen. That value is
  // empty if no row was tapped, so an action has to allow for it.
  call(chooser()(action));
  main::interface->close("player_choose");
}

const ScreenModule module("online/player_choose", [] {
  const double edge = listWidth() / 2, y = 0.325 * SHK;
  screens().init(
      {.id = "player_choose",
       .alpha = 0.75,
       .block = true,
       .obj =
           {dialogs::panel(),
            dialogs::titleLine(0.055 * SHK),
            dialogs::divider("lineTop"),
            {.id = "list", .scroll = true, .width = listWidth(), .height = 0.53 * SHK, .spaceY = 0.01 * SHK},
            captionButton(
                {"player_choose_cancel", tr("buttons.cancel"), [] { answer("actionCancel"); }, false, true},
                {.y = y, .left = -edge}),
            captionButton({"player_choose_confirm", tr("confirm"), [] { answer("actionConfirm"); }},
                          {.y = y, .right = edge})},
       .takes = dialogs::parameterNames,
       .close = dialogs::closeDialog,
       .updateBeforeOpen = open});
});

}  // namespace

}  // namespace vastel
