/*
 * Keeps a list of changes to catalogue items, replays it at start and writes it out as a Lua
 * source file. A new rank takes effect in the catalogue at once and is noted in the list, where a
 * later change to the same subject replaces the earlier one. Loading needs the editor object,
 * hence the two start steps.
 */
#include "rules/items/item_editor.h"

#include <algorithm>
#include <tuple>

#include "base/content.h"
#include "base/source_work.h"
#include "base/start_action.h"
#include "engine/files.h"
#include "rules/items/itemlist.h"

namespace vastel {

namespace {

// What a change is about; the value is not part of it.
std::tuple<std::string, std::string, std::string, std::string> subjectOf(const Value& change) {
  return {change["class"].str(), change["id"].str(), change["event"].str(), change["parameter"].str()};
}

void apply(const Value& change) {
  Value item = main::itemlist->get(change["id"]);
  if (!item || change["class"] != Value("item")) return;
  // Without a parameter, `event` names a field of the item itself, as with `rank`.
  if (change["parameter"])
    item.edit({"events", change["event"], change["parameter"]}, change["value"]);
  else
    item.set(change["event"], change["value"]);
}

}  // namespace

void ItemEditor::loadItemChanceList() {
  table = content("items/item_editor_change_list", true);
  for (const Value& change : table.items()) apply(change);
}

bool ItemEditor::saveItemChangeList() const {
  std::vector<Value> changes = table.items();
  // Sorting a copy makes the file independent of the order of editing.
  std::sort(changes.begin(), changes.end(),
            [](const Value& a, const Value& b) { return subjectOf(a) < subjectOf(b); });
  Value list = Value::table();
  for (const Value& change : changes) list.push(change);
  return engine::writeFile("item_editor_change_list.lua", sourceWork::fileToSource(list));
}

void ItemEditor::note(const Value& change) {
  // Goes backwards so that a removal doesn't shift entries still to be visited.
  for (int at = table.length(); at > 0; --at)
    if (subjectOf(table[at]) == subjectOf(change)) table.tableOrNull()->removeAt(at);
  table.push(change);
}

void ItemEditor::setEventRank(const Value& item, int rank) {
  // An unchanged rank leaves no entry in the list.
  if (!item || main::itemlist->getRank(item) == rank) return;
  const Value change =
      Value::record({{"class", "item"}, {"id", item["id"]}, {"event", "rank"}, {"value", rank}});
  apply(change);
  note(change);
}

static const StartAction made("15%", "itemEditor", [](StartPause) { main::itemEditor.make(); });
static const StartAction loaded("35%", "itemEditor.loadItemChanceList",
                                [](StartPause) { main::itemEditor->loadItemChanceList(); });

}  // namespace vastel
