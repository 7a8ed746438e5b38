/*
 * Plans a town as a table of building ids by column and row. The buildings it must have are drawn
 * first from weighted groups; then `Planner` lays streets, sets those buildings against them and
 * fills the cells that remain. `uses_` says what a cell is taken for and steers each search, while
 * `plan_` collects the ids that are handed back. Streets have to come before buildings, which look
 * for them, and the filling comes last because it takes whatever is still free. A change in the
 * number or order of draws changes the town that a seed gives.
 */
#include "rules/explore/towns/generator.h"

#include <algorithm>
#include <map>

#include "base/helpers.h"
#include "engine/log.h"
#include "rules/explore/towns/miniloc.h"

namespace vastel::cityGenerator {

namespace {

const Value& setting(Key key) { return main::miniloc->config[key]; }
int sizeOf(const Order& order) { return order.size.value_or(order.city["mini_count"].whole()); }

// The last class has no upper limit, and a size that fits none of the later ones gets the first.
// With ranges 1-10, 11-20 and 21-30, a size of 35 gives the third class and 5 the first.
const Value& getCityConfig(int size) {
  const Value& classes = setting("cityList");
  for (int at = classes.length(); at > 1; --at) {
    const Value& range = classes[at]["size"];
    if (size >= range[1].whole() && (size <= range[2].whole() || at == classes.length())) return classes[at];
  }
  return classes[1];
}

constexpr int kFrontX = 3, kFrontY = 4;  // the side on which a building has its front

// A building as it would stand with its top corner in a cell, as it is or mirrored.
struct Footprint {
  int x, y, sizeX, sizeY, facade;
  bool isFlip;

  Footprint(const Value& record, CityCell at, bool isFlip)
      : x(at.x),
        y(at.y),
        sizeX(record[isFlip ? Key("sizeY") : Key("sizeX")].whole()),
        sizeY(record[isFlip ? Key("sizeX") : Key("sizeY")].whole()),
        facade(record["facade"].whole()),
        isFlip(isFlip) {
    if (isFlip && (facade == kFrontX || facade == kFrontY)) facade = kFrontX + kFrontY - facade;
  }
  // Its cells, column by column; with a margin also those around it.
  template <class Test>
  bool all(Test test, int margin = 0) const {
    // Stops at the first cell that fails, so a test that also counts has a full count only when
    // the answer is true.
    for (int column = x - margin; column < x + sizeX + margin; ++column)
      for (int row = y - margin; row < y + sizeY + margin; ++row)
        if (!test(CityCell{column, row})) return false;
    return true;
  }
  // The cells along its front.
  std::vector<CityCell> strip() const {
    // The front is taken to be the longer side: a 2 by 1 building at (5, 5) with facade 4 has the
    // strip (5, 6) and (6, 6).
    const auto [depth, length] = std::minmax(sizeX, sizeY);
    std::vector<CityCell> cells;
    for (int i = 0; i < length; ++i)
      cells.push_back(facade == kFrontY ? CityCell{x + i, y + depth} : CityCell{x + depth, y + i});
    return cells;
  }
  CityCell beyond(CityCell cell) const {
    return facade == kFrontY ? CityCell{cell.x, cell.y + 1} : CityCell{cell.x + 1, cell.y};
  }
};
using Candidates = std::vector<Footprint>;

// One town while it is planned.
class Planner {
 public:
  Planner(int size, Random& random)
      : size_(size),
        random_(random),
        plan_(Miniloc::getCityCellTable(size)),
        uses_(static_cast<size_t>(size) * size, Use::outside) {
    for (int x = 1; x <= size; ++x)
      for (int y = 1; y <= size; ++y)
        if (plan_[x].has(y)) cells_.push_back({x, y}), set({x, y}, Use::free);
  }

  // Main streets run along every fourth line and side streets between them, both in pieces of four cells.
  void addRoadCity() {
    Decisions mains{setting("roadUnblockChance").number()}, sides{setting("roadQuarterChance").number()};
    const auto piece = [](int at) { return (at + 3) / 4; };
    for (const auto [x, y] : Miniloc::getSpiralList(size_)) {
      const bool isCrossing = x % 4 == 0 && y % 4 == 0;
      bool isRoad = isCrossing;
      // `|=` evaluates its right side even when the cell is street already, so no roll is skipped
      // because of another.
      if (!isCrossing && x % 4 == 0) isRoad |= isOpen(mains, x, piece(y));
      if (!isCrossing && y % 4 == 0) isRoad |= isOpen(mains, piece(x), y);
      if (x % 4 == 2) isRoad |= isOpen(sides, x, piece(y));
      if (y % 4 == 2) isRoad |= isOpen(sides, piece(x), y);
      if (isRoad) set({x, y}, Use::road);
    }
    removeSingleRoad();
  }

  // Each building gets the best kind of spot that is left: one of its own on a street, any on a street, one
  // for which a street gives way, one to which a street is laid.
  void addMinilocCity(const std::vector<Value>& records) {
    bool hasCutRoads = false;
    std::vector<Value> unplaced;
    for (const Value& record : records) {
      Candidates spots = getPosList(record, true);
      if (spots.empty()) spots = getPosList(record, false);
      // This search and the next change the streets for the one spot they return, so the building
      // has to be set there at once.
      if (spots.empty()) spots = addSlotRemoveRoad(record), hasCutRoads = true;
      if (spots.empty() && record["facade"]) spots = addSlotFacadeAddRoad(record);
      if (spots.empty())
        unplaced.push_back(record);
      else
        addMinilocPos(record, random_.pick(spots));
    }
    if (hasCutRoads) removeSingleRoad();
    if (!unplaced.empty()) engine::log("WARNING: cant place location");
    int number = 0;
    for (const Value& record : unplaced)
      engine::log("> --\t" + std::to_string(++number) + "\t" + record["id"].str() + "\t" +
                  record["template"].str());
  }

  // Fills what is left, and answers the plan.
  Value updateCity() {
    // The use is read anew for each cell, since a house set earlier in the walk may have taken it
    // as its second cell.
    for (const CityCell cell : cells_) {
      if (at(cell) == Use::road) updateRoadCell(cell);
      if (at(cell) == Use::free) updateEmptyCell(cell);
    }
    return plan_;
  }

 private:
  enum class Use : uint8_t { outside, free, road, built };
  struct Decisions {
    double chance;
    std::map<std::pair<int, int>, bool> made = {};
  };

  // Cells off the grid count as outside, so neighbour tests may step over the edge; `set` has no
  // such check. With a size of 10, cell (2, 3) has index 12.
  Use at(CityCell cell) const {
    const bool isOnGrid = cell.x >= 1 && cell.y >= 1 && cell.x <= size_ && cell.y <= size_;
    return isOnGrid ? uses_[(cell.x - 1) * size_ + cell.y - 1] : Use::outside;
  }
  void set(CityCell cell, Use use) { uses_[(cell.x - 1) * size_ + cell.y - 1] = use; }
  bool isRoad(CityCell cell) const { return at(cell) == Use::road; }
  bool isOpen(Decisions& decisions, int a, int b) {
    // `try_emplace` inserts only a new key, so a piece is rolled once and later calls take no
    // draw.
    const auto [found, isNew] = decisions.made.try_emplace({a, b});
    if (isNew) found->second = random_.roll(decisions.chance, 100);
    return found->second;
  }

  void removeSingleRoad() {
    // A cell that goes had no street beside it, so clearing it can't strand another and one pass
    // is enough.
    for (const auto [x, y] : cells_)
      if (isRoad({x, y}) && !isRoad({x - 1, y}) && !isRoad({x + 1, y}) && !isRoad({x, y - 1}) &&
          !isRoad({x, y + 1}))
        set({x, y}, Use::free);
  }

  bool checkPosMiniloc(const Footprint& spot) const {
    return spot.all([&](CityCell cell) { return at(cell) == Use::free; });
  }
  bool checkPosMinilocNeighbors(const Footprint& spot) const {
    return spot.all([&](CityCell cell) { return at(cell) != Use::built; }, 1);
  }
  // A street runs before the nearest corner of the front, and before the cell beside it.
  bool checkPosMinilocFacade(const Footprint& spot) const {
    if (spot.facade <= 0) return true;
    // Facade 4, 2 by 2 at (5, 5): the far corner is (6, 6), so (6, 7) and (5, 7) must be street.
    // On a longer front the other cells aren't looked at.
    const CityCell front = spot.beyond({spot.x + spot.sizeX - 1, spot.y + spot.sizeY - 1});
    CityCell beside = front;
    if (spot.facade == kFrontY && spot.sizeX > 1) --beside.x;
    if (spot.facade == kFrontX && spot.sizeY > 1) --beside.y;
    return isRoad(front) && isRoad(beside);
  }
  bool checkFreeFacade(const Footprint& spot) const {
    return std::ranges::all_of(
        spot.strip(), [&](CityCell cell) { return at(cell) == Use::free && !isRoad(spot.beyond(cell)); });
  }

  Candidates getPosList(const Value& record, bool isAlone) const {
    Candidates spots;
    for (const CityCell cell : cells_) {
      if (at(cell) != Use::free) continue;
      // The mirrored form is tried only when the plain one doesn't fit, so a cell gives one spot
      // at most and has no double weight in the random pick.
      for (const bool isFlip : {false, true}) {
        const Footprint spot(record, cell, isFlip);
        if (!checkPosMiniloc(spot) || (isAlone && !checkPosMinilocNeighbors(spot)) ||
            !checkPosMinilocFacade(spot))
          continue;
        spots.push_back(spot);
        break;
      }
    }
    return spots;
  }

  // The spot that costs the least street, cleared.
  Candidates addSlotRemoveRoad(const Value& record) {
    Candidates best;
    std::pair<int, bool> lowest;  // cells of street, and whether it has neighbours
    for (const CityCell corner : cells_) {
      Footprint spot(record, corner, false);
      if (!checkPosMinilocFacade(spot)) spot = Footprint(record, corner, true);
      int roads = 0;
      const auto isUsable = [&](CityCell cell) {
        roads += isRoad(cell);
        return (at(cell) == Use::free || isRoad(cell)) && at({cell.x - 1, cell.y}) != Use::built &&
               at({cell.x, cell.y - 1}) != Use::built;
      };
      if (!checkPosMinilocFacade(spot) || !spot.all(isUsable)) continue;
      // Pairs compare by street cells first, then by neighbours: (2, false) beats (2, true), which
      // beats (3, false). On a tie the earlier cell stays.
      const std::pair cost(roads, !checkPosMinilocNeighbors(spot));
      if (best.empty() || cost < lowest) best = {spot}, lowest = cost;
    }
    if (!best.empty()) best[0].all([&](CityCell cell) { return set(cell, Use::free), true; });
    return best;
  }

  // A spot with a new piece of street before it.
  Candidates addSlotFacadeAddRoad(const Value& record) {
    Candidates best;
    for (const CityCell corner : cells_) {
      Footprint spot(record, corner, false);
      if (!checkPosMiniloc(spot) && spot.sizeX != spot.sizeY) spot = Footprint(record, corner, true);
      if (!checkPosMiniloc(spot) || !checkFreeFacade(spot)) continue;
      const bool isAlone = checkPosMinilocNeighbors(spot);
      // The first spot that fits is kept until one with no building around it turns up, which ends
      // the search.
      if (best.empty() || isAlone) best = {spot};
      if (isAlone) break;
    }
    if (!best.empty())
      for (const CityCell cell : best[0].strip()) set(cell, Use::road);
    return best;
  }

  void addMinilocPos(const Value& record, const Footprint& spot) {
    // What has no twin is the same from both sides.
    const Value name = spot.isFlip && record["toFlipId"] ? record["toFlipId"] : record["id"];
    const bool hasParts = spot.sizeX * spot.sizeY > 1;
    int part = 0;
    // Parts are numbered column by column, as in the catalogue: a 2 by 2 building at (5, 5) has
    // part 2 at (5, 6) and part 3 at (6, 5).
    spot.all([&](CityCell cell) {
      plan_.sub(cell.x).set(cell.y, hasParts ? Value(name.str() + "-" + std::to_string(++part)) : name);
      return set(cell, Use::built), true;
    });
  }

  void updateRoadCell(CityCell cell) {
    // Empty limits mean zone level 0 and no bound on size. If no piece passes, the cell gets 1.
    const Value piece = getObjForGroup(setting("roadList"), {}, random_);
    plan_.sub(cell.x).set(cell.y, piece ? piece["id"] : Value(1));
  }

  void updateEmptyCell(CityCell cell) {
    const Value& list =
        random_.roll(setting("houseChance").number()) ? setting("houseList") : setting("ruinList");
    // Size type 2 takes two cells in a line, so one free neighbour on the +x or +y side is enough
    // for one of the two orientations tried below.
    const bool isRoomy = at({cell.x + 1, cell.y}) == Use::free || at({cell.x, cell.y + 1}) == Use::free;
    const Value record = getObjForGroup(list, {.sizeMax = isRoomy ? 2 : 1}, random_);
    if (!record) return;
    const bool isFlip = random_.roll(0.5, 100);
    for (const Footprint& spot : {Footprint(record, cell, isFlip), Footprint(record, cell, !isFlip)})
      if (checkPosMiniloc(spot)) return addMinilocPos(record, spot);
  }

  int size_;
  Random& random_;
  Value plan_;
  std::vector<Use> uses_;
  std::vector<CityCell> cells_;  // those within the outline, column by column
};

}  // namespace

bool checkGroupInfoList(const Value& record, const Limits& limits) {
  // A missing `sizeMax` is replaced by the size itself and passes, and a size missing from
  // `limitTable` counts as 1 left, so neither limits anything.
  const int sizeType = record["sizeType"].whole();
  return record["zoneLevel"].whole() <= limits.zoneLevel && sizeType <= limits.sizeMax.value_or(sizeType) &&
         limits.limitTable[sizeType].number(1) > 0;
}

std::vector<Value> getGroupInfoList(const Value& list, const Limits& limits) {
  std::vector<Value> entries;
  for (const auto& [at, entry] : list)
    if (const Value& record = main::miniloc->get(entry[1]); record && checkGroupInfoList(record, limits))
      entries.push_back(Value::record({{"id", entry[1]}, {"obj", record}, {"mass", entry[2]}}));
  return entries;
}

Value getObjForGroup(const Value& list, Limits limits, Random& random) {
  const std::vector<Value> entries = getGroupInfoList(list, limits);
  Value weights = Value::table();
  for (const Value& entry : entries) weights.push(entry["mass"]);
  // The choice is 1-based and 0 means none; an empty list takes no draw.
  const int chosen =
      entries.empty() ? 0 : math2::getSelectMassList(weights, static_cast<int64_t>(sum2(weights)), random);
  if (!chosen) return {};
  const Value& record = entries[chosen - 1]["obj"];
  // `limits` is a copy but its table is shared, so the count goes down for the caller too. Sizes
  // without an entry stay unlimited.
  if (limits.limitTable[record["sizeType"]]) limits.limitTable.edit({Key(record["sizeType"])}, 1, "-");
  return record;
}

std::vector<Value> getMinilocList(const Order& order, Random& random) {
  const Value& own = setting("cityTable")[order.city["id"]];
  const Value& kind = own ? own : getCityConfig(sizeOf(order));
  // The type table is copied because picks count it down, and the configuration must keep its
  // numbers for the next town.
  const Limits limits{.zoneLevel = order.zoneLevel.value_or(order.city["zoneLevel"].whole()),
                      .limitTable = copy2(kind["typeTable"])};
  std::vector<Value> records;
  // A group gives the name of its list and how many to draw. A draw that finds nothing adds
  // nothing, so a town may get fewer.
  for (const Value& group : kind["groupList"].items())
    for (int i = 0; i < group[2].whole(); ++i)
      if (Value record = getObjForGroup(setting("groupTable")[group[1]], limits, random))
        records.push_back(record);
  std::ranges::stable_sort(records, [](const Value& a, const Value& b) {
    return a["sizeType"] == b["sizeType"] ? isBefore(a["id"], b["id"])
                                          : isBefore(b["sizeType"], a["sizeType"]);
  });
  return records;
}

Value newCityMap(const Order& order, Random& random) {
  const std::vector<Value> records = getMinilocList(order, random);
  Planner planner(sizeOf(order), random);
  planner.addRoadCity();
  planner.addMinilocCity(records);
  return planner.updateCity();
}

}  // namespace vastel::cityGenerator
