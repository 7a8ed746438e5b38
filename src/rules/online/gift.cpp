/*
 * Sends parcels of items between players by way of the server, in such an order that a lost
 * connection or a closed game leaves a trace in the save from which the exchange can go on. send()
 * moves the goods from the ground into `giftUnderWay`, saves, and then asks; the answer drops that
 * record or puts the goods back. take() first writes the content into `giftTakeTable`, and
 * onTaken() exchanges it for goods on the ground. What got no answer stays recorded, and the first
 * onGifts() of the next connection asks again.
 */
#include "rules/online/gift.h"

#include <algorithm>

#include "base/constants.h"
#include "base/converter.h"
#include "base/helpers.h"
#include "base/json.h"
#include "base/presentation.h"
#include "base/text.h"
#include "base/wording.h"
#include "protocol/gift_data.h"
#include "rules/account/multiplayer.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/items/amount.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/online/names.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "rules/tutorial/tutorial.h"
#include "services/config/config.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"

namespace vastel {

using namespace protocol;

namespace {

constexpr double kAnswerWait = 10000;
constexpr int kMostKept = 200;  // parcels, as many as the server keeps for one player
// Seconds of play that a gift adds, so that the save after it wins over any copy from before.
constexpr double kPlayTimeLead = 60;
// The code has to differ from 0, for isAnswer() tells by it that nothing was decided and the goods
// stay under way.
constexpr NetGiftController::Verdict kSilence{.isError = true, .errorCode = 1};

double limit(Key name) { return main::config->online.get(name).number(); }
// Positions count from 1: the item id, the quantity, the wear list.
const Value& itemOf(const Value& entry) { return main::itemlist->getAll()[entry[1]]; }

// An empty text shows no window, which lets a refusal without a reason pass silently.
void tell(const std::string& title, const std::string& text) {
  if (!text.empty()) main::interface->tell(title, text);
}

// What lies here, in the form in which it travels.
Value getGround() {
  // A stack in the droplist is laid out differently from an entry of a parcel, hence the new list.
  // The wear list is copied so that the parcel doesn't share it with the stack on the ground.
  Value entries = Value::table();
  if (const Value& place = main::cache->get("area", "id"))
    for (const Value& info : main::character->get("droplist", place).items())
      if (itemOf(info))
        entries.push(Value::list({info[1], Inventory::getInfoQuantity(info), info[4].copy()}));
  return entries;
}

// Stacks of items that this version doesn't know stay, as they do everywhere.
void clearGround() {
  const Value place = main::cache->get("area", "id");
  // Stays empty if no stack is left over, and then the edit below clears the droplist of this
  // place. The test is the same as in getGround(), so exactly what was not packed remains.
  Value rest;
  for (const Value& info : main::character->get("droplist", place).items())
    if (!itemOf(info)) rest.push(info);
  main::character->edit({"droplist", place}, rest);
  main::inventory->clearMatrixDrop();
  main::inventory->afterAction();
  main::location->verifyCampAll();
  main::character->whereIAm();
}

// Doesn't save: the callers first remove their record of the goods and then write both changes
// together.
void putDown(const std::vector<Value>& entries) {
  for (const Value& entry : entries)
    main::inventory->putItemTo({.id = entry[1], .quantity = entry[2].number(), .depList = entry[3]});
  main::interface->update("droplist");
}

// Money and the like never lie on a ground, so no honest game sends them.
bool mayArrive(Key id, double total) {
  const Value& item = main::itemlist->getAll()[id];
  return main::itemlist->checkSendGift(item, total) && !item["notDrop"] && !item["isSymbol"] &&
         !Inventory::isMoney(id);
}

std::vector<Value> getArriving(const Value& content) {
  std::vector<Value> entries = content.items();
  Value totals = Value::table();
  // Quantities are added up by item first, so two stacks of 30 are judged as 60 and pass or fail
  // together. Those that pass stay separate entries with their own wear.
  for (const Value& entry : entries) totals.edit({entry[1]}, entry[2], "+");
  std::erase_if(entries, [&](const Value& entry) { return !mayArrive(entry[1], totals[entry[1]].number()); });
  return entries;
}

// Whether it is on the disk.
bool stampAndSave() {
  // checkClientSend() counts the pause between gifts from this stamp, which is set by sending and
  // taking alike.
  main::profile->edit("timeGift", main::server->getOfflineTime());
  main::profile->edit("timeInGame", kPlayTimeLead, "+");
  main::character->edit("timeInGame", kPlayTimeLead, "+");
  // This result alone is returned, as the record of the goods and the ground itself are in the
  // character's save, not in the profile.
  const bool isSaved = main::game->saveNow();
  main::profile->saveNow();
  return isSaved;
}

// A gift's number means something only to one player on one server.
Value getMailbox() {
  // Reads as host:port/user id and is compared as a whole, so another port is already another
  // mailbox.
  const Value server = main::setting->getOnlineSetting();
  return server["host"].str() + ":" + server["port_tcp"].str() + "/" +
         Value(main::multiplayer->hero.getUserId()).str();
}

std::string describe(const Value& gift) {
  std::string text;
  int number = 0;
  for (const Value& row : NetGiftController::getItemList(gift).items()) {
    if (++number > 1) text += "\n";
    text += std::to_string(number) + ". " + getCountedName(row[1], row[2].number());
  }
  // A gift out of `giftTakeTable` was stored without its time, so after taking the list stands
  // alone.
  if (!gift["timeLeft"]) return text;
  return tr("removeGiftTime") + " " + converter::getTextTimeAhead(gift["timeLeft"].number()) + "\n\n" + text;
}

// What a gift takes from the ground stands in the same save as under way, with the request that sends it,
// until the server has said yes or no. Silence is neither: the goods may have arrived, and on the ground they
// would be there twice. So the next sign-in asks the same again, and the server knows what it has already.
constexpr Key kUnderWay = "giftUnderWay", kRequest = "giftRequest";

void endSending(bool isDelivered) {
  // Fetched before the record is cleared. Clearing it and putting the goods back must reach the
  // disk in the one save below; with a save in between, a game that ends there would lose the
  // goods.
  const Value entries = main::character->get(kUnderWay);
  main::character->edit(kUnderWay, {});
  main::character->edit(kRequest, {});
  if (!isDelivered) putDown(entries.items());
  main::game->saveNow();
  main::server->saveSlot();
}

// Besides silence, this also rules out an answer with an error code. A plain no has the code 0 and
// brings the goods back.
bool isAnswer(const NetGiftController::Verdict& verdict) { return verdict.errorCode == 0; }

void hearOfSending(const NetGiftController::Verdict& verdict) {
  if (isAnswer(verdict)) endSending(!verdict.isError);
}

}  // namespace

NetGiftController::NetGiftController(QalEngine& engine) : engine_(engine) {
  engine.addEventListener<NetGiftInfoEvent>([this](const NetGiftInfoEvent& event) { onGifts(event); });
  engine.addOnDisconnectedListener([this] { onDisconnected(); });
}

NetGiftController::~NetGiftController() {
  // The callbacks of these timers point into this object and must not run after it is gone.
  for (engine::Timer* timer : {&sendCheck_.limit, &sending_.limit, &takeCheck_.limit, &takeLimit_})
    timer->cancel();
}

// --- Waiting for the server ---

void NetGiftController::Wait::end(const Verdict& verdict) {
  limit.cancel();
  // Emptied before it is called, so a second end finds nothing to call, and a callback may start a
  // new question on the same wait without having it wiped.
  if (const Checked waiting = std::exchange(done, {})) waiting(verdict);
}

template <class Request>
void NetGiftController::ask(Wait& wait, const Request& request, Checked done) {
  wait.limit.cancel();
  // Replaces the callback of an earlier question, which is then never called.
  wait.done = std::move(done);
  const bool isSent =
      engine_.sendRequest(request, [&wait, number = ++wait.number](const typename Request::Response& answer) {
        // Each question keeps its own number: if 5 has replaced 4, an answer to 4 is ignored and
        // can't end the wait for 5.
        if (number == wait.number)
          wait.end({.isError = answer.result != kYes, .errorCode = answer.errorCode.value_or(0)});
      });
  // A request that couldn't be sent also ends through the timer, so `done` is not called before
  // ask() has returned.
  wait.limit = engine::after(isSent ? kAnswerWait : 0, [&wait] { wait.end(kSilence); });
}

// No answer can come any more, and the player is free to walk away from where his goods belong.
void NetGiftController::onDisconnected() {
  isNewConnection_ = true;
  // Silence leaves `giftUnderWay` in the save, and the flag above makes the next connection take
  // it up.
  for (Wait* wait : {&sendCheck_, &sending_, &takeCheck_}) wait->end(kSilence);
  takeLimit_.cancel();
  // This takes the gift off the list; its entry in `giftTakeTable` stays and is asked for again.
  if (takingId_) forget(std::exchange(takingId_, 0));
}

// --- The gifts that wait ---

void NetGiftController::onGifts(const NetGiftInfoEvent& event) {
  const std::optional<double> now = main::multiplayer->getTime();
  for (const NetGiftInfoParam& told : event.gifts) {
    Value timeLeft;
    // The time of deletion comes in a separate list and is matched by the id. With an end at 500
    // and the clock at 440, 60 are left; a time already past gives 0, and without a clock the
    // field stays empty.
    for (const NetGiftStoreParam& stored : event.store)
      if (const Value end = toNumber(stored.deletingTimestamp);
          stored.giftId == told.giftId && now && end.isNumber())
        timeLeft = math2::limit(end.number() - *now, 0, INT32_MAX);
    // A gift may be told again, and then its time alone is renewed. A new one is left out if the
    // list is full or its data yields no content.
    if (Value known = getGift(told.giftId))
      known.set("timeLeft", timeLeft);
    else if (const Value content = gifts_.length() < kMostKept ? readGiftData(told.giftData) : Value())
      gifts_.push(Value::record({{"id", told.giftId},
                                 {"giftId", told.giftId},
                                 {"name", shownName(told.senderName)},
                                 {"content", content},
                                 {"timeLeft", timeLeft}}));
  }
  publish();
  // Every sign-in ends with this event, even when nothing waits.
  if (!std::exchange(isNewConnection_, false)) return;
  // If a callback is waiting, the request has already gone out on this connection, and asking here
  // would replace that callback, which still has to close "loading".
  if (main::character->get(kUnderWay) && !sending_.done) {
    const Value request = main::character->get(kRequest);
    if (request["mailbox"] == getMailbox())
      ask(sending_,
          NetSendGiftRequest{.receiverUserId = request["receiver"].whole(),
                             .giftData = request["data"].str()},
          hearOfSending);
    else
      endSending(false);  // no server here can know of it
  }
  // Entries of another mailbox stay untouched until the player signs in there.
  for (const auto& [id, taking] : main::character->get("giftTakeTable"))
    if (taking["mailbox"] == getMailbox()) askToTake(Value(id).whole());
}

// An unknown id gives position 0, which holds nothing, so the result is an empty value.
Value NetGiftController::getGift(int giftId) const { return gifts_[getPosFromObjList(gifts_, giftId)]; }
std::string NetGiftController::getGiftText(int giftId) const { return describe(getGift(giftId)); }

// Changes the list on show and not the save, so a gift can be forgotten here while its taking is
// still undecided.
void NetGiftController::forget(int giftId) {
  if (const int at = getPosFromObjList(gifts_, giftId)) gifts_.tableOrNull()->removeAt(at);
  publish();
}

void NetGiftController::publish() const {
  main::server->edit("giftList", gifts_);
  main::cache->edit("countGift", gifts_.length());
}

// The records of unanswered exchanges are left alone, as they have to outlast the sign-in.
void NetGiftController::clean() {
  gifts_ = Value::table();
  main::server->edit("giftList", {});
  main::cache->edit("countGift", {});
}

Value NetGiftController::getItemList(const Value& gift) {
  Value totals = Value::table();
  for (const Value& entry : gift["content"].items()) {
    // An item with an entry in this table counts as its products: 3 pieces that each turn into 2
    // of another item add 6 of that one. Equal items from several entries end up in one row.
    const Value& products = main::config->game.get("itemConvertTable", entry[1]);
    if (!products) totals.edit({entry[1]}, entry[2].number(), "+");
    for (const Value& product : products.items())
      totals.edit({product[1]}, product[2].number() * entry[2].number(), "+");
  }
  Value rows = Value::table();
  // Judged after the conversion and by the sum, so the rows name what may arrive and not what was
  // packed.
  for (const auto& [id, total] : totals)
    if (mayArrive(id, total.number())) rows.push(Value::list({id, total}));
  rows.tableOrNull()->sort([](const Value& a, const Value& b) { return a[1].text() > b[1].text(); });
  return rows;
}

Value NetGiftController::getOriginalItemList(const Value& gift) {
  Value rows = Value::table();
  // Nothing is converted, merged or filtered here, so each entry keeps its own row.
  for (const Value& entry : (gift["content"] ? gift["content"] : gift["data"]).items())
    rows.push(Value::list({entry[1], entry[2].number()}));
  return rows;
}

// --- The game's own checks ---

Access NetGiftController::checkClientAction() {
  if (!main::multiplayer->hero.IsAuthorized()) return {false, tr("notAccessToServer")};
  if (!main::multiplayer->getTime() || !main::server->get("access")) return {false, tr("serverAccessSorry")};
  if (!Tutorial::checkAccessOnline())
    return {false, tr("onlineBlockedByLevel", {{"num", limit("levelNeedOnline")}})};
  return {};
}

Access NetGiftController::checkClientSend(int userId) {
  // With a pause of 3600 and a last gift 600 ago, the text names the remaining 3000. Without a
  // clock this step is passed over, but checkClientAction() below then refuses.
  if (const std::optional<double> now = main::multiplayer->getTime(); now && !TEST_BUILD)
    if (const Value& last = main::profile->get("timeGift"); isLasting(last, limit("timeGiftPremium"), *now))
      return {false, tr("gifts.sendLimit") + "\n" +
                         caption(tr("left_esche"),
                                 converter::getItemTime(limit("timeGiftPremium") - (*now - last.number()),
                                                        Value::record({{"time", true}})))};
  if (!userId) return {false, tr("gifts.sendedNobody")};
  if (const Access access = checkClientAction(); !access) return access;
  const Value ground = getGround();
  if (ground.length() == 0) return {false, tr("gifts.sendedNo")};
  // Counts stacks, not pieces.
  if (ground.length() > limit("giftItemLimit"))
    return {false, tr("gifts.namesLimit", {{"num", limit("giftItemLimit")}})};
  // Collects all refused stacks, so the player can clear them away in one go.
  std::string banned;
  for (const Value& entry : ground.items())
    if (!mayArrive(entry[1], entry[2].number()))
      banned += "\n -" + getCountedName(entry[1], entry[2].number());
  if (banned.empty()) return {};
  return {false, tr("dialog.banitems.text") + "\n" + caption(tr("itemList")) + banned};
}

Access NetGiftController::checkClientTake(int giftId) const {
  if (const Access access = checkClientAction(); !access) return access;
  const int type = main::cache->get("area", "areaType").whole();
  if (type == CITY || type == MINILOC) return {false, tr("notLoadGift")};
  const Value gift = getGift(giftId);
  // If nothing in the parcel may arrive, the server isn't even asked.
  if (gift && getItemList(gift).length() == 0) return {false, tr("dialog.banitems.text")};
  // A gift that is no longer on the list is refused without a reason, so take() shows nothing.
  return {static_cast<bool>(gift), ""};
}

// --- Giving ---

void NetGiftController::checkSend(int userId, Checked done) {
  // Here `done` is called at once, before checkSend() returns.
  if (main::character->get(kUnderWay)) return done ? done(kSilence) : void();  // one after the other
  ask(sendCheck_, NetSendGiftCheckRequest{.receiverUserId = userId, .giftData = toJson(getGround())},
      std::move(done));
}

void NetGiftController::send(int userId) {
  if (main::character->get(kUnderWay)) return;  // the last one still waits to hear where it belongs
  if (const Access access = checkClientSend(userId); !access) return tell(tr("warning"), access.reason);
  const Value entries = getGround();
  const NetSendGiftRequest request{.receiverUserId = userId, .giftData = toJson(entries)};
  // Checked while the goods still lie on the ground, so a parcel too big to travel changes
  // nothing.
  if (!fitsFrame(request)) return tell(tr("error"), tr("notAccessToServer"));
  // The record, the request and the emptied ground must all be set before the save, so that the
  // disk holds the goods in one place. The stored text is the one sent, so a repetition carries
  // the same data.
  main::character->edit(kUnderWay, entries);
  main::character->edit(
      kRequest, Value::record({{"mailbox", getMailbox()}, {"receiver", userId}, {"data", request.giftData}}));
  clearGround();
  // If the save failed, the disk may still show the goods on the ground; sending them now could
  // double them, so they go back instead.
  if (!stampAndSave()) return endSending(false);
  main::interface->close("player_choose");
  main::interface->close("item");
  main::interface->update("droplist");
  main::interface->open("loading");
  ask(sending_, request, [this](const Verdict& verdict) {
    main::interface->close("loading");
    hearOfSending(verdict);
    if (!isAnswer(verdict)) engine_.disconnect();  // the next connection asks again
    verdict.isError ? tell(tr("error"), tr("notAccessToServer"))
                    : tell(tr("dialog.banitems.title"), tr("gift_done"));
  });
}

void NetGiftController::sendChooseUser(const Value& entries, int userId) {
  const std::string data = toJson(entries);
  // Or the server would take it for the last such gift, asked for again.
  engine_.sendRequest(NetSendGiftCheckRequest{.receiverUserId = userId, .giftData = data});
  engine_.sendRequest(NetSendGiftRequest{.receiverUserId = userId, .giftData = data});
}

// --- Taking ---

void NetGiftController::checkTake(int giftId, Checked done) {
  ask(takeCheck_, NetTakeGiftCheckRequest{.giftId = giftId}, std::move(done));
}

void NetGiftController::take(int giftId) {
  if (const Access access = checkClientTake(giftId); !access) return tell(tr("warning"), access.reason);
  // The content is copied because the gift may have left the list by the time the answer comes.
  main::character->edit(
      {"giftTakeTable", giftId},
      Value::record({{"mailbox", getMailbox()}, {"content", getGift(giftId)["content"].copy()}}));
  // Must be written before the request: if the game ends after the server has agreed, this entry
  // is what the goods are restored from.
  main::game->saveNow();
  main::interface->open("loading");
  takingId_ = giftId;
  takeLimit_.cancel();
  // Running out of time closes the window and clears the list, but decides nothing: the record
  // stays, and a late yes still delivers through onTaken().
  takeLimit_ = engine::after(askToTake(giftId) ? kAnswerWait : 0, [this] {
    main::interface->close("loading");
    forget(std::exchange(takingId_, 0));
  });
}

bool NetGiftController::askToTake(int giftId) {
  return engine_.sendRequest(NetTakeGiftRequest{.giftId = giftId},
                             [this, giftId](const NetTakeGiftResponse& response) {
                               if (!response.HasError())
                                 onTaken(giftId, response.result == kYes);  // a failure decides nothing
                             });
}

void NetGiftController::onTaken(int giftId, bool isGiven) {
  // An answer to a taking repeated at sign-in must not close the window that belongs to another
  // gift.
  if (giftId == takingId_) {
    takingId_ = 0;
    takeLimit_.cancel();
    main::interface->close("loading");
  }
  forget(giftId);
  const Value gift = main::character->get("giftTakeTable", giftId);
  // No record means that an earlier answer settled this gift, so a second yes puts down nothing.
  if (!gift) return;
  main::character->edit({"giftTakeTable", giftId}, {});
  if (!isGiven) return main::game->save();
  // The record is already cleared in memory, and stampAndSave() writes that together with the
  // goods.
  putDown(getArriving(gift["content"]));
  stampAndSave();
  main::server->saveSlot();
  main::interface->tell(tr("gifts.taked"), describe(gift));
}

void NetGiftController::discard(int giftId) {
  tell(tr("dialog.banitems.title"), tr("gift_delete"));
  if (Value gift = getGift(giftId)) gift.set("take", true);
  forget(giftId);
  // Discarding is a taking whose answer nobody hears: without an entry in `giftTakeTable` no goods
  // are put down.
  engine_.sendRequest(NetTakeGiftRequest{.giftId = giftId});
}

}  // namespace vastel
