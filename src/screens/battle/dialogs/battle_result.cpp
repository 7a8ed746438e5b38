/*
 * Registers the two screens that end a battle and fills them from the data passed on opening.
 * `define` builds both from one layout, and each `Ending` brings its own wording, mood, height and
 * filling function. On opening, the data is first remembered on the screen and the filling
 * function then reads it back from there, so these two steps can't change places. The same
 * function also serves as the screen's ordinary update, and the closing button does nothing until
 * the data is there.
 */
#include <map>

#include "base/converter.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/meeting/ending.h"
#include "rules/survivor/disease.h"
#include "screens/battle/dialogs/board.h"
#include "services/sound/sound.h"

// "battle_win" and "battle_escape": what a battle has brought and cost, from its `battleData`. The survivor
// already has it all.
namespace vastel::battle {

namespace {

constexpr int kColumns = 6, kMostItems = 12;
constexpr Paint kWarning{1, 0.5, 0};

void showHarm(Screen& result, const Value& data) {
  std::string lines;
  for (const Value& trauma : data["traumaList"].items()) {
    // A trauma without a name in the table is listed by its own value instead, so no line is left
    // blank.
    const Value& name = main::disease->get(trauma, "name");
    lines += (lines.empty() ? "- " : "\n- ") + (name ? name : trauma).str();
  }
  result["traumas"].setText(lines);
  for (const Key part : {Key("traumaLine"), Key("traumaCaption"), Key("traumas")})
    result[part]->isVisible = !lines.empty();
  // This comes from the fight itself and not from the data passed in, so the fight must still be
  // there when the screen is filled.
  result["lowArmor"]->isVisible = main::battle->fight().isLowArmor;
}

// Entries of one kind share an icon, in the place and with the number of the last.
void showGains(Screen& result, const Value& entries) {
  const double side = 0.125 * SHK, step = 1.05 * side;
  // The grid of an earlier update goes first, or a second update would lay new icons over the old
  // ones.
  result.find("gains").remove();
  const Widget grid = obj::create(
      {.id = "gains", .parent = result.group, .group = true, .y = result["line"].getBottom() + 0.01 * SHK});
  // Entries past the twelfth aren't shown. Two rows of 0.13125 SHK take 0.2625 SHK, which just
  // fits the body height of 0.275 SHK that the win asks for.
  const int count = std::min(entries.length(), kMostItems);
  std::map<Key, Widget> icons;
  for (int place = 0; place < count; ++place) {
    // Entries count from 1, and so do their fields: the id is the first, the number the second.
    const Value& entry = entries[place + 1];
    // Each row is centred by its own length. With 8 entries the first row holds 6, from -2.5 to
    // 2.5 steps, and the second holds 2, at -0.5 and 0.5.
    const int row = place / kColumns, inRow = std::min(kColumns, count - row * kColumns);
    // For the ids A, B, A the first A is removed again and the second stands in the third place,
    // so the first place stays empty.
    Widget& icon = icons[entry[1]];
    icon.remove();
    icon = createRankedIcon({.parent = grid,
                             .id = entry[1],
                             .width = side,
                             .emText = converter::getQuantityK(entry[2].number()),
                             .fontSize = 0.036 * SHK,
                             .x = step * (place % kColumns + 0.5 - inRow / 2.0),
                             .y = step * (row + 0.5)});
  }
}

void updateWin(Screen& result) {
  const Value data = result("battleData");
  // An update can come before the data has been remembered; the screen then stays as it was laid
  // out.
  if (!data) return;
  showGains(result, data["itemListUI"]);
  result["text"].setText(data["itemListUI"].length() > 0 ? "" : tr("fight.nothing"));
  showHarm(result, data);
}

void updateEscape(Screen& result) {
  const Value data = result("battleData");
  if (!data) return;
  result["title"].setText(data["title"]);
  result["text"].setText(data["text"]);
  showHarm(result, data);
}

// What differs between the two.
struct Ending {
  Key id, buttonId, soundId;
  std::string title;
  Mood mood;
  double dimming;
  // The room between the upper line and the part about harm; the whole board grows with it.
  double bodyHeight;
  std::string text;  // in place of gains
  void (*update)(Screen&);
};

WidgetList contentOf(const Ending& ending, double height) {
  // For the win the height is 0.79 SHK, so the upper line lies at -0.2 and the harm part starts at
  // 0.075. The harm part keeps the same distance of 0.32 SHK from the lower edge for both endings.
  const double lineY = 0.195 * SHK - height / 2, harmY = lineY + ending.bodyHeight, width = 0.78 * SHK;
  WidgetDescriptor traumaLine = boardLine("traumaLine", harmY);
  traumaLine.notDraw = ending.text.empty();
  traumaLine.isVisible = Choice::no;
  return {{.text = caption(tr("result_battle")),
           .y = lineY - 0.035 * SHK,
           .color = "beige",
           .fontSize = 0.042 * SHK},
          boardLine("line", lineY),
          {.id = "text",
           .text = ending.text,
           .width = width,
           .y = (lineY + harmY) / 2,
           .color = "beige",
           .fontSize = 0.042 * SHK},
          traumaLine,
          {.id = "traumaCaption",
           .text = tr("geted_traumas"),
           .left = -width / 2,
           .top = harmY + 0.01 * SHK,
           .color = "beige",
           .isVisible = Choice::no,
           .fontSize = 0.035 * SHK,
           .widthMax = 0.26 * SHK},
          {.id = "traumas",
           .text = "",
           .width = 0.5 * SHK,
           .right = width / 2,
           .top = harmY + 0.01 * SHK,
           .color = kWarning,
           .fontSize = 0.035 * SHK,
           .align = "left",
           .heightMax = 0.1 * SHK},
          {.id = "lowArmor",
           .text = tr("lowArmorDurability"),
           .y = harmY + 0.135 * SHK,
           .color = kWarning,
           .isVisible = Choice::no,
           .fontSize = 0.035 * SHK,
           .widthMax = 0.9 * boardWidth()},
          {.id = "buttonClose", .button = ending.buttonId, .y = height / 2 - 0.095 * SHK}};
}

void define(const Ending& ending) {
  // The fixed 0.515 SHK is the 0.195 above the upper line and the 0.32 below the start of the harm
  // part. A change to either in the layout has to be made here too.
  const double height = 0.515 * SHK + ending.bodyHeight;
  main::button->init({.id = ending.buttonId,
                      .obj = boardButton(tr("finished"), true, 0.33 * SHK),
                      .action = [id = ending.id] {
                        if (const Screen* result = screens().screen(id); result && (*result)("battleData"))
                          close();
                      }});
  screens().init({.id = ending.id,
                  .layer = "ui_top",
                  .height = 1.2 * SH,
                  .alpha = ending.dimming,
                  .block = true,
                  .stays = true,
                  .obj = board(ending.title, ending.mood, height, contentOf(ending, height)),
                  .takes = {"battleData"},
                  .close = forgetScreen,
                  .update = ending.update,
                  .updateAfterOpen = [ending](Screen& result, const Parameters& parameters) {
                    // The lambda holds its own copy of the ending, because it runs long after the
                    // temporary given to `define` is gone.
                    main::sound->run(Value::record({{"id", ending.soundId}}));
                    result.remember("battleData", parameters["battleData"]);
                    ending.update(result);
                  }});
}

const ScreenModule module("battle/result", [] {
  define({"battle_win", "battle_win_close", "win_battle", tr("fight.win"), Mood::good, 0.75, 0.275 * SHK, "",
          updateWin});
  define({"battle_escape", "battle_escape_close", "lost_battle", tr("escape"), Mood::bad, 0.5, 0.16 * SHK,
          tr("escapeFromBattle"), updateEscape});
});

}  // namespace

}  // namespace vastel::battle
