/*
 * Completes the records of people with a name and greetings while they are loaded, and picks what
 * a person says. The greeting is drawn from a generator seeded with the day of the survivor, so
 * nothing has to be saved to repeat it.
 */
#include "rules/bases/npc.h"

#include <cmath>

#include "base/content.h"
#include "base/random.h"
#include "base/start_action.h"
#include "base/text.h"
#include "rules/survivor/character.h"

namespace vastel {

Npc::Npc() : Registry("npc_new") { defaults = Value::record({{"imagePath", "image/npc/default_image.jpg"}}); }

void Npc::initAll() { initList(joinedContent("bases/npc_list")); }

// What a row doesn't say stands in the texts under its id.
Value Npc::init(Value person) {
  const Value words = strings.get("npc", person["id"]);
  if (!person["name"] && !person["nameId"]) person.set("name", words["name"]);
  if (!person["textList"]) person.set("textList", words["textList"]);
  // The role is looked up as an id in this same table, so only a row registered earlier can lend
  // its lines.
  if (!person["textList"]) person.set("textList", table[person["role"]]["textList"]);
  return Registry::init(person);
}

std::string Npc::getText(const Value& person) const {
  const Value& lines = person["textList"];
  if (lines.length() == 0) return person["text"] ? person["text"].str() : tr("npc.default.episode.1006");
  // The day is rounded up: at 90000 seconds it is 2 and the seed 1002, while exactly 86400 still
  // belongs to day 1.
  const double day = std::ceil(main::character->get("seconds").number() / 86400);
  return lines[Random(1000 + static_cast<uint64_t>(day)).draw(lines.length())].str();
}

static const StartAction npcMade("55%", "npc", [](StartPause) { main::npc.make(); });
// Works through the slot that the step above fills, so it has to run after it.
static const StartAction npcFilled("55%", "npc.initAll", [](StartPause) { main::npc->initAll(); });

}  // namespace vastel
