#include "engine/window.h"

#include <SDL.h>
#include <SDL_image.h>
#include <SDL_syswm.h>
#include <linux/input-event-codes.h>
#include <signal.h>
#include <time.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <memory>
#include <unordered_map>

#include "engine/controls.h"
#include "engine/cover.h"
#include "engine/input.h"
#include "engine/input_method.h"
#include "engine/renderer.h"

namespace engine {
namespace {

struct CloseWindow {
  void operator()(SDL_Window* window) const { SDL_DestroyWindow(window); }
};

// What is open now. The canvas stands in for the window when there is no screen.
struct Screen {
  WindowOptions options;
  double width = 0, height = 0;  // visible, in logical units
  std::unique_ptr<SDL_Window, CloseWindow> window;
  SDL_GLContext context = nullptr;
  std::unique_ptr<Renderer> renderer;
  std::unique_ptr<Canvas> canvas;
  uint64_t drawnRevision = 0;
  bool isDamaged = true;  // by the desktop: must be drawn again though nothing changed
  bool isDrawn = false;   // the last frame was not passed over
  bool isMinimised = false;
  std::vector<SDL_FingerID> fingers;
  bool isComposing = false;  // an input method, of several keys
  std::string taken;         // what it was told to forget
};
std::unique_ptr<Screen> screen;
bool isQuitting = false;

// Where the logical screen lies on so many pixels: as large as fits, in the middle.
struct Fit {
  Target target;
  double scale;
  Matrix matrix() const { return {scale, 0, 0, scale, 0, 0}; }
};
Fit fitInto(int width, int height) {
  const double scale = std::min(width / screen->width, height / screen->height);
  const int wide = static_cast<int>(std::lround(screen->width * scale));
  const int high = static_cast<int>(std::lround(screen->height * scale));
  return {{0, (width - wide) / 2, (height - high) / 2, wide, high, false}, scale};
}

struct Pixels {
  int width = 0, height = 0;
};
Pixels windowPixels() {
  Pixels size;
  SDL_GL_GetDrawableSize(screen->window.get(), &size.width, &size.height);
  return size;
}

// ---- Opening

std::string complain(const std::string& what) {
  const std::string reason = what + ": " + SDL_GetError();
  closeWindow();
  return reason;
}

void askForContext() {
  SDL_SetHint(SDL_HINT_OPENGL_ES_DRIVER, "1");
  SDL_SetHint(SDL_HINT_VIDEO_X11_FORCE_EGL, "1");
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 3);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
  SDL_GL_SetAttribute(SDL_GL_DEPTH_SIZE, 0);
}

// A closed terminal ends the game as SIGTERM does, to which SDL listens, and what was played is saved.
void hearHangup() {
  struct sigaction present;
  if (sigaction(SIGHUP, nullptr, &present) == 0 && present.sa_handler == SIG_DFL)
    signal(SIGHUP, [](int) { raise(SIGTERM); });
}

// When the desktop dies, X11's library ends the program at once. So what was played is saved before.
void hearDesktopEnd() {
  using Handler = int (*)(Display*);
  if (std::string_view(SDL_GetCurrentVideoDriver()) != "x11") return;
  void* library = SDL_LoadObject("libX11.so.6");  // which SDL uses, too
  void* found = library ? SDL_LoadFunction(library, "XSetIOErrorHandler") : nullptr;
  if (!found) return;
  reinterpret_cast<Handler (*)(Handler)>(found)([](Display*) {
    static bool isHeard = false;
    if (!std::exchange(isHeard, true)) engine::system.send({SystemEvent::Kind::quit, {}});
    std::_Exit(EXIT_FAILURE);  // the window can't be closed any more
    return 0;
  });
}

// The desktop's driver, or the one without a screen. It stays for the next window: starting it takes longer
// than drawing many frames.
bool startVideo(bool isOffscreen) {
  const char* running = SDL_GetCurrentVideoDriver();
  if (running && (std::string_view(running) == "offscreen") == isOffscreen) return true;
  if (running) SDL_QuitSubSystem(SDL_INIT_VIDEO);
  if (isOffscreen)
    SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
  else if (running)
    SDL_ResetHint(SDL_HINT_VIDEODRIVER);
  SDL_SetHint(SDL_HINT_IME_SUPPORT_EXTENDED_TEXT, "1");
  if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) return false;
  if (!isOffscreen) hearHangup(), hearDesktopEnd();
  askForContext();
  return SDL_GL_LoadLibrary(nullptr) == 0;
}

// In the middle of the desktop, as large as asked, or less in the same proportions where there is no room for
// it beside a title bar and the panels. Not every desktop tells how large these are.
SDL_Rect placeOnDesktop(const WindowOptions& options) {
  constexpr int kTitleBar = 40, kPanel = 48;
  SDL_Rect screen, free;
  if (options.isOffscreen || SDL_GetDisplayBounds(0, &screen) != 0 ||
      SDL_GetDisplayUsableBounds(0, &free) != 0)
    return {SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, options.width, options.height};
  // The game is laid out for the shape in which it begins, and keeps it when it leaves the full screen.
  const double tall = options.isFullscreen ? double(options.width) * screen.h / screen.w : options.height;
  const double high = std::min(free.h, screen.h - kPanel) - kTitleBar;
  const double scale = std::min({1.0, double(free.w) / options.width, high / tall});
  const int width = static_cast<int>(options.width * scale), height = static_cast<int>(tall * scale);
  return {free.x + (free.w - width) / 2, free.y + (free.h - height) / 2, width, height};
}

// The taskbar's picture lies among the resources.
void showIcon() {
  SDL_Surface* icon = IMG_Load(pathOf("icon.png", Folder::resources).c_str());
  if (icon) SDL_SetWindowIcon(screen->window.get(), icon);
  SDL_FreeSurface(icon);
}

// The content box grows on its longer side until it has the window's proportions.
void measureScreen(const WindowOptions& options, double width, double height) {
  const double scale = std::min(width / options.contentWidth, height / options.contentHeight);
  screen->width = width / scale;
  screen->height = height / scale;
}

}  // namespace

std::string openWindow(const WindowOptions& options) {
  static uint32_t contexts = 0;
  closeWindow();
  if (!startVideo(options.isOffscreen)) return std::string("There is no screen: ") + SDL_GetError();
  screen = std::make_unique<Screen>();
  screen->options = options;
  const uint32_t kind =
      options.isOffscreen ? SDL_WINDOW_HIDDEN : SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI;
  const SDL_Rect place = placeOnDesktop(options);
  screen->window.reset(
      SDL_CreateWindow(options.title.c_str(), place.x, place.y, place.w, place.h, SDL_WINDOW_OPENGL | kind));
  if (!screen->window) return complain("Cannot open a window");
  if (!options.isOffscreen) showIcon();
  screen->context = SDL_GL_CreateContext(screen->window.get());
  if (!screen->context) return complain("Cannot draw with OpenGL ES 3");
  if (SDL_GL_SetSwapInterval(1) != 0) SDL_GL_SetSwapInterval(0);
  graphicsContext = ++contexts;
  if (options.isFullscreen) setFullscreen(true);
  int width = options.width, height = options.height;
  if (!options.isOffscreen) SDL_GetWindowSize(screen->window.get(), &width, &height);
  measureScreen(options, width, height);
  screen->renderer = std::make_unique<Renderer>();
  if (options.isOffscreen) screen->canvas = std::make_unique<Canvas>(width, height);
  return {};
}

void closeWindow() {
  if (!screen) return;
  screen->renderer.reset();
  screen->canvas.reset();
  graphicsContext = 0;
  if (screen->context) SDL_GL_DeleteContext(screen->context);
  screen.reset();
}

double screenWidth() { return screen ? screen->width : WindowOptions().contentWidth; }
double screenHeight() { return screen ? screen->height : WindowOptions().contentHeight; }
Insets safeArea() { return {}; }

void setFullscreen(bool isFullscreen) {
  if (!screen || screen->options.isOffscreen) return;
  SDL_SetWindowFullscreen(screen->window.get(), isFullscreen ? SDL_WINDOW_FULLSCREEN_DESKTOP : 0);
  screen->isDamaged = true;
}
bool isFullscreen() {
  return screen && (SDL_GetWindowFlags(screen->window.get()) & SDL_WINDOW_FULLSCREEN_DESKTOP);
}
void raiseWindow() {
  if (!screen || screen->options.isOffscreen) return;
  if (SDL_GetWindowFlags(screen->window.get()) & SDL_WINDOW_MINIMIZED)
    SDL_RestoreWindow(screen->window.get());
  SDL_RaiseWindow(screen->window.get());
}

void endComposing(std::string_view taken) {
  if (!screen || !SDL_IsTextInputActive()) return;
  SDL_StopTextInput();  // which starts again with the next frame
  screen->isComposing = false;
  screen->taken = taken;
}

// ---- Drawing

void drawFrame(bool isForced) {
  if (!screen || (SDL_GetWindowFlags(screen->window.get()) & SDL_WINDOW_MINIMIZED)) return;
  isForced |= std::exchange(screen->isDamaged, false);
  screen->isDrawn = false;
  if (!isForced && screen->drawnRevision == revision) return;
  screen->drawnRevision = revision;
  Fit fit;
  if (screen->canvas) {
    fit = fitInto(screen->canvas->texture().width(), screen->canvas->texture().height());
    fit.target.framebuffer = screen->canvas->framebuffer();
  } else {
    const Pixels size = windowPixels();
    fit = fitInto(size.width, size.height);
    fit.target.isWindow = true;
  }
  const Group* cover = findCover ? findCover() : nullptr;
  const bool isResting = screen->renderer->isResting(stage(), fit.matrix(), fit.target, cover) && !isForced;
  screen->isDrawn = !isResting && screen->renderer->draw(stage(), fit.matrix(), fit.target, isForced);
  if (screen->renderer->isUnsettled()) screen->drawnRevision = 0;
  if (screen->isDrawn && !screen->canvas) SDL_GL_SwapWindow(screen->window.get());
}

std::vector<uint8_t> readFrame(int width, int height) {
  if (!screen) return std::vector<uint8_t>(static_cast<size_t>(width) * height * 4);
  const Canvas canvas(width, height);
  const Fit fit = fitInto(width, height);
  screen->renderer->drawOnce(stage(), fit.matrix(), canvas);
  std::vector<uint8_t> pixels = canvas.read();
  for (size_t i = 3; i < pixels.size(); i += 4) pixels[i] = 255;
  return pixels;
}

bool saveFrame(const std::string& path, int width, int height) {
  std::vector<uint8_t> pixels = readFrame(width, height);
  SDL_Surface* surface =
      SDL_CreateRGBSurfaceWithFormatFrom(pixels.data(), width, height, 32, width * 4, SDL_PIXELFORMAT_RGBA32);
  const bool isPhoto = path.ends_with(".jpg");
  const bool isSaved =
      surface && (isPhoto ? IMG_SaveJPG(surface, path.c_str(), 88) : IMG_SavePNG(surface, path.c_str())) == 0;
  SDL_FreeSurface(surface);
  return isSaved;
}

Ref<Picture> captureScreen() {
  const int width = static_cast<int>(std::lround(screenWidth()));
  const int height = static_cast<int>(std::lround(screenHeight()));
  return make<Picture>(width, height, readFrame(width, height));
}

void uploadPicture(Picture& picture) {
  if (screen) screen->renderer->upload(picture);
}

void uploadPictures(const Display& object) {
  if (const auto* group = dynamic_cast<const Group*>(&object))
    for (const Ref<Display>& child : group->children()) uploadPictures(*child);
  if (const auto* shape = dynamic_cast<const Shape*>(&object))
    for (const Ref<Picture>& picture : {shape->fill.picture(), shape->fill.second()})
      if (picture && screen) screen->renderer->uploadAllSizes(*picture);
}

DrawCounts lastDrawCounts() {
  if (!screen || !screen->isDrawn) return {};
  return {screen->renderer->objects(), screen->renderer->draws(), screen->renderer->uploads()};
}

// ---- Input

namespace {

// Keys are named by their place on the keyboard, so that W, A, S and D lie together under every layout.
const std::unordered_map<SDL_Scancode, std::string_view> kKeys = {
    {SDL_SCANCODE_RETURN, "enter"},
    {SDL_SCANCODE_KP_ENTER, "enter"},
    {SDL_SCANCODE_ESCAPE, "escape"},
    {SDL_SCANCODE_AC_BACK, "back"},
    {SDL_SCANCODE_SPACE, "space"},
    {SDL_SCANCODE_TAB, "tab"},
    {SDL_SCANCODE_BACKSPACE, "backspace"},
    {SDL_SCANCODE_DELETE, "delete"},
    {SDL_SCANCODE_INSERT, "insert"},
    {SDL_SCANCODE_HOME, "home"},
    {SDL_SCANCODE_END, "end"},
    {SDL_SCANCODE_PAGEUP, "pageUp"},
    {SDL_SCANCODE_PAGEDOWN, "pageDown"},
    {SDL_SCANCODE_LEFT, "left"},
    {SDL_SCANCODE_RIGHT, "right"},
    {SDL_SCANCODE_UP, "up"},
    {SDL_SCANCODE_DOWN, "down"},
    {SDL_SCANCODE_GRAVE, "`"},
    {SDL_SCANCODE_MINUS, "-"},
    {SDL_SCANCODE_KP_MINUS, "-"},
    {SDL_SCANCODE_EQUALS, "+"},
    {SDL_SCANCODE_KP_PLUS, "+"},
    {SDL_SCANCODE_VOLUMEUP, "volumeUp"},
    {SDL_SCANCODE_VOLUMEDOWN, "volumeDown"},
};

std::string_view keyName(SDL_Scancode code) {
  static constexpr std::string_view kLetters = "abcdefghijklmnopqrstuvwxyz1234567890";
  static constexpr std::array<std::string_view, 12> kFunctions = {"f1", "f2", "f3", "f4",  "f5",  "f6",
                                                                  "f7", "f8", "f9", "f10", "f11", "f12"};
  if (code >= SDL_SCANCODE_A && code <= SDL_SCANCODE_0) return kLetters.substr(code - SDL_SCANCODE_A, 1);
  if (code >= SDL_SCANCODE_F1 && code <= SDL_SCANCODE_F12) return kFunctions[code - SDL_SCANCODE_F1];
  const auto found = kKeys.find(code);
  return found == kKeys.end() ? std::string_view() : found->second;
}

// From logical units to the window's own, and back.
Matrix toWindow() {
  int width = 1, height = 1;
  SDL_GetWindowSize(screen->window.get(), &width, &height);
  const Pixels size = windowPixels();
  const Fit fit = fitInto(size.width, size.height);
  const double across = double(width) / size.width, down = double(height) / size.height;
  return {fit.scale * across, 0, 0, fit.scale * down, fit.target.x * across, fit.target.y * down};
}
Point toLogical(double x, double y) { return toWindow().inverse()({x, y}); }
// Where the window has another shape than the game there is black beside it, and nothing to touch.
bool isOnScreen(Point at) {
  return at.x >= 0 && at.y >= 0 && at.x <= screen->width && at.y <= screen->height;
}

void onKey(const SDL_KeyboardEvent& event) {
  if (event.repeat && !focusedField()) return;  // only typing goes on while a key is held
  const int held = event.keysym.mod;
  const KeyEvent key{keyName(event.keysym.scancode), event.type == SDL_KEYDOWN, (held & KMOD_SHIFT) != 0,
                     (held & KMOD_CTRL) != 0, (held & KMOD_ALT) != 0};
  const bool isToggle = key.key == "f11" || (key.key == "enter" && key.isAlt);
  if (isToggle && key.isDown && !event.repeat) return setFullscreen(!isFullscreen());
  if (!key.key.empty() && !isToggle) pressKey(key);
}

MouseEvent mouseAt(MouseEvent::Kind kind, double x, double y, uint32_t buttons) {
  const Point at = toLogical(x, y);
  return {kind,
          at.x,
          at.y,
          0,
          (buttons & SDL_BUTTON_LMASK) != 0,
          (buttons & SDL_BUTTON_RMASK) != 0,
          (buttons & SDL_BUTTON_MMASK) != 0};
}

void onMotion(const SDL_MouseMotionEvent& event) {
  if (event.which == SDL_TOUCH_MOUSEID) return;
  const MouseEvent move =
      mouseAt(event.state ? MouseEvent::Kind::drag : MouseEvent::Kind::move, event.x, event.y, event.state);
  moveMouse(move);
  if (move.isPrimary) touch(Phase::moved, 0, move.x, move.y);
}

void onButton(const SDL_MouseButtonEvent& event) {
  if (event.which == SDL_TOUCH_MOUSEID) return;
  const bool isDown = event.state == SDL_PRESSED;
  const uint32_t buttons = SDL_GetMouseState(nullptr, nullptr) | SDL_BUTTON(event.button);
  const MouseEvent press =
      mouseAt(isDown ? MouseEvent::Kind::down : MouseEvent::Kind::up, event.x, event.y, buttons);
  moveMouse(press);
  if (event.button != SDL_BUTTON_LEFT || (isDown && !isOnScreen({press.x, press.y}))) return;
  touch(isDown ? Phase::began : Phase::ended, 0, press.x, press.y);
}

void onWheel(const SDL_MouseWheelEvent& event) {
  int x = 0, y = 0;
  const uint32_t buttons = SDL_GetMouseState(&x, &y);
  MouseEvent turn = mouseAt(MouseEvent::Kind::wheel, x, y, buttons);
  turn.wheel = event.direction == SDL_MOUSEWHEEL_FLIPPED ? event.preciseY : -event.preciseY;
  moveMouse(turn);
}

// Fingers get small numbers for as long as they are down; the mouse is 0.
void onFinger(const SDL_TouchFingerEvent& event) {
  auto& fingers = screen->fingers;
  auto found = std::find(fingers.begin(), fingers.end(), event.fingerId);
  if (event.type == SDL_FINGERDOWN && found == fingers.end()) {
    found = std::find(fingers.begin(), fingers.end(), SDL_FingerID(-1));
    if (found == fingers.end()) found = fingers.insert(found, -1);
    *found = event.fingerId;
  }
  if (found == fingers.end()) return;
  int width = 0, height = 0;
  SDL_GetWindowSize(screen->window.get(), &width, &height);
  const Point at = toLogical(event.x * width, event.y * height);
  const int number = static_cast<int>(found - fingers.begin()) + 1;
  if (event.type == SDL_FINGERUP) *found = -1;
  if (event.type == SDL_FINGERDOWN && !isOnScreen(at)) return;
  touch(event.type == SDL_FINGERDOWN ? Phase::began
        : event.type == SDL_FINGERUP ? Phase::ended
                                     : Phase::moved,
        number, at.x, at.y);
}

void setMinimised(bool isMinimised) {
  if (std::exchange(screen->isMinimised, isMinimised) != isMinimised)
    engine::system.send({isMinimised ? SystemEvent::Kind::suspend : SystemEvent::Kind::resume, {}});
}

void onWindow(const SDL_WindowEvent& event) {
  switch (event.event) {
    case SDL_WINDOWEVENT_FOCUS_LOST:
      releaseAll();
      break;
    case SDL_WINDOWEVENT_MINIMIZED:
      setMinimised(true);
      break;
    case SDL_WINDOWEVENT_RESTORED:
    case SDL_WINDOWEVENT_FOCUS_GAINED:  // whatever a window manager leaves out: who types sees the game
      setMinimised(false);
      break;
    default:
      break;
  }
  screen->isDamaged = true;
}

// Some input methods write what they are to forget, and that would be there twice.
void onText(const std::string& text) {
  if (std::exchange(screen->taken, {}) != text) typeText(text);
}
void onComposing(const char* text) {
  screen->isComposing = *text;
  if (*text) screen->taken.clear();
  composeText(text);
}

// While nothing is composed, these keys are none of an input method's business. The one for Korean even hands
// them back in a way that SDL doesn't hear, and nobody could delete or send. So SDL doesn't ask it, which it
// sees to just after this.
int guardKeys(void*, SDL_Event* event) {
  constexpr int kUsual[] = {KEY_BACKSPACE, KEY_DELETE, KEY_ENTER, KEY_KPENTER, KEY_LEFT, KEY_RIGHT,
                            KEY_UP,        KEY_DOWN,   KEY_HOME,  KEY_END,     KEY_ESC};
  constexpr int kWithControl[] = {KEY_A, KEY_C, KEY_X, KEY_V};
  constexpr int kFirst = 8;  // of the keys, as X11 counts them
  if (event->type != SDL_SYSWMEVENT || event->syswm.msg->subsystem != SDL_SYSWM_X11) return 0;
  const XEvent& message = event->syswm.msg->msg.x11.event;
  if (message.type != KeyPress || !screen || !focusedField()) return 0;
  const int key = static_cast<int>(message.xkey.keycode) - kFirst;
  const bool isOurs =
      !screen->isComposing && (std::ranges::count(kUsual, key) ||
                               ((message.xkey.state & ControlMask) && std::ranges::count(kWithControl, key)));
  // To disable them would drop the letters that wait for this frame's end.
  SDL_EventState(SDL_TEXTINPUT, isOurs && !SDL_HasEvent(SDL_TEXTINPUT) ? SDL_DISABLE : SDL_ENABLE);
  return 0;
}

void handle(const SDL_Event& event) {
  switch (event.type) {
    case SDL_QUIT:
      engine::system.send({SystemEvent::Kind::quit, {}});
      return quit();
    case SDL_KEYDOWN:
    case SDL_KEYUP:
      return onKey(event.key);
    case SDL_TEXTINPUT:
      return onText(event.text.text);
    case SDL_TEXTEDITING:
      return onComposing(event.edit.text);
    case SDL_TEXTEDITING_EXT: {  // longer ones
      const std::unique_ptr<char, decltype(&SDL_free)> text(event.editExt.text, &SDL_free);
      return onComposing(text.get());
    }
    case SDL_MOUSEMOTION:
      return onMotion(event.motion);
    case SDL_MOUSEBUTTONDOWN:
    case SDL_MOUSEBUTTONUP:
      return onButton(event.button);
    case SDL_MOUSEWHEEL:
      return onWheel(event.wheel);
    case SDL_FINGERDOWN:
    case SDL_FINGERUP:
    case SDL_FINGERMOTION:
      return onFinger(event.tfinger);
    case SDL_WINDOWEVENT:
      return onWindow(event.window);
    default:
      return;
  }
}

// Characters arrive only while a field has the focus, so that input methods leave the game's keys alone.
void followFocus() {
  const bool isTyping = SDL_IsTextInputActive();
  if (const TextField* field = focusedField()) {
    if (!isTyping) SDL_StartTextInput();
    const Rect caret = toWindow().around(field->caretBounds());
    const SDL_Rect place{int(caret.x), int(caret.y), int(caret.width) + 1, int(caret.height)};
    static SDL_Rect told{};  // where a list of candidates may open
    if (!SDL_RectEquals(&place, &told)) SDL_SetTextInputRect(&(told = place));
  } else if (isTyping) {
    SDL_StopTextInput();
  }
}

// SDL's own clock stands still while the machine sleeps, and the game would never hear that it is tomorrow.
double realTime() {
  timespec time{};
  clock_gettime(CLOCK_BOOTTIME, &time);
  return static_cast<double>(time.tv_sec) * 1000 + static_cast<double>(time.tv_nsec) / 1e6;
}

}  // namespace

void runLoop() {
  isQuitting = false;
  SDL_EventState(SDL_SYSWMEVENT, SDL_ENABLE);  // for guardKeys
  SDL_AddEventWatch(guardKeys, nullptr);
  double last = realTime(), due = last;
  while (screen && !isQuitting) {
    SDL_Event event;
    for (double left = due - realTime(); left > 0 && !isQuitting; left = due - realTime())
      if (SDL_WaitEventTimeout(&event, std::max(1, static_cast<int>(left)))) handle(event);
    while (!isQuitting && SDL_PollEvent(&event)) handle(event);
    followFocus();
    const double time = realTime();
    advanceFrame(time - std::exchange(last, time));
    drawFrame();
    // A late frame is not made up for.
    due = std::max(due + kFrameTime, realTime() - kFrameTime);
  }
  SDL_DelEventWatch(guardKeys, nullptr);
}

void quit() { isQuitting = true; }

}  // namespace engine
