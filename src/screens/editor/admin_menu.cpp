/*
 * Builds a menu with a list of editors and a list of tools, both filled from tables when the
 * screen is created. Tapping an editor closes the menu and opens that editor's screen. Tapping a
 * tool runs its function and shows the text it returns, unless that is empty. To add an entry one
 * needs a row in a table and the text for its name.
 */
#include "base/text.h"
#include "engine/log.h"
#include "rules/migration/version_switch.h"
#include "rules/quests/bar_quest.h"
#include "screens/editor/event_parts.h"
#include "screens/editor/trowle.h"
#include "services/storage/setting.h"
#include "services/texts/language.h"

// The menu of a test build, behind the grave accent.
namespace vastel::editor {

namespace {

// An editor is known by the text `editor.menu.<name>` and by the screen on which it begins.
struct Entry {
  const char* name;
  Key screenId;
  // Left empty, the screen is opened with an empty table of parameters.
  Key flag = {};  // a parameter of the opening that is set
};

// Two entries may lead to the same screen: the battle maps are told apart by the flag alone.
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
    // An editor whose screen is not registered gets no row. This is asked when the menu is created
    // and not again later.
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

// A tool is known by the text `editor.tool.<name>`. What it answers is shown in a message.
struct Tool {
  const char* name;
  // A plain function pointer, so a lambda in the table below must not capture anything. An empty
  // answer shows no message.
  std::string (*run)();
  // Such a tool is listed all the same, but answers with a hint when no game is being played.
  bool needsSurvivor = false;
};

std::string told(bool hasWorked) { return hasWorked ? tr("editor.done") : tr("editor.notWritten"); }
std::string language() { return std::string(main::setting->get("language").text("en")); }

// The full findings go to the log; the message has one line for each language code with the number
// of its faults, such as "en: 3".
std::string findDuplicates() {
  const Value found = main::language->getDuplicateInLocalization();
  engine::log(jsonOf(found));
  std::string lines = tr("editor.done");
  for (const auto& [code, faults] : found)
    lines += "\n" + code.text() + ": " + std::to_string(faults.length());
  return lines;
}

std::string importJobs() {
  // Works as a condition and, when it fails, carries the reason that is shown instead.
  const Access imported = main::barQuest->importObjList();
  return imported ? tr("editor.done") : imported.reason;
}

std::string measureSave() {
  // Its result is not passed on here, so the message says no more than that it was run.
  VersionSwitch::checkSize();
  return tr("editor.done");
}

// Only asks. The battle starts from the callback, after the menu is closed, and the empty answer
// keeps a message from appearing over the question.
std::string fightAll() {
  ask(tr("editor.fightAll"), [] {
    main::interface->close("admin_menu");
    main::trowle->runAutoBattle();
  });
  return {};
}

std::string walkRim() {
  const std::vector<int> cells = Trowle::test(1, 1, 4, true);
  return jsonOf(listOf({cells.begin(), cells.end()}));
}

// The first word is both the key of the text and the end of the row's id, so it has to be unique
// in this table. `true` at the end marks a tool that needs a running game.
constexpr Tool kTools[] = {
    {"saveFile", [] { return told(main::language->saveFile(strings, language())); }},
    {"saveNewStrings", [] { return told(main::language->saveNewStrings(strings, language(), "en")); }},
    {"saveNewText", [] { return told(main::language->saveNewText()); }},
    {"saveFileRuEn", [] { return told(main::language->saveFileRuEn()); }},
    {"convertJsonToLocalization", [] { return told(main::language->convertJsonToLocalization()); }},
    {"getDuplicateInLocalization", findDuplicates},
    {"removeUnusedStrings", [] { return told(main::language->removeUnusedStrings()); }},
    {"saveAllEditedStrings", [] { return told(main::language->saveAllEditedStrings()); }},
    {"importObjList", importJobs},
    {"checkSize", measureSave, true},
    {"countVisitedCity", [] { return std::to_string(Trowle::countVisitedCity()); }, true},
    {"textureInfo", Trowle::textureInfo},
    {"runAutoBattle", fightAll, true},
    {"test", walkRim},
};

void listTools(Screen& menu) {
  for (const Tool& tool : kTools) {
    const std::string name = strings.get("editor", "tool", Value(tool.name)).str();
    const Handler run = [tool, name] {
      // Asked at each tap, since a game may begin or end after the rows were made.
      const std::string answer = tool.needsSurvivor && !isPlaying() ? tr("editor.needsGame") : tool.run();
      if (!answer.empty()) main::interface->tell(name, answer);
    };
    addRow(menu["tools"],
           {.id = std::string("admin_") + tool.name, .columns = {{name}}, .tap = run, .height = 4.45});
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
  // The rows are added here and not in an update, which would add them again each time.
  menu.create = [](Screen& screen) {
    listEditors(screen);
    listTools(screen);
  };
  screens().init(std::move(menu));
});

}  // namespace

}  // namespace vastel::editor
