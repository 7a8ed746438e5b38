#include "rules/places/location.h"
#include "rules/quests/quest.h"
#include "screens/map/world_map.h"
#include "services/config/config.h"

// What quests mark on the map: flags over their places, and circles in which something is to be found.
namespace vastel {

namespace {

// The point on which the flag of a place stands.
std::optional<geometry2::Point> footOf(Key id) {
  if (const Value& place = main::location->get(id)) return main::location->getFlagIconXY(place);
  auto point = main::location->getXY(id);  // of a building site in a town that is not laid out
  if (point) point->y -= 0.5 * main::config->map.get("minilocHeight").number();
  return point;
}

}  // namespace

void WorldMap::updateQuestIcon() {
  if (!group) return;
  std::map<Key, geometry2::Point> feet;
  for (const QuestMark& target : main::quest->getTargetDataList()) {
    const Key id = target.areaId;
    const auto foot = feet.contains(id) ? std::nullopt : footOf(id);
    if (!foot) continue;
    feet[id] = *foot;
    if (!questIcon[id])
      questIcon[id] = obj::create({.parent = engine::Ref(layer("top")),
                                   .image = quests::getFlagImage(target.flagIcon, target.isExtraQuest)});
  }
  const double width = SH * 0.08 / getObjScale(scale(), "iconZoomLimit");
  std::erase_if(questIcon, [&](const auto& entry) {
    const auto& [id, icon] = entry;
    const auto foot = feet.find(id);
    if (foot == feet.end()) {
      icon.remove();
      return true;
    }
    icon.scaling(width);
    icon->x = foot->second.x * kTile;
    icon->y = foot->second.y * kTile - icon.getHeight() / 2;
    return false;
  });
}

void WorldMap::updateQuestZone() {
  const std::vector<Key>& wanted = main::location->getAreaZoneList();
  for (const Key id : wanted)
    if (const Value& place = main::location->get(id); place && !zoneTable.contains(id))
      zoneTable[id] = obj.createQuestZone(place["zone"]);
  std::erase_if(zoneTable, [&](const auto& zone) {
    if (std::find(wanted.begin(), wanted.end(), zone.first) != wanted.end()) return false;
    zone.second->remove();
    return true;
  });
}

}  // namespace vastel
