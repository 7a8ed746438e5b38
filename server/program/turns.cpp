#include "turns.h"

#include <algorithm>
#include <utility>

namespace vastel::local {

namespace {

constexpr int kPrice = 20;  // so many times as long as a piece of work took it counts against him
constexpr std::chrono::milliseconds kCredit{100}, kLongestRest{10};

// What the machine gives to others meanwhile, or the disk takes, nobody owes.
Clock::duration usedTime() {
  timespec used;
  clock_gettime(CLOCK_THREAD_CPUTIME_ID, &used);
  return std::chrono::seconds(used.tv_sec) + std::chrono::nanoseconds(used.tv_nsec);
}

}  // namespace

// The rest of a piece of work comes before all else from there: what is half done may hold much memory.
void Turns::add(std::shared_ptr<const Guest> guest, std::function<void()> work, bool isLong) {
  Line& line = lines_[guest->sender()];
  const bool isRest = line.paidAt == Clock::time_point::max();
  line.works.insert(isRest ? line.works.begin() : line.works.end(), {std::move(guest), std::move(work)});
  ++waiting_;
  if (!isLong && line.works.size() == 1 && line.paidAt <= Clock::now() + kCredit)
    takeFrom(line);
  else if (line.works.size() > Guests::kMostOfOne)
    clear(line);
  if (waiting_ > 0 && !isPlanned_) plan({});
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
  isPlanned_ = true;
  rest_.expires_after(rest);
  rest_.async_wait([this](boost::system::error_code) { takeNext(); });
}

// After a long piece of work the loop sees to those who have just come, for they may need several steps.
void Turns::takeNext() {
  const Clock::time_point start = Clock::now();
  std::erase_if(
      lines_, [start](const auto& each) { return each.second.works.empty() && each.second.paidAt <= start; });
  const auto next = std::min_element(lines_.begin(), lines_.end(), [](const auto& a, const auto& b) {
    return std::pair(a.second.works.empty(), a.second.paidAt) <
           std::pair(b.second.works.empty(), b.second.paidAt);
  });
  if (waiting_ > 0) takeFrom(next->second);
  isPlanned_ = false;
  if (waiting_ > 0) plan(std::min<Clock::duration>(Clock::now() - start, kLongestRest));
}

// Whoever is being served has no credit: what he adds is the rest of the same work.
void Turns::takeFrom(Line& line) {
  const Work work = std::move(line.works.front());
  line.works.pop_front();
  const Clock::time_point owedFrom =
      std::max(std::exchange(line.paidAt, Clock::time_point::max()), Clock::now());
  const Clock::duration before = usedTime();
  work.run();
  --waiting_;
  line.paidAt = owedFrom + kPrice * (usedTime() - before);
}

}  // namespace vastel::local
