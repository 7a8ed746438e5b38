/*
 * Runs the board around the tree: which portals stand, what lies below the tree, and what happens
 * when a job or a gift is taken. `update` turns the season's data into portal buttons, while the
 * tree is redrawn at opening, on a change of mode and when a contract decorates it. The gift
 * button and the progress bar are looked at again on a repeated tick. Taking a job goes through
 * `takeJob`, which runs a helper's story or animates the tree before the portals are updated.
 */
#include <utility>

#include "base/text.h"
#include "rules/events/random_event.h"
#include "screens/animation/animation.h"
#include "screens/season/board.h"
#include "screens/season/new_year_portal.h"
#include "screens/season/new_year_tree.h"

// "new_year_contract": the tree and the six portals around it. It remembers `isGettingGift` while he chooses
// a gift; the screen where he does so takes that back.
namespace vastel {

namespace {

using namespace season_frame;

constexpr ContractBoard kBoard{
    {"new_year_contract", "new_year", "nycontr_", "ny_background1", kNewYearPurses},
    "ny_button1",
    "icon_beard"};

// Which entry each slot shows, from the farthest to the nearest.
constexpr size_t kSlotOrder[] = {3, 4, 2, 5, 1, 6};

// The buttons of the portals that stand now, and the mode for which they were made.
struct Portals {
  std::vector<Key> ids;
  bool isMinion = false;
};

int contractLevel() { return viewOf(kBoard.season()).contractLevel; }

void update(Screen& screen) {
  const Season season = kBoard.season();
  if (!season) return;
  const std::vector<new_year_portal::Entry> entries =
      new_year_portal::entriesOf(season, isMinionMode(screen), static_cast<bool>(screen("isMinionUnlocked")));
  Portals& portals = screen.state<Portals>();
  // `exchange` stores the new mode and returns the old one. If they differ, the list is emptied
  // and its buttons removed, since a portal's template and place come from the entry it was made
  // for.
  if (std::exchange(portals.isMinion, isMinionMode(screen)) != isMinionMode(screen))
    for (const Key id : std::exchange(portals.ids, {})) main::button->remove(id);
  for (const size_t number : kSlotOrder) {
    // Slot numbers count from 1. With four entries the order becomes 3, 4, 2, 1, so the nearest is
    // made last and lies over the others.
    if (number > entries.size()) continue;
    const new_year_portal::Entry& entry = entries[number - 1];
    const Key id = kBoard.button(entry.id.text());
    if (!main::button->getObj(id)) {
      new_year_portal::create(screen["portals"], id, entry);
      portals.ids.push_back(id);
    }
    new_year_portal::update(main::button->getObj(id), entry);
  }
  screen["constellations"]->isVisible = !isMinionMode(screen);
  kBoard.updateControls(screen);
}

// Below the tree: the gifts that wait, or else how far the next ones are.
void showGiftOrProgress(Screen& screen) {
  const Widget take = screen["take"];
  const bool isChoosing = static_cast<bool>(screen("isGettingGift")),
             hasGift = kBoard.hasGift() && !isChoosing;
  // The glow starts at the moment the button appears, so this has to look at `isVisible` before it
  // is set below; on later ticks the animation runs on undisturbed.
  if (!hasGift)
    engine::cancelTransitions(*take["glow"].display());
  else if (!take->isVisible)
    flow(take["glow"], 5000, "get_gift_animation");
  take->isVisible = hasGift;

  const Season season = kBoard.season();
  screen["progressView"]->isVisible =
      !hasGift && !isChoosing && !viewOf(season).isLevelMax && kBoard.hasLevel();
  showProgress(screen["progressView"], season.getLevelProgress());
}

void open(Screen& screen) {
  kBoard.open(screen);
  new_year_tree::show(screen, contractLevel());
  showGiftOrProgress(screen);
}

// --- What the player does ---

void switchMode() {
  Screen& screen = *kBoard.screen();
  toggleMode(screen);

  new_year_tree::show(screen, contractLevel());
  update(screen);
}

void takeGift() {
  if (!kBoard.season()) return;
  const bool isChoosing = kBoard.takeGift();
  if (Screen* screen = kBoard.screen()) {
    // Remembered only if the gift screen is really there. Otherwise nothing would take the flag
    // back, and both the button and the bar would stay hidden.
    screen->remember("isGettingGift", isChoosing && screens().screen(kBoard.sister("get_gift")));
    update(*screen);
  }
}

// The ball bursts into toys, and whom the contract is about takes its place. Nothing can be tapped meanwhile.
void decorateTree(const Screen& screen, const Widget& portal) {
  new_year_tree::decorate(screen, contractLevel(), portal["ball"]);
  const Widget lock = effect::blocker(screen.group, "black", 0.01);
  // The update can show the new figure at once, so its alpha is put back to 0 and faded in from
  // there. The blocker stays until this second fade ends.
  const auto appear = [portal, lock] {
    main::interface->update(kBoard.id);
    portal["figureGroup"]->alpha = 0;
    effect::fade(portal["figureGroup"], 1,
                 {.time = 600, .tag = "ny_decorate_tree", .onComplete = [lock] { lock.remove(); }});
  };
  effect::fade(portal["ballGroup"], 0, {.time = 600, .tag = "ny_decorate_tree", .onComplete = appear});
}

void takeJob(const Widget& portal) {
  // Read before the contract is taken, for the portal may be gone afterwards, as the later test of
  // `portal` allows for.
  const Value story = portal("runRandomEvent");
  const bool isMinion = static_cast<bool>(portal("isMinion"));
  if (!takeContract(kBoard.season(), portal("obj"), portal("baseId"))) return;
  // No update here: `decorateTree` asks for it after the ball has faded, or the ball would vanish
  // at once.
  if (!isMinion && portal) return decorateTree(*kBoard.screen(), portal);
  if (isMinion && story) main::randomEvent->run(EventRun::of(story));
  main::interface->update(kBoard.id);
}

// --- How it is built ---

const ScreenModule module("season/new_year_contract", [] {
  const double u = SHK;
  kBoard.defineButtons({tr("fatherFrost")}, switchMode);
  new_year_portal::define(takeJob, [](const Widget& portal) { kBoard.takeDailyReward(portal("questId")); });
  main::button->init(
      {.id = "nycontr_progress", .obj = progressBar("ny_progress", "ny_progress_bg", 0.5 * u, 0, 0.01)});
  WidgetList take = labelled("ny_button3", tr("gifts.take"), 0.38 * u, 0.09 * u);
  take.insert(take.begin(),
              snow("image/interface/notification/notification_bg_light.jpg",
                   {.id = "glow", .width = 0.56 * u, .height = 0.17 * u, .color = Paint(1, 0.7)}, 0.3));
  main::button->init({.id = "nycontr_get_gift", .obj = take, .action = takeGift});

  WidgetList scene = new_year_tree::parts();
  scene.insert(
      scene.begin(),
      {new_year_tree::glow(),
       {.id = "constellations", .image = "constellations", .width = SWK, .height = 0.4 * u, .y = -0.24 * u}});
  scene.push_back({.id = "portals", .group = true});
  ScreenDefinition screen =
      kBoard.define(scene, tr("ny_helpers_hint1"),
                    {{.id = "progressView", .button = "nycontr_progress", .y = footY()},
                     {.id = "take", .button = "nycontr_get_gift", .y = footY(), .isVisible = Choice::no}});
  // The old function is captured before it is replaced, and it runs first, so the tree is lit on a
  // screen whose frame is built.
  screen.create = [frame = screen.create](Screen& built) { frame(built), new_year_tree::light(built); };
  screen.update = update;
  screen.updateAfterOpen = open;
  screen.updateTick10 = showGiftOrProgress;
  screens().init(std::move(screen));
});

}  // namespace

}  // namespace vastel
