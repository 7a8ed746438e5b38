/*
 * Gathers what the program can learn of the machine and speaks to the player through the platform.
 * readDevice() fills the one record behind device(). openUrl() and showAlert() look into the same
 * record for a hook first and turn to SDL only when none is set and there is a real screen, so
 * tests can answer both without one.
 */
#include "engine/device.h"

#include <SDL.h>
#include <malloc.h>
#include <sys/utsname.h>

#include <algorithm>
#include <cstdlib>
#include <fstream>

#include "engine/codec.h"
#include "engine/files.h"
#include "engine/log.h"
#include "engine/time.h"

namespace engine {
namespace {

constexpr double kMegabyte = 1024 * 1024;

std::string firstLineOf(const char* path) {
  std::string line;
  std::getline(std::ifstream(path), line);
  return line;
}

// The player's language as two or three letters.
std::string readLanguage() {
  for (const char* name : {"LANGUAGE", "LC_ALL", "LC_MESSAGES", "LANG"}) {
    const char* value = std::getenv(name);
    if (!value || !*value) continue;
    const std::string locale = value;
    // The locale is cut at its first separator: "pt_BR.UTF-8" gives "pt", while "C.UTF-8" gives
    // "C", which is too short, so the next variable is tried.
    const std::string language = locale.substr(0, locale.find_first_of("_.@:"));
    if (language.size() == 2 || language.size() == 3) return language;
  }
  return "en";
}

std::string readId() {
  constexpr const char* kFile = "device_id.txt";
  const std::optional<std::string> held = readFile(kFile);
  std::string id = held.value_or("");
  id.erase(std::remove_if(id.begin(), id.end(), [](unsigned char c) { return !std::isalnum(c); }), id.end());
  // Fewer than 16 letters and digits do not count as an id, so a missing, empty or cut file gets a
  // new one. A file that exists but could not be read is left as it is, and the new id is then not
  // kept.
  if (id.size() < 16) {
    id = md5(secureRandom(16));
    if (held || !fileExists(kFile)) writeFile(kFile, id);
  }
  return id;
}

// Something that a person looks at, not a picture in memory.
bool hasScreen() {
  const char* driver = SDL_GetCurrentVideoDriver();
  return driver && std::string_view(driver) != "offscreen" && std::string_view(driver) != "dummy";
}

int askOnScreen(const std::string& title, const std::string& message,
                const std::vector<std::string>& labels) {
  std::vector<SDL_MessageBoxButtonData> buttons;
  for (size_t i = 0; i < labels.size(); ++i)
    buttons.push_back(
        {i == 0 ? Uint32(SDL_MESSAGEBOX_BUTTON_RETURNKEY_DEFAULT) : 0, int(i) + 1, labels[i].c_str()});
  SDL_MessageBoxData box{};
  box.flags = SDL_MESSAGEBOX_INFORMATION | SDL_MESSAGEBOX_BUTTONS_LEFT_TO_RIGHT;
  box.title = title.c_str();
  box.message = message.c_str();
  box.numbuttons = int(buttons.size());
  box.buttons = buttons.data();
  int pressed = 1;
  // Buttons are numbered from 1, and SDL reports -1 for a box closed without a choice, which max()
  // turns into the first button; a box that fails to open counts the same.
  return SDL_ShowMessageBox(&box, &pressed) == 0 ? std::max(pressed, 1) : 1;
}

}  // namespace

Device& device() {
  static Device device;
  return device;
}

void readDevice() {
  Device& it = device();
  it.platform = SDL_GetPlatform();
  it.environment = "device";
  it.id = readId();
  it.maker = firstLineOf("/sys/class/dmi/id/sys_vendor");
  it.model = firstLineOf("/sys/class/dmi/id/product_name");
  it.language = readLanguage();
  utsname system;
  if (uname(&system) == 0) it.platformVersion = system.release;
  SDL_DisplayMode mode;
  if (SDL_WasInit(SDL_INIT_VIDEO) && SDL_GetDesktopDisplayMode(0, &mode) == 0)
    it.displayWidth = mode.w, it.displayHeight = mode.h;
}

double textureMegabytes() { return textureBytes / kMegabyte; }

double heapMegabytes() {
  const auto heap = mallinfo2();
  // glibc counts large blocks that it maps on their own in hblkhd and not in uordblks, so both are
  // needed.
  return (heap.uordblks + heap.hblkhd) / kMegabyte;
}

bool openUrl(const std::string& url) {
  const auto begins = [&](std::string_view scheme) { return url.starts_with(scheme); };
  if (!begins("https://") && !begins("http://") && !begins("mailto:")) return false;
  if (device().onOpenUrl) return device().onOpenUrl(url);
  return hasScreen() && SDL_OpenURL(url.c_str()) == 0;
}

void showAlert(const std::string& title, const std::string& message, std::vector<std::string> buttons,
               std::function<void(int)> done) {
  if (title.empty() || message.empty())
    return showAlert(title.empty() ? "empty" : title, message.empty() ? "empty" : message, std::move(buttons),
                     std::move(done));
  if (buttons.empty()) buttons.push_back("ok");
  int pressed = 1;
  if (device().onAlert)
    pressed = device().onAlert(title, message);
  else if (hasScreen())
    pressed = askOnScreen(title, message, buttons);
  else
    log(title + ": " + message);
  // The answer is handed to after() with no delay instead of being called here, whether it came
  // from the hook, the box or the log.
  if (done) after(0, [done = std::move(done), pressed] { done(pressed); });
}

}  // namespace engine
