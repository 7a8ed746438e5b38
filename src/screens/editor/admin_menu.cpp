#include "base/text.h"
#include "screens/editor/kit.h"

// The menu of a test build, behind the grave accent.
namespace vastel::editor {

namespace {

// An editor is known by the text `editor.menu.<name>` and by the screen on which it begins.
struct Entry {
  const char* name;
  Key screenId;
  Key flag = {};  // a parameter of the opening that is set
};

constexpr Entry kEditors[] = {
    {"events", "editor_event_list"},
    {"graph", "editor_simple_graph"},
    {"chests", "editor_chest_loot_list"},
    {"sites", "editor_miniloc_loot_list"},
    {"lootItems", "editor_loot_item_list"},
    {"searchItem", "editor_miniloc_search_item"},
    {"cities", "city_select"},
    {"newCity", "city_new"},
    {"cityPosition", "city_position"},
    {"zones", "editor_zone"},
    {"battleMaps", "battle_map_edit"},
    {"battleMapsFirst", "battle_map_edit", "isFirstEditor"},
};

void listEditors(Screen& menu) {
  for (const Entry& entry : kEditors) {
    if (!screens().getTable(entry.screenId)) continue;
    const Handler open = [entry] {
      Value parameters = Value::table();
      if (!entry.flag.isNone()) parameters.set(entry.flag, true);
      main::interface->close("admin_menu");
      main::interface->open(entry.screenId, parameters);
    };
    addRow(menu["editors"], {.id = Value(std::string("admin_") + entry.name),
                             .columns = {{strings.get("editor", "menu", Value(entry.name)).str()}},
                             .tap = open});
  }
}

const EditorModule module("admin_menu", [] {
  ScreenDefinition menu =
      window({.id = "admin_menu",
              .panel = {12, 2, 136, 86},
              .title = tr("editor.workshop"),
              .closeId = "admin_close"},
             {label(tr("editor.editors"), {14, 11, 56}), list("editors", {14, 16.5, 56, 69.5}),
              label(tr("editor.tools"), {72, 11, 74}), list("tools", {72, 16.5, 74, 69.5})});
  menu.create = listEditors;
  screens().init(std::move(menu));
});

}  // namespace

}  // namespace vastel::editor
