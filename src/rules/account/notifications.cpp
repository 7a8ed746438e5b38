/*
 * Plans reminders on the phone through the engine's notification service, and does nothing in test
 * builds, on Windows or where the service isn't available. At a start the old plans are dropped
 * and new ones counted from that moment; later a waiting reward can add its own, due after a day.
 */
#include "rules/account/notifications.h"

#include "base/constants.h"
#include "base/random.h"
#include "base/start_action.h"
#include "base/text.h"
#include "base/wording.h"
#include "engine/services.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"

namespace vastel {

namespace {

constexpr double kDay = 86400;
constexpr int kSecondReminderLevel = 7;

engine::Notifications& service() { return *engine::services().notifications; }
bool hasService() { return !TEST_BUILD && !WINDOWS && service().isAvailable(); }

void plan(double seconds, const std::string& text) { service().plan(seconds, text, {{"msg", "bar"}}); }

void remind(double seconds) {
  const Value& texts = strings["notifications"];
  plan(seconds, texts[chance::looks.draw(texts.length())].str());
}

}  // namespace

void Notifications::initAll() {
  if (!hasService()) return;
  if (IOS) service().registerForPush();
  service().cancelAll();
  // This one is due after 172800 seconds; from level 7 on a second one comes earlier, after 86400.
  remind(2 * kDay);
  if (main::level->getHeroValue("level") >= kSecondReminderLevel) remind(kDay);
}

bool Notifications::createNew(Key itemId, double quantity) {
  if (itemId.isNone() || !hasService()) return false;
  std::string text = tr("notifications.reward");
  const Value description = main::itemlist->getDescription({.id = itemId, .notInfo = true});
  // A named item with quantity 3 ends in " x3"; without a name the general text stays, and the
  // quantity is left out.
  if (!description["name"].text().empty())
    text = caption(text, description["name"].str()) + (quantity > 1 ? " x" + Value(quantity).str() : "");
  plan(kDay, text);
  return true;
}

static const StartAction made("96%", "notifications", [](StartPause) {
  if (!GOOGLE_PC) main::notifications.make();
});
static const StartAction planned("96%", "notifications.initAll", [](StartPause) {
  // On GOOGLE_PC the slot is empty, hence the check.
  if (main::notifications) main::notifications->initAll();
});

}  // namespace vastel
