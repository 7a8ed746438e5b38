/*
 * Draws the survivor on the map as an icon or a walking figure, together with the target cursor
 * and the title and border of the building he is in. create builds the widgets once; update then
 * takes one snapshot of position, target, heading, look and ground through moving and passes it to
 * the drawing methods. iconId, playerConfigId, direction, decorId and areaId_ remember what was
 * last drawn, so that costly parts are rebuilt only on a change. update does nothing until create
 * has made the icon and the survivor has a position.
 */
#include "screens/map/survivor_marker.h"

#include <cmath>

#include "base/constants.h"
#include "base/text.h"
#include "rules/items/equipment.h"
#include "rules/items/itemlist.h"
#include "rules/land/weather.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "screens/map/world_map.h"
#include "services/config/config.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"
#include "ui/blend.h"
#include "ui/catalogue.h"
#include "ui/layers.h"

namespace vastel {

void addPin(const Widget& cursor, Key distanceId, const Paint& paint) {
  constexpr double kTip = 0.95;  // of the picture's height
  // The anchor puts the tip of the pin on the cursor's origin: of 64 units, 60.8 lie above it and
  // 3.2 below.
  const Widget mark = obj::create({.id = "mark",
                                   .parent = cursor,
                                   .image = "image/character/dest_mark.png",
                                   .height = 64,
                                   .anchorY = kTip,
                                   .color = paint});
  // The text ends 15 units above the pin, at -75.8 for a height of 64. It is found again by
  // distanceId, as updateTarget does with "arrow_dist".
  obj::create({.id = distanceId, .parent = cursor, .emText = " ", .color = paint, .fontSize = 50})
      .position({.bottom = -kTip * mark.getHeight() - 15});
}

using engine::Property;
using geometry2::Point;

namespace {

constexpr double kTile = WorldMap::kTile;
constexpr double kFigure = 0.5;  // kilometres that the walking figure is wide
constexpr Paint kGreen(0.5, 1, 0.25);
constexpr const char* kNaked = "image/battle/unit_icon/player/naked.png";

const Value& configOf(Key look) { return main::config->mapPlayer.getValue(look); }

// A vehicle names its look, or has one of its own name.
Key lookOf(const Value& vehicle) {
  // With no vehicle there is no key, and a vehicle may lack a configuration; both fall back to the
  // figure on foot.
  const Key look = vehicle["playerConfigId"] ? vehicle["playerConfigId"] : vehicle["id"];
  return !look.isNone() && configOf(look) ? look : Key("character_move");
}

// The run that plays on a figure, from its configuration.
std::vector<engine::Sequence> runsOf(Key look) {
  // The names must include "idle" and those that headingFor gives, because updateHeading plays a
  // run by its name.
  std::vector<engine::Sequence> runs;
  for (const Value& run : configOf(look)["moveSequence"].items())
    runs.push_back({.name = run["name"].str(), .start = run["start"].whole(), .count = run["count"].whole()});
  return runs;
}

// The components count from 1. A missing one becomes 1, so a look without a colour leaves the
// picture untinted; its strength comes from the alpha in applyLook.
engine::Colour colourIn(const Value& look) {
  return {look["color"][1].number(1), look["color"][2].number(1), look["color"][3].number(1), 1};
}
// Size, place and strength of a part of the figure on some ground.
void applyLook(engine::Display& part, const Value& look) {
  // Turns a width in kilometres into a scale: a picture 100 wide shown at 0.5 gets 0.005. Without
  // a height the same scale is used for both axes. The mirroring of the figure is lost here, and
  // the caller has to restore it.
  const double x = look["width"].number(kFigure) / part.width();
  part.xScale = x;
  part.yScale = look["height"] ? look["height"].number() / part.height() : x;
  part.x = look["x"].number();
  part.y = look["y"].number();
  part.alpha = look["alpha"].number(1);
  part.blend = blendOf(look["blendMode"].text());
}

Widget groupIn(engine::Group* parent) { return obj::create({.parent = engine::Ref(parent), .group = true}); }

}  // namespace

SurvivorMarker::Face SurvivorMarker::wornFace() {
  const Value item = main::equipment->getIconArmorObj();
  const Value icon = item ? main::itemlist->getArmorIcon(item) : Value();
  // An item without an icon counts as wearing nothing. The id is what updateIcon compares, so
  // "naked" needs one too.
  if (!icon) return {"naked", kNaked, {}};
  return {item["id"], icon, main::itemlist->getArmorAnimationData(item)};
}

// ---- Building

SurvivorMarker::~SurvivorMarker() {
  // The running transition calls back into this object, so it must not outlive it.
  title_.cancel();
  arrowPlayer.remove();
  for (const auto& [place, arrow] : arrowTable) arrow.remove();
}

void SurvivorMarker::create() {
  engine::Group* layer = map_.layer("player");
  // An existing icon means that all is built, so a second call changes nothing.
  if (!layer || icon) return;
  minilocBorder = obj::create({.parent = engine::Ref(layer),
                               .image = "image/miniloc/border.png",
                               .height = main::config->map.get("minilocHeight").number() * kTile,
                               .color = "green_border_on_map",
                               .alpha = 0.85,
                               .isVisible = Choice::no});
  // Later groups are drawn over earlier ones: border, cursor, icon, title, figure.
  createCursor();
  createIcon();
  createTitle();
  createFigure();
  createEdgeArrow();
}

void SurvivorMarker::createCursor() {
  arrowGroup = groupIn(map_.layer("player"));
  cursor = groupIn(arrowGroup.as<engine::Group>());
  // Invisible but open to taps, which gives the thin pin a target of 80 by 80 units.
  const Widget bgTap = obj::create(
      {.id = "bgTap", .parent = cursor, .width = 80, .height = 80, .alpha = 0, .isHitTestable = true});
  bgTap->onTap = [this](const engine::TapEvent&) {
    if (main::setting->get("doubleTap") == Value(1)) setOut();
    return true;
  };
  addPin(cursor, "arrow_dist", kGreen);
}

void SurvivorMarker::createIcon() {
  // Hidden until update knows the position. The children are looked up by their ids later, so
  // these must stay as they are.
  icon = groupIn(map_.layer("player"));
  icon->isVisible = false;
  obj::create({.id = "bg",
               .parent = icon,
               .image = "image/character/bg.png",
               .width = 100,
               .color = Paint(0.5, 1, 0)});
  obj::create({.id = "default", .parent = icon, .image = kNaked, .width = 75, .color = "battle_beige"});
  obj::create({.id = "arrow",
               .parent = icon,
               .image = "image/character/arrow_player.png",
               .height = 50,
               .color = kGreen});
}

void SurvivorMarker::createTitle() {
  areaTitle = groupIn(map_.layer("player"));
  obj::create({.id = "bg", .parent = areaTitle, .image = "image/character/title_bg.png", .alpha = 0.65});
  obj::create({.id = "text", .parent = areaTitle, .emText = " ", .y = -2.5, .color = kGreen, .fontSize = 45});
  // The text is laid out large and scaled down to map units; this is the full size to which
  // showTitle grows it.
  titleScale_ = 0.0007 * kTile / 100;
  areaTitle->xScale = areaTitle->yScale = titleScale_;
  areaTitle->alpha = 0;
}

void SurvivorMarker::createFigure() {
  character = groupIn(map_.layer("player"));
  obj::create(
      {.id = "shadow", .parent = character, .image = "character_shadow", .width = kFigure, .alpha = 0.75});
  obj::create({.id = "circle",
               .parent = character,
               .image = "character_circle",
               .width = kFigure,
               .color = "green_border_on_map"});
  // The walker is inserted after shadow and circle, so it stands on top of them.
  updateFigure("character_move");
  updateHeading({"idle", false});
}

void SurvivorMarker::createEdgeArrow() {
  // This arrow hangs in a layer of main::graphic, not in the map's "player", which is why the
  // destructor removes it by itself.
  arrowPlayer = groupIn(main::graphic->getLayer("map_effect"));
  arrowPlayer->isVisible = false;
  const double width = 0.06 * SHK;
  obj::create({.id = "arrow",
               .parent = arrowPlayer,
               .image = "image/character/player_global.png",
               .width = width,
               .color = "green"});
  obj::create({.id = "bg",
               .parent = arrowPlayer,
               .image = "image/character/bg.png",
               .width = width,
               .color = Paint(0.5, 1, 0)});
  arrowPlayer->onTap = [this](const engine::TapEvent&) {
    map_.move();
    update();
    return true;
  };
}

void SurvivorMarker::remove() {
  // Without the icon, update returns at once.
  icon.remove();
  arrowGroup.remove();
}

// ---- The state of travel

struct SurvivorMarker::Moving {
  // One reading of the state, used for a whole update. at and target are equal when no target is
  // set.
  Point at, target;
  Heading heading;
  Key look, ground;
};

SurvivorMarker::Heading SurvivorMarker::headingFor(int bearing) {
  struct Row {
    int upTo;
    Heading heading;
  };
  // The first row that reaches the bearing wins, so the rows must ascend. 0 is up and 90 is right;
  // the right side mirrors the runs of the left. For example, 90 passes 68 and stops at 112, which
  // gives "left" mirrored.
  constexpr Row kRows[] = {{-159, {"down", false}},   {-112, {"left_down", false}}, {-68, {"left", false}},
                           {-22, {"left_up", false}}, {22, {"up", false}},          {68, {"left_up", true}},
                           {112, {"left", true}},     {158, {"left_down", true}}};
  for (const Row& row : kRows)
    if (bearing <= row.upTo) return row.heading;
  // Bearings above 158 close the sector that the first row opens at the other end.
  return {"down", false};
}

// The kind of ground that changes how the figure looks.
static Key groundNow() {
  // An area outranks the biome around it. The names returned are keys of the biomeTable in a
  // look's configuration.
  const Value& area = main::cache->get("area");
  const int kind = area["areaType"].whole();
  if ((kind == MINILOC || kind == LOCATION) && !area["roadType"]) return "miniloc";
  if (area) return "default";
  // Without a biome the value is -1, which falls through to "default".
  switch (main::cache->get("biome", "id").whole(-1)) {
    case FOREST:
    case RAD_FOREST:
    case MOUNTAIN:
      return "forest";
    case COAST:
    case WATER:
    case SWAMP:
    case RAD_SWAMP:
      return main::weather->checkWinter() ? "waterWinter" : "water";
    default:
      return "default";
  }
}

SurvivorMarker::Moving SurvivorMarker::moving() const {
  Moving now;
  now.at = now.target = WorldMap::survivor().value_or(Point{});
  if (const Value& target = main::cache->get("targetPos"))
    now.target = {target["x"].number(), target["y"].number()};
  const double bearing = geometry2::getAngleDegrees(now.at.x, now.at.y, now.target.x, now.target.y);
  // The table works in whole degrees, rounded up: 22.3 becomes 23 and is no longer "up". While he
  // stands still, the last isFlip is kept, so that he does not turn round on stopping.
  now.heading =
      main::cache->get("go") ? headingFor(static_cast<int>(std::ceil(bearing))) : Heading{"idle", isFlip};
  now.look = lookOf(main::equipment->getObj("transport"));
  now.ground = groundNow();
  return now;
}

void SurvivorMarker::setOut() {
  // Set before move, so that it already holds when the journey starts.
  main::cache->edit("isTargetPlayer", true);
  main::character->move();
}

// ---- Drawing

void SurvivorMarker::update(const Value& options) {
  if (!icon || !WorldMap::survivor()) return;
  const double scale = options["scale"].number(map_.scale());
  const Moving now = moving();
  // Forgetting what was drawn makes the comparisons below fail, so that icon, figure and ground
  // are all done again.
  if (options["isUpdateAll"]) iconId = playerConfigId = edgeIconId_ = {};
  updateIcon(wornFace());
  // Must come before updateHeading and the check of the ground: it clears direction and decorId,
  // and those two then set up the new figure.
  if (now.look != playerConfigId) updateFigure(now.look);
  const bool isNear = map_.getZoom(scale) < main::graphic->getConfigValue("playerChipZoom").number();
  // Either the figure or the icon is shown, never both. Without a walker the icon stays, whatever
  // the zoom.
  character->isVisible = isNear && walker;
  icon->isVisible = !character->isVisible;
  icon->x = now.at.x * kTile;
  icon->y = now.at.y * kTile;
  character->x = now.at.x * kTile;
  // Lifts the middle of the figure 0.175 km above the position, so that he stands on the point
  // instead of being centred on it.
  character->y = now.at.y * kTile - 0.35 * kFigure;
  // Goes before the change of ground, which mirrors the figure by the isFlip set here.
  updateHeading(now.heading);
  if (now.ground != decorId) characterChangeBiome(now.look, decorId = now.ground);
  updateTarget(now);
  updateAreaTitle();
  updateArrows();
  // Dividing by the map's scale keeps the size on the screen: 80 units of the icon take up SH *
  // 0.085 at any zoom.
  const double iconScale = SH * 0.085 / scale / 80;
  if (!areaId_.isNone()) placeTitle(iconScale);
  // The cursor is made 0.72 times as high as the icon's background.
  scaleTo(iconScale, icon["bg"].getHeight() * iconScale * 0.72 / cursor->height(), options["time"].number());
}

void SurvivorMarker::updateIcon(const Face& face) {
  if (face.id == iconId) return;
  iconId = face.id;
  const Widget naked = icon["default"];
  naked->isVisible = face.image == Value(kNaked);
  // The parts of the previous armour go before the new ones are made under the same ids.
  icon.find("img").remove();
  icon.find("armorAnimObj").remove();
  if (naked->isVisible) return;
  const Widget image = obj::create(
      {.id = "img", .parent = icon, .image = face.image, .width = naked.getWidth(), .color = "battle_beige"});
  // Takes the place of the hidden naked figure in the order, so that the arrow made after it stays
  // on top.
  image->placeBefore(*naked.display());
  if (face.animation)
    main::animation->run(Value::record({{"id", face.animation["id"]},
                                        {"isIcon", true},
                                        {"iconGroup", icon.asValue()},
                                        {"animationInfo", face.animation}}));
}

// A vehicle's pictures may still be on their way; until then there is only the icon.
void SurvivorMarker::updateFigure(Key look) {
  // Noted even when there is no sheet yet, so the next try comes with another look or with
  // isUpdateAll.
  playerConfigId = look;
  // Emptied so that heading and ground are applied afresh to the new walker.
  direction.clear();
  decorId = {};
  if (walker) walker->remove();
  walker = nullptr;
  const engine::Ref<engine::Sheet> sheet = main::imageSheet->getPreloadResource(configOf(look)["move"]);
  if (!sheet) return;
  walker = engine::make<engine::Sprite>(sheet, runsOf(look));
  character.as<engine::Group>()->insert(walker);
  applyLook(*walker, configOf(look).get("biomeTable", "default", "character"));
}

void SurvivorMarker::updateHeading(const Heading& heading) {
  // Playing the same run again would start it over at each update.
  if (!walker || (direction == heading.run && isFlip == heading.isFlip)) return;
  direction = heading.run;
  isFlip = heading.isFlip;
  walker->play(direction);
  // The absolute value makes this independent of the present mirroring; multiplying by -1 alone
  // would turn him back and forth.
  walker->xScale = std::abs(walker->xScale) * (isFlip ? -1 : 1);
}

void SurvivorMarker::characterChangeBiome(Key look, Key ground) {
  const Value& all = configOf(look).get("biomeTable", ground);
  if (walker) {
    const Value& own = all["character"];
    applyLook(*walker, own);
    // applyLook has just written an unmirrored scale.
    if (isFlip) walker->xScale *= -1;
    walker->fill.colour = colourIn(own);
    walker->mask = own["isMask"] ? engine::loadPicture("image/character/mask.png") : nullptr;
    // Fits the mask to the width of the figure: 100 over a mask of 50 gives 2.
    if (walker->mask()) walker->maskScaleX = walker->maskScaleY = walker->width() / walker->mask()->width();
  }
  for (const Key part : {Key("shadow"), Key("circle")}) {
    const Value& own = all[part];
    const Widget shown = character[part];
    // Only an explicit false hides the part; a missing value shows it.
    shown->isVisible = own["isVisible"] != Value(false);
    applyLook(*shown.display(), own);
    if (own["color"]) shown.setFillColor(Paint(own["color"]));
  }
}

void SurvivorMarker::updateTarget(const Moving& now) {
  constexpr double kRim = 64;  // of the icon, in its units
  // An exact comparison is enough, because moving copies the position into the target when none is
  // set.
  const bool isSet = now.target != now.at;
  const Widget arrow = icon["arrow"];
  arrow->isVisible = cursor->isVisible = isSet;
  if (!isSet) return;
  cursor->x = now.target.x * kTile;
  cursor->y = now.target.y * kTile;
  const double bearing = geometry2::getAngleDegrees(now.at.x, now.at.y, now.target.x, now.target.y);
  // The circle is measured from the right and the bearing from the top, hence the 90 degrees:
  // bearing 0 gives (0, -64), the top of the rim.
  const Point rim = geometry2::getPointOnCircle(0, 0, kRim, bearing - 90).first;
  arrow->rotation = bearing;
  arrow->x = rim.x;
  arrow->y = rim.y;
  const double distance = geometry2::getDistance(now.at.x, now.at.y, now.target.x, now.target.y) * kTile;
  const Widget text = cursor["arrow_dist"];
  text.setText(" " + std::to_string(std::lround(distance)) + " " + tr("menu.profile.km"));
  // Back to the middle first; otherwise the shift of the last update would decide whether the text
  // still overlaps a flag.
  text->x = 0;
  // Where a task has its flag, beside that.
  for (const auto& [place, flag] : map_.questIcon)
    if (const engine::Rect area = flag->screenBounds(); area.overlaps(text->screenBounds()))
      text.position({.left = cursor->toLocal({area.x + area.width, area.y}).x});
}

void SurvivorMarker::scaleTo(double iconScale, double cursorScale, double time) {
  const auto scale = [&](engine::Display& object, double to) {
    // Without a time in the options the scale is set at once. Otherwise shrinking and growing ease
    // differently.
    if (time <= 0) {
      object.xScale = object.yScale = to;
      return;
    }
    const engine::Easing easing = to < object.xScale ? engine::Easing::outExpo : engine::Easing::outQuad;
    engine::transit(object, {{Property::xScale, to}, {Property::yScale, to}},
                    {.time = time, .easing = easing});
  };
  scale(*icon.display(), iconScale);
  scale(*cursor.display(), cursorScale);
}

// ---- The building the survivor stands in

void SurvivorMarker::updateAreaTitle() {
  const Value& area = main::cache->get("area");
  // Other areas count as no site, so leaving a building for one of them also clears title and
  // border.
  const Value site = area["areaType"] == Value(MINILOC) ? area : Value();
  if (Key(site["id"]) == areaId_) return;
  areaId_ = site["id"];
  // Otherwise the end of an earlier fade could still show the title of a site he has already left.
  title_.cancel();
  const double small = 0.75 * titleScale_;
  // The old title shrinks to three quarters and fades, and only then does the new one appear. site
  // is captured by value, because the callback runs after this method has returned.
  title_ = engine::transit(*areaTitle.display(),
                           {{Property::xScale, small}, {Property::yScale, small}, {Property::alpha, 0}},
                           {.time = 300, .onComplete = [this, site] {
                              if (site) showTitle(site);
                            }});
  minilocBorder->isVisible = static_cast<bool>(site);
  if (!site) return;
  const Point point = main::location->getTitleXY(site);
  minilocBorder->x = point.x * kTile;
  minilocBorder->y = (point.y + 0.4 * main::config->map.get("minilocHeight").number()) * kTile;
}

void SurvivorMarker::showTitle(const Value& site) {
  const Widget text = areaTitle["text"], bg = areaTitle["bg"];
  text.setText(main::location->getName(site));
  // Measured after the text is set: a name 100 by 20 gets a plate of 145 by 40.
  bg->setSize(text.getWidth() * 1.25 + 20, text.getHeight() * 2);
  const Point point = main::location->getTitleXY(site);
  areaTitle->x = point.x * kTile;
  // placeTitle reads titleY_, so it has to be set first.
  titleY_ = point.y * kTile;
  placeTitle(icon->yScale);
  title_ = engine::transit(
      *areaTitle.display(),
      {{Property::xScale, titleScale_}, {Property::yScale, titleScale_}, {Property::alpha, 1}},
      {.time = 500});
}

// Over the house, and over the survivor's head where he stands before it.
void SurvivorMarker::placeTitle(double iconScale) {
  // The upper edge of whichever of the two is shown: half the background's height for the icon,
  // 0.25 km for the figure.
  const double head =
      icon->isVisible ? icon->y - icon["bg"].getHeight() * iconScale / 2 : character->y - kFigure / 2;
  // y grows downwards, so min picks the higher of house and head. The full titleScale_ is used, so
  // the title does not drift while it is still growing.
  areaTitle->y = std::min(titleY_, head) - 0.3 * areaTitle["bg"].getHeight() * titleScale_;
}

}  // namespace vastel
