/*
 * Turns an entry into the answers of its form, checks them, and builds an entry from them again.
 * fillForm, checkForm and buildEntry have to be given the same form and entry, because the later
 * two compare the answers with what the entry would show. What was left alone is copied from the
 * entry instead of being read back from its text. Answers are matched to fields by index, hidden
 * ones included.
 */
#include "screens/editor/entry_forms.h"

#include <algorithm>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"

namespace vastel::editor {

namespace {

using Control = FormField::Control;

Value placesOf(const EntryForm& form, const Value& entry) {
  // A missing entry is passed on as it is, so unfold need not handle one.
  return form.unfold && !entry.isNothing() ? form.unfold(entry) : entry;
}

Value answerFor(const FormField& field, const Value& stored) {
  if (field.control == Control::checkBox) return static_cast<bool>(stored);
  if (field.control == Control::input) {
    if (stored.isNothing()) return "";
    return stored.isTable() ? converter::getTableToText(stored) : stored.str();
  }
  // With nothing stored, a drop-down starts on its first row: the second part of a {text, value}
  // row, or the plain row itself.
  if (!stored.isNothing()) return stored;
  const Rows rows = field.rows();
  if (rows.empty()) return {};
  return rows[0].isTable() ? rows[0][2] : rows[0];
}

Value valueOf(const FormField& field, const Value& answer) {
  // An unticked box becomes nothing, not false.
  if (field.control != Control::input) return answer ? answer : Value();
  const std::string_view text = answer.text();
  if (text.empty()) return {};
  // The order matters: the two words are tried first, then a list if there is a comma, and a
  // number last. With the number and list types, "3,5" is a list and "5" a number.
  if (field.types & FormField::kBoolean && (text == "true" || text == "false")) return text == "true";
  if (field.types & FormField::kList && text.find(',') != std::string_view::npos)
    return splitAtCommas(std::string(text));
  return field.types & (FormField::kNumber | FormField::kMaybeNumber) ? toNumber(text) : answer;
}

// Such a field keeps its value, even one that could not be typed, like a range of quantities.
bool isAsStored(const FormField& field, const Value& answer, const Value& places) {
  // Both sides go through answerFor, so a stored 5 matches the typed "5".
  return places.has(field.place) && answer.sameAs(answerFor(field, places[field.place]));
}

bool isUntouched(const EntryForm& form, const Answers& answers, const Value& entry) {
  // A form that unfolds but cannot fold back does not count as untouched, so its entry is rebuilt
  // from the fields. So is an entry that is no table.
  const bool isOneWay = form.unfold && !form.fold;
  return entry.isTable() && !isOneWay &&
         std::ranges::equal(answers, fillForm(form, entry),
                            [](const Value& a, const Value& b) { return a.sameAs(b); });
}

std::string checkField(const EntryForm& form, const FormField& field, const Value& value) {
  const std::string complaint = "'" + field.caption + "' - " + tr("need_value");
  if (value.isNothing()) return field.isRequired ? complaint : "";
  // A flag passes here, ahead of the test for a number that it would fail.
  if (!(field.types & FormField::kNumber) || value.isFlag()) return "";
  if (!value.isNumber()) {
    const bool namesFlags = field.types & FormField::kBoolean && !form.kind.text().starts_with("set");
    return complaint + " (" + tr("number") + (namesFlags ? "/(true,false))" : ")");
  }
  // With a most of 10, both 0 and 10 pass while -1 and 11 are refused. A most of 0 sets no limits,
  // not even the lower one.
  if (field.most > 0 && (value.number() < 0 || value.number() > field.most))
    return complaint + "(0 - " + std::to_string(field.most) + ")";
  return "";
}

Value assemble(const EntryForm& form, const Answers& answers, const Value& entry) {
  const Value old = placesOf(form, entry);
  Value places = Value::table();
  for (size_t at = 0; at < form.fields.size(); ++at) {
    const FormField& field = form.fields[at];
    // What was filled in for another choice of the switch does not get into the entry.
    if (!isAsked(field, answers)) continue;
    places.set(field.place,
               isAsStored(field, answers[at], old) ? old[field.place].copy() : valueOf(field, answers[at]));
  }
  return form.fold ? form.fold(places) : places;
}

}  // namespace

Answers fillForm(const EntryForm& form, const Value& entry) {
  const Value places = placesOf(form, entry);
  Answers answers;
  for (const FormField& field : form.fields) {
    const Value& otherwise = entry.isNothing() ? field.ifNew : field.ifLacking;
    answers.push_back(answerFor(field, places.has(field.place) ? places[field.place] : otherwise));
  }
  return answers;
}

bool isAsked(const FormField& field, const Answers& answers) {
  // The switch must be the first field of a form that has sub-types, as its answer is looked for
  // there.
  return field.subType == 0 || field.subType == answers.front().whole();
}

std::string checkForm(const EntryForm& form, const Answers& answers, const Value& entry) {
  // An old entry can be accepted unchanged even if it would break today's rules for its fields.
  if (isUntouched(form, answers, entry)) return "";
  const Value places = placesOf(form, entry);
  for (size_t at = 0; at < form.fields.size(); ++at) {
    const FormField& field = form.fields[at];
    if (!isAsked(field, answers) || isAsStored(field, answers[at], places)) continue;
    if (std::string fault = checkField(form, field, valueOf(field, answers[at])); !fault.empty())
      return fault;
  }
  return "";
}

Value buildEntry(const EntryForm& form, const Answers& answers, const Value& entry) {
  // Copied because the page keys are cleared below, which must not reach the stored entry.
  Value built = isUntouched(form, answers, entry) ? entry.copy() : assemble(form, answers, entry);
  Value result = Value::record({{"obj", built}, {"classId", form.kind}});
  // The pages after a battle belong to the answer, not to its enemy.
  for (const Field& page : {Field{"afterWin", "onAfterWin"}, Field{"afterLose", "onAfterLose"}}) {
    // An afterWin of 7 leaves the entry and becomes the text "7" under onAfterWin.
    if (built[page.key]) result.set(page.value, built[page.key].str());
    built.set(page.key, {});
  }
  return result;
}

Value splitAtCommas(std::string text) {
  // Blanks go everywhere, not just after commas: "a b, 5" is split as "ab,5".
  std::erase(text, ' ');
  return converter::getTextToTable(text);
}

}  // namespace vastel::editor
