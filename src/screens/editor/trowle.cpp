/*
 * Gives testers keyboard and wheel shortcuts, counts of what is drawn, and a series of battles
 * that plays itself. The constructor registers the two input handlers and the destructor removes
 * them and stops the battle timer. Whatever touches the map asks drawnMap first, which answers
 * null unless a world map is drawn and has a survivor. The battles are driven by a timer that
 * looks at the open screen every two seconds and takes the next step, while tested_ remembers
 * which enemy groups have had their turn.
 */
#include "screens/editor/trowle.h"

#include <algorithm>
#include <cmath>

#include "base/constants.h"
#include "base/helpers.h"
#include "engine/log.h"
#include "rules/allies/ally.h"
#include "rules/battle/battle.h"
#include "rules/battle/meeting/ending.h"
#include "rules/battle/meeting/meeting.h"
#include "rules/items/equipment.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/editor/kit.h"
#include "screens/map/world_map.h"
#include "services/storage/file.h"

namespace vastel {

namespace {

const editor::EditorModule made("trowle", [] { main::trowle.make(); });

// --- Keys and the wheel ---

constexpr std::pair<std::string_view, Key> kButtons[] = {{"i", "panel_inventory"}, {"l", "panel_droplist"},
                                                         {"c", "panel_recipe"},    {"q", "panel_quest"},
                                                         {"s", "panel_shop"},      {"p", "nav_pause"}};
// Whose buttons the digits count through.
constexpr Key kNumbered[] = {"profile",   "setting",   "main_menu", "menu_pause", "cloud",
                             "main_down", "character", "health",    "skill",      "quest",
                             "item",      "inventory", "area",      "droplist",   "craft"};

WorldMap* drawnMap() {
  auto* map = dynamic_cast<WorldMap*>(main::map.get());
  return map && map->group && WorldMap::survivor() ? map : nullptr;
}

void zoomTo(WorldMap& map, double scale) {
  map.zoom(MapZoom{.scale = std::clamp(scale, map.scaleMin, map.scaleMax)});
  map.update();
}

void useMapKey(WorldMap& map, std::string_view key) {
  // The result is cut to thousandths: 0.333 grows to 0.4995 and becomes 0.499. The two keys don't
  // undo each other, as 1 goes to 1.5 and then to 0.75.
  if (key == "+" || key == "-") zoomTo(map, std::floor(map.scale() * (key == "+" ? 1.5 : 0.5) * 1000) / 1000);
  if (key == "g") map.global.checkOpen() ? map.global.close() : map.global.open();
}

// The order follows kNumbered and then the children of each screen, so a button's digit shifts
// when another screen opens or a button before it is hidden. Only direct children of a screen's
// group are looked at.
std::vector<Widget> liveButtons() {
  std::vector<Widget> buttons;
  for (const Key id : kNumbered) {
    if (!main::interface->isOpen(id)) continue;
    for (const auto& child : screens().screen(id)->group.as<engine::Group>()->children())
      if (main::button->hasAction(child) && child->isVisible && child->alpha > 0) buttons.emplace_back(child);
  }
  return buttons;
}

// Fixed letters win, then enter for the main menu, then digits counted from 1 through the live
// buttons. A number beyond the last button answers an empty widget, which onKey doesn't run.
Widget buttonOf(std::string_view key) {
  for (const auto& [letter, id] : kButtons)
    if (key == letter) return main::button->getObj(id);
  if (key == "enter" && main::interface->isOpen("main_menu")) return main::button->getObj("mm_resume");
  const int number = toNumber(key).whole();
  if (number < 1) return {};
  const std::vector<Widget> buttons = liveButtons();
  return number <= std::ssize(buttons) ? buttons[number - 1] : Widget();
}

bool onKey(const engine::KeyEvent& event) {
  // Acts when the key is let go, and not while a text field has the focus, or typing a capital
  // letter would press buttons.
  if (event.isDown || !event.isShift || engine::focusedField()) return false;
  if (WorldMap* map = drawnMap()) useMapKey(*map, event.key);
  if (const Widget button = buttonOf(event.key)) main::button->run(button);
  return false;
}

bool onMouse(const engine::MouseEvent& event) {
  if (event.kind != engine::MouseEvent::Kind::wheel) return false;
  // A covered map keeps its scale, so scrolling over an open panel doesn't zoom what lies behind
  // it.
  if (WorldMap* map = drawnMap(); map && map->isUncovered())
    zoomTo(*map, map->scale() * (event.wheel > 0 ? 0.8 : 1.2));
  return false;
}

// Nobody is there to choose weapons for a battle of the test: the companion comes, and what is at hand.
void takeUpArms() {
  main::equipment->wearAvailableWeapon({});
  main::battle->closeChooseWeapon();
}

}  // namespace

Trowle::Trowle() {
  // Without handlers both ids keep their 0.
  if (GOOGLE_PC) return;
  keysId_ = engine::keys.add(onKey);
  mouseId_ = engine::mouse.add(onMouse);
}

Trowle::~Trowle() {
  engine::keys.remove(keysId_);
  engine::mouse.remove(mouseId_);
  // The timer's callback holds this object, so it must not fire after the object is gone.
  timer_.cancel();
}

// --- Counting ---

int Trowle::countObj(const engine::Group& group) {
  // The group itself is the 1. A group holding two images and an empty group gives 1 + 1 + 1 + 1 =
  // 4, where countImage gives 2.
  int count = 1;
  for (const auto& child : group.children())
    count += child->kind() == engine::Kind::group ? countObj(static_cast<const engine::Group&>(*child)) : 1;
  return count;
}

// Containers of a kind other than group are neither counted nor entered here, while countObj takes
// them as one object without looking inside.
int Trowle::countImage(const engine::Group& group) {
  int count = 0;
  for (const auto& child : group.children())
    if (child->kind() == engine::Kind::group)
      count += countImage(static_cast<const engine::Group&>(*child));
    else if (!dynamic_cast<const engine::Container*>(child.get()))
      ++count;
  return count;
}

std::string Trowle::textureInfo() {
  std::string lines;
  // Each line goes to the log and into the answer, parted by line breaks with none at the end.
  const auto say = [&](const std::string& line) {
    engine::log(line);
    lines += (lines.empty() ? "" : "\n") + line;
  };
  int objects = 0, images = 0;
  for (const Screen* screen : screens().getOpenedInterfaceList()) {
    objects += countObj(*screen->group.as<engine::Group>());
    images += countImage(*screen->group.as<engine::Group>());
  }
  say(">----- texture_info");
  say(">- Count obj all = " + std::to_string(countObj()) + " " + std::to_string(countImage()));
  say(">- Count obj int = " + std::to_string(objects) + " " + std::to_string(images));
  const WorldMap* map = drawnMap();
  say(">- Count obj map = " + std::to_string(map ? countObj(*map->group) : 0));
  constexpr std::pair<const char*, const char*> kLayers[] = {{"ground= ", "ground"},
                                                             {"tile  = ", "tile"},
                                                             {"place = ", "place"},
                                                             {"minil = ", "minilocs"},
                                                             {"camp  = ", "camp"}};
  for (const auto& [label, layer] : kLayers)
    say(std::string(">- Count obj ") + label + std::to_string(map ? countObj(*map->layer(layer)) : 0));
  return lines;
}

// Counts keys of the droplist whose text, after the first dash if there is one, starts with
// "city". Both "city5" and "a-city5" count, and as two, since places aren't compared with each
// other.
int Trowle::countVisitedCity() {
  int count = 0;
  for (const auto& [key, stacks] : main::character->get("droplist")) {
    const std::string place = key.text();
    const size_t dash = place.find('-');
    count += place.substr(dash == std::string::npos ? 0 : dash + 1).starts_with("city");
  }
  return count;
}

// For n = 3 a clockwise walk from 1, 1 gives 1, 2, 3, 6, 9, 8, 7, 4 and then 1 again: it ends at n
// * n cells, not on its return to the start. A start outside the grid gives an empty list.
std::vector<int> Trowle::test(int x, int y, int n, bool isClockwise) {
  // Clockwise sets out to the right; the other way sets out downwards, or upwards from the last
  // column.
  int stepX = isClockwise, stepY = isClockwise ? 0 : x == n ? -1 : 1;
  const auto isInside = [n](int column, int row) {
    return std::min(column, row) >= 1 && std::max(column, row) <= n;
  };
  std::vector<int> cells;
  for (; std::ssize(cells) < n * n && isInside(x, y); x += stepX, y += stepY) {
    cells.push_back((y - 1) * n + x);
    engine::log("> id " + std::to_string(cells.back()));
    // Turns a quarter when the next step would leave the grid. Clockwise, right (1, 0) becomes
    // down (0, 1) and then left (-1, 0); exchange hands over the old stepY while the new one is
    // computed from the old stepX.
    if (const int turn = isClockwise ? 1 : -1; !isInside(x + stepX, y + stepY))
      stepX = -turn * std::exchange(stepY, turn * stepX);
  }
  return cells;
}

// --- Battles ---

void Trowle::runAutoBattle() {
  constexpr Key kCompanions[] = {"raven", "wolf", "pumpkin", "polar_fox"};
  Key chosen;
  for (const auto& [id, group] : main::battle->enemy.getAll())
    if (tested_.insert(id).second) {
      chosen = id;
      break;
    }
  std::string lines;
  for (const Key id : tested_) lines += (lines.empty() ? "" : "\n") + id.text();
  // The whole set is rewritten before the fight, so the group about to fight is listed even if the
  // battle never ends. The lines follow the set's order, not the order of the battles.
  main::file->save("enemy_test.txt", lines);

  // The list is emptied first, so companions of earlier rounds don't pile up.
  main::character->edit("allyList", Value::table());
  main::ally->add({.id = kCompanions[random2(std::size(kCompanions)).front() - 1], .level = 100});
  // Once every group has had its turn, chosen stays none and no battle starts, though the timer
  // keeps ticking.
  if (!chosen.isNone()) battle::meetEnemy({.enemyId = chosen, .isInstantBattle = true, .isHeroAI = true});
  // The timer calls this method again for each round; only the first call may start it.
  if (timer_.isActive()) return;
  timer_ = engine::every(2000, [this] {
    // The order matters: a won battle is closed first, then a weapon choice is settled, and only
    // an unpaused game without either goes on to the next group.
    if (main::interface->isOpen("battle_win"))
      battle::close();
    else if (main::interface->isOpen("battle_weapon"))
      takeUpArms();
    else if (!main::game->checkPause())
      runAutoBattle();
  });
}

}  // namespace vastel
