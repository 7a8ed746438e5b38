/*
 * Shows the board of a base, lets the player pick one offer and take it. The picked offer is
 * remembered on the screen as "questObj"; taps change it, and every refresh looks it up again in
 * the fresh list. updateBar() reads the board once and passes the result to the functions for
 * cards, timer, portrait and story. Cards, portraits and reward icons are kept between refreshes
 * under a key, so a refresh can run often without building them again. Lengths are functions of
 * the sheet and SHK, counted from the middle of the sheet with y pointing down.
 */
#include <algorithm>

#include "base/converter.h"
#include "base/text.h"
#include "base/wording.h"
#include "engine/transition.h"
#include "rules/account/server.h"
#include "rules/bases/job_board.h"
#include "rules/items/amount.h"
#include "rules/quests/bar_quest.h"
#include "screens/bases/frame.h"
#include "screens/common/icons.h"
#include "screens/items/panels.h"

// "bar_npc" {baseObj}: the board of a base. Its five cards lie along the bottom; above them the barman tells
// of the one that is picked.
namespace vastel {

namespace {

using base_frame::baseOf;
using base_frame::height;
using base_frame::width;

constexpr Key kScreen = "bar_npc";
constexpr int kPlaces = 5, kMostRewards = 5;
constexpr double kShortFrom = 10'000;  // a reward reads "10k" from here on

// From the middle of the sheet: the cards, the barman's column, and the story beside it.
double margin() { return 0.035 * SHK; }
// The width between the margins, split into equal places. A card takes 95% of its place: a step of
// 200 gives a card of 190 and a gap of 10.
double cardStep() { return (width() - 2 * margin()) / kPlaces; }
double cardWidth() { return 0.95 * cardStep(); }
double cardHeight() { return 0.17 * SHK; }
// The lower edge of the cards lies one margin above the edge of the sheet. With SHK 1000 and a
// height of 800 that is 400 - 35 - 85 = 280.
double cardY() { return height() / 2 - margin() - cardHeight() / 2; }
double columnWidth() { return 0.36 * SHK; }
// The centre of the column, not its edge: with SHK 1000 and a width of 1400 it is -485, and the
// column begins at -665, one margin inside the sheet.
double columnX() { return margin() + (columnWidth() - width()) / 2; }
double portraitSide() { return 0.27 * SHK; }
double top() { return margin() - height() / 2; }
// One more margin to the right of the column; in the same example -270.
double storyLeft() { return 2 * margin() + columnWidth() - width() / 2; }
double storyWidth() { return width() / 2 - margin() - storyLeft(); }
double rewardSide() { return 0.125 * SHK; }
// Worked out upwards from the cards, so a change in their height or place moves the rewards too.
// With the numbers of cardY() it is 280 - 85 - 40 - 62.5 = 92.5.
double rewardY() { return cardY() - cardHeight() / 2 - 0.04 * SHK - rewardSide() / 2; }
double acceptWidth() { return 0.3 * SHK; }

// Uses the pointer without a test, so it is meant for handlers that run once the screen is
// registered.
Screen& bar() { return *screens().screen(kScreen); }

// The offer that is picked; one that has left the board is picked no longer.
BoardEntry pickedOf(Screen& screen, const std::vector<BoardEntry>& entries) {
  // An empty place has no offer and is passed over, which also keeps it from matching when nothing
  // is picked.
  const auto found = std::ranges::find_if(
      entries, [&](const BoardEntry& entry) { return entry.obj && entry.obj == screen("questObj"); });
  if (found != entries.end()) return *found;
  screen.remember("questObj", {});
  return {};
}

void pick(const Event& event) {
  const Value job = event.button()("questObj");
  // A second tap on the picked card puts it down again.
  bar().remember("questObj", job == bar()("questObj") ? Value() : job);
  bar().update({});
}

void accept() {
  const JobBoard board(baseOf(bar()));
  const Value job = bar()("questObj");
  // Asked again at the tap: the button still answers when it shows the lock, and the board may
  // have changed since the last refresh.
  if (!board.checkTakeQuest(job)) return;
  // Put down before the job is taken, so that the screen does not go on showing it as picked. The
  // local copy carries it into the call.
  bar().remember("questObj", {});
  board.takeQuest(job);
  main::interface->update(kScreen);
}

// Makes the card for an offer, or the empty slot for a blocked place. Only y is set here;
// updateCards() sets x on every refresh. The offer is remembered on the card because pick() reads
// it from there.
Widget makeCard(const Widget& parent, const BoardEntry& entry) {
  if (entry.isBlock)
    return main::button->create({.templateId = "bar_npc_slot", .parent = parent, .y = cardY()});
  const Widget card = main::button->create(
      {.templateId = "bar_npc_quest",
       .parent = parent,
       .obj = {{.id = "difficulty", .color = Paint(quests::getDifficultyColor(entry.obj))},
               {.id = "icon", .image = entry.obj["iconFile"] ? entry.obj["iconFile"] : Value("quest_star")}},
       .y = cardY()});
  card->name = "bar_npc_quest_" + entry.id.text();
  card.remember("questObj", entry.obj);
  return card;
}

void lift(const Widget& card, bool isPicked) {
  // Refreshes call this again and again, and without the test each would start the movement anew.
  // A new card has no mark yet and counts as not picked.
  if (static_cast<bool>(card("isPicked")) == isPicked) return;
  card.remember("isPicked", isPicked);
  // An older movement that is still running would pull against the new one. The new goals are
  // absolute, so a card caught halfway still ends at the right height.
  for (const Widget& part : {card, card["glow"]}) engine::cancelTransitions(*part.display());
  engine::transit(*card.display(), {{engine::Property::y, cardY() - (isPicked ? 0.02 * SHK : 0)}},
                  {.time = 360, .easing = engine::Easing::outQuad});
  engine::transit(*card["glow"].display(), {{engine::Property::alpha, isPicked ? 0.65 : 0}}, {.time = 210});
}

void updateCards(Screen& screen, const std::vector<BoardEntry>& entries, const BoardEntry& picked) {
  panels::KeptWidgets cards(screen.group, "cardTable");
  // Five places are centred on the middle: with a step of 200 they stand at -400, -200, 0, 200 and
  // 400.
  double x = -cardStep() * (kPlaces - 1) / 2;
  for (const BoardEntry& entry : entries) {
    // A card whose id is already known is used again, and the function runs only for a new one.
    // Cards not taken in this round are dropped by removeRest() at the end.
    const Widget card = cards.take(entry.id, [&] { return makeCard(screen["cards"], entry); });
    card->x = std::exchange(x, x + cardStep());
    if (entry.isBlock) {
      // The moment may have passed before the place is filled again; the lower bound keeps the
      // clock from going below zero.
      card["time"].setText(
          converter::getTime(std::max(entry.timeComplete - main::server->getOfflineTime(), 0.0)));
    } else {
      card["name"].setText(entry.obj["name"]);
      card["time"].setText(converter::getTime(entry.timeToUpdate));
      lift(card, entry.id == picked.id);
    }
  }
  cards.removeRest();
}

void updateTimer(Screen& screen, const JobBoard& board) {
  const double progress = board.getQuestRestockProgress();
  screen["timerLabel"].setText(progress < 1 ? tr("renewalQuest") : tr("allQuestAvailable"));
  screen["timer"]->isVisible = progress < 1;
  // The square brackets give the group that is shown or hidden, the round ones the clock that was
  // remembered when the screen was created.
  base_frame::updateRestockTimer(Widget(screen("timer")), board.getQuestRestockTimeLeft(), progress);
}

void updateNpcObj(Screen& screen, const Value& npc) {
  screen["npcName"].setText(npc["name"].text());
  panels::KeptWidgets portraits(screen.group, "portraitTable");
  // The key is the id of the person, so the portrait is rebuilt only when someone else speaks.
  // With nobody, nothing is taken and the old portrait goes.
  if (npc)
    portraits.take(npc["id"], [&] {
      return base_frame::createPortrait(screen["portrait"], npc["image"], portraitSide());
    });
  portraits.removeRest();
}

void updateRewards(Screen& screen, const BoardEntry& picked) {
  const Value all =
      main::barQuest->getRewardInfoDesc(main::barQuest->getRewardInfo(picked.obj, picked.info)).giveAll;
  panels::KeptWidgets icons(screen.group, "rewardTable");
  // The icons begin behind the title, whose width depends on the language, so it has to be
  // measured.
  const double left = screen["rewardTitle"].getRight() + 0.02 * SHK;
  for (int at = 1; at <= std::min(all.length(), kMostRewards); ++at) {
    const Value &id = all[at][1], &count = all[at][2];
    const std::string amount = getAmountText(Key(id), count.number(), kShortFrom);
    // The amount is part of the key because it is written into the icon when it is made. If it
    // changes from 5 to 8, the key changes too and a new icon replaces the old one.
    const Widget icon = icons.take(id.str() + amount, [&] {
      return createItemIcon({.parent = screen["rewards"],
                             .id = id,
                             .width = rewardSide(),
                             .text = all[at]["isPlainText"] ? amount : getTimesSign(Key(id)) + amount,
                             .fontSize = 0.03 * SHK});
    });
    // Set on every refresh, for kept icons as well. The step is 1.1 sides, so the third icon
    // stands 2.2 sides from the first.
    icon.position({.y = rewardY(), .left = left + (at - 1) * 1.1 * rewardSide()});
  }
  icons.removeRest();
}

void updateAccept(Screen& screen, const Base& base, const Value& job) {
  const Access access = JobBoard(base).checkTakeQuest(job);
  const Widget button = screen["accept"];
  // A refused job dims the button and swaps its label for the lock with a text.
  button["bg"].setFillColor(access ? 1 : 0.5);
  button["label"]->isVisible = access.isAllowed;
  button["lock"]->isVisible = button["lockText"]->isVisible = !access;
  const int level = job["reputationLevel"].whole();
  // If the job asks for a higher level, the lock shows how far the player is, such as "120/200";
  // for other refusals it shows a general text.
  button["lockText"].setText(level > base.getReputationLevel() ? Value(base.getReputation()).str() + "/" +
                                                                     Value(base.getLevelRep(level)).str()
                                                               : tr("dialog.closed_buy.title"));
  screen["warningMark"]->isVisible = screen["warning"]->isVisible = !access.reason.empty();
  screen["warning"].setText(access.reason);
}

void updateQuestObj(Screen& screen, const BoardEntry& picked) {
  const Value& job = picked.obj;
  for (const Key id : {Key("rewardTitle"), Key("rewards"), Key("accept"), Key("divider"), Key("warningMark"),
                       Key("warning")})
    screen[id]->isVisible = static_cast<bool>(job);
  // Stands on the same spot as the reward title, so it may be shown only when no offer is picked.
  screen["hint"]->isVisible = !job && !main::server->get("access");
  std::string title(job["name"].text());
  if (const Value& level = job["recommendLevel"])
    title += " (" + caption(tr("recomendedLevel"), level.str()) + ")";
  screen["title"].setText(title);
  screen["text"].setText(job ? quests::getText(job, picked.info) : tr("barman_text"));
  // From here on the fields of a job are read. Without one, the reward part is hidden and the
  // barman says his general words.
  if (!job) return;
  updateRewards(screen, picked);
  updateAccept(screen, baseOf(screen), job);
}

void updateBar(Screen& screen) {
  const Base base = baseOf(screen);
  // The ticks may come while the screen has no base, and everything below needs one.
  if (!base) return;
  const JobBoard board(base);
  const std::vector<BoardEntry> entries = board.getQuestDataList();
  // Looked up before anything is drawn, so that the cards and the story agree on the same offer,
  // even if the old one has just left the board.
  const BoardEntry picked = pickedOf(screen, entries);
  updateCards(screen, entries, picked);
  updateTimer(screen, board);
  updateNpcObj(screen, quests::getNpcObj(picked.obj, base.id()));
  updateQuestObj(screen, picked);
}

// The last two arguments are shares: y of the card's height and the size of SHK, while x is a
// plain length. With a card 170 high, 0.27 means 45.9 below its middle.
WidgetDescriptor cardLine(Key id, const Value& text, double x, double y, double size) {
  return {.id = id, .text = text, .x = x, .y = y * cardHeight(), .color = "black", .fontSize = size * SHK};
}

void defineButtons() {
  const double icon = 0.05 * SHK;
  // Kept apart because it needs a width and a greatest height, which cardLine() does not set.
  WidgetDescriptor name = cardLine("name", "", 0, -0.1, 0.031);
  name.width = 0.9 * cardWidth();
  name.heightMax = 0.44 * cardHeight();
  main::button->initTemplate(
      {.id = "bar_npc_quest",
       .notGlobal = true,
       .obj = {{.image = "quest_bg", .width = cardWidth(), .height = cardHeight(), .tap = true},
               {.id = "glow",
                .image = "quest_light",
                .width = cardWidth(),
                .height = cardHeight(),
                .alpha = 0,
                .blendMode = "add"},
               {.id = "difficulty",
                .width = 0.86 * cardWidth(),
                .height = 0.012 * SHK,
                .y = -0.39 * cardHeight()},
               {.id = "icon",
                .width = icon,
                .x = -1.5 * icon,
                .y = 0.27 * cardHeight(),
                .color = {0.25, 0.17, 0.1}},
               name,
               cardLine("time", "", 0.6 * icon, 0.27, 0.028)},
       .action = pick,
       .soundId = "button_menu"});
  // Has no action, so a tap on a blocked place picks nothing. Its "time" has the same id as on a
  // real card, since updateCards() fills it in both cases.
  main::button->initTemplate(
      {.id = "bar_npc_slot",
       .notGlobal = true,
       .obj = {
           {.image = "quest_slot", .width = cardWidth(), .height = cardHeight(), .color = 0.7, .alpha = 0.5},
           cardLine("time", "", 0, -0.14, 0.04),
           cardLine("label", tr("newQuest"), 0, 0.18, 0.028)}});
  // Label and lock lie on the same button, and updateAccept() shows one or the other. The action
  // does not depend on which is visible.
  main::button->init(
      {.id = "bar_npc_confirm",
       .obj = {{.id = "bg", .defaultFile = "caption_green", .width = acceptWidth(), .height = 0.085 * SHK},
               {.id = "label", .text = tr("accept"), .color = "black", .fontSize = 0.042 * SHK},
               {.id = "lock", .image = "icon_lock", .width = 0.05 * SHK, .x = -0.33 * acceptWidth()},
               {.id = "lockText",
                .text = "",
                .x = 0.08 * acceptWidth(),
                .color = "beige",
                .fontSize = 0.034 * SHK,
                .widthMax = 0.6 * acceptWidth()}},
       .action = accept});
}

// An empty group that marks a place to be filled later. Rewards and cards leave it at zero, so
// their own positions count from the middle of the sheet.
WidgetDescriptor origin(Key id, double x = 0, double y = 0) {
  return {.id = id, .group = true, .x = x, .y = y, .anchorChildren = Choice::no};
}

// Created empty; the text comes with the first update.
WidgetDescriptor columnLine(Key id, double y, double size) {
  return {.id = id,
          .text = "",
          .x = columnX(),
          .y = y,
          .color = "black",
          .fontSize = size * SHK,
          .widthMax = columnWidth()};
}

WidgetList widgets() {
  // The story grows down from the top and the warning is placed up from the rewards, so the text
  // gets what is left between them. With SHK 1000 and a height of 800 it starts at -280, the
  // warning lies at 0, and the text may be 260 high.
  const double textTop = top() + 0.085 * SHK, warningY = rewardY() - rewardSide() / 2 - 0.03 * SHK;
  WidgetDescriptor divider = panels::divider("divider", storyWidth());
  divider.left = storyLeft();
  divider.y = textTop - 0.015 * SHK;
  return {origin("portrait", columnX(), top() + portraitSide() / 2),
          columnLine("npcName", top() + portraitSide() + 0.03 * SHK, 0.038),
          columnLine("timerLabel", rewardY() - 0.025 * SHK, 0.028),
          origin("timer", columnX(), rewardY() + 0.025 * SHK),
          {.id = "title",
           .text = "",
           .y = top() + 0.025 * SHK,
           .left = storyLeft(),
           .color = "black",
           .fontSize = 0.05 * SHK,
           .widthMax = storyWidth() - 0.08 * SHK},
          divider,
          {.id = "text",
           .text = "",
           .width = storyWidth(),
           .left = storyLeft(),
           .top = textTop,
           .color = "black",
           .fontSize = 0.042 * SHK,
           .align = "left",
           .heightMax = warningY - 0.02 * SHK - textTop},
          {.id = "hint",
           .text = tr("baseUpdateNeedInternet"),
           .width = storyWidth(),
           .y = rewardY(),
           .left = storyLeft(),
           .color = "dark_red",
           .isVisible = Choice::no,
           .fontSize = 0.034 * SHK,
           .align = "left"},
          {.id = "warningMark",
           .image = "icon_quest",
           .width = 0.04 * SHK,
           .y = warningY,
           .left = storyLeft(),
           .color = "dark_red"},
          {.id = "warning",
           .text = "",
           .y = warningY,
           .left = storyLeft() + 0.05 * SHK,
           .color = "dark_red",
           .fontSize = 0.032 * SHK,
           .widthMax = storyWidth() - 0.05 * SHK},
          {.id = "rewardTitle",
           .text = caption(tr("reward")),
           .y = rewardY(),
           .left = storyLeft(),
           .color = "black",
           .fontSize = 0.038 * SHK},
          origin("rewards"),
          {.id = "accept", .button = "bar_npc_confirm", .y = rewardY(), .right = width() / 2 - margin()},
          origin("cards")};
}

const ScreenModule module("npc/bar_npc", [] {
  // Comes first, because the list of widgets refers to the accept button by its id.
  defineButtons();
  ScreenDefinition definition = base_frame::serviceScreen(kScreen, "bar_npc_close", widgets());
  definition.create = [](Screen& screen) {
    obj::addLeatherBorder(screen["panel"]);
    // The clock is made once and remembered, and updateTimer() then only changes it.
    screen.remember("timer", base_frame::createRestockTimer(screen["timer"], columnWidth()).asValue());
  };
  definition.takes = {"baseObj", "questObj"};
  definition.update = updateBar;
  definition.updateAfterOpen = [](Screen& screen, const Parameters& parameters) {
    // Must precede the update, which finds the base through these fields. An offer passed in is
    // picked at once, and opening without one clears an earlier pick.
    for (const Key field : {Key("baseObj"), Key("questObj")}) screen.remember(field, parameters[field]);
    updateBar(screen);
  };
  definition.updateTick10 = updateBar;
  // updateBar() does not ask the board to renew its offers; this tick does, and the next
  // updateBar() shows the result.
  definition.updateTick100 = [](Screen& screen) { JobBoard(baseOf(screen)).updateQuestList(); };
  screens().init(std::move(definition));
});

}  // namespace

}  // namespace vastel
