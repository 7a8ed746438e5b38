/*
 * Fills a note with an item's title, description and effects, and may end it with one button for
 * repair or recipe. showNote does the filling from top to bottom, moving a running lower edge past
 * each part, and places the note once its height is known. A note is filled once per opening: a
 * further call closes it and opens it anew with the new parameters, so parts created for one item
 * do not pile up under the next.
 */
#include "base/text.h"
#include "rules/craft/craft_master.h"
#include "rules/craft/recipe.h"
#include "rules/items/itemlist.h"
#include "screens/common/event_cells.h"
#include "screens/items/panels.h"
#include "services/storage/setting.h"
#include "ui/note.h"

// "item_obj_info" {itemObj, target, notInfo, isRepair, isRecipe, titleText}: the note that explains an item
// beside its icon, and may lead on to its repair or its recipe.
namespace vastel {

namespace {

double noteWidth() { return 0.36 * SWK; }
double inside() { return 0.88 * noteWidth(); }

void openRecipe(const Value& recipe) {
  // An open recipe screen is closed first, so that it starts afresh with the new recipe or is out
  // of the way of the recipe's own action.
  main::interface->close("recipe_craft");
  if (recipe["action"])
    call(recipe["action"]);
  else
    main::interface->open("recipe_craft", Value::record({{"eventObj", recipe}}));
}

Widget addButton(Screen& note, const Value& caption, std::function<void()> action) {
  const Widget button = main::button->create({.id = "ioi_button",
                                              .templateId = "ioi_button",
                                              .parent = note["group"],
                                              .obj = {{.id = "text", .text = caption}},
                                              .action = [action] {
                                                // The note closes before the action runs, so the
                                                // action cannot count on its widgets. That is why
                                                // the callers capture an id or a recipe by value.
                                                main::interface->close("item_obj_info");
                                                action();
                                              }});
  note.remember("buttonCraft", button.asValue());
  return button;
}

Widget addOffer(Screen& note, const Value& item, const Parameters& parameters) {
  // Repair comes first and needs both the event on the item and the caller's wish. Failing that a
  // recipe is tried, and with neither the empty widget is passed over by showNote.
  if (const Value& repair = item["events"]["repair"]; repair && parameters["isRepair"])
    return addButton(note, repair["name"],
                     [id = Key(item["id"])] { main::craftMaster->start({.id = id, .eventName = "repair"}); });
  const Value recipe = parameters["isRecipe"] ? main::recipe->getCraftRecipeObj(item) : Value();
  return recipe ? addButton(note, tr("openRecipe"), [recipe] { openRecipe(recipe); }) : Widget();
}

std::string titleOf(const Value& item, const Parameters& parameters) {
  if (parameters["titleText"]) return parameters["titleText"].str();
  // With the setting at 1, an item named Rope with the id rope is titled "Rope(rope)". A titleText
  // from the caller skips this.
  const bool showsId = main::setting->get("systemInfo").number() == 1;
  return item["name"].str() + (showsId ? "(" + item["id"].str() + ")" : "");
}

void showNote(Screen& note, const Parameters& parameters) {
  // The reopened note must start without this mark, or the two calls would go round for ever.
  if (note("isFilled")) {
    main::interface->close("item_obj_info");
    return main::interface->open("item_obj_info", parameters.whole());
  }
  note.remember("isFilled", true);
  // A tap on the paper is meant for the note, not for the button that it hides.
  note["background"]->onTouch = [](const engine::TouchEvent&) { return true; };
  note["background"]->onTap = [](const engine::TapEvent&) {
    return main::interface->close("item_obj_info"), true;
  };
  const Value& item = parameters["itemObj"];
  note["group"]->isVisible = static_cast<bool>(item);
  if (!item) return;

  // Compared with false instead of tested for truth, so a caller has to pass a plain false to turn
  // this off.
  const bool notInfo = parameters["notInfo"] != Value(false);
  const Value about = main::itemlist->getDescription({.obj = item, .notInfo = notInfo});
  note["title"].setText(titleOf(item, parameters));
  note["text"].setText(about["text"]);
  double bottom = 0.06 * SHK;
  // Puts a part 0.01 * SHK below the one before and moves the edge to its end. The text must be
  // set by then, as its height decides where the next part goes.
  const auto add = [&](const Widget& part, Number left = {}) {
    if (!part) return;
    part.position({.left = left, .top = bottom + 0.01 * SHK});
    bottom = part.getBottom();
  };
  if (!about["text"].text().empty()) add(note["text"]);
  if (about["infoEvent"]) {
    const EventCard data = main::craft->getData({.event = about["infoEvent"]});
    if (data.stateList.length() > 0)
      add(createStateIcons(note["group"], data.stateList, {}, inside()), -inside() / 2);
    for (const Value& entry : data.diseaseList.items())
      add(createDiseaseLine(note["group"], entry, inside(), false), -inside() / 2);
  }
  add(addOffer(note, item, parameters));
  // Comes last because it needs the final lower edge, button included.
  placeNote(note, bottom, Widget(parameters["target"]));
}

const ScreenModule module("inventory/item_obj_info", [] {
  main::button->initTemplate(
      {.id = "ioi_button",
       .notGlobal = true,
       .obj =
           {{.defaultFile = "caption_green", .width = 0.18 * SWK, .height = 0.068 * SHK, .overColor = 0.75},
            {.id = "text",
             .text = tr("repairItem"),
             .color = "black",
             .fontSize = 0.034 * SHK,
             .widthMax = 0.16 * SWK}},
       .soundId = "button_menu"});
  WidgetDescriptor line = panels::divider("line", inside());
  // Just above 0.06 * SHK, where showNote starts to stack the parts; the two have to move
  // together.
  line.y = 0.058 * SHK;
  screens().init(noteScreen("item_obj_info", noteWidth(),
                            {{.id = "title",
                              .text = "",
                              .y = 0.03 * SHK,
                              .color = "black",
                              .fontSize = 0.04 * SHK,
                              .widthMax = inside()},
                             line,
                             {.id = "text",
                              .text = "",
                              .width = inside(),
                              .y = 0.03 * SHK,
                              .color = "black",
                              .fontSize = 0.028 * SHK,
                              .align = "left"}},
                            {"itemObj", "target", "titleText", "isRecipe", "isRepair", "notInfo"}, showNote));
});

}  // namespace

}  // namespace vastel
