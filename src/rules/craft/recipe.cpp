/*
 * Fills the catalogues of things to make and keeps track of which recipes the survivor knows.
 * initFolder hands the records of a folder to init, which completes each one, remembers it as a
 * maker of its gifts and registers it. Knowledge lives apart from the catalogue, as marks in the
 * character's recipeTable, and a free recipe within reach counts as known even without a mark.
 */
#include "rules/craft/recipe.h"

#include <algorithm>

#include "base/content.h"
#include "base/presentation.h"
#include "base/text.h"
#include "engine/log.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"

namespace vastel {

namespace {

constexpr int kKnown = 1, kNew = 2;

const Value& markOf(Key id) { return main::character->get("recipeTable", id); }
void mark(Key id, int state) { main::character->edit({"recipeTable", id}, state); }
// A level is required: a recipe without level and cost has to be taught and is not free.
bool isFree(const Value& recipe) { return recipe["level"] && recipe["cost"].number() <= 0; }

// Needs the record's id to be set, since that is the last resort for a name.
void takeLookFromGift(Value record) {
  const Value& gift = main::itemlist->getAll()[record["give"][1][1]];
  const Value& pictured = record["imageItemId"] ? main::itemlist->getTagItemObj(record["imageItemId"]) : gift;
  if (!record["name"] && !record["nameId"]) record.set("name", gift["name"] ? gift["name"] : record["id"]);
  if (!record["image"]) record.set("image", pictured["image"]);
  if (!record["imageItemId"]) record.set("imageItemId", gift["id"]);
}

}  // namespace

CraftBook::CraftBook(std::string id) : Registry(std::move(id)) {}

void CraftBook::initFolder(std::string_view folder) {
  for (const std::string& file : contentFiles(folder))
    for (const Value& record : content(file).items()) init(record);
}

Value CraftBook::init(Value record) {
  const Value made = record["give"][1][1];
  // The id comes from the first gift, else from the running number: with objNum_ at 4 it is 5.
  if (!record["id"]) record.set("id", made ? made : Value(objNum_ + 1));
  if (table.has(record["id"])) engine::log("Two records of " + id + " have the id " + record["id"].str());

  // A record that only leads to a screen is a door, not work.
  const bool isDoor = record["openUi"] && !record["need"] && !record["give"];
  if (isDoor)
    record.set("action",
               callback([screen = record["openUi"]](const Value&) { main::interface->open(screen.copy()); }));
  // Fields that the record has are left alone, even when they are false; the rest become true for
  // work and false for a door.
  for (const Key field : {Key("isCraftMult"), Key("isPerkEffect"), Key("expCraftMult")})
    if (!record.has(field)) record.set(field, !isDoor);
  takeLookFromGift(record);

  // A later record takes over an item just when its own id is that of the item.
  for (const Value& gift : record["give"].items())
    if (!makers_.has(gift[1]) || gift[1] == record["id"]) makers_.set(gift[1], record);
  return Registry::init(record);
}

bool CraftBook::checkLevel(const Value& record) {
  // The survivor counts as level 1 at least, even before levelMax has a value.
  return record["level"].number() <= std::max(1.0, main::level->getHeroValue("levelMax"));
}

void Recipes::initAll() { initFolder("craft/recipes"); }

bool Recipes::checkKnown(Key id) const {
  const Value& recipe = table[id];
  return recipe && (markOf(id) || (isFree(recipe) && checkLevel(recipe)));
}

void Recipes::learn(Key id) {
  // What is known already, free recipes included, does not become new again.
  if (table[id] && !checkKnown(id)) mark(id, kNew);
}

Access Recipes::checkBuy(Key id) const {
  const Value& recipe = table[id];
  // The order decides which reason the player reads. An id that is not in the table ends at the
  // teacher, as it has no level.
  if (checkKnown(id)) return {false, tr("crafting.alreadyKnown")};
  if (!recipe["level"]) return {false, tr("crafting.needTeacher")};
  if (!checkLevel(recipe)) return {false, tr("crafting.needLevel", {{"num", recipe["level"]}})};
  const double lacking = recipe["cost"].number() - main::level->getHeroValue("pointRecipe");
  if (lacking > 0) return {false, tr("crafting.needPoints", {{"num", lacking}})};
  return {};
}

Access Recipes::buy(Key id) {
  const Access access = checkBuy(id);
  if (!access) return access;
  // Points and mark change together before the save, so that it holds both. The mark is kKnown, as
  // the buyer has just picked the recipe himself.
  main::level->editHeroValue("pointRecipe",
                             main::level->getHeroValue("pointRecipe") - get(id, "cost").number());
  mark(id, kKnown);
  main::game->save();
  return access;
}

bool Recipes::checkNew(Key id) const { return markOf(id).whole() == kNew; }

bool Recipes::checkNewAll() const {
  // A save may hold marks for ids that the table lacks; those are not news.
  for (const auto& [id, state] : main::character->get("recipeTable"))
    if (state.whole() == kNew && table[id]) return true;
  return false;
}

void Recipes::setSeen(Key id) {
  if (checkNew(id)) mark(id, kKnown);
}

std::vector<Key> Recipes::getLevelList(int level) const {
  std::vector<Key> ids;
  for (const auto& [id, recipe] : table)
    if (recipe["level"].whole() == level) ids.push_back(id);
  // Stable, so that within both groups the order of the table remains.
  std::stable_partition(ids.begin(), ids.end(), [&](Key id) { return isFree(table[id]); });
  return ids;
}

void Recipes::learnFree(int level) {
  for (const Key id : getLevelList(level))
    if (isFree(table[id]) && !markOf(id)) mark(id, level > 1 ? kNew : kKnown);
}

const Value& Recipes::getCraftRecipeObj(const Value& item) const {
  // A craftRecipeId that the table does not have falls through to the maker. Dishes are asked
  // last, and just when the cooking slot is filled.
  if (const Value& named = table[item["craftRecipeId"]]) return named;
  const Value& recipe = getMaker(item["id"]);
  return recipe || !main::cooking ? recipe : main::cooking->getMaker(item["id"]);
}

}  // namespace vastel
