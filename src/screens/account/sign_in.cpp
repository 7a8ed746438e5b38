/*
 * Signs the player in from a menu button and, at the start of the program, settles two values that
 * depend on the account. The server's "login" decides both whether a press does something and
 * whether the button is seen. On RuStore the press opens a frame that is filled with service
 * buttons; elsewhere the login starts at once.
 */
#include "screens/account/sign_in.h"

#include "base/constants.h"
#include "base/text.h"
#include "engine/text_layout.h"
#include "rules/account/game_network.h"
#include "rules/account/multiplayer.h"
#include "rules/account/server.h"
#include "screens/menu/caption_button.h"
#include "start/loading.h"
#include "ui/screen.h"

namespace vastel {

namespace {

// A press that comes after the login has been made does nothing, even if the button is still on
// view.
void signIn() {
  if (main::server->get("login")) return;
  if (RUSTORE) return main::interface->open("vk_auth");
  main::gameNetwork->login({.isLoading = true, .isManualLogin = true});
}

double panelWidth() { return SWK * 0.6; }
double panelHeight() { return SHK * 0.4; }

// The network lays the buttons out in 70% of the panel's width and 30% of its height. New ones are
// made at every opening, so this counts on the close handler removing the screen with the old
// ones.
void addServiceButtons(Screen& screen) {
  for (const GameNetwork::Button& place :
       main::gameNetwork->showRustoreLogin(0, 0, panelWidth() * 0.7, panelHeight() * 0.3)) {
    WidgetDescriptor button = captionButton({.id = place.authId,
                                             .text = strings.get("signInWith", place.authId),
                                             .press = [] { main::gameNetwork->rustoreLogin(); },
                                             .width = place.width / SWK},
                                            {.x = place.x, .y = place.y});
    // Without this parent the button would not belong to the screen and would not go away with it.
    button.parent = screen.group;
    obj::create(button);
  }
}

// The frame for the buttons of the RuStore service.
const ScreenModule module("main_menu/vk_auth", [] {
  screens().init(
      {.id = "vk_auth",
       .layer = "ui_menu",
       .alpha = 0.5,
       .block = true,
       .closeBg = true,
       .stays = true,
       .obj =
           {{.width = panelWidth(), .height = panelHeight(), .color = "black", .alpha = 0.8, .block = true},
            {.image = "shop_button2",
             .width = SHK * 0.075,
             .left = panelWidth() / 2,
             .bottom = -panelHeight() / 2}},
       .close =
           [] {
             main::gameNetwork->closeRustoreLogin();
             main::interface->remove("vk_auth");
           },
       .updateAfterOpen = addServiceButtons});
});

// The loading screen may be absent at this step, hence the check.
const StartAction shown("75%", "loading.userId", [](StartPause) {
  if (main::loading) main::loading->userId = main::multiplayer->hero.getUserId();
});
const StartAction settled("91%", "server.clearDissonance",
                          [](StartPause) { main::server->edit("isDissonance", {}); });

}  // namespace

// RuStore is asked first, then Huawei and iOS, and Google's logo is what remains. The label begins
// 0.052 SHK from the logo's middle, which leaves 0.012 SHK beyond its edge. Visibility is not set
// here: the menu calls showSignIn for that.
WidgetDescriptor signInButton(const char* id) {
  const char* logo = RUSTORE ? "auth_logo" : HUAWEI ? "huawei_logo" : IOS ? "appstore_logo" : "google_logo";
  const double side = SHK * 0.08;
  return {.id = id,
          .button = id,
          .buttonObj = {{.defaultFile = logo, .width = side},
                        {.text = engine::upperCase(tr("menu.option.login")),
                         .left = side * 0.65,
                         .color = "beige",
                         .fontSize = SHK * 0.036,
                         .widthMax = SWK * 0.14}},
          .left = -SW / 2 + NOTCH_WIDTH + SHK * 0.02,
          .top = -SH / 2 + SHK * 0.02,
          .action = signIn,
          .soundId = "button_interface"};
}

void showSignIn(const Widget& button) { button->isVisible = !main::server->get("login"); }

}  // namespace vastel
