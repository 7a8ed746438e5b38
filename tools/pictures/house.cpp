/*
 * Builds one house as a model around its own middle, with the front towards negative y. The
 * constructor divides the size into rooms, then build() raises outer walls and floors room by
 * room, lays the roof, fits out the front and strews debris if there is ruin. floorsLeft() decides
 * how much still stands at a place, and rooms and roof both ask it, so they agree about the gap.
 * These steps share one set of dice, so adding, dropping or moving a draw changes what is drawn
 * after it.
 */
#include <stdexcept>

#include "part.h"

// A house that nobody has mended for years: walls panel by panel, a roof sheet by sheet, and some of both
// gone.
namespace pictures {
namespace {

class House {
 public:
  explicit House(const Part& part)
      : part_(part),
        size_(part.size),
        dice_(part.dice()),
        walls_(&material(part.value["paint"].text("concrete"))),
        top_(&material(part.value["top"].text("tar"))),
        bays_(countOf(size_.x)),
        rooms_(countOf(size_.y)),
        floors_(int(part.number("floors", float(countOf(size_.z))))),
        bay_{size_.x / float(bays_), size_.y / float(rooms_), size_.z / float(floors_)},
        ruin_(part.number("ruin")),
        holes_(part.number("holes", 0.2f)) {}

  Model build() {
    for (int x = 0; x < bays_; ++x)
      for (int y = 0; y < rooms_; ++y) addRooms(x, y);
    // This has to run before the roof and the front are added, because it resets the faces that
    // exist so far; doors, gates and debris keep their own part.
    if (!part_.value["panels"])  // masonry has no seams
      for (Model::Face& face : model_.faces) face.part = 0;
    addRoof(part_.value["roof"].text("flat"));
    addFront();
    if (ruin_ > 0) addDebris();
    return model_;
  }

 private:
  // Rounds to whole rooms but never to none: 10 metres give 3.7, so 4 rooms of 2.5 metres, and 1
  // metre still gives 1.
  static int countOf(float metres) { return std::max(1, int(std::lround(metres / 2.7f))); }
  void box(std::string_view made, Vec centre, Vec size) {
    model_.made = &material(made);
    model_.box(centre, size);
  }
  Vec middleOf(int x, int y) const {
    return {(float(x) + 0.5f) * bay_.x - size_.x / 2, (float(y) + 0.5f) * bay_.y - size_.y / 2, 0};
  }
  // The house has come down from its nearest corner.
  int floorsLeft(const Vec& at) const {
    if (ruin_ <= 0) return floors_;
    // Both terms are 0 at the corner with the largest x and smallest y, and grow to 1 and 0.6 at
    // the far sides. With ruin 0.5 and 4 floors, terms of 0.3 and 0 give 0.6 away; without the
    // grain, 0.36 * 4 + 0.4 = 1.84 leaves 1 floor. Height plays no part, so a caller may pass any
    // z.
    const float away = std::hypot(0.5f - at.x / size_.x, 0.6f * (at.y / size_.y + 0.5f)) / ruin_;
    const float left = away * away + 0.25f * grain(int(at.x * 3), int(at.y * 3), part_.seed);
    return std::clamp(int(left * float(floors_) + 0.4f), 0, floors_);
  }

  void addWall(Vec centre, float wide, float turn, bool isStump) {
    const float high = isStump ? bay_.z * dice_.between(0.15f, 0.6f) : bay_.z;
    const bool isBlind = isStump || part_.value["blind"];
    const bool isAccent = part_.value["accent"] && dice_.chance(0.3f);
    model_.made = isAccent ? &material(part_.value["accent"].text()) : walls_;
    model_.windows = {isBlind ? 0 : 1, 1, ruin_ > 0.7f ? 1 : 0.45f, dice_.whole(0, 999)};
    model_.box(centre + Vec{0, 0, high / 2}, {wide, 0.3f, high}, turn);
    // model_ keeps these settings from box to box, so they are cleared before floors and balconies
    // follow.
    model_.windows = {};
  }

  void addRooms(int x, int y) {
    const Vec middle = middleOf(x, y);
    const int left = floorsLeft(middle);
    // Floors below left are whole and the one at left is a stump. With 4 floors and left 2, floors
    // 0 and 1 are whole and floor 2 is a stump; with left 4 there is no stump.
    for (int floor = 0; floor <= std::min(left, floors_ - 1); ++floor) {
      const Vec at = middle + Vec{0, 0, float(floor) * bay_.z};
      const bool isStump = floor == left;
      if (y == 0) addWall(at - Vec{0, bay_.y / 2, 0}, bay_.x, 0, isStump);
      if (y == rooms_ - 1) addWall(at + Vec{0, bay_.y / 2, 0}, bay_.x, 0, isStump);
      if (x == 0) addWall(at - Vec{bay_.x / 2, 0, 0}, bay_.y, 90, isStump);
      if (x == bays_ - 1) addWall(at + Vec{bay_.x / 2, 0, 0}, bay_.y, 90, isStump);
      box(isStump && floor > 0 ? "grey" : "soot", at + Vec{0, 0, 0.05f}, {bay_.x, bay_.y, 0.2f});
      if (part_.value["balconies"] && y == 0 && x % 2 == 1 && floor > 0 && !isStump)
        box(dice_.chance(0.7f) ? part_.value["balconies"].text() : "rust",
            at + Vec{0, -bay_.y / 2 - 0.5f, 0.45f}, {bay_.x * 0.85f, 0.9f, 0.9f});
    }
  }

  bool isRoofed(const Vec& at) const { return floorsLeft(at) == floors_; }
  // Uses noise and no dice, so asking twice about a place gives the same answer. With holes_ at
  // 0.2 the noise has to lie below about -0.43 for a hole.
  bool isHole(const Vec& at) const {
    return Noise{part_.seed + 3}.at((at.x + part_.at.x) * 0.33f, at.y * 0.3f + 0.4f) * 0.7f + 0.5f < holes_;
  }

  void addFlatRoof() {
    // The slabs get a model of their own, so that resetting their part leaves the walls alone; the
    // brick boxes go straight into model_.
    Model roof;
    roof.made = top_;
    for (int x = 0; x < bays_; ++x)
      for (int y = 0; y < rooms_; ++y) {
        const Vec at = middleOf(x, y) + Vec{0, 0, size_.z - 0.2f};
        if (!isRoofed(at)) continue;
        if (isHole(at))  // the slab has dropped at one end
          roof.box(at - Vec{0, 0, 0.8f}, {bay_.x * 0.8f, bay_.y * 0.8f, 0.2f}, 0, dice_.between(20, 35));
        else
          roof.box(at, {bay_.x, bay_.y, 0.2f});
        if (dice_.chance(0.12f) && !isHole(at)) box("brick", at + Vec{0, 0, 0.5f}, {1.1f, 0.7f, 1});
      }
    for (Model::Face& face : roof.faces) face.part = 0;
    model_.add(roof);
  }

  // Sheets over rafters, along an outline that gives the height at each share of the depth.
  template <class Outline>
  void addSheets(int rows, Outline outline) {
    // The count is cut to a whole number and the sheets are widened to fill the overhang too: 13
    // metres give 10 columns of 1.38.
    const int columns = int(size_.x / 1.2f);
    const float deep = size_.y + 0.9f, wide = (size_.x + 0.8f) / float(columns);
    const auto point = [&](float x, int row) {
      const float share = float(row) / float(rows);
      return Vec{x, (share - 0.5f) * deep, size_.z + outline(share)};
    };
    for (int column = 0; column < columns; ++column)
      for (int row = 0; row < rows; ++row) {
        const float x = (float(column) + 0.5f - float(columns) / 2) * wide;
        const Vec from = point(x, row), to = point(x, row + 1), way = to - from, middle = (from + to) * 0.5f;
        if (!isRoofed(middle)) continue;
        const bool isGone = isHole(middle);
        model_.made = isGone ? &material("darkwood") : dice_.chance(0.1f) ? &material("rust") : top_;
        model_.box(middle, {std::sqrt(dot(way, way)), isGone ? 0.22f : wide, 0.1f}, 90,
                   std::atan2(way.z, way.y) / kDegree);
      }
    Model gable;
    gable.made = walls_;
    constexpr int kStrips = 40;
    for (int strip = 0; strip < kStrips; ++strip) {
      // Strips end 0.1 below the outline to stay under the sheets. With a gable rise of 3 the
      // first strip would get 0.075 - 0.1, which max turns into 0.
      const float share = (float(strip) + 0.5f) / kStrips, high = std::max(0.f, outline(share) - 0.1f);
      for (const float x : {-size_.x / 2, size_.x / 2})
        if (const Vec at{x, (share - 0.5f) * size_.y, size_.z + high / 2}; isRoofed(at))
          gable.box(at, {0.3f, size_.y / kStrips, high});
    }
    for (Model::Face& face : gable.faces) face.part = 0;
    model_.add(gable);
  }

  // The row counts make ridges fall on sheet edges: the gable's ridge at share 0.5 is edge 3 of 6,
  // and the saw turns at every second edge of 12. Otherwise a sheet would span the ridge and
  // flatten it.
  void addRoof(std::string_view kind) {
    const float rise = part_.number("rise", size_.y * 0.3f);
    if (kind == "flat")
      addFlatRoof();
    else if (kind == "gable")
      addSheets(6, [&](float share) { return rise * (1 - std::fabs(2 * share - 1)); });
    else if (kind == "vault")
      addSheets(8, [&](float share) { return rise * std::sin(share * 180 * kDegree); });
    else if (kind == "saw")
      addSheets(12, [&](float share) { return rise * (1 - std::fabs(2 * std::fmod(share * 3, 1.f) - 1)); });
    else if (kind != "none")
      throw std::runtime_error("a house has no roof of the kind " + std::string(kind));
  }

  // The places of so many like things along a stretch of the front.
  std::vector<float> spread(Key key, float wide) const {
    // Each thing stands in the middle of an equal share: 4 on 8 metres stand at -3, -1, 1 and 3. A
    // count of 0 gives no places, so callers that divide by the count inside their loops never
    // meet zero.
    std::vector<float> places;
    const float count = part_.number(key);
    for (float at = 0.5f; at < count; ++at) places.push_back((at / count - 0.5f) * wide);
    return places;
  }

  void addPortico(float front) {
    const float wide = part_.number("columns") * 1.8f;
    model_.made = &material("pale");
    for (const float x : spread("columns", wide))
      model_.rod({x, front - 1.8f, 0}, {x, front - 1.8f, size_.z}, 0.42f);
    model_.roof({0, front - 0.7f, size_.z}, {3.4f, wide + 0.6f, wide * 0.22f}, 3.4f, 90);
    box("concrete", {0, front - 1.5f, 0.25f}, {wide + 1, 3, 0.5f});
  }

  void addFront() {
    const float front = -size_.y / 2 - 0.2f;
    const std::string_view trim = part_.value["trim"].text("rust");
    for (const float x : spread("doors", size_.x)) {
      box("soot", {x, front, 1.1f}, {1.4f, 0.2f, 2.2f});
      box(trim, {x, front - 0.6f, 2.4f}, {2.4f, 1.4f, 0.2f});
    }
    for (const float x : spread("gates", size_.x)) {
      const float wide = std::min(4.4f, size_.x / part_.number("gates") - 0.9f),
                  high = std::min(3.8f, size_.z - 0.5f);
      box("soot", {x, front, high / 2}, {wide, 0.2f, high});
      const float shut = dice_.chance(0.6f) ? wide : wide / 2;
      box(trim, {x - (wide - shut) / 2, front - 0.15f, high / 2}, {shut, 0.15f, high});
    }
    float stripe = 0;
    for (const float x : spread("awning", size_.x)) {
      // The stripe is counted before the dice may leave it out, so a gap does not upset the
      // alternation.
      model_.made = &material(std::fmod(++stripe, 2.f) > 0 ? trim : "pale");
      if (!dice_.chance(0.15f))
        model_.box({x, front - 0.9f, 2.9f}, {2, size_.x / part_.number("awning"), 0.1f}, 90, 22);
    }
    if (part_.value["columns"]) addPortico(front);
  }

  void addDebris() {
    for (int piece = 0, count = int(ruin_ * size_.x * 7); piece < count; ++piece) {
      // Pieces lie towards the fallen side: with ruin 0.5 they cover shares 0.02 to 0.52 of the
      // width, measured from the middle.
      const Vec at{size_.x * (0.52f - dice_.unit() * std::min(1.f, ruin_)),
                   size_.y * dice_.between(-0.68f, 0.3f), dice_.between(0.1f, 0.7f)};
      const Vec size{dice_.between(0.6f, 2.2f), dice_.between(0.5f, 1.4f), 0.35f};
      const float turn = dice_.between(0, 180);
      model_.made = dice_.chance(0.7f) ? walls_ : &material("grey");
      model_.box(at, size, turn, dice_.between(-30, 30));
    }
  }

  // Members are initialised in this order, and bay_ needs size_ and the three counts before it.
  const Part& part_;
  Vec size_;
  Dice dice_;
  const Material *walls_, *top_;
  int bays_, rooms_, floors_;
  Vec bay_;  // the size of one room
  float ruin_, holes_;
  Model model_;
};

}  // namespace

void addHouse(Model& model, const Part& part) { part.put(model, House(part).build()); }

}  // namespace pictures
