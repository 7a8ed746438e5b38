/*
 * Turns the survivor's records into texts and figures to be read. The helpers collect counts by id
 * into counts by name, and list and sum make indented lines and a total from them.
 * getStatisticsText joins these parts into one record, and getStatisticsData gives single figures
 * instead. getStateEffectData explains the maximum of one stat by its sources, and getWeatherData
 * describes light and weather. None of these methods edits the survivor.
 */
#include <algorithm>
#include <cmath>
#include <map>

#include "base/constants.h"
#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/account/profile.h"
#include "rules/battle/battle.h"
#include "rules/items/inventory.h"
#include "rules/land/weather.h"
#include "rules/level/level.h"
#include "rules/level/perk.h"
#include "rules/shop/shop.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "services/config/config.h"
#include "services/config/hard.h"

// What the survivor may read about himself.
namespace vastel {

namespace {

using Lines = std::vector<std::string>;
// How often something of that name happened.
using Counts = std::map<std::string, double>;

double sum(const Counts& counts) {
  double result = 0;
  for (const auto& [name, count] : counts) result += count;
  return result;
}

Lines list(const Counts& counts) {
  Lines lines;
  for (const auto& [name, count] : counts) lines.push_back("  - " + caption(name, Value(count).str()));
  // The map is ordered by name already. Sorting the finished lines makes the order follow the text
  // as it is shown, compared by bytes and not by the rules of a language.
  std::sort(lines.begin(), lines.end());
  return lines;
}

// lootedMiniloc holds a table of sites for each city, so its own entries count cities and the
// entries inside them count sites. infoText shows both numbers.
double countLootedSites() {
  double count = 0;
  for (const auto& [city, sites] : main::character->get("lootedMiniloc")) count += count2(sites);
  return count;
}

std::string experienceText() {
  constexpr int kLast = 100;
  const int level = static_cast<int>(main::level->getHeroValue("level"));
  // Must come before the lookup of the next level, which is not asked for from kLast on.
  if (level >= kLast) return tr("ap_max");
  // Progress counts within the level: with 1200 points, a level that starts at 1000 and a next one
  // at 1500, the text is "200/500".
  const double from = main::level->getLevelExp(level), to = main::level->getLevelExp(level + 1);
  return Value(main::level->getHeroValue("exp") - from).str() + "/" + Value(to - from).str();
}

std::string infoText() {
  const Character& survivor = *main::character;
  // Brings its own space and brackets, so that it can follow the difficulty caption directly and
  // leaves no trace when it is empty.
  const std::string oneLife = survivor.get("isOneLife") ? " (" + tr("oneLife") + ")" : "";
  return joined({caption(tr("level"), Value(main::level->getHeroValue("level")).str()),
                 caption(tr("events.exp"), experienceText()),
                 caption(tr("dialog.choiceLevel.title"), main::hard->getName()) + oneLife,
                 caption(tr("perkPoints"), Value(main::level->getHeroValue("pointPerk")).str()),
                 "\n" + caption(tr("menu.profile.survivalTime"),
                                converter::getTextTime(survivor.get("seconds").number())),
                 caption(tr("menu.profile.distancePassed"),
                         converter::getNumber(survivor.get("distancePassed").number())) +
                     " " + tr("menu.profile.km"),
                 caption(tr("visitedCities"), converter::getNumber(count2(survivor.get("lootedMiniloc")))),
                 tr("searchedLocations", {{"num", converter::getNumber(countLootedSites())}})},
                "\n");
}

// Counts received ailments that have one tag and lack the other. getStatisticsText calls it twice
// with the tags swapped, so an ailment with both tags appears in neither list. Different ids with
// the same name add up in one line.
std::string ailmentText(std::string_view title, Key tag, Key notTag) {
  Counts counts;
  for (const auto& [id, count] : main::character->get("receive_disease")) {
    const Value ailment = main::disease->getAll()[id];
    if (checkTag(ailment, tag) && !checkTag(ailment, notTag)) counts[ailment["name"].str()] += count.number();
  }
  Lines lines = list(counts);
  // Inserted after list has sorted, or the total would not be sure to stay on top.
  lines.insert(lines.begin(), caption(tr(title), Value(sum(counts)).str()));
  return joined(lines, "\n");
}

// The first category that a unit belongs to.
Key categoryOf(const Value& unit, Key id) {
  const ConfigPart& rules = main::config->game;
  // The order of this list decides when a unit fits several categories. A match by tags or its id
  // in itemList is enough.
  for (const Value& category : rules.get("statisticCategoryList").items()) {
    const Value& entry = rules.get("statisticCategoryTable")[category];
    if (eq2(entry["tagList"], unit["tagList"]) || indexOf2(entry["itemList"], Value(id))) return category;
  }
  // The unit still counts here, but getStatisticsText shows this category only if the configured
  // order contains it.
  return "other";
}

// Groups kills by category and then by name, so units that share both add up: 3 of one id and 4 of
// another become 7. Allies are left out, and so are ids that the battle rules do not know.
std::map<Key, Counts> countKills() {
  std::map<Key, Counts> kills;
  for (const auto& [id, count] : main::character->get("deadUnitTable")) {
    const Value unit = main::battle->unit.get(id);
    const std::string_view faction = unit["factionId"].text();
    if (!unit || faction == "ally" || faction == "quest_ally") continue;
    const std::string name = unit["name"] ? unit["name"].str() : id.text();
    kills[categoryOf(unit, id)][name] += count.number();
  }
  return kills;
}

std::string testText() {
  // The caller's "info2" entry is then still there, but empty.
  if (!TEST_BUILD) return "";
  const Character& survivor = *main::character;
  const auto number = [&](Key key) { return survivor.get(key).number(); };
  // The empty first entry makes the joined text begin with a line break.
  Lines lines = {""};
  for (const char* key : {"heroLevel", "armorLevel", "weaponLevel", "transportLevel", "breathLevel",
                          "inappAverage", "inappMax"})
    lines.push_back(caption(std::string(key), main::shop->getValue(key).str()));
  const auto add = [&](const std::string& title, const std::string& value) {
    lines.push_back(caption(title, value));
  };
  add("death Count", Value(number("deathCount")).str());
  add("real hours", Value(std::floor(number("timeInGame") / 3600)).str());
  add("\ncaps old", Value(main::inventory->getItemCount("caps")).str());
  add("\nversion_start", survivor.get("version_start").str());
  lines.push_back("\nEscape enemy:");
  // Gathered in a map so that the lines come out in the order of the keys, whatever order the
  // record has.
  std::map<Key, double> escapes;
  for (const auto& [id, count] : survivor.get("escapeEnemy")) escapes[id] = count.number();
  for (const auto& [id, count] : escapes) lines.push_back("- " + id.text() + "= " + Value(count).str());
  return joined(lines, "\n");
}

// " name: +10" for each source that changes the maximum of a stat, under a title.
class Changes {
 public:
  explicit Changes(std::string title) : text_(std::move(title)) {}
  void add(const Value& name, const Value& change) {
    // An empty change must not clear isEmpty_, or addTo would show a title with nothing under it.
    if (!change) return;
    text_ += "\n " + caption(name.str(), converter::numberToSign(change.number()));
    isEmpty_ = false;
  }
  void addTo(Lines& lines) const {
    if (!isEmpty_) lines.push_back(text_);
  }

 private:
  std::string text_;
  bool isEmpty_ = true;
};

}  // namespace

Value Character::getStatisticsText() {
  Value table = Value::table();
  // The 0 stands for a missing table of kills. A table with nothing but allies in it gives neither
  // a 0 nor a category.
  Lines killed = {"\n" + caption(tr("kills"), (get("deadUnitTable") ? "" : "0"))};
  const std::map<Key, Counts> kills = countKills();
  // The configured order decides what is shown and where. A category missing from it is dropped
  // even if it has kills.
  for (const Value& category : main::config->game.get("statisticCategoryOrder").items()) {
    const auto found = kills.find(category);
    if (found == kills.end()) continue;
    const Value& nameId = main::config->game.get("statisticCategoryTable")[category]["nameId"];
    Lines lines = list(found->second);
    lines.insert(lines.begin(),
                 "> " + caption(strings.get(nameId.path()).str(), Value(sum(found->second)).str()));
    // The same lines go into the table under their category and into the joined text, with the
    // total first in both.
    for (const std::string& line : lines) table.sub(category).push(line);
    killed.insert(killed.end(), lines.begin(), lines.end());
  }
  return Value::record({{"info", infoText()},
                        {"disease", ailmentText("trauma_received", "trauma", "disease") + "\n\n" +
                                        ailmentText("diseases_received", "disease", "trauma")},
                        {"kill", joined(killed, "\n")},
                        {"info2", testText()},
                        {"unitKilledTable", table}});
}

Value Character::getStatisticsData() const {
  double barQuests = 0;
  // Adds up how often the quests were completed, not how many different ones there are.
  for (const auto& [id, count] : get("statistics", "barQuestComplete")) barQuests += count.number();
  // real_time is in whole minutes, so 3599 seconds give 59, while testText shows hours from the
  // same field. A session count that is not set reads as 1.
  return Value::record({{"death_count", get("deathCount").number()},
                        {"bar_quest_count", barQuests},
                        {"miniloc_count", converter::getNumber(countLootedSites())},
                        {"win_enemy_count", count2(get("winEnemy"))},
                        {"lose_enemy_count", get("statistics", "battleDeath").number()},
                        {"escape_enemy_count", count2(get("escapeEnemy"))},
                        {"session_count", main::profile->get("sessionCount").number(1)},
                        {"real_time", std::floor(get("timeInGame").number() / 60)}});
}

Value Character::getStateEffectData(const Value& key) const {
  if (!key.isText()) return {};
  // For "hp" this is "hpMax", the key used both in the effect tables and for the calculated
  // maximum.
  const std::string limit = key.str() + "Max";
  Lines lines;
  Changes perks(tr("perks")), ailments(tr("buttons.effect")), weather(tr("weatherName"));
  for (const auto& [id, level] : get("perkTable")) {
    const Value perk = main::perk->getAll()[id];
    const Value& effect = perk["effect"][limit];
    // An effect is either a table with an entry for each level or one value for all levels. The
    // level is stored encoded and has to be decoded before it can be an index.
    perks.add(perk["name"], effect.isTable() ? effect[static_cast<int>(math2::decode(level))] : effect);
  }
  for (const Value& held : get("diseaseList").items()) {
    const Value ailment = main::disease->getAll()[held["objId"]];
    ailments.add(ailment["name"], main::disease->getEffectTable(ailment, held)[limit]);
  }
  const Value current = main::weather->getCurrentObj();
  weather.add(current["name"], current["effect"][limit]);
  for (const Changes* changes : {&perks, &ailments, &weather}) changes->addTo(lines);
  const std::string effects = joined(lines, "\n");
  std::string text = std::string(strings.get("stateDescription", key).text());
  // The blank line only separates the two parts; with one of them empty it would be left hanging.
  if (!text.empty() && !effects.empty()) text += "\n\n";
  // The present value is rounded up, so that 0.3 shows as 1 and not as nothing. The maximum
  // appears as calculate gives it.
  return Value::record({{"title", caption(strings[key].str(), Value(std::ceil(get(key).number())).str()) +
                                      "/" + main::calculate->get(limit).str()},
                        {"text", text + effects}});
}

Value Character::getWeatherData() const {
  const Value light = main::calculate->get("dayLight");
  // Light is a fraction, so 0.45 is shown as 45%.
  Lines lines = {caption(main::calculate->date()["namePeriod"].str(),
                         caption(tr("light"), Value(math2::round(light.number() * 100)).str())) +
                 "%"};
  if (const Value weather = main::weather->getCurrentObj()) {
    const Value description = main::weather->getDescription({.obj = weather, .info = get("weather")});
    lines.push_back(caption(tr("weatherName"), description["name"].str()));
    lines.push_back(description["text"].str());
  }
  return Value::record({{"text", joined(lines, "\n")}});
}

}  // namespace vastel
