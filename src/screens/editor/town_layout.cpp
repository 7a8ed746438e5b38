/*
 * Lets the user paint the plan of one town and store it. begin puts the town and a copy of its
 * plan into the Layout state, builds the drawing and connects the input; from then on taps change
 * the copy and redraw the sites, while mouse movement previews the brush. The drawing lives in one
 * group that is panned and scaled, so pointer positions are converted through that group back to
 * cells. The stored plan is left alone until the save button passes the copy and the chosen ground
 * to storePlan.
 */
#include <algorithm>

#include "base/text.h"
#include "rules/explore/towns/generator.h"
#include "rules/places/location.h"
#include "screens/editor/canvas.h"
#include "screens/editor/town_plan.h"
#include "services/config/config.h"
#include "services/storage/cache.h"
#include "ui/catalogue.h"

// The screen on which the plan of one town is painted.
namespace vastel::editor {

namespace {

constexpr Key kScreen = "city_editor", kEraser = "eraser_1";
constexpr Box kView{0, 8, 114, 76};
constexpr double kTile = 60000;  // units of the drawing along a tile of the world
constexpr size_t kBrushesInRow = 3;
// kCyan marks the brush, kDoomed the sites that a tap would take down, and kPlain removes that
// tint again.
constexpr Paint kCyan{0, 1, 1, 0.5}, kDoomed{1, 0, 1, 0.7}, kPlain{1, 1, 1};
constexpr std::pair<const char*, const char*> kCategories[] = {
    {"all", "category.all"}, {"zone", "zone"}, {"quest", "buttons.quest"}};

// The state of the open screen. An empty city means that begin has not run yet, and an empty brush
// is the eraser. plan is the working copy, and pictures pairs the core cell of each drawn site
// with its widget so that pointAt can tint it.
struct Layout {
  Value city, plan;
  Value brush;
  Key category = "all";
  CityCell pointed;
  Widget world, ground, sites, preview;
  std::vector<std::pair<CityCell, Widget>> pictures;
  Drag drag;
  // Cells along one side; both coordinates of a cell run from 1 to this number.
  int size() const { return city["mini_count"].whole(); }
};

// Wraps an action so that it runs with the screen's Layout, and not at all while no town is
// loaded. Actions can therefore rely on city being set.
Handler onLayout(std::function<void(Screen&, Layout&)> act) {
  return onScreen(kScreen, [act = std::move(act)](Screen& screen) {
    if (screen.state<Layout>().city) act(screen, screen.state<Layout>());
  });
}

double cellHeight() { return kTile * main::config->map.get("minilocHeight").number(); }

// The group's origin is the town's own position in the world, so that is subtracted before scaling
// by kTile: a middle 0.002 tiles to the right of the town's x lands at 120. The shift is in tiles
// as well.
void putOnCell(const Widget& widget, const Layout& layout, CityCell cell, geometry2::Point shift = {}) {
  const geometry2::Point middle = Miniloc::getObjXY(layout.city, cell);
  widget->x = kTile * (middle.x + shift.x - layout.city["x"].number());
  widget->y = kTile * (middle.y + shift.y - layout.city["y"].number());
}

// The reverse of putOnCell: toLocal undoes panning and zoom, and the division turns 120 back into
// 0.002 tiles. The cell may lie outside the plan, so callers have to check it or pass the size on.
CityCell cellAt(const Layout& layout, engine::Point pointer) {
  const engine::Point at = layout.world->toLocal(pointer);
  return Miniloc::getCityCellXY(
      layout.city, {layout.city["x"].number() + at.x / kTile, layout.city["y"].number() + at.y / kTile});
}

// minilocRatio is height over width. With a ratio of 0.5 and a height of 600, across is 600 and
// down 300, which makes a diamond 1200 wide and 600 high around its own middle.
Widget addDiamond(const Widget& parent, double height, const Paint& paint) {
  const double across = height / main::config->map.get("minilocRatio").number() / 2, down = height / 2;
  const auto diamond = engine::make<engine::Polygon>(
      std::vector<engine::Point>{{0, -down}, {across, 0}, {0, down}, {-across, 0}});
  diamond->fill.colour = paint.colour();
  parent.as<engine::Group>()->insert(diamond);
  return diamond;
}

Widget addPicture(const Widget& parent, const SitePicture& picture, double height) {
  return obj::create({.parent = parent,
                      .image = picture.path.file,
                      .imageDefault = "location_default",
                      .baseDir = picture.path.folder == engine::Folder::caches ? Value("caches") : Value(),
                      .height = height,
                      .flipX = picture.isFlipped});
}

// A brush without a picture is shown as a cyan diamond, as in drawPreview.
Widget addBrushIcon(const Widget& parent, const Value& city, const Value& brush, double side) {
  const auto picture = getBrushPicture(city, brush);
  return picture ? addPicture(parent, *picture, 0.75 * side) : addDiamond(parent, 0.45 * side, kCyan);
}

// --- The town ---

void drawSites(Layout& layout) {
  // The group and the list are emptied together, because pointAt tints every widget in pictures
  // and must not meet one that has been removed.
  layout.sites.as<engine::Group>()->removeChildren();
  layout.pictures.clear();
  for (const SitePicture& site : getDrawMap(layout.city, layout.plan)) {
    const Widget picture = addPicture(layout.sites, site, kTile * site.height);
    putOnCell(picture, layout, site.cell, site.shift);
    layout.pictures.emplace_back(site.cell, picture);
    if (site.isQuest)
      putOnCell(obj::create({.parent = layout.sites, .image = "ui_quest_icon", .width = 0.25 * cellHeight()}),
                layout, site.cell, site.shift);
  }
}

void drawPreview(Layout& layout) {
  layout.preview.remove();
  const auto picture = getBrushPicture(layout.city, layout.brush);
  layout.preview = picture ? addPicture(layout.world, *picture, kTile * picture->height)
                           : addDiamond(layout.world, cellHeight(), kCyan);
  // The picture's own shift is applied here too, so the preview stands where the painted site
  // would.
  putOnCell(layout.preview, layout, layout.pointed, picture ? picture->shift : geometry2::Point{});
}

// Changes the drawing alone; an unknown texture leaves the ground as it was. The value to be
// stored is read from the drop-down on saving.
void fillGround(const Layout& layout, const Value& texture) {
  if (const auto found = main::texture->getPreloadResource(texture))
    layout.ground->paint()->picture = found.picture;
}

Value storedGround(const Layout& layout) { return layout.city["bgTexture"].text("land"); }

// Rebuilds the whole drawing, so the ground, sites and preview widgets held in the layout are
// replaced. They are created from back to front: ground, grid, sites, preview. Because sites is a
// group of its own, drawSites can later refresh it without touching the grid or the preview.
void drawTown(Layout& layout) {
  const int size = layout.size();
  layout.world.as<engine::Group>()->removeChildren();
  layout.ground = obj::create({.parent = layout.world,
                               .radius = size * cellHeight() / 2,
                               .color = "white",
                               .strokeWidth = 4,
                               .strokeColor = "white"});
  fillGround(layout, storedGround(layout));
  for (int x = 1; x <= size; ++x)
    for (int y = 1; y <= size; ++y) {
      const Widget cell = addDiamond(layout.world, cellHeight(), {0, 0});
      cell.as<engine::Shape>()->strokeWidth = 3;
      cell.as<engine::Shape>()->strokeColour = engine::Colour{1, 1, 1, 0.3};
      putOnCell(cell, layout, {x, y});
    }
  layout.sites = obj::create({.parent = layout.world, .group = true});
  // The preview needs a cell before the mouse has moved, so it starts on the last one.
  layout.pointed = {size, size};
  drawSites(layout);
  drawPreview(layout);
  layout.world->xScale = layout.world->yScale = 0.5;
}

// Shows what a tap here would pull down.
void pointAt(Screen& screen, Layout& layout, CityCell cell) {
  // Mouse events come in far more often than the cell changes, and the rest rebuilds the preview.
  // Off the plan the last cell stays pointed at, which also keeps the lookup in plan below within
  // its bounds.
  if (cell == layout.pointed || !isOnPlan(layout.size(), cell)) return;
  layout.pointed = cell;
  drawPreview(layout);
  // Collects the core of each site that the brush would overlap from this cell. A site covered in
  // two cells is listed twice, which does no harm, since the test below asks just whether its core
  // occurs.
  std::vector<CityCell> doomed;
  for (const CityCell covered : getLocList(cell, layout.brush))
    if (const auto core = getLocCore(layout.plan, covered)) doomed.push_back(*core);
  // Runs over all pictures, so sites marked for the previous cell lose their tint here.
  for (const auto& [core, picture] : layout.pictures)
    picture.setFillColor(std::ranges::count(doomed, core) ? kDoomed : kPlain);
  if (layout.brush && !doomed.empty()) layout.preview.setFillColor(kCyan);

  const Value& site = main::miniloc->table[layout.plan[cell.x][cell.y]];
  screen["info"].setText(
      (site ? site["id"].str() + "(" + main::miniloc->getObjName(site) + ")" : tr("dialog.cityOver.title")) +
      " [" + std::to_string(cell.x) + "," + std::to_string(cell.y) + "]");
}

// --- The brushes ---

void showBrush(Screen& screen, Layout& layout) {
  screen["brushIcon"].as<engine::Group>()->removeChildren();
  addBrushIcon(screen["brushIcon"], layout.city, layout.brush, 12 * unit());
  screen["brushName"].setText(layout.brush ? layout.brush["id"].str() + "(" + siteName(layout.brush) + ")"
                                           : kEraser.text() + "(" + tr("mapEditor.eraser") + ")");
  drawPreview(layout);
}

// Builds one row of up to three tiles from position first on. The brush may be empty, which gives
// the eraser's tile.
Widget makeBrushRow(const Value& city, const std::vector<Value>& brushes, size_t first) {
  const double side = 13 * unit();
  const Widget row = obj::create({.group = true});
  // The transparent rectangle gives the row its full size even when the last one holds fewer
  // tiles.
  obj::create({.parent = row, .width = kBrushesInRow * side, .height = side, .color = {0, 0}});
  for (size_t at = first; at < std::min(first + kBrushesInRow, brushes.size()); ++at) {
    const Value brush = brushes[at];
    const std::string id = brush ? brush["id"].str() : kEraser.text();
    const Widget tile = main::button->create(
        {.id = Value("city_editor_brush_" + id),
         .notGlobal = true,
         .parent = row,
         .obj = {{.width = 0.96 * side, .height = 0.96 * side, .color = {0.3}, .tap = true},
                 {.id = "text", .text = id, .y = 0.38 * side, .color = "white", .fontSize = 2.2 * unit()}},
         .x = (static_cast<double>(at - first) - 1) * side,
         .anchorChildren = Choice::no,
         .action = onLayout([brush](Screen& screen, Layout& layout) {
           layout.brush = brush;
           showBrush(screen, layout);
         })});
    addBrushIcon(tile, city, brush, side)->y = -0.08 * side;
  }
  return row;
}

void listBrushes(Screen& screen, Layout& layout) {
  for (const auto& [name, text] : kCategories)
    showChosen(screen[Value(std::string("city_editor_type_") + name)], layout.category == Key(Value(name)));
  std::vector<Value> brushes =
      getBrushList(layout.category, screen["search"].getText(), layout.city["zoneLevel"].whole());
  // The eraser is put in front after filtering, so it is offered even when the search finds
  // nothing. The count shown includes it.
  brushes.insert(brushes.begin(), Value());
  screen["count"].setText(brushes.size());
  std::vector<Key> rows;
  // Keys are the first position of each row, counted from 1: seven entries give 1, 4 and 7.
  // showRows passes the row's index, so row 2 starts at entry 6.
  for (size_t first = 0; first < brushes.size(); first += kBrushesInRow) rows.emplace_back(first + 1);
  clearRows(screen["brushes"]);
  showRows(screen["brushes"], rows, [city = layout.city, brushes](const Widget&, size_t row) {
    return makeBrushRow(city, brushes, row * kBrushesInRow);
  });
}

// The secondary button takes the eraser, and the brush back again.
void swapBrush(Screen& screen, Layout& layout) {
  // The cache holds the id of the brush put aside. The swap needs exactly one of the two to be
  // set: with brush 12 in hand and an empty cache, 12 goes into the cache and the eraser is taken;
  // the next press brings 12 back and empties the cache.
  const Value putAside = main::cache->get("cityEditorBrush");
  if (!layout.brush == !putAside) return;
  main::cache->edit("cityEditorBrush", layout.brush["id"]);
  layout.brush = siteOf(putAside);
  showBrush(screen, layout);
}

// --- The screen ---

void listen(Screen& screen, Layout& layout) {
  using Kind = engine::MouseEvent::Kind;
  // The handlers keep references to the screen and its layout, so both must stay in place as long
  // as the canvas can send events.
  screen["canvas"]->onTouch = [&layout](const engine::TouchEvent& touch) {
    const engine::Point step = layout.drag.step(touch);
    layout.world->x += step.x;
    layout.world->y += step.y;
    return true;
  };
  screen["canvas"]->onTap = [&layout](const engine::TapEvent& tap) {
    // paintSite reports whether the plan changed; if not, the sites need no redrawing.
    if (paintSite(layout.plan, layout.size(), cellAt(layout, {tap.x, tap.y}), layout.brush))
      drawSites(layout);
    return true;
  };
  watchMouse(screen["canvas"], [&screen, &layout](const engine::MouseEvent& event) {
    // The watcher may report a pointer that is not over the canvas, for example above the brush
    // list, and such events are ignored.
    if (!isUnderPointer(screen["canvas"], {event.x, event.y})) return;
    if (event.kind == Kind::move) pointAt(screen, layout, cellAt(layout, {event.x, event.y}));
    if (event.kind == Kind::down && event.isSecondary) swapBrush(screen, layout);
    // A positive wheel value shrinks: 0.5 becomes 0.45, or 0.55 the other way. The limits stop
    // growth at 2.5, so 2.4 does not reach 2.64.
    if (event.kind == Kind::wheel)
      layout.world->xScale = layout.world->yScale =
          std::clamp(layout.world->xScale * (event.wheel > 0 ? 0.9 : 1.1), 0.15, 2.5);
  });
}

void begin(Screen& screen, const Parameters& parameters) {
  Layout& layout = screen.state<Layout>();
  const Value city = parameters["city"] ? parameters["city"] : main::location->get(parameters["cityId"]);
  // A loaded town is kept, so a repeated call neither discards painted changes nor connects the
  // input twice. An unknown town leaves the layout empty, and onLayout then blocks the controls.
  if (layout.city || !city) return;
  const bool hasPlan = static_cast<bool>(main::miniloc->map.get(city["id"]));
  layout.city = city;
  // Copied so that painting does not reach the stored plan.
  layout.plan = main::miniloc->getOrNewCityMap(city).copy();
  layout.world = obj::create({.id = "world", .parent = screen["view"], .group = true});
  screen["title"].setText(main::location->getName(city) + " (" + city["id"].str() + ") | " +
                          caption("dimension") + " " + city["mini_count"].str() + " | " + caption("zone") +
                          " " + city["zoneLevel"].str());
  screen["origin"].setText(tr(hasPlan ? "with_map" : "random_map"));
  screen["city_editor_reset"]->isVisible = !hasPlan;
  offer(screen["ground"], idsInOrder(*main::texture), storedGround(layout));
  // Must precede showBrush, which draws the preview into the world and needs the pointed cell that
  // is set here.
  drawTown(layout);
  showBrush(screen, layout);
  listBrushes(screen, layout);
  listen(screen, layout);
}

// Makes a handler that replaces the plan once the question is confirmed. The layout is looked up
// through onLayout at that moment, not when the question is asked. make is a plain function
// pointer, so the lambdas passed in cannot capture anything.
Handler askForPlan(const char* question, Value (*make)(const Value& city)) {
  return [question, make] {
    confirmChange(question, [make] {
      onLayout([make](Screen&, Layout& layout) {
        layout.plan = make(layout.city);
        drawTown(layout);
      })({});
    });
  };
}

WidgetList controls() {
  WidgetList all = {
      placed({.id = "view", .container = true}, kView),
      canvas("canvas", kView),
      label("", {2, 84.5, 80}, "info"),
      label("", {84, 84.5, 30}, "origin", "orange"),
      button("city_editor_newrandom", tr("ganerage"), {116, 9, 20.5},
             askForPlan("new_random_map",
                        [](const Value& city) { return cityGenerator::newCityMap({.city = city}); })),
      button("city_editor_center", tr("mapEditor.center"), {137.5, 9, 20.5},
             onLayout([](Screen&, Layout& layout) { layout.world->x = layout.world->y = 0; })),
      button("city_editor_reset", tr("reset_changes"), {116, 15, 42},
             askForPlan("erase_new_data",
                        [](const Value& city) { return main::miniloc->getOrNewCityMap(city).copy(); })),
      {.id = "brushIcon", .group = true, .x = 42 * unit(), .y = -13 * unit()},
      label("", {129, 29.5, 29}, "brushName"),
      field("search", {116, 44, 30}, {}, onLayout(listBrushes)),
      iconButton("city_editor_clear", Icon::remove, 147, 44, onLayout([](Screen& screen, Layout& layout) {
                   screen["search"].setText("");
                   listBrushes(screen, layout);
                 })),
      label("", {153, 44, 6}, "count"),
      list("brushes", {116, 50, 42, 39})};
  double left = 116;
  for (const auto& [name, text] : kCategories) {
    const Key category = Value(name);
    all.push_back(button("city_editor_type_" + category.text(), tr(text), {left, 38, 13.4},
                         onLayout([category](Screen& screen, Layout& layout) {
                           // exchange returns the previous category, so the search is cleared on a
                           // real change and kept when the active button is pressed again.
                           if (std::exchange(layout.category, category) != category)
                             screen["search"].setText("");
                           listBrushes(screen, layout);
                         })));
    // A button width of 13.4 and a gap of 0.9 put the three at 116, 130.3 and 144.6.
    left += 14.3;
  }
  append(all, {label(caption("mapEditor.ground"), {116, 21, 11}),
               dropDown("ground", {128, 21, 30}, onLayout([](Screen& screen, Layout& layout) {
                          fillGround(layout, screen["ground"].getValue());
                        }),
                        true)});
  return all;
}

const EditorModule module("town_layout", [] {
  ScreenDefinition screen =
      window({.id = kScreen,
              .closeId = "city_editor_close",
              .close =
                  [] {
                    main::interface->close(kScreen);
                    main::interface->open("city_select");
                  },
              .saveId = "city_editor_save",
              .save = onLayout([](Screen& shown, Layout& layout) {
                tellSaved(storePlan(layout.city, layout.plan, shown["ground"].getValue()));
              })},
             controls());
  screen.takes = {"city", "cityId"};
  screen.updateBeforeOpen = begin;
  screens().init(std::move(screen));
});

}  // namespace

}  // namespace vastel::editor
