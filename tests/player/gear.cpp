/*
 * Turns what he owns and what lies around him into better equipment and supplies. Making goes
 * through prepare(), which gets missing parts by taking things apart or by known recipes, and
 * make(), which starts the work and waits for its end. Packing pools the bag with the ground, lets
 * Wants set the order of the lots and shares out the weight that he can carry. makeThings() runs
 * the whole round and packs last, because making leaves new things to sort. A change of vehicle
 * also makes the atlas forget what it has read.
 */
#include "gear.h"

#include <algorithm>
#include <cmath>

#include "rules/craft/craft_master.h"
#include "rules/craft/recipe.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "self.h"
#include "services/storage/cache.h"
#include "wants.h"

namespace vastel::player {

namespace {

const Value& item(Key id) { return main::itemlist->get(id); }
// Hands back a list of its own, so the loops below may use up, drop or wear things while they go
// through it.
std::vector<ItemView> backpack() { return main::inventory->getItemAll({.filterId = "all"}).rows; }

bool make(const CraftOptions& options) {
  // Books what he has gained so far elsewhere, so that the handiwork credited below is only what
  // this piece brings.
  credit("other");
  if (!main::craft->check(options) || !main::craftMaster->start(options)) return false;
  wait([] { return static_cast<bool>(main::cache->get("craftData", "isRun")); });
  credit("handiwork");
  return true;
}
bool make(Key recipeId) { return make({.event = main::recipe->get(recipeId), .eventName = "recipe"}); }

// Makes the parts that an action lacks, and theirs, from what is at hand. Answers whether it can be done
// then.
bool prepare(const CraftOptions& options, int depth = 2) {
  if (main::craft->check(options)) return true;
  // At depth 2 he makes missing parts and at depth 1 the parts of those; at 0 only what can be
  // done at once counts. This also ends recipes that need each other.
  if (depth == 0) return false;
  const auto countOf = [](const Value& need) {
    return main::inventory->getItemTagCount({.id = need[1], .isAll = true});
  };
  const Value needs = main::craft->getEvent(options)["need"];
  // Keeps him from taking apart a thing that itself serves one of the needs.
  const auto isNeeded = [&](Key id) {
    return std::ranges::any_of(needs.items(), [&](const Value& need) { return checkTag(item(id), need[1]); });
  };
  for (const Value& need : needs.items()) {
    // One piece at a time, so that no more is taken apart than the need asks for.
    for (const ItemView& row : backpack())
      while (!isNeeded(row.id) && countOf(need) < need[2].number(1) && holdsPart(item(row.id), need[1]) &&
             make({.id = row.id, .eventName = "craft"})) {
      }
    for (const auto& [id, recipe] : main::recipe->getAll()) {
      if (countOf(need) >= need[2].number(1)) break;
      if (!checkTag(item(recipe["give"][1][1]), need[1]) || !main::recipe->checkKnown(id)) continue;
      const CraftOptions part{.event = recipe, .eventName = "recipe"};
      // The cap of 20 ends a recipe that keeps succeeding without bringing the count up to the
      // need.
      for (int times = 0;
           times < 20 && countOf(need) < need[2].number(1) && prepare(part, depth - 1) && make(part);
           ++times) {
      }
    }
  }
  // Asked again, since parts made for one need may have used up what another had.
  return static_cast<bool>(main::craft->check(options));
}
bool prepareAndMake(const CraftOptions& options) { return prepare(options) && make(options); }

// Opens what people packed for him, lets companions out of their cages, and takes game apart.
void open() {
  for (const bool isDrop : {false, true})
    for (const ItemView& row : isDrop ? main::inventory->getDropAll().rows : backpack()) {
      const Value& events = item(row.id)["events"];
      if (events["use"]["addAlly"] || events["use"]["addEventCurrency"])
        make({.id = row.id, .eventName = "use"});
      const bool isPacked = checkTag(item(row.id), "not_auto_drop") || checkTag(item(row.id), "corpse");
      // A stack of 3 gives up to three rounds, and the first that fails ends them. With 0 the loop
      // is skipped for things that aren't packed or can't be taken apart.
      for (double left = isPacked && events["craft"] ? row.quantity : 0;
           left >= 1 && make({.id = row.id, .eventName = "craft"}); --left) {
      }
    }
}

void mend() {
  constexpr double kWorn = 40;
  for (const ItemView& row : backpack()) {
    // Only what he has on is mended, not the spares in his bag.
    const bool isUsed = main::equipment->checkWear(row.id) || main::equipment->checkWearWeapon(row.id);
    if (isUsed && row.depreciation > kWorn && item(row.id)["events"]["repair"] &&
        prepareAndMake({.id = row.id, .eventName = "repair"}))
      note("mends %s", row.id.text().c_str());
  }
}

// Decides what makeThings() refills. Healing things that bring addiction or disease don't count as
// such, and those against radiation count only while his own is above 30, so the answer changes
// with his state.
bool isSupply(const Value& thing) {
  const Value& use = thing["events"]["use"];
  const bool isHealing = use["character"]["hp"].number() > 0 && !use["addiction"] && !use["diseaseList"];
  const bool isCleansing = use["character"]["radiation"].number() < 0 && stat("radiation") > 30;
  return isHealing || isCleansing || checkTag(thing, "ammo") || thing["id"] == Value(kWayOut);
}

}  // namespace

// Gets into the best vehicle that stands here with its fuel, and out of one that has run dry.
static void mount() {
  constexpr Key kSlot = "transport";
  const Value ridden = main::equipment->getObj(kSlot);
  // It can't be used any more, so it goes to the ground instead of weighing down the bag. What the
  // atlas read while he rode it no longer holds.
  if (ridden && !canWear(ridden)) {
    note("leaves %s behind", ridden["id"].str().c_str());
    main::equipment->takeOff(ridden["id"]);
    main::inventory->dropItem({.id = ridden["id"], .quantity = 1});
    self.atlas.forget();
  }
  Key best;
  // The grade to beat: 0 on foot, otherwise that of the vehicle he rides. Only a higher one wins,
  // so an equal vehicle doesn't make him change.
  double most = ridden && canWear(ridden) ? gradeOf(ridden) : 0;
  for (const ItemView& row : main::inventory->getDropAll().rows)
    if (const Value& gear = item(row.id); Equipment::getItemSlot(gear) == kSlot && canWear(gear) &&
                                          gradeOf(gear) > most && main::equipment->tryWear(row.id, kSlot))
      most = gradeOf(gear), best = row.id;
  if (best.isNone()) return;
  const Key fuel = fuelOf(item(best));
  main::inventory->pickUpItem({.id = best, .quantity = 1});
  // All the fuel of its kind that lies here comes along, not just what the next way needs; pack()
  // weighs it afterwards with the rest.
  if (const double litres = fuel.isNone() ? 0 : main::inventory->getDropCount(fuel); litres > 0)
    main::inventory->pickUpItem({.id = fuel, .quantity = litres});
  main::equipment->wear(best);
  note("rides %s", best.text().c_str());
  self.atlas.forget();
}

void pack() {
  // Comes first, because mounting moves things between ground and bag and may change how much he
  // can carry.
  mount();
  constexpr double kFull = 0.95;  // of what he can carry without getting slow
  // Bag and ground as one store with a single sum for each kind, so that it makes no difference to
  // Wants where a thing lies.
  std::vector<std::pair<Key, double>> things;
  for (const ItemView& row : backpack()) things.emplace_back(row.id, row.quantity);
  for (const ItemView& row : main::inventory->getDropAll().rows) {
    const auto known = std::ranges::find(things, row.id, &std::pair<Key, double>::first);
    if (known == things.end())
      things.emplace_back(row.id, row.quantity);
    else
      known->second += row.quantity;
  }
  main::character->updateWorkload();
  double room = main::cache->get("workloadAll").number() * kFull;
  std::vector<std::pair<Key, double>> load;
  // Lots are served in the order that Wants gives them, so the early ones get the room. A kind may
  // come in several lots, which add up in load.
  for (const Wants::Lot& lot : Wants(things).lots) {
    const auto known = std::ranges::find(load, lot.id, &std::pair<Key, double>::first);
    const bool isWorn = main::equipment->checkWear(lot.id) && known == load.end();  // one of them
    // At least 1, so that things without a weight take up room too.
    const double weight = isWorn ? 0 : std::max(item(lot.id)["weight"].number(), 1.0);
    // With room for 1000 and a weight of 300, a lot of 5 is cut to 3 and leaves 100, which a
    // lighter lot may still use. The lower bound keeps a count from being negative.
    const double count = weight > 0 ? std::clamp(std::floor(room / weight), 0.0, lot.count) : lot.count;
    room -= count * weight;
    if (known == load.end())
      load.emplace_back(lot.id, count);
    else
      known->second += count;
  }
  // Dropping comes before picking up, so that he doesn't hold the surplus and the new things at
  // once. A count of 0 drops the whole stack.
  for (const auto& [id, count] : load)
    if (const double held = main::inventory->getItemCount(id); held > count)
      main::inventory->dropItem({.id = id, .quantity = held - count});
  for (const auto& [id, count] : load)
    if (const double held = main::inventory->getItemCount(id); held < count)
      main::inventory->pickUpItem({.id = id, .quantity = count - held});
  dress();
  // Needed again, because his load and what he wears have changed since the first time.
  main::character->updateWorkload();
}

void takeSpoils() {
  if (self.hasDiary) {
    std::string things;
    for (const ItemView& row : main::inventory->getDropAll().rows)
      things += " " + row.id.text() + " " + Value(row.quantity).str();
    note("spoils:%s", things.c_str());
  }
  // Comes before packing, so that what is taken out of game and packages is weighed with the rest.
  open();
  pack();
}

void dress() {
  for (const Key slot : {Key("armor"), Key("backpack"), Key("light"), Key("breath"), Key("transport")}) {
    const Value worn = main::equipment->getObj(slot);
    Key best;
    // The -1 lets even gear of grade 0 beat an empty slot, or one whose gear he can't wear any
    // more. A tie keeps what he has on.
    double most = worn && canWear(worn) ? gradeOf(worn) : -1;
    for (const ItemView& row : backpack())
      if (const Value& gear = item(row.id); Equipment::getItemSlot(gear) == slot && gradeOf(gear) > most &&
                                            canWear(gear) && main::equipment->tryWear(row.id, slot))
        most = gradeOf(gear), best = row.id;
    if (best.isNone()) continue;
    main::equipment->wear(best);
    note("puts on %s", best.text().c_str());
    changeMind();
    if (slot == Key("transport")) self.atlas.forget();
  }
}

void replaceTools() {
  for (const Key tag : {Key("knife_tag"), Key("fire_source"), Key("opener_tag"), Key("needle_tag"),
                        Key("axe_tag"), Key("pan_tag")}) {
    if (main::inventory->getItemTagCount({.id = tag, .isAll = true, .onlyInventory = true}) >= 1) continue;
    std::vector<std::pair<double, Key>> ways;
    for (const auto& [id, recipe] : main::recipe->getAll())
      if (const Value& made = item(recipe["give"][1][1]); checkTag(made, tag) && main::recipe->checkKnown(id))
        ways.emplace_back(main::itemlist->getWorth(made).number(), id);
    std::ranges::stable_sort(ways, std::greater(), &std::pair<double, Key>::first);
    // Serves as a loop that ends with the first success: the most valuable tool is tried first,
    // and cheaper ones only when it can't be made.
    std::ranges::any_of(ways, [](const auto& way) {
      return prepareAndMake({.event = main::recipe->get(way.second), .eventName = "recipe"});
    });
  }
}

bool order(const Value& event) { return prepareAndMake({.event = event, .eventName = "recipe"}); }

void makeThings() {
  open();
  replaceTools();
  mend();
  // A list of his own, so that changeMind() within the loop can't alter what is being gone
  // through.
  const std::vector<Key> recipes = recipesInMind();
  for (const Key id : recipes) {
    if (prepareAndMake({.event = main::recipe->get(id), .eventName = "recipe"})) {
      note("makes %s", id.text().c_str());
      changeMind();
      dress();
    } else if (self.hasDiary) {
      std::string lacking;
      for (const Value& need : main::recipe->get(id)["need"].items())
        if (const double has = main::inventory->getItemTagCount({.id = need[1], .isAll = true});
            has < need[2].number(1))
          lacking += " " + need[1].str() + " " + Value(has).str() + "/" + need[2].str();
      note("would make %s, lacks%s", id.text().c_str(), lacking.c_str());
    }
  }
  // Read only now, so that it counts what the gear made above has used up.
  const Wants wants = Wants::ofBackpack();
  for (const auto& [id, recipe] : main::recipe->getAll()) {
    const Key made = recipe["give"][1][1];
    if (!isSupply(item(made)) || !main::recipe->checkKnown(id)) continue;
    // Lacking 7 of something that comes in threes, he makes it three times: 7, 4, 1, and then -2
    // ends it. He aims at 10 at most, and makes no parts for it, as make() is called without
    // prepare().
    for (double left = std::min(wants.lacks(made), 10.0); left >= 1 && make(id);
         left -= recipe["give"][1][2].number(1)) {
    }
  }
  pack();
}

}  // namespace vastel::player
