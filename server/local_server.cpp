/*
 * Answers the master server's web requests. begin finds the route, reads the record of a POST and
 * returns a Reply whose rest holds the work still to do; takeStep runs such a step, turns an
 * exception into a 500, ciphers the body and sets the delay. answer runs all the steps in a row
 * for a caller who wants the finished reply. The database of accounts opens when it is first asked
 * for.
 */
#include "local_server.h"

#include <algorithm>
#include <cmath>
#include <filesystem>
#include <fstream>
#include <sstream>

#include "base/json.h"
#include "engine/codec.h"
#include "engine/files.h"
#include "engine/log.h"
#include "game_server.h"
#include "protocol/master.h"

namespace vastel::local {

namespace {

// Splits at each '/' first and decodes within the segments: "a%20b/c" gives "a b" and "c", while
// "%2F" stays inside its segment as a slash. An empty path gives one empty segment. A '%' that
// doesn't decode is kept as it is.
std::vector<std::string> segmentsOf(std::string_view path) {
  std::vector<std::string> segments(1);
  for (size_t at = 0; at < path.size(); ++at) {
    const std::string escaped = path[at] == '%' ? engine::fromHex(path.substr(at + 1, 2)) : "";
    if (path[at] == '/')
      segments.emplace_back();
    else if (escaped.empty())
      segments.back() += path[at];
    else
      segments.back() += escaped, at += 2;
  }
  return segments;
}

// A path's own entry goes before the one under the empty key, which holds for all other paths.
// With neither, the result is T's default.
template <class T>
T switchFor(const std::map<std::string_view, T>& switches, std::string_view path) {
  for (const std::string_view key : {path, std::string_view()})
    if (const auto found = switches.find(key); found != switches.end()) return found->second;
  return {};
}

Reply tellTime(const Call& call) {
  return accepted(Value::record({{"time", std::floor(call.server.getMilliseconds())}}));
}

// One game server under two names, so that there is something to choose. A game offers only the servers that
// name its language; one for all languages is its last resort.
Reply tellSettings(const Call& call) {
  const LocalServer& server = call.server;
  const auto entry = [&](const char* name, const char* path, const char* locale) {
    return Value::record({{"host", server.options.gameHost + path},
                          {"port_tcp", server.options.gamePort},
                          {"primary_tcp_port", server.options.gamePort},
                          {"visible_name", name},
                          {"network_protocol", 1},
                          {"encryption_key", server.deployment.gameKey},
                          {"locale", locale},
                          {"minimum_version_ios", 1},
                          {"minimum_version_android", 1}});
  };
  Value servers = Value::list({entry("Vastel 1", "", "")});
  for (const char* locale : {"ru", "en"})
    servers.push(entry("Vastel 1", "", locale)).push(entry("Vastel 2", "/2", locale));
  // Ciphered whatever the switches say, because each entry carries the game's key.
  return acceptedSecretly(Value::record({{"servers", servers}}));
}

Reply sendFile(const Call& call) {
  std::filesystem::path path = call.server.options.publicFolder;
  if (path.empty()) return refused(404);
  for (const std::string& segment : call.segments) {
    // Checked after decoding, so "%2e%2e" is refused like "..". A segment that began with a slash
    // would replace the whole path in the append below. The length 2 is needed for the zero byte,
    // where the literal would otherwise end.
    if (segment.empty() || segment == ".." ||
        segment.find_first_of(std::string_view("/\0", 2)) != segment.npos)
      return refused(400);
    path /= segment;
  }
  // With an error code the test doesn't throw, so a path that cannot be read is a 404 and not a
  // 500.
  std::error_code fault;
  if (!std::filesystem::is_regular_file(path, fault)) return refused(404);
  return {.body = {}, .file = path};
}

}  // namespace

// isEnvelope marks the body as one that takeStep ciphers while switches.isCiphered is on.
Reply accepted(const Value& data) {
  // To JSON an empty table is an object, and the only empty answer is a list.
  const std::string json = data.count() > 0 ? toJson(data) : "[]";
  return {.body = R"({"result":1,"data":)" + json + "}", .isEnvelope = true};
}

Reply acceptedSecretly(const Value& data) {
  Reply reply = accepted(data);
  reply.isSecret = true;
  return reply;
}

Reply refused(int status) { return {.status = status, .body = R"({"result":0})", .isEnvelope = true}; }

// Reads options and not given, which has been moved from. GameServer gets this object before it is
// complete, and its constructor only keeps the reference.
LocalServer::LocalServer(Options given)
    : options(std::move(given)),
      deployment(deploy(options.folder, options.startsAnew)),
      game(std::make_shared<GameServer>(*this)),
      senders([this] { return getMilliseconds(); }) {
  // The order counts: begin takes the first route that fits.
  add({"GET", protocol::kTime, tellTime});
  add({"GET", protocol::kSettings, tellSettings});
  add({"GET", protocol::kResources, sendFile});
  addAccountRoutes(*this);
  addShopRoutes(*this);
  addModeratorRoutes(*this);
}

// A damaged file is replaced only when startsAnew is set; otherwise the error goes on to the
// caller with the file's path.
Accounts& LocalServer::accounts() {
  if (accounts_) return *accounts_;
  const std::string file = options.folder + "accounts.db";
  const auto open = [&] {
    accounts_ = std::make_unique<Accounts>(engine::pathOf(file, engine::Folder::documents));
  };
  try {
    open();
    if (options.startsAnew) accounts_->database.checkWhole();
  } catch (const DamagedFile& fault) {
    // Lets go of the database before its file is moved.
    accounts_.reset();
    if (!options.startsAnew)
      throw DamagedFile(engine::pathOf(file, engine::Folder::documents) + " is damaged (" + fault.what() +
                        "). Put a copy of it back, or move it away to begin without players.");
    // An empty result means that the file is still in its place, so the first fault is thrown on.
    if (setAside(file).empty()) throw;
    // Or they would be read into the new one.
    for (const char* part : {"-wal", "-shm"}) setAside(file + part);
    open();
  }
  return *accounts_;
}

double LocalServer::getSeconds() const { return std::floor(getMilliseconds() / 1000); }

// The record must name an account and that account's own user_id; if the two don't agree, nobody
// is returned.
Value LocalServer::getSender(const Value& record) {
  if (!record["account_uid"].isText()) return {};
  const Value user = accounts().find(Accounts::By::account, record["account_uid"]);
  return user && user["id"] == record["user_id"] ? user : Value();
}

Value LocalServer::signIn(const std::string& sender, std::string_view login, std::string_view device,
                          std::string_view name) {
  const bool isKnown = accounts().find(Accounts::By::account, login).isTable();
  // Only a new account is held up by the limit. A known login always goes on to the accounts.
  if (!isKnown && senders.getWait(sender, Senders::Deed::account) > 0) return {};
  return accounts().signIn(login, device, name, getSeconds());
}

Reply LocalServer::answer(const Request& request) {
  // Doesn't wait for reply.delay; that is left to whoever takes the steps one by one. A file is
  // read whole into the body at the end.
  Reply reply = begin(request);
  while (reply.rest) reply = reply.rest();
  if (!reply.file.empty()) {
    std::ostringstream bytes;
    bytes << std::ifstream(reply.file, std::ios::binary).rdbuf();
    reply.body = bytes.str();
  }
  return reply;
}

Reply LocalServer::begin(const Request& request) {
  if (request.body.size() > kLargestBody) return refused(413);
  // Without a '?' find gives npos, and substr then keeps the whole target.
  const std::string_view path = std::string_view(request.target).substr(0, request.target.find('?'));
  // A route that ends in '/' fits everything below it, and any other only its exact path.
  const auto route = std::find_if(routes_.begin(), routes_.end(), [&](const Route& each) {
    return each.method == request.method &&
           (each.path.ends_with('/') ? path.starts_with(each.path) : path == each.path);
  });
  if (route == routes_.end()) return refused(404);
  Call call{*this, segmentsOf(path.substr(route->path.size())), {}, request.sender};
  if (request.method == "POST") {
    call.record = protocol::readRequest(request.body, deployment.masterKey);
    if (!call.record) return refused(400);
  }
  // Holds copies of the route and the call, since it runs after begin has returned.
  return {.body = {}, .rest = [this, found = *route, call] {
            return takeStep(found.path, [&] { return run(found, call); });
          }};
}

Reply LocalServer::takeStep(std::string_view path, const std::function<Reply()>& step) {
  Reply reply;
  try {
    reply = step();
  } catch (const std::exception& fault) {
    // The route's own path: the request's may hold a secret.
    engine::log("The server failed at " + std::string(path) + ": " + fault.what());
    reply = refused(500);
  }
  // Wraps the next step in the same way, so that its failures, cipher and delay are handled like
  // those of the first.
  if (reply.rest) reply.rest = [this, path, next = reply.rest] { return takeStep(path, next); };
  // Comes after the catch, so the 500 is ciphered like any other envelope.
  if (reply.isSecret || (reply.isEnvelope && switches.isCiphered))
    reply.body = protocol::cipherReply(reply.body, deployment.masterKey);
  reply.delay = switchFor(switches.delays, path);
  return reply;
}

// A fault is chosen before the route's function runs, so it leaves the accounts untouched. The
// three bodies made here are no envelopes and go out unciphered, while the 500 from refused
// follows the switch.
Reply LocalServer::run(const Route& route, const Call& call) {
  switch (switchFor(switches.faults, route.path)) {
    case Fault::none:
      break;
    case Fault::status500:
      return refused(500);
    case Fault::emptyBody:
      return {};
    case Fault::brokenJson:
      return {.body = R"({"result":1,"data":{"ti)"};
    case Fault::resultAsText:
      return {.body = R"({"result":"1","data":{"time":1,"user_id":1}})"};
  }
  return route.answer(call);
}

}  // namespace vastel::local
