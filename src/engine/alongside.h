#pragma once

#include <condition_variable>
#include <deque>
#include <functional>
#include <mutex>
#include <thread>

namespace engine {

// Does pieces of work one after the other while their giver prepares the next ones. The giver waits for the
// end, so nobody else sees that there was a second thread.
class Alongside {
 public:
  Alongside() = default;
  Alongside(const Alongside&) = delete;
  ~Alongside();

  void add(std::function<void()> work);
  // Returns when all is done.
  void finish();

 private:
  void run();
  void doNext(std::unique_lock<std::mutex>& hold);

  std::mutex lock_;
  std::condition_variable changed_;
  std::deque<std::function<void()>> waiting_;
  bool isWorking_ = false, isEnding_ = false;
  std::thread thread_;
};

}  // namespace engine
