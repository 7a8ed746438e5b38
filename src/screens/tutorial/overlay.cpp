#include <algorithm>

#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/units/unit.h"
#include "rules/craft/craft_master.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "rules/tutorial/tutorial.h"
#include "screens/animation/animation.h"
#include "screens/battle/scene.h"
#include "screens/craft/shelf.h"
#include "screens/hud/navigator.h"
#include "screens/hud/slots.h"
#include "screens/map/world_map.h"
#include "services/storage/cache.h"

// "tutorial_display" {tutorialObj, tutorialInfo, stepObj}: says what to do, points at the control, and lets
// no other be touched. It is updated at every tick and makes nothing new then.
namespace vastel {

namespace {

constexpr Key kOverlay = "tutorial_display";

// ---- Finding the control

// What an open screen keeps under a field.
Value keptBy(Key screenId, Key field) {
  return screens().isOpen(screenId) ? (*screens().screen(screenId))(field) : Value();
}

// An open screen, and from there on parts, fields that they keep, and entries of those.
Widget findByPath(const Value& path) {
  Value found = screens().isOpen(path[1]) ? screens().screen(path[1])->group.asValue() : Value();
  for (int at = 2; at <= path.length(); ++at) {
    const Key key = path[at];
    const Widget owner(found);
    const Widget part = owner.find(key);
    found = !owner ? Value(found[key]) : part ? part.asValue() : owner(key);
  }
  return Widget(found);
}

Widget findAction(const Value& id) {
  for (const auto& [key, held] : keptBy("battle_ui", "actionTable"))
    if (const Widget button(held); button("weaponId") == id || (id == Value("move") && button("isMove")))
      return button;
  return {};
}

battle::Spot spotOf(const Value& cell) { return {cell[1].whole(), cell[2].whole()}; }

Widget getTargetObj(const Value& step) {
  if (const Value& path = step["interfaceObjId"]) return findByPath(path);
  if (const Value& id = step["buttonRecipeId"])
    return screens().isOpen("recipe_list") ? shelf::bringIntoSight(*screens().screen("recipe_list"), id)
                                           : Widget();
  if (const Value& id = step["buttonItemId"]) return Widget(keptBy("inventory", "itemTable")[id]);
  if (const Value& id = step["buttonItemEventId"])
    return Widget(keptBy("item", "panelTable")[id])["buttonGroup"];
  if (const Value& id = step["battleUnitId"]) return battle::scene().getTokenGroup(id.whole());
  if (const Value& cell = step["battleCell"])
    return battle::scene().map ? battle::scene().map->getCell(spotOf(cell)) : Widget();
  if (const Value& id = step["battleActionId"]) return findAction(id);
  return main::button->getObj(step["buttonId"]);
}

// Scrolls the list that a control lies in until it is seen.
void scrollTo(const Widget& target) {
  for (Widget row = target; row && row.parent(); row = row.parent())
    for (Widget list = row.parent(); list; list = list.parent())
      if (list.as<engine::ScrollView>() && ScrollWidget(list).getPos(row) > 0) {
        const engine::Rect seen = list->screenBounds(), area = target->screenBounds();
        if (area.y + area.height > seen.y + seen.height + 1) ScrollWidget(list).setScrollObj(row);
        return;
      }
}

// ---- The tap

// What the tap means where the control has no action of its own, or isn't there.
void tapInstead(const Value& step) {
  if (step["battleUnitId"]) {
    if (const battle::Unit* unit = main::battle->fight().getUnit(step["battleUnitId"].whole()))
      battle::cellTap(unit->spot());
  } else if (step["battleCell"]) {
    battle::cellTap(spotOf(step["battleCell"]));
  } else if (step["buttonItemId"]) {
    const Value item = main::itemlist->get(step["buttonItemId"]);
    if (!item) return;
    main::interface->update(Value::record({{"id", "inventory"}, {"itemObj", item}}));
    main::interface->open("item", Value::record({{"itemObj", item}}));
  } else if (const Value item = keptBy("item", "itemObj"); item && step["buttonItemEventId"]) {
    main::craftMaster->start({.id = item["id"], .eventName = step["buttonItemEventId"]});
  }
}

void tapTarget() {
  const Screen& screen = *screens().screen(kOverlay);
  const Value step = screen("stepObj");
  const Widget target(screen("targetObj"));
  screen["target"]->isVisible = false;  // the second of a double tap would undo the first
  if (main::button->hasAction(target))
    main::button->run(target);
  else
    tapInstead(step);
  if (const Value& made = step["buttonRecipeId"];
      step["isWearItem"] && made && main::inventory->getItemCount(made) > 0)
    main::equipment->wear(made);
  if (step["isInterfaceCloseAll"]) main::interface->closeAll();
  // One at a time, so that the game goes on after a sleep or a death that is cut short.
  if (step["isAnimationCloseAll"])
    for (const Key id : animations().getList("")) main::animation->stop(id);
  main::tutorial->completeStep();
}

// ---- Drawing

// Whether a screen that nobody asked for lies over the control: an illness, a story. The player must be able
// to answer that.
bool isCovered(const Screen& screen, const Widget& target, engine::Point centre) {
  if (!target) return false;
  if (screens().isOpen("map_global_navigator")) return true;
  screen.group->isVisible = false;
  const engine::Display* hit = engine::hitTest(centre);
  screen.group->isVisible = true;
  for (; hit; hit = hit->parent())
    if (const Screen* owner = screens().screen(hit->name); owner && owner->group.display() == hit) {
      for (const engine::Display* part = target.display(); part; part = part->parent())
        if (part == hit) return false;
      return !hit->name.starts_with("tutorial_");
    }
  return false;
}

void showArrow(Screen& screen, bool isShown, engine::Point at) {
  Widget arrow(screen("arrowObj"));
  if (!isShown) return arrow.remove();
  if (!arrow) {
    arrow = obj::create({.parent = screen.group, .image = "tutorial_arrows", .width = 0.14 * SHK});
    screen.remember("arrowObj", arrow.asValue());
    engine::transit(
        *arrow.display(),
        {{engine::Property::xScale, 1.25 * arrow->xScale}, {engine::Property::yScale, 1.25 * arrow->yScale}},
        {.time = 1000, .easing = engine::Easing::thereAndBack, .iterations = 0});
  }
  arrow.position({.x = at.x, .y = at.y});
}

void showTarget(Screen& screen, const Value& step, const Value& info) {
  const bool isAsked = Tutorial::checkTargetObj(step) && !info["isComplete"];
  const bool isWaiting = isAsked && !info["isStepComplete"];
  const Widget target = isWaiting ? getTargetObj(step) : Widget();
  if (Widget(screen("targetObj")) != target) screen.remember("targetObj", target.asValue());
  scrollTo(target);
  const double side = 0.15 * SW;
  const engine::Rect area =
      target ? target->screenBounds() : engine::Rect{(SW - side) / 2, (SH - side) / 2, side, side};
  const engine::Point centre{area.x + area.width / 2, area.y + area.height / 2};
  const bool isInWay = isCovered(screen, target, centre) || main::character->get("isAfterDeath");

  const Widget zone = screen["target"];
  const engine::Point at = screen.group->toLocal(centre);
  screen["bgBlock"]->isVisible = isAsked && !isInWay;
  zone->isVisible = isWaiting && !isInWay;
  zone->setSize(area.width, area.height);
  zone.position({.x = at.x, .y = at.y});
  const Widget frame = screen["frame"];
  frame->isVisible = zone->isVisible && target;
  frame->setSize(area.width, area.height);
  frame.position({.x = at.x, .y = at.y});
  // The name of a recipe is to be read: the arrows point at its picture, at the left.
  const engine::Point picture = screen.group->toLocal({area.x + 0.25 * area.height, centre.y});
  showArrow(screen, zone->isVisible && step["isArrow"], step["buttonRecipeId"] ? picture : at);
}

bool isDialogOpen() {
  return std::ranges::any_of(main::interface->getOpenIds(), [](Key id) {
    const Screen* open = screens().screen(id);
    return open && open->definition.block && !open->definition.notBg;
  });
}

void showAdvice(Screen& screen, const Value& step, const Value& info) {
  const bool isBattle = static_cast<bool>(main::cache->get("isBattle"));
  // Where to walk can wait, and would lie over the title of a dialog; over the laurels of a new level, too.
  const bool isWay = step["placeId"] || step["zoneId"];
  screen["advice"]->isVisible =
      step["text"] && !isBattle && !screens().isOpen("levelup") && !(isWay && isDialogOpen());
  // Lists have their titles and buttons where it would lie.
  const bool isLow = screens().isOpen("bg_inventory");
  screen["advice"]->y = isLow ? (SH - hud::barHeight()) / 2 : 0.122 * SHK - SH / 2;
  screen["lowGround"]->isVisible = isLow && screen["advice"]->isVisible;
  screen["adviceBattle"]->isVisible = step["text"] && isBattle;
  if (!step["text"] || info["isComplete"] || step["text"] == screen("text")) return;
  screen.remember("text", step["text"]);
  for (const Key banner : {Key("advice"), Key("adviceBattle")}) screen[banner].setText(step["text"]);
}

// The overview lies above the overlay's layer, and the words shall be seen over it.
void keepOnTop(const Screen& screen) {
  const auto layer =
      effect::layer(screens().isOpen("map_global_navigator") ? "ui_battle_tutorial" : "ui_top");
  if (screen.group->parent() != layer.get()) layer->insert(screen.group.display());
}

// Flags the place that a new step leads to and looks at it.
void showPlace() {
  auto* map = dynamic_cast<WorldMap*>(&*main::map);
  if (!map) return;
  map->updateQuestIcon();
  for (const Key id : main::tutorial->getAreaIconList())
    map->move({.to = main::location->getXY(id), .time = 900});
}

void updateUI(Screen& screen, const Parameters& request) {
  const Value &lesson = request["tutorialObj"], &info = request["tutorialInfo"], &step = request["stepObj"];
  if (!lesson || !step) return;
  // Whoever comes back from another screen looks at himself, and would no longer see where to go.
  const bool isMapOpen = hud::checkOpenMap();
  if (step != screen("stepObj") || (isMapOpen && screen("isMapCovered") && !main::cache->get("go")))
    showPlace();
  screen.remember("isMapCovered", !isMapOpen);
  screen.remember("tutorialObj", lesson);
  screen.remember("stepObj", step);
  keepOnTop(screen);
  screen["bgShadow"]->isVisible = static_cast<bool>(lesson["shadow"]);
  showAdvice(screen, step, info);
  showTarget(screen, step, info);
}

void defineBanner(Key id, double width, double height, double fontSize) {
  const double room = width - 1.45 * height;
  main::button->init(
      {.id = id,
       .obj = {{.width = width, .height = height, .rectRadius = height / 2, .color = "black", .alpha = 0.85},
               {.image = "image/battle/unit_icon/player/naked.png",
                .width = 0.8 * height,
                .x = (height - width) / 2,
                .color = "beige"},
               {.id = "text",
                .text = "",
                .width = room,
                .left = 1.1 * height - width / 2,
                .color = "beige",
                .fontSize = fontSize,
                .align = "left",
                .heightMax = 0.92 * height}}});
}

const ScreenModule overlayModule("tutorial/overlay", [] {
  defineBanner("tutorial_advice", 0.84 * SWK, 0.1 * SHK, 0.031 * SHK);
  defineBanner("tutorial_advice_battle", 0.96 * SHK, 0.115 * SHK, 0.028 * SHK);
  screens().init(
      {.id = "tutorial_display",
       .layer = "ui_top",
       .notBg = true,
       .stays = true,
       .obj = {{.id = "bgBlock",
                .width = 1.5 * SW,
                .height = SH,
                .color = "black",
                .alpha = 0.01,
                .block = true},
               {.id = "bgShadow", .width = 1.5 * SW, .height = SH, .color = "black", .alpha = 0.5},
               {.id = "target",
                .width = 0.15 * SW,
                .height = 0.15 * SW,
                .color = "black",
                .alpha = 0.01,
                .tap = true,
                .action = tapTarget,
                .soundId = "button_interface"},
               {.id = "frame",
                .width = 0.15 * SW,
                .height = 0.15 * SW,
                .rectRadius = 0.012 * SHK,
                .color = {0, 0, 0, 0},
                .strokeWidth = 0.005 * SHK,
                .strokeColor = {1, 0.6, 0.17}},
               {.id = "lowGround",
                .width = SW,
                .height = hud::barHeight(),
                .bottom = SH / 2,
                .color = "black",
                .alpha = 0.95},
               {.id = "advice", .button = "tutorial_advice"},
               {.id = "adviceBattle", .button = "tutorial_advice_battle", .top = 0.005 * SHK - SH / 2}},
       .takes = {"tutorialObj", "tutorialInfo", "stepObj"},
       .update = updateUI,
       .updateAfterClose = [](Screen&) { main::interface->remove(kOverlay); }});
});

}  // namespace

}  // namespace vastel
