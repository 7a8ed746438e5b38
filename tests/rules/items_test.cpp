/*
 * Tests how things are held, laid down, worn out, spent, worn and described, on a small catalogue
 * made for it. Stacks live either with the survivor or in the stash of a place; the helpers `give`
 * and `lay` fill the two, and `held` and `lying` read back the wear. Calculations and equipment
 * build on what the inventory finds, so many tests change a stack and then look at speed, light or
 * a slot. The last group but two runs on the shipped catalogue instead, to check a new survivor's
 * kit.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <map>

#include "base/constants.h"
#include "base/content.h"
#include "base/helpers.h"
#include "base/json.h"
#include "base/text.h"
#include "fixture.h"
#include "rules/battle/battle.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/items/item_editor.h"
#include "rules/items/itemlist.h"
#include "rules/places/location.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/game.h"
#include "services/sound/surroundings.h"
#include "services/storage/cache.h"
#include "test_items.h"

namespace vastel {

using testing::DoubleNear;
using testing::ElementsAre;

class ItemsTest : public testing::Test, protected HeadlessGame {
 protected:
  // The survivor comes first and the small catalogue after him. Tests count from empty hands, as
  // movesKeepCount does when it starts each tally at zero. Items with `singleDepreciation` wear
  // piece by piece, the others share one wear for the whole stack.
  ItemsTest() {
    main::character->createNew({});
    useItems(R"({
      {id= "bread", weight= 500, tagList= {"food"}, events= {eat= {isSpent= true, character= {food= 25}}}},
      {id= "wood", weight= 1000}, {id= "rope"}, {id= "glass"}, {id= "bint"}, {id= "tt_ammo"},
      {id= "axe", weight= 1500, singleDepreciation= true}, {id= "shovel", singleDepreciation= true},
      {id= "hammer", tagList= {"tools_tag"}}, {id= "tools_kit", tagList= {"tools_tag"}, priority= 2},
      {id= "knife", tagList= {"weapon"}, singleDepreciation= true}, {id= "gunpowder_grenade"},
      {id= "pm", tagList= {"weapon"}, ammo= {"tt_ammo", 1}}, {id= "tt", tagList= {"weapon"}, ammo= {"tt_ammo", 1}},
      {id= "ordinary_clothes", tagList= {"wear", "armor"}, armor= 4},
      {id= "leather_armor", tagList= {"wear", "armor"}, armor= 14, armorLoss= 0.5},
      {id= "bag1", tagList= {"wear", "backpack"}, events= {workload= {value= 10000}}},
      {id= "torch", singleDepreciation= true, events= {heroLight= {value= 0.35}}},
      {id= "flashlight1", events= {heroLight= {value= 0.45}}},
      {id= "bicycle", tagList= {"wear", "transport_tag"},
        events= {speedTransport= {value= 14}, workloadTransport= {value= 35000}}},
      {id= "moto", tagList= {"wear", "transport_tag"}, events= {speedTransport= {value= 45}}},
      {id= "fireplace", alwaysOnDrop= true}})");
  }
  // An item that is made for a test.
  static Value item(const char* id, std::initializer_list<Field> fields = {}) {
    Value record = Value::record(fields);
    // Set after the other fields, so the id is the argument whatever the fields say.
    record.set("id", id);
    record = main::itemlist->init(record);
    // Tags are indexed apart from the records, and the inventory keeps a view of its stacks.
    // Without renewing both, a search by tag would miss the new item, and stacks of a formerly
    // unknown id would stay unseen.
    main::itemlist->tag.initAll();
    main::inventory->clearMatrix();
    return record;
  }
  Inventory& inventory = *main::inventory;
};

TEST_F(ItemsTest, stacksWearAsAWholeOrByPiece) {
  lay("wood", 3, 10);
  give("wood", 5, 60);
  // A common wear is averaged by number: three pieces at 10 and two at 60 give (30 + 120) / 5 = 30
  // on the ground. The rest in hand keeps its 60.
  EXPECT_TRUE(inventory.dropItem({.id = "wood", .quantity = 2}));
  EXPECT_EQ(inventory.getDropCount("wood"), 5);
  EXPECT_THAT(lying("wood"), ElementsAre(30));
  EXPECT_THAT(held("wood"), ElementsAre(60));
  give("rope", 2);
  give("rope", 1, 33.3333);
  // Two new pieces and one at 33.3333 average 11.1111, which is kept to three decimals.
  EXPECT_THAT(held("rope"), ElementsAre(11.111));

  // `depList` names only worn pieces, so three of the five axes are new. The most worn one is
  // dropped first.
  inventory.add({.id = "axe", .quantity = 5, .depList = Value::list({90, 40})});
  inventory.dropItem({.id = "axe"});
  EXPECT_THAT(lying("axe"), ElementsAre(90));
  EXPECT_THAT(held("axe"), ElementsAre(40));
  inventory.dropItem({.id = "axe", .quantity = 4});
  EXPECT_THAT(lying("axe"), ElementsAre(90, 40));
  EXPECT_FALSE(inventory.getItem("axe"));
  give("shovel", 1, 50);
  inventory.add({.id = "shovel", .quantity = 3, .depList = Value::list({20, 35})});
  // The lists are merged with the most worn in front. The fourth shovel is new and has no entry.
  EXPECT_THAT(held("shovel"), ElementsAre(50, 35, 20));
}

TEST_F(ItemsTest, refusesWhatCannotMove) {
  item("rooted", {{"alwaysOnDrop", true}});
  item("dear", {{"notDrop", true}});
  give("dear", 2);
  // Laying something down can found a camp, so the number of places shows whether a refusal came
  // before that.
  const int places = main::character->get("my_places").length();
  EXPECT_FALSE(inventory.dropItem({.id = "dear"}));
  EXPECT_FALSE(inventory.dropItem({.id = "wood"}));
  EXPECT_FALSE(inventory.dropItem({.id = "no_such_thing"}));
  EXPECT_EQ(main::character->get("my_places").length(), places) << "a refusal makes no camp";
  // What is always on the ground goes there even when it is given to the survivor, and can't be
  // picked up.
  give("rooted", 1);
  EXPECT_EQ(inventory.getDropCount("rooted"), 1);
  EXPECT_FALSE(inventory.pickUpItem({.id = "rooted"}));
  give("wood", 3);
  // Less than one piece is refused, while more than there is means all of it.
  EXPECT_FALSE(inventory.dropItem({.id = "wood", .quantity = 0.5}));
  EXPECT_TRUE(inventory.dropItem({.id = "wood", .quantity = 99}));
  EXPECT_EQ(inventory.getItemCountAll("wood"), 3);
}

TEST_F(ItemsTest, campLivesAsLongAsItsStash) {
  const int before = main::character->get("my_places").length();
  give("wood", 2);
  inventory.dropItem({.id = "wood", .quantity = 2});
  ASSERT_EQ(main::character->get("my_places").length(), before + 1);
  // Laying things down in the open makes a camp, and its id is the key of the stash.
  const Key camp = main::cache->get("area")["id"];
  EXPECT_TRUE(main::character->get("droplist", camp));
  inventory.pickUpAll();
  EXPECT_EQ(inventory.getItemCount("wood"), 2);
  EXPECT_FALSE(main::character->get("droplist", camp));
  EXPECT_EQ(main::character->get("my_places").length(), before);

  inventory.dropItem({.id = "wood", .quantity = 2});
  // The survivor is elsewhere when the stash is emptied, so the camp must go by its stash and not
  // by where he stands.
  main::character->teleportToArea({.areaId = "murmansk"});
  inventory.removeItem("wood");  // as a second death takes the first one's grave
  EXPECT_EQ(main::character->get("my_places").length(), before);
}

// Whatever is done with them, pieces are neither made nor lost.
TEST_F(ItemsTest, movesKeepCount) {
  const std::vector<Key> ids = {"wood", "axe", "knife", "bint", "torch", "bread", "fireplace", "tt_ammo"};
  // A tally kept beside the game. Only the rounds that add pieces change it; all the others just
  // move them.
  std::map<Key, double> owned;
  // A fixed seed, so a failure comes again in the same round.
  Random random(7);
  const std::vector<Key> places = {"here1", "here2"};
  const auto some = [&](const auto& list) {
    // `draw` answers from 1 up to its argument, and the index begins at 0.
    return list[static_cast<size_t>(random.draw(int(list.size())) - 1)];
  };
  for (int round = 0; round < 10'000; ++round) {
    const Key id = some(ids);
    // From 0 to 11, so that moving or adding nothing is tried as well.
    const double quantity = random.draw(12) - 1;
    // At most 99: a piece at 100 would break, and the count would rightly fall below the tally.
    const double worn = random.draw(100) - 1;
    const bool isDrop = random.draw(2) == 1;
    // Two times in three no place is named, and the call has to find its own.
    const Key place = random.draw(3) == 1 ? some(places) : Key();
    switch (random.draw(8)) {
      case 1:
        isDrop ? inventory.putItemTo({.id = id, .quantity = quantity, .areaId = place, .depreciation = worn})
               : give(id, quantity, worn);
        owned[id] += quantity;
        break;
      case 2:
        // Moving everything at once is rare, so that stacks have time to spread over several
        // places in between.
        if (round % 50 == 0) isDrop ? inventory.dropItemAll() : inventory.pickUpAll();
        break;
      case 3:
        // Moves towards a certain stack instead of letting the inventory choose one. There may be
        // none of this id yet.
        if (const Value info = inventory.getItem(id).info)
          inventory.replace({.id = id, .quantity = quantity, .fromDrop = true, .info1 = info});
        break;
      default:
        inventory.replace({.id = id,
                           .quantity = quantity,
                           .fromDrop = isDrop,
                           .areaId = place,
                           .notCheck = random.draw(2) == 1});
    }
    // Counting everywhere is done in every hundredth round only, which makes a hundred checks of
    // all the ids.
    if (round % 100 != 0) continue;
    for (const Key each : ids)
      ASSERT_EQ(inventory.getEveryWhereItemCount(each), owned[each]) << each.text() << round;
  }
}

TEST_F(ItemsTest, breaksWhatIsWornOut) {
  item("lamp",
       {{"events",
         Value::record({{"broke", Value::record({{"give", Value::list({Value::list({"glass", 2})})}})}})}});
  item("charged", {{"isChargeItem", true}});
  // Wear above 100 breaks the whole stack at once, and each of the three lamps leaves its two
  // pieces of glass. What can be charged stays when it is at 100.
  give("lamp", 3, 130);
  give("charged", 1, 100);
  EXPECT_FALSE(inventory.getItem("lamp"));
  EXPECT_EQ(inventory.getItemCount("glass"), 6);
  EXPECT_EQ(inventory.getItemCount("charged"), 1);
  // `notCheck` keeps the two axes at 100 from breaking as they are added, so that the passes below
  // can be counted.
  inventory.add({.id = "axe", .quantity = 4, .depList = Value::list({100, 100, 20}), .notCheck = true});
  // The two spent axes go one after the other, and the third pass finds none to break. One axe at
  // 20 and one new one remain.
  for (const int left : {3, 2, 2}) {  // one piece a pass
    inventory.checkAll();
    EXPECT_EQ(inventory.getItemCount("axe"), left);
  }
  EXPECT_THAT(held("axe"), ElementsAre(20));
}

// A record that somebody has worked on, or that a newer game has written.
TEST_F(ItemsTest, mendsLoadedStacks) {
  const auto stack = [](Key id, double quantity, std::initializer_list<Value> wear) {
    return Inventory::newInfo(id, quantity, Value::list(wear));
  };
  // Each stack has a different flaw: a broken number, wear out of range, too many wears, no stack
  // at all, an unknown id, a second stack of the same kind, a negative and a huge quantity.
  main::character->edit(
      "inventory", Value::list({stack("wood", 2.5, {-40}), stack("axe", 2, {30, 500, 20, 90}), "rubbish",
                                stack("of_tomorrow", 7, {5}), stack("wood", 3, {50}), stack("rope", -4, {0}),
                                stack("bread", 1e300, {"x"})}));
  main::character->edit("droplist", Value::record({{"camp1", Value::list({stack("of_tomorrow", 2, {0})})}}));
  inventory.verifyAll();
  // 2.5 pieces become 2 and their wear of -40 becomes 0. Joined with three at 50 they make five at
  // 150 / 5 = 30.
  EXPECT_EQ(inventory.getItemCount("wood"), 5);
  EXPECT_THAT(held("wood"), ElementsAre(30));
  // The 500 is cut to 100, and since there are two axes only the two highest wears are kept.
  EXPECT_THAT(held("axe"), ElementsAre(100, 90));
  EXPECT_FALSE(inventory.getItem("rope"));
  EXPECT_LE(inventory.getItemCount("bread"), 1e9);
  inventory.afterAction();
  // Stacks of an unknown id are hidden from `getItem` but not thrown away: 7 held and 2 in the
  // camp are still counted, and they come back once the catalogue knows the item.
  EXPECT_EQ(inventory.getEveryWhereItemCount("of_tomorrow"), 9);
  EXPECT_FALSE(inventory.getItem("of_tomorrow"));
  item("of_tomorrow");
  EXPECT_EQ(inventory.getItemCount("of_tomorrow"), 7);
}

TEST_F(ItemsTest, findsWhatActionsNeed) {
  item("pick", {{"tagList", Value::list({"test_tag"})}});
  item("spade", {{"tagList", Value::list({"test_tag"})}});
  give("pick", 3);
  lay("spade", 4);
  // What is held is taken before what lies here: all three picks, then two of the four spades.
  // `remaining` is the limit less all that there is, 5 - 7 = -2, so below zero means plenty.
  const TagMatches met = inventory.getItemTagList({.id = "test_tag", .limit = 5});
  ASSERT_EQ(met.list.size(), 2u);
  EXPECT_EQ(met.list[0].quantity, 3);
  EXPECT_EQ(met.list[1].quantity, 2);
  EXPECT_EQ(met.remaining, -2);
  // Three in hand don't reach five, so the answer is empty, unless `isSpendPart` allows a part;
  // then `remaining` tells that 2 are missing.
  EXPECT_FALSE(inventory.getItemTagList({.id = "test_tag", .limit = 5, .onlyInventory = true}));
  const TagMatches part =
      inventory.getItemTagList({.id = "test_tag", .limit = 5, .isSpendPart = true, .onlyInventory = true});
  EXPECT_EQ(part.remaining, 2);
  // `isChoose` wants one kind that is enough by itself. Three picks are too few, four spades will
  // do.
  const TagMatches choice = inventory.getItemTagList({.id = "test_tag", .limit = 4, .isChoose = true});
  ASSERT_EQ(choice.list.size(), 1u);
  EXPECT_EQ(choice.list[0].id, Key("spade"));
  // Without `isAll` this isn't the number of pieces, which is 3 + 4 = 7.
  EXPECT_EQ(inventory.getItemTagCount({.id = "test_tag"}), 1);
  EXPECT_EQ(inventory.getItemTagCount({.id = "test_tag", .isAll = true}), 7);
  EXPECT_EQ(inventory.getItemTagCount({.id = "nothing_bears_this", .isAll = true}), 0);

  give("hammer", 1);
  lay("tools_kit", 1);
  // The higher priority wins, even from the ground. When the thing will be used up, the order
  // turns round and the plain hammer goes first.
  EXPECT_EQ(inventory.getItemTagList({.id = "tools_tag"}).list[0].id, Key("tools_kit"));
  EXPECT_EQ(inventory.getItemTagList({.id = "tools_tag", .isConsume = true}).list[0].id, Key("hammer"));
  // Takes exactly what the match listed, three and two, which leaves 2 of 7.
  inventory.spend(met);
  EXPECT_EQ(inventory.getItemTagCount({.id = "test_tag", .isAll = true}), 2);
}

TEST_F(ItemsTest, listsForScreens) {
  // An item of this category is kept from the list of all things, unless it also bears the tag
  // that lets it in.
  item("secret", {{"tagList", Value::list({"category_quest"})}});
  item("known_secret", {{"tagList", Value::list({"category_quest", "category_all"})}});
  for (const Key id : {Key("axe"), Key("bread"), Key("wood"), Key("secret"), Key("known_secret")})
    give(id, 2);
  const auto ids = [](const ItemPage& page) {
    std::vector<std::string> all;
    for (const ItemView& row : page.rows) all.push_back(row.id.text());
    return all;
  };
  EXPECT_THAT(ids(inventory.getItemAll({.filterId = "all"})),
              ElementsAre("bread", "known_secret", "wood", "axe"));
  // Sorting by weight puts the heaviest first, and `to` ends the list after two rows.
  EXPECT_THAT(ids(inventory.getItemAll({.filterId = "all", .sortId = "weight", .to = 2})),
              ElementsAre("axe", "wood"));
  EXPECT_THAT(ids(inventory.getItemAll({.filterId = "food"})), ElementsAre("bread"));
  // Without a filter no rows are answered, not all of them.
  EXPECT_TRUE(inventory.getItemAll({}).rows.empty());
  // Four listed things need two pages of three cells. An empty ground still has one page.
  EXPECT_EQ(inventory.getItemAll({.filterId = "all", .cellCount = 3}).pageCount, 2);
  EXPECT_EQ(inventory.getDropAll({.cellCount = 3}).pageCount, 1);
}

TEST_F(ItemsTest, collectsDebts) {
  struct Case {
    double quantity, cost, debt, taken, left;
  };
  // A debt of 50 at 5 apiece takes 10 pieces, and one of 60 takes 12. No more can be taken than
  // lie there, as the last case shows.
  for (const Case& c : {Case{40, 5, 50, 10, 0}, Case{40, 5, 60, 12, 0}, Case{3, 10, 100, 3, 50}}) {
    main::character->edit("droplist", Value::table());
    main::character->edit("itemListLoss", {});
    // The stash was emptied behind the inventory's back, so its view of what lies about has to be
    // cleared too.
    inventory.clearMatrixDrop();
    item("shot", {{"tagList", Value::list({"ammo"})}, {"costAfterDeath", c.cost}});
    lay("shot", c.quantity);
    EXPECT_EQ(inventory.getDropCostAll(main::cache->get("area")), c.quantity * c.cost);
    main::character->edit("deathDebt", c.debt);
    inventory.lossItems({.notInventory = true, .priority = "droplist"});
    EXPECT_EQ(inventory.getDropCount("shot"), c.quantity - c.taken);
    EXPECT_EQ(main::character->get("deathDebt").number(), c.left);
    // The survivor's record of losses: the first entry, and in it the quantity after the id.
    EXPECT_EQ(main::character->get("itemListLoss", 1, 2).number(), c.taken);
  }
}

TEST_F(ItemsTest, convertsRetiredItems) {
  const Value list = Value::list({Inventory::newInfo("old", 3), Inventory::newInfo("wood", 5)});
  // Each old piece becomes two of wood, so three make 6, and they join the 5 in the stack that is
  // there. The list is changed in place.
  inventory.convertToItems(list, Value::record({{"old", Value::list({Value::list({"wood", 2})})}}));
  ASSERT_EQ(list.length(), 1);
  EXPECT_EQ(Inventory::getInfoQuantity(list[1]), 11);
}

TEST_F(ItemsTest, hotBarHoldsAnItemOnce) {
  inventory.hotBar.add("bread", 1);
  // Adding the same item to another cell moves it, so the first cell is empty afterwards.
  inventory.hotBar.add("bread", 3);
  EXPECT_FALSE(main::character->get("hotBarList", 1));
  EXPECT_EQ(main::character->get("hotBarList", 3, "id").text(), "bread");
  inventory.hotBar.clear();
  EXPECT_FALSE(main::character->get("hotBarList"));
}

TEST_F(ItemsTest, wearsOneThingInEachSlot) {
  Equipment& equipment = *main::equipment;
  give("leather_armor", 1, 80);
  give("ordinary_clothes", 1);
  equipment.wear("bag1");
  EXPECT_TRUE(equipment.getSlot("backpack").isNone()) << "not held";
  equipment.wear("ordinary_clothes");
  // Both are armour, so the second takes the place of the first, whose id is remembered in
  // `oldId`.
  equipment.wear("leather_armor");
  EXPECT_EQ(equipment.getSlot("armor"), Key("leather_armor"));
  EXPECT_EQ(main::character->get("equip", "armor", "oldId").text(), "ordinary_clothes");
  equipment.checkAll();
  EXPECT_TRUE(main::cache->get("isWarningArmor"));
  const ArmorValue armor = equipment.getArmorValue();
  EXPECT_EQ(armor.maximum, 14);
  // The armour loses `armorLoss` times its wear: 1 - 0.5 * 0.8 = 0.6, and 14 * 0.6 = 8.4.
  EXPECT_EQ(armor.current, 9);  // 0.6 of it, rounded up
  inventory.dropItem({.id = "leather_armor"});
  // Dropping the last piece takes it off. The clothes worn before it are still held, but they
  // aren't put on again.
  EXPECT_TRUE(equipment.getSlot("armor").isNone());
  EXPECT_FALSE(main::cache->get("isWarningArmor"));
}

TEST_F(ItemsTest, illnessBarsASlot) {
  give("bag1", 1);
  main::equipment->wear("bag1");
  EXPECT_TRUE(main::equipment->checkWear("bag1"));
  main::disease->add({.id = "broken_ribs"});
  // Falling ill doesn't by itself count as undressing in this test; `checkAll` looks at what is
  // worn and takes off the bag that the ribs forbid.
  main::equipment->checkAll();
  EXPECT_FALSE(main::equipment->checkWear("bag1"));
  main::equipment->wear("bag1");
  // Only the attempt to put the bag on is answered with a warning.
  EXPECT_THAT(animations().texts("warning"), ElementsAre(tr("diseases.iCantWear")));
  // Set in the cache directly, to test the exception without a pill: the bag can be worn although
  // the ribs are still broken.
  main::cache->edit("isPainkiller", true);
  main::equipment->wear("bag1");
  EXPECT_TRUE(main::equipment->checkWear("bag1"));
}

TEST_F(ItemsTest, takesLoadedWeaponsIntoBattle) {
  // Battle has a catalogue of its own for weapons, and the damage that the list is sorted by comes
  // from there.
  for (const Value& weapon :
       listOf(R"({{id= "knife", damage= {1, 10}}, {id= "pm", damage= {1, 10}}, {id= "tt", damage= {1, 20}}})")
           .items())
    main::battle->weapon.init(weapon);
  Equipment& equipment = *main::equipment;
  for (const Key id : {Key("knife"), Key("pm"), Key("tt")}) give(id, 1);
  // A weapon that needs ammunition isn't offered while none is held. The knife needs none.
  EXPECT_THAT(equipment.getItemWeaponList(), ElementsAre(Key("knife")));
  give("tt_ammo", 1);
  // One round is enough to make both pistols available, as each is looked at by itself. Of the
  // two, tt does more damage.
  EXPECT_EQ(equipment.getItemWeaponList({.sortId = "damage", .isDesc = true}).front(), Key("tt"));
  equipment.wearAvailableWeapon();
  // The weapon asked for goes to the front, and the other available ones follow.
  equipment.wearAvailableWeapon(Value::list({"tt"}));
  EXPECT_EQ(toJson(main::character->get("wearWeaponList")), R"(["tt","knife","pm"])");
  inventory.dropItem({.id = "tt_ammo"});
  // Without the shared round both pistols leave the list, and the knife alone stays.
  equipment.checkWeaponAll();
  EXPECT_EQ(main::character->get("wearWeaponList").length(), 1);
  EXPECT_TRUE(equipment.checkWearWeapon("knife"));
}

TEST_F(ItemsTest, thingsWorkByBeingHeld) {
  const double bare = main::calculate->get("workload").number();
  give("torch", 2);
  give("flashlight1", 1);
  give("bag1", 1);
  // Lights don't add up: of 0.35 and 0.45 the best one counts. The torch takes over when the
  // flashlight is dropped.
  EXPECT_DOUBLE_EQ(main::calculate->get("heroLight").number(), 0.45);
  EXPECT_EQ(main::calculate->get("workload").number(), bare + 10'000);
  give("bicycle", 1);
  main::equipment->wear("bicycle");
  EXPECT_EQ(main::calculate->get("speed").number(), 14);
  // What the bicycle carries replaces the survivor's own capacity together with the bag's 10,000,
  // and isn't added to it.
  EXPECT_EQ(main::calculate->get("workload").number(), 35'000);
  inventory.dropItem({.id = "flashlight1"});
  EXPECT_DOUBLE_EQ(main::calculate->get("heroLight").number(), 0.35);
}

TEST_F(ItemsTest, cardSaysWhatAThingIs) {
  give("leather_armor", 1, 50);
  const auto text = [](const DescribedItem& which) {
    return main::itemlist->getDescription(which)["text"].str();
  };
  EXPECT_THAT(text({.id = "leather_armor"}), testing::HasSubstr("Condition: 50%"));
  // Half worn at a loss of 0.5 leaves 0.75 of the armour: 14 * 0.75 = 10.5, shown as 11.
  EXPECT_THAT(text({.id = "leather_armor"}), testing::HasSubstr("Armour: 11/14"));
  EXPECT_THAT(text({.id = "leather_armor", .notInfo = true}), testing::Not(testing::HasSubstr("Condition")));
  EXPECT_THAT(text({.id = "moto"}), testing::HasSubstr("Speed: 45 km/h"));
  EXPECT_EQ(main::itemlist->getDescription({.id = "bread"})["infoEvent"]["character"]["food"].number(), 25);
  // An unknown id gives a card with an empty name, so a screen needs no check of its own.
  EXPECT_EQ(main::itemlist->getDescription({.id = "no_such_thing"})["name"].str(), "");
  // A battlefield's barrel explodes; the one that holds cabbage does not.
  EXPECT_FALSE(main::itemlist->getWeaponObj(main::itemlist->get("barrel")));

  // An action may wait for another one, hide it, or stand first.
  const auto action = [](std::initializer_list<Field> fields) { return Value::record(fields); };
  item("thing", {{"events", Value::record({{"eat", action({{"ignoreEventId", "use"}})},
                                           {"use", action({})},
                                           {"craft", action({{"isFirstList", true}})}})}});
  // "eat" hides "use", and "craft" goes ahead of it by its flag, so two of the three are listed in
  // a changed order.
  EXPECT_THAT(main::itemlist->getCraftList({.id = "thing"}), ElementsAre(Key("craft"), Key("eat")));
  EXPECT_THAT(main::itemlist->getCraftHotList({.id = "leather_armor"}),
              ElementsAre(Key("item_favorite"), Key("item_drop")));
  EXPECT_EQ(main::itemlist->getTagName("grenade_tag"), "grenade");
  EXPECT_EQ(main::itemlist->getTagItemObj("grenade_tag")["id"].text(), "gunpowder_grenade");
  // An item's id may stand where a tag is expected, and then the item's own name is the answer.
  EXPECT_EQ(main::itemlist->getTagName("knife"), "Knife");
}

TEST_F(ItemsTest, balancesOfWorth) {
  BufferWorth& worth = *main::bufferWorth;
  // The sign chooses the balance and isn't stored: a loss of 12.5 fills `lootStock`, and a gain of
  // 4 fills `negativeStock`.
  worth.addLootWorth(-12.5);
  worth.addLootWorth(4);
  EXPECT_EQ(worth.get("lootStock"), 12.5);
  EXPECT_EQ(worth.get("negativeStock"), 4);
  // Spending more than there is stops at zero and leaves no debt.
  worth.spend("negativeStock", 5);
  EXPECT_EQ(worth.get("negativeStock"), 0);
  worth.setValue("lootStock", 1.0000004);
  // Balances are rounded up to six decimals, so 1.0000004 becomes 1.000001.
  EXPECT_THAT(worth.get("lootStock"), DoubleNear(1.000001, 1e-12));
}

TEST_F(ItemsTest, editorsChangeRanks) {
  const Value knife = main::itemlist->get("knife");
  // Three changes to one item leave a single entry with the last rank, in the list and in the file
  // that is read back.
  for (const int rank : {1, 3, 2}) main::itemEditor->setEventRank(knife, rank);
  EXPECT_EQ(main::itemlist->getRank(knife), 2);
  EXPECT_EQ(main::itemEditor->getAll().length(), 1);
  ASSERT_TRUE(main::itemEditor->saveItemChangeList());
  EXPECT_EQ(runScript("item_editor_change_list.lua")[1]["value"].number(), 2);
}

TEST(ShippedItems, newSurvivorHasHisKit) {
  // A game of its own without the fixture, because the kit has to come from the shipped catalogue
  // and not from the small one.
  const HeadlessGame game;
  main::character->createNew({});
  EXPECT_EQ(main::inventory->getItemCount("tt_ammo"), 5);
  EXPECT_THAT(held("knife"), ElementsAre(80));
}

TEST_F(ItemsTest, aNightAgesThingsOnceThoughTheGameIsClosedAfterIt) {
  item("milk", {{"events", listOf("{onehourpassed= {depreciation= 1}}")}});
  lay("milk", 1);
  main::game->start();
  main::character->sleep({.time = 8 * 3600});
  // The second start stands for opening the game again. The eight hours were already counted
  // during the sleep, at 1 an hour, so the milk must be at 8 and not at 16.
  main::game->start();
  EXPECT_THAT(lying("milk"), ElementsAre(8));
}

TEST_F(ItemsTest, aFireIsHeardWhereItLies) {
  const Value fire = Value::list({Value::list({"fireplace", 1})});
  EXPECT_FALSE(surroundings.check(fire));
  // The fireplace is always on the ground, so giving it lays it down here, where the check for
  // sounds finds it.
  give("fireplace", 1);
  EXPECT_TRUE(surroundings.check(fire));
}

}  // namespace vastel
