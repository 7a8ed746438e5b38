#include "base/text.h"

#include "base/registry.h"
#include "engine/log.h"

namespace vastel {

const Value& textAt(const Value& tree, std::string_view key) {
  const Value* node = &tree;
  for (size_t from = 0; from <= key.size();) {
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

int wordForm(int64_t count) {
  const int64_t tens = count % 100, ones = count % 10;
  if (tens >= 11 && tens <= 19) return 3;
  return ones == 1 ? 1 : ones >= 2 && ones <= 4 ? 2 : 3;
}

std::string fillIn(std::string_view text, Fillings fillings) {
  std::string result(text);
  for (const auto& [name, filling] : fillings) {
    const std::string mark = "<" + std::string(name) + ">", words = filling.str();
    for (size_t at = result.find(mark); at != std::string::npos; at = result.find(mark, at + words.size()))
      result.replace(at, mark.size(), words);
  }
  return result;
}

}  // namespace vastel
