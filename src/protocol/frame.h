#pragma once

#include <memory>
#include <utility>

#include "protocol/operation.h"
#include "protocol/value_forms.h"

// From a message to its frame and back. A frame is its length, the type, the code, an index, and the params.
namespace vastel::protocol {

constexpr size_t kLargestFrame = 2 + INT16_MAX;  // its length is a short
constexpr int kIndexes = INT16_MAX;              // an index lies below this

namespace param {

constexpr int64_t kTimestampSplit = 100'000'000;

template <class T>
constexpr bool kIsOptional = requires(T value) {
  value.has_value();
};
template <class T>
constexpr bool kIsArray = requires(T value) {
  value.emplace_back();
};

template <class... Params>
void writeAll(QalWriter& out, const std::tuple<Params&...>& params);
template <class... Params>
void readAll(QalReader& in, const std::tuple<Params&...>& params);

inline void write(QalWriter& out, int number) { out.writeInt(number); }
inline void write(QalWriter& out, uint8_t byte) { out.writeByte(byte); }
inline void write(QalWriter& out, float number) { out.writeFloat(number); }
inline void write(QalWriter& out, const std::string& text) { out.writeString(text); }
inline void write(QalWriter& out, Timestamp time) {
  out.writeInt(static_cast<int32_t>(time.milliseconds % kTimestampSplit));
  out.writeInt(static_cast<int32_t>(time.milliseconds / kTimestampSplit));
}
template <class T>
void write(QalWriter& out, const T& value) {
  if constexpr (kIsOptional<T>) {
    if (value) write(out, *value);
  } else if constexpr (kIsArray<T>) {
    out.writeShort(static_cast<int16_t>(value.size()));
    for (const auto& element : value) write(out, element);
  } else {
    writeAll(out, T::params(value));
  }
}

inline void read(QalReader& in, int& number) { number = in.readInt().value_or(0); }
inline void read(QalReader& in, uint8_t& byte) { byte = in.readByte().value_or(0); }
inline void read(QalReader& in, float& number) { number = in.readFloat().value_or(0); }
inline void read(QalReader& in, std::string& text) { text = in.readString().value_or(""); }
inline void read(QalReader& in, Timestamp& time) {
  const int64_t low = in.readInt().value_or(0);
  time.milliseconds = in.readInt().value_or(0) * kTimestampSplit + low;
}
// A count is the peer's word: no room is made for an element before the last one has been found.
template <class T>
void read(QalReader& in, T& value) {
  if constexpr (kIsArray<T>) {
    for (int left = in.readShort().value_or(0); left > 0 && !in.isDamaged(); --left)
      read(in, value.emplace_back());
  } else {
    readAll(in, T::params(value));
  }
}

template <class... Params>
void writeAll(QalWriter& out, const std::tuple<Params&...>& params) {
  constexpr int optionals = (0 + ... + kIsOptional<Params>);
  static_assert(optionals <= 8, "the mask is one byte");
  int mask = 0, place = 0;
  const auto mark = [&]<class T>(const T& value) {
    if constexpr (kIsOptional<T>) mask |= int{value.has_value()} << place++;
  };
  std::apply([&](const auto&... each) { (mark(each), ...); }, params);
  if (optionals > 0) out.writeByte(mask);
  std::apply([&](const auto&... each) { (write(out, each), ...); }, params);
}

template <class... Params>
void readAll(QalReader& in, const std::tuple<Params&...>& params) {
  const int mask = (kIsOptional<Params> || ...) ? in.readByte().value_or(0) : 0;
  int place = 0;
  const auto take = [&]<class T>(T& value) {
    if constexpr (!kIsOptional<T>)
      read(in, value);
    else if (mask >> place++ & 1)
      read(in, value.emplace());
  };
  std::apply([&](auto&... each) { (take(each), ...); }, params);
}

}  // namespace param

// All of a frame, with 0 for the length that isn't known yet.
template <class Message>
void serialize(const Message& message, int index, QalWriter& out) {
  out.writeShort(0);
  out.writeByte(Message::kType);
  out.writeByte(static_cast<int>(Message::kCode));
  out.writeShort(static_cast<int16_t>(index));
  param::writeAll(out, std::tuple_cat(Message::baseParams(message), Message::params(message)));
}

template <class Message>
std::string serializeBinary(const Message& message, int index = 0) {
  QalBinaryWriter out;
  serialize(message, index, out);
  out.setPosition(1);
  out.writeShort(static_cast<int16_t>(out.getData().size() - 2));
  return out.getData();
}

// The text form, which a game reads and never sends.
template <class Message>
std::string serializeText(const Message& message, int index) {
  QalDataWriter out;
  serialize(message, index, out);
  out.write(std::exchange(out.position, 0) - 1);
  return out.getJson();
}

template <class Message>
bool fitsFrame(const Message& message) {
  return serializeBinary(message).size() <= kLargestFrame;
}

// One frame goes to many players, each under an index of his own.
void setIndex(std::string& frame, int index);

// A frame that has arrived.
struct QalFrame {
  int length = 0, type = 0;
  NetCodes code{};
  int index = 0;
  std::unique_ptr<QalReader> reader;  // stands at the params

  // Once. Nothing when they are cut or of the wrong kinds.
  template <class Message>
  std::optional<Message> read() {
    Message message;
    param::readAll(*reader, std::tuple_cat(Message::baseParams(message), Message::params(message)));
    if (reader->isDamaged()) return {};
    return message;
  }
};
// Nothing without a whole header.
std::optional<QalFrame> deserializeBinary(std::string bytes);
std::optional<QalFrame> deserializeText(std::string_view json);

// A frame is ciphered whole, under the server's key; with an empty key it travels plain.
std::string cipherFrame(std::string_view frame, std::string_view key);
std::optional<std::string> decipherFrame(std::string_view bytes, std::string_view key);

}  // namespace vastel::protocol
