/*
 * Registers the chat screen and keeps it in step with the server's state. The chosen channel is
 * not held here: a tab writes `curChannel`, and `refresh` reads it back through `getChannel`,
 * presses the matching tab and leaves the lines to `showLines`. A tap on a name comes back through
 * `answer`, which fills the field, and what stands in the field leaves through `send`. Moderators
 * go on to a screen of their own once their PIN is valid.
 */
#include "base/text.h"
#include "rules/account/master_server.h"
#include "rules/account/multiplayer.h"
#include "rules/account/profile.h"
#include "rules/account/server.h"
#include "rules/shop/inapp.h"
#include "screens/online/chat_list.h"
#include "services/config/config.h"

// "chat": the four channels and the player's own line. The game stands still while it is open. An update
// with `isSent` empties the field and shows the newest line.
namespace vastel::chat {

namespace {

Screen& chatScreen() { return *screens().screen("chat"); }
Hero& hero() { return main::multiplayer->hero; }
std::vector<Value> channels() { return main::config->online.get("channelList").items(); }
// One id for a channel's button and its widget: "personal" gives "channel_personal". `refresh`
// finds the tabs by it, so both must be named here.
Key tabOf(const Value& channel) { return Key(Value("channel_" + channel.str())); }

double side() { return 0.1 * SHK; }  // of a square button
double gap() { return 0.012 * SHK; }
double tabWidth() { return 0.14 * SWK; }

// On a private line of his own, the player means the one whom he wrote to.
void answer(const Value& line) {
  // In a line from A to B, `name` is A and `name2` is B: a tap by A addresses B, and a tap by B
  // addresses A.
  const bool isOwn = line["name2"] && line["name"] == hero().getUserName();
  addressTo(chatScreen(), (isOwn ? line["name2"] : line["name"]).str());
}

void refresh(Screen& screen, bool toNewest = false) {
  if (!screen.isOpen) return;
  // To look at the private channel is to have read it. The mark must go before the sign "new" is
  // set from it below, or the sign would still show.
  if (getChannel() == Key("personal")) main::server->edit("isPrivateNew", {});
  for (const Value& channel : channels()) screen[tabOf(channel)].setPress(Key(channel) == getChannel());
  screen["new"]->isVisible = static_cast<bool>(main::server->get("isPrivateNew"));
  showLines(screen, toNewest, answer);
}

// A text that begins with "/to" moves the player to the private channel, so the tabs and lines are
// brought up to date at once, whether or not it was sent.
void send() {
  submitChatInput(chatScreen());
  refresh(chatScreen());
}

void clear() {
  chatScreen()["input"].setText("");
  engine::dropFocus();
}

void select(const Value& channel) {
  // A tap on the tab already chosen changes nothing. Otherwise the channel is written before the
  // screen is asked for, since `refresh` takes it from there.
  if (Key(channel) == getChannel()) return;
  main::server->edit("curChannel", channel);
  main::interface->open("chat");
}

// Without loaded products this tap merely starts loading them; the name screen is not opened
// afterwards from here.
void editName() {
  if (main::inapp->checkLoad()) return main::interface->open("online_set_name");
  main::inapp->loadProducts({.isLoading = true});
}

// Asks for the PIN until the master server takes it, or the moderator gives up.
void validatePin() {
  main::interface->open("loading");
  // The answer comes to the callback, which closes "loading" first, whatever the outcome. A wrong
  // PIN leads to the question, and its confirmation starts the whole round again.
  main::masterServer->pincode.validate([](bool isValid) {
    main::interface->close("loading");
    if (isValid) return main::interface->open("moder_chat");
    const auto confirm = [](const std::string& typed) {
      // Stored before the next round, because `validate` is not handed the PIN.
      main::masterServer->pincode.set(typed);
      validatePin();
    };
    main::interface->askText({.title = "PIN CODE", .textConfirm = "Enter", .onConfirm = confirm});
  });
}

void moderate() {
  main::interface->close("chat");
  // A PIN already known to be valid skips the round with the master server.
  main::masterServer->pincode.isValid() ? main::interface->open("moder_chat") : validatePin();
}

void open(Screen& screen) {
  engine::dropFocus();
  screen.show(true);
  screen.group->toFront();
  // Has to precede `refresh`, which reads the channel. The configured list must hold at least one
  // channel, as its first is the default.
  if (!main::server->get("curChannel")) main::server->edit("curChannel", channels().front());
  screen["chat_moder"]->isVisible = hero().getAccessLevel() > 0;
  refresh(screen, true);
  // Asked for last, after the chat itself is shown and filled. It comes back at each opening while
  // `rulesWasRead` is 0.
  if (main::profile->get("rulesWasRead").number() == 0) main::interface->open("chat_rule");
}

void close(Screen& screen) {
  engine::dropFocus();
  ScrollWidget(screen["list"]).clear();
  screen.show(false);
}

void defineTemplates() {
  main::button->initTemplate(
      {.id = "chat_button",
       .obj = {{.defaultFile = "button2", .overFile = "button2_over", .width = side(), .height = side()}}});
  // `tab` fills the child "text" by its id, so the two must agree. The label may take 85% of the
  // tab's width.
  main::button->initTemplate(
      {.id = "chat_category_button",
       .obj = {{.defaultFile = "button3", .overFile = "button3_over", .width = tabWidth(), .height = side()},
               {.id = "text",
                .text = "",
                .color = "black",
                .fontSize = 0.038 * SHK,
                .widthMax = 0.85 * tabWidth()}}});
}

// Registers the button and returns the widget that refers to it. The closing button differs twice:
// it has a sound of its own, and its widget is called "buttonClose" instead of the button's id.
WidgetDescriptor square(Key id, const WidgetDescriptor& sign, Handler action, double x, double y) {
  main::button->init({.id = id,
                      .templateId = "chat_button",
                      .obj = {sign},
                      .action = std::move(action),
                      .soundId = id == Key("chat_close") ? Value("button_menu") : Value()});
  return {.id = id == Key("chat_close") ? Key("buttonClose") : id, .button = id, .x = x, .y = y};
}

WidgetDescriptor icon(const Value& image) {
  return {.image = image, .width = 0.55 * side(), .color = "beige"};
}

WidgetDescriptor tab(Key id, const Value& label, Handler action, double x, double y) {
  main::button->init({.id = id,
                      .templateId = "chat_category_button",
                      .obj = {{.id = "text", .text = label}},
                      .action = std::move(action)});
  return {.id = id, .button = id, .x = x, .y = y};
}

const ScreenModule module("online/chat", [] {
  defineTemplates();
  // These are centres, counted from the middle of the screen with y growing downwards. With SHK
  // and SH 1000 and SWK 1600, a side is 100 and a gap 12, so `edge` is 726, `top` -426 and
  // `bottom` 426.
  const double edge = SWK / 2 - 2 * gap() - side() / 2, top = 2 * gap() + side() / 2 - SH / 2, bottom = -top;
  // `inner` is what remains between the side buttons. In the same example `step` is 112 and
  // `inner` 1328: it ends at 664, one gap short of the button that begins at 676.
  const double step = side() + gap(), inner = 2 * (edge - step) + side();
  const double height = 2 * (bottom - step) + side();
  WidgetList widgets = {
      {.width = SW, .height = SH, .color = "white", .texture = "bg_net"},
      {.width = inner, .height = height, .color = "black", .alpha = 0.6},
      lineList(inner - 4 * gap(), height - 2 * gap(), 0),
      {.id = "input",
       .nativeText = "",
       .width = inner,
       .height = 0.075 * SHK,
       .y = bottom,
       .maxChar = 500,  // the server takes 2000 bytes
       .hasBackground = true,
       .submitted = send},
      square(
          "chat_close", icon("icon_close"), [] { main::interface->close("chat"); }, edge, top),
      square(
          "chat_rules_open", icon("icon_question"), [] { main::interface->open("chat_rule"); }, -edge, top),
      square("chat_clear", icon("icon_clear"), clear, -edge, bottom),
      square("chat_send", icon("icon_enter"), send, edge, bottom),
      square("chat_moder", {.text = "M", .color = "beige", .fontSize = 0.055 * SHK}, moderate, edge,
             top + step),
      tab("chat_edit_name", tr("changeName"), editName, (inner - tabWidth()) / 2, top)};
  // The first tab begins flush with the inner area: with a tab 224 wide, its centre is at -552 and
  // its left side at -664. Each further one lies a tab and a gap to the right.
  double x = (tabWidth() - inner) / 2;
  for (const Value& channel : channels()) {
    const Value& name = strings.get("buttons", channel);
    // The short button label wins over the channel's full name. The action keeps its own copy of
    // `channel`, since it outlives the loop.
    widgets.push_back(tab(
        tabOf(channel), name ? name : strings.get(channel), [channel] { select(channel); }, x, top));
    if (channel == Value("personal"))
      widgets.push_back({.id = "new",
                         .image = "icon_new",
                         .width = 0.55 * side(),
                         .x = x + 0.42 * tabWidth(),
                         .y = top - 0.3 * side(),
                         .color = {1, 0.6, 0.1}});
    x += tabWidth() + gap();
  }
  screens().init({.id = "chat",
                  .block = true,
                  .stopsTime = true,
                  .obj = std::move(widgets),
                  .takes = {"isSent"},
                  .open = open,
                  .close = close,
                  .update =
                      [](Screen& screen, const Parameters& parameters) {
                        if (parameters["isSent"]) screen["input"].setText("");
                        // Without `isSent`, a half-typed text stays and a reader further up keeps
                        // his place.
                        refresh(screen, static_cast<bool>(parameters["isSent"]));
                      },
                  .updateTick10 = [](Screen& screen) { refresh(screen); }});
});

}  // namespace

}  // namespace vastel::chat
