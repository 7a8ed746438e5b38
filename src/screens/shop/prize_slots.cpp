/*
 * Plays the named animation "lootbox_open" over the open box screen. playSlots hides the box's
 * controls, builds a scene with the slots, a hint and a layer for taps, and then reveal plans
 * every flash and every prize ahead on timers. These hang on one group, so finish can drop the
 * rest by removing it and settle all slots at once, whether the time has run out or the player has
 * tapped. Ending the show brings the controls back.
 */
#include "base/converter.h"
#include "base/text.h"
#include "rules/items/amount.h"
#include "rules/shop/shop.h"
#include "screens/animation/animation.h"
#include "screens/shop/looks.h"
#include "ui/screen.h"

// The opening of a box of the shop: what each of three slots might have held flashes by, until its prize
// stays. The prizes are the survivor's already. One tap cuts it short, the next one ends it.
namespace vastel {

using namespace effect;
using shop_looks::kPrizeRows, shop_looks::kPrizeShow;

namespace {

// Milliseconds between two candidates, and for one to come and go. A flash lasts three steps, so
// neighbouring candidates overlap.
constexpr double kFlash = 120, kFade = 360;

double slotWidth() { return 0.2 * SWK; }

void showTable(bool isShown) {
  // Also runs when the show ends, by which time the box's screen may be gone; then there is
  // nothing to change.
  if (const Screen* box = screens().screen("shop_lootbox"))
    for (const Key part : {"infoGroup", "buttonClose", "shop_lootbox_open"})
      (*box)[part]->isVisible = isShown;
}

void createSlot(const Widget& scene, int number) {
  const double side = slotWidth();
  // Slots 1, 2 and 3 stand at -1.1, 0 and 1.1 widths. slotOf finds them again by this id.
  const Widget slot = obj::create({.id = "slot" + std::to_string(number),
                                   .parent = scene,
                                   .group = true,
                                   .x = (number - 2) * 1.1 * side});
  obj::create({.id = "gradient",
               .parent = slot,
               .image = "shop_gradient",
               .width = side,
               .height = side,
               .color = shop_looks::prizeColour(number)});
  // x and y name the side on which an edge lies. Multiplying by 90 turns the left and right edges
  // upright and leaves the top and bottom ones level.
  for (const auto& [x, y] : {std::pair{0, -1}, {0, 1}, {-1, 0}, {1, 0}}) {
    WidgetDescriptor edge = shop_looks::dottedLine(side, x * side / 2, y * side / 2, 90 * x);
    edge.parent = slot, edge.alpha = 0.6;
    obj::create(edge);
  }
}

Widget slotOf(const Widget& scene, int number) { return scene["slot" + std::to_string(number)]; }

// A face starts invisible, and the caller fades it in. x matters only for faces that are not
// children of a slot and so don't share its place.
Widget createFace(const Widget& parent, const Value& itemId, double x = 0, const Value& blendMode = {}) {
  return obj::create({.parent = parent,
                      .image = itemOf(itemId)["image"],
                      .width = 0.8 * slotWidth(),
                      .x = x,
                      .alpha = 0,
                      .blendMode = blendMode});
}

void flash(const Widget& face, double time) {
  fade(face, 1, {.time = time, .easing = Easing::thereAndBack, .onComplete = [face] { face.remove(); }});
}

// What a slot ends with: its prize, or nothing.
void settle(const Widget& slot, const Value& prize) {
  // Both the slot's own timer and finish come here, so a slot that has its prize must not get a
  // second one.
  if (slot("isSettled")) return;
  slot.remember("isSettled", true);
  if (!prize) return fade(slot["gradient"], 0, {.time = kFade});
  fade(createFace(slot, prize["id"]), 1, {.time = kFade});
  // A second copy flashes over the lasting face in "add" mode and removes itself, which makes the
  // prize light up as it arrives.
  flash(createFace(slot, prize["id"], 0, "add"), 2 * kFade);
  const double side = slotWidth();
  fade(obj::create({.parent = slot,
                    .text = itemOf(prize["id"])["name"],
                    .width = side,
                    .top = 0.54 * side,
                    .color = "black",
                    .alpha = 0,
                    .fontSize = 0.034 * SHK,
                    .heightMax = 0.1 * SHK}),
       1, {.time = kFade});
  if (prize["quantity"].number() > 1)
    fade(obj::create({.parent = slot,
                      .text = getAmountText(Key(prize["id"]), prize["quantity"].number()),
                      .right = 0.46 * side,
                      .bottom = 0.48 * side,
                      .color = "beige",
                      .alpha = 0,
                      .font = "russo_one",
                      .fontSize = 0.06 * SHK}),
         1, {.time = kFade});
}

// All that is still to come hangs on the group "reveal", and goes with it.
void finish(const Widget& scene) {
  // Removing the group first stops the pending timers and takes away faces in mid-flash. Its
  // absence also tells tapScene that the next tap ends the show.
  scene.find("reveal").remove();
  for (int number = 1; number <= kPrizeRows; ++number) settle(slotOf(scene, number), scene("prizes")[number]);
  scene["hint"].setText(tr("tap_to_continue"));
  scene["hint"]->alpha = 1;
}

void tapScene(const Event& event) {
  // The tap layer is a direct child of the scene, which is why its parent is the scene.
  const Widget scene = event.widget.parent();
  if (scene["reveal"]) return finish(scene);
  main::animation->stop(Value::record({{"id", kPrizeShow}}));
}

void reveal(const Widget& scene, const Value& groups, const Value& prizes) {
  const Widget pending = obj::create({.id = "reveal", .parent = scene, .group = true});
  double last = 0;
  for (int number = 1; number <= kPrizeRows; ++number) {
    const Widget slot = slotOf(scene, number);
    const Value prize = prizes[number];
    const int count = groups[prize ? number : number - 1].length();
    // A slot's turn grows with its number. With five candidates in each group a turn is 5 * 120 +
    // 360 = 960, so slot 2 flashes from 1080 to 1560 and settles at 1680, while slot 1 has settled
    // at 720. A slot without a prize borrows the count of the group before it, so as to fade after
    // that one; for slot 1 the factor is 0 whatever the count.
    double time = (count * kFlash + kFade) * (number - 1);
    if (prize) {
      for (const Value& candidate : groups[number].items())
        after(pending, time += kFlash, [pending, id = candidate[1], x = +slot->x] {
          flash(createFace(pending, id, x, "add"), kFade);
        });
      // The latest time at which a prize settles. Without a single prize it stays 0 and the show
      // finishes at once.
      last = std::max(last, time += kFlash);
    }
    after(pending, time, [slot, prize] { settle(slot, prize); });
  }
  // Slots without a prize whose turn would come later than this are settled by finish.
  after(pending, last, [scene] { finish(scene); });
}

// {lootbox_id, prize_list}
void playSlots(const Parameters& p) {
  if (!main::interface->isOpen("shop_lootbox") || !p["lootbox_id"] || !p["prize_list"]) return;
  // An earlier show has to end before the controls are hidden, since its closing callback makes
  // them visible again.
  main::animation->stop(Value::record({{"id", kPrizeShow}}));
  showTable(false);
  const Widget scene = centred("ui_top");
  // finish reads the prizes from the scene, as a tap brings it nothing but the event.
  scene.remember("prizes", p["prize_list"]);
  animations().keep(kPrizeShow, scene, [] { showTable(true); });
  for (int number = 1; number <= kPrizeRows; ++number) createSlot(scene, number);
  obj::create({.id = "hint",
               .parent = scene,
               .text = tr("skip"),
               .y = 0.39 * SHK,
               .color = "black",
               .alpha = 0.6,
               .fontSize = 0.04 * SHK});
  // Covers the whole screen. It is fully transparent, so it has to be declared hit-testable to
  // receive taps.
  obj::create({.id = "lootbox_anim_tap",
               .parent = scene,
               .width = SW,
               .height = SH,
               .alpha = 0,
               .action = tapScene,
               .isHitTestable = true});
  reveal(scene, main::shop->lootbox.table[p["lootbox_id"]]["itemList"], p["prize_list"]);
}

const NamedAnimation slots("lootbox_open", {"lootbox_id", "prize_list"}, playSlots);

}  // namespace

}  // namespace vastel
