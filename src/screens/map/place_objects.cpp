/*
 * Keeps the drawn objects of the map in step with the places near a position. updateObjects
 * compares the wanted places with obj_, updates those drawn, plans the missing ones in coming_ and
 * removes the rest; when a timer fires, appear runs create, update and show in that order. create
 * lets the place's look make the picture and stores the result in obj_, which owns it. update
 * refreshes picture, flag and hint and ends in resize, which fits them to the map's scale. Titles
 * hang in the layer "top" instead of in their object, so they are placed, faded and removed
 * separately.
 */
#include "screens/map/place_objects.h"

#include <algorithm>
#include <cmath>
#include <set>

#include "base/constants.h"
#include "engine/transition.h"
#include "engine/window.h"
#include "rules/events/random_event.h"
#include "rules/land/tile.h"
#include "rules/places/location.h"
#include "rules/quests/quest.h"
#include "screens/map/place_looks.h"
#include "screens/map/world_map.h"
#include "ui/layers.h"

namespace vastel {

namespace {

constexpr double kTile = WorldMap::kTile;
constexpr Paint kTitleColour(1, 0.961, 0.882);

// Storing and finding an object must agree on this key; a place without an id is filed under its
// userId.
Key keyOf(const Value& place) { return place["id"] ? place["id"] : place["userId"]; }

// Sizes are in tiles: a size of 0.02 with an imageScale of 2 gives 0.04 * kTile. An imageSize goes
// before size.
double widthOf(const Value& place) {
  const Value& size = place["imageSize"] ? place["imageSize"] : place["size"];
  return kTile * size.number(0.005) * place["imageScale"].number(1);
}

engine::Ref<engine::Group> groupOf(const PlaceObject& shown) {
  return engine::Ref<engine::Group>(shown.object.as<engine::Group>());
}

}  // namespace

PlaceObject* PlaceObjects::getObj(Key id) const {
  const auto found = obj_.find(id);
  return found == obj_.end() ? nullptr : found->second.get();
}

// All places of the tiles around a position that are to be seen now, in the order in which they are listed.
static std::vector<Value> placesAround(geometry2::Point point) {
  std::vector<Value> places;
  // Tiles count from 1, so rounding up gives the tile: 3.2 lies in column 4, and columns 3 to 5
  // are searched.
  const int column = static_cast<int>(std::ceil(point.x)), row = static_cast<int>(std::ceil(point.y));
  // Tiles are numbered row by row, so without the limits a column of kColumns + 1 would name the
  // first tile of the next row.
  for (int y = std::max(row - 1, 1); y <= std::min(row + 1, Tile::kRows); ++y)
    for (int x = std::max(column - 1, 1); x <= std::min(column + 1, Tile::kColumns); ++x)
      for (const Key id : main::location->getTileAreaList((y - 1) * Tile::kColumns + x))
        if (const Value& place = main::location->get(id);
            main::location->checkAccess(place) && main::location->checkDraw(place))
          places.push_back(place);
  return places;
}

void PlaceObjects::updateObjects(geometry2::Point survivor, double scale) {
  constexpr double kSite = 25, kPlace = 70, kLongest = 1500;  // milliseconds
  std::vector<Value> missing;
  std::set<Key> wanted;
  for (const Value& place : placesAround(survivor)) {
    const Key id(place["id"]);
    wanted.insert(id);
    // A place already waiting in coming_ is left alone, so that frequent calls do not plan it
    // again and put it off.
    if (getObj(id))
      update(place, scale);
    else if (!coming_.has(id))
      missing.push_back(place);
  }
  double delay = 0;
  // The delays add up, so the places appear one by one. Ten towns come 70 ms apart, the last after
  // 700 ms; with 100 missing places the step falls to 15 ms, and the last comes after 1500 ms.
  for (const Value& place : missing) {
    delay += std::min(place["areaType"] == Value(MINILOC) ? kSite : kPlace, kLongest / missing.size());
    coming_.plan(place["id"], delay, [this, id = Key(place["id"])] { appear(id); });
  }
  for (auto shown = obj_.begin(); shown != obj_.end();) {
    // The iterator moves on before remove erases the entry, which would invalidate it; erasing
    // from a std::map leaves the other iterators valid.
    const Key id = (shown++)->first;
    if (!wanted.contains(id)) remove(id);
  }
}

// The place may have gone, or closed, since it was seen to be missing.
void PlaceObjects::appear(Key id) {
  const Value place = main::location->get(id);
  if (!place || !main::location->checkAccess(place) || !main::location->checkDraw(place)) return;
  // create gives null for a place without a look or a picture. update comes before show, because
  // it may wrap the picture in a group, and it is then the group that has to fade in.
  if (!create(place)) return;
  update(place);
  show(place);
}

void PlaceObjects::resizeAll(double scale) {
  for (const auto& [id, shown] : obj_)
    if (const Value& place = main::location->get(id)) resize(place, scale);
}

void PlaceObjects::removeAll() {
  // The timers go first, so that none of them brings a place back after the map has been emptied.
  coming_.clear();
  while (!obj_.empty()) remove(obj_.begin()->first);
}

std::string_view PlaceObjects::getLayer(const Value& place) {
  return place["layer"] ? place["layer"].text() : main::location->getLayerGraphic(place);
}

// What lies further south stands in front.
static void putByDepth(engine::Group& layer, engine::Display& object) {
  const auto& others = layer.children();
  // Needs the layer's children sorted by y. Among equals the new object goes last, in front: with
  // 10, 20, 20, 30 a new 20 finds index 3 and is inserted at position 4, as positions count from
  // 1.
  const auto next = std::upper_bound(others.begin(), others.end(), object.y(),
                                     [](double y, const auto& other) { return y < other->y; });
  layer.insert(&object, static_cast<int>(next - others.begin()) + 1);
}

PlaceObject* PlaceObjects::create(const Value& place) {
  const Key id = keyOf(place);
  if (PlaceObject* known = getObj(id)) return known;
  const PlaceLook* look = lookOf(place);
  if (!look) return nullptr;
  auto shown = std::make_unique<PlaceObject>();
  // Set before make, because the look draws the picture to this width.
  shown->bgWidth = widthOf(place);
  shown->object = look->make(*shown, place);
  if (!shown->object) return nullptr;
  engine::Display& object = *shown->object.display();
  // y grows southwards, so the rise is subtracted: a rise of 0.25 at a width of 0.4 lifts the
  // picture by 0.1. This must be set before putByDepth, which sorts by it.
  object.y = place[place["imageY"] ? Key("imageY") : Key("y")].number() * kTile - look->rise * shown->bgWidth;
  putByDepth(*map_.layer(getLayer(place)), object);
  object.alpha = place["alpha"].number(1);
  object.x = place[place["imageX"] ? Key("imageX") : Key("x")].number() * kTile;
  if (place["areaType"] == Value(CITY) || place["isMapTitle"])
    addTitle(*shown, place);
  else if (shown->bg && place["isBaseNpc"] && place["banner"])
    shown->banner = obj::create({.parent = groupOf(*shown),
                                 .image = place["banner"],
                                 .width = 0.26 * shown->bgWidth,
                                 .y = -0.26 * shown->bgWidth});
  // Stored only when complete, so a failed creation leaves no entry. The pointer stays good until
  // remove, since the map holds the object by unique_ptr.
  return (obj_[id] = std::move(shown)).get();
}

void PlaceObjects::addTitle(PlaceObject& shown, const Value& place) const {
  shown.titleGroup = obj::create({.parent = engine::Ref(map_.layer("top")), .group = true});
  const Widget plate = obj::create({.parent = shown.titleGroup,
                                    .image = "image/location/title_bg.png",
                                    .alpha = 0.7,
                                    .blendMode = "multiply"});
  const Widget title = obj::create({.parent = shown.titleGroup,
                                    .text = main::location->getName(place),
                                    .y = -2.56,
                                    .color = kTitleColour,
                                    .fontSize = 0.12 * kTile});
  // The plate is made first to lie behind the text, but sized last, when the text can be measured:
  // a title 100 wide gets a plate of 171.2.
  plate->setSize(1.2 * title.getWidth() + 51.2, 1.8 * title.getHeight());
  // A first value; sizeTitle sets the real scale at the next resize.
  shown.titleGroup->xScale = shown.titleGroup->yScale = 0.05;
}

void PlaceObjects::update(const Value& place, double scale) {
  PlaceObject* shown = getObj(keyOf(place));
  if (!shown || !shown->object) return;
  // The look is not tested for null: an entry exists only if create found one, and the place must
  // still be of a known kind.
  lookOf(place)->update(*shown, place);
  // The flag comes before the hint, because wrapping a single picture for the flag gives it the bg
  // that the hint needs.
  if (!place["userId"]) updateFlag(*shown, place);
  if (place["id"] && shown->bg) updateHint(*shown, place);
  resize(place, scale);
}

void PlaceObjects::resize(const Value& place, double scale) {
  PlaceObject* shown = getObj(keyOf(place));
  if (!shown || !shown->object) return;
  // 0 stands for the scale the map has now.
  if (scale == 0) scale = map_.scale();
  if (place["areaType"] == Value(MARKER))
    shown->object.scaling(SH * 0.052 / map_.getObjScale(scale, "markerZoomLimit"));
  if (shown->questIcon) sizeFlag(*shown, scale);
  if (shown->eventGroup) sizeHint(*shown, place, scale);
  if (shown->titleGroup) sizeTitle(*shown, place, scale);
}

// A single picture becomes a group's, so that the flag can stand on it. It may still be fading in.
static void wrap(PlaceObject& shown) {
  auto group = engine::make<engine::Group>();
  const engine::Ref<engine::Display> image(shown.object.display());
  group->x = image->x();
  group->y = image->y();
  image->parent()->insert(group);
  // Done while the picture is still in the layer, so that the group takes over its place in the
  // depth order; the next step moves the picture into the group.
  group->placeBefore(*image);
  group->insert(image.get());
  image->x = image->y = 0;
  shown.bg = Widget(image);
  shown.object = Widget(group);
}

void PlaceObjects::updateFlag(PlaceObject& shown, const Value& place) const {
  const std::string flag = place["flagIcon"] ? place["flagIcon"].str() : "";
  // An unchanged file name leaves the flag as it is, so repeated updates do not build it anew.
  if (flag == shown.questIconFile) return;
  shown.questIconFile = flag;
  shown.questIcon.remove();
  if (flag.empty()) return;
  if (place["isFlagIcon"] && !shown.object.as<engine::Group>()) wrap(shown);
  // A single picture that was not wrapped has no bg, and so gets no flag here.
  if (shown.bg)
    shown.questIcon =
        obj::create({.parent = groupOf(shown), .image = flag, .width = 0.05 * shown.bg.getWidth()});
}

void PlaceObjects::sizeFlag(PlaceObject& shown, double scale) const {
  shown.questIcon.scaling(SHK * 0.08 / map_.getObjScale(scale, "iconZoomLimit"));
  // Taken after scaling, as it needs the new height. With a bg 0.4 high and a flag 0.2 high, y is
  // -0.29, so the flag's foot overlaps the top edge by 0.01.
  shown.questIcon->y = -shown.bg.getHeight() / 2 - 0.45 * shown.questIcon.getHeight();
  shown.questIcon->isVisible =
      map_.getObjZoom(scale, "iconZoomLimit") > main::graphic->getConfigValue("iconHideZoom").number();
}

// What the player is told of a place to which a quest leads him.
static std::string hintOf(const Value& place) {
  const Value instance = main::randomEvent->getInfoObj(main::randomEvent->getEventIdToArea(place["id"]));
  if (!instance || !main::quest->getQuestObjByEvent(instance)["isArrowMap"]) return {};
  return story::getEventLocationHint(main::randomEvent->get(instance["eventId"]), instance);
}

void PlaceObjects::updateHint(PlaceObject& shown, const Value& place) const {
  const std::string hint = hintOf(place);
  // An empty hint means that no quest points here, and takes down a hint left from before.
  if (hint.empty()) return shown.eventGroup.remove();
  if (!shown.eventGroup) {
    constexpr double kWidth = 525, kHeight = 100;  // laid out large, so that the text is measured finely
    shown.eventGroup = obj::create({.parent = groupOf(shown), .group = true});
    const Widget plate = obj::create({.parent = shown.eventGroup,
                                      .image = "image/location/title_bg.png",
                                      .alpha = 0.7,
                                      .blendMode = "multiply"});
    plate->setSize(kWidth, kHeight);
    obj::create({.id = "text",
                 .parent = shown.eventGroup,
                 .text = hint,
                 .color = "beige",
                 .fontSize = kHeight / 2,
                 .widthMax = 0.8 * kWidth});
  }
  shown.eventGroup["text"].setText(hint);
}

void PlaceObjects::sizeHint(PlaceObject& shown, const Value& place, double scale) const {
  const double height = SHK * 0.09 / map_.getObjScale(scale, "locationHintZoomLimit");
  const double tall = shown.bg.getHeight();
  shown.eventGroup.scaling({}, height);
  shown.eventGroup->x = place["hintX"].number() * tall;
  // hintY sets the upper edge of the hint, in heights of the main picture: at 2 high, with a hint
  // of 0.4 and the default 0.35, the middle lies at 0.7 + 0.2 = 0.9.
  shown.eventGroup->y = place["hintY"].number(0.35) * tall + height / 2;
}

void PlaceObjects::sizeTitle(PlaceObject& shown, const Value& place, double scale) const {
  const double share = place["isMapTitle"] ? 0.5 : 1;
  const double height = share * SHK * 0.09 / map_.getObjScale(scale, "cityTitleZoomLimit");
  const double way = shown.bg.getHeight() / 2 + 0.28 * height;
  shown.titleGroup.scaling({}, height);
  shown.titleGroup->x = place["x"].number() * kTile;
  // The title is not inside the object, so its position is worked out from the place again, with
  // the same rise as in create.
  const double middle = place["y"].number() * kTile - lookOf(place)->rise * shown.bgWidth;
  shown.titleGroup->y = middle + (place["isTitleTop"] ? -way : way);
}

void PlaceObjects::show(const Value& place) {
  constexpr double kTime = 300;
  PlaceObject* shown = getObj(keyOf(place));
  if (!shown) return;
  engine::uploadPictures(*shown->object.display());
  shown->object->alpha = 0;
  // Ends at the place's own alpha, so a half-transparent place does not become solid.
  engine::transit(*shown->object.display(), {{engine::Property::alpha, place["alpha"].number(1)}},
                  {.time = kTime});
  if (!shown->titleGroup) return;
  engine::uploadPictures(*shown->titleGroup.display());
  shown->titleGroup->alpha = 0;
  engine::transit(*shown->titleGroup.display(), {{engine::Property::alpha, 1}}, {.time = kTime});
}

void PlaceObjects::remove(Key id) {
  const auto found = obj_.find(id);
  if (found == obj_.end()) return;
  // The title would otherwise stay on the layer "top". Flag, hint and banner are inside the object
  // and go with it.
  found->second->titleGroup.remove();
  found->second->object.remove();
  obj_.erase(found);
}

// The circle is not entered in obj_. WorldMap::updateQuestZone keeps it in zoneTable and removes
// it; size and position are given in tiles.
engine::Ref<engine::Circle> PlaceObjects::createQuestZone(const Value& zone) const {
  auto circle = engine::make<engine::Circle>(zone["size"].number() * kTile);
  circle->fill.colour = {1, 0.647, 0, 1};
  circle->alpha = 0.2;
  circle->x = zone["x"].number() * kTile;
  circle->y = zone["y"].number() * kTile;
  map_.layer("ground")->insert(circle);
  return circle;
}

}  // namespace vastel
