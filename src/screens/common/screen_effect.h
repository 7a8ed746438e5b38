#pragma once

#include <functional>

#include "base/presentation.h"
#include "ui/widget.h"

namespace vastel {

// What lies over the map and the screens: the weather, drifting clouds, the dark of the night with the light
// that the survivor carries, the shade at the map's rim, and blood when health is low.
class ScreenEffects final : public ScreenEffect {
 public:
  // The shade and the darkness over the map, made with it; the darkness over the item screens, made with the
  // bars around the map.
  void create() override;
  void createInv();

  void update() override;
  void tick10() override;
  // Towards the present daylight, over the map and over the item screens.
  void updateLight(double milliseconds) override;
  void updateInv();
  void stopWeather() override { stop(weather_, {}); }

  // The clouds drift by themselves, thin out as the map comes nearer, and lag behind when it is dragged.
  void enterFrame() override;
  void zoomClouds(double milliseconds = 0) override;
  void moveClouds(double dx, double dy) override;

 private:
  struct Darkness {
    Widget night, fire;
    void show(double alpha, double daylight, double milliseconds);
  };
  void updateWeather();
  void updateBlood();
  void runWeather(const Value& record);
  void runClouds();
  void fadeIn(const Widget& overlay, double alpha = 1);
  void stop(const Widget& overlay, std::function<void()> after);

  Widget weather_, clouds_, blood_;
  Key weatherId_;
  Darkness overMap_, overItems_;
};

// The effects, for the map that they lie over.
inline ScreenEffects& screenEffects() { return static_cast<ScreenEffects&>(*main::screenEffect); }

}  // namespace vastel
