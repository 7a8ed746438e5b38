/*
 * Both cards offer an advert through one watch button and differ in the prizes they show around
 * it. Opening a card remembers its advert as "adObj"; showWait() reads it for the button's state,
 * and watch() reads it again at the tap. The ticking update calls showWait() too, so a countdown
 * runs on while the card is open. Prizes are added at opening, not at creation, and a remembered
 * value on the card keeps them from being added twice.
 */
#include <algorithm>

#include "base/converter.h"
#include "base/text.h"
#include "rules/items/amount.h"
#include "rules/items/itemlist.h"
#include "rules/shop/ad.h"
#include "rules/shop/ad_tv.h"
#include "screens/common/icons.h"
#include "screens/shop/picture_card.h"
#include "ui/dialogs/dialogs.h"

// The two cards that say what an advert earns: the prizes of the television, and a pack of known things.
namespace vastel {

namespace {

using namespace pictureCard;

constexpr const char *kTelevision = "ad_info", *kPack = "ad_pack";

// ---- What both have

Value advertOf(const Parameters& parameters) {
  // An advert handed over whole wins over one named by its id.
  return parameters["adObj"] ? parameters["adObj"] : main::ad->table[parameters["adId"]];
}

// Without an advert at hand one is sent for, quietly; where there never will be one, that is said.
void watch(Key cardId) {
  // The advert is read from the card at the tap, because the button is defined before any advert
  // is known.
  const Value adObj = (*screens().screen(cardId))("adObj");
  // Where adverts are never to be had, show() is called as well, without waiting for one to load.
  if (adObj && (main::ad->checkLoad() || !Ads::hasAdverts()))
    main::ad->show(adObj["id"]);
  else
    main::ad->verifyLoad();
}

WidgetDescriptor watchButton(const char* id, Key cardId) {
  WidgetDescriptor button = mainButton(id, [cardId] { watch(cardId); });
  button.buttonObj.push_back(buttonLabel());
  button.buttonObj.push_back({.id = "icon", .image = "icon_ads", .height = 0.062 * SHK, .color = "black"});
  return button;
}

void showWait(Screen& card) {
  // The button is found by the card's id with "_watch" after it, so the ids given to watchButton()
  // must keep that form: "ad_info" and "ad_info_watch".
  const Widget button = card[Value(card.definition.id).str() + "_watch"], label = button["label"];
  // A card without an advert counts as having no cooldown.
  const double left = card("adObj") ? Advert(card("adObj")).getCooldownAll() : 0;
  const bool isReady = Ads::hasAdverts() && left <= 0;
  label.setText(isReady             ? tr("events.look")
                : Ads::hasAdverts() ? converter::getTime(left)
                                    : tr("noAdvertsShort"));
  // The label moves left only when the icon stands beside it. The icon is placed last, as its
  // position follows from the label's right edge, which depends on the new text.
  label.position({.x = isReady ? -0.04 * SHK : 0});
  button["icon"]->isVisible = isReady;
  button["icon"].position({.left = label.getRight() + 0.018 * SHK});
}

// ---- The television

constexpr double kRowStep = 0.15, kFirstRow = -0.165, kRowLeft = kColumn - kColumnWidth / 2;

void showPrizes(Screen& card, int rank) {
  constexpr size_t kMost = 10;
  constexpr double kRoom = kColumnWidth - 0.135;
  // At most ten prizes are kept, and those at the end of the sorted list are dropped.
  std::vector<Value> prizes = main::adTv->getObjList(Value::record({{"rank", rank}, {"sortId", "id"}}));
  prizes.resize(std::min(prizes.size(), kMost));
  // Dividing by at least 5 keeps a few prizes from growing huge: three of them take a fifth of the
  // room each and leave the right end empty, while ten take a tenth each. It also avoids a
  // division by zero for an empty rank.
  const double step = kRoom / std::max(static_cast<double>(prizes.size()), 5.0);
  // The room starts 0.135 to the right of the column's edge, which leaves 0.125 for the percent
  // tag and a gap of 0.01.
  double x = kRowLeft + kColumnWidth - kRoom + step / 2;
  for (const Value& prize : prizes) {
    const double quantity = prize.get("item", 2).number();
    createItemIcon({.parent = card.group,
                    .id = prize.get("item", 1),
                    .width = 0.94 * step * SHK,
                    .text = getAmountText(Key(prize.get("item", 1)), quantity, 10'000),
                    .rightText = 0.4 * step * SHK,
                    .bottomText = 0.42 * step * SHK,
                    .x = x * SHK,
                    .y = (kFirstRow + (rank - 1) * kRowStep) * SHK});
    x += step;
  }
}

void buildTelevision(Screen& card) {
  setBackdrop(card, "ad_info_bg", "bg_shop_mask");
  card["title"].setText(tr("adInfoTitle"));
  double y = kFirstRow;
  // The percents belong to ranks 1, 2 and 3 by their order alone: both this loop and showPrizes()
  // put the rows at -0.165, -0.015 and 0.135.
  for (const std::string percent : {"100", "20", "5"}) {
    const Widget tag =
        obj::create({.parent = card.group, .group = true, .x = (kRowLeft + 0.0625) * SHK, .y = y * SHK});
    obj::create({.parent = tag, .image = "shop_" + percent + "perc", .width = 0.125 * SHK});
    obj::create({.parent = tag,
                 .text = percent + "%",
                 .color = "black",
                 .font = "russo_one",
                 .fontSize = 0.032 * SHK});
    y += kRowStep;
  }
}

void openTelevision(Screen& card, const Parameters& parameters) {
  // The icons are added to the card's group, so a second opening of the same card would lay a new
  // set over the old one. The advert is replaced at each opening.
  if (!card("hasPrizes"))
    for (int rank = 1; rank <= AdTv::kRanks; ++rank) showPrizes(card, rank);
  card.remember("hasPrizes", true);
  card.remember("adObj", advertOf(parameters));
  showWait(card);
}

void defineTelevision() {
  // The shared title line is narrowed to the column and centred, with a limit on its height,
  // before it goes into the list.
  WidgetDescriptor title = titleLine();
  title.width = (kColumnWidth - 0.08) * SHK, title.heightMax = 0.105 * SHK, title.align = "center";
  title.fontSize = 0.042 * SHK, title.y = -0.298 * SHK;
  screens().init({.id = kTelevision,
                  .layer = "ui_top",
                  .alpha = 0.5,
                  .block = true,
                  .obj = {backdrop(), shade(), title, watchButton("ad_info_watch", kTelevision),
                          closeButton("ad_info_close", kTelevision)},
                  .takes = {"adObj", "adId"},
                  .create = buildTelevision,
                  .close = dialogs::closeDialog,
                  .updateAfterOpen = openTelevision,
                  .updateTick10 = showWait});
}

// ---- A pack

void openPack(Screen& card, const Parameters& parameters) {
  constexpr int kMost = 4;
  const Value adObj = advertOf(parameters), item = main::itemlist->table[adObj["itemId"]];
  // Only the first advert fills the card; a later opening finds "adObj" set and just refreshes the
  // button.
  if (adObj && !card("adObj")) {
    card.remember("adObj", adObj);
    card["title"].setText(item["name"]);
    card["text"].setText(item["description"]);
    if (item)
      createItemIcon({.parent = card.group,
                      .obj = item,
                      .width = 0.42 * SHK,
                      .notBg = true,
                      .x = -0.46 * SHK,
                      .y = 0.05 * SHK});
    // The entries count from 1 and at most four are shown.
    const int count = std::min(adObj["give"].length(), kMost);
    for (int at = 1; at <= count; ++at) {
      const double quantity = adObj.get("give", at, 2).number();
      // The icons are centred as a row: four stand at -0.2805, -0.0935, 0.0935 and 0.2805, a
      // single one at 0. A quantity of 1 is left without a number.
      showIcon(card.group, adObj.get("give", at, 1),
               quantity > 1 ? getAmountText(Key(adObj.get("give", at, 1)), quantity) : "", 0.175,
               (at - (count + 1) / 2.0) * 0.187, 0.04);
    }
  }
  showWait(card);
}

void definePack() {
  // The title and the text lines stay empty until openPack() knows the item.
  screens().init({.id = kPack,
                  .layer = "ui_top",
                  .alpha = 0.75,
                  .block = true,
                  .closeBg = true,
                  .obj = {backdrop(), shade(), titleLine(), textLines(), watchButton("ad_pack_watch", kPack),
                          closeButton("ad_pack_close", kPack)},
                  .takes = {"adObj", "adId"},
                  .create = [](Screen& card) { setBackdrop(card, "ad_pack_bg", "bg_shop_mask"); },
                  .close = dialogs::closeDialog,
                  .updateAfterOpen = openPack,
                  .updateTick10 = showWait});
}

const ScreenModule module("shop/advert_cards", [] {
  defineTelevision();
  definePack();
});

}  // namespace

}  // namespace vastel
