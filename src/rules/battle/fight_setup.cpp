/*
 * Fills a battle and gets it ready for its first turn. load builds the grid, then takes the units
 * from a broken-off fight or from the hero, his helpers and the enemy group, and proposes allies.
 * takeAlly and takeOffAlly change that choice until takeWhatIsAtHand arms the hero and spawns the
 * chosen ones. setOrderUnits has to run before setStartPosUnits, which walks the queue.
 */
#include "rules/account/server.h"
#include "rules/allies/ally.h"
#include "rules/battle/actions/actions.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/meeting/enemy.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "services/storage/cache.h"

// Who is in a battle, with what, where they start and in which order they act.
namespace vastel::battle {

namespace {

constexpr Key kWeaponCategories[] = {"steel_arms", "light_weapon", "heavy_weapon"};

// Held at 0 or above before the cast, as -1 would turn into a huge size_t.
size_t getAllyLimit() { return static_cast<size_t>(std::max(main::calculate->get("allyLimit").whole(1), 0)); }

// Among factions that are equally quick.
int getSideRank(const Unit& unit) { return unit.isHero ? 10 : unit.isAlly ? 9 : unit.isAllyOnline ? 8 : 1; }

Cell* findStartCell(const Fight& fight, const Unit& unit, Random& random) {
  const bool isCompanion = unit.isAlly || unit.factionId == "quest_ally";
  const bool isFixed = fight.enemy->isFixedPosition || isCompanion || unit.factionId == kAllyFaction;
  // Tried in turn: the unit's own side, for companions that of the allies, then "other". Failing
  // these, any cell free to move to is drawn; null means that there is none.
  for (const Key side : {unit.factionId, isCompanion ? kAllyFaction : unit.factionId, Key("other")})
    if (Cell* cell = fight.grid->getStartCellUnit(side, isFixed, random)) return cell;
  const std::vector<Cell*> free = fight.getCellList({.isMove = true});
  return free.empty() ? nullptr : random.pick(free);
}

}  // namespace

Surroundings Fight::getSurroundings() {
  return {.fight = this, .parentEnemy = get("enemy"), .parentMap = get("map")};
}

void Fight::load() {
  const Battle& room = *main::battle;
  // A broken-off fight must get its own map back, as its cells are matched to it by position.
  // Otherwise a mapId already set goes before the enemy's.
  const Value wanted = brokenOff ? brokenOff["mapId"] : mapId ? mapId : enemy->record["mapId"];
  const Value& map = room.map.choose(wanted, main::cache->get("biome"));
  grid = std::make_unique<Grid>(map, room.terrain, this, enemy->record["addTerrainMult"]);
  random.setSeed(chance::rules.next());
  // The grid has to stand by now: bringBack writes to its cells and looks for places on it.
  brokenOff ? bringBack() : bringAll();
  setOrderUnits();
  // bringBack may have set it already, and that turn must not be lost.
  if (!unitCurrent && !unitQueue.empty()) unitCurrent = unitQueue.front();

  allyList = main::ally->getUnitList();
  // The limit counts places in the list, not allies accepted: with a limit of 2 and the first one
  // barred, just the second is proposed.
  for (size_t at = 0; at < std::min(allyList.size(), getAllyLimit()); ++at)
    if (const Key allyId = allyList[at]["allyId"]; main::ally->checkAccess(allyId))
      allyTakeList.push_back(allyId);
  if (hero) createHeroWeaponObjAll();
}

// The hero joins first, then the helper, the units from the inventory and the enemies; add numbers
// them in that order. Units that could not be made are passed over.
void Fight::bringAll() {
  const Battle& room = *main::battle;
  const Surroundings around = getSurroundings();
  const auto join = [this](std::unique_ptr<Unit> unit) { return unit ? &add(std::move(unit)) : nullptr; };
  if (!enemy->notHeroInBattle) {
    hero = join(room.unit.newObjHero(around));
    if (const Value helper = main::server->get("myAllyOnline"); helper && main::character->get("online")) {
      // Taken off the server as he joins, so he comes to one fight. If the survivor isn't online,
      // he stays there for later.
      main::server->edit("myAllyOnline", {});
      join(room.unit.make(helper, {.fight = this}));  // he brings his own strength, and only that
    }
    for (const Key unitId : main::inventory->getUnitList()) join(room.unit.makeInWeather(unitId, around));
  }
  for (const Key unitId : enemy->list) join(room.unit.makeInWeather(unitId, around));
}

void Fight::createHeroWeaponObjAll() {
  // Strongest first, and the category lists inherit that order. An item with two of the tags
  // stands in both lists.
  for (const Key itemId :
       main::equipment->getItemWeaponList({.isAll = true, .sortId = "damage", .isDesc = true})) {
    std::unique_ptr<Weapon> weapon = main::battle->weapon.newObj(Units::getItemWeaponEntry(itemId), hero);
    if (!weapon) continue;
    weaponTable[itemId] = std::move(weapon);
    for (const Key category : kWeaponCategories)
      if (checkTag(main::itemlist->get(itemId), category)) weaponCategoryList[category].push_back(itemId);
  }
}

// The unit must not be null. Ids are the place in the table plus 1, which leaves 0 for nobody. The
// reference outlasts growth of the table, since that holds pointers.
Unit& Fight::add(std::unique_ptr<Unit> unit) {
  unit->fight = this;
  unit->id = static_cast<int>(unitTable.size()) + 1;
  return *unitTable.emplace_back(std::move(unit));
}

// The faction's initiative goes first, then the rank: at equal initiative the hero (10) acts
// before a companion (9). The stable sort leaves the rest in the order in which they joined.
void Fight::setOrderUnits() {
  unitQueue = getUnitList();
  std::ranges::stable_sort(unitQueue, std::greater(), [](const Unit* unit) {
    return std::pair(main::battle->faction.getInitiative(unit->factionId), getSideRank(*unit));
  });
}

void Fight::setStartPosUnits() {
  // By the number of the meeting, so that loading a save doesn't deal new places.
  Random places(static_cast<uint64_t>(100 + 12 * main::character->get("meetEnemyCount").whole(1)));
  grid->clearPosUnits();
  // Earlier units take their cells first, so the queue's order decides who gets the better choice.
  for (Unit* unit : unitQueue) {
    if (const Cell* cell = findStartCell(*this, *unit, places))
      unit->setPosOnCell(*cell);
    else
      unit->isEscape = true;  // who finds no room stays out of it
  }
}

void Fight::takeAlly(Key allyId) {
  if (checkTakeAlly(allyId)) return;
  // A full list gives up its last: with a limit of 2, taking c turns a, b into a, c.
  if (!allyTakeList.empty() && allyTakeList.size() >= getAllyLimit()) allyTakeList.pop_back();
  allyTakeList.push_back(allyId);
}

void Fight::takeOffAlly(Key allyId) { std::erase(allyTakeList, allyId); }

void Fight::addAllyList() {
  SpawnRule atStart;
  atStart.isSpawnDefault = true;
  for (const Value& ally : allyList) {
    if (!checkTakeAlly(ally["allyId"])) continue;
    // "id" becomes that of the unit, while "allyId" stays in the record; by it keep and remake
    // recognise an ally.
    const Value unitInfo = ally.copy().set("id", ally["unitId"]);
    if (Unit* unit = spawn(*this, {.rule = &atStart, .unitInfo = unitInfo, .isVisible = true}))
      allyUnitList.push_back(unit);
  }
}

void Fight::updateUnitsWeaponList() {
  for (const auto& unit : unitTable)
    if (unit->isHero || unit->isHeroDoppler) unit->updateHeroWeaponList();
}

// Weapons are put on before the lists are renewed, or the lists would miss them. Without a hero no
// allies come either.
void Fight::takeWhatIsAtHand() {
  if (!hero) return;
  main::equipment->wearAvailableWeapon(enemy->record["itemWeaponList"]);
  updateUnitsWeaponList();
  addAllyList();
}

}  // namespace vastel::battle
