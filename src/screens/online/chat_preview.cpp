/*
 * Builds two folding panels from one description and keeps the latest chat text in them. `preview`
 * makes the definition, and `refresh` serves its updates: it sets the layout through `place`, then
 * the headings, then the text if that has changed. Whether a panel is folded is remembered on its
 * screen, and the small one also writes it to the cache. While the search panel is open the small
 * one is made transparent, not closed.
 */
#include "base/constants.h"
#include "base/text.h"
#include "base/wording.h"
#include "engine/text_layout.h"
#include "rules/account/server.h"
#include "screens/hud/slots.h"
#include "screens/online/chat_list.h"
#include "services/storage/cache.h"

// The last lines of the chosen channel in a corner: "chat_mini" over the map, where a tap opens the chat, and
// "chat_search" beside work that takes long. Both fold down to their heading.
namespace vastel::chat {

namespace {

double headHeight() { return 0.05 * SHK; }
double margin() { return 0.012 * SHK; }

bool isMini(const Screen& screen) { return screen.definition.id == Key("chat_mini"); }

// The screen's origin is the panel's bottom left corner.
void place(Screen& screen) {
  const bool isFolded = static_cast<bool>(screen("isFolded"));
  // With SHK 1000 the heading is 50 and the margin 12. The small panel's list is 158 high, so the
  // panel measures 220 open and 50 folded.
  const double height = isFolded ? headHeight() : headHeight() + screen["list"].getHeight() + margin();
  screen["panel"]->setSize(screen["panel"].getWidth(), height);
  // The bottom edge must stay at the origin while the height changes, so the centre moves: -110
  // open, -25 folded.
  screen["panel"]->y = -height / 2;
  // Keeps the heading in the top strip of the panel: its centre is at -195 when open and at -25
  // when folded.
  for (const Key id : {Key("channel"), Key("count"), Key("fold")}) screen[id]->y = headHeight() / 2 - height;
  screen["fold"]["arrow"]->rotation = isFolded ? 180 : 0;
  screen["list"]->isVisible = screen["line"]->isVisible = !isFolded;
}

// What goes on in another line begins with a gap there: else it could pass for the words of somebody else.
std::string withGaps(const std::string& said, engine::Text::Style style) {
  const std::string gap = "\u00A0\u00A0\u00A0";
  // Lines are wrapped narrower by one gap, so that a line with the gap before it still fits. If
  // 300 is available and the gap takes 15, they are wrapped at 285.
  style.wrapWidth -= engine::measureText(gap, {.font = style.font, .size = style.size}).width;
  std::string text;
  const engine::TextMeasure measure = engine::measureText(said, style);
  for (size_t line = 0; line < measure.lines.size(); ++line) {
    const size_t start = measure.starts[line];
    // A line is new at the start of the text or right after a typed break; otherwise the wrapping
    // made it. "A: one two" broken after "one" gets the gap before "two", while a following "B:
    // three" gets none.
    const bool isNew = start == 0 || said[start - 1] == '\n';
    text += (line > 0 ? "\n" : "") + (isNew ? "" : gap) + measure.lines[line];
  }
  return text;
}

void refresh(Screen& screen) {
  if (!screen.isOpen) return;
  place(screen);
  const Value &label = strings.get("buttons", getChannel()), &name = strings.get(getChannel());
  // The small panel prefers the short button label, the other one the full name. Where the name is
  // missing, the label is used in both.
  screen["channel"].setText((isMini(screen) && label) || !name ? label : name);
  screen["count"].setText(
      TEST_BUILD ? caption(tr("online"), Value(main::server->get("countOnline").number()).str()) : "");

  const ScrollWidget list(screen["list"]);
  // The list holds a single row, the text widget that `preview` puts into it. Its style is needed
  // below, as the gaps depend on the real font and width.
  const Widget preview = list.rows().front();
  // Long words get their breaks first, so that the measuring in `withGaps` already counts on them.
  // An old version shows its notice in place of the chat.
  const std::string text = main::server->get("isVersionOld")
                               ? tr("oldVersion")
                               : withGaps(withBreaks(main::server->getTextChat().value_or("")),
                                          preview.as<engine::Text>()->style());
  // Most of all this spares the reader: unchanged text must not throw him back to the end at the
  // next tick.
  if (text == preview.getText()) return;
  preview.setText(text);
  // The list has to learn the new height of its contents before it can go to their end.
  list.update();
  list.scrollBottom();
  // The search panel cannot be scrolled by hand at all, the small one as soon as its text is at
  // least as high as the list.
  list.setIsLocked(!isMini(screen) || preview.getHeight() < list.getHeight());
}

void fold(Key id) {
  Screen& screen = *screens().screen(id);
  screen.remember("isFolded", !screen("isFolded"));
  // Only the small panel's state goes to the cache; folding the search panel leaves that entry
  // alone.
  if (isMini(screen)) main::cache->edit("isChatHide", screen("isFolded"));
  place(screen);
}

void fadeMini(double alpha) {
  // The small panel may not exist, and then there is nothing to fade.
  if (Screen* mini = screens().screen("chat_mini")) mini->group->alpha = alpha;
}

ScreenDefinition preview(Key id, Key foldId, double width, double height, double alpha, Handler tap) {
  // Registered before the definition below names it. The nearly invisible first part makes the
  // place to tap three headings wide, far larger than the arrow.
  main::button->init(
      {.id = foldId,
       .obj = {{.width = 3 * headHeight(), .height = headHeight(), .alpha = 0.01, .tap = true},
               {.id = "arrow", .image = "arrow_up", .width = 0.7 * headHeight(), .color = "beige"}},
       .action = [id] { fold(id); }});
  const double inner = width - 2 * margin(), size = 0.027 * SHK;
  // One of `left` and `right` is given and the other left empty, so the channel grows from the
  // left and the count from the right. Each stops one heading's height short of the middle, which
  // leaves room for the arrow.
  const auto heading = [&](Key name, Number left, Number right) {
    return WidgetDescriptor{.id = name,
                            .text = "",
                            .left = left,
                            .right = right,
                            .color = "beige",
                            .fontSize = 0.03 * SHK,
                            .widthMax = inner / 2 - headHeight()};
  };
  // The y values inside are negative, as the panel rises from its origin. In the small one, with
  // SHK 1000, the list reaches from -164 to -6 and the divider lies at -170, so half a margin is
  // left above and below the list.
  return {.id = id,
          .x = 0,
          .y = SH - hud::barHeight(),
          .notBg = true,
          .stays = true,
          .obj = {{.id = "panel",
                   .width = width,
                   .height = height,
                   .left = 0,
                   .color = "black",
                   .alpha = alpha,
                   .action = std::move(tap),
                   .block = true},
                  heading("channel", margin(), {}),
                  heading("count", {}, width - margin()),
                  {.id = "line",
                   .image = "divider_horizontal",
                   .width = inner,
                   .height = 0.0035 * SHK,
                   .x = width / 2,
                   .y = headHeight() - height,
                   .color = {0, 0.8, 0}},
                  {.id = "list",
                   .scroll = true,
                   .width = inner,
                   .height = height - headHeight() - margin(),
                   .x = width / 2,
                   .bottom = -margin() / 2,
                   .border = Value::record({{"bottom", margin()}})},
                  {.parentId = "list",
                   .text = "",
                   .width = inner,
                   .color = "beige",
                   .fontSize = size,
                   .align = "left"},
                  {.id = "fold", .button = foldId, .x = width / 2}},
          .update = refresh,
          .updateAfterOpen = refresh,
          .updateTick10 = refresh};
}

const ScreenModule module("online/chat_preview", [] {
  ScreenDefinition mini = preview("chat_mini", "chat_mini_hide", 0.3 * SWK, 0.22 * SHK, 0.65, [] {
    // An old version shows its notice in the panel, and a tap does not open the chat.
    if (!main::server->get("isVersionOld")) main::interface->open("chat");
  });
  mini.layer = "ui_navigator";
  // A new game empties the cache, and the panel lives on.
  mini.updateBeforeOpen = [](Screen& screen) { main::cache->edit("isChatHide", screen("isFolded")); };
  screens().init(std::move(mini));

  ScreenDefinition search = preview("chat_search", "chat_search_hide", 0.4 * SWK, 0.16 * SHK, 0.5, {});
  // It takes the small one's place. A search shuts the bottom bar off and has its clock above it.
  search.updateBeforeOpen = [](Screen& screen) {
    screen.group->y = screens().isOpen("search_biome") ? SH : SH - hud::barHeight();
    fadeMini(0);
  };
  // Gives the small panel its full alpha back, undoing the fading done before opening, and then
  // removes this screen.
  search.close = [](Screen&) {
    fadeMini(1);
    screens().remove("chat_search");
  };
  screens().init(std::move(search));
});

}  // namespace

}  // namespace vastel::chat
