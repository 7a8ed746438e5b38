/*
 * Selects registered places by a PlaceFilter, sorts and cuts the result, and gathers the tags in
 * use. getObjList does the work and getList reduces its result to ids. Each place goes through
 * passes and the text search, and is kept with its sort value until the order is settled.
 */
#include "base/helpers.h"
#include "engine/text_layout.h"
#include "rules/explore/towns/miniloc.h"
#include "rules/land/tile.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"

// Lists of places for screens, quests and editors.
namespace vastel {

using geometry2::Point;

namespace {

// All criteria that are set must hold; those left at their defaults are skipped.
bool passes(const Value& place, const PlaceFilter& filter) {
  const struct {
    bool isAsked;
    Key field;
  } marks[] = {{filter.isPortal, "isPortal"},
               {filter.isBaseMarauder, "isBaseMarauder"},
               {filter.isCheckpoint, "isCheckpoint"},
               {filter.isRespawn, "isRespawn"}};
  for (const auto& [isAsked, field] : marks)
    if (isAsked && !place[field]) return false;
  const Key id = place["id"];
  if (!filter.randomEventId.isNone() && Key(place["randomEventId"]) != filter.randomEventId) return false;
  if (!filter.areaParentId.isNone() && Key(place["parentId"]) != filter.areaParentId) return false;
  if (filter.tile && place["tileId"] != filter.tile["id"]) return false;
  if (filter.isCityMap && !main::miniloc->map.get(id)) return false;
  if (filter.tagList && !eq2(place["tagList"], filter.tagList)) return false;
  // Comes last, so that the access check behind it runs only for places that passed the rest.
  return !filter.isDrawGlobalMap || main::location->checkDrawGlobalMap(place);
}

// A place with what its list is sorted by.
struct Listed {
  // The value is worked out once per place, not again at every comparison.
  Value place, order;
};

}  // namespace

std::vector<Value> Location::getObjList(const PlaceFilter& filter) const {
  // Lists can be asked for before there is a survivor; the position is then taken from an empty
  // value.
  const Point survivor = geometry2::pointOf(main::character ? main::character->get("position") : Value());
  const std::string wanted = engine::lowerCase(filter.searchText);
  std::vector<Listed> found;
  const auto consider = [&](const Value& place) {
    if (!passes(place, filter)) return;
    // Name and id are searched as one text, so a hit in either is enough, whatever the case.
    if (!wanted.empty() && engine::lowerCase(getName(place) + place["id"].str()).find(wanted) == wanted.npos)
      return;
    found.push_back({place, filter.sortId == Key("distance") ? Value(getDistance(place, survivor))
                            : filter.sortId == Key("name")   ? Value(getName(place))
                                                             : place[filter.sortId]});
  };
  // With a kind given, only its index is read, in order of registration.
  if (filter.areaType)
    for (const Key id : typeTable_.at(filter.areaType)) consider(get(id));
  else
    for (const auto& [id, place] : table) consider(place);
  if (!filter.sortId.isNone())
    std::ranges::stable_sort(found, [&](const Listed& a, const Listed& b) {
      // Descending order swaps the two sides, so places that tie still keep the order in which
      // they were found.
      return filter.isDesc ? isBefore(b.order, a.order) : isBefore(a.order, b.order);
    });
  // Cut after sorting: by distance with a limit of 3, the three nearest remain. 0 means no limit.
  if (filter.limit && static_cast<int>(found.size()) > filter.limit) found.resize(filter.limit);
  std::vector<Value> places;
  for (Listed& one : found) places.push_back(std::move(one.place));
  return places;
}

std::vector<Key> Location::getList(const PlaceFilter& filter) const {
  std::vector<Key> ids;
  for (const Value& place : getObjList(filter)) ids.emplace_back(place["id"]);
  return ids;
}

std::vector<Key> Location::getTagList() const {
  std::vector<Key> tags = main::miniloc->getTagList();
  // Reads templates, not places, so a tag that only a single place bears doesn't appear through
  // this loop.
  for (const auto& [id, made] : templates.getAll())
    for (const auto& [tag, isBorne] : made["tagTable"]) tags.push_back(tag);
  // Sorting brings equal tags together, which unique needs, as it drops only neighbours.
  std::ranges::sort(tags, std::less());
  const auto doubles = std::ranges::unique(tags);
  tags.erase(doubles.begin(), doubles.end());
  return tags;
}

}  // namespace vastel
