/*
 * Opens the catalogue's sound files and decides when a broken remote one may be asked for again.
 * preload() notes the failure and the wait under the file's path, and fetch() asks for nothing
 * until that wait is over.
 */
#include "services/sound/sound_files.h"

#include "engine/files.h"
#include "engine/time.h"

namespace vastel {

void SoundFiles::preload(Value record) {
  if (fileOf(record) || !record["pathFile"]) return;
  const std::string file = record["pathFile"].str();
  const bool isRemote = static_cast<bool>(record["serverFile"]);
  const engine::Folder folder = isRemote ? engine::Folder::caches : engine::Folder::resources;
  if (const auto sound = engine::loadSound(file, folder, isStream(record))) {
    record.set("fileObj", Value::object(sound));
    broken_.erase(file);
  } else if (isRemote && engine::removeFile(file, folder)) {
    // The wait doubles before its first use: 60 s after the first broken file, then 120 s and 240
    // s, until one opens.
    Broken& broken = broken_[file];
    broken.wait *= 2;
    broken.until = engine::now() + broken.wait;
  }
}

bool SoundFiles::checkFileObj(const Value& filter) const {
  const Value& record = filter["obj"];
  return !record["serverFile"] || record["fileObj"] || isFetched(record);
}

void SoundFiles::fetch(const Value& record) {
  const auto broken = broken_.find(record["pathFile"].str());
  if (broken == broken_.end() || engine::now() >= broken->second.until) addLoadFile(record);
}

}  // namespace vastel
