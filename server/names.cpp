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

constexpr size_t kMostNameBytes = 4 * Accounts::kLongestName;

// Characters, by the first and last of each stretch.
bool isAmong(std::u32string_view stretches, char32_t character) {
  for (size_t at = 0; at < stretches.size(); at += 2)
    if (character >= stretches[at] && character <= stretches[at + 1]) return true;
  return false;
}

// What names are written in: alphabets. All but that of Japanese and Korean lend one another the shapes of
// their letters: no word takes letters from two of them.
constexpr std::u32string_view kAlphabets[] = {U"々〆ぁゖゝゞァヺーヾ一鿿﨎﨩ｦﾟㄱㅣ가힣",
                                              U"AZazÀſƏƏƠơƯưȘțəəẞẞẠỹ",
                                              U"Άώ",
                                              U"ЀџҐӿ",
                                              U"Աև",
                                              U"აჰ",
                                              U"\u05D0\u05EA",              // Hebrew
                                              U"\u0621\u063A\u0641\u064A",  // Arabic
                                              U"\u0901\u0963",              // Hindi
                                              U"\u0E01\u0E4E"};             // Thai
// But for a whole part of a word, as in ДимаPRO: a single borrowed letter deceives, and of more than one
// those that are drawn alike are known.
constexpr size_t kLatin = 1, kCyrillic = 3;
// And signs: of a keyboard's all but quotes, the one before a number, and brackets, which mark a moderator.
constexpr std::string_view kBarred = "\"`\\/#[]{}";
constexpr std::u32string_view kSigns =
    U"’‘“”„«»¡¿–—…·•・°€£₽†∞"
    U"、。「」『』〜※◆◇■▲△▼▽！？（）～";
// Pictures: flags, emoji and their forerunners, but no crosses, circles, boxes, lines, asterisks or brackets
// that pass for a letter or a sign.
constexpr std::u32string_view kPictures =
    U"☀☆☔☯☸♬♰⚅⚐⚩⚭⛋⛍⛿✂✒✝✰❀❇❣❧⭐⭐"
    U"\U0001F1E6\U0001F1FF\U0001F300\U0001F6FF\U0001F900\U0001FAFF";
constexpr char32_t kAsPicture = 0xFE0F;  // stands behind one that is also a sign

// Letters that are drawn alike; the first stands for all. A capital I and the digit 1 pass for a small l, but
// a small i doesn't, so the three have a sign of their own. Capitals make no other name: where one has a
// twin, its small letter is beside it, too.
constexpr std::string_view kTwins =
    "AАΑᎪ BВΒᏴв CСϹᏟ DᎠ EЕΕᎬ GᏀ HНΗᎻнҺ JЈᎫ KКΚᏦкκĸ LԼᏞ MМΜᎷм NΝПΠ O0ОΟՕ PРΡᏢ QԚ RᎡГΓ SЅՏᏚ TТΤᎢтτ UՍ "
    "VѴᏙᏉ WԜᎳ XХΧ YУΥҮ ZΖᏃ aаαɑ bЬь cсϲ dԁ eе℮ fք gɡց hһհ iіιı¡ jјϳ nոռп oоοօ\u05E1\u0647\u110B pрρ qԛգզ "
    "rг sѕտ uυս vνѵ wԝ xхχ yуүγყ |lI1ІΙӀӏ\u05D5\u05DF\u0627\u1175丨 3ЗЭзэ '’‘ʼ “”„ ·・• ~〜 \u0326\u0327 "
    "ÆӔ æӕ ĐÐ ƏӘ əә ßβẞ ЛΛ ФΦ єε ӨΘ ҢӉ ңӊ "
    "ヘへ カ力 ニ二 エ工 ト卜 タ夕 ハ八 ロ口\u1106 -–—ー一\u1173";

// With one spelling for letters that only differ in width or style.
std::string normalForm(std::string_view text, int options) {
  utf8proc_uint8_t* form = nullptr;
  const auto length = utf8proc_map(
      reinterpret_cast<const utf8proc_uint8_t*>(text.data()), std::ssize(text), &form,
      static_cast<utf8proc_option_t>(UTF8PROC_STABLE | UTF8PROC_COMPAT | UTF8PROC_IGNORE | options));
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
    look += isAmong(kPictures, codeOf(letter)) ? "🙂" : twin == twins.end() ? letter : twin->second;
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
    if (isAmong(kAlphabets[number], letter)) return number;
  return {};
}

bool isSign(char32_t character) {
  return character < 0x7F ? character >= ' ' && kBarred.find(static_cast<char>(character)) == kBarred.npos
                          : kSigns.find(character) != kSigns.npos || isAmong(kPictures, character);
}

bool isWritten(std::string_view name) {
  std::vector<size_t> alphabets = {0};  // of each letter, between two ends
  char32_t before = 0;
  for (const std::string_view letter : lettersOf(name)) {
    const char32_t character = codeOf(letter);
    const std::optional<size_t> alphabet = alphabetOf(character);
    const bool isShape = character == kAsPicture && isAmong(kPictures, before);
    if (!alphabet && !isSign(character) && !isShape) return false;
    alphabets.push_back(alphabet.value_or(0));
    before = character;
  }
  alphabets.push_back(0);
  const auto isCommon = [](size_t alphabet) { return alphabet == kLatin || alphabet == kCyrillic; };
  for (size_t at = 2; at + 1 < alphabets.size(); ++at) {
    const size_t last = alphabets[at - 1], next = alphabets[at];
    if (last == next || last == 0 || next == 0) continue;
    if (!isCommon(last) || !isCommon(next) || alphabets[at - 2] != last || alphabets[at + 1] != next)
      return false;
  }
  return true;
}

}  // namespace

std::string Accounts::lookOf(std::string_view name) {
  return lookOfForm(normalForm(name, UTF8PROC_DECOMPOSE));
}

bool Accounts::isName(std::string_view name) {
  return !name.empty() && name.size() <= kMostNameBytes && engine::textLength(name) <= kLongestName &&
         name.front() != ' ' && name.back() != ' ' && name.find("  ") == name.npos &&
         name.find(": ") == name.npos &&  // or somebody else would seem to speak
         engine::isCleanText(name) && isWritten(name) && !looksLikeTheSystem(name);
}

}  // namespace vastel::local
