/*
 * Finds a recipe by trying ever looser readings of a name: the name itself, the name without a
 * mark of its state, without a level or size, without a number, and at last word by word from the
 * dictionary. find calls itself on the shortened name, so marks can stack, and each of those calls
 * may already end in byWords. A result that is nothing lets the next reading try.
 */
#include "words.h"

#include <vector>

namespace pictures {
namespace {

// How a name tells what became of a thing.
constexpr struct {
  std::string_view mark, state;
  bool isBefore;
} kStates[] = {
    {"_broken", "broken", false},         {"_damaged", "broken", false}, {"broken_", "broken", true},
    {"_discharged", "discharged", false}, {"_off", "discharged", false}, {"_dual", "dual", false},
    {"_corpse", "corpse", false},         {"_open", "open", false},
};

std::vector<std::string> split(const std::string& name) {
  std::vector<std::string> words(1);
  for (const char one : name)
    if (one == '_')
      words.emplace_back();
    else
      words.back() += one;
  return words;
}

// "lynx3" and "snow_2" are a lynx and snow.
std::string withoutNumber(std::string word) {
  while (!word.empty() && word.back() >= '0' && word.back() <= '9') word.pop_back();
  return word;
}

}  // namespace

Value Words::find(const std::string& name, const Value& files) const {
  if (const Value& own = files[name]; !own.isNothing()) return own;
  for (const auto& [mark, state, isBefore] : kStates) {
    if (isBefore ? !name.starts_with(mark) : !name.ends_with(mark)) continue;
    const std::string rest = isBefore ? name.substr(mark.size()) : name.substr(0, name.size() - mark.size());
    Value found = find(rest, files);
    if (found.isNothing()) continue;
    // A bare text becomes a list to have room for the state; a table is copied, so that the
    // thing's own recipe stays without it. With two marks the outer one is set last and wins.
    found = found.isText() ? Value::list({found}) : found.copy();
    found.set("state", state);
    return found;
  }
  // Levels and sizes of a thing: the thing itself.
  if (const size_t end = name.rfind('_'); end != std::string::npos) {
    const std::string last = name.substr(end + 1);
    // "vest_IV" and "water_50k" pass, and so does a name that ends in "_".
    if (last.find_first_not_of("IVXL0123456789k") == std::string::npos)
      if (const Value found = find(name.substr(0, end), files); !found.isNothing()) return found;
  }
  if (const std::string plain = withoutNumber(name); plain != name && files.has(plain)) return files[plain];
  return byWords(name);
}

Value Words::byWords(const std::string& name) const {
  const std::vector<std::string> words = split(name);
  Value thing;
  std::string paint;
  // From the end, so that the last known thing in the name wins, and likewise the last paint.
  for (auto word = words.rbegin(); word != words.rend(); ++word) {
    const Value& exact = dictionary_[*word];
    const Value& known = exact.isNothing() ? dictionary_[withoutNumber(*word)] : exact;
    if (thing.isNothing() && known.has(1))
      thing = known;
    else if (known.has("paint") && paint.empty())
      paint = known["paint"].text();
  }
  if (thing.isNothing() || paint.empty()) return thing;
  // What it is made of takes the place of its first material.
  Value result = thing.copy();
  // Paint "steel" turns "wood iron" into "steel iron".
  const std::string old(thing[2].text());
  const size_t rest = old.find(' ');
  result.set(2, paint + (rest == std::string::npos ? "" : old.substr(rest)));
  return result;
}

}  // namespace pictures
