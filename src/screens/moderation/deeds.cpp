/*
 * Shows the bans and mutes of one moderator from a response that already holds both. Each kind
 * gets its own scrolling list in the same place, filled after opening; the button then only swaps
 * which is visible. Tapping a row leaves the panel and loads the user it concerns.
 */
#include "base/converter.h"
#include "base/text.h"
#include "rules/online/moderator.h"
#include "screens/moderation/desk.h"

// "moder_action_list": the bans that one moderator has given, or his mutes.
namespace vastel::desk {

namespace {

Widget makeDeedRow(const Widget& list, const Value& deed) {
  std::string time = converter::dateToText(deed["time"].number());
  // An end is added only when there is one, which turns the single date into a span.
  if (deed["time_end"]) time += " - " + converter::dateToText(deed["time_end"].number());
  // The id is copied into the handler, because the tap comes long after the reference to deed has
  // ended. A row without an id ignores the tap.
  const auto lookUp = [id = deed["id"]] {
    if (!id) return;
    main::interface->close("moder_action_list");
    main::moderator->loadUserInfo(id.whole());
  };
  return makeRow(list,
                 {{time, 0.29, "black"},
                  {withId(deed["name"], deed["id"]), 0.26, "black"},
                  {textOr(deed["reason"]), 0.45, "black"}},
                 lookUp);
}

void show(Screen& screen, bool areMutes) {
  screen["banList"]->isVisible = !areMutes;
  screen["muteList"]->isVisible = areMutes;
  // The list coming into view starts at its top, wherever it was left before.
  ScrollWidget(areMutes ? screen["muteList"] : screen["banList"]).scrollTop();
  screen["mal_type"].setText(areMutes ? tr("mutelist") : tr("banlist"));
}

void fill(Screen& screen, const Parameters& parameters) {
  const Value& moderator = parameters["response"];
  screen["title"].setText(withId(moderator["name"], moderator["id"]));
  // The same key names the widget and the field of the response, so the two must stay alike.
  for (const Key id : {Key("banList"), Key("muteList")}) {
    const ScrollWidget list(screen[id]);
    list.clear();
    for (const Value& deed : moderator[id].items()) list.add(makeDeedRow(list, deed));
  }
  show(screen, false);
}

void switchList() {
  Screen& screen = *screens().screen("moder_action_list");
  // Bans visible now means mutes are wanted next, so the current state serves directly as the new
  // choice.
  show(screen, screen["banList"]->isVisible);
}

const ScreenModule module("moderator/deeds", [] {
  const Panel frame{"moder_action_list", SWK * 0.92, SHK * 0.92, "mal_close"};
  const auto list = [&](Key id) {
    return WidgetDescriptor{
        .id = id, .scroll = true, .width = frame.inside(), .height = SHK * 0.76, .top = frame.top()};
  };
  // The button has no caption yet; show gives it the name of the list in view.
  ScreenDefinition screen =
      panel(frame, {list("banList"), list("muteList"),
                    button({"mal_type", "", switchList}, SWK * 0.15,
                           {.left = -frame.inside() / 2, .bottom = frame.top() - SHK * 0.012})});
  screen.takes = {"response"};
  screen.updateAfterOpen = fill;
  screens().init(screen);
});

}  // namespace
}  // namespace vastel::desk
