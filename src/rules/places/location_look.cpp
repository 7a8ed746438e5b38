
/*
 * Answers what a place is called, where it and its labels stand, how radioactive it is and which
 * pictures it takes. Most answers depend on the kind of the place and then on a chain of
 * fallbacks, from the place's own value to its parent's, the country's or a default text. They are
 * worked out anew at each call from content, the survivor's record, the season and the weather.
 * The place itself is only read, so a change of weather or of items on the ground shows at the
 * next call.
 */
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/text.h"
#include "engine/time.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/bases/base_npc.h"
#include "rules/explore/towns/miniloc.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/land/biome.h"
#include "rules/land/weather.h"
#include "rules/level/level.h"
#include "rules/places/location.h"
#include "rules/shop/ad.h"
#include "rules/survivor/character.h"
#include "services/config/config.h"
#include "services/texts/language.h"

// What a place is called, how it looks on the map, and how it differs from the country around it.
namespace vastel {

using geometry2::Point;

namespace {

// With no weather object at all, it counts as not winter.
bool isWinter() { return main::weather && main::weather->checkWinter(); }
// What lies on the ground of a place.
std::vector<Value> itemsAt(const Value& place) {
  return main::character->get("droplist")[place["id"]].items();
}

// A name given as a key path, as a key of the towns' texts or as one of all texts.
Value textOf(const Value& nameId) {
  if (nameId.isTable()) return main::language->getText(nameId);
  if (!nameId) return {};
  // A town text wins over a common text with the same key.
  const Value& town = strings.get("city", nameId);
  return town ? town : strings[nameId];
}

// Empty unless the place is marked as an NPC base and the bases exist, so firstOf passes on to the
// next name.
std::string baseName(const Value& place) {
  const Value base = place["isBaseNpc"] && main::baseNpc ? main::baseNpc->get(place["baseId"]) : Value();
  return std::string(base["name"].text());
}

// The names are all worked out before the call, also those after the one that is taken. The text
// of `key` serves when they are all empty.
std::string firstOf(std::initializer_list<Value> names, std::string_view key) {
  for (const Value& name : names)
    if (!name.text().empty()) return name.str();
  return tr(key);
}

// The value that a weather makes of a radiation.
double change(double value, const Value& rule) {
  // The operand is the rule's second entry and the operation its third. From 10 with operand 2,
  // "mult" gives 20 and "+" gives 12; another operation, or none, replaces the value with 2.
  if (!rule) return value;
  const double operand = rule[2].number();
  const std::string_view operation = rule[3].text();
  return operation == "mult" ? value * operand : operation == "+" ? value + operand : operand;
}

}  // namespace

// For a town or location, the name of its NPC base comes before the text under its own id, and
// that before `nameId`. A camp's name comes out of its whole picture record, so getCampImageInfo
// must not call this for the same camp.
std::string Location::getName(const Value& place) const {
  switch (kindOf(place)) {
    case MINILOC:
      return main::miniloc->getObjName(place);
    case CITY:
    case LOCATION:
      return firstOf({baseName(place), strings.get("city", place["id"]), textOf(place["nameId"])},
                     "city.city");
    case CAMP:
      return firstOf({getCampImageInfo(place)["name"]}, "city.camp");
    default:
      return tr("city.wasteland");
  }
}

std::string Location::getGlobalName(const Value& place) const {
  const Value name = textOf(place["nameIdGlobal"]);
  return name.text().empty() ? getName(place) : name.str();
}

std::string Location::getNameForId(Key id) const {
  const Value& place = get(id);
  // The text under the id is tried before the place is needed, so it also names an id that isn't
  // registered. An NPC base skips it, since getName prefers the base's own name.
  if (const Value& name = strings.get("city", id); name.isText() && !place["isBaseNpc"]) return name.str();
  if (place) return getName(place);
  // The id of a site holds its town, column and row, so the building can still be found by its
  // cell when no place is registered under the id.
  if (const auto site = getPosOnNameCity(id)) {
    const Value building = main::miniloc->getCityObj(site->cityId, {site->column, site->row});
    if (building) return main::miniloc->getObjName(building);
  }
  return tr("buttons.droplist");
}

std::optional<Point> Location::getXY(Key id) const {
  if (const Value& place = get(id)) return geometry2::pointOf(place);
  const auto site = getPosOnNameCity(id);
  // An id that isn't a site's and a site whose town is unknown both end up as nothing here, and
  // the caller gets no point.
  const Value& city = site ? get(site->cityId) : Value::nothing;
  if (!city) return {};
  return Miniloc::getObjXY(city, {site->column, site->row});
}

const Value& Location::getParent(const Value& place) const { return get(place["parentId"]); }

double Location::getDistance(const Value& place, Point pos) const {
  return geometry2::getDistance(place["x"].number(), place["y"].number(), pos.x, pos.y);
}

double Location::getDistanceKm(const Value& place, Point pos) const {
  return getDistance(place, pos) * main::config->map.get("tileSizeKm").number();
}

// Base and addition fall back on the parent separately, so a place may add its own to the parent's
// base. The sum stops at 0: 3 with -5 gives 0. Without a base the result is nothing rather than 0,
// which lets getRadiationAll fall back on the country.
Value Location::getRadiation(const Value& place) const {
  const Value& parent = getParent(place);
  const auto own = [&](Key key) -> const Value& { return place[key] ? place[key] : parent[key]; };
  const Value &radiation = own("radiation"), &addition = own("radiationAdd");
  if (!radiation || !addition) return radiation;
  return std::max(radiation.number() + addition.number(), 0.0);
}

bool Location::checkRadiationClear(const Value& place) const {
  return std::ranges::any_of(itemsAt(place), [](const Value& entry) {
    return static_cast<bool>(main::itemlist->get(entry[1])["isRadiationClear"]);
  });
}

// The weather changes one of two values: the place's own if it has one and the weather has a rule
// for it, else the country's. The place's own value wins in the end, so with 5 here and a country
// raised from 1 to 4, the result stays 5.
double Location::getRadiationAll(const Value& place, const Value& biome, int zoneLevel) const {
  Value here = place ? getRadiation(place) : Value();
  double country = main::biome->getRadiation(biome, zoneLevel);
  if (const Value& weather = main::weather->getCurrentObj()) {
    const Value rule = here ? main::weather->getAreaSetRadiation(weather, place) : Value();
    if (rule)
      here = change(here.number(), rule);
    else
      country = change(country, main::weather->getBiomeSetRadiation(weather, biome));
  }
  // One clearing item on the ground outweighs the place, the country and the weather together.
  if (place && checkRadiationClear(place)) return 0;
  return here.number(country);
}

TvAccess Location::checkSearchAdTv(const Value& place) const {
  const Ads& ad = *main::ad;
  const double now = main::server->getOfflineTime();
  const struct {
    bool isRefused;
    int reason;
  } tests[] = {
      {isLasting(main::profile->get("findTvLastTime"), ad.config.get("searchAdTvCooldown").number(), now), 4},
      {!ad.checkShow("ad_tv").isAllowed, 3},
      {main::level->getHeroValue("level") < ad.config.get("searchAdTvLevel").number(1), 2},
      {place["isOpenAir"] || place["tagTable"]["quest_tag"], 1}};
  for (const auto& [isRefused, reason] : tests)
    if (isRefused) return {false, reason};
  return {};
}

// Own offsets are counted in site cells, whatever the kind of the place. On a site an own
// `flagIconY` is raised, so 0.5 becomes 0.38 of a cell. Without one, a site's flag goes 0.52 of a
// cell up and any other place's to half its scaled size: size 0.02 at scale 2 gives -0.02.
Point Location::getFlagIconXY(const Value& place) const {
  const double cell = main::config->map.get("minilocHeight").number();
  const bool isSite = kindOf(place) == MINILOC;
  const double size =
      (place["imageSize"] ? place["imageSize"] : place["size"]).number(0.005) * place["imageScale"].number(1);
  const double raise = isSite ? 0.12 : 0;  // sites are drawn a little above their cell
  Point point = geometry2::pointOf(place);
  point.x += place["flagIconX"].number() * cell;
  point.y += place["flagIconY"] ? (place["flagIconY"].number() - raise) * cell
             : isSite           ? -0.52 * cell
                                : -size / 2;
  return point;
}

// Unlike the flag's, these offsets are counted in the place's own size, and in the cell height
// just for a site. A town of size 0.02 without `titleY` gets its title 0.01 above its point.
Point Location::getTitleXY(const Value& place) const {
  const bool isSite = kindOf(place) == MINILOC;
  const double size = isSite ? main::config->map.get("minilocHeight").number() : place["size"].number(0.005);
  Point point = geometry2::pointOf(place);
  point.x += place["titleX"].number() * size;
  point.y += place["titleY"].number(isSite ? -0.4 : -0.5) * size;
  return point;
}

std::string_view Location::getLayerGraphic(const Value& place) const {
  const int kind = kindOf(place);
  // Tested before the quest and save marks, so a site or location with a quest stays on its layer
  // and doesn't move to "top".
  if (kind == MINILOC || kind == LOCATION) return "minilocs";
  if (kind == ZONE) return "ground";
  if (kind == CAMP) return "camp";
  const bool isOnTop = kind == MARKER || place["save"] || place["quest"] || place["userId"] || place["login"];
  return isOnTop ? "top" : "place";
}

std::optional<PicturePath> Location::getImagePath(const Value& place, bool isLow) const {
  // A missing low picture falls back on the full one.
  const Value& image = isLow && place["imageLow"] ? place["imageLow"] : place["image"];
  if (image) return PicturePath{image.str()};
  if (place["imageId"]) return main::images->getImagePath(place["imageId"]);
  return {};
}

std::optional<PicturePath> Location::getBgImagePath(const Value& place, int biomeId) const {
  const Value& winterTable = isWinter() ? place["bgImageWinterTable"] : Value::nothing;
  const Value& table = winterTable ? winterTable : place["bgImageTable"];
  const Value& winterImage = isWinter() ? place["bgImageWinter"] : Value::nothing;
  // A table by biome outranks a single picture, and the winter version comes first within each
  // sort. A place with `bgImageTable` and just a single `bgImageWinter` thus keeps the table's
  // picture in winter. A table without an entry for the biome gives nothing, not the single
  // picture.
  const Value& image = table ? table[biomeId] : winterImage ? winterImage : place["bgImage"];
  return image ? std::optional(PicturePath{image.str()}) : std::nullopt;
}

std::string_view Location::getImageFilter() const { return isWinter() ? "filter.custom.winterLocation" : ""; }

namespace {

// The picture that the most striking thing in a camp gives it, or nothing.
Value campPictureOf(const Value& camp) {
  Value best;
  for (const Value& entry : itemsAt(camp)) {
    const Value& item = main::itemlist->get(entry[1]);
    const Value& picture = item["campImageInfo"];
    if (!picture || main::inventory->getInfoQuantity(entry) <= 0) continue;
    // On equal priority the entry met first stays.
    if (!best || picture["priority"].number() > best["priority"].number()) best = picture;
  }
  // A copy, because getCampImageInfo writes into the result and would otherwise change the item's
  // own record.
  return best ? best.copy() : best;
}

// Writes through to the caller's record. Without a path the old picture stays, and the folder is
// noted only for a cached file.
void setPicture(Value info, Key imageKey, Key folderKey, const std::optional<PicturePath>& path) {
  if (!path) return;
  info.set(imageKey, path->file);
  if (path->folder == engine::Folder::caches) info.set(folderKey, "caches");
}

}  // namespace

Value Location::getCampImageInfo(const Value& place) const {
  if (kindOf(place) != CAMP) return {};
  const bool isSnow = isWinter();
  const int ground = main::biome->getAccurateId(place["x"].number(), place["y"].number());
  Value info = campPictureOf(place);
  if (!info) {
    const Value& byGround = place["imageTable"][ground];
    info = Value::record({{"imageFile", byGround ? byGround : place["imageFile"]}});
    // A camp with an `imageTable` doesn't pass on its single `image`: an image set here would stop
    // the step below that builds the path from the file chosen by ground.
    if (!place["imageTable"]) info.set("image", place["image"]);
  }
  if (!info["imagePath"]) info.set("imagePath", place["imagePath"]);
  info.set("isWinter", isSnow);
  // Only a camp without a parent can lie on water, and in winter that water doesn't count.
  info.set("isWater", !place["parentId"] && ground == WATER && !isSnow);
  setPicture(info, "bgImage", "bgBaseDir", getBgImagePath(place, ground));
  if (isSnow) info.set("bgImageFilter", getImageFilter());
  // A picture found by `imageId` replaces an `image` set before.
  if (info["imageId"]) setPicture(info, "image", "baseDir", main::images->getImagePath(info["imageId"]));
  if (!info["image"] && info["imageFile"] && info["imagePath"])
    info.set("image", replaceAll(info["imagePath"].str(), "default_image", info["imageFile"].str()));
  if (!info["name"])
    info.set("name",
             info["nameId"].isTable() ? main::language->getText(info["nameId"]) : strings[info["nameId"]]);
  return info;
}

}  // namespace vastel
