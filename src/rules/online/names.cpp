/*
 * Checks the form of a wished name, puts it to the master server and takes over what the server
 * grants. checkChangeName is the local gate; verifyOnlineName only asks whether a name is free,
 * while setOnlineName and changeName ask for the change itself. Both of these keep their
 * bookkeeping in the profile, save it once the reply is in and end in tellOutcome. Their requests
 * come from requestFor.
 */
#include "rules/online/names.h"

#include <regex>

#include "base/presentation.h"
#include "base/text.h"
#include "engine/text_layout.h"
#include "rules/account/master_server.h"
#include "rules/account/multiplayer.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"

// What the others call the player. The game sees to the form of a name, the master server to whether it is
// free.
namespace vastel {

namespace {

constexpr int kShortest = 3, kLongest = 20;
constexpr std::string_view kBlanks[] = {" ",      "\u00A0", "\u2000", "\u2001", "\u2002", "\u2003",
                                        "\u2004", "\u2005", "\u2006", "\u2007", "\u2008", "\u2009",
                                        "\u200A", "\u200B", "\u202F", "\u205F", "\u2060", "\u3000"};

Hero& hero() { return main::multiplayer->hero; }

// Works on its own copy, so the blanks count for nothing here but stay in the name that is sent:
// "a b" has length 2 and fails. The pattern must match the whole text, so "1e5" and "0x1F" are
// refused as numbers while "12ab" passes.
bool isWellFormed(std::string name) {
  static const std::regex number(R"([+-]?(0x[0-9a-f]+|(\d+\.?\d*|\.\d+)(e[+-]?\d+)?))", std::regex::icase);
  for (const std::string_view blank : kBlanks) name = replaceAll(std::move(name), blank, "");
  const int length = engine::textLength(name);
  return length >= kShortest && length <= kLongest && !std::regex_match(name, number);
}

// Each id that is left empty falls back to the player's own, so a request with a name alone is
// about himself.
Value requestFor(const std::string& name, const Value& userId = {}, const Value& accountId = {}) {
  return Value::record({{"user_id", userId ? userId : Value(hero().getUserId())},
                        {"account_uid", accountId ? accountId : hero().getUserLogin()},
                        {"name", name}});
}

void tellOutcome(const Value& reply, bool isOwn = true) {
  const std::string done = isOwn ? "responseChangeName" : "moder.renamed";
  main::interface->tell(tr("online"),
                        reply["name_updated"] ? tr(done, {{"name", reply["name"]}}) : tr("notChangeName"));
}

void takeName(const Value& name) {
  hero().setUserName(name);
  main::profile->update();
}

}  // namespace

// Cuts to 2 * 20 = 40 signs, twice what isWellFormed lets a player choose, and keeps the result on
// one line.
std::string shownName(std::string_view told) {
  return replaceAll(engine::textPart(told, 1, 2 * kLongest), "\n", " ");
}

Access Server::checkChangeName(const std::string& name) const {
  if (!hero().IsAuthorized()) return {false, tr("notAccessToServer")};
  if (!isWellFormed(name) || hero().getUserName() == Value(name)) return {false, tr("notChangeName")};
  // changeName reads *getTime() right after this check, so a missing time has to be refused here.
  if (!getTime()) return {false, tr("disconnectedFromServer")};
  return {};
}

bool Server::checkFreeChangeName() const { return main::profile->get("countFreeChangeName").number() < 1; }

void Server::verifyOnlineName(const std::string& name) {
  main::interface->open("loading");
  main::masterServer->changeName(requestFor(name).set("is_check_name", true), [name](const Value& reply) {
    main::interface->close("loading");
    // The reply must repeat the very name that was asked about, or it does not count as free.
    const bool isFree = reply["name"] == Value(name) && reply["available"];
    main::interface->open("online_set_name", Value::record({{"isSuccess", isFree}, {"isFail", !isFree}}));
  });
}

void Server::setOnlineName(const std::string& name) {
  main::masterServer->changeName(requestFor(name), [this](const Value& reply) {
    if (reply["name_updated"]) {
      takeName(reply["name"]);
      main::profile->edit("nameOldList", reply["name"], "insert");
      // The counter is read before it is raised: a first change takes it from 0 to 1. At 1 a
      // further success leaves it alone, and a refusal puts it back to 0, which makes
      // checkFreeChangeName true again.
      if (checkFreeChangeName()) main::profile->edit("countFreeChangeName", 1, "+");
    } else if (!checkFreeChangeName()) {
      main::profile->edit("countFreeChangeName", 0);  // it was paid for
    }
    main::profile->save();
    tellOutcome(reply);
  });
}

void Server::changeName(const std::string& name, const Value& userId, const Value& accountId) {
  if (const Access access = checkChangeName(name); !access)
    return main::interface->tell(tr("error"), access.reason);
  // The ids are compared as texts, so 17 and "17" are the same player. No id at all means the
  // player himself.
  const bool isOwn = !userId || userId.str() == Value(hero().getUserId()).str();
  if (!isOwn && (hero().getAccessLevel() == 0 || !main::masterServer->pincode.isValid()))
    return main::interface->tell(tr("error"), tr("moder.noRights"));
  // Noted and saved before the request leaves, so the time already stands while the reply is
  // awaited; a refusal clears it again.
  main::profile->edit("timeChangeName", *getTime());
  main::profile->save();
  main::masterServer->changeName(requestFor(name, userId, accountId).set("isTest", true),
                                 [name, isOwn](const Value& reply) {
                                   if (!reply["name_updated"])
                                     main::profile->edit("timeChangeName", {});
                                   else if (isOwn)
                                     takeName(name);
                                   main::profile->save();
                                   tellOutcome(reply, isOwn);
                                 });
}

}  // namespace vastel
