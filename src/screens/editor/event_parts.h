#pragma once

#include "screens/editor/kit.h"

// What the screens of the event editor share.
namespace vastel::editor {

// The properties that an answer may have. All are set to true but `toDrop`, which is set to false.
inline constexpr Key kChoiceFlags[] = {
    "isEscapeFromArea", "isEventPause", "isEventRemove", "isSlotGroup",      "isInstantBattle",
    "isAlwaysVisible",  "isShowTime",   "isSaveLife",    "isAreaLooted",     "isAreaBurned",
    "isPickUpAll",      "isBarter",     "toDrop",        "isCheckCharacter", "isEpisodeOrderFromEnd",
    "isHideNeed"};

// A screen remembers the record that it was opened for, and its buttons act on that, if there is one.
ScreenHook keepParameter(Key name);
Handler onRecord(Key screenId, Key name, std::function<void(const Value& record)> act);

// Writes all events and their texts into the working copies, and says how it went.
void saveEvents();

// Entries of a drop-down: the people who have an event of their own name.
std::vector<Value> talkingNpcEntries();
std::vector<Value> sortedIds(const Registry& registry);
// 0.01, then 0.05 to 1 in steps of 0.05; and how one is written.
std::vector<double> chanceSteps();
std::string chanceText(double chance);

// Leaves a field alone while it is being typed in.
void showField(const Widget& field, const Value& value);
// These change nothing while the control still shows what the record holds. An empty field stores nothing,
// but the text of a page or an answer stays a text.
void storeField(const Value& record, Key attribute, const Widget& field);
void storeText(const Value& record, const Widget& field);
void storeChosen(const Value& record, Key attribute, const Widget& dropDown);
// The conditions or effects of a record, in one of the screen's lists.
void showColumn(Screen& screen, Key listId, const Value& record, const std::string& prefix,
                std::vector<Key> kinds, int iconsInRow = 5);
std::string textKeyLine(const Value& text);  // where the tree of texts holds it
void showLength(Screen& screen);             // of the field "text", in the label "length"
// A row with the name of a property and a button that takes it from the record.
RowLook flagRow(Key screenId, const Value& record, Key flag, Key removeId);

// A square for the picture of an event or a page. That of a person goes before the catalogue's.
WidgetDescriptor preview(const Box& box);
void showPreview(Screen& screen, const Value& npcId);  // of the field "imageId"

bool isPlaying();  // a survivor is on the map, and the main menu has been left
void openEpisode(const Value& episode);
void openChoice(const Value& choice);
void openGraph(const Value& event);
void redrawGraph();

// Takes an answer from a page; only the last page that offers it, or none, takes it out of the event.
void dropChoice(const Value& episode, const Value& choice);

// Where an answer or the end of its battle leads, as it is typed: "2,5". A page that is named with conditions
// of its own keeps them for as long as its number stays in the text.
std::string destinationText(const Value& record);
Value readDestination(const Value& record, const std::string& typed);

}  // namespace vastel::editor
