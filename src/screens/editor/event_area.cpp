/*
 * Edits one entry in a dialog: which event, under which rule, how often and on which pages it
 * begins. begin fills the widgets and puts the lists into the screen's memory, show fits the
 * dialog to the chosen rule, and getResult builds an entry from both. Adding or removing a list
 * element changes the remembered table and asks for an update. confirm compares the result with
 * the one taken at opening and passes either the given entry or the new one to onAction.
 */
#include <algorithm>

#include "base/constants.h"
#include "base/helpers.h"
#include "base/text.h"
#include "rules/bases/base_npc.h"
#include "rules/events/random_event.h"
#include "screens/editor/entry_dialog.h"
#include "screens/editor/entry_forms.h"

// Where an answer puts further events on the map. It opens with {addAreaObj, onAction} and hands a new entry
// back.
namespace vastel::editor {

namespace {

constexpr Key kScreen = "editor_event_area";

// The widgets that only some rules have.
struct Detail {
  // The widgets are visible while the chosen rule is among the rules and hidden otherwise. A
  // widget may stand in one Detail only, because show goes through them in order and a later one
  // would overrule an earlier one.
  std::vector<Key> widgets, rules;
};
// With isLocation the count, the area type and the tags are visible, while city, range, template
// and biomes are hidden.
const Detail kDetails[] = {
    {{"countLabel", "countEvent"},
     {"isMiniloc", "isNearCityMiniloc", "isLocation", "isCreateLocation", "isBaseNpc"}},
    {{"cityLabel", "cityId"}, {"isMiniloc", "isNearCityMiniloc"}},
    {{"areaTypeLabel", "areaType"}, {"isLocation"}},
    {{"tagListLabel", "eea_add_tag", "tagList"}, {"isLocation", "isBaseNpc"}},
    {{"rangeLabel", "rangeMin", "rangeDash", "rangeMax", "rangeUnit", "templateLabel", "templateText",
      "needBiomeLabel", "eea_add_biome", "needBiome"},
     {"isCreateLocation"}},
};
// The lists of the entry; the screen remembers each, and shows it, under its key.
constexpr Key kLists[] = {"episodeStart", "needBiome", "tagList"};

// The value of the menu is also the name of the flag that getResult sets to true in the entry.
std::string ruleOf(const Screen& screen) { return screen["type"].getValue().str(); }

// Rules without tags get an empty list, which makes show drop whatever tags were chosen before.
Rows tagsFor(const std::string& rule) {
  if (rule == "isLocation") return placeTags();
  if (rule != "isBaseNpc") return {};
  const std::vector<Key> tags = main::baseNpc->getTagList();
  return {tags.begin(), tags.end()};
}

// Biomes are stored by id, in biome[2], and shown by name, in biome[1]. An id that matches no
// biome falls through and is shown as it is.
std::string textOf(Key list, const Value& element) {
  if (list == Key("needBiome"))
    for (const Value& biome : biomeNames())
      if (biome[2] == element) return biome[1].str();
  return element.isTable() ? jsonOf(element) : element.str();
}

void showList(Screen& screen, Key list) {
  const Value elements = screen(list);
  clearRows(screen[list]);
  for (int at = 1; at <= elements.length(); ++at) {
    // The position holds only until the next removal. The update that follows builds the rows anew
    // with fresh positions.
    const auto remove = [elements, at] {
      elements.tableOrNull()->removeAt(at);
      main::interface->update(kScreen);
    };
    addRow(screen[list], {.columns = {{textOf(list, elements[at])}},
                          .buttons = {{"eea_item_remove", Icon::remove, remove}}});
  }
}

// Runs at opening and again at each change of the rule. Tags are trimmed before the lists are
// drawn, so the rows match what getResult will store.
void show(Screen& screen) {
  const std::string rule = ruleOf(screen);
  for (const Detail& detail : kDetails)
    for (const Key id : detail.widgets)
      screen[id]->isVisible = std::ranges::count(detail.rules, Key(rule)) > 0;
  const Value known = listOf(tagsFor(rule));
  Rows tags = screen("tagList").items();
  // Tags that the rule does not know are lost for good: going from isLocation to isMiniloc and
  // back leaves the tag list empty.
  std::erase_if(tags, [&](const Value& tag) { return !indexOf2(known, tag); });
  screen.remember("tagList", listOf(tags));
  for (const Key list : kLists) showList(screen, list);
}

// Builds a new entry with the event id at position 1 and the rule as a flag. Fields that belong to
// another rule are left out, so changing the rule drops them from the result.
Value getResult(const Screen& screen) {
  const std::string rule = ruleOf(screen);
  Value entry = Value::list({screen["eventId"].getValue()});
  const auto putList = [&](Key list) {
    // An empty list is stored as nothing. The copy matters: were the table shared, a later
    // addition would also change "asOpened", and confirm would see no difference.
    entry.set(list, screen(list).length() > 0 ? screen(list).copy() : Value());
  };
  const auto bound = [&](Key id) { return toNumber(screen[id].getText()).number(); };
  entry.set("countEvent", screen["countEvent"].getValue()).set(rule, true);
  putList("episodeStart");
  putList("tagList");
  if (rule == "isMiniloc") entry.set("cityId", screen["cityId"].getValue());
  if (rule == "isLocation") entry.set("areaType", screen["areaType"].getValue());
  if (rule == "isCreateLocation") {
    entry.set("template", textOrNothing(screen["templateText"]));
    entry.set("range", Value::list({bound("rangeMin"), bound("rangeMax")}));
    putList("needBiome");
  }
  return entry;
}

// The first rule whose flag is set in the entry is chosen, or the first of all rules when none is
// set. A missing count is shown as 1.
void begin(Screen& screen, const Parameters& given) {
  const Value entry = given["addAreaObj"];
  const Rows rules = placeRules();
  const auto rule =
      std::ranges::find_if(rules, [&](const Value& flag) { return static_cast<bool>(entry[flag]); });
  offer(screen["eventId"], eventIds(), entry[1]);
  offer(screen["type"], rules, rule == rules.end() ? rules.front() : *rule);
  offer(screen["countEvent"], numbersFrom(1, 10), entry["countEvent"] ? entry["countEvent"] : Value(1));
  offer(screen["cityId"], orNone(placeNames()), entry["cityId"]);
  offer(screen["areaType"],
        {Value::list({"CITY", CITY}), Value::list({"LOCATION", LOCATION}), Value::list({"CAMP", CAMP})},
        entry["areaType"]);
  if (entry["range"]) {
    screen["rangeMin"].setText(entry["range"][1].number());
    screen["rangeMax"].setText(entry["range"][2].number());
  }
  screen["templateText"].setText(entry["template"].text());
  // A single value becomes a list of one, so the rest of the code handles lists alone. The list is
  // newly built, which keeps adding and removing away from the entry's own list.
  for (const Key list : kLists)
    screen.remember(list, entry[list] ? listOf(story::oneOrMany(entry[list])) : Value::table());
  show(screen);
  screen.state<Parameters>() = given;
  // Taken last, after the widgets are filled and show has trimmed the tags. Taken earlier, it
  // could differ from the result of an untouched dialog.
  screen.remember("asOpened", getResult(screen));
}

// An entry that was only looked at keeps what this screen cannot show.
void confirm(Screen& screen) {
  const Parameters given = screen.state<Parameters>();
  const Value result = getResult(screen);
  // An entry with episodeStart 3 gives {3} in both results. Unless something else was edited they
  // are the same, and the given entry goes back with its plain 3.
  call(given["onAction"], result.sameAs(screen("asOpened")) ? given["addAreaObj"] : result);
  screen.close({});
}

// elements is the remembered table itself, so merging into it is enough and the update shows the
// new row.
void addTo(Screen& screen, Key list, const std::string& title, const Rows& offered) {
  pick({.title = title, .itemList = offered}, [elements = screen(list)](const Value& id) {
    mergeObjList(elements, Value::list({id}));
    main::interface->update(kScreen);
  });
}

void addEpisode(Screen& screen) {
  Rows ids;
  for (const Value& page : story::inOrder(
           main::randomEvent->getAll()[screen.state<Parameters>()["addAreaObj"][1]]["episodeTable"]))
    ids.push_back(page["id"]);
  addTo(screen, "episodeStart", tr("episode_list"), ids);
}
// The picker hands back the id, and textOf finds the name again for the row.
void addBiome(Screen& screen) {
  Rows biomes;
  for (const Value& biome : biomeNames())
    biomes.push_back(Value::record({{"id", biome[2]}, {"name", biome[1]}}));
  addTo(screen, "needBiome", "Biome List", biomes);
}
void addTag(Screen& screen) { addTo(screen, "tagList", "Tag List", tagsFor(ruleOf(screen))); }

WidgetList listSection(Key list, const std::string& caption, const Box& box, const std::string& addId,
                       void (*add)(Screen&)) {
  WidgetList widgets = section(list, caption, box, addId, onScreen(kScreen, add));
  // The caption gets an id such as "tagListLabel", by which kDetails can hide it together with its
  // list.
  widgets.front().id = list.text() + "Label";
  return widgets;
}

const EditorModule module("event_area", [] {
  // City, area type and range lie on the same spot, as do the tag and biome lists. No rule shows
  // two of them at once, and a new entry in kDetails has to keep it so.
  WidgetList widgets = {dropDown("eventId", {13, 16, 64}, {}, true),
                        label(tr("type"), {13, 23, 23}),
                        dropDown("type", {37, 23, 40}, refresh(kScreen)),
                        label(replaceAll(tr("quantityAll"), ":", ""), {13, 30, 23}, "countLabel"),
                        dropDown("countEvent", {37, 30, 40}),
                        label(tr("city.city"), {83, 16, 23}, "cityLabel"),
                        dropDown("cityId", {107, 16, 40}, {}, true),
                        label(tr("areaType"), {83, 16, 23}, "areaTypeLabel"),
                        dropDown("areaType", {107, 16, 40}),
                        label(tr("areaRange"), {83, 16, 23}, "rangeLabel"),
                        field("rangeMin", {107, 16, 14}),
                        label("-", {122.5, 16, 2}, "rangeDash"),
                        field("rangeMax", {125, 16, 14}),
                        label(tr("menu.profile.km"), {140, 16, 7}, "rangeUnit"),
                        label("Template", {83, 23, 23}, "templateLabel"),
                        field("templateText", {107, 23, 40})};
  append(widgets,
         listSection("episodeStart", tr("start_episode"), {13, 38, 64, 38}, "eea_add_episode", addEpisode));
  append(widgets, listSection("tagList", "Tag", {83, 38, 64, 38}, "eea_add_tag", addTag));
  append(widgets, listSection("needBiome", tr("biome"), {83, 38, 64, 38}, "eea_add_biome", addBiome));
  ScreenDefinition definition =
      entryDialog({.id = kScreen, .panel = {10, 5, 140, 80}, .title = tr("seasonalEvent")}, widgets,
                  {"eea_confirm", tr("confirm"), confirm, "eea_cancel"});
  definition.takes = {"addAreaObj", "onAction"};
  definition.updateBeforeOpen = begin;
  definition.update = show;
  screens().init(std::move(definition));
});

}  // namespace

}  // namespace vastel::editor
