/*
 * Builds the catalogue of sites that town plans refer to by id. Templates are prepared first; each
 * site then takes over what its template adds, is split into parts if it covers several cells, and
 * gets a mirrored twin unless it forbids one. Whole sites, parts and twins all end up registered
 * in the same table under ids of their own. The steps in `init` depend on each other: tags go into
 * the parts, and finished parts go into the twin.
 */
#include "rules/explore/towns/miniloc.h"

#include <algorithm>

#include "base/content.h"
#include "base/helpers.h"
#include "base/start_action.h"
#include "rules/explore/loot/loot.h"
#include "services/config/config.h"
#include "services/storage/setting.h"

// The catalogue of building sites.
namespace vastel {

// The catalogue must be made before the second action fills it.
static const StartAction made("15%", "miniloc", [](StartPause) { main::miniloc.make(); });
static const StartAction filled("55%", "miniloc.initAll", [](StartPause) { main::miniloc->initAll(); });

namespace {

// Types 2 and 3 mirror each other, as do 7 and 8, and the squares mirror themselves. The first row
// also stands in for unknown types, so it must stay first.
constexpr SiteType kTypes[] = {{1, 1, 1, 1, 1, 1},    {2, 2, 1, 2, 3, 1.5},  {3, 1, 2, 2, 2, 1.5},
                               {4, 2, 2, 3, 4, 1.75}, {7, 3, 2, 4, 8, 2.25}, {8, 2, 3, 4, 7, 2.25},
                               {9, 3, 3, 5, 9, 2.65}};
constexpr double kImageScale = 1.13;

// What names no loot is searched by the table, or else the list, of its own id.
void linkLoot(Value site, const Value& id) {
  if (site["minilocLootId"] || site["lootId"]) return;
  if (main::loot->miniloc.get(id))
    site.set("minilocLootId", id);
  else if (main::loot->location.get(id))
    site.set("lootId", id);
}

void takeFromWhole(Value part, const Value& whole) {
  // What the part already has wins. Skipping `partTable` keeps a part from containing all the
  // parts, and fields are copied so that parts don't share tables.
  for (const auto& [key, field] : whole)
    if (key != Key("partTable") && key != Key("id") && !part.has(key)) part.set(key, copy2(field));
}

void sizeImage(Value site, const SiteType& type) {
  const double cell = main::config->map.get("minilocHeight").number();
  // With a cell height of 100, a site of type 2 without a size of its own gets 150 and, if it is a
  // part, a multiplier of 1.5.
  if (!site["imageSize"]) site.set("imageSize", type.imageSize * cell);
  site.set("imageScale", kImageScale);
  if (site["isPart"]) site.set("imageSizeMult", site["imageSize"].number() / cell);
}

// The small picture has the name of the large one, unless it has its own.
void nameLowImage(Value site) {
  if (!site["imageLowFile"]) site.set("imageLowFile", Value(site["imageFile"]));
}

// In the mirror the +x side (3) and the +y side (4) change places.
void mirrorSides(Value site) {
  for (const Key field : {Key("facade"), Key("road")})
    if (const int side = site[field].whole(); side == 3 || side == 4) site.set(field, 7 - side);
}

void mirrorImage(Value twin) {
  // A picture drawn for the mirror is preferred. Without one the flag is turned over and the mask
  // stays as it is.
  if (twin["imageIdFlip"])
    twin.set("imageId", Value(twin["imageIdFlip"]));
  else if (twin["imageFileFlip"])
    twin.set("imageFile", Value(twin["imageFileFlip"]));
  else
    return void(twin.set("isImageFlipX", !twin["isImageFlipX"]));
  if (twin["maskFileFlip"]) twin.set("maskFile", Value(twin["maskFileFlip"]));
}

// The first part of a twin shows the twin's picture.
void takeImage(Value part, const Value& twin) {
  const Key source = twin["imageId"] ? Key("imageId") : Key("imageFile");
  // The part was copied with its low picture already named, and `nameLowImage` would keep that
  // name, so it is cleared when the picture differs.
  if (part[source] != twin[source]) part.set("imageLowFile", {}).set("imageLow", {});
  for (const Key field : {source, Key("maskFile"), Key("isImageFlipX")}) part.set(field, twin[field]);
  part.set("image", {}).set("mask", {});
  nameLowImage(part);
}

Value facadeOf(const Value& record) {
  if (siteTypeOf(record["type"].whole()).parts() == 1) return record["facade"];
  // The first part with a positive facade speaks for the whole building.
  for (const Value& part : record["partTable"].items())
    if (part["facade"].number() > 0) return part["facade"];
  return {};
}

}  // namespace

const SiteType& siteTypeOf(int type) {
  const auto found = std::ranges::find(kTypes, type, &SiteType::type);
  return found == std::end(kTypes) ? kTypes[0] : *found;
}

Miniloc::Miniloc() : Registry("miniloc"), config(content("explore/sites/miniloc_config")) {
  defaults = Value::record({{"type", 1},
                            {"respawnTime", 2592000},
                            {"tagList", Value::table()},
                            {"imagePath", "image/miniloc/default_image.png"},
                            {"imageLowPath", "image/miniloc_128/default_image.png"},
                            {"maskPath", "image/miniloc/location_mask/default_image.jpg"}});
}

void Miniloc::initAll() {
  // Templates must be in before the sites that name them, and the graphic level comes last because
  // it walks the finished table.
  map.initAll();
  for (const Value& pattern : content("explore/sites/miniloc_template_list").items()) initTemplate(pattern);
  initList(content("explore/sites/miniloc_list"));
  updateLevelGraphic();
}

Value Miniloc::initTemplate(Value pattern) {
  const Value name = pattern["id"];
  const SiteType& type = siteTypeOf(pattern["type"].whole());
  pattern.set("type", type.type);
  if (!pattern["nameId"]) pattern.set("nameId", name);
  linkLoot(pattern, name);
  if (type.parts() == 1) {
    pattern.set("name", strings.get("city", pattern["nameId"]));
    sizeImage(pattern, type);
  } else {
    for (int number = 1; number <= type.parts(); ++number) {
      Value part = pattern.sub("partTable").sub(number);
      part.set("num", number).set("isPart", true);
      // The part's own loot is looked up before it takes over the fields of the whole, since
      // `linkLoot` skips a site that already names loot.
      linkLoot(part, name.str() + "-" + std::to_string(number));
      takeFromWhole(part, pattern);
    }
    Value first = pattern["partTable"][1];
    first.set("imageFile", pattern["imageFile"]);
    sizeImage(first, type);
  }
  templates.table.set(name, pattern);
  return pattern;
}

Value Miniloc::init(Value record) {
  // A copy of the record as written, made before the template is merged in. Its locks replace the
  // merged ones, and the parts take their fields from it.
  const Value own = copy2(record);
  glue3(record, templates.get(record["template"]));
  if (own["lockList"]) record.set("lockList", own["lockList"]);  // stages aren't mixed with the template's
  record.set("type", siteTypeOf(record["type"].whole()).type);
  Value tags = record.sub("tagTable");
  for (const Value& tag : record["tagList"].items()) tags.set(tag, true);
  if (tags["quest_tag"]) tags.set("fireproof_tag", true);
  if (siteTypeOf(record["type"].whole()).parts() > 1) initParts(record, own);
  if (!record["notFlip"]) initFlip(record);
  return initWhole(record);
}

void Miniloc::initParts(Value record, const Value& own) {
  for (int number = 1; number <= siteTypeOf(record["type"].whole()).parts(); ++number) {
    Value part = record.sub("partTable").sub(number);
    // `Planner` writes ids of this form into its plans, so the two must agree.
    part.set("id", record["id"].str() + "-" + std::to_string(number));
    part.set("fromId", record["id"]).set("partId", number).set("tagTable", copy2(record["tagTable"]));
    takeFromWhole(part, own);
    // Runs after `takeFromWhole`, which may just have copied these fields into the part.
    if (number > 1)  // one picture shows the whole building
      for (const char* field : {"image", "imageId", "imageFile", "imageLowFile"}) part.set(field, {});
    nameLowImage(part);
    Registry::init(part);
  }
}

void Miniloc::initFlip(Value record) {
  const SiteType& type = siteTypeOf(record["type"].whole());
  const std::string name = record["id"].str() + "f";
  // Copied before `toFlipId` is set, so the twin points back by `flipId` and names no twin of its
  // own.
  Value twin = copy2(record);
  record.set("toFlipId", name);
  twin.set("id", name).set("isFlip", true).set("flipId", record["id"]).set("type", type.mirrored);
  mirrorImage(twin);
  mirrorSides(twin);
  if (type.parts() > 1) {
    const Value parts = twin["partTable"];
    twin.set("partTable", Value::table());
    takeImage(parts[1], twin);
    // A 3 by 2 building has the rows 1, 3, 5 and 2, 4, 6, and its 2 by 3 twin takes the parts in
    // just that order. For `at` 1 the index is 1 % 3 * 2 + 1 / 3 + 1 = 3.
    for (int at = 0; at < type.parts(); ++at) {
      // The twin's columns are the building's rows.
      Value part = parts[at % type.sizeX * type.sizeY + at / type.sizeX + 1];
      part.set("id", name + "-" + std::to_string(at + 1)).set("fromId", name);
      mirrorSides(part);
      twin.sub("partTable").push(Registry::init(part));
    }
  }
  // Not `init`, which would merge the template again and make a twin of the twin.
  initWhole(twin);
}

Value Miniloc::initWhole(Value record) {
  const SiteType& type = siteTypeOf(record["type"].whole());
  record.set("sizeX", type.sizeX).set("sizeY", type.sizeY).set("sizeType", type.sizeType);
  // Reads the parts of a larger building, so they must exist by now and, in a twin, be mirrored
  // already.
  record.set("facade", facadeOf(record));
  nameLowImage(record);
  return Registry::init(record);
}

std::vector<Key> Miniloc::getTagList() const {
  Value tags = Value::table();
  for (const auto& [key, record] : table) inheritance3(tags, record["tagTable"]);
  std::vector<Key> list;
  for (const auto& [tag, isSet] : tags) list.push_back(tag);
  return list;
}

std::string Miniloc::getObjName(const Value& site) const {
  const Value &texts = strings["city"], &part = site["partNameId"];
  const std::string name(texts[site["nameId"]].text("2nil2"));
  if (!part) return name;
  // The part's name is looked up among the city texts, then at the top level of the texts, and
  // shows as the bare id if neither has it.
  return name + " - " +
         (texts[part].isText()     ? texts[part]
          : strings[part].isText() ? strings[part]
                                   : part)
             .str();
}

void Miniloc::updateLevelGraphic() {
  const bool isLow = main::setting->get("graphic") == Value("low");
  // Only streets carry the flag. The copied `Value` still refers to the record in the table, so
  // the change stays.
  for (const auto& [key, record] : table)
    if (record["roadType"]) Value(record).set("isGraphicLow", isLow);
}

}  // namespace vastel
