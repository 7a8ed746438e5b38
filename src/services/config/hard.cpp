/*
 * Builds the difficulty sets from templates at start and finds the one that a survivor's record
 * plays by. Rules read single values through getValue, which follows the current record, while
 * names and texts pick their set through getHardId.
 */
#include "services/config/hard.h"

#include <algorithm>

#include "base/content.h"
#include "base/helpers.h"
#include "base/start_action.h"
#include "base/text.h"

namespace vastel {

void Hard::init(Value set) { table.set(set["id"], set); }

void Hard::initAll() {
  const Value list = content("config/hard_list");
  for (const Value& set : fromTemplates(list, list).items()) {
    // The shared part goes in before the habits are read, so a list or template of addictions that
    // comes from there counts too.
    glue3(set, list["shared"]);
    for (const Value& habit : set["addictionList"].items()) glue3(habit, set["addictionTemplate"]);
    init(set);
  }
}

// Calling an empty std::function would throw, so until the survivor's room sets currentRecord the
// answer is the empty value.
const Value& Hard::current() const { return currentRecord ? currentRecord() : Value::nothing; }

Key Hard::getHardId(const Value& record) const {
  // An id wins over the online mark, and that over the number: 1.25 gives "hard", 1.1 gives
  // "normal", 0.8 gives "easy".
  if (record["hardId"]) return record["hardId"];
  if (record["online"]) return "online";
  const double hard = record["hard"].number();
  return hard >= 1.25 ? "hard" : hard >= 1 ? "normal" : "easy";
}

const Value& Hard::getTable(Key id) const {
  if (!id.isNone()) return table[id];
  const Value& ofRecord = current()["hardId"];
  return table[ofRecord ? Key(ofRecord) : Key("easy")];
}

const Value& Hard::getValue(Key key) const { return getTable().get(key); }

std::string Hard::getName(const Value& record) const {
  return getNameOfSet(table[getHardId(record ? record : current())]);
}
std::string Hard::getText(const Value& record) const {
  return getTextOfSet(table[getHardId(record ? record : current())]);
}
std::string Hard::getNameOfSet(const Value& set) const { return tr(set["nameId"].text()); }
std::string Hard::getTextOfSet(const Value& set) const { return tr(set["textId"].text()); }

std::vector<Value> Hard::getObjList() const {
  std::vector<Value> sets;
  for (const auto& [id, set] : table) sets.push_back(set);
  // std::sort keeps no order among equals, so sets need different nums for a fixed order.
  std::sort(sets.begin(), sets.end(),
            [](const Value& a, const Value& b) { return a["num"].number() < b["num"].number(); });
  return sets;
}

static const StartAction hardMade("3%", "hard", [](StartPause) { main::hard.make(); });
static const StartAction hardFilled("3%", "hard.initAll", [](StartPause) { main::hard->initAll(); });

}  // namespace vastel
