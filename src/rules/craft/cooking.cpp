/*
 * Loads the dishes and records in the character's `cookingTable` which of them he has learnt.
 */
#include "base/helpers.h"
#include "base/presentation.h"
#include "base/start_action.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/craft/recipe.h"
#include "rules/survivor/character.h"

namespace vastel {

void Cooking::initAll() { initFolder("craft/cooking"); }

Value Cooking::init(Value record) {
  CraftBook::init(record);
  // The dish's own id joins whatever its `addCooking` already names.
  mergeObjList(record.sub("addCooking"), Value::list({record["id"]}));
  return record;
}

bool Cooking::checkKnown(Key id) const { return table[id] && main::character->get("cookingTable", id); }

void Cooking::learn(Key id) {
  // An unknown dish, or one already learnt, ends here, so no second message appears.
  if (!table[id] || checkKnown(id)) return;
  main::character->edit({"cookingTable", id}, 1);
  main::animation->run(
      Value::record({{"id", "item_warning"}, {"text", caption(tr("recipe"), get(id, "name").str())}}));
}

// The object must be made before initAll() can be called through the slot.
static const StartAction steps[] = {
    {"15%", "cooking", [](StartPause) { main::cooking.make(); }},
    {"35%", "cooking.initAll", [](StartPause) { main::cooking->initAll(); }},
};

}  // namespace vastel
