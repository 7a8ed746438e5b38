/*
 * Puts process-wide state back between tests. Ending a game empties its subsystems and resets
 * stage, sound, time and texts; starting afresh does that too, then restores the globals from a
 * snapshot.
 */
#include "afresh.h"

#include <tuple>

#include "base/constants.h"
#include "base/geometry.h"
#include "base/metrics.h"
#include "base/random.h"
#include "base/registry.h"
#include "base/slot.h"
#include "engine/audio.h"
#include "engine/device.h"
#include "engine/display.h"
#include "engine/font.h"
#include "engine/services.h"
#include "engine/time.h"
#include "services/sound/surroundings.h"

namespace vastel {

namespace {

// A tuple of references, so the same list serves both to read the values and, when assigned to, to
// write them back.
auto globals() {
  return std::tie(GOOGLE_PC, HUAWEI, RUSTORE, WINDOWS, IOS, ANDROID, PLATFORM, TEST_BUILD, IS_SERVER_TEST,
                  IS_SERVER_SEND_SAVE, IS_TEST_TRANSACTION, IS_YOOKASSA_TEST, IS_PRINT, SW, SH, KW, KH, SWK,
                  SHK, NOTCH_WIDTH, SCREEN_4x3, SCREEN_16x10, deltatime::delta, deltatime::deltaMult,
                  chance::rules, chance::looks, chance::forecasts, remoteResources, engine::device());
}

}  // namespace

void endGame() {
  SlotBase::clearAll();
  engine::resetStage();
  engine::resetAudio();
  engine::resetTime();
  surroundings = {};
  strings = Value::table();
}

void startAfresh() {
  // Copied by value on the first call only, so that call must come before anything changes these
  // globals.
  static const auto first = std::apply([](auto... values) { return std::tuple(values...); }, globals());
  endGame();
  globals() = first;
  engine::resetFonts();
  engine::services() = engine::desktopServices();
}

}  // namespace vastel
