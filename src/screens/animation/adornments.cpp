/*
 * Lays effects over widgets that other screens own. It is reached through the ids that the
 * `NamedAnimation` objects below register, as their constructors run at program start. An aura
 * loops without end and is remembered on its icon, so that a later call can find it and leave or
 * replace it. The speech bubble and the medic's flash are kept nowhere: they build their widgets,
 * play once and remove them when the last fade completes.
 */
#include "screens/animation/animation.h"
#include "screens/animation/fireworks.h"

// What is laid over other rooms' things for the look of it: fire and frost on armour, a word over a player's
// head, the flash of a medic's cure.
namespace vastel::effect {

namespace {

// ---- Armour

struct Aura {
  const char* filter;
  double loopTime;
  bool takesSize;  // `armorWidth` and `armorHeight`
};

Value fileOf(const Value& image) {
  const Value& file = main::images->get(image, "pathFile");
  return file ? file : image;
}

// An image that is handed in wins. Otherwise the first part found in this order counts, so an icon
// with both `bg` and `img` is measured by its `bg`.
Widget coveredBy(const Parameters& p, const Widget& icon) {
  if (p["armorImage"]) return Widget(p["armorImage"]);
  for (const Key id : {Key("armorImage"), Key("bg"), Key("icon"), Key("img")})
    if (const Widget part = icon.find(id)) return part;
  return {};
}

Widget addAura(const Aura& aura, const Parameters& p, const Widget& icon, const Value& pictures) {
  const Widget picture = coveredBy(p, icon);
  if (!picture) return {};
  // The aura overhangs its picture: one that is 100 wide gets 125 on an icon and 107.25 elsewhere.
  // A size handed in is used as it is, without this scale.
  const double scale = p["isIcon"] ? 1.25 : 1.0725;
  const auto size = [&](Key given, double own) {
    return aura.takesSize && p[given] ? p[given].number() : own * scale;
  };
  const Widget made = obj::create(
      {.id = "armorAnimObj",
       .parent = p["parent"] ? Widget(p["parent"]) : icon,
       .width = size("armorWidth", picture.getWidth()),
       .height = size("armorHeight", picture.getHeight()),
       .bottom = p["isImageBottom"] ? Number(picture.getBottom()) : Number(),
       .color = "white",
       .composite = pictures,
       .filter = aura.filter,
       .filterValues = Value::record({{"progress", 0}, {"ratio", p["isIcon"] ? 1 : 2}, {"distort", 0.05}})});
  if (p["isImageToBack"]) made->toBack();
  // `Value` lists count from 1: these are the mask and the texture, in the order in which
  // `showAura` lists them and by which it compares at the next call.
  made.remember("mask", pictures[1]);
  made.remember("texture", pictures[2]);
  icon.remember("armorAnimObj", made.asValue());
  engine::transit(*made.display(), {{std::string("progress"), 1}}, {.time = aura.loopTime, .iterations = 0});
  return made;
}

// An {iconGroup} has one aura, which flows on as long as its {animationInfo} names the same pictures.
void showAura(const Aura& aura, const Parameters& p) {
  const Widget icon(p["iconGroup"]);
  const Value& data = p["animationInfo"];
  if (!icon || !data) return;
  const Value mask = fileOf(p["isIcon"] ? data["iconMask"] : data["mask"]), texture = fileOf(data["texture"]);
  Widget shown(icon("armorAnimObj"));
  // A new aura would begin its flow again from 0, so one with the same pictures stays and only
  // takes the alpha and colour below. Fire and frost share this one place on the icon: either
  // replaces the other when the pictures differ.
  if (!shown || !(shown("mask") == mask && shown("texture") == texture)) {
    shown.remove();
    shown = addAura(aura, p, icon, Value::list({mask, texture}));
  }
  if (data["alpha"]) shown->alpha = data["alpha"].number();
  if (data["color"]) shown.setFillColor(data["color"]);
}

// A name that `showAura` or `addAura` reads from `p` has to stand here. Fire is handed the two
// sizes as well, but passes over them.
const std::vector<Key> kAuraNames = {"iconGroup",     "animationInfo", "armorImage", "parent",     "isIcon",
                                     "isImageBottom", "isImageToBack", "armorWidth", "armorHeight"};
const NamedAnimation fire("unit_icon_fire", kAuraNames, [](const Parameters& p) {
  showAura({"composite.custom.fire", 3000, false}, p);
});
const NamedAnimation frost("unit_icon_frost", kAuraNames, [](const Parameters& p) {
  showAura({"composite.custom.snow", 5000, true}, p);
});

// ---- A {text} over a player's marker

const NamedAnimation speak("player_speak", {"playerObj", "userId", "text"}, [](const Parameters& p) {
  const Widget marker = markerOf(p);
  const Widget image = marker["img"] ? marker["img"] : marker["default"];
  if (!image || !p["text"]) return;
  // For an image 100 wide the bubble is 85 high and its middle lies 52 + 42.5 = 94.5 above the
  // image's, so its lower edge stays 52 above that middle however long the text is.
  const double side = image.getWidth(), height = 0.85 * side;
  const Widget bubble =
      obj::create({.parent = marker, .group = true, .y = image->y - 0.52 * side - height / 2, .alpha = 0});
  const Widget words = obj::create({.parent = bubble,
                                    .emText = p["text"],
                                    .color = "beige",
                                    .fontSize = 0.45 * side,
                                    .widthMax = 3.5 * side});
  // Made after the words because its width follows from theirs, and then sent behind them.
  obj::create({.parent = bubble,
               .image = "image/character/title_bg.png",
               .width = words.getWidth() + 0.5 * side,
               .height = height})
      ->toBack();
  // Counted from the start, the bubble is full at 700, begins to fade at 1400 and is gone at 1800.
  fade(bubble, 1, {.time = 500, .delay = 200, .onComplete = [bubble] { fadeAndRemove(bubble, 400, 700); }});
});

// ---- The medic

void flash(const Parameters& p, const Paint& colour) {
  // Placed by screen coordinates, so a `parent` that is handed in must have its origin in the
  // screen's corner. While it lasts, it holds presses back from what lies beneath.
  const Widget light = obj::create({.parent = p["parent"] ? Widget(p["parent"]) : Widget(layer("top")),
                                    .width = SW,
                                    .height = SH,
                                    .x = SW / 2,
                                    .y = SH / 2,
                                    .color = colour,
                                    .alpha = 0,
                                    .blendMode = "add",
                                    .block = true,
                                    .isHitTestable = true});
  // The easing brings alpha from 0 to 0.5 and back to 0 within the 800, so the removal isn't seen.
  fade(light, 0.5, {.time = 800, .easing = Easing::thereAndBack, .onComplete = [light] { light.remove(); }});
}

const NamedAnimation healed("nurse_hp", {"parent"}, [](const Parameters& p) { flash(p, "hp_inventory"); });
const NamedAnimation cleansed("nurse_radiation", {"parent"}, [](const Parameters& p) { flash(p, "violet"); });
const NamedAnimation cured("nurse_disease", {"parent"}, [](const Parameters& p) { flash(p, "beige"); });

}  // namespace

}  // namespace vastel::effect
