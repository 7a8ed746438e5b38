/*
 * Turns a slider into one of twelve fixed steps and stores the matching amount for the item under
 * "favoriteItem" of the character. On opening, show looks for the step of the stored amount and
 * sets the slider; on each move showChoice writes the amount beside the title. The amount itself
 * is not kept on the dialog: confirming works it out again from the slider.
 */
#include <algorithm>

#include "base/helpers.h"
#include "base/text.h"
#include "rules/items/amount.h"
#include "rules/survivor/character.h"
#include "screens/items/panels.h"

// "item_favorite" {itemObj}: how many pieces of an item stay in the backpack when everything is dropped.
namespace vastel {

using namespace panels;

namespace {

// After these comes one more step, which keeps all.
constexpr double kKept[] = {0, 1, 2, 5, 10, 25, 50, 100, 1000, 5000, 10000};
// Eleven numbers and the step that keeps all make 12.
constexpr int kStepCount = std::size(kKept) + 1;

Screen& theDialog() { return *screens().screen("item_favorite"); }

// Steps count from 1 to kStepCount: step 1 is 0 pieces, step 11 is 10000, and step 12 is the flag
// true instead of a number, which showChoice tells apart with isFlag.
Value keptAt(int step) { return step == kStepCount ? Value(true) : Value(kKept[step - 1]); }
int chosenStep(const Screen& dialog) {
  // Place 50 gives 12 * 50 / 100 = 6, which is 25 pieces. Places near 0 would round to step 0 and
  // are raised to 1.
  const double place = kStepCount * dialog["slider"].getValue().number() / 100;
  return std::clamp(static_cast<int>(math2::round(place)), 1, kStepCount);
}

void showChoice(Screen& dialog) {
  const Value kept = keptAt(chosenStep(dialog));
  dialog["value"].setText(kept.isFlag() ? " " + tr("receipts_cat.all")
                                        : getTimesText(dialog("itemObj")["id"], kept.number()));
  // Placed by the title's right edge, so the title's text has to be set before this is called.
  dialog["value"].position({.left = dialog["title"].getRight()});
}

void show(Screen& dialog, const Parameters& parameters) {
  const Value& item = parameters["itemObj"];
  fitDialog(dialog, 0.44 * SHK);
  if (!item) return;
  dialog.remember("itemObj", item);
  const Value& stored = main::character->get("favoriteItem", item["id"]);
  // The search runs down from the highest step and ends at step 1 if no amount matches. An item
  // with nothing stored counts as 1 piece, which is step 2; the slider then stands at 16.7, and
  // chosenStep turns that back into 2.
  int step = kStepCount;
  while (step > 1 && keptAt(step) != (stored ? stored : Value(1))) --step;
  dialog["slider"].setValue(step == 1 ? 0 : 100.0 * step / kStepCount);
  dialog["title"].setText(tr("fasten") + " " + item["name"].str());
  showChoice(dialog);
}

void store(int step) {
  if (const Value item = theDialog()("itemObj"))
    main::character->edit({"favoriteItem", item["id"]}, step == 1 ? Value() : keptAt(step));
  main::interface->close("item_favorite");
  main::interface->update("inventory");
}

const ScreenModule module("inventory/item_favorite", [] {
  const double width = 0.595 * SWK, inside = 0.88 * width;
  // Registers a button and returns its place in the dialog. "place" is -1, 0 or 1 from left to
  // right and decides more than the position: the left one gets the id "buttonClose", and the
  // right one a different look from metalButton.
  const auto button = [&](Key id, const std::string& text, int place, Handler action) {
    main::button->init({.id = id,
                        .obj = metalButton(text, 0.27 * width, place > 0),
                        .action = action,
                        .soundId = "button_menu"});
    return WidgetDescriptor{
        .id = place < 0 ? Key("buttonClose") : id, .button = id, .x = 0.3 * width * place, .y = 0.18 * SHK};
  };
  screens().init(
      netDialog("item_favorite", width,
                {{.id = "title",
                  .text = "",
                  .y = -0.15 * SHK,
                  .left = -inside / 2,
                  .fontSize = 0.048 * SHK,
                  .widthMax = 0.78 * inside},
                 {.id = "value", .text = "", .y = -0.15 * SHK, .color = "orange", .fontSize = 0.048 * SHK},
                 {.text = tr("chooseFavoriteItem"),
                  .width = inside,
                  .y = -0.065 * SHK,
                  .alpha = 0.75,
                  .fontSize = 0.03 * SHK,
                  .align = "left"},
                 {.id = "slider",
                  .slider = true,
                  .width = inside,
                  .y = 0.04 * SHK,
                  .action = [] { showChoice(theDialog()); }},
                 button("item_favorite_cancel", tr("buttons.cancel"), -1,
                        [] { main::interface->close("item_favorite"); }),
                 button("item_favorite_clear", tr("buttons.notWear"), 0, [] { store(1); }),
                 button("item_favorite_ok", tr("buttons.ok"), 1, [] { store(chosenStep(theDialog())); })},
                {"itemObj"}, show));
});

}  // namespace

}  // namespace vastel
