#pragma once

#include <functional>
#include <map>
#include <string_view>
#include <vector>

#include "base/parameters.h"
#include "base/presentation.h"
#include "engine/transition.h"
#include "ui/widget.h"

namespace vastel {

// The named effects of the game: toasts, curtains, gains, banners. Any room starts one by its id with a
// record of parameters; it builds what it shows, plays it and removes it, and needs no answer.
class AnimationList final : public Animation {
 public:
  bool run(const Value& parameters) override;
  // Ends a running effect that can be found by its id. What was to follow it still follows, once.
  void stop(const Value& parameters) override;
  // At a game start: ends all of them, and nothing follows.
  void stopAll() override;
  void addItem(const Value& entry) override;
  void addMapNotification(const Value& record) override;
  // The ids of effects whose name holds a text, for the editors.
  std::vector<Key> getList(std::string_view search) const;

  // The names that one takes, or null when there is none of that id.
  static const std::vector<Key>* getNames(Key id);

  // For the effects: keeps a running one findable until it is stopped. `follow` runs when it ends before its
  // time.
  void keep(Key id, const Widget& top, std::function<void()> follow = {});
  Widget running(Key id) const;
  // Takes a running one out without ending it: its end has come by itself.
  void forget(Key id);
  // Whether something hides the whole scene, and the player can only wait.
  void addCover(const Widget& top);
  bool isCovered() const;
  // Time stands while a cover that says so is there: a moving curtain, but not for what happens behind it.
  static void stopTime(const Widget& cover, bool isStopping);
  bool isStoppingTime() const;

 private:
  struct Running {
    Widget top;
    std::function<void()> follow;
  };
  std::map<Key, Running> running_;
  std::vector<Widget> covers_;
};
inline AnimationList& animations() { return static_cast<AnimationList&>(*main::animation); }

// An effect adds itself, with the names that it is handed besides `id`:
//   static const NamedAnimation warning("warning", {"text", "y"}, [](const Parameters& p) { … });
class NamedAnimation {
 public:
  NamedAnimation(const char* id, std::vector<Key> takes, void (*play)(const Parameters& parameters));
};

// Colours between bad and good for a share from 0 to 1.
engine::Colour getValueColor(double value, bool invert = false, double mult = 1);
engine::Colour getValueColorDanger(double value, bool invert = false, double mult = 1);
engine::Colour getValueColorDepreciation(double value, bool invert = false);

// Steps that effects are made of.
namespace effect {
using engine::Easing;
using engine::Property;

engine::Ref<engine::Group> layer(std::string_view name);
// How much lower than usual lies what shows at the top of the map, so that a lesson's words don't cover it.
double belowLesson();
// Where the name of a place stands, from the middle of the screen, while a banner takes the top of the map.
double belowSurvivor();
// The record of an item that is shown; nothing for one that the catalogue doesn't know.
const Value& itemOf(const Value& id);
// An empty group in the middle of a layer, or of the stage when no layer is named.
Widget centred(std::string_view layerName = {});
// Covers the whole screen and lets nothing through.
Widget blocker(const Widget& parent, const Paint& paint = "black", double alpha = 1);
// Calls later, unless the widget is gone by then.
void after(const Widget& owner, double time, std::function<void()> call);
void fade(const Widget& widget, double alpha, engine::TransitionOptions options);
void fadeAndRemove(const Widget& widget, double time, double delay = 0);
// Swells or glows and comes back, so many times; 0 without end.
void pulse(const Widget& widget, Property property, double to, double time, int times = 0);
// Wipes a text in from the left, a line in each `time`, until its transitions are cancelled.
void uncoverLines(const Widget& text, double time, double delay, std::function<void()> done = {});

// A black screen with a round hole: open shows everything, closed nothing.
Widget iris(const Widget& parent, double centreY, double ratio, double opening);
void moveIris(const Widget& iris, double opening, engine::TransitionOptions options);
}  // namespace effect

}  // namespace vastel
