/*
 * Builds three panels for choosing a channel, a language or a server. The channel changes at once:
 * it is stored, the hub is redrawn and the panel closes. A language or a server is stored first
 * and then followed by a reconnection, which drops the connection, closes the panel and starts
 * again after a delay behind the "loading" screen. Channels and languages are fixed when the
 * panels are defined, while the servers are listed anew at each opening.
 */
#include "base/text.h"
#include "rules/account/multiplayer.h"
#include "rules/account/server.h"
#include "screens/menu/languages.h"
#include "screens/moderation/desk.h"
#include "services/storage/setting.h"

// Where a moderator listens: on which channel, in which language, on which server.
namespace vastel::desk {

namespace {

// All three delays count from the same press, not from one another, so they must stay in rising
// order: the cover is opened at 1000 and 2000 and removed at 4000.
constexpr double kConnectAfter = 1000, kCoverAgainAfter = 2000, kUncoverAfter = 4000;
constexpr int kServersInLine = 3;

// The new language or server has to be stored before this is called, since the connection started
// later is meant to use it.
void reconnect(Key picker) {
  main::multiplayer->stopConnectionServer();
  main::interface->close(picker);
  // The connection starts only after a pause, to keep it apart from the stopping just above.
  engine::after(kConnectAfter, [] {
    main::multiplayer->startConnection();
    main::interface->open("loading");
  });
  engine::after(kCoverAgainAfter, [] { main::interface->open("loading"); });
  engine::after(kUncoverAfter, [] { main::interface->close("loading"); });
}

// The middle of a cell, when they fill the panel line by line.
Widget::Place cell(const Panel& frame, size_t at, size_t columns, double lineHeight) {
  const size_t line = at / columns, column = at % columns;
  return {.x = frame.inside() * ((static_cast<double>(column) + 0.5) / static_cast<double>(columns) - 0.5),
          .y = frame.top() + SHK * 0.015 + (static_cast<double>(line) + 0.5) * lineHeight};
}

void defineChannels() {
  const Panel frame{"moder_channel", SWK * 0.56, SHK * 0.42, "mch_close", tr("chooseChannel"), false};
  WidgetList buttons;
  for (const std::string channel : {"common", "trade", "premium", "personal"}) {
    // Keeps its own copy of the name, as the loop's variable is gone by the time of the press. The
    // channel is stored before the hub is updated, so that the redraw finds the new one.
    const auto choose = [channel] {
      main::server->edit("curChannel", channel);
      main::interface->update("moder_chat");
      main::interface->close("moder_channel");
    };
    // The number of buttons made so far is the index of the next cell, so the four channels fill
    // two lines of two.
    buttons.push_back(button({"mch_" + channel, getChannelLabel(channel), choose}, SWK * 0.22,
                             cell(frame, buttons.size(), 2, SHK * 0.12)));
  }
  screens().init(panel(frame, buttons));
}

void defineLanguages() {
  const Panel frame{
      "moder_language", SWK * 0.56, SHK * 0.66, "ml_close", tr("menu.option.description.language"), false};
  WidgetList flags;
  for (const std::string language : kLanguages) {
    // Opens the cover at once as well, without waiting for the first delay in reconnect.
    const auto choose = [language] {
      main::multiplayer->hero.setLanguage(language);
      reconnect("moder_language");
      main::interface->open("loading");
    };
    // Four flags to a line; the cell gives only the middle, and the flag has its own size, smaller
    // in height than the line.
    const Widget::Place place = cell(frame, flags.size(), 4, SHK * 0.16);
    flags.push_back({.id = "ml_" + language,
                     .defaultFile = language + "_flag",
                     .width = SHK * 0.168,
                     .height = SHK * 0.12,
                     .x = place.x,
                     .y = place.y,
                     .action = choose,
                     .soundId = "button_interface"});
  }
  screens().init(panel(frame, flags));
}

void showServers(Screen& screen) {
  const ScrollWidget list(screen["list"]);
  // A third of the list, less a gap. It relies on the list being defined with the same
  // kServersInLine to a row.
  const double width = list.getWidth() / kServersInLine - SHK * 0.015;
  // The tiles are made again at each showing, so the former ones have to go first.
  list.clear();
  for (const Value& server : main::multiplayer->getServerOnlineList().items()) {
    // The choice goes both to the settings and to the running multiplayer, and both come before
    // the reconnection.
    const auto choose = [server] {
      main::setting->setOnlineSetting(server);
      main::multiplayer->setOnlineSetting(server);
      reconnect("moder_server");
    };
    // An empty group that holds the strip and its label, so the list places the two as one item.
    // The strip alone takes the press.
    const Widget tile = obj::create({.group = true});
    obj::create({.parent = tile,
                 .width = width,
                 .height = SHK * 0.12,
                 .color = "black",
                 .alpha = 0.5,
                 .action = choose,
                 .soundId = "button_interface"});
    // Kept to 0.9 of the strip, so a long name stays inside its edges.
    obj::create({.parent = tile,
                 .text = textOr(server["visible_name"]),
                 .color = "beige",
                 .fontSize = SHK * 0.038,
                 .widthMax = width * 0.9});
    list.add(tile);
  }
}

void defineServers() {
  const Panel frame{"moder_server", SWK * 0.7, SHK * 0.6, "ms_close", tr("currentServer"), false};
  ScreenDefinition screen = panel(frame, {{.id = "list",
                                           .scroll = true,
                                           .width = frame.inside(),
                                           .height = SHK * 0.42,
                                           .top = frame.top() + SHK * 0.02,
                                           .row = kServersInLine,
                                           .spaceY = SHK * 0.02}});
  // The panel is defined with an empty list, and this fills it on opening.
  screen.updateAfterOpen = showServers;
  screens().init(screen);
}

const ScreenModule module("moderator/pickers", [] {
  defineChannels();
  defineLanguages();
  defineServers();
});

}  // namespace
}  // namespace vastel::desk
