/*
 * Builds the shared dialogs and fits the leather ones to the text they are given. The module
 * registers the buttons, then the leather template with the dialogs based on it, then the window
 * for long texts. When a leather dialog opens, its parameters go into the widgets, the heights are
 * measured and the parts are placed from top to bottom. Callbacks are remembered on the screen,
 * where the buttons look them up when tapped. A message that comes while another is read waits in
 * a queue that belongs to the screen.
 */
#include "ui/dialogs/dialogs.h"

#include <algorithm>

#include "base/constants.h"
#include "base/registry.h"
#include "engine/text_layout.h"
#include "ui/screen.h"

// The dialogs that every room uses: "message", "confirm", "input_dialog" and "dialog_input_text". They are
// opened with {id, title, text, textConfirm, textCancel, actionConfirm, …}; the actions are callbacks and get
// {text}, what was typed.
namespace vastel::dialogs {

static Value labelOr(const Value& given, Key usual) { return given ? given : strings.get("buttons", usual); }

double dialogWidth() { return 0.65 * SWK; }

WidgetDescriptor titleLine(double size) {
  return {.id = "title", .text = "", .color = "black", .fontSize = size, .widthMax = 0.55 * SWK};
}
WidgetDescriptor divider(Key id) {
  return {.id = id,
          .image = "divider_horizontal",
          .width = 0.95 * dialogWidth(),
          .height = 0.0035 * SHK,
          .color = "black"};
}
WidgetDescriptor panel() { return {.id = "bgLeather", .width = dialogWidth(), .height = 0.5 * SHK}; }

void placeHead(Screen& dialog, double height) {
  const Widget panel = dialog["bgLeather"], title = dialog["title"], line = dialog["lineTop"];
  panel.scaling(dialogWidth(), height);
  obj::addLeatherBorder(panel);
  // The panel reaches from -height / 2 to height / 2, and y grows downwards. With a height of 0.4
  // SHK and a title 0.05 SHK high, y is -0.2 + 0.025 + 0.025 = -0.15 SHK. The title needs its text
  // before this, as it is measured here, and its place before the line that hangs below it.
  title->y = -height / 2 + title.getHeight() / 2 + 0.025 * SHK;
  line.position({.top = title.getBottom() + 0.01 * SHK});
}

// Goes into `takes` of the leather dialogs and names what setParameters, setLabels and openDialog
// read, so a new parameter belongs here too.
const std::vector<Key> parameterNames = {"title",        "titleId",       "text",         "textId",
                                         "fontSize",     "textConfirm",   "iconConfirm",  "iconConfirmColor",
                                         "textCancel",   "actionConfirm", "actionCancel", "actionClose",
                                         "notBackClose", "nativeText"};

void setParameters(Screen& dialog, const Parameters& parameters) {
  // Content names its texts by their key paths.
  const auto textOf = [&](Key plain, Key path) {
    // The key path wins when a plain text is given as well.
    return parameters[path] ? strings.get(parameters[path].path()) : parameters[plain];
  };
  const Value title = textOf("title", "titleId"), text = textOf("text", "textId");
  if (!title.isNothing()) dialog["title"].setText(title);
  // Both widgets get the same text and size, because openDialog measures `text` and then shows
  // either it or `textCont`, its twin inside the scrolled list.
  for (Key part : {Key("text"), Key("textCont")}) {
    if (text.isNothing()) break;
    if (parameters["fontSize"]) dialog[part].setFontSize(parameters["fontSize"].number());
    dialog[part].setText(text);
  }
  // Remembered even when not given, so that no action of an earlier opening stays behind.
  for (Key action : {Key("actionConfirm"), Key("actionCancel"), Key("actionClose")})
    dialog.remember(action, parameters[action]);
  dialog.notBackClose = static_cast<bool>(parameters["notBackClose"]);
}

void setLabels(Screen& dialog, const Parameters& parameters) {
  const Widget confirm = dialog.find("confirm"), label = confirm["text"];
  label.setText(labelOr(parameters["textConfirm"], "ok"));
  dialog.find("cancel").setText(labelOr(parameters["textCancel"], "cancel"));
  // The button remembers its icon, so a second opening with the same button doesn't add another.
  if (!parameters["iconConfirm"] || !confirm || confirm("icon")) return;
  const Widget icon = obj::create({.parent = confirm,
                                   .image = parameters["iconConfirm"],
                                   .width = 0.05 * SHK,
                                   .color = parameters["iconConfirmColor"]});
  confirm.remember("icon", icon.asValue());
  // Centres icon and label as one group. With an icon of 40, a label of 100 and a gap of 10, half
  // is 75: the icon spans -75 to -35 and the label -25 to 75.
  const double half = (icon.getWidth() + label.getWidth() + 0.008 * SWK) / 2;
  icon.position({.left = -half});
  label.position({.right = half});
}

void placeButtons(Screen& dialog, double y) {
  const Widget confirm = dialog.find("confirm"), cancel = dialog.find("cancel");
  confirm->y = cancel->y = y;
  // A single button, as in "message", gets no new horizontal place; two go to opposite sides.
  if (!confirm || !cancel) return;
  cancel.position({.left = -0.45 * dialogWidth()});
  confirm.position({.right = 0.45 * dialogWidth()});
}

void closeDialog(Screen& dialog) {
  // The action is taken out and cleared before the call, so a callback that closes this dialog
  // again doesn't set off the same action twice. The screen is removed only after the callback has
  // returned.
  const Value action = dialog("actionClose");
  dialog.remember("actionClose", {});
  call(action);
  screens().remove(dialog.definition.id);
}

void closeOnBack(Screen& dialog) {
  // The lambda holds a plain reference to the dialog that stores it, so it must not outlive that
  // dialog.
  dialog.closeAction = [&dialog] { dialog.close({}); };
}

namespace {

// --- Buttons ---

Screen* dialogOf(const Event& event) { return screens().screen(event.button().parent().id()); }

// What a callback is told. One that opened the same dialog anew with another action keeps it open.
void confirm(Screen& dialog) {
  // Held until the end, because the callback may itself close the dialog, which is still read
  // afterwards.
  const engine::Ref<Screen> kept(&dialog);
  const Value action = dialog("actionConfirm");
  const Widget field = dialog.find("nativeText");
  call(action, Value::record({{"text", field ? Value(field.getText()) : Value()}}));
  // Opening anew overwrites the remembered action in setParameters, and that is how a reopened
  // dialog is told from one that is done.
  if (dialog("actionConfirm") == action) dialog.close({});
}

void defineButtons() {
  const double width = 0.2 * SWK, height = 0.08 * SHK;
  const WidgetDescriptor label{
      .id = "text", .text = "", .color = "beige", .fontSize = 0.042 * SHK, .widthMax = 0.92 * width};
  WidgetDescriptor dark = label;
  dark.color = "black";
  main::button->initTemplate({.id = "dialog_button",
                              .notGlobal = true,
                              .obj = {{.id = "bg",
                                       .defaultFile = "caption_brown",
                                       .overFile = "caption_yellow",
                                       .width = width,
                                       .height = height},
                                      label}});
  main::button->init(
      {.id = "dialog_confirm",
       .notGlobal = true,
       .obj =
           {{.id = "bg", .defaultFile = "caption_green", .width = width, .height = height, .overColor = 0.75},
            dark},
       .action = [](const Event& event) {
         if (Screen* dialog = dialogOf(event)) confirm(*dialog);
       }});
  // Takes its look from "dialog_button" and adds just the action. `actionCancel` runs first;
  // closing then calls `actionClose` too.
  main::button->init({.id = "dialog_cancel", .templateId = "dialog_button", .action = [](const Event& event) {
                        const engine::Ref<Screen> dialog(dialogOf(event));
                        if (!dialog) return;
                        call((*dialog)("actionCancel"));
                        dialog->close({});
                      }});
}

// --- The leather panel that is as large as its text ---

void openDialog(Screen& dialog, const Parameters& parameters) {
  // Texts and labels go in first, since all that follows works with measured sizes.
  setParameters(dialog, parameters);
  setLabels(dialog, parameters);
  const Widget title = dialog["title"], text = dialog["text"], field = dialog.find("nativeText");
  if (parameters.has("nativeText")) field.setText(parameters["nativeText"]);

  const double least = 0.1 * SHK, most = 0.55 * SHK, own = text.getHeight();
  // A text of 0.3 SHK keeps its height; with a title of 0.05 SHK and no field the panel becomes
  // 0.05 + 0.025 + 0.3 + 0.15 = 0.525 SHK high. A text of 0.7 SHK is held at 0.55 and scrolls.
  double body = std::clamp(own, least, most);
  // A field fills part of the space that a short text would leave empty. With a text of 0.04 SHK
  // and a field of 0.085, body is 0.1 - 0.0425 = 0.0575 SHK instead of 0.1.
  if (field && own < least) body = std::max(own, least - field.getHeight() / 2);
  double height = title.getHeight() + 0.025 * SHK + body + 0.15 * SHK;
  if (field) height += field.getHeight() + 0.02 * SHK;
  if (body >= most) height += 0.02 * SHK;
  placeHead(dialog, height);

  const Widget line = dialog["lineTop"], list = dialog["cont"], lower = dialog["lineBottom"];
  text.position({.top = line.getBottom() + 0.01 * SHK});
  list.position({.top = line.getBottom()});
  // From here either the plain text or the list with its lower line is seen, never both.
  const bool isScrolled = own > most;
  list->isVisible = lower->isVisible = isScrolled;
  text->isVisible = !isScrolled;
  lower.position({.top = list.getBottom()});
  ScrollWidget(list).update();
  ScrollWidget(list).scrollTop();
  // Hangs below whichever of the two is shown, so both must have their places by now.
  field.position({.top = (isScrolled ? lower : text).getBottom() + 0.01 * SHK});
  // The buttons are 0.08 SHK high, so they span 0.035 to 0.115 SHK above the lower edge, within
  // the 0.15 that the height reserves.
  placeButtons(dialog, height / 2 - 0.075 * SHK);
  // Who is asked at a keyboard types at once.
  auto* typed = field ? field.as<engine::TextField>() : nullptr;
  if (!typed || !GOOGLE_PC) return;
  typed->isLeftAlone = false;
  typed->focus();
  // At the end, so that typing continues a text that was filled in beforehand.
  typed->setCursor(engine::textLength(typed->text()));
}

// --- Messages ---

// What the player is told while he still reads waits its turn, or what follows the first would be lost. The
// same isn't told him twice.
struct Telling {
  std::vector<Value> messages;  // the first is the one that he reads
};

void openMessage(Screen& message, const Parameters& parameters) {
  std::vector<Value>& messages = message.state<Telling>().messages;
  const auto isSame = [&](const Value& told) { return told["text"].sameAs(parameters["text"]); };
  if (std::ranges::any_of(messages, isSame)) return;
  // The whole parameters are kept, as a waiting message is opened with them later. Only the first
  // is shown at once.
  messages.push_back(parameters.whole());
  if (messages.size() == 1) openDialog(message, parameters);
}

void closeMessage(Screen& message) {
  // The message being closed is still first in the list during this call, so whatever the callback
  // tells is queued and doesn't overwrite the open dialog.
  call(message("actionClose"));  // which may tell him more
  message.remember("actionClose", {});
  // Moved out before closeDialog removes the screen that owns the state.
  const std::vector<Value> messages = std::move(message.state<Telling>().messages);
  closeDialog(message);
  // Starts at 1, past the message just read. Of {A, B, C} B is opened and shown, and C joins the
  // new queue behind it.
  for (size_t next = 1; next < messages.size(); ++next) screens().open(message.definition.id, messages[next]);
}

void defineDialogs() {
  const double inside = 0.9 * dialogWidth();
  const WidgetDescriptor body{
      .id = "text", .text = "", .width = inside, .color = "black", .fontSize = 0.038 * SHK, .align = "left"};
  // Copied from `body`, so that the scrolled text has the same width and style as the one that is
  // measured.
  WidgetDescriptor scrolled = body;
  scrolled.id = "textCont", scrolled.parentId = "cont";
  screens().initTemplate(
      {.id = "leather_dialog",
       .layer = "ui_dialog",
       .alpha = 0.75,
       .block = true,
       .obj = {panel(),
               titleLine(0.055 * SHK),
               body,
               {.id = "cont", .scroll = true, .width = inside, .height = 0.55 * SHK},
               scrolled,
               divider("lineTop"),
               divider("lineBottom")},
       .create = [](Screen& dialog) { dialog.closeAction = [&dialog] { dialog.close({}); }; },
       .close = closeDialog,
       .updateBeforeOpen = openDialog});

  const auto define = [](Key id, const WidgetList& own) {
    screens().init({.id = id, .templateId = "leather_dialog", .obj = own, .takes = parameterNames});
  };
  const WidgetDescriptor yes{.id = "confirm", .button = "dialog_confirm"},
      no{.id = "cancel", .button = "dialog_cancel"};
  screens().init({.id = "message",
                  .templateId = "leather_dialog",
                  .stays = true,
                  .obj = {yes},
                  .takes = parameterNames,
                  .close = closeMessage,
                  .updateBeforeOpen = openMessage});
  define("confirm", {yes, no});
  define("input_dialog", {yes,
                          no,
                          {.id = "nativeText",
                           .nativeText = "",
                           .width = inside,
                           .height = 0.085 * SHK,
                           .fontSize = 0.04 * SHK,
                           .align = "left",
                           .hasBackground = true,
                           .submitted = [](const Event& event) {
                             // Submitting from the keyboard passes the text of the event and then
                             // closes, without the comparison that the confirm button makes.
                             const engine::Ref<Screen> dialog(screens().screen("input_dialog"));
                             if (!dialog) return;
                             call((*dialog)("actionConfirm"), Value::record({{"text", event.text}}));
                             dialog->close({});
                           }}});
}

// --- A long text to read or to write ---

void defineInputText() {
  // This label is read while the module runs, so the strings must be there by then; labelOr reads
  // those of the leather dialogs on opening.
  main::button->init(
      {.id = "dialog_input_text_ok",
       .obj = {{.defaultFile = "caption_brown",
                .overFile = "caption_yellow",
                .width = 0.2 * SWK,
                .height = 0.08 * SHK},
               {.text = strings.get("buttons", "ok"),
                .color = "beige",
                .fontSize = 0.04 * SHK,
                .widthMax = 0.18 * SWK}},
       .action = [] {
         const engine::Ref<Screen> dialog(screens().screen("dialog_input_text"));
         if (!dialog) return;
         call((*dialog)("actionConfirm"), Value::record({{"text", (*dialog)["text"].getText()}}));
         dialog->close({});
       }});
  screens().init({.id = "dialog_input_text",
                  .layer = "top",
                  .alpha = 0.6,
                  .block = true,
                  .obj = {{.id = "background", .width = 0.8 * SWK, .height = 0.7 * SHK},
                          {.id = "title",
                           .text = "",
                           .top = -0.32 * SHK,
                           .color = "black",
                           .fontSize = 0.05 * SHK,
                           .widthMax = 0.75 * SWK},
                          {.id = "text",
                           .nativeBox = "",
                           .width = 0.75 * SWK,
                           .height = 0.5 * SHK,
                           .fontSize = 0.03 * SHK,
                           .align = "left",
                           .hasBackground = true},
                          {.id = "buttonClose", .button = "dialog_input_text_ok", .bottom = 0.33 * SHK}},
                  .takes = {"title", "text", "actionConfirm"},
                  .create = [](Screen& dialog) { obj::addLeatherBorder(dialog["background"]); },
                  .close = forgetScreen,
                  .updateAfterOpen =
                      [](Screen& dialog, const Parameters& parameters) {
                        dialog["title"].setText(parameters["title"]);
                        dialog["text"].setText(parameters["text"]);
                        // Remembered on the screen, where the OK button finds it by the same name.
                        dialog.remember("actionConfirm", parameters["actionConfirm"]);
                      }});
}

const ScreenModule module("list/dialogs", [] {
  defineButtons();
  defineDialogs();
  defineInputText();
});

}  // namespace

}  // namespace vastel::dialogs
