#include "screens/items/action_card.h"

#include <algorithm>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"
#include "rules/craft/craft_master.h"
#include "screens/common/event_cells.h"
#include "screens/items/panels.h"

namespace vastel {

using namespace panels;

namespace {

constexpr int kColumns = 5;
constexpr double kInstant = 360;  // game seconds of work that aren't worth a word
constexpr Key kUses[] = {"eat", "eat1", "eat2", "eat3", "use", "use1", "use2", "use3"};

double cardWidth() { return 0.92 * columnWidth(); }
double inside() { return cardWidth() - 0.02 * SHK; }
double gap() { return 0.01 * SHK; }
double buttonWidth() { return 0.34 * SHK; }
double buttonHeight() { return 0.08 * SHK; }
double cellWidth() { return inside() / kColumns; }
double cellHeight() { return 0.135 * SHK; }

bool isUse(Key eventId) { return std::find(std::begin(kUses), std::end(kUses), eventId) != std::end(kUses); }

// From which stack the action is done, and the share of all possible repeats that the player chose.
CraftOptions optionsOf(const Widget& card) {
  return {.id = card("itemObj")["id"],
          .eventName = card("eventId"),
          .priority = card("isDrop") ? Key("droplist") : Key()};
}
int getRepeats(const Widget& card) {
  const double share = card("share").number();
  if (share <= 0) return 1;
  return std::max(static_cast<int>(math2::round(share * main::craft->getIterationMax(optionsOf(card)))), 1);
}

void start(const Widget& card) {
  CraftOptions options = optionsOf(card);
  options.iterations = getRepeats(card);
  main::craftMaster->start(options);
}

void chooseShare(const Widget& card, double share) {
  card.remember("share", share);
  updateActionCard(card, static_cast<bool>(card("isDrop")));
}

// The slider is too coarse for hundreds of repeats.
void stepRepeats(const Widget& card, int by) {
  const double most = main::craft->getIterationMax(optionsOf(card));
  const double share = most > 1 ? std::clamp<double>(getRepeats(card) + by, 1, most) / most : 0;
  card["repeats"]["slider"].setValue(share * 100);
  chooseShare(card, share);
}

// Lays the parts of a card below one another.
struct Column {
  void add(const Widget& part, Number left = {}) {
    if (!part || !part->isVisible) return;
    part.position({.left = left, .top = bottom});
    bottom = part.getBottom() + gap();
  }
  double bottom = 1.5 * gap();
};

// --- Needs and gifts ---

int rowsOf(int count, int columns) { return (count + columns - 1) / columns; }

// One list alone fills the rows; two share them, the longer one getting more room, with an arrow between.
void showCells(const Widget& card, const Value& needs, const Value& gifts, Column& column) {
  const int needCount = needs.length(), giftCount = gifts.length();
  const bool isBoth = needCount > 0 && giftCount > 0;
  const int forNeeds = !isBoth                      ? kColumns
                       : needCount >= 2 * giftCount ? 3
                       : 2 * needCount <= giftCount ? 1
                                                    : 2;
  const int forGifts = isBoth ? kColumns - 1 - forNeeds : kColumns;
  const int rows = std::max(rowsOf(needCount, forNeeds), rowsOf(giftCount, forGifts));
  const int arrowColumn = std::min(needCount, forNeeds), firstGift = isBoth ? arrowColumn + 1 : 0;
  const int used = giftCount > 0 ? firstGift + std::min(giftCount, forGifts) : arrowColumn;
  const auto placeAt = [&](const Widget& widget, int across, double down) {
    widget.position(
        {.x = (across - (used - 1) / 2.0) * cellWidth(), .y = column.bottom + (down + 0.5) * cellHeight()});
  };

  KeptWidgets cells(card, "objTable");
  const auto show = [&](const std::string& side, const Value& list, int first, int columns) {
    const double top = (rows - rowsOf(list.length(), columns)) / 2.0;
    for (int at = 0; at < list.length(); ++at) {
      const Value& entry = list[at + 1];
      const Widget cell = cells.take(Key(side + std::to_string(at + 1) + "_" + entry[1].str()), [&] {
        return createEventCell({.parent = card, .entry = entry, .width = 0.104 * SHK});
      });
      updateEventCell(cell, entry);
      placeAt(cell, first + at % columns, top + at / columns);
    }
  };
  show("need", needs, 0, forNeeds);
  show("give", gifts, firstGift, forGifts);
  cells.removeRest();
  card["pointer"]->isVisible = isBoth;
  placeAt(card["pointer"], arrowColumn, (rows - 1) / 2.0 - 0.1);
  if (rows > 0) column.bottom += rows * cellHeight() + gap();
}

// That food is used up by eating goes without saying; that it takes an opener doesn't.
Value otherNeeds(const EventCard& data, const Value& id) {
  Value needs = Value::table();
  for (const Value& need : data.needAll.items())
    if (need[1] != id) needs.push(need);
  return needs;
}

// --- Words ---

void showWords(const Widget& card, const EventCard& data, Column& column) {
  card["words"].remove();
  const Widget words = obj::create({.id = "words", .parent = card, .group = true});
  const double left = -inside() / 2;
  if (data.stateList.length() > 0) column.add(createStateIcons(words, data.stateList, {}, inside()));
  for (const Value& entry : data.diseaseList.items())
    column.add(createDiseaseLine(words, entry, inside()), left);
  column.add(createCardNotes(words, data, inside()));
}

// Its bright green needs a dark ground.
void showExp(const Widget& line, const std::string& exp) {
  line->isVisible = !exp.empty();
  line.setText(exp);
  line["bg"].setWidth(line["text"].getWidth() + 3 * gap());
}

void showTime(const Widget& clock, double seconds) {
  clock->isVisible = seconds > kInstant;
  clock.setText(seconds < 3600 ? converter::getShortTimeValue(seconds)
                               : converter::getHourMinutes(seconds, true, true));
}

// --- Building ---

void addRepeats(const Widget& card) {
  const Widget row =
      obj::create({.id = "repeats", .parent = card, .group = true, .anchorChildren = Choice::yes});
  const double side = 0.055 * SHK;
  obj::create(
      {.id = "slider",
       .parent = row,
       .slider = true,
       .width = inside() - 2 * side,
       .height = side,
       .action = [](const Event& event) { chooseShare(event.widget.parent().parent(), event.value / 100); }});
  for (const int by : {-1, 1})
    main::button->create(
        {.id = by < 0 ? Key("item_repeat_less") : Key("item_repeat_more"),
         .notGlobal = true,
         .parent = row,
         .obj = {{.defaultFile = "slot_bg", .overFile = "slot_bg_over", .width = side},
                 {.text = by < 0 ? "-" : "+", .fontSize = 0.8 * side}},
         .x = by * (inside() - side) / 2,
         .action = [by](const Event& event) { stepRepeats(event.button().parent().parent(), by); },
         .soundId = "button_click"});
}

void addButton(const Widget& card, const Value& event) {
  const bool isBrown = static_cast<bool>(event["isBrownButton"]);
  const double icon = event["isButtonAdvert"] ? 0.05 * SHK : 0;
  obj::create({.id = "buttonGroup",
               .parent = card,
               .button = "item_action",
               .buttonObj = {{.defaultFile = isBrown ? "caption_brown2" : "caption_green"},
                             {.x = -icon / 2,
                              .color = isBrown ? Key("beige") : Key("black"),
                              .widthMax = 0.88 * buttonWidth() - icon},
                             {.width = icon, .notDraw = icon == 0}}})
      ->name = "item_" + card("eventId").str();
}

void chooseHotBarSlot(const Event& event) {
  main::interface->open("hotbar_item", Value::record({{"itemObj", event.button().parent()("itemObj")}}));
}

const ScreenModule module("inventory/action_card", [] {
  main::button->init(
      {.id = "item_action",
       .notGlobal = true,
       .obj = {{.id = "bg", .width = buttonWidth(), .height = buttonHeight(), .overColor = 0.75},
               {.id = "text", .text = "", .fontSize = 0.038 * SHK},
               {.id = "buttonIcon", .image = "icon_ads"}},
       .action = [](const Event& event) { start(event.button().parent()); }});
  main::button->init({.id = "item_action_hotbar",
                      .notGlobal = true,
                      .obj = {{.defaultFile = "slot_bg", .overFile = "slot_bg_over", .width = buttonHeight()},
                              {.image = "icon_star", .width = 0.65 * buttonHeight(), .color = "beige"}},
                      .action = chooseHotBarSlot,
                      .soundId = "button_interface"});
  main::button->init(
      {.id = "item_action_exp",
       .notGlobal = true,
       .obj = {
           {.id = "bg",
            .width = inside(),
            .height = 0.04 * SHK,
            .rectRadius = gap(),
            .color = "beige_black",
            .alpha = 0.8},
           {.id = "text", .text = "", .color = "exp", .fontSize = 0.028 * SHK, .widthMax = 0.9 * inside()}}});
  main::button->init(
      {.id = "item_action_time",
       .notGlobal = true,
       .obj = {{.image = "icon_clock", .width = 0.034 * SHK, .bottom = 0, .color = "black", .alpha = 0.75},
               {.text = "",
                .top = 0,
                .color = "black",
                .fontSize = 0.026 * SHK,
                .widthMax = (inside() - buttonWidth()) / 2}},
       .anchorChildren = Choice::no});
  for (const Key id : {Key("item_event_use"), Key("item_event_craft")})
    main::button->initTemplate(
        {.id = id,
         .notGlobal = true,
         .obj = {{.id = "bg", .width = cardWidth(), .height = gap(), .color = {0, 0, 0, 0.08}},
                 divider("lineTop", cardWidth()),
                 divider("lineBottom", cardWidth()),
                 {.id = "pointer", .image = "big_arrow", .width = 0.07 * SHK, .color = "beige"},
                 {.id = "exp", .button = "item_action_exp"},
                 {.id = "time", .button = "item_action_time", .x = -(inside() + buttonWidth()) / 4}}});
});

}  // namespace

Widget createActionCard(const Widget& parent, const Value& item, Key eventId) {
  const Value& event = item["events"][eventId];
  const Widget card =
      main::button->create({.templateId = isUse(eventId) ? Key("item_event_use") : Key("item_event_craft"),
                            .parent = parent,
                            .data = Value::record({{"itemObj", item}, {"eventId", eventId}})});
  addButton(card, event);
  if (event["isHotBar"])
    obj::create({.id = "hotBar", .parent = card, .button = "item_action_hotbar", .right = inside() / 2});
  return card;
}

void updateActionCard(const Widget& card, bool isDrop) {
  card.remember("isDrop", isDrop);
  const bool isUseCard = isUse(card("eventId"));
  const int repeats = getRepeats(card);
  CraftOptions options = optionsOf(card), timed = options;
  options.mult = timed.iterations = repeats;
  const EventCard data = main::craft->getData(options);

  Column column;
  if (isUseCard)
    showCells(card, otherNeeds(data, options.id), {}, column);
  else
    showCells(card, data.needAll, data.give, column);
  showWords(card, data, column);
  const std::string plainExp = data.exp > 0 ? tr("events.exp") + ": +" + Value(data.exp).str() : "";
  showExp(card["exp"], isUseCard ? plainExp : data.expText);
  column.add(card["exp"]);
  if (data.isMult && !isUseCard && !card["repeats"]) addRepeats(card);
  column.add(card["repeats"]);

  const Widget button = card["buttonGroup"];
  button.setText(repeats > 1 ? data.eventName + " x" + std::to_string(repeats) : data.eventName);
  button["buttonIcon"].position({.left = button["text"].getRight()});
  showTime(card["time"], main::craftMaster->getTime(timed));
  for (const Key side : {Key("time"), Key("hotBar")})
    card[side].position({.y = column.bottom + buttonHeight() / 2});
  column.add(button);
  card["bg"].setHeight(column.bottom);
  card["bg"].position({.top = 0});
  card["lineBottom"].position({.y = column.bottom});
}

}  // namespace vastel
