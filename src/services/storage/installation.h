#pragma once

#include <functional>
#include <optional>
#include <string>
#include <string_view>

namespace vastel {

// The keys of this installation, under which all saves lie. They stand in the file installation.json of the
// documents folder, which the first start writes, and in its twin; where a disk has changed a letter, the
// twin that is whole holds. Answers the text under a name; one that both lack is made and kept. Nothing when
// it could not be kept, for the next start would not know it, or when a file that can't be read may hold it.
std::optional<std::string> installation(std::string_view name, const std::function<std::string()>& make);

// False when somebody has deleted or moved them while the game runs.
bool isInstalled();

// Lower-case letters and digits that nobody can guess.
std::string randomKey(int length);

}  // namespace vastel
