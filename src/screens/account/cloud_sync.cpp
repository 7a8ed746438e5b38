/*
 * Puts two saved games side by side and carries out the player's choice between them. Opening the
 * screen copies both records into its Sides state, and a tap on a panel changes one flag there and
 * draws both panels again. Nothing is kept or replaced by these taps. The confirm button reads the
 * state, turns back an empty or too new choice, and otherwise asks once more. A confirmed question
 * hands both records to the chosen keeping function, and the game starts if that succeeds.
 */
#include "base/constants.h"
#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/account/cloud_choice.h"
#include "rules/survivor/game.h"
#include "screens/menu/caption_button.h"
#include "services/config/hard.h"
#include "ui/screen.h"

// The slot holds one game and the cloud another: the player says which of them stays.
namespace vastel {

namespace {

// What the open screen knows. Either record may be empty, meaning that this side has no game;
// isServer says which side is chosen.
struct Sides {
  Value client, server;
  bool isServer = false;
};

// Gives the lines of one panel as a single text. An empty record ends here with one phrase, so the
// code below may rely on having a record.
std::string describe(const Value& record) {
  if (!record) return tr("no_profile2");
  const Value& last = record["sessionTime"];
  // Held to at least one second, so a device clock that was set back cannot give a negative time:
  // saved at 1000 and read at 900 gives 1, not -100. The number is shown only when there is a last
  // entrance.
  const double away = std::max(static_cast<double>(engine::epochSeconds()) - last.number(), 1.0);
  const std::pair<std::string, std::string> lines[] = {
      {tr("level"),
       Value(record.get("level", "level") ? math2::codeToNum(record.get("level", "level")) : 0).str()},
      {tr("dialog.choiceLevel.title"),
       main::hard->getName(record) + (record["isOneLife"] ? "  (" + tr("oneLife") + ")" : "")},
      {tr("menu.profile.survivalTime"), converter::getTextTime(record["seconds"].number())},
      {tr("lastEntrance"), last ? converter::timeToDateText(last.number()) : tr("noData")},
      {tr("timePassed"), last ? converter::getTextTime(away) : tr("noData")}};
  std::string text;
  // The line break goes before a line and only when there is text already, so the result neither
  // begins nor ends with one.
  for (const auto& [name, value] : lines) text += (text.empty() ? "" : "\n") + caption(name, value);
  return text;
}

// Sets everything that differs between the chosen and the other panel, in both directions, so it
// can be called again after each tap. The chosen one stands 0.015 of SHK above the middle and the
// other as far below it.
void showPanel(const Widget& panel, const Value& record, bool isChosen) {
  panel["text"].setText(describe(record));
  panel["version"].setText(TEST_BUILD && record ? "Version:" + record["version"].str() : "");
  panel["label"].setText(isChosen ? tr("selected") : tr("menu.profile.loadGame"));
  for (const Key part : {Key("mark"), Key("glow"), Key("pressed")}) panel[part]->isVisible = isChosen;
  panel->y = SHK * (isChosen ? -0.015 : 0.015);
}

// Draws both panels from the one flag, so they cannot both look chosen. The note about an
// unreadable file must come last, since showPanel has just written the text for an empty record
// into the same widget.
void show(Screen& screen) {
  const Sides& sides = screen.state<Sides>();
  showPanel(screen["cloud_client"], sides.client, !sides.isServer);
  showPanel(screen["cloud_server"], sides.server, sides.isServer);
  if (!sides.client && !main::game->getUnreadableFile().empty())
    screen["cloud_client"]["text"].setText(tr("saves.unreadableHere"));
}

// Both functions get the two records, in the same order. If the chosen one returns false, the
// screens stay open and the game is not started.
void keep(const Sides& sides) {
  if (!(sides.isServer ? keepCloudSave : keepOwnSave)(sides.client, sides.server)) return;
  for (const Key id : {Key("cloud_sync"), Key("main_menu"), Key("profile_menu")}) main::interface->close(id);
  main::game->start();
}

// Choosing a side without a game only closes the screen. The version is checked for the cloud
// record alone.
void decide() {
  const Sides sides = screens().screen("cloud_sync")->state<Sides>();
  if (!(sides.isServer ? sides.server : sides.client)) return main::interface->close("cloud_sync");
  if (sides.isServer && !main::game->checkVersion(sides.server))
    return main::interface->tell(tr("warning"), tr("oldVersion"));
  // The handler holds its own copy of the state, so what is kept is what was chosen when the
  // question was asked, whatever happens to the screen meanwhile.
  main::interface->ask({.title = tr("cloud"),
                        .text = sides.isServer ? tr("confirmLoadCloud") : tr("confirmSaveCloud"),
                        .onConfirm = [sides] { keep(sides); }});
}

// The ids of the parts are those that showPanel looks up, so the two must change together. Head
// and foot are measured from the panel's middle: with a height of 0.58 SHK they lie at -0.215 and
// 0.225 SHK.
WidgetDescriptor panel(const char* id, const char* icon, const Value& caption, bool isServer) {
  const double width = SWK * 0.4, height = SHK * 0.58, head = -height / 2 + SHK * 0.075,
               foot = height / 2 - SHK * 0.065;
  // Both bars have the same size and place, so showing the yellow one is enough to cover the
  // brown.
  const auto bar = [&](Key part, const char* image) {
    return WidgetDescriptor{
        .id = part, .image = image, .width = width * 0.6, .height = SHK * 0.075, .y = foot};
  };
  return {
      .id = id,
      .button = id,
      .buttonObj =
          {{.width = width, .height = height, .color = "white", .texture = "bg_paper"},
           {.id = "glow",
            .image = "fire_light",
            .width = width,
            .height = height,
            .alpha = 0.25,
            .blendMode = "add"},
           {.image = icon, .width = SHK * 0.085, .x = -width / 2 + SHK * 0.07, .y = head},
           {.text = caption, .y = head, .color = "black", .fontSize = SHK * 0.048, .widthMax = width * 0.62},
           {.id = "mark",
            .image = "icon_checkmark",
            .width = SHK * 0.07,
            .x = width / 2 - SHK * 0.07,
            .y = head},
           {.id = "text",
            .text = "",
            .width = width * 0.9,
            .color = "black",
            .fontSize = SHK * 0.033,
            .align = "left",
            .heightMax = height * 0.5},
           {.id = "version",
            .text = "",
            .y = foot - SHK * 0.06,
            .color = {0, 0.45, 0},
            .fontSize = SHK * 0.026},
           bar("bar", "caption_brown"),
           bar("pressed", "caption_yellow"),
           {.id = "label",
            .text = "",
            .y = foot,
            .color = "beige",
            .fontSize = SHK * 0.036,
            .widthMax = width * 0.55}},
      .x = (isServer ? 1 : -1) * SWK * 0.215,
      .anchorChildren = Choice::no,
      .action =
          [isServer] {
            Screen& screen = *screens().screen("cloud_sync");
            screen.state<Sides>().isServer = isServer;
            show(screen);
          },
      .soundId = "button_interface"};
}

const ScreenModule module("main_menu/cloud_sync", [] {
  const double width = SWK * 0.9, height = SHK * 0.78, border = SHK * 0.11;
  screens().init(
      {.id = "cloud_sync",
       .layer = "ui_dialog",
       .alpha = 0.75,
       .block = true,
       .notBackClose = true,
       .stays = true,
       .obj =
           {{.width = width, .height = height + border * 0.7, .color = "white", .texture = "bg_net"},
            {.metalBorderType = 1, .width = 1.03 * width, .height = border, .y = -height / 2, .flipY = true},
            {.metalBorderType = 1, .width = 1.03 * width, .height = border, .y = height / 2},
            {.text = tr("selectSave"),
             .y = -height / 2 + SHK * 0.03,
             .color = "beige",
             .fontSize = SHK * 0.05,
             .widthMax = width * 0.8},
            panel("cloud_client", "icon_phone", tr("onDevice"), false),
            panel("cloud_server", "icon_cloud", tr("onCloud"), true),
            captionButton({.id = "cloud_sync_confirm", .text = tr("confirm"), .press = decide},
                          {.y = height / 2})},
       .takes = {"dataClient", "dataServer"},
       .close = [] { main::interface->remove("cloud_sync"); },
       .updateAfterOpen =
           [](Screen& screen, const Parameters& parameters) {
             // Only two of the three members are given, so isServer falls back to false: each
             // opening begins with the device's game chosen, even if the cloud was chosen the last
             // time.
             screen.state<Sides>() = {parameters["dataClient"], parameters["dataServer"]};
             show(screen);
           }});
});

}  // namespace
}  // namespace vastel
