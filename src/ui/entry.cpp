/*
 * Builds text inputs of two sorts, both on the field that makeField sets up. A native one is that
 * field with a FieldPart; a drawn one is a group whose InputPart shows the text and lays a
 * temporary field over itself while the player types. An edit passes through limitLength before
 * the `editing` hook hears of it. When a drawn input is done, finishEditing reads the field,
 * removes it, draws the text again and reports to the hooks of the descriptor.
 */
#include "base/constants.h"
#include "engine/text_layout.h"
#include "ui/part.h"

// Fields in which the player types: the platform's own, and drawn ones that open one when they are touched.
namespace vastel {

using engine::Align;
using engine::Display;
using engine::TextField;

namespace {

// An estimate from which `show` reckons how many letters fit on a line; real widths depend on the
// font.
constexpr double kLetterShare = 0.56;  // the width of a letter in shares of its height
constexpr double kEdge = 0.01;         // beside the text, in shares of the screen's height

// The casts to TextField hold because this part is given to fields from makeField alone.
class FieldPart final : public WidgetPart {
 public:
  // Takes over the text the field has now, so the part has to be made after makeField has set it.
  explicit FieldPart(const TextField& field) : before_(field.text()) {}
  bool isText() const override { return true; }
  void setText(Display& display, const Value& text) override {
    // Keeps before_ in step, so that the next edit is compared with the text set from code.
    static_cast<TextField&>(display).setText(before_ = text.isNothing() ? "" : text.str());
  }
  std::string getText(Display& display) override { return static_cast<TextField&>(display).text(); }
  void setFillColor(Display& display, const Paint& paint) override {
    static_cast<TextField&>(display).setColour(paint.colour());
  }
  // An edit that makes the text too long is taken back, and the caret stays where it was.
  void limitLength(TextField& field, int most) {
    const int length = engine::textLength(field.text()), before = engine::textLength(before_);
    if (length > most) {
      // Steps back by the letters the edit added. With a limit of 5, typing x after "ab" in
      // "abcde" gives 6 letters and caret 3; the text goes back to "abcde" and the caret to 3 - (6
      // - 5) = 2.
      const int caret = field.cursor() - (length - before);
      // A text set from code may have been too long already. It cannot be restored within the
      // limit, so the field is emptied instead.
      field.setText(before <= most ? before_ : std::string());
      field.setCursor(std::max(caret, 0));
    }
    before_ = field.text();
  }

 private:
  std::string before_;  // as it was before the last edit
};

// A missing or unknown name gives the plain text keyboard.
engine::Keyboard keyboardOf(const Value& name) {
  return name == Value("number")    ? engine::Keyboard::number
         : name == Value("decimal") ? engine::Keyboard::decimal
         : name == Value("email")   ? engine::Keyboard::email
                                    : engine::Keyboard::text;
}

// Only a box heeds fontSize; a single line takes 0.6 of its height, so 50 high gives letters of
// 30. The caller must give the field a FieldPart before the first edit, since onEdit uses that
// part without a check when there is a limit.
engine::Ref<TextField> makeField(const WidgetDescriptor& d, const Value& text, bool isBox) {
  auto field = engine::make<TextField>(
      TextField::Options{.width = d.width.value(),
                         .height = d.height.value(),
                         .size = isBox ? d.fontSize.value(SHK * 0.03) : d.height.value() * 0.6,
                         .isMultiline = isBox,
                         .keyboard = keyboardOf(d.inputType),
                         .placeholder = d.placeholder.isNothing() ? std::string() : d.placeholder.str(),
                         .colour = d.color.isGiven() ? d.color.colour() : engine::Colour{0, 0, 0, 1},
                         .hasBackground = d.hasBackground || TEST_BUILD,
                         .font = {}});
  field->setText(text.str());
  // A plain pointer, because the handlers live inside the field: a counted reference in them would
  // keep the field alive for ever.
  TextField* raw = field.get();
  const int most = static_cast<int>(d.maxChar.value());
  // The limit is applied first and the text read again from the field, so the hook gets what was
  // kept and not the rejected edit. A limit of zero or less switches the check off.
  field->onEdit = [raw, d, most](const std::string&) {
    if (most > 0) partAs<FieldPart>(Widget(raw))->limitLength(*raw, most);
    d.editing({.widget = Widget(raw), .text = raw->text()});
  };
  if (!isBox)
    field->onSubmit = [raw, d](const std::string& content) {
      d.submitted({.widget = Widget(raw), .text = content});
      engine::dropFocus();
    };
  return field;
}

// A drawn input: a rectangle with its text. While it is edited a platform field lies over it, and a catcher
// over everything else ends the editing.
class InputPart final : public WidgetPart {
 public:
  InputPart(engine::Group& group, const WidgetDescriptor& d, bool isBox)
      : group_(&group), d_(d), isBox_(isBox) {
    // Letters never get higher than the field: a fontSize of 40 in a height of 30 becomes 30.
    size_ = d.fontSize.isGiven() ? std::min(d.fontSize.value(), d.height.value()) : d.height.value();
    const engine::Ref<engine::Group> parent(&group);
    bg_ = obj::create({.id = "bg",
                       .parent = parent,
                       .width = d.width,
                       .height = d.height,
                       .color = d.bgColor.isGiven() ? d.bgColor : Paint("white"),
                       .strokeWidth = d.strokeWidth.value(1),
                       .strokeColor = d.strokeColor.isGiven() ? d.strokeColor : Paint("black"),
                       .action = [this](const Event&) { startEditing(); }});
    if (isBox) list_ = obj::create({.parent = parent, .scroll = true, .width = d.width, .height = d.height});
    // The text of a box wraps at a fixed width and has no parent yet, as it goes into the
    // scrolling list below. A line gets a largest width instead.
    text_ = obj::create({.id = "text",
                         .parent = isBox ? nullptr : parent,
                         .text = "",
                         .width = isBox ? Number(d.width.value() - 2 * kEdge * SHK) : Number(),
                         .color = ink(),
                         .font = d.font,
                         .fontSize = size_,
                         .align = isBox && !d.align ? Value("left") : d.align,
                         .widthMax = isBox ? Number() : Number(d.width.value() - 2 * kEdge * SHK)});
    if (isBox) ScrollWidget(list_).add(text_);
    // Comes last, because `show` writes to text_ and, for a box, to list_.
    show(isBox ? d.inputBox : d.inputText);
  }

  void setText(Display&, const Value& text) override { show(text); }
  // During editing the field has the current text, and full_ catches up when editing ends.
  std::string getText(Display&) override { return field_ ? field_.getText() : full_; }

  void startEditing() {
    if (field_) return;
    bg_->isHitTestable = false;
    WidgetDescriptor place = d_;
    place.fontSize = size_;
    auto field = makeField(place, full_, isBox_);
    givePart<FieldPart>(*field, *field);
    field_ = Widget(group_->insert(field));
    // Replaces the handler from makeField, which would call `submitted` as well; finishEditing
    // already does that.
    if (!isBox_) field->onSubmit = [this](const std::string&) { finishEditing(false); };
    catcher_ = obj::create({.width = 2 * SW, .height = 2 * SH, .alpha = 0.01});
    catcher_->name = "beside_input";
    // The catcher goes on the stage to lie over other things too, so it does not vanish with this
    // group. That is why its removal is tied to the field below.
    engine::stage().insert(engine::Ref<Display>(catcher_.display()));
    // A touch on the field itself must not end the editing, hence the test of the bounds.
    catcher_->onTouch = [this](const engine::TouchEvent& touch) {
      if (touch.phase == engine::Phase::began && !isInside({touch.x, touch.y})) finishEditing(true);
      return false;
    };
    // Its screen may close in the middle of the editing.
    field->whenRemoved([catcher = catcher_] { catcher.remove(); });
    field->focus();
    field->setCursor(engine::textLength(full_));
  }

  void finishEditing(bool isLeft) {
    // Has to be read while field_ still exists; afterwards getText would return the old full_.
    const std::string text = getText(*group_);
    const Event event{.widget = Widget(group_), .text = text};
    // A box reports `submitted` however its editing ends, while the field is still there. A line
    // reports after the redraw, with either onLostFocus or `submitted`, depending on isLeft.
    if (isBox_) d_.submitted(event);
    field_.remove();
    // Cleared before `show`, which would otherwise write to the removed field and return without
    // drawing. The catcher itself goes with the field, through whenRemoved.
    catcher_ = field_ = Widget();
    engine::dropFocus();
    show(text);
    if (isBox_) return;
    if (isLeft)
      d_.onLostFocus(event);
    else
      d_.submitted(event);
  }

 private:
  Paint ink() const { return d_.color.isGiven() ? d_.color : Paint("black"); }
  bool isInside(engine::Point point) const { return field_ && field_->screenBounds().contains(point); }

  void show(const Value& value) {
    full_ = value.isNothing() ? std::string() : value.str();
    // During editing only the field is changed; the drawn text follows from finishEditing.
    if (field_) return field_.setText(full_);
    if (isBox_) {
      text_.setText(full_);
      ScrollWidget(list_).update();
      ScrollWidget(list_).scrollTop();
      return;
    }
    // A width of 294 and a size of 50 give 294 / 28 = 10.5 letters. A text of 12 is then cut to 11
    // - 3 = 8 letters and three dots.
    const double letters = d_.width.value() / (size_ * kLetterShare);
    text_.setText(letters < engine::textLength(full_)
                      ? engine::textPart(full_, 1, static_cast<int>(std::ceil(letters)) - 3) + "..."
                      : full_);
    // Measured from the middle of the group. The text is placed anew after each change because its
    // width has changed; without "left" or "right" it stays where it is.
    const double edge = d_.width.value() / 2 - kEdge * SHK;
    if (d_.align == Value("left")) text_.position({.left = -edge});
    if (d_.align == Value("right")) text_.position({.right = edge});
  }

  engine::Group* group_;
  // A copy, because its hooks and sizes are needed long after the descriptor of the caller is
  // gone.
  WidgetDescriptor d_;
  bool isBox_;
  double size_;
  // The whole text, as text_ may show a shortened one.
  std::string full_;
  // list_ is set only for a box, field_ and catcher_ only during editing; field_ doubles as the
  // sign that editing is going on.
  Widget bg_, text_, list_, field_, catcher_;
};

}  // namespace

Built makeNativeField(WidgetDescriptor& d) {
  // Whatever has no nativeText is taken for a box.
  const bool isBox = !d.nativeText;
  auto field = makeField(d, isBox ? d.nativeBox : d.nativeText, isBox);
  givePart<FieldPart>(*field, *field);
  if (d.onLostFocus)
    field->onFocusLost = [raw = field.get(), left = d.onLostFocus] {
      left({.widget = Widget(raw), .text = raw->text()});
    };
  return field;
}

Built makeInput(WidgetDescriptor& d) {
  auto group = engine::make<engine::Group>();
  givePart<InputPart>(*group, *group, d, !d.inputText);
  return group;
}

void Widget::startEditing() const {
  // Does nothing for a widget that is not a drawn input.
  if (auto* part = partAs<InputPart>(*this)) part->startEditing();
}

}  // namespace vastel
