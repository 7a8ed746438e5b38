/*
 * Keeps button definitions and templates by id and builds live buttons from them. A call to create
 * is merged with its definition and its template, its handlers are handed down to the pressable
 * children, and the children are built into a group. The group carries a part with the merged
 * definition, which the hooks, run and hasAction read later. Unless it has no id or is marked
 * notGlobal, the new button replaces the live one of the same id and can be found by that id until
 * it is removed.
 */
#include "ui/button.h"

#include <algorithm>

#include "base/start_action.h"
#include "ui/part.h"

namespace vastel {

using engine::Display;
using engine::Ref;

namespace {

// A live button and what its definition says of it.
class ButtonPart final : public WidgetPart {
 public:
  // The merged definition without its parent; hooks and run() read it here, not in the registry's
  // tables, so a definition registered later does not change a button that is already built.
  ButtonDefinition definition;

  void setPress(Display&, bool isPressed) override {
    for (const Widget& child : places) child.setPress(isPressed);
  }
  bool getPress(Display&) override {
    for (const Widget& child : places)
      if (child.getPress()) return true;
    return false;
  }
  // Actions find their button as the parent of what was pressed.
  Widget pressed(Display&) override {
    // A place can be empty, because undrawn children keep one, so the first child that was really
    // built is taken. With no built child the result is empty.
    const auto built =
        std::find_if(places.begin(), places.end(), [](const Widget& child) { return !!child; });
    return built == places.end() ? Widget() : *built;
  }
};

// Climbs from the inner object through its parents. An object counts as within itself, and a null
// on either side gives false.
bool isWithin(const Display* inner, const Display* outer) {
  for (; inner; inner = inner->parent())
    if (inner == outer) return true;
  return false;
}

bool isPressable(const WidgetDescriptor& child) {
  return child.tap || child.touch || child.defaultFile || child.overFile || child.holdTouch;
}

}  // namespace

// Fills only the gaps: a child with its own soundId but no action keeps its sound and takes the
// button's action. Children that cannot be pressed, such as a plain picture, are skipped. It must
// run before buildChildren, which copies the descriptors.
void handDown(const ButtonDefinition& owner, WidgetList& children) {
  const auto take = [](auto& handler, const auto& other) {
    if (!handler) handler = other;
  };
  for (WidgetDescriptor& child : children) {
    if (!isPressable(child)) continue;
    take(child.event, owner.event);
    take(child.action, owner.action);
    take(child.actionDouble, owner.actionDouble);
    take(child.holdAction, owner.holdAction);
    take(child.holdActionStart, owner.holdActionStart);
    take(child.holdActionRelease, owner.holdActionRelease);
    take(child.soundId, owner.soundId);
  }
}

void buildChildren(WidgetPart& part, const Ref<engine::Group>& group, const WidgetList& children) {
  for (const WidgetDescriptor& child : children) {
    if (child.notDraw) {
      // An undrawn child keeps its name and an empty place, so that places has the same indices as
      // the list of children.
      part.name(child.id, {});
      part.places.emplace_back();
      continue;
    }
    // Built from a copy, since the list belongs to the definition and must not take on this group
    // as a parent.
    WidgetDescriptor placed = child;
    placed.parent = group;
    part.places.push_back(obj::create(placed));
  }
}

// A second definition with the same id replaces the first.
void ButtonRegistry::init(ButtonDefinition definition) {
  const Key id = definition.id;
  table_[id] = std::move(definition);
}
void ButtonRegistry::initTemplate(ButtonDefinition definition) {
  const Key id = definition.id;
  templates_[id] = std::move(definition);
}
// The pointer leads into the map. It stays valid while other ids are added, but a new init of the
// same id changes what it points to.
const ButtonDefinition* ButtonRegistry::getTable(Key id) const {
  const auto found = table_.find(id);
  return found == table_.end() ? nullptr : &found->second;
}

Widget ButtonRegistry::create(ButtonDefinition call, ButtonDefinition* merged) {
  const Key id = call.id;
  if (const ButtonDefinition* definition = getTable(id))
    call.fill(*definition);
  else if (!id.isNone() && call.templateId.isNone() && call.obj.empty())
    engine::logOnce("ERROR: there is no \"" + id.text() + "\" among the buttons");
  takeTemplate(call, templates_);
  // Read after the merge, so the definition or the template can also set notGlobal.
  const bool isLive = !id.isNone() && !call.notGlobal;
  if (isLive)
    if (const auto old = live_.find(id); old != live_.end()) old->second.remove();

  const auto group = engine::make<engine::Group>();
  auto& part = givePart<ButtonPart>(*group);
  part.id = id;
  for (const auto& [name, value] : call.data) part.fields.set(name, value);
  const Widget button(group);
  if (!id.isNone()) group->name = id.text();
  // Entered before the children are built, so code that runs during their creation can already
  // find the button by id.
  if (isLive) live_[id] = button;
  group->anchorChildren = call.anchorChildren != Choice::no;

  handDown(call, call.obj);
  buildChildren(part, group, call.obj);

  button.position({call.x, call.y, call.left, call.right, call.top, call.bottom});
  group->alpha = call.alpha.value(1);
  if (call.isVisible != Choice::open) group->isVisible = call.isVisible == Choice::yes;
  if (call.parent) putInto(*call.parent, button);
  part.definition = call;
  // The part keeps no reference to the group that holds the button. The create hook below still
  // gets the parent, as it is handed the call itself.
  part.definition.parent = nullptr;
  if (call.create) call.create(button, call);
  // Moved out only after the hook, which still reads the call.
  if (merged) *merged = std::move(call);
  return button;
}

void ButtonRegistry::remove(Key id) {
  // A copy of the handle, because removeIn erases the entry it came from. The inner buttons are
  // forgotten first, while the parent links that lead to them still stand.
  const Widget button = getObj(id);
  if (!button) return;
  removeIn(*button.display());
  button.remove();
  live_.erase(id);
}

// Only forgets the buttons and does not take them off the screen. Entries whose widget is already
// gone are swept out as well.
void ButtonRegistry::removeIn(Display& object) {
  std::erase_if(
      live_, [&](const auto& entry) { return !entry.second || isWithin(entry.second.display(), &object); });
}

std::vector<Key> ButtonRegistry::getFindButton(const Widget& object) const {
  std::vector<Key> found;
  for (const auto& [id, button] : live_)
    if (isWithin(button.display(), object.display())) found.push_back(id);
  return found;
}

Widget ButtonRegistry::getObj(Key id) const {
  const auto found = live_.find(id);
  return found == live_.end() ? Widget() : found->second;
}

static void runHook(const Widget& button, ButtonHook ButtonDefinition::*hook, const Value& argument) {
  // A widget that is empty or not a button has no such part, and the call does nothing.
  if (auto* part = partAs<ButtonPart>(button)) (part->definition.*hook)(button, argument);
}

void ButtonRegistry::update(const Value& idOrRecord) {
  runHook(getObj(idOf(idOrRecord)), &ButtonDefinition::update, idOrRecord);
}
void ButtonRegistry::open(const Value& idOrRecord) {
  const Key id = idOf(idOrRecord);
  // A button that is defined but not live is built first, from its id alone, so that the hook has
  // something to open. An unknown id is passed over.
  if (!getObj(id) && getTable(id)) create({.id = id});
  runHook(getObj(id), &ButtonDefinition::open, idOrRecord);
}
// Runs the hook only; the button stays live until remove() or a new create with its id.
void ButtonRegistry::close(const Value& idOrRecord) {
  runHook(getObj(idOf(idOrRecord)), &ButtonDefinition::close, idOrRecord);
}

void ButtonRegistry::run(const Widget& button) const {
  // The action gets the first built child, not the button, because actions look for their button
  // as the parent of what was pressed.
  if (auto* part = partAs<ButtonPart>(button))
    part->definition.action({.widget = part->pressed(*button.display())});
}
bool ButtonRegistry::hasAction(const Widget& button) const {
  auto* part = partAs<ButtonPart>(button);
  return part && part->definition.action;
}

static const StartAction made("27%", "interface", [](StartPause) { main::button.make(); });

}  // namespace vastel
