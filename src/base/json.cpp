#include "base/json.h"

#include <rapidjson/reader.h>
#include <rapidjson/stringbuffer.h>
#include <rapidjson/writer.h>

#include <cmath>

#include "engine/files.h"
#include "engine/log.h"

namespace vastel {

namespace {

constexpr int kDeepest = 1000;

using Writer = rapidjson::Writer<rapidjson::StringBuffer, rapidjson::UTF8<>, rapidjson::UTF8<>,
                                 rapidjson::CrtAllocator, rapidjson::kWriteNoFlags>;

bool isWritten(const Value& value) {
  return !value.isNothing() && !value.isObject() && !(value.isNumber() && !std::isfinite(value.number()));
}

void writeText(Writer& out, std::string_view text) {
  out.String(text.data(), static_cast<rapidjson::SizeType>(text.size()));
}

void writeNumber(Writer& out, double number) {
  if (number == std::floor(number) && std::abs(number) < 1e15)
    out.Int64(static_cast<int64_t>(number));
  else
    out.Double(number);
}

void write(Writer& out, const Value& value, int depth);

void writeTable(Writer& out, const Value& value, int depth) {
  const Table& table = *value.tableOrNull();
  const int length = table.length();
  if (length > 0 && length == table.count()) {
    out.StartArray();
    for (int i = 0; i < length; ++i) write(out, table.positions()[i], depth);
    out.EndArray();
    return;
  }
  out.StartObject();
  for (const auto& [key, field] : value) {
    if (!isWritten(field)) continue;
    if (key.isName())
      writeText(out, key.name());
    else
      writeText(out, key.text());
    write(out, field, depth);
  }
  out.EndObject();
}

void write(Writer& out, const Value& value, int depth) {
  if (!isWritten(value) || depth > kDeepest) {
    if (depth > kDeepest) engine::logOnce("A record that contains itself was cut when it was written.");
    out.Null();
  } else if (value.isTable()) {
    writeTable(out, value, depth + 1);
  } else if (value.isText()) {
    writeText(out, value.text());
  } else if (value.isNumber()) {
    writeNumber(out, value.number());
  } else {
    out.Bool(static_cast<bool>(value));
  }
}

// Takes what the JSON reader meets. The contents of open tables wait on stacks, where they are made, so that
// each table is filled in one go.
class Builder : public rapidjson::BaseReaderHandler<rapidjson::UTF8<>, Builder> {
 public:
  bool Null() { return add(Value()); }
  bool Bool(bool flag) { return add(flag); }
  bool Int(int number) { return add(number); }
  bool Uint(unsigned number) { return add(number); }
  bool Int64(int64_t number) { return add(number); }
  bool Uint64(uint64_t number) { return add(number); }
  bool Double(double number) { return add(number); }
  bool String(const char* text, rapidjson::SizeType size, bool) { return add(std::string_view(text, size)); }
  bool Key(const char* text, rapidjson::SizeType size, bool) {
    keys_.add(std::string_view(text, size));
    return true;
  }
  bool StartObject() { return ++depth_ <= 2 * kDeepest; }
  bool StartArray() { return ++depth_ <= 2 * kDeepest; }
  bool EndObject(rapidjson::SizeType size) {
    auto made = engine::make<Table>();
    made->fill(keys_, keys_.size() - size, values_);
    return close(std::move(made));
  }
  bool EndArray(rapidjson::SizeType size) {
    auto made = engine::make<Table>();
    made->fill(values_, values_.size() - size);
    return close(std::move(made));
  }
  Value take() { return values_.size() == 1 ? std::move(values_.back()) : Value(); }

 private:
  template <class T>
  bool add(T&& value) {
    values_.add(std::forward<T>(value));
    return true;
  }
  bool close(engine::Ref<Table> made) {
    --depth_;
    return add(std::move(made));
  }
  Row<Value> values_;
  Row<vastel::Key> keys_;
  int depth_ = 0;
};

}  // namespace

std::string toJson(const Value& value) {
  rapidjson::StringBuffer text;
  Writer out(text);
  write(out, value, 0);
  return {text.GetString(), text.GetSize()};
}

Value fromJson(std::string_view text) {
  Builder builder;
  rapidjson::Reader reader;
  rapidjson::MemoryStream stream(text.data(), text.size());
  rapidjson::EncodedInputStream<rapidjson::UTF8<>, rapidjson::MemoryStream> input(stream);
  constexpr unsigned kFlags = rapidjson::kParseIterativeFlag | rapidjson::kParseFullPrecisionFlag;
  return reader.Parse<kFlags>(input, builder) ? builder.take() : Value();
}

std::string setAside(std::string_view name) {
  if (!engine::fileExists(name)) return {};
  for (int number = 1;; ++number) {
    std::string other = std::string(name) + ".damaged" + std::to_string(number);
    if (engine::fileExists(other)) continue;
    if (!engine::renameFile(name, other)) return {};
    engine::log("The file " + std::string(name) + " could not be used and is now called " + other + ".");
    return other;
  }
}

}  // namespace vastel
