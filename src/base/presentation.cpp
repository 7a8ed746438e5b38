/*
 * Turns the dialogs that rules describe in C++ into plain records, so that a screen gets nothing
 * but Values. tell(), ask(), askText() and explain() each name a screen by its id and hand its
 * record to open(), with handlers wrapped as callbacks. What open() then does depends on the
 * object in the slot, which makePresentation() fills first.
 */
#include "base/presentation.h"

#include "base/start_action.h"

namespace vastel {

engine::Ref<engine::Picture> Images::getPicture(Key id) {
  const auto path = getImagePath(id);
  return path ? engine::loadPicture(path->file, path->folder) : nullptr;
}

namespace {

// The callback holds its own copy of the handler and drops the argument it is called with. A
// missing handler gives an empty value, not a callback that does nothing.
Value actionOf(const std::function<void()>& act) {
  return act ? callback([act](const Value&) { act(); }) : Value();
}

Value recordOf(const Dialog& dialog) {
  return Value::record({{"title", dialog.title},
                        {"text", dialog.text},
                        {"textConfirm", dialog.textConfirm},
                        {"textCancel", dialog.textCancel},
                        {"iconConfirm", dialog.iconConfirm},
                        {"iconConfirmColor", dialog.iconConfirmColor},
                        {"actionConfirm", actionOf(dialog.onConfirm)},
                        {"actionCancel", actionOf(dialog.onCancel)},
                        {"actionClose", actionOf(dialog.onClose)},
                        {"notBackClose", dialog.notBackClose}});
}

}  // namespace

void Interface::tell(const Dialog& message) { open("message", recordOf(message)); }
void Interface::ask(const Dialog& question) { open("confirm", recordOf(question)); }
void Interface::askText(const TextDialog& question) {
  // Copies the handler, because the answer may come after the question is gone.
  const auto take = [take = question.onConfirm](const Value& answer) {
    if (take) take(std::string(answer["text"].text()));
  };
  open("input_dialog", Value::record({{"title", question.title},
                                      {"text", question.text},
                                      {"textConfirm", question.textConfirm},
                                      {"nativeText", question.typed},
                                      {"actionConfirm", callback(take)}}));
}
void Interface::explain(const Value& icon, const Value& title, const Value& text) {
  open("icon_info", Value::record({{"target", icon}, {"title", title}, {"text", text}}));
}

void makePresentation() {
  main::images.make();
  main::interface.make();
  main::animation.make();
  main::map.make();
  main::screenEffect.make();
}

// The slots are filled in one go, so the pause handed in stays unused.
static const StartAction made("1%", "presentation", [](StartPause) { makePresentation(); });

}  // namespace vastel
