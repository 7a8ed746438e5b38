/*
 * Runs a counter where goods move between a shelf and a cart, for buying and selling alike.
 * defineCounter registers the cells, buttons and hooks of one kind of screen; open then fills the
 * Visit that the handlers share, and without a Counter in it ticks and taps do nothing. A tap runs
 * through acting to a handler that changes the Visit or the dealer's cart, after which refresh
 * reads the dealer anew and redraws. The cart is kept by the dealer: rows in the Visit are copies
 * for display, and close empties it.
 */
#include "screens/bases/counter.h"

#include <algorithm>
#include <optional>

#include "base/converter.h"
#include "base/text.h"
#include "rules/craft/deed.h"
#include "rules/items/amount.h"
#include "rules/items/itemlist.h"
#include "rules/survivor/calculate.h"
#include "screens/bases/frame.h"
#include "screens/bases/trade_cell.h"
#include "screens/items/panels.h"
#include "services/storage/cache.h"

namespace vastel {

using namespace base_frame;

namespace {

// Only the shelf is cut into pages, of 5 * 3 = 15 cells. kSteps is the number of step buttons
// built, so a longer step list shows just its first three.
constexpr int kShelfColumns = 5, kCartColumns = 4, kRows = 3, kPage = kShelfColumns * kRows, kSteps = 3;
constexpr Key kSorts[] = {"price", "type", "quantity"};

// Positions count from the middle of the frame, with y growing downwards. The shelf's left rim and
// the cart's right rim both end up edge() inside the frame.
double edge() { return 0.035 * SHK; }
double sideWidth(int columns) { return columns * trade_cell::width(); }
double shelfX() { return edge() + (sideWidth(kShelfColumns) - width()) / 2; }
double cartX() { return (width() - sideWidth(kCartColumns)) / 2 - edge(); }
// Halfway between the shelf's right rim and the cart's left one; frame width and edge cancel out.
// With 5 and 4 columns that is half a cell right of the centre.
double middleX() { return (sideWidth(kShelfColumns) - sideWidth(kCartColumns)) / 2; }
double stripY() { return 0.02 * SHK + (stripHeight() - height()) / 2; }
double gridHeight() { return kRows * trade_cell::height(); }
double gridY() { return 0.058 * SHK; }
double toolsY() { return gridY() - gridHeight() / 2 - 0.036 * SHK; }
double footY() { return gridY() + gridHeight() / 2 + 0.04 * SHK; }

// The product that the buttons in the middle move, and how many lots are left where it lies.
struct Selection {
  Product product;
  bool isInCart = false;
  double quantity = 0;
};

// The state of one opening. It starts without a counter, and open replaces it as a whole, so no
// page, sort or selection carries over from before.
struct Visit {
  CounterScreen kind;
  std::shared_ptr<Counter> counter;  // none when the screen was opened without a dealer
  Key sortId;
  int pageNum = 1, pageMax = 1;
  std::vector<TradeRow> shelf, cart;  // as they are shown
  std::optional<Selection> selected;

  // Needs a counter, so callers test for one first or run only after open has set it.
  Dealer& dealer() const { return counter->dealer(); }
  bool isCartSelected() const { return selected && selected->isInCart; }
  // Empty without a selection, which is what hides the step buttons and makes moveStep return
  // early.
  std::vector<int> steps() const {
    return selected ? counter->getStepList(selected->product) : std::vector<int>();
  }
};

// When selling, the cart is the dealer's side and the shelf the player's; when buying, the
// reverse. Whatever belongs to a person rather than to a place should be looked up through these
// two.
Widget dealerSide(Screen& screen) {
  return screen[screen.state<Visit>().kind.isSelling ? Key("cart") : Key("shelf")];
}
Widget playerSide(Screen& screen) {
  return screen[screen.state<Visit>().kind.isSelling ? Key("shelf") : Key("cart")];
}

// --- What it shows ---

void showLoad(const Widget& badge, double cartWeight) {
  const double load = main::calculate->get("workloadPercent").number();
  // At least 1, so that the division below can't be by zero. A cart of 30 against a capacity of
  // 200 adds 15%; with a load of 90 the badge reads "90% (+15%)" and turns red, since 105 reaches
  // 100.
  const double capacity = std::max(main::cache->get("workloadAll").number(), 1.0);
  const double more = std::min(std::floor(cartWeight / capacity * 100), 999.0);
  showBadge(badge, Value(load).str() + "%" + (cartWeight > 0 ? " (+" + Value(more).str() + "%)" : ""),
            load + more >= 100 ? Key("trader_red") : Key("beige"));
}

void showTotal(const Widget& badge, Counter& counter, double funds) {
  const double total = counter.dealer().getCartPriceAll();
  if (funds < total) return showBadge(badge, "> " + counter.getFundsText(funds), "trader_red");
  // Exactly 100,000 is still written out in full; only larger sums are shortened.
  showBadge(badge, total > 100'000 ? converter::getQuantityK(total) : Value(total).str(),
            total > 0 ? Key("trader_light_green") : Key("beige"));
}

// Lays out the rows last stored in the visit, so visit.shelf or visit.cart has to be brought up to
// date before the call.
void showCells(Screen& screen, bool isCart) {
  const Visit& visit = screen.state<Visit>();
  const Widget cells = screen[isCart ? Key("cart") : Key("shelf")]["cells"];
  const int columns = isCart ? kCartColumns : kShelfColumns;
  panels::KeptWidgets kept(screen.group, isCart ? Key("cartTable") : Key("traderTable"));
  int place = 0;
  for (const TradeRow& row : isCart ? visit.cart : visit.shelf) {
    // Cells are kept by product id, so a product that stays on show is moved and updated instead
    // of being built again.
    const Widget cell = kept.take(row.product.id, [&] {
      return trade_cell::create(cells, isCart ? visit.kind.cartCell : visit.kind.shelfCell, row.product,
                                visit.dealer().getCurrencyId());
    });
    // Centres the grid on its group. On the shelf, place 7 is column 2 of row 1, which gives (0,
    // 0), the very middle; place 0 lies two cells left and one up.
    cell.position({.x = (place % columns - (columns - 1) / 2.0) * trade_cell::width(),
                   .y = (place / columns - (kRows - 1) / 2.0) * trade_cell::height()});
    // The side is compared as well as the id, because the same product can lie on the shelf and in
    // the cart at once.
    trade_cell::update(
        cell, row, isCart,
        visit.selected && visit.selected->isInCart == isCart && visit.selected->product.id == row.product.id);
    ++place;
  }
  // Has to follow the loop: what no row has taken by then is no longer on show.
  kept.removeRest();
}

void showShelf(Screen& screen) {
  Visit& visit = screen.state<Visit>();
  const TradePage all = visit.dealer().getProductDataList({.sortId = visit.sortId, .cellCount = kPage});
  visit.pageMax = all.pageCount;
  // The list may have shrunk since the last look, so a page that no longer exists falls back to
  // the last one. The start below counts from page 1, so the dealer must report at least one page.
  visit.pageNum = std::min(visit.pageNum, visit.pageMax);
  const auto first = all.rows.begin() + (visit.pageNum - 1) * kPage;
  // The last page may be partly filled: with 32 rows, page 3 starts at row 30 and copies only 2.
  // Taps look up their product in this copy.
  visit.shelf.assign(first, first + std::min<ptrdiff_t>(kPage, all.rows.end() - first));
  showCells(screen, false);
  screen["page"].setText(std::to_string(visit.pageNum) + "/" + std::to_string(visit.pageMax));
  for (const Key part : {Key("page"), Key("previous"), Key("next")})
    screen[part]->isVisible = visit.pageMax > 1;
  screen["sort"].setText(strings.get("sortList", visit.sortId));
}

void showSteps(Screen& screen) {
  const Visit& visit = screen.state<Visit>();
  const std::vector<int> steps = visit.steps();
  // The arrows and button faces turn round when the selected product would go from the cart back
  // to the shelf.
  const double turn = visit.isCartSelected() ? 180 : 0;
  for (size_t at = 0; at < kSteps; ++at) {
    const Widget button = screen[Key("amount" + std::to_string(at + 1))];
    button->isVisible = at < steps.size();
    if (at < steps.size()) button.setText("x" + std::to_string(steps[at]));
    button["bg"]->rotation = turn;
  }
  for (const Key arrow : {Key("arrow1"), Key("arrow2")}) screen[arrow]->rotation = turn;
}

void updateTimer(Screen& screen) {
  const Visit& visit = screen.state<Visit>();
  if (!visit.counter) return;
  const Widget timer(dealerSide(screen)("timer"));
  const double progress = visit.dealer().getRestockProgress();
  // The clock is shown only while the restock is still running, that is while progress is below 1.
  timer->isVisible = progress < 1;
  updateRestockTimer(timer, visit.dealer().getRestockTimeLeft(), progress);
}

void refresh(Screen& screen) {
  Visit& visit = screen.state<Visit>();
  if (!visit.counter) return;
  showLoad(playerSide(screen)["load"], visit.counter->getCartWeight());
  // The money comes before the total, because showMoney also answers the funds that the total is
  // measured against.
  const double funds =
      visit.counter->showMoney(Widget(dealerSide(screen)("strip")), Widget(playerSide(screen)("strip")));
  showTotal(screen["total"], *visit.counter, funds);
  showShelf(screen);
  // Fetched before the cells are drawn, as showCells reads the visit and not the dealer.
  visit.cart = visit.dealer().getProductCartList();
  showCells(screen, true);
  showSteps(screen);
}

// --- What the player does ---

void hideName() { main::animation->stop("text_hover"); }

void showName(const Product& product, engine::Point at, double time) {
  // One id serves each name shown, so the previous one is stopped before the next starts.
  hideName();
  main::animation->run(
      Value::record({{"id", "text_hover"},
                     {"text", main::itemlist->getDescription({.id = product.itemId})["name"]},
                     {"x", at.x},
                     {"y", at.y - 0.6 * trade_cell::height()},
                     {"showTime", time},
                     {"hideTime", 500}}));
}

// Answers null when the cell's product is not among the rows. The pointer leads into the visit's
// own list, so it holds through a handler, until the refresh afterwards fills that list again.
const TradeRow* rowOf(const std::vector<TradeRow>& rows, const Widget& cell) {
  const auto found =
      std::ranges::find(rows, Key(cell("productId")), [](const TradeRow& row) { return row.product.id; });
  return found == rows.end() ? nullptr : &*found;
}

void tapShelf(Visit& visit, const Widget& cell) {
  const TradeRow* row = rowOf(visit.shelf, cell);
  if (!row) return;
  // Comes before the block test, so that a blocked product still tells its name.
  showName(row->product, obj::getObjXY(cell), 750);
  if (row->isBlock) return;
  // Dropped before the check, so a refused tap leaves nothing selected.
  visit.selected.reset();
  Access access = visit.dealer().checkAddProductCart(row->product);
  // He carries some, but too little for a lot.
  if (!access && row->quantity < 1 && row->quantityAll > 0)
    access.reason =
        action::needed(getCountedName(row->product.itemId, row->product.count - row->quantityAll));
  if (!isGranted(access)) return;
  visit.dealer().addProductCart(row->product);
  if (row->quantityAll > 1) visit.selected = Selection{row->product, false, row->quantity};
  panels::playSound("move_goods");
}

void tapCart(Visit& visit, const Widget& cell) {
  const TradeRow* row = rowOf(visit.cart, cell);
  if (!row) return;
  visit.dealer().removeProductCart(row->product);
  visit.selected.reset();
  // The row still holds the count from before the removal, hence the minus one: of 5 lots 4 are
  // left, and the last lot leaves nothing to select.
  if (row->quantity > 1) visit.selected = Selection{row->product, true, row->quantity - 1};
  panels::playSound("move_goods");
  hideName();
  // When buying, the name appears only if some of the product is still left in the cart.
  if (visit.kind.isSelling || visit.selected)
    showName(row->product, obj::getObjXY(cell), visit.kind.isSelling ? 750 : 1000);
}

void holdCell(const Event& event) {
  hideName();
  main::interface->open(Value::record({{"id", "item_obj_info"},
                                       {"itemObj", event.button()("itemObj")},
                                       {"target", event.button().asValue()}}));
}

void moveStep(Visit& visit, size_t at) {
  const std::vector<int> steps = visit.steps();
  // Also covers the case of no selection, as the list is then empty; past this line visit.selected
  // can be read.
  if (at >= steps.size()) return;
  Selection& selected = *visit.selected;
  if (selected.isInCart)
    visit.dealer().removeProductCart(selected.product, steps[at]);
  else if (isGranted(visit.dealer().checkAddProductCart(selected.product)))
    visit.dealer().addProductCart(selected.product, steps[at]);
  else
    return;
  // The selection lasts only while more than one lot is left: 12 less 10 leaves 2 and keeps it, 11
  // less 10 leaves 1 and ends it. The local reference must not be used after the reset.
  if ((selected.quantity -= steps[at]) <= 1) visit.selected.reset();
}

void deal(Visit& visit) {
  if (!isGranted(visit.counter->checkDeal())) return;
  // Judged by the cart as last shown, and before the deal, which may change it.
  if (!visit.cart.empty()) panels::playSound(visit.kind.dealSound);
  // Only a selection in the cart goes; one on the shelf outlives the deal.
  if (visit.isCartSelected()) visit.selected.reset();
  // Last, since it may close the screen.
  visit.counter->deal();
}

void clearCart(Visit& visit) {
  visit.dealer().removeProductCartAll();
  if (visit.isCartSelected()) visit.selected.reset();
}

void nextSort(Visit& visit) {
  const auto at = static_cast<size_t>(std::ranges::find(kSorts, visit.sortId) - std::begin(kSorts));
  // Goes round: from "quantity" at index 2, (2 + 1) % 3 leads back to "price". The new order
  // starts at page 1.
  visit.sortId = kSorts[(at + 1) % std::size(kSorts)];
  visit.pageNum = 1;
}

void turnPage(Visit& visit, int by) {
  // Wraps at both ends. Adding pageMax keeps the left side of % from going negative: from page 1
  // of 3, one step back gives (0 - 1 + 3) % 3 + 1 = 3.
  visit.pageNum = (visit.pageNum - 1 + by + visit.pageMax) % visit.pageMax + 1;
  if (visit.pageMax > 1) visit.selected.reset();
}

// Every control changes the visit, and the screen then shows it anew. A deal may move a quest on, which may
// close the screen.
Handler acting(Key id, HandlerOf<Visit&, const Widget&> change) {
  // The handlers are registered before any screen is open, so they carry the id and find the
  // screen at each event. The reference is held across the change, because isOpen is read
  // afterwards.
  return [id, change](const Event& event) {
    const engine::Ref<Screen> screen(screens().screen(id));
    if (!screen || !screen->state<Visit>().counter) return;
    change(screen->state<Visit>(), event.button());
    if (screen->isOpen) refresh(*screen);
  };
}

// --- Building ---

void createSide(const Widget& side, int columns) {
  const double wide = sideWidth(columns), rim = 0.01 * SHK;
  obj::create({.parent = side,
               .width = wide + rim,
               .height = gridHeight() + rim,
               .rectRadius = rim,
               .y = gridY(),
               .color = "beige_black"});
  obj::create({.parent = side,
               .image = "image/texture/bg_paper.jpg",
               .width = wide,
               .height = gridHeight(),
               .rectRadius = rim / 2,
               .y = gridY(),
               .color = {0.4, 0.36, 0.34},
               .filter = "filter.custom.borderlessCeils",
               .filterValues = Value::record({{"xNum", columns}, {"yNum", kRows}})});
  // The group sits at the grid's centre, which is the origin that showCells counts from.
  obj::create({.id = "cells", .parent = side, .group = true, .y = gridY(), .anchorChildren = Choice::no});
}

// The strips of the two, and under them the clock of the one and the load of the other. The cart's side
// leaves room for the button that closes the screen.
void createHeads(Screen& screen) {
  const Visit& visit = screen.state<Visit>();
  const Base base = visit.dealer().getBaseNpc();
  for (const Widget& side : {dealerSide(screen), playerSide(screen)}) {
    const bool isCart = side == screen["cart"];
    const double wide = sideWidth(isCart ? kCartColumns : kShelfColumns), spare = isCart ? 0.06 * SHK : 0;
    // Clock and load sit at the rims that face the middle, as the outer ones hold the sort and
    // clear buttons. Each is shifted inwards by half its width.
    const double toolX = isCart ? -wide / 2 : wide / 2, inwards = isCart ? 1 : -1;
    Widget strip;
    if (side == dealerSide(screen)) {
      strip = visit.counter->createDealerStrip(side, wide - spare);
      const Widget timer = createRestockTimer(side, 0.36 * SHK);
      timer.position({.x = toolX + inwards * 0.18 * SHK, .y = toolsY()});
      side.remember("timer", timer.asValue());
    } else {
      strip = createPlayerStrip(side, base, wide - spare);
      createBadge(side, {"load", "icon_weight", 0.28 * SHK, toolX + inwards * 0.14 * SHK, toolsY()});
    }
    // Narrower by spare and moved left by half of it, the strip keeps its left end and frees room
    // on the right.
    strip.position({.x = -spare / 2, .y = stripY()});
    // Remembered under the same name on both sides, so refresh finds it through dealerSide and
    // playerSide.
    side.remember("strip", strip.asValue());
  }
  createBadge(screen.group,
              {"total", getCurrencyIcon(base.getCurrencyId()), 0.2 * SHK, cartX() - 0.075 * SHK, footY()});
}

void open(Screen& screen, const CounterScreen& kind, const Parameters& parameters) {
  Visit& visit = screen.state<Visit>();
  std::shared_ptr<Counter> counter = kind.meet(parameters[kind.dealer]);
  // A second call must not build the widgets twice. Without a base the visit stays empty, and the
  // screen shows no goods.
  if (visit.counter || !counter->dealer().getBaseNpc()) return;
  // Must come before createHeads, which reads the kind to tell whose side is whose.
  visit = {.kind = kind, .counter = std::move(counter), .sortId = kind.firstSort};
  screen.remember("baseObj", visit.dealer().getBaseNpc().record);
  createSide(screen["shelf"], kShelfColumns);
  createSide(screen["cart"], kCartColumns);
  createHeads(screen);
  updateTimer(screen);
  refresh(screen);
}

void close(Screen& screen) {
  const Visit& visit = screen.state<Visit>();
  // Lots put in the cart but not dealt for are taken out again on leaving.
  if (visit.counter) visit.dealer().removeProductCartAll();
  if (!visit.kind.isSelling) hideName();
  returnToSquare(screen);
}

WidgetList buttonsOf(const CounterScreen& kind) {
  WidgetList all;
  const auto add = [&](Key id, ButtonDefinition button, double x, double y, Choice isVisible = Choice::open) {
    // Reads button.id, so it has to stay ahead of the move in the next line.
    all.push_back({.id = id, .button = button.id, .x = x, .y = y, .isVisible = isVisible});
    main::button->init(std::move(button));
  };
  // The prefix keeps the buttons of one kind of counter apart from those of another, as they are
  // registered by id.
  const auto named = [&](const std::string& name) { return Key(kind.prefix + "_" + name); };
  const double tool = 0.06 * SHK, shelfLeft = shelfX() - sideWidth(kShelfColumns) / 2;
  const double cartRight = cartX() + sideWidth(kCartColumns) / 2;

  add("sort",
      {.id = named("sort"),
       .obj = {{.width = 0.34 * SHK, .height = tool, .color = {0, 0}, .tap = true, .isHitTestable = true},
               {.defaultFile = "button_sorting_on",
                .overFile = "button_sorting_off",
                .width = tool,
                .left = -0.17 * SHK},
               {.image = "brown_arrow", .width = 0.026 * SHK, .x = -0.092 * SHK, .rotation = -90},
               {.text = "",
                .left = -0.072 * SHK,
                .color = "black",
                .fontSize = 0.031 * SHK,
                .widthMax = 0.24 * SHK}},
       .action = acting(kind.id, nextSort),
       .soundId = "button_menu"},
      shelfLeft + 0.17 * SHK, toolsY());
  add("clear",
      {.id = named("clear"),
       .obj = {{.defaultFile = "button_trash_on", .overFile = "button_trash_off", .width = tool}},
       .action = acting(kind.id, clearCart),
       .soundId = "move_goods"},
      cartRight - tool / 2, toolsY());
  // Has no sound of its own: deal plays one, and only once the deal is granted and the cart holds
  // something.
  add("deal",
      {.id = kind.dealButton,
       .obj = {{.defaultFile = "button4",
                .overFile = "button4_over",
                .width = 0.26 * SHK,
                .height = 0.066 * SHK},
               {.text = kind.dealText, .color = "beige", .fontSize = 0.035 * SHK, .widthMax = 0.22 * SHK}},
       .action = acting(kind.id, deal)},
      cartRight - 0.128 * SHK, footY());
  for (const int by : {-1, 1})
    add(by < 0 ? Key("previous") : Key("next"),
        {.id = named(by < 0 ? "prev_page" : "next_page"),
         .obj = {{.width = 0.2 * SHK, .height = tool, .color = {0, 0}, .tap = true, .isHitTestable = true},
                 {.defaultFile = "icon_back",
                  .overFile = "icon_back_over",
                  .width = 0.052 * SHK,
                  .flipX = by < 0}},
         .action = acting(kind.id, [by](Visit& visit) { turnPage(visit, by); }),
         .soundId = "button_diary"},
        shelfX() + by * (sideWidth(kShelfColumns) / 2 - 0.1 * SHK), footY());
  main::button->initTemplate({.id = named("amount"),
                              .obj = {{.id = "bg",
                                       .defaultFile = "button_amount_on",
                                       .overFile = "button_amount_off",
                                       .width = 0.16 * SHK},
                                      {.text = "", .color = "beige", .fontSize = 0.036 * SHK}},
                              .soundId = "move_goods"});
  // Hidden until showSteps finds a step for them. They stand at -0.02, 0.08 and 0.18 SHK from the
  // grid's centre, below the two arrows.
  for (size_t at = 0; at < kSteps; ++at) {
    const std::string name = "amount" + std::to_string(at + 1);
    add(name,
        {.id = named(name),
         .templateId = named("amount"),
         .action = acting(kind.id, [at](Visit& visit) { moveStep(visit, at); })},
        middleX(), gridY() + (0.1 * static_cast<double>(at) - 0.02) * SHK, Choice::no);
  }
  return all;
}

}  // namespace

void defineCounter(const CounterScreen& kind) {
  trade_cell::define(kind.shelfCell, acting(kind.id, tapShelf), holdCell);
  trade_cell::define(kind.cartCell, acting(kind.id, tapCart), holdCell);
  const auto arrow = [](Key id, double y) {
    return WidgetDescriptor{.id = id,
                            .image = "base_back",
                            .width = 0.08 * SHK,
                            .x = middleX(),
                            .y = gridY() + y,
                            .color = {0.45, 0.32, 0.2}};
  };
  WidgetList all{
      {.id = "shelf", .group = true, .x = shelfX(), .anchorChildren = Choice::no},
      {.id = "cart", .group = true, .x = cartX(), .anchorChildren = Choice::no},
      arrow("arrow1", -0.185 * SHK),
      arrow("arrow2", -0.12 * SHK),
      {.id = "page", .text = "1/1", .x = shelfX(), .y = footY(), .color = "black", .fontSize = 0.036 * SHK},
      {.text = tr("total"),
       .y = footY(),
       .left = cartX() - sideWidth(kCartColumns) / 2,
       .color = "black",
       .fontSize = 0.034 * SHK,
       .widthMax = 0.13 * SHK}};
  for (WidgetDescriptor& button : buttonsOf(kind)) all.push_back(std::move(button));

  ScreenDefinition screen = serviceScreen(kind.id, Key(kind.prefix + "_close"), std::move(all));
  screen.takes = {kind.dealer, "baseId"};
  // Takes a copy of the kind, since the hook runs at a later opening, when the reference may no
  // longer hold.
  screen.updateAfterOpen = [kind](Screen& opened, const Parameters& parameters) {
    open(opened, kind, parameters);
  };
  screen.update = refresh;
  screen.updateTick100 = updateTimer;
  screen.close = close;
  screens().init(std::move(screen));
}

}  // namespace vastel
