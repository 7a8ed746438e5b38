/*
 * Checks the wire format, the client engine and the server program, from single bytes up to real
 * sockets. The frame tests compare messages with fixed bytes and feed in false or shortened ones.
 * The engine tests put a scripted socket under the client, so the test itself answers as the
 * server. The program tests start a server process after making folders for it, and turn the
 * engine's clock until an answer arrives.
 */
#include <arpa/inet.h>
#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <sys/resource.h>

#include <fstream>
#include <thread>

#include "engine/codec.h"
#include "folders.h"
#include "fuzz/frame_play.h"
#include "server_process.h"

namespace vastel::protocol {
namespace {

using testing::ElementsAre;

// Given to cipherFrame and to connect alike, since the client can read a scripted answer only
// under its own key.
constexpr const char* kKey = "0123456789abcdef0123456789abcdef";

std::string bytes(std::string hex) {
  std::erase(hex, ' ');
  return engine::fromHex(hex);
}

// It is written as these bytes, read back from both forms, and not read from any shorter piece of them.
template <class Message>
void expectFrame(const Message& message, int index, const char* hex) {
  SCOPED_TRACE(hex);
  const std::string frame = bytes(hex);
  EXPECT_EQ(serializeBinary(message, index), frame);
  // value() throws if a reading comes back empty, so a refused frame fails the test before
  // anything is compared.
  EXPECT_EQ(serializeBinary(deserializeBinary(frame).value().read<Message>().value(), index), frame);
  const std::string text = serializeText(message, index);
  EXPECT_EQ(serializeBinary(deserializeText(text).value().read<Message>().value(), index), frame);
  // A piece may be refused as a frame or only later as a message; either will do.
  for (size_t size = 0; size < frame.size(); ++size) {
    std::optional<QalFrame> cut = deserializeBinary(frame.substr(0, size));
    EXPECT_FALSE(cut && cut->read<Message>()) << size;
  }
}

TEST(Frames, AreTheAgreedBytes) {
  expectFrame(NetAuthRequest{{1}, 797, "dev1", "u1", "Ann", "android", "en", 1.5, 2}, 1,
              "28 00 00 01 01 00 01 1D 03 00 00 04 64 65 76 31 02 75 31 03 41 6E 6E 07 61 6E 64 72 6F 69 64 "
              "02 65 6E 00 00 C0 3F 00 00 00 40");
  expectFrame(NetAuthResponse{{1}}, 1, "06 00 01 01 01 00 00 01");
  expectFrame(NetAuthResponse{{1, 5}}, 1, "07 00 01 01 01 00 01 01 05");
  expectFrame(NetAuthEvent{{}, 42, 0, "Ann"}, 2, "11 00 02 02 02 00 00 2A 00 00 00 00 00 00 00 03 41 6E 6E");
  // The time goes out as two four-byte numbers, split at 100000000: first 123, then 17000, and
  // 17000 * 100000000 + 123 gives 1700000000123.
  expectFrame(NetTimeSyncEvent{{}, {1700000000123}}, 3, "0D 00 02 05 03 00 00 7B 00 00 00 68 42 00 00");
  expectFrame(NetChatInfoEvent{.messages = {{1001, 42, "Ann", 3, "Hi", std::vector<std::string>{"Bob"}}}}, 5,
              "21 00 02 08 05 00 00 01 00 01 E9 03 00 00 2A 00 00 00 03 41 6E 6E 03 00 00 00 02 48 69 01 00 "
              "03 42 6F 62");
  expectFrame(NetSendChatResponse{{7}, 1000}, 1, "0A 00 01 06 01 00 02 07 E8 03 00 00");
  // A result of 0 that is given differs from one left out: the byte before the identifier is 01
  // here and the 00 is written, while above it is 02, for the number 1000 alone.
  expectFrame(NetSendChatResponse{{7, 0}}, 1, "07 00 01 06 01 00 01 07 00");
  // From the left: 9 bytes follow, kind 0 for a request, code 13, index 1 in two bytes, identifier
  // 3, then 42 in four bytes, lowest first.
  expectFrame(NetTakeGiftRequest{{3}, 42}, 1, "09 00 00 0D 01 00 03 2A 00 00 00");
  EXPECT_EQ(cipherFrame(serializeBinary(NetTakeGiftRequest{{3}, 42}, 1), kKey),
            bytes("AC 9B 29 45 C3 EC B4 F3 D9 9F 75 F2 4C 13 6A 5E"));
  // The text form keeps the same order; its leading 5 counts the values that follow.
  EXPECT_EQ(serializeText(NetPlayersOnlineEvent{.online = 9}, 5), R"({"data":[5,2,3,5,0,9]})");
}

TEST(Frames, FalseCountsAndKindsAreNotBelieved) {
  const auto chat = [](const char* params) {
    return deserializeBinary(bytes("00 00 02 08 01 00 00") + bytes(params))->read<NetChatInfoEvent>();
  };
  // FF FF is -1 as a signed count and gives an empty list, while FF 7F claims 32767 messages with
  // one byte left. In the third case a text claims 2147483647 bytes and has one.
  EXPECT_EQ(chat("FF FF").value().messages.size(), 0u);
  EXPECT_FALSE(chat("FF 7F 00"));
  EXPECT_FALSE(chat("01 00 00 01000000 01000000 FFFFFFFF07 41"));
  // The two differ in the last byte: FF promises yet another byte and yields an empty text, 0F
  // closes the count at 4294967295 and is refused.
  EXPECT_EQ(QalBinaryReader(bytes("FF FF FF FF FF")).readString(), "");
  EXPECT_FALSE(QalBinaryReader(bytes("FF FF FF FF 0F")).readString());
  EXPECT_FALSE(deserializeText(R"({"data":[5,2,3,5,0,1e30]})")->read<NetPlayersOnlineEvent>());
  EXPECT_FALSE(deserializeText(R"({"data":[5,2,"3"]})"));
  EXPECT_FALSE(deserializeText("[5,"));
}

TEST(Frames, ATextsCountGrowsBySevenBits) {
  // Each byte carries seven bits, lowest first, and its top bit says that more follow: 300 is 2 *
  // 128 + 44, so 44 with the top bit is AC, then comes 02.
  for (const auto& [size, count] :
       {std::pair{0, "00"}, {127, "7F"}, {128, "80 01"}, {300, "AC 02"}, {1 << 14, "80 80 01"}}) {
    const std::string text(size, 'x');
    QalBinaryWriter out;
    out.writeString(text);
    EXPECT_EQ(out.getData(), bytes(count) + text);
    EXPECT_EQ(QalBinaryReader(out.getData()).readString(), text);
  }
  EXPECT_THROW(QalBinaryWriter().writeByte(256), std::out_of_range);
}

TEST(Frames, ABufferOverwritesGrowsAndReadsPastItsEnd) {
  ByteArray buffer(ByteArray::ENDIAN_BIG), copy;
  buffer.setData("abc");
  // setData leaves the position at the start, so these writes first replace abc and then lengthen
  // the buffer to five bytes.
  buffer.write<int16_t>(-2);
  buffer.writeCounted<uint16_t>("x");
  EXPECT_EQ(buffer.getData(), bytes("FF FE 00 01 78"));
  // Positions count from 1, so 3 is where the count of the text begins. copy receives the two
  // bytes from 4 on; reading two at its position 2 fails, yet moves on to 4.
  buffer.setPos(3);
  EXPECT_EQ(buffer.readCounted<uint16_t>(), "x");
  copy.writeBytes(buffer, 4);
  copy.setPos(2);
  EXPECT_FALSE(copy.read<int16_t>());
  EXPECT_EQ(copy.getPos(), copy.getLen() + 2);
}

// The test is the server.
class QalEngineTest : public testing::Test {
 protected:
  struct Scripted final : Socket {
    explicit Scripted(std::vector<std::string>& sent) : sent(sent) {}
    bool send(std::string_view message) override { return sent.emplace_back(message), true; }
    void close() override {}
    std::vector<std::string>& sent;
  };
  QalEngineTest() {
    client.addEventListener<NetPlayersOnlineEvent>(
        [this](const auto& event) { heard.push_back(event.online); });
    client.connect("ws://host", 1, kKey);
  }
  template <class Message>
  void tell(const Message& message, int index) {
    server.onMessage(cipherFrame(serializeBinary(message, index), kKey), true);
  }
  bool take() {
    return client.sendRequest(NetTakeGiftRequest{},
                              [this](const auto& answer) { heard.push_back(answer.result); });
  }

  // These stand before client so that they outlive it: its socket holds a reference to sent, and
  // its callbacks write to server and heard.
  Socket::Events server;
  std::vector<std::string> sent;
  std::vector<int> heard;
  QalEngine client{[this](const std::string&, int, Socket::Events events) {
    server = std::move(events);
    return std::make_unique<Scripted>(sent);
  }};
};

TEST_F(QalEngineTest, DropsAnIndexThatIsAmongTheLastTwenty) {
  const auto isHeard = [&](int index) {
    heard.clear();
    tell(NetPlayersOnlineEvent{}, index);
    return !heard.empty();
  };
  // Index 0 is refused from the start. After 1 to 20 a second 1 is still remembered; 21 pushes it
  // out, even though nobody listens for that event.
  EXPECT_FALSE(isHeard(0));
  for (int index = 1; index <= 20; ++index) EXPECT_TRUE(isHeard(index));
  EXPECT_FALSE(isHeard(1));
  tell(NetPlayersInfoEvent{}, 21);
  EXPECT_TRUE(isHeard(1));
}

TEST_F(QalEngineTest, ReadsTheTextFormAndPassesOverWhatIsDamaged) {
  // Sixteen bytes have the length of a ciphered frame but hold none. The third message is a real
  // frame cut off inside its number. None of them may keep the last one from being heard.
  server.onMessage("sixteen bytes ..", true);
  server.onMessage("no Base64!", false);
  server.onMessage(cipherFrame(bytes("09 00 02 03 01 00 00 07"), kKey), true);
  server.onMessage(engine::toBase64(cipherFrame(R"({"data":[5,2,3,5,0,9]})", kKey)), false);
  EXPECT_THAT(heard, ElementsAre(9));
}

TEST_F(QalEngineTest, AResponseEndsOnlyTheRequestOfItsCodeAndIdentifier) {
  // The two requests get identifiers 1 and 2. Request 1 must survive an answer of another code and
  // one that stops before its result. Request 2 takes 20 and is then over, so 21 finds nobody.
  take(), take();
  tell(NetSendGiftResponse{{1}, 5}, 1);
  server.onMessage(cipherFrame(bytes("06 00 01 0D 02 00 00 01"), kKey), true);
  tell(NetTakeGiftResponse{{2}, 20}, 3);
  tell(NetTakeGiftResponse{{2}, 21}, 4);
  tell(NetTakeGiftResponse{{1}, 10}, 5);
  EXPECT_THAT(heard, ElementsAre(20, 10));

  take();
  // The identifier is a single byte, so 256 further requests reach 3 again and the answer no
  // longer belongs to the callback that waited first.
  for (int i = 0; i < 256; ++i) client.sendRequest(NetTakeGiftRequest{});
  tell(NetTakeGiftResponse{{3}, 30}, 6);
  EXPECT_EQ(heard.size(), 2u) << "its identifier has come round";
}

TEST_F(QalEngineTest, ARequestThatDoesNotFitAFrameIsNotSent) {
  // One character decides: the longer request returns false and leaves nothing in sent.
  EXPECT_FALSE(client.sendRequest(NetSendGiftRequest{.giftData = std::string(32'756, 'x')}));
  EXPECT_TRUE(client.sendRequest(NetSendGiftRequest{.giftData = std::string(32'755, 'x')}));
  EXPECT_EQ(sent.size(), 1u);
}

TEST_F(QalEngineTest, AConnectionEndsOnceAndTakesItsRequestsAlong) {
  int ends = 0;
  client.addOnDisconnectedListener([&] { ++ends; });
  take();
  // The failure and the close that follows it count as one end. Connecting is refused after 50 and
  // allowed after 101, and an answer to request 1 on the new connection must not wake the old
  // request.
  server.onFail("gone");
  engine::advance(50);
  server.onClose({});
  EXPECT_FALSE(client.connect("ws://host", 1, kKey));
  engine::advance(51);
  EXPECT_FALSE(take());
  EXPECT_TRUE(client.connect("ws://host", 1, kKey));
  engine::advance(500);
  tell(NetTakeGiftResponse{{1}, 1}, 1);
  EXPECT_EQ(ends, 1);
  EXPECT_TRUE(heard.empty());
}

TEST(Frames, WhatTheFuzzerHasFoundHarmsNobody) {
  FramePlay frames;
  std::ifstream cases(projectFolder() + "/tests/fuzz/cases.txt");
  // Without this a file that cannot be opened would give no lines, and the test would pass unseen.
  ASSERT_TRUE(cases);
  for (std::string line; std::getline(cases, line);) EXPECT_NO_THROW(frames.play(bytes(line))) << line;
}

// Time stands still for the network only so long; a busy machine gets more.
bool comesTrue(const std::function<bool()>& condition) {
  // At least six seconds of real time pass before it gives up, but only 375 frames of the
  // engine's.
  for (int turn = 0; turn < 3000 && !condition(); ++turn) {
    engine::advance(engine::kFrameTime / 8);
    std::this_thread::sleep_for(std::chrono::milliseconds(2));
  }
  return condition();
}

TEST(ServerProgram, KeepsAGiftThroughAKillAndShutsOutOverRealSockets) {
  const OwnFolders folders;
  std::optional<ServerProcess> server(std::in_place);
  QalEngine client;
  int userId = 0, closeCode = 0;
  std::vector<std::string> gifts;
  client.addOnConnectedListener([&] { client.sendRequest(NetAuthRequest{.accountUid = "ann"}); });
  client.addOnClosedListener([&](const Closing& closing) { closeCode = closing.code; });
  client.addOnDisconnectedListener([&] { userId = 0; });
  client.addEventListener<NetAuthEvent>([&](const auto& event) { userId = event.userId; });
  client.addEventListener<NetGiftInfoEvent>([&](const auto& event) {
    for (const NetGiftInfoParam& gift : event.gifts) gifts.push_back(gift.giftData);
  });
  const auto signIn = [&] {
    // The old sign-in must be gone first, or its userId would satisfy the last wait at once.
    // Connecting is enough, as the listener above sends the request.
    return comesTrue([&] { return userId == 0; }) &&
           client.connect("ws://127.0.0.1/2", server->port, server->key) &&
           comesTrue([&] { return userId > 0; });
  };
  ASSERT_TRUE(signIn());
  client.sendRequest(NetSendGiftRequest{.receiverUserId = userId, .giftData = R"([["salt",2,[0]]])"});
  ASSERT_TRUE(comesTrue([&] { return gifts.size() == 1; }));

  // The port is copied because emplace destroys the old process object before it builds the new
  // one. gifts is not cleared, so the same gift arriving again makes two.
  server.emplace(int{server->port});
  ASSERT_TRUE(signIn());
  ASSERT_TRUE(comesTrue([&] { return gifts.size() == 2; }));
  EXPECT_EQ(gifts[1], gifts[0]);
  client.sendBinary("no frame");
  ASSERT_TRUE(signIn());
  // 1002 is the WebSocket code for a protocol error; signIn has already waited for that connection
  // to end.
  EXPECT_EQ(closeCode, 1002);

  local::Accounts(engine::pathOf("host/accounts.db", engine::Folder::documents))
      .setModerator(userId, 1, "1234");
  client.sendRequest(NetSendChatRequest{.channel = 1, .message = "/ban 1 enough"});
  EXPECT_TRUE(comesTrue([&] { return closeCode == kShutOut; }));
}

// Each from an address of his own.
std::vector<int> callFromMany(int count, const ServerProcess& server, std::string_view words = {}) {
  std::vector<int> crowd(count);
  for (int& one : crowd) {
    sockaddr_in place{};
    place.sin_family = AF_INET;
    // Counts up from 256 past the loopback address by the place in the vector, so no two callers
    // share an address. The port stays 0 here and the system picks one. Whoever calls this must
    // close the sockets.
    place.sin_addr.s_addr = htonl(INADDR_LOOPBACK + 256 + static_cast<uint32_t>(&one - crowd.data()));
    one = socket(AF_INET, SOCK_STREAM, 0);
    EXPECT_EQ(bind(one, reinterpret_cast<const sockaddr*>(&place), sizeof place), 0);
    place.sin_port = htons(static_cast<uint16_t>(server.port)),
    place.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    EXPECT_EQ(connect(one, reinterpret_cast<const sockaddr*>(&place), sizeof place), 0);
    EXPECT_EQ(write(one, words.data(), words.size()), std::ssize(words));
  }
  return crowd;
}

TEST(ServerProgram, SendsAFileWholeHoweverManyLeaveOneUnreadAndThenEndsInPeace) {
  const OwnFolders folders;
  engine::writeFile("public/song", std::string(8 << 20, 'x'));
  const ServerProcess server;
  const std::vector<int> crowd =
      callFromMany(12, server, "GET /public/resources/song HTTP/1.1\r\nHost: x\r\n\r\n");
  size_t heard = 0;
  engine::sendRequest({.url = "http://127.0.0.1:" + std::to_string(server.port) + "/public/resources/song"},
                      [&](const engine::HttpAnswer& answer) { heard = answer.body.size(); });
  comesTrue([&] { return heard > 0; });
  EXPECT_EQ(heard, size_t{8 << 20});
  siginfo_t end{};
  kill(server.id, SIGTERM);
  // WNOWAIT leaves the ended process to be collected later by its owner. The crowd is closed only
  // afterwards, so the server has to end while twelve callers still have not read.
  waitid(P_PID, static_cast<id_t>(server.id), &end, WEXITED | WNOWAIT);
  EXPECT_EQ(std::pair(end.si_code, end.si_status), std::pair(int{CLD_EXITED}, 0));
  for (const int one : crowd) close(one);
}

// A server that may open 64 files, somebody who plays, and twice as many who only stand in its door.
TEST(ServerProgram, LetsANewcomerInPastACrowdThatSaysNothing) {
  const OwnFolders folders;
  rlimit files{};
  getrlimit(RLIMIT_NOFILE, &files);
  // Only the soft limit is lowered, so it can be raised again. The server inherits it at its
  // start; the test needs the old one back for its own 128 sockets.
  const rlimit few{64, files.rlim_max};
  setrlimit(RLIMIT_NOFILE, &few);
  const ServerProcess server;
  setrlimit(RLIMIT_NOFILE, &files);
  QalEngine player;
  bool isIn = false;
  player.addOnConnectedListener([&] { player.sendRequest(NetAuthRequest{.accountUid = "ann"}); });
  player.addEventListener<NetAuthEvent>([&](const auto&) { isIn = true; });
  player.addOnDisconnectedListener([&] { isIn = false; });
  player.connect("ws://127.0.0.1", server.port, server.key);
  ASSERT_TRUE(comesTrue([&] { return isIn; }));
  const std::vector<int> crowd = callFromMany(128, server);
  std::string heard;
  engine::sendRequest({.url = "http://127.0.0.1:" + std::to_string(server.port) + "/time"},
                      [&](const engine::HttpAnswer& answer) { heard = answer.body; });
  EXPECT_TRUE(comesTrue([&] { return !heard.empty(); }));
  EXPECT_TRUE(isIn);
  for (const int idle : crowd) close(idle);
}

// What a process has laid claim to, whether it uses it or not.
int64_t megabytesOf(pid_t process) {
  int64_t pages = 0;
  std::ifstream("/proc/" + std::to_string(process) + "/statm") >> pages;
  // The first number in statm is the whole address space in pages: 25600 pages of 4096 bytes give
  // 100.
  return pages * sysconf(_SC_PAGESIZE) >> 20;
}

TEST(ServerProgram, TakesNoRoomForWhatIsOnlyAnnounced) {
  const OwnFolders folders;
  const ServerProcess server;
  const int64_t before = megabytesOf(server.id);
  const std::vector<int> crowd = callFromMany(
      50, server, "POST /save_2.0 HTTP/1.1\r\nHost: x\r\nContent-Length: 6000000\r\n\r\ndata=AAAA");
  std::string heard;
  engine::sendRequest({.url = "http://127.0.0.1:" + std::to_string(server.port) + "/time"},
                      [&](const engine::HttpAnswer& answer) { heard = answer.body; });
  EXPECT_TRUE(comesTrue([&] { return !heard.empty(); }));
  // Fifty announced bodies of 6000000 bytes would take about 286 megabytes if room were made for
  // them at once; each caller has sent nine bytes of his.
  EXPECT_LT(megabytesOf(server.id) - before, 100);
  for (const int one : crowd) close(one);
}

TEST(ServerProgram, HangsUpOnWhoeverNeverEndsHisRequest) {
  const OwnFolders folders;
  const ServerProcess server;
  // The first two requests never finish a chunked body: one stays in the line of a chunk's size,
  // the other in a line after the last chunk. The third starts with 20 bytes and repeats 4, so 512
  // = 20 + 123 * 4 ends just behind an a.
  const std::string pieces = "POST /time HTTP/1.1\r\nTransfer-Encoding: chunked\r\n\r\n";
  // The server reads half a kilobyte at a time: of the last one always up to the first letter of a line.
  const std::pair<std::string, const char*> requests[] = {
      {pieces + "1;", "x"}, {pieces + "0\r\na:", "x"}, {"GET /tim HTTP/1.1\r\na", ":\r\na"}};
  for (const auto& [begin, rest] : requests) {
    std::string more;
    while (more.size() < 1 << 20) more += rest;
    const int talker = callFromMany(1, server, begin)[0];
    ssize_t sent = 0;
    // MSG_NOSIGNAL turns writing to a closed connection into an error instead of a signal that
    // would end the test. Up to 32 megabytes are offered.
    for (int times = 0; times < 32 && sent >= 0; ++times)
      sent = send(talker, more.data(), more.size(), MSG_NOSIGNAL);
    EXPECT_LT(sent, 0) << begin << rest;
    close(talker);
  }
}

TEST(ServerProgram, BehindAProxyHearsOnlyThoseWhomTheProxyNamesLast) {
  const OwnFolders folders;
  std::optional<ServerProcess> server(std::in_place);
  server.emplace(int{server->port}, "https://game.example");
  const std::pair<std::vector<const char*>, int> cases[] = {{{}, 400},
                                                            {{"junk"}, 400},
                                                            {{"1.2.3.4, junk"}, 400},
                                                            {{"1.2.3.4", "junk"}, 400},
                                                            {{"junk", "1.2.3.4"}, 200},
                                                            {{"junk, 1.2.3.4:5555"}, 200},
                                                            {{"2001:db8::1"}, 200},
                                                            {{"[2001:db8::1]:443"}, 200}};
  for (const auto& [lines, status] : cases) {
    // The last entry of the last line decides: junk in front of it does no harm, junk in its place
    // gives 400, and so does having no such line. A port behind the address is accepted.
    engine::HttpRequest request{.url = "http://127.0.0.1:" + std::to_string(server->port) + "/time"};
    for (const char* line : lines) request.headers.emplace_back("X-Forwarded-For", line);
    int heard = 0;
    engine::sendRequest(request, [&](const engine::HttpAnswer& answer) { heard = answer.status; });
    EXPECT_TRUE(comesTrue([&] { return heard != 0; }));
    EXPECT_EQ(heard, status) << testing::PrintToString(lines);
  }
}

}  // namespace
}  // namespace vastel::protocol
