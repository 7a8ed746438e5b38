/*
 * Decides what each thing in a bag is good for, and what is missing from it. The constructor
 * shares the things out among purposes in a fixed order, and each share becomes a lot with a use;
 * whatever rates above the limit for goods is kept, the rest may be sold. lacks asks the opposite
 * question for a single thing, against the same tools, recipes, repairs and meals. Both lean on
 * the grading of gear and on the list of recipes in mind, which is cached for some hours and
 * shared by all Wants.
 */
#include "wants.h"

#include <algorithm>
#include <cmath>

#include "rules/craft/recipe.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "self.h"

namespace vastel::player {

namespace {

constexpr Key kSlots[] = {"armor", "backpack", "light", "breath", "transport"};
constexpr double kTank = 40000, kLastDrop = 1500;  // millilitres that he likes to have along, and needs
// A tag or an item, and how many of it. takeTools sets these aside and lacks asks for them, so a
// change here alters both what he keeps and what he buys.
constexpr std::pair<Key, double> kTools[] = {
    {"knife_tag", 2},  {"fire_source", 3}, {"opener_tag", 1}, {"pan_tag", 2},          {"x_can", 3},
    {"needle_tag", 1}, {"axe_tag", 1},     {"tools_tag", 1},  {"hacksaw_tag", 1},      {"wood", 4},
    {"flint", 2},      {"trapie", 6},      {"string", 6},     {"fishing_rod_tag", 1},  {"bait", 6},
    {kWayOut, 3},      {"bint", 8},        {"alcohol", 2},    {"activated_carbon", 2}, {"medicine7", 1},
    {"penicillin", 1}};
// How much use a kilogram is. What only sells counts by its worth, up to a limit.
constexpr double kVital = 1e6, kTool = 3000, kMeal = 5000, kMedicine = 1500, kAmmo = 1000, kMaterial = 100,
                 kSupply = 90, kMostWorth = 80;

const Value& item(Key id) { return main::itemlist->get(id); }
double weightOf(Key id) { return std::max(item(id)["weight"].number(), 1.0); }

const Value& effectOf(Key id, Key eventName) {
  const Value& event = item(id)["events"][eventName];
  // What is addictive or brings a disease counts as having no effect, so it is neither set aside
  // nor lacking as a meal.
  return event["addiction"] || event["diseaseList"] ? Value::nothing : event["character"];
}

// The level that a weapon suits; a tool that cuts counts as the weapon that hits as hard.
double levelOf(const Value& gear) {
  if (const double level = gear["level"][2].number(); level > 0) return level;
  const double damage = main::itemlist->getWeaponObj(gear)["damage"][2].number();
  double level = 0;
  // A tool without a level gets the highest one among the weapons whose damage it reaches, or 0
  // when it reaches none.
  for (const Key melee : {Key("stake"), Key("nail_club"), Key("custom_spear"), Key("racer_bat"),
                          Key("iron_spear"), Key("shashka"), Key("chitin_spear"), Key("berdish")})
    if (damage >= main::itemlist->getWeaponObj(item(melee))["damage"][2].number())
      level = std::max(level, item(melee)["level"][2].number());
  return level;
}

}  // namespace

double gradeOf(const Value& gear) {
  // A vehicle's grade is its speed, so grades compare only within a kind. For the rest, worth
  // decides between equals: level 10 with a worth of 20000 makes 10.2, still too little to pass
  // the 0.5 that counts as a gain over 10.
  if (const Value& ride = gear["events"]["speedTransport"]) return ride["value"].number();
  return levelOf(gear) + main::itemlist->getWorth(gear).number() / 1e5;
}

Key fuelOf(const Value& vehicle) { return vehicle["events"]["speedTransport"]["need"][1][1]; }

bool canWear(const Value& gear) {
  const Key fuel = fuelOf(gear);
  constexpr double kWalking = 6;  // km/h; a cart only slows him down
  if (Equipment::getItemSlot(gear) == Key("transport") && gradeOf(gear) <= kWalking) return false;
  // What burns fuel needs more than 1500 of it in stock, so the answer for the same vehicle
  // changes with his supplies.
  return !checkTag(gear, "raft_tag") && (fuel.isNone() || main::inventory->getItemCountAll(fuel) > kLastDrop);
}

Key kindOfGear(const Value& gear) {
  // The order matters. A slot from kSlots decides first; then cutting tools are melee, whatever
  // their own data says; the remaining weapons name their kind themselves. Launchers and weapons
  // that need a perk get none.
  if (const Key slot = Equipment::getItemSlot(gear); std::ranges::find(kSlots, slot) != std::end(kSlots))
    return slot;
  if (checkTag(gear, "knife_tag") || checkTag(gear, "axe_tag")) return "melee";
  if (!checkTag(gear, "weapon") || gear["events"]["usedInBattle"]["needPerk"] ||
      checkTag(gear, "launcher_tag"))
    return {};
  return gear["level"][1];
}

double bestGradeHeld(Key kind) {
  constexpr double kWornOut = 80;  // in need of a successor
  // Stays 0 when he has nothing of the kind, or only things worn to 80 or more, so that a modest
  // successor already counts as a gain.
  double best = 0;
  for (const ItemView& row : main::inventory->getItemAll({.filterId = "all"}).rows)
    if (row.depreciation < kWornOut && kindOfGear(item(row.id)) == kind)
      best = std::max(best, gradeOf(item(row.id)));
  return best;
}

bool isForRepairs(const Value& thing) {
  for (const ItemView& row : main::inventory->getItemAll({.filterId = "all"}).rows)
    if (main::equipment->checkWear(row.id) || main::equipment->checkWearWeapon(row.id))
      for (const Value& need : item(row.id)["events"]["repair"]["need"].items())
        if (checkTag(thing, need[1])) return true;
  return false;
}

namespace {

struct Mind {
  double madeAt = -1e9, level = 0;
  std::vector<Key> recipes;
};
Mind mind;

}  // namespace

// Makes the list look older than its limit, so that the next call of recipesInMind builds it anew.
void changeMind() { mind.madeAt = -1e9; }

// How many of its materials he hasn't got.
static int countLacking(const Value& recipe) {
  // Counts needs, not pieces: with 2 of 5 boards and no nails the answer is 2.
  int lacking = 0;
  for (const Value& need : recipe["need"].items())
    lacking += main::inventory->getItemTagCount({.id = need[1], .isAll = true}) < need[2].number(1);
  return lacking;
}

const std::vector<Key>& recipesInMind() {
  constexpr double kHours = 6;
  const double level = main::level->getHeroValue("levelMax");
  // The absolute difference also catches a clock that has jumped back. The reference returned
  // points into the cache, and the next rebuild changes the list behind it.
  if (std::abs(hours() - mind.madeAt) < kHours && mind.level == level) return mind.recipes;
  mind = {.madeAt = hours(), .level = level, .recipes = {}};
  struct Idea {
    Key id, kind;
    double gain;
    int lacking;
  };
  std::vector<Idea> better;
  std::unordered_map<uint64_t, double> held;
  for (const auto& [id, recipe] : main::recipe->getAll()) {
    const Value& made = item(recipe["give"][1][1]);
    const Key kind = kindOfGear(made);
    if (kind.isNone() || !canWear(made) || !main::recipe->checkKnown(id)) continue;
    // Looked up once for each kind, because bestGradeHeld goes through the whole inventory.
    if (!held.contains(kind.code())) held[kind.code()] = bestGradeHeld(kind);
    if (const double gain = gradeOf(made) - held[kind.code()]; gain > 0.5)
      better.push_back({id, kind, gain, countLacking(recipe)});
  }
  // Of each kind what he is nearest to, and the best; what he wears and fights with before all else.
  const auto keep = [&](Key kind, auto order) {
    // Ideas of other kinds are ranked at -1e9 rather than left out, so one of them wins when this
    // kind has none; hence the check of the kind below.
    const auto best = std::ranges::max_element(
        better, {}, [&](const Idea& idea) { return idea.kind == kind ? order(idea) : std::pair(-1e9, 0.0); });
    if (best != better.end() && best->kind == kind &&
        std::ranges::find(mind.recipes, best->id) == mind.recipes.end())
      mind.recipes.push_back(best->id);
  };
  for (const Key kind :
       {Key("armor"), Key("melee"), Key("weapon"), Key("breath"), Key("transport"), Key("backpack")}) {
    // Here an armour that lacks 1 material and gains 2 beats one that lacks 3 and gains 9; the
    // second call then adds the latter too. The order of the list counts, since takeMaterials lets
    // earlier recipes choose first.
    keep(kind, [](const Idea& idea) { return std::pair(-1.0 * idea.lacking, idea.gain); });
    if (kind == Key("armor") || kind == Key("melee"))
      keep(kind, [](const Idea& idea) { return std::pair(idea.gain, 0.0); });
  }
  // And something to shoot.
  for (const ItemView& row : main::inventory->getItemAll({.filterId = "all"}).rows)
    if (const Key ammo = item(row.id)["ammo"][1]; !ammo.isNone())
      if (const Value& recipe = main::recipe->getMaker(ammo); main::recipe->checkKnown(recipe["id"]))
        mind.recipes.emplace_back(recipe["id"]);
  return mind.recipes;
}

// How often he means to follow a recipe: once for a piece of equipment, again and again for what it shoots.
static double roundsOf(Key recipe) {
  return kindOfGear(item(main::recipe->get(recipe)["give"][1][1])).isNone() ? 3 : 1;
}

Wants::Wants(std::vector<std::pair<Key, double>> things) : things_(std::move(things)) {
  // Earlier steps have the first claim, since take hands out only what is left. takeGoods must
  // come last because it claims all the rest, and the sorting then puts the most useful lots in
  // front.
  takeGear();
  takeTools();
  takeMeals("water", "eat", {{120, kMeal}, {240, kSupply}});
  takeMeals("food", "eat", {{120, kMeal}, {300, kSupply}});
  takeMeals("hp", "use", {{100, kMedicine}, {250, kSupply}});
  takeMeals("radiation", "use", {{100 + stat("radiation"), kMedicine}});
  takeRepairs();
  takeMaterials();
  takeGoods();
  std::ranges::stable_sort(lots, std::greater(), &Lot::use);
}

Wants Wants::ofBackpack() {
  std::vector<std::pair<Key, double>> things;
  for (const ItemView& row : main::inventory->getItemAll({.filterId = "all"}).rows)
    things.emplace_back(row.id, row.quantity);
  return Wants(std::move(things));
}

void Wants::take(Key id, double count, double use) {
  // Cut down to what is left, so that no piece is counted for two purposes. A use above 80 also
  // marks the pieces as kept: supplies at 90 stay, goods at 80 may go.
  count = std::min(count, left(id));
  if (count <= 0) return;
  taken_[id.code()] += count;
  if (use > kMostWorth) kept_[id.code()] += count;
  lots.push_back({id, count, use});
}

double Wants::left(Key id) const {
  const auto taken = taken_.find(id.code());
  // The first entry with this id decides, so things_ should hold one entry for each id.
  for (const auto& [one, count] : things_)
    if (one == id) return count - (taken == taken_.end() ? 0 : taken->second);
  return 0;
}

double Wants::keeps(Key id) const {
  const auto kept = kept_.find(id.code());
  return kept == kept_.end() ? 0 : kept->second;
}

void Wants::takeGear() {
  // A gun counts when its ammunition is in the list or he knows how to make it. Others are passed
  // over below without taking a rank from a weapon that he can fire.
  const auto isLoadable = [&](const Value& gear) {
    const Key ammo = gear["ammo"][1];
    return ammo.isNone() ||
           std::ranges::any_of(things_, [&](const auto& thing) { return thing.first == ammo; }) ||
           main::recipe->checkKnown(main::recipe->getMaker(ammo)["id"]);
  };
  std::vector<std::pair<double, Key>> gear;
  for (const auto& [id, count] : things_) {
    if (checkTag(item(id), "category_quest")) take(id, count, kVital);
    if (main::equipment->checkWear(id)) take(id, 1, kVital);
    if (!kindOfGear(item(id)).isNone() && canWear(item(id))) gear.emplace_back(gradeOf(item(id)), id);
  }
  const Key fuel = fuelOf(main::equipment->getObj("transport"));
  if (!fuel.isNone()) take(fuel, kTank, kTool);
  // The best of each kind, and what it shoots. Of what wears out he takes two, and beside a car a bicycle,
  // for the day on which the petrol ends.
  std::ranges::stable_sort(gear, std::greater(), &std::pair<double, Key>::first);
  std::unordered_map<uint64_t, int> held;
  for (const auto& [grade, id] : gear) {
    if (!isLoadable(item(id))) continue;
    const Key kind = kindOfGear(item(id));
    const bool hasSpare = kind == Key("transport")
                              ? fuelOf(item(id)).isNone() && !fuel.isNone()
                              : checkTag(item(id), "weapon") || kind == Key("armor") || kind == Key("breath");
    // The list runs from the best downwards, so rank 1 is what he means to use, and rank 2 a spare
    // of less use.
    const int rank = ++held[kind.code()];
    if (rank > (hasSpare ? 2 : 1)) continue;
    // What he wears has been set aside above, and 1 - 1 then leaves nothing to take; its
    // ammunition is still claimed.
    take(id, 1 - std::min(keeps(id), 1.0), rank == 1 ? kTool : kSupply);
    if (const Value& ammo = item(id)["ammo"]) take(ammo[1], 60 * ammo[2].number(1), kAmmo);
  }
}

void Wants::takeTools() {
  for (const auto& [tag, count] : kTools) {
    double wanted = count;
    for (const auto& [id, held] : things_) {
      if (wanted <= 0 || !checkTag(item(id), tag)) continue;
      // Pieces kept for another purpose serve as tools too. With 2 wanted, 3 held and 1 of them
      // kept, he takes 1 more, and the wanted number falls by 2.
      const double already = std::min(keeps(id), wanted);
      take(id, wanted - already, kTool);
      wanted -= std::max(already, std::min(held, wanted));
    }
  }
}

// So many points of something: the first ones count most.
void Wants::takeMeals(Key need, Key eventName, const std::vector<std::pair<double, double>>& stages) {
  // Here a fall is the gain, so the sign makes what lowers radiation count as positive.
  const double sign = need == Key("radiation") ? -1 : 1;
  const auto gainOf = [&](Key id) { return sign * effectOf(id, eventName)[need].number(); };
  std::vector<std::pair<Key, double>> meals;
  for (const auto& [id, count] : things_)
    if (gainOf(id) > 0) meals.emplace_back(id, count);
  std::ranges::stable_sort(meals, std::greater(),
                           [&](const auto& meal) { return gainOf(meal.first) / weightOf(meal.first); });
  double points = 0;
  for (const auto& [enough, use] : stages)
    for (const auto& [id, count] : meals) {
      // The points run on from stage to stage. At 50 water a piece the first stage takes ceil(120
      // / 50) = 3, which makes 150; the second is 90 short of 240 and takes 2 more at its lower
      // use.
      const double pieces = std::min(std::ceil((enough - points) / gainOf(id)), left(id));
      if (pieces <= 0) continue;
      take(id, pieces, use);
      points += pieces * gainOf(id);
    }
  // lacks measures against this sum. A thing that both feeds and quenches counts only toward the
  // need for which it was taken.
  points_[need.code()] = points;
}

// What the successors of his weapons would be made of, and what mends all that he wears and fights with,
// twice.
void Wants::takeRepairs() {
  for (const Value& id : main::character->get("wearWeaponList").copy().items())
    if (const Value& recipe = main::recipe->getMaker(id); main::recipe->checkKnown(recipe["id"]))
      for (const Value& need : recipe["need"].items())
        if (need[3]) takeAny(need[1], need[2].number(1), kSupply);
  const std::vector<std::pair<Key, double>> gear = things_;
  for (const auto& [id, count] : gear) {
    if (!main::equipment->checkWear(id) && !main::equipment->checkWearWeapon(id)) continue;
    for (const Value& need : item(id)["events"]["repair"]["need"].items())
      if (need[3]) takeAny(need[1], 2 * need[2].number(1), kSupply);
  }
}

// Whether taking a thing apart gives something of a kind.
bool holdsPart(const Value& thing, Key tag) {
  // Gear, things with a durability slot and those whose taking apart asks for confirmation don't
  // count as a source of parts.
  const Value& craft = thing["events"]["craft"];
  if (!kindOfGear(thing).isNone() || checkTag(thing, "slot_durability") || craft["confirmTextId"])
    return false;
  for (const Value& row : craft["give"].items())
    if (checkTag(item(row[1]), tag)) return true;
  return false;
}

// So many of a kind, or else what they can be made of.
void Wants::takeAny(Key tag, double wanted, double use, int depth) {
  for (const auto& [id, held] : things_) {
    if (wanted <= 0 || !checkTag(item(id), tag)) continue;
    // Pieces already set aside for something else don't count, so two recipes that need the same
    // material each get a share of their own.
    const double pieces = std::min(wanted, left(id));
    take(id, pieces, use);
    wanted -= pieces;
  }
  if (wanted <= 0 || depth == 0) return;
  for (const auto& [id, held] : things_)
    if (holdsPart(item(id), tag)) return take(id, wanted, use);
  for (const auto& [id, recipe] : main::recipe->getAll()) {
    if (!checkTag(item(recipe["give"][1][1]), tag) || !main::recipe->checkKnown(id)) continue;
    // 5 wanted from a recipe that gives 2 make 3 rounds, so a need of 2 becomes 6. depth falls
    // with each recipe, which ends the search where recipes make each other's materials.
    const double times = std::ceil(wanted / std::max(recipe["give"][1][2].number(1), 1.0));
    for (const Value& need : recipe["need"].items())
      if (need[3]) takeAny(need[1], times * need[2].number(1), use, depth - 1);
    return;
  }
}

void Wants::takeMaterials() {
  for (const Key recipe : recipesInMind())
    for (const Value& need : main::recipe->get(recipe)["need"].items())
      if (need[3]) takeAny(need[1], roundsOf(recipe) * need[2].number(1), kMaterial);
}

void Wants::takeGoods() {
  // Worth by the kilogram: 30 for 500 grams makes 60, while 100 would make 200 and is cut to 80,
  // the highest use that isn't kept.
  for (const auto& [id, count] : things_)
    take(id, count, std::min(main::itemlist->getWorth(item(id)).number(1) / weightOf(id) * 1000, kMostWorth));
}

double Wants::lacks(Key id) const {
  // Counts all that he has of a tag, whether or not it has been set aside.
  const auto held = [&](Key tag) {
    double sum = 0;
    for (const auto& [one, count] : things_) sum += checkTag(item(one), tag) ? count : 0;
    return sum;
  };
  const Value& thing = item(id);
  // For gear the answer is 1 or 0: one piece, if he can use it and it beats his best by more than
  // 0.5.
  if (const Key kind = kindOfGear(thing); !kind.isNone())
    return canWear(thing) && gradeOf(thing) > bestGradeHeld(kind) + 0.5;
  // The purposes below are joined by their maximum, not added up: 4 wood as a tool and 6 for a
  // recipe make 6, less what he has.
  double lacking = 0;
  if (const Value vehicle = main::equipment->getObj("transport"); fuelOf(vehicle) == id && !id.isNone())
    lacking = kTank - held(id);
  for (const auto& [tag, count] : kTools)
    if (checkTag(thing, tag)) lacking = std::max(lacking, count - held(tag));
  for (const Key recipe : recipesInMind())
    for (const Value& need : main::recipe->get(recipe)["need"].items())
      if (checkTag(thing, need[1]))
        lacking = std::max(lacking, roundsOf(recipe) * need[2].number(1) - held(need[1]));
  for (const auto& [gear, count] : things_)
    if (main::equipment->checkWear(gear) || main::equipment->checkWearWeapon(gear))
      for (const Value& need : item(gear)["events"]["repair"]["need"].items())
        if (checkTag(thing, need[1]))
          lacking = std::max(lacking, (need[3] ? 2 : 1) * need[2].number(1) - held(need[1]));
  const auto meal = [&](Key need, Key eventName, double enough, double sign) {
    const double gain = sign * effectOf(id, eventName)[need].number();
    // at throws for a need without an entry, so each need asked for below must have gone through
    // takeMeals in the constructor. With 150 points of 240 and 50 a piece, ceil(90 / 50) = 2 are
    // lacking.
    if (gain > 0) lacking = std::max(lacking, std::ceil((enough - points_.at(need.code())) / gain));
  };
  meal("water", "eat", 240, 1);
  meal("food", "eat", 300, 1);
  // The goals for health and radiation lie below the constructor's, 200 against 250 and 60 against
  // 100, so what he buys to reach them falls within what he keeps.
  meal("hp", "use", 200, 1);
  meal("radiation", "use", 60 + stat("radiation"), -1);
  for (const auto& [one, count] : things_)
    if (const Value& ammo = item(one)["ammo"]; ammo && Key(ammo[1]) == id)
      lacking = std::max(lacking, 60 * ammo[2].number(1) - held(id));
  return std::max(lacking, 0.0);
}

}  // namespace vastel::player
