/*
 * Shows one companion's card and leads from it to healing, feeding and errands. The id remembered
 * on the screen as "shownId" ties everything together: openCard sets it, updateCard draws from it,
 * and the button handlers read it when pressed. A tap in the column opens the same screen again
 * with another companion. Drawing is repeated on a tick, so the functions that show things must
 * bear being called over and over. The panels and buttons are defined once and found later by
 * their ids.
 */
#include "base/text.h"
#include "base/wording.h"
#include "engine/transition.h"
#include "rules/allies/ally.h"
#include "screens/craft/looks.h"
#include "ui/screen.h"

// "ally" {allyObj, notScrollTop}: one companion's card with all that can be done for him and with him, beside
// the column of all of them.
namespace vastel {

namespace {

constexpr Key kScreen = "ally";
// The ids of the three state lines. Their order must match the icons in definePanels, and
// updateCard uses the same words.
constexpr Key kStates[] = {"hp", "food", "command"};
// What is hidden as a whole when the player has no companion. A new panel that describes one
// belongs in this list too.
constexpr Key kParts[] = {"ally_info",    "ally_status", "ally_perks",
                          "ally_healing", "ally_feed",   "ally_command"};
constexpr int kPerksInRow = 5;

// The sheet has three columns, measured in heights of the screen from its middle.
double sheetWidth() { return 1.6 * SHK; }
double sheetHeight() { return 0.78 * SHK; }
double infoX() { return -0.35 * SHK; }
double portraitSide() { return 0.44 * SHK; }
// The page reaches from -0.085 to 0.755 SHK. The portrait ends at -0.13, and half the sheet is
// 0.8, so little can grow here without touching its neighbours.
double pageX() { return 0.335 * SHK; }
double pageWidth() { return 0.84 * SHK; }
double iconSide() { return 0.119 * SHK; }
double perkSide() { return 0.108 * SHK; }

// Asked anew at each press, because updateCard may have moved the card to another companion since
// it was opened.
Key shownId() { return (*screens().screen(kScreen))("shownId"); }
// Wraps a companion in the parameter "allyObj", the form in which this card and the choosers take
// him.
Value withAlly(Key allyId) { return Value::record({{"allyObj", main::ally->get(allyId)}}); }

// --- What the player does ---

void heal() {
  // The need is checked again here, since the button shows only what was true at the last update.
  // Even with a need, nothing opens unless a treatment is found.
  const Key allyId = shownId();
  if (!main::ally->checkNeedHealing(allyId)) return;
  if (const Value treatment = main::ally->getHealingEvent(main::ally->getObjInfo(allyId)))
    main::interface->open("disease_craft", Value::record({{"allyId", allyId}, {"event", treatment}}));
}

void feed() {
  if (main::ally->checkNeedFeed(shownId())) main::interface->open("ally_feed", withAlly(shownId()));
}

// One button with three outcomes: a finished errand is completed, otherwise the list of errands
// opens if access is given, and otherwise the reason is shown. A refusal without a reason passes
// in silence. The finished errand has to be asked about first, or its result could not be
// collected from here.
void command() {
  const Key allyId = shownId();
  if (main::ally->checkCommandComplete(allyId)) return main::ally->command.complete(allyId);
  if (const Access access = main::ally->checkAccess(allyId, true))
    main::interface->open("ally_command", withAlly(allyId));
  else if (!access.reason.empty())
    main::animation->warn(access.reason);
}

// Opening the card anew goes through openCard, and the flag keeps the column where the player had
// scrolled it instead of jumping to the top.
void showAnother(const Event& event) {
  main::interface->open(kScreen, withAlly(event.button()("entryId")).set("notScrollTop", true));
}

// The perk's record was remembered on the icon by showPerks; the companion comes from the card.
void explainPerk(const Event& event) {
  const Widget icon = event.button();
  const AllyPerkData about = main::ally->getPerkData(main::ally->getObjInfo(shownId()), icon("perk"));
  main::interface->explain(icon.asValue(), about.name, about.text);
}

// --- What he sees ---

void updateIcon(const Widget& icon, const Value& info) {
  // The tick and the hunger flag occupy the same corner of the icon, so a finished errand takes
  // precedence and hides the hunger.
  const bool isShown = Key(info["id"]) == shownId(), isBack = main::ally->checkCommandComplete(info["id"]);
  icon["image"].setImage(main::ally->getImage(info));
  for (const Key part : {Key("slot"), Key("image")}) icon[part].setFillColor(isShown ? 1.0 : 0.5);
  icon["checkmark"]->isVisible = isBack;
  icon["hunger"]->isVisible = !isBack && main::ally->checkHunger(info);
}

// Icons are made by one function and refreshed by the other, so whatever can change while the card
// is open belongs in updateIcon.
void showColumn(const ScrollWidget& column, const std::vector<Value>& owned) {
  const auto make = [](const Value& info) {
    // Gives only the picture; sizes, marks and the tap come from the template "ally_icon".
    return main::button->create({.id = "ally_icon_" + info["id"].str(),
                                 .templateId = "ally_icon",
                                 .notGlobal = true,
                                 .obj = {{.id = "image", .image = main::ally->getImage(info)}}});
  };
  column.show(owned, make, updateIcon);
  column.update();
  // Locks scrolling when all the icons fit. It comes after the update because it needs the height
  // of the present content.
  column.setIsLocked(column.getContentHeight() <= column.getHeight());
}

void showInfo(const Widget& panel, const AllyDescription& about) {
  panel["portrait"].setImage(about.image);
  panel["name"].setText(about.name);
  panel["level"].setText(caption(tr("level"), std::to_string(about.level)));
  panel["bar"].setValue(about.progressExp);
  // At the highest level there is nothing left to gather, so words replace the pair of numbers;
  // otherwise 30 of 50 reads "30/50".
  panel["exp"].setText(about.isLevelMax ? tr("ap_max")
                                        : Value(about.haveExp).str() + "/" + Value(about.needExp).str());
}

// Yellow cannot be read on paper, so bright words get a dark ground.
void showState(const Widget& panel, const std::string& id, const AllyDescription::State& state) {
  // A colour given with the state wins. Without one, a need is shown in "battle_blood" and the
  // rest in "dark_green".
  const Paint paint(state.color ? state.color : Value(state.isNeed ? "battle_blood" : "dark_green"));
  panel[Value(id)].setText(state.text);
  panel[Value(id)].setFillColor(paint);
  // Only the green part is measured: yellow has it at 1, above 0.7, and gets the dark ground,
  // while a pure red has 0 and keeps the pale one.
  panel[Value(id + "Ground")].setFillColor(paint.colour().green > 0.7 ? Paint(0, 0.6) : Paint(1, 0.3));
}

void showPerks(const ScrollWidget& grid, const AllyDescription& about, const Value& info) {
  const auto make = [](const Value& perk) {
    const Widget icon = main::button->create(
        {.id = "perk_icon_" + perk["id"].str(),
         .templateId = "perk_icon",
         .notGlobal = true,
         .obj = {{.id = "image", .image = perk["image"]}, {.id = "level", .text = perk["level"]}}});
    // explainPerk reads this record when the icon is tapped.
    icon.remember("perk", perk);
    return icon;
  };
  // Perks not yet reached stay in the grid, dimmed, with a lock and the level they ask for, and
  // can still be tapped for an explanation.
  grid.show(about.perkList, make, [&](const Widget& icon, const Value& perk) {
    const bool isReached = main::ally->checkAccessPerk(info, perk);
    icon->alpha = isReached ? 1 : 0.7;
    icon["image"].setFillColor(isReached ? 1.0 : 0.4);
    icon["lock"]->isVisible = icon["level"]->isVisible = !isReached;
  });
  grid.update();
}

// Changes the look and the press of a button by the last drawn state. The handlers heal, feed and
// command check for themselves as well.
void showButton(const Widget& button, bool isAccess) {
  button.setPress(!isAccess);
  button["text"]->alpha = isAccess ? 1 : 0.5;
}

void pulse(const Widget& light, bool isOn) {
  // updateCard calls this on every tick. Without this return the transition would begin again each
  // time and the light would never get through its swing.
  if (isOn == static_cast<bool>(light("isPulsing"))) return;
  light.remember("isPulsing", isOn);
  // The old transition must be stopped before alpha is set to 0, or it would go on writing its own
  // values over it.
  engine::cancelTransitions(*light.display());
  light->alpha = 0;
  if (isOn)
    engine::transit(*light.display(), {{engine::Property::alpha, 0.5}},
                    {.time = 1000, .easing = engine::Easing::thereAndBack, .iterations = 0});
}

// Serves as the update, as the tick and as the last step of opening, so it takes nothing from the
// parameters and reads all from the screen and the companions' records.
void updateCard(Screen& card) {
  if (!card.isOpen) return;
  const std::vector<Value> owned = main::ally->getHaveInfoList();
  // If the shown companion is no longer there, the card moves to the first one owned, or to an
  // empty id when none is left. This has to precede showColumn, which lights the icon whose id
  // equals shownId.
  if (!main::ally->getObjInfo(card("shownId")))
    card.remember("shownId", owned.empty() ? Value() : owned[0]["id"]);
  showColumn(ScrollWidget(card["column"]), owned);
  for (const Key part : kParts) card[part]->isVisible = !owned.empty();
  // Past this point there is a companion to describe; with an empty list the panels are already
  // hidden.
  if (owned.empty()) return;

  // All panels and buttons are drawn from this one description, so a state line and its button
  // cannot disagree within one update.
  const AllyDescription about = main::ally->getDescription(shownId());
  showInfo(card["ally_info"], about);
  showState(card["ally_status"], "hp", about.hp);
  showState(card["ally_status"], "food", about.food);
  showState(card["ally_status"], "command", about.command);
  showPerks(ScrollWidget(card["ally_perks"]["grid"]), about, main::ally->getObjInfo(shownId()));
  showButton(card["ally_healing"], about.hp.isNeed);
  showButton(card["ally_feed"], about.food.isNeed);
  showButton(card["ally_command"], about.isCommandAccess);
  card["ally_command"]["text"].setText(about.commandText);
  pulse(card["ally_command"]["light"], about.isComplete);
}

void openCard(Screen& card, const Parameters& parameters) {
  // Must be remembered before updateCard, which would otherwise draw the companion shown before.
  card.remember("shownId", parameters["allyObj"]["id"]);
  if (!parameters["notScrollTop"]) ScrollWidget(card["column"]).scrollTop();
  updateCard(card);
}

// Switching the pulse off also clears its remembered flag, so the light can start anew when the
// card is next opened on a finished errand.
void afterClose(Screen& card) {
  ScrollWidget(card["column"]).clear();
  pulse(card["ally_command"]["light"], false);
  screens().setPress({});
}

// --- How it is built ---

WidgetDescriptor heading(const std::string& text) {
  // The heading lies at y 0 of its panel, so the y given to the panel in defineCard is the line of
  // the heading, and the contents are measured downwards from it.
  return {.text = caption(text), .y = 0, .left = -pageWidth() / 2, .color = "black", .fontSize = 0.04 * SHK};
}

void defineIcons() {
  const double side = iconSide(), perk = perkSide();
  // The tick and the hunger flag share one place, which works because updateIcon never shows both.
  main::button->initTemplate({.id = "ally_icon",
                              .obj = {{.id = "slot", .image = "slot_bg", .width = side, .tap = true},
                                      {.id = "image", .width = 0.88 * side},
                                      {.id = "checkmark",
                                       .image = "icon_checkmark",
                                       .width = 0.42 * side,
                                       .x = 0.28 * side,
                                       .y = 0.28 * side},
                                      {.id = "hunger",
                                       .image = "flag_ally_hunger",
                                       .width = 0.42 * side,
                                       .x = 0.28 * side,
                                       .y = 0.28 * side}},
                              .action = showAnother,
                              .soundId = "button_click"});
  main::button->initTemplate(
      {.id = "perk_icon",
       .obj =
           {{.id = "slot", .image = "slot_bg", .width = perk, .tap = true},
            {.id = "image", .width = 0.78 * perk},
            {.id = "lock", .image = "icon_lock", .width = 0.32 * perk, .x = -0.24 * perk, .y = 0.26 * perk},
            {.id = "level", .x = 0.16 * perk, .y = 0.27 * perk, .color = "white", .fontSize = 0.33 * perk}},
       .action = explainPerk,
       .soundId = "button_click"});
}

void definePanels() {
  // The portrait's side is 0.44 SHK, so the bar is 0.2464 wide. Moved right by half the
  // difference, 0.0968, it ends at 0.22, level with the portrait's edge, and 0.1836 remains on the
  // left for the label.
  const double side = portraitSide(), u = SHK, barY = side / 2 + 0.15 * u, barWidth = 0.56 * side;
  main::button->init(
      {.id = "ally_info",
       .obj =
           {{.width = side + 0.014 * u, .height = side + 0.014 * u, .color = {0.14, 0.1, 0.07}},
            {.id = "portrait", .image = "slot_bg", .width = side, .height = side},
            {.id = "name",
             .text = "",
             .y = side / 2 + 0.045 * u,
             .color = "black",
             .fontSize = 0.05 * u,
             .widthMax = side},
            {.id = "level", .text = "", .y = side / 2 + 0.097 * u, .color = "black", .fontSize = 0.036 * u},
            {.text = caption(tr("events.exp")),
             .y = barY,
             .left = -side / 2,
             .color = "black",
             .fontSize = 0.032 * u,
             .widthMax = side - barWidth - 0.01 * u},
            {.id = "bar",
             .progressBar = true,
             .width = barWidth,
             .height = 0.042 * u,
             .x = (side - barWidth) / 2,
             .y = barY,
             .colorBg = {0, 0, 0, 0.6},
             .colorOver = "dark_green"},
            {.id = "exp",
             .text = "",
             .x = (side - barWidth) / 2,
             .y = barY,
             .color = "beige",
             .fontSize = 0.03 * u}},
       .anchorChildren = Choice::no});

  WidgetList status = {heading(tr("status"))};
  const char* icons[] = {"hp_icon", "food_icon", "icon_clock"};
  for (int line = 0; line < 3; ++line) {
    // The lines stand at 0.056, 0.112 and 0.168 SHK. A strip is 0.051 high, so 0.005 is left
    // between two of them.
    const double y = (0.056 + 0.056 * line) * u, left = -pageWidth() / 2;
    // Goes into the list before the icon and the text, which have to lie over it. showState finds
    // it by the name of the state with "Ground" added, such as "hpGround".
    status.push_back({.id = Value(kStates[line].text() + "Ground"),
                      .width = pageWidth(),
                      .height = 0.051 * u,
                      .rectRadius = 0.008 * u,
                      .y = y,
                      .color = {0, 0, 0, 0.14}});
    status.push_back({.image = icons[line], .width = 0.042 * u, .x = left + 0.03 * u, .y = y});
    status.push_back({.id = kStates[line],
                      .text = "",
                      .y = y,
                      .left = left + 0.065 * u,
                      .fontSize = 0.034 * u,
                      .widthMax = pageWidth() - 0.075 * u});
  }
  main::button->init({.id = "ally_status", .obj = status, .anchorChildren = Choice::no});

  // The window is 0.241 SHK high, enough for two rows with their gap (0.224); further rows are
  // reached by scrolling.
  main::button->init({.id = "ally_perks",
                      .obj = {heading(tr("perks")),
                              {.id = "grid",
                               .scroll = true,
                               .width = pageWidth(),
                               .height = 2 * perkSide() + 0.025 * u,
                               .top = 0.028 * u,
                               .row = kPerksInRow,
                               .spaceY = 0.008 * u}},
                      .anchorChildren = Choice::no});
}

void defineButtons() {
  // The buttons stand a third of the page apart, 0.28 SHK, and are 0.272 wide, which leaves the
  // gap of 0.008.
  const double width = pageWidth() / 3 - 0.008 * SHK, height = 0.085 * SHK;
  main::button->initTemplate(
      {.id = "ally_button",
       .obj =
           {{.id = "bg", .defaultFile = "caption_brown", .width = width, .height = height, .overColor = 0.6},
            {.id = "light",
             .image = "caption_yellow",
             .width = width,
             .height = height,
             .alpha = 0,
             .blendMode = "add"},
            {.id = "text", .color = "beige", .fontSize = 0.038 * SHK, .widthMax = 0.8 * width}},
       .soundId = "button_menu"});
  // The three differ in id, label and action only. The yellow light in the template starts with
  // alpha 0, so it is unseen until pulse raises it.
  const auto define = [](Key id, const std::string& label, Handler action) {
    main::button->init(
        {.id = id, .templateId = "ally_button", .obj = {{.id = "text", .text = label}}, .action = action});
  };
  define("ally_healing", tr("diseases.healAction"), heal);
  define("ally_feed", tr("events.feed"), feed);
  // The same id also names the screen that command opens; one is a button and the other a screen,
  // so keep them apart when renaming.
  define("ally_command", tr("commands"), command);
  main::button->init({.id = "ally_close",
                      .obj = {{.image = "icon_close", .width = 0.06 * SHK, .color = "black", .tap = true}},
                      .action = [] { screens().closeAllCategories(); },
                      .soundId = "button_menu"});
}

void defineCard() {
  // Heights run from the sheet's middle: the heading is at -0.342 SHK and the buttons at 0.318.
  // The perks' grid ends at about 0.232 and the buttons begin at 0.2755, so a taller status or
  // grid has to find its room there.
  const double u = SHK, inner = sheetWidth() - 0.08 * u, headY = 0.048 * u - sheetHeight() / 2;
  const double buttonY = sheetHeight() / 2 - 0.072 * u, step = pageWidth() / 3;
  // The backdrop is twice the screen both ways, to cover it although the card is shifted. A tap on
  // it closes the category, and the sheet blocks taps so that one on the paper does not count as
  // one beside it.
  screens().init(
      {.id = kScreen,
       .layer = "ui_craft",
       .y = SH / 2 - 0.03 * SHK,  // between the bars
       .notBg = true,
       .obj = {{.id = "backdrop",
                .width = 2 * SW,
                .height = 2 * SH,
                .color = {0, 0, 0, 0.6},
                .tap = true,
                .action = [] { screens().closeAllCategories(); },
                .block = true},
               {.id = "sheet", .width = sheetWidth(), .height = sheetHeight(), .blockTap = true},
               {.text = tr("pets"), .y = headY, .color = "black", .fontSize = 0.05 * u},
               looks::divider(inner, 0, headY + 0.036 * u),
               {.id = "column",
                .scroll = true,
                .width = iconSide() + 0.01 * u,
                .height = sheetHeight() - 0.12 * u,
                .left = -inner / 2,
                .top = headY + 0.047 * u},
               {.id = "ally_info",
                .button = "ally_info",
                .x = infoX(),
                .y = headY + 0.058 * u + portraitSide() / 2},
               {.id = "ally_status", .button = "ally_status", .x = pageX(), .y = headY + 0.072 * u},
               {.id = "ally_perks", .button = "ally_perks", .x = pageX(), .y = headY + 0.305 * u},
               {.id = "ally_healing", .button = "ally_healing", .x = pageX() - step, .y = buttonY},
               {.id = "ally_feed", .button = "ally_feed", .x = pageX(), .y = buttonY},
               {.id = "ally_command", .button = "ally_command", .x = pageX() + step, .y = buttonY},
               {.id = "buttonClose", .button = "ally_close", .x = inner / 2 - 0.025 * u, .y = headY}},
       .takes = {"allyObj", "notScrollTop"},
       .create = [](Screen& card) { obj::addLeatherBorder(card["sheet"]); },
       .update = updateCard,
       .updateAfterOpen = openCard,
       .updateAfterClose = afterClose,
       .updateTick10 = updateCard});
}

// The card refers to panels and buttons by id, so they are defined before it.
const ScreenModule module("ally/ally", [] {
  defineIcons();
  definePanels();
  defineButtons();
  defineCard();
});

}  // namespace

}  // namespace vastel
