#include "base/constants.h"
#include "base/text.h"
#include "rules/battle/actions/actions.h"
#include "rules/battle/battle.h"
#include "rules/battle/fight.h"
#include "rules/battle/meeting/enemy.h"
#include "rules/battle/units/card.h"
#include "rules/battle/units/unit.h"
#include "rules/battle/weapons/weapon.h"
#include "screens/battle/action_buttons.h"
#include "screens/battle/scene.h"
#include "screens/items/panels.h"

// "battle_ui": the two columns beside the field. On the left the unit that the player leads and what it can
// do, on the right his enemies.
namespace vastel::battle {

namespace {

constexpr int kStars = 7;
double panelHeight() { return 0.2 * SHK; }
double panelY() { return -SH / 2 + panelHeight() / 2; }
double footHeight() { return 0.11 * SHK; }
double rowWidth() { return 0.9 * columnWidth(); }
double rowHeight() { return 0.135 * SHK; }
double pileIcon() { return 0.036 * SHK; }

void showUnitInfo(const Unit* unit) {
  if (unit) main::interface->open("battle_effect", Value::record({{"unit1", unit->id}}));
}

void showHealth(const Widget& owner, const Unit& unit) {
  const auto show = [&](Key text, Key icon, int value, const Paint& colour) {
    owner[text].setText(value);
    for (const Key part : {text, icon}) owner[part].setFillColor(value > 0 ? colour : Paint("dark_gray"));
  };
  owner["name"].setText(unit.name);
  show("hp", "hpIcon", unit.hp, "battle_hp");
  show("armor", "armorIcon", unit.armor, "battle_armor");
}

Widget makePortrait(const Widget& parent, const Unit& unit, double width, Point place) {
  const Value& look = unit.record["iconLayer"];
  return obj::create({.parent = parent,
                      .image = look["image"],
                      .width = width,
                      .x = place.x,
                      .y = place.y,
                      .color = look["color"]});
}

// Down an edge, and piled towards the middle of the screen.
EffectPiles pilesFrom(Point first, int towards, double gap) {
  return {.iconWidth = pileIcon(),
          .step = {towards * 0.2 * pileIcon(), 0},
          .place =
              [=](int index, int) {
                return first + Point{0, index * gap};
              },
          .showsPainkiller = towards > 0};
}

// --- The player's unit ---

void fillStar(const Widget& gold, int turn) {
  const double scale = gold("scaleOld").number();
  setScale(gold, scale / 2);
  tween(gold, opacity(1) + scaled(scale), {.time = 600, .delay = turn * 60.0});
  gold.setFilter("filter.exposure");
  tween(gold, changed("exposure", 1),
        {.time = 360, .delay = 500 + turn * 60.0, .easing = Easing::thereAndBack});
}

void showStars(Screen& columns, const Unit& unit) {
  const int count = std::min(unit.isUseAp ? unit.getApMax() : 0, kStars);
  int filled = 0;
  for (int index = 1; index <= kStars; ++index) {
    const Widget star(columns("starList")[index]), gold = star["gold"];
    star->isVisible = index <= count;
    star->x = (index - (count + 1) / 2.0) * 0.85 * columnWidth() / kStars;
    const Value isFull = index <= unit.ap ? 1 : 0;
    if (isFull == star("toAlpha")) continue;
    star.remember("toAlpha", isFull);
    engine::cancelTransitions(*gold.display());
    setScale(gold, gold("scaleOld").number());
    gold.setFilter({});
    index <= unit.ap ? fillStar(gold, filled++) : fade(gold, 0, {.time = 600});
  }
}

void showUnit(Screen& columns, const Unit& unit) {
  const Widget column = columns["groupLeft"];
  panels::KeptWidgets portraits(columns.group, "unitTable");
  portraits.take(unit.id, [&] {
    return makePortrait(column, unit, 0.115 * SHK, {-0.3 * columnWidth(), panelY() - 0.025 * SHK});
  });
  portraits.removeRest();
  showHealth(columns.group, unit);
  showEffectPiles(column, unit, pilesFrom({0.43 * columnWidth(), -SH / 2 + 0.028 * SHK}, 1, pileIcon()));
  showStars(columns, unit);
  columns["shadowLeft"]->toFront();
}

// --- His enemies ---

const Weapon* getShownWeapon(const Unit& unit) {
  if (unit.isHeroDoppler || unit.weaponList.empty()) return nullptr;
  return unit.getWeaponUI() ? unit.getWeaponUI() : unit.weaponList.front().get();
}

Widget makeEnemyRow(const Value& id) {
  const Unit& unit = *main::battle->fight().getUnit(id.whole());
  const Widget row = main::button->create({.templateId = "unit_enemy"});
  row.remember("enemyId", id);
  makePortrait(row, unit, 0.1 * SHK, {0.34 * rowWidth(), 0});
  if (const Weapon* weapon = getShownWeapon(unit)) {
    const Value& icon = weapon->record["icon"];
    const Widget shown =
        obj::create({.parent = row,
                     .image = icon ? icon : weapon->getItemObj()["image"],
                     .height = 0.038 * SHK,
                     .x = 0.08 * rowWidth(),
                     .y = 0.255 * rowHeight(),
                     .color = weapon->isArmorPiercing ? Paint("battle_armor") : Paint("beige")});
    if (shown.getWidth() > 0.25 * rowWidth()) shown.scaling(0.25 * rowWidth());
  }
  return row;
}

void updateEnemyRow(const Widget& row, const Value& id) {
  const Fight& fight = main::battle->fight();
  const Unit& unit = *fight.getUnit(id.whole());
  row["select"]->isVisible = fight.unitChoose == &unit;
  showHealth(row, unit);
  showEffectPiles(row, unit, pilesFrom({-0.45 * rowWidth(), -0.33 * rowHeight()}, -1, 0.22 * rowHeight()));
  row["damage"].setTextLimits((getEffectIconGroupList(unit).size() > 1 ? 0.28 : 0.34) * rowWidth());
  if (const Weapon* weapon = getShownWeapon(unit)) row["damage"].setText(getDamageText(*weapon));
}

void showEnemies(Screen& columns) {
  std::vector<Value> entries;
  for (const Unit* unit : main::battle->fight().getEnemyUnitListUI())
    entries.push_back(Value::record({{"id", unit->id}}));
  const ScrollWidget list(columns["contRight"]);
  list.show(
      entries, [](const Value& entry) { return makeEnemyRow(entry["id"]); },
      [](const Widget& row, const Value& entry) { updateEnemyRow(row, entry["id"]); });
  list.update();
  const bool isShort = list.getContentHeight() < SH - footHeight();
  if (isShort) list.scrollTop();
  list.setIsLocked(isShort);
}

// --- The screen ---

void update(Screen& columns) {
  const Fight& fight = main::battle->fight();
  if (!fight.unitCurrent) return;
  const Unit* shown = fight.getControlUnitObj();
  if (!shown) shown = fight.unitCurrent;
  showUnit(columns, *shown);
  updateActionList(columns, *shown);
  showEnemies(columns);
}

void create(Screen& columns) {
  Value stars = Value::table();
  for (int index = 1; index <= kStars; ++index) {
    const Widget star = main::button->create(
        {.templateId = "ap_star", .parent = columns["groupLeft"], .y = panelY() + 0.062 * SHK});
    star["gold"].remember("scaleOld", star["gold"]->xScale());
    star->isVisible = false;
    stars.push(star.asValue());
  }
  columns.remember("starList", stars);
  if (!TEST_BUILD) return;
  columns["help"]->x = -0.09 * columnWidth();
  main::button->create({.id = "bt_develop",
                        .parent = columns["groupLeft"],
                        .x = 0.38 * columnWidth(),
                        .y = columns["help"]->y()});
}

void skipRound() {
  Fight& fight = main::battle->fight();
  if (!fight.unitCurrent || !fight.unitCurrent->isControlPlayer) return;
  fight.passTurn(*fight.unitCurrent);
  resetChoose(fight);
  main::battle->advance();
}

// Name, health and armour; the numbers stand in one line from `left` on.
WidgetList healthLines(double left, double nameY, double y, double room) {
  const double icon = 0.03 * SHK, size = 0.032 * SHK;
  return {leftText("name", left, nameY, size, room),
          {.id = "hpIcon", .image = "hp_icon", .width = icon, .y = y, .left = left},
          leftText("hp", left + 1.15 * icon, y, size, room / 2 - 1.25 * icon),
          {.id = "armorIcon", .image = "armor_icon", .width = icon, .y = y, .left = left + room / 2},
          leftText("armor", left + room / 2 + 1.15 * icon, y, size, room / 2 - 1.25 * icon)};
}

// `side` is -1 for the left one.
void addColumn(WidgetList& all, Key id, int side, const WidgetList& own) {
  const double wide = columnWidth(), edge = NOTCH_WIDTH > 0 ? 1.3 * NOTCH_WIDTH : 0.15 * SHK;
  const auto inward = side < 0 ? engine::Direction::right : engine::Direction::left;
  all.push_back({.id = id, .group = true, .x = side * (SW / 2 - 1.3 * NOTCH_WIDTH - wide / 2)});
  WidgetList parts{
      {.width = 1.3 * wide, .height = SH, .x = -side * 0.15 * wide, .gradient = {{0, 0.9}, {0, 0}, inward}},
      {.width = SH, .height = 0.6 * wide, .rotation = 90, .color = 0.4, .alpha = 0.5, .texture = "railway"},
      {.width = SH,
       .height = edge,
       .x = side * (wide + edge) / 2,
       .rotation = side * 90,
       .color = 0.4,
       .texture = "progress1"},
      {.image = "bg_button_battle",
       .width = wide,
       .height = footHeight(),
       .bottom = SH / 2,
       .flipX = side > 0}};
  append(parts, own);
  for (WidgetDescriptor& part : parts) part.parentId = id, all.push_back(part);
}

WidgetList widgets() {
  const double wide = columnWidth(), footY = (SH - footHeight()) / 2;
  const auto showOwn = [] {
    const Fight& fight = main::battle->fight();
    showUnitInfo(fight.unitCurrent && fight.unitCurrent->isControlPlayer ? fight.unitCurrent : fight.hero);
  };
  WidgetList left = healthLines(-0.13 * wide, panelY() - 0.055 * SHK, panelY() - 0.005 * SHK, 0.52 * wide),
             all;
  left.insert(left.begin(), {.id = "panel",
                             .image = "bg_player_battle",
                             .width = wide,
                             .height = panelHeight(),
                             .y = panelY(),
                             .action = showOwn});
  left.insert(left.end(), {{.id = "contLeft",
                            .scroll = true,
                            .width = wide,
                            .height = SH - panelHeight() - footHeight(),
                            .top = -SH / 2 + panelHeight(),
                            .spaceY = 0.006 * SHK},
                           {.id = "help", .button = "battle_help", .y = footY},
                           {.id = "shadowLeft",
                            .width = wide,
                            .height = SH,
                            .color = "black",
                            .alpha = 0.35,
                            .isVisible = Choice::no,
                            .blendMode = "multiply"}});
  addColumn(all, "groupLeft", -1, left);
  addColumn(all, "groupRight", 1,
            {{.id = "contRight",
              .scroll = true,
              .width = wide,
              .height = SH - footHeight(),
              .top = -SH / 2,
              .spaceY = 0.006 * SHK},
             {.id = "btn_skip", .button = "bt_skip", .y = footY}});
  return all;
}

void defineEnemyRow() {
  const double wide = rowWidth(), high = rowHeight(), left = -0.39 * wide;
  WidgetList parts = healthLines(left, -0.29 * high, -0.005 * high, 0.58 * wide);
  parts.insert(parts.begin(),
               {{.id = "bg", .image = "bg_enemy", .width = wide, .height = high, .tap = true},
                {.id = "select", .image = "bg_enemy_over", .width = wide, .height = high, .color = kChosen},
                {.image = "white_line",
                 .width = 0.58 * wide,
                 .height = 0.003 * SHK,
                 .y = -0.15 * high,
                 .left = left,
                 .alpha = 0.4}});
  parts.push_back(leftText("damage", left, 0.255 * high, 0.028 * SHK, 0.34 * wide));
  main::button->initTemplate(
      {.id = "unit_enemy", .notGlobal = true, .obj = parts, .action = [](const vastel::Event& event) {
         const Fight& fight = main::battle->fight();
         if (fight.unitCurrent) showUnitInfo(fight.getUnit(event.button()("enemyId").whole()));
       }});
}

const ScreenModule battleUiModule("battle/battle_ui", [] {
  const double star = 0.048 * SHK;
  main::button->initTemplate({.id = "ap_star",
                              .notGlobal = true,
                              .obj = {{.image = "action_point_icon_over", .width = star},
                                      {.id = "gold", .image = "action_point_icon", .width = star}}});
  defineEnemyRow();
  main::button->init({.id = "bt_skip",
                      .obj = panels::metalButton(tr("skipRound"), 0.8 * columnWidth(), true),
                      .action = skipRound,
                      .soundId = "button_menu"});
  main::button->init({.id = "battle_help",
                      .obj = panels::metalButton(tr("help"), 0.7 * columnWidth()),
                      .action = [] { main::interface->open("battle_help_info"); },
                      .soundId = "button_menu"});
  main::button->init(
      {.id = "bt_develop",
       .obj = {{.defaultFile = "button2", .width = 0.06 * SHK}, {.image = "icon_help", .width = 0.04 * SHK}},
       .action = [] {
         if (main::battle->fight().enemy) main::interface->open("battle_develop");
       }});
  screens().init({.id = "battle_ui",
                  .layer = "battle",
                  .notBg = true,
                  .notBackClose = true,
                  .stays = true,
                  .obj = widgets(),
                  .create = create,
                  .close = forgetScreen,
                  .update = update});
});

}  // namespace

}  // namespace vastel::battle
