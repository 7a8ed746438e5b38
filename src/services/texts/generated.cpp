/*
 * Makes texts out of other texts in the same tree, following a list of rules, and sets the entries
 * for the platform and the language dialog. generateTexts() goes through the rules in order and
 * gives each pair of rule and member a RuleWriter, which fills the rule's patterns from the tree
 * and writes the outcome back into it. A later rule therefore sees what an earlier one wrote, so
 * the order of the rules matters. The tree is passed by value but is a handle: the changes reach
 * the caller's tree.
 */
#include "services/texts/generated.h"

#include <optional>

#include "base/constants.h"
#include "base/content.h"
#include "base/text.h"
#include "engine/text_layout.h"
#include "services/texts/lists.h"

namespace vastel {

namespace {

// Digits only: "12" passes, while "", "-3" and "1 2" do not. The conversions to numbers below rely
// on this check.
bool isNumber(std::string_view text) {
  return !text.empty() && text.find_first_not_of("0123456789") == std::string_view::npos;
}

// As it stands within a sentence: "Buah Paskah" is "buah Paskah" there.
std::string withSmallLetter(const std::string& text) {
  return engine::lowerCase(engine::textPart(text, 1, 1)) + engine::textPart(text, 2);
}

// Applies one rule for one of its members.
class RuleWriter {
 public:
  RuleWriter(Value tree, const Value& rule, std::string member)
      : tree_(std::move(tree)), rule_(rule), member_(std::move(member)) {}

  // "ifMissing" protects whatever stands at the key, and "needs" names another entry that has to
  // exist. When value() answers nothing, the entry stays as it was.
  void write() {
    const std::string key = of("key");
    if (rule_["ifMissing"] && !textAt(tree_, key).isNothing()) return;
    if (rule_["needs"] && textAt(tree_, of("needs")).isNothing()) return;
    if (Value made = value(key)) tree_.edit(textPath(key), made);
  }

 private:
  // A field of the rule with the member put in.
  std::string of(Key field) const { return replaceAll(rule_[field].str(), "*", member_); }

  // The first form that the rule has wins: "same", then "list", then "words". A rule with none of
  // them makes a record.
  Value value(const std::string& key) const {
    if (rule_["same"]) return textAt(tree_, of("same"));
    if (rule_["list"]) return list();
    if (rule_["words"].isNothing()) return record(key);
    return words();
  }

  Value words() const {
    std::optional<std::string> text = filled(of("words"));
    if (!text) return {};
    // The cut comes before the lowering, so "without" has to be spelled with the capitals of the
    // filled text.
    if (rule_["without"]) text = replaceAll(*text, rule_["without"].text(), "");
    return rule_["lower"] ? engine::lowerCase(*text) : *text;
  }

  Value record(const std::string& key) const {
    const Value& old = textAt(tree_, key);
    // With keep = "there" only a table that already stands is extended. Any other "keep" also
    // extends it, but starts a new one where none stands; without "keep" the old table is
    // replaced, other fields included.
    if (rule_["keep"].text() == "there" && !old.isTable()) return {};
    Value result = rule_["keep"] && old.isTable() ? old : Value::table();
    for (Key field : {Key("name"), Key("description"), Key("text")}) {
      if (rule_[field].isNothing()) continue;
      const std::optional<std::string> text = filled(of(field));
      if (!text) return {};
      result.set(field, *text);
    }
    return result;
  }

  Value list() const {
    Value result = Value::table();
    // A pattern with a missing reference leaves a gap and the others keep their positions: if the
    // second of three fails, entries 1 and 3 are set.
    for (const auto [position, pattern] : rule_["list"])
      if (const auto text = filled(pattern.str())) result.set(position, *text);
    return result;
  }

  // The pattern with its references replaced; nothing when one of them is missing.
  std::optional<std::string> filled(const std::string& pattern) const {
    std::string result;
    size_t from = 0;
    // In "Key: {door.name}" the braces are at 5 and 15, so the reference is the 9 characters
    // between them and the search goes on at 16. Text put in is not searched for braces again.
    // Each brace has to be closed.
    for (size_t open; (open = pattern.find('{', from)) != std::string::npos;) {
      const size_t close = pattern.find('}', open);
      const std::optional<std::string> text = reference(pattern.substr(open + 1, close - open - 1));
      if (!text) return {};
      result += pattern.substr(from, open - from) + *text;
      from = close + 1;
    }
    return result + pattern.substr(from);
  }

  std::optional<std::string> reference(std::string key) const {
    // The question mark ends the whole reference, so it goes before the split. Only the first bar
    // splits: "withState|barrel.name|ready" leaves "barrel.name|ready" in count.
    const bool isOptional = key.ends_with('?');
    if (isOptional) key.pop_back();
    std::string count;
    if (const size_t bar = key.find('|'); bar != std::string::npos) {
      count = key.substr(bar + 1);
      key.resize(bar);
    }
    // Tried before the plain lookup; a key with a hyphen that is no range falls through to it.
    if (const std::optional<std::string> lines = range(key)) return lines;
    const Value& found = textAt(tree_, key);
    if (!count.empty() && !isNumber(count)) return named(found.text(), count);
    // A table without a count is a list of lines. With one it holds word forms: count 5 gives "5",
    // the language's timeGap (a space if it sets none) and the form for 5.
    if (found.isTable())
      return count.empty() ? lines(found)
                           : count + std::string(tree_["timeGap"].text(" ")) + counted(found, count);
    if (found.isText()) return count.empty() ? found.str() : fillIn(found.text(), {{"num", count}});
    // Neither a table nor a text stands there: an optional reference becomes empty, any other
    // makes the whole pattern fail.
    return isOptional ? std::optional<std::string>("") : std::nullopt;
  }

  // withState|barrel.name|ready: how the language joins a name with what is said of it.
  std::optional<std::string> named(std::string_view shape, const std::string& keys) const {
    // Both parts are references themselves, and since only the first bar splits, the state may
    // carry a count of its own. Without a bar the state is empty, which is not the same as
    // missing.
    const size_t bar = keys.find('|');
    const std::optional<std::string> name = reference(keys.substr(0, bar));
    const std::optional<std::string> state =
        bar == std::string::npos ? std::string() : reference(keys.substr(bar + 1));
    if (!name || !state) return {};
    const auto within = [&](std::string_view placeholder, const std::string& text) {
      // A part that opens the shape keeps its capital: in "<state> <name>" only the name gets a
      // small letter.
      const bool isSmall = tree_["nameWithin"].text() == "small" && !shape.starts_with(placeholder);
      return isSmall ? withSmallLetter(text) : text;
    };
    return fillIn(shape, {{"name", within("<name>", *name)}, {"state", within("<state>", *state)}});
  }

  static std::string counted(const Value& forms, const std::string& count) {
    return forms[wordForm(std::stoll(count))].str();
  }
  static std::string lines(const Value& list) {
    std::string result;
    // The break goes before each line, the first included, whereas range() puts breaks only
    // between lines.
    for (const Value& line : list.items()) result += "\n" + line.str();
    return result;
  }

  // list.13-16: those entries, a line each.
  std::optional<std::string> range(const std::string& key) const {
    // In "list.13-16" the dot is at 4 and the dash at 7, which gives "13", "16" and the list
    // "list". The last dot and dash count, so hyphens earlier in the key do no harm.
    const size_t dot = key.rfind('.'), dash = key.rfind('-');
    if (dot == std::string::npos || dash == std::string::npos || dash < dot) return {};
    const std::string first = key.substr(dot + 1, dash - dot - 1), last = key.substr(dash + 1);
    if (!isNumber(first) || !isNumber(last)) return {};
    const Value& list = textAt(tree_, key.substr(0, dot));
    std::string result;
    for (int i = std::stoi(first); i <= std::stoi(last); ++i) {
      // One entry without a text fails the whole range.
      if (!list[i].isText()) return {};
      result += (result.empty() ? "" : "\n") + list[i].str();
    }
    return result;
  }

  Value tree_;
  // A reference, not a copy: a writer must not outlive its rule.
  const Value& rule_;
  std::string member_;
};

}  // namespace

void generateTexts(Value tree, std::string_view language) {
  for (const Value& rule : content("texts/generated").items()) {
    if (rule["notIn"].text() == language) continue;
    const std::vector<Value> members = rule["of"].items();
    // A rule without members runs once, and "*" in its fields becomes nothing.
    if (members.empty()) RuleWriter(tree, rule, "").write();
    for (const Value& member : members) RuleWriter(tree, rule, member.str()).write();
  }
}

void setFixedTexts(Value tree, std::string_view language) {
  const std::string platform = RUSTORE   ? "ruStore"
                               : HUAWEI  ? "AppGallery"
                               : ANDROID ? "Google Play"
                               : IOS     ? "Game Center"
                                         : "Other";
  tree.set("platformName", platform);
  // Extends the text that stands there, so a second call on the same tree would add the platform
  // twice.
  tree.set("notAccessAccount", std::string(tree["notAccessAccount"].text()) + " " + platform);

  const struct {
    Key key, field;
  } tables[] = {{"language", "name"}, {"lang_ok", "ok"}, {"lang_cancel", "cancel"}, {"reboot", "reboot"}};
  const std::vector<Value> languages = content("texts/languages").items();
  // Turns the list of languages round: the "ok" of the language with the id "de" ends up at
  // lang_ok.de.
  for (const auto& [key, field] : tables) {
    Value table = Value::table();
    for (const Value& one : languages) table.set(one["id"], one[field]);
    tree.set(key, table);
  }
  for (const Value& one : languages) {
    tree.set("language_" + one["id"].str(), one["notice"]);
    tree.set("language_choose_" + one["id"].str(), one["question"]);
  }
  tree.set("list_changes", content("texts/old_changes")[std::string_view(language == "ru" ? "ru" : "en")]);
}

}  // namespace vastel
