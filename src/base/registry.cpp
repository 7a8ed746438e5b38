/*
 * Holds records by id, completes them as they enter and strips them again for saving. init and
 * newObj both pass through addAttributes, which fills in defaults, tags, texts and image paths;
 * copyDataFromObj takes these out of a copy, so that newObj can derive them anew. Lists for
 * display come from filters over the table. addLoadFile gives records to the registry's own
 * download queue, which reports arrivals through whenFetched to the fileArrived signal and the
 * screens. Living registries enter one shared list, where named finds them.
 */
#include "base/registry.h"

#include <deque>

#include "base/helpers.h"
#include "base/json.h"
#include "base/presentation.h"
#include "base/text.h"
#include "engine/files.h"
#include "engine/network.h"

namespace vastel {

Value strings = Value::table();
std::string remoteResources;
engine::Signal<Value> fileArrived;

namespace {

std::string lower(std::string_view text) {
  std::string result(text);
  for (char& c : result)
    if (c >= 'A' && c <= 'Z') c = static_cast<char>(c + 32);
  return result;
}

// Records name a picture in two fields: imageFile stands in imagePath in place of this word.
constexpr std::string_view kImagePlace = "default_image";
constexpr std::string_view kImageFields[] = {"icon",        "weaponIcon",  "currencyIcon",  "image",
                                             "imageServer", "bgImage",     "bgImageWinter", "comboImage",
                                             "bannerImage", "imageLow",    "mask",          "maskLow",
                                             "mainImage",   "secondImage", "miniImage"};

struct ImageField {
  Key whole, path, file;
};
// Built once, at the first call; the name "icon" yields the keys icon, iconPath and iconFile.
const std::vector<ImageField>& imageFields() {
  static const std::vector<ImageField> fields = [] {
    std::vector<ImageField> all;
    for (const std::string_view name : kImageFields)
      all.push_back({name, std::string(name) + "Path", std::string(name) + "File"});
    return all;
  }();
  return fields;
}

// Fills the picture's field only when the record has none: the path "ui/default_image.png" with
// the file "fox" gives "ui/fox.png". A Value shares its table, so the change reaches the caller's
// record.
void joinImage(Value record, const ImageField& field) {
  const std::string_view file = record[field.file].text();
  if (file.empty() || record[field.whole] || !record[field.path]) return;
  record.set(field.whole, replaceAll(record[field.path].str(), kImagePlace, file));
}

// A record's text from the text tree, when the record names it by a key path.
void lookUpText(Value record, Key field, Key idField) {
  if (!record[field] && record[idField].isTable()) record.set(field, strings.get(record[idField].path()));
}
// The reverse of lookUpText: the text goes, and findText is asked for its path only when the
// record has no id field yet.
void nameText(Value record, Key field, Key idField) {
  if (record[field] && !record[idField]) record.set(idField, findText(record[field].text()));
  record.set(field, {});
}

void addTags(Value record) {
  if (!record["tagList"]) return;
  if (record["addTags"]) {
    // Changes a copy, so that whoever shares the old list keeps it. addTags is then cleared, so a
    // second pass does not apply it again.
    record.set("tagList", combine2(copy2(record["tagList"]), {record["addTags"]}));
    record.set("addTags", {});
  }
  if (record["removeTags"]) {
    Value tags = copy2(record["tagList"]);
    for (const Value& tag : record["removeTags"].items()) tags.tableOrNull()->removeAt(indexOf2(tags, tag));
    record.set("tagList", tags);
    record.set("removeTags", {});
  }
  // The set that checkObjList and checkTag look tags up in: the list {"wild", "red"} adds wild =
  // true and red = true, and entries already there stay.
  Value table = copy2(record["tagTable"].isTable() ? record["tagTable"] : Value::table());
  for (const Value& tag : record["tagList"].items()) table.set(tag, true);
  record.set("tagTable", table);
}

bool isInstance(const Value& value) { return static_cast<bool>(value["isClassObj"]); }

// The first element in list order wins, whichever of the fields matches. Positions count from 1,
// which leaves 0 for no match.
Registry::Found findIn(const Value& list, std::initializer_list<Key> fields, const Value& id) {
  const int length = list.length();
  for (int at = 1; at <= length; ++at)
    for (const Key field : fields)
      if (list[at][field] == id) return {list[at], at};
  return {};
}

}  // namespace

// One file at a time, each only once, however many records show it.
class Registry::Downloads {
 public:
  explicit Downloads(std::function<void(const Value&)> whenFetched) : whenFetched_(std::move(whenFetched)) {}
  // The running request's callback holds this, so the request must not outlive the queue.
  ~Downloads() { running_.cancel(); }

  bool mayAdd(const Value& record) const {
    const std::string file = record["pathFile"].str();
    if (!record["serverFile"].isText() || !record["pathFile"].isText() || remoteResources.empty())
      return false;
    const auto failure = failures_.find(file);
    if (failure != failures_.end() && engine::now() < failure->second.until) return false;
    return std::none_of(queue_.begin(), queue_.end(), [&](const Entry& entry) {
      return entry.file == file && indexOf2(entry.records, record) != 0;
    });
  }

  void add(const Value& record) {
    const std::string file = record["pathFile"].str();
    // A file already waiting or running takes the record along, so one request serves them all.
    for (Entry& entry : queue_) {
      if (entry.file != file) continue;
      entry.records.push(record);
      return;
    }
    queue_.push_back({file, remoteResources + record["serverFile"].str(), Value::list({record})});
    // With one entry nothing was running, so this one starts; a longer queue is carried on by
    // end().
    if (queue_.size() == 1) run();
  }

 private:
  static constexpr double kFirstWait = 10'000, kLongestWait = 3'600'000;
  struct Entry {
    std::string file, url;
    Value records;
  };
  struct Failure {
    // The wait starts at half because end() doubles it before use: failures in a row wait 10,000,
    // 20,000, 40,000 and so on, and from the tenth on 3,600,000, in the units of engine::now().
    double wait = kFirstWait / 2, until = 0;
  };

  void run() {
    if (queue_.empty()) return;
    running_ = engine::sendRequest({.url = queue_.front().url, .file = queue_.front().file},
                                   [this](const engine::HttpAnswer& answer) { end(!answer.isError); });
  }
  // The running entry stands first in the queue until it has ended.
  void end(bool isFetched) {
    const Entry ended = std::move(queue_.front());
    queue_.pop_front();
    if (isFetched) {
      failures_.erase(ended.file);
    } else {
      Failure& failure = failures_[ended.file];
      failure.wait = std::min(failure.wait * 2, kLongestWait);
      failure.until = engine::now() + failure.wait;
    }
    // The next request starts before the records are told. A listener that calls add() then finds
    // the queue in order; told earlier, with the queue empty, its add() would start a request and
    // this run() would start it a second time.
    run();
    if (!isFetched) return;
    for (const Value& record : ended.records.items()) whenFetched_(record);
  }

  std::function<void(const Value&)> whenFetched_;
  std::deque<Entry> queue_;
  std::map<std::string, Failure> failures_;
  engine::Request running_;
};

static std::vector<Registry*>& living() {
  static std::vector<Registry*> all;
  return all;
}

Registry::Registry(std::string id)
    : id(std::move(id)),
      downloads_(std::make_unique<Downloads>([this](const Value& record) { whenFetched(record); })) {
  living().push_back(this);
}
Registry::~Registry() { std::erase(living(), this); }

Registry* Registry::named(std::string_view id) {
  const auto found =
      std::find_if(living().begin(), living().end(), [&](Registry* each) { return each->id == id; });
  return found == living().end() ? nullptr : *found;
}

const Value& Registry::get(Key a, Key b, Key c, Key d, Key e, Key f) const {
  return table.get(a, b, c, d, e, f);
}
void Registry::edit(Key key, Value value, std::string_view operation) {
  table.edit({key}, std::move(value), operation);
}
void Registry::edit(std::initializer_list<Key> path, Value value, std::string_view operation) {
  table.edit(path, std::move(value), operation);
}
const Value& Registry::getLanguage(Key a, Key b, Key c, Key d) const { return strings.get(a, b, c, d); }

Registry::Found Registry::getObj(Key list, const Value& id) const {
  return findIn(table[list], {1, "id", "name"}, id);
}
Registry::Found Registry::getObjFromList(Key list, const Value& id) const {
  return findIn(table[list], {"id", "objId"}, id);
}
void Registry::removeObjFromList(Key list, const Value& id) {
  while (const Found found = getObjFromList(list, id)) table[list].tableOrNull()->removeAt(found.position);
}

bool Registry::checkObjList(const Value& filter) const {
  const Value& record = filter["obj"];
  if (filter["searchText"] && record["id"].str().find(lower(filter["searchText"].str())) == std::string::npos)
    return false;
  const Value& tags = record["tagTable"];
  if ((filter["tag"] || filter["tagList"]) && !tags) return false;
  if (filter["tag"] && !tags[filter["tag"]]) return false;
  if (!filter["tagList"]) return true;
  const std::vector<Value> wanted = filter["tagList"].items();
  return std::any_of(wanted.begin(), wanted.end(),
                     [&](const Value& tag) { return static_cast<bool>(tags[tag]); });
}

std::vector<Value> Registry::getObjList(Value filter) const {
  if (!filter.isTable()) filter = Value::table();
  std::vector<Value> records;
  for (const auto& [key, record] : Value(table)) {
    // checkObjList takes a single value, so the record travels inside the filter as `obj`. A
    // filter table passed by the caller keeps the last one.
    filter.set("obj", record);
    if (checkObjList(filter)) records.push_back(record);
  }
  if (const Key field(filter["sortId"]); !field.isNone()) {
    const bool isDescending = static_cast<bool>(filter["isDesc"]);
    std::stable_sort(records.begin(), records.end(), [&](const Value& a, const Value& b) {
      // Descending order swaps the arguments instead of negating the result, so equal records
      // still compare as equal and keep their table order.
      return isDescending ? isBefore(b[field], a[field]) : isBefore(a[field], b[field]);
    });
  }
  return records;
}

std::vector<Value> Registry::getList(Value filter) const {
  std::vector<Value> ids = getObjList(std::move(filter));
  // The inner Value copies the id first, because record["id"] refers into the record that the
  // assignment lets go.
  for (Value& record : ids) record = Value(record["id"]);
  return ids;
}

// The id must begin with the wanted text, while name, text and description may hold it anywhere:
// "ox" misses the id "fox" but finds the name "Red Fox".
bool Registry::checkFindObj(const Value& record, const Value& parameters) const {
  if (!parameters["findText"]) return true;
  const std::string wanted = lower(parameters["findText"].str());
  if (record["id"].str().starts_with(wanted)) return true;
  for (const Key field : {Key("name"), Key("text"), Key("description")})
    if (record[field].isText() && lower(record[field].text()).find(wanted) != std::string::npos) return true;
  return false;
}

std::vector<Value> Registry::getFindObjList(const Value& parameters) const {
  std::vector<Value> records;
  for (const auto& [key, record] : Value(table))
    if (checkFindObj(record, parameters)) records.push_back(record);
  return records;
}

Value Registry::init(Value record) {
  record.set("objNum", ++objNum_);
  addAttributes(record);
  table.set(record["id"], record);
  return record;
}

void Registry::initList(const Value& list) {
  for (const auto& [key, record] : list) init(record);
}

// The copy is returned but not put into the table, so the caller must keep it. The registered
// record of the pattern's id fills what is still missing after the pattern has been applied.
Value Registry::newObj(const Value& pattern) {
  Value made =
      Value::record({{"id", ++lastObjId_}, {"objId", pattern["id"]}, {"isClassObj", true}, {"isObj", true}});
  inheritance3(made, pattern);
  glue2(made, table[pattern["id"]]);
  addAttributes(made);
  return made;
}

// Leaves out objects and nested live copies. With `objId` moved back to `id`, {id = 7, objId =
// "fox"} becomes {id = "fox"}, which is what newObj looks up in the table.
Value Registry::copyDataFromObj(const Value& instance) const {
  Value data = Value::table();
  for (const auto& [key, field] : instance)
    if (!field.isObject() && !isInstance(field) && key != Key("defaultTable")) data.set(key, copy2(field));
  clearObjAttribute(data);
  clearObjDefault(data);
  if (data["objId"]) data.set("id", Value(data["objId"]));
  return data.set("objId", {});
}

void Registry::addAttributes(Value record) const {
  record.set("classId", id);
  if (defaults) {
    // Defaults go in first, so that a default tag list, text path or image path takes part in the
    // steps below.
    glue2(record, defaults);
    record.set("defaultTable", defaults);
  }
  addTags(record);
  lookUpText(record, "name", "nameId");
  lookUpText(record, "text", "textId");
  for (const ImageField& field : imageFields()) joinImage(record, field);
  for (const Key layer : {Key("iconLayer"), Key("bgLayer")})
    if (record[layer].isTable()) joinImage(record[layer], {"image", "imagePath", "imageFile"});
}

void Registry::clearObjAttribute(Value record) const {
  nameText(record, "name", "nameId");
  nameText(record, "text", "textId");
  for (const Key field : {Key("defaultTable"), Key("classId"), Key("isClassObj"), Key("parentId"),
                          Key("choiceNum"), Key("episodeNum"), Key("objNum")})
    record.set(field, {});
  // joinImage builds these pictures again, so the file name is enough to keep.
  if (record["imageFile"]) record.set("image", {});
  if (record["iconFile"]) record.set("icon", {});
  if (Value tags = record["tagTable"]) {
    for (const Value& tag : record["tagList"].items()) tags.set(tag, {});
    if (tags.count() == 0) record.set("tagTable", {});
  }
}

// Works in place on nested tables, hence on a copy as in copyDataFromObj. Tables are compared one
// level deep: with the default {w = 1, h = 2}, a held {w = 1, h = 5} shrinks to {h = 5}.
void Registry::clearObjDefault(Value record) const {
  for (const auto& [key, usual] : defaults) {
    Value held = record[key];
    if (held.isTable() && usual.isTable()) {
      for (const auto& [part, value] : usual)
        if (held[part] == value) held.set(part, {});
      if (held.count() == 0) record.set(key, {});
    } else if (held == usual) {
      record.set(key, {});
    }
  }
}

void Registry::load() {
  const std::string file = id + ".json";
  const std::optional<std::string> text = engine::readFile(file);
  const Value read = text ? fromJson(*text) : Value();
  if (read.isTable()) {
    table = read;
    return;
  }
  // An unreadable file is set aside before create(), so that the next save does not overwrite it;
  // a missing file goes straight to create().
  if (text) setAside(file);
  create();
}

bool Registry::save() const { return engine::writeFile(id + ".json", toJson(table)); }

void Registry::addLoadFile(const Value& record) {
  if (checkLoadFile(record)) downloads_->add(record);
}

bool Registry::checkLoadFile(const Value& record) const {
  return downloads_->mayAdd(record) && !isFetched(record);
}

bool Registry::isFetched(const Value& record) {
  return record["pathFile"].isText() && engine::fileExists(record["pathFile"].text(), engine::Folder::caches);
}

void Registry::whenFetched(const Value& record) {
  fileArrived.send(record);
  if (!main::interface) return;
  for (const Value& screen : record["updateUiList"].items()) main::interface->update(screen);
}

bool isBefore(const Value& a, const Value& b) {
  // One text makes both sides texts, so the number 10 comes before the text "9".
  if (a.isText() || b.isText()) return (a ? a.str() : "nil") < (b ? b.str() : "nil");
  if (a.isFlag() || b.isFlag()) return static_cast<bool>(a) < static_cast<bool>(b);
  return a.number() < b.number();
}

bool checkTag(const Value& record, Key tag) {
  return !tag.isNone() && (Key(record["id"]) == tag || record["tagTable"][tag]);
}

}  // namespace vastel
