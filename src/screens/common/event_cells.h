#pragma once

#include "ui/widget.h"

// The small parts of which the card of an action is made, wherever one is shown: on an item's panel, of a
// recipe, of a treatment. They are drawn for paper, and each is placed like any widget, by its centre or
// edges.
namespace vastel {

struct EventCard;

// What is done to the body, {stat, change}: the stat's icon with its signed number.
Widget createStateIcon(const Widget& parent, const Value& change);
void updateStateIcon(const Widget& icon, const Value& change);
// Several of them in one row that shrinks to `widthMax`.
Widget createStateIcons(const Widget& parent, const Value& changes, const Widget::Place& place,
                        Number widthMax = {});

// A disease that an action may bring, {disease, chance, text=}. As a link it opens the note that explains it.
Widget createDiseaseLine(const Widget& parent, const Value& entry, double widthMax, bool isLink = true);
void updateDiseaseLine(const Widget& line, const Value& entry);

// What a card says in words, one line below the other: its conditions, red while unmet, then its effects.
// No widget when there is nothing to say.
Widget createCardNotes(const Widget& parent, const EventCard& card, double width);

// An entry of a card's `needAll` or `give`: the item's icon over its count, red and pale while too few are at
// hand. It is 1.25 times as high as its icon is wide.
struct EventCell {
  Widget parent;
  Value entry;
  Handler action;  // of a tap; else it opens the item's note
};
Widget createEventCell(const EventCell& cell);
// Shows other counts of the same item or tag.
void updateEventCell(const Widget& cell, const Value& entry);
std::string getEventCellText(const Value& entry);  // "3/5", "1/-", "2-5", "25%"
bool checkEventCellMet(const Value& entry);        // a gift always is

}  // namespace vastel
