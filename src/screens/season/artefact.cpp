/*
 * Defines two season screens from one struct whose instances hold fixed settings, while everything
 * that changes sits in the Shown state of the open screen. update() redraws slots, price and
 * purses from the season's rules and can be repeated at will. A level-up first changes the rules
 * and then plays a timed chain: the price flies to the armour, aura and picture change, and
 * finishLevelUp() brings the display up to date. Steps that run later ask for the screen again
 * instead of keeping a reference to it. As long as Shown::blockScreen exists, the chain is
 * running, and neither a second level-up nor a rebuild of the armour may start.
 */
#include <algorithm>

#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "screens/animation/currency_drops.h"
#include "screens/season/twin.h"

// "halloween_level" and "new_year_level": the armour of the season, the things that grow with it, and the
// price of its next level. All that moves on them belongs to a widget, and ends with the screen.
namespace vastel {

namespace {

using namespace season_frame;
using namespace effect;

constexpr int kColumns = 3, kMostDrops = 150;

double slotSide() { return 0.125 * SHK; }
// The middle of the right-hand column; its negative is used for the column on the left, which
// mirrors it.
double shelfX() { return SWK / 2 - 0.285 * SHK; }

// Runs `step` when a widget has faded, 150 ms later.
void fadeThen(const Widget& widget, double alpha, double time, Easing easing, std::function<void()> step) {
  fade(widget, alpha, {.time = time, .easing = easing});
  after(widget, time + 150, std::move(step));
}

// Smears a picture up and down; with Easing::thereAndBack it is sharp again in the end.
void smear(const Widget& picture, double time, Easing easing) {
  // The filter has to be in place before the transition, which moves the filter's own values.
  picture.setFilter("filter.blurVertical", Value::record({{"blurSize", 0}, {"sigma", 1}}));
  engine::transit(*picture.display(), {{std::string("blurSize"), 20}, {std::string("sigma"), 10}},
                  {.time = time, .easing = easing});
  // Removed at the end whatever the easing. After a linear run the blur is at its strongest then,
  // so that form suits a picture that has faded out by the same time.
  after(picture, time, [picture] { picture.setFilter({}); });
}

// Methods are const because the instances are shared definitions; state of an open screen belongs
// in Shown.
struct ArtefactScreen : TwinScreen {
  Key armorId;
  // Should be a multiple of kColumns: words() finds the number of rows by integer division, so a
  // part-filled last row would not be counted in the height of the pane.
  int slots = 0;
  const char* hint;
  Key plate, pricePlate;
  double armorHeight = 0;  // in SHK
  Paint tint;              // of the flare of a new level

  // What an open one keeps.
  struct Shown {
    // newArmorImage is there from the start of a level-up until finishLevelUp() moves it into
    // armorImage. blockScreen serves both as the layer over the screen and as the sign that a
    // level-up is playing.
    Widget armorImage, newArmorImage, overlay, blockScreen;
    // Written by addArmor() each time, so it names the newest picture built, which during a
    // level-up is the new one.
    Value oldArmorImage;  // the file
    // Keeps its last value when the needs name no amount in the screen's currency. dropPrice()
    // depends on it for the price just paid.
    double levelUpPrice = 20;
  };

  // The first purse decides which currency the price is shown and paid in.
  Key money() const { return purses.front().currencyId; }
  const Value& armor() const { return main::itemlist->table[armorId]; }
  Value aura() const { return main::itemlist->getArmorAnimationData(armor()); }

  // ---- The shelf and the price

  void updateSlots(const Screen& built) const {
    // Brings the shelf in line with the items held. A slot whose item is unchanged is left alone,
    // so repeated updates don't rebuild the whole shelf.
    const std::vector<Key> held = season().getContractItemList();
    const Widget shelf = built["shelf"];
    const double pitch = 1.12 * slotSide();
    for (int at = 0; at < slots; ++at) {
      // Places beyond the items held get an empty value, which is remembered like an item, so an
      // empty slot is also recognised as unchanged.
      const Value item = at < std::ssize(held) ? Value(held[at]) : Value();
      const Key name = Value("slot" + std::to_string(at + 1));
      const Widget old = shelf.find(name);
      if (old && old("itemInfo") == item) continue;
      old.remove();
      const int row = at / kColumns, column = at % kColumns;
      // Taking 1 from the column centres three columns on the shelf. The sixth slot, at = 5, has
      // row 1 and column 2 and so lies one pitch to the right and one down.
      const Widget slot = obj::create(
          {.id = name, .parent = shelf, .group = true, .x = (column - 1) * pitch, .y = row * pitch});
      slot.remember("itemInfo", item);
      // An id for which no item is found is drawn as an empty slot.
      if (item && itemOf(item))
        addRankedItem(slot, {.id = item, .width = slotSide(), .isUnique = true});
      else
        obj::create({.parent = slot, .image = "empty_artefact_slot", .width = slotSide(), .alpha = 0.7});
    }
  }

  // Shows the price, and beside it why the level can't be raised. The price found is also stored
  // for the coins of the animation.
  void updatePrice(Screen& built) const {
    // Stays 0 when no need is in this currency; the text then shows 0 although levelUpPrice keeps
    // its earlier value.
    double price = 0;
    for (const Value& need : season().getItemLevelUpNeed().items())
      if (need[1] == Value(money())) price = built.state<Shown>().levelUpPrice = need[2].number();
    const Widget group = built["levelUpGroup"];
    group["price"].setText(Value(price).str());
    const bool isPoor = main::level->getCurrency(money()) < price;
    group["price"].setFillColor(isPoor ? Paint("trader_red") : Paint("beige"));
    // The pale ground appears together with the red text and goes when the text is beige again.
    group["priceBg"]->isVisible = isPoor;
    const Access access = season().checkItemLevelUp();
    group["need"].setText("[" + access.reason + "]");
    group["need"]->isVisible = group["needBg"]->isVisible = !access && !access.reason.empty();
    // At the highest level the whole group goes, whatever was set on its parts above.
    group->isVisible = !season().checkItemLevelMax();
  }

  void update(Screen& built) const {
    // The steps below read from the season, so without one the screen keeps what it last showed.
    if (!season()) return;
    updateSlots(built);
    updatePrice(built);
    updatePlayerPlate(built);
    updatePurses();
    built["perkButton"]->isVisible = season().checkNeedUI("ui_perks");
  }

  // ---- The armour

  Widget addArmor(Screen& built) const {
    // Also overwrites oldArmorImage, so whoever wants to compare with the previous picture must do
    // so before calling this.
    const Value file = built.state<Shown>().oldArmorImage = main::itemlist->getArmorImage(armor());
    return obj::create({.parent = built["armorGroup"],
                        .image = file,
                        .height = armorHeight * SHK * aura()["size"].number(1),
                        .bottom = portalFloor() + 0.02 * SHK});
  }

  void showAura(const Screen& built, const Widget& picture) const {
    const Value data = aura();
    // Armour without animation data has no aura, and one left from before is taken away.
    if (!data) return Widget(built("armorAnimObj")).remove();
    main::animation->run(Value::record({{"id", data["id"]},
                                        {"iconGroup", built.group.asValue()},
                                        {"parent", built["effectGroup"].asValue()},
                                        {"armorImage", picture.asValue()},
                                        {"isImageBottom", true},
                                        {"animationInfo", data}}));
  }

  // Replaces the picture at once, without a transition. It must not run during a level-up, whose
  // steps still hold the picture removed here.
  void updateArmor(Screen& built) const {
    Shown& shown = built.state<Shown>();
    shown.armorImage.remove();
    shown.armorImage = addArmor(built);
    showAura(built, shown.armorImage);
  }

  // ---- A new level

  void prepareOverlay(Screen& built) const {
    Shown& shown = built.state<Shown>();
    if (!aura()) return shown.overlay.remove();
    // Built at the first level-up and used again for later ones while the screen is open.
    if (!shown.overlay) {
      // About 1.126 times the armour's size. As the bottoms are aligned, the surplus shows above
      // and at the sides.
      const double scale = 1.0725 * 1.05;
      const WidgetDescriptor look = {.parent = built["overlayGroup"],
                                     .width = scale * shown.armorImage.getWidth(),
                                     .height = scale * shown.armorImage.getHeight(),
                                     .bottom = shown.armorImage.getBottom(),
                                     .color = tint};
      WidgetDescriptor flare =
          isHalloween() ? fire("image/armor_mask/demon_armor.jpg", look) : snow({}, look);
      if (!isHalloween()) flare.composite = Value::list({aura()["mask"], "image/texture/snow_texture4.png"});
      shown.overlay = obj::create(flare);
      shown.overlay.setFilterValue("ratio", 2);
    }
    // Set for a reused overlay too: the flow starts afresh, and the flare is invisible until
    // changeAura() fades it in.
    flow(shown.overlay, isHalloween() ? 3000 : 5000);
    shown.overlay->alpha = 0;
  }

  // The flare rises and sinks, while the armour's own fire or frost goes out and comes back changed.
  void changeAura(Screen& built, double time) const {
    const Shown& shown = built.state<Shown>();
    fadeThen(shown.overlay, 1, time, Easing::outSine,
             [flare = shown.overlay, time] { fade(flare, 0, {.time = time, .easing = Easing::inSine}); });
    // Fades still running on the group would compete with the one started below for the same
    // alpha.
    engine::cancelTransitions(*built["effectGroup"].display());
    // The aura is swapped while its group is invisible. That happens 150 ms after the fade, and
    // the new one then takes as long to appear.
    fadeThen(built["effectGroup"], 0, time, Easing::inSine, [this, time] {
      Screen& open = *screen();
      const Shown& now = open.state<Shown>();
      Widget(open("armorAnimObj")).remove();
      // The new picture is still waiting in newArmorImage at this point; armorImage is the choice
      // if it has already been moved there.
      showAura(open, now.newArmorImage ? now.newArmorImage : now.armorImage);
      fade(open["effectGroup"], 1, {.time = time, .easing = Easing::outSine});
    });
  }

  // One picture melts into the other; the same one flashes.
  void changeArmor(const Shown& shown, bool isSame, double time) const {
    // Copies of the handles, so that the delayed steps don't depend on the state they came from.
    const Widget old = shown.armorImage, next = shown.newArmorImage;
    smear(next, time, Easing::thereAndBack);
    if (!isSame) {
      fade(next, 1, {.time = time, .easing = Easing::outSine});
      smear(old, time, Easing::linear);
      return fade(old, 0, {.time = time, .easing = Easing::inSine});
    }
    // For an unchanged picture a tinted copy is laid over it with additive blending, brightens and
    // fades again. The old and the new widget trade places only when it has gone.
    const Widget flash = obj::create({.parent = next.parent(),
                                      .image = shown.oldArmorImage,
                                      .height = next.getHeight(),
                                      .y = next->y(),
                                      .color = tint,
                                      .alpha = 0,
                                      .blendMode = "add"});
    smear(flash, time, Easing::thereAndBack);
    fade(flash, 1, {.time = time, .easing = Easing::thereAndBack});
    after(flash, time, [flash, old, next] { next->alpha = 1, old->alpha = 0, flash.remove(); });
  }

  // Sends the price as coins from the button to the armour.
  void dropPrice(Screen& built, int raises, double beat) const {
    const Shown& shown = built.state<Shown>();
    // The count grows more slowly than the price: a price of 60 after 5 raises gives 60 / 2 = 30
    // coins. 500 after 2 raises would give 358 and is held to kMostDrops.
    const int count = static_cast<int>(math2::roundUp(shown.levelUpPrice / (1 + 0.2 * raises)));
    const Widget group = built["levelUpGroup"];
    // The button's place is relative to its group, so both are added to get a point on the screen.
    // The target lies 35% down from the top of the armour.
    const engine::Point from = {group->x + group["levelup"]->x, group->y + group["levelup"]->y},
                        to = {0, shown.armorImage.getTop() + 0.35 * shown.armorImage.getHeight()};
    CurrencyDrop drop = payout(built.group, from, to, std::min(count, kMostDrops), beat);
    drop.currencyId = Value(money()).str();
    drop.spreadMin = 0.1 * SHK, drop.spreadMax = 0.25 * SHK;
    drop.notRandomImage = drop.notRandomObjectRotation = true;
    dropCurrency(drop);
  }

  // Runs after the rules have raised the level, while the screen still shows the old one. The
  // order of the first steps matters, as several of them read the old picture before it is
  // replaced.
  void levelUpAnimation(Screen& built) const {
    Shown& shown = built.state<Shown>();
    // The level is already the new one, so level 4 means 3 raises and 5200 ms for `whole`. The
    // coins then get a beat of 1300, the change starts at 1420 and takes 1950, and the end comes
    // at 4900.
    const int raises = season().getItemLevel() - 1;
    const double whole = 4000 + 400 * raises;
    shown.blockScreen = blocker(built.group, "black", 0.01);
    prepareOverlay(built);
    // Must come before addArmor(), which overwrites the file name compared here.
    const bool isSame = shown.oldArmorImage == main::itemlist->getArmorImage(armor());
    shown.newArmorImage = addArmor(built);
    shown.newArmorImage->alpha = 0;
    dropPrice(built, raises, whole / 4);
    after(built.group, 120 + whole / 4, [this, isSame, time = 3 * whole / 8] {
      changeAura(*screen(), time);
      changeArmor(screen()->state<Shown>(), isSame, time);
    });
    // Later than the end of the change of pictures by an eighth of `whole` and 880 ms, so the old
    // picture is no longer moving when it is removed.
    after(built.group, 3 * whole / 4 + 1000, [this] { finishLevelUp(*screen()); });
  }

  // Until now the price and the slots showed the old level. The exchange leaves newArmorImage
  // empty, ready for the next level-up.
  void finishLevelUp(Screen& built) const {
    Shown& shown = built.state<Shown>();
    update(built);
    shown.blockScreen.remove();
    shown.armorImage.remove();
    shown.armorImage = std::exchange(shown.newArmorImage, {});
  }

  void levelUp() const {
    // A press during the animation is ignored, so a second level can't be bought before the first
    // has been shown.
    if (screen()->state<Shown>().blockScreen) return;
    if (const Access access = season().checkItemLevelUp(); !access) {
      // The screen is checked again after the level has been raised: if it is gone, the new level
      // stands and just the animation is left out.
      if (!access.reason.empty()) main::animation->warn(access.reason);
    } else if (season().itemLevelUp() && screen()) {
      levelUpAnimation(*screen());
    }
  }

  // ---- The screen

  WidgetDescriptor levelUpGroup() const {
    const double u = SHK;
    WidgetList face = labelled(plate, tr("levelup"), 0.44 * u, 0.1 * u);
    // The label is the last widget at this point, so it has to be adjusted before the arrow is
    // added. It moves right to make room for the arrow at the left.
    face.back().x = 0.03 * u, face.back().widthMax = 0.3 * u;
    face.push_back({.image = "icon_arrow2", .width = 0.06 * u, .x = -0.165 * u, .rotation = -90});
    main::button->init({.id = button("levelup"), .obj = face, .action = [this] { levelUp(); }});
    // Grounds for the red texts. Their ids let updatePrice() show and hide them, and each is
    // listed before its text so as to lie behind it.
    const auto underRed = [](Key id, WidgetDescriptor ground) {  // which can't be read on a dark one
      ground.id = id;
      ground.color = Paint{0.93, 0.85, 0.7, 0.85};
      return ground;
    };
    return panel("levelUpGroup", -shelfX(), 0.15 * u,
                 {{.image = pricePlate, .width = 0.3 * u, .height = 0.1 * u, .y = -0.11 * u},
                  {.image = money(), .width = 0.085 * u, .x = -0.08 * u, .y = -0.11 * u},
                  underRed("priceBg", pane(0.16 * u, 0.068 * u, 0.04 * u, -0.11 * u)),
                  {.id = "price",
                   .emText = "",
                   .x = 0.04 * u,
                   .y = -0.11 * u,
                   .fontSize = 0.058 * u,
                   .widthMax = 0.15 * u},
                  {.id = "levelup", .button = button("levelup")},
                  underRed("needBg", pane(0.5 * u, 0.075 * u, 0, 0.108 * u)),
                  {.id = "need",
                   .text = "",
                   .width = 0.48 * u,
                   .y = 0.108 * u,
                   .color = "trader_red",
                   .fontSize = 0.03 * u,
                   .align = "center",
                   .heightMax = 0.078 * u}});
  }

  WidgetList words() const {
    // The lower edge of the last row of slots, on which the pane and the hint depend. Four rows
    // give 0.28 SHK and three give 0.14.
    const double u = SHK, below = -0.28 * u + 1.12 * slotSide() * (slots / kColumns);
    const auto note = [u](const std::string& text, double x, double y) {
      return WidgetDescriptor{.text = text,
                              .width = 0.47 * u,
                              .x = x,
                              .y = y,
                              .color = "beige",
                              .fontSize = 0.027 * u,
                              .align = "center",
                              .heightMax = 0.095 * u};
    };
    // Height and centre both follow `below`, so that the top stays at -0.37 SHK and the bottom is
    // 0.1 SHK under the slots, for any number of rows.
    return {pane(0.52 * u, below + 0.47 * u, shelfX(), (below - 0.27 * u) / 2),
            {.text = caption(tr("magicalArtifacts")),
             .x = shelfX(),
             .y = -0.32 * u,
             .color = "new_year_gold",
             .fontSize = 0.04 * u,
             .widthMax = 0.46 * u},
            {.id = "shelf", .group = true, .x = shelfX(), .y = -0.215 * u},
            note(tr(hint), shelfX(), below + 0.042 * u),
            sheet(0.52 * u, 0.11 * u, -shelfX(), -0.085 * u),
            note(tr("hwItemsParamLevelLimit"), -shelfX(), -0.085 * u)};
  }

  void init() const {
    // Empty groups that hold the layers' places. What is added during play goes into one of them
    // and so stays behind the words and buttons listed later.
    WidgetList widgets = {{.id = "effectGroup", .group = true},
                          {.id = "overlayGroup", .group = true},
                          {.id = "armorGroup", .group = true}};
    if (!isHalloween()) widgets = portalAround(widgets);
    main::button->init({.id = button("perk"),
                        .obj = labelled(plate, tr("perks"), 0.42 * SHK, 0.09 * SHK),
                        .action = [this] { main::interface->open(sister("perk")); }});
    WidgetDescriptor perks = wayCorner(button("perk"), isHalloween());
    perks.id = "perkButton";
    append(widgets, {fog(), playerPlate(-0.26 * SHK)});
    append(widgets, words());
    append(widgets, {levelUpGroup(), perks, wayToBoard("contracts", !isHalloween())});
    ScreenDefinition made = define(std::move(widgets), toShop());
    made.update = [this](Screen& built) { update(built); };
    made.updateAfterOpen = [this](Screen& built) {
      // An armour in the middle of its change is left to finishLevelUp(); a rebuild here would
      // remove the picture that is fading.
      if (!built.state<Shown>().blockScreen) updateArmor(built);
      update(built);
    };
    screens().init(std::move(made));
  }
};

const ScreenModule module("season/artefact", [] {
  // Static, because the handlers made in init() capture `this` and are called long after this
  // function has returned.
  static const ArtefactScreen all[] = {
      {{"halloween_level", "halloween", "hlevel_", "background1", kHalloweenPurses},
       "demon_armor",
       12,
       "magicalArtifactsHint",
       "halloween_button1",
       "halloween_soul_bg",
       0.75,
       {0, 1, 1}},
      {{"new_year_level", "new_year", "nylevel_", "ny_background2", kNewYearPurses},
       "frost_armor",
       9,
       "magicalArtifactsHintNY",
       "ny_button1",
       "currency_up_bg",
       0.7,
       {1, 0.75, 0.15}}};
  for (const ArtefactScreen& screen : all) screen.init();
});

}  // namespace

}  // namespace vastel
