#pragma once

#include <functional>
#include <string>

#include "base/value.h"
#include "protocol/qal_engine.h"

namespace vastel {

// Puts a moderator's numbered questions to the game server. An answer is a text, JSON {"data":[rows]}, which
// the asker reads; without one he is not called.
class NetServiceController {
 public:
  explicit NetServiceController(protocol::QalEngine& engine) : engine_(engine) {}

  struct Query {
    protocol::ServiceCommand command;
    int limitStart = 0, limitEnd = 100;  // the rows wanted
    int parameterInt = 0;                // the id of a user or of a gift
    std::string language = {};
  };
  // False when there is no connection to ask over.
  bool send(const Query& query, std::function<void(const std::string& result)> done = {});
  // What the master server knows of a player, as the text of its reply or nothing, and his punishments. Calls
  // back when both have come.
  bool getUserInfo(int userId, std::function<void(const Value& master, const std::string& punishments)> done);

 private:
  protocol::QalEngine& engine_;
};

}  // namespace vastel
