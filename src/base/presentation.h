#pragma once

#include <functional>
#include <optional>

#include "base/graphic.h"
#include "base/registry.h"
#include "base/slot.h"
#include "base/value.h"
#include "engine/files.h"
#include "engine/picture.h"

// What rules may ask of the screen side, by id and with plain values. The classes here do nothing, so all
// rules run and are tested without a screen; they stand in the slots from the first step on, until the rooms
// that draw put their own there.
namespace vastel {

// Where a picture lies.
struct PicturePath {
  std::string file;
  engine::Folder folder = engine::Folder::resources;
};

// The pictures that lists and screens name by id.
class Images : public Registry {
 public:
  Images() : Registry("images") {}
  virtual void initAll() {}
  // The file to draw for an id; none for an unknown id, or while nothing stands in for a missing one.
  virtual std::optional<PicturePath> getImagePath(Key /*id*/) { return {}; }
  // The picture itself, ready to draw.
  engine::Ref<engine::Picture> getPicture(Key id);
};

// What the player reads in a dialog, and what his answer brings. A caption that is left out is the usual one.
struct Dialog {
  Value title, text;
  Value textConfirm, textCancel;
  Value iconConfirm, iconConfirmColor;  // a picture before the caption
  std::function<void()> onConfirm, onCancel;
  std::function<void()> onClose;  // after either answer, and after the back key
  bool notBackClose = false;
};
// One in which he types a line.
struct TextDialog {
  Value title, text;
  Value textConfirm;
  std::string typed;  // what the field begins with
  std::function<void(const std::string& typed)> onConfirm;
};

// The screens of the game and the bottom bar that switches between its categories.
class Interface : public GraphicRegistry {
 public:
  // Builds the screens that stay over the map for the whole run.
  virtual void createAll() {}
  // Closes everything that covers the map, but for some screens that stay.
  virtual void closeAll(const std::vector<Key>& /*kept*/ = {}) {}
  virtual void afterChangeProfile() {}
  // Forgets a built screen; its next opening builds it anew.
  virtual void remove(const Value& /*idOrRecord*/) {}
  // Closes what lies on top, but for some screens; false when nothing was open to close. The back key leaves
  // a screen open that wants an answer.
  virtual bool closeCurrentInterface(bool /*isBackAction*/ = false,
                                     const std::vector<Key>& /*ignored*/ = {}) {
    return false;
  }

  // Tells the player something that he reads and closes himself.
  void tell(const Dialog& message);
  void tell(const Value& title, const Value& text) { tell({.title = title, .text = text}); }
  // Asks him, and waits for a yes or a no; or for a line of text.
  void ask(const Dialog& question);
  void askText(const TextDialog& question);
  // Explains an icon in a note beside it.
  void explain(const Value& icon, const Value& title, const Value& text);

  virtual void openCategory(const Value& /*idOrRecord*/, Key /*category*/) {}
  virtual bool checkOpenCategory(Key /*screen*/, Key /*category*/) { return false; }
  virtual void closeAllCategories() {}
  virtual void setPress(Key /*category*/) {}  // marks its button on the bottom bar, or none

 protected:
  engine::Ref<Graphic> create(Key) override { return {}; }
};

// Named animations: toasts, transitions between scenes, item gains.
class Animation {
 public:
  virtual ~Animation() = default;
  virtual void initAll() {}
  // {id, …}: plays the animation of that id with the whole record as its parameters. False when there is
  // none: who waits for its end must go on by himself.
  virtual bool run(const Value& /*parameters*/) { return false; }
  // Says why something was refused.
  void warn(std::string_view text) { run(Value::record({{"id", "warning"}, {"text", text}})); }
  virtual void stop(const Value& /*parameters*/) {}
  virtual void stopAll() {}
  virtual void update(const Value& /*parameters*/) {}
  virtual void addItem(const Value& /*entry*/) {}              // an item gain, shown after those that wait
  virtual void addMapNotification(const Value& /*record*/) {}  // {type, info}: a banner over the map
};

// The map around the survivor, with the overview of the whole country.
class Map {
 public:
  virtual ~Map() = default;
  virtual void update(const Value& /*options*/ = {}) {}        // redraws; {scale, onlyTile}
  virtual void updatePlayer(const Value& /*options*/ = {}) {}  // redraws the survivor; {isUpdateAll}
  virtual void move() {}                                       // centres on the survivor
  virtual void zoom(int /*step*/) {}
  virtual double getZoom() const { return 0; }       // how far away the ground is: 0.0025 to 0.24
  virtual void moveArrow(const Value& /*point*/) {}  // shows a place to go to: {x, y, time, delay}
  virtual bool isUncovered() const { return true; }  // nothing but the bars lies over it
  virtual void closeGlobal() {}                      // the overview
  virtual void removeAll() {}                        // while a battle is shown
};

// What lies over the map: darkness, weather, clouds, and blood when health is low.
class ScreenEffect {
 public:
  virtual ~ScreenEffect() = default;
  virtual void update() {}  // for the present weather and graphics quality
  virtual void updateLight(double /*milliseconds*/) {}
  virtual void stopWeather() {}
  virtual void tick10() {}
  virtual void enterFrame() {}  // lets the clouds drift
  // What the map asks: once when it is made, at each zoom, and when a finger drags it.
  virtual void create() {}
  virtual void zoomClouds(double /*milliseconds*/ = 0) {}
  virtual void moveClouds(double /*dx*/, double /*dy*/) {}
};

namespace main {
inline Slot<Images> images;
inline Slot<Interface> interface;
inline Slot<Animation> animation;
inline Slot<Map> map;
inline Slot<ScreenEffect> screenEffect;
}  // namespace main

// Fills the slots with those that do nothing.
void makePresentation();

}  // namespace vastel
