/*
 * Holds the table of seasons, built from content and templates, and passes calls on to those that
 * run for the character. Their progress lies in the character's own list, so a season can be in
 * the table without running. The table has to be filled before anything is looked up in it. After
 * that verifyAll() brings a save into line with the clock, and tick50() repeats the check of each
 * season during play.
 */
#include "rules/season/season_event.h"

#include <algorithm>

#include "base/content.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "rules/account/server.h"
#include "rules/level/level.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

namespace vastel {

namespace {

const StartAction seasonMade("27%", "seasonEvent", [](StartPause) { main::seasonEvent.make(); });
// Needs the object that the action above makes.
const StartAction filled("35%", "seasonEvent.initAll", [](StartPause) { main::seasonEvent->initAll(); });

constexpr Key kRunning = "seasonEventList";
constexpr int kHeroLevelsPerItemLevel = 10, kItemLevelCap = 10;

}  // namespace

SeasonEvents::SeasonEvents() : Registry("season_event") {
  config.table = Value::record({{"seasonList", Value::list({"halloween"})}});
}

void SeasonEvents::initAll() {
  initList(fromTemplates(joinedContent("season/season_event_list"), content("season/season_template_list")));
  item.initAll();
  gift.initAll();
}

Value SeasonEvents::init(Value record) {
  // The usual gifts are written into each level row that has none, so readers of a level need no
  // fallback.
  for (Value step : record["levelList"].items())
    if (!step["giftList"]) step.set("giftList", record["usualGiftList"]);
  return Registry::init(record);
}

std::vector<Value> SeasonEvents::getHaveInfoList() const { return main::character->get(kRunning).items(); }

// The expedition never ends, and must not keep the snow from the New Year.
Season SeasonEvents::getCurrentSeasonObj() const {
  // The first running season with weather wins; if there is none, the answer is an empty season,
  // which tests as false.
  for (const Value& info : getHaveInfoList())
    if (const Season season = getSeason(info["objId"]); season["weatherList"]) return season;
  return Season();
}

void SeasonEvents::removeObjInfo(Key seasonId) const {
  if (!table[seasonId]) return;
  // Repeats until no entry is found, so duplicates go too; positions count from 1, and 0 ends the
  // loop.
  const Value running = main::character->get(kRunning);
  while (const int at = indexOfList(running, "objId", seasonId)) running.tableOrNull()->removeAt(at);
}

// Picks the variant of an item that grows with its season. An item that doesn't grow gives
// nothing, and one whose season is unknown gives its first variant.
Value SeasonEvents::getItemObj(Key itemId, const Value& levelTable) const {
  const Value& grown = item.table[itemId];
  if (!grown) return {};
  const Value& variants = grown["itemList"];
  const Season season = getSeason(grown["needSeason"][1]);
  if (!season) return variants[1];
  // The survivor's own level is cut to the number of variants, but one from `levelTable` is not:
  // 12 with ten variants gives nothing unless the limit below lowers it. Level 0, without an
  // artefact, gives nothing either.
  double level =
      levelTable ? levelTable[season.id()].number(1) : std::min(season.getItemLevel(), variants.length());
  if (season["isPlayerOrSeasonItemLevel"]) {
    // A hero whose highest level is 37 has earned 37 / 10 + 1 = 4, so an artefact of level 6
    // counts as 4 here.
    const int earned = static_cast<int>(main::level->getHeroValue("levelMax")) / kHeroLevelsPerItemLevel + 1;
    level = std::min<double>(level, std::min(earned, kItemLevelCap));
  }
  // Another player may send any number.
  if (!(level >= 1 && level <= variants.length()) || level != static_cast<int>(level)) return {};
  return variants[static_cast<int>(level)];
}

void SeasonEvents::addSeasonExp(Key seasonId, double expValue) const {
  const Season season = getSeason(seasonId);
  if (!season.getObjInfo()) return;
  season.addExp(expValue);
  // Asked after the gain, so at the last level the experience is added without an animation.
  if (season.getLevelStepObj(season.getLevel() + 1))
    main::animation->run(
        Value::record({{"id", "season_exp_add"}, {"seasonId", seasonId}, {"value", expValue}}));
}

void SeasonEvents::verifyAll() const {
  // Before a story goes on in which the game was closed.
  for (const auto& [id, season] : table) Season(season).followClock();
  // Comes after followClock(), which may just have ended a season or brought one back.
  for (const Value& seasonId : config.get("seasonList").items()) getSeason(seasonId).verifyEventAll();
  catchUpHalloweenStory();
}

void SeasonEvents::tick50() {
  if (!main::character->get("inventory") || main::game->checkPause()) return;
  for (const auto& [id, season] : table) Season(season).verifyEventAll();
}

// The story goes two steps with each contract and each minion; some saves hold it further back than they are.
void SeasonEvents::catchUpHalloweenStory() const {
  const Season season = getSeason("halloween");
  const Value story = main::quest->get("halloween2022");
  if (!story || !season.checkDate(true) || !season.isOfThisYear(main::server->getOfflineTime())) return;
  // The order gives the step numbers: contracts first, then helpers. With three contracts the
  // first helper is job 4, whose step is 2 * 4 + 1 = 9.
  const Value jobs = combine2(Value::table(), {season["contractDataList"], season["dailyDataList"]});
  const auto isDone = [&](int at) {
    return main::character->get("barQuestDisposable")[jobs[at]["id"]] == Value(1);
  };
  if (isDone(1) && !main::quest->getInfo(story["id"]))
    main::character->edit("questList", main::quest->newInfoObj(story), "insert");
  // Read again, since the story may have been added just above.
  Value info = main::quest->getInfo(story["id"]);
  // From the last job down, so the furthest one done sets the step and the earlier ones can't
  // lower it. With jobs 1 and 3 done and the story at step 2, job 3 sets 7, and job 1, asking for
  // 3, changes nothing.
  for (int at = jobs.length(); info && at > 0; --at)
    if (isDone(at) && quests::getCurrentStepId(info) < 2 * at + 1) info.set("stepId", 2 * at + 1);
}

}  // namespace vastel
