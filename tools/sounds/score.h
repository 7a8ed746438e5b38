#pragma once

#include <string>
#include <vector>

#include "base/value.h"

namespace sounds {

// A piece of music as it is written: sections with chords, and parts that play lines or figures over them.
// All notes are degrees of the scale, so a melody moves to another key, mode or time without a change.
//
// chords: one bar after another, "1 | 6, | 3 | 5M". A number is the degree that the chord stands on, with ,
//   or ' an octave lower or higher; M makes its third major, m minor, s puts a fourth in its place.
// form: the sections in order. "A2" plays the chords and lines of "A" where it has none of its own.
// A line is a part's melody in a section, "5,:1 3:2 2:1": degrees with # or b before, ' or , after, and
//   : with beats, which hold until the next. A dot rests, + sounds together, ! stresses, | checks the bar, pp
//   to ff set the strength, @name puts in a motif, of the piece or of all.
// figure: a pattern for every chord, counted from the chord's own note: "1:1 5 8 10".
// hold: how much of its length a note sounds. Above 1 it rings on, but not into another chord; pedal= true
//   is the most of it.
// A piece that goes round, as fights do, breaks off: ring= 1 leaves its hall one second.
// Drums have a text for each drum: the bar cut into equal steps, x a stroke, o a soft one, X a hard one.
struct Score {
  struct Note {
    double start, length;  // seconds
    int key, strength;
  };
  struct Part {
    std::string instrument;
    double gain, pan, room;  // decibels against parts of gain 0; -1 left to 1 right; 0 to 1
    double swell;            // seconds from one swell to the next, for sustained instruments
    std::vector<Note> notes;
  };

  // Throws with the part and section in which a bar does not add up.
  Score(const vastel::Value& recipe, const vastel::Value& motifs);

  std::string key, mode;
  double tempo, level, hall;
  double ring;         // seconds that the hall sounds on after the last note
  double seconds = 0;  // until the last note ends
  std::vector<Part> parts;
};

}  // namespace sounds
