/*
 * Takes orders from standard input and carries them out against the real game, with the engine
 * running offscreen. main opens the game, hands each line to obey and at the end closes it and
 * turns the results into an exit code. obey splits the line into words, finds the first in the
 * orders table and calls its function with all the words; the function returns an answer or throws
 * a Refusal, which becomes an error line. Between orders the game stands still, for time passes
 * only where an order advances the engine's clock. Texts that don't fit gather in misfits and are
 * told after the last order.
 */
#include <sys/resource.h>
#include <sys/stat.h>
#include <unistd.h>

#include <algorithm>
#include <chrono>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <functional>
#include <iostream>
#include <iterator>
#include <map>
#include <sstream>
#include <string>
#include <thread>
#include <vector>

#include "../calm.h"
#include "../online_game.h"
#include "../platform.h"
#include "base/graphic.h"
#include "base/json.h"
#include "base/presentation.h"
#include "base/registry.h"
#include "base/start_action.h"
#include "engine/audio.h"
#include "engine/input.h"
#include "engine/log.h"
#include "engine/time.h"
#include "engine/window.h"
#include "fit.h"
#include "rules/craft/craft.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "rules/tutorial/tutorial.h"
#include "services/storage/setting.h"
#include "start/entry.h"
#include "start/loading.h"
#include "ui/screen.h"

// Plays the whole game without a window, on a virtual clock: one order a line on standard input, one answer a
// line.
namespace {

using engine::Phase;
using vastel::Key;
using vastel::Value;
using Words = std::vector<std::string>;

// Thrown by an order that can't be carried out. obey prints the reason, while repeatUntil drops it
// and goes on. It has no base class, so a handler for std::exception would not catch it.
struct Refusal {
  std::string reason;
};

// Being noreturn, it may stand as the last line of a function that has to give a value, as in
// start and repeatUntil.
[[noreturn]] void refuse(const std::string& reason) { throw Refusal{reason}; }

// The words from one on, as they stood in the line.
std::string joined(const Words& words, size_t first) {
  std::string text;
  // obey split the line at whitespace, so a run of blanks comes back as one space. With first past
  // the last word the text is empty.
  for (size_t i = first; i < words.size(); ++i) text += (i > first ? " " : "") + words[i];
  return text;
}

double number(const std::string& word) {
  char* end = nullptr;
  const double value = std::strtod(word.c_str(), &end);
  // strtod stops at the first character that it can't use, so "12px" leaves end at the p and is
  // refused. The empty word needs its own test, because there end stands on the closing zero as
  // well.
  if (word.empty() || *end) refuse("'" + word + "' is no number");
  return value;
}
bool isNumber(const std::string& word) {
  char* end = nullptr;
  std::strtod(word.c_str(), &end);
  return !word.empty() && !*end;
}

// 30s, 500ms, 2m, 1h
double duration(const std::string& word) {
  static const std::map<std::string, double> units = {{"ms", 1}, {"s", 1000}, {"m", 60000}, {"h", 3600000}};
  // Everything from the first character that is neither digit nor dot is the unit: "1.5m" splits
  // into 1.5 and "m" and gives 90000 ms. A bare "30" or an empty word has no unit and is refused,
  // and so `run` without a time is refused too.
  const size_t unit = word.find_first_not_of("0123456789.");
  const auto found = units.find(unit == std::string::npos ? "" : word.substr(unit));
  if (found == units.end()) refuse("a time looks like 30s, 500ms, 2m or 1h");
  // A unit alone, such as "ms", leaves an empty word here, which number refuses.
  return number(word.substr(0, unit)) * found->second;
}

// Climbs from the object itself to the nearest ancestor with a name. Null, as when a touch hits
// nothing, ends at the stage.
std::string nameOf(const engine::Display* object) {
  for (; object; object = object->parent())
    if (!object->name.empty()) return object->name;
  return "the stage";
}

// Walks all that can be seen, the topmost last.
void walk(engine::Group& group, const std::function<void(engine::Display&)>& visit) {
  // The list is copied, so that a visit may add or remove children without upsetting the loop. A
  // hidden child is passed over with all that it holds, and a parent is visited before its
  // children.
  for (const auto& child : std::vector(group.children())) {
    if (!child->isVisible) continue;
    visit(*child);
    if (auto* inner = dynamic_cast<engine::Group*>(child.get())) walk(*inner, visit);
  }
}

engine::Point middle(const engine::Display& object) {
  const engine::Rect bounds = object.screenBounds();
  return {bounds.x + bounds.width / 2, bounds.y + bounds.height / 2};
}

// The object counts as within itself, and null is within nothing.
bool isWithin(const engine::Display* object, const engine::Display& owner) {
  for (; object; object = object->parent())
    if (object == &owner) return true;
  return false;
}

// Only the middle is tried. What is hit there may be a part of the object, such as a label on a
// button, hence the climb through the parents.
bool isTouchable(engine::Display& object) {
  const engine::Point point = middle(object);
  return isWithin(engine::hitTest(point), object);
}

engine::Point findPoint(const Words& words) {
  // Two numbers are taken as a point on the screen, whatever lies there; the checks below are for
  // names only.
  if (words.size() >= 3 && isNumber(words[1]) && isNumber(words[2]))
    return {number(words[1]), number(words[2])};
  if (words.size() < 2) refuse("tap what?");
  engine::Display* found = nullptr;
  walk(engine::stage(), [&](engine::Display& object) {
    // The search goes on after a match: the walk comes to the topmost last, so of several objects
    // with the same name that one is kept.
    if (object.name == words[1]) found = &object;
  });
  if (!found) refuse("nothing named " + words[1] + " is on the screen");
  const engine::Point point = middle(*found);
  const engine::Display* hit = engine::hitTest(point);
  // A touch goes to whatever lies on top, so without this test the order would answer ok although
  // something else had been pressed.
  if (!isWithin(hit, *found)) refuse(words[1] + " is covered by " + nameOf(hit));
  return point;
}

// The time between the two touches is how long the finger stays down. The frame after them lets
// the game respond before the next order is read. The empty answer is printed as a plain ok.
std::string press(engine::Point point, double time) {
  engine::touch(Phase::began, 1, point.x, point.y);
  if (time > 0) engine::advance(time);
  engine::touch(Phase::ended, 1, point.x, point.y);
  engine::advance(engine::kFrameTime);
  return {};
}

std::string drag(const Words& words) {
  if (words.size() < 6) refuse("drag X Y X2 Y2 MS");
  const double x = number(words[1]), y = number(words[2]), x2 = number(words[3]), y2 = number(words[4]);
  const double time = number(words[5]);
  // About one move a frame, but at least two. If a frame lasted 20 ms, a drag of 300 ms would make
  // 15 moves, and one of 10 ms would still make two, 5 ms apart.
  const int steps = std::max(2, static_cast<int>(time / engine::kFrameTime));
  engine::touch(Phase::began, 1, x, y);
  for (int i = 1; i <= steps; ++i) {
    engine::advance(time / steps);
    // Each place is reckoned from the start and not from the place before, so rounding doesn't add
    // up and the last move, where i equals steps, ends at the goal.
    engine::touch(Phase::moved, 1, x + (x2 - x) * i / steps, y + (y2 - y) * i / steps);
  }
  engine::touch(Phase::ended, 1, x2, y2);
  engine::advance(engine::kFrameTime);
  return {};
}

// Gives the registry itself and not a copy, so what setValue edits is what the game uses.
vastel::Registry& slot(const Words& words) {
  if (words.size() < 2) refuse("which slot?");
  vastel::Registry* registry = vastel::Registry::named(words[1]);
  if (!registry) refuse("there is no slot " + words[1]);
  return *registry;
}

std::string getValue(const Words& words) {
  Value value = slot(words).getAll();
  // Each further word goes one key deeper. A separate Value is made before the assignment, since
  // the part that is read may belong to the value being replaced.
  for (size_t i = 2; i < words.size(); ++i) value = Value(value.get(Key(words[i])));
  return vastel::toJson(value);
}

std::string setValue(const Words& words) {
  vastel::Registry& registry = slot(words);
  std::vector<Key> path;
  size_t at = 2;
  // The words up to the lone "=" are the path. For `set SLOT a b = 5` the path is a, b, at stops
  // at 4 and the text is "5".
  for (; at < words.size() && words[at] != "="; ++at) path.emplace_back(words[at]);
  if (path.empty() || at + 1 >= words.size()) refuse("set SLOT KEY… = JSON");
  std::string text;
  for (size_t i = at + 1; i < words.size(); ++i) text += (i > at + 1 ? " " : "") + words[i];
  const auto value = vastel::fromJson(text);
  // A null that was asked for also parses to nothing, so the text itself has to tell it from a
  // mistake.
  if (value.isNothing() && text != "null") refuse("that is no JSON");
  registry.table.edit(path, value);
  // Reads the place again with the words before the "=", so the answer shows what the registry now
  // holds and not what was sent.
  return getValue(Words(words.begin(), words.begin() + at));
}

// The empty list is written out, so that a script gets [] whatever toJson would make of an empty
// table.
std::string listOf(const Value& result) { return result.length() ? vastel::toJson(result) : "[]"; }

std::string listScreens(const Words&) {
  Value result = Value::table();
  for (const Key id : vastel::main::interface->getOpenIds()) result.push(id.text());
  return listOf(result);
}

std::string listButtons(const Words&) {
  Value result = Value::table();
  walk(engine::stage(), [&](engine::Display& object) {
    // The same test as in findPoint: a button whose middle is covered is left out, as tap would
    // refuse it.
    if (!object.name.empty() && isTouchable(object)) result.push(object.name);
  });
  return listOf(result);
}

std::string listTexts(const Words&) {
  Value result = Value::table();
  walk(engine::stage(), [&](engine::Display& object) {
    const auto* text = dynamic_cast<engine::Text*>(&object);
    // Texts that are hidden, empty or fully transparent are left out. There is no hit test, so a
    // text that lies beneath another object is still listed.
    if (text && !text->content().empty() && text->isShown() && text->alpha > 0) result.push(text->content());
  });
  return listOf(result);
}

// A set, so a text that fails to fit on many occasions is told once. tour and main fill it; if it
// holds anything at the end, the exit code is 1.
std::set<std::string> misfits;

// tour [FOLDER]: opens every screen as it is without parameters, and looks at its texts; with a folder, it
// draws them there. Those of a battle need one.
std::string tour(const Words& words) {
  for (const auto& [id, definition] : vastel::screens().getTable()) {
    if (vastel::main::interface->isOpen(id) || id.text().starts_with("battle")) continue;
    // Opening one screen may bring up others. The list from before tells them apart from those
    // that were already open.
    const std::vector<Key> before = vastel::main::interface->getOpenIds();
    vastel::main::interface->open(id);
    engine::advance(1500);
    misfits.merge(vastel::findMisfits());
    if (words.size() > 1) {
      std::string name = id.text();
      // A slash in an id would name a folder that may not exist, so "a/b" is saved as a_b.png.
      std::replace(name.begin(), name.end(), '/', '_');
      engine::drawFrame(true);
      engine::saveFrame(words[1] + "/" + name + ".png", 960, 540);
    }
    vastel::screens().remove(id);
    for (const Key opened : vastel::main::interface->getOpenIds())
      if (std::ranges::find(before, opened) == before.end()) vastel::screens().remove(opened);
    vastel::main::interface->closeAll();
  }
  return {};
}

std::string listSounds(const Words&) {
  Value result = Value::table();
  for (const engine::Sounding& sound : engine::soundingNow())
    result.push(Value::record({{"channel", sound.channel},
                               {"file", sound.file},
                               {"since", std::round(sound.since)},
                               {"volume", std::round(sound.volume * 100) / 100}}));
  return vastel::toJson(result);
}

// start sets this before beginGame, because the start action below reads it while the game is
// starting. Unless it is true, the action puts an empty table in place of the tutorial's.
bool isTaught = false;
const vastel::StartAction untaught("55%", "pilot", [](vastel::StartPause) {
  if (!isTaught) vastel::main::tutorial->table = Value::table();
});

// `start tutorial` leaves the tutorial in; else the first game begins where it would, but nobody teaches.
std::string start(const Words& words) {
  isTaught = words.size() > 1 && words[1] == "tutorial";
  vastel::beginGame();
  constexpr double kLongest = 120000;
  // At most 1200 steps of 100 ms of game time. In the first of them the loading may not exist yet,
  // and those steps just let time pass.
  for (double passed = 0; passed < kLongest; passed += 100) {
    engine::advance(100);
    if (!vastel::main::loading) continue;
    if (!vastel::main::loading->failure().empty()) refuse(vastel::main::loading->failure());
    if (vastel::main::loading->checkFinish()) return engine::advance(1100), "";
    // A start that waits for the player counts as done, since only the script's next orders can
    // carry it further.
    if (vastel::main::loading->isWaitingForPlayer()) return "";
  }
  refuse("the start did not end within two minutes");
}

// shot [FILE]: without one, the picture is drawn and thrown away.
std::string shot(const Words& words) {
  if (words.size() > 2) refuse("shot [FILE]");
  if (words.size() == 1) return engine::captureScreen(), "";
  const int height = 1080;
  // Keeps the proportions of the screen at a fixed height: a screen of 1600 by 900 gives a picture
  // 1920 wide.
  const int width = static_cast<int>(std::lround(height * engine::screenWidth() / engine::screenHeight()));
  if (!engine::saveFrame(words[1], width, height)) refuse("cannot write " + words[1]);
  return {};
}

// The clocks that live reads count from different beginnings, so only the difference between two
// readings of the same clock means anything. 2 s and 500000000 ns give 2500.
double milliseconds(clockid_t clock) {
  timespec time{};
  clock_gettime(clock, &time);
  return static_cast<double>(time.tv_sec) * 1000 + static_cast<double>(time.tv_nsec) / 1e6;
}

// live 30s: real time passes, frame by frame, as in a window. Answers how many milliseconds the longest frame
// took, and how many its work on a processor, and the most memory that the game has had, in MB.
std::string live(const Words& words) {
  const double end = milliseconds(CLOCK_MONOTONIC) + duration(words.size() > 1 ? words[1] : "");
  double longest = 0, work = 0;
  // The condition takes the frame's starting time as well as testing for the end, so a frame that
  // began in time is always finished.
  for (double start = 0; (start = milliseconds(CLOCK_MONOTONIC)) < end;) {
    // This clock runs only while this thread is on a processor. Waiting shows in longest but not
    // in work, nor does the work of other threads.
    const double begin = milliseconds(CLOCK_THREAD_CPUTIME_ID);
    engine::advanceFrame(engine::kFrameTime);
    engine::drawFrame();
    work = std::max(work, milliseconds(CLOCK_THREAD_CPUTIME_ID) - begin);
    const double time = milliseconds(CLOCK_MONOTONIC) - start;
    longest = std::max(longest, time);
    // Sleeps for what is left of the frame. After a frame that took too long the time is negative
    // and sleep_for returns at once.
    std::this_thread::sleep_for(std::chrono::duration<double, std::milli>(engine::kFrameTime - time));
  }
  rusage usage{};
  getrusage(RUSAGE_SELF, &usage);
  return vastel::toJson(Value::record(
      {{"longest", std::round(longest)}, {"work", std::round(work)}, {"memory", usage.ru_maxrss / 1024}}));
}

std::string pressKeyNamed(const Words& words) {
  if (words.size() != 2) refuse("key NAME");
  engine::pressKey({.key = words[1], .isDown = true});
  engine::pressKey({.key = words[1], .isDown = false});
  engine::advance(engine::kFrameTime);
  return {};
}

// Sets the device's clock, and with it the embedded server's; before `start`, the game starts on that day.
std::string setDate(const Words& words) {
  // With only a date given, strptime leaves the hour alone and noon stands; with a time, %H:%M
  // overwrites it.
  std::tm date{.tm_hour = 12};
  const std::string text = joined(words, 1);
  const char* rest = strptime(text.c_str(), words.size() > 2 ? "%Y-%m-%d %H:%M" : "%Y-%m-%d", &date);
  // Null means that the text didn't match, and a rest means that something followed the date; both
  // are refused.
  if (!rest || *rest) refuse("a date looks like 2026-12-31 or 2026-12-31 23:59, in UTC");
  // timegm takes the fields as UTC, so the machine's time zone makes no difference.
  engine::setEpochSeconds(timegm(&date));
  return {};
}

// A new game without the menus before it, and without the tutorial.
std::string play(const Words& words) {
  if (!vastel::main::game) refuse("the game has not started");
  vastel::main::setting->edit("tutorial", 0);
  vastel::main::game->start({.isNew = true, .hardId = words.size() > 1 ? Key(words[1]) : Key("easy")});
  return {};
}

// Another player comes to the survivor's side on the game's own server, does one thing and goes.
std::string visit(const Words& words) {
  if (words.size() < 4 || (words[2] != "says" && words[2] != "gives"))
    refuse("other NAME says TEXT, or other NAME gives JSON");
  if (!vastel::main::masterServer->line.embedded()) refuse("the game has joined another server");
  vastel::Neighbour other(words[1]);
  if (words[2] == "says") return other.say(joined(words, 3)), "";
  if (!other.give(vastel::main::multiplayer->userId, joined(words, 3))) refuse("the server said no");
  return {};
}

// Before `start`: the game runs as one of the phones, against stand-ins. Of several it is the first; the
// tests play the script as each.
std::string choosePlatform(const Words& words) {
  // actAs would treat an unknown name as plain Android, so a misspelt one has to be stopped here.
  if (words.size() < 2 || std::ranges::count(vastel::kPlatforms, words[1]) == 0)
    refuse("platform google|ios|huawei|rustore|cards");
  vastel::actAs(words[1]);
  vastel::useStoreStandIns();
  return {};
}

// Declared ahead because the table below names it, while its body looks orders up in that table.
std::string repeatUntil(const Words& words);

// Every function gets the whole line, with the order's own name as word 0, and gives back the
// answer or throws a Refusal.
const std::map<std::string, std::function<std::string(const Words&)>> orders = {
    {"until", repeatUntil},
    {"platform", choosePlatform},
    {"start", start},
    {"play", play},
    {"date", setDate},
    {"calm", [](const Words&) { return vastel::calmRoads(), ""; }},
    {"run",
     [](const Words& words) { return engine::advance(duration(words.size() > 1 ? words[1] : "")), ""; }},
    {"live", live},
    {"tap", [](const Words& words) { return press(findPoint(words), 50); }},
    {"hold",
     [](const Words& words) {
       if (words.size() < 3) refuse("hold ID MS");
       // The last word is the time and the rest is what tap would get: `hold 100 200 500` holds
       // the point 100, 200 for 500 ms.
       return press(findPoint(Words(words.begin(), words.end() - 1)), number(words.back()));
     }},
    {"drag", drag},
    {"wheel",
     [](const Words& words) {
       engine::moveMouse({.kind = engine::MouseEvent::Kind::wheel,
                          .x = engine::screenWidth() / 2,
                          .y = engine::screenHeight() / 2,
                          .wheel = number(words.size() > 1 ? words[1] : "")});
       return engine::advance(engine::kFrameTime), "";
     }},
    {"key", pressKeyNamed},
    {"type", [](const Words& words) { return engine::typeText(joined(words, 1)), ""; }},
    {"get", getValue},
    {"set", setValue},
    {"do",
     [](const Words& words) {
       const auto done = vastel::main::craft->run({.event = vastel::fromJson(joined(words, 1))});
       // The outcome is tested as a whole; the reason is only for the message and may be empty.
       if (!done) refuse(done.reason.empty() ? "refused" : done.reason);
       return vastel::toJson(done.response);
     }},
    {"go",
     [](const Words& words) {
       if (words.size() < 2) refuse("go PLACE, or go X Y");
       // Two words are coordinates, one is the id of an area.
       if (words.size() > 2)
         vastel::main::character->teleportToArea(
             {.x = std::atof(words[1].c_str()), .y = std::atof(words[2].c_str())});
       else
         vastel::main::character->teleportToArea({.areaId = words[1]});
       return engine::advance(engine::kFrameTime), "";
     }},
    {"open",
     [](const Words& words) {
       if (words.size() < 2) refuse("open SCREEN [JSON]");
       vastel::main::interface->open(words[1], vastel::fromJson(joined(words, 2)));
       return engine::advance(engine::kFrameTime), "";
     }},
    {"other", visit},
    {"screens", listScreens},
    {"buttons", listButtons},
    {"texts", listTexts},
    {"sounds", listSounds},
    {"tour", tour},
    {"shot", shot},
};

// until SCREEN order , order …: for what depends on chance. Orders that are refused meanwhile don't count.
std::string repeatUntil(const Words& words) {
  constexpr int kMostRounds = 100;
  if (words.size() < 3) refuse("until SCREEN order , order…");
  // Splits at commas that stand alone: `until SCREEN tap a , run 1s` gives the orders "tap a" and
  // "run 1s". In "a," the comma would stay part of the word.
  std::vector<Words> round(1);
  for (size_t at = 2; at < words.size(); ++at)
    words[at] == "," ? void(round.emplace_back()) : round.back().push_back(words[at]);
  for (int count = 0; count < kMostRounds; ++count)
    for (const Words& order : round) {
      // Looked at before each order and not once a round, so the rest of a round is skipped once
      // the screen is open, and nothing is done if it was open already.
      if (vastel::main::interface->isOpen(words[1])) return {};
      // This stands outside the inner try, so a misspelt order ends the whole thing at once
      // instead of being ignored a hundred times.
      if (order.empty() || !orders.contains(order[0])) refuse("until wants orders");
      try {
        orders.at(order[0])(order);
      } catch (const Refusal&) {
      }
    }
  refuse(words[1] + " did not open");
}

// Carries out a line; answers whether it went well.
bool obey(const std::string& line) {
  std::istringstream stream(line);
  const Words words{std::istream_iterator<std::string>(stream), {}};
  // An empty line gets no answer at all and does not count as a failure.
  if (words.empty()) return true;
  try {
    const auto order = orders.find(words[0]);
    if (order == orders.end()) refuse("unknown order " + words[0]);
    const std::string answer = order->second(words);
    // endl also flushes, so a program that waits at the other end of a pipe gets its answer before
    // it sends the next order.
    std::cout << (answer.empty() ? "ok" : "ok " + answer) << std::endl;
    return true;
  } catch (const Refusal& refusal) {
    std::cout << "error " << refusal.reason << std::endl;
    return false;
  }
}

std::string temporaryHome() {
  std::string path = std::filesystem::temp_directory_path() / "vastel-XXXXXX";
  // mkdtemp writes the name that it chose over the six X's in path and creates the folder; if it
  // fails, the result is empty.
  return mkdtemp(path.data()) ? path : std::string();
}

}  // namespace

int main(int count, char** words) {
  vastel::CommandLine line = vastel::readCommandLine({words + 1, words + count});
  if (!line.message.empty()) {
    std::cerr << line.message;
    // A message isn't always an error: the exit code is 2 for a wrong command line and 0 for one
    // that only asked to be told something.
    return line.isError ? 2 : 0;
  }
  line.options.isOffscreen = true;
  // A width that is still the default is taken to mean that no size was asked for.
  if (line.options.width == engine::WindowOptions().width)
    line.options.width = 1920, line.options.height = 1080;
  // Static, so that the handler below can reach it without a capture. An error that the engine
  // reports spoils the exit code even if every order was answered with ok.
  static bool isWell = true;
  engine::onError = [](std::string_view) { isWell = false; };  // the line stands in the log
  // Has to be noted before home is filled in, for it decides at the end whether the folder is
  // deleted. A folder named on the command line is kept.
  const bool isOwnHome = line.options.home.empty();
  if (isOwnHome) line.options.home = temporaryHome();
  if (const std::string trouble = vastel::openGame(line.options); !trouble.empty()) {
    std::cout << "error " << trouble << std::endl;
    return 1;
  }
  setDate({"date", "2026-06-01"});  // a day without a feast, unless the script names another
  // With CHECK_FIT set, the texts are looked at whenever the script lets time pass.
  const bool isFitAsked = std::getenv("CHECK_FIT");
  for (std::string order; std::getline(std::cin, order);) {
    if (order == "quit") {
      engine::system.send({.kind = engine::SystemEvent::Kind::quit, .url = {}});
      std::cout << "ok" << std::endl;
      break;
    }
    // &= calls obey even when isWell is already false, so the orders after a failed one are still
    // carried out; && would skip them.
    isWell &= obey(order);
    if (isFitAsked && order.starts_with("run ")) misfits.merge(vastel::findMisfits());
  }
  // The game is closed before its home folder is removed, so that it doesn't lose its files while
  // it is still running.
  vastel::closeGame();
  if (isOwnHome) std::filesystem::remove_all(line.options.home);
  for (const std::string& misfit : misfits) std::cout << "misfit " << misfit << std::endl;
  return isWell && misfits.empty() ? 0 : 1;
}
