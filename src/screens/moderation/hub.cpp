/*
 * Shows the chat to a moderator, with two lines of buttons above it and an input field below.
 * Opening, sending, updating and the regular tick all end in the same redraw, which reads the
 * server, language and channel afresh, so a choice made in one of the pickers appears without
 * being passed here. The tools either open another screen, ask for a text to search by, or request
 * a list from the moderator's service.
 */
#include "base/text.h"
#include "rules/account/multiplayer.h"
#include "rules/account/server.h"
#include "rules/online/moderator.h"
#include "screens/moderation/desk.h"
#include "screens/online/chat_list.h"
#include "services/storage/cache.h"
#include "services/storage/setting.h"

// "moder_chat": the chat as a moderator sees it, under the buttons that lead to all his tools. The game's
// time stands from its opening until he leaves by its cross.
namespace vastel::desk {

namespace {

// Looked up at each use, so the handlers keep no reference to a screen that may have been closed
// and built again.
Screen& hub() { return *screens().screen("moder_chat"); }

// Opening and sending ask for the newest line; the update and the tick pass false.
void show(Screen& screen, bool toNewest) {
  const Value& server = main::setting->getOnlineSetting()["visible_name"];
  screen["mc_server"].setText(tr("currentServer") + ":\n" + textOr(server, tr("noData")));
  screen["mc_language"].setText(strings.get("language", main::multiplayer->hero.getLanguage()));
  screen["mc_channel"].setText(getChannelLabel(chat::getChannel()));
  chat::showLines(
      screen, toNewest, [](const Value& line) { chat::addressTo(hub(), line["name"].str()); },
      [](const Value& line) {
        main::interface->open("moder_message_info", Value::record({{"response", line}}));
      });
}

// The field keeps its text: a moderator often says the same thing again.
void send() {
  // Read before submitting and put back afterwards, so the text survives whatever submitting does
  // to the field.
  const std::string text = hub()["input"].getText();
  chat::submitChatInput(hub());
  hub()["input"].setText(text);
  show(hub(), true);
}

void enter(Screen& screen) {
  main::cache->edit("curInt", "moder_chat");
  // Decided at each opening, so a change of rights shows the next time the hub opens.
  for (const Key id : {Key("mc_moderator"), Key("mc_devicelist")})
    screen[id]->isVisible = Moderator::hasWiderRights();
  show(screen, true);
}

// The load is copied into the handler, because the one passed in is a temporary that is gone
// before the button is pressed.
Handler listing(const Moderator::ListLoad& load) {
  return [load] { main::moderator->loadPlayerCategory(load); };
}

// Only the pointer to the text is kept, so it has to be a literal or something else that lives as
// long as the button.
Handler searching(const char* what, bool byDeviceId) {
  return [what, byDeviceId] {
    askText(tr("moder.loadInfo") + what,
            [byDeviceId](const std::string& text) { main::moderator->loadUserInfoByText(text, byDeviceId); });
  };
}

void askModerator() {
  askText(tr("moder.loadModerInfo"), [](const std::string& text) { main::moderator->loadModerInfo(text); });
}

WidgetList tools() {
  using namespace protocol;
  // Column and line count from 0, and several tools may leave gaps: the second line has nothing in
  // columns 1 and 2.
  struct Tool {
    int column, line;
    Action action;
  };
  const Tool all[] = {
      {0, 0, {"mc_language", "", [] { main::interface->open("moder_language"); }}},
      {1, 0, {"mc_channel", "", [] { main::interface->open("moder_channel"); }}},
      {2,
       0,
       {"mc_online", tr("players"), listing({.category = Online, .intId = "moder_online", .loadLimit = 20})}},
      {3, 0, {"mc_banlist", tr("banlist"), listing({BanList, "moder_banlist"})}},
      {4, 0, {"mc_mutelist", tr("mutelist"), listing({MuteList, "moder_mutelist"})}},
      {5, 0, {"mc_player", tr("moder.infoPlayer"), searching("(id, name, account_id)", false)}},
      {0, 1, {"mc_server", "", [] { main::interface->open("moder_server"); }}},
      {3, 1, {"mc_devicelist", tr("moder.banDeviceList"), listing({DeviceList, "moder_device_list"})}},
      {4, 1, {"mc_moderator", tr("moder.moderInfo"), askModerator}},
      {5, 1, {"mc_player_dev_id", tr("moder.infoPlayer") + "\n(device_id)", searching("(device_id)", true)}}};
  const double step = (2 * edge() - SHK * 0.09) / 6;
  WidgetList buttons;
  for (const Tool& tool : all)
    buttons.push_back(button(tool.action, step * 0.96,
                             {.y = barY() + tool.line * SHK * 0.09, .left = -edge() + tool.column * step}));
  return buttons;
}

const ScreenModule module("moderator/moder_chat", [] {
  // The chat lies between the two dark strips, so its middle is off the screen's centre by half
  // their difference: (0.21 - 0.11) / 2, or SHK * 0.05 downwards.
  const double head = SHK * 0.21, foot = SHK * 0.11, footY = SH / 2 - foot / 2;
  WidgetDescriptor input = field("input", 2 * edge() - SHK * 0.09, {.y = footY, .left = -edge()});
  input.submitted = send;
  WidgetList widgets = {
      {.width = SW, .height = head, .top = -SH / 2, .color = "black", .alpha = 0.5},
      {.width = SW, .height = foot, .y = footY, .color = "black", .alpha = 0.5},
      chat::lineList(2 * edge(), SH - head - foot, (head - foot) / 2),
      input,
      iconButton({"mc_send", "icon_enter", send}, {.y = footY, .right = edge()}),
      closeButton("mc_close", [] { main::interface->close("moder_chat"); }, {.y = barY(), .right = edge()})};
  append(widgets, tools());
  ScreenDefinition screen = page("moder_chat", widgets);
  screen.updateAfterOpen = enter;
  screen.update = [](Screen& shown) { show(shown, false); };
  screen.updateTick10 = [](Screen& shown) { show(shown, false); };
  screens().init(screen);
});

}  // namespace
}  // namespace vastel::desk
