#pragma once

#include <functional>
#include <string>
#include <utility>
#include <vector>

#include "base/access.h"
#include "base/slot.h"
#include "base/value.h"

namespace vastel {

// One question or request to a room that doesn't exist yet: nothing happens and the answer is empty, unless a
// test stands in for the room.
template <class Signature>
class Link;
template <class Answer, class... Arguments>
class Link<Answer(Arguments...)> {
 public:
  template <class Call>
  Link& operator=(Call call) {
    call_ = std::move(call);
    return *this;
  }
  Answer operator()(Arguments... arguments) const { return call_ ? call_(arguments...) : Answer(); }
  explicit operator bool() const { return static_cast<bool>(call_); }

 private:
  std::function<Answer(Arguments...)> call_;
};

// Scaffolding: all that is asked of rooms that are not built yet, by their slots. Who builds a room deletes
// what stands under its heading and calls the slot plainly wherever the compiler then points. The heading
// stays, so that rooms built side by side merge; the last room takes this file with it. No header includes
// it. Times are game seconds; places and events are records, and an instance is one run of an event.
struct Links {
  // ---- explore

  // ---- battle

  // ---- account

  // ---- events

  // ---- quests

  // ---- bases

  // ---- online

  // ---- shop

  // ---- season

  // ---- migration

  // ----
};

namespace main {
inline Slot<Links> links;
}

}  // namespace vastel
