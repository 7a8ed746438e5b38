/*
 * Keeps a tally inside a record of the steps taken at each place, so that two copies can be
 * compared and merged. Counting adds what the totals have gained since the last count to one
 * place's entry; following is judged place by place, and joining takes over the entries where the
 * other copy is further. Survivors use the same tally with play time as their one total. A Value
 * passed by copy still changes the caller's record.
 */
#include "rules/account/lineage.h"

#include <sys/stat.h>

#include <algorithm>
#include <ctime>
#include <fstream>

#include "engine/codec.h"
#include "engine/device.h"
#include "engine/files.h"
#include "services/storage/installation.h"

// A record's `lineage` is {steps= {PLACE= {steps, what each total has gained there}}, totals= {…}, branch=,
// savedAt=}.
namespace vastel::lineage {

namespace {

constexpr Key kField = "lineage", kSteps = "steps", kTotals = "totals", kBranch = "branch",
              kSavedAt = "savedAt";

std::string idOfMachine() {
  std::string id;
  std::getline(std::ifstream("/etc/machine-id"), id);
  return id;
}

const Value& stepsOf(const Value& record) { return record.get(kField, kSteps); }

// By the disk's own time, which no copying program sets back; 0 without the file.
double changeTimeOf(std::string_view file) {
  struct stat found;
  const bool isFound = stat(engine::pathOf(file, engine::Folder::documents).c_str(), &found) == 0;
  constexpr double kNanosecond = 1e-9;
  return isFound ? static_cast<double>(found.st_ctim.tv_sec) + kNanosecond * found.st_ctim.tv_nsec : 0;
}

}  // namespace

const std::string& here() {
  static const std::string machine = idOfMachine();
  static std::string device, place;
  // Worked out on the first call and again when the device id changes, so the text behind the
  // returned reference can change too.
  if (device != engine::device().id || place.empty()) {
    constexpr size_t kEnough = 12;
    device = engine::device().id;
    const std::string folder = engine::pathOf("", engine::Folder::documents);
    place = "at_" + engine::md5(device + machine + folder).substr(0, kEnough);
  }
  return place;
}

void count(Value record, const std::string& place, const Value& totals) {
  Value own = record.sub(kField);
  const Value last = own[kTotals];
  const auto gainOf = [&](int at) { return totals[at].number() - last[at].number(); };
  // The first total also drives the step count, but a change in any total is at least one step.
  // Play time going from 100 to 160 adds 60 steps; a second total falling from 5 to 3 in the same
  // play time adds 1 step and a gain of -2.
  bool isChanged = !last;  // to be there at all is a step
  for (int at = 1; at <= totals.length(); ++at) isChanged |= gainOf(at) != 0;
  if (!isChanged) return;
  Value entry = own.sub(kSteps).sub(place + (own[kBranch] ? own[kBranch].str() : ""));
  entry.set(1, entry[1].number() + std::max(gainOf(1), 1.0));
  for (int at = 1; at <= totals.length(); ++at) entry.set(at + 1, entry[at + 1].number() + gainOf(at));
  own.set(kTotals, totals);
}

void branchOff(Value record) {
  constexpr int kEnough = 8;
  if (record[kField]) record.sub(kField).set(kBranch, "_" + randomKey(kEnough));
}

void noteSave(Value record) { record.sub(kField).set(kSavedAt, static_cast<double>(std::time(nullptr))); }

bool isPutBack(const Value& record, std::string_view file) {
  // The stamp is written before the file, so a slow save is allowed 10 seconds: stamped 1000, a
  // file changed at 1004 is the game's own, one changed at 1011 was put back. A record without a
  // stamp never counts as put back.
  constexpr double kLongestSave = 10;  // seconds
  const Value& savedAt = record.get(kField, kSavedAt);
  return savedAt && changeTimeOf(file) > savedAt.number() + kLongestSave;
}

// However often the file is read, it is one step.
void branchOffAsPutBack(Value record, std::string_view file) {
  branchOff(record);
  record.sub(kField).sub(kSteps).sub("put_back_" + Value(changeTimeOf(file)).str()).set(1, 1);
}

void forgive(Value record, int total, double debt) {
  Value entry = record.sub(kField).sub(kSteps).sub("forgiven");
  for (const int at : {1, total + 1}) entry.set(at, entry[at].number() + debt);
}

bool follows(const Value& record, const Value& other) {
  // Places that only the record knows don't matter, and another copy without steps is followed by
  // every record.
  for (const auto& [place, entry] : stepsOf(other))
    if (stepsOf(record).get(place, 1).number() < entry[1].number()) return false;
  return true;
}

Value join(Value record, const Value& other) {
  Value steps = record.sub(kField).sub(kSteps), totals = record.sub(kField).sub(kTotals).copy();
  for (const auto& [place, entry] : stepsOf(other)) {
    const Value own = steps[place];
    if (own[1].number() >= entry[1].number()) continue;
    // With 10 steps here and 40 there for one place, each total grows by the difference of the
    // gains, and the entry is then replaced. Joining again adds nothing.
    for (int at = 1; at <= totals.length(); ++at)
      totals.set(at, totals[at].number() + entry[at + 1].number() - own[at + 1].number());
    steps.set(place, entry.copy());
  }
  return totals;
}

// Records from before games had an id are told apart by the seed of their towns.
std::string gameOf(const Value& survivor) {
  if (survivor["gameId"]) return survivor["gameId"].str();
  const Value& city = survivor.get("defaultValue", "city");
  return city ? "city_" + city.str() : "";
}

void countPlay(Value survivor, const std::string& place) {
  count(survivor, gameOf(survivor) + " " + place, Value::list({survivor["timeInGame"].number()}));
}

void beginAfter(Value survivor, const Value& givenUp) {
  // Play not yet counted goes in first, so the new game follows from all of it. The fresh lineage
  // has no totals, so the new survivor gets a step even at play time 0, and the old one doesn't
  // follow from it.
  if (givenUp) countPlay(givenUp, kOlder);
  survivor.set(kField, Value::record({{kSteps, givenUp ? stepsOf(givenUp).copy() : Value::table()}}));
  countPlay(survivor);
}

}  // namespace vastel::lineage
