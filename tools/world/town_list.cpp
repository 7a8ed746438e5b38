/*
 * Turns a packed list of real towns into two Lua tables, one of places and one of English names.
 * TownReader decodes the records, Settlement projects them onto the map and chooses which ones to
 * keep, and writeTownList() prints the result. Choosing is greedy: a town once taken is never
 * moved or dropped, so whoever comes earlier gets the room. The towns of the fixed table go first,
 * then the rest from the most populous down. A town's cells must be set before its size means
 * anything, since wetness, room and the shift ashore all measure by it.
 */
#include "town_list.h"

#include <algorithm>
#include <cctype>
#include <cstdio>
#include <fstream>
#include <map>
#include <set>
#include <sstream>
#include <stdexcept>
#include <vector>

namespace world {
namespace {

struct Town {
  // An empty id marks a town that nobody has dealt with yet; takeOthers() relies on this to skip
  // the known ones.
  std::string name, country, id;
  int number = 0, population = 0, cells = 0;
  bool isOnOverview = false;
  Place place;
  // Starts as the projection of place and may then be shifted, while place keeps the position on
  // earth.
  Km at;
  double size() const { return (cells * 0.00275 + 0.001) * kTile; }  // kilometres across
};

// Reads the packed list of towns: messages of numbered fields, positions as steps from the town before.
class TownReader {
 public:
  // An empty file counts as unreadable too, and both cases throw.
  explicit TownReader(const std::string& file) {
    std::ifstream stream(file, std::ios::binary);
    std::stringstream all;
    all << stream.rdbuf();
    bytes_ = all.str();
    if (bytes_.empty()) throw std::runtime_error("cannot read " + file);
  }
  std::vector<Town> read() {
    std::vector<Town> towns;
    // These live outside the loop because each record holds only the difference from the one
    // before. Skipping a record without adding its steps would displace all later towns.
    int64_t east = 0, north = 0;
    while (at_ < bytes_.size()) {
      const size_t length = number(), end = at_ + length;
      Town town;
      while (at_ < end) {
        const uint64_t tag = number();
        // The low three bits of a tag tell the kind of value, the rest the field's number. Kind 2
        // is a length followed by that many bytes, so tag 18 is field 2, the name. Any other kind
        // is read as a single number. Unused fields must still be read to reach the next tag.
        if ((tag & 7) == 2) {
          const size_t size = number();
          const std::string text = bytes_.substr(at_, size);
          at_ += size;
          if (tag >> 3 == 2) town.name = text;
          if (tag >> 3 == 3) town.country = text;
          continue;
        }
        const uint64_t value = number();
        // Signed numbers are folded so that small negatives stay short: 4 gives 2, and 3 gives 1 ^
        // -1 = -2. The population is not folded and takes the value as it is.
        const int64_t step = static_cast<int64_t>(value >> 1) ^ -static_cast<int64_t>(value & 1);
        if (tag >> 3 == 1) town.number = static_cast<int>(step);
        if (tag >> 3 == 9) town.population = static_cast<int>(value);
        if (tag >> 3 == 10) east += step;
        if (tag >> 3 == 11) north += step;
      }
      town.place = {east / 1e5, north / 1e5};
      towns.push_back(std::move(town));
    }
    return towns;
  }

 private:
  // Seven bits per byte, lowest first; a byte below 128 ends the number. The bytes 0xAC 0x02 give
  // 44 + (2 << 7) = 300. Running past the end of the data throws, through at().
  uint64_t number() {
    uint64_t value = 0;
    for (int shift = 0;; shift += 7) {
      const unsigned char byte = bytes_.at(at_++);
      value |= uint64_t{byte & 0x7Fu} << shift;
      if (byte < 128) return value;
    }
  }
  std::string bytes_;
  size_t at_ = 0;
};

// Towns that quests, bases and old saves know by an id of their own, with the size that their quests need.
struct Known {
  // Has to match the name in the list byte for byte, accents and apostrophes included, or
  // takeKnown() throws.
  const char* name;
  const char* id;
  // Used in place of what cellsFor() would give.
  int cells;
};
constexpr Known kKnown[] = {
    {"Zapolyarnyy", "zapolyarnyi", 5},
    {"Murmansk", "murmansk", 12},
    {"Petrozavodsk", "petrozavodsk", 10},
    {"Saint Petersburg", "sankt-peterburg", 20},
    {"Velikiy Novgorod", "velikiy_novgorod", 11},
    {"Moscow", "moscow", 24},
    {"Ufa", "ufa", 16},
    {"Khabarovsk", "habarovsk", 14},
    {"Novosibirsk", "novosibirsk", 17},
    {"Omsk", "omsk", 16},
    {"Kolomna", "kolomna", 9},
    {"Kimry", "kimry", 7},
    {"Belomorsk", "belomorsk", 6},
    {"Verkhnetulomskiy", "verhnetulomskiy", 5},
    {"Orekhovo-Zuyevo", "orehovo-zuevo", 8},
    {"Krasnyy Kholm", "kr_holm", 6},
    {"Sergiyev Posad", "sergiev_posad", 8},
    {"Vyshniy Volochëk", "vyshniy_volochek", 7},
    {"Achinsk", "achinsk", 8},
    {"Aleksin", "Aleksin", 7},
    {"Kandalaksha", "city5998108", 7},
    {"Kem’", "city1844844", 6},
    {"Tver", "city654317", 11},
    {"Izhevsk", "city3725395", 13},
    {"Olenegorsk", "city5402387", 6},
    {"Medvezh’yegorsk", "city1852169", 6},
    {"Segezha", "city9374981", 6},
    {"Olonets", "city4392530", 5},
    {"Kondopoga", "citykhzfbwgb", 6},
    {"Lodeynoye Pole", "city7672354", 6},
    {"Tikhvin", "city15976442", 7},
    {"Chudovo", "city7373272", 5},
    {"Valday", "city1583606", 5},
    {"Bologoye", "city1427351", 5},
    {"Torzhok", "city9734795", 6},
    {"Klin", "city1627858", 7},
    {"Apatity", "city249642", 8},
    {"Monchegorsk", "city1451156", 7},
    {"Lovozero", "city2274240", 5},
    {"Nikel", "city7653127", 6},
    {"Kovdor", "city7999207", 6},
    {"Tula", "city1004059", 13},
};

constexpr const char* kHome[] = {"RU", "UA", "BY", "KZ", "EE", "LV", "LT", "MD",
                                 "GE", "AM", "AZ", "UZ", "TM", "KG", "TJ"};

// Beyond the old border only a few towns are known.
constexpr const char* kAbroad[] = {"NO", "FI", "SE", "PL", "MN", "CN"};

bool isHome(const Town& town) {
  return std::any_of(std::begin(kHome), std::end(kHome),
                     [&](const char* code) { return town.country == code; });
}

// How many kilometres a town keeps from the next: the country is thick with towns where a survivor starts.
double spacing(const Town& town) {
  // The fixed point is in tiles, the distances compared below in kilometres. The result is a least
  // distance between centres, not between outskirts.
  const double away = std::hypot(town.at.x - 4.3777 * kTile, town.at.y - 1.584 * kTile);
  if (!isHome(town)) return away < 700 ? 150 : 300;
  if (away < 350) return 28;
  if (away < 900) return 62;
  return town.at.x < 3.2 * kTile ? 112 : 134;
}

// Five cells, and one more for each step reached: 30000 people pass 9000 and 25000 and get 7. The
// most is 18.
int cellsFor(int population) {
  constexpr int kSteps[] = {9000,   25000,  60000,  110000,  170000,  260000, 380000,
                            520000, 700000, 900000, 1100000, 1400000, 1900000};
  int cells = 5;
  for (int step : kSteps) cells += population >= step;
  return cells;
}

// The share of water in the circle that the town covers.
double wetness(const Projection& projection, const Shores& shores, Km at, double size) {
  int wet = 0, all = 0;
  for (double y = -size / 2; y <= size / 2; y += 1)
    for (double x = -size / 2; x <= size / 2; x += 1) {
      // Samples lie a kilometre apart, and the extra half kilometre lets in those just beyond the
      // rim.
      if (std::hypot(x, y) > size / 2 + 0.5) continue;
      ++all;
      wet += shores.isWater(projection.toEarth({at.x + x, at.y + y}));
    }
  return static_cast<double>(wet) / all;
}

// The driest ground nearby: towns here are wider than on earth and would stand in their harbours.
void moveAshore(Town& town, const Projection& projection, const Shores& shores) {
  const Km home = town.at;
  double least = 1e9;
  for (int ring = 0; ring <= 14; ring += 2)
    for (int turn = 0; turn < (ring ? 16 : 1); ++turn) {
      const double angle = turn * std::numbers::pi / 8;
      const Km at{home.x + ring * std::cos(angle), home.y + ring * std::sin(angle)};
      // A wholly wet place costs 30 and each kilometre of moving 0.5. A town with a fifth of its
      // circle in water costs 6 where it is, so it moves to dry ground 10 km off, at 5, but not 14
      // km off, at 7. On equal cost the nearer ring stays, because it was tried first.
      const double cost = wetness(projection, shores, at, town.size()) * 30 + ring * 0.5;
      if (cost < least) least = cost, town.at = at;
    }
}

// The greatest towns get a name on the overview, as far as the names leave one another room.
void markForOverview(std::vector<Town>& towns) {
  std::vector<Town*> bySize;
  for (Town& town : towns) bySize.push_back(&town);
  // Larger towns choose first, and equal ones keep the order they came in, which is by id. The
  // flags must all be false at the start, or a town would find itself in its own way.
  std::stable_sort(bySize.begin(), bySize.end(),
                   [](const Town* a, const Town* b) { return a->cells > b->cells; });
  for (Town* town : bySize)
    town->isOnOverview =
        town->id == "zapolyarnyi" || std::none_of(towns.begin(), towns.end(), [&](const Town& other) {
          // Names clash only when they are close both across and down; the box is wider than high,
          // as a line of text is.
          return other.isOnOverview && std::fabs(other.at.x - town->at.x) < 1.2 * kTile &&
                 std::fabs(other.at.y - town->at.y) < 0.56 * kTile;
        });
}

// Replaces until no listed letter is left, which ends because no replacement contains a listed
// letter. Lengths are in bytes, since these letters take several in UTF-8. Medvezh’yegorsk becomes
// Medvezhyegorsk.
std::string plain(const std::string& name) {
  static const std::map<std::string, std::string> kLetters = {
      {"ë", "e"}, {"’", ""},  {"ö", "o"}, {"ä", "a"}, {"å", "a"}, {"ø", "o"}, {"ó", "o"}, {"ł", "l"},
      {"ü", "u"}, {"Ö", "O"}, {"ń", "n"}, {"š", "s"}, {"ž", "z"}, {"č", "c"}, {"ū", "u"}, {"ā", "a"},
      {"ē", "e"}, {"ī", "i"}, {"ņ", "n"}, {"ļ", "l"}, {"ķ", "k"}, {"ģ", "g"}, {"ė", "e"}, {"ę", "e"},
      {"ą", "a"}, {"ś", "s"}, {"ź", "z"}, {"ż", "z"}, {"ć", "c"}, {"õ", "o"}, {"Š", "S"}, {"Ž", "Z"},
      {"ş", "s"}, {"ç", "c"}, {"ğ", "g"}, {"ı", "i"}, {"ə", "a"}, {"Ş", "S"}, {"Ə", "A"}, {"Ł", "L"},
      {"‘", ""},  {"'", ""},  {"ý", "y"}, {"ň", "n"}, {"á", "a"}, {"ŭ", "u"}, {"ō", "o"}, {"Ō", "O"},
      {"ă", "a"}, {"ţ", "t"}, {"ț", "t"}};
  std::string result = name;
  for (const auto& [from, to] : kLetters)
    for (size_t at; (at = result.find(from)) != std::string::npos;) result.replace(at, from.size(), to);
  return result;
}

// Spaces and hyphens drop out, so different names can end in the same id; takeOthers() guards
// against that. The underscore in the prefix keeps these ids apart from those in kKnown.
std::string idOf(const std::string& name) {
  std::string id = "city_";
  for (const char letter : name)
    if (std::isalnum(static_cast<unsigned char>(letter))) id += static_cast<char>(std::tolower(letter));
  return id;
}

// Settles the country town by town, each where there is room for it.
class Settlement {
 public:
  Settlement(std::vector<Town> towns, const Shores& shores) : all_(std::move(towns)), shores_(shores) {
    for (Town& town : all_) town.at = projection_.toMap(town.place);
    // Drops towns within 12 km of the map's edge or beyond it, and those of countries in neither
    // list. A town of kKnown must pass this as well, or takeKnown() will not find it.
    std::erase_if(all_, [](const Town& town) {
      const bool isInside =
          town.at.x > 12 && town.at.y > 12 && town.at.x < kWidth - 12 && town.at.y < kHeight - 12;
      const bool isNear =
          std::find(std::begin(kAbroad), std::end(kAbroad), town.country) != std::end(kAbroad);
      return !isInside || (!isHome(town) && !isNear);
    });
    // Gives the more populous town first claim on room, and makes the search in takeKnown() find
    // the largest of several namesakes.
    std::stable_sort(all_.begin(), all_.end(),
                     [](const Town& a, const Town& b) { return a.population > b.population; });
  }

  // Works once, as the result is moved out. The overview is marked last, when every place and size
  // is final.
  std::vector<Town> settle() {
    takeKnown();
    takeOthers();
    std::sort(chosen_.begin(), chosen_.end(), [](const Town& a, const Town& b) { return a.id < b.id; });
    markForOverview(chosen_);
    return std::move(chosen_);
  }

 private:
  // Whether there is that much open country, in kilometres, between the town and all others.
  bool hasRoom(const Town& town, double between, double apart = 0) const {
    // Distance between centres must cover both radii plus the gap, and at least apart. With
    // nothing chosen yet there is always room.
    return std::all_of(chosen_.begin(), chosen_.end(), [&](const Town& other) {
      return std::hypot(other.at.x - town.at.x, other.at.y - town.at.y) >=
             std::max(apart, (other.size() + town.size()) / 2 + between);
    });
  }
  // Works on a copy, so the shift ashore does not reach all_. Room is tested after the shift,
  // because moving may bring the town too close to another; more than 30 percent water also rules
  // it out.
  bool take(Town town) {
    moveAshore(town, projection_, shores_);
    if (!hasRoom(town, 6) || wetness(projection_, shores_, town.at, town.size()) > 0.3) return false;
    chosen_.push_back(std::move(town));
    return true;
  }
  void takeKnown() {
    for (const Known& known : kKnown) {
      const auto found = std::find_if(all_.begin(), all_.end(), [&](const Town& town) {
        return town.name == known.name && isHome(town);
      });
      // A missing name stops the run, while a lack of room below is only reported.
      if (found == all_.end()) throw std::runtime_error(std::string("no town ") + known.name);
      found->id = known.id, found->cells = known.cells;
      // The first town lies a walk away from the first morning.
      if (found->id == "zapolyarnyi") found->at = {found->at.x + 9.6, found->at.y + 3.3};
      if (!take(*found)) std::fprintf(stderr, "no room for %s\n", known.name);
    }
    // Added by hand with its own coordinates and five cells, after the table, so it yields to all
    // towns there.
    take({"Pushnoy", "RU", "pushnoy", 0, 900, 5, false, {33.2, 68.4}, projection_.toMap({33.2, 68.4})});
  }
  void takeOthers() {
    std::set<std::string> ids;
    for (Town& town : all_) {
      // The wide spacing is tested at the projected place; after the shift ashore take() asks only
      // for 6 km between outskirts.
      if (!town.id.empty() || !hasRoom(town, 8, spacing(town))) continue;
      town.cells = cellsFor(town.population);
      town.id = idOf(plain(town.name));
      // An id is used up even when take() then refuses the town, so a smaller namesake does not
      // step in.
      if (ids.insert(town.id).second) take(town);
    }
  }

  Projection projection_;
  std::vector<Town> all_, chosen_;
  const Shores& shores_;
};

}  // namespace

// Positions are written in tiles, not kilometres, with five significant digits.
void writeTownList(const std::string& townsFile, const std::string& content, const Shores& shores) {
  const std::vector<Town> towns = Settlement(TownReader(townsFile).read(), shores).settle();
  std::ofstream list(content + "/world/city_list.lua"), names(content + "/texts/en/city/towns.lua");
  list << "return {";
  names << "return {\n";
  // The separator goes before each entry, so the first gets only a line break and the last no
  // comma after it.
  const char* comma = "\n";
  for (const Town& town : towns) {
    char line[256];
    std::snprintf(line, sizeof line, "%s{id=\"%s\",x=%.5g,y=%.5g,mini_count=%d%s}", comma, town.id.c_str(),
                  town.at.x / kTile, town.at.y / kTile, town.cells,
                  town.isOnOverview ? ",isGlobalMap=true" : "");
    list << line;
    // A Lua key with a hyphen is not a plain name and needs brackets and quotes, as in
    // ["orehovo-zuevo"].
    const bool isWord = town.id.find('-') == std::string::npos;
    names << (isWord ? town.id : "[\"" + town.id + "\"]") << "= \"" << plain(town.name) << "\",\n";
    comma = ",\n";
  }
  list << "\n}\n";
  names << "}\n";
  std::printf("%zu towns\n", towns.size());
}

}  // namespace world
