#pragma once

#include <string>

#include "base/value.h"
#include "engine/fill.h"

// What the notices beside the map say of the worn vehicle, its fuel and the gas mask.
namespace vastel::hud {

struct NoticeText {
  std::string text;
  engine::Colour colour;
};

// From the wear, 0 to 100; a missing one means that no mask is worn.
NoticeText carNotice(double wear);
NoticeText maskNotice(const Value& wear);
// From thousandths of a litre, and how many of them a kilometre takes.
NoticeText fuelNotice(double amount, double perKilometre);
double fuelPerKilometre();
// What the shop sells to a driver without that fuel.
Value fuelOffer(Key fuel);
// Whether a mask is worn or would be needed.
bool checkPanelGasmask();

}  // namespace vastel::hud
