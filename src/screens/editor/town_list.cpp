/*
 * Registers three screens for towns: the list, the form for a new one and the panel that moves and
 * resizes one. The list keeps its filter and order as remembered values, which listTowns reads,
 * saves to the settings and turns into rows; a tapped row opens the plan editor with the town's
 * id. The form checks its input before it adds and saves a town. The panel works on the remembered
 * cityId, or on the typed id where none is remembered, and looks the town up anew for each action.
 */
#include <algorithm>

#include "base/helpers.h"
#include "base/text.h"
#include "rules/places/location.h"
#include "rules/survivor/character.h"
#include "screens/editor/canvas.h"
#include "screens/editor/town_plan.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"

// The list of towns, the form that founds one, and the panel that moves one over the map.
namespace vastel::editor {

namespace {

// --- The list ---

constexpr Key kList = "city_select";
constexpr int kMostRows = 200;

// id is what the screen remembers and the settings store, sortId is the field that getObjList
// sorts by, and text is the key of the button's caption.
struct Order {
  Key id, sortId;
  const char* text;
};
constexpr Order kOrders[] = {
    {"az", "name", "by_alphabetic"}, {"size", "mini_count", "by_size"}, {"zone", "zoneLevel", "by_zone"}};

// A missing or unknown sortType falls back to the first order. The result must refer into kOrders
// itself, because nextOrder computes its position from the address.
const Order& orderOf(const Screen& screen) {
  const auto found = std::ranges::find(kOrders, Key(screen("sortType")), &Order::id);
  return found == std::end(kOrders) ? kOrders[0] : *found;
}

Widget makeTownRow(const Widget& list, const Value& city) {
  // The handler keeps the id alone, and the editor finds the town by it when it opens.
  const Value id = city["id"];
  return makeRow(list,
                 {.id = Value("city_select_" + id.str()),
                  .columns = {{main::location->getName(city) + "(" + id.str() + ")"},
                              {caption("dimension") + " " + city["mini_count"].str(), 24},
                              {caption("zone") + " " + city["zoneLevel"].str(), 20},
                              {main::miniloc->map.get(id) ? tr("with_map") : "", 28, {0.45, 0.85, 0.4}}},
                  .tap = [id] {
                    main::interface->close(kList);
                    main::interface->open("city_editor", Value::record({{"cityId", id}}));
                  }});
}

// The update of the list screen, which also runs after each change made through changeList. It
// marks the buttons, saves the choices and rebuilds the rows from the same values, so the three
// agree.
void listTowns(Screen& screen) {
  const bool isWithMap = screen("categoryId") == Value("with_map"),
             isDesc = static_cast<bool>(screen("reverseSort"));
  const std::string search = screen["search"].getText();
  const Order& order = orderOf(screen);
  showChosen(screen["city_select_type_all"], !isWithMap);
  showChosen(screen["city_select_type_with_map"], isWithMap);
  showChosen(screen["city_search_rsort"], isDesc);
  screen["city_search_sort"].setText(tr(order.text));
  main::setting->edit("cityEditor", Value::record({{"categoryId", screen("categoryId")},
                                                   {"sortType", order.id},
                                                   {"reverseSort", isDesc},
                                                   {"searchText", search}}));
  main::setting->save();

  // Filtering, sorting and the limit are left to getObjList, and the rows keep its order. The ids
  // are collected in that order too, so the index of a row fits both vectors.
  const std::vector<Value> towns = main::location->getObjList({.areaType = CITY,
                                                               .isCityMap = isWithMap,
                                                               .searchText = search,
                                                               .sortId = order.sortId,
                                                               .isDesc = isDesc,
                                                               .limit = kMostRows});
  std::vector<Key> ids;
  for (const Value& city : towns) ids.emplace_back(city["id"]);
  clearRows(screen["towns"]);
  showRows(screen["towns"], ids,
           [towns](const Widget& list, size_t at) { return makeTownRow(list, towns[at]); });
}

// Wraps a change to the remembered values or the search so that the list is redrawn right after
// it.
Handler changeList(std::function<void(Screen&)> change) {
  return onScreen(kList, [change = std::move(change)](Screen& screen) { change(screen), listTowns(screen); });
}

WidgetDescriptor categoryButton(const std::string& id, const char* text, double left) {
  return button("city_select_type_" + id, tr(text), {left, 10, 19}, changeList([id](Screen& screen) {
                  // The comparison needs the old category, so it has to come before remember.
                  // Pressing the active category again keeps the search.
                  if (screen("categoryId") != Value(id)) screen["search"].setText("");
                  screen.remember("categoryId", id);
                }));
}

void defineList() {
  const auto nextOrder = [](Screen& screen) {
    // Steps through the orders in a circle: from "size" at index 1 to "zone" at 2, and from there
    // (2 + 1) % 3 gives 0, "az".
    screen.remember("sortType", kOrders[(&orderOf(screen) - kOrders + 1) % std::ssize(kOrders)].id);
  };
  const auto reset = [] {
    main::miniloc->map.resetObjList();
    main::interface->update(kList);
  };
  // Writes the plans to the resources folder, while reset drops them through resetObjList and
  // redraws the list. Both are run through confirmChange.
  const auto transfer = [] { tellSaved(main::miniloc->map.saveObjList(engine::Folder::resources)); };
  ScreenDefinition screen =
      window({.id = kList,
              .title = tr("editor.menu.cities"),
              .closeId = "city_select_close",
              .close = backToMenu(kList)},
             {categoryButton("all", "category.all", 2), categoryButton("with_map", "with_map", 22),
              field("search", {44, 10, 38}, {}, refresh(kList)),
              iconButton("city_search_clear", Icon::remove, 83, 10,
                         changeList([](Screen& shown) { shown["search"].setText(""); })),
              label(caption("sort"), {92, 10, 17}),
              button("city_search_sort", "", {110, 10, 24}, changeList(nextOrder)),
              button("city_search_rsort", tr("reverse"), {135, 10, 23},
                     changeList([](Screen& shown) { shown.remember("reverseSort", !shown("reverseSort")); })),
              list("towns", {2, 16.5, 156, 65.5}),
              button("city_search_reset", tr("reset_changes"), {2, 83.5, 44},
                     [reset] { confirmChange("erase_new_data", reset); }),
              button("city_search_rewrite", tr("transfer_changes"), {114, 83.5, 44},
                     [transfer] { confirmChange("rewrite_old_data", transfer); })});
  // Restores what listTowns saved, and must run before it, as listTowns overwrites the setting
  // with the screen's current values. The category needs a default here; a missing sortType is
  // handled by orderOf.
  screen.create = [](Screen& shown) {
    const Value kept = main::setting->get("cityEditor");
    shown.remember("categoryId", kept["categoryId"].text("all"));
    for (const Key name : {Key("sortType"), Key("reverseSort")}) shown.remember(name, kept[name]);
    shown["search"].setText(kept["searchText"].text());
  };
  screen.update = listTowns;
  screens().init(std::move(screen));
}

// --- A new town ---

constexpr Key kForm = "city_new";

// The value 1 belongs to the second option that fillForm offers for the place.
bool hasTypedPlace(const Screen& form) { return form["place"].getValue() == Value(1); }

// A refused town leaves the form open with its input, since the check comes before anything is
// added or closed. The coordinates come from the typed fields or from the survivor's position,
// depending on the drop-down.
void found(Screen& form) {
  const Value here = main::character->get("position");
  const auto coordinate = [&](Key axis) {
    return hasTypedPlace(form) ? toNumber(form[axis].getText()) : here[axis];
  };
  const NewTown town{form["id"].getText(), form["name"].getText(), form["size"].getValue().whole(),
                     coordinate("x"), coordinate("y")};
  if (const std::string refusal = checkNewTown(town); !refusal.empty()) return warn(tr(refusal));
  addTown(town);
  main::interface->close(kForm);
  tellSaved(main::location->saveCityObjList());
}

void fillForm(Screen& form) {
  Value id;
  // Draws again while the proposed id, such as "city1234567", belongs to an existing place. The
  // user can still change it, so found passes the final text to checkNewTown.
  do id = "city" + std::to_string(chance::rules.draw(10'000'000));
  while (main::location->get(id));
  form["id"].setText(id);
  std::vector<Value> sizes;
  for (int size = kSmallestTown; size <= kLargestTown; ++size) sizes.emplace_back(size);
  offer(form["size"], sizes, kSmallestTown);
  // Each option is a pair of text and value. The 0 at the end preselects the survivor's position,
  // so the coordinate fields start out hidden.
  offer(form["place"], {Value::list({tr("mapEditor.here"), 0}), Value::list({tr("mapEditor.typed"), 1})}, 0);
}

void defineForm() {
  ScreenDefinition form = window(
      {.id = kForm, .panel = {45, 16, 70, 54}, .title = tr("mapEditor.newTown"), .layer = "ui_top"},
      {label("ID:", {47, 26, 20}), field("id", {68, 26, 45}), label(caption("title"), {47, 33, 20}),
       field("name", {68, 33, 45}), label("X:", {68, 54, 4}, "xLabel"), field("x", {72, 54, 17}),
       label("Y:", {92, 54, 4}, "yLabel"), field("y", {96, 54, 17}),
       button("cnew_add", tr("moder.add"), {47, 63, 32}, onScreen(kForm, found)),
       button("cnew_cancel", tr("buttons.cancel"), {81, 63, 32}, backToMenu(kForm)),
       label(caption("mapEditor.position"), {47, 47, 20}), dropDown("place", {68, 47, 45}, refresh(kForm)),
       label(caption("mapEditor.size"), {47, 40, 20}), dropDown("size", {68, 40, 45})});
  form.create = fillForm;
  // Runs again when the place is changed, through refresh, and shows the coordinate fields with
  // their labels for a typed place.
  form.update = [](Screen& shown) {
    for (const Key id : {Key("x"), Key("y"), Key("xLabel"), Key("yLabel")})
      shown[id]->isVisible = hasTypedPlace(shown);
  };
  screens().init(std::move(form));
}

// --- The position of a town ---

constexpr Key kPanel = "city_position";
// How far one press of an arrow moves a town, in world coordinates.
constexpr double kStep = 0.001;

// Gives nothing unless the id leads to a place of the kind CITY. Ids that were typed, remembered
// or passed in go through here, so the other functions need to test just for an empty value.
Value townAt(const Value& id) {
  const Value& place = main::location->get(id);
  return kindOf(place) == CITY ? place : Value();
}

// Inside a town the survivor's area can be a MINILOC, whose parentId is then tried; otherwise the
// area's own id is. townAt rejects the result if it is not a town.
Value townUnderSurvivor() {
  const Value& here = main::cache->get("area");
  return townAt(here[kindOf(here) == MINILOC ? Key("parentId") : Key("id")]);
}

// The one that was chosen, else the one whose id was typed.
Value shownTown(const Screen& panel) {
  return townAt(panel("cityId") ? panel("cityId") : textOrNothing(panel["id"]));
}

// Without a town the size is blanked, but the typed id stays so that it can be corrected. With
// one, the drop-down, the id and the size are all brought into line.
void showTown(Screen& panel) {
  const Value city = shownTown(panel);
  panel["size"].setText(city ? city["mini_count"] : Value(""));
  if (!city) return;
  panel["town"].setValue(city["id"]);
  panel["id"].setText(city["id"]);
}

// With a refusal text, an empty town gives a warning and leaves the remembered choice alone.
// Without one, as for the drop-down, an empty town clears the remembered id.
void choose(Screen& panel, const Value& city, const char* refusal = nullptr) {
  if (!city && refusal) return warn(tr(refusal));
  panel.remember("cityId", city["id"]);
  showTown(panel);
}

// Reads the typed id alone, whatever town was chosen before. An unknown id skips the journey, and
// choose gives the warning.
void goToTown(Screen& panel) {
  const Value city = townAt(textOrNothing(panel["id"]));
  if (city) main::character->teleportToArea({.areaId = city["id"]});
  choose(panel, city, "mapEditor.noSuchTown");
}

// A step from its size, or with none the size that was typed.
Handler resize(int step) {
  return onScreen(kPanel, [step](Screen& panel) {
    const Value city = shownTown(panel), size = step ? city["mini_count"] : toNumber(panel["size"].getText());
    // Stops when there is no town, when the typed size is not a number, or when it equals the
    // present size, which spares a needless resizing.
    if (!city || !size.isNumber() || (!step && size == city["mini_count"])) return;
    // From size 5, a step of -1 gives 4; a typed 12 comes with step 0 and stays 12. Clamping
    // happens on the double, before the cast, so a huge typed number cannot overflow the int, and
    // a fraction is cut off.
    resizeTown(city, static_cast<int>(std::clamp<double>(size.number() + step, 0, kLargestTown)));
    showTown(panel);
  });
}

// right and down are -1, 0 or 1 and are multiplied by kStep, so the left arrow moves by -0.001.
// Arrows act on the remembered town; an id that was merely typed is not enough.
WidgetDescriptor arrow(const std::string& id, double left, int right, int down) {
  WidgetDescriptor made =
      iconButton(id, down < 0 ? Icon::up : Icon::down, left, 44, onScreen(kPanel, [=](Screen& panel) {
                   if (const Value city = townAt(panel("cityId")))
                     moveTown(city, right * kStep, down * kStep);
                 }));
  // Sideways arrows have down at 0 and so get the down icon; setting the rotation outright, to 0
  // or 180, turns it to the right or left.
  if (right) made.buttonObj[1].rotation = right > 0 ? 0 : 180;
  return made;
}

void definePanel() {
  ScreenDefinition panel = window(
      {.id = kPanel,
       .panel = {2, 16, 54, 35},
       .title = tr("editor.menu.cityPosition"),
       .closeId = "cpos_close",
       .close = backToMenu(kPanel),
       .saveId = "cpos_save",
       .save = [] { main::location->saveCityObjList() ? warn(tr("mapEditor.saved")) : tellSaved(false); },
       .layer = "ui_top"},
      {label("Id:", {4, 32, 12}), field("id", {17, 32, 23}),
       button("cpos_go_to_city", tr("mapEditor.goThere"), {41, 32, 13}, onScreen(kPanel, goToTown)),
       label(caption("mapEditor.size"), {4, 38, 12}), field("size", {23, 38, 11}, resize(0)),
       button("cpos_minus_size", "-", {17, 38, 5}, resize(-1)),
       button("cpos_plus_size", "+", {35, 38, 5}, resize(1)), arrow("cpos_left", 4, -1, 0),
       arrow("cpos_up", 10, 0, -1), arrow("cpos_down", 16, 0, 1), arrow("cpos_right", 22, 1, 0),
       button("cpos_update", tr("mapEditor.townHere"), {29, 44, 25},
              onScreen(kPanel,
                       [](Screen& shown) { choose(shown, townUnderSurvivor(), "mapEditor.noTownHere"); })),
       label(caption("find"), {4, 26, 12}),
       dropDown("town", {17, 26, 37},
                onScreen(kPanel, [](Screen& shown) { choose(shown, townAt(shown["town"].getValue())); }),
                true)});
  panel.notBg = panel.obj.front().block = true;  // the map around it stays in use
  panel.block = false;
  panel.takes = {"cityObj", "cityId"};
  panel.updateBeforeOpen = [](Screen& shown, const Parameters& parameters) {
    std::vector<Value> towns;
    for (const Value& city : main::location->getObjList({.areaType = CITY}))
      towns.push_back(Value::list({main::location->getName(city), city["id"]}));
    // Filled before choose is called, because showTown sets the drop-down to the chosen town's id.
    // orNone is applied to the list of towns first.
    offer(shown["town"], orNone(towns));
    // A town object takes precedence over an id, but just its id is used, so the panel works on
    // the entry that main::location holds.
    const Value asked = townAt(parameters["cityObj"] ? parameters["cityObj"]["id"] : parameters["cityId"]);
    if (const Value here = townUnderSurvivor()) choose(shown, asked ? asked : here);
  };
  screens().init(std::move(panel));
}

const EditorModule module("town_list", [] { defineList(), defineForm(), definePanel(); });

}  // namespace

}  // namespace vastel::editor
