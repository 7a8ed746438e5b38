
/*
 * Keeps a column of warnings about the vehicle's wear, its fuel and the gas mask, and a separate
 * badge for new advice. The module callback defines the buttons; updateNoticeAll then collects the
 * ids that are due, lets keepButtons bring the notices map of NavigatorState in line with them,
 * stacks the buttons and fills in their texts. updateNoticeTexts can also run by itself, as it
 * touches just the buttons already in that map. The ids tie it all together: the table, the
 * definitions and the text updates must use the same ones.
 */
#include "base/text.h"
#include "rules/items/inventory.h"
#include "rules/survivor/character.h"
#include "screens/animation/animation.h"
#include "screens/hud/navigator.h"
#include "screens/hud/notices.h"
#include "services/storage/cache.h"

// The column of what the equipment runs out of, and the badge of new advice.
namespace vastel {

using namespace hud;

namespace {

double noticeWidth() { return 0.13 * SWK; }
double noticeHeight() { return noticeWidth() / 2; }

// The id is both the button's definition and its key in the map; isDue is asked again at each
// updateNoticeAll.
struct Notice {
  Key id;
  bool (*isDue)();
};
// The order here is the order in the column, from the top down.
const Notice notices[] = {
    {"notice_car", [] { return static_cast<bool>(main::cache->get("current_car_dep")); }},
    {"notice_fuel", [] { return static_cast<bool>(main::cache->get("current_fuel")); }},
    {"notice_mask", [] { return checkPanelGasmask(); }},
};

void say(const Widget& notice, const NoticeText& what) {
  notice["text"].setText(what.text);
  notice["text"].setFillColor(what.colour);
}

// Without a cached wear the text stays as it was.
void updateCar(const Widget& notice) {
  if (const Value wear = main::cache->get("current_car_dep")) say(notice, carNotice(wear.number()));
}

// Unlike the car's, a missing wear is passed on, because the notice is also due when radiation
// calls for a mask and none is worn; maskNotice turns that into "!!!".
void updateMask(const Widget& notice) { say(notice, maskNotice(main::cache->get("current_mask_dep"))); }

void updateFuel(const Widget& notice) {
  const Value fuel = main::cache->get("current_fuel");
  if (!fuel) return;
  const double amount = main::inventory->getItemCount(fuel);
  say(notice, fuelNotice(amount, fuelPerKilometre()));
  const Widget glow = notice["bgLight"];
  const bool isEmpty = amount <= 0;
  // This runs at every refresh, so the glow is left alone unless the tank has just become empty or
  // been filled; otherwise the pulse would begin again each time.
  if (notice("isPulsing") == Value(isEmpty)) return;
  notice.remember("isPulsing", isEmpty);
  // The running pulse must stop before alpha goes back to 0, or it would go on changing it. A
  // refilled tank so ends with a dark glow.
  engine::cancelTransitions(*glow.display());
  glow->alpha = 0;
  if (isEmpty) effect::pulse(glow, engine::Property::alpha, 1, 500);
}

// Shows what is worn in that slot.
Handler openSlot(const char* slot) {
  // The handler keeps the pointer and not a copy of the text, so slot has to outlive the button,
  // as the string literals passed below do.
  return [slot] {
    screens().openCategory(Value::record({{"id", "inventory"}, {"openSlot", slot}}), "inventory");
  };
}

// Opens nothing when the shop has no item for the current fuel.
void offerFuel() {
  const Value item = fuelOffer(main::cache->get("current_fuel"));
  if (item)
    main::interface->open(
        Value::record({{"id", "one_item_offer"}, {"shopObj", item}, {"bgImage", "azs_bg"}}));
}

// --- New advice ---

void updateAdvice(Screen& navigator) {
  const bool isDue = static_cast<bool>(main::character->get("isAdviceSchool"));
  // The badge isn't kept in NavigatorState but looked up by its id, so it is created once and
  // removed once however often this runs.
  const Widget badge = main::button->getObj("warning_new_advice");
  if (isDue && !badge)
    main::button->create({.id = "warning_new_advice",
                          .parent = navigator.group,
                          .left = edge() - SW / 2,
                          .top = topEdge() + 2 * circleSize() + 0.03 * SHK - SH / 2});
  else if (!isDue && badge)
    main::button->remove("warning_new_advice");
}

void defineAdvice() {
  const double width = 0.13 * SWK;
  main::button->init(
      {.id = "warning_new_advice",
       .obj = {{.image = "advice", .width = width, .x = 4, .y = 5, .color = "black", .alpha = 0.6},
               {.image = "advice", .width = width, .tap = true},
               {.image = "caption_white",
                .width = width,
                .height = 0.04 * SHK,
                .y = 0.3 * width,
                .color = "black"},
               {.text = tr("newAdvice"),
                .y = 0.3 * width,
                .color = "food",
                .fontSize = 0.026 * SHK,
                .widthMax = 0.85 * width}},
       .action =
           [] {
             // Emptying the flag is what makes the next updateAdvice remove the badge.
             main::character->edit("isAdviceSchool", {});
             main::interface->open("hint_location");
           },
       .soundId = "button_interface"});
}

// --- Definitions ---

void defineNotice(Key id, const Value& icon, Handler action, WidgetList more = {}) {
  // The template already has an "icon" with its size and place; this entry adds the picture. The
  // extra widgets follow it in the list.
  WidgetList widgets = {{.id = "icon", .image = icon}};
  for (WidgetDescriptor& one : more) widgets.push_back(std::move(one));
  main::button->init(
      {.id = id, .templateId = "game_ellipse", .obj = std::move(widgets), .action = std::move(action)});
}

const ScreenModule module("game/notices", [] {
  // The height is half the width, so the icon is a quarter of the width and spans -0.365 to -0.115
  // of it from the middle. The text, at most 0.415 of the width, begins at about -0.08 and stays
  // clear of it.
  const double width = noticeWidth(), height = noticeHeight();
  main::button->initTemplate(
      {.id = "game_ellipse",
       .obj =
           {{.image = "notice_bg2", .width = width, .height = height, .tap = true},
            {.id = "text", .text = "", .x = 0.13 * width, .fontSize = 0.036 * SHK, .widthMax = 0.054 * SWK},
            {.id = "icon", .width = 0.5 * height, .x = -0.24 * width}},
       .soundId = "button_backpack"});
  defineNotice("notice_car", "icon_car", openSlot("transport"));
  defineNotice("notice_mask", "icon_mask", openSlot("breath"));
  defineNotice("notice_fuel", "icon_fuel", [] { offerFuel(); },
               {{.id = "bgLight",
                 .image = "notice_bg2_light",
                 .width = width,
                 .height = height,
                 .alpha = 0,
                 .blendMode = "add"},
                {.image = "caps_plus", .width = 0.24 * height, .x = 0.3 * width, .y = 0.26 * height}});
  defineAdvice();
});

}  // namespace

void hud::updateNoticeAll(Screen& navigator) {
  std::vector<Key> due;
  for (const Notice& notice : notices)
    if (notice.isDue()) due.push_back(notice.id);
  auto& buttons = navigator.state<NavigatorState>().notices;
  // Must come before the placing below: buttons[id] would otherwise add an empty widget for an id
  // that has no button yet.
  keepButtons(buttons, due, navigator.group);
  double top = topEdge() - SH / 2;
  for (const Key id : due) {
    buttons[id].position({.right = SW / 2 - edge() - circleSize() - 0.008 * SWK, .top = top});
    // Less than a full height, so neighbours overlap by 7 percent.
    top += 0.93 * noticeHeight();
  }
  // They overlap a little: each throws its shadow on the one below it.
  for (auto id = due.rbegin(); id != due.rend(); ++id) buttons[*id]->toFront();
  // Comes after keepButtons so that a button made in this pass gets its text at once.
  updateNoticeTexts(navigator);
  updateAdvice(navigator);
}

void hud::updateNoticeTexts(Screen& navigator) {
  const auto& buttons = navigator.state<NavigatorState>().notices;
  const auto update = [&](Key id, void (*refresh)(const Widget&)) {
    // A notice that isn't due has no entry and is skipped.
    if (const auto found = buttons.find(id); found != buttons.end()) refresh(found->second);
  };
  update("notice_car", updateCar);
  update("notice_fuel", updateFuel);
  update("notice_mask", updateMask);
}

}  // namespace vastel
