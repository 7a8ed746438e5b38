#pragma once

#include <vector>

#include "rules/bases/services.h"

namespace vastel {

// Something that a workshop makes or mends.
struct WorkshopRow {
  Key id, itemId;
  double price = 0;
  int workshopLevel = 1;   // that it asks for
  Access access;           // whether the workshop and the survivor's name are up to it
  Value eventObj;          // the action record that does it
  double quantityAll = 1;  // pieces that one run makes
  Value itemInfo;          // the stack to be mended, and the wear of its worst piece
  double depreciation = 0;
};

// Makes things from the survivor's materials for a fee, mends what he carries, and grows level by level at
// his expense. Each of these is an action record. A laboratory is a workshop whose levels are research.
class Workshop final : public Service {
 public:
  explicit Workshop(Key workshopId);

  // Whether a base offers it now; without one, its own.
  bool checkAccess(const Value& baseObj = {}) const;
  void setBaseNpc(Key baseId);
  Value getNpcObj() const;
  Value getBaseNpcAreaObj() const;

  int getLevel() const;
  int getLevelMax() const;
  // The step from a level to the next; nothing at the top.
  const Value& getLevelObj(int level) const;
  double getLevelPrice(int level) const;
  Value getUpgradeEvent(int level) const;
  Access checkAccessUpgrade() const;  // whether there is a step, and the survivor is trusted with it
  Access checkUpgrade() const;        // whether he can pay for it
  bool ubgrade();

  std::vector<WorkshopRow> getProductCraftList() const;

  std::vector<Value> getProductObjList() const;  // all that can be mended
  std::vector<WorkshopRow> getProductRepairList() const;
  double getRepairPrice(const Value& product, double wear) const;
  Access checkRepair(const WorkshopRow& row) const;
  void repair(const WorkshopRow& row);

 private:
  Access checkLevel(int level) const;
  WorkshopRow craftRow(const Value& product, const Value& entry) const;
  WorkshopRow repairRow(const Value& product, const Value& stack) const;
};

class Workshops final : public ServiceCatalogue {
 public:
  Workshops() : ServiceCatalogue("workshop", "master") {}
  Registry templates{"workshop_template"};  // what the steps between levels cost
  Value init(Value record) override;
  Value newInfoObj(const Value& service, const Value& base) const override;
};

namespace main {
inline Slot<Workshops> workshop;
inline Slot<ProductCatalogue> productCraft, productRepair;
}  // namespace main

}  // namespace vastel
