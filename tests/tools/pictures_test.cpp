/*
 * Checks the picture tools by drawing pictures and measuring their pixels. Two tests read the
 * whole book of recipes from the content folder and look at names and sizes; others write a small
 * recipe as list text, draw it and compare light, edges or exact channel values. The fixture loads
 * the icons once for the suite, and its helper gives recipes the same file name and seed, so that
 * two of them differ by list text and size alone. The noise and word tests draw no picture and
 * look at the values themselves.
 */
#include <gtest/gtest.h>

#include <cmath>
#include <future>
#include <set>

#include "base/content.h"
#include "base/list_text.h"
#include "folders.h"
#include "pictures/book.h"
#include "pictures/drawings.h"
#include "pictures/grounds.h"
#include "pictures/icons.h"
#include "pictures/model.h"
#include "pictures/noise.h"
#include "pictures/words.h"

namespace pictures {
namespace {

class Pictures : public testing::Test {
 protected:
  static void SetUpTestSuite() {
    loadIcons(projectFolder() + "/tools/pictures/node_modules/@iconify-json/game-icons/icons.json");
  }
  static Value list(const char* text) { return vastel::readList(text).value; }
  static Recipe recipe(const char* text, int width, int height) {
    Recipe recipe;
    recipe.file = "test.png", recipe.width = width, recipe.height = height, recipe.seed = 7;
    recipe.own = list(text);
    return recipe;
  }
};

// Adds up the steps in red, green and blue and leaves alpha out. With channels between 0 and 1 the
// result runs from 0 to 3.
float difference(const Color& a, const Color& b) {
  return std::fabs(a.r - b.r) + std::fabs(a.g - b.g) + std::fabs(a.b - b.b);
}

TEST_F(Pictures, EveryPictureOfTheCataloguesHasAWayToBeDrawn) {
  const std::vector<Recipe> all = readBook(projectFolder() + "/content");
  // An empty book would pass the loop below without a single check.
  EXPECT_GT(all.size(), 2000u);
  for (const Recipe& recipe : all) {
    // Looks up the way of drawing without calling it, so the whole catalogue is gone through
    // without painting.
    EXPECT_NO_THROW(drawing(recipe.text("draw"))) << recipe.file;
    EXPECT_GT(recipe.width * recipe.height, 0) << recipe.file;
  }
}

// The game puts these names together itself, so no list holds them whole.
TEST_F(Pictures, EveryLockIsDrawnShutAndOpenLargeAndSmall) {
  std::set<std::string> drawn;
  // The prefix puts fetched recipes under the same folder names that the loop below asks for.
  for (const Recipe& recipe : readBook(projectFolder() + "/content"))
    drawn.insert((recipe.isFetched ? "fetched/" : "") + recipe.file);
  for (const Value& lock : vastel::content("world/location_lock_list").items())
    for (const char* folder : {"fetched/location_lock/", "image/location_lock_low/"})
      for (const char* state : {".jpg", "_open.jpg"})
        EXPECT_TRUE(drawn.contains(folder + lock["imageFile"].str() + state))
            << folder << lock["imageFile"].str();
}

// It remembers the last grid points, and the country is painted by several threads.
TEST(Noise, DependsOnThePlaceAloneWhoeverAskedBefore) {
  // Visits 20000 places in the order i * step. The steps used below share no factor with 20000, so
  // each place comes up exactly once and only the order differs.
  const auto sum = [](int step) {
    double result = 0;
    for (int i = 0; i < 20000; ++i) {
      const int at = i * step % 20000;
      // A place has one of three seeds, 1, 17 or 33, and lies in column at % 200 of row at / 200.
      result += double(
          Noise{uint32_t(at % 3 * 16 + 1)}.clouds(float(at % 200) * 0.31f, float(at / 200) * 0.17f, 5) *
          1e4f);
    }
    // Adding the same numbers in another order can change the last digits, which rounding takes
    // away.
    return std::round(result);
  };
  const double inTurn = sum(1);
  std::vector<std::future<double>> mixed;
  // The async policy makes the sums run on threads of their own; the default one could put them
  // off until get() and run them here in turn.
  for (const int step : {7, 11, 13, 17}) mixed.push_back(std::async(std::launch::async, sum, step));
  for (std::future<double>& other : mixed) EXPECT_EQ(other.get(), inTurn);
}

TEST_F(Pictures, GroundsRepeatWithoutASeam) {
  constexpr int kSize = 128;
  for (const char* name :
       {"paper", "leather", "dark_metal", "rust", "wood", "net", "cloth", "grass", "asphalt", "fire"}) {
    // Twice the ground side by side: the step over the seam is no larger than steps elsewhere.
    const Picture twice = ground(name, 2 * kSize, kSize, 3, kSize);
    float seam = 0, inside = 0;
    for (int y = 0; y < kSize; ++y) {
      // Columns 10 and 138 are one period of 128 apart and have to match.
      EXPECT_LT(difference(twice.raw(10, y), twice.raw(10 + kSize, y)), 0.01f) << name;
      // Sums the step from column 127 to 128 over the rows, beside the mean of four steps within
      // the ground.
      seam += difference(twice.raw(kSize - 1, y), twice.raw(kSize, y));
      for (const int x : {20, 50, 80, 110}) inside += difference(twice.raw(x, y), twice.raw(x + 1, y)) / 4;
    }
    // The extra 1 is spread over 128 rows, under 0.008 a row, and gives room to grounds so even
    // that the inner steps are near zero.
    EXPECT_LT(seam, inside * 2 + 1) << name;
  }
}

TEST_F(Pictures, NamesTellWhatAThingIsAndWhatBecameOfIt) {
  const Words words(list(
      R"(return {staff= {"wizard-staff", "wood iron"}, frost= {paint= "ice"}, wolf= {"wolf-head", "fur"}})"));
  // Words for a single list of files go before the general ones: wolf is in both, and wolf_corpse
  // has to get the direwolf.
  const Value files = list(R"(return {pm= {"walther-ppk", "gunmetal"}, wolf= {"direwolf", "greyfur"}})");
  const struct {
    const char *name, *icon, *made, *state;
  } kCases[] = {
      {"pm", "walther-ppk", "gunmetal", ""},
      {"pm_dual", "walther-ppk", "gunmetal", "dual"},
      {"broken_pm", "walther-ppk", "gunmetal", "broken"},
      {"wolf_corpse", "direwolf", "greyfur", "corpse"},
      {"pm_open", "walther-ppk", "gunmetal", "open"},
      {"pm_II", "walther-ppk", "gunmetal", ""},
      {"pm3", "walther-ppk", "gunmetal", ""},
      {"frost_staff", "wizard-staff", "ice iron", ""},
  };
  // The table covers states before and after the name, numbers that are dropped, as in pm_II and
  // pm3, and two words joined: frost lends its paint to staff, so "wood iron" becomes "ice iron".
  for (const auto& expected : kCases) {
    const Value found = words.find(expected.name, files);
    EXPECT_EQ(found[1].text(), expected.icon) << expected.name;
    EXPECT_EQ(found[2].text(), expected.made) << expected.name;
    EXPECT_EQ(found["state"].text(), expected.state) << expected.name;
  }
  EXPECT_TRUE(words.find("nobody_knows", files).isNothing());
}

// The light of a part of a scene, in shares of its width and height.
float lightOf(const Recipe& scene, float left, float right, float top, float low) {
  // Returns the mean of red, green and blue added together, so up to 3 for white. The part has to
  // hold at least one pixel, as the sum is divided by their count. On a picture of 160 by 120, the
  // shares 0.905 to 0.92 cover rows 108 and 109.
  const Picture picture = drawing("scene")(scene);
  float sum = 0;
  int count = 0;
  for (int y = int(top * float(picture.height)); y < int(low * float(picture.height)); ++y)
    for (int x = int(left * float(picture.width)); x < int(right * float(picture.width)); ++x, ++count) {
      const Color& at = picture.raw(x, y);
      sum += at.r + at.g + at.b;
    }
  return sum / float(count);
}

TEST_F(Pictures, WhatStandsOnTheGroundDarkensIt) {
  // Measures a thin strip just under y= 0.9, where the things below have their feet.
  const auto below = [](const std::string& thing) {
    const std::string text =
        "return {sky= \"dawn\", horizon= 0.5, layers= {{\"ground\", wet= 0}, " + thing + "}}";
    return lightOf(recipe(text.c_str(), 160, 120), 0.4f, 0.6f, 0.905f, 0.92f);
  };
  const float bare = below("");
  const char* const standing[] = {
      R"({"model", x= 0.5, y= 0.9, size= 0.3, parts= {{"box", size= {4, 2, 2}}}})",
      R"({"wooden-crate", x= 0.5, y= 0.9, size= 0.3, paint= "wood"})",
      R"({"wooden-crate", x= 0.5, y= 0.9, size= 0.3})",
      R"({"person", x= 0.5, y= 0.9, size= 0.6, shirt= "red", trousers= "grey", boots= "black"})"};
  // At least a tenth darker than the bare ground.
  for (const char* thing : standing) EXPECT_LT(below(thing), bare * 0.9f) << thing;
  // A crate that flies may change the strip by two hundredths at most.
  EXPECT_NEAR(below(R"({"wooden-crate", x= 0.5, y= 0.6, size= 0.3, paint= "wood", flies= true})"), bare,
              bare * 0.02f);
}

TEST_F(Pictures, SnowIsPaleUnderEverySky) {
  for (const char* sky : {"dusk", "dawn", "overcast", "storm", "night", "toxic", "fire"}) {
    // Snow and moss get the same sky and sun, so the kind of ground alone makes the difference.
    const auto ground = [&](const char* kind) {
      const std::string text = std::string("return {sky= \"") + sky +
                               "\", sun= {0.5, -0.2}, horizon= 0.4, layers= {{\"ground\", wet= 0, kind= \"" +
                               kind + "\"}}}";
      return lightOf(recipe(text.c_str(), 160, 120), 0.2f, 0.8f, 0.6f, 0.9f);
    };
    EXPECT_GT(ground("snow"), ground("moss") * 1.1f) << sky;
  }
}

TEST_F(Pictures, WhoSitsIsLowerThanWhoStands) {
  const auto top = [](const char* pose) {
    const std::string text = std::string(
                                 "return {sky= \"night\", bright= 1, layers= {{\"person\", x= 0.5, y= 1, "
                                 "size= 0.9, hair= \"white\", shirt= \"white\", trousers= \"grey\"") +
                             pose + "}}}";
    // The empty sky has the same size and brightness, so the first row that differs in the middle
    // column belongs to the person, who is at x= 0.5.
    const Picture picture = drawing("scene")(recipe(text.c_str(), 160, 160)),
                  empty = drawing("scene")(recipe("return {sky= \"night\", bright= 1}", 160, 160));
    int row = 0;
    while (difference(picture.raw(80, row), empty.raw(80, row)) < 0.2f) ++row;
    return row;
  };
  // Rows count downwards, so the larger row is the lower head.
  EXPECT_GT(top(", sits= true"), top("") + 20);
}

TEST_F(Pictures, MasksHoldTheNumbersThatScreensRead) {
  // The second toy lies at the right: its red value is 8 of 255, and nothing but toys and white is on the
  // mask.
  const Picture toys =
      drawing("toys")(recipe("return {isMask= true, points= {{-0.5, 0}, {0.5, 0}}}", 200, 200));
  // The red value is four times the place in the list. The points run from -1 to 1 over the
  // picture, so -0.5 is column 50 of 200 and 0 is row 100.
  EXPECT_NEAR(toys.at(50, 100).r * 255, 4, 0.01f);
  EXPECT_NEAR(toys.at(150, 100).r * 255, 8, 0.01f);
  // A softened edge between a toy and the white would give numbers that belong to neither, so the
  // check goes over the whole mask.
  for (const Color& pixel : toys.pixels) {
    const float value = pixel.r * 255;
    EXPECT_TRUE(std::fabs(value - 4) < 0.01f || std::fabs(value - 8) < 0.01f || value > 254.9f);
  }
  // A building on two by two cells: the far corner is the first, the near one the last.
  const Picture cells =
      drawing("site")(recipe(R"(return {isMask= true, cells= {2, 2}, parts= {{"box"}}})", 64, 64));
  // Red begins at 0.15 and rises by 0.1 a cell; the left corner is the second and the right one
  // the third.
  const struct {
    int x, y;
    float red;
  } corners[] = {{64, 40, 0.15f}, {30, 59, 0.25f}, {98, 59, 0.35f}, {64, 80, 0.45f}};
  for (const auto& [x, y, red] : corners) EXPECT_NEAR(cells.at(x, y).r, red, 0.01f);
}

TEST_F(Pictures, ADifferentRecipeHasADifferentFingerprint) {
  const Recipe one = recipe(R"(return {"wood-axe", "steel"})", 64, 64);
  Recipe other = recipe(R"(return {"wood-axe", "steel"})", 64, 64);
  // The two are built apart, so equal prints come from equal contents.
  EXPECT_EQ(fingerprint(one), fingerprint(other));
  other.isPressed = true;
  EXPECT_NE(fingerprint(one), fingerprint(other));
  EXPECT_NE(fingerprint(one), fingerprint(recipe(R"(return {"wood-axe", "iron"})", 64, 64)));
}

}  // namespace
}  // namespace pictures
