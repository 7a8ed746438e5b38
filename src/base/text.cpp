/*
 * Looks up the words of the game in the strings tree and fills them in. tr() walks a dotted key
 * with textAt() and can pass the text to fillIn(), which swaps each named placeholder for its
 * figure or text. findText() goes the opposite way and searches the tree for a text to recover its
 * keys.
 */
#include "base/text.h"

#include <algorithm>

#include "base/registry.h"
#include "base/wording.h"
#include "engine/log.h"

namespace vastel {

const Value& textAt(const Value& tree, std::string_view key) {
  const Value* node = &tree;
  for (size_t from = 0; from <= key.size();) {
    // The last part has no dot after it, so it ends with the key, and the next start then lies
    // beyond the key and ends the loop.
    const size_t dot = std::min(key.find('.', from), key.size());
    node = &(*node)[Key(key.substr(from, dot - from))];
    from = dot + 1;
  }
  return *node;
}

std::string tr(std::string_view key) {
  const Value& found = textAt(strings, key);
  if (found.isText()) return std::string(found.text());
  engine::logOnce("No text for " + std::string(key));
  return std::string(key);
}

std::string tr(std::string_view key, Fillings fillings) { return fillIn(tr(key), fillings); }

std::string joined(const std::vector<std::string>& parts, std::string_view between) {
  std::string text;
  for (const std::string& part : parts) text.append(text.empty() ? "" : between).append(part);
  return text;
}

int wordForm(int64_t count) {
  const int64_t tens = count % 100, ones = count % 10;
  // Checked before the last digit: 112 gives 3, while 122 gives 2.
  if (tens >= 11 && tens <= 19) return 3;
  return ones == 1 ? 1 : ones >= 2 && ones <= 4 ? 2 : 3;
}

std::string replaceAll(std::string text, std::string_view what, std::string_view with) {
  // Goes on behind what was put in, so a replacement that holds the searched text isn't replaced
  // again.
  for (size_t at = text.find(what); at != std::string::npos; at = text.find(what, at + with.size()))
    text.replace(at, what.size(), with);
  return text;
}

std::string fillIn(std::string_view text, Fillings fillings) {
  std::string result(text);
  for (const auto& [name, filling] : fillings)
    result = replaceAll(std::move(result), "<" + std::string(name) + ">",
                        filling.isNumber() ? figure(filling.number()) : filling.str());
  return result;
}

Value findText(std::string_view text) {
  // Trees hold line breaks either as such or written out.
  const auto plain = [](std::string_view from) {
    std::string result(from);
    for (size_t at = 0; (at = result.find('\n', at)) != std::string::npos;)
      result.replace(at, 1, "<new_line>");
    return result;
  };
  const bool hasLines = text.find('\n') != std::string_view::npos;
  const std::string wanted = hasLines ? plain(text) : std::string(text);
  std::vector<Key> path;
  const std::function<bool(const Value&)> search = [&](const Value& branch) {
    for (const auto& [key, entry] : branch) {
      path.push_back(key);
      // On a match the path is left as it stands and holds the keys from the root to the text.
      if (entry.isTable() ? search(entry)
                          : entry.isText() && (hasLines ? plain(entry.text()) : entry.text()) == wanted)
        return true;
      path.pop_back();
    }
    return false;
  };
  if (!search(strings)) return {};
  Value result = Value::table();
  for (const Key key : path) result.push(key);
  return result;
}

}  // namespace vastel
