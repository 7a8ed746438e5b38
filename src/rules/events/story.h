#pragma once

#include <optional>
#include <string>
#include <utility>
#include <vector>

#include "base/presentation.h"
#include "base/value.h"

namespace vastel {
struct ResponseFilter;
}

// What can be asked of the records of a story: the event, its pages (`episodeTable`) and its answers
// (`choiceTable`). Pages and answers know their event by `parentId`.
namespace vastel::story {

// The records of a table in the order of their keys.
std::vector<Value> inOrder(const Value& table);
// The elements of a list, or the single value.
std::vector<Value> oneOrMany(const Value& value);
// The progress of the task that an instance serves.
Value getQuestInfo(const Value& info);

// An event.
inline Value getEpisode(const Value& event, Key id) { return event["episodeTable"][id]; }
inline Value getChoice(const Value& event, Key id) { return event["choiceTable"][id]; }
int getEpisodeIdNew(const Value& event);
int getChoiceIdNew(const Value& event);
std::vector<Value> getEpisodeListForChoice(const Value& event, const Value& choice);
std::vector<Value> getEpisodeObjList(const Value& event, std::string_view findText = {});
struct ChoiceListing {
  bool notGenerated = false;
  Key sortId = {};
  bool isDesc = false;
};
std::vector<Value> getChoiceObjList(const Value& event, const ChoiceListing& listing = {});
std::string getName(const Value& event, const Value& info);
// One of the listed pages that are possible, by their weights or the last; of a single id, that id.
Value getChooseEpisodeId(const Value& event, const Value& info, const Value& episodeList,
                         bool isEpisodeOrderFromEnd = false);
Value getEpisodeStartId(const Value& event, const Value& info);
// What the map writes beside a place to which a quest points; empty when nothing.
std::string getEventLocationHint(const Value& event, const Value& info);
std::optional<PicturePath> getMinilocImage(const Value& event, const Value& info);
// What all its pages have taken and given: {need, give, diseaseList}.
Value getResponseAll(const Value& event);
void removeResponseAll(const Value& event);

// The picture of an event, of a page or of a speaker.
std::optional<PicturePath> getImagePath(const Value& record);
// The event of a page or an answer.
Value getParent(const Value& record);

// A page. Its response is what it and the answer before it took and gave, with `stateList` and
// `itemCellList` for the screen.
std::string getEpisodeText(const Value& episode, ResponseFilter filter);
Value getNpcObj(const Value& episode, const Value& baseId = {});
Value getBgData(const Value& episode);
Value getResponse(const Value& episode);
void setResponse(const Value& episode, Value own, const Value& ofChoice = {});
void removeResponse(const Value& episode);

// An answer.
Value getNextEpisode(const Value& choice);                          // nothing, an id or a list of them
std::pair<Value, Value> getAfterBattleEvents(const Value& choice);  // after a win, after a loss
std::vector<Value> getEpisodeList(const Value& choice);             // ids of the pages that offer it
bool hasEnemy(const Value& choice);
bool hasEnding(const Value& choice);
bool checkShowChance(const Value& choice);
int getShowChance(const Value& choice);  // percent
bool checkShowTime(const Value& choice);
std::string getShowTime(const Value& choice);
// Its row.
std::string getChoiceText(const Value& choice);
std::string getIcon(const Value& choice);
std::string getTime(const Value& choice);      // empty when it shows none
Value getCharacterState(const Value& choice);  // {stat, change}
Value getNeed(const Value& choice, const Value& info = {});

// What the keys of an answer that the action engine leaves to the story act on.
struct Outcome {
  Value choice, info, questInfo;
  Value place;  // of the instance, else where the survivor stood
};
void addBarQuest(const Outcome& outcome, const Value& entry);
void lootPlace(const Outcome& outcome, const Value&);
void lootPlaces(const Outcome&, const Value& ids);
void burnPlace(const Outcome& outcome, const Value&);
void teleport(const Outcome&, const Value& target);
// The items that the named steps of a task ask for, when the answer spends them.
Value getStepNeeds(const Value& choice, const Value& questInfo);
// Lets the survivor face whom the answer brings. When nobody comes, the story goes on as after a win.
void startBattle(const Value& choice, Value info);

}  // namespace vastel::story
