/*
 * Draws a portal from an `Entry`, the common shape into which `entriesOf` brings contracts and
 * helpers. `define` must run first, as `create` builds from its templates; `update` then writes
 * the entry into the portal's memory and sets ball, figure, joy and deal from it. Tap handlers
 * start from the part that was touched, climb to the portal and work from that memory. A raised
 * ball is kept as `isRaised`, and the blocking `cover` is visible while the ball moves; repeated
 * updates look at both so as not to disturb it.
 */
#include "screens/season/new_year_portal.h"

#include <algorithm>

#include "base/random.h"
#include "base/text.h"
#include "rules/events/random_event.h"
#include "rules/quests/class_quest.h"
#include "screens/animation/animation.h"
#include "screens/season/board.h"

namespace vastel::new_year_portal {

namespace {

using namespace season_frame;
using engine::Easing;
using engine::Property;

constexpr size_t kMost = 6;
constexpr double kScales[] = {1, 0.87, 0.75};
const char* const kIdle = "ny_ball_idle_animation";
const char* const kMoving = "ny_ball_animation";

// Of the largest, from the line that all of them hang from.
double width() { return 0.27 * SHK; }
double floorY() { return 0.49 * SHK; }
double ballY() { return 0.33 * SHK; }
// y grows downwards, so the smaller value is higher: the ball rises by 0.17 * SHK.
double raisedY() { return 0.16 * SHK; }
double slotSide() { return 0.11 * SHK; }

// A portal is known by its `questId`, which `update` writes, not `create`. With none above, the
// result is an empty widget.
Widget portalOf(Widget part) {
  while (part && !part("questId")) part = part.parent();
  return part;
}

// --- The ball ---

void setAfloat(const Widget& portal, const char* tag) {
  const Widget ball = portal["floating"];
  // Stopping a hover can leave the ball anywhere along its way, so y is reset before the next one;
  // otherwise the resting place would drift from update to update.
  engine::cancelTransitions(*ball.display());
  ball->y = ballY();
  hover(ball, 0.015 * SHK, 2000, tag);
}

// `from` is 0 or 1, and the beam goes to the other end. It is stopped and put back to its start
// first, so repeated calls do not pile up transitions.
void shimmer(const Widget& beam, double from, double delay) {
  engine::cancelTransitions(*beam.display());
  beam->alpha = from;
  effect::fade(beam, 1 - from,
               {.time = 3000, .delay = delay, .easing = Easing::thereAndBack, .iterations = 0, .tag = kIdle});
}

// A ball that is raised, or on its way, stays so.
void activateBall(const Widget& portal) {
  // `decorateTree` fades this group to 0, so a ball that is shown again has to get its alpha back.
  portal["ballGroup"]->alpha = 1;
  flow(portal["snow"], 5000, kIdle);
  // Two tests, because a ball on its way down is no longer `isRaised` but still has its cover.
  if (!portal("isRaised") && !portal["cover"]->isVisible) setAfloat(portal, kIdle);
  // Cyan starts full and blue empty, so one grows as the other fades; green follows blue by 1500,
  // half a pass.
  shimmer(portal["beamCyan"], 1, 0);
  shimmer(portal["beamBlue"], 0, 0);
  shimmer(portal["beamGreen"], 0, 1500);
}

void restBall(const Widget& portal) {
  for (const Key part : {Key("snow"), Key("floating"), Key("beamCyan"), Key("beamBlue"), Key("beamGreen")})
    engine::cancelTransitions(*portal[part].display());
  portal["buttons"]->isVisible = portal["cover"]->isVisible = false;
  portal["buttons"]->alpha = 0;
  portal.remember("isRaised", {});
}

void raiseBall(const Widget& portal) {
  const auto offer = [portal] {
    portal["buttons"]->isVisible = true;
    effect::fade(portal["buttons"], 1, {.time = 200, .tag = kMoving, .onComplete = [portal] {
                                          portal["cover"]->isVisible = false;
                                        }});
  };
  // The hover moves y as well and would fight with the rise.
  engine::cancelTransitions(*portal["floating"].display());
  engine::transit(*portal["floating"].display(), {{Property::y, raisedY()}},
                  {.easing = Easing::outSine, .tag = kMoving, .onComplete = offer});
}

// Runs the rise backwards, each step started by the end of the one before: buttons fade, ball
// sinks, ball floats again. The cover goes last, so no tap on the ball can start a rise halfway.
void lowerBall(const Widget& portal) {
  const auto settle = [portal] {
    setAfloat(portal, kMoving);
    portal["cover"]->isVisible = false;
  };
  const auto sink = [portal, settle] {
    portal["buttons"]->isVisible = false;
    engine::transit(*portal["floating"].display(), {{Property::y, ballY()}},
                    {.easing = Easing::inSine, .tag = kMoving, .onComplete = settle});
  };
  effect::fade(portal["buttons"], 0, {.time = 200, .tag = kMoving, .onComplete = sink});
}

void tapBall(const Event& event) {
  const Widget portal = portalOf(event.widget);
  const bool isRaised = static_cast<bool>(portal("isRaised"));
  portal.remember("isRaised", !isRaised);
  portal["cover"]->isVisible = true;
  isRaised ? lowerBall(portal) : raiseBall(portal);
}

// --- Who stands in it ---

bool isInHand(const Entry& entry) { return entry.isCurrent && !entry.isTake; }

// A contract, and the player, show their picture as it is. A helper is a shadow while his job is
// in hand and gets his full picture when it is complete; before that the empty value means that
// there is nobody to draw.
Value pictureOf(const Entry& entry) {
  if (!entry.isMinion || entry.isPlayer) return entry.image;
  return isInHand(entry) ? entry.shadowImage : entry.isComplete ? entry.image : Value();
}

void talk(const Event& event) {
  const Widget portal = portalOf(event.widget);
  // A helper does not talk when tapped; his story is run by `takeJob`.
  if (const Value story = portal("runRandomEvent"); story && !portal("isMinion"))
    main::randomEvent->run(EventRun::of(story));
}

void showFigure(const Widget& portal, const Entry& entry, bool isBallShown) {
  const Widget group = portal["figureGroup"];
  const Value picture = pictureOf(entry);
  if (picture && picture != portal("picture")) group.find("figure").remove();
  // No figure is made while the ball is shown; it comes with the update after the ball has gone.
  if (picture && !group.find("figure") && !isBallShown) {
    obj::create({.id = "figure",
                 .parent = group,
                 .image = picture,
                 .width = width() * entry.layout["width"].number(1),
                 .x = width() * entry.layout["posX"].number(),
                 .bottom = (floorY() + 0.01 * SHK) * entry.layout["posBottomMod"].number(1),
                 .action = talk});
    portal.remember("picture", picture);
  }
  // The `?` takes in the whole chain of tests. A contract that is neither in hand nor complete
  // keeps its group transparent, except for the player once he is not on offer.
  group->alpha =
      isInHand(entry) || entry.isComplete || (entry.isPlayer && !entry.isTake) || entry.isMinion ? 1 : 0;

  const Widget figure = group.find("figure");
  // Made anew each time, as its place is worked out from the place and size of the present figure.
  group.find("bubble").remove();
  if (figure && !entry.isMinion && entry.runRandomEvent)
    obj::create({.id = "bubble",
                 .parent = group,
                 .image = "ny_dialog",
                 .width = 0.13 * SHK,
                 .x = figure->x + entry.layout["dialogPos"][1].number() * figure.getWidth(),
                 .y = figure->y + entry.layout["dialogPos"][2].number() * figure.getHeight(),
                 .action = talk});
  showAura(portal, figure, entry.imageAnimData, true);
}

void showJoy(const Widget& portal, bool isWaiting) {
  const Widget joy = portal["joy"];
  // Without this, each update would start the hover over and the token would jump.
  if (joy->isVisible == isWaiting) return;
  joy->isVisible = isWaiting;
  engine::cancelTransitions(*joy.display());
  joy->y = 0.05 * SHK;
  if (isWaiting)
    hover(joy, -0.025 * SHK, 2000 + 200 * static_cast<double>(chance::looks.draw(5)),
          "new_year_joy_animation");
}

void showDeal(const Widget& portal, const Entry& entry) {
  portal["slot"]->isVisible = !entry.isMinion;
  portal["decorate"]["text"].setText(entry.isMinion ? tr("events.charge") : tr("events.decorate"));
  // Helpers have neither slot nor price. Their price text stays empty as built, because portals
  // are made anew when the mode changes.
  if (entry.isMinion) return;
  const Value price = quests::getBuyEventObj(entry.obj)["needEventCurrency"][1];
  portal["price"].setText(price[1] == Value("ny_balls") ? price[2].str() : "");
  portal["slotFrame"].setImage(entry.isComplete ? "ny_slot1" : isInHand(entry) ? "ny_slot2" : "ny_slot3");
  showReward(portal["slot"], entry.give[1], 0.86 * slotSide());
  dimReward(portal["slot"], !entry.isComplete && !isInHand(entry));
}

// --- How it is built ---

WidgetList partsOf(const Handler& takeReward) {
  const double u = SHK;
  const Paint greyBlue(107 / 255.0, 114 / 255.0, 148 / 255.0);
  const auto beam = [](Key id, Paint colour, double lean) {
    return WidgetDescriptor{.id = id,
                            .parentId = "ballGroup",
                            .image = "ny_light_line",
                            .width = 0.9 * width(),
                            .height = floorY(),
                            .x = lean * width(),
                            .y = floorY() / 2,
                            .color = colour,
                            .blendMode = "add"};
  };
  // A parent stands before its children in the list. `cover` comes last and reaches from the
  // hanging line down to the floor, so while visible it lies over the ball.
  return {{.image = "ny_portal", .width = width(), .height = 0.4 * width(), .y = floorY()},
          {.id = "top", .image = "ny_portal_top", .width = width(), .height = 0.4 * width(), .y = floorY()},
          {.id = "figureGroup", .group = true},
          {.id = "ballGroup", .group = true},
          beam("beamCyan", "cyan", 0),
          beam("beamBlue", greyBlue, -0.06),
          beam("beamGreen", "green", 0.06),
          {.id = "floating", .parentId = "ballGroup", .group = true, .y = ballY()},
          snow("image/interface/seasonal/new_year/round.png",
               {.id = "snow", .parentId = "floating", .width = 0.3 * u, .height = 0.3 * u}),
          {.parentId = "floating",
           .image = "ny_round_light",
           .width = 0.24 * u,
           .color = greyBlue,
           .blendMode = "add"},
          {.id = "ball", .parentId = "floating", .image = "ny_balls", .width = 0.15 * u, .action = tapBall},
          {.id = "buttons", .parentId = "ballGroup", .group = true, .alpha = 0, .isVisible = Choice::no},
          {.id = "price",
           .parentId = "buttons",
           .emText = "",
           .y = 0.275 * u,
           .color = "white",
           .fontSize = 0.065 * u},
          {.id = "decorate", .parentId = "buttons", .button = "nycontr_decorate", .y = 0.37 * u},
          {.id = "slot", .group = true, .y = floorY() + 0.085 * u},
          {.parentId = "slot", .image = "ny_slot_light", .width = 2.2 * slotSide()},
          {.id = "slotFrame", .parentId = "slot", .image = "ny_slot3", .width = slotSide()},
          {.id = "light",
           .image = "ny_portal_light",
           .width = width(),
           .height = 0.16 * u,
           .bottom = floorY() + 0.02 * u,
           .color = 0.45,
           .blendMode = "add"},
          {.id = "joy",
           .image = "image/items/joy.png",
           .width = 0.12 * u,
           .isVisible = Choice::no,
           .action = takeReward},
          {.id = "cover",
           .width = width(),
           .height = floorY(),
           .top = 0,
           .alpha = 0.01,
           .isVisible = Choice::no,
           .block = true}};
}

// Here the layout comes from outside the contract, whereas a helper's own entry holds it. The
// fields for mode, unlocking and player are filled in by `entriesOf`.
Entry entryOf(const SeasonContractData& contract, const Value& row) {
  return {.id = contract.id,
          .baseId = contract.baseId,
          .layout = row,
          .obj = contract.obj,
          .give = contract.give,
          .image = contract.image,
          .imageAnimData = contract.imageAnimData,
          .runRandomEvent = contract.runRandomEvent,
          .isComplete = contract.isComplete,
          .isCurrent = contract.isCurrent,
          .isTake = contract.isTake};
}

Entry entryOf(const SeasonDailyData& daily) {
  return {.id = daily.id,
          .baseId = daily.baseId,
          .layout = daily.entry,
          .obj = daily.obj,
          .give = daily.give,
          .image = daily.entry["image"],
          .shadowImage = daily.entry["shadowImage"],
          .runRandomEvent = daily.runRandomEvent,
          .isComplete = daily.isComplete,
          .isCurrent = daily.isCurrent,
          .isTake = daily.isTake,
          .isTakeReward = daily.isTakeReward};
}

}  // namespace

std::vector<Entry> entriesOf(const Season& season, bool isMinion, bool isUnlocked) {
  std::vector<Entry> contracts, helpers;
  // The number already pushed picks the row, plus 1 as rows count from 1: the first contract reads
  // row 1. That holds as long as none is skipped and both lists have the same order.
  for (const SeasonContractData& contract : season.getContractDataList())
    contracts.push_back(
        entryOf(contract, season["contractDataList"][static_cast<int>(contracts.size()) + 1]));
  for (const SeasonDailyData& daily : season.getDailyDataList()) helpers.push_back(entryOf(daily));
  // Five helpers leave a place for the last contract; with six the places are taken. `kMost` does
  // not shorten either list.
  if (helpers.size() < kMost && !contracts.empty()) helpers.push_back(contracts.back());

  std::vector<Entry> shown = isMinion ? helpers : contracts;
  for (Entry& entry : shown) {
    entry.isMinion = isMinion;
    entry.isUnlocked = isUnlocked;
    // Compared by address, so the loop must run over references and `shown` must not grow
    // meanwhile. With an empty list the loop is not entered and `back` is not called.
    entry.isPlayer = &entry == &shown.back();
  }
  return shown;
}

void define(HandlerOf<const Widget&> take, HandlerOf<const Widget&> takeReward) {
  main::button->init({.id = "nycontr_decorate",
                      .notGlobal = true,
                      .obj = labelled("ny_button1", "", 0.28 * SHK, 0.095 * SHK),
                      .action = [take](const Event& event) { take(portalOf(event.widget)); }});
  // One list serves three templates, which differ in scale: nycontr_portal1 at 1, nycontr_portal2
  // at 0.87, nycontr_portal3 at 0.75.
  const WidgetList parts = partsOf([takeReward](const Event& event) { takeReward(portalOf(event.widget)); });
  int number = 0;
  for (const double scale : kScales)
    main::button->initTemplate(
        {.id = Value("nycontr_portal" + std::to_string(++number)),
         .obj = parts,
         .anchorChildren = Choice::no,
         .create = [scale](Widget portal) { portal->xScale = scale, portal->yScale = scale; }});
}

Widget create(const Widget& parent, Key id, const Entry& entry) {
  // Keeps the number to a template that exists: a missing one gives 1, 0 gives 1, and 7 gives 3.
  const int size = std::clamp(entry.layout["portalTemplateId"].whole(1), 1, 3);
  const Widget portal = main::button->create(
      {.id = id, .templateId = Value("nycontr_portal" + std::to_string(size)), .parent = parent});
  // The data counts to the left: 0.2 lands 0.2 * SWK left of the parent's middle.
  portal->x = -entry.layout["portalPos"].number() * SWK;
  portal->y = -0.27 * SHK;
  return portal;
}

void update(const Widget& portal, const Entry& entry) {
  portal.remember("questId", entry.id);
  portal.remember("obj", entry.obj);
  portal.remember("baseId", entry.baseId);
  portal.remember("isMinion", entry.isMinion);
  portal.remember("runRandomEvent", entry.runRandomEvent);

  // Contracts are open from the start, helpers once they are unlocked; the ball stands for a job
  // that can be taken now.
  const bool isOpen = !entry.isMinion || entry.isUnlocked, isBallShown = entry.isTake && isOpen;
  portal["light"]->isVisible = portal["top"]->isVisible =
      (isOpen || entry.isPlayer) && (entry.isTake || pictureOf(entry));
  portal["ballGroup"]->isVisible = isBallShown;
  isBallShown ? activateBall(portal) : restBall(portal);
  showFigure(portal, entry, isBallShown);
  showJoy(portal, entry.isMinion && entry.isTakeReward);
  showDeal(portal, entry);
}

}  // namespace vastel::new_year_portal
