/*
 * Builds and refreshes the cards that offer an item's actions, one kind for using and one for
 * crafting. createActionCard makes the card and a foot, which is a list row of its own holding the
 * button and perhaps a slider. updateActionCard then fetches the data for the chosen number of
 * repeats and stacks the contents with a Column. Card and foot find each other in two ways: the
 * card knows button and slider as its parts, while these reach the card through the foot's eventId
 * and the "panelTable" of the "item" screen. A press or a slider move takes that second way.
 */
#include "screens/items/action_card.h"

#include <algorithm>

#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/craft/craft_master.h"
#include "screens/common/event_cells.h"
#include "screens/items/panels.h"

namespace vastel {

using namespace panels;

namespace {

constexpr int kColumns = 5;
// An action with one of these ids gets the use card; any other gets the craft card.
constexpr Key kUses[] = {"eat", "eat1", "eat2", "eat3", "use", "use1", "use2", "use3"};

double cardWidth() { return 0.95 * columnWidth(); }
double inside() { return cardWidth() - 0.02 * SHK; }
double gap() { return 0.007 * SHK; }
double buttonWidth() { return 0.34 * SHK; }
double buttonHeight() { return 0.07 * SHK; }
double footHeight() { return buttonHeight() + 2 * gap(); }
double cellWidth() { return 0.125 * SHK; }
double cellHeight() { return 0.145 * SHK; }

// Of a button, or the slider, in the foot.
Widget cardOf(const Widget& part) {
  // The part must stand directly in the foot, whose data holds the eventId, and the card must be
  // entered in panelTable under that same id.
  return Widget((*screens().screen("item"))("panelTable")[part.parent()("eventId")]);
}
bool isUse(Key eventId) { return std::find(std::begin(kUses), std::end(kUses), eventId) != std::end(kUses); }

// The action, and from which stack it is done.
CraftOptions optionsOf(const Widget& card) {
  // Reads isDrop from the card, so updateActionCard has to store it before this is called.
  return {.id = card("itemObj")["id"],
          .eventName = card("eventId"),
          .priority = card("isDrop") ? Key("droplist") : Key()};
}

// The slider chooses a share of all the repeats that are possible.
int getRepeats(const Widget& card) {
  // With at most 9 repeats, 25% gives 2.25 and so 2, while 1% gives 0.09, which rounds to 0 and is
  // raised to 1. The result is never below 1, even if nothing can be made.
  const double share = card.find("slider").getValue().number() / 100;
  if (share <= 0) return 1;
  return std::max(static_cast<int>(math2::round(share * main::craft->getIterationMax(optionsOf(card)))), 1);
}

void start(const Widget& card) {
  CraftOptions options = optionsOf(card);
  // The same count that updateActionCard uses for the amounts on the card, so what is shown and
  // what is started follow the one slider.
  options.iterations = getRepeats(card);
  main::craftMaster->start(options);
}

// Lays the parts of a card below one another.
struct Column {
  // A missing or hidden part takes no room, so set visibility, text and size before adding it.
  void add(const Widget& part, Number left = {}) {
    if (!part || !part->isVisible) return;
    part.position({.left = left, .top = bottom});
    bottom = part.getBottom() + gap();
  }
  double bottom = 1.5 * gap();
};

// Its bright green needs a dark ground.
void showExp(const Widget& line, const std::string& exp, Column& column) {
  line->isVisible = !exp.empty();
  line.setText(exp);
  line["bg"].setWidth(line["text"].getWidth() + 3 * gap());
  column.add(line);
}

// --- The use card ---

// From the left, and closer together when all five change.
void showStats(const Widget& card, const Value& changes, Column& column) {
  // Up to a point the icons keep a fixed step; with many, the card's width is divided among them.
  // The lower bound of 1 avoids dividing by zero when nothing changes.
  const double step = std::min(0.155 * SHK, cardWidth() / std::max(changes.length(), 1));
  const double height = 0.05 * SHK;
  double left = -inside() / 2;
  KeptWidgets icons(card, "statTable");
  for (const Value& change : changes.items()) {
    // Icons are kept between updates under the name of their state: one is created only if it is
    // not there yet, then updated in either case. Those not taken this time go with removeRest.
    const Widget icon = icons.take(change[1], [&] { return createStateIcon(card, change); });
    updateStateIcon(icon, change);
    icon.position({.y = column.bottom + height / 2, .left = std::exchange(left, left + step)});
  }
  icons.removeRest();
  if (changes.length() > 0) column.bottom += height + gap();
}

void showDiseases(const Widget& card, const Value& risks, Column& column) {
  KeptWidgets lines(card, "diseaseTable");
  for (const Value& risk : risks.items()) {
    const Widget line = lines.take(risk[1], [&] { return createDiseaseLine(card, risk, inside()); });
    updateDiseaseLine(line, risk);
    column.add(line, -inside() / 2);
  }
  lines.removeRest();
}

void showUse(const Widget& card, const EventCard& data, Column& column) {
  showStats(card, data.stateList, column);
  showDiseases(card, data.diseaseList, column);
  showExp(card["exp"], data.exp > 0 ? caption(tr("events.exp"), "+" + Value(data.exp).str()) : "", column);
}

// --- The craft card ---

int rowsOf(int count, int columns) { return (count + columns - 1) / columns; }

// One list alone fills the rows; two share them, the longer one getting more room, with an arrow between.
void showCells(const Widget& card, const Value& needs, const Value& gifts, Column& column) {
  const int needCount = needs.length(), giftCount = gifts.length();
  const bool isBoth = needCount > 0 && giftCount > 0;
  // Of the five columns one is for the arrow, which leaves four to share. 4 needs and 1 gift are
  // split 3 to 1, 3 and 2 are split 2 to 2, and 1 and 3 are split 1 to 3.
  const int forNeeds = !isBoth                      ? kColumns
                       : needCount >= 2 * giftCount ? 3
                       : 2 * needCount <= giftCount ? 1
                                                    : 2;
  const int forGifts = isBoth ? kColumns - 1 - forNeeds : kColumns;
  const int rows = std::max(rowsOf(needCount, forNeeds), rowsOf(giftCount, forGifts));
  // Counts the columns really filled, so that a short row is centred too. 2 needs and 1 gift put
  // the arrow in column 2 and the gift in column 3, which makes 4 used columns out of 5.
  const int arrowColumn = std::min(needCount, forNeeds), firstGift = isBoth ? arrowColumn + 1 : 0;
  const int used = giftCount > 0 ? firstGift + std::min(giftCount, forGifts) : arrowColumn;
  const auto placeAt = [&](const Widget& widget, int across, double down) {
    // Column and row numbers become positions centred on the card: with 5 used columns, column 0
    // lies two cell widths left of the middle and column 2 in the middle.
    widget.position(
        {.x = (across - (used - 1) / 2.0) * cellWidth(), .y = column.bottom + (down + 0.5) * cellHeight()});
  };

  KeptWidgets cells(card, "objTable");
  // What stands on a card twice, as a need and as a gift, gets two cells: "wood" and "wood+".
  const auto show = [&](const Value& list, int first, int columns) {
    // Centres the shorter list beside the longer one. 4 needs in 3 columns take 2 rows, so a
    // single gift starts at (2 - 1) / 2 = 0.5, halfway between them.
    const double top = (rows - rowsOf(list.length(), columns)) / 2.0;
    for (int at = 0; at < list.length(); ++at) {
      // The loop counts from 0 for the placing, while the list itself counts from 1.
      const Value& entry = list[at + 1];
      std::string key = entry[1].str();
      while (cells.isTaken(Key(key))) key += "+";
      const Widget cell =
          cells.take(Key(key), [&] { return createEventCell({.parent = card, .entry = entry}); });
      updateEventCell(cell, entry);
      placeAt(cell, first + at % columns, top + at / columns);
    }
  };
  // Needs go first and so get the plain keys. Keeping this order lets each cell find its own
  // widget again at the next update.
  show(needs, 0, forNeeds);
  show(gifts, firstGift, forGifts);
  cells.removeRest();
  card["pointer"]->isVisible = isBoth;
  placeAt(card["pointer"], arrowColumn, (rows - 1) / 2.0 - 0.1);
  if (rows > 0) column.bottom += rows * cellHeight() + gap();
}

// How many: above the button, with which it stays in sight. The card knows it, as it knows the button.
void addSlider(const Widget& card) {
  const Widget slider = obj::create({.id = "slider",
                                     .parent = card,
                                     .slider = true,
                                     .width = 0.9 * inside(),
                                     .height = 0.055 * SHK,
                                     .action = [](const Event& event) {
                                       const Widget card = cardOf(event.widget);
                                       updateActionCard(card, static_cast<bool>(card("isDrop")));
                                     }});
  // Created as a part of the card, so that card.find("slider") works, then moved into the foot
  // beside the button. The button must already be in the foot, because the foot is found as its
  // parent.
  card["buttonGroup"].parent().as<engine::Group>()->insert(slider.display());
}

void showCraft(const Widget& card, const EventCard& data, Column& column) {
  showCells(card, data.needAll, data.give, column);
  showExp(card["exp"], data.expText, column);
  if (data.isMult && !card.find("slider")) addSlider(card);
  // Where there is nothing to choose it would only take room.
  const Widget slider = card.find("slider");
  // Actions that cannot be repeated have no slider, and their foot keeps the size it was built
  // with.
  if (!slider) return;
  slider->isVisible = main::craft->getIterationMax(optionsOf(card)) > 1;
  // A visible slider sits one gap above the button. A hidden one is drawn back level with the
  // button, so it does not stretch the foot.
  slider.position({.bottom = slider->isVisible ? -buttonHeight() / 2 - gap() : buttonHeight() / 2});
  const Widget ground = slider.parent()["ground"];
  // The transparent ground gives the foot its height. It grows from 0.084 to 0.146 * SHK for a
  // slider of 0.055 * SHK, and since its bottom edge is fixed it grows upwards, leaving the button
  // in place.
  ground.setHeight(footHeight() + (slider->isVisible ? slider.getHeight() + gap() : 0));
  ground.position({.bottom = footHeight() / 2});
}

// --- Building ---

// The card knows its button, but that stands in the foot.
void addButton(const Widget& card, const Widget& foot, const Value& event) {
  const bool isBrown = static_cast<bool>(event["isBrownButton"]);
  // Without an advert the icon has no width and is not drawn. With one, the text moves left by
  // half the icon and gives up its width, so that both fit on the button.
  const double icon = event["isButtonAdvert"] ? 0.05 * SHK : 0;
  const Widget button =
      obj::create({.id = "buttonGroup",
                   .parent = card,
                   .button = "item_action",
                   .buttonObj = {{.id = "bg", .defaultFile = isBrown ? "caption_brown2" : "caption_green"},
                                 {.id = "text",
                                  .x = -icon / 2,
                                  .color = isBrown ? Key("beige") : Key("black"),
                                  .widthMax = 0.88 * buttonWidth() - icon},
                                 {.id = "buttonIcon", .width = icon, .notDraw = icon == 0}}});
  button->name = "item_" + card("eventId").str();
  foot.as<engine::Group>()->insert(button.display());
}

void addFoot(const ScrollWidget& list, const Widget& card, const Value& event) {
  const Widget foot =
      obj::create({.group = true,
                   .anchorChildren = Choice::yes,
                   .data = Value::record({{"eventId", card("eventId")}, {"staysInSight", true}})});
  obj::create({.id = "ground", .parent = foot, .width = cardWidth(), .height = footHeight(), .alpha = 0});
  WidgetDescriptor line = divider("line", cardWidth());
  line.parent = foot, line.y = footHeight() / 2;
  obj::create(line);
  addButton(card, foot, event);
  if (event["isHotBar"]) obj::create({.parent = foot, .button = "item_action_hotbar", .right = inside() / 2});
  list.add(foot);
  // The foot is a separate row of the list and would otherwise stay behind when its card is
  // removed.
  card->whenRemoved([foot] { foot.remove(); });
}

void chooseHotBarSlot(const Event& event) {
  main::interface->open("hotbar_item", Value::record({{"itemObj", cardOf(event.button())("itemObj")}}));
}

const ScreenModule module("inventory/action_card", [] {
  main::button->init(
      {.id = "item_action",
       .notGlobal = true,
       .obj = {{.id = "bg", .width = buttonWidth(), .height = buttonHeight(), .overColor = 0.75},
               {.id = "text", .text = "", .fontSize = 0.038 * SHK},
               {.id = "buttonIcon", .image = "icon_ads"}},
       .action = [](const Event& event) { start(cardOf(event.button())); }});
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
  const WidgetList frame{{.id = "bg", .image = "item_bg_selected", .width = cardWidth(), .alpha = 0.5},
                         divider("lineTop", cardWidth()),
                         divider("lineBottom", cardWidth()),
                         {.id = "exp", .button = "item_action_exp"}};
  // Only the craft card has the arrow between needs and gifts. updateActionCard must therefore
  // choose by the same isUse test as createActionCard, since showCells expects the pointer to be
  // there.
  WidgetList withArrow = frame;
  withArrow.push_back({.id = "pointer", .image = "big_arrow", .width = 0.07 * SHK, .color = "beige"});
  main::button->initTemplate({.id = "item_event_use", .notGlobal = true, .obj = frame});
  main::button->initTemplate({.id = "item_event_craft", .notGlobal = true, .obj = withArrow});
});

}  // namespace

// The card comes back without its contents: call updateActionCard to fill it, and enter it in the
// item screen's panelTable so that its button can find it.
Widget createActionCard(const ScrollWidget& list, const Value& item, Key eventId) {
  const Value& event = item["events"][eventId];
  const Widget card =
      main::button->create({.templateId = isUse(eventId) ? Key("item_event_use") : Key("item_event_craft"),
                            .parent = list,
                            .data = Value::record({{"itemObj", item}, {"eventId", eventId}})});
  addFoot(list, card, event);
  return card;
}

void updateActionCard(const Widget& card, bool isDrop) {
  // Stored first, because optionsOf and getRepeats below read it, as do later presses and slider
  // moves.
  card.remember("isDrop", isDrop);
  CraftOptions options = optionsOf(card);
  options.mult = getRepeats(card);
  const EventCard data = main::craft->getData(options);

  Column column;
  if (isUse(card("eventId")))
    showUse(card, data, column);
  else
    showCraft(card, data, column);

  const Widget button = card["buttonGroup"];
  button.setText(data.eventName);
  // Follows the text, so it can be placed only after the new text is set.
  button["buttonIcon"].position({.left = button["text"].getRight()});
  // The ground is sized last, once the column knows how far down the contents reach.
  card["bg"].scaling(cardWidth(), column.bottom);
  card["bg"].position({.top = 0});
}

}  // namespace vastel
