#pragma once

#include <string>

#include "ui/button.h"

// What the screens of this room draw and say alike.
namespace vastel::looks {

inline constexpr Paint kLacking{0.55, 0, 0}, kMet{0, 0.24, 0}, kFaint{0, 0, 0, 0.7};

// The room that the top bar and the bottom bar leave.
inline double topEdge() { return 0.07 * SHK; }
inline double bottomEdge() { return SH - 0.124 * SHK; }

inline bool isDish(const Value& record) { return Key(record["classId"]) == Key("cooking"); }
inline bool isRecipe(const Value& record) { return Key(record["classId"]) == Key("recipe"); }
// The item or tag whose picture stands for an action: what it makes, else what it works on.
Value getPictureId(const Value& event, Key itemId = {});
// A name of a tag is written to stand within a sentence; this one begins a line.
std::string getNeedName(Key idOrTag);
std::string getDuration(double seconds);

WidgetDescriptor divider(double width, double x, double y);

}  // namespace vastel::looks
