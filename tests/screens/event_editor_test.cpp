/*
 * Works the event editor as a user would, typing into fields, picking rows and pressing buttons,
 * and checks the event data, the saved files and what a new start reads from them. Text typed into
 * a field is stored when the field loses focus, which the helpers type and visit rely on.
 * Comparisons across a save use shownTexts or copies taken beforehand, because readAgain replaces
 * what is in memory.
 */
#include <gtest/gtest.h>

#include "base/constants.h"
#include "base/json.h"
#include "base/text.h"
#include "rules/battle/battle.h"
#include "rules/events/editing.h"
#include "rules/events/random_event.h"
#include "screens/editor/kit.h"
#include "screens/editor/trowle.h"
#include "services/texts/language.h"
#include "shown_game.h"
#include "ui/choice.h"
#include "ui/layers.h"

namespace vastel {
namespace {

constexpr Key kEvent = "editor_event_main", kEpisode = "editor_event_episode",
              kChoice = "editor_event_choice";

class EventEditor : public testing::Test, protected ShownGame {
 protected:
  EventEditor() {
    TEST_BUILD = true;
    editor::EditorModule::defineAll();
  }

  static RandomEvent& all() { return *main::randomEvent; }
  static void open(Key id, Key name, const Value& record) {
    screens().open(id, Value::record({{name, record}}));
  }
  // Lets 400 ms of engine time pass first, so the rows are read after the last action has taken
  // effect. The list is fetched anew each time; rows kept from before a press may be outdated.
  static std::vector<Widget> rows(Key screenId, Key listId) {
    engine::advance(400);
    return ScrollWidget(screen(screenId)[listId]).rows();
  }
  // Goes through typing and not only setText, so the field sees input as from a keyboard. Dropping
  // the focus at the end is what stores the value or puts the old one back.
  static void type(Key screenId, Key fieldId, std::string_view text) {
    const engine::Ref<engine::TextField> field(screen(screenId)[fieldId].as<engine::TextField>());
    field->focus();
    field->setText("");
    field->type(text);
    engine::dropFocus();
  }
  // Comes into a field and leaves it again.
  static void visit(Key screenId, Key fieldId) {
    screen(screenId)[fieldId].as<engine::TextField>()->focus();
    engine::dropFocus();
  }
  // The index counts from 0 among the rows now listed, so a search changes what it means. A picker
  // has to be open.
  static void pickRow(size_t index) {
    main::button->run(rows("editor_select", "list").at(index));
    press("editor_select_confirm");
  }
  // The next start of a test build, as far as events go.
  static void readAgain() {
    main::language->load();
    all().initAll();
  }
  // Every name and text as the game shows it.
  static Value shownTexts() {
    Value texts = Value::table();
    for (const auto& [id, event] : all().getAll()) {
      texts.sub(id).set("name", event["name"]);
      for (const Key family : {Key("episodeTable"), Key("choiceTable")})
        for (const auto& [number, part] : event[family]) texts.sub(id).sub(family).set(number, part["text"]);
    }
    return texts;
  }
};

// The same game without TEST_BUILD and without the editor modules.
class ShippedGame : public testing::Test, protected ShownGame {};

TEST_F(ShippedGame, HasNoWorkshop) {
  for (const Key id : {Key("admin_menu"), Key("editor_select"), kEvent}) EXPECT_FALSE(screens().getTable(id));
  EXPECT_FALSE(main::trowle);
}

TEST_F(EventEditor, ThePickerMarksFiltersAndHandsBack) {
  Value got;
  const auto pick = [&](const char* list, const char* marked, bool isMultiple) {
    got = {};
    editor::pick({"", fromJson(list).items(), fromJson(marked), isMultiple},
                 [&](const Value& keys) { got = keys; });
  };
  // With several choices allowed, picking a marked row unmarks it: row 1 is "en", which leaves
  // "ru".
  pick(R"(["ru", "en", "de"])", R"(["ru", "en"])", true);
  pickRow(1);
  EXPECT_EQ(toJson(got), R"(["ru"])");
  // A mark given as a single key and not as a list is not carried along, so picking "en" returns
  // it alone.
  pick(R"(["ru", "en"])", R"("ru")", true);
  pickRow(1);
  EXPECT_EQ(toJson(got), R"(["en"])");

  // Five items make four rows, because 3 and the record with id 3 are the same key.
  pick(R"([3, {"id": 3}, {"id": 120, "name": "Ёлка"}, 12, 412])", "3", false);
  EXPECT_EQ(rows("editor_select", "list").size(), 4u);
  // One character does not filter yet: "1" still lists 3. From two on, "12" finds 120, 12 and 412,
  // and letters match whatever their case, Cyrillic ones too.
  for (const auto& [search, count] : {std::pair("1", 4u), {"12", 3u}, {"ёЛ", 1u}}) {
    type("editor_select", "search", search);
    EXPECT_EQ(rows("editor_select", "list").size(), count) << search;
  }
  press("editor_select_confirm");
  EXPECT_TRUE(got.isNothing()) << "a search forgets what was marked";
}

TEST_F(EventEditor, ThePopupLiesAboveBelowOrBesideItsEntry) {
  const auto panelBeside = [](double y, double height) {
    const Widget cell = obj::create({.parent = engine::Ref(main::graphic->getLayer("top")),
                                     .width = 100,
                                     .height = height,
                                     .x = SW - 60,
                                     .y = y});
    editor::showEntry(
        "need", Value::list({"wood"}), cell, [] {}, [] {});
    return screen("editor_cell_info")["panel"]->screenBounds();
  };
  // Positions are those of middles. The cell at 800 has its top at 750, where the popup above it
  // ends; the one at 60 reaches down to 110, where the popup below begins. The third leaves only
  // 50 free at either end, so the popup goes to the left edge of the cell, SW - 60 - 50 = SW -
  // 110.
  const engine::Rect above = panelBeside(800, 100), below = panelBeside(60, 100),
                     beside = panelBeside(SH / 2, SH - 100);
  EXPECT_NEAR(above.y + above.height, 750, 3);
  // The cell is so near the right border that the popup is pushed back to end at it.
  EXPECT_NEAR(above.x + above.width, SW, 3);
  EXPECT_NEAR(below.y, 110, 3);
  EXPECT_NEAR(beside.x + beside.width, SW - 110, 3);
}

TEST_F(EventEditor, AllShippedEventsAreReadAsTheyWereSaved) {
  const Value before = all().getAll().copy();
  ASSERT_TRUE(all().saveObjList());
  // Both sources are taken before reading again, so that the second writing can be compared with
  // the first, character for character.
  const std::string events = all().getObjListSource(), texts = all().getLanguageListSource();
  readAgain();
  EXPECT_EQ(all().getAll().count(), before.count());
  for (const auto& [id, event] : before) EXPECT_TRUE(event.sameAs(all().get(id))) << id.text();
  EXPECT_TRUE(all().getObjListSource() == events);
  EXPECT_TRUE(all().getLanguageListSource() == texts);
}

TEST_F(EventEditor, OpeningAndStoringChangesNothing) {
  const Value before = all().getAll().copy(), texts = strings["randomEvent"].copy();
  for (const auto& [id, event] : all().getAll()) {
    open(kEvent, "eventObj", event);
    // Leaving a field stores its value even when nothing was typed, so a visit is enough to show
    // whether reading and storing agree.
    visit(kEvent, "name");
    for (const Value& episode : story::getEpisodeObjList(event))
      open(kEpisode, "episodeObj", episode), visit(kEpisode, "id");
    screens().close(kEpisode);
    for (const Value& choice : story::getChoiceObjList(event))
      open(kChoice, "choiceObj", choice), visit(kChoice, "text");
    screens().close(kChoice);
  }
  for (const auto& [id, event] : before) EXPECT_TRUE(event.sameAs(all().get(id))) << id.text();
  EXPECT_TRUE(texts.sameAs(strings["randomEvent"]));
}

TEST_F(EventEditor, AnEventIsWrittenRenamedAndReadAgain) {
  screens().open("editor_event_list");
  press("el_new");
  const Value event = screen(kEvent)("eventObj");
  // Quotes, doubled brackets, line breaks and a backslash are what Lua text would trip over if
  // they were written without escaping.
  type(kEvent, "name", "The \"well\" [[1]]");
  press("eem_addition_add");
  // The first confirmed pick leads to a second picker, and both together give the event its chance
  // of 0.1.
  pickRow(1);
  pickRow(2);
  EXPECT_EQ(event["chance"], Value(0.1));
  press("eem_episode_list");
  press("eel_new");
  type(kEpisode, "text", "\n\"Deep,\" he said \\n\n[[and cold]]");
  // An id must be a whole number above 0. Each refused text puts the old id back when the field is
  // left.
  for (const char* refused : {"", "0", "1.5", "first"}) type(kEpisode, "id", refused);
  EXPECT_EQ(screen(kEpisode)["id"].getText(), "1");
  press("eee_choice_new");
  // Has to stay text: read as a number it would come back as 7.
  type(kChoice, "text", "007");
  // Blank parts are dropped and the rest is split into numbers and words, which gives [2,5,"end"].
  type(kChoice, "goToEpisode", "2, ,, 5,end");
  press("eec_prop_add");
  pickRow(12);
  // Closed from the innermost screen outwards, back to the event, whose id is typed next.
  for (const Key close : {Key("eec_close"), Key("eee_close"), Key("eel_close")}) press(close);
  type(kEvent, "id", "12] \"odd\"");
  const Value texts = shownTexts();
  press("eem_save");
  EXPECT_EQ(animations().texts("warning").back(), tr("allChangesSaved"));

  readAgain();
  EXPECT_TRUE(shownTexts().sameAs(texts));
  const Value choice = story::getChoice(all().get("12] \"odd\""), 1);
  EXPECT_EQ(choice["text"], Value("007"));
  EXPECT_EQ(toJson(choice["goToEpisode"]), R"([2,5,"end"])");
  EXPECT_EQ(choice["toDrop"], Value(false));
}

TEST_F(EventEditor, ChangingASharedTextLeavesTheOthersTheirs) {
  const Value event = all().newEventObj(), first = story::newEpisodeObj(event),
              twin = story::newEpisodeObj(event), third = story::newEpisodeObj(event);
  story::setAttribute(event, "name", "An only name");
  // Both pages now have the same text, and the copy made below starts with the texts of its
  // original. Changing one holder afterwards must not reach the others.
  story::setAttribute(twin, "text", first["text"]);
  all().copyEventObj(event);
  story::setAttribute(event, "name", "Another name");
  story::setAttribute(twin, "text", "Its own words");
  story::remove(third);
  // Renamed twice before saving, so the texts have to follow the event through an id that never
  // gets into a file.
  story::setAttribute(event, "id", "451");
  story::setAttribute(event, "id", "452");
  const Value texts = shownTexts();
  ASSERT_TRUE(all().saveObjList());
  readAgain();
  EXPECT_TRUE(shownTexts().sameAs(texts));
}

TEST_F(EventEditor, AFailedSaveSaysSoAndABrokenCopyIsKept) {
  const std::string texts = "random_event_language_list.lua", events = "random_event_list.lua";
  engine::writeFile(texts, "return {}");
  // A folder under the name of the events file makes writing that file fail. The texts file must
  // then keep its old content, or texts and events would no longer belong together.
  engine::makeFolder(events);
  screens().open("editor_event_list");
  press("el_save");
  EXPECT_EQ(screen("message")["title"].getText(), tr("error"));
  EXPECT_EQ(engine::readFile(texts), "return {}");

  // The folder has to go before a file can take its name.
  std::filesystem::remove(engine::pathOf(events, engine::Folder::documents));
  // The mistake is on the second line, and the message has to name the file and that line.
  engine::writeFile(events, "return {\n{id= }");
  testing::internal::CaptureStderr();
  all().initAll();
  EXPECT_NE(testing::internal::GetCapturedStderr().find(events + ":2:"), std::string::npos);
  ASSERT_TRUE(all().saveObjList());
  // Saving replaces the broken file, so its content must be found in some other file of the
  // folder.
  EXPECT_TRUE(std::ranges::any_of(engine::listFiles(""), [](const std::string& file) {
    return engine::readFile(file) == "return {\n{id= }";
  }));
}

TEST_F(EventEditor, StartsMoveWholeAndFallBackToTheFirstPage) {
  Value event = all().newEventObj();
  open(kEvent, "eventObj", event.set("episodeStart", fromJson(R"([2, {"episodeId": 3, "needLevel": [5]}])")));
  // Moves the second start up; its needLevel has to travel with it and not stay at the old place.
  main::button->run(rows(kEvent, "starts").at(1)["eem_ep_start_up"]);
  EXPECT_EQ(toJson(event["episodeStart"]), R"([{"episodeId":3,"needLevel":[5]},2])");
  // Three deletions for two starts: the last one meets the fallback, so a row is still there and
  // the start remains page 1.
  for (int time = 0; time < 3; ++time) main::button->run(rows(kEvent, "starts").at(0)["eem_ep_start_del"]);
  EXPECT_EQ(event["episodeStart"], Value(1));
}

TEST_F(EventEditor, OnlyItsLastPageDeletesAnAnswer) {
  const Value event = all().newEventObj(), choice = story::newChoiceObj(event);
  const Value pages[] = {story::newEpisodeObj(event), story::newEpisodeObj(event)};
  for (const Value& page : pages) story::addChoiceObj(page, choice);
  for (const Value& page : pages) {
    // Checked at the start of each round: after the first page has dropped the answer, the second
    // still offers it.
    EXPECT_TRUE(story::getChoice(event, 1));
    open(kEpisode, "episodeObj", page);
    // From the last row to the first, so that a deletion does not shift the row still to come.
    for (const size_t row : {1, 0}) main::button->run(rows(kEpisode, "choices").at(row)["eee_choice_delete"]);
  }
  EXPECT_FALSE(story::getChoice(event, 1));
  // Answer 0 outlives the deletions.
  EXPECT_TRUE(story::getChoice(event, 0));
}

TEST_F(EventEditor, ABattleGainsAndLosesMaps) {
  const Value group = Value::record({{"mapId", "old"}});
  screens().open("editor_event_enemy",
                 Value::record({{"classId", "enemyGroup"}, {"obj", Value::list({group})}}));
  // The single text "old" has to become a list when a map joins it. Two picks of row 0 leave two
  // maps, with "old" among them.
  for (int time = 0; time < 2; ++time) press("eeen_add_map"), pickRow(0);
  EXPECT_EQ(group["mapId"].length(), 2);
  EXPECT_EQ(group["mapId"][1], Value("old"));
  for (int time = 0; time < 2; ++time)
    main::button->run(rows("editor_event_enemy", "maps").at(0)["eeen_remove_map"]);
  // With the last map gone the field itself disappears and no empty list stays behind.
  EXPECT_EQ(group.count(), 0);
  ComboWidget(screen("editor_event_enemy")["id"]).select(2);
  // Option 2 of the combo is element 1 of the groups.
  EXPECT_EQ(group["id"], Value(main::battle->enemy.getGroupAll()[1]));
}

TEST_F(EventEditor, ShiftAndADigitPressTheButtonsOfOpenScreens) {
  GOOGLE_PC = false;
  main::trowle.make();
  screens().open("main_menu");
  const auto release = [](std::string_view key, bool isShift) {
    engine::keys.send({.key = key, .isDown = false, .isShift = isShift});
  };
  release("2", false);
  // Neither a digit without Shift nor "99" with it may press a button.
  release("99", true);
  EXPECT_FALSE(screens().isOpen("profile_menu"));
  release("2", true);
  EXPECT_TRUE(screens().isOpen("profile_menu"));
}

TEST_F(EventEditor, TheToolsCountAndWalk) {
  const Widget group = obj::create({.group = true});
  for (int time = 0; time < 2; ++time) obj::create({.parent = group, .width = 1, .height = 1});
  // The group counts itself as an object, 1 + 2 = 3, but not as an image.
  EXPECT_EQ(Trowle::countObj(*group.as<engine::Group>()), 3);
  EXPECT_EQ(Trowle::countImage(*group.as<engine::Group>()), 2);
  // In a square of three by three numbered row by row, the walk goes round the edge, leaves out 5
  // and ends where it began.
  EXPECT_EQ(Trowle::test(1, 1, 3, true), (std::vector{1, 2, 3, 6, 9, 8, 7, 4, 1}));
}

}  // namespace
}  // namespace vastel
