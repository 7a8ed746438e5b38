#pragma once

#include <string_view>

namespace vastel::player {

// Prints what a day brings to survivors of several levels who each live by a single way for so many days.
// With a way named, only that one, and his diary.
void printEarnings(int days, std::string_view onlyWay);

}  // namespace vastel::player
