/*
 * Builds the common parts of the battle dialogs as lists of widget descriptions, which the callers
 * put into their own screens. `board` starts with the background and adds the caller's content
 * last, so the order of the list is also the order of the layers. All positions count from the
 * middle of the board, with negative `y` above it.
 */
#include "screens/battle/dialogs/board.h"

#include "rules/battle/weapons/weapon.h"
#include "rules/items/itemlist.h"

namespace vastel::battle {

namespace {

struct Colours {
  Paint glow;
  double glowAlpha;
  Paint banner, emblem;
};

// The good mood has fixed greens; the other takes its glow and banners from the named blood colour
// and a darker red for the emblems.
Colours coloursOf(Mood mood) {
  if (mood == Mood::good) return {{0, 0.5, 0}, 0.375, {0, 0.7, 0}, {0, 0.5, 0}};
  return {"battle_blood", 0.5, "battle_blood", {0.5, 0, 0}};
}

}  // namespace

double boardWidth() { return 1.2 * SHK; }

WidgetList board(const std::string& title, Mood mood, double height, const WidgetList& content) {
  const Colours colours = coloursOf(mood);
  // `top` is the upper edge, and everything in the head of the board hangs from it, so a change of
  // height moves the title and banners along.
  const double width = boardWidth(), top = -height / 2, beam = 0.06 * SHK, titleY = top + 0.085 * SHK;
  WidgetList all{{.width = width, .height = height, .color = 0.6, .texture = "bg_net", .simpleTexture = true},
                 {.image = "star1",
                  .width = 0.8 * SHK,
                  .height = 0.2 * SHK,
                  .y = titleY,
                  .color = colours.glow,
                  .alpha = colours.glowAlpha,
                  .blendMode = "add"}};
  for (const int side : {-1, 1}) {
    const double x = side * (width / 2 - 0.1 * SHK);
    all.push_back({.image = "tight_banner",
                   .width = 0.15 * SHK,
                   .height = 0.36 * SHK,
                   .x = x,
                   .top = top - 0.015 * SHK,
                   .color = colours.banner});
    all.push_back(
        {.image = "icon_fight", .width = 0.09 * SHK, .x = x, .y = top + 0.15 * SHK, .color = colours.emblem});
  }
  // The beams come after both banners. The upper one reaches 0.03 SHK below the edge and so covers
  // the upper ends of the banners, which start 0.015 SHK above it.
  for (const int side : {-1, 1})
    all.push_back({.metalBorderType = 1,
                   .width = 1.04 * width,
                   .height = beam,
                   .y = side * height / 2,
                   .flipY = side < 0});
  all.push_back({.id = "title",
                 .text = title,
                 .y = titleY,
                 .color = "beige",
                 .fontSize = 0.068 * SHK,
                 .widthMax = 0.8 * SHK});
  append(all, content);
  return all;
}

WidgetDescriptor boardLine(Key id, double y) {
  return {.id = id,
          .image = "divider_horizontal",
          .width = 0.8 * SHK,
          .height = 0.0035 * SHK,
          .y = y,
          .color = "beige",
          .alpha = 0.6};
}

WidgetList boardButton(const Value& text, bool isGreen, double width) {
  return {
      {.defaultFile = isGreen ? Value("button1_green") : Value("button1"),
       .overFile = isGreen ? Value("button1_green_over") : Value("button1_over"),
       .width = width,
       .height = 0.1 * SHK},
      {.id = "text", .text = text, .color = "black", .fontSize = 0.04 * SHK, .widthMax = width - 0.05 * SHK}};
}

// `icon` is a copy, so the caller's description stays as it was. The background, blend mode and
// both colours set here replace whatever the caller gave; an item of rank 3 gets
// "slot_bg_ragged_r3".
ItemIconWidget createRankedIcon(ItemIcon icon) {
  icon.imageBg = "slot_bg_ragged_r" + std::to_string(main::itemlist->getRank(main::itemlist->get(icon.id)));
  icon.blendMode = "normal";
  icon.colorBg = 0.55;  // or its number could not be read
  icon.colorText = "white";
  return createItemIcon(icon);
}

// Each end is rounded by itself, and equal ends are both written, as in "5-5".
std::string spreadText(const Spread& spread) {
  return std::to_string(rounded(spread.min)) + "-" + std::to_string(rounded(spread.max));
}

}  // namespace vastel::battle
