/*
 * Trades with the people of a base and checks what changes hands: traders, buyers, workshops and
 * medics. Goods are put into a cart, which is then bought or sold as a whole, while crafts and
 * repairs go through craftMaster and are finished by letting its time run. Prices depend on worth,
 * lot and base, and access on reputation, level or need. The last test goes through the shipped
 * catalogues and looks for entries that name nothing or can't be reached.
 */
#include "rules/bases/trade.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/text.h"
#include "customer.h"
#include "fixture.h"
#include "rules/bases/nurse.h"
#include "rules/bases/workshop.h"
#include "rules/craft/craft_master.h"
#include "rules/items/itemlist.h"
#include "rules/quests/quest.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/game.h"
#include "test_items.h"

namespace vastel {
namespace {

using namespace customer;
using customer::give, customer::held;  // and not those of test_items.h
using testing::ElementsAre;
using testing::EndsWith;

Product goods(Key id) { return Product(main::traderProduct->get(id)); }
Product haul(Key id) { return Product(main::productSell->get(id)); }

// Returns a copy, since callers pass lists that are gone after the call. A missing id fails the
// test but yields an empty row, so the end of the list is not read.
template <class Row>
Row rowOf(const std::vector<Row>& rows, Key id) {
  const auto found = std::ranges::find(rows, id, &Row::id);
  EXPECT_NE(found, rows.end()) << id.text();
  return found == rows.end() ? Row() : *found;
}
std::vector<Key> idsOf(const std::vector<TradeRow>& rows) {
  std::vector<Key> ids;
  for (const TradeRow& row : rows) ids.push_back(row.product.id);
  return ids;
}

class Services : public testing::Test, protected HeadlessGame {
 protected:
  Services() { arrive("base_leningrad"); }
  // A day of work at once, enough for the crafts and repairs started here.
  static void finishWork() { main::craftMaster->tick(86400); }
};

TEST_F(Services, PricesFollowWorthLotsAndTheMoneyOfTheBase) {
  visit("base_sverdlovsk");
  const Trader west("trader_leningrad"), east("trader_sverdlovsk");
  EXPECT_EQ(west.getPrice(goods("sausage")), 40);
  // Five lots at 80 each, twice what the trader in Leningrad asks for one.
  EXPECT_EQ(east.getPrice(goods("sausage"), 5), 400);
  EXPECT_EQ(west.getPrice(goods("military_clothes")), 1000);
  EXPECT_EQ(west.getPrice(goods("gas")), 36);
  // Ten lots at 9: rounding comes before multiplying, so a large order is not cheaper by the lot.
  EXPECT_EQ(west.getPrice(goods("tt_ammo"), 10), 90) << "each lot is rounded up";

  const Buyer buyer("buyer_leningrad");
  EXPECT_EQ(buyer.getPrice(haul("alcohol")), 10);
  EXPECT_EQ(buyer.getPrice(haul("music_record")), 20);
  // A worth of nothing still brings 1 for each lot.
  EXPECT_EQ(buyer.getPrice(Product(listOf(R"({id= "dust", item= {"sand", 1}, itemWorth= 0})")), 7), 7);
}

TEST_F(Services, ATraderSellsHisStockOnceAndAKillKeepsTheDeal) {
  Trader trader("trader_leningrad");
  // One less than the ten sausages cost at 40 each, so the refusal below names a lack of 1 and
  // neither goods nor money move.
  setMoney(399);
  trader.addProductCart(goods("sausage"), 100);
  EXPECT_EQ(trader.getCartPriceAll(), 400) << "no more than his ten";
  EXPECT_FALSE(trader.checkAddProductCart(goods("sausage")));
  EXPECT_THAT(trader.checkBuyCartAll().reason, EndsWith(" x1"));
  trader.buyCartAll();
  EXPECT_EQ(held("sausage"), 0);
  EXPECT_EQ(money(), 399);

  setMoney(450);
  trader.buyCartAll();
  EXPECT_TRUE(trader.getProductCartList().empty());
  EXPECT_THAT(trader.getSoldItemList(), ElementsAre(Key("sausage")));
  EXPECT_EQ(main::character->get("traderAnalyticsTable", "trader_leningrad", "food").number(), 400);
  // No save is asked for here: the deal has to be on disk by itself before the game is killed.
  engine::advance(200);
  kill();
  launch();
  main::game->start({});
  EXPECT_EQ(held("sausage"), 10);
  EXPECT_EQ(money(), 50);
  // Built anew after the launch, so the empty stock comes from the save and not from the object
  // that sold it.
  EXPECT_EQ(Trader("trader_leningrad").getQuantity(goods("sausage")), 0);
}

TEST_F(Services, ACartBuysWhatIsStillToBeHadAndKeepsTheRest) {
  Trader trader("trader_leningrad");
  setMoney(5000);
  for (const Key id : {Key("vodka"), Key("axe"), Key("military_clothes")})
    trader.addProductCart(goods(id), 5);
  // Changed behind the cart's back, so buying must look at the stock again. The table holds what
  // has been sold and not what is left: with 3 noted two vodkas can still be had, and with 1 no
  // axe.
  trader.getObjInfo().set("productTable", listOf("{vodka= 3, axe= 1}"));
  trader.buyCartAll();
  EXPECT_EQ(held("vodka"), 2);
  EXPECT_EQ(money(), 5000 - 2 * 48);
  // The military clothes stay in the cart because they ask for a better name than the customer
  // has.
  EXPECT_THAT(idsOf(trader.getProductCartList()), ElementsAre(Key("axe"), Key("military_clothes")));
}

TEST_F(Services, ACartHoldsTwelveKinds) {
  Trader trader("trader_leningrad");
  const std::vector<Product> all = trader.getProductObjList();
  for (size_t at = 0; at < 12; ++at) trader.addProductCart(all[at]);
  EXPECT_FALSE(trader.checkAddProductCart(all[12]));
  // Allowed with the cart full, so the limit is on kinds and not on lots.
  EXPECT_TRUE(trader.checkAddProductCart(goods("tt_ammo")));
  trader.removeProductCart(all[0], 20);
  EXPECT_TRUE(trader.checkAddProductCart(all[12]));
}

TEST_F(Services, WhatAsksForABetterNameComesLastInEveryOrder) {
  const Trader trader("trader_leningrad");
  for (const Key sort : {Key("price"), Key("type"), Key("quantity")})
    for (const bool isDesc : {false, true}) {
      // Asks for the tail of the list, where the two closed products must stand whatever the
      // sorting. Fifteen to a page leaves them on the third.
      const TradePage page = trader.getProductDataList(
          {.sortId = sort, .isDesc = isDesc, .from = 33, .to = 45, .cellCount = 15});
      EXPECT_THAT(idsOf(page.rows), ElementsAre(Key("military_clothes"), Key("flashlight")));
      EXPECT_EQ(page.pageCount, 3);
    }
  // With the better name the clothes are sorted like the rest and, as the dearest, come first.
  trader.getBaseNpc().setReputation(50);
  EXPECT_EQ(trader.getProductDataList({.sortId = "price", .isDesc = true}).rows[0].product.id,
            Key("military_clothes"));
}

TEST_F(Services, ABuyerTakesWholeLotsWithinHisBudget) {
  Buyer buyer("buyer_leningrad");
  give("lead", 150);
  give("jewelry", 12);
  // Five lots are asked for but one fits: lead goes by the hundred, and the 50 left over make no
  // lot, hence quantity 0 beside quantityAll 50.
  buyer.addProductCart(haul("lead"), 5);
  const TradeRow left = buyer.getProductDataList({.sortId = "price"}).rows.front();
  EXPECT_EQ(left.product.id, Key("lead"));
  EXPECT_EQ(left.quantity, 0);
  EXPECT_EQ(left.quantityAll, 50);
  EXPECT_FALSE(buyer.checkAddProductCart(haul("lead")));

  buyer.addProductCart(haul("jewelry"), 12);
  // The budget is 2000. One lot of lead at 4 and twelve pieces of jewelry at 180 make 2164, which
  // is 164 too much. With eleven the cart comes to 1984 and 16 remain.
  EXPECT_THAT(buyer.checkSellCartAll().reason, EndsWith(" x164"));
  buyer.removeProductCart(haul("jewelry"));
  buyer.sellCartAll();
  EXPECT_EQ(held("lead"), 50);
  EXPECT_EQ(held("jewelry"), 1);
  EXPECT_EQ(money(), 1984);
  EXPECT_EQ(buyer.getCurrency(), 16);

  visit("base_omsk").setReputation(1e6);
  EXPECT_EQ(Buyer("buyer_omsk").getCurrency(), 20000) << "the last budget serves all higher levels";
}

TEST_F(Services, ABuyersOwnPriceTakesThePlaceOfTheCommonOne) {
  main::productSell->init(listOf(R"({id= "dear_salt", item= {"salt", 1}, itemWorth= 50})"));
  // The Value made here refers to the buyer's own record, so setting a field changes what Buyer
  // reads next.
  Value(main::buyer->get("buyer_leningrad")).set("addProducts", Value::list({"dear_salt"}));
  const std::vector<Product> all = Buyer("buyer_leningrad").getProductObjList();
  // One entry for salt, the buyer's own at the end: the common product for the same item is left
  // out.
  EXPECT_EQ(std::ranges::count(all, Key("salt"), &Product::itemId), 1);
  EXPECT_EQ(all.back().id, Key("dear_salt"));
}

TEST_F(Services, SalesCountForQuests) {
  main::quest->init(listOf(
      R"({id= "t_sell", stepList= {{}, {needBuyerSell= {{"all", "gas", 2000}}}, {notCheckStep= true}}})"));
  main::quest->addQuest({.id = "t_sell"});
  give("gas", 2000);
  Buyer buyer("buyer_leningrad");
  // The quest wants 2000 gas in all. The first sale falls short and leaves it at step 1, the
  // second completes the sum, so separate carts are added up.
  for (const int step : {1, 2}) {
    buyer.addProductCart(haul("gas"));
    buyer.sellCartAll();
    EXPECT_EQ(main::quest->getStepId("t_sell"), step);
  }
}

TEST_F(Services, AnUpgradeIsPaidInFullOrNotAtAll) {
  Workshop workshop("workshop_leningrad");
  EXPECT_EQ(workshop.checkAccessUpgrade().reason, tr("not_enough_reputation"));
  EXPECT_EQ(rowOf(workshop.getProductCraftList(), "pps").access.reason,
            tr("needWorkshopLevel", {{"num", 2}}));
  workshop.getBaseNpc().setReputation(100);
  EXPECT_TRUE(workshop.checkAccessUpgrade());

  const double before = main::character->get("seconds").number();
  setMoney(50);
  give("trapie", 15);
  give("coal", 3);
  // One coal is missing, and then neither the money nor the 15 trapie may be touched: 50 + 15 =
  // 65.
  EXPECT_FALSE(workshop.ubgrade());
  EXPECT_EQ(workshop.getLevel(), 1);
  EXPECT_EQ(money() + held("trapie"), 65);

  give("coal", 1);
  EXPECT_TRUE(workshop.ubgrade());
  // None of the three can be negative, so a sum of 0 shows that each has been used up.
  EXPECT_EQ(money() + held("trapie") + held("coal"), 0);
  // The four hours pass on the character's clock within the call; there is no work to finish
  // afterwards.
  EXPECT_EQ(main::character->get("seconds").number(), before + 14400);
  EXPECT_TRUE(rowOf(workshop.getProductCraftList(), "pps").access);
  EXPECT_TRUE(main::craft->check({.event = listOf(R"({needWorkshopLevel= {{"workshop_leningrad", 2}}})")}));
  EXPECT_FALSE(workshop.checkAccessUpgrade());
  EXPECT_FALSE(workshop.ubgrade());
}

TEST_F(Services, AWorkshopsOwnEntriesOverruleTemplatesAndProducts) {
  // need= false strikes out the need that the template brings. Of the three crafts two give no
  // row: one asks for a level the shed can't reach, the other names no known product.
  main::workshop->init(
      listOf(R"({id= "t_shed", levelList= {{template= "workshop_3", need= false}}, craftList= {
    {id= "tt_ammo", itemWorth= 30, item= {"tt_ammo", 10}, need= {{"gold", 1}}}, {id= "pm", needLevel= {99}}, {id= "none"}}})"));
  const Workshop shed("t_shed");
  EXPECT_EQ(shed.getLevelPrice(1), 60);
  EXPECT_EQ(shed.getUpgradeEvent(1)["need"].length(), 0);
  const std::vector<WorkshopRow> rows = shed.getProductCraftList();
  ASSERT_EQ(rows.size(), 1u);

  setMoney(130);
  give("gold", 3);
  // Each run costs 60 and one gold. Three would need 180 of the 130 at hand, so money and not gold
  // is the reason for the refusal; two leave 10 and one gold.
  EXPECT_FALSE(main::craftMaster->start({.event = rows[0].eventObj, .iterations = 3}));
  EXPECT_TRUE(main::craftMaster->start({.event = rows[0].eventObj, .iterations = 2}));
  finishWork();
  EXPECT_EQ(held("tt_ammo"), 20);
  EXPECT_EQ(held("gold"), 1);
  EXPECT_EQ(money(), 10);
}

TEST_F(Services, AWorkshopThatMovesTakesTheMoneyOfItsNewBase) {
  main::craft->run({.event = listOf(R"({setWorkshopBase= {"workshop_leningrad", "base_omsk"}})")});
  // The same step is paid with 50 in the upgrade test, where the workshop is still in its first
  // base.
  EXPECT_EQ(Workshop("workshop_leningrad").getLevelPrice(1), 100);
}

TEST_F(Services, ARepairMendsTheWorstPieceForItsWear) {
  Workshop workshop("workshop_leningrad");
  const Value dear = listOf(R"({item= {"pm", 1}, itemWorth= 200})");
  EXPECT_EQ(workshop.getRepairPrice(dear, 50), 220);
  // In proportion to the first price this would be 8.8, so a slight repair costs more than its
  // share.
  EXPECT_EQ(workshop.getRepairPrice(dear, 2), 20);

  // Two pieces of one kind share a row, which goes by the worse one. Its repair costs 77: with 76
  // one is missing, and of 80 three remain.
  main::inventory->add({.id = "pm", .depreciation = 1});
  main::inventory->add({.id = "pm", .depreciation = 50});
  give("ozk", 1);
  EXPECT_FALSE(rowOf(workshop.getProductRepairList(), "ozk").access);
  setMoney(76);
  const WorkshopRow worn = rowOf(workshop.getProductRepairList(), "pm");
  EXPECT_THAT(workshop.checkRepair(worn).reason, EndsWith(" x1"));
  setMoney(80);
  workshop.repair(worn);
  EXPECT_EQ(money(), 80) << "it is paid when it is done";
  finishWork();
  EXPECT_EQ(money(), 3);
  // The piece worn by 1 is still there but is too good to be repaired.
  EXPECT_EQ(workshop.checkRepair(rowOf(workshop.getProductRepairList(), "pm")).reason,
            tr("console.notRepair"));
}

TEST_F(Services, AMedicAsksForAsMuchAsThereIsToHeal) {
  Nurse nurse("nurse_default", "base_leningrad");
  const double full = main::calculate->getMax("hp");
  // Damage is rounded to whole points: 0.4 leaves the row closed and 0.6 opens it, both at the
  // lowest price of 20. The values stay set, so after the loop 40 hp are missing and radiation is
  // 17.
  const struct {
    Key stat;
    double value;
    int heal;
    double price;
    bool isOpen;
  } cases[] = {{"hp", full - 0.4, 1, 20, false},
               {"hp", full - 0.6, 1, 20, true},
               {"hp", full - 40, 1, 160, true},
               {"radiation", 0.5, 2, 20, false},
               {"radiation", 17, 2, 205, true}};
  for (const auto& [stat, value, heal, price, isOpen] : cases) {
    main::character->edit(stat, value);
    const HealRow row = rowOf(nurse.getProductCraftList(), heal);
    EXPECT_EQ(row.price, price) << value;
    EXPECT_EQ(row.access.isAllowed, isOpen) << value;
  }

  EXPECT_EQ(nurse.getProductCraftList()[2].access.reason, tr("fullhealth"));
  main::disease->add({.id = "food_poison"});
  const std::vector<HealRow> rows = nurse.getProductCraftList();
  // Pays for the first two rows and leaves 29, one short of the 30 that the cure costs.
  setMoney(160 + 205 + 29);
  EXPECT_TRUE(nurse.runCraftEvent(rows[0].eventObj));
  EXPECT_TRUE(nurse.runCraftEvent(rows[1].eventObj));
  EXPECT_FALSE(nurse.runCraftEvent(rows[2].eventObj));
  // Access tells whether there is something to heal and not whether it can be paid.
  EXPECT_TRUE(nurse.getProductCraftList()[2].access);
  setMoney(30);
  EXPECT_TRUE(nurse.runCraftEvent(rows[2].eventObj));
  EXPECT_EQ(main::character->get("hp").number(), main::calculate->getMax("hp"));
  EXPECT_EQ(main::character->get("radiation").number(), 0);
  EXPECT_FALSE(nurse.getProductCraftList()[2].access);
}

// Whatever the lists name exists, and can be reached with the reputation that its base has to give.
TEST_F(Services, TheCataloguesAreWhole) {
  for (const ProductCatalogue* products : {main::traderProduct.get(), main::productSell.get(),
                                           main::productCraft.get(), main::productRepair.get()})
    for (const auto& [id, product] : products->getAll()) {
      EXPECT_TRUE(main::itemlist->get(product["item"][1])) << id.text();
      // A need may name a tag instead of an item, so it is enough that something answers to it.
      for (const Value& need : product["need"].items())
        EXPECT_FALSE(main::itemlist->tag.getItemList(need[1]).empty()) << id.text();
    }
  for (const auto& [id, workshop] : main::workshop->getAll()) {
    for (const Value& step : workshop["levelList"].items()) {
      EXPECT_TRUE(step["need"] && step["itemWorth"]) << id.text();
      for (const Value& need : step["need"].items())
        EXPECT_FALSE(main::itemlist->tag.getItemList(need[1]).empty()) << id.text() << ": " << need[1].str();
    }
    const std::vector<WorkshopRow> rows = Workshop(id).getProductCraftList();
    // A craft that is unknown or out of reach gives no row, so equal counts show that none was
    // lost.
    ASSERT_EQ(std::ssize(rows), workshop["craftList"].length()) << id.text();
    // The last row asks for the highest level, so even the final upgrade opens something.
    EXPECT_EQ(rows.back().workshopLevel, Workshop(id).getLevelMax()) << id.text();
  }
  int traders = 0;
  for (const Base& base : main::baseNpc->getBaseList()) {
    const int best = base.getReputationList().length();
    for (const Value& id : base["traderList"].items()) {
      // A trader is counted if the first buyer of his base exists as well.
      traders += Trader(id).record && Buyer(base["buyerList"][1]).record;
      for (const Product& product : Trader(id).getProductObjList())
        EXPECT_LE(product.reputationLevel, best) << id.str() << " " << product.id.text();
    }
    for (const Value& entry : base["workshopList"].items()) {
      const Workshop workshop(entry.isTable() ? entry["id"] : entry);
      EXPECT_TRUE(workshop.record) << base.id().text();
      // A level's object holds what it takes to leave that level, so the last one belongs to the
      // level below the highest.
      EXPECT_LE(workshop.getLevelObj(workshop.getLevelMax() - 1)["reputationLevel"].whole(), best)
          << base.id().text();
    }
  }
  EXPECT_EQ(traders, 21);
}

}  // namespace
}  // namespace vastel
