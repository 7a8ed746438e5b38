/*
 * Builds four dialogs for gathering: three that work by a method, described by one table, and one
 * that pays for water with energy. defineDialog gives them the same slider, cancel and confirm
 * buttons. In a method dialog the slider and the arrows change a Chosen record kept in the
 * screen's state, and show works out a plan from it and writes it into the widgets. The water
 * dialog remembers only an id and reads the slider whenever it needs a plan. On confirmation both
 * close and hand the planned work to main::craftMaster.
 */
#include <algorithm>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/craft/craft_master.h"
#include "rules/explore/wild/gather_resource.h"
#include "rules/items/amount.h"
#include "rules/items/itemlist.h"
#include "screens/common/icons.h"
#include "screens/items/panels.h"
#include "services/storage/cache.h"

// "gather_wood", "gather_ice" and "gather_water2": with what to gather, and how much. "gather_water"
// {water_id}: how much water to pay for with energy.
namespace vastel {

using namespace panels;

namespace {

double dialogWidth() { return 0.58 * SWK; }
double slotWidth() { return 0.16 * SHK; }
// The dialog has two columns with their centres this far left and right of the middle: the tool on
// the left, what it gives on the right.
double sideX() { return 0.24 * dialogWidth(); }
double slotY() { return -0.115 * SHK; }
double costY() { return 0.105 * SHK; }

// Size is a share of SHK, and the width limit of 0.42 of the dialog keeps a text within its own
// column.
WidgetDescriptor label(Key id, const Value& text, double x, double y, double size = 0.034) {
  return {.id = id, .text = text, .x = x, .y = y, .fontSize = size * SHK, .widthMax = 0.42 * dialogWidth()};
}
WidgetDescriptor sign(Key id, const char* image, double x) {
  return {.id = id, .image = image, .width = 0.045 * SHK, .x = x, .y = costY()};
}

// Shows an item in a group, in place of the one that was there.
void showItem(const Widget& slot, const Value& item, bool isTappable) {
  // Drawing runs on each move of the slider, so an icon that already shows the right item is kept.
  if (slot("itemId") == item["id"]) return;
  Widget(slot("icon")).remove();
  // Stored even for an empty item. Otherwise, going from a tool to bare hands and back to that
  // tool would find the old id still here, and the icon would stay missing.
  slot.remember("itemId", item["id"]);
  if (!item) return;
  const Widget icon =
      createItemIcon({.parent = slot, .obj = item, .width = slotWidth(), .notAction = !isTappable});
  slot.remember("icon", icon.asValue());
}

// The slider's percentage, but at least 1, so that its far left end still asks for something.
double getShare(Screen& dialog) { return std::max(dialog["slider"].getValue().number(), 1.0); }

// The dialog with its slider and two buttons, whose ids begin with a stem.
ScreenDefinition defineDialog(Key id, const std::string& stem, WidgetList content, void (*refresh)(Screen&),
                              void (*confirm)(Screen&)) {
  const double width = dialogWidth(), height = 0.66 * SHK, y = height / 2 - 0.04 * SHK;
  // Turns a function of the screen into a button action. The screen is looked up at each press,
  // because the buttons are registered before any dialog is open.
  const auto with = [id](void (*act)(Screen&)) { return [id, act] { act(*screens().screen(id)); }; };
  // The stem keeps the template and button ids of one dialog apart from those of the others.
  main::button->initTemplate(
      {.id = stem + "_button", .obj = metalButton("", 0.28 * width), .soundId = "button_menu"});
  main::button->init({.id = stem + "_cancel",
                      .templateId = stem + "_button",
                      .obj = {{.id = "text", .text = tr("buttons.cancel")}},
                      .action = [id] { screens().close(id); }});
  main::button->init({.id = stem + "_confirm",
                      .templateId = stem + "_button",
                      .obj = metalButton(tr("buttons.ok"), 0.28 * width, true),
                      .action = with(confirm)});
  content.push_back(
      {.id = "slider", .slider = true, .width = 0.86 * width, .y = 0.185 * SHK, .action = with(refresh)});
  content.push_back({.id = "buttonClose", .button = stem + "_cancel", .x = -sideX(), .y = y});
  content.push_back({.id = "ok", .button = stem + "_confirm", .x = sideX(), .y = y});
  ScreenDefinition dialog = netDialog(id, width, std::move(content), {}, refresh);
  // The height is captured by value, as the creation runs after this function has returned.
  dialog.create = [height](Screen& screen) { fitDialog(screen, height); };
  return dialog;
}

// --- By a method ---

struct Gathering {
  const char* id;
  Key layer;
  // The count on opening, before it is limited by what the first method allows: 25 becomes 10 if
  // that method permits only 10.
  int firstCount;
  bool areIconsTappable;
  // A pointer to a member function, called on main::gatherResource each time the dialog opens.
  std::vector<GatherMethod> (GatherResource::*list)() const;
  // Plans take different arguments for wood, ice and water; the small functions in the table give
  // them one shape. They must capture nothing to fit this pointer type.
  GatherEventData (*plan)(const GatherMethod& method, int count);
};
// Button handlers and Chosen keep references and pointers to these entries, so the table has to
// live as long as the program.
const Gathering kGatherings[] = {{"gather_wood", "ui_craft", 3, false, &GatherResource::getWoodMethodList,
                                  [](const GatherMethod& method, int count) {
                                    return main::gatherResource->getWoodEventData(method.itemObj, count);
                                  }},
                                 {"gather_ice", "ui_top", 25, false, &GatherResource::getIceMethodList,
                                  [](const GatherMethod& method, int count) {
                                    return main::gatherResource->getIceEventData(method.itemObj, count);
                                  }},
                                 {"gather_water2", "ui_craft", 5, true, &GatherResource::getWaterMethodList,
                                  [](const GatherMethod& method, int count) {
                                    return main::gatherResource->getWaterEventData3(method.itemGive,
                                                                                    method.itemObj, count);
                                  }}};

struct Chosen {
  const Gathering* gathering = nullptr;
  std::vector<GatherMethod> methodList;
  int methodId = 0, count = 0;
  // Needs a list with at least one method and a methodId inside it.
  const GatherMethod& method() const { return methodList[methodId]; }
  // Worked out anew on each call, so it matches the method and count of that moment.
  GatherEventData plan() const { return gathering->plan(method(), count); }
};

void showCosts(Screen& dialog, const GatherEventData& data) {
  // Without a tool the work is paid for with energy, and the energy widgets show. The fuel widgets
  // share that corner and show only for a method that burns gas; a tool without gas leaves it
  // empty.
  const bool isByHand = !data.method.itemObj;
  dialog["time"].setText(converter::intToTime(data.timeAll, true));
  dialog["energy"].setText(data.energy);
  // When the plan has no fuel to use, the amount gives way to a note in red.
  dialog["fuel"].setText(data.needFuel > 0 ? getAmountText("gas", data.needFuel) : tr("havenot"));
  dialog["fuel"].setFillColor(data.needFuel > 0 ? Paint("beige") : Paint(1, 0.1, 0));
  for (const Key id : {Key("energyIcon"), Key("energy")}) dialog[id]->isVisible = isByHand;
  for (const Key id : {Key("fuelTitle"), Key("fuel")}) dialog[id]->isVisible = data.method.gas > 0;
}

void show(Screen& dialog) {
  const Chosen& chosen = dialog.state<Chosen>();
  const GatherMethod& method = chosen.method();
  const GatherEventData data = chosen.plan();
  showItem(dialog["tool"], method.itemObj, chosen.gathering->areIconsTappable);
  showItem(dialog["give"], method.itemGive, chosen.gathering->areIconsTappable);
  dialog["hand"]->isVisible = !method.itemObj;
  dialog["durability"]->isVisible = static_cast<bool>(method.itemObj);
  dialog["durability"].setValue(method.durability);
  dialog["toolName"].setText(method.name);
  dialog["speed"].setText(data.text);
  dialog["giveName"].setText(method.itemGive["name"]);
  dialog["quantity"].setText("x" + Value(data.work.runs()).str());
  // The slider is hidden when the method cannot be carried out even once.
  dialog["slider"]->isVisible = method.iterationMax >= 1;
  showCosts(dialog, data);
}

void followSlider(Screen& dialog) {
  Chosen& chosen = dialog.state<Chosen>();
  const int most = chosen.method().iterationMax;
  // Turns the percentage into a whole count: 50 of at most 40 gives 20. With at most 10, a share
  // of 1 rounds to 0 and is raised to 1; with at most 0 the count stays 0.
  chosen.count = std::max(static_cast<int>(math2::round(getShare(dialog) / 100 * most)), std::min(most, 1));
  show(dialog);
}

// Another method keeps the count, as far as it allows it.
void turnMethod(Screen& dialog, int by) {
  Chosen& chosen = dialog.state<Chosen>();
  const int methods = static_cast<int>(chosen.methodList.size());
  // Adding the number of methods keeps the index from going negative on a step back: with three
  // methods, (0 - 1 + 3) % 3 is 2, the last one. The list must not be empty, or this divides by
  // zero.
  chosen.methodId = (chosen.methodId + by + methods) % methods;
  const int most = chosen.method().iterationMax;
  // The upper limit is applied last, so a method that allows nothing gives 0 and the next one
  // lifts that to 1. A count of 25 cut to 10 stays 10 when a later method would allow more.
  chosen.count = std::min(std::max(chosen.count, 1), most);
  // Puts the handle where the count is, so 10 of 40 stands at 25, and avoids a division by zero
  // when nothing is allowed.
  dialog["slider"].setValue(most > 0 ? 100.0 * chosen.count / most : 0);
  show(dialog);
}

void gather(Screen& dialog) {
  const GatherMethod& method = dialog.state<Chosen>().method();
  // Bare hands with no run possible mean exhaustion; the dialog stays open so that another method
  // can be picked.
  if (!method.itemObj && method.iterationMax < 1) return main::animation->warn(tr("warningList.exhaustion"));
  // Copied out before the dialog closes, since the method and the plan come from the screen's own
  // state.
  const CraftOptions work = dialog.state<Chosen>().plan().work;
  dialog.close({});
  main::craftMaster->start(work);
}

WidgetDescriptor defineArrow(const Gathering& gathering, const char* name, int by) {
  const std::string id = gathering.id + std::string(name);
  main::button->init({.id = id,
                      .obj = {{.defaultFile = "brown_arrow",
                               .overFile = "brown_arrow_over",
                               .width = 0.085 * SHK,
                               .flipX = by < 0}},
                      .action = [&gathering, by] { turnMethod(*screens().screen(gathering.id), by); },
                      .soundId = "button_click"});
  // Places an arrow on either side of the tool slot. The slot's half is 0.08 SHK and the arrow's
  // 0.0425, so 0.145 leaves a small gap between them.
  return {.button = id, .x = -sideX() + by * 0.145 * SHK, .y = slotY()};
}

void defineGathering(const Gathering& gathering) {
  const double x = sideX();
  WidgetDescriptor bar = durabilityBar(slotWidth());
  // The bar brings its own offset from a slot's centre; this shifts it along with the slot into
  // the left column.
  bar.x = bar.x.value() - x, bar.y = bar.y.value() + slotY();
  ScreenDefinition dialog =
      defineDialog(gathering.id, gathering.id,
                   {label({}, caption(tr("opener")), -x, -0.235 * SHK, 0.04),
                    label({}, caption(tr("events.give")), x, -0.235 * SHK, 0.04),
                    {.image = "slot_bg_rare", .width = slotWidth(), .x = -x, .y = slotY()},
                    {.id = "hand", .image = "weapon", .width = 0.65 * slotWidth(), .x = -x, .y = slotY()},
                    {.id = "tool", .group = true, .x = -x, .y = slotY()},
                    {.id = "give", .group = true, .x = x, .y = slotY()},
                    bar,
                    defineArrow(gathering, "_instrument_previous", -1),
                    defineArrow(gathering, "_instrument_next", 1),
                    label("toolName", "", -x, 0),
                    label("speed", "", -x, 0.045 * SHK, 0.029),
                    label("giveName", "", x, 0),
                    label("quantity", "", x, 0.05 * SHK, 0.044),
                    sign({}, "icon_clock", x - 0.06 * SHK),
                    label("time", "", x + 0.025 * SHK, costY()),
                    sign("energyIcon", "energy_icon2", -x - 0.04 * SHK),
                    label("energy", "", -x + 0.025 * SHK, costY()),
                    label("fuelTitle", caption(tr("gas.name")), -x - 0.05 * SHK, costY()),
                    label("fuel", "", -x + 0.08 * SHK, costY())},
                   followSlider, gather);
  dialog.layer = gathering.layer;
  // A redraw goes through show, which leaves the count alone; followSlider would derive it from
  // the slider again.
  dialog.update = show;
  dialog.updateAfterOpen = [&gathering](Screen& screen) {
    // Each opening starts afresh, with a newly fetched list, the first method and the table's
    // count.
    screen.state<Chosen>() = {&gathering, ((*main::gatherResource).*gathering.list)(), 0,
                              gathering.firstCount};
    // A turn by 0 keeps the first method but limits the count, sets the slider and draws the
    // dialog.
    turnMethod(screen, 0);
  };
  screens().init(std::move(dialog));
}

// --- For energy ---

PaidWater planWater(Screen& dialog) {
  // Nothing is stored between calls: the plan shown and the plan carried out both come from the
  // remembered id and the slider as it stands.
  return main::gatherResource->getWaterEventData2(main::itemlist->get(dialog("water_id")), getShare(dialog));
}

void showWater(Screen& dialog) {
  const PaidWater water = planWater(dialog);
  const Widget icon = dialog["energyIcon"], cost = dialog["energy"];
  dialog["giveName"].setText(water.name);
  dialog["quantity"].setText("x" + std::to_string(water.itemQuantity));
  cost.setText(water.energy);
  // Red marks more water than the energy allows, by the same test with which drawWater refuses.
  cost.setFillColor(water.itemQuantity > water.energyWaterMax ? Paint(1, 0.1, 0) : Paint("beige"));
  // Centres the icon and the cost as a pair: with widths of 20 and 30 the icon starts at -25 and
  // the cost runs from -5 to 25. The text must be set before this, as its width depends on it.
  icon.position({.left = -(icon.getWidth() + cost.getWidth()) / 2});
  cost.position({.left = icon.getRight()});
}

void drawWater(Screen& dialog) {
  const PaidWater water = planWater(dialog);
  // The dialog stays open after the warning, so the slider can be moved to a smaller amount.
  if (water.itemQuantity > water.energyWaterMax) return main::animation->warn(tr("warningList.exhaustion"));
  dialog.close({});
  main::craftMaster->start(water.work);
}

void openWater(Screen& dialog, const Parameters& parameters) {
  // The water named by the caller comes first, then the one cached for the area, and polluted
  // water when there is neither.
  const Value& named = parameters["water_id"] ? parameters["water_id"] : main::cache->get("area", "waterId");
  dialog.remember("water_id", named ? named : Value("polluted_water"));
  showItem(dialog["give"], main::itemlist->get(dialog("water_id")), false);
  // Set before showWater, which reads the slider to work out its plan.
  dialog["slider"].setValue(10);
  showWater(dialog);
}

const ScreenModule module("explore/gather", [] {
  // Taken by reference, because defineGathering stores the entry's address in its handlers; a copy
  // made by the loop would be gone when they run.
  for (const Gathering& gathering : kGatherings) defineGathering(gathering);
  ScreenDefinition water = defineDialog("gather_water", "water_gather",
                                        {label({}, tr("events.getWater"), 0, -0.235 * SHK, 0.04),
                                         {.id = "give", .group = true, .y = slotY()},
                                         label("giveName", "", 0, 0),
                                         label("quantity", "", 0, 0.05 * SHK, 0.044),
                                         sign("energyIcon", "energy_icon2", 0),
                                         label("energy", "", 0, costY())},
                                        showWater, drawWater);
  water.layer = "ui_top";
  water.takes = {"water_id"};
  // Unlike the method dialogs, this one has no state to fill: openWater only settles the water's
  // id and the slider's start.
  water.updateAfterOpen = openWater;
  screens().init(std::move(water));
});

}  // namespace

}  // namespace vastel
