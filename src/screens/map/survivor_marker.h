#pragma once

#include <map>

#include "base/geometry.h"
#include "engine/transition.h"
#include "ui/widget.h"

namespace vastel {

class WorldMap;

// The survivor on the map: from afar a round icon with the face of the worn armour, from near a small figure
// that walks, rides or drives, wades in water and darkens under trees. With it come the cursor at the place
// he goes to, the name of the building he stands in, and the arrows at the edge of the screen that point to
// him and to the targets of quests.
class SurvivorMarker {
 public:
  explicit SurvivorMarker(WorldMap& map) : map_(map) {}
  ~SurvivorMarker();
  void create();
  // {scale, time, isUpdateAll}; the last one makes icon and figure anew.
  void update(const Value& options = {});
  void updateAreaTitle();
  void updateArrowQuest();
  void updateArrowPlayer();
  void updateArrows() { updateArrowQuest(), updateArrowPlayer(); }
  void remove();
  // Sends the survivor to the target, and lets the map follow him.
  void setOut();

  // The run of frames for a bearing in whole degrees, and whether it is mirrored.
  struct Heading {
    std::string_view run;
    bool isFlip;
    bool operator==(const Heading&) const = default;
  };
  static Heading headingFor(int bearing);

  // Where the way from the middle of the screen to a point of the map leaves an eight-cornered frame, from
  // that middle; nothing while the point lies inside.
  struct Crossing {
    engine::Point at;
    double bearing;
  };
  struct Octagon {
    double w, w2, h, h2;  // shares of the screen's width and height
  };
  static constexpr Octagon kQuestFrame{0.48, 0.38, 0.37, 0.25}, kSurvivorFrame{0.465, 0.38, 0.35, 0.245};
  std::optional<Crossing> getCrossing(const Octagon& frame, geometry2::Point target) const;
  static engine::Point bringIntoSight(engine::Point at);

  Widget minilocBorder, arrowGroup, cursor, icon, areaTitle, character;
  engine::Ref<engine::Sprite> walker;  // in `character`; none while its pictures are still to be fetched
  Widget arrowPlayer;
  std::map<Key, Widget> arrowTable;  // of quests, by place
  std::string direction;
  bool isFlip = false;
  Key decorId, iconId, playerConfigId;

 private:
  // What the worn armour makes of the survivor's icon.
  struct Face {
    Key id;
    Value image, animation;
  };
  static Face wornFace();
  struct Moving;
  Moving moving() const;
  void createCursor();
  void createIcon();
  void createTitle();
  void createFigure();
  void createEdgeArrow();
  void updateIcon(const Face& face);
  void updateFigure(Key look);
  void updateHeading(const Heading& heading);
  void characterChangeBiome(Key look, Key ground);
  void updateTarget(const Moving& now);
  void scaleTo(double iconScale, double cursorScale, double time);
  void showTitle(const Value& site);
  void placeTitle(double iconScale);
  void tapQuestArrow(Key placeId);

  WorldMap& map_;
  Key areaId_;
  double titleScale_ = 0, titleY_ = 0;
  engine::Transition title_;
  Key edgeIconId_;
};

}  // namespace vastel
