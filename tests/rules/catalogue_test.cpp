/*
 * Checks the shipped items, recipes and dishes as data, and their economy as a whole. The tests
 * walk over the item list and over doings(), the things that can be done or made, and note each
 * shortcoming through demand, so that one run lists them all. The later part turns doings,
 * workshop work and repairs into conversions from goods to goods and lets economy::findGain look
 * for loops that yield more than they take. Two tests at small scale check those tools themselves.
 */
#include <gtest/gtest.h>

#include <cmath>
#include <cstdio>
#include <map>
#include <set>

#include "base/content.h"
#include "base/helpers.h"
#include "base/list_text.h"
#include "base/text.h"
#include "economy.h"
#include "fixture.h"
#include "goods.h"
#include "rules/bases/trade.h"
#include "rules/bases/workshop.h"
#include "rules/craft/craft_master.h"
#include "rules/craft/recipe.h"
#include "rules/items/amount.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/land/biome.h"
#include "rules/level/perk.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "services/config/config.h"

// The items, recipes and dishes as they ship. What fails here is the work list for content.
namespace vastel {

using namespace goods;

namespace {

double worthOf(Key id) { return main::itemlist->getWorth(main::itemlist->get(id)).number(); }

}  // namespace

// demand does not stop a test: faults gather in a sorted set, where equal ones fall together, and
// TearDown prints them and fails the test once if there are any.
class Catalogue : public testing::Test, protected HeadlessGame {
 protected:
  Catalogue() { main::character->createNew({}); }
  void TearDown() override {
    for (const std::string& fault : faults_) std::printf("%s\n", fault.c_str());
    EXPECT_EQ(faults_.size(), 0u);
  }
  void demand(bool holds, const std::string& who, const std::string& otherwise) {
    if (!holds) faults_.insert(who + " " + otherwise);
  }

 private:
  std::set<std::string> faults_;
};

TEST_F(Catalogue, NoIdStandsTwice) {
  for (const char* folder : {"items/kinds", "craft/recipes", "craft/cooking"}) {
    // A new set for each folder: an item and a recipe may share an id, but two files of the same
    // folder may not.
    Keys seen;
    for (const std::string& file : contentFiles(folder)) {
      demand(content(file).length() > 0, file, "is empty or cannot be read");
      for (const Value& record : content(file).items()) {
        // A record without an id of its own is known by the first thing that it gives.
        const Key id = record["id"] ? record["id"] : record["give"][1][1];
        // insert tells by its second value whether the id was new, so one pass is enough and the
        // later file is the one blamed.
        demand(seen.insert(id).second, id.text(), "stands a second time in " + file);
      }
    }
  }
  for (const auto& [id, worth] : main::itemWorth->getAll())
    demand(main::itemlist->get(id).isTable(), id.text(), "has a worth but is no item");
}

TEST_F(Catalogue, ItemsAreWhole) {
  for (const auto& [id, item] : main::itemlist->getAll()) {
    const std::string who = id.text();
    const Value& events = item["events"];
    // An item without a text shows its id as its name, so a name equal to the id counts as
    // missing.
    demand(item["name"].str() != who, who, "has no name");
    // Empty where the texts say so on purpose.
    demand(item["isSymbol"] || strings[id]["description"].isText(), who, "has no description");
    demand(item["isSymbol"] || main::itemlist->getWorth(item), who, "has no worth");
    demand(!(item["alwaysOnDrop"] && item["notDrop"]), who, "can lie nowhere");
    demand(!item["readTextId"] || item["readText"], who, "has nothing written on it");
    // An item may bear its own id as a tag, but not that of another item: a need naming that id
    // could no longer tell the item from the kind.
    for (const Value& tag : item["tagList"].items())
      demand(tag == item["id"] || !main::itemlist->get(tag), who,
             "bears the tag " + tag.str() + ", which is an item");
    // Else the wear of one would break all.
    for (const auto& [name, event] : events)
      demand(!event["depreciation"] || name == Key("onehourpassed") || item["singleDepreciation"], who,
             "wears by " + name.text() + " but not piece by piece");
    // These effects must be tied to wearing the thing, or clothes would give them while merely
    // carried.
    if (checkTag(item, "wear"))
      for (const Key name :
           {Key("workload"), Key("workloadTransport"), Key("radiationResist"), Key("heroLight")})
        demand(!events[name] || events[name]["isWorn"], who, "gives " + name.text() + " without being worn");
  }
}

// A boat that got one step further would weigh on the survivor there, and never reach the water again.
TEST_F(Catalogue, FuelIsCountedInLitres) {
  // Fuel is counted in thousandths of a litre and shown to three significant digits, so 250,400
  // becomes 250L. Small amounts keep theirs: 4 is 0.004L. The tag behaves like the fuels
  // themselves, while nails are shortened with k.
  const struct {
    const char* id;
    double count;
    const char* text;
  } cases[] = {{"gas", 0, "0L"},         {"gas", 60, "0.06L"},     {"diesel", 1500, "1.5L"},
               {"gas", 12'600, "12.6L"}, {"gas", 4, "0.004L"},     {"gas", 250'400, "250L"},
               {"gas", 1e6, "1000L"},    {"fuel_tag", 5000, "5L"}, {"nail", 12'600, "12.6k"}};
  for (const auto& [id, count, text] : cases) EXPECT_EQ(getAmountText(id, count), text);
  EXPECT_EQ(getCountedName("gas", 5000), main::itemlist->getTagName("gas") + " 5L");
  // Beside a name, a plain count is written out in full, unlike the short form above.
  EXPECT_EQ(getCountedName("nail", 12'600), main::itemlist->getTagName("nail") + " x12600");
}

TEST_F(Catalogue, BoatsStopWhereTheyStillCarry) {
  for (const Key id : bearers("raft_tag")) {
    const Value& boat = main::itemlist->get(id);
    // Empty for a boat that is not bound to certain ground, and then nothing is demanded of it.
    // For the others, each biome must either be among those named or be impassable with the boat.
    const Value& afloat = boat["events"]["workloadTransport"]["needBiome"];
    for (const auto& [number, biome] : main::biome->getAll())
      demand(
          !afloat || eq2(afloat, biome["id"]) || main::itemlist->getBiomeTerrain(boat, biome) >= kImpassable,
          id.text(), "runs aground on the ground " + number.text());
  }
}

TEST_F(Catalogue, NoItemIsOnlyAName) {
  // Gathers whatever something asks for: doings, treatments of diseases and weapons that take
  // ammunition. A need may name a tag, and then each of its bearers counts as needed.
  Keys needed;
  const auto note = [&](const Value& record) {
    for (const Value& need : record["need"].items())
      for (const Key id : bearers(need[1])) needed.insert(id);
  };
  for (const Doing& doing : doings()) note(doing.record);
  for (const auto& [id, disease] : main::disease->getAll())
    for (const auto& [key, treatment] : disease["healTable"]) note(treatment);
  for (const auto& [id, item] : main::itemlist->getAll()) needed.insert(item["ammo"][1]);

  constexpr Key kUses[] = {"isCurrency",   "isSymbol",       "readText",     "npc",
                           "battleUnitId", "battleUnitList", "campImageInfo"};
  constexpr Key kTags[] = {"wear",           "weapon",        "bait",  "fishing_rod_tag",
                           "category_quest", "important_tag", "coupon"};
  for (const auto& [id, item] : main::itemlist->getAll()) {
    // One reason is enough: something needs the item, it has events of its own, or it bears a
    // field or tag that gives it a use elsewhere.
    const bool isOfUse = needed.contains(id) || item["events"].count() > 0 ||
                         std::ranges::any_of(kUses, [&](Key field) { return item.has(field); }) ||
                         std::ranges::any_of(kTags, [&](Key tag) { return checkTag(item, tag); });
    demand(isOfUse, id.text(), "is good for nothing");
  }
}

TEST_F(Catalogue, CardsSpeakInWords) {
  // Looks for traces of ids, absent values and markup. The line break added to the text lets
  // "nil\n" catch a nil at the very end as well.
  const auto read = [&](const std::string& who, const std::string& text) {
    for (const char* trace : {"_", "nil\n", "nil)", "<", "{"})
      demand((text + "\n").find(trace) == std::string::npos, who, "shows \"" + text + "\"");
  };
  for (const auto& [id, item] : main::itemlist->getAll())
    read(id.text(),
         main::itemlist->getDescription({.id = id, .info = Inventory::newInfo(id, 2)})["text"].str());
  for (const Doing& doing : doings()) {
    if (!doing.isOffered()) continue;
    // Doings that are not offered have no card to show, so only the offered ones are built and
    // read.
    const EventCard card = main::craft->getData({.event = doing.record, .eventName = doing.eventName});
    read(doing.name, card.name + card.eventName);
    for (const EventCard::Condition& condition : card.conditions) read(doing.name, condition.text);
    for (const std::string& effect : card.effects) read(doing.name, effect);
  }
}

// With what it needs and nothing else, each can be done; and what is spent is gone.
TEST_F(Catalogue, WhatIsOfferedCanBeDone) {
  for (const Doing& doing : doings()) {
    if (!doing.isOffered()) continue;
    // Each doing starts with nothing in hand and nothing on the ground, and both matrices are
    // cleared too; otherwise leftovers of the one before could meet its needs and hide a fault.
    main::character->edit("inventory", Value::table());
    main::character->edit("droplist", Value::table());
    main::inventory->clearMatrix();
    main::inventory->clearMatrixDrop();
    // A negative depreciation mends. Such a thing is handed over half worn, since a new one would
    // have no wear to take away.
    const auto hand = [](Key id, double count, double wear) {
      main::inventory->give({.id = id, .quantity = count, .depreciation = wear, .notCheck = true}, false);
    };
    if (doing.item) hand(doing.item["id"], 1, doing.record["depreciation"].number() < 0 ? 50 : 0);
    // An inverted need asks that something be absent, so it is not handed out. Of the bearers of a
    // tag, the last stands for all.
    for (const Value& need : doing.record["need"].items())
      if (const std::vector<Key> ids = bearers(need[1]); !ids.empty() && !need["isInvert"])
        hand(ids.back(), need[2].number(1), need["depreciation"].number() < 0 ? 50 : 0);
    Value things = Value::table();
    // Only these three parts are run, so a refusal comes from the goods and not from skills,
    // places or states that the record also asks for.
    for (const Key key : {Key("need"), Key("depreciation"), Key("give")}) things.set(key, doing.record[key]);
    const CraftResult result =
        main::craft->run({.event = things, .id = doing.item["id"], .notInventoryCheck = true});
    demand(result.isDone, doing.name, "is refused: " + result.reason);

    // Free means that nothing was used up, the tool does not wear, no currency is asked and less
    // than 10 of spendTime passes. A doing that is free and still gives something must be bound by
    // access or needState, or it could be repeated for ever.
    const bool isFree = result.response["need"].length() == 0 && doing.record["depreciation"].number() <= 0 &&
                        !doing.record["needEventCurrency"] && doing.record["spendTime"].number() < 10;
    const bool gains = !giftsOf(doing.record).empty() || doing.record["exp"] || doing.record["chestId"] ||
                       doing.record["addPointRecipe"] || doing.record["addPointPerk"] ||
                       doing.record["addEventCurrency"] || doing.record["character"]["food"].number() > 0;
    demand(!(isFree && gains) || doing.record["access"] || doing.record["needState"], doing.name,
           "gives without end for nothing");
  }
}

TEST_F(Catalogue, EverythingCanBeHad) {
  Keys had = handedOut();
  // makeAll adds to had whatever can be made from it and returns the doings that stay out of
  // reach, so it has to run before had is asked below.
  const std::vector<Doing> open = makeAll(had);
  for (const auto& [id, item] : main::itemlist->getAll())
    demand(had.contains(id), id.text(),
           "cannot be had: give it a recipe, or hand it out in a folder of kSources");
  // A doing whose own item cannot be had is passed over, because the loop above has already named
  // that item.
  for (const Doing& doing : open)
    demand(doing.item && !had.contains(doing.item["id"]), doing.name,
           "can never be done: nobody teaches it, or a need cannot be had");
}

TEST(Sources, WhatIsNeededOrOnlyMentionedIsNotHandedOut) {
  const Value list =
      readList(
          R"(return {{id= "axe", need= {{"saw", 1}}, ammo= {"bolt"}, loot= {{"wood", 3}, {itemId= "gem"}}}})")
          .value;
  Keys all, loot;
  // With no keys given, whatever is handed out anywhere in the list is taken, in the form {"wood",
  // 3} as well as {itemId= "gem"}; the record's own id and its needs are not. With keys, only what
  // stands under them counts, so the bolt falls away.
  noteHandedOut(list, {}, all);
  noteHandedOut(list, {"loot"}, loot);
  EXPECT_EQ(all, (Keys{"bolt", "wood", "gem"}));
  EXPECT_EQ(loot, (Keys{"wood", "gem"}));
}

namespace {

// The most that perks can add to the count of an item.
double perkShare(Key id) {
  // Adds up over all perks and matching tags, taking the last rank where there are several: ranks
  // of 0.1 and 0.2 add 0.2. Negative shares count as zero, so the sum stays an upper bound.
  double share = 0;
  for (const auto& [perkId, perk] : main::perk->getAll())
    for (const auto& [tag, ranks] : perk["craftItemQuantity"])
      if (checkTag(main::itemlist->get(id), tag))
        share += std::max(ranks.isTable() ? ranks[ranks.length()].number() : ranks.number(), 0.0);
  return share;
}

// Puts a doing into the terms of economy: what it uses up and what it gives on average. Needs that
// are only required, without the third value, are left out, since a tool that stays in hand costs
// nothing.
economy::Conversion conversionOf(const Doing& doing) {
  const Value& record = doing.record;
  economy::Conversion conversion{.name = doing.name};
  for (const Value& need : record["need"].items())
    if (need[3]) conversion.takes.push_back({bearers(need[1]), need[2].number(1)});
  for (const Value& price : record["needEventCurrency"].items())
    conversion.takes.push_back({{price[1]}, price[2].number()});
  // Breaking uses up the whole thing; otherwise wear is a percentage, so a depreciation of 25
  // takes a quarter of the item. Mending takes nothing here.
  const double used = doing.eventName == Key("broke") ? 1 : record["depreciation"].number() / 100;
  if (used > 0) conversion.takes.push_back({{doing.item["id"]}, used});

  // The weights are summed first, as each random gift gets its share of the whole. An empty list
  // leaves the sum at 0, but then nothing is divided by it.
  double weights = 0;
  for (const Value& gift : record["giveRandom"].items()) weights += gift["weight"].number(1);
  for (const Key list : {Key("give"), Key("giveRandom"), Key("addEventCurrency")})
    for (const Value& gift : record[list].items()) {
      // A range counts as its mean. A random gift of {2, 4} with weight 1 out of 4 gives 3 * 0.25
      // = 0.75 on average, before perks are added.
      const double count = gift[2].isTable() ? sum2(gift[2]) / 2 : gift[2].number(1);
      const double likely =
          list == Key("giveRandom") ? gift["weight"].number(1) / weights : gift["chance"].number(1);
      const double skill = record["isPerkEffect"] ? 1 + perkShare(gift[1]) : 1;
      conversion.gives.push_back({{gift[1]}, count * likely * skill});
    }
  return conversion;
}

std::vector<economy::Conversion> ownConversions() {
  std::vector<economy::Conversion> conversions;
  for (const Doing& doing : doings()) {
    const double wearPerHour = doing.item["events"]["onehourpassed"]["depreciation"].number();
    // A ripening thing that takes a day or longer to break has grown, and its yield is not weighed
    // against it. At 5 percent an hour it would take only 20 hours and stay in.
    const bool hasGrown =
        doing.eventName == Key("broke") && doing.item["isRipening"] && wearPerHour <= 100.0 / 24;
    const economy::Conversion conversion = conversionOf(doing);
    // What is gathered costs hours and nothing else, as searching does.
    if (!hasGrown && !conversion.takes.empty()) conversions.push_back(conversion);
  }
  return conversions;
}

// What all bases deal in and do for a fee, at the prices that they really ask. Money is counted at its worth,
// so goods may be carried from one kind of it to another.
struct Trade {
  // For each item, the highest price that any buyer pays and the lowest that any trader asks: the
  // pair most favourable to someone trading between bases.
  std::map<Key, double> paid, asked;
  std::vector<economy::Conversion> work;

  void visit(const Base& base) {
    const double rate = base.getCurrencyWorth();
    main::baseNpc->updateObj(base);
    for (const Value& id : base["traderList"].items())
      for (const TradeRow& row : Trader(id).getProductDataList().rows) {
        // A first sighting starts at infinity, so that the minimum below takes the real price.
        // Prices are turned into worth by the base's currency and divided by the pack size, which
        // makes them comparable.
        double& least = asked.emplace(row.product.itemId, HUGE_VAL).first->second;
        least = std::min(least, row.price * rate / row.product.count);
      }
    for (const Value& id : base["buyerList"].items())
      for (const Buyer buyer(id); const Product& product : buyer.getProductObjList())
        paid[product.itemId] = std::max(paid[product.itemId], buyer.getPrice(product) * rate / product.count);
    for (const Value& id : base["workshopList"].items()) visit(Workshop(id));
  }
  void visit(const Workshop& workshop) {
    const auto fee = [&](double price) { return economy::Amount{{workshop.getCurrencyId()}, price}; };
    const std::string name = workshop.id().text();
    for (const WorkshopRow& row : workshop.getProductCraftList()) {
      // The work is built from a name and a record alone. The fee is added as one more thing
      // taken, so free material does not make the result free.
      work.push_back(conversionOf({name + " making " + row.id.text(), row.eventObj}));
      work.back().takes.push_back(fee(row.price));
    }
    // A repair gives back at most all the use that a new one has in it.
    for (const Value& product : workshop.getProductObjList())
      work.push_back({name + " mending " + product["id"].str(),
                      {fee(workshop.getRepairPrice(product, 100))},
                      {{{product["item"][1]}, 1}}});
  }
  // What nobody buys or sells may have almost any price.
  economy::Market operator()(Key id) const {
    // Money has one value both ways. For other goods a hundredth and a hundredfold stand in for
    // missing prices, which keeps a loop from closing through a sale that no base offers.
    const double worth = worthOf(id);
    if (Inventory::isMoney(id)) return {worth, worth, worth};
    return {worth, paid.contains(id) ? paid.at(id) : worth / 100,
            asked.contains(id) ? asked.at(id) : worth * 100};
  }
};

}  // namespace

// Even if everything could be bought and sold at the usual prices.
TEST_F(Catalogue, NoLoopOfMakingAndTradingGains) {
  // Only the worth is given, and the buying and selling prices are left to Market.
  const auto usual = [](Key id) { return economy::Market{worthOf(id)}; };
  for (const std::string& name : economy::findGain(ownConversions(), usual))
    demand(false, name, "is part of a loop that gains");
}

TEST_F(Catalogue, NoLoopThroughTheBasesGains) {
  Trade trade;
  // visit has to have seen all bases and the laboratory before prices are asked, as each visit can
  // still raise paid or lower asked.
  for (const Base& base : main::baseNpc->getBaseList()) trade.visit(base);
  trade.visit(Workshop("emba_laboratory"));
  // Plain buying and selling is checked by itself first; findGain then covers the loops that pass
  // through some work.
  for (const auto& [id, price] : trade.asked)
    demand(trade(id).paid <= price, id.text(), "can be sold for more than it is bought for");
  // The survivor's own doings join the work of the bases, so that a loop may run through both.
  for (const economy::Conversion& conversion : ownConversions()) trade.work.push_back(conversion);
  for (const std::string& name : economy::findGain(trade.work, trade))
    demand(false, name, "is part of a loop that gains");
}

TEST(Economy, LoopsThatGainAreFound) {
  using economy::Conversion;
  // An axe takes goods worth 2 + 2 * 7 = 16. Giving back exactly those is no gain, but 2.2 iron
  // for 2 grows with each round. A gem of 100 from two axes, 32 in goods, does not gain, while
  // from one axe it does: being worth more is not enough, the margin must be wide. Where either
  // gem or wood will do, the wood at 2 is what counts.
  const std::map<Key, double> worth = {{"wood", 2}, {"iron", 7}, {"axe", 20}, {"gem", 100}};
  const Conversion make{"make", {{{"wood"}, 1}, {{"iron"}, 2}}, {{{"axe"}, 1}}};
  const struct {
    Conversion other;
    bool gains;
  } cases[] = {
      {{"all back", {{{"axe"}, 1}}, {{{"wood"}, 1}, {{"iron"}, 2}}}, false},
      {{"more back", {{{"axe"}, 1}}, {{{"wood"}, 1}, {{"iron"}, 2.2}}}, true},
      {{"too dear to make", {{{"axe"}, 2}}, {{{"gem"}, 1}}}, false},
      {{"sells above all that was bought", {{{"axe"}, 1}}, {{{"gem"}, 1}}}, true},
      {{"from the cheapest of a kind", {{{"gem", "wood"}, 1}}, {{{"axe"}, 1}}}, true},
  };
  for (const auto& [other, gains] : cases)
    EXPECT_EQ(
        !economy::findGain({make, other}, [&](Key id) { return economy::Market{worth.at(id)}; }).empty(),
        gains)
        << other.name;
}

}  // namespace vastel
