/*
 * Defines the screens "shop_pack" and "shop_outside", both built by the same function from a
 * background, a glow, a title, a close button and parts of their own. The parts are laid out once
 * with empty texts, and the function run after opening fills them in. An opened pack is remembered
 * on its screen as "shopObj", and the buy button reads it from there, closes the sheet and passes
 * the goods on to the right kind of purchase.
 */
#include "base/text.h"
#include "rules/account/multiplayer.h"
#include "rules/account/server.h"
#include "rules/shop/inapp.h"
#include "rules/shop/shop.h"
#include "screens/shop/looks.h"
#include "ui/dialogs/dialogs.h"

// Two sheets above the shop, each with a picture on its left: what a pack holds, and the way to the shop on
// the web. Measures are in shares of the screen's height.
namespace vastel {

using namespace shop_looks;

namespace {

constexpr double kColumn = -0.12, kColumnWidth = 0.74, kMiddle = kColumn + kColumnWidth / 2, kPictureX = -0.4;

WidgetDescriptor line(Key id, double y, double size, double heightMax) {
  return {.id = id,
          .text = "",
          .width = kColumnWidth * SHK,
          .x = kMiddle * SHK,
          .y = y * SHK,
          .color = "black",
          .fontSize = size * SHK,
          .heightMax = heightMax * SHK};
}

// The own parts are appended last and so come after the background and the glow. The background
// blocks taps, since both screens close on a tap outside the sheet. The close action copies the
// screen's key because it runs long after this call.
WidgetList sheet(const char* closeId, Key screen, const WidgetList& own) {
  WidgetList parts{
      {.image = "bg_shop_sheet", .width = 1.4 * SHK, .height = 0.8 * SHK, .block = true},
      {.image = "shop_glow", .width = 0.58 * SHK, .x = kPictureX * SHK},
      {.id = "title",
       .text = "",
       .y = -0.315 * SHK,
       .color = "black",
       .font = "russo_one",
       .fontSize = 0.055 * SHK,
       .widthMax = 1.15 * SHK},
      dottedLine(1.25 * SHK, 0, -0.268 * SHK),
      closeButton(closeId, 0.675 * SHK, -0.375 * SHK, [screen] { main::interface->close(screen); })};
  append(parts, own);
  return parts;
}

// ---- A pack

void showContents(Screen& card, const Value& items) {
  // Up to four items stand in one row, five or six in rows of three, seven or eight in rows of
  // four. Items past the eighth are not shown.
  const int count = std::min(items.length(), 8), columns = count <= 4 ? count : count <= 6 ? 3 : 4;
  const double size = count <= 2 ? 0.21 : columns == 3 ? 0.175 : 0.16, rows = count > 4 ? 2 : 1;
  // Five items still share the sheet with the pack's text, so their two rows sit lower than those
  // of six or more, for which openPack leaves the text out.
  const double middle = count == 5 ? 0.025 : count > 5 ? -0.03 : 0.04;
  // Each icon takes 1.03 of its size, and the block is centred on the column. Five items of size
  // 0.175 in three columns are 0.541 wide, so the left edge is 0.25 - 0.270 = -0.020; two rows put
  // the top at 0.025 - 0.180 = -0.155.
  createItemIcons(card.group, items,
                  {.count = count,
                   .columns = columns,
                   .size = size * SHK,
                   .left = (kMiddle - 1.03 * size * columns / 2) * SHK,
                   .top = (middle - 1.03 * size * rows / 2) * SHK});
}

void openPack(Screen& card, const Parameters& parameters) {
  const Value goods = parameters["obj"], items = goods["itemList"];
  // "shopObj" also marks a card that is already filled. A second call stops here, as it would
  // otherwise lay another picture and another set of icons over the first.
  if (!goods || card("shopObj")) return;
  card.remember("shopObj", goods);
  card["title"].setText(goods["name"]);
  createPicture(card.group, goods["image"], 0.4 * SHK, kPictureX * SHK, -0.045 * SHK);
  showContents(card, items);
  // One row of icons leaves room, so the text moves down from -0.21 to -0.17. With exactly five
  // items it keeps its place, and from six on it stays empty.
  if (items.length() < 5) card["text"]->y = -0.17 * SHK;
  if (items.length() < 6) card["text"].setText(goods["text"]);
  card["hint"].setText(tr("adviceTapItem"));
  // The first item of the pack decides whether state rows are shown. At most two fit under the
  // picture, at 0.18 and 0.235, above the hint at 0.32.
  if (isTransport(items.get(1, 1)))
    for (int at = 1; at <= std::min(goods["stateList"].length(), 2); ++at)
      createStateRow(card.group, goods["stateList"][at],
                     {-0.54 * SHK, (0.125 + 0.055 * at) * SHK, 0.05 * SHK, 0.3 * SHK});
  showPrice(card["shop_pack_buy"], priceOf(ShopGoods(goods)));
}

void closePack() { main::interface->close("shop_pack"); }

void buyPack() {
  const Value goods = (*screens().screen("shop_pack"))("shopObj");
  if (!goods) return;
  // A refusal from checkBuy counts only for goods without "inappId". Those with one go on to their
  // purchase whatever it answers.
  if (const Access access = main::shop->checkBuy(goods); !access && !goods["inappId"])
    return tellRefusal(access.reason, closePack);
  // The sheet closes before the purchase starts; goods is held in a local value and doesn't depend
  // on the screen any more.
  closePack();
  if (goods["inappId"])
    main::inapp->buyPurchase(goods);
  else
    main::shop->buy(goods);
}

// ---- The shop on the web

double userId() { return main::multiplayer->hero.getUserId(); }

void openOutside(Screen& card) {
  card["title"].setText(tr("online_shop_title"));
  card["text"].setText(tr("online_shop_text"));
  // An id of zero or less is shown as the word for "no" instead of a number.
  card["userId"].setText("USER ID: " + (userId() > 0 ? Value(userId()).str() : tr("buttons.no")));
  card["shop_outside_go"].setText(tr("go_to_shop"));
}

const ScreenModule module("shop/pack", [] {
  const Widget::Place foot{.x = kMiddle * SHK, .y = 0.305 * SHK};
  WidgetDescriptor hint = line("hint", 0.32, 0.027, 0.07);
  // The hint is made as a line of the text column and then moved under the picture on the left.
  hint.x = kPictureX * SHK, hint.width = 0.48 * SHK, hint.alpha = 0.6;
  screens().init({.id = "shop_pack",
                  .layer = "ui_top",
                  .alpha = 0.5,
                  .block = true,
                  .closeBg = true,
                  .obj = sheet("shop_pack_close", "shop_pack",
                               {line("text", -0.21, 0.033, 0.095), hint,
                                namedPriceButton("shop_pack_buy", 0.4 * SHK, foot, buyPack)}),
                  .takes = {"obj"},
                  .close = dialogs::closeDialog,
                  .updateAfterOpen = openPack});
  // Takes no parameters: the banner on the caps page and the shop's notice about payment both open
  // it by its id alone.
  screens().init({.id = "shop_outside",
                  .layer = "ui_top",
                  .alpha = 0.5,
                  .block = true,
                  .closeBg = true,
                  .obj = sheet("shop_outside_close", "shop_outside",
                               {{.image = "shop_outside", .width = 0.42 * SHK, .x = kPictureX * SHK},
                                line("text", -0.07, 0.036, 0.32),
                                line("userId", 0.17, 0.05, 0.07),
                                wordButton("shop_outside_go", "", 0.4 * SHK, foot,
                                           [] { main::server->goShop(userId()); })}),
                  .close = dialogs::closeDialog,
                  .updateAfterOpen = openOutside});
});

}  // namespace

}  // namespace vastel
