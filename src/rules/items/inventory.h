#pragma once

#include <optional>
#include <string_view>
#include <vector>

#include "base/registry.h"

namespace vastel {

// A quantity of one item that changes places.
struct ItemMove {
  Key id = {};
  double quantity = 1;
  bool fromDrop = false;  // into the backpack; else out of it
  Key areaId = {};        // whose ground; else that of the present place
  Value info1 = {};       // the stack that it is taken from, when the caller holds it
  bool notCheck = false;  // the caller ends a batch of moves with afterAction()
};
// New pieces of an item.
struct NewItems {
  Key id = {};
  double quantity = 1;
  Key areaId = {};  // for putItemTo: whose ground
  double depreciation = 0;
  Value depList = {};  // wear of further single pieces
  bool notCheck = false;
};

// What an action needs: so many pieces of an item or of anything that bears a tag.
struct TagQuery {
  Key id = {};
  double limit = 1;
  bool isConsume = false;
  bool isChoose = false;     // every stack that covers the limit alone
  bool isAll = false;        // every stack, whole
  bool isSpendPart = false;  // fewer will do
  Key priority = {};         // "droplist": the ground first
  bool onlyDrop = false, onlyInventory = false;
  Value posInNeed = {};
};
struct TagMatch {
  Key id;
  Value info;
  int pos = 0;  // in the backpack; 0 on the ground
  double quantity = 0;
  bool isConsume = false, isChoose = false;
  Value posInNeed = {};
};
struct TagMatches {
  std::vector<TagMatch> list;
  double remaining = 0;  // below 0 when the last stack held more than was needed
  bool isMet = false;
  explicit operator bool() const { return isMet; }
};

// Rows of a list on the screen.
struct ItemListing {
  Key filterId = {};  // "all" or a tag; for the backpack only
  Key sortId = "type";
  std::optional<bool> isDesc = {};  // by type upwards, by anything else downwards
  int from = 0, to = 0;             // these rows only; 0: all
  int cellCount = 0;                // rows on a page
};
struct ItemView {
  Key id;
  double quantity = 0, depreciation = 0;
  int posInList = 0;  // in the catalogue's order
  double weight = 0;  // in grams, of all
};
struct ItemPage {
  std::vector<ItemView> rows;
  int pageCount = 1;
};

// The wear of the piece that was used or mended, before and after.
struct WearChange {
  double before = 0, after = 0;
};

struct ItemCount {
  Key id;
  double quantity = 0;
};
// What settles a debt, and how much of it.
struct ItemLoss {
  std::vector<ItemCount> list;
  double cost = 0;
};
struct DebtCollection {
  bool notInventory = false;  // only from the ground
  Key priority = {};
};

// Four items at hand, in the character's `hotBarList`. A slot keeps its item when none is held any more.
class HotBar {
 public:
  // Puts the item there, and nowhere else.
  void add(Key id, int slot = 1);
  // Does with it what one does with such a thing first: eat it, use it.
  void run(Key id);
  void clear();
};

// Everything that the survivor owns: the backpack, and what lies on the ground of each place. Both are lists
// of stacks {item id, masked quantity (2 numbers), wear list}, one for each item, in the character's
// `inventory` and `droplist`. Wear goes from 0 (new) to 100 (broken). A stack has one wear, or, for items
// that wear piece by piece, one for each worn piece, the most worn first.
//
// Pieces only ever move: whatever is asked for, no more is taken than lies there. Stacks of items that this
// version of the game doesn't know stay where they are, unseen, until one does.
class Inventory {
 public:
  HotBar hotBar;

  // Stacks. Of the backpack, and of the ground of the present place.
  struct Found {
    Value info;
    int position = 0;
    explicit operator bool() const { return position != 0; }
  };
  Found getItem(Key id);
  Found getDrop(Key id);
  double getItemCount(Key id) { return getInfoQuantity(getItem(id).info); }
  double getDropCount(Key id) { return getInfoQuantity(getDrop(id).info); }
  double getItemCountAll(Key id) { return getItemCount(id) + getDropCount(id); }
  Value getItemDepreciation(Key id) { return getInfoDepreciation(getItem(id).info); }
  Value getDropDepreciation(Key id) { return getInfoDepreciation(getDrop(id).info); }
  static double getInfoQuantity(const Value& info);     // 0 for no stack
  static Value getInfoDepreciation(const Value& info);  // nothing for no stack
  static Value newInfo(Key id, double quantity, Value wear = {});
  static void setInfoQuantity(Value info, double quantity);
  // Wears the stack or its most worn piece, or mends it; of things that are charged, one that isn't empty.
  static WearChange addInfoDepreciation(const Value& info, double wear);
  // Time passes for all pieces alike.
  static WearChange ageInfo(const Value& info, double wear);
  // How often one piece after the other can be used or mended, until all are worn out, or as new.
  static double getInfoUseCount(const Value& info, double wear);
  // Takes pieces out for good, the most worn first, and answers their mean wear.
  static double spendInfo(const Value& info, double quantity);

  // Moves. They answer whether anything moved. Where nothing can lie, a camp is made for it.
  bool replace(const ItemMove& move);
  bool dropItem(ItemMove move);
  bool pickUpItem(ItemMove move);
  void dropItemAll();  // but what is worn, needed for it, or a favourite
  void pickUpAll();
  void moveGround(Key from, Key to);  // all that lies in one place, whatever it is, to another
  // New pieces: into the backpack, or onto the ground if they can only lie there.
  void add(const NewItems& items);
  void putItemTo(const NewItems& items);
  // A reward, which may be money; also as {id, quantity, wear}.
  void give(const NewItems& items, bool isToDroplist);
  void addItemInfo(const Value& info, bool isToDroplist = false);

  // Money lies in no stack: caps in the profile, that of bases and seasons among the survivor's values.
  static bool isMoney(Key id);
  static double getMoney(Key id);
  static void addMoney(Key id, double amount);  // below 0 it is spent

  // Changes without the refresh that moves end with.
  void setItemQuantity(Key id, double quantity);
  void removeItem(Key id);  // wherever it lies
  // Turns retired items of a list into what replaces them, by default as the game's rules say.
  void convertToItems(Value list, const Value& table = {}) const;

  // The refresh after a change: what is worn out breaks, what is empty goes, everything follows.
  void afterAction(bool notWarning = false);
  void checkAll(bool notWarning = false);
  // Brings a loaded record within its limits.
  void verifyAll();

  // What actions need, and using it up.
  TagMatches getItemTagList(const TagQuery& query);
  // Shows the stacks that a query looks at, in its order, for as long as the answer is true.
  void visitTagStacks(const TagQuery& query,
                      const std::function<bool(Key id, const Found&, bool isDrop)>& visit);
  void spend(const TagMatches& matches);
  double getItemTagCount(const TagQuery& query);
  std::vector<ItemCount> getListAll(Key tag);
  // The stacks of what has a lasting or a recurring event: in the backpack, on the ground of this place.
  std::vector<Value> getEventInfoList(Key event, bool isDrop);
  // What screens list.
  ItemPage getItemAll(const ItemListing& listing) const;
  ItemPage getDropAll(const ItemListing& listing = {}) const;
  std::vector<Key> getUnitList() const;  // who fights beside the survivor for what he holds
  Value getItemCurrency(Key id) const;   // money as a stack

  // All places at once.
  std::vector<Key> getDropAreaList(Key id) const;  // the nearest first
  double getEveryWhereItemCount(Key id, const Value& tagList = {}) const;

  // The debt of the dead, which is taken from what lies in a stash.
  double getDropCostAll(const Value& place) const;
  ItemLoss getItemListLoss(const std::vector<Key>& tags, double cost, bool notInventory = false);
  std::vector<ItemCount> lossItems(const DebtCollection& collection = {});
  void addLossItems(const std::vector<ItemCount>& list);

  // Where each item lies in the lists: built when first asked for. Whoever changes a list himself drops it.
  void updateMatrix();
  void clearMatrix();
  void updateMatrixDrop();
  void clearMatrixDrop();

 private:
  Found find(Key id, bool isDrop);
  Value findIn(Key place, Key id);
  Value append(Key place, Key id);
  void refresh(bool isListChanged, bool notWarning = false);
};

namespace main {
inline Slot<Inventory> inventory;
}

}  // namespace vastel
