#pragma once

#include <string>
#include <vector>

#include "base/value.h"

// The forms in which one condition or effect is written: which fields each kind has, and how an entry becomes
// the answers to them and back. Nothing here draws.
namespace vastel::editor {

// The rows of a drop-down: {text, value} or plain values.
using Rows = std::vector<Value>;

struct FormField {
  enum class Control : uint8_t { search, dropDown, input, checkBox };
  // What a typed text may stand for. Without any of these it stays a text.
  enum Type { kNumber = 1, kDigits = 2, kMaybeNumber = 4, kList = 8, kBoolean = 16 };

  Key name;
  std::string caption;
  Key place;  // the position or the name under which the entry holds it
  Control control = Control::input;
  int types = 0;
  bool isRequired = false;
  Rows (*rows)() = nullptr;
  int most = 0;                      // when given, the number lies between 0 and this
  Value ifLacking = {}, ifNew = {};  // shown for an entry that has none; for a new entry
  int subType = 0;                   // when given, shown only while the field "switch" says so
};

struct EntryForm {
  Key kind;
  std::string title;
  std::vector<FormField> fields;
  // For entries whose shape is not that of their form: from the entry to a record of places, and back.
  Value (*unfold)(const Value& entry) = nullptr;
  Value (*fold)(Value places) = nullptr;
};

// In the order in which they are offered, in the language of the game.
std::vector<EntryForm> needKindList();
std::vector<EntryForm> giveKindList();

// One for each field: the value of the chosen row, the typed text, or whether the box is ticked.
using Answers = std::vector<Value>;

// What the form shows for an entry, or for none.
Answers fillForm(const EntryForm& form, const Value& entry);
bool isAsked(const FormField& field, const Answers& answers);
// What is wrong with the first field that is; empty when all is well. What was left as the entry had it
// passes.
std::string checkForm(const EntryForm& form, const Answers& answers, const Value& entry = {});
// {obj, classId, onAfterWin, onAfterLose}. An entry whose form was not touched comes back as it was; any
// other is made of the fields alone.
Value buildEntry(const EntryForm& form, const Answers& answers, const Value& entry = {});

// "a, 5" is a list, "a" one value, "" nothing.
Value splitAtCommas(std::string text);
Rows numbersFrom(int first, int last);
Rows eventIds();
Rows placeNames();
Rows placeTags();
Rows biomeNames();
// How an event that is put on the map finds its place, in the order in which they count.
Rows placeRules();

}  // namespace vastel::editor
