/*
 * Runs queued work in the order in which it was added, one piece at a time, on a thread that the
 * first `add` starts. That thread and a giver who calls `finish` take from the same queue, with
 * `isWorking_` keeping them from working at once.
 */
#include "engine/alongside.h"

#include <system_error>
#include <utility>

namespace engine {

Alongside::~Alongside() {
  finish();
  {
    const std::lock_guard hold(lock_);
    isEnding_ = true;
  }
  changed_.notify_all();
  if (thread_.joinable()) thread_.join();
}

void Alongside::add(std::function<void()> work) {
  const std::lock_guard hold(lock_);
  waiting_.push_back(std::move(work));

  if (!thread_.joinable()) try {
      thread_ = std::thread([this] { run(); });
    } catch (const std::system_error&) {
      return;  // where no thread is to be had, the giver does it all at the end
    }
  changed_.notify_all();
}

void Alongside::finish() {
  std::unique_lock hold(lock_);
  while (isWorking_ || !waiting_.empty()) isWorking_ ? changed_.wait(hold) : doNext(hold);
}

void Alongside::run() {
  std::unique_lock hold(lock_);
  while (!isEnding_) isWorking_ || waiting_.empty() ? changed_.wait(hold) : doNext(hold);
}

// Needs the lock held and something waiting. The lock is open during the work, so that `add` need
// not wait for it.
void Alongside::doNext(std::unique_lock<std::mutex>& hold) {
  std::function<void()> work = std::move(waiting_.front());
  waiting_.pop_front();
  isWorking_ = true;
  hold.unlock();
  work();
  hold.lock();
  isWorking_ = false;
  changed_.notify_all();
}

}  // namespace engine
