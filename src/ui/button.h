#pragma once

#include <map>

#include "base/graphic.h"
#include "base/slot.h"
#include "ui/widget.h"

namespace vastel {

struct ButtonDefinition;
using ButtonHook = HandlerOf<Widget, const Value&>;

// A pressable or grouped control. A call, the registered definition of its id and one template meet field by
// field: the call goes first, then the definition, then the template; children meet by id.
struct ButtonDefinition {
  Key id;
  Key templateId;          // `template`
  bool notGlobal = false;  // any number may live at once, none is found by id
  engine::Ref<engine::Group> parent;
  WidgetList obj;  // the children, later ones on top

  Number x, y, left, right, top, bottom;
  Number width, height;  // scales the finished button
  Number alpha;
  Choice isVisible = Choice::open, anchorChildren = Choice::open;

  Handler action, actionDouble, holdAction, holdActionStart, holdActionRelease, event;
  Value soundId;
  HandlerOf<Widget, const ButtonDefinition&> create;  // runs last, with the merged definition
  ButtonHook update, open, close;
  Value data;  // what the button's own hooks read

  void fill(const ButtonDefinition& other);
};

// The buttons: definitions and templates by id, and the one live button of each registered id.
class ButtonRegistry {
 public:
  void init(ButtonDefinition definition);
  void initTemplate(ButtonDefinition definition);
  const ButtonDefinition* getTable(Key id) const;

  // Builds a button from a call; the merged definition is also handed out when asked for.
  Widget create(ButtonDefinition call, ButtonDefinition* merged = nullptr);
  // Removes a live button with the live buttons inside it.
  void remove(Key id);
  // Removes every registered button found in an object that is about to go.
  void removeIn(engine::Display& object);
  Widget getObj(Key id) const;
  void update(const Value& idOrRecord);
  void open(const Value& idOrRecord);
  void close(const Value& idOrRecord);
  // Runs a button's action as if it had been tapped, without its sound.
  void run(const Widget& button) const;
  bool hasAction(const Widget& button) const;

  // The ids of the live buttons in an object, itself included.
  std::vector<Key> getFindButton(const Widget& object) const;

 private:
  std::map<Key, ButtonDefinition> table_, templates_;
  std::map<Key, Widget> live_;
};

namespace main {
inline Slot<ButtonRegistry> button;
}

}  // namespace vastel
