/*
 * Runs one visit to open ground as a chain of states on a record in the cache. An opening puts up
 * an empty-handed scene, an outing or a hunt swaps in a drawn one, and starting that scene lets
 * ticks add up seconds until its time is full and its loot, strain and encounter are dealt out.
 * Where a step may end or replace the visit from elsewhere, the cached record is compared with the
 * one held before, and the rest is left undone if they differ. A second record gathers costs and
 * gains from the opening on, and ending the visit turns it into one balance.
 */
#include "rules/explore/wild/search_biome.h"

#include <algorithm>
#include <cmath>
#include <set>

#include "base/constants.h"
#include "base/content.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "base/text.h"
#include "rules/battle/battle.h"
#include "rules/battle/meeting/meeting.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/explore/loot/search_area.h"
#include "rules/explore/wild/finds.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/land/biome.h"
#include "rules/level/level.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/config/config.h"
#include "services/config/hard.h"
#include "services/sound/sound.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

constexpr double kReserve = 5;  // of energy and health together, which no scene may take
constexpr Key kConditions[] = {"needBiome", "needQuestState", "needQuestStep", "needWeather"};

Value theVisit() { return main::cache->get("searchBiome"); }
double stat(Key key) { return main::character->get(key).number(); }
double hard(Key key) { return main::hard->getValue(key).number(); }

// A scene as it is first shown, to the survivor as he is now.
Value newVisit(const Value& biome) {
  // A new record carries no isRun, isLoted or loot, so putting it in place of the old one is what
  // makes the next scene searchable. The level is raised to at least 1.
  return Value::record({{"biome", biome},
                        {"timeSpend", 0},
                        {"level", std::max(main::level->getHeroValue("level"), 1.0)},
                        {"zoneLevel", main::cache->get("zoneLevel").number(1)}});
}

void setScene(Value visit, const Value& scene) {
  // The scene gives minutes and tick counts seconds, so a spendTime of 1 becomes a timeAll of 60.
  // isNothing is copied up to the visit because checkStart reads it there.
  visit.set("obj", scene)
      .set("isNothing", scene["isNothing"])
      .set("timeAll", scene["spendTime"].number() * 60);
  main::cache->edit("searchBiome", visit);
}

Value emptyScene() {
  return Value::record(
      {{"isNothing", true}, {"text", tr("nothingToFind")}, {"image", "image/biome_scene/0.png"}});
}

Value newObjWithEnemy(const Value& group) {
  // Dresses a group of enemies as a scene, so that a hunt runs through the same start, ticks and
  // end as a search. step finds the group again under enemyObj and begins the fight with it.
  return Value::record({{"id", group["id"]},
                        {"spendTime", 1},
                        {"searchText", tr("fight.buttons.3")},
                        {"icon", group["icon"]},
                        {"enemyObj", group},
                        {"text", tr("enemies.choise_attack") + "\n" + group["name"].str()}});
}

std::vector<Value> getGame(const Value& visit) {
  // Level and zone come from the visit, not from the survivor as he is now, so the choice of game
  // stays tied to the record it is drawn for.
  const battle::AlarmRequest hunt{.biome = visit["biome"],
                                  .level = visit["level"].whole(1),
                                  .zoneLevel = visit["zoneLevel"].whole(),
                                  .isHunt = true};
  std::vector<Value> game;
  for (const battle::EnemyGroup& group : main::battle->enemy.getAlarmObjList(hunt))
    game.push_back(group.record);
  return game;
}

void noteSpent(Key key, double amount) {
  // Amounts are noted as positive numbers, which getSearchBiomeWorth later subtracts. Without a
  // worth record nothing is noted.
  if (Value worth = main::cache->get("searchBiomeWorth")) worth.edit({"statSpent", key}, amount, "+");
}

// What a story needs goes into the backpack, all else onto the ground.
Value collectLoot(const Value& scene) {
  Value gained = Value::table();
  for (const Value& entry : scene["loot"].items()) {
    // The count of a loot row is a pair {least, most} or a single number: {2, 5} draws from 2 to
    // 5, while 3 gives both bounds the same. A missing count stands for 1. The bonus is applied to
    // both bounds before the draw.
    const Value &item = main::itemlist->get(entry[1]), &count = entry[2];
    const int least = wild::withFindBonus(entry[1], (count.isTable() ? count[1] : count).number(1));
    const int most = wild::withFindBonus(entry[1], (count.isTable() ? count[2] : count).number(1));
    const NewItems found{.id = entry[1], .quantity = static_cast<double>(chance::rules.draw(least, most))};
    // A draw of 0 is neither laid down nor reported, so the list of gains holds no empty rows.
    if (found.quantity <= 0) continue;
    // A quest item marked alwaysOnDrop goes to the ground like the rest.
    if (checkTag(item, "category_quest") && !item["alwaysOnDrop"])
      main::inventory->add(found);
    else
      main::inventory->putItemTo(found);
    gained.push(Value::list({entry[1], found.quantity}));
    if (Value worth = main::cache->get("searchBiomeWorth"))
      worth.sub("giveList").push(Value::list({entry[1], found.quantity}));
  }
  return gained;
}

// What the energy cannot pay, health does.
void payEnergy(double wanted) {
  // With 20 energy left, 30 wanted and an energyDamage of 0.5, the cost is 20 energy and the
  // missing 10 become a wound of 5 health. Both are noted as positive amounts and handed to the
  // craft rules as negative ones.
  const double cost = std::min(wanted, stat("energy")), wound = (wanted - cost) * hard("energyDamage");
  noteSpent("energy", cost);
  noteSpent("hp", wound);
  main::craft->run(
      {.event = Value::record({{"character", Value::record({{"energy", -cost}, {"hp", -wound}})}})});
}

}  // namespace

SearchBiome::SearchBiome() : Registry("biome_scene") {
  defaults = Value::record({{"rank", 1}, {"rarity", 1}, {"mass", 1}});
}

void SearchBiome::initAll() {
  int position = 0;
  // Ids are positions in the list, counted from 1, so inserting or moving a scene changes the ids
  // of those after it.
  for (Value scene : content("explore/search_biome_list").items()) init(scene.set("id", ++position));
}

Value SearchBiome::init(Value scene) {
  // A scene may bring its own path; in either path "default_image" is replaced by the file. An
  // imageFile of 3 without an imagePath gives image/biome_scene/3.png.
  const auto fileOf = [&](Key pathKey, std::string_view path, const Value& file) {
    return replaceAll(std::string(scene[pathKey].text(path)), "default_image", file.str());
  };
  if (!scene["imageFile"]) scene.set("imageFile", scene["biomeId"].number(WASTELAND));
  const std::string image = fileOf("imagePath", "image/biome_scene/default_image.png", scene["imageFile"]);
  // The icon is looked for in three places: the scene's own, then its iconFile, then the picture
  // of its first loot item. The last one needs the items to be registered before the scenes.
  Value icon = scene["icon"];
  if (!icon && scene["iconFile"])
    icon = fileOf("iconPath", "image/items/default_image.png", scene["iconFile"]);
  if (!icon && scene["loot"][1]) icon = main::itemlist->get(scene["loot"][1][1], "image");
  // The scene's own text wins over its textId. With searchText below it is the other way round: a
  // searchTextId overwrites it.
  const Value text =
      scene["text"] || !scene["textId"] ? scene["text"] : strings.get("searchBiome", scene["textId"]);
  if (const Value label = scene["searchTextId"])
    scene.set("searchText", strings.get("searchBiomeAction", label));
  return Registry::init(scene).set("image", image).set("icon", icon).set("text", text);
}

// The scene to test comes either whole, as obj, or by its id, which may stand first in the filter
// or under "id". A scene that can't be found is refused.
bool SearchBiome::checkObjList(const Value& filter) const {
  const Value scene = filter["obj"] ? filter["obj"] : get(filter[1] ? filter[1] : filter["id"]);
  // A scene without a biomeId fits every ground, and a filter without one accepts scenes of every
  // ground.
  if (!scene || (filter["biomeId"] && scene["biomeId"] && filter["biomeId"] != scene["biomeId"]))
    return false;
  if (scene["zoneLevel"].number() > main::cache->get("zoneLevel").number()) return false;
  if (filter["rank"] && filter["rank"] != scene["rank"]) return false;
  if (filter["notNothing"] && scene["isNothing"]) return false;
  // A scene states just the conditions it has. Those are put to the craft rules one at a time, and
  // a single failure rules the scene out.
  return std::all_of(std::begin(kConditions), std::end(kConditions), [&](Key key) {
    return !scene[key] || main::craft->check({.event = Value::record({{key, scene[key]}})});
  });
}

Value SearchBiome::getObjNothing(const Value& biomeId) const {
  const std::vector<Value> scenes = getObjList(Value::record({{"biomeId", biomeId}}));
  // A scene marked isNothing is preferred. If the ground has none, the first that qualifies is
  // shown even though it may hold something, and the built-in empty scene serves when the list is
  // empty.
  for (const Value& scene : scenes)
    if (scene["isNothing"]) return scene;
  return scenes.empty() ? emptyScene() : scenes.front();
}

Value SearchBiome::getFinds(const Value& biomeId, const Value& list) const {
  // The scenes are filtered by the present zone, weather and quests, so the answer can change from
  // one call to the next. Rows keep their order in the given list.
  std::set<Key> possible;
  for (const Value& scene : getObjList(Value::record({{"biomeId", biomeId}})))
    for (const Value& find : scene["loot"].items()) possible.insert(find[1]);
  Value finds = Value::table();
  for (const Value& row : list.items())
    if (possible.contains(row[1])) finds.push(row);
  return finds;
}

Value SearchBiome::getRandomSceneObj(const Value& visit) const {
  // notNothing isn't asked for, so scenes with nothing in them take part in the draw by their
  // mass.
  const Value scene = wild::pickByMass(getObjList(Value::record({{"biomeId", visit["biome"]["id"]}})));
  return scene ? scene : emptyScene();
}

Value SearchBiome::getRandomEnemyObj(const Value& visit) const {
  const Value group = wild::pickByMass(getGame(visit));
  return group ? newObjWithEnemy(group) : emptyScene().set("text", tr("enemies.noFind"));
}

void SearchBiome::open() {
  // An earlier visit is ended first, so that its balance is booked before searchBiomeWorth is
  // overwritten below.
  if (theVisit()) stop();
  int ground = main::cache->get("biome", "id").whole(WASTELAND);
  // Roads, water and cities are searched as wasteland.
  if (ground == ROAD || ground == WATER || ground == BIOME_CITY) ground = WASTELAND;
  setScene(newVisit(main::biome->get(ground)), getObjNothing(ground));
  main::cache->edit("searchBiomeWorth", Value::record({{"startTime", stat("seconds")}}));
  main::interface->open("search_biome");
  main::animation->run(Value::record({{"id", "search_biome_outwalk"}}));
}

Access SearchBiome::checkStart() const {
  const Value visit = theVisit(), &energy = visit["obj"]["energy"];
  if (!visit || visit["isRun"]) return {false, ""};
  // With a strain of 20 and the reserve of 5, a survivor with 10 energy and 15 health is refused,
  // since 25 is not below 25; one more point of either lets him start.
  if (energy && energy.number() + kReserve >= stat("energy") + stat("hp"))
    return {false, tr("warningList.exhaustion")};
  // A scene gives its loot once: isLoted stays until an outing or a hunt puts a new record in its
  // place.
  if (visit["isLoted"] || visit["isNothing"]) return {false, tr("nothingToFind")};
  return {};
}

Access SearchBiome::checkOutwalk() const {
  if (!theVisit() || theVisit()["isRun"]) return {false, ""};
  if (stat("energy") <= hard("outwalkBiomeEnergyMin")) return {false, tr("warningList.exhaustion")};
  return {};
}

Access SearchBiome::checkHunting() const {
  const Access access = checkOutwalk();
  // checkOutwalk has passed by now, so there is a visit for getGame to read.
  if (access && getGame(theVisit()).empty()) return {false, tr("menu.profile.notFind")};
  return access;
}

void SearchBiome::resume() {
  if (!theVisit()) return;
  // The flag is set on the cached record itself, and from then on tick counts. checkStart isn't
  // asked here, so the caller has to do it before.
  theVisit().set("isRun", true);
  hearSearch("search_outside", -1);
  main::interface->update("search_biome");
}

void SearchBiome::outwalk() { goOut(&SearchBiome::getRandomSceneObj); }
void SearchBiome::hunting() { goOut(&SearchBiome::getRandomEnemyObj); }

// Both kinds of outing share this way and differ in the member function that draws the scene. The
// energy, the alarm and the time are charged whatever is then found.
void SearchBiome::goOut(Value (SearchBiome::*draw)(const Value&) const) {
  const Value old = theVisit();
  if (!old) return;
  // Built before the time of the way passes, so it holds the level and zone at departure.
  const Value visit = newVisit(old["biome"]);
  noteSpent("energy", hard("outwalkBiomeEnergy"));
  main::character->edit("energy", hard("outwalkBiomeEnergy"), "-");
  main::character->edit("alarmLevel", hard("outwalkBiomeAlarmLevel"), "+");
  main::character->tickStats(hard("outwalkBiomeTime") / 60);
  // The way may have led into a death, a fight or a story.
  if (theVisit() != old) return;
  // Drawn after the way, so that the scene's conditions are tested against the state on arrival.
  setScene(visit, (this->*draw)(visit));
  const Value steps = main::sound ? main::sound->getWalkSoundObj(visit["biome"])["id"] : Value();
  main::animation->run(Value::record({{"id", "search_biome_outwalk"}, {"soundId", steps}}));
  battle::tickHour(0);
}

void SearchBiome::tick(double seconds) {
  Value visit = theVisit();
  if (!visit["isRun"]) return;
  // Held at timeAll: 55 of 60 seconds and a tick of 10 give 60, not 65. A scene that takes no time
  // ends at its first tick.
  const double all = visit["timeAll"].number(), spent = std::min(visit["timeSpend"].number() + seconds, all);
  visit.set("timeSpend", spent);
  if (spent >= all) step(visit);
}

void SearchBiome::step(Value visit) {
  // Both flags change before anything is given out, so a tick or a start that comes in meanwhile
  // finds the scene finished and can't loot it twice.
  visit.set("isRun", false).set("isLoted", true);
  const Value scene = visit["obj"];
  Value gained = collectLoot(scene);
  if (scene["diseaseList"] || scene["chestId"]) {
    const Value chances =
        Value::record({{"diseaseList", scene["diseaseList"]}, {"chestId", scene["chestId"]}});
    const Value response =
        main::craft->run({.event = chances, .toDrop = true, .notInventoryCheck = true}).response;
    // What the chest gave joins the scene's own loot, so the visit shows one list.
    mergeItemGive(gained, response["give"]);
    // The first disease may be a bare id or a row that begins with one; the visit remembers just
    // this first one.
    const Value& disease = response["diseaseList"][1];
    visit.set("diseaseId", disease.isTable() ? disease[1] : disease);
  }
  if (scene["energy"]) payEnergy(scene["energy"].number());
  visit.set("loot", gained);
  main::game->save();
  // Paying the energy or the diseases may have ended the visit; then no event or fight follows.
  if (theVisit() != visit) return;

  // One encounter at most: a scene with both an event and enemies runs the event.
  if (scene["randomEventId"])
    main::randomEvent->run({.id = scene["randomEventId"]});
  else if (scene["enemyObj"])
    battle::meetEnemy({.enemy = std::make_shared<battle::EnemyGroup>(scene["enemyObj"]), .isHunting = true});
  fadeSearch();
  main::interface->update("droplist");
  // The event or fight may have closed the visit, and then there is no loot to show on its screen.
  if (theVisit() == visit) main::animation->run(Value::record({{"id", "search_biome_loot"}}));
}

double SearchBiome::getSearchBiomeWorth() const {
  const Value worth = main::cache->get("searchBiomeWorth");
  if (!worth) return 0;
  const ConfigPart& prices = main::config->editor;
  const double hours = (stat("seconds") - worth["startTime"].number()) / 3600;
  const double dose = main::calculate->get("radiationPerHour").number();
  // Time is a cost: half an hour at an hourWorth of 100, with a dose of 2 and a radiation price of
  // -3, gives -0.5 * (100 + 2 * 3) = -53. The absolute value makes the dose a cost whichever sign
  // the price has.
  double balance = -hours * (prices.get("hourWorth").number() +
                             dose * std::abs(prices.get("stateWorth", "radiation").number()));
  // An item without a worth counts as 1 apiece.
  for (const Value& gift : worth["giveList"].items())
    balance += main::itemlist->getWorth(main::itemlist->get(gift[1])).number(1) * gift[2].number();
  for (const auto& [key, amount] : worth["statSpent"])
    balance -= prices.get("stateWorth", key).number() * amount.number();
  return balance;
}

void SearchBiome::stop() {
  if (!theVisit()) return;
  // Cleared first, so that a second call returns at once and goOut or step, if one of them is
  // under way, sees that its visit is gone.
  main::cache->edit("searchBiome", {});
  main::interface->close("search_biome");
  fadeSearch();
  // Must come before searchBiomeWorth is cleared, since without that record the balance is 0.
  main::bufferWorth->addWorldWorth(getSearchBiomeWorth());
  main::cache->edit("searchBiomeWorth", {});
}

// The object has to be made before initAll can be called on it, hence the earlier mark.
static const StartAction searchBiomeMade("27%", "searchBiome", [](StartPause) { main::searchBiome.make(); });
static const StartAction searchBiomeFilled("35%", "searchBiome.initAll",
                                           [](StartPause) { main::searchBiome->initAll(); });

}  // namespace vastel
