#include "turns.h"

#include <algorithm>

namespace vastel::local {

constexpr int kPrice = 20;  // so many times as long as a piece of work took it counts against him
constexpr std::chrono::milliseconds kLongestRest{10};

void Turns::add(std::shared_ptr<const Guest> guest, std::function<void()> work) {
  Line& line = lines_[guest->sender()];
  line.works.push_back({std::move(guest), std::move(work)});
  ++waiting_;
  if (line.works.size() > Guests::kMostOfOne) clear(line);
  if (waiting_ == 1)
    plan({});
  else if (line.paidAt <= Clock::now())
    rest_.cancel();
}

// For those who were sent away nothing is left to do, which takes no time and must not pile up.
void Turns::clear(Line& line) {
  const auto gone = std::stable_partition(line.works.begin(), line.works.end(),
                                          [](const Work& work) { return work.guest->isHere(); });
  const std::vector<Work> ended(std::make_move_iterator(gone), std::make_move_iterator(line.works.end()));
  line.works.erase(gone, line.works.end());
  waiting_ -= ended.size();
  for (const Work& work : ended) work.run();
}

void Turns::plan(Clock::duration rest) {
  rest_.expires_after(rest);
  rest_.async_wait([this](boost::system::error_code) { takeNext(); });
}

// After a long piece of work the loop sees to those who have just come, for they may need several steps.
// Whoever owes nothing ends the rest.
void Turns::takeNext() {
  const Clock::time_point start = Clock::now();
  std::erase_if(
      lines_, [start](const auto& each) { return each.second.works.empty() && each.second.paidAt <= start; });
  const auto next = std::min_element(lines_.begin(), lines_.end(), [](const auto& a, const auto& b) {
    return std::pair(a.second.works.empty(), a.second.paidAt) <
           std::pair(b.second.works.empty(), b.second.paidAt);
  });
  if (next == lines_.end() || next->second.works.empty()) return;
  Line& line = next->second;
  const Work work = std::move(line.works.front());
  line.works.pop_front();
  work.run();
  const Clock::time_point end = Clock::now();
  line.paidAt = std::max(line.paidAt, start) + kPrice * (end - start);
  if (--waiting_ > 0) plan(std::min<Clock::duration>(end - start, kLongestRest));
}

}  // namespace vastel::local
