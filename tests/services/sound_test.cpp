/*
 * Drives the music and ambience players on a simulated clock and checks which file sounds on which
 * channel, and how loud. The fixture points the engine at a temporary folder with the project's
 * real lists and silent recordings, then makes the interface, setting, cache, music and sound
 * objects. A test changes the scene through open screens, the cache or the callbacks in
 * surroundings, lets time go by with pass(), and reads the result with heard() and loudness(). The
 * last tests leave the clock alone and compare ids in the content and sources with the lists.
 */
#include "services/sound/sound.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>
#include <regex>
#include <set>

#include "base/constants.h"
#include "base/content.h"
#include "base/presentation.h"
#include "errors.h"
#include "folders.h"
#include "own_folders.h"
#include "services/sound/music.h"
#include "services/sound/surroundings.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"

namespace vastel {
namespace {

namespace fs = std::filesystem;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

// Length in milliseconds of one step of pass(). Waits in the tests are often multiples of it, such
// as 920 for ten steps and 1472 for sixteen.
constexpr double kTick = 92;

// Screens of which only matters whether they are open.
class Screens final : public Interface {
  // Tracks nothing but isOpen, so any screen name can be opened without its real graphic.
  struct Plain final : Graphic {
    void open(const Value&) override { isOpen = true; }
    void close(const Value&) override { isOpen = false; }
    void update(const Value&) override {}
  };
  engine::Ref<Graphic> create(Key) override { return engine::make<Plain>(); }
};

// The real lists over sound files that hold only silence.
class SoundTest : public testing::Test {
 protected:
  // Folders come first, because setting, cache, music and sound are made on top of them. The music
  // and sound lists must be initialised before the loops below can ask them for file paths.
  SoundTest() {
    engine::resetTime();
    engine::resetAudio();
    fs::create_directories(root_ / "resources");
    fs::create_directory_symlink(fs::path(projectFolder()) / "content", root_ / "resources/content");
    engine::setFolder(engine::Folder::resources, root_ / "resources");
    main::interface.make<Screens>();
    main::setting.make().prepare();
    main::cache.make();
    main::music.make().initAll();
    main::sound.make().initAll();
    // Sounds with a serverFile get no recording here, so they count as not yet downloaded until a
    // test calls fetchSound(). The same holds for every music track but the two named below.
    for (const auto& [id, record] : main::sound->table)
      if (!record["serverFile"]) putSound(root_ / "resources" / record["pathFile"].str(), 5);
    for (const char* id : {"fate", "battle"})
      putSound(root_ / "resources" / main::music->get(id)["pathFile"].str(), 60);
  }
  // The callbacks in surroundings refer to local variables of the test that set them. They are
  // dropped here, together with the other globals, so that the next test neither calls into a
  // finished one nor inherits its platform.
  ~SoundTest() override {
    SlotBase::clearAll();
    surroundings = {};
    remoteResources.clear();
    IOS = false;
  }

  // Writes a WAV file whatever the extension of the path says: PCM, one channel, 8 bits, 1000
  // samples a second, so one second takes 1000 bytes. Five seconds give size 5000 and chunk 5036,
  // the 36 being the header bytes that follow the chunk field. Samples are 0x80, the middle of the
  // unsigned 8-bit range and therefore silence.
  static void putSound(const fs::path& path, uint32_t seconds) {
    constexpr uint32_t kRate = 1000;
    const uint32_t size = seconds * kRate, chunk = size + 36, format = 16, bytes = kRate;
    const uint16_t facts[] = {1, 1}, depth[] = {1, 8};
    // Copies the bytes as they lie in memory. WAV numbers are little-endian, so the header comes
    // out right only on a little-endian machine.
    const auto raw = [](const auto& value) {
      return std::string(reinterpret_cast<const char*>(&value), sizeof value);
    };
    fs::create_directories(path.parent_path());
    std::ofstream(path, std::ios::binary) << "RIFF" + raw(chunk) + "WAVEfmt " + raw(format) + raw(facts) +
                                                 raw(kRate) + raw(bytes) + raw(depth) + "data" + raw(size) +
                                                 std::string(size, '\x80');
  }
  // As if the resource server had sent it.
  void fetchMusic(std::initializer_list<const char*> ids) {
    for (const char* id : ids)
      putSound(engine::pathOf(main::music->get(id)["pathFile"].str(), engine::Folder::caches), 60);
  }
  // Writes to the caches folder under the record's own pathFile, whereas the constructor fills the
  // resources folder.
  void fetchSound(const char* id) {
    putSound(engine::pathOf(main::sound->get(id)["pathFile"].str(), engine::Folder::caches), 5);
  }

  // Both players get their tick after every step, as they would from a timer. The last step is
  // shortened so that the total is exact: pass(1000) makes ten steps of 92 and one of 80, which is
  // eleven ticks.
  static void pass(double milliseconds) {
    for (double time = 0; time < milliseconds; time += kTick) {
      engine::advance(std::min(kTick, milliseconds - time));
      main::music->timerTick();
      main::sound->timerTick();
    }
  }
  // Gives the file name without folder and extension, which may differ from the id: battle_humans
  // is heard as "humans". A silent channel gives an empty string.
  static std::string heard(int channel) {
    for (const engine::Sounding& sounding : engine::soundingNow())
      if (sounding.channel == channel) return fs::path(sounding.file).stem();
    return "";
  }
  // A result of 0 means either that nothing sounds on the channel or that it sounds at volume 0,
  // so tests that care also ask heard().
  static double loudness(int channel) {
    for (const engine::Sounding& sounding : engine::soundingNow())
      if (sounding.channel == channel) return sounding.volume;
    return 0;
  }
  static Value enemy(std::initializer_list<const char*> tags) {
    Value table = Value::table();
    for (const char* tag : tags) table.set(Key(tag), true);
    return Value::record({{"tagTable", table}});
  }
  // Writes straight into the table and bypasses Setting::edit(), so the players have to notice the
  // new value by themselves at a tick.
  static void setMusic(int isOn) { main::setting->table.set("music", isOn); }
  static void setSound(int isOn) { main::setting->table.set("sound", isOn); }

  // Must stay above root_, because members are initialised in the order of their declaration and
  // root_ is taken from it.
  OwnFolders folders_;
  const fs::path root_ = folders_.root();
};

TEST_F(SoundTest, MusicFollowsTheScene) {
  fetchMusic({"casino", "shop", "npc_base", "halloween", "battle_humans", "battle_xmas", "battle_animals"});
  struct Scene {
    const char* track;
    std::vector<const char*> screens;
    Value enemy, area;
  };
  const Value base = Value::record({{"isBaseNpc", true}});
  // The rows also fix what wins when several reasons for a track hold at once. An enemy beats
  // screens and base, the shop beats the base, and the Halloween perk beats the shop. A snowman
  // that is also an animal gets battle_xmas although battle_animals has been fetched, and
  // mutant_tag ends at the general "battle".
  const Scene scenes[] = {
      {"fate", {}, {}, {}},
      {"casino", {"npc_wheel_of_fortune"}, {}, {}},
      {"npc_base", {}, {}, base},
      {"shop", {"shop"}, {}, base},
      {"halloween", {"shop", "halloween_perk"}, {}, {}},
      {"humans", {}, enemy({"human_tag"}), {}},
      {"battle_xmas", {}, enemy({"snowman", "animal_tag"}), {}},
      {"battle", {"shop", "npc_wheel_of_fortune"}, enemy({"mutant_tag"}), base},
  };
  for (const Scene& scene : scenes) {
    for (const char* screen : scene.screens) main::interface->open(screen);
    surroundings.enemy = [&] { return scene.enemy; };
    main::cache->table.set("area", scene.area);
    // Room for the old track's fade of 3000 ms and for three stretches of 920 ms in which the
    // change is noticed and the next track begins, 5760 ms in all.
    pass(3000 + 3 * 920);
    EXPECT_EQ(heard(1), scene.track);
    // Screens left open would take part in the choice for the next row.
    for (const char* screen : scene.screens) main::interface->close(screen);
  }
}

TEST_F(SoundTest, ANewSceneFadesTheMusicOnce) {
  fetchMusic({"casino", "shop"});
  pass(920);
  EXPECT_EQ(heard(1), "fate");
  EXPECT_DOUBLE_EQ(loudness(1), 0.9);
  main::interface->open("npc_wheel_of_fortune");
  // The first 920 ms let the player notice the screen, the other 1472 belong to the fade. The
  // expected loudness is 0.9 * (1 - 1472 / 3000), about 0.458. One tick of the fade is worth about
  // 0.028, so the tolerance of 0.03 allows for being one tick off.
  pass(920 + 1472);
  EXPECT_EQ(heard(1), "fate");
  EXPECT_NEAR(loudness(1), 0.9 * (1 - 1472 / 3000.0), 0.03);
  main::interface->close("npc_wheel_of_fortune");
  main::interface->open("shop");
  // Together 2944 ms of the 3000 are over, so the old track must still be there. Had the change to
  // the shop begun the fade afresh, the silence checked after three more ticks (3220 ms) would not
  // have come yet.
  pass(1472);
  EXPECT_EQ(heard(1), "fate") << "the fade goes on as it was";
  pass(3 * kTick);
  EXPECT_EQ(heard(1), "");
  pass(920);
  EXPECT_EQ(heard(1), "shop");
  main::interface->close("shop");
  main::interface->open("npc_wheel_of_fortune");
  pass(3000 + 2 * 920);
  EXPECT_EQ(heard(1), "casino");
  // The new track has its own full volume, untouched by the fade that ended the one before.
  EXPECT_DOUBLE_EQ(loudness(1), 0.1);
}

TEST_F(SoundTest, NoTrackComesTwiceInARowUnlessItIsTheOnlyOne) {
  std::vector<std::string> tracks;
  const auto hear = [&](int count) {
    tracks.clear();
    for (int i = 0; i < count; ++i) {
      // The music files last 60 seconds, so after 61 the track of the previous sample is over and
      // each sample hears a later one.
      pass(i ? 61 * 1000 : 1000);
      tracks.push_back(heard(1));
    }
  };
  hear(3);
  EXPECT_THAT(tracks, ElementsAre("fate", "fate", "fate"));
  fetchMusic({"travel", "camp"});
  hear(12);
  // adjacent_find returns the end when no two neighbours are equal, which is the wanted outcome.
  EXPECT_EQ(std::adjacent_find(tracks.begin(), tracks.end()), tracks.end()) << testing::PrintToString(tracks);
}

TEST_F(SoundTest, ATrackThatCannotBeReadIsSkipped) {
  // The file exists, so the shop's track is chosen and only fails when it is opened. One round
  // passes in silence, then "fate" takes its place although the shop is still open, and the
  // unreadable file is gone from the caches.
  engine::writeFile("music/shop.mp3", "not a sound", engine::Folder::caches);
  main::interface->open("shop");
  pass(920);
  EXPECT_EQ(heard(1), "");
  pass(920);
  EXPECT_EQ(heard(1), "fate");
  EXPECT_FALSE(engine::fileExists("music/shop.mp3", engine::Folder::caches));
}

TEST_F(SoundTest, TheMusicSettingCountsAtOnceAndAnOldFadeNeverCutsTheNextTrack) {
  setMusic(0);
  pass(2000);
  EXPECT_EQ(heard(1), "");
  EXPECT_FALSE(main::music->get("fate", "fileObj")) << "nothing is opened in vain";
  setMusic(1);
  pass(920);
  EXPECT_EQ(main::setting->running["musicId"].text(), "fate");
  main::music->fadeOut(Value::record({{"time", 3000}}));
  // The fade has 2000 ms to go when the music is switched off. Silence within the next 920 ms
  // therefore comes from the setting and not from the end of the fade.
  pass(1000);
  setMusic(0);
  pass(920);
  EXPECT_EQ(heard(1), "");
  EXPECT_FALSE(main::music->getCurrentObj());
  setMusic(1);
  pass(3000);
  EXPECT_EQ(heard(1), "fate");
  // since is the playing time of the track. The old fade would have ended 1080 ms into the last
  // wait of 3000, and a track with more than 1500 ms behind it must have begun in the first half
  // of that wait.
  EXPECT_GT(engine::soundingNow().front().since, 1500);
}

TEST_F(SoundTest, MissingMusicIsFetchedOnce) {
  // The path on the server differs from the cached one: music/battle/humans.mp3 arrives as
  // music/humans.mp3.
  putSound(root_ / "remote/music/battle/humans.mp3", 1);
  remoteResources = "file://" + (root_ / "remote/").string();
  main::music->verifyAll();
  pass(1000);
  EXPECT_TRUE(engine::fileExists("music/humans.mp3", engine::Folder::caches));
  surroundings.enemy = [] { return enemy({"human_tag"}); };
  pass(5000);
  EXPECT_EQ(heard(1), "humans");
}

TEST_F(SoundTest, AmbienceFollowsTheSurvivor) {
  Value biome =
      Value::record({{"sound", "city"}, {"soundWalk", "walk_road"}, {"soundWalkWinter", "walk_snow"}});
  biome.set("tagTable", Value::record({{"water", true}}));
  const Value boat = Value::record({{"soundMove", "move_cart"}, {"soundWater", "move_boat"}});
  for (const char* id : {"fireplace", "rain", "radiation"}) fetchSound(id);
  Value transport, weather, area;
  double level = 0, rate = 0;
  bool isFire = false;
  surroundings.transport = [&] { return transport; };
  surroundings.weather = [&] { return weather; };
  surroundings.radiation = [&] { return level; };
  surroundings.radiationPerHour = [&] { return rate; };
  // Answers yes only to a condition whose first entry asks for "fireplace", and only while isFire
  // is set, so no other check can switch on the fire.
  surroundings.check = [&](const Value& need) { return isFire && need[1][1].text() == "fireplace"; };
  Value& cache = main::cache->table;

  struct Step {
    const char* what;
    std::function<void()> change;
    std::vector<std::string> heard;  // on the channels 2 to 6
  };
  // Each step builds on the state the earlier ones left, so their order matters. Channel 2 carries
  // the biome, 3 movement, 4 the fire, 5 the weather and 6 radiation. A boat's sounds replace
  // those of walking, and winter turns its soundWater into soundMove even where the biome has
  // water. Radiation needs both a level of at least 75 and a rate above zero: 75 with rate 0 is
  // silent, so is 74.9 with rate 1, while 75 with 0.01 is heard.
  const Step steps[] = {
      {"nowhere", [] {}, {"", "", "", "", ""}},
      {"in town", [&] { cache.set("biome", biome); }, {"city", "", "", "", ""}},
      {"in a quiet place",
       [&] {
         // The biome stays set, so the flag of the area alone silences channel 2.
         cache.set("area", Value::record({{"notSoundBg", true}}));
       },
       {"", "", "", "", ""}},
      {"under way", [&] { cache.set("area", {}).set("go", true); }, {"city", "walk_road", "", "", ""}},
      {"in winter", [&] { cache.set("isWinter", true); }, {"city", "walk_snow", "", "", ""}},
      {"in a boat on ice", [&] { transport = boat; }, {"city", "move_cart", "", "", ""}},
      {"in a boat", [&] { cache.set("isWinter", {}); }, {"city", "move_boat", "", "", ""}},
      {"at the last step",
       [&] { cache.set("go", {}).set("isLastStep", true); },
       {"city", "move_boat", "", "", ""}},
      {"by a fire in the rain",
       [&] {
         cache.set("isLastStep", {}), isFire = true, weather = Value::record({{"sound", "rain"}});
       },
       {"city", "", "fireplace_full", "rain", ""}},
      {"radiation that does not rise", [&] { level = 75; }, {"city", "", "fireplace_full", "rain", ""}},
      {"too little of it", [&] { level = 74.9, rate = 1; }, {"city", "", "fireplace_full", "rain", ""}},
      {"enough", [&] { level = 75, rate = 0.01; }, {"city", "", "fireplace_full", "rain", "radiation"}},
  };
  for (const Step& step : steps) {
    step.change();
    // Long enough for a sound that is no longer wanted to fade out completely before the channels
    // are compared.
    pass(1200);
    const std::vector<std::string> now = {heard(2), heard(3), heard(4), heard(5), heard(6)};
    EXPECT_EQ(now, step.heard) << step.what;
  }
  EXPECT_DOUBLE_EQ(loudness(2), 0.9);
  EXPECT_DOUBLE_EQ(loudness(5), 0.8);
  EXPECT_DOUBLE_EQ(loudness(6), 0.25);
  // Radiation gets louder with its level, from 0.25 at 75 to 0.8 at 100, and a sound already
  // playing takes the new volume at the next tick.
  level = 100;
  pass(kTick);
  EXPECT_DOUBLE_EQ(loudness(6), 0.8);
}

TEST_F(SoundTest, OnlyFallingSilentFades) {
  bool isPaused = false;
  surroundings.isPaused = [&] { return isPaused; };
  main::cache->table.set("biome", Value::record({{"sound", "city"}}));
  pass(1000);
  main::cache->table.set("biome", Value::record({{"sound", "wasteland"}}));
  // One tick is enough for the new biome to take over the channel. The old sound is not faded out
  // first; the new one starts near zero and rises.
  pass(kTick);
  EXPECT_EQ(heard(2), "wasteland");
  EXPECT_LT(loudness(2), 0.1) << "it fades in";
  pass(600);
  isPaused = true;
  // One tick notices the pause, then 500 ms of fading bring 0.9 down to about 0.45, so the whole
  // fade takes about a second. The 600 ms that follow carry it past its end.
  pass(kTick + 500);
  EXPECT_NEAR(loudness(2), 0.45, 0.1);
  pass(600);
  EXPECT_EQ(heard(2), "");
  isPaused = false;
  pass(kTick);
  EXPECT_EQ(heard(2), "wasteland");
  setSound(0);
  pass(1200);
  EXPECT_THAT(heard(2), IsEmpty());
}

TEST_F(SoundTest, ReplacementsPlayWhileFilesAreMissing) {
  // Sets a biome with the given sound, waits 276 ms and returns what channel 2 plays, well before
  // a fade of a second could be over.
  const auto enter = [](const char* sound) {
    main::cache->table.set("biome", Value::record({{"sound", sound}}));
    pass(3 * kTick);
    return heard(2);
  };
  EXPECT_EQ(enter("forest_full"), "forest");
  // Playing time of the loop. If the next biome started the same file again, this number would
  // fall instead of grow.
  const double since = engine::soundingNow().back().since;
  EXPECT_EQ(enter("rad_forest_full"), "forest");
  EXPECT_GT(engine::soundingNow().back().since, since) << "the same loop goes on";
  fetchSound("forest_full"), fetchSound("rad_forest_full");
  // The proper file has arrived, but the running replacement is kept as long as the biome asks for
  // the same sound.
  EXPECT_EQ(enter("rad_forest_full"), "forest") << "until the biome changes";
  EXPECT_EQ(enter("forest_full"), "forest_full");
  EXPECT_EQ(enter("swamp_full"), "") << "nothing stands in";
  EXPECT_EQ(enter("forest_full"), "forest_full");
}

TEST_F(SoundTest, EffectsPlayOnFreeChannels) {
  Sounds& sound = *main::sound;
  sound.run(Value::record({{"id", "button_click"}}));
  // Has to be called before the line that causes the error.
  expectError("nothing of the kind");
  sound.run(Value::record({{"id", "nothing of the kind"}}));
  ASSERT_EQ(engine::soundingNow().size(), 1u);
  // An effect without a channel of its own lands above 8, clear of the music on 1 and the ambience
  // on 2 to 6.
  EXPECT_GT(engine::soundingNow()[0].channel, 8);

  sound.run(Value::record({{"id", "axe"}, {"channel", 10}, {"loops", -1}, {"volume", 0.5}}));
  // Taking an occupied channel replaces its sound, and getChannelSoundObj() follows the newer one.
  sound.run(Value::record({{"id", "build"}, {"channel", 10}, {"loops", -1}}));
  EXPECT_EQ(heard(10), "build");
  EXPECT_EQ(sound.getChannelSoundObj(10)["id"].text(), "build");

  // Both files last 5 seconds. durationMax cuts "search" at 2000 ms, while the 9000 for "drink"
  // never matters because the file ends first: it is heard at 4999 ms and gone at 5001. Only the
  // engine's clock moves here, without any tick of the players.
  sound.run(Value::record({{"id", "search"}, {"channel", 12}, {"durationMax", 2000}}));
  sound.run(Value::record({{"id", "drink"}, {"channel", 13}, {"durationMax", 9000}}));
  engine::advance(1999);
  EXPECT_EQ(heard(12), "search");
  engine::advance(2);
  EXPECT_EQ(heard(12), "");
  engine::advance(2998);
  EXPECT_EQ(heard(13), "drink");
  engine::advance(2);
  EXPECT_EQ(heard(13), "");

  setSound(0);
  sound.run(Value::record({{"id", "axe"}, {"channel", 12}}));
  EXPECT_EQ(heard(12), "");
}

TEST_F(SoundTest, AChannelGetsItsVolumeBackUnlessItHasANewSound) {
  const Value stop = Value::record({{"channel", 10}, {"time", 1000}});
  for (const bool isTaken : {false, true}) {
    main::sound->run(Value::record({{"id", "axe"}, {"channel", 10}, {"loops", -1}, {"volume", 0.5}}));
    main::sound->stopChannel(stop);
    // The record is let go as soon as the fade begins, although the axe is still audible 900 ms
    // later.
    EXPECT_FALSE(main::sound->getChannelSoundObj(10));
    engine::advance(900);
    if (isTaken)
      main::sound->run(Value::record({{"id", "build"}, {"channel", 10}, {"loops", -1}, {"volume", 0.25}}));
    EXPECT_EQ(heard(10), isTaken ? "build" : "axe");
    // Moves to 1031 ms, just past the end of the fade. A channel left empty returns to volume 1,
    // but one that got a new sound in the meantime keeps both the sound and its 0.25.
    engine::advance(131);
    EXPECT_EQ(heard(10), isTaken ? "build" : "");
    EXPECT_DOUBLE_EQ(engine::volume(10), isTaken ? 0.25 : 1);
  }
}

TEST_F(SoundTest, AnotherPlatformPlaysTheCommonFilesWhereItHasNoneOfItsOwn) {
  IOS = true;
  // Paths are chosen while the list is initialised, so it has to run again after the platform flag
  // changes. The constructor made recordings for the first choice only, hence no iOS file for
  // "city" exists and pathFile keeps the common one.
  main::sound->initAll();
  EXPECT_EQ(main::sound->get("city", "pathFileIos").text(), "sound/ios/bg/city.mp3");
  EXPECT_EQ(main::sound->get("city", "pathFile").text(), "sound/android/bg/city.ogg");
  EXPECT_EQ(main::sound->get("rain", "serverFile").text(), "sound/weather/rain.mp3");
}

// Calls with every text that stands under one of the keys, however deep.
void findNamed(const Value& list, const std::set<std::string>& keys,
               const std::function<void(const std::string&)>& found) {
  for (const auto& [key, value] : list) {
    // Only text counts as a name. A table under one of the keys is searched like any other table.
    if (value.isText() && keys.contains(key.text())) found(value.str());
    if (value.isTable()) findNamed(value, keys, found);
  }
}

// Lists in which these words mean something else.
constexpr std::string_view kOtherLists[] = {"texts/", "pictures/", "sounds/effects/", "sounds/music/"};

TEST_F(SoundTest, EverySoundThatIsNamedExists) {
  // The path is captured by value because the returned function is used after this call has ended.
  const auto check = [](const std::string& where) {
    return
        [where](const std::string& id) { EXPECT_TRUE(main::sound->table.has(id)) << id << " in " << where; };
  };
  const std::set<std::string> keys = {"sound",      "soundId",      "soundMove",
                                      "soundWater", "soundWalk",    "soundWalkWinter",
                                      "meetSound",  "soundDestroy", "explosionSoundId"};
  const auto isOther = [](const std::string& path) {
    return std::any_of(std::begin(kOtherLists), std::end(kOtherLists),
                       [&](std::string_view start) { return path.starts_with(start); });
  };
  for (const std::string& path : contentFiles(""))
    if (!isOther(path)) findNamed(content(path), keys, check(path));

  // Finds literal ids in two forms, an assignment to soundId and a direct sound->run() with the id
  // first. Ids put together at run time are not seen. The pattern itself contains )" and so needs
  // the re delimiter of the raw string.
  const std::regex named(R"re((?:soundId = |sound->run\(Value::record\(\{\{"id", )"([a-z0-9_]+)")re");
  for (const fs::directory_entry& file :
       fs::recursive_directory_iterator(fs::path(projectFolder()) / "src")) {
    if (file.path().extension() != ".cpp") continue;
    std::ifstream stream(file.path());
    const std::string text{std::istreambuf_iterator<char>(stream), {}};
    for (std::sregex_iterator at(text.begin(), text.end(), named), end; at != end; ++at)
      check(file.path())((*at)[1]);
  }
}

TEST_F(SoundTest, ListsNameOnlyWhatExists) {
  for (const auto& [id, record] : main::sound->table) {
    // A replacement is optional, but one that is given has to be in the list.
    const Value& other = record["replacementObjId"];
    EXPECT_TRUE(!other || main::sound->table.has(other)) << id.text();
  }
  for (const auto& [id, playlist] : main::music->playlist.table)
    for (const Value& track : playlist["musicList"].items())
      EXPECT_TRUE(main::music->get(track)) << id.text();
  // Lower limits, so adding tracks keeps the test passing while a list that loads only in part
  // fails it.
  EXPECT_GE(main::music->table.count(), 23);
  EXPECT_GE(main::music->playlist.table.count(), 13);
}

}  // namespace
}  // namespace vastel
