/*
 * Builds widgets, buttons, screens and dialogs from descriptors, touches them and reads back where
 * they are, what they show and which handlers ran. Time passes only when a test advances the
 * clock, so double taps, holds and flashes come out the same on each run. Order is checked through
 * one string of notes: handlers add their names to it, and reading it empties it. The last tests
 * look up names in the catalogues, search the sources for names that don't exist and try the steps
 * of the map's zoom.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>
#include <regex>

#include "engine/input.h"
#include "engine/time.h"
#include "errors.h"
#include "folders.h"
#include "services/storage/setting.h"
#include "ui/bare_ui.h"
#include "ui/button.h"
#include "ui/catalogue.h"
#include "ui/choice.h"
#include "ui/colour.h"
#include "ui/effects/effects.h"
#include "ui/layers.h"
#include "ui/screen.h"

// Widgets, buttons and screens without a window, on a clock that the test moves.
namespace vastel {
namespace {

using engine::Phase;
using testing::ElementsAre;
using testing::IsEmpty;

// ---- Widgets

TEST_F(UiTest, theFirstKindGivenDecides) {
  // One given side makes a square, and a radius of 10 makes a circle 20 wide. A picture or sheet
  // that can't be found falls back to a rectangle of the given size. A check box counts as asked
  // for even when its value is false.
  const struct {
    const char* what;
    WidgetDescriptor d;
    engine::Kind kind;
    double width, height;
  } cases[] = {
      {"nothing", {}, engine::Kind::rectangle, SHK * 0.05, SHK * 0.05},
      {"one side", {.width = 40}, engine::Kind::rectangle, 40, 40},
      {"a radius", {.radius = 10}, engine::Kind::circle, 20, 20},
      {"a missing picture", {.image = "no/such.png", .width = 10}, engine::Kind::rectangle, 10, 10},
      {"a missing sheet", {.sheetId = "nowhere", .width = 12}, engine::Kind::rectangle, 12, 12},
      {"a box left unticked", {.checkBox = false, .width = 30}, engine::Kind::group, 30, 30},
      {"a window", {.container = true, .width = 50, .height = 20}, engine::Kind::container, 50, 20},
  };
  for (const auto& one : cases) {
    const Widget made = make(one.d);
    EXPECT_EQ(made->kind(), one.kind) << one.what;
    EXPECT_NEAR(made.getWidth(), one.width, 1e-9) << one.what;
    EXPECT_NEAR(made.getHeight(), one.height, 1e-9) << one.what;
  }
  // A text goes before the width and height that stand beside it.
  EXPECT_EQ(make({.text = "", .width = 10, .height = 10})->kind(), engine::Kind::text);
}

TEST_F(UiTest, aComboBoxKeepsItsChoiceThroughSearchesAndBadLists) {
  // An entry is a plain name, or a name with a value: "Old Road" stands for 7.
  const Value grounds = Value::list({"forest", Value::list({"Old Road", 7}), "shore"});
  const ComboWidget box(
      make({.comboBox = grounds, .width = 200, .height = 30, .isSearch = true, .onSelect = note("chosen")}));
  // Time has to pass before the rows are read, as the list isn't looked at in the same moment it
  // is changed.
  const auto rows = [&] {
    engine::advance(200);
    return ScrollWidget(box["list"]).rows();
  };
  box.setPosition(2);
  // Place 4 is past the three entries and the text below is no list; both leave the second entry
  // chosen, so the value is still 7.
  box.setPosition(4);
  box.setList("no list");
  EXPECT_EQ(box.getValue(), Value(7));
  box.open();
  EXPECT_EQ(rows().size(), 3u);
  // The case of letters doesn't count: "OR" is in forest and in shore but not in Old Road, so the
  // second row is shore.
  box.onEdit("OR");
  ASSERT_EQ(rows().size(), 2u);
  press(rows()[1]);
  EXPECT_EQ(box.getText(), "shore");
  EXPECT_EQ(notes(), "chosen");
  // Choosing a row closes the list as well.
  EXPECT_FALSE(box["list"]);

  box.open();
  // The result of a search changes the rows on show but not the entries. Closing without a choice
  // keeps shore, and place 1 is forest again and not Swamp.
  box.setSearchResult(Value::list({Value::list({"Swamp", 1})}));
  EXPECT_EQ(rows().size(), 1u);
  box.close();
  EXPECT_EQ(box.getText(), "shore");
  box.select(1);
  EXPECT_EQ(box.getText(), "forest");
}

TEST_F(UiTest, aCheckBoxTellsOfTogglesOnly) {
  const CheckWidget box(make({.checkBox = false, .width = 30, .onCheck = note("toggled")}));
  // Setting the value is silent; check() turns it back to false and makes the one note.
  box.setValue(true);
  box.check();
  EXPECT_FALSE(box.getValue());
  EXPECT_EQ(notes(), "toggled");
}

TEST_F(UiTest, edgesGoBeforeTheCentreAndLeftBeforeRight) {
  // Left 0 puts the middle of a box 100 wide at 50, and both x and right are passed over. The
  // lower edge at -20 puts the middle of its 40 at -40.
  const Widget box = make({.width = 100, .height = 40, .x = 7, .left = 0, .right = 9, .bottom = -20});
  EXPECT_EQ(box->x, 50);
  EXPECT_EQ(box->y, -40);
  box.position({.top = 10});
  EXPECT_EQ(box->x, 50) << "what is left out stays";
  EXPECT_EQ(box.getTop(), 10);
  // The minus mirrors the width alone. With one size given the height keeps its proportion, so 200
  // for 100 means a scale of 2 both ways, and the width is still told as a positive number.
  box.scaling(-200);
  EXPECT_EQ(box->xScale, -2);
  EXPECT_EQ(box->yScale, 2);
  EXPECT_EQ(box.getWidth(), 200);
}

TEST_F(UiTest, textsShrinkToFitAndKeepTheirEdge) {
  // A text without limits gives the full width, so the test doesn't depend on the font.
  const Widget free = make({.text = "Long enough to be too long", .fontSize = 40});
  const double full = free.getWidth();
  const Widget text = make({.text = "Long enough to be too long",
                            .left = 10,
                            .fontSize = 40,
                            .widthMax = full / 2,
                            .heightMax = free.getHeight()});
  EXPECT_NEAR(text.getWidth(), full / 2, 0.01);
  EXPECT_NEAR(text.getLeft(), 10, 0.01);
  // The limit is applied anew to each text: a short one goes back to its full size and doesn't
  // keep the scale of the long one.
  text.setText("Short");
  EXPECT_EQ(text->xScale, 1);
  EXPECT_NEAR(text.getLeft(), 10, 0.01);
  text.setTextLimits(5, {});
  EXPECT_NEAR(text.getWidth(), 5, 0.01);
}

TEST_F(UiTest, unknownNamesShowAsTheKindDoesWithoutThem) {
  expectError("no such colour");
  const Widget box =
      make({.width = 10, .color = Key("no such colour"), .texture = "nothing", .filter = "none"});
  // A widget made with an unknown colour is black, while setting an unknown colour later gives
  // beige.
  EXPECT_EQ(box->paint()->colour(), (engine::Colour{0, 0, 0, 1}));
  box.setFillColor(Key("no such colour"));
  EXPECT_EQ(box->paint()->colour(), main::color->colour("beige"));
  EXPECT_EQ(main::color->colour("3"), main::color->colour(3));
}

TEST_F(UiTest, whatIsDoneToAMissingWidgetDoesNothing) {
  Widget box = make({.width = 10});
  // A search without a result still gives a widget that can be called; what is set on it is lost.
  const Widget missing = box.find("no such child");
  missing->isVisible = false;
  missing.setText("x");
  EXPECT_EQ(missing.getText(), "");
  // From here on the handle itself is empty, and the calls below have to pass over it.
  box.remove();
  box.scaling(10, 10);
  box.position({.x = 5});
  box.setFillColor("red");
  EXPECT_FALSE(box);
}

// ---- Touches

TEST_F(UiTest, tapsDoubleTapsAndHolds) {
  const Widget box = make({.width = 100,
                           .tap = true,
                           .holdTouch = true,
                           .action = note("tap"),
                           .actionDouble = note("double"),
                           .holdAction = note("hold"),
                           .holdActionStart = note("start"),
                           .holdActionRelease = note("release")});
  // A press of 10 is short enough for a tap, and the second one follows soon enough to count as a
  // double tap.
  press(box);
  press(box);
  // Lets the time for a double tap run out, so that the next press starts afresh.
  engine::advance(400);
  // Long enough for a hold: the note has start, hold and release, and no tap follows.
  press(box, 500);
  EXPECT_EQ(notes(), "start release tap start release double start hold release");
  engine::advance(400);
  press(box, 100);
  EXPECT_EQ(notes(), "start release tap") << "a hold swallows its own tap only";
}

TEST_F(UiTest, aTapFlashesAndBlocksWhatLiesBeneath) {
  make({.width = 300, .action = note("beneath")});
  const Widget box = make({.width = 200, .color = "beige", .overColor = {1, 0, 0}, .action = note("above")});
  press(box);
  // The press has moved the clock by little more than 10, so the box still has its over colour.
  EXPECT_EQ(box->paint()->colour(), (engine::Colour{1, 0, 0, 1}));
  engine::advance(200);
  EXPECT_EQ(box->paint()->colour(), main::color->colour("beige"));
  // Almost unseen and without an action, but block makes it keep the touch, so "above" is noted
  // once and not twice.
  make({.width = 200, .alpha = 0.01, .block = true});
  press(box);
  EXPECT_EQ(notes(), "above");
}

TEST_F(UiTest, anImageButtonActsInTheNextFrameAndIsSafeToRemove) {
  // Declared first because the action refers to it and removes it while it is running.
  Widget button;
  button = make({.defaultFile = "caption_brown", .overFile = "caption_yellow", .width = 200, .action = [&] {
                   note("act")({}), button.remove();
                 }});
  EXPECT_NEAR(button.getHeight(), 25, 0.1) << "the picture's shape gives the height";
  const engine::Rect area = button->screenBounds();
  // Touched by hand and not with press(), which would move the clock on by a frame and hide that
  // the action waits for it.
  engine::touch(Phase::began, 1, area.x + 5, area.y + 5);
  engine::touch(Phase::ended, 1, area.x + 5, area.y + 5);
  EXPECT_EQ(notes(), "");
  engine::advance(engine::kFrameTime);
  EXPECT_EQ(notes(), "act");
  EXPECT_FALSE(button);
}

TEST_F(UiTest, aLetterTooManyIsTakenBackAlone) {
  const Widget field = make({.nativeText = "", .width = 300, .height = 40, .maxChar = 3});
  field.as<engine::TextField>()->focus();
  for (const char* letter : {"a", "b", "c", "d"}) engine::typeText(letter);
  EXPECT_EQ(field.getText(), "abc");
  field.setText("fox");
  // The letter would make "flox", one too many. The field has to take back the l where it was
  // typed and not cut off the end, and the cursor returns to 1.
  field.as<engine::TextField>()->setCursor(1);
  engine::typeText("l");
  EXPECT_EQ(field.getText(), "fox");
  EXPECT_EQ(field.as<engine::TextField>()->cursor(), 1);
}

// ---- Scroll views

std::vector<double> heights(const ScrollWidget& view) {
  std::vector<double> all;
  // The y of a row's middle, measured from the middle of the view.
  for (const Widget& row : view.rows()) all.push_back(row->y());
  return all;
}

TEST_F(UiTest, rowsStackAndHiddenOnesTakeNoRoom) {
  make({.id = "list", .scroll = true, .width = 100, .height = 100, .spaceY = 5});
  const ScrollWidget view(make({.scroll = true, .width = 100, .height = 100, .spaceY = 5}));
  for (double height : {10, 20, 30}) view.add(obj::create({.width = 50, .height = height}));
  view.update();
  // The window reaches from -50 to 50 and a space of 5 goes above the first row. The row of 10
  // fills -45 to -35, the row of 20 -30 to -10 and the row of 30 -5 to 25, so the middles are -40,
  // -20 and 10. The height of 80 includes a last space of 5.
  EXPECT_THAT(heights(view), ElementsAre(-40, -20, 10));
  EXPECT_EQ(view.getContentHeight(), 80);

  // Places count from 1, so the text becomes the first row and rows()[1] is the one of 10. With
  // neither taking room, the row of 20 begins at -45 and has its middle at -35.
  view.add(obj::create({.text = ""}), 1);
  view.rows()[1]->isVisible = false;
  view.update();
  EXPECT_EQ(view.rows()[2]->y, -35) << "neither the empty text nor the hidden row";
  view.rows()[1]->isVisible = true;
  view.setScrollObj(view.rows()[3]);
  EXPECT_EQ(view.getScrollPosY(), 0) << "a list shorter than its window stays at the top";
  view.clear();
  EXPECT_THAT(view.rows(), IsEmpty());
  // Without rows the content is as high as the window.
  EXPECT_EQ(view.getContentHeight(), 100);
}

TEST_F(UiTest, aListThatGrowsShorterStillShowsItsRows) {
  const ScrollWidget view(make({.scroll = true, .width = 100, .height = 100, .spaceY = 0}));
  for (int i = 0; i < 20; ++i) view.add(obj::create({.width = 50, .height = 20}));
  view.scrollBottom();
  // Twenty rows of 20 make 400, and the window shows 100 of them, so the end is at -300.
  EXPECT_EQ(view.getScrollPosY(), -300);
  for (size_t left : {6, 2}) {
    while (view.rows().size() > left) view.rows().back().remove(), view.update();
    // Six rows make 120 and leave 20 to scroll; two rows fit in the window, so the view goes back
    // to the top.
    EXPECT_EQ(view.getScrollPosY(), left == 6 ? -20 : 0);
  }
}

TEST_F(UiTest, aRowThatStaysInSightWaitsAtTheLowerEdge) {
  const ScrollWidget view(make({.scroll = true, .width = 100, .height = 100, .spaceY = 0}));
  for (const double height : {80, 30, 80, 30}) view.add(obj::create({.width = 50, .height = height}));
  // The rows of 30 are the buttons that stay in sight.
  for (const int button : {1, 3}) view.rows()[button].remember("staysInSight", true);
  view.update();
  EXPECT_EQ(view.getContentHeight(), 220);
  const struct {
    double scrolled, first, second;  // where the buttons end, from the top of the window
  } cases[] = {{0, 70, 100}, {-60, 50, 100}, {-110, 0, 100}, {-120, -10, 100}};
  // At 0 the natural ends are 110 and 220, both below the window. The last button waits at 100 and
  // the first one rests on top of it at 70. At -60 the first has reached its own place, 110 - 60,
  // while the last still waits. At -120, the end of the list, both are at their own places.
  for (const auto& [scrolled, first, second] : cases) {
    view.setScrollPosY(scrolled);
    // Adding 50 counts from the top of the window, and the scroll turns a place in the list into a
    // place in the window.
    EXPECT_EQ(view.rows()[1].getBottom() + 50 + scrolled, first) << scrolled;
    EXPECT_EQ(view.rows()[3].getBottom() + 50 + scrolled, second) << scrolled;
  }
  view.rows()[0].setHeight(10), view.rows()[2].setHeight(10);
  view.update();
  EXPECT_THAT(heights(view), ElementsAre(-45, -25, -5, 15)) << "each at its own place while all is seen";
}

TEST_F(UiTest, aGridHonoursSpans) {
  // Three columns of 80 share a width of 300, with the outer ones at the edges: the middles are
  // -110, 0 and 110.
  const ScrollWidget view(make({.scroll = true, .width = 300, .height = 200, .row = 3, .spaceY = 10}));
  const auto add = [&](WidgetDescriptor d) {
    d.width = 80, d.height = 40;
    view.add(obj::create(d));
  };
  add({});
  add({.numRow = 2});
  add({});
  add({});
  add({});
  add({.contWidth = 80, .numColumn = 3});
  view.update();
  const std::vector<Widget> rows = view.rows();
  const auto at = [&](int row) { return engine::Point{rows[row]->x, rows[row]->y}; };
  // No space goes above the first line of a grid: it fills -100 to -60, and the next one begins 10
  // lower, so lines are 50 apart.
  EXPECT_EQ(at(0), (engine::Point{-110, -80}));
  EXPECT_EQ(at(1), (engine::Point{0, -55})) << "in the middle of two lines";
  EXPECT_EQ(at(2), (engine::Point{110, -80}));
  EXPECT_EQ(at(3), (engine::Point{-110, -30}));
  EXPECT_EQ(at(4), (engine::Point{110, -30})) << "the cell below the tall one is taken";
  // Spans three columns and so starts a line of its own.
  EXPECT_EQ(at(5), (engine::Point{0, 20}));

  view.clear();
  // Two tall cells side by side leave one free cell in the second line, so the fifth widget has to
  // go down to the third.
  add({}), add({.numRow = 2}), add({.numRow = 2}), add({}), add({}), add({.isUnderTopObj = true});
  view.update();
  const std::vector<Widget> beside = view.rows();
  EXPECT_EQ(beside[4]->x, -110) << "both cells beside it are taken";
  EXPECT_EQ(beside[5]->x, 0);
  // isUnderTopObj ties the last widget to the lower edge of the one above it, with the usual space
  // between.
  EXPECT_EQ(beside[5].getTop(), beside[1].getBottom() + 10);
}

TEST_F(UiTest, aListKeepsItsRowsInStepWithTheEntries) {
  const ScrollWidget view(make({.scroll = true, .width = 100, .height = 100}));
  const auto show = [&](std::initializer_list<Value> ids) {
    std::vector<Value> entries;
    for (const Value& id : ids) entries.push_back(Value::record({{"id", id}}));
    view.show(
        entries,
        [&](const Value& entry) {
          // Noted only when a row is made, so the notes tell new rows from kept ones.
          notes_ += "+" + entry["id"].str();
          return obj::create({.text = entry["id"]});
        },
        [](const Widget& row, const Value& entry) { row.setText(entry["id"].str() + "!"); });
    std::string texts;
    for (const Widget& row : view.rows()) texts += row.getText();
    return texts;
  };
  EXPECT_EQ(show({"a", "b", "c"}), "a!b!c!");
  const Widget kept = view.rows()[2];
  EXPECT_EQ(show({"c", "d", "a"}), "c!d!a!");
  // Entries are matched by their id: c moves from the third place to the first and is the same
  // widget as before.
  EXPECT_EQ(view.rows()[0], kept);
  EXPECT_EQ(notes(), "+a+b+c+d");
  // The row of b has left the body too, not only the list of rows.
  EXPECT_EQ(view.body().as<engine::Group>()->children().size(), 3u);
}

// ---- Buttons

TEST_F(UiTest, aCallGoesBeforeTheDefinitionAndThatBeforeTheTemplate) {
  // Parts of the three levels are matched by id and merged field by field. The label takes its
  // text from the call, its size from the definition and its colour from the template; the face
  // has its size from the template and its tap from the definition.
  main::button->initTemplate(
      {.id = "frame",
       .obj = {{.id = "face", .width = 100, .height = 50}, {.id = "label", .text = "", .color = "red"}},
       .action = note("template"),
       .data = Value::record({{"from", "template"}, {"depth", 3}})});
  main::button->init(
      {.id = "go",
       .templateId = "frame",
       .obj = {{.id = "label", .text = "definition", .fontSize = 20}, {.id = "face", .tap = true}},
       .data = Value::record({{"from", "definition"}})});
  const Widget button =
      main::button->create({.id = "go", .parent = root_, .obj = {{.id = "label", .text = "call"}}});
  EXPECT_EQ(button.getText(), "call");
  EXPECT_EQ(button["label"].as<engine::Text>()->style().size, 20);
  EXPECT_EQ(button["label"]->paint()->colour(), main::color->colour("red"));
  EXPECT_EQ(button("from"), Value("definition"));
  EXPECT_EQ(button("depth"), Value(3));
  // Neither the call nor the definition has an action, so a tap and a run() both reach the
  // template's.
  press(button);
  main::button->run(button);
  EXPECT_EQ(notes(), "template template");

  // Written to this one button. The next one of the id starts from the definition again.
  button.remember("from", "here");
  const Widget second = main::button->create({.id = "go", .parent = root_});
  EXPECT_FALSE(button) << "one button of an id lives";
  EXPECT_EQ(main::button->getObj("go"), second);
  EXPECT_EQ(second("from"), Value("definition")) << "what one remembers is its own";
}

TEST_F(UiTest, actionsFindTheirButtonWhateverPartWasTapped) {
  Value seen;
  main::button->init(
      {.id = "cell", .notGlobal = true, .obj = {{.width = 50, .tap = true}, {.width = 50, .x = 100}}});
  const Widget cell = make({.button = "cell",
                            .action = [&](const Event& event) { seen = event.button()("name"); },
                            .data = Value::record({{"name", "third"}})});
  for (int part : {1, 2}) {
    // Cleared for each part, or the second tap would pass with what the first one left.
    seen = {};
    press(cell[part]);
    EXPECT_EQ(seen, Value("third")) << part;
  }
  // notGlobal keeps a button out of the lookup by id, so many cells can share one definition.
  EXPECT_FALSE(main::button->getObj("cell"));
}

// ---- Screens

TEST_F(UiTest, oneMoreOrnamentInATemplateTakesNothingFromAnybody) {
  const auto texts = [&](const WidgetList& ornaments) {
    // The ornaments come first and have no id. They move the template's own parts to other places,
    // so the screen's label has to find its match by name and not by place.
    WidgetList parts = ornaments;
    append(parts, {{.id = "face", .width = 90, .color = "red"}, {.id = "label", .text = "Template"}});
    screens().initTemplate({.id = "question", .obj = parts});
    screens().init({.id = "sure",
                    .templateId = "question",
                    .obj = {{.id = "label", .text = "Sure?"}, {.id = "ok", .text = "Ok"}}});
    std::vector<std::string> shown;
    for (int times : {1, 2}) {  // built anew it is the same
      main::interface->open("sure");
      const Screen& screen = *screens().screen("sure");
      EXPECT_EQ(screen["face"].getWidth(), 90) << times;
      shown.clear();
      for (const auto& child : screen.group.as<engine::Group>()->children())
        shown.push_back(Widget(child).getText());
      // Removed and not just closed, so the second round has to build the screen again from the
      // same definitions.
      screens().remove("sure");
    }
    return shown;
  };
  EXPECT_THAT(texts({}), ElementsAre("", "", "Sure?", "Ok")) << "what is added lies over the template's";
  EXPECT_THAT(texts({{.text = "A rose"}, {.width = 5}}), ElementsAre("", "A rose", "", "", "Sure?", "Ok"));
}

TEST_F(UiTest, aChildThatWasNeverMadeIsToldOnce) {
  for (const char* child : {"shete", "line"}) expectError(child);
  screens().init({.id = "note", .obj = {{.id = "sheet", .group = true}, {.id = "seal", .notDraw = true}}});
  main::interface->open("note");
  const Widget note = screens().screen("note")->group, sheet = note["sheet"];
  // Captured so that the exact text can be compared at the end: it shows the two errors and also
  // that the other questions stayed silent.
  testing::internal::CaptureStderr();
  for (int times : {1, 2}) EXPECT_FALSE(note["shete"]) << times;
  // The group has no id, so the error names the nearest part above it that has one, the sheet.
  // This has to be asked before the sheet is removed.
  EXPECT_FALSE(obj::create({.parent = sheet, .group = true})["line"]) << "of a part that has no name";
  EXPECT_FALSE(note.find("ribbon")) << "who says that it may be missing";
  EXPECT_FALSE(note["seal"]) << "left out on purpose";
  sheet.remove();
  EXPECT_FALSE(note["sheet"]) << "it has gone";
  EXPECT_FALSE(sheet["line"]) << "and all that was on it";
  EXPECT_EQ(testing::internal::GetCapturedStderr(),
            "ERROR: there is no \"shete\" in \"note\"\nERROR: there is no \"line\" in \"sheet\"\n");
}

TEST_F(UiTest, hooksRunInOrderAndTheTemplateCompletesTheScreen) {
  const auto hook = [&](const char* name) { return ScreenHook([this, name] { note(name)({}); }); };
  // The template names the parameter it takes and fills in the title once the screen is open; the
  // screen below adds a size to the same title and leaves the line out.
  screens().initTemplate({.id = "base",
                          .layer = "ui_top",
                          .obj = {{.id = "title", .text = "", .color = "red"}, {.id = "line", .width = 5}},
                          .takes = {"title"},
                          .updateAfterOpen = [](Screen& screen, const Parameters& parameters) {
                            screen["title"].setText(parameters["title"]);
                          }});
  screens().init(
      {.id = "first",
       .templateId = "base",
       .obj = {{.id = "title", .fontSize = 11}, {.id = "line", .notDraw = true}, {.id = "bg", .width = 3}},
       .create = [this] { note("create")({}); },
       .update = hook("update"),
       .updateBeforeOpen = hook("before"),
       .updateBeforeClose = hook("closing"),
       .updateAfterClose = hook("closed")});
  // Neither call does anything before the screen has been opened, so the notes begin with create.
  main::interface->update("first");
  main::interface->close("first");
  main::interface->open(Value::record({{"id", "first"}, {"title", "T"}}));
  Screen& screen = *screens().screen("first");
  EXPECT_EQ(screen["title"].getText(), "T");
  EXPECT_EQ(screen["title"].as<engine::Text>()->style().size, 11);
  EXPECT_EQ(screen["bg"], screen.bg) << "no widget takes the background's name";
  EXPECT_FALSE(screen["line"]);
  EXPECT_EQ(screen.group->parent()->name, "ui_top");
  // A screen that is already open runs its hook before opening again but isn't created a second
  // time.
  main::interface->open("first", Value::record({{"title", "again"}}));
  main::interface->update("first");
  main::interface->close("first");
  EXPECT_FALSE(screens().isOpen("first"));
  // Closing hides the screen and keeps it, which is why the reference taken above can still be
  // used.
  EXPECT_FALSE(screen.group->isVisible);
  EXPECT_EQ(notes(), "create before before update closing closed");
}

TEST_F(UiTest, hooksMayRemoveTheirOwnScreenOrOpenOthers) {
  const char* names[] = {"create", "before", "after", "tick", "closing", "close", "removing"};
  for (const char* place : names) {
    // Acts in one hook only, the one whose turn it is, and there removes the screen that is
    // calling it and opens another.
    const auto act = [&, place](const char* at) {
      if (std::string_view(at) != place) return;
      screens().remove("self");
      main::interface->open("other");
    };
    screens().init({.id = "other", .create = [] {}});
    screens().init({.id = "self",
                    .obj = {{.button = "self_button"}},
                    .create = [=] { act("create"); },
                    .close = [=] { act("close"); },
                    .updateBeforeOpen = [=] { act("before"); },
                    .updateAfterOpen = [=] { act("after"); },
                    .updateBeforeClose = [=] { act("closing"); },
                    .updateBeforeRemove = [=] { act("removing"); },
                    .updateTick = [=] { act("tick"); }});
    main::button->init({.id = "self_button", .obj = {{.width = 10}}});
    // These four calls pass through the hooks of all seven places. Once the screen has removed
    // itself, the calls that are left must find nothing to do.
    main::interface->open("self");
    main::interface->timerTick();
    main::interface->close("self");
    screens().remove("self");
    EXPECT_EQ(screens().screen("self"), nullptr) << place;
    EXPECT_TRUE(screens().isOpen("other")) << place;
    EXPECT_FALSE(main::button->getObj("self_button")) << place;
    // The one child is the other screen, so nothing of the removed one is left on the layer.
    EXPECT_EQ(main::graphic->getLayer("ui_main")->children().size(), 1u) << place;
    // The next round counts the children of the same layer again.
    screens().remove("other");
  }
}

TEST_F(UiTest, theBackKeyTakesTheTopmostScreenThatCanClose) {
  screens().init({.id = "hud", .layer = "top"});
  screens().init({.id = "low", .create = [this](Screen& screen) { screen.closeAction = note("low"); }});
  main::button->init({.id = "leave", .obj = {{.width = 9, .tap = true}}, .action = note("button")});
  screens().init({.id = "high", .layer = "ui_top", .obj = {{.id = "buttonClose", .button = "leave"}}});
  EXPECT_FALSE(main::interface->closeCurrentInterface(true));
  // Opened with low last, but high is on ui_top and so lies above it. The hud has nothing to close
  // it with and is passed over.
  for (const char* id : {"hud", "high", "low"}) main::interface->open(id);
  EXPECT_TRUE(main::interface->closeCurrentInterface(true));
  // With notBackClose the back key is still used up, so the call gives true, but no button runs
  // and low isn't reached.
  screens().screen("high")->notBackClose = true;
  EXPECT_TRUE(main::interface->closeCurrentInterface(true));
  // Without the argument it isn't the back key, and the button of high runs again. Its action only
  // makes a note, so high has to be closed by hand before low gets its turn.
  EXPECT_TRUE(main::interface->closeCurrentInterface());
  main::interface->close("high");
  EXPECT_TRUE(main::interface->closeCurrentInterface(true));
  EXPECT_EQ(notes(), "button button low");
}

// ---- Dialogs

TEST_F(DialogTest, aDialogRunsItsActionAndIsGone) {
  open("confirm");
  EXPECT_EQ((*dialog("confirm"))["confirm"].getText(), "Fine");
  press((*dialog("confirm"))["cancel"]["bg"]);
  EXPECT_EQ(notes(), "actionCancel actionClose");
  EXPECT_EQ(dialog("confirm"), nullptr);
  open("confirm", {{"notBackClose", true}});
  // The back key is taken but closes nothing, and the dialog is still there to be confirmed.
  EXPECT_TRUE(main::interface->closeCurrentInterface(true));
  press((*dialog("confirm"))["confirm"]["bg"]);
  EXPECT_EQ(notes(), "actionConfirm actionClose");
  EXPECT_EQ(dialog("confirm"), nullptr);
}

TEST_F(DialogTest, aQuestionSaysAndDoesAllThatItIsGiven) {
  main::interface->ask({.title = "Leave",
                        .text = "Sure?",
                        .textConfirm = "Stay",
                        .textCancel = "Go",
                        .iconConfirm = "seal",
                        .iconConfirmColor = "red",
                        .onConfirm = [this] { note("stays")({}); },
                        .onCancel = [this] { note("goes")({}); },
                        .onClose = [this] { note("gone")({}); },
                        .notBackClose = true});
  const Screen& question = *dialog("confirm");
  EXPECT_EQ(question["title"].getText() + question["text"].getText(), "LeaveSure?");
  EXPECT_EQ(question["confirm"]["text"].getText() + question["cancel"].getText(), "StayGo");
  EXPECT_TRUE(question["confirm"]("icon"));
  EXPECT_TRUE(question.notBackClose);
  press(question["cancel"]["bg"]);
  // The chosen action runs before the one for closing, and the other choice isn't run.
  EXPECT_EQ(notes(), "goes gone");
}

TEST_F(DialogTest, anActionMayAskAnew) {
  // Takes the place of the noted action, so the first confirm leaves no note, only its close. The
  // new dialog has the same id as the one that is closing and mustn't be removed along with it.
  open("message", {{"actionConfirm", callback([this](const Value&) {
                      open("message", {{"text", "Sure?"}});
                    })}});
  press((*dialog("message"))["confirm"]["bg"]);
  ASSERT_NE(dialog("message"), nullptr);
  EXPECT_EQ((*dialog("message"))["text"].getText(), "Sure?");
  press((*dialog("message"))["confirm"]["bg"]);
  EXPECT_EQ(notes(), "actionClose actionConfirm actionClose");
}

TEST_F(DialogTest, whatIsToldMeanwhileWaitsItsTurn) {
  // The second letter repeats what is on show and the second hangover what is waiting; both are
  // dropped, so five calls make three dialogs in the order of their first telling.
  for (const char* text : {"A letter", "A hangover", "A letter", "A storm", "A hangover"})
    main::interface->tell({.title = "News", .text = text, .onConfirm = [=, this] { note(text)({}); }});
  for (const char* text : {"A letter", "A hangover", "A storm"}) {
    ASSERT_NE(dialog("message"), nullptr) << text;
    EXPECT_EQ((*dialog("message"))["text"].getText(), text);
    press((*dialog("message"))["confirm"]["bg"]);
  }
  EXPECT_EQ(dialog("message"), nullptr);
  EXPECT_EQ(notes(), "A letter A hangover A storm");
}

TEST_F(DialogTest, typedTextReachesTheAction) {
  open("input_dialog", {{"nativeText", "Wolf"}});
  auto* field = (*dialog("input_dialog"))["nativeText"].as<engine::TextField>();
  field->focus();
  // Far past the four letters of Wolf, so the cursor goes to the end and the s is added there.
  field->setCursor(99);
  engine::typeText("s");
  press((*dialog("input_dialog"))["confirm"]["bg"]);
  open("input_dialog", {{"nativeText", "Fox"}});
  (*dialog("input_dialog"))["nativeText"].as<engine::TextField>()->focus();
  // The enter key confirms just as the button does, and the action gets the text that was in the
  // field.
  engine::pressKey({.key = "enter"});
  EXPECT_EQ(notes(), "actionConfirm:Wolfs actionClose actionConfirm:Fox actionClose");
  EXPECT_EQ(dialog("input_dialog"), nullptr);
}

TEST_F(DialogTest, aLongTextScrollsAndAShortOneDoesNot) {
  open("message");
  // The height with a short text is the least one; the long text has to go beyond it but stay
  // within the screen.
  const double least = (*dialog("message"))["bgLeather"].getHeight();
  EXPECT_FALSE((*dialog("message"))["cont"]->isVisible);
  std::string text;
  for (int i = 0; i < 300; ++i) text += "word ";
  main::interface->close("message");
  open("message", {{"text", text}});
  const Screen& message = *dialog("message");
  // A long text is shown by the scrolling part, and the plain text is hidden in its stead.
  EXPECT_TRUE(message["cont"]->isVisible);
  EXPECT_FALSE(message["text"]->isVisible);
  EXPECT_GT(message["bgLeather"].getHeight(), least);
  EXPECT_LT(message["bgLeather"].getHeight(), SH);
}

TEST_F(DialogTest, aTouchClosesTheNoteAndGoesOn) {
  const Widget icon = make({.width = 60, .action = note("icon")});
  // Looks whether the dialog is still there when the action runs: it has to be gone by then.
  const Value go = callback([this](const Value&) { note(dialog("icon_info") ? "open" : "closed")({}); });
  main::interface->open("icon_info",
                        Value::record({{"target", icon.asValue()},
                                       {"button", Value::record({{"text", "Go"}, {"action", go}})}}));
  press(Widget((*dialog("icon_info"))("button"))[1]);
  EXPECT_EQ(notes(), "closed");
  main::interface->explain(icon.asValue(), "Title", "Text");
  // The touch falls outside the note. It closes the note and still reaches the icon beneath it.
  press(icon);
  EXPECT_EQ(notes(), "icon");
  EXPECT_EQ(dialog("icon_info"), nullptr);
}

// ---- Catalogues

TEST_F(UiTest, aPictureStandsInUntilItsOwnHasArrived) {
  main::images->init(Value::record({{"id", "small"}, {"pathFile", "image/small.png"}}));
  main::images->init(
      Value::record({{"id", "large"}, {"serverFile", "far/large.png"}, {"replacementObjId", "small"}}));
  EXPECT_EQ(main::images->getImagePath("large")->file, "image/small.png");
  engine::makeFolder("far", engine::Folder::caches);
  // No real picture is needed: that the file is there is enough for the path to change.
  engine::writeFile("far/large.png", "a picture", engine::Folder::caches);
  const auto path = main::images->getImagePath("large");
  EXPECT_EQ(path->file, "far/large.png");
  EXPECT_EQ(path->folder, engine::Folder::caches);
  EXPECT_FALSE(main::images->getImagePath("no such picture"));
}

// What the code writes between quotes for a picture, a texture, a sheet, a colour or an effect has to be
// there. Names that hold a slash are files.
TEST_F(UiTest, everythingThatScreensNameExists) {
  namespace fs = std::filesystem;
  // The fixture makes the registry of textures but doesn't fill it, and it defines no effects.
  main::texture->initAll();
  defineEffects();
  const auto isIn = [](const Registry& all) {
    return [&all](const std::string& id) { return !!all.get(id); };
  };
  // The first group of each pattern is the name. Where a pattern ends by refusing " +", a piece of
  // a name that is put together in the code is left out, as it can't be looked up by itself.
  // Effects must have a dot in their names.
  const struct {
    std::regex fields;
    std::function<bool(const std::string&)> isThere;
  } kinds[] = {
      {std::regex(
           R"re(\.(?:image|imageBg|imageOver|imageDefault|defaultFile|overFile) = "([^"/]+)"(?! \+))re"),
       isIn(*main::images)},
      {std::regex(R"re(\.texture = "([^"/]+)"(?! \+))re"), isIn(*main::texture)},
      {std::regex(R"re(\.sheetId = "([^"/]+)"(?! \+))re"), isIn(*main::imageSheet)},
      {std::regex(R"re((?:[cC]olor|color\w+|setFillColor)(?: = |\()"([^"/]+)")re"), isIn(*main::color)},
      {std::regex(R"re((?:\.filter = |setEffect\(|setFilter\()"([^"/]+\.[^"/]+)")re"),
       [](const std::string& id) { return engine::findEffect(id) != nullptr; }},
  };
  std::vector<std::string> missing;
  for (const auto& file : fs::recursive_directory_iterator(fs::path(projectFolder()) / "src")) {
    if (file.path().extension() != ".cpp") continue;
    std::ifstream source(file.path());
    const std::string text{std::istreambuf_iterator<char>(source), {}};
    for (const auto& kind : kinds)
      for (std::sregex_iterator at(text.begin(), text.end(), kind.fields), end; at != end; ++at)
        if (!kind.isThere((*at)[1])) missing.push_back(file.path().filename().string() + ": " + at->str());
  }
  EXPECT_THAT(missing, IsEmpty());
}

// ---- Graphics quality

TEST_F(UiTest, theQualityGivesTheStepOfTheZoom) {
  // The table lists zooms while getConfigMap takes a scale, which is smaller the larger the zoom.
  const auto scale = [](double zoom) { return SH / (512 * 2.5) / zoom; };
  // At a zoom of 0.0025 the low quality gets a coarser texture than an unset one. At 0.026 low and
  // ultra share a texture, and 0.0261 is already past that step.
  const struct {
    const char* quality;
    double zoom;
    const char* texture;
  } cases[] = {
      {"", 0.0025, "tileset_2048"},   {"low", 0.0025, "tileset_1024"}, {"ultra", 0.026, "tileset_1024"},
      {"low", 0.026, "tileset_1024"}, {"high", 0.0261, "tileset_512"}, {"middle", 0.24, "tileset_128"},
  };
  main::setting.make();
  for (const auto& one : cases) {
    // The first row has no quality and clears the setting.
    main::setting->edit("graphic", *one.quality ? Value(one.quality) : Value());
    EXPECT_EQ(main::graphic->getConfigMap(scale(one.zoom))["texture"], Value(one.texture)) << one.quality;
  }
  EXPECT_TRUE(main::graphic->getConfigValue("isLowFilter"));
}

TEST_F(UiTest, cellsAreCountedFromTheGridsCorner) {
  const Widget grid = make({.width = 300, .height = 200, .x = 40, .y = 10});
  using Cell = Layers::Cell;
  // The group is at 500, 500 and the grid's middle at 40, 10 within it, so half its size back
  // gives the corner at 390, 410.
  const double left = 500 + 40 - 150, top = 500 + 10 - 100;
  EXPECT_EQ(Layers::getCellImageXY({left + 1, top + 1}, *grid.display(), 50), (Cell{1, 1}));
  // Cells count from 1: 299 / 50 is 5 whole cells, so the column is 6, and 51 / 50 gives row 2.
  EXPECT_EQ(Layers::getCellImageXY({left + 299, top + 51}, *grid.display(), 50), (Cell{6, 2}));
}

}  // namespace
}  // namespace vastel
