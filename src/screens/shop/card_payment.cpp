/*
 * Defines two dialog cards on one frame: `payment_ru`, a notice with an OK button, and
 * `shop_email`, which asks for an address before a purchase. The sale travels through screen
 * state: opening `shop_email` stores it with `takeSale`, and the price button later runs `pay`,
 * which reads it back together with the typed address. An address that fails the check raises a
 * warning and leaves the card open; one that passes goes to `main::yookassa` with the sale.
 */
#include "base/text.h"
#include "engine/text_layout.h"
#include "rules/shop/yookassa.h"
#include "screens/menu/caption_button.h"
#include "ui/dialogs/dialogs.h"

// Paying by card: the notice that purchases go that way, and the question where the receipt shall be sent.
namespace vastel {

namespace {

// A share of SHK. The close button and the head are both placed from it, so a change here moves
// them together.
constexpr double kHeight = 0.46;

WidgetDescriptor line(const Value& text, double y) {
  return {.text = text,
          .y = y * SHK,
          .color = "black",
          .fontSize = 0.04 * SHK,
          .widthMax = 0.9 * dialogs::dialogWidth()};
}

// Offsets run from the card's centre, with negative y upwards. With a height of 0.46 the y is
// 0.055 - 0.23 = -0.175 of SHK, just under the upper edge.
WidgetDescriptor closeButton(const char* button, Key screen) {
  return {
      .id = "buttonClose",
      .button = button,
      .buttonObj = {{.defaultFile = "shop_button2", .overFile = "shop_button2_over", .width = 0.08 * SHK}},
      .x = dialogs::dialogWidth() / 2 - 0.055 * SHK,
      .y = (0.055 - kHeight / 2) * SHK,
      .action = [screen] { main::interface->close(screen); },
      .soundId = "button_menu"};
}

void defineCard(Key id, const Value& title, const WidgetList& content, ScreenHook afterOpen = {}) {
  WidgetList widgets = {dialogs::panel(), dialogs::titleLine(0.055 * SHK), dialogs::divider("lineTop")};
  append(widgets, content);
  screens().init({.id = id,
                  .layer = "top",
                  .alpha = 0.75,
                  .block = true,
                  .closeBg = true,
                  .obj = widgets,
                  .takes = {"inappObj", "shopObj", "offerInfo"},
                  .create =
                      [title](Screen& screen) {
                        // The title is captured by value because this hook runs after `defineCard`
                        // has returned, when the reference may point to a temporary from `tr`.
                        screen["title"].setText(title);
                        dialogs::placeHead(screen, kHeight * SHK);
                      },
                  .close = dialogs::closeDialog,
                  .updateAfterOpen = afterOpen});
}

void takeSale(Screen& screen, const Parameters& parameters) {
  // Opened without an `inappObj`, the card keeps the sale and the price it already had.
  if (!parameters["inappObj"]) return;
  screen.state<Sale>() = {parameters["inappObj"], parameters["shopObj"], parameters["offerInfo"]};
  screen["shop_email_buy"].setText(parameters["inappObj"]["localizedPrice"]);
}

// The card stands above the usual place of warnings, and its field above everything.
void refuseAddress(const Screen& screen) {
  main::animation->run(Value::record({{"id", "warning"},
                                      {"text", tr("emailCheckFail")},
                                      {"parent", screen.group.parent().asValue()},
                                      {"y", SH / 2 - 0.3 * SHK}}));
}

void pay() {
  Screen& screen = *screens().screen("shop_email");
  const std::string address = screen["nativeText"].getText();
  if (!Yookassa::checkEmail(address)) return refuseAddress(screen);
  // The sale is handed over as a copy, so it does not hang on the screen's own state.
  main::yookassa->purshaceRF(Sale(screen.state<Sale>()), address);
}

const ScreenModule module("shop/card_payment", [] {
  const Value& notice = strings["shopPopupYookassa1"];
  const Widget::Place bottom{.y = 0.15 * SHK};
  defineCard("payment_ru", notice[1],
             {line(notice[2], -0.04), line(notice[3], 0.03),
              captionButton({"payment_ru_ok", engine::upperCase(tr("buttons.ok")),
                             [] { main::interface->close("payment_ru"); }},
                            bottom),
              closeButton("payment_ru_close", "payment_ru")});
  // The caption of `shop_email_buy` is empty here because `takeSale` writes the localized price
  // into it on opening.
  defineCard("shop_email", tr("enterYourEmail"),
             {line(tr("emailCheckInfo"), -0.07),
              {.id = "nativeText",
               .nativeText = "",
               .width = 0.8 * dialogs::dialogWidth(),
               .height = 0.085 * SHK,
               .y = 0.025 * SHK,
               .fontSize = 0.045 * SHK,
               .inputType = "email",
               .placeholder = tr("enterYourEmail"),
               .hasBackground = true},
              captionButton({"shop_email_buy", "", pay}, bottom),
              closeButton("shop_email_close", "shop_email")},
             takeSale);
});

}  // namespace

}  // namespace vastel
