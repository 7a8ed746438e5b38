#pragma once

#include <functional>
#include <map>
#include <memory>
#include <string>

// A platform's service of adverts. There are two kinds: a mediation, which has the formats "rewardedVideo"
// and "interstitial" and asks for consent; and the kit of a store, which has one slot for rewarded videos.
namespace engine {

// A mediation tells a `phase` and the format as `type`; the kit tells a `type` and a `message`.
struct AdvertEvent {
  std::string phase = {}, type = {}, message = {};
  bool isError = false;
};

// The kit's messages, letter for letter.
namespace advertKit {
constexpr const char* kLoaded = "Ad onRewardedLoaded";
constexpr const char* kOpened = "onRewardAdOpened ";
constexpr const char* kRewarded = "onRewarded ";
}  // namespace advertKit

// This one is the desktop's, which has nothing to show and never answers.
class Adverts {
 public:
  using Settings = std::map<std::string, std::string>;
  using Listener = std::function<void(const AdvertEvent&)>;
  virtual ~Adverts() = default;
  virtual void start(const Settings&, Listener) {}
  virtual void createSlot(const std::string& /*kind*/, const std::string& /*slotId*/) {}
  // By a format, or by the kind of the kit's slot.
  virtual void load(const std::string& /*format*/, const Settings& /*unitIds*/) {}
  virtual void show(const std::string& /*format*/) {}
  virtual void showDebugger() {}
  virtual void setHasUserConsent(bool) {}
  virtual void showConsent(std::function<void(bool isAnswered)>) {}
};

// How a stand-in behaves.
struct AdvertScript {
  enum class Outcome { watched, closedEarly, loadFails, neverLoads, showFails };
  bool isKit = false;
  Outcome outcome = Outcome::watched;
  double startTime = 500, stepTime = 500;
};
std::unique_ptr<Adverts> fakeAdverts(const AdvertScript& script = {});

}  // namespace engine
