/*
 * Draws small display trees into an offscreen window and compares the pixels that are read back,
 * the numbers of draws and uploads, and the texture memory in use. SetUp opens the window, a test
 * fills the stage through put and box, and at draws the stage anew and answers one pixel. Several
 * tests call at or readFrame just to let a frame pass, because uploads, eviction and tidying go on
 * from frame to frame. Objects are placed by their centres.
 */
#include <gmock/gmock.h>

#include <array>
#include <fstream>
#include <random>

#include "engine/controls.h"
#include "engine/cover.h"
#include "engine/device.h"
#include "engine/input.h"
#include "engine/text_layout.h"
#include "engine/window.h"
#include "own_folders.h"

// Pictures, and what the renderer makes of a display tree: drawn without a screen and read back.
namespace engine {
namespace {

using Bytes = std::array<int, 3>;

// The content is as large as the window, so one unit is one pixel.
constexpr int kWidth = 200, kHeight = 100;

// One colour all over, four bytes to a pixel in the order red, green, blue, alpha.
Ref<Picture> plain(int width, int height, uint8_t red, uint8_t green, uint8_t blue, uint8_t alpha = 255) {
  std::vector<uint8_t> pixels(size_t{4} * width * height);
  for (size_t i = 0; i < pixels.size(); i += 4)
    pixels[i] = red, pixels[i + 1] = green, pixels[i + 2] = blue, pixels[i + 3] = alpha;
  return make<Picture>(width, height, std::move(pixels));
}

class RenderTest : public testing::Test {
 protected:
  // openWindow answers an error text, empty on success. A fatal failure here keeps the test body
  // from running without a window.
  void SetUp() override {
    ASSERT_EQ(openWindow({.width = kWidth,
                          .height = kHeight,
                          .isOffscreen = true,
                          .contentWidth = kWidth,
                          .contentHeight = kHeight}),
              "");
  }
  void TearDown() override {
    resetStage();
    closeWindow();
  }

  // The tree keeps the object alive, so the bare pointer is good until the object is removed.
  // Without a group the object goes on the stage.
  template <class T>
  T* put(Ref<T> object, double x, double y, Group* group = nullptr) {
    object->x = x;
    object->y = y;
    return (group ? *group : stage()).insert(object);
  }
  Rectangle* box(double x, double y, double width, double height, Colour colour, Group* group = nullptr) {
    auto* made = put(make<Rectangle>(width, height), x, y, group);
    made->fill.colour = colour;
    return made;
  }
  // Draws the stage and answers single pixels of it.
  Bytes at(int x, int y) {
    const std::vector<uint8_t> frame = readFrame(kWidth, kHeight);
    // Rows follow one another without gaps: the pixel (1, 1) starts at byte (200 + 1) * 4 = 804.
    const size_t start = (static_cast<size_t>(y) * kWidth + x) * 4;
    return {frame[start], frame[start + 1], frame[start + 2]};
  }
  // Two steps of 255 are allowed for rounding in the blending.
  testing::Matcher<Bytes> nearly(int red, int green, int blue) {
    return testing::ElementsAre(testing::AllOf(testing::Ge(red - 2), testing::Le(red + 2)),
                                testing::AllOf(testing::Ge(green - 2), testing::Le(green + 2)),
                                testing::AllOf(testing::Ge(blue - 2), testing::Le(blue + 2)));
  }
};

constexpr Colour kRed{1, 0, 0, 1}, kGreen{0, 1, 0, 1};

TEST_F(RenderTest, ColoursMeetByTheRuleOfTheirBlendMode) {
  box(100, 50, 200, 100, {0.2, 0.4, 0.8, 1});
  auto* over = box(100, 50, 200, 100, {0.5, 1, 0, 0.5});
  // The upper colour counts by its alpha of 0.5. Red, for example, is 0.5 over 0.2: normal gives
  // 0.25 + 0.1 = 0.35, or 89; add gives 0.2 + 0.25 = 0.45, or 115; multiply gives 0.2 * (0.25 +
  // 0.5) = 0.15, or 38; screen gives 1 - 0.8 * 0.75 = 0.4, or 102.
  const std::pair<Blend, Bytes> cases[] = {{Blend::normal, {89, 178, 102}},
                                           {Blend::add, {115, 230, 204}},
                                           {Blend::multiply, {38, 102, 102}},
                                           {Blend::screen, {102, 178, 204}}};
  for (const auto& [blend, wanted] : cases) {
    over->blend = blend;
    EXPECT_THAT(at(100, 50), nearly(wanted[0], wanted[1], wanted[2])) << int(blend);
  }
}

TEST_F(RenderTest, OnlyWhatLiesInAContainerShowsAlsoWhenItIsTurned) {
  // Forty units around 50 reach from 30 to 70, so 35 is inside and 25 is outside.
  auto* view = put(make<Container>(40, 40), 50, 50);
  box(0, 0, 100, 100, kRed, view);
  EXPECT_EQ(at(35, 50), (Bytes{255, 0, 0}));
  EXPECT_EQ(at(25, 50), (Bytes{0, 0, 0}));
  view->rotation = 45;
  // Turned by 45 degrees, the corner reaches 28 units to the left, which takes in x = 25. The
  // point (33, 33) is 24 units from the centre, straight through a side that is only 20 away.
  EXPECT_EQ(at(25, 50), (Bytes{255, 0, 0}));
  EXPECT_EQ(at(33, 33), (Bytes{0, 0, 0}));
  // A window within a window: only what lies in both.
  auto* inner = put(make<Container>(40, 40), 28, 0, view);
  box(0, 0, 100, 100, kGreen, inner);
  view->rotation = 0;
  // The inner window reaches from 58 to 98 and the outer one ends at 70, so 65 is in both and 75
  // only in the inner one.
  EXPECT_EQ(at(65, 50), (Bytes{0, 255, 0}));
  EXPECT_EQ(at(75, 50), (Bytes{0, 0, 0}));
}

TEST_F(RenderTest, MasksLetThroughWhatTheyAreBrightWhereAndMultiplyEachOther) {
  auto* group = put(make<Group>(), 50, 50);
  box(0, 0, 100, 100, {1, 1, 1, 1}, group);
  group->mask = plain(20, 20, 128, 128, 128);
  // The mask now covers 40 by 20 units, x from 30 to 70 and y from 40 to 60. Outside it nothing
  // shows.
  group->maskScaleX = 2;
  EXPECT_THAT(at(65, 50), nearly(128, 128, 128));
  EXPECT_EQ(at(75, 50), (Bytes{0, 0, 0}));
  EXPECT_EQ(at(50, 65), (Bytes{0, 0, 0}));
  auto* outer = put(make<Group>(), 0, 0);
  outer->insert(group);
  outer->mask = plain(20, 20, 128, 128, 128);
  outer->maskX = 50;
  outer->maskY = 50;
  // Both masks let half through: 128 * 128 / 255 is 64. The outer one reaches only from 40 to 60,
  // so at 65 it hides what the inner one would show.
  EXPECT_THAT(at(50, 50), nearly(64, 64, 64));
  EXPECT_EQ(at(65, 50), (Bytes{0, 0, 0}));
}

TEST_F(RenderTest, AFillRepeatsMovesAndFadesItsPicture) {
  std::vector<uint8_t> halves = {255, 0, 0, 255, 0, 255, 0, 255};
  auto* shape = put(make<Rectangle>(80, 80), 50, 50);
  shape->fill.picture =
      make<Picture>(2, 1, halves, Sampling{.x = Wrap::repeat, .y = Wrap::repeat, .filter = Filter::nearest});
  // The shape reaches from 10 to 90, and its picture is stretched over it: red on the left half,
  // green on the right.
  EXPECT_EQ(at(30, 50), (Bytes{255, 0, 0}));
  EXPECT_EQ(at(70, 50), (Bytes{0, 255, 0}));
  // The shift is a share of the picture's width, so one half swaps the two colours.
  shape->fill.x = 0.5;
  EXPECT_EQ(at(30, 50), (Bytes{0, 255, 0}));
  shape->fill.x = 0;
  shape->fill.scaleX = 0.25;  // twenty units each, one of them in the middle
  // The middle copy reaches from 40 to 60 with red up to 50, so 25, 45, 65 and 85 all fall on red
  // halves.
  for (int i = 0; i < 4; ++i) EXPECT_EQ(at(25 + 20 * i, 50)[0], 255) << i;
  shape->fill.picture = nullptr;
  shape->fill.setGradient({1, 0, 0, 1}, {1, 0, 0, 0}, Direction::right);
  // The pixel's middle, 30.5, is 0.256 of the way from 10 to 90, which leaves 0.744 of 255, or
  // 190. At 70.5 it is 0.244, or 62.
  EXPECT_THAT(at(30, 50), nearly(190, 0, 0));
  EXPECT_THAT(at(70, 50), nearly(62, 0, 0));
}

TEST_F(RenderTest, AnEffectThatDoesNotCompileLeavesThePlainFill) {
  // The name nonsense is declared nowhere, so the shader cannot compile.
  defineEffect({"filter.broken", "vec4 paint(vec2 at) { return nonsense; }", {}});
  box(50, 50, 100, 100, kRed)->fill.setEffect("filter.broken");
  EXPECT_EQ(at(50, 50), (Bytes{255, 0, 0}));
}

TEST_F(RenderTest, ASnapshotShowsItsContentAsItWasWhenLastDrawn) {
  auto* shot = put(make<Snapshot>(60, 60), 50, 50);
  auto* content = box(0, 0, 60, 60, kRed, shot);
  EXPECT_EQ(at(50, 50), (Bytes{255, 0, 0}));
  // A change within the content does not reach the snapshot by itself; it takes invalidate.
  content->fill.colour = kGreen;
  EXPECT_EQ(at(50, 50), (Bytes{255, 0, 0}));
  shot->invalidate();
  EXPECT_EQ(at(50, 50), (Bytes{0, 255, 0}));
  // The effect works on the snapshot's finished picture, so nothing has to be invalidated. Green
  // weighs 0.587 in the usual grey, and 0.587 * 255 is 150.
  shot->fill.setEffect("filter.greyscale");
  EXPECT_THAT(at(50, 50), nearly(150, 150, 150));
}

TEST_F(RenderTest, AFrameInWhichNothingChangesIsNotDrawnAgain) {
  auto* shown = box(50, 50, 100, 100, kRed);
  auto* hidden = box(50, 50, 100, 100, kGreen);
  hidden->isVisible = false;
  drawFrame();
  EXPECT_GT(lastDrawCounts().draws, 0);
  drawFrame();
  EXPECT_EQ(lastDrawCounts().draws, 0);
  hidden->x = 70;  // a change that nobody sees
  drawFrame();
  EXPECT_EQ(lastDrawCounts().draws, 0);
  shown->x = 70;
  drawFrame();
  EXPECT_GT(lastDrawCounts().draws, 0);
  // Moving a shape draws it anew but sends no picture to the graphics card again.
  EXPECT_EQ(lastDrawCounts().uploads, 0);
}

TEST_F(RenderTest, AFieldIsDrawnAgainAndAgainOnlyWhileSomebodyTypes) {
  put(make<TextField>(TextField::Options{.width = 150, .height = 50}), 100, 50)->focus();
  const auto isBlinking = [] {
    int drawn = 0;
    // Two seconds in steps of a tenth. A blinking caret changes the picture several times; up to
    // two drawn frames may be left over from the change before.
    for (int i = 0; i < 20; ++i) advance(100), drawFrame(), drawn += lastDrawCounts().draws > 0;
    return drawn > 2;
  };
  EXPECT_TRUE(isBlinking());
  advance(10000);
  EXPECT_FALSE(isBlinking());
  typeText("a");
  EXPECT_TRUE(isBlinking());
}

TEST_F(RenderTest, WhatMovesBeneathACoverIsDrawnWhenTheCoverChangesOrGoes) {
  auto* below = box(50, 50, 20, 20, kRed);
  // Static, because the lambda for findCover captures nothing and still has to reach it.
  static Group* menu;
  menu = stage().insert(make<Group>());
  auto* button = box(150, 50, 20, 20, kGreen, menu);
  findCover = []() -> const Group* { return menu; };
  const auto isDrawnWith = [](Display& moved) {
    moved.x += 1;
    drawFrame();
    return lastDrawCounts().draws > 0;
  };
  EXPECT_TRUE(isDrawnWith(*below)) << "what closes under it may end";
  // Once the cover has stood for about a second, one more frame is drawn and then what moves below
  // it is ignored. A move of the cover's own button is still drawn, but does not wake what lies
  // beneath.
  advance(1100);
  EXPECT_TRUE(isDrawnWith(*below)) << "the last frame before it rests";
  EXPECT_FALSE(isDrawnWith(*below));
  EXPECT_TRUE(isDrawnWith(*button));
  EXPECT_FALSE(isDrawnWith(*below));
  // The hook outlives the test, while the menu is removed with the stage.
  findCover = nullptr;
  EXPECT_TRUE(isDrawnWith(*below));
}

TEST_F(RenderTest, SmallPicturesShapesAndAddedLightAreDrawnInOneGo) {
  for (int i = 0; i < 100; ++i) {
    // The two blend modes alternate and the heights differ, so a renderer that started a new draw
    // for either would need about a hundred.
    put(make<Image>(plain(8, 8 + i % 5, 255, uint8_t(i), 0)), i, 20)->blend =
        i % 2 ? Blend::add : Blend::normal;
    put(make<Circle>(5), i, 60);
  }
  for (int i = 0; i < 100; ++i) put(make<Circle>(5), i + kWidth + 20, 60);  // beyond the screen
  drawFrame();
  EXPECT_EQ(lastDrawCounts().draws, 1);
  // A hundred pictures and a hundred circles. The circles that start at x = 220 are left out
  // before drawing.
  EXPECT_EQ(lastDrawCounts().objects, 200);
}

TEST_F(RenderTest, ALineThinnerThanAPixelStaysVisible) {
  for (int i = 0; i < 10; ++i) box(10 + 10 * i, 50.1 * 0.5 + 0.1 * i, 8, 0.4, {1, 1, 1, 1});
  const std::vector<uint8_t> frame = readFrame(kWidth, kHeight);
  for (int i = 0; i < 10; ++i) {
    int light = 0;
    // However the line falls between two rows, its light adds up to its height: 0.4 * 255 = 102.
    // That is why a column is summed instead of one pixel being read.
    for (int y = 20; y < 30; ++y) light += frame[(static_cast<size_t>(y) * kWidth + 10 + 10 * i) * 4];
    EXPECT_NEAR(light, 102, 3) << i;
  }
}

// ---- Pictures

TEST_F(RenderTest, APictureKnowsItsSizeBeforeItIsReadAndADamagedOneShowsThePlaceholder) {
  const OwnFolders folders;
  box(100, 50, 200, 100, kGreen);
  // The stage is all green here, so the saved file is too.
  ASSERT_TRUE(saveFrame(pathOf("good.png", Folder::documents), 32, 16));
  const auto good = loadPicture("good.png", Folder::documents);
  ASSERT_TRUE(good);
  EXPECT_EQ(good->width(), 32);
  EXPECT_EQ(good->height(), 16);
  EXPECT_EQ(loadPicture("good.png", Folder::documents), good) << "shared while somebody holds it";

  const std::string bytes = *readFile("good.png");
  // Forty bytes hold the signature and the header of a PNG, 33 in all, but no complete pixel data.
  // So the size is known and loadPicture succeeds, and the damage shows only when the pixels are
  // asked for.
  ASSERT_TRUE(writeFile("cut.png", bytes.substr(0, 40)));
  ASSERT_TRUE(writeFile("none.png", "<html>not found</html> and some more"));
  EXPECT_FALSE(loadPicture("none.png", Folder::documents));
  EXPECT_FALSE(loadPicture("missing.png", Folder::documents));
  const auto cut = loadPicture("cut.png", Folder::documents);
  ASSERT_TRUE(cut);
  EXPECT_TRUE(cut->pixels().empty());
  for (const char* fetched : {"cut.png", "none.png"}) {
    writeFile(fetched, *readFile(fetched), Folder::caches);
    // In the caches folder a damaged file is deleted: none.png when it is loaded, cut.png once its
    // pixels are read.
    if (const auto picture = loadPicture(fetched, Folder::caches)) picture->pixels();
    EXPECT_FALSE(fileExists(fetched, Folder::caches)) << "the next start fetches it anew";
  }

  put(make<Image>(good), 50, 50);
  put(make<Image>(cut), 150, 50);
  EXPECT_EQ(at(50, 50), (Bytes{0, 255, 0}));
  EXPECT_NE(at(150, 50), (Bytes{0, 255, 0}));
}

TEST_F(RenderTest, ALargePhotoComesBandByBandAndIsWholeInAShot) {
  const OwnFolders folders;
  box(100, 50, 200, 100, {0.2, 0.4, 0.6, 1});
  for (const char* file : {"photo.jpg", "other.png"})
    ASSERT_TRUE(saveFrame(pathOf(file, Folder::documents), 1200, 600));
  const auto show = [&](const char* file) {
    resetStage();
    auto* photo = put(make<Image>(loadPicture(file, Folder::documents)), 100, 50);
    photo->setSize(200, 100);
    photo->isPatient = true;
  };
  show("photo.jpg");
  std::vector<int> brought;
  for (int frame = 0; frame < 4; ++frame) {
    advanceFrame(kFrameTime);
    drawFrame();
    brought.push_back(lastDrawCounts().uploads);
  }
  // The photo is spread over two frames, four uploads and then one, and after that nothing is sent
  // any more.
  EXPECT_THAT(brought, testing::ElementsAre(4, 1, 0, 0));
  EXPECT_THAT(at(100, 97), nearly(51, 102, 153));
  show("other.png");
  EXPECT_THAT(at(100, 97), nearly(51, 102, 153)) << "which is no photo, and comes at once";
}

TEST_F(RenderTest, WhatIsOutOfSightMakesRoomAndComesBackAsItWas) {
  auto* shown = box(100, 50, 200, 100, {1, 1, 1, 1});
  shown->fill.picture = plain(200, 100, 200, 100, 50);
  auto* word = put(make<Text>("M", Text::Style{.size = 80}), 100, 50);
  const auto before = readFrame(kWidth, kHeight);
  shown->isVisible = word->isVisible = false;

  std::vector<Ref<Picture>> others;  // in textures of their own, and side by side on shared ones
  // Thirty pictures of 4 megabytes and thirty of 1.4 make more than 160, above the limit checked
  // below. As others holds them all, room can come only from dropping textures whose pictures
  // still live.
  for (int i = 0; i < 60; ++i) {
    others.push_back(i % 2 ? plain(1024, 1024, 0, 0, 255) : plain(700, 500, 0, 0, 255));
    uploadPicture(*others.back());
    // Called for the frame that it draws, not for the pixel.
    if (i % 10 == 9) at(0, 0);
  }
  at(0, 0);
  EXPECT_LT(textureMegabytes(), 142);
  shown->isVisible = word->isVisible = true;
  // Equal to the byte, so both the picture and the letter had to be restored exactly.
  EXPECT_EQ(readFrame(kWidth, kHeight), before);
}

TEST_F(RenderTest, WhatIsLeftOfManySharedPicturesLiesCloseTogether) {
  std::vector<Ref<Picture>> pictures;
  std::vector<Rectangle*> boxes;
  for (int i = 0; i < 60; ++i) {  // on some five pages
    pictures.push_back(plain(500, 500, 4 * i, 255 - 4 * i, 100));
    uploadPicture(*pictures.back());
    // Only pictures 0, 15, 30 and 45 get a box, whose fill keeps them alive when the list is
    // cleared.
    if (i % 15) continue;
    boxes.push_back(box(5 + 2 * i, 50, 10, 100, {1, 1, 1, 1}));
    boxes.back()->fill.picture = pictures.back();
  }
  const auto before = readFrame(kWidth, kHeight);
  const double many = textureMegabytes();
  pictures.clear();
  // The pages are not emptied at once, so frames have to pass.
  for (int i = 0; i < 130; ++i) at(0, 0);
  EXPECT_LT(textureMegabytes(), many / 2);
  EXPECT_EQ(readFrame(kWidth, kHeight), before);
}

TEST_F(RenderTest, PicturesOfManySizesThatComeAndGoNeverCoverEachOther) {
  // A fixed seed gives the same sizes in each run, so a failure can be repeated.
  std::minstd_rand dice(1);
  const auto side = [&] { return 8 + static_cast<int>(dice() % 490); };
  std::array<Rectangle*, 20> boxes{};
  for (int i = 0; i < 20; ++i) boxes[i] = box(5 + 10 * i, 50, 10, 100, {1, 1, 1, 1});
  std::array<uint8_t, 20> greens{};
  for (int round = 0; round < 40; ++round) {
    // Each round replaces every third picture, starting one box further on, so old and new ones
    // lie side by side.
    for (int i = round % 3; i < 20; i += 3) {
      greens[i] = static_cast<uint8_t>(dice() % 256);
      boxes[i]->fill.picture = plain(side(), side(), 200, greens[i], 50);
    }
    // Their places become free again and leave gaps of many sizes for the next round.
    for (int i = 0; i < 8; ++i) uploadPicture(*plain(side(), side(), 0, 0, 255));  // gone at once
    const std::vector<uint8_t> frame = readFrame(kWidth, kHeight);
    // Only after the third round has each box had its picture, so the first two rounds check
    // nothing. The byte compared is the green one, which differs from box to box.
    for (int i = round < 2 ? 20 : 0; i < 20; ++i)
      ASSERT_NEAR(frame[(size_t{50} * kWidth + 5 + 10 * i) * 4 + 1], greens[i], 1) << round << " " << i;
  }
}

TEST_F(RenderTest, ThePixelsOfAPictureMayChangeWhileItIsShown) {
  const auto picture = plain(10, 10, 0, 0, 0);
  put(make<Image>(picture), 50, 50)->setSize(100, 100);
  EXPECT_EQ(at(5, 5), (Bytes{0, 0, 0}));
  // Ten pixels are stretched over a hundred units, so this one covers 0 to 10 in both directions.
  // The number is read as red, green, blue, alpha.
  picture->setPixel(0, 0, 0xFF8000FF);
  EXPECT_EQ(at(2, 2), (Bytes{255, 128, 0}));
  put(make<Image>(captureScreen()), 150, 50);
  // The captured screen is centred on 150 and so starts at 50: x = 102 shows what was at 52, which
  // is black.
  EXPECT_EQ(at(102, 2)[0], 0);
  EXPECT_EQ(at(52, 2), at(2, 2)) << "the captured screen, drawn fifty units further right";
}

}  // namespace
}  // namespace engine
