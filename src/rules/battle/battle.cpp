/*
 * Loads the catalogues that battles draw on and drives the one current fight between the stage and
 * the rest of the game. start() replaces the fight, sets it up and shows it, then resumes a
 * broken-off one, waits for the choice of weapons or opens the first round. From there control
 * returns through advance(), which runs the fight, saves it and settles it once the stage has
 * played out. The fight keeps a plain pointer to the stage, so the stage must outlive it.
 */
#include "rules/battle/battle.h"

#include "base/content.h"
#include "base/presentation.h"
#include "base/random.h"
#include "base/start_action.h"
#include "base/text.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/meeting/ending.h"
#include "rules/battle/units/unit.h"
#include "rules/items/equipment.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/sound/surroundings.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"

namespace vastel {

using namespace battle;

namespace {

const StartAction made("27%", "battle", [](StartPause) { main::battle.make(); });
const StartAction filled("35%", "battle.initAll", [](StartPause) { main::battle->initAll(); });

int getWeaponLimit() { return main::calculate->get("weaponLimit").whole(1); }

void cutWornWeapons() {
  // Cuts from the end, so the first in the list stay: with a limit of 2 and four worn, entries 4
  // and 3 go.
  const Value worn = main::character->get("wearWeaponList");
  while (worn.length() > getWeaponLimit()) worn.tableOrNull()->removeAt(worn.length());
}

// Names a record that names itself neither outright nor by a text.
void nameRecord(Value record, const Value& found) {
  if (!record["name"] && !record["nameId"]) record.set("name", found.isText() ? found : record["id"]);
}

// Whoever closes the game in a fight goes on with it when he comes back, and one who has fallen stays dead.
// Only that of a lesson begins anew, with both sides whole.
void keepFight(const Fight& fight) {
  const bool isDead = fight.outcome == Outcome::death;
  Value open = main::character->get("openFight");
  // A death is written down even when no open fight is recorded.
  if (!open && !isDead) return;
  if (open) open.set("brokenOff", fight.keep());
  // A living hero is stored with 1 to hpMax: 130 of 100 becomes 100, and 0 becomes 1.
  if (const Unit* hero = fight.hero)
    main::character->edit("hp", isDead ? 0 : std::max(std::min(hero->hp, hero->hpMax), 1));
  main::game->save();  // at once: whoever cuts the power after a blow has still taken it
}

void prepare(Fight& fight) {
  fight.findEnemy();
  fight.load();
  // A broken-off fight brings its field along, so its units must not be placed anew.
  if (!fight.brokenOff) fight.setStartPosUnits();
}

}  // namespace

Battle::Battle() : stage_(std::make_unique<Stage>()) {
  clear();
  surroundings.enemy = [this] { return fight_->enemy ? fight_->enemy->record : Value(); };
}

Battle::~Battle() {
  // The function set by the constructor holds `this`, which would dangle from here on.
  surroundings.enemy = [] { return Value(); };
}

void Battle::initAll() {
  config.table = content("battle/config");
  terrain.initAll();
  map.initAll();
  terrainDecor.initAll();
  mapDecor.initAll();
  faction.initAll();
  weapon.initAll();
  unit.initAll();
  enemy.initAll();

  effect.defaults = config.get("effectDefault");
  for (Value record : content("battle/effect_list").items()) {
    nameRecord(record, strings.get("battleEffect", record["id"]));
    if (!record["weaponIconFile"]) record.set("weaponIconFile", record["iconFile"]);
    effect.init(record);
  }
  perk.defaults = config.get("perkDefault");
  for (const Value& record : content("battle/perk_list").items()) {
    nameRecord(record, {});
    perk.init(record);
  }
  phrase.defaults = config.get("phraseDefault");
  for (Value record : content("battle/unit_phrase_list").items()) {
    const Value& lines = strings["unitPhrase"];
    // An own text wins, then the line under textId, then the one under the record's id.
    if (!record["text"])
      record.set("text", lines[record["textId"]] ? lines[record["textId"]] : lines[record["id"]]);
    phrase.init(record.set("textId", {}));
  }
}

void Battle::clear(Meeting next) { fight_ = std::make_unique<Fight>(std::move(next), stage_.get()); }

void Battle::setStage(std::unique_ptr<Stage> stage) {
  // The old fight points to the old stage and has to go first. Until clear() there is no fight at
  // all, so nothing may call fight() in between.
  fight_.reset();
  stage_ = std::move(stage);
  clear();
}

void Battle::start(Meeting meeting) {
  main::cache->edit("isBattle", true);
  main::cache->edit("countRound", 1);
  main::character->edit("alarmLevel", 0);
  clear(std::move(meeting));
  prepare(*fight_);

  main::map->removeAll();
  stage_->create();
  stage_->update();
  if (fight_->brokenOff) {
    fight_->goOn();
    return advance();
  }
  cutWornWeapons();
  // With a limit of 1, two weapons or one companion give a choice, a single weapon alone doesn't.
  // A group with its own itemWeaponList leaves none.
  const bool hasChoice =
      fight_->hero && !fight_->enemy->record["itemWeaponList"] &&
      (!fight_->allyList.empty() || std::ssize(main::equipment->getItemWeaponList()) > getWeaponLimit());
  // countRound is still 0 while the window is open, which makes advance() do nothing.
  if (hasChoice) return main::interface->open("battle_weapon");
  fight_->takeWhatIsAtHand();
  openFirstRound();
}

void Battle::closeChooseWeapon() {
  // A second call after the first round has begun would otherwise open that round again.
  if (!fight_->hero || fight_->countRound > 0) return;
  cutWornWeapons();
  const bool hasChosen = main::character->get("wearWeaponList").length() > 0 || !fight_->allyTakeList.empty();
  if (!hasChosen && !main::equipment->getItemWeaponList().empty())
    return main::animation->warn(tr("chooseWeaponFirst"));
  main::interface->close("battle_weapon");
  fight_->updateUnitsWeaponList();
  fight_->addAllyList();
  openFirstRound();
}

void Battle::openFirstRound() {
  fight_->firstRound();
  openTutorial();
  advance();
}

// Until the survivor has once run from a battle, he is shown how.
void Battle::openTutorial() const {
  double escapes = 0;
  for (const auto& [groupId, count] : main::character->get("escapeEnemy")) escapes += count.number();
  if (fight_->grid->isEscape && escapes == 0 && main::setting->get("tutorial") != Value(0))
    main::interface->open("battle_help_escape");
}

void Battle::advance() {
  if (fight_->countRound == 0 || fight_->isSettled) return;
  fight_->advance();
  // Saved before the outcome has been shown, so closing the game during the last animation doesn't
  // undo a death.
  keepFight(*fight_);
  main::cache->edit("countRound", fight_->countRound);
  if (fight_->outcome != Outcome::none && !stage_->isPlaying()) settle();
}

void Battle::tick10() {
  if (fight_->enemy) ++fight_->duration;
}

std::unique_ptr<Fight> battle::runBattle(Meeting meeting, uint64_t seed, int maxRounds) {
  // Seeded before the fight is built, so that what the set-up draws from chance::rules repeats as
  // well.
  chance::rules.setSeed(seed);
  auto fight = std::make_unique<Fight>(std::move(meeting));
  prepare(*fight);
  fight->isHeroAI = true;
  fight->takeWhatIsAtHand();
  fight->firstRound();
  fight->advance(maxRounds);
  return fight;
}

}  // namespace vastel
