#pragma once

#include <boost/asio/steady_timer.hpp>
#include <deque>
#include <functional>
#include <map>
#include <memory>
#include <string>

#include "guests.h"

namespace vastel::local {

// Who comes next, where all wait for one thread: the sender whose work has lately cost the least. So whoever
// keeps the server busy waits himself, and a newcomer only for the piece of work at hand.
class Turns {
 public:
  explicit Turns(boost::asio::io_context& loop) : rest_(loop) {}
  void add(std::shared_ptr<const Guest> guest, std::function<void()> work);

 private:
  struct Work {
    std::shared_ptr<const Guest> guest;
    std::function<void()> run;
  };
  struct Line {
    std::deque<Work> works;
    Clock::time_point paidAt;  // when what he has cost is forgotten
  };
  void takeNext();
  void clear(Line& line);
  void plan(Clock::duration rest);

  boost::asio::steady_timer rest_;
  std::map<std::string, Line> lines_;
  size_t waiting_ = 0;
};

}  // namespace vastel::local
