/*
 * Turns items, enemies and the survivor into small groups of layered pictures. An item's record is
 * looked up first, then its slot, picture, overlay and label are listed from back to front and
 * built by one helper. The ids given to these layers are what later calls for greying or
 * recolouring search for, so they must stay the same on both sides.
 */
#include "screens/common/icons.h"

#include "base/converter.h"
#include "base/presentation.h"
#include "base/registry.h"
#include "rules/items/amount.h"
#include "rules/items/equipment.h"
#include "rules/items/itemlist.h"
#include "ui/part.h"

namespace vastel {

using engine::Ref;

namespace {

// The record that stands for an item id or a tag.
Value itemOf(const Value& idOrTag) {
  return main::itemlist && idOrTag ? main::itemlist->getTagItemObj(idOrTag) : Value();
}
// Without an item list the rank is 1, which adds no rarity layer.
int rankOf(const Value& item) { return main::itemlist ? main::itemlist->getRank(item) : 1; }

// The record given wins, then the first field of the event cell, then the plain id; the result is
// empty when none leads to an item.
Value shownItem(const ItemIcon& icon) {
  Value item = icon.obj;
  if (!item && icon.eventCell) item = itemOf(icon.eventCell[1]);
  return item ? item : itemOf(icon.id);
}

// An item drawn as its level is a text, yet it keeps the id "image", so the tap and the filters
// reach it like a picture.
WidgetDescriptor faceOf(const Value& item, const ItemIcon& icon, double size) {
  if (item["isLevelOnIcon"])
    return {.id = "image",
            .text = icon.textForIcon ? icon.textForIcon : Value(1),
            .color = "white",
            .gradient = {{111 / 255.0, 197 / 255.0, 44 / 255.0},
                         {183 / 255.0, 246 / 255.0, 103 / 255.0},
                         engine::Direction::up},
            .font = "russo_one",
            .fontSize = 0.7 * size,
            .widthMax = size};
  return {.id = "image", .image = item["image"], .width = size};
}

// The offsets are shares of the picture's size and so grow with it: at size 80, a comboImageX of
// 0.25 moves the overlay by 20.
WidgetDescriptor overlayOf(const Value& item, double size) {
  return {.id = "icon",
          .image = item["comboImage"],
          .width = size * item["comboImageSize"].number(1),
          .x = size * item["comboImageX"].number(),
          .y = size * item["comboImageY"].number(),
          .color = item["comboImageColor"],
          .alpha = item["comboImageAlpha"].number(1)};
}

WidgetDescriptor labelOf(const ItemIcon& icon, double size) {
  // Measured from the centre: on a slot 100 wide the label ends at 45, just inside the edge at 50,
  // or at 40 without a slot.
  const double edge = (icon.notBg ? 0.4 : 0.45) * icon.width;
  Value text = icon.emText ? icon.emText : icon.text;
  // What is at hand stands before the slash, what is needed after it. 3 of 5 that will be consumed
  // read "3/5"; a tool that is not consumed reads "1/-" once there is one, but "0/1" while it is
  // missing.
  if (const Value& cell = icon.eventCell)
    text = getAmountText(Key(cell[1]), cell["countAll"].number()) + "/" +
           (cell[3] || cell["countAll"].number() < 1 ? getAmountText(Key(cell[1]), cell[2].number()) : "-");
  return {.id = "text",
          .text = icon.emText ? Value() : text,
          .emText = icon.emText ? text : Value(),
          .right = icon.rightText.value(edge),
          .bottom = icon.bottomText.value(edge),
          .color = icon.colorText.isGiven() ? icon.colorText : Paint("beige"),
          .font = icon.font,
          .fontSize = icon.fontSize.value(SHK * 0.04),
          .widthMax = size};
}

// Rank 0 stands for no item and gives the bare slot; rank 3 adds "slot_bg_r3" above it. A
// background of one's own is multiplied by default and takes no rarity layer.
WidgetList slotOf(const ItemIcon& icon, int rank) {
  WidgetList slot{{.id = "bg",
                   .image = icon.imageBg ? icon.imageBg : Value("slot_bg_rare"),
                   .width = icon.width,
                   .color = icon.colorBg,
                   .alpha = icon.alphaBg,
                   .blendMode = icon.imageBg && !icon.blendMode ? Value("multiply") : icon.blendMode}};
  if (rank > 1 && !icon.notRare && !icon.imageBg)
    slot.push_back({.id = "bgRare",
                    .image = "slot_bg_r" + std::to_string(rank),
                    .width = icon.width,
                    .alpha = icon.alphaBg});
  return slot;
}

Widget makeIcon(const Ref<engine::Group>& parent, const WidgetList& children) {
  const auto group = engine::make<engine::Group>();
  buildChildren(givePart<WidgetPart>(*group), group, children);
  // Without a parent the group stays loose, for a caller that puts it somewhere itself, as a
  // scrolled list does.
  if (parent) putInto(*parent, Widget(group));
  return Widget(group);
}

}  // namespace

ItemIconWidget createItemIcon(const ItemIcon& icon) {
  const Value item = shownItem(icon);
  const double size = icon.iconWidth.value(0.8 * icon.width);
  WidgetList children;
  if (!icon.notBg) children = slotOf(icon, item ? rankOf(item) : 0);
  WidgetDescriptor picture = faceOf(item, icon, size);
  if (!icon.notAction)
    picture.action = icon.action ? icon.action : Handler([item](const Event& event) {
      main::interface->open(
          Value::record({{"id", "item_obj_info"}, {"itemObj", item}, {"target", event.button().asValue()}}));
    });
  children.push_back(std::move(picture));
  if (item["comboImage"]) children.push_back(overlayOf(item, size));
  // An event cell alone brings no label: `text` or `emText` must be set too, and the counts then
  // replace its value.
  if (item && (icon.text || icon.emText)) children.push_back(labelOf(icon, size));

  const ItemIconWidget made(makeIcon(icon.parent, children));
  made.position({icon.x, icon.y, icon.left, icon.right, icon.top, icon.bottom});
  return made;
}

void ItemIconWidget::setDiscolor(bool isOn, const Value& effectId) const {
  // The label is left out and keeps its colour. Turning the effect off passes an empty filter,
  // which clears the former one.
  for (Key part : {Key("image"), Key("bg"), Key("icon")}) find(part).setFilter(isOn ? effectId : Value());
  find("bgRare")->isVisible = !isOn;
}
void ItemIconWidget::setImageFillColor(const Paint& paint) const {
  if (paint.isGiven()) (*this)["image"].setFillColor(paint);
}

Widget createEnemyIcon(const EnemyIcon& icon) {
  const Registry* enemies = Registry::named("enemy");
  const Value enemy = icon.obj ? icon.obj : enemies ? enemies->get(icon.id) : Value();
  return makeIcon(icon.parent,
                  {{.id = "bg",
                    .image = "slot_bg_over",
                    .width = icon.width,
                    .color = "black",
                    .alpha = 0.75,
                    .blendMode = "multiply",
                    .notDraw = icon.notBg},
                   {.id = "image", .image = enemy["icon"], .width = 0.85 * icon.width, .color = "beige"}});
}

Widget createPlayerBorderedIcon(const Ref<engine::Group>& parent, double width) {
  const Widget icon = makeIcon(parent, {{.id = "mainImageGroup", .group = true}});
  // Face and background go into an inner group that carries the mask; the border is put into the
  // outer one, so the mask does not cut it.
  const Ref<engine::Group> inside = icon["mainImageGroup"];
  const Widget bg = obj::create({.parent = inside, .image = "npc_bg", .width = width});
  const Value armour = main::equipment ? main::equipment->getImageArmorObj() : Value();
  const Value look = armour ? main::itemlist->getArmorImage(armour) : Value();
  // At width 100 the figure is 165 wide and begins 46 above the centre, so it is larger than the
  // circle and the mask cuts it. It is flipped only for worn armour whose record does not look
  // left.
  obj::create({.parent = inside,
               .image = look ? look : Value("image/armor/naked.png"),
               .width = 1.65 * width,
               .top = -0.46 * width,
               .flipX = armour && !armour["isLookLeft"]});
  obj::create({.parent = icon, .image = "npc_border", .width = width});
  const Value& mask = main::images->get("npc_mask");
  inside->mask = main::images->getPicture("npc_mask");
  // Stretches the mask to the background: 64 wide over a mask of 128 gives 0.5. The default of 1
  // avoids a division by zero when the record has no size.
  inside->maskScaleX = bg.getWidth() / mask["width"].number(1);
  inside->maskScaleY = bg.getHeight() / mask["height"].number(1);
  return icon;
}

}  // namespace vastel
