/*
 * Builds the table of unit kinds from the content files. initAll must load in its order, defaults,
 * then templates, then units, since init completes each record from its template and settles its
 * name, tags and immunities. getUnitTagName and exportUnitAll read the finished table.
 */
#include "rules/battle/units/catalogue.h"

#include "base/content.h"
#include "base/helpers.h"
#include "engine/log.h"
#include "rules/battle/battle.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "services/storage/file.h"

namespace vastel::battle {

namespace {

Value findName(const Value& record) {
  if (record["name"]) return record["name"];
  if (record["nameId"]) return strings.get(record["nameId"].path());
  const Value& texts = strings.get("enemies", record["id"]);
  return texts.isTable() ? texts["name"] : texts;
}

// A unit is known by its id, and by whether it heals or summons.
Value getOwnTags(const Value& record) {
  bool isHealer = false, isSummoner = false;
  for (const Value& entry : record["weaponList"].items()) {
    const Value& weapon = main::battle->weapon.get(entry["id"]);
    isSummoner = isSummoner || weapon["isSummon"];
    // A weapon that does both makes a summoner, not a healer.
    isHealer = isHealer || (weapon["isHeal"] && !weapon["isSummon"]);
  }
  Value tags = Value::list({record["id"]});
  if (isHealer) tags.push("healer");
  if (isSummoner) tags.push("summoner");
  return tags;
}

Value joined(std::initializer_list<Value> lists) {
  // Merged into a new table, so that no source list changes.
  const Value all = Value::table();
  for (const Value& list : lists)
    if (list) mergeObjList(all, list);
  return all;
}

// A role in a family: it takes from the family what it lacks, and adds to its tags and immunities.
Value completeTemplate(Value role, const Value& family) {
  if (!family) return role;
  for (const Key list : {Key("addTags"), Key("immunityEffect")})
    role.set(list, joined({family[list], role[list]}));
  // The role's nameId must become a name before the gluing: otherwise the family's name would fill
  // the gap, and findName prefers a name to a nameId.
  if (role["nameId"]) role.set("name", findName(role)).set("nameId", {});
  return glue2(role, copy2(family));
}

}  // namespace

Units::Units() : Registry("battle_unit") {}

void Units::initAll() {
  defaults = main::battle->config.get("unitDefault");
  // A family has to stand before its roles in the list, since it is looked up among the templates
  // made so far.
  for (const Value& kind : content("battle/unit_template_list").items())
    templates.init(completeTemplate(kind, templates.table[kind["template"]]));
  for (const std::string& list : contentFiles("battle/units")) initList(content(list));
}

Value Units::init(Value record) {
  const Value& kind = record["template"] ? templates.get(record["template"]) : Value::nothing;
  const Value addTags = joined({kind["addTags"], record["addTags"]});
  // Sought before the template is glued in, so a text of the record's own beats the template's
  // name; the id is the last resort.
  record.set("name", findName(record));
  record.set("immunityEffect", joined({kind["immunityEffect"], record["immunityEffect"]}));
  if (kind) glue2(record, copy2(kind));
  if (!record["name"]) record.set("name", record["id"]);
  // Only now, because weaponList, from which the healer and summoner tags come, may itself be the
  // template's.
  record.set("tagList", joined({record["tagList"], getOwnTags(record), addTags}));
  for (const Key spent : {Key("nameId"), Key("addTags"), Key("tagTable")}) record.set(spent, {});
  // An unknown item is only logged; the record is still registered.
  for (const Value& entry : record["loot"].items())
    if (!main::itemlist->get(entry[1])) engine::log("ERROR: \tnot item_obj\t" + entry[1].str());
  return Registry::init(std::move(record));
}

std::string Units::getUnitTagName(Key idOrTag) const {
  // A beast that radiation has changed is the last to stand for its kind.
  const auto rank = [](const Value& record) {
    return record["isTagName"] ? 5 : checkTag(record, "rad_animal_tag") ? 0 : 1;
  };
  Value best;
  // Equal ranks keep the first found, and the tag itself stands in when nothing matches.
  for (const auto& [unitId, record] : table)
    if (checkTag(record, idOrTag) && (!best || rank(record) > rank(best))) best = record;
  return std::string(best["name"].text(idOrTag.text()));
}

bool Units::exportUnitAll() const {
  std::string text = "id;damageGen;hpGen;levelGen[1];exp;loot";
  for (const auto& [unitId, record] : table) {
    if (!record["levelGen"]) continue;
    const Value exp = main::level->getExp({.event = record});
    text += "\n" + unitId.text();
    for (const Value& field : {record["damageGen"], record["hpGen"], record["levelGen"][1], exp})
      text += ";" + field.str();
    // Without loot the row ends one column early.
    if (const Value& item = record["loot"][1][1]) text += ";" + item.str();
  }
  return main::file->save("_unit_gen_list.csv", text);
}

}  // namespace vastel::battle
