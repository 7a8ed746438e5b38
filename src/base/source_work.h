#pragma once

#include <string>
#include <string_view>

#include "base/value.h"

// Writes content lists back in the notation in which they are shipped; readList reads what is written here as
// the same data. The editors compose their files of these pieces: "return {", the records with a comma and a
// line break between them, "}".
namespace vastel::sourceWork {

// A deep copy for export, without the links to owners under "parent" and without live objects.
Value copyObj(const Value& value);

std::string valueToSource(const Value& value);
// Positions first, then the named fields by name.
std::string tableToSource(const Value& table, std::string_view separator = ",", std::string_view indent = "");
// A record: its numbers first, then texts, flags and tables, in each the fields that matter most first;
// keepOrder leaves the fields as they are.
std::string eventToSource(const Value& record, std::string_view separator = ",", bool isCompact = false,
                          bool keepOrder = false);
// A list by id: one line a key, in ascending order, or in its own order with compact records; the caller
// writes the braces.
std::string listToSource(const Value& list);
std::string itemListToSource(const Value& list);
// A whole file of records.
std::string fileToSource(const Value& list);

}  // namespace vastel::sourceWork
