/*
 * Turns an ItemGrid into a screen that pages through the stacks of the backpack or the ground.
 * defineItemGrid works out the layout once and hands the screen its hooks; an update runs
 * showPage, which reads the listing afresh, settles the page number and lets showCells place the
 * cells. Input handlers change what the screen remembers and then update it, so the drawing stays
 * in one place. Sort, category, page and selection are remembered values, while GridState holds
 * the shape of the grid and the gesture under way.
 */
#include "screens/items/item_grid.h"

#include <algorithm>
#include <cmath>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/registry.h"
#include "engine/input.h"
#include "engine/time.h"
#include "rules/items/amount.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "screens/animation/animation.h"
#include "screens/common/icons.h"
#include "screens/items/panels.h"
#include "ui/layers.h"

namespace vastel {

using namespace panels;

namespace {

constexpr double kQuickTap = 500;
// nextSort goes round in this order, and the first entry serves while the screen remembers no
// sort.
constexpr Key kSorts[] = {"type", "quantity", "weight"};

double cellSide() { return (SCREEN_4x3 ? 0.14 : SCREEN_16x10 ? 0.145 : 0.155) * SHK; }
double rowHeight() { return 0.08 * SHK; }  // of the buttons above the cells
double pagesHeight() { return 0.05 * SHK; }
double buttonWidth() { return 0.235 * SHK; }

// Where the cells lie, from the middle of the region.
struct Layout {
  explicit Layout(double tabWidth) {
    const double room = regionWidth() - 2 * margin() - tabWidth;
    // The casts drop the fraction, so room for 7.6 cells gives 7 columns. Both counts must come
    // out at 1 or more, since showCells divides by the columns.
    columns = static_cast<int>(room / cellSide());
    rows = static_cast<int>((regionHeight() - rowHeight() - pagesHeight()) / cellSide());
    width = columns * cellSide(), height = rows * cellSide();
    // Positions count from the middle of the region. The tabs take their width off the left, which
    // moves the middle of the rest right by half of it.
    x = tabWidth / 2;
    y = rowHeight() + 0.005 * SHK + (height - regionHeight()) / 2;
  }
  int columns, rows;
  double width, height, x, y;
};

// Filled from the layout when the screen is created. showCells and tapCell read the same column
// count, so a tap finds the stack that was drawn there.
struct GridState {
  bool isDrop = false;
  int columns = 1, cellCount = 1;
  // Minus infinity makes the gap before the first tap infinite, so it cannot pass for the second
  // of a pair. The wheel sum gathers parts of a step until they make a whole one.
  double lastTap = -HUGE_VAL, wheel = 0;
  bool maySwipe = false;
};

Key sortOf(const Screen& screen) { return screen("sortId") ? Key(screen("sortId")) : kSorts[0]; }
// Empty parameters leave the selection alone, since showPage replaces it just when an itemObj is
// given.
void refresh(Screen& screen) { screen.update({}); }

// --- A cell ---

Widget makeCell(const Screen& screen, const Value& item) {
  // What is set here follows from the item alone and is made once per cell; quantity, wear and
  // mark change, so updateCell sets them on every refresh.
  const int rank = main::itemlist->getRank(item);
  const Widget cell = main::button->create(
      {.templateId = "cell_item",
       .parent = screen["cells"],
       .obj = {{.id = "rank", .image = "item_rar" + std::to_string(rank), .notDraw = rank <= 1},
               {.id = "durability", .notDraw = !main::itemlist->checkVisibleDurability(item)}}});

  createItemIcon(
      {.parent = cell["icon"], .obj = item, .width = 0.94 * cellSide(), .notBg = true, .notAction = true});
  return cell;
}

void updateCell(const Widget& cell, const Value& item, const ItemView& stack, bool isDrop) {
  cell.remember("itemObj", item);
  cell.remember("itemCount", stack.quantity);
  cell.remember("itemDepreciation", stack.depreciation);
  cell.remember("isDrop", isDrop);
  // A depreciation of 40 sets the bar to 61. Counting from 101 leaves 1 at a depreciation of 100.
  cell["durability"].setValue(math2::round(101 - stack.depreciation));
  cell.setText(getAmountText(stack.id, stack.quantity));
  const Value mark = isDrop                                           ? Value()
                     : main::equipment->checkWear(stack.id)           ? Value("icon_wear")
                     : main::character->get("favoriteItem", stack.id) ? Value("icon_pin")
                                                                      : Value();
  cell["mark"]->isVisible = static_cast<bool>(mark);
  if (mark && mark != cell("mark")) cell["mark"].setImage(mark);
  // Remembered even when empty, so that a mark which comes back differs from it and has its
  // picture set again.
  cell.remember("mark", mark);
}

void defineCell() {
  const double side = cellSide();
  const auto count = [&](Key id, double shift, const Paint& colour) {
    return WidgetDescriptor{.id = id,
                            .text = "",
                            .right = 0.4 * side + shift,
                            .bottom = 0.425 * side + shift,
                            .color = colour,
                            .fontSize = 0.034 * SHK,
                            .widthMax = 0.75 * side};
  };
  main::button->initTemplate(
      {.id = "cell_item",
       .notGlobal = true,
       .obj =
           {{.id = "rank", .width = 0.96 * side, .alpha = 0.8},
            {.id = "icon", .group = true},
            durabilityBar(side),
            {.id = "mark", .image = "icon_pin", .width = 0.25 * side, .x = -0.29 * side, .y = -0.29 * side},
            count("shadow", 0.002 * SHK, "black"),
            count("text", 0, "beige2")},
       .anchorChildren = Choice::no});
}

// --- The page ---

void showLoad(const Widget& load) {
  // The colour is chosen by the share still free: a load of 25 gives 0.75, and one above 100 gives
  // a negative value.
  const double percent = main::calculate->get("workloadPercent").number();
  const Paint colour(getValueColor(1 - percent / 100));
  load["text"].setText(Value(percent).str() + "%");
  load["text"].setFillColor(colour);
  load["icon"].setFillColor(colour);
}

void showCells(Screen& screen, const ItemPage& page, int number) {
  const GridState& state = screen.state<GridState>();
  const Widget grid = screen["grid"], highlight = screen["selection"];
  // Hidden first and shown again below if the selected stack is on this page; otherwise it would
  // stay where the last page had it.
  highlight->isVisible = false;
  KeptWidgets cells(screen.group, "itemTable");
  Value ids = Value::table();
  // The rows begin with the first stack of the whole listing, so earlier pages are skipped: with
  // 40 cells, page 3 starts at index 80. The listing itself must end with the page.
  for (size_t at = static_cast<size_t>((number - 1) * state.cellCount); at < page.rows.size(); ++at) {
    const ItemView& stack = page.rows[at];
    const Value& item = main::itemlist->get(stack.id);
    const Widget cell = cells.take(stack.id, [&] { return makeCell(screen, item); });
    // The ids gathered so far give the place, counted from 0. With 8 columns, place 10 has column
    // 10 % 8 = 2 and row 10 / 8 = 1, so its middle lies 2.5 cells from the left and 1.5 from the
    // top.
    const int place = ids.length();
    const double x = grid.getLeft() + (place % state.columns + 0.5) * cellSide();
    const double y = grid.getTop() + (place / state.columns + 0.5) * cellSide();
    ids.push(stack.id);
    updateCell(cell, item, stack, state.isDrop);
    cell.position({.x = x, .y = y});
    if (Key(screen("itemObj")["id"]) != stack.id) continue;
    highlight->isVisible = true;
    highlight.position({.x = x, .y = y});
  }
  // Has to follow the loop: the cells not taken there belong to stacks that are gone or on another
  // page.
  cells.removeRest();
  screen.remember("itemList", ids);
}

void showPage(Screen& screen, const Parameters& parameters) {
  const GridState& state = screen.state<GridState>();
  const Key sort = sortOf(screen), category = screen("categoryId") ? Key(screen("categoryId")) : Key("all");
  // Compared before the loops below overwrite the old values. A new sort or category starts again
  // at page 1, and the refresh after that counts as the same list.
  const bool isSameList = sort == Key(screen("sortIdOld")) && category == Key(screen("categoryIdOld"));
  for (const Key field : {Key("sortId"), Key("sortIdOld")}) screen.remember(field, sort);
  for (const Key field : {Key("categoryId"), Key("categoryIdOld")}) screen.remember(field, category);
  if (parameters["itemObj"]) screen.remember("itemObj", parameters["itemObj"]);

  const int wanted = isSameList ? screen("pageNum").whole(1) : 1;
  // Asks for everything up to the end of the wanted page, not for that page alone, so the rows of
  // an earlier page are at hand when the number is lowered below.
  const ItemListing listing{.filterId = category,
                            .sortId = sort,
                            .from = 1,
                            .to = wanted * state.cellCount,
                            .cellCount = state.cellCount};
  const ItemPage page =
      state.isDrop ? main::inventory->getDropAll(listing) : main::inventory->getItemAll(listing);
  // Stacks that leave can take the last page with them: with 2 pages left, a wanted page 3 becomes
  // 2.
  const int number = std::min(wanted, page.pageCount);
  screen.remember("pageNum", number);
  screen.remember("pageMax", page.pageCount);

  showCells(screen, page, number);
  showLoad(screen["workload"]);
  screen["sorting"].setText(strings.get("sortList", sort).text(sort.name()));
  screen["page"].setText(std::to_string(number) + "/" + std::to_string(page.pageCount));
  for (const Key part : {Key("page"), Key("arrowLeft"), Key("arrowRight")})
    screen[part]->isVisible = page.pageCount > 1;
}

// --- What the player does ---

void turnPage(Screen& screen, int by) {
  const int count = screen("pageMax").whole(1);
  // Goes round at both ends. Adding the count keeps the left side of % from going negative: on
  // page 1 of 4, a step back gives (0 - 1 + 4) % 4 + 1 = 4.
  screen.remember("pageNum", (screen("pageNum").whole(1) - 1 + by + count) % count + 1);
  refresh(screen);
}

void nextSort(Screen& screen) {
  const auto at = std::find(std::begin(kSorts), std::end(kSorts), sortOf(screen)) - std::begin(kSorts);
  // After weight comes (2 + 1) % 3 = 0, which is type. showPage notices the change and returns to
  // page 1.
  screen.remember("sortId", kSorts[static_cast<size_t>(at + 1) % std::size(kSorts)]);
  refresh(screen);
}

void tapCell(Screen& screen, engine::Point point) {
  GridState& state = screen.state<GridState>();
  const Layers::Cell cell = Layers::getCellImageXY(point, *screen["grid"].display(), cellSide());
  // Rows and columns count from 1 here, as does the list: with 8 columns, row 2 and column 3 give
  // entry 11, which showCells drew at place 10.
  const Value item = main::itemlist->get(screen("itemList")[(cell.row - 1) * state.columns + cell.column]);
  // The time is stored before any return, so a tap on an empty cell also counts as the earlier
  // one.
  const bool isQuick = engine::now() - std::exchange(state.lastTap, engine::now()) < kQuickTap;
  if (!item["id"]) return;
  // The first tap made this item the selection, so two quick taps on different stacks select the
  // second and move nothing.
  if (isQuick && item == screen("itemObj")) {
    moveItem(item, HUGE_VAL, state.isDrop, state.isDrop ? Key("take_1") : Key("drop_1"));
    // closePanel clears the selection in both grids, so this comes before the refresh, which then
    // draws no highlight.
    main::interface->close("item");
    return refresh(screen);
  }
  screen.update(Value::record({{"itemObj", item}}));
  main::interface->open("item", Value::record({{"itemObj", item}, {"isDrop", state.isDrop}}));
}

// One stroke turns one page.
bool swipe(Screen& screen, const engine::TouchEvent& touch) {
  GridState& state = screen.state<GridState>();
  if (touch.phase != engine::Phase::moved) state.maySwipe = touch.phase == engine::Phase::began;
  const double way = touch.x - touch.startX;
  if (!state.maySwipe || std::abs(way) <= screen["grid"].getWidth() / 4) return false;
  // Cleared before the page turns, so the rest of this stroke is ignored until a new touch begins.
  state.maySwipe = false;
  turnPage(screen, way > 0 ? -1 : 1);
  return true;
}

// A touchpad sends a step of the wheel in many small parts.
bool turnWheel(Screen& screen, const engine::MouseEvent& event) {
  if (event.kind != engine::MouseEvent::Kind::wheel || !screen.isOpen) return false;
  if (engine::hitTest({event.x, event.y}) != screen["grid"].display()) return false;
  double& turned = screen.state<GridState>().wheel;
  turned += event.wheel;
  // Parts of 0.4, 0.4 and 0.4 add up to 1.2 and turn one page. The sum goes back to 0, dropping
  // the 0.2 left over, and its sign gives the direction.
  if (std::abs(turned) >= 1) turnPage(screen, std::exchange(turned, 0) > 0 ? 1 : -1);
  return true;
}

void listen(Screen& screen) {
  const Widget grid = screen["grid"];
  grid->onTouch = [&screen](const engine::TouchEvent& touch) { return swipe(screen, touch); };
  const int wheel =
      engine::mouse.add([&screen](const engine::MouseEvent& event) { return turnWheel(screen, event); });
  // The mouse keeps its listeners apart from the widgets, so this one must go with the grid;
  // otherwise each new grid would add another.
  grid->whenRemoved([wheel] { engine::mouse.remove(wheel); });
  screen.closeAction = [] { screens().closeAllCategories(); };
}

// --- Building ---

Screen& screenOf(Key id) { return *screens().screen(id); }

WidgetDescriptor arrow(Key screen, const Layout& layout, int by) {
  const Key id(screen.text() + (by < 0 ? "_arrow_left" : "_arrow_right"));
  // The action keeps the id and looks the screen up when pressed, because the screen is not yet
  // registered while its widgets are being described.
  main::button->init({.id = id,
                      .templateId = "inventory_arrow",
                      .obj = {{.id = "icon", .flipX = by < 0}},
                      .action = [screen, by] { turnPage(screenOf(screen), by); }});
  return {.id = by < 0 ? Key("arrowLeft") : Key("arrowRight"),
          .button = id,
          .x = layout.x + by * 0.13 * SHK,
          .y = layout.y + (layout.height + pagesHeight()) / 2};
}

WidgetList topRow(const ItemGrid& grid, const Layout& layout) {
  const Key id = grid.id, load(id.text() + "_workload2");
  WidgetList row{gridButton(
      Key(id.text() + "_sorting"), "", [id] { nextSort(screenOf(id)); }, grid.sortSoundId)};
  // Renames the widget so that showPage finds it within the screen, while its button keeps the id
  // it was registered under.
  row[0].id = "sorting";
  row.insert(row.end(), grid.buttons.begin(), grid.buttons.end());
  double left = layout.x - layout.width / 2;
  for (WidgetDescriptor& button : row) button.left = std::exchange(left, left + buttonWidth() + 0.008 * SHK);
  main::button->init({.id = load, .templateId = "inventory_workload"});
  // Added after the loop because it hangs from the right edge; the next loop gives it the same
  // height as the buttons.
  row.push_back({.id = "workload", .button = load, .right = layout.x + layout.width / 2});
  for (WidgetDescriptor& widget : row) widget.y = (rowHeight() - regionHeight()) / 2 + 0.005 * SHK;
  return row;
}

WidgetList widgetsOf(const ItemGrid& grid, const Layout& layout) {
  const Key id = grid.id;
  // The plate behind the paper is larger by one rim in all, so half a rim shows on each side.
  const double rim = 0.012 * SHK;
  WidgetList all{{.id = "tabs", .group = true},
                 {.width = layout.width + rim,
                  .height = layout.height + rim,
                  .rectRadius = rim,
                  .x = layout.x,
                  .y = layout.y,
                  .color = "beige_black"},
                 {.id = "grid",
                  .image = "image/texture/bg_paper.jpg",
                  .width = layout.width,
                  .height = layout.height,
                  .rectRadius = rim / 2,
                  .x = layout.x,
                  .y = layout.y,
                  .color = {0.4, 0.36, 0.34},
                  .filter = "filter.custom.borderlessCeils",
                  .filterValues = Value::record({{"xNum", layout.columns}, {"yNum", layout.rows}}),
                  .action =
                      [id](const Event& event) {
                        tapCell(screenOf(id), {event.x, event.y});
                      },
                  .soundId = "button_click"},
                 {.id = "selection",
                  .image = "item_bg_selected",
                  .width = (grid.isDrop ? 0.99 : 0.97) * cellSide(),
                  .color = "beige"},
                 {.id = "cells", .group = true},
                 {.id = "page",
                  .text = "",
                  .x = layout.x,
                  .y = layout.y + (layout.height + pagesHeight()) / 2 + rim / 2,
                  .fontSize = 0.036 * SHK},
                 arrow(id, layout, -1),
                 arrow(id, layout, 1)};
  for (WidgetDescriptor& widget : topRow(grid, layout)) all.push_back(std::move(widget));
  return all;
}

const ScreenModule module("inventory/item_grid", [] {
  defineCell();
  main::button->initTemplate({.id = "inventory_button", .obj = metalButton("", buttonWidth())});
  main::button->initTemplate(
      {.id = "inventory_arrow",
       .obj =
           {{.width = 0.13 * SHK, .height = pagesHeight(), .color = {0, 0}, .tap = true},
            {.id = "icon", .image = "icon_back", .width = 0.045 * SHK, .y = 0.006 * SHK, .color = "beige"}},
       .soundId = "button_diary"});
  main::button->initTemplate(
      {.id = "inventory_workload",
       .obj = {{.image = "game_stat_field", .width = 0.18 * SHK, .height = 0.06 * SHK},
               {.id = "icon", .image = "icon_weight", .width = 0.042 * SHK, .x = -0.055 * SHK},
               {.id = "text",
                .text = "",
                .right = 0.075 * SHK,
                .fontSize = 0.036 * SHK,
                .widthMax = 0.1 * SHK}}});
});

}  // namespace

WidgetDescriptor gridButton(Key id, const Value& text, Handler action, Key soundId, bool isGreen) {
  main::button->init({.id = id,
                      .templateId = "inventory_button",
                      .obj = metalButton(text, buttonWidth(), isGreen),
                      .action = std::move(action),
                      .soundId = soundId});
  return {.id = id, .button = id};
}

void defineItemGrid(const ItemGrid& grid) {
  // Worked out once. The hooks below hold copies of what they need, so the ItemGrid need not
  // outlive this call.
  const Layout layout(grid.tabWidth);
  const auto create = [grid, layout](Screen& screen) {
    screen.state<GridState>() = {
        .isDrop = grid.isDrop, .columns = layout.columns, .cellCount = layout.columns * layout.rows};
    listen(screen);
    grid.create(screen);
    if (isNewYear())
      obj::create({.parent = screen.group,
                   .image = "ny_garland1",
                   .width = 0.3 * layout.width,  // short of the arrows that turn the pages
                   .left = layout.x - layout.width / 2,
                   .top = layout.y + layout.height / 2 - 0.008 * SHK});
  };
  const auto update = [own = grid.update](Screen& screen, const Parameters& parameters) {
    // Stops the refresh of a closed grid. The grid's own hook runs after showPage and so finds the
    // page and the selection settled.
    if (!screen.isOpen) return;
    showPage(screen, parameters);
    own(screen);
  };
  const auto opened = [own = grid.opened](Screen& screen, const Parameters& parameters) {
    screen.remember("pageNum", 1);
    refresh(screen);
    own(screen, parameters);
    main::interface->open("bg_inventory");
  };
  const auto close = [companion = grid.companion](Screen& screen) {
    // The panel and the background are shared by both grids, so closing a grid that is not open
    // must not close them under the other.
    if (!screen.isOpen) return;
    screen.remember("itemObj", {});
    screen.show(false);
    for (const Key id : {companion, Key("item"), Key("bg_inventory")}) main::interface->close(id);
    screens().setPress({});
  };
  screens().init({.id = grid.id,
                  .layer = "ui_inventory",
                  .x = NOTCH_WIDTH + regionWidth() / 2,
                  .y = regionY(),
                  .notBg = true,
                  .obj = widgetsOf(grid, layout),
                  .takes = {"itemObj", "openSlot"},
                  .create = create,
                  .close = close,
                  .update = update,
                  .updateAfterOpen = opened,
                  .updateTick100 = refresh});
}

}  // namespace vastel
