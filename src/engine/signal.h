#pragma once

#include <algorithm>
#include <functional>
#include <vector>

namespace engine {

// Listeners of one kind of event, asked from the newest to the oldest until one says that it handled the
// event. Listeners may come and go while one is being asked.
template <class Event>
class Signal {
 public:
  using Listener = std::function<bool(const Event&)>;

  int add(Listener listener) {
    listeners_.push_back({++lastId_, std::move(listener)});
    return lastId_;
  }
  void remove(int id) {
    std::erase_if(listeners_, [id](const Entry& entry) { return entry.id == id; });
  }
  bool send(const Event& event) const {
    const std::vector<Entry> all = listeners_;
    return std::any_of(all.rbegin(), all.rend(),
                       [&](const Entry& entry) { return has(entry.id) && entry.listener(event); });
  }
  void clear() { listeners_.clear(); }

 private:
  struct Entry {
    int id;
    Listener listener;
  };
  bool has(int id) const {
    return std::any_of(listeners_.begin(), listeners_.end(),
                       [id](const Entry& entry) { return entry.id == id; });
  }
  std::vector<Entry> listeners_;
  int lastId_ = 0;
};

}  // namespace engine
