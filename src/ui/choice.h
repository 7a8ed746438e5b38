#pragma once

#include "ui/widget.h"

namespace vastel {

// What only a combo box can do. An entry is {text, value}, or a plain value that is both.
class ComboWidget : public Widget {
 public:
  explicit ComboWidget(const Widget& widget) : Widget(widget) {}
  void setList(const Value& entries) const;          // chooses the first; what is no list changes nothing
  void setSearchResult(const Value& entries) const;  // offered in place of all, until the list closes
  void setPosition(int position) const;              // chooses among those offered, from 1
  void open() const;
  void close() const;
  void update() const;                    // builds the rows of the open list anew
  void select(int position) const;        // as a tap on that row does: chooses, closes and tells `onSelect`
  void onEdit(const Value& query) const;  // as typing into the search field does
};

// What only a check box can do.
class CheckWidget : public Widget {
 public:
  explicit CheckWidget(const Widget& widget) : Widget(widget) {}
  void check() const;  // as a tap on the box does: toggles it and tells `onCheck`
};

}  // namespace vastel
