/*
 * Turns key presses and, where GOOGLE_PC is set, the mouse wheel into screen changes, map movement
 * and travel. onKeyEvent picks a table from ControlKeys and runs the row whose key matches; that
 * row calls an action or sets a flag in mapMoveDirection. Held directions and the wheel's target
 * scale are merely stored by the events, and onEnterFrame spends them frame by frame. Which
 * screens are open decides much of what a key does, so many actions ask checkMapKeyEvent or
 * checkBottomMenuKeyEvent before they change anything.
 */
#include "screens/control/control.h"

#include <algorithm>
#include <cmath>
#include <span>

#include "base/constants.h"
#include "base/start_action.h"
#include "rules/survivor/character.h"
#include "screens/animation/animation.h"
#include "screens/control/multitouch.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"
#include "start/loading.h"
#include "ui/screen.h"

namespace vastel {

// Has to fill the slot before controlBegun calls through it. Both stand at the same step, and
// statics in one file are constructed in the order in which they are written.
static const StartAction controlMade("33%", "control", [](StartPause) { main::control.make(); });
static const StartAction controlBegun("33%", "control.initAll", [](StartPause) { main::control->initAll(); });

namespace {

using Ids = std::vector<Key>;
// Screens that leave the map free: checkMapKeyEvent passes over them, so the map keys work while
// they are open.
const Ids kBars = {"game_navigator",   "game_bottom", "game_top",  "system_info",
                   "tutorial_display", "icon_info",   "chat_mini", "tutorial_game_bottom"};
// While one of these is open checkKeyEvent refuses every key press, even "escape" and "back".
const Ids kBlocking = {"loading", "loading_game", "battle_ui", "battle_meet", "start_npc", "chat_rule"};
// Screens that a key of the bottom bar may replace. With one open that is neither here nor in
// kBars, those keys do nothing.
const Ids kBottomMenu = {"bg_inventory", "item",      "item_obj_info", "disease_info",
                         "recipe_list",  "cooking",   "area",          "droplist",
                         "equipment",    "inventory", "quest_list",    "panel_list"};
// Even in a lesson, "back" closes what is uppermost while one of these is open, unless "settings"
// is what covers the map.
const Ids kMenus = {"settings", "main_menu", "profile_menu", "game_new"};

bool has(const Ids& ids, Key id) { return std::find(ids.begin(), ids.end(), id) != ids.end(); }
bool isSet(Key a, Key b = {}) { return static_cast<bool>(main::cache->get(a, b)); }

Key screenOf(Key category) {
  const std::pair<Key, Key> kScreens[] = {{"character", "panel_list"},
                                          {"quest", "quest_list"},
                                          {"disease", "disease_list"},
                                          {"recipe", "recipe_list"}};
  // A category without an entry bears the name of its screen: "quest" gives "quest_list", but
  // "shop" gives "shop".
  for (const auto& [known, screen] : kScreens)
    if (known == category) return screen;
  return category;
}

// On the way to a place a lesson shades the bottom bar, all but the button that it then points to.
bool isShaded(Key category) {
  const Screen* lesson = screens().screen("tutorial_display");
  // If the lesson's buttonId is "panel_quest", then "quest" is not shaded and its key works, while
  // "shop" is. Without the lesson's screen nothing is shaded.
  return main::interface->isOpen("tutorial_game_bottom") && lesson &&
         (*lesson)("stepObj")["buttonId"] != Value("panel_" + std::string(category.text()));
}

void stopTravel() { main::character->move({.stop = true}); }

}  // namespace

// What each key does, and when.
struct ControlKeys {
  using Act = void (*)(Control&);
  struct Row {
    std::string_view key;
    Act act;
  };
  static bool isFree(const Control& control) { return control.checkMapKeyEvent().isFree; }
  // The direction is a template argument, so each key gets a plain function that fits into
  // Row::act without captures.
  template <bool MapDirection::*Way>
  static void hold(Control& control) {
    // The open overview takes the movement keys too, even when isFree says no.
    if (isFree(control) || worldMap().global.checkOpen()) control.mapMoveDirection.*Way = true;
  }
  template <bool MapDirection::*Way>
  static void release(Control& control) {
    // Asks no leave, because a screen may have opened while the key was held; the flag would then
    // stay true and move the map again later.
    control.mapMoveDirection.*Way = false;
  }
  template <int Slot>
  static void hotkey(Control& control) {
    if (isFree(control)) control.onHotkeyAction(Slot);
  }
  static void bottom(Control& control, Key category) {
    if (control.checkBottomMenuKeyEvent() && !isShaded(category)) control.onBottomMenuAction(category);
  }
  static void back(Control& control) { control.onBackAction(); }
  static void adminMenu(Control&) {
    if (TEST_BUILD) main::interface->open("admin_menu");
  }
  static void systemInfo(Control&) {
    if (!TEST_BUILD) return;
    main::setting->edit("systemInfo", main::setting->get("systemInfo").whole(1) == 1 ? 0 : 1);
    main::setting->save();
  }

  static constexpr Row kDown[] = {
      {"`", adminMenu},
      {"f12", systemInfo},
      {"escape", back},
      {"back", back},
      {"w", hold<&MapDirection::up>},
      {"a", hold<&MapDirection::left>},
      {"s", hold<&MapDirection::down>},
      {"d", hold<&MapDirection::right>},
      {"m", [](Control& control) { control.toggleMap(); }},
      {"r", [](Control& control) { control.toggleRest(); }},
      {"1", hotkey<1>},
      {"2", hotkey<2>},
      {"3", hotkey<3>},
      {"4", hotkey<4>},
      {"f1", [](Control& control) { bottom(control, "character"); }},
      {"f2", [](Control& control) { bottom(control, "quest"); }},
      {"f3", [](Control& control) { bottom(control, "shop"); }},
      {"f4", [](Control& control) { bottom(control, "inventory"); }},
      {"f5", [](Control& control) { bottom(control, "droplist"); }},
      {"f6", [](Control& control) { bottom(control, "recipe"); }},
      {"enter", [](Control& control) { control.skipCutscene(); }},
      {"space", [](Control& control) { control.moveOrStop(); }},
  };
  static constexpr Row kUp[] = {{"w", release<&MapDirection::up>},
                                {"a", release<&MapDirection::left>},
                                {"s", release<&MapDirection::down>},
                                {"d", release<&MapDirection::right>}};
  // Without GOOGLE_PC these are the keys that act on a press. Releases still go through kUp, which
  // can do no more than clear a direction.
  static constexpr Row kMobile[] = {{"back", back}, {"tab", back}};

  // The first matching row wins, so a second row for the same key would never run. A key without a
  // row does nothing.
  static void run(std::span<const Row> rows, std::string_view key, Control& control) {
    for (const Row& row : rows)
      if (row.key == key) return row.act(control);
  }
};

Control::~Control() {
  // The listeners and the frame timer hold this object's address, so they must end before it does.
  engine::keys.remove(keysId_);
  engine::mouse.remove(mouseId_);
  frames_.cancel();
}

void Control::initAll() {
  keysId_ = engine::keys.add([this](const engine::KeyEvent& event) { return onKeyEvent(event); });
  // kMobile sets no direction and the wheel is not heard there, so onEnterFrame would have nothing
  // to do.
  if (!GOOGLE_PC) return;
  mouseId_ = engine::mouse.add([this](const engine::MouseEvent& event) {
    onMouseEvent(event);
    return false;
  });
  frames_ = engine::everyFrame([this] { onEnterFrame(); });
}

// ---- What may be done now

Control::Cover Control::checkMapKeyEvent() const {
  // Names the first open screen in the list that is no bar. onBackAction compares this name with
  // "settings", so the order of the list matters to it.
  for (const Screen* screen : screens().getOpenedInterfaceList())
    if (screen->isOpen && !has(kBars, screen->definition.id)) return {false, screen->definition.id};
  return {};
}

bool Control::checkBottomMenuKeyEvent() const {
  const std::vector<Key> open = main::interface->getOpenIds();
  // All open screens must be known here: "game_top" with "inventory" passes, and adding "settings"
  // fails. With nothing open the answer is true.
  return std::all_of(open.begin(), open.end(), [](Key id) { return has(kBars, id) || has(kBottomMenu, id); });
}

bool Control::checkKeyEvent() const {
  // A missing loading object counts as finished. A search, fishing or crafting that is running
  // blocks the keys just as a covering animation does.
  return (!main::loading || main::loading->checkFinish()) && !animations().isCovered() &&
         std::none_of(kBlocking.begin(), kBlocking.end(),
                      [](Key id) { return main::interface->isOpen(id); }) &&
         !isSet("search", "isRun") && !isSet("searchBiome", "isRun") && !isSet("fishing", "isRun") &&
         !isSet("craftData", "isRun");
}

// ---- Events

bool Control::onKeyEvent(const engine::KeyEvent& event) {
  // A key that is let go always counts, or the map would slide on for ever.
  if (!event.isDown)
    ControlKeys::run(ControlKeys::kUp, event.key, *this);
  else if (checkKeyEvent())
    ControlKeys::run(GOOGLE_PC ? std::span<const ControlKeys::Row>(ControlKeys::kDown) : ControlKeys::kMobile,
                     event.key, *this);
  // The answer depends on the key alone, not on whether a row was found or the press was allowed.
  return event.key != "volumeUp" && event.key != "volumeDown";
}

void Control::onMouseEvent(const engine::MouseEvent& event) {
  if (event.kind != engine::MouseEvent::Kind::wheel || std::abs(event.wheel) <= 0.1) return;
  if (!WorldMap::survivor() || isSet("isMapMove") || !checkMapKeyEvent().isFree) return;
  const WorldMap& map = worldMap();
  // A turn during a glide starts from the target, not from the scale reached so far, so quick
  // turns add up: from 1, two turns with a positive wheel value aim at 0.8 and then 0.64, if the
  // limits allow it.
  const double from = wheelScale_ ? wheelScale_ : map.scale();
  wheelScale_ = std::clamp(from * (event.wheel > 0 ? 0.8 : 1.2), map.scaleMin, map.scaleMax);
}

void Control::onEnterFrame() {
  if (mapMoveDirection.x() != 0 || mapMoveDirection.y() != 0) {
    WorldMap& map = worldMap();
    // An open overview takes the movement for itself, and the map beneath stays where it is.
    if (map.global.checkOpen())
      map.global.moveMapByKey(mapMoveDirection);
    else
      map.moveMapByKey(mapMoveDirection);
  }
  if (wheelScale_) followWheel();
}

// The map glides to where the wheel has turned it, over a few frames.
void Control::followWheel() {
  constexpr double kLeft = 0.65, kClose = 0.005;  // of the way after a usual frame; where it ends
  WorldMap& map = worldMap();
  // The way is measured as a logarithm because zooming multiplies: halving and doubling the scale
  // are then equally long.
  const double way = std::log(wheelScale_ / map.scale());
  // From 1 to 0.8 the way is about -0.223. A usual frame (deltaMult 1) covers 35% of it and gives
  // about 0.925. The power makes one frame of double length leave 0.65 * 0.65 of the way, the same
  // as two usual ones.
  if (std::abs(way) > kClose)
    return map.zoom(
        MapZoom{.scale = map.scale() * std::exp(way * (1 - std::pow(kLeft, deltatime::deltaMult))),
                .notUpdate = true});
  // The last small step lands exactly on the target. The steps before passed notUpdate, so the map
  // is updated here, once, and the 0 ends the glide.
  map.zoom(MapZoom{.scale = wheelScale_});
  map.update();
  wheelScale_ = 0;
}

// ---- Actions

// In a lesson it only pauses, or its screens could be lost; what lies over the menus closes as ever.
void Control::onBackAction() {
  const bool isTaught = main::character && main::character->get("tutorial");
  const bool isInMenus =
      std::any_of(kMenus.begin(), kMenus.end(), [](Key id) { return main::interface->isOpen(id); });
  const bool isPausing = isTaught && (!isInMenus || checkMapKeyEvent().screen == Key("settings"));
  // While pausing, closeCurrentInterface is not even called, so the lesson's screens stay.
  // Otherwise its false means that nothing was closed, and the pause menu opens instead.
  if (isPausing || !main::interface->closeCurrentInterface(true)) main::interface->open("settings");
}

void Control::onHotkeyAction(int slot) {
  const Screen* navigator = screens().screen("game_navigator");
  if (!navigator) return;
  // An empty slot gives no widget and is passed over; a filled one runs its button as a tap would.
  if (const Widget button((*navigator)("hotBarTable")[slot]); button) main::button->run(button);
}

void Control::onBottomMenuAction(Key category) {
  const Key screen = screenOf(category);
  // Asked before anything closes, since closeAll changes which screens are open. If the answer is
  // no, the key just closes what is there.
  const bool isOpening = main::interface->checkOpenCategory(screen, category);
  if (!isOpening) main::interface->closeAllCategories();
  main::interface->closeAll();
  if (isOpening) main::interface->openCategory(Value(screen), category);
}

// Does nothing when neither screen is open, so moveOrStop can fall back on it without asking
// first.
void Control::skipCutscene() {
  if (main::interface->isOpen("cutscene")) main::interface->update("cutscene");
  if (!main::interface->isOpen("dream")) return;
  if (const Screen* dream = screens().screen("dream")) call((*dream)("skipAction"));
}

void Control::toggleMap() {
  Overview& overview = worldMap().global;
  // Closing comes before the isFree test, so that a cover over the map cannot keep the overview
  // open.
  if (overview.checkOpen()) return overview.close();
  if (!checkMapKeyEvent().isFree) return;
  main::interface->closeAll();
  stopTravel();
  overview.open();
}

void Control::toggleRest() {
  // Has to come first: "relax" is not among kBars, so as a cover it would fail the isFree test
  // below and the key could not close it. Closing goes through the screen's own button, so that
  // button's action runs too.
  if (main::interface->isOpen("relax")) {
    if (const Screen* rest = screens().screen("relax")) main::button->run((*rest)["buttonClose"]);
    return;
  }
  if (!checkMapKeyEvent().isFree) return;
  main::interface->closeAll();
  main::interface->open("relax");
  main::map->updatePlayer();
}

void Control::moveOrStop() {
  const Value &target = main::cache->get("targetPos"), &here = main::character->get("position");
  const bool isGoing = isSet("go") || isSet("isLastStep");
  // A target on the survivor's own place does not count: with both at x 5, y 3 there is nowhere to
  // go, and unless he is already going the key skips a cutscene instead.
  const bool isWaiting = target && (target["x"] != here["x"] || target["y"] != here["y"]);
  if (!(isGoing || isWaiting) || !checkMapKeyEvent().isFree) return skipCutscene();
  // With no finger noted, a touch still under way finds nothing to drag or pinch with, so it
  // cannot shift the map after the key.
  main::multitouch->touches.clear();
  if (isGoing)
    stopTravel();
  else
    worldMap().player.setOut();
  main::interface->update("game_navigator");
  main::map->updatePlayer();
}

}  // namespace vastel
