/*
 * Compares names across the program without running the code that uses them. Regular expressions
 * gather ids and parameter names from the .cpp files below src, and a walk through the content
 * lists gathers those written there. They are then looked up in the tables that the fixture fills
 * with the real screens, animations and editor modules. A pattern that no longer fits the code
 * would find nothing and pass, so several tests first demand a known id or a number of hits. The
 * rest covers start actions, repeated ids, joined lists and captions.
 */
#include <gtest/gtest.h>

#include <fstream>
#include <map>
#include <regex>
#include <set>

#include "base/content.h"
#include "base/list_text.h"
#include "errors.h"
#include "fixture.h"
#include "screens/animation/animation.h"
#include "screens/common/game_screens.h"
#include "screens/editor/kit.h"

// Whatever one room names of another exists.
namespace vastel {
namespace {

namespace fs = std::filesystem;
using Named = std::map<std::string, std::string>;  // an id, and a file that names it

// Every source of the game, by its path.
const std::map<std::string, std::string>& sources() {
  // Read once, at the first call, as several tests go through all of it. Headers are not read, so
  // a name written only there goes unseen.
  static const auto all = [] {
    std::map<std::string, std::string> read;
    for (const auto& file : fs::recursive_directory_iterator(projectFolder() + "/src")) {
      if (file.path().extension() != ".cpp") continue;
      std::ifstream stream(file.path());
      read[fs::relative(file.path(), projectFolder())] = {std::istreambuf_iterator<char>(stream), {}};
    }
    return read;
  }();
  return all;
}

// The ids written right behind any of some beginnings: in a call, plainly or as the `id` of a record.
Named namedInCode(const std::vector<std::string>& beginnings, const std::string& calls) {
  // Wants a whole literal: the sign after the closing quote must be a comma or a closing bracket,
  // so an id put together with + is passed over. Behind interface-> the text open("document",
  // gives document.
  const std::regex call(calls + R"re(\s*(?:Value\(|Value::record\(\s*\{\{"id",\s*)?"([^"]+)"\s*[,)}])re");
  // Keeps the first file that names an id, in the order of the paths, since emplace leaves an
  // entry that is there.
  Named named;
  for (const auto& [file, code] : sources())
    for (const std::string& beginning : beginnings)
      for (size_t at = 0; (at = code.find(beginning, at)) != std::string::npos;) {
        // Stepping behind the beginning puts the search where the call must start, and also makes
        // sure that the loop moves on.
        at += beginning.size();
        std::smatch found;
        // match_continuous ties the match to this very place. Without it the search would run on
        // and take the id of some later call.
        if (std::regex_search(code.begin() + at, code.end(), found, call,
                              std::regex_constants::match_continuous))
          named.emplace(found[1], file);
      }
  return named;
}

using Found = std::sregex_iterator;

// The names of the record that begins with the bracket at a place.
std::vector<std::string> namesOfRecord(const std::string& code, size_t at) {
  // The round bracket, the braces of the list and those of one entry make three. In ({{"id",
  // "warning"}, {"titel", "Terms"}}) this gives id and titel, and a record inside a value lies
  // deeper and is not counted.
  constexpr int kEntry = 3;  // Value::record({{"name", …}, …})
  std::vector<std::string> names;
  int depth = 0;
  do {
    const char sign = code[at];
    if (sign == '"') {
      // The whole literal is skipped here, with any escaped quote in it, so brackets inside a text
      // don't change the depth. A name is told from a value by the brace right before its quote.
      const size_t begin = at + 1;
      while (code[++at] != '"') at += code[at] == '\\';
      if (depth == kEntry && code[begin - 2] == '{') names.push_back(code.substr(begin, at - begin));
    }
    // The first sign has to be the opening bracket. It lifts the depth from 0 to 1, and the loop
    // ends when the matching one brings it back.
    depth += (sign == '(' || sign == '{') - (sign == ')' || sign == '}');
    ++at;
  } while (depth > 0 && at < code.size());
  return names;
}

// Answers the ids that one field of a list names.
using FieldReader = std::vector<Value> (*)(Key field, const Value& value);

// Goes down into each value, also one whose ids were just taken, because an entry may hold further
// entries that name something.
void search(const Value& list, FieldReader idsOf, const std::string& file, Named& named) {
  for (const auto& [field, value] : list) {
    for (const Value& id : idsOf(field, value))
      if (id) named.emplace(idOf(id).text(), file);
    search(value, idsOf, file, named);
  }
}

// Texts and pictures are left out, and the rest of the content is searched with the given reader.
void addNamedInLists(FieldReader idsOf, Named& named) {
  for (const std::string& path : contentFiles(""))
    if (!path.starts_with("texts/") && !path.starts_with("pictures/"))
      search(content(path), idsOf, "content/" + path + ".lua", named);
}

constexpr Key kScreenFields[] = {"openUi", "uiId", "opens", "closes"};
// Most fields hold one id, updateUiList holds several, and a value such as {"ui", {"quest_list"}}
// gives quest_list whatever its field is called.
std::vector<Value> screensOf(Key field, const Value& value) {
  if (std::ranges::count(kScreenFields, field) > 0) return {value};
  if (field == Key("updateUiList")) return value.items();
  if (value[1] == Value("ui")) return {value[2][1]};  // what a playlist needs
  return {};
}

// These fields hold a record with the id inside, unlike the screen fields, where the value is
// passed on as it is.
std::vector<Value> animationsOf(Key field, const Value& value) {
  if (field == Key("runAnimation") || field == Key("armorAnimationData")) return {value["id"]};
  return {};
}

// Expects instead of asserting, so one run tells all the missing names, each with a file to look
// in.
void resolve(Key kind, const Named& named, const std::function<bool(Key)>& isBuilt) {
  for (const auto& [name, file] : named)
    EXPECT_TRUE(isBuilt(std::string_view(name)))
        << file << " names \"" << name << "\", which is none of the " << kind.text();
}

// All names that any screen or effect takes.
std::set<Key> allNames() {
  // The id is in the set from the start, as every record may carry it without any screen declaring
  // it.
  std::set<Key> names{"id"};
  for (const auto& [id, screen] : screens().getTable())
    names.insert(screen.takes.begin(), screen.takes.end());
  for (const Key id : animations().getList(""))
    for (const Key name : *animations().getNames(id)) names.insert(name);
  return names;
}

// A name that is handed to a screen or an effect. Where the code works out which, somebody has to take it.
void expectTaken(Key id, bool isEffect, Key name, const std::string& file) {
  const ScreenDefinition* screen = screens().getTable(id);
  // Three cases: the names of an effect, the names of a known screen, or none if the id is
  // unknown. With none the check below is weaker and asks only whether anybody takes the name.
  const std::vector<Key>* names = isEffect ? animations().getNames(id) : screen ? &screen->takes : nullptr;
  EXPECT_TRUE(name == Key("id") || (names ? std::ranges::count(*names, name) : allNames().contains(name)))
      << file << " hands \"" << id.text() << "\" the name \"" << name.text() << "\", which it doesn't take";
}

void expectTakenInList(const Value& list, const std::string& file) {
  for (const auto& [field, value] : list) {
    // The two fields look alike, but the names are looked up in different tables.
    const bool isEffect = field == Key("runAnimation");
    if (isEffect || field == Key("openUi"))
      for (const auto& [name, given] : value) expectTaken(value["id"], isEffect, name, file);
    expectTakenInList(value, file);
  }
}

class Seams : public testing::Test, protected HeadlessGame {
 protected:
  // The lists have to be made and all modules defined before a test looks anything up, or the
  // tables would lack what the code names.
  Seams() {
    main::animation.make<AnimationList>();
    main::interface.make<GameScreens>();
    ScreenModule::defineAll();
    editor::EditorModule::defineAll();
  }
};

TEST_F(Seams, EveryScreenIsBuilt) {
  Named named = namedInCode({"interface->", "screens()."},
                            R"((?:open|openCategory|close|update|remove|isOpen|getObj|getTable|screen)\()");
  // An id that the code surely opens. If the pattern stopped fitting, the list would be empty and
  // everything after it would pass.
  EXPECT_TRUE(named.contains("quest_list")) << "the code is no longer understood";
  addNamedInLists(screensOf, named);
  // Groups are plain lists of ids without a field that marks them, so they are read apart from the
  // other content.
  const Value groups = joinedContent("ui/screen_groups");
  for (const auto& [name, group] : groups)
    for (const Value& id : group.items()) named.emplace(id.str(), "content/ui/screen_groups");
  resolve("screens", named, [](Key id) { return vastel::screens().getTable(id) != nullptr; });
}

TEST_F(Seams, EveryAnimationIsBuilt) {
  // The call is optional in this pattern, for behind "animation = " the id follows at once.
  Named named =
      namedInCode({"animation->", "animations().", "animation = "}, R"((?:(?:run|stop|update)\()?)");
  EXPECT_TRUE(named.contains("death")) << "the code is no longer understood";
  addNamedInLists(animationsOf, named);
  const std::vector<Key> built = vastel::animations().getList("");
  resolve("animations", named, [&](Key id) { return std::ranges::count(built, id) > 0; });
}

// What no test runs is compared as it is written.
TEST_F(Seams, EveryNameThatIsGivenIsTaken) {
  // Both forms end right before the bracket of the record, the second by only looking ahead, so
  // namesOfRecord can begin there. Group 1 is set for effects, group 2 holds an id given before
  // the record, group 3 one given inside it.
  const std::regex call(
      R"re((?:interface->|screens\(\)\.|(animation)(?:->|s\(\)\.))(?:open|openCategory|close|update|run)\(\s*)re"
      R"re((?:([^;{}]*),\s*Value::record|Value::record(?=\(\s*\{\{"id",\s*([^{}]*)\})))re");
  int compared = 0;
  for (const auto& [file, code] : sources())
    for (Found found(code.begin(), code.end(), call), end; found != end; ++found, ++compared) {
      const std::smatch& match = *found;
      std::string id = match[2].matched ? match[2] : match[3];
      // An id such as kHalloween is looked up in the same file. The value is taken with its
      // quotes, so the next step treats it like a literal.
      std::smatch constant;
      if (std::regex_match(id, std::regex("k\\w+")) &&
          std::regex_search(code, constant, std::regex(id + " = (\"\\w+\")")))
        id = constant[1];
      // Only a literal gives a key. Anything worked out at run time becomes an empty one, and
      // expectTaken then uses its weaker check.
      const Key known = id[0] == '"' ? Key(id.substr(1, id.size() - 2)) : Key();
      for (const std::string& name : namesOfRecord(code, match.position() + match.length()))
        expectTaken(known, match[1].matched, Key(name), file);
    }
  // Too few calls mean that the pattern misses them, not that they are in order.
  EXPECT_GT(compared, 100) << "the code is no longer understood";
  for (const std::string& path : contentFiles(""))
    if (!path.starts_with("texts/") && !path.starts_with("pictures/"))
      expectTakenInList(content(path), "content/" + path + ".lua");
}

// The other direction: a name that code reads but no screen or effect declares could never arrive.
TEST_F(Seams, EveryNameThatIsReadIsTaken) {
  const std::set<Key> taken = allNames();
  const std::regex parameter(R"(const Parameters& (\w+))");
  for (const auto& [file, code] : sources()) {
    // Gathered for each file by itself, because a variable's name means parameters only where it
    // is declared so.
    std::set<std::string> parameters;
    for (Found found(code.begin(), code.end(), parameter), end; found != end; ++found)
      parameters.insert((*found)[1]);
    for (const std::string& name : parameters) {
      // Finds both ways of reading, by index and by has.
      const std::regex reading("\\b" + name + R"re((?:\[|\.has\()"(\w+)")re");
      for (Found found(code.begin(), code.end(), reading), end; found != end; ++found)
        EXPECT_TRUE(taken.contains(Key((*found)[1].str())))
            << file << " reads the name \"" << (*found)[1] << "\", which nobody takes";
    }
  }
}

TEST_F(Seams, EveryStartActionIsAdded) {
  Named named;
  // Pairs, because an action may bear a planned name and yet be registered under another step. The
  // names alone, compared at the end, find the planned actions that nobody added.
  std::set<std::pair<std::string_view, std::string_view>> places;
  for (const StartStep& step : startSteps())
    for (const std::string_view name : step.actions) {
      named.emplace(name, "src/start/steps.cpp");
      places.emplace(step.name, name);
    }
  std::set<std::string> added;
  for (const StartAction::Entry& action : StartAction::all()) {
    added.insert(action.name);
    if (!places.contains({action.step, action.name}))
      ADD_FAILURE() << "The start action \"" << action.name << "\" has no place in the step " << action.step
                    << ": mend its step or name, or add it in src/start/steps.cpp";
  }
  resolve("startActions", named, [&](Key id) { return added.contains(id.text()); });
}

TEST_F(Seams, WhatNobodyDefinesIsToldOnce) {
  // Announces the messages that the mistakes below provoke.
  for (const char* mistake : {"there is no \"no_such_", "takes no \"titel\""}) expectError(mistake);
  testing::internal::CaptureStderr();
  // Each of the four mistakes is made twice, but the captured text must hold one line for each.
  for (int time = 0; time < 2; ++time) {
    main::interface->open("no_such_screen");
    EXPECT_FALSE(main::animation->run(Value::record({{"id", "no_such_animation"}})));
    main::interface->open("document", Value::record({{"titel", "Terms"}}));
    main::animation->run(Value::record({{"id", "warning"}, {"titel", "Terms"}}));
  }
  EXPECT_EQ(testing::internal::GetCapturedStderr(),
            "ERROR: there is no \"no_such_screen\" among the screens\n"
            "ERROR: there is no \"no_such_animation\" among the animations\n"
            "ERROR: \"document\" takes no \"titel\"\n"
            "ERROR: \"warning\" takes no \"titel\"\n");
}

TEST_F(Seams, NoRoomTakesTheIdOfAnothersRow) {
  for (const char* list :
       {"images/image_list", "images/sheet_list", "images/texture_list", "sounds/sound_list",
        "sounds/music_list", "sounds/music_playlist_list", "ui/color_list"}) {
    // New for each list: an id may stand in two lists, but not twice in one.
    std::set<Key> seen;
    for (const Value& row : joinedContent(list).items())
      EXPECT_TRUE(seen.insert(row["id"]).second) << row["id"].str() << " stands twice in " << list;
  }
}

TEST(JoinedLists, GoOnInTheFolderOfTheirName) {
  const OwnFolders folders;
  const std::string root = folders.root() + "/shipped", stem = root + "/content/joined";
  fs::create_directories(stem);
  // The main file and the folder of the same name make one list.
  std::ofstream(stem + ".lua") << R"(return {"a", hud= {"top"}})";
  std::ofstream(stem + "/shop.lua") << R"(return {"c", hud= {"offers"}})";
  // Written after shop.lua but expected before it: the files are joined in the order of their
  // names, whatever the order they were made in.
  std::ofstream(stem + "/battle.lua") << R"(return {"b", wide= {"field"}})";
  engine::setFolder(engine::Folder::resources, root);
  // Plain entries are put one behind another, a field that both have is joined inside, as hud is
  // to top and offers, and a new one, wide, is added.
  const Value whole = readList(R"(return {"a", "b", "c", hud= {"top", "offers"}, wide= {"field"}})").value;
  EXPECT_TRUE(joinedContent("joined").sameAs(whole));
  // The second way gets its reader from outside, and has to come to the same list.
  const auto read = [&](const std::string& file) {
    return runScript(fs::relative(file, root).string(), engine::Folder::resources);
  };
  EXPECT_TRUE(joinedList(stem + ".lua", read).sameAs(whole));
}

// What players read has the colon of their language; those who make the content read English.
TEST_F(Seams, ACaptionIsPutTogetherInOnePlace) {
  // Together these are the two ends of tr("complete") + ":", with the word between them.
  constexpr std::string_view kWords = "tr(\"", kColon = "\") + \":";
  for (const auto& [file, code] : sources()) {
    if (file.starts_with("src/screens/editor/") || file.starts_with("src/screens/moderation/")) continue;
    for (size_t at = 0; (at = code.find(kColon, at)) != std::string::npos; ++at) {
      // Goes back from the end to the quote that opens the word, then compares the four signs up
      // to it with the start of a tr call. Another call before the colon differs there and passes.
      // The min keeps the subtraction from going below zero near the start of a file.
      const size_t begin = code.rfind('"', at - 1) + 1;
      EXPECT_NE(code.substr(begin - std::min(begin, kWords.size()), kWords.size()), kWords)
          << file << ": " << code.substr(begin, at - begin);
    }
  }
}

}  // namespace
}  // namespace vastel
