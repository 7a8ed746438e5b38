#pragma once

#include <functional>
#include <vector>

#include "base/geometry.h"
#include "rules/migration/version_switch.h"

// What the migrations share. It all works on the bare record, where anything may be missing or of the wrong
// kind, and on stacks whatever their item is.
namespace vastel::migration {

VersionSwitch::Table upTo694();
VersionSwitch::Table upTo712();
VersionSwitch::Table upTo796();

using Ids = std::initializer_list<Key>;
using Test = std::function<bool(const Value&)>;

Value& record();
void forget(Ids keys);
bool isOneOf(const Value& id, Ids ids);
void removeIf(const Value& list, const Test& isGone);
// From a list of the record, the entries whose field is one of these.
void removeWith(Key list, Key field, Ids ids);
Value findWith(Key list, Key field, Key id);

// Things.
std::vector<Value> grounds();
std::vector<Value> everywhere();  // the backpack, then the grounds
void removeFrom(const std::vector<Value>& lists, Ids ids);
bool holds(const Value& list, Key id);
void give(Key id, double quantity);
// Takes a ground's list out of the record.
Value takeGround(Key place);
void putOnGround(Key place, const Value& stacks);
void newCamp(geometry2::Point at, const Value& stacks);
// Retired things become what replaces them, by default as the game's rules say.
void convertEverywhere(const Value& table = {});

// The survivor.
geometry2::Point position();
double distanceTo(geometry2::Point point);
// Takes a perk away, or only its ranks above `kept`, and gives their points back. False when he had none.
bool refundPerk(Key id, int kept = 0);

// Stories.
int mainStep();  // 0 without the main story
void setMainStep(int stepId);
// Removes events; those that stood in a place take its mark along.
void removeEvents(const Test& isGone);
// Houses get their loot back where the main story is not beyond a step: {site = step}.
void refillStorySites(const Value& lastSteps);
// The old way of winning back what a death took: it is simply handed back.
void dropDeathRcovery();

}  // namespace vastel::migration
