/*
 * Sells the expedition's goods on two screens, both framed by terminal. The shelf makes a button
 * for each of the first goods in "shopList2", and the vehicle's screen draws the `shopObj` it is
 * opened with. Either way the record is remembered, on the button or on the screen, and a press
 * hands it to buy, which asks the shop before it takes any money. Goods are drawn once; later
 * updates add missing cells, renew the disks and show or hide the vehicle's button.
 */
#include <algorithm>

#include "base/converter.h"
#include "base/text.h"
#include "rules/items/amount.h"
#include "rules/items/itemlist.h"
#include "rules/shop/inapp.h"
#include "rules/shop/shop.h"
#include "screens/bases/frame.h"
#include "screens/common/icons.h"
#include "screens/season/emba.h"
#include "screens/shop/looks.h"

// What the expedition sells beside its shop: "emba_goods", a shelf of supplies, and "emba_transport"
// {shopObj}, its vehicle from close by.
namespace vastel {

namespace {

using namespace season_frame;
using namespace emba_frame;

constexpr Key kGoods = "emba_goods", kTransport = "emba_transport";
// The shelf holds two rows of four.
constexpr int kColumns = 4, kShown = 8, kFeatures = 2;

// What the shop refuses is not sent to the store either: it would be paid for and not delivered.
void buy(const Value& goods) {
  // The order matters: empty goods never reach the shop's check, and goods marked `isBlock` end
  // here without it.
  if (!goods || goods["isBlock"] || !base_frame::isGranted(main::shop->checkBuy(goods))) return;
  if (goods["inappId"])
    main::inapp->buyPurchase(goods);
  else
    main::shop->buy(goods);
}

// Serves the cells and the vehicle's button. The text gives up 2.2 heights of the width to the
// icon: a plate of 0.38 by 0.1 SHK leaves it 0.16. Its limit is set while the text is still the
// last part.
WidgetList pricePlate(double width, double height) {
  WidgetList parts = labelled("emba_button", "", width, height);
  parts.back().widthMax = width - 2.2 * height;
  parts.push_back(
      {.id = "icon", .image = "emba_disk", .width = 0.72 * height, .x = 0.65 * height - width / 2});
  return parts;
}

// --- The shelf ---

double slotSide() { return 0.21 * SHK; }

// Columns stand at -0.48, -0.16, 0.16 and 0.48 SHK, rows at -0.215 and 0.12. The record is kept on
// the cell because the action of the template, common to all cells, reads it from the pressed
// button.
void addCell(const Screen& screen, Key id, const ShopGoods& goods, int place) {
  const int row = place / kColumns, column = place % kColumns;
  const Widget cell = main::button->create({.id = id,
                                            .templateId = "emba_goods_item",
                                            .parent = screen["itemGroup"],
                                            .x = (column - (kColumns - 1) / 2.0) * 0.32 * SHK,
                                            .y = (0.335 * row - 0.215) * SHK});
  cell.remember("shopObj", goods.record);
  const double count = goods.getItemQuantity();
  const std::string label = getAmountText(Key(goods.record["item"][1]), count, 10'000);
  // Goods without an `item` show their own picture, without a count. With one, the count is
  // written only above 1.
  if (!goods.record["item"])
    obj::create({.parent = cell, .image = goods.record["image"], .width = 0.8 * slotSide()});
  else
    createItemIcon({.parent = cell,
                    .id = goods.record["item"][1],
                    .width = 0.9 * slotSide(),
                    .blendMode = "normal",
                    .text = count > 1 ? Value(label) : Value(),
                    .rightText = 0.37 * slotSide(),
                    .bottomText = 0.37 * slotSide()});
  // The plate comes with the disk on it. Another money replaces the picture, and without any money
  // the icon is hidden and the text stands alone.
  const Value money = goods.getNeed()[1][1];
  cell["icon"]->isVisible = static_cast<bool>(money);
  if (money) cell["icon"].setImage(main::itemlist->get(money)["image"]);
  cell["text"].setText(shop_looks::priceOf(goods).text);
}

void updateShelf(Screen& screen) {
  const Season season = seasonOf(kSeason);
  if (!season) return;
  int place = 0;
  for (const Value& goods : season.getShopObjList("shopList2")) {
    const Key id = Value("emba_goods_" + goods["id"].str());
    // `place` grows for goods that are skipped too, so a new cell lands where the list has it. The
    // ninth has place 8 and gets no cell.
    if (place < kShown && !main::button->getObj(id)) addCell(screen, id, ShopGoods(goods), place);
    ++place;
  }
  updateDisks(screen);
}

void defineShelf() {
  WidgetList cell = pricePlate(1.15 * slotSide(), 0.075 * SHK);
  // Moves the plate below the slot. The slot is added afterwards so that it stays in the middle of
  // the cell: its lower edge is at 0.105 SHK, and the plate begins at about 0.114.
  for (WidgetDescriptor& part : cell) part.y = 0.152 * SHK;
  cell.push_back({.image = "slot_bg2", .width = slotSide()});
  main::button->initTemplate(
      {.id = "emba_goods_item", .obj = cell, .anchorChildren = Choice::no, .action = [](const Event& event) {
         buy(event.button()("shopObj"));
         main::interface->update(kGoods);
       }});
  // The name given here is the one that wayCorner asks for below.
  defineWay({"emba_goods_main", kGoods, "emba_main", "emba_button", "icon_biohazard", tr("progress")});
  ScreenDefinition screen =
      terminal(kGoods, "ui_main", "emba_bg_goods",
               {{.image = "emba_bg_1", .width = 1.42 * SHK, .height = 0.735 * SHK, .y = -0.005 * SHK},
                {.id = "itemGroup", .group = true},
                {.id = "explanationText",
                 .text = tr("adviceTapItem"),
                 .y = footY(),
                 .color = "beige",
                 .fontSize = 0.034 * SHK,
                 .widthMax = 0.82 * SHK},
                wayCorner("emba_goods_main", false)});
  screen.update = screen.updateAfterOpen = updateShelf;
  screens().init(std::move(screen));
}

// --- The vehicle ---

struct Point {
  // describe fills the fields by position, so their order must stay. An empty `icon` means neither
  // picture nor indent, and an empty `iconWidth` leaves the width to addPoint.
  Value text, icon;
  Number iconWidth;
  double y = 0, height = 0;
};
void addPoint(const Widget& sheet, const Point& point) {
  // The indent moves the text to the right and narrows it by as much, so the right edge stays at
  // 0.02 SHK with or without an icon, clear of the vehicle's picture, which begins at 0.18.
  const double u = SHK, indent = point.icon ? 0.085 * u : 0;
  obj::create({.parent = sheet, .image = "shop_dot", .width = 0.045 * u, .x = -0.64 * u, .y = point.y});
  if (point.icon)
    obj::create({.parent = sheet,
                 .image = point.icon,
                 .width = point.iconWidth.value(0.065 * u),
                 .x = -0.57 * u,
                 .y = point.y});
  obj::create({.parent = sheet,
               .text = point.text,
               .width = 0.62 * u - indent,
               .y = point.y,
               .left = indent - 0.6 * u,
               .color = "beige",
               .fontSize = 0.036 * u,
               .align = "left",
               .heightMax = point.height});
}

void describe(const Widget& sheet, const Value& goods) {
  const double u = SHK;
  if (goods["image"])
    obj::create({.parent = sheet, .image = goods["image"], .width = 0.44 * u, .x = 0.4 * u, .y = -0.02 * u});
  if (goods["text"]) addPoint(sheet, {.text = goods["text"], .y = -0.1 * u, .height = 0.22 * u});
  // Features count from 1 and stand at 0.07 and 0.16 SHK, above the buy button; an empty list
  // draws none.
  for (int at = 1; at <= std::min(kFeatures, goods["stateList"].length()); ++at) {
    const Value& feature = goods["stateList"][at];
    addPoint(sheet, {feature[3], feature[2], feature["iconWidth"], (0.09 * at - 0.02) * u, 0.085 * u});
  }
}

void openTransport(Screen& screen, const Parameters& parameters) {
  const Value& goods = parameters["shopObj"];
  // describe only adds to the sheet, so it runs just for the first goods. The test has to come
  // before remember, which makes it false.
  if (!screen("shopObj")) describe(screen["sheet"], goods);
  screen.remember("shopObj", goods);
  screen["title"].setText(goods["name"].str());
  updateDisks(screen);
  // The plate shows a disk, so a price in another money isn't written on it.
  if (const Value& price = goods["needEventCurrency"][1]; price[1] == Value("emba_disk"))
    screen["buyButton"]["text"].setText(price[2].str());
}

void updateTransport(Screen& screen) {
  // The button disappears once the buying limit is used up. The first test keeps ShopGoods from
  // being made of nothing before an opening.
  screen["buyButton"]->isVisible = screen("shopObj") && ShopGoods(screen("shopObj")).checkBuyLimit();
  updateDisks(screen);
}

void defineTransport() {
  const double u = SHK;
  // The shop is updated as well, since it may show the same vehicle, and then this screen, which
  // hides the button if the limit is reached.
  main::button->init({.id = "emba_transport_buy", .obj = pricePlate(0.38 * u, 0.1 * u), .action = [] {
                        buy((*screens().screen(kTransport))("shopObj"));
                        main::interface->update("emba_shop");
                        main::interface->update(kTransport);
                      }});
  ScreenDefinition screen =
      terminal(kTransport, "ui_main", "emba_bg_shop",
               {{.id = "panel", .image = "emba_bg_1", .width = 1.42 * u, .height = 0.72 * u, .block = true},
                {.image = "caption_white2",
                 .width = 0.8 * u,
                 .height = 0.1 * u,
                 .x = -0.26 * u,
                 .y = -0.275 * u,
                 .color = "emba_shop_orange"},
                {.id = "title",
                 .text = "",
                 .x = -0.26 * u,
                 .y = -0.275 * u,
                 .color = "black",
                 .fontSize = 0.052 * u,
                 .widthMax = 0.72 * u},
                {.id = "sheet", .group = true},
                {.id = "buyButton", .button = "emba_transport_buy", .y = 0.275 * u}},
               false);
  // The disks don't lead to the shop here, as terminal gets false for `isShopNear`.
  screen.closeBg = true;
  // Takes the close button from the corner of the screen to that of the panel, whose edges are at
  // 0.71 and -0.36 SHK.
  screen.create = [](Screen& built) { built["buttonClose"].position({.x = 0.7 * SHK, .y = -0.35 * SHK}); };
  screen.takes = {"shopObj"};
  screen.updateAfterOpen = openTransport;
  screen.update = updateTransport;
  screens().init(std::move(screen));
}

const ScreenModule module("season/emba_goods", [] {
  defineShelf();
  defineTransport();
});

}  // namespace

}  // namespace vastel
