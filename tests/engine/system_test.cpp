/*
 * Drives the engine's files, codecs, device facts, store, network and audio through their public
 * calls and checks what comes out on real files, sockets and sound. Tests that need folders take a
 * fixture with folders of their own and a clock set back at the start, and that clock moves when a
 * test calls advance(). Answers are therefore collected in variables by callbacks and read after
 * advance() has run them. Servers run in threads of their own on loopback ports, so a test
 * declares its server before the clients that must let go of it. Settings that outlast a test,
 * such as patience, are put back by the test that changes them.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <sndfile.h>
#include <sys/resource.h>
#include <sys/socket.h>
#include <sys/wait.h>
#include <unistd.h>
#include <zip.h>

#include <boost/asio/ip/tcp.hpp>
#include <boost/beast/core/buffers_to_string.hpp>
#include <boost/beast/core/flat_buffer.hpp>
#include <boost/beast/websocket.hpp>
#include <csignal>
#include <filesystem>
#include <fstream>
#include <thread>

#include "engine/audio.h"
#include "engine/codec.h"
#include "engine/device.h"
#include "engine/files.h"
#include "engine/network.h"
#include "engine/services.h"
#include "engine/time.h"
#include "engine/wire.h"
#include "locked_file.h"
#include "own_folders.h"

namespace engine {
namespace {

// Folders of its own and a clock at its start.
class System : public testing::Test {
 protected:
  System() {
    // Both members below are already built here, so the resources folder can be laid under home_.
    resetTime();
    setFolder(Folder::resources, home_ + "/resources");
    makeFolder("", Folder::resources);
  }

  // Must stay above home_: members are built in the order of their declaration, and home_ is read
  // from this one.
  OwnFolders folders_;
  const std::string home_ = folders_.root();
};

using Files = System;

TEST_F(Files, areWrittenReadListedRenamedAndRemoved) {
  const std::string text = "first\nsecond \0 byte\n" + std::string(300000, 'x');
  EXPECT_FALSE(fileExists("a/b.txt"));
  EXPECT_TRUE(writeFile("a/b.txt", text));
  EXPECT_TRUE(writeFile("a/a.txt", ""));
  EXPECT_EQ(readFile("a/b.txt"), text);
  EXPECT_EQ(readFile("a/a.txt"), "");
  EXPECT_THAT(listFiles("a"), testing::ElementsAre("a.txt", "b.txt"));
  // The new name counts from the top folder, not from "a", so the file leaves "a". The second
  // rename fails because its source is gone.
  EXPECT_TRUE(renameFile("a/b.txt", "c.txt"));
  EXPECT_FALSE(renameFile("a/b.txt", "c.txt"));
  EXPECT_TRUE(removeFile("c.txt"));
  EXPECT_FALSE(removeFile("c.txt"));
  EXPECT_EQ(readFile("c.txt"), std::nullopt);
  // Making a folder that is already there counts as success, while fileExists and removeFile
  // answer false for a folder.
  EXPECT_TRUE(makeFolder("a"));
  EXPECT_FALSE(fileExists("a"));
  EXPECT_FALSE(removeFile("a"));
}

TEST_F(Files, stayInTheirFolder) {
  ASSERT_TRUE(writeFile("own.txt", "own"));
  // The last name is given with its length of 3, which keeps the zero byte inside it; as a plain
  // literal it would end after "x".
  for (const std::string& name :
       std::vector<std::string>{"../caches/x", "a/../../caches/x", "/tmp/x", "..", {"x\0y", 3}}) {
    EXPECT_FALSE(writeFile(name, "x")) << name;
    EXPECT_FALSE(readFile(name)) << name;
    EXPECT_FALSE(makeFolder(name)) << name;
    EXPECT_FALSE(renameFile("own.txt", name)) << name;
  }
  EXPECT_TRUE(writeFile("a..b/..c", "a name may have dots"));
  // Two of the names above point into caches from the documents folder, so an empty caches folder
  // shows that the refusals left nothing behind.
  EXPECT_TRUE(std::filesystem::is_empty(home_ + "/caches"));
}

TEST_F(Files, keepTheOldContentWhenTheNewOneDoesNotFit) {
  ASSERT_TRUE(writeFile("save.txt", "old"));
  // Going over the file size limit raises this signal, which ends the process by default. Ignored,
  // it lets the write fail with an error that writeFile can report.
  signal(SIGXFSZ, SIG_IGN);
  rlimit usual;
  getrlimit(RLIMIT_FSIZE, &usual);
  // The soft limit alone is lowered. With the hard limit as it was, the process may raise the soft
  // one again.
  const rlimit tight{1000, usual.rlim_max};
  setrlimit(RLIMIT_FSIZE, &tight);
  const bool isWritten = writeFile("save.txt", std::string(5000, 'n'));
  // The limit holds for every file the process writes, so it is lifted before the expectations,
  // whose output may itself go to a file.
  setrlimit(RLIMIT_FSIZE, &usual);
  EXPECT_FALSE(isWritten);
  EXPECT_EQ(readFile("save.txt"), "old");
  EXPECT_TRUE(writeFile("save.txt", std::string(5000, 'n')));
}

// Writes one generation after the other until it is killed.
[[noreturn]] void writeForEver() {
  // Each generation is 200000 times one letter, so a file mixed from two generations shows at once
  // as two letters.
  for (int i = 0;; ++i) writeFile("save.txt", std::string(200000, char('a' + i % 26)));
}

// Replacing a file must be all or nothing even when the process dies in the middle. A child writes
// without pause and is killed after a slightly different time in each round, from 500 to 4163
// microseconds, so that the kill hits different stages of the write.
TEST_F(Files, areWholeWhenTheProgramIsKilledWhileItWrites) {
  ASSERT_TRUE(writeFile("save.txt", std::string(200000, 'a')));
  for (int round = 0; round < 100; ++round) {
    const pid_t child = fork();
    // The child never comes back from this call, so it can't run on into the rest of the test or
    // tear down the fixture it shares with the parent.
    if (child == 0) writeForEver();
    usleep(500 + round * 37);
    kill(child, SIGKILL);
    // Waits until the child is really gone; until then it could still be writing while the parent
    // reads.
    waitpid(child, nullptr, 0);
    const std::string content = readFile("save.txt").value_or("");
    // A missing or empty file fails here too: content[0] is then the zero character, and 200000 of
    // those don't equal an empty string.
    ASSERT_EQ(content, std::string(200000, content[0])) << "round " << round;
  }
  // A killed writer may leave an unfinished file beside the real one. The listing must not show
  // it, and removing save.txt after a further write must leave the folder empty on disk.
  EXPECT_THAT(listFiles(""), testing::ElementsAre("save.txt"));
  EXPECT_TRUE(writeFile("save.txt", "next start"));
  EXPECT_TRUE(removeFile("save.txt"));
  EXPECT_TRUE(std::filesystem::is_empty(home_ + "/documents")) << "what lay aside goes with it";
}

TEST_F(Files, stayWholeForWhoeverReadsThemWhileTheyAreReplaced) {
  ASSERT_TRUE(writeFile("save.txt", "old"));
  // Opened before the replacements and read after them. It gets "old" just if writeFile puts a new
  // file in place of the old one instead of writing into it. Three replacements also catch a
  // scheme that takes the replaced file as the space for a later generation.
  std::ifstream backup(home_ + "/documents/save.txt");
  for (const char* next : {"one", "two", "three"}) EXPECT_TRUE(writeFile("save.txt", next));
  std::string read;
  EXPECT_TRUE(std::getline(backup, read));
  EXPECT_EQ(read, "old");
  // A second writer of the same name is halfway when the file is removed; its keep() must still
  // succeed, so removal may not take away what it is writing.
  NewFile other("save.txt");
  other.add("four");
  EXPECT_TRUE(removeFile("save.txt"));
  EXPECT_TRUE(other.keep()) << "what another game is writing isn't removed";
}

TEST_F(Files, areNotWrittenOverWhereABackupKeepsThemByALink) {
  ASSERT_TRUE(writeFile("save.txt", "old"));
  // A hard link is a second name for the same content on disk. Each new text is one byte long, so
  // the 3 bytes measured below mean that "old" was not written over.
  std::filesystem::create_hard_link(home_ + "/documents/save.txt", home_ + "/backup");
  for (const char* next : {"1", "2", "3"}) EXPECT_TRUE(writeFile("save.txt", next));
  EXPECT_EQ(std::filesystem::file_size(home_ + "/backup"), 3u);
  const LockedFile replaced("save.txt.part");
  EXPECT_TRUE(writeFile("save.txt", "4"))
      << "a file that was closed to us is no hindrance once it is replaced";
  EXPECT_EQ(readFile("save.txt"), "4");
}

// The buffers are handed over without a copy and are read when zip_close writes the archive, so
// the entries must live until then. A failed assertion leaves just this function, not the test
// that called it.
void packArchive(const std::string& path, const std::vector<std::pair<std::string, std::string>>& entries) {
  zip_t* archive = zip_open(path.c_str(), ZIP_CREATE, nullptr);
  for (const auto& [name, content] : entries)
    zip_file_add(archive, name.c_str(), zip_source_buffer(archive, content.data(), content.size(), 0), 0);
  ASSERT_EQ(zip_close(archive), 0);
}

TEST_F(Files, comeOutOfAnArchive) {
  const std::vector<std::pair<std::string, std::string>> entries{
      {"map/1.txt", std::string(100000, '1')}, {"2.txt", ""}, {"../out.txt", "bad"}, {"3.txt", "unasked"}};
  packArchive(home_ + "/resources/all.zip", entries);
  const auto unpack = [](const char* archive, std::vector<std::string> names) {
    // -1 stands for no answer yet, 1 for everything unpacked and 0 for anything less. The callback
    // writes to this local variable, so it has to run within the advance() below.
    int answer = -1;
    extractZip(archive, std::move(names), [&](bool isWhole) { answer = isWhole; });
    EXPECT_EQ(answer, -1) << "the answer comes later";
    advance(1000);
    return answer;
  };
  EXPECT_EQ(unpack("all.zip", {"map/1.txt", "2.txt"}), 1);
  EXPECT_EQ(readFile("map/1.txt", Folder::caches), entries[0].second);
  EXPECT_EQ(readFile("2.txt", Folder::caches), "");
  EXPECT_FALSE(fileExists("3.txt", Folder::caches));
  // One missing name turns the answer to 0, but the other names of the same call are still
  // unpacked.
  EXPECT_EQ(unpack("all.zip", {"missing.txt", "3.txt"}), 0);
  EXPECT_TRUE(fileExists("3.txt", Folder::caches));
  EXPECT_EQ(unpack("all.zip", {"../out.txt"}), 0);
  // This is where "../out.txt" would land when taken from the caches folder.
  EXPECT_FALSE(std::filesystem::exists(home_ + "/out.txt"));
  EXPECT_EQ(unpack("none.zip", {"2.txt"}), 0);
}

TEST(Codec, knowsTheUsualAnswers) {
  EXPECT_EQ(md5("abc"), "900150983cd24fb0d6963f7d28e17f72");
  EXPECT_EQ(sha1("abc"), "a9993e364706816aba3e25717850c26c9cd0d89d");
  EXPECT_EQ(hmacMd5("what do ya want for nothing?", "Jefe"), "750c783e6ab0b503eaa86e310a5db738");
  EXPECT_EQ(
      hmacSha512("what do ya want for nothing?", "Jefe"),
      "164b7a7bfcf819e2e395fbe73b56e0a387bd64222e831fd610270cd7ea2505549758bf75c05a994a6d034f65f8f0e6fdca"
      "eab1a34d4a6b4b636e070a38bce737");
  const std::string key = "0123456789abcdef0123456789abcdef";
  // The second argument asks for the alphabet of web addresses, with "-" and "_" in place of "+"
  // and "/"; the padding stays.
  EXPECT_EQ(toBase64(encryptAes(R"({"code":"TEST"})", key, ""), true), "Z5UNlMlJ_HmxGvHfkcpHGg==");
  EXPECT_TRUE(isEqualSecret("abc", "abc"));
  EXPECT_FALSE(isEqualSecret("abc", "abd"));
  EXPECT_FALSE(isEqualSecret("abc", "ab"));
  EXPECT_NE(secureRandom(16), secureRandom(16));
}

TEST(Codec, readsAndWritesBase64) {
  // Lengths from 0 to 3 cover each kind of padding. The last bytes split into the six-bit values
  // 62, 63, 63, 62, which are the two signs in which the alphabets differ: "+//+" here and "-__-"
  // below. Reading accepts both.
  for (const auto& [bytes, text] : std::vector<std::pair<std::string, std::string>>{
           {"", ""}, {"f", "Zg=="}, {"fo", "Zm8="}, {"foo", "Zm9v"}, {"\xfb\xff\xfe", "+//+"}}) {
    EXPECT_EQ(toBase64(bytes), text);
    EXPECT_EQ(fromBase64(text), bytes);
  }
  EXPECT_EQ(toBase64("\xfb\xff\xfe", true), "-__-");
  EXPECT_EQ(fromBase64("-__-"), "\xfb\xff\xfe");
  EXPECT_EQ(fromBase64("Zm8"), "fo");
  // White space is skipped wherever it stands, even inside a group: "Zm9v" gives "foo" and "Zm 8="
  // gives "fo".
  EXPECT_EQ(fromBase64(" Zm9v\r\nZm 8=\n"), "foofo");
  // Refused are a lone sign, whose six bits don't make a byte, anything that follows the padding,
  // and signs outside the alphabet.
  for (const char* bad : {"Z", "Zg=a", "Zm9v=Zm9v", "{\"a\":1}", "Z===", "Zm9v\xC3", "Zm 9v*"})
    EXPECT_FALSE(fromBase64(bad)) << bad;
}

TEST(Codec, ciphersWithShortAndLongKeys) {
  const std::string text = std::string("{}") + std::string(100001, '\xd0');
  // AES takes keys of 16, 24 or 32 bytes, and these have 0, 21 and 36, so the functions must bring
  // each to a usable length, the same way in both directions.
  for (const std::string key : {"", "twentylowercaseletter", "0123456789abcdef0123456789abcdefMORE"}) {
    const std::string cipher = encryptAes(text, key, key);
    EXPECT_EQ(cipher.size() % 16, 0u);
    EXPECT_EQ(decryptAes(cipher, key, key), text);
    // A wrong key may give nothing or give rubbish; both differ from the text, so the test doesn't
    // depend on which it is.
    EXPECT_NE(decryptAes(cipher, "other", key), text);
    // 1000 bytes are 62 blocks of 16 and a half one, which can't be deciphered.
    EXPECT_FALSE(decryptAes(cipher.substr(0, 1000), key, key));
  }
  EXPECT_FALSE(decryptAes("", "key", "vector"));
}

using Facts = System;

TEST_F(Facts, keepTheDevicesIdForEver) {
  readDevice();
  const std::string id = device().id;
  EXPECT_GE(id.size(), 32u);
  EXPECT_EQ(device().platform, "Linux");
  // Forgets everything held in memory, so the same id can come back just from what the first
  // readDevice stored.
  device() = {};
  readDevice();
  EXPECT_EQ(device().id, id);
}

TEST_F(Facts, openOnlyAddressesOfTheWeb) {
  std::vector<std::string> opened;
  // The handler's result is what openUrl returns. Addresses that are refused must not even reach
  // it, which the list of opened ones shows.
  device().onOpenUrl = [&](const std::string& url) { return opened.push_back(url), true; };
  EXPECT_TRUE(openUrl("https://example.org"));
  for (const char* url : {"file:///etc/passwd", "/bin/sh", "javascript:1", ""})
    EXPECT_FALSE(openUrl(url)) << url;
  EXPECT_THAT(opened, testing::ElementsAre("https://example.org"));
  // Drops the handler, which refers to the local list, and leaves a device that can't open
  // anything.
  device() = {};
  EXPECT_FALSE(openUrl("https://example.org")) << "there is no screen";
}

TEST_F(Facts, answerAnAlertOnceAndLater) {
  std::vector<int> pressed;
  const auto note = [&](int button) { pressed.push_back(button); };
  device().onAlert = [](const std::string&, const std::string&) { return 2; };
  showAlert("Title", "Message", {"Yes", "No"}, note);
  // The handler is gone before the clock moves, yet its choice of 2 must still be delivered. The
  // second alert has neither handler nor buttons and is answered with 1.
  device() = {};
  showAlert("Title", "Message", {}, note);
  EXPECT_TRUE(pressed.empty());
  advance(kFrameTime * 2);
  EXPECT_THAT(pressed, testing::ElementsAre(2, 1));
}

using Services = System;

// Covers a purchase whose news never reached the program. The clock stands still between buy() and
// the second store, so the first one tells its listener nothing. The second is made from the same
// options, with the same purchases file, and must report the purchase again.
TEST_F(Services, reportAgainWhatWasPaidWhenTheProgramDied) {
  const FakeOptions options{.products = {{"caps", "Caps", "$ 1.00", 1, "USD"}}, .purchases = "purchases.txt"};
  std::vector<Purchase> seen;
  const auto listener = [&](const Purchase& purchase) { seen.push_back(purchase); };
  auto store = fakeServices(options).store;
  store->start(listener);
  store->loadProducts({"caps", "unknown"}, [&](const std::vector<Product>& found) {
    // An id that the store doesn't know is left out of the result rather than reported as an
    // error.
    ASSERT_EQ(found.size(), 1u);
    EXPECT_EQ(found[0].price, "$ 1.00");
  });
  store->buy("caps");
  EXPECT_TRUE(seen.empty());

  store = fakeServices(options).store;  // the next start
  seen.clear();
  store->start(listener);
  store->restore();
  advance(1000);
  ASSERT_FALSE(seen.empty());
  // A copy, because lastAfter empties the list it comes from.
  const Purchase paid = seen.back();
  EXPECT_EQ(paid.state, Purchase::State::purchased);
  // The receipt is the signed text, a line break and then the HMAC of that text with the key
  // "test".
  const size_t line = paid.receipt.find('\n');
  EXPECT_EQ(hmacSha512(paid.receipt.substr(0, line), "test"), paid.receipt.substr(line + 1));

  // Gives the state reported last because of one call, or nothing when the listener stayed silent.
  const auto lastAfter = [&](auto call) {
    seen.clear();
    call();
    advance(1000);
    return seen.empty() ? std::optional<Purchase::State>() : seen.back().state;
  };
  // Finishing doesn't use a purchase up: restore() still brings it back afterwards. Once it is
  // consumed, restore() has nothing to report.
  EXPECT_EQ(lastAfter([&] { store->finish(paid); }), Purchase::State::finished);
  EXPECT_EQ(lastAfter([&] { store->restore(); }), Purchase::State::restored);
  store->consume(paid);
  EXPECT_EQ(lastAfter([&] { store->restore(); }), std::nullopt);
}

using boost::asio::ip::tcp;

// A server on this machine that serves one caller after the other in a thread of its own.
class Loopback {
 public:
  // Port 0 lets the system pick a free one, which address() then reports. The acceptor listens
  // before the thread starts, so a caller may connect at once and waits in the queue until its
  // turn.
  explicit Loopback(std::function<void(tcp::socket)> serve)
      : acceptor_(io_, {boost::asio::ip::address_v4::loopback(), 0}), thread_([this, serve] {
          while (true) {
            boost::system::error_code error;
            tcp::socket socket = acceptor_.accept(error);
            if (error) return;
            socket.set_option(tcp::no_delay(true));
            serve(std::move(socket));
          }
        }) {}
  ~Loopback() {
    // Wakes the accept() that the thread is blocked in and makes it fail, which ends the loop;
    // without this, join() would wait for ever. A caller still being served holds join() up as
    // well, so clients must have let go by now.
    shutdown(acceptor_.native_handle(), SHUT_RDWR);
    thread_.join();
  }
  std::string address() const { return "127.0.0.1:" + std::to_string(acceptor_.local_endpoint().port()); }

 private:
  boost::asio::io_context io_;
  tcp::acceptor acceptor_;
  // Must stay the last member, since the thread uses the acceptor as soon as it starts.
  std::thread thread_;
};

// Ends when the caller hangs up and the write fails. Until then the server can't take the next
// caller.
void sendWithoutEnd(tcp::socket& socket) {
  const std::string zeros(1 << 16, '\0');
  boost::system::error_code error;
  while (!error) socket.write_some(boost::asio::buffer(zeros), error);
}

// Answers each path with the bytes that are written beside it, and /echo with the request's own.
void serveHttp(tcp::socket socket) {
  // "/half" promises 400 bytes and sends 18 before the socket closes. "/endless" names no length,
  // so its body would last until the connection ends.
  static const std::map<std::string, std::string> answers{
      {"/good", "HTTP/1.1 200 OK\r\nContent-Length: 4\r\n\r\ngood"},
      {"/half", "HTTP/1.1 200 OK\r\nContent-Length: 400\r\n\r\nonly the beginning"},
      {"/missing", "HTTP/1.1 404 Not Found\r\nContent-Length: 10\r\n\r\nerror page"},
      {"/moved", "HTTP/1.1 302 Found\r\nLocation: /good\r\nContent-Length: 0\r\n\r\n"},
      {"/circle", "HTTP/1.1 302 Found\r\nLocation: /circle\r\nContent-Length: 0\r\n\r\n"},
      {"/lure", "HTTP/1.1 302 Found\r\nLocation: file:///etc/passwd\r\nContent-Length: 0\r\n\r\n"},
      {"/garbage", "good day\r\n\r\n"},
      {"/endless", "HTTP/1.1 200 OK\r\n\r\n"},
  };
  std::string request(65536, '\0');
  boost::system::error_code error;
  request.resize(socket.read_some(boost::asio::buffer(request), error));
  const size_t start = request.find(' ') + 1;
  // Takes what stands between the first two spaces: in "GET /good HTTP/1.1" start is 4 and the
  // next space is at 9, which leaves the five characters "/good".
  const std::string path = request.substr(start, request.find(' ', start) - start);
  if (path == "/silent") {
    char byte;
    socket.read_some(boost::asio::buffer(&byte, 1), error);  // until the caller gives up
    return;
  }
  // The echo names no length either; its body ends when the socket closes on return. Other paths
  // must be in the table, because at() throws in the server's thread.
  const std::string answer = path == "/echo" ? "HTTP/1.0 200 OK\r\n\r\n" + request : answers.at(path);
  boost::asio::write(socket, boost::asio::buffer(answer), error);
  if (path == "/endless") sendWithoutEnd(socket);
}

class Network : public System {
 protected:
  // Sends one request and checks that it is answered exactly once, and not before the clock moves.
  // The time must be long enough for the answer, as the callback writes to variables of this call.
  HttpAnswer ask(HttpRequest request, double time = kFrameTime * 2) {
    HttpAnswer result;
    int count = 0;
    sendRequest(std::move(request), [&](const HttpAnswer& answer) { result = answer, ++count; });
    EXPECT_EQ(count, 0) << "the answer comes later";
    advance(time);
    EXPECT_EQ(count, 1);
    return result;
  }
};

// A status of 200 alone doesn't make a download good. A body that is cut short or never ends is an
// error although its status is kept, redirects are followed to a web address but neither in
// circles nor to a local file, and an answer that isn't HTTP has status 0.
TEST_F(Network, keepsADownloadOnlyWhenItIsWholeAndGood) {
  Loopback server(serveHttp);
  struct Case {
    const char* path;
    int status;
    const char* body;  // none when the answer is an error
  };
  for (const Case& it : {Case{"/good", 200, "good"},
                         {"/moved", 200, "good"},
                         {"/half", 200, nullptr},
                         {"/missing", 404, nullptr},
                         {"/circle", 302, nullptr},
                         {"/lure", 302, nullptr},
                         {"/endless", 200, nullptr},
                         {"/garbage", 0, nullptr}}) {
    const std::string url = "http://" + server.address() + it.path;
    const HttpAnswer answer = ask({.url = url});
    EXPECT_EQ(answer.isError, !it.body) << it.path << ' ' << answer.reason;
    EXPECT_EQ(answer.reason.empty(), !answer.isError);
    EXPECT_EQ(answer.status, it.status) << it.path;
    EXPECT_TRUE(!it.body || answer.body == it.body) << it.path;

    // Written anew for each case, so that a failed download can be seen to leave the earlier
    // content in place.
    ASSERT_TRUE(writeFile("page", "before", Folder::caches));
    EXPECT_EQ(ask({.url = url, .file = "page"}).isError, !it.body);
    EXPECT_EQ(readFile("page", Folder::caches), it.body ? it.body : "before") << it.path;
  }
  // The answer itself would be good here; the request fails for the name of its file, which leads
  // out of the folder.
  EXPECT_TRUE(ask({.url = "http://" + server.address() + "/good", .file = "../page"}).isError);
  EXPECT_TRUE(ask({.url = "http://127.0.0.1:1/"}).isError);
  EXPECT_TRUE(ask({.url = "no address"}).isError);
}

TEST_F(Network, sendsFormsAndHeadersAsTheyAre) {
  Loopback server(serveHttp);
  // The body must arrive byte for byte, so the raw "=" signs stay as they are. urlEncode works on
  // the bytes of UTF-8: "Ł" becomes %C5%81, and a space becomes %20, not "+".
  const std::string body = "data=" + urlEncode("Łódź & more/+") + std::string(2000, '=');
  const HttpAnswer answer = ask({.url = "http://" + server.address() + "/echo",
                                 .method = "POST",
                                 .headers = {{"Accept-Language", "ru"}},
                                 .body = body});
  EXPECT_THAT(answer.body, testing::StartsWith("POST /echo HTTP/1.1\r\n"));
  EXPECT_THAT(answer.body, testing::HasSubstr("\r\nAccept-Language: ru\r\n"));
  EXPECT_THAT(answer.body, testing::EndsWith("\r\n\r\n" + body));
  EXPECT_EQ(urlEncode("Łódź & more/+"), "%C5%81%C3%B3d%C5%BA%20%26%20more%2F%2B");
}

TEST_F(Network, givesUpWhenItsTimeIsOver) {
  Loopback server(serveHttp);
  // This variable outlives the test, hence the usual value at the end.
  patience = 50;
  HttpRequest request{.url = "http://" + server.address() + "/silent", .timeout = 5000};
  double end = 0;
  // The returned Request is dropped and the request still runs to its timeout, so letting go of it
  // doesn't cancel; cancel() does, and then no callback comes. The clock starts at 0, which is why
  // the end is exactly 5000 although advance() goes on to 10000.
  sendRequest(request, [&](const HttpAnswer& answer) {
    EXPECT_TRUE(answer.isError);
    end = now();
  });
  Request cancelled = sendRequest(request, [](const HttpAnswer&) { FAIL() << "was cancelled"; });
  EXPECT_TRUE(cancelled.isActive());
  cancelled.cancel();
  EXPECT_FALSE(cancelled.isActive());
  advance(10000);
  EXPECT_EQ(end, 5000);
  patience = 5000;
}

TEST_F(Network, answersInTheOrderOfTheQuestions) {
  Loopback server(serveHttp);
  std::string order;
  // All five are under way together. "/moved" needs a second trip to the server, and its answer
  // must still come before that of "/half".
  for (const char* path : {"/good", "/missing", "/moved", "/half", "/good"})
    sendRequest({.url = "http://" + server.address() + path},
                [&order, path](const HttpAnswer&) { order += path; });
  advance(kFrameTime);
  EXPECT_EQ(order, "/good/missing/moved/half/good");
}

// A server in the program itself, which lives on the same clock and thread.
boost::asio::io_context& ownServer() {
  static boost::asio::io_context io;
  return io;
}

// Client and server share one thread, so waiting for the answer must keep the pumps running or
// neither side would get on. The body names the frame in which the server wrote it and shows that
// the whole exchange took place in the first one.
TEST_F(Network, reachesAServerInTheSameProgram) {
  tcp::acceptor acceptor(ownServer(), {boost::asio::ip::address_v4::loopback(), 0});
  const std::string url = "http://127.0.0.1:" + std::to_string(acceptor.local_endpoint().port());
  tcp::socket caller(ownServer());
  std::string request(1000, '\0');
  acceptor.async_accept(caller, [&](auto) {
    caller.async_read_some(boost::asio::buffer(request), [&](auto, size_t) {
      boost::asio::write(caller,
                         boost::asio::buffer("HTTP/1.0 200 OK\r\n\r\nframe " + std::to_string(frameCount())));
      caller.close();
    });
  });
  // poll() runs what is ready and returns without waiting. The result tells whether anything was
  // done.
  addPump([](bool) { return ownServer().poll() > 0; }, [] {});
  EXPECT_EQ(ask({.url = url}, kFrameTime).body, "frame 1");
}

TEST_F(Network, servesAFolderOfThisMachine) {
  writeFile("a b.png", "picture", Folder::resources);
  const std::string folder = "file://" + home_ + "/resources/";
  // The escaped space is decoded and the query is cut off before the file is looked up. A missing
  // file is answered with 404, as by a web server.
  EXPECT_EQ(ask({.url = folder + "a%20b.png?version=2"}).body, "picture");
  EXPECT_EQ(ask({.url = folder + "none.png"}).status, 404);
}

namespace websocket = boost::beast::websocket;

// Sends every message back; "bye" closes with a code of this server's own.
void serveEcho(tcp::socket socket) {
  websocket::stream<tcp::socket> stream(std::move(socket));
  boost::system::error_code error;
  stream.accept(error);
  while (!error) {
    // A new buffer for each message, because read() appends to what is already there.
    boost::beast::flat_buffer buffer;
    stream.read(buffer, error);
    if (error) break;
    const std::string message = boost::beast::buffers_to_string(buffer.data());
    if (message == "bye") return stream.close({websocket::close_code(1016), "shut out"}, error);
    stream.text(stream.got_text());
    // Long answers go out in several frames, which the client has to join into one message.
    stream.auto_fragment(true);
    stream.write(buffer.data(), error);
  }
}

// A WebSocket that notes what happens to it.
struct Talker {
  Ref<WebSocket> socket = make<WebSocket>();
  std::vector<std::string> heard;

  // The callbacks hold the address of this object, so a Talker must stay where it was made.
  Talker() {
    socket->onOpen = [this] { heard.push_back("open"); };
    socket->onMessage = [this](std::string_view message, bool isBinary) {
      heard.push_back((isBinary ? "binary " : "text ") + std::string(message));
    };
    socket->onClose = [this](const WebSocket::Closing& closing) {
      heard.push_back("closed " + std::to_string(closing.code) + ' ' + closing.reason +
                      (closing.isAnswered ? "" : " unanswered"));
    };
    socket->onFail = [this](std::string_view) { heard.push_back("failed"); };
  }
  std::vector<std::string> hear(double time = kFrameTime) {
    advance(time);
    // Hands over the notes and empties the list, so each expectation sees just what happened since
    // the one before.
    return std::exchange(heard, {});
  }
};

TEST_F(Network, talksOverAWebSocket) {
  Loopback server(serveEcho);
  Talker talker;
  using testing::ElementsAre;
  EXPECT_FALSE(talker.socket->send("too early"));
  talker.socket->open("ws://127.0.0.1/game?x=1", std::stoi(server.address().substr(10)));
  EXPECT_THAT(talker.hear(), ElementsAre("open"));
  // A frame's header holds lengths up to 125 in its first length byte, up to 65535 in two further
  // bytes and larger ones in eight. The list stands on both sides of each border, with an empty
  // and a very long message added.
  for (const size_t length : {0, 125, 126, 65535, 65536, 3000000}) {
    const std::string message(length, '\xd0');
    EXPECT_TRUE(talker.socket->send(message));
    EXPECT_THAT(talker.hear(2000), ElementsAre("binary " + message)) << length;
  }
  talker.socket->send("Привет", false);
  talker.socket->send("one more", false);
  EXPECT_THAT(talker.hear(), ElementsAre("text Привет", "text one more"));
  talker.socket->send("bye");
  EXPECT_THAT(talker.hear(), ElementsAre("closed 1016 shut out"));
  EXPECT_FALSE(talker.socket->isOpen());

  talker.socket->open("ws://" + server.address());
  EXPECT_THAT(talker.hear(), ElementsAre("open"));
  talker.socket->close();
  EXPECT_THAT(talker.hear(), ElementsAre("closed 1000 "));
  // Closed before the handshake is through: "open" is never heard, but one "closed" still is. The
  // blank after 1000 stands before an empty reason.
  talker.socket->open("ws://" + server.address());
  talker.socket->close();
  EXPECT_THAT(talker.hear(), ElementsAre("closed 1000 "));
}

// The frames go on, and what it says waits at its side.
TEST_F(Network, isNotHeldByAWebSocketThatNeverPauses) {
  // The zeros read as empty continuation frames of a message that never began; the other flood is
  // complete binary messages of one byte each. Both are written past the stream, which would
  // otherwise frame them itself.
  for (const std::string& flood : {std::string(1 << 16, '\0'), std::string("\x82\x01!", 3)}) {
    Loopback server([&](tcp::socket socket) {
      websocket::stream<tcp::socket> stream(std::move(socket));
      stream.accept();
      boost::system::error_code error;
      while (!error) boost::asio::write(stream.next_layer(), boost::asio::buffer(flood), error);
    });
    Talker talker;
    talker.socket->open("ws://" + server.address());
    EXPECT_LT(talker.hear(1000).size(), 20000u);
    // Letting go of the socket makes the server's writes fail, so that its loop ends and the
    // destructor of Loopback can join the thread.
    talker.socket = nullptr;
  }
}

TEST_F(Network, noticesAWebSocketThatIsNone) {
  Loopback http(serveHttp);
  Loopback deaf([](tcp::socket socket) {  // shakes hands and never says a word again
    websocket::stream<tcp::socket> stream(std::move(socket));
    stream.accept();
    boost::system::error_code error;
    std::string rest(100, '\0');
    while (!error) stream.next_layer().read_some(boost::asio::buffer(rest), error);
  });
  constexpr int kShort = 50;  // nobody answers where it is enough
  const int usual = std::exchange(patience, kShort);
  Talker talker;
  // An ordinary web answer, one that isn't HTTP, a port where nobody listens and no address at all
  // each give one "failed" and no "closed". The same socket can be opened again after each.
  for (const std::string& url : {"ws://" + http.address() + "/good", "ws://" + http.address() + "/garbage",
                                 std::string("ws://127.0.0.1:1"), std::string("nonsense")}) {
    talker.socket->open(url);
    EXPECT_THAT(talker.hear(20000), testing::ElementsAre("failed")) << url;
  }
  patience = usual;
  talker.socket->open("ws://" + deaf.address());
  EXPECT_THAT(talker.hear(), testing::ElementsAre("open"));
  patience = kShort;
  talker.socket->close(1001);
  // This server never answers the closing. After 3900 ms the socket still waits, and by 4100 ms it
  // gives up and reports the code it sent itself, marked as unanswered.
  EXPECT_THAT(talker.hear(3900), testing::ElementsAre());
  EXPECT_THAT(talker.hear(200), testing::ElementsAre("closed 1001  unanswered"));
  patience = usual;
}

class Audio : public System {
 protected:
  Audio() { resetAudio(); }
  // Runs while ends_ still exists, as the callbacks of sounds that are still playing write to it.
  ~Audio() override { resetAudio(); }

  // A steady tone of 440 Hz.
  Ref<Sound> makeSound(const std::string& file, int format, double seconds, bool isStream = false) {
    SF_INFO facts{.samplerate = 44100, .channels = 1, .format = format};
    SNDFILE* output = sf_open((home_ + "/resources/" + file).c_str(), SFM_WRITE, &facts);
    std::vector<float> wave(size_t(seconds * 44100));
    for (size_t i = 0; i < wave.size(); ++i) wave[i] = 0.8f * std::sin(float(i) * 440 * 6.2831853f / 44100);
    sf_writef_float(output, wave.data(), wave.size());
    // Closing completes the file, so it has to come before loading.
    sf_close(output);
    return loadSound(file, Folder::resources, isStream);
  }
  Ref<Sound> makeSound(double seconds) {
    return makeSound(std::to_string(seconds) + ".wav", SF_FORMAT_WAV | SF_FORMAT_PCM_16, seconds);
  }
  // Plays and notes the end as "channel+" or, when it was no natural one, "channel-".
  int play(const Ref<Sound>& sound, PlayOptions options = {}) {
    // The callback must be made before playSound has chosen the channel, so both share this
    // number, which is filled in once the channel is known.
    auto number = std::make_shared<int>();
    options.onComplete = [this, number](bool isNatural) {
      ends_ += std::to_string(*number) + (isNatural ? "+" : "-");
    };
    return *number = playSound(sound, std::move(options));
  }

  std::string ends_;
};

TEST_F(Audio, knowsEveryKindOfFile) {
  for (const auto& [file, format] : {std::pair{"a.ogg", SF_FORMAT_OGG | SF_FORMAT_VORBIS},
                                     {"a.mp3", SF_FORMAT_MPEG | SF_FORMAT_MPEG_LAYER_III},
                                     {"a.wav", SF_FORMAT_WAV | SF_FORMAT_PCM_16}}) {
    const Ref<Sound> sound = makeSound(file, format, 2);
    ASSERT_TRUE(sound) << file;
    // Compressed formats work in blocks and may pad the sound, hence the 60 ms of leeway.
    EXPECT_NEAR(sound->duration(), 2000, 60) << file;
  }
  writeFile("bad.ogg", "no sound at all", Folder::resources);
  EXPECT_FALSE(loadSound("bad.ogg"));
  EXPECT_FALSE(loadSound("none.ogg"));
  EXPECT_EQ(playSound(nullptr), 0);
}

// Channel 1 ends at 1000 ms, and channel 3 at 1500 by its duration, which counts as a natural end.
// Two loops mean three rounds: channel 2 is rewound at 1510 and ends 3000 ms later, at 4510,
// between the checks at 4490 and 4520. Channel 4 goes on until it is stopped, and its end is
// reported at once.
TEST_F(Audio, endsOnTheProgramsClock) {
  const Ref<Sound> sound = makeSound(1);
  EXPECT_EQ(play(sound), 1);
  EXPECT_EQ(play(sound, {.loops = 2}), 2);
  EXPECT_EQ(play(sound, {.loops = -1, .duration = 1500}), 3);
  EXPECT_EQ(play(sound, {.loops = -1}), 4);
  advance(990);
  EXPECT_EQ(ends_, "");
  advance(20);
  EXPECT_EQ(ends_, "1+");
  advance(500);
  EXPECT_EQ(ends_, "1+3+");
  rewindSound(2);
  advance(2980);
  EXPECT_EQ(ends_, "1+3+");
  advance(30);
  EXPECT_EQ(ends_, "1+3+2+");
  advance(1e6);
  EXPECT_TRUE(isSoundPlaying(4));
  stopSound(4);
  EXPECT_EQ(ends_, "1+3+2+4-");
}

TEST_F(Audio, givesOutChannelsAndTakesThemBack) {
  const Ref<Sound> sound = makeSound(1);
  // The first eight are kept from automatic choice, so the first free one is 9; naming one of them
  // outright still works.
  reserveChannels(8);
  EXPECT_EQ(play(sound), 9);
  EXPECT_EQ(play(sound, {.channel = 2}), 2);
  // Playing on a busy channel cuts off the sound that is there, which hears of an unnatural end.
  EXPECT_EQ(play(sound, {.channel = 2, .fadeIn = 500}), 2);
  EXPECT_EQ(ends_, "2-");
  EXPECT_EQ(play(sound, {.channel = 33}), 0);
  for (int i = 10; i <= kChannels; ++i) EXPECT_EQ(play(sound), i);
  // Channel 1 and others below 9 are silent, but being reserved they don't count as free.
  EXPECT_EQ(freeChannel(), 0);
  EXPECT_EQ(play(sound), 0);
}

TEST_F(Audio, fadesUnderItsHighestVolume) {
  const Ref<Sound> sound = makeSound(10);
  const auto heard = [] { return soundingNow().at(0).volume; };
  // The highest volume is a cap and not a factor. Halfway through the fade in, 0.8 gives 0.4; with
  // the volume at 0.5, halfway through the fade out gives 0.25 and not 0.2. The fade leaves the
  // channel's own volume at 0.5.
  setMaxVolume(1, 0.8);
  play(sound, {.channel = 1, .fadeIn = 1000});
  advance(500);
  EXPECT_NEAR(heard(), 0.4, 1e-9);
  advance(500);
  EXPECT_NEAR(heard(), 0.8, 1e-9);
  setVolume(1, 0.5);
  fadeOutSound(1, 1000);
  advance(500);
  EXPECT_NEAR(heard(), 0.25, 1e-9);
  EXPECT_EQ(ends_, "");
  advance(510);
  EXPECT_EQ(ends_, "1-");
  EXPECT_EQ(volume(1), 0.5);
  play(sound, {.channel = 1});
  fadeOutSound(1, 20000);
  advance(10010);
  EXPECT_EQ(ends_, "1-1+") << "it was over before its fade";
}

// The mean loudness of the last bytes that the device was given.
double loudnessOf(const std::string& file, size_t bytes) {
  const std::string all = readFile(file).value_or("");
  // A frame is two floats, 8 bytes. The start is rounded down to a whole frame, so 12 bytes before
  // the end part become 8. The file must hold at least the asked number of bytes, or the
  // subtraction wraps around.
  const auto* samples = reinterpret_cast<const float*>(all.data() + (all.size() - bytes) / 8 * 8);
  double sum = 0;
  for (size_t i = 0; i < bytes / 4; ++i) sum += std::abs(samples[i]);
  return sum / double(bytes / 4);
}

TEST_F(Audio, isHeardOnADevice) {
  // SDL's disk driver writes the sound to a file instead of playing it, and the short delay lets
  // the file grow quickly. The variables must be set before openAudio() reads them.
  setenv("SDL_AUDIODRIVER", "disk", 1);
  setenv("SDL_DISKAUDIOFILE", (home_ + "/documents/heard").c_str(), 1);
  setenv("SDL_DISKAUDIODELAY", "1", 1);
  const Ref<Sound> sound = makeSound("tone.ogg", SF_FORMAT_OGG | SF_FORMAT_VORBIS, 0.5, true);
  playSound(sound, {.channel = 1, .loops = -1});
  ASSERT_TRUE(openAudio());
  const auto hear = [] {
    constexpr size_t kBytes = 1 << 17;
    const auto size = [] { return std::filesystem::file_size(pathOf("heard", Folder::documents)); };
    // The device runs in real time and not on the program's clock, hence the sleep. Waiting for
    // 65536 bytes more than are measured leaves out sound that was mixed before the last change of
    // volume.
    for (const size_t start = size(); size() < start + kBytes + 65536;) usleep(1000);
    return loudnessOf("heard", kBytes);
  };
  // The mean of a sine's absolute value is 2/π of its peak, so a peak of 0.8 gives about 0.509.
  const double tone = 0.8 * 2 / 3.14159265;
  EXPECT_NEAR(hear(), tone, 0.02);
  setVolume(1, 0.5);
  EXPECT_NEAR(hear(), tone / 2, 0.02);
  stopSound(1);
  EXPECT_EQ(hear(), 0);
  closeAudio();
  setenv("SDL_AUDIODRIVER", "none", 1);
  EXPECT_FALSE(openAudio());
}

}  // namespace
}  // namespace engine
