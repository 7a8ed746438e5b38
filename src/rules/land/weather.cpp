/*
 * Runs the weather as a countdown kept on the character. verifyAll starts a new one when none
 * lasts, asking the seasonal event before the calendar; run stores its id and duration, and tick
 * or skipAll take seconds off until it is cleared. run and stop both go through update, which
 * rebuilds the effect totals and the winter flag from the current record. The other methods read a
 * record's rules for units, places and descriptions. initAll has to fill the table first, since an
 * unknown id counts as no weather.
 */
#include "rules/land/weather.h"

#include <algorithm>

#include "base/content.h"
#include "base/converter.h"
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "base/text.h"
#include "base/wording.h"
#include "engine/text_layout.h"
#include "rules/land/biome.h"
#include "rules/level/perk.h"
#include "rules/places/location.h"
#include "rules/season/season_event.h"
#include "rules/survivor/calculate.h"
#include "rules/survivor/character.h"
#include "rules/survivor/effect_totals.h"
#include "services/sound/surroundings.h"
#include "services/storage/cache.h"

namespace vastel {

namespace {

constexpr double kWeek = 604800;
constexpr int kMonthDays[] = {31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31};
// Effects whose lines getDescription repeats in battleText.
constexpr Key kBattleEffects[] = {"unitSpeed", "missChance", "rangeFiring"};

// The week of its season that a date falls into. December counts after January and February of its own year.
int weekOfSeason(int month, int day) {
  // Months 12, 1 and 2 give 0, months 3 to 5 give 1, and so on.
  const auto season = [](int of) { return of % 12 / 3; };
  for (int earlier = 1; earlier < month; ++earlier)
    if (season(earlier) == season(month)) day += kMonthDays[earlier - 1];
  // Rounds up, so days 1 to 7 are week 1. February 1 is day 32 and falls into week 5, December 1
  // is day 31 + 28 + 1 = 60 and falls into week 9. The highest week is 14, on May 31 for example,
  // day 92.
  return (day + 6) / 7;
}

// The first of the rules {selector, …} that names a record, or nothing.
template <class Names>
Value findRule(const Value& rules, const Names& names) {
  // The order of the rules decides; a later rule that also matches is not considered.
  for (const Value& rule : rules.items())
    if (names(Key(rule[1]))) return rule;
  return {};
}

// A factor is shown as its distance from 1 in percent, 1.5 as 50 and 0.8 as -20. Any other
// operation shows the value itself.
std::string radiationLine(const Value& rule) {
  const double value = rule[2].number();
  const std::string change = rule[3] == Value("mult") ? converter::numberToSign((value - 1) * 100) + "%"
                                                      : converter::numberToSign(value);
  return " ►" + caption(main::biome->getTagName(rule[1]), change);
}

// Those who show the weather.
void showChange() {
  main::interface->update("item");
  main::screenEffect->update();
}

}  // namespace

Weather::Weather() : Registry("weather") {
  defaults = Value::record({{"tagList", Value::table()},
                            {"duration", kWeek},
                            {"iconPath", "image/interface/icon_weather/default_image.png"},
                            {"imagePath", "image/interface/weather/default_image.png"}});
  surroundings.weather = [this] { return getCurrentObj(); };
}

Weather::~Weather() {
  // The hook set by the constructor holds this object, so it is replaced by one that answers
  // nothing before the object goes.
  surroundings.weather = [] { return Value(); };
}

// Fills gaps only, so a record's own name, text and pictures win. A name that the strings lack too
// falls back to the id.
Value Weather::init(Value record) {
  const Value& texts = strings.get("weather", record["id"]);
  if (!record["name"]) record.set("name", texts["name"] ? texts["name"] : record["id"]);
  if (!record["text"]) record.set("text", texts["text"].text());
  for (const Key picture : {Key("iconFile"), Key("imageFile")})
    if (!record[picture]) record.set(picture, record["id"]);
  return Registry::init(record);
}

void Weather::initAll() {
  config.table = content("world/weather_config");
  initList(content("world/weather_list"));
  initList(content("world/weather_new_year_list"));
}

const Value& Weather::getCurrentObj() const {
  return main::character ? table[main::character->get("weather", "id")] : Value::nothing;
}

// Answers from what update stored last, not from the current record.
bool Weather::checkWinter() const { return static_cast<bool>(main::cache->get("isWinter")); }

bool Weather::checkAccess(const Value& record, Key tag) const {
  return tag.isNone() || record["tagTable"][tag];
}

// The year's schedule is drawn once and kept as {year, number}, so all dates of one year read the
// same schedule. The first call in another year draws again, which is why this method changes the
// character.
const Value& Weather::getNextObj(const Value& date) {
  const Value& schedules = config.get("yearWeatherList");
  if (const Value& drawn = main::character->get("weatherYear"); !drawn || drawn[1] != date["year"])
    main::character->edit("weatherYear", Value::list({date["year"], chance::rules.draw(schedules.length())}));
  // Read anew, because the edit above may just have replaced the entry.
  const Value& weeks = schedules[main::character->get("weatherYear", 2)][date["season"]];
  const Value& id = weeks[weekOfSeason(date["month"].whole(), date["day"].whole())];
  // A week without an entry of its own takes the season's first.
  return table[id ? id : weeks[1]];
}

// An unknown id returns early and leaves the current weather running.
void Weather::run(const Value& idOrRecord) {
  const Value record = table[idOf(idOrRecord)];
  if (!record) return;
  main::character->edit("weather", Value::record({{"id", record["id"]}, {"duration", record["duration"]}}));
  update();
  tick(1);
  main::animation->run(
      Value::record({{"id", "item_warning"}, {"text", caption(tr("weatherName"), record["name"].str())}}));
  showChange();
}

// The entry is cleared before update, which then finds no record and stores totals without any
// weather effect.
void Weather::stop() {
  main::character->edit("weather", {});
  update();
  showChange();
}

// Asks for the stored entry and not for its record, so an entry whose id the table doesn't know is
// cleared too.
void Weather::stopAll() {
  if (main::character->get("weather")) stop();
}

// Ends a weather but starts none; that is left to verifyAll. With 3 seconds left, a step of 5
// gives -2 and stops it.
void Weather::tick(double seconds) {
  if (!getCurrentObj()) return;
  main::character->edit({"weather", "duration"}, seconds, "-");
  if (main::character->get("weather", "duration").number() <= 0) stop();
}

// Clears an overrun weather without calling update, so totals and winter flag stay as they are
// until the next update, such as the one in run. At exactly 0 the entry stays, and verifyAll
// treats it as ended.
void Weather::skipAll(double seconds) {
  if (!getCurrentObj()) return;
  main::character->edit({"weather", "duration"}, seconds, "-");
  if (main::character->get("weather", "duration").number() < 0) main::character->edit("weather", {});
  main::screenEffect->update();
}

void Weather::verifyAll() {
  if (getCurrentObj() && main::character->get("weather", "duration").number() > 0) return;
  // run looks this record up again by its id, so a seasonal weather has to be in this table as
  // well.
  const Value seasonal = main::seasonEvent->getCurrentSeasonObj().nextWeatherObj();
  run(seasonal ? seasonal : getNextObj(main::calculate->get("date")));
}

// Starts from new totals each time, so repeated calls don't add an effect twice. Flag and totals
// are stored before the character's updates, which thus run with the new weather in place.
void Weather::update() {
  const Value& record = getCurrentObj();
  const Value totals = newEffectTotals();
  addToEffectTotals(totals, record, record["effect"]);
  main::cache->edit("isWinter", record["isWinter"]);
  storeEffectTotals("weather", totals);
  main::character->updateRadiation();
  main::character->updateWorkload();
  main::character->updateSpeed();
}

void Weather::updateUnit(Value unit) const {
  for (const Value& rule : getCurrentObj()["setUnit"].items()) {
    if (!checkTag(unit, rule[1])) continue;
    // Any other kind than "armorMult" changes hit points. Armor grows from its present value, hit
    // points from their maximum, and both fields get the result: hpMax 100 with 0.2 gives hp and
    // hpMax 120. A second matching rule builds on that.
    const bool isArmor = rule[2] == Value("armorMult");
    const Key now = isArmor ? Key("armor") : Key("hp"), most = isArmor ? Key("armorMax") : Key("hpMax");
    const double raised = math2::round(unit[isArmor ? now : most].number() * (1 + rule[3].number()));
    unit.set(now, raised);
    unit.set(most, raised);
  }
}

// A rule fits by area type or tag, of the place or of its parent. An early rule that fits the
// parent beats a later one that fits the place itself.
Value Weather::getAreaSetRadiation(const Value& record, const Value& place) const {
  const Value& around = main::location->getParent(place);
  return findRule(record["setAreaRadiation"], [&](Key selector) {
    return selector == Key(place["areaType"]) || selector == Key(around["areaType"]) ||
           place["tagTable"][selector] || around["tagTable"][selector];
  });
}

Value Weather::getBiomeSetRadiation(const Value& record, const Value& biome) const {
  return findRule(record["setBiomeRadiation"], [&](Key selector) { return checkTag(biome, selector); });
}

Value Weather::getDescription(const DescribedWeather& which) const {
  const Value& record = which.obj ? which.obj : table[which.id];
  std::vector<std::string> lines, effects, inBattle;
  if (!which.onlyEffectText && !record["text"].text().empty()) lines.push_back(record["text"].str());

  const auto has = [&](Key group) { return static_cast<bool>(record[group]); };
  if (has("effect") || std::any_of(std::begin(kItemEffects), std::end(kItemEffects), has))
    lines.push_back(caption(tr("events.buff")));
  // Battle lines are gathered here, before the sorting, and so keep the record's order.
  for (const auto& [key, value] : record["effect"]) {
    effects.push_back(" ►" + main::perk->getEffectText({.id = key, .value = value}));
    if (std::count(std::begin(kBattleEffects), std::end(kBattleEffects), key))
      inBattle.push_back(effects.back());
  }
  // Shortest line first; lines of equal length keep their order.
  std::stable_sort(effects.begin(), effects.end(), [](const std::string& a, const std::string& b) {
    return engine::textLength(a) < engine::textLength(b);
  });
  lines.insert(lines.end(), effects.begin(), effects.end());
  for (const Key group : {Key("craftItemQuantity"), Key("findItemQuantity"), Key("craftItemDurability")})
    for (const auto& [tag, value] : record[group])
      lines.push_back(" ►" + main::perk->getItemEffectText({.id = group, .tag = tag, .value = value}));

  const std::vector<Value> rules = record["setBiomeRadiation"].items();
  if (!rules.empty()) lines.push_back(caption(tr("radBg")));
  for (const Value& rule : rules) lines.push_back(radiationLine(rule));
  if (which.info)
    lines.push_back(tr("remain.brokeEnd") + " " +
                    converter::getTextTimeAhead(which.info["duration"].number()));
  return Value::record({{"name", record["name"]},
                        {"text", joined(lines, "\n")},
                        {"battleText", inBattle.empty() ? Value(false) : Value(joined(inBattle, "\n"))}});
}

// The slot has to be made before initAll is called through it.
static const StartAction weatherMade("27%", "weather", [](StartPause) { main::weather.make(); });
static const StartAction weatherFilled("35%", "weather.initAll",
                                       [](StartPause) { main::weather->initAll(); });

}  // namespace vastel
