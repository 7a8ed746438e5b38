/*
 * Gives the keys of action records their meaning: one table binds a key to the functions that test
 * it, put it into words, carry it out, show it on the card or limit the number of runs. Callers
 * walk the table through rules() or look up one key through ruleOf(). Tests read the survivor, the
 * cache and the other rule modules, mostly through eachHolds(); prices are set aside in the deed
 * while they are tested. Effects act on the game and note in deed.response what the survivor
 * gained. The order of the table is the order of the effects, so moving a row changes what happens
 * first.
 */
#include <algorithm>
#include <cmath>
#include <unordered_map>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/account/server.h"
#include "rules/allies/ally.h"
#include "rules/bases/base_npc.h"
#include "rules/bases/workshop.h"
#include "rules/battle/battle.h"
#include "rules/battle/meeting/meeting.h"
#include "rules/craft/deed.h"
#include "rules/craft/recipe.h"
#include "rules/events/random_event.h"
#include "rules/explore/loot/chest.h"
#include "rules/items/amount.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/land/biome.h"
#include "rules/land/weather.h"
#include "rules/level/level.h"
#include "rules/level/perk.h"
#include "rules/places/location.h"
#include "rules/quests/bar_quest.h"
#include "rules/quests/quest.h"
#include "rules/season/season_event.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "rules/survivor/game.h"
#include "services/config/config.h"
#include "services/sound/sound.h"
#include "services/storage/cache.h"

// The keys of action records: what each asks, what it does, and how it says so. The table stands at the end.
namespace vastel::action {

namespace {

// --- Lists of conditions ---

// An entry {key, value, sign} against what is there; what is missing counts as 0, or as false.
bool compares(const Value& actual, const Value& entry, std::string_view usualSign = "==") {
  const Value missing = entry[2].isFlag() ? Value(false) : Value(0);
  // An entry without a sign of its own is compared by usualSign: equality for most lists, ">=" for
  // the season levels.
  return math2::operateComparison(actual.isNothing() ? missing : actual, entry[2], entry[3].text(usualSign));
}
bool recordHolds(const Value& record, const Value& entries) {
  // The first field is a path, so an entry can reach into nested tables of the record.
  return eachHolds(entries, [&](const Value& entry) { return compares(record.get(entry[1].path()), entry); });
}
template <class Number>
bool levelsHold(const Value& entries, const Number& levelOf, std::string_view usualSign = "==") {
  // levelOf turns the id in the first field into a number, which then goes through the same
  // comparison as a record's value. This lets quests, workshops and seasons share one form of
  // entry.
  return eachHolds(entries,
                   [&](const Value& entry) { return compares(levelOf(entry[1]), entry, usualSign); });
}

int artefactLevel(Key season) { return main::seasonEvent->getItemLevel(season); }
int contractLevel(Key season) { return main::seasonEvent->getSeason(season).getContractLevel(); }

int workshopLevel(Key id) {
  const Workshop workshop(id);
  // A workshop without a record counts as level 0, so an entry that asks for 0 or for less than
  // some level holds for it.
  return workshop.record ? workshop.getLevel() : 0;
}

template <class Name>
std::string listed(const Value& entries, const Name& nameOf) {
  std::string text;
  for (const Value& entry : entries.items()) {
    const std::string name = nameOf(entry);
    // Nameless entries are skipped before the comma is added, so they leave no gap in the line.
    if (name.empty()) continue;
    text += (text.empty() ? "" : ", ") + (entry["isInvert"] ? tr("action.without", {{"name", name}}) : name);
  }
  return text;
}
// The names of entries that are ids or begin with one; of a tag, its text.
std::string namesIn(const Registry& catalogue, const Value& entries) {
  return listed(entries, [&](const Value& entry) {
    // An entry is either a bare id or a table that begins with one, such as {id, level}.
    const Value& id = entry.isTable() ? entry[1] : entry;
    const Value& name = catalogue.get(id)["name"];
    return std::string((name ? name : strings.get("action", "tag")[id]).text());
  });
}
std::string labelled(const std::string& label, const std::string& text) {
  // An empty list stays empty instead of leaving a label with nothing after it.
  return text.empty() ? text : caption(label, text);
}

// --- The survivor and where he is ---

bool isWorn(Deed& deed, const Value&) {
  // Wearing the same kind of item is not enough. The stack that acts must be the one in the
  // inventory, so a second one on the ground fails.
  return main::equipment->checkWear(deed.options.id) &&
         deed.stack() == main::inventory->getItem(deed.options.id).info;
}
bool isCharged(Deed& deed, const Value&) {
  // The value of the key plays no part here. Items that hold no charges pass, and the others need
  // at least one use left.
  return !deed.item["isChargeItem"] || Inventory::getInfoUseCount(deed.stack(), 1) >= 1;
}

bool hasAnywhere(Deed& deed, const Value& entries) {
  return eachHolds(entries, [&](const Value& entry) {
    // This only counts and sets nothing aside in deed.takes, so the items stay free for the other
    // needs. An entry of 3 over 2 runs asks for 6.
    const double held = main::inventory->getEveryWhereItemCount(entry[1], Value::list({entry[1]}));
    return held >= entry[2].number(1) * deed.runs;
  });
}
std::string amountWords(const Deed& deed, const Value& entries) {
  return listed(entries,
                [&](const Value& entry) { return getCountedName(entry[1], entry[2].number(1) * deed.runs); });
}

bool hasLevel(Deed&, const Value& bounds) {
  const double level = main::level->getHeroValue("levelMax");
  // The key holds either one number or a pair, with both ends included: 5 means level 5 and up,
  // {5, 10} means 5 to 10.
  return level >= bounds[1].number(bounds.number()) && level <= bounds[2].number(HUGE_VAL);
}
std::string levelWords(const Deed&, const Value& bounds) {
  return tr("level") + " " + Value(bounds[1].number(bounds.number(1))).str() +
         (bounds[2] ? "-" + bounds[2].str() : "");
}

bool hasPerks(Deed&, const Value& entries) {
  // A bare text names one perk, for which the first level is enough; a list can ask for a higher
  // level in each entry.
  if (entries.isText()) return main::perk->getLevel(entries) > 0;
  return eachHolds(entries,
                   [](const Value& entry) { return main::perk->getLevel(entry[1]) >= entry[2].number(1); });
}
bool hasDiseases(Deed&, const Value& entries) {
  // The first field is matched as a tag, so one entry can stand for a whole group of diseases.
  return eachHolds(
      entries, [](const Value& entry) { return !main::disease->getHaveInfoList({.tag = entry[1]}).empty(); });
}
bool hasWeather(Deed&, const Value& entries) {
  return eachHolds(entries, [](const Value& entry) {
    return checkTag(main::weather->getCurrentObj(), entry.isTable() ? entry[1] : entry);
  });
}
bool isOnGround(Deed&, const Value& grounds) {
  const Value& biome = main::cache->get("biome");
  // One match is enough, by the id of the biome or by a tag. With an empty list "needBiome" fails
  // and "notBiome" holds, because the latter is this test negated.
  return std::ranges::any_of(grounds.items(),
                             [&](const Value& id) { return biome["id"] == id || checkTag(biome, id); });
}

// --- Money ---

// The base that an action concerns: its own, that of its quest, else the nearest.
Base baseOf(const Deed& deed) {
  // The order is a precedence: a base named in the record wins over that of the quest, and the
  // nearest is taken only when neither is set.
  const Value& id =
      deed.record["sourceBaseId"] ? deed.record["sourceBaseId"] : deed.options.questInfo["baseId"];
  return id ? main::baseNpc->getBase(id) : main::baseNpc->getNearest();
}
Value inBaseMoney(const Deed& deed, Key key) {
  // The base's money is wrapped as a list of one row, so that canPay(), mostOfPrices(), earn() and
  // showGifts() can treat it like the lists of event currencies.
  return Value::list({main::level->getEventCurrency(deed.record, key, baseOf(deed).record)});
}

bool canPay(Deed& deed, const Value& prices) {
  return eachHolds(prices, [&](const Value& price) {
    // The price is rounded up after it is multiplied by the runs: 0.5 over 3 runs costs 2, not 3.
    const double amount = std::ceil(price[2].number() * deed.runs);
    // An inverted price asks that the money not be there. It only looks and takes nothing, and
    // eachHolds() turns the answer round.
    if (price["isInvert"]) return Inventory::getMoney(price[1]) >= amount;
    if (deed.takeMoney(price[1], amount)) return true;
    // The shortfall counts what earlier needs have set aside: with 40 in hand, 20 of it taken and
    // a price of 30, the missing amount is 30 - 40 + 20 = 10.
    deed.lack =
        needed(getCountedName(price[1], amount - Inventory::getMoney(price[1]) + deed.taken(price[1], {})));
    return false;
  });
}
double mostOfPrices(const Deed& deed, const Value& prices) {
  // With no price that binds, the result stays infinite, which means that money sets no limit.
  // Prices marked isOr are left out, since another entry may do in their stead.
  double most = HUGE_VAL;
  for (const Value& price : prices.items())
    if (price[2].number() > 0 && !price["isOr"])
      most = std::min(most, Inventory::getMoney(price[1]) / (price[2].number() * deed.options.mult));
  return most;
}
void earn(Deed& deed, const Value& rows) {
  for (const Value& row : rows.items()) {
    // The amount is rounded after multiplying, so small rewards add up over many runs: 0.4 over 5
    // runs gives 2, while rounding each run would give nothing.
    const double amount = math2::round(row[2].number() * deed.runs);
    if (amount <= 0) continue;
    Inventory::addMoney(row[1], amount);
    // The row has the same form as those of hand(), id, count and wear, so gifts and money can be
    // announced from one list.
    deed.response.sub("give").push(Value::list({row[1], amount, 0}));
  }
}

// --- Growth ---

double expOf(const Deed& deed) {
  const int level = static_cast<int>(main::level->getHeroValue("level"));
  // The multiplier for the survivor's level applies only to records that ask for it, and is 1 when
  // the config has none for that level.
  const double factor =
      deed.record["expCraftMult"] ? main::config->game.get("expCraftMult", level).number(1) : 1;
  const Value once = Value::record({{"exp", deed.record["exp"].number() * factor}});
  // Both gainExp() and showExp() use this result, so the card promises what the run then gives as
  // long as level and boosts stay the same.
  return math2::round(main::level->getExp({.event = once}) * deed.runs);
}
void gainExp(Deed& deed, const Value&) {
  const double exp = expOf(deed);
  // The response is set even for 0, while addExp() is called only for a real gain.
  deed.response.set("exp", exp);
  if (exp > 0) main::level->addExp(exp);
}
void showExp(const Deed& deed, const Value&, EventCard& card) {
  card.exp = expOf(deed);
  // An action that yields no experience keeps an empty text.
  if (card.exp > 0)
    card.expText = caption(tr("events.exp"), "+" + Value(card.exp).str()) +
                   (main::level->boost.check() ? " (200%)" : "");
}

// A dish teaches itself, which is not worth a line.
template <class Book>
std::string lessonWords(const Book& book, const Deed& deed, const Value& ids) {
  // When the dish itself is the only lesson, the list comes out empty and labelled() drops the
  // label too.
  return labelled(tr("action.teaches"), listed(ids, [&](const Value& id) {
                    return id == deed.record["id"] ? std::string() : std::string(book.get(id)["name"].text());
                  }));
}

// --- The body ---

void changeStats(Deed& deed, const Value& stats) {
  // The runs go in as the multiplier, so the change is made in one call. notInventoryCheck, which
  // runAll() sets for each item of a batch, also holds back the state update.
  main::character->changeStat({.state = stats,
                               .mult = deed.runs,
                               .response = deed.response,
                               .isStateLimit = static_cast<bool>(deed.record["isStateLimit"]),
                               .notDeath = deed.options.notCharacterDeath,
                               .notStateUpdate = deed.options.notInventoryCheck});
}
void showStats(const Deed& deed, const Value& stats, EventCard& card) {
  // The loop follows kStats and not the record, so the card has a fixed order; stats that don't
  // change are left out.
  for (const Key stat : kStats)
    if (const double change = stats[stat].number() * deed.runs)
      card.stateList.push(Value::list({stat, change}));
}

// What a change of the stats takes, as an entry {stat, amount} for each.
Value costsOf(const Deed& deed) {
  Value costs = Value::table();
  // Costs are read from the record's "character" key, because the value of "isCheckCharacter"
  // itself carries no amounts. Only losses are listed, turned positive: -5 over 2 runs becomes a
  // cost of 10.
  for (const Key stat : kNeeds)
    if (const double change = deed.record["character"][stat].number() * deed.runs; change < 0)
      costs.push(Value::list({stat, -change}));
  return costs;
}
bool canBear(Deed& deed, const Value&) {
  return std::ranges::all_of(costsOf(deed).items(), [](const Value& cost) {
    const double left = main::character->get(cost[1]).number() - cost[2].number();
    // Health must stay above zero, while the other stats may be used up to the last point: a cost
    // of 10 is refused at 10 hp but accepted at 10 of another stat.
    return Key(cost[1]) == Key("hp") ? left > 0 : left >= 0;
  });
}
std::string costWords(const Deed& deed, const Value&) {
  return listed(costsOf(deed),
                [](const Value& cost) { return strings[cost[1]].str() + " " + cost[2].str(); });
}

double riskOf(const Value& entry) {
  // A set third field skips the question whether the disease can be caught now. Otherwise a
  // refusal makes the risk 0, and a missing chance counts as certain.
  return entry[3] || main::disease->checkAdd(entry[1]) ? entry[2].number(1) : 0;
}

void catchDiseases(Deed& deed, const Value& entries) {
  for (const Value& entry : entries.items()) {
    const Value record = main::disease->get(entry[1]);
    // The chance of catching it at least once over the runs: a risk of 0.1 over 3 runs gives 1 -
    // 0.9^3 = 0.271. The inner min keeps the base of the power from going negative.
    const double risk = 1 - std::pow(1 - std::min(riskOf(entry), 1.0), deed.runs);
    // The small tolerance keeps a draw that equals the risk from missing through floating-point
    // error. An unknown disease is skipped before a draw is made.
    if (!record || static_cast<double>(chance::rules.draw(10'000)) / 10'000 > risk + 1e-9) continue;
    main::disease->add({.obj = record, .response = deed.response});
    // A story tells on its next page what an answer has done to him.
    if (checkTag(record, "buff") || !deed.options.showGive.isNone())
      main::animation->run(
          Value::record({{"id", "item_warning"}, {"text", record["name"]}, {"icon", record["icon"]}}));
  }
}
void showDiseases(const Deed&, const Value& entries, EventCard& card) {
  for (const Value& entry : entries.items()) {
    const Value& record = main::disease->get(entry[1]);
    if (!record) continue;
    // The card shows the risk of a single run, not the one that builds up over several; a certain
    // disease gets no percentage.
    const double risk = riskOf(entry);
    const std::string percent = risk < 1 ? " " + Value(math2::round(risk * 100)).str() + "%" : "";
    card.diseaseList.push(Value::list({entry[1], risk}).set("text", record["name"].str() + percent));
  }
}

void setDiseases(Deed&, const Value& entries) {
  for (const Value& entry : entries.items()) {
    std::vector<Value> held = main::disease->getHaveInfoList({.diseaseId = entry[1]});
    // Only the first match is edited, with entry {id, field, value, sign}; a missing sign means
    // that the value replaces the old one.
    if (!held.empty()) held.front().edit({entry[2]}, entry[3], entry[4].text("="));
  }
  // One update after the loop covers the edits of the whole list.
  main::disease->updateAll();
}
void cure(Deed&, const Value& entries) {
  for (const Value& entry : entries.items()) {
    const DiseaseFilter filter{.tag = entry.isTable() ? entry[1] : entry, .isRemove = true};
    const Value held = main::character->get("diseaseList");
    // Counting down keeps the positions still to be visited valid, as a removal shifts only those
    // behind it.
    for (int at = held.length(); at > 0; --at)
      if (main::disease->checkHaveObj(held[at], filter)) main::disease->remove(at);
  }
  main::disease->updateAll();
}
void callMedic(Deed&, const Value& how) {
  main::game->npcMedic({.day = how["day"].whole(),
                        .isHealAll = static_cast<bool>(how["isHealAll"]),
                        .isRemoveBuff = static_cast<bool>(how["isRemoveBuff"]),
                        .isAnim = static_cast<bool>(how["isAnim"])});
}

// --- The world, and the rooms above ---

void change(Value record, const Value& entries) {
  for (const Value& entry : entries.items()) {
    const std::vector<Key> path = entry[1].path();
    // Multiplication is worked out here from the current value and then written back; the other
    // signs are passed on to edit().
    if (entry[3].text() == "*")
      record.edit(path, math2::operate("*", record.get(path), entry[2]));
    else
      record.edit(path, entry[2].copy(), entry[3].text("="));
  }
}

void setQuestSteps(Deed&, const Value& entries) {
  // Quests only move forward here: one that already stands at the step or beyond it is left alone,
  // so a repeated action doesn't set it back. A missing step means the first.
  for (const Value& entry : entries.items())
    if (const int step = entry[2].whole(1); main::quest->getStepId(entry[1]) < step)
      main::quest->addQuest({.id = entry[1], .stepId = step, .notOpen = true});
}
bool hasQuestStates(Deed&, const Value& entries) {
  // The step is compared by equality unless the entry brings its own sign, so a quest that has
  // gone past the step no longer matches.
  return levelsHold(entries, [](Key id) { return main::quest->getStepId(id); });
}
bool hasReachedSteps(Deed&, const Value& entries) {
  return eachHolds(entries, [](const Value& entry) {
    return main::quest->checkStep(quests::getStepObj(main::quest->table[entry[1]], entry[2].whole()));
  });
}
bool hasWaited(Deed& deed, const Value& days) {
  const Value& since = deed.options.questInfo["timeAddQuest"];
  // Without a quest, or without the time it was added, the wait is never over. Days are counted in
  // game seconds: 2 days are 172,800.
  return since && main::character->get("seconds").number() - since.number() >= days.number() * 86'400;
}

bool isAwayFromBase(Deed& deed, const Value&) {
  const Base base = main::baseNpc->getTeleportTarget();
  // Being in the base's area already is refused with words of its own; having no base to go to is
  // refused without them.
  if (base && main::cache->get("area", "id") == base["areaId"]) deed.lack = tr("action.isThere");
  return base && deed.lack.empty();
}

bool hasAllies(Deed&, const Value& entries) {
  return eachHolds(entries, [](const Value& entry) {
    // The level may stand in the second field or under "level". It is raised to at least 1, so an
    // entry without one still asks that the ally be there.
    return main::ally->getLevel(entry[1]) >= std::max(entry[2].number(entry["level"].number()), 1.0);
  });
}

bool hasWeapon(Deed& deed, const Value& tag) {
  const std::vector<Key> ready = main::equipment->getItemWeaponList({.tag = tag[1]});
  const Key picked = deed.options.useWeapon;
  // Before a weapon is picked, one that is ready and has the tag is enough, so the action can be
  // offered. Once picked, that very weapon must be among the ready ones.
  return picked.isNone() ? !ready.empty() : std::ranges::find(ready, picked) != ready.end();
}
void fire(Deed& deed, const Value&) {
  const auto weapon = main::battle->weapon.newObjForHero(main::itemlist->table[deed.options.useWeapon]);
  // Without a usable weapon nothing is fired and the response stays as it was.
  if (!weapon) return;
  const battle::WeaponSpend shot = weapon->use({.notAp = true});
  // What the shot used and what it gave back are combined with the action's own needs and gifts,
  // so one response tells of both.
  combine2(deed.response["need"], {shot.need});
  combine2(deed.response["give"], {shot.give});
}
void meetEnemy(Deed& deed, const Value&) {
  // The enemy is chosen from the whole record and not from the value of the key, which is why
  // "enemyId" and "enemyList" can share this function. No enemy found means no battle.
  if (const Key id = main::craft->getEventEnemyId(deed.record); !id.isNone())
    battle::meetEnemy({.enemyId = id});
}

void pointToBase(Deed&, const Value&) {
  // The arrow stays where it is when the target has no known position on the map.
  if (const auto point = main::location->getXY(main::baseNpc->getTeleportTarget()["areaId"]))
    main::map->moveArrow(Value::record({{"x", point->x}, {"y", point->y}}));
}

template <auto check>
bool storyHolds(Deed& deed, const Value& entries) {
  // Outside a story there is nothing to compare, so the condition counts as met. The check is a
  // template argument, which lets each story key have a plain function pointer in the table.
  return !deed.options.eventInfo || (*main::randomEvent.*check)(deed.options.eventInfo, entries);
}

// One who comes out of an item is shown at once.
void addAllies(Deed& deed, const Value& entries) {
  for (const Value& entry : entries.items()) main::ally->add(NewAlly::of(entry));
  // Without an acting item the allies join and the open screens stay as they are.
  if (deed.options.id.isNone()) return;
  main::interface->closeAll();
  main::interface->open("ally");
}

// --- The table ---

using D = Deed&;
using Shown = const Deed&;
using V = const Value&;
using O = CraftOptions;
using Story = const story::Outcome&;

// clang-format off
const Rule table[] = {
  // What is asked
  {.key = "need", .holds = findNeeds, .show = showNeeds, .most = mostOfNeeds, .unless = &O::notCheckNeed,
   .isPayment = true},
  {.key = "needAnywhere", .holds = hasAnywhere, .words = amountWords, .unless = &O::notCheckNeed},
  {.key = "needCurrency",
   .holds = [](D deed, V) { return canPay(deed, inBaseMoney(deed, "needCurrency")); },
   .words = [](Shown deed, V) { return amountWords(deed, inBaseMoney(deed, "needCurrency")); },
   .most = [](Shown deed, V) { return mostOfPrices(deed, inBaseMoney(deed, "needCurrency")); },
   .unless = &O::notCheckCurrency, .isPayment = true},
  {.key = "needEventCurrency", .holds = canPay, .words = amountWords, .most = mostOfPrices,
   .unless = &O::notCheckCurrency, .isPayment = true},
  {.key = "isWorn", .of = "item", .holds = isWorn, .words = [](Shown, V) { return tr("action.worn"); }},
  {.key = "value", .of = "item", .holds = isCharged},
  {.key = "needLevel", .holds = hasLevel, .words = levelWords, .unless = &O::notCheckLevel},
  {.key = "needPerk", .holds = hasPerks,
   .words = [](Shown, V perks) { return namesIn(*main::perk, perks.isText() ? Value::list({perks}) : perks); }},
  {.key = "needDisease", .holds = hasDiseases, .words = [](Shown, V ids) { return namesIn(*main::disease, ids); }},
  {.key = "needWeather", .holds = hasWeather, .words = [](Shown, V ids) { return namesIn(*main::weather, ids); }},
  {.key = "needBiome", .holds = isOnGround, .words = [](Shown, V ids) { return namesIn(*main::biome, ids); }},
  {.key = "notBiome", .holds = [](D deed, V grounds) { return !isOnGround(deed, grounds); },
   .words = [](Shown, V) { return tr("action.otherGround"); }},
  {.key = "needState", .holds = [](D, V entries) { return recordHolds(main::character->table, entries); },
   .unless = &O::notCheckParam},
  {.key = "needCache", .holds = [](D, V entries) { return recordHolds(main::cache->table, entries); }},
  {.key = "needArea", .holds = [](D, V entries) { return recordHolds(main::cache->get("area"), entries); }},
  {.key = "needQuestState", .holds = hasQuestStates},
  {.key = "needQuestStep", .holds = hasReachedSteps, .unless = &O::notCheckQuestStep},
  {.key = "needBarQuestStep", .of = "quest",
   .holds = [](D deed, V entries) {
     V info = deed.options.questInfo;
     // Without a quest this one fails, whereas "needQuestKey" below holds in the same case.
     return info && eachHolds(entries, [&](V at) {
       V job = main::barQuest->table[at[1]];
       // A job's step is judged together with the quest at hand, so the same entry may hold for
       // one quest and fail for another.
       return main::barQuest->checkStep(job, quests::getStepObj(job, at[2].whole()), info).isAllowed;
     });
   },
   .unless = &O::notCheckQuestStep},
  {.key = "needQuestKey", .of = "quest",
   .holds = [](D deed, V entries) {
     // The keys are looked up in the quest's own table, so two quests can hold different values
     // under one name.
     return !deed.options.questInfo || recordHolds(deed.options.questInfo["keyTable"], entries);
   }},
  {.key = "needEventKey", .of = "story", .holds = storyHolds<&RandomEvent::checkEventKey>},
  {.key = "needCityEventKey", .of = "story", .holds = storyHolds<&RandomEvent::checkCityEventKey>},
  {.key = "needEpisode", .of = "story", .holds = storyHolds<&RandomEvent::checkNeedEpisode>},
  {.key = "isCheckCharacter", .of = "story", .holds = canBear, .words = costWords, .unless = &O::notCheckParam},
  {.key = "needQuestDay", .of = "quest", .holds = hasWaited,
   .words = [](Shown, V days) { return converter::getTextTime(days.number() * 86'400); }},
  {.key = "needReputation",
   .holds = [](D deed, V least) { return baseOf(deed).getReputation() >= least.number(); },
   .words = [](Shown, V least) { return tr("reputation") + " " + least.str(); }, .unless = &O::notCheckReputation},
  {.key = "needWorkshopLevel",
   .holds = [](D, V entries) { return levelsHold(entries, workshopLevel); }},
  {.key = "needAlly", .holds = hasAllies},
  {.key = "needSeasonDate",
   .holds = [](D, V ids) {
     // One season can be given as a plain text; a list goes through eachHolds(), so its entries
     // may be inverted or marked isOr.
     if (ids.isText()) return main::seasonEvent->checkDate(ids, true);
     return eachHolds(ids, [](V id) { return main::seasonEvent->checkDate(id.isTable() ? id[1] : id, true); });
   },
   .words = [](Shown, V) { return tr("action.season"); }},
  {.key = "needSeasonItemLevel",
   .holds = [](D, V entries) { return levelsHold(entries, artefactLevel, ">="); }},
  {.key = "needSeasonContractLevel",
   .holds = [](D, V entries) { return levelsHold(entries, contractLevel, ">="); }},

  // Things
  {.key = "useWeapon", .holds = hasWeapon, .words = [](Shown, V tag) { return main::itemlist->getTagName(tag[1]); },
   .apply = fire, .unless = &O::notCheckNeed},
  {.key = "depreciation", .of = "item", .holds = canWear, .apply = wear, .most = mostOfWear},
  {.key = "giveItemsLoss", .apply = giveItemsLoss},
  {.key = "give", .apply = give, .show = showGifts},
  {.key = "giveRandom", .apply = giveRandom, .show = showSurprise},
  {.key = "chestId", .holds = [](D, V id) { return main::chest->get(id).isTable(); }, .apply = openChest,
   .show = showSurprise},

  // Growth and money
  {.key = "exp", .apply = gainExp, .show = showExp},
  {.key = "addCurrency", .apply = [](D deed, V) { earn(deed, inBaseMoney(deed, "addCurrency")); },
   .show = [](Shown deed, V, EventCard& card) { showGifts(deed, inBaseMoney(deed, "addCurrency"), card); }},
  {.key = "addEventCurrency", .apply = earn, .show = showGifts},
  {.key = "addPointRecipe",
   .words = [](Shown deed, V points) { return tr("action.pointRecipe", {{"num", points.number() * deed.runs}}); },
   .apply = [](D deed, V points) { main::level->addPointRecipe(points.number() * deed.runs); }},
  {.key = "addPointPerk",
   .words = [](Shown deed, V points) { return tr("action.pointPerk", {{"num", points.number() * deed.runs}}); },
   .apply = [](D deed, V points) {
     // The points are noted in the response as well as added, with the same product in both
     // places.
     deed.response.set("pointPerk", points.number() * deed.runs);
     main::level->addPointPerk(points.number() * deed.runs);
   }},
  {.key = "addRecipe", .words = [](Shown deed, V ids) { return lessonWords(*main::recipe, deed, ids); },
   .apply = [](D, V ids) { for (V id : ids.items()) main::recipe->learn(id); }},
  {.key = "addCooking", .words = [](Shown deed, V ids) { return lessonWords(*main::cooking, deed, ids); },
   .apply = [](D, V ids) { for (V id : ids.items()) main::cooking->learn(id); }},
  {.key = "reputation",
   .apply = [](D deed, V by) {
     // The response gets the change and not the new standing; the base that receives it is chosen
     // by baseOf(), as for money.
     deed.response.set("reputation", by.number() * deed.runs);
     baseOf(deed).addReputation(by.number() * deed.runs);
   }},

  // The survivor and the world
  {.key = "setState", .apply = [](D, V entries) { change(main::character->table, entries); }},
  {.key = "setCache", .apply = [](D, V entries) { change(main::cache->table, entries); }},
  {.key = "setPeriodDay",
   .apply = [](D, V parts) { for (V part : parts.items()) main::character->setPeriodDay(part[1], part[2].number()); }},
  {.key = "diseaseList", .apply = catchDiseases, .show = showDiseases},
  {.key = "setDisease", .apply = setDiseases},
  {.key = "removeDisease",
   .words = [](Shown, V ids) { return labelled(tr("action.cures"), namesIn(*main::disease, ids)); }, .apply = cure},
  {.key = "addiction",
   .apply = [](D deed, V habit) { main::disease->addictionIncrease(habit[1], habit[2].number(1) * deed.runs); }},
  {.key = "npcMedic", .words = [](Shown, V) { return tr("action.medic"); }, .apply = callMedic},
  {.key = "runWeather", .apply = [](D, V weather) { main::weather->run(weather); }},

  // Quests, bases, stories
  {.key = "setQuestKey", .of = "quest", .apply = [](D deed, V entries) { main::quest->setQuestKey(deed.options.questInfo, entries); }},
  {.key = "setQuestStep", .apply = setQuestSteps},
  {.key = "setBarQuestStep",
   .apply = [](D, V entries) { for (V entry : entries.items()) main::barQuest->raiseStep(entry[1], entry[2].whole()); }},
  {.key = "setWorkshopBase",
   .apply = [](D deed, V ids) { Workshop(ids[1]).setBaseNpc(ids[2] ? Key(ids[2]) : baseOf(deed).id()); }},
  {.key = "addBarQuest", .follow = story::addBarQuest},
  {.key = "addEventArea",
   .apply = [](D deed, V entry) {
     // This switch stops only the area made by the action itself. The follow part below, used for
     // a story's answer, also passes the step of the quest.
     if (!deed.options.notEventArea) main::randomEvent->createEventArea(entry, deed.options.questInfo);
   },
   .follow = [](Story at, V entry) { main::randomEvent->createEventArea(entry, at.questInfo, at.info["questStepId"]); },
   .unless = &O::notRandomEventAll},
  {.key = "setEventKey", .follow = [](Story at, V entries) { main::randomEvent->setEventKey(at.info, entries); }},
  {.key = "setCityEventKey", .follow = [](Story at, V entries) { main::randomEvent->setCityEventKey(at.info, entries); }},
  {.key = "setCityEventEpisode",
   .follow = [](Story at, V entries) { main::randomEvent->setCityEventEpisode(at.info, entries); }},
  {.key = "isAreaLooted", .follow = story::lootPlace},
  {.key = "lootAreaList", .follow = story::lootPlaces},
  {.key = "isPickUpAll", .follow = [](Story, V) { main::inventory->pickUpAll(); }},
  {.key = "teleportTo", .follow = story::teleport},
  {.key = "skipTime", .follow = [](Story, V seconds) { main::character->edit("seconds", seconds, "+"); }},
  {.key = "isAreaBurned", .follow = story::burnPlace},
  {.key = "isSaveLife", .follow = [](Story, V) { main::character->edit("saveLifeCount", 1, "+"); }},
  {.key = "soundId", .follow = [](Story, V id) { main::sound->run(Value::record({{"id", id}})); }},
  {.key = "isEscapeFromArea", .apply = [](D, V) { main::character->escapeFromArea(); }},
  {.key = "isTeleportNearBase",
   .holds = isAwayFromBase,
   .apply = [](D, V) { main::baseNpc->teleportCampToBase(main::baseNpc->getTeleportTarget()["areaId"]); }},
  {.key = "isTargetNearBase", .apply = pointToBase},
  {.key = "runAnimation", .apply = [](D, V parameters) { main::animation->run(parameters); }},
  {.key = "sendCommand", .apply = [](D, V sign) { main::server->sendCommand(sign[1], sign[2], sign[3].whole(1)); }},
  {.key = "runRandomEvent", .apply = [](D, V parameters) { main::randomEvent->run(EventRun::of(parameters)); },
   .unless = &O::notRandomEventAll},
  {.key = "openUi", .apply = [](D, V parameters) { main::interface->open(parameters.copy()); }},

  // Last, what may kill or begin a battle
  {.key = "addAlly", .apply = addAllies},
  {.key = "setAlly", .apply = [](D, V changes) { main::ally->change(changes); }},
  {.key = "character", .apply = changeStats, .show = showStats, .unless = &O::notCharacter},
  {.key = "enemyId", .apply = meetEnemy, .unless = &O::notBattle},
  {.key = "enemyList", .apply = [](D deed, V list) { if (!deed.record["enemyId"]) meetEnemy(deed, list); },
   .unless = &O::notBattle},
  {.key = "enemyGroup",
   .apply = [](D, V group) { battle::meetEnemyGroup(battle::Meeting::of(group)); },
   .unless = &O::notBattle},
};
// clang-format on

}  // namespace

// The rows come in the order in which they are written. Goods and growth stand before changes to
// the survivor's stats, and battles come last, so that gifts are already handed out when something
// may end the survivor's life or open a fight.
std::span<const Rule> rules() { return table; }

const Rule* ruleOf(Key key) {
  // The index is built once, on the first call. It keeps pointers into the table, which stay valid
  // because the table lives as long as the program.
  static const auto index = [] {
    std::unordered_map<uint64_t, const Rule*> byKey;
    // Keys must be unique in the table: with two rows for one key, the later would replace the
    // earlier here, while a walk through rules() would still meet both.
    for (const Rule& rule : table) byKey[rule.key.code()] = &rule;
    return byKey;
  }();
  const auto found = index.find(key.code());
  // A key without a row gives a null pointer, so callers must test the result before using it.
  return found == index.end() ? nullptr : found->second;
}

}  // namespace vastel::action
