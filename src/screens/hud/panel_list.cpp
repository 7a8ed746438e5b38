/*
 * Defines a column of four buttons that open lists about the survivor, with small flags on top for
 * what waits there. Places are counted from below and shared by the buttons and their flags, so
 * both stay together. A tap reads the target screen from the button's data; a tap beside the
 * buttons closes the list. The flags are worked out after the list opens.
 */
#include "base/text.h"
#include "rules/allies/ally.h"
#include "rules/level/level.h"
#include "rules/survivor/character.h"
#include "screens/hud/slots.h"
#include "services/storage/cache.h"
#include "ui/screen.h"

// "panel_list": four lists about the survivor, in a column above his button on the bottom bar.
namespace vastel {

using hud::barHeight, hud::slotWidth;

namespace {

struct Panel {
  Key id, screen;
};
// The index is the place in the column. The texts and flags in the module callback use the same
// numbers, so a change of order here must be made there too.
constexpr Panel panels[] = {{"panel_disease", "disease_list"},
                            {"panel_perk", "perk_list"},
                            {"panel_ally", "ally"},
                            {"panel_gift", "gift"}};  // from below

void openPanel(const Event& event) {
  const Key screen = event.button()("screenId");
  // "ally" and "gift" are let through without a table; any other screen needs one, or the tap does
  // nothing.
  if (screens().getTable(screen) || screen == Key("ally") || screen == Key("gift"))
    screens().openCategory(screen, "character");
}

// The middle of a slot that begins at the left end of the SWK wide area.
double panelX() { return (slotWidth() - SWK) / 2; }
// One bar height clears the bottom bar and half of one reaches the button's middle: place 0 lies
// 1.5 bar heights above the bottom, place 3 lies 4.5.
double panelY(int position) { return SH / 2 - barHeight() * (position + 1.5); }

void definePanel(int position, const std::string& text) {
  const Panel& panel = panels[position];
  main::button->init({.id = panel.id,
                      .templateId = "panel_character",
                      .obj = {{.id = "text", .text = text}},
                      .data = Value::record({{"screenId", panel.screen}})});
}

void updateFlags(Screen& list) {
  const bool isOnline = static_cast<bool>(main::character->get("online"));
  const bool isDone = main::ally->checkCommandCompleteAll();
  // The gift button is the topmost, so hiding it offline leaves no gap in the column.
  list["panel_gift"]->isVisible = isOnline;
  list["allyFlag"]->isVisible = isDone;
  // Both ally flags sit on the same spot, so a completed command takes precedence over hunger.
  list["allyHungerFlag"]->isVisible = !isDone && main::ally->checkHungerAll();
  list["giftFlag"]->isVisible = isOnline && main::cache->get("countGift").number() > 0;
  list["perkFlag"]->isVisible = main::level->getHeroValue("pointPerk") > 0;
}

// Sits near the upper right corner of the button at that place.
WidgetDescriptor flag(Key id, const Value& image, int position) {
  return {.id = id,
          .image = image,
          .width = 0.18 * slotWidth(),
          .x = panelX() + 0.38 * slotWidth(),
          .y = panelY(position) - 0.28 * barHeight()};
}

const ScreenModule module("game/panel_list", [] {
  main::button->initTemplate(
      {.id = "panel_character",
       .obj = {{.defaultFile = "bottom_panel",
                .overFile = "bottom_panel_over",
                .width = slotWidth(),
                .height = barHeight()},
               {.id = "text", .color = "beige", .fontSize = 0.036 * SHK, .widthMax = 0.75 * slotWidth()}},
       .action = openPanel,
       .soundId = "button_menu"});
  definePanel(0, tr("hp"));
  definePanel(1, tr("perks"));
  definePanel(2, tr("pets"));
  definePanel(3, tr("gifts2"));

  // Comes first in the list so that it lies below the buttons and gets the taps that miss them. It
  // covers the whole screen but is almost invisible.
  WidgetList widgets = {{.id = "blockBg",
                         .width = SW,
                         .height = SH,
                         .alpha = 0.01,
                         .touch = true,
                         .action = [] { screens().closeAllCategories(); },
                         .block = true}};
  for (int i = 0; i < 4; ++i)
    widgets.push_back({.id = panels[i].id, .button = panels[i].id, .x = panelX(), .y = panelY(i)});
  // The flags follow the buttons so that they are drawn over them.
  widgets.push_back(flag("perkFlag", "flag_perk", 1));
  widgets.push_back(flag("allyFlag", "flag_ally", 2));
  widgets.push_back(flag("allyHungerFlag", "flag_ally_hunger", 2));
  widgets.push_back(flag("giftFlag", "flag_gift", 3));
  screens().init({.id = "panel_list",
                  .layer = "ui_panel",
                  .alpha = 0,
                  .obj = std::move(widgets),
                  .create = [](Screen& list) { list.closeAction = [] { screens().closeAllCategories(); }; },
                  .updateAfterOpen = [](Screen& list) { updateFlags(list); }});
});

}  // namespace

}  // namespace vastel
