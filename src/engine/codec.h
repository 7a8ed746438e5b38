#pragma once

#include <memory>
#include <optional>
#include <string>
#include <string_view>

struct evp_cipher_ctx_st;

// Encodings, ciphers and digests. All take and give bytes as strings; digests are lower-case hexadecimal.
namespace engine {

std::string toBase64(std::string_view bytes, bool isUrlSafe = false);
std::optional<std::string> fromBase64(std::string_view text);  // either alphabet

std::string toHex(std::string_view bytes);
std::string fromHex(std::string_view text);  // up to the first character that is no digit

// AES-256-CBC with PKCS#7 padding. A key is filled up with zeros to 32 bytes, a vector to 16; longer ones are
// cut.
std::string encryptAes(std::string_view plain, std::string_view key, std::string_view vector);
std::optional<std::string> decryptAes(std::string_view cipher, std::string_view key, std::string_view vector);
// The first in pieces, of which all but the last are whole blocks of 16 bytes.
using CipherState = std::unique_ptr<evp_cipher_ctx_st, void (*)(evp_cipher_ctx_st*)>;
class Encryption {
 public:
  Encryption(std::string_view key, std::string_view vector);
  std::string add(std::string piece);
  std::string finish(std::string last);

 private:
  CipherState cipher_;
};

std::string md5(std::string_view bytes);
std::string sha1(std::string_view bytes);
std::string hmacSha512(std::string_view bytes, std::string_view key);
std::string hmacMd5(std::string_view bytes, std::string_view key);
// Compares without telling by its duration where two texts differ.
bool isEqualSecret(std::string_view a, std::string_view b);
// Bytes that nobody can guess.
std::string secureRandom(int count);

}  // namespace engine
