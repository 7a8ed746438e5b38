/*
 * Lays battle pictures out in a grid of square cells, terrains on three pairs of ground textures
 * and portraits as complete unit tokens. File names are first gathered in a set, which drops
 * repeats and sorts them, so the order on the page follows from the names and not from the tables.
 * makeCell then turns a running number into a place on the page.
 */
#include <set>

#include "base/helpers.h"
#include "page.h"
#include "rules/battle/battle.h"
#include "ui/widget.h"

// What battles are drawn with, as large as on a battlefield.
namespace vastel {
namespace {

constexpr int kColumns = 18;

// The place of the picture with that number, counted from 0.
Widget makeCell(engine::Group& page, int number) {
  // Number 20 falls in column 2 of row 1, with its centre at 2.5 and 1.5 sides; the rows rely on
  // the integer division.
  const double side = SW / kColumns;
  return obj::create({.parent = &page,
                      .group = true,
                      .x = (number % kColumns + 0.5) * side,
                      .y = (number / kColumns + 0.5) * side});
}

void drawTerrains(engine::Group& page, const char* paper, const char* ground) {
  const double side = SW / kColumns;
  // The order matters: the paper goes down first, and the ground is multiplied onto it.
  for (const auto& [texture, blendMode] : {std::pair{paper, "normal"}, {ground, "multiply"}})
    obj::create({.parent = &page,
                 .width = SW,
                 .height = SH,
                 .x = SW / 2,
                 .y = SH / 2,
                 .color = "white",
                 .blendMode = blendMode,
                 .texture = texture,
                 .simpleTexture = true});
  std::set<std::string> files;
  for (const auto& [id, record] : main::battle->terrain.getAll()) {
    const Value& layer = record.get("layerList", 2);
    // A layer may name a single picture, a table whose keys are file names, or both; an absent
    // image is skipped.
    if (layer["image"]) files.insert(layer["image"].str());
    for (const Key name : battle::keysOf(layer["imageFile"]))
      files.insert("image/battle/terrain/" + name.text() + ".png");
  }
  for (int wall = 1; wall <= 16; ++wall)
    files.insert("image/battle/terrain/wall" + std::to_string(wall) + ".png");
  int number = 0;
  for (const std::string& file : files) {
    const Widget picture = obj::create({.parent = makeCell(page, number++), .image = file, .width = side});
    // The width was set to the cell's; a picture that comes out taller than the cell is fitted by
    // its height instead.
    if (picture.getHeight() > side) picture.scaling({}, side);
  }
}

const GalleryPage grass("battle_terrains",
                        [](engine::Group& page) { drawTerrains(page, "bg_paper", "battle_grass"); });
const GalleryPage town("battle_terrains_town",
                       [](engine::Group& page) { drawTerrains(page, "bg_paper", "battle_city"); });
const GalleryPage snow("battle_terrains_snow",
                       [](engine::Group& page) { drawTerrains(page, "battle_snow", "battle_snow"); });

const GalleryPage portraits("battle_portraits", [](engine::Group& page) {
  const double side = SW / kColumns;
  std::set<std::string> files;
  for (const auto& [id, record] : main::battle->unit.getAll())
    files.insert(record["iconLayer"]["image"].str());
  for (const auto& [id, record] : main::battle->enemy.getAll()) files.insert(record["icon"].str());
  int number = 0;
  for (const std::string& file : files) {
    const Widget token = makeCell(page, number++);
    // The token is built from the bottom up: background, health, portrait, and the glass last so
    // that it covers the rest.
    obj::create({.parent = token, .image = "unit_bg", .width = side * 0.95});
    obj::create({.parent = token, .image = "unit_hp", .width = side * 0.95, .color = "battle_hp"});
    obj::create({.parent = token, .image = file, .width = side * 0.6, .color = "battle_beige", .alpha = 0.9});
    obj::create({.parent = token, .image = "unit_glass", .width = side * 0.95});
  }
});

}  // namespace
}  // namespace vastel
