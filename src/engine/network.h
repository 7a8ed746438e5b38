#pragma once

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "engine/ref.h"
#include "engine/time.h"

// HTTP and WebSocket on the program's own loop: every answer arrives as a call between two frames.
namespace engine {

struct HttpRequest {
  std::string url;  // http, https, or file for a folder on this machine
  std::string method = "GET";
  std::vector<std::pair<std::string, std::string>> headers;
  std::string body;
  double timeout = 30000;  // milliseconds without an end
  std::string file;        // with a name, the answer goes into that file of the caches folder
  size_t most = 16 << 20;  // bytes of an answer; a longer one is none
};
struct HttpAnswer {
  bool isError = true;  // no answer, or a status outside 200 to 299
  int status = 0;
  std::string body;
  std::string reason;  // why it is an error
};
// Sends a request. A file is kept only when it arrived whole with a good status. The call comes exactly once
// unless the request is cancelled.
class Request {
 public:
  void cancel();
  void letGo();  // it goes on, but nobody waits for the answer any more
  bool isActive() const;

 private:
  friend class Http;
  Ref<Shared> transfer_;
};
Request sendRequest(HttpRequest request, std::function<void(const HttpAnswer&)> done);
// For the end of the program, when no frame comes any more: waits until all requests have ended, but no
// longer than that many real milliseconds. Nobody is called.
void finishRequests(double limit);

// A WebSocket client (RFC 6455) that takes every close code. Of onClose and onFail exactly one comes, at the
// end.
class WebSocket final : public Shared {
 public:
  WebSocket();
  ~WebSocket() override;
  // ws:// or wss://; a port of 0 takes the one of the address.
  void open(const std::string& url, int port = 0);
  bool send(std::string_view message, bool isBinary = true);
  // Waits up to 4 seconds for the other side's answer; before the connection stands it ends at once.
  void close(int code = 1000, std::string_view reason = {});
  bool isOpen() const;

  struct Closing {
    int code = 1005;  // 1005 when the other side gave none
    std::string reason;
    bool isAnswered = true;  // false when the other side left our close unanswered
  };
  std::function<void()> onOpen;
  std::function<void(std::string_view message, bool isBinary)> onMessage;
  std::function<void(const Closing&)> onClose;
  std::function<void(std::string_view reason)> onFail;

 private:
  friend class WebSocketLink;
  std::shared_ptr<class WebSocketLink> link_;
};

// Percent-encodes a text for a form or an address.
std::string urlEncode(std::string_view text);

}  // namespace engine
