/*
 * Lays out a scrolled sheet of cards under headings beside a column of tabs, for screens that are
 * described by define() and filled by show(). show() turns the sections of a page into places,
 * settles the scroll position and leaves it to reveal() to make and fill the cards near the
 * visible part; scrolling runs reveal() again. What a screen keeps between these calls is its
 * Shelf. Cards and tabs come from button templates, which have to be registered before a screen is
 * created. New recipes that come into sight are gathered while the screen is open and reported
 * when it closes.
 */
#include "screens/craft/shelf.h"

#include <algorithm>
#include <map>

#include "base/converter.h"
#include "base/text.h"
#include "rules/craft/craft.h"
#include "rules/craft/recipe.h"
#include "screens/common/event_cells.h"
#include "screens/common/icons.h"
#include "screens/craft/looks.h"

namespace vastel::shelf {

namespace {

// From top to bottom. The same word serves as the recipe category, as the end of the picture's
// name and, but for the kitchen, as the key of the tab's text.
constexpr Key kTabs[] = {kAllTab,     "building", "medicine",  "instrument", "weapon",
                         "component", "armor",    "transport", kKitchenTab};

double margin() { return 0.02 * SHK; }
double sheetHeight() { return looks::bottomEdge() - looks::topEdge() - 2.5 * margin(); }
double tabWidth() { return 0.29 * SHK; }
double wholeWidth() { return SW - 2 * NOTCH_WIDTH - 2.5 * margin(); }
double sheetWidth() { return wholeWidth() - tabWidth(); }
double titleHeight() { return 0.09 * SHK; }
double viewWidth() { return sheetWidth() - 3 * margin(); }
double viewHeight() { return sheetHeight() - titleHeight() - 1.2 * margin(); }
// At least one, because cardWidth() and layOut() divide by it.
int columns() { return std::max(1, static_cast<int>(viewWidth() / (0.335 * SHK))); }
double gap() { return 0.008 * SHK; }
// A row of n cards has n - 1 gaps, so one gap is added before dividing and taken off each card
// again. With a view of 98, a gap of 2 and 4 columns a card is 100 / 4 - 2 = 23 wide, and 4 * 23 +
// 3 * 2 fills the 98.
double cardWidth() { return (viewWidth() + gap()) / columns() - gap(); }
double cardHeight() { return 0.118 * SHK; }
double headingHeight() { return 0.055 * SHK; }
double iconWidth() { return 0.1 * SHK; }
// Counted from the middle of the card, as are the other positions on it; the words begin behind
// the icon with a gap on either side of it.
double wordsLeft() { return iconWidth() + 2 * gap() - cardWidth() / 2; }
double wordsWidth() { return cardWidth() / 2 - gap() / 2 - wordsLeft(); }

// Where a card belongs, measured from the top of the list.
struct Place {
  Value record;
  Standing standing;
  // The middle of the card: `x` from the middle of the list, `y` downwards from its top.
  double x, y;
  bool isShown = false;  // its card stands there, and says what is true now
};
// The state of one screen. Places are made anew by each layOut(), while cards and headings are
// kept and used again.
struct Shelf {
  // The tab shown last; close() empties it, so that the next show() starts from the top of the
  // list.
  Key tab;
  std::vector<Place> places;
  // By recipe id, whatever the tab. A card that the present page does not need stays here hidden.
  std::map<Key, Widget> cards;
  std::vector<Widget> headings;
  std::vector<Key> seen;  // new recipes that have been in sight
};

// --- Cards ---

// Whether it is made on another ground than this.
bool isElsewhere(const Value& record) {
  // Only the two conditions on the ground are copied, so that a missing thing or any other unmet
  // need of the recipe does not count as being elsewhere.
  const Value ground = Value::record({{"needBiome", record["needBiome"]}, {"notBiome", record["notBiome"]}});
  return !main::craft->check({.event = ground});
}

// What a card says under its name: {icon, text} in a colour, or the pictures of the things that it `lacks`.
Value getStatus(const Place& place) {
  const Value& record = place.record;
  const auto line = [](const char* icon, const std::string& text) {
    return Value::record({{"icon", icon}, {"text", text}});
  };
  switch (place.standing) {
    case Standing::ready:
      // A record with an action is opened and not crafted, so it has no number of pieces to show.
      if (record["action"]) return line("icon_checkmark", tr("events.open"));
      return line("icon_checkmark",
                  "x" + converter::getQuantityK(
                            record["isCraftMult"] ? main::craft->getIterationMax({.event = record}) : 1));
    case Standing::learnable:
      return line("icon_quest_hint", tr("crafting.cost", {{"num", record["cost"]}}));
    case Standing::locked:
      return line("icon_lock", record["level"] ? tr("crafting.level", {{"num", record["level"]}})
                                               : tr("crafting.byTeacher"));
    case Standing::lacking:
      break;
  }
  Value lacks = Value::table();
  // An inverted need is one that must not be there, so it is no thing to be pictured as lacking.
  // The id of a need is its first element, counted from 1.
  for (const Value& need : main::craft->getData({.event = record}).needAll.items())
    if (!need["isInvert"] && !checkEventCellMet(need)) lacks.push(need[1]);
  // With no thing to picture, what stands in the way is the ground or some other condition, and
  // words have to say so. Otherwise the text stays empty and the pictures speak for themselves.
  const std::string reason =
      lacks.length() ? "" : tr(isElsewhere(record) ? "crafting.notHere" : "crafting.notNow");
  return Value::record({{"icon", "icon_close2"}, {"lacks", lacks}, {"text", reason}});
}

void showStatus(const Widget& card, const Value& status, const Paint& colour) {
  // The line is built anew each time, since the number of pictures in it changes; without this the
  // old one would remain underneath.
  Widget(card("line")).remove();
  const Widget line = obj::create({.parent = card, .group = true, .y = 0.033 * SHK});
  card.remember("line", line.asValue());
  const double mark = 0.03 * SHK, slot = 0.044 * SHK, left = wordsLeft() + mark + gap() / 2;
  const double room = wordsWidth() - mark - gap() / 2;
  obj::create({.parent = line, .image = status["icon"], .width = mark, .left = wordsLeft()});
  const int count = status["lacks"].length(), fitting = static_cast<int>(room / slot);
  // When not all fit, the last slot is given up for the number of the rest. With room for 4 and 6
  // things lacking, 3 are pictured and "+3" follows; with exactly 4 all are pictured.
  const int pictured = count > fitting ? fitting - 1 : count;
  for (int at = 0; at < pictured; ++at)
    createItemIcon({.parent = line,
                    .id = status["lacks"][at + 1],
                    .width = 0.96 * slot,
                    .iconWidth = 0.88 * slot,
                    .notRare = true,
                    .notAction = true,
                    .left = left + at * slot});
  // Stands behind the last picture, or directly behind the mark if there is none, and gets the
  // room that is left.
  obj::create({.parent = line,
               .text = count > pictured ? Value("+" + std::to_string(count - pictured)) : status["text"],
               .left = left + pictured * slot,
               .color = colour,
               .fontSize = 0.026 * SHK,
               .widthMax = room - pictured * slot});
}

void showCard(const Widget& card, const Place& place) {
  struct Look {
    Paint ground, status;
  };
  // Indexed by the number of the standing, so the rows must keep the order of the enum: ready,
  // lacking, learnable, locked.
  static constexpr Look kLooks[] = {{{0.3, 0.5, 0.05, 0.27}, looks::kMet},
                                    {{0, 0, 0, 0.11}, looks::kLacking},
                                    {{0.95, 0.6, 0, 0.25}, "black"},
                                    {{0, 0, 0, 0.07}, looks::kFaint}};
  const int standing = static_cast<int>(place.standing);
  // Places are counted from the top of the list, but the body of the list has its origin half a
  // view lower, so half a view is taken off.
  card.position({.x = place.x, .y = place.y - viewHeight() / 2});
  card->isVisible = true;
  // Set before the comparison below, because a recipe can stop being new while its status stays
  // the same.
  card["new"]->isVisible = looks::isRecipe(place.record) && main::recipe->checkNew(place.record["id"]);

  // The standing is made part of the status, so that a card is also recoloured when its standing
  // changes but its words do not.
  const Value status = getStatus(place).set("standing", standing);
  // Rebuilding the line is the costly part, and show() runs again and again while the screen is
  // open; an equal status leaves the card as it is.
  if (card("status").sameAs(status)) return;
  card.remember("status", status);
  const bool isLocked = place.standing == Standing::locked;
  const ItemIconWidget icon{Widget(card("icon"))};
  icon.setDiscolor(isLocked);
  icon->alpha = isLocked ? 0.7 : 1;
  card["bg"].setFillColor(kLooks[standing].ground);
  card["name"].setFillColor(isLocked ? looks::kFaint : Paint("black"));
  showStatus(card, status, kLooks[standing].status);
}

void openCard(const Event& event) {
  const Value record = event.button()("eventObj");
  // Such a record leads somewhere else and has no recipe window of its own.
  if (record["action"]) return call(record["action"]);
  main::interface->open("recipe_craft", Value::record({{"eventObj", record}}));
}

Widget makeCard(Screen& screen, const Value& record) {
  const Widget card = main::button->create({.id = record["classId"].str() + ":" + record["id"].str(),
                                            .templateId = "recipe_cell",
                                            .notGlobal = true,
                                            .parent = ScrollWidget(screen["list"]).body(),
                                            .obj = {{.id = "name", .text = record["name"]}}});
  // openCard() reads the record from here, and showCard() finds the icon in the same way.
  card.remember("eventObj", record);
  card.remember("icon", createItemIcon({.parent = card,
                                        .id = looks::getPictureId(record),
                                        .width = iconWidth(),
                                        .notAction = true,
                                        .left = gap() - cardWidth() / 2})
                            .asValue());
  // The icon was added after the parts of the template and would otherwise cover the flag.
  card["new"]->toFront();
  screen("recipeTable").set(record["id"], card.asValue());
  return card;
}

// Brings up to date the cards that are in sight or about to be.
void reveal(Screen& screen) {
  Shelf& shelf = screen.state<Shelf>();
  // The scroll position is 0 at the top and falls as one scrolls down. With a view of 100 and a
  // position of -50 the middle in sight is at 50 + 50 = 100, so the view reaches from 50 to 150.
  const double middle = viewHeight() / 2 - ScrollWidget(screen["list"]).getScrollPosY();
  for (Place& place : shelf.places) {
    // How far the middle of the card lies beyond the nearer edge of the view, negative inside it.
    // In a view from 50 to 150 a card at 160 has a distance of 10, and one at 140 has -10.
    const double distance = std::abs(place.y - middle) - viewHeight() / 2;
    if (distance > cardHeight()) continue;
    const Key id = place.record["id"];
    // Makes an empty entry for an unknown id, which the next line fills at once; layOut() relies
    // on finding no empty ones.
    Widget& card = shelf.cards[id];
    if (!card) card = makeCard(screen, place.record);
    // Once per layout: scrolling calls this for every small move, and what a card says is worked
    // out again only after the next layOut().
    if (!std::exchange(place.isShown, true)) showCard(card, place);
    // Here the card's middle must be in view, not just near it. The id is only noted, and close()
    // passes it on, so looking at a card does not by itself take its flag away.
    if (distance < 0 && card["new"]->isVisible && std::ranges::count(shelf.seen, id) == 0)
      shelf.seen.push_back(id);
  }
}

// --- The sheet ---

void showHeading(Screen& screen, size_t number, const Section& section, double y) {
  std::vector<Widget>& headings = screen.state<Shelf>().headings;
  // Headings are made in the order of their numbers, so adding one at the end gives it the right
  // place.
  if (headings.size() <= number)
    headings.push_back(obj::create({.parent = ScrollWidget(screen["list"]).body(),
                                    .text = "",
                                    .left = gap() - viewWidth() / 2,
                                    .color = "black",
                                    .fontSize = 0.033 * SHK}));
  const Widget heading = headings[number];
  // The heading of an empty section is kept but hidden, so that the numbers of the following ones
  // do not shift.
  heading->isVisible = !section.records.empty();
  heading.setText(section.title + " (" + std::to_string(section.records.size()) + ")");
  heading->y = y - viewHeight() / 2;
}

// Answers how high all of it is.
double layOut(Screen& screen, const std::vector<Section>& sections) {
  Shelf& shelf = screen.state<Shelf>();
  shelf.places.clear();
  // Hides every card, also those of the tab before; reveal() shows again the ones that have a
  // place near the view.
  for (const auto& [id, card] : shelf.cards) card->isVisible = false;
  const double line = cardHeight() + gap();
  double top = 0;
  for (size_t number = 0; number < sections.size(); ++number) {
    const Section& section = sections[number];
    showHeading(screen, number, section, top + headingHeight() / 2);
    if (section.records.empty()) continue;
    top += headingHeight();
    int at = 0;
    for (const Value& record : section.records) {
      // The remainder gives the column and the quotient the row. In 3 columns the card with `at` 4
      // goes into the second column of the second row. Half a card is added both ways because a
      // place is the card's middle.
      shelf.places.push_back({.record = record,
                              .standing = section.standing,
                              .x = at % columns() * (cardWidth() + gap()) + (cardWidth() - viewWidth()) / 2,
                              .y = top + at / columns() * line + cardHeight() / 2});
      ++at;
    }
    // Rounds up to whole rows: 7 cards in 3 columns take (7 + 2) / 3 = 3.
    top += (at + columns() - 1) / columns() * line;
  }
  return top;
}

// The thumb beside the list: how much there is, and where in it one is.
void moveThumb(Screen& screen) {
  const ScrollWidget list(screen["list"]);
  const double whole = list.getContentHeight(), hidden = whole - viewHeight();
  const Widget thumb = screen["thumb"];
  thumb->isVisible = hidden > 1;
  // Also keeps the division by `hidden` below away from zero.
  if (!thumb->isVisible) return;
  // The thumb is to the view as the view is to the whole: for 100 out of 400 it is 25 high. In a
  // very long list it stops shrinking at a size that can still be seen.
  const double height = std::max(viewHeight() * viewHeight() / whole, 0.05 * SHK);
  thumb.scaling(thumb.getWidth(), height);
  // The share scrolled, from 0 to 1, is moved to -0.5 to 0.5 because `y` is the thumb's middle.
  // With 150 of 300 hidden scrolled away it stands level with the middle of the list.
  thumb->y = list->y + (std::clamp(-list.getScrollPosY() / hidden, 0.0, 1.0) - 0.5) * (viewHeight() - height);
}

// --- Tabs ---

std::string getTabName(Key tab) {
  return tab == kKitchenTab ? tr("crafting.cookery") : strings.get("crafting", "tab", tab).str();
}

// The kitchen is a screen of its own. The other tabs are categories of the recipe list, which is
// opened first if one comes from the kitchen, and then told the category before it is updated.
void chooseTab(const Event& event) {
  const Key tab = event.button()("tab");
  if (tab == kKitchenTab) {
    if (!screens().isOpen("cooking")) screens().open("cooking");
    return;
  }
  if (!screens().isOpen("recipe_list")) screens().open("recipe_list");
  Screen& list = *screens().screen("recipe_list");
  list.remember("categoryId", tab);
  list.update({});
}

void addTabs(Screen& screen) {
  const double step = (sheetHeight() - 2 * margin()) / std::size(kTabs);
  // The middle of the first tab, counted from the middle of the sheet. For a height of 200 and a
  // margin of 10, nine tabs are 20 high and the first lies at 10 + (20 - 200) / 2 = -80, which is
  // from -90 to -70.
  double y = margin() + (step - sheetHeight()) / 2;
  for (const Key tab : kTabs) {
    const Value picture = "recipe_" + Value(tab).str();
    // The id begins with that of the screen, since the kitchen and the recipe list each have a
    // full column of tabs.
    const Widget button =
        main::button->create({.id = Value(screen.definition.id).str() + "_" + Value(tab).str(),
                              .templateId = "recipe_category",
                              .parent = screen.group,
                              .obj = {{.id = "bg", .height = step},
                                      {.id = "over", .height = step},
                                      {.id = "icon", .image = picture},
                                      {.id = "text", .text = getTabName(tab)}},
                              .x = (tabWidth() - wholeWidth()) / 2,
                              .y = y,
                              .data = Value::record({{"tab", tab}})});
    // Behind the sheet, which was there before the tabs.
    button->toBack();
    screen("categoryTable").set(tab, button.asValue());
    y += step;
  }
}

void showTabs(Screen& screen, Key chosen) {
  // Categories with at least one new recipe; a tab is flagged if its own name is among them.
  Value news = Value::table();
  for (const auto& [id, recipe] : main::recipe->getAll())
    if (main::recipe->checkNew(id)) news.set(recipe["category"], true);
  for (const auto& [tab, held] : screen("categoryTable")) {
    const Widget button(held);
    button["over"]->isVisible = tab == chosen;
    button["icon"]->alpha = button["text"]->alpha = tab == chosen ? 1 : 0.8;
    button["new"]->isVisible = news.has(tab);
  }
}

// --- The screen ---

void create(Screen& screen) {
  // Both tables have to exist before addTabs() and makeCard() write into them.
  screen.remember("recipeTable", Value::table());
  screen.remember("categoryTable", Value::table());
  obj::addLeatherBorder(screen["sheet"]);
  addTabs(screen);
  // Holds the id and not the screen, and looks it up at each move, because the list may still move
  // when its screen is closed or gone.
  screen["list"].as<engine::ScrollView>()->onMove = [id = screen.definition.id] {
    Screen* moved = screens().screen(id);
    if (!moved || !moved->isOpen) return;
    reveal(*moved);
    moveThumb(*moved);
  };
}

void close(Screen& screen) {
  if (!screen.isOpen) return;
  screen.show(false);
  // The list is emptied as it is taken, so the next opening starts to gather afresh.
  for (const Key id : std::exchange(screen.state<Shelf>().seen, {})) main::recipe->setSeen(id);
  screen.state<Shelf>().tab = {};
  screens().close("bg_inventory");
  screens().setPress({});
}

// The sizes are worked out when this runs, not when the program is loaded. The templates hold what
// is alike on all cards and tabs; makeCard() and addTabs() add names, pictures and the tab's
// height.
const ScreenModule module("craft/shelf", [] {
  main::button->initTemplate(
      {.id = "recipe_cell",
       .obj = {{.id = "bg", .width = cardWidth(), .height = cardHeight(), .rectRadius = gap(), .tap = true},
               {.id = "name",
                .width = wordsWidth(),
                .y = -0.023 * SHK,
                .left = wordsLeft(),
                .fontSize = 0.025 * SHK,
                .align = "left",
                .heightMax = 0.064 * SHK},
               {.id = "new",
                .image = "flag_quest2",
                .width = 0.045 * SHK,
                .left = -cardWidth() / 2,
                .top = -cardHeight() / 2}},
       .anchorChildren = Choice::no,
       .action = openCard,
       .soundId = "button_click"});
  const double icon = 0.052 * SHK, left = 0.016 * SHK - tabWidth() / 2;
  main::button->initTemplate(
      {.id = "recipe_category",
       .obj = {{.id = "bg", .image = "button5", .width = tabWidth(), .tap = true},
               {.id = "over", .image = "button5_over", .width = tabWidth()},
               {.id = "icon", .width = icon, .left = left},
               {.id = "text",
                .left = left + icon + gap(),
                .color = "beige",
                .fontSize = 0.03 * SHK,
                .widthMax = tabWidth() - icon - 0.045 * SHK},
               {.id = "new", .image = "flag_quest2", .width = 0.04 * SHK, .x = left, .y = -0.018 * SHK}},
       .anchorChildren = Choice::no,
       .action = chooseTab,
       .soundId = "button_diary"});
});

}  // namespace

ScreenDefinition define(Key id, void (*update)(Screen&)) {
  // Column and sheet together are centred on the screen, so the sheet is moved to the right by
  // half the width of the column.
  const double x = tabWidth() / 2, titleY = 0.052 * SHK - sheetHeight() / 2;
  const double left = x - viewWidth() / 2, right = x + viewWidth() / 2;
  // Each screen needs a cross with an id of its own.
  const Key cross(Value(id).str() + "_cross");
  main::button->init(
      {.id = cross, .templateId = "craft_cross", .action = [] { screens().closeAllCategories(); }});
  // The tick comes whether the screen is open or not, and a closed one is left alone.
  const auto refresh = [update](Screen& screen) {
    if (screen.isOpen) update(screen);
  };
  return {.id = id,
          .layer = "ui_inventory",
          .y = (looks::topEdge() + looks::bottomEdge()) / 2,
          .notBg = true,
          .obj = {{.id = "sheet", .width = sheetWidth(), .height = sheetHeight(), .x = x},
                  {.id = "title",
                   .text = "",
                   .y = titleY,
                   .left = left + gap(),
                   .color = "black",
                   .fontSize = 0.05 * SHK},
                  {.id = "note",
                   .text = "",
                   .y = titleY,
                   .right = right - 0.11 * SHK,
                   .color = "black",
                   .fontSize = 0.034 * SHK,
                   .widthMax = 0.5 * viewWidth()},
                  looks::divider(viewWidth(), x, titleHeight() - sheetHeight() / 2),
                  {.id = "empty",
                   .text = "",
                   .width = 0.6 * viewWidth(),
                   .x = x,
                   .color = looks::kFaint,
                   .fontSize = 0.038 * SHK},
                  {.id = "list",
                   .scroll = true,
                   .width = viewWidth(),
                   .height = viewHeight(),
                   .x = x,
                   .top = titleHeight() + 0.002 * SHK - sheetHeight() / 2},
                  {.id = "thumb",
                   .width = 0.006 * SHK,
                   .height = viewHeight(),
                   .x = right + 0.007 * SHK,
                   .color = {0, 0, 0, 0.4}},
                  {.id = "buttonClose", .button = cross, .x = right - 0.04 * SHK, .y = titleY}},
          .create = create,
          .close = close,
          .update = refresh,
          // The kitchen is also entered from a fire among the things, and the two lead to each other.
          .updateBeforeOpen = [] { screens().closeAllCategories(); },
          .updateAfterOpen =
              [update](Screen& screen) {
                update(screen);
                screens().open("bg_inventory");
                screens().setPress("recipe");
              },
          .updateTick10 = refresh};
}

// The places must be laid out before the text for an empty page is chosen, and the scroll position
// settled before reveal() and moveThumb() read it.
void show(Screen& screen, const Page& page) {
  showTabs(screen, page.tab);
  screen["title"].setText(page.tab == kAllTab ? tr("crafting.recipes") : getTabName(page.tab));
  screen["note"].setText(page.note);
  // Never lower than the view, so that a short page still fills it.
  const double height = std::max(layOut(screen, page.sections), viewHeight());
  Shelf& shelf = screen.state<Shelf>();
  screen["empty"].setText(shelf.places.empty() ? page.emptyText : "");

  const ScrollWidget list(screen["list"]);
  const bool isOtherTab = std::exchange(shelf.tab, page.tab) != page.tab;
  // Compared with the old height, and so before the new one is set. A difference of up to 1 counts
  // as none.
  const bool isShorter = height < list.getContentHeight() - 1;
  list.as<engine::ScrollView>()->setContentSize(viewWidth(), height);
  if (isOtherTab)
    list.scrollTop();
  else if (isShorter)
    list.setScrollPosY(std::max(list.getScrollPosY(), viewHeight() - height));
  reveal(screen);
  moveThumb(screen);
}

Widget bringIntoSight(Screen& screen, Key id) {
  Shelf& shelf = screen.state<Shelf>();
  // The update has to lead to show() with the tab of all, which then fills the places searched
  // below.
  if (shelf.tab != kAllTab) {
    screen.remember("categoryId", kAllTab);
    screen.update({});
  }
  const auto place =
      std::ranges::find_if(shelf.places, [&](const Place& one) { return Key(one.record["id"]) == id; });
  if (place == shelf.places.end()) return {};
  const ScrollWidget list(screen["list"]);
  // How far the card's middle is from the middle of the view, against how far it may be with the
  // whole card in sight. In a view of 100 a card 20 high may be 40 away, and 1 more is let pass. A
  // card that is wholly seen is not moved.
  if (std::abs(place->y + list.getScrollPosY() - viewHeight() / 2) > (viewHeight() - cardHeight()) / 2 + 1) {
    const double hidden = std::max(list.getContentHeight() - viewHeight(), 0.0);
    // Puts the card in the middle, but not past either end. In a view of 100 over a list of 400 a
    // card at 200 gives -150, while one at 30 would give 20 and gets 0. `hidden` is kept from
    // being negative because the bounds would then be the wrong way round.
    list.setScrollPosY(std::clamp(viewHeight() / 2 - place->y, -hidden, 0.0));
    reveal(screen);
    moveThumb(screen);
  }
  return shelf.cards[id];
}

}  // namespace vastel::shelf
