/*
 * Lays out flights of coins on timers: launch makes one coin and gives it all its transitions at
 * once with growing delays, and arrive counts it out of its group when it lands. dropCurrency
 * starts a flight from a CurrencyDrop, which playDrop fills from a record of parameters and payout
 * from a single beat. playCaps adds a climbing counter and a floating amount, timed in quarters of
 * a tier's time. The group remembers how many coins still fly, so that number must be set before
 * the first launch.
 */
#include "screens/animation/currency_drops.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "base/converter.h"
#include "base/random.h"
#include "rules/account/profile.h"
#include "services/storage/cache.h"
#include "ui/screen.h"

// Flights of money. They only show what has been granted already.
namespace vastel::effect {

namespace {

double drawWhole(double from, double to) {
  return static_cast<double>(chance::looks.draw(std::lround(std::ceil(from)), std::lround(std::ceil(to))));
}

void move(const Widget& coin, const std::vector<engine::Move>& moves, engine::TransitionOptions options) {
  engine::transit(*coin.display(), moves, std::move(options));
}

void resize(const Widget& coin, double scale, engine::TransitionOptions options) {
  move(coin, {{Property::xScale, scale}, {Property::yScale, scale}}, std::move(options));
}

// The last one takes the group with it.
void arrive(const Widget& coin) {
  // Fetched while the coin still belongs to the group, since the count lives there and not on the
  // coin.
  const Widget group = coin.parent();
  coin.remove();
  group.remember("flying", group("flying").whole() - 1);
  if (group("flying").whole() <= 0) group.remove();
}

// Plans a coin's whole life in advance. With the defaults and ten coins, coin 1 starts at 50 ms
// and coin 10 at 500; a coin spends 500 moving out, waits 500 plus a drawn extra, and flies home
// in 500.
void launch(const Widget& group, const CurrencyDrop& drop, int number) {
  const std::string variant = drop.notRandomImage ? "" : std::to_string(chance::looks.draw(3));
  const double radius = drawWhole(drop.spreadMin, drop.spreadMax),
               half = std::min(drop.sectorAngle, 360.0) / 2;
  // Direction 90 with a sector of 60 draws from 60 to 120 degrees, turned into radians for cos and
  // sin.
  const double angle = drawWhole(drop.direction - half, drop.direction + half) * std::numbers::pi / 180;
  const Widget coin = obj::create({.parent = group,
                                   .image = "image/shop/animation/" + drop.currencyId + variant + ".png",
                                   .width = drop.midSize,
                                   .x = drop.sourcePoint.x,
                                   .y = drop.sourcePoint.y,
                                   .rotation = drop.notRandomObjectRotation ? 0 : drawWhole(1, 180),
                                   .alpha = 0});
  // The scale at which the coin has midSize. The other sizes are fractions of it: startSize 0.005
  // against midSize 0.05 begins at a tenth. midSize must not be zero.
  const double full = coin->xScale;
  coin->xScale = coin->yScale = full * drop.startSize / drop.midSize;
  if (drop.stayTime > 0) pulse(coin, Property::rotation, coin->rotation + drawWhole(1, 25), 1000);

  const double start = drop.isBurst ? 0 : number * drop.massDelay / drop.objectQuantity;
  move(coin,
       {{Property::x, drop.sourcePoint.x + radius * std::cos(angle)},
        {Property::y, drop.sourcePoint.y + radius * std::sin(angle)}},
       {.time = drop.inTime, .delay = start});
  fade(coin, 1, {.time = drop.inTime / 2, .delay = start});
  resize(coin, full, {.time = drop.inTime, .delay = start, .easing = drop.inSizeTransition});

  const double extra = drop.isBurst || drop.stayTime <= 0 ? 0 : drawWhole(1, drop.stayTime);
  const double leave = start + drop.inTime + drop.stayTime + extra, time = drop.outTime;
  // x slows down towards the target while y, below, speeds up, so the coin flies a curve and not a
  // straight line.
  move(coin, {{Property::x, drop.destinationPoint.x}},
       {.time = time, .delay = leave, .easing = Easing::outQuad});
  resize(coin, full * drop.endSize / drop.midSize,
         {.time = time, .delay = leave, .easing = drop.outSizeTransition});
  if (drop.endRotation.isGiven())
    move(coin, {{Property::rotation, drop.endRotation.value()}}, {.time = time, .delay = leave});
  fade(coin, 0, {.time = time / 2, .delay = leave + time / 2});
  // The landing hangs on this move alone; a second one calling arrive would count the coin out
  // twice.
  move(coin, {{Property::y, drop.destinationPoint.y}},
       {.time = time, .delay = leave, .easing = Easing::inQuad, .onComplete = [coin] { arrive(coin); }});
}

engine::Point pointOf(const Value& point) {
  // A point may be a record with x and y or a list such as {10, 20}, counted from 1; the named
  // fields win.
  return {point["x"].number(point[1].number()), point["y"].number(point[2].number())};
}

// Easings come as the numbers of `Easing`.
void playDrop(const Parameters& p) {
  CurrencyDrop drop{.parent = Widget(p["parent"]),
                    .currencyId = std::string(p["currencyId"].text("caps")),
                    .sourcePoint = pointOf(p["sourcePoint"]),
                    .destinationPoint = pointOf(p["destinationPoint"]),
                    .inSizeTransition = static_cast<Easing>(p["inSizeTransition"].whole()),
                    .outSizeTransition = static_cast<Easing>(p["outSizeTransition"].whole()),
                    .isBurst = static_cast<bool>(p["isBurst"]),
                    .notRandomImage = static_cast<bool>(p["notRandomImage"]),
                    .notRandomObjectRotation = static_cast<bool>(p["notRandomObjectRotation"]),
                    .endRotation = p["endRotation"]};
  // Pointers into drop let the loop pass the value already there as the fallback, so an absent key
  // keeps the struct's default.
  const std::pair<Key, double*> numbers[] = {
      {"direction", &drop.direction}, {"sectorAngle", &drop.sectorAngle}, {"startSize", &drop.startSize},
      {"midSize", &drop.midSize},     {"endSize", &drop.endSize},         {"inTime", &drop.inTime},
      {"stayTime", &drop.stayTime},   {"outTime", &drop.outTime},         {"massDelay", &drop.massDelay}};
  for (const auto& [key, number] : numbers) *number = p[key].number(*number);
  drop.objectQuantity = p["objectQuantity"].whole(drop.objectQuantity);
  drop.spreadMin = p["spreadRadius"][1].number();
  // The second entry of a pair is tried first, then spreadRadius itself as a single number, then
  // the default.
  drop.spreadMax = p["spreadRadius"][2].number(p["spreadRadius"].number(drop.spreadMax));
  if (p["onComplete"]) drop.onComplete = [done = p["onComplete"]] { call(done); };
  dropCurrency(drop);
}

// --- Caps that have been bought ---

struct CapsTier {
  // Exclusive: an amount of exactly 150 falls into the next row and gets 20 coins.
  double below;
  int coins;
  double time;
};
// Rows must rise by their bound, as the first match is taken. The infinite last bound gives every
// finite amount a row, so the search result can be dereferenced.
constexpr CapsTier kCapsTiers[] = {{150, 10, 2000},  {600, 20, 2000},   {1500, 35, 2200},
                                   {3000, 50, 2500}, {10000, 70, 3000}, {HUGE_VAL, 100, 3500}};

void showGain(const Widget& scene, const Widget& counter, double amount, double beat) {
  const engine::Point at = obj::getObjXY(counter);
  const Widget text = obj::create({.parent = scene,
                                   .text = "+" + Value(amount).str(),
                                   .y = at.y - SH / 2 + 0.35 * counter.getHeight(),
                                   .right = at.x - SW / 2 + 0.3 * counter.getWidth(),
                                   .color = "exp",
                                   .alpha = 0,
                                   .fontSize = 0.045 * SHK});
  fade(text, 1, {.time = 150, .delay = 420 + beat});
  fade(text, 0, {.time = 150, .delay = 570 + 2 * beat});
}

// {itemInfo, shopObj, oldCapsValue}. The screen "shop" remembers its `categoryId` and, in `panelTable`, the
// card of each product with its "image"; its counter is the widget "caps_info".
void playCaps(const Parameters& p) {
  const Screen* shop = screens().screen("shop");
  const bool isShown = shop && shop->isOpen && (*shop)("categoryId") == Value("caps") && p["itemInfo"];
  const Widget product = isShown ? Widget((*shop)("panelTable")[p["shopObj"]["id"]])["image"] : Widget();
  const Widget counter = product ? (*shop)["caps_info"] : Widget();
  // Without an open caps category, a product picture and a counter there is nothing to fly
  // between, and the item goes to addItem instead.
  if (!counter) return main::animation->addItem(p["itemInfo"]);

  const double amount = p["itemInfo"][2].number(100);
  const CapsTier& tier =
      *std::ranges::find_if(kCapsTiers, [&](const CapsTier& row) { return amount < row.below; });
  const double beat = tier.time / 4;
  const Widget scene = centred();
  blocker(scene, "black", 0.01);
  animations().keep("caps_drop", scene, [] { main::cache->edit("shopCapsAnimation", {}); });
  main::cache->edit("shopCapsAnimation", true);
  showGain(scene, counter, amount, beat);
  // Twenty-five steps: with a beat of 500 the counter changes every 20 ms, from 640 to 1120.
  countUp(scene,
          {.from = p["oldCapsValue"].number(main::profile->getCaps()),
           .amount = amount,
           .step = amount / 25,
           .delay = 120 + beat,
           .time = beat},
          [counter](double caps) { counter.setText(converter::numToDigit(std::round(caps), " ")); });
  const auto place = [](const Widget& widget) {
    const engine::Point at = obj::getObjXY(widget);
    return engine::Point{at.x - SW / 2, at.y - SH / 2};
  };
  CurrencyDrop drop = payout(scene, place(product), place(counter), tier.coins, beat);
  drop.spreadMax = 0.2 * SHK;
  // The timer behind onComplete is not tied to the scene, which may be gone by then, hence the
  // test.
  drop.onComplete = [scene] {
    if (scene) main::animation->stop(Value::record({{"id", "caps_drop"}}));
  };
  dropCurrency(drop);
}

const NamedAnimation drops[] = {
    {"currency_drop",
     {"parent",         "currencyId",       "sourcePoint",       "destinationPoint",
      "objectQuantity", "isBurst",          "notRandomImage",    "notRandomObjectRotation",
      "endRotation",    "inSizeTransition", "outSizeTransition", "direction",
      "sectorAngle",    "spreadRadius",     "startSize",         "midSize",
      "endSize",        "inTime",           "stayTime",          "outTime",
      "massDelay",      "onComplete"},
     playDrop},
    {"caps_drop", {"itemInfo", "shopObj", "oldCapsValue"}, playCaps}};

}  // namespace

void dropCurrency(const CurrencyDrop& drop) {
  // With no coins there is no group, but onComplete is still called after the usual time.
  if (drop.objectQuantity > 0) {
    const Widget group = obj::create({.parent = drop.parent, .group = true});
    group.remember("flying", drop.objectQuantity);
    for (int number = 1; number <= drop.objectQuantity; ++number) launch(group, drop, number);
  }
  // Doubling stands for the spread of the starts and the extra wait: the defaults give (500 + 500)
  // * 2 + 500 = 2500, the latest landing of the last coin. This fits a massDelay no longer than
  // inTime.
  if (drop.onComplete)
    engine::after((drop.inTime + drop.stayTime) * (drop.isBurst ? 1 : 2) + drop.outTime, drop.onComplete);
}

// With massDelay, inTime and outTime all one beat and no stay, the last coin lands after three
// beats, which is also when dropCurrency calls onComplete.
CurrencyDrop payout(const Widget& parent, engine::Point from, engine::Point to, int coins, double beat) {
  return {.parent = parent,
          .sourcePoint = from,
          .destinationPoint = to,
          .objectQuantity = coins,
          .spreadMin = 0.1 * SHK,
          .spreadMax = 0.25 * SHK,
          .startSize = 0.02 * SHK,
          .midSize = 0.09 * SHK,
          .endSize = 0.05 * SHK,
          .inTime = beat,
          .stayTime = 0,
          .outTime = beat,
          .massDelay = beat,
          .endRotation = 0};
}

void countUp(const Widget& owner, const CountUp& count, std::function<void(double balance)> show) {
  // The small addition saves a step that division loses: 0.3 / 0.1 comes out just under 3. An
  // amount below one step still gets one.
  const int steps = std::max(static_cast<int>(count.amount / count.step + 1e-9), 1);
  const double period = std::ceil(count.time / steps);
  for (int done = 1; done <= steps; ++done) {
    // The last step lands on the exact sum: from 100 by 10 in steps of 4 shows 104, then 110.
    const double balance = count.from + (done == steps ? count.amount : done * count.step);
    after(owner, count.delay + done * period, [show, balance] { show(balance); });
  }
}

}  // namespace vastel::effect
