/*
 * Shows one recipe, dish or workshop product and turns the player's choice into a craft or a
 * purchase of the recipe. The screen's state is one Order: open() fills it and draws what depends
 * on the event alone, then refresh() works out the rest from it, the highest count first, then the
 * card, the gains, the needs and the controls. The slider and the two step buttons change the
 * count and call refresh() again, which also runs on the screen's updates. start() checks
 * everything once more, closes the screen and hands the order to main::craftMaster.
 */
#include <algorithm>

#include "base/converter.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/craft/craft_master.h"
#include "rules/craft/recipe.h"
#include "rules/items/amount.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "screens/common/event_cells.h"
#include "screens/common/icons.h"
#include "screens/craft/looks.h"
#include "services/sound/sound.h"
#include "ui/screen.h"

// "recipe_craft" {eventObj, isBlock}: a recipe, a dish or a workshop's product before it is made. On the left
// what comes of it, on the right what it takes, how many, and the button that starts or learns it.
namespace vastel {

namespace {

double margin() { return 0.035 * SHK; }
double sheetWidth() { return 0.8 * SWK; }
double sheetHeight() { return 0.75 * SHK; }
double leftWidth() { return 0.5 * SHK; }
// Three margins are taken off: one at each side of the sheet and one between the columns.
double rightWidth() { return sheetWidth() - leftWidth() - 3 * margin(); }
// leftX and rightX are the middles of the columns, counted from the middle of the sheet. On a
// sheet 1.6 SHK wide the left column runs from -0.765 to -0.265 and the right one from -0.23 to
// 0.765, which leaves one margin of 0.035 between them.
double leftX() { return margin() + (leftWidth() - sheetWidth()) / 2; }
double rightX() { return (sheetWidth() - rightWidth()) / 2 - margin(); }
double rowHeight() { return 0.083 * SHK; }

// Lives as the state of the open screen. The event is unset until open() assigns it, and refresh()
// brings count back into 1 to most whenever either may have changed.
struct Order {
  Value event;
  bool isBlock = false;
  int count = 1, most = 1;

  CraftOptions options() const {
    // The workshop flag is asked first, so it decides even for a record whose class is a dish.
    // Whatever is neither counts as a recipe.
    const Key kind = event["isWorkshopCraft"] ? Key("workshop_craft")
                     : looks::isDish(event)   ? Key("cooking")
                                              : Key("recipe");
    return {.event = event, .eventName = kind, .iterations = count};
  }
  EventCard card() const {
    // With a count of 5 the card is asked for with mult 5 and iterations 1, while the check, the
    // time and the start get iterations 5 from options(). std::exchange hands the old number to
    // mult and leaves 1 behind.
    CraftOptions all = options();
    all.mult = std::exchange(all.iterations, 1);
    return main::craft->getData(all);
  }
  // An unlearned recipe has to be bought before it can be made, whereas an untried dish can be
  // cooked straight away. Both tests look at the same class, so at most one of them holds.
  bool isUnlearned() const { return looks::isRecipe(event) && !main::recipe->checkKnown(event["id"]); }
  bool isUntried() const { return looks::isDish(event) && !main::cooking->checkKnown(event["id"]); }
  // What forbids it whatever is at hand.
  std::string getBar() const {
    // An empty text means that nothing forbids it. Missing materials don't count here; they come
    // from main::craft->check. For an unlearned recipe the answer is whether it can be bought, not
    // whether it can be made.
    if (isBlock) return tr("crafting.blocked");
    if (isUnlearned()) return main::recipe->checkBuy(event["id"]).reason;
    if (isUntried() && !Cooking::checkLevel(event))
      return tr("crafting.needLevel", {{"num", event["level"]}});
    return {};
  }
};

// Meant for the handlers of this screen's own widgets: the pointer is followed unchecked, so the
// screen must still exist.
Screen& sheet() { return *screens().screen("recipe_craft"); }

Widget addWords(const ScrollWidget& list, const Value& text, double width, const Paint& colour = "black") {
  const Widget words =
      obj::create({.text = text, .width = width, .color = colour, .fontSize = 0.028 * SHK, .align = "left"});
  list.add(words);
  return words;
}

// --- What comes of it ---

// What the thing does when it is eaten or used.
void addEffects(const ScrollWidget& about, const Value& item) {
  // Just the first of the four uses that the item has is shown, in this order; the return at the
  // end of the loop body skips the others. An item with none of them adds nothing.
  for (const Key use : {Key("eat"), Key("eat1"), Key("use"), Key("use1")}) {
    if (!item["events"][use]) continue;
    const EventCard card = main::craft->getData({.id = item["id"], .eventName = use});
    if (card.stateList.length())
      about.add(createStateIcons(about.body(), card.stateList, {.x = 0}, leftWidth()));
    for (const Value& disease : card.diseaseList.items()) {
      const Widget line = createDiseaseLine(about.body(), disease, leftWidth());
      line.position({.left = -leftWidth() / 2});
      about.add(line);
    }
    return;
  }
}

// Runs once for each opening, as it adds to the list without clearing it. The order of the calls
// is the order on the screen: effects, description, by-products.
void showResult(Screen& screen, const Order& order) {
  const EventCard card = order.card();
  const Value& item = main::itemlist->getAll()[card.give[1][1]];
  screen["title"].setText(card.name);
  createItemIcon({.parent = screen["picture"],
                  .id = looks::getPictureId(order.event),
                  .width = 0.19 * SHK,
                  .notAction = true});
  const ScrollWidget about(screen["about"]);
  addEffects(about, item);
  if (order.event["text"])
    addWords(about, order.event["text"], leftWidth());
  else if (item)
    addWords(about, main::itemlist->getDescription({.id = item["id"], .notInfo = true})["text"], leftWidth());
  // An empty line holds the place at the end of the list. showGains finds it by the name "extras"
  // and writes the by-products into it on each refresh.
  screen.remember("extras", addWords(about, "", leftWidth(), looks::kMet).asValue());
  about.update();
}

// The card already carries the chosen count through mult. The time is asked for with
// order.options() instead, where the count stands in iterations.
void showGains(Screen& screen, const Order& order, const EventCard& card) {
  const Value& gift = card.give[1];
  screen["count"].setText(gift ? getTimesSign(Key(gift[1])) + getEventCellText(gift) : "");
  const double held = gift ? main::inventory->getItemCountAll(gift[1]) : 0;
  screen["held"].setText(gift ? tr("crafting.held", {{"num", getAmountText(Key(gift[1]), held)}}) : "");
  screen["exp"].setText(card.exp > 0 ? card.expText : "");
  screen["time"].setText(looks::getDuration(main::craftMaster->getTime(order.options())));

  std::string extras;
  // Lists count from 1 and give[1] is the main product shown above, so by-products begin at 2. One
  // that has a chance goes without the times sign. Each entry starts with a line break, which sets
  // it below the heading.
  for (int at = 2; at <= card.give.length(); ++at)
    extras += "\n+ " + main::itemlist->getTagName(card.give[at][1]) + " " +
              (card.give[at]["chance"] ? "" : getTimesSign(Key(card.give[at][1]))) +
              getEventCellText(card.give[at]);
  Widget(screen("extras")).setText(extras.empty() ? "" : caption(tr("crafting.byProducts")) + extras);
  // The text may now take more or fewer lines than before, so the list is updated after it.
  ScrollWidget(screen["about"]).update();
}

// --- What it takes ---

// Of the things that would meet a need, the one that the survivor is nearest to making.
Value getMakeable(Key idOrTag) {
  // Stays empty when none of the things has a recipe; the callers take that as not makeable.
  Value best;
  double bestDistance = HUGE_VAL;
  for (const Key id : main::itemlist->tag.getItemList(idOrTag)) {
    const Value& item = main::itemlist->get(id);
    const Value& recipe = main::recipe->getCraftRecipeObj(item);
    if (!recipe) continue;
    const bool isKnown = looks::isDish(recipe) || main::recipe->checkKnown(recipe["id"]);
    // The steps of 1000 put what can be made now before what lacks something, and that before what
    // isn't known, as long as levels stay below 1000. A level 10 recipe that is ready scores 10, a
    // known one of level 3 that lacks something 1003, an unknown one of level 1 2001. A missing
    // level counts as 200, and on a tie the first one found stays.
    double distance = recipe["level"].number(200);
    if (!isKnown)
      distance += 2000;
    else if (!main::craft->check({.event = recipe}))
      distance += 1000;
    if (distance < bestDistance) best = item, bestDistance = distance;
  }
  return best;
}

// The need is read from the row, where showNeed leaves the latest one. If nothing that meets it
// can be made, the window shows the item that the list gives for the tag.
void explainNeed(const Event& event) {
  const Widget row = event.button();
  const Value need = row("cell");
  const Value makeable = getMakeable(need[1]);
  main::interface->open(
      "item_obj_info",
      Value::record({{"itemObj", makeable ? makeable : main::itemlist->getTagItemObj(need[1])},
                     {"target", row("icon")},
                     {"isRecipe", true}}));
}

// Builds what stays the same while the screen is open: name, picture and whether the thing can be
// made at all. showNeed sets the rest on each refresh.
Widget makeNeed(const Value& need) {
  const Widget row = main::button->create({.id = "need:" + need[1].str(),
                                           .templateId = "recipe_need",
                                           .notGlobal = true,
                                           .obj = {{.id = "name", .text = looks::getNeedName(need[1])}}});
  row.remember("icon", createItemIcon({.parent = row,
                                       .id = need[1],
                                       .width = 0.88 * rowHeight(),
                                       .notAction = true,
                                       .left = row["bg"].getLeft() + 0.06 * rowHeight()})
                           .asValue());
  // An inverted need is met by the thing being absent, so making it would be no help.
  row.remember("isMakeable", !need["isInvert"] && getMakeable(need[1]));
  return row;
}

std::string getNeedText(const Value& need, bool isMet) {
  // Inverted needs come first because their words turn round: met means that the thing isn't
  // there. Of the others, those for more than one show held and wanted, such as "3 / 5", and a
  // plain need for one just says whether it is at hand.
  if (need["isInvert"]) return isMet ? tr("crafting.notHere") : tr("crafting.inTheWay");
  if (need[3] || need["isView"] || need[2].number(1) > 1)
    return getAmountText(Key(need[1]), need["countAll"].number()) + " / " +
           getAmountText(Key(need[1]), need[2].number());
  return isMet ? tr("crafting.atHand") : tr("crafting.notAtHand");
}

void showNeed(const Widget& row, const Value& need) {
  const bool isMet = checkEventCellMet(need);
  // explainNeed reads this when the row is tapped, so it has to be renewed together with the
  // texts.
  row.remember("cell", need);
  row["count"].setText(getNeedText(need, isMet));
  row["count"].setFillColor(isMet ? looks::kMet : looks::kLacking);
  row["bg"].setFillColor(isMet ? Paint(0, 0, 0, 0.11) : Paint(0.7, 0.1, 0, 0.2));
  row["make"]->isVisible = !isMet && row("isMakeable");
}

// What is built begins as a site, and the work on that may take tools that the recipe doesn't.
void addSiteTools(const Order& order, EventCard& card) {
  const Value& gift = card.give[1];
  // A site is assumed just for a building whose picture differs from what the recipe gives at
  // first. If both are the same thing, nothing is added.
  if (!gift || order.event["category"] != Value("building") || order.event["imageItemId"] == gift[1]) return;
  std::string names;
  bool isMet = true;
  for (const Value& tool : main::craft->getData({.id = gift[1], .eventName = "craft"}).needAll.items()) {
    const auto isSame = [&](const Value& need) { return need[1] == tool[1]; };
    // If the recipe takes a hammer and the site a hammer and a saw, the saw alone is named. All
    // the tools named share one condition, which is met when each of them is.
    if (std::ranges::any_of(card.needAll.items(), isSame)) continue;
    names += (names.empty() ? "" : ", ") + main::itemlist->getTagName(tool[1]);
    isMet &= checkEventCellMet(tool);
  }
  if (!names.empty()) card.conditions.push_back({caption(tr("crafting.siteTools"), names), isMet});
}

// Two needs to a line, and under them what is said in words.
void showNeeds(Screen& screen, const EventCard& card) {
  const ScrollWidget list(screen["needs"]);
  // Rows are kept in this table and used again by their number, and name and picture are set when
  // a row is made. That relies on needAll holding the same things in the same order for as long as
  // one event is shown.
  Value rows = screen("needTable");
  const double step = rowHeight() + 0.008 * SHK, top = -list.getHeight() / 2;
  const int count = card.needAll.length();
  screen["needTitle"]->isVisible = count > 0 || !card.conditions.empty();
  for (int at = 0; at < count; ++at) {
    if (!rows.has(at + 1)) {
      const Widget row = makeNeed(card.needAll[at + 1]);
      // The row goes straight into the body instead of through list.add, because its place is
      // worked out here. That is also why the content size has to be set by hand at the end.
      list.body().as<engine::Group>()->insert(engine::Ref<engine::Display>(row.display()));
      // Even numbers stand on the left, odd ones on the right, and at / 2 drops the remainder: the
      // row with at = 3 is on the right of the second line, its middle 1.5 steps below the top.
      row.position({.x = (at % 2 ? 1 : -1) * (rightWidth() - row["bg"].getWidth()) / 2,
                    .y = top + (at / 2 + 0.5) * step});
      rows.push(row.asValue());
    }
    showNeed(Widget(rows[at + 1]), card.needAll[at + 1]);
  }
  // An odd last need takes a line of its own: 5 needs make (5 + 1) / 2 = 3 lines.
  double height = (count + 1) / 2 * step;
  // The notes are built anew each time, so the old ones must go first.
  Widget(screen("notes")).remove();
  if (const Widget notes = createCardNotes(list.body(), card, rightWidth())) {
    notes.position({.x = 0, .top = top + height});
    screen.remember("notes", notes.asValue());
    height += notes.getHeight();
  }
  list.as<engine::ScrollView>()->setContentSize(rightWidth(), height);
}

// --- How many, and the button ---

std::string getCaption(const Order& order) {
  if (order.isUnlearned()) return tr("crafting.learn");
  if (order.isUntried()) return tr("crafting.try");
  return looks::isDish(order.event) ? tr("events.cook") : tr("events.create");
}

void showControls(Screen& screen, const Order& order) {
  const std::string bar = order.getBar();
  const Access access = main::craft->check(order.options());
  std::string hint = bar;
  // Learning takes no materials, so an unlearned recipe shows its cost and the points in hand, and
  // the reason from the check is left for the rest. For the same purpose isPossible passes over
  // access here.
  if (hint.empty() && order.isUnlearned())
    hint = tr("crafting.learnFor",
              {{"cost", order.event["cost"]}, {"num", main::level->getHeroValue("pointRecipe")}});
  else if (hint.empty())
    hint = access.reason;
  const bool isPossible = bar.empty() && (order.isUnlearned() || access);
  screen["hint"].setText(hint);
  screen["hint"].setFillColor(isPossible ? Paint("black") : looks::kLacking);
  // The slider and the hint stand at the same height, so the slider appears just when there is no
  // hint to show.
  for (const Key part : {Key("less"), Key("slider"), Key("more")})
    screen[part]->isVisible = hint.empty() && order.most > 1;

  const Widget start = screen["start"];
  start.setText(getCaption(order) + (order.count > 1 ? " x" + std::to_string(order.count) : ""));
  start.setPress(order.isBlock);
  // The button is dimmed, not shut off: a press still reaches start(), which can say what is
  // missing.
  start["bg"].setFillColor(isPossible ? Paint("white") : Paint(0.85, 0.7, 0.75));
  start->alpha = isPossible ? 1 : 0.6;
}

void refresh(Screen& screen) {
  Order& order = screen.state<Order>();
  // An update may come before open() has set the order.
  if (!order.event) return;
  const bool isMany = order.event["isCraftMult"] && !order.isUnlearned() && order.getBar().empty();
  CraftOptions one = order.options();
  // The highest count is asked for from a single piece, so that the count chosen now has no part
  // in it.
  one.iterations = 1;
  order.most = isMany ? main::craft->getIterationMax(one) : 1;
  // If the materials shrink from enough for 8 to enough for 5, a count of 8 becomes 5. This comes
  // before the card is made, so that amounts and needs fit the new count. std::clamp needs most to
  // be at least 1.
  order.count = std::clamp(order.count, 1, order.most);
  EventCard card = order.card();
  if (!order.event["isWorkshopCraft"])  // whose fee is always shown
    std::erase_if(card.conditions, [](const EventCard::Condition& condition) { return condition.isMet; });
  // Added after the met conditions are dropped, so the site tools stay in sight even when all are
  // at hand.
  addSiteTools(order, card);
  showGains(screen, order, card);
  showNeeds(screen, card);
  showControls(screen, order);
}

void slide(const Event& event) {
  Order& order = sheet().state<Order>();
  // The slider gives 0 to 100, spread over 1 to most: with most at 11, a value of 30 gives 1 + 3 =
  // 4.
  order.count = 1 + static_cast<int>(std::round(event.value / 100 * (order.most - 1)));
  refresh(sheet());
}

void step(int by) {
  Order& order = sheet().state<Order>();
  // The count may leave its range here by one, and refresh() brings it back. The slider is set
  // only after that, by the reverse of the sum in slide(): 4 of 11 gives 30. The divisor is at
  // least 1 for when most is 1.
  order.count += by;
  refresh(sheet());
  sheet()["slider"].setValue(100.0 * (order.count - 1) / std::max(order.most - 1, 1));
}

void learn(Key id) {
  if (const Access bought = main::recipe->buy(id); !bought) return main::animation->warn(bought.reason);
  main::sound->run(Value::record({{"id", "get_xp"}}));
  // The recipe now counts as known, so the button changes from learning to making, and the list
  // behind can move it to another section.
  refresh(sheet());
  screens().update("recipe_list");
}

void start() {
  // A copy, not a reference: closing the screen removes it together with its state, and the order
  // is still needed for the start after that.
  const Order order = sheet().state<Order>();
  if (const std::string bar = order.getBar(); !bar.empty()) {
    sheet()["start"].setPress(order.isBlock);
    if (!order.isBlock) main::animation->warn(bar);
    return;
  }
  if (order.isUnlearned()) return learn(order.event["id"]);
  // Checked again at the press, since what is at hand may have changed after the last refresh.
  if (const Access access = main::craft->check(order.options()); !access)
    return main::animation->warn(access.reason);
  screens().close("recipe_craft");
  main::craftMaster->start(order.options());
}

// --- The screen ---

void open(Screen& screen, const Parameters& parameters) {
  // Another recipe takes the place of the one that is shown.
  if (screen.isOpen) {
    // Removing the screen first drops the old order, rows and texts, so nothing of the former
    // recipe stays in the new one.
    screens().remove("recipe_craft");
    return screens().open("recipe_craft", parameters.whole());
  }
  const Value& event = parameters["eventObj"];
  if (!event) return screens().remove("recipe_craft");
  screen.show(true);
  screen.remember("eventObj", event);
  // A fresh table makes showNeeds build the rows for this event.
  screen.remember("needTable", Value::table());
  // The state must be set before refresh(), which does nothing without an event. The reference is
  // to the state itself, so it follows what refresh() changes.
  const Order& order =
      screen.state<Order>() = {.event = event, .isBlock = static_cast<bool>(parameters["isBlock"])};
  if (looks::isRecipe(event)) main::recipe->setSeen(event["id"]);
  showResult(screen, order);
  refresh(screen);
  ScrollWidget(screen["needs"]).scrollTop();
}

void defineButtons() {
  // Two rows and the gap of 0.008 SHK fill the column. The texts begin 1.08 row heights from the
  // row's left edge, clear of the picture, which ends at 0.06 + 0.88 = 0.94.
  const double width = (rightWidth() - 0.008 * SHK) / 2, left = 1.08 * rowHeight() - width / 2;
  const double room = width / 2 - left - 0.008 * SHK;
  main::button->initTemplate(
      {.id = "recipe_need",
       .obj = {{.id = "bg", .width = width, .height = rowHeight(), .rectRadius = 0.008 * SHK, .tap = true},
               {.id = "name",
                .y = -0.02 * SHK,
                .left = left,
                .color = "black",
                .fontSize = 0.028 * SHK,
                .widthMax = room},
               {.id = "count",
                .text = "",
                .y = 0.02 * SHK,
                .left = left,
                .fontSize = 0.03 * SHK,
                .widthMax = room - 0.045 * SHK},
               {.id = "make",
                .image = "icon_master1",
                .width = 0.04 * SHK,
                .y = 0.02 * SHK,
                .right = left + room,
                .color = "black"}},
       .anchorChildren = Choice::no,
       .action = explainNeed,
       .soundId = "button_click"});
  // The action captures by as a copy, because the loop's variable is gone when the button is
  // pressed.
  for (const int by : {-1, 1})
    main::button->init({.id = by < 0 ? Key("recipe_craft_less") : Key("recipe_craft_more"),
                        .obj = {{.defaultFile = "button2", .overFile = "button2_over", .width = 0.07 * SHK},
                                {.text = by < 0 ? "-" : "+",
                                 .color = "beige",
                                 .fontSize = 0.055 * SHK,
                                 .heightMax = 0.07 * SHK}},
                        .action = [by] { step(by); },
                        .soundId = "button_click"});
  main::button->init({.id = "recipe_craft_cross", .templateId = "craft_cross", .action = [] {
                        screens().close("recipe_craft");
                      }});
  main::button->init(
      {.id = "recipe_craft_start",
       .obj = {{.id = "bg",
                .defaultFile = "caption_green",
                .width = 0.42 * SHK,
                .height = 0.085 * SHK,
                .overColor = 0.75},
               {.text = "", .color = "black", .fontSize = 0.042 * SHK, .widthMax = 0.38 * SHK}},
       .action = start,
       .soundId = "button_menu"});
}

WidgetList resultWidgets(double top, double bottom) {
  // The three lines stand beside the picture, and the list takes the full width of the column from
  // 0.01 SHK below the picture down to the bottom.
  const double picture = 0.19 * SHK, left = leftX() - leftWidth() / 2, beside = left + picture + 0.02 * SHK;
  const double room = leftWidth() - picture - 0.02 * SHK;
  const auto line = [&](Key id, double y, double size, const Paint& colour) {
    return WidgetDescriptor{.id = id,
                            .text = "",
                            .y = top + y * SHK,
                            .left = beside,
                            .color = colour,
                            .fontSize = size * SHK,
                            .widthMax = room};
  };
  return {{.id = "picture", .group = true, .x = left + picture / 2, .y = top + picture / 2},
          line("count", 0.045, 0.065, "black"),
          line("held", 0.11, 0.028, looks::kFaint),
          line("exp", 0.155, 0.028, looks::kMet),
          {.id = "about",
           .scroll = true,
           .width = leftWidth(),
           .height = bottom - top - picture - 0.01 * SHK,
           .x = leftX(),
           .bottom = bottom,
           .spaceY = 0.01 * SHK,
           .arrow = Value::record({{"width", 0.06 * SHK}})}};
}

WidgetList orderWidgets(double top, double bottom) {
  const double left = rightX() - rightWidth() / 2, right = rightX() + rightWidth() / 2;
  // Reckoned from the bottom up, so that the list gets whatever height is left. With bottom at
  // 0.34 SHK the button stands at 0.295, the slider at 0.2, and the list ends at 0.15.
  const double startY = bottom - 0.045 * SHK, sliderY = startY - 0.095 * SHK, listEnd = sliderY - 0.05 * SHK;
  const double listTop = top + 0.036 * SHK;
  return {
      {.image = "divider_vertical",
       .width = 0.0035 * SHK,
       .height = bottom - top,
       .x = left - margin() / 2,
       .top = top,
       .color = "black"},
      {.id = "needTitle",
       .text = tr("events.need"),
       .y = top + 0.012 * SHK,
       .left = left,
       .color = "black",
       .fontSize = 0.033 * SHK},
      {.id = "needs",
       .scroll = true,
       .width = rightWidth(),
       .height = listEnd - listTop,
       .x = rightX(),
       .top = listTop,
       .arrow =
           Value::record({{"width", 0.05 * SHK}, {"x", 0}, {"y", (listEnd - listTop) / 2 - 0.02 * SHK}})},
      {.id = "hint",
       .text = "",
       .width = rightWidth(),
       .x = rightX(),
       .y = sliderY,
       .fontSize = 0.03 * SHK,
       .heightMax = 0.085 * SHK},
      {.id = "less", .button = "recipe_craft_less", .y = sliderY, .left = left},
      {.id = "slider",
       .slider = true,
       .width = rightWidth() - 0.17 * SHK,
       .x = rightX(),
       .y = sliderY,
       .action = slide},
      {.id = "more", .button = "recipe_craft_more", .y = sliderY, .right = right},
      {.image = "icon_clock", .width = 0.05 * SHK, .y = startY, .left = left + 0.01 * SHK, .color = "black"},
      {.id = "time",
       .text = "",
       .y = startY,
       .left = left + 0.075 * SHK,
       .color = "black",
       .fontSize = 0.033 * SHK,
       .widthMax = rightWidth() - 0.51 * SHK},
      {.id = "start", .button = "recipe_craft_start", .y = startY, .right = right}};
}

const ScreenModule module("craft/recipe_craft", [] {
  defineButtons();
  const double inner = sheetWidth() - 2 * margin(), titleY = 0.058 * SHK - sheetHeight() / 2;
  // Both columns share these two edges: top lies below the title and its divider, bottom one
  // margin above the sheet's edge.
  const double top = 0.115 * SHK - sheetHeight() / 2, bottom = sheetHeight() / 2 - margin();
  WidgetList widgets = {
      {.id = "sheet", .width = sheetWidth(), .height = sheetHeight(), .blockTap = true},
      {.id = "title",
       .text = "",
       .y = titleY,
       .color = "black",
       .fontSize = 0.05 * SHK,
       .widthMax = inner - 0.2 * SHK},
      looks::divider(inner, 0, top - 0.018 * SHK),
      {.id = "buttonClose", .button = "recipe_craft_cross", .x = inner / 2 - 0.035 * SHK, .y = titleY}};
  for (const WidgetList& side : {resultWidgets(top, bottom), orderWidgets(top, bottom)})
    append(widgets, side);
  screens().init({.id = "recipe_craft",
                  .layer = "ui_craft",
                  .y = (looks::topEdge() + looks::bottomEdge()) / 2,
                  .height = 1.4 * SH,
                  .alpha = 0.6,
                  .block = true,
                  .closeBg = true,
                  .obj = std::move(widgets),
                  .takes = {"eventObj", "isBlock"},
                  .create = [](Screen& screen) { obj::addLeatherBorder(screen["sheet"]); },
                  .open = open,
                  .close =
                      [] {
                        screens().remove("recipe_craft");
                        // A recipe may have been learned meanwhile, so the list sorts its sections
                        // again.
                        screens().update("recipe_list");
                      },
                  .update = [](Screen& screen) { refresh(screen); },
                  .updateTick10 = refresh});
});

}  // namespace

}  // namespace vastel
