#include "senders.h"

#include <algorithm>
#include <cmath>

namespace vastel::local {

namespace {

// So many at once, and then one in so many seconds.
struct Pace {
  int atOnce;
  double seconds;
};
constexpr Pace kPaces[] = {{20, 2},   // lines of the chat
                           {10, 5},   // calls for help
                           {20, 5},   // gifts
                           {10, 60},  // changes of a name
                           {60, 10},  // new accounts
                           {10, 60},  // tries of a promo code
                           {20, 5}};  // tries of a moderator's PIN, from wherever they come
constexpr int kFreeTries = 3;
constexpr double kLongestWait = 3600;
constexpr size_t kMostRemembered = 10'000;

}  // namespace

double Senders::getWait(const std::string& sender, Deed deed, int friends) {
  if (sender.empty()) return 0;
  const double now = clock_();
  Pace pace = kPaces[static_cast<int>(deed)];
  pace.atOnce *= friends, pace.seconds /= friends;
  const double whole = pace.atOnce * pace.seconds * 1000;
  if (paidAt_.size() > kMostRemembered)
    std::erase_if(paidAt_, [now](const auto& each) { return each.second <= now; });
  double& paidAt = paidAt_[{sender, deed}];
  // A clock that was set back must not make anybody wait for a year.
  const double due = std::clamp(paidAt, now, now + whole) + pace.seconds * 1000;
  if (due > now + whole) return std::ceil((due - now - whole) / 1000);
  paidAt = due;
  return 0;
}

bool Senders::mayTry(const std::string& sender) {
  const auto found = tries_.find(sender);
  const double wait = found == tries_.end() ? 0 : found->second.next - clock_();
  return wait <= 0 || wait > kLongestWait * 1000;
}

void Senders::noteTry(const std::string& sender, bool isGood) {
  if (isGood || sender.empty()) {
    tries_.erase(sender);
    return;
  }
  const double now = clock_();
  if (tries_.size() > kMostRemembered)
    std::erase_if(tries_, [now](const auto& each) { return each.second.next <= now; });
  Tries& his = tries_[sender];
  const int paid = std::clamp(++his.wrong - kFreeTries, 0, 12);
  his.next = now + (paid > 0 ? std::min(std::exp2(paid), kLongestWait) * 1000 : 0);
}

}  // namespace vastel::local
