#pragma once

#include "rules/bases/base_npc.h"

namespace vastel {

// Makes the catalogues of traders, buyers, workshops and medics and of all that they offer, and fills them.
void initServices();

// The traders, the buyers or the workshops of all bases. The character remembers each one that he has met.
class ServiceCatalogue : public Registry {
 public:
  ServiceCatalogue(std::string id, const char* portrait);
  // What is remembered of a service from the first visit on: it belongs to that base.
  virtual Value newInfoObj(const Value& service, const Value& base) const;
};

// What services deal in. A product without an `item` {id, count} is the item of its own id, `count` or one.
class ProductCatalogue : public Registry {
 public:
  using Registry::Registry;
  Value init(Value record) override;
  // Those of the ids that have no record yet get a plain one.
  void initPlain(const Value& ids);
};

// Somebody who works for the money of one base. A light handle, made from an id wherever one is needed.
// Every price is a whole amount of that money.
class Service {
 public:
  const Value record;  // nothing for an unknown id
  Key id() const { return record["id"]; }

  Value getObjInfo() const;  // what the character remembers of him; nothing before the first visit
  Base getBaseNpc() const;
  Key getCurrencyId() const { return getBaseNpc().getCurrencyId(); }
  double getBalance() const;  // how much of the money the survivor has

 protected:
  // His saved record lies in a table of the character and names the base, unless the caller does.
  Service(Value own, Key savedIn, Key baseId = {});

  // A worth in the money of the base, rounded up to whole steps.
  double priceOf(double worth, double step = 1) const;
  // Whether so much money covers a price; if not, how much is missing.
  Access covers(double money, double price) const;
  Access checkReputation(int level) const;
  // The `needCurrency` of an action record.
  Value asNeed(double price) const;
  static const Value& setting(Key key);  // of the bases' configuration

 private:
  Key savedIn_, baseId_;
};

}  // namespace vastel
