// Makes all pictures of the game from the recipes in content/pictures, over all cores, and only those whose
// recipe changed since the last run.
//
//   make_pictures CONTENT RESOURCES ICONS               makes what is missing or out of date
//   make_pictures CONTENT RESOURCES ICONS WORD SHEET    puts all pictures whose file name holds WORD on one
//   sheet; several words have commas between them
//
// A change of this program makes all pictures anew. While one works on a way of drawing, REDRAW=WORD in the
// environment narrows that to the pictures whose file name holds WORD.

#include <fcntl.h>
#include <malloc.h>
#include <sys/file.h>
#include <sys/mman.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <atomic>
#include <cstdio>
#include <exception>
#include <filesystem>
#include <fstream>
#include <functional>
#include <iterator>
#include <map>
#include <span>
#include <sstream>
#include <stdexcept>
#include <thread>

#include "book.h"
#include "drawings.h"
#include "engine/handle.h"
#include "icons.h"

using namespace pictures;
namespace fs = std::filesystem;

namespace {

// From which recipe, and by which edition of this program, a picture was made.
struct Mark {
  uint64_t recipe = 0, program = 0;
};

// What was made last time: each picture's file below the build folder, with its mark.
class Record {
 public:
  explicit Record(fs::path root) : root_(std::move(root)), path_(root_ / "made" / "picture_marks.txt") {
    std::ifstream file(path_);
    Mark mark;
    std::string name;
    while (file >> mark.recipe >> mark.program >> name) marks_[name] = mark;
  }
  Mark markOf(const std::string& name) const {
    const auto found = marks_.find(name);
    return found != marks_.end() && fs::exists(root_ / name) ? found->second : Mark{};
  }
  // Forgets and deletes what no recipe makes any more, unless another program has made it since.
  void write(const std::map<std::string, Mark>& made) {
    std::error_code none;
    const auto last = fs::last_write_time(path_, none);
    for (const auto& [name, mark] : marks_)
      if (!made.contains(name) && fs::last_write_time(root_ / name, none) <= last)
        fs::remove(root_ / name, none);
    fs::create_directories(path_.parent_path());
    std::ofstream file(path_);
    for (const auto& [name, mark] : made) file << mark.recipe << ' ' << mark.program << ' ' << name << '\n';
  }

 private:
  fs::path root_, path_;
  std::map<std::string, Mark> marks_;
};

// This program's own bytes count as part of every recipe.
uint64_t ownMark() {
  std::ifstream self("/proc/self/exe", std::ios::binary);
  uint64_t sum = 14695981039346656037u;
  for (auto at = std::istreambuf_iterator<char>(self); at != std::istreambuf_iterator<char>(); ++at)
    sum = (sum ^ static_cast<unsigned char>(*at)) * 1099511628211u;
  return sum;
}

// Memory that all workers see.
template <class T>
std::span<T> sharedMemory(size_t count) {
  void* memory = mmap(nullptr, std::max<size_t>(1, count) * sizeof(T), PROT_READ | PROT_WRITE,
                      MAP_SHARED | MAP_ANONYMOUS, -1, 0);
  if (memory == MAP_FAILED) throw std::runtime_error("there is not enough memory");
  return {static_cast<T*>(memory), count};
}

// One a core, as far as there is memory for them: most take 200 MB, some twice as much.
size_t countWorkers() {
  size_t free = 0;  // kB
  std::ifstream file("/proc/meminfo");
  for (std::string name, rest; file >> name; std::getline(file, rest))
    if (size_t more = 0; (name == "MemAvailable:" || name == "SwapFree:") && file >> more) free += more;
  return std::clamp<size_t>(free / 500'000, 1, std::max(1u, std::thread::hardware_concurrency()));
}

// Runs the work for every recipe in a few worker processes: the lists' values are not made for threads.
// Returns how many failed.
int forAll(const std::vector<Recipe>& recipes, const std::function<void(size_t)>& work) {
  struct Progress {
    std::atomic<size_t> next;
    std::atomic<int> failed;
  };
  Progress& progress = sharedMemory<Progress>(1)[0];
  std::vector<pid_t> workers;
  for (size_t left = countWorkers(); left > 0; --left) {
    if (const pid_t worker = fork()) {
      workers.push_back(worker);
      continue;
    }
    for (size_t at; (at = progress.next++) < recipes.size();) try {
        work(at);
      } catch (const std::exception& error) {
        std::fprintf(stderr, "%s: %s\n", recipes[at].file.c_str(), error.what());
        ++progress.failed;
      }
    std::fflush(nullptr);
    _exit(0);
  }
  int failed = 0;
  for (const pid_t worker : workers) {
    int end = 0;
    waitpid(worker, &end, 0);
    failed += !WIFEXITED(end) || WEXITSTATUS(end) != 0;
  }
  return failed + progress.failed;
}

int makeAll(std::vector<Recipe> recipes, const std::string& resources) {
  const fs::path root = fs::path(resources).parent_path(), shipped = fs::path(resources).filename();
  Record record(root);
  const char* const only = std::getenv("REDRAW");
  const uint64_t program = ownMark();
  // The largest first, so that no core is left with a long one at the end.
  std::stable_sort(recipes.begin(), recipes.end(),
                   [](const Recipe& a, const Recipe& b) { return a.width * a.height > b.width * b.height; });
  enum State : char { failed, fresh, made };
  const std::span<State> states = sharedMemory<State>(recipes.size());
  const auto fileOf = [&](size_t at) {
    return ((recipes[at].isFetched ? "remote" : shipped) / recipes[at].file).string();
  };
  const int failures = forAll(recipes, [&](size_t at) {
    const Mark last = record.markOf(fileOf(at));
    const bool isSpared = only && recipes[at].file.find(only) == std::string::npos;
    states[at] = fresh;
    if (last.recipe == fingerprint(recipes[at]) && (last.program == program || isSpared)) return;
    const std::string file = root / fileOf(at);
    states[at] = failed;
    fs::create_directories(fs::path(file).parent_path());
    // A town takes as much memory as six other pictures: one is drawn after the other, and gives it back.
    const engine::Handle turn(
        recipes[at].text("draw") == "town" ? open("/proc/self/exe", O_RDONLY | O_CLOEXEC) : -1);
    if (turn) flock(*turn, LOCK_EX);
    save(drawing(recipes[at].text("draw"))(recipes[at]), file);
    if (turn) malloc_trim(0);
    states[at] = made;
  });
  std::map<std::string, Mark> marks;
  for (size_t at = 0; at < recipes.size(); ++at)
    if (states[at] != failed)
      marks[fileOf(at)] =
          states[at] == made ? Mark{fingerprint(recipes[at]), program} : record.markOf(fileOf(at));
  record.write(marks);
  std::printf("%td of %zu pictures made\n", std::count(states.begin(), states.end(), made), recipes.size());
  return failures;
}

bool holdsOne(const std::string& file, const std::string& words) {
  std::stringstream all(words);
  for (std::string word; std::getline(all, word, ',');)
    if (file.find(word) != std::string::npos) return true;
  return false;
}

// All matching pictures side by side on a plain ground, to look at.
int makeSheet(const std::vector<Recipe>& all, const std::string& word, const std::string& file) {
  std::vector<Recipe> recipes;
  for (const Recipe& recipe : all)
    if (holdsOne(recipe.file, word)) recipes.push_back(recipe);
  if (recipes.empty()) throw std::runtime_error("no picture's file name holds " + word);
  // In rows as wide as a screen; the fewer pictures, the larger.
  constexpr int kWide = 1920, kGap = 6;
  const int count = int(recipes.size()), most = count == 1    ? 1080
                                                : count <= 6  ? 500
                                                : count <= 40 ? 240
                                                              : 124;
  struct Place {
    int x, y, width, height;
  };
  std::vector<Place> places;
  int x = 0, y = 0, rowHeight = 0;
  for (const Recipe& recipe : recipes) {
    const float fit = std::min({1.f, float(most) / float(recipe.height),
                                float(count == 1 ? kWide : most * 2.2f) / float(recipe.width)});
    const int width = std::max(1, int(float(recipe.width) * fit)),
              height = std::max(1, int(float(recipe.height) * fit));
    if (x + width > kWide) x = 0, y += rowHeight + kGap, rowHeight = 0;
    places.push_back({x, y, width, height});
    x += width + kGap;
    rowHeight = std::max(rowHeight, height);
  }
  const Color ground = rgb(0x4a4238);
  Picture sheet(kWide, y + rowHeight, ground);
  const std::span<Color> shared = sharedMemory<Color>(sheet.pixels.size());
  std::copy(sheet.pixels.begin(), sheet.pixels.end(), shared.begin());
  const int failures = forAll(recipes, [&](size_t at) {
    const Place& place = places[at];
    Picture cell(place.width, place.height, ground);
    cell.lay(drawing(recipes[at].text("draw"))(recipes[at]).resized(place.width, place.height));
    for (int row = 0; row < place.height; ++row)
      std::copy_n(&cell.raw(0, row), place.width, &shared[size_t(place.y + row) * kWide + place.x]);
  });
  std::copy(shared.begin(), shared.end(), sheet.pixels.begin());
  save(sheet, file);
  return failures;
}

}  // namespace

int main(int count, char** words) {
  if (count != 4 && count != 6) {
    std::fprintf(stderr, "usage: make_pictures CONTENT RESOURCES ICONS [WORD SHEET]\n");
    return 2;
  }
  // Pictures come and go by the thousand: keep their memory instead of asking for it anew.
  mallopt(M_MMAP_THRESHOLD, 1 << 30);
  mallopt(M_TRIM_THRESHOLD, 1 << 30);
  try {
    loadIcons(words[3]);
    std::vector<Recipe> recipes = readBook(words[1]);
    const int failed =
        count == 6 ? makeSheet(recipes, words[4], words[5]) : makeAll(std::move(recipes), words[2]);
    return failed ? 1 : 0;
  } catch (const std::exception& error) {
    std::fprintf(stderr, "%s\n", error.what());
    return 1;
  }
}
