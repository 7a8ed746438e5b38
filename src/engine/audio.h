#pragma once

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/files.h"
#include "engine/ref.h"

// Sounds on numbered channels. Beginnings, fades and endings run on the program's clock, so they are the same
// with a sound device, without one and in a test; the device only makes them heard.
namespace engine {

constexpr int kChannels = 32;

// A sound file (Ogg Vorbis, MP3, WAV or FLAC), kept in memory or (for long music) only while it plays.
class Sound final : public Shared {
 public:
  const std::string& file() const { return file_; }
  double duration() const { return duration_; }  // milliseconds

 private:
  friend Ref<Sound> loadSound(std::string_view, Folder, bool);
  friend class Voice;
  std::shared_ptr<const std::string> bytes();

  std::string file_;
  Folder folder_ = Folder::resources;
  double duration_ = 0;
  bool isStream_ = false;
  std::shared_ptr<const std::string> bytes_;  // of the file as it is, read when it is heard first
};
// None when the file is missing or cannot be decoded.
Ref<Sound> loadSound(std::string_view file, Folder folder = Folder::resources, bool isStream = false);

struct PlayOptions {
  int channel = 0;                                    // 0 takes a free one that is not reserved
  int loops = 0;                                      // further runs after the first; -1 without end
  double fadeIn = 0;                                  // milliseconds
  double duration = 0;                                // cut after that time; 0 plays to the end
  std::function<void(bool isNaturalEnd)> onComplete;  // once, also when stopped (false) or taken over (false)
};
// Starts a sound and answers its channel; 0 when none was free. What played on a named channel ends, with its
// fade. The channel's volume stays as it was set.
int playSound(const Ref<Sound>& sound, PlayOptions options = {});
void stopSound(int channel);
void fadeOutSound(int channel, double milliseconds);
void rewindSound(int channel);  // plays on from its beginning
bool isSoundPlaying(int channel);

// The first n channels are given out only by number.
void reserveChannels(int count);
int freeChannel();  // outside the reserved ones; 0 when all are busy
void setVolume(int channel, double volume);
double volume(int channel);
// The volume is never heard above this.
void setMaxVolume(int channel, double volume);

// Opens the sound device; false, with one line in the log, when there is none: all goes on silently.
bool openAudio();
void closeAudio();
// Forgets all that plays, without calls, and all volumes and reservations; for tests.
void resetAudio();

// What sounds now, for tests and the pilot.
struct Sounding {
  int channel;
  std::string file;
  double since, volume;  // in milliseconds, and as it is heard now
  bool isLoop;
};
std::vector<Sounding> soundingNow();

}  // namespace engine
