/*
 * Runs the screen of a wheel of fortune: choosing a stake, paying for a spin, and showing
 * balances, prices and past results. open() remembers the base and a first stake, and refresh()
 * derives what is shown from these two, so a handler changes the remembered value and asks for an
 * update. While "blockScreen" is present, spin() and refresh() do nothing. The animation itself is
 * left to wheel_show, which receives the finished result. The widgets are listed once, from back
 * to front, when the module is set up.
 */
#include "rules/bases/wheel_of_fortune.h"

#include <algorithm>

#include "base/converter.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/account/profile.h"
#include "rules/level/level.h"
#include "rules/survivor/character.h"
#include "screens/bases/frame.h"
#include "screens/bases/wheel_show.h"

// "npc_wheel_of_fortune" {wheelObj, baseId}: the board with stakes and past spins, the wheel, and its
// hostess. It lies over the square of the base and is built anew for each visit.
namespace vastel {

namespace {

using base_frame::baseOf;

constexpr Key kScreen = "npc_wheel_of_fortune";
// Limits how many stakes are shown and also divides the board's width among them, so the row fits
// the board when it is full.
constexpr size_t kStakesShown = 3;
constexpr double kLongPurse = 10'000'000;  // from here on it is written short

double boardX() { return -0.625 * SHK; }
double boardWidth() { return 0.44 * SHK; }
double wheelX() { return -0.02 * SHK; }
double wheelY() { return 0.015 * SHK; }
double hostessX() { return 0.62 * SHK; }
double headY() { return -0.445 * SHK; }

// Dereferences the screen without a test, so call it only while the screen exists, as the handlers
// of its own buttons do.
Screen& shown() { return *screens().screen(kScreen); }

// --- What the player does ---

void chooseStake(const Event& event) {
  // The highlight and the prices are not touched here; the update leads to refresh(), which reads
  // the remembered stake.
  shown().remember("currentMult", event.button()("mult"));
  main::interface->update(kScreen);
}

void spin() {
  const Screen& screen = shown();
  // The second test stops a new spin, and a second payment, while one is still being shown.
  if (!baseOf(screen) || screen.find("blockScreen")) return;
  const int stake = screen("currentMult").whole();
  if (!base_frame::isGranted(main::wheelOfFortune->checkSpinWheel(stake))) return;
  // Even after a granted check the spin may yield no result, and then no animation starts.
  if (const std::optional<Spin> result = main::wheelOfFortune->spinWheel(baseOf(screen), stake))
    wheel_show::startAnimation(screen, *result, stake);
}

void buyCaps() {
  main::character->edit({"casinoAnalytics", "go_to_shop"}, 1);
  // Everything is closed before the shop opens; the other way round the shop would be closed too.
  main::interface->closeAll();
  main::interface->open("shop", Value::record({{"categoryId", "caps"}}));
}

// --- What he sees ---

void showStakes(const Screen& screen) {
  std::vector<int> stakes = main::wheelOfFortune->getButtonMultList();
  // The minimum matters: resizing a shorter list to three would fill it up with stakes of zero.
  stakes.resize(std::min(stakes.size(), kStakesShown));
  const double step = boardWidth() / kStakesShown - 0.018 * SHK;
  // Centres the row on the board: three stakes start one step left of its middle, two start half a
  // step left, and a single one stands in the middle. std::ssize is signed, so an empty list does
  // not wrap round.
  double x = boardX() - step * static_cast<double>(std::ssize(stakes) - 1) / 2;
  for (const int stake : stakes) {
    const Value id = "nwof_mult" + std::to_string(stake);
    Widget button = main::button->getObj(id);
    // refresh() comes here again and again, so a button is made when its id is not found and is
    // otherwise reused, with just its position and highlight set anew.
    if (!button) {
      button = main::button->create({.id = id,
                                     .templateId = "nwof_mult",
                                     .parent = screen.group,
                                     .obj = {{.id = "text", .text = "x" + std::to_string(stake)}}});
      // chooseStake() reads the stake back from here.
      button.remember("mult", stake);
    }
    button.position({.x = x, .y = 0.215 * SHK});
    button["over"]->isVisible = screen("currentMult").whole() == stake;
    button->alpha = button["over"]->isVisible ? 1 : 0.55;
    x += step;
  }
}

void showHistory(const ScrollWidget& list) {
  // The list is emptied and filled again on each refresh, so it cannot gather duplicates.
  list.clear();
  for (const Value& past : main::wheelOfFortune->getSpinHistory())
    list.add(obj::create(
        {.text = tr("baseBid") + " x" + past[1].str() + " - " + tr("baseWin") + " x" + past[2].str(),
         .color = "black",
         .fontSize = 0.031 * SHK,
         .widthMax = boardWidth() - 0.06 * SHK}));
  list.update();
  list.scrollTop();
}

// Nothing gives the result away while the wheel turns.
void refresh(Screen& screen) {
  const Base base = baseOf(screen);
  if (!base || screen.find("blockScreen")) return;
  showStakes(screen);
  const double caps = main::profile->getCaps(), money = main::level->getCurrency(base.getCurrencyId());
  // Up to 9999 the caps are written without separators; from 10 000 on they are set with spaces.
  screen["caps"]["text"].setText(caps > 9999 ? converter::numToDigit(caps, " ") : Value(caps).str());
  screen["purse"].setText(money >= kLongPurse ? converter::getQuantityK(money) : Value(money).str());
  // The plain number is kept as well, because the purse's text may be a shortened form.
  screen.remember("playerCurrencyValue", money);
  // The price appears twice, on the spin button and as the bid on the board, and both come from
  // this one record, so they agree.
  const SpinInfo stake = main::wheelOfFortune->getSpinInfo(base, screen("currentMult").whole());
  screen["spin"]["price"].setText(stake.price);
  screen["bid"].setText(stake.price);
  screen["win"].setText(stake.baseWin);
  showHistory(ScrollWidget(screen["history"]));
}

void open(Screen& screen, const Parameters& parameters) {
  const WheelOfFortune& wheel = *main::wheelOfFortune;
  // These two calls come before the parameters are looked at, so they run even when the screen is
  // opened without a wheel.
  wheel.verifyAll();
  wheel.sendAnalytics();
  if (!parameters["wheelObj"]) return;
  // A history that fails its check is reset before refresh() reads it for the list.
  if (!wheel.checkSpinHistory()) wheel.resetWheelHistory();
  const Base base = main::baseNpc->getBase(parameters["baseId"]);
  if (!base) return;
  // Until this is remembered, refresh(), spin() and countSecond() find no base and do nothing.
  screen.remember("baseObj", base.record);
  // The stake has to be set before the first refresh, which looks up its price and highlights its
  // button.
  screen.remember("currentMult", 1);
  // Both icons are built hidden, since the currency is not known until there is a base.
  for (const Key icon : {Key("purseIcon"), Key("winIcon")}) {
    screen[icon].setImage(base_frame::getCurrencyIcon(base.getCurrencyId()));
    screen[icon]->isVisible = true;
  }
  wheel_show::setGirlState(screen, "idle", 1, true);
  wheel.beginAnalytics(base);
  refresh(screen);
}

void close(Screen& screen) {
  screen.isOpen = false;
  // What was gathered during the visit is sent before the screen is removed.
  main::wheelOfFortune->sendAnalytics();
  screens().remove(kScreen);
}

void countSecond(Screen& screen) {
  if (baseOf(screen)) main::character->edit({"casinoAnalytics", "seconds_inside"}, 1, "+");
}

// --- How it is built ---

void defineButtons() {
  // A button is narrower than the step in showStakes(), which subtracts 0.018 * SHK instead of
  // 0.026, so 0.008 * SHK remains between neighbours. Change the two together.
  const double u = SHK, stake = boardWidth() / kStakesShown - 0.026 * u;
  // The template carries what the stakes have in common; showStakes() adds the label and the stake
  // itself. "over" lies on the plain picture and marks the chosen one.
  main::button->initTemplate(
      {.id = "nwof_mult",
       .obj = {{.defaultFile = "wheel_button", .width = stake, .height = 0.08 * u},
               {.id = "over", .image = "wheel_button_over", .width = stake, .height = 0.08 * u},
               {.id = "text", .color = "beige", .fontSize = 0.044 * u}},
       .action = chooseStake,
       .soundId = "caps_bet"});
  main::button->init({.id = "nwof_spin",
                      .obj = {{.defaultFile = "wheel_button2",
                               .overFile = "wheel_button2_over",
                               .width = 0.4 * u,
                               .height = 0.105 * u},
                              {.text = tr("buttons.yes") + "!",
                               .x = -0.1 * u,
                               .color = "beige",
                               .fontSize = 0.052 * u,
                               .widthMax = 0.14 * u},
                              {.image = "caps_2", .width = 0.06 * u, .x = 0.02 * u},
                              {.id = "price",
                               .text = "",
                               .left = 0.06 * u,
                               .color = "beige",
                               .fontSize = 0.046 * u,
                               .widthMax = 0.11 * u}},
                      .action = spin});
  main::button->init(
      {.id = "nwof_caps",
       .obj = {{.defaultFile = "currency_bg3", .width = 0.32 * u, .height = 0.075 * u},
               {.image = "caps_2", .width = 0.058 * u, .x = -0.12 * u},
               {.id = "text", .text = "", .color = "beige", .fontSize = 0.04 * u, .widthMax = 0.17 * u},
               {.image = "caps_plus", .width = 0.05 * u, .x = 0.122 * u}},
       .action = buyCaps,
       .soundId = "button_menu"});
  main::button->init({.id = "nwof_close",
                      .obj = {{.defaultFile = "shop_button2", .width = 0.085 * u}},
                      .action = [] { main::interface->close(kScreen); },
                      .soundId = "button_menu"});
}

// The four pictures lie on top of each other in one button, and just the first starts opaque. The
// list's size before each push gives the number of the file: "idle" finds it empty and takes
// wheel_girl1, "big_win" finds three and takes wheel_girl4.
void defineHostess() {
  WidgetList pictures;
  for (const Key state : {Key("idle"), Key("spin"), Key("win"), Key("big_win")})
    pictures.push_back({.id = state,
                        .image = "wheel_girl" + std::to_string(pictures.size() + 1),
                        .height = 0.72 * SHK,
                        .alpha = pictures.empty() ? 1 : 0});
  main::button->init({.id = "nwof_girl", .obj = pictures});
  main::button->init({.id = "nwof_talk",
                      .obj = {{.image = "wheel_cloud", .width = 0.5 * SHK, .height = 0.15 * SHK},
                              {.id = "talkText",
                               .text = "",
                               .width = 0.44 * SHK,
                               .color = "black",
                               .fontSize = 0.034 * SHK,
                               .heightMax = 0.12 * SHK}}});
}

// "Label: sign amount", with the id of the amount; that of the sign ends in "Icon".
void addBoardLine(WidgetList& widgets, const std::string& id, const std::string& label, double y,
                  bool isCaps) {
  // The three columns are measured from this edge. The label may take 0.18 * SHK, the sign spans
  // 0.19 to 0.24 and the amount starts at 0.25, so a long label shrinks before it touches the
  // sign.
  const double u = SHK, left = boardX() - boardWidth() / 2 + 0.035 * u;
  widgets.push_back({.text = caption(label),
                     .y = y,
                     .left = left,
                     .color = "black",
                     .fontSize = 0.036 * u,
                     .widthMax = 0.18 * u});
  // A line in caps shows its sign at once. Otherwise the sign stays hidden until open() gives it
  // the picture of the base's currency.
  widgets.push_back({.id = Value(id + "Icon"),
                     .image = "caps_2",
                     .width = 0.05 * u,
                     .x = left + 0.215 * u,
                     .y = y,
                     .isVisible = isCaps ? Choice::yes : Choice::no});
  widgets.push_back({.id = Value(id),
                     .text = "",
                     .y = y,
                     .left = left + 0.25 * u,
                     .color = "black",
                     .fontSize = 0.038 * u,
                     .widthMax = 0.13 * u});
}

void addBoard(WidgetList& widgets) {
  const double u = SHK, x = boardX(), inner = boardWidth() - 0.05 * u;
  const auto line = [&](double y) {
    return WidgetDescriptor{.image = "divider_horizontal",
                            .width = inner,
                            .height = 0.0035 * u,
                            .x = x,
                            .y = y,
                            .color = "black"};
  };
  // The board comes first, as the rest lies on it. The history runs from -0.26 to 0.15 of SHK,
  // between the rules at -0.27 and 0.16; if its height changes, move the lower rule too.
  widgets.insert(
      widgets.end(),
      {{.id = "board", .width = boardWidth(), .height = 0.78 * u, .x = x, .y = 0.035 * u},
       {.text = tr("history"),
        .x = x,
        .y = -0.305 * u,
        .color = "black",
        .fontSize = 0.045 * u,
        .widthMax = inner},
       line(-0.27 * u),
       {.id = "history", .scroll = true, .width = inner, .height = 0.41 * u, .x = x, .top = -0.26 * u},
       line(0.16 * u)});
  // The ids matter: refresh() fills "bid" and "win", and open() looks for "winIcon", which is made
  // from the second of them.
  addBoardLine(widgets, "bid", tr("baseBid"), 0.3 * u, true);
  addBoardLine(widgets, "win", tr("baseWin"), 0.365 * u, false);
}

void addWheel(WidgetList& widgets) {
  const double u = SHK, x = wheelX(), y = wheelY();
  // Two equal rays lie on the wheel, hidden at first and blended by adding their light to what is
  // below.
  const auto ray = [&](Key id) {
    return WidgetDescriptor{.id = id,
                            .image = "wheel_light",
                            .width = 0.7 * u,
                            .x = x,
                            .y = y,
                            .isVisible = Choice::no,
                            .blendMode = "add"};
  };
  // Wheel, rays and hubs share one centre, so they stay in line if the wheel is moved. The lit hub
  // covers the plain one exactly, so showing it is enough to light the hub, and the arrow comes
  // last to stay above the wheel.
  widgets.insert(
      widgets.end(),
      {{.image = "wheel_base", .width = 0.5 * u, .height = 0.14 * u, .x = x, .y = y + 0.375 * u},
       {.id = "wheelBg", .image = "wheel_of_fortune", .width = 0.72 * u, .x = x, .y = y},
       ray("rayLeft"),
       ray("rayRight"),
       {.image = "wheel_center", .width = 0.13 * u, .x = x, .y = y},
       {.id = "litHub", .image = "wheel_center2", .width = 0.13 * u, .x = x, .y = y, .isVisible = Choice::no},
       {.image = "wheel_arrow", .width = 0.09 * u, .x = x, .y = y - 0.345 * u}});
}

void addHead(WidgetList& widgets) {
  const double u = SHK, x = 0.6 * u, y = headY();
  // The light over the purse and the reward text are present from the start but fully transparent.
  // The reward hangs by its right edge, 0.02 * SHK left of the purse's plate, so a longer text
  // grows away from it.
  widgets.insert(widgets.end(),
                 {{.id = "caps", .button = "nwof_caps", .x = boardX(), .y = y},
                  {.image = "currency_bg3", .width = 0.32 * u, .height = 0.075 * u, .x = x, .y = y},
                  {.id = "purseLight",
                   .image = "currency_bg3_light",
                   .width = 0.32 * u,
                   .height = 0.075 * u,
                   .x = x,
                   .y = y,
                   .alpha = 0},
                  {.id = "purseIcon",
                   .image = "caps_2",
                   .width = 0.058 * u,
                   .x = x - 0.12 * u,
                   .y = y,
                   .isVisible = Choice::no},
                  {.id = "purse",
                   .text = "",
                   .x = x + 0.025 * u,
                   .y = y,
                   .color = "beige",
                   .fontSize = 0.04 * u,
                   .widthMax = 0.22 * u},
                  {.id = "rewardResultText",
                   .text = "",
                   .y = y,
                   .right = x - 0.18 * u,
                   .color = "exp",
                   .alpha = 0,
                   .fontSize = 0.055 * u},
                  {.id = "buttonClose", .button = "nwof_close", .x = 0.825 * u, .y = y}});
}

const ScreenModule module("npc/wheel_of_fortune", [] {
  defineButtons();
  defineHostess();
  WidgetList widgets = {{.image = "wheel_curtain", .width = SW, .height = SH, .color = 0.6}};
  addBoard(widgets);
  // The hostess goes in before the stand, which therefore covers her lower part, and the spin
  // button is added later at the stand's own position to lie on top of it.
  widgets.push_back({.id = "girl", .button = "nwof_girl", .x = hostessX(), .y = -0.03 * SHK});
  widgets.push_back(
      {.image = "wheel_base", .width = 0.5 * SHK, .height = 0.16 * SHK, .x = hostessX(), .y = 0.395 * SHK});
  addWheel(widgets);
  widgets.push_back({.id = "talkGroup", .button = "nwof_talk", .x = hostessX(), .y = 0.25 * SHK});
  widgets.push_back({.id = "spin", .button = "nwof_spin", .x = hostessX(), .y = 0.395 * SHK});
  addHead(widgets);
  // The leather border needs the finished board, so it is added in `create`, when the widgets
  // exist, and not in the list.
  screens().init({.id = kScreen,
                  .block = true,
                  .obj = widgets,
                  .takes = {"wheelObj", "baseId"},
                  .create = [](Screen& screen) { obj::addLeatherBorder(screen["board"]); },
                  .close = close,
                  .update = refresh,
                  .updateAfterOpen = open,
                  .updateTick10 = countSecond});
});

}  // namespace

}  // namespace vastel
