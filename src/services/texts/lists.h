#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "base/value.h"
#include "engine/files.h"

// The texts as they lie in content/texts/: one folder for each language, any number of files in it. A file
// holds part of the tree, or a flat list of {"dotted.key","text"} as translators send it. A folder below the
// language's names the branch that its files fill: ru/npc/ignat.lua is part of `npc`.
namespace vastel {

struct TextEntry {
  std::string key;  // dotted
  std::string text;
};

// The keys of a dotted key.
std::vector<Key> textPath(std::string_view dotted);
// Puts a text into a tree at its dotted key, missing branches made; "<new_line>" becomes a line break.
void storeText(Value tree, const TextEntry& entry);
// The other way: every text of a tree by its dotted key, in the order of the tree. Empty texts only when
// asked.
std::vector<TextEntry> flatten(const Value& tree, std::string_view prefix = {}, bool withEmpty = false);
// Lays one tree over another: branches meet, texts replace.
void layOver(Value tree, const Value& upper);
// Takes over from another tree what this one lacks; whatever stands at a key stays, false included.
void fillGaps(Value tree, const Value& other);

// The list that a file holds. A line that is broken is logged and left out; the others stay.
Value readTexts(const std::string& file, engine::Folder folder);

// The shipped texts of a language as one tree, with those in English that still wait for their translation
// (texts/waiting.lua); and as the list that translators work with. Entries of a flat file come as they stand
// there, doubles and empty texts too.
Value shippedTexts(std::string_view language);
std::vector<TextEntry> shippedList(std::string_view language);

// A list as text: "return{", a line for each entry, "}". Reading gives the entries in order.
std::string listText(const std::vector<TextEntry>& list, bool onlyLines = false);
std::vector<TextEntry> readTextList(const Value& list);

}  // namespace vastel
