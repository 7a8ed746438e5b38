/*
 * Registers the ground as a use of the shared item grid, with one button that picks everything up
 * and one that gives it away. A gift passes through several steps: offerGift opens the choice of a
 * player, whose confirmation calls sendGfit, and the gift controller then checks the player before
 * anything is sent.
 */
#include "base/text.h"
#include "rules/account/multiplayer.h"
#include "rules/items/inventory.h"
#include "rules/survivor/character.h"
#include "screens/items/item_grid.h"
#include "services/storage/cache.h"

// "droplist": what lies on the ground of the present place, with the place's own panel beside it.
namespace vastel {

namespace {

void takeAll() {
  main::inventory->pickUpAll();
  main::interface->close("item");
  main::interface->update("droplist");
}

void tellError(const std::string& text) { main::interface->tell(tr("error"), text); }

// The player's number is read from the open chooser; without a chooser, or with number 0, nothing
// happens. It is copied into the callback, which may run after this function has returned.
void sendGfit(const Value&) {
  const Screen* chooser = screens().screen("player_choose");
  const int player = chooser ? (*chooser)("playerId").whole() : 0;
  if (!player) return;
  main::interface->open("loading");
  main::multiplayer->giftController.checkSend(player, [player](const NetGiftController::Verdict& verdict) {
    // Closed before the verdict is looked at, so that neither outcome leaves the loading screen
    // standing.
    main::interface->close("loading");
    if (verdict.isError) return tellError(tr("notAccessToServer"));
    main::multiplayer->giftController.send(player);
  });
}

// A gift is all that lies on the ground.
void offerGift() {
  if (main::inventory->getDropAll().rows.empty()) return tellError(tr("gifts.sendedNo"));
  main::interface->open("player_choose", Value::record({{"title", tr("choose_player")},
                                                        {"actionConfirm", callback(sendGfit)}}));
}

const ScreenModule module("inventory/droplist", [] {
  defineItemGrid(
      {.id = "droplist",
       .isDrop = true,
       .sortSoundId = "sort_drop",
       .companion = "area",
       .buttons = {gridButton("droplist_pickup_all", tr("buttons.pickAll"), takeAll, "take_all", true),
                   gridButton("droplist_gift", tr("dialog.banitems.title"), offerGift, "button_menu")},
       .opened = [](Screen& ground) {
         main::interface->open("area");
         ground["droplist_gift"]->isVisible = static_cast<bool>(main::character->get("online"));
         main::cache->edit("isOpenDroplist", {});
       }});
});

}  // namespace

}  // namespace vastel
