/*
 * Turns definitions into built screens, runs their hooks and finds the screen that a back action
 * closes. Modules enter themselves in a list while the program loads; the start-up step then runs
 * them, and they fill the registry's tables. Building a screen puts its group into a layer, and
 * from then on opening, closing, updates and ticks pass through the hooks of its definition. A
 * built screen refers to its entry in the table instead of copying it, so entries must outlive
 * their screens. Removing a screen leaves the entry, ready for another build.
 */
#include "ui/screen.h"

#include <algorithm>

#include "base/registry.h"
#include "base/start_action.h"
#include "engine/cover.h"
#include "engine/log.h"
#include "ui/catalogue.h"
#include "ui/layers.h"
#include "ui/part.h"

namespace vastel {

using engine::Ref;

namespace {

constexpr Key kMenuLayer = "ui_menu", kNewGame = "game_new";

Widget makeBackground(const ScreenDefinition& definition, const Ref<engine::Group>& group) {
  const double width = definition.width.value(SW * 1.4), height = definition.height.value(SH);
  const Paint plain = definition.texture || definition.image ? Paint("white") : Paint("black");
  const Widget bg = obj::create({.parent = group,
                                 .image = definition.image,
                                 .width = width,
                                 .height = height,
                                 .color = definition.color.isGiven() ? definition.color : plain,
                                 .alpha = definition.alpha.value(1),
                                 .texture = definition.texture,
                                 .simpleTexture = true,
                                 .block = definition.block});
  bg->isHitTestable = definition.block || definition.closeBg;
  return bg;
}

}  // namespace

// --- Screen ---

void Screen::show(bool isShown) {
  isOpen = isShown;
  if (group) group->isVisible = isShown;
}

// Any hook may remove the screen, and then the rest of them has nothing left to do.
void Screen::open(const Value& given) {
  // A hook that removes the screen may drop the last other reference, and members are still read
  // after it returns.
  const Ref<Screen> kept(this);
  const Parameters parameters = taken(given);
  definition.updateBeforeOpen(*this, parameters);
  if (!group) return;
  // An `open` hook replaces show(true), so it has to call show itself if the screen is to count as
  // open, unless the definition sets isOpen.
  if (definition.open)
    definition.open(*this, parameters);
  else
    show(true);
  if (group) definition.updateAfterOpen(*this, parameters);
}

void Screen::close(const Value& given) {
  const Ref<Screen> kept(this);
  const Parameters parameters = taken(given);
  definition.updateBeforeClose(*this, parameters);
  if (!group) return;
  if (definition.close)
    definition.close(*this, parameters);
  else
    show(false);
  // Runs even when the `close` hook has removed the screen, as forgetScreen does, so this hook
  // can't count on the group being there.
  definition.updateAfterClose(*this, parameters);
}

void Screen::update(const Value& parameters) {
  const Ref<Screen> kept(this);
  definition.update(*this, taken(parameters));
}

void Screen::tick(int number) {
  const Ref<Screen> kept(this);
  const auto run = [&](int every, const ScreenTick& hook) {
    // At number 50 the hooks for 1, 10 and 50 run, but not that for 100. isOpen is asked again
    // before each hook, so one that closes the screen silences those after it.
    if (number % every == 0 && isOpen) hook(*this);
  };
  run(1, definition.updateTick);
  run(10, definition.updateTick10);
  run(50, definition.updateTick50);
  run(100, definition.updateTick100);
}

// --- Registry ---

void ScreenRegistry::init(ScreenDefinition definition) {
  const Key id = definition.id;
  // Defining an id again overwrites the entry in place; a screen already built from it then sees
  // the new definition.
  table_[id] = std::move(definition);
}
void ScreenRegistry::initTemplate(ScreenDefinition definition) {
  const Key id = definition.id;
  templates_[id] = std::move(definition);
}
const ScreenDefinition* ScreenRegistry::getTable(Key id) const {
  const auto found = table_.find(id);
  return found == table_.end() ? nullptr : &found->second;
}

// Builds a screen in a fixed order: registered first, then background, position, widgets, and the
// `create` hook last, when all of them can be found. Gives null for an unknown id, or when that
// hook has removed the screen again.
Ref<Graphic> ScreenRegistry::create(Key id) {
  const auto known = table_.find(id);
  if (known == table_.end()) {
    engine::logOnce("ERROR: there is no \"" + id.text() + "\" among the screens");
    return {};
  }
  ScreenDefinition& definition = known->second;
  takeTemplate(definition, templates_);

  auto screen = engine::make<Screen>(definition);
  screen->isOpen = definition.isOpen;
  screen->notBackClose = definition.notBackClose;
  auto group = engine::make<engine::Group>();
  group->name = id.text();
  screen->group = Widget(group);
  live_[id] = screen;  // its own hooks find it
  auto& part = givePart<WidgetPart>(*group);
  part.id = id;
  // A screen without a layer goes to "ui_main"; one that names an unknown layer lands directly on
  // the stage.
  engine::Group* layer =
      main::graphic->getLayer(definition.layer.isNone() ? "ui_main" : definition.layer.name());
  (layer ? *layer : engine::stage()).insert(group);

  if (!definition.notBg) {
    screen->bg = makeBackground(definition, group);
    part.name("bg", screen->bg);
  }
  const double halfWidth = definition.width.value(SW * 1.4) / 2, halfHeight = definition.height.value(SH) / 2;
  // The low edge wins over the high one, and both win over the middle. With a width of 200, left =
  // 10 puts x at 110, and right = 300 puts it at 200. The size counts even when there is no
  // background.
  const auto place = [](Number low, Number high, double half, Number middle, double usual) {
    return low.isGiven() ? low.value() + half : high.isGiven() ? high.value() - half : middle.value(usual);
  };
  group->x = place(definition.left, definition.right, halfWidth, definition.x, SW / 2);
  group->y = place(definition.top, definition.bottom, halfHeight, definition.y, SH / 2);

  // A copy, because handDown changes the descriptors and the definition must stay as written for
  // the next build.
  WidgetList children = definition.obj;
  handDown({.action = definition.action, .soundId = definition.soundId}, children);
  buildChildren(part, group, children);
  definition.create(*screen);
  if (definition.closeBg && screen->bg)
    screen->bg->onTap = [screen = screen.get()](const engine::TapEvent&) { return screen->close({}), true; };
  return screen->group ? Ref<Graphic>(screen) : nullptr;
}

// The flag makes a second call return at once, so updateBeforeRemove may itself ask for the
// removal. That hook still finds the widgets standing; the buttons are taken out while the group
// can still be searched, and the id is forgotten last.
void ScreenRegistry::remove(const Value& idOrRecord) {
  const Key id = idOf(idOrRecord);
  const Ref<Screen> kept(screen(id));
  if (!kept || std::exchange(kept->isLeaving_, true)) return;
  kept->definition.updateBeforeRemove(*kept);
  kept->isOpen = false;
  if (kept->group) {
    main::button->removeIn(*kept->group.display());
    kept->group.remove();
  }
  forget(id);
}

std::vector<Screen*> ScreenRegistry::getOpenedInterfaceList(const std::vector<Key>& ignored) const {
  std::vector<Screen*> result;
  const auto& layers = main::graphic->all();
  // Later layers and later children are drawn on top, so walking both backwards gives the topmost
  // screen first.
  for (auto layer = layers.rbegin(); layer != layers.rend(); ++layer)
    for (auto child = (*layer)->children().rbegin(); child != (*layer)->children().rend(); ++child) {
      const Key id = Widget(*child).id();
      Screen* found = id.isNone() ? nullptr : screen(id);
      // Something else in a layer may bear the id of a screen, so the display object has to be the
      // screen's own.
      const bool isThere = found && found->group.display() == child->get();
      if (isThere && !std::ranges::count(ignored, id)) result.push_back(found);
    }
  return result;
}

bool ScreenRegistry::isStoppingTime() const {
  return std::ranges::any_of(live_, [](const auto& live) {
    const Screen& screen = static_cast<const Screen&>(*live.second);
    return screen.isOpen && screen.definition.stopsTime;
  });
}

// Goes down from the topmost open screen to the first that can answer. One with notBackClose
// swallows a back action: true is returned and nothing closes. Otherwise the close button's action
// goes before closeAction, and a screen with neither is passed over. False means that no screen
// answered.
bool ScreenRegistry::closeCurrentInterface(bool isBackAction, const std::vector<Key>& ignored) {
  for (Screen* open : getOpenedInterfaceList(ignored)) {
    if (!open->isOpen) continue;
    if (isBackAction && open->notBackClose) return true;
    if (const Widget button = open->find("buttonClose"); main::button->hasAction(button)) {
      main::button->run(button);
      return true;
    }
    if (open->closeAction) {
      open->closeAction({.widget = open->group});
      return true;
    }
  }
  return false;
}

void forgetScreen(Screen& screen) { screens().remove(screen.definition.id); }
void forgetForm(Screen& screen) {
  engine::dropFocus();
  forgetScreen(screen);
}

// --- Modules ---

namespace {
struct Module {
  std::string name;
  void (*define)();
};
// A static inside a function is made at its first use. Modules in other files may register before
// this file's own statics are ready, so a plain global could be used too early.
std::vector<Module>& modules() {
  static std::vector<Module> all;
  return all;
}
}  // namespace

ScreenModule::ScreenModule(const char* name, void (*define)()) { modules().push_back({name, define}); }

void ScreenModule::defineAll() {
  // Registration order varies with how the files are linked; sorting by name makes the start the
  // same every time.
  std::sort(modules().begin(), modules().end(),
            [](const Module& a, const Module& b) { return a.name < b.name; });
  for (const Module& module : modules()) module.define();
}

static const StartAction defined("33%", "interface.initAll", [](StartPause) {
  ScreenModule::defineAll();
  // The pause, or a page of the menu; that of a new game lies among the dialogs.
  engine::findCover = []() -> const engine::Group* {
    if (!main::interface) return nullptr;
    // An open page without `block` is no cover. When the new game's page covers, the answer is
    // still the menu layer, not the layer that the page lies in.
    const auto covers = [](const Screen* screen) {
      const ScreenDefinition& page = screen->definition;
      return screen->isOpen && page.block && (page.layer == kMenuLayer || page.id == kNewGame);
    };
    return std::ranges::any_of(screens().getOpenedInterfaceList(), covers)
               ? main::graphic->getLayer(kMenuLayer.name())
               : nullptr;
  };
});

}  // namespace vastel
