#pragma once

#include "screens/battle/scene.h"

// What the animations of weapons share: where a blow comes from and goes to, and how its victim takes it.
namespace vastel::battle {

inline Widget layerParent() { return scene().map->getLayer("unit"); }
inline double cellWidth() { return scene().map->cellWidth; }
inline Point centreOf(Spot spot) { return scene().map->getPosOnXY(spot); }
inline Widget tokenOf(const UnitView& unit) { return scene().getTokenGroup(unit.id); }
inline Value given(const Value& value, const Value& usual) { return value ? value : usual; }

// A picture among the units, unless it names a parent.
Widget addPicture(WidgetDescriptor picture, Point place);
inline Value animationImage(const Value& id) { return "image/battle/animation/" + id.str() + ".png"; }
// A rectangle on which a picture repeats itself.
Widget addStrip(const Value& file, double width, double height, Point place = {});
Widget addStar(Point place, double width, double alpha = 1, const Paint& colour = {});

// A sprite that has not begun to play, `m` times as slow as its sheet says; none for an unknown sheet. With
// several shots its second sequence runs for all but the last.
Widget createNewSprite(const Widget& parent, const Value& sheetId, double m, double width, int shotNum = 1);
using SpriteHandler = std::function<void(engine::SpriteEvent::Kind kind, int frame)>;
void play(const Widget& sprite, SpriteHandler handler = {}, std::string_view sequence = {});

// The line of an attack.
struct ShotData {
  explicit ShotData(const Step& step);
  Widget unitObj1, unitObj2;  // the attacker's token; the target's, or the cell that is struck
  double unitObj1Width, unitObj2Width;
  Point origin, target;
  Point home;  // the middle of the attacker's cell
  double angle, distance;
  // Brings both ends in front of what joins them.
  void raise() const;
};
// Lays a thing with its length from the origin towards the target.
Widget layAlong(const ShotData& shot, const Widget& thing);

struct Blink {
  double time = 100, delay = 0;
  bool isNotScale = false;
};
void blinkIcon(const Widget& token, const Blink& how = {});
void showPopupText(const Value& text, Point place, double m, double fontSize, const Paint& colour);
// The number over the unit that was hit, and its rings.
void showDamage(const Hit& hit, double m);
void setHp(const Hit& hit, double time = 800);
// Both, of a step's single target, if it has one.
void showHit(const Step& step, double ringTime = 800);
void showAOEDamage(const Step& step);

// Knocks a token by so many of its widths along a bearing; it settles where it was, or on the cell given.
// One that has walked on by now takes no notice.
void pushUnit(const Step& step, const UnitView& unit, std::optional<Spot> cellPush, double bearing,
              double factor, double time);
// As far as the weapon pushes or pulls; one that does neither knocks by `knock`.
void pushByWeapon(const Step& step, const Hit& hit, double bearing, double timeToCell, double knock = 0);
void pushUnitList(const Step& step, Point centre);
void bloodSpark(const Step& step, const Hit& hit, Point place, double rotation, double width);

// Those that others build on.
void meleeAttack(const Step& step);
void projectileAttack(const Step& step);
// `width` is that of a token; each ends the step.
enum class Blast { plain, flash, poison, firework, big, vacuum };
Blast getBlast(const Step& step);
void explode(Blast kind, const Step& step, Point centre, double width);
// Three stars that flare up; the step ends with the first. Halfway through comes `peak`.
void flare(const Step& step, Point centre, double width, std::function<void()> peak);
// Winds up in the hand at `from`, flies in an arc and is gone.
void lob(const Step& step, const Widget& thing, const ShotData& shot, Point to, double windUp,
         std::function<void()> landing);

}  // namespace vastel::battle
