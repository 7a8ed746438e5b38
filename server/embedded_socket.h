#pragma once

#include "protocol/socket.h"

namespace vastel::local {

class LocalServer;

// A connection to a game server in the same program. It takes a request at once, and what it sends arrives
// with the next frame. When the server ends, the connection fails.
std::unique_ptr<protocol::Socket> dialEmbedded(LocalServer& server, protocol::Socket::Events events);

}  // namespace vastel::local
