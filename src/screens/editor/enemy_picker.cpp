/*
 * Lets the user set the id and the maps of an enemy group that the caller passes in.
 * takeParameters remembers the group and the callback before the window opens. The drop-down and
 * the map buttons then write straight into that group, and a change of maps asks for an update
 * that lists them anew. Confirming hands the group to the callback, so closing the window without
 * it does not undo what was changed.
 */
#include "base/helpers.h"
#include "base/text.h"
#include "rules/battle/battle.h"
#include "rules/events/story.h"
#include "screens/editor/event_parts.h"

// Whom an answer's battle meets, and on which maps. It changes the very record that it is given.
namespace vastel::editor {

namespace {

constexpr Key kScreen = "editor_event_enemy";

void changeMaps(Value group, const std::vector<Value>& maps) {
  // With no map left the key gets an empty value, not an empty list. A single id that was stored
  // plain becomes a list at the first change.
  group.set("mapId", maps.empty() ? Value() : listOf(maps));
  main::interface->update(kScreen);
}

void addMap(const Value& group) {
  pick({tr("editor.label.map"), sortedIds(main::battle->map)}, [group](const Value& id) {
    // Read when the choice is made, not when the picker opens, so changes in between are kept.
    std::vector<Value> maps = story::oneOrMany(group["mapId"]);
    // A map that is already listed is not added twice.
    if (indexOf2(listOf(maps), id)) return;
    maps.push_back(id);
    changeMaps(group, maps);
  });
}

void removeMap(const Value& group, const Value& id) {
  std::vector<Value> maps = story::oneOrMany(group["mapId"]);
  std::erase(maps, id);
  changeMaps(group, maps);
}

void showMaps(Screen& screen) {
  const Value group = screen("group");
  ScrollWidget(screen["maps"]).show(story::oneOrMany(group["mapId"]), [&](const Value& id) {
    return makeRow(screen["maps"],
                   {.columns = {{id.str()}},
                    .buttons = {{"eeen_remove_map", Icon::close, [group, id] { removeMap(group, id); }}}});
  });
}

void takeParameters(Screen& screen, const Parameters& parameters) {
  // For "enemyEventGroup" the ids on offer come from "enemyEventList"; another class, such as
  // "enemyGroup", gets those of "enemyLevelList".
  const bool isOfEvents = parameters["classId"] == Value("enemyEventGroup");
  const std::vector<Key> ids =
      main::battle->enemy.getGroupAll(isOfEvents ? Key("enemyEventList") : Key("enemyLevelList"));
  screen.remember("group", parameters["obj"][1]);
  screen.remember("onAction", parameters["onAction"]);
  screen["title"].setText(parameters["classId"].text());
  offer(screen["id"], {ids.begin(), ids.end()}, screen("group")["id"]);
  removeRows(screen["maps"]);
}

void chooseGroup(Screen& screen) {
  if (Value group = screen("group")) group.set("id", screen["id"].getValue());
}

void confirm(Screen& screen) {
  // Taken from the screen first, because the callback runs after it has closed.
  const Value onAction = screen("onAction"), group = screen("group");
  if (!onAction) return;
  screen.close({});
  call(onAction, group);
}

const EditorModule module("enemy_picker", [] {
  WidgetList widgets = {label(tr("enemy_name") + ":", {47, 22, 12}),
                        dropDown("id", {59, 22, 54}, onScreen(kScreen, chooseGroup), true),
                        button("eeen_save", tr("confirm"), {62, 70, 36, 6}, onScreen(kScreen, confirm))};
  append(widgets, section("maps", tr("editor.label.map") + ":", {47, 29, 66, 39}, "eeen_add_map",
                          onRecord(kScreen, "group", addMap)));
  ScreenDefinition screen =
      window({.id = kScreen, .panel = {45, 12, 70, 66}, .closeId = "eeen_close"}, widgets);
  screen.takes = {"obj", "classId", "onAction"};
  screen.updateBeforeOpen = takeParameters;
  screen.update = showMaps;
  screens().init(std::move(screen));
});

}  // namespace

}  // namespace vastel::editor
