/*
 * Plays three scenes that start from the table at the end. The reel is a counted object driven by
 * a callback on each frame; it speeds along a list, slows down near its end and stops on the last
 * entry, which it then hands to addItem(). The advert and the scrolls are plain functions that lay
 * out their whole timetable at the start, with delays worked out from one basic time. The scrolls
 * show items and hand out nothing themselves. Each scene stays until it is tapped or closed,
 * except that the reel also ends by itself.
 */
#include <algorithm>

#include "base/random.h"
#include "base/registry.h"
#include "base/text.h"
#include "rules/items/amount.h"
#include "rules/items/itemlist.h"
#include "rules/survivor/game.h"
#include "screens/animation/animation.h"
#include "ui/screen.h"

// Prizes: the reel of the television set, the scrolls that uncover what they hold, and the test advert.
namespace vastel {

using namespace effect;

namespace {

// Gives an empty widget if the item has no second picture, so a caller must test the result. Size
// and offsets are shares of the side; opacity is left to the caller.
Widget comboImage(const Widget& parent, const Value& item, double side) {
  if (!item["comboImage"]) return {};
  return obj::create({.parent = parent,
                      .image = item["comboImage"],
                      .width = side * item["comboImageSize"].number(1),
                      .x = side * item["comboImageX"].number(),
                      .y = side * item["comboImageY"].number(),
                      .color = item["comboImageColor"] ? Paint(item["comboImageColor"]) : Paint()});
}

// --- The television set ---

// Icons run past the screen, slower and slower, until the last one, the prize, stands in its middle.
class Reel : public engine::Shared {
 public:
  // The last entry is the prize. The list must not be empty, because addIcon() divides by its
  // length; runReel() checks this.
  explicit Reel(Value items) : items_(std::move(items)) {}

  void start() {
    build();
    const Widget flash = blocker(scene_, "white");
    // Nobody else holds the reel once runReel() returns. The callbacks below each carry this
    // reference, and so keep it alive while the scene runs.
    const engine::Ref<Reel> kept(this);
    fadeAndRemove(flash, 1000);
    fade(noise_, 0.2, {.time = 2000, .delay = 2000});
    // Until then the speed is zero and only the noise moves. The reel starts as the flash has
    // gone, at a fiftieth of the screen's width per frame.
    after(scene_, 1000, [kept] { kept->speed_ = kept->width_ * 0.02; });
    scene_->xScale = 2.3, scene_->yScale = 2.3;
    engine::transit(*scene_.display(), {{Property::xScale, 1}, {Property::yScale, 1}},
                    {.time = 1500, .delay = 500, .onComplete = [kept] {
                       // A tap is answered only when the zoom has ended, at 2000. It skips the
                       // rest of the run and still gives the prize.
                       kept->dark_->onTap = [kept](const engine::TapEvent&) { return kept->finish(), true; };
                     }});
    scene_->own(engine::everyFrame([kept] { kept->step(); }));
  }

 private:
  // Strip, shades and icons are all raised by this share of SWK, so they must use the same value
  // to stay in line.
  static constexpr double kLift = 0.0035;

  // The order of creation matters: the icons' window comes after the strip, the shades after the
  // window, and the noise after them all, while the box is sent to the back.
  void build() {
    scene_ = centred();
    dark_ = blocker(scene_, "black", 0.75);
    inner_ = obj::create({.parent = scene_, .group = true, .x = -SWK * 0.05});
    const Widget screen = obj::create(
        {.parent = inner_, .image = "tv_screen", .width = SWK * 0.65, .color = Paint(0.3, 0.38, 0.36)});
    // The sizes that follow are shares of the measured picture, so it has to exist first. A height
    // of 400 gives icons of 100.
    width_ = screen.getWidth(), height_ = screen.getHeight(), icon_ = height_ * 0.25;
    strip_ = obj::create({.parent = inner_,
                          .width = width_,
                          .height = height_ * 0.336,
                          .y = -kLift * SWK,
                          .color = "white",
                          .blendMode = "multiply",
                          .texture = "tv_texture"});
    obj::create({.parent = inner_,
                 .text = tr("ad_tv_title1"),
                 .y = -height_ * 0.325,
                 .color = "white",
                 .fontSize = SHK * 0.06,
                 .widthMax = width_ / 2});
    name_ = obj::create({.parent = inner_,
                         .text = "",
                         .y = height_ * 0.31,
                         .color = "white",
                         .fontSize = SHK * 0.06,
                         .widthMax = width_ / 2});
    window_ = obj::create({.parent = inner_, .container = true, .width = width_, .height = height_});
    // Each shade is 0.38 of the width and centred at 0.31, so it covers 0.12 to 0.5 on its side.
    // The middle 0.24, where the prize stops, stays bright.
    for (int side : {-1, 1})
      obj::create({.parent = inner_,
                   .width = width_ * 0.38,
                   .height = height_ * 0.336,
                   .x = side * width_ * 0.31,
                   .y = -kLift * SWK,
                   .color = "black",
                   .alpha = 0.5});
    noise_ = obj::create({.parent = inner_,
                          .width = width_,
                          .height = height_,
                          .color = "white",
                          .texture = "tv_white_noise",
                          .simpleTexture = true});
    const Widget box = obj::create({.parent = inner_, .image = "tv_box", .width = width_ * 1.416});
    box->toBack();
    caption_ = obj::create({.parent = inner_,
                            .text = tr("ad_tv_title2"),
                            .x = -SWK * 0.05,
                            .y = box.getBottom() - SHK * 0.055,
                            .isVisible = Choice::no,
                            .fontSize = SHK * 0.04,
                            .widthMax = width_});
  }

  // Runs on every frame of the scene. The noise flickers even while the reel stands still; the
  // strip and the icons move only at a speed other than zero.
  void step() {
    engine::Fill& noise = *noise_->paint();
    noise.x = chance::looks.share(), noise.y = chance::looks.share();
    if (speed_ == 0) return;
    engine::Fill& strip = *strip_->paint();
    // Turns the step of the icons into an offset of the fill, so that the strip runs along with
    // them.
    strip.x = strip.x + speed_ / (strip.scaleX * width_);
    if (isFree_) addIcon();
    // Works on a copy, because move() may erase an icon from the list.
    for (const Widget& icon : std::vector(icons_)) move(icon);
    // An icon enters one icon beyond the right edge, and the next may follow when it is a quarter
    // of an icon inside. The gap between two centres is thus at least 1.25 icons.
    isFree_ = !icons_.empty() && icons_.back()->x < width_ / 2 - icon_ * 0.25;
  }

  void addIcon() {
    const int count = items_.length();
    // Runs from 1 to the count and then starts again, so more icons can follow behind the prize
    // while it travels to the middle.
    next_ = next_ % count + 1;
    // With 12 entries, numbers 8 to 11 each take 8% off, which leaves about 72% of the speed when
    // the prize enters. The lower bound keeps a long list from slowing to a standstill.
    if (next_ > count - 1 - count / 3 && next_ < count) speed_ = std::max(speed_ * 0.92, width_ * 0.003);
    const Value& entry = items_[next_];
    const Value& item = itemOf(entry[1]);
    const Widget icon = obj::create({.parent = window_,
                                     .image = item["image"],
                                     .width = icon_,
                                     .x = width_ / 2 + icon_,
                                     .y = -kLift * SWK});
    icon.remember("label", getCountedName(entry[1], entry[2].number()));
    icon.remember("isPrize", next_ == count);
    icons_.push_back(icon);
  }

  void move(const Widget& icon) {
    icon->x -= speed_;
    if (std::abs(icon->x) < icon_ * 0.4) name_.setText(icon("label"));
    // Asks for at or past the middle, since a step rarely lands on zero exactly.
    if (icon("isPrize") && icon->x <= 0) return showPrize();
    // The reference points into the copy made by step(), so it stays valid after the icon is
    // erased from the list.
    if (icon->x < -width_ / 2 - icon_ * 0.75) std::erase(icons_, icon), icon.remove();
  }

  // With the speed at zero step() no longer reaches move(), so this runs once. If nobody taps, the
  // scene ends 10000 later.
  void showPrize() {
    speed_ = 0;
    caption_->isVisible = true;
    const Widget star = obj::create({.parent = window_,
                                     .image = "star1",
                                     .width = icon_,
                                     .color = "beige",
                                     .alpha = 0,
                                     .blendMode = "add"});
    star->toBack();
    pulse(star, Property::alpha, 0.5, 1000, 1);
    engine::transit(*star.display(),
                    {{Property::xScale, star->xScale * 5}, {Property::yScale, star->yScale * 5}},
                    {.time = 1000});
    after(scene_, 10000, [kept = engine::Ref<Reel>(this)] { kept->finish(); });
  }

  // Called by the tap and by the timer. The second call finds the scene gone and returns, so the
  // prize is given once, and it is the last entry however early the tap came.
  void finish() {
    if (!scene_) return;
    scene_.remove();
    const Value& prize = items_[items_.length()];
    main::animation->addItem(Value::list({prize[1], prize[2]}));
  }

  Value items_;
  Widget scene_, dark_, inner_, strip_, name_, window_, noise_, caption_;
  // In order of entry, so the back is the newest; step() measures the free room from it.
  std::vector<Widget> icons_;
  // The speed is a distance per frame, and zero means that the reel stands.
  double width_ = 0, height_ = 0, icon_ = 0, speed_ = 0;
  // Number of the entry added last, counted from 1; zero before the first.
  int next_ = 0;
  bool isFree_ = true;
};

void runReel(const Parameters& p) {
  if (p["itemList"].length()) engine::make<Reel>(p["itemList"])->start();
}

// --- The advert of test builds ---

void runTestAdvert(const Parameters& p) {
  // With 15000 the title changes at 6000 and pulses ten times for 1500 each, the wheel makes three
  // turns of 5000, and the close button appears as they end.
  const double time = p["adType"] == Value("interstitial") ? 5000 : 15000;
  // Game time stands still from here until the close button resumes it.
  main::game->timePause();
  const Widget scene = centred();
  blocker(scene, "black", 0.75);
  const Widget wheel =
      obj::create({.parent = scene, .image = "wheel_of_fortune", .height = SH * 0.516, .x = -SH * 0.2});
  obj::create({.parent = scene, .image = "wheel_girl4", .height = SH * 0.6, .x = SH * 0.3});
  const Widget title = obj::create({.parent = scene,
                                    .text = tr("ad_test_title1"),
                                    .y = -SH * 0.36,
                                    .fontSize = SHK * 0.045,
                                    .widthMax = SW * 0.6});
  after(scene, time * 0.4, [title] { title.setText(tr("ad_test_title2")); });
  engine::transit(*title.display(),
                  {{Property::xScale, title->xScale * 1.5}, {Property::yScale, title->yScale * 1.5}},
                  {.time = time / 10, .easing = Easing::thereAndBack, .iterations = 10});
  engine::transit(*wheel.display(), {{Property::rotation, 360}},
                  {.time = std::round(time / 3), .iterations = 3});

  // The button exists from the start but is hidden until the time is up. Its action resumes game
  // time before the callback, so the callback already finds the clock running.
  const Widget close = obj::create({.parent = scene,
                                    .defaultFile = "shop_button2",
                                    .overFile = "shop_button2_over",
                                    .width = SHK * 0.075,
                                    .x = SW * 0.4,
                                    .y = -SH * 0.4,
                                    .isVisible = Choice::no,
                                    .action = [scene, p](const Event&) {
                                      main::game->timeResume();
                                      call(p["callback"], p.whole());
                                      scene.remove();
                                    }});
  after(scene, time, [close] {
    close->isVisible = true;
    pulse(close, Property::xScale, 1.5, 600);
    pulse(close, Property::yScale, 1.5, 600);
  });
}

// --- Scrolls ---

// A black shape on its slot, which shows what it is after a while.
void uncover(const Widget& cell, const Value& item, double side, double time, double delay) {
  // Slot, black shape and coloured picture lie one over another. The picture starts wiped away
  // completely, so the shape shows until the wipe lets the colours through.
  obj::create({.parent = cell, .image = "bg_slot", .width = side});
  const double inner = side * 0.8;
  obj::create({.parent = cell, .image = item["image"], .width = inner, .color = "black"});
  const Widget picture =
      obj::create({.parent = cell,
                   .image = item["image"],
                   .width = inner,
                   .filter = "filter.wipe",
                   .filterValues = Value::record({{"smoothness", 0.001}, {"progress", 0}})});
  // Sets the direction to (0, 1), the vertical, to match the line that travels down. The effect
  // may be missing, hence the test.
  if (engine::Effect* wipe = picture->paint()->effect())
    wipe->set("direction", 0, 0), wipe->set("direction", 1, 1);
  const Widget combo = comboImage(cell, item, inner);
  if (combo) combo->alpha = 0;
  // The bright line at the edge of the wipe. For a side of 100 the picture is 80, and the line
  // starts at -42, just above it, and goes down to 40.
  const Widget line = obj::create({.parent = cell,
                                   .image = "star1",
                                   .width = side * 1.1,
                                   .height = side * 0.04,
                                   .y = -inner / 2 - side * 0.02,
                                   .color = {0.5, 0, 1},
                                   .isVisible = Choice::no});
  after(line, delay, [line] { line->isVisible = true; });
  // Same time and delay as the line below it, or the line would part from the edge it marks.
  engine::transit(*picture.display(), {{std::string("progress"), 1}}, {.time = time, .delay = delay});
  engine::transit(*line.display(), {{Property::y, inner / 2}}, {.time = time, .delay = delay});
  fadeAndRemove(line, time / 2, delay + time);
  // The second picture is not part of the wipe, so it fades in only when the wipe is over.
  if (combo) fade(combo, item["comboImageAlpha"].number(1), {.time = time / 2, .delay = delay + time});
}

// The screen of Halloween's boxes makes room for the scrolls.
void showBoxControls(bool isShown) {
  // Does nothing if there is no such screen, so the scrolls can also be opened elsewhere.
  if (const Screen* screen = screens().screen("halloween_lootbox"))
    for (const Key id : {Key("infoGroup"), Key("buttonClose"), Key("soulBuy"), Key("coinBuy")})
      (*screen)[id]->isVisible = isShown;
}

void openScrolls(const Parameters& p) {
  const std::vector<Value> items = p["itemList"].items();
  const size_t count = std::min<size_t>(items.size(), 10);
  // Must come before the controls are hidden: without a scene there would be no closing tap to
  // bring them back.
  if (count == 0) return;
  showBoxControls(false);
  const bool isTen = count == 10;
  const double side = p["itemWidth"].number(SWK * 0.15), time = isTen ? 250 : 800;
  const Widget scene = obj::create({.parent = layer("ui_top"),
                                    .group = true,
                                    .x = p["x"].number(SW / 2),
                                    .y = p["y"].number(SH / 2 + SWK * 0.04)});
  animations().keep("scroll_lootbox_open", scene);
  const Widget catcher = blocker(scene);
  catcher->isVisible = false;
  const Widget label = obj::create({.parent = scene,
                                    .text = tr("tap_to_continue"),
                                    .y = side * (isTen ? 1 : 0.5) + SHK * 0.05,
                                    .color = "black",
                                    .alpha = 0,
                                    .fontSize = SHK * 0.04,
                                    .widthMax = SWK * 0.8});
  for (size_t i = 0; i < count; ++i) {
    // Ten cells make two rows of five around the centre: number 7 has column 2 and row 1, so x is
    // 0 and y half a side.
    const double column = static_cast<double>(i % 5), row = static_cast<double>(i / 5);
    const Widget cell = obj::create({.parent = scene,
                                     .group = true,
                                     .x = isTen ? (column - 2) * side : 0,
                                     .y = isTen ? (row - 0.5) * side : 0});
    uncover(cell, itemOf(items[i][1]), side, time, static_cast<double>(i) * 0.75 * time);
  }
  // Each cell starts when the one before is three quarters done. With ten at 250 the last starts
  // at 1687.5 and all is open at 1937.5; a single one takes 800.
  const double end = (static_cast<double>(count) - 1) * 0.75 * time + time;
  after(scene, end, [=] {
    fade(label, 1, {.time = time / 2 + 50, .onComplete = [=] {
                      // Set only when the label has faded in, so a tap cannot close the scene
                      // while items are still being uncovered.
                      catcher->onTap = [scene](const engine::TapEvent&) {
                        scene.remove();
                        showBoxControls(true);
                        return true;
                      };
                    }});
  });
}

const NamedAnimation rewards[] = {{"ad_tv", {"itemList"}, runReel},
                                  {"ad_test", {"adType", "callback"}, runTestAdvert},
                                  {"scroll_lootbox_open", {"itemList", "itemWidth", "x", "y"}, openScrolls}};

}  // namespace
}  // namespace vastel
