#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "base/value.h"
#include "engine/files.h"

namespace vastel {

// A shipped content list by its path below content/, without ending: content("items/item_list"). A list that
// does not parse is logged with its line and reads as an empty table. With mayOverride, test builds take a
// working copy of the same stem from the documents folder, as the editors write it, if there is a good one.
Value content(std::string_view path, bool mayOverride = false);

// The paths of all content lists in a folder below content/ and in its folders, sorted, ready for content().
std::vector<std::string> contentFiles(std::string_view folder);

// A list that rooms add to: its own file, continued by every file in the folder of the same name, as
// images/image_list.lua by images/image_list/battle.lua. Rows follow one another, also those of named lists.
Value joinedContent(std::string_view path);
// The same for the programs that make pictures and sounds, which read files in their own way.
Value joinedList(const std::string& file, const std::function<Value(const std::string& file)>& read);

// Completes each row that names a `template` from the template of that id, which may name one in turn, down
// to the deepest field. Answers the list.
Value fromTemplates(const Value& list, const Value& templates);

// The list that a file holds in the editors' notation; nothing when it is missing or holds no list.
Value runScript(std::string_view name, engine::Folder folder = engine::Folder::documents);

}  // namespace vastel
