#pragma once

#include <string>

#include "rules/battle/terms.h"

// Effects and perks in words.
namespace vastel::battle {

struct Description {
  // One thing that it does: a value key, "damage", "healing", "durationInRound" …
  struct Line {
    Key id;
    Value amount;
    std::string text;
  };
  std::string name;
  std::string text;  // all lines, one below the other
  std::vector<Line> effectList;

  void add(const std::string& line) { text += (text.empty() || line.empty() ? "" : "\n") + line; }
  void add(Key id, Value amount, const std::string& line) {
    add(line);
    effectList.push_back({id, std::move(amount), line});
  }
};

// So many of one effect: on a carrier with its shares and his resistance, else in plain numbers.
Description getDescription(const Effect& effect, const Unit* carrier = nullptr, int stack = 1);
// At the level that it has for a carrier, at least the first.
Description getDescription(const Perk& perk, const Unit* carrier = nullptr);
// Of a perk of the catalogue; empty for an unknown one.
Description getPerkDescription(Key perkId);

}  // namespace vastel::battle
