/*
 * Registers the area panel and decides at each update which view it shows. update compares the
 * current place and biome with the ids remembered at the last drawing, clears what belonged to a
 * place that was left, and tries story, base, lock and search in turn before it falls back to open
 * ground. The views share one screen, reached through panel(), and keep their widgets in its
 * remembered fields, which removeKept empties. The button definitions run before the screen is
 * registered, since its parts and views refer to them by id.
 */
#include <algorithm>

#include "base/text.h"
#include "engine/log.h"
#include "engine/text_layout.h"
#include "engine/transition.h"
#include "rules/bases/base_npc.h"
#include "rules/battle/meeting/meeting.h"
#include "rules/events/random_event.h"
#include "rules/explore/loot/loot.h"
#include "rules/explore/loot/search_area.h"
#include "rules/explore/wild/fishing.h"
#include "rules/explore/wild/gather_resource.h"
#include "rules/explore/wild/search_biome.h"
#include "rules/items/itemlist.h"
#include "rules/land/biome.h"
#include "rules/places/location.h"
#include "rules/shop/ad.h"
#include "screens/common/icons.h"
#include "screens/explore/area/area.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"
#include "ui/layers.h"

// "area": the panel itself, the choice of its view, and the view of open ground.
namespace vastel::area {

namespace {

// showOnly touches just these parts. One that is not listed here keeps its visibility when the
// view changes, unless it lies inside a listed group.
constexpr Key kParts[] = {"title",      "titleUnderline", "lineTop",        "textTop",
                          "lineBottom", "groupBiome",     "groupLocation",  "groupLock",
                          "groupStory", "groupBase",      "panelBottomFull"};
constexpr int kIconsInRow = 5;

double iconStep() { return inside() / kIconsInRow; }

// A find's or an enemy's icon by its number from 0. The rows are as high as the room allows.
void placeIcon(const Widget& icon, int at, double top, double step) {
  // With at = 7 the column is 7 % 5 - 2 = 0, the middle one, and the row is 7 / 5 = 1, so the
  // centre lies 1.5 steps below top.
  icon.scaling(0.93 * step);
  icon.position({.x = (at % kIconsInRow - 2) * iconStep(), .y = top + (at / kIconsInRow + 0.5) * step});
}
// Rounds up: 11 icons in rows of 5 give 15 / 5 = 3 rows, and 0 icons give 0.
int rowsOf(int count, int inRow) { return (count + inRow - 1) / inRow; }

std::vector<Key> getActionList() {
  const Value here = place(), biome = main::cache->get("biome");
  const GatherResource& gather = *main::gatherResource;
  std::vector<Key> ids;
  if (main::searchArea->checkAccess(main::cache->get("areaParent"), here, biome))
    ids.push_back("area_search");
  // Wood, ice and water exclude each other in this order, so at most three buttons come out, which
  // fill two rows. An id added here must also be added to the list in showActions, or its button
  // is not removed when the action is no longer offered.
  if (gather.checkAccessWood(here, biome))
    ids.push_back("area_wood");
  else if (gather.checkAccessIce(here, biome))
    ids.push_back("area_ice");
  else if (gather.checkAccessWater(here, biome))
    ids.push_back("area_water");
  if (main::fishing->checkAccess()) ids.push_back("area_fishing");
  return ids;
}

void defineActions() {
  const auto define = [](Key id, const std::string& text, Handler action) {
    main::button->init({.id = id,
                        .templateId = "area_button",
                        .obj = caption(text, 0.48 * inside()),
                        .action = std::move(action)});
  };
  main::button->initTemplate({.id = "area_button", .soundId = "button_interface"});
  define("area_search", tr("search"), [] { main::searchBiome->open(); });
  define("area_wood", tr("events.chop"), [] { main::interface->open("gather_wood"); });
  define("area_ice", tr("gatherIce"), [] { main::interface->open("gather_ice"); });
  define("area_water", tr("events.getWater"), [] { main::interface->open("gather_water2"); });
  define("area_fishing", tr("fishing"), [] { main::fishing->open(); });
}

std::string getHeading(const Value& here) {
  const Value& biome = main::cache->get("biome");
  if (!here) return biome ? main::biome->getName(biome) : tr("city.wasteland");
  std::string name = main::location->getName(here);
  // With the setting at 1 the place's id is appended to the heading, and the heading is written to
  // the log.
  if (main::setting->get("systemInfo").number() != 1) return name;
  name += " " + here["id"].str();
  engine::log(name);
  return name;
}

// The story of a place, while it may begin.
Value getOpenEvent(const Value& here) {
  const RandomEvent& events = *main::randomEvent;
  const Value event = events.getAll()[here["randomEventId"]];
  // An event with eventForAccess is judged by its own access check, without regard to the place;
  // the others are checked against the place. If no event is found the answer is empty either way.
  const bool isOpen =
      event["eventForAccess"] ? events.checkAccess(event).isAllowed : events.checkAreaEvent(event, here);
  return isOpen ? event : Value();
}

void removePlaceObjects() {
  // Running iris moves are cancelled first, since they would otherwise go on with a cover that is
  // removed below.
  engine::cancelTransitions("lock_show_animation");
  removeLock();
  removeKept({"imageBase", "lockCover", "minilocItemTable", "needTable"});
  // Without this, a lock at the next place would open through the iris as if a search had led to
  // it.
  panel().remember("isSearchLocation", {});
}

void update(Screen& screen, const Parameters& options) {
  const Value here = place();
  if (screen.isOpen &&
      (here["id"] != screen("areaId") || main::cache->get("biome", "id") != screen("biomeId")))
    main::loot->updateLootList();  // which ends a search of the place that was left
  // This comes before the test for an open panel, so the cover is lifted after a search even while
  // the panel is closed.
  if (!main::cache->get("search", "isRun")) Widget(screen("bgBlock"))->isVisible = false;
  if (!screen.isOpen) return;
  // Open ground has no id, and two such grounds in a row would look like the same place, so
  // without a place the objects are cleared at each update.
  if (!here || here["id"] != screen("areaId")) removePlaceObjects();
  screen.remember("areaId", here["id"]);
  screen.remember("biomeId", main::cache->get("biome", "id"));
  screen["title"].setText(getHeading(here));

  // The order is the priority: an open story hides the base, the lock and the search, and a place
  // with a lock left is not offered for searching.
  if (const Value event = getOpenEvent(here))
    showEvent(event);
  else if (main::baseNpc->checkAccessArea(here))
    showBase(here["baseId"]);
  else if (here && main::location->getLockObj(here))
    showLock();
  else if (main::searchArea->checkAccessFind(here))
    showSearch(static_cast<bool>(options["isLockVisible"]));
  else
    showOpenGround();
}

WidgetDescriptor in(Key parentId, WidgetDescriptor widget) {
  widget.parentId = parentId;
  return widget;
}

WidgetDescriptor line(Key id, Key parentId) {
  return {.id = id,
          .parentId = parentId,
          .text = "",
          .y = underTitle() + 0.03 * SHK,
          .color = "black",
          .fontSize = 0.033 * SHK,
          .widthMax = inside()};
}

WidgetList parts() {
  const double top = -height() / 2, titleY = top + 0.058 * SHK;
  // Order matters twice: later parts lie over earlier ones, and "cont" and the groups come before
  // the parts that name them as parent. The title, the action buttons and the borders stand
  // outside "cont", where closeIris puts its cover.
  WidgetList all{{.id = "bgPaper",
                  .width = width(),
                  .height = height(),
                  .color = "white",
                  .texture = "bg_paper",
                  .simpleTexture = true,
                  .block = true},
                 {.id = "cont", .container = true, .width = width(), .height = height()}};
  for (const Key id :
       {Key("groupBiome"), Key("groupStory"), Key("groupLocation"), Key("groupLock"), Key("groupBase")})
    all.push_back({.id = id, .parentId = "cont", .group = true});
  WidgetDescriptor underline = panels::divider("titleUnderline", inside());
  underline.y = underTitle() - 0.004 * SHK;
  // Lines given a y of 0 are only parked there; the views move them once they know how many rows
  // they have.
  all.insert(all.end(),
             {in("cont", dottedLine("lineBottom", inside(), 0)),
              in("cont", dottedLine("lineTop", inside(), underTitle() + 0.058 * SHK)),
              line("textTop", "cont"),
              in("groupBiome", dottedLine("lineEnemyBiome", inside(), 0)),
              line("textEnemyBiome", "groupBiome"),
              {.id = "group", .group = true},
              {.id = "title",
               .text = "",
               .x = -0.02 * SHK,
               .y = titleY,
               .color = "black",
               .fontSize = 0.044 * SHK,
               .widthMax = inside() - 0.12 * SHK},
              underline,
              {.id = "panelTop",
               .metalBorderType = 1,
               .width = width(),
               .height = 0.03 * SHK,
               .top = top,
               .flipY = true},
              {.id = "panelBottomFull",
               .metalBorderType = 2,
               .width = width(),
               .height = 0.06 * SHK,
               .bottom = -top},
              {.id = "buttonClose", .button = "area_cross", .x = width() / 2 - 0.06 * SHK, .y = titleY}});
  return all;
}

void create(Screen& screen) {
  obj::addLeatherBorderNoFilter(screen["bgPaper"]);
  screen["buttonClose"]->toFront();
  panels::addBranches(screen);
  // The cover belongs to a layer and not to the screen's group, so hiding and removing the screen
  // does not take it along; the handlers for closing and removal do that themselves. It is nearly
  // transparent and blocks the whole screen without darkening it.
  const Widget block = obj::create({.parent = main::graphic->getLayer("ui_panel"),
                                    .width = 1.5 * SW,
                                    .height = SH,
                                    .x = SW / 2,
                                    .y = SH / 2,
                                    .color = "black",
                                    .alpha = 0.01,
                                    .isVisible = Choice::no,
                                    .block = true});
  screen.remember("bgBlock", block.asValue());
}

const ScreenModule panelModule("explore/area", [] {
  defineActions();
  defineSearchView();
  defineLockView();
  defineStoryViews();
  main::button->init({.id = "area_cross",
                      .obj = panels::crossButton(),
                      .action = [] { main::interface->closeAllCategories(); },
                      .soundId = "button_menu"});
  // An ordinary update may carry isLockVisible on to showSearch, while opening passes no options,
  // so there the lock's group stays hidden. Opening also refreshes the loot list outright, because
  // update does so only when the place or biome has changed.
  screens().init({.id = "area",
                  .layer = "ui_inventory",
                  .x = panels::columnX(),
                  .y = panels::regionY(),
                  .notBg = true,
                  .obj = parts(),
                  .takes = {"isLockVisible"},
                  .create = create,
                  .update = update,
                  .updateAfterOpen =
                      [](Screen& screen) {
                        main::loot->updateLootList();
                        main::ad->verifyLoad();
                        update(screen, {});
                      },
                  .updateAfterClose =
                      [](Screen& screen) {
                        Widget(screen("bgBlock"))->isVisible = false;
                        removePlaceObjects();
                      },
                  .updateBeforeRemove = [](Screen& screen) { Widget(screen("bgBlock")).remove(); }});
});

}  // namespace

// The screen must exist by the time this is called, as the pointer is followed directly.
Screen& panel() { return *screens().screen("area"); }
// Read from the cache at each call, so a callback that runs late gets the place of that moment.
// Empty on open ground.
Value place() { return main::cache->get("area"); }

WidgetDescriptor dottedLine(Key id, double length, double y) {
  return {.id = id,
          .width = length,
          .height = 0.012 * SHK,
          .y = y,
          .color = "black",
          .alpha = 0.5,
          .texture = "dotted_line",
          .simpleTexture = true};
}

WidgetList caption(const std::string& text, double width) {
  // The order is fixed: defineSearchView changes the background as element 0 and the text as
  // element 1.
  return {{.id = "bg", .image = "caption_green", .width = width, .height = 0.072 * SHK, .tap = true},
          {.id = "text",
           .text = engine::upperCase(text),
           .color = "black",
           .fontSize = 0.032 * SHK,
           .widthMax = 0.84 * width}};
}

void showOnly(std::initializer_list<Key> ids) {
  for (const Key id : kParts) panel()[id]->isVisible = std::ranges::find(ids, id) != ids.end();
}

void removeKept(std::initializer_list<Key> fields) {
  for (const Key field : fields) {
    // A table goes through KeptWidgets with nothing taken, so removeRest removes all its widgets.
    // A single widget's field is emptied as well, because makers such as buildView test the field
    // to see whether they must build again.
    if (panel()(field).isTable()) {
      panels::KeptWidgets(panel().group, field).removeRest();
    } else {
      Widget(panel()(field)).remove();
      panel().remember(field, {});
    }
  }
}

int showActions(bool isOffered) {
  const std::vector<Key> ids = isOffered ? getActionList() : std::vector<Key>();
  // Buttons that are no longer offered go first; the others are found again by id below and only
  // moved.
  for (const Key id :
       {Key("area_search"), Key("area_wood"), Key("area_ice"), Key("area_water"), Key("area_fishing")})
    if (std::ranges::find(ids, id) == ids.end()) main::button->remove(id);
  const int count = static_cast<int>(ids.size());
  for (int at = 0; at < count; ++at) {
    Widget button = main::button->getObj(ids[at]);
    if (!button) button = main::button->create({.id = ids[at], .parent = panel()["group"]});
    // Even numbers go left and odd ones right, and a last one without a partner goes to the
    // middle. Three buttons get -1, 1 and 0 in rows 1, 1 and 2, counted from the bottom.
    const double side = at % 2 == 1 ? 1 : at + 1 < count ? -1 : 0;
    button.position({.x = side * 0.255 * inside(), .y = rowY(at / 2 + 1)});
  }
  return rowsOf(count, 2);
}

void showOpenGround() {
  Screen& screen = panel();
  showOnly({"title", "titleUnderline", "lineTop", "textTop", "groupBiome"});
  // The buttons come first, because the room for icons is what their rows leave.
  const int buttonRows = showActions(true);
  screen["lineBottom"]->isVisible = buttonRows > 0;
  screen["lineBottom"].position({.y = aboveRows(buttonRows)});

  const Value finds = main::cache->get("lootList");
  std::vector<battle::EnemyGroup> enemies = battle::getEnemyObjList(true);
  // With two rows of buttons one row of five enemies is kept, otherwise up to ten. Finds are not
  // cut.
  enemies.resize(std::min<size_t>(enemies.size(), buttonRows > 1 ? kIconsInRow : 2 * kIconsInRow));
  const int findRows = rowsOf(finds.length(), kIconsInRow);
  const int rows = findRows + rowsOf(static_cast<int>(enemies.size()), kIconsInRow);
  const double top = underTitle() + 0.068 * SHK, heading = 0.066 * SHK;
  // The step is the column width unless the rows would not fit. Seven finds and four enemies make
  // 2 + 1 = 3 rows, which share the room left after the enemies' heading. The lower bound of 1
  // keeps an empty list from dividing by zero.
  const double step = std::min(iconStep(), (aboveRows(buttonRows) - top - heading) / std::max(rows, 1));

  screen["textTop"].setText(finds.length() == 0 ? tr("nothingToFind") : tr("canfind2"));
  // Icons are kept by item id, also across places: a find known from the last open ground is only
  // moved and rescaled, and those not taken go at removeRest.
  panels::KeptWidgets items(screen.group, "itemTable");
  int at = 0;
  for (const Value& find : finds.items()) {
    const auto make = [&] {
      return createItemIcon({.parent = screen["groupBiome"], .id = find[1], .width = iconStep()});
    };
    placeIcon(items.take(find[1], make), at++, top, step);
  }
  items.removeRest();

  // Without finds this equals top, so the enemies' heading moves up and the line above it is
  // hidden.
  const double middle = top + findRows * step;
  screen["lineEnemyBiome"]->isVisible = findRows > 0;
  screen["lineEnemyBiome"].position({.y = middle + 0.008 * SHK});
  screen["textEnemyBiome"].setText(enemies.empty() ? tr("enemies.noFind") : tr("canmeet"));
  screen["textEnemyBiome"].position({.y = middle + 0.036 * SHK});
  panels::KeptWidgets faces(screen.group, "enemyTable");
  at = 0;
  for (const battle::EnemyGroup& enemy : enemies) {
    const auto make = [&] {
      return createEnemyIcon({.parent = screen["groupBiome"], .obj = enemy.record, .width = iconStep()});
    };
    // Counting starts again at 0 below the heading, whose height was set aside in step, so the
    // last row ends just above the buttons' line.
    placeIcon(faces.take(enemy.id, make), at++, middle + heading - 0.005 * SHK, step);
  }
  faces.removeRest();
}

}  // namespace vastel::area
