/*
 * Holds the player's settings and makes them fit the device at each start. The start actions make
 * the object first, as the later ones reach it through main::setting. prepare() then loads the
 * file, settles the language and chooses the graphics. The print action reads its field from the
 * same table.
 */
#include "services/storage/setting.h"

#include <algorithm>
#include <utility>

#include "base/constants.h"
#include "base/helpers.h"
#include "base/start_action.h"
#include "engine/device.h"
#include "engine/files.h"
#include "engine/time.h"

namespace vastel {

namespace {

constexpr std::string_view kLanguages[] = {"ru", "en", "fr", "es", "de", "it", "id", "ko", "br", "ja"};

std::string deviceLanguage() {
  std::string language = engine::device().language.substr(0, 2);
  // Setting this bit turns an ASCII capital into its small letter and leaves small ones alone:
  // "EN-us" is cut to "EN" and becomes "en".
  for (char& c : language) c |= 0x20;
  return language.empty() ? "en" : language;
}

// The game's code for a language; empty when it does not speak it.
std::string spoken(std::string_view code) {
  if (code == "pt") return "br";
  return std::ranges::count(kLanguages, code) ? std::string(code) : "";
}

// Rounds to two places: 12.3456 becomes 1234.56, then 1235, then 12.35.
std::string megabytes(double size) { return Value(math2::round(size * 100) / 100).str() + " mb"; }

}  // namespace

Setting::Setting() : Registry("setting") {
  defaults = Value::record({{"slot", 1},
                            {"music", 1},
                            {"sound", 1},
                            {"tutorial", 1},
                            {"language", deviceLanguage()},
                            {"systemInfo", 0},
                            {"version", 1},
                            {"mapMarking", 0},
                            {"doubleTap", 0}});
}

void Setting::initAll() { version_ = CURRENT_VERSION; }

bool Setting::check() const { return engine::fileExists(id + ".json"); }

void Setting::load() {
  Registry::load();
  inheritance3(table, defaults);
}

void Setting::create() {
  table = copy2(defaults);
  if (TEST_BUILD) table.set("music", 0).set("sound", 0);
}

void Setting::prepare() {
  load();
  // The asked language is taken out as it is read, so a later prepare() goes by the stored one.
  // Both pass through spoken(): "pt" becomes "br", and a language the game lacks becomes empty and
  // gives way to the next choice, at last "en".
  const std::string asked = spoken(std::exchange(askedLanguage, "")), stored = spoken(get("language").text());
  table.set("language", !asked.empty() ? asked : !stored.empty() ? stored : "en");
  chooseGraphic();
  // Writes only when the command line changed the language. Other adjustments reach the disk with
  // the next save.
  if (!asked.empty() && asked != stored) save();
}

// Old devices start with few details, once; whatever the player chooses later stays.
void Setting::chooseGraphic() {
  const int level = TEST_BUILD || IOS ? 30 : engine::device().interfaceLevel;
  table.set("android", level);
  // Without a stored choice, level 25 gives "low", 28 "middle" and 30 "high".
  if (!table["graphic"]) table.set("graphic", level <= 25 ? "low" : level >= 30 ? "high" : "middle");
  // isGraphicLow marks that this was done. The first time, it overrides even a stored choice on a
  // device of level 25 or less.
  if (level <= 25 && !table["isGraphicLow"]) table.set("graphic", "low").set("isGraphicLow", true);
}

void Setting::setOnlineSetting(const Value& server) {
  Value kept = copy2(server);
  // The key is taken out before the record enters the table, because save() writes the table.
  if (kept.isTable()) kept.set("encryption_key", {});
  table.set("onlineSetting", kept);
  save();
}

Value Setting::getSystemInfo() const {
  const int frames = engine::framesPerSecond();
  const std::string text =
      "fps=  " + std::to_string(frames) + "\nmt = " + megabytes(engine::textureMegabytes()) +
      "\nmg = " + megabytes(engine::heapMegabytes()) + "\nzoom = " + running["zoom"].str() +
      "\nzoom lvl = " + running["zoomLevel"].str() + "\nmusic id = " + running["musicId"].str();
  return Value::record({{"fps", frames}, {"text", text}});
}

static const StartAction settingMade("1%", "setting", [](StartPause) { main::setting.make(); });
static const StartAction settingFilled("3%", "setting.initAll", [](StartPause) { main::setting->initAll(); });
static const StartAction ready("3%", "setting.continue", [](StartPause) { main::setting->prepare(); });
// Developers' log lines can be turned on in the file.
static const StartAction printing("3%", "print", [](StartPause) {
  // The field can turn printing on but not off: once true, IS_PRINT stays so.
  IS_PRINT = IS_PRINT || main::setting->get("printDebug").number() == 1;
});

}  // namespace vastel
