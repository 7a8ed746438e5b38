#pragma once

#include <limits>

#include "base/value.h"
#include "protocol/byte_array.h"

// The values of which frames are made, in the two forms in which they travel: as little-endian bytes, or as
// the elements of a JSON list.
namespace vastel::protocol {

// No read fails. One that finds no value of its kind yields nothing and marks the reader as damaged.
class QalReader {
 public:
  virtual ~QalReader() = default;
  virtual std::optional<uint8_t> readByte() = 0;
  virtual std::optional<int16_t> readShort() = 0;
  virtual std::optional<int32_t> readInt() = 0;
  virtual std::optional<float> readFloat() = 0;
  virtual std::optional<std::string> readString() = 0;
  std::optional<bool> readBool();
  bool isDamaged() const { return isDamaged_; }

 protected:
  template <class T>
  std::optional<T> noted(std::optional<T> value) {
    isDamaged_ |= !value;
    return value;
  }

 private:
  bool isDamaged_ = false;
};

class QalWriter {
 public:
  virtual ~QalWriter() = default;
  virtual void writeByte(int byte) = 0;
  virtual void writeShort(int16_t number) = 0;
  virtual void writeInt(int32_t number) = 0;
  virtual void writeFloat(float number) = 0;
  virtual void writeString(std::string_view text) = 0;
  void writeBool(bool flag) { writeByte(flag); }
};

class QalBinaryReader final : public QalReader {
 public:
  explicit QalBinaryReader(std::string bytes) { buffer_.setData(std::move(bytes)); }
  std::optional<uint8_t> readByte() override { return noted(buffer_.read<uint8_t>()); }
  std::optional<int16_t> readShort() override { return noted(buffer_.read<int16_t>()); }
  std::optional<int32_t> readInt() override { return noted(buffer_.read<int32_t>()); }
  std::optional<int64_t> readLong() { return noted(buffer_.read<int64_t>()); }
  std::optional<float> readFloat() override { return noted(buffer_.read<float>()); }
  // Up to five groups of seven bits, the lowest first; the top bit of a byte says that another follows.
  std::optional<int32_t> read7BitEncodedInt();
  std::optional<std::string> readString() override;  // such a count, and that many bytes

 private:
  ByteArray buffer_;
};

class QalBinaryWriter final : public QalWriter {
 public:
  void writeByte(int byte) override;  // throws std::out_of_range for what is no byte
  void writeShort(int16_t number) override { buffer_.write(number); }
  void writeInt(int32_t number) override { buffer_.write(number); }
  void writeLong(int64_t number) { buffer_.write(number); }
  void writeFloat(float number) override { buffer_.write(number); }
  void write7BitEncodedInt(uint32_t number);
  void writeString(std::string_view text) override;
  int64_t getPosition() const { return buffer_.getPos(); }
  void setPosition(int64_t position) { buffer_.setPos(position); }
  const std::string& getData() const { return buffer_.getData(); }

 private:
  ByteArray buffer_;
};

class QalDataReader final : public QalReader {
 public:
  explicit QalDataReader(Value list) : list_(std::move(list)) {}
  const Value& read() { return list_[++count_]; }
  std::optional<uint8_t> readByte() override { return readNumber<uint8_t>(); }
  std::optional<int16_t> readShort() override { return readNumber<int16_t>(); }
  std::optional<int32_t> readInt() override { return readNumber<int32_t>(); }
  std::optional<float> readFloat() override { return readNumber<float>(); }
  std::optional<std::string> readString() override;

 private:
  template <class Number>
  std::optional<Number> readNumber() {
    const Value& value = read();
    const bool fits = value.isNumber() && value.number() >= std::numeric_limits<Number>::lowest() &&
                      value.number() <= std::numeric_limits<Number>::max();
    return noted(fits ? std::optional(static_cast<Number>(value.number())) : std::nullopt);
  }
  Value list_;
  int count_ = 0;
};

class QalDataWriter final : public QalWriter {
 public:
  void write(Value value) { data_.set(++position, std::move(value)); }
  void writeByte(int byte) override { write(byte); }
  void writeShort(int16_t number) override { write(number); }
  void writeInt(int32_t number) override { write(number); }
  void writeFloat(float number) override { write(number); }
  void writeString(std::string_view text) override { write(text); }
  std::string getJson() const;  // {"data":[…]}
  int position = 0;             // how many elements lie before the next one written

 private:
  Value data_ = Value::table();
};

}  // namespace vastel::protocol
