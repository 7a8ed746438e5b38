#pragma once

#include <functional>
#include <string>

#include "engine/display.h"

// The window (or the picture off screen) in which the stage is drawn.
namespace engine {

struct WindowOptions {
  std::string title;
  int width = 1280, height = 720;  // of the window, in pixels
  bool isFullscreen = false;
  bool isOffscreen = false;                          // no screen, no real time: for tests and pictures
  double contentWidth = 1920, contentHeight = 1080;  // the logical box that is always wholly visible
};

// Opens the window and the graphics context; answers why not when that fails, else nothing.
std::string openWindow(const WindowOptions& options);
void closeWindow();

// The visible screen in logical units: at least the content box, with extra room on the longer side. Fixed
// when the window opens; a later resize scales the whole picture.
double screenWidth();
double screenHeight();
struct Insets {
  double top = 0, left = 0, bottom = 0, right = 0;
};
Insets safeArea();
void setFullscreen(bool isFullscreen);
bool isFullscreen();
void raiseWindow();  // above the other programs' windows

// Runs until quit() is called: feeds input, lets time pass, draws. Closing the window sends the system event
// quit and ends the loop.
void runLoop();
void quit();

// Draws the stage now, if anything changed or isForced.
void drawFrame(bool isForced = false);
// The last frame drawn anew at any size, as rows of RGBA; and written as a PNG or, by its name's ending, a
// JPEG.
std::vector<uint8_t> readFrame(int width, int height);
bool saveFrame(const std::string& path, int width = 1920, int height = 1080);
// The whole screen as a picture for display objects.
Ref<Picture> captureScreen();
// Brings a picture to the graphics card ahead of the first frame that shows it.
void uploadPicture(Picture& picture);
void uploadPictures(const Display& object);  // all that it and its children show, at every size

// For the benchmark and the log.
struct DrawCounts {
  int objects = 0, draws = 0, uploads = 0;
};
DrawCounts lastDrawCounts();

}  // namespace engine
