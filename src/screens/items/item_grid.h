#pragma once

#include "ui/screen.h"

namespace vastel {

// Stacks in the cells of a grid, page by page: the screen of the backpack or that of the ground. A tap
// selects a stack and opens its panel; a quick second one moves all of it to the other side.
//
// The screen remembers `sortId`, `categoryId`, `pageNum`, `pageMax`, the selected `itemObj`, the id in each
// cell as `itemList` and the cell of each id as `itemTable`.
struct ItemGrid {
  Key id;
  bool isDrop = false;
  double tabWidth = 0;  // kept free left of the cells
  Key sortSoundId;
  Key companion;       // the screen in the column beside it, which opens and closes with it
  WidgetList buttons;  // of the top row, after the sort switch
  ScreenTick create, update;
  ScreenHook opened;
};
void defineItemGrid(const ItemGrid& grid);

// A button of the top row.
WidgetDescriptor gridButton(Key id, const Value& text, Handler action, Key soundId, bool isGreen = false);

}  // namespace vastel
