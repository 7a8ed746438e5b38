/*
 * Builds the catalogue of items from content and answers questions about single items.
 * `Itemlist::initAll` loads the templates and then sends each item through `init`, which fills it
 * from its templates, gives it its texts, prepares its events and hands it to `Registry`.
 * `ItemTags::initAll` and `ItemEvents::initAll` index those finished records by tag and by event,
 * so they must run after it. The other methods mostly read one record; rank, worth and armour go
 * through `ofSeason`, so that a running season can replace single fields.
 */
#include "rules/items/itemlist.h"

#include <algorithm>
#include <cmath>

#include "base/content.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "rules/battle/battle.h"
#include "rules/craft/craft.h"
#include "rules/items/inventory.h"
#include "rules/season/season_event.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "services/config/config.h"

namespace vastel {

namespace {

// Done on purpose or by accident; every other event of an item works by the item's mere presence.
constexpr Key kActions[] = {"eat",    "use",  "craft",    "craft1", "craft2",     "broke",
                            "repair", "ammo", "readNote", "expend", "usedInCraft"};
// The order in which an item offers its actions.
constexpr Key kOffered[] = {"eat",   "eat1",   "eat2",   "use",    "use1",   "use2",   "craft0", "repair",
                            "craft", "craft1", "craft2", "craft3", "craft4", "craft5", "craft6", "craft7"};
// Their lists begin with the best tool.
constexpr Key kToolTags[] = {"fireplace_tag", "chem_tools_tag", "tools_tag",    "pan_tag",
                             "hacksaw_tag",   "needle_tag",     "shovel_tag",   "crowbar_tag",
                             "axe_tag",       "knife_tag",      "wine_tag",     "glue_tag",
                             "wolf",          "fire_source",    "raw_meat_tag", "anvil_tag"};
// An item with `tag` rots after `seconds` on the ground.
struct Decay {
  Key tag;
  double seconds;
};
// `getDropDecayTime` takes the first tag that fits, so an item with two of them gets the shorter
// time. In days of 86,400 seconds these are 180, 365 and 1,095.
constexpr Decay kDecays[] = {{"decay_6m", 15'552'000}, {"decay_1y", 31'536'000}, {"decay_3y", 94'608'000}};

bool has(const Value& item, Key tag) { return static_cast<bool>(item["tagTable"][tag]); }
bool hasAny(const Value& item, std::initializer_list<Key> tags) {
  return std::any_of(tags.begin(), tags.end(), [&](Key tag) { return has(item, tag); });
}

// Fills a record from that of its kind, and likewise the records in it, so that an item says of its actions
// and effects only what is its own. Lists are the item's or the kind's.
void inherit(Value own, const Value& kind) {
  for (const auto& [key, field] : kind) {
    // What the item says itself wins. Only `addTags` of both are merged, and records without a
    // list part are filled field by field: an item with its own `events.eat` still receives the
    // template's `events.use`, and whatever its `eat` lacks. Missing fields are copied, so that
    // later changes to one item do not reach the template or its other items.
    if (key == Key("addTags") && own[key].isTable())
      mergeObjList(own[key], field);
    else if (!own.has(key))
      own.set(key, field.copy());
    else if (field.isTable() && field.length() == 0 && own[key].isTable())
      inherit(own[key], field);
  }
}

// Writes through to the item's own tables, so it may run only once for a record: a second run
// would put the item into `need` again.
void prepareEvents(const Value& item) {
  Value common = Value::table();
  for (const auto& [name, action] : item["events"]) {
    // An item can switch off an action of its template by a false value: `inherit` leaves it
    // alone, and it is passed over here, in `ItemEvents` and in `getCraftList`.
    if (!action) continue;
    if (action["nameId"] && !action["name"]) Value(action).set("name", strings.get(action["nameId"].path()));
    // An action that uses up its own item gets that item as the first of its needs: `isSpent` of 3
    // becomes {id, 3, true}, and one that is not a number counts as 1.
    if (const Value spent = action["isSpent"]) {
      const Value own = Value::list({item["id"], spent.number(1), true});
      Value(action).sub("need").tableOrNull()->insertAt(1, own);
    }
    if (std::find(std::begin(kActions), std::end(kActions), name) == std::end(kActions)) common.push(name);
  }
  Value(item).set("commonEventList", common);
}

// The item's field, or what the running season makes of it.
Value ofSeason(const Value& item, Key field, const Value& playerInfo = {}) {
  // An unknown item ends here, before its id is read. A season's variant counts only for the
  // fields it fills: one that sets just `rank` leaves `armor` to the item.
  if (!item) return {};
  const Value variant = main::seasonEvent->getItemObj(item["id"], playerInfo);
  return variant[field] ? variant[field] : item[field];
}

std::vector<Key> keysOf(const Value& list) {
  std::vector<Key> keys;
  for (const Value& key : list.items()) keys.emplace_back(key);
  return keys;
}

}  // namespace

Itemlist::Itemlist() : Registry("item") {
  defaults = Value::record({{"tagList", Value::table()},
                            {"events", Value::table()},
                            {"weight", 0},
                            {"priority", 1},
                            {"posInList", 1},
                            {"imagePath", "image/items/default_image.png"}});
}

Value Itemlist::init(Value record) {
  // Goes from the nearest template to the most general, and since `inherit` fills only gaps, the
  // nearer one wins. The record keeps its own `template`, so the next step is read from the kind.
  // The chain has to end in a template that names no other.
  for (Value kind = templates.get(record["template"]); kind; kind = templates.get(kind["template"]))
    inherit(record, kind);
  const Key id = record["id"];
  const Value& texts = strings[id];
  // The texts of an id are either a record with `name` and `description` or one plain text, which
  // is then the name. With neither, the id serves as the name.
  if (!record["name"])
    record.set("name", texts["name"] ? texts["name"] : texts.isText() ? texts : record["id"]);
  if (!record["description"]) record.set("description", texts["description"].text());
  if (record["readTextId"]) record.set("readText", strings.get(record["readTextId"].path()));
  if (!record["imageFile"]) record.set("imageFile", record["id"]);
  // Waits until the templates have filled `events`, so that inherited actions too get their names,
  // and the id of this item rather than the template's in `need`.
  prepareEvents(record);
  return Registry::init(record);
}

void Itemlist::initAll() {
  config.table = content("items/item_config");
  // Templates must all be there before the first item, because `init` follows them at once.
  for (const Value& kind : content("items/item_template_list").items()) templates.edit(kind["id"], kind);
  int place = 0;
  for (const std::string& file : contentFiles("items/kinds"))
    for (Value item : content(file).items()) {
      // Counts on through all files, so each item has its own place in the catalogue; the listings
      // sort by it when they sort by type.
      item.set("posInList", ++place);
      init(item);
    }
}

bool Itemlist::checkObjList(const Value& filter) const {
  const Value& item = filter["obj"];
  if (const Key id = filter["category"]; !id.isNone()) {
    const Value& category = main::config->editor.get("itemCategoryTable", id);
    const auto bears = [&](const Value& tags) {
      const std::vector<Key> all = keysOf(tags);
      return std::any_of(all.begin(), all.end(),
                         [&](Key tag) { return tag == Key("all") || has(item, tag); });
    };
    // A category of the editors wants at least one of its `needTags` and none of its `notTags`;
    // the tag `all` fits every item. With needs {all} and exclusions {shop}, everything but shop
    // items passes. An id the editors do not know is read as a plain tag.
    if (category ? !bears(category["needTags"]) || bears(category["notTags"]) : !has(item, id)) return false;
  }
  return Registry::checkObjList(filter);
}

void ItemTags::initAll() {
  table = Value::table();
  icons_ = Value::table();
  for (const auto& [id, item] : main::itemlist->getAll()) {
    for (const auto& [tag, is] : item["tagTable"]) {
      // A tag with the name of an item is left out, because that key is kept for the list holding
      // just this item, set below.
      if (!is || main::itemlist->getAll().has(tag)) continue;
      table.sub(tag).push(id);
      // The first bearer stands for the tag until one with `isTagIcon` comes; after that, later
      // ones no longer replace it.
      if (!icons_.has(tag) || (item["isTagIcon"] && !icons_[tag]["isTagIcon"])) icons_.set(tag, item);
    }
    table.set(id, Value::list({id}));
  }
  for (const Key tag : kToolTags)
    if (Table* list = table[tag].tableOrNull()) {
      // The ids are taken out before the list is cleared and filled again in place. Items of equal
      // priority stay in catalogue order, and a missing priority counts as 1.
      std::vector<Value> items = table[tag].items();
      std::stable_sort(items.begin(), items.end(), [](const Value& a, const Value& b) {
        return main::itemlist->get(a, "priority").number(1) > main::itemlist->get(b, "priority").number(1);
      });
      list->clear();
      for (const Value& id : items) list->push(id);
    }
}

std::vector<Key> ItemTags::getItemList(Key tag, Key second) const {
  std::vector<Key> items = keysOf(table[tag]);
  // Removing keeps the order, so the first item left is still the best tool.
  if (!second.isNone()) std::erase_if(items, [&](Key id) { return !has(main::itemlist->get(id), second); });
  return items;
}

std::vector<Value> ItemTags::getList(const Value& filter) const {
  std::vector<Value> tags;
  // Ids of items are keys of this table as well, and are left out here.
  for (const auto& [tag, items] : table)
    if (!main::itemlist->getAll().has(tag)) tags.emplace_back(tag);
  if (filter["sortId"]) std::stable_sort(tags.begin(), tags.end(), isBefore);
  return tags;
}

const Value& ItemTags::getIconObj(Key tag) const { return icons_[tag]; }

void ItemEvents::initAll() {
  table = Value::table();
  for (const auto& [id, item] : main::itemlist->getAll())
    for (const auto& [event, action] : item["events"])
      if (action) table.sub(event).push(id);
}

std::vector<Key> ItemEvents::getItemList(Key event) const { return keysOf(table[event]); }

const Value& Itemlist::getTagItemObj(Key idOrTag) const {
  // The item named in the configuration goes first, then the item with that id, then the picture
  // of the tag. If none exists, the answer is a record that is nothing.
  if (const Value& named = get(config.get("tagItemTable", idOrTag, "itemId"))) return named;
  if (const Value& item = get(idOrTag)) return item;
  return tag.getIconObj(idOrTag);
}

std::string Itemlist::getTagName(Key idOrTag) const {
  // A row in the configuration decides alone: if its text is missing, the id itself is returned,
  // and the item's name is not tried.
  if (const Value& row = config.get("tagTextTable", idOrTag)) {
    const Value& text = strings.get(row["textId"].path());
    return text ? text.str() : idOrTag.text();
  }
  if (const Value& item = get(idOrTag)) return item["name"].str();
  const Value& text = strings[idOrTag];
  if (text["name"]) return text["name"].str();
  return text.isText() ? text.str() : idOrTag.text();
}

std::vector<Key> Itemlist::getCraftList(const DescribedItem& which) const {
  const Value& item = which.obj ? which.obj : get(which.id);
  const Value& events = item["events"];
  std::vector<Key> offered, hidden;
  for (const Key name : kOffered) {
    const Value& action = events[name];
    // An action can hide another by `ignoreEventId`, but only one that comes later in `kOffered`,
    // and only if its own `access` let it through.
    if (!action || std::find(hidden.begin(), hidden.end(), name) != hidden.end()) continue;
    if (action["access"] &&
        !main::craft->check({.event = action["access"], .id = item["id"], .itemInfo = which.info}))
      continue;
    if (action["ignoreEventId"]) hidden.emplace_back(action["ignoreEventId"]);
    // Those marked `isFirstList` each go to the very front, so among them the order is reversed:
    // with `eat` unmarked and `use` and `craft` marked, the result is craft, use, eat.
    offered.insert(action["isFirstList"] ? offered.begin() : offered.end(), name);
  }
  return offered;
}

std::vector<Key> Itemlist::getCraftHotList(const DescribedItem& which) const {
  const Value& item = which.obj ? which.obj : get(which.id);
  std::vector<Key> quick;
  if (!item) return quick;
  // Rules both favourite and drop: neither is offered for a thing on the ground or one with
  // `notDrop`.
  const bool mayDrop = !which.isDrop && !item["notDrop"];
  if (mayDrop) quick.emplace_back("item_favorite");
  if (item["npc"]) quick.emplace_back("item_talk");
  if (item["readText"] || item["events"]["readNote"]) quick.emplace_back("item_read");
  if (mayDrop && main::inventory->getItem(item["id"])) quick.emplace_back("item_drop");
  // What has `alwaysOnDrop` stays on the ground, so picking it up is not offered, just as
  // `checkPickupAll` leaves it out.
  if (which.isDrop && !item["alwaysOnDrop"] && main::inventory->getDrop(item["id"]))
    quick.emplace_back("item_pickup");
  return quick;
}

Value Itemlist::getWorth(const Value& item) const {
  const Value worth = ofSeason(item, "itemWorth");
  // A price in the season's variant or the item's record goes before the one in `itemWorth`.
  return worth ? worth : item ? main::itemWorth->getWorth(item["id"]) : Value();
}

Value Itemlist::getUsedSearchWorth(const Value& item) const {
  const double wear = item["events"]["onSearch"]["depreciation"].number();
  if (wear <= 0) return {};
  // The share of the worth that one search uses up. `depreciation` is in percent, so a tool that
  // loses 30 lasts ceil(100 / 30) = 4 searches, and at a worth of 200 each costs 50. An item
  // without a price counts as worth 1.
  return getWorth(item).number(1) / std::ceil(100 / wear);
}

double Itemlist::getAllyFood(const Value& item) const {
  // Never below 5, even without a price: a worth of 30 at a factor of 0.5 gives 15, a worth of 4
  // gives 5.
  return std::max(getWorth(item).number() * main::config->game.get("allyItemFoodMult").number(1), 5.0);
}

int Itemlist::getRank(const Value& item) const { return ofSeason(item, "rank").whole(1); }
const Value& Itemlist::getRankColor(const Value& item) const {
  return main::config->game.get("rankColorList", getRank(item));
}

bool Itemlist::checkVisibleDurability(const Value& item) const {
  return hasAny(item, {"slot_durability", "armor", "light"});
}
bool Itemlist::checkImportant(const Value& item) const {
  // True for ordinary things, false for those with either tag. `checkBurning` and `checkDropDecay`
  // rely on this sense, so that special things neither burn nor rot.
  return !hasAny(item, {"important_tag", "category_quest"});
}
bool Itemlist::checkBurning(const Value& item) const {
  return checkImportant(item) && !has(item, "fire_immune");
}
bool Itemlist::checkDropDecay(const Value& item) const {
  return checkImportant(item) && getDropDecayTime(item) > 0;
}
double Itemlist::getDropDecayTime(const Value& item) const {
  for (const Decay& decay : kDecays)
    if (has(item, decay.tag)) return decay.seconds;
  return 0;
}

bool Itemlist::checkDropAll(const Value& item) const {
  return item && !item["notDrop"] && !hasAny(item, {"shop", "not_auto_drop", "category_quest"});
}
bool Itemlist::checkPickupAll(const Value& item) const {
  return item && !item["lootToFloor"] && !item["alwaysOnDrop"];
}
bool Itemlist::checkSendGift(const Value& item, double quantity) const {
  const ConfigPart& limits = main::config->online;
  // Without a configured limit any quantity above 0 passes. The banned items may be keyed by id or
  // be a plain list of ids, so both forms are asked.
  return item && quantity > 0 && quantity <= limits.get("giftItemQuantityLimit").number(HUGE_VAL) &&
         !item["alwaysOnDrop"] && !hasAny(item, {"category_quest", "not_package"}) &&
         !limits.get("giftBanItems", item["id"]) && !indexOf2(limits.get("giftBanItems"), item["id"]);
}

void Itemlist::updateEquipLevel(const Value& item) const {
  const Value& level = item["level"];
  if (!level[1]) return;
  const double reached = level[2].number(1);
  // The stored level only rises: with 3 noted, an item of level 2 changes nothing and one of level
  // 4 writes 4.
  if (main::character->get("equipLevelTable", level[1]).number() < reached)
    main::character->edit({"equipLevelTable", level[1]}, reached);
}

double Itemlist::getArmorValueMax(const Value& item) const {
  const double armor = ofSeason(item, "armor").number();
  // The bonus is a fraction: armour 10 with `armorMult` 0.25 gives 12.5 before it is rounded up.
  return math2::roundUp(armor * (1 + main::calculate->getValueAll("armorMult", 0).number()));
}

ArmorValue Itemlist::getArmorValue(const Value& item, const Value& stack) const {
  const double maximum = getArmorValueMax(item), loss = ofSeason(item, "armorLoss").number();
  // Without loss the armour keeps its full value however worn it is, and the division by `loss`
  // below needs it not to be 0.
  if (!loss || !stack) return {maximum, maximum};
  const double wear = Inventory::getInfoDepreciation(stack).number();
  // The share left is 1 - loss * wear / 100: at loss 0.5 and wear 40 it is 0.8, so a maximum of 20
  // gives 16. Rounding to four places removes tiny binary errors, which rounding up would
  // otherwise turn into a whole extra point. A high loss can make the share negative, hence the
  // floor of 0.
  const double left = math2::round(loss * (1 / loss - wear * 0.01) * 10'000) / 10'000;
  return {std::max(math2::roundUp(maximum * left), 0.0), maximum};
}

Value Itemlist::getArmorImage(const Value& item) const {
  const Value file = ofSeason(item, "armorImageFile");
  return file ? "image/armor/" + file.str() + ".png" : Value();
}

Value Itemlist::getArmorIcon(const Value& item, const Value& playerInfo) const {
  // An icon file, from the season or the item, goes before any image file. Only `armorIcon`, the
  // last resort, is returned as it stands, without a path built around it.
  for (const Key field : {Key("armorIconFile"), Key("armorImageFile")})
    if (const Value file = ofSeason(item, field, playerInfo))
      return "image/battle/unit_icon/player/" + file.str() + ".png";
  return item["armorIcon"];
}

Value Itemlist::getArmorAnimationData(const Value& item, const Value& playerInfo) const {
  // A copy, because the fields set below would otherwise end up in the catalogue or in the
  // season's data.
  Value data = ofSeason(item, "armorAnimationData", playerInfo).copy();
  if (!data) return {};
  data.set("itemId", item["id"]);
  if (!data["id"]) data.set("id", "unit_icon_fire");
  const std::pair<Key, const char*> pictures[] = {
      {"mask", "demon_armor_mask"}, {"iconMask", "demon_icon_mask"}, {"texture", "demon_fire_texture"}};
  for (const auto& [field, usual] : pictures) {
    const Value id = data[field] ? data[field] : Value(usual);
    // An id that `images` has no file for is passed on unchanged.
    const Value& file = main::images->get(id, "pathFile");
    data.set(field, file ? file : id);
  }
  return data;
}

Value Itemlist::getWeaponObj(const Value& item) const {
  if (!item) return {};
  const Value& weapon = main::battle->weapon.table[item["weaponId"] ? item["weaponId"] : item["id"]];
  // What burns or bursts on a battlefield may have the name of a harmless thing: a barrel, a mushroom.
  return checkTag(weapon, "terrain_weapon") ? Value() : weapon;
}

double Itemlist::getBiomeTerrain(const Value& item, const Value& biome) const {
  // The first tag of the item's table that the biome bears decides; without one, the biome's own
  // `terrain` counts for every vehicle.
  for (const auto& [tag, terrain] : item["biomeTerrain"])
    if (biome["tagTable"][tag]) return terrain.number();
  return biome["terrain"].number();
}

}  // namespace vastel
