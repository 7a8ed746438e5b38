/*
 * Builds the fishing screen and the two dialogs that pick its rod and bait. The current attempt
 * lives in the cache under "fishing", and the widgets are redrawn from there. Pressing a slot
 * opens a dialog with a callback; the picked item goes through that callback to main::fishing
 * together with the other half of the tackle. The start button checks the tackle before it begins
 * an attempt, and two named animations redraw the screen when the attempt begins and ends. Closing
 * the screen also closes the dialogs and stops the fishing.
 */
#include <algorithm>
#include <cmath>

#include "base/converter.h"
#include "base/text.h"
#include "rules/explore/wild/finds.h"
#include "rules/explore/wild/fishing.h"
#include "rules/items/inventory.h"
#include "rules/land/weather.h"
#include "screens/animation/animation.h"
#include "screens/common/icons.h"
#include "screens/explore/wild/outdoors.h"
#include "screens/items/panels.h"
#include "services/storage/cache.h"

// "fishing" with its two animations, and "fishing_rod" and "fishing_bait" {action}, which choose the tackle.
namespace vastel {

using namespace outdoors;

namespace {

constexpr int kColumns = 4;

// Read anew on each call, so a caller sees the attempt as it is now and not as it was when the
// screen opened.
Value theAttempt() { return main::cache->get("fishing"); }
Tackle theTackle() { return {theAttempt()["obj"], theAttempt()["baitObj"]}; }
double slotWidth() { return 0.14 * SHK; }

// With how many there are; a rod also with its wear.
void addTackleIcon(const Widget& parent, const Value& item, bool isRod, bool showsOne) {
  // Rods and baits are counted by different inventory calls.
  const double count =
      isRod ? main::inventory->getItemCount(item["id"]) : main::inventory->getItemCountAll(item["id"]);
  const Widget icon = createItemIcon({.parent = parent,
                                      .obj = item,
                                      .width = slotWidth(),
                                      .notAction = true,
                                      .text = count > 1 || showsOne ? converter::getQuantityK(count) : ""});
  // Remembered so that showSlot can remove this icon before it adds the next.
  parent.remember("icon", icon.asValue());
  if (!isRod) return;
  WidgetDescriptor bar = panels::durabilityBar(slotWidth());
  bar.parent = icon;
  // What is left after wear, rounded up: a wear of 99.6 leaves 0.4 and shows as 1, so the bar
  // reaches zero only when the rod is wholly worn.
  obj::create(bar).setValue(std::ceil(100 - main::inventory->getItemDepreciation(item["id"]).number()));
}

void showSlot(const Widget& slot, const Value& item, bool isRod) {
  Widget(slot("icon")).remove();
  // The dots stand for an empty slot and give way as soon as there is an item.
  slot["dots"]->isVisible = !item;
  if (item) addTackleIcon(slot, item, isRod, !isRod);
}

void showClock(Screen& screen) {
  showTime(screen, theAttempt()["timeLeft"].number(), theAttempt()["timeAll"].number());
}

void update(Screen& screen) {
  // An update can come when the cache holds no attempt, and there is then nothing to draw from.
  if (!theAttempt()) return;
  showPicture(screen,
              main::weather->checkWinter() ? "image/biome_scene/ice_fishing.png" : "image/biome_scene/3.png");
  screen["title"].setText(theAttempt()["name"]);
  showText(screen, theAttempt()["text"]);
  showSlot(screen["rod"], theTackle().obj, true);
  showSlot(screen["bait"], theTackle().baitObj, false);
  // While an attempt runs the start button stays pressed in.
  screen["start"].setPress(static_cast<bool>(theAttempt()["isRun"]));
  showClock(screen);
}

// An attempt that has only begun has no catch, and so clears the last one away.
void showAttempt(const Parameters& parameters) {
  Screen* screen = screens().screen("fishing");
  const Value& attempt = parameters["fishingInfo"];
  if (!screen || !attempt) return;
  update(*screen);
  // The text that came with the animation replaces the cached one that update has just written, so
  // it has to come second.
  showText(*screen, attempt["text"]);
  fadeIn((*screen)["text"], 400);
  showFinds(*screen, attempt["lootList"], 0.12 * SHK, 200);
}
const NamedAnimation begun("fishing_start", {"fishingInfo"}, showAttempt),
    ended("fishing_complete", {"fishingInfo"}, showAttempt);

// Refused tackle leads to a warning. A press during a running attempt does nothing, so it cannot
// start a second one.
void start() {
  if (const Access access = main::fishing->checkStart(theTackle()); !access)
    main::animation->warn(access.reason);
  else if (!theAttempt()["isRun"])
    main::fishing->start(theTackle());
}

// A running attempt holds the screen open against the close button.
void leave() {
  if (!theAttempt()["isRun"]) screens().close("fishing");
}

// What the choice names takes the place of what was chosen before.
Value retackle(bool isRod) {
  // The other half of the tackle is read when the choice is made, not when the dialog opens, so a
  // change in between is kept.
  return callback([isRod](const Value& chosen) {
    main::fishing->open({isRod ? chosen : theTackle().obj, isRod ? theTackle().baitObj : chosen});
  });
}

WidgetList slotParts() {
  return {{.id = "bg", .image = "slot_bg_rare", .width = slotWidth(), .tap = true},
          {.id = "dots", .image = "icon_dots", .width = 0.5 * slotWidth(), .color = "beige"}};
}

// --- The choice of a rod or a bait ---

struct TackleChoice {
  Key id, closeButton, buttonTemplate;
  bool isRod;
  int rows;
};
// The last number is the rows of cells: one row of four for rods, two rows for up to eight baits.
constexpr TackleChoice kRods{"fishing_rod", "fishing_rod_close", "rod_type", true, 1};
constexpr TackleChoice kBaits{"fishing_bait", "fishing_bait_close", "bait_type", false, 2};

double rowHeight() { return 0.21 * SHK; }
// The fixed 0.25 SHK leaves room for the title and the close button: rods get 0.46 SHK in all,
// baits 0.67.
double choiceHeight(const TackleChoice& choice) { return 0.25 * SHK + choice.rows * rowHeight(); }

// Adds widgets and removes none, so it counts on a screen that holds nothing from an earlier
// opening.
void listTackle(Screen& screen, const TackleChoice& choice, const Value& action) {
  const std::vector<Value> held = choice.isRod ? main::fishing->getRodList() : main::fishing->getBaitList();
  // With nothing to choose, advice takes the place of the cells and the loop below has no turns.
  if (held.empty())
    obj::create({.parent = screen.group,
                 .text = main::fishing->getAdvice(choice.isRod),
                 .width = 0.8 * paperWidth(),
                 .color = "black",
                 .fontSize = 0.036 * SHK,
                 .align = "center",
                 .heightMax = rowHeight()});
  // Items beyond the last cell get no button, since the paper's height is fixed by the number of
  // rows.
  for (int at = 0; at < std::min<int>(std::ssize(held), kColumns * choice.rows); ++at) {
    const Value item = held[at];
    const Widget button = main::button->create({.id = item["id"],
                                                .templateId = choice.buttonTemplate,
                                                .parent = screen.group,
                                                .action = [choice, action, item] {
                                                  // The choice is handed on before the dialog closes.
                                                  // The handler keeps its own copies, because it runs
                                                  // long after this call has returned.
                                                  call(action, item);
                                                  screens().close(choice.id);
                                                }});
    // Columns lie evenly about the centre: 0 to 3 become -1.5, -0.5, 0.5 and 1.5 steps. Item 5,
    // counted from 0, falls in column 1 of row 1.
    button->x = (at % kColumns - (kColumns - 1) / 2.0) * 0.21 * SHK;
    button->y = -choiceHeight(choice) / 2 + 0.205 * SHK + at / kColumns * rowHeight();
    addTackleIcon(button, item, choice.isRod, true);
    // An item without a fishCounter counts as 1 before the bonus is added.
    const int most = wild::withFindBonus("fresh_fish", item["fishCounter"].number(1));
    if (!choice.isRod) button["label"].setText(tr("upTo") + " " + std::to_string(most) + " " + tr("fishes"));
  }
}

void defineChoice(const TackleChoice& choice, const std::string& title, const char* sound) {
  const double height = choiceHeight(choice);
  WidgetList parts = slotParts();
  // Replaces the last part of slotParts, the dots, with a label. The order in slotParts therefore
  // matters: with the background last, the cell would lose it instead.
  parts.back() = {.id = "label",
                  .text = "",
                  .y = 0.095 * SHK,
                  .color = "black",
                  .fontSize = 0.03 * SHK,
                  .widthMax = 0.2 * SHK};
  main::button->initTemplate(
      {.id = choice.buttonTemplate, .notGlobal = true, .obj = parts, .soundId = sound});
  main::button->init({.id = choice.closeButton,
                      .obj = caption(tr("buttons.close"), 0.3 * SHK),
                      .action = [choice] { screens().close(choice.id); },
                      .soundId = "button_menu"});
  screens().init({.id = choice.id,
                  .width = 1.5 * SW,
                  .alpha = 0.6,
                  .block = true,
                  .closeBg = true,
                  .obj = {{.id = "paper", .width = paperWidth(), .height = height, .block = true},
                          {.id = "title",
                           .text = title,
                           .y = 0.07 * SHK - height / 2,
                           .color = "black",
                           .fontSize = 0.046 * SHK},
                          {.id = "buttonClose", .button = choice.closeButton, .y = height / 2 - 0.075 * SHK}},
                  .takes = {"action"},
                  .create = [](Screen& screen) { obj::addLeatherBorder(screen["paper"]); },
                  .close = forgetScreen,
                  .updateAfterOpen =
                      [choice](Screen& screen, const Parameters& parameters) {
                        listTackle(screen, choice, parameters["action"]);
                      }});
}

const ScreenModule module("explore/fishing", [] {
  defineChoice(kRods, tr("fishingRodAdvice"), "put_on");
  defineChoice(kBaits, tr("fishingBaitAdvice"), "button_click");
  // The slot's button and the dialog it opens share one id; they are registered separately, as a
  // button and as a screen.
  for (const TackleChoice& choice : {kRods, kBaits})
    main::button->init({.id = choice.id,
                        .obj = slotParts(),
                        .action =
                            [choice] {
                              screens().open(choice.id, Value::record({{"action", retackle(choice.isRod)}}));
                            },
                        .soundId = "button_interface"});
  main::button->init({.id = "fishing_start",
                      .obj = caption(tr("fishing"), 0.42 * textWidth(), true),
                      .action = start,
                      .soundId = "button_menu"});
  main::button->init(
      {.id = "fishing_close", .obj = panels::crossButton(), .action = leave, .soundId = "button_menu"});

  const double y = paperHeight() / 2 - 0.115 * SHK;
  WidgetDescriptor line = panels::divider("lineBottom", textWidth());
  // The divider lies 0.095 SHK above the centre of the bottom row, which holds the two slots and
  // the start button.
  line.left = textLeft(), line.y = y - 0.095 * SHK;
  ScreenDefinition screen =
      define("fishing", "fishing_close",
             {line,
              {.id = "rod", .button = kRods.id, .y = y, .left = textLeft()},
              {.id = "bait", .button = kBaits.id, .y = y, .left = textLeft() + 1.15 * slotWidth()},
              {.id = "start", .button = "fishing_start", .y = y, .right = textRight()}},
             leave);
  screen.update = update;
  screen.updateAfterOpen = update;
  screen.updateBeforeClose = [] {
    // The dialogs go first: a choice left open could still call main::fishing->open after the stop
    // below.
    for (const Key id : {Key("chat_search"), kRods.id, kBaits.id}) screens().close(id);
    main::fishing->stop();
  };
  // A tick redraws the clock alone and leaves the picture, text and slots as they are.
  screen.updateTick = showClock;
  screens().init(std::move(screen));
});

}  // namespace

}  // namespace vastel
