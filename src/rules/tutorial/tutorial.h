#pragma once

#include <vector>

#include "base/registry.h"
#include "engine/time.h"

namespace vastel {

// The lessons that lead a new player through his first evening. Each is a list of steps, and a step waits for
// one thing: a place, the end of a cutscene, a tap on a control. Where he stands is the character's
// `tutorial`: {id, stepId, isStepComplete, isComplete, seed, list}. A game that is loaded begins its lesson
// anew, so each is written to be begun from anywhere; docs/content.md has the words for that.
class Tutorial : public Registry {
 public:
  Tutorial() : Registry("tutorial") {}
  ~Tutorial() override { cutsceneDelay_.cancel(); }
  void initAll();
  Value init(Value record) override;

  // At a game start: goes on with the saved lesson, or ends the tutorial when it is switched off.
  void verifyAll();
  // Begins a lesson at its first step, in the saved state.
  void run(const Value& lesson);
  // Shows the present step again as it was.
  void resume();
  void timerTick() override;
  // The present step is done; the next tick moves on.
  void completeStep();
  // Pays for the present lesson, once.
  void complete();
  // Ends the tutorial wherever it stands.
  void remove();
  void closeAll();

  // Whether a lesson may follow now.
  bool checkRun(const Value& lesson) const;
  Value getNextObj(const Value& lesson) const;
  // Whether a step is done without a tap.
  bool checkStep(const Value& step) const;
  static bool checkTargetObj(const Value& step);

  // What other rooms ask.
  static bool checkTutorialRun();
  Value getStep() const;
  std::vector<Key> getAreaIconList() const;     // the places that the step leads to
  bool checkBlockXY(double x, double y) const;  // whether the survivor may be sent there
  static bool checkAccessOnline();
  static bool checkDroplistLightPanel();  // there is something here that he has not taken yet
  static bool checkRadationPanel();       // he has reason to know of radiation

 private:
  Value getLesson() const;
  Value getLastObj(const Value& lesson) const;
  void setStep(int stepId);
  void updateStep() const;
  void advance();
  void finishLesson(const Value& lesson);
  bool isLost() const;
  void repeat();
  void playCutscene(const Value& cutscene);
  void cancelCutscene();

  engine::Timer cutsceneDelay_;
  int repeats_ = 0;  // of the present lesson
};

namespace main {
inline Slot<Tutorial> tutorial;
}

}  // namespace vastel
