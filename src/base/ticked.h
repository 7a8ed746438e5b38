#pragma once

namespace vastel {

// Something that the master timer reaches: every firing, and every 5th, 10th, 25th, 50th and 100th.
class Ticked {
 public:
  virtual ~Ticked() = default;
  // One firing; runs the divisions that are due.
  virtual void timerTick() {
    ++tickNum_;
    tick();
    if (tickNum_ % 5 == 0) tick5();
    if (tickNum_ % 10 == 0) tick10();
    if (tickNum_ % 25 == 0) tick25();
    if (tickNum_ % 50 == 0) tick50();
    if (tickNum_ % 100 == 0) tick100();
  }

 protected:
  virtual void tick() {}
  virtual void tick5() {}
  virtual void tick10() {}
  virtual void tick25() {}
  virtual void tick50() {}
  virtual void tick100() {}

  int tickNum_ = 0;
};

}  // namespace vastel
