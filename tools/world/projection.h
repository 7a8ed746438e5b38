#pragma once

#include <cmath>
#include <numbers>

namespace world {

// A point of the map in kilometres from its north-west corner; one raster cell is one kilometre.
struct Km {
  double x = 0, y = 0;
};
// Degrees east and north.
struct Place {
  double longitude = 0, latitude = 0;
};

constexpr int kTile = 512, kColumns = 16, kRows = 9;
constexpr int kWidth = kTile * kColumns, kHeight = kTile * kRows;

// The map's one projection: an equidistant cone that touches the country along two parallels, shifted so that
// the town of the first morning lies where every new survivor wakes.
class Projection {
 public:
  Projection() {
    const Km start = raw({30.8135, 69.4154});
    offset_ = {4.3777 * kTile - start.x, 1.584 * kTile - start.y};
  }
  Km toMap(Place place) const {
    const Km point = raw(place);
    return {point.x + offset_.x, point.y + offset_.y};
  }
  Place toEarth(Km point) const {
    const double x = (point.x - offset_.x) / kEarth, y = apex_ + (point.y - offset_.y) / kEarth;
    const double radius = std::hypot(x, y);
    double longitude = kMiddle + std::atan2(x, y) / cone_ / kDegree;
    if (longitude >= 360) longitude -= 360;
    return {longitude, (apex_ - radius) / kDegree};
  }

 private:
  static constexpr double kDegree = std::numbers::pi / 180, kEarth = 6371, kMiddle = 95;

  Km raw(Place place) const {
    double east = place.longitude - kMiddle;
    while (east < -180) east += 360;
    while (east > 180) east -= 360;
    const double radius = apex_ - place.latitude * kDegree, angle = cone_ * east * kDegree;
    return {kEarth * radius * std::sin(angle), kEarth * (radius * std::cos(angle) - apex_)};
  }

  double south_ = 47 * kDegree, north_ = 67 * kDegree;
  double cone_ = (std::cos(south_) - std::cos(north_)) / (north_ - south_);
  double apex_ = std::cos(south_) / cone_ + south_;
  Km offset_;
};

}  // namespace world
