/*
 * Judges, fights and closes the battles that come upon him. faceEnemy() is the way in: while no
 * battlefield is laid out it arms him and asks for a forecast, which leads to an unplayed win, a
 * flight or a real fight. A fight that is on is led by the game's own AI and then closed. Witness
 * hears the end of a fight through the stage that watchBattles() sets, so that call has to come
 * before results are wanted. isArmed() weighs the local enemies by the same margin as the flight
 * does.
 */
#include "combat.h"

#include "base/helpers.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/meeting/ending.h"
#include "rules/battle/meeting/meeting.h"
#include "rules/battle/minds/mind.h"
#include "rules/battle/units/unit.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/survivor/calculate.h"
#include "self.h"
#include "wants.h"

namespace vastel::player {

using battle::Fight;
using battle::Outcome;

namespace {

constexpr int kTooLong = 5;  // rounds that he would have to last longer than he can

// One melee weapon at most goes in first, then others up to the limit, which counts the melee
// weapon too: with a limit of 2 he takes one melee and one other, or two others if he has no melee
// weapon. The list comes sorted by damage, so the strongest are met first.
void takeWeapons() {
  const auto limit = static_cast<size_t>(main::calculate->get("weaponLimit").whole(1));
  const std::vector<Key> ready = main::equipment->getItemWeaponList({.sortId = "damage", .isDesc = true});
  std::vector<Key> taken;
  for (const bool isMelee : {true, false})
    for (const Key id : ready)
      if (id != kWayOut && checkTag(main::itemlist->get(id), "melee_tag") == isMelee &&
          taken.size() < (isMelee ? 1 : limit))
        taken.push_back(id);
  // A copy, because taking weapons off changes the list that is being gone through.
  const Value old = main::character->get("wearWeaponList").copy();
  for (const Value& id : old.items()) main::equipment->takeOffWeapon(id);
  for (const Key id : taken) main::equipment->wearWeapon(id);
}

// Notes how a battle went as soon as it is over, whoever closes it then.
class Witness final : public battle::Stage {
 public:
  void show(const battle::Event& event, const battle::Props&) override {
    if (event.kind != battle::Event::finish) return;
    const Fight& fight = main::battle->fight();
    countBattle(event.outcome == Outcome::win);
    // Indexed by the number of the outcome, so the order here has to follow the enum.
    const char* const words[] = {"?", "won", "fled", "lost", "died"};
    note("%s against %zu %s of level %d in %d rounds: %d of %d hp left, armour %d of %d",
         words[static_cast<int>(event.outcome)], fight.enemy->list.size(), fight.enemy->id.text().c_str(),
         fight.enemy->record["configLevel"].whole(), fight.countRound, fight.hero ? fight.hero->hp : 0,
         fight.hero ? fight.hero->hpStart : 0, fight.hero ? fight.hero->armor : 0,
         fight.hero ? fight.hero->armorStart : 0);
    if (self.hasDiary) {
      std::string weapons;
      for (const Value& id : main::character->get("wearWeaponList").items()) {
        const Key ammo = main::itemlist->get(id)["ammo"][1];
        weapons += " " + std::string(id.text()) +
                   (ammo.isNone() ? "" : " " + Value(main::inventory->getItemCount(ammo)).str());
      }
      note("fought with%s, wearing %s", weapons.c_str(), main::equipment->getSlot("armor").text().c_str());
    }
    think(8.0 * fight.countRound);
  }
};

// Whom he can't beat he leaves in the smoke of a grenade, if they aren't those whom he has come for.
bool slipAway(const battle::AutobattleData& forecast) {
  // Deadly means that he needs at least kTooLong rounds more than he has: falling in round 4 and
  // winning in round 9 is deadly, winning in round 8 is not.
  const Fight& fight = main::battle->fight();
  const bool isDeadly = forecast.heroWinRound >= forecast.enemyWinRound + kTooLong;
  if (self.nature.isHeedless || fight.onAfterWin || !isDeadly || !battle::checkEscapeBeforeBattle())
    return false;
  note("slips away from %s of level %d", fight.enemy->id.text().c_str(), forecast.enemyLevel);
  battle::escapeBeforeBattle();
  return true;
}

// A battle that he is sure to win he doesn't play.
void settleUnplayed() {
  const battle::AutobattleData forecast = battle::getForecast();
  note("beats %s of level %d unplayed", main::battle->fight().enemy->id.text().c_str(), forecast.enemyLevel);
  battle::autobattle();
  countBattle(true);
  battle::close();
}

}  // namespace

// By what the hunting list says of those who roam here.
bool isArmed() {
  constexpr double kHours = 6, kShare = 0.7;
  // References into self, so the new judgement is kept there. It holds for six hours, unless the
  // number of his weapons changes.
  auto& [askedAt, weapons, isFit] = self.judgement;
  const size_t ready = main::equipment->getItemWeaponList().size();
  if (std::abs(hours() - askedAt) < kHours && ready == weapons) return isFit;
  askedAt = hours();
  weapons = ready;
  double all = 0, beatable = 0;
  for (const battle::EnemyGroup& group : battle::getEnemyObjList()) {
    const battle::EnemyDangerData danger = battle::getEnemyDangerData(group, {}, 1);
    ++all;
    beatable += danger.heroWinRound < danger.enemyWinRound + kTooLong;
  }
  // Of 5 groups he has to beat 4, as 0.7 * 5 is 3.5. Where nobody roams, 0 >= 0 counts as armed.
  return isFit = beatable >= kShare * all;
}

void watchBattles() { main::battle->setStage(std::make_unique<Witness>()); }

void faceEnemy() {
  constexpr double kReading = 5;  // seconds of the player's time
  // Asked anew at each use, so that no reference is held across calls that may end or change the
  // fight.
  const auto present = []() -> Fight& { return main::battle->fight(); };
  if (!present().grid) {
    // Comes before the forecast, so that it is made for the weapons that he will fight with.
    takeWeapons();
    think(kReading);
    const battle::AutobattleData forecast = battle::getForecast();
    if (forecast.checkCanAutobattle()) return settleUnplayed();
    if (slipAway(forecast)) return;
    note("meets a danger of %d: he would fall in round %d, they in %d", forecast.danderLevel,
         forecast.enemyWinRound, forecast.heroWinRound);
    present().isHeroAI = true;
    battle::attackThoseMet();
  }
  if (present().enemy && present().countRound == 0) {
    takeWeapons();
    present().isHeroAI = true;
    main::battle->closeChooseWeapon();
  }
  // After the block above the flag is already set and runAI() is passed over; it is for a fight
  // that comes in past round 0 without the flag.
  if (present().enemy && present().outcome == Outcome::none) {
    // A tale's fight may have begun without a word, and waits for his first move.
    if (!std::exchange(present().isHeroAI, true)) battle::ai::runAI(present());
    main::battle->advance();
  }
  if (present().enemy) battle::close();
}

}  // namespace vastel::player
