/*
 * Shows the three save slots with the current one marked, and lets the player move to another.
 * Choosing a slot writes it to the settings, refreshes the menu from there and resumes the game.
 * The slot number in the settings is the one state that choose and show share. After opening, the
 * menu also asks the server for the data of slots that are empty here. Promo codes take a path of
 * their own, from the text prompt to the master server.
 */
#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/account/master_server.h"
#include "rules/account/multiplayer.h"
#include "rules/account/server.h"
#include "rules/survivor/game.h"
#include "screens/menu/caption_button.h"
#include "services/config/hard.h"
#include "services/storage/setting.h"
#include "ui/screen.h"

// The three save slots.
namespace vastel {

namespace {

// slotPanel centres the rows on slot 2 and defineScreen lists three panels by hand. Raising this
// number alone would make show look for a panel that was not built.
constexpr int kSlots = 3;

std::string describe(const Value& record) {
  // A record without a level table counts as an empty slot, and nothing else in it is read.
  if (!record["level"].isTable()) return tr("no_profile2");
  std::string hard = main::hard->getName(record);
  if (record["isOneLife"]) hard += " (" + tr("oneLife") + ")";
  // The level is kept as a code, so it goes through codeToNum before it is shown. The result is
  // three lines: level, difficulty and time survived.
  return caption(tr("level"), Value(math2::codeToNum(record.get("level", "level"))).str()) + "\n" +
         caption(tr("dialog.choiceLevel.title"), hard) + "\n" +
         caption(tr("menu.profile.survivalTime"), converter::getTextTime(record["seconds"].number()));
}

void choose(int slot) {
  // Tapping the slot already in use ends here, with no save and no second resume of the running
  // game.
  if (main::setting->get("slot").whole() == slot) return;
  // The setting has to change before the menu is updated, because show reads it back to decide
  // which slot is lit.
  main::setting->edit("slot", slot);
  main::setting->save();
  main::interface->update("profile_menu");
  main::game->resumeGame();
}

void show(Screen& screen) {
  const Value user = main::multiplayer->hero.getUserId(), login = main::multiplayer->hero.getUserLogin();
  const std::string account = caption(tr("login"), (login ? tr("buttons.yes") : tr("buttons.no")));
  // The user number is added only when it is above zero; otherwise the line says just whether
  // there is a login.
  screen["account"].setText(user.number() > 0 ? account + ", User: " + user.str() : account);
  const int current = main::setting->get("slot").whole(1);
  for (int slot = 1; slot <= kSlots; ++slot) {
    const Widget panel = screen[Key("slot_" + std::to_string(slot))];
    const bool isCurrent = slot == current;
    // The lit circle lies exactly over the plain one, so hiding it leaves the plain circle in
    // view.
    panel["lit"]->isVisible = isCurrent;
    // Each refresh loads the slot's file again, so the text follows what is stored now.
    panel["text"].setText(describe(main::game->loadPlayerFile(slot)));
    panel["press"].setPress(isCurrent);
    panel["label"].setText(isCurrent ? tr("selected") : tr("buttons.loadProfile"));
  }
}

// Empty slots may have a game in the cloud.
void showAndFill(Screen& screen) {
  // The slots are shown from the local files first; the request to the server comes after.
  show(screen);
  std::vector<int> empty;
  for (int slot = 1; slot <= kSlots; ++slot)
    if (!main::game->check(slot)) empty.push_back(slot);
  // With only slot 2 filled, the list is 1 and 3. With all three filled, no request is sent.
  if (!empty.empty()) main::server->synsDataAll({.isLoading = true, .dataList = empty});
}

WidgetDescriptor slotPanel(int slot) {
  const double width = SWK * 0.84, height = SHK * 0.21;
  const std::string id = "slot_" + std::to_string(slot);
  return {.id = id,
          .button = id,
          .buttonObj =
              {{.width = width, .height = height, .color = "white", .texture = "bg_paper"},
               {.image = "circle_button", .width = SHK * 0.12, .x = -width / 2 + SHK * 0.1},
               {.id = "lit", .image = "circle_button_on", .width = SHK * 0.12, .x = -width / 2 + SHK * 0.1},
               {.text = slot,
                .x = -width / 2 + SHK * 0.1,
                .color = "beige",
                .font = "russo_one",
                .fontSize = SHK * 0.055},
               {.id = "text",
                .text = "",
                .left = -width / 2 + SHK * 0.2,
                .color = "black",
                .fontSize = SHK * 0.036,
                .align = "left",
                .widthMax = width * 0.5},
               {.id = "press",
                .defaultFile = "caption_brown",
                .overFile = "caption_yellow",
                .width = SWK * 0.22,
                .height = SHK * 0.08,
                .x = width / 2 - SWK * 0.13,
                .action = [slot](const Event&) { choose(slot); },
                .soundId = "button_interface"},
               {.id = "label",
                .text = "",
                .x = width / 2 - SWK * 0.13,
                .color = "beige",
                .fontSize = SHK * 0.036,
                .widthMax = SWK * 0.2}},
          .y = (slot - 2) * SHK * 0.23 - SHK * 0.02,
          .anchorChildren = Choice::no};
}

// Codes are checked by the master server alone.
void enterPromoCode(const Event&) {
  // The typed text is handed over as it is, with no trimming or test of its form on the way.
  const auto use = [](const std::string& typed) { main::masterServer->promocodes.use(typed); };
  main::interface->askText({.title = tr("dialog.promocode.title"),
                            .text = tr("dialog.promocode.text"),
                            .textConfirm = tr("buttons.use"),
                            .onConfirm = use});
}

void defineScreen() {
  // Both bottom buttons share one height and width, so only their side, caption and handler are
  // given below.
  const auto low = [](const char* id, const Value& text, double x, Handler press, bool isClosing = false) {
    return captionButton(
        {.id = id, .text = text, .press = press, .isMain = false, .isClosing = isClosing, .width = 0.26},
        {.x = x, .y = SHK * 0.42});
  };
  // A refresh runs show alone, while showAndFill runs after opening. Were it used for both, each
  // change of slot would send the request for empty slots again.
  screens().init({.id = "profile_menu",
                  .layer = "ui_menu",
                  .texture = "bg_net",
                  .block = true,
                  .stays = true,
                  .obj = {{.id = "account",
                           .text = "",
                           .y = -SHK * 0.42,
                           .color = "beige",
                           .fontSize = SHK * 0.034,
                           .widthMax = SWK * 0.9},
                          slotPanel(1),
                          slotPanel(2),
                          slotPanel(3),
                          low("profile_promo", tr("dialog.promocode.title"), -SWK * 0.28, enterPromoCode),
                          low(
                              "profile_close", tr("buttons.back"), SWK * 0.28,
                              [](const Event&) {
                                main::interface->close("profile_menu");
                                main::interface->open("main_menu");
                              },
                              true)},
                  .close = [] { main::interface->remove("profile_menu"); },
                  .update = show,
                  .updateAfterOpen = showAndFill});
}

const ScreenModule module("main_menu/profile_menu", defineScreen);

}  // namespace
}  // namespace vastel
