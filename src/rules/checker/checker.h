#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "base/value.h"

// Reads the shipped lists as their rooms do and says what means nothing there: a field that nobody knows, a
// key of actions where it does nothing, a value of another form, an id that nobody has. The tests ask for
// all of it; a test build logs it when the game starts.
namespace vastel::checker {

// What the fields of records mean, form by form (grammar.cpp).
const Value& grammar();

// Whether an id of a kind exists, in the words of the grammar: "item", "perk", "quest" …
bool isKnown(Key kind, const Value& id);

// The faults of one record that ought to have a form of the grammar; `who` names it in them.
std::vector<std::string> findFaults(const Value& record, Key form, const std::string& who);
// Those of all lists, each with its file and record.
std::vector<std::string> findFaults();

}  // namespace vastel::checker
