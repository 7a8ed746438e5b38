/*
 * Moves saves between the device and the master server. An upload gathers the profile and the
 * slots into one payload, sent as JSON text within a record that names account and device. A
 * download is unpacked, checked and kept in main::server, and only saveToDrive carries it on to
 * the game and the profile. Replies also bring the player's number, which is taken over along the
 * way.
 */
#include "base/constants.h"
#include "base/helpers.h"
#include "base/json.h"
#include "base/presentation.h"
#include "base/text.h"
#include "engine/device.h"
#include "engine/log.h"
#include "protocol/master.h"
#include "rules/account/master_server.h"
#include "rules/account/multiplayer.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/online/names.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "rules/survivor/record_limits.h"
#include "services/storage/setting.h"

namespace vastel {

namespace {

using protocol::kSlots;
using protocol::slotField;

Hero& hero() { return main::multiplayer->hero; }

void note(const std::string& line) {
  if (IS_PRINT) engine::log(line);
}

void tell(const std::string& text) { main::interface->tell(tr("uploadComplete"), text); }

Value recordOf(const Value& login) {
  const int version = main::setting->getApkVersion();
  return Value::record({{"account_uid", login},
                        {"device_uid", engine::device().id},
                        {"version", version ? version : CURRENT_VERSION}});
}

Value saveRecord(bool isForced) {
  // Before the hero has a login, the one kept in the profile is used.
  return recordOf(hero().getUserLogin() ? hero().getUserLogin() : main::profile->get("login"))
      .set("platform", RUSTORE  ? 4
                       : HUAWEI ? 3
                       : IOS    ? 2
                                : 1)
      .set("name", hero().getUserName())
      .set("force", isForced)
      .set("device_list", main::profile->getDeviceList());
}

Value loadRecord(const Value& user, const Value& login) {
  return recordOf(login).set("user_id", user).set("load_save", true);
}

void takeUserId(const Value& id) {
  // A failed request or a number of 0 leaves the known id as it is.
  if (toNumber(id.str()).number() > 0) hero().setUserId(id);
}

// The purse of another account leaves the one in the cloud alone.
bool isOwnPurse(const Value& purse) {
  // A purse that names no owner counts as the player's own, and so does every purse in a test
  // build.
  const Value& owner = purse["loginOnline"];
  return TEST_BUILD || !owner || owner == main::server->get("login");
}

// Once in a game: it won't get smaller.
void tellOfSize() {
  Character& survivor = *main::character;
  // The first flag is written by authSave right before its callback runs, so it speaks of the
  // upload that has just failed.
  if (!main::server->get("isSaveTooLarge") || survivor.get("isToldOfSize")) return;
  survivor.edit("isToldOfSize", true);
  tell(tr("saves.tooLargeForCloud"));
}

void upload(const Upload& how, int slot, Value payload) {
  // This must come before the payload is turned into text, or the other account's purse would go
  // along.
  if (!isOwnPurse(payload["profile"])) payload.set("profile", {});
  const Value record = saveRecord(how.isIgnore).set("slot", slot).set("data", toJson(payload));
  main::masterServer->authSave(record, [how](const Value& reply) {
    note("auth save response = " + (reply ? "ok, user_id = " + reply["user_id"].str() : "error"));
    takeUserId(reply["user_id"]);
    // A player who asked for the upload hears of either outcome. One who didn't is only told when
    // the save was too large.
    if (how.isMessage)
      tell(reply ? tr("successfulUpload") : tr("messageNotAdvert"));
    else if (!reply)
      tellOfSize();
  });
}

Value payloadOf(const Value& reply) {
  // The save lies in the reply as JSON text. Anything that isn't a table counts as no save.
  const Value payload = fromJson(reply["save"].text());
  return payload.isTable() ? payload : Value();
}

void keepDownload(const Value& payload) {
  // Every slot is written, also with nothing, so that no copy from an earlier download stays
  // behind. A copy without an inventory table is dropped, the others are cut to the limits.
  for (int slot = 1; slot <= kSlots; ++slot) {
    const Value& copy = payload[slotField(slot)];
    main::server->edit(slotField(slot), copy["inventory"].isTable() ? bringWithinLimits(copy) : Value());
  }
  main::server->edit("profile", payload["profile"].count() > 0 ? payload["profile"] : Value());
}

}  // namespace

void MasterSavesController::silenceAuth(std::function<void()> done) {
  // Sends no save, only the record of account and device. The callback runs after a failure too,
  // which the start relies on to lift its pause.
  main::masterServer->authSave(saveRecord(false).set("dont_rewrite", true), [done](const Value& reply) {
    takeUserId(reply["user_id"]);
    if (done) done();
  });
}

void MasterSavesController::saveSlot(const Upload& how, int slot, const Value& payload) {
  note(">>--auth save slot, slot = " + std::to_string(slot));
  upload(how, slot, payload);
}

void MasterSavesController::save(const Upload& how) {
  note(">>--auth save");
  Value payload = Value::record({{"profile", main::profile->getCopy()}});
  for (int slot = 1; slot <= kSlots; ++slot) {
    const Value record = main::game->loadPlayerFile(slot);
    // Empty slots are sent as empty text. Slot 0 below stands for the whole save, as real slots
    // count from 1.
    payload.set(slotField(slot), record ? record : Value(""));
  }
  upload(how, 0, payload);
}

void MasterSavesController::loadSlot(const SlotDownload& which, MasterReply done) {
  // What is left out is filled in with the player's own id and the login kept in main::server.
  Value record = loadRecord(which.user ? which.user : Value(hero().getUserId()),
                            which.login ? which.login : main::server->get("login"));
  main::masterServer->authLoad(
      record.set("load_slot", which.slot), [done](const Value& reply) { done(payloadOf(reply)); },
      which.limit);
}

void MasterSavesController::load(WholeDownload how) {
  if (how.loading) main::interface->open("loading");
  const Value record =
      loadRecord(how.user ? how.user : Value(""), how.login ? how.login : hero().getUserLogin());
  // Who looks into another account's saves stays himself.
  const bool isOwn = !how.login || how.login == hero().getUserLogin();
  const auto take = [this, how, isOwn](const Value& reply) {
    if (isOwn && reply["name"].isText()) hero().setUserName(shownName(reply["name"].text()));
    if (isOwn) takeUserId(reply["id"]);
    const Value payload = payloadOf(reply);
    // Has to come before saveToDrive, which reads from main::server what is kept here. After a
    // failure the kept slots are empty, so no slot on the device is overwritten. The next screen
    // opens only when a reply came, and the callback runs last, with the payload as it was
    // received.
    keepDownload(payload);
    if (how.loading) main::interface->close("loading");
    if (reply && !how.interface.isNone()) main::interface->open(how.interface);
    if (how.saveData) saveToDrive();
    if (how.callback) how.callback(payload);
  };
  main::masterServer->authLoad(record, take, how.limit);
}

void MasterSavesController::saveToDrive(bool isMessage) {
  note("auth save to drive");
  for (int slot = 1; slot <= kSlots; ++slot)
    if (const Value copy = main::server->get(slotField(slot))) main::game->takeCloudCopy(copy, slot);
  main::profile->takeCloudCopy(main::server->get("profile"));
  main::interface->update("profile_menu");
  if (isMessage) tell(tr("successfulLoadData"));
}

// A server that keeps silent holds the start no longer than the cloud saves may.
static const StartAction authorised("70%", "masterServer.silenceAuth", [](StartPause pause) {
  constexpr double kLongest = 10000;
  // The request itself may take 20 seconds, the start waits 10 at most. A reply after that still
  // brings the player's number.
  pause.hold(kLongest);
  main::masterServer->saves.silenceAuth([pause] { pause.lift(); });
});

}  // namespace vastel
