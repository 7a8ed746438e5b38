/*
 * Builds three passing effects and registers them by id in the array at the end. The two for gains
 * and losses place a short text by a widget that belongs to another screen, and the text removes
 * itself. The map banner is kept under its id, so that a new one can stop the one before. It runs
 * a countdown and then calls the `nextAction` it was handed, as its button does too; what is shown
 * after that is up to whoever started it.
 */
#include <algorithm>

#include "base/converter.h"
#include "base/registry.h"
#include "base/text.h"
#include "rules/items/itemlist.h"
#include "rules/season/season_event.h"
#include "screens/animation/animation.h"
#include "ui/button.h"
#include "ui/screen.h"

// What floats over the map: banners of quests and levels, gained points, changes of the body.
namespace vastel {

using namespace effect;

namespace {

// The countdown of a banner, the time from the start of one slot to the start of the next, and the
// fade of a single slot.
constexpr double kBannerTime = 10000, kSlotTime = 180, kSlotFade = 300;
constexpr int kMostSlots = 6;

// A change of health, food, water or energy rises to its bar and is gone.
void showChange(const Parameters& p) {
  const Widget bar(p["parent"].object<engine::Display>());
  if (!bar || !bar["text"]) return;
  const double value = p["value"].number();
  const Widget aim = bar["text"];
  // The text goes into the panel's layer and not into the bar, so it needs the place of the bar's
  // own text on the screen. It starts `SHK * 0.08` lower, with the right edges in line.
  const engine::Point at = obj::getObjXY(aim);
  const Widget text = obj::create({.parent = layer("ui_panel"),
                                   .text = converter::numberToSign(std::round(value)),
                                   .y = at.y + SHK * 0.08,
                                   .right = at.x + aim.getWidth() / 2,
                                   .color = value > 0 ? Paint("battle_hp") : Paint("battle_blood")});
  engine::transit(*text.display(), {{Property::y, at.y}}, {.time = 1000});
  // As long as the rise above, so the text is gone just as it arrives.
  fadeAndRemove(text, 1000);
}

// Points of a season add up beside its sign for as long as they come.
void addSeasonExp(const Parameters& p) {
  const Season season = main::seasonEvent->getSeason(p["seasonId"]);
  // The newer form of the sign is preferred. Without a season or a sign nothing is shown.
  Widget sign = main::button->getObj(Key("warning_v2_" + season["id"].str()));
  if (!sign) sign = main::button->getObj(Key("warning_" + season["id"].str()));
  if (!season || !sign) return;
  const Widget holder = sign.parent();
  const Widget old(holder("groupExp").object<engine::Display>());
  // Points that come while the old text is still there are added to it: 5 and then 3 show as 8.
  // Once it has gone, the sum starts anew. A missing value counts as 1. The old sum has to be read
  // before the removal below.
  const double sum = p["value"].number(1) + (old ? old("value").number() : 0);
  old.remove();
  const Widget text = obj::create({.parent = holder,
                                   .text = converter::numberToSign(sum),
                                   .y = sign->y(),
                                   .left = sign.getRight(),
                                   .color = "exp",
                                   .alpha = 0});
  // Sum and text are left on the sign's parent for the next call to find.
  text.remember("value", sum);
  holder.remember("groupExp", Value::object(engine::Ref<engine::Shared>(text.display())));
  fade(text, 1, {.time = 500});
  // Starts together with the fade in, but waits 2000, so the text is gone at 2500 unless new
  // points replace it before.
  fadeAndRemove(text, 500, 2000);

  const Widget ring = sign["progress"];
  engine::Effect* share = ring ? ring->paint()->effect() : nullptr;
  if (!share) return;
  const double progress = season.getLevelProgress();
  // Measured from what the ring shows now. The time grows with the way to go, so the speed stays
  // the same: from 0.25 to 0.75 takes 1000. When the share has fallen, as when a new level begins,
  // the ring moves back quickly, in 100.
  const double gained = progress - share->get("progress");
  engine::transit(*ring.display(), {{std::string("progress"), progress}},
                  {.time = gained > 0 ? 2000 * gained : 100});
}

// --- Banners ---

Widget makeBannerButton(const Widget& banner, double x, double y, const std::string& text, const Paint& paint,
                        const Value& icon, const Value& action) {
  const double width = SWK * 0.16, height = SHK * 0.06;
  const Widget button = obj::create({.parent = banner, .group = true, .x = x, .y = y});
  obj::create({.parent = button,
               .defaultFile = "button_gray",
               .overFile = "button_gray_over",
               .width = width,
               .height = height,
               .defaultColor = {130 / 255.0, 130 / 255.0, 46 / 255.0},
               .action = [action](const Event&) { call(action); },
               .soundId = "button_interface"});
  // Shifted to the right to leave room for the icon, which is placed by the label's left edge and
  // must therefore come after it.
  const Widget label = obj::create({.parent = button,
                                    .text = text,
                                    .x = height * 0.3,
                                    .color = paint,
                                    .fontSize = SHK * 0.032,
                                    .widthMax = width * 0.7});
  obj::create(
      {.parent = button, .image = icon, .height = height * 0.6, .right = label.getLeft() - SHK * 0.008});
  // The group is handed back so that the caller can lay more over the button, as is done with the
  // clock.
  return button;
}

void addDots(const Widget& banner, int total, int shown) {
  // The row is centred on the banner: three dots stand at -1, 0 and 1 steps, four at -1.5, -0.5,
  // 0.5 and 1.5. The first `shown` of them are marked.
  const double step = SWK * 0.03, y = -SHK * 0.155;
  for (int i = 1; i <= total; ++i)
    obj::create({.parent = banner,
                 .image = i <= shown ? "notification_dot_2" : "notification_dot_1",
                 .width = SHK * 0.018,
                 .x = (i - (total + 1) / 2.0) * step,
                 .y = y});
}

Widget makeSlot(const Widget& banner, const Value& entry, bool isRest, double x) {
  const double side = SHK * 0.1;
  // Invisible at first; `showBanner` fades the slots in one after another.
  const Widget slot = obj::create({.parent = banner, .group = true, .x = x, .y = SHK * 0.035, .alpha = 0});
  // The slot that stands for all the remaining items, so `entry` isn't looked at.
  if (isRest) {
    obj::create({.parent = slot, .image = "notification_complete_question", .width = side});
    return slot;
  }
  // An entry holds the item's id first and the text for the corner second, counted from 1. Without
  // a catalogue the slot keeps the frame of rank 1 and has no picture.
  const Value& item = main::itemlist ? main::itemlist->get(entry[1]) : Value::nothing;
  const std::string rank = std::to_string(main::itemlist ? main::itemlist->getRank(item) : 1);
  obj::create(
      {.parent = slot, .image = "image/interface/item_rarity/slot_reward_" + rank + ".png", .width = side});
  if (item["image"]) obj::create({.parent = slot, .image = item["image"], .width = side * 0.62});
  obj::create({.parent = slot,
               .text = entry[2].str(),
               .right = side * 0.46,
               .bottom = side * 0.46,
               .fontSize = SHK * 0.026});
  return slot;
}

void showTitle(const Widget& banner, const Parameters& p) {
  obj::create({.parent = banner, .image = "complete_bg", .width = SWK * 0.5, .y = -SHK * 0.09});
  // A title that isn't text becomes an empty one, and the widget is made all the same, because the
  // icon takes its height and place from it.
  const Widget title = obj::create({.parent = banner,
                                    .emText = p["titleText"].isText() ? p["titleText"] : Value(""),
                                    .y = -SHK * 0.11,
                                    .color = "beige",
                                    .fontSize = SHK * 0.05,
                                    .widthMax = SWK * 0.42});
  if (p["titleIcon"]) {
    const Widget icon =
        obj::create({.parent = banner,
                     .image = p["titleIcon"],
                     .height = title.getHeight() * 0.95,
                     .y = title->y(),
                     .color = p["titleIconColor"] ? Paint(p["titleIconColor"]) : Paint("beige")});
    // Icon and title are centred as one: with an icon of 30, a gap of 10 and a title of 160 the
    // whole is 200, so the icon begins at -100 and the title ends at 100.
    const double gap = SHK * 0.014, whole = icon.getWidth() + gap + title.getWidth();
    icon.position({.left = -whole / 2});
    title.position({.right = whole / 2});
  }
  obj::create({.parent = banner,
               .emText = p["subtitleText"].isText() ? p["subtitleText"] : Value(""),
               .y = -SHK * 0.06,
               .color = p["subtitleColor"] ? Paint(p["subtitleColor"]) : Paint("beige"),
               .fontSize = SHK * 0.035,
               .widthMax = SWK * 0.42});
}

void showBanner(const Parameters& p) {
  if (!screens().screen("game_navigator")) return;
  // Removes the banner before this one and, with it, its countdown, which that banner owns.
  // Otherwise the old timer would call its `nextAction` while the new banner is shown.
  animations().stop("nav_map_notification");
  if (const Widget name = animations().running("area_name")) name->y = belowSurvivor();
  const int total = p["totalNotification"].whole(1), shown = p["shownNotification"].whole();
  // Only the first banner of a row fades in. Those after it take the place of the one before at
  // once, so that the row doesn't flicker.
  const double lead = shown == 1 ? 500 : 0;
  const std::vector<Value> items = p["itemList"].items();
  const int slots = std::min(kMostSlots, static_cast<int>(items.size()));

  const Widget banner = obj::create(
      {.parent = layer("ui_navigator"), .group = true, .x = SW / 2, .y = SHK * 0.3 + belowLesson()});
  animations().keep("nav_map_notification", banner);
  // A nearly invisible area that makes the whole banner pressable. It comes before the buttons so
  // that they lie above it. Without slots it is lower by 0.4 of its height, while its top stays
  // where it is.
  obj::create({.parent = banner,
               .width = SWK * 0.5,
               .height = SHK * 0.35 * (slots ? 1 : 0.6),
               .top = -SHK * 0.175,
               .alpha = 0.01,
               .action = [more = p["moreInfoAction"]](const Event&) { call(more); },
               .block = true});
  showTitle(banner, p);
  addDots(banner, total, shown);

  const bool hasMore = !p["notMoreAction"];
  // Without the "more" button, `aside` is 0 and "next" stands alone in the middle.
  const double buttonY = slots ? SHK * 0.13 : SHK * 0.01, aside = hasMore ? SWK * 0.09 : 0;
  if (hasMore)
    makeBannerButton(banner, -aside, buttonY, tr("more_detail"), "beige", "notification_icon_1",
                     p["moreInfoAction"]);
  const Widget next =
      makeBannerButton(banner, aside, buttonY, tr("next"), "exp", "notification_icon_2", p["nextAction"]);
  // Lies over the "next" button and is wiped across it to show the countdown.
  const Widget clock = obj::create({.parent = next,
                                    .image = "button_gray",
                                    .width = SWK * 0.16,
                                    .height = SHK * 0.06,
                                    .alpha = 0.5,
                                    .filter = "filter.wipe",
                                    .filterValues = Value::record({{"progress", 0}})});

  for (int k = 1; k <= slots; ++k) {
    // Six items fill the six slots. With seven or more, five are shown and the sixth slot stands
    // for the rest.
    const bool isRest = k == kMostSlots && static_cast<int>(items.size()) > kMostSlots;
    // `k` counts from 1 to centre the row, as with the dots, while the vector counts from 0.
    const Widget slot = makeSlot(banner, items[k - 1], isRest, (k - (slots + 1) / 2.0) * SHK * 0.108);
    fade(slot, 1, {.time = kSlotFade, .delay = lead + kSlotTime * k});
  }
  if (lead > 0) {
    banner->alpha = 0;
    fade(banner, 1, {.time = lead});
  }
  // The countdown waits for the slots: a first banner with three of them is ready at 500 + 900 =
  // 1400 and ends at 11400. The clock and the timer both start from this value, or the wipe
  // wouldn't be full when the timer fires.
  const double ready = lead + kSlotFade * slots;
  engine::transit(*clock.display(), {{std::string("progress"), 1}}, {.time = kBannerTime, .delay = ready});
  after(banner, ready + kBannerTime, [=] {
    // With more to come, the banner stays until its successor stops it, which leaves no gap. The
    // last one fades out first and calls afterwards.
    if (shown < total) return call(p["nextAction"]);
    fade(banner, 0, {.time = 500, .onComplete = [=] { call(p["nextAction"]); }});
  });
}

// What the functions read from `p` has to be named here, including what `showTitle` reads for
// `showBanner`.
const NamedAnimation banners[] = {
    {"state_change", {"parent", "value"}, showChange},
    {"season_exp_add", {"seasonId", "value"}, addSeasonExp},
    {"nav_map_notification",
     {"titleText", "titleIcon", "titleIconColor", "subtitleText", "subtitleColor", "itemList",
      "moreInfoAction", "notMoreAction", "nextAction", "shownNotification", "totalNotification"},
     showBanner}};

}  // namespace
}  // namespace vastel
