/*
 * Holds game time while the view is minimised or a screen or animation stops it, builds the
 * standing screens, and runs the categories of the bottom bar. A tick passes the darkness on to
 * the screen effects. Opening a category closes the others first, then tests for an empty list or
 * a shut shop, then opens the screen and marks its category. The mark lives in the memory of
 * "game_bottom" as "categoryId", so without that bar no category opens.
 */
#include "screens/common/game_screens.h"

#include <algorithm>

#include "base/content.h"
#include "base/start_action.h"
#include "engine/input.h"
#include "rules/account/master_server.h"
#include "rules/account/multiplayer.h"
#include "rules/account/server.h"
#include "rules/shop/ad.h"
#include "rules/shop/inapp.h"
#include "rules/survivor/character.h"
#include "rules/survivor/game.h"
#include "screens/animation/animation.h"
#include "screens/common/screen_effect.h"

namespace vastel {

// Null when there is no animation or it is of another type, so callers test the result first.
static const AnimationList* effects() { return dynamic_cast<const AnimationList*>(main::animation.get()); }

GameScreens::GameScreens() : groups_(joinedContent("ui/screen_groups")) {
  using enum engine::SystemEvent::Kind;
  listener_ = engine::system.add([this](const engine::SystemEvent& event) {
    if (event.kind == suspend || event.kind == resume) isMinimised_ = event.kind == suspend;
    return false;
  });
  // Time stands behind a moving curtain, too, and while nobody can see what becomes of the survivor.
  const auto isHeld = [this] {
    return isMinimised_ || isStoppingTime() || (effects() && effects()->isStoppingTime());
  };
  if (main::game) main::game->isHeldByScreen = isHeld;
}
GameScreens::~GameScreens() {
  // Both hooks capture this object, so they are taken back here; a later call would otherwise
  // reach a destroyed registry.
  engine::system.remove(listener_);
  if (main::game) main::game->isHeldByScreen = {};
}

void GameScreens::createAll() {
  // The exchange returns the old flag, so a second call leaves at once and nothing is built twice.
  if (std::exchange(isCreated_, true)) return;
  screenEffects().createInv();
  for (const Value& id : groups_["hud"].items()) {
    build(id);
    if (Screen* built = screen(id)) built->group->toFront();
  }
}

void GameScreens::tick() {
  if (!main::character || !main::character->get("inventory")) return;
  // No day breaks before the curtain is drawn: it sees to the light itself.
  if (!effects() || !effects()->isCovered()) screenEffects().updateLight(1000);
  // Unlike the light over the map, this also runs behind a curtain.
  screenEffects().updateInv();
}

void GameScreens::closeAll(const std::vector<Key>& kept) {
  // The ids are gathered first and closed afterwards, so no screen changes while the opened ones
  // are being walked.
  std::vector<Key> leaving;
  for (const Screen* each : getOpenedInterfaceList(kept))
    if (each->isOpen && !each->definition.stays) leaving.push_back(each->definition.id);
  for (const Key id : leaving) close(id);
  // This goes by the group alone: a category screen named in `kept` is closed too.
  closeAllCategories();
}

// The new character must already be in place, since "online" is read from it.
void GameScreens::afterChangeProfile() {
  if (main::character->get("online"))
    open("chat_mini");
  else
    close("chat_mini");
  close("cutscene");
  update(Value::record({{"id", "game_top"}, {"notAnimation", true}}));
  // What a list remembered belonged to the survivor before.
  for (Key id : {Key("droplist"), Key("inventory"), Key("recipe_list"), Key("game_bottom")})
    if (Screen* list = screen(id))
      for (Key field : {Key("sortId"), Key("expOld"), Key("categoryId"), Key("currentCategory")})
        list->remember(field, {});
}

// --- The bottom bar ---

namespace {

// A list that is empty says so instead of opening.
struct EmptyList {
  Key screen;
  bool (*isEmpty)();
  Key text, detail = {};
};
// The tests are functions because the table is built at program start, while the lists are counted
// at the tap.
const EmptyList emptyLists[] = {
    {"disease_list", [] { return main::character->get("diseaseList").length() == 0; }, "fullhealth"},
    {"ally", [] { return main::character->get("allyList").length() == 0; }, "notPets"},
    {"gift", [] { return main::server->get("giftList").length() == 0; }, "gifts", "takedNo"},
};

// True means the player has been told and the screen must not open. With no allies, "ally" warns
// with "notPets"; a screen outside the table gives false.
bool tellEmpty(Key screen) {
  for (const EmptyList& list : emptyLists)
    if (list.screen == screen && list.isEmpty()) {
      main::animation->warn(strings.get(list.text, list.detail).text());
      return true;
    }
  return false;
}

// Asks the store again for what it sells, for which a player who is not signed in must be.
void loadProducts() {
  if (main::multiplayer->hero.IsAuthorized()) return main::inapp->loadProducts();
  // The "loading" screen is closed by the answer to the sign-in, not by the arrival of the
  // products.
  main::interface->open("loading");
  main::masterServer->saves.silenceAuth([] { main::interface->close("loading"); });
  main::inapp->loadProducts();
  main::ad->verifyLoad();
}

// The shop may be shut, for lack of a connection for instance; it may open at the next try.
bool tellShut(Key screen) {
  if (screen != Key("shop")) return false;
  const Access access = main::server->checkAccessAction("shop_access");
  if (access.isAllowed) return false;
  if (!access.reason.empty()) main::interface->tell(strings.get("warning"), access.reason);
  loadProducts();
  // Even without a reason to tell, the shop stays shut for this tap.
  return true;
}

}  // namespace

void GameScreens::openCategory(const Value& idOrRecord, Key category) {
  if (!screen("game_bottom")) return;
  closeAllCategories();
  main::map->move();
  main::map->updatePlayer();
  main::character->move({.stop = true});
  // A record leaves this key empty, so it skips both tests below and goes straight to opening.
  // When a test does stop the opening, the bar is left with no category pressed.
  const Key plain = idOrRecord.isTable() ? Key() : Key(idOrRecord);
  if (tellEmpty(plain) || tellShut(plain)) return;
  open(idOrRecord);
  setPress(category);
}

bool GameScreens::checkOpenCategory(Key id, Key category) {
  const Screen* bar = screen("game_bottom");
  // "character" never counts as pressed, so it may be opened again while it is marked.
  const bool isPressed = bar && category == Key((*bar)("categoryId")) && category != Key("character");
  return !isPressed && !(id == Key("panel_list") && isOpen(id));
}

void GameScreens::closeAllCategories() {
  for (const Value& id : groups_["category"].items()) close(id);
  setPress({});
  main::map->updatePlayer();
}

void GameScreens::setPress(Key category) {
  Screen* bar = screen("game_bottom");
  if (!bar) return;
  // Remembered before the update, which then redraws the bar with the new mark; an empty key
  // releases it.
  bar->remember("categoryId", category);
  bar->update("game_bottom");
}

static const StartAction interfaceMade("27%", "interface",
                                       [](StartPause) { main::interface.make<GameScreens>(); });

}  // namespace vastel
