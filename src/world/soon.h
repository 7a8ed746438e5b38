#pragma once

#include <cmath>
#include <string>

#include "base/value.h"

// Rooms that are still being built, as the rules of the world call them. Each name moves from soon:: to
// main:: when its room stands.
namespace vastel::soon {

struct CraftOptions {
  Value event = {};
  Key id = {}, eventName = {};
  bool max = false;
  double mult = 1;
  bool notDrop = false, notInventory = false, notInventoryCheck = false, notCheck = false;
  bool notCharacter = false, notWarning = false;
};
struct CraftResult {
  bool isDone = false;
  Value response;
};
struct ItemOptions {
  Key id = {};
  int quantity = 1;
  Key areaId = {};
  double depreciation = 0;
  bool camp = false;
  Key tag = {};
  bool notDrop = false;
};
struct Skip {
  double day = 0, hour = 0, time = 0;
  Key tag = {};
  bool isSleep = false;
  Value obj = {}, info = {};
};

struct Rooms {
  Value table = Value::table();
  const Value& getAll() const { return table; }
  const Value& get(const Value&, Key = {}) const { return Value::nothing; }
};
struct : Rooms {
  double getEventValueAll(const CraftOptions&) { return 0; }
  double getValue(const CraftOptions&) { return 0; }
  bool check(const CraftOptions&) { return true; }
  CraftResult run(const CraftOptions&) { return {}; }
  void runAll(const CraftOptions&) {}
} inline craftRoom;
struct : Rooms {
  void tick(double) {}
  void stop() {}
  void start(const CraftOptions& options) { call(options.event["action"]); }
} inline craftMasterRoom;
struct : Rooms {
  void newGame() {}
  void levelLoss() {}
  double getHeroValue(Key) { return 1; }
  double getLevelExp(int level) { return level * 100.0; }
} inline levelRoom;
struct EffectText {
  Key id = {}, tag = {};
  Value need = {}, value = {};
  bool notPlus = false;
};
struct : Rooms {
  void updateAll() {}
  std::string getEffectText(const EffectText& text) { return text.id.text() + ": " + text.value.str(); }
  std::string getWeaponEffectText(const EffectText& text) { return getEffectText(text); }
  std::string getItemEffectText(const EffectText& text) { return getEffectText(text); }
  std::string getDamageResistText(const EffectText& text) { return getEffectText(text); }
} inline perkRoom;
struct : Rooms {
  double getWorth(const Value&) { return 1; }
  std::vector<Key> getItemList(Key, Key) { return {}; }
  double getBiomeTerrain(const Value&, const Value& biome) { return biome["terrain"].number(); }
} inline itemlistRoom;
struct : Rooms {
  void add(const ItemOptions&) {}
  void putItemTo(const ItemOptions&) {}
  void removeItem(Key) {}
  void checkAll() {}
  void updateMatrixDrop() {}
  double getInfoQuantity(const Value&) { return 1; }
  int getItemCount(Key) { return 0; }
  int getItemTagCount(const ItemOptions&) { return 0; }
} inline inventoryRoom;
struct : Rooms {
  void addWorldWorth(double) {}
} inline bufferWorthRoom;
struct : Rooms {
  Value createNew() { return Value::table(); }
  Value getObj(Key) { return {}; }
  void wear(Key) {}
  void checkAll() {}
  void updateAll() {}
} inline equipmentRoom;
struct : Rooms {
  void loadAll() {}
  void verifyRespawnAll() {}
  void verifyDroplistAll() {}
  Value getLogAreaList(const Value&) { return {}; }
  std::vector<Value> getObjList(const Value&) { return {}; }
  const Value& getParent(const Value&) { return Value::nothing; }
  bool checkDistance(const Value&, const Value&) { return false; }
  bool checkAccess(const Value&) { return true; }
  double getRadiationAll(const Value&, const Value&, int) { return 0; }
  bool checkEvent(const Value&) { return false; }
  Value getLocationByXY(double, double) { return {}; }
  Value newObjCamp(const Value&) { return {}; }
} inline locationRoom;
struct : Rooms {
  int getIdForXY(double x, double y) { return static_cast<int>(std::ceil(x) + 16 * (std::ceil(y) - 1)); }
  Value getForXY(double x, double y) { return Value::record({{"id", getIdForXY(x, y)}, {"zoneLevel", 0}}); }
} inline tileRoom;
struct : Rooms {
  void decodePos(const Value&) {}
  void verifyBiomeXY(double, double) {}
  int getAccurateId(double, double) { return 0; }
  Value getBiomePos(const Value&) { return {}; }
  Value getRandomBiomePos(const Value&) { return {}; }
  std::string getName(const Value&) { return {}; }
  std::string getTagName(Key tag) { return tag.text(); }
} inline biomeRoom;

inline auto* const craft = &craftRoom;
inline auto* const craftMaster = &craftMasterRoom;
inline auto* const level = &levelRoom;
inline auto* const perk = &perkRoom;
inline auto* const itemlist = &itemlistRoom;
inline auto* const inventory = &inventoryRoom;
inline auto* const bufferWorth = &bufferWorthRoom;
inline auto* const equipment = &equipmentRoom;
inline auto* const location = &locationRoom;
inline auto* const tile = &tileRoom;
inline auto* const biome = &biomeRoom;

}  // namespace vastel::soon
