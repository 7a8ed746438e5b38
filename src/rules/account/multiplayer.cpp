/*
 * Keeps the player's identity, a clock shared with the servers, and the timers that send his
 * position and ask for the time. The clock is stored as an offset to the program's own time. The
 * master server is asked for it first; once a sync event brings a valid time from the game server,
 * that one outranks the master's. A reply from the master is also the chance to sign in a player
 * who has a login but no id yet.
 */
#include "rules/account/multiplayer.h"

#include <cmath>

#include "base/helpers.h"
#include "engine/codec.h"
#include "rules/account/master_server.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "services/storage/setting.h"

namespace vastel {

namespace {

constexpr double kLocationPeriod = 5000, kTimePeriod = 30000;
constexpr double kLatestTime = 1e14;  // milliseconds; calendars end somewhere

// A zero or a NaN is refused, as neither passes the first comparison.
bool isTime(double milliseconds) { return milliseconds >= 1000 && milliseconds < kLatestTime; }

// The server may have come later than the game, which asks for its number only once by itself.
void signInLate() {
  const Hero& hero = main::multiplayer->hero;
  if (hero.getUserLogin() && !hero.IsAuthorized()) main::masterServer->saves.silenceAuth();
}

}  // namespace

Value Hero::getUserName() const {
  if (userName_) return userName_;
  return main::server->get("name") ? main::server->get("name") : main::profile->get("name");
}

Value Hero::getLanguage() const {
  return changedLanguage_ ? changedLanguage_ : main::setting->get("language");
}

void Hero::setUserId(const Value& id) { userId_ = (id.isText() ? toNumber(id.text()) : id).number(); }

void Hero::setYookassaId(std::string_view login) {
  const std::string key = main::server->config.getSecret("paymentKey");
  yookassaId_ = key.empty() ? Value() : Value(engine::hmacMd5(login, key));
}

double NetTimeController::globalTimeMs() const {
  if (!isTimeReceived_) return static_cast<double>(engine::epochSeconds()) * 1000;
  // The embedded server's clock is the device's, also in the moment after that was set or has slept.
  if (main::server->config.isEmbedded()) return std::floor(main::masterServer->line.getEmbeddedTime());
  return std::floor(engine::now()) + timeReceived_;
}

std::optional<double> NetTimeController::globalTime() const {
  return isTimeReceived_ ? std::optional(std::floor(globalTimeMs() / 1000)) : std::nullopt;
}

void NetTimeController::set(double milliseconds) {
  // Told 1000000 when the program's clock shows 400.7, this keeps 999600; at 5400.2 globalTimeMs()
  // then answers 1005000.
  timeReceived_ = milliseconds - std::floor(engine::now());
  isTimeReceived_ = true;
}

void NetTimeController::requireMasterTime() {
  if (isTimeFromGameServer_ && main::server->get("access")) return;
  main::masterServer->getTime([this](const Value& reply) {
    // The reply comes in a later frame, and the game server may have spoken meanwhile, so the flag
    // is checked again.
    if (!isTimeFromGameServer_ && isTime(reply["time"].number())) set(reply["time"].number());
    if (reply) signInLate();
  });
}

void NetTimeController::setGameServerTime(double milliseconds) {
  if (!isTime(milliseconds)) return;
  set(milliseconds);
  // Set after the range check: a refused time leaves the master server in charge.
  isTimeFromGameServer_ = true;
}

Multiplayer::Multiplayer() {
  Engine.addEventListener<protocol::NetTimeSyncEvent>([this](const protocol::NetTimeSyncEvent& event) {
    timeController.setGameServerTime(static_cast<double>(event.time.milliseconds));
  });
  timeController.requireMasterTime();
  timerLocationUpdate_ = engine::every(kLocationPeriod, [this] { locationController.sendHeroLocation(); });
  timerStayAlive_ = engine::every(kTimePeriod, [this] { timeController.requireMasterTime(); });
}

Multiplayer::~Multiplayer() {
  // The callbacks of both timers hold this object's address, so they must not outlive it.
  timerLocationUpdate_.cancel();
  timerStayAlive_.cancel();
}

static const StartAction made("3%", "multiplayer", [](StartPause) { main::multiplayer.make(); });

}  // namespace vastel
