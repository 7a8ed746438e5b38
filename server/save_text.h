#pragma once

#include <map>
#include <string>

#include "base/value.h"

namespace vastel::local {

// A cloud save: an object with the members profile, data, or data1 to data3. The server keeps the texts as
// they came and reads only what it asks about: as tables they would take a multiple of their size. Broken
// bytes are replaced.
class SaveText {
 public:
  explicit SaveText(Value text);

  struct Member {
    size_t begin = 0, size = 0;  // in the text
    bool isTable = false;
    int count = 0;                 // of what it holds; of a text its bytes
    Value facts = Value::table();  // {timeInGame, gameId} of a survivor
  };
  bool isSound() const { return isSound_; }
  const Value& text() const { return text_; }
  const Member& operator[](std::string_view name) const;
  std::string_view textOf(const Member& member) const {
    return text_.text().substr(member.begin, member.size);
  }

 private:
  class Reader;
  Value text_;
  std::map<std::string, Member, std::less<>> members_;
  bool isSound_ = false;
};

}  // namespace vastel::local
