/*
 * Looks up a page's address and opens it outside the game; an empty address or a failed opening
 * leads to a message instead.
 */
#include "screens/menu/pages.h"

#include "base/content.h"
#include "base/presentation.h"
#include "base/text.h"
#include "engine/device.h"

namespace vastel {

void openPage(Key id) {
  const Value address = content("menu/page_list")[id];
  if (address.text().empty() || !engine::openUrl(address.str()))
    main::interface->open(
        Value::record({{"id", "message"}, {"title", tr("warning")}, {"text", tr("noData")}}));
}

}  // namespace vastel
