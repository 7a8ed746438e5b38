#pragma once

#include <span>
#include <string_view>

#include "screens/season/frame.h"

// The contracts, the artefact, the gifts, the perks, the shop and its boxes look alike in several seasons.
// This is what all their rows of data begin with, and the scenery that they share.
namespace vastel {

struct Purse {
  std::string_view name;  // in the ids of its buttons
  Key currencyId;
};
inline constexpr Purse kHalloweenPurses[] = {{"soul", "halloween_soul"}, {"currency", "halloween_coin"}};
inline constexpr Purse kNewYearPurses[] = {{"cookie", "ny_cookie"}, {"ball", "ny_balls"}};
inline constexpr Purse kEmbaPurses[] = {{"disk", "emba_disk"}};

struct TwinScreen {
  Key id, seasonId;
  std::string_view prefix;  // of its buttons' ids
  Key picture;
  std::span<const Purse> purses;

  Season season() const { return season_frame::seasonOf(seasonId); }
  Screen* screen() const { return screens().screen(id); }
  bool isHalloween() const { return seasonId == Key("halloween"); }
  bool isEmba() const { return seasonId == Key("emba_event"); }
  // Whether the survivor has a level of his own in this season.
  bool hasLevel() const {
    return season().checkNeedUI("ui_levelup") || season().checkNeedUI("ui_item_level");
  }
  Key button(std::string_view name) const { return Value(std::string(prefix) + std::string(name)); }
  // Of another screen of its feast: "shop" gives "halloween_shop".
  Key sister(std::string_view name) const;

  // The widgets over its picture, with the purses and the way out.
  ScreenDefinition define(WidgetList widgets, Handler purseAction = {}) const;
  // Registers the purses, and answers them as they stand in the corner.
  WidgetList purseCorners(Handler action = {}) const;
  Handler toShop() const;  // for the purses
  void updatePurses() const;
  // The fog of Halloween along the lower edge; nothing in other seasons.
  WidgetDescriptor fog() const;
  // Registers the way to the season's board, and answers its widget.
  WidgetDescriptor wayToBoard(std::string_view name, bool isLeft) const;

  // Where the pictures of its boxes lie, and a box by that width in a group; Emba's has its lid apart.
  std::string boxFolder() const;
  void addBox(const Widget& parent, const Value& box, double width) const;

  // The survivor's name, what the artefact makes of him and its level, as "playerInfo".
  WidgetDescriptor playerPlate(double y) const;
  void updatePlayerPlate(const Screen& built) const;
};

namespace season_frame {

// A group of widgets that are found in it by their ids.
WidgetDescriptor panel(Key id, double x, double y, WidgetList parts);
// A dark sheet that keeps words legible over a picture.
WidgetDescriptor sheet(double width, double height, double x = 0, double y = 0, double alpha = 0.8);
// The same for a tall one, as dark glass.
WidgetDescriptor pane(double width, double height, double x = 0, double y = 0);

// The ring of ice, around widgets that stand in it at portalFloor().
WidgetList portalAround(const WidgetList& inside);
inline double portalFloor() { return 0.39 * SHK; }

// An item on the ragged slot of its rank; one that `isUnique` is framed in the rank's colour.
struct RankedItem {
  Value id;
  double width = 0;
  bool isUnique = false;
  Value label = {};
};
void addRankedItem(const Widget& slot, const RankedItem& item);
Paint rankColour(const Value& itemId);

}  // namespace season_frame

}  // namespace vastel
