/*
 * Writes each line to standard error and hands those that begin with "ERROR" on to onError, if one
 * is set.
 */
#include "engine/log.h"

#include <cstdio>
#include <string>
#include <unordered_set>

namespace engine {

void log(std::string_view line) {
  std::fprintf(stderr, "%.*s\n", int(line.size()), line.data());
  if (onError && line.starts_with("ERROR")) onError(line);
}

void logOnce(std::string_view line) {
  static std::unordered_set<std::string> said;
  if (said.emplace(line).second) log(line);
}

}  // namespace engine
