/*
 * Turns diseases into the texts and lists that screens show, without changing what the survivor
 * has. getDescription() brings most of it together: it settles which entry is meant, then collects
 * time left, treatments, effects and blocked items from the smaller methods. The others answer
 * narrower questions, such as what can be treated now or which icons to group.
 */
#include <algorithm>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/battle/units/description.h"
#include "rules/craft/craft.h"
#include "rules/items/itemlist.h"
#include "rules/level/perk.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/effect_totals.h"

// What the player reads about his ailments.
namespace vastel {

namespace {

constexpr double kMinute = 60;
constexpr Key kTreatments[] = {"heal", "heal1", "heal2", "heal3", "heal4", "heal5"};
constexpr int kKnownTreatments = 4;  // those that a description lists

// A heading and its lines; nothing without any.
Value listed(const std::string& heading, const std::vector<std::string>& lines) {
  if (lines.empty()) return {};
  std::string text = caption(heading);
  for (const std::string& line : lines) text += "\n• " + line;
  return text;
}

// `effects` comes apart from the record because a treatment may have weakened or emptied it. The
// weapon, item, perk and resistance lines are read from the record and stay the same.
std::vector<std::string> effectLines(const Value& record, const Value& effects) {
  std::vector<std::string> lines;
  auto& perk = *main::perk;
  for (const auto& [key, value] : effects) lines.push_back(perk.getEffectText({.id = key, .value = value}));
  for (const auto& [key, value] : record["effectWeapon"])
    lines.push_back(perk.getWeaponEffectText({.id = key, .need = record["need"], .value = value}));
  for (const Key group : kItemEffects)
    for (const auto& [tag, value] : record[group])
      lines.push_back(group == Key("craftItemQuantity")
                          ? perk.getWeaponEffectText({.id = group, .need = record["need"], .value = value})
                          : perk.getItemEffectText({.id = group, .tag = tag, .value = value}));
  if (const Key battlePerk = record["battlePerkId"]; !battlePerk.isNone())
    lines.push_back(battle::getPerkDescription(battlePerk).text);
  // Stops at the first resistance that has a text, so at most one such line appears. Empty texts
  // met on the way are erased below with the other blank lines.
  for (const auto& [kind, value] : record["resistTable"]) {
    lines.push_back(perk.getDamageResistText({.id = kind, .value = value, .notPlus = true}));
    if (!lines.back().empty()) break;
  }
  std::erase(lines, "");
  return lines;
}

}  // namespace

std::vector<Value> Disease::getHealList(const Value& record, const Value& info) const {
  std::vector<Value> offered;
  // A treated disease offers nothing until its treatment has worn off.
  if (!info || isTreated(info)) return offered;
  for (const Key key : kTreatments) {
    const Value& action = record["healTable"][key];
    // An action without `access` is offered outright, one with it just when the craft check
    // passes.
    if (action && (!action["access"] || main::craft->check({.event = action["access"]})))
      offered.push_back(action);
  }
  return offered;
}

Value Disease::getHealingEventList(const Value& record) const {
  Value known = Value::table();
  // Leaves out "heal4" and "heal5", which getHealList() does offer, and doesn't look at `access`,
  // so a treatment out of reach is listed too.
  for (int i = 0; i < kKnownTreatments; ++i)
    if (const Value& action = record["healTable"][kTreatments[i]]) known.push(action);
  return known;
}

Key Disease::getCategory(const Value& record) const {
  // A kind with neither tag counts as a buff here, though getDurationMult() stretches it like a
  // debuff.
  return record["tagTable"]["debuff"] ? Key("debuff") : Key("buff");
}

std::vector<Key> Disease::getEquipBlockItemList(const Value& record) const {
  std::vector<Key> items;
  // An item that two blocks name appears twice.
  for (const Value& block : record["equipBlock"].items())
    for (const Key id : main::itemlist->tag.getItemList(block["id"], block["tag"])) items.push_back(id);
  return items;
}

std::string Disease::getPeriodHealingText(const Value& record, const Value& info) const {
  const std::string words = record["periodText"] ? record["periodText"].str() : tr("healNeedThrough");
  // The time until the treatment wears off: progress 0.25 of a `periodHeal` of 7200 is 1800
  // seconds. A text with `<num>` gets the time in that place, another one serves as its caption.
  const double seconds = std::max(info["progressHealing"].number(), 0.0) * record["periodHeal"].number();
  const std::string time = converter::getTimeLeftText(seconds, kMinute);
  return words.find("<num>") == std::string::npos ? caption(words, time) : fillIn(words, {{"num", time}});
}

Value Disease::getDescription(const DescribedDisease& which) const {
  const Value& record = which.obj ? which.obj : table[which.id];
  Value info = which.info;
  // A fresh entry replaces even a given `info`, and being set it also keeps the next step from
  // taking a held one. If neither applies, `info` stays empty and the whole course is described.
  if (which.isGetInfo) info = Value::record({{"duration", record["duration"]}, {"progressHealing", 0}});
  if (const auto held = getHaveInfoList({.diseaseId = record["id"]}); !info && !held.empty()) info = held[0];

  const double seconds = getDuration(record, info), progress = info["progressHealing"].number();
  // The share of the course that is left, in percent: 900 of 3600 gives 25. Both durations carry
  // the same multiplier, so difficulty cancels out. A kind without a course shows 100 instead of
  // dividing by zero.
  const Value& course = record["duration"];
  Value described = Value::record({
      {"name", record["name"]},
      {"text", record["text"].text()},
      {"depreciation", course.number() ? math2::round(seconds / getDuration(record) * 100) : 100},
      {"isEternal", checkEternal(record, info)},
      {"timeLeft", checkEternal(record) ? tr("incurableDisease")
                                        : caption(tr("duration"), converter::getTimeLeftText(seconds))},
      {"stateList",
       isTreated(info) || !record["statePerHour"] ? Value::table() : record["statePerHour"].copy()},
      {"healList", getHealingEventList(record)},
      {"effectText", listed(tr("events.buff"), effectLines(record, getEffectTable(record, info)))},
  });
  // Shown while a treatment is partly worn off; at exactly 1 there is no such line.
  if (record["periodHeal"] && progress > 0 && progress < 1)
    described.set("periodHeal", getPeriodHealingText(record, info));
  std::vector<std::string> blocked;
  for (const Key item : getEquipBlockItemList(record))
    blocked.push_back(main::itemlist->get(item, "name").str());
  described.set("equipText", listed(tr("dialog.closed_buy.title"), blocked));
  return described;
}

bool Disease::checkDiseaseInfo(const Value& info) const {
  const std::vector<Value> held = getHaveInfoList();
  // Compares the running number, not the kind, so another entry of the same kind doesn't pass for
  // this one.
  return std::any_of(held.begin(), held.end(), [&](const Value& each) { return each["id"] == info["id"]; });
}

std::vector<Value> Disease::getHaveIconGroupList() const {
  std::vector<Value> groups;
  // Groups follow the sorted order: buffs, then diseases, then the rest. Three entries of one kind
  // make one group with a stack of 3, whose `info` is the first of them.
  for (const Value& info : getHaveInfoList({.sortId = "tagList"})) {
    const auto group = std::find_if(groups.begin(), groups.end(),
                                    [&](const Value& each) { return each["id"] == info["objId"]; });
    if (group != groups.end())
      group->edit({"stack"}, 1, "+");
    else
      groups.push_back(
          Value::record({{"id", info["objId"]}, {"stack", 1}, {"obj", kindOf(info)}, {"info", info}}));
  }
  return groups;
}

bool Disease::checkNeedHealing(const Value& info) const {
  // Asks whether the kind has treatments at all, not whether one is possible now, so it can be
  // true while getHealList() is empty.
  return info && !isTreated(info) && kindOf(info)["healTable"].count() > 0;
}

}  // namespace vastel
