/*
 * Signs the player in through the platform's account service while the game starts, and holds up
 * the start until that is settled or time runs out. init starts the service and polls; poll begins
 * a login once the service is ready, ask puts the question, and take stores the answer. Every path
 * ends in stop, which frees the start and resets the attempt. The polling and the limit of an
 * attempt share one timer, so starting one must cancel the other.
 */
#include "rules/account/game_network.h"

#include "base/constants.h"
#include "base/presentation.h"
#include "base/text.h"
#include "engine/services.h"
#include "rules/account/master_server.h"
#include "rules/account/multiplayer.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"

namespace vastel {

namespace {

constexpr double kPollPeriod = 30, kPollLimit = 5000, kAttemptLimit = 2000;

// RuStore is decided first, whatever other platform flags are set. Test builds have no service on
// RuStore and iOS.
bool hasService() { return RUSTORE ? !TEST_BUILD : HUAWEI || ANDROID || (IOS && !TEST_BUILD); }

// Huawei answers a masked e-mail address for who has chosen no name.
std::string nameOf(const engine::Account& account) {
  const bool isMasked = account.name.empty() || account.name.find("**@**") != std::string::npos;
  return HUAWEI && !RUSTORE && isMasked ? tr("survivor") : account.name;
}

}  // namespace

// The timer's callbacks hold a bare pointer to this object. The sign-in callbacks look it up in
// main::gameNetwork instead, as they may come after it is gone.
GameNetwork::~GameNetwork() { timer_.cancel(); }

void GameNetwork::init(StartPause pause) {
  stop();
  if (!hasService()) return;
  // Here the first poll may log in without waiting for the callback of start.
  isInited_ = HUAWEI && !RUSTORE;
  engine::services().signIn->start([] {
    if (!main::gameNetwork) return;
    main::gameNetwork->isInited_ = true;
    if (RUSTORE && main::profile->get("login")) main::gameNetwork->ask(true);  // an earlier sign-in
  });
  pause_ = pause;
  // Covers the worst case: a login begun just before polling gives up at 5000 still has its 2000.
  pause_.hold(kPollLimit + kAttemptLimit);
  timer_ = engine::every(kPollPeriod, [this] { poll(); });
}

void GameNetwork::poll() {
  timeAll_ += kPollPeriod;
  // On RuStore readiness only ends the wait, as the player signs in there by button. Without
  // readiness the 167th tick, at 5010, gives up.
  if (isInited_ && !RUSTORE)
    login({});
  else if (isInited_ || TEST_BUILD || timeAll_ >= kPollLimit)
    stop();
}

void GameNetwork::login(const Attempt& attempt) {
  if (isTryLogin_) return;
  timer_.cancel();
  timer_ = engine::after(kAttemptLimit, [this] { stop(); });
  const Hero& hero = main::multiplayer->hero;
  // A login without a positive number needs only the master server, so the platform isn't asked
  // again.
  if (HUAWEI && hero.getUserLogin() && hero.getUserId() <= 0)
    return main::masterServer->saves.silenceAuth([this] { stop(); });
  isTryLogin_ = true;
  isLoading_ = attempt.isLoading && !HUAWEI;
  if (isLoading_) main::interface->open("loading");
  ask(!attempt.isManualLogin);
}

// Google Play asks a player who isn't connected, even when nobody has pressed a button.
void GameNetwork::ask(bool isSilent) {
  engine::services().signIn->signIn(isSilent, [isSilent](const engine::Account& account) {
    if (!main::gameNetwork) return;
    // The second question is not silent, so a refusal there goes on to take and can't loop.
    if (!account.isSignedIn && isSilent && ANDROID && !HUAWEI && !RUSTORE)
      return main::gameNetwork->ask(false);
    main::gameNetwork->take(account);
  });
}

void GameNetwork::take(const engine::Account& account) {
  // Comes first so that a refusal, too, frees the start and closes the loading window; the login
  // known so far then stays.
  stop();
  if (account.isSignedIn && !account.id.empty()) {
    main::multiplayer->hero.setUserLogin(account.id);
    if (!RUSTORE) main::multiplayer->hero.setYookassaId(account.id);
    for (Value record : {main::server->table, main::profile->table})
      record.set("login", account.id).set("name", nameOf(account));
    main::profile->save();
    main::masterServer->saves.silenceAuth();
    main::interface->close("vk_auth");
  }
  main::interface->update("main_menu");
  main::interface->update("settings");
}

void GameNetwork::stop() {
  timer_.cancel();
  timeAll_ = 0;
  isTryLogin_ = false;
  pause_.lift();
  if (std::exchange(isLoading_, false)) main::interface->close("loading");
}

std::vector<GameNetwork::Button> GameNetwork::showRustoreLogin(double x, double y, double width,
                                                               double height) {
  if (isTryLogin_ || !RUSTORE || !hasService()) return {};
  // Keeps the buttons from being handed out twice until stop clears it. For y 100 and height 50
  // they lie at 60 and 140.
  isTryLogin_ = true;
  return {{"vk", x, y - 0.8 * height, width, height}, {"gg", x, y + 0.8 * height, width, height}};
}

void GameNetwork::rustoreLogin() {
  // Doesn't go through login, which would return at once because showing the buttons has set
  // isTryLogin_.
  timer_.cancel();
  timer_ = engine::after(kAttemptLimit, [this] { stop(); });
  ask(false);
}

// Has to run before the next step, which calls init on the object made here.
static const StartAction made("60%", "gameNetwork", [](StartPause) { main::gameNetwork.make(); });
static const StartAction started("60%", "gameNetwork.init",
                                 [](StartPause pause) { main::gameNetwork->init(pause); });

}  // namespace vastel
