/*
 * Moves properties of objects and parameters of their effects from start values to targets along
 * easing curves. transit() makes a run, which links itself into its object's list and, unless it
 * is over at once, joins the list of all that stepTransitions() walks in each frame, after the
 * frame's timers. Every ending goes through cancel(), which unlinks the run from its object and
 * clears object_; in the list of all it stays until a later sweep.
 */
#include "engine/transition.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <utility>

#include "engine/transition_steps.h"

namespace engine {

// ---- Easings

namespace {

using Curve = double (*)(double);

double square(double t) { return t * t; }
double sineIn(double t) { return 1 - std::cos(t * std::numbers::pi / 2); }
double exponent(double t) { return t <= 0 ? 0 : std::exp2(10 * (t - 1)); }
double quint(double t) { return t * t * t * t * t; }
double circle(double t) { return 1 - std::sqrt(1 - t * t); }
// Dips below 0 first: at 0.5 it is about -0.088, so the number backs away from its target before
// going there.
double back(double t) { return t * t * (2.70158 * t - 1.70158); }

// Each curve eases in; the others are made of it by turning it round and by putting halves together.
template <Curve in>
double out(double t) {
  return 1 - in(1 - t);
}
template <Curve first, Curve second>
double halves(double t) {
  return t < 0.5 ? first(2 * t) / 2 : 0.5 + second(2 * t - 1) / 2;
}
double thereAndBack(double t) { return halves<square, out<square>>(t < 0.5 ? 2 * t : 2 - 2 * t); }

// Indexed by the value of Easing, so the order must match the enum entry for entry.
constexpr Curve kCurves[] = {
    [](double t) { return t; },
    square,
    out<square>,
    halves<square, out<square>>,
    halves<out<square>, square>,
    sineIn,
    out<sineIn>,
    halves<sineIn, out<sineIn>>,
    exponent,
    out<exponent>,
    halves<exponent, out<exponent>>,
    out<quint>,
    out<circle>,
    back,
    out<back>,
    thereAndBack,
};

}  // namespace

double ease(Easing easing, double share) {
  return kCurves[static_cast<size_t>(easing)](std::clamp(share, 0.0, 1.0));
}

// ---- Running transitions

// One transition under way. It stands in the list of all, oldest first, and in that of its object.
class TransitionRun final : public Activity {
 public:
  TransitionRun(Display& object, const std::vector<Move>& moves, TransitionOptions options)
      : object_(&object), options_(std::move(options)), due_(now() + std::max(options_.delay, 0.0)) {
    numbers_.reserve(moves.size());
    for (const Move& move : moves) numbers_.push_back({move, 0});
    next_ = object.transitions_;
    if (next_) next_->previous_ = this;
    object.transitions_ = this;
  }

  static void cancelAll(Display& object) {
    while (object.transitions_) object.transitions_->cancel();
  }

  bool isActive() const override { return object_; }
  bool isStarted() const { return isStarted_; }
  bool isDue() const { return object_ && now() >= due_; }
  const std::string& tag() const { return options_.tag; }

  void cancel() override {
    if (!object_) return;
    (previous_ ? previous_->next_ : object_->transitions_) = next_;
    if (next_) next_->previous_ = previous_;
    object_ = nullptr;
    next_ = previous_ = nullptr;
    // Comes last, because destroying the callback may release what it captured and so run other
    // code; by now the run is out of its object's list.
    options_.onComplete = nullptr;
  }

  void step() {
    if (!std::exchange(isStarted_, true))
      for (Number& number : numbers_) number.from = read(number.move);
    // At 1250 ms past due with a time of 500, loops is 2.5: over if iterations is 2, halfway
    // through the third round if it is 5. Without time, kManyLoops ends a counted run at its first
    // step.
    const double loops = options_.time > 0 ? (now() - due_) / options_.time : kManyLoops;
    const bool isOver = options_.iterations > 0 && loops >= options_.iterations;
    const double share = shareAt(isOver ? 1 : loops - std::floor(loops));
    for (const Number& number : numbers_) write(number.move, number.from, share);
    if (isOver) finish();
  }

 private:
  static constexpr double kManyLoops = 1e9;
  struct Number {
    Move move;
    double from;
  };

  double shareAt(double time) const {
    return options_.curve ? options_.curve(time) : ease(options_.easing, time);
  }

  double read(const Move& move) const {
    if (const auto* property = std::get_if<Property>(&move.what)) return object_->get(*property);
    const Effect* effect = effectOfObject();
    return effect ? effect->get(std::get<std::string>(move.what)) : 0;
  }
  void write(const Move& move, double from, double share) {
    // Takes the target itself at a share of 1, as the sum could miss it by rounding.
    const double value = share == 1 ? move.to : from + (move.to - from) * share;
    if (const auto* property = std::get_if<Property>(&move.what)) return object_->set(*property, value);
    if (Effect* effect = effectOfObject()) effect->set(std::get<std::string>(move.what), value);
  }
  // Looked up at each use, as the fill may change during the run. Without an effect the start
  // reads as 0 and writes do nothing.
  Effect* effectOfObject() const {
    Fill* fill = object_->paint();
    return fill ? fill->effect() : nullptr;
  }
  void finish() {
    // Moved out first, because cancel() drops it; called last, so that it finds the run inactive
    // and may start another on the same object.
    const auto done = std::move(options_.onComplete);
    cancel();
    if (done) done();
  }

  Display* object_;  // none once it is over
  TransitionOptions options_;
  double due_;  // when the delay is over
  std::vector<Number> numbers_;
  bool isStarted_ = false;
  TransitionRun *previous_ = nullptr, *next_ = nullptr;  // on the same object
};

namespace {
std::vector<Ref<TransitionRun>>& runs() {
  static auto& all = *new std::vector<Ref<TransitionRun>>;
  return all;
}
}  // namespace

Transition transit(Display& object, const std::vector<Move>& moves, TransitionOptions options) {
  if (object.isRemoved()) return {};
  // Has to be worked out before options is moved from. Such a run never joins runs(); the local
  // Ref holds it while it steps.
  const bool isAtOnce = options.time <= 0 && options.delay <= 0 && options.iterations > 0;
  const auto run = make<TransitionRun>(object, moves, std::move(options));
  if (isAtOnce)
    run->step();
  else
    runs().push_back(run);
  return Transition(run);
}

void cancelTransitions(std::string_view tag) {
  // cancel() takes nothing out of the list, so the index stays good; the extra Ref holds the run
  // should the list grow meanwhile.
  for (size_t i = 0; i < runs().size(); ++i)
    if (runs()[i]->tag() == tag) Ref(runs()[i])->cancel();
}

void endTransitions(Display& object) { TransitionRun::cancelAll(object); }
void cancelTransitions(Display& object) {
  const Ref<Display> self(&object);  // a dropped listener may have been its last holder
  endTransitions(object);
}

// Those under way move first, so that one whose delay is over now starts from where an earlier one ended.
void stepTransitions() {
  // Fixed beforehand, so that runs added by callbacks wait for the next frame. Such additions may
  // reallocate the list, hence the Ref copies in both loops.
  const size_t count = runs().size();
  std::vector<Ref<TransitionRun>>& all = runs();
  size_t waiting = 0;
  for (size_t i = 0; i < count; ++i) {
    const Ref<TransitionRun> run = all[i];
    if (run->isStarted() && run->isActive())
      run->step();
    else
      ++waiting;
  }
  for (size_t i = 0; waiting && i < count; ++i) {
    const Ref<TransitionRun> run = all[i];
    if (!run->isStarted() && run->isDue()) run->step();
  }
  std::erase_if(all, [](const Ref<TransitionRun>& run) { return !run->isActive(); });
}

void forgetTransitions() {
  // The list is emptied first, so a run started while callbacks are destroyed lands in the new
  // list, not in the one being walked. No onComplete is called.
  for (const Ref<TransitionRun>& run : std::exchange(runs(), {})) run->cancel();
}

}  // namespace engine
