/*
 * Lists the start steps for items, each with a percentage, a name and what to do. The make() calls
 * stand ahead of the initAll() calls, which reach through the slots of itemlist and itemWorth and
 * so need them filled.
 */
#include "base/start_action.h"
#include "items/equipment.h"
#include "items/inventory.h"
#include "items/itemlist.h"

namespace vastel {

static const StartAction steps[] = {
    {"15%", "itemlist", [](StartPause) { main::itemlist.make(); }},
    {"15%", "itemWorth", [](StartPause) { main::itemWorth.make(); }},
    {"27%", "inventory", [](StartPause) { main::inventory.make(); }},
    {"27%", "equipment", [](StartPause) { main::equipment.make(); }},
    {"27%", "bufferWorth", [](StartPause) { main::bufferWorth.make(); }},
    {"35%", "itemlist.initAll", [](StartPause) { main::itemlist->initAll(); }},
    {"35%", "itemlist.tag.initAll", [](StartPause) { main::itemlist->tag.initAll(); }},
    {"35%", "itemlist.event.initAll", [](StartPause) { main::itemlist->event.initAll(); }},
    {"35%", "itemWorth.initAll", [](StartPause) { main::itemWorth->initAll(); }},
};

}  // namespace vastel
