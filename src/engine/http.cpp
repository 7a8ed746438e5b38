/*
 * Runs HTTP requests and bare connections side by side on one curl multi handle, without threads
 * of its own. A request becomes a Call in a shared list; the pump moves bytes in exchange, then
 * deliver judges what is over and calls back. Timers end calls that take too long. A Wire uses the
 * same multi handle only to connect, and then reads and writes raw bytes itself. Moving any
 * transfer moves the others, too.
 */
#include <curl/curl.h>

#include <algorithm>
#include <chrono>

#include "engine/files.h"
#include "engine/network.h"
#include "engine/wire.h"

namespace engine {
namespace {

// One thing that the curl library does for us: a request or a bare connection.
struct Transfer {
  CURL* const handle = curl_easy_init();
  bool isOver = false;
  CURLcode result = CURLE_OK;

  Transfer() = default;
  Transfer(const Transfer&) = delete;
  ~Transfer();
};

// Made at the first use, with the library set up before it; requests and wires share it.
CURLM* transfers() {
  static CURLM* const all = [] {
    curl_global_init(CURL_GLOBAL_DEFAULT);
    return curl_multi_init();
  }();
  return all;
}

// curl wants a handle out of the multi handle before it is cleaned up.
Transfer::~Transfer() {
  curl_multi_remove_handle(transfers(), handle);
  curl_easy_cleanup(handle);
}

// One step for whatever is under way, without waiting. The outcome is only noted in the Transfer;
// its owner looks at it later, so it does not matter who called this.
void moveTransfers() {
  int count;
  curl_multi_perform(transfers(), &count);
  while (const CURLMsg* message = curl_multi_info_read(transfers(), &count)) {
    if (message->msg != CURLMSG_DONE) continue;
    Transfer* transfer = nullptr;
    curl_easy_getinfo(message->easy_handle, CURLINFO_PRIVATE, &transfer);
    transfer->isOver = true;
    transfer->result = message->data.result;
  }
}

void startTransfer(Transfer& transfer, const std::string& url) {
  CURL* handle = transfer.handle;
  // curl hands this pointer back in moveTransfers, so a Transfer must stay at its address while it
  // runs.
  curl_easy_setopt(handle, CURLOPT_PRIVATE, &transfer);
  curl_easy_setopt(handle, CURLOPT_URL, url.c_str());
  curl_easy_setopt(handle, CURLOPT_NOSIGNAL, 1L);
  // A server on this machine is never behind a proxy.
  if (url.find("://127.") != url.npos || url.find("://localhost") != url.npos)
    curl_easy_setopt(handle, CURLOPT_PROXY, "");
  curl_multi_add_handle(transfers(), handle);
}

}  // namespace

// The requests that are under way, in the order in which they were sent. Their answers are called in that
// order, too, as far as they arrived between two frames.
class Http {
 public:
  struct Call final : Shared, Transfer {
    HttpRequest request;
    std::function<void(const HttpAnswer&)> done;
    HttpAnswer answer;
    curl_slist* headers = nullptr;
    Timer timeout;
    bool isActive = true;
    int silence = 0;  // looks since the last byte

    ~Call() override { curl_slist_free_all(headers); }
    // The list gives up its reference here, so whoever goes on using the call needs one of their
    // own. Ending it twice does no harm.
    void end() {
      isActive = false;
      timeout.cancel();
      std::erase(calls, this);
    }
  };
  static inline auto& calls = *new std::vector<Ref<Call>>;  // outlives whoever still cancels one

  static Request send(HttpRequest request, std::function<void(const HttpAnswer&)> done) {
    // The pump is added once, with the first request.
    static const bool isPumped = (addPump(exchange, deliver), true);
    (void)isPumped;
    const Ref<Call> call = make<Call>();
    // The request has to lie in the call before prepare: curl does not copy the body but reads it
    // from there while sending.
    call->request = std::move(request);
    call->done = std::move(done);
    prepare(*call);
    startTransfer(*call, call->request.url);
    calls.push_back(call);
    call->timeout = after(call->request.timeout, [call] {
      call->answer.reason = "no answer in time";
      finish(call);
    });
    Request handle;
    handle.transfer_ = call;
    return handle;
  }

  static Call* callOf(const Request& request) { return static_cast<Call*>(request.transfer_.get()); }

 private:
  // A curl callback, which may get the body in many pieces. Returning less than count makes curl
  // fail the transfer. With most at 1000 and 900 bytes held, 100 more are taken, but 101 end the
  // request.
  static size_t takeBody(char* bytes, size_t, size_t count, void* user) {
    Call& call = *static_cast<Call*>(user);
    call.silence = 0;
    if (call.answer.body.size() + count > call.request.most) return 0;  // which ends the request
    call.answer.body.append(bytes, count);
    return count;
  }

  static void prepare(Call& call) {
    const HttpRequest& request = call.request;
    CURL* handle = call.handle;
    for (const auto& [name, value] : request.headers)
      call.headers = curl_slist_append(call.headers, (name + ": " + value).c_str());
    call.headers = curl_slist_append(call.headers, "Expect:");  // large bodies go out without asking first
    // curl keeps only the pointer, so the list lives as long as the call.
    curl_easy_setopt(handle, CURLOPT_HTTPHEADER, call.headers);
    curl_easy_setopt(handle, CURLOPT_PROTOCOLS_STR, "http,https,file");
    // A caller may ask for a file, but a server cannot redirect to one.
    curl_easy_setopt(handle, CURLOPT_REDIR_PROTOCOLS_STR, "http,https");
    curl_easy_setopt(handle, CURLOPT_FOLLOWLOCATION, 1L);
    curl_easy_setopt(handle, CURLOPT_MAXREDIRS, 5L);
    curl_easy_setopt(handle, CURLOPT_WRITEFUNCTION, takeBody);
    curl_easy_setopt(handle, CURLOPT_WRITEDATA, &call);
    if (request.method == "GET" || request.url.starts_with("file:")) return;
    // The size is given because a body may contain zero bytes, at which curl would otherwise stop.
    curl_easy_setopt(handle, CURLOPT_POSTFIELDSIZE_LARGE, curl_off_t(request.body.size()));
    curl_easy_setopt(handle, CURLOPT_POSTFIELDS, request.body.c_str());
    // Setting the body has made it a POST; this replaces only the word, so a PUT sends its body in
    // the same way.
    if (request.method != "POST") curl_easy_setopt(handle, CURLOPT_CUSTOMREQUEST, request.method.c_str());
  }

  static bool exchange(bool) {
    if (calls.empty()) return false;
    moveTransfers();
    // A new clock knows nothing of the calls from before it, and nobody waits for them.
    std::erase_if(calls, [](const Ref<Call>& call) { return !call->timeout.isActive(); });
    // Answers whether an answer is still to be expected soon. A call that stayed silent for too
    // many looks no longer counts, but remains in the list, and counts again once takeBody sets
    // its silence back to 0.
    bool isExpecting = false;
    for (const Ref<Call>& call : calls)
      if (!call->isOver && ++call->silence < patience) isExpecting = true;
    return isExpecting;
  }

  static void deliver() {
    // A copy, since a callback may send or cancel requests and so change the list. One cancelled
    // by an earlier callback of this round is still in the copy, but no longer active.
    const std::vector<Ref<Call>> all = calls;
    for (const Ref<Call>& call : all) {
      if (!call->isOver || !call->isActive) continue;
      judge(*call);
      finish(call);
    }
  }

  // The first failure gives the reason: the transfer, then the status, then the storing. So a file
  // is written only from a complete answer with a status from 200 to 299.
  static void judge(Call& call) {
    HttpAnswer& answer = call.answer;
    long status = 0;
    curl_easy_getinfo(call.handle, CURLINFO_RESPONSE_CODE, &status);
    const bool isFile = call.request.url.starts_with("file:");
    // Files have no status of their own, so they get one that the checks below understand.
    if (isFile) status = call.result == CURLE_OK ? 200 : 404;
    answer.status = int(status);
    if (call.result != CURLE_OK)
      answer.reason = curl_easy_strerror(call.result);
    else if (status < 200 || status > 299)
      answer.reason = "status " + std::to_string(status);
    else if (!call.request.file.empty() && !writeFile(call.request.file, answer.body, Folder::caches))
      answer.reason = "cannot be stored";
    answer.isError = !answer.reason.empty();
    if (!call.request.file.empty()) answer.body.clear();
  }

  // The call ends before its callback runs, so that the callback finds the request inactive and no
  // timeout can follow. Dropping the callback afterwards frees what it holds.
  static void finish(const Ref<Call>& call) {
    call->end();
    if (call->done) call->done(call->answer);
    call->done = nullptr;
  }
};

void Request::cancel() {
  if (Http::Call* call = Http::callOf(*this)) call->done = nullptr, call->end();
}
// Unlike cancel, this lets the transfer go on: its file is still stored, only nobody is told.
void Request::letGo() {
  if (Http::Call* call = Http::callOf(*this)) call->done = nullptr;
}
bool Request::isActive() const {
  const Http::Call* call = Http::callOf(*this);
  return call && call->isActive;
}
Request sendRequest(HttpRequest request, std::function<void(const HttpAnswer&)> done) {
  return Http::send(std::move(request), std::move(done));
}

// Waits up to limit milliseconds for the transfers, not for their answers: judging, storing and
// calling back are left to deliver. Each poll lasts 20 ms at most, or less when a connection
// stirs, so the limit may be passed by about that much.
void finishRequests(double limit) {
  using Clock = std::chrono::steady_clock;
  const auto end = Clock::now() + std::chrono::duration<double, std::milli>(limit);
  const auto isUnderWay = [](const Ref<Http::Call>& call) { return !call->isOver; };
  while (std::ranges::any_of(Http::calls, isUnderWay) && Clock::now() < end) {
    constexpr int kLook = 20;
    moveTransfers();
    curl_multi_poll(transfers(), nullptr, 0, kLook, nullptr);
  }
}

// Works byte by byte: a space becomes %20, and the two bytes of "ä" become %C3%A4. The mask with
// 15 also removes the sign bits that shifting a negative char brings in.
std::string urlEncode(std::string_view text) {
  std::string encoded;
  for (const char c : text) {
    if (std::isalnum(static_cast<unsigned char>(c)) ||
        std::string_view("-._~").find(c) != std::string_view::npos)
      encoded += c;
    else
      for (const char part : {'%', "0123456789ABCDEF"[(c >> 4) & 15], "0123456789ABCDEF"[c & 15]})
        encoded += part;
  }
  return encoded;
}

struct Wire::Connection : Transfer {
  std::string failure;
};

namespace {
// A part that the address lacks comes back empty.
std::string partOf(CURLU* address, CURLUPart part, unsigned flags = 0) {
  char* text = nullptr;
  std::string result;
  if (curl_url_get(address, part, &text, flags) == CURLUE_OK) result = text;
  curl_free(text);
  return result;
}
}  // namespace

Wire::Wire(const std::string& url, int port) : connection_(std::make_unique<Connection>()) {
  const std::unique_ptr<CURLU, decltype(&curl_url_cleanup)> address(curl_url(), &curl_url_cleanup);
  if (curl_url_set(address.get(), CURLUPART_URL, url.c_str(), 0) != CURLUE_OK) {
    connection_->failure = "not an address";
    return;
  }
  if (port) curl_url_set(address.get(), CURLUPART_PORT, std::to_string(port).c_str(), 0);
  // Empty when the port is the usual one of the scheme: https with 443 adds nothing to the host,
  // 8443 adds ":8443".
  const std::string usedPort = partOf(address.get(), CURLUPART_PORT, CURLU_NO_DEFAULT_PORT);
  const std::string query = partOf(address.get(), CURLUPART_QUERY);
  host_ = partOf(address.get(), CURLUPART_HOST) + (usedPort.empty() ? "" : ":" + usedPort);
  target_ = partOf(address.get(), CURLUPART_PATH) + (query.empty() ? "" : "?" + query);

  CURL* handle = connection_->handle;
  curl_easy_setopt(handle, CURLOPT_PROTOCOLS_STR, "http,https");
  // curl stops once the connection stands, including TLS and a proxy's tunnel; isOver then means
  // connected, not finished.
  curl_easy_setopt(handle, CURLOPT_CONNECT_ONLY, 1L);
  curl_easy_setopt(handle, CURLOPT_HTTPPROXYTUNNEL, 1L);
  curl_easy_setopt(handle, CURLOPT_HTTP_VERSION, long(CURL_HTTP_VERSION_1_1));
  startTransfer(*connection_, partOf(address.get(), CURLUPART_URL));
}

Wire::~Wire() = default;

const std::string& Wire::failure() const { return connection_->failure; }

// Asking also drives the connection forward, so a caller that waits must ask again. A failure,
// once noted, stays and closes the wire for good.
bool Wire::isOpen() const {
  if (!connection_->isOver && connection_->failure.empty()) moveTransfers();
  if (connection_->isOver && connection_->result != CURLE_OK)
    connection_->failure = curl_easy_strerror(connection_->result);
  return connection_->isOver && connection_->failure.empty();
}

// The limit is checked between pieces, and each piece is added whole: with most at 20000, two full
// reads can add 32768 bytes. Answers true for a hang-up, too, since that is news for the caller.
bool Wire::receive(std::string& bytes, size_t most) {
  char buffer[16384];
  bool isMoved = false;
  for (const size_t end = bytes.size() + most; bytes.size() < end && isOpen();) {
    size_t count = 0;
    const CURLcode result = curl_easy_recv(connection_->handle, buffer, sizeof buffer, &count);
    if (result == CURLE_AGAIN) break;
    if (result != CURLE_OK || count == 0) connection_->failure = "the other side hung up";
    bytes.append(buffer, count);
    isMoved = true;
  }
  return isMoved;
}

bool Wire::send(std::string& bytes) {
  bool isMoved = false;
  while (!bytes.empty() && isOpen()) {
    size_t count = 0;
    const CURLcode result = curl_easy_send(connection_->handle, bytes.data(), bytes.size(), &count);
    if (result == CURLE_AGAIN) break;
    if (result != CURLE_OK) connection_->failure = "the other side hung up";
    // What curl did not take stays in front for the next call.
    bytes.erase(0, count);
    isMoved = true;
  }
  return isMoved;
}

}  // namespace engine
