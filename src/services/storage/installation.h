#pragma once

#include <functional>
#include <optional>
#include <string>
#include <string_view>

namespace vastel {

// Keys, tokens and addresses of this installation. They stand in the file installation.json of the documents
// folder (with a twin), which the first start writes; whoever runs a server of his own changes them there.
// Answers the text under a name; one that the file lacks is made and kept. Nothing when it could not
// be kept: the next start would not know it.
std::optional<std::string> installation(std::string_view name, const std::function<std::string()>& make);

// Lower-case letters and digits that nobody can guess.
std::string randomKey(int length);

}  // namespace vastel
