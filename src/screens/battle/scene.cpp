/*
 * Puts a battle on the screen and keeps it in step with the rules. create() loads the pictures,
 * builds the layers, the field and the columns, then a token for each unit; remove() takes all
 * this down again. In between, events go to the queue, and update() redraws field, tokens and
 * columns from the state of the fight. Without a group, update(), show() and the calls for units
 * and aiming do nothing.
 */
#include "screens/battle/scene.h"

#include <filesystem>

#include "base/start_action.h"
#include "engine/window.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/grid/grid.h"
#include "rules/battle/units/unit.h"
#include "rules/land/weather.h"
#include "ui/catalogue.h"
#include "ui/screen.h"

namespace vastel::battle {

namespace {

double fieldHeight() { return 0.95 * SHK; }

// All that animations draw with is read before the battle, so that none of them stumbles on its first frame.
std::vector<engine::Ref<engine::Picture>> preloadPictures() {
  const std::string folder = "image/battle/animation/";
  std::vector<engine::Ref<engine::Picture>> pictures;
  // With an error code, a folder that can't be opened yields an empty list instead of an
  // exception.
  std::error_code none;
  for (const auto& file :
       std::filesystem::directory_iterator(engine::pathOf(folder, engine::Folder::resources), none))
    pictures.push_back(engine::loadPicture(folder + file.path().filename().string()));
  for (const Value& stain : main::battle->config.get("deathLayer", "imageFile").items())
    pictures.push_back(engine::loadPicture("image/battle/terrain/" + stain.str() + ".png"));
  for (const Key id : {"star1", "title_bg", "bg_grad", "bullet_icon2"})
    pictures.push_back(main::images->getPicture(id));
  for (const auto& picture : pictures)
    if (picture) engine::uploadPictures(*engine::make<engine::Image>(picture));  // in every size
  return pictures;
}

}  // namespace

// The cast holds only while the stage is a Scene, which the start action at the end sees to.
Scene& scene() { return static_cast<Scene&>(main::battle->stage()); }

Token* Scene::getToken(int unitId) {
  const auto found = tokens_.find(unitId);
  return found == tokens_.end() ? nullptr : &found->second;
}

Widget Scene::getTokenGroup(int unitId) {
  const Token* token = getToken(unitId);
  return token ? token->group : Widget();
}

void Scene::create() {
  if (group) return;
  const Fight& fight = main::battle->fight();
  main::imageSheet->preloadBattle();
  pictures_ = preloadPictures();
  group = obj::create({.parent = effect::layer("battle"), .group = true});
  const auto cover = [](Key id, const Widget& parent, double wide, double high, double alpha) {
    return obj::create({.id = id,
                        .parent = parent,
                        .width = wide * SW,
                        .height = high * SH,
                        .x = SW / 2,
                        .y = SH / 2,
                        .color = "black",
                        .alpha = alpha,
                        .block = true});
  };
  cover("bg", group, 1.5, 1, 0);  // only takes taps: the ground hides all that lies beneath
  for (const char* name : {"map", "int", "effect", "top"})
    obj::create({.id = name, .parent = group, .group = true});
  cover("screenBlock", group["top"], 1.25, 1.25, 0);
  setScreenBlock(false);

  map.emplace(*fight.grid, Field::Options{.parent = group["map"],
                                          .height = fieldHeight(),
                                          .isWinter = main::weather->checkWinter(),
                                          .onTap = cellTap});
  put(map->group, {SW / 2, SH / 2});
  // The columns open as a screen of their own and are then moved into the "int" layer, so they lie
  // within the battle's group.
  main::interface->open("battle_ui");
  if (Graphic* columns = main::interface->getObj("battle_ui"))
    if (const auto* screen = dynamic_cast<Screen*>(columns))
      group["int"].as<engine::Group>()->insert(engine::Ref<engine::Display>(screen->group.display()));
  for (const auto& unit : fight.unitTable) createUnit(*unit, unit->isStanding());
  update();
}

// Makes the tokens anew, so their rings start from the health and armour that the units have now
// and not from those at create().
void Scene::firstRound() {
  if (!group) return;
  for (const auto& unit : main::battle->fight().unitTable) createUnit(*unit, unit->isStanding());
  update();
}

void Scene::remove() {
  // Stops the timer, whose tick would otherwise reach for the screen block in a group that is
  // gone.
  animation.clear();
  if (group) {
    main::interface->close("battle_weapon");  // a game may begin while he still chooses
    main::interface->close("battle_ui");
  }
  group.remove();
  warning.remove();
  tokens_.clear();
  pictures_.clear();
  map.reset();
}

void Scene::createUnit(const Unit& unit, bool isVisible) {
  if (!group) return;
  // A unit that already has a token gets a new one; the old widget is taken away before its entry
  // is overwritten.
  getTokenGroup(unit.id).remove();
  const Token& token = tokens_.insert_or_assign(unit.id, Token(unit, map->cellWidth)).first->second;
  map->getLayer("unit").as<engine::Group>()->insert(engine::Ref<engine::Display>(token.group.display()));
  put(token.group, map->getPosOnXY(unit.spot()));
  token.group->isVisible = isVisible;
  // A tap on a unit is one on its cell.
  token.group["bg"]->name = "unit_" + std::to_string(unit.id);
  // Holds the unit by reference and asks for its spot at the tap, so the cell is right after a
  // walk too. The unit must outlive its token.
  token.group["bg"]->onTap = [&unit](const engine::TapEvent&) { return cellTap(unit.spot()), true; };
}

void Scene::update() {
  if (!group) return;
  const Fight& fight = main::battle->fight();
  map->updateAll(fight);
  for (const auto& unit : fight.unitTable)
    if (Token* token = getToken(unit->id)) {
      // No loss is passed, so the rings stay where the animations took them; only the armour
      // ring's visibility and the dimming are set again.
      token->setHp(*unit, 0, 0, 0);
      if (isPlaying()) continue;  // the rules already know what follows from that
      token->updateEffects(*unit, map->cellWidth);
      token->updateMarks(*unit, unit->getCell());
    }
  main::interface->update("battle_ui");
}

// A given cell goes before the target's own, so one of the two must be there. The units are looked
// up again in the fight because the preview takes them as non-const.
void Scene::attackSelect(const Unit& unit, const Unit* target, const Cell* cell, bool) {
  if (!group) return;
  const Fight& fight = main::battle->fight();
  showPreview(*fight.getUnit(unit.id), target ? fight.getUnit(target->id) : nullptr,
              cell ? fight.getCell(*cell) : target->getCell());
}

void Scene::attackDeselect() {
  if (group) hidePreview();
}

void Scene::show(const Event& event, const Props& props) {
  if (group) animation.show(event, props);
}

static const StartAction staged("35%", "battle.graphic",
                                [](StartPause) { main::battle->setStage(std::make_unique<Scene>()); });

}  // namespace vastel::battle
