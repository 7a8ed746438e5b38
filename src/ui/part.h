#pragma once

#include <map>
#include <utility>

#include "engine/log.h"
#include "ui/button.h"
#include "ui/widget.h"

// What the files of the widget factory share; screens have no use for it.
namespace vastel {

// The side of a widget that its display object doesn't know: its id, its children by id, and what text, value
// and colour mean for its kind. Kinds made of several objects derive from it.
class WidgetPart : public engine::Shared {
 public:
  Key id;
  std::vector<std::pair<Key, Widget>> children;  // by id
  std::vector<Widget> places;                    // by position, empty where none was built
  Value fields;

  virtual void setText(engine::Display& display, const Value& text);
  virtual std::string getText(engine::Display& display);
  virtual void setValue(engine::Display&, const Value&) {}
  virtual Value getValue(engine::Display&) { return {}; }
  virtual void setFillColor(engine::Display& display, const Paint& paint);
  virtual bool isText() const { return false; }  // shows the text that its button is given
  virtual void setPress(engine::Display&, bool) {}
  virtual bool getPress(engine::Display&) { return false; }
  // The widget that an event on this one names.
  virtual Widget pressed(engine::Display& display) { return Widget(&display); }
  // Takes a widget into its own layout, as a scroll view does; false when it has none.
  virtual bool add(engine::Display&, const Widget&, int /*position*/) { return false; }

  const Widget* child(Key idOrPosition) const;  // none when it was never made
  // Makes a child known by an id; the first one that lives keeps it.
  void name(Key childId, const Widget& widget);
};

// The part of a display object, made plain when it has none.
WidgetPart& partOf(engine::Display& display);
template <class Part>
Part* partAs(const Widget& widget) {
  return widget ? dynamic_cast<Part*>(&partOf(*widget.display())) : nullptr;
}
// The new part knows the widgets that its own making put into the display by their ids.
template <class Part, class... Arguments>
Part& givePart(engine::Display& display, Arguments&&... arguments) {
  auto part = engine::make<Part>(std::forward<Arguments>(arguments)...);
  if (auto* plain = std::any_cast<engine::Ref<WidgetPart>>(&display.data))
    part->children = (*plain)->children;
  display.data = engine::Ref<WidgetPart>(part);
  return *part;
}

// Inserts a widget into a group, through the group's own layout when it has one.
void putInto(engine::Group& group, const Widget& widget);

// Builds the widgets of a screen or button into its group and keeps them by id and position.
void buildChildren(WidgetPart& part, const engine::Ref<engine::Group>& group, const WidgetList& children);

// Gives those of a button's or screen's widgets that can be pressed the handlers which they lack.
void handDown(const ButtonDefinition& owner, WidgetList& children);

// Completes a definition from its template: once, however often it is built.
template <class Definition>
void takeTemplate(Definition& definition, const std::map<Key, Definition>& templates) {
  const Key id = std::exchange(definition.templateId, {});
  if (const auto found = templates.find(id); found != templates.end())
    definition.fill(found->second);
  else if (!id.isNone())
    engine::logOnce("ERROR: there is no \"" + id.text() + "\" among the templates");
}

// One builder a kind; each may complete the descriptor. Null when nothing could be made.
using Built = engine::Ref<engine::Display>;
Built makeText(WidgetDescriptor& d);
Built makeEmbossedText(WidgetDescriptor& d);
Built makeNativeField(WidgetDescriptor& d);
Built makeInput(WidgetDescriptor& d);
Built makeComboBox(WidgetDescriptor& d);
Built makeCheckBox(WidgetDescriptor& d);
Built makeDurabilityBar(WidgetDescriptor& d);
Built makeProgressBar(WidgetDescriptor& d);
Built makeSlider(WidgetDescriptor& d);
Built makeScroll(WidgetDescriptor& d);
Built makeMetalBorder(WidgetDescriptor& d);
Built makeImageButton(WidgetDescriptor& d);
Built makeImage(WidgetDescriptor& d);

// Taps, touches and holds as the descriptor asks, and what keeps them from the objects beneath.
void addTouchHandling(engine::Display& display, const WidgetDescriptor& d);
void addBlocking(engine::Display& display, const WidgetDescriptor& d);
// Runs a handler with the event of a tap on the widget, then plays its sound.
void runAction(const Handler& action, const Event& event, const Value& soundId);
void playSoundOf(const Value& soundId);

void fillWith(engine::Display& display, const WidgetDescriptor& d);

}  // namespace vastel
