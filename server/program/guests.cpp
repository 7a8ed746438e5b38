#include "guests.h"

#include <algorithm>
#include <numeric>
#include <utility>

namespace vastel::local {

namespace {

constexpr size_t kMostHeld = 64 << 20;  // bytes for all together
constexpr size_t kHousehold = 4;        // connections

}  // namespace

Guest::Guest(Guests& guests, std::string sender) : guests_(guests), sender_(std::move(sender)) {
  guests_.add(*this);
}

Guest::~Guest() { guests_.remove(*this); }

void Guest::setSender(std::string sender) {
  if (!isListed_) return;
  guests_.remove(*this);
  sender_ = std::move(sender);
  guests_.add(*this);
}

void Guest::hold(size_t bytes) {
  if (!isListed_) return;
  guests_.held_ += bytes - held_;
  held_ = bytes;
  guests_.spareMemory();
}

void Guests::add(Guest& guest) {
  std::list<Guest*>& his = all_[guest.sender_];
  guest.place_ = his.insert(his.end(), &guest);
  guest.isListed_ = true;
  ++count_, held_ += guest.held_;
}

void Guests::remove(Guest& guest) {
  if (!std::exchange(guest.isListed_, false)) return;
  const auto his = all_.find(guest.sender_);
  his->second.erase(guest.place_);
  if (his->second.empty()) all_.erase(his);
  --count_, held_ -= guest.held_;
}

void Guests::sendAway(Guest& guest) {
  remove(guest);
  guest.cut();
}

// Those who haven't signed in go first, the oldest of them; then the newest player.
bool Guests::makeRoomFor(const std::string& sender) {
  const auto own = all_.find(sender);
  const size_t count = own == all_.end() ? 0 : own->second.size();
  const bool isCrowd = count >= kMostOfOne && !sender.empty();
  if (count_ < most_ && !isCrowd) return true;
  // Where somebody is signed in, a few connections weigh less than any that only stands around. Of equals the
  // oldest goes: a newcomer has the time to sign in.
  const auto weight = [](const std::list<Guest*>& his) {
    const bool isHousehold = his.size() <= kHousehold &&
                             std::ranges::any_of(his, [](const Guest* guest) { return guest->isPlayer(); });
    return std::tuple(!isHousehold, his.size(), -his.front()->since_.time_since_epoch());
  };
  const auto isSmaller = [&](const auto& a, const auto& b) { return weight(a.second) < weight(b.second); };
  const std::list<Guest*>& crowd =
      isCrowd ? own->second : std::max_element(all_.begin(), all_.end(), isSmaller)->second;
  const auto passing =
      std::find_if(crowd.begin(), crowd.end(), [](const Guest* guest) { return !guest->isPlayer(); });
  if (passing == crowd.end() && crowd.size() <= count + 1) return false;
  sendAway(passing != crowd.end() ? **passing : *crowd.back());
  return true;
}

bool Guests::mayPlay(const std::string& sender) const {
  const auto own = all_.find(sender);
  if (sender.empty() || own == all_.end()) return true;
  const auto isPlayer = [](const Guest* guest) { return guest->isPlayer(); };
  return std::count_if(own->second.begin(), own->second.end(), isPlayer) < int{kMostGames};
}

std::vector<Guest*> Guests::list() const {
  std::vector<Guest*> guests;
  for (const auto& [sender, his] : all_) guests.insert(guests.end(), his.begin(), his.end());
  return guests;
}

// Whoever holds most with all his connections loses the largest, so that nobody pays for the many small ones
// of another.
void Guests::spareMemory() {
  const auto isLess = [](const Guest* a, const Guest* b) { return a->held_ < b->held_; };
  const auto sum = [](const auto& each) {
    return std::accumulate(each.second.begin(), each.second.end(), size_t{0},
                           [](size_t held, const Guest* guest) { return held + guest->held_; });
  };
  while (held_ > kMostHeld) {
    const auto& [sender, his] = *std::max_element(
        all_.begin(), all_.end(), [&](const auto& a, const auto& b) { return sum(a) < sum(b); });
    sendAway(**std::max_element(his.begin(), his.end(), isLess));
  }
}

void Guests::lookAfterAll() {
  for (Guest* guest : list()) guest->lookAfter();
}

}  // namespace vastel::local
