/*
 * Carries the connection from the list of servers to the sign-in, and back to a new start after a
 * failure. startConnection goes through loadConfig and onConfigListener to connect, or straight to
 * connect once a server is configured; from there the engine's listeners call auth and onAuth.
 * Failures meet in onError, which disconnects and may set the tryConnect flag in the cache. The
 * poll of tryConnect uses up that flag and starts again.
 */
#include "rules/online/net_controller.h"

#include <algorithm>
#include <tuple>

#include "base/constants.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/text.h"
#include "engine/device.h"
#include "engine/log.h"
#include "rules/account/master_server.h"
#include "rules/account/multiplayer.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/online/names.h"
#include "rules/survivor/character.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"

namespace vastel {

using namespace protocol;

namespace {

constexpr double kAuthWait = 10000;
constexpr int kMostServers = 100;

Hero& hero() { return main::multiplayer->hero; }
std::string getLanguage() { return hero().getLanguage().text("en"); }

// A master server may write a number as a text.
double numberOf(const Value& field) { return toNumber(field.str()).number(); }

// Goes through all the fields instead of stopping at the first bad one, so the log names each that
// is missing. An empty text counts as missing.
bool checkEntry(const Value& entry) {
  bool isValid = true;
  for (const char* field : {"host", "port_tcp", "visible_name", "network_protocol", "encryption_key"}) {
    const Value& value = entry[std::string_view(field)];
    if (value && value != Value("")) continue;
    engine::log(std::string("invalid ") + field);
    isValid = false;
  }
  return isValid;
}

// The usable servers of a list: those of the player's language first, then those for all; among equals the
// one that he chose before.
std::vector<Value> rankServers(const Value& servers, const Value& saved) {
  std::vector<Value> valid;
  // The limit is on the entries looked at, not on the usable ones: a bad entry among the first 100
  // uses up a place.
  for (int at = 1; at <= std::min(servers.length(), kMostServers); ++at) {
    if (!checkEntry(servers[at])) continue;
    // The edits go to a copy, which leaves the reply as it came. posInList keeps the place that
    // the sort below would lose.
    Value entry = servers[at].copy().set("posInList", at);
    entry.set("visible_name", shownName(entry["visible_name"].str()));
    // Must come before the comparison with the saved server, since that one was saved with its
    // port already replaced in this way.
    if (const Value primary = entry["primary_tcp_port"]) entry.set("port_tcp", primary);
    if (entry["host"] == saved["host"] && entry["port_tcp"] == saved["port_tcp"])
      entry.set("isCurrentServer", true);
    valid.push_back(entry);
  }
  // Tuples compare from left to right, and true is above false. For a player of "en", an "en"
  // server gives (1,0,0), the same one chosen before (1,0,1), one with an empty locale (0,1,0) and
  // a "de" one (0,0,0). Sorted downwards: the chosen "en", the other "en", the one for all, "de".
  const auto rank = [language = Value(getLanguage())](const Value& entry) {
    return std::tuple(entry["locale"] == language, entry["locale"] == Value(""),
                      static_cast<bool>(entry["isCurrentServer"]));
  };
  // The sort is stable, so servers of equal rank stay in the order of the master server.
  std::stable_sort(valid.begin(), valid.end(),
                   [&](const Value& a, const Value& b) { return rank(a) > rank(b); });
  return valid;
}

Value getCandidates(const std::vector<Value>& ranked) {
  Value candidates = Value::table();
  for (const Value& entry : ranked)
    if (entry["locale"] == Value(getLanguage())) candidates.push(entry);
  // With no server in the player's language the list holds just the best of the others. It stays
  // empty only when nothing was usable.
  if (candidates.length() == 0 && !ranked.empty()) candidates.push(ranked.front());
  return candidates;
}

// A server that names no version takes any.
bool isTooOldFor(const Value& server) {
  // The iOS minimum also decides on Android when the server gives no Android one.
  const Value& android = server["minimum_version_android"];
  return CURRENT_VERSION < numberOf(ANDROID && android ? android : server["minimum_version_ios"]);
}

}  // namespace

NetController::NetController() {
  Engine.dial = [](const std::string& host, int port, Socket::Events events) {
    return main::masterServer->line.dial(host, port, std::move(events));
  };
  Engine.addOnConnectedListener([this] { auth(); });
  Engine.addOnClosedListener([this](const Closing& closing) { onClosed(closing); });
  Engine.addOnDisconnectedListener([this] { onDisconnected(); });
  Engine.addEventListener<NetAuthEvent>([this](const NetAuthEvent& event) { onAuth(event); });
  Engine.addEventListener<NetPlayersOnlineEvent>(
      [](const NetPlayersOnlineEvent& event) { main::server->edit("countOnline", event.online); });
}

// The timer's callback holds this, so it must not fire once the controller is gone.
NetController::~NetController() { authLimit_.cancel(); }

void NetController::startConnection() {
  engine::log("[NET] startConnection");
  informOnError_ = true;
  configured_ ? connect() : loadConfig();
}

void NetController::stopConnection() {
  // Cleared before disconnect, because the socket's end comes back through onDisconnected to
  // onError, which would otherwise count it and ask for a reconnect. The new list number also
  // makes a reply still on its way void.
  informOnError_ = false;
  ++listNumber_;
  disconnect();
}

void NetController::stopConnectionServer() {
  stopConnection();
  // Sends the next start through loadConfig again instead of straight to connect.
  configured_ = false;
  setTryConnect(true);
  // Called here because onDisconnected skips it while a reconnect is pending, and the line above
  // has just made one pending.
  forgetOthers();
}

void NetController::setOnlineSetting(const Value& server) {
  if (server) target_ = server;
}

bool NetController::checkTryConnect() const { return static_cast<bool>(main::cache->get("tryConnect")); }
void NetController::setTryConnect(bool isPending) { main::cache->edit("tryConnect", isPending); }

void NetController::tryConnect() {
  if (!checkTryConnect()) return;
  // Taken back before the start, so that a failure during the start can set it anew.
  setTryConnect(false);
  if (!isConnected()) startConnection();
}

void NetController::loadConfig() {
  main::interface->open("server_connection", Value::record({{"text", tr("loadSetting")}}));
  // If the list is asked for twice, the requests carry 1 and 2; the reply to the first then finds
  // listNumber_ at 2 and is dropped.
  main::masterServer->getSettings([this, number = ++listNumber_](const Value& reply) {
    if (number == listNumber_) onConfigListener(reply);
  });
}

void NetController::onConfigListener(const Value& reply) {
  if (!reply["servers"].isTable()) {
    engine::log("net.loadConfig error, not proper json");
    return onError();
  }
  const Value saved = main::setting->getOnlineSetting();
  setServerOnlineList(getCandidates(rankServers(reply["servers"], saved)));
  const int count = serverDataList_.length();
  if (count == 0) return onError();
  // Without a saved server, one of several candidates is drawn at random. Otherwise the first is
  // taken, which is the saved one if it is among the servers of the player's language. Places in
  // the list start at 1.
  setOnlineSetting(serverDataList_[!saved && count > 1 ? chance::looks.draw(count) : 1]);
  if (isTooOldFor(target_)) {
    main::server->edit("isVersionOld", true);
    return onError();
  }
  // Reached only after the version check, so a server that is too new for this game is neither
  // saved nor marked as configured.
  main::setting->setOnlineSetting(target_);
  configured_ = true;
  connect();
}

void NetController::connect() {
  constexpr double kLastPort = 65535;
  // Should the last socket still be closing, its end is the first failure of this start, and earns a retry.
  if (connecting_) {
    tryCountConnect_ = 0;
    return;
  }
  showWork(tr("connection"));
  status = STATUS_CONNECTING;
  // Limited while still a double, so the cast stays in range: "7777" gives 7777, and 70000 is held
  // at 65535.
  const int port = static_cast<int>(math2::limit(numberOf(target_["port_tcp"]), 0, kLastPort));
  connecting_ = Engine.connect(target_["host"].str(), port, target_["encryption_key"].str());
  if (!connecting_) return onError();
  // The engine took the attempt, so the run of failures before any socket is over and a later
  // failure earns a retry again.
  tryCountConnect_ = 0;
}

void NetController::auth() {
  showWork(tr("authorization"));
  status = STATUS_AUTHENTICATING;
  userName = hero().getUserName().text();
  const std::string& device = engine::device().id;
  const Value login = hero().getUserLogin() ? hero().getUserLogin() : main::profile->get("login");
  const Value& position = main::character->get("position");
  // Started before the request is sent, so a server that never signs the player in ends in onError
  // too. onAuth and disconnect cancel it.
  authLimit_ = engine::after(kAuthWait, [this] { onError(); });
  Engine.sendRequest(NetAuthRequest{.clientVersion = CURRENT_VERSION,
                                    .platformUid = device.empty() ? "unknown" : device,
                                    .accountUid = std::string(login.text()),
                                    .userName = userName,
                                    .platform = PLATFORM,
                                    .language = getLanguage(),
                                    .positionX = static_cast<float>(position["x"].number()),
                                    .positionY = static_cast<float>(position["y"].number())},
                     [this](const NetAuthResponse& response) {
                       // Only an error is handled here; success arrives separately as a
                       // NetAuthEvent in onAuth.
                       if (response.HasError()) onError();
                     });
}

// One that was on its way when the connection was stopped signs nobody in.
void NetController::onAuth(const NetAuthEvent& event) {
  if (status == STATUS_DISCONECTED) return;
  authLimit_.cancel();
  main::interface->close("server_connection");
  userId = event.userId;
  hero().setUserId(event.userId);
  hero().setAccessLevel(event.accessLevel);
  // The name that the server tells replaces the player's own, while userName keeps what was sent.
  hero().setUserName(shownName(event.userName));
  status = STATUS_CONNECTED;
}

void NetController::onClosed(const Closing& closing) {
  main::cache->edit("disable_reconnect", closing.code == kShutOut);
  if (closing.code == kShutOut) engine::log("# you have been disabled by the server, code = 1016");
  if (closing.isAnswered) return;
  engine::log("ERROR: Close response not received");
  // This window is open only while a connection is being made, since onAuth and disconnect close
  // it. A player who is already signed in is therefore not sent to the main menu.
  if (!main::interface->isOpen("server_connection")) return;
  main::interface->close("server_connection");
  const auto leave = [] {
    main::interface->closeAll();
    main::interface->open("main_menu");
  };
  main::interface->tell({.title = tr("error"), .text = tr("serverAccessSorry"), .onConfirm = leave});
}

void NetController::onDisconnected() {
  // Lets connect open a new socket; until then it leaves the start to the retry.
  connecting_ = false;
  // When onError has set the flag before the socket's end is reported, the chat, gift and location
  // controllers keep what they hold for the reconnect.
  if (!checkTryConnect()) forgetOthers();
  onError();
}

// Only the first failure after a start counts, and a run of them before any socket earns a single retry.
void NetController::onError() {
  // Disarmed before disconnect, so the end of the socket, which leads back here, is not counted a
  // second time.
  const bool isCounted = std::exchange(informOnError_, false);
  disconnect();
  // If the engine refuses the first attempt, the count goes to 1 and a retry is set; if it refuses
  // that one too, the count is 2 and the retries end until something sets the flag or starts anew.
  if (isCounted && ++tryCountConnect_ <= 1) setTryConnect(true);
}

void NetController::disconnect() {
  // onAuth checks this status to ignore a sign-in that arrives after the stop.
  status = STATUS_DISCONECTED;
  authLimit_.cancel();
  Engine.disconnect();
  main::interface->close("loading");
  main::interface->close("server_connection");
}

void NetController::forgetOthers() {
  main::multiplayer->chatController.clean();
  main::multiplayer->giftController.clean();
  main::multiplayer->locationController.clean();
}

void NetController::showWork(const std::string& text) const {
  main::interface->open("server_connection",
                        Value::record({{"text", "[" + target_["visible_name"].str() + "] " + text}}));
}

}  // namespace vastel
