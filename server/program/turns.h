#pragma once

#include <boost/asio/steady_timer.hpp>
#include <chrono>
#include <deque>
#include <functional>
#include <map>
#include <string>

namespace vastel::local {

// Who comes next, where all wait for one thread: the sender whose work has lately cost the least. So whoever
// keeps the server busy waits himself, and a newcomer only for the piece of work at hand.
class Turns {
 public:
  explicit Turns(boost::asio::io_context& loop) : rest_(loop) {}
  void add(const std::string& sender, std::function<void()> work);

 private:
  using Clock = std::chrono::steady_clock;
  struct Line {
    std::deque<std::function<void()>> works;
    Clock::time_point paidAt;  // when what he has cost is forgotten
  };
  void takeNext();
  void plan(Clock::duration rest);

  boost::asio::steady_timer rest_;
  std::map<std::string, Line> lines_;
  size_t waiting_ = 0;
};

}  // namespace vastel::local
