#pragma once

#include <string>
#include <vector>

#include "base/value.h"

// How the editor changes events, pages and answers in memory, with their texts in step. Nothing is kept until
// main::randomEvent saves its lists.
namespace vastel::story {

// One entry of a key, or its one value.
struct Cell {
  Key classId;
  Key cellPos = {};
  Value obj = {};
  Value onAfterWin = {}, onAfterLose = {};  // the pages that follow a battle, as they were typed
};

// An event, a page or an answer.
void setAttribute(Value record, Key field, Value value);
void remove(const Value& record);  // with the texts and references that only it used
bool hasImage(const Value& record);

// An event.
int getChoiceTextIdNew(const Value& event);
int getEpisodeTextIdNew(const Value& event);
Value newChoiceObj(const Value& event);
Value newEpisodeObj(const Value& event);
void setName(Value event, Key field, const Value& text);
bool checkUseText(const Value& event, std::string_view text);
std::vector<Value> getFreeChoiceObjList(const Value& event);  // that no page offers

// A page or an answer.
void setText(Value record, const std::string& text, std::string_view oldText);
int getTextNumNew(const Value& record);
std::vector<Value> getFindTextList(const Value& record);  // ids of those with the same text number
void setObjCell(Value record, const Cell& cell);
void removeObjCell(Value record, const Cell& cell);
// Marks for the graph.
bool hasNeed(const Value& record);
bool hasTake(const Value& record);
bool hasGive(const Value& record);
bool hasKeyChange(const Value& record);

// A page.
void addChoiceObj(Value episode, const Value& choice);
void editOrderChoice(const Value& episode, const Value& choice, int step);
void removeChoice(const Value& episode, const Value& choice);
std::vector<Value> getSourceChoiceList(const Value& episode);  // ids of the answers that lead to it

// An answer.
bool checkLock(const Value& choice);
inline bool checkGroupSlot(const Value& choice) { return static_cast<bool>(choice["isSlotGroup"]); }

}  // namespace vastel::story
