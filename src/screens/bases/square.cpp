/*
 * Draws the main screen of a base and opens its services. Opening remembers the base, arranges the
 * doors and then fills the timer and the head; later updates redo the head, a tick moves the
 * timer, and the doors are arranged again on the next opening. Door actions do not hold the base:
 * they ask the open screen for it at the moment of the tap, and a service's record comes from the
 * door itself. A paid delivery runs through a question, a check and the reset, or ends in an offer
 * to buy caps.
 */
#include <algorithm>

#include "base/converter.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/account/server.h"
#include "screens/bases/frame.h"
#include "screens/events/looks.h"
#include "screens/items/panels.h"

// "base_npc" {baseObj}: the square of a base. Who they are, what the survivor is to them, when the next
// delivery comes, and a door to each service.
namespace vastel {

namespace {

using base_frame::baseOf;
using base_frame::height;
using base_frame::width;

constexpr int kDoorsInRow = 4;

double edge() { return width() / 2 - 0.04 * SHK; }
double top() { return -height() / 2 + 0.02 * SHK; }
double headHeight() { return 0.272 * SHK; }
double bannerWidth() { return 0.132 * SHK; }
double textLeft() { return -edge() + bannerWidth() + 0.025 * SHK; }
// Head, restock row and doors are stacked from the top, each measured from the one before, so a
// change of headHeight() moves what lies beneath it.
double restockY() { return top() + headHeight() + 0.043 * SHK; }
double doorsTop() { return restockY() + 0.038 * SHK; }
double doorWidth() { return 2 * edge() / kDoorsInRow - 0.016 * SHK; }
double doorHeight() { return 0.172 * SHK; }

Base shownBase() {
  const Screen* square = screens().screen("base_npc");
  return square ? baseOf(*square) : Base();
}

// --- The doors ---

// The screen behind a door, and the name under which it takes the record of its service.
void openService(const Widget& door, Key screen, Key field) {
  const Base base = shownBase();
  // The square stays open, since the service's screen lies over it. A door that has been given no
  // record does nothing.
  if (base && door("obj"))
    main::interface->open(screen, Value::record({{field, door("obj")}, {"baseId", base.id()}}));
}

void openBar() {
  const Base base = shownBase();
  const Value host = base.getServiceNpcObj("barNpcId");
  if (!host) return;
  // The bar takes the square's place instead of lying over it. The base was read before this, as
  // the square that remembers it closes here.
  main::interface->close("base_npc");
  main::interface->open("bar_npc", Value::record({{"baseObj", base.record}}));
}

WidgetList doorFace(const Value& image, const Value& text) {
  // The window ends above a band for the name. Shifting it by (rim - band) / 2 leaves one rim
  // above the picture and the full band beneath it.
  const double wide = doorWidth(), high = doorHeight(), band = 0.046 * SHK, rim = 0.005 * SHK;
  return {{.id = "bg",
           .width = wide,
           .height = high,
           .rectRadius = 1.6 * rim,
           .color = {0.13, 0.09, 0.06},
           .tap = true},
          {.id = "window",
           .container = true,
           .width = wide - 2 * rim,
           .height = high - band - rim,
           .y = (rim - band) / 2},
          {.id = "image", .parentId = "window", .image = image, .width = wide},
          {.id = "text",
           .text = text,
           .y = (high - band) / 2,
           .color = "beige",
           .fontSize = 0.034 * SHK,
           .widthMax = 0.9 * wide}};
}

void defineDoors() {
  main::button->initTemplate({.id = "base_npc_button", .anchorChildren = Choice::no, .soundId = "base_npc"});
  // Workshops have a template of their own because a base can have several; picture and text are
  // given when the door is made.
  main::button->initTemplate(
      {.id = "base_npc_workshop",
       .notGlobal = true,
       .anchorChildren = Choice::no,
       .action =
           [](const Event& event) {
             const bool isLab = static_cast<bool>(event.button()("obj")["isLaboratory"]);
             openService(event.button(), isLab ? Key("npc_workshop_lab") : Key("npc_workshop"),
                         "workshopObj");
           },
       .soundId = "base_npc"});
  const auto define = [](Key id, const WidgetList& face, Handler action) {
    main::button->init({.id = id, .templateId = "base_npc_button", .obj = face, .action = std::move(action)});
  };
  const auto leadingTo = [](Key screen, Key field) {
    return [=](const Event& event) { openService(event.button(), screen, field); };
  };
  WidgetList people = doorFace("base_find", tr("events.talk"));
  people.push_back({.id = "questIcon",
                    .image = "ui_quest_icon",
                    .width = 0.07 * SHK,
                    .x = 0.41 * doorWidth(),
                    .y = -0.28 * doorHeight()});
  define("bn_bar_quest", doorFace("base_bar", tr("baseQuests")), openBar);
  define("bn_people", people, [] {
    if (const Base base = shownBase())
      main::interface->open("select_npc", Value::record({{"baseId", base.id()}}));
  });
  define("bn_nurse", doorFace("base_heal", tr("nurse")), leadingTo("npc_medic", "nurseObj"));
  define("bn_trader", doorFace("base_shop", tr("npc.default.name.1")), leadingTo("npc_trader", "traderObj"));
  define("bn_buyer", doorFace("base_buyer", tr("buyer")), leadingTo("npc_buyer", "buyerObj"));
  define("bn_train", doorFace("base_train", tr("conductor")), leadingTo("npc_train", "trainObj"));
  define("bn_wheel_of_fortune", doorFace("base_casino", tr("wheelOfFortune")),
         leadingTo("npc_wheel_of_fortune", "wheelObj"));
}

Widget makeDoor(const Screen& screen, const BaseService& service) {
  // The other doors are registered once under fixed names, so a `buttonId` has to match an id in
  // defineDoors, as "nurse" does with "bn_nurse".
  if (service.buttonId != Key("workshop"))
    return main::button->create({.id = "bn_" + Value(service.buttonId).str(), .parent = screen.group});
  const Widget door = main::button->create({.templateId = "base_npc_workshop",
                                            .parent = screen.group,
                                            .obj = doorFace(service.image, service.text)});
  door->name = "bn_" + service.obj["id"].str();
  return door;
}

// Where three rows have to fit, a door is low: its name stands beside the picture.
void makeLow(const Widget& door, double high) {
  // The picture takes the left half and the name the right one, whose middle lies at a quarter of
  // the width, which is view / 2.
  const double wide = doorWidth(), rim = 0.005 * SHK, view = 0.5 * wide, inner = high - 2 * rim;
  const Widget window = door["window"], image = door["image"], text = door["text"],
               mark = door.find("questIcon");
  door["bg"]->setSize(wide, high);
  window->setSize(view, inner);
  // doorFace pushed the window up for the band below it; with the name at the side it belongs in
  // the middle.
  window->x = rim + (view - wide) / 2, window->y = 0;
  image.scaling({}, inner);
  // Only the door of the people has a mark; for the others `find` has nothing to give.
  mark.scaling(0.05 * SHK);
  mark.position({.right = window.getRight(), .top = window.getTop()});

  // The style is taken out whole, changed and set again, so font and colour stay. The wrap width
  // lets a long name break into lines within its half.
  engine::Text::Style style = text.as<engine::Text>()->style();
  style.wrapWidth = wide - view - 4 * rim, style.size = 0.03 * SHK;
  text.as<engine::Text>()->setStyle(style);
  text.setTextPlace({.x = view / 2, .y = 0});
  text.setTextLimits(style.wrapWidth, inner);
}

// Four in a row.
void showDoors(const Screen& screen, const Base& base) {
  const std::vector<BaseService> services = base.getServiceList();
  // Rounded up, and never under two: 3 services still get two rows, and 9 give (9 + 3) / 4 = 3.
  const int rows = std::max<int>((services.size() + kDoorsInRow - 1) / kDoorsInRow, 2);
  const double step = (height() / 2 - 0.04 * SHK - doorsTop()) / rows;
  const bool isLow = rows > 2;
  panels::KeptWidgets doors(screen.group, "buttonTable");
  int at = 0;
  for (const BaseService& service : services) {
    // Workshops share one `buttonId`, so their own id has to tell them apart.
    const Key key = service.buttonId == Key("workshop") ? Key(service.obj["id"]) : service.buttonId;
    // A low door has been reshaped for good, so it is kept under another key; otherwise one made
    // for two rows would be reused in three.
    const Widget door = doors.take((isLow ? "low_" : "") + Value(key).str(), [&] {
      const Widget made = makeDoor(screen, service);
      if (isLow) makeLow(made, step);
      return made;
    });
    // Set on kept doors as well, because a tap hands this very record to the service.
    door.remember("obj", service.obj);
    // A low door was cut to the row's height and shrinks by a twentieth for a gap. A tall one is
    // fitted to the row but never enlarged: a step of 0.16 SHK gives 0.95 * 0.16 / 0.172, about
    // 0.88, while one of 0.2 would give 1.1 and is held at 1.
    door->xScale = door->yScale = isLow ? 0.95 : std::min(0.95 * step / doorHeight(), 1.0);
    // The middle of the column: the first of four lies at -0.75 edge(), the last at 0.75. The row
    // comes from whole division, so the fifth door, with `at` at 4, starts the second one.
    door->x = ((at % kDoorsInRow + 0.5) / kDoorsInRow - 0.5) * 2 * edge();
    door->y = doorsTop() + (at / kDoorsInRow + 0.5) * step;
    ++at;
  }
  doors.removeRest();
}

// --- A delivery out of turn ---

void offerCaps() {
  const auto toShop = [] {
    main::interface->closeAll();
    main::interface->close("confirm");
    main::interface->open("shop", Value::record({{"categoryId", "caps"}}));
  };
  // The question that led here may still be up and has to go before the next is asked under the
  // same name.
  main::interface->close("confirm");
  main::interface->ask({.title = tr("shop"), .text = tr("iNotHaveCaps"), .onConfirm = toShop});
}

void renew() {
  const Base base = shownBase();
  if (!base) return;
  // Checked on confirming and not on asking, so what has changed in between counts. A lack of caps
  // leads to the shop; other refusals are told with their reason.
  const RenewalAccess access = base.checkReset();
  if (access.code == RenewalAccess::noCaps) return offerCaps();
  if (!access) return main::interface->tell(tr("error"), access.reason);
  // Has to come before the update, which would otherwise show the old state. That update redoes
  // the head, while the timer follows with its own tick.
  base.reset();
  main::interface->update("base_npc");
  main::animation->run(Value::record({{"id", "base_refresh"}}));
}

void askToRenew() {
  const Base base = shownBase();
  if (!base) return;
  main::interface->ask({.title = tr("renewalBase"),
                        .text = tr("renewalBaseConfirm"),
                        .textConfirm = Value(base.getResetPrice()).str(),
                        .iconConfirm = "caps_2",
                        .iconConfirmColor = "black",
                        .onConfirm = renew});
}

// --- The head ---

void showPictures(Screen& screen, const Base& base) {
  // Both pictures are made once and remembered, since this runs at each update; one that was
  // lacking is tried again next time.
  if (!screen("banner") && base["bannerImage"])
    screen.remember("banner", obj::create({.parent = screen["head"],
                                           .image = base["bannerImage"],
                                           .width = bannerWidth(),
                                           .left = -edge(),
                                           .top = top()})
                                  .asValue());
  const Value path = pictureFields(base.getImagePath());
  if (screen("picture") || !path) return;
  const Widget picture = obj::create({.parent = screen["view"],
                                      .image = path["image"],
                                      .baseDir = path["baseDir"],
                                      .width = screen["view"].getWidth(),
                                      .blendMode = "multiply"});
  screen.remember("picture", picture.asValue());
}

void updateTimer(Screen& screen) {
  const Base base = baseOf(screen);
  base_frame::updateRestockTimer(Widget(screen("timer")), base.getRestockTimeLeft(),
                                 base.getRestockProgress());
}

void update(Screen& screen) {
  const Base base = baseOf(screen);
  if (!base) return;
  const BaseDescription description = base.getDescription();
  showPictures(screen, base);
  main::button->getObj("bn_people")["questIcon"]->isVisible = !base.getNpcQuestList().empty();
  screen["name"].setText(description.name);
  screen["faction"].setText(base["factionName"].text());
  // Without a faction the tape would be an empty ribbon, so it is hidden along with the name.
  screen["tape"]->isVisible = static_cast<bool>(base["factionName"]);
  if (base["factionColor"]) screen["tape"].setFillColor(base["factionColor"]);
  screen["reputation"].setText(description.repProgress);
  screen["status"].setText(description.repText + " (" + converter::arabicToRoman(base.getReputationLevel()) +
                           ")");
  screen["hint"]->isVisible = !main::server->get("access");
}

void open(Screen& screen, const Parameters& parameters) {
  // What follows reads the base back from the screen, the tick included, so it has to be
  // remembered first.
  screen.remember("baseObj", parameters["baseObj"]);
  const Base base = baseOf(screen);
  if (!base) return;
  showDoors(screen, base);
  const Widget button = screen["refresh"];
  button->isVisible = !base["notRefreshBase"];
  // With the refresh button gone, title and timer move right by its width to close the gap.
  screen["restock"]->x = button->isVisible ? 0 : button.getWidth();
  updateTimer(screen);
  update(screen);
}

void create(Screen& screen) {
  obj::addLeatherBorder(screen["panel"]);
  // Both values start at the same place, just after the longer of the two titles, whatever their
  // length in the language shown.
  const double valueLeft =
      std::max(screen["reputationTitle"].getRight(), screen["statusTitle"].getRight()) + 0.015 * SHK;
  for (const Key id : {Key("reputation"), Key("status")}) {
    screen[id].setTextPlace({.left = valueLeft});
    screen[id].setTextLimits(screen["view"].getLeft() - valueLeft - 0.015 * SHK);
  }
  const Widget timer = base_frame::createRestockTimer(screen["restock"], 0.55 * SHK);
  // Measured from the right edge, the button takes 0.29 SHK, the timer, 0.55 wide around 0.59,
  // covers 0.315 to 0.865, and the title ends at 0.885.
  timer->x = edge() - 0.59 * SHK, timer->y = restockY();
  screen.remember("timer", timer.asValue());
}

WidgetList parts() {
  // `room` is what banner and picture leave between them for the name, less a small gap.
  const double view = 0.86 * SHK, room = edge() - view - textLeft() - 0.02 * SHK, tape = 0.48 * SHK;
  const auto line = [](Key id, const std::string& text, double y, Paint colour) -> WidgetDescriptor {
    return {.id = id,
            .text = text,
            .y = top() + y * SHK,
            .left = textLeft(),
            .color = colour,
            .fontSize = 0.035 * SHK};
  };
  WidgetDescriptor name = line("name", "", 0.055, "black"), divider = panels::divider("divider", 2 * edge());
  name.fontSize = 0.056 * SHK, name.widthMax = room;
  divider.y = top() + headHeight() + 0.003 * SHK;
  return {{.id = "view",
           .container = true,
           .width = view,
           .height = headHeight() - 0.012 * SHK,
           .x = edge() - view / 2,
           .y = top() + headHeight() / 2 + 0.006 * SHK},
          {.id = "head", .group = true},
          name,
          {.id = "tape",
           .image = "base_tape",
           .width = tape,
           .height = 0.056 * SHK,
           .y = top() + 0.122 * SHK,
           .left = textLeft()},
          {.id = "faction",
           .text = "",
           .x = textLeft() + tape / 2,
           .y = top() + 0.122 * SHK,
           .color = "beige",
           .fontSize = 0.031 * SHK,
           .widthMax = 0.84 * tape},
          line("reputationTitle", caption(tr("reputation")), 0.186, "black"),
          line("reputation", "", 0.186, "dark_red"),
          line("statusTitle", caption(tr("status")), 0.236, "black"),
          line("status", "", 0.236, "dark_red"),
          divider,
          {.id = "restock", .group = true},
          {.id = "restockTitle",
           .parentId = "restock",
           .text = tr("renewalBase"),
           .y = restockY(),
           .right = edge() - 0.885 * SHK,
           .color = "black",
           .fontSize = 0.033 * SHK},
          {.id = "refresh", .button = "bn_refresh", .y = restockY(), .right = edge()},
          {.id = "hint",
           .text = tr("baseUpdateNeedInternet"),
           .y = height() / 2 - 0.033 * SHK,
           .color = "dark_red",
           .fontSize = 0.026 * SHK}};
}

const ScreenModule module("bases/base_npc", [] {
  defineDoors();
  WidgetList face = panels::metalButton(tr("refresh"), 0.29 * SHK);
  // These changes are meant for the caption, the last part of the metal button, so they have to
  // come before the coin is appended and becomes the last.
  face.back().x = 0.022 * SHK, face.back().widthMax = 0.2 * SHK;
  face.push_back({.image = "caps_2", .width = 0.042 * SHK, .x = -0.108 * SHK});
  main::button->init({.id = "bn_refresh", .obj = face, .action = askToRenew, .soundId = "base_npc"});
  // A plain sheet and not a service screen, as closing one of those would open the square again.
  ScreenDefinition square = base_frame::sheetScreen("base_npc", "bn_close", parts());
  // Takes the place of the sheet's own `create`, which is why the leather border is added in this
  // one too.
  square.create = create;
  square.takes = {"baseObj"};
  square.update = update;
  square.updateAfterOpen = open;
  // Takes back the mark that the sheet sets on the bar before opening.
  square.updateAfterClose = [] { main::interface->setPress({}); };
  square.updateTick100 = updateTimer;
  screens().init(std::move(square));
});

}  // namespace

}  // namespace vastel
