#pragma once

#include <string>

#include "protocol/qal_engine.h"

namespace vastel {

// Carries calls for help and their answers. What arrives waits in the `incomingInviteList` and the
// `answerInviteList` of main::server. Only the player who was called last can answer, once, however late.
class NetHelpController {
 public:
  explicit NetHelpController(protocol::QalEngine& engine);
  static constexpr int kAccepted = 1;  // an answer's code

  bool send(int receiverId, const std::string& senderData);  // false when nothing went out
  void answer(int queryId, int answerCode, const std::string& receiverData);

 private:
  void onAnswer(const protocol::NetHelpAnswerEvent& event);
  struct Call {
    int number = 0;
    int receiverId = 0;  // 0 when nobody is awaited
    int queryId = 0;     // 0 until the server has told it
  };
  protocol::QalEngine& engine_;
  Call call_;
};

}  // namespace vastel
