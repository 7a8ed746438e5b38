
/*
 * Builds two cards that each sell a single thing: an offer paid through the store, and one of the
 * shop's goods. Opening a card stores what it sells on the screen, and the refreshes and buttons
 * read it from there, so it must be remembered before a refresh is called. The stored value also
 * marks the card as filled, and a second opening call returns without drawing it all again. Buying
 * the offer closes its card and hands over to the offer rules; the other card asks the shop for
 * access first and explains a refusal through tellRefusal.
 */
#include "base/converter.h"
#include "base/text.h"
#include "rules/items/amount.h"
#include "rules/items/itemlist.h"
#include "rules/shop/inapp.h"
#include "rules/shop/offer.h"
#include "rules/shop/shop.h"
#include "screens/shop/looks.h"
#include "screens/shop/picture_card.h"
#include "ui/dialogs/dialogs.h"

// The two cards that sell something outside the shop's pages: a personal offer, and one thing that the
// survivor lacks just now.
namespace vastel {

namespace {

using namespace pictureCard;

// ---- What both have

// A price on its button, and the one before a discount struck out beside it; each with the money's icon.
void showPrice(const Widget& button, const std::string& price, const std::string& oldPrice,
               const Value& icon = {}) {
  // The parts are collected from left to right, the old price first, and placed once all their
  // widths are known. An icon, if given, goes before each of the two prices and is 1.2 times as
  // high as the font.
  std::vector<Widget> row;
  const auto add = [&](const std::string& text, double size) {
    if (icon) row.push_back(obj::create({.parent = button, .image = icon, .height = 1.2 * size * SHK}));
    row.push_back(obj::create({.parent = button,
                               .text = text,
                               .color = "black",
                               .font = "russo_one",
                               .fontSize = size * SHK,
                               .widthMax = (oldPrice.empty() ? 0.44 : 5.2 * size) * SHK}));
  };
  if (!oldPrice.empty()) add(oldPrice, 0.031);
  // At this moment the last part is the text of the old price, as its icon was added before it.
  // Without an old price struck is an empty widget, which turns off the wide gap and the line
  // below.
  const Widget struck = row.empty() ? Widget() : row.back();
  add(price, 0.048);
  const auto gapAfter = [&](const Widget& part) { return (part == struck ? 0.025 : 0.006) * SHK; };
  double left = 0;
  // Half of all widths and gaps lies left of the middle. An old price 0.1 wide and a price 0.2
  // wide make 0.125 + 0.206 = 0.331, so the row starts at -0.1655 and the price at -0.0405.
  for (const Widget& part : row) left -= (part.getWidth() + gapAfter(part)) / 2;
  for (const Widget& part : row) {
    part.position({.left = left});
    left += part.getWidth() + gapAfter(part);
  }
  // This has to follow the placing, because the line takes its x from the struck text. It is a
  // tenth longer than the text and does not cover the icon.
  if (struck)
    obj::create({.parent = button,
                 .width = 1.1 * struck.getWidth(),
                 .height = 0.004 * SHK,
                 .x = static_cast<double>(struck->x),
                 .rotation = -8,
                 .color = "red"});
}

// Strip and text share a tilted group, so they turn together. Nothing is drawn for a discount of
// zero or less.
void showDiscount(Screen& card, double discount) {
  if (discount <= 0) return;
  const Widget sticker =
      obj::create({.parent = card.group, .group = true, .x = -0.52 * SHK, .y = -0.28 * SHK, .rotation = -10});
  obj::create({.parent = sticker, .image = "shop_flag", .width = 0.28 * SHK, .color = "shop_flag_red"});
  obj::create({.parent = sticker,
               .text = "-" + Value(discount).str() + "%",
               .color = "white",
               .font = "russo_one",
               .fontSize = 0.06 * SHK});
}

// ---- A personal offer

constexpr const char* kOffer = "outshop_offer";

void updateOffer(Screen& card) {
  const Value data = card("shopData");
  // An offer whose info no longer passes the check closes its own card, and nothing more is
  // updated. Without info there is nothing to check and the card stays.
  if (data["info"] && !main::offer->checkOfferInfo(data["info"])) return main::interface->close(kOffer);
  const double left = main::offer->getDuration(data["obj"]);
  // Strip and time appear together, and only for an offer that has a duration.
  card["timerStrip"]->isVisible = card["timer"]->isVisible = static_cast<bool>(data.get("obj", "duration"));
  card["timer"].setText(converter::intToTime(left, left > 60, true));
}

void openOffer(Screen& card, const Parameters& parameters) {
  const Value data = parameters["shopData"], offer = data["obj"];
  // Without an offer nothing is remembered or drawn. With "shopData" already on the card, its
  // contents are there and would be doubled.
  if (!offer || card("shopData")) return;
  card.remember("shopData", data);
  card.remember("purchaseSource", parameters["purchaseSource"]);
  main::offer->openOfferUI(offer, data["info"]);
  // An offer without a name or a text shows its id in that place.
  card["title"].setText(offer["name"] ? offer["name"] : data["id"]);
  card["text"].setText(offer["text"] ? offer["text"] : data["id"]);
  setBackdrop(card, offer["image"], offer["mask"]);
  showDiscount(card, offer["discount"].number());
  showBundle(card, offer["itemList"]);
  // The price may also be the words that it is not sold here, or empty while the store has named
  // none. No icon is passed on, so the row holds texts alone.
  const shop_looks::Price price = shop_looks::priceOfOffer(data);
  showPrice(card["o_offer_buy"], price.text, price.oldText);
  // This comes last, since it may close the card again if the offer has run out in the meantime.
  updateOffer(card);
}

void tickOffer(Screen& card) {
  // Each tick adds 1 to the offer's "timeOpenUI", so this counts the ticks for which the card was
  // open. It is done before updateOffer, which may close the card.
  if (Value info = card("shopData")["info"]) info.edit({"timeOpenUI"}, 1, "+");
  updateOffer(card);
}

void buyOffer() {
  Screen& card = *screens().screen(kOffer);
  // Both values are kept on the card, so they are taken from it before it closes. If the info has
  // no inappId the press does nothing and the card stays open.
  const Value info = card("shopData")["info"], source = card("purchaseSource");
  if (!info["inappId"]) return;
  main::interface->close(kOffer);
  main::offer->buyPurchase(info, source.text());
}

// The id has to match kOffer, by which the other functions find and close this card. The strip and
// the time share one place, so that the text stays in the middle of its ground.
void defineOfferCard() {
  const double timerX = -0.47 * SHK, timerY = -0.155 * SHK;
  screens().init({.id = "outshop_offer",
                  .layer = "ui_top",
                  .alpha = 0.5,
                  .block = true,
                  .closeBg = true,
                  .stopsTime = true,
                  .obj = {backdrop(),
                          shade(),
                          titleLine(),
                          textLines(),
                          {.id = "timerStrip",
                           .width = 0.27 * SHK,
                           .height = 0.06 * SHK,
                           .rectRadius = 0.03 * SHK,
                           .x = timerX,
                           .y = timerY,
                           .color = Paint(0),
                           .alpha = 0.62},
                          {.id = "timer",
                           .text = "",
                           .x = timerX,
                           .y = timerY,
                           .color = "beige",
                           .fontSize = 0.038 * SHK,
                           .widthMax = 0.24 * SHK},
                          hintLine(),
                          mainButton("o_offer_buy", buyOffer),
                          closeButton("o_offer_close", kOffer)},
                  .takes = {"shopData", "purchaseSource"},
                  .close = dialogs::closeDialog,
                  .updateAfterOpen = openOffer,
                  .updateTick10 = tickOffer});
}

// ---- One thing

constexpr const char* kOneItem = "one_item_offer";

ShopGoods shownGoods() { return ShopGoods((*screens().screen(kOneItem))("shopObj")); }
// The first thing that the goods need is taken as the money: it decides the icon, the balance
// shown and the shop page to open.
Value moneyOf(const ShopGoods& goods) { return goods.getNeed().get(1, 1); }

// Serves both as the first step of goToShop and as the leave of tellRefusal, so it must not open
// anything itself.
void leaveForShop() {
  main::interface->close(kOneItem);
  main::interface->closeAll();
}

void goToShop(const Value& category) {
  // Leaving comes first, because closeAll would close the shop too if it had been opened before.
  leaveForShop();
  main::interface->open("shop", Value::record({{"categoryId", category}}));
}

// Runs at opening and on each update of the card, so the amount follows what the survivor gains or
// spends meanwhile.
void showBalance(Screen& card) {
  const Value money = moneyOf(ShopGoods(card("shopObj")));
  card["one_item_offer_caps"].setText(shop_looks::amountText(shop_looks::balanceOf(money)));
}

void openOneItem(Screen& card, const Parameters& parameters) {
  const ShopGoods goods(parameters["shopObj"]);
  // Goods without a record leave the card unfilled, and a card that has its goods is not filled
  // twice.
  if (!goods.record || card("shopObj")) return;
  const Value record = goods.record, icon = shop_looks::iconOfMoney(moneyOf(goods)),
              given = goods.getGive()[1];
  card.remember("shopObj", record);
  // The backdrop is chosen in three steps: the opener's parameter, then the record's own, then the
  // explosive one. Picture and mask are chosen separately, so whoever passes one should pass the
  // other as well.
  setBackdrop(card, parameters["bgImage"].text(record["itemOfferBgImage"].text("explosive_bg")),
              parameters["bgMask"].text(record["itemOfferBgMask"].text("explosive_mask")));
  card["title"].setText(record["name"]);
  card["text"].setText(record["text"]);
  // Of the things given, the first is the one pictured, with its amount; a missing quantity counts
  // as 1.
  if (given) showIcon(card.group, given[1], getAmountText(Key(given[1]), given[2].number(1)), 0.28, 0, 0.04);
  if (icon)
    obj::create(
        {.parent = card["one_item_offer_caps"], .image = icon, .height = 0.06 * SHK, .x = -0.11 * SHK});
  showBalance(card);
  const Widget button = card["one_item_offer_buy"];
  // Free goods leave here, so they get neither an old price nor a discount sticker.
  if (goods.checkFreeBuy()) return showPrice(button, tr("forFree"), "");
  // The struck price needs both a discount and "originalCaps", the sticker just the discount. With
  // 20 and 500 the card shows 500 struck out and "-20%"; without "originalCaps" the sticker stands
  // alone.
  showPrice(button, goods.getPriceText(),
            record["discount"] && record["originalCaps"] ? record["originalCaps"].str() : "", icon);
  showDiscount(card, record["discount"].number());
}

void buyOneItem() {
  const Value goods = shownGoods().record;
  if (!goods) return;
  // The same Access answers whether the goods can be bought and, if not, why. After a purchase the
  // card closes before the area is updated; after a refusal it stays open unless the player agrees
  // to go for caps.
  if (const Access access = main::shop->checkBuy(goods)) {
    main::shop->buy(goods);
    main::interface->close(kOneItem);
    main::interface->update("area");
  } else {
    shop_looks::tellRefusal(access.reason, leaveForShop);
  }
}

void getMoney() {
  const Value money = moneyOf(shownGoods());
  // Caps open the page of the same name and "emba_disk" the page "emba"; for other money the shop
  // is opened with an empty category.
  goToShop(money == Value("caps") ? money : money == Value("emba_disk") ? Value("emba") : Value());
}

// Pressing the balance leads to getMoney. Its button has the same id as its name, and showBalance
// and openOneItem reach it by that id.
void defineOneItemCard() {
  screens().init({.id = "one_item_offer",
                  .alpha = 0.6,
                  .block = true,
                  .closeBg = true,
                  .stopsTime = true,
                  .obj = {backdrop(),
                          shade(),
                          titleLine(),
                          textLines(),
                          {.id = "one_item_offer_caps",
                           .button = "one_item_offer_caps",
                           .buttonObj = {{.defaultFile = "caption_brown",
                                          .overFile = "caption_yellow",
                                          .width = 0.32 * SHK,
                                          .height = 0.08 * SHK},
                                         {.text = "",
                                          .x = 0.03 * SHK,
                                          .color = "beige",
                                          .fontSize = 0.04 * SHK,
                                          .widthMax = 0.2 * SHK}},
                           .x = -0.47 * SHK,
                           .y = 0.29 * SHK,
                           .action = getMoney,
                           .soundId = "button_menu"},
                          mainButton("one_item_offer_buy", buyOneItem),
                          closeButton("one_item_offer_close", kOneItem)},
                  .takes = {"shopObj", "bgImage", "bgMask"},
                  .close = dialogs::closeDialog,
                  .update = showBalance,
                  .updateAfterOpen = openOneItem});
}

// Hands both definitions over under one module name; a further card of this kind has to be added
// to this list to be defined.
const ScreenModule module("shop/offer_cards", [] {
  defineOfferCard();
  defineOneItemCard();
});

}  // namespace

}  // namespace vastel
