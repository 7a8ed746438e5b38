#pragma once

#include "services/sound/sound_files.h"

namespace vastel {

// Which music fits: lists of tracks with a category, a priority and what they need of the open screens, the
// enemy and the place.
class Playlists final : public Registry {
 public:
  Playlists();
  void initAll();

  // {obj, category, enemy, area, isHaveFile}: whether the playlist passes.
  bool checkObjList(const Value& filter) const override;
  // The best playlist now, or nothing.
  Value getNextObj() const;
  const Value& getCurrentObj() const { return currentObj; }
  // The track to play after the last one, which comes again only when no other has its file.
  Value getNextMusicObj(const Value& playlist, const Value& last = {}) const;

  Value currentObj;  // of the track that plays, or the one that a fade leads to
};

// The music: one track after another on a channel of its own, chosen anew by the playlists about once a
// second. Another scene fades the old track out before its own begins.
class Music final : public SoundFiles {
 public:
  Music();
  ~Music() override;

  // Registers the tracks and playlists and sets the channels of music and ambience aside.
  void initAll();
  Value init(Value record) override;
  bool checkObjList(const Value& filter) const override;
  // Asks for every track that is still to be fetched.
  void verifyAll();

  const Value& getCurrentObj() const { return currentObj_; }
  // {obj | id, playlistObj}: plays a track. One that cannot be opened counts as ended.
  void run(const Value& parameters);
  // Silence at once; the track is forgotten.
  void stopAll();
  // {time, playlistObj}: fades the track out; the next follows with the tick after.
  void fadeOut(const Value& parameters);

  Playlists playlist;

 protected:
  bool isStream(const Value&) const override { return true; }
  void tick10() override;

 private:
  void setCurrent(const Value& track);

  Value currentObj_;
  bool isComplete_ = false;  // the track has ended, or a fade has
  engine::Timer fadeEnd_;    // runs while a fade is under way
};

namespace main {
inline Slot<Music> music;
}

}  // namespace vastel
