/*
 * Runs the reader once for each path below a registered folder and keeps the result; any other
 * path is read anew on each call.
 */
#include "base/kept_lists.h"

#include <algorithm>
#include <unordered_map>
#include <vector>

namespace vastel {

namespace {
std::vector<std::string> folders;
}

void keepListsBelow(std::string folder) { folders.push_back(std::move(folder)); }

Value keptList(const std::string& path, const std::function<Value()>& read) {
  if (std::ranges::none_of(folders, [&](const std::string& folder) { return path.starts_with(folder); }))
    return read();
  static std::unordered_map<std::string, Value> lists;
  Value& list = lists[path];
  if (!list) list = read();
  // A copy, so that a caller's changes don't reach the kept list.
  return list.copy();
}

}  // namespace vastel
