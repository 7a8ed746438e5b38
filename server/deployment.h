#pragma once

#include <string>

namespace vastel::local {

// The secrets of one server. They are made at its first start and kept in its deployment.json.
struct Deployment {
  std::string masterKey;   // ciphers the master server's requests
  std::string mailToken;   // the last segment of the mail's paths
  std::string gameKey;     // ciphers the game server's frames
  std::string paymentKey;  // turns a login into the customer id of card payments
  std::string receiptKey;  // the test store signs its receipts with it
  bool isKept = false;     // false when the file could not be written: the next start has other keys
};

// Reads the deployment of the server whose files lie in that folder of the documents, "" or ending in a
// slash, and makes what it lacks. Other games know these keys, so a file that is there and can't be used is
// an error that says why. Only the server inside a game, whose keys nobody else knows, then startsAnew.
Deployment deploy(const std::string& folder, bool startsAnew = false);

// Hexadecimal digits that nobody can guess.
std::string freshKey(size_t length);

}  // namespace vastel::local
