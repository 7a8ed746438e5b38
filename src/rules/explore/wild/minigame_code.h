#pragma once

#include <vector>

#include "base/registry.h"

namespace vastel {

// How near a guess came.
struct CodeAttempt {
  Value charList = {};       // the guess
  int countCorrectChar = 0;  // symbols in their places
  int countChar = 0;         // further ones that the code has elsewhere
  bool isComplete = false;
};

// Code locks that stories put in the survivor's way: {id, charList (the keys), codeList (what opens it)}. The
// character keeps the wrong guesses at each unsolved code in `minigameCodeTable`, and counts the solved ones
// in `countCompleteCode`. The screen "minigame_code" {codeObj, action} lets the player try.
class MinigameCode : public Registry {
 public:
  MinigameCode() : Registry("minigame_code") {}
  void initAll();
  bool checkObjList(const Value&) const override { return true; }

  // The code that a choice puts up, of those whose ids it lists: the same one until a code is solved.
  const Value& chooseObj(const Value& ids) const;

  CodeAttempt getAttemptData(const Value& code, const Value& guess) const;
  // The wrong guesses so far, the oldest first.
  Value getAttemptList(const Value& code) const;
  std::vector<CodeAttempt> getAttemptDataList(const Value& code) const;

  Value newInfoObj(const Value& code) const;
  void addAttempt(const Value& code, const Value& guess);
  void complete(const Value& code);
};

namespace main {
inline Slot<MinigameCode> minigameCode;
}

}  // namespace vastel
