#include <algorithm>

#include "base/helpers.h"
#include "base/json.h"
#include "engine/log.h"
#include "game_server.h"
#include "local_server.h"
#include "protocol/master.h"

// A moderator trades his PIN for a key, and looks players up with it.
namespace vastel::local {

namespace {

using By = Accounts::By;

Reply giveKey(const Call& call) {
  Senders& senders = call.server.senders;
  const Value userId = call.segments.size() == 2 ? toNumber(call.segments[0]) : Value();
  // A game whose moderator has given no PIN yet sends an empty one.
  if (!userId.isNumber() || call.segments[1].empty() || !senders.mayTry(call.sender)) return refused();
  // Guesses from many addresses wait too; but where the moderator himself is playing, he is always heard.
  const std::vector<Player*> own = call.server.game->connectionsOf(userId.whole());
  const bool isAtHome = std::any_of(own.begin(), own.end(),
                                    [&](const Player* player) { return player->sender == call.sender; });
  if (!isAtHome && !call.sender.empty() && senders.getWait("player " + userId.str(), Senders::Deed::pin) > 0)
    return refused();
  const std::string key = call.server.accounts().getKey(userId, call.segments[1]);
  senders.noteTry(call.sender, !key.empty());
  if (!key.empty()) return acceptedSecretly(Value::record({{"key", key}}));
  if (!call.sender.empty())
    engine::log("A wrong PIN for player " + userId.str() + " came from " + call.sender);
  return refused();
}

// The moderator's screen shows these times as they come. The login stays here: who has it is that player.
Value forReading(Accounts& accounts, Value user, std::string_view key) {
  for (const Key time : {Key("created_timestamp"), Key("updated_timestamp")})
    user.set(time, accounts.database.row("SELECT strftime('%d.%m.%Y %H:%M UTC', ?, 'unixepoch') AS date",
                                         {user[time]})["date"]);
  return user.set("level", {}).set("account_uid", Accounts::standInFor(user["id"], key));
}

// The answer is no envelope: by id the user himself, else the ids of all who fit.
Reply search(const Call& call, By field) {
  const auto plain = [](Key name, const Value& value) {
    return Reply{.body = toJson(Value::record({{name, value}}))};
  };
  Accounts& accounts = call.server.accounts();
  if (call.segments.size() != 2 || !accounts.isKey(call.segments[1])) return plain("error", "no access");
  std::vector<Value> users = accounts.findAll(field, call.segments[0]);
  if (users.empty()) return plain("error", "not found");
  if (field == By::id) return {.body = toJson(forReading(accounts, users[0], call.segments[1]))};
  Value ids = Value::table();
  for (const Value& user : users) ids.push(Value::record({{"id", user["id"]}}));
  return plain("data", ids);
}

}  // namespace

void addModeratorRoutes(LocalServer& server) {
  using namespace protocol;
  server.add({"GET", kAccess, giveKey});
  const std::pair<std::string_view, By> searches[] = {{kSearchId, By::id},
                                                      {kSearchAccount, By::account},
                                                      {kSearchDevice, By::device},
                                                      {kSearchName, By::name}};
  for (const auto& [path, by] : searches)
    server.add({"GET", path, [field = by](const Call& call) { return search(call, field); }});
}

}  // namespace vastel::local
