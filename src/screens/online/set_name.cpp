/*
 * Runs the dialog that changes the player's online name. Two remembered flags steer it: both are
 * empty while the typed name is unchecked, and the server's answer sets isSuccess or isFail.
 * showVerdict writes the flags and repaints, both for an answer and for typing, which clears them.
 * verify sends the name to be checked, and change goes on only with isSuccess, either setting the
 * name directly or starting a purchase.
 */
#include "base/text.h"
#include "base/wording.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/shop/inapp.h"
#include "screens/menu/caption_button.h"
#include "ui/dialogs/dialogs.h"

// A new name among the others: typed, found free, then taken, the first time for nothing and later as a
// purchase, if there is a store. The answer of the master server opens it again with {isSuccess} or {isFail}.
namespace vastel {

namespace {

Screen& dialog() { return *screens().screen("online_set_name"); }
Value getProduct() { return main::inapp->get("nick_change"); }
std::string priceLine(const std::string& price) { return caption(tr("priceChangeName"), price); }
// Without a store nothing can be bought, so the change is free however often it is made. With one,
// the server says whether the free change is still open.
bool costsNothing() { return !main::inapp->hasStore() || main::server->checkFreeChangeName(); }

void refresh(Screen& screen) {
  const Value product = getProduct();
  // Without the product the dialog keeps the texts and colours it already has.
  if (!product) return;
  const bool isFree = costsNothing(), isReady = static_cast<bool>(screen("isSuccess"));
  const std::string price = product["localizedPrice"].str();
  const Widget status = screen["status"], change = screen["osn_set_name"];
  // The missing store is tested first, since costsNothing is true there too and the line would
  // otherwise speak of a free first time.
  screen["price"].setText(priceLine(!main::inapp->hasStore() ? tr("forFree")
                                    : isFree                 ? tr("freeFirstTime")
                                                             : price));
  status.setText(isReady            ? tr("nameAvailable")
                 : screen("isFail") ? tr("nameNotAvailable")
                                    : tr("nameCheckAvailable"));
  status.setFillColor(isReady ? Paint("beige") : Paint(0.4, 0, 0));
  // The plate lies behind the status line, both at 0.085 SHK, and gives the beige text a dark
  // ground. The other two texts are dark red and stand without it.
  screen["plate"]->isVisible = isReady;
  change.setText(isFree ? tr("change") : tr("change") + " " + price);
  // The dimming is only a look; what holds back an unchecked name is the test of isSuccess in
  // change.
  change[1].setFillColor(isReady ? 1 : 0.5);
  change[2].setFillColor(isReady ? Paint("beige") : Paint(0.5));
}

void showVerdict(Screen& screen, const Parameters& verdict) {
  // A flag missing from the verdict is written as empty. Typing passes no flags at all and so
  // wipes the last answer, which was about a different name.
  for (const Key flag : {"isSuccess", "isFail"}) screen.remember(flag, verdict[flag]);
  refresh(screen);
}

void verify() {
  const std::string name = dialog()["input"].getText();
  // A refusal carries its reason, which is shown at once, and the name isn't sent to be verified.
  const Access access = main::server->checkChangeName(name);
  if (access) return main::server->verifyOnlineName(name);
  main::interface->tell(tr("error"), access.reason);
}

void leave() { main::interface->close("online_set_name"); }

void change() {
  if (!dialog()("isSuccess")) return;
  // Read before leaving, since the field belongs to the dialog that is about to close.
  const std::string name = dialog()["input"].getText();
  leave();
  if (costsNothing()) return main::server->setOnlineName(name);
  const Value product = getProduct();
  if (!product) return;
  // The purchase call carries only the product, so the name waits in the profile meanwhile.
  main::profile->edit("nameNew", name);
  main::inapp->buyPurchaseName(product);
}

WidgetDescriptor line(Key id, const std::string& text, double y) {
  // Here y is a share of SHK and is multiplied in this helper, so callers pass a bare number such
  // as -0.115.
  return {
      .id = id, .text = text, .y = y * SHK, .color = "black", .fontSize = 0.04 * SHK, .widthMax = 0.58 * SWK};
}

const ScreenModule module("online/set_name", [] {
  constexpr double kButton = 0.18;
  const double width = 0.9 * dialogs::dialogWidth(), y = 0.195 * SHK;
  screens().init(
      {.id = "online_set_name",
       .layer = "ui_dialog",
       .alpha = 0.75,
       .block = true,
       .obj = {dialogs::panel(),
               dialogs::titleLine(0.055 * SHK),
               dialogs::divider("lineTop"),
               line("price", priceLine(tr("freeFirstTime")), -0.115),
               {.id = "input",
                .inputText = "",
                .width = width,
                .height = 0.085 * SHK,
                .y = -0.01 * SHK,
                .fontSize = 0.048 * SHK,
                .align = "left",
                .editing = [] { showVerdict(dialog(), {}); },
                .submitted = verify},
               {.id = "plate",
                .width = width,
                .height = 0.065 * SHK,
                .y = 0.085 * SHK,
                .color = "black",
                .alpha = 0.6,
                .isVisible = Choice::no},
               line("status", tr("nameCheckAvailable"), 0.085),
               captionButton({"osn_cancel", tr("buttons.cancel"), leave, false, true, kButton},
                             {.y = y, .left = -width / 2}),
               captionButton({"osn_verify", tr("verify"), verify, false, false, kButton}, {.y = y}),
               captionButton({"osn_set_name", tr("change"), change, false, false, kButton},
                             {.y = y, .right = width / 2})},
       .takes = {"isSuccess", "isFail"},
       .create =
           [](Screen& screen) {
             screen["title"].setText(tr("changeName"));
             dialogs::placeHead(screen, 0.54 * SHK);
           },
       .close = dialogs::closeDialog,
       .updateAfterOpen = showVerdict});
});

}  // namespace

}  // namespace vastel
