#pragma once

#include <functional>
#include <string>
#include <utility>

#include "base/access.h"
#include "base/registry.h"
#include "engine/time.h"
#include "services/config/config.h"

namespace engine {
struct AdvertEvent;
}

namespace vastel {

// One thing that is earned by watching an advert: Advert(main::ad->get("shop")). The fields are told at the
// head of content/shop/ad_obj_list.lua. Times are seconds on the wall.
class Advert {
 public:
  explicit Advert(Value adObj) : record(std::move(adObj)) {}
  Value record;

  // Each has a wait of its own after its reward, and all share one that grows with the rewards of the day.
  double getCooldownMax() const;
  double getCooldown() const;
  void setCooldown() const;
  static double getCooldownCommonMax();
  static double getCooldownCommon();
  static void setCooldownCommon();
  double getCooldownAll() const;

  static std::string getLoadAdType();  // "rewardedVideo" or "interstitial"
  Value getGive() const;
  Access checkAccess() const;
  void reward() const;
  // After a reward: tells the trackers where it was earned; puts away the cards that offered it.
  static void report(Key source);
  static void closeCards();
};

// Adverts that the player chooses to watch: starts the platform's service, keeps one advert loaded, shows it
// and pays for it. Its table holds what can be earned.
class Ads : public Registry {
 public:
  Ads() : Registry("ad") {}
  ~Ads() override;
  ConfigPart config;  // content/shop/ad_config.lua
  void initAll();

  static bool hasAdverts();  // the desktop game has none
  // Starts the service; `whenOver` is called when it has started, failed or taken too long.
  void initModule(std::function<void()> whenOver = {});
  // Sees to it that an advert is loaded or on its way.
  void verifyLoad();
  Access checkLoad() const;
  Access checkShow(Key adId) const;
  // Shows the advert for that reward, or says why not.
  void show(Key adId);
  void hear(const engine::AdvertEvent& event);  // of the service

  // For whoever brings up a real service: the mediation by hand, with every event in the log; and all that
  // the kit has said, in a box.
  void showDebugger() const;
  void debugInit();
  void debugLoad() const;
  void debugShow() const;
  void showWarning() const;

  bool isInited = false, isProcessInited = false;
  bool isLoaded = false, isProcessLoaded = false;

 private:
  void startService();
  void verifyConsent();
  void requestLoad();
  void pay();

  bool checkModule() const;

  bool isShowCmp_ = false, hasModule_ = false;
  std::string kitLog_;
  std::string format_;  // of the advert that is loaded or on its way
  engine::Timer startWatch_, simulatedStart_, simulatedLoad_, curtain_;
};

namespace main {
inline Slot<Ads> ad;
}

}  // namespace vastel
