/*
 * Turns the command line into options, brings a run up to its open window and takes it down again.
 * readCommandLine checks the words and fills StartOptions; openGame then settles folders,
 * language, the claim on the saves, old copies, seed, fonts and window, in an order where later
 * parts lean on earlier ones. beginGame sets the timers that start the loading sequence and look
 * for links, and closeGame undoes it all. A link travels through launchLink, or through a file
 * when another game already holds the folder.
 */
#include "start/entry.h"

#include <sys/stat.h>
#include <unistd.h>

#include <algorithm>
#include <charconv>
#include <cstdlib>
#include <filesystem>
#include <functional>
#include <random>

#include "base/constants.h"
#include "base/json.h"
#include "base/metrics.h"
#include "base/presentation.h"
#include "base/random.h"
#include "base/registry.h"
#include "base/start_action.h"
#include "base/text.h"
#include "engine/audio.h"
#include "engine/device.h"
#include "engine/files.h"
#include "engine/input.h"
#include "engine/network.h"
#include "engine/services.h"
#include "engine/text_layout.h"
#include "engine/time.h"
#include "engine/window.h"
#include "services/storage/setting.h"
#include "services/texts/language.h"
#include "start/loading.h"

namespace vastel {

namespace fs = std::filesystem;

namespace {

// Both in milliseconds: the wait before loading starts, and the time between two looks for a left
// link.
constexpr double kStartDelay = 1000, kLinkDelay = 1000;
constexpr std::string_view kLinkFile = "link.txt";
constexpr const char* kTitle = "Vastel Survival";
constexpr const char* kFolderName = "vastel-survival";

constexpr const char* kHelp =
    "Vastel Survival: cross a ruined country from the autumn of 1990 on.\n"
    "\n"
    "  vastel [options] [vastelsurvival://LINK]\n"
    "\n"
    "  --fullscreen         fill the screen (F11 changes it while playing)\n"
    "  --window WxH         size of the window, 1280x720 when left out\n"
    "  --lang CODE          language from now on: ru en de fr es it id ko br ja\n"
    "  --home DIR           keep saves and settings in this folder\n"
    "  --seed N             draw the same random numbers in every run\n"
    "  --test-build         developers' screens and content editors\n"
    "  --flag NAME=VALUE    set a build flag\n"
    "  --help, --version    say so and end\n";

// The game hears of the link on its command line as of any other, once it is ready to listen.
std::string launchLink;
// False until the step at 95% has run. Until then takeLeftLink doesn't touch the file, so a link
// left early waits on the disk instead of being lost.
bool isListening = false;

// The exchange empties launchLink as it hands the text over, so the same link isn't sent a second
// time.
const StartAction linked("95%", "launchLink", [](StartPause) {
  isListening = true;
  if (!launchLink.empty())
    engine::system.send({engine::SystemEvent::Kind::open, std::exchange(launchLink, {})});
});

// Whoever follows a link while he plays starts a second game, which leaves the link in the folder of saves.
void takeLeftLink() {
  // The file must be gone before the link is sent. If it could not be removed, the next look a
  // second later would open the same link again.
  const std::optional<std::string> link = isListening ? engine::readFile(kLinkFile) : std::nullopt;
  if (!link || !engine::removeFile(kLinkFile)) return;
  engine::raiseWindow();
  engine::system.send({engine::SystemEvent::Kind::open, *link});
}

// getenv answers null for an unset variable, from which no string may be built. Callers therefore
// see unset and empty as the same.
std::string environment(const char* name) {
  const char* value = std::getenv(name);
  return value ? value : "";
}

// A folder of the desktop's convention: the variable's when it is set, else the usual one in the home folder.
std::string userFolder(const char* variable, const char* usual) {
  // With XDG_DATA_HOME=/data this gives /data/vastel-survival; without it and with HOME=/home/ann,
  // /home/ann/.local/share/vastel-survival.
  const std::string given = environment(variable);
  return (given.empty() ? fs::path(environment("HOME")) / usual : fs::path(given)) / kFolderName;
}

// Starts from the program's own place, not the working directory, so it can be launched from
// anywhere. The first folder that exists wins: for /usr/bin/vastel the third candidate is
// /usr/share/games/vastel-survival/resources, once weakly_canonical has taken out the "..".
std::string findResources() {
  const fs::path program = fs::read_symlink("/proc/self/exe").parent_path();
  for (const fs::path& folder : {program / "resources", program / "../resources",
                                 program / "../share/games" / kFolderName / "resources"})
    if (fs::exists(folder)) return fs::weakly_canonical(folder);
  return program / "resources";
}

std::string addressOf(const fs::path& folder) {
  std::string address = "file://";
  for (const fs::path& part : folder.relative_path()) address += "/" + engine::urlEncode(part.string());
  return address + "/";
}

// "1280x720" is split at its first x into 1280 and 720. When the second half is wrong, width may
// already hold the new value, so the caller must give up on a false.
bool readSize(const std::string& text, int& width, int& height) {
  const auto x = text.find('x');
  if (x == std::string::npos) return false;
  // from_chars stops at the first character that isn't part of the number, hence the test that it
  // reached the end: "720p" and the "720x2" of "1280x720x2" are refused, as is anything outside
  // 320 to 16384.
  const auto whole = [](std::string_view part, int& into) {
    const auto [end, fault] = std::from_chars(part.data(), part.data() + part.size(), into);
    return fault == std::errc() && end == part.data() + part.size() && into >= 320 && into <= 16384;
  };
  return whole(std::string_view(text).substr(0, x), width) &&
         whole(std::string_view(text).substr(x + 1), height);
}

void defineFonts() {
  engine::defineFont("freemono", "fonts/freemono.ttf");
  engine::defineFont("russo_one", "fonts/russo_one.ttf");
  engine::defineFont("hangul", "fonts/hangul.ttf");
  engine::defineFont("kana", "fonts/kana.ttf");
  engine::defineFont("freeserif", "fonts/freeserif.ttf");  // has what players write in yet other scripts
  engine::setFallbackFonts({"freemono", "hangul", "kana", "freeserif"});
  engine::setDefaultFont("freemono");
}

// Says in the player's language why the game doesn't begin, in a box of the desktop for whoever started it
// without a terminal, and changes no setting.
std::string refuse(const StartOptions& options, const std::function<std::string()>& reason) {
  // The language goes in through edit below, without a save, so it holds for this message alone.
  Setting::askedLanguage.clear();
  main::setting.make().prepare();
  if (!options.language.empty()) main::setting->edit("language", options.language);
  main::language.make().load();
  // The reason is a function because its text can be looked up only now, with the language loaded.
  // The result is a string of its own and outlives the slots cleared next.
  const std::string text = reason();
  SlotBase::clearAll();
  // The box needs a window to belong to.
  if (!options.isOffscreen && engine::openWindow({.title = kTitle, .width = 640, .height = 360}).empty()) {
    engine::showAlert(kTitle, text, {"OK"});
    engine::closeWindow();
  }
  return text;
}

// The game begins as the player has left it with F11.
constexpr Key kFullscreen = "fullscreen";
// The state in which the window really opened. closeGame compares with it to learn whether the
// player changed it.
bool beganFullscreen = false;
bool wasFullscreen() {
  // Read straight from the file, since the window opens before the loading steps have brought up
  // the settings. No file counts as an empty one.
  return static_cast<bool>(fromJson(engine::readFile("setting.json").value_or(""))[kFullscreen]);
}

// Without one of these the game would take the player for somebody new. Of his saves the menu tells.
std::string findLockedFile() {
  // A missing file is fine, as a new player has none; one that exists but can't be read is what
  // stops the game. The first such file is answered with its full path for the message, and an
  // empty string means there is none.
  for (const char* name : {"installation.json", "installation_backup.json", "account.json", "profile.txt",
                           "setting.json", "server.json"})
    if (engine::fileExists(name) && !engine::readFile(name))
      return engine::pathOf(name, engine::Folder::documents);
  return {};
}

// The options that take a value. Each reader answers what is wrong with it, or nothing.
using Reader = std::string (*)(StartOptions&, const std::string& value);

// The string ends in a zero character, so *end is zero just when all of it was read. "12a", "-1",
// an empty value and a number beyond 64 bits are all refused.
std::string readSeed(StartOptions& options, const std::string& value) {
  uint64_t seed = 0;
  const auto [end, fault] = std::from_chars(value.data(), value.data() + value.size(), seed);
  if (fault != std::errc() || *end) return "A seed is a whole number.";
  options.seed = seed;
  return {};
}

// Splits at the first equals sign, so NAME=a=b gives the value "a=b". Whether the name exists is
// found out later, when openGame sets the flags.
std::string readFlag(StartOptions& options, const std::string& value) {
  const auto equals = value.find('=');
  if (equals == std::string::npos) return "A flag looks like NAME=VALUE.";
  options.flags.emplace_back(value.substr(0, equals), value.substr(equals + 1));
  return {};
}

std::string readWindow(StartOptions& options, const std::string& value) {
  return readSize(value, options.width, options.height) ? "" : "A window's size looks like 1280x720.";
}

// With the member as a template argument, each option gets a plain function that fits the Reader
// pointer. Given twice, the last value stays; an empty one counts as leaving the option out.
template <auto member>
std::string keep(StartOptions& options, const std::string& value) {
  options.*member = value;
  return {};
}

constexpr std::pair<std::string_view, Reader> kValued[] = {
    {"--home", keep<&StartOptions::home>},
    {"--lang", keep<&StartOptions::language>},
    {"--resources", keep<&StartOptions::resources>},
    {"--window", readWindow},
    {"--seed", readSeed},
    {"--flag", readFlag},
};

}  // namespace

// Goes from left to right and stops at the first fault, or at a request for help or version,
// leaving later words unread. The words must not include the program's name, which would be
// answered as an unknown option.
CommandLine readCommandLine(const std::vector<std::string>& words) {
  CommandLine line;
  StartOptions& options = line.options;
  const auto fail = [&](const std::string& why) {
    line.message = why + "\nvastel --help lists the options.\n";
    line.isError = true;
    return line;
  };
  for (size_t i = 0; i < words.size(); ++i) {
    const std::string& word = words[i];
    if (word == "--help" || word == "-h") return line.message = kHelp, line;
    if (word == "--version")
      return line.message = "Vastel Survival 1." + std::to_string(CURRENT_VERSION) + "\n", line;
    const auto valued = std::ranges::find(kValued, word, &std::pair<std::string_view, Reader>::first);
    if (valued != std::end(kValued)) {
      // The next word is taken whatever it looks like: "--home --fullscreen" makes a folder named
      // --fullscreen. Moving i here also keeps the loop from reading the value as an option.
      if (++i == words.size()) return fail(word + " needs a value.");
      if (const std::string fault = valued->second(options, words[i]); !fault.empty()) return fail(fault);
    } else if (word == "--fullscreen") {
      options.isFullscreen = true;
    } else if (word == "--test-build") {
      options.flags.emplace_back("TEST_BUILD", "true");
    } else if (word.starts_with("vastelsurvival:")) {
      options.link = word;
    } else {
      return fail("Unknown option " + word + ".");
    }
  }
  return line;
}

void forgetOldCopies(const std::string& originals, const std::string& copies) {
  // When a file came to this machine, whatever date its maker has given it; 0 when there is none.
  const auto arrivalOf = [](const fs::path& file) -> int64_t {
    // An unpacked archive can bring back an old modification date, while the change time is set by
    // the system when the file arrives. Nanoseconds keep apart two files written within the same
    // second.
    struct stat facts {};
    return stat(file.c_str(), &facts) == 0 ? facts.st_ctim.tv_sec * 1'000'000'000 + facts.st_ctim.tv_nsec : 0;
  };
  std::error_code fault;
  // Errors go into fault instead of being thrown, so a folder of originals that doesn't exist just
  // means no rounds of the loop.
  for (fs::recursive_directory_iterator at(originals, fault), end; !fault && at != end; at.increment(fault)) {
    if (!at->is_regular_file(fault)) continue;
    // Copies lie in the same tree as their originals: originals/a/b.png is looked for as
    // copies/a/b.png.
    const fs::path copy = copies / at->path().lexically_relative(originals);
    if (const int64_t made = arrivalOf(copy);
        made && (made < arrivalOf(at->path()) || fs::file_size(copy, fault) != at->file_size(fault)))
      fs::remove(copy, fault);
  }
}

std::string openGame(const StartOptions& options) {
  // Nothing else is set up yet, neither folders nor settings, so a wrong flag is answered in plain
  // English and without refuse.
  for (const auto& [name, value] : options.flags)
    if (!setFlag(name, value)) return "There is no flag " + name + ".";

  const bool isOwnHome = !options.home.empty();
  const std::string documents =
      isOwnHome ? options.home + "/documents" : userFolder("XDG_DATA_HOME", ".local/share");
  const std::string caches = isOwnHome ? options.home + "/caches" : userFolder("XDG_CACHE_HOME", ".cache");
  std::error_code fault;
  std::string unwritable;
  // A failure is only noted here, because refuse needs the folders and the language set first.
  // Documents come last, so they are the ones named when both fail.
  for (const std::string& folder : {caches, documents})
    if (fs::create_directories(folder, fault); fault) unwritable = folder;
  fs::permissions(documents, fs::perms::owner_all, fault);  // the login there is a password
  // create_directories is content with a folder that already exists, even one that can't be
  // written to, so this asks again, after the permissions have been set.
  if (access(documents.c_str(), W_OK) != 0) unwritable = documents;
  engine::setFolder(engine::Folder::documents, documents);
  engine::setFolder(engine::Folder::caches, caches);
  const std::string resources = options.resources.empty() ? findResources() : options.resources;
  engine::setFolder(engine::Folder::resources, resources);
  // What the game fetches later lies beside what it ships, until a server's links say otherwise.
  const fs::path remote = fs::absolute(resources).parent_path() / "remote";
  // For resources in /opt/game/resources this is /opt/game/remote. It was made absolute above, as
  // addressOf needs.
  remoteResources = addressOf(remote);

  if (ANDROID || IOS || HUAWEI || RUSTORE) useStoreStandIns();
  launchLink = options.link;
  engine::readDevice();
  if (!options.language.empty()) engine::device().language = options.language;
  Setting::askedLanguage = options.language;
  // The function may refer to local variables, because refuse calls it before it returns.
  if (!unwritable.empty())
    return refuse(options, [&] { return tr("saves.unwritable", {{"folder", unwritable}}); });
  // With a link, this second run writes it to the file that the running game looks for, and ends
  // without a box. Without one, or when the file can't be written, the player is told that the
  // saves are in use.
  if (!engine::claimFolder(engine::Folder::documents))  // two games would write over each other's saves
    return !launchLink.empty() && engine::writeFile(kLinkFile, std::exchange(launchLink, {}))
               ? "it is already running, and opens the link there."
               : refuse(options, [] {
                   return tr("saves.inUse", {{"folder", engine::pathOf("", engine::Folder::documents)}});
                 });
  if (const std::string file = findLockedFile(); !file.empty())
    return refuse(options, [&] { return tr("saves.locked", {{"file", file}}); });
  // Comes after the claim, so that a second run refused above doesn't delete copies which the
  // running game may be using.
  for (const std::string& originals : {remote.string(), resources + "/lib/location/map_biome"})
    forgetOldCopies(originals, caches);
  // A seed of 0 counts as given, since the test is whether there is a value and not what it is.
  chance::setSeed(options.seed ? *options.seed : std::random_device{}());

  defineFonts();
  const std::string trouble = engine::openWindow({.title = kTitle,
                                                  .width = options.width,
                                                  .height = options.height,
                                                  .isFullscreen = options.isFullscreen || wasFullscreen(),
                                                  .isOffscreen = options.isOffscreen});
  if (!trouble.empty()) return trouble;
  // Asked of the window and not taken from the options, so that starting with --fullscreen and
  // leaving it at that changes no setting.
  beganFullscreen = engine::isFullscreen();
  measureScreen(engine::screenWidth(), engine::screenHeight(), engine::safeArea());
  engine::openAudio();
  return {};
}

void useStoreStandIns() {
  engine::Services fakes = engine::fakeServices();
  engine::services().adverts = engine::fakeAdverts({.isKit = HUAWEI});
  engine::services().signIn = std::move(fakes.signIn);
  engine::services().notifications = std::move(fakes.notifications);
}

void beginGame() {
  // The loading object is made when the time is up, not now. The second timer runs from the start
  // too, but does nothing until isListening is set.
  engine::after(kStartDelay, [] { main::loading.make().start(); });
  engine::every(kLinkDelay, takeLeftLink);
}

void closeGame() {
  // In the first second the settings may not have been read yet, and must not be written without the rest.
  const bool isRead = main::setting && main::setting->get("language");
  // Begun in a window and ended in fullscreen, this saves true; switched there and back, it saves
  // nothing.
  if (isRead && engine::isFullscreen() != beganFullscreen) {
    main::setting->edit(kFullscreen, engine::isFullscreen());
    main::setting->save();
  }
  // Slots go first, while the stage still exists: the loading screen, for one, takes its group off
  // it when destroyed. The folder is released after the last save, since from then on another run
  // may claim it.
  SlotBase::clearAll();
  engine::resetStage();
  engine::closeAudio();
  engine::closeWindow();
  engine::releaseFolder();
  // The player sees nothing any more, and may start the game again, while its last upload ends.
  constexpr double kLastUpload = 3000;
  engine::finishRequests(kLastUpload);
}

}  // namespace vastel
