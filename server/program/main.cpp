/*
 * Turns the command line into options and words, prepares the folders, and then either runs the
 * server or carries out a single command. Without words run() claims the folder, opens the port,
 * works out how games reach it, writes server.json for them and serves until told to end. With
 * words obey() looks the command up in a table and calls its function on a LocalServer of its own.
 * Whatever goes wrong is thrown, mostly through fail(), and main() prints it and returns 1.
 */
#include <malloc.h>
#include <sys/stat.h>
#include <unistd.h>

#include <algorithm>
#include <charconv>
#include <chrono>
#include <filesystem>
#include <iostream>

#include "base/content.h"
#include "base/helpers.h"
#include "base/json.h"
#include "engine/files.h"
#include "listener.h"
#include "protocol/grants.h"

// The server by itself, and what its operator can tell it.
namespace {

namespace fs = std::filesystem;
using namespace vastel;
using namespace vastel::local;
using Words = std::vector<std::string>;
using Options = std::map<std::string, std::string>;

constexpr const char* kHelp =
    R"(The server of Vastel Survival: accounts, cloud saves, codes, mail, chat and gifts.

  vastel_server [options]                           runs it
  vastel_server [options] players                   lists the players with their numbers
  vastel_server [options] code CODE GRANTS [USES]   adds a promo code; GRANTS like '[["caps",50],["exp",100]]'
  vastel_server [options] letter PLAYER ITEM COUNT  sends a letter to the player of that number
  vastel_server [options] moderator PLAYER LEVEL    1 or 2, with a PIN from standard input; 0 dismisses

  --folder DIR      its keys and accounts; ~/.local/share/vastel-server when left out
  --port N          8790 when left out; 0 takes any that is free
  --listen ADDRESS  127.0.0.1 when left out: this machine only. Let in only people whom you trust
  --host NAME       what games call this machine, when that is not the address above
  --proxy URL       https://NAME or https://NAME:PORT, when games reach it through an HTTPS proxy there, which
                    passes everything on to the port above, WebSockets too, and adds the address that it sees as
                    X-Forwarded-For: without one nobody is let in. Let nobody else reach that port
  --public DIR      the files that games may download

The commands also work while it runs.
)";

// Compared with std::string::size(), so it counts bytes.
constexpr size_t kShortestPin = 6;

// Unwinds to main(), so that locals are still destroyed. Being noreturn it may end a function that
// has a value to return.
[[noreturn]] void fail(const std::string& why) { throw std::runtime_error(why); }

// Takes decimal digits, with a minus at most: from_chars skips no blanks and knows no plus. An
// empty word or one too big for an int sets fault, and a remainder as in "12x" leaves end before
// the closing null. As a port "65536" parses but exceeds highest.
int wholeOf(const std::string& word, int lowest, int highest = 1'000'000'000) {
  int number = 0;
  const auto [end, fault] = std::from_chars(word.data(), word.data() + word.size(), number);
  if (fault != std::errc() || *end || number < lowest || number > highest)
    fail("\"" + word + "\" is no whole number from " + std::to_string(lowest) + " to " +
         std::to_string(highest) + ".");
  return number;
}

// Milliseconds since 1970, the unit in which Senders reckons its waits. It follows the system's
// clock, so it can jump back when that is set.
double wallClock() {
  return std::chrono::duration<double, std::milli>(std::chrono::system_clock::now().time_since_epoch())
      .count();
}

void listPlayers(LocalServer& server, const Words&) {
  for (const Value& user : server.accounts().database.rows("SELECT id, name, level FROM users ORDER BY id"))
    std::cout << user["id"].str() << '\t' << user["name"].str()
              << (user["level"].number() > 0 ? "\tmoderator " + user["level"].str() : "") << '\n';
}

// Where the game isn't installed, nobody here knows its items, and all may be some.
bool isItem(const Value& id) {
  // An empty list stands for a game that isn't installed, and then every id passes. Positions
  // count from 1, so 0 from the searches means not found.
  const std::vector<std::string> files = contentFiles("items/kinds");
  const auto has = [&](const std::string& file) { return getPosFromObjList(content(file), id) > 0; };
  return files.empty() || id == Value("caps") || std::any_of(files.begin(), files.end(), has) ||
         indexOf2(content("bases/base_npc_config")["currencyList"], id) > 0;
}

// All grants are checked before the accounts are touched, so one bad name keeps the whole code
// out. In ["caps",50] grant[1] is "caps", for positions count from 1. Without USES a 0 is passed
// on, which an operator cannot type himself, as wholeOf() starts at 1 here.
void addCode(LocalServer& server, const Words& words) {
  const std::vector<Value> grants = fromJson(words[2]).items();
  if (grants.empty()) fail(R"(Grants look like [["caps",50],["exp",100]].)");
  for (const Value& grant : grants) {
    const auto isThis = [id = grant[1]](std::string_view verb) { return id == Value(verb); };
    if (!grant[1].isText() || (std::ranges::none_of(protocol::kGrantVerbs, isThis) && !isItem(grant[1])))
      fail("There is nothing called " + grant[1].str() + " to be had. The code was not added.");
  }
  server.accounts().addCode(words[1], words[2], words.size() > 3 ? wholeOf(words[3], 1) : 0);
}

void sendLetter(LocalServer& server, const Words& words) {
  // The item is looked up first, for addLetter() can only report through its result that the
  // player is missing.
  if (!isItem(words[2])) fail("There is no item called " + words[2] + ".");
  if (!server.accounts().addLetter(wholeOf(words[1], 1), words[2], wholeOf(words[3], 1), server.getSeconds()))
    fail("There is no such player.");
}

void nameModerator(LocalServer& server, const Words& words) {
  // Read before the PIN, so that a wrong level is refused without asking for one. Level 0 needs no
  // PIN and passes an empty one.
  const int level = wholeOf(words[2], 0, 2);
  std::string pin;
  // At a terminal getpass() asks without showing what is typed; from a pipe or a file the first
  // line counts. As an argument the PIN would show in the list of processes.
  if (level > 0 && isatty(STDIN_FILENO))
    pin = getpass("PIN: ");
  else if (level > 0)
    std::getline(std::cin, pin);
  if (level > 0 && pin.size() < kShortestPin)
    fail("A moderator needs a PIN of " + std::to_string(kShortestPin) + " characters or more.");
  if (!server.accounts().setModerator(wholeOf(words[1], 1), level, pin)) fail("There is no such player.");
}

// Needs at least one word, since it reads words[0].
void obey(const Words& words) {
  const struct {
    const char* name;
    // Both bounds count the command's own name: "code CODE GRANTS" is 3 words, and USES makes it
    // 4.
    size_t least, most;
    void (*run)(LocalServer&, const Words&);
  } commands[] = {{"players", 1, 1, listPlayers},
                  {"code", 3, 4, addCode},
                  {"letter", 4, 4, sendLetter},
                  {"moderator", 3, 3, nameModerator}};
  for (const auto& command : commands) {
    // A known command with the wrong number of words falls through to the same message as an
    // unknown one.
    if (words[0] != command.name || words.size() < command.least || words.size() > command.most) continue;
    // Made only once a command fits. Unlike run() this doesn't claim the folder, which is why
    // commands also work beside a running server.
    LocalServer server({.clock = wallClock});
    return command.run(server, words);
  }
  fail("vastel_server --help lists the commands.");
}

// Games get the keys in a file, so that they never stand on a screen.
void invite(const Deployment& deployment, const std::string& address, bool isSafe) {
  // Three keys of the deployment go to the games; receiptKey, with which the shop's receipts are
  // checked, is not among them.
  Value join = Value::record({{"address", address},
                              {"masterKey", deployment.masterKey},
                              {"mailToken", deployment.mailToken},
                              {"paymentKey", deployment.paymentKey}});
  // Set only for plain HTTP that leaves this machine, that is, without a proxy and with a listener
  // that isn't on loopback.
  if (!isSafe) join.set("allowPlainHttp", true);
  const std::string path = engine::pathOf("server.json", engine::Folder::documents);
  // When isKept is false nothing is written, and the server stops before it serves anybody.
  if (!deployment.isKept || !engine::writeFile("server.json", toJson(join)))
    fail("Cannot write " + path + ".");
  // The flush at the end matters: serve() comes next and doesn't return while the server runs, so
  // buffered text could stay unseen in a pipe.
  std::cout << "Listening at " << address << "\nTo join, copy " << path
            << " into the folder of a game's saves (~/.local/share/vastel-survival)." << std::endl;
}

// How games reach the server.
struct Place {
  std::string secure;  // "s" for https and wss
  std::string host;
  int port = 0;
};

Place placeOf(const std::string& proxy) {
  constexpr std::string_view kSecure = "https://";
  std::string host = proxy.starts_with(kSecure) ? proxy.substr(kSecure.size()) : "";
  if (host.ends_with('/')) host.pop_back();
  int port = 443;
  // A colon with a bracket after it belongs to an IPv6 address and starts no port.
  if (const size_t colon = host.rfind(':'); colon != host.npos && host.find(']', colon) == host.npos) {
    port = wholeOf(host.substr(colon + 1), 1, 65535);
    host.resize(colon);
  }
  // The host goes into URLs as it stands, so a path, a login, a query or a blank must not come
  // along.
  if (host.empty() || host.find_first_of("/@?# ") != host.npos)
    fail("The proxy's address looks like https://NAME or https://NAME:PORT.");
  return {"s", host, port};
}

// A proxy wins over --host, and --host over --listen. The port given here must be the listener's
// own, because --port may be 0.
Place placeOf(Options& options, int port) {
  if (!options["--proxy"].empty()) return placeOf(options["--proxy"]);
  std::string host = options["--host"].empty() ? options["--listen"] : options["--host"];
  // These two mean every address of the machine, which a game cannot connect to.
  if (host == "0.0.0.0" || host == "::") fail("Say with --host what games shall call this machine.");
  // In a URL an IPv6 address needs brackets, or its colons would run into the port's.
  if (host.find(':') != host.npos) host = "[" + host + "]";
  return {"", host, port};
}

void run(Options& options) {
  // A long save comes through several texts, and to fetch their room from the system each time would take
  // longer than all else.
  mallopt(M_MMAP_THRESHOLD, 32 << 20), mallopt(M_TRIM_THRESHOLD, 256 << 20), mallopt(M_TOP_PAD, 32 << 20);
  // Comes before all that writes or listens, so a second server in the folder ends without
  // replacing server.json.
  if (!engine::claimFolder(engine::Folder::documents)) fail("Another server runs in this folder.");
  // Opened before placeOf(), since with port 0 the number is known only now.
  Listener listener(options["--listen"], wholeOf(options["--port"], 0, 65535));
  const Place place = placeOf(options, listener.port());
  LocalServer server({.publicFolder = options["--public"],
                      .gameHost = "ws" + place.secure + "://" + place.host,
                      .gamePort = place.port,
                      .clock = wallClock});
  // Called for its effect alone: if the accounts fail here, the program ends before it invites
  // anybody.
  server.accounts();
  const bool isBehindProxy = !place.secure.empty();
  invite(server.deployment, "http" + place.secure + "://" + place.host + ":" + std::to_string(place.port),
         isBehindProxy || listener.isLoopback());
  listener.serve(server, isBehindProxy);
}

// The game's own files, where it is built or installed beside the server.
std::string findResources() {
  // Linux's link to the running program, so the result doesn't depend on the directory it was
  // started from.
  const fs::path program = fs::read_symlink("/proc/self/exe").parent_path();
  const fs::path built = program / "resources";
  return fs::exists(built) ? built : program / "../share/vastel-survival/resources";
}

// Its keys are also the list of options that main() accepts, so a new option must get an entry
// here, if only an empty one. Without HOME the folder lies under the current directory.
Options usualOptions() {
  const char* home = std::getenv("HOME");
  return {{"--folder", fs::path(home ? home : ".") / ".local/share/vastel-server"},
          {"--port", "8790"},
          {"--listen", "127.0.0.1"},
          {"--host", ""},
          {"--proxy", ""},
          {"--public", fs::read_symlink("/proc/self/exe").parent_path() / "remote"}};
}

}  // namespace

int main(int count, char** line) try {
  Options options = usualOptions();
  Words words;
  // Options and words may be mixed. An option takes the next argument as its value whatever that
  // looks like, and the last of several wins.
  for (int at = 1; at < count; ++at) {
    const std::string word = line[at];
    if (word == "--help" || word == "-h") return std::cout << kHelp, 0;
    if (!word.starts_with("--"))
      words.push_back(word);
    else if (options.contains(word) && at + 1 < count)
      options[word] = line[++at];
    else
      fail("vastel_server --help lists the options and their values.");
  }
  umask(S_IRWXG | S_IRWXO);  // what it makes is nobody else's: there are keys and logins
  // Must follow umask(), which applies only to what is made after it.
  fs::create_directories(options["--folder"]);
  engine::setFolder(engine::Folder::documents, fs::absolute(options["--folder"]));
  engine::setFolder(engine::Folder::resources, findResources());
  words.empty() ? run(options) : obey(words);
} catch (const std::exception& fault) {
  std::cerr << fault.what() << '\n';
  return 1;
}
