/*
 * Shows one stack with its description, action cards and quick buttons, and keeps them in step
 * with the inventory. updatePanel is the centre: it runs after opening, on updates and on a
 * regular tick, reads the stack afresh and closes the panel when nothing is left. The button
 * handlers take the item and its side from what the panel remembers, act, and then call
 * updateStacks. Cards and buttons are kept between updates and rebuilt when the item or the button
 * width changes.
 */
#include "base/text.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "screens/items/action_card.h"
#include "screens/items/panels.h"

// "item" {itemObj, isDrop}: one stack of the backpack or of the ground, and all that can be done with it. It
// follows every change of the stack and closes when that is gone.
namespace vastel {

using namespace panels;

namespace {

double textWidth() { return 0.94 * columnWidth(); }
double headHeight() { return 0.09 * SHK; }
double footHeight() { return 0.095 * SHK; }

Screen& thePanel() { return *screens().screen("item"); }
bool isOnGround(const Screen& panel) { return static_cast<bool>(panel("isDrop")); }

Value stackOf(const Value& item, bool isDrop) {
  // Currency is looked up the same way whichever side the panel shows; other items are read from
  // the ground or the backpack.
  if (item["isCurrency"]) return main::inventory->getItemCurrency(item["id"]);
  return (isDrop ? main::inventory->getDrop(item["id"]) : main::inventory->getItem(item["id"])).info;
}

// --- Wearing ---

std::string wearCaption(const Value& item) {
  // Transport and lights are spoken of as used, other things as worn. Together with whether the
  // item is on, this gives four captions.
  const bool isUsed = item["tagTable"]["transport_tag"] || item["tagTable"]["light"];
  if (main::equipment->checkWear(item["id"])) return isUsed ? tr("buttons.notWear") : tr("takeoff");
  return isUsed ? tr("buttons.use") : tr("buttons.wear");
}

void wear() {
  const Screen& panel = thePanel();
  const Key id = panel("itemObj")["id"];
  // A stack on the ground has to be picked up first, and if that fails nothing is put on. In the
  // backpack the first test already decides and nothing is picked up.
  if (!isOnGround(panel) || main::inventory->pickUpItem({.id = id})) toggleWear(id);
  updateStacks();
}

// --- Quick actions ---

void runQuickAction(const Event& event) {
  const Screen& panel = thePanel();
  // showQuickActions gives each button its action as id, so one handler serves them all. What is
  // not named below moves the stack: a single piece at once, more by way of the panel that asks
  // how many.
  const Key action = event.button().id();
  const Value item = panel("itemObj");
  const bool isDrop = isOnGround(panel);
  if (action == Key("item_favorite"))
    main::interface->open("item_favorite", Value::record({{"itemObj", item}}));
  else if (action == Key("item_talk"))
    main::randomEvent->run({.id = item["npc"]});
  else if (action == Key("item_read"))
    main::craft->readNote(item);
  else if (Inventory::getInfoQuantity(stackOf(item, isDrop)) == 1)
    moveItem(item, 1, isDrop, isDrop ? Key("take_1") : Key("drop_1"));
  else
    main::interface->open("item_drop", Value::record({{"itemObj", item}, {"isDrop", isDrop}}));
  updateStacks();
}

void showQuickActions(Screen& panel, const Value& item) {
  const std::vector<Key> actions =
      main::itemlist->getCraftHotList({.obj = item, .isDrop = isOnGround(panel)});
  const double count = static_cast<double>(actions.size());
  // One or two buttons stand 0.52 of the column apart; from three on they share 0.9 of it, so
  // three stand 0.3 apart and four 0.225.
  const double step = (count > 2 ? 0.9 / count : 0.52) * columnWidth();
  // The cap holds for one or two buttons: 0.97 * 0.52 is about 0.5, so they get 0.38. Three get
  // 0.291 of the column.
  const double width = std::min(0.97 * step, 0.38 * columnWidth());
  // The width goes into a button when it is made, so another width means removing them all before
  // the new ones are taken.
  if (panel("buttonWidth") != Value(width)) KeptWidgets(panel.group, "buttonTable").removeRest();
  panel.remember("buttonWidth", width);

  KeptWidgets buttons(panel.group, "buttonTable");
  // Centres the row: three buttons with a step of 0.3 stand at -0.3, 0 and 0.3 of the column.
  double x = -step * (count - 1) / 2;
  for (const Key action : actions) {
    const Widget button = buttons.take(action, [&] {
      return main::button->create({.id = action,
                                   .templateId = "item_hot_button",
                                   .parent = panel.group,
                                   .obj = metalButton("", width, action == Key("item_pickup"))});
    });
    button.setText(main::craft->getEventName({.id = item["id"], .eventName = action}));
    button.position({.x = std::exchange(x, x + step), .y = regionHeight() / 2 - 0.056 * SHK});
  }
  buttons.removeRest();
}

// --- The panel ---

void showActions(Screen& panel, const Value& item, const Value& stack) {
  const ScrollWidget content(panel["cont"]);
  const bool isDrop = isOnGround(panel);
  KeptWidgets parts(panel.group, "panelTable");
  // Left out for a stack on the ground while the same item is worn: wear() would pick the stack up
  // and then toggle the one already on.
  if (item["tagTable"]["wear"] && !(isDrop && main::equipment->checkWear(item["id"]))) {
    const Widget button =
        parts.take("item_wear", [&] { return main::button->create({.id = "item_wear", .parent = content}); });
    // Set on each update, since a kept button would otherwise show the old caption after the item
    // is put on or taken off.
    button.setText(wearCaption(item));
    button.remember("staysInSight", true);
  }
  for (const Key event : main::itemlist->getCraftList({.obj = item, .info = stack}))
    updateActionCard(parts.take(event, [&] { return createActionCard(content, item, event); }), isDrop);
  parts.removeRest();
}

void updatePanel(Screen& panel) {
  const Value item = panel("itemObj"), stack = stackOf(item, isOnGround(panel));
  // Comes before any drawing, so a stack that has been used up or moved away closes the panel
  // instead of leaving an empty one.
  if (Inventory::getInfoQuantity(stack) <= 0) return panel.close({});
  const ScrollWidget content(panel["cont"]);
  const bool isOther = item != panel("itemObjOld");
  // Cards are made for one item but kept by event name, so another item with the same event would
  // otherwise get the old card.
  if (isOther) KeptWidgets(panel.group, "panelTable").removeRest();
  panel.remember("itemObjOld", item);

  const Value about =
      main::itemlist->getDescription({.obj = item, .info = stack, .isDrop = isOnGround(panel)});
  panel["title"].setText(about["name"]);
  panel["text"].setText(about["text"]);
  showActions(panel, item, stack);
  showQuickActions(panel, item);
  // Needed before the heights are read below, as the cards above may have come, gone or changed.
  content.update();
  // What has shrunk must not leave the window beyond its end.
  const double lowest = std::min(content.getHeight() - content.getContentHeight(), 0.0);
  // Another item starts at the top; the same one keeps its place if it can. In a window of 500,
  // content that shrinks to 600 allows no less than -100, so a position of -250 becomes -100.
  // Content shorter than the window gives 0.
  if (isOther || content.getScrollPosY() < lowest) content.setScrollPosY(isOther ? 0 : lowest);
}

void closePanel(Screen& panel) {
  panel.show(false);
  panel.remember("itemObj", {});
  // Forgotten as well, so that opening the same item again counts as another one: its cards are
  // rebuilt and it starts at the top.
  panel.remember("itemObjOld", {});
  // Both grids lose their selection, and with it the highlight at their next refresh. Either may
  // not exist yet, hence the test.
  for (const Key id : {Key("inventory"), Key("droplist")})
    if (Screen* grid = screens().screen(id)) grid->remember("itemObj", {});
}

void defineButtons() {
  main::button->initTemplate(
      {.id = "item_hot_button", .notGlobal = true, .action = runQuickAction, .soundId = "button_interface"});
  main::button->init({.id = "item_cross",
                      .obj = crossButton(),
                      .action =
                          [] {
                            main::interface->close("item");
                            // Lets the grids redraw at once, after closePanel has cleared their
                            // selection.
                            updateStacks();
                          },
                      .soundId = "button_menu"});
  main::button->init(
      {.id = "item_wear",
       .obj = {{.defaultFile = "caption_green", .width = 0.34 * SHK, .height = 0.07 * SHK, .overColor = 0.75},
               {.text = "", .color = "black", .fontSize = 0.038 * SHK, .widthMax = 0.3 * SHK}},
       .action = wear});
}

const ScreenModule module("inventory/item", [] {
  defineButtons();
  const double width = columnWidth(), height = regionHeight(), top = -height / 2;
  // The window takes what the head, the foot and a small gap leave, together 0.2 * SHK less than
  // the region.
  const double titleY = top + 0.052 * SHK, window = height - headHeight() - footHeight() - 0.015 * SHK;
  WidgetDescriptor line = divider("line", textWidth());
  line.y = top + headHeight();
  screens().init(
      {.id = "item",
       .layer = "ui_item",
       .x = columnX(),
       .y = regionY(),
       .notBg = true,
       .obj = {{.id = "paper", .width = 1.035 * width, .height = height, .block = true},
               {.id = "cont",
                .scroll = true,
                .width = 0.95 * width,
                .height = window,
                .top = top + headHeight() + 0.004 * SHK,
                .spaceY = 0.007 * SHK,
                .arrow = Value::record({{"width", 0.05 * SHK}, {"y", window / 2 - 0.03 * SHK}})},
               {.id = "text",
                .parentId = "cont",
                .text = "",
                .width = textWidth(),
                .color = "black",
                .fontSize = 0.029 * SHK,
                .align = "left"},
               {.id = "title",
                .text = "",
                .y = titleY,
                .left = -textWidth() / 2,
                .color = "black",
                .fontSize = 0.044 * SHK,
                .widthMax = textWidth() - 0.07 * SHK},
               line,
               {.metalBorderType = 1,
                .width = 1.05 * width,
                .height = 0.06 * SHK,
                .top = top - 0.012 * SHK,
                .flipY = true},
               {.metalBorderType = 2,
                .width = 1.05 * width,
                .height = 0.135 * SHK,
                .bottom = height / 2 + 0.028 * SHK},
               {.id = "buttonClose", .button = "item_cross", .y = titleY, .right = width / 2 - 0.022 * SHK}},
       .takes = {"itemObj", "isDrop"},
       .create =
           [](Screen& panel) {
             obj::addLeatherBorder(panel["paper"]);
             // The border brings its own corners, which are taken off again here before the
             // branches are added.
             for (const Value& corner : panel["paper"]("cornerList").items()) Widget(corner).remove();
             addBranches(panel);
           },
       .close = closePanel,
       .update = updatePanel,
       .updateAfterOpen =
           [](Screen& panel, const Parameters& parameters) {
             // Both values must be stored before updatePanel runs, because it reads them from the
             // panel and not from the parameters.
             panel.remember("itemObj", parameters["itemObj"]);
             panel.remember("isDrop", static_cast<bool>(parameters["isDrop"]));
             updatePanel(panel);
           },
       .updateTick100 = updatePanel});
});

}  // namespace

}  // namespace vastel
