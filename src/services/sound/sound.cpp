/*
 * Plays single sounds on request and keeps the ambient channels in step with the scene. Each tick
 * walks the channelList of the config: getSoundData finds the sound and volume that a channel
 * should have, and tickChannel starts it, fades it out or only adjusts the volume. When a sound
 * has no file, run plays a replacement. channelTable_ therefore remembers both the record that
 * plays and the one that was wanted, along with any volume reset still planned, and forget clears
 * all of it before a channel is used anew.
 */
#include "services/sound/sound.h"

#include "base/constants.h"
#include "base/content.h"
#include "base/helpers.h"
#include "base/start_action.h"
#include "base/text.h"
#include "engine/files.h"
#include "engine/log.h"
#include "services/sound/surroundings.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"

namespace vastel {

namespace {

constexpr int kBiomeChannel = 2, kWeatherChannel = 5;
constexpr double kFadeIn = 500, kFadeOut = 1000;
constexpr double kVolumeRest = 30;  // from the end of a fade until the channel gets its volume back

bool isSoundOn() { return main::setting->get("sound").number(1) != 0; }

// A pair of levels; a single number is the lowest one.
double lowest(const Value& levels, double fallback) {
  // Pairs count from 1, so {40, 80} gives 40, and so does a plain 40.
  return levels.isTable() ? levels[1].number() : levels.number(fallback);
}

Value biomeSound(const Value&) {
  return main::cache->get("area", "notSoundBg") ? Value() : main::cache->get("biome", "sound");
}

Value moveSound(const Value&) {
  const Value& biome = main::cache->get("biome");
  if (!biome || (!main::cache->get("go") && !main::cache->get("isLastStep"))) return {};
  const Value transport = surroundings.transport();
  return (transport ? main::sound->getMoveSoundObj(transport, biome)
                    : main::sound->getWalkSoundObj(biome))["id"];
}

Value weatherSound(const Value&) { return surroundings.weather()["sound"]; }

Value radiationSound(const Value& info) {
  // A pair of levels sounds only while radiation is rising: with {40, 80} a reading of 50 is heard
  // on the way up and silent on the way down. A single number ignores the direction.
  const bool isRising = !info["radiation"].isTable() || surroundings.radiationPerHour() > 0;
  return isRising && surroundings.radiation() >= lowest(info["radiation"], 100) ? info["soundId"] : Value();
}

Value neededSound(const Value& info) { return surroundings.check(info["need"]) ? info["soundId"] : Value(); }

// How each kind of ambient channel finds the id of its sound.
struct Kind {
  Key mark;
  Value (*find)(const Value& info);
};
// The order matters: getSoundData takes the first mark that the channel's info has and looks no
// further, even when that kind finds no sound.
const Kind kKinds[] = {{"isSoundBiome", biomeSound},
                       {"isSoundMove", moveSound},
                       {"isSoundWeather", weatherSound},
                       {"isSoundRadiation", radiationSound},
                       {"need", neededSound}};

// A pair of volumes is gone through from one level of radiation to the next.
double volumeOf(const Value& info) {
  const Value &volume = info["volume"], &levels = info["radiation"];
  if (!volume.isTable()) return volume.number(1);
  const double low = levels[1].number(), high = levels[2].number(100);
  // With levels {40, 80}, volumes {0.2, 1} and a radiation of 60 the share is 20 / 40 = 0.5 and
  // the volume 0.6. The limit holds the volume at the ends of its pair outside the levels. Both
  // levels must differ, as their distance is the divisor.
  const double share = math2::limit((surroundings.radiation() - low) / (high - low), 0, 1);
  return std::lerp(volume[1].number(), volume[2].number(), share);
}

const StartAction soundMade("1%", "sound", [](StartPause) { main::sound.make(); });
const StartAction soundFilled("33%", "sound.initAll", [](StartPause) { main::sound->initAll(); });

}  // namespace

Sounds::Sounds() : SoundFiles("sound") {}

Sounds::~Sounds() {
  for (auto& [channel, entry] : channelTable_) {
    entry.reset.cancel();
    if (entry.record) engine::stopSound(channel);
  }
}

void Sounds::initAll() {
  config.table = content("sounds/sound_config");
  initList(joinedContent("sounds/sound_list"));
  engine::setMaxVolume(kBiomeChannel, 0.9);
  engine::setMaxVolume(kWeatherChannel, 0.8);
}

// Where no recording of its own is shipped for iOS, the common one is played.
Value Sounds::init(Value record) {
  if (IOS && record["pathFile"]) {
    // "android/step.ogg" becomes "ios/step.mp3".
    std::string path = replaceAll(record["pathFile"].str(), "android", "ios");
    if (path.ends_with(".ogg")) path.replace(path.size() - 4, 4, ".mp3");
    record.set("pathFileIos", path);
    // The iOS path is taken only when it is shipped or the record has a serverFile; otherwise
    // pathFile stays as it was.
    if (record["serverFile"] || engine::fileExists(path, engine::Folder::resources))
      record.set("pathFile", path);
  }
  return Registry::init(record);
}

void Sounds::open(const Value& record) {
  fetch(record);
  // A file that is still on its way is not preloaded; the caller sees that through fileOf and
  // turns to a replacement.
  if (checkFileObj(Value::record({{"obj", record}}))) preload(record);
}

void Sounds::run(const Value& parameters) {
  const Value wanted = parameters["obj"] ? parameters["obj"] : get(parameters["id"]);
  if (!wanted && parameters["id"])
    engine::logOnce("ERROR: there is no sound \"" + parameters["id"].str() + "\"");
  if (!wanted || !isSoundOn()) return;
  open(wanted);
  const Value record = fileOf(wanted) ? wanted : getReplaceSoundObj(wanted);

  const int channel = parameters["channel"] ? parameters["channel"].whole() : engine::freeChannel();
  // Channel 0 means that none is free, and the sound is dropped.
  if (channel == 0) return;
  // Comes before the new volume is set, because a reset left from an earlier fade would overwrite
  // it. The channel is also emptied when no file turns up below.
  forget(channel);
  engine::stopSound(channel);
  const engine::Ref<engine::Sound> sound = fileOf(record);
  if (!sound) return;

  const double volume = parameters["volume"].number(1);
  double duration = parameters["duration"].number();
  // durationMax replaces duration and is cut to the length of the sound: 2000 stays 2000 for a
  // sound of 5000 but becomes 1500 for one of 1500.
  if (parameters["durationMax"]) duration = std::min(parameters["durationMax"].number(), sound->duration());
  channelTable_[channel] = {record, wanted, volume, {}};
  engine::setVolume(channel, volume);
  engine::playSound(sound, {.channel = channel,
                            .loops = parameters["loops"].whole(),
                            .fadeIn = parameters["fadein"].number(),
                            .duration = duration});
}

// Whatever was still planned for the channel's former sound never touches the next one.
void Sounds::forget(int channel) {
  const auto entry = channelTable_.find(channel);
  if (entry == channelTable_.end()) return;
  entry->second.reset.cancel();
  channelTable_.erase(entry);
}

void Sounds::stopChannel(const Value& parameters) {
  if (!parameters["channel"]) return;
  const int channel = parameters["channel"].whole();
  const double time = parameters["time"].number(), volume = parameters["volume"].number(1);
  forget(channel);
  if (time > 0) {
    engine::fadeOutSound(channel, time);
    // This new entry holds a timer but no record, so the channel already counts as silent and
    // tickChannel does not begin the fade again. A fade of 1000 gives the volume back at 1030,
    // when nobody can hear the jump.
    channelTable_[channel].reset =
        engine::after(time + kVolumeRest, [channel, volume] { engine::setVolume(channel, volume); });
  } else {
    engine::stopSound(channel);
    engine::setVolume(channel, volume);
  }
}

Value Sounds::getChannelSoundObj(int channel) const {
  const auto entry = channelTable_.find(channel);
  return entry == channelTable_.end() ? Value() : entry->second.record;
}

Value Sounds::getSoundData(const Value& info) const {
  for (const Kind& kind : kKinds) {
    if (!info[kind.mark]) continue;
    const Value id = kind.find(info);
    const Value& record = get(id);
    if (!id || !record) return {};
    return Value::record(
        {{"id", id}, {"obj", record}, {"volume", volumeOf(info)}, {"channel", info["channel"]}});
  }
  return {};
}

const Value& Sounds::getWalkSoundObj(const Value& biome) const {
  // A biome without a winter sound keeps its usual one in winter.
  const bool isSnow = main::cache->get("isWinter") && biome["soundWalkWinter"];
  return get(biome[isSnow ? "soundWalkWinter" : "soundWalk"]);
}

const Value& Sounds::getMoveSoundObj(const Value& item, const Value& place) const {
  const bool isAfloat = item["soundWater"] && place["tagTable"]["water"] && !main::cache->get("isWinter");
  return get(item[isAfloat ? "soundWater" : "soundMove"]);
}

Value Sounds::getReplaceSoundObj(const Value& record) {
  Value last;
  // Follows the chain of replacements to the first one whose file opens, and ends if it leads back
  // to the start. When none opens, the last one tried is returned, so the caller has to check its
  // file.
  for (Value next = get(record["replacementObjId"]); next && next != record;
       next = get(next["replacementObjId"])) {
    last = next;
    open(last);
    if (fileOf(last)) break;
  }
  return last;
}

bool Sounds::checkReplaceSoundObj(const Value& record, const Value& other) const {
  if (!other) return false;
  const Value& replacement = get(record["replacementObjId"]);
  // Looks two steps down: with A replaced by B and B by C, both B and C may stand in for A.
  return replacement == other || (replacement && get(replacement["replacementObjId"]) == other);
}

void Sounds::tick() {
  // With sound off or the game paused nothing is wanted, so every ambient channel fades out by the
  // usual path.
  const bool isHeard = isSoundOn() && !surroundings.isPaused();
  for (const Value& info : config.get("channelList").items()) tickChannel(info, isHeard);
}

// A change of sound cuts the old one; only falling silent fades.
void Sounds::tickChannel(const Value& info, bool isHeard) {
  const int channel = info["channel"].whole();
  const Value wanted = isHeard ? getSoundData(info) : Value(), current = getChannelSoundObj(channel);
  if (!wanted) {
    // Asked only while a record is left, so the fade starts once and not with each tick.
    if (current) stopChannel(Value::record({{"channel", channel}, {"time", kFadeOut}}));
    return;
  }
  const Value& record = wanted["obj"];
  const double volume = wanted["volume"].number();
  if (record != current && !isStandIn(channel, record)) {
    run(Value::record(
        {{"obj", record}, {"channel", channel}, {"loops", -1}, {"fadein", kFadeIn}, {"volume", volume}}));
  } else if (Channel& entry = channelTable_[channel]; entry.volume != volume) {
    // Remembered so that the engine is called only when the volume changes, as it does while
    // radiation moves between two levels.
    entry.volume = volume;
    engine::setVolume(channel, volume);
  }
}

// A replacement goes on when the file that it stands in for arrives, and when the next sound that it may
// stand in for is missing as well.
bool Sounds::isStandIn(int channel, const Value& record) {
  Channel& entry = channelTable_[channel];
  if (!checkReplaceSoundObj(record, entry.record)) return false;
  // Already accepted for this sound, so a file that has arrived since does not cut the replacement
  // off.
  if (entry.wanted == record) return true;
  fetch(record);
  if (checkFileObj(Value::record({{"obj", record}}))) return false;
  // If B plays for A and C, which B may also replace, is wanted next without its file, B plays on
  // and is noted as standing in for C.
  entry.wanted = record;
  return true;
}

}  // namespace vastel
