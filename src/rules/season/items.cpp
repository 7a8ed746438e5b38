#include "base/content.h"
#include "rules/season/season_event.h"

namespace vastel {

void SeasonItems::initAll() { initList(content("season/season_event_item_list")); }

}  // namespace vastel
