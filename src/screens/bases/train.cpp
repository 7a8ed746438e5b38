/*
 * Draws a railway map, lets the player tap a destination and starts the trip. The chosen target
 * lives in the screen's Journey: baseTap() changes it, and update() derives the path, price,
 * weight and route marks from it again. open() builds the strips, coins and map once, after the
 * base is known, and must do so before the first full update, which reads them. start() reads the
 * same target and checks the trip anew before running it.
 */
#include "rules/bases/train.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <numbers>

#include "base/converter.h"
#include "base/text.h"
#include "base/wording.h"
#include "screens/bases/frame.h"
#include "screens/items/panels.h"

// "npc_train" {trainObj, baseId}: the map of the railway, on which the survivor picks where to go.
namespace vastel {

namespace {

using base_frame::baseOf;

double inside() { return base_frame::width() - 0.07 * SHK; }
double stripY() { return -base_frame::height() / 2 + 0.085 * SHK; }
double mapWidth() { return 0.75 * inside(); }
double mapHeight() { return base_frame::height() - 0.185 * SHK; }
double mapY() { return 0.062 * SHK; }
// The column takes what the map leaves of the inner width, less a gap of 0.02 * SHK. The map is
// set flush left and the column flush right, so changing the map's share moves both.
double columnWidth() { return inside() - mapWidth() - 0.02 * SHK; }
double columnX() { return (inside() - columnWidth()) / 2; }
// Turns a share of the map's height into a y: 0 is its top edge, 0.5 its middle and 1 its bottom
// edge.
double columnY(double share) { return mapY() + (share - 0.5) * mapHeight(); }

// A link between two stations. `mark` is the green bar that shows when the route uses it; the
// orange bar under it stays visible and needs no handle.
struct Rail {
  Key from, to;
  Widget mark;
};
// The state kept by the screen. An empty targetId means that no destination is chosen.
struct Journey {
  Key targetId;
  std::map<Key, Widget> dots;
  std::vector<Rail> rails;
};

// --- The map ---

Widget addBar(const Widget& parent, WidgetDescriptor bar, engine::Point from, engine::Point to) {
  // The bar is centred between the two points, as long as their distance and turned to their
  // angle. From (0, 0) to (30, 40) it gets width 50, centre (15, 20) and a rotation of about 53
  // degrees. Parent, width, position and rotation given by the caller are overwritten.
  bar.parent = parent;
  bar.width = std::hypot(to.x - from.x, to.y - from.y);
  bar.x = (from.x + to.x) / 2, bar.y = (from.y + to.y) / 2;
  bar.rotation = std::atan2(to.y - from.y, to.x - from.x) * 180 / std::numbers::pi;
  return obj::create(bar);
}

// A tap on the target, or on where he stands, takes the choice back.
void baseTap(const Event& event) {
  Screen* screen = screens().screen("npc_train");
  if (!screen || !event.button()("canChoose")) return;
  const Key id = event.button()("baseId");
  // Taken by reference, so the assignment changes the screen's state itself, and the update that
  // follows already sees it.
  Key& target = screen->state<Journey>().targetId;
  target = id == target || id == baseOf(*screen).id() ? Key() : id;
  screen->update({});
}

// A station's coordinates are shares of the map's size counted from its middle, because the groups
// for lines and dots are centred on the map. An x of -0.25 lies a quarter of the map's width left
// of the middle. The picture's offset is counted in the same shares, but from the dot.
Widget makeDot(const Screen& screen, const TrainStation& station, bool isLinked) {
  const Base base = main::baseNpc->getBase(station.id);
  const engine::Point at{station.x * mapWidth(), station.y * mapHeight()};
  const engine::Point off{station.imageX * mapWidth(), station.imageY * mapHeight()};
  const double side = station.imageWidth * SHK, ring = 0.034 * SHK;
  const Value grey = station.isBlock ? "filter.greyscale" : Value();
  // A thin line ties the dot to its picture, which may stand some way off. It goes into the
  // "lines" group, which lies below the dots.
  addBar(screen["lines"], {.height = 0.005 * SHK, .color = "black", .alpha = 0.6}, at,
         {at.x + off.x, at.y + off.y});
  // Positions inside the button are relative to the dot. Both circle and picture take taps, and
  // the name stands half the picture's width plus a margin above or below the picture's centre.
  const Widget dot = main::button->create(
      {.templateId = "nt_base_dot",
       .parent = screen["dots"],
       .obj = {{.id = "circle", .image = "orange_circle", .width = ring, .filter = grey, .tap = true},
               {.id = "routeMark", .image = "green_circle", .width = ring},
               {.id = "departureMark", .image = "light_circle", .width = 2.2 * ring},
               {.id = "picture",
                .image = "image/base_train_icon/" + base["bannerImageFile"].str() + ".png",
                .width = side,
                .x = off.x,
                .y = off.y,
                .filter = grey,
                .tap = true},
               {.id = "name",
                .text = base["name"],
                .x = off.x,
                .y = off.y + (station.isTitleBottom ? 1 : -1) * (side / 2 + 0.012 * SHK),
                .color = "black",
                .fontSize = 0.026 * SHK,
                .widthMax = 0.19 * SHK}}});
  // makeMap() reads these coordinates back as the ends of the rails, so they must be set before
  // the dot is returned.
  dot->x = at.x, dot->y = at.y;
  dot["picture"]->name = "nt_" + Value(station.id).str();
  dot.remember("baseId", station.id);
  // A station can be chosen only if the table of links has it and it is not blocked; baseTap()
  // relies on this flag alone.
  dot.remember("canChoose", isLinked && !station.isBlock);
  return dot;
}

void makeMap(Screen& screen) {
  Journey& journey = screen.state<Journey>();
  const Value links = main::train->getBaseTable();
  const auto pointOf = [&](Key id) { return engine::Point{journey.dots[id]->x, journey.dots[id]->y}; };
  for (const TrainStation& station : main::train->getMapBaseList()) {
    journey.dots[station.id] = makeDot(screen, station, links.has(station.id));
    for (const auto& [other, one] : links[station.id]) {
      // A neighbour without a dot yet is skipped. If A comes before B and both list the link, A's
      // turn passes over it and B's turn draws it, so the rail is made once. The check also keeps
      // pointOf() from adding an empty dot to the map.
      if (!journey.dots.contains(other)) continue;
      const auto add = [&, end = other](const Value& image) {
        return addBar(screen["lines"], {.image = image, .height = 0.016 * SHK}, pointOf(station.id),
                      pointOf(end));
      };
      // Orange goes first, so that the green bar made next, with the same ends, covers it when
      // visible.
      add("orange_path");
      journey.rails.push_back({station.id, other, add("green_path")});
    }
  }
}

// `stops` holds the bases of the route in order of travel. An empty list hides all the route marks
// and green rails.
void updateMap(Screen& screen, const std::vector<Key>& stops) {
  const Journey& journey = screen.state<Journey>();
  const auto placeOf = [&](Key id) { return std::ranges::find(stops, id); };
  for (const auto& [id, dot] : journey.dots) {
    const bool isHere = id == baseOf(screen).id();
    dot["departureMark"]->isVisible = isHere;
    dot["routeMark"]->isVisible = !isHere && placeOf(id) != stops.end();
  }
  for (const Rail& rail : journey.rails) {
    const auto from = placeOf(rail.from), to = placeOf(rail.to);
    // A rail is lit if its ends are neighbours in the route, in either direction. For stops A, B,
    // C the rails A-B and B-C light up, but a direct rail A-C does not, as its ends are two apart.
    // The tests against end() are needed because end() is one past the last stop, so a base
    // outside the route would pass for its neighbour.
    rail.mark->isVisible = from != stops.end() && to != stops.end() && std::abs(from - to) == 1;
  }
}

// --- The ticket ---

// A text and the sign of the money after it, together in the middle.
void setPrice(const Widget& text, const Widget& icon, const std::string& price, double middle) {
  // The text has to be set before it is measured. With a text of 60, an icon of 20 and a gap of 4,
  // half is 42: the text starts 42 left of the middle and the icon ends 42 right of it.
  text.setText(price);
  const double half = (text.getWidth() + icon.getWidth() + 0.008 * SHK) / 2;
  text.position({.left = middle - half});
  icon.position({.y = static_cast<double>(text->y), .right = middle + half});
}

std::string kilograms(double weight) {
  // Picks the wording for the number: exactly 1 takes form 1, from 2 to 4 inclusive form 2, and
  // the rest, such as 0, 1.5 or 12, form 3.
  const int form = weight == 1 ? 1 : weight >= 2 && weight <= 4 ? 2 : 3;
  return figure(weight) + " " + strings.get("kilo", form).str();
}

void updateStart(const Widget& button, const TrainPath& path, bool isAllowed) {
  const Widget icon(button("icon"));
  // The middle is 0 here because the price is placed within the button, while the rate in update()
  // is centred on the column.
  setPrice(button["price"], icon, Value(path.price).str(), 0);
  button.setPress(!isAllowed);
  for (const Widget& text : {button["text"], button["price"]})
    text.setFillColor(isAllowed ? Paint("black") : Paint("trader_dark_red"));
}

void update(Screen& screen) {
  const Base from = baseOf(screen), to = main::baseNpc->getBase(screen.state<Journey>().targetId);
  // Before open() has remembered a base there is nothing to show.
  if (!from) return;
  const std::optional<TrainPath> path = main::train->getPathData(from, to);
  base_frame::updatePlayerStrip(Widget(screen("player")), from);
  screen["from"].setText(from["name"]);
  // Without a chosen target the name is missing and dots stand in for it.
  screen["to"].setText(to["name"].text("..."));
  screen["weight"]->isVisible = screen["start"]->isVisible = path.has_value();
  screen["rate"]->isVisible = static_cast<bool>(to);
  setPrice(screen["rateText"], Widget(screen("rateIcon")),
           converter::getItemWeight(100'000) + " = " + Value(main::train->getPath100KgPrice(from, to)).str(),
           columnX());
  // This comes before the return below, so that taking the choice back also wipes the marks of the
  // old route.
  updateMap(screen, path ? path->baseList : std::vector<Key>());
  if (!path) return;
  screen["weight"].setText(kilograms(path->weight));
  updateStart(screen["start"], *path, main::train->checkRun(from, to).isAllowed);
}

void start() {
  Screen* screen = screens().screen("npc_train");
  if (!screen) return;
  const Base from = baseOf(*screen), to = main::baseNpc->getBase(screen->state<Journey>().targetId);
  // The check is made again at the press, since the button's look dates from the last update.
  if (base_frame::isGranted(main::train->checkRun(from, to))) main::train->run(from, to);
}

void open(Screen& screen, const Parameters& parameters) {
  const Value train = parameters["trainObj"];
  const Base base = main::baseNpc->getBase(parameters["baseId"]);
  // Once "baseObj" is remembered the parts exist, so a repeated opening only refreshes them
  // instead of adding a second map and strips.
  if (!train || !base || screen("baseObj")) return update(screen);
  screen.remember("baseObj", base.record);
  const double strip = inside() / 2 - 0.045 * SHK;
  const Widget host = base_frame::createHostStrip(
      screen.group, {base, base.getServiceNpcObj("trainmanNpcId"), train["image"], tr("conductor")}, strip);
  const Widget player = base_frame::createPlayerStrip(screen.group, base, strip);
  // The host's strip starts at the left inner edge and the player's follows after 0.02 * SHK. As
  // each is half the inner width less 0.045 * SHK, 0.07 * SHK stays free on the right.
  host->x = (strip - inside()) / 2, player->x = host->x + strip + 0.02 * SHK;
  host->y = player->y = stripY();
  screen.remember("player", player.asValue());
  // The coins depend on the currency of the base, which is unknown when parts() runs, so they are
  // made here and remembered for setPrice().
  const auto coin = [&](const Widget& parent) {
    return base_frame::createCurrencyIcon(parent, base.getCurrencyId(), 0.038 * SHK).asValue();
  };
  screen.remember("rateIcon", coin(screen["rate"]));
  screen["start"].remember("icon", coin(screen["start"]));
  makeMap(screen);
  update(screen);
}

WidgetList parts() {
  const double left = columnX() - columnWidth() / 2 + 0.01 * SHK, mapX = (mapWidth() - inside()) / 2;
  const auto line = [](Key id, const Value& text, double share) -> WidgetDescriptor {
    return {.id = id,
            .text = text,
            .x = columnX(),
            .y = columnY(share),
            .color = "black",
            .fontSize = 0.035 * SHK,
            .widthMax = columnWidth()};
  };
  // The order is the order of drawing: lines lie on the map and dots on the lines. "start" begins
  // hidden, and update() shows it once there is a path.
  WidgetList all = {{.id = "map",
                     .image = "image/interface/npc_base/train_map.jpg",
                     .width = mapWidth(),
                     .height = mapHeight(),
                     .x = mapX,
                     .y = mapY(),
                     .strokeWidth = 0.003 * SHK,
                     .strokeColor = "black"},
                    {.id = "lines", .group = true, .x = mapX, .y = mapY()},
                    {.id = "dots", .group = true, .x = mapX, .y = mapY()},
                    line("from", "", 0.16),
                    line("dash", "-", 0.23),
                    line("to", "", 0.3),
                    line("weight", "", 0.58),
                    {.id = "rate", .group = true},
                    {.id = "rateText",
                     .parentId = "rate",
                     .text = "",
                     .y = columnY(0.67),
                     .color = "black",
                     .fontSize = 0.03 * SHK},
                    {.id = "start",
                     .button = "nt_start_trip",
                     .x = columnX(),
                     .y = columnY(0.88),
                     .isVisible = Choice::no}};
  // Appends three widgets to the list: a sign, a caption and a dividing rule 0.032 * SHK beneath
  // them.
  const auto addHeading = [&](const Value& icon, const std::string& text, double share) {
    WidgetDescriptor rule = panels::divider({}, columnWidth());
    rule.x = columnX(), rule.y = columnY(share) + 0.032 * SHK;
    all.insert(all.end(),
               {{.image = icon, .width = 0.048 * SHK, .y = columnY(share), .left = left, .color = "dark_red"},
                {.text = caption(text),
                 .y = columnY(share),
                 .left = left + 0.06 * SHK,
                 .color = "dark_red",
                 .fontSize = 0.038 * SHK},
                rule});
  };
  addHeading("icon_route", tr("route"), 0.05);
  addHeading("icon_weight", tr("cargo"), 0.47);
  return all;
}

const ScreenModule module("bases/npc_train", [] {
  // The dots made in makeDot() take their tap handler from this template, so it must be there
  // before a map is built.
  main::button->initTemplate({.id = "nt_base_dot",
                              .notGlobal = true,
                              .anchorChildren = Choice::no,
                              .action = baseTap,
                              .soundId = "button_interface"});
  main::button->init({.id = "nt_start_trip",
                      .obj = {{.id = "bg",
                               .defaultFile = "button1",
                               .overFile = "button1_over",
                               .width = columnWidth(),
                               .height = 0.125 * SHK},
                              {.id = "text",
                               .text = tr("letsGo"),
                               .y = -0.022 * SHK,
                               .fontSize = 0.038 * SHK,
                               .widthMax = 0.86 * columnWidth()},
                              {.id = "price", .text = "", .y = 0.024 * SHK, .fontSize = 0.036 * SHK}},
                      .action = start,
                      .soundId = "button_interface"});
  ScreenDefinition definition = base_frame::serviceScreen("npc_train", "nt_close", parts());
  definition.takes = {"trainObj", "baseId"};
  definition.update = update;
  definition.updateAfterOpen = open;
  screens().init(std::move(definition));
});

}  // namespace

}  // namespace vastel
