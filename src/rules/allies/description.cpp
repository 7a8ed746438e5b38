/*
 * Turns a companion's saved state into what a screen shows: name, picture, health and food lines,
 * errand, experience bar and perk texts. The choice of a line, picture or layer goes through
 * reached: entries whose threshold lies above his value are dropped, and mostly the last one left
 * is taken, so the configured lists have to run from low to high. getDescription gathers the
 * pieces for one companion, while perk texts and layers are asked for separately. No saved field
 * is set here.
 */
#include <algorithm>
#include <cmath>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/allies/ally.h"
#include "rules/battle/battle.h"
#include "rules/items/equipment.h"
#include "rules/level/perk.h"
#include "rules/survivor/character.h"
#include "services/storage/setting.h"

// Companions in words and pictures.
namespace vastel {

namespace {

constexpr Key kReactions[] = {"isFreeAttack", "isCounterAttack"};
constexpr Key kToldEffects[] = {"speed",          "dodgeChance", "attackChance", "maxMove",
                                "maxCountAttack", "isFly",       "isFreeAttack", "isCounterAttack"};

// The entries of a list that ask no more of a field than he has.
std::vector<Value> reached(const Value& list, const Value& info, Key field = "level") {
  std::vector<Value> entries = list.items();
  // The bound is inclusive: at level 3 the entries for levels 1 and 3 stay and one for level 4
  // goes. The order is kept, and lastOf relies on that.
  std::erase_if(entries, [&](const Value& entry) { return entry[field].number() > info[field].number(); });
  return entries;
}

// An empty list gives an empty Value, from which describeState and getImage read their fields
// without a check.
Value lastOf(const std::vector<Value>& entries) { return entries.empty() ? Value() : entries.back(); }

// With lines for an hp of 0, 30 and 70, an hp of 45 gets the line for 30.
AllyDescription::State describeState(const Value& lines, const Value& info, Key field, bool isNeed) {
  const Value line = lastOf(reached(lines, info, field));
  std::string text(line["text"].text());
  // This setting adds the bare value with one decimal: 87.34 goes through 873.4 and 873 to 87.3.
  if (main::setting->get("systemInfo").number() == 1)
    text += " " + field.text() + "=" + Value(math2::round(info[field].number() * 10) / 10).str();
  return {text, line["color"], isNeed};
}

// What he does when he has nothing to do: the same for a whole hour.
std::string getIdleText(const Value& ally, const Value& info) {
  const std::vector<Value> lines = reached(ally["notCommmandTextList"], info);
  if (lines.empty()) return "";
  const double hour = std::floor(main::character->get("seconds").number() / 3600);
  // The seed comes from the hour and his level, so asking again within the hour picks the same
  // line. Hour 10 at level 2 gives 20. A new level can change the line at once.
  Random random(static_cast<uint64_t>(hour * info["level"].number()));
  return random.pick(lines)["text"].str();
}

std::string getCommandText(const Value& ally, const Value& info) {
  if (!AllyCommands::isBusy(info)) return getIdleText(ally, info);
  const Value& state = AllyCommands::getState(info);
  const Value& command = main::ally->command.table[state["id"]];
  if (state["isComplete"]) return std::string(command["textComplete"].text());
  return std::string(command["textProcess"].text()) + " " +
         converter::getTextTimeAhead(main::ally->command.getTimeLeft(state), true);
}

// A line break goes between two texts that both say something, so empty parts leave no blank
// lines.
void addLine(std::string& text, const std::string& line) {
  text += (text.empty() || line.empty() ? "" : "\n") + line;
}

// Taking the array by reference keeps its length in N. The lines follow the order of the keys.
template <size_t N>
std::string describeEffects(const Value& record, const Key (&keys)[N]) {
  std::string text;
  for (const Key key : keys)
    if (record[key]) addLine(text, main::perk->getEffectText({.id = key, .value = record[key]}));
  return text;
}

// An entry with a free or counter attack is told by that alone. Otherwise a weapon is built from
// getWeaponObj, so the text shows damage that his perks have changed and his level has scaled.
std::string describeWeapon(const Value& info, const Value& entry) {
  if (std::string reactions = describeEffects(entry, kReactions); !reactions.empty()) return reactions;
  const auto weapon = main::battle->weapon.newObj(main::ally->getWeaponObj(info, entry), nullptr);
  return weapon ? main::battle->weapon.getDescription(*weapon, true).text : "";
}

}  // namespace

AllyDescription Allies::getDescription(Key allyId) const {
  const Value info = getObjInfo(allyId);
  if (!info) return {};
  const Value& ally = get(allyId);
  AllyDescription about;
  about.name = ally["name"] ? ally["name"].str() : allyId.text();
  about.image = getImage(info);
  about.level = info["level"].whole(1);
  about.hp = describeState(ally["hpTextList"], info, "hp", checkNeedHealing(allyId));
  about.food = describeState(ally["foodTextList"], info, "food", checkNeedFeed(allyId));
  about.command.text = getCommandText(ally, info);
  // The length of levelList is the top level. There the experience fields keep their defaults,
  // since no next threshold is left to measure against.
  about.isLevelMax = about.level >= ally["levelList"].length();
  if (!about.isLevelMax) {
    // Experience is saved as a total, but the bar starts at the present level: with 160 gained,
    // this level begun at 100 and the next at 250, it shows 60 of 150, a progress of 0.4.
    const double begin = getLevelExp(allyId, about.level);
    about.haveExp = info["exp"].number() - begin;
    about.needExp = getLevelExp(allyId, about.level + 1) - begin;
    about.progressExp = about.haveExp / about.needExp;
  }
  about.isComplete = checkCommandComplete(allyId);
  // A finished errand keeps the button open even if checkAccess would refuse.
  about.isCommandAccess = about.isComplete || checkAccess(allyId, true);
  about.commandText = about.isComplete ? tr("result") : tr("commands");
  about.perkList = getPerkObjList(info, true);
  return about;
}

// A perk with a text of its own is told by that alone. Otherwise the lines come in this order: the
// errand it teaches, its weapon, its effects.
AllyPerkData Allies::getPerkData(const Value& info, const Value& perk) const {
  AllyPerkData data{(perk["name"] ? perk["name"] : perk["id"]).str(), std::string(perk["text"].text())};
  if (!data.text.empty()) return data;
  if (const Value& taught = command.table[perk["commandId"]])
    addLine(data.text, caption(tr("command"), taught["textStart"].str()));
  if (perk["weapon"]) addLine(data.text, describeWeapon(info, perk["weapon"]));
  addLine(data.text, describeEffects(perk, kToldEffects));
  return data;
}

std::string Allies::getImage(const Value& info) const {
  return std::string(lastOf(reached(table[info["id"]]["imageList"], info))["image"].text());
}

Value Allies::getIconLayer(const Value& info) const {
  return lastOf(reached(table[info["id"]]["battleIconList"], info));
}

Value Allies::getEquipLayer(const Value& info) const {
  const Value worn = main::equipment->getImageArmorObj()["id"];
  std::vector<Value> layers = reached(table[info["id"]]["equipImageList"], info);
  // A layer without an itemId goes with whatever he wears. As the last one left wins, a layer for
  // a certain armour has to stand after the general ones to be seen.
  std::erase_if(layers, [&](const Value& layer) { return layer["itemId"] && layer["itemId"] != worn; });
  return lastOf(layers);
}

// Whoever is on an errand doesn't stand beside him.
Value Allies::getEquipLayer() const {
  // The first companion who is at hand and has a fitting layer decides, so one layer at most is
  // shown.
  for (const Value& info : getHaveInfoList()) {
    if (AllyCommands::getState(info)["isRun"]) continue;
    if (const Value layer = getEquipLayer(info)) return layer;
  }
  return {};
}

}  // namespace vastel
