/*
 * Builds the dialog that shows the chat rules and the button that confirms them. The module's
 * setup function registers two buttons and the screen; the screen's create callback then fills the
 * scrolling list with the rule texts, a link and the OK button. Confirming marks the rules as read
 * in the profile and closes the dialog, while the link only calls the server object and leaves
 * that mark alone.
 */
#include "base/text.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "ui/dialogs/dialogs.h"

// "chat_rule": how to behave in the chat. It comes with every opening of the chat until it is confirmed.
namespace vastel {

namespace {

// Texts 1 to 4 form the body and text 5, kRules + 1, labels the link, so a new rule means changing
// this count and the strings together.
constexpr int kRules = 4;  // after them stands the name of the terms in full

void confirm() {
  // The profile is written and saved only if the mark is still 0; a later confirmation just closes
  // the dialog.
  if (main::profile->get("rulesWasRead").number() == 0) {
    main::profile->edit("rulesWasRead", 1);
    main::profile->save();
  }
  main::interface->close("chat_rule");
}

void create(Screen& screen) {
  screen["title"].setText(tr("chatRulesTitle"));
  dialogs::placeHead(screen, 0.8 * SHK);
  const ScrollWidget list(screen["list"]);
  list.position({.top = screen["lineTop"].getBottom()});

  std::string rules;
  // Texts count from 1. The blank line goes before a rule, not after it, so the body neither
  // begins nor ends with one.
  for (int at = 1; at <= kRules; ++at) rules += (at > 1 ? "\n\n" : "") + strings.get("chatRules", at).str();
  list.add(obj::create(
      {.text = rules, .width = list.getWidth(), .color = "black", .fontSize = 0.036 * SHK, .align = "left"}));
  const Widget link = main::button->create({.id = "chat_rule_link"}), name = link["text"];
  // The line is declared 1 by 1, so the scale factors act as its width and height. The name's
  // width is known only once the button exists.
  link["line"].scaling(name.getWidth(), 0.002 * SHK);
  link["line"].position({.y = name.getBottom()});
  list.add(link);
  list.add(main::button->create({.id = "chat_rule_ok"}));
}

const ScreenModule module("online/chat_rule", [] {
  const double width = 0.9 * dialogs::dialogWidth();
  const Paint blue(0, 0.4, 0.8);
  main::button->init({.id = "chat_rule_link",
                      .obj = {{.id = "text",
                               .text = strings.get("chatRules", kRules + 1),
                               .color = blue,
                               .fontSize = 0.036 * SHK,
                               .widthMax = width,
                               .tap = true},
                              {.id = "line", .width = 1, .height = 1, .color = blue}},
                      .action = [] { main::server->goLicense(); }});
  main::button->init({.id = "chat_rule_ok",
                      .templateId = "dialog_button",
                      .obj = {{.id = "text", .text = tr("buttons.ok")}},
                      .action = confirm});
  screens().init({.id = "chat_rule",
                  .layer = "ui_top",
                  .alpha = 0.5,
                  .block = true,
                  .obj = {dialogs::panel(),
                          dialogs::titleLine(0.055 * SHK),
                          dialogs::divider("lineTop"),
                          {.id = "list",
                           .scroll = true,
                           .width = width,
                           .height = 0.67 * SHK,
                           .spaceY = 0.025 * SHK,
                           .arrow = Value::table()}},
                  .create = create,
                  .close = dialogs::closeDialog});
});

}  // namespace

}  // namespace vastel
