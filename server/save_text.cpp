/*
 * Finds the parts of a cloud save in one pass over its JSON, without building a tree. The Reader
 * gets rapidjson's events, follows the depth of brackets and notes in members_ where each known
 * member lies, how much it holds and a few facts. These positions count within text_, so the two
 * must change together. The constructor does all the reading, a second time if the bytes had to be
 * cleaned; later calls only look things up.
 */
#include "save_text.h"

#include <rapidjson/reader.h>

#include <algorithm>
#include <array>

#include "engine/foreign_text.h"

namespace vastel::local {

namespace {

constexpr int kDeepest = 1000;  // as deep as a game writes
constexpr std::array<std::string_view, 5> kMembers = {"profile", "data", "data1", "data2", "data3"};
constexpr std::array<std::string_view, 2> kFacts = {"timeInGame", "gameId"};

// Returns the view from the constant list, not the argument, which points into the parser's buffer
// and is gone after the event. So fact_ can be kept until its value comes.
template <class Names>
std::string_view oneOf(const Names& names, std::string_view name) {
  const auto found = std::find(names.begin(), names.end(), name);
  return found == names.end() ? std::string_view() : *found;
}

}  // namespace

// Level 1 holds the members, level 2 what they hold.
class SaveText::Reader : public rapidjson::BaseReaderHandler<rapidjson::UTF8<>, Reader> {
 public:
  explicit Reader(SaveText& save)
      : save_(save), stream_(save.text_.text().data(), save.text_.text().size()) {}

  rapidjson::ParseErrorCode read() {
    // The iterative parser keeps its state on the heap, so deep nesting cannot use up the call
    // stack. Without the encoding check the constructor would never learn that bytes need
    // cleaning.
    constexpr unsigned kFlags = rapidjson::kParseIterativeFlag | rapidjson::kParseValidateEncodingFlag;
    rapidjson::Reader reader;
    const bool isRead = !reader.Parse<kFlags>(stream_, *this).IsError();
    save_.isSound_ = isRead && isObject_;
    return reader.GetParseErrorCode();
  }

  bool Null() { return true; }
  bool Bool(bool flag) { return add(flag, flag ? 1 : 0); }
  bool Int(int number) { return add(number); }
  bool Uint(unsigned number) { return add(number); }
  bool Int64(int64_t number) { return add(number); }
  bool Uint64(uint64_t number) { return add(number); }
  bool Double(double number) { return add(number); }
  bool String(const char* text, rapidjson::SizeType size, bool) {
    return add(std::string_view(text, size), static_cast<int>(size));
  }
  bool Key(const char* text, rapidjson::SizeType size, bool) {
    const std::string_view name(text, size);
    if (depth_ == 1) {
      const std::string_view member = oneOf(kMembers, name);
      // The stream stands just behind the key here. Assigning a new Member drops what an earlier
      // member of the same name left, so the last one counts. The pointer stays good because a
      // map's nodes don't move.
      member_ = member.empty() ? nullptr : &(save_.members_[std::string(member)] = {.begin = stream_.Tell()});
    } else if (depth_ == 2) {
      fact_ = oneOf(kFacts, name);
    }
    return true;
  }
  bool StartObject() {
    isObject_ = isObject_ || depth_ == 0;
    return open();
  }
  bool StartArray() { return open(); }
  bool EndObject(rapidjson::SizeType) { return close(); }
  bool EndArray(rapidjson::SizeType) { return close(); }

 private:
  template <class T>
  bool add(const T& value, int count = 1) {
    if (!member_) return true;
    // A plain value right under the member's name: a text counts its bytes, a number 1, false 0.
    if (depth_ == 1) member_->count = count;
    if (depth_ != 2) return true;
    ++member_->count;
    if (!fact_.empty()) member_->facts.set(fact_, value);
    return true;
  }
  bool open() {
    if (depth_ == 2 && member_) ++member_->count;
    // Otherwise a fact's name would pass to values inside the bracket.
    fact_ = {};
    // False makes rapidjson stop with an error, so a save nested too deeply is not sound.
    return ++depth_ <= 2 * kDeepest;
  }
  // The reader stands before the bracket.
  bool close() {
    if (--depth_ != 1 || !member_) return true;
    // Skips the colon and blanks behind the key. In {"data":[1]} the search starts at 7 and finds
    // 8; the closing bracket is at 10, so the size is 10 + 1 - 8 = 3.
    const size_t begin = save_.text_.text().find_first_of("{[", member_->begin);
    *member_ = {begin, stream_.Tell() + 1 - begin, true, member_->count, std::move(member_->facts)};
    return true;
  }

  SaveText& save_;
  rapidjson::MemoryStream stream_;
  Member* member_ = nullptr;
  std::string_view fact_;
  int depth_ = 0;
  bool isObject_ = false;
};

SaveText::SaveText(Value text) : text_(std::move(text)) {
  if (Reader(*this).read() != rapidjson::kParseErrorStringInvalidEncoding) return;
  text_ = engine::cleanText(text_.text());
  members_.clear();
  // Needs a new Reader, as the old one holds a stream over the former text and a half-finished
  // state.
  Reader(*this).read();
}

// An absent name gives the shared empty Member, whose textOf() is empty. Members noted before a
// parse error stay, so isSound() has to be asked as well.
const SaveText::Member& SaveText::operator[](std::string_view name) const {
  static const Member none;
  const auto found = members_.find(name);
  return found == members_.end() ? none : found->second;
}

}  // namespace vastel::local
