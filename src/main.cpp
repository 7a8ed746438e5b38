/*
 * Reads the command line, opens the game and runs its loop until that ends, then closes the game.
 * A message from the command line ends the program early, with 2 for an error and 0 otherwise; a
 * game that can't open ends it with 1.
 */
#include <cstdio>

#include "engine/window.h"
#include "start/entry.h"

int main(int count, char** words) {
  const vastel::CommandLine line = vastel::readCommandLine({words + 1, words + count});
  if (!line.message.empty()) {
    std::fputs(line.message.c_str(), line.isError ? stderr : stdout);
    return line.isError ? 2 : 0;
  }
  if (const std::string trouble = vastel::openGame(line.options); !trouble.empty()) {
    std::fprintf(stderr, "Vastel Survival cannot start: %s\n", trouble.c_str());
    return 1;
  }
  vastel::beginGame();
  engine::runLoop();
  vastel::closeGame();
}
