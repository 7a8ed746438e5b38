/*
 * Tells a story page by page on a dark screen, and separately shows the picture that belongs to an
 * event. A dream begins in fallAsleep, which stores the pages and lets a curtain reveal the first
 * one; from then on taps arrive in skipAction, which either finishes the uncovering or turns the
 * page. After the last page the screen fades to black, and wake closes it behind a second curtain
 * before calling afterAction. The progress is kept in the screen's Dream state, while the
 * visibility of "blocker" tells whether a page is still being uncovered.
 */
#include "base/text.h"
#include "screens/animation/animation.h"
#include "ui/screen.h"

// Two screens that stories open. "dream" {textList, text or textId; afterAction} tells pages over a dark
// picture, line by line; "quest_image" {event, actionClose} shows the picture on a note.
namespace vastel {

namespace {

using namespace effect;

constexpr double kLineTime = 1100;

// Pages are numbered from 1, as textList is indexed. Once ending is set, the closing fade has
// begun and must not begin again.
struct Dream {
  Value textList, afterAction;
  int pageNum = 1;
  bool ending = false;
};

// While a page is being uncovered a tap skips that; afterwards it turns the page.
void setRead(Screen& dream, bool isRead) {
  dream["next"]->isVisible = dream["turn"]->isVisible = isRead;
  dream["blocker"]->isVisible = !isRead;
}

// Sets the page to read itself instead of leaving that to the callback given to uncoverLines. Only
// the text's transitions are cancelled, so on the first page the fade of "black" runs on.
void skipWipe(Screen& dream) {
  engine::cancelTransitions(*dream["text"].display());
  dream["text"].setFilter({});
  setRead(dream, true);
}

void showPage(Screen& dream) {
  if (!dream.isOpen) return;
  const Dream& state = dream.state<Dream>();
  setRead(dream, false);
  dream["text"].setText(state.textList[state.pageNum]);
  // The first page starts under full black: the fade takes 2000 and the lines wait just as long.
  // Later pages start at once.
  const double dawn = state.pageNum == 1 ? 2000 : 0;
  if (dawn > 0) fade(dream["black"], 0, {.time = dawn});
  // The callback holds a reference to the screen, so the Screen object has to outlive the
  // uncovering.
  uncoverLines(dream["text"], kLineTime, dawn, [&dream] { setRead(dream, true); });
}

// Closes the dream inside the curtain's action and only then calls afterAction, so what follows
// starts with the dream gone. The "up" part takes no time because turnPage has already faded to
// black.
void wake(const Value& afterAction) {
  const Value inTheDark = callback([afterAction](const Value&) {
    main::interface->close("dream");
    call(afterAction);
  });
  main::animation->run(Value::record({{"id", "curtain"},
                                      {"up", Value::record({{"time", 0}})},
                                      {"down", Value::record({{"time", 2000}})},
                                      {"action", inTheDark}}));
}

void turnPage(Screen& dream) {
  Dream& state = dream.state<Dream>();
  // With three pages, taps on pages 1 and 2 lead to 2 and 3; a tap on page 3 falls through to the
  // ending.
  if (state.pageNum < state.textList.length()) {
    ++state.pageNum;
    return showPage(dream);
  }
  // The exchange returns the old value, so the first tap passes and further taps during the fade
  // stop here.
  if (std::exchange(state.ending, true)) return;
  // A short dream can be tapped through while the opening fade to 0 still runs; it would work
  // against the fade to 1.
  engine::cancelTransitions(*dream["black"].display());
  fade(dream["black"], 1, {.time = 1000, .onComplete = [then = state.afterAction] { wake(then); }});
}

void skipAction() {
  Screen* dream = screens().screen("dream");
  if (!dream || !dream->isOpen) return;
  if ((*dream)["blocker"]->isVisible)
    skipWipe(*dream);
  else
    turnPage(*dream);
}

// The first parameter present wins: textList, then text, then textId. A textId is a path into
// strings: the keys "a", "b" lead to strings["a"]["b"].
Value getPages(const Parameters& parameters) {
  if (parameters["textList"]) return parameters["textList"];
  if (parameters["text"]) return parameters["text"];
  Value pages = parameters["textId"] ? strings : Value();
  for (const Value& key : parameters["textId"].items()) pages = Value(pages[Key(key)]);
  return pages;
}

void fallAsleep(Screen& dream, const Parameters& parameters) {
  const Value pages = getPages(parameters);
  // A dream that already has its pages goes on undisturbed when it is opened again.
  if (dream.state<Dream>().textList) return;
  if (!pages.length()) return screens().remove("dream");
  dream.state<Dream>() = {.textList = pages, .afterAction = parameters["afterAction"]};
  dream.remember("skipAction", callback([](const Value&) { skipAction(); }));
  // Hidden until the curtain's action, which looks the screen up again by id because it may have
  // been removed in the meantime.
  dream.show(false);
  main::animation->run(Value::record({{"id", "curtain"}, {"action", callback([](const Value&) {
                                                            Screen* begun = screens().screen("dream");
                                                            if (!begun) return;
                                                            begun->show(true);
                                                            showPage(*begun);
                                                          })}}));
}

void defineDream() {
  // Both areas cover the whole screen, are invisible through alpha 0 and do the same on a tap.
  // They differ only in when setRead shows them.
  const auto tapArea = [](Key id) {
    return WidgetDescriptor{.id = id,
                            .width = SW,
                            .height = SH,
                            .alpha = 0,
                            .tap = true,
                            .action = [] { skipAction(); },
                            .isHitTestable = true};
  };
  // "black" comes last so that it lies over picture, text and mask and can darken them all.
  screens().init(
      {.id = "dream",
       .layer = "ui_top",
       .block = true,
       .notBackClose = true,
       .stopsTime = true,
       .stays = true,
       .obj = {{.image = "image/background/2.jpg", .width = SW, .height = SH, .color = 0.7},
               {.id = "text",
                .text = "",
                .width = 0.62 * SWK,
                .color = "white",
                .fontSize = 0.046 * SHK,
                .align = "left",
                .heightMax = 0.68 * SHK},
               {.id = "next", .text = tr("next"), .y = 0.37 * SHK, .color = "beige", .fontSize = 0.042 * SHK},
               tapArea("turn"),
               tapArea("blocker"),
               {.image = "effect_mask3", .width = SW, .height = SH, .blendMode = "multiply"},
               {.id = "black", .width = SW, .height = SH, .color = "black", .blendMode = "multiply"}},
       .takes = {"textList", "text", "textId", "afterAction"},
       .open = fallAsleep,
       .close = forgetScreen});
}

// --- The picture on a note ---

void closeQuestImage(Screen& screen) {
  // Read before the removal, since it is kept on the screen, and called after it, so that the
  // action finds the picture gone.
  const Value then = screen("actionClose");
  screens().remove("quest_image");
  call(then);
}

void showQuestImage(Screen& screen, const Parameters& parameters) {
  screen.remember("actionClose", parameters["actionClose"]);
  // The picture is made once; a later run with "image" in place only replaces actionClose.
  if (!parameters["event"] || screen.find("image")) return;
  obj::create({.id = "image",
               .parent = screen.group,
               .image = parameters["event"]["showImage"],
               .height = 0.85 * SHK});
}

const ScreenModule dreamModule("guides/dream", [] {
  defineDream();
  screens().init(
      {.id = "quest_image",
       .layer = "ui_top",
       .alpha = 0.75,
       .block = true,
       .closeBg = true,
       .stays = true,
       .takes = {"event", "actionClose"},
       .create = [](Screen& screen) { screen.closeAction = [] { main::interface->close("quest_image"); }; },
       .close = closeQuestImage,
       .updateAfterOpen = showQuestImage});
});

}  // namespace

}  // namespace vastel
