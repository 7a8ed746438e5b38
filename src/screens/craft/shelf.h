#pragma once

#include <string>
#include <vector>

#include "ui/screen.h"

// What the recipes and the kitchen have in common: a column of tabs, and beside it a sheet with the cards of
// what could be made, sorted under headings. A card is built when it first scrolls into sight, and the
// screen's `recipeTable` has it by id from then on.
namespace vastel::shelf {

inline constexpr Key kAllTab = "all", kKitchenTab = "cooking";

enum class Standing { ready, lacking, learnable, locked };

struct Section {
  std::string title;
  Standing standing;
  std::vector<Value> records = {};
};
struct Page {
  Key tab;
  std::string note;       // beside the title
  std::string emptyText;  // when no section has anything
  std::vector<Section> sections;
};

// A category screen with the tabs and the sheet. `update` calls show(), as often as something may have
// changed.
ScreenDefinition define(Key id, void (*update)(Screen& screen));
void show(Screen& screen, const Page& page);
// The card of a recipe, on the tab of all and scrolled so that it is wholly seen; none of an unknown one.
Widget bringIntoSight(Screen& screen, Key id);

}  // namespace vastel::shelf
