#include "report.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <iostream>
#include <limits>
#include <map>
#include <set>

#include "wave.h"

namespace sounds {

namespace {

constexpr double kAny = std::numeric_limits<double>::infinity();
constexpr int kMostWithTheme = 3;  // of the ordinary pieces

// A sound as it was made.
struct Heard {
  const Job& job;
  Wave wave;
  double loudness;  // LUFS
};
using Found = std::optional<double>;

double loudnessOf(const Wave& wave, bool isWhole) {
  Meter meter(isWhole);
  meter.hear(wave);
  return meter.loudness();
}

// What is left above that frequency.
Wave above(const Wave& wave, double frequency, std::initializer_list<double> sharpness) {
  Wave rest = wave;
  for (Mono* side : {&rest.left, &rest.right})
    for (const double sharp : sharpness) {
      Filter filter;
      filter.tune(frequency, sharp);
      for (float& sample : *side) sample = static_cast<float>(filter.step(sample, Filter::high));
    }
  return rest;
}

double energy(const Wave& wave, size_t from = 0, size_t size = SIZE_MAX) {
  double sum = 0;
  for (size_t i = from; i < wave.size() && i - from < size; ++i)
    sum += wave.left[i] * wave.left[i] + wave.right[i] * wave.right[i];
  return sum + 1e-12;
}

Found offWanted(const Heard& heard) {
  const Job& job = heard.job;
  return heard.loudness - job.loudness - (job.score ? job.score->level : job.effect->level);
}

Found jump(const Heard& heard) { return heard.job.effect->isLoop ? Found(seam(heard.wave)) : Found(); }

// A phone or a small laptop plays next to nothing below 350 hertz.
Found lostOnSmallSpeaker(const Heard& heard) {
  return heard.loudness - loudnessOf(above(heard.wave, 350, {1, 0.5}), heard.job.isHeardWhole());
}

Found hiss(const Heard& heard) {
  return 100 * energy(above(heard.wave, 8000, {0.54, 1.31})) / energy(heard.wave);
}

// How far the strokes of a ring that is made of them differ. A ring begins where it is calm, between two.
Found limp(const Heard& heard) {
  const Effect& effect = *heard.job.effect;
  const auto isStep = [&](const Layer& layer) {
    return layer.times >= 3 && layer.every >= 0.3 &&
           std::abs(layer.times * layer.every - effect.length) < layer.every / 2;
  };
  const auto step = std::find_if(effect.layers.begin(), effect.layers.end(), isStep);
  if (!effect.isLoop || step == effect.layers.end()) return {};
  double least = kAny, most = -kAny;
  const size_t size = heard.wave.size() / static_cast<size_t>(step->times);
  for (size_t from = 0; from + size <= heard.wave.size(); from += size) {
    const auto cut = [&](const Mono& side) { return Mono(&side[from], &side[from] + size); };
    Wave stroke;
    stroke.left = cut(heard.wave.left), stroke.right = cut(heard.wave.right);
    const double loudness = loudnessOf(stroke, false);
    least = std::min(least, loudness), most = std::max(most, loudness);
  }
  return most - least;
}

// The poorest voice: a tone without overtones is a whistle.
Found overtones(const Heard& heard) {
  Found poorest;
  for (const Layer& layer : heard.job.effect->layers)
    if (layer.source == "voice") poorest = std::min(poorest.value_or(kAny), overtone(layer));
  return poorest;
}

// How far the loudest moment of a place stands out from its middle.
Found call(const Heard& heard) {
  if (!heard.job.isPlace()) return {};
  Meter meter(false);
  meter.hear(heard.wave);
  return meter.loudness() - meter.middle();
}

// A blast strikes at once, high above all that follows, and soon only rolls.
Found strike(const Heard& heard) {
  if (heard.job.step != "blast") return {};
  Wave first = heard.wave;
  first.resize(samples(0.02));
  Meter meter(false);
  meter.hear(first);
  return meter.peak() - heard.loudness;
}
Found fall(const Heard& heard) {
  if (heard.job.step != "blast") return {};
  const size_t moment = samples(0.05);
  return 10 * std::log10(energy(heard.wave, 0, moment) / energy(heard.wave, samples(0.5), moment));
}

// How far a piece's loudest ten seconds stand out from its middle: more than a climax, and a part drowns the
// rest.
Found climax(const Heard& heard) {
  const size_t moment = samples(10);
  std::vector<double> moments;
  for (size_t from = 0; from + moment <= heard.wave.size(); from += moment)
    moments.push_back(energy(heard.wave, from, moment));
  std::sort(moments.begin(), moments.end());
  return 10 * std::log10(moments.back() / moments[moments.size() / 2]);
}

// A piece rises out of silence, however hard its first note is struck: what is there at once, measured
// against the first second, is the end of something else.
Found start(const Heard& heard) {
  const size_t once = samples(0.001), second = samples(1);
  return 10 * std::log10(energy(heard.wave, 0, once) / once / (energy(heard.wave, 0, second) / second));
}

// How often the common theme is told whole. In any key, mode and time its line goes up and down alike.
Found themes(const Heard& heard) {
  const std::string theme = "+--+++---+--+----+";
  std::set<long> told;  // by several at once, it is told once
  for (const Score::Part& part : heard.job.score->parts) {
    std::string line;
    for (size_t i = 1; i < part.notes.size(); ++i) {
      const int step = part.notes[i].key - part.notes[i - 1].key;
      line += step > 0 ? '+' : step < 0 ? '-' : '=';
    }
    for (size_t at = 0; (at = line.find(theme, at)) != std::string::npos; ++at)
      told.insert(std::lround(part.notes[at].start / 4));
  }
  return static_cast<double>(told.size());
}

enum Kind { music, effect, both };
struct Figure {
  const char* name;
  Kind kind;
  int digits;
  double least, most;
  Found (*measure)(const Heard&);
  bool isFor(const Job& job) const { return kind == both || (kind == music) == job.score.has_value(); }
};
constexpr Figure kFigures[] = {
    {"off", both, 1, -1, 1, offWanted},                  // LU from what its recipe asks for
    {"seam", effect, 1, -kAny, 3, jump},                 // of a ring
    {"small", effect, 1, -kAny, 4, lostOnSmallSpeaker},  // LU
    {"hiss", effect, 1, -kAny, 10, hiss},                // per cent above 8 kHz
    {"limp", effect, 1, -kAny, 4, limp},                 // LU between strokes
    {"voice", effect, 0, -15, kAny, overtones},          // decibels of the first overtone
    {"call", effect, 1, -kAny, 6, call},                 // LU
    {"strike", effect, 1, 14, kAny, strike},             // decibels
    {"fall", effect, 0, 20, kAny, fall},                 // decibels after half a second
    {"climax", music, 1, -kAny, 7, climax},              // decibels
    {"start", music, 0, -kAny, -15, start},              // decibels
    {"theme", music, 0, -kAny, 1, themes},               // times
};

// Prints a line's figures and notes those that lie outside their bounds.
void printFigures(const Heard& heard, std::vector<std::string>& outside) {
  for (const Figure& figure : kFigures) {
    const Found found = figure.isFor(heard.job) ? figure.measure(heard) : Found();
    const bool isOutside = found && (*found < figure.least || *found > figure.most);
    if (isOutside) outside.push_back(heard.job.id + " (" + figure.name + ")");
    if (found)
      std::printf(" %6.*f%c", figure.digits, *found, isOutside ? '!' : ' ');
    else
      std::printf(" %7s", "");
  }
  std::puts("");
}

void printBounds() {
  std::printf("%-22s %7s %6s %6s %5s", "", "seconds", "peak", "LUFS", "KB");
  for (const Figure& figure : kFigures) std::printf(" %6s ", figure.name);
  std::printf("\n%-50s", "within");
  for (const Figure& figure : kFigures)
    std::printf(" %s%5g ", std::isfinite(figure.most) ? "<" : ">",
                std::isfinite(figure.most) ? figure.most : figure.least);
  std::puts("");
}

}  // namespace

bool report(const std::vector<Job>& jobs, const std::string& word) {
  std::vector<std::string> outside;
  int withTheme = 0;
  std::map<std::pair<double, std::string>, std::pair<double, double>> steps;  // least and most of each
  printBounds();
  for (const Job& job : jobs) {
    if (job.id.find(word) == std::string::npos) continue;
    Heard heard{job, load(job.path.string()), 0};
    heard.wave.isLoop = job.effect && job.effect->isLoop;
    Meter meter(job.isHeardWhole());
    meter.hear(heard.wave);
    heard.loudness = meter.loudness();
    std::printf("%-22s %7.2f %6.1f %6.1f %5ld", job.id.c_str(), heard.wave.seconds(), meter.peak(),
                heard.loudness, static_cast<long>(std::filesystem::file_size(job.path) / 1024));
    printFigures(heard, outside);
    if (job.isOrdinary && themes(heard) > 0) ++withTheme;
    if (job.step.empty()) continue;
    auto& [least, most] = steps.try_emplace({job.loudness, job.step}, kAny, -kAny).first->second;
    least = std::min(least, heard.loudness), most = std::max(most, heard.loudness);
  }
  for (const auto& [step, range] : steps)
    std::printf("%-22s %.1f to %.1f LUFS for %g\n", step.second.c_str(), range.first, range.second,
                step.first);
  std::printf("%d ordinary pieces tell the theme whole; %d may\n", withTheme, kMostWithTheme);
  if (withTheme > kMostWithTheme) outside.push_back("the theme");
  for (const std::string& one : outside) std::cerr << "Out of bounds: " << one << '\n';
  return outside.empty();
}

}  // namespace sounds
