/*
 * Drives the forms that turn typed answers into event entries, first directly through fillForm,
 * checkForm and buildEntry, then through the open editor screens, and last through the graph of an
 * event's pages. Most tests parse a record from Lua text, open an editor on one of its entries,
 * set fields, press the accepting button and compare the record with the expected one. The editors
 * write into the record they were given, so a test that expects no change takes a copy first. The
 * graph tests share one small event and tap it at points computed from its layout.
 */
#include <gtest/gtest.h>

#include <algorithm>
#include <set>

#include "base/json.h"
#include "base/list_text.h"
#include "base/text.h"
#include "engine/input.h"
#include "rules/craft/deed.h"
#include "rules/events/editing.h"
#include "rules/events/random_event.h"
#include "screens/editor/entry_cells.h"
#include "screens/editor/entry_forms.h"
#include "screens/editor/graph_layout.h"
#include "screens/editor/kit.h"
#include "shown_game.h"
#include "ui/choice.h"

namespace vastel::editor {
namespace {

// The source is a bare table literal; the added word makes it a Lua chunk that returns the table.
Value parse(const std::string& source) { return readList("return " + source).value; }

std::vector<EntryForm> allForms() {
  std::vector<EntryForm> forms = needKindList();
  for (const EntryForm& form : giveKindList()) forms.push_back(form);
  return forms;
}
// The kind has to be in one of the two lists, since the found position is dereferenced as it is.
// Needs come before gives, so a kind present in both would yield the need form.
EntryForm formOf(Key kind) {
  const std::vector<EntryForm> forms = allForms();
  return *std::ranges::find(forms, kind, &EntryForm::kind);
}

class EntryEditors : public testing::Test, protected ShownGame {
 protected:
  EntryEditors() {
    launch();
    EditorModule::defineAll();
  }
  static void press(Key screenId, Key buttonId) { main::button->run(screen(screenId)[buttonId]); }
  // Presses the button that accepts the editor which is open; false when there is none or it stays open.
  static bool acceptEditor() {
    // The first open screen in this order is the one accepted, so a need or give editor lying over
    // the after-battle editor goes first. The comma makes the press happen before the screen is
    // looked up again: a refused answer leaves it open and gives false.
    for (const auto& [id, button] : {std::pair<Key, Key>{"editor_obj_need", "editor_obj_n_ok"},
                                     {"editor_obj_give", "editor_obj_g_ok"},
                                     {"editor_event_area", "eea_confirm"},
                                     {"editor_event_enemy", "eeen_save"},
                                     {"editor_event_onafter", "eeo_confirm"}})
      if (screens().screen(id)) return press(id, button), !screens().screen(id);
    return false;
  }
  static void change(const Value& record, Key key, size_t at = 0) {
    // A key may hold several entries; by default the first is opened.
    changeEntry(record, cellsOf(record, key).at(at), {});
  }
};

TEST_F(EntryEditors, EveryFormWritesAKeyThatTheGameKnows) {
  // These two forms are stored under another key than their own kind, so the rule and the written
  // cell are looked up under that key.
  const std::map<Key, Key> storedAs = {{"needItemTag", "need"}, {"teleportToXY", "teleportTo"}};
  const std::set<Key> ofTheStory = {"episodeStart", "enemyEventGroup", "onAfterWin",
                                    "onAfterLose",  "animation",       "minigameCodeList"};
  const std::set<Key> neverOffered = {"needKey", "setKey"};
  EXPECT_EQ(needKindList().size(), 22u);
  EXPECT_EQ(giveKindList().size(), 31u);
  for (const EntryForm& form : allForms()) {
    SCOPED_TRACE(form.kind.text());
    const Key key = storedAs.contains(form.kind) ? storedAs.at(form.kind) : form.kind;
    // Two truth values that must differ: a key either has an action rule or stands in one of the
    // sets above, not both. "need" has a rule and is in neither set, while "animation" is in a set
    // and must have none.
    EXPECT_NE(action::ruleOf(key) != nullptr, ofTheStory.contains(key) || neverOffered.contains(key));
    // Only the rule is checked for this kind; its form is not filled in below.
    if (key == Key("episodeStart")) continue;

    // Filling from nothing gives the default answers. Inputs are then overwritten with "1", and a
    // field that offers rows but is still unanswered takes its last row, so the form has something
    // to pass checkForm with.
    Answers answers = fillForm(form, {});
    for (size_t at = 0; at < answers.size(); ++at) {
      const FormField& field = form.fields[at];
      if (field.control == FormField::Control::input) answers[at] = "1";
      if (!field.rows) continue;
      ASSERT_FALSE(field.rows().empty()) << field.name.text();
      if (answers[at].isNothing()) answers[at] = field.rows().back();
    }
    EXPECT_EQ(checkForm(form, answers), "");
    const Value record = Value::table();
    // Written under the form's kind but read back under the stored key: a needItemTag entry must
    // turn up as the single cell of "need".
    story::setObjCell(record, {form.kind, {}, buildEntry(form, answers)["obj"]});
    EXPECT_EQ(cellsOf(record, key).size(), 1u);
  }
}

TEST_F(EntryEditors, AnswersBecomeEntriesAndComeBack) {
  // Answers follow the order of the form's fields, and the entry drops what is false or blank. For
  // "need", a true third answer becomes the third value, a true fourth isInvert and a true fifth
  // spendPart. Text is converted on the way: "2" becomes 2, "false" becomes a boolean and "a, b" a
  // list. A blank before a positional value stays as nil, as in {nil, 20}, so that 20 keeps the
  // second place.
  const struct {
    Key kind;
    Answers answers;
    const char* entry;
  } cases[] = {
      {"need", {"wood", "2", false, true, false}, R"({"wood", 2, isInvert= true})"},
      {"need", {"wood", "2", true, false, true}, R"({"wood", 2, true, spendPart= true})"},
      {"needQuestKey", {"seen", "false", "==", false}, R"({"seen", false, "=="})"},
      {"needState", {"a, b", "1, 2", "eq", false}, R"({{"a", "b"}, {1, 2}, "eq"})"},
      {"needState", {"a", "cold", "==", false}, R"({"a", "cold", "=="})"},
      {"needLevel", {Value(), 20}, "{nil, 20}"},
      {"needArea", {1, "size", "", ">", "ruin", false}, R"({"size", nil, ">"})"},
      {"needArea", {2, "", "", "==", "ruin", true}, R"({{"tagTable", "ruin"}, false})"},
      {"needEpisode", {"3", true, false}, "{3, isAll= true}"},
      {"addAlly", {"wolf", "", "50", ""}, R"({"wolf", hp= 50})"},
      {"setPeriodDay", {6, Value()}, R"({{"hour", 6}})"},
      {"teleportToXY", {"4.5", ""}, "{x= 4.5}"},
      {"addEventArea", {"well", "isLocation", 3}, R"({"well", isLocation= true, countEvent= 3})"},
      {"enemyGroup", {"wolves", 7}, R"({id= "wolves", mapId= 7})"},
      {"onAfterWin", {"4"}, "{goToEpisode= 4}"},
  };
  for (const auto& [kind, answers, entry] : cases) {
    SCOPED_TRACE(entry);
    const EntryForm form = formOf(kind);
    EXPECT_EQ(checkForm(form, answers), "");
    const Value built = buildEntry(form, answers)["obj"];
    EXPECT_TRUE(built.sameAs(parse(entry))) << toJson(built);
    // The way back is tried only for forms that have both fold and unfold, or neither; with one of
    // them alone the entry can't be expected to survive the trip.
    if (static_cast<bool>(form.fold) != static_cast<bool>(form.unfold)) continue;
    // Entries are compared, not answers, because an answer may come back in another form than it
    // was typed.
    EXPECT_TRUE(buildEntry(form, fillForm(form, built))["obj"].sameAs(built));
  }
}

TEST_F(EntryEditors, WrongAnswersAreRefusedByName) {
  // The bracket opened here is closed by the endings below, which differ by form: needQuestKey
  // also names true and false, setQuestKey names a number alone.
  const std::string number = " (" + tr("number");
  // The caption is that of the field to blame. For needAlly 150 lies outside 0 to 100, and for
  // diseaseList 2 lies outside 0 to 1. An empty title is refused in needArea when the first answer
  // is 1, though the cases of the test above let it pass with 2.
  const struct {
    Key kind;
    Answers answers;
    std::string caption, ending;
  } cases[] = {
      {"needQuestKey", {"", "1", "==", false}, tr("title"), ""},
      {"needQuestKey", {"seen", "yes", "==", false}, tr("value"), number + "/(true,false))"},
      {"setQuestKey", {"seen", "yes", "=", false}, tr("value"), number + ")"},
      {"needAlly", {"wolf", "150", false}, tr("level"), "(0 - 100)"},
      {"diseaseList", {"cold", "2"}, tr("probability"), "(0 - 1)"},
      {"needArea", {1, "", "1", "==", "ruin", false}, tr("title"), ""},
  };
  for (const auto& [kind, answers, caption, ending] : cases)
    EXPECT_EQ(checkForm(formOf(kind), answers), "'" + caption + "' - " + tr("need_value") + ending);
}

TEST_F(EntryEditors, NoShippedEntryChangesByBeingOpenedAndAccepted) {
  // Kind, content and position make the name, so an entry that occurs alike in many events is
  // opened once.
  std::set<std::string> seen;
  const std::vector<EntryForm> forms = allForms();
  // A std::function, because the lambda calls itself for the blocks that follow a battle. A failed
  // ASSERT inside leaves only the current call; the loops outside go on with the next record.
  const std::function<void(const Value&)> visit = [&](const Value& record) {
    const Value before = record.copy();
    for (const EntryForm& form : forms) {
      for (const EntryCell& cell : cellsOf(record, form.kind)) {
        const std::string name = form.kind.text() + toJson(record[form.kind]) + cell.position.text();
        if (!seen.insert(name).second) continue;
        changeEntry(record, cell, {});
        ASSERT_TRUE(acceptEditor()) << name;
        ASSERT_TRUE(record.sameAs(before)) << name << " became " << toJson(record[form.kind]);
      }
    }
    // The outcome blocks hold entries of their own, which the forms wouldn't reach from the outer
    // record.
    for (const Key block : {Key("onAfterWin"), Key("onAfterLose")})
      if (record[block]) visit(record[block]);
  };
  for (const Value& event : story::inOrder(main::randomEvent->getAll())) {
    visit(event["eventForRun"]);
    for (const Key table : {Key("episodeTable"), Key("choiceTable")})
      for (const Value& part : story::inOrder(event[table])) visit(part);
  }
  // Guards against an empty pass: with no events loaded the checks above would never run and the
  // test would succeed.
  EXPECT_GT(seen.size(), 100u);
}

TEST_F(EntryEditors, AChangedEntryKeepsItsPlaceAndWhatWasNotTouched) {
  const Value record = parse(R"({need= {{"knife_tag_gone", 1}, {"wood", 2}}, give= {{"wood", {1, 3}}},
                                 enemyId= "nobody", onAfterLose= {goToEpisode= {2, 3}}})");
  change(record, "need");
  // The form is chosen by the content too: the record's key is "need", yet this entry opens as
  // needItemTag.
  EXPECT_EQ(screen("editor_obj_need")["class"].getValue().str(), "needItemTag");
  // A quantity that is no number is refused and the editor stays open, so the next text goes into
  // the same editor. The second need, {"wood", 2}, must stay behind the changed one.
  screen("editor_obj_need")["quantity"].setText("many");
  EXPECT_FALSE(acceptEditor());
  screen("editor_obj_need")["quantity"].setText("5");
  EXPECT_TRUE(acceptEditor());
  change(record, "give");
  // The durability is added as a third value, while the range {1, 3}, which was not touched, must
  // not be flattened to one number.
  screen("editor_obj_give")["durability"].setText("40");
  EXPECT_TRUE(acceptEditor());
  change(record, "enemyId");
  // The enemy's form also writes the page after a win. It adds onAfterWin beside the record's
  // onAfterLose, whose list of two pages has to survive.
  screen("editor_obj_give")["win_episode"].setText("4");
  EXPECT_TRUE(acceptEditor());
  EXPECT_TRUE(
      record.sameAs(parse(R"({need= {{"knife_tag_gone", 5}, {"wood", 2}}, give= {{"wood", {1, 3}, 40}},
      enemyId= "nobody", onAfterLose= {goToEpisode= {2, 3}}, onAfterWin= {goToEpisode= 4}})")))
      << toJson(record);
}

TEST_F(EntryEditors, AnAreaIsRebuiltForItsRule) {
  const Value record =
      parse(R"({addEventArea= {"well", isMiniloc= true, episodeStart= 2, isSavePosition= true}})");
  change(record, "addEventArea");
  // Another type replaces the old flags: isMiniloc and isSavePosition go, isCreateLocation and
  // countEvent= 1 come. What the new type shares with the old is kept, with episodeStart 2
  // rewritten as the list {2}.
  ComboWidget(screen("editor_event_area")["type"]).select(4);
  // Only the upper end is given, so the lower one becomes 0 and the range {0, 5}.
  screen("editor_event_area")["rangeMax"].setText("5");
  EXPECT_TRUE(acceptEditor());
  EXPECT_TRUE(record["addEventArea"].sameAs(
      parse(R"({"well", countEvent= 1, isCreateLocation= true, episodeStart= {2}, range= {0, 5}})")))
      << toJson(record);
}

TEST_F(EntryEditors, WhatFollowsABattleChangesOnlyWhenConfirmed) {
  const Value record = parse(R"({onAfterWin= {goToEpisode= 2, lootAreaList= {"a"}}})"),
              before = record.copy();
  // Cancelling comes first, so the second round starts from the same record and would show
  // anything the first had left behind.
  for (const bool isConfirmed : {false, true}) {
    change(record, "onAfterWin");
    // The blank part between the commas is dropped, which leaves {3, "end"}.
    screen("editor_event_onafter")["goToEpisode"].setText("3, ,end");
    press("editor_event_onafter", "eeo_give_add");
    screen("editor_obj_give")["name"].setValue("wood");
    screen("editor_obj_give")["quantity"].setText("2");
    press("editor_obj_give", "editor_obj_g_ok");
    // One row in both rounds: the gift added before cancelling must not be there when the editor
    // opens again.
    EXPECT_EQ(ScrollWidget(screen("editor_event_onafter")["gives"]).rows().size(), 1u);
    press("editor_event_onafter", isConfirmed ? Key("eeo_confirm") : Key("eeo_cancel"));
    EXPECT_EQ(record.sameAs(before), !isConfirmed);
  }
  EXPECT_TRUE(record["onAfterWin"].sameAs(
      parse(R"({goToEpisode= {3, "end"}, lootAreaList= {"a"}, give= {{"wood", 2}}})")));
}

// The event is a member, so it is built after the constructor of EntryEditors has launched the
// game and before a test body runs.
class EventGraph : public EntryEditors {
 protected:
  // 5 forks into 2 and 3, which meet in 4, which leads back; nothing leads to 6, and nobody offers 9.
  Value event = main::randomEvent->init(parse(R"({id= "fork", episodeStart= {{episodeId= 5}},
    episodeTable= {[5]= {choiceList= {1, 2}}, [2]= {choiceList= {3}}, [3]= {choiceList= {3}},
                   [4]= {choiceList= {4}}, [6]= {}},
    choiceTable= {[1]= {goToEpisode= 2}, [2]= {onAfterWin= {goToEpisode= 3}}, [3]= {goToEpisode= 4},
                  [4]= {goToEpisode= 5}, [9]= {goToEpisode= 2}}})"));

  static Widget paper() { return screen("editor_event_graph")["drawing"]; }
  // Takes a point in the paper's own coordinates. Converting it at each tap keeps it right when
  // the paper has been moved or scaled. Both touches share one point, which makes a tap and not a
  // drag.
  static void tapAt(engine::Point onPaper) {
    const engine::Point at = paper()->toScreen(onPaper);
    engine::touch(engine::Phase::began, 0, at.x, at.y);
    engine::touch(engine::Phase::ended, 0, at.x, at.y);
    engine::advance(500);
  }
};

TEST_F(EventGraph, PagesStandWhereTheyAreFirstReached) {
  const graph::Layout layout = graph::layOut(event);
  // The first number is the step at which a page is reached, the second its place within that
  // step. Page 5 starts, 2 and 3 share the second step, and 4 follows. Page 6 is not reached, so
  // it goes below the start.
  const std::map<Key, graph::Cell> cells = {{5, {1, 1}}, {2, {2, 1}}, {4, {3, 1}}, {3, {2, 2}}, {6, {1, 2}}};
  EXPECT_TRUE(layout.episodes == cells);
  // Answer 3 is offered on pages 2 and 3 and gets a seat at each. The one seat without a page
  // belongs to answer 9.
  EXPECT_EQ(std::ranges::count(layout.seats, Key(3), &graph::Seat::choiceId), 2);
  EXPECT_EQ(std::ranges::count(layout.seats, Key(), &graph::Seat::episodeId), 1);
  // Page 4 is entered from 2 and from 3 and leads to 5, which makes three.
  EXPECT_EQ(graph::arrowsOfEpisode(event, layout, 4).size(), 3u);
  EXPECT_TRUE(graph::layOut({}).episodes.empty());
}

TEST_F(EventGraph, ASharedAnswerLeavesOnePageAndThenTheEvent) {
  screens().open("editor_event_graph", Value::record({{"eventId", "fork"}}));
  for (const int page : {2, 3}) {
    // Laid out anew in each round, because removing the answer from page 2 changes the event.
    const graph::Layout layout = graph::layOut(event);
    const engine::Point size = graph::choiceSize(), seat = graph::middleOf(layout, {page, 3}, 0);
    tapAt(seat);
    EXPECT_EQ(paper()["arrows"].as<engine::Group>()->children().size(), 2u);
    // The first tap selects the seat; this one lands beyond its right edge by 0.6 of its height
    // and brings up the question whether to remove it.
    tapAt({seat.x + size.x / 2 + size.y * 0.6, seat.y});
    ASSERT_TRUE(screens().screen("confirm"));
    press("confirm", "confirm");
    engine::advance(500);
    // A page that loses its last answer is given answer 0 instead of an empty list.
    EXPECT_TRUE(story::getEpisode(event, page)["choiceList"].sameAs(Value::list({0}))) << "the way out";
    // After page 2 the answer is still offered by page 3 and must exist; after page 3 nobody
    // offers it and it goes.
    EXPECT_EQ(static_cast<bool>(story::getChoice(event, 3)), page == 2);
  }
}

TEST_F(EventGraph, APageIsRemovedAndTheRestIsSaved) {
  screens().open("editor_event_graph", Value::record({{"eventId", "fork"}}));
  const engine::Point size = graph::episodeSize(), page = graph::middleOf(graph::Cell{2, 1});
  // The tap goes to the middle of a square as high as the header, in the page's upper right
  // corner. For a page of 200 by 100 the header is 15, so the point lies 92.5 right of the middle
  // and 42.5 above it.
  const double header = 0.15 * size.y;
  tapAt({page.x + (size.x - header) / 2, page.y + (header - size.y) / 2});
  ASSERT_TRUE(screens().screen("confirm"));
  press("confirm", "confirm");
  engine::advance(500);
  EXPECT_FALSE(story::getEpisode(event, 2));
  // The answer itself stays, but its way to the removed page is cleared.
  EXPECT_FALSE(story::getChoice(event, 1)["goToEpisode"]);

  press("editor_event_graph", "editor_event_save");
  EXPECT_EQ(screen("message")["title"].getText(), tr("dialog.saveGame.title"));
  EXPECT_NE(engine::readFile("random_event_list.lua").value_or("").find("fork"), std::string::npos);
}

TEST_F(EventGraph, TheRightButtonClearsArrowsAndTheMiddleOneHidesTheControls) {
  constexpr auto kDown = engine::MouseEvent::Kind::down;
  screens().open("editor_event_graph", Value::record({{"eventObj", event}}));
  tapAt(graph::middleOf(graph::Cell{2, 1}));
  // Bound to the live list of children, so the same name shows it emptied after the click.
  const auto& arrows = paper()["arrows"].as<engine::Group>()->children();
  EXPECT_FALSE(arrows.empty());
  engine::moveMouse({.kind = kDown, .isSecondary = true});
  EXPECT_TRUE(arrows.empty());
  // Each press of the middle button flips the controls: hidden after the first, back after the
  // second, with the paper visible throughout.
  for (const bool isShown : {false, true}) {
    engine::moveMouse({.kind = kDown, .isMiddle = true});
    for (const char* id : {"title", "legend", "editor_event_save", "buttonClose"})
      EXPECT_EQ(static_cast<bool>(screen("editor_event_graph")[id]->isVisible), isShown) << id;
    EXPECT_TRUE(paper()->isVisible);
  }
}

TEST_F(EventGraph, APageAfterABattleKeepsItsConditionsWhenAnotherJoinsIt) {
  Value got;
  screens().open("editor_event_onafter",
                 Value::record({{"afterObj", parse("{goToEpisode= {{episodeId= 3, needLevel= {5}}}}")},
                                {"onAction", callback([&](const Value& result) { got = result; })}}));
  // The field shows bare numbers, so needLevel is not visible in it. When the text is read back, 3
  // has to be matched with its old record, while 4, which had none, becomes a plain number.
  const Widget field = screen("editor_event_onafter")["goToEpisode"];
  EXPECT_EQ(field.getText(), "3");
  field.setText("3, 4");
  press("editor_event_onafter", "eeo_confirm");
  EXPECT_EQ(toJson(got["goToEpisode"]), R"([{"episodeId":3,"needLevel":[5]},4])");
}

TEST_F(EventGraph, OneFingerDragsAndTheWheelStopsAtItsLimits) {
  screens().open("editor_event_graph", Value::record({{"eventObj", event}}));
  const double x = paper()->x;
  engine::touch(engine::Phase::began, 1, 900, 500);
  engine::touch(engine::Phase::moved, 1, 1000, 500);
  // With a second finger down, the first no longer drags: its move from 900 to 1000 counts, its
  // further 200 do not.
  engine::touch(engine::Phase::began, 2, 900, 700);
  engine::touch(engine::Phase::moved, 1, 1200, 500);
  EXPECT_DOUBLE_EQ(paper()->x, x + 100);
  // A positive wheel shrinks and a negative one enlarges. Fifty steps are more than enough to
  // reach either limit, and the scale has to stop exactly on it.
  for (const auto& [wheel, limit] : {std::pair{1.0, 0.1}, {-1.0, 3.0}}) {
    for (int step = 0; step < 50; ++step)
      engine::moveMouse({engine::MouseEvent::Kind::wheel, 900, 500, wheel});
    EXPECT_DOUBLE_EQ(paper()->xScale, limit);
  }
}

}  // namespace
}  // namespace vastel::editor
