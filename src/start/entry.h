#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <utility>
#include <vector>

namespace vastel {

// How a run is to be started: what the command line says.
struct StartOptions {
  std::string home;       // the player's files and caches in one folder; empty: where the desktop keeps them
  std::string resources;  // what the game ships; empty: beside the program, or where it was installed
  std::string language;   // instead of the device's, or of the one chosen before
  std::string link;       // that the game was opened by
  std::optional<uint64_t> seed;
  std::vector<std::pair<std::string, std::string>> flags;  // {name, value}
  int width = 1280, height = 720;
  bool isFullscreen = false;
  bool isOffscreen = false;
};

// Reads the command line. What it answers instead of options is to be printed, and the program ends: the
// help, the version, or what was wrong with the line.
struct CommandLine {
  StartOptions options;
  std::string message;
  bool isError = false;
};
CommandLine readCommandLine(const std::vector<std::string>& words);

// Prepares folders, flags, fonts and the window; answers why not when that fails, else nothing.
std::string openGame(const StartOptions& options);
// A run as one of the phones signs in, buys and plans its reminders with stand-ins; openGame sees to that.
void useStoreStandIns();
// An update changes what the game ships. Copies in the caches that are older than their originals go, above
// all those of the map, and so do those that are cut; they are made anew when they are needed.
void forgetOldCopies(const std::string& originals, const std::string& copies);
// Lets the game begin: one second later the loading sequence starts.
void beginGame();
// Ends it: empties all slots and closes the window.
void closeGame();

}  // namespace vastel
