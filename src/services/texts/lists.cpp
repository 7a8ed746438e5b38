/*
 * Reads the text files of a language, merges them into one tree, and turns trees into flat lists
 * and back. eachFile() hands over each file with the branch its folder stands for; shippedTexts()
 * merges these into a tree, while shippedList() strings them together as entries. Files come in
 * two forms, told apart by isFlat(): nested tables, and lists of dotted keys with their texts.
 * Broken files are repaired in memory by blanking lines until the rest can be read.
 */
#include "services/texts/lists.h"

#include "base/content.h"
#include "base/kept_lists.h"
#include "base/list_text.h"
#include "base/text.h"
#include "engine/log.h"

namespace vastel {

namespace {

constexpr std::string_view kNewLine = "<new_line>";

void flattenInto(std::vector<TextEntry>& result, const Value& node, const std::string& key, bool withEmpty) {
  // Numbers and booleans are neither text nor table and are dropped.
  if (node.isText() && (withEmpty || !node.text().empty())) result.push_back({key, std::string(node.text())});
  if (!node.isTable()) return;
  for (const auto [name, value] : node)
    flattenInto(result, value, key.empty() ? name.text() : key + "." + name.text(), withEmpty);
}

// The branch that a file of a language fills: none for ru/menu, "npc" for ru/npc/ignat.
std::string branchOf(std::string_view file, std::string_view folder) {
  // For "texts/ru/a/b/c" in the folder "texts/ru" the inside is "a/b/c" and the branch "a.b"; the
  // file's own name never counts.
  const std::string_view inside = file.substr(folder.size() + 1);
  const size_t slash = inside.rfind('/');
  return slash == std::string_view::npos ? "" : replaceAll(std::string(inside.substr(0, slash)), "/", ".");
}

template <class Take>
void eachFile(std::string_view language, Take take) {
  const std::string folder = "texts/" + std::string(language);
  for (const std::string& file : contentFiles(folder)) {
    const std::string name = "content/" + file + ".lua";
    const auto read = [&] { return readTexts(name, engine::Folder::resources); };
    take(keptList(engine::pathOf(name, engine::Folder::resources), read), branchOf(file, folder));
  }
}

// The text between its marks. Quotes stand in long marks; only where those would end too early is it escaped.
std::string delimited(const std::string& text) {
  if (text.find('"') == std::string::npos && text.find('\\') == std::string::npos) return '"' + text + '"';
  // With a final "]" the closing mark would match one character early and cut the text short.
  if (text.find("]]") == std::string::npos && !text.ends_with(']')) return "[[" + text + "]]";
  // Backslashes go first; otherwise those added before the quotes would be doubled as well.
  return '"' + replaceAll(replaceAll(text, "\\", "\\\\"), "\"", "\\\"") + '"';
}

// Blanks a line, counted from 1, so that the later ones keep their numbers; false when it is blank already.
bool blankLine(std::string& text, int line) {
  size_t from = 0;
  for (; line > 1; --line) from = text.find('\n', from) + 1;
  const size_t end = std::min(text.find('\n', from), text.size());
  // The answer tells readTexts() whether this round changed anything, which is what ends its loop.
  const bool hadWords = text.find_first_not_of(' ', from) < end;
  std::fill(text.begin() + from, text.begin() + end, ' ');
  return hadWords;
}

// Blanks the entries of a flat list that do not stand for themselves, each on its own line.
bool blankBrokenEntries(std::string& text) {
  bool isChanged = false;
  int line = 1;
  for (size_t from = 0; from < text.size(); ++line) {
    const size_t end = std::min(text.find('\n', from), text.size());
    const std::string_view entry(text.data() + from, end - from);
    // Only lines beginning with {" are tried, each read as a list of its own. Blanking keeps the
    // length of the text, so the positions used here stay right.
    if (entry.starts_with("{\"") && !readList(entry).error.empty()) isChanged |= blankLine(text, line);
    from = end + 1;
  }
  return isChanged;
}

// Looks at the first entry only, so a file has to keep to one form throughout.
bool isFlat(const Value& file) { return file[1][1].isText(); }

// Completes a language with what waits for its translation.
void lendEnglish(const Value& tree) {
  const Value waiting = content("texts/waiting");
  // English is loaded only if something waits. The call does not come back here, because
  // shippedTexts() lends nothing to English itself.
  const Value english = waiting.length() > 0 ? shippedTexts("en") : Value();
  for (const Value& key : waiting.items()) {
    const Value lent = Value::table();
    // Value(lent) is a second handle to the same table, so the edit lands in lent. That tree holds
    // just this one key, which keeps fillGaps() from lending anything else.
    Value(lent).edit(textPath(key.text()), english.get(textPath(key.text())));
    fillGaps(tree, lent);
  }
}

}  // namespace

std::vector<Key> textPath(std::string_view dotted) {
  std::vector<Key> path;
  // "a.b" gives "a" and "b". The <= lets a last empty part through: "a." gives "a" and "", and an
  // empty text gives one empty key.
  for (size_t from = 0; from <= dotted.size();) {
    const size_t dot = std::min(dotted.find('.', from), dotted.size());
    path.emplace_back(dotted.substr(from, dot - from));
    from = dot + 1;
  }
  return path;
}

void storeText(Value tree, const TextEntry& entry) {
  const std::vector<Key> path = textPath(entry.key);
  tree.edit(path, replaceAll(entry.text, kNewLine, "\n"));
}

std::vector<TextEntry> flatten(const Value& tree, std::string_view prefix, bool withEmpty) {
  std::vector<TextEntry> result;
  flattenInto(result, tree, std::string(prefix), withEmpty);
  return result;
}

void layOver(Value tree, const Value& upper) {
  for (const auto [key, value] : upper) {
    // Branches merge only where both sides are tables; otherwise the upper value replaces the
    // lower, even a whole branch by a single text.
    if (value.isTable() && tree[key].isTable())
      layOver(tree[key], value);
    else
      tree.set(key, value);
  }
}

void fillGaps(Value tree, const Value& other) {
  for (const auto [key, value] : other) {
    // Only nothing counts as a gap. What goes in is a copy, so later edits of this tree leave the
    // other as it was.
    const Value& own = tree[key];
    if (own.isNothing())
      tree.set(key, value.copy());
    else if (own.isTable() && value.isTable())
      fillGaps(own, value);
  }
}

Value readTexts(const std::string& file, engine::Folder folder) {
  std::string text = engine::readFile(file, folder).value_or("return {}");
  // Each round first blanks all entries that fail on their own, or else the line named by the
  // error, and reads again. A round that finds nothing left to blank gives up with an empty table.
  // A missing file reads as an empty list.
  for (;;) {
    ListResult list = readList(text);
    if (list.error.empty()) return list.value;
    engine::log(file + ":" + std::to_string(list.line) + ": " + list.error);
    if (!blankBrokenEntries(text) && !blankLine(text, list.line)) return Value::table();
  }
}

Value shippedTexts(std::string_view language) {
  Value tree = Value::table();
  eachFile(language, [&](const Value& file, const std::string& branch) {
    // Flat entries carry their full keys and go in from the root, whatever folder the file is in;
    // nested files go below their branch.
    if (isFlat(file)) {
      for (const TextEntry& entry : readTextList(file)) storeText(tree, entry);
    } else {
      Value root = tree;
      if (!branch.empty())
        for (Key step : textPath(branch)) root = root.sub(step);
      layOver(root, file);
    }
  });
  if (language != "en") lendEnglish(tree);
  return tree;
}

std::vector<TextEntry> shippedList(std::string_view language) {
  std::vector<TextEntry> result;
  eachFile(language, [&](const Value& file, const std::string& branch) {
    for (TextEntry& entry : isFlat(file) ? readTextList(file) : flatten(file, branch, true))
      result.push_back(std::move(entry));
  });
  return result;
}

std::string listText(const std::vector<TextEntry>& list, bool onlyLines) {
  std::string result = onlyLines ? "" : "return{\n";
  for (const TextEntry& entry : list)
    result += "{\"" + entry.key + "\"," + delimited(replaceAll(entry.text, "\n", kNewLine)) + "},\n";
  return onlyLines ? result : result + "}";
}

std::vector<TextEntry> readTextList(const Value& list) {
  std::vector<TextEntry> result;
  for (const Value& entry : list.items()) {
    const std::string key = entry[1].str();
    // The entry is kept with an empty text, so that getDuplicateInLocalization() can report it.
    if (entry[2].isNothing()) engine::log("No text in the entry " + key);
    result.push_back({key, entry[2].isNothing() ? "" : entry[2].str()});
  }
  return result;
}

}  // namespace vastel
