/*
 * Runs the seasonal boxes from one table, each row a BoxScreen whose init registers its buttons
 * and its screen. Opening stores the box as `lootboxInfo`, draws it and calls update, which fills
 * the tiles and gives each payment button its offer as `info`. A press passes that offer to buy,
 * which asks the rules, hides box and buttons and starts the opening animation. The next update
 * finds `isBought` set and the box at alpha 0, so it fades them back in and only then clears the
 * flag.
 */
#include <algorithm>

#include "base/converter.h"
#include "base/text.h"
#include "rules/shop/lootbox2.h"
#include "screens/animation/animation.h"
#include "screens/season/twin.h"

// "halloween_lootbox", "new_year_lootbox" and "emba_lootbox" {lootboxInfo}: a box, what it may hold, and a
// button for each money. They remember `isBought` from a purchase until the box is back.
namespace vastel {

namespace {

using namespace season_frame;
using namespace effect;

constexpr int kColumns = 4, kMostTiles = 12;
constexpr double kReturnTime = 300;
constexpr const char* kReturn = "show_staff_on_lootbox";

double tileSide() { return 0.16 * SHK; }
double boxX() { return -0.25 * SWK; }
double boxY() { return -0.03 * SHK; }
double shelfX() { return SWK / 2 - 0.425 * SHK; }

struct BoxScreen : TwinScreen {
  // `id` finds the widget on the built screen, while `name` goes into the name of the registered
  // button. `currencyId` is both the money sought in the offers and the picture on the plate.
  struct Payment {
    Key id;  // on the screen
    std::string_view name;
    Key currencyId, plate;
    const char* caption;
  };
  std::vector<Payment> payments;
  double boxWidth = 0;  // in SHK
  // Added to the count of boxes bought: after 3 purchases the title says №3 with 0 here and №4
  // with 1.
  int firstNumber = 1;
  Key takeColour;
  engine::Point shadow;  // in SHK

  // Shared by describeOpening and close, so that closing stops the very animation that buy has
  // started.
  Key opening() const { return isEmba() ? Key("emba_lootbox_open") : Key("lootbox2_open"); }

  // ---- What it may hold

  Widget addTile(const Widget& shelf, Key name, const Value& reward, int place) const {
    const double side = tileSide(), count = reward["quantity"].number();
    const int row = place / kColumns, column = place % kColumns;
    const Widget tile = obj::create({.id = name,
                                     .parent = shelf,
                                     .group = true,
                                     .x = (column - (kColumns - 1) / 2.0) * 1.16 * side,
                                     .y = row * 1.33 * side});
    // Up to 9999 the number is written whole, and from 10000 on getQuantityK shortens it, but only
    // in Emba; the others put an "x" before it. A count of 1 gets no label at all.
    const std::string label = !isEmba()      ? "x" + Value(count).str()
                              : count > 9999 ? converter::getQuantityK(count)
                                             : Value(count).str();
    addRankedItem(tile, {reward["id"], side, static_cast<bool>(reward["isOnlyOne"]),
                         count > 1 ? Value(label) : Value()});
    obj::create({.id = "percent",
                 .parent = tile,
                 .text = "",
                 .y = 0.65 * side,
                 .color = isHalloween() ? rankColour(reward["id"]) : Paint("beige"),
                 .fontSize = 0.034 * SHK});
    obj::create({.id = "checkmark",
                 .parent = tile,
                 .image = "icon_checkmark",
                 .width = 0.4 * side,
                 .x = 0.36 * side,
                 .y = -0.36 * side});
    return tile;
  }

  // Shows at most kMostTiles rewards and lifts the shelf by half a row step for each row after the
  // first, so the block stays centred. With 5 rewards, (5 + 3) / 4 gives 2 rows and a lift of
  // 0.665 of a tile, half of the 1.33 between rows.
  void updateTiles(const Widget& shelf, const Value& box) const {
    const std::vector<Value> rewards = main::lootbox2->getItemDataList(box);
    const int count = std::min<int>(std::ssize(rewards), kMostTiles),
              rows = (count + kColumns - 1) / kColumns;
    shelf->y = -0.072 * SHK - (rows - 1) * 0.665 * tileSide();
    for (int at = 0; at < count; ++at) {
      const Value& reward = rewards[at];
      // The place belongs to the key so that a thing listed twice gets two tiles. A tile found
      // under its key is kept, and just its percent and checkmark are renewed.
      const Key name = Value(reward["id"].str() + "_" + std::to_string(at + 1));
      const Widget tile = shelf.find(name) ? shelf[name] : addTile(shelf, name, reward, at);
      tile["percent"].setText(converter::valueToPercent(reward["chanceText"].number()));
      tile["checkmark"]->isVisible = static_cast<bool>(reward["isHaveItem"]);
    }
  }

  // ---- Ready, opening, returning

  void updateOffers(const Screen& built, const Value& box) const {
    // In a price, [1] is the money and [2] the amount. A button whose money is in no offer gets no
    // `info` here; without it the button is pale and buy turns the press away.
    for (const Value& offer : main::lootbox2->getBuyEventObjList(box).items())
      for (const Payment& payment : payments)
        if (const Value& price = offer["needEventCurrency"][1]; price[1] == Value(payment.currencyId)) {
          built[payment.id].remember("info", offer);
          built[payment.id]["text"].setText(price[2].str());
        }
  }

  // A money that this box doesn't take is pale.
  static double alphaOf(const Widget& buy) { return buy("info") ? 1 : 0.3; }

  // Undoes what buy has hidden. In Emba the box starts half an SHK higher and slides down while it
  // appears; elsewhere its time is 0 and just the buttons fade.
  void bringBack(Screen& built) const {
    const Widget box = built["boxGroup"], block = blocker(built.group, "black", 0.01);
    if (isEmba()) box->y = boxY() - 0.5 * SHK;
    engine::transit(*box.display(), {{Property::alpha, 1}, {Property::y, boxY()}},
                    {.time = isEmba() ? kReturnTime : 0, .tag = kReturn});
    for (const Payment& payment : payments)
      fade(built[payment.id], alphaOf(built[payment.id]), {.time = kReturnTime, .tag = kReturn});
    // The flag falls when the fade is over, so until then buy refuses and update leaves the alphas
    // alone.
    after(block, kReturnTime, [this, block] {
      screen()->remember("isBought", {});
      block.remove();
    });
  }

  void update(Screen& built) const {
    const Value box = built("lootboxInfo");
    if (!box) return;
    const int number = main::lootbox2->getLootboxInfo(box)["countBuy"].whole() + firstNumber;
    built["lootboxName"].setText(box["name"].str() + " №" + std::to_string(number));
    updateTiles(built["infoGroup"]["shelf"], box);
    updateOffers(built, box);
    updatePurses();
    // Without a purchase the buttons take their alpha at once. With one, a box still at alpha 0 is
    // due to come back, and a box already showing is on its way, so nothing is touched.
    if (!built("isBought"))
      for (const Payment& payment : payments) built[payment.id]->alpha = alphaOf(built[payment.id]);
    else if (built["boxGroup"]->alpha == 0)
      bringBack(built);
  }

  // The stored box marks the picture as drawn: a later opening of the same built screen adds no
  // second one and keeps the first box.
  void open(Screen& built, const Value& box) const {
    if (box && !built("lootboxInfo")) {
      built.remember("lootboxInfo", box);
      addBox(built["boxGroup"], box, boxWidth * SHK);
    }
    update(built);
  }

  // Emba's animation takes a short record. The other one gets file paths, the group to play in and
  // the shadow, whose numbers are turned from SHK into screen units here.
  Value describeOpening(const Screen& built, const Value& box, const Value& reward) const {
    Value show = Value::record({{"id", opening()}, {"rewardData", reward}, {"boxWidth", boxWidth * SHK}});
    if (isEmba()) return show.set("imageId", box["imageFile"]).set("itemWidth", 1.4 * tileSide());
    // An empty stem must stay empty, or it would become the path of a file called just ".png".
    const auto file = [&](const Value& stem) {
      return stem ? Value(boxFolder() + stem.str() + ".png") : Value();
    };
    return show.set("viewId", id)
        .set("viewGroup", built["animationGroup"].asValue())
        .set("buttonColor", takeColour)
        .set("boxImage", file(box["imageFile"]))
        .set("openedBoxImage", file(box["secondImageFile"]))
        .set("boxHeightMod", box["boxHeightMod"])
        .set("itemWidth", tileSide())
        .set("shadowX", shadow.x * SHK)
        .set("shadowY", shadow.y * SHK)
        .set("shadowImage", file("lootbox_shadow"))
        .set("boxLightImage", file("lootbox_light1"))
        .set("imageLightPath", file("lootbox_light1"))
        .set("boxLightImage2", file("lootbox_light2"));
  }

  // A press counts only with a box, an offer and no purchase under way. A refusal by the rules is
  // told if it has a reason and passes silently if not.
  void buy(const Value& offer) const {
    const Value box = (*screen())("lootboxInfo");
    if ((*screen())("isBought") || !box || !offer) return;
    if (const Access access = main::lootbox2->checkBuy(box, offer); !access) {
      if (!access.reason.empty()) main::animation->warn(access.reason);
      return;
    }
    const Value reward = main::lootbox2->buy(box, offer);
    Screen* built = screen();
    if (!reward || !built) return;
    // From here on any update of this screen brings the box back, so none should come before the
    // opening has played.
    built->remember("isBought", true);
    // A return still running would raise the alphas again after they are set to 0 below.
    engine::cancelTransitions(kReturn);
    (*built)["boxGroup"]->alpha = 0;
    for (const Payment& payment : payments) (*built)[payment.id]->alpha = 0;
    main::animation->run(describeOpening(*built, box, reward));
  }

  void close() const {
    main::animation->stop(Value::record({{"id", opening()}}));
    screens().remove(id);
    main::interface->update(sister("shop"));
  }

  // ---- The screen

  WidgetDescriptor buyButton(const Payment& payment, double x) const {
    const double u = SHK;
    WidgetList face = labelled(payment.plate, "", 0.35 * u, 0.1 * u);
    // This moves the caption aside for the picture of the money, and must come before the
    // push_back, after which back() would be that picture.
    face.back().x = 0.03 * u;
    face.push_back({.image = payment.currencyId, .width = 0.075 * u, .x = -0.085 * u});
    if (payment.caption)
      face.push_back({.emText = tr(payment.caption),
                      .y = -0.08 * u,
                      .color = "white",
                      .fontSize = 0.034 * u,
                      .widthMax = 0.35 * u});
    main::button->init({.id = button(payment.name),
                        .obj = face,
                        .anchorChildren = Choice::no,
                        .action = [this](const Event& event) { buy(event.button()("info")); }});
    return {.id = payment.id, .button = button(payment.name), .x = x, .y = 0.41 * u};
  }

  void init() const {
    const double u = SHK;
    WidgetList widgets = {
        fog(),
        panel("infoGroup", shelfX(), 0,
              {pane(0.8 * u, 0.71 * u, 0, -0.023 * u),
               {.id = "shelf", .group = true},
               {.id = "infoText",
                .text = tr("chancebox_desc1") + "\n" + tr("chancebox_desc2"),
                .width = 0.75 * u,
                .y = (isEmba() ? 0.262 : 0.293) * u,  // there "Take" reaches below the pane
                .color = "beige",
                .fontSize = 0.027 * u,
                .align = "center",
                .heightMax = 0.065 * u}}),
        {.image = "caption_white2", .width = 0.72 * u, .height = 0.085 * u, .x = boxX(), .y = -0.335 * u},
        {.id = "lootboxName",
         .text = "",
         .x = boxX(),
         .y = -0.335 * u,
         .color = "black",
         .fontSize = 0.045 * u,
         .widthMax = 0.64 * u},
        panel("boxGroup", boxX(), boxY(),
              {{.image = boxFolder() + "lootbox_shadow.png",
                .width = boxWidth * u,
                .x = shadow.x * u,
                .y = shadow.y * u,
                .notDraw = isEmba()}}),
        {.id = "animationGroup", .group = true, .x = boxX(), .y = boxY()}};
    // Centres the row under the box with 0.38 SHK between neighbours: two payments stand 0.19 SHK
    // to either side of boxX, a single one right at it.
    double x = boxX() - 0.19 * u * (static_cast<double>(payments.size()) - 1);
    for (const Payment& payment : payments) widgets.push_back(buyButton(payment, x)), x += 0.38 * u;
    ScreenDefinition made = define(std::move(widgets), [this] { main::interface->close(id); });
    // What he gets for a thing that he has already flies to the middle of the upper edge.
    for (WidgetDescriptor& widget : made.obj)
      for (const Purse& purse : purses)
        if (!isEmba() && widget.id == button(purse.name)) widget.x = widget.x.value() + SWK / 2 - 0.085 * u;
    made.takes = {"lootboxInfo"};
    made.updateAfterOpen = [this](Screen& built, const Parameters& parameters) {
      open(built, parameters["lootboxInfo"]);
    };
    made.update = [this](Screen& built) { update(built); };
    made.close = [this] { close(); };
    screens().init(std::move(made));
  }
};

// The screens are static because the handlers made in init keep `this` and outlive the call. A row
// follows the order of the fields: the TwinScreen part, payments, width, first number, colour,
// shadow. Emba leaves the last two empty, since its opening record has neither and its shadow
// isn't drawn.
const ScreenModule module("season/boxes", [] {
  static const BoxScreen all[] = {
      {{"halloween_lootbox", "halloween", "hlootbox_", "background3", kHalloweenPurses},
       {{"soulBuy", "soul_buy", "halloween_soul", "halloween_button1", "openForSoul"},
        {"coinBuy", "coin_buy", "halloween_coin", "halloween_button2", "openForCoin"}},
       0.65,
       0,
       "halloween_soul",
       {-0.036, 0.112}},
      {{"new_year_lootbox", "new_year", "nylootbox_", "ny_background4", kNewYearPurses},
       {{"cookieBuy", "cookie_buy", "ny_cookie", "ny_button1", "openForCookie"},
        {"ballBuy", "ball_buy", "ny_balls", "ny_button3", "openForBall"}},
       0.51,
       1,
       "new_year_green",
       {-0.025, 0.08}},
      {{"emba_lootbox", "emba_event", "emba_lootbox_", "emba_bg_shop", kEmbaPurses},
       {{"diskBuy", "buy", "emba_disk", "emba_button", nullptr}},
       0.43,
       1,
       {},
       {}}};
  for (const BoxScreen& screen : all) screen.init();
});

}  // namespace

}  // namespace vastel
