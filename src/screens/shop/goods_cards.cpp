/*
 * Builds the shop's cards as five button templates whose hooks read the entry from the card's
 * `objData`. The `create` hooks fill in texts, pictures and ribbons, and the `update` hooks then
 * refresh the price and the ribbon on those same widgets, so the ids must agree between a part
 * list, its `create` and its `update`. Taps from the cards meet in `shopAction`, which opens a
 * page, starts a store purchase or spends in-game means. Entries marked `isBlock` ignore taps and
 * are drawn by `greyOut`.
 */
#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"
#include "engine/text_layout.h"
#include "rules/items/amount.h"
#include "rules/items/itemlist.h"
#include "rules/shop/inapp.h"
#include "rules/shop/offer.h"
#include "rules/shop/shop.h"
#include "screens/shop/looks.h"
#include "services/storage/cache.h"
#include "ui/screen.h"

// The cards of what can be bought: goods, suits of armour, packs of money and personal offers. A card holds
// its entry as `objData`. What never changes is drawn once, by `create`; `update` follows prices and timers.
// Measures are in shares of a card's width.
namespace vastel {

using namespace shop_looks;

namespace {

// ---- Buying

void confirmPurchase(const Value& goods) {
  // The goods are captured by value since the answer comes later. The mark in the cache is set
  // only on consent, so a declined question will be asked again; once set, a tap on the price of
  // the same goods buys at once.
  const auto buy = [goods] {
    main::cache->edit({"buyPurchase", goods["id"]}, true);
    main::shop->buy(goods);
  };
  main::interface->ask({.title = goods["name"], .text = tr("confirmBuyPurchase"), .onConfirm = buy});
}

// A tap on the card always asks first, one on its price only the first time.
void shopAction(const Value& entry, bool isFromCard) {
  const Value goods = entry["obj"];
  // The order of the tests below matters: a pack that is no currency opens its page even if it has
  // an `inappId`, and so does a lootbox. Only what passes them all is checked with `checkBuy`.
  if (!goods || entry["isBlock"]) return;
  if (goods["isPack"] && !goods["isCurrencyInapp"])
    return main::interface->open("shop_pack", Value::record({{"obj", goods}}));
  if (goods["lootbox"]) return main::interface->open("shop_lootbox", Value::record({{"obj", goods}}));
  if (entry["isOffer"]) {
    // An offer that fails this check does nothing when tapped; it does not fall through to the
    // purchases below.
    if (main::offer->checkOfferInfo(entry["info"]))
      main::interface->open("outshop_offer",
                            Value::record({{"shopData", entry}, {"purchaseSource", "shop"}}));
    return;
  }
  if (goods["inappId"]) return main::inapp->buyPurchase(goods);

  if (const Access access = main::shop->checkBuy(goods); !access) {
    // A refusal without a reason is passed on only when the goods report that caps are needed;
    // otherwise the tap ends silently.
    if (!access.reason.empty() || ShopGoods(goods).checkNeedCaps()) tellRefusal(access.reason);
  } else if (isFromCard || !main::cache->get("buyPurchase", goods["id"])) {
    confirmPurchase(goods);
  } else {
    main::shop->buy(goods);
  }
}

void tapCard(const Event& event) { shopAction(event.button()("objData"), true); }
// The price is a button of its own inside the card, so the entry is found on its parent.
void tapPrice(const Event& event) { shopAction(event.button().parent()("objData"), false); }

// ---- What the kinds share

double ofCard(double share) { return share * cardWidth(); }
ShopGoods goodsOf(const Widget& card) { return ShopGoods(card("objData")["obj"]); }

WidgetDescriptor ground(const char* image, double width, double height) {
  return {.id = "background", .image = image, .width = width, .height = height, .action = tapCard};
}

// Has no tap action: `itemParts` adds one, while an offer takes its taps through a separate
// widget.
WidgetDescriptor tornGround(const Value& image) {
  return {.id = "background",
          .width = ofCard(1),
          .height = cardHeight(),
          .composite = Value::list({image, "bg_shop_mask"}),
          .filter = "composite.custom.mask"};
}

WidgetDescriptor heading(Key id, double left, double y, double widthMax, const Paint& colour = "black") {
  return {.id = id,
          .text = "",
          .y = ofCard(y),
          .left = ofCard(left),
          .color = colour,
          .font = "russo_one",
          .fontSize = ofCard(0.05),
          .widthMax = ofCard(widthMax)};
}

// Unlike the other measures, `heightMax` is a finished length and not a share, so callers convert
// it themselves.
WidgetDescriptor paragraph(double left, double top, double width, double heightMax,
                           const Paint& colour = "black") {
  return {.id = "text",
          .text = "",
          .width = ofCard(width),
          .left = ofCard(left),
          .top = ofCard(top),
          .color = colour,
          .fontSize = ofCard(0.04),
          .align = "left",
          .heightMax = heightMax};
}

// An empty text means that no ribbon is seen. An empty colour leaves the flag with the one it had.
struct Ribbon {
  Value colour = {};
  std::string text = {};
};

// The label is centred 0.128 from the flag's left edge, a little short of the flag's middle at
// 0.135. Its text stays empty until `showRibbon` is called.
void createRibbon(const Widget& card, Key id, Key textId, double left, double y) {
  obj::create({.id = id,
               .parent = card,
               .image = "shop_flag",
               .width = ofCard(0.27),
               .height = ofCard(0.07),
               .y = ofCard(y),
               .left = ofCard(left)});
  obj::create({.id = textId,
               .parent = card,
               .text = "",
               .x = ofCard(left + 0.128),
               .y = ofCard(y),
               .color = "white",
               .font = "russo_one",
               .fontSize = ofCard(0.036),
               .widthMax = ofCard(0.22)});
}

void showRibbon(const Widget& flag, const Widget& label, const Ribbon& ribbon) {
  flag->isVisible = label->isVisible = !ribbon.text.empty();
  if (ribbon.colour) flag.setFillColor(ribbon.colour);
  label.setText(ribbon.text);
}

Ribbon timerRibbon(double seconds, bool inMinutes) {
  return {"shop_flag_red", converter::intToTime(seconds, inMinutes, true)};
}

Ribbon tapeOf(const Value& goods) {
  return {goods["tape"]["color"], std::string(goods["tape"]["text"].text())};
}

// Only one praise fits: goods that are both best and a hit are shown as best.
Ribbon praiseOf(const Value& goods) {
  if (goods["isBest"]) return {"shop_flag_red", tr("best_price")};
  return goods["isHit"] ? Ribbon{"shop_flag_green", tr("top_sale")} : Ribbon();
}

void createNewMark(const Widget& card, double x, double y) {
  const WidgetDescriptor at{.parent = card, .x = ofCard(x), .y = ofCard(y), .rotation = 10};
  for (WidgetDescriptor part :
       WidgetList{{.id = "tapeNew", .image = "shop_new", .width = ofCard(0.155), .color = "shop_flag_blue"},
                  {.id = "tapeNewText",
                  .text = engine::upperCase(tr("new_shop_item")),
                  .color = "white",
                  .font = "russo_one",
                  .fontSize = ofCard(0.032),
                  .widthMax = ofCard(0.125)}}) {
    // Both parts take parent, place and tilt from `at`, which keeps the words on the flag. The
    // loop works on copies, as the elements of an initializer list are constant.
    part.fill(at);
    obj::create(part);
  }
}

// Sold out for today: grey, with a silhouette.
void greyOut(const Widget& card, std::initializer_list<Key> lines) {
  const Widget button = card["button"];
  button->isVisible = card["glow"]->isVisible = false;
  card["background"].setFilter("filter.greyscale");
  card["background"].setFillColor(Paint(0.5));
  // Looked up with `find` because only the suit has a `bg_top`.
  card.find("bg_top").setFilter("filter.greyscale");
  card["image"].setFillColor(Paint(0));
  for (const Key line : lines) card[line].setFillColor("white");
  // The notice takes the place of the hidden price button. A caller with no lines, such as the
  // currency cards, gets no notice either.
  if (lines.size() > 0)
    obj::create({.id = "blockText",
                 .parent = card,
                 .text = tr("beAvailableTomorrow"),
                 .x = +button->x,
                 .y = +button->y,
                 .color = "white",
                 .fontSize = ofCard(0.04),
                 .widthMax = ofCard(0.48)});
}

// ---- Ordinary goods

constexpr double kColumn = -0.1, kColumnWidth = 0.56, kColumnTop = -0.16;

// The two figures that matter most; kinds that are no need of the body come first.
std::vector<Value> getStateList(const Value& goods) {
  static const Key order[] = {"radiation", "energy", "hp", "food", "water"};
  // A kind that is not in `order` gets -1 and so sorts before the listed ones. From water,
  // radiation and an unlisted kind, the unlisted one and radiation remain.
  const auto rankOf = [](const Value& state) {
    const Key* found = std::ranges::find(order, Key(state[1]));
    return found == std::end(order) ? -1 : found - order;
  };
  std::vector<Value> states = goods["stateList"].items();
  // A stable sort, so that kinds of equal rank keep the order in which the goods list them.
  std::ranges::stable_sort(states, {}, rankOf);
  // The minimum keeps `resize` from adding empty values when there are fewer than two.
  states.resize(std::min<size_t>(states.size(), 2));
  return states;
}

void setTextBelow(const Widget& card, const Value& text, double top) {
  card["text"].setTextPlace({.left = ofCard(kColumn), .top = top});
  card["text"].setText(text);
}

void updateRegularItem(const Widget& card, const Value& goods) {
  // Figures stand side by side: `left` moves on with what `createStateRow` returns plus a gap,
  // which is wider after values of one or two characters. With figures the text begins at -0.16 +
  // 0.135 = -0.025 of the card's width; without them it moves up to -0.145 and may grow taller.
  const std::vector<Value> states = getStateList(goods);
  double left = ofCard(kColumn);
  for (const Value& state : states)
    left = createStateRow(card, state, {left, ofCard(kColumnTop + 0.06), 0.079 * SHK, ofCard(0.17)}) +
           (engine::textLength(state[3].str()) <= 2 ? 0.05 : 0.005) * SHK;
  if (states.empty()) card["text"].setTextLimits({}, ofCard(0.27));
  setTextBelow(card, goods["text"], ofCard(kColumnTop + (states.empty() ? 0.015 : 0.135)));
}

void updateTransportItem(const Widget& card, const Value& goods) {
  // Here the figures stand one below the other. The text follows the last of them: two rows move
  // `y` down by 0.094 of SHK, and the text begins 0.02 higher than that.
  double y = ofCard(kColumnTop + 0.035);
  for (const Value& state : getStateList(goods)) {
    createStateRow(card, state, {ofCard(kColumn), y, 0.046 * SHK, ofCard(0.45)});
    y += 0.047 * SHK;
  }
  setTextBelow(card, goods["text"], y - 0.02 * SHK);
}

void updatePackItem(const Widget& card, const Value& goods, const Value& contents) {
  // At most eight icons are drawn. Six make two rows of three; other counts fill rows of four, so
  // five give four and one.
  const int count = std::min(contents.length(), 8), columns = count == 6 ? 3 : 4;
  const double size = ofCard(0.137);
  createItemIcons(
      card, contents,
      {.count = count, .columns = columns, .size = size, .left = ofCard(kColumn), .top = ofCard(kColumnTop)});
  // Beyond four icons a second row takes the room of the text, which then stays empty.
  if (count <= 4) setTextBelow(card, goods["text"], ofCard(kColumnTop) + 1.05 * size);
  // The mark stands to the right of the last icon. With six icons in three columns it is (5 % 3 +
  // 1.1) * 1.03 = 3.19 icon sizes from the column's edge and 1.53 down, in the second row; with
  // four it is 4.22 across and 0.5 down.
  if (goods["lootbox"])
    obj::create({.id = "plusText",
                 .parent = card,
                 .text = "+9",
                 .y = ofCard(kColumnTop) + (count > columns ? 1.53 : 0.5) * size,
                 .left = ofCard(kColumn) + ((count - 1) % columns + 1.1) * 1.03 * size,
                 .color = "black",
                 .font = "russo_one",
                 .fontSize = ofCard(0.06)});
}

void createQuantity(const Widget& card, const std::string& quantity) {
  const Widget plate = obj::create({.parent = card,
                                    .image = "currency_bg3",
                                    .width = ofCard(0.14),
                                    .height = ofCard(0.07),
                                    .x = ofCard(-0.17),
                                    .y = ofCard(0.21)});
  // Takes its place from the plate, so moving the plate moves the number too.
  obj::create({.id = "quantityText",
               .parent = card,
               .text = quantity,
               .x = +plate->x,
               .y = +plate->y,
               .color = "shop_light",
               .font = "russo_one",
               .fontSize = ofCard(0.042),
               .widthMax = ofCard(0.11)});
}

void createItem(const Widget& card) {
  const Value entry = card("objData"), goods = entry["obj"];
  if (!goods) return;
  // The first item decides whether the card is laid out as a transport. For goods with an
  // `itemList` it is the first entry of that list.
  const Value first = goods["itemList"] ? goods.get("itemList", 1, 1) : goods["item"][1];
  card["title"].setText(goods["name"]);
  createPicture(card, isTransport(first) ? main::itemlist->table[first]["image"] : goods["image"],
                ofCard(0.35), ofCard(-0.295), ofCard(entry["isBlock"] ? 0.03 : 0.06));
  // A blocked card is finished here, before its ribbon is made. That is why `updateItem` must
  // leave blocked cards alone: `timerBg` and `tapeText` do not exist on them.
  if (entry["isBlock"]) {
    // The mask filter belongs to the composite ground, so it is cleared before a plain image takes
    // over; `greyOut` then sets its own filter.
    card["background"].setFilter({});
    card["background"].setImage("bg_shop_sheet");
    return greyOut(card, {"title", "text"});
  }
  createRibbon(card, "timerBg", "tapeText", -0.495, -0.135);
  if (entry["isNew"]) createNewMark(card, 0.43, -0.22);
  if (const double quantity = ShopGoods(goods).getItemQuantity(); quantity > 1)
    createQuantity(card, getAmountText(Key(goods["item"][1]), quantity));

  const Value& contents = goods["isPack"] ? goods["itemList"] : goods["iconList"];
  // Transport is tested first, so a pack that begins with one shows its figures and not the icons
  // of its contents.
  if (isTransport(first))
    updateTransportItem(card, goods);
  else if (contents.length() > 0)
    updatePackItem(card, goods, contents);
  else
    updateRegularItem(card, goods);
}

// One flag serves four messages, and the first that applies wins: time left, the goods' own tape,
// a limit, then praise. With 90 seconds left the timer is called with `inMinutes` true, with 45
// with false.
Ribbon ribbonOf(const ShopGoods& goods) {
  if (goods.record["duration"]) return timerRibbon(goods.getDuration(), goods.getDuration() > 60);
  if (goods.record["tape"]) return tapeOf(goods.record);
  return goods.record["limit"] ? Ribbon{"shop_flag_violet", tr("shopLimited")} : praiseOf(goods.record);
}

void updateItem(const Widget& card) {
  const ShopGoods goods = goodsOf(card);
  if (!goods.record || card("objData")["isBlock"]) return;
  const Value& box = goods.record["lootbox"][1];
  // While the player holds such a box the button offers to open it instead of naming a price.
  const bool isHeld = box && main::shop->lootbox.getQuantity(box) > 0;
  showPrice(card["button"], isHeld ? Price{tr("events.open")} : priceOf(goods));
  showRibbon(card["timerBg"], card["tapeText"], ribbonOf(goods));
}

// Texts are empty and the button has no price yet; `createItem` and `updateItem` fill them in by
// id.
WidgetList itemParts() {
  WidgetDescriptor background = tornGround("bg_shop");
  background.action = tapCard;
  return {
      background,
      {.id = "glow", .image = "shop_glow", .width = ofCard(0.44), .x = ofCard(-0.285), .y = ofCard(0.055)},
      heading("title", -0.455, -0.222, 0.81),
      dottedLine(ofCard(0.91), 0, ofCard(-0.18)),
      paragraph(kColumn, kColumnTop, kColumnWidth, 0.23 * cardHeight()),
      priceButton("button", ofCard(0.48), {.x = ofCard(0.2), .y = ofCard(0.2)}, tapPrice)};
}

// ---- A suit of armour, two rows high

constexpr double kSuitWidth = 1.02, kSuitHeight = 1.13 * kSuitWidth;

// `y` is a finished length, measured from the text above, so it replaces the zero passed to
// `heading`, which would treat it as a share.
void createFigure(const Widget& card, Key iconId, Key valueId, const char* icon, double value, double y) {
  obj::create({.id = iconId,
               .parent = card,
               .image = icon,
               .width = ofCard(0.085),
               .x = ofCard(-0.405),
               .y = y,
               .color = Paint(0.6)});
  WidgetDescriptor figure = heading(valueId, -0.345, 0, 0.25);
  figure.parent = card, figure.text = Value(value).str(), figure.y = y;
  obj::create(figure);
}

void createSuit(const Widget& card) {
  const Value entry = card("objData"), goods = entry["obj"], item = main::itemlist->table[goods["item"][1]];
  card["title"].setText(tr("armorSet"));
  card["name"].setText(goods["name"]);
  card["text"].setText(goods["text"]);
  const Value figure = main::itemlist->getArmorImage(item);
  // An armour figure is drawn at 0.86 of the card's width; if the item has none, the picture of
  // the goods is used at 0.45.
  createPicture(card, figure ? figure : goods["image"], ofCard(figure ? 0.86 : 0.45), ofCard(0.25),
                ofCard(0.11));
  // The picture is added after the parts and would otherwise cover the button.
  card["button"]->toFront();

  // Must come after the text is set, since the rows of figures start below wherever that text
  // ends.
  const double below = card["text"].getBottom() + ofCard(0.075);
  createFigure(card, "armorIcon", "armorValue", "icon_armor", main::itemlist->getArmorValueMax(item), below);
  // The second row, 0.1 further down, is made only for a resistance other than zero.
  if (const double resist = item.get("events", "radiationResist", "value").number(); resist != 0)
    createFigure(card, "radIcon", "radValue", "icon_radiation", resist, below + ofCard(0.1));
  createRibbon(card, "timerBg", "timerText", -0.505, 0.36);
  createRibbon(card, "tape", "tape_text", -0.505, 0.28);
  showRibbon(card["tape"], card["tape_text"], entry["isBlock"] ? Ribbon() : tapeOf(goods));
  if (entry["isNew"]) createNewMark(card, 0.43, -0.49);
  if (entry["isBlock"])
    greyOut(card, {"title", "name", "divider", "text", "armorIcon", "armorValue", "radIcon", "radValue"});
}

// Runs for blocked suits as well, since `createSuit` makes both ribbons before it greys the card.
// The tape is settled once there; only price and timer are followed here.
void updateSuit(const Widget& card) {
  const ShopGoods goods = goodsOf(card);
  showPrice(card["button"], priceOf(goods));
  showRibbon(card["timerBg"], card["timerText"],
             goods.record["duration"] ? timerRibbon(goods.getDuration(), true) : Ribbon());
}

// The card is 1.02 wide and 1.13 * 1.02 = 1.15 high, so the button at 0.475 lies near the lower
// edge at 0.576.
WidgetList suitParts() {
  WidgetDescriptor divider = dottedLine(ofCard(0.91), 0, ofCard(-0.31));
  // The id lets `greyOut` recolour the line along with the texts.
  divider.id = "divider";
  return {ground("bg_shop2", ofCard(kSuitWidth), ofCard(kSuitHeight)),
          {.id = "glow",
           .image = "shop_glow",
           .width = ofCard(0.5),
           .height = ofCard(0.84),
           .x = ofCard(0.24),
           .y = ofCard(0.11)},
          {.id = "bg_top",
           .image = "bg_shop2_top",
           .width = ofCard(0.98),
           .height = ofCard(0.12),
           .y = ofCard(-0.48)},
          heading("title", -0.44, -0.48, 0.78, "beige"),
          heading("name", -0.45, -0.36, 0.9),
          divider,
          paragraph(-0.45, -0.285, 0.48, ofCard(0.3)),
          priceButton("button", ofCard(0.48), {.x = ofCard(-0.21), .y = ofCard(0.475)}, tapPrice)};
}

// ---- Money from the store

void createCurrency(const Widget& card) {
  const ShopGoods goods = goodsOf(card);
  const Value given = goods.getGive()[1];
  const double bonus = goods.record["bonusCaps"].number();
  // For caps the bonus is part of the decoded sum and is taken out, because it has a line of its
  // own: 1200 with a bonus of 200 reads as 1000 and +200. Other money shows its amount as given.
  card["value"].setText(
      amountText(given[1] == Value("caps") ? goods.getDecode("addCaps") - bonus : given[2].number()));
  if (bonus > 0) card["bonus"].setText(engine::upperCase(tr("bonus_value")) + " +" + amountText(bonus));
  createPicture(card, goods.record["image"], ofCard(0.38), ofCard(-0.26), ofCard(0.005));
  createRibbon(card, "tape", "tape_text", -0.495, -0.155);
  // Passing no lines keeps the colours of the sums and leaves out the notice about tomorrow.
  if (card("objData")["isBlock"]) greyOut(card, {});
}

// A tape of its own comes first, then praise. The time left is shown only for discounted goods
// that have neither.
Ribbon currencyRibbon(const ShopGoods& goods) {
  if (goods.record["tape"]) return tapeOf(goods.record);
  const Ribbon praise = praiseOf(goods.record);
  if (!praise.text.empty() || !goods.record["discount"]) return praise;
  return {"shop_flag_red", converter::getHourMinutes(goods.getDuration())};
}

void updateCurrency(const Widget& card) {
  const ShopGoods goods = goodsOf(card);
  showPrice(card["button"], priceOf(goods));
  showRibbon(card["tape"], card["tape_text"], card("objData")["isBlock"] ? Ribbon() : currencyRibbon(goods));
}

// The page says on which of them the garland and the branch are seen.
void createCaps(const Widget& card) {
  createCurrency(card);
  // Outside the season the two ornaments are not created at all, so `ny1` and `ny2` cannot be
  // counted on to exist.
  if (!isNewYear()) return;
  for (WidgetDescriptor finery : WidgetList{
           {.id = "ny1", .image = "ny_garland1", .width = ofCard(0.6), .x = ofCard(0.17), .y = ofCard(-0.2)},
           {.id = "ny2",
           .image = "ny_branch7",
           .width = ofCard(0.18),
           .x = ofCard(0.43),
           .y = ofCard(-0.15)}}) {
    // They start hidden and wait for the page to show them.
    finery.parent = card, finery.isVisible = Choice::no;
    obj::create(finery);
  }
}

// `width` sizes the ground alone, at a height of 0.44 of it. Texts and button keep to shares of an
// ordinary card, so they look alike in both currency templates.
WidgetList currencyParts(double width) {
  const auto line = [](Key id, double y, double size, const Paint& colour) -> WidgetDescriptor {
    return {.id = id,
            .text = "",
            .x = ofCard(0.19),
            .y = ofCard(y),
            .color = colour,
            .font = "russo_one",
            .fontSize = ofCard(size),
            .widthMax = ofCard(0.48)};
  };
  return {ground("bg_shop_caps", width, 0.44 * width), line("value", -0.105, 0.11, "gold"),
          line("bonus", -0.01, 0.042, "shop_beige"),
          priceButton("button", ofCard(0.48), {.x = ofCard(0.19), .y = ofCard(0.11)}, tapPrice)};
}

// ---- A personal offer

void createOffer(const Widget& card) {
  const Value entry = card("objData"), offer = entry["obj"];
  WidgetDescriptor background = tornGround(offer["bgImage"]);
  background.parent = card;
  // The ground is made here and not in `offerParts` because its image comes from the offer. Being
  // added last, it has to be sent behind the parts.
  obj::create(background)->toBack();
  // An offer without a name shows the id of its entry.
  card["title"].setText(offer["name"] ? offer["name"] : entry["id"]);
  createRibbon(card, "timerBg", "timerText", -0.495, -0.2);

  // Up to six icons are shown, and the rest become a number: nine items give six icons in three
  // columns and "+3".
  const int all = offer["itemList"].length(), count = std::min(all, 6);
  const double size = ofCard(0.137);
  createItemIcons(card, offer["itemList"],
                  {.count = count,
                   .columns = count <= 4 ? 4 : 3,
                   .size = size,
                   .left = ofCard(kColumn),
                   .top = ofCard(kColumnTop)});
  // The text has room only under a single row, so with five or more items, or none, it stays
  // empty.
  if (count > 0 && count <= 4) setTextBelow(card, offer["text"], ofCard(kColumnTop) + 1.05 * size);
  if (all == count) return;
  WidgetDescriptor extra = heading("extraText", 0.34, 0.05, 0.12, "beige");
  extra.parent = card, extra.text = "+" + std::to_string(all - count);
  obj::create(extra);
}

void updateOffer(const Widget& card) {
  const Value entry = card("objData"), offer = entry["obj"];
  showPrice(card["button"], priceOfOffer(entry));
  const double left = main::offer->getDuration(offer);
  showRibbon(card["timerBg"], card["timerText"], offer["duration"] ? timerRibbon(left, left > 60) : Ribbon());
  // Set after `showRibbon`, which hides the flag when the text is empty: the flag is seen on an
  // offer without a duration too, while its label stays hidden.
  card["timerBg"]->isVisible = true;
}

// `backgroundTap` is fully transparent and stays hit-testable, so it catches taps for the whole
// card while the visible ground carries no action. The half-transparent panel sets the texts off
// from the offer's picture.
WidgetList offerParts() {
  return {{.id = "backgroundTap",
           .width = ofCard(1),
           .height = cardHeight(),
           .alpha = 0,
           .action = tapCard,
           .isHitTestable = true},
          {.width = ofCard(0.6),
           .height = ofCard(0.52),
           .rectRadius = ofCard(0.015),
           .x = ofCard(0.18),
           .alpha = 0.6},
          heading("title", kColumn, -0.21, kColumnWidth, "gold"),
          paragraph(kColumn, kColumnTop, kColumnWidth, 0.23 * cardHeight(), "beige"),
          priceButton("button", ofCard(0.48), {.x = ofCard(0.18), .y = ofCard(0.19)}, tapPrice)};
}

const ScreenModule module("shop/goods_cards", [] {
  main::button->init({.id = "shop_price", .notGlobal = true});
  main::button->initTemplate(
      {.id = "shop_item", .obj = itemParts(), .create = createItem, .update = updateItem});
  main::button->initTemplate(
      {.id = "shop_item_full", .obj = suitParts(), .create = createSuit, .update = updateSuit});
  // The two currency templates share their parts and `updateCurrency`. They differ in the width of
  // the ground and in the ornaments that `createCaps` adds.
  main::button->initTemplate({.id = "shop_currency",
                              .obj = currencyParts(0.5 * pageWidth()),
                              .create = createCurrency,
                              .update = updateCurrency});
  main::button->initTemplate({.id = "shop_caps",
                              .obj = currencyParts(ofCard(0.99)),
                              .create = createCaps,
                              .update = updateCurrency});
  main::button->initTemplate(
      {.id = "shop_offer", .obj = offerParts(), .create = createOffer, .update = updateOffer});
});

}  // namespace

}  // namespace vastel
