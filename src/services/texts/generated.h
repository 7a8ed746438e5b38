#pragma once

#include <string_view>

#include "base/value.h"

namespace vastel {

// Completes a freshly loaded tree with the texts that are made of others (the rules lie in
// texts/generated.lua), each wholly of the language's own words. Run it once on a tree: some rules extend
// what stands there.
void generateTexts(Value tree, std::string_view language);

// The texts that are the same whatever the language list says: the store's name, each language's own words
// for the language dialog, the address under the chat rules, the changes of older versions.
void setFixedTexts(Value tree, std::string_view language);

}  // namespace vastel
