#pragma once

#include "base/presentation.h"
#include "ui/screen.h"

// What the screens of events have in common.
namespace vastel {

// Where a picture lies, as widgets take it: {image, baseDir}; nothing without one.
inline Value pictureFields(const std::optional<PicturePath>& path) {
  if (!path) return {};
  const Value folder = path->folder == engine::Folder::caches ? "caches" : Value();
  return Value::record({{"image", path->file}, {"baseDir", folder}});
}

// The sheet on which a story is told.
inline double pageWidth() { return 0.79 * SWK; }
inline double pageHeight() { return pageWidth() * 9 / 16; }
inline WidgetDescriptor pageSheet(double width = pageWidth(), double height = pageHeight()) {
  return {.id = "panel", .image = "event_bg", .width = width, .height = height, .block = true};
}

// A page of a story, or of a greeting: a picture and words above, the answers below.
namespace event_page {

WidgetList parts();  // "panel", "textArea", "choiceList"
// Clipped to the page; that of a person is a portrait with his name.
Widget makePicture(const Screen& screen, const Value& path, const Value& npc);
double wordsWidth(bool hasPicture);
double wordsLeft(bool hasPicture);
void showWords(const Screen& screen, const Value& text, bool hasPicture);  // in place of all that was there

inline double rowWidth() { return 0.96 * pageWidth(); }
inline double rowHeight() { return 0.1 * pageHeight(); }
WidgetDescriptor rowPlate();
// Writes an answer on its row, of which so much is taken already, and lets it appear in its turn.
void fillRow(const Widget& row, const Value& icon, const Value& text, int place, double taken = 0);
// A row that is only just appearing wasn't meant: the tap belongs to the page before.
inline bool isAppearing(const Widget& row) { return row->alpha < 0.5; }

}  // namespace event_page

}  // namespace vastel
