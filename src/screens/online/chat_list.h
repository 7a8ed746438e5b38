#pragma once

#include "ui/screen.h"

// What the chat of the players and that of the moderators are both made of: the lines of the chosen channel,
// and the field "input" beneath them.
namespace vastel::chat {

Key getChannel();  // the chosen one

// What a player typed, so that lines may end inside its longest words, as in the address of a page. Else they
// would make all that is written with them smaller.
std::string withBreaks(std::string_view typed);

// The widget "list" of a screen.
WidgetDescriptor lineList(double width, double height, double y);

// Told the line that was tapped.
using LineTap = HandlerOf<const Value&>;
// Brings the list up to date. It follows the newest line while it stands at its end, or when told to; else
// the lines in view stay where they are, whatever comes and goes. Until they fill it, it takes no touch.
void showLines(Screen& screen, bool toNewest, const LineTap& onName, const LineTap& onText = {});

// Begins a private message in the field.
void addressTo(Screen& screen, const std::string& name);
// Sends what the field holds and empties it, or says why not and leaves it. A private message selects the
// private channel either way.
bool submitChatInput(Screen& screen);

}  // namespace vastel::chat
