/*
 * Feeds his companions until they are no longer hungry, then treats their wounds where the means
 * are at hand, letting one piece of care finish before the next begins.
 */
#include "companions.h"

#include "rules/allies/ally.h"
#include "rules/craft/craft_master.h"
#include "self.h"
#include "services/storage/cache.h"

namespace vastel::player {

namespace {

void finishCare() {
  wait([] { return static_cast<bool>(main::cache->get("craftData", "isRun")); });
}

}  // namespace

void careForCompanions() {
  constexpr double kHungry = 50, kWounded = 60;
  for (const Value& info : main::ally->getHaveInfoList()) {
    const Key id = info["id"];
    const auto state = [&](Key of) { return main::ally->getObjInfo(id)[of].number(); };
    // Ends at kHungry, or as soon as a meal hasn't raised the value, so food that doesn't help
    // can't keep the loop going. The -1 lets the first round through even at 0.
    for (double before = -1; state("food") < kHungry && state("food") > before;) {
      before = state("food");
      const std::vector<AllyFood> foods = main::ally->getFoodList(id);
      if (foods.empty() || foods.front().count < 1) break;
      main::ally->feed(id, foods.front().id);
      finishCare();
    }
    const Value treatment = main::ally->getHealingEvent(info);
    if (state("hp") >= kWounded || !treatment || !main::craft->check({.event = treatment})) continue;
    main::ally->healing(id, treatment);
    finishCare();
    note("has dressed the wounds of %s", id.text().c_str());
  }
}

}  // namespace vastel::player
