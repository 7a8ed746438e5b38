/*
 * Runs the condition dialog and the effect dialog on one set of functions. begin narrows the forms
 * down, fills the drop-down of kinds and stores the Dialog state; showFields then builds the
 * controls of the chosen form. A new kind or a new "switch" value builds them again. accept reads
 * the controls back, has checkForm test the answers and passes the result of buildEntry to the
 * callback. The controls must stay in the order of the form's fields, because they are matched by
 * index.
 */
#include "screens/editor/entry_dialog.h"

#include <algorithm>

#include "base/helpers.h"
#include "base/text.h"
#include "screens/editor/entry_forms.h"

// The two dialogs in which a condition or an effect is written. They open with {onAction, obj, classId,
// cellPos, disabledList, usabledList, episodeList} and hand what buildEntry makes, with the `cellPos`, to
// `onAction`.
namespace vastel::editor {

namespace {

using Control = FormField::Control;
constexpr Box kPanel{6, 8, 148, 70}, kFields{9, 38, 142, 5};
constexpr double kGap = 2;

struct Dialog {
  Parameters given;
  std::vector<EntryForm> forms;  // those on offer
  size_t shown = 0;
  std::vector<Widget> controls, captions;

  const EntryForm& form() const { return forms[shown]; }
  // The given entry belongs to the kind it came with. Under another kind the form is filled as for
  // a new entry, and going back to the first kind brings the entry back.
  Value entry() const { return Key(given["classId"]) == form().kind ? given["obj"] : Value(); }
};

// Relative widths, which showFields turns into real ones.
double shareOf(const FormField& field) {
  if (field.control == Control::search) return 2;
  return field.control == Control::checkBox ? 0.8 : field.types & FormField::kList ? 1.5 : 1;
}

// Declared early because the "switch" drop-down made in controlFor calls it.
void showFields(Screen& screen, const Value& subType = {});

WidgetDescriptor controlFor(Key screenId, const FormField& asked, const Box& box) {
  // The height serves as the width too, so the box stays square however wide its share is.
  if (asked.control == Control::checkBox)
    return placed({.id = asked.name, .checkBox = false}, {box.left, box.top, box.height, box.height});
  if (asked.control == Control::input) {
    WidgetDescriptor input = field(asked.name, box);
    if (asked.types & FormField::kDigits) input.inputType = "decimal";
    return input;
  }
  Handler onSelect;
  // The other drop-downs have no handler; their choice is read when the dialog is accepted.
  if (asked.name == Key("switch"))
    onSelect = onScreen(screenId, [](Screen& screen) { showFields(screen, screen["switch"].getValue()); });
  return dropDown(asked.name, box, onSelect, asked.control == Control::search);
}

void showAnswer(const Dialog& dialog, const FormField& field, const Widget& control, const Value& answer) {
  if (field.control == Control::checkBox) return control.setValue(answer);
  if (field.control == Control::input) return control.setText(answer);
  // The episodes depend on the caller, so they come with the parameters and not from the field's
  // own rows.
  const bool isEpisode = dialog.form().kind == Key("episodeStart") && field.control == Control::search;
  offer(control, isEpisode ? dialog.given["episodeList"].items() : field.rows(), answer);
}

void showFields(Screen& screen, const Value& subType) {
  Dialog& dialog = screen.state<Dialog>();
  // The lists are emptied before their widgets are removed, so the state does not keep hold of
  // removed ones.
  for (std::vector<Widget>* widgets : {&dialog.controls, &dialog.captions})
    for (const Widget& widget : std::exchange(*widgets, {})) widget.remove();
  // Must come before the answers are filled, since form() and entry() both depend on the index.
  dialog.shown =
      static_cast<size_t>(std::ranges::find(dialog.forms, Key(screen["class"].getValue()), &EntryForm::kind) -
                          dialog.forms.begin());
  const EntryForm& form = dialog.form();
  screen["header"].setText(form.title + " - " + form.kind.text());

  Answers answers = fillForm(form, dialog.entry());
  // The stored entry would bring the old choice back, so the new one replaces the first answer.
  // The other fields are filled from the entry again, and what was typed since is lost.
  if (subType) answers.front() = subType;
  double shares = 0;
  for (const FormField& field : form.fields) shares += isAsked(field, answers) ? shareOf(field) : 0;
  const auto add = [&](WidgetDescriptor widget) {
    widget.parent = screen.group;
    return obj::create(widget);
  };
  Box box = kFields;
  for (size_t at = 0; at < form.fields.size(); ++at) {
    const FormField& field = form.fields[at];
    // Counting at least 4 shares keeps a few fields from growing too wide: a plain one gets 144 *
    // 1 / 4 - 2 = 34. Five plain ones get 144 / 5 - 2 = 26.8, which with four gaps fills the 142
    // exactly.
    box.width = (kFields.width + kGap) * shareOf(field) / std::max(shares, 4.0) - kGap;
    dialog.captions.push_back(add(label(field.caption, {box.left, box.top - 5, box.width})));
    dialog.controls.push_back(add(controlFor(screen.definition.id, field, box)));
    showAnswer(dialog, field, dialog.controls.back(), answers[at]);
    // A field that is not asked is still created, only hidden, so that controls and fields keep
    // the same indexes. It takes up no room, as the box moves on for asked fields alone.
    dialog.controls.back()->isVisible = isAsked(field, answers);
    dialog.captions.back()->isVisible = isAsked(field, answers);
    if (isAsked(field, answers)) box.left = box.right() + kGap;
  }
}

void begin(Screen& screen, const Parameters& given, std::vector<EntryForm> forms, const Value& firstKind) {
  // A kind goes when it is disabled, or when a list of usable kinds is given and lacks it.
  std::erase_if(forms, [&](const EntryForm& form) {
    return indexOf2(given["disabledList"], form.kind) ||
           (given["usabledList"] && !indexOf2(given["usabledList"], form.kind));
  });
  // Without a kind to choose there is no form to show, so this leaves before the state is set.
  if (forms.empty()) return screen.close({});
  Rows kinds;
  for (const EntryForm& form : forms) kinds.push_back(Value::list({form.title, form.kind}));
  offer(screen["class"], kinds, kinds.front()[2]);
  screen["class"].setValue(firstKind);
  Dialog& dialog = screen.state<Dialog>();
  dialog.given = given;
  // The forms may be moved now that the rows of the drop-down have been made, and they must be in
  // place before showFields looks for the chosen one.
  dialog.forms = std::move(forms);
  showFields(screen);
}

void accept(Screen& screen) {
  // A copy, so its forms and list of controls stay put even if the callback changes the state of
  // the screen.
  const Dialog dialog = screen.state<Dialog>();
  Answers answers;
  for (const FormField& field : dialog.form().fields) {
    // The number of answers so far is the index of the next control. Hidden ones are read as well,
    // since an answer is expected for each field.
    const Widget& control = dialog.controls[answers.size()];
    answers.push_back(field.control == Control::input ? Value(control.getText()) : control.getValue());
  }
  // On a fault the dialog stays open with what was typed, and the callback is not called.
  if (const std::string fault = checkForm(dialog.form(), answers, dialog.entry()); !fault.empty())
    return main::interface->tell(tr("error"), fault);
  call(dialog.given["onAction"],
       buildEntry(dialog.form(), answers, dialog.entry()).set("cellPos", dialog.given["cellPos"]));
  screen.close({});
}

void define(Key id, const std::string& title, const std::string& prefix, bool isSearch, ScreenHook open) {
  // Passes no sub-type, so a newly chosen kind starts from its own answer for "switch".
  const Handler onKind = onScreen(id, [](Screen& screen) { showFields(screen); });
  ScreenDefinition definition =
      entryDialog({.id = id, .panel = kPanel, .title = title, .layer = "ui_dialog"},
                  {label(tr("class"), {9, 19, 18}), label("", {9, 26, 142}, "header", "orange"),
                   dropDown("class", {28, 19, 60}, onKind, isSearch)},
                  {prefix + "ok", tr("buttons.ok"), accept, prefix + "cancel"});
  definition.takes = {"classId", "obj", "onAction", "episodeList", "cellPos", "disabledList", "usabledList"};
  definition.update = std::move(open);
  screens().init(std::move(definition));
}

const EditorModule module("entry_dialogs", [] {
  define("editor_obj_need", tr("need_element"), "editor_obj_n_", false,
         [](Screen& screen, const Parameters& given) {
           begin(screen, given, needKindList(), given["classId"]);
         });
  define("editor_obj_give", tr("give_element"), "editor_obj_g_", true,
         [](Screen& screen, const Parameters& given) {
           // The given class counts only when there is an entry to change, whereas the dialog for
           // conditions takes it either way.
           begin(screen, given, giveKindList(), given["obj"] ? given["classId"] : Value());
         });
});

}  // namespace

ScreenDefinition entryDialog(const Frame& frame, WidgetList widgets, const DialogButtons& buttons) {
  const Handler cancel = onScreen(frame.id, [](Screen& screen) { screen.close({}); });
  // Measured from the lower right corner: for kPanel these are 154 and 71, so cancel spans 99 to
  // 124 and accept 126 to 151.
  const double right = frame.panel.right(), top = frame.panel.bottom() - 7;
  append(widgets, {button(buttons.cancelId, tr("buttons.cancel"), {right - 55, top, 25}, cancel),
                   button(buttons.acceptId, buttons.acceptText, {right - 28, top, 25},
                          onScreen(frame.id, buttons.accept))});
  ScreenDefinition definition = window(frame, widgets);
  // The handler is captured by copy because it is needed after this function has returned.
  definition.create = [cancel](Screen& screen) { screen.closeAction = cancel; };
  return definition;
}

}  // namespace vastel::editor
