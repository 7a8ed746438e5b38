/*
 * Takes a rating in stars and answers it with thanks or with an invitation to the store. The
 * screen holds three groups in the same place, of which one is visible. Tapping a star stores the
 * number with the screen as voteValue; rate reads it, picks the next group and records the vote.
 * If the player agrees to visit the store, goToStore reads the same value and records the vote a
 * second time, marked differently.
 */
#include "base/constants.h"
#include "base/text.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "screens/menu/caption_button.h"
#include "ui/screen.h"

// Asks how the player likes the game: stars, then thanks, or the way to the store.
namespace vastel {

namespace {

constexpr int kStars = 5;

// One of the three groups shows at a time.
void showGroup(Screen& screen, Key shown) {
  for (Key group : {Key("rating"), Key("store"), Key("thanks")}) screen[group]->isVisible = group == shown;
}

void light(int stars) {
  Screen* screen = screens().screen("vote_game");
  // The value kept here is the only record of the choice; the star images merely follow it. With
  // 3, stars 1 to 3 are lit and 4 and 5 go dark, so a lower choice also undoes a higher one.
  screen->remember("voteValue", stars);
  for (int i = 1; i <= kStars; ++i)
    (*screen)["rating"][Key("star_" + std::to_string(i))].setImage(i <= stars ? "rate_app_star_on"
                                                                              : "rate_app_star_off");
}

void rate(const Event&) {
  Screen* screen = screens().screen("vote_game");
  const int stars = (*screen)("voteValue").whole();
  // Until a star is tapped the value is 0, and the vote button does nothing.
  if (stars == 0) return;
  // Praise means 4 or 5 stars. With 5 stars and a store page the store group follows; with 5 and
  // no such page, the thanks group with the words for praise; with 2, the thanks group with the
  // other words. A test build counts as having the page.
  const bool isPraise = stars >= 4, hasStore = TEST_BUILD || main::server->hasPage("store");
  (*screen)["thanks"]["answer"].setText(isPraise ? tr("thanksForPraise") : tr("thanksShitHuman"));
  showGroup(*screen, isPraise && hasStore ? Key("store") : Key("thanks"));
  // The flag is false here and true in goToStore, so a player who goes on to the store is recorded
  // twice, first without it and then with it.
  main::profile->voteRate(stars, false);
}

void close(const Event&) { main::interface->close("vote_game"); }

void goToStore(const Event& event) {
  // Read before closing: the value is kept with the screen, and closing runs forgetScreen.
  const double stars = (*screens().screen("vote_game"))("voteValue").number();
  close(event);
  if (stars > 0) main::profile->voteRate(stars, true);
  main::server->goMyStore();
}

// Buttons of all groups share one height, so they stay on the same line when the group changes.
WidgetDescriptor answer(const char* id, const Value& text, double x, Handler press) {
  return captionButton({.id = id, .text = text, .press = press, .width = 0.18}, {.x = x, .y = SHK * 0.16});
}

// Each group is one widget with its parts as children, so showGroup can hide it whole. Parts are
// looked up through their group, which lets store and thanks both have a child called answer.
WidgetDescriptor group(const char* id, WidgetList parts) {
  return {.id = id,
          .button = std::string("vote_group_") + id,
          .buttonObj = std::move(parts),
          .anchorChildren = Choice::no};
}

void defineScreen() {
  const auto title = [](const Value& text) {
    return WidgetDescriptor{.text = text,
                            .y = -SHK * 0.17,
                            .color = "black",
                            .font = "russo_one",
                            .fontSize = SHK * 0.05,
                            .widthMax = SWK * 0.6};
  };
  // In the thanks group this starts out empty and rate fills it in; the store group keeps its
  // fixed words.
  const auto line = [](const Value& text) {
    return WidgetDescriptor{
        .id = "answer", .text = text, .width = SWK * 0.6, .color = "black", .fontSize = SHK * 0.04};
  };
  WidgetList rating = {title(tr("voteTitle1")), answer("vote_game_rate", tr("vote"), 0, rate)};
  // The factor i - 3 centres five stars: star 1 stands at -0.28 of SHK, star 3 at 0 and star 5 at
  // 0.28. Another number of stars needs another middle.
  for (int i = 1; i <= kStars; ++i)
    rating.push_back({.id = "star_" + std::to_string(i),
                      .image = "rate_app_star_off",
                      .width = SHK * 0.12,
                      .x = (i - 3) * SHK * 0.14,
                      .action = [i](const Event&) { light(i); },
                      .soundId = "button_interface"});
  // Creation ends with showGroup, without which the three groups would lie visibly on top of each
  // other.
  screens().init({.id = "vote_game",
                  .layer = "top",
                  .alpha = 0.75,
                  .block = true,
                  .stopsTime = true,
                  .stays = true,
                  .obj = {{.width = SWK * 0.8,
                           .height = SWK * 0.286,
                           .composite = Value::list({"rate_app_bg", "rate_app_bg_mask"}),
                           .filter = "composite.custom.mask"},
                          group("rating", rating),
                          group("store", {title(tr("thanks")), line(tr("thanksGoodHuman")),
                                          answer("vote_game_yes", tr("buttons.yes"), -SWK * 0.12, goToStore),
                                          answer("vote_game_no", tr("buttons.no"), SWK * 0.12, close)}),
                          group("thanks", {title(tr("thanks")), line(""),
                                           answer("vote_game_ok", tr("buttons.ok"), 0, close)}),
                          {.id = "buttonClose",
                           .button = "vote_game_close",
                           .buttonObj = {{.defaultFile = "shop_button2",
                                          .overFile = "shop_button2_over",
                                          .width = SHK * 0.075}},
                           .x = SWK * 0.37,
                           .y = -SWK * 0.115,
                           .action = close,
                           .soundId = "button_menu"}},
                  .create = [](Screen& screen) { showGroup(screen, "rating"); },
                  .close = forgetScreen});
}

const ScreenModule module("main_menu/vote_game", defineScreen);

}  // namespace
}  // namespace vastel
