
/*
 * Draws the current page of a story and passes the chosen answer on to the rules. What must
 * outlast one drawing is kept in a Page in the screen's state: open stores the new event and
 * episode there, and update draws picture, background, text and answers in that order. The picture
 * comes first because the width of the text depends on it, and episodeOld is set last because the
 * background and the answers compare with it. On later ticks just the picture is tried again, and
 * the text is laid out anew if one has now appeared.
 */
#include "base/converter.h"
#include "base/helpers.h"
#include "rules/bases/base_npc.h"
#include "rules/craft/craft.h"
#include "rules/events/random_event.h"
#include "rules/items/amount.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/game.h"
#include "screens/animation/animation.h"
#include "screens/common/event_cells.h"
#include "screens/common/icons.h"
#include "screens/events/looks.h"

// "random_event" {eventObj, episodeObj}: a page of the running story with its picture, what it gave and took,
// and the answers to it.
namespace vastel {

namespace {

using namespace event_page;

constexpr Paint kSpent{1, 0.35, 0.3};

// episodeObj is the page to draw and episodeOld the one drawn last; they differ only until update
// ends, and that difference tells a new page from a redrawn one.
struct Page {
  Value eventObj, episodeObj, episodeOld;
  // A page without a picture keeps that of the one before it.
  Value imageIdOld, imagePathOld;
  // Whether the page drawn last had a person, whose portrait must not stay for a page without one.
  bool isNpcObj = false;
  Widget imageView, background;
};

// An empty parent gives a loose group, which the caller then adds to a scrolling area.
Widget groupIn(const Widget& parent) {
  return obj::create({.parent = parent, .group = true, .anchorChildren = Choice::yes});
}

// --- The picture ---

void showPicture(const Screen& screen, Page& page, const Value& info) {
  const Value &episode = page.episodeObj, &event = page.eventObj,
              npc = story::getNpcObj(episode, info["baseId"]);
  // Forgetting the id and the path along with the portrait stops the fallbacks below from finding
  // it again. A page with neither person nor picture then gets the event's own picture.
  if (!npc && page.isNpcObj) {
    page.imageView.remove();
    page.imageIdOld = page.imagePathOld = {};
  }
  page.isNpcObj = static_cast<bool>(npc);
  // The first that yields a path wins: the person, the episode, the remembered id, the path last
  // drawn, the event. So while a page's own picture can't be found yet, the one before it stays.
  Value path = pictureFields(story::getImagePath(npc));
  if (!path) path = pictureFields(story::getImagePath(episode));
  if (!path && page.imageIdOld) path = pictureFields(main::images->getImagePath(page.imageIdOld));
  if (!path) path = page.imagePathOld ? page.imagePathOld : pictureFields(story::getImagePath(event));

  // Remembers the id for later pages and ticks. A picture given as a file clears it, and the
  // event's id is taken only if the episode names no picture and no id is remembered.
  const Value& source = episode["imageId"] || episode["imageFile"] ? episode : event;
  if (source["imageFile"])
    page.imageIdOld = {};
  else if (episode["imageId"] || !page.imageIdOld)
    page.imageIdOld = source["imageId"];
  // This also runs on ticks, so an unchanged picture is left alone. The name is compared too,
  // since two persons may share a picture but need different name plates.
  if (!path || (path.sameAs(page.imagePathOld) && page.imageView("name") == npc["name"])) return;
  page.imagePathOld = path;
  page.imageView.remove();
  page.imageView = makePicture(screen, path, npc);
  page.imageView.remember("name", npc["name"]);
}

void showBackground(const Screen& screen, Page& page) {
  const Value data = story::getBgData(page.episodeObj);
  // A new episode drops the old background even if its data is the same; a redraw of the same page
  // keeps it.
  if (!data || page.episodeObj != page.episodeOld) page.background.remove();
  if (data && !page.background) {
    // An image gets no height, so that it keeps its proportions at full width, while a texture has
    // to be given both sizes. An image of 1000 by 400 on a screen 1600 wide is 640 high; if SH is
    // 900, it is then stretched to 1600 by 900.
    page.background = obj::create({.parent = screen.group,
                                   .image = data["image"],
                                   .width = SW,
                                   .height = data["image"] ? Number() : Number(SH),
                                   .texture = data["image"] ? Value() : data["texture"],
                                   .filter = data["filter"]});
    if (page.background.getHeight() < SH) page.background.scaling(SW, SH);
    // The parts of the page were made earlier and would otherwise lie beneath it.
    page.background->toBack();
  }
  screen.bg->isVisible = !page.background;
  // Lets the common background take taps even while it is hidden behind the page's own.
  screen.bg->isHitTestable = true;
}

// --- The text, and what the page gave and took ---

Value cellsOf(const Value& response, const Value& info) {
  Value cells = combine2(Value::table(), {response["itemCellList"]});
  const auto addGain = [&](const Value& id, const Value& amount) {
    // The sign stays in the amount and is also kept as isGive, which addCells turns into "+" or
    // "-" and a colour: a reputation of -5 becomes a "-" before the amount of 5. Zero gets no
    // cell.
    if (id && amount.number() != 0) cells.push(Value::list({id, amount}).set("isGive", amount.number() > 0));
  };
  addGain("exp", response["exp"]);
  // Reputation belongs to the base that gave the task, so without a task there is no item to show
  // it by.
  if (const Value task = story::getQuestInfo(info))
    addGain(main::baseNpc->getBase(task["baseId"])["repItemId"], response["reputation"]);
  return cells;
}

void addCells(const ScrollWidget& area, const Value& cells, double left, double width) {
  const double side = 0.11 * SHK, step = 1.08 * side;
  // The width must hold at least one step, as inLine is a divisor below. A step is 0.1188 SHK, so
  // a width of 0.8 SHK holds 6 cells and the seventh, at 6, opens a new line at x 0.
  const int inLine = static_cast<int>(width / step);
  Widget line;
  for (int at = 0; at < cells.length(); ++at) {
    const Value& cell = cells[at + 1];
    if (at % inLine == 0) area.add(line = groupIn({}));
    createItemIcon(
        {.parent = line,
         .id = cell[1],
         .width = side,
         .iconWidth = 0.6 * side,
         .text = (cell["isGive"] ? "+" : "-") + getAmountText(Key(cell[1]), std::abs(cell[2].number())),
         .fontSize = 0.03 * SHK,
         .colorText = cell["isGive"] ? Paint("beige") : kSpent,
         .x = at % inLine * step});
    // Set again after each icon, because the group widens with it and its left edge would shift.
    line.position({.left = left});
  }
}

void showText(const Screen& screen, const Page& page, const Value& info) {
  const ScrollWidget area(screen["textArea"]);
  const bool hasPicture = static_cast<bool>(page.imageView);
  const double width = wordsWidth(hasPicture), left = wordsLeft(hasPicture);
  const Value response = story::getResponse(page.episodeObj);
  const auto addRow = [&](const Widget& row) {
    area.add(row);
    row.position({.left = left});
  };
  // Experience, states, items and diseases are left out of the words because they follow as rows
  // of their own. showWords empties the area, so those rows can only be added after it.
  showWords(screen,
            story::getEpisodeText(page.episodeObj,
                                  {.notExp = true, .notStates = true, .notItems = true, .notDiseases = true}),
            hasPicture);
  for (const Value& id : response["diseaseList"].items()) {
    const Widget row = groupIn({});
    createDiseaseLine(row, Value::list({id, 1}).set("text", main::disease->get(id)["name"]), width);
    addRow(row);
  }
  // Of a gain, only what still fitted was kept, and that is seldom whole.
  Value states = Value::table();
  // A change that rounds to 0 is dropped: 0.4 disappears, while 2.6 is shown as 3.
  for (const Value& state : response["stateList"].items())
    if (const double by = math2::round(state[2].number())) states.push(Value::list({state[1], by}));
  if (states.length() > 0) addRow(createStateIcons({}, states, {}, width));
  addCells(area, cellsOf(response, info), left, width);
  // showWords has already done this for the words alone; the rows added since need it again.
  area.update();
  area.scrollTop();
}

// --- The answers ---

void answer(const Event& event) {
  // The template's action gets just the event, so the choice and its episode are read from what
  // makeRow remembered on the row. A locked row takes taps as well, and is answered with the
  // reason.
  const Widget row = event.button();
  if (isAppearing(row)) return;
  const Value choice = row("choiceObj");
  if (const Access access = main::randomEvent->choice.check(choice))
    main::randomEvent->choice.run(choice, {.episodeObj = row("episodeObj")});
  else
    main::animation->warn(access.reason);
}

// What an answer costs, side by side.
Widget makeMarks(const Widget& row, const Value& choice, const Value& info) {
  const Widget marks = groupIn(row);
  const double side = 0.86 * rowHeight();
  double left = 0;
  // Puts a mark at the current left and moves left past it. With a side of 50, a mark that ends at
  // 100 and a gap of 0.1 put the next one at 105.
  const auto add = [&](const Widget& mark, double gap) {
    mark.position({.left = left});
    left = mark.getRight() + gap * side;
  };
  if (const std::string time = story::getTime(choice); !time.empty()) {
    add(obj::create({.parent = marks, .image = "icon_master4", .width = 0.55 * side, .color = "dark_red"}),
        0.05);
    add(obj::create({.parent = marks, .text = time, .color = "dark_red", .fontSize = 0.031 * SHK}), 0.2);
  }
  for (const Value& change : story::getCharacterState(choice).items())
    add(createStateIcon(marks, change), 0.2);
  if (choice["isSlotGroup"])
    add(obj::create({.parent = marks, .image = "event_random_item", .width = side}), 0.1);
  for (const Value& need : story::getNeed(choice, info).items())
    if (!need["isInvert"])
      add(createItemIcon({.parent = marks,
                          .id = need[1],
                          .width = side,
                          .text = getAmountText(Key(need[1]), need[2].number(1)),
                          .fontSize = 0.027 * SHK}),
          0.1);
  // Moved to the right end of the row only now, when the width of all the marks is known.
  marks.position({.right = rowWidth() / 2 - 0.2 * rowHeight()});
  return marks;
}

Widget makeRow(const Page& page, const Value& choice, const Value& info, int place) {
  const Widget row = main::button->create({.templateId = "random_event_choice"});
  row->name = "random_event_choice_" + choice["id"].str();
  row.remember("choiceObj", choice);
  row.remember("episodeObj", page.episodeObj);
  fillRow(row, story::getIcon(choice), story::getChoiceText(choice), place,
          makeMarks(row, choice, info).getWidth());
  return row;
}

void showChoices(const Screen& screen, const Page& page, const Value& info) {
  const ScrollWidget list(screen["choiceList"]);
  // The old rows remember the old episode, so they have to go before a new page is shown.
  if (page.episodeObj != page.episodeOld) list.clear();
  int place = 0;
  list.show(
      main::randomEvent->episode.getChoiceList(page.episodeObj),
      [&](const Value& choice) { return makeRow(page, choice, info, ++place); },
      [](const Widget& row, const Value& choice) {
        // The veil goes by the check made now; answer checks again at the tap, as things may have
        // changed since.
        row["locked"]->isVisible = !main::randomEvent->choice.check(choice);
      });
  list.update();
  list.scrollTop();
}

void update(Screen& screen) {
  Page& page = screen.state<Page>();
  if (!page.episodeObj) return;
  const Value info = main::randomEvent->getCurrentInfo();
  showPicture(screen, page, info);
  showBackground(screen, page);
  showText(screen, page, info);
  showChoices(screen, page, info);
  page.episodeOld = page.episodeObj;
  main::interface->update("game_top");  // no tick does it while the clock stands
}

// A picture that has to be fetched comes a little after its page, whichever list it is from.
void awaitPicture(Screen& screen) {
  Page& page = screen.state<Page>();
  if (!page.episodeObj) return;
  const Value info = main::randomEvent->getCurrentInfo();
  const bool hadPicture = static_cast<bool>(page.imageView);
  showPicture(screen, page, info);
  // Only the first picture narrows the text. Doing this at each tick would keep throwing the
  // reader back to the top.
  if (page.imageView && !hadPicture) showText(screen, page, info);
}

void open(Screen& screen, const Parameters& parameters) {
  Page& page = screen.state<Page>();
  page.eventObj = parameters["eventObj"];
  page.episodeObj = parameters["episodeObj"];
  update(screen);
}

void create(Screen& screen) {
  obj::addLeatherBorder(screen["panel"]);
  // The story waits, and goes on when the game does.
  screen.closeAction = [] {
    // Saved while the page is still open. The menu is opened last, or closeAll would shut it too.
    main::game->saveNow();
    main::interface->closeAll();
    main::interface->open("main_menu");
  };
}

const ScreenModule eventPageModule("events/random_event", [] {
  // The children are placed from the row's middle, as fillRow and makeMarks expect. The veil has
  // the plate's size and is resized with it in fillRow.
  main::button->initTemplate({.id = "random_event_choice",
                              .notGlobal = true,
                              .obj = {rowPlate(),
                                      {.id = "locked",
                                       .image = "event_dialog_bg2",
                                       .width = rowWidth(),
                                       .height = rowHeight(),
                                       .alpha = 0.6}},
                              .anchorChildren = Choice::no,
                              .action = answer,
                              .soundId = "button_interface"});
  screens().init({.id = "random_event",
                  .layer = "ui_main",
                  .width = 1.5 * SW,
                  .alpha = 0.75,
                  .block = true,
                  .obj = parts(),
                  .takes = {"eventObj", "episodeObj"},
                  .create = create,
                  .close = forgetScreen,
                  .update = update,
                  .updateAfterOpen = open,
                  .updateTick = awaitPicture});
});

}  // namespace

}  // namespace vastel
