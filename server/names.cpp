#include <utf8proc.h>

#include <algorithm>
#include <map>
#include <memory>
#include <optional>

#include "accounts.h"
#include "base/text.h"
#include "engine/foreign_text.h"
#include "engine/text_layout.h"

// Which names a player may have, and what others take them for.
namespace vastel::local {

namespace {

constexpr size_t kMostBytes = 4 * Accounts::kLongestName;

// What names are written in: alphabets, each by the first and last letters of its stretches. All but that of
// Japanese and Korean lend one another the shapes of their letters: no word takes letters from two of them.
constexpr std::u32string_view kAlphabets[] = {U"々々ぁゖァヺーー一鿿ㄱㅣ가힣",
                                              U"AZazÀſƏƏƠơƯưȘțəəẠỹ",
                                              U"Άώ",
                                              U"ЀџҐӿ",
                                              U"Աև",
                                              U"აჰ",
                                              U"\u05D0\u05EA",              // Hebrew
                                              U"\u0621\u063A\u0641\u064A",  // Arabic
                                              U"\u0901\u0963",              // Hindi
                                              U"\u0E01\u0E4E"};             // Thai
// And signs: of a keyboard's all but quotes, the one before a number, and brackets, which mark a moderator.
constexpr std::string_view kBarred = "\"`\\/#[]{}";
constexpr std::u32string_view kSigns = U"’・★☆♥♡♪";
constexpr bool isEmoji(int32_t character) {
  return (character >= 0x1F300 && character <= 0x1F6FF) || (character >= 0x1F900 && character <= 0x1FAFF);
}

// Letters that are drawn alike; the first stands for all. A capital I and the digit 1 pass for a small l, but
// a small i doesn't, so the three have a sign of their own.
constexpr std::string_view kTwins =
    "AАΑᎪ BВΒᏴ CСϹᏟ DᎠ EЕΕᎬ GᏀ HНΗᎻ JЈᎫ KКΚᏦ LԼᏞ MМΜᎷ NΝ O0ОΟՕ PРΡᏢ QԚ RᎡ SЅՏᏚ TТΤᎢ UՍ VѴᏙᏉ WԜᎳ XХΧ YУΥҮ ZΖᏃ "
    "aаαɑ bЬ cсϲ dԁ eе℮ fք gɡց hһհ iіιı jјϳ nոռ oоοօ\u05E1\u0647\u110B pрρ qԛգզ sѕտ uυս vνѵ wԝ xхχ yуүγყ "
    "|lI1ІΙӀӏ\u05D5\u05DF\u0627\u1175丨 3З '’ \u0326\u0327 ÆӔ æӕ ĐÐ ƏӘ əә ßβ ГΓ ЛΛ ПΠ ФΦ кκĸ тτ єε ӨΘ ҢӉ ңӊ "
    "ヘへ カ力 ニ二 エ工 ト卜 タ夕 ハ八 ロ口\u1106 ー一\u1173";

// With one spelling for letters that only differ in width or style.
std::string normalForm(std::string_view text, int options) {
  utf8proc_uint8_t* form = nullptr;
  const auto length =
      utf8proc_map(reinterpret_cast<const utf8proc_uint8_t*>(text.data()), std::ssize(text), &form,
                   static_cast<utf8proc_option_t>(UTF8PROC_STABLE | UTF8PROC_COMPAT | options));
  const std::unique_ptr<utf8proc_uint8_t, decltype(&std::free)> owner(form, &std::free);
  return length > 0 ? std::string(reinterpret_cast<const char*>(form), length) : "";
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

int32_t codeOf(std::string_view letter) { return engine::characterAt(letter, 0).code; }

// Marks on one letter are drawn over one another, in whatever order and however often they come.
void sortMarks(std::vector<std::string_view>& letters) {
  const auto isMark = [](std::string_view letter) {
    return utf8proc_category(codeOf(letter)) == UTF8PROC_CATEGORY_MN;
  };
  for (auto from = letters.begin(); from != letters.end();) {
    from = std::find_if(from, letters.end(), isMark);
    const auto to = std::find_if_not(from, letters.end(), isMark);
    std::sort(from, to);
    from = letters.erase(std::unique(from, to), to);
  }
}

std::string lookOfForm(const std::string& form) {
  static const auto twins = [] {
    std::map<std::string_view, std::string_view> all;
    std::string_view first = " ";
    for (const std::string_view letter : lettersOf(kTwins)) {
      if (letter == " " || first == " ") first = letter;
      all[letter] = first;
    }
    return all;
  }();
  std::vector<std::string_view> letters = lettersOf(form);
  sortMarks(letters);
  std::string look;
  for (const std::string_view letter : letters) {
    const auto twin = twins.find(letter);
    look += isEmoji(codeOf(letter)) ? "🙂" : twin == twins.end() ? letter : twin->second;
  }
  return engine::lowerCase(look);
}

bool looksLikeTheSystem(std::string_view name) {
  std::string look = lookOfForm(normalForm(name, UTF8PROC_DECOMPOSE | UTF8PROC_STRIPMARK));
  for (const std::string_view twin : {"|", "ł"}) look = replaceAll(std::move(look), twin, "l");
  return look.find("vastel") != look.npos;
}

// Its number; nothing for what is no letter of any.
std::optional<size_t> alphabetOf(char32_t letter) {
  const auto kind = utf8proc_category(static_cast<int32_t>(letter));
  if (kind < UTF8PROC_CATEGORY_LU || kind > UTF8PROC_CATEGORY_MC) return {};
  for (size_t number = 0; number < std::size(kAlphabets); ++number)
    for (size_t at = 0; at < kAlphabets[number].size(); at += 2)
      if (letter >= kAlphabets[number][at] && letter <= kAlphabets[number][at + 1]) return number;
  return {};
}

bool isSign(int32_t character) {
  return character < 0x7F ? character >= ' ' && kBarred.find(static_cast<char>(character)) == kBarred.npos
                          : kSigns.find(character) != kSigns.npos || isEmoji(character);
}

bool isWritten(std::string_view name) {
  size_t word = 0;
  for (const std::string_view letter : lettersOf(name)) {
    const std::optional<size_t> alphabet = alphabetOf(codeOf(letter));
    if (!alphabet && !isSign(codeOf(letter))) return false;
    const size_t before = std::exchange(word, alphabet.value_or(0));
    if (word > 0 && before > 0 && word != before) return false;
  }
  return true;
}

}  // namespace

std::string Accounts::lookOf(std::string_view name) {
  return lookOfForm(normalForm(name, UTF8PROC_DECOMPOSE));
}

bool Accounts::isName(std::string_view name) {
  return !name.empty() && name.size() <= kMostBytes && engine::textLength(name) <= kLongestName &&
         name.front() != ' ' && name.back() != ' ' && name.find("  ") == name.npos &&
         engine::isCleanText(name) && isWritten(name) && !looksLikeTheSystem(name);
}

}  // namespace vastel::local
