#pragma once

#include <boost/beast/core/tcp_stream.hpp>
#include <boost/beast/http/message.hpp>
#include <boost/beast/http/string_body.hpp>

#include "guests.h"
#include "turns.h"

namespace vastel::local {

class GameServer;

// Takes over a connection that has asked to become a WebSocket, and carries its frames until it ends.
void linkGame(boost::beast::tcp_stream stream,
              const boost::beast::http::request<boost::beast::http::string_body>& upgrade, GameServer& game,
              Guests& guests, Turns& turns, const std::string& sender);

}  // namespace vastel::local
