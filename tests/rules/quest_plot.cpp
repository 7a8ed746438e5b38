/*
 * Works out which part of the game bears on one quest. Effects collects what a piece of content
 * writes, gives and begins and which quest steps it sets; the constructor spreads outwards from
 * the quest over these effects, taking in events and doings that touch it or something taken in
 * before. isOwn() then tells the states that the play must meet from mere circumstances.
 * withoutCircumstances() uses it to ease an action, and getWatched() to list the states by which
 * situations are told apart.
 */
#include "quest_plot.h"

#include "each_table.h"
#include "rules/craft/deed.h"
#include "rules/events/random_event.h"
#include "rules/places/location.h"
#include "rules/quests/quest.h"

namespace vastel {

namespace {

// The conditions that a play has to meet for real.
const goods::Keys kPlayed = {"need",         "needAnywhere",     "needState",   "needQuestState",
                             "needEventKey", "needCityEventKey", "needEpisode", "chestId"};

std::string nameOf(const Value& path) {
  std::string name;
  // Every part ends with a dot, so a path of memory and door becomes "memory.door." and a test for
  // the start "memory." can't match a longer first part.
  for (const Key step : path.path()) name += step.text() + ".";
  return name;
}

// The entries that have to be met; none when one that hasn't suffices alone.
template <class Test>
Value keptOf(const Value& entries, const Test& isKept) {
  // If the first of two entries is kept and the second is dropped but marked isOr, the result is
  // empty: the dropped one counts as met, and it would have sufficed.
  Value kept;
  for (const Value& entry : entries.items())
    if (isKept(entry))
      kept.push(entry);
    else if (entry["isOr"])
      return {};
  return kept;
}

}  // namespace

void QuestPlot::Effects::add(const Value& all) {
  eachTable(all, [&](const Value& record) {
    for (const Value& entry : record["setState"].items()) written.insert(nameOf(entry[1]));
    // An entry without a number stands for step 1.
    for (const Value& entry : record["setQuestStep"].items()) steps[entry[1]].insert(entry[2].whole(1));
    for (const Value& gift : goods::giftsOf(record)) given.insert(gift[1]);
    for (const Value& id :
         {record["addEventArea"][1], record["runRandomEvent"]["id"], record["randomEventId"]})
      if (id) begun.insert(id);
    for (const Key talks : {Key("npcEventList"), Key("feastTalkList")})
      for (const Value& id : record[talks].items()) begun.insert(id);
    for (const auto& [id, answer] : record["choiceTable"])
      if (answer["npcId"]) begun.insert(answer["npcId"]);
  });
}

const QuestPlot::Effects& QuestPlot::outsideQuestsAndEvents() {
  // Gathered at the first call and shared by all plots, since nothing in it depends on the quest
  // played.
  static const Effects all = [] {
    Effects effects;
    effects.begun = {"halloween_reaper", "new_year_prologue"};  // by the screens that explain a holiday
    for (const std::string folder :
         {"config", "quests", "bases", "level", "explore", "battle", "world", "season"})
      for (const std::string& file : contentFiles(folder)) {
        // The quests are left to the constructor, which has to tell the played one from the
        // others.
        if (file.starts_with("quests/quest_list")) continue;
        const Value list = content(file);
        effects.add(list);
        if (folder == "explore" || folder == "battle" || folder == "bases")
          goods::noteHandedOut(list, folder == "battle" ? goods::Keys{"loot"} : goods::Keys(), effects.given);
      }
    return effects;
  }();
  return all;
}

QuestPlot::QuestPlot(const Value& played) : quest(played) {
  for (const auto& [id, other] : main::quest->getAll()) (other == quest ? own_ : outside_).add(other);
  givenSteps = outside_.steps[quest["id"]];
  for (const Value& step : quest["stepList"].items()) {
    wantNeedsOf(step);
    for (const Value& entry : step["needState"].items()) awaited_.insert(nameOf(entry[1]));
  }

  // A copy, so own_ keeps the quest's effects alone while this one also gathers those of all
  // events and of the doings on offer.
  Effects inPlay = own_;
  for (const auto& [id, event] : main::randomEvent->getAll()) ofEvent_[id].add(event), inPlay.add(event);
  std::vector<std::pair<goods::Doing, Effects>> uses;
  for (const goods::Doing& doing : goods::doings())
    if (doing.isOffered())
      uses.emplace_back(doing, Effects()).second.add(doing.record), inPlay.add(doing.record);
  writtenInPlay_ = inPlay.written;

  // What bears on something that bears on the quest does so too.
  goods::Keys placed = own_.begun;
  for (size_t known = SIZE_MAX; std::exchange(known, events.size() + doings.size()) != known;) {
    for (const auto& [id, effects] : ofEvent_) {
      if (events.contains(id) || !(placed.contains(id) || bears(effects))) continue;
      events[id] = main::randomEvent->get(id);
      // The needs of a new event can add tokens, and the event itself now counts in bears().
      // Something refused before may therefore be taken in by a later pass.
      wantNeedsOf(events[id]);
      for (const Key next : effects.begun)  // places of note are tales apart
        if (!main::randomEvent->get(next, "isMapIcon")) placed.insert(next);
    }
    // A use that is taken in leaves the list, so it enters the doings once.
    std::erase_if(uses, [&](const auto& use) {
      if (!bears(use.second)) return false;
      doings.push_back(use.first);
      wantNeedsOf(use.first.record);
      if (use.first.item) want(use.first.item["id"]);
      return true;
    });
  }
}

bool QuestPlot::bears(const Effects& effects) const {
  // There are four ways to matter: setting a step of this quest, writing a state that its steps
  // await, giving a token, or beginning an event already taken in.
  return effects.steps.contains(quest["id"]) ||
         std::ranges::any_of(effects.written,
                             [&](const std::string& path) { return awaited_.contains(path); }) ||
         std::ranges::any_of(effects.given, [&](Key id) { return tokens.contains(id); }) ||
         std::ranges::any_of(effects.begun, [&](Key id) { return events.contains(id); });
}

void QuestPlot::wantNeedsOf(const Value& all) {
  eachTable(all, [&](const Value& record) {
    for (const Key list : {Key("need"), Key("needAnywhere")})
      for (const Value& need : record[list].items()) want(need[1]);
  });
}

void QuestPlot::want(Key idOrTag) {
  const std::vector<Key> ids = goods::bearers(idOrTag);
  // All bearers become tokens or none does. If a tag has two bearers and one of them is no quest
  // thing or is given outside, the need can be met without the quest, and the player may simply be
  // handed it.
  if (std::ranges::all_of(ids, [&](Key id) {
        return checkTag(main::itemlist->get(id), "category_quest") && !outside_.given.contains(id);
      }))
    tokens.insert(ids.begin(), ids.end());
}

bool QuestPlot::isAbroad(const Value& event) const {
  // Such an event can begin without the quest's doing, so the player may meet it at any time its
  // conditions allow.
  return event["trigger"].text("default") != "default" || event["baseId"] ||
         outside_.begun.contains(event["id"]);
}

Value QuestPlot::getHome(const Value& event) {
  const std::vector<Value> places = main::location->getObjList({.randomEventId = event["id"]});
  // With several places or none there is no single home, and the answer is empty.
  return places.size() == 1 ? places.front() : Value();
}

bool QuestPlot::isOwn(const Value& path, const Value& event) const {
  const std::string name = nameOf(path);
  const bool isWrittenOutside = outside_.written.contains(name);
  if (!isWrittenOutside && !writtenInPlay_.contains(name)) return name.starts_with("memory.");  // never met
  // A state that the quest's steps await counts if anything in play writes it, even if it is also
  // written outside.
  if (awaited_.contains(name)) return writtenInPlay_.contains(name);
  // Any other state belongs to an event only if no other event and nothing outside writes it. If
  // event A alone writes it, A's condition on it is kept, while B's is dropped as a circumstance.
  return !isWrittenOutside && std::ranges::all_of(ofEvent_, [&](const auto& other) {
    return other.first == Key(event["id"]) || !other.second.written.contains(name);
  });
}

Value QuestPlot::withoutCircumstances(const Value& record, const Value& event) const {
  Value plain = Value::table();
  // The result is a new table, so the content stays as it is. A key is copied if it has no rule,
  // if its rule has no holds, or if it is among those played for real.
  for (const auto& [key, value] : record)
    if (const action::Rule* rule = action::ruleOf(key); !rule || !rule->holds || kPlayed.contains(key))
      plain.set(key, value);
  // These two lists were copied whole above and are now replaced by the entries that concern the
  // quest.
  plain.set("needState",
            keptOf(record["needState"], [&](const Value& entry) { return isOwn(entry[1], event); }));
  return plain.set("needQuestState", keptOf(record["needQuestState"],
                                            [&](const Value& entry) { return entry[1] == quest["id"]; }));
}

std::vector<Value> QuestPlot::getWatched(const Value& records, const Value& event) const {
  std::vector<Value> paths;
  eachTable(records, [&](const Value& record) {
    // The test is the same as in withoutCircumstances(), so the states watched are those whose
    // conditions stay in force.
    for (const Value& entry : record["needState"].items())
      if (isOwn(entry[1], event)) paths.push_back(entry[1]);
  });
  return paths;
}

}  // namespace vastel
