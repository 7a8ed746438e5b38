/*
 * Wraps OpenSSL's ciphers, digests and random bytes, and reads and writes Base64 and hexadecimal.
 * Encryption and decryption share one path: makeCipher sets up the state, cipherWhole runs bytes
 * through it in place, and cipherLast also settles the padding. Bad input from outside comes back
 * as an empty optional or a shortened text, while a failing library call in a cipher or the random
 * source throws.
 */
#include "engine/codec.h"

#include <openssl/crypto.h>
#include <openssl/evp.h>
#include <openssl/hmac.h>
#include <openssl/rand.h>

#include <algorithm>
#include <array>
#include <cctype>
#include <charconv>
#include <memory>
#include <stdexcept>

namespace engine {
namespace {

const unsigned char* bytesOf(std::string_view text) {
  return reinterpret_cast<const unsigned char*>(text.data());
}
unsigned char* bytesOf(std::string& text) { return reinterpret_cast<unsigned char*>(text.data()); }

std::string digest(std::string_view bytes, const EVP_MD* kind) {
  unsigned char result[EVP_MAX_MD_SIZE];
  unsigned length = 0;
  EVP_Digest(bytes.data(), bytes.size(), result, &length, kind, nullptr);
  return toHex({reinterpret_cast<const char*>(result), length});
}

std::string hmac(std::string_view bytes, std::string_view key, const EVP_MD* kind) {
  unsigned char result[EVP_MAX_MD_SIZE];
  unsigned length = 0;
  HMAC(kind, key.data(), int(key.size()), bytesOf(bytes), bytes.size(), result, &length);
  return toHex({reinterpret_cast<const char*>(result), length});
}

// The context keeps its own form of key and vector, so the filled-up copies may go on return. Its
// deleter frees it on the throw as well.
CipherState makeCipher(bool isEncrypting, std::string_view key, std::string_view vector) {
  std::string wholeKey(key), wholeVector(vector);
  wholeKey.resize(32), wholeVector.resize(16);
  CipherState cipher(EVP_CIPHER_CTX_new(), &EVP_CIPHER_CTX_free);
  if (!EVP_CipherInit_ex(cipher.get(), EVP_aes_256_cbc(), nullptr, bytesOf(wholeKey), bytesOf(wholeVector),
                         isEncrypting))
    throw std::runtime_error("The system has no AES");
  return cipher;
}

// Both work in place, where the bytes are still at hand.
std::string cipherWhole(EVP_CIPHER_CTX& cipher, std::string text, size_t room = 0) {
  // The result overwrites the input, which is right only while no part of a block is left over
  // from an earlier call; otherwise more could come out than went in.
  const size_t size = text.size();
  int length = 0;
  text.resize(size + room);
  if (!EVP_CipherUpdate(&cipher, bytesOf(text), &length, bytesOf(text), int(size)))
    throw std::runtime_error("The cipher takes no more");
  text.resize(length + room);
  return text;
}
std::optional<std::string> cipherLast(EVP_CIPHER_CTX& cipher, std::string text) {
  constexpr size_t kBlock = 16;
  // The spare block takes what the final call writes. Encrypting 20 bytes gives 16 here and 16 at
  // the end; 16 bytes also become 32, as padding is always added.
  text = cipherWhole(cipher, std::move(text), kBlock);
  const size_t size = text.size() - kBlock;
  int length = 0;
  // When decrypting, this fails if the length is no multiple of 16 or the padding does not fit.
  if (!EVP_CipherFinal_ex(&cipher, bytesOf(text) + size, &length)) return {};
  text.resize(size + length);
  return text;
}

// What each sign of either Base64 alphabet stands for; -1 when it is none.
constexpr std::array<int8_t, 256> kBits = [] {
  std::array<int8_t, 256> bits{};
  bits.fill(-1);
  int8_t next = 0;
  // The loop also meets the zero that ends the literal; without the test it would count as a sign.
  for (const unsigned char sign : "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/")
    if (sign) bits[sign] = next++;
  bits['-'] = bits['+'], bits['_'] = bits['/'];
  return bits;
}();

std::optional<std::string> readSigns(std::string_view text) {
  for (int i = 0; i < 2 && text.ends_with('='); ++i) text.remove_suffix(1);
  // One sign left over holds 6 bits, too few for a byte.
  if (text.size() % 4 == 1) return {};
  // Room for all whole groups and for the last one, which is written even when nothing is left
  // over.
  std::string bytes(text.size() / 4 * 3 + 3, '\0');
  char* to = bytes.data();
  int seen = 0;
  const auto read = [&](const unsigned char* four) {
    const int a = kBits[four[0]], b = kBits[four[1]], c = kBits[four[2]], d = kBits[four[3]];
    // A -1 from any sign makes this negative for good, so one test at the end does for all.
    seen |= a | b | c | d;
    *to++ = static_cast<char>(a << 2 | b >> 4);
    *to++ = static_cast<char>(b << 4 | c >> 2);
    *to++ = static_cast<char>(c << 6 | d);
  };
  const size_t whole = text.size() / 4 * 4;
  for (size_t at = 0; at < whole; at += 4) read(bytesOf(text) + at);
  std::string last(text.substr(whole));
  // A stands for zero bits. "TWE=" is read as "TWEA", giving "Ma" and a zero byte, which the final
  // size of 3 * 3 / 4 = 2 cuts off.
  last.resize(4, 'A');
  read(bytesOf(std::string_view(last)));
  if (seen < 0) return {};
  bytes.resize(text.size() * 3 / 4);
  return bytes;
}

}  // namespace

std::string toBase64(std::string_view bytes, bool isUrlSafe) {
  std::string text((bytes.size() + 2) / 3 * 4 + 1, '\0');  // the encoder ends its text with a zero
  text.resize(EVP_EncodeBlock(bytesOf(text), bytesOf(bytes), int(bytes.size())));
  // Only the two signs change; the closing = stay.
  if (isUrlSafe) {
    std::replace(text.begin(), text.end(), '+', '-');
    std::replace(text.begin(), text.end(), '/', '_');
  }
  return text;
}

std::optional<std::string> fromBase64(std::string_view text) {
  std::optional<std::string> bytes = readSigns(text);
  if (bytes) return bytes;
  std::string signs(text);
  // Blanks are removed only after a first failure, so text without them is not copied. Where there
  // were none, a second try could not end differently.
  const size_t blanks = std::erase_if(signs, [](unsigned char c) { return std::isspace(c); });
  return blanks > 0 ? readSigns(signs) : std::nullopt;
}

std::string toHex(std::string_view bytes) {
  std::string text;
  text.reserve(bytes.size() * 2);
  for (const unsigned char byte : bytes) {
    text += "0123456789abcdef"[byte >> 4];
    text += "0123456789abcdef"[byte & 15];
  }
  return text;
}

std::string fromHex(std::string_view text) {
  std::string bytes;
  for (size_t i = 0; i + 1 < text.size(); i += 2) {
    unsigned char byte = 0;
    const char* end = text.data() + i + 2;
    // Both characters must be digits, or reading stops before the pair. A single digit at the end
    // is dropped: "4a6" gives one byte.
    if (std::from_chars(text.data() + i, end, byte, 16).ptr != end) break;
    bytes += char(byte);
  }
  return bytes;
}

Encryption::Encryption(std::string_view key, std::string_view vector)
    : cipher_(makeCipher(true, key, vector)) {}

// The state carries the chaining from piece to piece, so the joined results equal those of one
// call. Whole blocks come back at their own length.
std::string Encryption::add(std::string piece) { return cipherWhole(*cipher_, std::move(piece)); }

// Called once, after all pieces, even with an empty text: that still yields the block of padding.
std::string Encryption::finish(std::string last) { return cipherLast(*cipher_, std::move(last)).value(); }

std::string encryptAes(std::string_view plain, std::string_view key, std::string_view vector) {
  return Encryption(key, vector).finish(std::string(plain));
}

std::optional<std::string> decryptAes(std::string_view cipher, std::string_view key,
                                      std::string_view vector) {
  // Even an empty plain text encrypts to 16 bytes, so nothing can have led to this.
  if (cipher.empty()) return {};
  return cipherLast(*makeCipher(false, key, vector), std::string(cipher));
}

std::string md5(std::string_view bytes) { return digest(bytes, EVP_md5()); }
std::string sha1(std::string_view bytes) { return digest(bytes, EVP_sha1()); }
std::string hmacSha512(std::string_view bytes, std::string_view key) {
  return hmac(bytes, key, EVP_sha512());
}
std::string hmacMd5(std::string_view bytes, std::string_view key) { return hmac(bytes, key, EVP_md5()); }

bool isEqualSecret(std::string_view a, std::string_view b) {
  // The lengths must match first, as the comparison reads the same count from both.
  return a.size() == b.size() && CRYPTO_memcmp(a.data(), b.data(), a.size()) == 0;
}

std::string secureRandom(int count) {
  std::string bytes(count, '\0');
  // Throws rather than handing out the zeros that the text was filled with.
  if (RAND_bytes(bytesOf(bytes), count) != 1) throw std::runtime_error("The system gives no random bytes");
  return bytes;
}

}  // namespace engine
