// Makes the world of the game from the real earth: what lies under each kilometre, and what it looks like.
//
//   make_world CONTENT RESOURCES                       everything, as the build runs it
//   make_world --lists CONTENT TOWNS                   a new list of towns, from the package's cities.pbf
//   make_world --preview CONTENT FILE X Y ZOOM [winter] [plain]   a view of the map as the game draws it

#include <chrono>
#include <cstdio>
#include <cstdlib>
#include <fstream>
#include <sstream>
#include <stdexcept>

#include "base/list_text.h"
#include "outputs.h"
#include "preview.h"
#include "town_list.h"

namespace world {
namespace {

constexpr const char* kShores = "/usr/share/gmt-gshhg";
constexpr const char* kEarthMaps = "/usr/share/marble/data/maps/earth";

vastel::Value readContent(const std::string& path) {
  std::ifstream file(path);
  std::stringstream text;
  text << file.rdbuf();
  // A failed opening leaves the stream in its failed state, so one test after reading covers it.
  // An empty file passes and goes to readList as empty text.
  if (!file) throw std::runtime_error("cannot read " + path);
  vastel::ListResult list = vastel::readList(text.str());
  if (!list.error.empty())
    throw std::runtime_error(path + ", line " + std::to_string(list.line) + ": " + list.error);
  return list.value;
}

std::vector<Site> readTowns(const std::string& content) {
  std::vector<Site> towns;
  for (const vastel::Value& town : readContent(content + "/world/city_list.lua").items()) {
    // The size is a width in tiles, halved below to a radius and turned into kilometres like the
    // position. A mini_count of 3 and a size of 40 give 5 cells and 40 * 0.00275 + 0.001 = 0.111
    // tiles, a radius of 0.0555 tiles.
    const double cells = std::max(5.0, town["mini_count"].number()),
                 size = town["size"].number(cells) * 0.00275 + 0.001;
    towns.push_back({std::string(town["id"].text()),
                     {town["x"].number() * kTile, town["y"].number() * kTile},
                     size * kTile / 2,
                     static_cast<int>(cells)});
  }
  return towns;
}

std::vector<double> readZones(const std::string& content) {
  std::vector<double> zones;
  for (const vastel::Value& zone : readContent(content + "/world/zone_tile_list.lua").items()) {
    // A sixteenth of each part is added, so sixteen parts of 2 add 2, their mean.
    double sum = zone.number();
    for (const vastel::Value& part : zone.items()) sum += part.number() / 16;
    zones.push_back(sum);
  }
  // Country takes the zones by their place in the list, so a missing or surplus entry would shift
  // or cut off the tiles after it.
  if (zones.size() != kColumns * kRows) throw std::runtime_error("the list of zones needs one for each tile");
  return zones;
}

Country makeCountry(const std::string& content) {
  // The least areas match those given to writeTownList in main; change them together, or the town
  // list and the country will disagree about where water is.
  const Shores shores(kShores, 20, 4);
  const EarthPicture heights(std::string(kEarthMaps) + "/srtm/3", 16, 8),
      colours(std::string(kEarthMaps) + "/bluemarble/bluemarble.jpg");
  // Country has no members that refer to the shores or pictures, so these large objects can go
  // when this returns.
  return Country(shores, heights, colours, readTowns(content), readZones(content));
}

// What must hold of every world: nobody starts in the sea, and every place can be walked to.
void check(const Country& country, const std::string& content) {
  // One cell is a kilometre, so cutting off the fraction finds the cell that holds the point. Its
  // neighbours are not looked at.
  const auto isDry = [&](Km at) {
    return country.biome(static_cast<int>(at.x), static_cast<int>(at.y)) != kWaterBiome;
  };
  for (const char* list : {"city_list", "location_list", "location_season_list", "base_npc", "base_enemy"})
    for (const vastel::Value& place : readContent(content + "/world/" + list + ".lua").items())
      if (!isDry({place["x"].number() * kTile, place["y"].number() * kTile}))
        throw std::runtime_error("the place " + place["id"].str() + " stands in water");
  // These starts are written here in tiles and not read from the content, so they must be kept in
  // step with the game by hand.
  for (const Km start : {Km{4.3777 * kTile, 1.584 * kTile}, Km{4.408 * kTile, 1.6077 * kTile}})
    if (!isDry(start)) throw std::runtime_error("a survivor would wake in water");
}

void makeAll(const std::string& content, const std::string& resources) {
  auto last = std::chrono::steady_clock::now();
  // Each call prints the time since the one before it, so it belongs right after the step it
  // names.
  const auto done = [&](const char* what) {
    const auto now = std::chrono::steady_clock::now();
    std::printf("  %-9s %.1f s\n", what, std::chrono::duration<double>(now - last).count());
    last = now;
  };
  const Country country = makeCountry(content);
  // Comes before the first write, so a world that fails leaves the resources as they were.
  check(country, content);
  done("country");
  writeBiomes(country, resources);
  done("biomes");
  writeGround(country, resources);
  done("ground");
  const Relief relief(country);
  writeRelief(relief, resources);
  done("relief");
  // Index 0 is summer and 1 is winter, as a bool picks them. The overview below uses the last of
  // the summer atlases.
  const std::array<std::vector<Atlas>, 2> atlases = paintAtlases();
  for (const bool isWinter : {false, true}) writeAtlases(atlases[isWinter], isWinter, resources);
  done("atlases");
  writeOverview(country, relief, atlases[0].back(), resources);
  done("overview");
}

void preview(const std::vector<std::string>& words) {
  bool isWinter = false, isPlain = false;
  // Words 0 to 6 are the program, the option, CONTENT, FILE, X, Y and ZOOM. The rest may come in
  // either order, and unknown ones are ignored.
  for (size_t i = 7; i < words.size(); ++i) isWinter |= words[i] == "winter", isPlain |= words[i] == "plain";
  // The check is not run here, so a world that makeAll refuses can still be looked at.
  const Country country = makeCountry(words[2]);
  const Relief relief(country);
  const std::vector<Atlas> atlases = paintAtlases()[isWinter];
  // X and Y are given in tiles, and atof turns a word that is no number into 0.
  const Km middle{std::atof(words[4].c_str()) * kTile, std::atof(words[5].c_str()) * kTile};
  pictures::save(Preview(country, relief, atlases, isWinter)
                     .view(middle, static_cast<float>(std::atof(words[6].c_str())), 1280, 720, isPlain),
                 words[3]);
}

}  // namespace
}  // namespace world

// The try spans the whole body, so an exception from any mode ends as one message and exit code 1;
// wrong usage gives 2.
int main(int count, char** words) try {
  const std::vector<std::string> all(words, words + count);
  if (count == 4 && all[1] == "--lists") {
    // The words go in swapped: TOWNS first, then CONTENT.
    world::writeTownList(all[3], all[2], world::Shores(world::kShores, 20, 4));
  } else if (count >= 7 && all[1] == "--preview") {
    world::preview(all);
  } else if (count == 3) {
    world::makeAll(all[1], all[2]);
  } else {
    std::fprintf(stderr,
                 "make_world CONTENT RESOURCES | --lists CONTENT TOWNS | --preview CONTENT FILE X Y ZOOM "
                 "[winter] [plain]\n");
    return 2;
  }
  return 0;
} catch (const std::exception& problem) {
  std::fprintf(stderr, "make_world: %s\n", problem.what());
  return 1;
}
