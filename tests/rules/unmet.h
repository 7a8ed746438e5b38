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
     "event_darkness1 event_darkness5 event_darkness6 event_event10 event_event11 event_event7 "
     "event_handcar event_handcar2 event_handcar3 event_handcar5 event_handcar6 event_icebreaker4 "
     "event_portal story_gosti15 story_gosti16 story_gosti3 story_gosti7 story_gosti9 story_halt "
     "story_icebreaker3 story_icebreaker7 story_institut4 story_prosba story_prosba12 story_prosba2 "
     "story_prosba3 story_prosba3_2 story_prosba4 story_prosba7 story_prosba8 story_sasha1 story_sasha10 "
     "story_sasha11 story_sasha12 story_sasha14 story_sasha15 story_sasha18 story_sasha2 story_sasha21 "
     "story_sasha22 story_sasha3 story_sasha4 story_sasha5 story_sasha6 story_sasha7 story_sasha8 "
     "story_sasha9 story_volchica1 story_volchica10 story_volchica11 story_volchica12 story_volchica2 "
     "story_volchica3 story_volchica4 story_volchica7 tale_train tale_works"},
    {kTale, "word",
     "addPointPerk countEvent giveItemsLoss isAreaLooted isBg isEpisodeFixedOrder isEpisodeSave "
     "isEventRemove isLocation isPickUpAll isRemoveAfterDeath isRemoveOnPause lootAreaList "
     "needCityEventKey needEpisode needQuestStep needReputation notBg runAnimation setAlly setCache "
     "setCityEventEpisode setCityEventKey setDisease setPeriodDay soundId teleportTo timeRemove"},
    {kEditor, "word",
     "animation isInstantBattle isUpdateMinilocImageByEpisode isUpdateMinilocImageWhenLocked "
     "itemExplosion minilocImageId needCurrency needLanguage notUseRangeMult"},
};

}  // namespace vastel::unmet
