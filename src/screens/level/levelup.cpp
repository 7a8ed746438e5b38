/*
 * Shows what a new level has brought and leads on to the choice of a perk if there are points to
 * spend. The screen is described with all its possible widgets; opening it fills those that apply
 * and collects their keys, and layOut stacks them and sizes the panel around them. The text lines,
 * the divider and the large picture start hidden, so what is not collected stays out of sight. The
 * screen is removed after closing, because opening adds recipe slots and a border without taking
 * old ones away.
 */
#include <algorithm>

#include "base/text.h"
#include "base/wording.h"
#include "rules/craft/recipe.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "rules/quests/bar_quest.h"
#include "services/storage/cache.h"
#include "ui/screen.h"

// "levelup": what the level `levelNum` has brought, and the way on to the choice of a perk.
namespace vastel {

namespace {

constexpr Key kScreen = "levelup";
// Further recipes are left out of the row. Five slots with their gaps take 5 * 0.16 + 4 * 0.02 =
// 0.88 * SHK.
constexpr int kMostRecipes = 5;

double panelWidth() { return 0.56 * SWK; }
double bandHeight() { return 0.12 * SHK; }
double slotSide() { return 0.16 * SHK; }

void addRecipes(const Widget& row, const Value& ids) {
  const int count = std::min(ids.length(), kMostRecipes);
  // Places count from 1, and x centres the row on 0: three recipes stand at -1, 0 and 1 times the
  // step of 0.18 * SHK.
  for (int place = 1; place <= count; ++place) {
    const Value& recipe = main::recipe->getAll()[ids[place]];
    // An unknown recipe leaves a gap, since count and the places are already fixed.
    if (!recipe) continue;
    const Value& item = main::itemlist->getAll()[recipe["id"]];
    // A recipe whose id is not in the item list counts as rank 1, for which the rank image is not
    // drawn and the plain slot shows.
    const int rank = item ? main::itemlist->getRank(item) : 1;
    main::button->create(
        {.templateId = "levelup_recipe",
         .parent = row,
         .obj = {{.id = "rank", .image = "slot_bg_r" + std::to_string(rank), .notDraw = rank <= 1},
                 {.id = "image", .image = recipe["image"]}},
         .x = (place - (count + 1) / 2.0) * (slotSide() + 0.02 * SHK)});
  }
}

// What is shown stands one below the other, and the panel is as high as all of it.
void layOut(Screen& dialog, const std::vector<Key>& shown) {
  const double gap = 0.025 * SHK, foot = 0.05 * SHK;
  // The row is a group that may have gaps, so the side of a slot stands for its height. The others
  // are measured, which is why their texts must be set before layOut runs.
  const auto heightOf = [&](Key id) { return id == Key("recipes") ? slotSide() : dialog[id].getHeight(); };
  double height = bandHeight() + gap + foot;
  for (const Key id : shown) height += heightOf(id) + gap;
  double y = bandHeight() + gap - height / 2;
  for (const Key id : shown) {
    dialog[id]->isVisible = true;
    dialog[id]->y = y + heightOf(id) / 2;
    y += heightOf(id) + gap;
  }
  // The final size comes first, so that the border is added to a panel that already has it.
  dialog["panel"].scaling(panelWidth(), height);
  obj::addLeatherBorder(dialog["panel"]);
  // These hang on the panel's edges and not in the stack: band and title just inside the upper
  // edge, crest and rays above it, the button centred on the lower one.
  dialog["band"]->y = dialog["title"]->y = 0.4 * bandHeight() - height / 2;
  dialog["rays"]->y = dialog["crest"]->y = -height / 2 - 0.07 * SHK;
  dialog["buttonClose"]->y = height / 2;
}

void openLevelup(Screen& dialog, const Parameters& parameters) {
  // Emptied on opening, so it does not depend on how the player leaves the dialog.
  main::cache->edit("isLevelup", {});
  const Value& level = main::level->getAll()[parameters["levelNum"]];
  const bool hasPoints = main::level->getHeroValue("pointPerk") >= 1;
  dialog["title"].setText(tr("levelupMessage", {{"level", parameters["levelNum"]}}));
  std::vector<Key> shown;
  if (const Value& quest = level["addBarQuest"]) {
    const Value name = main::barQuest->get(quest[1])["name"];
    dialog["quest"].setText(caption(tr("newQuest"), tr("quoted", {{"name", name}})));
    shown.push_back("quest");
  }
  // The order of the keys is the order on the panel. A level with a quest, recipes and points
  // shows quest, heading, recipes, divider, perk; one with none of these shows the picture alone.
  if (level["recipeList"]) {
    addRecipes(dialog["recipes"], level["recipeList"]);
    shown.insert(shown.end(), {"heading", "recipes"});
    if (hasPoints) shown.insert(shown.end(), {"divider", "perk"});
  } else {
    if (hasPoints) shown.push_back("perk");
    shown.push_back("picture");
    // The picture is the crest's own image at a larger size, so the crest and its rays give way to
    // it.
    dialog["crest"]->isVisible = dialog["rays"]->isVisible = false;
  }
  layOut(dialog, shown);
}

void goOn() {
  main::interface->close(kScreen);
  if (main::level->getHeroValue("pointPerk") > 0) main::interface->open("perk_selection");
}

WidgetDescriptor line(Key id, const std::string& text) {
  return {.id = id,
          .text = text,
          .width = 0.9 * panelWidth(),
          .color = "black",
          .isVisible = Choice::no,
          .fontSize = 0.044 * SHK};
}

const ScreenModule module("perk/levelup", [] {
  main::button->initTemplate({.id = "levelup_recipe",
                              .notGlobal = true,
                              .obj = {{.image = "slot_bg_rare", .width = slotSide()},
                                      {.id = "rank", .width = slotSide()},
                                      {.id = "image", .width = 0.82 * slotSide()}}});
  main::button->init(
      {.id = "levelup_confirm",
       .obj =
           {{.defaultFile = "caption_green", .width = 0.22 * SWK, .height = 0.085 * SHK, .overColor = 0.75},
            {.text = tr("menu.main.start"), .color = "black", .fontSize = 0.044 * SHK}},
       .action = goOn});
  screens().init(
      {.id = kScreen,
       .layer = "ui_craft",
       .color = "black",
       .alpha = 0.5,
       .block = true,
       .stays = true,
       .obj = {{.id = "rays", .image = "lvlup_2", .width = 0.6 * SHK, .blendMode = "add"},
               {.id = "crest", .image = "new_lvl", .width = 0.22 * SHK},
               {.id = "panel", .width = panelWidth(), .height = 0.5 * SHK},
               {.id = "band", .image = "caption_brown", .width = 1.08 * panelWidth(), .height = bandHeight()},
               {.id = "title", .text = "", .color = "beige", .fontSize = 0.068 * SHK},
               line("quest", ""),
               line("heading", tr("newReceiptAvailable")),
               {.id = "recipes", .group = true},
               {.id = "divider",
                .image = "divider_horizontal",
                .width = 0.9 * panelWidth(),
                .height = 0.0035 * SHK,
                .color = "black",
                .isVisible = Choice::no},
               line("perk", tr("newPerkAvailable")),
               {.id = "picture", .image = "new_lvl", .width = 0.28 * SHK, .isVisible = Choice::no},
               {.id = "buttonClose", .button = "levelup_confirm"}},
       .takes = {"levelNum"},
       .updateAfterOpen = openLevelup,
       .updateAfterClose = [] { main::interface->remove(kScreen); }});
});

}  // namespace

}  // namespace vastel
