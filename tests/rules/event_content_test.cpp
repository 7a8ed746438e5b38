/*
 * The shipped random events are treated as graphs, with episodes as pages and choices as the
 * answers that lead between them. The helpers walk these graphs with different rules about which
 * answers may be taken, and each test demands something of what the walk finds. Faults are
 * collected instead of stopping at the first, then printed together when the test ends. Some tests
 * also set the area, biome, daylight or story ending in the game's state, since the game's own
 * checks read them from there.
 */
#include <gtest/gtest.h>

#include <cstdio>
#include <map>
#include <set>

#include "base/content.h"
#include "base/helpers.h"
#include "base/list_text.h"
#include "each_table.h"
#include "fixture.h"
#include "rules/craft/deed.h"
#include "rules/land/biome.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "services/storage/cache.h"
#include "services/texts/lists.h"
#include "test_items.h"

// Walks every event as it ships. What fails here is the work list for writers.
namespace vastel {

namespace {

using Keys = std::set<Key>;

std::vector<Value> choicesOf(const Value& page) {
  return main::randomEvent->episode.getChoiceList(page, true);
}
std::vector<Value> idsIn(const Value& next) {
  std::vector<Value> ids = story::oneOrMany(next);
  // An entry is either a plain id or a table that holds one under episodeId. The id is copied out
  // before the entry that owns it is overwritten.
  for (Value& id : ids) id = id.isTable() ? Value(id["episodeId"]) : id;
  return ids;
}
// The pages to which an answer leads, and whether it may also end the event.
std::vector<Value> nextOf(const Value& answer) { return idsIn(story::getNextEpisode(answer)); }
// A fight has two outcomes, and each can lead on or not. The event may end as soon as one of them
// names no further episode.
bool mayEnd(const Value& answer) {
  if (!story::hasEnemy(answer)) return story::hasEnding(answer);
  const auto [win, loss] = story::getAfterBattleEvents(answer);
  return !win["goToEpisode"] || !loss["goToEpisode"];
}

// Collects the pages that can be reached from the given ones by allowed answers. The starting
// pages belong to the result whatever the rule says, and ids without a page are passed over.
template <class Allowed>
Keys reached(const Value& event, std::vector<Value> open, const Allowed& isAllowed) {
  Keys seen;
  while (!open.empty()) {
    const Value page = story::getEpisode(event, open.back());
    open.pop_back();
    // Each page is expanded once only, which ends the walk even where pages lead back to each
    // other.
    if (!page || !seen.insert(page["id"]).second) continue;
    for (const Value& answer : choicesOf(page))
      if (isAllowed(answer))
        for (const Value& id : nextOf(answer)) open.push_back(id);
  }
  return seen;
}
bool isAny(const Value&) { return true; }

// Open to a survivor who has nothing and knows nothing, and needing no luck with a code.
bool isFree(const Value& answer) {
  // Whatever field has a rule that can refuse counts as a condition, so a new kind of condition is
  // covered without a change here. chestId is the one exception.
  for (const auto& [key, value] : answer)
    if (const action::Rule* rule = action::ruleOf(key); rule && rule->holds && key != Key("chestId"))
      return false;
  return !answer["minigameCodeList"] && !answer["isSlotGroup"];
}

bool gains(const Value& record) {
  bool isHealed = false;
  // Radiation is the one stat whose fall is a gain, so its sign is read the other way round.
  for (const auto& [stat, change] : record["character"])
    isHealed |= stat == Key("radiation") ? change.number() < 0 : change.number() > 0;
  return isHealed || record["give"] || record["giveRandom"] || record["chestId"] ||
         record["exp"].number() > 0 || record["addCurrency"] || record["addEventCurrency"] ||
         record["reputation"].number() > 0;
}
// Whether an answer can be given again and again: it uses nothing up, risks no fight, and isn't barred by
// what the story remembers.
bool isRepeatable(const Value& answer) {
  // Only a need with a true third value is used up. A tool that is merely required doesn't keep an
  // answer from being given again.
  for (const Value& need : answer["need"].items())
    if (need[3]) return false;
  return !answer["needEpisode"] && !answer["needEventKey"] && !answer["needState"] &&
         !answer["needCurrency"] && !answer["needEventCurrency"] && !answer["isBarter"] &&
         !story::hasEnemy(answer);
}

// Whether a record's conditions on how the main story has ended hold. All others count as met.
bool holdsAtTheEnd(const Value& record) {
  // Entries are picked by the second part of their path, as in {"memory", "ending"}, and put to
  // the game's own check. The ending must already be set on the character. A record without such
  // entries passes.
  Value known = Value::table();
  for (const Value& entry : record["needState"].items())
    if (entry[1][2] == Value("ending")) known.push(entry);
  return main::craft->check({.event = Value::record({{"needState", known}})}).isAllowed;
}

}  // namespace

class EventContent : public testing::Test, protected HeadlessGame {
 protected:
  EventContent() {
    main::character->createNew({});
    main::randomEvent->initAll();
  }
  // Runs after each test body, so a single demand that failed anywhere makes that test fail here,
  // with the whole list printed.
  void TearDown() override {
    for (const std::string& fault : faults_) std::printf("%s\n", fault.c_str());
    EXPECT_EQ(faults_.size(), 0u);
  }
  template <class Holds>
  void demand(const Holds& holds, const std::string& who, const std::string& otherwise) {
    // The cast accepts values, pointers and flags alike. Faults are kept in a set, so one found in
    // many combinations of place and hour is listed once, and the list is sorted.
    if (!static_cast<bool>(holds)) faults_.insert(who + " " + otherwise);
  }
  // A tale that asks for nothing but a place and an hour, and whether it comes there.
  static Value onlyWhereAndWhen(const Value& event) {
    // Works on a copy, so the shipped event keeps its conditions for later tests. Apart from area,
    // biome and daylight all demands are dropped, the zone level too; what then refuses a tale can
    // only be its place or hour.
    Value tale = event.copy(), where = Value::table();
    const Value& asks = event["eventForRun"];
    for (const Key key : {Key("needArea"), Key("needBiome"), Key("notBiome")}) where.set(key, asks[key]);
    for (const Value& entry : asks["needCache"].items())
      if (entry[1] == Value("dayLight")) where.sub("needCache").push(entry);
    return tale.set("eventForRun", where).set("zoneLevel", {});
  }
  static bool comesTo(const Value& tale, const Value& place, int ground, double light) {
    // The three entries are overwritten on each call, so the answer belongs to this combination
    // alone and nothing needs to be put back.
    main::cache->edit("area", place);
    main::cache->edit("biome", main::biome->get(ground));
    main::cache->edit("dayLight", light);
    return main::randomEvent->checkObjList(Value::record({{"obj", tale}, {"area", place}}));
  }
  static std::vector<Value> events() { return story::inOrder(main::randomEvent->getAll()); }
  static std::string named(const Value& part) {
    // Only pages have a choiceList, which tells the two kinds of part apart.
    return part["parentId"].str() + (part["choiceList"] ? " episode " : " choice ") + part["id"].str();
  }

 private:
  std::set<std::string> faults_;
};

TEST_F(EventContent, PagesAndAnswersLeadToOneAnother) {
  // Shared by all files, so an id used in two different files is found as well as one repeated
  // within a file.
  Keys seen;
  for (const std::string& file : contentFiles("events/random_event_list")) {
    demand(content(file).length() > 0, file, "is empty or cannot be read");
    for (const Value& event : content(file).items())
      demand(seen.insert(event["id"]).second, event["id"].str(), "stands a second time in " + file);
  }
  for (const Value& event : events()) {
    // Events with the default trigger need no chance of their own. All others must reach at least
    // 0.001.
    demand(event["trigger"].text() == "default" || event["chance"].number() >= 0.001, event["id"].str(),
           "can never happen");
    for (const Value& page : story::getEpisodeObjList(event))
      for (const Value& id : page["choiceList"].items())
        demand(story::getChoice(event, id), named(page), "offers the missing choice " + id.str());
    for (const Value& answer : story::getChoiceObjList(event, {.notGenerated = true})) {
      for (const Value& id : nextOf(answer))
        demand(story::getEpisode(event, id), named(answer), "leads to the missing episode " + id.str());
      demand(!story::getEpisodeList(answer).empty(), named(answer), "is offered on no page");
      // A barter needs a first need to pay with and a gift whose amount is one number; a range
      // such as {1, 2} is refused.
      demand(!answer["isBarter"] || (answer["need"][1] && answer["give"][1][2].isNumber()), named(answer),
             "barters without a need and a fixed gift");
    }
  }
  for (const auto& [id, speaker] : main::randomEvent->speakers.getAll())
    demand(speaker["name"] && (speaker["imageId"] || speaker["image"]), id.text(),
           "speaks without a name or a face");
  // Other content can start events too. Each table at any depth is searched, since randomEventId
  // may stand deep inside a record.
  for (const char* folder : {"world", "explore", "items/kinds"})
    for (const std::string& file : contentFiles(folder))
      eachTable(content(file), [&](const Value& row) {
        if (const Value& id = row["randomEventId"])
          demand(main::randomEvent->get(id), file, "names the unknown event " + id.str());
      });
}

TEST_F(EventContent, EveryTextIsWrittenInBothLanguages) {
  for (const std::string language : {"ru", "en"}) {
    const Value tree = shippedTexts(language);
    for (const Value& event : events())
      for (const std::string family : {"episode", "choice"})
        for (const Value& part : story::inOrder(event[family + "Table"])) {
          const Value& id = part["textId"];
          // A textId comes in three forms: a table is a path from the root of the texts, a word is
          // a key at the root, and anything else is looked up under the event and its family.
          const Value& text = id.isTable()  ? tree.get(id.path())
                              : id.isText() ? tree[id]
                                            : tree["randomEvent"][event["id"]][family][id];
          demand(part["isGenerated"] || part["isBarter"] || !text.text().empty(), named(part),
                 "has no text in " + language);
        }
  }
}

TEST_F(EventContent, EveryPageIsReachedAndCanBeLeftWithEmptyHands) {
  Value starts = Value::table();  // the pages at which others put an event
  // An event needn't begin at its own episodeStart: other records can put it on a page in three
  // ways, and all are gathered here by event id. Without them such pages would be reported as
  // never reached.
  eachTable(main::randomEvent->getAll(), [&](const Value& record) {
    const auto note = [&](const Value& event, const Value& pages) {
      for (const Value& id : idsIn(pages)) starts.sub(event).push(id);
    };
    note(record["addEventArea"][1], record["addEventArea"]["episodeStart"]);
    note(record["runRandomEvent"]["id"], record["runRandomEvent"]["episodeId"]);
    for (const Value& entry : record["setCityEventEpisode"].items()) note(entry[1], entry[2]);
  });
  for (const Value& event : events()) {
    std::vector<Value> first = idsIn(event["episodeStart"]);
    for (const Value& id : starts[event["id"]].items()) first.push_back(id);
    for (const Value& id : first)
      demand(story::getEpisode(event, id), event["id"].str(), "starts at the missing episode " + id.str());
    // Conditions are ignored here; a page counts as reached if any answer at all leads to it.
    const Keys shown = reached(event, first, isAny);
    bool canComplete = false;
    for (const Value& page : story::getEpisodeObjList(event)) {
      demand(shown.contains(page["id"]), named(page), "is never reached");
      bool canLeave = false;
      // The way out may be several pages long. Each step and the final answer must be free, so a
      // free path that ends at a conditional exit doesn't count.
      for (const Key id : reached(event, {page["id"]}, isFree))
        for (const Value& answer : choicesOf(story::getEpisode(event, id)))
          canLeave |= isFree(answer) && mayEnd(answer);
      demand(canLeave, named(page), "traps a survivor who has nothing: no way out without a condition");
      // Leaving by a pause isn't completing. At least one answer must end the event for good,
      // unless it is removed on pause or belongs to an npc.
      for (const Value& answer : choicesOf(page)) canComplete |= mayEnd(answer) && !answer["isEventPause"];
    }
    demand(canComplete || event["isRemoveOnPause"] || event["npcId"], event["id"].str(),
           "can only be paused");
  }
}

TEST_F(EventContent, NoLoopGainsAnything) {
  for (const Value& event : events()) {
    // These events return to their first page when they are opened again, which makes pausing and
    // coming back a loop as well.
    const bool startsAnew = event["isAlwaysFirstEpisode"] || event["isEpisodeOrderFromEnd"];
    for (const Value& page : story::getEpisodeObjList(event))
      for (const Value& answer : choicesOf(page)) {
        if (!isRepeatable(answer)) continue;
        std::vector<Value> next = nextOf(answer);
        if (answer["isEventPause"] && next.empty() && !event["isRemoveOnPause"]) {
          demand(!gains(answer), named(answer), "gains, pauses, and can be given again");
          // The pause leads nowhere by itself, so the first page is put in as its next step. An
          // event with several possible starts is left out.
          if (startsAnew && !event["episodeStart"].isTable()) next = {event["episodeStart"]};
        }
        // A page can give something by being shown. That counts only if the page isn't barred by
        // what it uses up or remembers.
        const bool isGain = gains(answer) || (gains(page) && isRepeatable(page));
        // The fault is a way back: if repeatable answers lead from here to the same page, the gain
        // can be collected without end.
        demand(!isGain || !reached(event, next, isRepeatable).contains(page["id"]), named(answer),
               "gains in a loop through episode " + page["id"].str());
      }
  }
}

TEST_F(EventContent, TalesComeOnlyWhereTheirOwnWordsBelong) {
  // What a first page speaks of, and where that can't be.
  constexpr std::string_view kHomely[] = {
      " foundry", " vegetable beds", " well ",    " stove", " shed",       " cellar",   " roofs",
      " house",   " lift ",          " doorpost", " flat",  " front wall", " the door", " institute"};
  constexpr std::string_view kRural[] = {
      " field", " forest", " steppe", " taiga", " muskeg", " middle of nowhere", " as far as you can see"};
  constexpr std::string_view kBare[] = {"ship", "oil_rig", "cave", "crater", "quarry", "den", "street"};
  // Open land is an empty place on purpose: it stands for being in no area. The entries written
  // here cover kinds that need a certain type or tag.
  std::map<std::string, Value> places = {
      {"open land", {}},
      {"camp", Value::record({{"areaType", CAMP}})},
      {"house", listOf("{areaType= 2, tagTable= {site_house_tag= true}}")},
      {"street", listOf("{areaType= 2, tagTable= {site_road_tag= true}}")}};
  for (const Value& place : main::location->getObjList({}))
    places[place["isBaseNpc"] ? "settlement" : place["imageFile"].str()] = place;
  std::map<std::string, int> told;

  for (const Value& event : events()) {
    if (event["trigger"].text() == "default") continue;
    const std::string id = event["id"].str();
    // Only a view into the event's own text. It stays valid because the checks below work on the
    // copied tale.
    const std::string_view text = story::getEpisode(event, 1)["text"].text();
    const bool isDoor = event["trigger"].text() == "enterToArea", isDue = event["chance"].number() >= 1;
    // A tale that is certain to come is tied to its moment and not to its surroundings, so it may
    // come in a settlement, as may the two named ones.
    const bool isAtHome = isDue || id == "dream_of_kitchen" || id == "birthday";
    const Value tale = onlyWhereAndWhen(event);
    bool comes = false;
    for (const auto& [kind, place] : places)
      for (int ground = WASTELAND; ground <= BIOME_CITY; ++ground)
        for (const int light : {0, 1}) {
          // A tale told on entering needs something to enter, so open land is passed over for it.
          if ((isDoor && !place) || !comesTo(tale, place, ground, light)) continue;
          comes = true;
          ++told[kind];
          demand(isAtHome || kind != "settlement", id, "comes in the middle of a settlement");
          // Water is allowed only to a tale that names it in needBiome; having no biome condition
          // isn't enough.
          demand(isDue || ground != WATER || indexOf2(event["eventForRun"]["needBiome"], WATER), id,
                 "comes on the open sea");
          demand(!isDoor || kind != "camp", id, "stands at the door of his own camp");
          demand(light || text.find("daylight") == text.npos, id, "tells of daylight at night");
          for (const std::string_view word : kHomely)
            demand(!isDoor || text.find(word) == text.npos || !std::ranges::count(kBare, kind), id,
                   "speaks of" + std::string(word) + " at a " + kind);
          for (const std::string_view word : kRural)
            demand(ground != BIOME_CITY || text.find(word) == text.npos, id,
                   "speaks of" + std::string(word) + " between blocks of flats");
        }
    demand(comes, id, "comes nowhere");
  }
  // Looks from the other side: each kind of place must have at least one tale that can come there.
  for (const auto& [kind, place] : places) demand(told[kind] > 0, kind, "has no tale");
}

TEST_F(EventContent, NobodySeeksWhomHeHasFoundAndWhatIsGoneDoesNotGoOn) {
  // Some phrases lack their first letter, so that they match at the start of a sentence as well as
  // within one.
  constexpr std::string_view kSearch[] = {"Katya", "Nina", "wife and daughter", "My daughter is there",
                                          "Ask about your own"},
                             kProgress[] = {"Progress", "inth day", "inth-day", "lood will be taken",
                                            "made of people"};
  // What he remembers, and what Progress has left lying about.
  const Keys memories = {"home_rocket",    "home_garage", "blue_porch",     "last_station",
                         "sealed_lab",     "piano_tuner", "queen_hive",     "trial_plot",
                         "forest_midwife", "varya",       "radio_midnight", "halloween_reaper"};
  const auto names = [](const Value& part, const auto& words) {
    return std::ranges::any_of(words, [&](std::string_view word) {
      return part["text"].text().find(word) != std::string_view::npos;
    });
  };
  // The ending is written into the character first, because holdsAtTheEnd reads it from there.
  for (const int ending : {1, 2, 3}) {
    main::character->edit({"memory", "ending"}, ending);
    for (const Value& event : events()) {
      if (event["id"].text().starts_with("truth_") || memories.contains(event["id"])) continue;
      if (!holdsAtTheEnd(event["eventForRun"])) continue;
      // Follows only answers that are still open after this ending, so words on pages it has
      // closed are no fault.
      for (const Key id : reached(event, {story::getEpisodeStartId(event, {})}, holdsAtTheEnd)) {
        std::vector<Value> parts = {story::getEpisode(event, id)};
        for (const Value& answer : choicesOf(parts.front()))
          if (holdsAtTheEnd(answer)) parts.push_back(answer);
        for (const Value& part : parts) {
          demand(!names(part, kSearch), named(part),
                 "seeks his family after ending " + std::to_string(ending));
          // Progress is out of place only after the first ending; after the other two it may still
          // be spoken of.
          demand(ending > 1 || !names(part, kProgress), named(part), "knows of Progress after its end");
        }
      }
    }
  }
}

TEST_F(EventContent, WhatIsSavedIsReadBackTheSame) {
  RandomEvent& all = *main::randomEvent;
  const std::string list = all.getObjListSource(), texts = all.getLanguageListSource();
  // Keeps hold of the loaded events while the table is replaced by a new, empty one. What is
  // compared below can thus come only from the written lists.
  const Value before = all.table;
  strings.set("randomEvent", readList(texts).value);
  all.table = Value::table();
  all.initList(readList(list).value);
  for (Value event : story::inOrder(before))
    demand(event.set("objNum", all.get(event["id"], "objNum")).sameAs(all.get(event["id"])),
           event["id"].str(), "comes back changed");
  // Writing the reloaded events out again must give the same text to the letter, so repeated
  // saving can't drift.
  EXPECT_TRUE(all.getObjListSource() == list && all.getLanguageListSource() == texts);
}

}  // namespace vastel
