/*
 * Decides which warnings are due, keeps buttons for those and lays them out from left to right.
 * The table pairs a button id with its condition, and updateWarningAll walks it anew on each call,
 * so a warning comes and goes with its condition and nothing has to switch it off. The taps are
 * defined separately at start-up under the same ids, and several of them halt the journey as well.
 */
#include "base/text.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/quests/advice.h"
#include "rules/season/season_event.h"
#include "rules/shop/deeplink.h"
#include "rules/survivor/character.h"
#include "screens/hud/navigator.h"
#include "screens/hud/season_widget.h"
#include "services/storage/cache.h"

// The row of round warnings below the pause button: each stands there while its trouble lasts.
namespace vastel {

using namespace hud;

namespace {

// Exactly 10 is not yet low. The same number is put into the text of the warning, so the two
// cannot drift apart.
constexpr double kLowHealth = 10;

bool isCached(Key key) { return static_cast<bool>(main::cache->get(key)); }
bool isWarned(Key season) { return main::seasonEvent->getSeason(season).checkWarningUI().isShown; }

struct Warning {
  Key id;
  bool (*isDue)();
};
// In the order of the row.
const Warning warnings[] = {
    {"warning_v2_halloween", [] { return isWarned("halloween"); }},
    {"warning_v2_new_year", [] { return isWarned("new_year"); }},
    {"warning_disease", [] { return isCached("warningDiseaseId"); }},
    {"warning_voting", [] { return main::profile->get("isWarningVote") && main::server->get("access"); }},
    {"warning_notice", [] { return isCached("isLoadTexture"); }},
    {"warning_death", [] { return main::character->get("hp").number() < kLowHealth; }},
    {"warning_advice", [] { return static_cast<bool>(main::character->get("adviceId")); }},
    {"warning_overload", [] { return isCached("isSlightlyOverload"); }},
    {"warning_emba_event", [] { return isWarned("emba_event"); }},
    {"warning_easter", [] { return main::seasonEvent->checkDate("easter"); }},
    {"warning_deeplink_reward", [] { return static_cast<bool>(main::deeplink->checkTakeReward()); }},
};

// --- What a tap tells ---

void tell(const std::string& title, const std::string& text) {
  main::interface->tell(title, text);
  stopTravel();
}

// The button appears on isSlightlyOverload, and the graver isOverload only chooses the text, at
// the moment of the tap.
void tellOverload() {
  if (isCached("isOverload"))
    tell(tr("warning_overload2.title"), tr("warning_overload2.text"));
  else
    tell(tr("warning_overload.title"), tr("warning_overload.text"));
}

void openAdvice() {
  const Value advice = main::advice->get(Key(main::character->get("adviceId")));
  // If the id leads to no advice, nothing opens and the journey goes on.
  if (!advice) return;
  main::interface->open(Value::record({{"id", "game_advice"}, {"adviceObj", advice}}));
  stopTravel();
}

void openReward() {
  // Asked again at the tap, since the reward may have gone after the row was last laid out.
  if (const Value reward = main::deeplink->checkTakeReward())
    main::interface->open(Value::record({{"id", "deeplink_reward"}, {"rewardInfo", reward}}));
}

void defineWarning(Key id, const Value& icon, Handler action) {
  main::button->init({.id = id,
                      .templateId = "game_circle",
                      .obj = {{.id = "icon", .image = icon}},
                      .action = std::move(action)});
}

const ScreenModule module("game/warnings", [] {
  defineWarning("warning_disease", "warning_disease", [] {
    if (isCached("warningDiseaseId")) screens().openCategory("disease_list", "character");
  });
  defineWarning("warning_voting", "warning_vote", [] { main::profile->openVote(); });
  defineWarning("warning_notice", "warning_notice", [] { tell(tr("error"), tr("texturesNeedInternet")); });
  defineWarning("warning_death", "warning_death", [] {
    tell(tr("warning"), tr("warning_death", {{"num", kLowHealth}}));
  });
  defineWarning("warning_advice", "warning_advice", openAdvice);
  defineWarning("warning_overload", "warning_workload", tellOverload);
  defineWarning("warning_easter", "warning_easter1", [] {
    stopTravel();
    main::seasonEvent->getSeason("easter").openUI();
  });
  defineWarning("warning_deeplink_reward", "warning_ny_gift", openReward);
});

}  // namespace

void hud::updateWarningAll(Screen& navigator) {
  std::vector<Key> due;
  for (const Warning& warning : warnings)
    if (warning.isDue()) due.push_back(warning.id);
  auto& buttons = navigator.state<NavigatorState>().warnings;
  // The list must be complete by now, and the loop below takes its buttons from this same map, so
  // this call cannot move after it.
  keepButtons(buttons, due, navigator.group);

  double left = edge() - SW / 2;
  const double y = topEdge() + 1.5 * circleSize() + 0.01 * SHK - SH / 2;
  for (const Key id : due) {
    const Widget& button = buttons[id];
    if (isSeasonWidget(button)) {
      // Season plates sit slightly higher than the round buttons and report for themselves where
      // the next one begins.
      left = placeSeasonWidget(button, left, y - 0.008 * SWK);
    } else {
      button.position({.y = y, .left = left});
      // Read after positioning, since the right edge depends on it. A button 60 wide placed at
      // -480 puts the next at -420, with no gap between.
      left = button.getRight();
    }
    main::button->update(id);
  }
}

}  // namespace vastel
