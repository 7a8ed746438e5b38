/*
 * Answers one page of an event. The rows are opened into single answers, those that the game
 * doesn't allow are dropped, and each of the rest gets a score made of luck less its costs; the
 * highest one is run. What happens is remembered by event in self, as defeats and as times put
 * off, and the next scoring reads both.
 */
#include "tales.h"

#include "base/helpers.h"
#include "combat.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/events/random_event.h"
#include "rules/items/itemlist.h"
#include "self.h"

namespace vastel::player {

namespace {

RandomEvent& events() { return *main::randomEvent; }

// The rows of a page with those behind a row that stands for several.
std::vector<Value> openAnswers(const Value& page) {
  std::vector<Value> answers;
  for (const Value& row : events().episode.getChoiceList(page)) {
    if (!row["isSlotGroup"])
      answers.push_back(row);
    else
      for (const Value& answer : events().episode.getGroupSlotChoiceList(page, row))
        answers.push_back(answer);
  }
  // Filtered after the groups are opened, so that the answers inside a group are checked one by
  // one too.
  std::erase_if(answers, [](const Value& answer) { return !events().choice.check(answer); });
  return answers;
}

// How much he likes an answer by what its row shows.
double appealOf(const Value& answer, const Value& info) {
  double appeal = self.luck.share() * 10;
  if (self.nature.isHeedless) return appeal - (answer["isEventPause"] ? 5 : 0);
  // He doesn't run into the same knife twice in a week.
  constexpr double kWeek = 7 * 24;
  const auto beaten = self.beatenBy.find(Key(answer["parentId"]).code());
  // Though what he has put off often enough he faces as he is.
  constexpr int kOften = 15;
  const bool isTooStrong =
      self.hesitated[Key(answer["parentId"]).code()] < kOften &&
      ((beaten != self.beatenBy.end() && hours() < beaten->second + kWeek) || !isArmed());
  // A fight he is fit for costs 12, one he isn't fit for 200, and putting the event off 100. With
  // health 50 and fightsAbove 55 he therefore puts it off; with 60 he fights, unless a cheaper
  // answer is open.
  if (story::hasEnemy(answer)) appeal -= stat("hp") > self.nature.fightsAbove && !isTooStrong ? 12 : 200;
  for (const Value& need : answer["need"].items())
    if (need[3])
      appeal -= 0.05 * main::itemlist->getWorth(main::itemlist->getTagItemObj(need[1])).number(1) *
                need[2].number(1);
  // An answer that takes 20 health costs 20, and 220 when he has less than 45.
  const double wound = -answer["character"]["hp"].number();
  if (wound > 0) appeal -= wound + (stat("hp") < wound + 25 ? 200 : 0);
  if (answer["isEventPause"]) appeal -= 100;
  if (answer["minigameCodeList"]) appeal -= 50;
  // Going back to a page that he has read costs 30, which keeps him from circling between the same
  // pages.
  if (const Value next = story::getNextEpisode(answer);
      next && !next.isTable() && indexOf2(info["episodeVisited"], next))
    appeal -= 30;
  return appeal;
}

}  // namespace

void answerPage() {
  constexpr double kReading = 10;
  const Value info = events().getCurrentInfo(), event = events().getCurrentObj();
  const Value page = story::getEpisode(event, info["episodeId"]);
  Value best;
  double most = -1e9;
  for (const Value& answer : openAnswers(page))
    if (const double appeal = appealOf(answer, info); appeal > most) most = appeal, best = answer;
  note("%s page %s: answer %s", event["id"].str().c_str(), page["id"].str().c_str(),
       best["id"].str().c_str());
  think(kReading);
  if (!best) {
    if (page["choiceList"].length() > 0)
      reportFault("no answer is open: %s page %s", event["id"].str().c_str(), page["id"].str().c_str());
    return events().complete();
  }
  int& hesitated = self.hesitated[Key(event["id"]).code()];
  if (!best["isEventPause"]) self.row = 0;
  if (best["isEventPause"])
    ++self.postponed, ++hesitated;
  else if (story::hasEnemy(best))
    hesitated = 0;
  // Both counts are taken before the answer runs, so that a defeat shows as a difference wherever
  // in the steps below it happens.
  const double deaths = stat("deathCount");
  const int losses = self.battles - self.wins;
  events().choice.run(best, {.episodeObj = page, .isCodeComplete = true});
  if (story::hasEnemy(best)) {
    if (main::battle->fight().enemy) faceEnemy();
    if (stat("deathCount") > deaths || self.battles - self.wins > losses)
      self.beatenBy[Key(event["id"]).code()] = hours();
  }
}

}  // namespace vastel::player
