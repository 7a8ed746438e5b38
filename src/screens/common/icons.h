#pragma once

#include "ui/widget.h"

// Items, enemies and the survivor as small pictures on a slot.
namespace vastel {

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

ItemIconWidget createItemIcon(const ItemIcon& icon);
Widget createEnemyIcon(const EnemyIcon& icon);
// The survivor's face in the armour that is worn, round, in a border.
Widget createPlayerBorderedIcon(const engine::Ref<engine::Group>& parent, double width);

}  // namespace vastel
