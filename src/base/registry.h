#pragma once

#include <memory>
#include <string>
#include <vector>

#include "base/slot.h"
#include "base/ticked.h"
#include "base/value.h"
#include "engine/signal.h"

namespace vastel {

// The global text tree in the player's language; the texts room fills it.
extern Value strings;

// The address before the `serverFile` of every file that is fetched; empty until the server's links are
// known.
extern std::string remoteResources;
// Told of each record whose file has arrived, for those who show it.
extern engine::Signal<Value> fileArrived;

// What every catalogue and every state record of the game is made of: items, places and diseases as much as
// the character, the profile, the settings and the cache of this run. A catalogue holds records by id; a
// state registry holds the fields of its one record. Subsystems reach each other through registries in slots.
class Registry : public Ticked {
 public:
  explicit Registry(std::string id);
  ~Registry() override;
  Registry(const Registry&) = delete;
  // The registry of that id, for tools that name one; null when it has not been made.
  static Registry* named(std::string_view id);

  const std::string id;  // also the stem of its file and the `classId` of its records
  // The content. State registries replace it whole on load, so nobody keeps it across such a change.
  Value table = Value::table();
  // Fields that every record gets which lacks them (or holds them as false).
  Value defaults;

  const Value& get(Key a = {}, Key b = {}, Key c = {}, Key d = {}, Key e = {}, Key f = {}) const;
  void edit(Key key, Value value, std::string_view operation = "=");
  void edit(std::initializer_list<Key> path, Value value, std::string_view operation = "=");
  const Value& getAll() const { return table; }
  const Value& getLanguage(Key a, Key b = {}, Key c = {}, Key d = {}) const;

  // An element of the list at a key: by its first entry, `id` or `name`; or by `id` or `objId`. The position
  // is 0 when there is none.
  struct Found {
    Value value;
    int position = 0;
    explicit operator bool() const { return position != 0; }
  };
  Found getObj(Key list, const Value& id) const;
  Found getObjFromList(Key list, const Value& id) const;
  void removeObjFromList(Key list, const Value& id);

  // The records that pass a filter {searchText, tag, tagList, sortId, isDesc, …}, and their ids.
  virtual bool checkObjList(const Value& filter) const;
  std::vector<Value> getObjList(Value filter = {}) const;
  std::vector<Value> getList(Value filter = {}) const;
  virtual bool checkFindObj(const Value& record, const Value& parameters) const;
  std::vector<Value> getFindObjList(const Value& parameters) const;

  // Registers a record under its id and gives it its derived fields. A registry that prepares its records
  // first overrides this and ends by calling it.
  virtual Value init(Value record);
  // Registers every record of a content list.
  void initList(const Value& list);
  // A live copy of a record with a running number as `id`; `objId` names the record.
  virtual Value newObj(const Value& pattern);
  // The plain data of a live copy, fit to be saved and to be given to newObj again.
  Value copyDataFromObj(const Value& instance) const;
  void addAttributes(Value record) const;
  void clearObjAttribute(Value record) const;
  void clearObjDefault(Value record) const;

  // The registry's record as plain JSON in the documents folder. A file that cannot be read is set aside and
  // create() builds the default content.
  virtual void load();
  bool save() const;

  // Fetches a record's `serverFile` from the resource server into the caches folder as its `pathFile`: one at
  // a time for each registry, each file once, and after a failure only after a growing while.
  void addLoadFile(const Value& record);
  // Whether asking for a record's file would do anything: it is neither there nor on its way, and no failure
  // is too fresh.
  bool checkLoadFile(const Value& record) const;
  // Whether a record's file lies in the caches folder.
  static bool isFetched(const Value& record);

 protected:
  virtual void create() {}  // `new`: the default content of a state registry
  // The file of a record has arrived: refreshes the screens of its `updateUiList`.
  virtual void whenFetched(const Value& record);

  int objNum_ = 0;

 private:
  int lastObjId_ = 0;
  class Downloads;
  std::unique_ptr<Downloads> downloads_;
};

// Whether a record is named by a tag: its own id, or one of its tags.
bool checkTag(const Value& record, Key tag);
// The order of records by a field: a missing one counts as 0, or beside texts as the text "nil".
bool isBefore(const Value& a, const Value& b);

}  // namespace vastel
