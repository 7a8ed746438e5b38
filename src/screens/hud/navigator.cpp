/*
 * Puts up the layer over the map with its round buttons and keeps it current. One tick renews the
 * move button, some texts and the hot bar; the full update, skipped while the game is paused or
 * the layer closed, goes through warnings, notices, conditions, offers, experience and banners.
 * Opening the layer stores the present experience, from which later gains are counted. Shared
 * helpers halt travel, tell whether the map is uncovered and keep a set of buttons in step with a
 * list of ids.
 */
#include "screens/hud/navigator.h"

#include <algorithm>

#include "engine/transition.h"
#include "rules/level/level.h"
#include "rules/season/season_event.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/control/multitouch.h"
#include "screens/hud/slots.h"
#include "screens/map/world_map.h"
#include "services/storage/cache.h"

namespace vastel {

using namespace hud;

void hud::stopTravel() { main::character->move({.stop = true}); }

// The map counts as open while every open screen is one of these, and also when none is open. A
// new screen that may lie over the map without stopping the experience bar and the banners has to
// be added to the list.
bool hud::checkOpenMap() {
  constexpr Key kOverMap[] = {"game_navigator",   "game_bottom", "game_top",  "system_info",
                              "tutorial_display", "icon_info",   "chat_mini", "panel_list"};
  const std::vector<Key> open = main::interface->getOpenIds();
  return std::all_of(open.begin(), open.end(), [&](Key id) {
    return std::find(std::begin(kOverMap), std::end(kOverMap), id) != std::end(kOverMap);
  });
}

void hud::keepButtons(std::map<Key, Widget>& kept, const std::vector<Key>& ids, const Widget& parent) {
  // Existing buttons are left alone. With a and b kept and b and c wanted, c is created first;
  // then a is removed by its id and dropped from the map.
  for (const Key id : ids)
    if (Widget& button = kept[id]; !button) button = main::button->create({.id = id, .parent = parent});
  std::erase_if(kept, [&](const auto& entry) {
    const bool isDue = std::find(ids.begin(), ids.end(), entry.first) != ids.end();
    if (!isDue) main::button->remove(entry.first);
    return !isDue;
  });
}

namespace {

// --- The round buttons ---

void updateMove(const Widget& button) {
  const Value &target = main::cache->get("targetPos"), &here = main::character->get("position");
  const bool isGoing = static_cast<bool>(main::cache->get("go"));
  // Shown only while a target is set that is not the present position: target (120, 80) and
  // position (120, 95) differ in y, so the button shows.
  button->isVisible = target && (target["x"] != here["x"] || target["y"] != here["y"]);
  button["stop"]->isVisible = button["animation"]->isVisible = isGoing;
  button["move"]->isVisible = !isGoing;
}

void toggleMove(const Event& event) {
  if (main::multitouch) main::multitouch->touches.clear();
  if (main::cache->get("go"))
    stopTravel();
  else
    worldMap().player.setOut();
  // Switches the icon at once rather than at the next tick.
  updateMove(event.button());
  main::map->updatePlayer();
}

void defineTemplates() {
  const double circle = circleSize(), corner = cornerSize();
  main::button->initTemplate({.id = "game_navigator",
                              .obj = {{.defaultFile = "circle_button",
                                       .overFile = "circle_button_over",
                                       .width = corner,
                                       .height = corner}},
                              .soundId = "button_interface"});
  main::button->initTemplate({.id = "game_circle",
                              .obj = {{.defaultFile = "circle_button",
                                       .overFile = "circle_button_over",
                                       .width = circle,
                                       .height = circle},
                                      {.id = "icon", .width = 0.62 * circle}},
                              .soundId = "button_interface"});
}

// The part is matched by the id "icon", so picture and colour go to the template's empty icon,
// which already has its width.
void defineCircle(Key id, const Value& icon, Handler action) {
  main::button->init({.id = id,
                      .templateId = "game_circle",
                      .obj = {{.id = "icon", .image = icon, .color = "beige"}},
                      .action = std::move(action)});
}

void defineButtons() {
  // The map, marker and hint buttons halt travel before they open their screens; pause and sleep
  // open theirs without doing so.
  defineCircle("nav_map_global", "icon_map", [] {
    stopTravel();
    worldMap().global.open();
  });
  defineCircle("nav_marker", "icon_marker", [] {
    stopTravel();
    main::interface->open("dialog_marker");
  });
  defineCircle("nav_hint", "icon_question", [] {
    stopTravel();
    main::interface->open("hint_list");
  });
  defineCircle("nav_pause", "icon_pause", [] { main::interface->open("settings"); });
  const double size = 0.62 * cornerSize();
  main::button->init({.id = "nav_sleep",
                      .templateId = "game_navigator",
                      .obj = {{.image = "icon_sleep", .width = size, .color = "beige"}},
                      .action = [] {
                        main::interface->open("relax");
                        main::map->updatePlayer();
                      }});
  main::button->init({.id = "nav_move",
                      .templateId = "game_navigator",
                      .obj = {{.id = "animation",
                               .image = "move_icon_light",
                               .width = cornerSize(),
                               .color = "white",
                               .blendMode = "add"},
                              {.id = "stop", .image = "move_icon", .width = size, .color = "beige"},
                              {.id = "move", .image = "move_icon2", .width = size, .color = "beige"}},
                      .action = toggleMove,
                      .create = [](const Widget& button) {
                        // Started once, when the button is made; updateMove then merely shows or
                        // hides the turning picture.
                        engine::transit(*button["animation"].display(), {{engine::Property::rotation, 360}},
                                        {.time = 1500, .iterations = 0});
                      }});
}

// --- The screen ---

// Taps beside the buttons shall not send the survivor anywhere, while drags go on to the map.
WidgetDescriptor blocker(double width, double height, WidgetDescriptor place) {
  place.width = width, place.height = height;
  // Nearly transparent, so the map shows through the area.
  place.alpha = 0.01, place.blockTap = true;
  return place;
}

// Begins anew: what was earned until now counts as shown.
void beginShowing(Screen& navigator) {
  // showNotification and showGatheredExp work from these four values. Without the stored
  // experience the first update would have no earlier total to subtract and could play all of it
  // as a gain.
  navigator.state<NavigatorState>().shownItemNum = 1;
  main::cache->edit("expAnimProgressOld", main::level->getHeroLevelProgress());
  main::cache->edit("expAnimLevelOld", main::level->getHeroValue("level"));
  main::cache->edit("expAnimExpOld", main::level->getHeroValue("exp"));
}

void updateNavigator(Screen& navigator) {
  if (!navigator.isOpen || main::game->checkPause()) return;
  updateWarningAll(navigator);
  updateNoticeAll(navigator);
  updateDiseaseAll(navigator);
  updateWarningOfferAll(navigator);
  showGatheredExp(navigator);
  showNotification(navigator);
  // main::map is held under a more general type; another kind of map yields null here and is
  // passed over.
  if (auto* map = dynamic_cast<WorldMap*>(&*main::map))
    map->player.updateArrows();  // they keep clear of what has come or gone
}

void addBranch(Screen& navigator) {
  // The date is checked when the screen is created, not in its updates, so the branch neither
  // comes nor goes while the screen stays.
  if (!main::seasonEvent->checkDate("new_year")) return;
  obj::create({.parent = navigator.group,
               .image = "ny_branch2",
               .width = 0.22 * SWK,
               .right = SW / 2,
               .bottom = SH / 2 - barHeight()});
  // The branch is made after the buttons and would lie over them where they meet; raising these
  // three keeps them on top.
  for (const Key button : {Key("pause"), Key("sleep"), Key("move")}) navigator[button]->toFront();
}

const ScreenModule module("game/navigator", [] {
  defineTemplates();
  defineButtons();
  // Positions count from the middle of the screen. With SW = 1000 and an edge of 20, left is -480
  // and right 480, so the margins mirror each other; bottom leaves room for the bar.
  const double left = edge() - SW / 2, right = -left, top = topEdge() - SH / 2;
  const double bottom = SH / 2 - barHeight() - 0.015 * SHK;
  screens().init({.id = "game_navigator",
                  .layer = "ui_navigator",
                  .isOpen = true,
                  .alpha = 0,
                  .stays = true,
                  .obj = {blocker(0.14 * SWK, 0.11 * SWK, {.left = -SW / 2, .top = -SH / 2}),
                          blocker(0.08 * SWK, 0.17 * SWK, {.right = SW / 2, .top = -SH / 2}),
                          blocker(0.12 * SWK, 0.2 * SWK, {.right = SW / 2, .bottom = SH / 2}),
                          blocker(0.04 * SWK, SH, {.left = -SW / 2}),
                          blocker(0.04 * SWK, SH, {.right = SW / 2}),
                          {.button = "nav_map_global", .right = right, .top = top},
                          {.button = "nav_marker", .right = right, .top = top + circleSize() + 0.01 * SHK},
                          {.id = "pause", .button = "nav_pause", .left = left, .top = top},
                          {.button = "nav_hint", .left = left + circleSize() + 0.01 * SHK, .top = top},
                          {.id = "sleep", .button = "nav_sleep", .right = right, .bottom = bottom},
                          {.id = "move",
                           .button = "nav_move",
                           .right = right - cornerSize() - 0.01 * SWK,
                           .bottom = bottom}},
                  .create = addBranch,
                  .update = [](Screen& navigator) { updateNavigator(navigator); },
                  .updateAfterOpen = [](Screen& navigator) { beginShowing(navigator); },
                  .updateTick =
                      [](Screen& navigator) {
                        // Unlike updateNavigator, this tick makes no test for a pause itself
                        // before it renews the move button, the texts and the hot bar.
                        updateMove(navigator["move"]);
                        updateNoticeTexts(navigator);
                        updateHotbarAll(navigator);
                      },
                  .updateTick10 = updateNavigator});
});

}  // namespace

}  // namespace vastel
