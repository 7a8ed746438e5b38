/*
 * Reads lists from the shipped content or the documents folder and puts some together from several
 * files. content() goes through runScript, which asks keptList under the file's full path and
 * hands it readListFile as the reader. The joined calls take a main list first, then let
 * continueList add the files of its folder in sorted order, changing the main list in place.
 */
#include "base/content.h"

#include <filesystem>
#include <set>

#include "base/constants.h"
#include "base/helpers.h"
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
  const bool isOurs = folder == engine::Folder::resources;
  engine::log((isOurs ? "ERROR: " : "") + name + ":" + std::to_string(result.line) + ": " + result.error);
  return {};
}

std::set<std::filesystem::path> listsBelow(const std::filesystem::path& folder) {
  std::set<std::filesystem::path> files;
  std::error_code error;
  // With the error code, a missing folder does not throw: the walk ends at once and the set stays
  // empty.
  for (std::filesystem::recursive_directory_iterator at(folder, error), end; !error && at != end;
       at.increment(error))
    if (at->path().extension() == ".lua") files.insert(at->path());
  return files;
}

// Unnamed entries are appended, named tables merged at any depth, and other named values replaced:
// {1, size = 3} continued by {4, size = 5} becomes {1, 4, size = 5}.
void continueList(Value list, const Value& more) {
  for (const auto& [key, part] : more)
    if (!key.isName())
      list.push(part);
    else if (list[key].isTable())
      continueList(list[key], part);
    else
      list.set(key, part);
}

}  // namespace

Value fromTemplates(const Value& list, const Value& templates) {
  for (Value row : list.items())
    while (const Value name = row["template"]) {
      const int position = getPosFromObjList(templates, name);
      if (!position) engine::log("ERROR: no template " + name.str() + " for " + row["id"].str());
      // The name is cleared before gluing, so that the template's own `template` can take its
      // place and lead the loop further up the chain.
      glue3(row.set("template", {}), templates[position]);
    }
  return list;
}

Value runScript(std::string_view name, engine::Folder folder) {
  const std::string file(name);
  Value list = keptList(engine::pathOf(file, folder), [&] { return readListFile(file, folder); });
  return list.isTable() ? list : Value();
}

std::vector<std::string> contentFiles(std::string_view folder) {
  namespace fs = std::filesystem;
  const fs::path root = engine::pathOf("content", engine::Folder::resources);
  std::vector<std::string> paths;
  for (const fs::path& file : listsBelow(root / folder))
    paths.push_back(file.lexically_relative(root).replace_extension().generic_string());
  // The set compares paths folder by folder; as plain texts "a-b" comes before "a/b".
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

Value joinedContent(std::string_view path) {
  const Value list = content(path);
  for (const std::string& part : contentFiles(path)) continueList(list, content(part));
  return list;
}

Value joinedList(const std::string& file, const std::function<Value(const std::string&)>& read) {
  const Value list = read(file);
  for (const std::filesystem::path& part : listsBelow(std::filesystem::path(file).replace_extension()))
    continueList(list, read(part));
  return list;
}

}  // namespace vastel
