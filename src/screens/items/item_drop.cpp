/*
 * Lets the player choose a number of pieces with a slider or with step buttons, then moves that
 * many between backpack and ground. The chosen number lives on the dialog as "dropCount": both
 * controls go through choose, which limits it and writes the title, and confirm reads it from
 * there. The stack and its side are remembered on opening, and countHeld asks the inventory anew
 * at each use.
 */
#include <algorithm>
#include <cmath>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"
#include "rules/items/amount.h"
#include "rules/items/inventory.h"
#include "screens/items/panels.h"

// "item_drop" {itemObj, isDrop}: how many pieces of a stack to drop, or to pick up from the ground.
namespace vastel {

using namespace panels;

namespace {

constexpr double kSteps[] = {-10000, -1000, -100, 100, 1000, 10000};

double dialogWidth() { return 0.595 * SWK; }
Screen& theDialog() { return *screens().screen("item_drop"); }

double countHeld(Screen& dialog) {
  const Key id = dialog("itemObj")["id"];
  // "isDrop" tells where the stack lies, not what is done to it: when set, the pieces are counted
  // on the ground and will be picked up.
  const double count =
      dialog("isDrop") ? main::inventory->getDropCount(id) : main::inventory->getItemCount(id);
  dialog.remember("itemCount", count);
  return count;
}

// The number is kept apart from the slider, which has only a hundred places.
void choose(Screen& dialog, double number) {
  // The upper limit is applied last, so when nothing is held the result is 0 and not 1.
  const double chosen = std::min(std::max(math2::round(number), 1.0), countHeld(dialog));
  dialog.remember("dropCount", chosen);
  dialog["title"].setText((dialog("isDrop") ? tr("buttons.pickup") : tr("buttons.drop")) +
                          getTimesText(dialog("itemObj")["id"], chosen));
}
void followSlider(Screen& dialog) {
  // With 250 pieces, place 50 gives 125 and place 2 gives 5; place 0 becomes 1 in choose.
  choose(dialog, dialog["slider"].getValue().number() / 100 * countHeld(dialog));
}

void step(const Event& event) {
  Screen& dialog = theDialog();
  const double chosen = dialog("dropCount").number();
  // From the lowest choice a step counts from zero, so +100 gives 100 and not 101.
  choose(dialog, (chosen == 1 ? 0 : chosen) + event.button()("step").number());
  // The slider follows the number after it has been limited: 100 of 250 puts it at 40. The lower
  // bound of 1 avoids a division by zero when nothing is held.
  dialog["slider"].setValue(dialog("dropCount").number() / std::max(countHeld(dialog), 1.0) * 100);
}

void showSteps(Screen& dialog, double y) {
  std::vector<double> steps;
  // Only steps smaller than the stack are offered: 100 pieces give none, 101 give -100 and +100.
  std::copy_if(std::begin(kSteps), std::end(kSteps), std::back_inserter(steps),
               [&](double by) { return std::abs(by) < countHeld(dialog); });
  const double apart = 0.15 * dialogWidth();
  // The row is centred for any number of buttons: two stand at -0.075 and 0.075 of the dialog's
  // width.
  double x = -apart * (static_cast<double>(steps.size()) - 1) / 2;
  // Buttons are kept by id between calls; those not taken this time are removed at the end.
  KeptWidgets buttons(dialog.group, "stepTable");
  for (const double by : steps) {
    const Key id("step" + converter::numberToSign(by));
    const Widget button = buttons.take(id, [&] {
      return main::button->create({.id = id,
                                   .templateId = "item_drop_mult",
                                   .parent = dialog.group,
                                   .data = Value::record({{"step", by}})});
    });
    button.setText((by < 0 ? "-" : "+") + getAmountText(dialog("itemObj")["id"], std::abs(by), HUGE_VAL));
    button.position({.x = std::exchange(x, x + apart), .y = y});
  }
  buttons.removeRest();
}

void show(Screen& dialog, const Parameters& parameters) {
  // A call without an item keeps the stack and side from before.
  if (parameters["itemObj"])
    for (const Key field : {Key("itemObj"), Key("isDrop")}) dialog.remember(field, parameters[field]);
  // Above 100 pieces there is at least one pair of steps, and the dialog grows to make room for
  // their row.
  const double height = (countHeld(dialog) > 100 ? 0.53 : 0.44) * SHK, top = -height / 2;
  fitDialog(dialog, height);
  dialog["title"].position({.y = top + 0.07 * SHK});
  dialog["hint"].position({.y = top + 0.155 * SHK});
  dialog["slider"].position({.y = top + 0.26 * SHK});
  for (const Key button : {Key("buttonClose"), Key("ok")})
    dialog[button].position({.y = height / 2 - 0.04 * SHK});
  showSteps(dialog, top + 0.36 * SHK);
  // The number is taken from where the slider stands, which at its initial 50 means half of the
  // stack.
  followSlider(dialog);
}

void confirm() {
  Screen& dialog = theDialog();
  // All that the move needs is read before the dialog is closed.
  const Value item = dialog("itemObj");
  if (!item) return;
  const bool isDrop = static_cast<bool>(dialog("isDrop"));
  const double chosen = dialog("dropCount").number();
  main::interface->close("item_drop");
  moveItem(item, chosen, isDrop, isDrop ? Key("take_all") : Key("drop_all"));
  updateStacks();
}

const ScreenModule module("inventory/item_drop", [] {
  const double width = dialogWidth();
  main::button->initTemplate(
      {.id = "item_drop", .obj = metalButton("", 0.28 * width), .soundId = "button_menu"});
  main::button->initTemplate(
      {.id = "item_drop_mult", .notGlobal = true, .obj = metalButton("", 0.142 * width), .action = step});
  main::button->init({.id = "item_drop_cancel",
                      .templateId = "item_drop",
                      .obj = {{.id = "text", .text = tr("buttons.cancel")}},
                      .action = [] { main::interface->close("item_drop"); }});
  main::button->init({.id = "item_drop_ok",
                      .templateId = "item_drop",
                      .obj = metalButton(tr("buttons.ok"), 0.28 * width, true),
                      .action = confirm});
  screens().init(netDialog("item_drop", width,
                           {{.id = "title", .text = "", .fontSize = 0.052 * SHK, .widthMax = 0.9 * width},
                            {.id = "hint",
                             .text = tr("itemAdviceDoubleTap"),
                             .width = 0.88 * width,
                             .alpha = 0.75,
                             .fontSize = 0.03 * SHK,
                             .align = "center"},
                            {.id = "slider",
                             .slider = true,
                             .width = 0.88 * width,
                             .value = 50,
                             .action = [] { followSlider(theDialog()); }},
                            {.id = "buttonClose", .button = "item_drop_cancel", .x = -0.25 * width},
                            {.id = "ok", .button = "item_drop_ok", .x = 0.25 * width}},
                           {"itemObj", "isDrop"}, show));
});

}  // namespace

}  // namespace vastel
