/*
 * Runs the life of the diseases in the character's `diseaseList`. Entries there hold just their
 * state, and the rules come from the kind's record through kindOf(). add() inserts or renews an
 * entry, tick() ages the entries, charges the body and removes the spent ones, and updateAll()
 * stores the sum of their effects. Healing and skipped time change `duration` and
 * `progressHealing` in place, then rely on tick() for the removal and on updateAll() for new
 * totals. Families must be loaded before kinds, because init() inherits from them.
 */
#include "rules/survivor/disease.h"

#include <algorithm>

#include "base/content.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "base/text.h"
#include "rules/craft/craft.h"
#include "rules/craft/craft_master.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/effect_totals.h"
#include "services/config/hard.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

constexpr double kHour = 3600;
constexpr double kHealedEffect = 0.8;  // what a treated wound still does

// Gives a record what its family has. Of a table only the plain entries may be the record's own.
void inherit(Value record, const Value& family) {
  for (const auto& [key, field] : family) {
    if (!field.isTable()) {
      if (!record.has(key)) record.set(key, field);
      continue;
    }
    Value own = record.sub(key);
    // With a plain entry `a` and a table `b` on both sides, the record keeps its own `a` but gets
    // the family's `b`. An entry that the record lacks comes from the family.
    for (const auto& [part, value] : field)
      if (value.isTable() || !own.has(part)) own.set(part, value);
  }
}

void nameTreatments(const Value& record) {
  for (const auto& [key, action] : record["healTable"])
    Value(action).set("name", strings.get(action["nameId"].path()));
}

// Lets a treatment's effect wear off.
void wearOff(Value info, const Value& record, double seconds) {
  // With a `periodHeal` of 7200, 1800 seconds take progress from 1 to 0.75. At 0 the disease
  // counts as untreated again. Without a `periodHeal` the treatment doesn't fade.
  if (!record["periodHeal"]) return;
  const double left = info["progressHealing"].number() - seconds / record["periodHeal"].number();
  info.set("progressHealing", std::clamp(left, 0.0, 1.0));
}

// The first tag that fits wins, so the order of the list matters. A record with none of them
// weighs 1.
double weight(const Value& record, std::initializer_list<std::pair<Key, double>> weights) {
  for (const auto& [tag, value] : weights)
    if (record["tagTable"][tag]) return value;
  return 1;
}

const Value& heldList() { return main::character->get("diseaseList"); }

}  // namespace

Disease::Disease() : Registry("disease") {
  defaults = Value::record({{"tagList", Value::table()},
                            {"iconFile", "bee"},
                            {"iconPath", "image/battle/effect/default_image.png"},
                            {"imagePath", "image/diseases/default_image.jpg"}});
}

Value Disease::init(Value record) {
  // Runs before inherit(), so it names the record's own treatments; those of the family were named
  // in initAll(). Name and text are set before inheriting too, which keeps a family's from taking
  // their place.
  nameTreatments(record);
  const Value& texts = strings.get("diseases", record["id"]);
  if (!record["name"]) record.set("name", texts["name"] ? texts["name"] : record["id"]);
  if (!record["text"]) record.set("text", texts["description"].text());
  inherit(record, templates.getAll()[record["template"]]);
  return Registry::init(record);
}

void Disease::initAll() {
  for (Value family : content("world/disease_template_list").items()) {
    nameTreatments(family);
    if (family["periodTextId"]) family.set("periodText", strings.get(family["periodTextId"].path()));
    templates.init(family);
  }
  initList(content("world/disease_list"));
}

// An entry whose kind isn't in the table gives an empty record, for which callers have to test.
const Value& Disease::kindOf(const Value& info) const { return table[info["objId"]]; }

// The number comes from a counter on the character, and each call uses one up, whether or not the
// entry is put in the list.
Value Disease::newInfoObj(const Value& record) const {
  main::character->edit("diseaseObjId", 1, "+");
  return Value::record({{"id", main::character->get("diseaseObjId")},
                        {"objId", record["id"]},
                        {"duration", record["duration"].number()},
                        {"progressHealing", 0}});
}

// An empty filter accepts any entry of a known kind. Entries of unknown kinds fail, and so drop
// out of the lists and totals built on this.
bool Disease::checkHaveObj(const Value& info, const DiseaseFilter& filter) const {
  const Value& record = kindOf(info);
  if (!record) return false;
  if (!filter.tag.isNone() && !checkTag(record, filter.tag)) return false;
  if (filter.notBattlePerk && record["battlePerkId"]) return false;
  if (filter.isRemove && checkEternal(record)) return false;
  return filter.diseaseId.isNone() || Key(record["id"]) == filter.diseaseId;
}

std::vector<Value> Disease::getHaveInfoList(const DiseaseFilter& filter) const {
  std::vector<Value> held = heldList().items();
  std::erase_if(held, [&](const Value& info) { return !checkHaveObj(info, filter); });
  if (filter.sortId.isNone()) return held;

  // By "type" the untagged come first (1), then buffs (4), then debuffs (5), and isDesc turns that
  // round. By "tagList" the weights are negated, so buffs (-10) come before diseases (-9) and the
  // rest (-1), whatever isDesc says.
  const bool isByType = filter.sortId == Key("type"), isByTags = filter.sortId == Key("tagList");
  const auto order = [&](const Value& info) -> Value {
    const Value& record = kindOf(info);
    if (isByType) return weight(record, {{"debuff", 5}, {"buff", 4}});
    if (isByTags) return -weight(record, {{"buff", 10}, {"disease", 9}});
    return record[filter.sortId];
  };
  // Ties in the two tag orders go by name, ascending even with isDesc. In an order by field they
  // keep their place in the list, for which the sort must be stable.
  std::stable_sort(held.begin(), held.end(), [&](const Value& a, const Value& b) {
    const Value first = order(a), second = order(b);
    if (isBefore(first, second)) return !filter.isDesc || isByTags;
    if (isBefore(second, first)) return filter.isDesc && !isByTags;
    return (isByType || isByTags) && kindOf(a)["name"].str() < kindOf(b)["name"].str();
  });
  return held;
}

bool Disease::checkAdd(Key id) const { return table[id] && !main::calculate->checkImmunityDisease(id); }

void Disease::add(const DiseaseCatch& caught) {
  const Value record = caught.obj ? caught.obj : table[caught.id];
  if (!record) return;
  const Key id = record["id"];
  const std::vector<Value> held = getHaveInfoList({.diseaseId = id});
  // A kind that is held and has no `isStack` reuses its first entry. With a course of 3600 and 500
  // left, catching it again puts it back to 3600 and resets the treatment to the given progress.
  // With `isStack` a further entry runs beside the others.
  Value info = held.empty() || record["isStack"] ? newInfoObj(record) : held.front();
  if (held.empty() || record["isStack"]) main::character->edit("diseaseList", info, "insert");
  info.set("duration", record["duration"].number());
  info.set("progressHealing", caught.progressHealing);
  for (const Value& other : record["deleteList"].items()) drop(other);
  updateAll();

  main::character->edit({"receive_disease", id}, 1, "+");
  if (caught.response) Value(caught.response).sub("diseaseList").push(id);
  if (!caught.isBeginUI) return;
  main::character->stopAllWork();
  main::interface->open("disease_begin", Value::record({{"diseaseObj", record}}));
}

void Disease::remove(int position) {
  // Positions count from 1. The record is kept in a value of its own, since the entry is out of
  // the list by the time the message needs the name.
  const Value record = kindOf(heldList().tableOrNull()->removeAt(position));
  if (record["tagTable"]["buff"])
    main::animation->run(
        Value::record({{"id", "item_warning"}, {"text", tr("effectEnded") + " " + record["name"].str()}}));
}

bool Disease::drop(Key id) {
  bool isDropped = false;
  // Goes from the back, so that a removal doesn't shift the positions still to be visited. Unlike
  // remove() it takes out every entry of the kind and shows no message.
  for (int at = heldList().length(); at > 0; --at) {
    if (Key(heldList()[at]["objId"]) != id) continue;
    heldList().tableOrNull()->removeAt(at);
    isDropped = true;
  }
  return isDropped;
}

void Disease::removeDiseaseAll(Key id) {
  if (drop(id)) updateAll();
}

// Nothing is healed here: the treatment is handed to the craft master with an action, and the
// change to the entry happens when that action runs.
void Disease::heal(const DiseaseHealing& healing) {
  const Value record = kindOf(healing.info);
  const Value& treatment = healing.event ? healing.event : record["healTable"][healing.eventId];
  const bool isOver = !indexOf2(heldList(), healing.info);  // while he was asked
  if (!record || !treatment || isOver) return;
  // A copy, so that the action isn't written into the kind's shared record.
  Value event = treatment.copy();
  event.set("action", callback([this, record, treatment, info = healing.info](const Value&) mutable {
              if (!treatment["notProgress"]) info.set("progressHealing", 1);
              // The cut is a share of the whole course, not of what is left. With a course of 1000
              // and a `depreciation` of 30 it is 300: from 400 left it leaves 100, from 200 it
              // goes below zero and the tick removes the entry.
              const double cut = record["duration"].number() * treatment["depreciation"].number() / 100;
              info.set("duration", info["duration"].number() - cut);
              tick(1);
              // Needed besides the tick, which adds up anew just for changes it notices itself. A
              // fresh treatment that leaves the disease in place isn't one of them.
              updateAll();
            }));
  main::craftMaster->start({.event = event, .eventName = "heal"});
}

void Disease::healDiseaseAll() {
  for (Value info : heldList().items()) {
    const Value& record = kindOf(info);
    const bool isAilment = record["tagTable"]["trauma"] || record["tagTable"]["disease"];
    // Sets the time to zero and leaves the removal to the tick below, which also lets one second
    // pass for the others.
    if (isAilment && !checkEternal(record, info)) info.set("duration", 0);
  }
  tick(1);
}

// Skipped time shortens the diseases but isn't charged to the body, apart from the one second of
// the tick. With isHealing the diseases come out freshly treated instead of having their treatment
// wear off.
void Disease::skipAll(const SkippedTime& skipped) {
  const double seconds = skipped.seconds();
  for (Value info : getHaveInfoList({.tag = skipped.tag})) {
    const Value& record = kindOf(info);
    runDown(info, record, seconds);
    if (skipped.isHealing)
      info.set("progressHealing", 1);
    else
      wearOff(info, record, seconds);
  }
  // Habits count in hours, so two days are 48. Time given as `hour` or `time` doesn't touch them.
  if (skipped.day) oneHourAddiction(24 * skipped.day);
  tick(1);
  // Treatments that wore off above look untreated to the tick from its start, so it wouldn't
  // report them as a change.
  updateAll();
}

void Disease::runDown(Value info, const Value& record, double seconds) const {
  if (checkEternal(record, info)) return;
  // The multiplier stretches the course: at 2, an hour of game time takes 1800 seconds off.
  // Callers count on the copied `info` still writing to the entry in the list.
  info.set("duration", std::max(info["duration"].number() - seconds / getDurationMult(record), 0.0));
}

Value Disease::getStateForTime(const StateForecast& forecast) const {
  Value sum = Value::table();
  // Starts every stat at 0, so that the answer has them even when nothing is held.
  for (const Key stat : kStats) sum.set(stat, 0);
  for (const Value& info : getHaveInfoList())
    for (const auto& [stat, change] : getObjStateForTime(kindOf(info), info, forecast.time))
      sum.edit({stat}, change, "+");
  if (forecast.isSleep) sum.set("energy", std::max(sum["energy"].number(), 0.0));
  return sum;
}

Value Disease::getObjStateForTime(const Value& record, const Value& info, double time) const {
  Value changes = Value::table();
  const Value& period = record["periodHeal"];
  if (isTreated(info) && !period) return changes;
  const double treated = info["progressHealing"].number() * period.number();
  // The toll begins when the treatment ends and stops with the disease. For 7200 seconds ahead,
  // progress 0.5 of a `periodHeal` of 3600 covers 1800, which leaves 5400: a stat at -2 per hour
  // loses 3.
  const double seconds = std::min(time, getDuration(record, info)) - treated;
  if (seconds <= 0) return changes;
  for (const Value& entry : record["statePerHour"].items())
    changes.edit({entry[1]}, entry[2].number() * seconds / kHour, "+");
  return changes;
}

void Disease::tick(double seconds) {
  tickRadiation();
  // Must come before updateAll(), which reads the cached flag to decide whether injuries count.
  bool isChanged = notePainkillers();
  main::cache->edit("warningDiseaseId", {});
  const Value changes = Value::table();
  // From the back, because remove() shifts the entries behind the one it takes out. The toll is
  // summed over the list and applied once after it.
  for (int at = heldList().length(); at > 0; --at) {
    const Value info = heldList()[at];
    if (!kindOf(info)) continue;
    isChanged |= age(info, seconds, changes);
    // Asks just for the time left, so even an eternal disease goes once its duration has been set
    // to zero.
    if (info["duration"].number() > 0) continue;
    remove(at);
    isChanged = true;
  }
  if (changes.count())
    main::character->changeStat({.state = changes, .isStateLimit = true, .notStateUpdate = true});
  if (isChanged) updateAll();
}

// Whether injuries are felt again, or no longer.
bool Disease::notePainkillers() {
  const std::vector<Value> held = getHaveInfoList();
  const bool isPainkiller = std::any_of(held.begin(), held.end(), [&](const Value& info) {
    return static_cast<bool>(kindOf(info)["isPainkiller"]);
  });
  const bool isChanged = isPainkiller != static_cast<bool>(main::cache->get("isPainkiller"));
  main::cache->edit("isPainkiller", isPainkiller);
  return isChanged;
}

// Lets time pass for one disease and adds to `changes` what it does to the body. Answers whether a treatment
// has worn off, or a craving is back.
bool Disease::age(Value info, double seconds, Value changes) {
  const Value& record = kindOf(info);
  const bool wasTreated = isTreated(info);
  runDown(info, record, seconds);
  // Comes before the test, so a treatment that ends within this step no longer shields the body,
  // and the toll is charged for the whole step.
  wearOff(info, record, seconds);
  if (isTreated(info)) return false;
  for (const Value& entry : record["statePerHour"].items())
    changes.edit({entry[1]}, entry[2].number() * seconds / kHour, "+");
  if (record["healTable"] && record["tagTable"]["debuff"])
    main::cache->edit("warningDiseaseId", record["id"]);
  // Reached just by untreated diseases, so true means that the treatment ended in this call.
  return wasTreated;
}

// Starts from empty totals, so repeated calls don't add effects twice. Entries with no time left
// are passed over even while they are still in the list.
void Disease::updateAll() {
  const Value totals = newEffectTotals();
  for (const Value& info : getHaveInfoList()) {
    const Value& record = kindOf(info);
    if (info["duration"].number() > 0 && !checkTraumaPainkiller(record))
      addToEffectTotals(totals, record, getEffectTable(record, info));
  }
  storeEffectTotals("disease", totals);
  main::character->updateWorkload();
  main::character->updateSpeed();
}

double Disease::getDurationMult(const Value& record) const {
  const Key name = record["tagTable"]["buff"] ? Key("durationBuffMult") : Key("durationDebuffMult");
  // A difficulty value of 1.5 and a survivor's bonus of 0.2 give 1.8. Whatever lacks the "buff"
  // tag goes by the debuff value.
  return main::hard->getValue(name).number(1) * (1 + main::calculate->getValueAll(name, 0).number());
}

double Disease::getDuration(const Value& record, const Value& info) const {
  return (info ? info : record)["duration"].number() * getDurationMult(record);
}

// Once treated, an effect of -10 becomes -8, while values that aren't numbers stay whole. With
// `isHealingEffectOff` a treated disease has no effects left.
Value Disease::getEffectTable(const Value& record, const Value& info) const {
  if (!isTreated(info)) return record["effect"].copy();
  Value effects = Value::table();
  if (record["isHealingEffectOff"]) return effects;
  for (const auto& [key, value] : record["effect"])
    effects.set(key, value.isNumber() ? Value(value.number() * kHealedEffect) : value);
  return effects;
}

bool Disease::checkTraumaPainkiller(const Value& record) const {
  return record["tagTable"]["trauma"] && main::cache->get("isPainkiller");
}

bool Disease::checkEternal(const Value& record, const Value& info) const {
  if (record["isEternal"] || info["isEternal"]) return true;
  // An addiction marked with a habit lasts for ever just while the survivor has the matching
  // trait, so the answer can change during its course.
  for (const Key habit : {Key("isEternalSmoker"), Key("isEternalAlcoholic")})
    if (record[habit] && main::calculate->getValueAll(habit)) return true;
  return false;
}

static const StartAction made("27%", "disease", [](StartPause) { main::disease.make(); });
// Needs the object that the action above makes.
static const StartAction filled("35%", "disease.initAll", [](StartPause) { main::disease->initAll(); });

}  // namespace vastel
