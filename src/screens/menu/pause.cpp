/*
 * Defines the pause screen "settings" and its buttons, which build on the template
 * "main_menu_button" from the main menu. Opening it saves the game, makes a backup and passes the
 * slot to the server before the view is updated. Graphics, movement and sound go through the
 * shared options. A change of server is stored at once, but the running connection is left alone:
 * the screen remembers "isDisconnect", and resume() acts on it.
 */
#include "base/constants.h"
#include "base/text.h"
#include "rules/account/multiplayer.h"
#include "rules/account/server.h"
#include "rules/migration/version_switch.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/account/sign_in.h"
#include "screens/menu/options.h"
#include "services/storage/setting.h"
#include "ui/screen.h"

// The pause: the game stands still and is saved.
namespace vastel {

namespace {

void resume(const Event&) {
  // The mark lives on the screen, so it has to be read before the screen is closed and removed.
  if ((*screens().screen("settings"))("isDisconnect")) main::multiplayer->stopConnectionServer();
  main::interface->close("settings");
}

// Does not look at "isDisconnect", because the main menu stops the connection of an online
// character itself when it opens.
void openMenu(const Event&) {
  main::interface->close("settings");
  main::interface->open("main_menu");
}

void changeGraphic(int step) {
  options::updateGraphic(step);
  main::interface->update("settings");
}
void changeMovement(int) {
  options::updateMovement();
  main::interface->update("settings");
}

// The connection moves to the chosen server when the player goes on.
void changeOnlineServer(int step) {
  const Value list = main::multiplayer->getServerOnlineList(), saved = main::setting->getOnlineSetting();
  const int count = list.length();
  // Without any server there is nothing to step to, and the remainder below would divide by zero.
  if (count == 0) return;
  // The list counts from 1. The search runs from the end and stops at 1 without testing it, so a
  // saved server that is no longer listed is treated as the first. Host and port must both match.
  int at = count;
  while (at > 1 && (list[at]["host"] != saved["host"] || list[at]["port_tcp"] != saved["port_tcp"])) --at;
  // Shifts to a count from 0, wraps round, and shifts back. With three servers, a step on from 3
  // gives (2 + 3 + 1) % 3 + 1 = 1, and a step back from 1 gives (0 + 3 - 1) % 3 + 1 = 3.
  const Value& next = list[(at - 1 + count + step) % count + 1];
  main::setting->setOnlineSetting(next);
  main::multiplayer->setOnlineSetting(next);
  // With a single server the step leads back to the same one, so the connection need not be
  // broken.
  if (count > 1) screens().screen("settings")->remember("isDisconnect", true);
  main::interface->update("settings");
}

void show(Screen& screen) {
  options::show(screen.group);
  showSignIn(screen["pause_login_account"]);
  // A picker consists of four widgets with these endings, and they must be hidden together. The
  // server choice is shown just for an online character.
  for (const char* part : {"", "_title", "_minus", "_plus"})
    screen[Key("pause_server" + std::string(part))]->isVisible =
        static_cast<bool>(main::character->get("online"));
  screen["pause_server"].setText(main::setting->getOnlineSetting()["visible_name"].text(tr("noData")));
}

// The widget and its button have separate ids here, because the last button of the column is the
// widget "buttonClose" with the button "pause_open_menu".
WidgetDescriptor column(const char* id, const char* button, const Value& text, double y) {
  return {.id = id, .button = button, .buttonObj = {{.id = "text", .text = text}}, .x = -SWK * 0.18, .y = y};
}

// Takes a member function of Server and calls it on main::server at the moment of the press. The
// parent is left open; build() fills it in.
WidgetDescriptor link(const char* id, const Value& image, void (Server::*go)() const, const Value& text,
                      double x) {
  return {.id = id,
          .button = id,
          .buttonObj = {{.defaultFile = image, .height = SHK * 0.07},
                        {.text = text,
                         .left = SHK * 0.05,
                         .color = "beige",
                         .fontSize = SHK * 0.03,
                         .widthMax = SWK * 0.18}},
          .x = x,
          .y = SH / 2 - SHK * 0.09,
          .action = [go] { (*main::server.*go)(); },
          .soundId = "button_interface"};
}

// The links at the foot stand on black, not on the buttons of the bar. The community's icon goes by the
// language that is chosen now, not by the one that the game started in.
void build(Screen& screen) {
  obj::addLeatherBorder(screen["panel"]);
  const bool isRussian = main::setting->get("language") == Value("ru");
  WidgetList links;
  // A link is made just for a page that the server has, so the foot may hold two, one or none.
  if (main::server->hasPage("social"))
    links.push_back(
        link("pause_social", isRussian ? "vk" : "fb", &Server::goSocial, tr("ourSocial"), -SWK * 0.2));
  if (main::server->hasPage("discord"))
    links.push_back(link("pause_discord", "discord", &Server::goDiscord, tr("ourDiscord"), SWK * 0.14));
  // Without links the black bar is left out as well.
  if (links.empty()) return;
  // Created before the links, so that they lie on top of it.
  obj::create({.parent = screen.group,
               .width = SW,
               .height = 0.135 * SHK,
               .bottom = SH / 2,
               .color = "black",
               .alpha = 0.9});
  for (WidgetDescriptor& each : links) {
    each.parent = screen.group;
    obj::create(each);
  }
}

void defineButtons() {
  const auto define = [](const char* id, void (*press)(const Event&)) {
    main::button->init({.id = Key(std::string_view(id)), .templateId = "main_menu_button", .action = press});
  };
  // Overrides the look of two template parts, so that going on stands out in green from the other
  // buttons.
  main::button->init({.id = "pause_resume",
                      .templateId = "main_menu_button",
                      .obj = {{.id = "bg", .defaultFile = "caption_green", .overFile = "caption_yellow"},
                              {.id = "text", .color = "black"}},
                      .action = resume});
  define("pause_statistic", [](const Event&) { main::interface->open("statistics"); });
  define("pause_whats_new", [](const Event&) { main::versionSwitch->whatNews(CURRENT_VERSION, true); });
  define("pause_open_menu", openMenu);
}

void defineScreen() {
  defineButtons();
  const double panelX = SWK * 0.2, side = SHK * 0.085;
  // Centres four squares on the panel's column: places 0 to 3 lie at 0.095, 0.165, 0.235 and 0.305
  // of SWK.
  const auto square = [&](int at) { return panelX + (at - 1.5) * SWK * 0.07; };
  // The sound and music switches keep their "mm_" ids from the main menu, because options::show
  // finds them by those names.
  WidgetList widgets = {
      {.id = "panel", .width = SWK * 0.8, .height = SHK * 0.68, .y = -SHK * 0.03},
      column("pause_resume", "pause_resume", tr("menu.main.start"), -SHK * 0.24),
      column("pause_statistic", "pause_statistic", tr("statistics"), -SHK * 0.1),
      column("pause_whats_new", "pause_whats_new", tr("whatsnew"), SHK * 0.04),
      column("buttonClose", "pause_open_menu", tr("menu.pause.main"), SHK * 0.18),
      {.id = "pause_language",
       .defaultFile = main::setting->get("language").str() + "_flag",
       .width = side,
       .height = side * 0.7,
       .x = square(0),
       .y = SHK * 0.19,
       .action = [](const Event&) { main::interface->open("language_dialog"); },
       .soundId = "button_interface"},
      {.id = "pause_privacy",
       .defaultFile = "privacy_icon",
       .width = side,
       .x = square(1),
       .y = SHK * 0.19,
       .defaultColor = "black",
       .action = [](const Event&) { main::server->goPrivacyPolicy(); },
       .soundId = "button_interface"},
      options::settingSwitch("mm_sound", "sound_icon", "sound", square(2), SHK * 0.19),
      options::settingSwitch("mm_music", "music_icon", "music", square(3), SHK * 0.19),
      signInButton("pause_login_account"),
  };
  // The id "pause_server" is the stem from which show() builds the names of the picker's four
  // widgets.
  for (WidgetList part :
       {options::picker("graphic", tr("graphic"), panelX, -SHK * 0.26, SWK * 0.28, changeGraphic),
        options::picker("movement", tr("mapMovement"), panelX, -SHK * 0.125, SWK * 0.28, changeMovement),
        options::picker("pause_server", tr("currentServer"), panelX, SHK * 0.01, SWK * 0.28,
                        changeOnlineServer)})
    append(widgets, part);

  screens().init({.id = "settings",
                  .layer = "ui_menu",
                  .alpha = 0.75,
                  .block = true,
                  .stopsTime = true,
                  .stays = true,
                  .obj = widgets,
                  .create = build,
                  .close = [] { main::interface->remove("settings"); },
                  .update = show,
                  .updateAfterOpen =
                      [](Screen& screen) {
                        // The order is kept on purpose: the game is saved first, so the backup and
                        // the server's slot follow a fresh save.
                        main::game->save();
                        main::game->backup();
                        main::server->saveSlot();
                        screen.update({});
                      }});
}

const ScreenModule module("main_menu/pause", defineScreen);

}  // namespace
}  // namespace vastel
