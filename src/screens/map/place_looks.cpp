/*
 * Pairs a function that makes a place's picture with one that updates it, and lookOf picks the
 * pair by the place's areaType. Both work on the same PlaceObject, which remembers the files,
 * texture and filter now on show, so that most updates compare names and leave the pictures alone.
 * Making has to come first, since the update functions change or fill what it left. Whoever
 * replaces a picture must also bring those remembered names up to date.
 */
#include "screens/map/place_looks.h"

#include <algorithm>
#include <cmath>

#include "base/constants.h"
#include "rules/events/random_event.h"
#include "rules/land/biome.h"
#include "rules/land/weather.h"
#include "rules/places/location.h"
#include "screens/map/world_map.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"
#include "ui/catalogue.h"

// How each kind of place looks on the map, and what of that changes with the season, the graphics quality,
// loot and events.
namespace vastel {

namespace {

constexpr double kTile = WorldMap::kTile;

// The small pictures of sites also serve from afar, where the large ones would flicker.
bool isSmallPicture() {
  // The zoom number grows with distance: at 0.03 the small picture is used, at 0.01 the large one,
  // unless the graphics are set to low.
  constexpr double kFar = 0.02;
  return main::setting->get("graphic") == Value("low") || main::map->getZoom() > kFar;
}

// In winter a picture gives way to its twin in the folder "winter" beside it, if it has one.
std::string inSeason(const std::string& file) {
  if (!main::weather->checkWinter()) return file;
  // "a/b.png" becomes "a/winter/b.png". For a name without a slash, rfind gives npos and the + 1
  // wraps to 0, so "winter/" goes in front.
  const std::string snowy = std::string(file).insert(file.rfind('/') + 1, "winter/");
  return engine::fileExists(snowy, engine::Folder::resources) ? snowy : file;
}

Value folderOf(const PicturePath& path) {
  return path.folder == engine::Folder::caches ? Value("caches") : Value();
}
engine::Ref<engine::Group> groupOf(const PlaceObject& shown) {
  return engine::Ref<engine::Group>(shown.object.as<engine::Group>());
}
Widget addPicture(const PlaceObject& shown, const std::string& file, const Value& folder, double width) {
  return obj::create({.parent = groupOf(shown),
                      .image = file,
                      .imageDefault = "location_default",
                      .baseDir = folder,
                      .width = width});
}
// Puts another picture in the place of a widget that may not be there yet.
void replace(Widget& old, const Widget& fresh) {
  // The fresh picture was already added to the group in front of the others, so one that belongs
  // behind needs toBack() afterwards.
  old.remove();
  old = fresh;
}
void setFilter(PlaceObject& shown, std::string_view filter) {
  // The remembered filter belongs to the present bg. Code that replaces bg clears it, or the new
  // picture would match the old name here and stay unfiltered.
  if (!shown.bg || shown.bgImageFilterOld == filter) return;
  shown.bg.setFilter(filter.empty() ? Value() : Value(filter));
  shown.bgImageFilterOld = filter;
}

// ---- Building sites

struct Footprint {
  // Size in cells, and the type that has the same shape when mirrored: type 7 is 3 by 2 and turns
  // into type 8, 2 by 3.
  int columns, rows, mirrored;
};
Footprint footprintOf(int type) {
  constexpr Footprint kTypes[] = {{1, 1, 1}, {1, 1, 1}, {2, 1, 3}, {1, 2, 2}, {2, 2, 4},
                                  {1, 1, 1}, {1, 1, 1}, {3, 2, 8}, {2, 3, 7}, {3, 3, 9}};
  // Numbers outside 1 to 9 count as a single cell, which also keeps the index inside the table.
  return kTypes[type >= 1 && type <= 9 ? type : 1];
}

// makeSite returns a bare picture and sets no bg, so for a site this comes down to the object
// itself.
engine::Shape* pictureOf(const PlaceObject& shown) {
  return (shown.bg ? shown.bg : shown.object).as<engine::Shape>();
}

std::optional<PicturePath> sitePicture(const Value& site) {
  auto path = main::location->getImagePath(site, isSmallPicture());
  if (path) path->file = inSeason(path->file);
  return path;
}

Widget makeSite(PlaceObject& shown, const Value& site) {
  const auto path = sitePicture(site);
  if (!path) return {};
  // Noted here so that the first updateSite does not load the same picture again.
  shown.isLow = isSmallPicture();
  shown.imagePath = path->file;
  return obj::create({.image = path->file,
                      .imageDefault = "location_default",
                      .baseDir = folderOf(*path),
                      .height = shown.bgWidth,
                      .flipX = static_cast<bool>(site["isImageFlipX"])});
}

// The picture that a finished or running event gives the site, or nothing.
std::optional<PicturePath> eventPicture(const Value& site) {
  const Value& event = main::randomEvent->getAll()[site["randomEventId"]];
  if (!event) return {};
  const std::vector<Value> held =
      main::randomEvent->getHaveInfoList({.areaId = site["id"], .eventId = event["id"]});
  const bool isOver = !main::location->checkRunRandomEvent(site);
  // While the event runs, its picture shows only if some info is held and the event allows it.
  // Once it is over neither matters, and with nothing held the site's id alone stands in for the
  // info below.
  if (!isOver && (held.empty() || !event["isUpdateMinilocImageWhenLocked"])) return {};
  auto path =
      story::getMinilocImage(event, held.empty() ? Value::record({{"areaId", site["id"]}}) : held.front());
  if (path) path->file = inSeason(path->file);
  return path;
}

// Which cells of a site are looted, column by column, as its picture shows them.
std::vector<int> lootedCells(const Value& site, int type) {
  const Footprint size = footprintOf(type);
  std::vector<int> cells(static_cast<size_t>(size.columns) * size.rows);
  for (int column = 0; column < size.columns; ++column)
    for (int row = 0; row < size.rows; ++row) {
      // Cell 4, 7 of parent 12 has the id "m_4*7-12".
      const Key id("m_" + std::to_string(site["cellX"].whole() + column) + "*" +
                   std::to_string(site["cellY"].whole() + row) + "-" + site["parentId"].str());
      const bool isTurned = site["isImageFlipX"] && type != 2 && type != 3;
      // In a site of 3 columns by 2 rows, column 1, row 0 has index 2 when counted by columns, but
      // index 1 in a turned one, counted by rows. Types 2 and 3 are a single line of cells, where
      // both ways give the same index.
      cells[isTurned ? row * size.columns + column : column * size.rows + row] =
          main::location->checkLootedForId(id);
    }
  return cells;
}

void shadeTwoCells(engine::Fill& fill, const Value& site, const std::vector<int>& cells) {
  engine::Effect* effect = fill.setEffect("filter.custom.locGrayMedium");
  if (!effect) return;
  // shadeLooted comes here only when exactly one of the two cells is looted, so the first cell
  // alone settles the state.
  effect->set("state", cells[0] ? 1 : 2);
  for (const char* name : {"w", "h1", "h2"}) effect->set(name, site["filterData"][name].number());
}

void shadeByMask(engine::Fill& fill, const Value& site, const std::vector<int>& cells) {
  const Value& mask = isSmallPicture() && site["maskLow"] ? site["maskLow"] : site["mask"];
  fill.second = engine::loadPicture(mask.text());
  engine::Effect* effect = fill.setEffect("composite.custom.locGrayBig");
  // The effect takes one value per cell, at the index that lootedCells gave it.
  for (size_t i = 0; effect && i < cells.size(); ++i) effect->set("data", cells[i], static_cast<int>(i));
}

// What was looted is grey until it fills again: the whole building, or those of its cells.
void shadeLooted(engine::Fill& fill, const Value& site) {
  constexpr std::string_view kGrey = "filter.custom.locGraySmall";
  // Starts from a clean picture, so that cells which have filled again lose their grey.
  if (fill.effect()) fill.setEffect("");
  // A mirrored building covers the cells of its mirrored type, so that type is used to look them
  // up.
  const int own = site["type"].whole(1), type = site["isImageFlipX"] ? footprintOf(own).mirrored : own;
  if (type == 1) {
    if (main::location->checkLooted(site)) fill.setEffect(kGrey);
    return;
  }
  const std::vector<int> cells = lootedCells(site, type);
  const auto looted = std::count(cells.begin(), cells.end(), 1);
  if (looted == 0) return;
  // With isSingleLoot one looted cell greys the whole building. Otherwise 2 looted cells of 6 go
  // to the mask, and 6 of 6 turn everything grey.
  if (looted == static_cast<int>(cells.size()) || site["isSingleLoot"])
    fill.setEffect(kGrey);
  else if (cells.size() == 2)
    shadeTwoCells(fill, site, cells);
  else
    shadeByMask(fill, site, cells);
}

void updateSite(PlaceObject& shown, const Value& site) {
  engine::Shape* picture = pictureOf(shown);
  if (!picture) return;
  auto path = sitePicture(site);
  const auto other = eventPicture(site);
  if (other) path = other;
  // imagePath also holds an event's file, so when the event no longer gives a picture the names
  // differ and the site's own one returns.
  if (path && (other || shown.isLow != isSmallPicture() || shown.imagePath != path->file)) {
    picture->fill.picture = engine::loadPicture(path->file, path->folder);
    picture->fill.setEffect("");
    shown.isLow = isSmallPicture();
    shown.imagePath = path->file;
  }
  // Runs even when the picture stayed the same, because loot changes independently of it, and
  // loading a new picture has just cleared the effect.
  shadeLooted(picture->fill, site);
}

// ---- Towns

Widget makeGroup(PlaceObject&, const Value&) { return obj::create({.group = true}); }

void addCityGround(PlaceObject& shown, const Value& city, Key texture) {
  auto ground = engine::make<engine::Circle>(0.54 * shown.bgWidth);
  ground->fill.picture = main::texture->getPreloadResource(texture).picture;
  // The size is rounded up to a whole number: a city of size 0.02 gives 2.67, hence 3.
  if (engine::Effect* effect = ground->fill.setEffect("filter.custom.townGround"))
    effect->set("textureSize", std::ceil(city["size"].number() / 0.0075));
  groupOf(shown)->insert(ground);
  shown.groundBg = Widget(ground);
  shown.bgTextureId = texture;
}

// makeGroup leaves the group empty, so the first update adds the cover here. updateCity relies on
// that when it sets the visibility of bg.
void updateCityCover(PlaceObject& shown, const Value& city) {
  const std::string file = inSeason(city["image"].str());
  if (file == shown.imagePath) return;
  replace(shown.bg, addPicture(shown, file, {}, 1.07 * shown.bgWidth));
  shown.imagePath = file;
}

void updateCity(PlaceObject& shown, const Value& city) {
  const Key land = main::weather->checkWinter() ? Key("land_winter") : Key("land");
  // A city's own texture wins over the season's.
  const Key texture = city["bgTexture"] ? Key(city["bgTexture"]) : land;
  const bool isOpen = city["isHaveMini"] && !main::cache->get("isZoomMore");
  // The ground goes when the city is no longer open or its texture has changed; in the second case
  // the next line lays a new one at once. The cover shows only while there is no ground.
  if (shown.groundBg && (!isOpen || shown.bgTextureId != texture)) shown.groundBg.remove();
  if (!shown.groundBg && isOpen) addCityGround(shown, city, texture);
  updateCityCover(shown, city);
  shown.bg->isVisible = !shown.groundBg;
}

// ---- Locations and camps

Widget makeLocation(PlaceObject& shown, const Value& place) {
  // Set before addPicture, which looks up its parent group in shown.
  shown.object = obj::create({.group = true});
  const auto path = main::location->getImagePath(place);
  if (path) shown.imagePath = path->file;
  shown.bg = addPicture(shown, path ? path->file : "location_default", path ? folderOf(*path) : Value(),
                        shown.bgWidth);
  return shown.object;
}

void updateLocation(PlaceObject& shown, const Value& place) {
  const auto path = main::location->getImagePath(place);
  // If no path was found at making, imagePath is empty and the default picture stays.
  if (path && !shown.imagePath.empty() && path->file != shown.imagePath) {
    replace(shown.bg, addPicture(shown, path->file, folderOf(*path), shown.bgWidth));
    shown.imagePath = path->file;
    shown.bgImageFilterOld.clear();
  }
  const int ground = main::biome->getIdForXY(place["x"].number(), place["y"].number());
  const auto behind = main::location->getBgImagePath(place, ground);
  // If no background is found the present one stays, whereas updateCamp removes it.
  if (behind && behind->file != shown.bgImagePath) {
    replace(shown.bgImage, addPicture(shown, behind->file, folderOf(*behind), 2 * shown.bgWidth));
    shown.bgImage->toBack();
    shown.bgImagePath = behind->file;
  }
  setFilter(shown, main::location->getImageFilter());
}

void updateCamp(PlaceObject& shown, const Value& camp) {
  constexpr double kWidth = kTile * 0.0025;
  const Value info = main::location->getCampImageInfo(camp);
  // A camp starts as an empty group, so its picture first appears here. Until there is one,
  // setFilter below returns without doing anything.
  if (const std::string image = info["image"] ? info["image"].str() : ""; image != shown.campImageOld) {
    replace(shown.bg, addPicture(shown, image, info["baseDir"], kWidth));
    shown.campImageOld = image;
    shown.bgImageFilterOld.clear();
  }
  const std::string behind = info["bgImage"] ? info["bgImage"].str() : "";
  if (behind != shown.bgImagePath) {
    shown.bgImage.remove();
    if (!behind.empty()) {
      shown.bgImage = addPicture(shown, behind, info["bgBaseDir"], 2 * kWidth);
      shown.bgImage->toBack();
    }
    shown.bgImagePath = behind;
  }
  setFilter(shown, info["bgImageFilter"].text());
}

// ---- Markers and zones

Widget makeMarker(PlaceObject&, const Value& marker) {
  const Widget image =
      obj::create({.image = marker["image"], .width = kTile * 0.001, .color = Paint(marker["hue"])});
  image->onTap = [marker](const engine::TapEvent&) {
    if (!main::cache->get("deleteMarker")) return false;
    // Cleared before the marker goes, so one request deletes one marker and the next tap does
    // nothing.
    main::cache->edit("deleteMarker", {});
    main::location->removeObjMarker(marker);
    main::map->update();
    return true;
  };
  return image;
}

Widget makeZone(PlaceObject& shown, const Value& zone) {
  if (!zone["image"]) return {};
  return obj::create({.image = zone["image"], .width = shown.bgWidth, .color = Paint(zone["color"])});
}

// Markers and zones keep the look they were made with, but the table still needs a function for
// them.
void leave(PlaceObject&, const Value&) {}

}  // namespace

const PlaceLook* lookOf(const Value& place) {
  // What stands in the open has its foot on the picture's lower edge, and the survivor comes among it.
  static constexpr PlaceLook kLooks[] = {
      {makeGroup, updateCity}, {makeSite, updateSite}, {makeLocation, updateLocation, 0.25},
      {makeGroup, updateCamp}, {makeMarker, leave},    {makeZone, leave}};
  const int kind = place["areaType"].whole();
  // kLooks must hold one entry for each number from CITY to ZONE, in that order, as the index is
  // the distance from CITY. Other kinds get nullptr, which the caller has to check.
  return kind >= CITY && kind <= ZONE ? &kLooks[kind - CITY] : nullptr;
}

}  // namespace vastel
