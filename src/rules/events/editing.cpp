/*
 * Changes events, pages and answers in memory and keeps in step what hangs on them: the tables
 * they lie in, the ids that point at them and their texts in strings. setAttribute takes a changed
 * field and passes ids, names and texts on to the functions that repair references, while
 * setObjCell and removeObjCell work on the entries of a key. A textId is either a number in the
 * event's own texts or a path of language id, event id, family and number into the texts of some
 * event, and much of the code turns on which it is. Copies of a Value share one table, so writing
 * through a copy changes the event itself.
 */
#include "rules/events/editing.h"

#include <algorithm>

#include "base/helpers.h"
#include "base/text.h"
#include "rules/events/random_event.h"

namespace vastel::story {

namespace {

// Keys whose value is a list of entries. Other keys are written through kSingleCells, so a new key
// has to be put in one of the two or its cell is ignored.
constexpr Key kListKeys[] = {"need",
                             "needDisease",
                             "needPerk",
                             "needAlly",
                             "needState",
                             "needQuestState",
                             "needQuestStep",
                             "needArea",
                             "needKey",
                             "needEpisode",
                             "give",
                             "diseaseList",
                             "enemyList",
                             "addAlly",
                             "setKey",
                             "setQuestKey",
                             "needQuestKey",
                             "setEventKey",
                             "needEventKey",
                             "setState",
                             "setQuestStep",
                             "needBiome",
                             "needCityEventKey",
                             "setCityEventKey",
                             "setCityEventEpisode",
                             "needWorkshopLevel",
                             "needBarQuestStep",
                             "setBarQuestStep",
                             "addEventCurrency"};
// These names also build the keys episodeTable and choiceTable and name the groups of texts within
// an event.
constexpr Key kFamilies[] = {"episode", "choice"};

RandomEvent& events() { return *main::randomEvent; }
bool hasAny(const Value& record, std::initializer_list<Key> keys) {
  return std::ranges::any_of(keys, [&](Key key) { return static_cast<bool>(record[key]); });
}
bool isEvent(const Value& record) { return record["classId"].text() == events().id; }
bool isEpisode(const Value& record) { return record["classId"].text() == events().episode.id; }
// Whatever isn't a page counts as an answer, so an event must not be passed here.
Key familyOf(const Value& record) { return kFamilies[isEpisode(record) ? 0 : 1]; }
// The table of its event in which a page or an answer lies.
Value tableOf(const Value& record) { return getParent(record)[familyOf(record).text() + "Table"]; }
std::vector<Value> partsOf(const Value& event) {
  std::vector<Value> parts = inOrder(event["episodeTable"]);
  for (const Value& choice : inOrder(event["choiceTable"])) parts.push_back(choice);
  return parts;
}
void takeOut(const Value& list, const Value& element) {
  // Positions start at 1, so 0 means that the element isn't in the list.
  if (const int at = indexOf2(list, element)) list.tableOrNull()->removeAt(at);
}
// Typed digits become a number, so that a typed 12 equals the id 12.
Value numberIfOne(const Value& value) { return value.isText() ? toNumber(value.text()) : value; }

// --- Texts ---

Value textsOf(const Value& event) { return strings.sub(event["languageId"]).sub(event["id"]); }
// Goes one past the limit, so 5 gives 6, and gaps left by removed texts are not filled.
int nextTextNumber(const Value& event, Key family) {
  return static_cast<int>(maxLimit(strings[event["languageId"]][event["id"]][family])) + 1;
}
// The text number is counted apart from the id. Answer 4 may get number 7, and then text 7 reads
// choice_4 until it is edited.
Value newPart(const Value& event, Key family, int id) {
  const int number = nextTextNumber(event, family);
  const std::string text = family.text() + "_" + std::to_string(id);
  textsOf(event).sub(family).set(number, text);
  return Value::record({{"id", id}, {"textId", number}, {"text", text}});
}
// Whether a key path leads to a text of that event.
bool leadsInto(const Value& path, const Value& event) {
  return path[1] == event["languageId"] && Key(path[2]) == Key(event["id"]);
}
// Whether another page or answer, of any event, is read from the same numbered text.
bool isTextShared(const Value& record) {
  const Value event = getParent(record);
  for (const auto& [id, other] : events().getAll())
    for (const Value& part : partsOf(other))
      if (const Value& path = part["textId"];
          leadsInto(path, event) && Key(path[3]) == familyOf(record) && path[4] == record["textId"])
        return true;
  return getFindTextList(record).size() > 1;
}
// A path belongs to another text's owner, so only a number that nobody else uses is cleared.
void dropOwnText(const Value& record) {
  if (record["textId"].isNumber() && !isTextShared(record))
    textsOf(getParent(record)).sub(familyOf(record)).set(record["textId"], {});
}

// --- Renaming and removing ---

// The texts move with the event, and whoever borrows one follows them.
void renameEvent(Value event, const Value& id) {
  const Value old = event["id"], branch = event["languageId"];
  // An id already in use is refused, since the move would overwrite the event that has it.
  if (Key(id).isNone() || events().get(id)) return;
  events().table.set(old, {}).set(id, event.set("id", id));
  // getParent must still lead from the parts to their event after the move.
  for (Value part : partsOf(event)) part.set("parentId", id);
  const Value texts = strings[branch][old];
  strings.sub(branch).set(old, {}).set(id, texts);
  // A path of branch, old id, choice, 3 keeps its last two places and gets the new id in the
  // second.
  const auto follow = [&](Value path) {
    if (path[1] == branch && Key(path[2]) == Key(old)) path.set(2, id);
  };
  for (const auto& [key, other] : events().getAll()) {
    follow(other["nameId"]);
    for (const Value& part : partsOf(other)) follow(part["textId"]);
  }
}

void renumberEpisode(Value episode, const Value& id) {
  const Value old = episode["id"];
  // The check also refuses the page's present id. The loop below relies on that, as it would not
  // end if the old and new ids were equal.
  if (Key(id).isNone() || tableOf(episode).has(id)) return;
  tableOf(episode).set(old, {}).set(id, episode.set("id", id));
  for (Value choice : getChoiceObjList(getParent(episode))) {
    if (choice["goToEpisode"] == old) choice.set("goToEpisode", id);
    // goToEpisode may hold one page or a list of them, and in a list each mention is replaced.
    Value next = choice["goToEpisode"];
    while (const int at = next.isTable() ? indexOf2(next, old) : 0) next.set(at, id);
  }
}

// An entry names one page or a list of pages. Forgetting 3 drops an entry that names 3, and turns
// a list of 3 and 5 into a list of 5. A list that runs empty takes its entry along, and the key
// goes with the last entry.
void forgetVisit(Value choice, const Value& episodeId) {
  const Value entries = choice["needEpisode"];
  for (int at = entries.length(); at > 0; --at) {
    const Value named = entries[at][1];
    if (named.isTable()) takeOut(named, episodeId);
    if (named == episodeId || (named.isTable() && named.length() == 0)) entries.tableOrNull()->removeAt(at);
  }
  if (entries.length() == 0) choice.set("needEpisode", {});
}

// Answers that this page alone offers go with it, except generated ones. The page must still be in
// its table, because that is how its answers and their number of pages are found.
void unlinkEpisode(const Value& episode) {
  const Value event = getParent(episode);
  for (const Value& choice : events().episode.getChoiceList(episode, true))
    if (!choice["isGenerated"] && getEpisodeList(choice).size() == 1) remove(choice);
  for (Value choice : getChoiceObjList(event)) {
    if (choice["goToEpisode"] == episode["id"]) choice.set("goToEpisode", {});
    forgetVisit(choice, episode["id"]);
  }
}

// Writes the name into the event's own texts and points nameId there, whatever it borrowed before.
void keepOwnName(Value event) {
  textsOf(event).set("name", event["name"]);
  event.set("nameId", Value::list({event["languageId"], event["id"], "name"}));
}

// Takes its name from its texts. Those who borrowed it get one of their own.
void dropOwnName(const Value& event) {
  // Borrowers get their own copy before the name is cleared, or their nameId would lead to
  // nothing.
  for (const auto& [id, other] : events().getAll())
    if (other != event && leadsInto(other["nameId"], event) && other["nameId"][3] == Value("name"))
      keepOwnName(other);
  textsOf(event).set("name", {});
}

void removeEvent(const Value& event) {
  events().table.set(event["id"], {});
  dropOwnName(event);
  Value texts = textsOf(event);
  for (const Key family : kFamilies) {
    // Walks over a copy, because clearing texts changes the table under the loop.
    const Value own = texts[family].copy();
    // Texts that are still in use stay behind, and with them the tables that hold them.
    for (const auto& [number, text] : own)
      if (!events().checkUseLanguage(text.text())) texts.sub(family).set(number, {});
    if (texts[family].count() == 0) texts.set(family, {});
  }
  if (texts.count() == 0) strings.sub(event["languageId"]).set(event["id"], {});
}

// --- Cells ---

Key storedKey(const Cell& cell) { return cell.classId == Key("needItemTag") ? Key("need") : cell.classId; }

// Without a position the entry is appended, otherwise it replaces what stands there.
void putEntry(Value list, Key position, const Value& entry) {
  if (position.isNone())
    list.push(entry);
  else
    list.set(position, entry);
}

// False when the key holds no list.
bool setListCell(Value record, const Cell& cell) {
  const Key key = storedKey(cell);
  if (std::ranges::count(kListKeys, key) == 0) return false;
  // needBiome holds bare values and not whole entries, and a value already in the list isn't
  // written again.
  if (key != Key("needBiome"))
    putEntry(record.sub(key), cell.cellPos, cell.obj);
  else if (!indexOf2(record[key], cell.obj[1]))
    putEntry(record.sub(key), cell.cellPos, cell.obj[1]);
  // True even if a double was skipped, because the answer is about the key and not about a change.
  return true;
}

void writeFirst(Value record, const Cell& cell) { record.set(cell.classId, cell.obj[1]); }
void writeWhole(Value record, const Cell& cell) { record.set(cell.classId, cell.obj); }
void writeIfNamed(Value record, const Cell& cell) {
  if (cell.obj[1]) writeWhole(record, cell);
}
// If both places are empty the key is cleared, so no empty limits stay behind.
void writeLevels(Value record, const Cell& cell) {
  record.set(cell.classId, cell.obj[1] || cell.obj[2] ? cell.obj : Value());
}
// Each stat has its own key under the record, so writing one leaves the others alone.
void writeStat(Value record, const Cell& cell) { record.sub(cell.classId).set(cell.obj[1], cell.obj[2]); }
void writeNextPage(Value record, const Cell& cell) {
  record.sub(cell.classId).set("goToEpisode", cell.obj["goToEpisode"]);
}
void writeStash(Value record, const Cell& cell) {
  record.set(cell.classId, Value::record({{"id", cell.obj[1]}, {"cityId", cell.obj[2]}}));
}
// Writes to teleportTo and not to its own class id, so a point replaces an area set before, and
// the other way round.
void writePoint(Value record, const Cell& cell) {
  record.set("teleportTo", Value::record({{"x", cell.obj["x"]}, {"y", cell.obj["y"]}}));
}
void writeCode(Value record, const Cell& cell) {
  putEntry(record.sub(cell.classId), cell.cellPos, cell.obj[1]);
}
// The three currencies keep a fixed order, zeros included: 0, 5, 0 is stored as iron_nut 0,
// black_ruble 5, ration_card 0. If no amount is above zero, nothing is written and the old value
// stays.
void writeMoney(Value record, const Cell& cell) {
  const Value& given = cell.obj;
  if (std::max({given[1].number(), given[2].number(), given[3].number()}) <= 0) return;
  record.set(cell.classId,
             Value::list({Value::list({"iron_nut", given[1]}), Value::list({"black_ruble", given[2]}),
                          Value::list({"ration_card", given[3]})}));
}

// How each cell that holds no list is written.
constexpr std::pair<Key, void (*)(Value, const Cell&)> kSingleCells[] = {
    {"exp", writeFirst},
    {"reputation", writeFirst},
    {"teleportTo", writeFirst},
    {"enemyId", writeFirst},
    {"chestId", writeFirst},
    {"skipTime", writeFirst},
    {"needReputation", writeFirst},
    {"needQuestDay", writeFirst},
    {"enemyGroup", writeWhole},
    {"enemyEventGroup", writeWhole},
    {"setPeriodDay", writeIfNamed},
    {"addEventArea", writeIfNamed},
    {"animation", writeIfNamed},
    {"addBarQuest", writeIfNamed},
    {"useWeapon", writeIfNamed},
    {"needLevel", writeLevels},
    {"character", writeStat},
    {"onAfterWin", writeNextPage},
    {"onAfterLose", writeNextPage},
    {"stash", writeStash},
    {"teleportToXY", writePoint},
    {"minigameCodeList", writeCode},
    {"addCurrency", writeMoney},
    {"needCurrency", writeMoney},
};

// A key that isn't in the table is passed over without a word.
void setSingleCell(const Value& record, const Cell& cell) {
  for (const auto& [key, write] : kSingleCells)
    if (key == cell.classId) write(record, cell);
}

}  // namespace

void setAttribute(Value record, Key field, Value value) {
  // Texts stay as typed, even if they are all digits. Converting before the comparison makes a
  // typed 5 over the number 5 count as no change.
  if (!isEvent(record) && field != Key("text")) value = numberIfOne(value);
  const Value old = record[field];
  if (value == old) return;
  // Ids of events and pages are keys of their tables and are pointed at from elsewhere, so they
  // are moved and not just set.
  if (field == Key("id") && isEvent(record)) return renameEvent(record, value);
  if (field == Key("id") && isEpisode(record)) return renumberEpisode(record, value);
  record.set(field, value);
  // A path like img/default_image.png with the file wolf gives the image img/wolf.png. Clearing
  // the file clears the image too.
  if (field == Key("imageFile") && record["imagePath"])
    record.set("image",
               value ? replaceAll(record["imagePath"].str(), "default_image", value.str()) : Value());
  if (field == Key("name") && isEvent(record)) setName(record, field, value);
  // The old text goes along, since the record already holds the new one and setText must know
  // whether the old is still used.
  if (field == Key("text") && !isEvent(record)) setText(record, std::string(value.text()), old.text());
}

void remove(const Value& given) {
  // Holds the record itself, because the given reference may point into a list or table that is
  // emptied below.
  const Value record = given;
  if (isEvent(record)) return removeEvent(record);
  if (isEpisode(record))
    unlinkEpisode(record);
  else
    for (const Value& episode : getEpisodeObjList(getParent(record))) removeChoice(episode, record);
  // Must come before the record leaves its table. Afterwards getFindTextList would count one less,
  // and a text shared with one other part would pass for unshared and be cleared.
  dropOwnText(record);
  tableOf(record).set(record["id"], {});
}

int getChoiceTextIdNew(const Value& event) { return nextTextNumber(event, "choice"); }
int getEpisodeTextIdNew(const Value& event) { return nextTextNumber(event, "episode"); }
int getTextNumNew(const Value& record) { return nextTextNumber(getParent(record), familyOf(record)); }

// The text is stored before init sees the record, which arrives with its id, text number and text.
Value newChoiceObj(const Value& event) {
  return events().choice.init(event, newPart(event, "choice", getChoiceIdNew(event)));
}
Value newEpisodeObj(const Value& event) {
  return events().episode.init(event, newPart(event, "episode", getEpisodeIdNew(event)));
}

void setName(Value event, Key field, const Value& text) {
  // The old name goes first, so the search below can't find the very text that is being replaced.
  dropOwnName(event);
  const Value found = text ? findText(text.str()) : Value();
  event.set(field, text).set("nameId", found);
  // A text that exists somewhere is borrowed by its path; a new one is stored with this event.
  if (text && !found) keepOwnName(event);
}

// Compares the text fields of the pages and answers themselves and doesn't look into strings.
bool checkUseText(const Value& event, std::string_view text) {
  return std::ranges::any_of(partsOf(event), [&](const Value& part) { return part["text"] == Value(text); });
}

// Generated answers are left out from the start; of the rest, those without a page remain.
std::vector<Value> getFreeChoiceObjList(const Value& event) {
  std::vector<Value> choices = getChoiceObjList(event, {.notGenerated = true});
  std::erase_if(choices, [](const Value& choice) { return !getEpisodeList(choice).empty(); });
  return choices;
}

// A known text is shared and an unknown one is stored. If answer 2 with text number 3 gets words
// that already stand under number 8 of the same event, its textId becomes 8, and text 3 is cleared
// once nobody uses it.
void setText(Value record, const std::string& text, std::string_view oldText) {
  record.set("text", text);
  const Value event = getParent(record), textId = record["textId"], found = findText(text);
  // A record without a textId keeps its words in the record alone.
  if (!textId) return;
  Value own = textsOf(event).sub(familyOf(record));
  if (!found) {
    // A borrowed or shared text can't be overwritten without changing other parts, so the record
    // first gets a number of its own.
    if (!textId.isNumber() || isTextShared(record)) record.set("textId", getTextNumNew(record));
    own.set(record["textId"], text);
    return;
  }
  if (textId.isNumber() && !events().checkUseLanguage(oldText)) own.set(textId, {});
  record.set("textId", found);
  // If the words stand among the event's own texts, the short number is preferred to the path.
  for (const auto& [number, written] : own)
    if (written.text() == text) record.set("textId", number);
}

// The record is in its own result while it lies in its table. For a textId that is a path the
// result is empty.
std::vector<Value> getFindTextList(const Value& record) {
  std::vector<Value> ids;
  for (const Value& other : inOrder(tableOf(record)))
    if (record["textId"].isNumber() && other["textId"] == record["textId"]) ids.push_back(other["id"]);
  return ids;
}

void setObjCell(Value record, const Cell& cell) {
  if (!setListCell(record, cell)) setSingleCell(record, cell);
  // An empty or missing page leaves the goToEpisode that is already set.
  for (const Field& block : {Field{"onAfterLose", cell.onAfterLose}, Field{"onAfterWin", cell.onAfterWin}})
    if (block.value && block.value != Value(""))
      record.sub(block.key).set("goToEpisode", numberIfOne(block.value));
}

// A number removes one entry and moves the later ones up: position 2 of a, b, c leaves a, c. A
// name clears that field, and no position clears the whole key.
void removeObjCell(Value record, const Cell& cell) {
  const Key key = storedKey(cell);
  Value held = record[key];
  if (held.isTable() && cell.cellPos.isNumber())
    held.tableOrNull()->removeAt(static_cast<int>(cell.cellPos.number()));
  else if (held.isTable() && cell.cellPos.isName())
    held.set(cell.cellPos, {});
  // An emptied table is removed with its key, so that tests for the key don't take it for a
  // condition or a reward.
  if (cell.cellPos.isNone() || held.count() == 0) record.set(key, {});
}

// The page stores the id and not the answer, which stays in the event's choiceTable.
void addChoiceObj(Value episode, const Value& choice) {
  mergeObjList(episode.sub("choiceList"), Value::list({choice["id"]}));
}

// With 4, 7, 9 on the page, moving 9 by -1 goes from position 3 to 2 and gives 4, 9, 7. A move
// past either end, or of an answer the page doesn't offer, changes nothing.
void editOrderChoice(const Value& episode, const Value& choice, int step) {
  const Value list = episode["choiceList"];
  const int at = indexOf2(list, choice["id"]), to = at + step;
  // The id is taken out before it is put back, so the target counts as the final position.
  if (at && to >= 1 && to <= list.length())
    list.tableOrNull()->insertAt(to, list.tableOrNull()->removeAt(at));
}

// Every page has a way on, if only out of the event.
void removeChoice(const Value& episode, const Value& choice) {
  takeOut(episode["choiceList"], choice["id"]);
  if (episode["choiceList"].length() == 0) Value(episode).set("choiceList", Value::list({0}));
}

// Finds the incoming links by asking each answer of the event where it leads, as pages don't store
// them.
std::vector<Value> getSourceChoiceList(const Value& episode) {
  std::vector<Value> ids;
  for (const Value& choice : getChoiceObjList(getParent(episode)))
    if (eq2(getNextEpisode(choice), episode["id"])) ids.push_back(choice["id"]);
  return ids;
}

bool hasImage(const Value& record) { return hasAny(record, {"imageId", "imageFile", "npcId"}); }
// Covers fewer keys than hasNeed, which starts from this result.
bool checkLock(const Value& choice) {
  return hasAny(choice, {"need", "needPerk", "needAlly", "needKey", "needEpisode"});
}
// Some conditions are looked at just for pages and others just for answers, so the same key can
// mark one and not the other.
bool hasNeed(const Value& record) {
  return checkLock(record) ||
         hasAny(record, {"needState", "needQuestKey", "needEventKey", "needArea", "needReputation",
                         "needQuestDay", "needWorkshopLevel", "needLevel"}) ||
         (isEpisode(record) ? hasAny(record, {"needBiome", "needCityEventKey"})
                            : hasAny(record, {"needQuestState", "needQuestStep", "needBarQuestStep"}));
}
// A need counts as taken when its third place is set. Without that mark it is a mere condition and
// belongs to hasNeed.
bool hasTake(const Value& record) {
  return record["useWeapon"] || (!isEpisode(record) && record["needCurrency"]) ||
         std::ranges::any_of(record["need"].items(),
                             [](const Value& need) { return static_cast<bool>(need[3]); });
}
bool hasGive(const Value& record) {
  return hasAny(record, {"give", "diseaseList", "addAlly", "addCurrency", "chestId", "addEventCurrency"});
}
// setCityEventKey counts for answers but not for pages.
bool hasKeyChange(const Value& record) {
  return hasAny(record,
                {"setKey", "exp", "reputation", "setQuestKey", "setEventKey", "setQuestStep", "skipTime",
                 "character", "setPeriodDay", "setState", "teleportTo", "setBarQuestStep"}) ||
         (!isEpisode(record) && record["setCityEventKey"]);
}

}  // namespace vastel::story
