/*
 * Runs the start of the game step by step from a timer, behind a screen with a progress bar. At
 * each firing step either waits, for a held pause or a failure, or moves on by one and has runStep
 * carry out the actions of that step. An action that throws ends in showFailure, whose button
 * calls retry to go on from the same action. number_ says which step is under way and nextAction_
 * how far it got; after the last step finish fades the screen and removes it.
 */
#include "start/loading.h"

#include <algorithm>
#include <exception>

#include "base/constants.h"
#include "base/helpers.h"
#include "base/metrics.h"
#include "base/registry.h"
#include "engine/controls.h"
#include "engine/log.h"
#include "engine/transition.h"
#include "engine/window.h"

namespace vastel {

using engine::Align;
using engine::Colour;
using engine::Property;

namespace {

constexpr double kStepTime = 10, kFadeTime = 500, kRemoveTime = 1000;
constexpr const char* kFirstBg = "image/loading_screen/loading_screen_1.jpg";

engine::Ref<engine::Text> makeText(double size, double wrapWidth, Align align) {
  auto text = engine::make<engine::Text>(
      "", engine::Text::Style{.font = "freemono", .size = size, .wrapWidth = wrapWidth, .align = align});
  text->fill.colour = Colour{1, 1, 1, 1};
  return text;
}

// The picture covers the screen at 16:9, whatever the screen's own shape.
engine::Ref<engine::Image> makeBackground(std::string_view file, engine::Folder folder) {
  // A picture that can't be loaded is replaced by a placeholder, so it doesn't stop the start.
  auto picture = engine::loadPicture(file, folder);
  auto image = engine::make<engine::Image>(picture ? picture : engine::placeholderPicture());
  // A screen wider than SWK sets the width, so SW = 1600 gives 1600 by 900; otherwise one taller
  // than SHK sets the height, so SH = 1080 gives 1920 by 1080.
  if (SW > SWK)
    image->setSize(SW, SW * 9 / 16);
  else if (SH > SHK)
    image->setSize(SH * 16 / 9, SH);
  else
    image->setSize(SWK, SHK);
  return image;
}

}  // namespace

// The timer's function holds a bare pointer to this object and must not fire after it is gone.
Loading::~Loading() {
  timer_.cancel();
  if (group_) group_->remove();
}

void Loading::start() {
  if (!group_) create();
  number_ = 0;
  timer_ = engine::every(kStepTime, [this] { step(); });
}

void Loading::create() {
  engine::defaultSampling.x = engine::Wrap::repeat;
  group_ = engine::make<engine::Group>();
  // The group sits in the middle of the screen, so its parts count from there: -SH / 2 is the top
  // edge and SH / 2 the bottom.
  group_->x = SW / 2, group_->y = SH / 2;
  engine::stage().insert(group_);

  // Inserted first, so it lies beneath the panel, bar and texts. setBg adds its picture to this
  // group and thereby stays below them too.
  backgrounds_ = group_->insert(engine::make<engine::Group>());
  firstBg_ = backgrounds_->insert(makeBackground(kFirstBg, engine::Folder::resources));

  panel_ = group_->insert(engine::make<engine::Rectangle>(SW - SHK * 0.2, SHK * 0.2, SHK * 0.0125));
  panel_->fill.colour = Colour{0, 0, 0, 0.5};
  // The panel is 0.2 SHK high, so a centre 0.125 SHK below the top edge leaves a gap of 0.025 SHK
  // above it.
  panel_->y = -SH / 2 + SHK * 0.125;
  title_ = group_->insert(makeText(SHK * 0.05, SW * 0.8, Align::centre));
  title_->y = panel_->y;

  bar_ = group_->insert(engine::make<engine::Rectangle>(SW, SHK * 0.05));
  bar_->y = SH / 2 - SHK * 0.025;
  bar_->fill.setGradient({0.95, 0.55, 0.15, 1}, {0.55, 0.2, 0.03, 1});
  // Without the effect the bar stays whole, and setProgress, which looks for the effect as well,
  // does nothing.
  if (engine::Effect* wipe = bar_->fill.setEffect("filter.wipe")) {
    wipe->set("direction", 1, 0), wipe->set("direction", 0, 1);
    wipe->set("smoothness", 0.002), wipe->set("progress", 0);
  }
  stepText_ = group_->insert(makeText(SHK * 0.04, 0, Align::centre));
  stepText_->y = bar_->y;

  systemText_ = group_->insert(makeText(SHK * 0.025, SW * 0.2, Align::left));
  // Anchored at its lower left corner, the text grows upwards and ends 0.005 SHK above the bar,
  // whose top is at SH / 2 - 0.05 SHK.
  systemText_->anchorX = 0, systemText_->anchorY = 1;
  systemText_->x = -SW / 2 + SHK * 0.01, systemText_->y = SH / 2 - SHK * 0.055;
  updateSystemText();
}

bool Loading::getPause() const {
  return std::any_of(pauses_.begin(), pauses_.end(), [](const StartPause& pause) { return pause.isHeld(); });
}

bool Loading::isWaitingForPlayer() const {
  return std::any_of(pauses_.begin(), pauses_.end(),
                     [](const StartPause& pause) { return pause.isForPlayer(); });
}

void Loading::step() {
  if (!group_ || group_->isRemoved()) return timer_.cancel();
  // Repeated at each firing, because actions may put displays of their own on the stage, which
  // would otherwise cover the loading screen.
  group_->toFront();
  // A firing during an action must not begin the next step, and after a failure just retry goes
  // on. Pauses are cleared below once none is held.
  if (isRunning_ || !failure_.empty() || getPause()) return;
  pauses_.clear();
  panel_->isVisible = title_->isVisible = true;
  const auto& steps = startSteps();
  // number_ counts the steps begun. Of 41, the first firing makes it 1, runs steps[0] and shows
  // 1/41; the firing after the last step, once its pauses are lifted, finds 41 and finishes.
  if (number_ == static_cast<int>(steps.size())) return finish();
  ++number_;
  // Reset here and not in runStep, which retry also calls and which must then go on where it
  // stopped.
  nextAction_ = 0;
  setProgress(static_cast<double>(number_) / static_cast<double>(steps.size()));
  stepText_->setContent(steps[number_ - 1].name);
  updateSystemText();
  runStep();
}

void Loading::runStep() {
  isRunning_ = true;
  runActions(startSteps()[number_ - 1].name);
  isRunning_ = false;
  if (group_ && !group_->isRemoved()) group_->toFront();
}

// Runs all actions of the step in one go: a pause held by one doesn't delay those after it, just
// the next step. On a throw nextAction_ isn't raised, so if the second of three fails, a retry
// runs the second and third but not the first.
void Loading::runActions(std::string_view name) {
  const auto actions = startActions(name);
  for (; nextAction_ < actions.size(); ++nextAction_) {
    const StartAction::Entry& action = *actions[nextAction_];
    try {
      pauses_.emplace_back();
      action.run(pauses_.back());
    } catch (const std::exception& fault) {
      // The action may have held its pause before it threw. Left held, it would block step even
      // after a successful retry.
      pauses_.back().lift();
      return showFailure(action.name, fault.what());
    }
  }
}

// The failure is cleared first, as step stands still while there is one. Calling runStep directly
// keeps number_ on the same step.
void Loading::retry() {
  failure_.clear();
  if (failureBox_) failureBox_->remove();
  runStep();
}

void Loading::showFailure(std::string_view action, std::string_view reason) {
  // Reads like "9% loadingTip.initAll: reason", on the screen and in the log alike.
  failure_ =
      std::string(startSteps()[number_ - 1].name) + " " + std::string(action) + ": " + std::string(reason);
  engine::log("ERROR: the start stopped at " + failure_);

  failureBox_ = group_->insert(engine::make<engine::Group>());
  auto* ground = failureBox_->insert(engine::make<engine::Rectangle>(SWK * 0.6, SHK * 0.4, SHK * 0.0125));
  ground->fill.colour = Colour{0.05, 0.04, 0.03, 0.9};
  auto* text = failureBox_->insert(makeText(SHK * 0.035, SWK * 0.55, Align::centre));
  text->setContent(failure_);
  text->y = -SHK * 0.05;

  // The buttons are 0.2 SWK wide and centred 0.13 SWK to either side, which leaves 0.06 SWK
  // between them.
  const auto button = [this](const char* label, double x, std::function<void()> press) {
    auto* plate = failureBox_->insert(engine::make<engine::Rectangle>(SWK * 0.2, SHK * 0.08, SHK * 0.01));
    plate->fill.colour = Colour{0.35, 0.24, 0.12, 1};
    plate->x = x, plate->y = SHK * 0.13;
    plate->name = label;
    plate->onTap = [press = std::move(press)](const engine::TapEvent&) { return press(), true; };
    auto* caption = failureBox_->insert(makeText(SHK * 0.04, 0, Align::centre));
    caption->setContent(label);
    caption->x = x, caption->y = plate->y;
  };
  // The texts of the game may be just what did not load.
  button("Retry", -SWK * 0.13, [this] { retry(); });
  button("Quit", SWK * 0.13, [] { engine::quit(); });
}

void Loading::finish() {
  timer_.cancel();
  if (isFinish_ || !group_) return;
  isFinish_ = true;
  // tipBg_ is empty when no tip picture was shown, hence the test. The text in the corner isn't
  // listed and stays until the group goes.
  for (engine::Display* part : std::initializer_list<engine::Display*>{
           firstBg_.get(), tipBg_.get(), panel_.get(), title_.get(), stepText_.get(), bar_.get()})
    if (part && !part->isRemoved()) engine::transit(*part, {{Property::alpha, 0}}, {.time = kFadeTime});
  // Waits longer than the fade, 1000 against 500 milliseconds. The function holds the group itself
  // and needs nothing of this object.
  group_->own(engine::after(kRemoveTime, [group = group_] { group->remove(); }));
}

void Loading::setProgress(double share) {
  if (engine::Effect* wipe = bar_->fill.effect()) wipe->set("progress", share);
}

void Loading::setTitle(std::string_view text) {
  if (group_) title_->setContent(text);
}

void Loading::setBg(std::string_view file, engine::Folder folder, StartPause pause) {
  // Leaves before the pause is held, so a call without effect doesn't delay the next step.
  if (!group_ || group_->isRemoved() || file.empty()) return;
  engine::defaultSampling.x = engine::Wrap::clamp;
  if (tipBg_) tipBg_->remove();
  tipBg_ = backgrounds_->insert(makeBackground(file, folder));
  tipBg_->alpha = 0;
  pause.hold(2 * kFadeTime);
  // The first picture is hidden only when the new one is fully opaque, so there is no gap between
  // them. The same moment lifts the pause.
  engine::transit(*tipBg_, {{Property::alpha, 1}}, {.time = kFadeTime, .onComplete = [this, pause] {
                                                      firstBg_->isVisible = false;
                                                      pause.lift();
                                                    }});
}

void Loading::bringForward(engine::Display& screen) {
  if (!group_ || group_->isRemoved()) return;
  // Zero is the middle of the screen inside the group. The screen has to join the group, since
  // step keeps bringing that to the front and would cover it; the next step shows panel and title
  // again.
  screen.x = 0, screen.y = 0;
  panel_->isVisible = title_->isVisible = false;  // the tip would stick out behind it
  group_->insert(engine::Ref<engine::Display>(&screen));
}

void Loading::updateSystemText() {
  // The order decides when several are set: with both RUSTORE and ANDROID it says "r ". The text
  // is made anew at each step, as userId becomes known during the start.
  const char* store = RUSTORE ? "r " : HUAWEI ? "h " : ANDROID ? "a " : IOS ? "i " : "o ";
  systemText_->setContent("v." + std::to_string(CURRENT_VERSION) + " - " + store +
                          " u=" + math2::numToCode(userId));
}

}  // namespace vastel
