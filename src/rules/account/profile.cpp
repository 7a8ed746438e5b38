/*
 * Holds the player's purse, identity and counters in one table, and carries that table between the
 * file, its twin, the cloud, other accounts and copies met in saves. prepare() reads and completes
 * the record and opens the way for writing; until then write() refuses. Ordinary changes go
 * through save(), which has the survivor saved first and leaves the write to late_. Replacing the
 * record from the cloud or for another account writes the file first and then runs prepare()
 * again, whereas toMerge() changes the table in memory alone. tick10() drives sessions, days and
 * the rating prompt.
 */
#include "rules/account/profile.h"

#include "base/constants.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "engine/codec.h"
#include "engine/device.h"
#include "protocol/master.h"
#include "rules/account/analytics.h"
#include "rules/account/lineage.h"
#include "rules/account/multiplayer.h"
#include "rules/account/server.h"
#include "rules/account/trackers.h"
#include "rules/level/level.h"
#include "rules/migration/version_switch.h"
#include "rules/shop/offer.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "services/storage/cache.h"
#include "services/storage/file.h"
#include "services/storage/setting.h"

namespace vastel {

namespace {

constexpr std::string_view kFile = "profile.txt", kTwin = "profile_backup.txt";
constexpr double kSessionGap = 900, kLongGap = 3600;
constexpr int kPhones = 20, kPurchases = 100, kVoteLevel = 20;

// What the server knows of the player.
Value identity(Key field) { return main::server ? main::server->get(field) : Value(); }

// Removes the oldest entries of a list.
void cut(const Value& list, int size) {
  while (list.length() > size) list.tableOrNull()->removeAt(1);
}

void addMissing(Value list, const Value& value) {
  if (!indexOf2(list, value)) list.push(value);
}

// What adds up when he plays on several computers: the play time, the caps, and the seconds of boost that he
// ever bought.
Value totalsOf(const Value& record) {
  // The positions matter: addUp() reads 1 as play time, 2 as caps and 3 as boost, and forgives a
  // debt under number 2.
  return Value::list(
      {record["timeInGame"].number(), math2::decode(record["capsInfo"]), record["boostBought"].number()});
}

const Value& counted(const Value& record) {
  lineage::count(record, lineage::here(), totalsOf(record));
  return record;
}

// Brings a record from its own totals to those that it has with another one's gains. Caps that were spent on
// both computers leave no debt: it is forgiven on both, or one of them would pay it from what comes later.
void addUp(Value record, const Value& totals) {
  // Taken before the totals are overwritten. With 3600 seconds bought in this record and 5400 in
  // the joined totals, 1800 are added to the boost's time.
  const double boost = totals[3].number() - totalsOf(record)[3].number();
  record.set("timeInGame", totals[1]).set("capsInfo", math2::encodeList(std::max(totals[2].number(), 0.0)));
  if (boost > 0) record.edit({"boostData", "time"}, boost, "+");
  // Joined caps of -50 leave a purse of 0 and a forgiven 50. The totals stored at the end are read
  // from the record again, so they hold the 0.
  if (totals[2].number() < 0) lineage::forgive(record, 2, -totals[2].number());
  record.set("boostBought", totals[3]);
  record.sub("lineage").set("totals", totalsOf(record));
}

// Two accounts' caps never add up: each would have them all.
bool isOfAnother(const Value& purse, const Value& login) {
  // While either login is unknown, the purse doesn't count as another account's.
  return !TEST_BUILD && login && purse["loginOnline"] && purse["loginOnline"] != login;
}

// Where an account's purse waits while another one plays here.
std::string waitingFile(const Value& login) {
  constexpr size_t kEnough = 12;
  return "profile_of_" + engine::md5(login.str()).substr(0, kEnough) + ".txt";
}

// Older games kept a purse when the account changed, and the new account's survivors have filled it since.
bool isOfSurvivorsHere(const Value& owner) {
  for (int slot = 1; slot <= protocol::kSlots; ++slot)
    if (main::game->loadPlayerFile(slot).get("profile", "loginOnline") == owner) return true;
  return false;
}

// What the player has entered and accepted on this very device, whatever record takes over the rest.
void keepOfDevice(Value record, const Value& own) {
  // A field that is missing here is cleared in the record too, so a PIN from elsewhere doesn't
  // slip in.
  for (const Key field : {"pincode", "isPrivacyAccepted"}) record.set(field, own[field]);
}

}  // namespace

Profile::Profile() : Registry("profile"), late_([this] { return write(); }) {
  // The files outlive the profile, which writes at its end.
  if (!main::file) main::file.make();
}
Profile::~Profile() = default;

void Profile::prepare() {
  Value record = loadProfileFile();
  if (!record) record = Value::table();
  for (const Key field : {"name", "login"})
    if (const Value known = identity(field)) record.set(field, known);
  record.set("deviceId", engine::device().id);
  inheritance3(record, Value::record({{"timeInGame", 0}, {"sessionCount", 1}}));
  if (!record["installDate"]) {
    const std::tm date = engine::localTime();
    // At 14:20 timeFloat is 14 + 33 / 100 = 14.33; Sunday, 0 in std::tm, becomes day 7.
    record.set("installDate",
               Value::record({{"timeFloat", date.tm_hour + math2::round(date.tm_min / 60.0 * 100) / 100},
                              {"dayWeek", date.tm_wday == 0 ? 7 : date.tm_wday}}));
  }
  lineage::count(record, lineage::kOlder, totalsOf(record));
  table = record;
  // From here write() may replace the file: the table is now the player's record.
  isRead_ = true;
  update();
}

void Profile::update() {
  if (main::setting) table.set("slotId", main::setting->get("slot"));
  const Hero& hero = main::multiplayer->hero;
  if (hero.getOwnName()) table.set("nameOnline", hero.getOwnName());
  const Value users = table.sub("userList"), devices = table.sub("deviceList");
  if (!TEST_BUILD || devices.length() == 0) addMissing(devices, engine::device().id);
  if (const Value userId = hero.getUserId(); userId.number() > 0) {
    if (!TEST_BUILD) addMissing(users, userId);
    table.set("userId", userId);
  }
  cut(table["shoppingList"], kPurchases);
  notePhone();
}

void Profile::notePhone() {
  const engine::Device& device = engine::device();
  Value phones = table.sub("phoneList");
  const bool isKnown = indexOfList(phones, "deviceID", device.id) != 0;
  cut(phones, kPhones);
  if (TEST_BUILD || isKnown) return;
  phones.push(Value::record({{"deviceID", device.id},
                             {"manufacturer", device.maker},
                             {"model", device.model},
                             {"androidApiLevel", device.interfaceLevel},
                             {"displayWidth", device.displayWidth},
                             {"displayHeight", device.displayHeight}}));
}

Value Profile::loadProfileFile() {
  late_.finish();
  const Value record = main::file->loadRecord(kFile);
  const bool isWhole = record.count() > 0;
  if (isWhole && !lineage::isPutBack(record, kFile)) return record;
  // A readable record that lineage finds put back is still used, but as a branch of its own; the
  // twin is read when the main file gives nothing.
  const Value older = isWhole ? record : main::file->loadRecord(kTwin);
  lineage::branchOff(older);
  return older;
}

bool Profile::saveProfileFile(const Value& record) {
  if (record.count() > 0) lineage::noteSave(record);
  return main::file->saveRecord(kFile, record);
}

// Without its survivor, whose save has failed, the purse isn't written: what he paid for would be gone.
bool Profile::write() {
  if (!isRead_ || (main::game && !main::game->isKept())) return false;
  // An owner once noted stays: changeOwner() compares this login with the new one to find that the
  // account has changed.
  if (!get("loginOnline")) table.set("loginOnline", identity("login"));
  return main::file && saveProfileFile(counted(table));
}

// What comes and goes with caps lies with the survivor, who is written first.
void Profile::save() {
  if (main::game) main::game->autosave();
  late_.mark();
}

bool Profile::saveNow() { return late_.now(); }

bool Profile::backup() { return saveNow() && main::file->saveRecord(kTwin, counted(table)); }

Value Profile::getCopy() const { return copy2(counted(table)).set("pincode", {}); }

void Profile::takeCloudCopy(const Value& cloud) {
  if (cloud.count() == 0) return;
  Value record = copy2(cloud);
  keepOfDevice(record, table);
  // A delayed write of the old table must be done with before the new record goes to the file, or
  // it could replace it.
  late_.finish();
  // prepare() reads the file back, so the cloud's record is completed like one at a start. If the
  // write fails, the current table stays.
  if (saveProfileFile(record)) prepare();
}

// What waits may be newer than a twin that was read in the place of a damaged record.
void Profile::changeOwner(const Value& login) {
  if (!isOfAnother(table, login)) return;
  const Value owner = get("loginOnline");
  const std::string file = waitingFile(owner);
  // The old purse must be kept before anything changes: unless the waiting file already continues
  // it, it is written there, and a failure ends the change.
  if (!lineage::follows(main::file->loadRecord(file), counted(table)) && !main::file->saveRecord(file, table))
    return;
  Value record = main::file->loadRecord(waitingFile(login));
  // An account without a waiting purse starts empty, or with a copy of this one if a survivor here
  // carries the old owner's login.
  if (!record) record = isOfSurvivorsHere(owner) ? copy2(table) : Value::table();
  lineage::branchOff(record);
  keepOfDevice(record, table);
  late_.finish();
  if (saveProfileFile(record.set("loginOnline", login))) prepare();
}

// Merges in memory without writing, so the caller has to save. An empty copy or one of another
// account is ignored.
void Profile::toMerge(const Value& met) {
  if (!met.isTable() || met.count() == 0 || isOfAnother(met, get("loginOnline"))) return;
  const Value own = counted(table), other = copy2(met);
  lineage::count(other, lineage::kOlder, totalsOf(other));
  // Where a kill came between a save and the record itself, the copy in the save is the later one.
  const auto age = [](const Value& record) {
    // Play time decides and the save number breaks a tie: (500, 12) is later than (500, 9), but
    // (501, 3) is later than both. When both are equal, the own record is kept.
    return std::pair(record["timeInGame"].number(), record["saveNumber"].number());
  };
  const bool isOtherLonger = age(other) > age(own);
  const Value totals = lineage::join(own, other);
  Value kept = isOtherLonger ? other : own;
  const Value& left = isOtherLonger ? own : other;
  // Whichever record is kept, this computer's lineage goes on in it; addUp() writes the joined
  // totals there, so it is set first.
  kept.set("lineage", own["lineage"]);
  addUp(kept, totals);
  for (const Key list : {"userList", "deviceList"}) mergeObjList(kept.sub(list), left[list]);
  for (const auto& [id, mark] : left["transactionTable"]) kept.sub("transactionTable").set(id, mark);
  for (const Key time : {"timeGift", "timeMessage", "timeChangeName", "timePromo", "dailyPurseTime"})
    if (left[time].number() > kept[time].number()) kept.set(time, left[time]);
  // Raised to the present at least: a stored time of 1000 becomes 5000 if the clock shows 5000,
  // while 6000 stays.
  kept.set("timeChangeName",
           std::max(kept["timeChangeName"].number(), static_cast<double>(engine::epochSeconds())));
  keepOfDevice(kept, own);
  table = kept;
}

double Profile::getCaps() const { return math2::decode(table["capsInfo"]); }
// Spending 50 of 30 caps ends at 0, not at -20.
void Profile::setCaps(double caps) { table.set("capsInfo", math2::encodeList(std::max(caps, 0.0))); }

double Profile::getDonateCapsAll() const {
  double sum = 0;
  for (const Value& purchase : get("inappList").items()) sum += purchase["caps"].number();
  return sum;
}

Value Profile::getDeviceList() const {
  return TEST_BUILD ? Value::list({engine::device().id}) : get("deviceList");
}

void Profile::versionSwitch() {
  const Value& last = get("version");
  // A first start has no version and so gets no news, but it notes the number; a number higher
  // than the program's is left alone.
  if (last && last.number() < CURRENT_VERSION) main::versionSwitch->whatNews(last.whole());
  if (last.number() < CURRENT_VERSION) table.set("version", CURRENT_VERSION);
  tick10();
  save();
}

bool Profile::checkAccessVote() const {
  if (!main::cache || get("voteRateHl2022") || get("isWarningVote") || !get("isWarningVoteNewDay"))
    return false;
  const Value& now = main::cache->table;
  // A level-up below level 20 blocks the prompt even if a perk, quest or purchase flag is set as
  // well.
  if (now["isLevelUpVote"] && main::level->getHeroValue("levelMax") < kVoteLevel) return false;
  return now["isLevelUpVote"] || now["isNewPerkVote"] || now["isQuestVote"] || now["isBuyRealVote"];
}

void Profile::openVote() {
  // Both marks go, so the prompt can't return before noteDay() sets the daily one again.
  table.set("isWarningVote", {}).set("isWarningVoteNewDay", {});
  save();
  if (main::interface) main::interface->open("vote_game");
  main::character->move({.stop = true});
}

void Profile::voteRate(double rate, bool isStore) {
  table.set("voteRateHl2022", rate).set("voteRateTime", engine::epochSeconds()).set("isVoteStore", isStore);
  save();
}

void Profile::addDeplink(const Value& link) {
  if (!link || (link.isText() && link.text().empty())) return;
  edit("deeplinkList", link, "insert");
  save();
}

void Profile::tick10() {
  const auto now = static_cast<double>(engine::epochSeconds());
  const double before = get("sessionTime").number(now), gap = now - before;
  const bool isNewSession = gap >= kSessionGap;
  // Must run before the duration grows below, as it reports the ended session's length and resets
  // it to 0. A last tick at 10000 and one now at 11000 give a gap of 1000, above 900: a new
  // session.
  if (isNewSession) newSession(now, before, gap);
  table.set("sessionTime", now);
  main::level->boost.skipAll(gap);
  main::offer->tick10();
  noteDay();
  if (checkAccessVote()) table.set("isWarningVote", true);
  edit("timeInGame", 1, "+");
  edit("sessionDuration", 1, "+");
  if (isNewSession) save();
}

void Profile::noteDay() {
  // tm_yday starts at 0; with the 1 added, a profile without dayOld, read as 0, doesn't match on 1
  // January.
  const int day = engine::localTime().tm_yday + 1;
  if (get("dayOld").number() == day) return;
  edit("dayInGame", 1, "+");
  table.set("dayOld", day).set("isWarningVoteNewDay", true);
  for (const Key ofDay : {"isWarningVote", "adRewardDailyCount", "adLoadDailyCount"}) table.set(ofDay, {});
}

void Profile::newSession(double now, double before, double gap) {
  const double start = get("sessionStartTime").number(before), duration = get("sessionDuration").number();
  main::analytics->sessionStart(start, before, duration);
  for (const EventTracker* tracker : trackers()) tracker->sessionStart(start, before, duration);
  table.set("sessionCount", get("sessionCount").number(1) + 1)
      .set("sessionStartTime", now)
      .set("sessionTimeAway", gap)
      .set("sessionDuration", 0)
      .set("isStoreRFAdvert", gap >= kLongGap);
}

static const StartAction made("1%", "profile", [](StartPause) { main::profile.make(); });
static const StartAction ready("60%", "profile.continue", [](StartPause) { main::profile->prepare(); });
static const StartAction updated("85%", "profile.update", [](StartPause) { main::profile->update(); });
static const StartAction switched("91%", "profile.versionSwitch",
                                  [](StartPause) { main::profile->versionSwitch(); });

}  // namespace vastel
