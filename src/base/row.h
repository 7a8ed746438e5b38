#pragma once

#include <algorithm>
#include <cstdint>
#include <cstring>
#include <utility>

#include "base/pool.h"

namespace vastel {

// A growing list in memory of the Pool, as small as can be. It moves its elements by their bytes, which is
// right for everything that does not point into itself.
template <class T>
class Row {
 public:
  Row() = default;
  Row(const Row&) = delete;
  ~Row() {
    clear();
    if (all_) Pool::give(all_, capacity_ * sizeof(T));
  }

  size_t size() const { return size_; }
  bool empty() const { return size_ == 0; }
  size_t capacity() const { return capacity_; }
  T* begin() { return all_; }
  T* end() { return all_ + size_; }
  const T* begin() const { return all_; }
  const T* end() const { return all_ + size_; }
  T& operator[](size_t at) { return all_[at]; }
  const T& operator[](size_t at) const { return all_[at]; }
  T& back() { return all_[size_ - 1]; }
  const T& back() const { return all_[size_ - 1]; }

  void reserve(size_t count) {
    if (count <= capacity_) return;
    auto* larger = static_cast<T*>(Pool::take(count * sizeof(T)));
    if (all_) {
      std::memcpy(static_cast<void*>(larger), all_, size_ * sizeof(T));
      Pool::give(all_, capacity_ * sizeof(T));
    }
    all_ = larger;
    capacity_ = static_cast<uint32_t>(count);
  }
  // Makes an element at the end, where it will stay.
  template <class... Arguments>
  void add(Arguments&&... arguments) {
    if (size_ == capacity_) reserve(capacity_ ? capacity_ * 2 : 4);
    new (all_ + size_) T{std::forward<Arguments>(arguments)...};
    ++size_;
  }
  void push_back(T element) { add(std::move(element)); }
  void pop_back() { all_[--size_].~T(); }
  void insert(size_t at, T element) {
    push_back(std::move(element));
    std::rotate(all_ + at, end() - 1, end());
  }
  void erase(size_t at) {
    std::rotate(all_ + at, all_ + at + 1, end());
    pop_back();
  }
  void clear() { cut(0); }
  // Keeps the first ones only.
  void cut(size_t size) {
    for (T* element = all_ + size; element != all_ + size_; ++element) element->~T();
    size_ = static_cast<uint32_t>(size);
  }
  // Room for further elements, into which the caller moves some by their bytes.
  T* extend(size_t count) {
    reserve(size_ + count);
    T* room = all_ + size_;
    size_ += static_cast<uint32_t>(count);
    return room;
  }
  // Keeps the first ones only; the others have been moved elsewhere by their bytes.
  void forget(size_t size) { size_ = static_cast<uint32_t>(size); }

 private:
  T* all_ = nullptr;
  uint32_t size_ = 0, capacity_ = 0;
};

}  // namespace vastel
