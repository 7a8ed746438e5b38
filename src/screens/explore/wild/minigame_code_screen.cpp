/*
 * Runs a symbol-guessing lock on one panel. When the program starts, the button templates and the
 * screen are registered; each opening then fills a Puzzle in the screen's state and builds keys
 * and slots to fit the code object it was given. Key presses change only the list of entered
 * symbols, and the slots are redrawn from that list. A full row goes to the minigameCode rules,
 * which judge it and hold the attempts, and the list on the right is filled from what they return.
 * So the panel itself never compares a guess with the code.
 */
#include "base/text.h"
#include "rules/explore/wild/minigame_code.h"
#include "rules/survivor/game.h"
#include "screens/explore/wild/outdoors.h"
#include "screens/items/panels.h"

// "minigame_code" {codeObj, action}: keys, a row for the guess, and the earlier guesses with their hints. The
// action is called when the lock opens.
namespace vastel {

namespace {

// The hint dots and the legend under the list both take their colours from here, so they cannot
// drift apart.
constexpr Paint kInPlace{0.2, 0.55, 0.15}, kElsewhere{0.92, 0.7, 0.1};

// One slot stands for one symbol of the code, so slots.size() is also the length a guess must
// have. entered[i] is shown in slots[i], and entered never grows longer than slots.
struct Puzzle {
  Value code, action;
  std::vector<Value> entered;
  std::vector<Widget> slots;
};

// Both are centres, measured from the middle of the paper. The list spans 0.36 - 0.28 = 0.08 to
// 0.64 SHK, which keeps it right of the dividing line at 0.02 and inside the paper's edge at 0.7.
double keysX() { return -0.33 * SHK; }
double listX() { return 0.36 * SHK; }
double listWidth() { return 0.56 * SHK; }
Screen& theScreen() { return *screens().screen("minigame_code"); }
Puzzle& thePuzzle() { return theScreen().state<Puzzle>(); }

// The size is a fraction of SHK, while x, y and left are already lengths. Give either x for
// centred words or an empty x together with left.
WidgetDescriptor words(const Value& text, double size, Number x, Number y, Number left = {}) {
  return {.text = text,
          .x = x,
          .y = y,
          .left = left,
          .color = "black",
          .fontSize = size * SHK,
          .widthMax = 0.5 * SHK};
}
WidgetDescriptor dot(Paint color, double x, double y) {
  return {.radius = 0.014 * SHK, .x = x, .y = y, .color = color, .strokeWidth = 2, .strokeColor = {0, 0.6}};
}

// Slots past the end of the entered symbols get an empty text, which is how a removed symbol
// vanishes. Call it after every change to entered, since nothing else redraws the slots.
void showEntered() {
  const Puzzle& puzzle = thePuzzle();
  for (size_t at = 0; at < puzzle.slots.size(); ++at)
    puzzle.slots[at].setText(at < puzzle.entered.size() ? puzzle.entered[at] : Value(""));
}

void addRow(const ScrollWidget& list, int number, const CodeAttempt& attempt) {
  std::string symbols;
  for (const Value& symbol : attempt.charList.items()) symbols += (symbols.empty() ? "" : " ") + symbol.str();
  const Widget row = main::button->create(
      {.id = "attempt",
       .templateId = "minigame_code_attempt",
       .obj = {{.id = "number", .text = std::to_string(number) + "."}, {.id = "symbols", .text = symbols}}});
  // Dots for symbols in place come first, then those for symbols that belong elsewhere. With 2 and
  // 1 the row gets two of kInPlace at 0.09 and 0.128 SHK and one of kElsewhere at 0.166. The order
  // is fixed, so a dot does not tell which symbol it speaks of.
  for (int at = 0; at < attempt.countCorrectChar + attempt.countChar; ++at) {
    WidgetDescriptor hint =
        dot(at < attempt.countCorrectChar ? kInPlace : kElsewhere, (0.09 + 0.038 * at) * SHK, 0);
    hint.parent = row;
    obj::create(hint);
  }
  list.add(row, 1);
}

void showAttempts() {
  const ScrollWidget list(theScreen()["list"]);
  const std::vector<CodeAttempt> attempts = main::minigameCode->getAttemptDataList(thePuzzle().code);
  // Rows already in the list are kept, and only attempts beyond their number are added: with 3
  // rows and 4 attempts, just number 4 is built. This needs getAttemptDataList to keep old
  // attempts in the same order with new ones at the end. On opening the list has no rows, so all
  // attempts are added.
  for (size_t at = list.rows().size(); at < attempts.size(); ++at)
    addRow(list, static_cast<int>(at) + 1, attempts[at]);
  list.update();
  list.scrollTop();
}

void enter(const Value& symbol) {
  // Once every slot is filled, further keys change nothing. A symbol may be entered more than
  // once.
  if (Puzzle& puzzle = thePuzzle(); puzzle.entered.size() < puzzle.slots.size())
    puzzle.entered.push_back(symbol);
  showEntered();
}

void removeLast() {
  if (!thePuzzle().entered.empty()) thePuzzle().entered.pop_back();
  showEntered();
}

void tryGuess() {
  // A copy, not a reference: code and action are still needed after the screen is closed, and
  // closing runs forgetScreen on the screen that holds the state.
  const Puzzle puzzle = thePuzzle();
  // A short row stays as it is, so the player can go on filling it. Nothing is saved or counted in
  // that case.
  if (puzzle.entered.size() < puzzle.slots.size())
    return main::interface->tell(tr("error"), tr("needFullCode"));
  Value guess = Value::table();
  for (const Value& symbol : puzzle.entered) guess.push(symbol);
  main::game->save();
  // The order matters: the lock is marked complete and the screen closed before the action runs,
  // so the action finds both done. The winning guess is not passed to addAttempt.
  if (main::minigameCode->getAttemptData(puzzle.code, guess).isComplete) {
    main::minigameCode->complete(puzzle.code);
    screens().close("minigame_code");
    return call(puzzle.action);
  }
  main::minigameCode->addAttempt(puzzle.code, guess);
  // The symbols are cleared in the screen's state, because clearing the local copy would leave the
  // slots filled. The attempt was stored just before, so showAttempts now finds one more than it
  // has rows.
  thePuzzle().entered.clear();
  showEntered();
  showAttempts();
}

void open(Screen& screen, const Parameters& parameters) {
  Puzzle& puzzle = screen.state<Puzzle>();
  // Everything is replaced, so slots start empty before they are pushed below, and no symbols are
  // left from an earlier puzzle.
  puzzle = {parameters["codeObj"], parameters["action"], {}, {}};
  const std::vector<Value> symbols = puzzle.code["charList"].items();
  const int count = static_cast<int>(symbols.size());
  // Rounded up, so an odd symbol goes to the first row: 7 symbols make 4 columns, with 4 keys
  // above and 3 below. at % columns gives the column and at / columns the row. Without symbols
  // columns is 0, but then the loop that divides by it never runs.
  const int columns = (count + 1) / 2;  // two rows
  for (int at = 0; at < count; ++at)
    main::button->create({.id = "key_" + symbols[at].str(),
                          .templateId = "minigame_code_input_char",
                          .parent = screen.group,
                          .obj = {{.id = "text", .text = symbols[at]}},
                          .x = keysX() + (at % columns - (columns - 1) / 2.0) * 0.112 * SHK,
                          .y = (-0.195 + at / columns * 0.112) * SHK,
                          .action = [symbol = symbols[at]] { enter(symbol); }});
  const int length = puzzle.code["codeList"].length();
  // Slots are made from left to right, so the first symbol entered lands leftmost. For a length of
  // 4 they stand at -1.5, -0.5, 0.5 and 1.5 steps of 0.095 SHK around keysX().
  for (int at = 0; at < length; ++at)
    puzzle.slots.push_back(main::button->create({.id = "slot",
                                                 .templateId = "minigame_code_code_char",
                                                 .parent = screen.group,
                                                 .x = keysX() + (at - (length - 1) / 2.0) * 0.095 * SHK,
                                                 .y = 0.125 * SHK}));
  showAttempts();
}

void defineButtons() {
  const double key = 0.1 * SHK, left = -listWidth() / 2;
  // Makes a text that starts at a fixed left edge, so numbers and symbols line up from row to row.
  // The id is what addRow uses to fill the text in.
  const auto column = [](Key id, double size, double from) {
    WidgetDescriptor made = words("", size, {}, 0, from);
    made.id = id;
    return made;
  };
  main::button->initTemplate({.id = "minigame_code_input_char",
                              .notGlobal = true,
                              .obj = {{.defaultFile = "slot_bg_rare", .width = key, .overColor = 0.6},
                                      {.id = "text", .text = "", .color = "beige", .fontSize = 0.055 * SHK}},
                              .soundId = "button_click"});
  main::button->initTemplate(
      {.id = "minigame_code_code_char",
       .notGlobal = true,
       .obj = {words("", 0.07, 0, 0),
               {.width = 0.07 * SHK, .height = 0.005 * SHK, .y = 0.045 * SHK, .color = "black"}}});
  main::button->initTemplate(
      {.id = "minigame_code_attempt",
       .notGlobal = true,
       .obj = {{.width = listWidth(), .height = 0.06 * SHK, .color = "black", .alpha = 0.1},
               column("number", 0.03, left + 0.015 * SHK),
               column("symbols", 0.042, left + 0.09 * SHK)}});
  main::button->init({.id = "minigame_code_last_remove",
                      .obj = outdoors::caption("<<", 0.16 * SHK),
                      .action = removeLast,
                      .soundId = "button_click"});
  main::button->init({.id = "minigame_code_try",
                      .obj = outdoors::caption(tr("guess"), 0.34 * SHK, true),
                      .action = tryGuess,
                      .soundId = "button_menu"});
  main::button->init({.id = "minigame_code_close", .obj = panels::crossButton(), .action = [] {
                        screens().close("minigame_code");
                      }});
}

const ScreenModule module("explore/minigame_code", [] {
  defineButtons();
  // The legend starts at 0.36 - 0.28 + 0.02 = 0.1 SHK, just inside the list's left edge, and its
  // words follow 0.018 SHK after each dot.
  const double width = 1.4 * SHK, height = 0.74 * SHK, legend = listX() - listWidth() / 2 + 0.02 * SHK;
  screens().init(
      {.id = "minigame_code",
       .width = 1.5 * SW,
       .alpha = 0.6,
       .block = true,
       .closeBg = true,
       .obj = {{.id = "paper", .width = width, .height = height, .block = true},
               words(tr("availableSymbols"), 0.042, keysX(), -0.295 * SHK),
               words(tr("code"), 0.042, keysX(), 0.04 * SHK),
               {.button = "minigame_code_last_remove", .x = keysX() - 0.18 * SHK, .y = 0.275 * SHK},
               {.button = "minigame_code_try", .x = keysX() + 0.09 * SHK, .y = 0.275 * SHK},
               {.width = 0.003 * SHK, .height = 0.62 * SHK, .x = 0.02 * SHK, .color = "black", .alpha = 0.4},
               {.id = "list",
                .scroll = true,
                .width = listWidth(),
                .height = 0.47 * SHK,
                .x = listX(),
                .y = -0.03 * SHK,
                .spaceY = 0.008 * SHK,
                .hideBackground = Choice::yes},
               dot(kInPlace, legend, 0.245 * SHK),
               words(" - " + tr("correctSymbol"), 0.03, {}, 0.245 * SHK, legend + 0.018 * SHK),
               dot(kElsewhere, legend, 0.295 * SHK),
               words(" - " + tr("wrongPositionSymbol"), 0.03, {}, 0.295 * SHK, legend + 0.018 * SHK),
               {.id = "buttonClose",
                .button = "minigame_code_close",
                .x = width / 2 - 0.07 * SHK,
                .y = 0.06 * SHK - height / 2}},
       .takes = {"codeObj", "action"},
       .create = [](Screen& screen) { obj::addLeatherBorder(screen["paper"]); },
       .close = forgetScreen,
       .updateAfterOpen = open});
});

}  // namespace

}  // namespace vastel
