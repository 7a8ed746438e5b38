/*
 * Plays out a spin that is already settled, from the first push of the wheel to the purse that has
 * counted up. startAnimation lays a blocking sheet over the screen and sets the wheel turning; the
 * end of that turn calls award, which runs the light, the coins and the amount side by side and at
 * last removes the sheet. Within the award the order of the steps rests on delays worked out from
 * one length, `beat`, so a change to one delay has to be checked against the others.
 */
#include "screens/bases/wheel_show.h"

#include <algorithm>
#include <cmath>

#include "base/random.h"
#include "screens/animation/currency_drops.h"
#include "screens/animation/fireworks.h"
#include "services/sound/sound.h"
#include "ui/catalogue.h"

namespace vastel::wheel_show {

using namespace effect;

namespace {

constexpr Key kGirls[] = {"idle", "spin", "win", "big_win"};
constexpr int kBigWin = 10, kJackpot = 50;
constexpr double kSector = 45;                    // degrees
constexpr double kPush = 150, kClickSample = 60;  // milliseconds
constexpr double kBurstPause = 1200, kBursts = 5;

const Value& config(Key key) { return main::baseNpc->config.get(key); }
// Negative angles are lifted into the turn as well, and 360 itself becomes 0: for -90 the floor is
// -1, which gives 270.
double withinTurn(double degrees) { return degrees - 360 * std::floor(degrees / 360); }
void play(const Value& soundId) { main::sound->run(Value::record({{"id", soundId}})); }

// --- The hostess ---

void blur(const Widget& picture, bool isComing) {
  const auto clear = [picture] { picture.setFilter({}); };
  picture.setFilter("filter.blurVertical", Value::record({{"blurSize", 0}, {"sigma", isComing ? 10 : 1}}));
  engine::Display& display = *picture.display();
  if (!isComing) {
    engine::transit(display, {{"blurSize", 20}, {"sigma", 10}}, {.time = 300, .onComplete = clear});
    return;
  }
  engine::transit(display, {{"blurSize", 20}}, {.time = 150});
  engine::transit(display, {{"blurSize", 0}, {"sigma", 1}}, {.time = 150, .delay = 150, .onComplete = clear});
}

void say(const Widget& bubble, const std::string& phrase) {
  const Widget text = bubble["talkText"];
  // The words change only when the old ones have faded out, so the swap is not seen.
  fade(text, 0, {.time = 150, .onComplete = [text, phrase] {
                   text.setText(phrase);
                   fade(text, 1, {.time = 150});
                 }});
  // The first position is kept and restored before each pulse. A phrase that came during the last
  // pulse would otherwise start from a shifted place, and the bubble would creep upwards.
  if (!bubble("restY")) bubble.remember("restY", bubble->y());
  bubble->y = bubble("restY").number(), bubble->yScale = 1;
  pulse(bubble, Property::yScale, 0.9, 300, 1);
  pulse(bubble, Property::y, bubble->y - 0.01 * SHK, 300, 1);
}

// The bubble is gone after 0.7 of a short spin, and after 800 ms at the latest: for 1000 ms it
// waits 200 and fades for 500. The words inside are hidden too, so that the next phrase fades in
// from nothing.
void hush(const Widget& bubble, double duration) {
  fade(bubble, 0,
       {.time = std::min(500.0, 0.5 * duration),
        .delay = std::min(300.0, 0.2 * duration),
        .onComplete = [bubble] {
          bubble["talkText"]->alpha = 0;
          bubble->yScale = 1;
        }});
}

// --- The award ---

void firework(const Widget& parent, double x, double y, double delay) {
  for (int burst = 0; burst < kBursts; ++burst)
    after(parent, delay + burst * kBurstPause, [=] {
      const engine::Ref<engine::Sprite> sprite = main::imageSheet->newSprite("firework1");
      if (!sprite) return;
      parent.as<engine::Group>()->insert(sprite);
      // The handler takes the bare pointer, since a sprite whose own handler held a Ref to it
      // could keep itself alive.
      sprite->onEvent = [own = sprite.get()](const engine::SpriteEvent& event) {
        fireworkListener(own, event);
      };
      Widget(sprite).scaling(0.3 * SHK);
      Widget(sprite).position({.x = x, .y = y});
      sprite->play();
    });
}

void salute(const Screen& screen) {
  const Widget wheel = screen["wheelBg"];
  for (const double side : {-1, 1}) {
    firework(screen.group, wheel->x + side * 0.3 * SHK, wheel->y - 0.12 * SHK, 0);
    firework(screen.group, wheel->x + side * 0.16 * SHK, wheel->y - 0.26 * SHK, 540);
  }
  // The sounds come at 1200 to 6000 ms, each one pause after an outer burst, which start at 0 to
  // 4800.
  for (int burst = 1; burst <= kBursts; ++burst) after(wheel, burst * kBurstPause, [] { play("firework"); });
}

void shine(const Screen& screen, double time) {
  const Widget hub = screen["litHub"];
  hub->isVisible = true;
  after(hub, time, [hub] { hub->isVisible = false; });
  for (const auto& [id, angle] : {std::pair<Key, double>{"rayLeft", -90}, {"rayRight", 90}}) {
    const Widget ray = screen[id];
    // The resting scale is read before it is changed and put back at the end; otherwise each award
    // would start from the size the last one left.
    const double scale = ray->xScale;
    ray->isVisible = true, ray->alpha = 0, ray->rotation = 0;
    ray->xScale = ray->yScale = 0.75 * scale;
    engine::transit(*ray.display(), {{Property::rotation, angle}}, {.time = time});
    engine::transit(
        *ray.display(),
        {{Property::xScale, 1.25 * scale}, {Property::yScale, 1.25 * scale}, {Property::alpha, 1}},
        {.time = time, .easing = Easing::thereAndBack, .onComplete = [ray, scale] {
           ray->isVisible = false;
           ray->xScale = ray->yScale = scale;
         }});
  }
}

// The amount appears under the purse, which glows for that time.
void showWin(const Screen& screen, double amount, double delay, double time) {
  const Widget text = screen["rewardResultText"], light = screen["purseLight"];
  text.setText("+" + Value(amount).str());
  fade(text, 1, {.time = 150, .delay = delay});
  fade(text, 0, {.time = 150, .delay = delay + 150 + time});
  // Three pulses of a third of `time` each fill the span until the light fades: about 417 ms
  // apiece for 1250.
  fade(light, 1,
       {.time = 100, .delay = delay, .onComplete = [=] { pulse(light, Property::alpha, 0.5, time / 3, 3); }});
  after(light, delay + 100 + time, [light] {
    play("wheel_cash");
    fade(light, 0, {.time = 150});
  });
}

void payOut(const Screen& screen, const Spin& spin, int stake, double beat) {
  const Widget wheel = screen["wheelBg"], purse = screen["purse"];
  const int coins = config("wheelAnimation")[spin.mult]["currencyObjCount"].whole(20);
  CurrencyDrop drop = payout(screen.group, {wheel->x, wheel->y}, {purse->x, purse->y}, coins, beat);
  drop.currencyId = spin.currencyId.text();
  after(wheel, 120, [drop] { dropCurrency(drop); });
  after(wheel, 120 + beat, [money = drop.currencyId] { play("reward_" + money); });
  // The count starts one beat after the coins set out. Its step grows with the win: multiplier 2
  // on a stake of 3 counts by 60 for black rubles and by 120 for another currency.
  countUp(purse,
          {.from = screen("playerCurrencyValue").number(),
           .amount = spin.reward,
           .step = spin.mult * stake * (spin.currencyId == Key("black_ruble") ? 10.0 : 20.0),
           .delay = 120 + beat,
           .time = beat + 1000},
          [purse](double balance) { purse.setText(balance); });
  showWin(screen, spin.reward, 420 + beat, beat + 1000);
}

// Calls that are planned on the screen's widgets go with them, so the screen is there whenever one comes.
void award(const Screen& screen, const Spin& spin, int stake) {
  // With an awardTime of 1000 the beat is 250: the coins start at 120 ms, the purse counts from
  // 370 to 1620, and the screen is released at 1750.
  const double beat = config("wheelAnimation")[spin.mult]["awardTime"].number(1000) / 4;
  screen["wheelBg"]->rotation = withinTurn(screen["wheelBg"]->rotation);
  // hush has faded the bubble out, so it must be shown again or the winning phrase would be spoken
  // unseen.
  screen["talkGroup"]->alpha = 1;
  setGirlState(screen, "win", spin.mult);
  play("wheel_stop");
  if (spin.mult == kJackpot) salute(screen);
  shine(screen, beat + 1000);
  payOut(screen, spin, stake, beat);
  after(screen.group, 3 * beat + 1000, [&screen] {
    screen.find("blockScreen").remove();
    screen["spin"]->isVisible = true;
    main::interface->update(screen.definition.id);
    setGirlState(screen, "idle");
  });
}

// --- The turn ---

// The pointer clicks on each peg that it is found to have passed.
void listenForPegs(const Widget& wheel, double duration) {
  wheel.remember("sector", 0);
  for (double time = kClickSample; time < duration + kClickSample; time += kClickSample)
    after(wheel, time, [wheel] {
      // Rounded first, then cut to a whole sector: 134.6 counts as 135 and gives 3, while 134.4
      // still gives 2. Further turns are not taken off, as only a change matters. Several pegs
      // passed within one sample make a single click.
      const int sector = static_cast<int>(std::round(wheel->rotation) / kSector),
                clicks = wheel("clicks").whole();
      if (sector == wheel("sector").whole()) return;
      wheel.remember("sector", sector);
      wheel.remember("clicks", clicks + 1);
      play("wheel_click" + std::to_string(clicks % 3 + 1));
    });
}

}  // namespace

double getRestingAngle(int mult, int offset) {
  // Offsets 1 to 36 shift the angle by -17 to +18 degrees, less than half a sector of 45 either
  // way. A reward angle of 90 with offset 18 rests at 270.
  return withinTurn(360 - config("wheelRewardAngle")[mult].number() + offset - 18);
}

// It swings back first. The first two curves overshoot and return, the others creep up to the end.
double getTurned(int curve, double share) {
  // The push takes a fifth of the time, reaches -0.05 at share 0.1 and is back at 0 by 0.2. Each
  // curve then starts from 0 and ends at exactly 1, so a changed factor must keep both ends or the
  // wheel jumps. Curve 1 ends at -0.18 + 0.5 + 0.68.
  if (share <= 0.2) return 5 * std::pow(share - 0.1, 2) - 0.05;
  const double on = share - 0.2;
  if (curve == 1) return -2 * std::pow(share - 0.7, 2) + 0.5 + 0.85 * on;
  if (curve == 2) return -2.5 * std::pow(share - 0.7, 2) + 0.625 + 0.75 * on;
  if (curve == 3) return 1 - std::pow(share - 1.2, 4) + 0.002 * on;
  return 1 + std::pow(share - 1.2, 5) + 0.0004 * on;
}

void setGirlState(const Screen& screen, Key state, int mult, bool notAnimation) {
  const bool isWin = state == Key("win");
  // Only the picture and its sound are shared by the big wins; the phrase keeps the multiplier.
  // For 50 that is "big_win" with the phrase "win50".
  const Key shown = isWin && mult >= kBigWin ? Key("big_win") : state;
  play("wheel_girl_" + shown.text());
  for (const Key id : kGirls) {
    const Widget picture = screen["girl"][id];
    fade(picture, id == shown ? 1 : 0,
         {.time = 300, .easing = id == shown ? Easing::outSine : Easing::inSine});
    if (!notAnimation) blur(picture, id == shown);
  }
  const Value key = isWin ? Value("win" + std::to_string(mult)) : Value(state);
  say(screen["talkGroup"], main::wheelOfFortune->getWheelGirlPhrase(key));
}

void startAnimation(const Screen& screen, const Spin& spin, int stake) {
  const Widget wheel = screen["wheelBg"];
  obj::create({.id = "blockScreen",
               .parent = screen.group,
               .width = 2 * SW,
               .height = 2 * SH,
               .color = "black",
               .alpha = 0.01,
               .block = true});
  wheel->rotation = withinTurn(wheel->rotation);
  // The wheel starts below 360 and ends at 720 or more, so it makes more than one full turn
  // whatever it rested on.
  const double end = getRestingAngle(spin.mult, static_cast<int>(chance::looks.draw(36))) + 720;
  const double duration = (end - wheel->rotation) / config("wheelSpeed").number() * 1500;
  screen["spin"]->isVisible = false;
  setGirlState(screen, "spin");
  // This must follow setGirlState, whose phrase needs 300 ms to appear; from a duration of 1500 ms
  // on, the bubble waits just that long before it fades.
  hush(screen["talkGroup"], duration);
  play("wheel_start");
  listenForPegs(wheel, duration);
  const int curve = static_cast<int>(chance::looks.draw(4));
  engine::transit(*wheel.display(), {{Property::rotation, end}},
                  {.time = duration,
                   .delay = kPush,
                   .curve = [curve](double share) { return getTurned(curve, share); },
                   .onComplete = [&screen, spin, stake] { award(screen, spin, stake); }});
}

}  // namespace vastel::wheel_show
