/*
 * Keeps a sheet in step with the craft that main::craftMaster is running. After the screen opens,
 * showWork sets what holds for the whole work, the title and the rocking picture, and ends in
 * showProgress, which the other update callbacks call alone to renew bar, time and steps. Both
 * functions ask getRunning afresh and close the screen when it gives null. The stop button just
 * closes the screen too, so close() is the one place here that stops the work.
 */
#include <algorithm>

#include "base/text.h"
#include "base/wording.h"
#include "engine/transition.h"
#include "rules/craft/craft_master.h"
#include "rules/items/itemlist.h"
#include "rules/survivor/character.h"
#include "screens/common/icons.h"
#include "screens/craft/looks.h"
#include "ui/screen.h"

// "craft_master": the work that is under way. It covers all between the bars, so that the clock and the needs
// stay in sight. However it is closed, the work ends.
namespace vastel {

namespace {

constexpr double kLongWork = 1800;  // game seconds, from which an online player may read the chat meanwhile

double sheetWidth() { return 0.54 * SWK; }
double sheetHeight() { return 0.4 * SHK; }
double margin() { return 0.04 * SHK; }
double pictureWidth() { return 0.19 * SHK; }

void showProgress(Screen& screen) {
  const RunningCraft* work = main::craftMaster->getRunning();
  if (!work) return screens().close("craft_master");
  // At least 60 seconds are shown, because looks::getDuration answers anything shorter with its
  // "noTime" text: with 20 seconds left the line still reads as one minute.
  const double left = std::max(work->timeAll() - work->spentTime, 60.0);
  // 450 of 1800 seconds fill the bar to 0.25. The divisor is at least 1, so a work of no length
  // doesn't divide by zero, and the clamp holds the bar at full if the time spent runs past the
  // whole.
  screen["bar"].setValue(std::clamp(work->spentTime / std::max(work->timeAll(), 1.0), 0.0, 1.0));
  screen["time"].setText(tr("crafting.timeLeft", {{"time", looks::getDuration(left)}}));
  screen["steps"].setText(
      work->stepCount > 1 ? tr("crafting.done", {{"num", work->stepsDone}, {"all", work->stepCount}}) : "");
}

void showWork(Screen& screen) {
  const RunningCraft* work = main::craftMaster->getRunning();
  if (!work) return screens().close("craft_master");
  // It is the whole length that counts, not what is left. close() closes the chat again.
  if (main::character->get("online") && work->timeAll() >= kLongWork) screens().open("chat_search");
  const CraftOptions& options = work->options;
  const EventCard card = main::craft->getData(options);
  const Value& item = main::itemlist->getAll()[options.id];
  // An id that names no item leaves the card's own name, and if that is empty the name of the
  // event.
  screen["title"].setText(item                ? caption(card.eventName, item["name"].str())
                          : card.name.empty() ? card.eventName
                                              : card.name);

  // The picture that an earlier run remembered goes first, else the new one would lie on top of it
  // in the same group.
  Widget(screen("icon")).remove();
  const Widget icon = createItemIcon({.parent = screen["picture"],
                                      .id = looks::getPictureId(main::craft->getEvent(options), options.id),
                                      .width = pictureWidth(),
                                      .notAction = true});
  screen.remember("icon", icon.asValue());
  // The thing rocks in his hands.
  icon["image"]->rotation = -4;
  // The transition names just the angle it goes to, so the -4 set before it is the other end of
  // the swing.
  engine::transit(*icon["image"].display(), {{engine::Property::rotation, 4}},
                  {.time = 900, .easing = engine::Easing::thereAndBack, .iterations = 0});
  showProgress(screen);
}

// Stopping the work closes the screen in its turn; by then it is gone.
void close() {
  screens().remove("craft_master");
  screens().close("chat_search");
  // When the work has ended by itself, showProgress has closed the screen and there is nothing
  // left to stop.
  if (main::craftMaster->getRunning()) main::craftMaster->stop();
}

const ScreenModule module("craft/craft_master", [] {
  // Places are counted from the middle of the sheet, so the left edge is negative and the right
  // one mirrors it. Downwards, top is 0.04 - 0.2 = -0.16 SHK.
  const double left = margin() - sheetWidth() / 2, right = -left,
               beside = left + pictureWidth() + margin() * 0.75;
  const double room = right - beside, top = margin() - sheetHeight() / 2;
  main::button->init({.id = "craft_master_stop",
                      .templateId = "dialog_button",
                      .obj = {{.id = "text", .text = tr("crafting.stop")}},
                      .action = [] { screens().close("craft_master"); },
                      .soundId = "button_menu"});
  // "time" hangs on its left edge and "steps" on its right, the other side staying unset. At 0.49
  // of the room each, the two can't meet in the middle.
  const auto line = [&](Key id, Number from, Number to) {
    return WidgetDescriptor{.id = id,
                            .text = "",
                            .y = top + 0.165 * SHK,
                            .left = from,
                            .right = to,
                            .color = "black",
                            .fontSize = 0.029 * SHK,
                            .widthMax = 0.49 * room};
  };
  screens().init(
      {.id = "craft_master",
       .layer = "ui_craft",
       .top = looks::topEdge(),
       .height = looks::bottomEdge() - looks::topEdge(),
       .alpha = 0.6,
       .block = true,
       .obj =
           {{.id = "sheet", .width = sheetWidth(), .height = sheetHeight()},
            {.id = "picture", .group = true, .x = left + pictureWidth() / 2, .y = top + pictureWidth() / 2},
            {.id = "title",
             .text = "",
             .y = top + 0.03 * SHK,
             .left = beside,
             .color = "black",
             .fontSize = 0.046 * SHK,
             .widthMax = room},
            {.id = "bar",
             .progressBar = true,
             .width = room,
             .height = 0.05 * SHK,
             .y = top + 0.103 * SHK,
             .left = beside,
             .imageBg = "caption_brown",
             .imageOver = "caption_green"},
            line("time", beside, {}),
            line("steps", {}, right),
            {.id = "buttonClose", .button = "craft_master_stop", .bottom = sheetHeight() / 2 - margin()}},
       .create = [](Screen& screen) { obj::addLeatherBorder(screen["sheet"]); },
       .close = close,
       .update = [](Screen& screen) { showProgress(screen); },
       .updateAfterOpen = [](Screen& screen) { showWork(screen); },
       .updateTick = showProgress});
});

}  // namespace

}  // namespace vastel
