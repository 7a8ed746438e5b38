/*
 * Supplies the frame shared by a player's history pages: opening one closes the screen named by
 * "curInt", remembers the player's id and runs the page's own update.
 */
#include "screens/moderation/history.h"

#include "rules/account/server.h"
#include "rules/online/moderator.h"
#include "services/storage/cache.h"

namespace vastel::desk {

ScreenDefinition historyPage(Key id, const std::string& whenEmpty, const Pager& controls,
                             const WidgetList& more) {
  WidgetList widgets = listUnderBar(whenEmpty);
  append(widgets, pager(controls));
  append(widgets, more);
  ScreenDefinition screen = page(id, widgets);
  screen.takes = {"response"};
  screen.updateAfterOpen = [](Screen& opened, const Parameters& parameters) {
    main::interface->close(Value(main::cache->get("curInt")));
    // Must come before the update, which finds the player through getShownPlayer and this id.
    opened.remember("userId", parameters["response"]["id"]);
    opened.update({});
  };
  return screen;
}

Value getShownPlayer(const Screen& page) { return main::server->get("modUserTable")[page("userId").whole()]; }

// The hub comes first, then the request for the player's data.
void leaveHistory(Key id) {
  backToHub(id);
  main::moderator->loadUserInfo(main::cache->get("chooseUser", "id").whole());
}

}  // namespace vastel::desk
