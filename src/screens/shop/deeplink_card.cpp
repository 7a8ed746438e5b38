/*
 * Shows a gift with its name, text, backdrop and bundle of items, and takes it when the main
 * button is pressed. `open` remembers the reward on the card; `present` turns it into what is
 * seen, both on opening and on the screen's ticks, and `take` reads the same field back.
 */
#include "base/json.h"
#include "base/text.h"
#include "rules/shop/deeplink.h"
#include "screens/shop/picture_card.h"
#include "ui/dialogs/dialogs.h"

// The card of a gift that came by a link. It hands over one after the other until none is left.
namespace vastel {

namespace {

using namespace pictureCard;

constexpr const char* kCard = "deeplink_reward";

// Pictures are made anew only when there is something else to show.
void present(Screen& card) {
  // The description is fetched anew on a tick too, so name and text follow changes while the card
  // is open. An empty one leaves the card as it stands.
  const Value gift = main::deeplink->getRewardInfoDesc(card("rewardInfo"));
  if (!gift) return;
  card["title"].setText(gift["name"]);
  card["text"].setText(gift["text"]);
  // As JSON the three picture sources become one value that can be compared. A change in name or
  // text alone therefore rebuilds nothing.
  const Value shown = toJson(Value::list({gift["bgImage"], gift["bgMask"], gift["giveAll"]}));
  if (shown == card("shown")) return;
  card.remember("shown", shown);
  // The old pictures go before new ones take over their fields; otherwise they would stay on the
  // card with nothing pointing to them.
  for (const Key field : {"picture", "icons"}) Widget(card(field)).remove();
  card.remember("picture", setBackdrop(card, gift["bgImage"], gift["bgMask"]).asValue());
  card.remember("icons", showBundle(card, gift["giveAll"], 4).asValue());
}

void open(Screen& card, const Parameters& parameters) {
  card.remember("rewardInfo", parameters["rewardInfo"]);
  present(card);
}

void take() {
  const Value reward = (*screens().screen(kCard))("rewardInfo");
  if (!reward) return;
  main::deeplink->takeReward(reward);
  // Asked after `takeReward`, so that the answer can take the gift just handed over into account.
  if (const Value next = main::deeplink->checkTakeReward())
    main::interface->open(kCard, Value::record({{"rewardInfo", next}}));
  else
    main::interface->close(kCard);
}

const ScreenModule module("shop/deeplink_card", [] {
  WidgetDescriptor button = mainButton("deeplink_reward_get", take);
  button.buttonObj.push_back(buttonLabel(tr("gifts.take")));
  screens().init({.id = kCard,
                  .layer = "ui_top",
                  .alpha = 0.5,
                  .block = true,
                  .closeBg = true,
                  .obj = {backdrop(), shade(), titleLine(), textLines(), hintLine(), button,
                          closeButton("deeplink_reward_close", kCard)},
                  .takes = {"rewardInfo"},
                  .close = dialogs::closeDialog,
                  .updateAfterOpen = open,
                  .updateTick10 = present});
});

}  // namespace

}  // namespace vastel
