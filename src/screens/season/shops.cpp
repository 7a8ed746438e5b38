/*
 * Three season shops share this code, and their tiles are made by update() when first needed, not
 * by init(). init() lays out the scenery with an empty "tiles" group, and sets update() to run
 * both on opening and on refresh. update() looks each tile up by its button id, creates it if it
 * is missing and then puts it in its row, with a fresh price on the purchase tiles. A tap on a
 * purchase goes through buy(), which asks the rules first and then turns to the store, the shop or
 * a question. The other tiles open a screen and pass it their record.
 */
#include "rules/shop/shop.h"

#include "base/converter.h"
#include "base/text.h"
#include "rules/shop/inapp.h"
#include "screens/bases/frame.h"
#include "screens/season/twin.h"
#include "screens/shop/looks.h"
#include "services/storage/cache.h"

// "halloween_shop", "new_year_shop" and "emba_shop": the season's boxes on the left, its money on the right.
namespace vastel {

namespace {

using namespace season_frame;

double tileWidth() { return 0.58 * SHK; }
double tileHeight() { return 0.175 * SHK; }
// Of a tile on the left (-1) or on the right (1).
double columnX(int side) { return side * (SW / 2 - NOTCH_WIDTH - tileWidth() / 2 - 0.015 * SHK); }
// Rows are 0.185 SHK apart and a tile is 0.175 SHK high, so 0.01 SHK stays free between two tiles.
// Row 0 lies at -0.28 SHK and row 2 at 0.09 SHK.
double rowY(int row) { return (0.185 * row - 0.28) * SHK; }

// The first purchase of a kind since the game began asks first. What the shop refuses is not sent to the
// store either: it would be paid for and not delivered.
void buy(const Value& goods) {
  if (const Access access = main::shop->checkBuy(goods); !access) {
    // A refusal without a reason ends the purchase silently.
    if (!access.reason.empty()) main::interface->tell(tr("warning"), access.reason);
  } else if (goods["inappId"]) {
    // Goods with an "inappId" go to the store from here and never reach the question below.
    main::inapp->buyPurchase(goods);
  } else if (main::cache->get("buyPurchase", goods["id"])) {
    main::shop->buy(goods);
  } else {
    // The mark is stored under the record's id before the purchase, so the next one of that id is
    // not asked about again. Without consent no mark is set and the question returns. The record
    // is captured by value, since the answer comes after buy() has returned.
    const auto agreed = [goods] {
      main::cache->edit({"buyPurchase", goods["id"]}, true);
      main::shop->buy(goods);
    };
    main::interface->ask(
        {.title = tr("buyDropConfirmTitle"), .text = tr("confirmBuyPurchase"), .onConfirm = agreed});
  }
}

// Entries count from 1: the currency, then the amount. A currency that is not given leaves 0, and
// if it is listed twice the later entry wins. An amount of 9999 is printed as it is, 10000 with a
// space as separator.
std::string amountOf(const ShopGoods& goods, Key currencyId) {
  double amount = 0;
  for (const Value& entry : goods.getGive().items())
    if (entry[1] == Value(currencyId)) amount = entry[2].number();
  return amount > 9999 ? converter::numToDigit(amount, " ") : Value(amount).str();
}

struct ShopScreen : TwinScreen {
  Key pricePlate, openPlate;
  std::string_view wayName;

  // A tile has a "picture" at the edge of the screen and a plate with a "text" beside it.
  Widget addTile(const Screen& built, const Value& recordId, int side, Key plate, Handler action) const {
    // The plate and its text move towards the middle of the screen and the picture towards the
    // edge, so both offsets change sign with the side.
    const double u = SHK, x = -side * 0.095 * u;
    // The sheet is two notches wider than the tile and shifted outwards by one. Its inner edge
    // therefore stays at the tile's edge, while the outer one reaches two notches further and
    // fills the strip at the notch.
    WidgetDescriptor ground = sheet(tileWidth() + 2 * NOTCH_WIDTH, tileHeight(), side * NOTCH_WIDTH, 0, 0.9);
    ground.tap = true, ground.flipX = side > 0;
    return main::button->create(
        {.id = button(recordId.str()),
         .parent = built["tiles"],
         .obj = {ground,
                 {.id = "picture", .group = true, .x = side * 0.19 * u},
                 {.image = plate, .width = 0.33 * u, .height = 0.07 * u, .x = x, .y = 0.04 * u},
                 {.id = "text",
                  .text = "",
                  .x = x,
                  .y = 0.04 * u,
                  .color = "beige",
                  .fontSize = 0.04 * u,
                  .widthMax = 0.22 * u}},
         .x = columnX(side),
         .anchorChildren = Choice::no,
         .action = std::move(action)});
  }

  static void addPicture(const Widget& tile, const Value& image) {
    if (image) obj::create({.parent = tile["picture"], .image = image, .height = 0.9 * tileHeight()});
  }

  Widget addPurchaseTile(const Screen& built, const ShopGoods& goods) const {
    const double u = SHK;
    // The action keeps its own copy of the record, but a bare pointer to this screen, which must
    // outlive the tile. A blocked record ignores the tap.
    const Widget tile = addTile(built, goods.record["id"], 1, pricePlate, [this, record = goods.record] {
      if (record["isBlock"]) return;
      buy(record);
      main::interface->update(id);
    });
    addPicture(tile, goods.record["image"]);
    // The icon shows the currency of the first price entry. Goods of the store have none.
    if (const Value money = goods.getNeed()[1][1]; money && !goods.record["inappId"])
      obj::create({.parent = tile,
                   .image = base_frame::getCurrencyIcon(money),
                   .width = 0.052 * u,
                   .x = -0.22 * u,
                   .y = 0.04 * u});
    // Each purse takes an icon and an amount, 0.175 SHK further on than the last. Two purses put
    // their icons at -0.235 and -0.06 SHK; a single one starts at -0.155 to look centred.
    double x = purses.size() > 1 ? -0.235 * u : -0.155 * u;
    for (const Purse& purse : purses) {
      obj::create({.parent = tile, .image = purse.currencyId, .width = 0.058 * u, .x = x, .y = -0.04 * u});
      obj::create({.id = purse.currencyId,
                   .parent = tile,
                   .text = amountOf(goods, purse.currencyId),
                   .y = -0.04 * u,
                   .left = x + 0.033 * u,
                   .color = "new_year_gold",
                   .fontSize = 0.042 * u,
                   .widthMax = 0.11 * u});
      x += 0.175 * u;
    }
    return tile;
  }

  // One that opens a screen about a box or a vehicle.
  Widget addOpenTile(const Screen& built, const Value& record, Key screenId, Key parameter) const {
    const double u = SHK;
    // The record is copied into the action, so the tile can be tapped after the caller's list is
    // gone.
    const Widget tile = addTile(built, record["id"], -1, openPlate, [=] {
      main::interface->open(screenId, Value::table().set(parameter, record));
    });
    obj::create({.parent = tile,
                 .image = "caption_white2",
                 .width = 0.36 * u,
                 .height = 0.06 * u,
                 .x = 0.095 * u,
                 .y = -0.04 * u});
    obj::create({.parent = tile,
                 .text = record["name"].str(),
                 .x = 0.095 * u,
                 .y = -0.04 * u,
                 .color = "black",
                 .fontSize = 0.034 * u,
                 .widthMax = 0.31 * u});
    tile["text"].setText(tr("events.open"));
    return tile;
  }

  Widget tileOf(const Value& record) const { return main::button->getObj(button(record["id"].str())); }

  void updateTransport(const Screen& built, int row) const {
    const Value& goods = main::shop->table["emba9"];
    // Once the limit is reached the tile goes away, even if it was made by an earlier update.
    if (!goods || !ShopGoods(goods).checkBuyLimit()) return main::button->remove(button("emba9"));
    // An existing tile keeps the row it got when it was made, which is the first one below the
    // boxes.
    if (tileOf(goods)) return;
    const Widget tile = addOpenTile(built, goods, "emba_transport", "shopObj");
    addPicture(tile, goods["image"]);
    tile->y = rowY(row);
  }

  void update(const Screen& built) const {
    if (!season()) return;
    int row = 0;
    for (const Value& goods : season().getShopObjList()) {
      // The lookup by id keeps a refresh from adding a second tile for the same goods.
      const Widget tile = tileOf(goods) ? tileOf(goods) : addPurchaseTile(built, ShopGoods(goods));
      tile["text"].setText(shop_looks::priceOf(ShopGoods(goods)).text);
      tile->y = rowY(row++);
    }
    row = 0;
    for (const Value& box : season().getLootboxObjList()) {
      if (!tileOf(box))
        addBox(addOpenTile(built, box, sister("lootbox"), "lootboxInfo")["picture"], box, 0.19 * SHK);
      tileOf(box)->y = rowY(row++);
    }
    if (isEmba()) updateTransport(built, row);
    // Only the Halloween scenery has a "keeper". Its picture is named by the season, so it is
    // added here and not in scenery(); the id "boss" keeps it from being added twice.
    if (const Widget keeper = built.find("keeper"); keeper && !keeper.find("boss")) {
      const Key boss = viewOf(season()).imageEventBoss;
      obj::create({.id = "boss",
                   .parent = keeper,
                   .image = boss.isNone() ? Key("grim_reaper") : boss,
                   .height = 0.75 * SHK,
                   .bottom = 0.48 * SHK});
    }
    updatePurses();
  }

  WidgetList scenery() const {
    if (isEmba()) return {};
    if (isHalloween()) return {{.id = "keeper", .group = true}, fog()};
    return portalAround({{.image = "image/interface/seasonal/new_year/father_frost1.png",
                          .height = 0.75 * SHK,
                          .bottom = portalFloor() + 0.02 * SHK}});
  }

  void init() const {
    WidgetList widgets = scenery();
    // The tiles' group comes after the scenery in the list, so the tiles lie over it. addTile()
    // finds the group by this id.
    append(widgets, {{.id = "tiles", .group = true}, wayToBoard(wayName, true)});
    ScreenDefinition made = define(std::move(widgets));
    made.update = made.updateAfterOpen = [this](Screen& built) { update(built); };
    screens().init(std::move(made));
  }
};

// The rows are static because the handlers set in init() and in the tiles point back to them long
// after this function has returned.
const ScreenModule module("season/shops", [] {
  static const ShopScreen all[] = {
      {{"halloween_shop", "halloween", "hshop_", "background3", kHalloweenPurses},
       "halloween_button1",
       "halloween_button2",
       "contract"},
      {{"new_year_shop", "new_year", "nyshop_", "ny_background3", kNewYearPurses},
       "ny_button2_over",
       "ny_button3",
       "contract"},
      {{"emba_shop", "emba_event", "emba_shop_", "emba_bg_shop", kEmbaPurses},
       "emba_button",
       "emba_button",
       "main"}};
  for (const ShopScreen& screen : all) screen.init();
});

}  // namespace

}  // namespace vastel
