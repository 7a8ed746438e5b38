/*
 * Checks how text lists become the tree that tr() and strings read, and how the tools for
 * translators work on them. TextsTest writes small lists into a temporary folder, loads a language
 * through setting, language and checkLocalization(), and looks at the tree or at files written to
 * the documents folder. ShippedTexts points at the project's real lists instead and checks
 * generated texts, fixed texts and each translation against English. Both fixtures change global
 * flags and the global tree, and put them back when a test ends.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>
#include <map>
#include <set>

#include "base/constants.h"
#include "base/content.h"
#include "base/json.h"
#include "base/list_text.h"
#include "base/registry.h"
#include "base/text.h"
#include "engine/files.h"
#include "folders.h"
#include "services/storage/setting.h"
#include "services/texts/check.h"
#include "services/texts/generated.h"
#include "services/texts/language.h"
#include "services/texts/lists.h"

namespace vastel {
namespace {

using testing::Contains;
using testing::ElementsAre;
using testing::IsEmpty;

// Runs on texts of its own in a folder that goes with the test.
class TextsTest : public testing::Test {
 protected:
  // The folder is named after the running test and emptied first, so leftovers of an earlier run
  // cannot be read as content.
  TextsTest() {
    folder_ = std::filesystem::path(testing::TempDir()) /
              ("texts_" + std::string(testing::UnitTest::GetInstance()->current_test_info()->name()));
    std::filesystem::remove_all(folder_);
    for (const char* part : {"resources", "documents"}) std::filesystem::create_directories(folder_ / part);
    engine::setFolder(engine::Folder::resources, folder_ / "resources");
    engine::setFolder(engine::Folder::documents, folder_ / "documents");
    // These four lists are given as empty ones, so that a test has to write only those it is
    // about.
    write("texts/generated", "return {}");
    write("texts/languages", "return {}");
    write("texts/old_changes", "return {}");
    write("texts/waiting", "return {}");
    main::setting.make();
    main::language.make();
  }
  ~TextsTest() override {
    SlotBase::clearAll();
    std::filesystem::remove_all(folder_);
    // Flags and tree are global. Left as they were, they would reach the next test in the same
    // process.
    TEST_BUILD = WINDOWS = MAKE_STRINGS_FOR_TRANSLATE = false;
    strings = Value::table();
  }

  // The name is a path below content without its extension, and folders on the way are made:
  // "texts/npc/x" becomes content/texts/npc/x.lua.
  void write(const std::string& list, const std::string& text) {
    const std::filesystem::path file = folder_ / "resources/content" / (list + ".lua");
    std::filesystem::create_directories(file.parent_path());
    std::ofstream(file) << text;
  }
  static void document(const std::string& name, const std::string& text) { engine::writeFile(name, text); }
  static std::string document(const std::string& name) {
    // An absent file reads as "(missing)", which lets a test tell it from an empty one.
    return engine::readFile(name).value_or("(missing)");
  }

  // The setting has to be changed before load(), which goes by it. An empty argument stores no
  // language at all, as on a first start.
  static void load(const std::string& language) {
    main::setting->edit("language", language.empty() ? Value() : Value(language));
    main::language->load();
    main::language->checkLocalization();
  }

  std::filesystem::path folder_;
};

// The texts that the game ships.
class ShippedTexts : public testing::Test {
 protected:
  // The resources folder is the project itself, so content is read from the real lists, while
  // whatever is written goes to a temporary folder.
  ShippedTexts() {
    engine::setFolder(engine::Folder::resources, projectFolder());
    engine::setFolder(engine::Folder::documents, testing::TempDir());
    main::setting.make();
    main::language.make();
  }
  ~ShippedTexts() override {
    SlotBase::clearAll();
    RUSTORE = HUAWEI = ANDROID = IOS = false;
    strings = Value::table();
  }
};

TEST_F(TextsTest, ALanguageIsCompletedFromTheOthersKeyByKey) {
  // The three lists disagree on purpose: the same key in two languages, one known to Russian only,
  // a list with a gap, and keys that hold a table in one language and a plain value in another.
  write("texts/ru/a", R"(return {ok= "Ок",both= "Оба",onlyRussian= {deep= "Да"},list= {"раз","два","три"},
    blocked= "Нет",branch= {x= "икс"},word= {x= "икс"}})");
  write("texts/en/a",
        R"(return {both= "Both",ok= "OK",list= {[2]= "two"},blocked= false,branch= "text",word= {y= "y"}})");
  write("texts/de/a", R"(return {ok= "Ja"})");

  load("en");
  // Completion works key by key: list.2 is English while list.1 comes from Russian, and the two
  // halves of "word" are joined. An English value that is no table hides the Russian table, so
  // branch.x is nil. A plain false counts as a value as well and keeps the Russian text out.
  const struct {
    const char *key, *text;
  } cases[] = {{"ok", "OK"},         {"onlyRussian.deep", "Да"},
               {"list.1", "раз"},    {"list.2", "two"},
               {"branch", "text"},   {"branch.x", "nil"},
               {"word.x", "икс"},    {"word.y", "y"},
               {"blocked", "false"}, {"both", "Both"}};
  for (const auto& [key, text] : cases) EXPECT_EQ(textAt(strings, key).str(), text) << key;

  load("de");
  EXPECT_EQ(tr("ok"), "Ja");
  EXPECT_EQ(tr("both"), "Both") << "what German lacks is English before it is Russian";
  EXPECT_EQ(tr("onlyRussian.deep"), "Да");

  // No language and an unknown one both end at English.
  load("");
  EXPECT_EQ(tr("ok"), "OK");
  load("xx");
  EXPECT_EQ(tr("ok"), "OK");
  load("ru");
  EXPECT_EQ(tr("both"), "Оба");
}

TEST_F(TextsTest, WhatWaitsForItsTranslationIsEnglishInEveryLanguage) {
  write("texts/en/a", R"(return {pump= {name= "Pump",text= "It drips."},well= "Well"})");
  write("texts/ru/a", R"(return {pump= {name= "Насос"}})");
  // "pump" takes only the piece it lacks from English and keeps its Russian name. "well" is not
  // listed as waiting and stays absent, and "gone" has no English text to take.
  write("texts/waiting", R"(return {"pump","gone"})");
  const Value russian = shippedTexts("ru");
  EXPECT_EQ(toJson(russian["pump"]), R"({"name":"Насос","text":"It drips."})");
  EXPECT_FALSE(russian.has("well") || russian.has("gone"));
}

TEST_F(TextsTest, FilesMeetInOneTree) {
  write("texts/ru/a", R"(return {events= {eat= "Съесть"}})");
  write("texts/ru/b", R"(return {events= {drink= "Выпить"}})");
  // The folder becomes part of the key, so this name is found under npc.ignat.name.
  write("texts/ru/npc/ignat", R"(return {ignat= {name= "Игнат"}})");
  // Lists of pairs spell out the whole key. A number in it becomes an index, <new_line> a line
  // break, the last of two equal keys wins, and a pair without a text still gives a text.
  write("texts/en/list", R"(return{
{"advices.3","Look<new_line>up"},
{"events.eat","First"},
{"events.eat","Eat"},
{"silent"},
})");
  // b.2 lacks its closing quote and b.3 its closing brace. Each costs only its own line, so b.1
  // and b.4 remain.
  write("texts/en/broken",
        "return{\n{\"b.1\",\"one\"},\n{\"b.2\",\"two},\n{\"b.3\",\"three\",\n{\"b.4\",\"four\"},\n}");
  // Only "half" cannot be read here, and the keys around it are kept. The next list is never
  // closed, yet it must not stop the others from loading.
  write("texts/en/tree", "return {\nbefore= \"x\",\nhalf= oops,\nafter= \"y\",\n}");
  write("texts/en/hopeless", "return {open= {");
  load("ru");
  EXPECT_EQ(tr("events.eat") + tr("events.drink") + tr("npc.ignat.name"), "СъестьВыпитьИгнат");

  load("en");
  EXPECT_EQ(strings.get("advices", 3).str(), "Look\nup");
  EXPECT_EQ(tr("events.eat"), "Eat");
  EXPECT_TRUE(strings["silent"].isText());
  EXPECT_EQ(tr("events.drink"), "Выпить");
  EXPECT_EQ(toJson(strings["b"]), R"({"1":"one","4":"four"})") << "a broken line loses only itself";
  EXPECT_EQ(tr("before") + tr("after"), "xy");
}

TEST_F(TextsTest, LookupsAndEdits) {
  write("texts/ru/a", R"(return {dialog= {search_dark= {title= "Темно"}},advices= {"раз","два"},lines= [[a
b]],written= "a<new_line>c"})");
  load("ru");
  Language& language = *main::language;
  EXPECT_EQ(language.get("dialog", "search_dark", "title").str(), "Темно");
  EXPECT_TRUE(language.get().isNothing());
  // Going on below a text gives nothing instead of an error.
  EXPECT_TRUE(language.get("dialog", "search_dark", "title", "more").isNothing());
  // A list is taken as a path, while a single text is one key even when it contains a dot. tr(),
  // by contrast, splits at the dots.
  EXPECT_EQ(language.getText(Value::list({"advices", 2})).str(), "два");
  EXPECT_TRUE(language.getText("advices.2").isNothing()) << "one key is not split";

  // The search runs the other way, from the text to its path. It compares the finished text, so a
  // line break is found whether it was typed inside [[ ]] or written as <new_line>.
  EXPECT_EQ(toJson(language.getFindText("Темно")), R"(["dialog","search_dark","title"])");
  EXPECT_EQ(toJson(language.getFindText("a\nb")), R"(["lines"])");
  EXPECT_EQ(toJson(language.getFindText("a\nc")), R"(["written"])");
  EXPECT_TRUE(language.getFindText("нет такого").isNothing());

  // Editing makes the branches that do not exist yet, and an empty value removes the entry.
  language.edit(Value::list({"barQuest", "q1", "name"}), "Дело");
  EXPECT_EQ(tr("barQuest.q1.name"), "Дело");
  language.edit(Value::list({"barQuest", "q1"}), {});
  EXPECT_TRUE(strings.get("barQuest", "q1").isNothing());
  // With "insert" the value is appended to a list under the key, which here starts with this one
  // element.
  language.edit("fresh", "один", "insert");
  EXPECT_EQ(strings["fresh"].length(), 1);
}

TEST_F(TextsTest, AMissingTextShowsItsKeyAndPlaceholdersAreFilled) {
  strings = Value::record({{"loss", "<num> из <num>, <name>"}});
  EXPECT_EQ(tr("no.such.text"), "no.such.text");
  // Each place is filled, also when a name occurs twice, but filled-in text is not searched again:
  // the name "<num>" stays as it is.
  EXPECT_EQ(tr("loss", {{"num", 3}, {"name", "<num>"}}), "3 из 3, <num>");
}

TEST_F(TextsTest, EditorsReplaceBranchesInTestBuilds) {
  write("texts/ru/a", R"(return {randomEvent= {old= {name= "Старое"}},city= {forest= "Лес",tula= "Тула"}})");
  // The three working copies act differently: the first replaces the whole randomEvent branch, the
  // second changes single places and keeps the others, and the third adds English pairs.
  document("random_event_language_list.lua", R"(return {new= {name= "Новое"}})");
  document("city.lua", "local st= {}\nst[\"tula\"]= \"Тула-2\"\nreturn st");
  document("en.lua", "return{\n{\"hello\",\"Hello\"},\n}");

  load("ru");
  EXPECT_TRUE(strings.get("randomEvent", "new").isNothing()) << "players never see working copies";

  TEST_BUILD = true;
  for (const char* language : {"ru", "en"}) {
    // The loop loads English last, which is why "hello" from en.lua is there afterwards.
    load(language);
    EXPECT_EQ(tr("randomEvent.new.name"), "Новое");
    EXPECT_TRUE(strings.get("randomEvent", "old").isNothing());
    EXPECT_EQ(tr("city.tula") + tr("city.forest"), "Тула-2Лес") << "other places keep their names";
  }
  EXPECT_EQ(tr("hello"), "Hello");
  // On Windows the working copies are not used even in a test build, so the written name is back.
  WINDOWS = true;
  load("ru");
  EXPECT_EQ(tr("city.tula"), "Тула");
}

TEST_F(TextsTest, ExportsAreSortedAndEscaped) {
  // Keys are sorted with numbers by value, so 2 comes before 10. The empty text and the false are
  // left out, the tab is dropped, the backslash is doubled and the line break becomes <new_line>.
  const Value tree = Value::record(
      {{"tip", Value::record({{10, "ten"}, {2, "a \"b\"\t\\\nc"}, {1, ""}})}, {"ok", "OK"}, {"flag", false}});
  ASSERT_TRUE(main::language->saveFile(tree, "en"));
  const std::string text = document("en.jsn");
  EXPECT_EQ(text,
            "[{\"code\":\"ok\",\"en\":\"OK\"},\n"
            "{\"code\":\"tip.2\",\"en\":\"a \\\"b\\\"\\\\<new_line>c\"},\n"
            "{\"code\":\"tip.10\",\"en\":\"ten\"}\n]");
  // Reading the export back makes sure that the escapes form valid JSON.
  EXPECT_EQ(fromJson(text).length(), 3);
}

TEST_F(TextsTest, NewTextsAreThoseThatEnglishLacks) {
  write("texts/generated", R"(return {{key= "made",words= "{old}"}})");
  write("texts/ru/a", R"(return {old= "Старый",new= "Новый",npc= {ignat= {name= "Игнат"}}})");
  write("texts/en/a", R"(return {old= "Old"})");
  load("ru");
  strings.set("typed", "!");  // in an editor, and not saved yet
  ASSERT_TRUE(main::language->saveNewText());
  // Only "new" is reported. "old" has its English text, "made" is generated from another text,
  // "typed" stands only in the tree, and the name under npc is left out as well.
  EXPECT_EQ(document("en_ru_new.jsn"), "[{\"code\":\"new\",\"ru\":\"Новый\"}\n]");
  // Finding the new texts must not leave the tree in use without its generated or unsaved entries.
  EXPECT_EQ(tr("made") + tr("npc.ignat.name") + tr("typed"), "СтарыйИгнат!") << "the tree is whole again";

  main::language->saveNewStrings(Value::record({{"old", "x"}}), "ru", "en");
  // The given Russian text has an English one already, so the export is an empty list, but the
  // file is still written.
  EXPECT_EQ(document("en_ru_new.jsn"), "[\n]");
}

TEST_F(TextsTest, TranslatedExportsBecomeLists) {
  TEST_BUILD = true;
  document(
      "de.json",
      R"([{"code":"a.b","de":"sag \"ja\""},{"code":"c","ru":"x"},{"code":"d","de":"zwei<new_line>Zeilen"}])");
  document("fr.json", "not JSON");
  EXPECT_TRUE(main::language->convertJsonToLocalization());
  // The entry without German text is skipped. A text with quotes is put in [[ ]], while <new_line>
  // stays as a mark to be turned into a line break on loading. An export that is not JSON gives an
  // empty file, and a language without an export gets none.
  EXPECT_EQ(document("de_new.lua"), "{\"a.b\",[[sag \"ja\"]]},\n{\"d\",\"zwei<new_line>Zeilen\"},\n");
  EXPECT_EQ(document("fr_new.lua"), "");
  EXPECT_EQ(document("en_new.lua"), "(missing)");
}

TEST_F(TextsTest, ListsAreCheckedAndPruned) {
  write("texts/ru/a", R"(return {a= "а",b= {c= "в"}})");
  write("texts/en/a",
        "return{\n{\"a\",\"1\"},\n{\"a\",\"2\"},\n{\"a\",\"3\"},\n{\"b.c\",\"\"},\n{\"b.gone\",\"x\"},\n}");
  load("ru");
  const Value found = main::language->getDuplicateInLocalization();
  // The first "a" is fine and each repetition is reported, hence two entries, while b.c is named
  // for its empty text. The unknown b.gone is not reported here.
  EXPECT_EQ(
      toJson(found["en"]),
      R"([{"isSameCode":true,"code":"a"},{"isSameCode":true,"code":"a"},{"notText":true,"code":"b.c"}])");
  EXPECT_EQ(found.count(), 1) << "languages without faults are left out";

  // Removes only keys that Russian does not have. Repetitions and empty texts stay, so this does
  // not replace the check above.
  EXPECT_TRUE(main::language->removeUnusedStrings());
  EXPECT_EQ(document("en_new.lua"),
            "return{\n{\"a\",\"1\"},\n{\"a\",\"2\"},\n{\"a\",\"3\"},\n{\"b.c\",\"\"},\n}");
}

TEST_F(TextsTest, ChangedRussianTextsAreReportedWithTheirTranslations) {
  TEST_BUILD = true;
  write("texts/ru/a", R"(return {quests= {q= {name= "Новое имя","шаг"}}})");
  write("texts/en/a", R"(return {quests= {q= {name= "Name"}}})");
  // The older Russian texts lie in a working copy without the outer "quests" key. Only what
  // differs is reported: the equal "шаг" is not, nor is "gone", which has no present text.
  document("language_strings/language_quest_list.lua",
           R"(return {q= {name= "Имя","шаг"},gone= {name= "x"}})");
  EXPECT_TRUE(main::language->saveAllEditedStrings());
  EXPECT_EQ(document("edited_strings.json"),
            R"([{"code":"quests.q.name","ru":"Новое имя","ru_old":"Имя","en":"Name"}])");
}

TEST_F(TextsTest, NamedTextsThatNobodyWroteAreFound) {
  write("texts/ru/a", R"(return {here= "x",weather= {frost= {name= "Мороз"}},city= {tula= "Тула"}})");
  write("items/list",
        R"(return {{id= "a",nameId= {"city","tula"}},{id= "b",nameId= {"city","omsk"},textId= 4},
    {id= "c",deep= {{textId= "nowhere"},{nameId= "tula"}}}})");
  // The sources name texts in several ways. Calls in comments are ignored, and of a path with a
  // variable in it only the part before the variable can be checked, so "weather" passes and
  // "climate" does not.
  document("source/a.cpp", R"(
    tr("here"); tr("gone.key", {{"num", 1}});  // tr("only.a.comment")
    strings.get("weather", id, "name"); strings.get("weather", "frost", "text"); strings["climate"][id];
  )");
  load("ru");
  std::vector<std::string> keys;
  for (const MissingText& text : missingTexts(engine::pathOf("source", engine::Folder::documents)))
    keys.push_back(text.key);
  // Names in the sources come first, then those in the content. There a nameId may be a path, the
  // number 4 is no name, tables are searched to any depth, and the plain nameId "tula" is not
  // reported.
  EXPECT_THAT(keys, ElementsAre("gone.key", "weather.frost.text", "climate", "city.omsk", "nowhere"));
}

// What a language list with some of the pieces looks like.
constexpr std::string_view kPieces = R"lua(return {
barrel= {name= "Barrel"},moonshine= {name= "Moonshine"},fermentation_done= "ready",
fermentation_description_done= "Drink it.",seedbag= "Seeds (<name>)",
                           apple = {name = "Apple"}, greenhouse = {name = "Greenhouse"}, grow = "growing",
                           cropOf = "Plant: <name>", colon = ": ", nameWithin = "small",
                           withState = "<name> (<state>)", withPart = "<name> <state>", brewAge = "Aged",
                           year = {"год", "года", "лет"}, build = {name = "Build"}, well = {name = "Well"},
                           pm = {name = "Makarov"}, damaged = "damaged", broken = "broken",
                           gas = {name = "Petrol"}, ltr = "L",
                           diseases = {broken = "Broken", ribs = "ribs",
                                       broken_ribs = {name = "?", description = "It hurts."}},
                           geted = "Got::", newYear = "С Новым Годом!",
                           xp_instant_text = "<num> points, <num>", recomendedLevel = "Level",
                           quests = {familyMatters = {["1_up"] = "Up",
                                                      ["1_dream"] = {"line 1", "line 2"},
                                                      ["1_down"] = "Down",
                                                      ["2_up"] = "Up",
                                                      ["2_dream"] = {},
                                                      ["2_down"] = "Down",
                                                      ["6_up"] = "Up",
                                                      ["6_dream"] = {"last"}},
                                     searchOfTruth = {[41] = "Text", ["41_lock"] = "Locked"},
                                     halloween_hunt = {[3] = "Hunt"}},
                           diary_sasha_text_parts = {"1", "2", "3", "4",  "5",  "6",
                                                     "7", "8", "9", "10", "11", "12"},
                           diary_sasha1 = {name = "Diary"}, embaQuestHint = {"hint", [9] = "dropped"},
                           embaLabLevelHint = "Lab <num>", human_skeleton = {name = "Skeleton"},
                           npc = {ignat = {choice = {[5] = "So?"}}},
})lua";

TEST_F(ShippedTexts, RulesMakeTextsOfOthers) {
  Value tree = readList(kPieces).value;
  // Adds the made texts to the same tree. The pieces are English, apart from the forms of "year"
  // and the New Year greeting.
  generateTexts(tree, "en");
  // The expected "nil" rows show that a rule whose pieces are not all there makes nothing, as with
  // gshg_broken or diary_sasha2. A name inside another text is put in lower case: "Seeds (<name>)"
  // and "Apple" give "Seeds (apple)". The form of the year follows its number, 1 год but 40 лет.
  // An existing description of broken_ribs is kept while its name "?" is replaced, and an empty
  // dream leaves three line breaks between Up and Down.
  const struct {
    const char *key, *text;
  } cases[] = {
      {"barrel_moonshine_done.name", "Barrel (moonshine): ready"},
      {"seed_apple.name", "Seeds (apple)"},
      {"greenhouse_apple_grow.name", "Greenhouse (apple): growing"},
      {"events.crop_apple", "Plant: apple"},
      {"apple_wine_XL.description", "Aged 40 лет."},
      {"apple_wine_I.description", "Aged 1 год."},
      {"well_build.description", "\n\nWell\n"},
      {"gshg_broken", "nil"},
      {"pm_broken.name", "Makarov (damaged)"},
      {"gas_30_name", "Petrol 30 L"},
      {"diseases.broken_ribs.name", "Broken ribs"},
      {"diseases.broken_ribs.description", "It hurts."},
      {"diseases.broken_ArmLeft", "nil"},
      {"received", "Got"},
      {"newYearLower", "с новым годом"},
      {"xp_instant_250_text", "250 points, 250"},
      {"quests.familyMatters.1", "Up\n\nline 1\nline 2\n\nDown"},
      {"quests.familyMatters.2", "Up\n\n\nDown"},
      {"quests.familyMatters.6", "Up\n\nlast"},
      {"quests.searchOfTruth.41", "Text\nLocked"},
      {"quests.halloween_hunt.3", "Hunt\n\n[Level: 30]"},
      {"diary_sasha1.text", "1\n2\n3\n4\n\n5\n6\n7"},
      {"diary_sasha2", "nil"},
      {"embaQuestHint.9", "nil"},
      {"embaQuestHint.36", "Lab 17"},
      {"embaQuestHint.1", "hint"},
      {"npc.default.episode.1006", "So?"},
      {"superhard_desc", "nil"},
      {"berserk.name", "Шайтанмашина"},
  };
  for (const auto& [key, text] : cases) EXPECT_EQ(textAt(tree, key).str(), text) << key;
  // Both keys share one table, so a change under one shows under the other. Copying the record
  // would break this.
  tree["human_skeleton"].tableOrNull()->set("name", "Bones");
  EXPECT_EQ(textAt(tree, "human_skeleton_loot.name").str(), "Bones") << "one record under two keys";
}

TEST_F(ShippedTexts, TheStoreGivesItsName) {
  const struct {
    bool rustore, huawei, android, ios;
    const char* name;
  } cases[] = {{true, false, true, false, "ruStore"},
               {false, true, true, false, "AppGallery"},
               {false, false, true, false, "Google Play"},
               {false, false, false, true, "Game Center"},
               {false, false, false, false, "Other"}};
  for (const auto& [rustore, huawei, android, ios, name] : cases) {
    // All four flags are set in each case, so none is left over from the one before. The store
    // flags appear together with ANDROID and have to win over it.
    RUSTORE = rustore, HUAWEI = huawei, ANDROID = android, IOS = ios;
    Value tree = Value::table();
    setFixedTexts(tree, "en");
    EXPECT_EQ(tree["platformName"].str(), name);
    // The tree is empty, so only the space and the store's name remain of this text.
    EXPECT_EQ(tree["notAccessAccount"].str(), " " + std::string(name));
  }
}

TEST_F(ShippedTexts, LanguagesAndOldChangesStandInEveryTree) {
  Value german = Value::table(), russian = Value::table();
  setFixedTexts(german, "de");
  setFixedTexts(russian, "ru");
  EXPECT_EQ(german["language"].count(), 10);
  EXPECT_EQ(german.get("language", "br").str(), "Português \n brasileiro");
  EXPECT_EQ(german.get("lang_ok", "en").str(), "OK");
  EXPECT_EQ(german["language_choose_de"].str(), "Die Sprache auf Deutsch umstellen?");

  // For each release number, the count of lines in Russian and then in German. They differ only
  // for 750, with 7 and 6.
  const std::pair<int, std::pair<int, int>> versions[] = {{701, {9, 9}}, {706, {6, 6}}, {723, {11, 11}},
                                                          {728, {5, 5}}, {737, {7, 7}}, {748, {3, 3}},
                                                          {750, {7, 6}}, {760, {5, 5}}};
  for (const auto& [version, lines] : versions) {
    EXPECT_EQ(russian.get("list_changes", version).length(), lines.first) << version;
    EXPECT_EQ(german.get("list_changes", version).length(), lines.second) << version;
  }
}

TEST_F(ShippedTexts, EnglishIsWhole) {
  EXPECT_THAT(untranslatedTexts("en"), IsEmpty());
  // A key on the waiting list stands in for untranslated texts in each language, which works only
  // if English has something under it.
  for (const Value& key : content("texts/waiting").items())
    EXPECT_TRUE(shippedTexts("en").get(textPath(key.text())))
        << key.str() << " waits, but has no English text";
}

class Translation : public ShippedTexts, public testing::WithParamInterface<const char*> {
 protected:
  // Collects the distinct marks from < to >, so "<num> of <num>, <name>" gives two. Order and
  // number of uses are not compared, because a translation may need others. An opening mark that
  // is never closed ends the search.
  static std::set<std::string> placeholdersOf(const std::string& text) {
    std::set<std::string> found;
    for (size_t open = 0, close = 0; (open = text.find('<', close)) != std::string::npos;) {
      if ((close = text.find('>', open)) == std::string::npos) break;
      found.insert(text.substr(open, close - open + 1));
    }
    return found;
  }
};

TEST_P(Translation, HasOnlyKnownKeysEachOnceWithItsPlaceholders) {
  std::map<std::string, std::string> english;
  for (const TextEntry& entry : shippedList("en")) english[entry.key] = entry.text;
  // Broken lines are reported on stderr while a list is read. English is read before the capture
  // starts, so only the tested language is judged.
  testing::internal::CaptureStderr();
  const std::vector<TextEntry> list = shippedList(GetParam());
  EXPECT_EQ(testing::internal::GetCapturedStderr(), "") << "a line is broken";
  std::set<std::string> met;
  for (const auto& [key, text] : list) {
    // insert() tells whether the key was new. The list is walked entry by entry because a map
    // would hide repetitions.
    EXPECT_TRUE(met.insert(key).second) << key << " stands twice";
    if (english.contains(key))
      EXPECT_EQ(placeholdersOf(text), placeholdersOf(english[key])) << key;
    else
      ADD_FAILURE() << key << " is unknown";
  }
}

// What only moderators and those who make the content read stays English.
TEST_P(Translation, LacksNothingThatAPlayerReads) {
  // Keys from these five English files are excused. Any other English text has to be there as text
  // in the translation, and a table in its place fails too.
  std::set<std::string> left;
  for (const char* file : {"editor", "editor_entries", "loot_editor", "map_editors", "moderation"})
    for (const TextEntry& entry : flatten(content("texts/en/" + std::string(file)))) left.insert(entry.key);
  // Guards the form of the collected keys. Without their leading part they would never match those
  // compared below.
  EXPECT_THAT(left, Contains("editor.workshop"));
  const Value translated = shippedTexts(GetParam());
  for (const auto& [key, text] : flatten(shippedTexts("en")))
    EXPECT_TRUE(left.contains(key) || textAt(translated, key).isText()) << key;
}

// The language code becomes the last part of the test's name, so a failure shows at once which
// translation it concerns.
INSTANTIATE_TEST_SUITE_P(Languages, Translation,
                         testing::Values("de", "br", "fr", "es", "it", "id", "ko", "ja"),
                         [](const auto& language) { return std::string(language.param); });

TEST_F(ShippedTexts, EveryTextThatTheGameNamesIsWritten) {
  main::setting->edit("language", "ru");
  main::language->load();
  // A lower limit, so that new tips may be added while a list that is read only in part is
  // noticed.
  EXPECT_GE(strings["loadingTip"].length(), 86);
  // Goes through the real sources and content with the scan tested above on small examples, and
  // reports each text that is named but not written, with the place that names it.
  for (const MissingText& text : missingTexts(projectFolder() + "/src"))
    ADD_FAILURE() << text.where << " names " << text.key;
}

}  // namespace
}  // namespace vastel
