/*
 * Carries a saved record from one layout to the next, in steps keyed by version number. Each step
 * changes the record in place, and many read what an earlier one wrote: the split loot counts, the
 * put-by skills, the companions, the lists of quests and events. The steps therefore count on
 * running in the order of the table at the end. Until listQuests has run, quests are a table of id
 * and step; after it they are entries of questList, and events likewise become entries of
 * randomEventList.
 */
#include <algorithm>
#include <cmath>
#include <set>

#include "base/helpers.h"
#include "rules/allies/ally.h"
#include "rules/events/random_event.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/migration/old_record.h"
#include "rules/places/location.h"
#include "rules/quests/bar_quest.h"
#include "rules/survivor/disease.h"
#include "rules/tutorial/tutorial.h"
#include "services/storage/cache.h"

// From skills to levels, from pets in the backpack to companions, from one story and one event to lists.
namespace vastel::migration {

namespace {

// One table of counts becomes three: plain places, sites within a city still counted, and sites
// looted out. A key is a site if it begins with "m_" and holds an asterisk. Without the old table
// nothing is written, so newer tables stay as they are.
void splitLootLimit() {
  if (!record()["lootLimit"]) return;
  Value places = Value::table(), sites = Value::table(), looted = Value::table();
  for (const auto& [id, count] : record()["lootLimit"]) {
    const std::string name = id.text();
    if (!name.starts_with("m_") || name.find('*') == std::string::npos) {
      places.set(id, count);
      continue;
    }
    const std::optional<SitePosition> site = getPosOnNameCity(id);
    const int across = site ? main::location->get(site->cityId)["mini_count"].whole() : 0;
    // A site whose city can't be read, or has no width, has no index and is dropped.
    if (!across) continue;
    // Sites are numbered row by row from 1: with 10 across, row 3 and column 4 give 10 * 2 + 4 =
    // 24.
    const int index = across * (site->row - 1) + site->column;
    Value counts = sites.sub(site->cityId);
    // From a count of 2 on, a site is listed as looted and its count is no longer kept.
    if (count.number() >= 2)
      looted.sub(site->cityId).push(index);
    else
      counts.set(index, count);
  }
  record()
      .set("lootLimit", {})
      .set("lootArea", places)
      .set("lootMiniloc", sites)
      .set("lootedMiniloc", looted);
}

// The experience that the mean progress in the skills is worth; in the first four only `withWeapons`.
double expOfSkills(const Value& skills, bool withWeapons) {
  constexpr std::pair<const char*, double> kTopLevels[] = {
      {"steelArms", 10}, {"thrownArms", 10}, {"fireArms", 10}, {"explosive", 10}, {"mechanics", 13},
      {"chemistry", 10}, {"survival", 8},    {"sewing", 5},    {"cookery", 8},    {"blacksmith", 7}};
  const int first = withWeapons ? 0 : 4, count = static_cast<int>(std::size(kTopLevels));
  double sum = 0;
  // Each skill counts as its share of its top level, at most 1. With only mechanics at 13 of 13
  // among the six crafts, the mean is 1/6, which gives level 16 after rounding down. The least is
  // level 1, and the result is the experience listed for that level.
  for (int at = first; at < count; ++at)
    sum += std::min(skills[std::string(kTopLevels[at].first)]["level"].number() / kTopLevels[at].second, 1.0);
  return main::level->get(static_cast<int>(std::max(std::floor(sum / (count - first) * 100), 1.0)), "exp")
      .number();
}

void skillsToLevel() {
  splitLootLimit();
  // Currencies stand in the same table as the level, so the old table is read before newGame and
  // its currencies are set again after it. The experience is added only then, on top of the new
  // start.
  const Value before = record()["level"];
  main::level->newGame();
  for (const auto& [key, amount] : before)
    if (main::itemlist->get(key, "isCurrency")) record().sub("level").set(key, amount);
  main::level->addExp(expOfSkills(record()["skill"], true));
  for (Value place : record()["my_places"].items())
    for (const Key field : {"loot", "size", "terrain", "radiation", "areaType", "sity_image"})
      place.set(field, {});
  forget({"win_enemies", "lose_enemies", "killed_enemies", "stopRandomEvent"});
}

// The old skills are put by under another key, because payForCrafts still needs them.
void retireSkills() { record().set("skillOld", Value(record()["skill"])).set("skill", 404); }

void payForCrafts() {
  if (!record()["skillOld"].isTable()) return;
  main::cache->clear();
  // Adds the difference between what the six crafts alone are worth and the experience listed for
  // the highest level reached, not the full amount a second time. Records without a table of old
  // skills are left alone.
  const double reached =
      main::level->get(static_cast<int>(main::level->getHeroValue("levelMax")), "exp").number();
  main::level->addExp(expOfSkills(record()["skillOld"], false) - reached);
}

// Pets are listed from the strongest wolf down, with the pumpkin last, and the search follows that
// order. So the first one found is the best wolf if there is any.
void petsToAllies() {
  const Ids pets = {"wolf_lvl6", "wolf_lvl5", "wolf_lvl4",  "wolf_lvl3",
                    "wolf_lvl2", "wolf_lvl1", "pumpkin_pet"};
  Value found = Value::table();
  for (const Key pet : pets)
    for (const Value& list : everywhere())
      for (const Value& stack : list.items())
        if (isOneOf(stack[1], {pet})) found.push(pet);
  // Only after the search, which would otherwise find nothing.
  removeFrom(everywhere(), pets);
  // The last character is the wolf's rank: "wolf_lvl4" becomes a wolf of level 40. Several wolves
  // give one companion, the best; all that was found is noted in petsOld.
  if (const std::string best = found[1].str(); best.starts_with("wolf"))
    main::ally->add({.id = "wolf", .level = 10 * (best.back() - '0')});
  if (indexOf2(found, "pumpkin_pet")) main::ally->add({.id = "pumpkin"});
  record().set("petsOld", found).set("shopDay", 0);
}

void giftsOf2020() {
  if (record()["isOpenGift2020"]) main::disease->add({.id = "christmas_mood"});
  if (record()["quests"]["wolves"].whole() == 3) main::ally->add({.id = "wolf"});
}

// Renumbers the main story for its added steps: none becomes 1, 1 becomes 2 near the town and 4
// elsewhere, 2 and 3 become 6, and from 4 on three are added, so 4 becomes 7. A survivor still in
// the tutorial and without the story is left alone.
void lengthenMainStory() {
  const Value step = record()["quests"]["searchOfTruth"];
  if (!step && record()["tutorial"]) return;
  const Value& town = main::location->get("zapolyarnyi");
  const bool isAtTown = distanceTo({town["x"].number(), town["y"].number()}) * 512 <= 20;
  const int old = step.whole(), now = old < 1 ? 1 : old == 1 ? (isAtTown ? 2 : 4) : old <= 3 ? 6 : old + 3;
  record().sub("quests").set("searchOfTruth", now);
  // At steps 1 and 2 the town is still ahead or just reached, so its sites are made fresh again.
  if (now <= 2)
    for (const Key list : {"lootMiniloc", "lootedMiniloc"}) record().sub(list).set("zapolyarnyi", {});
}

// Episodes that were joined move to the one that took them in; an empty `from` stands for no
// episode at all. The current episode is read once before the loop, so a move is never judged by
// the result of another.
void mergeEpisodes() {
  const struct {
    Key story;
    Value from, to;
  } moves[] = {{"darkness", {}, 2},       {"darkness", 1, 2},         {"darkness", 3, 2},
               {"darkness", 4, 2},        {"darkness", 6, 5},         {"darkness", 8, 7},
               {"darkness", 9, 7},        {"darkness", 19, 18},       {"icebreaker", "D3d", "D3b"},
               {"icebreaker", "D1", "D"}, {"icebreaker", "E6", "E6a"}};
  const Value episode = record()["episodeId"];
  for (const auto& [story, from, to] : moves)
    if (isOneOf(record()["storyId"], {story}) && episode == from) record().set("episodeId", to);
}

void newBeginning() {
  newCamp({4.44375, 1.69585}, takeGround("broken_train_prirechnyi"));
  // A tutorial without a known id goes first, because lengthenMainStory takes a remaining one as a
  // reason not to begin the story.
  if (const Value id = record()["tutorial"]["id"]; !id || !main::tutorial->get(id)) forget({"tutorial"});
  lengthenMainStory();
  mergeEpisodes();
}

// The count of perk actions is part of the seed of the perk offer, so raising it after a refund
// brings a newly drawn offer for the returned points.
void retirePerk(Key id) {
  if (refundPerk(id)) record().edit({"perkActionNum"}, 1, "+");
}

void listQuests() {
  const Ids shortened = {"pakla",    "pump",          "toys",      "pelenki",     "science",
                         "klops",    "schoolbook",    "vodka",     "defence",     "soap",
                         "romantic", "german",        "transport", "watches",     "signal",
                         "monster",  "red_mushrooms", "chickens",  "photo_album", "bear",
                         "karantin", "gas_generator", "soil",      "wolves",      "cats"};
  for (const auto& [id, held] : record()["quests"].copy()) {
    int step = held.whole();
    // These quests lost an early step, so their later ones move down by one: "pump" at 2 becomes
    // 1, and "radio" at 3 becomes 2. Other steps keep their number.
    if ((isOneOf(id, shortened) && step == 2) ||
        (isOneOf(id, {"hes", "veterinar", "radio"}) && (step == 2 || step == 3)))
      --step;
    // The old record knew only the current step, so the list of steps begins with that one and its
    // time is the present moment.
    record()
        .sub("questList")
        .push(Value::record({{"id", id},
                             {"questId", id},
                             {"stepId", step},
                             {"timeStep", record()["seconds"].number()},
                             {"stepList", Value::list({step})}}));
  }
  forget({"quests", "isShadow"});
}

// The running event comes first and the paused ones after it. Each that stands in a place leaves
// its id there as a mark, which oneEventInAPlace checks later; with two in one place, the later
// mark stays.
void listEvents() {
  Value events = Value::table();
  const auto add = [&](const Value& id, Value event) {
    // Ties the event to its quest, so that it can be found through the quest.
    if (isOneOf(id, {"squad_death", "base_death"})) event.set("questId", "death_recovery");
    if (event["areaId"]) record().sub("randomEventArea").set(event["areaId"], id);
    events.push(event);
  };
  if (const Value running = record()["randomEvent"]; running.isTable()) {
    add(running["id"], running);
    record().set("randomEventId", running["id"]).set("randomEventAreaId", running["areaId"]);
  }
  for (const auto& [id, event] : record()["randomEventPause"].copy())
    if (event.isTable()) add(id, event);
  forget({"randomEvent", "randomEventPause"});
  if (events.length()) record().set("randomEventList", events);
}

// An unfinished tutorial is moved to where it can go on: 4, 9 and 11 start again at step 1, while
// 8 falls back to 7 without the last entry of its list. A completed one is not touched.
void shiftTutorial() {
  Value tutorial = record()["tutorial"];
  if (!tutorial.isTable() || tutorial["isComplete"]) return;
  const int id = tutorial["id"].whole();
  if (id == 4 || id == 9 || id == 11) tutorial.set("stepId", 1);
  if (id != 8) return;
  if (const int last = tutorial["list"].length()) tutorial["list"].tableOrNull()->removeAt(last);
  tutorial.set("id", 7).set("stepId", {});
}

// The goods of the old Halloween shop that the survivor holds, once for each stack.
std::vector<int> heldHalloweenGoods() {
  constexpr std::pair<std::string_view, int> kFamilies[] = {
      {"monstrous_bag", 1017}, {"dark_crystal", 1018}, {"haunted_lantern", 1019}, {"plague_mask", 1020},
      {"hunter_chain", 1021},  {"helsing", 1023},      {"demon_mask", 1024},      {"daredevil", 1025}};
  std::vector<int> goods;
  // The pumpkin is no longer a thing in the backpack by now: petsToAllies has made it a companion.
  if (findWith("allyList", "id", "pumpkin")) goods.push_back(1026);
  for (const Value& list : everywhere())
    for (const Value& stack : list.items()) {
      // Matching by the beginning of the id takes in all variants of a family. The last character
      // is read only once the prefix has matched, so an empty id does no harm.
      const std::string_view id = stack[1].text();
      if (id.starts_with("hunter_armor_") && id.back() >= '1' && id.back() <= '5') goods.push_back(1022);
      for (const auto& [family, good] : kFamilies)
        if (id.starts_with(family)) goods.push_back(good);
    }
  return goods;
}
void markBought(int good) { record().sub("shopPurchase").push(Value::record({{"id", good}, {"count", 1}})); }

void listEverything() {
  listQuests();
  listEvents();
  shiftTutorial();
  // Of the goods held, only 1020, 1022, 1023, 1025 and 1026 are noted here, one purchase for each
  // stack. The others wait for endSeasons2020.
  for (const int good : heldHalloweenGoods())
    if (good >= 1020 && good != 1021 && good != 1024) markBought(good);
}

// Places with a loot count are also entered in the list of looted ones, unless they are there
// already. The counts are those that splitLootLimit set apart.
void markLootedPlaces() {
  std::vector<std::string> places = {"bandit_shelter_1", "flower_den", "chernobil_aes",
                                     "Granddad_burned_house", "aeroport-arhangelsk"};
  for (int number = 1; number <= 21; ++number)
    if (number != 5) places.push_back("checkpoint_" + std::to_string(number));
  for (const std::string& id : places)
    if (record()["lootArea"][id] && !indexOf2(record()["lootedArea"], id))
      record().sub("lootedArea").push(id);
}

// Jobs whose event is gone can't be done; the Halloween bar offers others for them at once.
void dropBrokenJobs() {
  int dropped = 0;
  removeIf(record()["barQuestList"], [&](const Value& job) {
    // A job is broken when its current step puts an event in a place and no event belongs to the
    // job any more.
    const bool isBroken =
        job["questId"] &&
        main::barQuest->get(job["questId"])["stepList"][job["stepId"].whole()]["addEventArea"] &&
        !main::randomEvent->getEventForQuest(job["id"]);
    dropped += isBroken;
    return isBroken;
  });
  const Value bar = record()["baseNpcTable"]["bar_halloween"], slots = bar["questSlotList"];
  if (!dropped) return;
  // As many slots as jobs were dropped are set to be due at once, from the front.
  for (int at = 1; at <= std::min(dropped, slots.length()); ++at) Value(slots[at]).set("timeComplete", 0);
  // Jobs and slots together may not exceed five: with 4 jobs and 3 slots, two slots go. They are
  // taken from the end, so those just made due are the last to go.
  while (slots.length() && bar["questList"].length() + slots.length() > 5)
    slots.tableOrNull()->removeAt(slots.length());
}

void oneEventInAPlace() {
  forget({"shopDay"});
  markLootedPlaces();
  std::set<Key> met;
  removeIf(record()["randomEventList"], [&](const Value& event) {
    const Value& place = event["areaId"];
    // An event whose place bears no mark goes, and so does a second one in the same place. Events
    // without a place stay. The mark is tested first, so a dropped event does not take up the
    // place in `met`.
    return place && (!record()["randomEventArea"][place] || !met.insert(place).second);
  });
  // Must follow the thinning out of events, since that is what can leave a job without its event.
  dropBrokenJobs();
}

void dropStrayCoffin() {
  if (!findWith("barQuestList", "questId", "undertaker")) removeFrom({record()["inventory"]}, {"coffin"});
}

void nameDifficulty() {
  const double hard = record()["hard"].number();
  // Playing online goes before the number. Otherwise 1.25 and above is hard, 1 up to that is
  // normal, as with 1.1, and less is easy.
  record().set("hardId", record()["online"] ? "online"
                         : hard >= 1.25     ? "hard"
                         : hard >= 1        ? "normal"
                                            : "easy");
  retirePerk("fast_metabolism");
}

void dropSled() {
  removeFrom({record()["inventory"]}, {"wounded_man_healed", "quest_letter"});
  removeFrom(grounds(), {"broken_sled", "repaired_sled", "wounded_man"});
}

// Some ids of things that once left the game have come back as other things: those stay.
void removeRetired(Ids ids) {
  for (const Key id : ids)
    if (!main::itemlist->get(id)) removeFrom(everywhere(), {id});
}

// Judged by the category of the bar quest behind it; a job or event without a questId belongs to
// no season.
bool isOfASeason(const Value& jobOrEvent) {
  return jobOrEvent["questId"] && isOneOf(main::barQuest->get(jobOrEvent["questId"], "category"),
                                          {"new_year", "halloween", "halloween_boss", "new_year_boss"});
}

void dropObsolete() {
  removeRetired(
      {"shotgun_ammo", "shotgun_parts", "shotgun_shell", "spice", "quest_letter", "bresent", "bag3"});
  removeWith("outerStashList", "template", {"place_new_year"});
  removeIf(record()["randomEventList"], isOfASeason);
}

void endNewYear2020() {
  forget({"isShadow", "isEternalWinter", "weather", "isWarningNewYear2020"});
  // The quest stays for now if it stands at step 14; endSeasons2020 then removes it at any step.
  if (findWith("questList", "id", "new_year2020")["stepId"].whole() != 14)
    removeWith("questList", "id", {"new_year2020"});
  removeWith("outerStashList", "template", {"place_new_year"});
  removeEvents(isOfASeason);
  removeIf(record()["barQuestList"], isOfASeason);
  removeRetired({"wounded_man", "wounded_man_healed", "bear_ball", "broken_sled", "repaired_sled",
                 "firebird_feather", "golden_apples", "impostor_bag", "quest_letter", "spice", "bresent",
                 "bag3"});
}

void endSeasons2020() {
  for (const int good : heldHalloweenGoods()) {
    const auto isIt = [&](const Value& bought) { return bought["id"].whole() == good; };
    // Looked up anew for each good, so neither an earlier purchase nor a second stack of the same
    // thing adds another record.
    if (std::ranges::none_of(record()["shopPurchase"].items(), isIt)) markBought(good);
  }
  removeWith("questList", "id", {"halloween2020", "new_year2020"});
  // The bases are rebuilt in a table of their own and replace the old ones whole, so jobs, slots
  // and any other field not named here are gone.
  Value bases = Value::table();  // only what people think of the survivor stays
  for (const auto& [id, base] : record()["baseNpcTable"])
    bases.set(id, Value::record({{"id", id},
                                 {"rep", base["rep"]},
                                 {"npcRepTable", base["npcRepTable"]},
                                 {"questList", Value::table()},
                                 {"questSlotList", Value::table()}}));
  record().set("baseNpcTable", bases).set("barQuestDisposable", {});
}

}  // namespace

// The numbers rise down the table, and a new step has to keep to that: 640 reads the skills put by
// at 636, and 672 thins out the events listed at 671.
VersionSwitch::Table upTo694() {
  return {{630, skillsToLevel},
          {636, retireSkills},
          {640, payForCrafts},
          {650, petsToAllies},
          {651, giftsOf2020},
          {662, newBeginning},
          {665, [] { retirePerk("light_step"); }},
          {671, listEverything},
          {672, oneEventInAPlace},
          {673, dropStrayCoffin},
          {674, nameDifficulty},
          {680, dropSled},
          {687, dropObsolete},
          {693, endNewYear2020},
          {694, endSeasons2020}};
}

}  // namespace vastel::migration
