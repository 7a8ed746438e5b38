/*
 * Explores a quest as a graph whose nodes are situations, saved copies of the survivor's record,
 * and whose edges are moves. play() takes the situations in the order they were found, and
 * explore() tries the moves open from each. A try goes through attempt(), which restores the saved
 * record, makes the move and hands the outcome to note(), where sign() decides whether the
 * situation is new. Faults gather in a set on the way, and findDeadEnds() adds the last ones by
 * walking the graph backwards. All this works on the global game objects, which playQuest()
 * narrows to one quest and then puts back.
 */
#include "quest_player.h"

#include <deque>

#include "base/json.h"
#include "quest_plot.h"
#include "rules/battle/battle.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/land/biome.h"
#include "rules/land/tile.h"
#include "rules/places/location.h"
#include "rules/quests/quest.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

// With more situations than this the play gives up with a single fault, so a quest whose signs
// keep changing can't run without end.
constexpr size_t kMostSituations = 2000;
constexpr double kManyTimes = 12;  // counts beyond are all alike

RandomEvent& events() { return *main::randomEvent; }
Character& record() { return *main::character; }

// The highest level of those for whom the land at a point is meant.
int levelAt(geometry2::Point point) {
  const int zone = main::tile->get(Tile::getIdForXY(point.x, point.y))["zoneLevel"].whole(1);
  // The value set for the following zone, less one: 11 there gives 10 here. Where the config has
  // no following zone, the default of 101 gives 100.
  return main::battle->enemy.config.get("enemyZoneLevel", zone + 1).whole(101) - 1;
}

void arrive(geometry2::Point point) {
  // The cached area belongs to the place being left, so it is emptied before the move; visit()
  // reads the entry again after arriving.
  main::cache->edit("area", {});
  record().edit("randomEventTime", record().get("seconds"));
  record().teleportToArea({.x = point.x, .y = point.y});
}

// The tag of the illness that a step waits to see healed.
Value healedBy(const Value& step) {
  // A step waits for healing when its illness condition is inverted, that is, when the illness
  // must be absent. Any other step gives an empty value, which callers take as false.
  const Value& illness = step["needDisease"][1];
  return illness["isInvert"] ? illness[1] : Value();
}

// The survivor comes with whatever the quest is to heal.
void fallIll(const Value& quest) {
  // One illness is enough, so the search returns at the first match. A quest that heals nothing
  // leaves the survivor as he is.
  for (const Value& step : quest["stepList"].items())
    for (const auto& [id, illness] : main::disease->getAll())
      if (const Value tag = healedBy(step); tag && checkTag(illness, tag))
        return main::disease->add({.id = id});
}

// Holds the state of one search. The members are never cleared, so an object serves for one call
// of play().
class Player {
 public:
  explicit Player(const Value& quest) : plot_(quest), quest_(quest), id_(quest["id"]) {}

  std::set<std::string> play() {
    note("a new game");
    // The list grows while it is walked, because explore() adds to it through note(). Going oldest
    // first means that each situation is first met by a shortest chain of moves.
    for (now_ = 0; now_ < situations_.size(); ++now_) {
      if (situations_.size() > kMostSituations) return {id_.text() + " goes on for ever"};
      explore();
    }
    for (const Value& step : quest_["stepList"].items())
      if (!entered_.contains(step["id"].whole())) {
        fault(step["id"].whole(), "is never reached");
        break;  // the later ones would only repeat it
      }
    findDeadEnds();
    return faults_;
  }

 private:
  // A point of the play to return to. The level is the one by which supply() judges what can be
  // had here, and before holds the indices of the situations from which a move led here. The very
  // first situation lists itself.
  struct Situation {
    Value record;
    int stepId = 0, level = 1;
    bool isEnd = false;
    std::string cause;  // the move that first led here
    std::set<size_t> before;
  };

  Value info() const { return main::quest->getInfo(id_); }
  int stepId() const { return main::quest->getStepId(id_); }
  void fault(int step, const std::string& what) {
    faults_.insert(id_.text() + " step " + std::to_string(step) + " " + what);
  }

  // --- Situations ---

  // All that the quest's further course depends on.
  std::string sign() const {
    // The text built here is the identity of a situation: records with the same text count as one,
    // and only the first is explored. Leaving out something that matters would hide ways through
    // the quest, while adding something that doesn't would multiply the situations.
    Value signs = Value::list({stepId()});
    std::vector<Value> paths;
    for (const Value& next : quests::getStepObjNextList(quest_, stepId()))
      for (const Value& path : plot_.getWatched(next)) paths.push_back(path);
    for (const auto& [eventId, event] : plot_.events) {
      // The set sorts the plays and drops equal ones, so neither their order nor a duplicate makes
      // a new situation.
      std::set<std::string> plays;
      for (const Value& play : events().getHaveInfoList({.eventId = eventId}))
        plays.insert(toJson(Value::list({play["id"] == record().get("randomEventId"), play["episodeId"].str(),
                                         toJson(play["keyTable"]), visitsOf(event, play)})));
      for (const std::string& play : plays) signs.push(eventId.text() + play);
      // An event that has no play and can't begin from outside the quest adds nothing yet; its
      // states count once it is in play.
      if (plays.empty() && !plot_.isAbroad(event)) continue;
      if (const Value& home = homes_.at(eventId)) signs.push(main::location->checkRunRandomEvent(home));
      for (const Value& path : watched_.at(eventId)) paths.push_back(path);
    }
    for (const Value& path : paths) {
      const Value& value = record().table.get(path.path());
      // Numbers are held between -12 and 12: 15 and 40 both sign as 12, so a counter that a loop
      // keeps raising stops making new situations.
      signs.push(value.isNumber() ? Value(math2::limit(value.number(), -kManyTimes, kManyTimes))
                                  : value.str());
    }
    for (const Key token : plot_.tokens)
      signs.push(std::min(main::inventory->getItemCountAll(token), kManyTimes));
    return toJson(signs);
  }

  // The pages of a play that its event asks about, if they were shown.
  static std::string visitsOf(const Value& event, const Value& play) {
    // Each entry is checked alone and leaves one mark, in table order. Two entries of which just
    // the first is met give +-.
    std::string visits;
    for (const Key part : {Key("episodeTable"), Key("choiceTable")})
      for (const auto& [id, record] : event[part])
        for (const Value& entry : record["needEpisode"].items())
          visits += events().checkNeedEpisode(play, Value::list({entry})) ? "+" : "-";
    return visits;
  }

  void note(const std::string& cause) {
    // Steps are gathered even if the situation turns out to be known, since play() later reports
    // the first step missing from this set.
    for (const Value& step : info()["stepList"].items()) entered_.insert(step.whole());
    // The next free index is offered along with the sign. If the sign is known already, nothing is
    // inserted and the result points to the older situation.
    const auto [known, isNew] = known_.emplace(sign(), situations_.size());
    if (isNew) {
      const Value& step = quests::getStepObj(quest_, stepId());
      // The level never falls along a way, because it starts from that of the situation the move
      // came from. The survey runs for new situations only and adds its own faults.
      const int level = std::max(situations_.empty() ? 1 : situations_[now_].level, surveyTargets());
      situations_.push_back({.record = record().table.copy(),
                             .stepId = stepId(),
                             .level = level,
                             .isEnd = quests::isFinal(step) || step["isRemove"],
                             .cause = cause,
                             .before = {}});
    }
    // A known situation gets the link too. Without it findDeadEnds() would overlook ways that join
    // an older one.
    situations_[known->second].before.insert(now_);
  }

  void restore() {
    // A copy is put in, because the coming move changes the record while the saved one has to
    // serve the next move as well.
    record().table = situations_[now_].record.copy();
    record().edit("hp", 100);
    // From here on, what the game derives from the record is brought in line with it. The
    // locations come first, since the lookup of the area asks them.
    main::location->loadAll();
    const geometry2::Point here = geometry2::pointOf(record().get("position"));
    main::cache->edit("area", main::location->getLastLocationByXY(here.x, here.y));
    main::inventory->verifyAll();
    main::inventory->updateMatrixDrop();
    // Time stands still while an event is open and runs otherwise, whatever the last move left
    // behind.
    events().checkResumeCurrent() ? main::game->timePause() : main::game->timeResume();
  }

  // Tries something from the present situation; false says that it couldn't be done.
  void attempt(const std::string& name, const std::function<bool()>& move) {
    restore();
    // A refused move may have changed the record already. Nothing is noted then, and the next
    // restore() wipes the traces out.
    if (!move()) return;
    main::inventory->pickUpAll();
    // While an event is open the quest isn't verified here; that waits for the move that closes
    // the event.
    if (!events().checkResumeCurrent()) main::quest->verifyQuestAll();
    note(name);
  }

  void findDeadEnds() {
    // Marks, backwards from the ends, each situation from which an end can be reached.
    std::vector<bool> canEnd(situations_.size());
    std::vector<size_t> open;
    for (size_t at = 0; at < situations_.size(); ++at)
      if (situations_[at].isEnd) open.push_back(at);
    while (!open.empty()) {
      const size_t at = open.back();
      open.pop_back();
      // A situation can be on the list several times. It spreads only once, which also ends the
      // walk where moves run in a circle.
      if (canEnd[at]) continue;
      canEnd[at] = true;
      open.insert(open.end(), situations_[at].before.begin(), situations_[at].before.end());
    }
    // Where no end is reached at all, it is enough to name the step at which the play stops.
    int furthest = 0;
    // This keeps the step of the situation found last, which need not be the highest number.
    // Situations before the quest has begun have step 0 and are passed over.
    for (const Situation& one : situations_) furthest = one.stepId ? one.stepId : furthest;
    // Every situation descends from the first one, so if that one reaches no end, none does.
    if (!canEnd[0] && furthest) return fault(furthest, "can't be left");
    for (size_t at = 0; at < situations_.size(); ++at) {
      const Situation& one = situations_[at];
      // Names only the brink, where a move led from a situation that could still end to one that
      // can't. If 1 can end, and 3 and then 4 follow it without an end, just 3 is reported.
      if (!canEnd[at] && one.stepId &&
          std::ranges::any_of(one.before, [&](size_t old) { return canEnd[old]; }))
        fault(one.stepId, "can't be left after " + one.cause);
    }
  }

  // --- Targets and needs ---

  // Looks at where the pending steps point; answers the level that the land there is meant for.
  int surveyTargets() {
    int level = 1;
    for (const Value& next : quests::getStepObjNextList(quest_, stepId())) {
      const int nextId = next["id"].whole();
      // The needed level is either at index 1 of a list or a bare number; the inner call is the
      // default for the second form.
      level = std::max(level, next["needLevel"][1].whole(next["needLevel"].whole()));
      // The targets of each pair of present and next step are looked at once. The needed level
      // above counts every time.
      if (!surveyed_.emplace(stepId(), nextId).second) continue;
      const std::vector<Value> targets =
          quests::getTargetAreaList(quest_, {.info = info(), .stepObjNext = next});
      if (next["addEventArea"] &&
          events().getHaveInfoList({.questObjId = id_, .questStepId = nextId}).empty())
        fault(nextId, "finds no place for its event " + next["addEventArea"][1].str());
      for (const Value& target : targets) {
        const auto point = main::location->getXY(target);
        if (!point) {
          fault(nextId, "points to " + target.str() + ", which is nowhere on the map");
          continue;
        }
        main::biome->verifyBiomeXY(point->x, point->y);
        if (main::biome->getAccurateId(point->x, point->y) == WATER) fault(nextId, "points into the water");
        level = std::max(level, levelAt(*point));
      }
    }
    return level;
  }

  // Hands over what anybody could have found, bought or made by now.
  void supply(const Value& need, const std::string& who) {
    const std::vector<Key> ids = goods::bearers(need[1]);
    const double count = need[2].number(1);
    // An inverted need asks for the thing to be absent, and a quest token has to be won in the
    // play, so neither is handed out. Looking at the first bearer suits the way QuestPlot::want()
    // takes the bearers of a tag in together.
    if (need["isInvert"] || (!ids.empty() && plot_.tokens.contains(ids.front()))) return;
    if (main::inventory->getItemTagCount({.id = need[1], .isAll = true}) >= count) return;
    const int level = situations_[now_].level;
    // What can be had is worked out once for each level, starting from the goods that are handed
    // out, and kept for later needs.
    auto [known, isNew] = goods_.try_emplace(level, handedOut_);
    if (isNew) goods::makeAll(known->second, level);
    const auto found = std::ranges::find_if(ids, [&](Key id) { return known->second.contains(id); });
    if (found == ids.end())
      faults_.insert(who + " needs " + need[1].str() + ", which nothing gives by level " +
                     std::to_string(level));
    // The thing is added even after the fault, so the play goes on and can show what is wrong
    // further along. A need without any bearer adds nothing.
    if (!ids.empty())
      main::inventory->add(
          {.id = found == ids.end() ? ids.front() : *found, .quantity = count, .notCheck = true});
  }

  // Makes an action as easy as it can be; answers it then, or nothing when it still can't be done.
  Value prepare(const Value& action, const Value& event, const std::string& who) {
    const Value plain = plot_.withoutCircumstances(action, event), play = events().getCurrentInfo();
    const CraftOptions options{.event = plain, .eventInfo = play};
    CraftOptions withoutThings = options;
    withoutThings.notCheckNeed = true;
    // The first check leaves the things aside. An action that is barred for another reason stops
    // here, before goods are handed over or reported as missing.
    if (!main::craft->check(withoutThings)) return {};
    for (const Key list : {Key("need"), Key("needAnywhere")})
      for (const Value& need : plain[list].items()) supply(need, who);
    // The second check includes the things, because supply() holds back quest tokens. While one is
    // lacking, the answer is empty and the move fails.
    return main::craft->check(options) ? plain : Value();
  }

  // --- Moves ---

  void explore() {
    restore();
    // While an event is open, its answers are the only moves. The play is copied, as each attempt
    // replaces the record that it comes from.
    if (const Value play = events().getCurrentInfo()) return answerPage(play.copy());
    const int step = stepId();
    std::vector<Value> pending = quests::getStepObjNextList(quest_, step);
    if (step && pending.empty() && situations_[now_].isEnd) return;
    // A quest at step 0 that checks its own start is treated as if step 1 were pending.
    if (!step && quest_["checkToStart"]) pending = {quests::getStepObj(quest_, 1)};
    const Value waiting = record().get("randomEventList").copy();

    for (const Value& next : pending)
      if (!next["notCheckStep"]) attempt("step " + next["id"].str(), [&] { return serve(next); });
    // Only steps beyond the present one are given, so this move never throws the quest back.
    for (const int given : plot_.givenSteps)
      if (given > step)
        attempt("it is given", [&] { return main::quest->addQuest({.id = id_, .stepId = given}), true; });
    // The play is looked up again by its id within the move, because restore() has put another
    // table in place by then.
    for (const Value& play : waiting.items())
      if (plot_.events.contains(play["eventId"]))
        attempt("going to " + play["eventId"].str(), [&] { return visit(events().getInfoObj(play["id"])); });
    // Events that wait already are left out here, since the moves above go to them.
    for (const auto& entry : plot_.events)
      if (plot_.isAbroad(entry.second) && !indexOfList(waiting, "eventId", entry.first))
        attempt("meeting " + entry.first.text(), [&] { return meet(entry.second); });
    for (const goods::Doing& doing : plot_.doings) attempt(doing.name, [&] { return use(doing); });
  }

  // Does what a pending step asks, and lets the verification find it.
  bool serve(const Value& next) {
    const std::string who = id_.text() + " step " + next["id"].str();
    if (const auto point = main::location->getXY(next["placeId"])) {
      arrive(*point);
      // An event outside the plot may begin on arrival. It is closed at once, so the play doesn't
      // wander into its pages.
      if (events().checkResumeCurrent() && !plot_.events.contains(events().getCurrentInfo()["eventId"]))
        events().complete();
    }
    record().edit("seconds", next["delayTime"].number(), "+");
    // The illness from fallIll() has to be gone for such a step, so healing is taken as done.
    if (healedBy(next)) record().edit("diseaseList", {});
    count(next, who);
    const Value plain = prepare(next, {}, who);
    if (!plain) return false;
    Value steps = quest_["stepList"];
    // The eased step stands in the list only while the quest is verified. The full one goes back
    // right after, because sign() and later moves read the same list.
    steps.set(next["id"], plain);
    main::quest->verifyQuestAll();
    steps.set(next["id"], next);
    return true;
  }

  void count(const Value& next, const std::string& who) {
    QuestNews news;
    if (const Value& kills = next["needKillUnit"]) {
      // The last unit that bears the tag stands for all the prey. For a count of 5 it goes into
      // the news five times, so one update reports the whole hunt.
      Value prey;
      for (const auto& [unitId, unit] : main::battle->unit.getAll())
        if (checkTag(unit, kills[1])) prey = unit;
      if (!prey) faults_.insert(who + " hunts the unknown " + kills[1].str());
      for (int killed = 0; prey && killed < kills[2].whole(); ++killed) news.unitObjList.push(prey);
    }
    for (const Value& sale : next["needBuyerSell"].items())
      if (sale[2] != Value("all")) supply(Value::list({sale[2], sale[3]}), who);
    news.buyerSellList = next["needBuyerSell"];
    news.eventSpendList = next["needEventItemSpend"];
    main::quest->updateStepList(news);
  }

  bool isOpen(const Value& event) {
    // A condition that is absent bars nothing. For one that is present, prepare() hands over what
    // it needs, so asking can change the inventory.
    return std::ranges::all_of(
        std::array{event["eventForRun"], event["eventForAccess"]},
        [&](const Value& bar) { return !bar || prepare(bar, event, event["id"].str()); });
  }

  // Goes to an event that waits. Where it doesn't begin by itself, it is opened from the panel or the base.
  bool visit(const Value& play) {
    const Value event = events().get(play["eventId"]);
    const Value areaId = play["areaId"] ? play["areaId"] : quests::getBaseNpc(play["baseId"])["areaId"];
    if (const auto point = main::location->getXY(areaId)) {
      arrive(*point);
      const Value& here = main::cache->get("area");
      // Standing in the area itself or in one whose parent it is will do.
      if (here["id"] != areaId && here["parentId"] != areaId)
        fault(stepId(), "has " + event["id"].str() + " wait where nobody can stand: " + here["id"].str());
    }
    // The arrival may have begun this very play, and then nothing is left to do. Another event
    // that began instead is closed before this one is opened.
    if (events().getCurrentInfo() == play) return true;
    if (events().checkResumeCurrent()) events().complete();
    if (!isOpen(event)) return false;
    events().run({.id = event["id"], .info = play});
    return true;
  }

  bool meet(const Value& event) {
    const Value home = homes_.at(event["id"]);
    if (home && !main::location->checkRunRandomEvent(home)) return false;
    const Value guard =
        Value::record({{"needQuestState", home["needQuestState"]}, {"needState", home["needState"]}});
    if (!isOpen(event) || !prepare(guard, event, "")) return false;
    if (home) arrive({home["x"].number(), home["y"].number()});
    // If the arrival has begun an event by itself, no second one is started over it.
    if (!events().checkResumeCurrent()) events().run({.id = event["id"], .area = home, .notArea = !home});
    return true;
  }

  bool use(const goods::Doing& doing) {
    const Key itemId = doing.item["id"];
    if (doing.item) supply(Value::list({itemId, 1}), doing.name);
    // supply() doesn't hand out quest tokens, so this move fails until the play has brought the
    // survivor one.
    if (doing.item && main::inventory->getItemCountAll(itemId) < 1) return false;
    const Value plain = prepare(doing.record, {}, doing.name);
    return plain && main::craft->run({.event = plain, .id = itemId, .eventName = doing.eventName});
  }

  void answerPage(const Value& play) {
    const Value event = events().get(play["eventId"]);
    for (const Value& answer :
         events().episode.getChoiceList(story::getEpisode(event, play["episodeId"]), true)) {
      if (answer["isSlotGroup"]) continue;
      const std::string name = event["id"].str() + " choice " + answer["id"].str();
      if (!story::hasEnemy(answer)) {
        attempt(name, [&] { return give(answer, name); });
        continue;
      }
      // An answer with a battle splits into three moves. Flight and death share the second block,
      // but a death goes through afterDeath() and doesn't complete the answer.
      const auto blocks = story::getAfterBattleEvents(answer);
      attempt(name + " and a win", [&] { return give(answer, name, blocks.first); });
      attempt(name + " and a flight", [&] { return give(answer, name, blocks.second); });
      attempt(name + " and a death", [&] {
        if (!prepare(answer, event, name)) return false;
        events().afterDeath(blocks.second);
        main::game->timeResume();
        return true;
      });
    }
  }

  // A battle is not fought: nobody comes, and the story goes on as `afterBattle` says.
  bool give(const Value& answer, const std::string& name, const Value& afterBattle = {}) {
    Value plain = prepare(answer, story::getParent(answer), name);
    if (!plain) return false;
    if (afterBattle) {
      // The changes go to the table made by prepare(), not to the event's own answer. With the
      // enemies and the next page taken out, the given block alone carries the story on; it hangs
      // on a win over nobody, even when it tells of a flight.
      for (const Key key : {Key("enemyId"), Key("enemyList"), Key("enemyEventGroup"), Key("goToEpisode")})
        plain.set(key, {});
      plain.set("enemyGroup", Value::record({{"id", "nobody"}})).set("onAfterWin", afterBattle);
    }
    events().choice.complete(plain);
    return true;
  }

  template <class Of>
  std::map<Key, std::invoke_result_t<Of, Value>> ofEachEvent(const Of& of) const {
    std::map<Key, std::invoke_result_t<Of, Value>> all;
    for (const auto& [eventId, event] : plot_.events) all[eventId] = of(event);
    return all;
  }

  // The plot has to stay ahead of the homes and watched states, since members are initialized in
  // the order of declaration and those two are computed from it.
  const QuestPlot plot_;
  const Value quest_;
  const Key id_;
  const std::map<Key, Value> homes_ = ofEachEvent(&QuestPlot::getHome);
  const std::map<Key, std::vector<Value>> watched_ =
      ofEachEvent([this](const Value& event) { return plot_.getWatched(event, event); });
  const goods::Keys handedOut_ = goods::handedOut();
  std::map<int, goods::Keys> goods_;  // what can be had, by level

  std::deque<Situation> situations_;
  size_t now_ = 0;
  // Leads from a sign to the index of its situation.
  std::map<std::string, size_t> known_;
  std::set<int> entered_;
  std::set<std::pair<int, int>> surveyed_;
  std::set<std::string> faults_;
};

}  // namespace

std::set<std::string> playQuest(Key id) {
  // Other quests stay out of the play, and it leaves the game as it found it.
  const Value all = main::quest->table, before = record().table.copy();
  // The player is built while the quest table is still whole, because QuestPlot compares this
  // quest with the others in it.
  Player player(all[id]);
  main::quest->table = Value::record({{id, all[id]}});
  record().edit("questList", Value::table());
  fallIll(all[id]);
  const std::set<std::string> faults = player.play();
  main::quest->table = all;
  record().table = before;
  // The locations are loaded from the record, so this comes after the old one is back.
  main::location->loadAll();
  return faults;
}

}  // namespace vastel
