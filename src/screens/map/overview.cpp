/*
 * Shows the whole world on one sheet over the map, with icons for places, the survivor and a
 * cursor at his target. open() builds the content and fades the layer in; close() fades it out and
 * then drops the sheet and the icons, while the group, the survivor's icon and the cursor stay for
 * the next time. The cache flag isActionMap keeps opening and closing from overlapping, and
 * isGlobalZoom does the same for zooms. Positions pass from tiles to the sheet through onSheet(),
 * and pan and zoom then move and scale the group.
 */
#include "screens/map/overview.h"

#include <algorithm>
#include <cmath>
#include <set>

#include "base/constants.h"
#include "base/text.h"
#include "rules/land/tile.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "screens/map/world_map.h"
#include "services/config/config.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"
#include "ui/layers.h"
#include "ui/screen.h"

namespace vastel {

using engine::Property;
using geometry2::Point;

namespace {

constexpr const char* kLegend = "map_global_navigator";
constexpr double kMiddleX = Tile::kColumns / 2.0, kMiddleY = Tile::kRows / 2.0;

const Value& steps() { return main::config->map.get("zoomGlobalList"); }
// A flag is cleared by storing an empty value, which reads as false here.
bool isSet(Key flag) { return static_cast<bool>(main::cache->get(flag)); }
void setFlag(Key flag, bool isOn) { main::cache->edit(flag, isOn ? Value(true) : Value()); }

engine::Group* overviewLayer() { return main::graphic->getLayer("map_global"); }

// Where a point of the world lies on the sheet.
Point onSheet(Point point) {
  // The sheet's origin is the middle of the world, so a point one tile east of it lies at x = one
  // tile width, at any zoom. The group's own scale does the rest.
  const double tile = Overview::getTileWidth();
  return {(point.x - kMiddleX) * tile, (point.y - kMiddleY) * tile};
}

}  // namespace

Overview::~Overview() {
  // Both calls use this object and must not run once it is gone.
  timerMove_.cancel();
  timerArrow_.cancel();
  if (group) group->remove();
}

// Makes the sheet two screen heights wide at a scale of 1; its height follows from the number of
// rows.
double Overview::getTileWidth() { return SH * 2 / Tile::kColumns; }
double Overview::contentHeight() const { return Tile::kRows * getTileWidth(); }

// Needs the group to exist. The cast relies on create() giving these names to groups.
engine::Group* Overview::getLayer(std::string_view name) const {
  for (const auto& child : group->children())
    if (child->name == name) return static_cast<engine::Group*>(child.get());
  return nullptr;
}

// ---- Opening and closing

void Overview::create() {
  group = engine::make<engine::Group>();
  group->name = "map_global";
  overviewLayer()->insert(group);
  // The order counts: later layers lie over earlier ones, so the survivor is drawn above the
  // places and the places above the sheet.
  for (const char* name : {"tile", "ground", "city", "marker", "player"}) {
    auto layer = engine::make<engine::Group>();
    layer->name = name;
    group->insert(layer);
  }
  main::interface->open(kLegend);
  // Nothing reaches the map beneath.
  group->onTouch = [this](const engine::TouchEvent& touch) {
    if (onTouch) onTouch(touch);
    return true;
  };
  group->onTap = [this](const engine::TapEvent& tap) {
    if (!TEST_BUILD || tap.count != 2) return true;
    const engine::Point at = group->toLocal({tap.x, tap.y});
    // The reverse of onSheet(): the tap is taken into the group's own units, which removes pan and
    // zoom, then divided by the tile width and shifted by the middle of the world.
    main::character->teleportToArea(
        {.x = at.x / getTileWidth() + kMiddleX, .y = at.y / getTileWidth() + kMiddleY});
    close();
    return true;
  };
  overviewLayer()->alpha = 0;
  createPlayer();
  // Gives the group its first scale. Skipping the update matters, as update() would already build
  // the sheet and plan the icons.
  zoom({.pos = 1, .notUpdate = true});
}

void Overview::open(double time) {
  if (!group) create();
  if (isOpen || isSet("isActionMap")) return;
  // Set until the fade has ended. While it is on, further calls of open() and close() return at
  // once.
  setFlag("isActionMap", true);
  update();
  move();
  zoom({.pos = 2, .time = time});
  isOpen = true;
  overviewLayer()->alpha = 0;
  main::interface->open(kLegend);
  isInTheWay = false;
  engine::transit(*overviewLayer(), {{Property::alpha, 1}}, {.time = time, .onComplete = [this] {
                                                               // The map beneath is hidden when the sheet covers it
                                                               // fully, not before.
                                                               main::graphic->visible("map", false);
                                                               setFlag("isActionMap", false);
                                                               if (isInTheWay) close();
                                                             }});
}

// During the opening close() does nothing, so the wish is remembered and carried out when the fade
// ends. open() resets it, which keeps an old wish from closing a later overview.
void Overview::makeWay() {
  isInTheWay = true;
  close();
}

void Overview::close() {
  if (!checkOpen() || isSet("isActionMap")) return;
  constexpr double kTime = 500;
  setFlag("isActionMap", true);
  // The map has to be back before the fade begins, since it shows through from the first moment.
  main::graphic->visible("map", true);
  main::interface->closeAll({"random_event"});
  map_.move();
  isOpen = false;
  // Started before the fade and given the same time. The end of a zoom can call update(), which
  // would build the sheet again if removeAll() had already run.
  zoom({.pos = 1, .time = kTime});
  engine::transit(*overviewLayer(), {{Property::alpha, 0}}, {.time = kTime, .onComplete = [this] {
                                                               removeAll();
                                                               main::cache->edit("targetPosGlobal", {});
                                                               setFlag("isActionMap", false);
                                                               main::interface->close(kLegend);
                                                             }});
}

// ---- What it shows

// Four large pictures that meet in the middle, one after another, that of the survivor first.
void Overview::createSheet() {
  constexpr double kApart = 50;  // milliseconds
  sheet_ = engine::make<engine::Group>();
  getLayer("tile")->insert(sheet_);
  const Point here = WorldMap::survivor().value_or(Point{});
  // The lowest bit means the right half and the next one the lower half, so the quarters are 0 to
  // 3. first ^ i with i from 1 to 3 gives the other three: from quarter 2 they are 3, 0 and 1.
  // Without a survivor the upper left quarter comes first.
  const int first = (here.x > kMiddleX ? 1 : 0) + (here.y > kMiddleY ? 2 : 0);
  addQuarter(first);
  for (int i = 1; i < 4; ++i)
    sheet_->own(engine::after(i * kApart, [this, quarter = first ^ i] { addQuarter(quarter); }));
}

void Overview::addQuarter(int quarter) {
  // Half the sheet each way, at a scale of 1. The centres lie half a picture from the origin, so
  // the four inner corners touch there.
  const double width = SH, height = SH * Tile::kRows / Tile::kColumns;
  const Widget image = obj::create({.parent = sheet_,
                                    .image = "global_map" + std::to_string(quarter + 1),
                                    .x = (quarter % 2 ? 0.5 : -0.5) * width,
                                    .y = (quarter / 2 ? 0.5 : -0.5) * height});
  image->setSize(width, height);
  if (auto* photo = image.as<engine::Image>()) photo->isPatient = true;
}

void Overview::update() {
  if (!group) return;
  if (!sheet_) createSheet();
  if (TEST_BUILD && main::setting->get("mapMarking") == Value(1))
    createMapLayout();
  else
    clearMapLayout();
  // Collects the places that should be shown. Those with an icon get their badge checked, new ones
  // are planned 5 milliseconds apart, and whatever isn't in the set is then cancelled or removed.
  std::set<Key> wanted;
  double delay = 0;
  for (const Value& place : main::location->getObjList({.isDrawGlobalMap = true})) {
    const Key id(place["id"]);
    wanted.insert(id);
    if (const auto shown = imageObj.find(id); shown != imageObj.end())
      updateIcon(place, shown->second);
    else if (!timerTable_.has(id))
      timerTable_.plan(id, delay += 5, [this, place] { createIcon(place); });
  }
  timerTable_.cancelIf([&](Key id) { return !wanted.contains(id); });
  std::erase_if(imageObj, [&](const auto& shown) {
    if (wanted.contains(shown.first)) return false;
    shown.second.group.remove();
    return true;
  });
  updatePlayer();
}

void Overview::removeAll() {
  if (sheet_) sheet_->remove();
  // An empty sheet_ makes the next update() build a new one, and updatePlayer() does nothing until
  // then.
  sheet_ = nullptr;
  // Icons still waiting are cancelled too, or they would appear on the emptied layers.
  timerTable_.clear();
  for (const auto& [id, shown] : imageObj) shown.group.remove();
  imageObj.clear();
}

namespace {

// How a kind of place is drawn: on which layer, with which picture, how wide (in tiles).
struct IconLook {
  const char* layer = nullptr;  // none: it isn't
  Value image;
  double width = 0;
  Paint colour = {};
  bool isHidden = false;  // only its badge shows
};

IconLook lookOf(const Value& place) {
  switch (place["areaType"].whole()) {
    case MARKER:
      return {"marker", place["image"], 0.12, Paint(place["hue"] ? place["hue"] : place["color"])};
    case CITY:
      if (const Value& base = place["globalMapBaseIcon"])
        return {"city", "image/map_marker/base_npc/" + base.str() + ".png", 0.14};
      return {"city", "map_global_city", 0.07};
    case LOCATION:
      if (place["isBaseEnemy"]) return {"city", "image/location/event_bandits.png", 0.12};
      // The picture is made but not shown. It still has a size, from which updateIcon() works out
      // where the badge goes.
      if (place["tagTable"]["portal_tag"]) return {"city", "map_global_city", 0.05, {}, true};
      return {"city", place["imageGlobal"] ? place["imageGlobal"] : Value("map_global_city"), 0.12,
              place["isBaseMarauder"] ? Paint(1, 0, 0) : Paint()};
    default:
      return {};
  }
}

// A checkpoint nearby takes precedence over a portal. An empty name means no badge.
std::string getIconFile(const Value& place) {
  return place["isNearCheckpoint"]         ? "map_checkpoint_icon"
         : place["tagTable"]["portal_tag"] ? "map_portal_icon"
                                           : "";
}

}  // namespace

void Overview::createIcon(const Value& place) {
  const IconLook look = lookOf(place);
  // Must come before imageObj is touched, because looking up a new key there would leave an empty
  // entry that update() takes for a finished icon.
  if (!look.layer) return;
  PlaceIcon& shown = imageObj[place["id"]];
  // Each axis has its own override: a place with just globalX takes that and its ordinary y.
  const Point at = onSheet({place[place["globalX"] ? Key("globalX") : Key("x")].number(),
                            place[place["globalY"] ? Key("globalY") : Key("y")].number()});
  shown.group = obj::create({.parent = engine::Ref(getLayer(look.layer)), .group = true});
  shown.group->x = at.x;
  shown.group->y = at.y;
  shown.image = obj::create({.parent = shown.group,
                             .image = look.image,
                             .width = look.width * getTileWidth(),
                             .color = look.colour,
                             .isVisible = look.isHidden ? Choice::no : Choice::yes});
  if (place["areaType"] == Value(CITY))
    addTitle(shown, place);
  else if (place["areaType"] == Value(LOCATION))
    shown.group->toBack();  // never over the name of a town
  updateIcon(place, shown);
}

void Overview::addTitle(const PlaceIcon& shown, const Value& place) const {
  const double tile = getTileWidth();
  const std::string name = main::location->getGlobalName(place);
  if (name.empty()) return;
  const double height = 0.14 * tile, y = shown.image.getHeight() / 2 + 0.3 * height;
  const Widget plate = obj::create({.parent = shown.group,
                                    .image = "image/location/title_bg.png",
                                    .y = y,
                                    .alpha = 0.7,
                                    .blendMode = "multiply"});
  // Laid out larger than it is shown, so that it is measured finely.
  const Widget title = obj::create(
      {.parent = shown.group, .text = name, .y = y - 0.01 * tile, .color = "beige", .fontSize = 0.24 * tile});
  // A font size of 0.24 tiles is shown at a quarter, as 0.06 tiles.
  title->xScale = title->yScale = 0.25;
  plate->setSize(title.getWidth() + 0.2 * tile, height);
}

void Overview::updateIcon(const Value& place, PlaceIcon& shown) const {
  const std::string file = getIconFile(place);
  // Leaves an unchanged badge alone. A new icon starts with an empty name, so a place without a
  // badge ends here as well.
  if (file == shown.badgeFile) return;
  shown.badgeFile = file;
  shown.badge.remove();
  if (file.empty()) return;
  shown.badge = obj::create({.parent = shown.group, .image = file, .width = 0.14 * getTileWidth()});
  // The badge's middle is 0.37 of its height above the picture's top edge, so the lowest 0.13
  // overlaps the picture.
  shown.badge->y = -shown.image.getHeight() / 2 - 0.37 * shown.badge.getHeight();
}

// ---- The survivor and his way

void Overview::createPlayer() {
  constexpr Paint kGreen(0.5, 1, 0.25);
  const engine::Ref layer(getLayer("player"));
  icon = obj::create({.parent = layer, .image = "player_global", .width = 128, .color = kGreen});
  cursor = obj::create({.parent = layer, .group = true});
  addPin(cursor, "distance", kGreen);
}

// A scale of 0 means the group's present one. Sizes are divided by the scale, so that the icon and
// the cursor stay equally large on the screen at any zoom: 0.045 SH and 0.065 SH.
void Overview::updatePlayer(double scale) {
  constexpr double kShown = 50;  // kilometres from which on a target is worth a cursor
  const auto here = WorldMap::survivor();
  if (!sheet_ || !here) return;
  if (scale == 0) scale = group->xScale;
  // The target chosen for the overview comes before the one on the map. With neither, the target
  // is the survivor's own place, the distance is 0 and the cursor is hidden.
  const Value& shown = main::cache->get("targetPosGlobal") ? main::cache->get("targetPosGlobal")
                                                           : main::cache->get("targetPos");
  const Point target = shown ? Point{shown["x"].number(), shown["y"].number()} : *here;
  // Rounded before it is compared: 49.5 kilometres count as 50 and show the cursor, 49.4 don't.
  const double way = std::round(geometry2::getDistance(here->x, here->y, target.x, target.y) *
                                main::config->map.get("tileSizeKm").number());
  const Point at = onSheet(*here), to = onSheet(target);
  icon->x = at.x;
  icon->y = at.y;
  icon.scaling(0.045 * SH / scale);
  const Value& walked = main::character->get("lastStepList");
  const Value& before = walked[walked.length() - 1];
  // The icon points from an earlier recorded step to the present place. The survivor's own
  // position is passed as the fallback for a step that isn't there.
  icon->rotation =
      geometry2::getAngleDegrees(before[1].number(here->x), before[2].number(here->y), here->x, here->y);
  cursor["distance"].setText(Value(way).str() + " " + tr("menu.profile.km"));
  cursor->x = to.x;
  cursor->y = to.y;
  cursor.scaling(0.065 * SH / scale);
  cursor->isVisible = way >= kShown;
}

void Overview::moveArrow(const OverviewTarget& target) {
  if (!WorldMap::survivor()) return;
  // The target is stored at once, while the cursor and the pan wait for the delay. An update in
  // between already uses it. A second call replaces the waiting one, and close() clears the
  // target.
  main::cache->edit("targetPosGlobal", Value::record({{"x", target.to.x}, {"y", target.to.y}}));
  timerArrow_.cancel();
  timerArrow_ = engine::after(target.delay, [this, target] {
    updatePlayer();
    move({.to = target.to, .time = target.time});
  });
}

// ---- Pan and zoom

engine::Point Overview::checkXY(double x, double y, double scale) const {
  if (scale == 0) scale = group->xScale;
  const double right = Tile::kColumns * getTileWidth() * scale / 2 - SW / 2;
  const double low = contentHeight() * scale / 2 - SH / 2;
  return {std::max(std::min(x, right), -right), std::max(std::min(y, low), -low)};
}

void Overview::move(const OverviewPan& pan) {
  // Without a target the survivor is centred. The place is settled before any delay, so he may
  // have walked on by the time a late pan starts.
  const auto to = pan.to ? pan.to : WorldMap::survivor();
  if (!group || !to) return;
  if (pan.delay > 0) {
    timerMove_.cancel();
    timerMove_ = engine::after(pan.delay, [this, to, time = pan.time] { move({.to = to, .time = time}); });
    return;
  }
  const Point at = onSheet(*to);
  // The group moves the opposite way: a point 100 units right of the middle, at a scale of 2,
  // needs x = -200 to be centred.
  const engine::Point place = checkXY(-at.x * group->xScale, -at.y * group->yScale);
  engine::transit(*group, {{Property::x, place.x}, {Property::y, place.y}},
                  {.time = pan.time, .onComplete = [this, isLate = pan.time > 0] {
                     // Instant moves, such as those of a held key, skip this.
                     if (isLate) updatePlayer();
                   }});
}

void Overview::moveMapByKey(const MapDirection& held) {
  if (!group || (held.x() == 0 && held.y() == 0)) return;
  const double side = getTileWidth() * group->xScale, step = 0.02 * deltatime::deltaMult;
  // Finds the world position now at the middle of the screen and moves it by 0.02 tiles for each
  // unit of deltaMult. With the group at -3 tile widths the middle is kMiddleX + 3. Steps past the
  // edge are held back by checkXY().
  move(
      {.to = {{kMiddleX - group->x / side + held.x() * step, kMiddleY - group->y / side + held.y() * step}}});
}

void Overview::zoom(const OverviewZoom& wanted) {
  if (isSet("isGlobalZoom")) return;
  setFlag("isGlobalZoom", true);
  // At a value of 1 the sheet is exactly as high as the screen. The scale is full / value, so
  // larger values show more of the world: 0.5 makes the sheet twice as high as the screen.
  const double full = SH / contentHeight();  // the scale at a zoom value of 1
  // Rounded to four decimals, or a tiny error from the division could put the present zoom just
  // past its own step.
  const double now = std::round(full / group->xScale * 10000) / 10000;
  const int last = steps().length();
  int step = 1;
  while (step < last && steps()[step].number() < now) ++step;
  // Finds the first step not below the present value and goes on from there; the list has to rise.
  // With steps 0.2, 0.5 and 1 and a present value of 0.5, more gives 0.2 and less gives 1. At
  // either end the step stays within the list.
  const auto stepAt = [&](int index) { return steps()[std::clamp(index, 1, last)].number(); };
  const double value = wanted.more    ? stepAt(step - 1)
                       : wanted.less  ? stepAt(step + 1)
                       : wanted.zoom  ? wanted.zoom
                       : wanted.scale ? full / wanted.scale
                                      : stepAt(wanted.pos);
  const double scale = std::clamp(full / value, full / stepAt(last), full / stepAt(1));
  // Scaling the offset by the same ratio keeps the point at the middle of the screen where it is,
  // unless the edge of the sheet gets in the way. The new scale is passed to checkXY() because the
  // group still has the old one.
  const double ratio = scale / group->xScale;
  const engine::Point place = checkXY(group->x * ratio, group->y * ratio, scale);
  engine::transit(
      *group,
      {{Property::x, place.x}, {Property::y, place.y}, {Property::xScale, scale}, {Property::yScale, scale}},
      {.time = wanted.time,
       .easing = engine::Easing::outQuint,
       .onComplete = [this, isUpdated = !wanted.notUpdate] {
         // Cleared before update() runs. Until then other zooms are refused, as they would start
         // from a scale that is still changing.
         setFlag("isGlobalZoom", false);
         if (isUpdated) update();
       }});
}

// ---- The grid of tiles with the zones of radiation, for those who draw the country

void Overview::createMapLayout() {
  // Built once and kept until clearMapLayout(), though update() asks for it each time.
  if (grid_) return;
  grid_ = engine::make<engine::Group>();
  const double tile = getTileWidth(), thin = 0.0025 * SH;
  const double width = Tile::kColumns * tile, height = Tile::kRows * tile;
  // Tiles count from 1, row by row, so id - 1 splits into a column by the remainder and a row by
  // the quotient; the 0.5 leads to the tile's middle. Level 0 gets no colour.
  for (const auto& [level, tiles] : main::config->map.get("zoneList"))
    for (const Value& id : tiles.items())
      if (level != Key(0))
        obj::create({.parent = grid_,
                     .width = tile,
                     .height = tile,
                     .x = ((id.whole() - 1) % Tile::kColumns + 0.5) * tile - width / 2,
                     .y = ((id.whole() - 1) / Tile::kColumns + 0.5) * tile - height / 2,
                     .color = Paint(level),
                     .alpha = 0.3});
  // Each line marks the right or lower side of its tile, so the left and upper borders of the
  // world have none.
  for (int column = 1; column <= Tile::kColumns; ++column)
    obj::create(
        {.parent = grid_, .width = thin, .height = height, .x = column * tile - width / 2, .color = "black"});
  for (int row = 1; row <= Tile::kRows; ++row)
    obj::create(
        {.parent = grid_, .width = width, .height = thin, .y = row * tile - height / 2, .color = "black"});
  for (int id = 1; id <= Tile::kCount; ++id) {
    const int column = (id - 1) % Tile::kColumns + 1, row = (id - 1) / Tile::kColumns + 1;
    const std::string text =
        "№ " + std::to_string(id) + "\n" + std::to_string(column) + "x" + std::to_string(row);
    const Widget label = obj::create({.parent = grid_,
                                      .text = text,
                                      .x = (column - 0.5) * tile - width / 2,
                                      .y = (row - 0.5) * tile - height / 2,
                                      .font = "freemono_bold",
                                      .fontSize = 0.045 * SHK});
    label->xScale = label->yScale = 0.25;
  }
  // Inserted after the layers from create(), so the grid lies over the icons too.
  group->insert(grid_);
}

void Overview::clearMapLayout() {
  if (grid_) grid_->remove();
  grid_ = nullptr;
}

}  // namespace vastel
