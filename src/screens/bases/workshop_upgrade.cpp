/*
 * Fills the dialog for the next workshop level, or for laboratory research, from the event and the
 * workshop it is opened with. Once opened, open draws the needed items, the title part and the
 * price badge, and remembers the workshop's id in the dialog. A tap on the upgrade button leads to
 * confirm, which finds the workshop again through that id, so the id has to be stored before the
 * button can work. Being short of items or money turns a number red here, while the decision to go
 * ahead rests with checkUpgrade.
 */
#include <algorithm>

#include "base/converter.h"
#include "base/text.h"
#include "rules/items/inventory.h"
#include "screens/bases/work_room.h"
#include "screens/common/icons.h"
#include "screens/items/panels.h"

// "npc_workshop_upgrade" {eventObj, workshopObj}: what the next level costs, against what the survivor has.
namespace vastel {

using namespace base_frame;
using namespace work_room;

namespace {

constexpr int kMostNeeds = 6;

// Counts below 10,000 are written in full, so 9999 stays "9999"; from 10,000 on the converter
// writes them, which keeps "held/wanted" narrow enough for its column.
std::string countText(double count) {
  return count < 10'000 ? Value(count).str() : converter::getQuantityK(count);
}

void updateNeed(const Screen& dialog, const Value& need) {
  const int count = std::min(need.length(), kMostNeeds);
  const double side = 0.13 * SHK, step = 0.155 * SHK;
  // Counts from 1 because the lists in a Value do; need[at] holds the item's id and then the
  // amount, which is 1 if not given.
  for (int at = 1; at <= count; ++at) {
    // Centres the row on x = 0 whatever its length: two needs stand at -0.5 and +0.5 steps, three
    // at -1, 0 and +1, and six reach 2.5 steps (0.3875 SHK) to either side, still within the
    // panel's half width of 0.51 SHK.
    const double x = (at - (count + 1) / 2.0) * step, wanted = need[at][2].number(1);
    const double held = main::inventory->getItemTagCount({.id = need[at][1], .isAll = true});
    createItemIcon({.parent = dialog.group, .id = need[at][1], .width = side, .x = x, .y = -0.05 * SHK});
    obj::create({.id = Key("need" + std::to_string(at)),
                 .parent = dialog.group,
                 .text = countText(held) + "/" + countText(wanted),
                 .x = x,
                 .y = 0.04 * SHK,
                 .color = held < wanted ? Paint("trader_red") : Paint("black"),
                 .fontSize = 0.03 * SHK,
                 .widthMax = 0.95 * step});
  }
}

void showTitle(const Screen& dialog, const Workshop& workshop) {
  // A laboratory has its own caption and badge and leaves early, so its title stays empty and no
  // row of levels is made.
  if (workshop.record["isLaboratory"]) {
    dialog["confirm"].setText(tr("research"));
    showBadge(createBadge(dialog.group, {"research", "icon_lab", 0.18 * SHK, 0, -0.19 * SHK}),
              getResearchText(workshop), "trader_light_green");
    return;
  }
  const int next = workshop.getLevel() + 1;
  dialog["title"].setText(getLevelText(next));
  const Widget row = createLevelRow(dialog.group, workshop, 0.44 * SHK);
  row->y = -0.158 * SHK;
  // At level 2 the next is 3: segments 1 and 2 turn beige as reached, and segment 3 turns green as
  // the one to be bought.
  for (int level = 1; level <= next; ++level)
    row[segmentOf(level)].setFillColor(level < next ? Paint("beige") : Paint("trader_light_green"));
}

void open(Screen& dialog, const Parameters& parameters) {
  const Value& event = parameters["eventObj"];
  // The remembered id also marks the dialog as filled: a second call would otherwise create the
  // icons, texts and badges again on top of the first ones.
  if (!event || dialog("workshopId")) return;
  const Workshop workshop(parameters["workshopObj"]["id"]);
  dialog.remember("workshopId", workshop.id());
  updateNeed(dialog, event["need"]);
  showTitle(dialog, workshop);
  // The first entry of needCurrency is the price: [1] is the currency, which picks the icon, and
  // [2] is the amount.
  const Value& price = event["needCurrency"][1];
  showBadge(createBadge(dialog.group, {"price", getCurrencyIcon(price[1]), 0.2 * SHK, 0, 0.108 * SHK}),
            price[2],
            workshop.getBalance() < price[2].number() ? Key("trader_red") : Key("trader_light_green"));
}

// Reads the id from the dialog, so it has to run while the dialog is still open. The check is made
// again at the tap, and the two workshop screens are updated after the upgrade so that they draw
// the new state.
void confirm() {
  Workshop workshop((*screens().screen("npc_workshop_upgrade"))("workshopId"));
  if (!isGranted(workshop.checkUpgrade())) return;
  workshop.ubgrade();
  main::interface->close("npc_workshop_upgrade");
  main::interface->update("npc_workshop");
  main::interface->update("npc_workshop_lab");
}

const ScreenModule module("bases/workshop_upgrade", [] {
  const double button = 0.32 * SHK;
  main::button->init(
      {.id = "nwu_upgrade", .obj = panels::metalButton(tr("ubgrade"), button, true), .action = confirm});
  main::button->init({.id = "nwu_cancel",
                      .obj = panels::metalButton(tr("buttons.cancel"), button),
                      .action = [] { main::interface->close("npc_workshop_upgrade"); },
                      .soundId = "button_menu"});
  screens().init(
      {.id = "npc_workshop_upgrade",
       .layer = "ui_craft",
       .alpha = 0.5,
       .block = true,
       .obj = {{.id = "panel", .width = 1.02 * SHK, .height = 0.54 * SHK},
               {.id = "title", .text = "", .y = -0.208 * SHK, .color = "black", .fontSize = 0.042 * SHK},
               {.id = "buttonClose", .button = "nwu_cancel", .x = -0.18 * SHK, .y = 0.195 * SHK},
               {.id = "confirm", .button = "nwu_upgrade", .x = 0.18 * SHK, .y = 0.195 * SHK}},
       .takes = {"eventObj", "workshopObj"},
       .create = [](Screen& dialog) { obj::addLeatherBorder(dialog["panel"]); },
       .close = forgetScreen,
       .updateAfterOpen = open});
});

}  // namespace

}  // namespace vastel
