/*
 * Draws the short-lived effects that float over the game, from one-line refusals to a twist of the
 * whole screen. A typical function builds a group of widgets, starts transitions on it and lets
 * the last callback remove it. Tags, area names and the gain overlay are kept in animations()
 * under a name, so that a later call can find or stop the one that is running; corner notices
 * share a vector instead. Gain cards come from a queue in the cache, and the end of one card asks
 * for the next. The table at the end ties each name to its parameters and its function.
 */
#include <algorithm>

#include "base/converter.h"
#include "base/presentation.h"
#include "base/registry.h"
#include "base/text.h"
#include "engine/text_layout.h"
#include "engine/window.h"
#include "rules/items/amount.h"
#include "rules/items/itemlist.h"
#include "screens/animation/animation.h"
#include "services/storage/cache.h"
#include "ui/button.h"

// Short messages, and the cards of what was gained.
namespace vastel {

using namespace effect;

namespace {

// Gives the group passed as "parent", or the layer with the usual name when that parameter yields
// no group.
engine::Ref<engine::Group> parentOf(const Parameters& parameters, std::string_view usual) {
  if (auto* given = parameters["parent"].object<engine::Group>()) return given;
  return layer(usual);
}

// Why something was refused, rising from the middle of the screen until it has left it.
void warn(const Parameters& p) {
  if (!p["text"]) return;
  const Widget toast = obj::create({.parent = parentOf(p, "ui_top"),
                                    .group = true,
                                    .x = p["x"].number(SW / 2),
                                    .y = p["y"].number(SH / 2)});
  constexpr double kLetterWidth = 0.6;  // of its size
  const double size = p["fontSize"].number(SHK * 0.05);
  // White on paper cannot be read without it.
  const Widget shade = obj::create(
      {.parent = toast, .image = "image/location/title_bg.png", .alpha = 0.85, .blendMode = "multiply"});
  const Widget text = obj::create(
      {.parent = toast, .text = p["text"], .width = SW * 0.8, .color = "white", .fontSize = size});
  // A guess at the width of the text on one line: a length of 20 at size 40 gives 20 * 40 * 0.6 =
  // 480. The text widget is made SW * 0.8 wide, so the smaller of the two keeps the shade of a
  // short text from spanning the screen.
  const double line = engine::textLength(p["text"].text()) * size * kLetterWidth;
  shade->setSize(std::min(line, text.getWidth()) * 1.2 + SHK * 0.1, text.getHeight() + SHK * 0.06);
  const double time = p["time"].number(4500);
  // The movement and the fade last equally long, so the toast can be removed when the fade ends.
  // With inQuad the text stays readable at first: halfway through, only a quarter of its opacity
  // is gone.
  engine::transit(*toast.display(), {{Property::y, -toast.getHeight() / 2}}, {.time = time});
  fade(toast, 0, {.time = time, .easing = Easing::inQuad, .onComplete = [toast] { toast.remove(); }});
}

// Notices in the corner, the newest on top.
constexpr size_t kMostNotices = 6, kMostOverTale = 2;
// Oldest first, newest at the back, shared by all calls of notice(). A toast can vanish while it
// is still listed here, so the list has to be swept before it is counted.
std::vector<Widget> notices;

void notice(const Parameters& p) {
  if (!p["text"]) return;
  const double width = SHK * 0.65, height = SHK * 0.06;
  // Below the top bar, and below the words of a lesson; but over that bar, and no more than have room there,
  // while a tale's first lines are read.
  const bool isInTale = main::interface->isOpen("random_event");
  // An open tutorial decides the offset even during a tale, while the limit on the number of
  // notices below looks at the tale alone.
  const double top = SHK * (main::interface->isOpen("tutorial_display") ? 0.18 : isInTale ? 0 : 0.065);
  const Widget toast = obj::create(
      {.parent = layer("ui_top"), .group = true, .x = SW - width / 2 - NOTCH_WIDTH, .y = top + height / 2});
  // Serves both the tap and the end of the fade, whichever comes first. The other notices keep
  // their places until the next one lays out the stack again.
  const auto end = [toast] {
    std::erase(notices, toast);
    toast.remove();
  };
  // Dead entries would count against the limit, and the layout loop below would write to widgets
  // that are gone.
  std::erase_if(notices, [](const Widget& old) { return !old; });
  notices.push_back(toast);
  // The oldest go first. The toast just added stands at the back and is kept, since both limits
  // are above one.
  while (notices.size() > (isInTale ? kMostOverTale : kMostNotices)) {
    notices.front().remove();
    notices.erase(notices.begin());
  }
  // Counts from the back: with three notices the newest gets top + 0.5 heights, the next 1.5 and
  // the oldest 2.5.
  for (size_t i = 0; i < notices.size(); ++i)
    notices[i]->y = top + height * (static_cast<double>(notices.size() - i) - 0.5);

  const Widget ground =
      obj::create({.parent = toast, .width = width, .height = height, .color = "black", .alpha = 0.85});
  // Its right edge meets the left edge of the ground, and it runs from clear to the same black, so
  // the box has no hard edge on that side.
  obj::create({.parent = toast,
               .width = width * 0.1,
               .height = height,
               .right = -width / 2,
               .gradient = {Paint(0, 0, 0, 0), Paint(0, 0, 0, 0.85), engine::Direction::right}});
  // A gain starts at the left and may bring its own colour. Other notices stay beige, even if a
  // colour is passed.
  const bool isGain = static_cast<bool>(p["isAdd"]);
  const Widget text = obj::create({.parent = toast,
                                   .text = p["text"],
                                   .left = isGain ? Number(-width * 0.47) : Number(),
                                   .color = isGain && p["color"] ? Paint(p["color"]) : Paint("beige"),
                                   .fontSize = SHK * 0.0409,
                                   .widthMax = width * (isGain ? 0.94 : 0.98)});
  // Comes after the text because it is placed by the measured left edge of the text.
  if (p["icon"])
    obj::create(
        {.parent = toast, .image = p["icon"], .width = SHK * 0.05, .right = text.getLeft() - SHK * 0.01});
  ground->onTap = [end](const engine::TapEvent&) { return end(), true; };

  toast->alpha = 0;
  fade(toast, 1, {.time = 1000});
  // Both fades are started now. This one waits until 5000, long after the first has ended at 1000,
  // so an untouched notice is gone at 5500.
  fade(toast, 0, {.time = 500, .delay = 5000, .onComplete = end});
}

// A tag over a control.
void hover(const Parameters& p) {
  // While a tag is kept under this name a new request is dropped; it does not replace the tag on
  // the screen.
  if (!p["text"] || animations().running("text_hover")) return;
  const Widget tag = obj::create({.parent = parentOf(p, "top"), .group = true});
  // Only this inner group is moved and clamped. The outer one stays at the origin of its parent
  // and carries the catcher as well, so removing it takes away both.
  const Widget inner = obj::create({.parent = tag, .group = true, .anchorChildren = Choice::yes});
  const double height = SHK * 0.06;
  const Widget text = obj::create({.text = p["text"],
                                   .color = p["color"] ? Paint(p["color"]) : Paint("beige"),
                                   .fontSize = p["fontSize"].number(SHK * 0.033),
                                   .widthMax = p["maxWidth"].number(SWK * 0.2)});
  // The text is measured before its background exists: the middle piece gets its width and the two
  // caps sit at its ends. It joins the group after them, to lie over them.
  const double half = text.getWidth() / 2;
  obj::create(
      {.parent = inner, .width = 2 * half, .height = height, .color = "white", .texture = "hover_middle"});
  constexpr const char* cap = "image/interface/metal_corner/hover_corner.png";
  obj::create({.parent = inner, .image = cap, .height = height, .right = -half});
  obj::create({.parent = inner, .image = cap, .height = height, .left = half, .flipX = true});
  inner.as<engine::Group>()->insert(engine::Ref<engine::Display>(text.display()));

  // An axis with neither a coordinate nor an edge falls back to the middle of the screen. If just
  // an edge is given, the empty coordinate is passed on and the edge decides.
  const bool hasX = p["x"] || p["left"] || p["right"], hasY = p["y"] || p["top"] || p["bottom"];
  inner.position({hasX ? Number(p["x"]) : Number(SW / 2), hasY ? Number(p["y"]) : Number(SH / 2), p["left"],
                  p["right"], p["top"], p["bottom"]});
  // Over a control at the edge it stays on the screen.
  const double reach = std::min(inner.getWidth(), SW) / 2;
  inner->x = std::clamp<double>(inner->x, reach, SW - reach);
  animations().keep("text_hover", tag);
  if (!p["isPermanent"]) return fadeAndRemove(tag, p["hideTime"].number(500), p["showTime"].number(1000));
  // A permanent tag has no timer and stays until a touch ends on this nearly invisible sheet. The
  // sheet is centred on the origin of the tag, so it needs twice the size of the screen to reach
  // across it from a corner.
  const Widget catcher = obj::create({.parent = tag, .width = 2 * SW, .height = 2 * SH, .alpha = 0.01});
  catcher->onTouch = [tag](const engine::TouchEvent& touch) {
    if (touch.phase == engine::Phase::ended) tag.remove();
    return false;
  };
}

// The name of the place that the survivor enters. It leaves its room to a banner, and then stands below him.
void showAreaName(const Parameters& p) {
  if (!p["text"]) return;
  // The earlier sign has to go before the new one is kept, because signs are stopped by name and
  // not by widget.
  animations().stop("area_name");
  const Widget sign = centred("map_effect");
  sign->y = animations().running("nav_map_notification") ? belowSurvivor() : -SH * 0.3 + belowLesson();
  const Widget text = obj::create({.text = p["text"], .fontSize = SHK * 0.085, .widthMax = SW * 0.85});
  // Each band reaches from the middle to the end of the text and SW * 0.1 beyond: a text of 400 on
  // a screen of 1000 gives 300 to either side. Both are dark where they meet and clear at the
  // outer end, so they look like one.
  const double half = text.getWidth() / 2 + SW * 0.1;
  const Paint dark(0, 0, 0, 0.9), clear(0, 0, 0, 0);
  obj::create({.parent = sign,
               .width = half,
               .height = SHK * 0.1,
               .y = SHK * 0.005,
               .right = 0,
               .gradient = {clear, dark, engine::Direction::right}});
  obj::create({.parent = sign,
               .width = half,
               .height = SHK * 0.1,
               .y = SHK * 0.005,
               .left = 0,
               .gradient = {dark, clear, engine::Direction::right}});
  // Goes in after the bands, so that it lies over them.
  sign.as<engine::Group>()->insert(engine::Ref<engine::Display>(text.display()));

  sign->alpha = 0;
  sign->xScale = 0.85, sign->yScale = 0.85;
  animations().keep("area_name", sign);
  // The sign grows until 1000, rests until 2000 and has faded and shrunk by 3000, when the second
  // transition frees the name.
  engine::transit(*sign.display(), {{Property::alpha, 1}, {Property::xScale, 1}, {Property::yScale, 1}},
                  {.time = 1000});
  engine::transit(*sign.display(), {{Property::alpha, 0}, {Property::xScale, 0.9}, {Property::yScale, 0.9}},
                  {.time = 1000, .delay = 2000, .onComplete = [] { animations().stop("area_name"); }});
}

// --- What was gained, one card after another ---

void showNextGain();

// Both steps are needed: with the queue left full, the remaining gains would appear at the next
// request, and with the overlay left, the present card would stay on the screen.
void skipGains() {
  main::cache->edit("animItemList", {});
  animations().stop("item_explosion");
}

// Builds the darkened screen that stays beneath all cards of one run, and keeps it under the name
// by which showNextGain() finds it. A tap on the dark goes on to the next card.
Widget makeOverlay() {
  const Widget overlay = centred();
  const Widget dark = blocker(overlay, "black", 0);
  dark->blend = engine::Blend::multiply;
  fade(dark, 0.75, {.time = 200});
  // Made early because the tap handler captures it, but put into the overlay only after the corner
  // button, so that it lies over it. It stays hidden until the first tap.
  const Widget label = obj::create({.text = tr("skip"), .alpha = 0, .fontSize = SHK * 0.04});
  dark->onTap = [label](const engine::TapEvent&) {
    label->alpha = 1;
    showNextGain();
    return true;
  };
  // The bottom right corner drops the whole queue. It works from the start, even before the label
  // over it is shown.
  obj::create({.parent = overlay,
               .width = SW * 0.2,
               .height = SH * 0.14,
               .right = SW / 2,
               .bottom = SH / 2,
               .color = "black",
               .alpha = 0.1,
               .action = [](const Event&) { skipGains(); }});
  overlay.as<engine::Group>()->insert(engine::Ref<engine::Display>(label.display()));
  label.position({.y = SH * 0.43, .right = SW / 2 - SH * 0.07});
  animations().keep("item_explosion", overlay);
  return overlay;
}

// In an entry, 1 is the item and 2 the count; a text in the entry replaces the name of the item.
// The count is added only above one, and a discount of 90 puts "(-90%)" on a second line.
std::string gainName(const Value& entry, const Value& item) {
  std::string name = entry["text"] ? entry["text"].str() : std::string(item["name"].text());
  if (entry[2].number() > 1) name += getTimesText(entry[1], entry[2].number());
  if (item["discount"]) name += "\n(-" + item["discount"].str() + "%)";
  return name;
}

Widget makeCard(const Widget& overlay, const Value& entry) {
  const Value& item = itemOf(entry[1]);
  const Widget card = obj::create({.parent = overlay, .group = true});
  const Value image = entry["image"] ? entry["image"] : item["image"];
  // The distance from the centre of the card up to the title and down to the name. Without a
  // picture the two lines move closer together.
  const double side = SHK * 0.36, edge = SHK * (image ? 0.22 : 0.09);
  if (image) obj::create({.parent = card, .image = image, .width = side});
  // A second picture over the first. Its size and offsets are shares of the side, so an offset of
  // 0.25 moves it by a quarter of the picture.
  if (item["comboImage"])
    obj::create({.parent = card,
                 .image = item["comboImage"],
                 .width = side * item["comboImageSize"].number(0.75),
                 .x = side * item["comboImageX"].number(),
                 .y = side * item["comboImageY"].number(),
                 .color = item["comboImageColor"] ? Paint(item["comboImageColor"]) : Paint(),
                 .alpha = item["comboImageAlpha"].number(1)});
  obj::create({.parent = card,
               .text = entry["title"] ? entry["title"] : Value(tr("geted")),
               .bottom = -edge,
               .fontSize = SHK * 0.04});
  const Widget name =
      obj::create({.parent = card,
                   .text = gainName(entry, item),
                   .top = edge,
                   .color = item["discount"] == Value(90) ? Paint(0.75, 0.65, 0.05) : Paint("beige"),
                   .fontSize = SHK * 0.04});
  // Hangs from the measured bottom of the name, which may run to two lines because of a discount.
  if (checkTag(item, "coupon"))
    obj::create({.parent = card,
                 .text = tr("couponTitle"),
                 .top = name.getBottom(),
                 .color = {0, 0.9, 0},
                 .fontSize = SHK * 0.04});
  return card;
}

// Takes the first entry off the queue, shows its card and passes itself on as the callback of the
// card's end, so the run continues until the queue is empty. A tap calls it early in the same way.
void showNextGain() {
  Widget overlay = animations().running("item_explosion");
  const Value queue = main::cache->get("animItemList");
  // Guards the line below, which uses the table without a test, and is also the normal end of a
  // run.
  if (!queue.length()) return animations().stop("item_explosion");
  const Value entry = queue.tableOrNull()->removeAt(1);
  if (!overlay) overlay = makeOverlay();
  // After a tap the old card may still be in flight. It is removed here, before the new one takes
  // its place under "card".
  if (auto* old = overlay("card").object<engine::Display>()) old->remove();

  const Widget card = makeCard(overlay, entry);
  overlay.remember("card", Value::object(engine::Ref<engine::Shared>(card.display())));
  card->alpha = 0;
  card->xScale = 0.1, card->yScale = 0.1;
  engine::transit(*card.display(), {{Property::alpha, 1}, {Property::xScale, 1}, {Property::yScale, 1}},
                  {.time = 300, .easing = Easing::outQuad});
  // Starts at 1800, when the card has long reached full size, and calls for the next one at 2100.
  engine::transit(*card.display(), {{Property::alpha, 0}, {Property::xScale, 2}, {Property::yScale, 2}},
                  {.time = 300, .delay = 1800, .easing = Easing::inQuad, .onComplete = showNextGain});
}

// --- Small things ---

// A mask of the night changes its strength.
void changeLight(const Parameters& p) {
  // The mark "isLight" stays on the image while a fade runs, and new requests are ignored until
  // the fade clears it. A step of 0.02 or less, such as 0.50 to 0.51, is set at once and needs no
  // mark.
  const Widget image(p["image"].object<engine::Display>());
  if (!image || image("isLight")) return;
  const double alpha = p["alpha"].number();
  if (std::abs(image->alpha - alpha) <= 0.02) {
    image->alpha = alpha;
    return;
  }
  image.remember("isLight", true);
  fade(image, alpha,
       {.time = p["time"].number(1000), .onComplete = [image] { image.remember("isLight", {}); }});
}

// The frozen screen twists and washes out.
void twistScreen(const Parameters& p) {
  // All that follows happens to a picture of the screen, stretched to full size on the stage,
  // while the real widgets beneath stay as they are.
  const Widget shot(engine::stage().insert(engine::make<engine::Image>(engine::captureScreen())));
  shot->x = SW / 2, shot->y = SH / 2;
  shot.scaling(SW, SH);
  shot->onTap = [](const engine::TapEvent&) { return true; };
  shot->onTouch = [](const engine::TouchEvent&) { return true; };
  std::string filter(p["effect"].text("swirl"));
  // The prefix may be left out by the caller: "swirl" becomes "filter.swirl", and a name that
  // already has it is kept.
  if (!filter.starts_with("filter.")) filter = "filter." + filter;
  if (engine::Effect* twist = shot->paint()->setEffect(filter))
    twist->set("intensity", p["intensityFrom"].number());
  const auto twistTo = [shot](double intensity, engine::TransitionOptions options) {
    engine::transit(*shot.display(), {{std::string("intensity"), intensity}}, std::move(options));
  };
  const double lead = p["effectDelay"].number(1000), time = p["effectTime"].number(10000);
  // First a short lead to a slight twist, then the long main part. By default that is 1000 and
  // 10000, and another 1000 for the wash to clear, so 12000 in all.
  twistTo(p["intensityToSmall"].number(0.1),
          {.time = lead, .easing = Easing::outExpo, .onComplete = [=] {
             // Whatever was put on the stage during the lead would otherwise lie over the picture.
             // The wash is made after this and so comes out on top.
             shot->toFront();
             const double scale = p["scaleTo"].number(2);
             twistTo(p["intensityTo"].number(1), {.time = time, .easing = Easing::inExpo});
             engine::transit(
                 *shot.display(),
                 {{Property::xScale, shot->xScale * scale}, {Property::yScale, shot->yScale * scale}},
                 {.time = time, .easing = Easing::inExpo});
             const Widget wash =
                 obj::create({.parent = &engine::stage(),
                              .width = SW,
                              .height = SH,
                              .x = SW / 2,
                              .y = SH / 2,
                              .color = p["shadowColor"] ? Paint(p["shadowColor"]) : Paint("white"),
                              .alpha = 0,
                              .blendMode = p["shadowBlendMode"] ? p["shadowBlendMode"] : Value("add")});
             // Shares its time and easing with the twist and the growth, so all three end
             // together. The picture is taken away when the wash is at its strongest, and the live
             // screen then appears as the wash fades.
             fade(wash, 1, {.time = time, .easing = Easing::inExpo, .onComplete = [=] {
                              shot.remove();
                              fade(wash, 0, {.time = lead, .easing = Easing::inExpo, .onComplete = [wash] {
                                               wash.remove();
                                             }});
                            }});
           }});
}

// A number that counts up, and what came on top.
void countUp(const Parameters& p) {
  constexpr double kTime = 1000;
  const Widget parent(p["parent"].object<engine::Display>());
  if (!parent) return;
  const double all = p["valueAll"].number(), from = p["value"].number();
  const std::string prefix(p["prefix"].text());
  const Widget number = parent["expValue"], bonus = parent["expBonus"];
  // Writes the exact total, since the last counted frame may have stopped short of it. The bonus
  // is placed afterwards because it stands at the right edge of the final text.
  const auto finish = [=] {
    number.setText(prefix + Value(all).str());
    if (!p["bonus"] || !bonus) return;
    bonus.setText(converter::numberToPercent(p["bonus"].number()));
    bonus.position({.left = number.getRight(), .top = number.getTop()});
    bonus->alpha = 0;
    fade(bonus, 1, {.time = 400});
  };
  after(parent, p["delay"].number(), [=] {
    // The callback must cancel the very timer that runs it, yet the handle exists only once
    // everyFrame() has returned. The shared pointer gives the callback a place where it will find
    // it.
    auto timer = std::make_shared<engine::Timer>();
    *timer = parent->own(engine::everyFrame([=, start = engine::now()] {
      // From 100 to 150, halfway through, the share is 0.5 and the text shows 125. If the total is
      // not above the start, nothing is counted and the first frame finishes.
      const double share = (engine::now() - start) / kTime;
      if (share < 1 && from < all)
        return number.setText(prefix + Value(std::floor(from + (all - from) * share)).str());
      finish();
      timer->cancel();
    }));
  });
}

// The medic has healed everything: signs fly to the four bars.
void flourish(const Parameters&) {
  constexpr double kGlowTime = 1000;  // the signs wait for it
  const Widget group = centred("ui_top");
  const Widget glow = blocker(group, {0.25, 1, 0.1}, 0);
  glow->blend = engine::Blend::add;
  fade(glow, 0.25, {.time = kGlowTime});
  fadeAndRemove(glow, 1000, 1500);
  int number = 0;
  for (Key id : {Key("state_hp"), Key("state_food"), Key("state_water"), Key("state_energy")}) {
    const Widget bar = main::button->getObj(id);
    // A bar that is missing is passed over before the number goes up, so it leaves no gap in the
    // timing of the others.
    if (!bar) continue;
    const engine::Point aim = obj::getObjXY(bar);
    const Widget plus = obj::create({.parent = layer("ui_top"),
                                     .image = "icon_plus2",
                                     .width = SHK * 0.1,
                                     .x = aim.x,
                                     .bottom = SH,
                                     .alpha = 0,
                                     .blendMode = "add"});
    // The scale that gives the wanted width need not be 1, so the later sizes are all multiples of
    // it: half at the start, 1.2 times at the end.
    const double full = plus->xScale;
    plus->xScale = full / 2, plus->yScale = full / 2;
    // The signs leave 250 apart: the first at 1250 and the fourth at 2000, arriving at 3000. They
    // hang on the layer and not on the group, so each removes itself.
    engine::transit(
        *plus.display(),
        {{Property::y, aim.y}, {Property::alpha, 1}, {Property::xScale, full}, {Property::yScale, full}},
        {.time = 1000,
         .delay = kGlowTime + ++number * 250,
         .easing = Easing::outQuad,
         .onComplete = [plus, full] {
           engine::transit(*plus.display(), {{Property::xScale, full * 1.2}, {Property::yScale, full * 1.2}},
                           {.time = 500});
           fadeAndRemove(plus, 500);
         }});
  }
  after(group, 4000, [group] { group.remove(); });
}

// Each row gives the name, the parameters its function reads and the function. "item_explosion"
// takes none, because its input is the queue in the cache.
const NamedAnimation messages[] = {
    {"warning", {"text", "parent", "x", "y", "fontSize", "time"}, warn},
    {"item_warning", {"text", "icon", "color", "isAdd"}, notice},
    {"text_hover",
     {"text", "parent", "x", "y", "left", "right", "top", "bottom", "maxWidth", "fontSize", "color",
      "showTime", "hideTime", "isPermanent"},
     hover},
    {"area_name", {"text"}, showAreaName},
    {"item_explosion", {}, [](const Parameters&) { showNextGain(); }},
    {"light", {"image", "alpha", "time"}, changeLight},
    {"effect_screen",
     {"effect", "effectDelay", "effectTime", "intensityFrom", "intensityToSmall", "intensityTo", "scaleTo",
      "shadowColor", "shadowBlendMode"},
     twistScreen},
    {"battle_exp_bonus", {"parent", "value", "valueAll", "prefix", "bonus", "delay"}, countUp},
    {"super_medicine", {}, flourish},
};

}  // namespace
}  // namespace vastel
