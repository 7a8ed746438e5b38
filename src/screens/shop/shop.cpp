/*
 * Runs the shop screen around one function, refresh, which is called on every tick, after a tab is
 * chosen and when others ask for an update. It reads the chosen category, brings tabs, balance and
 * borders up to date, and walks through the goods or letters of the page. Each card wanted is
 * noted in a set: standing ones are updated, new ones are made by short timers, and whatever isn't
 * in the set is removed at the end. Widgets, update hooks and timers live in ShopState; the choice
 * itself is remembered on the screen.
 */
#include "rules/shop/shop.h"

#include <map>
#include <set>

#include "base/constants.h"
#include "base/converter.h"
#include "base/text.h"
#include "engine/text_layout.h"
#include "engine/transition.h"
#include "rules/account/server.h"
#include "rules/shop/ad.h"
#include "rules/shop/inapp.h"
#include "rules/shop/mail.h"
#include "rules/survivor/game.h"
#include "screens/shop/looks.h"
#include "services/storage/cache.h"
#include "ui/screen.h"

// The shop: tabs down the left edge under the balance, and the cards of the chosen page beside them. Cards
// come one after another and then stay, so that the refresh of every second only changes what they say. Other
// rooms read `categoryId` and, in `panelTable`, the cards by their goods.
namespace vastel {

using namespace shop_looks;

namespace {

// The delay is multiplied by a card's position, so the first appears after 30 and the tenth after
// 300. The lock is how long taps are held off after a tab is chosen.
constexpr double kCardDelay = 30, kTabLock = 200;  // milliseconds

// A card together with the update hook of its merged definition, so that a refresh can run it
// without looking up the template.
struct Card {
  Widget widget;
  ButtonHook update;
};
// A key waits in timerTable until its card is made and then moves to cards. Banners skip the
// timers and go straight into cards.
struct ShopState {
  std::map<Key, Widget> categoryTable;
  std::map<Key, Card> cards;
  std::map<Key, engine::Timer> timerTable;  // of cards that are yet to come
};
using Placed = std::set<Key>;

double tabHeight() { return 0.29 * tabWidth(); }
double balanceHeight() { return 1.3 * tabHeight(); }
// The column starts right of the notch, so its middle is half a tab's width further in.
double columnX() { return -SW / 2 + NOTCH_WIDTH + tabWidth() / 2; }

// Gives null both when the screen doesn't exist and when it exists but isn't open.
Screen* openShop() {
  Screen* shop = screens().screen("shop");
  return shop && shop->isOpen ? shop : nullptr;
}

// ---- Cards

Widget addCard(Screen& shop, Key key, Key templateId, const Widget& parent, const Value& data = {}) {
  // Filled by create with the definition as merged from the template. Its update runs at once, so
  // a new card doesn't stand without texts until the next tick.
  ButtonDefinition merged;
  const Widget card = main::button->create(
      {.templateId = templateId, .parent = parent, .anchorChildren = Choice::no, .data = data}, &merged);
  merged.update(card, {});
  shop.state<ShopState>().cards[key] = {card, merged.update};
  shop("panelTable").set(key, card.asValue());
  return card;
}

// False when there is none yet.
bool updateCard(Screen& shop, Key key) {
  const auto& cards = shop.state<ShopState>().cards;
  const auto found = cards.find(key);
  if (found != cards.end()) found->second.update(found->second.widget, {});
  return found != cards.end();
}

// Updates the card of a key, or has it made in its turn. In the grid it takes the room of its background,
// whatever sticks out.
void placeCard(Screen& shop, Key key, int position, Placed& placed, std::function<Widget(Screen&)> make) {
  // Noted before anything else, so that removeOthers spares a waiting timer as well as a standing
  // card.
  placed.insert(key);
  auto& timers = shop.state<ShopState>().timerTable;
  // A refresh comes again while cards are still on their way; without the second test each one
  // would start another timer for the same key.
  if (updateCard(shop, key) || timers.contains(key)) return;
  // The maker is moved into the timer, because the caller's function is gone by the time it runs.
  timers[key] = shop.group->own(engine::after(kCardDelay * position, [key, position, make = std::move(make)] {
    // The group owns the timer, so it can fire only while the shop exists, and the screen needs no
    // test for null here.
    Screen& open = *screens().screen("shop");
    // The entry goes as the timer fires, which keeps timerTable down to cards still to come.
    open.state<ShopState>().timerTable.erase(key);
    const Widget card = make(open);
    card.remember("contWidth", card["background"].getWidth());
    card.remember("contHeight", card["background"].getHeight() + card("extraHeight").number());
    // Only cards of letters carry "mailInfo", and that tells the two grids apart.
    const ScrollWidget grid(open[card("mailInfo") ? Key("mailCont") : Key("cont")]);
    // The card joined the grid wherever it landed on being made, so it is moved from there to its
    // place in the list.
    grid.setPos(grid.getPos(card), position);
    grid.update();
  }));
}

// The order decides: an offer keeps its own look on any page, and a full-size card keeps its look
// even among the caps. The test for currency comes last and so never applies on the caps page.
Key getButtonTemplate(const Value& entry, Key category) {
  if (entry["isOffer"]) return "shop_offer";
  if (entry["obj"]["isFull"]) return "shop_item_full";
  if (category == Key("caps")) return "shop_caps";
  return entry["obj"]["isCurrencyInapp"] ? Key("shop_currency") : Key("shop_item");
}

// How far the rows of the caps page reach into each other at New Year, when finery hangs between them.
double fineryHeight() { return 0.1 * SHK; }

// Runs from the timer of placeCard. The position, counted from 1, is the one the entry had when
// the card was planned.
Widget makeGoodsCard(Screen& shop, const Value& entry, Key category, int position) {
  const Widget card = addCard(shop, entry["obj"]["id"], getButtonTemplate(entry, category), shop["cont"],
                              Value::record({{"objData", entry}}));
  nameButton(card["button"], "shop_buy_", entry["obj"]["id"]);
  if (category == Key("caps") && isNewYear()) {
    card["ny1"]->isVisible = position == 3 || position == 6;
    card["ny2"]->isVisible = position == 4;
    // The added height and the negative gap in arrangePage both come from fineryHeight and belong
    // together. placeCard reads this value right after the card is made, so it has to be set here.
    card.remember("extraHeight", fineryHeight());
  }
  // The grid has two columns, so these are the cards below the first row.
  if (category == Key("emba") && position > 2) card.remember("isUnderTopObj", true);
  if (entry["obj"]["isFull"]) card.remember("numRow", 2);
  return card;
}

void updatePurchaseList(Screen& shop, const std::vector<Value>& entries, Placed& placed) {
  const Key category = shop("categoryId");
  int position = 0;
  for (const Value& entry : entries) {
    ++position;
    // Entry, category and position are captured by value, since the card is made after this loop
    // has ended.
    placeCard(shop, entry["obj"]["id"], position, placed, [entry, category, position](Screen& open) {
      return makeGoodsCard(open, entry, category, position);
    });
  }
}

// The key joins the letter's id, its item's id and a suffix. Letter 7 with item 12 gives "712",
// and the server's letter with the same numbers "712_server", so both can stand side by side.
void updateMail(Screen& shop, const std::vector<Value>& letters, Placed& placed) {
  int position = 0;
  for (const Value& letter : letters) {
    // The server counts its letters apart.
    const Key key(letter["id"].str() + letter["item"][1].str() + (letter["isServer"] ? "_server" : ""));
    placeCard(shop, key, ++position, placed, [key, letter](Screen& open) {
      return addCard(open, key, "shop_letter", open["mailCont"], Value::record({{"mailInfo", letter}}));
    });
    // The server's come anew with every list.
    Widget(shop("panelTable")[key]).remember("mailInfo", letter);
  }
}

// A card across the page that scrolls with it, above the grid.
void placeBanner(Screen& shop, Key key, Key templateId, Placed& placed) {
  // A banner is made at once and hangs on the body of the scroll widget, outside the grid's cells.
  // Its top edge lies 0.025 SHK below the top of the screen, and arrangePage keeps the rows clear
  // of it.
  placed.insert(key);
  if (!updateCard(shop, key))
    addCard(shop, key, templateId, ScrollWidget(shop["cont"]).body())
        .position({.y = -SH / 2 + 0.025 * SHK + bannerHeight() / 2});
}

// Must run after everything wanted has been placed, because any key not in the set loses its card
// or its timer here.
void removeOthers(Screen& shop, const Placed& placed) {
  ShopState& state = shop.state<ShopState>();
  std::erase_if(state.cards, [&](const auto& entry) {
    if (placed.contains(entry.first)) return false;
    entry.second.widget.remove();
    // Clears the entry that other rooms read, so that they don't find a removed card.
    shop("panelTable").set(entry.first, {});
    return true;
  });
  std::erase_if(state.timerTable, [&](const auto& entry) {
    // Erasing the entry alone would leave the timer running, and its card would turn up on the
    // wrong page. The entry is const here, so a copy of the handle is cancelled.
    if (!placed.contains(entry.first)) engine::Timer(entry.second).cancel();
    return !placed.contains(entry.first);
  });
}

// ---- The page

bool checkAccessTv() { return main::server->get("access") && !GOOGLE_PC; }

// Runs before the cards are placed: it puts up the banner and sets the borders anew at every
// refresh, as all pages of goods share one scroll widget.
void arrangePage(Screen& shop, Placed& placed) {
  const Key category = shop("categoryId");
  const bool isCaps = category == Key("caps");
  // The two banners belong to different categories, so a page has at most one of them.
  const bool hasTv = category == Key("popular") && (TEST_BUILD || checkAccessTv());
  const bool hasWebShop = isCaps && main::inapp->checkOnlineStoreInappRF();
  if (hasTv) placeBanner(shop, "ad_tv", "shop_ad", placed);
  if (hasWebShop) placeBanner(shop, "online_shop", "online_shop", placed);

  const double side = 0.05 * pageWidth();
  // A banner takes 0.025 SHK above it plus its own height, which leaves another 0.025 SHK between
  // it and the first row.
  double top = hasTv || hasWebShop ? bannerHeight() + 0.05 * SHK : 0.01 * SHK;
  double left = side, right = side, gap = -0.0025 * SHK;
  if (isCaps) left += 0.016 * SHK, right = 0.06 * pageWidth();
  // At New Year the rows overlap by the height that makeGoodsCard adds to each card. This has to
  // come before bottom is worked out, which depends on top.
  if (isCaps && isNewYear()) gap = -fineryHeight(), right -= 0.03 * SHK, top -= 0.043 * SHK;
  // A banner is counted with the rows already, and needs no room after them.
  const double bottom = hasTv || hasWebShop ? 0.04 * SHK - top : 0.02 * SHK;
  const ScrollWidget page(shop["cont"]);
  page.setCellHeight(cardHeight());
  page.setSpaceY(gap);
  page.setBorder(Value::record({{"left", left}, {"right", right}, {"top", top}, {"bottom", bottom}}));
}

// Why there is nothing on a page. Caps are sold for real money only, and it takes the server's day to lay out
// the goods.
std::string reasonForNothing(const Value& category) {
  if (category == Value("mail")) return tr("shopMailEmpty");
  if (category == Value("caps") && !main::inapp->hasStore()) return tr("noStore");
  // Once the server's time is known, an empty page of goods gets no notice at all.
  return main::server->getTime() ? "" : tr("loadShopConfigError");
}

std::vector<Value> entriesOf(const Screen& shop) {
  // Only a season's tab carries this id. select copies it even when it is empty, so that leaving
  // such a tab brings back the ordinary lists.
  if (const Value season = shop("seasonCategoryId")) return main::shop->getConfigCategoryList(season);
  return main::shop->getShopCategoryList(shop("categoryId"), shop("categoryId") == Value("promo"));
}

// ---- The balance

void showCurrencyRow(const Widget& panel, const std::string& row, const Value& money, double y) {
  // The row is "1" or "2" and completes the ids of the parts in currencyPanel.
  const Widget icon = panel["icon" + row], text = panel["text" + row];
  icon->isVisible = text->isVisible = static_cast<bool>(money);
  if (!money) return;
  // The picture is changed only when the currency is another one, as this runs at every refresh.
  if (icon("money") != money) icon.setImage(iconOfMoney(money)), icon.remember("money", money);
  const double amount = balanceOf(money);
  // 99999 is still written out in full; from 100000 on the short form is used.
  text.setText(amount > 99999 ? converter::getQuantityK(amount) : Value(amount).str());
  icon->y = text->y = y;
}

void updateBalance(Screen& shop) {
  // The currencies come from the chosen tab. A category without a list shows the caps panel, the
  // others show the currency panel in the same place.
  const Value moneys =
      shop.state<ShopState>().categoryTable[shop("categoryId")]("categoryInfo")["currencyList"];
  const Widget caps = shop["caps_info"], others = shop["currency_info"];
  caps->isVisible = !moneys;
  others->isVisible = static_cast<bool>(moneys);
  // While "shopCapsAnimation" is set, the figure is left to whatever set it. closeShop clears the
  // mark.
  if (!moneys && !main::cache->get("shopCapsAnimation")) caps.setText(amountText(balanceOf("caps")));
  // The panel has two rows, so a list of any other length leaves them as they were.
  if (moneys.length() != 1 && moneys.length() != 2) return;
  // A single currency sits in the middle. Two of them stand 0.18 of the panel's height above and
  // below it. With one, moneys[2] is empty and hides the second row.
  const double apart = moneys.length() == 2 ? 0.18 * balanceHeight() : 0;
  showCurrencyRow(others, "1", moneys[1], -apart);
  showCurrencyRow(others, "2", moneys[2], apart);
}

WidgetDescriptor balanceText(Key id, double size) {
  return {.id = id,
          .text = "",
          .color = "shop_light",
          .font = "russo_one",
          .fontSize = size * balanceHeight(),
          .widthMax = 0.46 * tabWidth()};
}

// The first part is an invisible area that takes taps over the whole panel. The y puts the panel
// flush with the top: with SH 1000 and height 100 it is -450, so the panel reaches from -500 to
// -400.
WidgetDescriptor capsPanel() {
  const double width = tabWidth(), height = balanceHeight();
  return {.id = "caps_info",
          .button = "shop_caps_info",
          .buttonObj = {{.width = width, .height = height, .alpha = 0, .tap = true, .isHitTestable = true},
                        {.image = "currency_bg3", .width = 0.88 * width, .height = 0.6 * height},
                        {.image = "caps_2", .width = 0.44 * height, .x = -0.32 * width},
                        dottedLine(0.9 * width, 0, 0.48 * height),
                        balanceText("text", 0.3),
                        {.image = "caps_plus", .width = 0.32 * height, .x = 0.33 * width}},
          .x = columnX(),
          .y = (height - SH) / 2,
          .action = openCapsPage,
          .soundId = "button_diary"};
}

// Both rows are laid out at the same height and are moved apart by showCurrencyRow. Unlike the
// caps panel this one has no action.
WidgetDescriptor currencyPanel() {
  const double width = tabWidth(), height = balanceHeight();
  return {.id = "currency_info",
          .button = "shop_custom_currency",
          .buttonObj = {{.image = "currency_bg3", .width = 0.88 * width, .height = 0.88 * height},
                        {.id = "icon1", .image = "caps_2", .width = 0.32 * height, .x = -0.3 * width},
                        {.id = "icon2", .image = "caps_2", .width = 0.32 * height, .x = -0.3 * width},
                        balanceText("text1", 0.25),
                        balanceText("text2", 0.25)},
          .x = columnX(),
          .y = (height - SH) / 2};
}

// ---- Tabs

void updateBadge(const Widget& tab, int letters) {
  const int before = tab("notificationValueOld").whole();
  const Widget badge = tab["notification"];
  tab.remember("notificationValueOld", letters);
  // Only the tab of the mail gets a badge, in createTab.
  if (!badge) return;
  badge->isVisible = letters > 0;
  badge["notificationText"].setText(letters > 999 ? "999+" : std::to_string(letters));
  // The badge hops only when letters have been added, not when some were taken or nothing changed.
  if (letters <= before) return;
  // A hop still under way is stopped and the badge set back to 0. Otherwise the new one would
  // start from wherever the old one had got to, and return there.
  engine::cancelTransitions("shop_mail_transition");
  badge->y = 0;
  engine::transit(*badge.display(), {{engine::Property::y, -0.015 * SHK}},
                  {.time = 200, .easing = engine::Easing::thereAndBack, .tag = "shop_mail_transition"});
}

void updateTab(const Screen& shop, const Widget& tab) {
  const Value category = tab("categoryId");
  tab["bg_over"]->isVisible = tab["selected"]->isVisible = category == shop("categoryId");
  const bool isNew = main::shop->checkCategoryNew(category);
  tab["tape_new"]->isVisible = isNew;
  tab["tape_sale"]->isVisible = main::shop->checkCategorySale(category);
  // Both flags are laid out in the same corner, at -0.28 of the tab's height. If the tab is new as
  // well, the sale flag goes to the mirrored place at 0.28.
  tab["tape_sale"]->y = isNew ? -tab["tape_new"]->y : +tab["tape_new"]->y;
}

// Remembers the choice on the screen, where refresh and entriesOf read it, and then updates the
// screen to show the new page.
void select(Screen& shop, const Widget& tab) {
  shop.remember("categoryId", tab("categoryId"));
  shop.remember("seasonCategoryId", tab("seasonCategoryId"));
  shop.update({});
}

void holdTaps(const Widget& parent, double time) {
  // Nearly transparent and as large as the screen, it catches all taps on what lies beneath it.
  const Widget lock =
      obj::create({.parent = parent, .width = SW, .height = SH, .alpha = 0.01, .block = true});
  // The lock owns its timer, and the timer holds only a bare pointer back. If the shop closes
  // first, both go together and nothing is left to fire.
  lock->own(engine::after(time, [raw = lock.display()] { Widget(raw).remove(); }));
}

// The taps are locked before the page changes, so that a quick second tap can't choose another tab
// or hit a card that has just appeared.
void tapTab(const Event& event) {
  Screen* shop = openShop();
  if (!shop) return;
  holdTaps(shop->group, kTabLock);
  select(*shop, event.button());
  main::mail->verifyLoadServer();
}

void createTab(const Widget& tab) {
  const Value category = tab("categoryInfo");
  tab["icon"].setImage(category["icon"]);
  if (category["id"] != Value("mail")) return;
  const double height = tabHeight();
  // updateBadge finds the badge and its number by these two ids. The number stays empty until the
  // first refresh.
  const Widget badge =
      obj::create({.id = "notification", .parent = tab, .group = true, .x = 0.33 * tabWidth()});
  obj::create({.parent = badge, .image = "new_letter", .width = 0.46 * height});
  obj::create({.id = "notificationText",
               .parent = badge,
               .text = "",
               .color = "white",
               .font = "russo_one",
               .fontSize = 0.24 * height,
               .widthMax = 0.34 * height});
}

WidgetList tabParts() {
  const double width = tabWidth(), height = tabHeight();
  // Places both flags alike; updateTab shows them and separates them when needed.
  const auto mark = [&](Key id, const char* image) -> WidgetDescriptor {
    return {.id = id, .image = image, .width = 0.36 * height, .x = 0.42 * width, .y = -0.28 * height};
  };
  return {{.width = width, .height = height, .alpha = 0, .tap = true, .isHitTestable = true},
          dottedLine(0.9 * width, 0, 0.475 * height),
          {.id = "bg_over", .width = width, .height = height, .alpha = 0.24, .isVisible = Choice::no},
          {.id = "icon", .image = "shop_dot", .width = 0.72 * height, .x = -0.345 * width},
          {.id = "selected", .image = "shop_dot", .width = 0.3 * height, .x = 0.45 * width},
          {.id = "text",
           .text = "",
           .left = -0.205 * width,
           .color = "black",
           .font = "russo_one",
           .fontSize = 0.26 * height,
           .widthMax = 0.58 * width},
          mark("tape_new", "shop_flag_new"),
          mark("tape_sale", "shop_flag_sale")};
}

void addTabs(Screen& shop, const std::vector<Value>& categories) {
  const ScrollWidget list(shop["categoryContainer"]);
  // When all tabs fit under the balance there is nothing to scroll. Ten tabs of height 80 need
  // 800, so with 900 free the list is locked.
  list.setIsLocked(static_cast<double>(categories.size()) * tabHeight() < SH - balanceHeight());
  for (const Value& category : categories) {
    // The lookup inserts an empty widget for a new category, which the next test fills. A tab that
    // exists is kept, and only its text and ids are renewed.
    Widget& tab = shop.state<ShopState>().categoryTable[category["id"]];
    if (!tab)
      tab = main::button->create({.id = "shop_category_" + category["id"].str(),
                                  .templateId = "shop_category",
                                  .parent = list,
                                  .data = Value::record({{"categoryInfo", category}})});
    tab["text"].setText(engine::upperCase(category["text"].text()));
    tab.remember("categoryId", category["id"]);
    if (category["needSeasonEvent"]) tab.remember("seasonCategoryId", category["id"]);
  }
  list.update();
}

// After a few feasts there are more tabs than fit, and the mail comes last.
void updateMoreMark(Screen& shop) {
  const ScrollWidget list(shop["categoryContainer"]);
  // The scroll position goes negative as the list moves up. With 1000 of content and 800 visible,
  // 200 remain below at position 0 and none at -200.
  const double below = list.getContentHeight() + list.getScrollPosY() - (SH - balanceHeight());
  // A sliver of less than 0.3 of a tab isn't worth the arrow.
  shop["moreTabs"]->isVisible = below > 0.3 * tabHeight();
}

// ---- The screen

void refresh(Screen& shop) {
  // Ticks can come while the shop isn't open, and then nothing should be built.
  if (!shop.isOpen) return;
  // The mail is asked for once, and the same list serves the badge and, on the mail's page, the
  // cards.
  const std::vector<Value> letters = main::mail->getHaveInfoList();
  for (const auto& [id, tab] : shop.state<ShopState>().categoryTable) {
    updateTab(shop, tab);
    if (id == Key("mail")) updateBadge(tab, static_cast<int>(letters.size()));
  }
  updateMoreMark(shop);
  updateBalance(shop);

  Placed placed;
  arrangePage(shop, placed);
  const ScrollWidget page(shop["cont"]), mail(shop["mailCont"]);
  // Back to the top only when the category has changed; doing it at every tick would make
  // scrolling impossible.
  if (shop("categoryId") != shop("categoryIdOld")) page.scrollTop(), mail.scrollTop();
  shop.remember("categoryIdOld", shop("categoryId"));
  const bool isMail = shop("categoryId") == Value("mail");
  // The two grids lie in the same place, so exactly one of them is visible.
  page->isVisible = !isMail;
  mail->isVisible = isMail;
  const std::vector<Value> entries = isMail ? letters : entriesOf(shop);
  shop["notice"].setText(entries.empty() ? reasonForNothing(shop("categoryId")) : "");
  if (isMail)
    updateMail(shop, entries, placed);
  else
    updatePurchaseList(shop, entries, placed);
  // Comes after the banner and the list have both filled the set. On the mail's page this clears
  // the goods, and on the others the letters.
  removeOthers(shop, placed);
  page.update();
  mail.update();
}

// Once in a run of the program.
void tellOtherWaysToPay() {
  const bool isByCard = main::inapp->checkInappRF();
  // If neither way is on offer the mark isn't set, so a later opening of the shop asks again.
  if (main::game->get("isOpenRuPayment") || !(isByCard || main::inapp->checkOnlineStoreInappRF())) return;
  main::game->edit("isOpenRuPayment", true);
  if (isByCard)
    main::interface->open("payment_ru");
  else
    main::interface->open("shop_outside");
}

// The tabs have to exist before one can be chosen, and the choice at the end brings on the refresh
// that fills the page.
void afterOpen(Screen& shop, const Parameters& parameters) {
  main::ad->verifyLoad();
  main::mail->verifyLoadServer();
  tellOtherWaysToPay();
  const std::vector<Value> categories = main::shop->getCategoryDataList();
  addTabs(shop, categories);
  const auto& tabs = shop.state<ShopState>().categoryTable;
  auto chosen = tabs.find(parameters["categoryId"]);
  // A category that wasn't given, or that has no tab, falls back to the first one. With no
  // categories at all the tab is an empty widget.
  if (chosen == tabs.end() && !categories.empty()) chosen = tabs.find(categories.front()["id"]);
  const Widget tab = chosen == tabs.end() ? Widget() : chosen->second;
  ScrollWidget(shop["categoryContainer"]).setScrollObj(tab);
  select(shop, tab);
}

void createShop(Screen& shop) {
  // addCard and updateMail write into this table, so it has to exist before the first refresh.
  shop.remember("panelTable", Value::table());
  if (!isNewYear()) return;
  // Each descriptor is taken by value, because its parent is filled in before the widget is made.
  for (WidgetDescriptor finery :
       WidgetList{{.image = "ny_garland2", .width = tabWidth(), .x = columnX(), .y = 0.005 * SHK - SH / 2},
                  {.image = "ny_branch4", .width = 0.11 * SHK, .x = columnX() + tabWidth() / 2, .y = -SH / 2},
                  {.image = "ny_branch1", .width = 0.11 * SHK, .x = SW / 2 - 0.15 * SHK, .y = -SH / 2}}) {
    finery.parent = shop.group;
    obj::create(finery);
  }
}

// The timers of cards that are yet to come go with the screen.
void closeShop() {
  main::animation->stop(Value::record({{"id", "caps_drop"}}));
  // Were this mark left behind, updateBalance would not write the amount of caps at the next
  // opening.
  main::cache->edit("shopCapsAnimation", {});
  main::interface->setPress({});
  main::interface->remove("shop");
  main::cache->edit("isShopNew", {});
}

// One strip serves all four sides of the column. Turned by 0, 90, 180 and -90 degrees, it keeps
// the same side facing outwards, and the upright ones take the screen's height as their length.
WidgetDescriptor columnEdge(double length, double x, double y, double rotation) {
  return {
      .width = length, .height = 0.03 * SHK, .x = x, .y = y, .rotation = rotation, .texture = "dirt_edge"};
}

WidgetList shopParts() {
  const double column = columnX(), edge = 0.015 * SHK, half = tabWidth() / 2, side = 0.05 * pageWidth();
  const double margin = SW / 2 - NOTCH_WIDTH - 0.046 * SHK, pageX = (column + half + margin - 0.04 * SHK) / 2;
  const Paint dark(0, 0.6), clear(0, 0);
  // A grid is wider than the page by the border on either side, so pageWidth remains for the
  // cards. arrangePage replaces the borders of "cont" later, while "mailCont" keeps these.
  const auto grid = [&](Key id, int columns) -> WidgetDescriptor {
    return {.id = id,
            .scroll = true,
            .width = pageWidth() + 2 * side,
            .height = SH,
            .x = pageX,
            .row = columns,
            .border = Value::record({{"top", 0.01 * SHK}, {"left", side}, {"right", side}})};
  };
  return {
      {.width = SW, .height = 0.3 * SH, .bottom = SH / 2, .gradient = {clear, dark}},
      {.width = SW, .height = 0.2 * SH, .top = -SH / 2, .gradient = {dark, clear}},
      grid("cont", 2),
      grid("mailCont", 4),
      {.id = "notice",
       .text = "",
       .width = 0.6 * pageWidth(),
       .x = pageX,
       .color = "beige_dark",
       .fontSize = 0.04 * SHK},
      {.width = tabWidth(),
       .height = SH,
       .x = column,
       .color = "white",
       .texture = "bg_paper",
       .block = true},
      columnEdge(tabWidth(), column, edge - SH / 2, 0),
      columnEdge(tabWidth(), column, SH / 2 - edge, 180),
      columnEdge(SH, column - half + edge, 0, -90),
      columnEdge(SH, column + half - edge, 0, 90),
      {.id = "categoryContainer",
       .scroll = true,
       .width = tabWidth(),
       .height = SH - balanceHeight(),
       .x = column,
       .y = balanceHeight() / 2,
       .spaceY = 0},
      {.id = "moreTabs",
       .image = "shop_arrow",
       .width = 0.05 * SHK,
       .x = column + 0.4 * tabWidth(),
       .y = SH / 2 - 0.03 * SHK,
       .flipY = true,
       .color = "black"},
      capsPanel(),
      currencyPanel(),
      closeButton("shop_close", margin, 0.055 * SHK - SH / 2, [] { main::interface->closeAllCategories(); }),
      {.image = "shop_arrow", .width = 0.045 * SHK, .x = margin, .y = -0.28 * SH, .alpha = 0.35},
      {.image = "shop_arrow",
       .width = 0.045 * SHK,
       .x = margin,
       .y = 0.42 * SH,
       .flipY = true,
       .alpha = 0.35}};
}

const ScreenModule module("shop/shop", [] {
  main::button->initTemplate({.id = "shop_category",
                              .obj = tabParts(),
                              .action = tapTab,
                              .soundId = "button_diary",
                              .create = createTab});
  // The same refresh serves explicit updates and the regular tick. "categoryId" may be handed over
  // on opening to choose the tab, which afterOpen does.
  screens().init({.id = "shop",
                  .texture = "bg_net",
                  .block = true,
                  .stopsTime = true,
                  .obj = shopParts(),
                  .takes = {"categoryId"},
                  .create = createShop,
                  .close = closeShop,
                  .update = refresh,
                  .updateAfterOpen = afterOpen,
                  .updateTick10 = refresh});
});

}  // namespace

}  // namespace vastel
