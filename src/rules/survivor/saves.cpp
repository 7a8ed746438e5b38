#include "base/constants.h"
#include "base/text.h"
#include "engine/log.h"
#include "rules/account/cloud_choice.h"
#include "rules/account/lineage.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/craft/craft_master.h"
#include "rules/items/inventory.h"
#include "rules/land/weather.h"
#include "rules/migration/version_switch.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "rules/survivor/record_limits.h"
#include "services/storage/file.h"
#include "services/storage/setting.h"

namespace vastel {

namespace {

constexpr int kSlots = 3;

int currentSlot() { return main::setting ? main::setting->get("slot").whole() : 0; }
std::string mainFile(int slot) { return "data_" + std::to_string(slot) + ".txt"; }
std::string twinFile(int slot) { return "data_" + std::to_string(slot) + "_backup.txt"; }
std::string editionFile(const Value& record, int slot) {
  return "data_" + std::to_string(slot) + "_v" + record["version"].str() + ".txt";
}
std::string pathOf(std::string_view name) { return engine::pathOf(name, engine::Folder::documents); }
std::string oldFile(int slot) { return "data" + std::to_string(slot); }
Value login() { return main::server->get("login"); }
bool isNewer(const Value& record) { return record["version"].number() > CURRENT_VERSION; }

// The slot that the survivor in memory belongs to, whatever the menus have chosen meanwhile; 0 without one.
int ownSlot() {
  if (!main::character || !main::character->get("inventory")) return 0;
  return main::character->get("slotId").whole(currentSlot());
}

// A slot's file that is there and can't be opened.
std::string lockedFile(int slot) {
  for (const std::string& name : {mainFile(slot), twinFile(slot)})
    if (main::file->isLocked(name)) return pathOf(name);
  return {};
}

// The record as it goes into a file: with the profile, numbered so that the later one is known, and for good
// with the account that first saved it.
Value completeRecord() {
  Value record = main::character->getAll();
  main::profile->edit("saveNumber", 1, "+");
  lineage::countPlay(record);
  lineage::noteSave(record);
  record.set("profile", main::profile->getCopy());
  if (!record["loginOnline"]) record.set("loginOnline", login());
  return record;
}

// The same file may read with another branch each time.
Value withoutLineage(const Value& record) { return record.copy().set("lineage", {}); }

// The save of an older edition stays beside the new one for good, and nothing is migrated before it does.
bool keepEdition(const Value& record, int slot) {
  const std::string kept = editionFile(record, slot);
  return record["version"].whole(CURRENT_VERSION) >= CURRENT_VERSION || main::file->check(kept) ||
         main::file->saveRecord(kept, record);
}

// Each replaced save gets a file of its own. Who changes computers every day replaces one every day, so of
// very many the oldest goes: it is the one behind the gap in their numbers.
std::string fileForReplaced(int slot) {
  constexpr int kNumbers = 50;
  const auto file = [&](int number) {
    return "data_" + std::to_string(slot) + "_replaced" + std::to_string(number) + ".txt";
  };
  int number = 1;
  while (main::file->check(file(number))) ++number;
  main::file->remove(file(number % kNumbers + 1));
  return file(number);
}

}  // namespace

bool keepReplaced(const Value& record, int slot) {
  return main::file->saveRecord(fileForReplaced(slot), record);
}

void Game::save() { late_.mark(); }

bool Game::saveNow() { return late_.now(); }

void Game::autosave() {
  if (!checkPause()) save();
}

bool Game::isKept() { return !isUnsaved_ || !ownSlot() || saveNow(); }

bool Game::write() {
  const int slot = ownSlot();
  if (isMigrating_ || !slot) return isMigrating_;
  isUnsaved_ = !main::file->saveRecord(mainFile(slot), completeRecord());
  return !isUnsaved_;
}

bool Game::backup() {
  late_.finish();
  const int slot = ownSlot();
  if (!slot) return false;
  const bool isWritten = main::file->saveRecord(twinFile(slot), completeRecord());
  return main::profile->backup() && isWritten;
}

bool Game::savePlayerFile(const Value& record, int slot) {
  late_.finish();
  lineage::noteSave(record);
  if (!main::file->saveRecord(mainFile(slot), record)) return false;
  if (slot == ownSlot()) isUnsaved_ = false;
  return true;
}

bool Game::takeCloudCopy(const Value& record, int slot) {
  if (isNewer(record)) return false;
  // Work that ends later would save the old survivor over the new one.
  if (slot == ownSlot()) main::craftMaster->stop();
  const Value replaced = loadAnyFile(slot);
  if (replaced && !keepReplaced(replaced, slot)) return false;
  return savePlayerFile(record, slot);
}

bool Game::checkPlayerSave(const Value& record, int slot) const {
  if (!record.isTable() || !record["inventory"].isTable()) return false;
  if (slot && record["slotId"] && record["slotId"].number() != slot) return false;
  const Value account = login();
  return TEST_BUILD || !record["loginOnline"] || !account || record["loginOnline"] == account;
}

Value Game::loadPlayerFile(int slot) {
  late_.finish();
  if (!slot) slot = std::max(currentSlot(), 1);
  for (const std::string& name : {mainFile(slot), twinFile(slot)}) {
    const Value record = main::file->loadRecord(name);
    if (checkPlayerSave(record, slot)) {
      if (name != mainFile(slot))
        lineage::branchOff(record);
      else if (lineage::isPutBack(record, name))
        lineage::branchOffAsPutBack(record, name);
      return bringWithinLimits(record);
    }
    if (record) main::file->refuse(name);
    if (main::file->isLocked(name)) return {};  // it may be whole, and newer than its twin
  }
  return {};
}

Value Game::loadPlayerFileOld(int slot) {
  if (!slot) slot = std::max(currentSlot(), 1);
  for (const std::string& name : {oldFile(slot), oldFile(slot) + "_backup"})
    if (const Value record = main::file->cryptoLoad(name, slot)) return bringWithinLimits(record);
  return {};
}

Value Game::loadAnyFile(int slot) {
  if (!slot) slot = std::max(currentSlot(), 1);
  const Value record = loadPlayerFile(slot);
  return record || !lockedFile(slot).empty() ? record : loadPlayerFileOld(slot);
}

bool Game::check(int slot) { return static_cast<bool>(loadAnyFile(slot)); }

bool Game::checkAll() {
  for (int slot = 1; slot <= kSlots; ++slot)
    if (check(slot)) return true;
  return false;
}

std::string Game::getUnreadableFile(int slot) {
  if (!slot) slot = std::max(currentSlot(), 1);
  if (check(slot)) return {};
  for (const std::string& name : {mainFile(slot), twinFile(slot)})
    if (main::file->check(name)) return pathOf(name);
  return {};
}

std::string Game::getSlotTrouble() {
  const int slot = std::max(currentSlot(), 1);
  if (const Value record = loadAnyFile(slot)) {
    if (isNewer(record)) return tr("oldVersion");
    if (refused_ && withoutLineage(record).sameAs(refused_)) return tr("saves.notMigrated");
    return keepEdition(record, slot) ? "" : tr("saveFailed", {{"file", pathOf(editionFile(record, slot))}});
  }
  if (const std::string file = lockedFile(slot); !file.empty()) return tr("saves.locked", {{"file", file}});
  const std::string file = getUnreadableFile(slot);
  return file.empty() ? "" : tr("saves.unreadable", {{"file", file}});
}

void Game::load() {
  const int slot = std::max(currentSlot(), 1);
  Value record = loadAnyFile(slot);
  if (!record || isNewer(record)) return;
  if (!migrate(record, slot)) return;
  lineage::countPlay(main::character->getAll(), lineage::kOlder);
  updateAfterLoad();
}

// The migrations work on a copy that stands in for the survivor, and nothing is written meanwhile.
bool Game::migrate(const Value& record, int slot) {
  const int version = record["version"].whole(CURRENT_VERSION);
  if (!keepEdition(record, slot)) return false;
  const Value before = std::exchange(main::character->table, record.copy().set("slotId", slot));
  isMigrating_ = true;
  refused_ = {};
  try {
    main::versionSwitch->bringUpToDate();
  } catch (const std::exception& problem) {
    engine::log("ERROR: the save of version " + std::to_string(version) +
                " cannot be migrated: " + problem.what());
    late_.finish();
    main::character->table = before;
    refused_ = withoutLineage(record);
  }
  isMigrating_ = false;
  return !refused_;
}

void Game::updateAfterLoad() {
  if (!TEST_BUILD) main::profile->toMerge(main::character->get("profile"));
  main::inventory->verifyAll();
  main::location->verifyDroplistAll();
  main::weather->update();  // or a winter's map would be drawn in summer first
}

std::vector<int> Game::getProfileOnline() {
  std::vector<int> slots;
  for (int slot = 1; slot <= kSlots; ++slot)
    if (loadPlayerFile(slot)["online"]) slots.push_back(slot);
  return slots;
}

bool Game::checkVersion(const Value& other) const {
  const Value& record = other ? other : main::character->getAll();
  const Value& version = record["version"];
  const bool isGame = record["inventory"] && record["droplist"];
  return !isGame || (version && version.number() <= CURRENT_VERSION);
}

}  // namespace vastel
