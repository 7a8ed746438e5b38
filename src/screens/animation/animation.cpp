/*
 * Starts effects by id: `run` looks the id up in a table of functions and calls the one it finds.
 * `NamedAnimation` objects fill that table during static initialisation, before any
 * `AnimationList` exists. The list itself holds only the effects that ask to be kept, so that they
 * can be stopped, and the covers that hide the scene. It also words quest and level events as
 * banner records and queues them in the cache. The functions in `effect` are the shared steps that
 * effects are put together from.
 */
#include "screens/animation/animation.h"

#include <algorithm>

#include "base/start_action.h"
#include "base/text.h"
#include "engine/input.h"
#include "engine/log.h"
#include "rules/items/itemlist.h"
#include "services/storage/cache.h"
#include "ui/layers.h"

namespace vastel {

namespace {

struct Effect {
  // The names handed to `play` besides `id`. As `play` is a plain function pointer, a lambda given
  // for it can capture nothing: what an effect must remember goes on its widgets or through
  // `keep`.
  std::vector<Key> takes;
  void (*play)(const Parameters&);
};
std::map<Key, Effect>& effects() {
  // Local to the function so that it is built at first use. The `NamedAnimation` objects of other
  // source files may be constructed before the statics of this one, and would find a
  // namespace-level map not yet built.
  static std::map<Key, Effect> all;
  return all;
}

// What a banner says, by what has happened.
Value bannerOf(const Value& type, const Value& info) {
  const Value& quest = info["questObj"];
  Value banner = Value::record({{"titleText", quest["name"]}, {"iconFile", quest["iconFile"]}});
  const auto say = [&](std::string text, Value colour) {
    banner.set("subtitleText", std::move(text));
    banner.set("subtitleColor", std::move(colour));
  };
  const auto openQuest = [&](const Value& questInfo) {
    if (!questInfo || quest["isHideUI"]) return;
    // Holds its own copy of `questInfo`, because the banner waits in the cache long after this
    // function has returned. A hidden quest, or one without `questInfo`, gets no action at all.
    banner.set("onAction", callback([questInfo](const Value&) {
                 main::interface->openCategory(
                     Value::record({{"id", "quest_list"}, {"questInfo", questInfo}}), "quest");
               }));
  };

  // A type that isn't listed here keeps just the quest's name and icon, without subtitle or
  // action.
  if (type == Value("levelup")) {
    banner.set("titleText", tr("level") + " " + info["levelNum"].str());
    say(tr("new_level"), "exp");
    banner.set("onAction", callback([level = info["levelNum"]](const Value&) {
                 main::interface->open(Value::record({{"id", "levelup"}, {"levelNum", level}}));
               }));
  } else if (type == Value("questcomplete")) {
    const bool isFailed = static_cast<bool>(info["isFailed"]);
    say(isFailed ? tr("missionFailed") : tr("missionComplite"), isFailed ? "red" : "exp");
    banner.set("itemList", info["itemList"]);
    // The reward window goes before the quest list: the list is offered only when there is no
    // `completeInfo`.
    if (info["completeInfo"])
      banner.set("onAction", callback([reward = info["completeInfo"]](const Value&) {
                   main::interface->open(Value::record({{"id", "bar_quest_reward"}, {"rewardInfo", reward}}));
                 }));
    else
      openQuest(info["questInfo"]);
  } else if (type == Value("questadd")) {
    say(tr("missionGranted"), "frost");
    openQuest(info["questInfo"]);
  } else if (type == Value("questupdate")) {
    say(tr("missionUpdated"), "yellow");
    openQuest(info["questInfo"]);
  }
  return banner;
}

}  // namespace

NamedAnimation::NamedAnimation(const char* id, std::vector<Key> takes, void (*play)(const Parameters&)) {
  // The object itself keeps nothing. An id that is registered twice ends up with whichever was
  // constructed last.
  effects()[Key(std::string_view(id))] = {std::move(takes), play};
}

bool AnimationList::run(const Value& parameters) {
  const auto found = effects().find(parameters["id"]);
  if (found == effects().end()) {
    engine::logOnce("ERROR: there is no \"" + Key(parameters["id"]).text() + "\" among the animations");
    return false;
  }
  // True means that the effect was found and called, not that it shows anything: many return early
  // when a widget or a parameter is missing.
  found->second.play({parameters, found->first, found->second.takes});
  return true;
}

void AnimationList::stop(const Value& parameters) {
  const auto found = running_.find(idOf(parameters));
  if (found == running_.end()) return;
  // Taken out of the map before `follow` runs, because `follow` may start the same id again and
  // `keep` it. Erasing afterwards would lose that new entry.
  const Running ended = std::move(found->second);
  running_.erase(found);
  ended.top.remove();
  if (ended.follow) ended.follow();
}

void AnimationList::stopAll() {
  // The map is emptied first, so the loop walks over a list of its own and nothing that happens
  // during a removal can change it.
  for (auto& [id, effect] : std::exchange(running_, {})) effect.top.remove();
}

void AnimationList::keep(Key id, const Widget& top, std::function<void()> follow) {
  // An earlier entry of the same id is overwritten: its widget stays on the screen and its
  // `follow` is dropped. An effect that can start again while it runs must call `stop` first, as
  // the map banner does.
  running_[id] = {top, std::move(follow)};
}
Widget AnimationList::running(Key id) const {
  const auto found = running_.find(id);
  return found == running_.end() ? Widget() : found->second.top;
}
void AnimationList::forget(Key id) { running_.erase(id); }

void AnimationList::addCover(const Widget& top) {
  // Nobody reports the end of a cover. Its handle turns false when the widget is gone, and such
  // handles are dropped here, at the next addition; until then the queries below have to test each
  // one.
  std::erase_if(covers_, [](const Widget& cover) { return !cover; });
  covers_.push_back(top);
  // A button that was already pressed would still act when it is let go.
  for (const engine::TouchEvent& finger : engine::fingers())
    engine::touch(engine::Phase::cancelled, finger.finger, finger.x, finger.y);
}
bool AnimationList::isCovered() const {
  return std::ranges::any_of(covers_, [](const Widget& cover) { return static_cast<bool>(cover); });
}

constexpr Key kStopsTime = "stopsTime";

// The mark lies on the widget, so it goes when the widget does. It counts only for a cover that
// was also given to `addCover`.
void AnimationList::stopTime(const Widget& cover, bool isStopping) { cover.remember(kStopsTime, isStopping); }
bool AnimationList::isStoppingTime() const {
  return std::ranges::any_of(covers_, [](const Widget& cover) { return cover && cover(kStopsTime); });
}

void AnimationList::addItem(const Value& entry) {
  // Stored before the effect starts, so that a new one already finds the entry. While one is
  // running, no second is started.
  main::cache->edit("animItemList", entry, "insert");
  if (!running("item_explosion")) run(Value::record({{"id", "item_explosion"}}));
}

void AnimationList::addMapNotification(const Value& record) {
  // Both parts are needed, or nothing is queued. The texts are translated now, when the event
  // comes, and not when the banner is shown.
  if (record["type"] && record["info"])
    main::cache->edit("mapNotifiationList", bannerOf(record["type"], record["info"]), "insert");
}

std::vector<Key> AnimationList::getList(std::string_view search) const {
  std::vector<Key> ids;
  // An empty `search` is found in every name and so lists all ids.
  for (const auto& [id, play] : effects())
    if (id.name().find(search) != std::string_view::npos) ids.push_back(id);
  return ids;
}

const std::vector<Key>* AnimationList::getNames(Key id) {
  const auto found = effects().find(id);
  // The pointer stays good: entries are never removed, and a `std::map` doesn't move them when
  // others are added.
  return found == effects().end() ? nullptr : &found->second.takes;
}

// Red, yellow, green.
engine::Colour getValueColor(double value, bool invert, double mult) {
  value = std::clamp(value, 0.0, 1.0);
  if (invert) value = 1 - value;
  // Green rises over the first half and red falls over the second: 0.25 gives (1, 0.5, 0), 0.5
  // gives (1, 1, 0) and 0.75 gives (0.5, 1, 0). `mult` below 1 darkens both.
  return {value <= 0.5 ? mult : 2 * (1 - value) * mult, value <= 0.5 ? 2 * value * mult : mult, 0, 1};
}
engine::Colour getValueColorDanger(double value, bool invert, double mult) {
  value = std::clamp(value, 0.0, 1.0);
  // From yellow at 0 to red at 1: 0.25 gives green 0.75, or 0.25 when inverted. `mult` acts on
  // green only, red stays full.
  return {1, (invert ? value : 1 - value) * mult, 0, 1};
}
engine::Colour getValueColorDepreciation(double value, bool invert) {
  value = std::clamp(value, 0.0, 1.0);
  // From white at 0 to red at 1, or the other way round when inverted: 0.25 gives (1, 0.75, 0.75).
  const double left = invert ? value : 1 - value;
  return {1, left, left, 1};
}

namespace effect {

engine::Ref<engine::Group> layer(std::string_view name) {
  engine::Group* found = main::graphic->getLayer(name);
  // Falls back on the stage, so that callers have a parent in any case.
  return found ? found : &engine::stage();
}

double belowSurvivor() { return 0.165 * SH; }
double belowLesson() { return main::interface->isOpen("tutorial_display") ? 0.045 * SHK : 0; }

const Value& itemOf(const Value& id) { return main::itemlist ? main::itemlist->get(id) : Value::nothing; }

Widget centred(std::string_view layerName) {
  const engine::Ref<engine::Group> parent = layer(layerName);
  // These layers have their origin in the middle of the screen, the others in its corner.
  const bool isCentredLayer = layerName == "map_effect" || layerName == "map_global" || layerName == "map";
  return obj::create(
      {.parent = parent, .group = true, .x = isCentredLayer ? 0 : SW / 2, .y = isCentredLayer ? 0 : SH / 2});
}

Widget blocker(const Widget& parent, const Paint& paint, double alpha) {
  // Lies around the origin of `parent`, which should therefore be in the middle of the screen, as
  // with a group from `centred`. It reaches 0.75 of a screen each way, where 0.5 would just cover
  // it.
  return obj::create({.parent = parent,
                      .width = SW * 1.5,
                      .height = SH * 1.5,
                      .color = paint,
                      .alpha = alpha,
                      .block = true,
                      .isHitTestable = true});
}

void after(const Widget& owner, double time, std::function<void()> call) {
  // The widget owns the timer, which is what ends it along with the widget. Without an owner the
  // call is never made.
  if (owner) owner->own(engine::after(time, std::move(call)));
}

void fade(const Widget& widget, double alpha, engine::TransitionOptions options) {
  // With an empty widget nothing starts and `onComplete` isn't called either, so no step that must
  // happen should hang on it.
  if (widget) engine::transit(*widget.display(), {{Property::alpha, alpha}}, std::move(options));
}

void fadeAndRemove(const Widget& widget, double time, double delay) {
  fade(widget, 0, {.time = time, .delay = delay, .onComplete = [widget] { widget.remove(); }});
}

void pulse(const Widget& widget, Property property, double to, double time, int times) {
  if (widget)
    engine::transit(*widget.display(), {{property, to}},
                    {.time = time, .easing = Easing::thereAndBack, .iterations = times});
}

static void uncoverFrom(const Widget& text, int line, double time, double delay, std::function<void()> done) {
  // Lines count from 1, and each one starts the next when it completes. Only the first waits for
  // `delay`: three lines with a time of 300 and a delay of 100 are done at 1000. A text without
  // lines is done at once.
  if (line > text.getLineCount()) {
    text.setFilter({});
    if (done) done();
    return;
  }
  text.setFilterValue("lineNum", line);
  text.setFilterValue("progress", 0);
  engine::transit(
      *text.display(), {{std::string("progress"), 1}},
      {.time = time, .delay = delay, .onComplete = [=] { uncoverFrom(text, line + 1, time, 0, done); }});
}

void uncoverLines(const Widget& text, double time, double delay, std::function<void()> done) {
  // The share of the height that one line takes, 0.25 for four lines; `max` keeps an empty text
  // from dividing by zero.
  text.setFilter("filter.custom.linewipe",
                 Value::record({{"lineRatio", 1.0 / std::max(text.getLineCount(), 1)}}));
  uncoverFrom(text, 1, time, delay, std::move(done));
}

Widget iris(const Widget& parent, double centreY, double ratio, double opening) {
  const Widget hole = obj::create({.parent = parent,
                                   .width = SW,
                                   .height = SH,
                                   .color = "black",
                                   .filter = "filter.iris",
                                   .block = true,
                                   .isHitTestable = true});
  if (engine::Effect* shape = hole->paint()->effect()) {
    // The centre is set one coordinate at a time: 0 is across, fixed in the middle, and 1 is down.
    // `aperture` below is the value that `moveIris` animates.
    shape->set("center", 0.5, 0), shape->set("center", centreY, 1);
    shape->set("aspectRatio", ratio), shape->set("smoothness", 1);
    shape->set("aperture", opening);
  }
  return hole;
}

void moveIris(const Widget& iris, double opening, engine::TransitionOptions options) {
  if (iris) engine::transit(*iris.display(), {{std::string("aperture"), opening}}, std::move(options));
}

}  // namespace effect

// `animations()` dereferences `main::animation`, so it can be used only after this step of the
// start.
static const StartAction made("27%", "animation", [](StartPause) { main::animation.make<AnimationList>(); });

}  // namespace vastel
