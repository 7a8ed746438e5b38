/*
 * Shows a place that can be searched and starts the search. showSearch takes the search held in
 * the cache, or else asks searchArea for the data, and hands its parts to the smaller show
 * functions. The foot with its counters and buttons is made once and kept, while the slots are
 * matched by position so that finds already revealed outlast a redraw. startSearch leaves two
 * marks on the panel: isSearchLocation, which makes a lock met next open through the iris, and a
 * visible bgBlock, which stays until update finds no search running.
 */
#include <cmath>

#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/craft/craft.h"
#include "rules/explore/loot/search_area.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/places/location.h"
#include "rules/survivor/calculate.h"
#include "screens/common/icons.h"
#include "screens/explore/area/area.h"
#include "services/storage/cache.h"

// The view of a place that can be searched: what may lie there and how likely, and what one searches with.
namespace vastel::area {

namespace {

constexpr int kSlotsInRow = 4;

double footY() { return height() / 2 - 0.105 * SHK; }
double footSide() { return 0.115 * SHK; }
double slotsTop() { return underTitle() + 0.045 * SHK; }
// Leaves a strip above the foot's buttons for the counters, which makeFoot sets 0.09 * SHK above
// footY().
double slotsBottom() { return footY() - 0.135 * SHK; }
double slotSide() { return 0.94 * inside() / kSlotsInRow; }

void startSearch() {
  // A second tap during a search is ignored. A refused start gives its reason, and without search
  // data in the cache nothing begins.
  if (main::cache->get("search", "isRun")) return;
  if (const Access access = main::searchArea->checkStart(place()); !access)
    return main::animation->warn(access.reason);
  if (!main::cache->get("search")) return;
  main::searchArea->start();
  panel().remember("isSearchLocation", true);
  Widget(panel()("bgBlock"))->isVisible = true;
}

void showRadiation(const Widget& button, double radiation) {
  button.remember("radiation", radiation);
  for (const Key id : {Key("dose"), Key("doseIcon")}) button[id]->isVisible = radiation > 0;
  // With a dose to show, the word moves up to make room for it; without one it stands in the
  // middle.
  button["text"].position({.y = radiation > 0 ? -0.019 * SHK : 0});
  button["dose"].setText("+" + figure(radiation));
  // Placed last, because the right edge of the dose depends on the text just set.
  button["doseIcon"].position({.left = button["dose"].getRight() + 0.004 * SHK});
}

// How many searches the worn mask will last.
void showMask(const Widget& text) {
  const Value mask = main::equipment->getObj("breath");
  const Value stack = mask ? main::inventory->getItem(mask["id"]).info : Value();
  text.setFillColor(stack ? Paint("black") : Paint("dark_red"));
  // A mask that is missing, or worn but not found in the inventory, counts as 0 searches, in red.
  if (!stack) return text.setText("0");
  const Value& event = mask["events"]["onSearch"];
  const double each = main::craft->getEventDepreciation(mask, event, "onSearch").number();
  const double left = 100 - Inventory::getInfoDepreciation(stack).number();
  // Rounded up, since the last search may use up a remainder: with 30 spent and 8 per search, 70 /
  // 8 = 8.75 gives 9. A mask that loses nothing shows "-" instead of dividing by zero.
  text.setText(each > 0 ? Value(std::ceil(left / each)) : Value("-"));
}

Widget makeSlot(const Value& itemId) {
  const Value& item = main::itemlist->get(itemId);
  const Widget slot = main::button->create(
      {.templateId = "area_miniloc_item",
       .parent = panel()["groupLocation"],
       .obj = {{.id = "bg",
                .image = "miniloc_item_rare" + std::to_string(std::max(main::itemlist->getRank(item), 1))}}});
  // The icon brings no background, as "bg" already shows the rank. Being added after the
  // template's parts it would cover them, so the text and the cross are brought forward again.
  const Widget icon = createItemIcon(
      {.parent = slot, .obj = item, .width = 0.86 * slotSide(), .notBg = true, .y = -0.09 * slotSide()});
  slot.remember("imageItem", icon.asValue());
  for (const Key id : {Key("text"), Key("cross")}) slot[id]->toFront();
  return slot;
}

void showSlots(const Value& results, bool isRunning) {
  // A slot serves again unless it shows another item, or the find of a search that was broken off.
  const Value shown = panel()("minilocItemTable");
  // Both sides are compared by position and item id. With empty results no position matches, so
  // all the slots go.
  for (const auto& [at, kept] : shown)
    if (const Widget slot(kept); slot("itemInfo")[1] != results[at][1] || (slot("isComplete") && !isRunning))
      slot.remove();

  // Nine finds give 12 / 4 = 3 rows. At least one row is assumed, so an empty result does not
  // divide by zero.
  const int rows = std::max((results.length() + kSlotsInRow - 1) / kSlotsInRow, 1);
  const double across = inside() / kSlotsInRow, down = std::min(across, (slotsBottom() - slotsTop()) / rows);
  panels::KeptWidgets slots(panel().group, "minilocItemTable");
  for (int at = 0; at < results.length(); ++at) {
    const Value& result = results[at + 1];
    const Widget slot = slots.take(at + 1, [&] { return makeSlot(result[1]); });
    slot.remember("itemInfo", result);
    // Slots are built for the full column width and shrunk when rows are tight: with across at 100
    // and 240 of room for three rows, down is 80 and the scale 0.8. The columns keep their
    // distance.
    slot->xScale = down / across, slot->yScale = down / across;
    // For at = 5 the column is 1, half a column left of the middle, and the row is 1, so the
    // centre lies 1.5 rows below the top.
    slot->x = (at % kSlotsInRow - 1.5) * across, slot->y = slotsTop() + (at / kSlotsInRow + 0.5) * down;
    // A completed slot keeps the text it has; only the others show a chance, where 0.35 reads
    // "35%".
    if (!slot("isComplete"))
      slot["text"].setText(Value(math2::round(result["chance"].number() * 100)).str() + "%");
  }
  slots.removeRest();
}

void makeFoot(Screen& screen) {
  const Widget view = screen["groupLocation"];
  const double left = -inside() / 2, y = footY() - 0.09 * SHK;
  const auto keep = [&](Key field, const Widget& widget) { screen.remember(field, widget.asValue()); };
  // Makes an icon with an empty text beside it. Inside makeFoot it hides the function of the same
  // name that showRadiation calls.
  const auto figure = [&](Key iconField, Key image, Key field, double x) {
    keep(iconField,
         obj::create(
             {.parent = view, .image = image, .width = 0.04 * SHK, .y = y, .left = x, .color = "black"}));
    keep(field, obj::create({.parent = view,
                             .text = "",
                             .y = y,
                             .left = x + 0.047 * SHK,
                             .color = "black",
                             .fontSize = 0.032 * SHK}));
  };
  figure("searchBonusIcon", "icon_search_bonus", "searchBonus", left);
  // -left is the right edge, so the mask's counter is measured inwards from there.
  figure("maskIcon", "icon_mask", "maskState", -left - 0.11 * SHK);
  keep("placeName", obj::create({.parent = view,
                                 .text = "",
                                 .y = underTitle() + 0.022 * SHK,
                                 .color = "black",
                                 .fontSize = 0.03 * SHK,
                                 .widthMax = inside()}));
  main::button->create({.id = "area_flashlight", .parent = view, .y = footY(), .left = left});
  // showSearch takes this field as the sign that the foot exists, so it is kept last, when the
  // rest is in place.
  keep("searchLocation",
       main::button->create({.id = "area_search_location", .parent = view, .y = footY(), .right = -left}));
}

}  // namespace

void showLight(const Widget& cell, const Value& item, double side) {
  // The cell remembers whose icon it bears, so a redraw with the same light keeps the icon and
  // only sets the bar. The panel's light button and the choices of the selection window both rely
  // on this, and need a part named "durability".
  if (cell("shownId") != item["id"]) {
    Widget(cell("light")).remove();
    if (item)
      cell.remember("light",
                    createItemIcon(
                        {.parent = cell, .obj = item, .width = 0.85 * side, .notBg = true, .notAction = true})
                        .asValue());
    cell.remember("shownId", item["id"]);
  }
  cell["durability"]->isVisible = static_cast<bool>(item);
  // Rounded up, so a light with 0.6 left still shows 1 and not 0.
  if (item)
    cell["durability"].setValue(std::ceil(100 - main::inventory->getItemDepreciation(item["id"]).number()));
}

void defineSearchView() {
  // The search button takes the width left beside the square light button, less a small gap.
  const double side = slotSide(), wide = inside() - footSide() - 0.02 * SHK;
  main::button->initTemplate(
      {.id = "area_miniloc_item",
       .notGlobal = true,
       .obj = {{.id = "bg", .width = side},
               {.id = "text",
                .text = "",
                .y = 0.34 * side,
                .color = "beige",
                .fontSize = 0.03 * SHK,
                .widthMax = 0.85 * side},
               {.id = "cross", .image = "icon_close2", .width = 0.6 * side, .isVisible = Choice::no}}});
  WidgetList search = caption(tr("search"), wide);
  search[0].image = "caption_green_big", search[0].height = footSide(), search[1].fontSize = 0.046 * SHK;
  search.push_back({.id = "dose",
                    .text = "",
                    .x = -0.017 * SHK,
                    .y = 0.026 * SHK,
                    .color = "yellow",
                    .fontSize = 0.032 * SHK});
  search.push_back({.id = "doseIcon", .image = "radiation_icon3", .width = 0.034 * SHK, .y = 0.026 * SHK});
  main::button->init(
      {.id = "area_search_location", .obj = search, .action = startSearch, .soundId = "button_menu"});
  main::button->init({.id = "area_flashlight",
                      .obj = {{.id = "bg", .image = "miniloc_item_rare1", .width = footSide(), .tap = true},
                              {.id = "empty", .image = "light_slot", .width = 0.8 * footSide()},
                              panels::durabilityBar(footSide()),
                              {.image = "icon_dots",
                               .width = 0.26 * footSide(),
                               .x = 0.28 * footSide(),
                               .y = 0.36 * footSide(),
                               .color = "beige"}},
                      .action = [] { main::interface->open("flashlight_selection"); },
                      .soundId = "button_interface"});
}

void showSearch(bool isLockVisible) {
  Screen& screen = panel();
  const Value here = place();
  showOnly({"title", "titleUnderline", "lineBottom", "groupLocation"});
  screen["groupLock"]->isVisible = isLockVisible;
  removeLock();
  showActions(false);
  // The foot stays when the place changes, so the lines below must set anew whatever depends on
  // the place or the gear.
  if (!screen("searchLocation")) makeFoot(screen);
  screen["lineBottom"].position({.y = slotsBottom() + 0.012 * SHK});

  const Widget lightButton = main::button->getObj("area_flashlight");
  const Value light = main::equipment->getObj("light");
  lightButton["empty"]->isVisible = !light;
  showLight(lightButton, light, footSide());
  // A search in the cache comes first, as it holds the finds and the running state that the slots
  // follow.
  const Value search =
      main::cache->get("search") ? main::cache->get("search") : main::searchArea->getSearchData(here);
  showRadiation(Widget(screen("searchLocation")), search["radiation"].number());
  const double bonus = math2::round(main::calculate->get("searchBonus").number() * 100);
  // A negative number brings its own sign: -0.05 becomes "-5%", while 0.1 becomes "+10%" and zero
  // "+0%".
  Widget(screen("searchBonus")).setText((bonus < 0 ? "" : "+") + Value(bonus).str() + "%");
  showMask(Widget(screen("maskState")));

  const bool isEmpty = search["lootResult"].length() == 0 || main::location->checkLooted(here);
  // In the streets of a town there never was anything.
  const bool isStreet = isEmpty && kindOf(here) == CITY;
  // The heading that update put in the title is copied here before the next line overwrites it, so
  // these two must not change places.
  Widget(screen("placeName")).setText(isStreet ? tr("searchBuildings") : screen["title"].getText());
  screen["title"].setText(isEmpty ? tr("nothingToFind") : tr("canfind2"));
  showSlots(isEmpty ? Value() : search["lootResult"], static_cast<bool>(search["isRun"]));
}

}  // namespace vastel::area
