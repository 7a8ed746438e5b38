#include "engine/codec.h"

#include <openssl/crypto.h>
#include <openssl/evp.h>
#include <openssl/hmac.h>
#include <openssl/rand.h>

#include <algorithm>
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

std::optional<std::string> runAes(bool isEncrypting, std::string_view input, std::string_view key,
                                  std::string_view vector) {
  std::string wholeKey(key), wholeVector(vector);
  wholeKey.resize(32), wholeVector.resize(16);
  const std::unique_ptr<EVP_CIPHER_CTX, decltype(&EVP_CIPHER_CTX_free)> cipher(EVP_CIPHER_CTX_new(),
                                                                               &EVP_CIPHER_CTX_free);
  std::string output(input.size() + 16, '\0');
  int length = 0, rest = 0;
  if (!EVP_CipherInit_ex(cipher.get(), EVP_aes_256_cbc(), nullptr, bytesOf(wholeKey), bytesOf(wholeVector),
                         isEncrypting) ||
      !EVP_CipherUpdate(cipher.get(), bytesOf(output), &length, bytesOf(input), int(input.size())) ||
      !EVP_CipherFinal_ex(cipher.get(), bytesOf(output) + length, &rest))
    return {};
  output.resize(length + rest);
  return output;
}

}  // namespace

std::string toBase64(std::string_view bytes, bool isUrlSafe) {
  std::string text((bytes.size() + 2) / 3 * 4 + 1, '\0');  // the encoder ends its text with a zero
  text.resize(EVP_EncodeBlock(bytesOf(text), bytesOf(bytes), int(bytes.size())));
  if (isUrlSafe) {
    std::replace(text.begin(), text.end(), '+', '-');
    std::replace(text.begin(), text.end(), '/', '_');
  }
  return text;
}

std::optional<std::string> fromBase64(std::string_view text) {
  std::string plain;
  plain.reserve(text.size() + 3);
  plain = text;
  std::erase_if(plain, [](char c) { return c <= ' ' && std::isspace(static_cast<unsigned char>(c)); });
  for (char& c : plain) c = c == '-' ? '+' : c == '_' ? '/' : c;
  for (int i = 0; i < 2 && plain.ends_with('='); ++i) plain.pop_back();
  if (plain.find('=') != plain.npos || plain.size() % 4 == 1) return {};
  const size_t length = plain.size() * 3 / 4;
  plain.resize((plain.size() + 3) / 4 * 4, '=');
  std::string bytes(plain.size() / 4 * 3, '\0');
  if (EVP_DecodeBlock(bytesOf(bytes), bytesOf(std::string_view(plain)), int(plain.size())) < 0) return {};
  bytes.resize(length);
  return bytes;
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
    if (std::from_chars(text.data() + i, end, byte, 16).ptr != end) break;
    bytes += char(byte);
  }
  return bytes;
}

std::string encryptAes(std::string_view plain, std::string_view key, std::string_view vector) {
  return runAes(true, plain, key, vector).value();
}

std::optional<std::string> decryptAes(std::string_view cipher, std::string_view key,
                                      std::string_view vector) {
  if (cipher.empty()) return {};
  return runAes(false, cipher, key, vector);
}

std::string md5(std::string_view bytes) { return digest(bytes, EVP_md5()); }
std::string sha1(std::string_view bytes) { return digest(bytes, EVP_sha1()); }
std::string hmacSha512(std::string_view bytes, std::string_view key) {
  return hmac(bytes, key, EVP_sha512());
}
std::string hmacMd5(std::string_view bytes, std::string_view key) { return hmac(bytes, key, EVP_md5()); }

bool isEqualSecret(std::string_view a, std::string_view b) {
  return a.size() == b.size() && CRYPTO_memcmp(a.data(), b.data(), a.size()) == 0;
}

std::string secureRandom(int count) {
  std::string bytes(count, '\0');
  if (RAND_bytes(bytesOf(bytes), count) != 1) throw std::runtime_error("The system gives no random bytes");
  return bytes;
}

}  // namespace engine
