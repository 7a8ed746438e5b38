/*
 * Checks the lists of game content against the checker's grammar, and the grammar against the
 * program. Small made-up records show the wording of each fault, while the real lists must give
 * none. A wrong working copy is followed through two launches, and the event shown in the
 * documents is played. The last tests gather words from the sources and from the content and look
 * for names that occur on one side only.
 */
#include "rules/checker/checker.h"

#include <gmock/gmock.h>

#include <fstream>
#include <set>

#include "base/constants.h"
#include "base/content.h"
#include "errors.h"
#include "fixture.h"
#include "rules/craft/deed.h"
#include "rules/events/random_event.h"
#include "rules/survivor/game.h"
#include "test_items.h"

namespace vastel::checker {
namespace {

namespace fs = std::filesystem;
using Words = std::set<std::string, std::less<>>;

class CheckerTest : public testing::Test, protected HeadlessGame {};

// What fails here is the work list for writers.
TEST_F(CheckerTest, WhatTheListsSayMeansSomethingWhereItStands) {
  // Each fault becomes a failure of its own and the loop goes on, so one run shows them all.
  for (const std::string& fault : findFaults()) ADD_FAILURE() << fault;
}

TEST_F(CheckerTest, EachKindOfFaultIsNamed) {
  // Each case gives the form to check against, one record and the only fault expected in it. A
  // path counts list entries from 1: need.1.1 is the thing in the first pair of need, need.1.2 its
  // number. In the case of 'woood' the second pair must stay silent, which shows that a tag may
  // stand for a thing. An unknown quest is reported at setQuestStep.1.1, but a wrong step of a
  // known quest at the pair, as "klops.99".
  const std::tuple<Key, const char*, const char*> cases[] = {
      // An unknown field, also of an entry deep within
      {"Event", "{eventForRun= {needLevl= {20}}}", "eventForRun.needLevl is unknown there"},
      {"Recipe", "{spendTimme= 30}", "spendTimme is unknown there"},
      {"Answer", "{addEventArea= {'root_hunter', isMinilok= true}}",
       "addEventArea.isMinilok is unknown there"},
      // A key that does nothing where it stands
      {"Page", "{skipTime= 3600}", "skipTime has no effect there"},
      {"Answer", "{skipTime= 3600, runRandomEvent= {id= 'klops'}}", "runRandomEvent has no effect there"},
      {"Condition", "{needLevel= {5}, exp= 5}", "exp has no effect there"},
      {"Recipe", "{needEventKey= {{'thief_death', 1}}}", "needEventKey has no effect there"},
      {"QuestStep", "{needQuestDay= 2, delayTime= 60}", "needQuestDay has no effect there"},
      {"JobStep", "{needQuestDay= 2, delayTime= 60}", "delayTime is unknown there"},
      // Another form
      {"Event", "{eventForRun= {needLevel= 20}}", "eventForRun.needLevel is \"20\", no list"},
      {"Condition", "{needState= {{'hp', 50, '=>'}}}", "needState.1.3 is \"=>\", no comparison"},
      {"Recipe", "{need= {{'wood', 'two'}}}", "need.1.2 is \"two\", no number"},
      {"Lesson", "{isNeedGamePause= 1}", "isNeedGamePause is \"1\", no flag"},
      // Something that isn't there
      {"Recipe", "{need= {{'woood', 2}, {'knife_tag', 1}}}", "need.1.1 is \"woood\", no thing"},
      {"Answer", "{setQuestStep= {{'klopps', 1}}}", "setQuestStep.1.1 is \"klopps\", no quest"},
      {"Answer", "{setQuestStep= {{'klops', 99}}}", "setQuestStep.1 is \"klops.99\", no questStep"},
      {"Condition", "{needState= {{{'memory', 'nowhere'}, 1}}}",
       "needState.1.1 is \"memory.nowhere\", which nothing notes"},
      {"Weapon", "{traumaGroupId= 'mele', tagList= {'melee_tag'}}", "traumaGroupId is \"mele\", no trauma"},
      {"Weapon", "{tagList= {'mele_tag'}}", "tagList.1 is \"mele_tag\", no tag"},
      {"Fighter", "{traitList= {'cowerd'}}", "traitList.1 is \"cowerd\", no trait"},
      {"Lesson", "{stepList= {{onlyIf= {needDisease= {{'flue'}}}}}}",
       "stepList.1.onlyIf.needDisease.1.1 is \"flue\", no illness"},
      {"Season", "{openUiDataList= {{eventForRun= {needSeasonDate= {'spring'}}}}}",
       "openUiDataList.1.eventForRun.needSeasonDate.1 is \"spring\", no season/OneSeason"},
  };
  // ElementsAre fails on a second fault too, so a record may break just one rule. The "it" passed
  // in becomes the front of the message.
  for (const auto& [form, record, fault] : cases)
    EXPECT_THAT(findFaults(listOf(record), form, "it"), testing::ElementsAre("it: " + std::string(fault)));
}

TEST_F(CheckerTest, ATestBuildHearsOnceWhatIsWrongWithItsWorkingCopies) {
  const std::string saved = main::randomEvent->getObjListSource();
  // Cuts the last closing brace off, adds one entry with a misspelt field and closes the list
  // again. The saved list must end its last entry with a separator, or the result can't be read as
  // Lua.
  engine::writeFile("random_event_list.lua",
                    saved.substr(0, saved.rfind('}')) + "{id= 'mine', epsodeStart= 2}}");
  endGame();
  TEST_BUILD = true;
  expectError("epsodeStart");
  // Both launches are captured together, so a second report would double the text and fail the
  // comparison.
  testing::internal::CaptureStderr();
  launch();
  launch();
  EXPECT_EQ(testing::internal::GetCapturedStderr(),
            "ERROR: events/random_event_list.lua mine: epsodeStart is unknown there\n");
}

// The list that the documents show as a file of that folder.
Value shownList(const std::string& folder) {
  std::ifstream stream(projectFolder() + "/docs/content.md");
  const std::string text{std::istreambuf_iterator<char>(stream), {}};
  // Looks for the code block whose first line names the folder, then takes the text from its
  // "return {" up to the closing fence. If the documents have no such block, find gives npos and
  // substr throws std::out_of_range.
  const size_t from = text.find("return {", text.find("```lua\n-- content/" + folder));
  return readList(text.substr(from, text.find("```", from) - from)).value;
}

TEST_F(CheckerTest, TheEventInTheDocumentsCanBePlayedAsWritten) {
  main::game->start({.isNew = true, .hardId = "normal"});
  const Value event = shownList("events/random_event_list")[1], texts = shownList("texts/en/randomEvent");
  EXPECT_THAT(findFaults(event, "Event", "it"), testing::IsEmpty());
  // The words must be in place under the event's id before the event is prepared and run.
  strings.sub("randomEvent").set(event["id"], texts[event["id"]]);
  main::randomEvent->init(event);
  // Compares the number of texts with the number of entries in episodeTable and choiceTable, so
  // that neither side has one too many.
  for (const Key family : {Key("episode"), Key("choice")})
    EXPECT_EQ(texts[event["id"]][family].length(), event[family.text() + "Table"].length());
  // The first choice costs a rope. The count of 0 below proves that it was taken, and episode 2
  // that the choice led on.
  main::inventory->give({.id = "rope"}, false);
  main::randomEvent->run({.id = event["id"]});
  main::randomEvent->choice.run(story::getChoice(event, 1), {.episodeObj = story::getEpisode(event, 1)});
  EXPECT_EQ(main::inventory->getItemCount("rope"), 0);
  EXPECT_EQ(main::randomEvent->getCurrentInfo()["episodeId"], Value(2));
  EXPECT_FALSE(main::randomEvent->checkRun(event)) << "it happens once";
}

// All names that the program has in its sources; the grammar itself reads nothing.
Words wordsOfCode() {
  Words words;
  for (const auto& file : fs::recursive_directory_iterator(projectFolder() + "/src")) {
    // The grammar names each field itself. If it were read here, a field that nobody uses would
    // still be found.
    if (!file.is_regular_file() || file.path().filename() == "grammar.cpp") continue;
    std::ifstream stream(file.path());
    std::string word;
    // Splits at whatever is no letter, digit or underscore, so "hero.needLevel" gives two words.
    // The cast is needed because std::isalnum is undefined for negative values, which bytes of
    // non-English text can be. Words in comments and strings count too.
    for (char sign = 0; stream.get(sign);)
      if (std::isalnum(static_cast<unsigned char>(sign)) || sign == '_')
        word += sign;
      else if (!word.empty())
        words.insert(std::exchange(word, ""));
  }
  return words;
}

// A picture may be named in two parts, as `iconFile` and `iconPath`.
bool isIn(const Words& words, const std::string& word) {
  // Both endings have four letters, so "iconFile" also passes if the sources have only "icon".
  return words.contains(word) || ((word.ends_with("File") || word.ends_with("Path")) &&
                                  words.contains(word.substr(0, word.size() - 4)));
}

TEST_F(CheckerTest, TheGrammarKnowsEveryKeyOfActionsAndNoFieldThatNobodyReads) {
  for (const action::Rule& rule : action::rules())
    EXPECT_TRUE(grammar()["keys"].has(rule.key)) << rule.key.text() << " has no form";
  const Words words = wordsOfCode();
  // isForms is true only for the top level, whose keys are names of forms such as "Event" and need
  // not occur in the sources. Below it, number keys and names of one letter are passed over. It is
  // a std::function because the lambda calls itself.
  const std::function<void(const Value&, bool)> visit = [&](const Value& form, bool isForms) {
    for (const auto& [key, part] : form) {
      if (key.isName() && !isForms && key.text().size() > 1 && !isIn(words, key.text()))
        ADD_FAILURE() << key.text() << " is read by nobody";
      visit(part, false);
    }
  };
  visit(grammar(), true);
}

// Where the grammar doesn't reach, a wider net does: a field is misspelt that stands nowhere in the program
// and is no id or tag either; and so is a tag of an item for which nobody asks, and which has no text.
TEST_F(CheckerTest, NoFieldAndNoTagOfAnItemIsMisspelt) {
  Words known = wordsOfCode(), fields, tags, itemTags;
  known.insert({"player_heal", "food_weapon", "player_explosion", "hw23_cmd_hard_p"});  // nobody has them yet
  for (const std::string& file : contentFiles("")) {
    const auto isFrom = [&](std::string_view folder) { return file.starts_with(folder); };
    if (std::ranges::any_of(std::initializer_list{"texts/", "pictures/", "sounds/", "images/"}, isFrom))
      continue;
    // These have keys of their own choice.
    const bool isFree = isFrom("config/") || isFrom("migration/") || file.ends_with("config");
    // Sorts names and values as it goes down. In a file under items/, {id= 'knife', tagList=
    // {'melee_tag'}} puts id and tagList into fields, 'knife' into known and 'melee_tag' into
    // itemTags. The flag holds for one level, so a table inside a tag list is read as ordinary
    // content again.
    const std::function<void(const Value&, bool)> read = [&](const Value& list, bool isTags) {
      for (const auto& [key, part] : list) {
        if (key.isName()) (isFree ? known : fields).insert(key.text());
        if (part.isText()) (!isTags ? known : isFrom("items/") ? itemTags : tags).insert(part.str());
        if (part.isTable()) read(part, key == Key("tagList") || key == Key("addTags"));
      }
    };
    read(content(file), false);
  }
  for (const std::string& field : fields)
    EXPECT_TRUE(isIn(known, field) || tags.contains(field) || itemTags.contains(field))
        << "nobody knows " << field;
  // A tag that only lists outside items/ use is no excuse here, since tags isn't consulted.
  for (const std::string& tag : itemTags)
    EXPECT_TRUE(known.contains(tag) || fields.contains(tag) || strings.has(tag)) << "nobody asks for " << tag;
}

}  // namespace
}  // namespace vastel::checker
