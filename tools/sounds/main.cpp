// make_sounds CONTENT RESOURCES FONT [--report [word]]
//
// Makes every sound of the game from the recipes in CONTENT/sounds: music from notes, effects and loops from
// layers. What the game ships goes to RESOURCES, what it fetches later to RESOURCES/../remote. Only sounds
// whose recipe changed are made again. --report prints the measures of all of them, or of those with the word
// in their id, beside their bounds, and fails when one lies outside.

#include <atomic>
#include <cstdio>
#include <filesystem>
#include <fstream>
#include <functional>
#include <iostream>
#include <map>
#include <mutex>
#include <optional>
#include <set>
#include <thread>

#include "base/content.h"
#include "base/list_text.h"
#include "job.h"
#include "orchestra.h"
#include "report.h"

namespace {

using namespace sounds;
using vastel::Value;
namespace files = std::filesystem;

// Added to the level that each score brings itself, and part of every track's mark, so changing it
// makes all music again.
constexpr double kMusicLoudness = -24;  // LUFS; the files of effects name their own

std::string readText(const files::path& path) {
  std::ifstream file(path, std::ios::binary);
  if (!file) throw std::runtime_error(path.string() + ": cannot be read");
  return {std::istreambuf_iterator<char>(file), {}};
}

// A parse error becomes an exception that names file and line, as in path:12: message.
Value read(const files::path& path) {
  const vastel::ListResult list = vastel::readList(readText(path));
  if (!list.error.empty())
    throw std::runtime_error(path.string() + ":" + std::to_string(list.line) + ": " + list.error);
  return list.value;
}

// A table as text, for telling whether it changed.
void describe(const Value& value, std::string& text) {
  if (!value.isTable()) {
    text += value.str();
    return;
  }
  // Braces and semicolons keep nested tables apart: a = x, b = { c = y } becomes {a=x;b={c=y;};}.
  // The text is appended, so whatever the caller put in front counts as well.
  text += '{';
  for (const auto& [key, field] : value) {
    text += key.text() + '=';
    describe(field, text);
    text += ';';
  }
  text += '}';
}
// 64-bit FNV-1a: each byte is xored in, then the sum is multiplied and wraps modulo 2^64. The cast
// keeps bytes above 127 from being sign-extended where char is signed. Marks and the seeds of
// effects both rest on it, so another hash would make every file count as changed.
uint64_t digest(const std::string& text) {
  uint64_t sum = 0xCBF29CE484222325u;
  for (const char letter : text) sum = (sum ^ static_cast<unsigned char>(letter)) * 0x100000001B3u;
  return sum;
}

// All recipes, matched with the rows of the game's lists, which say where each file belongs.
class Workshop {
 public:
  Workshop(const files::path& content, const files::path& resources)
      : content_(content / "sounds"), resources_(resources), remote_(resources / ".." / "remote") {
    // Every score is built with the motifs, so their text enters the mark of every track: one
    // changed motif makes all music again.
    const Value motifs = read(content_ / "motifs.lua");
    std::string motifText;
    describe(motifs, motifText);
    for (const Value& track : vastel::joinedList(content_ / "music_list.lua", read).items()) {
      const std::string id = track["id"].str();
      const Value recipe = read(content_ / "music" / (id + ".lua"));
      add(track, kMusicLoudness, recipe, SCORE_EDITION + std::to_string(kMusicLoudness) + motifText,
          [&](Job& job) { job.score.emplace(recipe, motifs); });
    }
    // So far jobs holds music alone. The flag is or-ed in, so a later id that doesn't match can't
    // take it away again.
    for (const Value& playlist : vastel::joinedList(content_ / "music_playlist_list.lua", read).items())
      if (playlist["category"].str() == "default")
        for (const Value& id : playlist["musicList"].items())
          for (Job& job : jobs) job.isOrdinary |= job.id == id.str();

    // Recipes from all group files are gathered by id first, each with its final loudness, so that
    // the rows of the sound list can then claim them in any order.
    std::map<std::string, std::pair<Value, double>> recipes;
    for (const files::directory_entry& file : files::directory_iterator(content_ / "effects")) {
      const Value group = read(file.path());
      for (const auto& [id, recipe] : group["sounds"]) {
        const Value& step = group["steps"][recipe["step"]];
        if (recipe["step"] && !step)
          throw std::runtime_error(std::string(id.text()) + ": its group has no such step");
        // A step shifts the loudness of its group: a group at -20 with a step of 3 gives -17.
        recipes[id.text()] = {recipe, group["loudness"].number() + step.number()};
      }
    }
    for (const Value& sound : vastel::joinedList(content_ / "sound_list.lua", read).items()) {
      const auto recipe = recipes.find(sound["id"].str());
      if (recipe == recipes.end())
        throw std::runtime_error("the sound " + sound["id"].str() + " has no recipe");
      const auto& [layers, loudness] = recipe->second;
      add(sound, loudness, layers, EFFECT_EDITION + std::to_string(loudness),
          [&](Job& job) { job.effect.emplace(layers), job.step = layers["step"].text(); });
      // Must come after add, because layers and loudness refer into this entry. What is left after
      // the loop has no row in the list.
      recipes.erase(recipe);
    }
    for (const auto& [id, recipe] : recipes)
      throw std::runtime_error("the recipe " + id + " belongs to no sound");
  }

  // Complete once the constructor returns. makeAll keeps pointers to the elements, so the vector
  // must not grow while it runs.
  std::vector<Job> jobs;

 private:
  void add(const Value& row, double loudness, const Value& recipe, const std::string& more,
           const std::function<void(Job&)>& understand) {
    const std::string id = row["id"].str();
    const bool isRemote = static_cast<bool>(row["serverFile"]);
    const files::path path =
        isRemote ? remote_ / row["serverFile"].str() : resources_ / row["pathFile"].str();
    // Normalising resolves the ".." in the remote folder, so a file has one spelling, which the
    // ledger uses as its key. The mark starts with edition and loudness, and the recipe's text
    // follows.
    Job job{.id = id, .path = path.lexically_normal(), .loudness = loudness, .mark = more};
    describe(recipe, job.mark);
    // The digest is written as digits without blanks, which the ledger needs to tell mark from
    // name.
    job.mark = std::to_string(digest(job.mark));
    try {
      understand(job);
    } catch (const std::runtime_error& error) {
      throw std::runtime_error(id + ": " + error.what());
    }
    jobs.push_back(std::move(job));
  }

  files::path content_, resources_, remote_;
};

// Remembers from which recipe each file was made.
class Ledger {
 public:
  // Without a file the loop ends at once and everything counts as not yet made. The name is read
  // to the end of the line, so it may contain blanks.
  explicit Ledger(files::path path) : path_(std::move(path)) {
    std::ifstream file(path_);
    for (std::string mark, name; file >> mark && std::getline(file >> std::ws, name);) marks_[name] = mark;
  }
  // The file itself must exist too, so deleting it is enough to have it made again.
  bool isFresh(const Job& job) const {
    const auto found = marks_.find(job.path.string());
    return found != marks_.end() && found->second == job.mark && files::exists(job.path);
  }
  void note(const Job& job) { marks_[job.path.string()] = job.mark; }
  // Removes the files that no recipe makes any more.
  void clear(const std::vector<Job>& jobs) {
    std::set<std::string> wanted;
    for (const Job& job : jobs) wanted.insert(job.path.string());
    // Only files listed in the ledger can be removed; others in the same folders stay. The comma
    // makes the condition true whether or not the file was still there.
    std::erase_if(marks_, [&](const auto& entry) {
      return !wanted.contains(entry.first) && (files::remove(entry.first), true);
    });
  }
  void write() const {
    std::ofstream file(path_);
    for (const auto& [name, mark] : marks_) file << mark << ' ' << name << '\n';
  }

 private:
  files::path path_;
  // From path to mark. A job that fails leaves its old entry as it was, so the next run tries it
  // again.
  std::map<std::string, std::string> marks_;
};

void make(const Job& job, Orchestra& orchestra) {
  // The seed comes from the id, so an effect gets the same seed on every run and its neighbours
  // get others.
  Wave wave = job.score ? orchestra.play(*job.score) : play(*job.effect, digest(job.id), orchestra);
  centre(wave);
  level(wave, job.loudness + (job.score ? job.score->level : job.effect->level), job.isHeardWhole());
  if (wave.isLoop) turnToCalm(wave);
  save(wave, job.path.string());
}

// Makes all that is not fresh, on every core; answers how many failed.
int makeAll(const std::vector<Job>& jobs, Ledger& ledger, const std::string& font) {
  std::vector<const Job*> work;
  for (const Job& job : jobs)
    if (!ledger.isFresh(job)) work.push_back(&job);
  std::atomic<size_t> next = 0;
  std::atomic<int> failed = 0;
  std::mutex mutex;
  // Each thread loads the font into an orchestra of its own, since a synthesiser carries state
  // from one piece to the next. It does so within the try, so a font that fails to load counts
  // against the job at hand.
  auto run = [&] {
    std::optional<Orchestra> orchestra;
    // The atomic counter gives each index to one thread; a thread stops at its first index past
    // the end.
    for (size_t at; (at = next++) < work.size();) {
      try {
        if (!orchestra) orchestra.emplace(font);
        make(*work[at], *orchestra);
        const std::lock_guard lock(mutex);
        ledger.note(*work[at]);
      } catch (const std::exception& error) {
        // The lock taken in the try block is released before the handler starts, so this can't
        // deadlock.
        const std::lock_guard lock(mutex);
        std::cerr << work[at]->id << ": " << error.what() << '\n';
        ++failed;
      }
    }
  };
  std::vector<std::thread> threads;
  // hardware_concurrency may answer 0, hence at least one. With 8 cores and 3 jobs 3 threads
  // start, with no jobs none.
  for (size_t i = 0; i < std::min<size_t>(std::max(1u, std::thread::hardware_concurrency()), work.size());
       ++i)
    threads.emplace_back(run);
  for (std::thread& thread : threads) thread.join();
  std::cout << work.size() - static_cast<size_t>(failed) << " sounds made, " << jobs.size() - work.size()
            << " as they were\n";
  return failed;
}

}  // namespace

int main(int count, char** words) {
  if (count < 4) {
    std::cerr << "make_sounds CONTENT RESOURCES FONT [--report [word]]\n";
    return 2;
  }
  try {
    // The ledger's keys are built from this path, so it is made absolute: the same folder named
    // from elsewhere still matches.
    const files::path resources = files::absolute(words[2]).lexically_normal();
    // Reads and checks all recipes before anything is removed or written, so a broken one stops
    // the run with the old files in place.
    const Workshop workshop(words[1], resources);
    files::create_directories(resources);
    Ledger ledger(resources / ".." / "sounds.made");
    ledger.clear(workshop.jobs);
    const int failed = makeAll(workshop.jobs, ledger, words[3]);
    // Written after all threads have joined and before the report, so finished work is remembered
    // even if a measure lies outside its bounds.
    ledger.write();
    const bool isAsked = count > 4 && std::string(words[4]) == "--report";
    const bool isWithin = !isAsked || report(workshop.jobs, count > 5 ? words[5] : "");
    return failed == 0 && isWithin ? 0 : 1;
  } catch (const std::exception& error) {
    std::cerr << error.what() << '\n';
    return 1;
  }
}
