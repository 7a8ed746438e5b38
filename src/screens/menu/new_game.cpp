/*
 * Defines two screens that both end in start(): the full choice of difficulty with its two check
 * boxes, and the first start with a left and a right half. The chosen difficulty lives in
 * main::game under "hardId", not in the widgets. Handlers write the choice and then ask for an
 * update, which reads it back and redraws. Opening either screen sets "hardId" to "easy", so
 * start() finds a choice even if the player presses nothing else.
 */
#include "base/text.h"
#include "rules/account/server.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/menu/caption_button.h"
#include "screens/menu/options.h"
#include "services/config/hard.h"
#include "ui/catalogue.h"
#include "ui/screen.h"

// A new survivor: how hard, with lessons or without, with one life or more.
namespace vastel {

namespace {

// Looks up the chosen set, asks the server where that set needs it, and then begins either at once
// or after a confirm dialog. A refusal leaves the screens open, so another difficulty can be
// picked.
void start(bool isFirst) {
  const Value set = main::hard->getTable(main::game->get("hardId"));
  if (set["isNeedOnline"]) {
    // The server is asked just for sets marked "isNeedOnline", so the others can start without its
    // consent. The reason in its answer becomes the text of the message.
    if (const Access access = main::server->checkAccessAction("online_new"); !access)
      return main::interface->tell(tr("error"), access.reason);
  }
  // Captures by value, because the confirm dialog may run this after start() has returned, when
  // references to its locals would dangle.
  const auto begin = [=] {
    // One list serves both ways in, so some of these screens belong to the other path. They are
    // closed before the new game starts.
    for (Key id :
         {Key("profile_menu"), Key("main_menu"), Key("game_new"), Key("cutscene"), Key("game_new_first")})
      main::interface->close(id);
    // One life is not among the arguments; it stays in main::game, where flipOneLife put it.
    main::game->start({.isNew = true, .hardId = set["id"], .isFirst = isFirst});
  };
  // The cloud may have filled the slot since this screen opened, and nobody has asked him about that
  // survivor.
  if (isFirst || !main::game->check() || (*screens().screen("game_new"))("isGivenUp")) return begin();
  // Reached when check() was false as the screen opened and is true now. If it was true at
  // opening, "isGivenUp" is true and the game begins without this question. The first start passes
  // before that test, so it never looks up "game_new".
  main::interface->ask(
      {.title = tr("dialog.confirm.title"), .text = tr("dialog.confirm.text"), .onConfirm = begin});
}

// --- The four ways to play ---

void showChoice(Screen& screen) {
  // Repaints from the stored choice alone and keeps nothing between calls, so it can run after any
  // change.
  const Value chosen = main::game->get("hardId");
  for (const Value& set : main::hard->getObjList()) {
    // The key must match the id that hardPanel builds: a set with the id "easy" is found as
    // "hard_easy".
    const Widget panel = screen[Key("hard_" + set["id"].str())];
    const bool isChosen = set["id"] == chosen;
    panel["caption"].setFillColor(isChosen ? Paint("white") : Paint(0.3, 0.2, 0.12));
    panel["name"].setFillColor(isChosen ? Paint("black") : Paint("beige"));
    panel->alpha = isChosen ? 1 : 0.8;
  }
  const Value& set = main::hard->getTable(chosen);
  screen["name"].setText(main::hard->getNameOfSet(set));
  screen["text"].setText(main::hard->getTextOfSet(set));
  // The two marks come from different places. The tutorial is a setting of the device that counts
  // as on while it has no value; one life is a field of the game that is emptied whenever this
  // screen opens.
  screen["game_new_tutorial"]["mark"]->isVisible = options::isOn("tutorial");
  screen["game_new_one_life"]["mark"]->isVisible = static_cast<bool>(main::game->get("isOneLife"));
}

void update(Screen& screen) { showChoice(screen); }

// Turning one life off takes effect at once; turning it on needs a confirmation first. Until the
// player agrees nothing is stored, and the mark stays hidden.
void flipOneLife(const Event&) {
  const auto set = [](bool isOneLife) {
    // Off is stored as an empty value rather than false, the same state that opening the screen
    // sets.
    main::game->edit("isOneLife", isOneLife ? Value(true) : Value());
    main::interface->update("game_new");
  };
  if (main::game->get("isOneLife")) return set(false);
  main::interface->ask(
      {.title = tr("oneLife"), .text = tr("oneLifeMessage"), .onConfirm = [set] { set(true); }});
}

// The part ids are a contract: showChoice recolours "caption" and "name", and dressPanels puts the
// mask on "picture". The border is a little larger than the picture, at 1.06 of its side, so that
// it frames the edge.
WidgetDescriptor hardPanel(const Value& set, double x, double y, double side) {
  return {.id = "hard_" + set["id"].str(),
          .button = "game_new_hard_" + set["id"].str(),
          .buttonObj = {{.id = "picture", .image = set["image"], .width = side, .height = side},
                        {.image = "npc_border", .width = side * 1.06, .height = side * 1.06},
                        {.id = "caption",
                         .image = "caption_white",
                         .width = side * 1.05,
                         .height = SHK * 0.06,
                         .y = side * 0.5},
                        {.id = "name",
                         .text = main::hard->getNameOfSet(set),
                         .y = side * 0.5,
                         .fontSize = SHK * 0.034,
                         .widthMax = side * 0.95}},
          .x = x,
          .y = y,
          .action =
              [id = set["id"]](const Event&) {
                // The id was copied into the handler, so the press does not depend on the set that
                // the panel was built from.
                main::game->edit("hardId", id);
                main::interface->update("game_new");
              },
          .soundId = "button_interface"};
}

// The box holds no state of its own. Its press handler changes the stored value, and showChoice
// then shows or hides the part called "mark".
WidgetDescriptor checkBox(const char* id, const Value& text, double x, double y, Handler press) {
  const double side = SHK * 0.055;
  return {.id = id,
          .button = id,
          .buttonObj = {{.image = "slot_bg_over", .width = side, .height = side},
                        {.id = "mark", .image = "icon_done", .width = side * 0.8, .color = "beige"},
                        {.text = text,
                         .left = side * 0.7,
                         .color = "black",
                         .fontSize = SHK * 0.036,
                         .widthMax = SWK * 0.2}},
          .x = x,
          .y = y,
          .action = press,
          .soundId = "button_interface"};
}

// The pictures are round, as seen through a glass.
void dressPanels(Screen& screen) {
  // Runs when the screen is created, since border and masks need the finished widgets and their
  // real sizes.
  obj::addLeatherBorder(screen["paper"]);
  const Value& mask = main::images->get("npc_mask");
  for (const Value& set : main::hard->getObjList()) {
    const Widget picture = screen[Key("hard_" + set["id"].str())]["picture"];
    picture->mask = main::images->getPicture("npc_mask");
    // Stretches the mask to the picture's size: a picture 256 wide with a mask 128 wide gives a
    // scale of 2. The fallback of 1 stands in for a missing size and keeps the division defined.
    picture->maskScaleX = picture->width() / mask["width"].number(1);
    picture->maskScaleY = picture->height() / mask["height"].number(1);
  }
}

// The two texts start empty; showChoice fills them with the name and description of the chosen
// set.
void defineNewGame() {
  const double side = SHK * 0.27, step = SWK * 0.2;
  WidgetList widgets = {
      {.id = "paper", .width = SWK * 0.9, .height = SHK * 0.94},
      {.id = "name",
       .text = "",
       .y = SHK * 0.02,
       .color = "black",
       .fontSize = SHK * 0.05,
       .widthMax = SWK * 0.7},
      {.id = "text",
       .text = "",
       .width = SWK * 0.74,
       .y = SHK * 0.13,
       .color = "black",
       .fontSize = SHK * 0.036,
       .heightMax = SHK * 0.16},
      checkBox("game_new_tutorial", tr("menu.option.tutorial"), -SWK * 0.17, SHK * 0.27,
               [](const Event&) {
                 options::flip("tutorial");
                 main::interface->update("game_new");
               }),
      checkBox("game_new_one_life", tr("oneLife"), SWK * 0.17, SHK * 0.27, flipOneLife),
      captionButton({"difficult_start", tr("startGame"), [](const Event&) { start(false); }},
                    {.x = SWK * 0.17, .y = SHK * 0.405}),
  };
  widgets.push_back(captionButton({.id = "difficult_back",
                                   .text = tr("buttons.back"),
                                   .press =
                                       [](const Event&) {
                                         main::game->timePause();
                                         main::interface->close("game_new");
                                         main::interface->open("main_menu");
                                       },
                                   .isMain = false,
                                   .isClosing = true},
                                  {.x = -SWK * 0.17, .y = SHK * 0.405}));
  const std::vector<Value> sets = main::hard->getObjList();
  // Centres the row for any number of sets. With four, the factors are -1.5, -0.5, 0.5 and 1.5, so
  // the panels stand at -0.3, -0.1, 0.1 and 0.3 of SWK. The casts to double come before the
  // subtractions, because unsigned numbers would wrap around instead of going negative.
  for (size_t i = 0; i < sets.size(); ++i)
    widgets.push_back(hardPanel(sets[i],
                                (static_cast<double>(i) - (static_cast<double>(sets.size()) - 1) / 2) * step,
                                -SHK * 0.235, side));

  screens().init({.id = "game_new",
                  .layer = "ui_dialog",
                  .texture = "bg_net",
                  .block = true,
                  .stays = true,
                  .obj = widgets,
                  .create = dressPanels,
                  .close = [] { main::interface->remove("game_new"); },
                  .update = update,
                  .updateAfterOpen =
                      [](Screen& screen) {
                        // Clears what an earlier visit chose, before anything is drawn from it.
                        main::game->edit("hardId", "easy");
                        main::game->edit("isOneLife", {});
                        // Must be noted before the synchronising below, which can fill the slot.
                        // Taken later, a survivor that has just arrived would count as already
                        // given up, and start() would not ask.
                        screen.remember("isGivenUp", main::game->check());
                        main::server->synsDataAll({.isLoading = true});
                        showChoice(screen);
                      }});
}

// --- The first start: alone, or with others ---

void choose(double half, Key hardId) {
  // The state is 2 for the left half, single player, and 1 for the right half, online. Both values
  // are stored before the update, because showHalf reads the state. The screen must exist here;
  // the callers are its own buttons and its opening step.
  Screen* screen = screens().screen("game_new_first");
  screen->remember("selectedState", half);
  main::game->edit("hardId", hardId);
  screen->update({});
}

void showHalf(Screen& screen) {
  const double half = screen("selectedState").number();
  // Either half makes the start button visible, as both states are above zero.
  screen["game_new_first_start"]->isVisible = half > 0;
  // The same number drives the picture's filter, so the codes 1 and 2 cannot be changed here
  // alone. A picture without an effect is left as it is.
  if (engine::Effect* grey = screen["picture"]->paint()->effect()) grey->set("state", half);
  const Paint quiet(0.675, 0.535, 0.328);
  screen["single"].setFillColor(half == 2 ? Paint("gold") : quiet);
  screen["online"].setFillColor(half == 1 ? Paint("gold") : quiet);
}

void defineFirstStart() {
  // The picture keeps 16:9 and covers the screen. At 2000 by 900 it is 2000 by 1125 and runs over
  // in height; on a narrower screen the height fits and the width runs over.
  const double width = std::max(SW, SH * 16 / 9);
  // A press area over one half of the screen: side -1 centres it at -SW / 4, so it reaches from
  // the left edge to the middle. It is almost clear, so what the player sees change comes from
  // showHalf.
  const auto half = [](const char* id, int side, void (*press)(const Event&)) {
    return WidgetDescriptor{.id = id,
                            .width = SW / 2,
                            .height = SH,
                            .x = side * SW / 4,
                            .alpha = 0.01,
                            .action = press,
                            .soundId = "button_interface"};
  };
  const auto title = [](const char* id, const Value& text, int side) {
    return WidgetDescriptor{.id = id,
                            .text = text,
                            .x = side * SWK * 0.27,
                            .y = -SHK * 0.36,
                            .font = "russo_one",
                            .fontSize = SHK * 0.05,
                            .widthMax = SWK * 0.26};
  };
  // Shares its position with the title of the same side. The clouds come before the titles in the
  // widget list so that the text lies on top.
  const auto cloud = [](int side) {
    return WidgetDescriptor{
        .image = "cloud_text_bg", .width = SWK * 0.34, .x = side * SWK * 0.27, .y = -SHK * 0.36};
  };
  // Opening chooses the single player half, so the start button is there from the beginning and
  // the player can go on without picking a side.
  screens().init(
      {.id = "game_new_first",
       .layer = "ui_dialog",
       .block = true,
       .stays = true,
       .obj = {{.id = "picture",
                .image = "image/interface/new_game/new_game_bg.jpg",
                .width = width,
                .height = width * 9 / 16,
                .filter = "filter.custom.halfVerticalGrayImage"},
               {.image = "image/interface/new_game/new_game_character.png", .height = SH, .bottom = SH / 2},
               cloud(-1),
               cloud(1),
               title("single", tr("singleplayer"), -1),
               title("online", tr("online"), 1),
               half("game_new_first_single", -1, [](const Event&) { choose(2, "easy"); }),
               half("game_new_first_online", 1, [](const Event&) { choose(1, "online"); }),
               {.id = "game_new_first_start",
                .button = "game_new_first_start",
                .buttonObj = {{.defaultFile = "button4", .width = SWK * 0.3, .height = SHK * 0.12},
                              {.text = tr("startGame"),
                               .color = "white",
                               .font = "russo_one",
                               .fontSize = SHK * 0.05,
                               .widthMax = SWK * 0.26}},
                .bottom = SH / 2 - SHK * 0.04,
                .action = [](const Event&) { start(true); },
                .soundId = "button_menu"}},
       .close = [] { main::interface->remove("game_new_first"); },
       .update = showHalf,
       .updateAfterOpen = [] { choose(2, "easy"); }});
}

// One module defines both screens, as they share start() and its rules.
const ScreenModule module("main_menu/new_game", [] {
  defineNewGame();
  defineFirstStart();
});

}  // namespace
}  // namespace vastel
