#pragma once

#include "services/sound/sound_files.h"

namespace vastel {

// All that sounds besides the music: effects that any room plays by id, and five ambient channels that follow
// the survivor: biome, steps or engine, fire, weather and radiation.
class Sounds final : public SoundFiles {
 public:
  Sounds();
  ~Sounds() override;

  void initAll();
  Value init(Value record) override;

  // {id | obj, volume, channel, loops, fadein, duration, durationMax}: plays a sound, on the first free
  // channel when none is given. A missing file is asked for, and its replacement plays meanwhile.
  void run(const Value& parameters);
  // {channel, time, volume}: silences a channel, fading when a time is given; it gets the volume back
  // afterwards.
  void stopChannel(const Value& parameters);
  // The sound last started on a channel and not stopped since, or nothing.
  Value getChannelSoundObj(int channel) const;

  // {id, obj, volume, channel} of what an ambient channel should play now, or nothing.
  Value getSoundData(const Value& info) const;
  // The steps on a biome's ground; a vehicle's engine, or its sound on water when the place is one.
  const Value& getWalkSoundObj(const Value& biome) const;
  const Value& getMoveSoundObj(const Value& item, const Value& place = {}) const;

  // What plays while the record's own file is missing, opened if it can be; or nothing.
  Value getReplaceSoundObj(const Value& record);
  // Whether the other is the record's replacement or that one's.
  bool checkReplaceSoundObj(const Value& record, const Value& other) const;

  Registry config{"sound_config"};

 protected:
  bool isStream(const Value& record) const override { return static_cast<bool>(record["isLongTime"]); }
  void tick() override;

 private:
  void tickChannel(const Value& info, bool isHeard);
  bool isStandIn(int channel, const Value& record);
  void open(const Value& record);
  void forget(int channel);

  struct Channel {
    Value record;  // what plays
    Value wanted;  // what it may stand in for
    double volume = 1;
    engine::Timer reset;  // gives a faded channel its volume back
  };
  std::map<int, Channel> channelTable_;
};

namespace main {
inline Slot<Sounds> sound;
}

}  // namespace vastel
