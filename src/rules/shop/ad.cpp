/*
 * Runs the adverts as a small state machine driven by events. initModule starts the service,
 * verifyLoad asks for an advert, show puts it on the screen, and whatever the service answers
 * comes back through tellAds to hear, which moves the four public flags and pays. The kit, the
 * mediation and the simulation speak differently, so newsOf first turns their events into one set
 * of news. The reward that was chosen waits in the cache between show and pay, since the events do
 * not name it.
 */
#include "rules/shop/ad.h"

#include "base/constants.h"
#include "base/content.h"
#include "base/converter.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "base/text.h"
#include "base/wording.h"
#include "engine/device.h"
#include "engine/log.h"
#include "engine/services.h"
#include "rules/account/analytics.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"

// Who runs the game against a real service gives it its ids in server.json: `advertSlotId` for the kit, and
// `rewardedVideoUnitAndroid`, `rewardedVideoUnitIos`, `interstitialUnitAndroid`, `interstitialUnitIos`.
namespace vastel {

namespace {

constexpr const char* kSlot = "Rewarded";
constexpr double kWatchStep = 100, kCurtainTime = 5000, kSimulatedStart = 2000, kSimulatedLoad = 4000;

engine::Adverts& service() { return *engine::services().adverts; }
bool isKit() { return HUAWEI; }
bool isSimulated() { return TEST_BUILD || WINDOWS; }
void countLoad() { main::profile->edit("adLoadDailyCount", 1, "+"); }

// What either kind of service means by an event.
enum class News { none, failed, started, loaded, displayed, earned };

// An error counts as a failure whatever its phase. After that the kit is read mainly by message
// and the mediation by phase, which is why simulate fills in both.
News newsOf(const engine::AdvertEvent& event) {
  if (event.isError || event.phase == "failed") return News::failed;
  if (isKit()) {
    if (event.type == "create") return News::started;
    if (event.message == engine::advertKit::kLoaded) return News::loaded;
    if (event.message == engine::advertKit::kOpened) return News::displayed;
    return event.message == engine::advertKit::kRewarded ? News::earned : News::none;
  }
  if (event.phase == "init") return News::started;
  if (event.phase == "loaded") return News::loaded;
  if (event.phase == "displayed") return News::displayed;
  // An interstitial is taken as earned when it closes. A rewarded video that closes is no news: it
  // has to send `userReceivedReward`.
  const bool isSeen = event.phase == "hidden" && event.type == "interstitial";
  return isSeen || event.phase == "userReceivedReward" ? News::earned : News::none;
}

std::string describe(const engine::AdvertEvent& event) {
  return event.phase + " " + event.type + " " + event.message + (event.isError ? " (error)" : "");
}

// The kit gets no ids here because its slot receives one when the service starts. For the others
// the name is put together: "rewardedVideo" gives `rewardedVideoUnitAndroid` and
// `rewardedVideoUnitIos`.
engine::Adverts::Settings unitIds(const std::string& format) {
  if (isKit()) return {};
  const ServerConfig& ids = main::server->config;
  return {{"android", ids.getSecret(format + "UnitAndroid")}, {"iOS", ids.getSecret(format + "UnitIos")}};
}

// The service may still speak when the game has ended.
void tellAds(const engine::AdvertEvent& event) {
  if (main::ad) main::ad->hear(event);
}

// A simulated event serves both kinds.
void simulate(const char* phase, const char* message) { tellAds({.phase = phase, .message = message}); }

void finishSimulatedAdvert(const Value&) {
  if (isKit()) simulate("displayed", engine::advertKit::kOpened);
  simulate("userReceivedReward", engine::advertKit::kRewarded);
}

}  // namespace

static const StartAction adMade("12%", "ad", [](StartPause) { main::ad.make(); });
static const StartAction adFilled("12%", "ad.initAll", [](StartPause) { main::ad->initAll(); });
static const StartAction adStarted("89%", "ad.initModule", [](StartPause pause) {
  // initModule ignores a call during a start and drops its `whenOver`, so a pause held then would
  // not be lifted by it.
  if (!Ads::hasAdverts() || main::ad->isProcessInited) return;
  // Two steps longer than the watch allows, so that the watch normally lifts the pause itself:
  // with a limit of 3000 it gives up at about 3100, and the hold lasts 3200.
  pause.hold(main::ad->config.get("initStopTime").number() + 2 * kWatchStep);
  main::ad->initModule([pause] { pause.lift(); });
});
static const StartAction loaded("90%", "ad.verifyLoad", [](StartPause) { main::ad->verifyLoad(); });

Ads::~Ads() {
  // The watch holds `this`, so it must not outlive the object.
  for (engine::Timer* timer : {&startWatch_, &simulatedStart_, &simulatedLoad_, &curtain_}) timer->cancel();
}

void Ads::initAll() {
  config.table = content("shop/ad_config");
  initList(content("shop/ad_obj_list"));
}

bool Ads::hasAdverts() { return !GOOGLE_PC; }

// ---- Starting and loading

void Ads::initModule(std::function<void()> whenOver) {
  if (isProcessInited || !hasAdverts()) return;
  isProcessInited = true;
  startService();
  const double limit = engine::now() + config.get("initStopTime").number();
  startWatch_.cancel();
  startWatch_ = engine::every(kWatchStep, [this, limit, whenOver] {
    // The watch goes on while the start is neither done, failed nor too late. A failure shows as
    // `isProcessInited` cleared by hear.
    if (!isInited && isProcessInited && engine::now() <= limit) return;
    // Cleared after a timeout too, or no later call could start the service again.
    isProcessInited = false;
    startWatch_.cancel();
    if (whenOver) whenOver();
  });
}

void Ads::startService() {
  // Stays false in a simulation, which makes checkModule refuse the tools that work by hand.
  hasModule_ = !isSimulated();
  if (isSimulated()) {
    // The phase is what the mediation's branch of newsOf reads, the type what the kit's branch
    // reads.
    simulatedStart_ = engine::after(kSimulatedStart, [] { tellAds({.phase = "init", .type = "create"}); });
  } else if (isKit()) {
    service().start({{"tagForChildProtection", "-1"},
                     {"tagForUnderAgeOfPromise", "1"},
                     {"adContentClassification", "J"},
                     {"nonPersonalizedAd", "0"}},
                    tellAds);
    service().createSlot(kSlot, main::server->config.getSecret("advertSlotId"));
  } else {
    service().start({{"testMode", "false"}}, tellAds);
  }
}

void Ads::verifyLoad() {
  if (!hasAdverts() || checkLoad()) return;
  // This call only starts the service. The advert itself is requested by a later verifyLoad, once
  // `isInited` is set.
  if (!isInited && !isSimulated()) return initModule();
  verifyConsent();
  // checkLoad also refuses when the server is out of reach, so an advert may be loaded although
  // the first test failed.
  if (isLoaded) return;
  // One that has not come within the common wait is given up.
  if (isProcessLoaded && Advert::getCooldownCommon() <= 0) {
    isProcessLoaded = false;
    // The count picks the format in getLoadAdType, so the next request moves on to the next one in
    // the order. The kit has a single slot and nothing to move on to.
    if (!isKit()) countLoad();
  }
  if (!isProcessLoaded) requestLoad();
}

// Asks once in a run, until this player has answered.
void Ads::verifyConsent() {
  if (isKit() || IOS || !isInited || isShowCmp_) return;
  isShowCmp_ = true;
  const Value userId = main::server->getOfflineUserId();
  // Answers are kept per user, so another player on the same device is asked for himself.
  if (userId && main::setting->get("userCmpTable", userId.str())) return;
  const auto note = [userId](bool isAnswered) {
    // The answer may come late, when the settings are already gone. Without an answer nothing is
    // noted, and the question returns in a later run.
    if (!isAnswered || !userId || !main::setting) return;
    main::setting->edit({"userCmpTable", userId.str()}, 1);
    main::setting->save();
  };
  if (!TEST_BUILD) return service().showConsent(note);
  engine::showAlert("Message", "showCmpForExistingUser", {"Ok"});
  note(true);
}

void Ads::requestLoad() {
  format_ = isKit() ? kSlot : Advert::getLoadAdType();
  // Starts the common wait anew; verifyLoad gives the request up when that wait is over.
  Advert::setCooldownCommon();
  isProcessLoaded = true;
  if (isSimulated()) {
    simulatedLoad_ = engine::after(kSimulatedLoad, [] { simulate("loaded", engine::advertKit::kLoaded); });
    return;
  }
  service().load(format_, unitIds(format_));
}

// ---- Showing

Access Ads::checkLoad() const {
  if (!hasAdverts()) return {false, tr("noAdverts")};
  if (!main::server->get("access")) return {false, tr("inet_for_ad")};
  if (isLoaded) return {};
  return {false, caption(tr("wait_for_load_ad"), converter::getTime(Advert::getCooldownCommon()))};
}

Access Ads::checkShow(Key adId) const {
  // An unknown reward is refused without a reason to show.
  if (!table[adId]) return {false, {}};
  const Access ready = checkLoad();
  return ready ? Advert(table[adId]).checkAccess() : ready;
}

void Ads::show(Key adId) {
  if (!table[adId]) return;
  if (const Access access = checkShow(adId); !access) {
    // A refusal is also the moment to get the next advert on its way.
    verifyLoad();
    main::interface->tell(tr("warning"), access.reason);
    return;
  }
  Advert::setCooldownCommon();
  // pay takes the reward from here when the advert has been earned.
  main::cache->edit("adObj", table[adId]);
  main::interface->open("loading");
  if (isSimulated())
    main::animation->run(Value::record({{"id", "ad_test"},
                                        {"adType", Advert::getLoadAdType()},
                                        {"callback", callback(finishSimulatedAdvert)}}));
  else
    service().show(format_);
  // A service that says nothing must not leave the player behind the curtain.
  curtain_.cancel();
  curtain_ = engine::after(kCurtainTime, [] { main::interface->close("loading"); });
}

void Ads::hear(const engine::AdvertEvent& event) {
  main::interface->close("loading");
  if (isKit()) kitLog_ += describe(event) + "\n";
  switch (newsOf(event)) {
    case News::failed:
      // `isInited` is left as it was, so after a failed load verifyLoad can request another
      // without a new start.
      isProcessInited = isProcessLoaded = isLoaded = false;
      if (!isKit()) countLoad();
      break;
    case News::started:
      isInited = true;
      // With the kit the start is over at once; otherwise the watch in initModule clears the flag
      // at its next step.
      if (isKit())
        isProcessInited = false;
      else if (!isSimulated())
        service().setHasUserConsent(main::analytics->checkGDPR());
      break;
    case News::loaded:
      isLoaded = true, isProcessLoaded = false;
      // The service may name the kind it has loaded, and show must ask for that one.
      if (!isKit() && !event.type.empty()) format_ = event.type;
      break;
    case News::displayed:
      isLoaded = isProcessLoaded = false;
      break;
    case News::earned:
      pay();
      break;
    case News::none:
      break;
  }
}

// One showing pays once, however often the service speaks of it.
void Ads::pay() {
  const Value adObj = main::cache->get("adObj");
  // Emptied before the reward is given, so a second `earned` for the same showing finds nothing to
  // pay.
  main::cache->edit("adObj", {});
  if (adObj) Advert(adObj).reward();
}

// ---- By hand

bool Ads::checkModule() const {
  if (!hasModule_) engine::log("ERROR: Module not loaded");
  return hasModule_;
}

void Ads::showDebugger() const {
  if (checkModule()) service().showDebugger();
}

void Ads::debugInit() {
  if (!checkModule()) return;
  service().start({{"testMode", "true"}, {"verboseLogging", "true"}, {"isAgeRestrictedUser", "false"}},
                  [](const engine::AdvertEvent& event) {
                    // These events go to the log and not to hear, so a start by hand leaves the
                    // flags and rewards alone.
                    engine::log("advert: " + describe(event));
                    service().setHasUserConsent(true);
                  });
}

void Ads::debugLoad() const {
  if (checkModule()) service().load("rewardedVideo", unitIds("rewardedVideo"));
}

void Ads::debugShow() const {
  if (checkModule()) service().show("rewardedVideo");
}

void Ads::showWarning() const { engine::showAlert("ad", kitLog_, {"Ok"}); }

}  // namespace vastel
