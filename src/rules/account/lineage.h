#pragma once

#include <string>
#include <string_view>

#include "base/value.h"

// What a copy of a record has in it: a survivor and the profile lie on each of the player's computers and in
// the cloud, and each copy counts the steps that were taken on every computer. A copy follows from another
// when it lacks none of that one's steps; where each has some that the other lacks, two games went on by
// themselves. The play time alone can't tell: the longer copy may never have seen the shorter.
//
// Steps are seconds of play. Older games keep what is counted but count nothing, so what they add is noticed
// later, and between two of their saves the longer one still wins.
namespace vastel::lineage {

// Where steps were taken: on this computer (a folder of saves that was copied, to another machine or beside
// the first, is another computer there), or in an older game, wherever that ran.
const std::string& here();
inline const std::string kOlder = "older";

// Counts what the record has gained since the last time. `totals` are what adds up in it, its play time
// first.
void count(Value record, const std::string& place, const Value& totals);
// For a record that was read from an older copy: what it goes on to do here isn't what was done here since.
void branchOff(Value record);
// Each record is told when it goes onto the disk. A file that is younger was put back there from a copy, and
// the cloud may have what was done here after it.
void noteSave(Value record);
bool isPutBack(const Value& record, std::string_view file);
// Whoever puts a survivor back means it: that is a step, too, and what was done after the copy doesn't take
// its place without a question.
void branchOffAsPutBack(Value record, std::string_view file);
// Adds to a total what it lacked to nothing, once for all computers, whichever of them has noticed it.
void forgive(Value record, int total, double debt);
bool follows(const Value& record, const Value& other);
// From now on the record follows from the other one as well. Answers its totals with what the other one has
// gained where it was further.
Value join(Value record, const Value& other);

// Of survivors, which only the play time adds up in. Every game has steps of its own; one that was begun over
// another follows from that.
std::string gameOf(const Value& survivor);
void countPlay(Value survivor, const std::string& place = here());
void beginAfter(Value survivor, const Value& givenUp);

}  // namespace vastel::lineage
