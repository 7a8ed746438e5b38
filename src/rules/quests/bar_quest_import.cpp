/*
 * Turns the writers' text documents into records of jobs and events, puts the event texts into the
 * running game and writes the lists as Lua source. All documents are parsed before anything is
 * changed. Making the source is not a pure step: each new text is entered into the shared
 * `strings` tree on the way, and a text found elsewhere in that tree is written as a path. The
 * order in which entries are turned into source therefore decides which copy is written out and
 * which ones point to it.
 */
#include <algorithm>
#include <optional>
#include <sstream>

#include "base/json.h"
#include "base/source_work.h"
#include "base/text.h"
#include "rules/events/editing.h"
#include "rules/events/random_event.h"
#include "rules/quests/bar_quest.h"

// Writers' documents: one job each, with its events, in plain text under headings.
namespace vastel {

namespace {

// Only the middle of each file name: "hunt" becomes base_quest_list/quest_hunt.txt in
// importObjList.
constexpr const char* kBaseDocuments[] = {"order_delivery", "passenger",   "ambush",          "bandit_camp",
                                          "camp_supply",    "catch_thief", "destroy_lair",    "hunt",
                                          "loot_details",   "order",       "order_delivery2", "place_stash",
                                          "reinforcement",  "supply",      "take_stash",      "camp_defence"};
constexpr const char* kRandomDocuments[] = {"find_dog", "found_map", "repair_car", "sold_stash"};

// A heading must begin its line with exactly these characters, inner spaces included. None of them
// is the beginning of another, so a line fits one at most and the order of the tests doesn't
// matter.
constexpr std::string_view kQuest = ">---- Задание ",
                           kBarText = ">- Текст в баре:", kSteps = "Шаги заданий:", kStep = ">- Шаг задания ",
                           kEvent = ">-- Событие ", kEpisode = ">- Эпизод ", kChoice = "- Действие ";

// A text of nothing but blanks comes back empty.
std::string trimmed(std::string_view text) {
  const size_t first = text.find_first_not_of(" \t\r\n");
  if (first == text.npos) return {};
  return std::string(text.substr(first, text.find_last_not_of(" \t\r\n") - first + 1));
}

// An id goes unquoted into a list.
bool isName(const std::string& id) {
  // The unsigned type matters: bytes of Cyrillic text may be negative as plain char, which isalnum
  // must not be given. Here they are simply refused.
  const auto fits = [](unsigned char letter) {
    return letter < 128 && (std::isalnum(letter) || letter == '_');
  };
  // "hunt_2" passes, while "2hunt", "hunt-2" and an empty id don't.
  return !id.empty() && !std::isdigit(static_cast<unsigned char>(id[0])) && std::ranges::all_of(id, fits);
}

// A heading with the rest of its line, and the lines below it.
struct Section {
  // Points at one of the constants above, so it stays valid after the document is gone.
  std::string_view marker;
  std::string label, text;
};

std::vector<Section> sectionsOf(std::string document) {
  // A byte order mark would stand before the first heading and keep it from being recognised.
  if (document.starts_with("\xEF\xBB\xBF")) document.erase(0, 3);
  std::vector<Section> sections;
  // Trimming takes a carriage return only from the ends of a text; those between its lines have to
  // go here.
  std::istringstream lines(replaceAll(document, "\r\n", "\n"));
  const auto markers = {kQuest, kBarText, kSteps, kStep, kEvent, kEpisode, kChoice};
  for (std::string line; std::getline(lines, line);) {
    // Lines above the first heading belong to no section and are dropped.
    const auto marker =
        std::ranges::find_if(markers, [&](std::string_view start) { return line.starts_with(start); });
    if (marker != markers.end())
      sections.push_back({*marker, trimmed(line.substr(marker->size())), {}});
    else if (!sections.empty())
      sections.back().text += line + "\n";
  }
  return sections;
}

// What all documents say: {id, text, step} and {id, episode, choice}.
struct Texts {
  // Both lists grow over all documents, as one object reads them in turn.
  std::vector<Value> quests, events;

  // Demands a fixed order: the job, its bar text, the heading of the steps, then the steps and
  // after them the events, each followed by its own episodes and choices. A step below an event,
  // an episode above the first one or a number below 1 makes the whole document malformed.
  bool read(const std::string& document) {
    const std::vector<Section> sections = sectionsOf(document);
    if (sections.size() < 3 || sections[0].marker != kQuest || sections[1].marker != kBarText ||
        sections[2].marker != kSteps || !isName(sections[0].label))
      return false;
    Value quest = Value::record({{"id", sections[0].label}, {"text", trimmed(sections[1].text)}}), event;
    // Listed before its steps are read; those set through `quest` below reach this entry, since
    // both refer to the same table.
    quests.push_back(quest);
    for (size_t at = 3; at < sections.size(); ++at) {
      const auto& [marker, label, text] = sections[at];
      // Six characters at most keep the number within an int. A label "12. Night" gives 12, and
      // one that doesn't start with a number gives 0, which is refused below.
      const int number = std::atoi(label.substr(0, 6).c_str());
      if (marker == kEvent && isName(label))
        events.push_back(event = Value::record({{"id", label}}));
      else if (marker == kStep && number > 0 && !event)
        quest.sub("step").set(number, trimmed(text));
      else if ((marker == kEpisode || marker == kChoice) && number > 0 && event)
        event.sub(marker == kEpisode ? Key("episode") : Key("choice")).set(number, trimmed(text));
      else
        return false;
    }
    return true;
  }
};

// A text that the game has elsewhere is written as the path to it; a new one joins the tree.
std::string literalOf(const Value& text, const std::vector<Key>& home) {
  // A text found at its own place is written out in full, or the list would hold a path that leads
  // to itself.
  if (const Value path = findText(text.text()); path && path.path() != home) return toJson(path);
  strings.edit(home, text);
  return sourceWork::valueToSource(text);
}

// The lines have to be made in rising order, because literalOf enters each new text into the tree,
// where the lines after it may find it.
std::vector<std::string> numberedLines(Key tree, const Value& texts, Key family) {
  std::vector<std::string> lines;
  for (int number = 1; number <= texts[family].length(); ++number)
    lines.push_back("[" + std::to_string(number) +
                    "]= " + literalOf(texts[family][number], {tree, texts["id"], family, number}));
  return lines;
}

std::string questSource(const Value& texts) {
  const Key id = texts["id"];
  // The documents carry no name, so the present one is copied out before the job's entry is
  // emptied.
  const std::string name(strings["barQuest"][id]["name"].text());
  // With the old entry gone, no new text can be written as a path to one that is being replaced.
  strings.edit({"barQuest", id}, {});
  std::string source = "st." + id.text() + "= {\n\tname= " + sourceWork::valueToSource(name) + ",\n";
  source += "\ttext= " + literalOf(texts["text"], {"barQuest", id, "text"}) + ",\n\tstep= {\n";
  // literalOf leaves the tree alone when it finds the text elsewhere, so the bar text is entered
  // here in either case.
  strings.edit({"barQuest", id, "text"}, texts["text"]);
  for (const std::string& line : numberedLines("barQuest", texts, "step")) source += "\t\t" + line + ",\n";
  return source + "\t}\n}";
}

std::string eventSource(const Value& texts) {
  const auto familySource = [&](Key family) {
    std::string source = family.text() + "= {";
    // The first line follows the brace without a comma and each later one brings a comma along, so
    // none is left over at the end.
    const char* before = "\n\t";
    for (const std::string& line : numberedLines("randomEvent", texts, family))
      source += std::exchange(before, ",\n\t") + line;
    return source + "}";
  };
  // Made in a statement of its own because both calls change the tree, and the operands of + may
  // be evaluated in either order.
  const std::string episodes = familySource("episode");
  return texts["id"].str() + "= {\n" + episodes + ",\n" + familySource("choice") + "\n}";
}

// A text's number is its position in the event's episodeTable or choiceTable; numbers that the
// event doesn't have are passed over.
void putIntoEvent(const Value& texts) {
  const Value& event = main::randomEvent->getAll()[texts["id"]];
  for (const std::string family : {"episode", "choice"})
    for (int number = 1; number <= texts[family].length(); ++number)
      if (Value part = event[family + "Table"][number])
        story::setAttribute(part, "text", texts[family][number]);
}

// Each entry is turned into source once and in list order, as sourceOf also edits the tree. The
// separator stands only between entries.
bool write(const std::string& file, const std::vector<Value>& entries, std::string (*sourceOf)(const Value&),
           std::string_view between) {
  std::string source;
  for (const Value& entry : entries) source += std::string(source.empty() ? "" : between) + sourceOf(entry);
  return engine::writeFile(file, source);
}

}  // namespace

Access BarQuest::importObjList() {
  std::vector<std::string> files;
  for (const std::string name : kBaseDocuments) files.push_back("base_quest_list/quest_" + name + ".txt");
  for (const std::string name : kRandomDocuments) files.push_back("random_quest_list/quest_" + name + ".txt");
  Texts texts;
  // The first document that fails ends the import and is named in the message; the edits start
  // below this loop.
  for (const std::string& file : files)
    if (const std::optional<std::string> document = engine::readFile(file);
        !document || !texts.read(*document))
      return {false, file + " is missing or malformed"};

  for (const Value& event : texts.events) putIntoEvent(event);
  // Events come before jobs, so a job's text that an event has just entered can be written as a
  // path to it. A failure stops the chain, and the lists after it aren't written.
  const bool isWritten = main::randomEvent->saveObjList() &&
                         write("import_random_event_language.lua", texts.events, eventSource, ",\n\n") &&
                         write("import_bar_quest_language.lua", texts.quests, questSource, "\n\n");
  return {isWritten, isWritten ? "" : "The lists could not be written"};
}

}  // namespace vastel
