/*
 * Draws the survivor with his worn things, level, resistances and weight, and lets him put things
 * on or take them off. The widgets are made once on creation; updateScreen then fills them from
 * the rules each time. Costly parts, such as icons and the figure, are rebuilt only when isNew
 * finds that what they show has changed. The order within an update matters: the ally stands
 * inside the figure, and the light depends on the land chosen just before.
 */
#include <algorithm>
#include <cmath>

#include "base/converter.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/allies/ally.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/land/weather.h"
#include "rules/level/level.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "screens/common/icons.h"
#include "screens/items/panels.h"
#include "services/storage/cache.h"

// "equipment" {openSlot}: the survivor as he stands in the land, between the five things that he wears.
namespace vastel {

using namespace panels;

namespace {

// "slot" is the key under which the equipment keeps the thing, "tag" the one by which fitting
// things are sought in the backpack; for "transport" the two differ. "side" is -1 for the left
// column and 1 for the right.
struct Place {
  Key slot, tag;
  int side;
  double row;  // from the middle
};
// Two slots on the left at half rows and three on the right at whole rows, so both columns are
// centred on the same height.
constexpr Place kPlaces[] = {{"breath", "breath", -1, -0.5},
                             {"armor", "armor", -1, 0.5},
                             {"transport", "transport_tag", 1, -1},
                             {"backpack", "backpack", 1, 0},
                             {"light", "light", 1, 1}};

double slotSide() { return 0.135 * SHK; }
double headHeight() { return 0.105 * SHK; }
double footHeight() { return 0.08 * SHK; }
// Heights are measured from the middle of the region and grow downwards. The feet stand a little
// above the lower band.
double feetY() { return regionHeight() / 2 - footHeight() - 0.015 * SHK; }
// What is left between the two bands: with the feet at feetY, a figure of size 1 ends 0.01 of SHK
// below the upper band.
double figureHeight() { return regionHeight() - headHeight() - footHeight() - 0.025 * SHK; }

// Whether a part shows something else than before; remembers what it shows from now on.
bool isNew(const Widget& part, const Value& shown) {
  // The new value is remembered at once, so a caller that gets true has to finish its redrawing:
  // the next call with the same value returns false.
  if (part("shown") == shown) return false;
  part.remember("shown", shown);
  return true;
}

// --- Slots ---

void tellOfSlot(const Widget& button) {
  // An empty slot has nothing to tell, so a tap on it opens no window.
  if (const Value item = main::equipment->getObj(button("slotId")))
    main::interface->open(
        "item_obj_info",
        Value::record(
            {{"itemObj", item}, {"target", button.asValue()}, {"isRepair", true}, {"notInfo", false}}));
}

// What is worn there, else what was worn last, else the first thing that fits.
Key itemFor(const Widget& button) {
  // A thing already worn comes first, which makes toggleSlot take it off instead of putting on
  // another.
  const Key slot = button("slotId"), worn = main::equipment->getSlot(slot);
  if (!worn.isNone()) return worn;
  const Key last = main::character->get("equip", slot, "oldId");
  if (main::inventory->getItemCount(last) > 0) return last;
  // The tag alone is not enough: a thing must also be marked "wear" in its tag table. The first
  // such thing in the list's order wins.
  for (const TagMatch& held :
       main::inventory->getItemTagList({.id = button("tag"), .isAll = true, .onlyInventory = true}).list)
    if (main::itemlist->get(held.id, "tagTable", "wear")) return held.id;
  return {};
}

void toggleSlot(const Event& event) {
  // The window may describe the very thing that is about to be put on or taken off.
  main::interface->close("item_obj_info");
  if (const Key id = itemFor(event.button()); !id.isNone())
    toggleWear(id);
  else
    main::animation->warn(tr("itemCard.nothingToWear"));
  // This screen is redrawn by the same call, because the backpack's update ends by updating
  // "equipment".
  main::interface->update("inventory");
}

// Runs in two parts: the wear and the empty picture are refreshed on each call, as they change
// while the same thing is worn, whereas the rank and the icon wait for another item id.
void updateSlot(const Widget& button) {
  const Value item = main::equipment->getObj(button("slotId"));
  const Value stack = main::inventory->getItem(item["id"]).info;
  button["empty"]->isVisible = !stack;
  button["durability"]->isVisible = stack && main::itemlist->checkVisibleDurability(item);
  // Rounded up, so that the bar reaches 0 only when the thing is wholly worn: a depreciation of
  // 99.4 still shows 1.
  button["durability"].setValue(std::ceil(100 - Inventory::getInfoDepreciation(stack).number()));
  if (!isNew(button, item["id"])) return;
  // The old icon goes before the check for an empty slot below, or a thing taken off would leave
  // its picture behind.
  Widget(button("icon")).remove();
  // Rank 1 has no background of its own; the pictures are used from rank 2 upwards.
  const int rank = main::itemlist->getRank(item);
  button["rank"]->isVisible = rank > 1;
  if (rank > 1) button["rank"].setImage("slot_bg_r" + std::to_string(rank));
  if (!item) return;
  const Widget icon = createItemIcon({.parent = button["content"],
                                      .obj = item,
                                      .width = 0.95 * slotSide(),
                                      .notBg = true,
                                      .notAction = true});
  // Kept so that the next change of item can find and remove it.
  button.remember("icon", icon.asValue());
}

// One tap tells of the thing and a double tap changes it. The template gives "empty" no picture,
// because each slot brings its own in addSlots.
void defineSlot() {
  const double side = slotSide();
  main::button->initTemplate(
      {.id = "equipment_slot",
       .notGlobal = true,
       .obj = {{.id = "bg", .image = "slot_bg_equip", .width = side, .tap = true},
               {.id = "rank", .image = "slot_bg_r2", .width = 0.94 * side, .isVisible = Choice::no},
               {.id = "empty", .width = 0.66 * side, .alpha = 0.45},
               {.id = "content", .group = true},
               durabilityBar(side)},
       .action = [](const Event& event) { tellOfSlot(event.button()); },
       .actionDouble = toggleSlot});
}

void addSlots(Screen& screen) {
  Value table = Value::table();
  // The rows are centred between the two bands, not in the region: the upper band is taller, which
  // moves the middle down by (0.105 - 0.08) / 2 = 0.0125 of SHK. Row -1 lies 1.15 * 0.135 = 0.155
  // above that, so at about -0.143.
  for (const Place& place : kPlaces) {
    const Widget button =
        main::button->create({.id = Key("slot_" + place.slot.text()),
                              .templateId = "equipment_slot",
                              .parent = screen["values"],
                              .obj = {{.id = "empty", .image = place.slot.text() + "_slot"}},
                              .x = place.side * (columnWidth() / 2 - 0.75 * slotSide()),
                              .y = (headHeight() - footHeight()) / 2 + place.row * 1.15 * slotSide(),
                              .data = Value::record({{"slotId", place.slot}, {"tag", place.tag}})});
    // Keyed by slot, so that updateScreen can go through all buttons and an "openSlot" can pick
    // out one.
    table.set(place.slot, button.asValue());
  }
  screen.remember("slotTable", table);
}

// --- Numbers ---

void showLevel(const Screen& screen) {
  // Experience is shown as progress within the level. If the level begins at 300 and the next at
  // 500, then 420.7 reads as 120/200. The lower bounds keep the level from falling below 1, the
  // gain below 0 and the span below 1.
  const int level = std::max(static_cast<int>(main::level->getHeroValue("level")), 1);
  const double begin = main::level->getLevelExp(level);
  const double gained = std::max(std::floor(main::level->getHeroValue("exp") - begin), 0.0);
  const double span = std::max(main::level->getLevelExp(level + 1) - begin, 1.0);
  const bool isGrowing = !main::level->checkLevelMax();
  screen["level"].setText(caption(tr("level"), std::to_string(level)));
  // At the highest level the line of experience is hidden, so the level moves down towards the
  // middle of the band.
  screen["level"].position({.y = -regionHeight() / 2 + (isGrowing ? 0.42 : 0.58) * headHeight()});
  screen["exp"].setText(caption(tr("events.exp"), Value(gained).str()) + "/" + Value(span).str());
  screen["exp"]->isVisible = isGrowing;
}

void showStats(const Screen& screen) {
  screen["armor"].setText(main::equipment->getArmorValue().current);
  screen["radiation"].setText(main::calculate->get("radiationResist"));
  screen["weight"].setText(converter::getItemWeight(main::cache->get("weightAll").number()) + "/" +
                           converter::getItemWeight(main::calculate->get("workload")));
  screen["weight"]["text"].setFillColor(main::cache->get("isSlightlyOverload") ? Paint(1, 0.4, 0.3)
                                                                               : Paint("beige"));
}

// Does two things: registers a button for the number and returns the descriptor that places it in
// the lower band. The template "equipment_stat" has to exist by then. "left" and "width" are
// shares of the column's width.
WidgetDescriptor stat(Key id, const char* icon, double left, double width) {
  main::button->init(
      {.id = Key("equipment_" + id.text()),
       .templateId = "equipment_stat",
       .obj = {{.id = "icon", .image = icon}, {.id = "text", .widthMax = width * columnWidth()}}});
  return {.id = id,
          .parentId = "values",
          .button = Key("equipment_" + id.text()),
          .x = left * columnWidth(),
          .y = (regionHeight() - footHeight()) / 2 - 0.006 * SHK};
}

// --- The picture ---

void showFigure(const Widget& stage) {
  const Value armor = main::equipment->getImageArmorObj();
  const Value file = armor ? main::itemlist->getArmorImage(armor) : Value("image/armor/naked.png");
  // The picture file decides: while it stays the same, the figure and its running animation are
  // left alone.
  if (!isNew(stage, file)) return;
  // The ally is a child of the figure, and what it last showed is remembered there too. Both go
  // with the old figure, so showAlly draws the ally afresh on the new one.
  stage.find("figure").remove();
  const Value animation = main::itemlist->getArmorAnimationData(armor);
  // An armour without animation data counts as size 1. A larger size grows upwards, since the
  // figure is placed by half its height above the feet.
  const double height = figureHeight() * animation["size"].number(1);
  const Widget figure =
      obj::create({.id = "figure", .parent = stage, .group = true, .y = feetY() - height / 2});
  obj::create({.id = "armorImage",
               .parent = figure,
               .image = file,
               .imageDefault = "image/armor/naked.png",
               .height = height});
  // Made after the armour's picture, so that what the animation puts into it lies in front.
  const Widget front = obj::create({.parent = figure, .group = true});
  if (animation)
    main::animation->run(Value::record({{"id", animation["id"]},
                                        {"iconGroup", figure.asValue()},
                                        {"parent", front.asValue()},
                                        {"animationInfo", animation}}));
}

void showAlly(const Widget& figure) {
  const Value layer = main::ally->getEquipLayer();
  // Checked before the layer is tested for being empty, so that an ally who has gone is removed as
  // well.
  if (!isNew(figure, layer["image"])) return;
  figure.find("ally").remove();
  if (!layer) return;
  // The layer's numbers are shares of the armour's picture, which keeps the ally in proportion:
  // with a picture 200 wide, a width of 0.5 gives 100 and an x of 0.3 gives 60.
  const double width = figure["armorImage"].getWidth(), height = figure["armorImage"].getHeight();
  obj::create({.id = "ally",
               .parent = figure,
               .image = layer["image"],
               .width = layer["width"].number(1) * width,
               .x = layer["x"].number() * width,
               .y = layer["y"].number() * height,
               .flipX = static_cast<bool>(layer["flipX"])});
}

void showLand(const Widget& land) {
  const Value& file = main::cache->get("biome", "equipBgImageFile");
  // Winter goes before the land's own picture, and a land without one gets "equip_bg_0". The name
  // chosen is remembered on the widget, where showLight looks it up in kAirs.
  const Value picture = main::weather->checkWinter() ? "equip_bg_snow" : file ? file : Value("equip_bg_0");
  if (isNew(land, picture)) land.setImage(picture);
}

// The air of a land by day, on whoever stands in it.
constexpr std::pair<std::string_view, engine::Colour> kAirs[] = {
    {"equip_bg_0", {1, 0.86, 0.7}},      {"equip_bg_1", {1, 0.93, 0.84}},
    {"equip_bg_2", {0.9, 0.87, 0.79}},   {"equip_bg_3", {0.98, 0.93, 0.86}},
    {"equip_bg_4", {0.76, 0.75, 0.69}},  {"equip_bg_5", {0.86, 0.86, 0.66}},
    {"equip_bg_6", {0.84, 0.84, 0.74}},  {"equip_bg_7", {0.9, 0.88, 0.68}},
    {"equip_bg_8", {1, 0.7, 0.5}},       {"equip_bg_9", {0.82, 0.88, 0.6}},
    {"equip_bg_10", {0.78, 0.76, 0.68}}, {"equip_bg_snow", {0.9, 0.97, 1}},
};

// At night the land and he sink into the dark, but for what a fire or a light of his own shows.
void showLight(const Widget& land, const Widget& figure) {
  constexpr engine::Colour kDark{0.5, 0.58, 0.74}, kFire{1, 0.76, 0.5};
  // The share of day in the mix: 1 gives the day's colour, 0 the night's. In "equip_bg_8" at 0.5
  // without a fire, the figure's green is 0.58 + (0.7 - 0.58) * 0.5 = 0.64.
  const double day = std::clamp(main::calculate->get("dayLight").number(1), 0.0, 1.0);
  const bool isByFire = main::calculate->get("graphicLight").number() > 0;
  const auto at = [&](const engine::Colour& night, const engine::Colour& light) {
    const auto part = [&](double dark, double lit) { return dark + (lit - dark) * day; };
    return Paint(part(night.red, light.red), part(night.green, light.green), part(night.blue, light.blue));
  };
  const auto* air = std::ranges::find(kAirs, land("shown").text(), [](const auto& one) { return one.first; });
  land.setFillColor(at({0.36, 0.43, 0.58}, {}));
  // A fire replaces only the figure's night colour, so it fades out as the day grows and does
  // nothing in full daylight. A land picture missing from kAirs gives the default colour by day.
  figure.setFillColor(at(isByFire ? kFire : kDark, air == std::end(kAirs) ? engine::Colour{} : air->second));
}

// --- The screen ---

void updateScreen(Screen& screen) {
  showLevel(screen);
  showStats(screen);
  const Value slots = screen("slotTable");
  for (const auto& [slot, button] : slots) updateSlot(Widget(button));
  const bool isHidden = static_cast<bool>(screen("isHideEquipUI"));
  screen["values"]->isVisible = !isHidden;
  screen["hide"]["icon"].setImage(isHidden ? "icon_eye_hide" : "icon_eye_show");
  // The order is needed from here on: showAlly takes its measures from the figure just made, and
  // showLight reads the land that showLand has remembered.
  showFigure(screen["stage"]);
  showAlly(screen["stage"]["figure"]);
  showLand(screen["land"]);
  showLight(screen["land"], screen["stage"]["figure"]["armorImage"]);
}

void toggleValues() {
  Screen& screen = *screens().screen("equipment");
  screen.remember("isHideEquipUI", !screen("isHideEquipUI"));
  updateScreen(screen);
}

void defineButtons() {
  const double icon = 0.045 * SHK;
  main::button->initTemplate(
      {.id = "equipment_stat",
       .obj = {{.id = "icon", .width = icon, .left = 0},
               {.id = "text", .text = "", .left = 1.15 * icon, .fontSize = 0.032 * SHK}},
       .anchorChildren = Choice::no});
  main::button->init(
      {.id = "equipment_hide",
       .obj = {{.id = "icon", .image = "icon_eye_show", .width = 0.06 * SHK, .color = "beige", .tap = true}},
       .action = toggleValues,
       .soundId = "button_click"});
  main::button->init({.id = "equipment_cross",
                      .obj = crossButton(),
                      .action = [] { screens().closeAllCategories(); },
                      .soundId = "button_menu"});
}

const ScreenModule module("inventory/equipment", [] {
  // Templates come before the screen, because stat() already registers buttons from
  // "equipment_stat" while the list of objects below is being built.
  defineSlot();
  defineButtons();
  const double width = columnWidth() - 0.012 * SHK, height = regionHeight(), top = -height / 2;
  const double buttonY = top + 0.058 * SHK, buttonX = width / 2 - 0.06 * SHK;
  screens().init(
      {.id = "equipment",
       .layer = "ui_inventory",
       .x = columnX(),
       .y = regionY(),
       .notBg = true,
       .obj = {{.id = "paper", .container = true, .width = width, .height = height},
               {.id = "land", .parentId = "paper", .image = "equip_bg_0", .height = height},
               {.image = "character_shadow",
                .width = 0.32 * SHK,
                .height = 0.06 * SHK,
                .y = feetY() - 0.012 * SHK},
               {.id = "stage", .group = true},
               {.id = "values", .group = true},
               {.parentId = "values", .width = width, .height = headHeight(), .top = top, .color = {0, 0.55}},
               {.parentId = "values",
                .width = width,
                .height = footHeight(),
                .bottom = -top,
                .color = {0, 0.55}},
               {.id = "level",
                .parentId = "values",
                .text = "",
                .fontSize = 0.04 * SHK,
                .widthMax = 0.65 * width},
               {.id = "exp",
                .parentId = "values",
                .text = "",
                .y = top + 0.78 * headHeight(),
                .color = "exp",
                .fontSize = 0.027 * SHK,
                .widthMax = 0.65 * width},
               stat("armor", "icon_armor", -0.43, 0.11),
               stat("radiation", "icon_radiation", -0.23, 0.1),
               stat("weight", "icon_weight3", -0.04, 0.38),
               {.id = "hide", .button = "equipment_hide", .x = -buttonX, .y = buttonY},
               {.id = "buttonClose", .button = "equipment_cross", .x = buttonX, .y = buttonY}},
       .takes = {"openSlot"},
       .create =
           [](Screen& screen) {
             addSlots(screen);
             obj::addLeatherBorderNoFilter(screen["paper"]);
             // The border was added later than these two, so they are lifted above it.
             for (const Key button : {Key("hide"), Key("buttonClose")}) screen[button]->toFront();
             addBranches(screen);
           },
       .close = forgetScreen,
       .update = updateScreen,
       .updateAfterOpen =
           [](Screen& screen, const Parameters& parameters) {
             // Each opening starts with the numbers in sight; this has to be set before
             // updateScreen, which reads it.
             screen.remember("isHideEquipUI", false);
             updateScreen(screen);
             if (const Value& slot = parameters["openSlot"]) tellOfSlot(Widget(screen("slotTable")[slot]));
           }});
});

}  // namespace

}  // namespace vastel
