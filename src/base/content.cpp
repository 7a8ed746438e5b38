#include "base/content.h"

#include <filesystem>

#include "base/constants.h"
#include "base/kept_lists.h"
#include "base/list_text.h"
#include "engine/files.h"
#include "engine/log.h"

namespace vastel {

namespace {

Value readListFile(const std::string& name, engine::Folder folder) {
  const std::optional<std::string> text = engine::readFile(name, folder);
  if (!text) {
    engine::log("The list " + name + " is missing.");
    return {};
  }
  ListResult result = readList(*text);
  if (result.error.empty()) return result.value;
  engine::log(name + ":" + std::to_string(result.line) + ": " + result.error);
  return {};
}

}  // namespace

Value runScript(std::string_view name, engine::Folder folder) {
  const std::string file(name);
  Value list = keptList(engine::pathOf(file, folder), [&] { return readListFile(file, folder); });
  return list.isTable() ? list : Value();
}

std::vector<std::string> contentFiles(std::string_view folder) {
  namespace fs = std::filesystem;
  const fs::path root = engine::pathOf("content", engine::Folder::resources);
  std::vector<std::string> paths;
  std::error_code error;
  for (fs::recursive_directory_iterator at(root / folder, error), end; !error && at != end;
       at.increment(error))
    if (at->path().extension() == ".lua")
      paths.push_back(at->path().lexically_relative(root).replace_extension().generic_string());
  std::sort(paths.begin(), paths.end());
  return paths;
}

Value content(std::string_view path, bool mayOverride) {
  if (TEST_BUILD && mayOverride) {
    const std::string working = std::string(path.substr(path.rfind('/') + 1)) + ".lua";
    if (engine::fileExists(working))
      if (Value list = runScript(working)) return list;
  }
  const Value list = runScript("content/" + std::string(path) + ".lua", engine::Folder::resources);
  return list ? list : Value::table();
}

}  // namespace vastel
