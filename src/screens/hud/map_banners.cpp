/*
 * Plays the experience gained and a queue of banners, one after another, and stops both when an
 * update finds the map covered. The cache holds the queue, the last shown experience and two flags
 * for running animations; the navigator's state holds the number, counted from 1, of the next
 * banner. The navigator's update calls in here again and again, so the flags keep a running
 * animation from being started anew.
 */
#include "rules/level/level.h"
#include "screens/hud/navigator.h"
#include "services/storage/cache.h"

// The bar of gained experience and the banners of quests and levels, which show only while nothing covers the
// map.
namespace vastel {

namespace {

constexpr int kHighestLevel = 100;  // from here on experience is no longer shown

const Value& cached(Key key) { return main::cache->get(key); }
void setCached(Key key, const Value& value) { main::cache->edit(key, value); }

bool playGain(double gained, double total, double level) {
  // The old progress is taken before it is overwritten below, or the bar would start where it
  // ends.
  const Value before = cached("expAnimProgressOld"), now = main::level->getHeroLevelProgress();
  main::animation->stop("exp_add");
  setCached("expAnimProgressOld", now);
  return main::animation->run(Value::record({{"id", "exp_add"},
                                             {"expValue", gained},
                                             {"expNew", total},
                                             {"expOld", total - gained},
                                             {"levelNum", level},
                                             {"levelOld", cached("expAnimLevelOld")},
                                             {"progressNew", now},
                                             {"progressOld", before}}));
}

const Value& queue() { return cached("mapNotifiationList"); }

void endSequence(Screen& navigator) {
  setCached("isNotificationAnimation", {});
  navigator.state<hud::NavigatorState>().shownItemNum = 1;
}

void showNext(Screen& navigator);

// The player wants to know more: what the banner stands for opens.
void followBanner(const Value& banner) {
  // The list and the number stay as they are, so the next update goes on with the following
  // banner, or drops the seen ones if the action has covered the map.
  main::animation->stop("nav_map_notification");
  setCached("isNotificationAnimation", {});
  call(banner["onAction"]);
}

void leaveBanner(Screen& navigator) {
  main::animation->stop("nav_map_notification");
  if (navigator.state<hud::NavigatorState>().shownItemNum <= queue().length()) return showNext(navigator);
  setCached("mapNotifiationList", {});
  endSequence(navigator);
}

void showNext(Screen& navigator) {
  int& next = navigator.state<hud::NavigatorState>().shownItemNum;
  const Value banner = queue()[next];
  if (!banner) return;
  // The number moves on as soon as the banner is due: while banner 1 of 3 is shown it is already
  // 2, and leaveBanner compares that with the length.
  const int position = next++;
  const engine::Ref<Screen> kept(&navigator);
  main::animation->run(
      Value::record({{"id", "nav_map_notification"},
                     {"totalNotification", queue().length()},
                     {"shownNotification", position},
                     {"titleText", banner["titleText"]},
                     {"subtitleText", banner["subtitleText"]},
                     {"subtitleColor", banner["subtitleColor"]},
                     {"itemList", banner["itemList"]},
                     {"titleIcon", banner["iconFile"]},
                     {"moreInfoAction", callback([banner](const Value&) { followBanner(banner); })},
                     {"nextAction", callback([kept](const Value&) { leaveBanner(*kept); })}}));
}

// Those that were on the screen are done with; the others wait for the map.
void dropShown(int next) {
  Value rest;
  // With next = 3 and five entries, 3 to 5 are kept and become 1 to 3, which is why endSequence
  // then starts again at 1.
  for (int i = next; i <= queue().length(); ++i) rest.push(queue()[i]);
  setCached("mapNotifiationList", rest);
}

}  // namespace

void hud::showGatheredExp(Screen&) {
  const double total = main::level->getHeroValue("exp"), level = main::level->getHeroValue("level");
  const double gained = total - cached("expAnimExpOld").number();
  const bool isMapOpen = checkOpenMap();
  if (gained > 0 && isMapOpen && !cached("isExpAnimation")) {
    if (level < kHighestLevel && playGain(gained, total, level)) setCached("isExpAnimation", true);
    // These values stay put while the map is covered, so experience earned there adds up: with 500
    // stored and 560 reached, the bar later plays 60. From kHighestLevel on they move along
    // without a bar.
    setCached("expAnimLevelOld", level);
    setCached("expAnimExpOld", total);
  } else if (!isMapOpen) {
    main::animation->stop("exp_add");
    setCached("isExpAnimation", {});
  }
}

void hud::showNotification(Screen& navigator) {
  const int next = navigator.state<NavigatorState>().shownItemNum;
  if (checkOpenMap() && queue().length()) {
    if (cached("isNotificationAnimation")) return;
    if (next <= queue().length()) {
      setCached("isNotificationAnimation", true);
      return showNext(navigator);
    }
  }
  main::animation->stop("nav_map_notification");
  dropShown(next);
  endSequence(navigator);
}

}  // namespace vastel
