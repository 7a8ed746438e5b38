/*
 * Reads a recipe's chords into sections laid end to end in beats, then sets its parts over them as
 * notes in seconds. Writer's constructor takes the sections first, because the time table slows
 * down over the last bars and so must know where the piece ends. After that write goes part by
 * part and section by section, and lines, figures and drums all end in add, which turns beats into
 * seconds and strengths into numbers. Octave, hold and looseness are set anew for each part, the
 * strength for each section too, while the chance runs on through the whole piece.
 */
#include "score.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <iterator>
#include <map>
#include <numbers>
#include <sstream>
#include <stdexcept>

namespace sounds {

using vastel::Value;

namespace {

// Semitones of the seven degrees above the keynote. They have to rise and stay below 12, since
// pitch adds the octaves itself.
const std::map<std::string, std::array<int, 7>> kModes = {
    {"major", {0, 2, 4, 5, 7, 9, 11}},    {"minor", {0, 2, 3, 5, 7, 8, 10}},
    {"dorian", {0, 2, 3, 5, 7, 9, 10}},   {"phrygian", {0, 1, 3, 5, 7, 8, 10}},
    {"lydian", {0, 2, 4, 6, 7, 9, 11}},   {"mixolydian", {0, 2, 4, 5, 7, 9, 10}},
    {"harmonic", {0, 2, 3, 5, 7, 8, 11}},
};
// Semitones above C. A spelling that is not listed here, such as "G#", makes the Writer throw.
const std::map<std::string, int> kKeys = {{"C", 0},  {"C#", 1}, {"Db", 1},  {"D", 2},  {"Eb", 3},
                                          {"E", 4},  {"F", 5},  {"F#", 6},  {"Gb", 6}, {"G", 7},
                                          {"Ab", 8}, {"A", 9},  {"Bb", 10}, {"B", 11}};
// Strengths before stress, bar accent and chance are added. The map also tells a strength word
// from a note in writeLine.
const std::map<std::string, int> kStrengths = {{"pp", 38}, {"p", 52}, {"mp", 66},
                                               {"mf", 80}, {"f", 96}, {"ff", 114}};
// Keys of the General MIDI drum set. The map is walked in order of its names, so a new drum also
// changes which chance falls to the drums after it.
const std::map<std::string, int> kDrums = {
    {"kick", 36},        {"stick", 37},     {"snare", 38},      {"clap", 39},    {"tom1", 41},
    {"tom2", 45},        {"tom3", 48},      {"hat", 42},        {"pedal", 44},   {"open", 46},
    {"crash", 49},       {"ride", 51},      {"tambourine", 54}, {"cowbell", 56}, {"bongo", 61},
    {"conga", 63},       {"shaker", 70},    {"claves", 75},     {"block", 77},   {"triangle", 81},
    {"sleighbells", 83}, {"castanets", 85},
};
// Beats are sums of fractions such as a third, which rarely come out exact, so comparisons of
// beats allow this much.
constexpr double kTiny = 1e-6;

struct Chord {
  double start, length;  // beats within the section
  int root;              // degrees from the keynote, 0 for itself
  int third;             // semitones by which the scale's third is moved
  bool isFourth;         // a fourth in place of the third

  double end() const { return start + length; }
  bool isLike(const Chord& other) const {
    // Start and length are left out, for this asks whether two neighbours can be joined into one
    // chord.
    return root == other.root && third == other.third && isFourth == other.isFourth;
  }
};
struct Section {
  std::string name;
  double start, length;  // beats
  std::vector<Chord> chords;
};
struct Token {
  std::string notes;
  double length;
  double force;  // against the strength of the line
};
// A stressed mf is 80 * 1.22, about 97 and so near to f; a soft one is 48.
constexpr double kStress = 1.22, kSoft = 0.6;

std::vector<std::string> words(const std::string& text) {
  std::istringstream stream(text);
  return {std::istream_iterator<std::string>(stream), {}};
}

// "A2" without its number.
std::string family(std::string name) {
  while (!name.empty() && std::isdigit(static_cast<unsigned char>(name.back()))) name.pop_back();
  return name;
}
// The section's own entry comes first, then that of its family: "A2" falls back on "A". When
// neither is there the result tests as false, which callers use to throw or to leave the part
// silent.
const Value& ofSection(const Value& table, const std::string& name) {
  const Value& own = table[name];
  return own ? own : table[family(name)];
}

// Octave marks and the degree of a note text such as "#7,"; what was before the degree is left in semitones.
int readDegree(const std::string& text, int& semitones) {
  // Degrees count from 0 inside the program and from 1 in the text. "#7," gives 1 semitone and the
  // degree 7 - 1 - 7 = -1, the seventh just below the keynote, raised.
  size_t at = 0;
  semitones = 0;
  for (; at < text.size() && (text[at] == '#' || text[at] == 'b'); ++at)
    semitones += text[at] == '#' ? 1 : -1;
  size_t used = 0;
  int degree = 0;
  // stoi throws invalid_argument or out_of_range, both of them logic errors. They become a
  // runtime_error here because that is what writePart catches to add the part and section.
  try {
    degree = std::stoi(text.substr(at), &used) - 1;
  } catch (const std::logic_error&) {
    throw std::runtime_error("'" + text + "' is no note");
  }
  for (at += used; at < text.size(); ++at) degree += text[at] == '\'' ? 7 : text[at] == ',' ? -7 : 0;
  return degree;
}

// A word without a colon keeps the length before it. The stress has to be the last character, as
// it is taken off before the length is read: "5,:2!" becomes "5,", 2 beats, force 1.22.
Token readToken(const std::string& word, double lastLength) {
  Token token{word, lastLength, 1};
  if (token.notes.ends_with('!')) token.force = kStress, token.notes.pop_back();
  if (const size_t colon = token.notes.find(':'); colon != std::string::npos) {
    token.length = std::stod(token.notes.substr(colon + 1));
    token.notes.resize(colon);
  }
  return token;
}

// Turns the text of a recipe into notes in time.
class Writer {
 public:
  // The score must already have its key, mode and tempo. The scale and keynote are set before the
  // sections are read, since readChord measures thirds with pitch. A name that stands twice in the
  // form is laid twice.
  Writer(const Value& recipe, const Value& motifs, Score& score)
      : recipe_(recipe), motifs_(motifs), score_(score), beats_(recipe["beats"].number(4)) {
    const auto mode = kModes.find(score.mode);
    const auto key = kKeys.find(score.key);
    if (mode == kModes.end() || key == kKeys.end()) throw std::runtime_error("no such key or mode");
    scale_ = mode->second;
    keynote_ = key->second;
    for (const std::string& name : words(recipe["form"].str())) readSection(name);
    layTime();
  }

  // The parts end at different times and a long early note may outlast a later one, so all notes
  // are asked for the end of the piece.
  void write() {
    for (const Value& part : recipe_["parts"].items()) writePart(part);
    for (const Score::Part& part : score_.parts)
      for (const Score::Note& note : part.notes)
        score_.seconds = std::max(score_.seconds, note.start + note.length);
  }

 private:
  // Chords share their bar equally: with 4 beats, "1 | 6, 5" gives chords of 4, 2 and 2 beats.
  // Their starts count from the section, not from the piece.
  void readSection(const std::string& name) {
    const Value& text = ofSection(recipe_["chords"], name);
    if (!text) throw std::runtime_error("section " + name + " has no chords");
    Section section{name, end_, 0, {}};
    std::istringstream bars{std::string(text.text())};
    for (std::string bar; std::getline(bars, bar, '|');) {
      const std::vector<std::string> chords = words(bar);
      for (size_t i = 0; i < chords.size(); ++i) {
        const double length = beats_ / static_cast<double>(chords.size());
        const Chord chord = readChord(chords[i], section.length + length * static_cast<double>(i), length);
        // A repeated chord lengthens the one before it. "1 | 1" is one chord of 8 beats, so a
        // pedalled note is not damped and a figure's step is not struck again at the bar line.
        if (!section.chords.empty() && section.chords.back().isLike(chord))
          section.chords.back().length += length;
        else
          section.chords.push_back(chord);
      }
      section.length += beats_;
    }
    end_ += section.length;
    sections_.push_back(std::move(section));
  }

  // The mark says what the third shall be, and the chord stores how far the scale's own third must
  // move to get there. For 5M in C minor the scale has G to B flat, 3 semitones, so third is 4 - 3
  // = 1. A # or b before the degree has no effect on a chord.
  Chord readChord(std::string text, double start, double length) {
    Chord chord{start, length, 0, 0, false};
    const char kind = text.back();
    if (kind == 'M' || kind == 'm' || kind == 's') text.pop_back();
    int ignored;
    chord.root = readDegree(text, ignored);
    const int third = pitch(chord.root + 2) - pitch(chord.root);
    if (kind == 'M') chord.third = 4 - third;
    if (kind == 'm') chord.third = 3 - third;
    chord.isFourth = kind == 's';
    return chord;
  }

  // Semitones from the lowest C for a degree above or below the keynote.
  int pitch(int degree) const {
    // Rounding down, not towards zero, keeps the index within 0 to 6 below the keynote. Degree -1
    // in C minor is octave -1 and index 6, so -12 + 10 = -2.
    const int octave = static_cast<int>(std::floor(degree / 7.0));
    return keynote_ + 12 * octave + scale_[static_cast<size_t>(degree - 7 * octave)];
  }

  // The beat breathes a little with every four bars and slows down over the last two.
  void layTime() {
    const double breath = recipe_["breath"].number(0.03), slowdown = recipe_["slowdown"].number(0.35);
    // One entry for each step up to the end and one beyond it, so that seconds can look at the
    // next entry even for the last beat: 16 beats need 386.
    const size_t count = static_cast<size_t>(end_ * kGrid) + 2;
    double time = 0;
    for (size_t i = 0; i < count; ++i) {
      times_.push_back(time);
      const double beat = static_cast<double>(i) / kGrid;
      double pace = 1 + breath * std::sin(2 * std::numbers::pi * beat / (4 * beats_));
      // The pace falls in a straight line over the last two bars. With 4 beats and the usual
      // slowdown it is down to 0.825 one bar before the end and to 0.65 at the end.
      if (beat > end_ - 2 * beats_) pace *= 1 - slowdown * (beat - end_ + 2 * beats_) / (2 * beats_);
      time += 60 / score_.tempo / pace / kGrid;
    }
  }
  // Goes between two entries in a straight line. Beats before the piece or after its end are moved
  // to its limits, so a note held too long stops with the last bar.
  double seconds(double beat) const {
    const double place = std::clamp(beat * kGrid, 0.0, static_cast<double>(times_.size() - 2));
    const size_t at = static_cast<size_t>(place);
    return std::lerp(times_[at], times_[at + 1], place - std::floor(place));
  }

  // The swell is written in bars and kept in seconds at the plain tempo, without breath or
  // slowdown: 2 bars of 4 beats at tempo 60 make 8 seconds.
  void writePart(const Value& recipe) {
    Score::Part part{recipe[1].str(),
                     recipe["gain"].number(),
                     recipe["pan"].number(),
                     recipe["room"].number(0.45),
                     recipe["swell"].number() * beats_ * 60 / score_.tempo,
                     {}};
    octave_ = recipe["octave"].whole(4);
    hold_ = recipe["pedal"] ? kPedal : recipe["hold"].number(0.96);
    loose_ = recipe["loose"].number(0.012);
    const std::vector<std::string> plays = words(std::string(recipe["plays"].text()));
    for (const Section& section : sections_) {
      const auto isNamed = [&](const std::string& name) {
        return name == section.name || name == family(section.name);
      };
      // Drums and figures sound everywhere unless plays names sections, where "A" also stands for
      // "A2". A line needs no such list: it sounds where the part has text for the section.
      const bool plays_ = plays.empty() || std::any_of(plays.begin(), plays.end(), isNamed);
      // Set again for each section, because a line may have changed it on its way.
      strength_ = kStrengths.at(recipe["strength"] ? std::string(recipe["strength"].text()) : "mf");
      try {
        if (part.instrument == "drums") {
          if (plays_) writeDrums(recipe, section, part);
        } else if (recipe["figure"]) {
          if (plays_) writeFigure(std::string(recipe["figure"].text()), section, part);
        } else if (const Value& line = ofSection(recipe, section.name)) {
          writeLine(std::string(line.text()), section, part);
        }
      } catch (const std::runtime_error& error) {
        throw std::runtime_error(part.instrument + " in " + section.name + ": " + error.what());
      }
    }
    score_.parts.push_back(std::move(part));
  }

  void writeLine(const std::string& text, const Section& section, Score::Part& part) {
    double beat = 0, length = 1;
    for (const std::string& word : words(withMotifs(text))) {
      if (word == "|") {
        const double bars = beat / beats_;
        // The bar line checks that a whole number of bars has passed since the section began.
        // After 5 beats of 4 that is 1.25, and the line is refused there, close to the mistake.
        if (std::abs(bars - std::round(bars)) > kTiny)
          throw std::runtime_error("a bar line at beat " + std::to_string(beat));
        continue;
      }
      // Must come before the word is read as a note, for "p" or "ff" has no degree. The strength
      // then holds until the next such word or the end of the section.
      if (const auto strength = kStrengths.find(word); strength != kStrengths.end()) {
        strength_ = strength->second;
        continue;
      }
      const Token token = readToken(word, length);
      length = token.length;
      // A rest adds no note, but its length still moves the beat and passes to the next word.
      if (token.notes != ".") {
        std::istringstream together(token.notes);
        for (std::string note; std::getline(together, note, '+');) {
          int semitones;
          const int degree = readDegree(note, semitones);
          // Octave 4 puts degree 0 of C at 12 * 5 = 60, middle C in MIDI.
          add(part, section, beat, length, 12 * (octave_ + 1) + pitch(degree) + semitones, token.force);
        }
      }
      beat += length;
    }
    if (std::abs(beat - section.length) > kTiny)
      throw std::runtime_error(std::to_string(beat) + " beats in place of " + std::to_string(section.length));
  }

  // Motifs may hold other motifs and are opened until none is left. One of the piece's own hides a
  // common one of the same name.
  std::string withMotifs(const std::string& text) const {
    std::string whole;
    for (const std::string& word : words(text)) {
      if (!word.starts_with('@')) {
        whole += word + ' ';
        continue;
      }
      const Value& own = recipe_["motifs"][word.substr(1)];
      const Value& motif = own ? own : motifs_[word.substr(1)];
      if (!motif) throw std::runtime_error("no motif " + word);
      whole += withMotifs(std::string(motif.text())) + ' ';
    }
    return whole;
  }

  // A step that lasts into another chord goes on with that one's notes.
  void writeFigure(const std::string& figure, const Section& section, Score::Part& part) {
    const std::vector<std::string> steps = words(figure);
    double beat = 0, length = 1;
    // The pattern runs round until the section is full, without starting again at a bar or chord.
    // The last step is cut at the section's end.
    for (size_t i = 0; beat < section.length - kTiny; i = (i + 1) % steps.size()) {
      const Token token = readToken(steps[i], length);
      length = token.length;
      const double end = std::min(beat + length, section.length);
      // A step of 4 beats that meets a new chord after 2 becomes two notes of 2 beats, the second
      // taken from the new chord.
      while (beat < end - kTiny) {
        const Chord& chord = chordAt(section, beat);
        const double change = std::min(end, chord.end());
        std::istringstream together(token.notes == "." ? "" : token.notes);
        for (std::string note; std::getline(together, note, '+');)
          add(part, section, beat, change - beat, chordKey(chord, note), token.force);
        beat = change;
      }
    }
  }

  // The search leaves out the last chord, which is then the answer for all later beats, so the
  // section needs at least one. A beat that rounding left just short of a change already belongs
  // to the next chord.
  static const Chord& chordAt(const Section& section, double beat) {
    return *std::find_if(section.chords.begin(), section.chords.end() - 1,
                         [&](const Chord& chord) { return beat < chord.end() - kTiny; });
  }

  int chordKey(const Chord& chord, const std::string& note) const {
    int semitones;
    // The second remainder makes places below the chord's note positive, so "3", "10" and "3," are
    // all place 2, the third. Only that place follows the chord's mark: over 5M in C minor at
    // octave 4, "3" is 60 + 10 + 1 = 71.
    const int step = readDegree(note, semitones), place = (step % 7 + 7) % 7;
    if (place == 2 && chord.isFourth) return 12 * (octave_ + 1) + pitch(chord.root + step + 1) + semitones;
    return 12 * (octave_ + 1) + pitch(chord.root + step) + (place == 2 ? chord.third : 0) + semitones;
  }

  // Notes are added drum by drum, so they do not lie in order of time within the part.
  void writeDrums(const Value& recipe, const Section& section, Score::Part& part) {
    for (const auto& [name, key] : kDrums) {
      if (!recipe[name]) continue;
      std::istringstream text{std::string(recipe[name].text())};
      std::vector<std::string> bars;
      for (std::string bar; std::getline(text, bar, '|');) {
        // Spaces are there for the eye alone. They must go before the characters are counted, as
        // the count sets the step: 16 in a bar of 4 beats last a quarter beat each.
        std::erase(bar, ' ');
        bars.push_back(bar);
      }
      // The bars of the text are repeated to fill the section, and begin again with the first in
      // the next one.
      for (size_t bar = 0; bar * beats_ < section.length - kTiny; ++bar) {
        const std::string& steps = bars[bar % bars.size()];
        const double step = beats_ / static_cast<double>(steps.size());
        for (size_t i = 0; i < steps.size(); ++i) {
          if (steps[i] == '.') continue;
          const double force = steps[i] == 'X' ? kStress : steps[i] == 'o' ? kSoft : 1;
          const double beat = static_cast<double>(bar) * beats_ + static_cast<double>(i) * step;
          add(part, section, beat, step, key, force);
        }
      }
    }
  }

  // A hand is never quite on the beat, and never strikes twice alike.
  void add(Score::Part& part, const Section& section, double beat, double length, int key, double force) {
    // Below 1 the hold leaves a gap before the next note. Above 1 the note reaches to the end of
    // its chord at most, but is never cut below its written length.
    double end = beat + length * hold_;
    // What rings on is damped at the next chord.
    if (hold_ > 1) end = std::min(end, std::max(chordAt(section, beat).end(), beat + length));
    while (key < kLowest) key += 12;
    // Chance moves the start and leaves the end where it was. At the beginning of the piece it
    // could fall before zero, hence the limit.
    const double start = std::max(0.0, seconds(section.start + beat) + stray(loose_));
    const bool isOnBar = std::abs(std::remainder(beat, beats_)) < kTiny;
    // A stressed ff would come to 139, so the strength is held to MIDI's range. It stays at 1 or
    // more, as MIDI takes a strength of 0 for the end of a note.
    const int strength = static_cast<int>(strength_ * force + (isOnBar ? 4 : 0) + stray(6));
    part.notes.push_back({start, std::max(0.03, seconds(section.start + end) - start),
                          std::clamp(key, 0, 127), std::clamp(strength, 1, 127)});
  }
  // A congruential generator that wraps at 64 bits. The upper 31 bits are used because the lower
  // ones repeat soon. The result lies from -range up to just below range.
  double stray(double range) {
    chance_ = chance_ * 6364136223846793005u + 1442695040888963407u;
    return (static_cast<double>(chance_ >> 33) / static_cast<double>(1u << 31) * 2 - 1) * range;
  }

  static constexpr double kGrid = 24;    // steps of the time table in a beat
  static constexpr double kPedal = 100;  // holds every note as long as its chord
  static constexpr int kLowest = 28;     // a double bass; what is written below sounds an octave up

  const Value& recipe_;
  const Value& motifs_;
  Score& score_;
  const double beats_;
  std::array<int, 7> scale_;
  int keynote_;
  // Beats laid so far, which is where the next section starts.
  double end_ = 0;
  std::vector<Section> sections_;
  std::vector<double> times_;  // seconds at each step of the grid
  int octave_ = 4, strength_ = 80;
  double hold_ = 1, loose_ = 0;
  // A fixed seed: the same recipe gives the same notes each time. Each note draws twice, so one
  // note more or less changes the chances of all that follow it.
  uint64_t chance_ = 20;
};

}  // namespace

// The plain values are filled in first, since the Writer reads key, mode and tempo from this score
// and then adds the parts and seconds.
Score::Score(const Value& recipe, const Value& motifs)
    : key(recipe["key"].text("C")),
      mode(recipe["mode"].text("minor")),
      tempo(recipe["tempo"].number(70)),
      level(recipe["level"].number()),
      hall(recipe["hall"].number(0.7)),
      ring(recipe["ring"].number(9)) {
  Writer(recipe, motifs, *this).write();
}

}  // namespace sounds
