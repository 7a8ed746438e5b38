#include <sys/resource.h>

#include <atomic>
#include <boost/asio/ip/tcp.hpp>
#include <boost/asio/read.hpp>
#include <boost/asio/write.hpp>
#include <boost/beast/core.hpp>
#include <boost/beast/websocket.hpp>
#include <deque>
#include <fstream>
#include <iostream>
#include <random>
#include <thread>

#include "../server/local_server.h"
#include "engine/codec.h"
#include "own_folders.h"
#include "protocol/frame.h"
#include "protocol/master.h"
#include "protocol/messages.h"
#include "server_process.h"

// Sixty strangers do their worst to a server, half of them with its keys: build/siege [SECONDS]. Meanwhile
// somebody asks for the time, and new players sign in. Answers 1 when he waits longer than 100 ms, when one
// of them doesn't get in, or when the server takes more than 200 MB.
namespace vastel {
namespace {

using namespace protocol;
using namespace std::chrono_literals;
namespace asio = boost::asio;
namespace beast = boost::beast;
using Tcp = asio::ip::tcp;
using Stream = beast::websocket::stream<Tcp::socket, false>;
using Clock = std::chrono::steady_clock;

constexpr int kStrangers = 60;
constexpr size_t kLongest = local::kLargestBody - 100'000;  // of the bodies that they post
constexpr double kMostMilliseconds = 100, kMostMegabytes = 200;

// Each comes from an address of his own.
class Stranger {
 public:
  Stranger(int number, const ServerProcess& server, std::string masterKey)
      : number_(number), server_(server), masterKey_(std::move(masterKey)), chance_(number) {}

  // The first friend is himself; each of the others has an address of his own, too.
  Tcp::socket call(int friendNumber = 0) {
    Tcp::socket socket(loop_,
                       Tcp::endpoint(asio::ip::address_v4(0x7F010000 + (friendNumber << 16) + number_), 0));
    socket.connect({asio::ip::address_v4::loopback(), static_cast<uint16_t>(server_.port)});
    return socket;
  }
  void say(Tcp::socket& socket, std::string_view text) { asio::write(socket, asio::buffer(text)); }
  std::string hearAll(Tcp::socket& socket) {
    std::string heard;
    beast::error_code end;
    asio::read(socket, asio::dynamic_buffer(heard), end);
    return heard;
  }
  std::string get(const std::string& path) {
    Tcp::socket socket = call();
    say(socket, "GET " + path + " HTTP/1.1\r\nHost: x\r\n\r\n");
    return hearAll(socket);
  }
  std::string post(const std::string& path, std::string_view body) {
    Tcp::socket socket = call();
    say(socket, "POST " + path + " HTTP/1.1\r\nHost: x\r\nContent-Length: " + std::to_string(body.size()) +
                    "\r\n\r\n");
    say(socket, body);
    return hearAll(socket);
  }
  std::string cipher(std::string_view json) const { return cipherRequest(json, masterKey_); }

  Stream dial() {
    Stream stream(call());
    stream.handshake("x", "/");
    stream.binary(true);
    return stream;
  }
  template <class Message>
  void send(Stream& stream, const Message& message) {
    stream.write(asio::buffer(cipherFrame(serializeBinary(message), server_.key)));
  }
  Stream signIn(const std::string& name) {
    Stream stream = dial();
    send(stream, NetAuthRequest{.accountUid = name, .userName = name});
    return stream;
  }
  // Until one of that kind comes; false when the server hangs up before.
  bool awaits(Stream& stream, NetCodes code) {
    beast::flat_buffer input;
    for (beast::error_code end; stream.read(input, end), !end; input.clear()) {
      const auto frame = decipherFrame(beast::buffers_to_string(input.data()), server_.key);
      if (frame && static_cast<NetCodes>(frame->at(3)) == code) return true;
    }
    return false;
  }
  // Reads all that comes, in the background, for as long as the connection lasts.
  static std::jthread reading(Stream& stream) {
    return std::jthread([&stream] {
      beast::flat_buffer input;
      for (beast::error_code end; stream.read(input, end), !end;) input.clear();
    });
  }

  int draw(int most) { return std::uniform_int_distribution(1, most)(chance_); }
  std::string drawName() { return "n" + std::to_string(chance_()); }

 private:
  const int number_;
  const ServerProcess& server_;
  const std::string masterKey_;
  std::minstd_rand chance_;
  asio::io_context loop_;
};

// --- What they do, again and again ---

using Deed = void (*)(Stranger&);

void standAround(Stranger& me) {
  std::vector<Tcp::socket> idle;
  for (int count = 0; count < 100; ++count) idle.push_back(me.call());
  std::this_thread::sleep_for(2s);
}

void dawdle(Stranger& me) {
  Tcp::socket socket = me.call();
  for (const char letter : std::string("GET /time HTTP/1.1\r\nHost: x")) {
    me.say(socket, {&letter, 1});
    std::this_thread::sleep_for(1s);
  }
}

void neverSignIn(Stranger& me) {
  std::deque<Stream> streams;
  for (int count = 0; count < 40; ++count) streams.push_back(me.dial());
  std::this_thread::sleep_for(5s);
}

void postRubbish(Stranger& me) {
  static const std::string body = "data=" + std::string(kLongest, 'A');
  me.post("/save_2.0", body);
}

// Friends from everywhere together announce more than the server has room for.
void announceMuch(Stranger& me) {
  std::vector<Tcp::socket> friends;
  for (int number = 0; number < 80; ++number) {
    friends.push_back(me.call(number));
    me.say(friends.back(), "POST /save_2.0 HTTP/1.1\r\nHost: x\r\nContent-Length: " +
                               std::to_string(kLongest) + "\r\n\r\ndata=AAAA");
  }
  std::this_thread::sleep_for(5s);
}

// Each is a request whose end never comes: of a piece's first line, of what follows the last piece, of the
// header lines, of the first line.
void goOnForEver(Stranger& me) {
  static constexpr std::string_view kPieces =
      "POST /time HTTP/1.1\r\nHost: x\r\nTransfer-Encoding: chunked\r\n\r\n";
  static const std::pair<std::string, std::string_view> kRequests[] = {
      {std::string(kPieces) + "1;", "x"},
      {std::string(kPieces) + "0\r\na:", "x"},
      {"GET /tim HTTP/1.1\r\na", ":\r\na"},
      {"GET /", "x"}};
  const auto& [begin, rest] = kRequests[me.draw(std::size(kRequests)) - 1];
  std::string more;
  while (more.size() < 100'000) more += rest;
  Tcp::socket socket = me.call();
  me.say(socket, begin);
  while (true) me.say(socket, more);
}

void neverFinishAMessage(Stranger& me) {
  Stream stream = me.dial();
  while (true) stream.write_some(false, asio::buffer("x", me.draw(2) - 1));
}

void guessPins(Stranger& me) { me.get("/security/retrive/1/" + std::to_string(me.draw(9999))); }
void askForKeys(Stranger& me) { me.get("/settings/2.0/client"), me.get("/search/id/1/" + me.drawName()); }

void sendNoFrame(Stranger& me) {
  Stream stream = me.dial();
  stream.write(asio::buffer(std::string(32'000, '\xFF')));
  me.awaits(stream, NetCodes::AuthEvent);
}

void shout(Stranger& me) {
  Stream stream = me.signIn(me.drawName());
  const std::jthread reader = Stranger::reading(stream);
  for (int line = 0; line < 500; ++line)
    me.send(stream, NetSendChatRequest{.channel = 1, .message = std::string(1990, '\xCC') + me.drawName()});
  stream.next_layer().shutdown(Tcp::socket::shutdown_both);
}

void readNothing(Stranger& me) {
  std::deque<Stream> streams;
  for (int count = 0; count < 20; ++count) streams.push_back(me.signIn("deaf" + std::to_string(count)));
  std::this_thread::sleep_for(20s);
}

void comeAndGo(Stranger& me) { me.signIn(me.drawName()); }

void callForHelp(Stranger& me) {
  Stream stream = me.signIn("caller");
  const std::jthread reader = Stranger::reading(stream);
  for (int call = 0; call < 2000; ++call)
    me.send(stream, NetSendHelpRequest{.receiverId = me.draw(50), .senderData = std::string(8000, '1')});
  stream.next_layer().shutdown(Tcp::socket::shutdown_both);
}

void giveNewNames(Stranger& me) {
  Stream stream = me.signIn("giver");
  const std::jthread reader = Stranger::reading(stream);
  for (int gift = 0; gift < 500; ++gift) {
    std::string names = R"([["knife",1,[]],{"a":1)";
    while (names.size() < 31'000) names += ",\"" + me.drawName() + "\":1";
    me.send(stream, NetSendGiftCheckRequest{.receiverUserId = me.draw(50), .giftData = names + "}]"});
    me.send(stream, NetSendGiftRequest{.receiverUserId = me.draw(50),
                                       .giftData = "[[\"" + std::string(31'000, 'x') + "\",1,[]]]"});
  }
  stream.next_layer().shutdown(Tcp::socket::shutdown_both);
}

std::string uploadOf(const std::string& data) {
  return R"({"account_uid":"hoarder","device_uid":"d","slot":1,"force":true,"data":")" + data + "\"}";
}

// What is long to write is written once.
void uploadKeysThatMeet(Stranger& me) {
  static const std::string body = me.cipher([] {
    std::string data = R"({\"data\":{\"a\":1)";
    for (int64_t key = 1; key < 65'000; ++key) data += ",\\\"" + std::to_string(key << 28) + "\\\":1";
    return uploadOf(data + "}}");
  }());
  me.post("/save_2.0", body);
}

void uploadTables(Stranger& me) {
  static const std::string body = me.cipher([] {
    std::string data = R"({\"data\":{\"a\":[[])";
    while (data.size() < kLongest * 7 / 10) data += ",[],[],[],[],[],[],[],[]";
    return uploadOf(data + "]}}");
  }());
  me.post("/save_2.0", body);
  me.post("/load_2.0", me.cipher(R"({"account_uid":"hoarder","user_id":""})"));
}

void fillRecords(Stranger& me) {
  std::string record = R"({"a":1)";
  while (record.size() < kLongest / 2) record += ",\"" + me.drawName() + "\":[]";
  me.post("/save_2.0", me.cipher(record + "}"));
}

constexpr Deed kDeeds[] = {
    standAround, shout,       dawdle,       readNothing,        neverSignIn, comeAndGo,
    postRubbish, callForHelp, announceMuch, giveNewNames,       guessPins,   uploadTables,
    askForKeys,  fillRecords, sendNoFrame,  uploadKeysThatMeet, goOnForEver, neverFinishAMessage};

// --- What he who comes in peace finds ---

double megabytesOf(pid_t process) {
  std::ifstream status("/proc/" + std::to_string(process) + "/status");
  for (std::string word; status >> word && word != "VmHWM:";) continue;
  double kilobytes = 0;
  return status >> kilobytes, kilobytes / 1024;
}

// What somebody has had of a processor, and how long he has waited for one.
struct Processor {
  explicit Processor(const std::string& who) {
    std::ifstream facts("/proc/" + who + "/schedstat");
    facts >> used >> waited;
  }
  double used = 0, waited = 0;  // nanoseconds
};

// As it would be if the server and the visitor had machines of their own: the strangers keep this one busy.
double millisecondsOf(pid_t server, const std::function<void()>& work) {
  const auto waited = [server] {
    return Processor(std::to_string(server)).waited + Processor("thread-self").waited;
  };
  const double before = waited();
  const Clock::time_point start = Clock::now();
  work();
  const double all = std::chrono::duration<double, std::nano>(Clock::now() - start).count();
  return std::max(all - (waited() - before), 0.0) / 1e6;
}

int besiege(int seconds) {
  const OwnFolders folders;
  const ServerProcess server;
  constexpr rlimit kSmallMachine{1 << 30, 1 << 30};
  prlimit(server.id, RLIMIT_AS, &kSmallMachine, nullptr);
  rlimit files{};
  getrlimit(RLIMIT_NOFILE, &files);
  files.rlim_cur = files.rlim_max;  // a thousand connections
  setrlimit(RLIMIT_NOFILE, &files);
  const std::string masterKey = local::deploy("host/").masterKey;
  std::atomic<long> deeds = 0;
  std::vector<std::thread> strangers;
  for (int number = 0; number < kStrangers; ++number)
    strangers.emplace_back([&, number] {
      setpriority(PRIO_PROCESS, gettid(),
                  getpriority(PRIO_PROCESS, 0) + 15);  // their work would be done by machines of their own
      Stranger me(number + 1, server, masterKey);
      while (true) try {
          kDeeds[number % std::size(kDeeds)](me);
          ++deeds;
        } catch (const std::exception&) {  // he was thrown out
          std::this_thread::sleep_for(10ms);
        }
    });

  Stranger visitor(1000, server, masterKey);
  std::vector<double> waits, signIns;
  int failures = 0;
  for (const auto end = Clock::now() + std::chrono::seconds(seconds); Clock::now() < end;) {
    waits.push_back(millisecondsOf(
        server.id, [&] { failures += visitor.get("/time").find("\"time\"") == std::string::npos; }));
    if (waits.size() % 20 == 1)
      signIns.push_back(millisecondsOf(server.id, [&] {
        Stranger newcomer(2000 + static_cast<int>(waits.size()), server, masterKey);
        Stream stream = newcomer.signIn("Newcomer " + std::to_string(waits.size()));
        failures += !newcomer.awaits(stream, NetCodes::AuthEvent);
      }));
    std::this_thread::sleep_for(100ms);
  }
  std::sort(waits.begin(), waits.end()), std::sort(signIns.begin(), signIns.end());
  const double memory = megabytesOf(server.id);
  std::cout << deeds << " deeds of " << kStrangers << " strangers in " << seconds << " s\n"
            << "the time: " << waits.size() << " times, median " << waits[waits.size() / 2] << " ms, 99 % "
            << waits[waits.size() * 99 / 100] << " ms, longest " << waits.back() << " ms\n"
            << "new players: " << signIns.size() << ", median " << signIns[signIns.size() / 2]
            << " ms, longest " << signIns.back() << " ms\n"
            << "failures: " << failures << "\nthe server's memory: " << memory
            << " MB at the most, its processor " << Processor(std::to_string(server.id)).used / 1e7 / seconds
            << " %" << std::endl;
  const bool isHeld = failures == 0 && waits.back() <= kMostMilliseconds && memory <= kMostMegabytes;
  kill(server.id, SIGKILL);
  std::filesystem::remove_all(folders.root());
  _exit(isHeld ? 0 : 1);  // the strangers never end
}

}  // namespace
}  // namespace vastel

int main(int count, char** words) {
  return vastel::besiege(count > 1 ? std::max(std::atoi(words[1]), 5) : 600);
}
