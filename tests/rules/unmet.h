/*
 * Lists the ids that the tests accept as out of a player's reach, grouped by reason and kind. The
 * test walks the rows of its kind and fails in both directions: for an id that is neither met nor
 * named here, and for one named here that is met after all or no longer exists.
 */
#pragma once

#include <string_view>

// What the lists hold though no play ever brings it, and why it stays. Whatever else nobody would meet fails
// a test: lead there, or name it here.
namespace vastel::unmet {

// Several rows may share a kind; their ids are taken together. A kind that no test asks for
// excuses nothing, so its ids would be reported as unmet.
struct Row {
  std::string_view reason;
  std::string_view kind;  // as the tests say it: "unit", "weapon", "terrain", "picture" …
  // Parted by white space, and read as text even where the id is a number, as with the maps "1 2".
  std::string_view ids;
};

inline constexpr std::string_view kTrial = "tries the rules out, by hand and in tests",
                                  kTale = "waits for its tale",
                                  kTown = "shows a building or a street as no town of ours looks",
                                  kEditor = "the editor offers it to whoever writes events",
                                  kByHand = "is there for whoever writes a list by hand";

// Neighbouring literals are joined as they stand, so a line that others follow must end in a
// space: without it "zombie_test1" and "mummy_test" would become one id.
inline constexpr Row kRows[] = {
    {kTrial, "group", "test1 test2 bandit_level_test boss_bear"},
    {kTrial, "map", "1 2"},
    {kTrial, "unit",
     "bandit_test boss_3_sleep_3 ny_small_unit_test passenger_test spider_test ghost_test1 zombie_test1 "
     "mummy_test"},
    {kTale, "picture",
     "event_bandit_camp2 event_event1 event_event8 event_mine1 story_gosti17 story_gosti18 "
     "story_icebreaker6 story_prosba10 story_prosba11 story_prosba6 story_prosba9 story_sasha16 "
     "story_sasha19 story_volchica8"},
    {kTown, "picture",
     "emba_clinic emba_goodshop emba_house1 emba_house2 emba_house3 emba_house4 emba_pharmacy "
     "emba_restaurant emba_toxic emba_exogort emba_reservoir emba_biolab0 emba_biolab3 emba_biolab "
     "emba_biolab2 emba_biolab1 emba_square emba_reservoir1 emba_pharmacy_f emba_restaurant_f "
     "emba_goodshop_f emba_atelier emba_atelier_f emba_azs emba_bunker emba_gastronome "
     "emba_gastronome_f emba_gastronome2 emba_gastronome2_f emba_house5 emba_institute emba_radio "
     "emba_radio_f emba_radio2 emba_radio2_f emba_restaurant2 emba_restaurant2_f technikum school "
     "redsquare militia_f militia militarybase institute hospital construction burned_militarybase "
     "beehive bandit_base3 bandit_base2 emba_road_1112_1 emba_road_1121_1 emba_road_1122_1 "
     "emba_road_1122_2 emba_road_1211_1 emba_road_1212_1 emba_road_1212_2 emba_road_1221_1 "
     "emba_road_1221_2 emba_road_1222_1 emba_road_2111_1 emba_road_2112_1 emba_road_2112_2 "
     "emba_road_2121_1 emba_road_2121_2 emba_road_2122_1 emba_road_2211_1 emba_road_2211_2 "
     "emba_road_2212_1 emba_road_2221_1 emba_road_2222_1"},
    {kEditor, "word",
     "animation cityId isEventRemove isInstantBattle isMiniloc "
     "isUpdateMinilocImageByEpisode "
     "isUpdateMinilocImageWhenLocked itemExplosion minilocImageId needCurrency needLanguage needQuestStep "
     "notUseRangeMult"},
    {kByHand, "word", "lootAreaList runAnimation setCache"},
};

}  // namespace vastel::unmet
