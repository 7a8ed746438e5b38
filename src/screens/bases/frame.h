#pragma once

#include <string>

#include "rules/bases/base_npc.h"
#include "ui/screen.h"

// What the screens of a base have in common.
namespace vastel::base_frame {

// They fill the room between the bars. Their origin is its middle, which lies middleY() below the screen's.
double width();
double height();
double middleY();

// A screen of a service, which lies over the square. It has the backdrop, a sheet "panel" under the given
// widgets and the button "buttonClose" above them, registered under `closeId`. It marks the bottom bar when
// it opens; closing removes it and opens the square of the base that it remembers as `baseObj`.
ScreenDefinition serviceScreen(Key id, Key closeId, WidgetList widgets);
// The same without the way back. Who gives either a `create` of his own frames the panel in it.
ScreenDefinition sheetScreen(Key id, Key closeId, WidgetList widgets);
void returnToSquare(Screen& screen);
inline Base baseOf(const Screen& screen) { return Base(screen("baseObj")); }

// Whether something is allowed; if not, the player is told why, where there is a reason.
bool isGranted(const Access& access);

// A face in a round frame.
Widget createPortrait(const Widget& parent, const Value& image, double side);
// The sign of a money; none for what is no money.
Widget createCurrencyIcon(const Widget& parent, Key currencyId, double side);

// A number or a few words on a small plate, behind an icon if there is one. Their colour says how things
// stand; the plate is pale under red and dark under the rest, so that both can be read.
struct Badge {
  Key id;
  Value icon = {};
  double width = 0, x = 0, y = 0;
};
Widget createBadge(const Widget& parent, const Badge& badge);
void showBadge(const Widget& badge, const Value& text, Key colour);
Value getCurrencyIcon(Key currencyId);
std::string getAmountText(double amount);  // "100k" from there on

// The two who deal with each other, each on a strip of `stripHeight()` whose origin is its middle.
double stripHeight();
// Portrait, banner, name and the money of the base. Where the NPC has no picture or name, the service's do.
struct Host {
  Base base;
  Value npc;
  Value image = {};
  std::string name = {};
  bool notCurrency = false, notBanner = false;
};
Widget createHostStrip(const Widget& parent, const Host& host, double width);
// Portrait, name, reputation and purse. The update shows the last two as they are now.
Widget createPlayerStrip(const Widget& parent, const Base& base, double width);
void updatePlayerStrip(const Widget& strip, const Base& base);

// The countdown to the next delivery: an icon, a bar and the time, together that wide around their origin.
Widget createRestockTimer(const Widget& parent, double width);
void updateRestockTimer(const Widget& timer, double secondsLeft, double progress);

}  // namespace vastel::base_frame
