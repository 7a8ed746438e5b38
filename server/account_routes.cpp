/*
 * Answers the three POST requests for saving, loading and renaming. Each handler checks the record
 * first and refuses a bad one before anything is written. Saving and loading hand back the
 * remaining work as a function in the reply's rest: one step that signs in and stores, or a chain
 * of steps that reads one slot each. The state lasts in the server's Accounts; between steps it
 * travels inside the captured call and its data.
 */
#include "base/json.h"
#include "game_requests.h"
#include "local_server.h"
#include "protocol/master.h"
#include "save_text.h"

// Signing in, cloud saves and names.
namespace vastel::local {

namespace {

using protocol::kSlots;
using protocol::slotField;

constexpr int kProfile = 0;

// An empty text passes, so a caller that needs a login has to ask for that separately, as save
// does.
bool isId(const Value& id) { return id.isText() && id.text().size() <= Accounts::kLongestId; }

bool isSlot(const Value& slot, int lowest) {
  const double number = slot.number(-1);
  // The last comparison turns away fractions: 1.5 lies in the range but differs from its whole
  // part.
  return number >= lowest && number <= kSlots && number == slot.whole();
}

// Of a whole save, a slot may be "" for none.
bool isPayload(const SaveText& save, int slot) {
  // An empty table is not none: it passes as a payload here, but keepUpload later skips it.
  const auto isNone = [](const SaveText::Member& part) { return !part.isTable && part.count == 0; };
  if (!save.isSound() || !(save["profile"].isTable || isNone(save["profile"]))) return false;
  if (slot > 0) return save["data"].isTable;
  for (int each = 1; each <= kSlots; ++each)
    if (const auto& part = save[slotField(each)]; !part.isTable && !isNone(part)) return false;
  return true;
}

// False when the copy of another game has stayed in a slot: nobody shall believe that his own is safe there.
bool keepUpload(Accounts& accounts, const Value& userId, const Value& record, const SaveText& save) {
  bool isKept = true;
  const auto keep = [&](int slot, const std::string& name) {
    const SaveText::Member& part = save[name];
    if (!part.isTable || part.count == 0) return;
    // An upload of one slot already has the form {"data":...} that is stored, so its text goes in
    // as it came. The profile and the slots of a whole save are wrapped into that form first.
    const Value text =
        name == "data" ? save.text() : Value(R"({"data":)" + std::string(save.textOf(part)) + "}");
    // The &= does not cut the loop short: when slot 1 is refused, slot 2 is still tried, and the
    // answer is false all the same.
    isKept &= accounts.keepSave(userId, slot, part.facts, text, record["force"] == Value(true));
  };
  keep(kProfile, "profile");
  if (const int chosen = record["slot"].whole())
    keep(chosen, "data");
  else
    for (int slot = 1; slot <= kSlots; ++slot) keep(slot, slotField(slot));
  return isKept;
}

Reply signInAndKeep(const Call& call, const SaveText& save) {
  const Value& record = call.record;
  Accounts& accounts = call.server.accounts();
  Value user;
  bool isKept = true;
  // A new user and his first saves are committed together or not at all. Without a sound save this
  // only signs in, and isKept stays true. A refused slot throws nothing, so what the other slots
  // stored is committed although the reply is a refusal.
  accounts.database.transaction([&] {
    user = call.server.signIn(call.sender, record["account_uid"].text(), record["device_uid"].text(),
                              record["name"].text());
    if (user && save.isSound()) isKept = keepUpload(accounts, user["id"], record, save);
  });
  if (!user || !isKept) return refused();
  return accepted(Value::record({{"user_id", user["id"]}}));
}

Reply save(const Call& call) {
  const Value& record = call.record;
  const std::string_view login = record["account_uid"].text();
  if (login.empty() || !isId(record["account_uid"]) || !isId(record["device_uid"])) return refused();
  if (record.has("force") && !record["force"].isFlag()) return refused();
  const SaveText upload(record["data"]);
  if (record.has("data") && (!isSlot(record["slot"], 0) || !isPayload(upload, record["slot"].whole())))
    return refused();
  // Both values are captured as copies, because the function runs after this one has returned.
  return {.body = {}, .rest = [call, upload] { return signInAndKeep(call, upload); }};
}

// A download is put together slot by slot: each may be long.
struct Download {
  Value user;
  std::vector<std::pair<std::string, int>> left;  // the members, with their slots
  // The JSON object so far, without its closing brace; empty until the first member is added.
  std::string save = {};
};

Reply addNext(const Call& call, Download download) {
  if (download.left.empty())
    return accepted(Value::record({{"id", download.user["id"]},
                                   {"name", download.user["name"]},
                                   {"save", download.save + (download.save.empty() ? "{}" : "}")}}));
  // A copy and not a reference, since the next line erases the element.
  const auto [name, slot] = download.left.front();
  download.left.erase(download.left.begin());
  std::string text = call.server.accounts().getSaveText(download.user["id"], slot);
  // In a download of all slots an empty one is sent as "", the same sign for none that isPayload
  // accepts. A missing profile or a missing single slot is left out instead.
  if (text.empty() && name.starts_with("data") && name != "data") text = R"("")";
  if (!text.empty())
    download.save.append(download.save.empty() ? "{\"" : ",\"").append(name).append("\":").append(text);
  return {.body = {}, .rest = [call, next = std::move(download)] { return addNext(call, next); }};
}

Reply load(const Call& call) {
  const Value& record = call.record;
  Accounts& accounts = call.server.accounts();
  const bool isByLogin = record["user_id"] == Value("") && record["account_uid"].isText();
  const Value user =
      isByLogin ? accounts.find(Accounts::By::account, record["account_uid"]) : call.server.getSender(record);
  const Value& wanted = record["load_slot"];
  if (!user || (wanted && !isSlot(wanted, 0))) return refused();
  Download download{user, {{"profile", kProfile}}};
  if (wanted.whole() > 0)
    download.left.emplace_back("data", wanted.whole());
  else
    for (int slot = 1; slot <= kSlots; ++slot) download.left.emplace_back(slotField(slot), slot);
  return addNext(call, download);
}

// Others read his name before each line that he has ever said.
bool isSilenced(GameServer& game, const Value& user) {
  return isBanned(game, user["account_uid"].text(), user["device_uid"].text()) ||
         getMuteLeft(game, user["id"].whole()) > 0;
}

// His own, or as a moderator somebody else's.
Reply changeName(const Call& call) {
  Accounts& accounts = call.server.accounts();
  const Value &userId = call.record["user_id"], &login = call.record["account_uid"];
  const Value user = accounts.isStandIn(userId, login.text()) ? accounts.find(Accounts::By::id, userId)
                                                              : call.server.getSender(call.record);
  const std::string_view name = call.record["name"].text();
  if (!user || !Accounts::isName(name)) return refused();
  const bool isBarred = user["account_uid"] == login && isSilenced(*call.server.game, user);
  Value answer = Value::record({{"name", name}});
  // Asking whether a name is available changes nothing and is not held up by the wait between
  // renames. A name that turns out to be taken is still an accepted answer, only without
  // name_updated.
  if (call.record["is_check_name"])
    answer.set("available", !isBarred && accounts.isNameFree(name, user["id"]));
  else if (call.server.senders.getWait(call.sender, Senders::Deed::name) > 0 || isBarred)
    return refused();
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
