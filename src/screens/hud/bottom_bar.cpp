/*
 * Builds the bar at the bottom of the screen and keeps it up to date. The tables of categories and
 * flags drive both construction and refreshing, so a new entry needs no further code here. A press
 * on a category goes through toggleCategory to the screen manager, and updateBar then draws the
 * state it finds: pressed button, flags, light, branches and radiation. The same update runs when
 * the bar is created and on its regular tick, where the tick leaves the pressed buttons alone.
 */
#include <cmath>

#include "engine/transition.h"
#include "rules/season/season_event.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/tutorial/tutorial.h"
#include "screens/hud/flags.h"
#include "screens/hud/radiation_panel.h"
#include "screens/hud/slots.h"
#include "ui/screen.h"

// "game_bottom": six buttons that switch between the main lists, with flags for what waits there, and the
// radiation in the middle.
namespace vastel {

using hud::barHeight, hud::slotWidth;

namespace {

struct Category {
  // Slots count from 1 at the left to 7; 4 is missing from the table because the radiation panel
  // stands there.
  int slot;
  // The id serves as widget name, as categoryId and as part of the button id and image name, so
  // "shop" needs "bottom_shop" and "bottom_shop_over".
  Key id, screen;
};
constexpr Category categories[] = {
    {1, "character", "panel_list"}, {2, "quest", "quest_list"},  {3, "shop", "shop"},
    {5, "inventory", "inventory"},  {6, "droplist", "droplist"}, {7, "recipe", "recipe_list"}};
constexpr Key kRadiation[] = {"light", "radIcon", "radValue", "radPlus"};

// Slot 4 is the centre: slot 1 lies at -3 slot widths, slot 7 at 3.
double slotX(int slot) { return (slot - 4) * slotWidth(); }
// The bar's centre, half its height above the lower edge of the screen.
double barY() { return (SH - barHeight()) / 2; }

// Later flags cover earlier ones at the same corner.
struct Flag {
  // The id is also the key under which hud::getFlagTable reports the flag, so the two must agree.
  Key id, image;
  int slot;
  bool isRight;
  double size = 0.21;  // of a slot
};
constexpr Flag flags[] = {
    {"perkFlag", "flag_perk", 1, false},
    {"giftFlag", "flag_gift", 1, true},
    {"allyFlag", "flag_ally", 1, true},
    {"allyHungerFlag", "flag_ally_hunger", 1, true},
    {"questFlag", "flag_quest2", 2, true},
    {"saleFlag2", "flag_sale2", 3, false},
    {"mailFlag", "flag_gift", 3, false},
    {"shopNewFlag", "flag_new", 3, true},
    {"advertFlag", "shop_flag_ad", 3, true},
    {"armorFlag", "flag_armor", 5, false},
    {"itemQuestFlag", "flag_quest", 5, false},
    {"lootFlag", "flag_loot", 6, false},
    {"baseFlag", "map_base_icon", 6, false, 0.35},
    {"newRecipeFlag", "flag_quest2", 7, false},
};

// Starts hidden, and updatePanelFlags decides from then on. A left flag of slot 1 lies at -3 -
// 0.34 = -3.34 slot widths; its centre is 0.2 of the bar's height below the upper edge.
WidgetDescriptor flagWidget(const Flag& flag) {
  const double aside = 0.34 * slotWidth();
  return {.id = flag.id,
          .image = flag.image,
          .width = flag.size * slotWidth(),
          .x = slotX(flag.slot) + (flag.isRight ? aside : -aside),
          .y = barY() - 0.3 * barHeight(),
          .isVisible = Choice::no};
}

// --- Refreshing ---

void updatePanelFlags(Screen& bar) {
  const Value up = hud::getFlagTable();
  for (const Flag& flag : flags) bar[flag.id]->isVisible = static_cast<bool>(up[flag.id]);
  // Makes room for what an ally has to say.
  const bool isBeside = up["allyFlag"] || up["allyHungerFlag"];
  // Replaces the place given by flagWidget at every refresh. Both flags of the ally share its
  // corner, so the gift moves 0.027 of SWK to the left if either is up.
  bar["giftFlag"]->x = (isBeside ? -0.407 : -0.38) * SWK;
}

void updatePanelLight(Screen& bar) {
  bar["droplist"]["light"]->isVisible = main::tutorial->checkDroplistLightPanel();
}

// Runs through main::button->update("panel_clock") at the end of updateBar.
void updateRadiation(const Widget& panel, const Value&) {
  const bool isShown = main::tutorial->checkRadationPanel();
  // Rounds to the nearest whole number with halves going up: 2.4 gives 2, 2.5 gives 3. The colour
  // is taken from the rounded value, so it agrees with the figure shown.
  const double radiation = std::floor(main::character->get("radiation").number() + 0.5);
  const engine::Colour colour = hud::getRadColor(radiation);
  panel["radValue"].setText(radiation);
  panel["radPlus"].setText(hud::getRadiationGainText(main::calculate->get("radiationPerHour").number()));
  for (const Key part : kRadiation) {
    panel[part]->isVisible = isShown;
    panel[part].setFillColor(colour);
  }
}

void updateBar(Screen& bar, const Parameters& parameters) {
  // The pressed button is the one whose id equals the bar's own categoryId. The tick skips this
  // step.
  if (!parameters["notUpdateCategory"])
    for (const Category& category : categories)
      bar[category.id].setPress(Value(category.id) == bar("categoryId"));
  updatePanelFlags(bar);
  updatePanelLight(bar);
  // Each branch goes with one list: the left one shows while "droplist" is open, the right one
  // while "inventory" is.
  bar.find("leftNY")->isVisible = main::interface->isOpen("droplist");
  bar.find("rightNY")->isVisible = main::interface->isOpen("inventory");
  main::button->update("panel_clock");
}

// --- Building ---

void toggleCategory(const Event& event) {
  // All six buttons share this handler and are told apart by the categoryId in their data.
  const Key id = event.button()("categoryId");
  for (const Category& category : categories) {
    if (category.id != id) continue;
    // The screen has to be known and the check has to pass; otherwise every category is closed.
    if (screens().getTable(category.screen) && screens().checkOpenCategory(category.screen, id))
      screens().openCategory(category.screen, id);
    else
      screens().closeAllCategories();
  }
}

void defineCategories() {
  // Size, action and sound are common to the six buttons; each adds its own images and data below.
  main::button->initTemplate({.id = "panel_bottom",
                              .obj = {{.id = "bg", .width = slotWidth(), .height = barHeight()}},
                              .action = toggleCategory,
                              .soundId = "button_menu"});
  for (const Category& category : categories) {
    const std::string image = "bottom_" + category.id.text();
    ButtonDefinition button{.id = "panel_" + category.id.text(),
                            .templateId = "panel_bottom",
                            .obj = {{.id = "bg", .defaultFile = image, .overFile = image + "_over"}},
                            .data = Value::record({{"categoryId", category.id}})};
    // Only this button has a light, and updatePanelLight relies on finding it under that name.
    if (category.id == Key("droplist"))
      button.obj.push_back({.id = "light",
                            .image = "panel_droplist_light",
                            .height = barHeight(),
                            .color = {1, 0.9, 0.4},
                            .isVisible = Choice::no,
                            .blendMode = "add"});
    main::button->init(std::move(button));
  }
}

void defineRadiation() {
  ButtonDefinition panel = radiationPanel(slotWidth(), barHeight());
  panel.id = "panel_clock";
  panel.update = updateRadiation;
  main::button->init(std::move(panel));
}

// Lays a gradient from clear to 0.6 black over a descriptor; it takes a copy, so the caller's
// stays as it was.
WidgetDescriptor shade(engine::Direction direction, WidgetDescriptor d) {
  d.gradient = {{0, 0, 0, 0}, {0, 0, 0, 0.6}, direction};
  return d;
}

// What the season hangs over the bar stays for the whole run.
void addBranches(Screen& bar) {
  if (!main::seasonEvent->checkDate("new_year")) return;
  // The branches end 0.72 of the bar's height above the screen's lower edge, so they reach 0.28 of
  // it into the bar.
  const double bottom = SH / 2 - 0.72 * barHeight();  // clear of the signs on its keys
  obj::create({.id = "leftNY",
               .parent = bar.group,
               .image = "ny_branch6",
               .width = 1.0 * slotWidth(),
               .left = -SWK / 2,
               .bottom = bottom});
  obj::create({.id = "rightNY",
               .parent = bar.group,
               .image = "ny_branch5",
               .width = 0.9 * slotWidth(),
               .right = SWK / 2,
               .bottom = bottom});
}

const ScreenModule module("game/bottom", [] {
  defineCategories();
  defineRadiation();
  const double y = barY(), edge = 0.03 * SWK;
  WidgetList widgets = {{.width = SW, .height = barHeight(), .y = y, .texture = "bottom_bg", .block = true}};
  // With SW = 1200 and SWK = 1000, beside is 100 and the strips are centred at -550 and 550,
  // filling 500 to 600 on either side.
  if (const double beside = (SW - SWK) / 2; beside > 0)  // wider screens show what the bar is fixed to
    for (const int side : {-1, 1})
      widgets.push_back({.width = beside,
                         .height = barHeight(),
                         .x = side * (SWK + beside) / 2,
                         .y = y,
                         .color = 0.6,
                         .texture = "top_bg"});
  for (const Category& category : categories)
    widgets.push_back(
        {.id = category.id, .button = "panel_" + category.id.text(), .x = slotX(category.slot), .y = y});
  widgets.push_back({.button = "panel_clock", .y = y});
  widgets.push_back(
      shade(engine::Direction::left, {.width = edge, .height = barHeight(), .y = y, .left = -SWK / 2}));
  widgets.push_back(
      shade(engine::Direction::right, {.width = edge, .height = barHeight(), .y = y, .right = SWK / 2}));
  // A thin shadow above the bar, its lower edge on the bar's upper one.
  widgets.push_back(
      shade(engine::Direction::down, {.width = SW, .height = 0.01 * SHK, .bottom = y - barHeight() / 2}));
  // Added after the buttons so that the flags lie over them.
  for (const Flag& flag : flags) widgets.push_back(flagWidget(flag));
  screens().init({.id = "game_bottom",
                  .layer = "ui_panel",
                  .isOpen = true,
                  .alpha = 0,
                  .stays = true,
                  .obj = std::move(widgets),
                  .takes = {"notUpdateCategory"},
                  .create =
                      [](Screen& bar) {
                        // Before the update, which looks the branches up and sets their
                        // visibility.
                        addBranches(bar);
                        bar.update({});
                      },
                  .update = updateBar,
                  .updateTick10 =
                      [](Screen& bar) {
                        bar.update(Value::record({{"notUpdateCategory", true}}));
                      }});
});

}  // namespace

}  // namespace vastel
