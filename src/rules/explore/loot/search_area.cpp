/*
 * Runs the search of a place from its preview to its reward. The whole outcome is computed in
 * advance, from the loot list, the survivor's gear and a seeded generator, and kept in the cache
 * under "search". Starting computes it anew and marks it as running; ticks then count the time
 * down, show the steps and either break off or complete. Only completion hands out the finds,
 * books the costs and marks the place as looted, after which the cached list and search are
 * renewed.
 */
#include "rules/explore/loot/search_area.h"

#include <algorithm>
#include <cmath>

#include "base/helpers.h"
#include "base/start_action.h"
#include "base/text.h"
#include "engine/log.h"
#include "rules/craft/craft.h"
#include "rules/explore/loot/loot.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "rules/quests/quest.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/config/config.h"
#include "services/config/hard.h"
#include "services/sound/sound.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

const StartAction searchAreaMade("27%", "searchArea", [](StartPause) { main::searchArea.make(); });

constexpr double kHour = 3600, kQuickestStep = 300, kSlowestStep = 1200;
constexpr double kSearchExp = 10;
constexpr int kSoundChannel = 12;

double calculated(Key name, double fallback = 0) { return main::calculate->get(name).number(fallback); }

// The game seconds that one find takes.
double getSearchTime() {
  // With light 1 and no speed bonus a find takes 15 * 30 = 450 seconds; light 2 or a speed bonus
  // of 0.5 brings it down to 300, which is also the least. Darkness and a negative bonus stop at
  // 1200.
  const double seconds = (20 - 5 * calculated("light", 1)) * 30 / (1 + calculated("searchSpeed"));
  return std::clamp(seconds, kQuickestStep, kSlowestStep);
}

double getSearchRadiation(double seconds) { return calculated("radiationPerHour") * seconds / kHour; }

// What a search costs in time, radiation, the lock before it and the wear of light and mask.
double getSearchSpendWorth(const Value& area, double seconds) {
  const ConfigPart& prices = main::config->editor;
  double worth = seconds / kHour * prices.get("hourWorth").number() +
                 getSearchRadiation(seconds) * std::abs(prices.get("stateWorth", "radiation").number()) +
                 main::location->getCurrentLockObj(area)["worthAdd"].number();
  // Where `notSearchEvent` is set, completion doesn't run the "onSearch" event either, so no wear
  // is counted.
  if (area["notSearchEvent"]) return worth;
  for (const Key slot : {Key("light"), Key("breath")})
    worth += main::itemlist->getUsedSearchWorth(main::equipment->getObj(slot)).number();
  return worth;
}

double getStepQuantityResult(const Value& entry, Random& random) {
  // A bonus of 0.5 turns a range of 2 to 4 into 3 to 6 before the draw.
  const double more = main::calculate->getItemValueAll(main::itemlist->get(entry[1]), "findItemQuantity");
  const auto [least, most] = rangeOf(scaleQuantity(entry[2], 1 + more, math2::round));
  return static_cast<double>(random.draw(static_cast<int64_t>(least), static_cast<int64_t>(most)));
}

// Lays the finds on the ground, or into the backpack what a quest needs. Answers the last that can be read.
Value grant(const Value& results) {
  Value note;
  for (const Value& result : results.items()) {
    const Value& item = main::itemlist->get(result[1]);
    // Passes over what wasn't found, and ids that the item list doesn't know.
    if (!result["isSuccess"] || !item) continue;
    const NewItems found{.id = item["id"], .quantity = result[2].number(), .notCheck = true};
    main::inventory->give(found, !checkTag(item, "category_quest"));
    if (item["events"]["readNote"]) note = item;
  }
  return note;
}

void animate(Key id, const Value& data) {
  main::animation->run(Value::record({{"id", id}, {"searchInfo", data}}));
}

}  // namespace

// Without an area the biome decides. A camp needs leave from itself, its biome and its parent; any
// other place answers for itself alone.
bool SearchArea::checkAccess(const Value& areaParent, const Value& area, const Value& biome) const {
  if (!area) return !biome["notSearch"];
  return !area["notSearch"] && !(kindOf(area) == CAMP && (biome["notSearch"] || areaParent["notSearch"]));
}

bool SearchArea::checkAccessFind(const Value& area) const {
  return area && kindOf(area) != CAMP && !area["notSearch"];
}

LootResult SearchArea::getLootResult(const Value& lootList, const Value& flashlightObj) const {
  const Value& record = main::character->getAll();
  // The seed changes only with the count of completed searches, so previewing or restarting a
  // search gives the same rolls. A life number of 412 and a count of 2 make 777 + 412 + 66 = 1255.
  // Each entry draws its quantity before its chance, so the order of the list matters too.
  Random random(static_cast<uint64_t>(777 + record["defaultValue"]["search"].whole(1) +
                                      33 * record["searchAreaCount"].whole(1)));
  const double bonus = calculated("searchBonus"), stock = main::bufferWorth->get("lootStock");
  const Value look = flashlightObj["flashlightAnim"] ? flashlightObj["flashlightAnim"] : Value("arm");
  LootResult result;
  for (const Value& entry : lootList.items()) {
    const double quantity = getStepQuantityResult(entry, random);
    const double worth = main::itemlist->getWorth(main::itemlist->get(entry[1])).number(1) * quantity;
    const double likely = std::clamp(entry[3].number(1) + bonus, 0.0, 1.0);
    const bool isRolled = random.roll(likely, 10000);
    // The stock makes up for a failed roll if it can pay the whole worth. With a stock of 30, a
    // missed find worth 20 is granted and leaves 10, so a later miss worth 15 stays missed. This
    // only notes the spending; the stock itself shrinks on completion.
    const bool isFromStock = !isRolled && worth > 1 && worth <= stock - result.worthStockSpend;
    if (isRolled) result.worthLootAdd += worth;
    if (isFromStock) result.worthStockSpend += worth;
    result.lootList.push(Value::list({entry[1], quantity})
                             .set("chance", likely)
                             .set("isSuccess", isRolled || isFromStock)
                             .set("isSuccessWorth", isFromStock)
                             .set("animation", look));
  }
  result.worthLootAll = result.worthLootAdd + result.worthStockSpend;
  return result;
}

Value SearchArea::getSearchData(const Value& area) const {
  if (!area) return {};
  const bool isLooted = main::location->checkLooted(area);
  // A looted place gets an empty list, and with it no time, no finds and no alarm.
  const Value lootList = isLooted ? Value::table() : main::loot->getAreaLootList(area);
  const Value light = main::equipment->getObj("light");
  const double timeStep = getSearchTime(), timeAll = timeStep * lootList.length();
  const double cost = getSearchSpendWorth(area, timeAll);
  const LootResult result = getLootResult(lootList, light);
  // The balance sets only the rolled worth against the cost. What came from the stock is kept
  // apart, because completion takes it from the stock directly.
  return Value::record(
      {{"area", area},
       {"stepId", 0},
       {"timeAll", timeAll},
       {"timeLeft", timeAll},
       {"timeStep", timeStep},
       {"lockObj", main::location->getCurrentLockObj(area)},
       {"lootList", lootList},
       {"lootResult", result.lootList},
       {"isLooted", isLooted},
       {"radiation", std::ceil(getSearchRadiation(timeAll))},
       {"flashlightObj", light},
       {"worthLootAdd", result.worthLootAdd},
       {"worthLootSpend", cost},
       {"worthLootAll", result.worthLootAll},
       {"worthStockSpend", result.worthStockSpend},
       {"worthBalance", result.worthLootAdd - cost},
       {"alarmLevelAdd", main::hard->getValue("searchAreaAlarmLevel").number() * lootList.length()}});
}

// Answers the first obstacle only. The loot list is read from the cache, so it must have been
// renewed for this area before.
Access SearchArea::checkStart(const Value& area) const {
  const Location& places = *main::location;
  if (area && places.getLockObj(area)) return {false, tr("lockedGate")};
  if (!area || main::cache->get("lootList").length() == 0 || places.checkLooted(area))
    return {false, tr("nothingToFind")};
  if (kindOf(area) == MINILOC && !area["isOpenAir"] &&
      calculated("light", 1) < main::hard->getValue("searchLightLimit").number())
    return {false, tr("dialog.search_dark.title")};
  if (main::character->get("energy").number() <= 0) return {false, tr("notEnoughEnergy")};
  if (area["randomEventId"] && places.checkRunRandomEvent(area)) return {false, tr("lockedGate")};
  return {};
}

void SearchArea::start() {
  const Value area = main::cache->get("area");
  if (const Access access = checkStart(area); !access) return main::animation->warn(access.reason);
  // The number has to exist before the outcome is computed; if one was drawn earlier, this call
  // changes nothing.
  getLifeSeed("search", 10001, 11000);
  main::character->move({.stop = true});
  // Computed again and not taken from the preview, since light, gear or bonuses may have changed
  // since then.
  const Value data = getSearchData(area).set("isRun", true);
  main::cache->edit("search", data);
  // Two rounds last as long as the slowest find, so it ends by itself if nobody ends it.
  hearSearch("search", 2 * data["lootList"].length());
}

// Breaking off grants nothing and keeps no progress: the next start begins with the full time.
// Without a running search it does nothing, so it can be called at any moment.
void SearchArea::stop() {
  if (!main::cache->get("search", "isRun")) return;
  main::cache->edit({"search", "isRun"}, false);
  fadeSearch();
}

void SearchArea::tick(double seconds) {
  if (!main::cache->get("search", "isRun")) return;
  Value data = main::cache->get("search");
  const Value area = data["area"];
  // Setting off, being in another area or finding the place already looted ends the search without
  // a reward.
  if (main::cache->get("go") || main::cache->get("area", "id") != area["id"] ||
      main::location->checkLooted(area)) {
    stop();
    main::interface->update("area");
    return;
  }
  // The time left is changed in the table taken from the cache, without writing it back.
  const double left = data["timeLeft"].number() - seconds;
  data.set("timeLeft", left);
  // With three finds of 450 seconds the steps fall due at 1350, 900 and 450 seconds left, so the
  // first comes with the first tick. A tick makes one step at most; after a long one the next
  // ticks catch up, unless the time has run out.
  if (left <= 0)
    complete(data);
  else if (left <= data["timeStep"].number() * (data["lootList"].length() - data["stepId"].whole()))
    step(data);
}

// A step is only for show: it moves the counter that `tick` compares with and grants nothing.
void SearchArea::step(Value data) {
  data.edit({"stepId"}, 1, "+");
  animate("search_step", data);
}

void SearchArea::complete(Value data) {
  const Value area = data["area"];
  data.set("isRun", false).set("timeLeft", 0).set("isLooted", true);
  data.set("noteObj", grant(data["lootResult"]));  // what he has seen, though his torch has burnt out since
  fadeSearch();

  // Raises the count that seeds the rolls, so it must come before the search data is renewed
  // below.
  main::character->edit("searchAreaCount", 1, "+");
  main::character->edit("alarmLevel", data["alarmLevelAdd"], "+");
  main::bufferWorth->spend("lootStock", data["worthStockSpend"].number());
  main::bufferWorth->addLootWorth(data["worthBalance"].number());
  if (TEST_BUILD)
    engine::log("> loot_add_worth " + data["worthLootAdd"].str() + " worthLootSpend " +
                data["worthLootSpend"].str());
  // Must come before the loot list is renewed, or the place would be prepared for another search.
  main::location->setSearchLooted(area);
  lootedAddExp(area);
  if (!area["notSearchEvent"]) main::craft->runAll({.eventName = "onSearch", .notDrop = true});

  main::inventory->afterAction();
  main::loot->updateLootList();
  main::game->save();
  // Uses the finished search held in `data`, as the cache has by now been given a new one.
  animate("search_complete", data);
  afterComplete(data);
}

// A found note is opened first, and quests are checked from here only if there is none.
void SearchArea::afterComplete(const Value& data) {
  if (data["noteObj"])
    main::craft->readNote(data["noteObj"]);
  else
    main::quest->verifyQuestAll();
}

// A search brings 10 points, or 20 while the boost is on.
void SearchArea::lootedAddExp(const Value& area) {
  if (!area["notAddExp"]) main::level->addExp(kSearchExp * (main::level->boost.check() ? 2 : 1));
}

void hearSearch(Key soundId, int loops) {
  if (main::sound)
    main::sound->run(Value::record({{"id", soundId}, {"channel", kSoundChannel}, {"loops", loops}}));
}

// Stops by the channel and not by the sound, so it ends whatever `hearSearch` started there.
void fadeSearch() {
  if (main::sound) main::sound->stopChannel(Value::record({{"channel", kSoundChannel}, {"time", 500}}));
}

}  // namespace vastel
