/*
 * Shows one treatment in a dialog and carries it out on confirmation. showTreatment first stores
 * the parameters on the screen, then fills in the title, the impact row and the needs. The start
 * button and the periodic check get no parameters of their own, so they read what was stored. A
 * treatment for a disease goes to main::disease, one for an ally to main::ally, and the dialog
 * closes after either.
 */
#include "base/helpers.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/allies/ally.h"
#include "rules/craft/craft.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "screens/common/event_cells.h"
#include "ui/screen.h"

// "disease_craft" {event, diseaseInfo or allyId}: a treatment, what it takes and what it does, before it
// begins.
namespace vastel {

namespace {

double panelWidth() { return 0.56 * SWK; }
double panelHeight() { return 0.5 * SHK; }

// Centres the row on x = 0 by starting half the total span to the left: three needs stand at
// -0.13, 0 and 0.13 * SHK. An empty list creates nothing.
void showNeeds(Screen& screen, const Value& needs, double y) {
  const double step = 0.13 * SHK;
  double x = -step * (needs.length() - 1) / 2;
  for (const Value& need : needs.items()) {
    createEventCell({.parent = screen.group, .entry = need}).position({.x = x, .y = y});
    x += step;
  }
}

void showTreatment(Screen& screen, const Parameters& parameters) {
  // Stored ahead of the check for an event, because start and closeOnceOver later find these
  // fields only on the screen.
  for (const Key field : {Key("event"), Key("diseaseInfo"), Key("allyId")})
    screen.remember(field, parameters[field]);
  const Value& event = parameters["event"];
  if (!event) return;
  const EventCard card = main::craft->getData({.event = event});
  screen["title"].setText(card.name);
  const bool hasImpact = card.stateList.count() > 0;
  const Widget label = screen["impact"];
  label->isVisible = hasImpact;
  if (hasImpact) {
    const Widget icons = createStateIcons(screen.group, card.stateList, {.y = -0.095 * SHK});
    // Label and icons are centred as one block: the label's left edge goes to -whole / 2 and the
    // icons' right edge to whole / 2, with the gap between them counted in.
    const double whole = label.getWidth() + 0.015 * SWK + icons.getWidth();
    label.position({.left = -whole / 2});
    icons.position({.right = whole / 2});
  }
  // Without an impact row the needs move up into the room it leaves.
  showNeeds(screen, card.needAll, hasImpact ? 0.025 * SHK : -0.02 * SHK);
}

// Nobody is treated for what has passed by itself.
void closeOnceOver(Screen& screen) {
  // When an ally is treated there is no diseaseInfo, so this check does not close the dialog.
  const Value info = screen("diseaseInfo");
  if (info && !indexOf2(main::character->get("diseaseList"), info)) screens().remove("disease_craft");
}

void start(const Screen& screen) {
  const Value event = screen("event"), info = screen("diseaseInfo"), ally = screen("allyId");
  // The disease takes precedence if an ally is stored as well. Without an event neither call is
  // made and the dialog just closes.
  if (event && info)
    main::disease->heal({.info = info, .event = event});
  else if (event && ally)
    main::ally->healing(ally, event);
  main::interface->close("disease_craft");
}

const ScreenModule module("disease/disease_craft", [] {
  const double width = panelWidth(), height = panelHeight(), buttonY = height / 2 - 0.07 * SHK;
  main::button->init({.id = "disease_craft_close",
                      .templateId = "dialog_button",
                      .obj = {{.id = "text", .text = strings.get("buttons", "close")}},
                      .action = [] { main::interface->close("disease_craft"); },
                      .soundId = "button_menu"});
  main::button->init(
      {.id = "disease_craft_start",
       .obj = {{.defaultFile = "caption_green", .width = 0.2 * SWK, .height = 0.08 * SHK, .overColor = 0.75},
               {.text = strings.get("diseases", "healAction"),
                .color = "black",
                .fontSize = 0.042 * SHK,
                .widthMax = 0.18 * SWK}},
       .action = [] { start(*screens().screen("disease_craft")); },
       .soundId = "button_menu"});
  // showTreatment adds cells and icons without removing earlier ones, so it counts on forgetScreen
  // to have the screen built anew for the next opening.
  screens().init(
      {.id = "disease_craft",
       .layer = "ui_craft",
       .alpha = 0.6,
       .block = true,
       .closeBg = true,
       .obj = {{.id = "bgLeather", .width = width, .height = height, .blockTap = true},
               {.id = "title",
                .text = "",
                .y = 0.055 * SHK - height / 2,
                .color = "black",
                .fontSize = 0.05 * SHK,
                .widthMax = 0.92 * width},
               {.image = "divider_horizontal",
                .width = 0.95 * width,
                .height = 0.0035 * SHK,
                .y = 0.1 * SHK - height / 2,
                .color = "black"},
               {.id = "impact",
                .text = caption(tr("impact")),
                .y = -0.095 * SHK,
                .color = "black",
                .fontSize = 0.036 * SHK},
               {.id = "buttonClose", .button = "disease_craft_close", .x = -0.22 * width, .y = buttonY},
               {.id = "start", .button = "disease_craft_start", .x = 0.22 * width, .y = buttonY}},
       .takes = {"event", "diseaseInfo", "allyId"},
       .create = [](Screen& screen) { obj::addLeatherBorder(screen["bgLeather"]); },
       .close = forgetScreen,
       .updateBeforeOpen = showTreatment,
       .updateTick10 = closeOnceOver});
});

}  // namespace

}  // namespace vastel
