/*
 * Draws one seeded list of sprites through two renderers, so that their frame times can be
 * compared. Both build the same sheet from pixels() and take positions from courses(), draw
 * without a visible window and end a frame with glFinish, so the time includes the work of the
 * graphics driver. The engine's run also reports heap allocations per frame, counted by the
 * replaced global operator new at the end.
 */
#include <GLES3/gl3.h>
#include <SDL.h>
#include <benchmark/benchmark.h>

#include <cstdlib>
#include <new>
#include <random>

#include "engine/input.h"
#include "engine/transition.h"
#include "engine/window.h"
#include "failure.h"

using vastel::fail;

// A frame of 5,000 sprites, a third of them moving, beside the same sprites through SDL's own renderer.
namespace {

size_t allocations = 0;

constexpr int kSprites = 5000, kWidth = 1920, kHeight = 1080, kFrame = 48, kColumns = 4;

// Where each sprite begins and where it goes; both rivals read the same list.
struct Course {
  // The position is the middle of the sprite, and only x changes on the way. The frame counts from
  // 0 to 15.
  double x, y, toX;
  int frame;
  bool isMoving;
};
std::vector<Course> courses() {
  // The fixed seed gives the same numbers on each call, and the braces below draw them from left
  // to right.
  std::mt19937 random(1);
  std::vector<Course> all(kSprites);
  for (int i = 0; i < kSprites; ++i)
    all[i] = {double(random() % kWidth), double(random() % kHeight), double(random() % kWidth),
              int(random() % (kColumns * kColumns)), i % 3 == 0};
  return all;
}

std::vector<uint8_t> pixels() {
  std::vector<uint8_t> all(size_t(kFrame * kFrame * kColumns * kColumns) * 4, 200);
  // Starts at the first alpha byte and goes from pixel to pixel. Alpha is 128 where the byte index
  // divides by 7, as at 7, 35 and 63, which is every seventh pixel; the rest are opaque.
  for (size_t i = 3; i < all.size(); i += 4) all[i] = i % 7 ? 255 : 128;
  return all;
}

void engineFrame(benchmark::State& state) {
  using namespace engine;
  const std::string problem = openWindow({.width = kWidth, .height = kHeight, .isOffscreen = true});
  if (!problem.empty()) return fail(state, problem);
  const int side = kFrame * kColumns;
  const auto sheet = make<Sheet>(make<Picture>(side, side, pixels()), kFrame, kFrame, kColumns * kColumns);
  for (const Course& course : courses()) {
    // The engine counts frames of a sheet from 1, the course from 0.
    auto* sprite = stage().insert(make<Image>(sheet, course.frame + 1));
    sprite->x = course.x;
    sprite->y = course.y;
    if (course.isMoving)
      transit(*sprite, {{Property::x, course.toX}, {Property::rotation, 360}},
              {.time = 1000, .iterations = 0});
  }
  const auto frame = [] {
    advanceFrame(kFrameTime);
    drawFrame();
    glFinish();
  };
  // Work done only in the first frames stays out of both the time and the allocation count.
  for (int i = 0; i < 3; ++i) frame();
  const size_t before = allocations;
  for (auto _ : state) frame();
  state.counters["allocations"] = double(allocations - before) / double(state.iterations());
  // Stage and time outlive this function, so they are reset before the window closes.
  resetStage();
  resetTime();
  closeWindow();
}
BENCHMARK(engineFrame)->Unit(benchmark::kMillisecond)->UseRealTime();

void sdlFrame(benchmark::State& state) {
  // The hints must be set before the calls that read them: the video driver is chosen at
  // initialisation, the render driver when the renderer is made.
  SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
  SDL_SetHint(SDL_HINT_RENDER_DRIVER, "opengles2");
  SDL_InitSubSystem(SDL_INIT_VIDEO);
  SDL_Window* window = SDL_CreateWindow("", 0, 0, kWidth, kHeight, SDL_WINDOW_HIDDEN | SDL_WINDOW_OPENGL);
  SDL_Renderer* renderer =
      SDL_CreateRenderer(window, -1, SDL_RENDERER_ACCELERATED | SDL_RENDERER_TARGETTEXTURE);
  // This also catches a window that could not be made, since SDL gives no renderer for a null
  // window.
  if (!renderer) return fail(state, SDL_GetError());
  const int side = kFrame * kColumns;
  const std::vector<uint8_t> colours = pixels();
  SDL_Texture* sheet =
      SDL_CreateTexture(renderer, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_STATIC, side, side);
  // A row is 192 pixels of 4 bytes, so the pitch is 768.
  SDL_UpdateTexture(sheet, nullptr, colours.data(), side * 4);
  SDL_SetTextureBlendMode(sheet, SDL_BLENDMODE_BLEND);
  SDL_SetTextureScaleMode(sheet, SDL_ScaleModeLinear);
  SDL_Texture* target =
      SDL_CreateTexture(renderer, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_TARGET, kWidth, kHeight);
  SDL_SetRenderTarget(renderer, target);
  const std::vector<Course> all = courses();
  double share = 0;
  for (auto _ : state) {
    // Grows to 1.023 in 31 steps, then starts again from 0.
    share = share > 1 ? 0 : share + 0.033;
    SDL_RenderClear(renderer);
    for (const Course& course : all) {
      const double gone = course.isMoving ? share : 0;
      // Frame 6 lies in column 2 of row 1, so it is cut out at 96, 48.
      const SDL_Rect from{course.frame % kColumns * kFrame, course.frame / kColumns * kFrame, kFrame, kFrame};
      // SDL wants the upper left corner, hence half a frame less: halfway from 100 to 300 the left
      // edge is at 176.
      const SDL_FRect to{float(course.x + (course.toX - course.x) * gone - kFrame / 2),
                         float(course.y - kFrame / 2), kFrame, kFrame};
      SDL_RenderCopyExF(renderer, sheet, &from, &to, 360 * gone, nullptr, SDL_FLIP_NONE);
    }
    // SDL collects its draw calls; without the flush, glFinish could return before they had
    // reached OpenGL.
    SDL_RenderFlush(renderer);
    glFinish();
  }
  // Destroying the renderer frees its textures too, so sheet and target need no call of their own.
  SDL_DestroyRenderer(renderer);
  SDL_DestroyWindow(window);
  SDL_QuitSubSystem(SDL_INIT_VIDEO);
}
BENCHMARK(sdlFrame)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace

// The standard new[] ends up here as well and is counted, while direct calls of malloc are not.
[[gnu::noinline]] void* operator new(size_t size) {
  ++allocations;
  if (void* memory = std::malloc(size)) return memory;
  throw std::bad_alloc();
}
// Memory comes from malloc, so both the plain and the sized form must give it back with free.
[[gnu::noinline]] void operator delete(void* memory) noexcept { std::free(memory); }
[[gnu::noinline]] void operator delete(void* memory, size_t) noexcept { std::free(memory); }
