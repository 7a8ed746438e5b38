/*
 * Keeps two kinds of letters behind one list: the character's own, saved with the game, and the
 * server's, held in `fromServer_` until a load replaces them. An own letter can go straight to
 * takeItemInfo, while takeItemServer asks first and passes the answer on to it. Taking hands over
 * the goods, drops the letter, remembers it and saves. After a server letter the list is loaded
 * again, and hearList confirms what is remembered as taken instead of showing it again.
 */
#include "rules/shop/mail.h"

#include <algorithm>

#include "base/helpers.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "base/text.h"
#include "rules/account/master_server.h"
#include "rules/account/server.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/shop/ledger.h"
#include "rules/survivor/character.h"

namespace vastel {

namespace {

constexpr Key kWaiting = "mailItemList", kTaken = "mailTakeList";
constexpr int kTakenKept = 100;
constexpr int kMostShown = 100;  // of the server's; the rest follow when these are taken
constexpr int kConfirmed = 2;    // the status after which the server forgets a letter

const StartAction mailMade("27%", "mail", [](StartPause) { main::mail.make(); });

Value letterOf(const Value& record) {
  const auto number = [&](Key field) { return record[field] ? toNumber(record[field].str()) : Value(); };
  return Value::record({{"id", number("id")},
                        {"item", Value::list({record["item_id"], number("item_quantity")})},
                        {"state", number("states")},
                        {"isServer", true},
                        {"category", "server"},
                        {"timeAdd", number("time_added")}});
}

// In the purse, as every slot is shown the same letters.
Value receiptOf(const Value& info) {
  // Id and time together name the letter: id 7 added at 500 gives "letter_7_500", so an id that
  // comes back with another time is a new letter.
  return Value::record({{"identifier", "letter_" + info["id"].str() + "_" + info["timeAdd"].str()}});
}

// The server lists a letter until it hears that it has arrived, which a kill may keep it from hearing.
bool isTaken(const Value& info) {
  if (info["isTake"]) return true;
  // An own letter has no receipt. It counts as taken once its id is gone from the waiting list,
  // where position 0 means not found.
  if (!info["isServer"]) return !getPosFromObjList(main::character->get(kWaiting), info["id"]);
  return ledger::isDelivered(receiptOf(info)) ||
         std::ranges::any_of(main::character->get(kTaken).items(), [&](const Value& old) {
           return old["isServer"] && old["id"] == info["id"] && old["timeAdd"] == info["timeAdd"];
         });
}

void remember(const Value& info) {
  if (info["isServer"]) ledger::noteDelivered(receiptOf(info));
  Value taken = main::character->table.sub(kTaken);
  // A copy is stored, so clearing `isTake` there leaves the caller's letter marked. The newest
  // goes to the end, and the 101st pushes out the first.
  taken.push(info.copy().set("isTake", {}));
  if (taken.length() > kTakenKept) taken.tableOrNull()->removeAt(1);
}

}  // namespace

bool Mail::checkHaveObj(const Value& info, const MailFilter& filter) {
  return info && (filter.category.isNone() || Key(info["category"]) == filter.category) &&
         (!filter.rewardId || info["rewardId"] == filter.rewardId) && (!filter.isServer || info["isServer"]);
}

std::vector<Value> Mail::getHaveInfoList(const MailFilter& filter) const {
  std::vector<Value> letters = main::character->get(kWaiting).items();
  letters.insert(letters.end(), fromServer_.begin(), fromServer_.end());
  std::erase_if(letters, [&](const Value& info) { return !checkHaveObj(info, filter); });
  return letters;
}

// --- Sending ---

Value Mail::newInfoObj(const Parcel& parcel) {
  // The counter is raised before it is read: at 4, the next letter gets 5. It belongs to the
  // character, so ids are unique only within one game.
  main::character->edit("mailObjId", 1, "+");
  return Value::record({{"id", main::character->get("mailObjId")},
                        {"item", parcel.item.copy()},
                        {"category", parcel.category.isNone() ? Value() : Value(parcel.category)},
                        {"rewardId", parcel.rewardId},
                        {"shopId", parcel.shopId},
                        {"timeAdd", main::server->getOfflineTime()}});
}

void Mail::addItemInfo(const Parcel& parcel) {
  const Value letter = newInfoObj(parcel);
  main::itemlist->updateEquipLevel(main::itemlist->table[parcel.item[1]]);
  main::character->edit(kWaiting, letter, "insert");
}

void Mail::inherit(const Value& lastSurvivor) {
  // Only the item is carried over. The letter gets an id from the new character's counter and a
  // new `timeAdd`.
  for (const Value& letter : lastSurvivor[kWaiting].items())
    if (checkHaveObj(letter, {.category = "purse"}))
      addItemInfo({.item = letter["item"], .category = "purse"});
}

void Mail::removeItemInfo(const Value& info) {
  // The position is looked up again after each removal, because the entries behind it move up. The
  // loop ends at 0, so duplicates of the id go too.
  const Value waiting = main::character->get(kWaiting), id = info["id"];
  while (const int at = getPosFromObjList(waiting, id)) waiting.tableOrNull()->removeAt(at);
}

void Mail::removeItemAll(const MailFilter& filter) {
  for (const Value& info : getHaveInfoList(filter))
    if (!info["isServer"]) removeItemInfo(info);
}

// --- Taking ---

void Mail::takeItemInfo(Value info) {
  if (!info || isTaken(info)) return;
  // The mark is set on the letter itself before anything is given, so a second call with the same
  // one stops at the check above.
  info.set("isTake", true).set("timeTake", main::server->getOfflineTime());
  const Value item = info["item"];
  // A letter whose item is neither in the table nor money gives nothing, yet it is still dropped
  // and remembered.
  const bool isKnown = main::itemlist->table.has(item[1]) || (item[1] && Inventory::isMoney(item[1]));
  if (isKnown) main::inventory->addItemInfo(item);
  if (info["isServer"])
    std::erase_if(fromServer_, [&](const Value& other) { return other["id"] == info["id"]; });
  else
    removeItemInfo(info);
  remember(info);
  // Both saves come after the goods, the list and the memory have changed, so what is written
  // agrees.
  ledger::saveDeal();
  main::server->saveSlot();
  if (info["isServer"]) verifyLoadServer();
  if (isKnown) main::animation->addItem(item);
}

void Mail::takeItemServer(Value info) {
  if (!info["isServer"] || info["isTakeServer"]) return;
  // Set before the request, so that a second tap does not ask twice while the answer is on its
  // way. Letters built by hearList come without this mark.
  info.set("isTakeServer", true).set("timeTake", main::server->getOfflineTime());
  main::interface->open("loading");
  main::masterServer->takeMail(info, [](const Value& answer) {
    main::interface->close("loading");
    if (!answer["isError"] && answer["info"] && !isTaken(answer["info"]))
      return main::mail->takeItemInfo(answer["info"]);
    main::interface->tell(tr("error"), tr("messageNotAdvert"));
    main::mail->verifyLoadServer();  // which lets him try again
  });
}

void Mail::verifyLoadServer() {
  main::masterServer->loadMailList([](const Value& records) { main::mail->hearList(records); });
}

void Mail::hearList(const Value& records) {
  if (!records.isTable()) return;  // the server is silent; an empty list says that all has been taken
  fromServer_.clear();
  // The cap counts the records read, not the letters shown: of 130 records with 5 taken among the
  // first 100, 95 are shown.
  for (int number = 1; number <= std::min(records.length(), kMostShown); ++number) {
    const Value letter = letterOf(records[number]);
    if (isTaken(letter))
      main::masterServer->takeMail(letter, {}, kConfirmed);
    else
      fromServer_.push_back(letter);
  }
}

}  // namespace vastel
