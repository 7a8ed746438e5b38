#pragma once

#include <boost/asio/steady_timer.hpp>
#include <deque>
#include <functional>
#include <map>
#include <memory>
#include <string>

#include "guests.h"

namespace vastel::local {

// Who comes next, where all wait for one thread. Whoever has lately cost little is served at once, but for
// long work; of the others the one whose work has cost the least. So whoever keeps the server busy waits
// himself, and nobody else for more than the piece of work at hand.
class Turns {
 public:
  explicit Turns(boost::asio::io_context& loop) : rest_(loop) {}
  void add(std::shared_ptr<const Guest> guest, std::function<void()> work, bool isLong = false);

 private:
  struct Work {
    std::shared_ptr<const Guest> guest;
    std::function<void()> run;
  };
  struct Line {
    std::deque<Work> works;
    Clock::time_point paidAt;  // when what he has cost is forgotten
  };
  void plan(Clock::duration rest);
  void takeNext();
  void takeFrom(Line& line);
  void clear(Line& line);

  boost::asio::steady_timer rest_;
  std::map<std::string, Line> lines_;
  size_t waiting_ = 0;
  bool isPlanned_ = false;  // the next turn, or it is under way
};

}  // namespace vastel::local
