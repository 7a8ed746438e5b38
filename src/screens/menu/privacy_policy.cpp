/*
 * Holds the start of the game at the privacy step until the player accepts, unless the profile
 * already records that he did. The start action puts its pause into a variable shared with the
 * confirm button, whose handler saves the answer, closes the dialog and lifts the pause. The texts
 * form one list: entry 1 labels the button, entries 2 to 6 are paragraphs and links. Their heights
 * are known only once the screen is created, so they are stacked then.
 */
#include "base/start_action.h"
#include "base/text.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "screens/menu/caption_button.h"
#include "start/loading.h"
#include "ui/screen.h"

// What a new player agrees to before the game begins. It holds the loading sequence until then.
namespace vastel {

namespace {

// Assigned by the start action before the dialog opens, so accept finds the pause it has to lift.
StartPause waiting;

// Puts an open dialog where the player sees it: over the loading screen, as long as that stands.
void bringInFront(Key id) {
  // The lookup is dereferenced at once, so isOpen is tested before it. Once loading is gone or
  // finished there is nothing to rise above.
  if (main::loading && !main::loading->checkFinish() && main::interface->isOpen(id))
    main::loading->bringForward(*screens().screen(id)->group.display());
}

// The answer is saved before the pause is lifted, so the start goes on with it already recorded.
void accept(const Event&) {
  main::profile->edit("isPrivacyAccepted", true);
  main::profile->save();
  main::interface->close("privacy_policy");
  waiting.lift();
}

constexpr int kFirstEntry = 2, kLastEntry = 6;
bool isLink(int entry) { return entry == 3 || entry == 5; }
Key entryId(int entry) {
  // Whole-number division numbers the links: entry 3 gives privacy_policy_link_1, entry 5 gives
  // privacy_policy_link_2. A paragraph keeps its own number, as in entry_4.
  return Key(isLink(entry) ? "privacy_policy_link_" + std::to_string(entry / 2)
                           : "entry_" + std::to_string(entry));
}

// Paragraphs and links one below the other, however long they are in this language.
void stack(Screen& screen) {
  const Widget panel = screen["panel"];
  obj::addLeatherBorder(panel);
  double y = screen["line"].getBottom() + SHK * 0.02;
  for (int entry = kFirstEntry; entry <= kLastEntry; ++entry) {
    const Widget text = screen[entryId(entry)];
    text.position({.top = y});
    if (isLink(entry)) {
      // The underline takes the measured width of the link, and the next entry starts below the
      // underline instead of below the text.
      const Widget under = obj::create({.parent = screen.group,
                                        .width = text.getWidth(),
                                        .height = SHK * 0.002,
                                        .top = text.getBottom(),
                                        .color = {0, 0.196, 0.933}});
      y = under.getBottom() + SHK * 0.012;
    } else {
      y = text.getBottom() + SHK * 0.012;
    }
  }
}

void defineScreen() {
  const Value& texts = strings["privacyPolicy"];
  const double width = SWK * 0.6, height = SHK * 0.8;
  WidgetList widgets = {
      {.id = "panel", .width = width, .height = height, .block = true},
      {.id = "title",
       .text = tr("phrase_castle1"),
       .top = -height / 2 + SHK * 0.03,
       .color = "black",
       .fontSize = SHK * 0.055,
       .widthMax = width * 0.9},
      {.id = "line",
       .image = "divider_horizontal",
       .width = width * 0.95,
       .height = SHK * 0.0035,
       .top = -height / 2 + SHK * 0.105,
       .color = "black"},
      captionButton({.id = "privacy_policy_confirm", .text = texts[1], .press = accept, .width = 0.24},
                    {.bottom = height / 2 - SHK * 0.035}),
  };
  for (int entry = kFirstEntry; entry <= kLastEntry; ++entry) {
    WidgetDescriptor text{.id = entryId(entry),
                          .text = texts[entry],
                          .width = width * 0.88,
                          .color = "black",
                          .fontSize = SHK * 0.034};
    if (isLink(entry)) {
      // A link gets a limit in place of a fixed width, so that stack can measure the words
      // themselves for the underline.
      text.width = Number();
      text.color = {0, 0.196, 0.933};
      text.widthMax = width * 0.88;
      text.action = [entry] {
        entry == 3 ? main::server->goLicense() : main::server->goPrivacyPolicy();
        // Either dialog may be the answer. bringInFront passes over the one that is not open, so
        // both can be tried.
        for (const Key answer : {Key("document"), Key("message")}) bringInFront(answer);
      };
    }
    widgets.push_back(text);
  }
  screens().init({.id = "privacy_policy",
                  .layer = "ui_dialog",
                  .alpha = 0.5,
                  .block = true,
                  .stays = true,
                  .obj = widgets,
                  .create = stack,
                  .close = [] { main::interface->remove("privacy_policy"); }});
}

const ScreenModule module("main_menu/privacy_policy", defineScreen);
const StartAction ask("61%", "privacy", [](StartPause pause) {
  if (main::profile->get("isPrivacyAccepted")) return;
  waiting = pause;
  waiting.hold(0);
  main::interface->open("privacy_policy");
  // Has to follow the opening, since bringInFront ignores a screen that is not open.
  bringInFront("privacy_policy");
});

}  // namespace
}  // namespace vastel
