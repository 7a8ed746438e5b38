#pragma once

#include <map>

#include "base/graphic.h"
#include "base/slot.h"
#include "ui/widget.h"

namespace vastel {

struct ButtonDefinition;
using ButtonHook = HandlerOf<Widget, const Value&>;

// A pressable or grouped control. A call, the registered definition of its id and one template meet field by
// field: the call goes first, then the definition, then the template; children meet by position.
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

// An item as a square icon on a slot. A tap opens the item's information unless told otherwise.
struct ItemIcon {
  engine::Ref<engine::Group> parent;
  Value id;         // of an item or of a tag
  Value obj;        // the item's record, instead of its id
  Value eventCell;  // an entry {id or tag, count, isConsumed, countAll=} of what an action needs
  double width = 0;
  Number iconWidth;
  bool notBg = false;
  Value imageBg, blendMode;
  Paint colorBg;
  Number alphaBg;
  bool notRare = false;
  Value textForIcon;  // the number of an item that is drawn as its level
  bool notAction = false;
  Handler action;
  Value text, emText;  // a label in the lower right corner
  Number fontSize;
  Value font;
  Paint colorText;
  Number rightText, bottomText;
  Number x, y, left, right, top, bottom;
};
class ItemIconWidget : public Widget {
 public:
  explicit ItemIconWidget(const Widget& widget) : Widget(widget) {}
  // Greys the icon out, or draws it through another effect.
  void setDiscolor(bool isOn, const Value& effectId = "filter.greyscale") const;
  void setImageFillColor(const Paint& paint) const;
};

struct EnemyIcon {
  engine::Ref<engine::Group> parent;
  Value id, obj;
  double width = 0;
  bool notBg = false;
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

  // Icons that many screens share.
  ItemIconWidget createItemIcon(const ItemIcon& icon);
  Widget createEnemyIcon(const EnemyIcon& icon);
  // The survivor's face in the armour that is worn, round, in a border.
  Widget createPlayerBorderedIcon(const engine::Ref<engine::Group>& parent, double width);

 private:
  std::map<Key, ButtonDefinition> table_, templates_;
  std::map<Key, Widget> live_;
};

namespace main {
inline Slot<ButtonRegistry> button;
}

}  // namespace vastel
