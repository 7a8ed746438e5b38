/*
 * Plays music on a single channel, led by playlists that are matched against the scene. Each
 * tick10 asks the playlists for the best list and either starts a track through run or begins a
 * fade towards another list. The end of a track or fade only sets isComplete_, and a later tick
 * picks what follows. verifyAll goes through the tracks that initAll registered, so it has to come
 * later.
 */
#include "services/sound/music.h"

#include "base/content.h"
#include "base/presentation.h"
#include "base/random.h"
#include "base/start_action.h"
#include "services/sound/surroundings.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"

namespace vastel {

namespace {

constexpr int kChannel = 1;
constexpr int kReservedChannels = 8;
constexpr double kMaxVolume = 0.9;
constexpr double kFadeTime = 3000;
constexpr double kFadeRest = 30;  // from the end of a fade until the channel counts as silent
constexpr std::string_view kCategories[] = {"battle", "season", "common", "default"};

// A setting without a number counts as 1, so music is on until it is set to 0.
bool isOn() { return main::setting->get("music").number(1) != 0; }

// What a playlist's need finds at its key path.
Value findNeeded(const Value& need, const Value& filter) {
  // Elements count from 1: a need holds its source, a path and the value wanted there. For "ui"
  // the path is a name and "isOpen"; otherwise the source is a field of the filter, such as
  // "enemy", and the path is one key or a table of keys.
  const Value& path = need[2];
  if (need[1].text() == "ui") return path[2] == Value("isOpen") && main::interface->isOpen(path[1]);
  const Value& source = filter[need[1]];
  return path.isTable() ? source.get(path.path()) : source[path];
}

// All needs must be met, or any one of those marked isOr.
bool checkNeeds(const std::vector<Value>& needs, const Value& filter) {
  // A need marked isOr closes a group, and one group with all its needs met is enough. With A, B
  // (isOr) and C the list passes on A and B together, or on C alone. An empty list passes.
  bool isFailing = false;
  for (size_t i = 0; i < needs.size(); ++i) {
    if (findNeeded(needs[i], filter) != needs[i][3]) isFailing = true;
    if (!needs[i]["isOr"]) continue;
    if (!isFailing) return true;
    // The failure is forgotten only when another group follows; otherwise a list whose last need
    // is marked and unmet would pass.
    if (i + 1 < needs.size()) isFailing = false;
  }
  return !isFailing;
}

const StartAction musicMade("1%", "music", [](StartPause) { main::music.make(); });
const StartAction musicFilled("33%", "music.initAll", [](StartPause) { main::music->initAll(); });
const StartAction verified("92%", "music.verifyAll", [](StartPause) { main::music->verifyAll(); });

}  // namespace

Playlists::Playlists() : Registry("playlist") {
  defaults = Value::record({{"isMusicRandom", true}, {"priority", 1}});
}

void Playlists::initAll() { initList(joinedContent("sounds/music_playlist_list")); }

bool Playlists::checkObjList(const Value& filter) const {
  const Value& record = filter["obj"];
  if (!Registry::checkObjList(filter)) return false;
  if (filter["category"] && record["category"] != filter["category"]) return false;
  if (record["category"].text() == "battle" && !filter["enemy"]) return false;
  if (!checkNeeds(record["need"].items(), filter)) return false;
  // Asked without a last track, getNextMusicObj returns nothing when no track of the list has its
  // file.
  return !filter["isHaveFile"] || getNextMusicObj(record);
}

Value Playlists::getNextObj() const {
  const Value filter = Value::record({{"enemy", surroundings.enemy()},
                                      {"area", main::cache->get("area")},
                                      {"isHaveFile", true},
                                      {"sortId", "priority"},
                                      {"isDesc", true}});
  // The order of the categories outranks priority, which sorts only within one of them: a fitting
  // battle list beats a season list of higher priority.
  for (const std::string_view category : kCategories) {
    Value(filter).set("category", category);
    const std::vector<Value> fitting = getObjList(filter);
    if (!fitting.empty()) return fitting.front();
  }
  return {};
}

Value Playlists::getNextMusicObj(const Value& playlist, const Value& last) const {
  std::vector<Value> ids = playlist["musicList"].items();
  // Only the local vector is shuffled, so the playlist keeps its own order.
  if (playlist["isMusicRandom"]) chance::looks.shuffle(ids);
  for (const Value& id : ids) {
    const Value& track = main::music->get(id);
    if (track && track != last && main::music->checkFileObj(Value::record({{"obj", track}}))) return track;
  }
  return last;
}

Music::Music() : SoundFiles("music") {}

Music::~Music() {
  // The timer's callback uses this object, so it must not outlive it.
  fadeEnd_.cancel();
  if (currentObj_) engine::stopSound(kChannel);
}

void Music::initAll() {
  initList(joinedContent("sounds/music_list"));
  engine::reserveChannels(kReservedChannels);
  engine::setMaxVolume(kChannel, kMaxVolume);
  playlist.initAll();
}

Value Music::init(Value record) {
  if (!record["pathFile"]) record.set("pathFile", Value(record["serverFile"]));
  return Registry::init(record);
}

bool Music::checkObjList(const Value& filter) const {
  const Value& track = filter["obj"];
  // For verifyAll: only tracks with a serverFile and no fileObj yet pass.
  if (filter["isNeedLoadFile"] && (!track["serverFile"] || track["fileObj"])) return false;
  return Registry::checkObjList(filter);
}

void Music::verifyAll() {
  for (const Value& track : getObjList(Value::record({{"isNeedLoadFile", true}}))) fetch(track);
}

void Music::run(const Value& parameters) {
  const Value track = parameters["obj"] ? parameters["obj"] : get(parameters["id"]);
  if (!track || !isOn()) return;
  preload(track);
  // The end of a fade still under way would stop the new track and mark it as ended.
  fadeEnd_.cancel();
  if (parameters["playlistObj"]) playlist.currentObj = parameters["playlistObj"];
  setCurrent(track);
  const engine::Ref<engine::Sound> sound = fileOf(track);
  // Without a sound the track counts as ended at once, so the next tick tries another one instead
  // of waiting for an onComplete that never comes.
  isComplete_ = !sound;
  engine::stopSound(kChannel);
  if (!sound) return;
  engine::setVolume(kChannel, track["volume"].number(1));
  engine::playSound(sound, {.channel = kChannel, .onComplete = [this](bool isNaturalEnd) {
                              // A stop from run or stopAll is no natural end and must not mark the
                              // track that follows as complete.
                              if (isNaturalEnd) isComplete_ = true;
                            }});
}

void Music::stopAll() {
  // Kept before setCurrent clears currentObj_, since its fileObj is dropped below.
  const Value track = currentObj_;
  fadeEnd_.cancel();
  isComplete_ = false;
  playlist.currentObj = {};
  setCurrent({});
  if (!engine::isSoundPlaying(kChannel)) return;
  engine::stopSound(kChannel);
  if (track) Value(track).set("fileObj", {});
}

void Music::fadeOut(const Value& parameters) {
  const double time = parameters["time"].number();
  // The target list becomes current at once, though the old track is still heard. The tick after
  // the fade then takes its track from whichever list is best by that time.
  if (parameters["playlistObj"]) playlist.currentObj = parameters["playlistObj"];
  engine::fadeOutSound(kChannel, time);
  fadeEnd_.cancel();
  // The stop waits a little past the fade: with a time of 3000 it comes at 3030.
  fadeEnd_ = engine::after(time + kFadeRest, [this] {
    engine::stopSound(kChannel);
    isComplete_ = true;
  });
}

// Follows the scene: what ended is followed by a track of the best playlist, and another playlist fades in.
void Music::tick10() {
  const Value next = playlist.getNextObj();
  if (!isOn() || !next) return stopAll();
  const bool isOther = next != playlist.currentObj;
  // An ended track is followed at once, even from another list; a fade is needed only while
  // something still plays.
  if (isComplete_ || !currentObj_) {
    const Value track = playlist.getNextMusicObj(next, currentObj_);
    if (track) run(Value::record({{"obj", track}, {"playlistObj", next}}));
  } else if (isOther && !fadeEnd_.isActive()) {
    fadeOut(Value::record({{"time", kFadeTime}, {"playlistObj", next}}));
  }
}

// The developers' overlay shows what plays.
void Music::setCurrent(const Value& track) {
  currentObj_ = track;
  main::setting->running.set("musicId", Value(track["id"]));
}

}  // namespace vastel
