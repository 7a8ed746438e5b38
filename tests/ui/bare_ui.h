/*
 * Sets up the registries that widgets, buttons and screens are looked up in, and a group on the
 * stage to hold what a test makes. Tests build widgets with make(), touch them with press() and
 * compare the names that note() has gathered, in the order in which the handlers ran. DialogTest
 * adds the screen definitions and opens dialogs whose three actions are noted.
 */
#pragma once

#include <gtest/gtest.h>

#include "afresh.h"
#include "base/registry.h"
#include "engine/input.h"
#include "engine/time.h"
#include "folders.h"
#include "own_folders.h"
#include "ui/catalogue.h"
#include "ui/colour.h"
#include "ui/layers.h"
#include "ui/screen.h"

namespace vastel {

// Widgets, buttons and screens with no game behind them.
class UiTest : public testing::Test {
 protected:
  UiTest() {
    engine::setFolder(engine::Folder::resources, projectFolder());
    makePresentation();
    main::color.make();
    main::graphic.make();
    main::images.make<ImageCatalogue>().initAll();
    main::imageSheet.make().initAll();
    main::texture.make();
    main::button.make();
    main::interface.make<ScreenRegistry>();
    root_ = engine::stage().insert(engine::make<engine::Group>());
    // A widget at 0, 0 in this group is at 500, 500 on the stage, which touches are measured by.
    root_->x = 500, root_->y = 500;
  }
  ~UiTest() override {
    // Lets go of the group before the game is taken down.
    root_ = nullptr;
    endGame();
  }

  Widget make(WidgetDescriptor d) {
    d.parent = root_;
    return obj::create(d);
  }
  // Presses a widget in its middle for a while.
  static void press(const Widget& widget, double time = 10) {
    const engine::Rect area = widget->screenBounds();
    press(area.x + area.width / 2, area.y + area.height / 2, time);
  }
  static void press(double x, double y, double time = 10) {
    engine::touch(engine::Phase::began, 1, x, y);
    engine::advance(time);
    engine::touch(engine::Phase::ended, 1, x, y);
    // One more frame, since an image button acts only in the frame after the touch.
    engine::advance(engine::kFrameTime);
  }
  Handler note(std::string name) {
    return [this, name] { notes_ += notes_.empty() ? name : " " + name; };
  }
  // Hands over the notes and empties them, so each check sees what came since the last one.
  std::string notes() { return std::exchange(notes_, {}); }

  OwnFolders folders_;
  engine::Ref<engine::Group> root_;
  std::string notes_;
};

class DialogTest : public UiTest {
 protected:
  DialogTest() {
    strings.edit({"buttons", "ok"}, "Fine");
    ScreenModule::defineAll();
  }

  // Opens a dialog whose actions are noted, with what they were told.
  void open(const char* id, std::initializer_list<Field> more = {}) {
    Value parameters = Value::record({{"title", "Title"}, {"text", "Text"}});
    for (const char* action : {"actionConfirm", "actionCancel", "actionClose"})
      parameters.set(action, callback([this, action](const Value& event) {
                       note(action + (event["text"] ? ":" + event["text"].str() : ""))({});
                     }));
    // Set last, so a test can put its own action in place of a noted one.
    for (const Field& field : more) parameters.set(field.key, field.value);
    main::interface->open(id, parameters);
  }
  static Screen* dialog(Key id) { return screens().screen(id); }
};

}  // namespace vastel
