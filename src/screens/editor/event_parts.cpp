/*
 * Gives the screens of the event editor their common steps: taking the record a screen was opened
 * for, filling controls from it and writing back what has changed. showField notes the text it has
 * put into a field, and storeField and storeText compare the field with that note, so a field has
 * to be shown before it is stored. The rest builds drop-down entries, shows pictures, turns
 * destinations into text and back, and opens or redraws screens.
 */
#include "screens/editor/event_parts.h"

#include <algorithm>
#include <cstdio>

#include "base/helpers.h"
#include "base/text.h"
#include "engine/text_layout.h"
#include "rules/bases/npc.h"
#include "rules/events/editing.h"
#include "rules/events/random_event.h"
#include "screens/editor/entry_forms.h"
#include "screens/editor/entry_panels.h"
#include "screens/map/world_map.h"

namespace vastel::editor {

namespace {

constexpr Key kGraph = "editor_event_graph";

// Compares with the text noted by showField, not with the record, so a value that the field merely
// displays in its own way does not count as edited.
bool isEdited(const Widget& field) { return field("shown") != Value(field.getText()); }

// Once npcId is given, imageId is ignored, even if the person turns out to have no picture. An id
// without a person is looked up among the speakers.
std::optional<PicturePath> pictureOf(const Value& npcId, const Value& imageId) {
  if (!npcId)
    return imageId && main::images->get(imageId) ? main::images->getImagePath(imageId) : std::nullopt;
  const Value& person = main::npc->get(npcId);
  return story::getImagePath(person ? person : main::randomEvent->speakers.get(npcId));
}

}  // namespace

ScreenHook keepParameter(Key name) {
  return [name](Screen& screen, const Parameters& parameters) {
    engine::dropFocus();  // what is being typed belongs to the record before
    screen.remember(name, parameters[name]);
  };
}

// The record is read when the event comes, not when the handler is made, so one handler follows
// whatever record the screen holds by then.
Handler onRecord(Key screenId, Key name, std::function<void(const Value&)> act) {
  return onScreen(screenId, [name, act = std::move(act)](Screen& screen) {
    if (const Value record = screen(name)) act(record);
  });
}

void saveEvents() { tellSaved(main::randomEvent->saveObjList()); }

std::vector<Value> talkingNpcEntries() {
  std::vector<Value> entries;
  for (const Value& id :
       main::randomEvent->getList(Value::record({{"notCheck", true}, {"sortId", "id"}, {"onlyNpc", true}})))
    if (const Value& person = main::npc->get(id))
      entries.push_back(Value::list({(person["name"] ? person["name"] : id).str() + " - " + id.str(), id}));
  return entries;
}

std::vector<Value> sortedIds(const Registry& registry) {
  std::vector<Value> ids;
  for (const auto& [id, record] : registry.getAll()) ids.emplace_back(id);
  std::ranges::sort(ids, isBefore);
  return ids;
}

// Counting in whole percents keeps rounding errors from adding up: 5 gives 0.05 and 100 gives
// exactly 1, which makes 21 steps with the 0.01.
std::vector<double> chanceSteps() {
  std::vector<double> steps = {0.01};
  for (int percent = 5; percent <= 100; percent += 5) steps.push_back(percent / 100.0);
  return steps;
}

std::string chanceText(double chance) {
  char text[32];
  std::snprintf(text, sizeof text, "%.2f", chance);
  return text;
}

void showField(const Widget& field, const Value& value) {
  // Returning here leaves the note "shown" alone as well, so what is being typed still counts as
  // edited when it is stored.
  if (field.display() == engine::focusedField()) return;
  field.setText(value);
  field.remember("shown", field.getText());
}

void storeField(const Value& record, Key attribute, const Widget& field) {
  if (isEdited(field)) story::setAttribute(record, attribute, textOrNothing(field));
}

void storeText(const Value& record, const Widget& field) {
  if (isEdited(field)) story::setAttribute(record, "text", field.getText());
}

// Compares with the record itself, so it needs no note from showField.
void storeChosen(const Value& record, Key attribute, const Widget& dropDown) {
  if (dropDown.getValue() != record[attribute]) story::setAttribute(record, attribute, dropDown.getValue());
}

void showColumn(Screen& screen, Key listId, const Value& record, const std::string& prefix,
                std::vector<Key> kinds, int iconsInRow) {
  showEntryPanels({.list = screen[listId],
                   .record = record,
                   .kinds = std::move(kinds),
                   .prefix = prefix,
                   .iconsInRow = iconsInRow,
                   .onChange = [id = screen.definition.id] { main::interface->update(id); }});
}

std::string textKeyLine(const Value& text) {
  return tr("editor.label.textKey") + ": " + jsonOf(findText(text.text()));
}

void showLength(Screen& screen) { screen["length"].setText(engine::textLength(screen["text"].getText())); }

RowLook flagRow(Key screenId, const Value& record, Key flag, Key removeId) {
  const Handler remove = [screenId, record, flag] {
    story::setAttribute(record, flag, {});
    main::interface->update(screenId);
  };
  return {.columns = {{flag.text()}}, .buttons = {{removeId, Icon::close, remove}}};
}

WidgetDescriptor preview(const Box& box) { return placed({.id = "preview", .color = 0.09}, box); }

void showPreview(Screen& screen, const Value& npcId) {
  const std::optional<PicturePath> path = pictureOf(npcId, textOrNothing(screen["imageId"]));
  const Value file = path ? Value(path->file) : Value();
  // The same file as before keeps its picture. Otherwise the old picture goes first, even if
  // nothing takes its place.
  if (file == screen("pictureFile")) return;
  screen.remember("pictureFile", file);
  Widget(screen("picture")).remove();
  if (!path) return;
  const Widget square = screen["preview"];
  const Widget picture =
      obj::create({.parent = screen.group,
                   .image = file,
                   .baseDir = path->folder == engine::Folder::caches ? Value("caches") : Value(),
                   .width = square.getWidth(),
                   .x = square->x(),
                   .y = square->y()});
  // The picture was made as wide as the square. If it is too high, both sides shrink by the same
  // factor: 100 by 150 in a square of 100 has an excess of 1.5 and becomes about 67 by 100.
  if (const double excess = picture.getHeight() / square.getHeight(); excess > 1)
    picture.scaling(square.getWidth() / excess, square.getHeight());
  screen.remember("picture", picture.asValue());
}

bool isPlaying() { return WorldMap::survivor() && !main::interface->isOpen("main_menu"); }

void openEpisode(const Value& episode) {
  main::interface->open("editor_event_episode", Value::record({{"episodeObj", episode}}));
}

void openChoice(const Value& choice) {
  main::interface->open("editor_event_choice", Value::record({{"choiceObj", choice}}));
}

// A generated answer is only taken from the page, even if no other page offers it; without a page
// it is removed like the rest. Both parameters are Values, so the compiler does not notice if they
// are swapped.
void dropChoice(const Value& episode, const Value& choice) {
  if (episode && (choice["isGenerated"] || story::getEpisodeList(choice).size() > 1))
    story::removeChoice(episode, choice);
  else
    story::remove(choice);
}

std::string destinationText(const Value& record) {
  std::string text;
  for (const Value& target : story::oneOrMany(record["goToEpisode"]))
    text += (text.empty() ? "" : ",") + (target.isTable() ? target["episodeId"] : target).str();
  return text;
}

// Numbers that the old list holds as tables are replaced by those tables. With page 2 under
// conditions and "2,7" typed, the result is the old table for 2 and a plain 7.
Value readDestination(const Value& record, const std::string& typed) {
  const Value old = record["goToEpisode"], read = splitAtCommas(typed);
  Value targets = Value::table();
  for (const Value& id : story::oneOrMany(read)) {
    const int at = indexOfList(old, "episodeId", id);
    targets.push(at ? old[at] : id);
  }
  // A single plain number is stored bare, not as a list of one. A single page with conditions
  // stays in a list.
  return targets[1].isTable() || read.isTable() ? targets : read;
}

void openGraph(const Value& event) { main::interface->open(kGraph, Value::record({{"eventObj", event}})); }

void redrawGraph() { main::interface->update(Value::record({{"id", kGraph}, {"forceUpdate", true}})); }

}  // namespace vastel::editor
