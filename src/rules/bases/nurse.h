#pragma once

#include <string>
#include <vector>

#include "rules/bases/services.h"

namespace vastel {

// A treatment at what it costs now.
struct HealRow {
  Key id;
  std::string name;
  Key image;
  double price = 0;
  Access access;  // whether there is anything to heal
  Value eventObj;
};

// Restores health, draws out radiation and cures what can be cured, at once and for as much as there is to
// heal. One record serves every base, so the caller names the base.
class Nurse final : public Service {
 public:
  Nurse(Key nurseId, Key baseId);

  std::vector<HealRow> getProductCraftList() const;
  static Access checkAccessEvent(const Value& heal);    // whether there is anything to heal
  Access checkCraftEvent(const Value& eventObj) const;  // whether the survivor can pay
  bool runCraftEvent(const Value& eventObj);

 private:
  // Of an entry of the record's `craftList`.
  double getEventPrice(const Value& heal) const;
  Value getCraftEvent(const Value& heal) const;
};

class Nurses final : public ServiceCatalogue {
 public:
  Nurses() : ServiceCatalogue("nurse", "nurse") {}
  Value init(Value record) override;
};

namespace main {
inline Slot<Nurses> nurse;
}

}  // namespace vastel
