#pragma once

#include <string_view>

// What the lists hold though no play ever brings it, and why it stays. Whatever else nobody would meet fails
// a test: lead there, or name it here.
namespace vastel::unmet {

struct Row {
  std::string_view reason;
  std::string_view kind;  // as the tests say it: "unit", "weapon", "terrain", "picture" …
  std::string_view ids;
};

inline constexpr std::string_view kTrial = "tries the rules out, by hand and in tests",
                                  kTale = "waits for its tale",
                                  kEditor = "the editor offers it to whoever writes events";

inline constexpr Row kRows[] = {
    {kTrial, "group", "test1 test2 bandit_level_test"},
    {kTrial, "map", "1 2"},
    {kTrial, "unit",
     "bandit_test boss_3_sleep_3 ny_small_unit_test passenger_test spider_test ghost_test1 zombie_test1 "
     "mummy_test"},
    {kTale, "picture",
     "event_bandit_camp2 event_event1 event_event8 event_handcar4 event_mine1 story_gosti17 "
     "story_gosti18 story_halt story_icebreaker6 story_prosba10 story_prosba11 story_prosba12 "
     "story_prosba6 story_prosba7 story_prosba9 story_sasha16 story_sasha19 story_volchica8 "
     "winter_hut"},
    {kEditor, "word",
     "animation isEventRemove isInstantBattle isRemoveOnPause isUpdateMinilocImageByEpisode "
     "isUpdateMinilocImageWhenLocked itemExplosion lootAreaList minilocImageId needCurrency "
     "needLanguage needQuestStep notBg notUseRangeMult runAnimation setCache setDisease"},
};

}  // namespace vastel::unmet
