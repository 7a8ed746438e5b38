/*
 * Owns a file descriptor: a move leaves -1 behind, and assignment swaps with its by-value
 * parameter, whose destructor closes the old file.
 */
#pragma once

#include <unistd.h>

#include <utility>

namespace engine {

// An open file that closes itself.
class Handle {
 public:
  explicit Handle(int number = -1) : number_(number) {}
  Handle(Handle&& other) noexcept : number_(std::exchange(other.number_, -1)) {}
  Handle& operator=(Handle other) noexcept {
    std::swap(number_, other.number_);
    return *this;
  }
  ~Handle() { close(); }
  int operator*() const { return number_; }
  explicit operator bool() const { return number_ >= 0; }
  // True also when nothing was open; a second close does nothing.
  bool close() { return number_ < 0 || ::close(std::exchange(number_, -1)) == 0; }

 private:
  int number_;
};

}  // namespace engine
