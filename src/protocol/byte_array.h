#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

namespace vastel::protocol {

// Bytes with one position, counted from 1, at which they are read and written. A write overwrites what lies
// there and grows the buffer as needed. A read moves on whatever remains, and yields nothing when that was
// too little.
class ByteArray {
 public:
  enum Endian { ENDIAN_LITTLE, ENDIAN_BIG };
  explicit ByteArray(Endian endian = ENDIAN_LITTLE) : endian_(endian) {}

  void setData(std::string bytes) { data_ = std::move(bytes), position_ = 1; }
  const std::string& getData() const { return data_; }
  int64_t getLen() const { return static_cast<int64_t>(data_.size()); }
  int64_t getAvailable() const { return getLen() - position_ + 1; }
  int64_t getPos() const { return position_; }
  void setPos(int64_t position) { position_ = position < 1 ? 1 : position; }
  Endian getEndian() const { return endian_; }
  void setEndian(Endian endian) { endian_ = endian; }
  std::string getBytes(int64_t first = 1, int64_t last = INT64_MAX) const;  // both included

  void writeBuf(std::string_view bytes);
  std::optional<std::string> readBuf(int64_t count);
  // The next bytes into another buffer, and some of another's into this one.
  bool readBytes(ByteArray& into, int64_t count);
  void writeBytes(const ByteArray& from, int64_t first = 1, int64_t last = INT64_MAX);

  // A number in as many bytes as its type has: any of the fixed-width whole types, float or double.
  template <class Number>
  std::optional<Number> read() {
    Number number{};
    return readOrdered(&number, sizeof number) ? std::optional(number) : std::nullopt;
  }
  template <class Number>
  void write(Number number) {
    writeOrdered(&number, sizeof number);
  }
  // A text behind its count of bytes, which is a number of that type.
  template <class Count>
  std::optional<std::string> readCounted() {
    const std::optional<Count> count = read<Count>();
    return count ? readBuf(*count) : std::nullopt;
  }
  template <class Count>
  void writeCounted(std::string_view text) {
    write(static_cast<Count>(text.size()));
    writeBuf(text);
  }

 private:
  bool readOrdered(void* number, size_t size);
  void writeOrdered(const void* number, size_t size);
  void order(std::string& bytes) const;

  std::string data_;
  int64_t position_ = 1;
  Endian endian_;
};

}  // namespace vastel::protocol
