/*
 * Compares guesses with a hidden code and keeps them with the character until the code is solved.
 * Only the raw guesses are stored, by code id in minigameCodeTable; getAttemptData works their
 * results out anew at each reading. Completing a code clears its entry and raises the count that
 * chooseObj builds its seed from.
 */
#include "rules/explore/wild/minigame_code.h"

#include <algorithm>

#include "base/content.h"
#include "base/random.h"
#include "base/start_action.h"
#include "rules/survivor/character.h"

namespace vastel {

void MinigameCode::initAll() { initList(content("explore/minigame_code_list")); }

const Value& MinigameCode::chooseObj(const Value& ids) const {
  // The same seed always draws the same code from the same ids, so asking again changes nothing
  // until another code is completed.
  const double seed = main::character->get("defaultValue", "search").number(1) +
                      main::character->get("countCompleteCode").number();
  return table[ids[Random(static_cast<uint64_t>(seed)).draw(ids.length())]];
}

CodeAttempt MinigameCode::getAttemptData(const Value& code, const Value& guess) const {
  CodeAttempt attempt{.charList = guess};
  const Value& hidden = code["codeList"];
  std::vector<Value> open, missed;  // of the code and of the guess, where they differ
  // Where one list is shorter, its missing places count as differences, and only the symbol that
  // exists is noted.
  for (int at = 1; at <= std::max(hidden.length(), guess.length()); ++at) {
    if (hidden[at] == guess[at]) {
      ++attempt.countCorrectChar;
      continue;
    }
    if (hidden[at]) open.push_back(hidden[at]);
    if (guess[at]) missed.push_back(guess[at]);
  }
  // Each match is taken out of the open symbols, so a repeated symbol can't count more often than
  // the code holds it. For code 1123 and guess 1211, the first 1 is correct; 2 and one 1 are found
  // elsewhere, and the last 1 finds nothing, so countChar is 2.
  for (const Value& symbol : missed)
    if (const auto found = std::find(open.begin(), open.end(), symbol); found != open.end()) {
      open.erase(found);
      ++attempt.countChar;
    }
  attempt.isComplete = attempt.countCorrectChar >= hidden.length();
  return attempt;
}

Value MinigameCode::getAttemptList(const Value& code) const {
  const Value& stored = main::character->get("minigameCodeTable", code["id"], "attemptList");
  // A copy, so that callers can change the list without touching the character's data.
  return stored ? stored.copy() : Value::table();
}

std::vector<CodeAttempt> MinigameCode::getAttemptDataList(const Value& code) const {
  std::vector<CodeAttempt> attempts;
  for (const Value& guess : getAttemptList(code).items()) attempts.push_back(getAttemptData(code, guess));
  return attempts;
}

Value MinigameCode::newInfoObj(const Value& code) const {
  return Value::record({{"id", code["id"]}, {"attemptList", Value::table()}});
}

void MinigameCode::addAttempt(const Value& code, const Value& guess) {
  const Key codeId = code["id"];
  // The entry has to exist before a guess can be inserted into its attemptList.
  if (!main::character->get("minigameCodeTable", codeId))
    main::character->edit({"minigameCodeTable", codeId}, newInfoObj(code));
  main::character->edit({"minigameCodeTable", codeId, "attemptList"}, guess.copy(), "insert");
}

void MinigameCode::complete(const Value& code) {
  main::character->edit("countCompleteCode", 1, "+");
  main::character->edit({"minigameCodeTable", code["id"]}, {});
}

static const StartAction minigameCodeMade("27%", "minigameCode",
                                          [](StartPause) { main::minigameCode.make(); });
static const StartAction minigameCodeFilled("35%", "minigameCode.initAll",
                                            [](StartPause) { main::minigameCode->initAll(); });

}  // namespace vastel
