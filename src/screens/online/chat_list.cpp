/*
 * Turns the server's messages into rows of a scrolling list, and typed text into messages.
 * `showLines` notes the scroll position and the rows in view, lets the list rebuild itself with
 * `makeLine`, and then either goes to the end or makes up for the rows' movement. The list's own
 * listener remembers whether a finger holds it, and `showLines` reads that. The channel lives on
 * the server object, so `getChannel` and `submitChatInput` meet there.
 */
#include "screens/online/chat_list.h"

#include <algorithm>

#include "base/text.h"
#include "engine/text_layout.h"
#include "rules/account/server.h"

namespace vastel::chat {

namespace {

Widget makeLine(const Screen& screen, const Value& line, const LineTap& onName, const LineTap& onText) {
  const double width = screen["list"].getWidth();
  // A missing handler stays an empty one, not a function that would call nothing. The line is
  // captured by copy, because the tap comes long after this call.
  const auto tap = [&](const LineTap& handler) {
    return handler ? Handler([handler, line] { handler(line); }) : Handler();
  };
  const Widget row = obj::create({.group = true});
  WidgetDescriptor words{.id = "text",
                         .parent = row,
                         .text = withBreaks(line["textChat"].text()),
                         .width = width,
                         .color = line["color"] ? Paint(line["color"]) : Paint("beige"),
                         .fontSize = 0.038 * SHK,
                         .align = "left",
                         .action = tap(onText)};
  // Made before the name, whose place is read from it. The descriptor is then used again, so that
  // parent, font size and alignment agree and letters fall on letters.
  const Widget text = obj::create(words);
  // The name lies exactly over the beginning of the line.
  words.id = "name", words.text = line["nameChat"], words.width = {}, words.action = tap(onName);
  words.color = line["colorName"] ? Paint(line["colorName"]) : Paint(0, 1, 0);
  obj::create(words).position({.left = text.getLeft(), .top = text.getTop()});
  return row;
}

// The rows from the top of the window on, each with where it lies.
std::vector<std::pair<Widget, double>> getRowsInView(const ScrollWidget& list) {
  std::vector<std::pair<Widget, double>> rows;
  // The scroll position is 0 at the top and falls on the way down. With a height of 600 and a
  // position of -200 the window begins at -100: a row ending at -120 is out, one ending at -90 is
  // in.
  const double top = -list.getScrollPosY() - list.getHeight() / 2;
  for (const Widget& row : list.rows())
    if (row.getBottom() > top) rows.emplace_back(row, row->y);
  return rows;
}

// The transparent cover is made at the first call, in the list's place and size, and from then on
// merely switched.
void cover(Screen& screen, const ScrollWidget& list, bool isCovered) {
  if (!screen.find("cover"))
    obj::create({.id = "cover",
                 .parent = screen.group,
                 .width = list.getWidth(),
                 .height = list.getHeight(),
                 .x = double(list->x),
                 .y = double(list->y),
                 .alpha = 0,
                 .block = true});
  screen["cover"]->isVisible = screen["cover"]->isHitTestable = isCovered;
  list.setIsLocked(isCovered);
}

}  // namespace

Key getChannel() { return main::server->get("curChannel").text("common"); }

std::string withBreaks(std::string_view typed) {
  constexpr int kLongest = 30;  // letters
  std::string text;
  for (size_t at = 0; at < typed.size();) {
    // A word takes its space or line break along. Without a further one, `find_first_of` gives the
    // largest number and the word ends with the text: "ab cd" gives "ab " and "cd". Empty text
    // never gets here, so the subtraction cannot wrap around.
    const size_t end = std::min(typed.find_first_of(" \n", at), typed.size() - 1) + 1;
    const std::string_view word = typed.substr(at, end - at);
    const bool isLong = engine::textLength(word) > kLongest;
    for (size_t letter = 0, next = 0; letter < word.size(); letter = next) {
      // A long word goes letter by letter, each after a zero-width space where a line may end.
      // `letterEnd` keeps the bytes of one letter together. A short word is copied whole.
      next = isLong ? engine::letterEnd(word, letter) : word.size();
      if (isLong) text += "\u200B";
      text += word.substr(letter, next - letter);
    }
    at = end;
  }
  return text;
}

WidgetDescriptor lineList(double width, double height, double y) {
  return {.id = "list",
          .scroll = true,
          .width = width,
          .height = height,
          .y = y,
          .border = Value::record({{"bottom", 0.015 * SHK}}),
          .listener = [](const Event& touch) {
            touch.widget.remember("isHeld",
                                  touch.phase == engine::Phase::began || touch.phase == engine::Phase::moved);
          }};
}

void showLines(Screen& screen, bool toNewest, const LineTap& onName, const LineTap& onText) {
  const ScrollWidget list(screen["list"]);
  // Measured before the rows change. With a height of 600 and contents of 1000 the end is at -400,
  // and with SHK 1000 any position down from -380 counts as standing there.
  const double position = list.getScrollPosY(), end = list.getHeight() - list.getContentHeight();
  const bool isFollowing = toNewest || (!list("isHeld") && position <= end + 0.02 * SHK);
  const auto inView = getRowsInView(list);

  std::vector<Value> entries;
  const std::string channel = Value(getChannel()).str();
  for (const Value& line : main::server->getMessageList(getChannel()).items())
    entries.push_back(Value::record({{"id", channel + "_" + line["messageId"].str()}, {"line", line}}));
  list.show(entries, [&](const Value& entry) { return makeLine(screen, entry["line"], onName, onText); });

  const bool isShort = list.getContentHeight() < list.getHeight();
  cover(screen, list, isShort);
  // The first row in view that outlived the rebuilding serves as the anchor. If none did, the list
  // goes to its end.
  const auto stayed = std::find_if(inView.begin(), inView.end(), [](const auto& one) { return !!one.first; });
  if (isFollowing || isShort || stayed == inView.end()) return list.scrollBottom();
  // If a row of 40 vanishes above, the anchor moves from 150 to 110 and the shift is 40. A
  // position of -300 becomes -260, and the anchor still appears at -150. The limit of 0 keeps the
  // list from passing its top.
  if (const double shift = stayed->second - stayed->first->y)
    list.setScrollPosY(std::min(position + shift, 0.0));
}

void addressTo(Screen& screen, const std::string& name) {
  auto* field = screen["input"].as<engine::TextField>();
  // Replaces whatever was typed. The "/to" at the start is what `submitChatInput` looks for.
  screen["input"].setText("/to " + name + " /m ");
  field->focus();
  field->setCursor(engine::textLength(field->text()));
}

bool submitChatInput(Screen& screen) {
  // Kept in a variable, because the field may be empty by the time the start of the text is
  // examined below.
  const std::string text = screen["input"].getText();
  const Access access = main::server->checkSendMessage(text);
  if (access) {
    main::server->sendMessage(text);
    screen["input"].setText("");
  } else if (!access.reason.empty()) {
    engine::dropFocus();
    main::interface->tell(tr("warning"), access.reason);
  }
  if (text.starts_with("/to")) main::server->edit("curChannel", "personal");
  return access.isAllowed;
}

}  // namespace vastel::chat
