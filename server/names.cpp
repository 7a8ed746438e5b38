#include <utf8proc.h>

#include <algorithm>
#include <map>
#include <memory>

#include "accounts.h"
#include "base/text.h"
#include "engine/foreign_text.h"
#include "engine/text_layout.h"

// Which names a player may have, and what others take them for.
namespace vastel::local {

namespace {

constexpr size_t kMostBytes = 4 * Accounts::kLongestName;

// Quotes, the sign before a number, brackets, joiners, and blanks that look like a plain one or like nothing.
constexpr std::string_view kBarred[] = {
    "\"",     "'",      "`",      "\\",     "/",      "#",      "\n",     "[",      "]",      "{",
    "}",      "\u2045", "\u2046", "\u3010", "\u3011", "\u3014", "\u3015", "\uFF3B", "\uFF3D", "\u301A",
    "\u301B", "\u27E6", "\u27E7", "\u298B", "\u298C", "\u2772", "\u2773", "\u200C", "\u200D", "  ",
    "\u00A0", "\u1680", "\u2000", "\u2001", "\u2002", "\u2003", "\u2004", "\u2005", "\u2006", "\u2007",
    "\u2008", "\u2009", "\u200A", "\u202F", "\u205F", "\u3000"};

// Each letter with those of other alphabets that are drawn like it: Cyrillic, Greek, Armenian, Cherokee. A
// capital I and the digit 1 pass for a small l, but a small i doesn't, so the three have a sign of their own.
constexpr std::pair<char, std::string_view> kTwins[] = {
    {'A', "АΑᎪ"}, {'B', "ВΒᏴ"},    {'C', "СϹᏟ"}, {'E', "ЕΕᎬ"}, {'H', "НΗᎻ"}, {'J', "ЈᎫ"},  {'K', "КΚᏦ"},
    {'M', "МΜᎷ"}, {'N', "Ν"},      {'O', "ОΟՕ"}, {'P', "РΡᏢ"}, {'S', "ЅՏᏚ"}, {'T', "ТΤᎢ"}, {'V', "ѴᏙᏉ"},
    {'W', "ԜᎳ"},  {'X', "ХΧ"},     {'Y', "УΥҮ"}, {'Z', "ΖᏃ"},  {'a', "аαɑ"}, {'c', "сϲ"},  {'d', "ԁ"},
    {'e', "е℮"},  {'g', "ɡց"},     {'h', "һհ"},  {'i', "іιı"}, {'j', "јϳ"},  {'n', "ո"},   {'o', "оοօ"},
    {'p', "рρ"},  {'q', "ԛ"},      {'s', "ѕ"},   {'u', "υս"},  {'v', "νѵ"},  {'w', "ԝ"},   {'x', "хχ"},
    {'y', "уү"},  {'|', "lI1ІΙӀӏ"}};

// With one spelling for letters that only differ in width or style.
std::string normalForm(std::string_view text, int options) {
  utf8proc_uint8_t* form = nullptr;
  const auto length =
      utf8proc_map(reinterpret_cast<const utf8proc_uint8_t*>(text.data()), std::ssize(text), &form,
                   static_cast<utf8proc_option_t>(UTF8PROC_STABLE | UTF8PROC_COMPAT | options));
  const std::unique_ptr<utf8proc_uint8_t, decltype(&std::free)> owner(form, &std::free);
  return length > 0 ? std::string(reinterpret_cast<const char*>(form), length) : "";
}

// Wide, framed or slanted ones, and those whose accent stands apart: a second spelling of somebody's name.
bool hasStyledLetters(std::string_view name) {
  const auto countPlain = [](std::string_view text) {
    return std::count_if(text.begin(), text.end(), [](unsigned char letter) { return std::isalnum(letter); });
  };
  return countPlain(normalForm(name, UTF8PROC_COMPOSE)) != countPlain(name);
}

// The letters of a text, each with all its bytes.
std::vector<std::string_view> lettersOf(std::string_view text) {
  std::vector<std::string_view> letters;
  for (size_t at = 0; at < text.size(); at += letters.back().size()) {
    size_t end = at + 1;
    while (end < text.size() && (text[end] & 0xC0) == 0x80) ++end;
    letters.push_back(text.substr(at, end - at));
  }
  return letters;
}

std::string lookOfForm(const std::string& form) {
  static const auto twins = [] {
    std::map<std::string_view, char> all;
    for (const auto& [letter, others] : kTwins)
      for (const std::string_view other : lettersOf(others)) all[other] = letter;
    return all;
  }();
  std::string look;
  for (const std::string_view letter : lettersOf(form)) {
    const auto twin = twins.find(letter);
    twin == twins.end() ? look += letter : look += twin->second;
  }
  return engine::lowerCase(look);
}

bool looksLikeTheSystem(std::string_view name) {
  std::string look = lookOfForm(normalForm(name, UTF8PROC_DECOMPOSE | UTF8PROC_STRIPMARK));
  for (const std::string_view twin : {"|", "ł"}) look = replaceAll(std::move(look), twin, "l");
  return look.find("vastel") != look.npos;
}

}  // namespace

std::string Accounts::lookOf(std::string_view name) {
  return lookOfForm(normalForm(name, UTF8PROC_DECOMPOSE));
}

bool Accounts::isName(std::string_view name) {
  const auto isIn = [name](std::string_view sign) { return name.find(sign) != name.npos; };
  return !name.empty() && name.size() <= kMostBytes && engine::textLength(name) <= kLongestName &&
         name.front() != ' ' && name.back() != ' ' && engine::isCleanText(name) &&
         std::none_of(std::begin(kBarred), std::end(kBarred), isIn) && !hasStyledLetters(name) &&
         !looksLikeTheSystem(name);
}

}  // namespace vastel::local
