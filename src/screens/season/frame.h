#pragma once

#include <string>

#include "rules/season/season_event.h"
#include "ui/screen.h"

// What the screens of the seasons have in common.
namespace vastel::season_frame {

inline Season seasonOf(Key seasonId) { return main::seasonEvent->getSeason(seasonId); }
inline SeasonDescription viewOf(const Season& season) {
  return season.getDescription().value_or(SeasonDescription());
}

// ---- Screens

// One that fills the display with a picture. It is built anew for each opening, and closes by itself when the
// season stops under it; for that it uses `updateBeforeOpen` and `updateTick50`.
ScreenDefinition fullScreen(Key id, Key seasonId, Key layer, Key picture, WidgetList widgets);
// The same over a shade, without a picture.
ScreenDefinition window(Key id, Key seasonId, Key layer, WidgetList widgets);
void goTo(Key to, Key from);

// The line of purses at the top and that of ways at the bottom.
inline double headY() { return -0.435 * SHK; }
inline double footY() { return 0.43 * SHK; }

// ---- Buttons. Each is registered by its `define…`, and put on a screen by the widget that follows.

void defineClose(Key id, Key screenId);
WidgetDescriptor closeCorner(Key id);  // "buttonClose"

// How much he has of a money; main::button->update(id) shows it anew.
void definePurse(Key id, Key currencyId, Handler action = {});
WidgetDescriptor purseCorner(Key id, int place = 0);  // from the left
// For a purse: to the shop, or a word that it is closed.
void visitShop(bool isAllowed, Key shopId, Key from);

// The way from one screen to another: an icon, a word and an arrow.
struct Way {
  Key id, from, to;
  Key picture;  // of the plate; it has a pressed twin
  Key icon;
  std::string text;
  bool isLeft = false;
};
void defineWay(const Way& way);
WidgetDescriptor wayCorner(Key id, bool isLeft);

// A plate with words on it.
WidgetList labelled(Key picture, const std::string& text, double width, double height);

// ---- Looks

// Flames or falling snow in the shape of a mask; the look gives size, place and colour.
WidgetDescriptor fire(const Value& mask, WidgetDescriptor look,
                      const Value& texture = "image/texture/fire.jpg");
WidgetDescriptor snow(const Value& mask, WidgetDescriptor look, double ratio = 1);
// Sets them going from the start, once round in that time; whatever else moved the widget ends.
void flow(const Widget& widget, double time, std::string tag = {});
// Up by so much and back, without end.
void hover(const Widget& widget, double rise, double time, std::string tag = {});

// A bar that fills from the left, with "progressText" on it.
WidgetList progressBar(Key fill, Key trough, double width, double y = 0, double smoothness = 0.025);
void showProgress(const Widget& holder, double share);

// The fire or frost of an armour, around its picture. `holder` remembers it; without data it goes out.
void showAura(const Widget& holder, const Widget& picture, const Value& data, bool isBehind = false);

}  // namespace vastel::season_frame
