#include <benchmark/benchmark.h>
#include <sys/resource.h>

#include <boost/asio/ip/tcp.hpp>
#include <boost/asio/steady_timer.hpp>
#include <boost/beast/core.hpp>
#include <boost/beast/websocket.hpp>
#include <deque>
#include <fstream>
#include <list>
#include <thread>

#include "failure.h"
#include "own_folders.h"
#include "protocol/frame.h"
#include "protocol/messages.h"
#include "server_process.h"

// A crowd on the server: 500 players who tell their places every 5 s, one who has stopped reading, and 20
// lines of chat a second. The time is what a line takes to reach the last of them; beside it stands that of
// a bare broadcast of the same bytes.
namespace vastel {
namespace {

using namespace protocol;
using namespace std::chrono_literals;
namespace asio = boost::asio;
namespace beast = boost::beast;
using Tcp = asio::ip::tcp;
using Stream = beast::websocket::stream<Tcp::socket, false>;
using Clock = std::chrono::steady_clock;

constexpr int kPlayers = 500, kLines = 240;
constexpr auto kTick = 10ms;  // one player tells his place in each, and a line is said in every fifth
constexpr int kTicksPerLine = 5;

Tcp::endpoint loopback(int port) { return {asio::ip::address_v4::loopback(), static_cast<uint16_t>(port)}; }

std::string textOf(int line) { return "Has anybody seen salt near the river? " + std::to_string(line); }

// Each player comes from an address of his own. What he hears is only noted, and read when the clock has
// stopped.
struct Client {
  Client(asio::io_context& loop, int port, int number)
      : stream(loop, Tcp::endpoint(asio::ip::address_v4(0x7F010000 + number), 0)) {
    stream.next_layer().connect(loopback(port));
    stream.next_layer().set_option(Tcp::no_delay(true));
    stream.handshake("localhost", "/");
    stream.binary(true);
  }
  void listen() {
    stream.async_read(input, [this](beast::error_code fault, size_t) {
      if (fault) return;
      heard.emplace_back(Clock::now(), beast::buffers_to_string(input.data()));
      input.clear();
      listen();
    });
  }
  Stream stream;
  beast::flat_buffer input;
  std::deque<std::pair<Clock::time_point, std::string>> heard;
};

struct Crowd {
  const std::string key;
  asio::io_context loop = asio::io_context(1);
  std::deque<Client> clients = {};
  std::vector<Clock::time_point> said = {};
  int online = 0;  // as last told

  template <class Message>
  void send(int who, const Message& message) {
    clients[who].stream.write(asio::buffer(cipherFrame(serializeBinary(message), key)));
  }

  void talk(const std::function<void(int line)>& say, const std::function<void(int who)>& move) {
    for (int who = 0; who < kPlayers; ++who) clients[who].listen();
    loop.run_for(500ms);
    const Clock::time_point start = Clock::now();
    for (int tick = 0; tick < kLines * kTicksPerLine; ++tick) {
      if (tick % kTicksPerLine == 0) said.push_back(Clock::now()), say(tick / kTicksPerLine);
      move(tick % kPlayers);
      loop.run_until(start + (tick + 1) * kTick);
    }
    loop.run_for(500ms);
  }

  // The median over all lines; 0 when a line is lost or out of order for anybody.
  double secondsToReachAll() {
    std::vector<Clock::duration> longest(kLines);
    for (int who = 0; who < kPlayers; ++who) {
      int next = 0;
      for (const auto& [time, bytes] : clients[who].heard) {
        QalFrame frame = *deserializeBinary(*decipherFrame(bytes, key));
        if (frame.code == NetCodes::PlayersOnlineEvent) online = frame.read<NetPlayersOnlineEvent>()->online;
        if (frame.code != NetCodes::ChatInfoEvent) continue;
        const NetChatInfoEvent event = *frame.read<NetChatInfoEvent>();
        for (const NetChatInfoParam& line : event.messages) {
          if (line.message != textOf(next)) return 0;
          longest[next] = std::max(longest[next], time - said[next]);
          ++next;
        }
      }
      if (next != kLines) return 0;
    }
    std::sort(longest.begin(), longest.end());
    return std::chrono::duration<double>(longest[kLines / 2]).count();
  }
};

// Passes all that the first connection says on to everybody, until it ends.
void broadcastBarely(Tcp::acceptor& door) {
  std::list<Stream> streams;
  while (streams.size() < kPlayers) {
    Stream& stream = streams.emplace_back(door.accept());
    stream.next_layer().set_option(Tcp::no_delay(true));
    stream.accept();
    stream.binary(true);
  }
  beast::error_code fault;
  for (beast::flat_buffer message; streams.front().read(message, fault); message.clear())
    for (Stream& stream : streams) stream.write(message.data(), fault);
}

double timeBareBroadcast(const std::string& key) {
  asio::io_context loop;
  Tcp::acceptor door(loop, loopback(0));
  const int port = door.local_endpoint().port();
  const std::jthread broadcaster([&] { broadcastBarely(door); });
  Crowd crowd{key};
  while (crowd.clients.size() < kPlayers) crowd.clients.emplace_back(crowd.loop, port, crowd.clients.size());
  crowd.talk(
      [&](int line) {
        crowd.send(0, NetChatInfoEvent{.messages = {{line, 1, "Player 0", 1, textOf(line)}}});
      },
      [](int) {});
  return crowd.secondsToReachAll();
}

double peakMegabytes(pid_t process) {
  std::ifstream status("/proc/" + std::to_string(process) + "/status");
  for (std::string word; status >> word && word != "VmHWM:";) continue;
  double kilobytes = 0;
  return status >> kilobytes, kilobytes / 1024;
}

// Twenty stand in each town. The last to come gets more gifts than the system holds for him, and never reads.
void gather(Crowd& crowd, int port) {
  for (int who = 0; who <= kPlayers; ++who) {
    const std::string name = "Player " + std::to_string(who);
    Client& client = crowd.clients.emplace_back(crowd.loop, port, who);
    crowd.send(who, NetAuthRequest{.accountUid = name, .userName = name, .positionX = float(who / 20 * 5)});
    client.stream.read(client.input);
    client.input.clear();
  }
  const std::string gift = "[[\"" + std::string(30'000, 'x') + "\",1,[]]]";
  for (int count = 0; count < 20; ++count) {
    crowd.send(0, NetSendGiftRequest{.receiverUserId = kPlayers + 1, .giftData = gift});
  }
}

void chatAmong500(benchmark::State& state) {
  rlimit files;
  getrlimit(RLIMIT_NOFILE, &files);
  files.rlim_cur = files.rlim_max;
  setrlimit(RLIMIT_NOFILE, &files);
  const OwnFolders folders;
  const ServerProcess server;
  const double bare = timeBareBroadcast(server.key);
  Crowd crowd{server.key};
  gather(crowd, server.port);
  for (auto _ : state) {
    crowd.talk([&](int line) { crowd.send(line, NetSendChatRequest{.channel = 1, .message = textOf(line)}); },
               [&](int who) {
                 crowd.send(who, NetSendLocationRequest{.positionX = float(who / 20 * 5),
                                                        .armorId = "leather_armor",
                                                        .info = R"({"halloween":0,"new_year":0})"});
               });
    const double seconds = crowd.secondsToReachAll();
    if (seconds == 0) return fail(state, "a line was lost or out of order");
    if (crowd.online != kPlayers) return fail(state, "who stopped reading was not dropped");
    state.SetIterationTime(seconds);
    state.counters["timesBare"] = seconds / bare;
  }
  state.counters["bareMs"] = bare * 1000;
  state.counters["serverMB"] = peakMegabytes(server.id);
}
BENCHMARK(chatAmong500)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(1);

}  // namespace
}  // namespace vastel
