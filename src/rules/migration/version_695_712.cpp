/*
 * Rewrites the record of a game saved before edition 712 to fit the rebuilt world: experience,
 * perks, items, events, places and story steps. upTo712 lists the migrations by version, and the
 * functions above it are their building blocks, some of them used by several migrations. What they
 * share is the record, which they change in place, while the lists of moved, renamed and refilled
 * places come from content through changes. Order matters most in enterRebuiltWorld, where later
 * steps read what earlier ones have rewritten.
 */
#include <algorithm>
#include <map>
#include <set>

#include "base/content.h"
#include "base/helpers.h"
#include "base/text.h"
#include "rules/allies/ally.h"
#include "rules/explore/towns/miniloc.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/migration/old_record.h"
#include "rules/places/location.h"
#include "services/config/config.h"
#include "services/storage/file.h"

// The move into the rebuilt world, and the mends that followed it.
namespace vastel::migration {

namespace {

Value changes(Key part) { return content("migration/rebuilt_world")[part]; }
geometry2::Point pointOf(const Value& place) { return {place["x"].number(), place["y"].number()}; }
void moveTo(geometry2::Point point) {
  record().set("position", Value::record({{"x", point.x}, {"y", point.y}}));
}

// --- The survivor ---

void giveTicket() {
  // Runs before convertMainQuest, so 23 is a step in the old numbering.
  if (main::level->getHeroValue("level") >= 20 || mainStep() >= 23) give("base_ticket", 1);
}

// A quest is looked up before it is removed, because its step decides the reward. It pays only
// below the row's last step: with last 5, step 4 pays, but step 5 does not. Experience is summed
// over all rows and added once.
void dropQuestAndGetReward() {
  double exp = 0;
  for (const Value& row : changes("oldQuestList").items())
    for (const Value& id : row["idList"].items()) {
      const Value held = findWith("questList", "id", id);
      removeWith("questList", "id", {Key(id)});
      if (!held || held["stepId"].whole() >= row["last"].whole()) continue;
      exp += row["exp"].number();
      if (row["give"]) give(row["give"][1], row["give"][2].number());
    }
  main::level->addExp(exp);
}

// Raises experience to the threshold of the current level and never lowers it. It follows
// dropQuestAndGetReward, so it uses the level as it stands after the rewards.
void convertExp() {
  const double least = main::level->get(static_cast<int>(main::level->getHeroValue("level")), "exp").number();
  if (main::level->getHeroValue("exp") < least) main::level->editHeroValue("exp", least);
}

void convertPetExp() {
  for (Value info : main::ally->getHaveInfoList())
    info.set("exp",
             std::max(info["exp"].number(), main::ally->getLevelExp(info["id"], info["level"].whole(1))));
}

void convertPerk() { refundPerk("steelmaker"); }

void convertPerk2() {
  refundPerk("training", 3);
  refundPerk("healthy", 5);
}

// Touches only a record still in the tutorial. A player within 0.1 of the start is put exactly on
// it; one who has walked further stays where he is.
void clearTutorial() {
  constexpr geometry2::Point kStart = {4.408, 1.6077};
  if (!record()["tutorial"]) return;
  forget({"tutorial"});
  for (const Key need : {"hp", "food", "water", "energy"}) record().set(need, 100);
  if (distanceTo(kStart) <= 0.1) moveTo(kStart);
}

// A stack counts up to a limit, which only a cheated one exceeds.
void convertQuestItems() {
  // A stack of 25000 is cut to 10000, but only if itemConvertTable lists the item; other stacks
  // keep their quantity.
  constexpr double kMost = 10000;
  for (const Value& list : everywhere())
    for (const Value& stack : list.items())
      if (stack[1].isText() && main::config->game.get("itemConvertTable", stack[1]) &&
          Inventory::getInfoQuantity(stack) > kMost)
        Inventory::setInfoQuantity(stack, kMost);
  // Must follow the cap, which finds the stacks by their old names.
  convertEverywhere();
}

// --- The map ---

void converterEventList() {
  // An old event has its kind in id; now the kind goes to eventId and id becomes a running number.
  // With eventNum 7, the first event gets id 8, and the last number used is stored back. A second
  // pass would take the numbers for kinds, so this relies on the guard in enterRebuiltWorld.
  int number = record()["eventNum"].whole();
  // Both are read before the loop, since the loop overwrites randomEventId with a number.
  const Value running = record()["randomEventId"], runningAt = record()["randomEventAreaId"];
  for (Value event : record()["randomEventList"].items()) {
    if (!event.isTable()) continue;
    const Value id = event["id"], place = event["areaId"];
    event.set("eventId", id).set("id", ++number);
    if (place && record()["randomEventArea"][place]) record().sub("randomEventArea").set(place, number);
    // Without a recorded place, the kind alone identifies the running event.
    if (running && id == running && (!runningAt || place == runningAt))
      record().set("randomEventId", number).set("randomEventObjId", id);
  }
  record().set("eventNum", number);
}

// indexOf2 counts from 1 and answers 0 for no match, so exactly the ids listed as refilled leave
// lootedArea.
void removeLootedMiniloc() {
  record().set("lootedMiniloc", Value::table()).set("areaUnlockTable", Value::table());
  const Value refilled = changes("refilled")["idList"];
  removeIf(record()["lootedArea"], [&](const Value& id) { return indexOf2(refilled, id) != 0; });
}

// Renames by replacing parts of the place id, so a renamed town also changes the ids of the houses
// that contain its name. The pairs are applied in turn, each to the result of the one before.
void changeCityId() {
  const Value names = changes("renamedTable");
  // The ids are collected first because the loop below changes both tables they come from.
  std::set<std::string> places;
  for (const Key list : {"droplist", "randomEventArea"})
    for (const auto& [id, held] : record()[list]) places.insert(id.text());
  for (const std::string& old : places) {
    std::string now = old;
    for (const auto& [from, to] : names) now = replaceAll(now, from.text(), to.text());
    if (now == old) continue;
    putOnGround(now, takeGround(old));
    for (Value event : record()["randomEventList"].items())
      if (event["areaId"].text() == old) event.set("areaId", now);
    if (record()["randomEventAreaId"].text() == old) record().set("randomEventAreaId", now);
    if (const Value mark = record()["randomEventArea"][old])
      record().sub("randomEventArea").set(old, {}).set(now, mark);
  }
}

// Whether it is a house of a known town that has no room for it any more.
bool isOutsideItsTown(Key place) {
  // A place that is no house, or whose town is unknown, answers false; convertChangedCity
  // therefore tests for a vanished town itself.
  const std::optional<SitePosition> site = getPosOnNameCity(place);
  const Value& town = site ? main::location->get(site->cityId) : Value::nothing;
  return town && !Miniloc::checkCellCity(town["mini_count"].whole(), {site->column, site->row});
}

// Loot is gathered per town from houses that have lost their place, so each town gets one camp
// however many houses are gone. Grounds stay untouched if they are no house, if their town is not
// in changedCityTable, or if the house still fits.
void convertChangedCity() {
  const Value sides = changes("changedCityTable");
  Value gathered = Value::table();
  for (const auto& [place, list] : record()["droplist"].copy()) {
    const std::optional<SitePosition> site = getPosOnNameCity(place);
    if (!site || !sides[site->cityId] || (main::location->get(site->cityId) && !isOutsideItsTown(place)))
      continue;
    for (const Value& stack : takeGround(place).items()) gathered.sub(site->cityId).push(stack);
  }
  for (const auto& [id, stacks] : gathered) {
    const Value& town = main::location->get(id);
    // Slightly more than half the size, to land just outside the edge: a town of size 2 at 10, 10
    // with side 1, 0 gets its camp at 11.04, 10. If the town itself is gone, the camp is made at
    // the player's position.
    const double reach = town["size"].number() * 0.52;
    const geometry2::Point beside = {town["x"].number() + sides[id][1].number() * reach,
                                     town["y"].number() + sides[id][2].number() * reach};
    newCamp(town ? beside : position(), stacks);
  }
  // Reads eventId, which events have only after converterEventList.
  removeEvents([](const Value& event) {
    return isOneOf(event["eventId"], {"bee_hive"}) ||
           (event["areaId"].isText() && isOutsideItsTown(event["areaId"]));
  });
  // Walks the three by three block of columns and rows 9 to 11; cell 5, for example, is column 11,
  // row 10.
  for (int cell = 0; cell < 9; ++cell) {
    const std::string site = Miniloc::getPlaceId("ufa", {9 + cell % 3, 9 + cell / 3});
    removeWith("randomEventList", "areaId", {Key(site)});
    record().sub("randomEventArea").set(site, {});
  }
}

void copyOldLocationLoot() {
  for (const auto& [id, stood] : changes("movedTable"))
    newCamp({stood[1].number(), stood[2].number()}, takeGround(id));
}

// Acts only if the player is closer than 0.25 to the fallout and the refuge exists. The answer
// decides in convertMainQuest where step 13 continues.
bool moveCharacterFromStartRadiation() {
  constexpr geometry2::Point kFallout = {3.8442379510589, 2.2069874651713};
  constexpr double kReach = 0.25;
  constexpr Key kRefuge = "checkpoint_3";
  if (distanceTo(kFallout) >= kReach || !main::location->get(kRefuge)) return false;
  moveTo(pointOf(main::location->get(kRefuge)));
  // Camps within the same reach are given up too, once their loot has been put on the refuge's
  // ground.
  removeIf(record()["my_places"], [&](const Value& camp) {
    if (geometry2::getDistance(camp["x"].number(), camp["y"].number(), kFallout.x, kFallout.y) >= kReach)
      return false;
    putOnGround(kRefuge, takeGround(camp["id"]));
    return true;
  });
  return true;
}

void removeOldMapCache() {
  for (int tile = 1; tile <= 144; ++tile)
    if (const std::string name = "map_biome_" + std::to_string(tile) + ".jsn";
        main::file->check(name, engine::Folder::caches))
      main::file->remove(name, engine::Folder::caches);
}

// --- The story ---

void convertMainQuest(bool isMoved) {
  // The rows run from the highest step down and the first that fits wins, so their order matters.
  // Step 60 becomes 55, 50 becomes 46, 34 and 35 both become 33, and 23 becomes 22. Steps below 12
  // match no row and stay.
  const int step = mainStep();
  const std::pair<int, int> fromStep[] = {
      {52, step - 5}, {49, 46}, {35, step - 2}, {25, step - 1},          {24, 24},
      {22, 22},       {20, 21}, {14, 20},       {13, isMoved ? 20 : 14}, {12, 14}};
  for (const auto& [first, now] : fromStep)
    if (step >= first) return setMainStep(now);
}

// Values already in npcKeyTable win over the old npcState, which is dropped at the end.
void convertNpcState() {
  if (!record()["npcState"]) return;
  Value keys = record().sub("npcKeyTable");
  for (const Key id : {"zaycev", "gavrilov", "nadezhda", "vanya", "varya", "spiridon", "boris", "sasha",
                       "nikita", "ignat", "belaz"})
    if (!keys[id]) keys.set(id, record()["npcState"][id]);
  // Her steps shift down by two but not below 1: 0 and 1 stay, 2 and 3 become 1, 5 becomes 3.
  if (const Value state = record()["npcState"]["svetlana_new"]; state && !keys["svetlana_new"])
    keys.set("svetlana", state.whole() <= 1 ? state.whole() : std::max(state.whole() - 2, 1));
  forget({"npcState"});
}

// Counts in the new numbering, so it must follow convertMainQuest. The old items leave the
// backpack before video1_pre is given at step 22, or the new one would be removed with them.
void fixQuestLoot() {
  if (mainStep() && mainStep() <= 22)
    removeFrom({record()["inventory"]}, {"bachok", "bachok2", "bachok3", "bachok4", "photo_melt1",
                                         "photo_melt2", "video1", "video1_pre", "video1_read"});
  if (mainStep() == 22) give("video1_pre", 1);
  refillStorySites(changes("storySiteTable"));
}

// --- The migrations ---

void enterRebuiltWorld() {
  // The flag keeps a record from being converted twice, which would shift events and story steps
  // again. Events are renumbered before places are renamed, and places are renamed before changed
  // towns are looked up by their id. The move out of the fallout comes before the story
  // conversion, which needs its answer.
  if (record()["isConvertVersionBase"]) return;
  record().set("isConvertVersionBase", true);
  giveTicket();
  dropQuestAndGetReward();
  convertExp();
  convertPetExp();
  convertPerk();
  VersionSwitch::convertPointRecipes();
  clearTutorial();
  converterEventList();
  removeLootedMiniloc();
  changeCityId();
  convertChangedCity();
  copyOldLocationLoot();
  dropDeathRcovery();
  convertQuestItems();
  record().set("isShopForceUpdate", true).set("isFirstShop", true);
  convertMainQuest(moveCharacterFromStartRadiation());
  convertNpcState();
  fixQuestLoot();
  removeOldMapCache();
}

void capPerks() {
  convertPerk2();
  convertQuestItems();
}

// Of several copies of an event in one place the last stays.
void dropTwinEvents() {
  // The first copy visited enters the map and later ones go, so the rule above rests on removeIf
  // visiting the list from its end.
  std::map<std::pair<Key, Key>, Value> kept;  // the number of each last copy
  removeIf(record()["randomEventList"], [&](const Value& event) {
    if (!event["eventId"] || !event["areaId"]) return false;
    const auto [last, isLast] =
        kept.emplace(std::pair<Key, Key>(event["eventId"], event["areaId"]), event["id"]);
    if (isLast) return false;
    // References to a dropped copy pass to the one that stays: if 4 goes and 9 stays, a place
    // marked 4 is marked 9.
    if (event["id"] && record()["randomEventArea"][event["areaId"]] == event["id"])
      record().sub("randomEventArea").set(event["areaId"], last->second);
    if (event["id"] && record()["randomEventId"] == event["id"]) record().set("randomEventId", last->second);
    return true;
  });
}

void mendAgain() {
  copyOldLocationLoot();
  convertQuestItems();
  convertPerk();
  convertPerk2();
}

void dropFeasts() {
  convertPetExp();
  removeWith("disease", "id", {"stuffed_cabbage", "cake_napoleon", "shashlik", "shawarma"});
}

// Steps from 24 move by 2 and steps from 32 by 4: 31 becomes 33 and 32 becomes 36. Repeating it
// would shift them again; only the version stamp prevents that.
void insertChapters() {
  removeWith("questList", "id", {"new_year2020"});
  if (const int step = mainStep(); step >= 24) setMainStep(step + (step >= 32 ? 4 : 2));
  copyOldLocationLoot();
  dropDeathRcovery();
  convertQuestItems();
}

int hiveStep() { return findWith("barQuestList", "questId", "gigahive_ufa")["stepId"].whole(); }

// The jobs belong to steps 3, 5, 7, 9, 11 and 13. At quest step 6 the first two keep their mark
// and the four from snowman_giant on are cleared.
void reopenWinterJobs() {
  int step = 1;  // each belongs to every second step of the story
  for (const Key job :
       {"toy_story", "cold_footprints", "snowman_giant", "polar_star", "firebird_feather", "winter_queen"})
    if (step += 2; findWith("questList", "id", "new_year2020")["stepId"].whole() < step)
      Value(record()["barQuestDisposable"]).set(job, {});
  if (hiveStep() >= 1 && hiveStep() <= 4) record().sub("npcKeyTable").set("gigahive", hiveStep());
  removeEvents([](const Value& event) { return isOneOf(event["eventId"], {"gigahive_bar"}); });
}

void dropRetiredEvents() {
  removeWith("randomEventList", "eventId",
             {"brick_fall", "wounded_bandit", "blood_trail_1", "rival", "cafe_wolves", "pharmacy_freak",
              "stock_bandit", "bandit_barak", "bee_hive", "bee_queen", "quest_cats"});
}

void dropRetiredMoney() {
  if (hiveStep() == 1 && record()["npcKeyTable"]["gigahive"].whole() == 4)
    record().sub("npcKeyTable").set("gigahive", 1);
  removeFrom({record()["inventory"]}, {"coins", "hunter_sign"});
}

// Step 49 is in the numbering that insertChapters leaves behind.
void returnVarya() {
  if (mainStep() == 49 && !holds(record()["inventory"], "npc_varya")) give("npc_varya", 1);
}

}  // namespace

// Keys are the versions that needed the change: a record at 702 starts with dropFeasts at 705.
VersionSwitch::Table upTo712() {
  return {{695, enterRebuiltWorld}, {698, capPerks},
          {700, dropTwinEvents},    {701, [] { putOnGround("tula_base", takeGround("ignats_forge")); }},
          {702, mendAgain},         {705, dropFeasts},
          {706, insertChapters},    {707, reopenWinterJobs},
          {708, dropRetiredEvents}, {710, dropRetiredMoney},
          {712, returnVarya}};
}

}  // namespace vastel::migration
