/*
 * Builds the panel that shows a player's record and two forms, one to punish him and one to ban a
 * device by its id. Showing a player stores him as "chooseUser", and the buttons and the punishing
 * form work on that record. The three measures share one table: a button lifts a measure that is
 * in force after a question, or else marks it in the cache and opens the form, which reads the
 * mark to learn what it is asking about. Filled in properly, the form closes and calls the
 * measure's own request.
 */
#include "base/converter.h"
#include "base/helpers.h"
#include "base/text.h"
#include "engine/text_layout.h"
#include "rules/account/server.h"
#include "rules/online/moderator.h"
#include "screens/moderation/desk.h"
#include "services/storage/cache.h"

// All that the servers know of one player, and the forms by which he or a device is punished. The player is
// the `chooseUser` of the cache.
namespace vastel::desk {

namespace {

constexpr int kShortestEntry = 6;  // characters of a reason, or of a device's id

// What can be done to a player and undone again. The first that the cache names is the one that the form asks
// about.
struct Measure {
  // Id of its button on the player's screen, under which showPlayer finds the label to rewrite.
  const char* button;
  Key mode;     // in the cache
  Key isTaken;  // in the player's record
  // Labels and questions are functions, so the words are looked up when shown and not when the
  // table is built.
  std::string (*label)(bool isTaken);
  std::string (*liftQuestion)();
  // One signature for all three; those that aren't timed ignore the minutes.
  void (*take)(int userId, const std::string& reason, double minutes);
  void (Moderator::*lift)(int userId);
  // A timed measure makes the form show the duration and insist on it.
  bool isTimed = false;
};
// Definition order matters twice: definePlayer picks the entries by index, and chosenMeasure
// returns the first one marked. Handlers keep references to the entries, so the table has to last
// as long as the screens.
const Measure kMeasures[] = {
    {"mpa_device_ban", "addDeviceBan", "isDeviceBan",
     [](bool isTaken) { return isTaken ? tr("moder.unbanOnDevice") : tr("moder.banOnDevice"); },
     [] { return tr("moder.delFromDevBanSure"); },
     [](int userId, const std::string& reason, double) {
       main::moderator->playerBanDeviceAll(userId, reason);
     },
     &Moderator::playerUnbanDeviceAll},
    {"mpa_ban", "addBan", "isBan", [](bool isTaken) { return isTaken ? tr("unban") : tr("ban"); },
     [] { return tr("surePlayerUnban"); },
     [](int userId, const std::string& reason, double) { main::moderator->playerBan(userId, reason); },
     &Moderator::playerUnban},
    {"mpa_mute", "addMute", "isMute", [](bool isTaken) { return isTaken ? tr("unmute") : tr("mute"); },
     [] { return tr("surePlayerUnmute"); },
     [](int userId, const std::string& reason, double minutes) {
       // The request takes the minutes before the reason, the reverse of the table's signature.
       main::moderator->playerMute(userId, minutes, reason);
     },
     &Moderator::playerUnmute, true}};

// Read anew at each call, so the result follows whichever player was shown last.
Value chosen() { return main::cache->get("chooseUser"); }

// --- The player ---

const std::string kSeparator = "\n___________";

std::string describePunishment(const Value& entry) {
  return textOr(entry["author_name"]) + ": " + textOr(entry["reason"]) + " | " +
         converter::dateToTextFull(entry["time"].number());
}

std::string describeAccounts(const Value& player) {
  return tr("moder.multiAcc") + " x" + std::to_string(player["userList"].length());
}

std::string describeLinks(const Value& player) {
  const Value &devices = player["deviceList"], &users = player["userList"];
  std::string text;
  // The heading comes only with at least one device; the numbering starts from 1, as the lists
  // themselves do.
  if (devices.length() > 0) text += kSeparator + "\n-> " + tr("moder.deviceList") + ":";
  for (int number = 1; number <= devices.length(); ++number) {
    text += "\n" + std::to_string(number) + ". " + devices[number].str();
    // Devices that also stand in the player's list of banned ones are marked on the same line.
    if (indexOf2(player["deviceBanList"], devices[number])) text += "  -  !" + tr("moder.ban") + "!";
  }
  // The other accounts are listed only for a player marked as having several, and only when their
  // list was loaded.
  if (!player["isMult"] || !users) return text;
  text += kSeparator + "\n-> " + describeAccounts(player) + ":";
  for (int number = 1; number <= users.length(); ++number)
    text += "\n" + std::to_string(number) + ". " + users[number].str();
  return text;
}

std::string describe(const Value& player) {
  std::string text = "ID=  " + textOr(player["id"]);
  const std::pair<std::string, Key> facts[] = {{tr("moder.accountId") + "=  ", "account_uid"},
                                               {tr("moder.deviceId") + "=  ", "device_uid"},
                                               {"Nickname= ", "name"},
                                               {tr("saveCreate") + "=  ", "created_timestamp"},
                                               {tr("lastUpdate") + "=  ", "updated_timestamp"}};
  // A fact that is missing keeps its label with nothing after it, so the lines stay in the same
  // places from player to player.
  for (const auto& [label, field] : facts) text += "\n" + label + textOr(player[field]);
  // Missing counts are written as 0 instead of being left blank.
  text += "\n" + tr("moder.banCount") + "= " + textOr(player["banCount"], 0) + "  " + tr("moder.muteCount") +
          "= " + textOr(player["muteCount"], 0);
  const std::pair<std::string, Key> judges[] = {{"BAN", "lastBanModeratorId"},
                                                {"UNBAN", "lastUnbanModeratorId"},
                                                {"MUTE", "lastMuteModeratorId"},
                                                {"UNMUTE", "lastUnmuteModeratorId"}};
  // An id of 0 or below means that no moderator is recorded, and the line is left out.
  for (const auto& [deed, field] : judges)
    if (player[field].number() > 0) text += "\nLast " + deed + " moderator= " + player[field].str();
  text += kSeparator;
  if (const Value& ban = player["banInfo"])
    text += "\n-> " + tr("moder.ban") + "   " + describePunishment(ban);
  // A mute has an end, which is added after the shared description; a ban is shown with its
  // starting time alone.
  if (const Value& mute = player["muteInfo"])
    text += "\n-> " + tr("moder.mute") + " " + describePunishment(mute) + " - " +
            converter::dateToTextFull(mute["time_end"].number());
  return text + describeLinks(player);
}

// Every button of the player's screen leaves it.
Handler withPlayer(std::function<void(const Value& player)> act) {
  // The screen closes before the action runs, so a question or form opened by it doesn't lie over
  // the player's panel. If nobody is chosen, the panel closes all the same and the action is
  // skipped.
  return [act] {
    main::interface->close("moder_player_info");
    if (const Value player = chosen()) act(player);
  };
}

Action toggle(const Measure& measure) {
  // The label is left empty because it depends on the player; showPlayer writes it when the record
  // arrives.
  return {measure.button, "", withPlayer([&measure](const Value& player) {
            // All marks are cleared first, so at most one is set and the form can't find one left
            // from an earlier press, such as a mute that was answered with "no".
            for (const Measure& each : kMeasures) main::cache->edit(each.mode, {});
            if (player[measure.isTaken])
              return confirm(player["name"], measure.liftQuestion(), [&measure, id = player["id"].whole()] {
                std::invoke(measure.lift, *main::moderator, id);
              });
            main::cache->edit(measure.mode, true);
            main::interface->open("moder_player_ban");
          })};
}

void rename(const Value& player) {
  // The current name is offered as the starting text. The whole record is kept for the answer,
  // since the request needs the account's id besides the player's.
  askText(
      tr("changeName"),
      [player](const std::string& name) {
        main::server->changeName(name, player["id"], player["account_uid"]);
      },
      player["name"]);
}

void showPlayer(Screen& screen, const Value& player) {
  // Stored first of all: the buttons of this screen and the form after it take the player from
  // here.
  main::cache->edit("chooseUser", player);
  screen["title"].setText(textOr(player["name"]) + " " +
                          (player["isMult"] ? " " + describeAccounts(player) : ""));
  // Several accounts turn the title red, to match the count added to it above.
  screen["title"].setFillColor(player["isMult"] ? Paint{1, 0, 0} : Paint("black"));
  screen["text"].setText(describe(player));
  // Puts the cursor at the beginning, so that a long description is read from its first line.
  screen["text"].as<engine::TextField>()->setCursor(0);
  for (const Measure& measure : kMeasures) {
    const bool isTaken = static_cast<bool>(player[measure.isTaken]);
    // The button is a strip, and its words are the child "text".
    const Widget label = screen[std::string_view(measure.button)]["text"];
    label.setText(measure.label(isTaken));
    // Red stands for a measure that the press would impose, black for one in force that it would
    // lift.
    label.setFillColor(isTaken ? Paint("black") : Paint{0.7, 0, 0});
  }
}

void definePlayer() {
  const Panel frame{"moder_player_info", SWK * 0.92, SHK * 0.92, "mpa_close"};
  const auto messages = [](const Value& player) {
    main::moderator->loadPlayerMessageList(player["id"].whole());
  };
  // Names the gifts' page as the screen to open with the result.
  const auto gifts = [](const Value& player) {
    main::moderator->loadGiftListAll({.userId = player["id"].whole(), .intId = "moder_player_gift"});
  };
  // The table's entries appear in reverse, so the row ends with mute, ban and device ban.
  WidgetList widgets = actionRow(frame, {{"mpa_message", tr("messages"), withPlayer(messages)},
                                         {"mpa_gift", tr("gifts2"), withPlayer(gifts)},
                                         toggle(kMeasures[2]),
                                         toggle(kMeasures[1]),
                                         toggle(kMeasures[0])});
  // Sits in the upper left, its lower edge just above the text box, level with the title.
  append(widgets,
         {textBox(frame), button({"mpa_change_name", tr("changeName"), withPlayer(rename)}, SWK * 0.15,
                                 {.left = -frame.inside() / 2, .bottom = frame.top() - SHK * 0.012})});
  ScreenDefinition screen = panel(frame, widgets);
  screen.takes = {"response"};
  // The frame is copied into the handler, because it is a local variable and the screen opens long
  // after this function has returned.
  screen.updateAfterOpen = [frame](Screen& opened, const Parameters& parameters) {
    if (!Moderator::hasWiderRights()) {
      // Without wider rights two of the five buttons are hidden, and the other three are spread
      // again to close the gaps they leave.
      opened["mpa_gift"]->isVisible = opened["mpa_device_ban"]->isVisible = false;
      spread(frame, {opened["mpa_message"], opened["mpa_mute"], opened["mpa_ban"]});
    }
    // Opened without a record, the panel keeps its empty labels, and the cached player stays as he
    // was.
    if (parameters["response"]) showPlayer(opened, parameters["response"]);
  };
  screens().init(screen);
}

// --- The forms. What isn't filled in properly leaves them open. ---

WidgetDescriptor caption(const Panel& frame, Key id, const std::string& text, double below) {
  // Placed by its y, as the fields are, so a caption and a field given the same distance lie on
  // one line: the duration and its label both use SHK * 0.3.
  return {.id = id,
          .text = text,
          .width = frame.inside(),
          .y = frame.top() + below,
          .color = "black",
          .fontSize = SHK * 0.036,
          .align = "left"};
}

WidgetList answers(const Panel& frame, const std::string& prefix, Handler yes) {
  // Copies the panel's id for the same reason that handlers here copy other locals: the frame is
  // gone when the button is pressed. Refusing just closes the form; the mark in the cache stays
  // until the next press of a measure's button.
  return actionRow(frame, {{prefix + "no", tr("buttons.no"), [id = frame.id] { main::interface->close(id); }},
                           {prefix + "yes", tr("buttons.yes"), std::move(yes)}});
}

// Null when no mark is set, which callers have to check before using it.
const Measure* chosenMeasure() {
  for (const Measure& measure : kMeasures)
    if (main::cache->get(measure.mode)) return &measure;
  return nullptr;
}

void punish() {
  const Screen& form = *screens().screen("moder_player_ban");
  const Measure* measure = chosenMeasure();
  const std::string reason = form["reason"].getText();
  // Read for every measure, but it counts only for a timed one.
  const double minutes = toNumber(form["duration"].getText()).number();
  // A reason of five characters keeps the form open and one of six passes. A mute with 0 minutes
  // is held back too, while a ban goes through whatever the hidden duration says.
  if (!chosen() || !measure || engine::textLength(reason) < kShortestEntry ||
      (measure->isTimed && minutes <= 0))
    return;
  main::interface->close("moder_player_ban");
  // Takes the id from the cache at the moment of the answer, the same player whose name the form's
  // title shows.
  measure->take(chosen()["id"].whole(), reason, minutes);
}

void showPunishment(Screen& form) {
  // Being timed is what tells a mute from the two bans, which share their wording. With no measure
  // marked the ban's words are used.
  const bool isMute = chosenMeasure() && chosenMeasure()->isTimed;
  form["title"].setText(withId(chosen()["name"], chosen()["id"]));
  form["question"].setText(isMute ? tr("surePlayerMute") : tr("surePlayerBan"));
  form["reasonLabel"].setText((isMute ? tr("reasonMute") : tr("reasonBan")) + ":");
  // Both are hidden for a ban, whose request has no use for minutes.
  form["durationLabel"]->isVisible = form["duration"]->isVisible = isMute;
  form["reason"].setText("");
  form["duration"].setText("");
}

void definePunishment() {
  // Has neither a cross nor a title of its own: the answers below close it, and showPunishment
  // writes the player's name and id.
  const Panel frame{"moder_player_ban", SWK * 0.62, SHK * 0.62};
  WidgetDescriptor duration =
      field("duration", SWK * 0.2, {.y = frame.top() + SHK * 0.3, .right = frame.inside() / 2});
  // Suits the conversion to a number in punish, which accepts fractions of a minute.
  duration.inputType = "decimal";
  WidgetList widgets = {caption(frame, "question", "", SHK * 0.05),
                        caption(frame, "reasonLabel", "", SHK * 0.13),
                        field("reason", frame.inside(), {.y = frame.top() + SHK * 0.2}),
                        caption(frame, "durationLabel", tr("durationMute") + ":", SHK * 0.3), duration};
  append(widgets, answers(frame, "mpb_", punish));
  ScreenDefinition screen = panel(frame, widgets);
  screen.updateAfterOpen = showPunishment;
  screens().init(screen);
}

void banDevice() {
  // Everything comes from the form itself; the chosen player plays no part, so a device can be
  // banned without knowing whose it is.
  const Screen& form = *screens().screen("moder_device_ban");
  const std::string device = form["device"].getText(), reason = form["reason"].getText();
  // The shorter of the two decides, so both need six characters: a device id of 16 with a reason
  // of 4 gives 4 and leaves the form open. The id must also pass the moderator's own check of its
  // form.
  if (std::min(engine::textLength(device), engine::textLength(reason)) < kShortestEntry ||
      !Moderator::isDeviceId(device))
    return;
  main::interface->close("moder_device_ban");
  // The form is opened from the list of devices, so that list is left as well before the request
  // is sent.
  backToHub("moder_device_list");
  main::moderator->deviceBan(device, reason);
}

void defineDeviceBan() {
  // Null stands for the missing cross. The title is fixed here, as it doesn't depend on a player.
  const Panel frame{"moder_device_ban", SWK * 0.62, SHK * 0.56, nullptr, tr("moder.inputIdForBan")};
  WidgetList widgets = {
      caption(frame, "deviceLabel", tr("moder.deviceId") + ":", SHK * 0.065),
      field("device", frame.inside() * 0.68, {.y = frame.top() + SHK * 0.065, .right = frame.inside() / 2}),
      caption(frame, "reasonLabel", tr("reasonBan") + ":", SHK * 0.16),
      field("reason", frame.inside(), {.y = frame.top() + SHK * 0.23})};
  append(widgets, answers(frame, "mdb_", banDevice));
  // Needs no step on opening, since nothing in it depends on the cache.
  screens().init(panel(frame, widgets));
}

// Stands below kMeasures on purpose or not, it depends on it: within one source file, globals are
// initialised from top to bottom, so the table is ready before this object is built.
const ScreenModule module("moderator/player", [] {
  definePlayer();
  definePunishment();
  defineDeviceBan();
});

}  // namespace
}  // namespace vastel::desk
