/*
 * Shows one order for a hunt and sells it. Opening stores `contractInfo` on the screen, and update
 * reads it back to fill the empty texts and to add the portrait, the price and the reward slots.
 * Portrait, old price and slots are looked for before they are made, so update may run again and
 * again. The buy button calls take, which reads the same stored order, so the order must be
 * remembered before anything else works.
 */
#include <algorithm>

#include "base/converter.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/bases/npc.h"
#include "rules/items/itemlist.h"
#include "rules/quests/class_quest.h"
#include "screens/events/looks.h"
#include "screens/season/board.h"

// "halloween_contract_info" {contractInfo= {obj, baseId, give, image, imageBoss, npcId}}: the order for a
// hunt, with the picture of the game, what it brings and what it costs.
namespace vastel {

namespace {

using namespace season_frame;

constexpr Key kScreen = "halloween_contract_info";

double sheetWidth() { return 1.3 * SHK; }
double sheetHeight() { return 0.8 * SHK; }
// The reward slots and the buy button share this height, which puts them on one row beneath the
// dotted line.
double dealY() { return 0.305 * SHK; }

// If takeContract answers false, the window stays open with its order. After a success it closes
// first, and then the board is updated to show the job as taken.
void take() {
  const Value order = (*screens().screen(kScreen))("contractInfo");
  if (!takeContract(seasonOf("halloween"), order["obj"], order["baseId"])) return;
  main::interface->close(kScreen);
  main::interface->update("halloween_contract");
}

// The picture of the npc goes before `imageBoss`, and that before `image`. With none of them the
// window stays empty, and a later update may still fill it.
void showPortrait(const Screen& screen, const Value& order) {
  const Value& npc = main::npc->table[order["npcId"]];
  const Value& image = npc ? npc["image"] : order["imageBoss"] ? order["imageBoss"] : order["image"];
  const Widget window = screen["portrait"];
  if (!image || window.find("picture")) return;
  const double wide = screen["portraitBg"].getWidth(), high = screen["portraitBg"].getHeight();
  const Widget picture = obj::create({.id = "picture",
                                      .parent = window,
                                      .image = image,
                                      .height = high,
                                      .blendMode = order["imageBoss"] ? Value("multiply") : Value()});
  window->mask = main::images->getPicture("event_portrait_mask");
  // The mask is stretched to the height of the picture and the width of its backing, so a picture
  // wider than the backing is cut at the sides. A mask 200 wide over a backing of 300 gets the
  // scale 1.5.
  window->maskScaleY = picture.getHeight() / main::images->get("event_portrait_mask")["height"].number(1);
  window->maskScaleX = wide / main::images->get("event_portrait_mask")["width"].number(1);
}

// Takes the amount of the first price and clears the caption if there is none. The old price is
// drawn once, under the id "oldPrice", and only for a discount.
void showPrice(const Widget& button, const Value& buy) {
  const Value& price = buy["needEventCurrency"][1][2];
  button["text"].setText(price ? price.str() : "");
  if (!price || !buy["discount"] || button.find("oldPrice")) return;
  // The price travels as text, and std::stod throws if what comes back doesn't begin with a
  // number.
  const std::string before = converter::getPriceBeforeDiscount(
      Value::record({{"price", price.str()}, {"discount", buy["discount"]}}));
  const Widget old = obj::create({.id = "oldPrice",
                                  .parent = button,
                                  .text = converter::getQuantityK(std::stod(before)),
                                  .x = 0.115 * SHK,
                                  .color = "beige",
                                  .fontSize = 0.034 * SHK});
  // Strikes the old price out. The line is measured from the finished text, so the text has to be
  // made first.
  obj::create({.parent = button,
               .width = 1.2 * old.getWidth(),
               .height = 0.004 * SHK,
               .x = old->x(),
               .rotation = -12,
               .color = "red"});
}

// Slots stand 1.1 of their side apart until the row would pass 0.58 SHK, then they move closer.
// Four fit at 0.1375 SHK each; five get 0.58 / 5 = 0.116 and overlap a little. The max keeps an
// empty list from dividing by zero.
void showRewards(const Screen& screen, const Value& give) {
  const int count = give.length();
  const double side = 0.125 * SHK, step = std::min(1.1 * side, 0.58 * SHK / std::max(1, count));
  for (int at = 1; at <= count; ++at) {
    const Value id = "hcontract_info_" + give[at][1].str();
    // The id is made from the reward, so a slot that exists already is left as it is and updates
    // don't pile up copies.
    if (main::button->getObj(id)) continue;
    // Rank 0 would ask for a background "r0", so the lowest is 1.
    const int rank = std::max(1, main::itemlist->getRank(main::itemlist->get(give[at][1])));
    // Centres the row on the middle of the left half, under the "rewards" label: of three slots
    // the first stands one step to the left, the second at the centre, the third one step to the
    // right.
    const Widget slot =
        main::button->create({.id = id,
                              .templateId = "hcontract_info_item",
                              .parent = screen.group,
                              .obj = {{.id = "bg", .image = "slot_bg_ragged_r" + std::to_string(rank)}},
                              .x = (at - (count + 1) / 2.0) * step - sheetWidth() / 4,
                              .y = dealY()});
    showReward(slot, give[at], 0.86 * side);
  }
}

// Without a quest there is nothing to fill in, and the texts stay empty.
void update(Screen& screen) {
  const Value order = screen("contractInfo");
  const Value& quest = order["obj"];
  if (!quest) return;
  screen["name"].setText(quests::getName(quest));
  screen["text"].setText(quests::getText(quest, {}));
  screen["hint"].setText(quests::getHint(quest));
  showPortrait(screen, order);
  showPrice(screen["buy"], quests::getBuyEventObj(quest));
  showRewards(screen, order["give"]);
}

WidgetList widgets() {
  // The column of text runs from -0.21 to 0.59 SHK, short of the sheet's edge at 0.65. The text
  // may reach down to -0.235 + 0.29 = 0.055, and the hint, ending at 0.15, reaches up to 0.065 at
  // most, so the two can't meet. Change one of these heights only together with the other.
  const double u = SHK, lineY = 0.165 * u, left = -0.21 * u, column = 0.8 * u, middle = left + column / 2;
  const auto label = [&](const std::string& text, double x) {
    return WidgetDescriptor{
        .text = caption(text), .x = x, .y = 0.205 * u, .color = "black", .fontSize = 0.04 * u};
  };
  // "photo" comes before the widgets that name it as their parent, and these tilt with it. The
  // paperclip is the last of them, to lie over the portrait.
  return {
      pageSheet(sheetWidth(), sheetHeight()),
      {.text = tr("huntContract"),
       .x = middle,
       .y = -0.345 * u,
       .color = "halloween_orange3",
       .fontSize = 0.036 * u},
      {.id = "name",
       .text = "",
       .x = middle,
       .y = -0.285 * u,
       .color = "black",
       .fontSize = 0.058 * u,
       .widthMax = column},
      {.id = "text",
       .text = "",
       .width = column,
       .left = left,
       .top = -0.235 * u,
       .color = "black",
       .fontSize = 0.036 * u,
       .align = "left",
       .heightMax = 0.29 * u},
      {.id = "hint",
       .text = "",
       .width = column,
       .left = left,
       .bottom = lineY - 0.015 * u,
       .color = "halloween_orange3",
       .fontSize = 0.032 * u,
       .align = "left",
       .heightMax = 0.085 * u},
      {.width = sheetWidth(),
       .height = sheetHeight() / 2 - lineY,
       .top = lineY,
       .color = "black",
       .alpha = 0.14},
      {.width = sheetWidth(),
       .height = 0.006 * u,
       .y = lineY,
       .color = "black",
       .alpha = 0.6,
       .texture = "dotted_line"},
      {.id = "photo", .group = true, .x = -0.43 * u, .y = -0.12 * u, .rotation = 2},
      {.id = "portraitBg",
       .parentId = "photo",
       .image = "event_portrait_bg",
       .width = 0.37 * u,
       .height = 0.444 * u},
      {.id = "portrait", .parentId = "photo", .group = true},
      {.parentId = "photo", .image = "event_paperclip", .width = 0.06 * u, .x = -0.135 * u, .y = -0.205 * u},
      label(tr("rewards"), -sheetWidth() / 4),
      label(tr("buyContract"), sheetWidth() / 4),
      {.id = "buy", .button = "hcontract_info_buy", .x = sheetWidth() / 4, .y = dealY()},
      {.id = "buttonClose",
       .button = "hcontract_info_close",
       .x = sheetWidth() / 2,
       .y = -sheetHeight() / 2}};
}

const ScreenModule module("season/contract_info", [] {
  WidgetList buy = labelled("halloween_button1", "", 0.38 * SHK, 0.1 * SHK);
  buy.push_back({.image = "image/items/halloween_coin.png", .width = 0.075 * SHK, .x = -0.1 * SHK});
  main::button->init({.id = "hcontract_info_buy", .obj = buy, .action = take});
  // The template gives "bg" its width alone; showRewards adds the image by rank under the same id.
  main::button->initTemplate({.id = "hcontract_info_item", .obj = {{.id = "bg", .width = 0.125 * SHK}}});
  defineClose("hcontract_info_close", kScreen);

  ScreenDefinition screen = window(kScreen, "halloween", "ui_top", widgets());
  screen.closeBg = true;
  screen.create = [](Screen& built) {
    // The border is added after the close button was built and would cover it, hence toFront.
    obj::addLeatherBorder(built["panel"]), built["buttonClose"]->toFront();
  };
  screen.takes = {"contractInfo"};
  screen.update = update;
  // Each opening replaces the stored order before update reads it.
  screen.updateAfterOpen = [](Screen& opened, const Parameters& parameters) {
    opened.remember("contractInfo", parameters["contractInfo"]);
    update(opened);
  };
  screens().init(std::move(screen));
});

}  // namespace

}  // namespace vastel
