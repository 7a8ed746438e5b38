#pragma once

#include <map>

#include "base/parameters.h"
#include "base/presentation.h"
#include "ui/button.h"
#include "ui/widget.h"

namespace vastel {

class Screen;
using ScreenHook = HandlerOf<Screen&, const Parameters&>;  // of the opening, closing or update
using ScreenTick = HandlerOf<Screen&>;

// A screen as its module writes it: a background, widgets in drawing order, and hooks.
struct ScreenDefinition {
  Key id;
  Key templateId;       // `template`: what is left out here comes from it, widgets meet by id
  Key layer;            // "ui_main" when left out
  bool isOpen = false;  // counts as open from the moment it is built

  Number x, y, left, right, top, bottom;  // the centre of the screen when left out
  Number width, height;                   // of the background

  bool notBg = false;
  Value image, texture;
  Paint color;
  Number alpha;
  bool block = false;    // nothing beneath can be touched
  bool closeBg = false;  // a tap beside the widgets closes the screen
  bool notBackClose = false;

  // How it gets on with the game: whether time stands while it is open, and whether it stays when the game
  // calls the player away, to a fight, an event, a journey or his death. All others close, questions
  // unanswered. What stays tells something once, or belongs to no moment of the game.
  bool stopsTime = false;
  bool stays = false;

  WidgetList obj;
  Handler action;  // of those widgets with `tap` or pictures of a button that have none
  Value soundId;

  std::vector<Key> takes;          // the names that its hooks are handed, besides `id`
  ScreenTick create;               // once a build, when the widgets stand
  ScreenHook open, close, update;  // open and close take the place of showing and hiding
  ScreenHook updateBeforeOpen, updateAfterOpen, updateBeforeClose, updateAfterClose;
  ScreenTick updateBeforeRemove;
  ScreenTick updateTick, updateTick10, updateTick50, updateTick100;

  void fill(const ScreenDefinition& other);
};

// A built screen. Its widgets are found by id; what it remembers lies in named fields that other rooms may
// read.
class Screen final : public Graphic {
 public:
  explicit Screen(const ScreenDefinition& definition) : definition(definition) {}

  const ScreenDefinition& definition;
  Widget group;  // in its layer
  Widget bg;
  Widget operator[](Key id) const { return group[id]; }
  Widget find(Key id) const { return group.find(id); }        // of one that only some of its kind have
  Value operator()(Key field) const { return group(field); }  // such as `categoryId`, `sortId`
  void remember(Key field, const Value& value) { group.remember(field, value); }
  // Typed state of the screen's own, made when first asked for.
  template <class T>
  T& state() {
    if (!state_.has_value()) state_.emplace<T>();
    return *std::any_cast<T>(&state_);
  }
  Handler closeAction;  // what the back key runs when there is no button "buttonClose"
  bool notBackClose = false;

  void open(const Value& parameters) override;
  void close(const Value& parameters) override;
  void update(const Value& parameters) override;
  void tick(int number) override;
  void show(bool isShown);

 private:
  friend class ScreenRegistry;
  Parameters taken(const Value& parameters) const { return {parameters, definition.id, definition.takes}; }

  bool isLeaving_ = false;
  std::any state_;
};

// The screens: definitions by id, built on first opening.
class ScreenRegistry : public Interface {
 public:
  void init(ScreenDefinition definition);
  void initTemplate(ScreenDefinition definition);
  const ScreenDefinition* getTable(Key id) const;
  const std::map<Key, ScreenDefinition>& getTable() const { return table_; }
  // The built screen, or null.
  Screen* screen(Key id) const { return static_cast<Screen*>(getObj(id)); }

  void remove(const Value& idOrRecord) override;
  bool closeCurrentInterface(bool isBackAction = false, const std::vector<Key>& ignored = {}) override;
  // All screens from the topmost down, open or not.
  std::vector<Screen*> getOpenedInterfaceList(const std::vector<Key>& ignored = {}) const;
  // Whether one is open under which time stands.
  bool isStoppingTime() const;

 protected:
  engine::Ref<Graphic> create(Key id) override;

 private:
  std::map<Key, ScreenDefinition> table_, templates_;
};

// The screens, for rooms that define some.
inline ScreenRegistry& screens() { return static_cast<ScreenRegistry&>(*main::interface); }

// `close` hooks of screens that are built anew for each opening. Of a form, what is being typed is applied
// first.
void forgetScreen(Screen& screen);
void forgetForm(Screen& screen);

// Screen modules add themselves: a file with screens holds one of these, and the start-up runs them all in
// the order of their names.
//   static const ScreenModule module("main_menu/relax", [] {
//     main::button->init({.id = "relax_close", .obj = {{.defaultFile = "button_close", .width = SHK * 0.1}},
//                         .action = [] { main::interface->close("relax"); }});
//     screens().init({.id = "relax", .layer = "ui_top", .alpha = 0.7, .block = true,
//                     .obj = {{.id = "title", .text = "", .y = -SHK * 0.3, .fontSize = SHK * 0.05},
//                             {.id = "list", .scroll = true, .width = SWK * 0.5, .height = SHK * 0.5},
//                             {.id = "buttonClose", .button = "relax_close", .x = SWK * 0.3}},
//                     .takes = {"title"},
//                     .updateAfterOpen = [](Screen& screen, const Parameters& parameters) {
//                       screen["title"].setText(parameters["title"]);
//                     }});
//   });
class ScreenModule {
 public:
  ScreenModule(const char* name, void (*define)());
  static void defineAll();
};

}  // namespace vastel
