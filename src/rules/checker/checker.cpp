#include "rules/checker/checker.h"

#include <algorithm>
#include <map>

#include "base/constants.h"
#include "base/content.h"
#include "base/helpers.h"
#include "base/start_action.h"
#include "engine/files.h"
#include "engine/log.h"
#include "rules/craft/deed.h"

namespace vastel::checker {

namespace {

// What a form says under a key, itself or by the form that it goes on from.
Value inForm(const Value& form, Key key) {
  if (form.has(key) || !form["+"]) return form[key];
  return inForm(grammar()[form["+"]], key);
}

// Whether a key of actions does anything where only some of its parts are used.
bool works(const action::Rule& rule, const Value& acts) {
  const auto has = [&](Key word) { return indexOf2(acts, Value(word)) != 0; };
  return ((rule.holds && has("asks")) || (rule.apply && has("does")) || (rule.follow && has("follows"))) &&
         (rule.of.isNone() || has(rule.of));
}

// A text; or the entries of a list with points between them.
std::string shown(const Value& value) {
  std::string text;
  for (const Key entry : value.path()) text += (text.empty() ? "" : ".") + entry.text();
  return "\"" + (value.isTable() ? text : value.str()) + "\"";
}

class Walk {
 public:
  std::string who;  // the record that is read
  std::vector<std::string> faults;

  void check(const Value& value, const Value& form, const std::string& where) {
    if (!value || form.text() == "any") return;
    if (form.isTable()) return checkTable(value, form, where);
    if (const Value named = grammar()[form]) return check(value, named, where);
    std::string kinds = form.str();
    for (size_t from = 0, to = 0; to != std::string::npos; from = to + 1) {
      to = kinds.find('|', from);
      const Key kind = std::string_view(kinds).substr(from, to - from);
      if (value.isTable() && grammar()[kind]) return checkTable(value, grammar()[kind], where);
      if (isKnown(kind, value)) return;
      if (kind == Key("note") || kind == Key("reminder"))
        return void((kind == Key("note") ? notes_ : reminders_).emplace(shown(value), nameOf(where)));
    }
    std::ranges::replace(kinds, '|', '/');
    note(where, "is " + shown(value) + ", no " + kinds);
  }

  // What is remembered and what is asked for must meet, in whichever records.
  void compareNotes() {
    for (const auto& [path, where] : reminders_)
      if (!notes_.contains(path)) faults.push_back(where + " is " + path + ", which nothing notes");
    for (const auto& [path, where] : notes_)
      if (!reminders_.contains(path)) faults.push_back(where + " is " + path + ", for which nothing asks");
  }

 private:
  std::string nameOf(const std::string& where) const { return who + ": " + where; }
  void note(const std::string& where, const std::string& fault) {
    faults.push_back(nameOf(where) + (where.empty() ? "" : " ") + fault);
  }

  void checkTable(const Value& value, const Value& form, const std::string& where) {
    if (!value.isTable()) return note(where, "is " + shown(value) + ", no list");
    const bool isLong = form[2] == Value("...");
    for (const auto& [key, field] : value) {
      const std::string below = where + (where.empty() ? "" : ".") + key.text();
      if (key.isNumber() && (isLong || form.has(key)))
        check(field, form[isLong ? Key(1) : key], below);
      else
        checkField(key, field, form, below);
    }
    if (const Value whole = inForm(form, "?"); whole && !isKnown(whole, value))
      note(where, "is " + shown(value) + ", no " + whole.str());
  }

  void checkField(Key key, const Value& field, const Value& form, const std::string& where) {
    const Value own = inForm(form, key), acts = inForm(form, "!"), other = inForm(form, "*");
    const action::Rule* rule = acts ? action::ruleOf(key) : nullptr;
    if (own)
      check(field, own, where);
    else if (rule && own.isNothing() && works(*rule, acts))
      check(field, grammar()["keys"][key], where);
    else if (rule)
      note(where, "has no effect there");
    else if (other)
      check(field, other, where);
    else
      note(where, "is unknown there");
  }

  std::map<std::string, std::string> notes_, reminders_;  // their paths, and where they stand first
};

// A list and those of the folder of its name; or the one working copy of them that an editor has saved.
std::vector<std::string> filesOf(const std::string& list) {
  if (TEST_BUILD && engine::fileExists(list.substr(list.rfind('/') + 1) + ".lua")) return {list};
  std::vector<std::string> files = contentFiles(list);
  if (engine::fileExists("content/" + list + ".lua", engine::Folder::resources)) files.push_back(list);
  return files;
}

// Each record with a template names a row of the list of templates, or another one of its own list.
void checkList(Walk& walk, const std::string& file, const Value& form, const Value& templates) {
  const Value records = content(file, true);
  for (const auto& [position, record] : records) {
    walk.who = file + ".lua " + (record["id"] ? record["id"] : Value(position)).str();
    if (const Value& kind = record["template"];
        kind && !indexOfList(templates, "id", kind) && !indexOfList(records, "id", kind))
      walk.faults.push_back(walk.who + ": template is " + shown(kind) + ", no template");
    walk.check(record, form, "");
  }
}

}  // namespace

std::vector<std::string> findFaults(const Value& record, Key form, const std::string& who) {
  Walk walk;
  walk.who = who;
  walk.check(record, grammar()[form], "");
  walk.compareNotes();
  return walk.faults;
}

std::vector<std::string> findFaults() {
  Walk walk;
  for (const Value& row : grammar()["lists"].items()) {
    const Value templates = row[2] ? content(row[2].text()) : Value();
    for (const Value& list : row.items())
      if (list.text().find('/') != std::string::npos)
        for (const std::string& file : filesOf(list.str())) checkList(walk, file, row[1], templates);
  }
  walk.compareNotes();
  return walk.faults;
}

static const StartAction checked("55%", "checker", [](StartPause) {
  if (TEST_BUILD)
    for (const std::string& fault : findFaults()) engine::logOnce("ERROR: " + fault);
});

}  // namespace vastel::checker
