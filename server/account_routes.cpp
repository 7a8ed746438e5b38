#include "base/json.h"
#include "local_server.h"
#include "protocol/master.h"

// Signing in, cloud saves and names.
namespace vastel::local {

namespace {

using protocol::kSlots;
using protocol::slotField;

constexpr int kProfile = 0;

bool isId(const Value& id) { return id.isText() && id.text().size() <= Accounts::kLongestId; }

bool isSlot(const Value& slot, int lowest) {
  const double number = slot.number(-1);
  return number >= lowest && number <= kSlots && number == slot.whole();
}

// Of a whole save, a slot may be "" for none.
bool isPayload(const Value& payload, int slot) {
  if (!payload.isTable() || (payload.has("profile") && !payload["profile"].isTable())) return false;
  if (slot > 0) return payload["data"].isTable();
  for (int each = 1; each <= kSlots; ++each)
    if (const Value& part = payload[slotField(each)]; !part.isTable() && part && part != Value(""))
      return false;
  return true;
}

void keepUpload(Accounts& accounts, const Value& userId, const Value& record, const Value& payload) {
  const auto keep = [&](int slot, const Value& data, const Value& text, bool isForced) {
    if (data.count() == 0) return;
    accounts.keepSave(userId, slot, data, text ? text : Value(toJson(Value::record({{"data", data}}))),
                      isForced);
  };
  const bool isForced = record["force"] == Value(true);
  keep(kProfile, payload["profile"], {}, isForced);
  // The text of one slot is kept as it came: writing it anew would take as long again.
  if (const int slot = record["slot"].whole()) return keep(slot, payload["data"], record["data"], isForced);
  for (int slot = 1; slot <= kSlots; ++slot) keep(slot, payload[slotField(slot)], {}, isForced);
}

Reply signInAndKeep(const Call& call, const Value& payload) {
  const Value& record = call.record;
  Accounts& accounts = call.server.accounts();
  Value user;
  accounts.database.transaction([&] {
    user = accounts.signIn(record["account_uid"].text(), record["device_uid"].text(), record["name"].text(),
                           call.server.getSeconds());
    if (payload) keepUpload(accounts, user["id"], record, payload);
  });
  return accepted(Value::record({{"user_id", user["id"]}}));
}

Reply save(const Call& call) {
  const Value& record = call.record;
  const std::string_view login = record["account_uid"].text();
  if (login.empty() || !isId(record["account_uid"]) || !isId(record["device_uid"])) return refused();
  if (record.has("force") && !record["force"].isFlag()) return refused();
  const Value payload = fromJson(record["data"].text());
  if (record.has("data") && (!isSlot(record["slot"], 0) || !isPayload(payload, record["slot"].whole())))
    return refused();
  return {.body = {}, .rest = [call, payload] { return signInAndKeep(call, payload); }};
}

Reply load(const Call& call) {
  const Value& record = call.record;
  Accounts& accounts = call.server.accounts();
  const bool isByLogin = record["user_id"] == Value("") && record["account_uid"].isText();
  const Value user =
      isByLogin ? accounts.find(Accounts::By::account, record["account_uid"]) : call.server.getSender(record);
  const Value& wanted = record["load_slot"];
  if (!user || (wanted && !isSlot(wanted, 0))) return refused();
  Value payload = Value::record({{"profile", accounts.getSave(user["id"], kProfile)}});
  if (wanted.whole() > 0) {
    payload.set("data", accounts.getSave(user["id"], wanted.whole()));
  } else {
    for (int slot = 1; slot <= kSlots; ++slot) {
      const Value data = accounts.getSave(user["id"], slot);
      payload.set(slotField(slot), data ? data : Value(""));
    }
  }
  return accepted(Value::record({{"id", user["id"]}, {"name", user["name"]}, {"save", toJson(payload)}}));
}

Reply changeName(const Call& call) {
  const Value user = call.server.getSender(call.record);
  const std::string_view name = call.record["name"].text();
  if (!user || !Accounts::isName(name)) return refused();
  Accounts& accounts = call.server.accounts();
  Value answer = Value::record({{"name", name}});
  if (call.record["is_check_name"])
    answer.set("available", accounts.isNameFree(name, user["id"]));
  else if (accounts.rename(user["id"], name))
    answer.set("name_updated", true);
  return accepted(answer);
}

}  // namespace

void addAccountRoutes(LocalServer& server) {
  server.add({"POST", protocol::kSave, save});
  server.add({"POST", protocol::kLoad, load});
  server.add({"POST", protocol::kName, changeName});
}

}  // namespace vastel::local
