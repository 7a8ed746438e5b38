/*
 * Draws weather, clouds, blood and darkness over the map and the screens. A regular tick refreshes
 * the blood, then weather and clouds as the graphics setting allows; these two take turns, and a
 * flag in the cache keeps their fades from overlapping. Darkness is a pair of pictures, plain
 * night and lit middle, kept once for the map and once for the items. The pair over the items must
 * be created before it is updated.
 */
#include "screens/common/screen_effect.h"

#include <algorithm>
#include <cmath>

#include "base/geometry.h"
#include "base/start_action.h"
#include "engine/transition.h"
#include "rules/land/weather.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"
#include "ui/catalogue.h"
#include "ui/layers.h"

namespace vastel {

using engine::Property;

namespace {

// Shared by the fades of weather, clouds and blood and by the darkness over the items.
constexpr double kFade = 1000;
constexpr const char* kCloudMask = "image/interface/masks/cloud_mask.jpg";

// The part of the map that the bars above and below leave free.
double mapWidth() { return SW * 1.05; }
// `bars` is a further share of SHK to leave free: 0.04 for weather and clouds, 0.05 for light and
// darkness.
double mapHeight(double bars) { return SH - SWK / 7 * 0.55 - SHK * bars; }
// Counted from the middle of the screen, as the map's layer is; the layer of the items needs half
// the height added.
double mapBottom() { return SH * 0.5 - SWK / 7 * 0.4895; }

engine::Ref<engine::Group> layer(const char* name) { return main::graphic->getLayer(name); }

// Starts unseen, so that whatever is put into the group appears together when the group fades in.
Widget makeOverlay() {
  return obj::create({.parent = layer("map_effect"), .group = true, .y = -SHK * 0.025, .alpha = 0});
}

// Only one fade of weather or clouds runs at a time.
bool isFading() { return static_cast<bool>(main::cache->get("effectProcessing")); }
// Whoever sets the flag must see to its end, for while it stands no other fade of weather or
// clouds begins.
void setFading(bool isFading) { main::cache->edit("effectProcessing", isFading ? Value(true) : Value()); }

}  // namespace

void ScreenEffects::update() {
  const Value quality = main::setting->get("graphic");
  if (quality == Value("low")) {
    // An overlay removed in the middle of its fade may never report the end, so the flag is
    // cleared here; left standing, it would block later effects.
    if (weather_ || clouds_) setFading(false);
    weather_.remove(), clouds_.remove();
    return;
  }
  // Goes before the clouds: weather that starts now is already in `weather_` when runClouds looks,
  // and so keeps them away.
  updateWeather();
  if (quality == Value("ultra")) {
    if (!isFading()) runClouds();
  } else if (clouds_) {
    clouds_.remove();
    setFading(false);
  }
}

void ScreenEffects::tick10() {
  // Outside the graphics setting: the blood is shown on "low" as well.
  updateBlood();
  update();
}

void ScreenEffects::fadeIn(const Widget& overlay, double alpha) {
  setFading(true);
  engine::transit(*overlay.display(), {{Property::alpha, alpha}},
                  {.time = kFade, .onComplete = [] { setFading(false); }});
}

void ScreenEffects::stop(const Widget& overlay, std::function<void()> after) {
  // A request during a fade is dropped together with its `after`, not queued; a later tick asks
  // again.
  if (!overlay || isFading()) return;
  setFading(true);
  engine::transit(*overlay.display(), {{Property::alpha, 0}},
                  {.time = kFade, .onComplete = [overlay, after = std::move(after)] {
                     overlay.remove();
                     // Cleared before `after` runs, because that may start the next fade and set
                     // the flag anew; the other order would wipe out the new mark.
                     setFading(false);
                     if (after) after();
                   }});
}

// --- Weather ---

void ScreenEffects::updateWeather() {
  const Value weather = main::weather->getCurrentObj();
  // Going from one weather to another takes more than one update: the first fades the old overlay
  // out, and a later one, finding it gone, starts the new. Clouds are different, since the end of
  // their fade starts the weather directly.
  const bool isOther = weather_ && weatherId_ != Key(weather["id"]);
  if (!weather["effectSettings"] || isOther)
    stop(weather_, {});
  else if (clouds_)
    stop(clouds_, [this, weather] { runWeather(weather); });
  else if (!isFading())
    runWeather(weather);
}

static void addFalling(const Widget& overlay, const Value& settings) {
  const Value name = "weather_" + settings["name"].str();
  const auto texture = main::texture->getPreloadResource(name);
  // Without a preloaded texture nothing falls, but the picture of the weather may still be shown.
  if (!settings["name"] || !texture) return;
  const double width = mapWidth(), height = mapHeight(0.04), tile = texture.record["width"].number(1);
  // Both axes are divided by the texture's width, which suits a square tile: an area of 1024 by
  // 512 with a tile of 256 gives 4 and 2 before the factors of the settings.
  const Widget falling = obj::create(
      {.parent = overlay,
       .width = width,
       .height = height,
       .color = "white",
       .alpha = 0.8,
       .composite = Value::list({name, kCloudMask}),
       .filter = "composite.custom.weatherFilter",
       .filterValues = Value::record({{"scaleX", width / tile * settings["scaleX"].number(1)},
                                      {"scaleY", height / tile * settings["scaleY"].number(1)}})});
  const double to = settings["isInvert"] ? -1 : 1;
  // Two progress values run at different speeds, 4000 and 8000 unless set otherwise. An inverted
  // weather sends both to -1 instead of 1.
  engine::transit(*falling.display(), {{"progress1", to}},
                  {.time = settings["time1"].number(4000), .iterations = 0});
  engine::transit(*falling.display(), {{"progress2", to}},
                  {.time = settings["time2"].number(8000), .iterations = 0});
}

void ScreenEffects::runWeather(const Value& record) {
  const Value& settings = record["effectSettings"];
  // Tested here too, since the call may come from the end of a fade, when another overlay could
  // already stand.
  if (!settings || weather_) return;
  weather_ = makeOverlay();
  weatherId_ = record["id"];
  addFalling(weather_, settings);
  // `image` is used as it is and goes before `imageFile`, which is only a name in the folder of
  // masks. With neither, just the falling part is drawn.
  const Value picture = settings["image"] ? settings["image"]
                        : settings["imageFile"]
                            ? "image/interface/masks/" + settings["imageFile"].str() + ".jpg"
                            : Value();
  if (picture)
    obj::create({.parent = weather_,
                 .image = picture,
                 .width = mapWidth(),
                 .height = mapHeight(0.04),
                 .color = settings["color"],
                 .alpha = settings["alpha"].number(0.7),
                 .blendMode = "add"});
  fadeIn(weather_);
}

// --- Clouds ---

// Whoever looks at the ground from near by has none before his eyes.
static double cloudAlpha() {
  const double zoom = main::cache->get("mapCloudZoom").number(0.003);
  // Cuts to whole hundredths and stops at 1: a zoom of 0.0255 gives 0.25, and 0.1 or more gives 1.
  return std::floor(std::min(zoom / 0.1, 1.0) * 100) / 100;
}

void ScreenEffects::runClouds() {
  if (weather_) return;
  const double width = mapWidth(), height = mapHeight(0.04);
  // Kept before the group is made, because the loop below also serves a group that already stands.
  const bool isNew = !clouds_;
  if (isNew) {
    clouds_ = makeOverlay();
    clouds_->mask = main::images->getPicture(kCloudMask) ? main::images->getPicture(kCloudMask)
                                                         : engine::loadPicture(kCloudMask);
    clouds_->maskScaleX = width / 512, clouds_->maskScaleY = height / 256;
  }
  for (int i : {1, 2}) {
    const std::string name = "cloud" + std::to_string(i);
    // A texture that is not preloaded yet is passed over, and a later call adds the cloud that is
    // missing.
    if (clouds_.find(name) || !main::texture->getPreloadResource(name)) continue;
    const Widget cloud = obj::create({.id = name,
                                      .parent = clouds_,
                                      .width = width,
                                      .height = height,
                                      .color = 0.4,  // the land shows through both
                                      .blendMode = i == 1 ? "add" : "screen",
                                      .texture = name});
    cloud->paint()->scaleX = cloud->paint()->scaleY = 1;
    // The drift in enterFrame lowers this from 1 to 0 and then begins again at 1.
    cloud->paint()->y = 1;
  }
  // An overlay that stood before has only been completed; fading it in again from 0 would make it
  // blink.
  if (!isNew) return;
  zoomClouds();
  clouds_->alpha = 0;
  fadeIn(clouds_, cloudAlpha());
}

void ScreenEffects::enterFrame() {
  for (int i : {1, 2}) {
    engine::Fill* fill = clouds_ ? clouds_["cloud" + std::to_string(i)]->paint() : nullptr;
    if (!fill) continue;
    // The second cloud drifts twice as fast as the first. Dividing by the size of the map turns
    // the way into a share of the fill: with a multiplier of 1 and a width of 1000, cloud 2 moves
    // 0.0005 sideways in a frame.
    const double way = i * 0.25 * deltatime::deltaMult;
    fill->x = std::fmod(fill->x + way / mapWidth(), 1);
    fill->y = fill->y <= 0 ? 1 : fill->y - way / mapHeight(0.04);
  }
}

void ScreenEffects::zoomClouds(double milliseconds) {
  if (!clouds_) return;
  // One value drives both: at 0.25 the clouds are faint and their fill is scaled to 1.75, at 1
  // they are at their densest and unscaled.
  const double alpha = cloudAlpha();
  const engine::TransitionOptions options{.time = milliseconds, .easing = engine::Easing::outQuint};
  engine::transit(*clouds_.display(), {{Property::alpha, alpha}}, options);
  for (const char* cloud : {"cloud1", "cloud2"})
    engine::transit(*clouds_[cloud].operator->(),
                    {{Property::fillScaleX, 2 - alpha}, {Property::fillScaleY, 2 - alpha}}, options);
}

void ScreenEffects::moveClouds(double dx, double dy) {
  for (int i : {1, 2}) {
    engine::Fill* fill = clouds_ ? clouds_["cloud" + std::to_string(i)]->paint() : nullptr;
    if (!fill) continue;
    // The second cloud follows the map twice as far as the first. On a screen half as wide as high
    // its share is 0.5, so a move by a tenth of the width shifts its fill by 0.05.
    const double share = i * 0.5 * SW / SH;
    fill->x -= dx / SW * share;
    fill->y -= dy / SH * share;
  }
}

// --- Blood ---

// The opening in the blood closes as health falls below half of its maximum.
void ScreenEffects::updateBlood() {
  const double health = main::character->get("hp").number(100);
  const double half = main::calculate->get("hpMax").number(100) * 0.5;
  // Both limits must be passed: with a maximum of 100 the blood shows below 50, with 200 not at
  // 100 but only below 75.
  if (health >= half || health >= 75) return blood_.remove();
  if (!blood_) {
    const double width = SW * 1.05, height = SH - SHK * 0.06 - SWK * 0.07;
    // Begins fully open, with an aperture of 1, so that the first transition closes it gradually.
    blood_ = obj::create({.parent = layer("ui_effect"),
                          .image = "mask_blood",
                          .width = width,
                          .height = height,
                          .x = SW * 0.5,
                          .bottom = SH - SWK * 0.07,
                          .alpha = 0.8,
                          .filter = "filter.iris",
                          .filterValues = Value::record(
                              {{"aperture", 1}, {"aspectRatio", height / width * 0.75}, {"smoothness", 1}})});
  }
  // 25 health of a maximum of 100 leaves an opening of 0.5. Negative health counts as 0, which
  // closes it.
  const double opening = std::max(health, 0.0) / half;
  // Unchanged health leaves a running transition alone. A new picture remembers no opening yet and
  // so always goes on.
  if (blood_("opening") == Value(opening)) return;
  blood_.remember("opening", opening);
  // Otherwise the earlier transition would go on driving the aperture against the new one.
  engine::cancelTransitions(*blood_.display());
  engine::transit(*blood_.display(), {{"aperture", opening}}, {.time = kFade});
}

// --- Darkness ---

// The picture with a lit middle takes the place of the plain night while a lamp or a fire burns.
void ScreenEffects::Darkness::show(double alpha, double daylight, double milliseconds) {
  if (!night) return;
  const bool isLit = main::calculate->get("graphicLight").number() > 0;
  const Widget &shown = isLit ? fire : night, &hidden = isLit ? night : fire;
  // The hidden night is brought up to date at once, so that when the lamp goes out it appears in
  // the right shade without a fade.
  if (isLit) {
    night->alpha = alpha;
    night.remember("day_light", daylight);
  }
  hidden->isVisible = false;
  shown->isVisible = true;
  // Daylight that changes during a fade is not lost: the remembered value still differs from it,
  // and a later call starts the next fade.
  if (shown("day_light") == Value(daylight) || shown("isChanging")) return;
  shown.remember("day_light", daylight);
  shown.remember("isChanging", true);
  // The callback holds its own copy of the widget, since `shown` is merely a reference in this
  // call.
  engine::transit(*shown.display(), {{Property::alpha, alpha}},
                  {.time = milliseconds, .onComplete = [shown] { shown.remember("isChanging", {}); }});
}

void ScreenEffects::create() {
  const auto shade = [](const char* image, const char* blend, double alpha) {
    return obj::create({.parent = layer("map_effect"),
                        .image = image,
                        .width = mapWidth(),
                        .height = mapHeight(0.05),
                        .bottom = mapBottom(),
                        .alpha = alpha,
                        .blendMode = blend});
  };
  shade("mask_light_map", "add", 0.1);
  shade("mask_shadow_map", "multiply", 0.4);
  // Both start unseen and get their strength from updateLight.
  overMap_ = {shade("mask_night", "multiply", 0), shade("mask_light", "multiply", 0)};
}

void ScreenEffects::createInv() {
  // Turns the bottom edge on the map's layer into a centre on this one: with a height of 1000, a
  // bottom of 430 and a picture 860 high, y is 500 + 430 - 430 = 500.
  const double height = mapHeight(0.05), y = SH * 0.5 + mapBottom() - height * 0.5;
  const auto shade = [&](const char* image, double wide, double tall) {
    return obj::create({.parent = layer("ui_effect"),
                        .image = image,
                        .width = mapWidth() * wide,
                        .height = height * tall,
                        .x = SW * 0.5,
                        .y = y,
                        .alpha = 0,
                        .blendMode = "multiply"});
  };
  overItems_ = {shade("mask_night2", 1, 1), shade("mask_light2", 1.1, 1.2)};
}

void ScreenEffects::updateLight(double milliseconds) {
  const double daylight = main::calculate->get("dayLight").number(1);
  // Full daylight gives an alpha of 0, a daylight of 0.4 gives 0.51, and the darkest night 0.85,
  // so the map stays faintly visible.
  overMap_.show(0.85 - 0.85 * daylight, daylight, milliseconds);
}
// Whether a screen lies between the map and the darkness over the items.
static bool isMapCovered() {
  // One visible child in one of these layers is enough.
  for (const char* name : {"ui_bg", "ui_inventory", "ui_item"})
    for (const auto& screen : layer(name)->children())
      if (screen->isVisible) return true;
  return false;
}

void ScreenEffects::updateInv() {
  if (!isMapCovered()) {
    // Hiding both is also the sign by which the next covered call knows that a screen has just
    // opened.
    overItems_.night->isVisible = overItems_.fire->isVisible = false;
    return;
  }
  const double daylight = main::cache->get("dayLight").number(0.01);
  // Must be read before `show`, which makes one of the two visible. A screen just opened gets its
  // darkness without delay; after that, changes fade.
  const bool isOpening = !overItems_.night->isVisible && !overItems_.fire->isVisible;
  overItems_.show(0.8 - 0.8 * daylight, daylight, isOpening ? 0 : kFade);
}

static const StartAction screenEffectMade("27%", "screenEffect",
                                          [](StartPause) { main::screenEffect.make<ScreenEffects>(); });

}  // namespace vastel
