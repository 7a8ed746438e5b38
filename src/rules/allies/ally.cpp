/*
 * Keeps the survivor's companions: who has joined, how they grow, eat and heal, and what passing
 * time does to them. Kinds are loaded from content into the registry's table, while the state of
 * those who have joined stands in the character's list. A Value is a handle to shared data, so
 * getObjInfo gives out the live record and a set on it changes the character. Feeding and
 * treatment raise no numbers here: they start a craft event that carries the change in setAlly.
 */
#include "rules/allies/ally.h"

#include <algorithm>

#include "base/content.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "base/text.h"
#include "rules/craft/craft_master.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/survivor/character.h"
#include "services/config/config.h"

namespace vastel {

namespace {

constexpr double kFull = 100;
constexpr double kWounded = 20;  // below it he neither works nor fights,
constexpr double kHungry = 10;   // nor with this little food
constexpr double kInNeed = 80;   // up to it he is fed and treated
constexpr double kFeedingMinutes = 20, kHealingMinutes = 30;

const StartAction made("27%", "ally", [](StartPause) { main::ally.make(); });
const StartAction filled("35%", "ally.initAll", [](StartPause) { main::ally->initAll(); });

// The words for health or food, from the worst state to the best.
Value stateLines(Key field, const Value& texts) {
  const std::pair<int, const char*> steps[] = {
      {0, "ally_red"}, {25, "ally_orange"}, {50, "ally_yellow"}, {75, "ally_green"}, {99, "ally_full_green"}};
  // Texts are taken by the count of lines so far, from 1: the empty table gives texts[1] to red,
  // and four finished lines give texts[5] to 99.
  Value lines = Value::table();
  for (const auto& [least, color] : steps)
    lines.push(Value::record({{field, least}, {"text", texts[lines.length() + 1]}, {"color", color}}));
  return lines;
}

void completePictures(const Value& record) {
  const auto complete = [](Value entry, const std::string& folder, const Value& file) {
    if (!entry["image"] && file) entry.set("image", folder + file.str() + ".png");
  };
  int position = 0;
  for (Value entry : record["equipImageList"].items()) {
    entry.set("id", ++position).set("x", entry["x"].number()).set("y", entry["y"].number());
    complete(entry, "image/ally_equip/" + record["id"].str() + "/", entry["imageFile"]);
  }
  for (const Value& entry : record["battleIconList"].items())
    complete(entry, "image/battle/unit_icon/", entry["imageFile"]);
  // A perk's id comes from its place: the second perk of a kind called dog is dog_2, so moving it
  // in the content changes its id. Without an imageFile the same number names its picture.
  position = 0;
  for (Value perk : record["perkList"].items()) {
    perk.set("id", record["id"].str() + "_" + std::to_string(++position));
    complete(perk, "image/ally_perks/", perk["imageFile"] ? perk["imageFile"] : Value(position));
  }
}

void completeTexts(const Value& record) {
  const auto lookUp = [](Value entry, Key field, Key path) {
    if (!entry[field] && entry[path]) entry.set(field, strings.get(entry[path].path()));
  };
  for (const Value& perk : record["perkList"].items()) lookUp(perk, "name", "nameId");
  for (const Value& line : record["notCommmandTextList"].items()) lookUp(line, "text", "textId");
  for (Value treatment : record["healingList"].items()) {
    lookUp(treatment, "name", "nameId");
    // The general name has to come after the lookup, which skips an entry that already has one.
    if (!treatment["name"]) treatment.set("name", tr("diseases.healValuePlus"));
    if (!treatment["spendTime"]) treatment.set("spendTime", kHealingMinutes);
  }
}

// Keeps the sum between least and 100: 95 and 10 give 100, 15 and -30 give 0. A change of 0 just
// brings a stray value back into range.
void shift(Value info, Key field, double change, double least = 0) {
  info.set(field, math2::limit(info[field].number() + change, least, kFull));
}

bool needsCare(const Value& info, Key field) {
  return info && info[field].number() <= kInNeed && !AllyCommands::isBusy(info);
}

}  // namespace

// A level in second place wins over a named one, while named health and food win over those by
// position. {id, 3, hp=50} gives level 3, health 50 and food 100.
NewAlly NewAlly::of(const Value& entry) {
  return {.id = entry[1],
          .level = entry[2].whole(entry["level"].whole(1)),
          .hp = entry["hp"].number(entry[3].number(kFull)),
          .food = entry["food"].number(entry[4].number(kFull))};
}

void Allies::initAll() {
  const Value list = content("allies/ally_list");
  Value levelList = Value::table();
  // The place in levelExp is the level: with 0, 100 and 250, the third level begins at 250.
  for (const Value& exp : list["levelExp"].items()) levelList.push(Value::record({{"exp", exp}}));
  const Value shared = Value::record({{"levelList", levelList},
                                      {"healingList", list["healingList"]},
                                      {"hpTextList", stateLines("hp", strings["ally_hp"])},
                                      {"foodTextList", stateLines("food", strings["ally_food"])},
                                      {"expItemId", "exp"}});
  for (const Value& record : list.items()) init(inheritance3(record, shared));
  command.initAll();
}

Value Allies::init(Value record) {
  completePictures(record);
  completeTexts(record);
  return Registry::init(std::move(record));
}

// --- Who has joined ---

Value Allies::getObjInfo(Key allyId) const {
  // An entry of allyList whose kind isn't in the table counts as absent, so whoever gets an info
  // here can rely on its kind.
  return table.has(allyId) ? main::character->getObjFromList("allyList", allyId).value : Value();
}

std::vector<Value> Allies::getHaveInfoList() const {
  // This vector is the function's own, so erasing shortens the answer and not the character's
  // list. The records in it are still the live ones, which skipAll relies on.
  std::vector<Value> owned = main::character->get("allyList").items();
  std::erase_if(owned, [&](const Value& info) { return !table.has(info["id"]); });
  return owned;
}

void Allies::add(const NewAlly& newcomer) {
  if (!checkAdd(newcomer.id)) return;
  // Experience starts at the total of the given level; from 0 he would first have to earn what
  // that level already stands for.
  main::character->table.sub("allyList")
      .push(Value::record({{"id", newcomer.id},
                           {"hp", newcomer.hp},
                           {"food", newcomer.food},
                           {"commandTable", Value::table()},
                           {"exp", getLevelExp(newcomer.id, newcomer.level)},
                           {"level", newcomer.level}}));
}

void Allies::removeObjInfo(Key allyId) { main::character->removeObjFromList("allyList", allyId); }

// --- Growth ---

double Allies::getLevelExp(Key allyId, int level) const {
  return table[allyId]["levelList"][level]["exp"].number(1);
}

void Allies::addExp(Key allyId, double expValue) {
  Value info = getObjInfo(allyId);
  if (!info) return;
  const double exp = info["exp"].number() + expValue;
  // The loop needs this bound: past the last level getLevelExp answers 1, which a larger total
  // would satisfy without end. With levels at 0, 100 and 250, a total of 90 and a gain of 200 make
  // 290, which lifts level 1 to 3 in one go. A loss doesn't lower the level.
  const int last = get(allyId, "levelList").length();
  int level = info["level"].whole(1);
  while (level < last && getLevelExp(allyId, level + 1) <= exp) ++level;
  info.set("exp", exp).set("level", level);
}

bool Allies::checkAccessPerk(const Value& info, const Value& perk) const {
  return perk["level"] && perk["level"].number() <= info["level"].number();
}

std::vector<Value> Allies::getPerkObjList(const Value& info, bool isAll) const {
  std::vector<Value> perks;
  for (const auto& [position, perk] : table[info["id"]]["perkList"])
    if (isAll || checkAccessPerk(info, perk)) perks.push_back(perk.copy());
  return perks;
}

// --- Care ---

Access Allies::checkAccess(Key allyId, bool isCommand) const {
  // The first obstacle gives the reason. A health of 20 passes but a food of 10 doesn't, and a
  // stranger is refused without words.
  const Value info = getObjInfo(allyId);
  if (!info) return {false, ""};
  if (info["hp"].number() < kWounded) return {false, tr("petWounded")};
  if (checkHunger(info)) return {false, tr("petHungry")};
  if (AllyCommands::isBusy(info)) return {false, tr("notAccessPet")};
  if (isCommand && command.getCommandList(info).empty()) return {false, tr("notAccessComands")};
  return {};
}

bool Allies::checkNeedHealing(Key allyId) const { return needsCare(getObjInfo(allyId), "hp"); }

bool Allies::checkNeedFeed(Key allyId) const { return needsCare(getObjInfo(allyId), "food"); }

bool Allies::checkHunger(const Value& info) const { return info["food"].number() <= kHungry; }

bool Allies::checkHungerAll() const {
  return std::ranges::any_of(getHaveInfoList(), [&](const Value& info) { return checkHunger(info); });
}

bool Allies::checkCommandComplete(Key allyId) const {
  return static_cast<bool>(AllyCommands::getState(getObjInfo(allyId))["isComplete"]);
}

bool Allies::checkCommandCompleteAll() const {
  return std::ranges::any_of(getHaveInfoList(),
                             [&](const Value& info) { return checkCommandComplete(info["id"]); });
}

void Allies::change(const Value& changes) {
  const Value info = getObjInfo(changes["id"]);
  if (!info) return;
  addExp(changes["id"], changes["exp"].number());
  for (const Key field : {Key("hp"), Key("food")}) shift(info, field, changes[field].number());
}

std::vector<AllyFood> Allies::getFoodList(Key allyId) const {
  std::vector<AllyFood> foods;
  for (const Value& itemId : table[allyId]["foodItemList"].items())
    foods.push_back({itemId, main::inventory->getItemCountAll(itemId)});
  // Stable, so both halves keep the order of foodItemList: counts of 0, 3, 0, 2 become 3, 2, 0, 0.
  std::ranges::stable_partition(foods, [](const AllyFood& food) { return food.count > 0; });
  return foods;
}

void Allies::feed(Key allyId, Key itemId) {
  const Value item = main::itemlist->getAll()[itemId];
  if (!item || !getObjInfo(allyId)) return;
  const Value meal = Value::record(
      {{"name", tr("events.feed")},
       {"spendTime", kFeedingMinutes},
       {"need", Value::list({Value::list({itemId, 1, true})})},
       {"setAlly", Value::record({{"id", allyId}, {"food", main::itemlist->getAllyFood(item)}})}});
  main::interface->close("ally_feed");
  main::interface->update("ally");
  main::craftMaster->start({.event = meal, .eventName = "heal", .priority = "droplist"});
}

Value Allies::getHealingEvent(const Value& info) const {
  Value fitting;
  // The last treatment whose hp he reaches wins, so the list has to go upwards: with 0, 30 and 60,
  // a health of 45 gets the second. Below the lowest there is none.
  for (const auto& [position, treatment] : table[info["id"]]["healingList"])
    if (treatment["hp"].number() <= info["hp"].number()) fitting = treatment;
  return fitting;
}

void Allies::healing(Key allyId, const Value& event) {
  if (const Access access = main::craft->check({.event = event}); !access)
    return main::animation->warn(access.reason);
  const Value cure = Value::record({{"id", allyId}, {"hp", kFull}});
  // A treatment from getHealingEvent is the table's own record, so his id goes into a copy.
  main::craftMaster->start({.event = event.copy().set("setAlly", cure), .eventName = "heal"});
}

// --- Time ---

void Allies::tick(double seconds) {
  const double hours = seconds / 3600;
  for (const auto& [position, info] : main::character->table["allyList"]) {
    const double hp = info["hp"].number();
    const Value& state = AllyCommands::getState(info);
    if (state["isRun"]) {
      // Setting nothing clears isRun. The errand then waits, and he neither heals nor eats, until
      // AllyCommands::complete frees him.
      if (command.getTimeLeft(state) < 0) Value(state).set("isRun", {}).set("isComplete", true);
    } else if (!state["isComplete"] && hp < kFull && info["food"].number() > 0) {
      // He heals while idle, wounded and fed; in full health he uses up no food. Rates are per
      // hour: a regen of 2 over 1800 seconds closes 1.
      shift(info, "hp", main::config->game.get("allyHpRegen").number() * hours);
      shift(info, "food", -main::config->game.get("allyFoodDecay").number() * hours);
    }
    // The floor here is 1: a health that change has taken down to 0 comes back to 1 at the next
    // tick, even on an errand.
    if (hp < 1 || hp > kFull) shift(info, "hp", 0, 1);
  }
}

void Allies::skipAll(double seconds, bool isMaxState) {
  tick(seconds);
  if (!isMaxState) return;
  for (Value info : getHaveInfoList()) info.set("hp", kFull).set("food", kFull);
}

}  // namespace vastel
