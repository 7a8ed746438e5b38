#include <algorithm>

#include "base/helpers.h"
#include "base/json.h"
#include "engine/codec.h"
#include "local_server.h"
#include "protocol/master.h"

// A moderator trades his PIN for a key, and looks players up with it.
namespace vastel::local {

namespace {

using By = Accounts::By;
using Keys = std::map<double, std::string>;  // by user; forgotten when the server ends

Reply giveKey(const Call& call, Keys& keys) {
  if (call.segments.size() != 2) return refused();
  const Value userId = toNumber(call.segments[0]);
  if (!userId.isNumber() || !call.server.accounts().checkPin(userId, call.segments[1])) return refused();
  std::string& key = keys[userId.number()];
  if (key.empty()) key = freshKey(protocol::kAccessKeyLength);
  return accepted(Value::record({{"key", key}}));
}

// The moderator's screen shows these times as they come.
Value forReading(Accounts& accounts, Value user) {
  for (const Key time : {Key("created_timestamp"), Key("updated_timestamp")})
    user.set(time, accounts.database.row("SELECT strftime('%d.%m.%Y %H:%M UTC', ?, 'unixepoch') AS date",
                                         {user[time]})["date"]);
  return user.set("level", {});
}

// The answer is no envelope: by id the user himself, else the ids of all who fit.
Reply search(const Call& call, const Keys& keys, By field) {
  const auto plain = [](Key name, const Value& value) {
    return Reply{.body = toJson(Value::record({{name, value}}))};
  };
  Accounts& accounts = call.server.accounts();
  const bool mayAsk =
      call.segments.size() == 2 && std::any_of(keys.begin(), keys.end(), [&](const auto& held) {
        return engine::isEqualSecret(held.second, call.segments[1]) &&
               accounts.find(By::id, held.first)["level"].number() > 0;
      });
  if (!mayAsk) return plain("error", "no access");
  std::vector<Value> users = accounts.findAll(field, call.segments[0]);
  if (users.empty()) return plain("error", "not found");
  if (field == By::id) return {.body = toJson(forReading(accounts, users[0]))};
  Value ids = Value::table();
  for (const Value& user : users) ids.push(Value::record({{"id", user["id"]}}));
  return plain("data", ids);
}

}  // namespace

void addModeratorRoutes(LocalServer& server) {
  using namespace protocol;
  const auto keys = std::make_shared<Keys>();
  server.add({"GET", kAccess, [keys](const Call& call) { return giveKey(call, *keys); }});
  const std::pair<std::string_view, By> searches[] = {{kSearchId, By::id},
                                                      {kSearchAccount, By::account},
                                                      {kSearchDevice, By::device},
                                                      {kSearchName, By::name}};
  for (const auto& [path, by] : searches)
    server.add({"GET", path, [keys, field = by](const Call& call) { return search(call, *keys, field); }});
}

}  // namespace vastel::local
