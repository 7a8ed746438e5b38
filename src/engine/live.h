#pragma once

#include <cstdint>

namespace engine {

// Counts every change of anything that can be seen. A frame in which it stands still need not be drawn again,
// and measures taken at one revision hold until the next.
inline uint64_t revision = 1;

// A visible property: reads and writes like the plain value, and notes that something changed.
template <class T>
class Live {
 public:
  Live(T value = {}) : value_(value) {}
  operator const T&() const { return value_; }
  const T& operator()() const { return value_; }
  const T* operator->() const { return &value_; }
  Live& operator=(const T& value) {
    if (!(value_ == value)) value_ = value, ++revision;
    return *this;
  }
  Live& operator=(const Live& other) { return *this = other.value_; }
  Live(const Live& other) = default;
  Live& operator+=(const T& change) { return *this = value_ + change; }
  Live& operator-=(const T& change) { return *this = value_ - change; }
  Live& operator*=(const T& factor) { return *this = value_ * factor; }

 private:
  T value_;
};

}  // namespace engine
