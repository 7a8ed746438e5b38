/*
 * Runs a moderator's lookups and orders as a chain of single waits. A lookup checks his level,
 * begins a wait and asks for one page or player after another; the rows gather in main::server or
 * in tables that a screen gets at the end. An order goes out as a line of chat, and its outcome
 * comes back through hearSystem(). Apart from loadModerInfo(), they share one timer and one
 * number: whatever moves the number makes earlier answers stale, so the newer of two loads wins.
 */
#include "rules/online/moderator.h"

#include <algorithm>

#include "base/helpers.h"
#include "base/json.h"
#include "base/presentation.h"
#include "base/text.h"
#include "engine/log.h"
#include "rules/account/master_server.h"
#include "rules/account/multiplayer.h"
#include "rules/account/server.h"
#include "rules/online/moderator_reports.h"
#include "services/storage/cache.h"

namespace vastel {

using namespace protocol;

namespace {

constexpr int kModerator = 1, kWider = 2;
// A command that isn't listed here is open to level 1, so a new one that needs level 2 has to be
// added.
constexpr ServiceCommand kWiderCommands[] = {GiftSended, GiftRecieved,   ChatMessagesPrivate, ModeratorInfo,
                                             DeleteGift, DeleteAllGifts, DeviceList};
constexpr int kMessagesInPage = 125, kMessagePages = 8, kGiftsInPage = 30;
constexpr double kResendWait = 1000;

const std::pair<Key, ServiceCommand> kChannels[] = {{"common", ChatMessagesCommon},
                                                    {"trade", ChatMessagesTrade},
                                                    {"premium", ChatMessagesPremium},
                                                    {"personal", ChatMessagesPrivate}};
// The lists that an order may have changed.
const std::pair<Key, ServiceCommand> kPlayerLists[] = {
    {"moder_online", Online}, {"moder_banlist", BanList}, {"moder_mutelist", MuteList}};
// The entries of a player's punishments that carry one value, and its name in his record.
const std::pair<std::string_view, Key> kCounts[] = {{"ban_count", "banCount"},
                                                    {"mute_count", "muteCount"},
                                                    {"last_ban_moderator_id", "lastBanModeratorId"},
                                                    {"last_mute_moderator_id", "lastMuteModeratorId"},
                                                    {"last_unban_moderator_id", "lastUnbanModeratorId"},
                                                    {"last_unmute_moderator_id", "lastUnmuteModeratorId"}};
// This is the order of the tries. The first three take a text; the device search stands last,
// alone, so that kDeviceSearch is both the end of their range and the start of its own.
constexpr void (MasterServerController::*kSearches[])(std::string_view, MasterReply) = {
    &MasterServerController::searchUserByName, &MasterServerController::searchUserByAccount,
    &MasterServerController::searchUserById, &MasterServerController::searchUserByDevice};
constexpr size_t kDeviceSearch = 3;

Hero& hero() { return main::multiplayer->hero; }

bool mayAsk(ServiceCommand command) {
  return hero().getAccessLevel() >= (std::ranges::count(kWiderCommands, command) ? kWider : kModerator);
}

void show(Key screen, const Value& response) {
  main::interface->open(screen, Value::record({{"response", response}}));
}

// Held to 0 to INT32_MAX so that the cast can't overflow. A negative id becomes 0, which search()
// takes for nobody found.
int numberOf(const Value& id) {
  return static_cast<int>(math2::limit(toNumber(id.str()).number(), 0, INT32_MAX));
}
bool isAnswer(const Value& reply) { return reply.isTable() && !reply["error"]; }

// Pages count from 1: page 2 with 125 rows asks from 125 to 250.
NetServiceController::Query pageOf(ServiceCommand command, int page, int rows) {
  return {.command = command, .limitStart = (page - 1) * rows, .limitEnd = page * rows};
}

Value recordOf(int userId) { return main::server->table.sub("modUserTable").sub(userId).set("id", userId); }

void notePunishment(Value& record, const Value& entry) {
  const std::string_view action = entry["action"].text();
  if (action == "baned") record.set("isBan", true).set("banInfo", entry);
  if (action == "muted") record.set("isMute", true).set("muteInfo", entry);
  for (const auto& [name, field] : kCounts)
    if (action == name) record.set(field, entry["value"]);
  if (action != "multiaccount") return;
  record.set("isMult", static_cast<bool>(entry["value"]))
      .set("userList", entry["users"])
      .set("deviceList", entry["devices"])
      .set("deviceBanList", entry["devicesBan"])
      .set("isDeviceBan", entry["devicesBan"].length() > 0);
}

// Older games sent a gift as {item id = {quantity, depreciation}}, and calls for help as gifts.
Value listContent(const Value& data) {
  // The data may be JSON text or already a table. {"7": {"quantity": 2, "depreciation": 5}}
  // becomes one entry, {"7", 2, {5}}. A call for help comes out empty, and loadGiftListAll()
  // leaves such a row out.
  const Value content = data.isText() ? fromJson(data.text()) : data;
  if (content["isInvite"]) return {};
  if (content.length() > 0) return content;
  Value entries = Value::table();
  for (const auto& [itemId, item] : content)
    if (item.isTable())
      entries.push(
          Value::list({itemId, item["quantity"].number(), Value::list({item["depreciation"].number()})}));
  return entries;
}

// The reason ends a command, and must stay within its line.
std::string because(std::string reason) {
  std::ranges::replace_if(
      reason, [](char letter) { return letter == '\n' || letter == '\r'; }, ' ');
  return " " + (reason.empty() ? "not reason" : reason);
}

// Only the first open list is loaded again, because a second load would end the wait of the first.
void reloadOpenList() {
  for (const auto& [screen, category] : kPlayerLists)
    if (main::interface->isOpen(screen))
      return main::moderator->loadPlayerCategory({.category = category, .intId = screen});
}

}  // namespace

bool Moderator::hasWiderRights() { return hero().getAccessLevel() >= kWider; }

std::vector<Key> Moderator::getHistoryChannels() {
  std::vector<Key> channels;
  for (const auto& [channel, command] : kChannels)
    if (mayAsk(command)) channels.push_back(channel);
  return channels;
}

// --- Waiting ---

void Moderator::beginWait() {
  // The new number makes stale whatever was still awaited, and the cleared `tryModerAction` keeps
  // a later line of the system from passing for the outcome of an earlier order.
  ++loadNumber_;
  timerLoad_.cancel();
  main::cache->edit("tryModerAction", {});
  main::interface->open("loading");
}

void Moderator::endWait() {
  ++loadNumber_;
  timerLoad_.cancel();
  main::cache->edit("tryModerAction", {});
  main::interface->close("loading");
}

std::function<bool()> Moderator::expect(Then onSilence, double limit) {
  timerLoad_.cancel();
  timerLoad_ = engine::after(limit, std::move(onSilence));
  // With loadNumber_ at 5 the test keeps 6, and the next expect(), beginWait() or endWait() moves
  // the number to 7 and makes it fail. Calling the test spends nothing: whoever takes the answer
  // has to go on to one of those three.
  return [this, number = ++loadNumber_] { return number == loadNumber_; };
}

void Moderator::ask(const Query& query, std::function<void(const Value&)> take, const Then& onSilence,
                    double limit) {
  // The wait is set up before the query goes out. When sending fails, onSilence runs at once; it
  // must end the wait, or the timer would run it a second time.
  const auto hear = [isAwaited = expect(onSilence, limit), take](const std::string& result) {
    if (isAwaited()) take(fromJson(result));
  };
  if (!main::multiplayer->serviceController.send(query, hear)) onSilence();
}

void Moderator::giveUp() {
  endWait();
  main::interface->tell(tr("error"), tr("serverNotData"));
}

// --- Lists ---

void Moderator::loadPlayerCategory(const ListLoad& load) {
  if (!mayAsk(load.category)) return;
  beginWait();
  main::server->edit("response", {});
  loadListPage(load, 1);
}

void Moderator::loadListPage(const ListLoad& load, int page) {
  Query query = pageOf(load.category, page, load.loadCount);
  query.language = load.language.empty() ? hero().getLanguage().str() : load.language;
  const auto take = [this, load, page](const Value& reply) {
    if (!isAnswer(reply)) return giveUp();
    for (const Value& row : reply["data"].items())
      if (hasWiderRights() || !row["author_id"] || numberOf(row["author_id"]) == hero().getUserId())
        main::server->edit("response", row, "insert");
    // The page is judged by the rows that came, not by those that passed the filter above. With
    // 100 to a page, 99 rows end the load, while a full page asks for the next until loadLimit is
    // reached.
    if (reply["data"].length() < load.loadCount || page >= load.loadLimit) return finishList(load, true);
    loadListPage(load, page + 1);
  };
  // Silence still delivers the rows of the earlier pages, with a warning; an error reply gives
  // them up.
  ask(
      query, take, [this, load] { finishList(load, false); }, load.maxLoadTime);
}

void Moderator::finishList(const ListLoad& load, bool isWhole) {
  endWait();
  const Value rows = main::server->get("response");
  if (!load.loadToFile)
    show(load.intId, rows);
  else if (!reports::writeBans(rows, load.category == DeviceList))
    return main::interface->tell(tr("error"), tr("moder.notWritten"));
  if (!isWhole)
    main::interface->tell(tr("warning"), tr("moder.incomplete"));
  else if (load.loadToFile)
    main::interface->tell(tr("moder.done"), tr("moder.exported"));
}

// --- One player ---

void Moderator::loadUserInfo(int userId, Key intId) {
  if (userId <= 0 || !mayAsk(PlayersPunishment)) return;
  beginWait();
  const auto isAwaited = expect([this] { giveUp(); });
  const auto take = [this, isAwaited, userId, intId](const Value& master, const std::string& result) {
    if (!isAwaited()) return;
    endWait();
    Value record = fromJson(master.text());
    const Value punishments = fromJson(result);
    if (!record.isTable() || !punishments.isTable()) return;
    // An error in either half leaves the stored record as it was, and no screen opens.
    if (const Value error = record["error"] ? record["error"] : punishments["error"])
      return engine::log("ERROR:" + error.str());
    // The id in the first half wins over the one that was asked for, and the record is stored
    // under it.
    record.set("data", punishments["data"]).set("id", record["id"] ? numberOf(record["id"]) : userId);
    for (const Value& entry : punishments["data"].items()) notePunishment(record, entry);
    main::server->edit({"modUserTable", record["id"].whole()}, record);
    show(intId, record);
  };
  if (!main::multiplayer->serviceController.getUserInfo(userId, take)) giveUp();
}

void Moderator::loadUserInfoByText(const std::string& text, bool byDeviceId) {
  if (!mayAsk(PlayersPunishment)) return;
  beginWait();
  // A text runs through steps 0 to 2 and stops at 3; a device starts at 3 and stops at 4.
  search(text, byDeviceId ? kDeviceSearch : 0, byDeviceId ? kDeviceSearch + 1 : kDeviceSearch);
}

void Moderator::search(const std::string& text, size_t step, size_t end) {
  if (step == end) {
    endWait();
    return main::interface->tell(tr("noData"), tr("serverNotData"));
  }
  // Silence jumps straight to the end, which closes the wait and tells that nothing was found; the
  // remaining ways aren't tried.
  const auto isAwaited = expect([this, end] { search({}, end, end); });
  std::invoke(kSearches[step], *main::masterServer, text,
              [this, isAwaited, text, step, end](const Value& reply) {
                if (!isAwaited()) return;
                const Value found = fromJson(reply.text());
                // The id stands either in the reply itself or in the first row of its `data`. Once
                // it is found, loadUserInfo() begins a wait of its own in place of this one;
                // otherwise the next way is tried, with a fresh limit.
                const int userId = numberOf(found["id"] ? found["id"] : found.get("data", 1, "id"));
                userId > 0 ? loadUserInfo(userId) : search(text, step + 1, end);
              });
}

void Moderator::loadModerInfo(std::string_view userId) {
  if (!toNumber(userId).isNumber() || !mayAsk(ModeratorInfo)) return;
  const auto take = [](const std::string& result) {
    const Value rows = fromJson(result)["data"];
    if (rows.length() == 0) return main::interface->tell(tr("moderator"), tr("serverNotData"));
    Value deeds = Value::record({{"banList", Value::table()}, {"muteList", Value::table()}});
    for (const Value& row : rows.items()) {
      inheritance3(deeds, Value::record({{"id", row["author_id"]}, {"name", row["author_name"]}}));
      if (row["action"].text() == "baned") deeds.sub("banList").push(row);
      if (row["action"].text() == "muted") deeds.sub("muteList").push(row);
    }
    show("moder_action_list", deeds);
  };
  if (!main::multiplayer->serviceController.send({.command = ModeratorInfo, .parameterInt = numberOf(userId)},
                                                 take))
    take({});
}

// --- His words and his gifts ---

// A page that cannot be read is passed over.
void Moderator::loadHistories(int userId, std::vector<History> histories, const Then& done, int page) {
  // The histories still to come are carried along in a list that shrinks from the front. When it
  // is empty everything has been loaded, and `done` may open a screen because the wait is over.
  if (histories.empty()) {
    endWait();
    return done();
  }
  Query query = pageOf(histories[0].command, page, histories[0].loadCount);
  query.parameterInt = userId;
  const auto take = [this, userId, histories, done, page](const Value& reply) {
    if (reply["error"]) return giveUp();
    for (const Value& row : reply["data"].items()) histories[0].take(row);
    // A reply that isn't a table doesn't end the history, it only uses up a page. An empty page 3
    // sets isOver, which drops the first history and starts the next at page 1; otherwise page 4
    // follows.
    const bool isOver = (reply.isTable() && reply["data"].length() == 0) || page >= histories[0].loadLimit;
    loadHistories(userId, {histories.begin() + isOver, histories.end()}, done, isOver ? 1 : page + 1);
  };
  ask(query, take, [this] { endWait(); });
}

void Moderator::loadPlayerMessageList(int userId) {
  if (!mayAsk(ChatMessagesCommon)) return;
  beginWait();
  // The takers below write through copies of this Value, so the code counts on copies sharing one
  // table. It is new for each load, which keeps the rows of an earlier player out.
  const Value chat = Value::table();
  main::server->edit("modPlayerChat", chat);
  std::vector<History> histories;
  for (const auto& [channel, command] : kChannels)
    if (mayAsk(command))
      histories.push_back({command, kMessagesInPage, kMessagePages,
                           [chat, id = channel](Value row) { Value(chat).sub(id).push(std::move(row)); }});
  loadHistories(userId, histories,
                [userId, chat] { show("moder_player_chat", recordOf(userId).set("chat", chat)); });
}

void Moderator::loadGiftListAll(const GiftLoad& load) {
  if (!mayAsk(GiftSended)) return;
  beginWait();
  const Value sent = Value::table(), taken = Value::table();
  main::server->table.set("modGiftListSender", sent).set("modGiftListTaker", taken);
  const auto into = [&](ServiceCommand command, const Value& gifts) {
    return History{command, kGiftsInPage, load.loadLimit, [gifts](Value row) {
                     if (const Value content = listContent(row["data"]); content.length() > 0)
                       Value(gifts).push(row.set("data", content));
                   }};
  };
  loadHistories(load.userId, {into(GiftSended, sent), into(GiftRecieved, taken)}, [load, sent, taken] {
    const Value record = recordOf(load.userId).set("giftListSender", sent).set("giftListTaker", taken);
    if (!load.intId.isNone())
      show(load.intId, record);
    else if (load.callback)
      load.callback(record);
  });
}

void Moderator::listGiftToFile() {
  if (reports::writeGifts(main::server->get("modGiftListTaker"), main::server->get("modGiftListSender")))
    main::interface->tell(tr("moder.report"), tr("moder.reported"));
  else
    main::interface->tell(tr("error"), tr("moder.notWritten"));
}

void Moderator::remove(ServiceCommand command, int id, const Then& done) {
  if (!mayAsk(command)) return;
  beginWait();
  const auto take = [this, done](const Value& reply) {
    endWait();
    isAnswer(reply) ? done() : main::interface->tell(tr("error"), tr("moder.notDeleted"));
  };
  ask({.command = command, .limitEnd = 1, .parameterInt = id}, take, [this] { giveUp(); });
}

void Moderator::deleteGift(int giftId) {
  remove(DeleteGift, giftId, [giftId] {
    for (const Key name : {Key("modGiftListTaker"), Key("modGiftListSender")}) {
      // The gift may stand in either list. Positions count from 1, and 0 means that it isn't
      // there.
      const Value gifts = main::server->get(name);
      if (const int position = getPosFromObjList(gifts, giftId)) gifts.tableOrNull()->removeAt(position);
    }
    main::interface->update("moder_player_gift");
  });
}

void Moderator::deleteGiftAll(int userId) {
  remove(DeleteAllGifts, userId, [] { main::interface->tell(tr("gifts2"), tr("moder.giftsDeleted")); });
}

void Moderator::sendGiftFromAdmin(const Value& gift, int userId) {
  if (!gift || !hasWiderRights()) return;
  beginWait();
  main::multiplayer->giftController.sendChooseUser(gift["data"], userId);
  // No answer is awaited here: after a fixed pause the gifts are simply loaded again. The screen
  // is closed first, and loadGiftListAll() opens it anew with the fresh lists.
  timerLoad_ = engine::after(kResendWait, [this, userId] {
    endWait();
    main::interface->close("moder_player_gift");
    loadGiftListAll({.userId = userId, .intId = "moder_player_gift"});
  });
}

// --- Orders ---

void Moderator::order(int level, const std::string& command) {
  if (hero().getAccessLevel() < level) return;
  beginWait();
  if (!main::multiplayer->isConnected()) return giveUp();
  // This has to follow beginWait(), which clears it, and to come before the send, so that the
  // outcome finds it set.
  main::cache->edit("tryModerAction", true);
  expect([this] { giveUp(); });
  main::multiplayer->chatController.send(command, kCommonChannel);
}

void Moderator::hearSystem(const std::optional<std::string>& text) {
  // endWait() clears the mark, so the lines after the first stop here. Once the limit has passed,
  // giveUp() has cleared it too, and a late outcome isn't shown.
  if (!main::cache->get("tryModerAction")) return;
  endWait();
  main::interface->tell({.title = tr("moderator"), .text = text.value_or(""), .onConfirm = reloadOpenList});
}

void Moderator::playerBan(int userId, const std::string& reason) {
  // With user 42 and the reason "spam" this sends "/ban 42 spam"; without a reason, "/ban 42 not
  // reason".
  order(kModerator, "/ban " + std::to_string(userId) + because(reason));
}
void Moderator::playerUnban(int userId) { order(kModerator, "/unban " + std::to_string(userId)); }

void Moderator::playerMute(int userId, double duration, const std::string& reason) {
  // std::to_string would write 60.0 as "60.000000", so the duration goes through Value.
  order(kModerator, "/mute " + std::to_string(userId) + " " + Value(duration).str() + because(reason));
}
void Moderator::playerUnmute(int userId) { order(kModerator, "/unmute " + std::to_string(userId)); }

void Moderator::playerBanDeviceAll(int userId, const std::string& reason) {
  order(kWider, "/banhard " + std::to_string(userId) + because(reason));
}
void Moderator::playerUnbanDeviceAll(int userId) { order(kWider, "/unbanhard " + std::to_string(userId)); }

// The words of a command are parted by spaces: the id "ab cd" would put "cd" where the reason
// begins, and an empty id would put the reason in its own place.
bool Moderator::isDeviceId(std::string_view text) {
  return !text.empty() && text.find_first_of(" \t\r\n") == std::string_view::npos;
}
void Moderator::deviceBan(const std::string& deviceId, const std::string& reason) {
  if (isDeviceId(deviceId)) order(kWider, "/device_ban " + deviceId + because(reason));
}
void Moderator::deviceUnban(const std::string& deviceId) {
  if (isDeviceId(deviceId)) order(kWider, "/device_unban " + deviceId);
}

void Moderator::deleteMessageAll(int userId) { order(kModerator, "/remove " + std::to_string(userId)); }
void Moderator::deleteMessage(int messageId) { order(kModerator, "/removemsg " + std::to_string(messageId)); }
void Moderator::deletePrivateMessage(int messageId) {
  order(kModerator, "/removeprivatemsg " + std::to_string(messageId) + " " + Value(hero().getUserId()).str());
}

static const StartAction made("3%", "moderator", [](StartPause) { main::moderator.make(); });

}  // namespace vastel
