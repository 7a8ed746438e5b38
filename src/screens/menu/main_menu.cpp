/*
 * Builds the main menu: its button definitions, the screen with its widgets, and the handlers
 * behind them. The buttons are defined before the screen, since its widgets name them by id.
 * Opening the screen pauses game time, ends the connection of an online character and then updates
 * the view. A picker works in a loop: the handler changes the stored setting, asks the interface
 * to update "main_menu", and the update reads the setting back into the widgets.
 */
#include "base/constants.h"
#include "base/text.h"
#include "engine/device.h"
#include "engine/window.h"
#include "rules/account/multiplayer.h"
#include "rules/account/server.h"
#include "rules/migration/version_switch.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/account/sign_in.h"
#include "screens/menu/options.h"
#include "services/storage/setting.h"
#include "ui/screen.h"

// The way into a game, and the choices of this device. Game time stands still while it is open.
namespace vastel {

namespace {

using options::settingSwitch;

void changeGraphic(int step) {
  options::updateGraphic(step);
  main::interface->update("main_menu");
}
void changeMovement(int) {
  options::updateMovement();
  main::interface->update("main_menu");
}

// When check() finds no game, the difficulty screen opens at once. Otherwise the same steps wait
// behind a confirm dialog, and the menu stays open if the player declines.
void askForNewGame(const Event&) {
  const auto begin = [] {
    main::interface->close("main_menu");
    main::interface->open("game_new");
  };
  if (!main::game->check()) return begin();
  main::interface->ask(
      {.title = tr("dialog.confirm.title"), .text = tr("dialog.confirm.text"), .onConfirm = begin});
}

// On a PC the back key asks whether to leave the game.
void askToQuit(const Event&) {
  // The screen sets this function as its close action everywhere, so this test is what keeps the
  // back key without effect on other devices.
  if (!GOOGLE_PC) return;
  // The two answers are turned round: the confirm button carries the "cancel" text and has no
  // handler, while the cancel button carries the "quit" text and ends the program.
  main::interface->ask({.title = tr("buttons.exit"),
                        .text = tr("are_you_shure"),
                        .textConfirm = tr("buttons.cancel"),
                        .textCancel = tr("quit"),
                        .onCancel = [] { engine::quit(); }});
}

// The whole country behind everything, in four pieces that meet in the middle.
void addWorldMap(Screen& screen) {
  // Keeps the map at 2:1 and large enough to cover the screen. At 1600 by 900 the ratio is below
  // 2, so the map is 1800 by 900; at 2000 by 900 it is 2000 by 1000.
  const double height = SW / SH < 2 ? SH : SW / 2, width = 2 * height;
  const Widget world = obj::create({.parent = screen.group, .group = true});
  // The order matters: the background is sent back after the map and so ends up beneath it. The
  // other way round it would cover the map.
  world->toBack();
  screen.bg->toBack();
  const char* pieces[] = {"global_map1", "global_map2", "global_map3", "global_map4"};
  // The remainder picks the column and the quotient the row: piece 0 is upper left, 1 upper right,
  // 2 lower left and 3 lower right. Offsets of a quarter put their inner edges on the centre
  // lines.
  for (int i = 0; i < 4; ++i)
    obj::create({.parent = world,
                 .image = pieces[i],
                 .width = width / 2,
                 .height = height / 2,
                 .x = (i % 2 ? 1 : -1) * width / 4,
                 .y = (i / 2 ? 1 : -1) * height / 4});
  // A dark veil, created after the pieces so that it dims them and the widgets stand out.
  obj::create({.parent = world, .width = SW, .height = SH, .color = "black", .alpha = 0.35});
}

// The id serves twice, as the widget's name on the screen and as the key of its button, so
// defineButtons must define a button of the same id.
WidgetDescriptor menuButton(const char* id, const Value& text, double y) {
  return {.id = id, .button = id, .buttonObj = {{.id = "text", .text = text}}, .x = SWK * 0.2, .y = y};
}

// The pause screen's buttons use this template too, so a change to its parts or sizes shows there
// as well. Its "bg" and "text" are the part ids that the single buttons override.
void defineButtons() {
  const double width = SWK * 0.34, height = SHK * 0.11;
  main::button->initTemplate(
      {.id = "main_menu_button",
       .obj =
           {{.id = "bg",
             .defaultFile = "caption_brown",
             .overFile = "caption_yellow",
             .width = width,
             .height = height},
            {.id = "text", .text = "", .color = "beige", .fontSize = SHK * 0.048, .widthMax = width * 0.9}},
       .soundId = "button_interface"});
  // The handlers are plain function pointers, so a lambda passed here cannot capture anything.
  const auto define = [](const char* id, void (*press)(const Event&)) {
    main::button->init({.id = Key(std::string_view(id)), .templateId = "main_menu_button", .action = press});
  };
  main::button->init({.id = "mm_resume",
                      .templateId = "main_menu_button",
                      .obj = {{.id = "bg", .defaultFile = "caption_green", .overFile = "caption_yellow"},
                              {.id = "text", .color = "black"}},
                      .action = [](const Event&) { main::game->resumeGame(); }});
  define("mm_new_game", askForNewGame);
  define("mm_profile", [](const Event&) {
    main::interface->close("main_menu");
    main::interface->open("profile_menu");
  });
  define("mm_whats_new", [](const Event&) { main::versionSwitch->whatNews(CURRENT_VERSION, true); });
}

// The flag's file name is put together while this runs: with the language "de" it is "de_flag".
// The definition keeps that name until it is made again.
void defineScreen() {
  defineButtons();
  const double panelX = -SWK * 0.25, side = SHK * 0.085, left = panelX - SWK * 0.05,
               right = panelX + SWK * 0.05;
  WidgetList widgets = {
      {.image = "vastel_logo", .width = SWK * 0.46, .top = -SH / 2 + SHK * 0.02},
      {.id = "panel", .width = SWK * 0.34, .height = SHK * 0.6, .x = panelX, .y = SHK * 0.12},
      menuButton("mm_resume", tr("menu.main.start"), -SHK * 0.11),
      menuButton("mm_new_game", tr("menu.main.newGame"), SHK * 0.03),
      menuButton("mm_profile", tr("menu.main.profile"), SHK * 0.17),
      menuButton("mm_whats_new", tr("whatsnew"), SHK * 0.31),
      {.id = "mm_language",
       .defaultFile = main::setting->get("language").str() + "_flag",
       .width = side,
       .height = side * 0.7,
       .x = left,
       .y = SHK * 0.19,
       .action = [](const Event&) { main::interface->open("language_dialog"); },
       .soundId = "button_interface"},
      {.id = "mm_privacy",
       .defaultFile = "privacy_icon",
       .width = side,
       .x = right,
       .y = SHK * 0.19,
       .defaultColor = "black",
       .action = [] { main::server->goPrivacyPolicy(); },
       .soundId = "button_interface"},
      signInButton("mm_login_account"),
      settingSwitch("mm_sound", "sound_icon", "sound", left, SHK * 0.32),
      settingSwitch("mm_music", "music_icon", "music", right, SHK * 0.32),
  };
  // The ids "graphic" and "movement" are the ones that options::show looks up to fill in the
  // texts.
  for (WidgetList part :
       {options::picker("graphic", tr("graphic"), panelX, -SHK * 0.12, SWK * 0.28, changeGraphic),
        options::picker("movement", tr("mapMovement"), panelX, SHK * 0.01, SWK * 0.28, changeMovement)})
    append(widgets, part);

  screens().init({.id = "main_menu",
                  .layer = "ui_menu",
                  .alpha = 0.01,
                  .block = true,
                  .stays = true,
                  .obj = widgets,
                  .create =
                      [](Screen& screen) {
                        addWorldMap(screen);
                        obj::addLeatherBorder(screen["panel"]);
                        screen.closeAction = askToQuit;
                      },
                  .close = [](Screen& screen) { main::interface->remove(Value(screen.definition.id)); },
                  .update =
                      [](Screen& screen) {
                        options::show(screen.group);
                        showSignIn(screen["mm_login_account"]);
                        // Resuming is also offered when check() is false but an unreadable file is
                        // reported, so that resumeGame() can still be reached in that case.
                        if (const Widget resume = screen["mm_resume"])
                          resume->isVisible = main::game->check() || !main::game->getUnreadableFile().empty();
                      },
                  .updateAfterOpen =
                      [](Screen& screen) {
                        // Time is paused before the connection is dropped, and the update comes
                        // last so that it shows the state after both.
                        main::game->timePause();
                        if (main::character->get("online")) main::multiplayer->stopConnection();
                        screen.update({});
                      }});
}

const ScreenModule module("main_menu/main_menu", defineScreen);

}  // namespace
}  // namespace vastel
