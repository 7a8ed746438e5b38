/*
 * Matches the keys of an action record with the action rules, to decide on it, carry it out or
 * describe it. check() and run() both build a Deed and pass it through decide(), where the
 * conditions are asked; run() goes on to pay and to apply the effects, and collects what happened
 * in the response. getIterationMax() uses check() itself to search for the largest count. The
 * remaining methods put actions and responses into words and choose an enemy for an event.
 */
#include "rules/craft/craft.h"

#include <algorithm>
#include <cmath>

#include "base/converter.h"
#include "base/helpers.h"
#include "base/start_action.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/battle/battle.h"
#include "rules/craft/deed.h"
#include "rules/items/amount.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"

// Checking, running and showing an action: three walks over the table of its keys.
namespace vastel {

using action::Deed;
using action::Rule;

namespace {

constexpr double kMostIterations = 1000;

// `unless` points to one of the bool members of CraftOptions; a rule where it is null cannot be
// switched off this way.
bool isLeftOut(const Rule& rule, const CraftOptions& options) { return rule.unless && options.*rule.unless; }

// An item's own action needs the item.
bool lacksItem(const Deed& deed) {
  return !deed.options.event && !deed.stack() && !Inventory::isMoney(deed.options.id);
}

// The most exact reason wins: what the condition itself left in `lack`, then the record's own
// text, then the general words of the rule. The result may be empty, and the caller must cope with
// that.
std::string reasonOf(const Deed& deed, const Rule& rule, const Value& value) {
  if (!deed.lack.empty()) return deed.lack;
  if (const Value& own = deed.record["reasonId"]) return std::string(strings.get(own.path()).text());
  const std::string words = rule.words ? rule.words(deed, value) : "";
  return words.empty() ? words : action::needed(words);
}

// Asks the conditions in the order of the record, and notes what would be paid.
Access ask(Deed& deed) {
  if (lacksItem(deed)) return {false, action::needed(getCountedName(deed.options.id, 1))};
  for (const auto& [key, value] : deed.record) {
    const Rule* rule = action::ruleOf(key);
    if (!rule || !rule->holds || !value || isLeftOut(*rule, deed.options)) continue;
    // Payments are asked even with notCraftCheck, because the run still has to know what to take
    // and must stop when it is short.
    if (deed.options.notCraftCheck && !rule->isPayment) continue;
    if (!rule->holds(deed, value)) return {false, reasonOf(deed, *rule, value)};
    // A condition that holds may have left words in `lack`; kept, they would be given as the
    // reason when a later key fails.
    deed.lack.clear();
  }
  return {};
}

Access decide(Deed& deed) {
  // Written as !(runs > 0) so that NaN is refused along with zero and negative counts. The refusal
  // carries no reason.
  if (!deed.record.isTable() || !(deed.runs > 0) || !std::isfinite(deed.runs)) return {.isAllowed = false};
  if (!deed.record["isInvert"]) return ask(deed);
  // An inverted record is allowed when one of its conditions fails. What the walk noted for
  // payment is dropped, so that pay() doesn't take it.
  const bool holds = ask(deed).isAllowed;
  deed.takes.clear();
  return {.isAllowed = !holds || deed.options.notCraftCheck};
}

std::string ownName(const Value& event) {
  if (const Value& name = event["name"]) return name.str();
  return event["nameId"] ? std::string(strings.get(event["nameId"].path()).text()) : "";
}

}  // namespace

Value Craft::getEvent(const CraftOptions& options) const {
  // An event given by the caller wins over the item's own; without an id or an event name there is
  // nothing to look up.
  if (options.event || options.id.isNone() || options.eventName.isNone()) return options.event;
  return main::itemlist->get(options.id, "events", options.eventName);
}

Access Craft::check(const CraftOptions& options) const {
  Deed deed(options, getEvent(options));
  return decide(deed);
}

CraftResult Craft::run(const CraftOptions& options) {
  Deed deed(options, getEvent(options));
  // A refusal leaves before pay(), so nothing has been spent yet.
  if (Access access = decide(deed); !access) return {.reason = std::move(access.reason)};
  // Both lists exist from the start, so the code below can walk and count them even when nothing
  // was spent or gained.
  deed.response = Value::record({{"need", Value::table()}, {"give", Value::table()}});
  deed.pay();
  // Effects follow the order of the rules, whereas ask() follows the order of the record.
  // Rearranging a record can change which reason is given, but not the order of its effects.
  for (const Rule& rule : action::rules())
    if (const Value value = deed.record[rule.key]; value && rule.apply && !isLeftOut(rule, options))
      rule.apply(deed, value);
  // With `gathered` the gains of many runs pile up in the caller's list, and he shows them once at
  // the end. Rows go in as copies, so that adding up counts there doesn't alter the response of
  // this run.
  const Value gifts = options.gathered ? options.gathered : Value::table();
  for (const Value& row : deed.response["give"].items()) addItemToNeed(gifts, row.copy());
  if (!options.gathered) showGifts(options, gifts);
  if (!options.notInventoryCheck) {
    main::inventory->afterAction();
  } else if (deed.response["give"].length() + deed.response["need"].length() > 0) {
    main::character->updateWorkload();  // he feels it at once; the rest waits for the end of the batch
    main::character->updateSpeed();
  }
  return {.isDone = true, .response = deed.response};
}

int Craft::getIterationMax(const CraftOptions& options) const {
  CraftOptions trial = options;
  // The bounds are worked out for one iteration, whatever count the caller's options hold.
  trial.iterations = 1;
  const Deed deed(trial, getEvent(options));
  double most = kMostIterations;
  for (const auto& [key, value] : deed.record)
    if (const Rule* rule = action::ruleOf(key); rule && rule->most && value)
      most = std::min(most, rule->most(deed, value));

  // Each need knows only its own bound; where two of them draw on the same things, less is possible.
  int possible = 1, impossible = static_cast<int>(std::max(most + 1e-9, 1.0)) + 1;
  // Halves the gap between a count that passes and one that doesn't, trying the upper bound first,
  // since it often needs no search. With a bound of 10 and a true limit of 6 it tries 10, 5, 7 and
  // 6. The 1e-9 keeps a bound such as 2.9999999999 from being cut to 2. A count of 1 is assumed
  // and never tried, so the result is 1 even for an action that check() refuses.
  for (int tried = impossible - 1; impossible - possible > 1; tried = (possible + impossible) / 2) {
    CraftOptions many = options;
    many.iterations = tried;
    // Leaves the payments to decide; a failing condition of another sort doesn't lower the number.
    many.notCraftCheck = true;
    (check(many) ? possible : impossible) = tried;
  }
  return possible;
}

NeedChoice Craft::getChoice(const CraftOptions& options) const {
  const Deed deed(options, getEvent(options));
  const Value& need = deed.record["need"];
  // Places count from 1. Those already in `chosen` are passed over, so asking again after each
  // pick leads to the next open need.
  for (int at = 1; at <= need.length(); ++at)
    if (need[at]["isChoose"] && !options.chosen[at]) return {at, action::choicesFor(deed, need[at])};
  return {};
}

EventCard Craft::getData(const CraftOptions& options) const {
  Deed deed(options, getEvent(options));
  EventCard card{.name = ownName(deed.record), .eventName = getEventName(options)};
  if (const Value& gift = deed.record["give"][1][1]; gift && card.name.empty())
    card.name = main::itemlist->getTagName(gift);
  card.isMult = static_cast<bool>(deed.record["isCraftMult"]);
  // Goes by the rules, so cards keep one order whatever the record's. `unless` isn't consulted
  // here: a rule that an option leaves out of the check still appears.
  for (const Rule& rule : action::rules()) {
    const Value& value = deed.record[rule.key];
    if (!value) continue;
    if (rule.show) rule.show(deed, value, card);
    std::string words = rule.words ? rule.words(deed, value) : "";
    if (words.empty()) continue;
    // Words of a rule that can be asked become a condition with its present state; those of the
    // others become an effect.
    if (rule.holds)
      card.conditions.push_back({action::needed(words), rule.holds(deed, value)});
    else
      card.effects.push_back(std::move(words));
  }
  return card;
}

std::string Craft::getEventName(const CraftOptions& options) const {
  const Key name = options.eventName;
  if (name == Key("item_drop")) return tr("buttons.drop");
  if (name == Key("item_pickup")) return tr("buttons.pickup");
  if (name == Key("item_talk")) return tr("events.talk");
  if (name == Key("item_favorite")) return tr("fasten");
  if (name == Key("item_read")) {
    const std::string own = ownName(getEvent({.id = options.id, .eventName = "readNote"}));
    return own.empty() ? tr("events.read") : own;
  }

  const Value event = getEvent(options);
  std::string caption = ownName(event);
  if (caption.empty() && !name.isNone()) caption = strings["events"][name].text();
  if (caption.empty()) caption = tr("events.create");
  // Repair lowers wear and making a thing can add it, so each shows its own sign. A repair with a
  // depreciation of -15 done twice reads "+30%"; done eight times it would be 120 and is held at
  // 100.
  const double wear = event["depreciation"].number() * options.runs();
  if (name == Key("repair") ? wear < 0 : name == Key("craft") && wear > 0)
    caption += " +" + Value(std::min(math2::round(std::abs(wear)), 100.0)).str() + "%";
  return caption;
}

std::string Craft::getDataResponse(const ResponseFilter& filter) const {
  const Value& response = filter.response;
  std::string text;
  const auto line = [&](const std::string& words) { text += (text.empty() ? "" : "\n") + words; };
  const auto change = [&](const std::string& name, const Value& by) {
    // A change that rounds to 0 gets no line.
    if (math2::round(by.number()) != 0) line(caption(name, converter::numberToSign(by.number())));
  };
  const auto items = [&](const char* sign, const Value& rows) {
    for (const Value& row : rows.items()) line(sign + getCountedName(row[1], row[2].number()));
  };
  if (!filter.notExp) change(tr("events.exp"), response["exp"]);
  if (!filter.notReputation) change(tr("reputation"), response["reputation"]);
  if (const Value& points = response["pointPerk"]) line(tr("action.pointPerk", {{"num", points}}));
  if (!filter.notStates) {
    items("- ", response["need"]);
    for (const Key stat : kStats) change(strings[stat].str(), response["character"][stat]);
  }
  if (!filter.notDiseases)
    for (const Value& id : response["diseaseList"].items()) line(main::disease->get(id, "name").str());
  if (!filter.notItems) items("+ ", response["give"]);
  return text;
}

Key Craft::getEventEnemyId(const Value& event) const {
  const Value& list = event["enemyList"];
  Key graded = event["enemyId"];
  std::vector<Key> unbound;
  // Goes from the end, so the list should rise in level: with entries for levels 1, 5 and 10 and a
  // hero of level 7, the last is passed over and the one for 5 is taken. `enemyId` stays when no
  // level fits.
  for (int at = list.length(); at > 0; --at) {
    const Value& entry = list[at];
    // An entry whose group the battle doesn't know is ignored.
    if (!main::battle->enemy.getGroup(entry[1])) continue;
    if (!entry[2]) {
      unbound.emplace_back(entry[1]);
    } else if (entry[2].number() <= main::level->getHeroValue("level")) {
      graded = entry[1];
      // Entries before this one are no longer looked at, so those without a level count just when
      // they stand after it.
      break;
    }
  }
  // One entry without a level is enough to set the graded choice aside; chance then picks among
  // those collected.
  if (unbound.empty()) return graded;
  return chance::rules.pick(unbound);
}

static const StartAction made("27%", "craft", [](StartPause) { main::craft.make(); });

}  // namespace vastel
