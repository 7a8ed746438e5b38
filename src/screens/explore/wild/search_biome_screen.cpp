
/*
 * Shows the current visit to a biome and passes the player's choices to the SearchBiome rules. The
 * visit lives in the cache and is read anew on each use, so the screen keeps no copy that could
 * grow stale. Buttons ask a check before they act, and update uses the same kind of check to set
 * how they look. Two named animations redraw the sheet, one for a new scene and one for its loot,
 * and each clears what the other may have left.
 */
#include "base/text.h"
#include "base/wording.h"
#include "rules/explore/wild/search_biome.h"
#include "rules/land/biome.h"
#include "rules/survivor/character.h"
#include "rules/survivor/disease.h"
#include "screens/animation/animation.h"
#include "screens/common/icons.h"
#include "screens/explore/wild/outdoors.h"
#include "screens/items/panels.h"
#include "services/sound/sound.h"
#include "services/storage/cache.h"

// "search_biome": a visit to open ground, and the two animations that fill it. However it is closed, the
// visit ends.
namespace vastel {

using namespace outdoors;
using engine::Property;

namespace {

constexpr double kLineTime = 400;

Value theVisit() { return main::cache->get("searchBiome"); }
double buttonWidth() { return 0.32 * textWidth(); }
double buttonY() { return paperHeight() / 2 - 0.075 * SHK; }

// Builds a button's handler from a check and the act it guards. The check runs at the moment of
// the tap, so an outdated button look cannot let an act through. A refusal with a reason warns the
// player, and one without a reason does nothing. main::searchBiome is also looked up at the tap,
// not when the buttons are registered.
Handler attempt(Access (SearchBiome::*check)() const, void (SearchBiome::*act)()) {
  return [check, act] {
    const Access access = ((*main::searchBiome).*check)();
    if (access)
      ((*main::searchBiome).*act)();
    else if (!access.reason.empty())
      main::animation->warn(access.reason);
  };
}

// The visit stores time spent, while the view shows time left: 120 spent of 300 gives 180 on the
// clock and a ring at 0.6.
void showClock(Screen& screen) {
  const double all = theVisit()["timeAll"].number();
  showTime(screen, all - theVisit()["timeSpend"].number(), all);
}

void update(Screen& screen) {
  const Value scene = theVisit()["obj"];
  // Without a scene the screen keeps its last look, because the fields read below would be empty.
  if (!scene) return;
  showPicture(screen, scene["image"]);
  screen["start"].setText(scene["searchText"] ? scene["searchText"] : Value(tr("events.collect")));
  // setPress gets true while the check refuses. These are the checks the taps run too, so look and
  // effect agree.
  screen["start"].setPress(!main::searchBiome->checkStart());
  screen["outwalk"].setPress(!main::searchBiome->checkOutwalk());
  showClock(screen);
}

void swell(const Widget& picture) {
  if (!picture) return;
  // The resting scale is stored once. If a second swell began while the first was running, the
  // present scale would be too large, and the picture would grow a little each time.
  if (!picture("scaleOld")) picture.remember("scaleOld", picture->xScale());
  const double rest = picture("scaleOld").number(), wide = 1.025 * rest;
  engine::Display& shown = *picture.display();
  // This has to come before blur, which starts transitions of its own on the same picture.
  engine::cancelTransitions(shown);
  engine::transit(shown, {{Property::xScale, wide}, {Property::yScale, wide}}, {.time = 500});
  engine::transit(shown, {{Property::xScale, rest}, {Property::yScale, rest}}, {.time = 300, .delay = 500});
  blur(picture);
}

void showSceneIcon(Screen& screen, const Value& scene) {
  // The old icon goes first, so an empty scene serves to clear it; the loot animation uses that.
  Widget(screen("iconFile")).remove();
  if (!scene["icon"]) return;
  const double width = 0.16 * SHK;
  // An enemy is drawn from its own object, but the scene must still have an "icon", or the line
  // above has already returned.
  const Widget icon =
      scene["enemyObj"] ? createEnemyIcon({.parent = screen.group, .obj = scene["enemyObj"], .width = width})
                        : obj::create({.parent = screen.group, .image = scene["icon"], .width = width});
  icon.position({.right = textRight(), .bottom = buttonY() - 0.06 * SHK});
  fadeIn(icon, 300);
  screen.remember("iconFile", icon.asValue());
}

const NamedAnimation outwalk("search_biome_outwalk", {"soundId"}, [](const Parameters& parameters) {
  Screen* screen = screens().screen("search_biome");
  if (!screen || !theVisit()) return;
  // update comes first because it creates the picture on the first scene, and swell needs it.
  update(*screen);
  swell(Widget((*screen)("image")));
  (*screen)["title"].setText(main::biome->getName(theVisit()["biome"]));
  showText(*screen, theVisit()["obj"]["text"]);
  // Must follow showText, which strips filters and transitions from the text and would undo the
  // uncovering.
  effect::uncoverLines((*screen)["text"], kLineTime, kLineTime);
  if (parameters["soundId"])
    main::sound->run(Value::record({{"id", parameters["soundId"]}, {"durationMax", 1000}}));
  showSceneIcon(*screen, theVisit()["obj"]);
  showFinds(*screen, {});
  for (const Widget& line : {(*screen)["diseaseTitle"], (*screen)["diseaseText"]}) {
    // The loot animation fades these lines in after 1000 and 1400 ms. If the player moves on
    // sooner, a fade still waiting would bring them back over the new scene.
    engine::cancelTransitions(*line.display());
    line->alpha = 0;
  }
});

const NamedAnimation loot("search_biome_loot", {}, [](const Parameters&) {
  Screen* screen = screens().screen("search_biome");
  const Value visit = theVisit();
  if (!screen || !visit["obj"]) return;
  showSceneIcon(*screen, {});
  update(*screen);
  showText(*screen, tr("geted"));
  fadeIn((*screen)["text"], 400);
  // The finds wait 800 ms, until the text's 400 ms fade is over. Their place depends on the text's
  // height, so the text is set before them.
  showFinds(*screen, visit["loot"], 0.13 * SHK, 800);
  if (!visit["diseaseId"]) return;
  const Widget title = (*screen)["diseaseTitle"], name = (*screen)["diseaseText"];
  name.setText("- " + main::disease->get(visit["diseaseId"], "name").str());
  // The gap of 0.15 SHK leaves room for the finds, which start 0.005 below the text and are 0.13
  // wide. The name hangs from the title's bottom, so the title is placed first.
  title.position({.top = (*screen)["text"].getBottom() + 0.15 * SHK});
  name.position({.left = textLeft(), .top = title.getBottom()});
  fadeIn(title, 500, 1000);
  fadeIn(name, 500, 1400);
});

const ScreenModule module("explore/search_biome", [] {
  // The template holds a plain strip. The start button replaces it with the green one, while the
  // other two change only the word.
  main::button->initTemplate({.id = "biome_button", .obj = caption("", buttonWidth())});
  main::button->init({.id = "search_biome_start",
                      .templateId = "biome_button",
                      .obj = caption("", buttonWidth(), true),
                      .action = attempt(&SearchBiome::checkStart, &SearchBiome::resume)});
  main::button->init({.id = "search_biome_outwalk",
                      .templateId = "biome_button",
                      .obj = {{.id = "text", .text = tr("search")}},
                      .action = attempt(&SearchBiome::checkOutwalk, &SearchBiome::outwalk)});
  main::button->init({.id = "search_biome_hunting",
                      .templateId = "biome_button",
                      .obj = {{.id = "text", .text = tr("events.hunt")}},
                      .action = attempt(&SearchBiome::checkHunting, &SearchBiome::hunting),
                      .soundId = "button_menu"});
  main::button->init({.id = "search_biome_close", .obj = panels::crossButton(), .action = [] {
                        screens().close("search_biome");
                      }});

  // These lines start at alpha 0 and stay unseen until loot fades them in for a visit with a
  // disease.
  const auto line = [](Key id, const Value& text, Paint color) {
    return WidgetDescriptor{
        .id = id, .text = text, .left = textLeft(), .color = color, .alpha = 0, .fontSize = 0.034 * SHK};
  };
  ScreenDefinition screen = define(
      "search_biome", "search_biome_close",
      {line("diseaseTitle", caption(tr("events.buff")), "black"),
       line("diseaseText", "", "battle_blood"),
       {.id = "hunting", .button = "search_biome_hunting", .y = buttonY(), .left = textLeft()},
       {.id = "outwalk", .button = "search_biome_outwalk", .x = textLeft() + textWidth() / 2, .y = buttonY()},
       {.id = "start", .button = "search_biome_start", .y = buttonY(), .right = textRight()}},
      [] {
        // A tap beside the paper closes the screen only while the visit's "isRun" is not set. The
        // cross button closes it in either case.
        if (!theVisit()["isRun"]) screens().close("search_biome");
      });
  screen.update = update;
  screen.updateAfterOpen = [](Screen& opened) {
    update(opened);
    if (main::character->get("online")) screens().open("chat_search");
  };
  // The cross and the tap beside the paper both go through screens().close, so ending the visit
  // here covers both.
  screen.updateBeforeClose = [] {
    screens().close("chat_search");
    main::searchBiome->stop();
  };
  // A tick redraws only the clock and the view's flicker; the buttons change when update runs.
  screen.updateTick = showClock;
  screens().init(std::move(screen));
});

}  // namespace

}  // namespace vastel
