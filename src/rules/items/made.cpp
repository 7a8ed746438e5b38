/*
 * Lists the start steps that first make the item registries, the inventory and the equipment, and
 * then fill the registries. `itemlist.initAll` has to precede the steps for tags and events, which
 * index its records.
 */
#include "base/start_action.h"
#include "rules/items/equipment.h"
#include "rules/items/inventory.h"
#include "rules/items/itemlist.h"
#include "services/sound/surroundings.h"

namespace vastel {

// What of the survivor's things is heard: the vehicle he moves in, the fire he sits at.
static void tellSound() {
  surroundings.transport = [] { return main::equipment ? main::equipment->getObj("transport") : Value(); };
  surroundings.check = [](const Value& need) {
    // Sounds may ask before the inventory is made; then, as for an empty need, the answer is no.
    if (!main::inventory || !need.length()) return false;
    for (const Value& entry : need.items()) {
      const double wanted = entry[2].number(1);
      // The count stops at the limit and is 0 when too little is there, so each entry is met in
      // full or not at all.
      if (main::inventory->getItemTagCount({.id = entry[1], .limit = wanted}) < wanted) return false;
    }
    return true;
  };
}

static const StartAction steps[] = {
    {"15%", "itemlist", [](StartPause) { main::itemlist.make(); }},
    {"15%", "itemWorth", [](StartPause) { main::itemWorth.make(); }},
    {"27%", "inventory", [](StartPause) { main::inventory.make(); }},
    {"27%", "equipment",
     [](StartPause) {
       main::equipment.make();
       tellSound();
     }},
    {"27%", "bufferWorth", [](StartPause) { main::bufferWorth.make(); }},
    {"35%", "itemlist.initAll", [](StartPause) { main::itemlist->initAll(); }},
    {"35%", "itemlist.tag.initAll", [](StartPause) { main::itemlist->tag.initAll(); }},
    {"35%", "itemlist.event.initAll", [](StartPause) { main::itemlist->event.initAll(); }},
    {"35%", "itemWorth.initAll", [](StartPause) { main::itemWorth->initAll(); }},
};

}  // namespace vastel
