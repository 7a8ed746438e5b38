#pragma once

#include <atomic>
#include <exception>
#include <mutex>
#include <thread>
#include <vector>

namespace world {

// Calls work(0) to work(count - 1) on all cores. What one call throws comes out here.
template <class Work>
void parallel(int count, const Work& work) {
  std::atomic<int> next = 0;
  std::exception_ptr failure;
  std::mutex lock;
  const auto run = [&] {
    for (int at; (at = next++) < count;) try {
        work(at);
      } catch (...) {
        const std::lock_guard hold(lock);
        failure = std::current_exception();
        next = count;
      }
  };
  std::vector<std::thread> threads;
  for (unsigned i = 1; i < std::thread::hardware_concurrency(); ++i) threads.emplace_back(run);
  run();
  for (std::thread& thread : threads) thread.join();
  if (failure) std::rethrow_exception(failure);
}

}  // namespace world
