/*
 * Lets the survivor pick somebody in a base and then a subject to talk about. The list fills
 * itself from the base on opening, and a face carries the records of its person and base; a tap
 * passes them to the greeting and closes the list. There a row carries the ids of its event, and a
 * tap either runs that event or, on the last row, goes back to the list. What is passed on travels
 * in values remembered on the widgets, so these have to be set while the rows are built.
 */
#include "base/text.h"
#include "rules/bases/npc.h"
#include "rules/events/random_event.h"
#include "screens/bases/frame.h"
#include "screens/events/looks.h"
#include "screens/items/panels.h"

// "select_npc" {baseId}: the people of a base who have something to say. "start_npc" {npcObj, baseObj}: one
// of them greets the survivor, who says what it is about.
namespace vastel {

namespace {

// --- Who ---

double listWidth() { return 1.14 * SHK; }
double listHeight() { return 0.8 * SHK; }
double faceSide() { return 0.235 * SHK; }

void meet(const Event& event) {
  const Value person = event.button()("npcObj"), base = event.button()("baseObj");
  // A face without a record, which makeFace leaves bare, does nothing when tapped.
  if (!person) return;
  main::interface->open("start_npc", Value::record({{"npcObj", person}, {"baseObj", base}}));
  main::interface->close("select_npc");
}

Widget makeFace(const Base& base, const BasePerson& person) {
  const Widget face = main::button->create({.templateId = "select_npc_icon"});
  face->name = "select_npc_" + Value(person.id).str();
  // The face returned here has an empty name, a hidden quest mark and no portrait, yet it keeps
  // its cell in the list.
  if (!person.obj) return face;
  face.remember("npcObj", person.obj);
  face.remember("baseObj", base.record);
  face["name"].setText(person.obj["name"].text());
  // Raised so that the name has room: a side of 0.235 around -0.035 ends at 0.0825 SHK, above the
  // name's middle at 0.115.
  base_frame::createPortrait(face, pictureFields(story::getImagePath(person.obj))["image"], faceSide())->y =
      -0.035 * SHK;
  face["questIcon"]->isVisible = person.isQuest;
  // The portrait was added after the template's parts and would cover the mark.
  face["questIcon"]->toFront();
  return face;
}

void showPeople(Screen& screen, const Parameters& parameters) {
  const Base base = main::baseNpc->getBase(parameters["baseId"]);
  const ScrollWidget list(screen["list"]);
  // Built afresh at each opening, so changes among the people since the last time show.
  list.clear();
  for (const BasePerson& person : base.getNpcInfoList({.sortId = "id"})) list.add(makeFace(base, person));
  list.update();
}

void defineChoice() {
  // Three cells of 0.3 take 0.9 of the width, which fits the list's 0.92 with its three in a row.
  const double titleY = -listHeight() / 2 + 0.065 * SHK, cell = 0.3 * listWidth();
  // The template's `bg` is all but invisible and is there to be tapped, so the gaps between face
  // and name react too.
  main::button->initTemplate(
      {.id = "select_npc_icon",
       .notGlobal = true,
       .obj = {{.id = "bg", .width = cell, .height = 0.315 * SHK, .alpha = 0.01, .tap = true},
               {.id = "name",
                .text = "",
                .y = 0.115 * SHK,
                .color = "black",
                .fontSize = 0.032 * SHK,
                .widthMax = 0.98 * cell},
               {.id = "questIcon",
                .image = "ui_quest_icon",
                .width = 0.07 * SHK,
                .x = 0.09 * SHK,
                .y = -0.115 * SHK,
                .isVisible = Choice::no}},
       .anchorChildren = Choice::no,
       .action = meet,
       .soundId = "button_interface"});
  main::button->init(
      {.id = "select_npc_close",
       .obj = {{.defaultFile = "icon_close", .width = 0.055 * SHK, .defaultColor = "dark_red"}},
       .action = [] { main::interface->close("select_npc"); },
       .soundId = "button_menu"});
  WidgetDescriptor divider = panels::divider("divider", 0.92 * listWidth());
  divider.y = titleY + 0.045 * SHK;
  screens().init({.id = "select_npc",
                  .layer = "ui_panel",
                  .width = 1.5 * SW,
                  .alpha = 0.5,
                  .block = true,
                  .obj = {pageSheet(listWidth(), listHeight()),
                          {.id = "title",
                           .text = tr("findPerson"),
                           .y = titleY,
                           .color = "black",
                           .fontSize = 0.046 * SHK,
                           .widthMax = 0.75 * listWidth()},
                          divider,
                          {.id = "list",
                           .scroll = true,
                           .width = 0.92 * listWidth(),
                           .height = 0.65 * SHK,
                           .y = 0.048 * SHK,
                           .row = 3},
                          {.id = "buttonClose",
                           .button = "select_npc_close",
                           .x = listWidth() / 2 - 0.07 * SHK,
                           .y = titleY}},
                  .takes = {"baseId"},
                  .create = [](Screen& screen) { obj::addLeatherBorder(screen["panel"]); },
                  .close = forgetScreen,
                  .updateAfterOpen = showPeople});
}

// --- What about ---

void choose(const Event& event) {
  const Widget row = event.button();
  // Taps are ignored until the row has finished appearing.
  if (event_page::isAppearing(row)) return;
  const Value baseId = row("baseId"), eventId = row("eventId"), info = row("info");
  // The row for leaving carries no event id, and that alone marks it: it returns to the people of
  // the same base.
  if (eventId)
    main::randomEvent->run({.id = eventId,
                            .info = info,
                            .baseId = baseId,
                            .questId = row("questId"),
                            .notArea = true,
                            .notInterfaceClose = true});
  else
    main::interface->open("select_npc", Value::record({{"baseId", baseId}}));
  main::interface->close("start_npc");
}

void showGreeting(Screen& screen, const Value& person) {
  // The picture of the greeting before goes first, or the new one would lie over it.
  Widget(screen("card")).remove();
  const Value path = pictureFields(story::getImagePath(person));
  if (path) screen.remember("card", event_page::makePicture(screen, path, person).asValue());
  // A person without a picture still gets words; the flag tells the page which case it is.
  event_page::showWords(screen, main::npc->getText(person), static_cast<bool>(path));
}

void showTopics(Screen& screen, const Parameters& parameters) {
  const Base base(parameters["baseObj"]);
  const Value person = parameters["npcObj"];
  showGreeting(screen, person);
  const ScrollWidget list(screen["choiceList"]);
  list.clear();
  int place = 0;
  // Gives both kinds of row what they share and numbers them in order, the one for leaving last:
  // after two topics it is the third. For a topic the loop below adds the event's ids to the row
  // that is returned.
  const auto add = [&](const std::string& name, const std::string& text) {
    const Widget row = main::button->create({.templateId = "start_npc_choice"});
    row->name = "start_npc_" + name;
    row.remember("baseId", base.id());
    event_page::fillRow(row, "event_icon_default", text, ++place);
    list.add(row);
    return row;
  };
  for (const Conversation& topic : base.getEventInfoList(person["id"], {.sortId = "id"})) {
    const std::string id = Value(topic.id).str();
    // Without a quest name the bare id stands in as the text, so that the row is not left blank.
    const Widget row = add(id, topic.questName.empty() ? id : topic.questName);
    row.remember("eventId", topic.id);
    row.remember("info", topic.info);
    // A talk of the base's own learns only now which job it serves.
    if (!topic.info["questObjId"]) row.remember("questId", topic.questId);
  }
  add("exit_npc_event", tr("buttons.quit"));
  list.update();
  // The list may have been scrolled down in an earlier talk.
  list.scrollTop();
}

const ScreenModule module("bases/people", [] {
  defineChoice();
  main::button->initTemplate({.id = "start_npc_choice",
                              .notGlobal = true,
                              .obj = {event_page::rowPlate()},
                              .anchorChildren = Choice::no,
                              .action = choose,
                              .soundId = "button_interface"});
  screens().init({.id = "start_npc",
                  .layer = "ui_main",
                  .width = 1.5 * SW,
                  .alpha = 0.75,
                  .block = true,
                  .obj = event_page::parts(),
                  .takes = {"baseObj", "npcObj"},
                  .create = [](Screen& screen) { obj::addLeatherBorder(screen["panel"]); },
                  .close = forgetScreen,
                  .updateAfterOpen = showTopics});
});

}  // namespace

}  // namespace vastel
