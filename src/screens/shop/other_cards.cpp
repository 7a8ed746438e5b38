/*
 * Registers three card templates with main::button, which the shop screen then makes by their ids.
 * The two banners share one layout whose texts start empty; their update hooks fill them when the
 * card is made and again at each refresh of the shop. The letter has no update hook: its create
 * hook fills it once from the "mailInfo" remembered on the card, and a tap reads that same value
 * back to take the item.
 */
#include "base/converter.h"
#include "base/text.h"
#include "engine/transition.h"
#include "rules/items/amount.h"
#include "rules/items/itemlist.h"
#include "rules/shop/ad.h"
#include "rules/shop/mail.h"
#include "screens/common/icons.h"
#include "screens/shop/looks.h"
#include "ui/screen.h"

// The shop's cards that sell nothing: the television, the way to the shop on the web, and letters.
namespace vastel {

using namespace shop_looks;

namespace {

// ---- Across the page

WidgetList bannerParts(const char* image, Key buttonId, WidgetDescriptor button) {
  // The texts start 2.05 banner heights from the left edge, to clear the picture. The television's
  // frame is 1.84 heights wide and centred one height in, so it ends at 1.92.
  const double width = pageWidth(), height = bannerHeight(), left = -width / 2 + 2.05 * height;
  // The part gets its id only here, after wordButton has made it, so that the updates can find it
  // as "start_watch" or "open_button".
  button.id = buttonId;
  return {{.id = "frame", .image = image, .width = width, .height = 1.2 * height},
          {.id = "title",
           .text = "",
           .y = -0.3 * height,
           .left = left,
           .color = "black",
           .font = "russo_one",
           .fontSize = 0.22 * height,
           .widthMax = 0.41 * width},
          {.id = "text",
           .text = "",
           .width = 0.41 * width,
           .left = left,
           .top = -0.14 * height,
           .color = "black",
           .fontSize = 0.145 * height,
           .align = "left",
           .heightMax = 0.6 * height},
          button};
}

WidgetDescriptor bannerButton(const char* id, Handler action) {
  return wordButton(id, "", 0.55 * cardWidth(), {.x = 0.34 * pageWidth()}, std::move(action));
}

double tvX() { return -pageWidth() / 2 + bannerHeight(); }

void createTv(const Widget& card) {
  const double height = bannerHeight();
  const Widget picture = obj::create({.id = "screen",
                                      .parent = card,
                                      .width = 1.695 * height,
                                      .height = 0.97 * height,
                                      .x = tvX(),
                                      .color = "white",
                                      .texture = "tv_texture_shop"});
  // Only the fill of the texture moves, so the picture itself stays put behind the frame.
  engine::transit(*picture.display(), {{engine::Property::fillX, 1}}, {.time = 10000, .iterations = 0});
  obj::create({.parent = card,
               .image = "shop_tv_frame",
               .width = 1.84 * height,
               .height = 1.12 * height,
               .x = tvX()});
  if (!isNewYear()) return;
  // x is a share of the page's width and y a share of the banner's height. The banner runs from
  // -0.5 to 0.5, so -0.52 lies just above its top edge and 0.55 just below its bottom.
  const auto hang = [&](const char* image, double x, double y) {
    obj::create(
        {.parent = card, .image = image, .width = 0.25 * pageWidth(), .x = x * pageWidth(), .y = y * height});
  };
  hang("ny_garland2", 0.12, -0.52);
  hang("ny_garland2", 0.36, -0.52);
  hang("ny_garland1", -0.37, 0.55);
}

// While a cooldown runs the button shows the time left, and each refresh counts it down. At zero
// the label changes to the free one.
void updateTv(const Widget& card) {
  card["title"].setText(tr("tryYourLuck"));
  card["text"].setText(tr("shopAdTvDesc"));
  const double wait = Advert(main::ad->get("shop")).getCooldownAll();
  card["start_watch"].setText(wait > 0 ? converter::getTime(wait) : tr("forFree"));
}

void watchAdvert() {
  if (const Value advert = main::ad->get("shop"))
    main::interface->open("ad_info", Value::record({{"adObj", advert}}));
}

void updateWebShop(const Widget& card) {
  card["title"].setText(tr("online_shop_title2"));
  card["text"].setText(tr("online_shop_text2"));
  card["open_button"].setText(tr("events.open"));
}

// ---- A letter

double letterWidth() { return 0.5 * cardWidth(); }

void createLetter(const Widget& card) {
  // The letter's item is a pair: goods[1] is the item's id and goods[2] its quantity, taken as 1
  // when there is none.
  const Value goods = card("mailInfo")["item"], item = main::itemlist->table[goods[1]];
  card["button"].setText(tr("take"));
  nameButton(card["button"], "shop_take_", goods[1]);
  // An id that the item table doesn't know leaves the card without name and icon, but its button
  // is labelled and named by now and takeLetter doesn't need the table.
  if (!item) return;
  const double width = letterWidth();
  card["text"].setText(item["name"]);
  createItemIcon({.parent = card,
                  .obj = item,
                  .width = 0.81 * width,
                  .text = getAmountText(Key(goods[1]), goods[2].number(1)),
                  .font = "russo_one",
                  .rightText = 0.33 * width,
                  .bottomText = 0.35 * width,
                  .y = -0.22 * width});
}

// The letter is read from the card at the moment of the tap. The shop renews "mailInfo" on
// standing cards at every refresh, so this is the latest one listed.
void takeLetter(const Event& event) {
  const Value letter = event.button().parent()("mailInfo");
  if (!letter || !main::mail->checkTakeItemInfo(letter)) return;
  if (letter["isServer"])
    main::mail->takeItemServer(letter);
  else
    main::mail->takeItemInfo(letter);
  // Refreshes the shop at once, so that a letter no longer listed loses its card without waiting
  // for the next tick.
  main::interface->update("shop");
}

WidgetList letterParts() {
  const double width = letterWidth();
  WidgetDescriptor take = wordButton("shop_letter_take", "", 0.8 * width, {.y = 0.53 * width}, takeLetter);
  take.id = "button";
  return {{.id = "background", .image = "bg_shop_letter", .width = width, .height = 1.43 * width},
          {.id = "text",
           .text = "",
           .width = 0.82 * width,
           .y = 0.31 * width,
           .color = "black",
           .fontSize = 0.088 * width,
           .heightMax = 0.23 * width},
          take};
}

const ScreenModule module("shop/other_cards", [] {
  // These are the ids handed to bannerButton and wordButton above; the two places have to agree.
  for (const char* id : {"shop_ad_watch", "shop_online_open", "shop_letter_take"})
    main::button->init({.id = id, .notGlobal = true});
  main::button->initTemplate(
      {.id = "shop_ad",
       .obj = bannerParts("shop_tv", "start_watch", bannerButton("shop_ad_watch", watchAdvert)),
       .create = createTv,
       .update = updateTv});
  main::button->initTemplate(
      {.id = "online_shop",
       .obj = bannerParts("shop_online", "open_button",
                          bannerButton("shop_online_open", [] { main::interface->open("shop_outside"); })),
       .update = updateWebShop});
  main::button->initTemplate({.id = "shop_letter", .obj = letterParts(), .create = createLetter});
});

}  // namespace

}  // namespace vastel
