/*
 * Tests the people who offer services at a base: trader, buyer, workshop, laboratory and medic.
 * The fixture brings the survivor to one base, and each test opens a screen with the record of its
 * service and presses its buttons directly. Carts and shelves are read from the tables that the
 * screens keep, prices and totals from their badges, and refusals from the warnings that the
 * animations have noted. Many of the numbers come from one another, such as price, balance and
 * what is missing.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/list_text.h"
#include "base/text.h"
#include "customer.h"
#include "rules/bases/nurse.h"
#include "rules/bases/trade.h"
#include "rules/bases/workshop.h"
#include "rules/craft/craft_master.h"
#include "rules/survivor/character.h"
#include "screens/shown_game.h"

namespace vastel {
namespace {

using namespace customer;
using testing::ElementsAre;
using testing::EndsWith;

class ServiceScreens : public testing::Test, protected ShownGame {
 protected:
  // Arriving may itself play animations. They are forgotten here, so that the warnings found later
  // come from the test.
  ServiceScreens() {
    arrive("base_leningrad");
    animations().played.clear();
  }
  // Each kind of screen expects its service under another field name, such as "traderObj" or
  // "nurseObj".
  static void open(Key id, Key field, const Value& service) {
    main::interface->open(id, Value::record({{field, service}, {"baseId", "base_leningrad"}}));
  }
  static void openTrader() { open("npc_trader", "traderObj", main::trader->get("trader_leningrad")); }
  static void tap(const Widget& button) { main::button->run(button); }
  static void tap(const char* id) { tap(main::button->getObj(Value(id))); }
  // Looks the entry up again at each call, so the result is false once the goods have left that
  // table.
  static Widget kept(Key id, Key table, Key entry) { return Widget(screen(id)(table)[entry]); }
  static std::string said(const Widget& badge) { return badge["text"].getText(); }
  static std::vector<Widget> cards(Key id) { return ScrollWidget(screen(id)["list"]).rows(); }
};

TEST_F(ServiceScreens, GoodsGoIntoTheCartAndBackInSteps) {
  setMoney(100);
  openTrader();
  const Screen& counter = screen("npc_trader");
  tap(kept("npc_trader", "traderTable", "tt_ammo"));
  // The first tap put 1 into the cart and this button adds 20, so 21 of the 500 are there and 479
  // stay on the shelf.
  tap("btr_amount2");
  EXPECT_EQ(kept("npc_trader", "cartTable", "tt_ammo")["count"].getText(), "21");
  EXPECT_EQ(kept("npc_trader", "traderTable", "tt_ammo")["count"].getText(), "479");
  // One costs 9, so 21 cost 189. That is more than the 100 he has, 89 are missing, and the warning
  // names the same 89.
  EXPECT_EQ(said(counter["total"]), "> 100");
  EXPECT_EQ(said(Widget(counter["cart"]("strip"))["balance"]), "-89");
  tap("btr_buy");
  EXPECT_THAT(animations().texts("warning"), ElementsAre(EndsWith(" x89")));

  // A tap in the cart takes 1 back and the smaller step 5 each time: 21 - 1 - 5 - 5 = 10, which
  // cost 90.
  tap(kept("npc_trader", "cartTable", "tt_ammo"));
  tap("btr_amount1");
  tap("btr_amount1");
  EXPECT_EQ(said(counter["total"]), "90");
  tap("btr_buy");
  EXPECT_EQ(held("tt_ammo"), 10);
  EXPECT_EQ(money(), 10);
  // After the purchase nothing is selected, so the buttons for amounts are hidden.
  EXPECT_FALSE(counter["amount1"]->isVisible);
}

TEST_F(ServiceScreens, PagesGoRoundAndClosingEmptiesTheCart) {
  openTrader();
  tap(kept("npc_trader", "traderTable", "telega"));
  EXPECT_FALSE(screen("npc_trader")["amount1"]->isVisible) << "he has only one";
  // Going back from the first page leads to the last.
  tap("btr_prev_page");
  EXPECT_EQ(screen("npc_trader")["page"].getText(), "3/3");
  // The cart still holds just the cart bought as "telega", since the locked clothes don't follow
  // it.
  tap(kept("npc_trader", "traderTable", "military_clothes"));
  EXPECT_EQ(screen("npc_trader")("cartTable").count(), 1) << "what is locked stays on the shelf";
  // Sorting moves goods between pages, so the view returns to the first.
  tap("btr_sort");
  EXPECT_EQ(screen("npc_trader")["page"].getText(), "1/3");
  // Closing gives the goods back and leads to the base's list of people, not out of the base.
  screens().closeCurrentInterface();
  EXPECT_TRUE(Trader("trader_leningrad").getProductCartList().empty());
  EXPECT_TRUE(isOpen("base_npc"));
}

TEST_F(ServiceScreens, WhatIsSoldLeavesTheShelf) {
  give("jewelry", 12);
  open("npc_buyer", "buyerObj", main::buyer->get("buyer_leningrad"));
  tap(kept("npc_buyer", "traderTable", "jewelry"));
  // With 12 pieces at hand the step of 20 isn't offered.
  EXPECT_FALSE(screen("npc_buyer")["amount2"]->isVisible);
  // 1 + 5 + 5 makes 11, and the third press takes just the 1 that is left, so the shelf is empty.
  for (int times = 0; times < 3; ++times) tap("bb_amount1");
  EXPECT_FALSE(kept("npc_buyer", "traderTable", "jewelry"));
  // A piece brings 180, so 12 come to 2160, which is 160 more than the buyer's 2000.
  EXPECT_EQ(said(Widget(screen("npc_buyer")["cart"]("strip"))["funds"]), "-160");
  // With one piece taken back, 11 * 180 = 1980 is within his means, and the twelfth stays with the
  // player.
  tap(kept("npc_buyer", "cartTable", "jewelry"));
  tap("bb_sell");
  EXPECT_EQ(money(), 1980);
  EXPECT_EQ(kept("npc_buyer", "traderTable", "jewelry")["count"].getText(), "1");
}

TEST_F(ServiceScreens, TooLittleForALotStaysAndHeHearsWhatIsMissing) {
  give("lead", 163);
  open("npc_buyer", "buyerObj", main::buyer->get("buyer_leningrad"));
  // Lead goes in lots of 100. The second lot would need 200, and 200 - 163 = 37 are missing, so
  // the cart keeps the first.
  for (int times = 0; times < 2; ++times) tap(kept("npc_buyer", "traderTable", "lead"));
  EXPECT_THAT(animations().texts("warning"), ElementsAre(EndsWith(" x37")));
  EXPECT_EQ(kept("npc_buyer", "cartTable", "lead")["count"].getText(), "100");
}

TEST_F(ServiceScreens, WithoutAServiceTheyStayEmptyAndClose) {
  for (const Key id : {Key("npc_trader"), Key("npc_buyer"), Key("npc_workshop"), Key("npc_workshop_lab"),
                       Key("npc_medic")}) {
    // Opened without any record, a screen has to stand all its buttons being pressed. Those for
    // closing are left out, since the loop would lose its screen.
    main::interface->open(id);
    engine::advance(10'000);
    for (const Key button : main::button->getFindButton(screen(id).group))
      if (!button.name().ends_with("close")) tap(main::button->getObj(button));
    screens().closeCurrentInterface();
    EXPECT_FALSE(isOpen(id) || isOpen("base_npc")) << id.text();
  }
}

TEST_F(ServiceScreens, CardsComeOneByOneAndARepairShowsWhenItIsDone) {
  setMoney(100);
  main::inventory->add({.id = "pm", .depreciation = 50});
  open("npc_workshop", "workshopObj", main::workshop->get("workshop_leningrad"));
  // The cards come one after another, and only two are there at 200. Changing the page empties the
  // list at once.
  engine::advance(200);
  EXPECT_EQ(cards("npc_workshop").size(), 2u);
  tap("nw_repair");
  EXPECT_TRUE(cards("npc_workshop").empty());
  engine::advance(1000);
  const Widget pistol = cards("npc_workshop").front();
  EXPECT_EQ(said(pistol["price"]), "77");
  // The repair costs the 77 on the badge: 100 - 77 = 23.
  tap(pistol);
  // The same card is kept throughout, so its badge has to change in place as the work goes on,
  // without a new card.
  main::craftMaster->tick(3600);
  EXPECT_EQ(money(), 23);
  EXPECT_EQ(said(pistol["price"]), "20");
  tap("nw_production");
  // Closed right after the change of page, while its cards are still due. They must not look for
  // the screen that has gone.
  tap("nw_close");
  engine::advance(1000);
}

TEST_F(ServiceScreens, AnUpgradeUnlocksItsProducts) {
  open("npc_workshop", "workshopObj", main::workshop->get("workshop_leningrad"));
  engine::advance(1000);
  // Reputation is asked for before the sheet with the costs opens at all.
  tap("nw_update");
  EXPECT_THAT(animations().texts("warning"), ElementsAre(tr("not_enough_reputation")));
  visit("base_leningrad").setReputation(100);
  setMoney(50);
  give("trapie", 15);
  tap("nw_update");
  // Money and one material are there but the coal isn't, so the sheet stays and the last product
  // keeps its lock.
  tap("nwu_upgrade");
  EXPECT_TRUE(isOpen("npc_workshop_upgrade")) << "the coal is missing";
  EXPECT_TRUE(cards("npc_workshop").back()["lock"]->isVisible);
  give("coal", 4);
  // With the coal the sheet closes, the lock goes without the workshop being opened again, and
  // there is no further upgrade.
  tap("nwu_upgrade");
  EXPECT_FALSE(isOpen("npc_workshop_upgrade"));
  EXPECT_FALSE(cards("npc_workshop").back()["lock"]->isVisible);
  EXPECT_EQ(screen("npc_workshop")["upgrade"]["error"].getText(), tr("ap_max"));
}

TEST_F(ServiceScreens, ALaboratoryClosesWhenItsBaseNoLongerOffersIt) {
  Value base = visit("base_leningrad").record;
  // The base now offers just the laboratory, and only to someone who has gold.
  base.set("workshopList",
           readList(R"(return {{id= "emba_laboratory", eventForAccess= {need= {{"gold", 1}}}}})").value);
  // The gold is given before the visit, so that access is granted when the screen opens.
  give("gold", 1);
  visit("base_leningrad");
  open("npc_workshop_lab", "workshopObj", main::workshop->get("emba_laboratory"));
  EXPECT_EQ(said(screen("npc_workshop_lab")["research"]), "1/17");
  EXPECT_EQ(screen("npc_workshop_lab")("dotTable").count(), 6);
  tap("nwl_update");
  // Without the gold the next update takes access away. The upgrade sheet lying over the
  // laboratory has to close with it, and the list of people remains.
  main::inventory->removeItem("gold");
  main::interface->update("npc_workshop_lab");
  EXPECT_FALSE(isOpen("npc_workshop_lab") || isOpen("npc_workshop_upgrade"));
  EXPECT_TRUE(isOpen("base_npc"));
}

TEST_F(ServiceScreens, AMedicIsPaidOnlyForWhatThereIsToHeal) {
  setMoney(300);
  main::character->edit("radiation", 17);
  open("npc_medic", "nurseObj", main::nurse->get("nurse_default"));
  const Widget card = kept("npc_medic", "actionTable", 2);
  EXPECT_EQ(said(card["price"]), "205");
  // The first tap pays 205 of the 300. The second finds the radiation already healed and takes
  // nothing, so 95 are left.
  tap(card);
  tap(card);
  EXPECT_EQ(money(), 95);
  EXPECT_TRUE(card["healAction"].getPress());
  // Health is checked before money, so he hears that he is well and not that he is too poor.
  tap(kept("npc_medic", "actionTable", 1));
  EXPECT_THAT(animations().texts("warning"), ElementsAre(tr("iAmHealthy")))
      << "though he could not pay either";
}

}  // namespace
}  // namespace vastel
