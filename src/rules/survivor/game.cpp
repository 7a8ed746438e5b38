/*
 * Runs a game from the first screen to the end of the program. start loads the saved survivor or
 * creates a new one, rebuilds screens, world and shops around him, and sets the master timer
 * going. From then on fire drives everything: the character first, then the screens, then the
 * game's own ticks, which save at intervals. System events come in beside the timer and save the
 * run when the program is about to stop. The menus reach start through resumeGame, which asks the
 * server first.
 */
#include "rules/survivor/game.h"
#include "rules/explore/towns/miniloc.h"

#include "base/constants.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "base/text.h"
#include "engine/input.h"
#include "rules/account/lineage.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/account/trackers.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/meeting/ending.h"
#include "rules/craft/craft_master.h"
#include "rules/events/random_event.h"
#include "rules/items/equipment.h"
#include "rules/land/biome.h"
#include "rules/places/location.h"
#include "rules/quests/quest.h"
#include "rules/season/new_year.h"
#include "rules/season/old_events.h"
#include "rules/season/season_event.h"
#include "rules/shop/free_reward.h"
#include "rules/shop/inapp.h"
#include "rules/shop/mail.h"
#include "rules/shop/offer.h"
#include "rules/shop/shop.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/tutorial/tutorial.h"
#include "services/config/config.h"
#include "services/sound/music.h"
#include "services/sound/sound.h"
#include "services/sound/surroundings.h"
#include "services/storage/cache.h"
#include "services/storage/file.h"
#include "services/storage/installation.h"
#include "services/storage/setting.h"

namespace vastel {

namespace {

// Both delays have to stay below the period, and kScreens below kRest. A firing at 0 has its
// screens at 25 and its rest at 50, before the next firing at 92; with a longer delay the next
// firing would replace a stage timer that is still waiting.
constexpr double kPeriod = 92, kScreens = 25, kRest = 50;  // milliseconds
constexpr int kGameIdLength = 12;

}  // namespace

Game::Game() : Registry("game"), late_([this] { return write(); }) {
  // The comma makes the listener answer false whatever hear did. The number that comes back is
  // needed to remove it in the destructor.
  listener_ = engine::system.add([this](const engine::SystemEvent& event) { return hear(event), false; });
  // Looks the game up at every call, so it may also be asked while there is no game.
  surroundings.isPaused = [] { return main::game && main::game->checkPause(); };
  main::file->checkSave = [this](const Value& record, int slot) { return checkPlayerSave(record, slot); };
}

// The listener, the master timer and the rest stage hold a pointer to this object, so none of them
// may fire once it is gone.
Game::~Game() {
  engine::system.remove(listener_);
  for (engine::Timer* timer : {&masterTimer_, &screenStage_, &restStage_}) timer->cancel();
}

// The window may close, and the device may end a program in the background, without another word.
void Game::hear(const engine::SystemEvent& event) {
  using enum engine::SystemEvent::Kind;
  if (event.kind == quit || event.kind == suspend) {
    if (main::battle) battle::settle();  // one that is over counts, though its last blow is still being shown
    // Comes after settle, so that the outcome of a finished battle is in what gets written.
    saveNow();
    if (main::profile) main::profile->saveNow();
    // He may go on at another computer. Without a game there is nothing to send.
    if (masterTimer_.isActive()) main::server->saveSlot();
  } else if (event.kind == resume) {
    if (main::interface) main::interface->update("perk_selection");
    if (main::file) main::file->verifyFolders();
  } else if (main::myTracker) {
    // Any kind of event other than quit, suspend and resume ends up here and is taken to carry a
    // link.
    main::myTracker->handleDeeplink(event.url);
  }
}

// No game begins by itself over a save that cannot go on: the player hears why, and decides in the menu.
bool Game::stopAtSlotTrouble() {
  const std::string trouble = getSlotTrouble();
  if (trouble.empty()) return false;
  if (!main::interface->isOpen("profile_menu")) main::interface->open("main_menu");
  main::interface->tell(tr("warning"), trouble);
  return true;
}

void Game::start(const GameStart& options) {
  // A new game is let through, since it does not have to go on from the save in the slot.
  if (!options.isNew && stopAtSlotTrouble()) return;
  main::craftMaster->stop();
  // Settled before the slot is read and the character replaced, so that a save asked for in the
  // last run cannot write the next survivor in its place.
  late_.finish();
  // Read before a new survivor takes over, because the old record is still needed below: for the
  // lineage, for the mail, and to tell the server that a new game replaced a save.
  const Value saved = loadAnyFile();
  main::animation->stopAll();
  battle::leaveField();
  main::cache->clear();
  // A slot without a readable record leads to a new game even when none was asked for.
  const bool isNew = !saved || options.isNew;
  if (!isNew) {
    load();
    // A save whose migration failed ends the start here, before the screens, the timer or the
    // world have been touched.
    if (refused_ && stopAtSlotTrouble()) return;
  } else {
    main::character->createNew({.isFirst = options.isFirst});
  }
  // By this a game knows its own copy in the cloud, which takes none without a time.
  if (isNew) {
    main::character->table.set("gameId", randomKey(kGameIdLength)).set("timeInGame", 0);
    lineage::beginAfter(main::character->table, saved);
    main::mail->inherit(saved);
  }
  // Difficulty is applied when an id is given, for the first game on the device, or when the
  // record still carries choiceDifficulty. Without an id the last two get "easy". choiceHard
  // clears the mark, so a later start leaves the difficulty alone.
  if (!options.hardId.isNone() || options.isFirst || main::character->get("choiceDifficulty"))
    choiceHard(options.hardId.isNone() ? Key("easy") : options.hardId);
  if (main::halloween->checkStop()) main::halloween->stop();
  if (main::newYear->checkStart())
    main::newYear->start();
  else if (main::newYear->checkStop())
    main::newYear->stop();
  resetScreens();
  createTimerTick();
  restoreWorld();
  verifyContent();
  // Who begins anew over a save has given up its cloud copy, too.
  main::server->saveSlot({.isIgnore = isNew && saved});
  showSurvivor();
  main::tutorial->verifyAll();
  main::music->verifyAll();
  main::seasonEvent->verifyAll();
  // restoreWorld has let time run again, so a pause found here was set by a step after it, and the
  // story then stays where it is.
  if (!isPaused_) resumeStory();  // also while nobody sees it: it waits for him
}

void Game::resetScreens() {
  main::interface->createAll();
  main::interface->afterChangeProfile();
  main::interface->closeAll();
  main::file->forgetFailure();
  main::map->closeGlobal();
  main::map->removeAll();  // its places look as they did to the last survivor
  main::screenEffect->stopWeather();
}

// Finds the survivor in the world again, and lets the body go on: a survivor who had died goes on dying.
void Game::restoreWorld() {
  // The town's houses were those of the last game.
  if (const Value city = get("cityMiniloc", "obj")) main::miniloc->removeMinilocCity(city);
  main::location->loadAll();
  main::biome->decodePos(main::character->get("position"));
  main::randomEvent->verifyAll();
  main::randomEvent->verifyCurrentEvent();
  main::character->whereIAm();
  timeResume();
  main::character->updateEffectAll();
  main::character->tickStats(0);
  main::character->updateWorkload();
  main::character->updateSpeed();
}

void Game::verifyContent() {
  main::quest->verifyQuestAll();
  main::equipment->checkAll();
  main::location->verifyRespawnAll();
  main::shop->updateAll();
  main::offer->verifyAll();
  main::inapp->afterGameStart();
  main::shop->verifyPremiumChests();
  main::freeReward->verifyDailyAll();
  main::mail->verifyLoadServer();
  main::character->whereIAm();
  main::server->updateOnlineAll();
}

void Game::showSurvivor() {
  constexpr int kStep = 2;
  main::map->update();
  main::map->updatePlayer();
  main::map->zoom(kStep);
  main::map->move();
  main::screenEffect->updateLight(0);
}

// Takes up one thing at most: a battle that was going on comes first, then a random event, and the
// shop's own screen when neither is waiting.
void Game::resumeStory() {
  if (battle::meetAgain()) return;
  if (main::randomEvent->checkResumeCurrent())
    main::randomEvent->afterBattleClose();
  else if (main::shop->checkShopRu())
    main::shop->openShopRu();
}

// Writes the choice in several forms. "hard" gives online false, hardmode "superhard", a factor of
// 1.25 and hardId "hard"; "online" has the same factor as "normal". An id that is not in the list
// is still stored as hardId but leaves the factor as it was.
void Game::choiceHard(Key id) {
  const std::pair<Key, double> hardness[] = {{"easy", 0.75}, {"normal", 1}, {"hard", 1.25}, {"online", 1}};
  Character& record = *main::character;
  record.edit("online", id == Key("online"));
  record.edit("hardmode", id == Key("hard") ? Value("superhard") : Value());
  for (const auto& [known, value] : hardness)
    if (id == known) record.edit("hard", value);
  record.edit("hardId", id);
  // Left in place, this would make the next start set the difficulty to "easy".
  record.edit("choiceDifficulty", {});
  save();
}

void Game::resumeGame() {
  main::server->syncData([this](const SyncResult& answer) { resumeWith(answer); });
}

// Continues with what the comparison with the cloud answered.
void Game::resumeWith(const SyncResult& answer) {
  // The device and the cloud disagree. The screen gets both records to show, and nothing is
  // started from here.
  if (answer.isDissonance) {
    main::interface->open(
        "cloud_sync", Value::record({{"dataClient", answer.dataClient}, {"dataServer", answer.dataServer}}));
    return;
  }
  if (stopAtSlotTrouble()) return;
  const Value own = loadAnyFile();
  if (!own) return main::interface->open("game_new");
  // This record serves the version and online checks below; start reads the slot again by itself.
  const Value& record = answer.data ? answer.data : own;
  if (!checkVersion(record)) return main::interface->tell(tr("warning"), tr("oldVersion"));
  if (record["online"])
    if (const Access access = main::server->checkAccessAction("online_resume"); !access.isAllowed)
      return main::interface->tell(tr("error"), access.reason);
  // The menus close after the last check, so a player who is refused still has them behind the
  // message.
  main::interface->close("profile_menu");
  main::interface->close("main_menu");
  start();
}

// The first obstacle is the one that gets reported: the account, then the version, then another
// online slot, which counts when the caller asks for it.
Access Game::checkAccessOnline(bool onlyOneOnline) {
  const Server& server = *main::server;
  if (!server.get("login") || !server.get("access")) return {false, tr("notAccessAccount")};
  if (server.get("isVersionOld")) return {false, tr("oldVersion")};
  return onlyOneOnline ? checkOnlyOneOnline() : Access{};
}

Access Game::checkOnlyOneOnline() {
  const std::vector<int> slots = getProfileOnline();
  // With slot 2 current, no online slots or just {2} will pass, while {1} or {1, 2} is refused.
  const bool isOwn = slots.empty() || (slots.size() == 1 && slots[0] == main::setting->get("slot").whole());
  return isOwn ? Access{} : Access{false, tr("oneProfileOnline")};
}

void Game::addDeplink(std::string_view link) {
  // An empty link, or one that the list already holds, is dropped.
  if (!link.empty() && !indexOf2(get("deeplinkWebList"), link)) edit("deeplinkWebList", link, "insert");
}

// The options exclude one another in the order day, isHealAll, isRemoveBuff; the first that is set
// decides. Radiation goes and the needs are filled whichever it is.
void Game::npcMedic(const MedicOptions& options) {
  constexpr int kDay = 86400, kYear = 365;
  Character& survivor = *main::character;
  const auto skip = [](double days, std::initializer_list<Key> tags) {
    for (const Key tag : tags) main::disease->skipAll({.day = days, .tag = tag});
  };
  survivor.edit("radiation", 0);
  if (options.day) {
    // The clock moves on by as much as the illnesses do: a treatment of 3 days adds 259200 seconds
    // and skips 3 days of each trauma and disease.
    survivor.edit("seconds", kDay * options.day, "+");
    skip(options.day, {"trauma", "disease"});
  } else if (options.isHealAll) {
    main::disease->healDiseaseAll();
  } else if (options.isRemoveBuff) {
    skip(kYear, {"buff"});
  } else {
    skip(kYear, {"trauma", "disease"});
  }
  survivor.updateEffectAll();
  // Follows updateEffectAll, as the maximum may depend on the effects that remain. With a maximum
  // of 100, a need at 40 rises to 100 and one at 120 stays there.
  for (const Key stat : kNeeds)
    survivor.edit(stat, std::max(survivor.get(stat).number(), main::calculate->getMax(stat)));
  if (options.isAnim) main::animation->run(Value::record({{"id", "super_medicine"}}));
}

void Game::createTimerTick() {
  // start comes through here for every game in the same run of the program. A second timer would
  // make everything tick twice as often.
  if (masterTimer_.isActive()) return;
  masterTimer_ = engine::every(kPeriod, [this] { fire(); });
}

// One firing in three stages: screens see the survivor's step, and the game saves what both have left.
void Game::fire() {
  // Drops the whole firing, later stages included. Stages that an earlier firing has set still
  // run.
  if (main::cache->get("isTimerStopAll")) return;
  main::profile->timerTick();
  main::character->timerTick();
  screenStage_ = engine::after(kScreens, [] {
    main::interface->timerTick();
    main::tutorial->timerTick();
  });
  restStage_ = engine::after(kRest, [this] {
    timerTick();
    main::sound->timerTick();
    main::music->timerTick();
    main::server->timerTick();
  });
}

void Game::timerTick() {
  Registry::timerTick();
  // At 92 ms a firing, 150 ticks take about 14 seconds, 250 take 23 and 500 take 46. A number that
  // several of them divide runs each in turn: at 1500 the autosave comes first and the profile
  // last.
  if (tickNum_ % 150 == 0) tick150();
  if (tickNum_ % 250 == 0) tick250();
  if (tickNum_ % 500 == 0) tick500();
}

void Game::tick10() {
  if (!checkPause()) main::file->tellOfSetAside();
  main::shop->tick10();
  main::screenEffect->tick10();
  main::battle->tick10();
}

void Game::tick50() { main::seasonEvent->tick50(); }

void Game::tick100() {
  // The enemy stands still with game time, whereas the battle's own tick10 goes on through a
  // pause.
  if (!checkPause()) main::battle->enemy.tick100();
}

void Game::tick150() { autosave(); }

void Game::tick250() {
  if (!checkPause()) main::mail->verifyLoadServer();
}

// Runs during a pause as well. The profile is saved apart from the survivor.
void Game::tick500() { main::profile->save(); }

void Game::openFirstScreen() {
  if (stopAtSlotTrouble()) return;
  // resumeGame opens its question over the main menu, so that is opened first.
  if (main::server->get("isDissonance")) {
    main::interface->open("main_menu");
    return resumeGame();  // which asks
  }
  // Reads the character in memory, so the slot must have been loaded by now. A survivor who is not
  // online needs no permission.
  const Access access =
      main::character->get("online") ? main::server->checkAccessAction("online_resume") : Access{};
  if (!TEST_BUILD && !access.isAllowed) {
    main::interface->open("main_menu");
    if (!access.reason.empty()) main::interface->tell(tr("warning"), access.reason);
  } else if (check()) {
    // From here the slots decide: a game in the current one goes on, a game in another leads to
    // the menu, and with none at all the first game begins.
    start();
  } else if (checkAll()) {
    main::interface->open("main_menu");
  } else if (main::config->game.get("isNewGameSelectMode")) {
    main::interface->open("game_new_first");
  } else {
    // No difficulty is given, so start settles on "easy".
    start({.isNew = true, .isFirst = true});
  }
}

// The game has to be made before the other two use it, and loaded before the first screen reads
// the character. The percentages follow that order; the lines do not.
static const StartAction made("15%", "game", [](StartPause) { main::game.make(); });
static const StartAction opened("91%", "firstScreen", [](StartPause) { main::game->openFirstScreen(); });
static const StartAction loaded("85%", "game.load", [](StartPause) { main::game->load(); });

}  // namespace vastel
