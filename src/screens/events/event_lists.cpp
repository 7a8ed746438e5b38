/*
 * Fills three pop-up sheets that share one pattern. When the module runs, it registers two button
 * templates and gets a definition for each sheet from listScreen, then sets the function that
 * fills the sheet's "list" after opening. Those functions turn Values into cells or rows whose tap
 * handlers hold copies of what they stand for. A tap on an allowed answer closes its sheet and
 * runs the choice, a tap on a weapon closes its sheet and calls the action given at opening, and a
 * tap on a known place closes the screens and moves the map's arrow.
 */
#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/battle/battle.h"
#include "rules/events/random_event.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/places/location.h"
#include "screens/common/icons.h"
#include "screens/events/looks.h"
#include "screens/items/panels.h"

// The three lists beside a story's page: "random_event_group" {episodeObj, choiceObj}, the things that can be
// offered for one answer; "random_event_weapon" {tag, action}, the weapons for one; and
// "random_event_map_list", the stories that wait on the map.
namespace vastel {

namespace {

double side() { return 0.19 * SHK; }

Widget makeCell(const Value& itemId, Handler action) {
  // The cell itself takes the tap, so the icon is made without an action of its own. It is
  // remembered under "icon" because showGroup dims it later.
  const Widget cell = main::button->create({.templateId = "random_event_cell", .action = std::move(action)});
  cell.remember(
      "icon",
      createItemIcon({.parent = cell, .id = itemId, .width = 0.9 * side(), .notBg = true, .notAction = true})
          .asValue());
  return cell;
}

// A cell is centred on 0, so its right edge lies at 0.5 side and the number ends 0.08 side within
// it. The widget is returned so that showWeapons can set the bullet beside it.
Widget addCount(const Widget& cell, const Value& count, const Paint& paint) {
  return obj::create({.parent = cell,
                      .text = count.str(),
                      .right = 0.42 * side(),
                      .bottom = 0.44 * side(),
                      .color = paint,
                      .fontSize = 0.036 * SHK});
}

// A sheet with a title over a list. It is built anew at each opening.
ScreenDefinition listScreen(Key id, const WidgetDescriptor& sheet, const std::string& title, int inRow) {
  // The sheet must come with its width and height set, since the parts below are measured from
  // them. y grows downwards from the sheet's middle, so top is negative.
  const double wide = sheet.width.value(), high = sheet.height.value(), top = -high / 2;
  const bool isGrid = inRow > 1;  // then a line stands above it, and the button that closes below
  // For the weapons high is 0.68 SHK: top is -0.34, the list runs from -0.16 to 0.21 and is thus
  // 0.37 SHK high with its middle at 0.025. With one in a row the list starts 0.12 below the top,
  // over the place of the hint, which therefore has to stay empty there.
  const double from = top + (isGrid ? 0.18 : 0.12) * SHK, to = high / 2 - (isGrid ? 0.13 : 0.03) * SHK;
  WidgetDescriptor divider = panels::divider("divider", 0.9 * wide);
  divider.y = top + 0.11 * SHK;
  const Key button(id.text() + "_close");
  // The key is made from the screen's id, so that the sheets don't share one closing action. The
  // handler copies id, as it outlives this call.
  main::button->init(
      {.id = button,
       .obj = isGrid ? panels::metalButton(tr("buttons.close"), 0.3 * SHK) : panels::crossButton(),
       .action = [id] { main::interface->close(id); },
       .soundId = "button_menu"});
  return {
      .id = id,
      .layer = "ui_main",
      .width = 1.5 * SW,
      .alpha = 0.5,
      .block = true,
      .obj = {sheet,
              {.id = "title",
               .text = title,
               .y = top + 0.065 * SHK,
               .color = "black",
               .fontSize = 0.044 * SHK,
               .widthMax = 0.75 * wide},
              divider,
              {.id = "hint", .text = "", .y = top + 0.145 * SHK, .color = "black", .fontSize = 0.033 * SHK},
              {.id = "list",
               .scroll = true,
               .width = 0.9 * wide,
               .height = to - from,
               .y = (from + to) / 2,
               .row = inRow,
               .spaceY = 0.012 * SHK},
              {.id = "buttonClose",
               .button = button,
               .x = isGrid ? 0 : wide / 2 - 0.06 * SHK,
               .y = isGrid ? high / 2 - 0.075 * SHK : top + 0.06 * SHK}},
      .create = [](Screen& screen) { obj::addLeatherBorder(screen["panel"]); },
      .close = forgetScreen};
}

// --- One of a slot's answers ---

void pickChoice(Value choice, Value episode) {
  const Choices& choices = main::randomEvent->choice;
  // Checked at the tap too, since a cell that can't be used is dimmed but still takes taps. On a
  // refusal the reason is shown and the list stays open.
  if (const Access access = choices.check(choice); !access) return main::animation->warn(access.reason);
  main::interface->close("random_event_group");
  choices.run(choice, {.episodeObj = episode});
}

void showGroup(Screen& screen, const Parameters& parameters) {
  const Value episode = parameters["episodeObj"], group = parameters["choiceObj"];
  const std::vector<Value> choices = main::randomEvent->episode.getGroupSlotChoiceList(episode, group);
  screen["title"].setText(story::getChoiceText(group));
  screen["hint"].setText(choices.empty() ? tr("warning_not_suitable_item") : caption(tr("selectOneOption")));
  // The builder borrows locals by reference, so it must not be used after this function returns.
  // The tap handler lives on and copies choice and episode.
  ScrollWidget(screen["list"]).show(choices, [&](const Value& choice) {
    // A choice that needs nothing is shown by what it gives. Lists count from 1: entry[1] is the
    // item's id and entry[2] its amount.
    const Value& entry = choice["need"][1] ? choice["need"][1] : choice["give"][1];
    const Widget cell = makeCell(entry[1], [choice, episode] { pickChoice(choice, episode); });
    const bool isPossible = main::randomEvent->choice.check(choice).isAllowed;
    if (!isPossible) Widget(cell("icon"))->alpha = 0.35;
    // The amount may be a number, a list or absent: 3 gives 3, a list that starts with 2 gives 2,
    // and nothing gives 1.
    addCount(cell, entry[2].number(entry[2][1].number(1)), isPossible ? Paint("beige") : Paint{1, 0.35, 0.3});
    return cell;
  });
}

// --- A weapon ---

void pickWeapon(Value item, Value action) {
  // Closed before the call, so that the action may open a screen, even this one, without its being
  // shut again here.
  main::interface->close("random_event_weapon");
  call(action, item);
}

void showWeapons(Screen& screen, const Parameters& parameters) {
  std::vector<Value> items;
  for (const Key id :
       main::equipment->getItemWeaponList({.tag = parameters["tag"], .sortId = "damage", .isDesc = true}))
    items.push_back(main::itemlist->get(id));
  ScrollWidget(screen["list"]).show(items, [action = parameters["action"]](const Value& item) {
    const Widget cell = makeCell(item["id"], [item, action] { pickWeapon(item, action); });
    WidgetDescriptor bar = panels::durabilityBar(side());
    bar.parent = cell;
    const Widget durability = obj::create(bar);
    durability->isVisible = true;
    // The bar shows what is left, not what is worn: a depreciation of 37.4 leaves 62.6, shown as
    // 63.
    durability.setValue(math2::round(100 - main::inventory->getItemDepreciation(item["id"]).number()));
    if (const auto weapon = main::battle->weapon.newObjForHero(item); weapon && weapon->ammo) {
      const Widget count = addCount(cell, weapon->ammo->count, "beige");
      // The bullet ends where the number begins, so the number has to exist first. A longer number
      // pushes the bullet further left.
      obj::create({.parent = cell,
                   .image = "bullet_icon",
                   .width = 0.2 * side(),
                   .y = static_cast<double>(count->y),
                   .right = count.getLeft()});
    }
    return cell;
  });
}

// --- Stories on the map ---

double lineWidth() { return 0.36 * SWK; }

void pointAt(Value areaId) {
  const auto point = main::location->getXY(areaId);
  // Without coordinates the tap does nothing and the list stays open, which is why this comes
  // before closeAll.
  if (!point) return;
  main::interface->closeAll();
  main::map->moveArrow(Value::record({{"x", point->x}, {"y", point->y}, {"time", 1000}}));
}

void showPlaces(Screen& screen) {
  ScrollWidget(screen["list"]).show(main::randomEvent->getEventMapList(), [](const Value& entry) {
    const Widget row = main::button->create(
        {.templateId = "random_event_place", .action = [id = entry["areaId"]] { pointAt(id); }});
    row["name"].setText(entry["name"]);
    row["distance"].setText(entry["distance"].str() + " " + tr("menu.profile.km"));
    return row;
  });
}

const ScreenModule eventListsModule("events/lists", [] {
  main::button->initTemplate({.id = "random_event_cell",
                              .notGlobal = true,
                              .obj = {{.id = "bg", .image = "slot_bg_rare", .width = side(), .tap = true}},
                              .soundId = "button_interface"});
  // The name starts and the distance ends at the same inset from the row's two edges.
  const double edge = lineWidth() / 2 - 0.015 * SHK;
  main::button->initTemplate(
      {.id = "random_event_place",
       .notGlobal = true,
       .obj = {{.id = "bg",
                .image = "event_dialog_bg1",
                .width = lineWidth(),
                .height = 0.08 * SHK,
                .tap = true},
               {.id = "name",
                .text = "",
                .left = -edge,
                .color = "black",
                .fontSize = 0.033 * SHK,
                .widthMax = 0.7 * lineWidth()},
               {.id = "distance", .text = "", .right = edge, .color = "black", .fontSize = 0.031 * SHK}},
       .soundId = "button_interface"});

  // The title is empty here, as showGroup writes the slot's own text at opening. Six in a row
  // share 0.9 of the page's width, 0.711 SWK, so a cell has 0.1185 SWK for its side of 0.19 SHK.
  ScreenDefinition group = listScreen("random_event_group", pageSheet(), "", 6);
  group.takes = {"eventObj", "episodeObj", "choiceObj"};
  group.updateAfterOpen = showGroup;
  screens().init(group);
  ScreenDefinition weapons =
      listScreen("random_event_weapon", pageSheet(0.75 * SWK, 0.68 * SHK), tr("chooseWeapon"), 5);
  weapons.alpha = 0.75;
  weapons.takes = {"tag", "action"};
  weapons.updateAfterOpen = showWeapons;
  screens().init(weapons);
  // The list takes 0.9 of the sheet's 0.4 SWK, which is 0.36 SWK and exactly lineWidth(), so the
  // two have to change together.
  ScreenDefinition places =
      listScreen("random_event_map_list", pageSheet(0.4 * SWK, 0.8 * SHK), tr("interestingPlaces"), 1);
  places.closeBg = true;
  places.updateAfterOpen = showPlaces;
  screens().init(places);
});

}  // namespace

}  // namespace vastel
