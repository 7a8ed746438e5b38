#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "base/slot.h"
#include "base/start_action.h"
#include "engine/display.h"

namespace vastel {

// Brings the whole program up behind the loading screen: 41 steps, one per firing of a fast timer. The
// actions of a step come from the rooms; one that must wait holds a pause, and the next step follows when it
// is lifted. A step that fails says so and offers to try again. When all is done the screen fades out and the
// game answers input.
class Loading {
 public:
  ~Loading();
  void start();
  // True once the loading screen fades: keys are ignored before.
  bool checkFinish() const { return isFinish_; }
  // True while any action holds a pause.
  bool getPause() const;
  bool isWaitingForPlayer() const;
  int stepNumber() const { return number_; }
  // Why the present step failed; empty while all is well.
  const std::string& failure() const { return failure_; }
  void retry();

  void setTitle(std::string_view text);
  // Shows a picture behind the steps; the next one waits until it has faded in.
  void setBg(std::string_view file, engine::Folder folder, StartPause pause);
  // Brings a screen that a step has opened in front of the loading screen.
  void bringForward(engine::Display& screen);

  double userId = 0;  // of the master server's account, once known; part of the text in the corner

 private:
  void create();
  void step();
  void runStep();
  void runActions(std::string_view name);
  void finish();
  void showFailure(std::string_view action, std::string_view reason);
  void setProgress(double share);
  void updateSystemText();

  engine::Ref<engine::Group> group_, backgrounds_, failureBox_;
  engine::Ref<engine::Image> firstBg_, tipBg_;
  engine::Ref<engine::Rectangle> panel_, bar_;
  engine::Ref<engine::Text> title_, stepText_, systemText_;
  engine::Timer timer_;
  std::vector<StartPause> pauses_;
  size_t nextAction_ = 0;  // within the step, where a retry goes on
  int number_ = 0;
  bool isRunning_ = false, isFinish_ = false;
  std::string failure_;
};

namespace main {
inline Slot<Loading> loading;
}

// The steps in running order, each with the actions that it knows, in theirs.
struct StartStep {
  std::string_view name;
  std::vector<std::string_view> actions;
};
const std::vector<StartStep>& startSteps();
// The actions of a step that rooms have added, in running order.
std::vector<const StartAction::Entry*> startActions(std::string_view step);

}  // namespace vastel
