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

}  // namespace vastel
