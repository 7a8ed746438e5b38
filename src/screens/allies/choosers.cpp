/*
 * Builds three list screens on one pattern. The common part makes the sheet, remembers the
 * companion's id on opening and then calls the fill function of the particular screen. Errands and
 * prey are handled by functions that read the id back from the screen, close it and pass the
 * choice on, while a meal's cell carries the ids in its own action. Whatever is needed from a
 * screen must be read before it closes, since closing forgets it.
 */
#include "base/converter.h"
#include "base/text.h"
#include "rules/allies/ally.h"
#include "rules/battle/meeting/meeting.h"
#include "screens/common/icons.h"
#include "screens/craft/looks.h"
#include "ui/screen.h"

// What is chosen for the companion `allyObj`: his errand in "ally_command", his meal in "ally_feed" {title},
// and the prey of a hunt with him in "ally_enemy" {resultObj, enemyObjList}.
namespace vastel {

namespace {

constexpr int kInRow = 5;
constexpr size_t kFoodsShown = 10;  // unless more are at hand

double listWidth() { return 0.9 * SHK; }
double listHeight() { return 0.43 * SHK; }
// Five cells take 0.825 SHK of the list's 0.9; a larger side or a longer row has to stay within
// that.
double cellSide() { return 0.165 * SHK; }

// Meant for a chooser that is still open, after its opening has remembered the id.
Key allyOf(Key chooser) { return (*screens().screen(chooser))("allyId"); }

// A sheet with a title, a list and a button that closes it.
ScreenDefinition chooser(Key id, Key layer, int inRow, std::vector<Key> takes, ScreenHook fill) {
  // Every chooser is for one companion, so this parameter is added here and the callers name only
  // their own.
  takes.emplace_back("allyObj");
  // Made from the screen's id, as in "ally_feed_close", so that each chooser has a button of its
  // own with its own action.
  const Key closeId(std::string_view(id.text() + "_close"));
  // The sheet is 0.68 SHK high and the title stands at -0.282. The list then runs from -0.227 to
  // 0.203, and the close button begins at 0.225, so the 0.25 added here is nearly used up.
  const double height = listHeight() + 0.25 * SHK, titleY = 0.058 * SHK - height / 2;
  main::button->init(
      {.id = closeId,
       .obj =
           {{.defaultFile = "caption_brown",
             .overFile = "caption_yellow",
             .width = 0.32 * SHK,
             .height = 0.08 * SHK},
            {.text = tr("buttons.close"), .color = "beige", .fontSize = 0.038 * SHK, .widthMax = 0.26 * SHK}},
       .action = [id] { screens().close(id); },
       .soundId = "button_menu"});
  return {.id = id,
          .layer = layer,
          .alpha = 0.6,
          .block = true,
          .obj = {{.id = "sheet", .width = listWidth() + 0.08 * SHK, .height = height, .blockTap = true},
                  {.id = "title",
                   .text = "",
                   .y = titleY,
                   .color = "black",
                   .fontSize = 0.046 * SHK,
                   .widthMax = listWidth()},
                  looks::divider(listWidth(), 0, titleY + 0.04 * SHK),
                  {.id = "list",
                   .scroll = true,
                   .width = listWidth(),
                   .height = listHeight(),
                   .top = titleY + 0.055 * SHK,
                   .row = inRow,
                   .spaceY = 0.008 * SHK},
                  {.id = "buttonClose", .button = closeId, .y = height / 2 - 0.075 * SHK}},
          .takes = std::move(takes),
          .create = [](Screen& screen) { obj::addLeatherBorder(screen["sheet"]); },
          .close = forgetScreen,
          .updateAfterOpen =
              [fill](Screen& screen, const Parameters& parameters) {
                // The id comes before the fill, which reads it, and the list is updated last, when
                // its cells are in place.
                screen.remember("allyId", parameters["allyObj"]["id"]);
                fill(screen, parameters);
                ScrollWidget(screen["list"]).update();
              }};
}

// --- Errands ---

void runCommand(const Event& event) {
  // Both ids are taken before the close, which forgets the screen and the list the pressed button
  // stands in. The card is updated last, so that it already shows the errand just begun.
  const Key allyId = allyOf("ally_command"), commandId = event.button()("entryId");
  screens().close("ally_command");
  main::ally->command.run(allyId, commandId);
  main::interface->update("ally");
}

// Used for filling and for updating alike, which is possible because it takes the companion from
// the remembered id and not from the parameters.
void showCommands(Screen& screen) {
  screen["title"].setText(tr("commands"));
  std::vector<Value> commands;
  for (const Key id : main::ally->command.getCommandList(main::ally->getObjInfo(screen("allyId"))))
    commands.push_back(main::ally->command.get(id));
  ScrollWidget(screen["list"]).show(commands, [](const Value& command) {
    // An errand whose duration gives no text is shown without brackets; with "Search" and "2 h"
    // the line would read "Search (2 h)".
    const std::string time = converter::getTextTime(command["duration"].number());
    return main::button->create(
        {.id = command["id"],
         .templateId = "ally_command_panel",
         .notGlobal = true,
         .obj = {
             {.id = "text", .text = command["textStart"].str() + (time.empty() ? "" : " (" + time + ")")}}});
  });
}

void defineCommands() {
  main::button->initTemplate(
      {.id = "ally_command_panel",
       .obj =
           {{.defaultFile = "caption_white", .width = listWidth(), .height = 0.085 * SHK, .overColor = 0.75},
            {.id = "text", .color = "black", .fontSize = 0.038 * SHK, .widthMax = 0.85 * listWidth()}},
       .action = runCommand,
       .soundId = "button_click"});
  // The definition is still a plain value here, so what this chooser has beyond the common pattern
  // is added before it is registered.
  ScreenDefinition screen = chooser("ally_command", "ui_top", 1, {}, showCommands);
  screen.closeBg = true;
  screen.update = showCommands;
  screens().init(screen);
}

// --- Prey ---

void hunt(const Event& event) {
  // The companion, the result and the prey are all copied out before the screen is closed. The
  // result was only carried along from the opening and goes on to the hunt as it came.
  const Key allyId = allyOf("ally_enemy");
  const Value result = (*screens().screen("ally_enemy"))("resultObj"), enemy = event.button()("enemyObj");
  screens().close("ally_enemy");
  main::ally->command.huntingEnemy(allyId, result, enemy);
}

void showPrey(Screen& screen, const Parameters& parameters) {
  screen["title"].setText(tr("chooseHuntTarget"));
  // Without a result to pass on there is no hunt to choose for, so the list is left as it is.
  if (!parameters["resultObj"]) return;
  screen.remember("resultObj", parameters["resultObj"]);
  // A list given by the caller is taken as it is; without one, the prey comes from the groups the
  // battle code names.
  std::vector<Value> prey = parameters["enemyObjList"].items();
  if (!parameters["enemyObjList"])
    for (const battle::EnemyGroup& group : battle::getEnemyObjList(true)) prey.push_back(group.record);
  ScrollWidget(screen["list"]).show(prey, [](const Value& enemy) {
    const Widget icon = main::button->create(
        {.id = "ally_enemy_" + enemy["id"].str(),
         .templateId = "ally_enemy_icon",
         .notGlobal = true,
         .obj = {{.id = "image", .image = enemy["icon"]}, {.id = "text", .text = enemy["name"]}}});
    // The whole record is kept on the icon, because the hunt is given the record and not an id.
    icon.remember("enemyObj", enemy);
    return icon;
  });
}

void definePrey() {
  const double side = 0.85 * cellSide();
  main::button->initTemplate(
      {.id = "ally_enemy_icon",
       .obj = {{.image = "slot_bg", .width = side, .tap = true},
               {.id = "image", .width = 0.8 * side, .color = "beige"},
               {.id = "text",
                .width = cellSide(),
                .top = 0.53 * side,
                .color = "black",
                .fontSize = 0.028 * SHK},
               // Leaves room for a name of two lines, so that all stand in one row.
               {.width = cellSide(), .height = side + 0.065 * SHK, .top = -side / 2, .color = {0, 0}}},
       .action = hunt,
       .soundId = "button_click"});
  ScreenDefinition screen =
      chooser("ally_enemy", "ui_craft", kInRow, {"resultObj", "enemyObjList"}, showPrey);
  screen.closeBg = true;
  screens().init(screen);
}

// --- Meals ---

void showFoods(Screen& screen, const Parameters& parameters) {
  screen["title"].setText(parameters["title"] ? parameters["title"] : Value(tr("chooseWhatFeed")));
  const Key allyId = screen("allyId");
  const ScrollWidget list(screen["list"]);
  // The cells are added one by one below, so those of an earlier filling have to go first.
  list.clear();
  size_t shown = 0;
  for (const AllyFood& food : main::ally->getFoodList(allyId)) {
    const Widget cell = obj::create({.id = "ally_feed_" + food.id.text(), .group = true});
    const ItemIconWidget icon =
        createItemIcon({.parent = cell,
                        .id = food.id,
                        .width = cellSide(),
                        .action = [allyId, itemId = food.id] { main::ally->feed(allyId, itemId); },
                        .text = food.count > 0 ? Value(converter::getQuantityK(food.count)) : Value()});
    icon.setDiscolor(food.count <= 0);
    list.add(cell);
    // Tested after the cell is added. With 3 foods at hand the list stops at the tenth; with 12 it
    // goes on to the thirteenth, the first that is missing. This counts on the foods at hand
    // coming first, for one listed after the stop would not be shown.
    if (++shown >= kFoodsShown && food.count <= 0) break;
  }
}

// The meals need no template here, as their cells are made by createItemIcon.
const ScreenModule module("ally/choosers", [] {
  defineCommands();
  definePrey();
  screens().init(chooser("ally_feed", "ui_craft", kInRow, {"title"}, showFoods));
});

}  // namespace

}  // namespace vastel
